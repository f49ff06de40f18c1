/** The icon of a file by its MIME type. */
export const MaterialFileIcons: Partial<Record<string, string>> = {
  'text/javascript': 'material-community/language-javascript',
  'text/csv': 'material-community/file-delimited',
  'text/pdf': 'material-community/file-pdf-box',
  'application/pdf': 'material-community/file-pdf-box',
  'text/plain': 'material-community/note-text-outline',
  'image/png': 'material-community/image',
  'image/jpg': 'material-community/image',
  'image/jpeg': 'material-community/image',
  'image/heic': 'material-community/image',
  'image/webp': 'material-community/image',
  'video/mp4': 'material-community/video-outline',
  'video/quicktime': 'material-community/video-outline',
  'language-html5': 'material-community/language-html5',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet':
    'material-community/microsoft-excel',
};
