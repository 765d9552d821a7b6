import { DropHuntingController } from '@/controllers/DropHuntingController';
import { alertAndRethrow } from '@/controllers/failures';
import { useController } from '@/controllers/useController';
import { useRUserToken } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';

/** 1 for a like, -1 for a dislike. */
export type Vote = 1 | -1;

/** How a press changes likes minus dislikes; the same vote once more takes it back. */
export const getRatingChange = (vote: Vote, current = 0) => nextVote(vote, current) - current;

const nextVote = (vote: Vote, current?: number) => (vote === current ? 0 : vote);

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

  const onRate = async (activityKey: string, vote: Vote) => {
    if (!token || underWay.has(activityKey)) return;
    underWay.add(activityKey);
    try {
      const known = votes.data ?? (await loadVotes());
      const { [activityKey]: current, ...others } = known;
      const next = nextVote(vote, current);
      await controller.updateActivityVote(next, activityKey);
      votes.change(() => (next ? { ...others, [activityKey]: next } : others));
      onChange(activityKey, getRatingChange(vote, current));
    } catch (error) {
      // The vote may have been saved, and only the reply was lost.
      votes.refresh();
      throw error;
    } finally {
      underWay.delete(activityKey);
    }
  };

  return { getRate: (activityKey: string) => votes.data?.[activityKey] ?? null, onRate };
}
