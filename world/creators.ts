/**
 * Holds the sample people as plain constants: creators with their profiles, player names, and a
 * table that links some of the players to a creator. The two name types are read off the arrays,
 * and the table is typed by both, so the arrays are the one place where a name is added or
 * changed. `as const` keeps each name as a literal. Without it the names would widen to `string`,
 * and a misspelled name in the table would still compile.
 */
export const creators = [
  {
    name: 'marrowby',
    about:
      'Writes mysteries with the kettle on. Believes that every locked room is locked from the inside. You will have every clue by the second cup.',
    followers: 18420,
    verified: true,
  },
  {
    name: 'inkwell',
    about: 'Chases, heists, robots, feelings. In that order, mostly. If the plan works, I have written it badly.',
    followers: 26310,
    verified: true,
  },
  {
    name: 'saltlamp',
    about:
      'Slow burns for rainy windows. Two people, one kettle, a thing that neither will say. I reply to every comment, eventually.',
    followers: 31077,
    verified: true,
  },
  {
    name: 'threemoons',
    about: 'Worlds with rules and people who break them kindly. I draw the map first, then lose it, then we go.',
    followers: 44905,
    verified: true,
  },
  {
    name: 'pennyblack',
    about: 'It’s only frightening if you look. Please look. Best read with one lamp on and your back to a wall.',
    followers: 22164,
    verified: false,
  },
  {
    name: 'barnaby',
    about: 'Jokes, dragons, buns. My mum has played all of them, and has notes. She is right about the dragon.',
    followers: 9733,
    verified: false,
  },
] as const;

/**
 * A union of the literal names, 'marrowby' | 'inkwell' and so on. Removing a creator above turns
 * each leftover use of that name into a compile error.
 */
export type CreatorName = (typeof creators)[number]['name'];

export const samplePlayers = [
  'tealeaf_oracle',
  'grumblewick',
  'marginalia',
  'softowl',
  'latebusclub',
  'hexandhoney',
  'quietriot77',
  'SundayMorgan',
  'the_other_kate',
  'fernweh',
  'oz_b',
  'notasquid',
  'junipersaid',
  'dialtone',
  'mapsandcrumbs',
  'kiki.kuro',
] as const;

export type SamplePlayerName = (typeof samplePlayers)[number];

/**
 * Partial, because not every player has a referrer: 'marginalia' and 'quietriot77', for example,
 * have no entry, and a lookup for them gives undefined. One creator may stand behind several
 * players, but a player can have only one referrer here.
 */
export const referrerByPlayer: Partial<Record<SamplePlayerName, CreatorName>> = {
  softowl: 'marrowby',
  SundayMorgan: 'marrowby',
  mapsandcrumbs: 'marrowby',
  fernweh: 'marrowby',
  hexandhoney: 'marrowby',
  grumblewick: 'marrowby',
  notasquid: 'saltlamp',
  oz_b: 'threemoons',
  junipersaid: 'threemoons',
  'kiki.kuro': 'inkwell',
  dialtone: 'pennyblack',
};
