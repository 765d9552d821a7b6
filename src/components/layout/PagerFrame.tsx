import type { PropsWithChildren } from 'react';

/** Stands around top tabs. On phones their pager needs nothing of it. */
export const PagerFrame = ({ children }: PropsWithChildren) => children;
