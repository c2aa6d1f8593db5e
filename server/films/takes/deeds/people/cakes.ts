/*
 * Plays the blowing out of candles in two settings: guests around a cake on a table, or one person
 * before a single light. In both, breathe rises first and out follows, and those two values steer
 * the faces, the leaning flames, the smoke and the dimming of the room. The table height is
 * derived from where the first person's head ends up, so people are posed before the rest is laid
 * out. Drawing order then puts the table over the bodies and the light over the table.
 */
import type { ThingName } from '../../../../../art/things/drawn';
import { disc, flame, many, mix, place, rect, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import type { Deeds } from '..';

/** Over a cake, with all their breath: everybody who has been told of, and as many candles. */

const COLOURS = ['#5AC8F0', '#FFE05A', '#F07AB0', '#8AD06A', '#FFFFFF', '#F0904A'];
const [APART, AROUND] = [26, 165];

const isCandle = ({ name }: Player) => /^candle/.test(name);

function wishing(scene: Scene): Shown {
  const { by, others, to, from, time } = scene;
  const guests = by.slice(0, 4);
  const [one] = guests as [Player];
  // The first guest sets the scale for table and camera; an animal in that place counts as 0.9.
  const size = one.isPerson ? one.high : 0.9;
  const [breathe, out] = [from(0.15, 0.4), from(0.46, 0.58)];
  const face = out > 0.9 ? 'cheer' : breathe > 0.3 ? 'kiss' : 'glad';
  const lips = out > 0.9 ? undefined : { lips: breathe > 0.3 ? ('round' as const) : ('smile' as const) };
  const people = guests.map((each, i) => {
    const x = (i - (guests.length - 1) / 2) * AROUND;
    // An animal has its head over the cake, and all the rest of it beside that.
    if (!each.isPerson) {
      // An animal is posed twice: once only to learn where its head comes out at this scale, then
      // again shifted so that the head lands at x - 90, whatever the length of its body.
      const scale = Math.min(1, 560 / each.tall, 900 / each.wide);
      const { head } = each.act({ scale });
      return each.act({ x: x - 90 - head[0], scale, turn: 5 * breathe * (1 - out) });
    }
    // Guests to the right are mirrored to face the cake. One guest alone is at x 0 and stays
    // unflipped.
    const isRight = x > 10;
    return each.act({
      x,
      // Of children of many sizes all look over the table.
      y: (each.high - size) * 300,
      flip: isRight,
      pose: { lean: (guests.length > 1 ? 9 : 5) * breathe, nod: 12 * breathe, face, miming: lips, gaze: 0.5 },
    });
  });
  const head = people[0]!.head;
  const there = [...to, ...others, ...scene.players];
  // Whatever the candles are on, and a cake where nobody says so.
  const board = scene.players.find(
    (each, id) =>
      !each.isPerson && !isCandle(each) && scene.players.some(other => isCandle(other) && other.part.on === id),
  );
  // The thing that a candle stands on comes first, even if it is no cake; then anything named cake
  // among targets, others and players; then a plain cake made up here.
  const cake = (board ?? there.find(({ name }) => name === 'cake'))?.thing ?? { name: 'cake' as ThingName };
  // No candle among the players means 7 rather than none, and more than 9 are cut to 9.
  const count = Math.min(9, scene.players.filter(isCandle).length || 7);
  // Head positions are negative upwards, so adding moves the table down from the face. For an
  // animal it never goes higher than -330.
  const y = one.isPerson ? head[1] + 335 * size : Math.max(head[1] + 190, -330);
  const top = y - 118;
  // Keeps the row within the cake: 5 candles stand 26 apart, but 9 stand 150 / 9, about 16.7,
  // apart. The offset centres the row on 0.
  const at = (i: number) => (i - (count - 1) / 2) * Math.min(APART, 150 / count);
  return {
    drawing:
      people.map(({ drawing }) => drawing).join('') +
      rect(-900, y - 6, 1800, 900, '#F4ECE0') +
      place(propOf({ ...cake, less: ['candles'] }, 170), { y: y + 30 }) +
      times(count, i => rect(at(i) - 4, top - 46, 9, 50, COLOURS[i % COLOURS.length]!, 3)) +
      times(count, i =>
        out < 1
          ? place(flame(time, i / count), { x: at(i), y: top - 44, scale: 0.15 * (1 - out), turn: 46 * breathe })
          : '',
      ) +
      shine(0, top - 50, 300 * (1 - out), '#FFC45A', 0.6) +
      many(18, 4, ({ between }, i) => {
        // Each puff loops on its own offset, rising, growing and fading. The opacity is also
        // multiplied by out, so the smoke is invisible while the candles still burn.
        const up = (time * 2.6 + i / 18) % 1;
        return disc(at(i % count) + between(-4, 4), top - 50 - 150 * up, 4 + 14 * up, '#E8ECF4', undefined, {
          opacity: 0.7 * out * (1 - up),
        });
      }),
    over: rect(-1600, -1600, 3200, 3200, '#0A0818', 0, {
      opacity: mix(0.08, 0.24, out) + (/\blights\b/i.test(scene.beat.told ?? '') ? 0.6 * from(0.76, 0.8) : 0),
    }),
    view: { x: 0, y: y - 205, zoom: (guests.length > 2 ? 1.45 : 1.8) / Math.max(0.65, size) },
    isNear: true,
    isAlone: true,
  };
}

/** One light by itself, and a face behind it that is dark then. */
function blowing(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const one = by[0]!;
  const k = one.high;
  const light = to.find(each => !each.isPerson)!;
  // Posed without options merely to read the head height; the surface and the light are placed
  // from it.
  const { head } = one.act();
  const [breathe, out] = [from(0.15, 0.4), from(0.48, 0.58)];
  const y = head[1] + 300 * k;
  const [x, high] = [96 * k, 170];
  // The flame's height on the prop differs by kind: not quite halfway up a lantern, near the top
  // of anything else.
  const wick = y - high * (light.name === 'lantern' ? 0.45 : 0.92);
  const face = scene.mood ?? (out > 0.9 ? 'calm' : 'thinking');
  // The prop is drawn less its own flame, because a separate one has to lean with the breath and
  // shrink away. The glow falls as the dark overlay deepens from 0.16 to 0.66.
  return {
    drawing:
      one.draw({
        x: -50 * k,
        pose: {
          lean: 9 * breathe * (1 - out),
          nod: 10 * breathe * (1 - out),
          gaze: 0.7,
          face,
          miming: breathe > 0.3 && out < 0.9 ? { lips: 'round' } : undefined,
        },
      }) +
      rect(-900, y - 6, 1800, 900, '#7A5238') +
      rect(-900, y - 6, 1800, 9, '#9A6E4C') +
      place(propOf({ ...light.thing!, less: ['flame'] }, high), { x, y: y + 20 }) +
      (out < 1 ? place(flame(time), { x, y: wick + 12, scale: 0.26 * (1 - out), turn: 52 * breathe }) : '') +
      many(12, 4, ({ between }, i) => {
        const up = (time * 2.2 + i / 12) % 1;
        return disc(x + between(-5, 5) + 20 * up, wick - 190 * up, 5 + 17 * up, '#D8DCE8', undefined, {
          opacity: 0.7 * out * (1 - up),
        });
      }),
    glow: shine(x, wick, 420 * (1 - out), '#FFC45A', 0.8),
    over: rect(-1600, -1600, 3200, 3200, '#0A0818', 0, { opacity: mix(0.16, 0.66, out) }),
    view: { x: 20, y: y - 190, zoom: 1.9 / Math.max(0.65, k) },
    isNear: true,
    isAlone: true,
  };
}

const PARTY = /\b(?:birthday|cake|cupcake|muffin|candles)\b/;
export const cakes: Deeds = {
  snuff: [
    {
      // Candles must not be the ones acting, and an animal may act if it has a thing to draw and
      // no look. With a cake as first target no words are checked; otherwise both blowing and a
      // party word must be told.
      when: ({ by, to, beat }) =>
        by.length > 0 &&
        by.every(({ isPerson, look, thing }) => isPerson || (!look && thing !== undefined)) &&
        !by.some(isCandle) &&
        (to[0]?.name === 'cake' || (/\bbl[eo]w/.test(beat.told ?? '') && PARTY.test(beat.told ?? ''))),
      play: wishing,
    },
    {
      when: ({ by, to, beat }) =>
        by[0]?.isPerson === true &&
        /\bbl[eo]w/.test(beat.told ?? '') &&
        to.some(one => isCandle(one) || one.name === 'lantern' || one.name === 'litmatch'),
      play: blowing,
    },
  ],
};
