/** Moving art is enlarged by this factor, so that its edges stay outside the frame. */
export const PARALLAX_SCALE = 1.06;
