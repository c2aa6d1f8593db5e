/*
 * Draws two close shots as strings of SVG, each handed back with its own camera settings: a pair
 * of legs walking into or out of the picture, and a door whose handle is pressed until a strip of
 * light shows. The test for footwear also picks the player whose name, colour and wording shape
 * the legs. Positions are computed afresh from the scene's clock and nothing is kept between
 * frames, so a frame doesn't depend on the one before.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, rect } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** Somebody of whom we see no more than their shoes. */

const SHOES =
  /^(?:shoe|boots|highheels|sandals|flat-(?:running-shoe|hiking-boot|flat-shoe|mans-shoe|womans-boot|ballet-shoes))$/;
export const isFootwear = ({ name }: Player) => SHOES.test(name);

const shoe = (name: string, tone: string) => {
  const dark = shade(tone, 0.3);
  if (name === 'highheels')
    return (
      fill('M-70 -64C-30 -70 20 -26 92 -14C104 -8 98 0 84 0H30C-6 -2 -26 -26 -48 -30L-54 0H-66Z', tone) +
      fill('M30 0C60 -8 80 -8 96 -6C96 0 90 0 84 0Z', dark)
    );
  if (/boot/.test(name))
    return (
      fill('M-58 -150H34V-62C62 -50 104 -44 108 -14V0H-58Z', tone) +
      rect(-60, -10, 170, 14, dark, 3) +
      rect(-62, -152, 100, 18, dark, 4)
    );
  return (
    fill(
      'M-62 -66C-40 -56 -8 -60 14 -66C36 -46 66 -40 92 -32C112 -24 112 -6 108 0H-62C-70 -20 -70 -44 -62 -66Z',
      tone,
    ) +
    rect(-64, -8, 174, 12, dark, 4) +
    rect(-64, -8, 44, 16, dark, 2) +
    line('M14 -50L36 -44M26 -40L48 -36', '#00000055', 4) +
    fill('M52 -32C72 -30 96 -24 100 -14C84 -22 66 -24 52 -32Z', '#FFFFFF', { opacity: 0.34 })
  );
};

/** Two steps into the picture, and then they stand there. */
export function stepsIn(scene: Scene): Shown {
  const { by, to, time, setting, beat } = scene;
  // Call this only when by or to holds footwear: the assertion merely silences the type checker,
  // and reading one.told would throw without a match.
  const one = [...by, ...to].find(isFootwear)!;
  const told = `${beat.told} ${one.told}`;
  const tone =
    one.thing?.colour ??
    (/\bpolished|black\b/.test(told) ? '#1E1A24' : one.name === 'highheels' ? '#B8283A' : '#4A3026');
  const trousers = one.name === 'highheels' ? undefined : '#2A2C3C';
  const leaves = /\b(?:leaves?|away|out of)\b/.test(told);
  const goes = beat.deed !== 'stay' && beat.deed !== 'look';
  const walk = goes ? Math.min(1, time / 0.62) : 1;
  // Coming counts from 0 up to 3 and leaving counts from 3 down to 0. With the deeds stay and
  // look, walk is 1 from the start, so the feet keep their final place.
  const gone = (leaves ? 1 - walk : walk) * 3;
  const foot = (ahead: number) => {
    // One stands while the other swings past it.
    const step = Math.min(3, Math.max(0, gone + ahead));
    const [n, part] = [Math.floor(step), step - Math.floor(step)];
    // A foot travels in the first half of its step and rests in the second, and the other leg runs
    // half a step behind. At gone 1.25 this foot has moves 0.5 and hangs at x -405, y -74, while
    // the other, at step 0.75, rests at -570.
    const moves = Math.min(1, part * 2);
    const x = -900 + (n + moves * moves * (3 - 2 * moves)) * 330;
    return { x, y: -Math.sin(moves * Math.PI) * 74, turn: -13 * Math.sin(moves * Math.PI) };
  };
  const leg = (ahead: number, tint: number, dx: number) => {
    const { x, y, turn } = foot(ahead);
    const cloth = trousers ? shade(trousers, tint) : '#D8A080';
    // The shadow stays outside the moving group, so it follows x but remains on the ground when
    // the foot lifts.
    return (
      disc(x + dx + 20, 6, 110, '#0C0A16', 13, { opacity: 0.34 }) +
      place(
        (trousers
          ? fill('M-76 -56C-50 -46 10 -50 34 -58L52 -900H-120Z', cloth) +
            fill('M-76 -56L-120 -900H-70L-34 -52Z', '#000000', { opacity: 0.18 })
          : fill('M-58 -50C-40 -120 -84 -300 -70 -900H50C60 -300 12 -120 4 -56Z', cloth)) +
          place(shoe(one.name, shade(tone, tint * 0.6)), {}),
        { x: x + dx, y, turn },
      )
    );
  };
  const isWet = /\b(?:rain|wet|puddle|storm)/.test(`${told} ${setting}`);
  // Flipped about the ground line and squashed to half height; it goes beneath the real legs.
  const mirrored = isWet ? `<g transform="scale(1 -0.5)" opacity="0.28">${leg(0, 0.3, 60)}${leg(-0.5, 0, 0)}</g>` : '';
  return {
    drawing: mirrored + leg(0, 0.3, 60) + leg(-0.5, 0, 0),
    view: { x: mix(-60, 0, time), y: -190, zoom: 1.5 * mix(1, 1.07, time), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/** A handle that goes down, though nobody on this side has touched it. */
export function handle({ time, seconds, from, isNight }: Scene): Shown {
  const now = time * seconds;
  // Pressed twice: down and back up by 0.6, then down for good by 0.86, before the gap starts at
  // 0.88. The grip lies left of its pivot, so a negative turn lowers it.
  const down = from(0.2, 0.42) * (1 - from(0.5, 0.6)) + from(0.7, 0.86);
  const gap = from(0.88, 1);
  return {
    drawing:
      rect(-1400, -1400, 2800, 2800, '#6E4634') +
      [-980, -420]
        .map(x => rect(x, -1200, 470, 2400, '#7E5440', 12) + rect(x + 20, -1180, 430, 2360, '#74492F', 10))
        .join('') +
      rect(250 - 40 * gap, -1400, 1400, 2800, isNight ? '#0C0A14' : '#20141A') +
      (gap > 0 ? rect(250 - 40 * gap, -1400, 40 * gap, 2800, '#FFE2A0') : '') +
      rect(70, -210, 110, 420, '#B8893E', 20) +
      rect(70, -210, 34, 420, '#D8AC5E', 20) +
      disc(125, 130, 15, '#20141A') +
      rect(118, 132, 14, 46, '#20141A') +
      place(
        rect(-250, -24, 262, 48, '#D8AC5E', 22) + rect(-250, 4, 262, 20, '#A87A34', 10) + disc(0, 0, 36, '#E4BC6E'),
        { x: 125, y: -60, turn: -26 * down + (down > 0 && down < 1 ? 0.8 * Math.sin(now * 40) : 0) },
      ),
    view: { x: -20, y: -20, zoom: mix(0.9, 1.12, time), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}
