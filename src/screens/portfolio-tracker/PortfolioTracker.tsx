import { SafeAreaView } from 'react-native-safe-area-context';

import { PortfolioHeader } from '@/components/portfolio/PortfolioHeader';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { StyleGuide } from '@/theme';
import { useGetRPortfolioTrackerSelected } from '@/core/store';
import { useTrackerMenu } from './useTrackerMenu';

export default function PortfolioTracker() {
  const portfolio = useGetRPortfolioTrackerSelected();
  const menu = useTrackerMenu(portfolio);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <PortfolioHeader name={portfolio?.name} menu={menu} />
      </SafeAreaView>
    </ScreenContainer>
  );
}
