/**
 * A part of a picture that can move in a film, under the words that people have for it; the picture itself doesn't change.
 * `other` is how it also can look: what is called "lid" opens its eyes then, and what is "away" comes into the picture.
 */
export const named = (names: string, drawing: string, { other }: { other?: string } = {}) =>
  `<!--is ${names}-->${drawing}<!--or${other ?? ''}--><!--/is-->`;

const NAMED = /<!--is ([^<>]*)-->(.*?)<!--or(.*?)--><!--\/is-->/gs;

export interface Part {
  names: readonly string[];
  drawing: string;
  /** How it also looks: eyes that are open. */
  other?: string;
  /** Where it is fastened, if not in its middle: "@560,306" among its names. */
  pin?: readonly [number, number];
  /** It goes to the left: "@left" among its names. */
  isLeft?: boolean;
}

const partOf = (said: string, drawing: string, other: string): Part => {
  const [, x, y] = /@(-?\d+),(-?\d+)/.exec(said) ?? [];
  return {
    names: said.split(' ').filter(name => /^\w/.test(name)),
    drawing,
    ...(other && { other }),
    ...(said.includes('@left') && { isLeft: true }),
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
