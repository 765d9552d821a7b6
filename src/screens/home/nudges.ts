export type NudgeKind = 'portfolio' | 'watchlist' | 'priceAlerts';

/** What no nudge is needed for any more: the user had one of its kind, or closed the card. */
export type DismissedNudges = Record<NudgeKind, boolean>;

/** Whether the user owns one of each kind; nothing as long as that isn't known. */
export type OwnedKinds = Record<NudgeKind, boolean | undefined>;

const inOrder: NudgeKind[] = ['portfolio', 'watchlist', 'priceAlerts'];

/** The one card to show. All before it must be known: otherwise one of them might replace it a moment later. */
export function chooseNudge(dismissed: DismissedNudges | undefined, owned: OwnedKinds) {
  const next = inOrder.find((kind) => !dismissed?.[kind] && !owned[kind]);
  return next && owned[next] === false ? next : undefined;
}

/** The record with what the user owns by now; the same record when there is nothing new. */
export function dismissOwned(dismissed: DismissedNudges | undefined, owned: OwnedKinds) {
  const found = inOrder.filter((kind) => owned[kind] && !dismissed?.[kind]);
  return found.length > 0 ? dismiss(dismissed, ...found) : dismissed;
}

export function dismiss(dismissed: DismissedNudges | undefined, ...kinds: NudgeKind[]): DismissedNudges {
  const record = { portfolio: false, watchlist: false, priceAlerts: false, ...dismissed };
  for (const kind of kinds) record[kind] = true;
  return record;
}
