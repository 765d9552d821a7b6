import { CoinIcoRoundsType } from '@/core/enums';
import { StyleGuide, type Colors } from '@/theme';

type Shades = { head: string; mark: string };

/** The styles of the four kinds of rounds, each with its own colours. */
export function roundColors<Style>({ isDark }: Colors, style: (shades: Shades) => Style) {
  const { palette } = StyleGuide;
  const pick = (dark: string, light: string) => (isDark ? dark : light);
  return {
    [CoinIcoRoundsType.crowdsale]: style({
      head: pick(palette['DM_Color/Content/Sky Blue 40'], palette['LM_Color/Content/Sky Blue 40']),
      mark: pick(palette['DM_Color/Content/Nile Blue'], palette['LM_Color/Content/Nile Blue']),
    }),
    [CoinIcoRoundsType.fundingRound]: style({
      head: pick(palette['DM_Color/Content/Forest Green 30'], palette['LM_Color/Content/Forest Green 30']),
      mark: 'transparent',
    }),
    [CoinIcoRoundsType.launchpool]: style({
      head: pick(palette['DM_Color/Content/Soft Peach 30'], palette['LM_Color/Content/Soft Peach 30']),
      mark: pick(palette['DM_Color/Content/Soft Peach'], palette['LM_Color/Content/Soft Peach']),
    }),
    [CoinIcoRoundsType.nodeSale]: style({
      head: pick(palette['DM_Color/Content/Deep Purple 25'], palette['LM_Color/Content/Deep Purple 25']),
      mark: pick(palette['DM_Color/Content/Deep Purple'], palette['LM_Color/Content/Deep Purple']),
    }),
  };
}
