import type { TStoryGroup, TStorySlide } from '@/core/records';

/** A slide of the stories, by the positions of its group and of itself. */
export type StoryPlace = { group: number; slide: number };

/** The slide after this one, in the next group after the last; nothing at the very end. */
export function nextPlace(
  groups: readonly TStoryGroup[],
  { group, slide }: StoryPlace,
): StoryPlace | undefined {
  if (slide + 1 < (groups[group]?.slides.length ?? 0)) return { group, slide: slide + 1 };
  return group + 1 < groups.length ? { group: group + 1, slide: 0 } : undefined;
}

/** The slide before this one; before the very first there is only itself, which goes on as the same place. */
export function placeBefore(groups: readonly TStoryGroup[], place: StoryPlace): StoryPlace {
  const { group, slide } = place;
  if (slide > 0) return { group, slide: slide - 1 };
  const before = groups[group - 1];
  return before ? { group: group - 1, slide: before.slides.length - 1 } : place;
}

/** A group opens on its first slide that wasn't seen; one that was seen whole begins anew. */
export function firstUnseen({ slides }: TStoryGroup, seen: readonly number[]) {
  return Math.max(
    0,
    slides.findIndex(({ slide_id: id }) => !seen.includes(id)),
  );
}

/** The route and the parameters of a slide that leads into the app; nothing when the service sent nonsense. */
export function readTarget(app: TStorySlide['app'], routes: Record<string, string>) {
  if (!app || !Object.hasOwn(routes, app.routeName)) return undefined;
  if (!app.params) return { route: app.routeName, params: undefined };
  try {
    // The text stands between two extra characters.
    const params: unknown = JSON.parse(app.params.slice(1, -1));
    return { route: app.routeName, params: typeof params === 'object' && params ? params : undefined };
  } catch {
    return undefined;
  }
}
