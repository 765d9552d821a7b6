import { StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { InfoText } from '../rewards/InfoText';

interface CollectedAlertProps {
  reward: number;
  nextReward: number;
}

/** What somebody has just earned, and what tomorrow will bring. */
export function CollectedAlert({ reward, nextReward }: CollectedAlertProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return (
    <View style={styles.column}>
      <Icon name={styles.isDark ? 'reward_dark' : 'reward_light'} style={styles.picture} />
      <InfoText
        t={t}
        title={t('you_earned_$value_spaceships', { number: reward })}
        description={null}
        titleType={TypographyTypes.SEMIBOLD18}
      />
      <View style={styles.box}>
        <Icon name="thunder" size={32} />
        <View>
          <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
            {t('great_work')}
          </Typography>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet">
            {t('next_claim_$value', { number: nextReward })}
          </Typography>
        </View>
      </View>
      <BottomSafeArea />
    </View>
  );
}

const createStyles = ({ isDark, field }: Colors) => ({
  isDark,
  ...StyleSheet.create({
    column: { alignItems: 'center', gap: 8, paddingTop: 20 },
    picture: { width: 160, height: 120 },
    box: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginTop: 16,
      padding: 16,
      borderRadius: 10,
      backgroundColor: field,
    },
  }),
});
