import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Pill } from '@/components/controls/Pill';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceRow } from '@/components/sheet/ChoiceRow';
import { useLocale } from '@/i18n';

import { useVestingModel } from '../VestingContext';

/** Names of allocations; without a list all are chosen. */
export type ChosenNames = string[] | undefined;

interface AllocationFilterProps {
  chosen: ChosenNames;
  onChange: (chosen: ChosenNames) => void;
}

/** Opens the list of allocations whose events can be shown or left out. */
export function AllocationFilter({ chosen, onChange }: AllocationFilterProps) {
  const { t } = useLocale();
  const sheet = useRef<SheetHandle>(null);
  const { allocationsWithBatches } = useVestingModel();

  const names = allocationsWithBatches.map(({ name }) => name);
  const toggle = (name: string) => {
    const before = chosen ?? names;
    onChange(before.includes(name) ? before.filter((one) => one !== name) : [...before, name]);
  };

  return (
    <>
      <Pill
        text={
          chosen
            ? t('filter.allocation.$count_allocation', { count: chosen.length })
            : t('filter.allocation.all_allocation')
        }
        onPress={() => sheet.current?.present()}
        style={styles.button}
      >
        <Icon name="arrow" style={styles.arrow} />
      </Pill>
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('BOTTOM_SHEET.FILTER_ALLOCATION.title')}
        renderContent={() => (
          <>
            <ChoiceRow
              text={t('BOTTOM_SHEET.FILTER_ALLOCATION.all_allocations')}
              isOneOfMany
              isChosen={!chosen}
              onPress={() => onChange(chosen ? undefined : [])}
            />
            {allocationsWithBatches.map(({ name, color }, index) => (
              <ChoiceRow
                key={index}
                text={name}
                color={color}
                isOneOfMany
                isChosen={!chosen || chosen.includes(name)}
                onPress={() => toggle(name)}
              />
            ))}
            <BottomSafeArea />
          </>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Beside a wide switch it would shrink to its arrow.
  button: { flex: 1, minWidth: 130, justifyContent: 'space-between' },
  arrow: { width: 14, height: 14, transform: [{ rotate: '-90deg' }] },
});
