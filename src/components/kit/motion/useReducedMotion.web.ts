/**
 * Reads the browser's current setting at each render, without causing renders itself.
 */
const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');

export const useReducedMotion = () => stillness.matches;
