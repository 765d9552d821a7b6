import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';

import { FilterSettingsSearch } from './FilterSettingsSearch';

test('a list is searched for Icp where a Turkish keyboard has written İcp', () => {
  const search = jest.fn();
  render(<FilterSettingsSearch onChangeText={search} isHiddenFilterIcon />, { wrapper: AppData });
  fireEvent.changeText(screen.getByLabelText('Search'), 'İcp');
  expect(search).toHaveBeenCalledWith('Icp');
});
