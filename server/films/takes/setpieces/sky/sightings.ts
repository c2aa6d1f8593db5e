/*
 * Draws two wonders beside a building: a creature wound around something, and a light that comes
 * down over it. Both look for the thing first in `to` and then in the words of the beat, through
 * `thingBehind`. Progress from `from` moves the event and the reactions of those who watch, so the
 * two stay in step. Parts are joined from back to front and passed to `shown` with the edges of
 * the picture.
 */
import { shade } from '../../../../../art/lib/colour';
import { aroundOf, isLimber } from '../../../../../art/things/drawn';
import { drawnOf } from '../../drawn';
import { disc, fill, line, mix, type Point, place, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, isUpright, onlookers, seenAs, shown } from '../kit';

/** What lies around a tower, and what shines above a barn. */

/** What is named behind that word, and can be drawn: "around the old church tower". */
function thingBehind(told: string, lead: RegExp) {
  // `lead` must have the wanted words as its first group. If it does not match, the list below is
  // empty and the result is undefined.
  const [, words = ''] = lead.exec(told) ?? [];
  const all = words
    .toLowerCase()
    .split(/[^\p{L}]+/u)
    .filter(Boolean)
    .slice(0, 5);
  // Tries the phrases that end in the last word first, the longest of them before the shorter,
  // since the noun usually stands last. "the old church tower" is tried whole, then "old church
  // tower", "church tower" and "tower", and only then without "tower". Five words make at most 15
  // tries.
  for (let till = all.length; till > 0; till--)
    for (let from = 0; from < till; from++) {
      const found = thingFor(all.slice(from, till).join(' '));
      if (found) return found;
    }
  return undefined;
}

const snores = (clock: number, [x, y]: Point, part: number) =>
  times(3, i => {
    // The three letters are a third of a round apart. Each is fully faded when its round ends, so
    // the jump back to the start is not seen.
    const own = (clock * 0.4 + i / 3) % 1;
    return place(line('M-14 -14H14L-14 14H14', '#FFFFFF', 8, { opacity: part * (1 - own) }), {
      x: x + 90 * own,
      y: y - 180 * own,
      scale: 0.7 + own,
    });
  });

/** Asleep around a tower, until it opens an eye. */
export function coiling(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  // Whatever is not limber is drawn with the bands of a snake, whatever its name.
  const isSnake = !isLimber(one.thing!.name);
  // There has to be something to wind around, so an oak stands in when neither `to` nor the words
  // give anything.
  const core = to.find(each => each.thing)?.thing ??
    thingBehind(beat.told ?? '', /\b(?:around|round) ([^.,;]{3,60})/i)?.thing ?? { name: 'oak' as const };
  const { drawing, box } = drawnOf(core);
  // Fits the thing into 640 by height, or by nine tenths of its width if that is more. A box 400
  // wide and 200 high counts as 360 and is scaled by about 1.78.
  const scale = 640 / Math.max(box.height, box.width * 0.9);
  const wakes = from(0.56, 0.64);
  // The part of the body behind and the part before come separately, so that the tower can be
  // drawn between them.
  const coil = isSnake ? undefined : aroundOf({ ...one.thing!, gait: wakes > 0.5 ? 'sit' : 'sleep' }, box);
  const breath = 1 + 0.012 * Math.sin(clock * 2.4);
  const own = one.thing!.colour ?? (/snake|serpent|python/.test(one.thing!.name) ? '#E8B83A' : '#8A8A8A');
  // A snake has no legs: its bands are seen before what it is around.
  const [middle, r] = [box.x + box.width / 2, Math.min(box.width * 0.34, 80)];
  // The bands climb by 0.17 of the height. The fourth is at 0.42, where the head is attached, so
  // the two numbers belong together.
  const band = (i: number) => {
    const y = box.y + box.height * (0.93 - i * 0.17);
    return `M${middle - r} ${y}Q${middle} ${y + 34} ${middle + r} ${y - 30}`;
  };
  // Each band is drawn twice, 40 wide in a darker tone and 30 in its own, which leaves a rim of 5
  // on either side.
  const bands = isSnake
    ? [0, 1, 2, 3].map(i => line(band(i), shade(own, 0.3), 40) + line(band(i), own, 30)).join('') +
      place(
        disc(0, 0, 34, own, 25) +
          disc(10, -9, 7, '#FFE27A') +
          disc(12, -9, 3, '#1A1420') +
          (Math.sin(clock * 6) > 0 ? line('M32 4l22 -6m-8 3l9 8', '#E0303A', 5) : ''),
        {
          x: middle + r + 14,
          y: box.y + box.height * 0.42 - 40 - 8 * Math.sin(clock * 2),
          turn: -12 + 10 * Math.sin(clock * 1.7),
        },
      )
    : '';
  // Brings the middle of the lower edge to 0, 0. The shift by `breath` holds the height
  // `box.height` still while the body swells: 200 * 1.012 - 2.4 is 200 again.
  const whole = place(
    (coil?.behind ?? '') +
      drawing +
      (coil ? place(coil.before, { y: (1 - breath) * box.height, scale: breath }) : bands),
    {
      x: -(box.x + box.width / 2) * scale,
      y: -(box.y + box.height) * scale,
      scale,
    },
  );
  // Uses the same 0.5 at which the body changes from `sleep` to `sit`, so the snoring ends just as
  // it gets up.
  const isAsleep = !isSnake && wakes < 0.5;
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-250, 270] : [-390, 410],
      y: 30,
      scale: 0.36,
      how: wakes > 0.3 ? 'startle' : 'look',
      part: Math.max(0.2, wakes),
    }) +
      whole +
      (isAsleep ? snores(clock, [130, -250], 1) : ''),
    { left: -420, right: 420, top: -690, low: 60 },
  );
}

/**
 * The order decides when several colours are named: "a green and gold light" is green. Without a
 * colour it is a cold white.
 */
const TONES: readonly (readonly [RegExp, string])[] = [
  [/\bgreen\b/i, '#6AF08A'],
  [/\bblue\b/i, '#6AB8FF'],
  [/\bred\b/i, '#FF5A4A'],
  [/\b(?:purple|violet)\b/i, '#B87AFF'],
  [/\bpink\b/i, '#FF8AD0'],
  [/\borange\b/i, '#FFA23A'],
  [/\b(?:gold\w*|yellow|warm)\b/i, '#FFD84A'],
];
/** A light over a barn that nobody can explain: it comes lower, and all of it turns that colour. */
export function beaming(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const tone = TONES.find(([word]) => word.test(told))?.[1] ?? '#F4F8FF';
  const built =
    to.find(one => one.thing)?.thing ??
    thingBehind(told, /\b(?:over|above|behind|in|inside|at|on) (?!the sky)([^.,;]{3,60})/i)?.thing;
  // Only something with a `high` of at least 1 is drawn below the light. For small things, `house`
  // stays empty and the light is seen alone.
  const isLand = built && drawnOf(built).box.height > 0 && (thingFor(built.name)?.high ?? 0) >= 1;
  const x = isUpright(scene) ? 70 : 200;
  const near = from(0.16, 0.5);
  // A number here, not a gradient: how far the light has opened downwards. It starts when `near`
  // is done, so the light sinks first and only then spreads.
  const beam = from(0.5, 0.62);
  const y = mix(-860, -680, near) + 14 * Math.sin(clock * 2);
  const pulse = 1 + 0.1 * Math.sin(clock * 5);
  const watchers = by.slice(0, 3).map((one, i) => {
    const px = (isUpright(scene) ? -240 : -360) + i * 150;
    const size = one.isPerson ? 1 : seenAs(one, 260, 460);
    // Hands and faces ask for `beam` before `near`, because `near` stays high once the light has
    // come down.
    return one.draw({
      x: px,
      y: 50 - (i % 2) * 16,
      scale: size,
      // One shows it to the other, and then both hold their hands before their eyes.
      hands: one.isPerson
        ? beam > 0.3
          ? [
              [px + 60, -one.tall * 0.98],
              [px + 90, -one.tall * 0.94],
            ]
          : i === 0 && near > 0.3
            ? [[px + 170, -one.tall * 1.02], undefined]
            : undefined
        : undefined,
      pose: {
        gaze: 0.9,
        eyes: [0.8, -0.9],
        nod: -16 * near,
        lean: -8 * beam,
        face: beam > 0.3 ? 'shocked' : near > 0.3 ? 'surprise' : 'calm',
      },
    });
  });
  const house = isLand ? place(propOf(built, 430), { x, y: -60 }) : '';
  // At the ground the cone opens from 60 to 320 on either side, while its opacity goes from 0.1 to
  // 0.44. It comes after the house and so tints it. The glow reaches 0.65 when the light has sunk
  // and 0.9 when the cone is open.
  return shown(
    scene,
    house +
      fill(`M${x - 40} ${y}L${x - 60 - 260 * beam} 20H${x + 60 + 260 * beam}L${x + 40} ${y}Z`, tone, {
        opacity: 0.1 + 0.34 * beam,
      }) +
      disc(x, -30, 300, tone, 42, { opacity: 0.35 * beam }) +
      times(10, i => {
        // Ten rays, 36 degrees apart, turn slowly. They begin at 92, outside the disc, which is
        // 81.4 at its widest.
        const a = (i * Math.PI) / 5 + clock * 0.4;
        return line(
          `M${x + 92 * Math.cos(a)} ${y + 92 * Math.sin(a)}L${x + (150 + 20 * Math.sin(clock * 4 + i)) * Math.cos(a)} ${y + (150 + 20 * Math.sin(clock * 4 + i)) * Math.sin(a)}`,
          tone,
          9,
          { opacity: 0.8 },
        );
      }) +
      disc(x, y, 74 * pulse, tone) +
      disc(x, y, 46 * pulse, '#FFFFFF', undefined, { opacity: 0.9 }) +
      watchers.join(''),
    { left: isUpright(scene) ? -350 : -500, right: isUpright(scene) ? 350 : 540, top: -880, low: 70 },
    { glow: shine(x, y + 120, 700, tone, 0.4 + 0.5 * Math.max(near * 0.5, beam)) },
  );
}
