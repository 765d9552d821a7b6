import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { MoreCount, PictureName } from '@/components/fundraising/PictureName';
import { Fact, ProjectCard } from '@/components/fundraising/ProjectCard';
import { CrowdsaleStatus } from '@/core/enums';
import { formatPrice, formatRoundDate, NOT_AVAILABLE } from '@/core/format';
import type { TTokenSaleListItem } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

interface TokenSalesListItemProps {
  item: TTokenSaleListItem;
  status: CrowdsaleStatus;
  onPress: (coinKey: string) => void;
}

/** A project's token sale: when and where it is, and what comes or came of it. */
export function TokenSalesListItem({ item, status, onPress }: TokenSalesListItemProps) {
  const { t } = useLocale();
  const { key, name, image, category, type, launchpads, raise, initialCap, roi, athRoi, when, till } = item;
  const date = status === CrowdsaleStatus.UPCOMING ? when : till;
  const [launchpad] = launchpads;

  return (
    <ProjectCard
      head={
        <>
          <Fact label={t('LIST_ITEM.date')}>{date ? formatRoundDate({ date }) : t('LIST_ITEM.tba')}</Fact>
          <Fact label={t('LIST_ITEM.raise')}>
            <Money value={raise} />
          </Fact>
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
        <Figure label={t('LIST_ITEM.launchpad')} isWide>
          {launchpad ? (
            <PictureName {...launchpad}>
              <MoreCount count={launchpads.length - 1} />
            </PictureName>
          ) : (
            NOT_AVAILABLE
          )}
        </Figure>
        {status === CrowdsaleStatus.PAST ? (
          <>
            <Figure label={t('LIST_ITEM.roi')}>
              <Multiple value={roi} />
            </Figure>
            <Figure label={t('LIST_ITEM.ath_roi')}>
              <Multiple value={athRoi} />
            </Figure>
          </>
        ) : (
          <Figure label={t('LIST_ITEM.initial_cap')}>
            <Money value={initialCap || undefined} />
          </Figure>
        )}
      </View>
    </ProjectCard>
  );
}

interface FigureProps {
  label: string;
  isWide?: boolean;
  children: ReactNode;
}

const Figure = ({ label, isWide, children }: FigureProps) => (
  <View style={isWide ? styles.wide : styles.figure}>
    <Typography type={TypographyTypes.REGULAR12} tone="quiet">
      {label}
    </Typography>
    {typeof children === 'string' ? (
      <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
        {children}
      </Typography>
    ) : (
      children
    )}
  </View>
);

const Money = ({ value }: { value: number | undefined }) => (
  <Currency
    value={value ?? NOT_AVAILABLE}
    type={TypographyTypes.SEMIBOLD14}
    tone="main"
    isShowCurrencySymbol={value !== undefined}
    options={{ withLetters: true }}
  />
);

/** What became of the price of the sale: 2x when it doubled. */
const Multiple = ({ value }: { value: number | undefined }) => (
  <Typography type={TypographyTypes.SEMIBOLD14} tone={!value ? 'main' : value < 1 ? 'negative' : 'positive'}>
    {value ? `${formatPrice(value)}x` : NOT_AVAILABLE}
  </Typography>
);

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: 16 },
  wide: { flex: 1, gap: 4 },
  figure: { alignItems: 'flex-end', gap: 4 },
});
