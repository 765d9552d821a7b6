import { useRef } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';

import { Typography } from '@/theme';

import type { LiveTextProps } from './LiveText';

/** Written straight into the page: the screen isn't drawn again for every move. */
export function LiveText({ text, type, style }: LiveTextProps) {
  const span = useRef<HTMLSpanElement>(null);
  useAnimatedReaction(
    () => text.get(),
    (written) => {
      if (span.current) span.current.textContent = written;
    },
  );

  return (
    <Typography type={type} style={style} numberOfLines={1}>
      <span ref={span} />
    </Typography>
  );
}
