import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Circle, Rect } from 'react-native-svg';

import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { hasActiveFilter } from '@/components/filters/hasActiveFilter';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Table } from '@/components/lists/Table';
import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useRFundsListFilters } from '@/core/store';
import { useOpenFund } from '@/hooks/useOpenFund';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { FundsListItem } from './FundsListItem';
import { FundWidgets } from './FundWidgets';
import { useFundsList } from './useFundsList';

/** Everybody who invests in projects. */
export function FundsList() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const openFund = useOpenFund();
  const controller = useController(FundsController);
  const [text, setText] = useState('');
  const funds = useFundsList(text);
  const isFiltered = hasActiveFilter(controller.prepareFiltersForRequest(useRFundsListFilters()));

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <Table
          of={funds}
          renderRow={(fund) => (
            <FundsListItem
              data={fund}
              onPress={({ slug, name, logo }) => openFund({ key: slug, name, image: logo })}
            />
          )}
          rowHeight={CARD_HEIGHT}
          toolbar={
            <View>
              <FundWidgets />
              <FilterSettingsSearch
                onChangeText={setText}
                onNavigateToSetting={() => navigation.navigate(RouteNames.FUNDS_LIST__FILTERS)}
                isFilterIconFilled={isFiltered}
                containerStyle={styles.search}
              />
            </View>
          }
          placeholder={<Placeholder />}
          nothing={<EmptyResultComponent text={text.trim()} />}
          footer={<BottomSafeArea />}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const CARD_HEIGHT = 176;

const Placeholder = () => (
  <View style={styles.placeholder}>
    <ContentLoaderContainer height={172}>
      <Circle cx={30} cy={30} r={18} />
      <Rect x={56} y={12} width={140} height={16} rx={4} />
      <Rect x={56} y={34} width={90} height={16} rx={8} />
      <Rect x={12} y={82} width={120} height={16} rx={4} />
      <Rect x="60%" y={82} width={120} height={16} rx={4} />
      <Rect x={0} y={128} width="100%" height={44} rx={10} />
    </ContentLoaderContainer>
  </View>
);

const styles = StyleSheet.create({
  search: { padding: 16 },
  placeholder: { marginBottom: 16 },
});
