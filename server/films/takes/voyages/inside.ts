import { light, shade } from '../../../../art/lib/colour';
import { beam } from '../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../kit';
import { puff, repeated } from '../ways';
import { sized } from './beings';
import type { Deck } from './bodies';
import type { Hull, Look } from './hull';
import { type Play, react, those } from './overboard';
import type { Outside } from './voyage';
import type { Tone } from './water';

/** On a train, a bus or a plane: who sits there, and what passes before the windows. */

const [TOP, LOW] = [-660, -270];
const PANES = [-1090, -545, 0, 545, 1090];

/** With holes where its windows are. */
export const cabin = ({ half, tone }: Look): Hull => {
  const panes = PANES.map(x => {
    const [a, b, r] = [x - 236, x + 236, 56];
    return `M${a + r} ${TOP}H${b - r}Q${b} ${TOP} ${b} ${TOP + r}V${LOW - r}Q${b} ${LOW} ${b - r} ${LOW}H${a + r}Q${a} ${LOW} ${a} ${LOW - r}V${TOP + r}Q${a} ${TOP} ${a + r} ${TOP}Z`;
  }).join('');
  const wood = '#8E5E3E';
  const seat = (x: number, flip: boolean) =>
    place(
      rect(-70, -330, 74, 330, tone('#A8343E'), 30) +
        rect(-70, -330, 74, 60, tone(light('#A8343E', 0.2)), 30) +
        rect(-70, -130, 300, 66, tone('#B8404A'), 24) +
        rect(-52, -70, 26, 90, tone(shade(wood, 0.4))) +
        rect(190, -70, 26, 90, tone(shade(wood, 0.4))),
      { x, flip },
    );
  return {
    behind:
      fill(`M-3200 -1800H3200V40H-3200Z${panes}`, tone(wood), { fillRule: 'evenodd' }) +
      PANES.map(
        x =>
          rect(x - 250, LOW, 500, 20, tone(light(wood, 0.3)), 8) +
          line(`M${x} ${TOP + 4}V${LOW - 4}`, tone(shade(wood, 0.2)), 10),
      ).join('') +
      rect(-3200, TOP - 110, 6400, 22, tone('#D8B06A')) +
      times(9, i => disc(-1090 + i * 272.5, TOP - 60, 20, tone('#FFE9A8'))) +
      rect(-3200, 0, 6400, 1800, tone(shade(wood, 0.45))) +
      seat(-half * 0.86, false) +
      seat(half * 0.86, true) +
      rect(-92, -168, 184, 20, tone(light(wood, 0.35)), 8) +
      rect(-10, -150, 20, 170, tone(shade(wood, 0.4))),
    before: '',
    rim: -140,
    floor: 0,
    isSeated: true,
    ground: 'inside',
    isLand: true,
    room: [-0.62, 0.62],
  };
};

/** Fields, clouds, stars, or the bottom of the sea. */
function outlook(kind: Outside, now: number, tone: Tone) {
  const gone = now * 620;
  switch (kind) {
    case 'sea':
      return (
        rect(-3200, -1800, 6400, 1900, beam(['#3AA6C4', '#14567E'], 0, TOP, 0, LOW)) +
        times(7, i =>
          fill(`M${-1500 + i * 460 + 40 * Math.sin(now + i)} -900h130l-240 800h-170Z`, '#D8F8FF', { opacity: 0.12 }),
        ) +
        repeated(260, gone * 0.4, (x, i) =>
          line(
            `M${x} ${LOW + 30}q${24 * Math.sin(now * 2 + i)} -70 0 ${-120 - ((i * 37) % 3) * 40}`,
            ['#2E8A6A', '#E0705A', '#5AA24A'][Math.abs(i) % 3]!,
            20,
          ),
        ) +
        many(26, 4, ({ between }) => {
          const y = LOW - ((between(0, 420) + now * 90) % 420);
          return disc(between(-1400, 1400), y, between(4, 12), '#E4FAFF', undefined, { opacity: 0.6 });
        })
      );
    case 'sky':
      return (
        rect(-3200, -1800, 6400, 1900, beam([tone('#5AB0E0', 0.2), tone('#D8EEF8', 0.2)], 0, TOP, 0, LOW)) +
        repeated(560, gone * 0.7, (x, i) => puff(x, LOW - 60 - ((i * 53) % 4) * 60, 130, '#FFFFFF', 0.95))
      );
    case 'space':
      return (
        rect(-3200, -1800, 6400, 1900, '#0C0A24') +
        many(90, 5, ({ between }) => disc(between(-1400, 1400), between(TOP, LOW), between(2, 5), '#FFFFFF'))
      );
    default:
      return (
        rect(-3200, -1800, 6400, 1900, beam([tone('#7AC0E0', 0.4), tone('#F4E8D0', 0.4)], 0, TOP, 0, LOW)) +
        repeated(900, gone * 0.25, x =>
          fill(`M${x - 500} ${LOW + 40}Q${x} ${LOW - 210} ${x + 500} ${LOW + 40}Z`, tone('#7AA66A', 0.45)),
        ) +
        repeated(
          420,
          gone * 0.9,
          (x, i) =>
            disc(x, LOW - 60, 60 + (Math.abs(i) % 3) * 14, tone('#3E7A4E', 0.1)) +
            rect(x - 9, LOW - 40, 18, 90, tone('#5E4230', 0.1)),
        ) +
        rect(-3200, LOW - 16, 6400, 100, tone('#6E9A4E', 0.1))
      );
  }
}

/** Past the windows, one after the other, and whoever sits there turns round. */
export const passby: Play = (deck, turn, part) => {
  const { now } = deck;
  const all = those(deck, turn.by).slice(0, 4);
  for (const [i, body] of all.entries()) {
    // All of it is to be seen through the glass.
    body.scale = body.one.isPerson ? 0.8 : Math.min(sized(body, 420, 640), 410 / body.one.tall);
    const wide = body.one.wide * body.scale;
    body.at = 'outside';
    body.stance = body.one.isPerson ? 'stand' : 'air';
    body.isBusy = true;
    body.x = mix(-1050, 420, part) - i * (wide + 60);
    body.y = (TOP + LOW + body.one.tall * body.scale) / 2 + (i % 2 ? 36 : -10) + 16 * Math.sin(now * 1.6 + i);
    body.turn = 3 * Math.sin(now * 1.4 + i);
  }
  const [one] = all;
  react(deck, turn.by, [one?.x ?? 0, -460], 'shocked', part);
};

export const drawsOutside = ({ now, tone, voyage, scene }: Deck) => {
  const { outside: [first = 'land', then, from = 0] = [] } = voyage;
  return outlook(then && scene.time >= from ? then : first, now, tone);
};
