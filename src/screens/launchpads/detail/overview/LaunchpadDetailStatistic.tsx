import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { InfoBubble } from '@/components/controls/InfoBubble';
import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { Fact } from '@/components/layout/Fact';
import { PictureRow } from '@/components/pictures/PictureRow';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { PieChartComponent } from '@/components/pie/PieChartComponent';
import { formatPercent } from '@/core/format';
import type { TLaunchpad } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useCompactCoins } from '@/hooks/useCompactCoins';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useLaunchpadDetail } from '../LaunchpadDetailContext';
import { countSaleKinds } from './highlights';
import { Timeframe } from './Timeframe';

interface LaunchpadDetailStatisticProps {
  launchpad: TLaunchpad;
  onNavigateToCoinOverview: (coin: Pressed) => void;
}

/** What a launchpad sells, and on which terms. */
export const LaunchpadDetailStatistic = (props: LaunchpadDetailStatisticProps) => (
  <View style={boxes.cards}>
    <SaleKinds launchpadKey={props.launchpad.key} />
    <Categories launchpad={props.launchpad} />
    <KeyFigures {...props} />
  </View>
);

function SaleKinds({ launchpadKey }: { launchpadKey: string }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { crowdSaleData } = useLaunchpadDetail();
  const { idos, nodeSales, launchpools } = countSaleKinds(crowdSaleData.data?.past ?? [], useNow('day'));
  if (!nodeSales.count && !launchpools.count) return null;

  const kinds = [
    { name: "IDO's", tip: t('launchpadDetailOverviewIDOTooltip'), color: styles.ido, ...idos },
    {
      name: 'Node Sales',
      tip: t('launchpadDetailOverviewNodeSaleTooltip'),
      color: styles.nodeSale,
      ...nodeSales,
    },
    {
      name: 'Launchpool',
      tip: t('launchpadDetailOverviewLaunchPoolTooltip'),
      color: styles.launchpool,
      ...launchpools,
    },
  ].slice(0, launchpools.count ? 3 : 2);

  return (
    <Card style={boxes.card}>
      <CardTitle text={t('typeOfTokenSales')}>
        <Timeframe block="Type Token Sales" launchpadKey={launchpadKey} />
      </CardTitle>
      <View style={boxes.bar} aria-hidden>
        {kinds.map(({ name, color, share }) => (
          // A kind without a sale keeps a stub.
          <View key={name} style={[boxes.segment, color, { flexGrow: share || 1 }]} />
        ))}
      </View>
      {kinds.map(({ name, tip, color, count, share }) => (
        <View key={name} style={boxes.line}>
          <View style={[boxes.dot, color]} />
          <Typography type={TypographyTypes.Label_14_R} tone="quiet">
            {name}
          </Typography>
          <InfoBubble text={tip} />
          <Typography type={TypographyTypes.Label_14_SB} tone="main" style={boxes.end}>
            {`${count} `}
            <Typography type={TypographyTypes.Label_14_R} tone="quiet">
              {`${formatPercent(share)}%`}
            </Typography>
          </Typography>
        </View>
      ))}
    </Card>
  );
}

function Categories({ launchpad }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const { key, categoriesDistribution: categories = [] } = launchpad;
  if (!categories.length) return null;

  return (
    <Card style={boxes.card}>
      <CardTitle text={t('LAUNCHPAD_STATISTICS.project_categories')}>
        <Timeframe block="Project Categories" launchpadKey={key} />
      </CardTitle>
      <PieChartComponent
        data={categories.map(({ name, percentage }) => ({
          key: name,
          name,
          symbol: name,
          price: 1,
          quantity: percentage,
        }))}
        maxMainAssets={categories.length}
        stylePieChartView={boxes.donut}
        typographyTypeAssetListItem={TypographyTypes.REGULAR12}
        typographyTypeAssetListItemPercent={TypographyTypes.SEMIBOLD12}
        isShowPrice
        renderSelectedItem={({ name, percent }) => (
          <>
            <Typography type={TypographyTypes.Label_12_R} tone="quiet" textAlign="center">
              {name}
            </Typography>
            <Typography type={TypographyTypes.Subline_16_SB} tone="main">
              {`${formatPercent(percent)}%`}
            </Typography>
          </>
        )}
      />
    </Card>
  );
}

function KeyFigures({ launchpad, onNavigateToCoinOverview }: LaunchpadDetailStatisticProps) {
  const { t } = useLocale();
  const write = useWriteAmount();
  const { data: coins } = useCompactCoins();
  const { nativeToken, enterPrice, totalFundsRaised = NaN, projectsCount = NaN, tokenPlatforms } = launchpad;
  const token = nativeToken && coins?.find(({ key }) => key === nativeToken.key);
  const average = totalFundsRaised / projectsCount;

  return (
    <Card style={boxes.card}>
      {token && (
        <Figure
          label={t('LAUNCHPAD_STATISTICS.native_token_price.label')}
          tip={t('LAUNCHPAD_STATISTICS.native_token_price.tooltip')}
        >
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {write(token.price)}
          </Typography>
          <Touchable onPress={() => onNavigateToCoinOverview(token)} touchMargin={12} style={boxes.token}>
            <RoundPicture uri={token.icon} size={20} name={token.name} />
            <Typography type={TypographyTypes.Label_14_SB} tone="accent">
              {token.symbol}
            </Typography>
          </Touchable>
        </Figure>
      )}
      {typeof enterPrice === 'number' && (
        <Figure
          label={t('LAUNCHPAD_STATISTICS.entry_threshold.label')}
          tip={t('LAUNCHPAD_STATISTICS.entry_threshold.tooltip')}
        >
          {write(enterPrice, { withLetters: true })}
        </Figure>
      )}
      {!Number.isNaN(average) && (
        <Figure label={t('LAUNCHPAD_STATISTICS.avg_project_raise')}>
          {write(average, { withLetters: true })}
        </Figure>
      )}
      {tokenPlatforms && (
        <Figure label={t('LAUNCHPAD_STATISTICS.blockchains')}>
          <View accessible role="img" aria-label={tokenPlatforms.map(({ name }) => name).join(', ')}>
            <PictureRow
              pictures={tokenPlatforms.map(({ iconUrl, name }) => ({ uri: iconUrl, name }))}
              size={18}
            />
          </View>
        </Figure>
      )}
    </Card>
  );
}

function CardTitle({ text, children }: PropsWithChildren<{ text: string }>) {
  return (
    <View style={[boxes.line, boxes.title]}>
      <Typography
        type={TypographyTypes.Label_14_SB}
        accessibilityRole="header"
        tone="main"
        style={boxes.titleText}
      >
        {text}
      </Typography>
      {children}
    </View>
  );
}

function Figure({ label, tip, children }: { label: string; tip?: string; children: ReactNode }) {
  return (
    <Fact
      place="end"
      label={
        <>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={boxes.label}>
            {label}
          </Typography>
          {tip && <InfoBubble text={tip} size={14} />}
        </>
      }
    >
      {children}
    </Fact>
  );
}

const boxes = StyleSheet.create({
  cards: { gap: 12 },
  card: { gap: 14 },
  title: { justifyContent: 'space-between' },
  titleText: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1 },
  end: { marginLeft: 'auto' },
  token: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bar: { flexDirection: 'row', gap: 4, height: 8 },
  segment: { flexBasis: 10, borderRadius: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  donut: { width: 180, height: 180 },
});

const createStyles = ({ isDark, accent }: Colors) => {
  const { palette } = StyleGuide;
  const scheme = isDark ? 'DM' : 'LM';
  return StyleSheet.create({
    ido: { backgroundColor: accent },
    nodeSale: { backgroundColor: palette[`${scheme}_Color/Content/Sky Blue`] },
    launchpool: { backgroundColor: palette[`${scheme}_Color/Content/Soft Peach`] },
  });
};
