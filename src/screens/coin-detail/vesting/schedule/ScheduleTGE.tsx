import { StyleSheet, View } from 'react-native';

import { InfoBubble } from '@/components/controls/InfoBubble';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { formatUtcDayToDDMMYYYY } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useVestingModel } from '../VestingContext';
import { NAME_WIDTH } from './ScheduleNameCell';
import { useOpenSheet } from './ScheduleSheet';
import { TGE_WIDTH } from './ScheduleTgeUnlockCell';

/** The titles above the names and their shares at the TGE, with an explanation of that event. */
export function ScheduleTGE({ isFullScreen }: { isFullScreen: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { vesting } = useVestingModel();
  const date = formatUtcDayToDDMMYYYY(vesting.tge_start_date);

  return (
    <>
      <Typography type={TypographyTypes.SEMIBOLD12} style={styles.name}>
        {t('VESTING_SCHEDULE.table_header_round')}
      </Typography>
      <View style={styles.tge}>
        <Typography type={TypographyTypes.SEMIBOLD12} tone="quiet">
          {t('VESTING_SCHEDULE.table_header_tge')}
        </Typography>
        {isFullScreen ? (
          <ExplainingSheet date={date} />
        ) : (
          <InfoBubble text={t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.tgeUnlockTooltip', { date })} />
        )}
      </View>
    </>
  );
}

/** A bubble would stand upright on the turned screen. */
function ExplainingSheet({ date }: { date: string }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const labelOf = useIconLabel();
  const openSheet = useOpenSheet();

  const explain = () =>
    openSheet({
      title: t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.tgeUnlockBSTitle', { date }),
      body: (
        <Typography type={TypographyTypes.REGULAR16} style={styles.explanation}>
          {t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.tgeUnlockBSText')}
        </Typography>
      ),
    });
  return (
    <Touchable onPress={explain} touchMargin={10} aria-label={labelOf('info')}>
      <Icon name="info" size={16} style={styles.mark} />
    </Touchable>
  );
}

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    name: { width: NAME_WIDTH, color: quietText },
    tge: {
      width: TGE_WIDTH,
      paddingRight: 15,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 4,
    },
    mark: { tintColor: quietText },
    explanation: { paddingVertical: 16, color: text },
  });
