/** What an iPhone says in the app's name when it asks for a permission, by language. */
module.exports = {
  en: {
    NSCameraUsageDescription:
      'You can take photos for your profile, your conversations and your expenses.',
    NSPhotoLibraryUsageDescription:
      'You can choose photos for your profile, your conversations and your expenses.',
    NSLocationWhenInUseUsageDescription:
      'Your position shows that you are at work when you clock in or out.',
  },
  fr: {
    NSCameraUsageDescription:
      'Vous pouvez prendre des photos pour votre profil, vos conversations et vos dépenses.',
    NSPhotoLibraryUsageDescription:
      'Vous pouvez choisir des photos pour votre profil, vos conversations et vos dépenses.',
    NSLocationWhenInUseUsageDescription:
      'Votre position montre que vous êtes au travail quand vous pointez.',
  },
  es: {
    NSCameraUsageDescription: 'Puede tomar fotos para su perfil, sus conversaciones y sus gastos.',
    NSPhotoLibraryUsageDescription:
      'Puede elegir fotos para su perfil, sus conversaciones y sus gastos.',
    NSLocationWhenInUseUsageDescription:
      'Su posición muestra que está en el trabajo cuando registra su entrada o salida.',
  },
};
