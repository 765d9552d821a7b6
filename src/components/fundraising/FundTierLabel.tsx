import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

interface FundTierLabelProps {
  /** 1 is the best. Without one there is no label. */
  tier: number | null | undefined;
  /** In place of the screen's word for a tier. */
  label?: string;
  isHideIcon?: boolean;
}

/** How good a fund or a launchpad is: gold, silver, bronze, teal, and grey for all others. */
export function FundTierLabel({ tier, label, isHideIcon = false }: FundTierLabelProps) {
  const { t } = useLocale();
  const { isDark } = useColors();
  if (!tier) return null;

  const { palette } = StyleGuide;
  const mood = isDark ? 'DARKMOOD' : 'LIGHTMOOD';
  const row = tier === 1 || tier === 2 || tier === 3 || tier === 4 ? tier : 5;
  const medal = palette[`${mood}_FUND_TIER_TEXT_${row}`];
  const grey = palette[isDark ? 'DM_Color/Line/Secondary' : 'LM_Color/Line/Secondary'];

  return (
    <View style={[styles.pill, { backgroundColor: palette[`${mood}_FUND_TIER_BG_${row}`] }]}>
      {!isHideIcon && <Icon name="tier_medal" size={12} color={medal} />}
      <Typography type={TypographyTypes.REGULAR12} color={row === 5 ? grey : medal}>
        {`${label ?? t('FUND_TIER_LABEL.tier')} ${tier}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: 10,
  },
});
