import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Circle, Rect } from 'react-native-svg';

import { InfoBubble } from '@/components/controls/InfoBubble';
import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { EndlessList } from '@/components/lists/EndlessList';
import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { useFilterOptions } from './useFilterOptions';
import { useVestingList } from './useVestingList';
import { VestingItem } from './VestingItem';

/** The next unlocks of all coins, the nearest first. */
export function VestingList() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const openUnlocks = (coin: Pressed) => openCoin(coin, RouteNames.COIN_DETAIL__TAB_VESTING);
  const [withSmall, setWithSmall] = useState(false);
  const { unlocks, hasFilters } = useVestingList(withSmall);
  useFilterOptions();

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <FilterSettingsSearch
          onChangeText={(text) => unlocks.handleSearch(text.trim())}
          onNavigateToSetting={() => navigation.navigate(RouteNames.TOKEN_UNLOCK__FILTERS)}
          isFilterIconFilled={hasFilters}
          containerStyle={styles.search}
        />
        <View style={styles.small}>
          <InfoBubble text={t('small_unlock_switch.tooltip')} />
          <Typography type={TypographyTypes.REGULAR14} tone="main">
            {t('small_unlock_switch.label')}
          </Typography>
          <SwitchStyled
            value={withSmall}
            onValueChange={setWithSmall}
            aria-label={t('small_unlock_switch.label')}
          />
        </View>
        <EndlessList
          of={unlocks}
          keyOf={({ key }) => key}
          renderItem={(unlock) => <VestingItem data={unlock} onPressItem={openUnlocks} />}
          placeholder={<Placeholder />}
          nothing={<EmptyResultComponent text={unlocks.query} />}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const Placeholder = () => (
  <View style={placeholder.card}>
    <ContentLoaderContainer height={200}>
      <Rect x={0} y={0} width="100%" height={44} rx={10} />
      <Rect x={12} y={60} width={110} height={16} rx={4} />
      <Circle cx={30} cy={110} r={18} />
      <Rect x={56} y={102} width={140} height={16} rx={4} />
      <Rect x={12} y={148} width="93%" height={8} rx={4} />
      <Rect x={12} y={170} width={60} height={12} rx={4} />
    </ContentLoaderContainer>
  </View>
);

const placeholder = StyleSheet.create({ card: { marginHorizontal: 16, marginVertical: 6 } });

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, paddingTop: 12 },
  small: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
});
