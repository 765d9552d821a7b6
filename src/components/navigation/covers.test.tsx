import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Coverable } from './Coverable';
import { useAreScreensCovered, useCover } from './covers';

const Screens = () => (
  <Coverable isCovered={useAreScreensCovered()}>
    <Text>Beneath</Text>
  </Coverable>
);
const Cover = ({ isOpen }: { isOpen: boolean }) => {
  useCover(isOpen);
  return null;
};

test('a screen reader finds the screens unless something lies over them, also when that is gone without a word', () => {
  const draw = (...covers: boolean[]) => (
    <>
      <Screens />
      {covers.map((isOpen, index) => (
        <Cover key={index} isOpen={isOpen} />
      ))}
    </>
  );
  const isFound = () => screen.queryByText('Beneath') !== null;

  render(draw(false, true));
  expect(isFound()).toBe(false);
  screen.rerender(draw(true, true));
  screen.rerender(draw(true, false));
  expect(isFound()).toBe(false);
  screen.rerender(draw());
  expect(isFound()).toBe(true);
});
