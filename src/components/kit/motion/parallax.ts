/** Art that moves is drawn so much larger than its frame, that no edge of it comes into view. */
export const PARALLAX_SCALE = 1.06;
