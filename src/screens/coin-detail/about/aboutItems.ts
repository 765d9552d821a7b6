import { nameLinks } from '@/core/constants';
import type { TCoinDetail, TCoinInvestorsList, TCoinTag, TTokenPlatform } from '@/core/records';

/** One word of a row that sums up a part of the coin; `icon` is an address. */
export type AboutItem = { text: string; icon?: string };

export const fundItems = ({ investors = [] }: TCoinInvestorsList = {}): AboutItem[] =>
  investors.map(({ name, image }) => ({ text: name, icon: image || undefined }));

/** The platforms on which the coin has a contract. */
export const contractItems = (
  { tokens = [] }: TCoinDetail,
  platforms: readonly TTokenPlatform[],
): AboutItem[] =>
  tokens
    .filter(({ address }) => address)
    .map(({ platformName }) => ({
      text: platformName,
      icon: platforms.find(({ tokenPlatformName }) => tokenPlatformName === platformName)?.images?.x60,
    }));

/** What kind of coin it is. The platforms of its contracts have a row of their own. */
export function tagItems(coin: TCoinDetail, tags: readonly TCoinTag[]): AboutItem[] {
  const { type, tokens = [], category, tagIds = [] } = coin;
  const withContract = tokens.filter(({ address }) => address).map(({ platformName }) => platformName);

  return [
    type && type !== 'no-token' ? type[0]?.toUpperCase() + type.slice(1) : undefined,
    ...tokens.map(({ platformName }) => platformName),
    category,
    ...tagIds.map((tagId) => tags.find(({ id }) => id === tagId)?.name),
  ]
    .filter((text) => text !== undefined && text !== '' && !withContract.includes(text))
    .map((text = '') => ({ text }));
}

export const linkItems = ({ links }: TCoinDetail): AboutItem[] => nameLinks(links).map((text) => ({ text }));

export const additionalLinkItems = ({ icoData }: TCoinDetail): AboutItem[] =>
  (icoData?.additionalLinks ?? []).map(({ title }) => ({ text: title }));
