/** Days, for example of rewards, begin at midnight in this time zone (hours ahead of UTC). */
export const UTC_OFFSET = 8;
