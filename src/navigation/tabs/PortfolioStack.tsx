import { createSingleScreenNavigator } from '@/components/navigation/createSingleScreenNavigator';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { EnumPortfolioType } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioSelectedType } from '@/core/store';

const Stack = createSingleScreenNavigator();

const PortfolioTracker = lazyScreen(() => import('@/screens/portfolio-tracker/PortfolioTracker'));
const PortfolioManual = lazyScreen(() => import('@/screens/portfolio-manual/PortfolioManual'));

export default function PortfolioStack() {
  return (
    <Stack.Navigator screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.PORTFOLIO__MAIN} component={PortfolioMainScreen} />
    </Stack.Navigator>
  );
}

/** What the tab shows follows from the store alone: whoever signs in or chooses a portfolio finds it here. */
function PortfolioMainScreen() {
  const selectedType = useGetRPortfolioSelectedType();

  if (selectedType === EnumPortfolioType.tracker) return <PortfolioTracker />;
  if (selectedType === EnumPortfolioType.manual) return <PortfolioManual />;
  return null;
}
