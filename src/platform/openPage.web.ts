/**
 * Opens a page of somebody else. Browsers refuse one that comes later than the press that asks for it: an
 * empty one opens at once, and goes on when its address is known.
 */
export async function openPage(address: Promise<string>, features?: string): Promise<Window> {
  const page = window.open('', '_blank', features);
  try {
    const { href, protocol } = new URL(await address);
    if (!page) throw new Error('The browser has blocked a page.');
    // Any other address could run as this very app.
    if (!/^https?:$/.test(protocol)) throw new Error(`"${protocol}" leads to no page.`);
    page.opener = null;
    page.location.replace(href);
    return page;
  } catch (error) {
    page?.close();
    throw error;
  }
}
