import type { Expression } from '../lib/face';
import { features } from '../lib/face';
import { group, place, svg } from '../lib/svg';
import type { Arm } from './arms';
import { arm } from './arms';
import { dress } from './dress';
import type { Tuft } from './hair';
import { hairBefore, hairBehind, plait, quill, tuft } from './hair';
import type { Sign } from './signs';
import { signs } from './signs';

const skin = '#FBDACB';

export type Mood = Expression & {
  /** What the loose strand on her crown does: it takes part in everything. */
  strand?: Tuft;
  light?: 'spark' | 'heart';
  arms?: Arm[];
  signs?: Sign[];
};

/** Lumari, the storyteller, from the waist up. */
export function lumari({
  strand = 'rest',
  light = 'spark',
  arms = [],
  signs: shown = [],
  ...expression
}: Mood): string {
  const { face, brows } = features(
    { blush: 0.2, ...expression },
    {
      skin,
      eyes: { iris: '#E8922F', lash: '#2A1550', lashes: 1, light },
      eyeSize: 1,
      brow: '#38207E',
      heavy: 0.8,
      lips: 0.6,
      jaw: 0,
      age: 0,
      nose: 0.45,
      length: 0.92,
    },
  );
  const { tilt = 0, turn = 0, nod = 0 } = expression;
  const lean = { transform: `rotate(${tilt} 0 120)` };
  const drift = { transform: `translate(${(turn * 8).toFixed(1)} ${(nod * 5).toFixed(1)})` };
  return group(
    {},
    group(lean, hairBehind()),
    group({ transform: 'translate(0 -13)' }, dress(skin), plait()),
    // Brows show through the fringe, as they are half of every mood.
    group(
      lean,
      group(drift, place(quill(), { x: -10, y: 4, scale: 0.86 })),
      face,
      group(drift, tuft(strand), hairBefore()),
      group({ opacity: 0.85 }, brows),
    ),
    ...arms.map(one => arm(one, skin)),
    ...shown.map(sign => signs[sign]()),
  );
}

export const moodPicture = (mood: Mood) => svg(560, 750, place(lumari(mood), { x: 296, y: 338, scale: 1.32 }));
