const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');

/** Whether the system's "reduce motion" setting is on. */
export const useReducedMotion = () => stillness.matches;
