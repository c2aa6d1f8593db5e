/** Chord progressions, one chord per bar. Capital letters are major chords. */
const PROGRESSIONS = {
  pop: {
    major: [
      'I | V | vi | IV | I | V | IV | V',
      'vi | IV | I | V | vi | IV | ii | V',
      'I | vi | IV | V | I | vi | ii | V',
      'IV | V | iii | vi | IV | V | I | I',
      'I | iii | IV | V | vi | iii | IV | V',
    ],
    minor: [
      'i | VI | III | VII | i | VI | iv | V',
      'i | iv | VI | V | i | iv | VI | VII',
      'VI | VII | i | i | VI | VII | III | V',
      'i | VII | VI | VII | i | VII | VI | V',
    ],
  },
  rock: {
    major: [
      'I | bVII | IV | I | I | bVII | IV | V',
      'I | IV | V | IV | I | IV | V | V',
      'I | V | vi | IV | I | V | IV | IV',
      'IV | I | V | V | IV | I | V | I',
    ],
    minor: [
      'i | VII | VI | VII | i | VII | VI | V',
      'i | III | VII | iv | i | III | VII | VII',
      'i | VI | iv | V | i | VI | III | VII',
    ],
  },
  metal: {
    major: ['I | bVII | bVI | bVII | I | bVII | bVI | V', 'I | V | vi | IV | I | V | bVI | bVII'],
    minor: [
      'i | VI | VII | i | i | VI | iv | V',
      'i | i | VI | V | i | i | III | VII',
      'i | VII | VI | V | iv | VI | VII | V',
    ],
  },
  dance: {
    major: [
      'IV | V | vi | I | IV | V | vi | vi',
      'I | V | vi | IV | I | V | vi | IV',
      'vi | IV | I | V | vi | IV | I | V',
    ],
    minor: [
      'i | VI | III | VII | i | VI | III | VII',
      'VI | VII | i | III | VI | VII | i | i',
      'i | i | VI | VII | i | i | iv | v',
      'i | III | VII | iv | i | III | VI | VII',
    ],
  },
  soul: {
    major: [
      'Imaj7 | vi7 | ii7 | V9 | Imaj7 | vi7 | ii7 | V9',
      'IVmaj7 | iii7 | ii7 | Imaj7 | IVmaj7 | iii7 | ii7 | V9',
      'Imaj7 | III7 | vi7 | I7 | IVmaj7 | iv7 | Imaj7 | V7',
    ],
    minor: [
      'i7 | iv7 | i7 | v7 | i7 | iv7 | VImaj7 | V7',
      'VImaj7 | v7 | iv7 | i7 | VImaj7 | VII | i7 | i7',
      'i9 | i9 | iv7 | V7 | i9 | VImaj7 | iv7 | V7',
    ],
  },
  funk: {
    major: ['I9 | I9 | IV9 | I9 | I9 | I9 | IV9 | V9', 'I7 | IV7 | I7 | IV7 | ii7 | IV7 | I7 | V9'],
    minor: ['i7 | i7 | IV9 | IV9 | i7 | i7 | IV9 | V7', 'i7 | IV9 | i7 | IV9 | VImaj7 | VII | i7 | V7'],
  },
  jazz: {
    major: [
      'Imaj7 | vi7 | ii7 | V7 | iii7 | VI7 | ii7 | V7',
      'ii7 | V7 | Imaj7 | vi7 | ii7 | V7 | Imaj7 | Imaj7',
      'IVmaj7 | III7 | vi7 | I7 | IVmaj7 | V9 | Imaj7 | V7',
      'Imaj7 | iii7 | ii7 | V9 | Imaj7 | IVmaj7 | ii7 | V9',
    ],
    minor: [
      'i7 | iv7 | i7 | V7 | VImaj7 | iihalf | V7 | i7',
      'iihalf | V7 | i7 | i7 | iv7 | VII7 | IIImaj7 | V7',
      'i7 | VImaj7 | iihalf | V7 | i7 | iv7 | V7 | i7',
    ],
  },
  blues: {
    major: ['I7 | IV7 | I7 | I7 | IV7 | IV7 | I7 | I7 | V7 | IV7 | I7 | V7'],
    minor: ['i7 | iv7 | i7 | i7 | iv7 | iv7 | i7 | i7 | VI7 | V7 | i7 | V7'],
  },
  country: {
    major: [
      'I | I | IV | I | I | I | V | V',
      'I | IV | I | V | I | IV | V | I',
      'IV | I | V | I | IV | I | V7 | I',
      'I | vi | IV | V | I | vi | V | I',
    ],
    minor: ['i | iv | i | VII | i | iv | V | i', 'i | VII | VI | VII | i | VII | V | i'],
  },
  folk: {
    major: [
      'I | V | vi | IV | I | V | IV | I',
      'I | IV | I | V | vi | IV | V | I',
      'I | iii | IV | I | ii | vi | IV | V',
    ],
    minor: [
      'i | VII | i | VII | III | VII | v | i',
      'i | III | VII | i | VI | VII | v | i',
      'i | VII | VI | VII | i | VII | iv | i',
    ],
  },
  latin: {
    major: ['I | I | V7 | V7 | V7 | V7 | I | I', 'I | IV | V7 | IV | I | IV | V7 | I'],
    minor: [
      'i | i | V7 | V7 | iv | i | V7 | i',
      'i | VII | VI | V7 | i | VII | VI | V7',
      'i | iv | V7 | i | iv | i | V7 | V7',
    ],
  },
  classical: {
    major: [
      'I | V | vi | iii | IV | I | ii | V',
      'I | I | V7 | V7 | ii | V7 | I | V',
      'I | vi | ii | V7 | I | IV | V7 | I',
    ],
    minor: [
      'i | iv | VII | III | VI | iidim | V7 | i',
      'i | V | i | VII | III | iv | V7 | V7',
      'i | VI | iv | V7 | i | III | iv | V7',
    ],
  },
  film: {
    major: [
      'I | iii | IV | I | vi | IV | ii | V',
      'Iadd9 | V | vi | IV | Iadd9 | bVII | IV | V',
      'I | bVI | bVII | I | IV | iv | I | V',
    ],
    minor: [
      'i | VI | III | VII | iv | i | VI | V',
      'i | III | iv | VI | i | III | VI | VII',
      'VI | VII | i | v | VI | iv | V | V',
    ],
  },
  still: {
    major: [
      'Imaj7 | Imaj7 | IVmaj7 | IVmaj7 | Imaj7 | iii7 | IVmaj7 | Iadd9',
      'Iadd9 | vi7 | IVmaj7 | Iadd9 | ii7 | vi7 | IVmaj7 | IVmaj7',
    ],
    minor: [
      'isus2 | isus2 | VImaj7 | VImaj7 | isus2 | iv7 | VImaj7 | isus2',
      'i7 | VImaj7 | i7 | iv7 | VImaj7 | VII | i7 | i7',
    ],
  },
  dark: {
    major: ['I | I | bII | I | I | I | bVI | bVII'],
    minor: ['i | i | VI | V | i | i | iv | V', 'i | bII | i | i | VI | bII | i | V', 'i | i | i | VI | i | i | iv | i'],
  },
} satisfies Record<string, Record<'major' | 'minor', readonly string[]>>;

/**
 * The names come from the keys of the table, so a new style needs no second list. This works
 * because the table is checked with "satisfies": every style must have both a major and a minor
 * list, yet its own key survives. A Record<string, ...> annotation would turn this type into plain
 * string, and misspelt styles would compile. A new style also compiles without an entry in partial
 * tables keyed by this type, such as the humming substitutes, where the lookup then falls back to
 * the instrument's own list. Removing blues, on the other hand, makes its entry there a type
 * error.
 */
export type HarmonyStyleName = keyof typeof PROGRESSIONS;

/**
 * Hands out the whole list, and choosing one progression is left to the caller. Lists differ in
 * size: pop major has five, dark major just one, so a random choice there gives the same chords
 * each time. Length isn't fixed either: pop runs for eight bars, blues for twelve, so count the
 * parts between the bars instead of assuming eight. Numerals are relative to the key: in C major,
 * "I | V | vi | IV" is C, G, A minor, F. Keep the mode with the result, as major lists write bVII
 * where minor ones write VII. The array is the table's own, read-only just for the compiler.
 */
export const chordProgressionsOf = (harmony: HarmonyStyleName, mode: 'major' | 'minor'): readonly string[] =>
  PROGRESSIONS[harmony][mode];
