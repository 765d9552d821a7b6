import { useEffect, useRef, useState, type ReactNode } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface SwitcherTab {
  label: string;
  renderContent: () => ReactNode;
  /** Called at every press, also on the tab in sight. */
  onSelect?: () => void;
  /** Beside the label while another tab is in sight. */
  renderLabelRight?: ReactNode;
}

const SCROLL_AFTER_MS = 100;

/** A row of pills, each with content of its own below. */
export function Switcher({ data }: { data: readonly SwitcherTab[] }) {
  const styles = useThemeStyles(createStyles);
  const [selected, setSelected] = useState(0);
  const row = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);

  useEffect(() => {
    const timer = setTimeout(
      () => row.current?.scrollTo({ x: (places.current[selected] ?? 0) - INSET }),
      SCROLL_AFTER_MS,
    );
    return () => clearTimeout(timer);
  }, [selected]);

  return (
    <View>
      <ScrolledRow ref={row} contentContainerStyle={styles.pills} accessibilityRole="tablist">
        {data.map(({ label, onSelect, renderLabelRight }, index) => {
          const isActive = index === selected;
          return (
            <Touchable
              key={index}
              onLayout={({ nativeEvent }) => (places.current[index] = nativeEvent.layout.x)}
              onPress={() => {
                onSelect?.();
                setSelected(index);
              }}
              accessibilityRole="tab"
              aria-selected={isActive}
              touchMargin={4}
              style={[styles.pill, isActive && styles.activePill]}
            >
              <Typography
                type={TypographyTypes.SEMIBOLD14}
                numberOfLines={1}
                tone={isActive ? 'onAccent' : 'quiet'}
              >
                {label}
              </Typography>
              {!isActive && renderLabelRight}
            </Touchable>
          );
        })}
      </ScrolledRow>
      {data[selected]?.renderContent()}
    </View>
  );
}

const INSET = 16;

const createStyles = ({ accent }: Colors) =>
  StyleSheet.create({
    pills: { paddingHorizontal: INSET, gap: 4, paddingBottom: 8 },
    pill: {
      minHeight: 36,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: 14,
      borderRadius: 18,
    },
    activePill: { backgroundColor: accent },
  });
