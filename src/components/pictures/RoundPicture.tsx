import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { firstLetterOf, markPictureFailed, useIsPictureMissing } from './failedPictures';

export interface RoundPictureProps {
  /** The picture's address. */
  uri: string | null | undefined;
  size: number;
  /** Whose picture it is: the first letter stands in for a missing one, whose place stays empty otherwise. */
  name?: string | null;
}

/** The picture of a coin, a fund or a person. */
export function RoundPicture({ uri, size, name }: RoundPictureProps) {
  const styles = useThemeStyles(createStyles);
  const isMissing = useIsPictureMissing(uri);
  const circle = { width: size, height: size, borderRadius: size / 2 };

  if (isMissing && name) {
    return (
      <View style={[styles.letterPlace, circle]} aria-hidden>
        <Typography
          type={TypographyTypes.SEMIBOLD14}
          allowFontScaling={false}
          tone="quiet"
          style={{ fontSize: size * 0.44, lineHeight: size }}
        >
          {firstLetterOf(name)}
        </Typography>
      </View>
    );
  }
  // On iPhones an emptied picture still shows what a recycled row was loading before.
  if (isMissing) return <View style={circle} />;
  return (
    <Image
      source={uri}
      // A recycled row must not show the picture of the row before.
      recyclingKey={uri}
      cachePolicy="memory-disk"
      onError={() => uri && markPictureFailed(uri)}
      style={circle}
      accessible={false}
    />
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    letterPlace: { alignItems: 'center', justifyContent: 'center', backgroundColor: field },
  });
