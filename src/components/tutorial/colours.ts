/**
 * The same accent colour, solid and with a chosen opacity; change both together, since e1, 8a and
 * 24 are 225, 138 and 36.
 */
export const TUTORIAL_ACCENT = '#e18a24';
export const createTutorialAccentColour = (opacity: number) => `rgba(225,138,36,${opacity})`;
