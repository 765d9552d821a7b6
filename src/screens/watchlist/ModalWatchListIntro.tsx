import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useCloseOnceSignedIn } from '@/hooks/useCloseOnceSignedIn';

import { WatchListIntro } from './WatchListIntro';

/** The invitation over the screen on which somebody wanted to watch a coin. */
export default function ModalWatchListIntro() {
  const navigation = useNavigation();
  useCloseOnceSignedIn();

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
