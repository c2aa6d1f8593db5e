/** Time zone in which days are counted, in hours ahead of UTC. */
export const UTC_OFFSET = 8;
