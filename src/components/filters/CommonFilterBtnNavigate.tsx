import type { ImageName } from '@/theme';

import { FilterRow } from './FilterRow';
import type { Missing } from './useOpenOnceLoaded';

interface CommonFilterBtnNavigateProps {
  label: string;
  icon?: ImageName;
  /** A count or a text; "0" and an empty text count as not set. */
  value?: string | number;
  missing?: Missing;
  onPress: () => void;
}

/** A filter row that lights up once its filter is set. */
export function CommonFilterBtnNavigate({ value, ...row }: CommonFilterBtnNavigateProps) {
  const text = value && value !== '0' ? String(value) : undefined;
  return <FilterRow {...row} value={text} isHighlighted={text !== undefined} />;
}
