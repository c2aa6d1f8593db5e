/*
 * Draws what a person sees: their own two hands, or the view through a window. Both build one
 * picture from layers and pass it to insert, which gets a zoom that grows with time. The window
 * first decides from the words of the beat and the setting whether it is in space or dark, and
 * that governs the sky, the ground and the frame.
 */
import { hand } from '../../../art/covers/posters/hands';
import { beam } from '../../../art/lib/svg';
import { plain } from '../people/plain';
import { insert } from './insert';
import { disc, fill, line, many, mix, place, rect, starlight, sway } from './kit';
import { shoulderOf } from './portrait';
import { type Player, propOf, type Scene, type Shown } from './stage';

/** What somebody has before their eyes: their own hands, or a window. */

export const OWN_HANDS =
  /\b(?:his|her|its|their|my|the) (?:own )?(?:bloody |shaking |empty |two |bare )?(?:hands?|palms?|fingers)\b/;
/** Their own hands, as they have them before their eyes. */
export function seenHands(scene: Scene, { look }: Player): Shown {
  const { time, seconds } = scene;
  // The player must have a look, since the colours of skin and sleeve come from it.
  const { skin, coat } = look!;
  const isBloody = /\bblood/.test(scene.beat.told ?? '');
  // Takes -1 for the left and 1 for the right. The sign mirrors the tilt, which sways between 13
  // and 19 degrees, so both hands lean apart or together alike.
  const own = (side: number) => {
    const turn = side * (16 + 3 * Math.sin(time * seconds * 1.4));
    // Sleeve, forearm, hand and blood cover each other in this order.
    const drawn =
      fill('M-86 330H86L130 1100H-130Z', coat) +
      fill('M-62 180H62L74 360H-74Z', skin) +
      place(plain(hand('open', { at: [0, 230], turn: 0, isTurned: side < 0, size: 1.25 }, skin)), {}) +
      (isBloody
        ? disc(side * 12, 40, 52, '#B0142A', 40) + disc(-24, -70, 20, '#B0142A', 34) + disc(40, -40, 16, '#B0142A', 28)
        : '');
    return place(drawn, { x: side * 210, y: 60 + 6 * sway(time, 1, side / 4), turn });
  };
  return insert(scene, own(-1) + own(1), { zoom: mix(1, 1.1, time) });
}

/**
 * The first match wins: a ship from which Earth can be seen shows Earth and no sailboat.
 */
const VIEWS: readonly (readonly [RegExp, string])[] = [
  [/\bearth\b/, 'earth'],
  [/\bmoon\b/, 'moon'],
  [/\bsaturn\b|\bplanet\b/, 'planet'],
  [/\b(?:ship|sea|ocean)\b/, 'sailboat'],
];
/** What is on the other side of a window. */
export function throughWindow(scene: Scene, one: Player): Shown {
  const { time, isNight, setting, beat } = scene;
  const told = `${beat.told} ${setting}`;
  // A station may also be one for trains or buses, so either of these words rules out space.
  const isInSpace = /\b(?:space\w*|ship(?:inside)?|earth|planet|station)\b/.test(told) && !/train|bus/.test(told);
  const isDark = isNight || isInSpace;
  const name = VIEWS.find(([word]) => word.test(told))?.[1];
  const air = isDark ? beam(['#0C1030', '#26306A'], 0, -400, 0, 300) : beam(['#6FB4EC', '#D8F0FF'], 0, -400, 0, 300);
  const rain = /\b(?:rain|storm)/.test(setting);
  // From far to near. The hill is left out in space and wherever a named thing fills the view.
  const outside =
    rect(-700, -460, 1400, 1000, air) +
    (isDark
      ? starlight(60, 400, { time, wide: 700 })
      : disc(-240, -180, 120, '#FFFFFF', 40) + disc(-170, -200, 90, '#FFFFFF', 44)) +
    (name ? place(propOf({ name } as Parameters<typeof propOf>[0], 420), { x: 60 + 40 * time, y: 190 }) : '') +
    (isInSpace || name
      ? ''
      : fill('M-700 240Q-300 120 100 220Q420 290 700 190V600H-700Z', isDark ? '#16204A' : '#7CB86A')) +
    (rain
      ? many(40, 4, ({ between }) =>
          line(`M${between(-680, 680)} ${between(-440, 300)}l-14 60`, '#E4F2FF', 5, { opacity: 0.6 }),
        )
      : '');
  const frame = isInSpace ? '#8C98AE' : '#F4EEE2';
  // In space a single thick frame, elsewhere a thinner one with a cross of bars. It is drawn over
  // the outside and so covers its edges.
  const bars = isInSpace
    ? line('M-700 -460H700V470H-700Z', frame, 110)
    : line('M-700 -460H700V470H-700ZM0 -460V470M-700 -40H700', frame, 44);
  return {
    ...insert(scene, outside + bars + shoulderOf(scene, one, -1), { zoom: mix(1.04, 1.12, time) }),
    isWhole: true,
  };
}
