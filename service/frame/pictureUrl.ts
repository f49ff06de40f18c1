/** Where the service draws a picture for a name. It stands for every file, too. */
export const pictureUrl = (origin: string, name: string): string =>
  `${origin}/pictures/${encodeURIComponent(name)}`;
