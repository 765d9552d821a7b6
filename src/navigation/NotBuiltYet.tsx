import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Header } from '@/components/Header';
import { Icon } from '@/components/Icon';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useGetRAppLanguage, useGetRAppSchemaIsDark } from '@/core/store';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

/** Stands in for the features to come, and goes with the last of them. */
export function NotBuiltYet() {
  const navigation = useNavigation();
  const isDark = useGetRAppSchemaIsDark();
  const text = texts[useGetRAppLanguage() === 'ru' ? 'ru' : 'en'];
  const { palette } = StyleGuide;

  return (
    <ScreenContainer>
      <Header left={{ goBack: navigation.canGoBack() }} />
      <View style={styles.message}>
        <Icon name={isDark ? 'empty_result_dark' : 'empty_result_light'} size={140} />
        <Typography
          type={TypographyTypes.SEMIBOLD20}
          textAlign="center"
          color={isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary}
        >
          {text.title}
        </Typography>
        <Typography
          type={TypographyTypes.REGULAR15}
          textAlign="center"
          color={isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Secondary}
        >
          {text.message}
        </Typography>
        {navigation.canGoBack() && (
          <Button type="white" text={text.back} onPress={() => navigation.goBack()} />
        )}
      </View>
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
