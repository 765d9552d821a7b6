import { useRef, useState, type PropsWithChildren } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeInDown } from 'react-native-reanimated';

import { Touchable } from '@/components/controls/Touchable';
import { Coverable } from '@/components/navigation/Coverable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { useOverlay } from '@/hooks/useOverlay';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { ScheduleSheetContext, type SheetContent } from './ScheduleSheet';

/** The sheet of a turned screen. Those of the kit rise from the lower edge of the phone, as if it were upright. */
export function TurnedSheet({ children }: PropsWithChildren) {
  const [content, setContent] = useState<SheetContent>();
  return (
    <ScheduleSheetContext value={setContent}>
      <Coverable isCovered={content !== undefined}>{children}</Coverable>
      {content && <Panel {...content} onClose={() => setContent(undefined)} />}
    </ScheduleSheetContext>
  );
}

function Panel({ title, body, onClose }: SheetContent & { onClose: () => void }) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const frame = useRef<View>(null);
  useOverlay(onClose, frame);

  return (
    <View ref={frame} role="dialog" aria-modal aria-label={title} style={styles.frame}>
      <Animated.View entering={FadeIn.duration(200)} style={styles.backdrop}>
        <Pressable onPress={onClose} accessible={false} focusable={false} style={StyleSheet.absoluteFill} />
      </Animated.View>
      {/* Not the frame: phones would build it, and Android would read the title twice. */}
      <Animated.View entering={FadeInDown.duration(250)} style={styles.panel} accessibilityViewIsModal>
        <View style={styles.header}>
          <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" style={styles.title}>
            {title}
          </Typography>
          <Touchable onPress={onClose} touchMargin={20} aria-label={labelOf('close')}>
            <Icon name="close" size={16} />
          </Touchable>
        </View>
        <ScrollView contentContainerStyle={styles.body}>{body}</ScrollView>
      </Animated.View>
    </View>
  );
}

const createStyles = ({ text, border, card }: Colors) =>
  StyleSheet.create({
    frame: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
    panel: {
      maxHeight: '90%',
      borderTopLeftRadius: 10,
      borderTopRightRadius: 10,
      backgroundColor: card,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 16,
      marginHorizontal: 16,
      paddingVertical: 15,
      borderBottomWidth: 1,
      borderColor: border,
    },
    title: { flexShrink: 1, color: text },
    body: { paddingHorizontal: 16, paddingBottom: 20 },
  });
