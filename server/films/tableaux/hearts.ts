/*
 * Draws two people who run towards each other, stop and kiss under rising hearts, as one string of
 * SVG for a given time. `meet` works the whole picture out from the time and the words told and
 * keeps nothing between calls. `hearts` ties it to the words that call for it and to the two
 * people in it. The ids `he` and `she` and the keys of `LOOKS` must stay the same as those `meet`
 * hands to `player`.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';

/** Two who run to each other across a courtyard, and have no umbrella. */

const heart = (x: number, y: number, size: number, opacity: number) =>
  opacity <= 0.02
    ? ''
    : place(fill('M0 26C-44 -6 -34 -42 -8 -34Q-2 -31 0 -22Q2 -31 8 -34C34 -42 44 -6 0 26Z', '#F2566E', { opacity }), {
        x,
        y,
        scale: size,
      });

const house = (x: number, wide: number, tone: string, lit: number) =>
  rect(x, -700, wide, 960, tone) +
  times(9, i => {
    // Three columns a bit under a third of the width apart, and rows 200 apart: window 5 of a
    // house 620 wide sits at x + 427.5, -220.
    const [wx, wy] = [x + 40 + (i % 3) * (wide / 3.2), -420 + Math.floor(i / 3) * 200];
    // Two of the nine stay dark, and `lit` shifts which: 1 and 5 for 0, 3 and 7 for 2, 2 and 6 for
    // 3.
    const isLit = (i + lit) % 4 !== 1;
    return (
      rect(wx, wy, 84, 120, isLit ? '#FFD68A' : '#26345E', 4, { stroke: '#DCE2F0', strokeWidth: 8 }) +
      line(`M${wx + 42} ${wy}v120`, '#DCE2F0', 5) +
      (isLit ? shine(wx + 42, wy + 60, 120, '#FFD68A', 0.3) : '')
    );
  });

function meet(time: number, { told, player }: Stage) {
  const isWet = /\b(?:rain\w*|storm\w*|wet|pour\w*)\b/.test(told);
  // Between 0.42 and 0.5 neither is under way, so they stand still for a moment before the kiss.
  const [runs, kisses] = [done(time, 0, 0.42), done(time, 0.5, 0.62)];
  // Half the gap, used with both signs: 820 at first, 74 after the run, 52 once they kiss.
  const apart = mix(820, 74, runs) - 22 * kisses;
  const isClose = runs >= 1;
  const pose = isClose ? (kisses > 0.3 ? 'kiss' : 'stand') : 'run';
  return (
    seen(
      sky(['#16204A', '#2E3F78', '#6A7AA8'], -450, 260) +
        house(-1180, 620, '#4E5E90', 0) +
        house(-300, 600, '#5A6A9C', 2) +
        house(560, 640, '#4A588A', 3) +
        rect(-1200, 250, 2400, 900, '#38466E') +
        times(9, i =>
          disc(-700 + i * 180, 320 + (i % 3) * 40, 96, '#8FA2D0', 11, { opacity: 0.3 + 0.1 * sway(time, 3, i / 9) }),
        ) +
        shine(0, 60, 560, '#FFD9A0', 0.2 + 0.35 * kisses) +
        player('he', { x: -apart, y: 372, high: 520, look: pose, step: time * 10 }) +
        player('she', { x: apart, y: 372, high: 505, look: pose, step: time * 10 + 0.3, flip: true }) +
        times(6, i => {
          // Heart 0 rises from 0.62 to 0.92 and fades out; heart 5 starts at 0.845 and is about
          // halfway, at its fullest, when time is 1.
          const own = Math.max(0, Math.min(1, (time - 0.62 - i * 0.045) / 0.3));
          return heart(
            -90 + i * 36 + 20 * Math.sin(own * 6 + i),
            -150 - 200 * own,
            0.5 + 0.5 * own,
            own > 0 ? Math.sin(own * Math.PI) : 0,
          );
        }) +
        (isWet
          ? many(110, 13, ({ between }, i) => {
              // A drop falls a whole number of times, 7 to 10, so time 1 shows the same rain as
              // time 0.
              const [x, own] = [between(-1000, 1000), (between(0, 1) + time * (7 + (i % 4))) % 1];
              return line(`M${x - 60 * own} ${-520 + 1040 * own}l-6 38`, '#D4E2FA', 3.5, { opacity: 0.55 });
            })
          : ''),
      mix(1, 1.36, done(time, 0.3, 0.8)),
      0,
      mix(0, 40, done(time, 0.3, 0.8)),
    ) + edges(0.45)
  );
}

const LOOKS = {
  run: { pose: 'run', feel: 'smile', count: 8 },
  stand: { pose: 'stand', feel: 'smile' },
  kiss: { pose: 'kiss', feel: 'asleep', turn: 'side' },
} as const;

export const hearts = {
  rainkiss: {
    tells: [/\bkiss\w*\b/, /\b(?:rain\w*|courtyard|storm\w*)\b/],
    unless:
      /\b(?:hands?|forehead|cheek|neck|almost|vampire|frog|king|queen|prince|princess|knight|dog|cat|train|station|bench|car|boat|roof|steals?|slaps?|window|goodbye|elevator|umbrella|first sees?|baby|ghost|astronaut|beach|forest)\b/,
    shows:
      'kiss rain courtyard street storm night evening run meet come hug man woman boy girl guy couple two lover people other downstairs stair barefoot house middle puddle wet love finally cross city light theo slipper jumper dress hair lady red green blue trailer romance other',
    // Two girls or two men change the descriptions while the ids stay, because `meet` asks for
    // `he` and `she` whoever they are.
    players: told => ({
      he: {
        told: /\bgirls\b/.test(told) ? 'a girl in a blue coat' : 'a man with glasses in a green jumper',
        size: 0.8,
        looks: LOOKS,
      },
      she: {
        told: /\b(?:two (?:men|boys|guys))\b/.test(told)
          ? 'a man in a red jumper'
          : 'a woman with dark hair in a red dress',
        size: 0.8,
        looks: LOOKS,
      },
    }),
    draw: meet,
  },
} satisfies Record<string, Tableau>;
