import { StyleSheet, View } from 'react-native';

import { RoundPicture } from '@/components/pictures/RoundPicture';
import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

const MOST = 7;

interface InvestorLogosProps {
  logos: readonly (string | undefined)[];
  size: number;
}

/** Who has paid for a project: the first ones by their signs, the others by their number. */
export function InvestorLogos({ logos, size }: InvestorLogosProps) {
  if (!logos.length) {
    return (
      <Typography type={TypographyTypes.SEMIBOLD14} tone="quiet">
        {NOT_AVAILABLE}
      </Typography>
    );
  }
  return (
    <View style={styles.row}>
      {logos.slice(0, MOST).map((logo, index) => (
        <View key={index} style={index > 0 && styles.next}>
          <RoundPicture uri={logo} size={size} />
        </View>
      ))}
      {logos.length > MOST && (
        <Typography type={TypographyTypes.SEMIBOLD12} tone="accent" style={styles.more}>
          {`+${logos.length - MOST}`}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  next: { marginLeft: -7 },
  more: { marginLeft: 4 },
});
