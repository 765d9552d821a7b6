import { useEffect, useEffectEvent } from 'react';
import useSWR from 'swr';

import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { STORE_PAGE } from '@/core/constants';
import { AsyncStorageKeys } from '@/core/enums';
import { useLocaleGlobal } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { appVersion } from '@/platform/device';
import { openUrl } from '@/platform/links';
import { storage } from '@/platform/storage';

const ONE_DAY = 86_400_000;

/** Offers an update; one that the service calls major can't be put off. */
export function useCheckAppVersion() {
  const mainController = useController(MainController);
  const { t } = useLocaleGlobal({ screen: 'ALERT.UPDATE_APP_VERSION' });
  const { data } = useSWR(
    { key: appVersion, path: 'v0/global/mobile-version/' },
    () => mainController.checkVersions(appVersion),
    { dedupingInterval: ONE_DAY },
  );
  const updateStatus = data?.data?.updateStatus;

  // The texts are those of the moment; a change of language doesn't ask again.
  const offerUpdate = useEffectEvent(() => {
    const openStore = () => openUrl(STORE_PAGE).catch(() => {});

    if (updateStatus === 'major') {
      const update = { text: t('major.btn.update'), onPress: openStore };
      showAlert(t('major.title'), t('major.message'), [update], { cancelable: false });
    }
    if (updateStatus === 'minor') {
      const skip = { text: t('minor.btn.skip'), onPress: rememberSkippedVersion };
      const update = { text: t('minor.btn.update'), onPress: openStore };
      wasSkipped().then((skipped) => {
        if (!skipped) showAlert(t('minor.title'), t('minor.message'), [skip, update], { cancelable: true });
      });
    }
  });
  useEffect(() => offerUpdate(), [updateStatus]);
}

const rememberSkippedVersion = () => {
  storage.setItem(AsyncStorageKeys.APP_VERSION_SHOWED_MINOR_ALERT, appVersion).catch(() => {});
};

const wasSkipped = async () => {
  const skipped = await storage.getItem(AsyncStorageKeys.APP_VERSION_SHOWED_MINOR_ALERT).catch(() => null);
  return skipped === appVersion;
};
