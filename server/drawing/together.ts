import type { PoseName } from '../../assets/src/world/body';
import type { Feeling } from '../../assets/src/world/feelings';

/** Where one can have a hand on somebody who stands before one, between both, or at one's own cheek. */
export type Spot = 'palm' | 'shoulder' | 'arm' | 'waist' | 'back' | 'mouth' | 'cheek' | 'hair';

export interface Together {
  poses: readonly [PoseName, PoseName];
  /** How far they stand from each other, in people. */
  apart: number;
  /** What is between them, or what they stand behind. */
  table?: readonly [wide: number, high: number, isBefore?: boolean];
  /** Where what it is about is, between their feet and heads. */
  at?: number;
  size?: number;
  /** How high the second is carried. */
  up?: number;
  /** How much room they need, and whether the second is before the first. */
  wide?: number;
  isOver?: boolean;
  /** The second looks the same way. */
  isBehind?: boolean;
  /** Where the hands of each are on the other, the far one first. */
  hands?: readonly [readonly [far?: Spot, near?: Spot], (readonly [far?: Spot, near?: Spot])?];
  /** What the second has in the hand for it. */
  tool?: 'sword';
  /** What their faces say, if nobody has said it. */
  feel?: readonly [Feeling, Feeling];
}

/** What two people do with each other. */
export const together = {
  shoulder: { poses: ['stand', 'ride'], apart: -0.07, up: 0.68, isBehind: true, feel: ['smile', 'laugh'] },
  bear: {
    poses: ['carry', 'lie'],
    apart: 0.24,
    up: 0.3,
    wide: 1.36,
    isOver: true,
    isBehind: true,
    feel: ['worry', 'asleep'],
  },
  hug: { poses: ['hug', 'hug'], apart: 0.32, feel: ['proud', 'proud'] },
  dance: {
    poses: ['ease', 'ease'],
    apart: 0.4,
    hands: [
      ['waist', 'palm'],
      ['shoulder', 'palm'],
    ],
    feel: ['smile', 'laugh'],
  },
  tug: { poses: ['pull', 'pull'], apart: 0.46, at: 0.63, size: 0.2, feel: ['anger', 'shout'] },
  fight: { poses: ['punch', 'guard'], apart: 0.56, feel: ['anger', 'shout'] },
  punch: { poses: ['punch', 'recoil'], apart: 0.38, feel: ['shout', 'surprise'] },
  wrestle: { poses: ['wrestle', 'wrestle'], apart: 0.58, table: [0.44, 0.345], feel: ['shout', 'anger'] },
  play: { poses: ['play', 'play'], apart: 0.78, table: [0.5, 0.34], at: 0.34, size: 0.3, feel: ['thinking', 'smile'] },
  teach: { poses: ['work', 'work'], apart: 0.46, table: [0.96, 0.42, true], at: 0.42, size: 0.17 },
  drape: { poses: ['drape', 'stand'], apart: 0.25 },
  feed: { poses: ['reach', 'stand'], apart: 0.42, hands: [[undefined, 'mouth']] },
  hold: { poses: ['stand', 'stand'], apart: 0.24 },
  give: {
    poses: ['offer', 'offer'],
    apart: 0.5,
    at: 0.66,
    size: 0.13,
    hands: [
      [undefined, 'palm'],
      [undefined, 'palm'],
    ],
  },
  shake: {
    poses: ['offer', 'offer'],
    apart: 0.5,
    hands: [
      [undefined, 'palm'],
      [undefined, 'palm'],
    ],
  },
  mend: { poses: ['work', 'loose'], apart: 0.4, hands: [['arm', 'arm']] },
  groom: {
    poses: ['ease', 'clasp'],
    apart: 0.27,
    isBehind: true,
    isOver: true,
    hands: [['hair', 'hair']],
    feel: ['smile', 'smile'],
  },
  kneel: { poses: ['kneel', 'offer'], apart: 0.62 },
  kiss: { poses: ['hug', 'hug'], apart: 0.3, feel: ['asleep', 'asleep'] },
  scare: { poses: ['up', 'recoil'], apart: 0.62, feel: ['shout', 'fear'] },
  scold: { poses: ['point', 'ponder'], apart: 0.62, feel: ['shout', 'worry'] },
  talk: { poses: ['offer', 'ponder'], apart: 0.56, feel: ['smile', 'laugh'] },
  whisper: {
    poses: ['ease', 'loose'],
    apart: 0.27,
    hands: [[undefined, 'cheek']],
    feel: ['smirk', 'surprise'],
  },
  dub: {
    poses: ['kneel', 'reach'],
    apart: 0.66,
    isOver: true,
    tool: 'sword',
    hands: [[], [undefined, 'palm']],
    feel: ['asleep', 'proud'],
  },
  propose: { poses: ['kneel', 'ponder'], apart: 0.5, feel: ['smile', 'surprise'] },
} satisfies Record<string, Together>;
export type TogetherName = keyof typeof together;

const DEEDS: [RegExp, TogetherName][] = [
  [/\bshouldering|piggy ?back/, 'shoulder'],
  [
    /\b(?:carry|rescu|sav|lift)(?:ing|ies|es) (?:an? |the |his |her )(?:(?:wounded|dying|dead|unconscious|sleeping|injured|young|old|fallen|little) ){0,2}(?:soldier|knight|wom[ae]n|m[ae]n|girl|boy|bride|princess|prince|friend|brother|sister|warrior|queen|king|child|lover|wife|husband|comrade|elf)\b/,
    'bear',
  ],
  [/\bhairdressing\b/, 'groom'],
  [/\barm[- ]?wrestl\w*/, 'wrestle'],
  [
    /\b(?:play\w{0,4}|over a game of|over (?:an? |the |their )?) ?(?:\w+ )?(?:chess|cards|dice|checkers|poker|dominoes|backgammon|a board game|board games)\b|\bchessboard\b/,
    'play',
  ],
  [
    /\b(?:fight\w*|argu\w+|quarrel\w*|struggl\w+|squabbl\w+) (?:over|about|for)\b|\btug\w*\b|\bpull\w* (?:at|on) /,
    'tug',
  ],
  [/\b(?:knight(?:s|ing|ed)|dubb(?:s|ing|ed)) (?:an?|the|his|her)\b/, 'dub'],
  [/\b(?:kneel|bow)\w* (?:down )?(?:before|in front of|to)\b/, 'kneel'],
  [/\b(?:kiss(?:es|ing)?)\b/, 'kiss'],
  [/\b(?:scar|frighten|terrif|haunt|spook)(?:y?ing|e?s|ies)\b/, 'scare'],
  [/\b(?:shout|yell|scream|scold)\w* (?:angrily )?at\b|\bscolding\b|\bargu(?:ing|es?)\b|\bquarrel\w*/, 'scold'],
  [/\b(?:hug|hugs|hugging|embrac\w+|comfort\w*|consol(?:es?|ing)|cuddl\w+|snuggl\w+)\b/, 'hug'],
  [/\b(?:danc(?:e|es|ing)|waltz\w*|tango)\b/, 'dance'],
  [/\b(?:punch\w*|slap\w*|kick\w*|hits|hitting|knock\w*)\b/, 'punch'],
  [/\b(?:fight\w*|duel\w*|wrestl\w*|box(?:es|ing)|battl\w+)\b/, 'fight'],
  [
    /\b(?:teach\w*|show\w* (?:\w+ ){1,2}how|help\w* (?:him|her|\w+ \w+) (?:to )?(?:make|cook|bake|build|write|draw|read)|(?:cook|bak|mak|paint|build|eat|study|draw)ing (?:[\w-]+ ){0,4}(?:together|with (?:his|her|their)))/,
    'teach',
  ],
  [
    /\b(?:puts?|putting|lays?|laying|drap\w+|wrap\w+|hang\w*|places?|placing) (?:an? |the |his |her |their )?(?:\w+ )?(?:coat|jacket|blanket|scarf|shawl|cloak) (?:a?round|over|on)\b/,
    'drape',
  ],
  [/\b(?:feeds?|feeding|spoon-feed\w*)\b/, 'feed'],
  [/\b(?:hold\w* hands|hand in hand)\b/, 'hold'],
  [/\b(?:giv|hand|offer|present|show|pass|bring)\w* (?:an? |the |his |her |some )?(?:(?!how\b)\w+ ){1,4}to\b/, 'give'],
  [
    /\b(?:shak\w+ hands|handshake|greet\w*|hand(?:s|ing) (?:him|her|\w+ \w+) |gives? (?:him|her)|giving (?:him|her))\b/,
    'shake',
  ],
  [
    /\b(?:repair\w*|fix(?:es|ing)|mend(?:s|ing)|bandag(?:es|ing)|treat(?:s|ing)|heal(?:s|ing)|cur(?:es|ing)|tend(?:s|ing)|nurs(?:es|ing)|examin\w+|tattoo\w*|measur\w+|cut(?:s|ting) (?:his|her|the) hair|shav(?:es|ing)|massag(?:es|ing)|comb(?:s|ing)|rescu(?:es|ing))\b|\bbuild(?:s|ing) (?:an? |the |his |her )?(?:\w+ )?(?:robot|android|golem)\b/,
    'mend',
  ],
  [/\b(?:whisper\w*|tell\w* (?:\w+ ){1,3}an? secret)\b/, 'whisper'],
  [/\b(?:talk|chat|gossip|convers|speak|flirt)(?:s|ing|ting|p?ing)\b/, 'talk'],
  [/\bpropos(?:es|ing)\b/, 'propose'],
];

/** What the words have two people do with each other. */
export const togetherIn = (text: string): TogetherName | undefined =>
  DEEDS.find(([deed]) => deed.test(text.toLowerCase()))?.[1];
