import type { PropsWithChildren } from 'react';

export const SheetsProvider = ({ children }: PropsWithChildren) => children;
