/** Progress of each movement that a picture supports, from 0 to 1, by name; `seconds` is the elapsed time. */
export type MovementProgress = Readonly<Record<string, number>>;

/**
 * Marks a part of a picture as movable in videos, under the words that users have for it. The word "hero" makes it the
 * target of "he", "she" and "it". A part within another part can't move on its own; it only performs its own actions.
 */
export const markMovablePart = (
  names: string,
  drawing: string,
  {
    other,
    does = {},
    keeps = {},
  }: {
    /** Alternative drawing: a part named "lid" opens its eyes with it, and one named "away" enters the picture. */
    other?: string;
    /**
     * Actions that run once: `{ rear: 'rear rise' }` sets `now.rear`. Words match by prefix and must contain the whole
     * verb.
     */
    does?: Readonly<Record<string, string>>;
    /** Actions that repeat: `{ shut: 'blink wink' }`. The first one also runs unasked in animated pictures. */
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

export interface PartAction {
  so: string;
  said: readonly string[];
  isPassing: boolean;
}

export interface Movable {
  names: readonly string[];
  able?: readonly PartAction[];
  isWithin?: boolean;
}

interface Part extends Movable {
  drawing: string;
  other?: string;
  /** Fixed point of the part, if it is not the middle: "@560,306" among its names. */
  pin?: readonly [number, number];
  /** The part looks to the left: "@left" among its names. */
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

/** Redraws each movable part through a callback, in drawing order. */
export function redrawMovableParts(picture: string, as: (part: Part, i: number) => string) {
  let i = 0;
  return picture.replace(NAMED, (_, said: string, drawing: string, other: string) =>
    as(partOf(said, drawing, other), i++),
  );
}
