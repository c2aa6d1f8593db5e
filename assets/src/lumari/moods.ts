/*
 * A table of data that `lumari` turns into a picture. What a mood leaves out falls back to the
 * defaults there: no tilt, the loose pose, no hands placed, no signs. Hands are measured from the
 * middle of her face with y going down, so a larger y is a lower hand.
 */
import type { Hand, Mood } from './index';

/** Two hands that do the same on both sides. */
const pair = (x: number, y: number, isFist?: boolean): Hand[] => [
  { x: -x, y, isFist },
  { x, y, isFist },
];

/**
 * `pair(130, 190, true)` gives fists at -130,190 and 130,190; without the third value the hands
 * are open. Keys are plain strings to the compiler, so a name that isn't here gives undefined when
 * it is looked up.
 */
export const moods: { [name: string]: Mood } = {
  admiration: { feeling: 'smile', tilt: -4, hands: pair(30, 190), signs: ['glitter'] },
  amusement: { feeling: 'laugh', tilt: 5, hands: [{ x: 76, y: 132 }], signs: ['notes'] },
  anger: { feeling: 'anger', hands: pair(130, 190, true), signs: ['anger'] },
  caring: { feeling: 'smile', tilt: 5, hands: [{ x: 34, y: 226 }], signs: ['heart'] },
  confusion: { feeling: 'thinking', tilt: 6, hands: [{ x: 88, y: 112 }], signs: ['question'] },
  curiosity: { feeling: 'gum', tilt: -5, hands: [{ x: 70, y: 150 }], signs: ['sparkles'] },
  determined: { feeling: 'smirk', hands: [{ x: 130, y: 120, isFist: true }], signs: ['flames'] },
  disappointment: { feeling: 'sorrow', tilt: -4, signs: ['sigh'] },
  disgust: { feeling: 'bored', hands: [{ x: 150, y: 170 }] },
  embarrassment: { feeling: 'worry', tilt: 3, hands: [{ x: 112, y: 84 }], signs: ['sweat'] },
  excitement: { feeling: 'grin', hands: pair(130, 120, true), signs: ['glitter'] },
  fear: { feeling: 'fear', hands: pair(118, 92), signs: ['sweats'] },
  flustered: { feeling: 'worry', hands: pair(150, 130), signs: ['steam'] },
  gratitude: { feeling: 'proud', hands: pair(22, 220), signs: ['sparkles'] },
  joy: { feeling: 'laugh', tilt: -4, hands: [{ x: 156, y: 40 }], signs: ['sparkles'] },
  love: { feeling: 'smile', tilt: 4, hands: pair(96, 96), signs: ['hearts'] },
  neutral: { feeling: 'smile' },
  pride: { feeling: 'proud', tilt: -3, hands: [{ x: 30, y: 216 }], signs: ['sparkles'] },
  sadness: { feeling: 'crying', tilt: 3 },
  surprise: { feeling: 'surprise', hands: [{ x: 80, y: 110 }], signs: ['exclamation'] },
};
