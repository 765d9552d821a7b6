import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RoundPicture } from '@/components/pictures/RoundPicture';
import { Typography, TypographyTypes } from '@/theme';

interface PictureNameProps {
  name: string;
  image?: string | null;
  /** Follows the name on its line. */
  children?: ReactNode;
}

/** An investor or a launchpad on one line: its picture, its name and who else is there. */
export const PictureName = ({ name, image, children }: PictureNameProps) => (
  <View style={styles.line}>
    <RoundPicture uri={image} size={22} name={name} />
    <Typography type={TypographyTypes.SEMIBOLD14} tone="main" numberOfLines={1} style={styles.name}>
      {name}
    </Typography>
    {children}
  </View>
);

/** How many there are besides. */
export const MoreCount = ({ count }: { count: number }) =>
  count > 0 ? (
    <Typography type={TypographyTypes.SEMIBOLD12} tone="accent">
      {`+${count}`}
    </Typography>
  ) : null;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  name: { flexShrink: 1 },
});
