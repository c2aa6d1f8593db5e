import { createContext } from 'react';

/**
 * Opacity of the messages before the newest one. While a reply is streaming they are hidden if the art is behind them,
 * and only dimmed if the art has its own area.
 */
export const EarlierMessagesOpacityContext = createContext(1);
