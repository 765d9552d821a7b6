import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { ListComponentsHeader } from './ListComponentsHeader';
import { Table } from './Table';

test('a column of two keys takes turns, though its titles are drawn twice', async () => {
  const onPress = jest.fn();
  const sort = { value: 'cap', direction: 'ASC' } as const;
  const loaded = { isLoading: false, isRefreshing: false, isFailed: false, refresh: async () => {} };
  render(
    <Provider store={store}>
      <Table
        of={{ ...loaded, data: ['row'] }}
        titles={
          <ListComponentsHeader data={[{ id: ['cap', 'change'], text: 'Cap', onPress }]} selected={sort} />
        }
        renderRow={() => <></>}
        footer={<></>}
      />
    </Provider>,
  );
  // The list draws its own set once it is laid out.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  const titles = screen.getAllByRole('button', { includeHiddenElements: true });
  titles.forEach((title, index) => fireEvent.press(title, { timeStamp: 1000 * (index + 1) }));
  expect(onPress.mock.calls).toEqual([['cap'], ['change']]);
});
