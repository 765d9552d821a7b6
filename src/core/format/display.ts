import { showAlert } from '@/platform/alert';
import { copyText } from '@/platform/clipboard';

/** The two ends of a wallet address or a hash. */
export function displayWalletName(address: string, length?: number): string {
  const shown = length || 5;
  return `${address.slice(0, shown)}...${address.slice(-shown)}`;
}

/** Copies the text and says so. */
export async function CopyWithN(text: string): Promise<void> {
  await copyText(text);
  showAlert('Success', `${text} has been copied`);
}

/** Keeps an amount and its sign on the same line. */
export const keepTogether = (text: string) => text.replaceAll(' ', '\u00a0');

export const makeFirstSymbolToUpper = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);
