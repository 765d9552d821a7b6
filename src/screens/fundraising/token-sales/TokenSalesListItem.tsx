/*
 * Draws one token sale as a project card: date and raise in the head, launchpad and figures below.
 * The status decides which date counts and whether the figures are the returns or the initial cap.
 * The returns go through `Multiple`, which picks their colour.
 */
import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { ProjectCard } from '@/components/fundraising/ProjectCard';
import { Fact } from '@/components/layout/Fact';
import { CrowdsaleStatus } from '@/core/enums';
import { formatPrice, formatRoundDate, keepTogether, NOT_AVAILABLE } from '@/core/format';
import type { TTokenSaleListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { MoreCount, PictureName } from '../PictureName';

interface TokenSalesListItemProps {
  item: TTokenSaleListItem;
  /**
   * A status other than past gets the initial cap in place of the two returns.
   */
  status: CrowdsaleStatus;
  onPress: (coin: Pressed) => void;
}

/** A project's token sale: when and where it is, and what comes or came of it. */
export function TokenSalesListItem({ item, status, onPress }: TokenSalesListItemProps) {
  const { t } = useLocale();
  const now = useNow('day');
  const write = useWriteAmount();
  const { key, name, image, category, raise, initialCap, roi, athRoi, when, till } = item;
  const { type = [], launchpads = [] } = item;
  // A sale to come is dated by its start, a running or finished one by its end. Without that date
  // the card says so in words, even if the other one is known.
  const date = status === CrowdsaleStatus.UPCOMING ? when : till;
  // Undefined for an empty list, which shows as not available. Of three launchpads the first is
  // drawn and `MoreCount` gets 2.
  const [launchpad] = launchpads;

  // A press does nothing when the sale has no key, since there would be no project to open. An
  // initial cap of 0 is written like an unknown one, whereas the raise is passed on as it is. In
  // `Multiple` 0 counts as missing too; 0.5 is drawn as negative, and 1 already as positive.
  return (
    <ProjectCard
      head={
        <>
          <Fact label={t('LIST_ITEM.date')}>
            {date ? keepTogether(formatRoundDate({ date }, now)) : t('LIST_ITEM.tba')}
          </Fact>
          <Fact label={t('LIST_ITEM.raise')}>{write(raise, { withLetters: true })}</Fact>
        </>
      }
      name={name}
      image={image}
      category={category?.name}
      kind={type[0]}
      moreKinds={type.length - 1}
      onPress={() => key && onPress({ key, name, image })}
    >
      <View style={styles.facts}>
        <Fact place="below" label={t('LIST_ITEM.launchpad')} style={styles.launchpad}>
          {launchpad ? (
            <PictureName {...launchpad}>
              <MoreCount count={launchpads.length - 1} />
            </PictureName>
          ) : (
            NOT_AVAILABLE
          )}
        </Fact>
        {status === CrowdsaleStatus.PAST ? (
          <>
            <Multiple label={t('LIST_ITEM.roi')} value={roi} />
            <Multiple label={t('LIST_ITEM.ath_roi')} value={athRoi} />
          </>
        ) : (
          <Fact place="below" label={t('LIST_ITEM.initial_cap')} style={styles.figure}>
            {write(initialCap || undefined, { withLetters: true })}
          </Fact>
        )}
      </View>
    </ProjectCard>
  );
}

/** What became of the price of the sale: 2x when it doubled. */
const Multiple = ({ label, value }: { label: string; value: number | undefined }) => (
  <Fact place="below" label={label} style={styles.figure}>
    {value ? (
      <Typography type={TypographyTypes.SEMIBOLD14} tone={value < 1 ? 'negative' : 'positive'}>
        {`${formatPrice(value)}x`}
      </Typography>
    ) : (
      NOT_AVAILABLE
    )}
  </Fact>
);

/**
 * The launchpad takes the width that is left, so a long name does its shrinking there and the
 * figures stay at the right edge.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: 16 },
  launchpad: { flex: 1 },
  figure: { alignItems: 'flex-end' },
});
