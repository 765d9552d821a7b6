import { useEffect, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

const FOCUS_AGAIN_MS = 100;

/** For the field of a search. A modal that is still rising can lose the focus, so the field asks for it once more. */
export function useFocusedField() {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AGAIN_MS);
    return () => {
      clearTimeout(timer);
      Keyboard.dismiss();
    };
  }, []);
  return field;
}
