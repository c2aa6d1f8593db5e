/** Progress of each movement that a picture supports, from 0 to 1, by name; `seconds` is the elapsed time. */
export type MovementProgress = Readonly<Record<string, number>>;

/**
 * Marks a part of a picture as movable in videos. `names` are the words with which users mention it; "hero" means that
 * pronouns such as "he" and "it" also refer to it.
 */
export const markMovablePart = (
  names: string,
  drawing: string,
  {
    other,
    does = {},
    keeps = {},
  }: {
    /**
     * Second drawing of the part: a part named "lid" shows it when the eyes open, and one named "away" when it enters
     * the picture.
     */
    other?: string;
    /**
     * Actions that run once, with the verbs that start them: `{ rear: 'rear rise' }` sets `now.rear`. A verb in the
     * prompt may have an ending, such as "rears".
     */
    does?: Readonly<Record<string, string>>;
    /**
     * Actions that repeat, with the verbs that start them: `{ shut: 'blink wink' }`. Animated pictures always perform
     * the first one.
     */
    keeps?: Readonly<Record<string, string>>;
  } = {},
) => {
  const able = [...abilities('+', does), ...abilities('~', keeps)];
  return `<!--is ${[names, ...able].join(' ')}-->${bare(drawing)}<!--or${other ?? ''}--><!--/is-->`;
};

const bare = (drawing: string) => drawing.replaceAll(/<!--is [^<>]*-->|<!--or.*?--><!--\/is-->/gs, '');

const abilities = (sign: string, all: Readonly<Record<string, string>>) =>
  Object.entries(all).map(([so, said]) => `${sign}${so}:${said.replaceAll(' ', ',')}`);

const NAMED = /<!--is ([^<>]*)-->(.*?)<!--or(.*?)--><!--\/is-->/gs;

export interface MovablePartAction {
  so: string;
  said: readonly string[];
  isPassing: boolean;
}

export interface MovablePart {
  names: readonly string[];
  able?: readonly MovablePartAction[];
  isWithin?: boolean;
}

interface Part extends MovablePart {
  drawing: string;
  other?: string;
  /** Point around which the part turns, if it is not the middle. It is written as "@560,306" among the part's names. */
  pin?: readonly [number, number];
  /** The part looks to the left. This is written as "@left" among the part's names. */
  isLeft?: boolean;
}

const partOf = (told: string, drawing: string, other: string): Part => {
  const [, x, y] = /@(-?\d+),(-?\d+)/.exec(told) ?? [];
  const able = [...told.matchAll(/([+~])(\w+):(\S+)/g)].map(([, sign, so = '', said = '']) => ({
    so,
    said: said.split(','),
    isPassing: sign === '~',
  }));
  return {
    names: told.split(' ').filter(name => /^\w/.test(name)),
    drawing,
    ...(able.length && { able }),
    ...(!drawing && !other && { isWithin: true }),
    ...(other && { other }),
    ...(told.includes('@left') && { isLeft: true }),
    ...(x && { pin: [Number(x), Number(y)] as const }),
  };
};

export const findMovableParts = (picture: string): Part[] =>
  [...picture.matchAll(NAMED)].map(([, said = '', drawing = '', other = '']) => partOf(said, drawing, other));

export function redrawMovableParts(picture: string, as: (part: Part, i: number) => string) {
  let i = 0;
  return picture.replace(NAMED, (_, said: string, drawing: string, other: string) =>
    as(partOf(said, drawing, other), i++),
  );
}
