import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Pill } from '@/components/controls/Pill';
import { nextListSort, type SortRecord } from '@/components/lists/sortRecord';
import { Icon } from '@/components/pictures/Icon';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import { TSortDirection, TWatchListSort } from '@/core/enums';
import { useLocale } from '@/i18n';
import { useColors } from '@/theme';

export interface SortChoice {
  selected: SortRecord<TWatchListSort | 'rank'>;
  set: (sort: SortRecord<TWatchListSort>) => void;
}

/** Shows the sort and opens the sheet that changes it: another press on the same key reverses the order. */
export function SortButton({ selected, set, onOpen }: SortChoice & { onOpen: () => void }) {
  const { t } = useLocale();
  const { accent } = useColors();
  const sheet = useRef<SheetHandle>(null);

  const open = () => {
    sheet.current?.present();
    onOpen();
  };
  const direction = (
    <Icon
      name="sort_triangle"
      size={12}
      color={accent}
      style={selected.direction === TSortDirection.DESC && styles.turned}
    />
  );

  return (
    <>
      <Pill text={t(`sort_by.values.${selected.value}`)} onPress={open} style={styles.directionFirst}>
        {direction}
      </Pill>
      <ChoiceSheet
        forwardRef={sheet}
        title={t('BOTTOM_SHEET.SORT_BY.title')}
        choices={Object.values(TWatchListSort).map((key) => ({
          value: key,
          text: t(`BOTTOM_SHEET.SORT_BY.sort_by.values.${key}`),
          mark: direction,
        }))}
        chosen={selected.value}
        onChoose={(key) => set(nextListSort(selected, key))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  turned: { transform: [{ rotate: '180deg' }] },
  // The arrow comes first: on a narrow screen the end of the text may be cut off.
  directionFirst: { flexDirection: 'row-reverse' },
});
