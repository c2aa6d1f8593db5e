/*
 * Draws actions for a man and a child and checks that something else in the picture is close to
 * their hands. The canvas records each shape as markup, the figure is recognized by its hands, and
 * the remaining shapes are rendered around each hand to look for ink.
 */
import { Resvg } from '@resvg/resvg-js';
import type { ThingName } from '../../../art/things/drawings';
import { OutlineCanvas } from '../looking/outlineCanvas';
import { read } from '../reading';
import { createGroupPerformingAct } from './acting';
import { type ActDefinition, type ActName, actDefinitions } from './acts';
import { actionProps } from './props';
import type { ActionProp } from './tools';

/** In thousandths of a grown person's height. */
const MAX_HAND_DISTANCE = 50;

class Sheet extends OutlineCanvas {
  readonly drawings: string[] = [];

  override shape(text: string) {
    this.drawings.push(text);
    return super.shape(text);
  }
}

/**
 * Both patterns depend on the exact markup of a figure. If its groups are nested differently, no
 * hands are found and the test reports that nobody is there.
 */
const HAND = /translate\((\S+) (\S+)\) rotate\([^)]+\) scale\([^)]+\)"><(?:path|g fill)/g;
const STAND = /^<g transform="translate\((\S+) (\S+)\) scale\((\S+) (\S+)\)"><g transform="translate\(0 (-?[\d.]+)\)">/;

function handsOf(drawing: string) {
  if (!STAND.test(drawing)) return [];
  const hands = [...drawing.matchAll(HAND)].map(([, x, y]) => [Number(x), Number(y)] as const);
  // Converts from the figure's units to those of the canvas. With a stand at (300, 900), a scale
  // of 0.5 and a lift of -20, a hand at (100, -400) ends up at (350, 690).
  const [, x, y, wide, high, lift] = STAND.exec(drawing)!.map(Number);
  return hands.map(([a, b]) => [x! + a * wide!, y! + (b + lift!) * high!] as const);
}

function isThere(drawings: string[], [x, y]: readonly [number, number], reach: number) {
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="${x - 400} ${y - 400} 800 800">${drawings.join('')}</svg>`;
  const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
  return pixels.some((value, i) => {
    // There are four bytes per pixel, the last being opacity. A pixel covers 5 units and the hand
    // is in the middle, so a reach of 25 allows 5 pixels.
    const [across, down] = [((i >> 2) % 160) - 80, Math.floor((i >> 2) / 160) - 80];
    return i % 4 === 3 && value > 40 && Math.hypot(across, down) * 5 <= reach;
  });
}

const [man, child] = ['a bald man', 'a little boy'].map(who => ({ ...read(who).people[0]!, machine: true })) as [
  never,
  never,
];
const SCALE = 0.5;
const lit = { key: '#FFFFFF', shadow: '#101010' };

const GIVEN: Partial<Record<ActName, ThingName>> = {
  feed: 'duck',
  feedTall: 'horse',
  feedSeated: 'dove',
  pet: 'dog',
  stoop: 'cradle',
  petSeated: 'dog',
  mendLarge: 'motorcycle',
  repair: 'radio',
  concoct: 'potion',
  open: 'treasure',
  push: 'cart',
  strum: 'harp',
  haul: 'net',
  build: 'sandcastle',
  smash: 'vase',
  topple: 'vase',
  toppleShelf: 'vase',
};
const handled = (Object.entries(actDefinitions) as [ActName, ActDefinition][]).filter(
  ([, { to, prop, isAlways }]) =>
    (to?.hand && !to.isTied && !isAlways) ||
    (prop && (actionProps[prop] as ActionProp).hands && !(actionProps[prop] as ActionProp).held),
);

test('people touch the object of their action', () => {
  const misses = handled.flatMap(([name, { to, prop }]) =>
    [man, child].flatMap((face, i) => {
      const canvas = new Sheet(1.3);
      createGroupPerformingAct([face], { name, things: GIVEN[name] ? [{ name: GIVEN[name] }] : [] }).draw(
        canvas,
        0.5,
        1,
        SCALE,
        lit,
      );
      const figure = canvas.drawings.find(one => handsOf(one).length > 0);
      if (!figure) return `${name}: nobody is there`;
      const others = canvas.drawings.filter(one => one !== figure);
      const own = prop && (actionProps[prop] as ActionProp).hands;
      // Empty places among the hands of a prop don't count. Without such a list, one hand has to
      // touch unless the act sets its third value.
      const count = own ? own.filter(Boolean).length : to?.hand?.[2] ? 2 : 1;
      const there = handsOf(figure).filter(hand => isThere(others, hand, MAX_HAND_DISTANCE * SCALE)).length;
      return there < count ? `${name} ${i ? 'child' : 'man'}: ${there} of ${count}` : [];
    }),
  );
  expect(misses).toEqual([]);
});
