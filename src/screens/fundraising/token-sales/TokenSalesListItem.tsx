import { StyleSheet, View } from 'react-native';

import { useWriteDollars } from '@/components/coins/useWriteDollars';
import { Fact, ProjectCard } from '@/components/fundraising/ProjectCard';
import { CrowdsaleStatus } from '@/core/enums';
import { formatPrice, formatRoundDate, NOT_AVAILABLE } from '@/core/format';
import type { TTokenSaleListItem } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, type TypographyProps } from '@/theme';

import { MoreCount, PictureName } from '../PictureName';

interface TokenSalesListItemProps {
  item: TTokenSaleListItem;
  status: CrowdsaleStatus;
  onPress: (coinKey: string) => void;
}

/** A project's token sale: when and where it is, and what comes or came of it. */
export function TokenSalesListItem({ item, status, onPress }: TokenSalesListItemProps) {
  const { t } = useLocale();
  const write = useWriteDollars();
  const { key, name, image, category, raise, initialCap, roi, athRoi, when, till } = item;
  const { type = [], launchpads = [] } = item;
  const date = status === CrowdsaleStatus.UPCOMING ? when : till;
  const [launchpad] = launchpads;

  return (
    <ProjectCard
      head={
        <>
          <Fact label={t('LIST_ITEM.date')}>{date ? formatRoundDate({ date }) : t('LIST_ITEM.tba')}</Fact>
          <Fact label={t('LIST_ITEM.raise')}>{write(raise, { withLetters: true })}</Fact>
        </>
      }
      name={name}
      image={image}
      category={category?.name}
      kind={type[0]}
      moreKinds={type.length - 1}
      onPress={() => key && onPress(key)}
    >
      <View style={styles.facts}>
        <View style={styles.launchpad}>
          <Label text={t('LIST_ITEM.launchpad')} />
          {launchpad ? (
            <PictureName {...launchpad}>
              <MoreCount count={launchpads.length - 1} />
            </PictureName>
          ) : (
            <Typography type={TypographyTypes.SEMIBOLD14} tone="quiet">
              {NOT_AVAILABLE}
            </Typography>
          )}
        </View>
        {status === CrowdsaleStatus.PAST ? (
          <>
            <Multiple label={t('LIST_ITEM.roi')} value={roi} />
            <Multiple label={t('LIST_ITEM.ath_roi')} value={athRoi} />
          </>
        ) : (
          <Figure
            label={t('LIST_ITEM.initial_cap')}
            text={write(initialCap || undefined, { withLetters: true })}
          />
        )}
      </View>
    </ProjectCard>
  );
}

const Label = ({ text }: { text: string }) => (
  <Typography type={TypographyTypes.REGULAR12} tone="quiet">
    {text}
  </Typography>
);

interface FigureProps {
  label: string;
  text: string;
  tone?: TypographyProps['tone'];
}

const Figure = ({ label, text, tone = 'main' }: FigureProps) => (
  <View style={styles.figure}>
    <Label text={label} />
    <Typography type={TypographyTypes.SEMIBOLD14} tone={text === NOT_AVAILABLE ? 'quiet' : tone}>
      {text}
    </Typography>
  </View>
);

/** What became of the price of the sale: 2x when it doubled. */
const Multiple = ({ label, value }: { label: string; value: number | undefined }) =>
  value ? (
    <Figure label={label} text={`${formatPrice(value)}x`} tone={value < 1 ? 'negative' : 'positive'} />
  ) : (
    <Figure label={label} text={NOT_AVAILABLE} />
  );

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: 16 },
  launchpad: { flex: 1, gap: 4 },
  figure: { alignItems: 'flex-end', gap: 4 },
});
