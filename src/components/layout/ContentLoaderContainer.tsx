import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { type SvgProps } from 'react-native-svg';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { StyleGuide } from '@/theme';

import { Glowing } from './Glowing';

interface ContentLoaderContainerProps extends SvgProps {
  containerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  foregroundColor?: string;
  /** The shapes of the skeleton: `Circle` and `Rect` without a colour of their own. */
  children?: ReactNode;
}

/** The grey skeleton of a card or row until its data arrives. It glows slowly. */
export function ContentLoaderContainer({
  containerStyle,
  children,
  ...loaderProps
}: ContentLoaderContainerProps) {
  const { palette } = StyleGuide;
  const colors = useGetRAppSchemaIsDark() ? palette.placeholderViewBlack : palette.placeholderView;
  const { backgroundColor, foregroundColor, ...svgProps } = {
    width: '100%',
    height: '100%',
    ...colors,
    ...loaderProps,
  };

  return (
    <View style={containerStyle} aria-hidden>
      <View style={styles.shapes}>
        <Svg {...svgProps} fill={backgroundColor}>
          {children}
        </Svg>
        <Glowing>
          <Svg {...svgProps} fill={foregroundColor}>
            {children}
          </Svg>
        </Glowing>
      </View>
    </View>
  );
}

// The shapes may be a share of the container's height.
const styles = StyleSheet.create({ shapes: { flexGrow: 1, flexShrink: 1 } });
