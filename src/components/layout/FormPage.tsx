import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { StyleGuide } from '@/theme';

import { BottomSafeArea } from './BottomSafeArea';
import { Header } from './Header';
import { KAV } from './KAV';
import { ScreenContainer } from './ScreenContainer';

interface FormPageProps {
  title?: string;
  /** In place of the title and the way back. */
  header?: ReactNode;
  children: ReactNode;
}

/** A page to fill in or to choose on: its title, the way back, and content that keeps clear of the keyboard. */
export function FormPage({ title, header, children }: FormPageProps) {
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        {header ?? <Header left={{ goBack: true, title }} />}
        <KAV>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {children}
            <BottomSafeArea />
          </ScrollView>
        </KAV>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 12 } });
