/** For a list under a search: a finger that moves the list closes the keyboard. */
export const listKeyboard = {
  keyboardDismissMode: 'on-drag',
  // Else the first tap on a row would only close the keyboard.
  keyboardShouldPersistTaps: 'handled',
} as const;
