import { AsyncStorageKeys, LaunchpadDetailTabType } from '@/core/enums';
import { storage } from '@/platform/storage';

/** How many sales of each kind a launchpad has. */
type SaleCounts = Record<LaunchpadDetailTabType, number>;

/** How many launchpads are remembered besides the one that was opened last. */
const MEMORY = 500;

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Tells what has changed since the last visit to a launchpad, and remembers this one. Visits at the same time take
 * turns, so that none is forgotten.
 */
export function compareWithLastVisit(key: string, counts: SaleCounts): Promise<LaunchpadDetailTabType[]> {
  const turn = lastTurn.then(async () => {
    const visits = readVisits(await storage.getItem(AsyncStorageKeys.LAUNCHPAD_DETAIL_LAST_VIEWED));
    const before = visits.get(key);

    const { past, active, upcoming } = counts;
    const kept = new Map([...visits].slice(0, MEMORY)).set(key, { past, active, upcoming });
    await storage.setItem(AsyncStorageKeys.LAUNCHPAD_DETAIL_LAST_VIEWED, writeVisits(kept)).catch(() => {});
    return Object.values(LaunchpadDetailTabType).filter((tab) => (before?.[tab] ?? 0) !== counts[tab]);
  });
  lastTurn = turn.catch(() => {});
  return turn;
}

type Visits = Map<string, Partial<SaleCounts>>;

/** One member of the stored object: a name and a record of numbers. */
const VISIT = /("(?:[^"\\]|\\.)*"):(\{[^{}]*\})/g;

/** What was stored by anything else counts as nothing. */
function readVisits(text: string | null): Visits {
  if (!isVisits(text)) return new Map();
  // No object: it would put names that look like numbers first, and takes names such as `__proto__` for something else.
  return new Map(
    Array.from(text.matchAll(VISIT), ([, name = '', counts = '']) => [JSON.parse(name), JSON.parse(counts)]),
  );
}

const writeVisits = (visits: Visits) =>
  `{${Array.from(visits, ([name, counts]) => `${JSON.stringify(name)}:${JSON.stringify(counts)}`).join()}}`;

function isVisits(text: string | null): text is string {
  try {
    const visits: unknown = JSON.parse(text ?? '');
    return isRecord(visits) && Object.values(visits).every(isRecord);
  } catch {
    return false;
  }
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
