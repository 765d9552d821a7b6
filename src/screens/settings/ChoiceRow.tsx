import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RadioButton } from '@/components/controls/RadioButton';
import { Touchable } from '@/components/controls/Touchable';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

interface ChoiceRowProps {
  picture?: ReactNode;
  title: string;
  subtitle?: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One of several values of a setting, with the mark of the chosen one. */
export function ChoiceRow({ picture, title, subtitle, isSelected, onPress }: ChoiceRowProps) {
  return (
    <Touchable onPress={onPress} accessibilityRole="radio" aria-checked={isSelected} style={styles.row}>
      {picture}
      <View style={StyleGuide.commonStyles.fl1}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {title}
        </Typography>
        {subtitle ? (
          <Typography type={TypographyTypes.REGULAR13} tone="quiet">
            {subtitle}
          </Typography>
        ) : null}
      </View>
      <RadioButton isSelected={isSelected} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
