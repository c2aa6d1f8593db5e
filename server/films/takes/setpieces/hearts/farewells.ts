/*
 * Draws three scenes: a farewell with a wave, a flight on a mount with runners behind, and a class
 * that misbehaves until the teacher turns. Words in beat.told, matched in lower case, pick props,
 * faces and extra figures, while from and the clock drive the movement. Each scene joins drawing
 * strings from back to front, so the order of the sum decides who covers whom, and hands the
 * result to shown with its bounds. The first entries of by and to are taken without a check:
 * parting needs both, fleeing a mounted by[0], pretending a to[0].
 */
import { shade } from '../../../../../art/lib/colour';
import type { ThingName } from '../../../../../art/things/drawn';
import { snores } from '../../abed';
import { disc, done, fill, line, mix, type Point, place, times } from '../../kit';
import { mounted, saddleOf } from '../../mounts';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, extra, going, isUpright, puffs, rush, shown } from '../kit';

/** Somebody waves and goes; somebody stays, and that is whom one looks at. */
export function parting(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const [goes, stays] = [by[0]!, to[0]!];
  // Without a word for tears this stays 0, so the cloth, the sobbing face and the tears never come
  // and the one who stays just waves.
  const cries = /\b(?:cr(?:y|ies|ying)|tears?|weep\w*|sob\w*)\b/.test(told) ? from(0.42, 0.56) : 0;
  const ridden = /\b(?:train|bus|taxi|tram|car|van|truck)\b/.exec(told)?.[0];
  const carrier = what?.thing && what.tall > 220 ? what.thing : ridden ? thingFor(ridden)?.thing : undefined;
  const isGate = !carrier && /\b(?:gates?|school|kindergarten|camp|army|college|fence)\b/.test(told);
  const away = carrier ? done(scene.time, 0.4, 1) * 420 : 0;
  // The one who goes slides off only with a carrier: away reaches 420, so in a wide picture x runs
  // from -230 to -230 - 252 = -482. The carrier, its puffs and the traveller hang on this x and
  // leave together.
  const x = (isUpright(scene) ? -150 : -230) - away * 0.6;
  const gate = isGate ? place(propOf({ name: 'irongate' as ThingName }, 640), { x: x - 30, y: -110 }) : '';
  const high = goes.isPerson ? 0.86 : 1;
  const pack = /\b(?:backpack|rucksack|satchel|school ?bag|bag)\b/.test(told);
  const own = goes.draw({
    x,
    y: carrier ? -130 : -70,
    scale: high,
    isAloft: Boolean(carrier),
    pose: { ...postures.wave(clock, 1), gaze: 0.7, face: /\bsad/.test(told) ? 'sorrow' : 'laugh' },
  });
  // So large that one sees whose first day it is.
  const bag =
    pack && !carrier
      ? place(
          propOf({ name: 'backpack' }, goes.tall * (/\b(?:huge|big|giant|enormous|heavy)\b/.test(told) ? 0.78 : 0.5)),
          { x: x - 44, y: -70 - goes.tall * 0.2 },
        )
      : '';
  const cloth = cries > 0.3 && stays.isPerson;
  const wipe = Math.sin(clock * 4);
  const at = isUpright(scene) ? 180 : 260;
  // The hand has to meet the face, so this repeats the scale 1.12 and the y of 70 from the draw
  // call below. Somebody 400 tall has it at -400 * 1.12 * 0.79 + 70, about -284. Change one place
  // and the other must follow.
  const face: Point = [at - 44 + 8 * wipe, -stays.tall * 1.12 * 0.79 + 70];
  const near = stays.draw({
    x: at,
    y: 70,
    scale: stays.isPerson ? 1.12 : 1.2,
    flip: true,
    hands: cloth ? [undefined, face] : undefined,
    holds: cloth
      ? [undefined, { drawing: fill('M-18 -30L20 -26L16 18Q-2 8 -20 16Z', '#FFFFFF'), turn: 20 * wipe }]
      : undefined,
    pose: {
      ...(cries > 0.1
        ? { face: 'sobbing' as const, nod: 8 + 5 * wipe * cries, wept: cries * 3, lean: 3 }
        : { ...postures.wave(clock + 0.4, 1 - cries), face: 'tender' as const }),
      gaze: 0.35,
    },
  });
  return shown(
    scene,
    gate +
      (carrier
        ? place(propOf(carrier, 540), { x: x - 150, y: -70 }) + puffs(clock, x - 300, -80, done(scene.time, 0.4, 0.5))
        : '') +
      bag +
      own +
      near,
    { left: isUpright(scene) ? -370 : -560, right: isUpright(scene) ? 340 : 500, top: -700, low: 90 },
  );
}

/** Cloth in the wind, narrow where it is held. */
const VEIL = (clock: number, tone: string) => {
  // A larger at lags further behind, so the ripple runs from the held end outwards, and size makes
  // the free end swing wider, up to 48 at 1.6.
  const wave = (at: number, size = 1) => size * 30 * Math.sin(clock * 9 - at);
  const edge = (up: number, wide: number) =>
    `C-90 ${up + wave(0.6)} -150 ${up - wide + wave(1.2)} -220 ${up - wide * 0.5 + wave(2)}S-340 ${up + wave(3, 1.4)} -400 ${up - wide + wave(3.8, 1.6)}`;
  return (
    fill(
      `M0 -26${edge(-20, 22)}L-388 ${74 + wave(4, 1.6)}C-330 ${96 + wave(3.1, 1.4)} -270 ${46 + wave(2.2)} -210 ${70 + wave(1.8)}S-80 ${40 + wave(0.8)} 0 24Z`,
      tone,
      { opacity: 0.78 },
    ) + line(`M-10 0${edge(16, 10)}`, shade(tone, 0.14), 5, { opacity: 0.7 })
  );
};

/** Away on whatever has wheels or legs, and those who wanted them to stay run behind. */
export function fleeing(scene: Scene): Shown {
  const { by, to, beat, from, time, seconds } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const rider = by[0]!;
  // Distance covered so far, at 640 a second. It goes to shown as passed, and the church slides
  // back by only 0.34 of it, which makes it look far off: after two seconds ran is 1280 and the
  // church has moved 435.
  const ran = time * seconds * 640;
  const tall = saddleOf(rider.mount!).tall;
  // Tall mounts shrink so that the mount and 300 for what is above it fit into 620: a mount 700
  // tall gets 0.62. Small ones grow to 1.15 at most.
  const fits = Math.min(1.15, 620 / (tall + 300));
  const isBride = /\b(?:bride|wedding|altar|veil)\b/.test(told);
  const chasers = to.filter(one => one.isPerson || one.tall < 500);
  // Big animals are left out of the chase. With nobody left, a bride who runs away still gets a
  // groom behind her; in other stories the rider is alone.
  const behind = chasers.length
    ? chasers
    : isBride && /\b(?:away|from|escap\w*|flee\w*|leav\w*)\b/.test(told)
      ? [extra('a groom in a black suit')]
      : [];
  const x = mix(-60, 120, from(0, 0.9));
  const hip = saddleOf(rider.mount!).hip;
  // Veil and cape are pinned here. The hip is scaled by fits because the mount is placed at that
  // scale, and x and 30 are the mount's own position, so both have to change together.
  const head: Point = [x + hip[0] * fits + 30, 30 + (hip[1] - 250 * rider.high) * fits];
  // What they have left stays behind them.
  const left = /\b(?:church|wedding|altar|chapel)\b/.test(told)
    ? place(propOf({ name: 'church' as ThingName }, 900), { x: 60 - ran * 0.34, y: -120 })
    : '';
  const lag = from(0.3, 1) * 150;
  return shown(
    scene,
    left +
      rush(clock, x - 160, 0, 1) +
      behind
        .slice(0, 3)
        .map(
          (one, i) =>
            going(
              one,
              {
                x: -330 - i * 130 - lag,
                y: -24,
                scale: 0.9,
                hands: one.isPerson ? [[-170 - i * 130 - lag, -one.tall * 0.8], undefined] : undefined,
              },
              clock * 560 + i * 80,
              true,
              { face: 'scream', gaze: 0.9 },
            ).drawing,
        )
        .join('') +
      (isBride || /\b(?:scarf|cape|cloak)\b/.test(told)
        ? place(VEIL(clock, isBride ? '#FFFFFF' : '#E8485E'), { x: head[0] - 10, y: head[1] })
        : '') +
      place(
        mounted(rider, {}, clock * 1.6, true, {
          face: /\b(?:cry|sad|tears)\b/.test(told) ? 'crying' : 'laugh',
          gaze: 0.9,
        }),
        { x, y: 30, scale: fits },
      ) +
      puffs(clock, x - 150, 20, 1),
    { left: isUpright(scene) ? -400 : -620, right: isUpright(scene) ? 400 : 560, top: -690, low: 70 },
    { passed: ran },
  );
}

/**
 * x and y are the middle of the feet on the floor; the top is 190 higher, which is where
 * spellbound sets its creature.
 */
const DESK = (x: number, y: number) =>
  fill(`M${x - 92} ${y - 190}H${x + 92}V${y - 168}H${x - 92}Z`, '#D8A468') +
  fill(`M${x - 84} ${y - 168}H${x + 84}V${y - 110}H${x - 84}Z`, '#B8804C') +
  line(`M${x - 76} ${y - 110}V${y}M${x + 76} ${y - 110}V${y}`, '#4A5468', 11);
const PLANE = fill('M-44 0L46 -16L-8 12L-16 30L-22 8Z', '#FFFFFF') + fill('M46 -16L-8 12L-16 30Z', '#D0DAE8');

/** Where somebody sat, that sits now, in what is left of a cloud. */
const spellbound = (one: Player, nth: number, clock: number, part: number) => {
  // Whatever was conjured must fit a desk: 380 tall gives 0.5, while 100 tall would give 1.9 and
  // is held at 1.4.
  const size = Math.min(1.4, 190 / Math.max(one.tall, one.wide * 0.8));
  const hop = nth % 3 === 0 ? 40 * Math.max(0, Math.sin(clock * 5 + nth)) : 0;
  return (
    one.draw({ y: -190 - hop, scale: size, flip: true, isAloft: true, as: hop ? {} : { gait: 'sit' } }) +
    (part < 1
      ? times(5, i => disc(-70 + i * 35, -250 - (i % 2) * 50, 70 * (1 - part), '#E8D8FF', undefined, { opacity: 0.8 }))
      : '')
  );
};

const KIDS = ['a little boy', 'a small girl with red hair', 'a boy with black hair', 'a little girl'];
/** As long as somebody's back is turned, nobody behaves; then all of them do. */
export function pretending(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const clock = clockOf(scene);
  const one = to[0]!;
  const turns = from(0.46, 0.54);
  const sleeps = !what && /\b(?:asleep|sleep\w*|snor\w*|(?:nodded|dozed) off)\b/.test(beat.told ?? '');
  const isStill = time > 0.5 || sleeps;
  const looks = from(0.66, 0.9);
  const xs = isUpright(scene) ? [-70, 120, 310] : [-130, 90, 310, 530];
  const left = isUpright(scene) ? -300 : -440;
  // Back row first. i runs on through both rows, 0 to 7 in a wide picture, so phases and choices
  // made from it differ between the rows, and 46 shifts the front row off the back one.
  const rows = [-96, 40].flatMap((y, row) =>
    xs.map((x, i) => ({ x: x + row * 46, y, i: i + row * xs.length, scale: row ? 0.98 : 0.8 })),
  );
  const child = ({ x, y, i, scale }: (typeof rows)[number]) => {
    // by is repeated round the seats, and odd seats from by.length - 2 on get extras. With a
    // single child in by, seats 0, 2 and 4 are that child and 1, 3 and 5 are others.
    const each = i % 2 && i >= by.length - 2 ? extra(KIDS[i % KIDS.length]!) : by[i % by.length]!;
    const wild = isStill ? 0 : 1;
    // One after the other, while nobody looks.
    const nods = sleeps ? from(0.04 + 0.05 * i, 0.16 + 0.05 * i) : 0;
    // A spell replaces the pupils just before the teacher turns, and returns early, so none of the
    // poses below apply.
    if (what && time > 0.44) return place(spellbound(what, i, clock, from(0.44, 0.52)) + DESK(0, 0), { x, y, scale });
    const up = wild * (i % 3 === 1 ? 150 : 0);
    const seat = y - 130 * scale - up;
    const arms = i % 3 === 0 ? postures.up(clock + i, 1).arms : postures.explain(clock * 2 + i).arms;
    const drawn = each.isPerson
      ? each.draw({
          x: x + wild * 12 * Math.sin(clock * 7 + i * 2),
          y: seat - wild * 18 * Math.abs(Math.sin(clock * 6 + i)),
          scale,
          flip: isStill || i % 2 === 0,
          isAloft: true,
          hands: isStill
            ? [
                [x - 40, y - 196 * scale],
                [x + 6, y - 196 * scale],
              ]
            : undefined,
          pose: {
            isAloft: true,
            legs: postures.sit().legs,
            arms,
            lean: 26 * nods + wild * 9 * Math.sin(clock * 5 + i),
            nod: nods ? 40 * nods : isStill ? -3 : 8 * Math.sin(clock * 6 + i),
            gaze: isStill ? 0.75 : 0.5,
            face:
              nods > 0.5
                ? 'shut'
                : isStill
                  ? i % 4 === 2 && looks > 0.5 && !sleeps
                    ? 'tongue'
                    : 'calm'
                  : i % 2
                    ? 'laugh'
                    : 'cheer',
          },
        })
      : each.draw({
          x,
          y: y - 150 * scale,
          scale: Math.min(1.4, 260 / each.tall) * scale,
          flip: true,
          isAloft: true,
          turn: wild * 8 * Math.sin(clock * 8 + i),
          as: isStill ? { gait: 'sit' } : { gait: 'run', phase: (clock + i * 0.3) % 1 },
        });
    return (
      drawn +
      place(DESK(0, 0), { x, y, scale }) +
      (nods > 0.9 ? place(snores(clock + i * 0.4, 0, 0), { x, y: y - 330 * scale, scale: 0.6 }) : '')
    );
  };
  const planes = sleeps
    ? ''
    : times(4, i => {
        const own = ((isStill ? 0.5 * 5 : clock) * 0.5 + i / 4) % 1;
        // One of them is still on its way, and comes down before everybody's eyes.
        if (isStill && i !== 1) return '';
        // Once the class is still, plane 1 sinks from 60, -640 to left + 190, -330, towards the
        // teacher; until then the planes cross from 620 to -240 and start over.
        const at: Point = isStill
          ? [mix(60, left + 190, from(0.5, 0.9)), mix(-640, -330, from(0.5, 0.9)) + 26 * Math.sin(clock * 4)]
          : [mix(620, -240, own), -560 - 90 * Math.sin(own * 6 + i) - i * 30];
        return place(PLANE, { x: at[0], y: at[1], flip: true, turn: 10 * Math.sin(clock * 4 + i) });
      });
  const board =
    fill(`M${left - 330} -680H${left + 40}V-300H${left - 330}Z`, '#8A5A34') +
    fill(`M${left - 316} -666H${left + 26}V-314H${left - 316}Z`, '#2E5A4A') +
    line(
      `M${left - 290} -600H${left - 90}M${left - 290} -540H${left - 130}M${left - 290} -480H${left - 60}`,
      '#E8F0EA',
      8,
    );
  const hand = Math.sin(clock * 9);
  const teacher: Player = one;
  // Below 0.5 the teacher faces the board and the raised hand writes. After that the gaze is a
  // cosine of looks, so it sweeps from 0.85 across to -0.85 and part of the way back.
  const stands = teacher.draw({
    x: left + 20,
    y: 20,
    flip: turns < 0.5,
    hands:
      turns < 0.5
        ? [[left - 90 + 16 * hand, -430 + 12 * hand], undefined]
        : [
            [left + 78, -250],
            [left - 30, -260],
          ],
    pose:
      turns < 0.5
        ? { gaze: 1, isBehind: false, face: 'calm' }
        : {
            gaze: 0.85 * Math.cos(looks * 5),
            face: sleeps || what ? 'shocked' : looks > 0.1 ? 'puzzled' : 'stern',
            lean: 7,
            nod: 3,
          },
  });
  return shown(
    scene,
    board + rows.slice(0, xs.length).map(child).join('') + stands + rows.slice(xs.length).map(child).join('') + planes,
    {
      left: isUpright(scene) ? -420 : -700,
      right: isUpright(scene) ? 430 : 680,
      top: -720,
      low: 60,
    },
  );
}
