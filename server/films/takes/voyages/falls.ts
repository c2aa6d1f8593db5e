import { mix as blend } from '../../../../art/lib/colour';
import { beam } from '../../../../art/lib/svg';
import { soft, within } from '../../easing';
import { disc, fill, line, mix, times } from '../kit';
import { puff } from '../ways';
import { type Play, raised } from './overboard';
import { aboard } from './ships';
import type { Tone } from './water';

/** The end of the river comes nearer; whoever looks the other way sees it last. */
export const plunge: Play = (deck, turn, part) => {
  const { half } = deck;
  const near = soft(part, 0, 0.66);
  const falls = within(part, 0.66, 1);
  const brink = mix(half + 560, half * 0.2, near);
  deck.pace = 5;
  deck.brink = brink;
  // Her bow has nothing below it any more.
  const over = soft(falls, 0, 0.5);
  const angle = 52 * over;
  const turned = (angle * Math.PI) / 180;
  deck.tilt += angle;
  deck.shift += brink - brink * Math.cos(turned) + falls ** 2 * 230;
  deck.sunk += -brink * Math.sin(turned) + falls ** 2 * 260;
  deck.isFalling = falls > 0;
  deck.points.push([half * 1.3, 0]);
  if (falls > 0 || turn.face === 'scream')
    for (const body of aboard(deck)) {
      const shake = 15 * Math.sin(deck.now * 11 + body.id);
      body.isBusy = true;
      body.flip = false;
      body.face = 'scream';
      body.hands = undefined;
      body.holds = undefined;
      body.pose = {
        arms: raised(shake, 154),
        wind: 0.6,
      };
    }
};

/** Under a balloon there is air, and land only far below. */
export const beneath = (tone: Tone, now: number) =>
  fill(
    'M-3400 -40Q-2200 -130 -1200 -60T600 -70T2000 -50T3400 -80V1800H-3400Z',
    beam([tone('#7EA878', 0.62), tone('#5E8E6A', 0.34)], 0, -60, 0, 500),
  ) +
  line('M-3400 150Q-1200 60 -300 170T900 150T3400 220', tone('#BFE0E8', 0.3), 26) +
  times(5, i => puff(((i * 700 + now * 50) % 3500) - 1750, 130 + (i % 3) * 90, 150 + (i % 2) * 60, '#FFFFFF', 0.62));

/** What is beyond the edge: air, and far below it the river again. */
export const abyss = (x: number, tone: Tone) =>
  fill(
    `M${x - 60} 4H3400V1800H${x - 60}Z`,
    beam([blend(tone('#BFDDE2', 0.5), '#CFE8EE', 0.5), '#EAF8FA'], 0, 0, 0, 520),
  ) +
  fill(
    `M${x} 330Q${x + 260} 210 ${x + 520} 290T${x + 1100} 240T${x + 1900} 300H3400V1800H${x}Z`,
    tone('#5E8E6A', 0.45),
  ) +
  fill(`M${x} 430Q${x + 420} 350 ${x + 900} 410T${x + 2000} 390H3400V1800H${x}Z`, tone('#4E9AB0', 0.3));

/** Water that goes over an edge, and the spray below it. */
export const cataract = (x: number, now: number, tone: Tone) => {
  const white = blend(tone('#F4FCFF'), '#FFFFFF', 0.7);
  return (
    fill(
      `M${x - 300} 26Q${x - 20} 8 ${x + 30} 130L${x + 60} 1800H${x - 520}Q${x - 420} 300 ${x - 300} 26Z`,
      beam([tone('#2A7E9A'), blend(tone('#8ED2E4'), '#8ED2E4', 0.5)], x - 420, 0, x - 60, 0),
    ) +
    times(11, i => {
      const at = x - 190 + i * 22;
      const run = (now * 900 + i * 170) % 620;
      return line(`M${at} ${100 + run}v150M${at} ${100 + ((run + 310) % 620)}v110`, white, 9, { opacity: 0.75 });
    }) +
    line(`M${x - 240} 24Q${x - 20} 12 ${x + 26} 130L${x + 40} 380`, white, 18) +
    times(14, i => {
      const own = (now * 0.5 + i / 14) % 1;
      return disc(x - 120 + i * 42 + 40 * own, 560 - own * 330 - (i % 3) * 50, 60 + 100 * own, white, undefined, {
        opacity: 0.75 * (1 - own),
      });
    })
  );
};
