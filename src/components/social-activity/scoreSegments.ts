/** The four parts of the bar: equally wide, though each stands for far more than the one before. */
const SEGMENTS = [
  { from: 0, to: 1000, labels: ['0', '1K'], colors: ['rgb(244, 70, 93)', 'rgb(248, 148, 82)'] },
  { from: 1000, to: 4000, labels: ['', '4K'], colors: ['rgb(248, 152, 81)', '#FFDD52'] },
  { from: 4000, to: 16000, labels: ['', '16K'], colors: ['#FFDD52', '#49D16F'] },
  { from: 16000, to: 32000, labels: ['', '∞'], colors: ['#49D16F', '#00C123'] },
] as const;

const FULL_SCORE = 32000;

/** The segments, each with how far its colours reach in percent of its width; what lies beyond 100 is cut off. */
export const fillSegments = (score: number) =>
  SEGMENTS.map(({ from, to, ...look }) => ({
    ...look,
    fill: score < from ? 0 : score >= FULL_SCORE ? 100 : (score / to) * 100,
  }));
