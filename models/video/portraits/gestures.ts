import type { Point } from '../../../art/bodies/pose';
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
  ...repeated(0.14, 0.44, 2, { near: [210, -60], bow: 8 }, { near: [260, 50], bow: 30, weight: 1, tilt: 5 }),
  [0.58, { ...both([180, -130]), bow: -30, weight: -1, tilt: -6, up: 12 }],
  [0.8, { ...both([220, 80]), bow: 14, tilt: 5 }],
];
const clapping: Course = repeated(
  0.1,
  0.9,
  5,
  { near: [66, 96], far: [-44, 110], up: 4 },
  { near: [200, 40], far: [-150, 60], up: -4 },
);
const BELLY: Gesture = { near: [30, 260], far: [-40, 250] };
const laughing: Course = repeated(
  0.12,
  0.88,
  3,
  { ...BELLY, bow: -70, up: 36, tilt: -6 },
  { ...BELLY, bow: 90, crouch: 40, up: -24 },
);
const pointing: Course = repeated(
  0.4,
  1,
  2,
  { near: [310, -20], bow: 28, weight: 1 },
  { near: [284, 20], bow: 10, weight: 0.6 },
);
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
const SPOKEN = new Set([arguing, talking]);
const ROWS: readonly (readonly [verbs: RegExp, course: Course, told?: RegExp])[] = [
  [/^(?:leave|walk|go|storm|run|stride|march|rush)$/, leaving, /\b(?:away|off|leav\w+|(?:walk|storm)\w* out)\b/i],
  [/^(?:stand|get|jump|leap|rise|spring)$/, standingUp, / up$|\bris(?:es?|ing)\b/i],
  [/^(?:sit|settle|slump|sink|flop)$/, sittingDown, /\bdown\b/i],
  [/^(?:wave|greet|say|bid|call)$/, waving, /\b(?:wav|greet|goodbye|farewell|bye|hello)/i],
  [/^(?:argue|quarrel|bicker|squabble|shout|yell|scold|rage|rant|scream|complain|protest|accuse|threaten)$/, arguing],
  [/^(?:talk|speak|say|tell|explain|discuss|chat|gossip|negotiate|ask|answer|reply|beg|joke|debate|preach)$/, talking],
  [/^(?:clap|applaud)$/, clapping],
  [/^(?:laugh|giggle|chuckle|cackle)$/, laughing],
  [/^(?:cheer|celebrate|rejoice|triumph)$/, raising],
  [/^(?:point|gesture)$/, pointing],
  [/^(?:raise|lift|throw|stretch|spread)$/, raising, /\b(?:arms?|hands?|fists?)\b/i],
  [/^(?:throw|toss|hurl|fling|chuck)$/, throwing],
  [/^(?:hammer|strike|hit|pound|chop|beat|swing|slash|stab|bash|whack|forge|fight|duel|attack)$/, striking],
  [/^(?:cry|weep|sob|mourn)$/, crying],
  [/^(?:bow|curtsy|curtsey)$/, bowing],
];

const thinking: Course = [
  [0.3, { near: [76, -24], far: [50, 150], weight: 1, bow: 10, tilt: -5 }],
  [0.6, { near: [76, -24], far: [50, 150], weight: -0.8, tilt: 7, up: 10 }],
  [0.76, { near: [220, 60], weight: -1, bow: 10, tilt: -4 }],
];
const lookingAround: Course = [
  [0.24, { far: [-74, 290], weight: -1, bow: -10, tilt: -9, up: 8 }],
  [0.46, { weight: 1, bow: 14, turn: 60, up: 8 }],
  [0.7, { near: [104, -130], weight: 1, bow: 26, turn: 60, up: 10 }],
];
const waiting: Course = [
  ...repeated(0.2, 0.36, 1, { near: [84, 70], far: [-20, 190], weight: 1, bow: 20, up: -28 }, { ...BELLY, up: -30 }),
  [0.54, { weight: -1, turn: 60, up: 8 }],
  ...repeated(0.7, 0.86, 1, { ...both([80, 280]), weight: -1, bow: -14, tilt: -7, up: 16 }, { ...BELLY, weight: 1 }),
];
const grieving: Course = repeated(
  0.3,
  0.6,
  1,
  { ...FACE, weight: -0.6, bow: 30, up: -26, tilt: 5 },
  { ...FACE, bow: 30, tilt: -3 },
);
/** What people do if the text names no action; each person in a picture does something else. */
const IDLE = [thinking, lookingAround, waiting];
const MOODS: readonly (readonly [RegExp, Course])[] = [
  [/\b(?:wait(?:s|ing)?|bored|impatient\w*|checks? (?:the time|h\w+ watch))\b/i, waiting],
  [/\b(?:look|peer|star|gaz|watch|search)(?:s|es|ing) (?:around|out|over|for|at the|into|across)\b/i, lookingAround],
  [/\b(?:sad\w*|lonely|alone|lost|tired|melanchol\w*|grie\w+|heartbroken|miss(?:es|ing))\b/i, grieving],
];

/** With less `room`, people reach and bend less far, so that they don't touch each other. */
function gestureAt(course: Course, at: number, room: number, she?: boolean): PersonMovement {
  const i = course.findIndex(([time]) => time > at);
  const [till, to] = course.at(i)!;
  const [from, before] = i > 0 ? course[i - 1]! : [0, {}];
  const even = i < 0 ? 1 : (at - from) / (till - from);
  const part = easeInOut(even);
  const numbers = NUMBERS.map(name => {
    // Long hair looks different from the side.
    const isStill = name === 'turn' && she && !to.leaving;
    return [name, isStill ? 0 : interpolateNumbers(before[name] ?? 0, to[name] ?? 0, name === 'leaving' ? even : part)];
  });
  const within = (spot?: Point): Point | undefined => spot && [spot[0] * (spot[1] > -70 ? room : 1), spot[1]];
  const hand = (side: 'far' | 'near') => ({ from: within(before[side]), to: within(to[side]), part });
  // A thing in the hand is raised with the gesture.
  const blow = interpolateNumbers(before.blow ?? 0, to.blow ?? 0, part);
  const thing = blow
    ? { y: 190 * blow, x: 60 * blow, turn: 50 * blow }
    : { y: -90 * ((before.near ? 1 - part : 0) + (to.near ? part : 0)) };
  const { bow, ...rest }: PersonMovement = Object.fromEntries(numbers);
  return { ...rest, bow: bow! * room, hands: [hand('far'), hand('near')], thing };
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

/** Returns the gestures of each person in a picture; `isAsked` if the text names an action that they show. */
export function planGestures(text: string, { named, events }: ParsedText, people: readonly { she?: boolean }[]) {
  const isPerson = ({ kind, noun }: NamedEntity) => kind === 'person' && !/^(?:audience|crowd)$/.test(noun);
  const doersOf = ({ by }: ParsedEvent) => by.map(id => named[id]!).filter(isPerson);
  const doers = [...new Set(events.flatMap(doersOf))];
  const single = doers.filter(({ count }) => count === 1);
  const isMeant = (one: NamedEntity, i: number) => {
    // In "the couple kisses, guests clap", the picture doesn't show the guests.
    if (one.count !== 1) return single.length < people.length || /^(?:they|both|all)\b/i.test(one.told);
    const all = people.map((_, k) => k);
    const alike = all.filter(k => !one.sex || Boolean(people[k]!.she) === (one.sex === 'she'));
    const able = alike.length ? alike : all;
    // In "two brothers argue, one leaves", the brother who leaves stands at the edge.
    const rank = single.length < doers.length ? -1 - single.indexOf(one) : single.indexOf(one);
    return able.at(rank % able.length) === i;
  };
  const courseOf = ({ verb, told, particle = '', isNot }: ParsedEvent) =>
    isNot
      ? undefined
      : ROWS.find(([verbs, , more]) => verbs.test(verb) && (!more || more.test(`${told} ${particle}`)))?.[1];
  const isTalk = people.length > 1 && events.some(event => SPOKEN.has(courseOf(event)!));
  const mood = MOODS.find(([words]) => words.test(text))?.[1];
  const room = [1, 0.8][people.length - 1] ?? 0.55;
  return people.map(({ she }, i) => {
    const own = events.flatMap(event => {
      const course = doersOf(event).some(one => isMeant(one, i)) ? courseOf(event) : undefined;
      if (!course) return [];
      return !isTalk || !SPOKEN.has(course) ? [course] : i % 2 ? [thinking, course] : [course, thinking];
    });
    const idle = isTalk ? thinking : (i === 0 && mood) || IDLE[(i + text.length) % IDLE.length]!;
    const course = joinCourses(own.length ? own : [idle]);
    // People who do the same don't move at the same time.
    const at = (part: number) => gestureAt(course, Math.max(0, part - 0.05 * (i % 3)), room, she);
    return { isAsked: own.length > 0, at };
  });
}
