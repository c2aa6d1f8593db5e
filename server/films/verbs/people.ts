import { MOOD, OWN, type Row, TO } from './ways';

/** Whoever finds these doesn't hold them up. */
const LARGE =
  'rooms?|halls?|house|cottage|castle|cave|door|city|village|temple|chair|armchair|sofa|table|bed|piano|throne|statue|tree|car|ship|boat|spaceship|ufo|dragon|horse|man|woman|girl|boy|body|skeleton';

/** Verbs for what people and animals do with each other, and by themselves. */
export const people: readonly Row[] = [
  ['hug embrace kiss cuddle', { deed: 'hug', seen: 'and' }],
  ['meet', { deed: 'hug', seen: 'and' }],
  ['face confront', { deed: 'feel', feel: 'anger', after: 'each other|off', seen: '' }, { deed: 'fight', seen: 'and' }],
  ['fight duel spar box battle wrestle attack', { deed: 'fight', seen: 'and' }],
  ['dance waltz tango', { deed: 'dance', seen: 'dancing' }],
  ['pet stroke brush comb groom', { deed: 'stroke', seen: 'and' }],
  [
    'feed',
    {
      deed: 'feed',
      after: '([^,.;]{2,40}?) on ((?:the|an?|his|her) [\\p{L} ]{2,30}?)(?=[,.;]| in | at |$)',
      seen: 'on $2 and $1',
    },
    { deed: 'feed', seen: 'and' },
  ],
  [
    'splash spray squirt',
    { deed: 'splash', after: '(?:some )?water(?: at| on| over)?', seen: '' },
    { deed: 'splash', after: TO, seen: 'and' },
    { deed: 'splash' },
  ],

  // By themselves
  [
    'look stare gaze glance peek peer',
    { deed: 'feel', after: MOOD, seen: '' },
    {
      deed: 'look',
      after: '(?:right |straight |directly |back )*(?:at|into) (?:us|you|me|the (?:camera|lens|viewer))',
      seen: '',
    },
    { deed: 'turn', after: 'back|over (?:his|her|its) shoulder', seen: '' },
    { deed: 'scan', after: 'a?round', seen: '' },
    { deed: 'look', after: 'up(?! at)|down', seen: '' },
    { deed: 'look', after: '(?:up )?(?:at|into|over|out over)', seen: 'and' },
    { seen: '' },
  ],
  [
    'find discover',
    {
      deed: 'look',
      feel: 'surprise',
      after: `(?=(?:an?|the|his|her|their) (?:[\\w-]+ ){0,2}?(?:${LARGE})\\b)`,
      seen: 'and',
    },
    { deed: 'raise', feel: 'surprise', after: TO, seen: 'and' },
    { deed: 'look', seen: 'and' },
  ],
  ['watch see notice spot admire', { deed: 'look', seen: 'and' }],
  ['howl', { deed: 'howl', after: 'at|to', seen: 'and' }, { deed: 'howl', seen: '' }],
  [
    'roar bark meow growl hiss bleat neigh moo crow chirp tweet squawk croak hoot',
    { deed: 'howl', after: 'at', seen: 'and' },
    { deed: 'howl', seen: '' },
  ],
  ['cheer clap applaud celebrate rejoice', { deed: 'cheer', seen: '' }],
  [
    'wave greet salute',
    {
      deed: 'gesture',
      pose: 'wave',
      after: '(?:goodbye|hello)?(?: ?(?:at|to))?(?= an?| the| his| her| their)',
      seen: 'and',
    },
    { deed: 'wield', after: TO, seen: 'and' },
    { deed: 'gesture', pose: 'wave', after: 'goodbye|hello|at us|at the camera|to the camera', seen: '' },
    { deed: 'gesture', pose: 'wave', seen: '' },
  ],
  [
    'point',
    { deed: 'gesture', pose: 'point', after: 'at|to|towards', seen: 'and' },
    { deed: 'gesture', pose: 'point', seen: '' },
  ],
  ['bow', { deed: 'gesture', pose: 'work', seen: '' }],
  [
    'kneel propose pray',
    { deed: 'gesture', pose: 'kneel', after: 'down|before|to|in front of', seen: 'and' },
    { deed: 'gesture', pose: 'kneel', seen: '' },
  ],
  ['meditate', { deed: 'hover', seen: 'meditating' }],
  ['sit', { deed: 'gesture', pose: 'rest', after: 'down', seen: '' }, { seen: 'sitting' }],
  ['stand wait', { deed: 'rouse', after: 'up', seen: '' }, { seen: 'standing' }],
  ['lie sleep nap rest snore doze', { deed: 'gesture', pose: 'lie', after: 'down', seen: '' }, { seen: 'sleeping' }],
  ['stick', { seen: '' }],
  ['lean', { seen: 'leaning' }],
  ['wake awake awaken', { deed: 'rouse', after: 'up', seen: '' }, { deed: 'rouse', seen: '' }],
  ['smile grin beam', { deed: 'feel', feel: 'grin', seen: '' }],
  ['laugh giggle chuckle', { deed: 'feel', feel: 'laugh', seen: '' }],
  ['cry weep sob', { deed: 'feel', feel: 'crying', seen: '' }],
  [
    'scream yell shout',
    { deed: 'feel', feel: 'shout', after: 'at|in|with', seen: 'and' },
    { deed: 'feel', feel: 'shout', seen: '' },
  ],
  ['frown scowl', { deed: 'feel', feel: 'anger', seen: '' }],
  ['gasp panic', { deed: 'feel', feel: 'surprise', seen: '' }],
  [
    'sing hum',
    { deed: 'feel', feel: 'sing', after: '(?:an? |the |his |her )?(?:[\\w-]+ )?songs?', seen: '' },
    { deed: 'feel', feel: 'sing', seen: '' },
  ],
  [
    'blink wink',
    { deed: 'feel', feel: 'wink', after: 'at (?:us|the camera|you)', seen: '' },
    { deed: 'feel', feel: 'wink', seen: '' },
  ],
  ['think wonder ponder', { deed: 'feel', feel: 'thinking', seen: '' }],
  [
    'speak talk whisper chat say tell ask answer call argue',
    { deed: 'talk', after: 'to|with|into|about', seen: 'and' },
    { deed: 'talk', seen: '' },
  ],
  [
    'yawn sneeze cough',
    { deed: 'fire', after: '(?:out )?(?:an? |some )?(?:[\\w-]+ )?(?:flames?|fire|fireballs?|sparks)', seen: '' },
    { deed: 'stretch', feel: 'tired', seen: '' },
  ],
  ['stretch spread flap unfold', { deed: 'flap', after: OWN, seen: '' }, { deed: 'stretch', seen: '' }],
  [
    'wag shake',
    { deed: 'shed', after: 'off(?: the)?(?: water| rain| snow)?|dry|the water off', seen: '' },
    { deed: 'wag', after: OWN, seen: '' },
    { deed: 'hug', after: 'hands(?: with)?', seen: 'and' },
    { deed: 'shake', seen: '' },
  ],
  [
    'nod breathe',
    { seen: '', after: '(?=$|[.,;]|(?:fast|hard|heavily|slowly|calmly|deeply|softly|in|while|on)\\b)' },
    { deed: 'fire', after: '(?:out )?(?:fire|flames)(?: at| onto| over)?', seen: '' },
    { deed: 'look', seen: '' },
  ],
  ['spit spew', { deed: 'fire', after: '(?:out )?(?:fire|flames)', seen: '' }, { deed: 'burst', seen: '' }],
  ['tremble shiver shudder vibrate quake', { deed: 'shake', seen: '' }],
  [
    'vanish disappear fade dissolve evaporate',
    { deed: 'vanish', after: 'away|into', seen: 'in' },
    { deed: 'vanish', seen: '' },
  ],
  [
    'hatch',
    {
      deed: 'hatch',
      after: '(?:out )?(?:of|from) (?:an?|the|its|his|her) (?:[\\w-]+ )?(?:eggs?|shell)',
      seen: 'and an egg',
    },
    { deed: 'hatch', seen: 'and an egg' },
  ],
  [
    'appear emerge materialise materialize',
    { deed: 'appear', after: '(?:out )?(?:of|from)', seen: 'and' },
    { deed: 'appear', seen: '' },
  ],
];
