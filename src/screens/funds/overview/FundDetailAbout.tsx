/*
 * Draws a card with up to two rows, the kinds of the fund's links and its country, from the fund
 * in the context. Pressing the first row opens the screen with the links themselves.
 */
import { StyleSheet } from 'react-native';

import { FittingWords } from '@/components/controls/FittingWords';
import { Card } from '@/components/layout/Card';
import { nameLinks } from '@/core/constants';
import { makeFirstSymbolToUpper } from '@/core/format';
import { RouteNames } from '@/core/routes';
import { useOpenAbove } from '@/hooks/useOpenAbove';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { useFundDetail } from '../FundDetailContext';

/** Where the fund can be found, and its jurisdiction. */
export function FundDetailAbout() {
  const { t } = useLocale();
  const open = useOpenAbove();
  const { name, links, country } = useFundDetail().data;
  const kinds = nameLinks(links);

  // Hands over `links` as they came; `kinds` holds only the words for the row.
  const openLinks = () =>
    open(RouteNames.COIN_DETAIL_STACK, RouteNames.COIN_DETAIL__LINKS, {
      links,
      title: t('ABOUT_FUND.links_of', { name }),
    });

  // Tests the kinds rather than the links, so links that yield no names don't leave an empty card.
  if (!kinds.length && !country) return null;
  // The conditions give a boolean or null, because a bare 0 or an empty string outside a text
  // element can break React Native.
  return (
    <Card style={styles.card}>
      {kinds.length > 0 && (
        <FundDetailAboutItem label={t('ABOUT_FUND.links')} data={kinds} onPress={openLinks} />
      )}
      {country ? <FundDetailAboutItem label={t('ABOUT_FUND.jurisdiction')} data={[country]} /> : null}
    </Card>
  );
}

interface FundDetailAboutItemProps {
  label: string;
  data: string[];
  /**
   * Left out for the jurisdiction, which leads nowhere.
   */
  onPress?: () => void;
}

/** The service writes some names without a capital. */
const FundDetailAboutItem = ({ label, data, onPress }: FundDetailAboutItemProps) => (
  <FittingWords
    label={label}
    words={data.map(makeFirstSymbolToUpper)}
    countColor={StyleGuide.palette.Lightmood_Content_Tretiary}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ card: { paddingVertical: 4 } });
