const app = document.title;
let badge = '';
let screen = '';

function write() {
  document.title = badge + (screen && screen !== app ? `${screen} – ${app}` : app);
}

/** The number stands before the page's title. */
export function setTitleBadge(count: number): void {
  badge = count > 0 ? `(${count}) ` : '';
  write();
}

/** What screen readers say first of a page, and what a browser's tabs and history show. */
export function namePage(title: string): void {
  screen = title;
  write();
}
