/*
 * Draws up to three cards about a fund's recent investing: its focus, the size of its rounds and
 * its main countries. The four figures come from the fund's context, and each has its own data,
 * loading and failure state. They are first reduced to a few flags, which choose between nothing,
 * one skeleton for the whole section, and the cards with a retry for what failed. The widgets get
 * no figures passed to them, only the form in which to draw.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Fading } from '@/components/layout/Fading';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { useFundDetail } from '../FundDetailContext';
import { AvgRoundsSize } from '../widgets/AvgRoundsSize';
import { FocusArea } from '../widgets/FocusArea';
import { InvestmentStage } from '../widgets/InvestmentStage';
import { MainFundingLocation } from '../widgets/MainFundingLocation';

/** What the fund looks for these days. Its figures are drawn together, so that they don't push each other around. */
export function CurrentActivity() {
  const { t } = useLocale();
  const { focusArea, preferredStage, avgRoundRaise, mainCountries } = useFundDetail();
  const figures = [focusArea, preferredStage, avgRoundRaise, mainCountries];
  // A figure that failed but still holds data is not missing: it is drawn as usual and asks for no
  // retry.
  const missing = figures.filter(({ data, isFailed }) => isFailed && !data);

  // Both lists are needed, because the card switches between them and one of the two sides would
  // otherwise be empty.
  const hasFocus = Boolean(focusArea.data?.length && preferredStage.data?.length);
  // A list in which all the percents are 0 counts as nothing to show.
  const hasSizes = Boolean(avgRoundRaise.data?.some(({ percent }) => percent > 0));
  const hasCountries = Boolean(mainCountries.data?.length);
  // One figure still loading is enough to keep the skeleton in place of all the cards.
  const isLoading = figures.some((figure) => figure.isLoading);
  // The section goes away only when everything has been answered and nothing is left to show. A
  // failed figure keeps it, since the retry has to stand somewhere.
  if (!isLoading && !missing.length && !hasFocus && !hasSizes && !hasCountries) return null;

  // The retry asks again only for the missing figures, and its promise is fulfilled when all of
  // them are done.
  return (
    <View style={styles.section}>
      <SectionTitle text={t('CURRENT_ACTIVITY.title')} />
      {isLoading ? (
        skeleton
      ) : (
        <View style={styles.cards}>
          {hasFocus && <Focus />}
          {hasSizes && (
            <Card>
              <AvgRoundsSize type="line" />
            </Card>
          )}
          {hasCountries && (
            <Card>
              <MainFundingLocation type="line" />
            </Card>
          )}
          {missing.length > 0 && (
            <NotLoaded onRetry={() => Promise.all(missing.map(({ refresh }) => refresh()))} isPart />
          )}
        </View>
      )}
    </View>
  );
}

function Focus() {
  const { t } = useLocale();
  // Also serves as the key of `Fading` below, so each switch mounts a new one instead of changing
  // the content of the old one.
  const [shown, show] = useState<'category' | 'stage'>('category');

  return (
    <Card style={styles.focus}>
      <View style={styles.line}>
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {t('CURRENT_ACTIVITY.focus_area')}
        </Typography>
        <SwitcherAnimated
          data={[
            { id: 'category', label: t('CURRENT_ACTIVITY.switch.category') },
            { id: 'stage', label: t('CURRENT_ACTIVITY.switch.stage') },
          ]}
          selectedItem={shown}
          onSelect={show}
        />
      </View>
      <Fading key={shown}>
        {shown === 'category' ? <FocusArea type="line" /> : <InvestmentStage type="line" />}
      </Fading>
    </Card>
  );
}

/**
 * The blocks are 12 apart, like the real cards: 340 + 12 = 352, 352 + 66 + 12 = 430, and 430 + 50
 * = 480, the full height. When one block changes, the ones below it and the height must follow.
 */
const skeleton = (
  <ContentLoaderContainer height={480}>
    <Rect x={0} y={0} width="100%" height={340} rx={10} />
    <Rect x={0} y={352} width="100%" height={66} rx={10} />
    <Rect x={0} y={430} width="100%" height={50} rx={10} />
  </ContentLoaderContainer>
);

const styles = StyleSheet.create({
  section: { marginHorizontal: 16 },
  cards: { gap: 12 },
  focus: { gap: 16 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
});
