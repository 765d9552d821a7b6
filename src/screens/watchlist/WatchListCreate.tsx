import { useState } from 'react';

import { Draft } from '@/controllers/Draft';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import { useLocale } from '@/i18n';

import { WatchListForm } from './WatchListForm';

export function WatchListCreate() {
  const { t } = useLocale();
  const watchListController = useController(WatchListController);
  const [draft] = useState(() => new Draft());
  return (
    <WatchListForm
      title={t('header.title')}
      submitText={t('btn.create_watchlist')}
      onSubmit={(fields) => watchListController.createWatchList(fields, draft)}
    />
  );
}
