const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');

/** Whether somebody wants nothing to move that they have not set going. */
export const useReducedMotion = () => stillness.matches;
