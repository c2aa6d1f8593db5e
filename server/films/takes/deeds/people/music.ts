/*
 * Stages two kinds of music: somebody seated at a keyboard instrument, and somebody blowing a
 * whistle. Each scene draws the person through sitting or standing with hands placed at a shared
 * point, the keys or the mouth, and sets the instrument at that same point so the two do not drift
 * apart. Sine waves over real seconds drive the playing, so its tempo does not change with the
 * length of the scene. The conditions ask for exactly one player, a person, and for an instrument
 * in the cast or the text.
 */
import { shade } from '../../../../../art/lib/colour';
import { shot } from '../../camera';
import { seatIn } from '../../furnished';
import { sitting, standing } from '../../idle';
import { fill, line, mix, type Point, rect, shine, times } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Whoever plays what one sits at: a piano, an organ, or anything else with keys. */

const WOOD = '#4A2C26';

/** From the side: its keys are on 0, 0, and it goes on to the right. */
function keyboard(isOrgan: boolean, key: number) {
  const pipes = isOrgan
    ? times(9, i => {
        // The pipes stand in an arch: 560 high at both ends and 750 at the fifth, in the middle.
        const [x, high] = [96 + i * 40, 560 + 190 * Math.sin((i / 8) * Math.PI)];
        return (
          rect(x, -high, 34, high - 40, '#C9A24E', 8) +
          rect(x + 22, -high, 12, high - 40, '#9A7430', 5) +
          fill(`M${x + 6} -150H${x + 26}L${x + 16} -118Z`, '#3A2A1C')
        );
      }) + rect(84, -60, 372, 70, shade(WOOD, 0.12), 6)
    : rect(84, -196, 190, 200, WOOD, 8) +
      rect(96, -184, 166, 84, shade(WOOD, -0.1), 6) +
      fill('M112 -186L104 -260L172 -268L178 -190Z', '#F2ECDC') +
      line('M118 -240L164 -246M119 -224L166 -230M120 -208L166 -214', '#6A5A52', 3);
  return (
    pipes +
    rect(78, -20, isOrgan ? 390 : 206, 266, WOOD, 6) +
    rect(-6, -6, 96, 26, shade(WOOD, 0.14), 5) +
    rect(-2, -14 + key, 86, 10, '#F6F1E8', 3) +
    rect(18, -20, 60, 7, '#1A1418', 2) +
    rect(8, 16, 14, 232, shade(WOOD, 0.2))
  );
}

function atKeys(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const isOrgan = /\borgan\b/.test(
    `${scene.beat.told ?? ''} ${scene.to.map(({ name, told }) => `${name} ${told}`).join(' ')}`,
  );
  const beat = time * seconds * 3.4;
  // The two waves run at different speeds, so the movement along the keys does not simply repeat
  // with the strokes. The sign of a decides which hand is lifted: above 0 the first, below 0 the
  // second.
  const [a, b] = [Math.sin(beat * 2), Math.sin(beat * 1.3 + 1)];
  // Both the hands and the instrument are placed from this point; moving one without the other
  // would leave them playing in the air.
  const keys: Point = [122 * k, -250];
  const sway = Math.sin(time * seconds * 1.4);
  const seen = sitting(scene, one, seatIn(scene, 'stool'), {
    x: -40,
    hands: [
      [keys[0] + 30 + 14 * b, keys[1] - 16 - 9 * Math.max(0, a)],
      [keys[0] + 4 - 10 * b, keys[1] - 14 - 9 * Math.max(0, -a)],
    ],
    pose: { lean: 5 + 4 * sway, nod: 9 + 5 * sway, gaze: 0.8, face: faceIn(scene, 'shut'), gestures: ['flat', 'flat'] },
  });
  // The key bar sinks by 3 while a is above 0, which is when the second hand is down.
  const instrument = `<g transform="translate(${keys[0]} ${keys[1]})">${keyboard(isOrgan, a > 0 ? 3 : 0)}</g>`;
  return shot(scene, shine(keys[0] + 60, -420, 420, '#FFE2A8', 0.22) + instrument + seen.drawing, [one], {
    x: 96,
    size: isOrgan ? 'whole' : 'knees',
    up: isOrgan ? 90 : -30,
    nearer: 1.14,
  });
}

const KEYS = /^(?:piano|grandpiano|organ|keyboard|harpsichord)$/;
/**
 * Either a named instrument or the wording is enough: "plays the old organ" passes without an
 * organ in the cast.
 */
const isAtKeys = ({ by, to, what, beat }: Scene) =>
  by.length === 1 &&
  by[0]!.isPerson &&
  ([...to, what].some((one?: Player) => KEYS.test(one?.name ?? '')) ||
    /\bplay\w* (?:the|an?|his|her) (?:\w+ )?(?:organ|piano|harpsichord)\b/.test(beat.told ?? ''));
/** Cheeks full of air, and a sound that one sees. */
function whistling(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  const one = by[0]!;
  const up = from(0.04, 0.24);
  // The sound begins at 0.26, after the hand has arrived at 0.24, and then flutters between 0.2
  // and 1 of its strength.
  const loud = from(0.26, 0.34) * (0.6 + 0.4 * Math.sin(time * seconds * 20));
  // This first figure is not drawn: it is there to tell where the head is, so that the second can
  // bring its hand to the mouth.
  const seen = standing(scene, one, { pose: { gaze: 0.6 } });
  const [x, y] = seen.head;
  const k = one.high;
  const mouth: Point = [x + 24 * k, y + 27 * k];
  const hand: Point = [mix(-40, mouth[0] + 10, up), mix(-230 * k, mouth[1] + 10, up)];
  const own = standing(scene, one, {
    hands: [undefined, hand],
    pose: {
      gaze: 0.6,
      face: loud > 0.1 ? 'stern' : 'calm',
      miming: { lips: 'round' },
      nod: -5 * loud,
      lean: -3 * loud,
    },
  });
  const waves = times(3, i => {
    // The radius runs from 40 to 220 and starts again, with the three waves 60 apart. Opacity has
    // nearly reached 0 by 220, so the jump back is hardly seen.
    const r = 40 + ((time * seconds * 190 + i * 60) % 180);
    return line(
      `M${mouth[0] + 20 + r * 0.8} ${mouth[1] - r * 0.46}Q${mouth[0] + 30 + r * 1.1} ${mouth[1]} ${mouth[0] + 20 + r * 0.8} ${mouth[1] + r * 0.46}`,
      '#FFF6DC',
      7,
      { opacity: loud * (1 - r / 230) },
    );
  });
  return shot(scene, own.drawing + rect(hand[0] - 12, hand[1] - 17, 20 * k, 11 * k, '#D2D8E0', 4) + waves, [one], {
    x: 34,
    size: 'chest',
    nearer: 1.06,
  });
}

export const music: Deeds = {
  perform: [{ when: isAtKeys, play: atKeys }],
  work: [
    {
      when: ({ by, beat }) =>
        by.length === 1 &&
        by[0]!.isPerson &&
        (beat.tool === 'whistle' || /\b(?:blows?|blowing) (?:his|her|a|the) whistle\b/.test(beat.told ?? '')),
      play: whistling,
    },
  ],
  blow: [
    {
      // A missing text turns into the word undefined here and a missing name into nothing, and
      // neither can match.
      when: ({ by, beat, to, what }) =>
        by.length === 1 &&
        by[0]!.isPerson &&
        /\bwhistle\b/.test(`${beat.told} ${[...to, what].map(one => one?.name).join(' ')}`),
      play: whistling,
    },
  ],
};
