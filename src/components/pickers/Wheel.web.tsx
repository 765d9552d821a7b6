import { useEffect, useEffectEvent, useId, useRef, type CSSProperties, type KeyboardEvent } from 'react';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { StyleGuide } from '@/theme';

import type { WheelEntry, WheelProps } from './Wheel';

export type { WheelEntry, WheelProps };

const ROW_HEIGHT = 44;
const VISIBLE_ROWS = 5;

/** A list that turns under the finger; the entry in the middle is the chosen one. */
export function Wheel<Value extends string | number>({ data, value, onChange, label }: WheelProps<Value>) {
  const isDark = useGetRAppSchemaIsDark();
  const id = useId();
  const wheel = useRef<HTMLDivElement>(null);
  const chosen = data.findIndex((entry) => entry.value === value);

  const choose = (index: number) => {
    const entry = data[index];
    if (entry && index !== chosen) onChange(entry.value);
  };

  const isTurning = useRef(false);
  const follow = useEffectEvent((element: HTMLElement) => choose(indexAt(element)));
  /** The choice can change without a turn, and a turn can lead to what may not be chosen. */
  const showChosen = useEffectEvent(() => {
    const element = wheel.current;
    if (element && indexAt(element) !== chosen) element.scrollTo({ top: chosen * ROW_HEIGHT });
  });

  useEffect(() => {
    if (!isTurning.current) showChosen();
  }, [chosen]);

  useEffect(() => {
    const element = wheel.current;
    if (!element) return undefined;
    let stop: ReturnType<typeof setTimeout>;
    const onScroll = () => {
      isTurning.current = true;
      follow(element);
      clearTimeout(stop);
      stop = setTimeout(() => {
        isTurning.current = false;
        showChosen();
      }, 150);
    };
    element.addEventListener('scroll', onScroll, { passive: true });
    return () => {
      clearTimeout(stop);
      element.removeEventListener('scroll', onScroll);
    };
  }, []);

  const turnByKey = (event: KeyboardEvent) => {
    const step = { ArrowUp: -1, ArrowDown: 1, Home: -data.length, End: data.length }[event.key];
    if (!step) return;
    event.preventDefault();
    choose(Math.max(0, Math.min(data.length - 1, chosen + step)));
  };

  return (
    <div style={styles.frame}>
      <div style={{ ...styles.middle, background: isDark ? '#ffffff14' : '#0000000d' }} />
      <div
        ref={wheel}
        role="listbox"
        aria-label={label}
        aria-activedescendant={`${id}${chosen}`}
        tabIndex={0}
        onKeyDown={turnByKey}
        style={{ ...styles.wheel, color: isDark ? '#fff' : '#000' }}
      >
        {data.map((entry, index) => (
          <div
            key={entry.value}
            id={`${id}${index}`}
            role="option"
            aria-selected={index === chosen}
            onClick={() => choose(index)}
            style={{ ...styles.row, opacity: index === chosen ? 1 : 0.4 }}
          >
            {entry.label}
          </div>
        ))}
      </div>
    </div>
  );
}

const indexAt = ({ scrollTop }: HTMLElement) => Math.round(scrollTop / ROW_HEIGHT);

const styles = {
  frame: { position: 'relative', flex: 1, userSelect: 'none' },
  middle: {
    position: 'absolute',
    top: ((VISIBLE_ROWS - 1) / 2) * ROW_HEIGHT,
    left: 8,
    right: 8,
    height: ROW_HEIGHT,
    borderRadius: 10,
  },
  wheel: {
    position: 'relative',
    height: VISIBLE_ROWS * ROW_HEIGHT,
    paddingBlock: ((VISIBLE_ROWS - 1) / 2) * ROW_HEIGHT,
    boxSizing: 'border-box',
    overflowY: 'auto',
    overscrollBehavior: 'contain',
    scrollSnapType: 'y mandatory',
    scrollbarWidth: 'none',
    outlineOffset: -2,
    fontFamily: StyleGuide.fontFamily.SFPROTEXTREGULAR,
    fontSize: 20,
  },
  row: {
    height: ROW_HEIGHT,
    lineHeight: `${ROW_HEIGHT}px`,
    textAlign: 'center',
    scrollSnapAlign: 'center',
    cursor: 'pointer',
  },
} satisfies Record<string, CSSProperties>;
