type LinkKind = 'url' | 'phone' | 'email';
type Run = { text: string; kind?: LinkKind };

// A phone number has nine digits or more, in groups; a date is none.
const LINKS = new RegExp(
  [
    String.raw`(?<email>[\w.+-]+@[\w-]+(?:\.[\w-]+)+)`,
    String.raw`(?<url>(?:https?:\/\/|www\.)[^\s<>"]*[^\s<>"'.,:;!?()[\]])`,
    String.raw`(?<phone>(?!\d{4}-\d\d-\d\d|\d\d([-./])\d\d\4\d{4})\+?(?=(?:[ ().-]{0,2}\d){9})[\d(][\d ().-]{7,18}\d(?![\w:/]))`,
  ].join('|'),
  'gi',
);
/** Digits after these belong to them. Not all browsers in use can look behind within an expression. */
const GOES_ON = /[\w+]$|\d[-./ ]$/;

/** The text cut where its web addresses, phone numbers and e-mail addresses begin and end. */
export function findLinks(text: string): Run[] {
  const runs: Run[] = [];
  let end = 0;
  for (let match = LINKS.exec(text); match; match = LINKS.exec(text)) {
    const { 0: link, index, groups = {} } = match;
    if (groups.phone && GOES_ON.test(text.slice(Math.max(0, index - 2), index))) {
      LINKS.lastIndex = index + 1;
      continue;
    }
    if (index > end) runs.push({ text: text.slice(end, index) });
    const kind = groups.email ? 'email' : groups.url ? 'url' : 'phone';
    runs.push({ text: link, kind });
    end = index + link.length;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs;
}
