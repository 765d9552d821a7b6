import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { StyleGuide } from '@/theme';

const PART_OF_WIDTH = 0.8;
/** Reaches beyond the edges of any screen. */
const VEIL = 2000;

/** The clear square in which a code is to be held. */
export function Viewfinder() {
  const side = useWindowDimensions().width * PART_OF_WIDTH;
  const box = { width: side, height: side };

  return (
    <View style={styles.area}>
      <View style={[styles.veil, { width: side + 2 * VEIL, height: side + 2 * VEIL }]} />
      <View style={[styles.square, box]}>
        {corners.map((corner, index) => (
          <Icon
            key={index}
            name="camera_frame_path"
            size={48}
            color={StyleGuide.palette.white}
            style={corner}
          />
        ))}
      </View>
    </View>
  );
}

const { palette } = StyleGuide;

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  veil: { position: 'absolute', borderWidth: VEIL, borderColor: palette.black40 },
  square: { position: 'absolute' },
});

/** One picture, turned to fit each corner. */
const corners = [
  { position: 'absolute', top: 0, left: 0 },
  { position: 'absolute', top: 0, right: 0, transform: [{ rotate: '90deg' }] },
  { position: 'absolute', bottom: 0, right: 0, transform: [{ rotate: '180deg' }] },
  { position: 'absolute', bottom: 0, left: 0, transform: [{ rotate: '270deg' }] },
] as const;
