/**
 * Supplies ready-made sentences that give a person or a place a certain mood, selected by a word
 * for that mood. An adjective goes straight to findToneByWord, which returns the matching entry of
 * the table. A noun such as "horror" first goes through findToneAdjectiveForNoun, and the
 * adjective that comes back is then looked up in the same way. The two functions don't call each
 * other, so the caller joins the steps and handles the undefined that either gives for an unknown
 * word. The tables are shared constants, and an entry is returned itself rather than as a copy, so
 * its arrays must not be changed.
 */
interface Tone {
  /**
   * Separated by single spaces and written in lower case, since findToneByWord splits at spaces
   * and compares with lower-cased input. An entry with a capital letter would never match, and an
   * expression of two words needs a hyphen, as in "grown-up".
   */
  words: string;
  /**
   * Sentences without a subject, in the third person, to be read as statements about the persona.
   * They contain no placeholders and no "he" or "she", so they fit anybody as they stand; keep new
   * ones that way.
   */
  person: string[];
  /**
   * Complete sentences about the surroundings, some of which address the reader as "you". The type
   * would accept an empty array, and a random pick from one gives undefined, so a new tone needs
   * at least one sentence here and in `person`.
   */
  place: string[];
}

/**
 * No word occurs in two entries, so the order of the entries has no effect at present. If a word
 * were added to a second entry, the lookup would still return the earlier one. Spelling variants
 * have to be listed separately, as with "cosy cozy" and "colourful colorful".
 */
const tones: Tone[] = [
  {
    words: 'funny humorous silly light playful comical witty amusing',
    person: [
      'Once lost an argument with a door, and still does not use it.',
      'Tells the joke first, and checks for casualties after.',
      'Has been thrown out of two libraries, both times for laughing.',
    ],
    place: [
      'A duck walks past as if it had an appointment.',
      'Somebody has written “do not read this” on the wall, and below it, in another hand, “too late”.',
    ],
  },
  {
    words: 'dark gritty grim bleak harsh evil',
    person: [
      'Knows how long it takes until somebody stops shouting for help.',
      'Sleeps with a light on, and not because of the dark.',
      'Has buried more people than were ever missed.',
    ],
    place: [
      'The only lamp goes out, and nobody says a word about it.',
      'There is a dark stain on the floor, and it is not dry.',
    ],
  },
  {
    words: 'sad tragic melancholic emotional moving bitter deep',
    person: [
      'Still lays the table for two, now and then, and eats standing.',
      'Has kept a letter for nine years without opening it.',
      'Smiles at children, and looks away a moment too soon.',
    ],
    place: [
      'A chair stands by the window, and nobody has sat in it since the spring.',
      'Somewhere a song begins, and breaks off.',
    ],
  },
  {
    words: 'romantic sweet tender loving sexy sensual',
    person: [
      'Keeps a pressed flower in a book, and never says whose it was.',
      'Forgets what to say when somebody holds a look for too long.',
      'Writes letters at night, and burns them in the morning.',
    ],
    place: [
      'Somebody looks at you across the room, and forgets to look away.',
      'The light is warm, and makes everybody here beautiful.',
    ],
  },
  {
    words: 'scary creepy frightening horrible spooky eerie unsettling',
    person: [
      'Hears breathing in empty rooms, and has begun to answer.',
      'Casts a shadow that is always a little late.',
      'Never goes near mirrors after midnight.',
    ],
    place: [
      'Something scratches at the other side of the wall, patiently.',
      'You count the people here. Then you count again, and there is one more.',
    ],
  },
  {
    words: 'mysterious secretive enigmatic strange weird',
    person: [
      'Answers every question but the one that was asked.',
      'Gets a letter without a sender on the first of every month.',
      'Has been seen in two towns on the same evening.',
    ],
    place: ['A door stands open that was not there yesterday.', 'On the table lies a key, with your name on it.'],
  },
  {
    words: 'cheerful happy bright hopeful optimistic positive warm cosy cozy cute wholesome',
    person: [
      'Whistles in places where one should not.',
      'Knows the name of every dog in the street.',
      'Believes that tomorrow will be better, and gets up early for it.',
    ],
    place: [
      'It smells of fresh bread, and somebody is singing.',
      'The sun comes out, as if it had only been waiting for you.',
    ],
  },
  {
    words: 'dramatic exciting thrilling epic intense interesting adventurous heroic',
    person: [
      'Has crossed a burning bridge, and went back for somebody’s hat.',
      'Is wanted in three cities, in one of them alive.',
      'Swore an oath once that now has to be kept.',
    ],
    place: [
      'Far away a bell begins to ring, and everybody stands up at once.',
      'Somebody runs past you, and shouts that it has begun.',
    ],
  },
  {
    words: 'serious realistic grown-up mature sober believable',
    person: [
      'Weighs every word, and keeps every promise.',
      'Pays the bills on the first of the month, and worries until the next.',
      'Has learned to live with what cannot be mended.',
    ],
    place: [
      'Nobody smiles. There is work to do.',
      'On the wall hangs a list of names, and some have been crossed out.',
    ],
  },
  {
    words: 'poetic lyrical beautiful literary flowery elegant descriptive vivid colourful colorful',
    person: [
      'Carries silence like other people carry an umbrella.',
      'Has a laugh like a window that is opened in spring.',
      'Walks through the days as if through tall grass.',
    ],
    place: [
      'The evening lays its long blue hands on the roofs.',
      'Dust turns in the light, slowly, like snow that has forgotten how to fall.',
    ],
  },
];

/**
 * Compares whole words, not parts of words: "Creepy" is lower-cased and finds the entry that
 * begins with "scary", while "creep" finds nothing and gives undefined. Splitting the list before
 * the comparison is what ensures this; a search in the unsplit string would let "creep" match
 * inside "creepy". Spaces or punctuation around the word also prevent a match, so the caller has
 * to remove them.
 */
export const findToneByWord = (word: string) =>
  tones.find(({ words }) => words.split(' ').includes(word.toLowerCase()));

/**
 * Each value must be a word that occurs in `tones`, or the second lookup finds nothing; no type
 * checks this. It need not be the first word of its entry: "suspense" gives "exciting", which
 * leads to the entry that begins with "dramatic". Plurals are separate keys, as "emotion" and
 * "emotions" show, because no ending is removed.
 */
const toneNouns = new Map([
  ['humour', 'funny'],
  ['humor', 'funny'],
  ['jokes', 'funny'],
  ['fun', 'funny'],
  ['darkness', 'dark'],
  ['tragedy', 'sad'],
  ['emotion', 'emotional'],
  ['emotions', 'emotional'],
  ['romance', 'romantic'],
  ['horror', 'scary'],
  ['mystery', 'mysterious'],
  ['hope', 'hopeful'],
  ['drama', 'dramatic'],
  ['action', 'exciting'],
  ['suspense', 'exciting'],
  ['adventure', 'adventurous'],
  ['poetry', 'poetic'],
]);
/**
 * Returns the adjective, not the tone: "Mystery" gives "mysterious", which still has to be passed
 * to findToneByWord. An adjective such as "dark" is not a key and gives undefined. Check for that
 * before passing the result on, as findToneByWord calls toLowerCase on its argument and would
 * throw.
 */
export const findToneAdjectiveForNoun = (noun: string) => toneNouns.get(noun.toLowerCase());
