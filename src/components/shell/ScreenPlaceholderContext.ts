import { createContext } from 'react';

/** Placeholder for a loading screen; without it, a loading animation is shown. */
export const ScreenPlaceholderContext = createContext<React.ReactNode>(null);
