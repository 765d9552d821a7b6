/** The bands of the dial: how much of the scale each takes, and its colour. */
export const bands = [
  { share: 25, color: '#F4465D' },
  { share: 20, color: '#F99C51' },
  { share: 10, color: '#FFDD52' },
  { share: 20, color: '#77DE73' },
  { share: 25, color: '#49D16F' },
];

const clamp = (value: number) => Math.min(100, Math.max(0, value));

/** The colour of the band under the marker. */
export function markerColor(value: number) {
  let end = 0;
  return bands.find(({ share }) => clamp(value) <= (end += share))?.color ?? bands[0]!.color;
}

/** Where the marker's middle stands on a dial of this width, from its top left corner. */
export function placeMarker(value: number, width: number) {
  const index = clamp(value);
  const angle = ((235 + 2.5 * index) * Math.PI) / 180;
  // Towards the ends of the scale the marker moves outwards.
  const outwards = index < 30 ? (30 - index) / 30 : index > 60 ? (index - 60) / 40 : 0;
  const radius = width / 2 - 11 + 10 * outwards;
  return { x: width / 2 + radius * Math.sin(angle), y: width / 2 - 4 - radius * Math.cos(angle) };
}

/** The mood that an index stands for; its steps are not those of the colours. */
export function moodOf(value: number) {
  if (value <= 20) return 'extreme_fear';
  if (value <= 40) return 'fear';
  if (value < 60) return 'neutral';
  return value < 80 ? 'greed' : 'extreme_greed';
}
