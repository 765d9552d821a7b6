import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { NotLoaded } from '@/components/loaded/NotLoaded';
import { OVALIX_SITE_LINKS } from '@/core/constants';

export interface OutsidePageProps {
  title: string;
  /** The address of a page, or one of our own with a script of others in it. */
  source: { uri: string } | { html: string; baseUrl: string };
  /** Called with each address that the page goes to, or with what a page of our own reports. */
  onReport: (text: string) => void;
}

/** A page of others inside the app: it can use the internet, and nothing of the phone. */
export function OutsidePage({ source, onReport }: OutsidePageProps) {
  const [isFailed, setIsFailed] = useState(false);
  const [life, setLife] = useState(0);
  // Phones end a page when they need its memory, as while somebody looks for a code that was sent to them. One that
  // ends again might do so for good.
  const beginAnew = () => (life ? setIsFailed(true) : setLife(1));

  if (isFailed) return <NotLoaded onRetry={() => setIsFailed(false)} />;
  return (
    <WebView
      key={life}
      onError={() => setIsFailed(true)}
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
      source={source}
      // All is allowed here: what is refused goes to the system, which may open another app. The rule below decides.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isSafe(url)}
      onNavigationStateChange={({ url }) => {
        if ('uri' in source) onReport(url);
      }}
      onMessage={({ nativeEvent }) => {
        if ('html' in source) onReport(nativeEvent.data);
      }}
      // A new window would not follow that rule.
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      // Keeps no cookies: the next person on this phone must not be signed in to somebody else's X account.
      incognito
      mixedContentMode="never"
      style={styles.page}
    />
  );
}

/** The local service, which needs no encryption, is the app's own site during development. */
const isSafe = (url: string) => /^(https:|about:)/.test(url) || url.startsWith(OVALIX_SITE_LINKS.site.prod);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
