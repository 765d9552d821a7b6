import { useNavigation } from '@react-navigation/native';

import { tellFailure } from '@/controllers/failures';
import { isRefusal } from '@/core/format';

/**
 * Tells why a step after X's own page failed. X's consent is good for one session, which may have begun though its reply
 * was lost. Then no step can succeed any more, and the person is led back to where the sign-in began.
 */
export function useTellXFailure() {
  const navigation = useNavigation();

  return (error: unknown) => {
    tellFailure(error);
    const isOver = isRefusal(error, 400, 'X does not know this sign-in any more');
    if (isOver && navigation.isFocused()) navigation.getParent()?.goBack();
  };
}
