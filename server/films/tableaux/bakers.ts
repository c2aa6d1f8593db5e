/*
 * Paints short cartoon scenes in a bakery as strings of SVG, for a moment `time` that the scenes
 * read as a share of the clip from 0 to 1. A scene draws nothing but what its arguments give it
 * and keeps no state between frames, so one moment can be drawn without the one before. Pictures
 * are joined from back to front: what comes later in a string covers what comes earlier, and the
 * order of the parts matters as much as their places. The table at the end ties words in a prompt
 * to a cast and to the scene that draws them, and the scenes ask for that cast by role and by the
 * name of a look.
 */
import { place } from '../../../assets/src/lib/svg';
import { duckAt } from '../../../assets/src/world/people';
import type { Look } from '../../drawing/puppets';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** A dark lord has to work in a bakery. Nobody is afraid of him there, and the dough obeys. */

export const INK = { stroke: '#2A1820', strokeWidth: 6 };
const [CRUST, PALE, DOUGH] = ['#D08A42', '#EFC07A', '#F6E2BC'];

/**
 * Its underside lies on `y`, so callers pass the height of the shelf, tray or counter that it
 * rests on.
 */
export const loaf = (x: number, y: number, size = 1) =>
  place(
    fill('M-46 0Q-58 -40 -20 -46Q24 -56 48 -30Q58 -8 44 0Z', CRUST, { ...INK, strokeWidth: 4 }) +
      line('M-24 -38L-12 -18M-2 -42L10 -20M20 -38L30 -18', PALE, 7),
    { x, y, scale: size },
  );

/** Where the counter begins, and everybody behind it ends. */
export const COUNTER = 176;

/**
 * The bricks lie four to a row in three rows, the middle row pushed 40 to the right: `i` = 5 is
 * column 1 of row 1, so it starts at -190 + 100 + 40 = -50, 50. They come before the mouth, which
 * hides those in the middle. `open` dims only the glow; the flames burn the same whatever it is.
 */
const oven = (time: number, x: number, y: number, open = 1) =>
  place(
    fill('M-210 250V-90Q-200 -250 0 -256Q200 -250 210 -90V250Z', '#A8583E', INK) +
      times(12, i =>
        line(
          `M${-190 + (i % 4) * 100 + (Math.floor(i / 4) % 2) * 40} ${-60 + Math.floor(i / 4) * 110}h56`,
          '#8E4632',
          8,
        ),
      ) +
      fill('M-138 60V-50Q-130 -160 0 -164Q130 -160 138 -50V60Z', '#2E1018', INK) +
      shine(0, 0, 240, '#FF9A3A', 0.9 * open) +
      times(7, i => {
        // The third argument differs for the seven flames, so that they don't leap in step. The
        // odd ones are 20 taller and yellow, the even ones orange.
        const lick = 60 + 34 * sway(time, 6, i * 0.37) + 20 * (i % 2);
        // The feet run from -108 to 108, and a flame reaches 24 to either side, so the row ends at
        // 132, inside the mouth that is 138 wide on each side. The ledge is painted after them and
        // covers their flat lower edge.
        const fx = -108 + i * 36;
        return fill(
          `M${fx - 24} 58Q${fx - 20} ${58 - lick * 0.6} ${fx} ${58 - lick}Q${fx + 22} ${58 - lick * 0.5} ${fx + 24} 58Z`,
          i % 2 ? '#FFC24A' : '#F2742E',
        );
      }) +
      fill('M-160 60H160V84H-160Z', '#C87A56', INK),
    { x, y },
  );

/**
 * It has to come first in a scene, because its walls are opaque and would cover anything painted
 * before. The shelves hang at -230 and -80, with nine loaves from -800 to 32. Only the oven moves
 * with `time`, and `ovenAt` lets a scene shift it to where there is room.
 */
export const bakery = (time: number, ovenAt = 500) =>
  rect(-1200, -1200, 2400, 2400, '#F2CE9A') +
  rect(-1200, -20, 2400, 900, '#E2B27A') +
  shine(0, -330, 620, '#FFF0C8', 0.8) +
  times(
    2,
    row =>
      rect(-860, -230 + row * 150, 960, 18, '#8E5A34', 6) + times(9, i => loaf(-800 + i * 104, -230 + row * 150, 0.92)),
  ) +
  oven(time, ovenAt, -60);
/**
 * Put this after the lord and before whatever lies on top. With FEET at 540 and COUNTER at 176, it
 * is what hides the lowest 364 of him; painted earlier, it would leave his legs standing in front
 * of the wood.
 */
export const counter = () =>
  rect(-1200, COUNTER, 2400, 60, '#D89A5E') +
  rect(-1200, COUNTER + 56, 2400, 900, '#9A5E38') +
  times(13, i => line(`M${-1150 + i * 190} ${COUNTER + 70}V900`, '#7E4A2C', 7)) +
  line(`M-1200 ${COUNTER}H1200`, '#F4C48A', 8);

/**
 * One puff, whose age `part` runs from 0 to 1 and which is nothing at either end. The seed must
 * stay the same for as long as a puff lives, since it is what the scatter is drawn from; `kneads`
 * changes it only when a new puff starts.
 */
const flour = (part: number, x: number, y: number, seed = 3) =>
  part <= 0 || part >= 1
    ? ''
    : many(13, seed, ({ between }) => {
        // `way` is how far to the left or right a cloud drifts, and `up` how high. Height goes
        // with part * (1.4 - part), so it climbs until 0.7, where the highest stands 73.5 up, and
        // then sinks to 60 by the end.
        const [way, up] = [between(-1, 1), between(0.3, 1)];
        // Half its size at first and one and a half times at last, while the opacity falls from
        // 0.85 to 0, so it thins out instead of vanishing at once.
        const r = between(14, 40) * (0.5 + part);
        return disc(x + way * 190 * part, y - up * 150 * part * (1.4 - part), r, '#FFFDF6', r * 0.8, {
          opacity: 0.85 * (1 - part),
        });
      });

/** It rises as tall as a child, and can bow. */
function doughling(x: number, y: number, rise: number, bow: number) {
  // From 40 as a lump to 290 when fully risen.
  const high = 40 + 250 * rise;
  const joints = Array.from({ length: 11 }, (_, i) => i / 10);
  // A point on its spine, from the foot at 0 to the head at 1. The bend grows with `part`, so the
  // foot stays on 0, 0 and the head travels furthest. Risen and with a full bow, the bend at the
  // head is 1.35 radians, which puts it near -269, -94: far to the left, where the lord stands,
  // and low.
  const at = (part: number) => {
    const bend = bow * 1.35 * part ** 1.4;
    return [-Math.sin(bend) * high * part * 0.95, -Math.cos(bend * 0.92) * high * part] as const;
  };
  // Wide at the foot with 92, narrowest with about 52 near 0.8, and then 14 wider for the last two
  // joints, which makes a head. Flat dough has three quarters of that girth.
  const girth = (part: number) =>
    (92 - 40 * Math.sin(part * Math.PI * 0.62) + (part > 0.8 ? 14 : 0)) * (0.75 + 0.25 * rise);
  // Called twice: first the whole body in dark and 6 larger, then again in its own colour. If a
  // disc had an outline of its own, the lines would show inside the body where the discs overlap.
  const round = (colour: string, more: number) =>
    joints.map(part => disc(at(part)[0], at(part)[1], girth(part) + more, colour)).join('');
  const [hx, hy] = at(1);
  // There is no face until it is 177.5 high and no arm until 215, so a lump in a bowl is still
  // just dough. The face turns with the bow, or it would go on looking at us while the head goes
  // down.
  const face =
    rise > 0.55
      ? place(
          disc(-30, -8, 7, '#4A2A20') +
            disc(8, -8, 7, '#4A2A20') +
            line('M-26 16Q-11 28 6 16', '#4A2A20', 6) +
            disc(-44, 10, 9, '#F2A88A') +
            disc(24, 10, 9, '#F2A88A'),
          { x: hx, y: hy, turn: -bow * 62 },
        )
      : '';
  // The arm hangs on the spine at a little over half the height, so it follows the bow without any
  // reckoning of its own. The dark line is 40 wide and the light one 29, which leaves an outline
  // of 5.5 on either side.
  const [ax, ay] = at(0.56);
  const arm =
    rise > 0.7
      ? line(`M${ax + 34} ${ay - 8}Q${ax - 14} ${ay + 34} ${ax - 50} ${ay + 4}`, '#2A1820', 40) +
        line(`M${ax + 34} ${ay - 8}Q${ax - 14} ${ay + 34} ${ax - 50} ${ay + 4}`, '#FBEBCC', 29)
      : '';
  return place(round('#2A1820', 6) + round(DOUGH, 0) + arm + face, { x, y });
}

/**
 * The rim is at -74 and the bottom at 22, so whatever should rise out of it has to begin near the
 * rim and be painted before it.
 */
const bowl = (x: number, y: number) =>
  place(
    fill('M-140 -74H140Q130 10 66 22H-66Q-130 10 -140 -74Z', '#5E9AB8', INK) + line('M-124 -48H124', '#BFE0EE', 10),
    { x, y },
  );

/**
 * Casts him for a scene. A red, green or blue skin, demon or devil in the prompt changes his
 * colour, and otherwise he is purple. The `!` holds because the test before it has just found one
 * of the same three words. The keys of `looks` must be the names that the scene asks for: the type
 * takes any string and won't tell you of a missing one.
 */
export const lord = (told: string, looks: Readonly<Record<string, Look>>): Player => ({
  told: /\b(?:red|green|blue) (?:skin|demon|devil)\b/.test(told)
    ? `a ${/\b(red|green|blue)\b/.exec(told)![1]} demon in an apron`
    : 'a purple demon in an apron',
  size: 0.95,
  looks,
});
/** He has to wear what is there: an apron with ducks on it. */
export function served(stage: Stage, put: Parameters<Stage['player']>[1]) {
  // Takes the same placing as `stage.player`, and hands it on unchanged; these values are read
  // only to find where the ducks go.
  const { x, y, high, flip = false, turn = 0, look } = put;
  // Mirrors the ducks when he is flipped, and sets them 1.4 times as far from his middle in the
  // three looks named here.
  const side = (flip ? -1 : 1) * (/^(?:knead|furious|fetch)$/.test(look ?? '') ? 1.4 : 1);
  // Only a prompt that speaks of ducks gets them. They are measured in shares of his height, so
  // they keep their place when he grows or shrinks: at 800 they sit 532, 480 and 428 above his
  // feet. They come after him in the string, because they lie on the apron, and share his turn, so
  // that they lean with him.
  const ducks = /\bducks?\b/.test(stage.told)
    ? [0.665, 0.6, 0.535]
        .map((up, i) => duckAt(side * high * (i % 2 ? 0.022 : -0.014), -high * up, high / 2300))
        .join('')
    : '';
  return stage.player('lord', put) + (ducks && place(ducks, { x, y, turn }));
}
/** So tall is he behind the counter, and there are his feet. */
export const [TALL, FEET] = [800, 540];

/** The dough bows to him as to a king. */
function honoured(time: number, stage: Stage) {
  // The story runs on `part`, while the fire, the wobble and the camera run on `time`.
  const part = turned(time, stage);
  // It has finished rising at 0.42, before the bow begins at 0.5.
  const rise = done(part, 0.08, 0.42);
  // Bows until 0.7, then lifts its head once and bows again. The sine starts from 0 at 0.74,
  // reaches its top near 0.82, where `bow` is 0.84, and is back at 0 just before 0.9, so neither
  // end of that window makes a jump. Without the window the sine would come round again and it
  // would go on nodding.
  const bow =
    done(part, 0.5, 0.7) - 0.16 * Math.max(0, Math.sin((part - 0.74) * 20)) * (part > 0.74 && part < 0.9 ? 1 : 0);
  // Multiplied by `rise`, so dough that hasn't risen lies still.
  const wobble = 0.03 * sway(time, 5) * rise;
  // The dough starts at COUNTER - 62 = 114, and the rim of the bowl is at 200 - 74 * 1.15, about
  // 115. Painted after the dough, the bowl hides its foot, and it seems to come out from inside.
  // If you move or scale one of them, do the same to the other.
  return (
    seen(
      bakery(time, 620) +
        served(stage, {
          x: -390,
          y: FEET,
          high: TALL,
          look: part < 0.26 ? 'stand' : part < 0.66 ? 'shock' : 'shy',
        }) +
        counter() +
        place(doughling(0, 0, rise + wobble, bow), { x: 260, y: COUNTER - 62, scale: 1.15 }) +
        place(bowl(0, 0), { x: 260, y: COUNTER + 24, scale: 1.15 }),
      mix(1.02, 1.14, done(time, 0, 0.7)),
      0,
      -10,
    ) + edges(0.4)
  );
}

/** With both fists, as if it were a kingdom. */
function kneads(time: number, stage: Stage) {
  // Seven blows in a clip.
  const beat = time * 7;
  // He presses in the first half of a beat and lifts in the second, where it stays 0. `Math.max`
  // has to come before the power, since a negative number to the power of 0.7 is NaN and would
  // spoil the paths.
  const press = Math.max(0, Math.sin(beat * Math.PI * 2)) ** 0.7;
  // The age of the flour, shifted so that it is 0 a quarter into the beat, just when `press` is at
  // its greatest. The seed below takes the same 0.75, so it changes at the moment when this goes
  // back to 0: one blow, one puff, one pattern.
  const hit = (beat + 0.75) % 1;
  // The same `press` moves him 26 down and squashes the dough, from 150 by 62 to 184 by 42, which
  // keeps fists and dough together. The flour comes last, as it flies in front of both.
  return (
    seen(
      bakery(time, 560) +
        served(stage, {
          x: -90,
          y: 470 + 26 * press,
          high: TALL,
          look: /\b(?:angry|furious|rage|mad|hate\w*)\b/.test(stage.told) ? 'furious' : 'knead',
        }) +
        counter() +
        times(3, i => loaf(-640 + i * 112, COUNTER + 38, 1.15)) +
        place(
          disc(0, -44 + 14 * press, 150 + 34 * press, DOUGH, 62 - 20 * press, INK) +
            line(`M-60 ${-62 + 20 * press}Q-20 ${-40 + 22 * press} 20 ${-64 + 20 * press}`, '#DDBE8E', 8),
          { x: 120, y: COUNTER + 40 },
        ) +
        flour(hit, 110, COUNTER + 10, 1 + Math.floor(beat + 0.75)),
      1.08 + 0.05 * sway(time, 1),
      0,
      10,
    ) + edges(0.4)
  );
}

/** One small cake, and all of his attention. */
function ices(time: number, stage: Stage) {
  const { told } = stage;
  const part = turned(time, stage);
  // A cupcake anywhere in the prompt wins over a cake, and a prompt with neither gets a cupcake
  // too.
  const isCake = /\b(?:birthday|wedding|big|huge|layer) ?cake\b|\bcake\b/.test(told) && !/cupcake/.test(told);
  const iced = done(part, 0.06, 0.84);
  // The colour must stand right before icing or frosting. The lookahead leaves that second word
  // out of the match, so what remains is a plain colour name that SVG understands.
  const pink = /\b(?:blue|green|white|black|yellow|red|purple)\b(?= icing| frosting)/.exec(told)?.[0] ?? '#F48AB0';
  // The icing goes round 3.6 times.
  const rounds = 3.6 * iced;
  // One more blob is laid as the icing goes on, 16 to a round and 57 at the end, and there is one
  // from the start.
  const swirl = times(Math.max(1, Math.floor(rounds * 16)), i => {
    // Divided by the full number of blobs and not by those laid so far, so a blob stays where it
    // was put while others join it. For `i` = 28 it is 0.486: the ring has narrowed from 92 to
    // about 51, the blob from 30 to 24, and it lies some 51 higher than the first.
    const own = i / (3.6 * 16);
    const turn = i * 0.39;
    return disc(
      Math.cos(turn) * (92 - 84 * own),
      -116 - 104 * own + Math.sin(turn) * 15 * (1 - own),
      30 - 12 * own,
      pink,
      undefined,
      { stroke: '#C25C86', strokeWidth: 2.5 },
    );
  });
  const [own, turn] = [iced, rounds * Math.PI * 2];
  // The same spiral as the blobs, 20 higher, so that the nozzle hovers over the newest one. Change
  // the two formulas together, or he will squeeze icing out of thin air.
  const tip = [Math.cos(turn) * (92 - 84 * own), -136 - 104 * own + Math.sin(turn) * 15 * (1 - own)] as const;
  const bag = place(
    fill('M0 0L-14 -30Q-64 -80 -52 -132Q0 -160 52 -132Q64 -80 14 -30Z', '#FFF8EC', INK) +
      fill('M0 4L-15 -30H15Z', '#B8BCC8', INK) +
      line('M-40 -126Q0 -104 40 -126', '#DCCFB8', 8),
    {
      x: 130 + tip[0],
      y: COUNTER + 60 + tip[1],
      turn: -24,
    },
  );
  // The top of the cake is at -100 and that of the cupcake at -112, so the one swirl, which starts
  // around -116, fits either.
  const base = isCake
    ? fill('M-150 -100V0H150V-100Z', '#F8E0B8', INK) +
      fill('M-150 -64H150V-44H-150Z', '#E88AA0') +
      disc(0, -100, 150, '#FFF0D8', 24, INK)
    : fill('M-104 -112L-74 0H74L104 -112Z', '#8A5AB0', INK) +
      times(5, i => line(`M${-74 + i * 37} -104L${-56 + i * 28} -4`, '#6E4490', 8)) +
      disc(0, -112, 108, '#E8B878', 30, INK);
  // Icing ends at 0.84, and the bag stays until 0.9, when a cherry takes its place. The swirl ends
  // at COUNTER + 60 - 220 = 16, and the cherry, 20 in radius, has its middle at 4, so it sits in
  // the tip.
  return (
    seen(
      bakery(time, 620) +
        served(stage, {
          x: -190,
          y: FEET,
          high: TALL,
          look: part > 0.9 ? 'proud' : 'ice',
          turn: 3 + 1.5 * sway(time, 3),
        }) +
        counter() +
        times(3, i =>
          place(
            fill('M-52 -56L-38 0H38L52 -56Z', ['#E88A5A', '#5A9AB8', '#7AAE5A'][i]!, INK) +
              disc(0, -62, 50, '#FFF4E4', 26, INK) +
              disc(0, -92, 13, '#E0323E', 13, INK),
            { x: 440 + i * 118, y: COUNTER + 46 },
          ),
        ) +
        place(base + swirl, { x: 130, y: COUNTER + 60 }) +
        (part < 0.9
          ? bag
          : place(disc(0, 0, 20, '#E0323E', 20, INK) + line('M0 -18Q6 -40 22 -46', '#3E7A3A', 6), {
              x: 130,
              y: COUNTER - 172,
            })),
      mix(1.04, 1.2, done(time, 0, 0.8)),
      40,
      -40,
    ) + edges(0.4)
  );
}

/** A tray out of the fire, or into it. */
function fetches(time: number, stage: Stage) {
  const part = turned(time, stage);
  // Any `out` in the prompt makes it a tray that comes out, and so does a prompt that says
  // neither.
  const isIn = /\b(?:into|in) the oven\b/.test(stage.told) && !/\bout\b/.test(stage.told);
  // Where the tray is: 0 at the oven and 1 in front of him. Putting it in is the same way walked
  // backwards, so everything below needs only this one number.
  const way = isIn ? 1 - done(part, 0.3, 0.66) : done(part, 0.26, 0.62);
  const tray = place(
    line('M-170 0H170', '#2A1820', 26) +
      line('M-170 0H170', '#A8B0BC', 15) +
      times(3, i => loaf(-102 + i * 102, -8, 1.05)) +
      times(6, i => {
        // Six wisps of steam, a sixth of a round apart, which rise three times in a clip. The sine
        // makes them invisible at both ends, so nobody sees them start again from below. Bread
        // that goes in has no steam.
        const own = (time * 3 + i / 6) % 1;
        return shine(
          -110 + i * 44,
          -60 - 150 * own,
          24 + 34 * own,
          '#FFFFFF',
          0.55 * Math.sin(own * Math.PI) * (isIn ? 0 : way),
        );
      }),
    { x: mix(330, 20, way), y: mix(28, 74, way), scale: mix(0.8, 1, way) },
  );
  // The tray is painted behind him while `way` is under 0.25 and in front of him from there on;
  // the two tests exclude each other, so it is there just once. The peel is gone from 0.9, when he
  // stands there proudly. There is no counter in this scene.
  return (
    seen(
      bakery(time, 380) +
        shine(380, -60, 620, '#FF9A3A', 0.28 + 0.05 * sway(time, 4)) +
        (way < 0.9
          ? line(`M${mix(-20, -90, way)} 150L${mix(230, 0, way)} ${mix(40, 84, way)}`, '#2A1820', 20) +
            line(`M${mix(-20, -90, way)} 150L${mix(230, 0, way)} ${mix(40, 84, way)}`, '#C88A52', 12)
          : '') +
        (way < 0.25 ? tray : '') +
        served(stage, { x: mix(-150, -220, way), y: 500, high: 700, look: way > 0.9 ? 'proud' : 'fetch' }) +
        (way >= 0.25 ? tray : ''),
      1.06 + 0.06 * done(time, 0, 1),
      70,
      -10,
    ) + edges(0.45)
  );
}

/** She is half as tall as he, and he looks at his shoes. */
function scolded(time: number, stage: Stage) {
  // One swing for her hop, her lean and her spoon, so that they belong to one movement. The hop
  // takes its absolute value, and so she only goes up from the floor.
  const shakes = sway(time, 7);
  // Shame takes him from 680 to 600. If the prompt makes him smaller, he ends at 600 * 0.58 = 348,
  // which is less than her 395.
  const low = done(time, 0.24, 0.5);
  // She shouts in the first, fourth and seventh ninth of the clip and scolds in the others. The
  // floorboards spread towards us, and only the one at 0 runs straight down.
  return (
    seen(
      bakery(time, 640) +
        rect(-1200, 300, 2400, 900, '#B87E4E') +
        times(13, i => line(`M${-1200 + i * 200} 300L${-1500 + i * 250} 900`, '#9A6238', 6)) +
        served(stage, {
          x: 170,
          y: 400,
          high:
            (680 - 80 * low) *
            (/\b(?:smaller|shrink\w*|tiny)\b/.test(stage.told) ? 1 - 0.42 * done(time, 0.3, 0.9) : 1),
          look: low > 0.5 ? 'sorry' : 'stand',
          flip: true,
          turn: -3 * low,
        }) +
        stage.player('baker', {
          x: -230,
          y: 420 - 10 * Math.abs(shakes),
          high: 395,
          look: Math.floor(time * 9) % 3 ? 'scold' : 'shout',
          turn: 3 * shakes,
        }) +
        place(
          line('M0 0L10 -90', '#2A1820', 17) +
            line('M0 0L10 -90', '#B87A4A', 10) +
            disc(12, -110, 19, '#B87A4A', 26, INK),
          { x: -108, y: 160, turn: 24 + 20 * shakes },
        ),
      mix(1.1, 1.22, time),
      -10,
      20,
    ) + edges(0.4)
  );
}

/** Nobody has ever given him anything. */
function thanked(time: number, stage: Stage) {
  // The cake has arrived at 0.34, which leaves him a moment of shock before the tears.
  const cries = time > 0.42;
  const slides = done(time, 0.06, 0.34);
  // Six tears, to the left and right by turns. The square makes them fall faster and faster while
  // they drift from 26 to 96 off his middle; they end at 94, above the counter.
  const tears = times(6, i => {
    const own = (time * 3 + i / 6) % 1;
    return cries
      ? disc(10 + (i % 2 ? 1 : -1) * (26 + 70 * own), -196 + 330 * own * own - 40 * own, 13, '#8AD0F8', 15)
      : '';
  });
  return (
    seen(
      bakery(time, 620) +
        served(stage, { x: -20, y: FEET, high: TALL, look: cries ? 'cry' : slides < 0.6 ? 'stand' : 'shock' }) +
        tears +
        counter() +
        place(
          fill('M-150 -96V0H150V-96Z', '#FFF0D8', INK) +
            fill('M-150 -96Q-120 -40 -90 -80T-30 -76T30 -80T90 -76T150 -96V-100H-150Z', '#F48AB0') +
            disc(0, -98, 150, '#F6A6C4', 22, INK) +
            times(
              5,
              i =>
                line(`M${-92 + i * 46} -104v-52`, ['#5AA0D8', '#F2C23A', '#7ABE6A', '#E86A5A', '#9A7AC8'][i]!, 13) +
                shine(-92 + i * 46, -172, 34 + 6 * sway(time, 8, i / 5), '#FFD24A', 0.95) +
                disc(-92 + i * 46, -170, 7, '#FFF4C0', 13),
            ),
          { x: mix(900, 190, slides), y: COUNTER + 64 },
        ),
      mix(1.04, 1.2, done(time, 0.3, 0.8)),
      10,
      -40,
    ) + edges(0.4)
  );
}

/** Half a dozen crumpets, for somebody who isn't impressed. */
function serves(time: number, stage: Stage) {
  // The bag begins to move at 0.5, after the shouting has ended at 0.44, so he never booms and
  // gives at once.
  const gives = done(time, 0.5, 0.72);
  const isLoud = /\b(?:i am|says?|shout\w*|scream\w*|angry|villain)\b/.test(stage.told);
  const booms = isLoud && time > 0.12 && time < 0.44;
  // While he booms he is 6 percent larger, 20 higher and trembling. The guest comes after the
  // counter, since she stands on our side of it. The bag has a back, then the loaves, then a front
  // that hides their lower halves.
  return (
    seen(
      bakery(time, 640) +
        served(stage, {
          x: 110,
          y: FEET - 20 * (booms ? 1 : 0),
          high: TALL * (booms ? 1.06 : 1),
          look: booms ? 'boom' : gives > 0 ? 'give' : 'stand',
          flip: true,
          turn: booms ? 1.5 * Math.sin(time * 120) : 0,
        }) +
        counter() +
        stage.player('guest', {
          x: -330,
          y: 520,
          high: 520,
          look: booms ? 'bored' : gives > 0.9 ? 'pleased' : 'wait',
        }) +
        place(
          fill('M-52 0L-44 -92H44L52 0Z', '#E8C890', INK) +
            loaf(-8, -86, 0.7) +
            loaf(14, -92, 0.6) +
            fill('M-52 0L-48 -62H48L52 0Z', '#E8C890') +
            line('M-44 -40H44', '#C89A5E', 6),
          { x: mix(20, -190, gives), y: mix(COUNTER + 30, COUNTER + 44, gives) },
        ),
      mix(1.02, 1.14, time) + (booms ? 0.02 : 0),
      -50,
      0,
    ) + edges(booms ? 0.62 : 0.4)
  );
}

/** Whatever he has burned before, he goes into this one for a cat. */
function rescues(time: number, stage: Stage) {
  const out = done(time, 0.2, 0.72);
  // Its foot is on 0, 0, so as the scale flickers, it licks upwards and stays on the roof or sill.
  // `i` only sets it out of step with the others.
  const flame = (x: number, y: number, size: number, i: number) => {
    const lick = 1 + 0.22 * sway(time, 9, i * 0.31);
    return place(
      fill('M-44 0Q-52 -56 -16 -84Q-22 -116 6 -150Q10 -104 36 -80Q58 -44 44 0Z', '#F2642A') +
        fill('M-22 0Q-26 -34 0 -76Q28 -40 22 0Z', '#FFC84A'),
      { x, y, scale: size * lick },
    );
  };
  // He starts 330 tall with his feet at 236, which fits the doorway from -100 to 240, and grows to
  // 640 as he comes near.
  const high = mix(330, 640, out);
  const [x, y] = [mix(20, -40, out), mix(236, 396, out)];
  // The cat's place and size are shares of `high`, so it stays in his arms while he grows; fixed
  // numbers would leave it behind.
  return (
    seen(
      rect(-1200, -1200, 2400, 2400, '#241634') +
        shine(0, -60, 760, '#F2642A', 0.7 + 0.1 * sway(time, 7)) +
        rect(-1200, 236, 2400, 900, '#4A3440') +
        rect(-420, -240, 840, 480, '#B8704E', 0, INK) +
        fill('M-480 -230L-360 -400H360L480 -230Z', '#5E2A2A', INK) +
        rect(-390, -206, 780, 74, '#7A3E2A', 6, INK) +
        times(7, i => loaf(-270 + i * 90, -146, 0.8)) +
        [-280, 280].map(at => rect(at - 100, -100, 200, 210, '#FFB84A', 4, INK)).join('') +
        rect(-90, -100, 220, 340, '#FFC86A', 4, INK) +
        shine(20, 70, 260, '#FFE08A', 0.9) +
        times(9, i => flame(-400 + i * 100, i % 2 ? -380 : -330, 1 + (i % 3) * 0.25, i)) +
        times(2, i => [0, 1, 2].map(k => flame(-340 + i * 560 + k * 60, 104, 0.9, i * 3 + k)).join('')) +
        served(stage, { x, y, high, look: out >= 1 ? 'proud' : 'walk', step: time * 8 }) +
        stage.player('cat', { x: x + high * 0.09, y: y - high * 0.47, high: high * 0.92, look: 'sit' }) +
        many(40, 6, ({ between }, i) => {
          // Sparks climb twice in a clip, from 260 to -460, spread over the round by their index.
          // They are invisible at both ends, which hides the jump back.
          const own = (time * 2 + i / 40) % 1;
          return disc(
            between(-640, 640) + 40 * Math.sin(own * 9 + i),
            260 - 720 * own,
            between(3, 8),
            '#FFC84A',
            undefined,
            { opacity: Math.sin(own * Math.PI) },
          );
        }),
      mix(1, 1.12, out),
      0,
      10,
    ) + edges(0.55)
  );
}

/** Nobody has told it when to stop. */
function overflows(time: number, stage: Stage) {
  const grown = done(time, 0.08, 0.95);
  // A lump that waits until `grown` passes `late` and then moves from the oven at 500, -20 to its
  // own place. With `late` at 0.5 and `grown` at 0.75 it is halfway: the one for -140, 300 is at
  // 180, 140, and already about 62 percent of its size. `late` must stay under 1, because of the
  // division.
  const lump = (x: number, y: number, r: number, late: number) => {
    const own = Math.max(0, Math.min(1, (grown - late) / (1 - late)));
    return own <= 0
      ? []
      : [[mix(500, x, own), mix(-20, y, own), r * own ** 0.7 * (1 + 0.03 * sway(time, 4, x / 400))] as const];
  };
  // `lump` gives an empty list or a list with one triple, so `flat` drops those that haven't
  // started and leaves the triples whole.
  const lumps = [
    lump(500, -40, 210, 0),
    lump(420, 110, 240, 0.05),
    lump(250, 190, 230, 0.2),
    lump(560, 260, 300, 0.1),
    lump(60, 250, 240, 0.34),
    lump(330, -60, 190, 0.42),
    lump(-140, 300, 260, 0.5),
    lump(140, 90, 210, 0.55),
    lump(-350, 340, 260, 0.66),
    lump(-60, 150, 210, 0.72),
    lump(640, -230, 230, 0.5),
  ].flat();
  // All the dark rims come before all the fills, so the lumps melt into one mass with one outline.
  // The face waits until 0.3, when there is enough dough behind it.
  return (
    seen(
      bakery(time, 520) +
        rect(-1200, 330, 2400, 900, '#B87E4E') +
        stage.player('lord', {
          x: -430 - 60 * grown,
          y: 420,
          high: 640,
          look: time < 0.25 ? 'stand' : 'shock',
          turn: -4 * grown,
        }) +
        lumps.map(([x, y, r]) => disc(x, y, r + 6, '#2A1820')).join('') +
        lumps
          .map(
            ([x, y, r]) =>
              disc(x, y, r, DOUGH) +
              line(`M${x - r * 0.5} ${y - r * 0.5}q${r * 0.3} ${-r * 0.26} ${r * 0.7} ${-r * 0.1}`, '#FFF6E0', 12),
          )
          .join('') +
        (grown > 0.3
          ? disc(270, 40, 15, '#4A2A20') + disc(360, 40, 15, '#4A2A20') + line('M276 86Q316 120 356 86', '#4A2A20', 11)
          : ''),
      mix(1.04, 1.12, time),
      20,
      10,
    ) + edges(0.4)
  );
}

/**
 * Used both to choose a scene and, where a plain baker could play it too, to choose who plays it.
 */
export const LORD =
  /\b(?:dark lord|evil lord|demon|devil|villain|malgrath|overlord|sorcerer king|lord of|horned|horns|dark king|evil king)\b/;
/**
 * Words with spaces between them, which open the `shows` of all nine entries, as do those of
 * PLACE; a word added here counts for each of them.
 */
export const HIM =
  'child seven-foot year lord demon devil villain malgrath overlord mal horn hairnet hair apron duck guy man baker giant king emperor hat thing skin cloak badge foot feet tall face hand get getting like kill ft metre';
export const PLACE =
  'bakery kitchen shop counter table oven fire bread dough flour loaf bun roll bowl cake cupcake sourdough shelf tray morning light';

/**
 * An entry has the patterns that speak for it, often some that speak against it, the words it can
 * show, its cast and its scene. The patterns know only small letters.
 */
export const bakers = {
  doughbows: {
    tells: [/\b(?:dough|sourdough|bread)\b/, /\bbow(?:s|ing|ed)?\b|\bkneel\w*\b|\bcurts\w*\b/],
    shows: `${HIM} ${PLACE} bow kneel curtsy climb rise come get grow out stand up wobble embarrass embarras embarassed embarased blush shame queen servant respect obey surprise look watch`,
    // The plain baker keeps the role `lord` and the same three looks, since `honoured` asks for
    // those names whoever plays.
    players: told => ({
      lord: LORD.test(told)
        ? lord(told, {
            stand: { pose: 'stand', feel: 'anger' },
            shock: { pose: 'swear', feel: 'surprise' },
            shy: { pose: 'clasp', feel: 'smile' },
          })
        : {
            told: 'a baker',
            size: 0.95,
            looks: {
              stand: { pose: 'stand' },
              shock: { pose: 'swear', feel: 'surprise' },
              shy: { pose: 'clasp', feel: 'smile' },
            },
          },
    }),
    draw: honoured,
  },
  doughgrows: {
    tells: [
      /\b(?:dough|sourdough|bread monster)\b/,
      /\b(?:overflow\w*|fills?|grow(?:s|ing)|spill\w*|monster|explod\w*|escap\w*|bigger|burst\w*|swallow\w*)\b/,
    ],
    unless: /\b(?:bow(?:s|ing)?|knead\w*|pizza|hands)\b/,
    shows: `${HIM} ${PLACE} overflow fill grow spill monster explode escape burst swallow come out big bigger whole run over baker woman scare angry rise alive out`,
    // A lord in the prompt wins. Otherwise a woman, man or baker makes it a baker, and dough that
    // grows with nobody named gets the lord.
    players: told => ({
      lord:
        LORD.test(told) || !/\b(?:woman|man|baker)\b/.test(told)
          ? lord(told, { stand: { pose: 'stand', feel: 'calm' }, shock: { pose: 'recoil', feel: 'fear' } })
          : {
              told: 'a baker',
              size: 0.95,
              looks: { stand: { pose: 'stand' }, shock: { pose: 'recoil', feel: 'fear' } },
            },
    }),
    draw: overflows,
  },
  lordserves: {
    tells: [
      LORD,
      /\b(?:serv\w*|hands?|gives?|sells?|customers?|counter|crumpets)\b/,
      /\b(?:old (?:lady|woman)|woman|lady|customer|grandma|granny|girl)\b/,
    ],
    unless:
      /\b(?:knead\w*|icing|oven|cat|sword|army|magic|kiss\w*|hand in hand|crown|prisoner|scold\w*|off|spoon|castle)\b/,
    shows: `${HIM} ${PLACE} serve hand give sell customer crumpet old lady woman girl grandma granny little small buy wait bag say shout end scream bread baps impress order pay angry polite`,
    players: told => ({
      lord: lord(told, {
        stand: { pose: 'stand', feel: 'anger' },
        boom: { pose: 'up', feel: 'shout' },
        give: { pose: 'offer', feel: 'smile' },
      }),
      guest: {
        told: 'an old woman with a grey bun in a purple coat',
        size: 0.7,
        looks: {
          wait: { pose: 'stand', feel: 'calm' },
          bored: { pose: 'ponder', feel: 'calm' },
          pleased: { pose: 'offer', feel: 'smile' },
        },
      },
    }),
    draw: serves,
  },
  lordrescues: {
    tells: [LORD, /\b(?:cat|kitten)\b/, /\b(?:burning|fire|flames?|burns?)\b/],
    shows: `${HIM} ${PLACE} cat kitten burn flame run walk come out save rescue carry hold arm house building smoke night`,
    players: told => ({
      lord: lord(told, { walk: { pose: 'walk', count: 8 }, proud: { pose: 'hold', feel: 'smile' } }),
      cat: { told: 'an orange cat', size: 0.5, looks: { sit: { gait: 'sit' } } },
    }),
    draw: rescues,
  },
  lordkneads: {
    tells: [LORD, /\b(?:knead\w*|punch\w*|dough|flour|bak(?:es|ing|e) bread)\b/],
    unless: /\b(?:oven|bow(?:s|ing)?|cat|burn\w*|fire|customers?|scold\w*|tell\w* off|yell\w*|jar|knights?)\b/,
    shows: `${HIM} ${PLACE} knead punch bake make press fly everywhere anger rage hate smile work learn try concentrate air cover hit`,
    // A clip shows only one of these looks, but `kneads` picks it from the prompt, so both must be
    // here.
    players: told => ({
      lord: lord(told, { knead: { pose: 'work', feel: 'thinking' }, furious: { pose: 'work', feel: 'anger' } }),
    }),
    draw: kneads,
  },
  lordices: {
    tells: [LORD, /\b(?:icing|ices?|frost\w*|decorat\w*|pip(?:es|ing)|cupcakes?|muffins?)\b/],
    unless: /\b(?:oven|cat|burn\w*|customers?|gives?|gave|cry|cries|crying|eats?|eating|throw\w*|dough)\b/,
    shows: `${HIM} ${PLACE} icing ice frost frosting decorate pipe muffin cream cherry sprinkle concentrate concentration tongue stick write care put focus sugar top work smile finish eclair lightning`,
    players: told => ({
      lord: lord(told, { ice: { pose: 'offer', feel: 'thinking' }, proud: { pose: 'clasp', feel: 'smile' } }),
    }),
    draw: ices,
  },
  lordfetches: {
    tells: [LORD, /\boven\b/, /\b(?:bread|tray|cake|cookies|buns|loaf|loaves|bak\w+|rolls|pie)\b/],
    unless: /\b(?:burning bakery|cat|explod\w*|customers?|scold\w*)\b/,
    shows: `${HIM} ${PLACE} take pull put get bake slide out cookie pie steam smell smile glow shine lights peel hold proud heat work`,
    players: told => ({
      lord: lord(told, { fetch: { pose: 'push', feel: 'thinking' }, proud: { pose: 'offer', feel: 'smile' } }),
    }),
    draw: fetches,
  },
  lordthanked: {
    tells: [LORD, /\b(?:cake|present|gift|cupcake)\b/, /\b(?:cry|cries|crying|tears?|weep\w*|sob\w*)\b/],
    shows: `${HIM} ${PLACE} cry weep sob tear joy birthday present gift somebody someone give get receive candle happy happiness touch surprise first people friend colleague`,
    players: told => ({
      lord: lord(told, {
        stand: { pose: 'stand', feel: 'anger' },
        shock: { pose: 'swear', feel: 'surprise' },
        cry: { pose: 'clasp', feel: 'crying' },
      }),
    }),
    draw: thanked,
  },
  lordscolded: {
    tells: [
      LORD,
      /\b(?:scold\w*|tell(?:s|ing) (?:\w+ )?off|yell\w*|shout\w*|shak(?:es|ing)|lectur\w*|wag\w*|angry|spoon)\b/,
      /\b(?:old lady|lady|woman|grandma|granny|dottie|she|baker|boss)\b/,
    ],
    unless: /\b(?:knead\w*|icing|oven|cat|sword|army|magic)\b/,
    shows: `${HIM} ${PLACE} scold tell off yell shout shake lecture wag finger wooden spoon old lady woman grandma granny dottie pell boss shoe look down small shrink shame ground smaller anger sorry`,
    // Only old, grandma or granny makes her old; a mere lady or boss gets the flower.
    players: told => ({
      lord: lord(told, { stand: { pose: 'stand', feel: 'surprise' }, sorry: { pose: 'clasp', feel: 'sorrow' } }),
      baker: {
        told: /\b(?:old|grandma|granny)\b/.test(told)
          ? 'an old woman in an apron'
          : 'a baker with a flower in her hair',
        size: 0.7,
        looks: { scold: { pose: 'point', feel: 'anger' }, shout: { pose: 'point', feel: 'shout' } },
      },
    }),
    draw: scolded,
  },
} satisfies Record<string, Tableau>;
