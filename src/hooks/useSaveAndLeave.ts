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
    // Whoever has gone elsewhere meanwhile is left there.
    if (!isSaved || !navigation.isFocused()) return;
    setIsLeaving(true);
    navigation.goBack();
  };

  // On its way out the form takes no more presses, and doesn't hold what it saved against itself.
  return { isSaving: isSending || isLeaving, saveAndLeave };
}
