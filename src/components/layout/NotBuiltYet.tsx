import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/pictures/Icon';
import { useGetRAppLanguage } from '@/core/store';
import { useGoBack } from '@/hooks/useGoBack';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import { Header } from './Header';
import { ScreenContainer } from './ScreenContainer';

/** Stands in for the features to come, below the parts of the screen that are there, and goes with the last of them. */
export function NotBuiltYet({ children }: { children?: ReactNode }) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { isDark } = useColors();
  const words = texts[useGetRAppLanguage() === 'ru' ? 'ru' : 'en'];

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: navigation.canGoBack() }} />
        {children}
        <View style={styles.message}>
          <Icon name={isDark ? 'empty_result_dark' : 'empty_result_light'} size={140} />
          <Typography type={TypographyTypes.SEMIBOLD20} textAlign="center" tone="main">
            {words.title}
          </Typography>
          <Typography type={TypographyTypes.REGULAR15} textAlign="center" tone="quiet">
            {words.message}
          </Typography>
          {navigation.canGoBack() && <Button type="white" text={words.back} onPress={goBack} />}
        </View>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const texts = {
  en: { title: 'Not built yet', message: 'This part of Ovalix is still on its way.', back: 'Go back' },
  ru: { title: 'Ещё не готово', message: 'Эта часть Ovalix ещё в пути.', back: 'Назад' },
};

const styles = StyleSheet.create({
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    paddingBottom: 120,
  },
});
