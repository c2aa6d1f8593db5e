/** The six people whose stories a new visitor finds. */
export const creators = [
  {
    name: 'marrowby',
    about: 'Writes mysteries with the kettle on. Believes that every locked room is locked from the inside.',
    followers: 18420,
    verified: true,
  },
  {
    name: 'inkwell',
    about: 'Chases, heists, robots, feelings. In that order, mostly.',
    followers: 26310,
    verified: true,
  },
  {
    name: 'saltlamp',
    about: 'Slow burns for rainy windows. I reply to every comment, eventually.',
    followers: 31077,
    verified: true,
  },
  {
    name: 'threemoons',
    about: 'Worlds with rules and people who break them kindly.',
    followers: 44905,
    verified: true,
  },
  { name: 'pennyblack', about: 'It’s only frightening if you look. Please look.', followers: 22164, verified: false },
  { name: 'barnaby', about: 'Jokes, dragons, buns. My mum has played all of them.', followers: 9733, verified: false },
] as const;

export type CreatorName = (typeof creators)[number]['name'];

/** People who play, and say what they think. */
export const readers = [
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

export type ReaderName = (typeof readers)[number];
