import type { PropsWithChildren } from 'react';

/** Stands on the first screen, which does without the animation package. */
export const Glowing = ({ children }: PropsWithChildren) => (
  <div style={LAYER} ref={glow}>
    {children}
  </div>
);

const LAYER = { position: 'absolute', inset: 0 } as const;

/** Only during a longer wait: a slow phone needs its time for what is coming. */
function glow(layer: HTMLDivElement) {
  const animation = layer.animate(
    { opacity: [0, 1] },
    {
      delay: 600,
      fill: 'backwards',
      duration: 900,
      direction: 'alternate',
      iterations: Infinity,
      easing: 'ease-in-out',
    },
  );
  return () => animation.cancel();
}
