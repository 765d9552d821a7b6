import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { useGetRWatchListData } from '@/core/store';
import { useLocaleGlobal } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface WatchListPickerProps {
  sheet: RefObject<SheetHandle | null>;
  coinKey: string;
  onSelect: (listId: number, isWanted: boolean) => void;
}

/** The watchlists, each ticked when the coin is in it. */
export function WatchListPicker({ sheet, coinKey, onSelect }: WatchListPickerProps) {
  const { t } = useLocaleGlobal({ screen: 'COIN_DETAIL.MAIN' });

  const select: typeof onSelect = (...choice) => {
    onSelect(...choice);
    sheet.current?.dismiss();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={sheet}
      title={t('BOTTOM_SHEET.select_watchlist.title')}
      renderContent={() => <WatchLists coinKey={coinKey} onSelect={select} />}
    />
  );
}

function WatchLists({ coinKey, onSelect }: Omit<WatchListPickerProps, 'sheet'>) {
  const styles = useThemeStyles(createStyles);
  const lists = useGetRWatchListData();

  return (
    <View>
      {lists.map(({ id, name, coins }) => {
        const isSelected = coins.some(({ key }) => key === coinKey);
        return (
          <Touchable
            key={id}
            onPress={() => onSelect(id, !isSelected)}
            accessibilityRole="checkbox"
            aria-checked={isSelected}
            aria-label={name}
            style={styles.row}
          >
            <Typography type={TypographyTypes.REGULAR17} numberOfLines={1} style={styles.name}>
              {name}
            </Typography>
            <CheckBox isSelected={isSelected} />
          </Touchable>
        );
      })}
      <BottomSafeArea />
    </View>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    row: {
      height: 54,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      borderBottomWidth: 1,
      borderColor: border,
    },
    name: { flex: 1, color: text },
  });
