/** Name of players who have not chosen one. */
export const DEFAULT_PLAYER_NAME = 'You';
