import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { RadioButton } from '@/components/controls/RadioButton';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { EnumWatchListDisplayMethods as Method } from '@/core/enums';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

const methods = [
  { value: Method.table, icon: 'method_table', text: 'BOTTOM_SHEET.DISPLAY_METHOD.table' },
  { value: Method.chartCompact, icon: 'method_small_chart', text: 'BOTTOM_SHEET.DISPLAY_METHOD.small_chart' },
  { value: Method.chartStandard, icon: 'method_big_chart', text: 'BOTTOM_SHEET.DISPLAY_METHOD.big_chart' },
] as const;

interface WatchListDisplayMethodBottomSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  activeDisplayMethod: Method;
  onSetActiveDisplayMethod: (method: Method) => void;
}

/** Chooses how the watched coins are drawn. */
export function WatchListDisplayMethodBottomSheet({
  forwardRef,
  activeDisplayMethod,
  onSetActiveDisplayMethod,
}: WatchListDisplayMethodBottomSheetProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.DISPLAY_METHOD.title')}
      renderContent={() => (
        <View accessibilityRole="radiogroup">
          {methods.map(({ value, icon, text }) => {
            const isSelected = value === activeDisplayMethod;
            return (
              <Touchable
                key={value}
                onPress={() => onSetActiveDisplayMethod(value)}
                accessibilityRole="radio"
                aria-checked={isSelected}
                style={styles.row}
              >
                <View style={styles.sign}>
                  <Icon name={icon} size={16} color={styles.icon.color} />
                </View>
                <Typography type={TypographyTypes.REGULAR17} style={styles.text}>
                  {t(text)}
                </Typography>
                <RadioButton isSelected={isSelected} />
              </Touchable>
            );
          })}
          <BottomSafeArea />
        </View>
      )}
    />
  );
}

const createStyles = ({ text, accent, onAccent }: Colors) =>
  StyleSheet.create({
    row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12 },
    sign: {
      width: 32,
      height: 32,
      borderRadius: 16,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: accent,
    },
    icon: { color: onAccent },
    text: { flex: 1, color: text },
  });
