import { createContext } from 'react';

/**
 * How clearly the rows before the newest are seen. While a reply is told they step back: wholly for the art behind them,
 * and below art with a place of its own so far that they can still be read.
 */
export const EarlierRowsContext = createContext(1);
