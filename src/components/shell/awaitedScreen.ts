import { createContext } from 'react';

/** Placeholder for a loading screen; without it, a loading animation is shown. */
export const AwaitedScreen = createContext<React.ReactNode>(null);
