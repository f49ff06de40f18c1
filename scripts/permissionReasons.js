/**
 * What an iPhone says in the app's name when it asks for a permission, by language. The store wants a text for the
 * movements, too: a library could read them.
 */
module.exports = {
  en: {
    NSCameraUsageDescription:
      'You can take photos for your profile, your conversations and your expenses.',
    NSPhotoLibraryUsageDescription:
      'You can choose photos for your profile, your conversations and your expenses.',
    NSPhotoLibraryAddUsageDescription:
      'Photos that you take in a conversation are kept among yours, too.',
    NSLocationWhenInUseUsageDescription:
      'Your position shows that you are at work when you clock in or out.',
    NSMotionUsageDescription:
      'What finds your position could also read your movements. Tandro never asks for them.',
  },
  fr: {
    NSCameraUsageDescription:
      'Vous pouvez prendre des photos pour votre profil, vos conversations et vos dépenses.',
    NSPhotoLibraryUsageDescription:
      'Vous pouvez choisir des photos pour votre profil, vos conversations et vos dépenses.',
    NSPhotoLibraryAddUsageDescription:
      'Les photos que vous prenez dans une conversation sont aussi conservées parmi les vôtres.',
    NSLocationWhenInUseUsageDescription:
      'Votre position montre que vous êtes au travail quand vous pointez.',
    NSMotionUsageDescription:
      'Ce qui trouve votre position pourrait aussi lire vos mouvements. Tandro ne les demande jamais.',
  },
  es: {
    NSCameraUsageDescription: 'Puede tomar fotos para su perfil, sus conversaciones y sus gastos.',
    NSPhotoLibraryUsageDescription:
      'Puede elegir fotos para su perfil, sus conversaciones y sus gastos.',
    NSPhotoLibraryAddUsageDescription:
      'Las fotos que toma en una conversación también se guardan entre las suyas.',
    NSLocationWhenInUseUsageDescription:
      'Su posición muestra que está en el trabajo cuando registra su entrada o salida.',
    NSMotionUsageDescription:
      'Lo que encuentra su posición también podría leer sus movimientos. Tandro nunca los pide.',
  },
};
