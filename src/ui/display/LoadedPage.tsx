import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage } from '../WebPage';
import { LoadingOverlay } from './LoadingOverlay';

/** A page of the web that fills its parent, veiled until it is there. */
export function LoadedPage({ uri, title }: { uri: string; title: string }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.page}>
      <WebPage uri={uri} title={title} onLoad={() => setIsLoading(false)} />
      {isLoading && <LoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
