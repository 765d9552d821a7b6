import { CrowdsaleType } from '@/core/enums';
import type { TCrowdsale } from '@/core/records';
import { orderByFunctions, SortingDirection } from '@/core/sorting';

/** Public sales first, then the private ones from the latest to the earliest. */
const ranks: Partial<Record<CrowdsaleType, number>> = {
  [CrowdsaleType.ICO]: Infinity,
  [CrowdsaleType.IDO]: Infinity,
  [CrowdsaleType.IEO]: Infinity,
  [CrowdsaleType.PRIVATE_PRESALE]: 6,
  [CrowdsaleType.PRIVATE2]: 5,
  [CrowdsaleType.PRIVATE]: 4,
  [CrowdsaleType.PRESALE]: 3,
  [CrowdsaleType.STRATEGIC2]: 2,
  [CrowdsaleType.STRATEGIC]: 1,
  [CrowdsaleType.SEED]: -Infinity,
};

const sortCrowdsalesByType = ({ type }: TCrowdsale) => ranks[type] ?? -1;

function sortCrowdsalesByDate({ isClosed, start, end }: TCrowdsale) {
  if (isClosed) return -Infinity;
  const date = end || start;
  return date ? Date.parse(date) : Infinity;
}

/** The order in which a coin's sales are shown: those that the service wants in front, then by type and date. */
export const sortCrowdsalesByPriority = (crowdsales: readonly TCrowdsale[] = []): TCrowdsale[] => [
  ...crowdsales
    .filter(({ priorityRating }) => priorityRating)
    .sort((one, other) => (one.priorityRating ?? 0) - (other.priorityRating ?? 0)),
  ...orderByFunctions(
    crowdsales.filter(({ priorityRating }) => !priorityRating),
    // The last key decides first.
    [sortCrowdsalesByDate, sortCrowdsalesByType],
    [SortingDirection.DESC, SortingDirection.DESC],
  ),
];
