import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/components/layout/Card';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { InfoSheet } from '@/components/sheet/InfoSheet';
import { Typography, TypographyTypes } from '@/theme';

export interface FundListHeaderCardProps {
  title: string;
  titleTypographyTypes?: TypographyTypes;
  /** The time that the figures cover, at the end of the title. */
  titlePeriod?: string;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Shown in a sheet after a press. */
  bottomSheetContent: ReactNode;
  /** An explanation in that sheet. */
  bottomSheetDesc?: string;
}

/** A small card above a list: it tells one thing about the market, and a press shows all of it in a sheet. */
export function FundListHeaderCard({
  title,
  titleTypographyTypes = TypographyTypes.REGULAR14,
  titlePeriod,
  containerStyle,
  children,
  bottomSheetContent,
  bottomSheetDesc,
}: FundListHeaderCardProps) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <Card style={[styles.card, containerStyle]} onPress={() => sheet.current?.present()}>
        <View style={styles.titleRow}>
          <Typography type={titleTypographyTypes} tone="main" numberOfLines={2} style={styles.title}>
            {title}
          </Typography>
          {titlePeriod ? (
            <Typography type={TypographyTypes.UI_Elements_12_R} tone="faint">
              {titlePeriod}
            </Typography>
          ) : null}
        </View>
        {children}
      </Card>
      <InfoSheet forwardRef={sheet} title={title} info={bottomSheetDesc}>
        {bottomSheetContent}
      </InfoSheet>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 16,
    marginHorizontal: 6,
    maxWidth: 200,
    minHeight: 142,
    padding: 12,
  },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
});
