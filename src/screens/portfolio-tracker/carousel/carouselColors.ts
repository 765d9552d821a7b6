type Gradient = { opacity: number; from: string; to: string };
type Waves = { first: Gradient; second: Gradient };

const OPACITY = 0.6;
const DARK_END = '#0D1014';

/** Both waves of a card have the same colours. */
const waves = (from: string, to: string): Waves => {
  const gradient = { opacity: OPACITY, from, to };
  return { first: gradient, second: gradient };
};

const card = (light: string, dark: string, lightEnd = '#FFFFFF') => ({
  light: waves(light, lightEnd),
  dark: waves(dark, DARK_END),
});

/** The first belongs to the total, the others to the wallets. */
const CAROUSEL_COLORS = [
  card('#ADD3FF', '#044898'),
  card('#A2B4C6', '#4F5963'),
  card('#F3AE98', '#6C2C17'),
  card('#C7ADF0', '#462B72'),
  card('#8BD2DC', '#095863'),
  card('#F5AEC7', '#672A40'),
  card('#ACC5EB', '#243958'),
  card('#E1B6DF', '#532A51'),
  card('#C2E2C4', '#1B2E1C', '#FFFFFF00'),
  card('#EFC99B', '#4D3110'),
] as const;

/** The colours repeat every ten wallets, though there are nine of them: the tenth wallet has those of the first. */
export function getCarouselGradientColor(index: number, isDark: boolean): Waves {
  const [total, firstWallet] = CAROUSEL_COLORS;
  const colors = index === 0 ? total : (CAROUSEL_COLORS[((index - 1) % 10) + 1] ?? firstWallet);
  return isDark ? colors.dark : colors.light;
}
