/*
 * Carries what a screen shows while it loads; `null` means no outline.
 */
import { createContext } from 'react';

export const ScreenPlaceholderContext = createContext<React.ReactNode>(null);
