import type { RouteParams } from '@/core/routeParams';

/** Opens the page of an activity, with its coin as the card knows it. */
export type OpenActivity = (key: string, pressed?: RouteParams['DROP_HUNTING__DETAIL']['pressed']) => void;
