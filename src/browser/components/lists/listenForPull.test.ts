/** @jest-environment jsdom */
import { listenForPull } from './listenForPull';

jest.mock('@/components/controls/letGoOfPress', () =>
  jest.requireActual('@/components/controls/letGoOfPress.web'),
);

const listen = ({ canPull = true } = {}) => {
  document.body.innerHTML = '<div id="list"><div id="carousel"><button id="row">Row</button></div></div>';
  const find = (id: string) => document.getElementById(id)!;
  const pulls: number[] = [];
  const releases: number[] = [];
  listenForPull(find('list'), {
    canPull: () => canPull,
    onPull: (distance) => pulls.push(distance),
    onRelease: (distance) => releases.push(distance),
  });
  return { find, pulls, releases };
};

const drag = (row: HTMLElement, to: { x: number; y: number }) => {
  const fire = (type: string, clientX: number, clientY: number) => {
    const event = new MouseEvent(type, { clientX, clientY, buttons: 1, bubbles: true, cancelable: true });
    row.dispatchEvent(event);
    return event;
  };
  fire('pointerdown', 0, 0);
  fire('mousedown', 0, 0);
  fire('mousemove', to.x / 2, to.y / 2);
  const { defaultPrevented } = fire('mousemove', to.x, to.y);
  fire('mouseup', to.x, to.y);
  fire('pointerup', to.x, to.y);
  fire('click', to.x, to.y);
  return defaultPrevented;
};

test('a drag down at the top pulls, and the row under it is not pressed', () => {
  const { find, pulls, releases } = listen();
  const press = jest.fn();
  const letGo = jest.fn();
  find('row').addEventListener('click', press);
  document.addEventListener('dragstart', letGo);

  expect(drag(find('row'), { x: 10, y: 108 })).toBe(true);
  expect(pulls).toEqual([46, 100]);
  expect(releases).toEqual([100]);
  expect(letGo).toHaveBeenCalledTimes(1);
  expect(press).not.toHaveBeenCalled();
});

test.each([
  ['a drag up', { x: 0, y: -100 }, {}],
  ['a drag to the side', { x: 100, y: 20 }, {}],
  ['a tap that trembles', { x: 2, y: 5 }, {}],
  ['a list that refreshes already', { x: 0, y: 100 }, { canPull: false }],
])('%s is left to the list', (_name, to, options) => {
  const { find, pulls, releases } = listen(options);
  const press = jest.fn();
  find('row').addEventListener('click', press);

  expect(drag(find('row'), to)).toBe(false);
  expect([pulls, releases]).toEqual([[], []]);
  expect(press).toHaveBeenCalledTimes(1);
});

test.each(['list', 'carousel'])('while the %s is scrolled, a drag down scrolls it back', (scrolled) => {
  const { find, pulls } = listen();
  find(scrolled).scrollTop = 30;
  drag(find('row'), { x: 0, y: 100 });
  expect(pulls).toEqual([]);
});

test('a second finger breaks the pull off', () => {
  const { find, releases } = listen();
  const touch = (type: string, ...heights: number[]) => {
    const touches = heights.map((clientY) => ({ clientX: 0, clientY }));
    find('row').dispatchEvent(
      Object.assign(new Event(type, { bubbles: true, cancelable: true }), { touches }),
    );
  };
  touch('touchstart', 0);
  touch('touchmove', 90);
  touch('touchstart', 90, 10);
  touch('touchend');
  expect(releases).toEqual([0]);
});
