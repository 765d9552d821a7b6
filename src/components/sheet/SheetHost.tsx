import type { PropsWithChildren } from 'react';

/** On phones all sheets are drawn by the one host around the screens, where they lie above everything. */
export const SheetHost = ({ children }: PropsWithChildren) => children;
