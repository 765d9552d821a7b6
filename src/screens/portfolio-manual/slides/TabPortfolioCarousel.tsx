import { startTransition, useState } from 'react';
import { View } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import { useGetRPortfolioManualSelected } from '@/core/store';
import { useCalm } from '@/hooks/useCalm';

import { AllocationSlide } from './AllocationSlide';
import { AnalyticsSlide } from './AnalyticsSlide';
import { BalanceSlide } from './BalanceSlide';
import { Slide } from './Slide';

/** What the portfolio is worth, what it has made and how it is spread. */
export function TabPortfolioCarousel({ onPressSettings }: { onPressSettings: () => void }) {
  const portfolio = useGetRPortfolioManualSelected();
  const [slide, setSlide] = useState(0);
  const [isTouched, setIsTouched] = useState(false);
  const areAllDrawn = useCalm() || isTouched || slide > 0;
  if (!portfolio) return null;

  return (
    <View onTouchStart={() => startTransition(() => setIsTouched(true))}>
      <Carousel index={slide} onIndexChange={setSlide} label={portfolio.name} style={{ paddingTop: 12 }}>
        <BalanceSlide portfolio={portfolio} onPressSettings={onPressSettings} />
        {areAllDrawn ? <AnalyticsSlide portfolio={portfolio} /> : <Slide />}
        {areAllDrawn ? <AllocationSlide portfolio={portfolio} /> : <Slide />}
      </Carousel>
    </View>
  );
}
