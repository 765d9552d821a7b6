/** What coins are sorted by: categories, tags, networks, exchanges and ecosystems. */

export type Entry = { id: number; name: string; slug: string };

const list = (firstId: number, names: string[]): Entry[] =>
  names.map((name, index) => ({ id: firstId + index, name, slug: slugOf(name) }));

export const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

export const MEME_CATEGORY_ID = 59;

export const categories: Entry[] = [
  ...list(41, [
    'Blockchain',
    'DeFi',
    'Stablecoin',
    'Exchange Token',
    'Blockchain Service',
    'Gaming',
    'Artificial Intelligence',
    'Infrastructure',
    'NFT',
    'Payments',
    'Social',
    'Storage',
    'Real World Assets',
    'Privacy',
    'Oracle',
    'Metaverse',
    'Wrapped Asset',
    'Currency',
  ]),
  { id: MEME_CATEGORY_ID, name: 'Meme', slug: 'meme' },
  ...list(60, ['Education', 'Health', 'Energy', 'Sports', 'Launchpad']),
];

export const tags: (Entry & { isFund: boolean })[] = list(101, [
  'Layer 1',
  'Proof of Stake',
  'Smart Contracts',
  'Decentralized Exchange',
  'Proof of Work',
  'Layer 2',
  'Lending',
  'Staking',
  'Governance',
  'AI Agents',
  'Zero Knowledge',
  'Liquid Staking',
  'Restaking',
  'Yield Farming',
  'Play to Earn',
  'Cross-chain',
  'DePIN',
  'Derivatives',
  'Dog Themed',
  'Cat Themed',
  'Modular',
  'Data Availability',
  'Identity',
  'Wallet',
  'Prediction Market',
  'Fan Token',
  'Tokenized Gold',
  'Asset Backed',
  'Algorithmic',
  'Marketplace',
  'Music',
  'Developer Tools',
  'Bitcoin Ecosystem',
  'Rollup',
  'Account Abstraction',
  'Insurance',
  'Gambling',
  'SocialFi',
  'Launchpool',
  'Venture Backed',
]).map((tag) => ({ ...tag, isFund: tag.name === 'Venture Backed' }));

/** `picture` is the name that the icon package gives a network. */
export const platforms: (Entry & { symbol: string; explorer: string; picture: string })[] = [
  ['Ethereum', 'ETH', 'https://etherscan.io/token/', 'ethereum'],
  ['BNB Smart Chain', 'BNB', 'https://bscscan.com/token/', 'binance-smart-chain'],
  ['Solana', 'SOL', 'https://solscan.io/token/', 'solana'],
  ['Base', 'ETH', 'https://basescan.org/token/', 'base'],
  ['Arbitrum', 'ETH', 'https://arbiscan.io/token/', 'arbitrum-one'],
  ['Polygon', 'POL', 'https://polygonscan.com/token/', 'polygon'],
  ['TRON', 'TRX', 'https://tronscan.org/#/token20/', 'tron'],
  ['Avalanche', 'AVAX', 'https://snowtrace.io/token/', 'avalanche'],
  ['Optimism', 'ETH', 'https://optimistic.etherscan.io/token/', 'optimism'],
  ['TON', 'TON', 'https://tonviewer.com/', 'ton'],
  ['Sui', 'SUI', 'https://suiscan.xyz/mainnet/coin/', 'sui'],
  ['Fantom', 'FTM', 'https://ftmscan.com/token/', 'fantom'],
  ['Cardano', 'ADA', 'https://cardanoscan.io/token/', 'cardano'],
  ['Aptos', 'APT', 'https://aptoscan.com/coin/', 'aptos'],
  ['Near', 'NEAR', 'https://nearblocks.io/token/', 'near-protocol'],
  ['Cronos', 'CRO', 'https://cronoscan.com/token/', 'cronos'],
].map(([name = '', symbol = '', explorer = '', picture = ''], index) => ({
  id: index + 1,
  name,
  slug: slugOf(name),
  symbol,
  explorer,
  picture,
}));

export const exchanges = list(1, [
  'Northgate',
  'Coinharbor',
  'Tidex Pro',
  'Orbit Exchange',
  'Bluefin Markets',
  'Kestrel',
  'Meridian',
  'Quayside',
  'Lantern X',
  'Pelican Trade',
  'Swapyard',
  'Ironbridge',
  'Halcyon',
  'Oystercard Exchange',
  'Fjord',
  'Maple Street',
  'Zephyr Swap',
  'Copperline',
  'Atlas Spot',
  'Ninefold',
  'Redwood Markets',
  'Saffron DEX',
  'Tessera',
  'Umbra Exchange',
]);

export const ecosystems = platforms.slice(0, 15).map(({ name, slug }) => ({ key: slug, name }));
