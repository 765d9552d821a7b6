import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { openUrl } from '@/platform/links';

export interface ChartPageProps {
  html: string;
  title: string;
  isVisible: boolean;
}

/** A page of our own with a script of others: it can use the internet, and nothing of the phone. */
export function ChartPage({ html, isVisible }: ChartPageProps) {
  const [life, setLife] = useState(0);
  const [ended, setEnded] = useState<number>();
  const end = () => setEnded(life);

  // Phones end a page that waits unseen when they need its memory, so it begins anew only once it is looked at.
  if (life === ended) {
    if (isVisible) setLife(life + 1);
    return null;
  }
  return (
    <WebView
      key={life}
      onContentProcessDidTerminate={end}
      onRenderProcessGone={end}
      source={{ html }}
      // All is allowed here: what is refused goes to the system, which may open another app. The rule below decides.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => /^(https:|about:)/.test(url)}
      // Nothing but a press can open a window.
      onOpenWindow={({ nativeEvent }) => openUrl(nativeEvent.targetUrl)}
      allowFileAccess={false}
      mixedContentMode="never"
      scalesPageToFit={false}
      scrollEnabled={false}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
