import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useRUserToken } from '@/core/store';

import { WatchListIntro } from './WatchListIntro';

/** The invitation over the screen on which somebody wanted to watch a coin. It leaves once they are signed in. */
export default function ModalWatchListIntro() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isSignedIn = Boolean(useRUserToken());

  useEffect(() => {
    if (!isSignedIn) return;
    // The sign-in pages above leave at the same moment, so the top page may be another one.
    navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
  }, [isSignedIn, key, navigation]);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={styles.page}>
        <Header
          right={{ btns: [{ source: 'close', onPress: () => navigation.goBack() }] }}
          containerStyle={styles.header}
        />
        <WatchListIntro />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { backgroundColor: 'transparent', borderBottomWidth: 0 },
});
