/*
 * Draws the investment summary of a fund as rows with an icon, a label and a value on the right:
 * the number of investments, the return, and the top investments. The last row is a toggle that
 * turns a strip of small pictures into a list of names, where a press hands the coin to
 * `onPressCoin`. Whether the list is open is the only state, and it is lost when the component
 * unmounts.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, LinearTransition } from 'react-native-reanimated';

import { Touchable } from '@/components/controls/Touchable';
import { Fading } from '@/components/layout/Fading';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TFundDetail } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors, type ImageName } from '@/theme';

import { writeReturn } from './returns';

interface FundInvestmentOverviewProps {
  data: TFundDetail;
  onPressCoin: (coin: Pressed) => void;
}

/** How much the fund has invested in, what became of it, and its largest projects. */
export function FundInvestmentOverview({ data, onPressCoin }: FundInvestmentOverviewProps) {
  const { t } = useLocale();
  const { investments, roi, topInvestments = [] } = data;
  // Can be empty when there is no return to write; the row then shows "-" and no change beside it.
  const result = writeReturn(roi);

  // A count of 0 is written as "0", since `??` replaces only null and undefined; a missing count
  // leaves the value blank.
  return (
    <View style={styles.rows}>
      <FundInvestmentOverviewItem
        icon="fund_investments"
        label={t('INVESTMENT_OVERVIEW.investments')}
        rightRender={<Value text={String(investments ?? '')} />}
      />
      <FundInvestmentOverviewItem
        icon="fund_retail_roi"
        label={t('INVESTMENT_OVERVIEW.retail_roi')}
        rightRender={
          <View style={styles.line}>
            {result && (
              <Typography type={TypographyTypes.REGULAR12} tone={result.hasGrown ? 'positive' : 'negative'}>
                {result.change}
              </Typography>
            )}
            <Value text={result?.multiple ?? '-'} />
          </View>
        }
      />
      {topInvestments.length > 0 && <TopInvestments coins={topInvestments} onPressCoin={onPressCoin} />}
    </View>
  );
}

interface FundInvestmentOverviewItemProps {
  icon: ImageName;
  label: string;
  rightRender: ReactNode;
}

/**
 * The label grows to push the right side to the edge, and shrinks first to leave it room when the
 * text is long.
 */
const FundInvestmentOverviewItem = ({ icon, label, rightRender }: FundInvestmentOverviewItemProps) => (
  <View style={styles.line}>
    <Icon name={icon} />
    <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={styles.label}>
      {label}
    </Typography>
    {rightRender}
  </View>
);

const Value = ({ text }: { text: string }) => (
  <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
    {text}
  </Typography>
);

interface TopInvestmentsProps {
  coins: NonNullable<TFundDetail['topInvestments']>;
  onPressCoin: (coin: Pressed) => void;
}

/** Their pictures in a row, which opens into a list with their names. */
function TopInvestments({ coins, onPressCoin }: TopInvestmentsProps) {
  const themed = useThemeStyles(createStyles);
  const { t } = useLocale();
  const [isOpen, setIsOpen] = useState(false);
  // Used twice: as the text of the row and as its spoken name, so a screen reader announces the
  // label and the open state for the whole toggle.
  const label = t('INVESTMENT_OVERVIEW.top_investments');

  // The list stands outside the toggle, so pressing a coin opens it without closing the list. The
  // small pictures leave while the list is open, as the same logos appear there. Each name starts
  // 50 ms after the one before: the first at once, the third after 100 ms. A coin's `logo` is
  // passed on as `image`, the name that `Pressed` uses.
  return (
    <Animated.View layout={LinearTransition.springify()}>
      <Touchable
        onPress={() => setIsOpen(!isOpen)}
        touchMargin={{ top: 15, bottom: 15 }}
        aria-label={label}
        aria-expanded={isOpen}
      >
        <FundInvestmentOverviewItem
          icon="fund_top_investments"
          label={label}
          rightRender={
            <View style={[styles.line, styles.shrinking]}>
              {!isOpen && (
                <Fading style={styles.signs}>
                  {coins.map(({ key, logo, name }, index) => (
                    <View key={key} style={[themed.sign, index > 0 && styles.nextSign]}>
                      <RoundPicture uri={logo} size={24} name={name} />
                    </View>
                  ))}
                </Fading>
              )}
              <Icon name="arrow" size={16} style={isOpen ? styles.up : styles.down} />
            </View>
          }
        />
      </Touchable>
      {isOpen && (
        <View style={styles.list}>
          {coins.map(({ key, logo, name }, index) => (
            <Animated.View key={key} entering={FadeInDown.duration(200).delay(index * 50)}>
              <Touchable onPress={() => onPressCoin({ key, name, image: logo })} style={styles.coin}>
                <RoundPicture uri={logo} size={28} name={name} />
                <Typography type={TypographyTypes.REGULAR14} tone="main" numberOfLines={1}>
                  {name}
                </Typography>
              </Touchable>
            </Animated.View>
          ))}
        </View>
      )}
    </Animated.View>
  );
}

/**
 * The height of `signs` equals the size of one small picture, 24, which is what hides the second
 * line; the two must change together. Each picture after the first moves 6 to the left over its
 * neighbour, so five of them take 24 + 4 × 18 = 96 instead of 120.
 */
const styles = StyleSheet.create({
  rows: { gap: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexGrow: 1, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
  // Pictures without room wrap to a second line, which is hidden, instead of being cut.
  signs: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    height: 24,
    overflow: 'hidden',
  },
  nextSign: { marginLeft: -6 },
  down: { transform: [{ rotate: '-90deg' }] },
  up: { transform: [{ rotate: '90deg' }] },
  list: { paddingTop: 12 },
  coin: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
});

/**
 * Kept apart from `styles` because it needs the theme. The colour of the card lies behind each
 * picture, so where two overlap the lower one doesn't show through a transparent logo.
 */
const createStyles = ({ card }: Colors) =>
  StyleSheet.create({ sign: { borderRadius: 13, backgroundColor: card } });
