import { WebView } from 'react-native-webview';
import type { documentPage as elsewhere } from './documentPage';
import { chosenFiles } from './filePicker';

const SHOWN = /^application\/(pdf$|msword$|vnd\.(ms-(excel|powerpoint)$|openxmlformats-|apple\.))/;

/** An iPhone has no app that opens a file to be looked at: it would only offer to send it. */
export const documentPage: typeof elsewhere = (uri, type) =>
  SHOWN.test(type) && chosenFiles.has(uri) ? (
    <WebView
      source={{ uri }}
      // The file, and what the system makes of those of an office. Links open outside.
      originWhitelist={['file://*', 'x-apple-ql*']}
      javaScriptEnabled={false}
    />
  ) : undefined;
