import { createSingleScreenNavigator } from '@/components/navigation/createSingleScreenNavigator';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { EnumPortfolioType } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import {
  selectPortfolioSelectedType,
  store,
  useGetRPortfolioAllList,
  useGetRPortfolioSelectedType,
  useRUserToken,
} from '@/core/store';

const Stack = createSingleScreenNavigator();

const PortfolioIntro = lazyScreen(() => import('@/screens/portfolio/PortfolioIntro'));
const PortfoliosLoading = lazyScreen(() => import('@/screens/portfolio/PortfoliosLoading'));
const PortfolioCreateFirst = lazyScreen(() => import('@/screens/portfolio/PortfolioCreateFirst'));
const PortfolioTracker = lazyScreen(() => import('@/screens/portfolio-tracker/PortfolioTracker'));
const PortfolioManual = lazyScreen(() => import('@/screens/portfolio-manual/PortfolioManual'));

export default function PortfolioStack() {
  return (
    <Stack.Navigator screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.PORTFOLIO__MAIN} component={PortfolioMainScreen} />
    </Stack.Navigator>
  );
}

/** Loads what the tab is about to show. */
export async function preloadPortfolio() {
  const type = selectPortfolioSelectedType(store.getState());
  if (type === EnumPortfolioType.tracker) await PortfolioTracker.preload();
  if (type === EnumPortfolioType.manual) await PortfolioManual.preload();
}

/** What the tab shows follows from the store alone: whoever signs in or chooses a portfolio finds it here. */
function PortfolioMainScreen() {
  const isSignedIn = Boolean(useRUserToken());
  const portfolios = useGetRPortfolioAllList();
  const selectedType = useGetRPortfolioSelectedType();

  if (!isSignedIn) return <PortfolioIntro />;
  if (portfolios?.length === 0) return <PortfolioCreateFirst />;
  if (selectedType === EnumPortfolioType.tracker) return <PortfolioTracker />;
  if (selectedType === EnumPortfolioType.manual) return <PortfolioManual />;
  // They are on their way, or it isn't known yet which one is selected.
  return <PortfoliosLoading />;
}
