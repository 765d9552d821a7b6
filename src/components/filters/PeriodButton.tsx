import { useRef } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { Touchable } from '@/components/controls/Touchable';
import { EnumPeriod } from '@/core/enums';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { ToolbarButton } from './ToolbarButton';

export interface PeriodChoice {
  selected: EnumPeriod;
  set: (period: EnumPeriod) => void;
  /** The periods on offer. */
  data?: readonly EnumPeriod[];
}

interface PeriodButtonProps extends PeriodChoice {
  onOpen: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Shows the period and opens the sheet that changes it. */
export function PeriodButton({
  selected,
  set,
  data = DEFAULT_PERIODS,
  onOpen,
  style,
  textStyle,
}: PeriodButtonProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const sheet = useRef<SheetHandle>(null);

  const open = () => {
    sheet.current?.present();
    onOpen();
  };
  const choose = (period: EnumPeriod) => {
    sheet.current?.dismiss();
    set(period);
  };

  return (
    <>
      <ToolbarButton text={t(`PERIODS.${selected}`)} onPress={open} style={style} textStyle={textStyle} />
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('period_change')}
        renderContent={() => (
          <>
            {data.map((period) => (
              <Touchable
                key={period}
                style={styles.row}
                onPress={() => choose(period)}
                role="radio"
                aria-checked={period === selected}
              >
                <Typography
                  type={period === selected ? TypographyTypes.SEMIBOLD16 : TypographyTypes.REGULAR16}
                  style={period === selected ? styles.selectedText : styles.text}
                >
                  {t(`PERIODS.${period}`)}
                </Typography>
              </Touchable>
            ))}
            <BottomSafeArea />
          </>
        )}
      />
    </>
  );
}

const DEFAULT_PERIODS = [
  EnumPeriod['24H'],
  EnumPeriod['7D'],
  EnumPeriod['14D'],
  EnumPeriod['30D'],
  EnumPeriod['3M'],
  EnumPeriod['6M'],
  EnumPeriod['1Y'],
];

const createStyles = ({ text, border, accent }: Colors) =>
  StyleSheet.create({
    row: {
      height: 47,
      alignItems: 'center',
      justifyContent: 'center',
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: border,
    },
    text: { color: text },
    selectedText: { color: accent },
  });
