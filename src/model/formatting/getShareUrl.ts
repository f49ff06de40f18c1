/** The page on which a network lets people share an address; nothing for any other network. */
export function getShareUrl(url: string, network: string): string {
  switch (network) {
    case 'facebook':
      return `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(url)}`;
    case 'linkedin':
      return `https://www.linkedin.com/sharing/share-offsite/?url=${url}`;
    case 'x':
      return `https://x.com/intent/tweet?url=${url}`;
    default:
      return '';
  }
}
