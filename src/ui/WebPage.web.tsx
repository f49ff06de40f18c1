import type { WebPageProps } from './WebPage';

/** Apart from the app: a page in it can neither read the app's data nor lead the window away. */
export const WebPage = ({ uri, title, onLoad }: WebPageProps) => (
  <iframe
    src={uri}
    title={title}
    sandbox="allow-scripts allow-forms allow-popups"
    onLoad={onLoad}
    style={{ width: '100%', height: '100%', border: 'none' }}
  />
);
