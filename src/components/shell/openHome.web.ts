/**
 * Loads the home page afresh, which discards the state in memory.
 */
export const openHome = () => window.location.assign('/');
