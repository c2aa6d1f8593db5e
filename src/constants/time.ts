/** Hours ahead of UTC of the clock that days are counted by. */
export const UTC_OFFSET = 8;
