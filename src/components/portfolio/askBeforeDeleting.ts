import { showAlert } from '@/platform/alert';

type Word = 'title' | 'message' | 'cancel' | 'yes';

/** `write` gives the words of the question, which each screen has among its own texts. */
export function askBeforeDeleting(write: (word: Word) => string, onYes: () => void) {
  showAlert(write('title'), write('message'), [
    { text: write('cancel'), style: 'cancel' },
    { text: write('yes'), onPress: onYes },
  ]);
}
