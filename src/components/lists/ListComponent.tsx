import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useThemeStyles } from '@/theme';

import { FigureColumns, NameColumn, PartButton, RowButton, type Figures, type Names } from './listRowParts';
import { createStyles } from './listStyles';

interface ListComponentProps {
  first: Names & {
    /** Makes the icon and the names a button of their own. */
    onPress?: () => void;
  };
  second: Figures;
  third: Figures;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A row of a coin table. Fast scrolling draws thousands: it has no state and as few elements as possible. */
export function ListComponent({ first, second, third, onPress, containerStyle }: ListComponentProps) {
  const styles = useThemeStyles(createStyles);
  const names = <NameColumn {...first} />;
  const figures = <FigureColumns second={second} third={third} />;

  if (first.onPress) {
    return (
      <View style={[styles.container, containerStyle]}>
        <PartButton onPress={first.onPress} hasNames>
          {names}
        </PartButton>
        <PartButton onPress={onPress}>{figures}</PartButton>
      </View>
    );
  }

  return onPress ? (
    <RowButton style={containerStyle} onPress={onPress}>
      {names}
      {figures}
    </RowButton>
  ) : (
    <View style={[styles.container, containerStyle]}>
      {names}
      {figures}
    </View>
  );
}
