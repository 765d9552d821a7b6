import { useState } from 'react';

import { Carousel } from '@/components/layout/Carousel';
import { useGetRPortfolioManualSelected } from '@/core/store';

import { AllocationSlide } from './AllocationSlide';
import { AnalyticsSlide } from './AnalyticsSlide';
import { BalanceSlide } from './BalanceSlide';

/** What the portfolio is worth, what it has made and how it is spread. */
export function TabPortfolioCarousel({ onPressSettings }: { onPressSettings: () => void }) {
  const portfolio = useGetRPortfolioManualSelected();
  const [slide, setSlide] = useState(0);
  if (!portfolio) return null;

  return (
    <Carousel index={slide} onIndexChange={setSlide} label={portfolio.name} style={{ paddingTop: 12 }}>
      <BalanceSlide portfolio={portfolio} onPressSettings={onPressSettings} />
      <AnalyticsSlide portfolio={portfolio} />
      <AllocationSlide portfolio={portfolio} />
    </Carousel>
  );
}
