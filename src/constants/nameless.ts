/** What somebody is called who plays without a name. */
export const NAMELESS = 'You';
