import { createContext, useContext, type PropsWithChildren } from 'react';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Faces } from '@/components/loaded/Faces';
import { useLocaleGlobal } from '@/i18n';

import { useVesting } from './useVesting';
import type { TVestingViewModel } from './vestingModel';

/** Sheets are drawn elsewhere: what stands in them needs the schedule handed over by this. */
export const VestingContext = createContext<TVestingViewModel | undefined>(undefined);

/** The schedule that all parts of a vesting screen show. */
export function useVestingModel() {
  const model = useContext(VestingContext);
  if (!model) throw new Error('Stands only where there is a schedule');
  return model;
}

/** Shows parts of a coin's schedule once it is there. */
export function WithVesting({ children }: PropsWithChildren) {
  const vesting = useVesting();
  const { t } = useLocaleGlobal({ screen: 'COIN_DETAIL.TAB_VESTING' });

  return (
    <Faces
      of={vesting}
      skeleton={<ActivityIndicatorComponent wrapper={{ type: 'absolute' }} />}
      nothing={<EmptyResultComponent text="" fullText={t('not_available')} />}
    >
      {(model) => <VestingContext value={model}>{children}</VestingContext>}
    </Faces>
  );
}
