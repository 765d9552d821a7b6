import { StyleSheet } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Touchable, type TouchableProps } from '@/components/controls/Touchable';
import {
  type Colors,
  type ImageName,
  StyleGuide,
  Typography,
  TypographyTypes,
  useThemeStyles,
} from '@/theme';

interface PillButtonProps extends TouchableProps {
  label: string;
  icon?: ImageName;
}

/** Stands beside the switches under the chart, and is as high as they are. */
export function PillButton({ label, icon, ...touchableProps }: PillButtonProps) {
  const styles = useThemeStyles(createStyles);
  const color = touchableProps.disabled ? styles.disabled : styles.enabled;

  return (
    <Touchable {...touchableProps} touchMargin={5} style={styles.pill}>
      {icon && <Icon name={icon} size={14} {...color} />}
      <Typography type={TypographyTypes.SEMIBOLD12} {...color}>
        {label}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return {
    ...StyleSheet.create({
      pill: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: 6,
        height: 34,
        paddingHorizontal: 12,
        borderRadius: 20,
        backgroundColor: isDark
          ? palette['DM_Color/Controls/Sgmtd/Backgound']
          : palette['LM_Color/Controls/Sgmtd/Backgound'],
      },
    }),
    enabled: { color: isDark ? palette['DM_Color/Line/Primary'] : palette['LM_Color/Line/Primary'] },
    disabled: { color: isDark ? palette.Darkmood_Content_tretiary : palette.Lightmood_Content_Tretiary },
  };
};
