import { useNavigation, useRoute } from '@react-navigation/native';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import type { TCoinsCategoriesFilter } from '@/core/store';
import { useLocale } from '@/i18n';

import { CoinsCategoriesList } from './CoinsCategoriesList';
import { useGroupCoins, type GroupKind } from './useGroupCoins';

interface CoinGroupScreenProps {
  kind: GroupKind;
  /** All of the kind, from which the pressed one has its name before anything has come. */
  groups: readonly { slug: string; name: string }[];
  filter: TCoinsCategoriesFilter;
  saveFilter: (coinsController: CoinsController, filter: TCoinsCategoriesFilter) => void;
  /** The row that the filter leaves out, because the screen answers it already. */
  hiddenFilter: string;
}

/** The coins of the category or tag that the route names. */
export function CoinGroupScreen({ kind, groups, filter, saveFilter, hiddenFilter }: CoinGroupScreenProps) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const coinsController = useController(CoinsController);
  const slug = readSlug(useRoute().params);
  const list = useGroupCoins(kind, slug, filter);

  const openFilters = () =>
    navigation.navigate(RouteNames.COINS_CATEGORIES__FILTERS, {
      filters: filter,
      onSubmit: (chosen: TCoinsCategoriesFilter) => saveFilter(coinsController, chosen),
      hiddenFilters: [hiddenFilter],
    });

  return (
    <CoinsCategoriesList
      {...list}
      name={list.name ?? groups.find((group) => group.slug === slug)?.name}
      headerTitle={t('header.title')}
      onNavigateToFilters={openFilters}
    />
  );
}

const readSlug = (params: object | undefined) =>
  params && 'slug' in params && typeof params.slug === 'string' ? params.slug : '';
