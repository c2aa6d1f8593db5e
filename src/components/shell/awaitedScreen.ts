import { createContext } from 'react';

/** What stands in the place of a screen until it comes; without it, only a sign that something is on its way. */
export const AwaitedScreen = createContext<React.ReactNode>(null);
