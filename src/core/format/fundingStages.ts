export function capitalizeFirstLetter(text?: string): string {
  return text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : '';
}

export function capitalizeEveryWord(text?: string): string {
  return (text ?? '').split(' ').map(capitalizeFirstLetter).join(' ');
}

// Names that capitalising word by word would spoil.
const displayNames = new Map([
  ['PRE SEED', 'Pre-Seed'],
  ...[
    'Extended Seed',
    'Extended Pre-Seed',
    'Pre-Series A',
    'Pre-Series B',
    'IPO',
    'Post-IPO',
    'Post-IPO Debt',
    'Private Token Sale',
    'Treasury Diversification',
    'M&A',
  ].map((name): [string, string] => [name, name]),
]);

/** The stage of a funding round as people read it; the service writes most of them in capitals. */
export function formatFundingRoundTypes(stage: string): string {
  return displayNames.get(stage) ?? capitalizeEveryWord(stage);
}
