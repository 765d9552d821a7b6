import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { trafficRecorder, type RecordedCall } from '@/api';
import { Touchable } from '@/components/controls/Touchable';
import { AppWindow } from '@/components/navigation/AppWindow';
import { useBoolState } from '@/hooks/useBoolState';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** What the app has asked of the service since the developer menu is on, the newest first. */
export function NetworkLogger({ onClose }: { onClose: () => void }) {
  const styles = useThemeStyles(createStyles);
  const calls = useRecordedCalls();

  return (
    // Only its own button closes it.
    <AppWindow animationType="slide" onClose={() => {}}>
      <SafeAreaView style={styles.screen}>
        <Touchable onPress={onClose} style={styles.close}>
          <Typography type={TypographyTypes.Label_14_SB} tone="accent">
            Close Network Logger
          </Typography>
        </Touchable>
        <ScrollView contentContainerStyle={styles.list}>
          {calls.map((call, index) => (
            <Call key={calls.length - index} call={call} />
          ))}
        </ScrollView>
      </SafeAreaView>
    </AppWindow>
  );
}

const TICK_MS = 1000;

/** Answers are written into the records, so each look takes copies. */
const readCalls = () =>
  trafficRecorder
    .readCalls()
    .map((call) => ({ ...call }))
    .reverse();

function useRecordedCalls() {
  const [calls, setCalls] = useState(readCalls);

  useEffect(() => {
    const timer = setInterval(() => setCalls(readCalls()), TICK_MS);
    return () => clearInterval(timer);
  }, []);

  return calls;
}

/** The list of all coins alone would take a phone seconds to lay out. */
const LONGEST_TEXT = 4000;
const write = (value: unknown) => (JSON.stringify(value, null, 2) ?? '').slice(0, LONGEST_TEXT);

function Call({ call }: { call: RecordedCall }) {
  const styles = useThemeStyles(createStyles);
  const details = useBoolState();
  const { method, url, status, milliseconds, headers, body, reply } = call;
  const isFailed = milliseconds !== undefined && (status === undefined || status >= 400);

  return (
    <Touchable onPress={details.toggle} aria-expanded={details.state} style={styles.call}>
      <View style={styles.line}>
        <Typography type={TypographyTypes.SEMIBOLD12} tone={isFailed ? 'negative' : 'positive'}>
          {method} {status ?? '…'}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {milliseconds === undefined ? '' : `${milliseconds} ms`}
        </Typography>
      </View>
      <Typography type={TypographyTypes.REGULAR12} tone="main" numberOfLines={details.state ? undefined : 1}>
        {url.replace(/^https?:\/\/[^/]+/, '')}
      </Typography>
      {details.state && (
        <Typography type={TypographyTypes.REGULAR12} tone="quiet" selectable>
          {[headers, body, reply].map(write).filter(Boolean).join('\n\n')}
        </Typography>
      )}
    </Touchable>
  );
}

const createStyles = ({ border, background }: Colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background },
    close: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
    list: { paddingHorizontal: 16, paddingBottom: 24 },
    call: { paddingVertical: 8, gap: 2, borderBottomWidth: 1, borderColor: border },
    line: { flexDirection: 'row', justifyContent: 'space-between' },
  });
