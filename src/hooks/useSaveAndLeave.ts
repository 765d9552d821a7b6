import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useSending } from './useSending';

type Way = {
  /** The screen to close, if the form is only a page of it. */
  screen?: { isFocused: () => boolean; addListener: (event: 'focus', onFocus: () => void) => unknown };
  /** Closes it, if that takes more than one step back. */
  goOut?: () => void;
};

/** For forms that close once they are saved, and stay as they were typed after a failure. */
export function useSaveAndLeave({ screen, goOut }: Way = {}) {
  const navigation = useNavigation();
  const { isSending, send } = useSending();
  const [isLeaving, setIsLeaving] = useState(false);

  /** Somebody who has gone to another screen meanwhile stays there, and finds the form closed when they come back. */
  const leave = () => {
    setIsLeaving(true);
    const form = screen ?? navigation;
    const close = goOut ?? navigation.goBack;
    if (form.isFocused()) close();
    else form.addListener('focus', close);
  };

  const saveAndLeave = async (work: () => Promise<unknown>) => {
    if (!isLeaving && (await send(work))) leave();
  };

  // While it closes, the form takes no more presses, and doesn't report the name that it has just saved as taken.
  return { isSaving: isSending || isLeaving, saveAndLeave, leave };
}
