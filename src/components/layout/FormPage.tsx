import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button, type ButtonProps } from '@/components/controls/Button';
import { StyleGuide } from '@/theme';

import { BottomSafeArea } from './BottomSafeArea';
import { Header } from './Header';
import { ScreenContainer } from './ScreenContainer';

interface FormPageProps {
  title?: string;
  /** In place of the title and the way back. */
  header?: ReactNode;
  /** The button at the foot of the page, however little stands above it. */
  submit?: Pick<ButtonProps, 'text' | 'disabled' | 'loading' | 'onPress'>;
  children: ReactNode;
}

/** A page to fill in or to choose on: its title, the way back, and content that keeps clear of the keyboard. */
export function FormPage({ title, header, submit, children }: FormPageProps) {
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        {header ?? <Header left={{ goBack: true, title }} />}
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {children}
          {submit && <Button type="blue" {...submit} wrapperStyle={styles.submit} />}
          <BottomSafeArea />
        </ScrollView>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 12 },
  submit: { marginTop: 'auto', paddingTop: 24 },
});
