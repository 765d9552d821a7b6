import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Carousel } from '@/components/layout/Carousel';
import { PaginationDots } from '@/components/layout/PaginationDots';
import type { EnumPeriod } from '@/core/enums';
import { useGetRPortfolioTrackerSelected } from '@/core/store';
import { useLocale } from '@/i18n';

import { usePortfolioTrackerBalance } from '../PortfolioTrackerContext';
import { PortfolioTrackerCarouselLoadingIndicator } from './PortfolioTrackerCarouselLoadingIndicator';
import { buildSlides } from './slides';
import { WalletCard } from './WalletCard';

interface PortfolioTrackerCarouselProps {
  /** Of the card in sight: 0 for the total, then the wallets of the portfolio. */
  index: number;
  setIndex: (index: number) => void;
  isVisible: boolean;
  onChangeVisible: () => void;
  onNavigateToSettings: () => void;
  period: EnumPeriod;
}

/** What the portfolio is worth, and each of its wallets. */
export function PortfolioTrackerCarousel({ index, setIndex, ...cardProps }: PortfolioTrackerCarouselProps) {
  const { balance, balanceLoading } = usePortfolioTrackerBalance();
  const portfolio = useGetRPortfolioTrackerSelected();
  const { t } = useLocale();
  const position = useSharedValue(index);
  const slides = buildSlides(balance, portfolio?.wallets);

  return (
    <View>
      <Carousel
        index={index}
        onIndexChange={setIndex}
        label={t('CAROUSEL.total_balance')}
        position={position}
        style={styles.cards}
      >
        {slides.map((slide, place) => (
          <WalletCard key={slide.walletAddress ?? 'total'} slide={slide} index={place} {...cardProps} />
        ))}
      </Carousel>
      <View style={styles.foot}>
        {balanceLoading ? (
          <PortfolioTrackerCarouselLoadingIndicator {...balanceLoading} />
        ) : (
          <PaginationDots data={slides} animValue={position} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { height: 116, marginTop: 12 },
  foot: { height: 20, justifyContent: 'center' },
});
