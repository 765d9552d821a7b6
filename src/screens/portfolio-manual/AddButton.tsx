import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';
import { type Colors, useThemeStyles } from '@/theme';

/** Floats above the tab bar and leads to a new transaction. */
export function AddButton() {
  const navigation = useNavigation();
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const bottom = useGetTabNavigatorHeight() + 24;

  const add = () => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_ADD_TRANSACTION_CLICK, ['add']);
    navigation.navigate(RouteNames.PORTFOLIO_MANUAL__SELECT_COIN);
  };

  return (
    <View style={[styles.place, { bottom }]}>
      <TouchableScaleAnimated onPress={add} style={styles.button} aria-label={labelOf('plus')}>
        <Icon name="plus" size={24} color={styles.icon.color} />
      </TouchableScaleAnimated>
    </View>
  );
}

/** What a list keeps free at its end, so that the button never lies over its last row. */
export const useAddButtonRoom = () => useGetTabNavigatorHeight() + 90;

const createStyles = ({ accent, onAccent }: Colors) =>
  StyleSheet.create({
    place: { position: 'absolute', right: 30 },
    button: {
      width: 56,
      height: 56,
      borderRadius: 28,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: accent,
    },
    icon: { color: onAccent },
  });
