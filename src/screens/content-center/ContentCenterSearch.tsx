import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SearchField } from '@/components/controls/SearchField';
import { Touchable } from '@/components/controls/Touchable';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useOpenNews } from '@/components/news/useOpenNews';
import { useFocusedField } from '@/hooks/useFocusedField';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { NewsFeed } from './NewsFeed';
import { useContentSearch } from './useContentSearch';

const MOST_LETTERS = 50;

/** Finds articles and news by a text. */
export function ContentCenterSearch() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const { text, setText, found } = useContentSearch();
  const open = useOpenNews();

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <View style={styles.bar}>
          <SearchField
            ref={useFocusedField()}
            maxLength={MOST_LETTERS}
            autoFocus
            value={text}
            onChangeText={setText}
            reset={{ visible: true, onPress: setText }}
            containerStyle={StyleGuide.commonStyles.fl1}
          />
          <Touchable onPress={() => navigation.isFocused() && navigation.goBack()} touchMargin={12}>
            <Typography type={TypographyTypes.REGULAR16} tone="accent">
              {t('btn.close')}
            </Typography>
          </Touchable>
        </View>
        {text.trim() !== '' && (
          <NewsFeed of={found} onPress={open} nothing={<EmptyResultComponent text={text} />} />
        )}
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
});
