import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { formatPrice } from '@/core/format';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Allocation } from './Allocation';
import { UnlockEventCarousel } from './events/UnlockEventCarousel';
import { TotalDistributionProgress } from './TotalDistributionProgress';
import { useVestingModel, WithVesting } from './VestingContext';

/** Who gets how much of the coin, and when. */
export default function CoinDetailVesting() {
  return (
    <ScreenContainer>
      <WithVesting>
        <Sections />
      </WithVesting>
    </ScreenContainer>
  );
}

function Sections() {
  const { t } = useLocale();
  const navigation = useNavigation();

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.section}>
        <SectionTitle text={t('TOTAL_DISTRIBUTION_PROGRESS.title')} />
        <TotalDistributionProgress />
      </View>
      <View style={styles.section}>
        <SectionTitle text={t('ALLOCATION.title')}>
          <Supply />
        </SectionTitle>
        <Allocation />
      </View>
      <View>
        <SectionTitle
          text={t('UNLOCK_EVENTS.title')}
          style={styles.section}
          all={{
            text: t('view_all'),
            onPress: () => navigation.navigate(RouteNames.COIN_DETAIL__VESTING_EVENTS_SCREEN),
          }}
        />
        <UnlockEventCarousel />
      </View>
      <BottomSafeArea />
    </ScrollView>
  );
}

/** The number of tokens from which all shares are taken. */
function Supply() {
  const styles = useThemeStyles(createSupplyStyles);
  const { t } = useLocale();
  const { supply, isMaxSupply, symbol } = useVestingModel();

  return (
    <Typography type={TypographyTypes.REGULAR12} style={styles.label}>
      {t(isMaxSupply ? 'ALLOCATION.max_supply' : 'ALLOCATION.total_supply')}
      <Typography type={TypographyTypes.SEMIBOLD12} style={styles.amount}>
        {formatPrice(supply, { withLetters: true, preSymbol: symbol })}
      </Typography>
    </Typography>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 24 },
  section: { paddingHorizontal: 16 },
});

const createSupplyStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    label: { flexShrink: 1, textAlign: 'right', color: quietText },
    amount: { color: text },
  });
