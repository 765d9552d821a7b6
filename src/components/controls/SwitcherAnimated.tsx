import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import {
  type Colors,
  type ImageName,
  StyleGuide,
  Typography,
  TypographyTypes,
  useThemeStyles,
} from '@/theme';

import { Touchable } from './Touchable';

export interface SwitcherItem<Id> {
  id: Id;
  label?: string;
  icon?: ImageName;
  iconStyle?: StyleProp<ImageStyle>;
  /** What a screen reader says for a segment that shows only an icon. */
  accessibilityLabel?: string;
}

interface SwitcherAnimatedProps<Id> {
  data: readonly SwitcherItem<Id>[];
  selectedItem?: Id;
  /** Called for every press, that of the selected segment included. */
  onSelect: (id: Id) => void;
  itemStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Two or three segments, one of them chosen. */
export function SwitcherAnimated<Id extends string | number>({
  data,
  selectedItem,
  onSelect,
  itemStyle,
  containerStyle,
}: SwitcherAnimatedProps<Id>) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={[styles.box, containerStyle]} accessibilityRole="tablist">
      {data.map(({ id, label, icon, iconStyle, accessibilityLabel = label }) => {
        const isSelected = id === selectedItem;
        return (
          <View key={id} style={[isSelected && styles.selected, itemStyle]}>
            <Touchable
              onPress={() => onSelect(id)}
              accessibilityRole="tab"
              aria-selected={isSelected}
              aria-label={accessibilityLabel}
              touchMargin={ABOVE_AND_BELOW}
              style={styles.segment}
            >
              {icon && <Icon name={icon} style={[styles.icon, iconStyle]} />}
              {label ? (
                <Typography type={TypographyTypes.SEMIBOLD12} tone={isSelected ? 'main' : 'quiet'}>
                  {label}
                </Typography>
              ) : null}
            </Touchable>
          </View>
        );
      })}
    </View>
  );
}

const ABOVE_AND_BELOW = { top: 8, bottom: 8 };

const createStyles = ({ isDark, field }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: 2,
      borderRadius: 20,
      backgroundColor: field,
    },
    selected: {
      borderRadius: 15,
      backgroundColor: isDark
        ? palette['DM_Color/Controls/Sgmtd/Element']
        : palette['LM_Color/Controls/Sgmtd/Element'],
    },
    segment: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 46,
      minHeight: 28,
      paddingBottom: 2,
      paddingHorizontal: 10,
    },
    icon: { width: 14, height: 14 },
  });
};
