/** What somebody is called who plays without a name. */
export const DEFAULT_PLAYER_NAME = 'You';
