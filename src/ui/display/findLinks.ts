type LinkKind = 'url' | 'phone' | 'email';
type Run = { text: string; kind?: LinkKind };

// A phone number has nine digits or more, in groups; a date, or digits next to others, is none.
const LINKS = new RegExp(
  [
    String.raw`(?<email>[\w.+-]+@[\w-]+(?:\.[\w-]+)+)`,
    String.raw`(?<url>(?:https?:\/\/|www\.)[^\s<>"]*[^\s<>"'.,:;!?()[\]])`,
    String.raw`(?<phone>(?<![\w+]|\d[-./ ])(?!\d{4}-\d\d-\d\d|\d\d([-./])\d\d\4\d{4})\+?(?=(?:[ ().-]{0,2}\d){9})[\d(][\d ().-]{7,18}\d(?![\w:/]))`,
  ].join('|'),
  'gi',
);

/** The text cut where its web addresses, phone numbers and e-mail addresses begin and end. */
export function findLinks(text: string): Run[] {
  const runs: Run[] = [];
  let end = 0;
  for (const { 0: link, index, groups = {} } of text.matchAll(LINKS)) {
    if (index > end) runs.push({ text: text.slice(end, index) });
    const kind = groups.email ? 'email' : groups.url ? 'url' : 'phone';
    runs.push({ text: link, kind });
    end = index + link.length;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs;
}
