import { StyleSheet, View } from 'react-native';

import { Typography, TypographyTypes } from '@/theme';

import { RoundPicture, type RoundPictureProps } from './RoundPicture';

interface PictureRowProps {
  pictures: readonly Omit<RoundPictureProps, 'size'>[];
  size: number;
  /** How many are shown at most. The number of the others follows. */
  most?: number;
}

/** Pictures that stand close, each a little over the one before. */
export function PictureRow({ pictures, size, most = Infinity }: PictureRowProps) {
  const next = { marginLeft: -Math.min(6, Math.floor(size / 3)) };
  return (
    <View style={[styles.row, { minHeight: size }]}>
      {pictures.slice(0, most).map((picture, index) => (
        <View key={index} style={index > 0 && next}>
          <RoundPicture {...picture} size={size} />
        </View>
      ))}
      {pictures.length > most && (
        <Typography type={TypographyTypes.SEMIBOLD12} tone="accent" style={styles.more}>
          {`+${pictures.length - most}`}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  more: { marginLeft: 4 },
});
