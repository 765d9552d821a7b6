import { StyleSheet } from 'react-native';

import { FittingWords } from '@/components/controls/FittingWords';
import { Card } from '@/components/layout/Card';
import { nameLinks } from '@/core/constants';
import type { TLaunchpad } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useOpenAbove } from '@/hooks/useOpenAbove';
import { useLocale } from '@/i18n';

/** Where else a launchpad is to be found; a press tells the addresses. */
export function LaunchpadDetailLinks({ launchpad: { name, links } }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const openAbove = useOpenAbove();
  const kinds = nameLinks(links);
  if (!kinds.length) return null;

  const openLinks = () =>
    openAbove(RouteNames.COIN_DETAIL_STACK, RouteNames.COIN_DETAIL__LINKS, {
      links,
      title: t('links_of', { name }),
    });

  return (
    <Card style={styles.card}>
      <FittingWords label={t('links')} words={kinds} onPress={openLinks} />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 4 } });
