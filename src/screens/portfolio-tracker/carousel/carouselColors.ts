type Gradient = { opacity: number; from: string; to: string };
type Waves = { first: Gradient; second: Gradient };

const OPACITY = 0.6;
const DARK_END = '#0D1014';

/** Both waves of a card have the same colours. */
const waves = (from: string, to: string): Waves => {
  const gradient = { opacity: OPACITY, from, to };
  return { first: gradient, second: gradient };
};

const card = (id: number, light: string, dark: string, lightEnd = '#FFFFFF') => ({
  id,
  light: waves(light, lightEnd),
  dark: waves(dark, DARK_END),
});

/** The first belongs to the total, the others to the wallets. */
export const CAROUSEL_COLORS = [
  card(1, '#ADD3FF', '#044898'),
  card(2, '#A2B4C6', '#4F5963'),
  card(3, '#F3AE98', '#6C2C17'),
  card(4, '#C7ADF0', '#462B72'),
  card(5, '#8BD2DC', '#095863'),
  card(6, '#F5AEC7', '#672A40'),
  card(7, '#ACC5EB', '#243958'),
  card(8, '#E1B6DF', '#532A51'),
  card(9, '#C2E2C4', '#1B2E1C', '#FFFFFF00'),
  card(10, '#EFC99B', '#4D3110'),
] as const;

/** The colours repeat every ten wallets, though there are nine of them: the tenth wallet has those of the first. */
export function getCarouselGradientColor(index: number, isDark: boolean): Waves {
  const [total, firstWallet] = CAROUSEL_COLORS;
  const colors = index === 0 ? total : (CAROUSEL_COLORS[((index - 1) % 10) + 1] ?? firstWallet);
  return isDark ? colors.dark : colors.light;
}
