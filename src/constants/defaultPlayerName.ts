/**
 * Sets the player's default name, a fixed English word and not a translation key.
 */
export const DEFAULT_PLAYER_NAME = 'You';
