import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { StyleGuide } from '@/theme';

const PART_OF_WIDTH = 0.8;

/** The clear square in which a code is to be held. */
export function Viewfinder() {
  const side = useWindowDimensions().width * PART_OF_WIDTH;

  return (
    <View style={styles.area}>
      <View style={styles.veil} />
      <View style={[styles.middle, { height: side }]}>
        <View style={styles.veil} />
        <View style={{ width: side }}>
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
        <View style={styles.veil} />
      </View>
      <View style={styles.veil} />
    </View>
  );
}

const { palette } = StyleGuide;

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  middle: { flexDirection: 'row' },
  veil: { flex: 1, backgroundColor: palette.black40 },
});

/** One picture, turned to fit each corner. */
const corners = [
  { position: 'absolute', top: 0, left: 0 },
  { position: 'absolute', top: 0, right: 0, transform: [{ rotate: '90deg' }] },
  { position: 'absolute', bottom: 0, right: 0, transform: [{ rotate: '180deg' }] },
  { position: 'absolute', bottom: 0, left: 0, transform: [{ rotate: '270deg' }] },
] as const;
