/**
 * Joins the time and six random base-36 characters, zero-padded if too few.
 */
export const createRandomSeed = () => Date.now().toString(36) + Math.random().toString(36).slice(2, 8).padEnd(6, '0');
