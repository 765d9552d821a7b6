import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useSending } from './useSending';

/** For forms that close once they are saved, and stay as they were typed after a failure. */
export function useSaveAndLeave() {
  const navigation = useNavigation();
  const { isSending, send } = useSending();
  const [isLeaving, setIsLeaving] = useState(false);

  const saveAndLeave = async (work: () => Promise<unknown>) => {
    const isSaved = await send(work);
    // Somebody who has gone to another screen meanwhile stays there.
    if (!isSaved || !navigation.isFocused()) return;
    setIsLeaving(true);
    navigation.goBack();
  };

  // While it closes, the form takes no more presses, and doesn't report the name that it has just saved as taken.
  return { isSaving: isSending || isLeaving, saveAndLeave };
}
