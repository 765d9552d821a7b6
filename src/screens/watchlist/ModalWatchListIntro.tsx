import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useCloseOnceSignedIn } from '@/hooks/useCloseOnceSignedIn';
import { useColors } from '@/theme';

import { WatchListIntro } from './WatchListIntro';

/** The invitation over the screen on which somebody wanted to watch a coin. */
export default function ModalWatchListIntro() {
  const navigation = useNavigation();
  const { field } = useColors();
  useCloseOnceSignedIn();

  return (
    <ScreenContainer>
      <WatchListIntro />
      <SafeAreaView edges={['top']} style={styles.head}>
        <Header
          right={{
            btns: [
              { source: 'close', onPress: () => navigation.goBack(), btnStyle: { backgroundColor: field } },
            ],
          }}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  // The picture reaches up behind it.
  head: { position: 'absolute', top: 0, left: 0, right: 0 },
});
