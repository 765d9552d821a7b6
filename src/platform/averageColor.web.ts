import type { Rgb } from './hashColor';

/** A few pixels give the same average: the browser mixes neighbours when it makes the picture smaller. */
const SIDE = 16;

export async function readAverageColor(uri: string): Promise<Rgb> {
  const image = new Image();
  // Without it the browser shows the picture but doesn't let its pixels be read.
  image.crossOrigin = 'anonymous';
  image.src = uri;
  await image.decode();

  const canvas = document.createElement('canvas');
  canvas.width = SIDE;
  canvas.height = SIDE;
  const drawing = canvas.getContext('2d', { willReadFrequently: true });
  if (!drawing) throw new Error('This browser has no canvas');
  drawing.drawImage(image, 0, 0, SIDE, SIDE);
  const { data } = drawing.getImageData(0, 0, SIDE, SIDE);

  const sum = [0, 0, 0];
  let opacity = 0;
  for (let point = 0; point < data.length; point += 4) {
    const alpha = data[point + 3] ?? 0;
    opacity += alpha;
    sum.forEach((value, part) => (sum[part] = value + (data[point + part] ?? 0) * alpha));
  }
  const [red = 0, green = 0, blue = 0] = sum.map((value) => Math.round(value / (opacity || 1)));
  return [red, green, blue];
}
