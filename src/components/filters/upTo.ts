import type { RangeBounds } from './RangeFilterRow';

/** A range from nothing to the last of its marks. Unless told otherwise, the outer ones only name its open ends. */
export const upTo = (marks: readonly number[], more?: RangeBounds): RangeBounds => ({
  min: 0,
  max: marks.at(-1),
  marks,
  sliceMarks: true,
  ...more,
});
