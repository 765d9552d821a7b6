import { EnumLinkType } from '@/core/enums';
import type { TLink } from '@/core/records';

const { WEBSITE, TWITTER, LINKEDIN, MEDIUM, FACEBOOK, GITHUB } = EnumLinkType;
const order: string[] = [WEBSITE, TWITTER, LINKEDIN, MEDIUM, FACEBOOK, GITHUB];

/** Every member's links in the same order; kinds without a place of their own come first. */
export const sortLinks = (links: readonly TLink[]) =>
  [...links].sort((a, b) => order.indexOf(a.type) - order.indexOf(b.type));
