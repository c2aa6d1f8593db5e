/*
 * Draws four meetings with something uncanny as SVG strings: a man turning into a wolf, a beast
 * taller than the forest, a dragon called up by hand signs, and a sword pulled from a lake. Each
 * drawing function reads colours and variants out of `stage.told`, maps the time onto overlapping
 * stages between 0 and 1, and layers its shapes back to front. Where a person acts, a list of
 * `Beat` poses goes through `performed`, and the hand and head positions that come back place
 * glows, sparks and breath. For a looping stage the time is bent or held still, so that the
 * one-way story does not run. The `foes` table links the functions to their wording.
 */
import { mix as blend, shade } from '../../../assets/src/lib/colour';
import type { Spine } from '../../../assets/src/lib/path';
import { flow, stroke, way, within } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { type Beat, performed, sword, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  flock,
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
import { flakes } from './rain';
import { ANYBODY, KIN, WORN } from './words';
import { wyrmHead } from './wyrm';

/** What is larger than whoever meets it, or was a man a moment ago. */

const COATS = table<Readonly<Record<string, string>>>({
  black: '#34303E',
  white: '#E6EAF2',
  grey: '#7E8698',
  gray: '#7E8698',
  brown: '#7A5440',
  red: '#A84A34',
  orange: '#E8823A',
  golden: '#E0AE4A',
  silver: '#B8C2D2',
  blue: '#5A84C8',
});
/**
 * `giantbeast` reads this table for the hero's energy as well as for eyes, without a fallback
 * there. A colour word removed here must also leave the pattern that picks the energy.
 */
const LIGHTS = table<Readonly<Record<string, string>>>({
  gold: '#FFC83A',
  golden: '#FFC83A',
  yellow: '#FFE04A',
  red: '#FF4A3A',
  blue: '#5AB8FF',
  green: '#7AF07A',
  purple: '#C07AFF',
  white: '#FFFFFF',
  amber: '#FFB02E',
});
/**
 * One extra word may stand between colour and noun, so "black shaggy fur" counts but "black and
 * very shaggy fur" does not. Group 1 is the key into `COATS`, so a colour added here needs an
 * entry there.
 */
const FUR =
  /\b(black|white|grey|gray|brown|red|orange|golden|silver|blue)(?: \w+)? (?:fur|coat|wol(?:f|ves)|werewolf|fox|bear|tiger|cat|lion)\b/;
/**
 * Text without a match looks up an empty key, which the table does not hold, and so ends at
 * `usual`. The first match in the text wins.
 */
const furIn = (told: string, usual: string) => COATS[FUR.exec(told)?.[1] ?? ''] ?? usual;
/**
 * Works like `furIn`, but the colour has to belong to the eyes: "red glowing eyes" gives red,
 * while "red cloak" leaves the usual colour.
 */
const eyesIn = (told: string, usual: string) =>
  LIGHTS[/\b(gold|golden|yellow|red|blue|green|purple|white|amber)(?: \w+)? eyes?\b/.exec(told)?.[1] ?? ''] ?? usual;

/** Hair that stands on end along a line from here to there. */
const bristles = (
  from: readonly [number, number],
  to: readonly [number, number],
  count: number,
  long: number,
  tone: string,
) =>
  long < 2
    ? ''
    : fill(
        `M${from[0]} ${from[1]}${Array.from({ length: count }, (_, i) => {
          const [a, b] = [(i + 0.4) / count, (i + 1) / count];
          const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
          const far = Math.hypot(dx, dy);
          const out = long * (0.7 + 0.5 * Math.abs(Math.sin(i * 2.3)));
          return `L${from[0] + dx * a + (dy / far) * out} ${from[1] + dy * a - (dx / far) * out}L${from[0] + dx * b} ${from[1] + dy * b}`;
        }).join('')}Z`,
        tone,
      );

/** The moon comes out of the clouds, and it begins with his hands. */
function werewolf(time: number, stage: Stage) {
  const { told } = stage;
  // On a loop the story runs forward and then back: time 0.25 gives 0.5, time 0.5 gives 1, and
  // time 1 is at 0 again, so the last frame meets the first.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The colour of the fur is cut out first, so that "brown fur" cannot be taken for a trait of the
  // man.
  const human = roleIn(told.replace(/\b(?:black|white|gr[ae]y|brown|red|silver) (?:fur|wolf|werewolf)/g, ''), {
    hair: '#3A2A30',
    coat: '#B84A44',
  });
  const fur = furIn(told, '#4A4456');
  const eyes = eyesIn(told, '#FFC83A');
  // The change itself, from 0 for the man to 1 for the wolf. Skin, shoulders, snout, ears and
  // shirt hang on this value rather than on the time, so moving its two limits moves them all
  // together.
  const part = done(t, 0.26, 0.66);
  const howls = done(t, 0.76, 0.86);
  // The skin has taken the full colour of the fur once `part` reaches 0.7, before the snout is
  // full grown at 0.95. Hands, neck and head share it, so no seam shows between them.
  const skin = blend(human.skin, fur, done(part, 0.1, 0.7));
  const dim = shade(skin, 0.22);
  // Trembles only while the change is under way. It uses the raw time, since on a loop `t` slows
  // down near its turning points and the trembling would slow with it.
  const shake = part > 0 && part < 1 ? 6 * Math.sin(time * 330) : 0;
  const wide = mix(150, 236, part);
  // He bends double before the change starts and straightens as it ends. The value is added to the
  // y of the body, and again in part to the head, so the head sinks further than the shoulders.
  const hunch = 60 * done(t, 0.14, 0.3) * (1 - done(t, 0.6, 0.78));
  const snout = done(part, 0.35, 0.95);
  const ears = done(part, 0.4, 0.9);
  // The jaws open halfway through the change, by 0.45 when `part` is 0.5, close again as it ends,
  // and open fully for the howl. Taking the larger value lets the howl take over without a jump.
  const open = Math.max(howls, 0.45 * Math.sin(part * 3.14));
  const torn = done(part, 0.3, 0.8);
  // Draws one arm for side -1 or 1, mirroring by sign instead of by a flip. Bare arm, sleeve and
  // hand are laid in that order, and the sleeve fades with `torn` to uncover the arm below it.
  const hand = (side: number) => {
    const up = done(t, 0.12, 0.3) * (1 - 0.4 * howls);
    // The hand rises from 560 to 250 and drops back partly in the howl: `up` then falls to 0.6 and
    // the target is 290, which puts it at 398.
    const [x, y] = [side * mix(wide + 30, wide + 60, up), mix(560, 250 + 40 * howls, up)];
    return (
      line(
        `M${side * (wide - 26)} 240Q${side * (wide + 90)} ${mix(420, 400, up)} ${x} ${y + 30}`,
        skin,
        mix(62, 86, part),
      ) +
      line(`M${side * (wide - 26)} 236L${side * (wide + 34)} ${mix(330, 326, up)}`, human.coat, mix(76, 96, part), {
        opacity: 1 - torn,
      }) +
      place(
        disc(0, 0, mix(38, 56, part), skin) +
          times(4, i =>
            place(
              line(`M0 -24V${-mix(58, 84, part)}`, i % 2 ? skin : dim, mix(19, 26, part)) +
                (part > 0.2
                  ? fill(`M-10 ${-mix(62, 90, part)}L0 ${-mix(72, 140, part)}L10 ${-mix(62, 90, part)}Z`, '#F4ECDC')
                  : ''),
              { turn: -36 + i * 24 },
            ),
          ),
        { x, y, turn: side * 12 + 7 * Math.sin(time * 200) * (part > 0 && part < 1 ? 1 : 0) },
      )
    );
  };
  // Built around its own origin, so that the scene can tilt and scale it as one piece. Ears and
  // bristles come first because the skull must cover their roots. The human hair takes on the
  // colour of the fur and is dropped at 0.9, and the muzzle replaces the human mouth and nose as
  // soon as `snout` leaves 0.
  const head =
    (ears > 0
      ? [-1, 1]
          .map(side =>
            place(
              fill('M-46 10Q-40 -90 14 -140Q50 -70 50 14Z', skin) +
                fill('M-20 4Q-16 -60 12 -96Q30 -50 28 6Z', shade(fur, 0.4)),
              { x: side * 70, y: -96, scale: ears, flip: side < 0, turn: side * 10 },
            ),
          )
          .join('')
      : '') +
    bristles([-58, 96], [-96, -70], 6, 44 * part, skin) +
    bristles([96, -70], [58, 96], 6, 44 * part, skin) +
    fill('M-94 -30Q-94 -120 0 -122Q94 -120 94 -30Q96 54 50 96Q0 126 -50 96Q-96 54 -94 -30Z', skin) +
    (part < 0.9
      ? fill(
          'M-98 0Q-112 -136 -10 -140Q110 -148 98 0L84 -44Q60 -50 52 -80Q10 -54 -40 -68L-52 -50Q-78 -54 -84 -36Z',
          blend(human.hair, fur, part),
        )
      : '') +
    [-1, 1]
      .map(
        side =>
          shine(side * 38, -8, 76, eyes, 0.8 * done(part, 0.2, 0.6)) +
          disc(
            side * 38,
            -8,
            17,
            blend('#FFFFFF', eyes, done(part, 0.2, 0.6)),
            17 - 8 * part * (1 - howls) - 10 * howls,
          ) +
          disc(side * 38, -8, mix(9, 5, part), '#1C1420', 11 - 6 * howls) +
          line(
            `M${side * 16} ${mix(-36, -24, part)}L${side * 64} ${mix(-42, -52, part)}`,
            shade(skin, 0.5),
            mix(8, 15, part),
          ),
      )
      .join('') +
    (snout > 0
      ? place(
          fill('M-58 -10Q-64 50 -44 86Q0 116 44 86Q64 50 58 -10Q30 -44 0 -44Q-30 -44 -58 -10Z', skin) +
            fill('M-58 -10Q-64 50 -44 86Q-20 100 0 102V-44Q-30 -44 -58 -10Z', '#FFFFFF', { opacity: 0.12 }) +
            (open > 0.08
              ? fill(
                  `M-44 44Q0 30 44 44Q46 ${60 + 76 * open} 0 ${70 + 96 * open}Q-46 ${60 + 76 * open} -44 44Z`,
                  '#6A1A2A',
                ) +
                disc(0, 60 + 66 * open, 24, '#E0707A', 20 * open) +
                [-34, -14, 8, 28]
                  .map((x, i) => fill(`M${x} 40l7 ${i % 3 ? 18 : 34}l7 ${i % 3 ? -18 : -34}Z`, '#FFFDF0'))
                  .join('') +
                [-26, 14].map(x => fill(`M${x} ${62 + 76 * open}l6 -24l7 24Z`, '#FFFDF0')).join('')
              : line('M-36 56Q0 70 36 56M0 24V60', '#1C1420', 7)) +
            fill('M-30 -22Q0 -38 30 -22Q26 10 0 18Q-26 10 -30 -22Z', '#1C1420') +
            disc(-10, -16, 6, '#FFFFFF', 4, { opacity: 0.5 }),
          { y: 34, scale: snout },
        )
      : part < 0.3
        ? line(t > 0.14 ? 'M-20 62Q0 52 20 62' : 'M-16 60H16', '#8A3E48', 7) + line('M0 10Q8 28 -4 30', dim, 6)
        : '');
  // The moon lies behind the clouds, and those drift apart and fade before `part` starts at 0.26,
  // so its light comes ahead of the change. In the figure the shirt goes over the chest, the head
  // over the shirt, and the hands over everything, since he holds them up in front of himself.
  const scene =
    sky(['#0A0E28', '#1C2650', '#44527E'], -450, 300) +
    starlight(70, 100, { time }) +
    disc(0, -150, 300, '#F8F2D6') +
    disc(-110, -220, 44, '#E8E0C0') +
    disc(120, -70, 60, '#E8E0C0') +
    disc(60, -290, 26, '#E8E0C0') +
    shine(0, -150, 720, '#E4E8FF', 0.55) +
    times(3, i =>
      fill(`M${-900 + i * 420} ${-210 + i * 60}q120 -70 240 0q130 -40 210 50q-230 40 -450 0Z`, '#2A3660', {
        opacity: 0.75 * (1 - done(t, 0.02, 0.22)),
        transform: `translate(${(i - 1) * 400 * done(t, 0, 0.3)} 0)`,
      }),
    ) +
    times(12, i => {
      // Trees within 330 of the middle are left out, which drops numbers 4 to 7, from x -272 to
      // 244, and keeps the view of the moon open behind him.
      const [x, high] = [-960 + i * 172, 360 + ((i * 71) % 190)];
      return Math.abs(x) < 330 ? '' : fill(`M${x - 100} 480L${x} ${480 - high}L${x + 100} 480Z`, '#10182E');
    }) +
    rect(-1300, 430, 2600, 900, '#10182E') +
    place(
      fill(
        `M-60 100Q${-wide} 130 ${-wide - 14} 250L${-wide + 10} 900H${wide - 10}L${wide + 14} 250Q${wide} 130 60 100Z`,
        skin,
      ) +
        bristles([-wide - 10, 330], [-70, 104], 8, 50 * part, skin) +
        bristles([70, 104], [wide + 10, 330], 8, 50 * part, skin) +
        // His shirt gives way from the neck down.
        fill(
          `M-52 ${mix(116, 330, torn)}L${-wide + 16} ${mix(150, 260, torn)}L${-wide - 6} ${mix(260, 330, torn)}L${-wide + 10} 900H${wide - 10}L${wide + 6} ${mix(260, 330, torn)}L${wide - 16} ${mix(150, 260, torn)}L${mix(52, 90, torn)} ${mix(116, 350, torn)}L${mix(10, 40, torn)} ${mix(150, 300, torn)}L0 ${mix(160, 420, torn)}L${mix(-10, -40, torn)} ${mix(150, 320, torn)}Z`,
          human.coat,
        ) +
        (part > 0.4 ? line(`M-60 250Q-20 280 0 250Q20 280 60 250`, dim, 8, { opacity: part }) : '') +
        fill('M-44 40H44V130Q0 160 -44 130Z', dim) +
        place(head, {
          y: mix(-40, -70, howls) + hunch * 0.6,
          turn: 4 * sway(time, 2) * (1 - howls) - 13 * howls,
          scale: mix(1, 1.12, part),
        }) +
        hand(-1) +
        hand(1),
      { x: shake, y: mix(80, 60, part) + hunch, scale: mix(0.94, 1.06, part) },
    ) +
    (howls > 0
      ? times(3, i => {
          // Three rings start a third of a cycle apart and grow from 190 to 690 while they fade.
          // They fade to nothing by the end of a cycle, so the leap back to the start is not seen.
          const own = (time * 4 + i / 3) % 1;
          return disc(0, 60, 190 + 500 * own, 'none', undefined, {
            stroke: '#FFFFFF',
            strokeWidth: 8,
            opacity: 0.35 * howls * (1 - own),
          });
        })
      : '');
  // A loop keeps its zoom at 1, while a single run slowly closes in from 1.02 to 1.1.
  return seen(scene, stage.isLoop ? 1 : mix(1.02, 1.1, t), 0, 20) + edges(0.55);
}

/**
 * What tells one beast from another: two colours and two switches. `isRound` swaps pointed ears
 * for discs, and `isStriped` adds stripes to the face.
 */
interface Kind {
  fur: string;
  light: string;
  isRound?: boolean;
  isStriped?: boolean;
}
/**
 * The keys have to be the words of `BEAST`, because `giantbeast` looks a match up here and takes
 * it for granted that it is found.
 */
const KINDS = table<Readonly<Record<string, Kind>>>({
  fox: { fur: '#E8782E', light: '#FFF0DA' },
  wolf: { fur: '#7A8296', light: '#E4E8F0' },
  bear: { fur: '#7A5240', light: '#C89A74', isRound: true },
  tiger: { fur: '#F0923A', light: '#FFF4E0', isRound: true, isStriped: true },
  cat: { fur: '#5A5470', light: '#E0DCEA' },
  lion: { fur: '#E0A84A', light: '#FFF0CC', isRound: true },
});
/**
 * Singular words only, so "wolves" does not match and would fall back to the fox. Having no global
 * flag, it also removes just the first beast when it is used in a replace.
 */
const BEAST = /\b(fox|wolf|bear|tiger|cat|lion)\b/;

/** The forest is only as high as its shoulder. */
function giantbeast(time: number, stage: Stage) {
  const { told } = stage;
  // The two Japanese names are turned into "fox" before the search. With several animals in the
  // text the first one named is drawn.
  const kind = BEAST.exec(told.replace(/\bkitsune|\bkyuubi/, 'fox'))?.[1] ?? 'fox';
  const { light, isRound, isStriped, fur: usual } = KINDS[kind]!;
  const fur = furIn(told, usual);
  const dim = shade(fur, 0.26);
  // Who only looks at it has nothing to fear.
  const fights = /\b(?:vs\.?|versus|against|fight\w*|battl\w*|attack\w*|faces|facing)\b/.test(told);
  // The cut drops everything from the start of the text through the hero's hair colour, provided
  // no comma or full stop comes before it. An eye colour named ahead of the hair goes with it, so
  // only later eyes can belong to the beast.
  const eyes = eyesIn(
    told.replace(/^[^.,]*\bwith (?:\w+ )?(?:white|red|blue) hair/, ''),
    fights ? '#FF3A2E' : '#FFC83A',
  );
  // Either nine or one. The plural "tails" alone is enough for nine, so "two tails" gives nine as
  // well.
  const tails = /\bnine[- ]?(?:tail|\w+ tail)|\b9[- ]?tail|\btails\b|\bkitsune|\bkyuubi/.test(told) ? 9 : 1;
  // A loop hovers around 0.62, where the beast is up, its eyes are open and, in a fight, its roar
  // is at full strength. The small sway keeps it breathing without passing through the story.
  const t = stage.isLoop ? 0.62 + 0.02 * sway(time) : time;
  // First it rises, then it opens its eyes, and from there the story splits. Without a fight it
  // bows, and `roars`, `charge`, `leap` and `meets` stay 0; in a fight `bows` stays 0. Later
  // shapes can therefore use all of these values without asking again which story it is.
  const up = done(t, 0.02, 0.3);
  const looks = done(t, 0.3, 0.38);
  const bows = fights ? 0 : done(t, 0.52, 0.84);
  const roars = fights ? done(t, 0.42, 0.5) * (1 - done(t, 0.64, 0.7)) : 0;
  const charge = fights ? done(t, 0.46, 0.66) : 0;
  const leap = stage.isLoop || !fights ? 0 : done(t, 0.7, 0.92);
  // Jumps straight to 1 when `t` passes 0.9, shortly before the leap ends at 0.92, then sinks to
  // 0.5 by the end. The sudden start is what makes it a blow.
  const meets = stage.isLoop || !fights ? 0 : t > 0.9 ? 1 - 0.5 * done(t, 0.94, 1) : 0;
  // The beast's word is taken out, so that the animal does not count when the hero's looks are
  // read.
  const hero = roleIn(told.replace(BEAST, ''), { hairdo: 'spiky', coat: '#E87A2E', scarf: '#E0463E', legs: '#2E3454' });
  // Blue unless the text names a colour right before a word such as "fire" or "aura". The colours
  // in this pattern are all keys of `LIGHTS`, which is what the assertion relies on.
  const energy =
    LIGHTS[
      /\b(red|blue|green|purple|golden|white) (?:energy|light|power|aura|flame|fire|ball)/.exec(told)?.[1] ?? 'blue'
    ]!;
  const fan = times(tails, i => {
    // Nine tails stand 19 degrees apart, from -76 over 0 for the middle one to 76. A single tail
    // gets a fixed 34, and this also avoids dividing by `tails - 1` when that is 0.
    const turn = tails > 1 ? -76 + (152 / (tails - 1)) * i : 34;
    return place(
      fill('M-40 40Q-120 -220 -40 -440Q0 -540 50 -570Q70 -420 92 -330Q110 -150 40 40Z', i % 2 ? fur : dim) +
        fill('M-66 -360Q-30 -500 50 -570Q64 -470 84 -370Q50 -400 20 -360Q-20 -400 -66 -360Z', light),
      { y: 120, turn: turn * up + 7 * sway(time, 2, i / 9), scale: (tails > 1 ? 0.98 : 0.8) * (0.4 + 0.6 * up) },
    );
  });
  // Only the right ear is drawn out; the left one is its flipped copy. A roar turns both by
  // opposite angles.
  const ear = (side: number) =>
    place(
      isRound
        ? disc(100, -150, 56, fur) + disc(100, -146, 32, light)
        : fill('M40 -110Q80 -270 178 -320Q206 -190 168 -60Z', fur) +
            fill('M80 -130Q110 -230 166 -270Q178 -180 150 -84Z', '#4A2434'),
      { flip: side < 0, turn: side * -6 * roars },
    );
  // The ears go first so that the head covers their base. The eyes scale with `looks` and shrink
  // again with `bows`, but never below 0.12, so a bowed beast keeps two narrow slits rather than
  // losing its eyes. The nose comes last, on top of the open mouth.
  const face =
    ear(-1) +
    ear(1) +
    fill(
      'M-190 10L-266 60L-196 66L-240 130L-150 116Q-90 190 0 200Q90 190 150 116L240 130L196 66L266 60L190 10Q180 -150 0 -160Q-180 -150 -190 10Z',
      fur,
    ) +
    fill(
      'M-180 60L-266 60L-196 66L-240 130L-150 116Q-90 190 0 200Q90 190 150 116L240 130L196 66L266 60L180 60Q100 20 46 70H-46Q-100 20 -180 60Z',
      light,
    ) +
    (isStriped
      ? line('M0 -156V-90M-50 -150L-40 -96M50 -150L40 -96M-180 -20L-120 -10M180 -20L120 -10', '#3A2430', 17)
      : '') +
    [-1, 1]
      .map(
        side =>
          shine(side * 84, -20, 170, eyes, 0.75 * looks) +
          place(
            fill('M-46 10Q-10 -34 48 -30Q40 18 -4 24Q-30 24 -46 10Z', eyes) +
              fill('M-2 -26Q8 -2 0 22Q-10 -2 -2 -26Z', '#1A1020') +
              line('M-54 4Q-10 -46 56 -42', '#2A1626', 13),
            { x: side * 84, y: -16, flip: side < 0, scale: Math.max(0.12, (0.3 + 0.7 * looks) * (1 - bows)) },
          ),
      )
      .join('') +
    fill('M-60 40Q0 0 60 40Q70 110 0 130Q-70 110 -60 40Z', light) +
    (roars > 0.05
      ? fill(
          `M-74 100Q0 80 74 100Q80 ${110 + 110 * roars} 0 ${120 + 130 * roars}Q-80 ${110 + 110 * roars} -74 100Z`,
          '#6A1A2A',
        ) +
        disc(0, 110 + 100 * roars, 36, '#E0707A', 26 * roars) +
        [-60, 42].map(x => fill(`M${x} 96l10 52l10 -52Z`, '#FFFDF0')).join('') +
        times(3, i => fill(`M${-30 + i * 22} 92l7 20l8 -20Z`, '#FFFDF0'))
      : line('M0 84V108M-50 112Q-20 132 0 108Q20 132 50 112', '#2A1626', 8)) +
    fill('M-28 44Q0 30 28 44Q22 76 0 82Q-22 76 -28 44Z', '#1A1020');
  // Makes the hero smaller as he leaps, down to 0.7 of his size, since he moves away from the
  // viewer towards the beast.
  const fist = 1 - 0.3 * leap;
  // The poses for a fight, in rising order of `at` and timed to the values above: he gathers
  // himself while `charge` grows, crouches by 0.7 as `leap` begins, and is up at 0.92 as it ends.
  // The last pose lies past 1, so he is still drifting upwards in the final frame.
  const beats: Beat[] = [
    {
      at: 0,
      x: -20,
      y: 430,
      arms: [
        [20, 10],
        [-20, -10],
      ],
      face: 'calm',
      gaze: 0.3,
    },
    {
      at: 0.42,
      x: -20,
      y: 430,
      arms: [
        [30, 40],
        [-40, -20],
      ],
      legs: [
        [26, 4],
        [-28, -14],
      ],
      nod: -8,
    },
    {
      at: 0.6,
      x: -20,
      y: 430,
      arms: [
        [40, 60],
        [-70, -30],
      ],
      legs: [
        [40, 4],
        [-36, -30],
      ],
      lean: 8,
    },
    {
      at: 0.7,
      x: -20,
      y: 440,
      arms: [
        [30, 70],
        [-80, -50],
      ],
      legs: [
        [70, -40],
        [20, -60],
      ],
      lean: 18,
    },
    {
      at: 0.92,
      x: 10,
      y: 170,
      arms: [
        [20, -20],
        [204, 176],
      ],
      legs: [
        [50, -50],
        [-20, -80],
      ],
      lean: 4,
    },
    {
      at: 1.1,
      x: 10,
      y: 150,
      arms: [
        [20, -20],
        [204, 176],
      ],
      legs: [
        [50, -50],
        [-20, -80],
      ],
      lean: 4,
    },
  ];
  // The poses without a fight. The arm goes up between 0.6 and 0.84 while the beast bows between
  // 0.52 and 0.84, so both arrive together. The last pose repeats the one before it and holds the
  // hand there.
  const meeting: Beat[] = [
    { at: 0, x: -20, y: 430 },
    { at: 0.6, x: -20, y: 430, nod: -8 },
    {
      at: 0.84,
      x: -20,
      y: 430,
      nod: -8,
      arms: [
        [160, 172],
        [-20, -10],
      ],
    },
    {
      at: 1.2,
      x: -20,
      y: 430,
      nod: -8,
      arms: [
        [160, 172],
        [-20, -10],
      ],
    },
  ];
  // The energy, its sparks and the clash are all placed by `boy.near`, so this has to be worked
  // out before the scene. They follow the hand through the poses without positions of their own.
  const boy = performed(hero, fights ? beats : meeting, t, {
    wind: 0.5 + 0.4 * roars,
    wave: time * 6,
    scale: 0.74 * fist,
    isBehind: true,
  });
  // Trunk and four overlapping tiers, each 84 higher and 22 narrower on either side than the one
  // below. Far trees have one colour, near ones alternate between two by index.
  const tree = (i: number, near: boolean) =>
    fill('M-16 0L-10 -330H10L16 0Z', near ? '#161428' : '#2A2444') +
    times(4, k =>
      fill(
        `M${-120 + k * 22} ${-120 - k * 84}L0 ${-270 - k * 84}L${120 - k * 22} ${-120 - k * 84}Z`,
        near ? (i % 2 ? '#1C2A3A' : '#22324A') : '#33466A',
      ),
    );
  // Tails, body and face rise by the same `up`, from below the line where the ground is later
  // painted over them. The near trees stand before the beast, and the hero comes after the ground
  // so that nothing but his own glow and the clash covers him.
  const scene =
    sky(['#1A1238', '#5A2A56', '#C85A4E'], -450, 240) +
    disc(320, -300, 90, '#FFE8C0') +
    shine(0, 0, 800, '#FF8A4A', 0.4 + 0.4 * roars) +
    times(11, i => place(tree(i, false), { x: -900 + i * 180, y: 250, scale: 0.7 })) +
    place(fan, { y: mix(420, 60, up) }) +
    fill(`M-330 900Q-360 ${mix(520, 230, up)} 0 ${mix(480, 170, up)}Q360 ${mix(520, 230, up)} 330 900Z`, dim) +
    fill(`M-130 900Q-180 ${mix(560, 300, up)} 0 ${mix(500, 230, up)}Q180 ${mix(560, 300, up)} 130 900Z`, light) +
    place(face, {
      y: mix(520, -40, up) + 50 * looks + 130 * bows,
      scale: mix(0.9, 1.06, looks),
      turn: 2 * sway(time, 1) + 2 * Math.sin(time * 200) * roars,
    }) +
    (roars > 0
      ? many(30, 5, ({ between }) => {
          // Angle and starting moment are drawn per line. The lines begin on an oval 260 wide and
          // 220 high around the face, so the roar leaves its features clear, and fade as they fly
          // out.
          const own = (time * 5 + between(0, 1)) % 1;
          const a = between(0, 6.28);
          return line(
            `M${(260 + 500 * own) * Math.cos(a)} ${60 + (220 + 400 * own) * Math.sin(a)}l${70 * Math.cos(a)} ${70 * Math.sin(a)}`,
            '#FFE8D0',
            6,
            { opacity: 0.5 * roars * (1 - own) },
          );
        })
      : '') +
    [-1, 1]
      .map(side =>
        times(3, i => place(tree(i, true), { x: side * (430 + i * 190), y: 400 + i * 30, scale: 1.1 + i * 0.2 })),
      )
      .join('') +
    fill('M-1300 400Q0 340 1300 400V1300H-1300Z', '#241C38') +
    under(-20, 436, 70) +
    shine(boy.near.x, boy.near.y, 190 * charge + 240 * meets, energy, charge) +
    boy.drawing +
    (charge > 0
      ? disc(boy.near.x, boy.near.y, 26 * charge, energy) +
        disc(boy.near.x, boy.near.y, 15 * charge, '#FFFFFF') +
        times(3, i =>
          place(line('M-46 0A46 17 0 0 1 46 0', '#FFFFFF', 5), {
            ...boy.near,
            turn: time * 1400 + i * 120,
            scale: charge,
          }),
        )
      : '') +
    clash(boy.near.x, boy.near.y - 10, meets, 4);
  const shake = roars > 0 ? 6 * sway(time, 37) * roars : 0;
  // The white flash follows `meets` and lasts only as long as that stays above 0.9, which is a
  // moment around the blow.
  return place(seen(scene, 1.02, 0, 0), { x: shake, y: shake }) + dark(meets > 0.9 ? 0.2 : 0, '#FFFFFF') + edges(0.5);
}

/**
 * Searched from the top, and the first match wins, so "a fire dragon over the water" comes out as
 * water. The last pattern takes any character and stands for fire; it has to stay last, or the
 * ones after it would never be reached. The three tones run from dark to bright.
 */
const ELEMENTS: readonly (readonly [RegExp, readonly [string, string, string]])[] = [
  [/\b(?:water|wave)\b/, ['#2A6AC8', '#4AA8F0', '#D8F4FF']],
  [/\b(?:ice|frost|snow)\b/, ['#5AA0D8', '#A8DCF8', '#FFFFFF']],
  [/\b(?:lightning|thunder|electric\w*)\b/, ['#5A5AE8', '#9AB8FF', '#FFFFFF']],
  [/\b(?:shadow|dark|black)\b/, ['#2A1A4A', '#6A3AB0', '#D8A8FF']],
  [/\b(?:green|poison|wood|leaf|leaves)\b/, ['#1E7A4A', '#4AC87A', '#E0FFD0']],
  [/./, ['#D83A1E', '#FF8A2A', '#FFE88A']],
];

/**
 * The dragon's path, worked out once when the module loads: from the feet of the caller, out to
 * the left, up over the head and across to the right. Only x and y of its points are used later.
 */
const ROUTE = flow(
  way(
    '0 400 1, -90 330 1, -270 230 1, -430 40 1, -400 -190 1, -190 -310 1, 60 -320 1, 250 -230 1, 400 -130 1, 470 -90 1',
  ),
  8,
);

/** Three signs, a breath, and then what she has called. */
function summons(time: number, stage: Stage) {
  const { told } = stage;
  // A loop stays at 0.8, when the signs are done and the caster's arms are thrust out. Only things
  // driven by the raw time still move.
  const t = stage.isLoop ? 0.8 : time;
  // Dragon phrases are removed so that the "red" of "red dragon" does not end up on the caster.
  const role = roleIn(told.replace(/\bdragon of \w+|\b\w+ dragon/g, ''), {
    hairdo: 'spiky',
    coat: '#4A4E8A',
    legs: '#2E3050',
  });
  // The other way round: hair, eyes and clothes are removed, or "black hair" would call up a
  // shadow dragon.
  const element = told.replace(/\b\w+ (?:hair|eyes|cloak|jacket|coat|scarf|shirt)/g, '');
  const [deep, tone, core] = ELEMENTS.find(([word]) => word.test(element))![1];
  // Counts the signs: 0.05 gives 0, 0.1 gives 1, 0.2 gives 2, and from about 0.27 on it stays at
  // 3, which means that they are finished.
  const sign = Math.min(3, Math.floor(t / 0.09));
  const comes = stage.isLoop ? 1 : done(t, 0.36, 0.86);
  // The thrust falls between the last sign and the dragon, which starts at 0.36, so the arms are
  // almost out when it appears.
  const thrust = done(t, 0.3, 0.37);
  // Out of the ring, over the head of whoever has called it, and on to where they point.
  const fit = Math.min(1, stage.wide / 800);
  const last = ROUTE.length - 1;
  // Turns a share of the path into a point between two neighbours on it. The limit just below
  // `last` matters at 1: the index is then `last - 1` and its neighbour still exists. Only x is
  // multiplied by `fit`, so a stage 400 wide halves the sideways reach and leaves the height
  // alone.
  const at = (u: number) => {
    const spot = Math.max(0, Math.min(last - 0.001, u * last));
    const [[x1, y1], [x2, y2]] = [ROUTE[Math.floor(spot)]!, ROUTE[Math.floor(spot) + 1]!];
    return { x: mix(x1, x2, spot % 1) * fit, y: mix(y1, y2, spot % 1) };
  };
  // On a loop the head sways between the end of the path and slightly short of it. The extra 0.01
  // keeps it from pressing against the limit in `at`.
  const head = comes + (stage.isLoop ? 0.01 * sway(time) - 0.01 : 0);
  // Eighteen points from tail to head, spread between 6 percent of the distance covered and all of
  // it, so the body stretches as it flies. The width grows from 16 to 112 over the first nine
  // steps and holds to the head, and the whole body swells to full width in the first third of
  // `comes`.
  const spine: Spine = Array.from({ length: 18 }, (_, i) => {
    const { x, y } = at(head * mix(0.06, 1, i / 17));
    return [x, y + 12 * Math.sin(time * 31 - i * 0.8), mix(16, 112, Math.min(1, i / 9)) * Math.min(1, comes * 3)];
  });
  // The numbers belong to the length of 18 above. The direction is taken over two steps rather
  // than one, which makes the head less jumpy as the body waves.
  const [tip, before] = [spine[17]!, spine[15]!];
  const turn = (Math.atan2(tip[1] - before[1], tip[0] - before[0]) * 180) / Math.PI;
  // Flying left, the head would hang upside down if it were merely turned. It is mirrored and
  // turned by another 180 degrees instead, so its crown stays on top.
  const isLeft = Math.abs(turn) > 90;
  // Flames stand on the spine where it is more than 12 wide and grow with the width, so a dragon
  // that has barely begun carries none.
  const flames = spine.flatMap(([x, y, wide], i) =>
    wide > 12
      ? [
          place(fill('M-40 20Q-60 -50 0 -140Q60 -50 40 20Z', i % 2 ? tone : deep, { opacity: 0.75 }), {
            x,
            y: y - wide * 0.2,
            scale: (wide / 100) * (1 + 0.25 * Math.sin(time * 60 + i * 2)),
            turn: 24 * Math.sin(time * 31 + i),
          }),
        ]
      : [],
  );
  // Nothing is drawn at the very start, when the spine points still lie almost on top of one
  // another and give no body or direction. After that come the glow, the flames, the body and its
  // bright core, and the head last, to cover the end of the neck.
  const dragon =
    comes <= 0.01
      ? ''
      : fill(stroke(spine.map(([x, y, w]) => [x, y, w * 1.34])), deep, { opacity: 0.8 }) +
        flames.join('') +
        fill(stroke(spine), tone) +
        fill(stroke(within(spine, 0, 40)), core) +
        shine(tip[0], tip[1], 330, tone, 0.8) +
        place(wyrmHead({ tone, belly: core, horn: core }, { jaws: 0.35 + 0.65 * done(t, 0.78, 0.9), look: 'angry' }), {
          x: tip[0],
          y: tip[1],
          turn: isLeft ? turn + 180 : turn,
          flip: isLeft,
          scale: 0.25 + 0.65 * comes,
        });
  const signs: Beat['arms'][] = [
    [
      [-14, -122],
      [14, 122],
    ],
    [
      [-4, -140],
      [4, 96],
    ],
    [
      [-24, -100],
      [24, 140],
    ],
    [
      [96, 100],
      [110, 102],
    ],
  ];
  // Both poses are the same, because a sign is held and not moved through. The change comes from
  // `signs[sign]`, which snaps from one to the next.
  const beats: Beat[] = [
    {
      at: 0,
      x: -30,
      y: 400,
      arms: signs[sign],
      legs: [
        [24, 4],
        [-24, -10],
      ],
      face: 'shut',
      gaze: 0.1,
    },
    {
      at: 1,
      x: -30,
      y: 400,
      arms: signs[sign],
      legs: [
        [24, 4],
        [-24, -10],
      ],
      face: 'shut',
      gaze: 0.1,
    },
  ];
  // Begins with the arms of the third sign, so there is no jump when this list takes over from
  // `beats`, and ends with both arms stretched out.
  const casts: Beat[] = [
    {
      at: 0,
      x: -30,
      y: 400,
      arms: signs[2],
      legs: [
        [24, 4],
        [-24, -10],
      ],
      face: 'shout',
      gaze: 0.3,
    },
    {
      at: 1,
      x: -30,
      y: 400,
      arms: [
        [88, 98],
        [104, 102],
      ],
      legs: [
        [48, 4],
        [-40, -46],
      ],
      lean: 10,
      face: 'shout',
      gaze: 0.7,
    },
  ];
  // The signs are performed at a fixed 0; the casting is driven by `thrust` and not by the time,
  // so the whole movement fits into its short span.
  const one = performed(role, sign < 3 ? beats : casts, sign < 3 ? 0 : thrust, {
    wind: 0.25 + 0.6 * comes,
    wave: time * 6,
    scale: 1.22,
  });
  // The dragon comes round in front of the caster and goes on behind. It is painted over the
  // figure until `comes` reaches 0.45 and below it from then on, and the two places in the scene
  // test this so that it appears once.
  const inFront = comes > 0 && comes < 0.45;
  const scene =
    sky(['#141034', '#3A2458', '#8A4A6A'], -450, 260) +
    disc(-380, -280, 90, '#FFF2DC') +
    times(9, i =>
      fill(`M${-1240 + i * 300} 300L${-1050 + i * 300} ${-20 - ((i * 83) % 170)}L${-840 + i * 300} 300Z`, '#2A1E4A'),
    ) +
    rect(-1300, 280, 2600, 1200, '#3A2C50') +
    shine(0, 60, 900, tone, 0.2 + 0.6 * comes) +
    disc(-30, 404, 300 * thrust, 'none', 44 * thrust, { stroke: core, strokeWidth: 8, opacity: 0.8 * thrust }) +
    (inFront ? '' : dragon) +
    under(-30, 404, 140) +
    one.drawing +
    (sign < 3 ? shine(one.near.x + 20, one.near.y, 90 + 30 * sign, core, 0.5 + 0.2 * sign) : '') +
    (inFront ? dragon : '') +
    many(50, 6, ({ between, next }) => {
      // Embers rise 800 over a cycle from their own random start. The sine makes them invisible at
      // both ends, which hides the return to the bottom.
      const own = (next() + time * 2) % 1;
      return disc(between(-760, 760), 430 - 800 * own, between(3, 9) * (1 - own * 0.5), core, undefined, {
        opacity: comes * Math.sin(own * 3.14),
      });
    });
  // The view starts close on the hands at 1.24 and draws back between 0.3 and 0.6, to make room
  // for the dragon.
  return seen(scene, mix(1.24, 1, done(t, 0.3, 0.6)), 0, mix(30, 0, done(t, 0.3, 0.6))) + edges(0.5);
}

/** Nobody has held it for a thousand winters. */
function lakesword(time: number, stage: Stage) {
  const { told } = stage;
  // The same there-and-back time as for the werewolf: on a loop the sword is drawn and then goes
  // down again.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The figure is a woman unless one of these words appears. They are matched whole, so "woman"
  // does not count as "man".
  const role = roleIn(told, {
    isHer: !/\b(?:man|boy|he|his|knight|king|prince)\b/.test(told),
    coat: '#3E5A8A',
    cloak: '#7A2E44',
    hairdo: 'long',
    hair: '#3A2430',
  });
  // Changes more than colour: frozen water gets cracks, visible breath and snowfall, open water
  // gets ripples.
  const isFrozen = /\b(?:frozen|ice|icy|winter|snow|frost)\b/.test(told);
  const isBurned = /\b(?:burn\w*|scarred) (?:\w+ )?(?:hand|arm)/.test(told);
  // Grip, pull and lift follow each other with pauses between them. The times of the poses below
  // are set to these spans and have to move with them.
  const [grips, pulls, lifts] = [done(t, 0.04, 0.2), done(t, 0.32, 0.62), done(t, 0.7, 0.84)];
  const strain = grips >= 1 && pulls < 0.3 ? 3 * Math.sin(time * 260) : 0;
  const ground = 380;
  // In rising order of `at`: stand, kneel and grip, strain, heave, raise, hold. The second number
  // of `held` turns the sword, which points down at 180 and up at 366. Writing 366 instead of 6
  // makes it swing on through 186 degrees rather than back the way it came. The last pose lies at
  // 1.2, so the face is still brightening at the end.
  const beats: Beat[] = [
    {
      at: 0,
      x: -110,
      y: ground,
      arms: [
        [30, 10],
        [-20, -6],
      ],
      legs: [
        [16, 2],
        [-18, -8],
      ],
      gaze: 0.6,
      face: 'calm',
      nod: 8,
    },
    {
      at: 0.2,
      x: -110,
      y: ground,
      arms: [
        [52, 70],
        [64, 60],
      ],
      legs: [
        [76, -18],
        [-10, -92],
      ],
      lean: 34,
      gaze: 0.7,
      face: 'angry',
      nod: 6,
      held: [0, 180],
    },
    {
      at: 0.36,
      x: -110,
      y: ground,
      arms: [
        [52, 70],
        [64, 60],
      ],
      legs: [
        [76, -18],
        [-10, -92],
      ],
      lean: 30,
      gaze: 0.7,
      face: 'squeeze',
      held: [0, 180],
    },
    {
      at: 0.64,
      x: -110,
      y: ground,
      arms: [
        [70, 100],
        [84, 104],
      ],
      legs: [
        [40, 2],
        [-34, -40],
      ],
      lean: 2,
      gaze: 0.7,
      face: 'shout',
      held: [0, 180],
    },
    {
      at: 0.84,
      x: -110,
      y: ground,
      arms: [
        [30, 40],
        [206, 178],
      ],
      legs: [
        [26, 4],
        [-26, -12],
      ],
      lean: -4,
      nod: -10,
      gaze: 0.6,
      face: 'calm',
      held: [0, 366],
    },
    {
      at: 1.2,
      x: -110,
      y: ground,
      arms: [
        [30, 40],
        [206, 178],
      ],
      legs: [
        [26, 4],
        [-26, -12],
      ],
      lean: -4,
      nod: -12,
      gaze: 0.6,
      face: 'glad',
      held: [0, 366],
    },
  ];
  // Made once and used in two places, in the ice and in the hand, so the sword cannot change its
  // look when it is taken.
  const blade = place(sword('#DCF0FF', 220, '#3A4A7A'), { scale: 1.05 });
  // The hand gets the sword only when the grip is complete. The scene draws the one in the ice
  // while `grips` is below 1, so exactly one of them exists at a time.
  const one = performed(role, beats, t, {
    items: [undefined, grips >= 1 ? blade : undefined],
    wind: 0.35,
    wave: time * 2,
    scale: 1.2,
  });
  // Shared by the rim, the cracks, the sword and the piece that hides its point. They stay
  // together if the hole is moved.
  const hole = { x: 36, y: ground + 14 };
  // In order: the surface, the streaks on it and the ring around the hole. The surface tone is
  // used again for the patch over the blade, which would show up in any other colour.
  const ice = isFrozen ? ['#B8D8EC', '#DCF0FA', '#8ABCDC'] : ['#3E7AA8', '#6AA8CC', '#2E5E8A'];
  // Three puffs drift away from the mouth, growing and thinning. Without frost the opacity is 0,
  // so they are still there but not seen.
  const breath = times(3, i => {
    const own = (time * 2.5 + i * 0.12) % 1;
    return shine(
      one.head.x + 60 + 110 * own,
      one.head.y + 16 - 24 * own,
      22 + 60 * own,
      '#FFFFFF',
      isFrozen && own < 0.8 ? 0.6 * (1 - own) : 0,
    );
  });
  // The birds on the tree vanish when `pulls` and `lifts` together reach 0.3, about when the flock
  // takes off from the same spot. The figure is painted before the patch of ice below the hole, so
  // that the patch can cover the blade in the hand; it goes once `pulls` reaches 0.7 and the point
  // is out.
  const scene =
    sky(['#5A7AA0', '#A8BCD0', '#F0E4DC'], -450, 180) +
    shine(380, -40, 460, '#FFF4DC', 0.9) +
    times(8, i =>
      fill(
        `M${-1240 + i * 330} 190L${-1050 + i * 330} ${-110 - ((i * 91) % 170)}L${-840 + i * 330} 190Z`,
        i % 2 ? '#8AA0BC' : '#9CB0C8',
      ),
    ) +
    times(16, i =>
      fill(`M${-1020 + i * 136} 196l40 -${110 + ((i * 37) % 60)}l40 ${110 + ((i * 37) % 60)}Z`, '#4A6480'),
    ) +
    line('M470 200V-60M470 60L560 -40M470 110L400 20M560 -40V-90M560 -40L610 -60', '#3A3A50', 15) +
    (lifts + pulls < 0.3
      ? times(6, i =>
          fill('M-18 0Q-16 -20 4 -20L16 -28L24 -20L18 -14Q14 4 -6 4L-28 8Z', '#1C1826', {
            transform: `translate(${[400, 470, 556, 606, 440, 520][i]} ${[16, -64, -94, -64, 60, -20][i]})`,
          }),
        )
      : '') +
    flock(26, 8, done(t, 0.42, 1.25), { x: 480, y: -20, size: 1.05, far: 860 }) +
    rect(-1300, 190, 2600, 1200, ice[0]!) +
    times(12, i => line(`M${-900 + ((i * 311) % 1800)} ${214 + i * 19}h${120 + i * 14}`, ice[1]!, 7)) +
    disc(hole.x, hole.y, 100, ice[2]!, 20) +
    disc(hole.x, hole.y, 74, '#1E3E66', 14) +
    many(11, 5, ({ between }, i) => {
      // Spreads the cracks evenly around the hole with a little scatter. They start just outside
      // its edge, at 80, and run out to between 200 and 420 as the sword comes free.
      const a = (i / 11) * 6.283 + between(-0.2, 0.2);
      const r = mix(80, between(200, 420), pulls);
      return isFrozen
        ? line(
            `M${hole.x + 74 * Math.cos(a)} ${hole.y + 14 * Math.sin(a)}L${hole.x + r * 0.6 * Math.cos(a + 0.1)} ${hole.y + r * 0.16 * Math.sin(a + 0.1)}L${hole.x + r * Math.cos(a)} ${hole.y + r * 0.2 * Math.sin(a)}`,
            '#F8FFFF',
            6,
          )
        : disc(hole.x, hole.y, (80 + i * 40) * (1 + 0.04 * sway(time, 2)), 'none', (80 + i * 40) * 0.18, {
            stroke: ice[1],
            strokeWidth: 4,
            opacity: 0.4,
          });
    }) +
    shine(hole.x, hole.y - 60, 330, '#BCE8FF', 0.3 + 0.7 * pulls * (1 - lifts)) +
    (grips < 1 ? place(blade, { x: hole.x + strain, y: hole.y - 96, turn: 180 }) : '') +
    under(-110, ground + 6, 130, 0.2) +
    one.drawing +
    (isBurned ? disc(one.far.x, one.far.y, 18, '#A83A34') + disc(one.far.x + 4, one.far.y - 4, 8, '#5E1E28') : '') +
    // What is still below hides its point.
    (pulls < 0.7
      ? fill(
          `M${hole.x - 74} ${hole.y}A74 14 0 0 0 ${hole.x + 74} ${hole.y}L${hole.x + 90} ${hole.y + 330}H${hole.x - 90}Z`,
          ice[0]!,
        )
      : '') +
    breath +
    shine(one.near.x, one.near.y - 190, 260, '#FFFFFF', 0.8 * lifts * (1 - done(t, 0.88, 1) * 0.4)) +
    (isFrozen ? flakes(time, 60) : '');
  // Begins near the hole and draws back with `lifts`, so that the raised sword fits into the
  // picture.
  return seen(scene, mix(1.12, 1, lifts), mix(30, 0, lifts), mix(70, 0, lifts)) + edges(0.4);
}

/**
 * The people, clothes and relations that may turn up in all four scenes; their own words are added
 * behind it.
 */
const WHO = `${ANYBODY} ${WORN} ${KIN} vs versus naruto oc character hero heroine young`;

/**
 * The patterns and the drawing functions depend on each other. An animal added to the `tells` of
 * `giantbeast`, for instance, also needs a place in `BEAST` and `KINDS`, or it is drawn as a fox.
 * Like the patterns inside the functions, these expect lower-case text.
 */
export const foes = {
  werewolf: {
    tells: [
      /\b(?:werewol(?:f|ves)|wolf-?m[ae]n|lycan|(?:man|boy|guy|he|she|girl|woman)\b[^.]{0,60}\bwolf)\b/,
      /\b(?:chang\w*|transform\w*|turn\w*|becom\w*|shift\w*|full moon|howl\w*)\b/,
    ],
    unless:
      /\b(?:vampires?|two|dogs?|kiss\w*|pack|fight\w*|chas\w*|dragon|red riding|baby|cute|sheep|into a (?:bat|cat|frog|bird)|runs? (?:from|away))\b/,
    shows: `${WHO} bite bitten get wolfman wolf-man man-wolf werewolf lycan wolf alpha transformation transform change turn become shift shapeshift full moon moonlight howl roar growl fur eye claw fang ear muzzle forest wood night shirt tear rip torn grow super detail under cloud beast painful pain clothes body`,
    draw: werewolf,
  },
  giantbeast: {
    tells: [
      /\b(?:giant|huge|big|enormous|massive|gigantic|nine[- ]?tail\w*|9[- ]?tail\w*)\b/,
      /\b(?:fox|wolf|bear|tiger|cat|lion|kitsune|kyuubi)\b/,
      /\b(?:vs\.?|versus|against|fac(?:e|es|ing)|fight\w*|stands? (?:in front|before)|meets?|battl\w*|in front of|tails?|looks? (?:down )?at)\b/,
      /\b(?:boy|girl|ninja|hero|heroine|man|woman|warrior|kid|oc|child|samurai|knight|he|she|me|i)\b/,
    ],
    unless:
      /\b(?:cute|sleep\w*|pets?|rid(?:e|es|ing)|rock|thunder\w*|two|hugs?|feeds?|cats|house|kitchen|robot|dragon|zombies|city)\b/,
    shows: `${WHO} fox wolf bear tiger cat lion snow down nine tail kitsune kyuubi demon beast monster giant big huge forest wood tree night moon face fight battle stand front meet roar growl ninja warrior samurai epic energy ball power jump leap attack glow look up white small`,
    draw: giantbeast,
  },
  summons: {
    tells: [
      /\b(?:hand ?signs?|hand ?seals?|jutsu|summon\w*|conjur\w*|spell|casts?|(?:fire|water|ice|lightning) dragon|dragon (?:made )?(?:out )?of (?:fire|flames?|water|ice|lightning|shadow))\b/,
      /\bdragon\b/,
      /\b(?:fire|flames?|water|ice|lightning|thunder|shadow|spirit|magic|signs?|seals?|jutsu|summon\w*)\b/,
      /\b(?:ninja|girl|boy|she|he|mage|wizard|witch|sorcer\w+|hero|heroine|oc|man|woman|monk|kunoichi|samurai|i)\b/,
    ],
    unless: /\b(?:rid(?:e|es|ing)|castle|village|egg|sleep\w*|goose|cake|army|breath\w*|gold|lands?)\b/,
    shows: `${WHO} ninja kunoichi mage wizard witch sorcerer sorceress monk samurai hand sign seal jutsu summon conjure run spell cast make do dragon fire flame water ice lightning thunder shadow spirit magic come appear out fly scar spiral around huge giant burst`,
    draw: summons,
  },
  lakesword: {
    tells: [
      /\b(?:sword|blade|excalibur)\b/,
      /\b(?:lake|pond|river|ice|water)\b/,
      /\b(?:pull\w*|draws?|drawing|takes?|lifts?|out|drags?|rais\w*)\b/,
    ],
    unless:
      /\b(?:fight\w*|stone|duel|two|dragon|fish\w*|boat|skat\w*|lady of|hand (?:comes|rises|reaches)|ship|vs|ninjas?)\b/,
    shows: `${WHO} sword blade excalibur find lake pond river ice frozen water pull draw take lift raise out drag burn left right breath breathe see cold winter snow raven crow bird take off fly behind knight warrior queen break crack glow hold air up magic`,
    draw: lakesword,
  },
} satisfies Record<string, Tableau>;
