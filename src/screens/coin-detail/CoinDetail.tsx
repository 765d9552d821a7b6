import { SafeAreaView } from 'react-native-safe-area-context';

import { DrawnSoon } from '@/components/layout/DrawnSoon';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Faces } from '@/components/loaded/Faces';
import { useOnReturn } from '@/hooks/useOnReturn';
import { StyleGuide } from '@/theme';

import FullScreenChart from './chart/FullScreenChart';
import { useCoinDetail } from './CoinDetailContext';
import { CoinDetailHeader } from './CoinDetailHeader';
import { CoinDetailPlaceholder } from './CoinDetailPlaceholder';
import { CoinDetailTabs } from './CoinDetailTabs';

/** A coin's page: its name and actions above, its tabs below. */
export function CoinDetail() {
  const { coin, renew } = useCoinDetail();
  // Also when somebody comes back from another screen of the coin.
  useOnReturn(renew);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <CoinDetailHeader />
        <DrawnSoon>
          <Faces of={coin} skeleton={<CoinDetailPlaceholder />}>
            {(data) => <CoinDetailTabs coin={data} />}
          </Faces>
        </DrawnSoon>
      </SafeAreaView>
      <FullScreenChart />
    </ScreenContainer>
  );
}
