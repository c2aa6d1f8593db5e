/*
 * Draws somebody lying down, seen from above. `bedOf` finds what is under them, or nothing, and
 * `lying` takes that choice and stacks the picture from the bottom up: surface, shadow, body,
 * blanket, snores. `bedOf` itself does not answer `ground`; a caller who wants that has to pass it
 * to `lying`.
 */
import { shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import { type Bearing, half } from '../people/near';
import { insert } from './insert';
import { disc, done, fill, line, many, mix, rect, sway } from './kit';
import type { Player, Scene, Shown } from './stage';

/** Somebody who lies there, from above: in bed, in a coffin, in the grass. */

type Bed = 'bed' | 'coffin' | 'ground';
const BED = /^(?:bed|hospitalbed|sofa|hammock|cot|cradle|sleepingbag)$/;

/** What somebody lies on: what they are said to, or whatever is there for it. */
export function bedOf({ players, place: where }: Scene, one: Player): Bed | undefined {
  // `on` is an index, and 0 is a good one, hence the test against `undefined`. An index with no
  // player behind it falls back to looking through all players.
  const on = one.part.on === undefined ? undefined : players[one.part.on];
  const all = on ? [on] : players;
  if (all.some(({ name }) => name === 'coffin')) return 'coffin';
  if (all.some(({ name }) => BED.test(name))) return 'bed';
  // The place counts if no player was pointed at: on a named thing that is no bed, the answer is
  // `undefined` even in a bedroom.
  return !on && /bedroom|bedchamber|chamber/.test(where) ? 'bed' : undefined;
}

/**
 * The first match wins, so order matters: a snowy forest is white, not green.
 */
const GROUNDS: readonly (readonly [RegExp, string])[] = [
  [/snow|ice|arctic/, '#DDE8F4'],
  [/beach|desert|sand|arena|mars/, '#E2C48A'],
  [/wood|forest|meadow|field|park|garden|hill|village/, '#6FA850'],
  [/street|city|road|station|alley|roof/, '#6E7484'],
];
const ground = ({ setting }: Scene) => GROUNDS.find(([told]) => told.test(setting))?.[1] ?? '#A8784E';

function under(scene: Scene, bed: Bed) {
  const { isNight } = scene;
  if (bed === 'bed') {
    const sheet = isNight ? '#A9B6D8' : '#E9EDF6';
    return (
      rect(-1400, -1400, 2800, 2800, sheet) +
      fill('M-420 -400Q0 -470 420 -400Q500 -200 440 20Q0 90 -440 20Q-500 -200 -420 -400Z', shade(sheet, 0.12)) +
      fill(
        'M-400 -400Q0 -460 400 -400Q470 -200 420 0Q0 64 -420 0Q-470 -200 -400 -400Z',
        isNight ? '#C3CDE8' : '#FFFFFF',
      ) +
      line('M-330 -330Q-300 -200 -350 -90M330 -330Q300 -200 350 -90', shade(sheet, 0.14), 7)
    );
  }
  if (bed === 'coffin')
    return (
      rect(-1400, -1400, 2800, 2800, '#2A1A18') +
      fill('M-330 -1400H330L520 -120L420 1400H-420L-520 -120Z', '#5A3420') +
      fill('M-290 -1400H290L470 -120L380 1400H-380L-470 -120Z', '#8E1E34') +
      many(5, 4, (_, i) => line(`M${-230 + i * 115} -1400V1400`, '#6E1428', 9)) +
      fill('M-250 -330Q0 -380 250 -330Q300 -180 250 -30Q0 20 -250 -30Q-300 -180 -250 -330Z', '#B83450')
    );
  const tone = ground(scene);
  return (
    rect(-1400, -1400, 2800, 2800, tone) +
    many(60, 8, ({ between }) => {
      const [x, y] = [between(-900, 900), between(-900, 900)];
      return line(`M${x} ${y}q6 -16 ${between(-8, 18)} -26`, shade(tone, 0.16), 7);
    })
  );
}

function blanket({ isNight }: Scene, bed: Bed, slid: number) {
  if (bed !== 'bed') return '';
  const tone = isNight ? '#4A5CA0' : '#5A86C8';
  return place(
    fill('M-1500 190Q-600 140 0 172Q600 140 1500 190V1700H-1500Z', tone) +
      fill('M-1500 180Q-600 128 0 160Q600 128 1500 180V262Q600 214 0 246Q-600 214 -1500 262Z', '#F4F6FC') +
      many(7, 3, (_, i) =>
        line(`M${-660 + i * 220} 300Q${-640 + i * 215} 420 ${-670 + i * 222} 620`, shade(tone, 0.16), 9),
      ),
    { y: slid },
  );
}

/** Sleep that one sees. */
export const snores = (seconds: number, x: number, y: number) =>
  [0, 1, 2]
    .map(i => {
      // Each Z takes 1 / 0.45, about 2.2 seconds, and they are a third of that apart. Half way it
      // has size 1, is 95 up and fully seen; at both ends it fades out, so its return to the start
      // is not noticed.
      const part = (seconds * 0.45 + i / 3) % 1;
      const size = 0.5 + part;
      return place(line('M-20 -22H20L-20 22H20', '#FFFFFF', 11, { opacity: Math.sin(part * Math.PI) * 0.95 }), {
        x: x + 120 * part + 14 * Math.sin(part * 9),
        y: y - 190 * part,
        scale: size,
      });
    })
    .join('');

export function lying(
  scene: Scene,
  one: Player,
  bed: Bed,
  bearing: Bearing,
  { slid = 0, risen = 0, isAsleep = false } = {},
): Shown {
  const seconds = scene.time * scene.seconds;
  const breath = 5 * sway(seconds * 0.3);
  // `look` and `described` have to be there, as `!` checks nothing when this runs. `bearing` is
  // spread last, so arms given in it win over the bent ones.
  const drawing = half(one.look!.described!, {
    seconds,
    ...(bed === 'bed' && !bearing.acts ? {} : { arms: ['bent', 'bent'] as const }),
    ...bearing,
  });
  // The shift brings the point 500, 462 of the drawing to 0, 0, so it grows around that point:
  // from 0.56 to 0.672 when fully risen.
  const body = place(`<g transform="translate(-500 -462)">${drawing}</g>`, {
    y: -110,
    scale: 0.56 * mix(1, 1.2, risen),
  });
  // `isWhole` follows the spread so that it overrules whatever `insert` says. Rising also pushes
  // the blanket down, by up to 420, on top of `slid`.
  return {
    ...insert(
      scene,
      under(scene, bed) +
        (risen > 0 ? disc(0, 160, 300, '#0A0814', 220, { opacity: 0.25 * risen }) : '') +
        body +
        blanket(scene, bed, slid + breath + 420 * done(risen, 0, 1)) +
        (isAsleep ? snores(seconds, 170, -230) : ''),
    ),
    isWhole: true,
  };
}
