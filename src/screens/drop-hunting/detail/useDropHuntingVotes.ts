import { DropHuntingController } from '@/controllers/DropHuntingController';
import { alertAndRethrow } from '@/controllers/failures';
import { useController } from '@/controllers/useController';
import { useRUserToken } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';

/** 1 for a like, -1 for a dislike. */
export type Vote = 1 | -1;

/** The votes that are on their way. The page may be left and opened again meanwhile. */
const underWay = new Set<string>();

/** What the user thinks of some activities, as long as the activities themselves are kept. */
export function useOwnVotes(activities: string[]) {
  const controller = useController(DropHuntingController);
  const token = useRUserToken();
  return useLoaded(
    token && activities.length ? ['drop-hunting/activities/votes', token, activities] : undefined,
    () => controller.fetchActivityVotes({ activities }),
  );
}

/** The user's votes and the way to change them; `onChange` is told how much each changes the rating. */
export function useDropHuntingVotes(
  activities: string[],
  onChange: (activityKey: string, change: number) => void,
) {
  const controller = useController(DropHuntingController);
  const token = useRUserToken();
  const votes = useOwnVotes(activities);

  const loadVotes = async () => {
    const known = await alertAndRethrow(() => controller.fetchActivityVotes({ activities }));
    votes.change(() => known);
    return known;
  };

  const save = async (activityKey: string, vote: Vote) => {
    const { next, change, others } = press(vote, activityKey, votes.data ?? (await loadVotes()));
    await controller.updateActivityVote(next, activityKey);
    votes.change(() => (next ? { ...others, [activityKey]: next } : others));
    onChange(activityKey, change);
  };

  const onRate = async (activityKey: string, vote: Vote) => {
    if (!token || underWay.has(activityKey)) return;
    underWay.add(activityKey);
    await save(activityKey, vote)
      .catch((error) => {
        // The vote may have been saved, and only the reply was lost.
        votes.refresh();
        throw error;
      })
      .finally(() => underWay.delete(activityKey));
  };

  return { getRate: (activityKey: string) => votes.data?.[activityKey] ?? null, onRate };
}

/** What a press makes of a vote, and how likes minus dislikes change with it. The same vote once more takes it back. */
function press(vote: Vote, activityKey: string, votes: Record<string, number>) {
  const { [activityKey]: current = 0, ...others } = votes;
  const next = vote === current ? 0 : vote;
  return { next, change: next - current, others };
}
