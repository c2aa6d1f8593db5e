/** How far a picture has come in what it can do by itself, from 0 to 1, by names of its own; `seconds` have gone by. */
export type Now = Readonly<Record<string, number>>;

/**
 * A part of a picture that can move in a film, under the words that people have for it; the picture itself doesn't change.
 * Whoever is called "hero", too, is meant by "he", "she" or "it". What is drawn within another part has no drawing of its own, and
 * does only what it is able to.
 */
export const named = (
  names: string,
  drawing: string,
  {
    other,
    does = {},
    keeps = {},
  }: {
    /** How it also can look: what is called "lid" opens its eyes then, and what is "away" comes into the picture. */
    other?: string;
    /**
     * What is drawn anew as far as it is done: `{ rear: 'rear rise' }` for `now.rear`.
     * Words are beginnings of what people say of it, and nothing less than a verb.
     */
    does?: Readonly<Record<string, string>>;
    /** The same, there and back, over and over: `{ shut: 'blink wink' }`. The first it also does by itself, in a picture that is alive. */
    keeps?: Readonly<Record<string, string>>;
  } = {},
) => {
  const able = [...abilities('+', does), ...abilities('~', keeps)];
  return `<!--is ${[names, ...able].join(' ')}-->${bare(drawing)}<!--or${other ?? ''}--><!--/is-->`;
};

/** What belongs to a part has no name of its own. */
const bare = (drawing: string) => drawing.replaceAll(/<!--is [^<>]*-->|<!--or.*?--><!--\/is-->/gs, '');

const abilities = (sign: string, all: Readonly<Record<string, string>>) =>
  Object.entries(all).map(([so, said]) => `${sign}${so}:${said.replaceAll(' ', ',')}`);

const NAMED = /<!--is ([^<>]*)-->(.*?)<!--or(.*?)--><!--\/is-->/gs;

/** What the picture draws anew for it. */
export interface Ability {
  so: string;
  said: readonly string[];
  isPassing: boolean;
}

/** What one has to know of a part to have it move. */
export interface Movable {
  names: readonly string[];
  able?: readonly Ability[];
  /** It is drawn within another part. */
  isWithin?: boolean;
}

interface Part extends Movable {
  drawing: string;
  /** How it also looks: eyes that are open. */
  other?: string;
  /** Where it is fastened, if not in its middle: "@560,306" among its names. */
  pin?: readonly [number, number];
  /** It goes to the left: "@left" among its names. */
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

export const partsIn = (picture: string): Part[] =>
  [...picture.matchAll(NAMED)].map(([, said = '', drawing = '', other = '']) => partOf(said, drawing, other));

/** The picture with each of its parts as somebody says, in the order in which they are drawn. */
export function withParts(picture: string, as: (part: Part, i: number) => string) {
  let i = 0;
  return picture.replace(NAMED, (_, said: string, drawing: string, other: string) =>
    as(partOf(said, drawing, other), i++),
  );
}
