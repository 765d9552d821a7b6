import { getContext } from 'hono/context-storage';

/** Absolute address of a picture of this service, as the caller reaches it. */
export function pictureUrl(kind: 'coins' | 'drawn', name: string) {
  return `${new URL(getContext().req.url).origin}/pictures/${kind}/${encodeURIComponent(name)}.svg`;
}
