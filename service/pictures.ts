import { getContext } from 'hono/context-storage';

/** What this service draws or finds in the installed icon packages. */
export type PictureKind =
  'coins' | 'networks' | 'logos' | 'people' | 'scenes' | 'covers' | 'marks' | 'rewards';

/** The address by which the caller reaches this service. */
export const ownAddress = () => {
  const { url } = getContext().req;
  return url.slice(0, url.indexOf('/', url.indexOf('//') + 2));
};

// Lists show these by the dozen, and a phone draws pixels much faster than shapes.
const pixelKinds: readonly PictureKind[] = ['coins', 'networks', 'logos', 'people', 'rewards'];

/** Absolute address of a picture of this service. */
export const pictureUrl = (kind: PictureKind, name: string | number) =>
  `${ownAddress()}/pictures/${kind}/${encodeURIComponent(name)}.${pixelKinds.includes(kind) ? 'png' : 'svg'}`;
