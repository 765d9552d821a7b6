import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

interface FilterScreenProps {
  title: string;
  onReset: () => void;
  resetTitle?: string;
  children: ReactNode;
}

/** The frame of every filter screen: a way back, the title and a way to start over. */
export function FilterScreen({ title, onReset, resetTitle, children }: FilterScreenProps) {
  const { t } = useLocale();
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true, title }}
          right={{
            render: () => <ResetButton title={resetTitle ?? t('header.reset')} onReset={onReset} />,
          }}
        />
        {children}
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** The same frame around a column of rows or fields. */
export function FilterFormScreen({ children, ...frame }: FilterScreenProps) {
  return (
    <FilterScreen {...frame}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        {children}
        <BottomSafeArea />
      </ScrollView>
    </FilterScreen>
  );
}

interface ResetButtonProps {
  title: string;
  onReset: () => void;
}

/** Puts the filters of a screen back to their initial values, at once and without a question. */
function ResetButton({ title, onReset }: ResetButtonProps) {
  return (
    <Touchable onPress={onReset} touchMargin={11} aria-label={title}>
      <Typography type={TypographyTypes.SEMIBOLD17} tone="accent">
        {title}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({ column: { paddingHorizontal: 16, paddingTop: 16, gap: 12 } });
