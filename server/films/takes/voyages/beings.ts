/*
 * Moves the bodies named by a turn through the water, one frame at a time: leaping beside the
 * boat, rising next to it, or swimming behind it. Each play works out places from the part of the
 * turn that has passed and from the clock, and writes them into the bodies. Splashes, rings and
 * tentacles are added to deck.over as text, so their order is the order of painting. Leaping is
 * left to arcs, and people in the water to floats.
 */
import { light, shade } from '../../../../art/lib/colour';
import { soft, within } from '../../easing';
import { line, mix } from '../kit';
import type { Body, Deck } from './bodies';
import { arcs, floats, type Play, react, those } from './overboard';
import { rings, splash } from './water';

/** What comes out of the water, and what goes down in it. */

/** Beside a boat one wants to see what it is, however small or huge it is by itself. */
export const sized = ({ one }: Body, least: number, most: number) =>
  Math.min(most / Math.max(one.wide, one.tall), Math.max(1, least / Math.max(one.wide, one.tall)));

/** One after the other, again and again. */
export const leap: Play = (deck, turn, part) => {
  const all = those(deck, turn.by);
  const { half, voyage } = deck;
  const isLarge = /^(?:ferry|galleon)$/.test(voyage.craft);
  const seconds = (turn.till - turn.from) * deck.scene.seconds;
  // Four at most; the others named by the turn are left as they are.
  const few = all.slice(0, 4);
  for (const [i, body] of few.entries()) {
    // Between 300 and 900 a body keeps its size. One of 100 is made three times as large, and one
    // of 2000 shrinks to 0.45.
    body.scale = sized(body, 300, 900);
    // Next to each other one is up as the other is down.
    const own = ((part * seconds) / 1.5 + 0.2 + i * 0.5 + (i > 1 ? 0.22 : 0)) % 1;
    // Counted from the middle of the row: four get -1.5, -0.5, 0.5 and 1.5, and a single one gets
    // 0.
    const nth = i - (few.length - 1) / 2;
    const at = voyage.craft === 'none' ? nth * 330 : isLarge ? half * 0.55 + nth * 330 : half + 240 + nth * 250;
    // A lone body leaps once in the whole turn. Several go round every 1.5 seconds, and start at
    // 0.2, 0.7, 0.42 and 0.92 of their round; the extra 0.22 keeps the third and fourth from
    // moving exactly with the first two.
    arcs(deck, body, few.length === 1 ? within(part, 0.1, 0.86) : own, at, 1, isLarge ? 190 : 250);
  }
  // Looked up after the loop, when arcs has dealt with each of them. If nobody is in the air, eyes
  // go to a fixed point above the end of the boat.
  const [one] = all.filter(({ stance }) => stance === 'air');
  react(deck, turn.by, one ? [one.x, one.y - 100] : [half, -200], 'cheer', part);
  // This follows react, so that raised arms win over whatever pose is there. Full hands stay down,
  // and the id in the clock keeps people from waving in step.
  for (const body of deck.bodies.values())
    if (body.one.isPerson && body.at === 'aboard' && part > 0.2 && body.stance === 'stand' && !body.hands)
      body.pose = { ...body.pose, arms: cheering(deck.now + body.id) };
};
export const cheering = (now: number) => {
  const shake = 14 * Math.sin(now * 11);
  return [
    [156 + shake * 0.5, 164 + shake],
    [-156 + shake * 0.5, -164 + shake],
  ] as const;
};

/** Up it comes, water running off it, and everybody turns round. */
export const rise: Play = (deck, turn, part) => {
  const { half, now, tone, voyage } = deck;
  const all = those(deck, turn.by);
  for (const [i, body] of all.entries()) {
    const up = soft(part, 0.06, 0.5);
    // People keep their size, as those aboard are there to compare them with.
    body.scale = body.one.isPerson ? 1 : sized(body, 620, 1150);
    const tall = body.one.tall * body.scale;
    const wide = body.one.wide * body.scale;
    const x = voyage.craft === 'none' ? i * 260 : half + Math.min(300, wide * 0.3) + i * 220;
    if (body.one.isPerson) floats(deck, body, x, up, turn.face ?? 'smirk', false);
    else {
      [body.at, body.stance, body.isBusy, body.flip] = ['water', 'swim', true, voyage.craft !== 'none'];
      body.x = x;
      // Down is positive: something 1000 tall starts at 1150 and ends at 240, give or take 10 for
      // the swell.
      body.y = mix(tall * 1.15, tall * 0.24, up) + 10 * Math.sin(now * 1.7);
      body.turn = 3 * Math.sin(now * 1.3);
    }
    // Added before the splash, so that the water lies over the arms.
    if (/octopus/.test(body.one.name)) deck.over += tentacles(deck, x, up, body.one.thing?.colour);
    deck.over +=
      splash(x, Math.min(420, wide * 0.5), within(part, 0.04, 0.5), tone) +
      rings(x, Math.min(460, wide * 0.5), now, tone);
    react(deck, turn.by, [x, -tall * 0.5], turn.face === 'glad' ? 'surprise' : 'scream', part);
  }
  // Outside the loop, so several beasts rock the boat no harder than one. The rocking fades from
  // about 3.3 to 1.6 by the end.
  if (part > 0.3) deck.tilt -= 4 * Math.sin(now * 5) * (1 - part * 0.6);
};

/** Longer than a mast, on both sides of whatever is there. */
function tentacles({ half, now }: Deck, x: number, up: number, coat = '#8E3F5E') {
  return [
    [-half * 0.86, 560, 0.2],
    [half * 0.3, 430, 0.9],
    [x + 330, 470, 0.5],
  ]
    .map(([at = 0, high = 0, ahead = 0], i) => {
      const side = i === 2 ? -1 : 1;
      const bend = side * (150 + 34 * Math.sin(now * 1.6 + ahead * 6));
      // Each arm is rooted at 200, and its top grows from 0 to its full height as the body comes
      // up.
      const top = -high * up;
      const d = `M${at} 200C${at - bend * 0.5} ${top * 0.4} ${at - bend * 0.3} ${top} ${at + bend * 0.5} ${top}C${at + bend * 1.1} ${top} ${at + bend * 1.2} ${top * 0.62} ${at + bend * 0.7} ${top * 0.6}`;
      // One path three times: the wider dark stroke leaves an edge of 7 on either side of the
      // coat, and the dashes run along the middle.
      return (
        line(d, shade(coat, 0.25), 78) + line(d, coat, 64) + line(d, light(coat, 0.4), 15, { strokeDasharray: '1 32' })
      );
    })
    .join('');
}

const LURKS = /^(?:shark|crocodile|alligator|octopus\w*|whale|hippo|submarine|flat-.*|turtle|seal)$/;
/** Round and round, with no more than their back above the water. */
export const swim: Play = (deck, turn, part) => {
  const { half, now, tone, voyage } = deck;
  for (const [i, body] of those(deck, turn.by).entries()) {
    if (body.at !== 'water') continue;
    body.isBusy = true;
    body.scale = sized(body, 420, 820);
    const tall = body.one.tall * body.scale;
    // Fish come up now and then, and what is dangerous follows.
    if (!LURKS.test(body.one.name) && !body.one.isPerson) {
      // The round is 1.5 long instead of 1, which takes 2.55 on the clock. Neighbours go opposite
      // ways, in three lanes 150 apart.
      arcs(deck, body, (now / 1.7 + i * 0.4) % 1.5, half + 170 + (i % 3) * 150, i % 2 ? -1 : 1);
      continue;
    }
    // Measured to the middle of the body, hence half its width. With a half of 500 and a body 600
    // wide this is -860; it swims from -1120 to -820, and its front end stops 20 short of the
    // boat. Each further one is 260 behind.
    const near = voyage.craft === 'none' ? 0 : -half - 60 - (body.one.wide * body.scale) / 2;
    const x = mix(near - 260, near + 40, soft(part, 0, 1)) - i * 260;
    if (body.one.isPerson) floats(deck, body, x, 1, turn.face, false);
    else {
      body.stance = 'swim';
      body.x = x;
      body.y = tall * 0.62 + 8 * Math.sin(now * 2 + i);
      deck.over += rings(x, body.one.wide * body.scale * 0.4, now, tone);
    }
  }
};
