/*
 * Draws two scenes at a dressing table, each as a string of SVG for one moment of a clip that runs
 * from 0 to 1. A scene turns the time into a few staggered steps, builds the reflected face from
 * them, and hands that to the shared room, which paints it into the glass. Whatever is nearest,
 * such as an arm or the drawer, is added after the room and so lies over it. The exported table
 * ties each scene to its words.
 */
import { circle } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
} from './kit';
import { backOf, facing, type One, oneIn } from './pair';
import { ANYBODY, WORN } from './words';

/** A dressing table at night, and what only its mirror knows. */

/** Her own hand, and what it holds, which points up. */
const fist = ({ skin }: One) =>
  disc(0, 0, 32, skin, 29) + line('M-17 -12h26M-20 0h28M-17 12h24', '#6A3430', 4, { opacity: 0.35 });
/**
 * Drawn around the grip, with the handle across 0, 0, so that a turn swings the head of the brush
 * about her hand. Callers put it before the fist, whose fingers then cover the handle.
 */
const brush =
  line('M0 6V-34', '#7A4A30', 15) +
  fill('M-25 -36Q-30 -118 0 -126Q30 -118 25 -36Z', '#A8683E') +
  fill('M-25 -44Q-46 -80 -24 -116Z', '#F0E4D0');
const pistol =
  fill('M-70 -34H62V-6H-10L-20 42H-56L-46 -6H-70Z', '#2A2E3A') +
  rect(-66, -28, 120, 7, '#4A5060', 2) +
  line('M-10 -4q4 20 -16 18', '#2A2E3A', 7);

/**
 * `mirrored` is finished markup that the caller has already clipped to the glass; the room only
 * decides what lies under and over it.
 */
function room(time: number, her: One, mirrored: string) {
  const lamp = (x: number) =>
    rect(x - 8, 120, 16, 120, '#C8964A') +
    disc(x, 244, 50, '#A87834', 10) +
    fill(`M${x - 64} 126L${x - 36} 20H${x + 36}L${x + 64} 126Z`, '#FFE2A8') +
    shine(x, 80, 330, '#FFB860', 0.62 + 0.03 * sway(time, 2));
  // Later shapes cover earlier ones, so the order is the depth: wall, mirror, reflection, the pale
  // streak on the glass, lamp, table, and last her back.
  return (
    rect(-1300, -1300, 2600, 2600, '#3E2A3E') +
    times(14, i => rect(-1290 + i * 190, -1300, 84, 2600, '#46304A')) +
    // The mirror, and who is in it.
    disc(150, -110, 322, '#B8863E', 350) +
    disc(150, -110, 298, '#E0B464', 326) +
    disc(150, -110, 278, '#2C2C46', 306) +
    mirrored +
    fill('M-60 60Q-110 -120 20 -330L90 -376Q-40 -140 0 130Z', '#FFFFFF', { opacity: 0.07 }) +
    lamp(540) +
    rect(-1300, 240, 2600, 900, '#6E4232') +
    rect(-1300, 240, 2600, 26, '#A06A4C') +
    place(rect(-26, -74, 52, 74, '#A8C8D8', 10) + disc(0, -92, 20, '#E8D0A0') + line('M0 -74v-14', '#E8D0A0', 9), {
      x: 380,
      y: 250,
    }) +
    place(rect(-34, -44, 68, 44, '#D8707A', 8) + rect(-38, -52, 76, 14, '#F0D8C0', 5), { x: 300, y: 252 }) +
    place(backOf(her, 0, true), { x: -330, y: 430, scale: 1.5 })
  );
}
/** As large as the glass is. */
const MIRROR = clipTo(circle(150, -110, 278, 306));

/** She stops; in there she doesn't. */
function brushesOn(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // The override comes after the spread and so wins over whatever was read from the words.
  const her: One = { ...oneIn(told), hasBun: false };
  // In a loop she doesn't stop at all, since a hand at rest couldn't join up with the first moment
  // again.
  const stops = isLoop ? 0 : done(time, 0.4, 0.52);
  const knows = isLoop ? 0 : done(time, 0.74, 0.84);
  // Down through the hair, and back to its top.
  const stroke = (speed: number) => {
    // The part of the current stroke that is over: at time 0.25 and speed 6 it is 1.5 % 1 = 0.5,
    // still on the way down. A whole speed lets time 1 end where time 0 began.
    const part = (time * speed) % 1;
    // Seven tenths of a stroke go down and three tenths back up. Both ends give 0, so there is no
    // jump between strokes.
    return part < 0.7 ? done(part, 0, 0.7) : 1 - done(part, 0.7, 1);
  };
  const way = stroke(6);
  // While `stops` is 0 the hand follows `way`; at 1 it rests at -40, 214 and `way` no longer
  // counts.
  const [hx, hy] = [mix(-196, -40, stops), mix(mix(-150, 110, way), 214, stops)];
  // `stops` is left out on purpose: the same `way` keeps both hands in step until hers halts, and
  // then only this one moves.
  const theirs = { x: 276, y: mix(-250, 20, way) };
  const face =
    `<g clip-path="${MIRROR}">` +
    shine(0, -60, 420, '#C8845A', 0.35) +
    place(
      facing(her, { isGlad: knows > 0.5, shut: Math.abs(time - 0.3) < 0.015 ? 1 : 0.12, nod: 3 * knows + 2 * way }),
      {
        x: 160,
        y: -130,
        scale: 1.2,
      },
    ) +
    line(`M${theirs.x + 30} ${theirs.y + 40}Q${theirs.x + 120} 130 300 260`, her.coat, 62) +
    place(place(brush, { turn: -74 }) + fist(her), theirs) +
    '</g>';
  // Narrow stages start from 0.78 and 70 to the side, and the slow approach works on top of that:
  // at the end 0.78 * 1.34 is about 1.05. The darkness and the edges stay outside `seen`, so they
  // aren't enlarged with the scene.
  return (
    seen(
      room(time, her, face) +
        line(`M${-330 + 128} 96Q${mix(-100, -90, stops)} ${mix(190, 250, stops)} ${hx + 16} ${hy + 26}`, her.coat, 76) +
        place(place(brush, { turn: mix(-74, 84, stops) }) + fist(her), { x: hx, y: hy, scale: 1.1 }),
      (stage.wide < 600 ? 0.78 : 1) * mix(1, 1.34, isLoop ? 0 : done(time, 0.46, 1)),
      (stage.wide < 600 ? -70 : 0) + mix(0, 120, isLoop ? 0 : done(time, 0.46, 1)),
      mix(0, -70, isLoop ? 0 : done(time, 0.46, 1)),
    ) +
    dark(0.22 * knows, '#0A0820') +
    edges(0.6)
  );
}

/** It goes into the drawer, the drawer shuts, and nobody has seen it but she. */
function hidesGun(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const her: One = { ...oneIn(told), hasBun: false };
  // A loop plays forwards, holds, and plays backwards: time 0.25 gives 0.6, 0.5 is held at 1, and
  // 0.75 gives 0.6 again.
  const t = isLoop ? Math.min(1, 2.4 * Math.min(time, 1 - time)) : time;
  // The order matters: the hand has let go before it leaves, it is out before the drawer moves,
  // and she smiles once that is shut.
  const [lays, leaves, shuts, smiles] = [
    done(t, 0.04, 0.26),
    done(t, 0.3, 0.42),
    done(t, 0.42, 0.58),
    done(t, 0.62, 0.74),
  ];
  // The first match wins, so a knife beats a letter, and anything else is the pistol. The patterns
  // match lower case only.
  const what = /\b(?:knife|dagger)\b/.test(told)
    ? fill('M-90 -8L40 -24Q60 -10 40 8L-30 8Z', '#C8D0DC') + rect(40, -18, 70, 24, '#4A2E26', 8)
    : /\bletters?\b|\bphoto/.test(told)
      ? rect(-74, -44, 148, 88, '#F4EAD0', 4) + line('M-74 -44L0 10L74 -44', '#B8A078', 6)
      : pistol;
  const face =
    `<g clip-path="${MIRROR}">` +
    shine(0, -60, 420, '#C8845A', 0.35) +
    place(facing(her, { isGlad: smiles > 0.4, shut: smiles > 0 ? 0.25 : 0.5, nod: smiles > 0.4 ? -4 : 5 }), {
      x: 160,
      y: -130,
      scale: 1.2,
    }) +
    '</g>';
  // How far the drawer stands out, from 84 down to 0. Its front, its inside and what lies in it
  // all follow this number; at half, 42, the thing is squeezed to half its height.
  const depth = 84 * (1 - shuts);
  // Two moves in one: `lays` takes the hand to 130, 316 and `leaves` brings it from there to -60,
  // 270. The thing is drawn in the hand while `lays` is below 1 and in the drawer from then on, so
  // it isn't seen twice.
  const hand = { x: mix(mix(-70, 130, lays), -60, leaves), y: mix(mix(150, 316, lays), 270, leaves) };
  const near = isLoop ? 0 : done(time, 0.56, 1);
  return (
    seen(
      room(time, her, face) +
        // The drawer, as it is seen from above.
        (depth > 1
          ? fill(`M-10 290H310L330 ${290 + depth}H-30Z`, '#2A1614') +
            (lays >= 1
              ? `<g transform="translate(150 ${292 + depth * 0.5}) scale(1 ${depth / 84})">${place(what, { scale: 0.86 })}</g>`
              : '')
          : '') +
        rect(-30, 290 + depth, 360, 84, '#8A5640', 6) +
        rect(-14, 304 + depth, 328, 56, '#7A4A36', 4) +
        disc(150, 332 + depth, 14, '#E0B464') +
        line(`M${-330 + 128} 96Q-90 ${mix(200, 250, lays)} ${hand.x - 26} ${hand.y + 8}`, her.coat, 76) +
        place((lays < 1 ? place(what, { x: 34, y: -6, scale: 0.86 }) : '') + fist(her), hand),
      (stage.wide < 600 ? 0.78 : 1) * mix(1, 1.3, near),
      (stage.wide < 600 ? -70 : 0) + mix(0, 110, near),
      mix(30, -60, near),
    ) + edges(0.6)
  );
}

/**
 * Both entries below begin with these words, so a change here reaches both.
 */
const TABLE = `${ANYBODY} ${WORN} mirror reflection front table dressing room bedroom night lamp look see wrong creepy scary horror old mouth own`;

export const vanity = {
  brusheson: {
    tells: [/\bmirror\b|\breflection\b/, /\b(?:brush\w*|comb\w*)\b/],
    unless: /\b(?:teeth|tooth\w*|paint\w*|two|cat|dog|horse|doll|car|breaks?|behind (?:her|him))\b/,
    shows: `${TABLE} brush comb stop keep still go continue put down hairbrush long but alone`,
    draw: brushesOn,
  },
  hidesgun: {
    tells: [/\b(?:guns?|pistol|revolver|knife|dagger|letters?)\b/, /\bdrawer\b/],
    unless:
      /\b(?:takes?|out of|two|shoots?|finds?|steals?|kitchen|desk|detective|police|opens? (?:a|the) drawer and)\b/,
    shows: `${TABLE} gun pistol revolver knife dagger letter drawer put hide lay close shut lock open slide smile herself himself slowly then`,
    draw: hidesGun,
  },
} satisfies Record<string, Tableau>;
