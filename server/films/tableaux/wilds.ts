/*
 * Draws six scenes with animals, at sea, in a jungle and on ice, each as an SVG string for one
 * moment of a time that runs from 0 to 1. A scene first reads the told text for colours, people
 * and weather, then turns the time into a few overlapping stages, such as coming, diving and
 * bursting out, and places its shapes by them. Strings joined later cover earlier ones, so the sea
 * scenes hide and reveal their animals by layers of swell drawn after them. For a loop, some
 * scenes hold their story time at or around one moment while waves and leaves keep the real time,
 * and others repeat whole cycles.
 */
import { shade } from '../../../assets/src/lib/colour';
import { type Spine, stroke } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, performed, under } from './actor';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import {
  disc,
  done,
  edges,
  fading,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  starlight,
  sway,
  times,
} from './kit';
import { hourOf } from './lands';
import { flakes } from './rain';
import { ANYBODY, KIN, WORN } from './words';

/** What lives in the sea and came before us, as somebody sees it who is very small. */

const isNight = (told: string) => /\b(?:night|moon|stars?|midnight)\b/.test(told);

/** The sea up to its far edge, with the light of what hangs above it. */
const ocean = (time: number, told: string, line0 = 120, usual: 'day' | 'sunset' = 'sunset') => {
  // `line0` is the height of the horizon. The water is drawn after the sun, so with the shark's
  // horizon at 40 it covers the lowest 10 units of a disc that reaches down to 50; at 120 the disc
  // hangs clear of the water. Callers need `tone` and `deep` for their own swells, so that the
  // layers in front match the sea behind.
  const hour = hourOf(told, usual);
  const dark = isNight(told);
  const sun = { x: 240, y: -60 };
  return {
    back:
      sky(hour.sky, -450, line0) +
      (dark ? starlight(120, 40, { time }) : '') +
      disc(sun.x, sun.y, 110, dark ? '#F8F2DC' : '#FFF4CC') +
      shine(sun.x, sun.y, 560, hour.sun, 0.8) +
      rect(-1300, line0, 2600, 1200, dark ? '#1A2E62' : usual === 'day' ? '#2E8EB4' : '#5A5A94') +
      times(22, i =>
        line(
          `M${sun.x - 90 - ((i * 37) % 130) + 16 * sway(time, 2, i / 7)} ${line0 + 12 + i * 15}h${130 + ((i * 53) % 190)}`,
          dark ? '#DCE4FF' : '#FFE8C0',
          6,
          { opacity: 0.4 },
        ),
      ),
    tone: dark ? '#14244E' : usual === 'day' ? '#2680A4' : '#48487E',
    deep: dark ? '#0E1A3C' : usual === 'day' ? '#1E6A8C' : '#38386A',
  };
};
/**
 * One wave is 200 units: `q` draws a crest and `t` mirrors its control point into a trough. Both
 * end at the height where they began, so the 15 waves join without steps however high the crests
 * are at that moment. They run from -1400 to 1600. `ahead` shifts the phase, so that layers do not
 * move in step.
 */
const swell = (y: number, tone: string, time: number, ahead = 0) =>
  fill(
    `M-1400 ${y + 9 * sway(time, 1, ahead)}${times(15, i => `q50 ${-26 + 9 * sway(time, 2, i / 4 + ahead)} 100 0t100 0`)}V1300H-1400Z`,
    tone,
  );
/**
 * `part` is how far the splash has got. Callers pass a plain ratio without clamping it, such as (t
 * - 0.18) / 0.3, and rely on the empty string before 0 and after 1. In between, 4 * part * (1 -
 * part) is a parabola that peaks at 1 halfway, so the drops rise and fall back.
 */
const spray = (x: number, y: number, part: number, wide: number, high: number, seed = 7) =>
  part <= 0 || part >= 1
    ? ''
    : many(60, seed, ({ between }) => {
        // The same number sets how far a drop goes sideways and how much height it loses. A drop
        // at either edge gets half the height of one in the middle, which gives the splash its
        // dome.
        const way = between(-1, 1);
        return disc(
          x + way * wide * (0.3 + part),
          y - between(0.3, 1) * high * 4 * part * (1 - part) * (1 - 0.5 * Math.abs(way)),
          between(7, 24) * (1 - 0.5 * part),
          '#EAF8FF',
          undefined,
          { opacity: 1 - part * 0.6 },
        );
      });

const rowboat = (time: number, told: string, looks: number) => {
  // The word before `whale` is taken out first, so that a white whale does not pass its colour on
  // to the person in the boat.
  const role = roleIn(told.replace(/\b\w+ whale\b/g, ''), {
    coat: '#E0A83A',
    isHer: /\b(?:she|her|girl|woman|daughter)\b/.test(told),
  });
  // The person comes before the hull, which therefore covers their lower part. Arms and face
  // switch at once when `looks` passes 0.5, while the head tilts back gradually.
  return (
    place(
      actor(role, {
        isAloft: true,
        legs: [
          [70, 10],
          [60, 10],
        ],
        arms:
          looks > 0.5
            ? [
                [110, 150],
                [-90, -130],
              ]
            : [
                [40, 70],
                [-20, 30],
              ],
        face: looks > 0.5 ? 'cheer' : 'calm',
        gaze: 0.9,
        nod: -10 * looks,
        wind: 0.1,
        wave: time,
      }).drawing,
      { y: -30, scale: 0.62 },
    ) +
    fill('M-150 -40H150Q120 40 70 46H-80Q-130 40 -150 -40Z', '#A8603A') +
    fill('M-150 -40H150L144 -18H-142Z', '#D88A54') +
    line('M-20 -30L-150 40', '#7A4A30', 10)
  );
};

/** It is forty tons, and it flies. */
function whale(time: number, stage: Stage) {
  const { told } = stage;
  // Pronouns count as well: whoever is mentioned is watching, and they watch from the boat.
  const hasBoat = /\b(?:boat|sailor|fisherman|girl|boy|man|woman|ship|kayak|she|he|me)\b/.test(told);
  const { back, tone, deep } = ocean(time, told);
  const t = time;
  // The leap takes the time from 0.16 to 0.76 and is clamped outside it, so the whale rests at
  // either end of its path instead of running past it.
  const part = Math.max(0, Math.min(1, (t - 0.16) / 0.6));
  const up = Math.sin(part * Math.PI);
  // A stage narrower than 660 pulls the sideways positions together and shrinks the whale. At 330
  // wide the factor is 0.5, and the whale comes down at x 165 instead of 330.
  const fit = Math.min(1, stage.wide / 660);
  // The height is an arc plus a slow sinking. It starts at 330, reaches -70 in the middle of the
  // leap, where `up` is 1, and ends at 390, so the whale goes in lower than it came out. Meanwhile
  // its turn goes from 62 degrees nose up to 34 degrees nose down.
  const at = { x: mix(60, 330, part) * fit, y: 330 - 430 * up + 60 * part };
  // The first match wins: a white killer whale is white, not black.
  const skin = /\bwhite\b/.test(told) ? '#DCE4F0' : /\borca|\bkiller/.test(told) ? '#26283E' : '#3E5480';
  const body =
    fill('M-420 30Q-520 -50 -600 -40Q-560 10 -570 60Q-560 110 -610 150Q-520 150 -420 70Z', shade(skin, 0.15)) +
    fill('M-440 40Q-300 -110 -40 -150Q210 -180 330 -70Q380 -10 330 60Q180 150 -60 130Q-300 110 -440 60Z', skin) +
    fill('M340 10Q330 70 250 100Q60 150 -120 124Q60 90 180 40Q270 10 340 10Z', '#EEF2F8') +
    times(5, i =>
      line(
        `M${320 - i * 16} ${36 + i * 13}Q${160 - i * 30} ${84 + i * 10} ${-20 - i * 24} ${112 + i * 4}`,
        '#B8C4D8',
        5,
      ),
    ) +
    fill('M-60 -146Q-110 -210 -150 -206Q-136 -160 -130 -128Z', shade(skin, 0.15)) +
    place(fill('M0 0Q-30 130 -130 200Q-110 90 -70 10Z', shade(skin, 0.22)), {
      x: 110,
      y: 80,
      turn: 30 * Math.sin(part * 3.14),
    }) +
    disc(262, -6, 15, '#FFFFFF') +
    disc(266, -4, 9, '#14182A') +
    line('M340 14Q300 30 250 24', shade(skin, 0.4), 6);
  // Half a sine that peaks at 0.08 and is back at 0 when the leap begins. The column stands at x
  // 60, where the whale comes up. Subtracting a negative number lowers the outer puffs: at the
  // peak the middle one is at y 40 and the outermost at 79.
  const blow = t < 0.16 ? Math.max(0, Math.sin((t / 0.16) * 3.14)) : 0;
  // The landing rocks the boat. The swell begins at 0.74, and its sine turns negative after about
  // 0.96, where the outer maximum holds it at 0. The same value lifts the boat and tilts it,
  // raising the side that faces the whale.
  const wave = 30 * Math.max(0, Math.sin(Math.max(0, (t - 0.74) * 14))) * (t > 0.74 ? 1 - done(t, 0.8, 1) : 0);
  // The whale lies behind the swell at 250, and the boat between that one and the swell at 350, so
  // it sits in the water. The first splash marks where the whale breaks out, the second and larger
  // one where it lands; the second ends exactly at time 1.
  const scene =
    back +
    (blow > 0
      ? times(7, i =>
          disc(60 * fit + (i - 3) * 17, 190 - 150 * blow - Math.abs(i - 3) * -13, 17, '#EAF8FF', 30, {
            opacity: 0.7 * blow,
          }),
        )
      : '') +
    place(body, { ...at, turn: mix(-62, 34, part), scale: 0.94 * fit }) +
    swell(250, tone, time) +
    spray(90 * fit, 260, (t - 0.18) / 0.3, 260, 330) +
    spray(400 * fit, 270, (t - 0.68) / 0.32, 420, 460, 9) +
    (hasBoat
      ? place(rowboat(time, told, done(t, 0.24, 0.32)), {
          x: -330 * fit,
          y: 318 - wave,
          turn: 4 * sway(time, 1) - wave * 0.5,
          scale: 1.05,
        })
      : '') +
    swell(350, deep, time, 0.3);
  // The slow zoom is left out of a loop, because going from 1.08 back to 1 would show as a jump.
  return seen(scene, stage.isLoop ? 1 : mix(1, 1.08, stage.isLoop ? 0 : time)) + edges(0.45);
}

/** First there is only a fin. */
function shark(time: number, stage: Stage) {
  const { told } = stage;
  // A loop holds the story at 0.4: the fin has nearly arrived, the swimmer has noticed it, and the
  // dive has not begun. The waves still move, since they take `time`.
  const t = stage.isLoop ? 0.4 : time;
  const { back, tone, deep } = ocean(time, told, 40, 'day');
  const hasPrey = /\b(?:swimmer|girl|boy|man|woman|surfer|he|she|boat|people|her|him|me)\b/.test(told);
  const role = roleIn(told, { coat: '#E8B490', hair: '#6A4230', isHer: /\b(?:she|her|girl|woman)\b/.test(told) });
  // The fin comes, sinks from 0.46 to 0.56, and the head bursts out from 0.62. The gap between the
  // last two is deliberate in its effect: for that moment neither fin nor head is drawn.
  const [comes, dives, bursts] = [done(t, 0, 0.46), done(t, 0.46, 0.56), done(t, 0.62, 0.74)];
  const fin = { x: mix(620, hasPrey ? 60 : -60, comes) * Math.min(1, stage.wide / 640), y: 150 + 90 * dives };
  const sees = t > 0.34;
  // The jaw is fully open at 0.72, just before the head has finished rising at 0.74.
  const jaw = done(t, 0.62, 0.72);
  const head = place(
    fill('M-230 700Q-260 200 -150 10Q-60 -130 0 -160Q60 -130 150 10Q260 200 230 700Z', '#6E8298') +
      fill('M-190 700Q-200 300 -130 150Q0 60 130 150Q200 300 190 700Z', '#EEF2F6') +
      fill(
        `M-134 ${130 - 40 * jaw}Q0 ${60 - 70 * jaw} 134 ${130 - 40 * jaw}Q150 ${190 + 110 * jaw} 0 ${200 + 150 * jaw}Q-150 ${190 + 110 * jaw} -134 ${130 - 40 * jaw}Z`,
        '#8A2438',
      ) +
      fill(
        `M-84 ${190 + 30 * jaw}Q0 ${150 + 40 * jaw} 84 ${190 + 30 * jaw}Q70 ${200 + 110 * jaw} 0 ${200 + 126 * jaw}Q-70 ${200 + 110 * jaw} -84 ${190 + 30 * jaw}Z`,
        '#D8606E',
      ) +
      times(9, i => {
        const x = -116 + i * 29;
        // The gum line is a parabola, lower towards the corners of the mouth, and it moves up as
        // the jaw opens. For the middle tooth, where x is 0, y goes from 118 to 56.
        const y = 118 - 62 * jaw + (x / 134) ** 2 * (40 + 20 * jaw);
        return fill(`M${x - 14} ${y}L${x} ${y + 46}L${x + 14} ${y}Z`, '#FFFFFF');
      }) +
      times(7, i => {
        const x = -96 + i * 32;
        // The lower row curves the other way and moves down, from 196 to 338 in the middle. With
        // the mouth closed its tips are at 160 and those of the upper row at 164, so they
        // interlock by 4 units; wide open they are 200 apart. Change both rows together.
        const y = 196 + 142 * jaw - (x / 120) ** 2 * (40 + 30 * jaw);
        return fill(`M${x - 13} ${y}L${x} ${y - 36}L${x + 13} ${y}Z`, '#FFFFFF');
      }) +
      disc(-96, 20, 17, '#14182A') +
      disc(96, 20, 17, '#14182A') +
      disc(-92, 14, 5, '#FFFFFF') +
      disc(100, 14, 5, '#FFFFFF') +
      line('M-20 -70q-8 10 0 18M20 -70q8 10 0 18', '#4A5A70', 7),
    { x: -20, y: mix(640, 30, bursts), scale: mix(0.8, 1.2, bursts), turn: 3 * sway(time, 5) * bursts },
  );
  // The swimmer changes from calm strokes to fear the moment `sees` is true, at 0.34, while the
  // fin is still on its way.
  const swims = hasPrey
    ? place(
        actor(role, {
          isAloft: true,
          arms: sees
            ? [
                [130 + 20 * sway(time, 9), 160],
                [-130 - 20 * sway(time, 9), -160],
              ]
            : [
                [84, 100 + 20 * sway(time, 3)],
                [-84, -100 - 20 * sway(time, 3)],
              ],
          face: sees ? 'fear' : 'glad',
          gaze: sees ? 0.9 : 0,
        }).drawing,
        { x: -280 * Math.min(1, stage.wide / 640), y: 262 + 8 * sway(time, 2), scale: 0.9 },
      )
    : '';
  // Fin and swimmer lie between the swells at 110 and 240, so the nearer one hides what is below
  // its surface. The head comes after that swell and in front of the swimmer, but behind the swell
  // at 370, out of which it seems to rise.
  const scene =
    back +
    swell(110, tone, time, 0.2) +
    (dives < 1
      ? place(
          fill('M-90 40Q-50 -60 60 -110Q40 -30 70 40Z', '#5E7288') +
            fill('M20 -90Q50 -104 60 -110Q40 -30 70 40H30Z', '#48586C'),
          fin,
        ) +
        times(3, i =>
          line(`M${fin.x + 50 + i * 36} ${168 + i * 16}q60 -10 130 10`, '#EAF8FF', 8, { opacity: 0.7 * (1 - dives) }),
        )
      : '') +
    swims +
    swell(240, tone, time) +
    (bursts > 0 ? head : '') +
    spray(-20, 330, (t - 0.62) / 0.36, 460, 520) +
    swell(370, deep, time, 0.4);
  return seen(scene, mix(1, 1.08, t), 0, mix(0, 10, t)) + edges(0.45);
}

/**
 * Drawn facing right around a point within the body, so that turning it tilts the animal in place
 * during a leap.
 */
const dolphin = (tone: string) =>
  fill('M-190 10Q-250 -30 -290 -20Q-262 8 -276 50Q-230 56 -180 24Z', shade(tone, 0.15)) +
  fill('M-200 14Q-100 -80 40 -76Q120 -70 150 -34L206 -18Q212 -4 194 0L150 6Q80 60 -40 50Q-130 46 -200 14Z', tone) +
  fill('M194 0L150 6Q80 60 -40 50Q40 30 100 4Q150 -8 194 0Z', '#E8F0F8') +
  fill('M0 -74Q-30 -130 -74 -126Q-52 -96 -60 -62Z', shade(tone, 0.15)) +
  fill('M40 34Q10 90 -40 106Q-24 64 0 36Z', shade(tone, 0.22)) +
  disc(116, -30, 8, '#14182A') +
  line('M198 -4Q170 4 144 -6', shade(tone, 0.4), 4);

/** One after the other, as if they had counted. */
function dolphins(time: number, stage: Stage) {
  const { told } = stage;
  const { back, tone, deep } = ocean(time, told);
  // The word boundary after `dolphin` leaves out the plural, so `the dolphin` gives one animal and
  // `the dolphins` gives three.
  const isOne = /\b(?:a|one|the|my) (?:\w+ )?dolphin\b/.test(told);
  const fit = Math.min(1, stage.wide / 640);
  const leap = (i: number) => {
    // Each comes back to where it began, so that a loop has no cut.
    const own = (time * (isOne ? 1 : 2) + i * 0.3 + 0.08) % 1;
    // The first 0.62 of a cycle is the leap, and the rest belongs to the splash. For the second of
    // three at time 0.5, the cycle stands at 0.38, `part` is about 0.61 and `up` about 0.94, which
    // puts it at a height of about 2.
    const part = Math.min(1, own / 0.62);
    const up = Math.sin(part * Math.PI);
    const [x0, size] = [[-260, -30, 190][i]! * (isOne ? 0 : 1), [1.1, 0.92, 0.8][i]!];
    const x = (x0 + mix(-230, 230, part)) * fit;
    // After the leap the animal itself is not drawn, just its splash, 230 units to the right of
    // its centre. During the leap there is a splash on the left, where it came out, for the first
    // 0.34 of the cycle.
    return own > 0.62
      ? spray((x0 + 230) * fit, 262, (own - 0.62) / 0.38, 130, 170, 5 + i)
      : place(dolphin('#6A88B4'), { x, y: 330 - 380 * up * size, turn: mix(-52, 52, part), scale: size * fit }) +
          spray((x0 - 230) * fit, 262, own / 0.34, 110, 150, 8 + i);
  };
  // The indices run backwards so that the first dolphin, which is the largest, is drawn last and
  // lies in front. The swell at 280 covers the low ends of their arcs, which start and finish at
  // 330.
  const scene =
    back +
    swell(220, tone, time, 0.2) +
    [2, 1, 0]
      .filter(i => !isOne || i === 0)
      .map(leap)
      .join('') +
    swell(280, tone, time) +
    (/\bboat\b|\bship\b/.test(told)
      ? place(rowboat(time, told, 1), { x: -400 * fit, y: 350, turn: 4 * sway(time, 1) })
      : '') +
    swell(370, deep, time, 0.4);
  return seen(scene, stage.isLoop ? 1 : mix(1, 1.08, stage.isLoop ? 0 : time)) + edges(0.4);
}

/** Its step is heard before it is seen. */
function dinosaur(time: number, stage: Stage) {
  const { told } = stage;
  // A loop stays around 0.6, when the animal has arrived and is roaring.
  const t = stage.isLoop ? 0.6 + 0.04 * sway(time) : time;
  // A colour counts only when it stands before the animal, with at most one word between, so a red
  // jacket elsewhere in the text does not dye the skin. Without a match the lookup of an empty key
  // gives undefined, and the default applies.
  const skin =
    { green: '#6A9A4E', red: '#B8503E', blue: '#4A7AB0', grey: '#7E8898', purple: '#7E5AA8' }[
      /\b(green|red|blue|grey|purple)\b(?= (?:\w+ )?(?:dino|t-?rex|raptor))/.exec(told)?.[1] ?? ''
    ] ?? '#7E8A4E';
  const dim = shade(skin, 0.25);
  // The roar is a product of two ramps: it swells from 0.5 to 0.58, holds, and dies away between
  // 0.88 and 0.96.
  const [comes, roars] = [done(t, 0.1, 0.44), done(t, 0.5, 0.58) * (1 - done(t, 0.88, 0.96))];
  const hasPrey = /\b(?:girl|boy|man|woman|kid|people|he|she|explorer|scientist|me)\b/.test(told);
  const role = roleIn(told.replace(/\b\w+ dino\w*/g, ''), {
    coat: '#D8A84A',
    legs: '#6A5A44',
    isHer: /\b(?:she|her|girl|woman)\b/.test(told),
  });
  const isChase = /\b(?:chas\w*|jeep|car|truck)\b/.test(told);
  // The bounce of a footfall, never negative. The absolute sine has a beat about every 0.12, which
  // makes between three and four steps on the way in. It stops at 0.44 when the animal stands
  // still, but goes on through a chase.
  const step = t < 0.44 || isChase ? Math.abs(Math.sin(t * 26)) : 0;
  // Teeth sit 34 apart, and each is 2 lower than the one before, to follow the slope of the jaw. A
  // negative length makes them point up, which is how the lower jaw uses it.
  const teeth = (from: number, count: number, y: number, long: number) =>
    times(count, i => fill(`M${from + i * 34} ${y + i * 2}l11 ${long}l12 ${-long}Z`, '#FFFBEE'));
  // The lower jaw is a picture of its own, turned by up to 30 degrees around its hinge at 0, 30.
  // It comes before the skull, which covers the hinge. While roaring the whole head also rises and
  // tips back, so the mouth opens both ways.
  const head = place(
    place(
      fill('M-60 0Q120 30 330 20Q350 60 300 76Q120 110 -40 90Z', dim) +
        fill('M-20 6Q150 36 318 26L300 50Q120 70 -10 50Z', '#8A2438') +
        fill('M60 40Q160 20 250 44Q180 66 90 62Z', '#E0707A') +
        teeth(90, 6, 34, -34),
      { x: 0, y: 30, turn: 30 * roars },
    ) +
      teeth(80, 7, 26, 40) +
      fill(
        'M-150 60Q-190 -100 -60 -160Q40 -190 120 -130Q250 -120 340 -70Q372 -20 340 22Q180 50 60 40Q0 70 -60 120Q-130 120 -150 60Z',
        skin,
      ) +
      fill('M-150 60Q-190 -100 -60 -160Q-20 -170 0 -170Q-80 -60 -60 120Q-130 120 -150 60Z', dim, { opacity: 0.5 }) +
      fill('M20 -158Q60 -190 110 -132Q70 -120 30 -130Z', dim) +
      disc(60, -88, 30, '#FFE27A', 26) +
      fill('M60 -112Q70 -88 60 -64Q50 -88 60 -112Z', '#1E1A14') +
      line('M24 -112L96 -106', dim, 15) +
      disc(306, -50, 12, dim, 8) +
      times(5, i => disc(-90 + i * 44, -40 + (i % 2) * 44, 13, dim, 9, { opacity: 0.6 })),
    {
      x: mix(-760, -130, comes),
      y: mix(-130, -70, comes) - 60 * roars + 13 * step,
      turn: mix(6, -12, roars),
      scale: 1.12,
    },
  );
  // This has to stay equal to the x of the head above, or head and body would come apart on the
  // way in.
  const neck = mix(-760, -130, comes);
  // The points near the head carry the same 13 * step as the head, so both bounce together, while
  // the lower ones stay fixed. The shape runs down to 900 without legs, and the foreground drawn
  // later hides its end.
  const body =
    fill(
      `M${neck - 700} 900L${neck - 640} 100Q${neck - 420} -140 ${neck - 110} ${-150 + 13 * step}L${neck + 20} ${60 + 13 * step}Q${neck - 40} 330 ${neck - 90} 900Z`,
      skin,
    ) +
    fill(
      `M${neck - 40} ${40 + 13 * step}Q${neck - 90} 330 ${neck - 160} 900H${neck - 90}Q${neck - 40} 330 ${neck + 20} ${60 + 13 * step}Z`,
      '#E4DCA8',
      { opacity: 0.8 },
    ) +
    line(`M${neck - 70} 330Q${neck + 60} 380 ${neck + 70} 300M${neck + 70} 300l34 -20M${neck + 70} 300l40 12`, dim, 34);
  const ground = 430;
  // Seven leaves fan out from -66 to 66 degrees. They sway slowly, and tremble quickly as long as
  // the roar lasts.
  const fern = (x: number, size: number, tone: string, i: number) =>
    place(
      times(7, k =>
        place(fill('M0 0Q-20 -120 10 -250Q30 -120 14 0Z', tone), {
          turn: -66 + k * 22 + 4 * sway(time, 2, i / 5) + 6 * roars * Math.sin(time * 90 + k),
        }),
      ),
      { x, y: 480, scale: size },
    );
  const drives = /\b(?:jeep|car|truck|van)\b/.test(told);
  // The bushes travel 2400 units in the whole time, exactly the width at which they wrap around,
  // so a loop ends with them where they began.
  const rolls = time * 2400;
  const jeep =
    place(
      actor(role, {
        isAloft: true,
        arms: [
          [70, 90],
          [-110, -150],
        ],
        face: 'fear',
        gaze: -0.9,
        wind: 0.6,
        wave: time * 6,
      }).drawing,
      { x: -30, y: -100, scale: 0.6 },
    ) +
    fill('M-190 -20V-110H-120L-100 -126H40L90 -200H110L80 -110H180Q200 -100 196 -20Z', '#D89A3A') +
    fill('M-190 -50H196V-20H-190Z', '#8A5E24') +
    rect(-196, -140, 13, 60, '#2A2438', 4) +
    [-110, 120].map(x => disc(x, -6, 50, '#2A2438') + disc(x, -6, 24, '#B8C0CC')).join('');
  // The beats follow the animal: fear comes at 0.3 while it approaches, and the arms are up at
  // 0.5, when the roar starts. The result is used only when the text has no vehicle, as otherwise
  // the same role sits in the jeep.
  const runner = hasPrey
    ? performed(
        role,
        [
          {
            at: 0,
            x: 330,
            y: ground,
            arms: [
              [20, 10],
              [-20, -10],
            ],
            face: 'calm',
            gaze: 0.4,
          },
          {
            at: 0.3,
            x: 330,
            y: ground,
            arms: [
              [30, 40],
              [-30, -20],
            ],
            face: 'fear',
            gaze: -0.9,
          },
          {
            at: 0.5,
            x: 340,
            y: ground,
            arms: [
              [100, 150],
              [-100, -150],
            ],
            face: 'fear',
            gaze: -0.9,
            lean: 8,
          },
          {
            at: 0.9,
            x: 360,
            y: ground,
            arms: [
              [110, 150],
              [-100, -150],
            ],
            face: 'shout',
            gaze: -0.8,
            lean: 12,
            legs: [
              [30, 4],
              [-20, -30],
            ],
          },
          {
            at: 1.1,
            x: 380,
            y: ground,
            arms: [
              [110, 150],
              [-100, -150],
            ],
            face: 'shout',
            gaze: -0.8,
            lean: 12,
            legs: [
              [30, 4],
              [-20, -30],
            ],
          },
        ] satisfies Beat[],
        t,
        { scale: 0.66, wind: 0, wave: time * 4 },
      ).drawing
    : '';
  const fit = Math.min(1, stage.wide / 640);
  // The foreground from about 420 down is drawn after the animal, and jeep or runner after that,
  // so they are nearer to us than it is. The ferns come last and frame the foot of the picture.
  const scene =
    sky(['#3E7A8A', '#A8CCA8', '#FFE9B0'], -450, 260) +
    disc(380, -220, 90, '#FFF8D8') +
    shine(380, -220, 460, '#FFF4C0', 0.8) +
    fill('M200 280L430 -60L500 -40L540 -64L800 280Z', '#7A8A7A') +
    times(4, i =>
      disc(484 + 40 * Math.sin(time * 6.283 + i), -90 - i * 50, 40 + i * 17, '#D8D0C0', undefined, {
        opacity: 0.6 - i * 0.12,
      }),
    ) +
    times(9, i =>
      place(
        rect(-13, -330, 26, 340, '#6A5A3E') +
          times(7, k =>
            place(fill('M0 0Q90 -50 190 20Q90 0 0 20Z', i % 2 ? '#4E8A54' : '#5E9A5A'), {
              y: -330,
              turn: k * 52 + 3 * sway(time, 1, i / 5),
            }),
          ),
        { x: -900 + i * 230, y: 270, scale: 0.8 + (i % 3) * 0.16 },
      ),
    ) +
    fill('M-1300 260Q0 220 1300 260V1300H-1300Z', '#7AA456') +
    body +
    head +
    (roars > 0
      ? times(4, i =>
          line(
            `M${neck + 420 + i * 50} ${-110 - i * 24}Q${neck + 470 + i * 62} 0 ${neck + 400 + i * 56} ${110 + i * 24}`,
            '#FFFFFF',
            9,
            { opacity: roars * (0.8 - i * 0.17) },
          ),
        )
      : '') +
    fill('M-1300 420Q0 390 1300 420V1300H-1300Z', '#5E8A44') +
    (drives
      ? times(9, i => {
          // Seven whole cycles of dust, with the clouds a ninth apart. Each drifts back 260 units
          // behind the jeep, grows from 24 to 84 and fades to nothing, so its restart is not seen.
          const own = (time * 7 + i / 9) % 1;
          return disc(190 - 260 * own, 384 - 40 * own, 24 + 60 * own, '#D8C49A', undefined, {
            opacity: 0.7 * (1 - own),
          });
        }) +
        times(12, i => {
          // The remainder of a negative number is negative in JavaScript, so it is made positive
          // and taken again. For the first bush at time 0.5, -1200 becomes 1200 and then x 0.
          const x = ((((i * 200 - rolls) % 2400) + 2400) % 2400) - 1200;
          return disc(x, 440 + (i % 3) * 8, 30, '#4E7A3A', 7);
        }) +
        place(jeep, { x: 350 + 20 * sway(time, 2), y: 386 - 14 * Math.abs(sway(time, 6)), turn: 3 * sway(time, 6) })
      : hasPrey
        ? under(340, ground + 4, 60) + runner
        : '') +
    times(9, i => fern(-820 + i * 206, 0.5 + (i % 3) * 0.14, i % 2 ? '#2E6A44' : '#3A7A4A', i));
  // Steps shake the picture by up to 6 units before 0.44, the roar by up to 5 afterwards. The
  // shift is applied around the finished scene, while the darkened edges stay still.
  const shake = t < 0.44 ? 6 * step * Math.sin(time * 200) : 5 * roars * Math.sin(time * 230);
  return (
    place(seen(place(scene, { scale: mix(1, fit, 0.6), x: 60 * (1 - fit) }), mix(1, 1.08, t)), { x: shake, y: shake }) +
    edges(0.45)
  );
}

/** The one in front has only stopped to look. */
function penguins(time: number, stage: Stage) {
  const { told } = stage;
  const slips = /\b(?:slip\w*|slid\w*|falls?|slide\w*|tumbl\w*|trips?)\b/.test(told);
  const t = time;
  // Only the singular gives one penguin, as in `the little penguin`; otherwise a row of five
  // walks.
  const count = /\b(?:a|one|the|little|baby) (?:\w+ )?penguin\b/.test(told) ? 1 : 5;
  // The feet are at 0, 0, so `lean` tips the bird over them. The fins turn in opposite directions,
  // so a larger `flap` spreads both outwards. A bird that is down is drawn without its feet.
  const penguin = (lean: number, flap: number, isDown: boolean) =>
    place(
      (isDown ? '' : fill('M-50 0Q-70 -16 -20 -20L-6 0ZM50 0Q70 -16 20 -20L6 0Z', '#F4A03A')) +
        fill('M-84 -20Q-104 -190 -50 -260H50Q104 -190 84 -20Q0 16 -84 -20Z', '#2A3048') +
        fill('M-58 -20Q-74 -170 -30 -226H30Q74 -170 58 -20Q0 6 -58 -20Z', '#FFFFFF') +
        place(fill('M0 0Q-44 60 -50 140Q-14 110 16 20Z', '#1E2438'), { x: -66, y: -200, turn: 12 + flap }) +
        place(fill('M0 0Q44 60 50 140Q14 110 -16 20Z', '#1E2438'), { x: 66, y: -200, turn: -12 - flap }) +
        disc(0, -276, 66, '#2A3048', 62) +
        disc(-22, -268, 26, '#FFFFFF', 30) +
        disc(22, -268, 26, '#FFFFFF', 30) +
        disc(-18, -276, 9, '#14182A', 11) +
        disc(18, -276, 9, '#14182A', 11) +
        disc(-15, -280, 3, '#FFFFFF') +
        disc(21, -280, 3, '#FFFFFF') +
        fill('M-17 -254Q0 -262 17 -254L0 -232Z', '#F4A03A') +
        disc(-40, -246, 11, '#FF9A9A', 7, { opacity: 0.6 }) +
        disc(40, -246, 11, '#FF9A9A', 7, { opacity: 0.6 }),
      { turn: lean },
    );
  const fit = Math.min(1, stage.wide / 640);
  const row = times(count, i => {
    // The last in the row is farthest to the right, so it leads, and being drawn last it lies in
    // front of the others. It is also the one that falls.
    const isFirst = i === count - 1;
    const x = (count === 1 ? mix(-330, 60, Math.min(1, t * 1.5)) : -430 + i * 190 + 130 * t) * fit;
    // Six whole waddles in the time, each bird 0.3 of a cycle ahead of the one behind it. The
    // bounce in y below uses the same phase, so body and steps keep together.
    const waddle = 8 * Math.sin((time * 6 + i * 0.3) * 6.283);
    // The fall takes 0.44 to 0.52 and the slide starts at 0.5, so the bird already moves while it
    // is still tipping over. `own` replaces the waddle with a lean of 82 degrees and also damps
    // the bounce; by the end the slide has carried it 330 units farther and the height is 414.
    const own = slips && isFirst ? done(t, 0.44, 0.52) : 0;
    const slides = slips && isFirst ? done(t, 0.5, 0.94) : 0;
    return place(penguin(mix(waddle, 82, own), own ? 60 : 9 + 9 * Math.sin(time * 40 + i), own > 0.5), {
      x: x + 330 * slides * fit,
      y:
        390 -
        40 * Math.sin(own * 3.14) -
        20 * own +
        44 * slides -
        6 * Math.abs(Math.sin((time * 6 + i * 0.3) * 6.283)) * (1 - own),
      scale: (i === 0 && count > 1 ? 0.62 : 0.86) * mix(1, fit, 0.5),
    });
  });
  const night = isNight(told);
  const scene =
    sky(night ? ['#0E1840', '#2A4A80', '#6AA0B0'] : ['#6AB4E0', '#C4E4F0', '#FFF4E8'], -450, 220) +
    (night
      ? starlight(100, 60, { time }) +
        times(5, i =>
          fill(
            `M${-900 + i * 360} -380Q${-760 + i * 360 + 60 * sway(time, 1, i / 5)} -130 ${-600 + i * 360} 60Q${-640 + i * 360} -200 ${-700 + i * 360} -400Z`,
            i % 2 ? '#6AF0C0' : '#8AB8FF',
            { opacity: 0.25 },
          ),
        )
      : '') +
    times(
      7,
      i =>
        fill(
          `M${-1100 + i * 330} 230L${-1000 + i * 330} ${-10 - ((i * 71) % 130)}L${-900 + i * 330} ${20 - ((i * 53) % 90)}L${-780 + i * 330} 230Z`,
          i % 2 ? '#DCEEF8' : '#BCDCF0',
        ) + fill(`M${-900 + i * 330} ${20 - ((i * 53) % 90)}L${-780 + i * 330} 230H${-920 + i * 330}Z`, '#9AC4E0'),
    ) +
    rect(-1300, 220, 2600, 90, night ? '#1E4A7A' : '#3E9AC0') +
    fill('M-1300 290Q0 250 1300 290V1300H-1300Z', '#E8F4FA') +
    times(9, i => line(`M${-860 + i * 210} ${330 + (i % 3) * 44}h${110 + (i % 4) * 30}`, '#BCDCF0', 8)) +
    row +
    flakes(time, 70);
  return seen(scene, stage.isLoop ? 1 : mix(1, 1.06, stage.isLoop ? 0 : time)) + edges(0.35);
}

/** Far down, something has woken. */
function kraken(time: number, stage: Stage) {
  const { told } = stage;
  // A loop stays around 0.7, when the arms are up and have begun to grip.
  const t = stage.isLoop ? 0.7 + 0.03 * sway(time) : time;
  const isStorm = !/\b(?:calm|sunny|day)\b/.test(told);
  const fit = Math.min(1, stage.wide / 660);
  const skin =
    { red: '#B83A4A', green: '#3E8A6A', purple: '#7A4A9A', blue: '#3A5AA0', black: '#2E2A44' }[
      /\b(red|green|purple|blue|black) (?:\w+ )?(?:kraken|octopus|squid|tentacles?)/.exec(told)?.[1] ?? ''
    ] ?? '#9A3A5A';
  const dim = shade(skin, 0.28);
  // The second stage begins where the first ends, at 0.56. The eyes come up from 0.5 to 0.6,
  // across that change.
  const [rises, grabs] = [done(t, 0.16, 0.56), done(t, 0.56, 0.8)];
  const eyes = done(t, 0.5, 0.6);
  // Each curls at its end, and more once it has hold of something.
  const tentacle = (x: number, lean: number, i: number, high: number) => {
    // The arms start one after another. The first is out when `rises` reaches 0.55, the fourth
    // goes from 0.27 to 0.82, so all of them are up before the rise is over.
    const up = done(rises, i * 0.09, 0.55 + i * 0.09);
    if (up <= 0) return '';
    // The root lies at 640, far below the surface. With `lean` 1 the arm starts 8 degrees to the
    // left of straight up and then bends to the right, so it leans away first and curls back over
    // the ship.
    let [px, py, turn] = [x, 640, -90 - lean * 8];
    const spine: Spine = Array.from({ length: 13 }, (_, k) => {
      const part = k / 12;
      // The point is taken before the step is made, so the first one stays at the root. The width
      // narrows from 92 to 14.
      const at: [number, number, number] = [px, py, mix(92, 14, part)];
      // The turn adds up from point to point, which makes a curl and not just a slant. Leaving out
      // the wobble, the last segment has turned by about 136 degrees, and by about 50 more at full
      // grip. The wobble runs two whole cycles, so it ends as it began.
      turn += lean * (mix(2, 34, part ** 2) + 9 * grabs * part) + 5 * Math.sin((time * 2 + i * 0.2 + part) * 6.283);
      // `up` scales the length of the segments, so the arm grows out of its root instead of being
      // moved up whole.
      const far = 96 * high * up * (1 - 0.45 * part);
      px += far * Math.cos((turn * Math.PI) / 180);
      py += far * Math.sin((turn * Math.PI) / 180);
      return at;
    });
    // A wider, shifted copy in the darker tone gives the arm its shaded edge. The suckers leave
    // out the root and the last two points and sit towards the side it curls to.
    return (
      fill(stroke(spine.map(([sx, sy, wide]) => [sx + 7, sy + 6, wide + 9])), dim) +
      fill(stroke(spine), skin) +
      spine
        .slice(1, 11)
        .map(([sx, sy, wide]) => disc(sx + lean * wide * 0.2, sy, wide * 0.14, '#F4C8C0'))
        .join('')
    );
  };
  const tilt = 9 * sway(time, 1) + 14 * grabs;
  const ship =
    line('M-110 0V-330M90 0V-270', '#4A3226', 17) +
    fill(
      `M-190 -310H-40Q${-10 + 14 * sway(time, 3)} -200 -40 -90H-190Q${-160 + 14 * sway(time, 3)} -200 -190 -310Z`,
      '#F0E4CC',
    ) +
    fill(
      `M20 -250H150Q${176 + 14 * sway(time, 3)} -160 150 -70H20Q${46 + 14 * sway(time, 3)} -160 20 -250Z`,
      '#F0E4CC',
    ) +
    fill('M-110 -330l70 16l-70 18Z', '#C8323E') +
    fill('M-260 -40H-180V0H220L300 -60Q270 90 180 110H-190Q-250 70 -260 -40Z', '#7A4A34') +
    fill('M-240 40Q0 70 270 20Q240 96 180 110H-190Q-226 86 -240 40Z', '#5A3424') +
    times(5, i => rect(-130 + i * 66, 20, 26, 24, '#2A1820', 4)) +
    times(
      3,
      i =>
        disc(-60 + i * 60, -24 - 6 * Math.abs(sway(time, 7, i / 3)) * grabs, 13, '#E8B490') +
        rect(-72 + i * 60, -14, 24, 24, ['#C8323E', '#3A6AB0', '#E8E0D0'][i]!, 4),
    );
  // Two arms are drawn behind the head and the ship and two in front of the ship, which is what
  // makes it look embraced. Lightning shows only within 0.025 of 0.3 and of 0.72. The rain falls
  // through its 960 units four whole times, so the drops end where they began.
  const scene =
    sky(isStorm ? ['#141A30', '#2E3E5A', '#5E7480'] : ['#5AA0D0', '#B8DCE8', '#FCF0D0'], -450, 200) +
    (isStorm
      ? times(13, i =>
          disc(-900 + i * 150 + 30 * sway(time, 1, i / 9), -370 + (i % 3) * 40, 190, i % 2 ? '#1E2638' : '#2A3448', 84),
        )
      : '') +
    (isStorm && (Math.abs(t - 0.3) < 0.025 || Math.abs(t - 0.72) < 0.025)
      ? rect(-1300, -1300, 2600, 2600, '#DCE4FF', 0, { opacity: 0.35 }) +
        line('M-330 -460l-40 140l50 -8l-70 170', '#FFFFFF', 11)
      : '') +
    rect(-1300, 190, 2600, 1200, '#24486A') +
    tentacle(-430 * fit, 1, 0, 1.36) +
    tentacle(450 * fit, -1, 1, 1.44) +
    (eyes > 0
      ? place(
          fill('M-260 500Q-280 40 0 -10Q280 40 260 500Z', skin) +
            fill('M60 0Q280 40 260 500H120Q180 200 60 0Z', dim) +
            [-1, 1]
              .map(side =>
                place(
                  fill('M-60 14Q0 -44 60 -6Q40 44 -10 44Q-46 40 -60 14Z', '#FFE27A') +
                    fill('M0 -24Q16 8 0 40Q-16 8 0 -24Z', '#1A1020') +
                    line('M-70 4Q0 -60 72 -20', dim, 17),
                  { x: side * 110, y: 110, flip: side < 0 },
                ),
              )
              .join(''),
          { x: 0, y: mix(330, -110, eyes), scale: 1 },
        )
      : '') +
    swell(250, '#2E5A7E', time) +
    place(ship, { x: 0, y: 260 - 40 * grabs + 12 * sway(time, 2), turn: tilt, scale: 0.98 * mix(fit, 1, 0.3) }) +
    tentacle(-210 * fit, 1, 2, 0.9) +
    tentacle(250 * fit, -1, 3, 0.84) +
    swell(350, '#1E4262', time, 0.3) +
    spray(-300 * fit, 360, (t * 2 + 0.1) % 1, 190, 130, 4) +
    spray(330 * fit, 360, (t * 2 + 0.5) % 1, 190, 130, 6) +
    (isStorm
      ? many(150, 4, ({ between, next }) =>
          line(`M0 0l-9 46`, '#CFE0F4', 4, {
            opacity: 0.5,
            transform: `translate(${between(-900, 900)} ${-480 + 960 * ((next() + time * 4) % 1)})`,
          }),
        )
      : '');
  return seen(scene, mix(1, 1.08, t)) + edges(0.5);
}

const FOLK = `${ANYBODY} ${WORN} ${KIN} me sailor fisherman`;
const SEA =
  'sea ocean water wave sunset sunrise night moon star blue big huge giant out of jump leap breach splash loop slow beautiful';

/**
 * Whale and penguins end in another place than they began, and theirs are the drawings wrapped in
 * `fading`. The others either return to their start or hold their story time in a loop. Whoever
 * adds a scene that travels has to choose one of these ways.
 */
export const wilds = {
  whale: {
    tells: [
      /\b(?:whale|orca)s?\b/,
      /\b(?:jump\w*|leap\w*|breach\w*|comes? (?:up|out)|surfac\w*|next to|beside|near|boat|sea|ocean|splash\w*|moon|sunset)\b/,
    ],
    unless:
      /\b(?:sky|clouds?|underwater|under the|fly|flies|flying|submarine|captain|eats?|swallow\w*|city|stars|space|bus|beach\w*|sings?|baby|deep)\b/,
    shows: `${FOLK} ${SEA} whale orca humpback white killer come up surface next beside near boat small little row rowboat kayak ship look see dive back fin tail`,
    draw: fading(whale),
  },
  shark: {
    tells: [
      /\bsharks?\b/,
      /\b(?:fin|swim\w*|attack\w*|jump\w*|comes?|water|sea|ocean|surfer|beach|teeth|behind|circl\w*|bursts?)\b/,
    ],
    unless:
      /\b(?:baby shark|cute|friend\w*|rid(?:e|es|ing)|aquarium|tank|dentist|loan|suit|cook\w*|whale|dolphin|dragon|tornado|underwater|diver|cage|office)\b/,
    shows: `${FOLK} ${SEA} shark fin swim swimmer surfer attack come beach teeth tooth mouth open behind circle burst up near toward white scary great notice know scream`,
    draw: shark,
  },
  dolphins: {
    tells: [/\bdolphins?\b/],
    unless:
      /\b(?:girl|boy|man|woman|rid(?:e|es|ing)|underwater|aquarium|hoop|ring|trainer|shark|space|city|kiss\w*|ball)\b/,
    shows: `${SEA} dolphin dolphins boat ship next beside near swim dive play pod group three two together through golden pink`,
    draw: dolphins,
  },
  dinosaur: {
    tells: [
      /\b(?:dinosaurs?|t-?rex|tyrannosaur\w*|raptor)\b/,
      /\b(?:roar\w*|com(?:e|es|ing)|walk\w*|chas\w*|jungle|forest|attack\w*|stomp\w*|appear\w*|runs?|hunt\w*|scares?|looks?)\b/,
    ],
    unless:
      /\b(?:cake|egg|baby|cute|toy|city|school|rid(?:e|es|ing)|robot|dragon|museum|skeleton|two|fight\w*|danc\w*|meteor\w*|pizza|costume|hug\w*|supermarket|eats?)\b/,
    shows: `${FOLK} dinosaur dino t-rex trex rex tyrannosaurus raptor roar come out walk chase run jungle forest tree attack stomp appear hunt scare look huge big giant teeth mouth open ground shake car jeep truck explorer scientist volcano fern prehistoric scream epic toward`,
    draw: dinosaur,
  },
  penguins: {
    tells: [/\bpenguins?\b/],
    unless:
      /\b(?:suit|office|fl(?:y|ies|ying)|city|beach|danc\w*|bear|seal|girl|boy|man|woman|egg|skat\w*|space|robot|zoo|fish|swim\w*|hat|christmas)\b/,
    shows:
      'penguin penguins walk waddle slip slide fall tumble trip ice snow row line march group family baby little belly antarctica south pole cold winter night northern light star aurora funny cute one after another behind iceberg sea look wave',
    draw: fading(penguins),
  },
  kraken: {
    tells: [
      /\b(?:kraken|giant (?:octopus|squid)|sea monster|tentacles?)\b/,
      /\b(?:ship|boat|pirates?|sailors?|sea|storm|ocean)\b/,
    ],
    unless:
      /\b(?:submarine|underwater|diver|girl|mermaid|cute|baby|cook\w*|city|robot|bath\w*|whale|dragon|aquarium)\b/,
    shows: `${FOLK} ${SEA} kraken octopus squid monster tentacle ship boat pirate crew attack grab rise come up pull down sink wrap storm lightning rain eye deep wood old sail from below under around crush`,
    draw: kraken,
  },
} satisfies Record<string, Tableau>;
