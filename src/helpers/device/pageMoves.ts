/** Only a browser has buttons that lead away without asking. */
export const guardPageMoves = (_guard: () => boolean) => () => {};
