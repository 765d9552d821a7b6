import { StyleSheet, View } from 'react-native';

import { FundListHeaderCard } from '@/components/fundraising/FundListHeaderCard';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TFundTopInvestor } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

/** The busiest investors: the busier, the larger. */
export function FundListWidgetTopInvestment({ data }: { data: readonly TFundTopInvestor[] }) {
  const { t } = useLocale();
  if (!data.length) return null;

  return (
    <FundListHeaderCard
      title={t('WIDGET_TOP_INVESTORS.title')}
      bottomSheetContent={<Columns investors={data} />}
      bottomSheetDesc={t('WIDGET_TOP_INVESTORS.BOTTOM_SHEET.info')}
    >
      <View style={styles.signs}>
        {places.map(([left, top, size], index) => {
          const investor = data[index];
          return (
            investor && (
              <View key={investor.slug} style={{ position: 'absolute', left, top }}>
                <RoundPicture uri={investor.logo} size={size} name={investor.slug} />
              </View>
            )
          );
        })}
      </View>
    </FundListHeaderCard>
  );
}

function Columns({ investors }: { investors: readonly TFundTopInvestor[] }) {
  const themed = useThemeStyles(createStyles);
  const most = Math.max(1, ...investors.map(({ count }) => count));

  return (
    <View style={styles.columns}>
      {investors.map(({ slug, logo, count }) => (
        <View key={slug} style={styles.column} accessible role="img" aria-label={`${slug}, ${count}`}>
          <Typography type={TypographyTypes.SEMIBOLD12} tone="main">
            {count}
          </Typography>
          <View style={themed.track}>
            <View style={[themed.bar, { height: `${((count / most) * 100).toFixed(2)}%` as `${number}%` }]} />
          </View>
          <RoundPicture uri={logo} size={32} name={slug} />
        </View>
      ))}
    </View>
  );
}

/** Left edge, top and diameter of each picture. */
const places = [
  [0, 50, 64],
  [57, 19, 54],
  [107, 59, 44],
  [68, 76, 38],
  [114, 24, 32],
  [154, 38, 23],
  [155, 72, 20],
] as const;

const styles = StyleSheet.create({
  signs: { width: 176, height: 114, marginTop: -14 },
  columns: { flexDirection: 'row', justifyContent: 'space-evenly' },
  column: { alignItems: 'center', gap: 8 },
});

const createStyles = ({ field, accent }: Colors) =>
  StyleSheet.create({
    track: {
      width: 26,
      height: 153,
      justifyContent: 'flex-end',
      borderTopLeftRadius: 8,
      borderTopRightRadius: 8,
      overflow: 'hidden',
      backgroundColor: field,
    },
    bar: { backgroundColor: accent },
  });
