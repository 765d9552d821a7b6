export function DropHuntingListWidgets(_: { onNavigateToDetail: (key: string) => void }) {
  return null;
}
