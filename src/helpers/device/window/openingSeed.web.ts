/** The pictures go when the application shows its own, in the same order. */
export const openingSeed = document.getElementById('pictures')?.dataset.seed;
