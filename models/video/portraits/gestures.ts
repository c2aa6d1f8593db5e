import type { Point } from '../../../art/bodies/pose';
import type { Feeling } from '../../../art/heads/expressions';
import type { PersonMovement } from '../../../art/heads/personMovementTypes';
import type { NamedEntity, ParsedEvent, ParsedText } from '../../language/grammar';
import { easeInOut } from '../easing';
import { interpolateNumbers } from './poseMovements';

const NUMBERS = ['weight', 'bow', 'crouch', 'rise', 'tilt', 'turn', 'up', 'leaving'] as const;

/** Hands are measured from the neck, in thousandths of a person's height; without them, they are in their own place. */
type Gesture = Pick<PersonMovement, (typeof NUMBERS)[number]> & {
  far?: Point;
  near?: Point;
  /** How far a thing in the hand strikes down; negative if it is raised. */
  blow?: number;
};

/** Gestures, each with the moment at which the person reaches it, from 0 to 1. At the end, the person is at rest. */
type Course = readonly (readonly [at: number, gesture: Gesture])[];

const both = ([x, y]: Point): Gesture => ({ near: [x, y], far: [-x, y] });
const HANGING = both([110, 334]);

/** Goes from one gesture to the other and back, `times` times between two moments. */
const repeated = (from: number, till: number, times: number, one: Gesture, other: Gesture): Course =>
  Array.from({ length: times * 2 }, (_, i) => [from + ((till - from) * i) / (times * 2 - 1), i % 2 ? other : one]);

const waving: Course = repeated(
  0.16,
  0.84,
  4,
  { near: [196, -180], tilt: 3 },
  { near: [290, -110], tilt: -3, weight: 0.6 },
);
const talking: Course = [
  [0.14, { near: [196, 70], bow: 12, tilt: 3 }],
  [0.3, { near: [186, -40], far: [-170, 130], tilt: -4 }],
  [0.46, { near: [206, 90], far: [-200, 40], bow: 20, weight: 0.8, tilt: 4 }],
  [0.8, { near: [200, 10], bow: 14, tilt: -3 }],
];
const arguing: Course = [
  ...repeated(0.14, 0.5, 2, { near: [230, 20], bow: 8 }, { near: [260, 80], bow: 30, weight: 1, tilt: 5 }),
  [0.72, { ...both([210, 130]), bow: 14, weight: 0.6, tilt: -4 }],
];
const clapping: Course = repeated(
  0.1,
  0.9,
  5,
  { near: [66, 96], far: [-44, 110], up: 4 },
  { near: [200, 40], far: [-150, 60], up: -4 },
);
const BELLY: Gesture = { near: [30, 260], far: [-40, 250] };
const laughing: Course = repeated(0.12, 0.88, 4, { bow: -50, up: 36, tilt: -6 }, { bow: 50, crouch: 30, up: -20 });
/** The artist already draws the finger that points. */
const pointing: Course = repeated(0.2, 1, 2, { bow: 28, weight: 1, tilt: 3 }, { bow: 8, weight: 0.4, tilt: -3 });
const throwing: Course = [
  [0.4, { near: [-20, -190], far: [-210, 60], bow: -80, weight: -1, up: 8 }],
  [0.54, { near: [320, -60], far: [-160, 200], bow: 80, weight: 1 }],
  [0.7, { near: [220, 210], bow: 60, weight: 1 }],
];
const striking: Course = repeated(
  0.1,
  0.9,
  4,
  { near: [210, -170], bow: -16, weight: -0.6, blow: -0.6 },
  { near: [250, 150], bow: 64, weight: 1, blow: 1 },
);
const FACE: Gesture = { near: [84, -72], far: [-30, 90] };
const crying: Course = [
  ...repeated(0.2, 0.86, 4, { ...FACE, bow: 30, up: -22 }, { ...FACE, bow: 54, up: -34 }),
  [1, { bow: 30, up: -26 }],
];
const sneezing: Course = [
  [0.34, { near: [120, -60], bow: -80, up: 44, tilt: -6 }],
  [0.42, { near: [84, -72], bow: 170, crouch: 50, up: -40 }],
  [0.6, { near: [84, -72], bow: 60, up: -20 }],
];
const STOOPING: Gesture = { near: [230, 330], bow: 190, crouch: 190, up: -40, blow: 1.7 };
const pickingUp: Course = [
  [0, STOOPING],
  [0.2, STOOPING],
  [0.5, {}],
];
const puttingDown: Course = [
  [0.34, {}],
  [0.6, STOOPING],
  [1, STOOPING],
];
const catching: Course = [
  [0, { blow: -4 }],
  [0.4, {}],
  [0.46, { crouch: 40 }],
];
const dropping: Course = [
  [0.3, {}],
  [0.42, { blow: 2.2 }],
  [1, { blow: 2.2 }],
];
const sliding: Course = repeated(
  0,
  1,
  3,
  { ...both([230, 120]), crouch: 170, bow: 50, tilt: 3 },
  { ...both([250, 60]), crouch: 190, bow: 70, tilt: -3 },
);
const bowing: Course = [[0.4, { ...BELLY, bow: 200, up: -40 }]];
const raising: Course = [
  [0, HANGING],
  ...repeated(0.34, 1, 3, { ...both([160, -300]), bow: -20, up: 20 }, { ...both([206, -170]), crouch: 36 }),
];
const standingUp: Course = [
  [0, { near: [196, 210], crouch: 200, bow: 60 }],
  [0.7, { ...HANGING, rise: 1 }],
];
const sittingDown: Course = [
  [0.2, { ...HANGING, up: -10 }],
  [0.8, { rise: 0 }],
];
const leaving: Course = [
  [0.36, { weight: -1, turn: 20 }],
  [1, { leaving: 1, turn: 90 }],
];
const cowering: Course = [
  [0.16, { bow: -30, up: 10 }],
  ...repeated(0.3, 1, 5, { bow: -44, crouch: 9, tilt: 3 }, { bow: -36, crouch: 4, tilt: -3 }),
];
const screaming: Course = cowering.map(([at, one]) => [at, { ...one, ...both([210, -90]) }]);
const SPOKEN = new Set([arguing, talking]);
const ROWS: readonly (readonly [verbs: RegExp, course: Course, told?: RegExp])[] = [
  [
    /^(?:leave|walk|go|storm|run|stride|march|rush)$/,
    leaving,
    // A woman who leaves a note on the table stays.
    /\b(?:away|off|leav\w+(?! (?:[\w-]+ ){1,4}(?:for|on|under)\b)|(?:walk|storm)\w* out)\b/i,
  ],
  [/^(?:stand|get|jump|leap|rise|spring)$/, standingUp, / up$|\bris(?:es?|ing)\b/i],
  [/^(?:sit|settle|slump|sink|flop)$/, sittingDown, /\bdown\b/i],
  [/^(?:wave|greet|say|bid|call)$/, waving, /\b(?:wav|greet|goodbye|farewell|bye|hello)/i],
  [/^(?:scream|panic)$/, screaming],
  [/^(?:cower|tremble|shiver)$/, cowering],
  [/^(?:argue|quarrel|bicker|squabble|shout|yell|scold|rage|rant|complain|protest|accuse|threaten)$/, arguing],
  [/^(?:talk|speak|say|tell|explain|discuss|chat|gossip|negotiate|ask|answer|reply|beg|joke|debate|preach)$/, talking],
  [/^(?:clap|applaud)$/, clapping],
  [/^(?:laugh|giggle|chuckle|cackle)$/, laughing],
  [/^(?:cheer|celebrate|rejoice|triumph)$/, raising],
  [/^(?:point|gesture)$/, pointing],
  [/^(?:raise|lift|throw|stretch|spread)$/, raising, /\b(?:arms?|hands?|fists?)\b/i],
  [/^(?:throw|toss|hurl|fling|chuck)$/, throwing],
  [/^(?:hammer|strike|hit|pound|chop|beat|swing|slash|stab|bash|whack|forge|fight|duel|attack)$/, striking],
  [/^(?:cry|weep|sob|mourn)$/, crying],
  [/^(?:sneeze|cough)$/, sneezing],
  [/^(?:pick|lift)$/, pickingUp, /\bup\b/i],
  [/^(?:put|set|place|lay)$/, puttingDown, /\bdown\b|\bon the (?:floor|ground)\b/i],
  [/^drop$/, dropping],
  [/^slide$/, sliding],
  [/^catch$/, catching, /\b(?:ball|frisbee|bouquet|keys?|apple|coin|snowball)\b/i],
  [/^(?:bow|curtsy|curtsey)$/, bowing],
];

/** What people do if the text names no action. Their hands stay where they are; each person shifts at another moment. */
const CALM: readonly Course[] = [
  [
    [0.24, { weight: 0.8, turn: 24, tilt: 5, up: 8 }],
    [0.44, { weight: 0.8, turn: 24, tilt: 3 }],
    [0.7, { weight: -0.6, turn: -26, tilt: -4, bow: 10 }],
  ],
  [
    [0.18, { turn: -26, tilt: -5, up: 12 }],
    [0.5, { weight: -1, turn: -20, tilt: 3, bow: 12 }],
    [0.78, { weight: -0.6, turn: 24, tilt: -4, up: 8 }],
  ],
  [
    [0.36, { weight: 1, bow: 14, tilt: 6, up: -14 }],
    [0.6, { weight: 0.6, turn: 26, tilt: -3, up: 10 }],
    [0.8, { weight: -0.4, turn: 20, tilt: -5 }],
  ],
];
const grieving: Course = [
  [0.36, { bow: 34, up: -34, tilt: 5 }],
  [0.7, { bow: 26, up: -26, tilt: -4 }],
  [1, { bow: 32, up: -32 }],
];
const MOODS: readonly (readonly [words: RegExp, course: Course, feel: Feeling])[] = [
  [/\b(?:scared|afraid|frightened|terrified|fear\w*|horrified|panic\w*|scream\w*)\b/i, cowering, 'fear'],
  [
    /\b(?:sad\w*|sorrow|crying|funeral|mourn\w*|lonely|lost|tired|melanchol\w*|grie\w+|heartbroken|miss(?:es|ing))\b/i,
    grieving,
    'sorrow',
  ],
];
const findMood = (text: string) => MOODS.find(([words]) => words.test(text));
const TO_VIEWER = /\b(?:at|into|to|towards|behind) (?:the (?:camera|viewer)|us|me)\b/i;
/** Share of the video for which the eyes are shut. */
const BLINK = 0.034;

/** With less `room`, people reach and bend less far, so that they don't touch each other. */
function gestureAt(course: Course, at: number, room: number): PersonMovement {
  const i = course.findIndex(([time]) => time > at);
  const [till, to] = course.at(i)!;
  const [from, before] = i > 0 ? course[i - 1]! : [0, {}];
  const even = i < 0 ? 1 : (at - from) / (till - from);
  const part = easeInOut(even);
  const numbers = NUMBERS.map(name => [
    name,
    interpolateNumbers(before[name] ?? 0, to[name] ?? 0, name === 'leaving' ? even : part),
  ]);
  const within = ([x, y]: Point): Point => {
    if (y <= -70 || room === 1) return [x, y];
    // Closer to the body, a hand before the shoulders would cover the face.
    return [x * room, Math.abs(x * room) < 150 ? Math.max(y, 80) : y];
  };
  const spot = (one?: Point) => one && within(one);
  const hand = (side: 'far' | 'near') => ({ from: spot(before[side]), to: spot(to[side]), part });
  // A thing in the hand is raised with the gesture.
  const blow = interpolateNumbers(before.blow ?? 0, to.blow ?? 0, part);
  const thing = blow
    ? { y: 190 * blow, x: 60 * blow, turn: 50 * blow }
    : { y: -90 * ((before.near ? 1 - part : 0) + (to.near ? part : 0)) };
  const { bow, ...rest }: PersonMovement = Object.fromEntries(numbers);
  const isWithHands = course.some(([, { far, near }]) => far || near);
  const { turn = 0, leaving } = rest;
  const gaze = turn && !leaving ? ([turn / 30, 0] as const) : undefined;
  return {
    ...rest,
    bow: bow! * room,
    ...(gaze && { gaze }),
    ...(isWithHands && { hands: [hand('far'), hand('near')], thing }),
  };
}

/** A person who has stood up stands in the next gestures, too, and a person who sits down later stands before. */
function joinCourses(courses: readonly Course[]): Course {
  const begun = courses.find(one => one === standingUp || one === sittingDown) === sittingDown ? 1 : 0;
  let rise = begun;
  const steps = courses.flatMap((course, i) =>
    [...course, [1, {}] as const].map(([at, one]): Course[0] => {
      rise = one.rise ?? rise;
      return [(i + at) / courses.length, { rise, ...one }];
    }),
  );
  // Only the first course determines how the person begins.
  return [[0, { rise: begun }], ...steps.filter(([at], i) => !i || at > steps[i - 1]![0])];
}

const courseOf = ({ verb, told, particle = '', isNot }: ParsedEvent) =>
  isNot
    ? undefined
    : ROWS.find(([verbs, , more]) => verbs.test(verb) && (!more || more.test(`${told} ${particle}`)))?.[1];

export const isShownByGesture = ({ named }: ParsedText, event: ParsedEvent) =>
  named[event.by[0] ?? -1]?.kind === 'person' &&
  !event.what.length &&
  !event.where.length &&
  courseOf(event) !== undefined;

/** Returns the gestures of each person in a picture; `isAsked` if the text names an action that they show. */
export function planGestures(
  text: string,
  { named, events }: ParsedText,
  people: readonly { she?: boolean; mouth?: string }[],
) {
  const isPerson = ({ kind, noun }: NamedEntity) => kind === 'person' && !/^(?:audience|crowd)$/.test(noun);
  const doersOf = ({ by }: ParsedEvent) => by.map(id => named[id]!).filter(isPerson);
  const doers = [...new Set(events.flatMap(doersOf))];
  const isCouple = ({ noun }: NamedEntity) => /^(?:couple|pair)$/.test(noun);
  const single = doers.filter(one => one.count === 1 && !isCouple(one));
  const all = people.map((_, i) => i);
  const placeOf = (one: NamedEntity) => {
    const alike = all.filter(i => !one.sex || Boolean(people[i]!.she) === (one.sex === 'she'));
    const able = alike.length ? alike : all;
    // In "two brothers argue, one leaves", the brother who leaves stands at the edge.
    const isOfGroup = doers.some(other => other.noun === one.noun && !single.includes(other));
    const rank = single.filter(({ sex }) => !one.sex || sex === one.sex).indexOf(one);
    return able.at((isOfGroup ? -1 - rank : rank) % able.length)!;
  };
  const taken = new Set([...single.map(placeOf), ...(doers.some(isCouple) ? [0, 1] : [])]);
  const isMeant = (one: NamedEntity, i: number) => {
    if (single.includes(one)) return placeOf(one) === i;
    const isAmongThem = single.some(({ noun }) => noun === one.noun) && !/\b(?:others|rest)\b/i.test(one.told);
    // In "the couple kisses, guests clap", the couple doesn't clap.
    return isCouple(one) || isAmongThem || /^(?:they|both|all)\b/i.test(one.told) || !taken.has(i);
  };
  const room = [1, 0.8][people.length - 1] ?? 0.55;
  const isDoing = (event: ParsedEvent, i: number) => doersOf(event).some(one => isMeant(one, i));
  const speakers = people.flatMap((_, i) =>
    events.some(event => SPOKEN.has(courseOf(event)!) && isDoing(event, i)) ? i : [],
  );
  const planned = people.map((_, i) =>
    events.flatMap(event => {
      const course = isDoing(event, i) ? courseOf(event) : undefined;
      if (!course) return [];
      // Two people side by side don't both throw up their arms.
      if (course === screaming && i % 2 && isDoing(event, i - 1)) return [cowering];
      if (speakers.length < 2 || !SPOKEN.has(course)) return [course];
      // Two people talk in turn, and the others listen.
      const listening = CALM[i % CALM.length]!;
      const turns = [
        [course, listening],
        [listening, course],
      ];
      return turns[speakers.indexOf(i)] ?? [];
    }),
  );
  const actor = planned.findIndex(own => own.length);
  return people.map(({ mouth = '' }, i) => {
    const own = planned[i]!;
    const [, mood, feel] = (!own.length && (findMood(mouth) ?? findMood(text))) || [];
    const course = joinCourses(own.length ? own : [mood ?? CALM[(i + text.length) % CALM.length]!]);
    // People who do the same don't move at the same time.
    const delay = 0.05 * (i % 5);
    const watched = actor < 0 || actor === i ? (i ? i - 1 : 1) : actor;
    const isWatching = !own.includes(leaving) && !TO_VIEWER.test(text);
    const at = (part: number): PersonMovement => {
      const begun = Math.max(0, part - delay);
      return {
        ...gestureAt(course, begun, room),
        ...(isWatching && { watched }),
        ...(feel && /^(?:happy|$)/.test(mouth) && { feel }),
        ...((part + 0.17 * i + 0.1) % 0.46 < BLINK && { mien: { open: 0.05 } }),
      };
    };
    return { isAsked: own.length > 0, at };
  });
}
