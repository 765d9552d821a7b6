import { Switch, type SwitchProps } from 'react-native';

import { useThemeStyles } from '@/theme';

import { createSwitchColors } from './switchColors';

export interface SwitchStyledProps extends Omit<SwitchProps, 'onChange'> {
  onChange?: () => void;
}

/** The on and off switch in the app's colours. */
export function SwitchStyled(props: SwitchStyledProps) {
  const { track, thumb } = useThemeStyles(createSwitchColors);
  return (
    <Switch
      trackColor={{ true: track.on, false: track.off }}
      ios_backgroundColor={track.off}
      thumbColor={props.value ? thumb.on : thumb.off}
      // React Native puts an iPhone's switch at the start of its row, whatever the row says.
      style={{ alignSelf: 'auto' }}
      {...props}
    />
  );
}
