import { lazyScreen } from '@/components/navigation/lazyScreen';

// The menu moves with the animation package, which the first screen of a browser does without.
export const CenterMenu = lazyScreen(() => import('./CenterMenu'));
export const MenuDimming = lazyScreen(() => import('./MenuDimming'));

export const preloadMenu = () => Promise.all([CenterMenu.preload(), MenuDimming.preload()]);
