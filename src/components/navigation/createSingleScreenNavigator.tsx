import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
> &
  StackRouterOptions;

function SingleScreenNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const route = state.routes[state.index];
  return <NavigationContent>{route && descriptors[route.key]?.render()}</NavigationContent>;
}

/** A stack of one screen, as the tabs have it. Nothing moves there, so it is drawn without cards and gestures. */
export const createSingleScreenNavigator = createNavigatorFactory(SingleScreenNavigator);
