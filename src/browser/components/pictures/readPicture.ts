import { images, type ImageName } from '@/theme';

// A browser keeps what it has read for as long as an element holds it.
const kept = new Map<ImageName, HTMLImageElement>();

/** Reads one of the app's own pictures before it is shown, which takes a slow phone most of a frame. */
export async function readPicture(name: ImageName) {
  const source = images[name];
  if (kept.has(name) || typeof source !== 'object') return;
  const image = new Image();
  image.src = source.uri;
  kept.set(name, image);
  await image.decode();
}
