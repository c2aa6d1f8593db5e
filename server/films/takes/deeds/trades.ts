import type { Thing, ThingName } from '../../../../art/things/drawn';
import { disc, many } from '../kit';
import type { Player, Scene } from '../stage';

/** What somebody works at: by their tool, or by what they do with their bare hands. */

export const thing = (name: string) => ({ name: name as ThingName }) satisfies Thing;
/** What nobody names, because there is no other way. */
export const MEANT: readonly (readonly [RegExp, string])[] = [
  [/\b(?:carv|whittl|slic|chop|cut|peel)\w*/, 'knife'],
  [/\b(?:sew|stitch|embroider)\w*/, 'needle'],
  [/\b(?:saw)(?:s|ing)\b/, 'saw'],
];
export const toolOf = ({ beat, what }: Scene) =>
  (beat.tool === 'knitting' && /\b(?:sew|stitch|darn)/.test(beat.told ?? '') ? 'needle' : beat.tool) ??
  what?.name ??
  MEANT.find(([told]) => told.test(beat.told ?? ''))?.[1] ??
  '';
/** What they work at: of several things, those that are told of with it. */
export const objectsOf = ({ to, by, others, beat }: Scene) => {
  const given = to.filter(one => !by.includes(one));
  const told = beat.told ?? '';
  return given.length ? given : others.filter(one => !one.isPerson && told.includes(one.noun)).reverse();
};
export const isDoer = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);
export const using = (names: RegExp) => (scene: Scene) => isDoer(scene) && names.test(toolOf(scene));
export const telling = (words: RegExp) => (scene: Scene) => isDoer(scene) && words.test(scene.beat.told ?? '');

/** There and back, again and again, in seconds. */
export const beating = ({ time, seconds }: Scene, each: number, ahead = 0) =>
  Math.sin(((time * seconds) / each + ahead) * 2 * Math.PI);

export const dust = (x: number, y: number, { time, seconds }: Scene, tone = '#E4D8C4') =>
  many(14, 9, ({ between }, i) => {
    const at = (time * seconds * 0.9 + i / 14) % 1;
    return disc(x + between(-30, 60) + 110 * at, y - between(20, 90) * at, 6 + 20 * at, tone, undefined, {
      opacity: 0.6 * (1 - at),
    });
  });

/** Several do the same beside each other. */
export const each = (scene: Scene, draw: (one: Player, x: number, i: number) => string) => {
  const all = scene.by.slice(0, 3);
  return all.map((one, i) => draw(one, (i - (all.length - 1) / 2) * 330, i)).join('');
};
