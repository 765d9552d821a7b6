import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Card } from '@/components/layout/Card';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { Tag } from '@/components/layout/Tag';
import { Faces } from '@/components/loaded/Faces';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { daysFromToday, formatPercent, formatPrice, toLocalDate, writeDollars } from '@/core/format';
import type { TTokenUnlock } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLoaded } from '@/hooks/useLoaded';
import { useNow } from '@/hooks/useNow';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { CardRow } from './CardRow';

/** The next unlocks of other coins, each of which leads to its schedule. */
export function UpcomingTokens() {
  const { t } = useLocale();
  const { width } = useWindowDimensions();
  const openCoin = useOpenCoin();
  const controller = useController(CoinDetailController);
  const { key } = useCoinDetail();
  const upcoming = useLoaded('upcoming-unlocks', async () => {
    const { data } = await controller.getConsolidatedVesting({ skip: 0, limit: 15 });
    return data;
  });

  return (
    <View>
      <SectionTitle text={t('UPCOMING_TOKEN_UNLOCK.title')} style={styles.title} />
      <Faces of={upcoming} skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.place }} />} isPart>
        {(unlocks) => (
          <CardRow
            items={unlocks.filter((unlock) => unlock.key !== key)}
            keyOf={(unlock) => unlock.key}
            renderCard={(unlock) => (
              <TouchableScaleAnimated onPress={() => openCoin(unlock, RouteNames.COIN_DETAIL__TAB_VESTING)}>
                <UpcomingToken unlock={unlock} />
              </TouchableScaleAnimated>
            )}
            cardWidth={width - 43.4}
          />
        )}
      </Faces>
    </View>
  );
}

function UpcomingToken({ unlock }: { unlock: TTokenUnlock }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const now = useNow('day');
  const { name, symbol, image, date, nextUnlocks, price = 0, nextUnlockPercent } = unlock;
  const tokens = nextUnlocks?.reduce((sum, batch) => sum + batch.tokens, 0);

  const writeDate = () => {
    const days = daysFromToday(date, now);
    if (days === 0) return t('UPCOMING_TOKEN_UNLOCK.CARD.DATES.today');
    if (days === 1) return t('UPCOMING_TOKEN_UNLOCK.CARD.DATES.tomorrow');
    const day = toLocalDate(date);
    return `${day.getDate()} ${t(`MONTHLY_RETURNS.${MONTHS[day.getMonth()] ?? 'jan'}`)}`;
  };

  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <RoundPicture uri={image} size={36} />
        <View style={styles.names}>
          <Typography type={TypographyTypes.SEMIBOLD16} numberOfLines={1} style={styles.text}>
            {name}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
            {symbol}
          </Typography>
        </View>
        <Tag type={TypographyTypes.SEMIBOLD12} tone="accent">
          {writeDate()}
        </Tag>
      </View>
      <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text}>
        {formatPrice(tokens, { withLetters: true, preSymbol: symbol })}
      </Typography>
      <View style={styles.line}>
        <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text}>
          {writeDollars(tokens && tokens * price)}
        </Typography>
        {nextUnlockPercent !== undefined && (
          <Typography type={TypographyTypes.REGULAR12} style={styles.share}>
            {t('UPCOMING_TOKEN_UNLOCK.CARD.of_market_cap', { percent: formatPercent(nextUnlockPercent) })}
          </Typography>
        )}
      </View>
    </Card>
  );
}

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'] as const;

const styles = StyleSheet.create({ title: { paddingHorizontal: 16 }, place: { height: 138 } });

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    card: { gap: 10 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    names: { flex: 1, gap: 2 },
    text: { flexShrink: 0, color: text },
    share: { flex: 1, textAlign: 'right', color: quietText },
  });
