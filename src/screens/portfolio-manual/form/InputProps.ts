import type { TCoinListItem } from '@/core/records';

import type { Inputs, readForm } from './readForm';

/** What every input is given. */
export type InputProps = {
  coin: TCoinListItem;
  inputs: Inputs;
  form: ReturnType<typeof readForm>;
  change: (inputs: Partial<Inputs>) => void;
};
