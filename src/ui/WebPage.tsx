import { WebView } from 'react-native-webview';

export interface WebPageProps {
  /** A web address, such as "https://…". */
  uri: string;
  /** What screen readers call it. */
  title: string;
  /** The page is there, or will not come. */
  onLoad?: () => void;
}

/** A page of the web inside the app, as large as its parent. */
export const WebPage = ({ uri, title, onLoad }: WebPageProps) => (
  <WebView source={{ uri }} aria-label={title} onLoadEnd={onLoad} />
);
