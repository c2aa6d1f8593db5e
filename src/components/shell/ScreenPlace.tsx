import type { ReactNode } from 'react';

/** A phone reaches only what it shows, and looks after the focus itself. */
export const ScreenPlace = ({ children }: { children: ReactNode; title?: string; hasHeader?: boolean }) => children;
