import { group } from '../../../../art/lib/svg';
import type { MienName } from '../../people/miens';
import { disc, done, fill, line, many, mix, type Point, place, shine, times } from '../kit';
import { type Acting, isAlive, looksAt, type Play, turnsTo } from './acting';
import { type Being, tallOf, wideOf } from './being';

/** What comes all at once, and how everybody who is there takes it: a cauldron that explodes, a phone that rings at night. */

/** Hands fly up beside the head. */
const STARTLED: NonNullable<Being['pose']['arms']> = [
  [58, 150],
  [-58, -150],
];

/** Whoever isn't asleep and does nothing else looks there, with a start or without one. */
export function startles(acting: Acting, at: Being, from = 0.2, face: MienName = 'shocked', much = 1) {
  const { beings, by, part } = acting;
  const on = done(part, from, from + 0.08);
  if (on <= 0) return;
  for (const one of beings) {
    if (!one.one.isPerson || !one.isThere || one.isStaged || by.includes(one) || one === at) continue;
    if (one.stance === 'lie' || one.one.mount || one.pose.face === 'asleep') continue;
    looksAt(acting, one, at, on);
    const calms = 1 - done(part, 0.75, 1) * 0.6;
    one.pose = {
      ...one.pose,
      face,
      lean: -9 * on * much * calms,
      ...(much > 0.5 && !beings.some(each => each.heldBy === one.id && each.isThere) && { arms: blended(on * calms) }),
    };
    // A start lifts them off the ground for a moment.
    const hop = done(part, from, from + 0.05) * (1 - done(part, from + 0.05, from + 0.16));
    if (one.stance === 'stand' && !one.on) one.y -= 26 * hop * much * one.one.high;
  }
}
const blended = (part: number): NonNullable<Being['pose']['arms']> => [
  [mix(14, STARTLED[0][0], part), mix(6, STARTLED[0][1], part)],
  [mix(-14, STARTLED[1][0], part), mix(-6, STARTLED[1][1], part)],
];

const TONES: readonly (readonly [RegExp, readonly [string, string]])[] = [
  [/cauldron|potion|witch|slime|magic/, ['#7BE05A', '#3E8A4A']],
  [/cake|cream|custard|pudding|milk|flour/, ['#FFF6EA', '#F4C6D4']],
  [/water|sink|pipe|faucet|\btap\b|toilet|bathtub|hydrant/, ['#D4F0FF', '#62B2E0']],
  [/paint|colou?r/, ['#F2B63A', '#4AA6D8']],
  [/popcorn/, ['#FFF6D8', '#F6E0A0']],
];
const tonesOf = (told: string): readonly [string, string] =>
  TONES.find(([word]) => word.test(told))?.[1] ?? ['#6A6470', '#3E3A46'];
/** These stay when what is in them blows up. */
const VESSEL =
  /^(?:cauldron|oven|fridge|washer|computer|television|laptop|machine|toaster|pot|pan|bathtub|toilet|sink|fireplace|chest|car)$/;

/** Before that it only shakes. */
const AT = 0.26;

/** A flash, a cloud, and whatever was in it. */
function blast([x, y]: Point, size: number, part: number, [light, dark]: readonly [string, string]): string {
  const own = done(part, AT, 1);
  const out = done(part, AT, AT + 0.22);
  // One cloud, and not many rings: it is lighter where it is turned to the flash.
  const cloud = (tone: string, r: number, up: number) =>
    many(20, 5, ({ between }) => {
      const [a, far] = [between(-Math.PI, 0.2), between(0.15, 1) * 300 * size * out ** 0.5];
      return disc(
        x + Math.cos(a) * far * 1.2,
        y + Math.sin(a) * far - (110 * own + up) * size,
        between(60, 118) * r * size * (0.4 + 0.6 * out),
        tone,
      );
    });
  const smoke = group({ opacity: 0.95 * (1 - done(part, 0.55, 1) * 0.75) }, cloud(dark, 1, 0) + cloud(light, 0.62, 22));
  const bits = many(34, 8, ({ between }, i) => {
    const [a, speed] = [between(-2.9, -0.24), between(360, 920) * size];
    const t = own * 1.3;
    const down = Math.min(10, y + Math.sin(a) * speed * t + 900 * t * t);
    const tone = i % 2 ? light : '#FFD25A';
    return disc(x + Math.cos(a) * speed * t, down, between(5, 15) * size, tone, undefined, { opacity: 0.95 });
  });
  const wide = size * (0.7 + 0.5 * done(part, AT, AT + 0.1));
  const corners = times(16, i => {
    const [a, r] = [(i / 16) * 6.283, (i % 2 ? 150 : 340) * wide];
    return `${i ? 'L' : 'M'}${(x + Math.cos(a) * r).toFixed(1)} ${(y + Math.sin(a) * r).toFixed(1)}`;
  });
  return smoke + bits + fill(`${corners}Z`, '#FFF1B0', { opacity: flashAt(part) });
}
const flashAt = (part: number) => 1 - done(part, AT, AT + 0.16);

/** It shakes, flashes, and throws smoke and whatever was in it over everybody near. */
export const exploding: Play = acting => {
  const { by, to, what, part, seconds, beat } = acting;
  const thing = [...to, ...(what ? [what] : []), ...by].find(one => !one.one.isPerson) ?? by[0];
  if (!thing) return;
  const [x, foot] = acting.drawn().footOf(thing.id);
  const y = foot - tallOf(thing) * 0.8;
  if (part < AT) {
    thing.turn = 4 * done(part, 0.03, AT) * Math.sin(seconds * 46);
    thing.glow = done(part, 0.05, AT) * 0.8;
    return;
  }
  thing.glow = 0;
  // Its two halves are left of it.
  if (!VESSEL.test(thing.one.name)) [thing.split, thing.heldBy] = [done(part, AT, AT + 0.12), undefined];
  const size = Math.min(1.5, Math.max(0.75, Math.max(tallOf(thing), wideOf(thing)) / 240));
  const tones = tonesOf(`${beat.told ?? ''} ${thing.one.noun} ${thing.one.name}`);
  const flash = flashAt(part);
  acting.adds(blast([x, y], size, part, tones), flash > 0 ? shine(x, y, 1300, '#FFE7A0', 0.9 * flash) : '');
  // Whoever stood over it has it all in the face.
  const near = acting.beings.filter(
    one => one.one.isPerson && one.isThere && Math.abs(one.x - x) < 330 + wideOf(thing) / 2,
  );
  for (const one of near) {
    one.soot = { tone: tones[1], part: done(part, AT + 0.04, AT + 0.14) };
    turnsTo(one, thing);
  }
  startles({ ...acting, by: [] }, thing, AT);
};

const RINGING = /phone|alarm|bell|clock|intercom|pager|walkietalkie|siren|button|radio/;
/** One sees that it rings: it jumps, and rings of sound go out from it. */
export const ringing = (one: Being) => RINGING.test(one.one.name) || RINGING.test(one.one.noun);
export const rings: Play = acting => {
  const { by, part, seconds } = acting;
  // Two rings and a pause.
  const isOn = part > 0.02 && part < 0.99 && seconds % 1.5 < 1.05;
  for (const one of by) {
    one.turn = isOn ? 9 * Math.sin(seconds * 52) : 0;
    const { seen, footOf } = acting.drawn();
    const [x, foot] = one.heldBy === undefined ? footOf(one.id) : seen(one.heldBy).near;
    const y = foot - (one.heldBy === undefined ? tallOf(one) * 0.6 : 0);
    const r = Math.max(60, Math.max(tallOf(one), wideOf(one)) * 0.7);
    if (isOn) acting.adds(waves([x, y], r, seconds), shine(x, y, r * 3.2, '#FFE2A0', 0.5));
    startles(acting, one, 0.12, 'surprise', 0.3);
  }
};

/** Sound, on both sides of it. */
const waves = ([x, y]: Point, r: number, seconds: number) =>
  times(3, i => {
    const out = (seconds * 1.5 + i / 3) % 1;
    const wave = line(`M${r} ${-r * 0.62}Q${r * 1.45} 0 ${r} ${r * 0.62}`, '#FFE9A8', 10, {
      opacity: 0.95 * (1 - out),
    });
    const scale = 0.8 + 0.8 * out;
    return place(wave, { x, y, scale, flip: true }) + place(wave, { x, y, scale });
  });

/** Whether somebody comes out from behind it, and all at once. */
const OUT = /\b(?:jump|leap|pop|spring|burst|hop|shoot|rise|come|emerge|appear|pounce|dart|rush|storm)\w*\b/;
const COVERS =
  /^(?:sofa|armchair|chair|bench|bed|desk|table|bar|counter|piano|chest|barrel|crate|fence|bush|car|bathtub|coffin|cake|weddingcake|gift|tombstone|rock|snowman|stonewall)$/;
export function coverFor({ ties, beings, beat }: Acting, one: Being): Being | undefined {
  const tie = ties.find(({ one: id, how }) => id === one.id && how === 'behind');
  return tie && OUT.test(beat.told ?? '') ? beings[tie.at] : undefined;
}

/** Up from behind it they come, with their arms in the air; whoever waited for nothing gets the start of their life. */
export function jumpsOut(acting: Acting, one: Being, cover: Being) {
  const { by, part, seconds } = acting;
  const nth = by.indexOf(one);
  const late = 0.18 + 0.025 * (nth % 3);
  const up = done(part, late, late + 0.1);
  const tall = tallOf(one);
  const room = Math.max(wideOf(cover) * 0.92, by.length * 105);
  const along = by.length > 1 ? (nth / (by.length - 1) - 0.5) * (room - 90) : 0;
  const isLow = COVERS.test(cover.one.name) || tallOf(cover) < tall * 0.75;
  one.isThere = true;
  one.near = cover.near - 0.3 + nth * 0.01;
  const lift = 90 * Math.sin(Math.PI * done(part, late, late + 0.24));
  if (isLow) {
    one.x = cover.x + along;
    // Nobody sees them until then, and their legs never.
    const low = Math.max(tall * 1.04 - tallOf(cover) * 0.8, 0);
    one.y = cover.y + mix(tall * 1.04 - low * 0.1, Math.min(30, low), up) - lift;
    one.cut = cover.y;
    if (up <= 0) one.isThere = false;
  } else {
    const side = cover.x > 0 ? -1 : 1;
    one.x = cover.x + side * mix(0, wideOf(cover) / 2 + 90 + nth * 110, up);
    one.y -= lift;
    one.isThere = up > 0;
    if (up > 0.5) one.near = cover.near + 0.5;
  }
  const other = acting.beings.find(each => isAlive(each) && each.isThere && !by.includes(each));
  if (other) turnsTo(one, other);
  else one.flip = false;
  if (one.one.isPerson) {
    const shake = 10 * Math.sin(seconds * 13 + nth * 2);
    one.pose = {
      ...one.pose,
      face: 'cheer',
      arms: [
        [150 + shake, 164 + shake],
        [-150 + shake, -164 + shake],
      ],
    };
  }
  if (nth === 0) startles(acting, cover, late + 0.04);
}
