import { useRoute, type RouteProp } from '@react-navigation/native';

import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import type { RouteParams } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { WatchListForm } from './WatchListForm';

export function WatchListRename() {
  const { t } = useLocale();
  const watchListController = useController(WatchListController);
  const { watchList } = useRoute<RouteProp<RouteParams, 'WATCHLIST_COINS__RENAME_WATCHLIST'>>().params;
  return (
    <WatchListForm
      title={t('header.title_$name', { name: watchList.name })}
      submitText={t('btn.rename_watchlist')}
      watchList={watchList}
      onSubmit={(fields) => watchListController.renameWatchList({ id: watchList.id, ...fields })}
    />
  );
}
