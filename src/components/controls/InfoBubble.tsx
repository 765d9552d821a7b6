import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { SolidView } from '@/components/layout/SolidView';
import { AppWindow } from '@/components/navigation/AppWindow';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { useRoom } from '@/hooks/useRoom';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Touchable } from './Touchable';

interface InfoBubbleProps {
  text: string;
  size?: number;
}

/** An info mark that explains what stands beside it, in a bubble that the next press closes. */
export function InfoBubble({ text, size = 16 }: InfoBubbleProps) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const mark = useRef<View>(null);
  const [tip, setTip] = useState<Point>();

  const open = () =>
    mark.current?.measureInWindow((x, y, width, height) => setTip({ x: x + width / 2, y: y + height }));

  return (
    <>
      <Touchable onPress={open} touchMargin={10} aria-label={labelOf('info')}>
        <SolidView ref={mark}>
          <Icon name="info" size={size} style={styles.mark} />
        </SolidView>
      </Touchable>
      <AppWindow isOpen={tip !== undefined} onClose={() => setTip(undefined)}>
        {tip && <Bubble tip={tip} text={text} onClose={() => setTip(undefined)} />}
      </AppWindow>
    </>
  );
}

type Point = { x: number; y: number };

function Bubble({ tip, text, onClose }: { tip: Point; text: string; onClose: () => void }) {
  const styles = useThemeStyles(createStyles);
  const room = useRoom();

  const width = Math.min(260, room.width - 2 * EDGE);
  const left = Math.min(Math.max(tip.x - width / 2, EDGE), room.width - EDGE - width);
  // The bubble opens to the side with more room: a long text in large letters needs it.
  const isAbove = tip.y > room.height / 2;
  const place = isAbove ? { bottom: room.height - tip.y + 26 } : { top: tip.y + 10 };

  return (
    <View onLayout={room.onLayout} style={StyleSheet.absoluteFill}>
      <Pressable onPress={onClose} accessible={false} focusable={false} style={StyleSheet.absoluteFill} />
      <View style={[styles.place, { left, width }, place]}>
        <View style={[styles.tip, isAbove ? styles.below : styles.above, { left: tip.x - left - TIP / 2 }]} />
        <Typography type={TypographyTypes.REGULAR14} role="status" tone="onAccent">
          {text}
        </Typography>
      </View>
    </View>
  );
}

const EDGE = 16;
const TIP = 10;

const createStyles = ({ quietText, accent }: Colors) =>
  StyleSheet.create({
    mark: { tintColor: quietText },
    place: {
      position: 'absolute',
      padding: 12,
      borderRadius: 8,
      backgroundColor: accent,
      pointerEvents: 'none',
    },
    tip: {
      position: 'absolute',
      width: TIP,
      height: TIP,
      transform: [{ rotate: '45deg' }],
      backgroundColor: accent,
    },
    above: { top: -TIP / 2 + 1 },
    below: { bottom: -TIP / 2 + 1 },
  });
