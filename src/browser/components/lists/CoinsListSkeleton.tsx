import { Dimensions } from 'react-native';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { StyleGuide } from '@/theme';

import { drawRowSkeleton, rowSkeletonHeight } from '@/components/lists/drawRowSkeleton';

/** Stands on the first screen, so the browser draws it by itself, without the packages for shapes and animations. */
export function CoinsListSkeleton({ rows = 1 }: { rows?: number }) {
  const { palette } = StyleGuide;
  const colors = useGetRAppSchemaIsDark() ? palette.placeholderViewBlack : palette.placeholderView;
  const shapes = <path d={drawRowSkeleton(Dimensions.get('window').width, rows)} />;

  return (
    <div style={{ position: 'relative', top: 5, marginTop: 21, height: rowSkeletonHeight(rows) }} aria-hidden>
      <svg style={LAYER} fill={colors.backgroundColor}>
        {shapes}
      </svg>
      <svg style={LAYER} fill={colors.foregroundColor} ref={glow}>
        {shapes}
      </svg>
    </div>
  );
}

const LAYER = { position: 'absolute', width: '100%', height: '100%' } as const;

/** Only during a longer wait: a slow phone needs its time for what is coming. */
function glow(layer: SVGSVGElement) {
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
