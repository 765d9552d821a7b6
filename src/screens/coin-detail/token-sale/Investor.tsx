/*
 * Draws an investor as logo, name and, for a lead, a small mark, and the count of those left over;
 * the card and the sheet of a round both use the first.
 */
import { StyleSheet, View } from 'react-native';

import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TFundingRoundInvestor } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { isLead } from './rounds';

/** Who put money into a round, with a mark on those who led it. */
export function Investor({ investor }: { investor: TFundingRoundInvestor }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return (
    <View style={styles.row}>
      <RoundPicture uri={investor.logo} size={18} />
      <Typography type={TypographyTypes.Label_14_SB} numberOfLines={1} style={styles.name}>
        {investor.name}
      </Typography>
      {isLead(investor) && (
        <Typography type={TypographyTypes.UI_Elements_10_M_CAPS} numberOfLines={1} style={styles.lead}>
          {t('CARDS.FUNDING_ROUNDS.CARD.lead')}
        </Typography>
      )}
    </View>
  );
}

/** How many more there are than those shown. */
export function MoreInvestors({ count }: { count: number }) {
  // Writes a count of 0 as `+0`, so the caller has to check that there is something left.
  return (
    <Typography type={TypographyTypes.Label_14_SB} tone="accent">
      {`+${count}`}
    </Typography>
  );
}

/**
 * The name gives way and is cut to one line, while the mark keeps its full width; otherwise a long
 * name could squeeze it out.
 */
const createStyles = ({ text, accent, field }: Colors) =>
  StyleSheet.create({
    row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
    name: { flexShrink: 1, color: text },
    lead: {
      flexShrink: 0,
      paddingVertical: 2,
      paddingHorizontal: 5,
      borderRadius: 4,
      overflow: 'hidden',
      color: accent,
      backgroundColor: field,
    },
  });
