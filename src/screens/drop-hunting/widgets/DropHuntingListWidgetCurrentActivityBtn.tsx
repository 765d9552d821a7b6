import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { DropHuntingController } from '@/controllers/DropHuntingController';
import { useController } from '@/controllers/useController';
import type { DropHuntingActivityStatus } from '@/core/enums';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface DropHuntingListWidgetCurrentActivityBtnProps {
  /** Stands before the label, and isn't read out. */
  icon: string;
  label: string;
  value: string;
  /** What the list shows after a press; without it there is nothing to press. */
  statuses?: DropHuntingActivityStatus[];
  /** Only activities of the last so many days. */
  activityCreatedFrom?: string;
  isActive?: boolean;
}

/** A counter that filters the list, and takes every filter away when it is pressed again. */
export function DropHuntingListWidgetCurrentActivityBtn({
  icon,
  label,
  value,
  statuses,
  activityCreatedFrom,
  isActive = false,
}: DropHuntingListWidgetCurrentActivityBtnProps) {
  const styles = useThemeStyles(createStyles);
  const controller = useController(DropHuntingController);
  const [isPressed, setIsPressed] = useState(false);

  const filter = () =>
    controller.setActivityTableFilters(
      isActive ? {} : { statuses, ...(activityCreatedFrom && { activityCreatedFrom }) },
    );

  const content = (
    <>
      <Typography type={TypographyTypes.REGULAR12} tone={isActive ? 'onAccent' : 'main'} aria-label={label}>
        {`${icon} ${label}`}
      </Typography>
      <Typography
        type={TypographyTypes.SEMIBOLD12}
        tone={isActive ? 'onAccent' : statuses ? 'accent' : 'main'}
      >
        {value}
      </Typography>
    </>
  );

  if (!statuses) return <View style={[styles.button, styles.still]}>{content}</View>;
  return (
    <Touchable
      onPress={filter}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      accessibilityRole="checkbox"
      aria-checked={isActive}
      touchMargin={3}
      style={[styles.button, isActive && styles.active, isPressed && styles.pressed]}
    >
      {content}
    </Touchable>
  );
}

const createStyles = ({ border, accent, card, field }: Colors) =>
  StyleSheet.create({
    button: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      paddingHorizontal: 10,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: border,
      backgroundColor: card,
    },
    active: { borderColor: accent, backgroundColor: accent },
    still: { borderColor: field, backgroundColor: field },
    pressed: { borderColor: accent },
  });
