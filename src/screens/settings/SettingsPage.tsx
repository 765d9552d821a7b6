import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { KAV } from '@/components/layout/KAV';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { StyleGuide } from '@/theme';

/** A page behind a row of the settings: its title, the way back, and content that keeps clear of the keyboard. */
export function SettingsPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title }} />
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
