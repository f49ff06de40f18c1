/** The content type under which chats and announcements send a file. */
export function extractFileContentType(fileName: string): string {
  if (/\.(jpe?g|png)$/i.test(fileName)) return 'image/jpg';
  if (/\.(mp4|mov|wmv)$/i.test(fileName)) return 'video/mp4';
  return 'text/plain';
}
