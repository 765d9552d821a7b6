import { StyleSheet } from 'react-native';

import { FittingWords } from '@/components/controls/FittingWords';
import { makeFirstSymbolToUpper } from '@/core/format';
import type { TLaunchpad } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useOpenAbove } from '@/hooks/useOpenAbove';
import { useLocale } from '@/i18n';
import { useThemeStyles, type Colors } from '@/theme';

/** Where else a launchpad is to be found; a press tells the addresses. */
export function LaunchpadDetailLinks({ launchpad: { name, links = [] } }: { launchpad: TLaunchpad }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const openAbove = useOpenAbove();
  if (!links.length) return null;

  const openLinks = () =>
    openAbove(RouteNames.COIN_DETAIL_STACK, RouteNames.COIN_DETAIL__LINKS, {
      links,
      title: t('links_of', { name }),
    });

  return (
    <FittingWords
      label={t('links')}
      words={links.map(({ type }) => makeFirstSymbolToUpper(type))}
      onPress={openLinks}
      style={styles.frame}
    />
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    frame: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 10, borderColor: border },
  });
