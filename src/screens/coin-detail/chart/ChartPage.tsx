import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { openUrl } from '@/platform/links';

export interface ChartPageProps {
  html: string;
  title: string;
  isVisible: boolean;
}

/** A page of our own with a script of others: it gets the net, and nothing of the phone. */
export function ChartPage({ html }: ChartPageProps) {
  return (
    <WebView
      source={{ html }}
      originWhitelist={['about:*', 'https://*']}
      allowFileAccess={false}
      mixedContentMode="never"
      scalesPageToFit={false}
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url, navigationType }) => {
        if (navigationType !== 'click') return true;
        openUrl(url);
        return false;
      }}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
