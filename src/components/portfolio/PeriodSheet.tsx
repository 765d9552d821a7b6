import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import type { EnumPeriod } from '@/core/enums';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

const periods = ['24H', '7D', '30D', '3M', '6M', 'YTD', '1Y'] as const satisfies EnumPeriod[];

interface PeriodSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  title: string;
  textOf: (period: (typeof periods)[number]) => string;
  chosen: EnumPeriod;
  onChoose: (period: (typeof periods)[number]) => void;
}

/** Over which time a table of holdings tells how prices changed. */
export function PeriodSheet({ forwardRef, title, textOf, chosen, onChoose }: PeriodSheetProps) {
  const styles = useThemeStyles(createStyles);

  const choose = (period: (typeof periods)[number]) => {
    onChoose(period);
    forwardRef.current?.dismiss();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={title}
      renderContent={() => (
        <>
          {periods.map((period) => {
            const isChosen = period === chosen;
            return (
              <Touchable
                key={period}
                onPress={() => choose(period)}
                accessibilityRole="radio"
                aria-checked={isChosen}
                style={styles.row}
              >
                <Typography
                  type={isChosen ? TypographyTypes.SEMIBOLD16 : TypographyTypes.REGULAR16}
                  style={styles.text}
                >
                  {textOf(period)}
                </Typography>
                {isChosen && <Icon name="check_selected" style={styles.check} />}
              </Touchable>
            );
          })}
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const createStyles = ({ text, border, accent }: Colors) =>
  StyleSheet.create({
    row: {
      height: 52,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderBottomWidth: 1,
      borderColor: border,
    },
    text: { color: text },
    check: { width: 20, height: 20, tintColor: accent },
  });
