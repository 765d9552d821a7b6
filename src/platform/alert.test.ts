import { Alert, AppState, type AppStateStatus } from 'react-native';

import { showAlert } from './alert';

test('an alert that comes while the app is away waits for its return', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  let turnApp: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    turnApp = listener;
    return { remove: jest.fn() };
  });

  AppState.currentState = 'background';
  showAlert('Session over');
  expect(show).not.toHaveBeenCalled();
  turnApp('active');
  expect(show).toHaveBeenCalledTimes(1);
});
