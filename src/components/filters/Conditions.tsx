import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { EnumConditions } from '@/core/enums';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface ConditionsProps {
  condition: EnumConditions;
  /** With fewer than two rows chosen there is nothing to combine. */
  disabled?: boolean;
  onSelect: (condition: EnumConditions) => void;
}

/** Whether a record has to match any or all of the chosen rows. */
export function Conditions({ condition, disabled = true, onSelect }: ConditionsProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.row} role="radiogroup">
      {[EnumConditions.or, EnumConditions.and].map((option) => {
        const isSelected = !disabled && option === condition;
        return (
          <Touchable
            key={option}
            onPress={() => onSelect(option)}
            disabled={disabled}
            accessibilityRole="radio"
            aria-checked={isSelected}
            aria-label={t(`CONDITION.${option}`)}
            touchMargin={2}
            style={[styles.button, isSelected && styles.selected]}
          >
            <Typography
              type={TypographyTypes.SEMIBOLD16}
              tone={disabled ? 'faint' : isSelected ? 'onAccent' : 'main'}
            >
              {t(`CONDITION.${option}`)}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

const createStyles = ({ field, accent }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 12 },
    button: {
      flex: 1,
      minHeight: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: field,
    },
    selected: { backgroundColor: accent },
  });
