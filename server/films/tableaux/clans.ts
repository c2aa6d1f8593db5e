/*
 * Draws two films about cats as strings of SVG, from a sentence called told and a time that runs
 * from 0 to 1. Patterns over told first settle the variant, such as day or night, a jump or a
 * slip; time then moves everything between fixed numbers, and the functions here keep nothing from
 * frame to frame. Pieces are joined from back to front, so a later one covers an earlier one. The
 * exported table ties each draw function to its patterns and its players, whose names and looks
 * must agree with what that function asks of player.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { HOURS, hourOf } from './lands';

/** Cats who live in the woods, and what they do there. */

const COATS = ['#8A929E', '#C8843E', '#3E3844', '#D8CCBC', '#7A5A44', '#A8A0A4', '#B8703A'];

/** A cat with its back to us, on 0, 0 and 200 high, who looks up so far. */
const seated = (coat: string, up: number, time: number, i: number) =>
  line(`M50 -12Q${128 + 10 * sway(time, 2, i / 5)} -6 ${112 + 14 * sway(time, 2, i / 5)} -66`, coat, 24) +
  fill('M-76 0Q-92 -84 -36 -132H36Q92 -84 76 0Z', coat) +
  line('M0 -118V-20M-30 -104q8 30 0 60M30 -104q-8 30 0 60', '#120C20', 7, { opacity: 0.2 }) +
  place(
    [-1, 1].map(side => place(fill('M12 -18L50 -66L62 0Z', coat), { flip: side < 0, y: 16 * up })).join('') +
      disc(0, 0, 60, coat, 48) +
      line('M-18 -34L-12 -8M0 -40V-10M18 -34L12 -8', '#120C20', 6, { opacity: 0.2 }),
    { y: -152 - 8 * up },
  );

/**
 * With a jump in told, the leader flies from 0.12 to 0.36, the other heads rise from 0.34 to 0.52,
 * and the call waits until turned passes 0.5. A loop never jumps, as its end has to lead back to
 * its start; the leader is then on the rock from the first frame.
 */
function gathers(time: number, stage: Stage) {
  const { told, isLoop, player } = stage;
  const isDay = /\b(?:day|sun\w*|morning|noon)\b/.test(told);
  const jumps = !isLoop && /\b(?:jump\w*|leap\w*|climb\w*|hops?)\b/.test(told);
  const leap = jumps ? done(time, 0.12, 0.36) : 1;
  const calls = turned(time, stage) > (jumps ? 0.5 : 0.3);
  // In seated this lifts the head by 8 and lets the ears down by 16, each times up. Where nobody
  // jumps, 0.6 holds one half-raised pose for the whole film.
  const up = jumps ? done(time, 0.34, 0.52) : 0.6;
  const [leaf, trunk, ground] = isDay ? ['#5E9A58', '#5A4638', '#6E9A54'] : ['#16284A', '#0E1830', '#1C3048'];
  // y grows downwards, so the arc is subtracted. Halfway, x is -295 and y is 84 - 190 = -106; at
  // the end the leader is at 30, -62, close to the top edge of the rock, which runs near -70
  // there. If the rock moves, this end point has to move with it.
  const at = { x: mix(-620, 30, leap), y: mix(230, -62, leap) - 190 * Math.sin(leap * Math.PI) };
  const scene =
    sky(isDay ? HOURS.day.sky : ['#0A1232', '#24386E', '#4A649A'], -450, 200) +
    disc(40, -210, isDay ? 0 : 150, '#F8F2D8') +
    shine(40, -210, 520, isDay ? '#FFF8D0' : '#DCE6FF', 0.6) +
    times(9, i => disc(-920 + i * 230, 40, 170, leaf, 130)) +
    times(8, i => {
      const x = [-800, -640, -500, -360, 420, 560, 700, 860][i]!;
      return rect(x - 30, -700, 56 + (i % 3) * 16, 960, trunk) + disc(x, -470, 190, leaf, 130);
    }) +
    rect(-1300, 150, 2600, 1100, ground) +
    // Others sit in the dark: only their eyes are seen.
    many(isDay ? 0 : 11, 5, ({ between }, i) => {
      const x = (i % 2 ? -1 : 1) * between(300, 780);
      const blink = Math.abs(((time + i * 0.13) % 1) - 0.5) < 0.02 ? 0.15 : 1;
      return place(disc(-11, 0, 7, '#E8F08A', 9 * blink) + disc(11, 0, 7, '#E8F08A', 9 * blink), {
        x,
        y: between(60, 140),
      });
    }) +
    fill('M-260 240L-210 40L-120 -50L40 -70L190 -58L250 60L330 240Z', isDay ? '#98949A' : '#5A6C94') +
    fill('M40 -70L190 -58L250 60L330 240H110L130 60Z', '#120C20', { opacity: 0.25 }) +
    line('M-120 -50L40 -70L190 -58', '#DCE6FF', 8, { opacity: 0.6 }) +
    player('leader', {
      ...at,
      high: 900,
      look: leap < 1 ? 'leap' : calls ? 'call' : 'sit',
      step: leap * 0.9,
      turn: leap < 1 ? mix(-32, 16, leap) : 0,
    }) +
    times(7, i => place(seated(COATS[i]!, up, time, i), { x: -690 + i * 232, y: 300 + (i % 2) * 24, scale: 0.82 })) +
    times(5, i => place(seated(COATS[(i * 3 + 2) % 7]!, up, time, i + 3), { x: -640 + i * 320, y: 470, scale: 1.2 }));
  return seen(scene, isLoop ? 1.08 : mix(1.02, 1.2, time), 10, mix(10, 0, time)) + edges(0.5);
}

/** A cat who sits and looks at us, on 0, 0 and 230 high. */
const sitting = (coat: string, look: number, time: number, i: number) => {
  const blink = Math.abs(((time + i * 0.19) % 1) - 0.5) < 0.02 ? 0.15 : 1;
  // look shifts the coloured eye by 8 and the pupil by 12, so at 1 the pupil sits 4 further left
  // than the eye and the cat watches the far bank. At 0.2 it nearly faces us.
  return (
    line(`M46 -14Q${118 + 10 * sway(time, 1, i / 5)} -4 ${104 + 12 * sway(time, 1, i / 5)} -56`, coat, 24) +
    fill('M-72 0Q-84 -84 -34 -136H34Q84 -84 72 0Z', coat) +
    fill('M-26 0Q-34 -70 0 -112Q34 -70 26 0Z', '#FFFFFF', { opacity: 0.3 }) +
    line('M-24 -40V-4M24 -40V-4', '#120C20', 6, { opacity: 0.25 }) +
    [-1, 1].map(side => place(fill('M12 -186L56 -242L64 -166Z', coat), { flip: side < 0 })).join('') +
    disc(0, -160, 64, coat, 52) +
    [-1, 1]
      .map(
        side =>
          disc(side * 26 - 8 * look, -166, 12, '#DDF08A', 13 * blink) +
          disc(side * 26 - 12 * look, -166, 5, '#120C20', 11 * blink),
      )
      .join('') +
    fill('M-8 -146H8L0 -136Z', '#E08A90')
  );
};
const WATCHED = /\b(?:cats|clan|watch\w*|wait\w*|everybody|everyone|friends)\b/;

/** From bank to bank, and not quite. */
function leaps(time: number, stage: Stage) {
  const { told, player } = stage;
  const slips = /\b(?:nearly|almost|slips?|barely|just makes)\b/.test(told);
  const hour = hourOf(told, 'day');
  // The flight takes over at 0.28, just before the run-up would end at 0.3, because x follows
  // flies as soon as that is above 0. It reaches 1 at about 0.54, which is also when hangs begins
  // to rise.
  const [runs, flies] = [done(time, 0, 0.3), Math.max(0, Math.min(1, (time - 0.28) / 0.26))];
  const hangs = slips ? done(time, 0.54, 0.6) - done(time, 0.74, 0.88) : 0;
  // A full jump lands at 380. A slip gets as far as 300, stays there while the cat hangs, and
  // gains another 110 between 0.74 and 0.9, to end at 410.
  const x =
    flies > 0 ? mix(-330, slips ? 300 : 380, flies) + (slips ? 110 * done(time, 0.74, 0.9) : 0) : mix(-720, -330, runs);
  // At the top of the flight y is 110 - 130 = -20. A hanging cat sinks by 76 to 186, well under
  // the edge of the bank near 100, and is back at 110 once hangs has returned to 0.
  const y = 110 - 130 * Math.sin(flies * Math.PI) + 76 * hangs;
  const isDown = flies >= 1;
  const drops = slips ? (time - 0.56) / 0.26 : -1;
  const scene =
    sky(hour.sky, -450, 120) +
    shine(-300, -300, 600, hour.sun, 0.6) +
    times(12, i => disc(-1000 + i * 180, 20, 130 + (i % 3) * 24, i % 2 ? hour.far : hour.land, 110)) +
    rect(-1300, 60, 2600, 1200, hour.land) +
    fill('M-230 60H130L300 1000H-420Z', '#3E8EB0') +
    times(16, i => {
      // The streaks are spread evenly over one cycle. Each slides down by 400, grows from 40 to
      // 100 long and starts again at the top; as time is added whole, the water looks the same at
      // 0 and at 1.
      const own = (i / 16 + time) % 1;
      return line(`M${-190 + ((i * 97) % 300) - 60 * own} ${80 + 400 * own}h${40 + 60 * own}`, '#D4F0F8', 7, {
        opacity: 0.6,
      });
    }) +
    fill('M-1300 96H-250Q-200 100 -214 140L-330 1000H-1300Z', hour.near) +
    fill('M1300 96H170Q120 100 136 140L240 1000H1300Z', hour.near) +
    line('M-1300 100H-250Q-206 104 -216 140M1300 100H170Q126 104 138 140', hour.land, 22) +
    (WATCHED.test(told)
      ? [
          [250, 84, 0.44],
          [352, 76, 0.4],
          [462, 92, 0.5],
          [590, 84, 0.46],
          [720, 96, 0.5],
        ]
          .map(([at, low, size], i) =>
            place(sitting(COATS[(i * 2 + 1) % 7]!, isDown ? 0.2 : 1, time, i), {
              x: at!,
              y: low! - (isDown ? 13 * Math.abs(sway(time, 3, i / 5)) : 0),
              scale: size!,
            }),
          )
          .join('')
      : '') +
    player('cat', {
      x,
      y,
      high: 980,
      look: isDown && hangs < 0.1 ? 'stand' : 'run',
      step: flies > 0 && !isDown ? 0.1 + 0.4 * flies : time * (isDown ? 14 : 9),
      turn: isDown ? -38 * hangs : flies > 0 ? mix(-24, 20, flies) : 0,
    }) +
    (drops > 0 && drops < 1
      ? many(22, 7, ({ between }) =>
          disc(
            130 + between(-190, 90) * drops,
            250 - between(160, 420) * drops + 460 * drops * drops,
            between(6, 15),
            '#E4F8FF',
          ),
        )
      : '') +
    many(40, 3, ({ between }, i) => {
      const at = (i % 2 ? 1 : -1) * between(270, 900);
      return line(
        `M${at} 450q${6 * sway(time, 1, i / 9)} -40 ${12 * sway(time, 1, i / 9)} ${-between(50, 110)}`,
        hour.blade,
        9,
      );
    });
  return seen(scene, 1.1, mix(-60, 70, done(time, 0.2, 0.6)), 10) + edges(0.35);
}

/**
 * A colour counts when cat, kitten, tom or leader follows it directly or after one other word, so
 * "a grey old tom" gives "gray cat". In "black and white cat" two words stand between black and
 * cat, so white is taken. Without a match it is an orange cat.
 */
const coatIn = (told: string) =>
  `${/\b(black|white|gr[ae]y|brown|orange)\b(?= (?:\w+ )?(?:cat|kitten|tom|leader))/.exec(told)?.[1]?.replace('grey', 'gray') ?? 'an orange'} cat`;

/**
 * The last pattern of catleaps holds when no "fall" or "falls" stands in roughly the first 400
 * characters, or when told says nearly or almost, so "nearly falls" still fits. No pattern here
 * has the i flag, so told has to be in lower case to match them.
 */
export const clans = {
  gathers: {
    tells: [
      /\b(?:cats|clan|warrior cats?)\b/,
      /\b(?:clan|leader|gather\w*|meeting|high ?rock|high ?stone|rock|stone)\b/,
      /\bcats?\b/,
    ],
    unless:
      /\b(?:fight\w*|battle|attack\w*|dog|fox|girl|boy|man|woman|river|kitchen|house|ninja|dies|dead|kill\w*|hunt\w*|run|runs|two)\b/,
    shows:
      'cat clan warrior leader chief forest wood tree clearing moon moonlight full sit gather meet meeting jump leap climb high highrock highstone rock stone boulder top shout call yowl howl meow speak everyone everybody all look up listen eye group together camp night under in',
    players: (told): Readonly<Record<string, Player>> => ({
      leader: {
        told: coatIn(told),
        size: 0.7,
        looks: { sit: { gait: 'sit' }, call: { gait: 'howl' }, leap: { gait: 'run', count: 8 } },
      },
    }),
    draw: gathers,
  },
  catleaps: {
    tells: [
      /\b(?:cat|kitten|kitty)\b/,
      /\b(?:jump\w*|leap\w*|hops?)\b/,
      /\b(?:river|stream|brook|creek|ditch|water)\b/,
      // Whoever does fall in is seen elsewhere.
      /^(?!.{0,400}\bfalls?\b)|\b(?:nearly|almost)\b/,
    ],
    unless: /\b(?:dog|fish|boat|bridge|girl|boy|man|woman|two cats|bath\w*|pool|sea|robot|fox|into)\b/,
    shows:
      'cat clan warrior watch wait everybody friend tail scar eye fur see kitten kitty jump leap hop run over across river stream brook creek ditch water bank side other fall slip land splash grass forest meadow paw make barely safe',
    players: told => ({
      cat: { told: coatIn(told), looks: { stand: { gait: 'stand' }, run: { gait: 'run', count: 8 } } },
    }),
    draw: leaps,
  },
} satisfies Record<string, Tableau>;
