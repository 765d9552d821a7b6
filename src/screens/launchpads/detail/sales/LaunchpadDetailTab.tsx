import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { EndlessList } from '@/components/lists/EndlessList';
import { NothingFound } from '@/components/loaded/NothingFound';
import { Icon } from '@/components/pictures/Icon';
import { LaunchpadDetailTabType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

import { CardPlaceholder } from '../../CardPlaceholder';
import { useLaunchpadDetail } from '../LaunchpadDetailContext';
import type { TLaunchpadSaleRow } from '../launchpadSales';
import { LaunchpadDetailListItem } from './LaunchpadDetailListItem';
import { LaunchpadDetailListWidgets } from './LaunchpadDetailListWidgets';
import { useSaleList } from './useSaleList';

/** What a launchpad sold, sells or will sell. */
export function LaunchpadDetailTab() {
  const { type } = useRoute<RouteProp<RouteParams, 'LAUNCHPAD_DETAIL__TAB_PAST'>>().params;
  const { t } = useLocale();
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const id = useLaunchpadDetail().platformData.data?.id;
  const [text, setText] = useState('');
  const { hasSales, rows, hasFilter } = useSaleList(type, text);

  const isPast = type === LaunchpadDetailTabType.past;
  const head = (
    <>
      {isPast && id !== undefined && <LaunchpadDetailListWidgets idoPlatformId={id} />}
      <FilterSettingsSearch
        onChangeText={setText}
        isHiddenFilterIcon={!isPast}
        isFilterIconFilled={hasFilter}
        onNavigateToSetting={() => navigation.navigate(RouteNames.LAUNCHPAD_DETAIL__FILTER_LIST, { type })}
        containerStyle={styles.search}
      />
    </>
  );
  const openSale = ({ coin }: TLaunchpadSaleRow) => openCoin(coin, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE);

  return (
    <EndlessList
      of={rows}
      keyOf={({ coin }) => coin.key}
      renderItem={(item) => <LaunchpadDetailListItem item={item} type={type} onPress={openSale} />}
      header={hasSales ? head : undefined}
      placeholder={<CardPlaceholder />}
      nothing={hasSales ? <NothingFound text={t('not_found_change_filters')} isBelowHead /> : <NoSales />}
    />
  );
}

function NoSales() {
  const { t } = useLocale();
  const { isDark } = useColors();
  return (
    <View style={styles.nothing}>
      <Icon name={isDark ? 'no_token_sale_dark' : 'no_token_sale_light'} style={styles.picture} />
      <Typography type={TypographyTypes.REGULAR16} tone="main" textAlign="center" role="status">
        {t('list_empty_text')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { padding: 16 },
  nothing: { padding: 24, gap: 16, alignItems: 'center' },
  picture: { width: '100%', maxWidth: 360, height: undefined, aspectRatio: 1.132 },
});
