import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { FundListHeaderCard } from '@/components/fundraising/FundListHeaderCard';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { MissingCard } from '@/components/loaded/MissingCard';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { InfoSheet } from '@/components/sheet/InfoSheet';
import type { Loaded } from '@/hooks/loaded';
import { Typography, TypographyTypes } from '@/theme';

/** A widget stands in the overview as a line, and above the funding rounds as a card of its own. */
export interface FundWidgetProps {
  type: 'line' | 'card';
  styleWrapper?: StyleProp<ViewStyle>;
}

interface WidgetProps extends FundWidgetProps {
  /** What it tells about. */
  label: string;
  /** The most important of it, beside the label of a line. */
  value?: string;
  children?: ReactNode;
  /** All of it, which a press shows, with its explanation. */
  sheet: ReactNode;
  info: string;
  of: Loaded<unknown>;
}

/** One thing about a fund in brief, and at length when it is pressed. */
export function Widget({ type, styleWrapper, label, value, children, sheet, info, of }: WidgetProps) {
  const sheetHandle = useRef<SheetHandle>(null);

  if (type === 'line') {
    return (
      <>
        <TouchableScaleAnimated
          onPress={() => sheetHandle.current?.present()}
          style={[styles.line, styleWrapper]}
        >
          <View style={styles.head}>
            <Typography type={TypographyTypes.REGULAR14} tone="quiet">
              {label}
            </Typography>
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main" textAlign="right" style={styles.value}>
              {value}
            </Typography>
          </View>
          {children}
        </TouchableScaleAnimated>
        <InfoSheet forwardRef={sheetHandle} title={label} info={info}>
          {sheet}
        </InfoSheet>
      </>
    );
  }

  if (of.isFailed && !of.data) return <MissingCard label={label} style={styles.missing} />;
  return (
    <FundListHeaderCard
      title={label}
      containerStyle={styles.card}
      bottomSheetContent={sheet}
      bottomSheetDesc={info}
    >
      {of.data ? (
        <View style={styles.bottom}>{children}</View>
      ) : (
        <ActivityIndicatorComponent wrapper={{ style: styles.spinner }} />
      )}
    </FundListHeaderCard>
  );
}

const styles = StyleSheet.create({
  line: { gap: 16 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1 },
  card: { width: 200, minHeight: 144, marginTop: 0 },
  missing: { marginHorizontal: 6 },
  bottom: { marginTop: 'auto' },
  spinner: { marginTop: 30 },
});
