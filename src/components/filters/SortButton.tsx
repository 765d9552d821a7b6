import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { Icon } from '@/components/pictures/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { TSortDirection, TWatchListSort } from '@/core/enums';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { nextListSort, type SortRecord } from './sortRecord';
import { ToolbarButton } from './ToolbarButton';

export interface SortChoice {
  selected: SortRecord<TWatchListSort | 'rank'>;
  set: (sort: SortRecord<TWatchListSort>) => void;
}

interface SortButtonProps extends SortChoice {
  onOpen: () => void;
}

/** Shows the sort and opens the sheet that changes it. */
export function SortButton({ selected, set, onOpen }: SortButtonProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const sheet = useRef<SheetHandle>(null);
  const isRising = selected.direction === TSortDirection.ASC;

  const open = () => {
    sheet.current?.present();
    onOpen();
  };
  const choose = (key: TWatchListSort) => {
    sheet.current?.dismiss();
    set(nextListSort(selected, key));
  };

  return (
    <>
      <ToolbarButton text={t(`sort_by.values.${selected.value}`)} onPress={open}>
        <Icon name="sort_triangle" style={[styles.triangle, !isRising && styles.turned]} />
      </ToolbarButton>
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('BOTTOM_SHEET.SORT_BY.title')}
        renderContent={() => (
          <>
            {Object.values(TWatchListSort).map((key) => {
              const isSelected = key === selected.value;
              return (
                <Touchable
                  key={key}
                  style={styles.row}
                  onPress={() => choose(key)}
                  role="radio"
                  aria-checked={isSelected}
                >
                  <Typography
                    type={isSelected ? TypographyTypes.SEMIBOLD17 : TypographyTypes.REGULAR17}
                    style={isSelected ? styles.selectedText : styles.text}
                  >
                    {t(`BOTTOM_SHEET.SORT_BY.sort_by.values.${key}`)}
                  </Typography>
                  {isSelected && (
                    <View style={styles.arrows}>
                      <Icon name="arrow_up" style={[styles.arrow, isRising && styles.lit]} />
                      <Icon name="arrow_up" style={[styles.arrow, styles.turned, !isRising && styles.lit]} />
                    </View>
                  )}
                </Touchable>
              );
            })}
            <BottomSafeArea />
          </>
        )}
      />
    </>
  );
}

const createStyles = ({ text, border, accent }: Colors) =>
  StyleSheet.create({
    triangle: { width: 12, height: 12, tintColor: accent },
    turned: { transform: [{ rotate: '180deg' }] },
    row: {
      height: 45,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: border,
    },
    text: { color: text },
    selectedText: { color: accent },
    arrows: { flexDirection: 'row', marginLeft: 5 },
    arrow: { width: 15, height: 15 },
    lit: { tintColor: accent },
  });
