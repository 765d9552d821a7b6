import { cloneElement, isValidElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type RefreshControlProps, type StyleProp, type ViewStyle } from 'react-native';

import { listenForPull } from '@/browser/components/lists/listenForPull';
import { Spinner } from '@/components/layout/Spinner';
import { announceRetry } from '@/hooks/useOnRetry';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import './RefreshControlComponent.css';

/** How far the spinner has to come down to refresh; it waits there while the list loads. */
const REST = 64;
const FURTHEST = 120;
const SPINNER_SIZE = 40;

/**
 * Pull to refresh in a browser, by touch and by mouse. The list gives its scroll view as the child and its own
 * style, so this control stands around the list.
 */
export function RefreshControlComponent({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  colors = [StyleGuide.palette.grey],
  style,
  children,
}: RefreshControlProps) {
  const styles = useThemeStyles(createStyles);
  const frame = useRef<View>(null);
  /** How far a finger holds the spinner down. */
  const [held, setHeld] = useState<number>();
  const depth = held ?? (refreshing ? REST : 0);
  // Most lists are never pulled, and need no spinner.
  const [hasSpinner, setHasSpinner] = useState(false);
  if (depth && !hasSpinner) setHasSpinner(true);

  const canPull = useEffectEvent(() => enabled && !refreshing);
  const release = useEffectEvent((distance: number) => {
    setHeld(undefined);
    if (resist(distance) < REST) return;
    onRefresh?.();
    // A page gathers more than what it refreshes itself.
    announceRetry();
  });
  useEffect(() => {
    const element: unknown = frame.current;
    if (!(element instanceof HTMLElement)) return;
    return listenForPull(element, {
      canPull: () => canPull(),
      onPull: (distance) => setHeld(resist(distance)),
      onRelease: (distance) => release(distance),
    });
  }, []);

  const motion = {
    opacity: Math.min(1, depth / (REST / 2)),
    transform: `translateY(${depth - SPINNER_SIZE}px) rotate(${depth * 4}deg)`,
    // If the list sets `refreshing` while it loads, the spinner stays down. Without the delay it would begin to leave
    // first.
    transition: held === undefined ? `all 300ms ease-in-out ${refreshing ? 0 : 100}ms` : undefined,
  };

  return (
    <View ref={frame} style={[styles.frame, splitStyle(style).place]}>
      {isValidElement<{ style?: StyleProp<ViewStyle> }>(children)
        ? cloneElement(children, { style: [splitStyle(children.props.style).look, styles.list] })
        : children}
      {hasSpinner && (
        <View style={[styles.track, { top: progressViewOffset }]} aria-hidden={!refreshing}>
          <div className="refresh-spinner" style={motion}>
            <View style={styles.spinner}>
              <Spinner size={24} color={colors[0]} animating={refreshing} hidesWhenStopped={false} />
            </View>
          </div>
        </View>
      )}
    </View>
  );
}

/** The further a list is pulled, the heavier it gets. */
function resist(distance: number) {
  return FURTHEST * (1 - Math.exp(-distance / 160));
}

const PLACE =
  /^(margin.*|flex(Grow|Shrink|Basis)?|alignSelf|(min|max)?(width|height)|position|top|right|bottom|left|inset.*|zIndex|opacity)$/i;

/** Where the list stands is up to this control; how it looks stays with the list. */
function splitStyle(style: StyleProp<ViewStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    place: Object.fromEntries(entries.filter(([name]) => PLACE.test(name))),
    look: Object.fromEntries(entries.filter(([name]) => !PLACE.test(name))),
  };
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
    list: { flexGrow: 1, flexShrink: 1 },
    track: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
    spinner: {
      width: SPINNER_SIZE,
      height: SPINNER_SIZE,
      borderRadius: SPINNER_SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isDark ? palette['DM_Color/Background/Secondary'] : palette.white,
      boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    },
  });
};
