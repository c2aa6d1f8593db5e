/** Names one random order, which then stays the same from page to page. */
export const drawSeed = () => Date.now().toString(36) + Math.random().toString(36).slice(2, 8).padEnd(6, '0');
