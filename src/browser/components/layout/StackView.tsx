import { StackView as Cards } from '@react-navigation/stack';
import { createContext, use, useState, type ComponentProps } from 'react';

type Stack = ComponentProps<typeof Cards>;
type Screen = Stack['descriptors'][string];

const NewestScreens = createContext<Stack['descriptors']>({});

/**
 * A stack of screens in a browser, in the place of the toolkit's own: that one draws all its cards anew whenever
 * something turns within a screen, such as a tab. Here the screen alone hears of it.
 */
export function StackView(stack: Stack) {
  const [drawn, setDrawn] = useState(stack);
  if (!hasSameCards(drawn, stack)) setDrawn(stack);
  return (
    <NewestScreens value={stack.descriptors}>
      <Cards {...drawn} descriptors={withNewestScreens(drawn.descriptors)} />
    </NewestScreens>
  );
}

function hasSameCards(before: Stack, now: Stack) {
  const { routes, index, preloadedRoutes } = now.state;
  return (
    before.state.index === index &&
    before.state.routes.length === routes.length &&
    before.state.preloadedRoutes === preloadedRoutes &&
    routes.every(({ key }, at) => {
      const [old, screen] = [before.descriptors[key], now.descriptors[key]];
      return (
        before.state.routes[at]?.key === key && old?.route === screen?.route && hasSameOptions(old, screen)
      );
    })
  );
}

const hasSameOptions = (before?: Screen, now?: Screen) =>
  Object.entries(now?.options ?? {}).every(
    ([name, value]) => Reflect.get(before?.options ?? {}, name) === value,
  );

const withNewestScreens = (screens: Stack['descriptors']) =>
  Object.fromEntries(
    Object.entries(screens).map(([key, screen]) => [
      key,
      { ...screen, render: () => <NewestScreen drawn={screen} /> },
    ]),
  );

/** One that has just been closed is still drawn, as it was, until its card is gone. */
function NewestScreen({ drawn }: { drawn: Screen }) {
  const newest = use(NewestScreens)[drawn.route.key] ?? drawn;
  return newest.render();
}
