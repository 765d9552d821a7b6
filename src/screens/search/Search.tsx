import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SearchField } from '@/components/controls/SearchField';
import { SearchItem } from '@/components/controls/SearchItem';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { Faces } from '@/components/loaded/Faces';
import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import type { TGlobalSearchHit } from '@/core/records';
import { useFocusedField } from '@/hooks/useFocusedField';
import { useGlobalSearch } from '@/hooks/useGlobalSearch';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { SearchStart } from './SearchStart';
import { useOpenHit } from './useOpenHit';

export function Search() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const navigation = useNavigation();
  const searchController = useController(GlobalSearchController);
  const search = useGlobalSearch();
  const openHit = useOpenHit();
  const { input } = search;
  const page = useRef<ScrollView>(null);
  // The best of what is found comes first.
  useEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [input.value]);

  useEffect(() => {
    searchController.init();
  }, [searchController]);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <View style={styles.bar}>
          <SearchField
            ref={useFocusedField()}
            autoFocus
            value={input.value}
            onChangeText={input.onChange}
            reset={{ visible: Boolean(input.value), onPress: input.onReset }}
            containerStyle={StyleGuide.commonStyles.fl1}
          />
          <Touchable onPress={() => navigation.isFocused() && navigation.goBack()} touchMargin={12}>
            <Typography type={TypographyTypes.REGULAR16} tone="accent">
              {t('search.btn.close')}
            </Typography>
          </Touchable>
        </View>
        <ScrollView ref={page} {...listKeyboard}>
          <Faces
            of={{
              ...search,
              data: input.value.trim() ? search.result : [],
              isFailed: search.isFailed && input.value !== '',
            }}
            skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.spinner }} />}
            nothing={
              input.value ? <EmptyResultComponent text={input.value} /> : <SearchStart onPress={openHit} />
            }
            isPart
          >
            {(hits) => <Hits hits={hits} onPress={openHit} />}
          </Faces>
          <BottomSafeArea />
        </ScrollView>
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** What was found, with a title wherever another kind begins. */
function Hits({ hits, onPress }: { hits: TGlobalSearchHit[]; onPress: (hit: TGlobalSearchHit) => void }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return hits.map((hit, index) => (
    // A coin and its token sale have the same key.
    <View key={`${hit.searchType} ${hit.key}`}>
      {hit.searchType !== hits[index - 1]?.searchType && (
        <Typography type={TypographyTypes.SEMIBOLD14} accessibilityRole="header" style={styles.title}>
          {t(`SEARCH_TYPE.${hit.searchType}`)}
        </Typography>
      )}
      <SearchItem data={hit} onPress={onPress} />
    </View>
  ));
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
    spinner: { marginTop: 20 },
    title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 6, color: text },
  });
