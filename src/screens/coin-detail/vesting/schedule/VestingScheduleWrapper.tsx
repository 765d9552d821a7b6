import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { ScheduleSheet } from './ScheduleSheet';
import { ScheduleSwitch, ScheduleViews, type ScheduleType } from './ScheduleViews';

/** A coin's schedule with the choice of its view, and the way to a larger one. */
export function VestingScheduleWrapper() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const navigation = useNavigation();
  const [type, setType] = useState<ScheduleType>('timeline');

  const openFullScreen = () =>
    navigation.navigate(RouteNames.COIN_DETAIL__VESTING_SCHEDULE_FULL_SCREEN, { scheduleType: type });

  return (
    <ScheduleSheet>
      <View style={styles.controls}>
        <ScheduleSwitch type={type} onChange={setType} />
        <Touchable onPress={openFullScreen} touchMargin={8} style={styles.button}>
          <Icon name="full_size" size={14} />
          <Typography type={TypographyTypes.SEMIBOLD12} style={styles.text}>
            {t('VESTING_SCHEDULE.full_screen')}
          </Typography>
        </Touchable>
      </View>
      <ScheduleViews type={type} />
    </ScheduleSheet>
  );
}

const createStyles = ({ text, field }: Colors) =>
  StyleSheet.create({
    controls: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
      paddingHorizontal: 16,
      marginBottom: 12,
    },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 32,
      paddingHorizontal: 12,
      borderRadius: 16,
      backgroundColor: field,
    },
    text: { color: text },
  });
