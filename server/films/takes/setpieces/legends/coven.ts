import { table } from '../../../../../kit/table';
import { held } from '../../holding';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, playerOf } from '../../stage';
import { sat } from '../beasts/sitter';
import { extra, loveHeart, seenAs } from '../kit';
import { named } from '../props';
import { type Brew, RIM } from './pot';

/** Who else is at a cauldron, what they think of it, and who hands one the salt. */

const ARGUES = /\b(?:argu\w*|quarrel\w*|disagree\w*|shout\w*|discuss\w*|fight\w*|recipe)\b/i;
/** "Three witches": so many stand around it. */
export const sistersOf = (by: readonly Player[], told: string) =>
  /\b(?:three|3) (?:\w+ )?(?:witches|sisters|wizards|hags)\b/i.test(told)
    ? [by[1] ?? extra('an old witch in a green robe'), by[2] ?? extra('a young witch in a plum robe')]
    : by.slice(1, 3);

/** How each of them looks when it is their turn, the one who stirs first. */
export const tempered = (told: string, clock: number, nth: number) =>
  ARGUES.test(told) ? (Math.floor(clock * 1.15) % 3 === nth ? 'shout' : nth % 2 ? 'angry' : 'stern') : undefined;

export function sisters(all: readonly Player[], told: string, clock: number, x: number, k: number, tasted: number) {
  return all.map((one, i) => {
    const own = tempered(told, clock, i + 1);
    const isCalling = i === 1 && /\b(?:phone|texting|selfie|tiktok|whatsapp)\b/i.test(told);
    const salts = i === 0 && tasted > 0.6 && /\bsalt\w*\b/i.test(told);
    const at: Point = i ? [x + 262 * k, 24] : [x + 96 * k, -64];
    const shaker: Point = [x + 10, RIM * k - 176 + 14 * Math.sin(clock * 17)];
    const seen = one.act({
      x: at[0],
      y: at[1],
      flip: true,
      scale: (1.08 * 520) / one.tall,
      hands: isCalling
        ? [
            [at[0] - 78, -330],
            [at[0] - 62, -318],
          ]
        : salts
          ? [shaker, undefined]
          : undefined,
      holds: isCalling ? [held({ name: 'phone' }, { turn: -14, size: 1.2 }), undefined] : undefined,
      pose: {
        ...(own === 'shout' && postures.explain(clock)),
        face: own ?? (isCalling ? 'grin' : tasted > 0.6 ? (i ? 'laugh' : 'worry') : 'glad'),
        gaze: 0.7,
        nod: isCalling ? 20 : 5 * Math.sin(clock * 2 + i * 2),
        wind: 0.08,
        wave: clock + i,
      },
    });
    return {
      drawing:
        seen.drawing +
        (salts ? sprinkled(shaker, clock, k) : '') +
        (isCalling ? shine(at[0] - 60, -400, 110, '#BFE4FF', 0.5) : ''),
      isBehind: i === 0,
    };
  });
}

const salt = (tilt: number) =>
  place(named('salt shaker')?.draw({ y: 46, scale: 92 / 83, isAloft: true }) ?? '', { turn: tilt });
export function sprinkled([x, y]: Point, clock: number, k: number) {
  return (
    place(salt(160), { x, y }) +
    times(16, i => {
      const own = (clock * 1.5 + i / 16) % 1;
      return rect(x - 26 + ((i * 23) % 52), y + 44 + (RIM * k - y - 30) * own ** 1.4, 7, 7, '#FFFFFF', 2);
    })
  );
}

/** It comes out of the brew, and has just what was missing. */
export function helped(
  what: Player | undefined,
  [deep, light]: Brew,
  clock: number,
  x: number,
  k: number,
  from: (a: number, b: number) => number,
) {
  const [comes, takes, shakes] = [from(0.26, 0.42), from(0.54, 0.64), from(0.68, 0.74)];
  const rim = RIM * k;
  const top: Point = [x + 26 + 8 * Math.sin(clock * 2.4), rim + 190 - 390 * comes];
  const hers: Point = [x - 66, rim - 190 + shakes * 14 * Math.sin(clock * 17)];
  const given: Point = [top[0] - 34, top[1] - 40];
  const at: Point = [mix(given[0], hers[0], takes), mix(given[1], hers[1], takes)];
  const thumb = takes > 0.6 ? 1 : 0;
  const arm =
    fill(
      `M${x - 26} ${rim + 40}C${x - 20} ${rim - 60} ${top[0] - 36} ${top[1] + 120} ${top[0] - 24} ${top[1] + 20}H${top[0] + 30}C${top[0] + 40} ${top[1] + 120} ${x + 52} ${rim - 60} ${x + 60} ${rim + 40}Z`,
      light,
    ) +
    fill(
      `M${x + 26} ${rim + 40}C${x + 34} ${rim - 60} ${top[0] + 14} ${top[1] + 120} ${top[0] + 10} ${top[1] + 20}H${top[0] + 30}C${top[0] + 40} ${top[1] + 120} ${x + 52} ${rim - 60} ${x + 60} ${rim + 40}Z`,
      deep,
    ) +
    disc(top[0], top[1], 44, light, 40) +
    times(3, i => line(`M${top[0] - 34} ${top[1] - 16 + i * 17}h34`, deep, 6)) +
    (thumb
      ? line(`M${top[0] - 6} ${top[1] - 20}v-56`, light, 25)
      : line(`M${top[0] - 20} ${top[1] - 24}l-26 -14`, light, 24)) +
    times(4, i => {
      const own = (clock * 0.9 + i / 4) % 1;
      return disc(top[0] - 20 + i * 16, top[1] + 50 + 150 * own, 8, light, 12, { opacity: comes * (1 - own) });
    });
  const gift = what
    ? what.draw({ x: at[0], y: at[1] + 46, scale: seenAs(what, 90, 130), isAloft: true })
    : place(salt(160 * shakes), { x: at[0], y: at[1] });
  return {
    arm: comes > 0 ? arm : '',
    gift: comes > 0.5 ? (shakes > 0.5 && !what ? sprinkled(at, clock, k) : gift) : '',
    hand: takes > 0.05 ? at : undefined,
    comes,
    takes,
  };
}

/** Somebody small was faster: from the rim, and then their heart is full. */
export function lapping(one: Player, clock: number, x: number, k: number, from: (a: number, b: number) => number) {
  const [sips, loves] = [from(0.26, 0.34) * (1 - from(0.52, 0.58)), from(0.58, 0.66)];
  const at: Point = [x + 150 * k, RIM * k + 26];
  const lean = -26 * sips - 5 * sips * Math.sin(clock * 12) - 3 * loves * Math.sin(clock * 5);
  const hop = 34 * loves * Math.abs(Math.sin(clock * 5));
  return (
    (sat(one, {
      x: at[0],
      y: at[1] - hop,
      high: 250,
      clock,
      flip: true,
      lean,
      face: loves > 0.4 ? 'love' : sips > 0.3 ? 'kiss' : 'sly',
      eyes: [0.7, 0.5],
    }) ??
      one.draw({
        x: at[0],
        y: at[1] - hop,
        scale: seenAs(one, 190, 250),
        flip: true,
        turn: lean,
        isAloft: true,
        as: { gait: 'sit' },
      })) +
    times(7, i => {
      const own = (clock * 0.5 + i / 7) % 1;
      return loves > 0.2
        ? loveHeart(own, {
            x: at[0] + (i - 3) * 40 + 18 * Math.sin(clock * 2 + i),
            y: at[1] - 230 - 260 * own,
            scale: 1.7,
          })
        : '';
    })
  );
}

/** "And she turns green." */
const TURNS =
  /\b(?:she|he|they|witch|wizard|face|skin)\b(?: \w+)? (?:turns?|goes|becomes?|gets?|turning) (green|blue|red|purple|pink|yellow|orange)\b/i;
const SKINS = table<Partial<Record<string, string>>>({
  green: '#7CC25A',
  blue: '#6AA8E8',
  red: '#E8604E',
  purple: '#A87AD8',
  pink: '#FF9AC4',
  yellow: '#F2D24A',
  orange: '#F2A04A',
});
export const withoutTurn = (told: string) => told.replace(TURNS, () => '');
export function tinted(one: Player, told: string, part: number): Player {
  const tone = SKINS[TURNS.exec(told)?.[1]?.toLowerCase() ?? ''];
  const face = one.look?.described;
  return !tone || !face || part < 0.5
    ? one
    : playerOf({ ...one, look: { ...one.look!, described: { ...face, skin: tone } } });
}
