import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Faces } from '@/components/loaded/Faces';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { useAskAgain } from '@/hooks/useAskAgain';
import { StyleGuide } from '@/theme';

/** Stands here until the portfolios are in the store, and one of them is selected. */
export default function PortfoliosLoading() {
  const controller = useController(PortfolioController);
  const [isFailed, setIsFailed] = useState(false);

  useEffect(() => {
    // Whoever signs in has asked for them already, and shares the reply.
    controller.getPortfolioAll().then(() => setIsFailed(true));
  }, [controller]);
  useAskAgain(isFailed, () => controller.getPortfolioAll());

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ hamburger: true }} />
        <Faces
          of={{ isFailed, isLoading: !isFailed, refresh: () => controller.getPortfolioAll() }}
          skeleton={<ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />}
        >
          {() => null}
        </Faces>
      </SafeAreaView>
    </ScreenContainer>
  );
}
