import { CrowdsaleType } from '@/core/enums';
import { getPercentage } from '@/core/format';
import type { TCoinDetail, TCrowdsale } from '@/core/records';

const publicSales: CrowdsaleType[] = [CrowdsaleType.ICO, CrowdsaleType.IEO, CrowdsaleType.IDO];
const isPublic = ({ type }: TCrowdsale) => publicSales.includes(type);

const sumTokens = (sales: TCrowdsale[]) =>
  sales.reduce((sum, { tokensForSale }) => sum + (tokensForSale ?? 0), 0);

/** What the coin was worth when it began, and how many of its tokens were sold to whom. */
export function getTokenomics({ totalSupply, initialSupply }: TCoinDetail, crowdsales: TCrowdsale[]) {
  const highestPrice = Math.max(0, ...crowdsales.filter(isPublic).map(({ price }) => price?.USD ?? 0));
  const share = (tokens: number) => ({
    tokens,
    share: totalSupply ? getPercentage(tokens, totalSupply) : undefined,
  });

  return {
    marketCap: highestPrice && initialSupply !== undefined ? highestPrice * initialSupply : undefined,
    totalSupply: totalSupply || sumTokens(crowdsales),
    private: share(sumTokens(crowdsales.filter((sale) => !isPublic(sale)))),
    public: share(sumTokens(crowdsales.filter(isPublic))),
  };
}
