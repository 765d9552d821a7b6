import { useEffect, useEffectEvent, useState } from 'react';

import { EnumConditions } from '@/core/enums';

import type { FilterCheckBoxParams, FilterId } from './commonFilterScreens';

/** What is chosen on a check-box list. Every change is reported at once: the list has no button to confirm it. */
export function useCheckedIds({
  data = [],
  selectedIds = [],
  onSubmit,
  condition: initialCondition = EnumConditions.or,
  onSelectCondition,
  isSelectOnlyOne,
  isEnableEarlyStageOnly = false,
  onChangeEarlyStageOnly,
}: FilterCheckBoxParams) {
  const [ids, setIds] = useState<readonly FilterId[]>(selectedIds);
  const [condition, setCondition] = useState(initialCondition);
  const [isEarlyStageOnly, setIsEarlyStageOnly] = useState(isEnableEarlyStageOnly);

  // With fewer than two chosen there is no condition: an earlier "all of" must not apply to the next choice.
  const isCombinable = ids.length > 1;
  if (!isCombinable && condition !== EnumConditions.or) setCondition(EnumConditions.or);
  const reportFallBack = useEffectEvent(() => onSelectCondition?.(EnumConditions.or));
  useEffect(() => {
    if (!isCombinable) reportFallBack();
  }, [isCombinable]);

  const choose = (next: FilterId[]) => {
    setIds(next);
    onSubmit(next);
  };

  return {
    ids,
    condition,
    isCombinable,
    isEarlyStageOnly,
    selectCondition: (next: EnumConditions) => {
      setCondition(next);
      onSelectCondition?.(next);
    },
    toggle: (id: FilterId | undefined) => {
      if (isEarlyStageOnly || id === undefined) return;
      if (isSelectOnlyOne) return choose([id]);
      choose(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);
    },
    reset: () => {
      setIsEarlyStageOnly(false);
      const first = data[0]?.id;
      choose(isSelectOnlyOne && first ? [first] : []);
    },
    changeEarlyStageOnly: (isEnabled: boolean) => {
      // The caller empties its own list.
      if (isEnabled) setIds([]);
      setIsEarlyStageOnly(isEnabled);
      onChangeEarlyStageOnly?.(isEnabled);
    },
  };
}
