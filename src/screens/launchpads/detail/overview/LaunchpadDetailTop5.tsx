import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useTextScale, useThemeStyles, type Colors } from '@/theme';

import { ColoredGreenATH } from '../ColoredGreenATH';
import type { TLaunchpadSaleRow } from '../launchpadSales';

/** The best sales side by side: one in large, the others to choose from. */
export function LaunchpadDetailTop5({ data }: { data: readonly TLaunchpadSaleRow[] }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const scale = useTextScale();
  const [chosen, setChosen] = useState(0);
  // The list may have become shorter since.
  const selected = data[chosen] ?? data[0];
  if (!selected) return null;

  return (
    <Card style={styles.card}>
      <View style={[styles.selected, { minWidth: 110 * scale }]}>
        <View style={styles.disc}>
          <RoundPicture uri={readCoinIcon(selected.coin)} size={52} name={selected.coin.name} />
        </View>
        <Typography type={TypographyTypes.Subline_16_SB} numberOfLines={1} tone="main">
          {selected.coin.name}
        </Typography>
        <Typography type={TypographyTypes.Label_14_R} tone="quiet">
          {`${t('TOP_5_EVENTS.ath_roi')} `}
          <ColoredGreenATH type={TypographyTypes.Label_14_SB} value={selected.crowdsaleValue.athRoi} />
        </Typography>
      </View>
      <View style={[styles.others, { minWidth: 170 * scale }]}>
        {data.map((row, index) =>
          row === selected ? null : (
            <Touchable
              key={row.coin.key}
              onPress={() => setChosen(index)}
              touchMargin={6}
              style={styles.other}
            >
              <RoundPicture uri={readCoinIcon(row.coin)} size={20} name={row.coin.name} />
              <Typography type={TypographyTypes.Label_14_R} numberOfLines={1} tone="main" style={styles.name}>
                {row.coin.name}
              </Typography>
              <ColoredGreenATH type={TypographyTypes.Label_14_SB} value={row.crowdsaleValue.athRoi} />
            </Touchable>
          ),
        )}
        {data.length < 4 && (
          <Typography type={TypographyTypes.Label_12_R} tone="quiet">
            {t('TOP_5_EVENTS.placeholder_text')}
          </Typography>
        )}
      </View>
    </Card>
  );
}

const createStyles = ({ border, field }: Colors) =>
  StyleSheet.create({
    card: { flexDirection: 'row', flexWrap: 'wrap', padding: 0, overflow: 'hidden' },
    selected: {
      flex: 2,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      padding: 12,
    },
    disc: { padding: 8, borderRadius: 34, backgroundColor: field },
    // Where they stand below, their rule lies outside of the card.
    others: {
      flex: 3,
      justifyContent: 'center',
      gap: 12,
      marginLeft: -1,
      padding: 12,
      borderLeftWidth: 1,
      borderColor: border,
    },
    other: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    name: { flex: 1 },
  });
