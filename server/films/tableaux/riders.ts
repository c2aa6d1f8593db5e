/*
 * Builds SVG markup for three dragon scenes: a flight with a rider, a young dragon's attempt to
 * take off, and a nap on a dragon's back. Each draw function turns the words in stage.told into
 * switches for fear, mud, night or a cave, and turns time into a few progress values that poses,
 * faces and camera all share. People come from roleIn and the dragon from flier or sleeper; the
 * rider's drawing is handed to flier so that the two move as one. Behind the flight, backdrop
 * picks a landscape and lays a storm over it, and passing scrolls the rows of scenery. Loops
 * either run the story forward and back or hold the camera still.
 */
import { place } from '../../../assets/src/lib/svg';
import { actor, type Bend, type Face, headOf, maneOf, taper } from './actor';
import { roleIn } from './casting';
import { barnyard, peaks } from './farms';
import type { Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  starlight,
  stormclouds,
  sway,
  times,
} from './kit';
import { hourOf } from './lands';
import { falling } from './rain';
import { ANYBODY, KIN, WORN } from './words';
import { flier, type Look, scalesOf, sleeper } from './wyrm';

/** Whoever has a dragon: over their village, over the mountains, and asleep on its back. */

const DRAGON = /\b(?:dragons?|wyvern)\b/;

/** Things that go by, and come again: each differs from so many before it, so that a loop has no cut. */
const passing = (
  count: number,
  step: number,
  period: number,
  time: number,
  draw: (i: number) => string,
  y: number,
  scale = 1,
) =>
  times(count, i => {
    // The width of the whole row, after which an item comes round again.
    const span = count * step;
    // The remainder of a negative number is negative in JavaScript, so span is added here and a
    // second remainder is taken below. With 12 items 230 apart, period 4 and time 0.5, item 0
    // gives -460, then 2300, and lands at x 920.
    const at = (((i - time * period) * step) % span) + span;
    // Drawing and height depend on i % period alone. In one unit of time the row moves by period
    // steps: with period 4, item 5 ends where item 1 began, and both look the same, so the repeat
    // can't be seen.
    return place(draw(i % period), { x: (at % span) - span / 2, y: y + (i % period) * 8, scale });
  });

/**
 * Picked with i % 4, so this needs at least four entries; the assertion in cottage would hide a
 * shorter list from the type check.
 */
const ROOFS = ['#C85A42', '#B04A5A', '#D8824A', '#8A5A8A'];
const WALLS = ['#F4E4C4', '#E8D0B0', '#F8F0E0'];
/**
 * Stands on y 0, so callers place it by its foot and can scale it without lifting it off the
 * ground. The index must be a whole number from 0 up, since a negative one would find no colour.
 */
const cottage = (i: number, isLit: boolean) =>
  disc(0, 6, 100, '#1A2A20', 10, { opacity: 0.2 }) +
  fill('M-70 0V-64H70V0Z', WALLS[i % 2]!) +
  fill('M30 0V-64H70V0Z', '#000000', { opacity: 0.12 }) +
  fill('M-90 -58L-46 -122H52L92 -58Z', ROOFS[i % 4]!) +
  fill('M40 -122H52L92 -58H70Z', '#000000', { opacity: 0.16 }) +
  rect(18, -146, 18, 34, '#8A7060') +
  rect(-14, -42, 28, 42, '#7A4A34', 6) +
  [-50, 30].map(x => rect(x, -46, 22, 22, isLit ? '#FFD878' : '#7AA8C8', 3)).join('');
/**
 * Shares the cottage's ground line at 0, so the two can be mixed in one row. Only the crown takes
 * the tone.
 */
const tree = (tone: string) => rect(-5, -30, 10, 32, '#6A4A38') + disc(0, -54, 31, tone, 37);

/** Far below: fields, a river and roofs, as somebody sees them who flies. */
function village(time: number, told: string) {
  const hour = hourOf(told, 'day');
  // Whole words only, so "knight" doesn't bring the night. The same switch lights the windows,
  // darkens the leaves and swaps the sun's place for the moon's.
  const isNight = /\b(?:night|moon|stars)\b/.test(told);
  const leaf = isNight ? '#1E3A42' : '#5E9E52';
  // Depth comes from speed: per unit of time a row moves period times step, which is 740 for the
  // clouds, 920 for the far roofs, 1040 for the fields and 1200 for the near roofs. Keep that
  // order when changing a row, or the near ground will seem to slide behind the far.
  return (
    sky(hour.sky, -450, 160) +
    (isNight ? starlight(90, 60, { time }) + disc(-470, -300, 70, '#FFF6D8') : '') +
    shine(isNight ? -470 : 420, -300, 420, hour.sun, 0.7) +
    passing(
      8,
      370,
      2,
      time,
      i => times(4, k => disc(k * 62, -(k % 2) * 24, 62, '#FFFFFF', 34, { opacity: isNight ? 0.14 : 0.75 - 0.3 * i })),
      -290,
    ) +
    fill('M-1300 130Q-900 20 -520 110T220 90T900 110T1300 80V900H-1300Z', hour.far) +
    fill('M-1300 190Q-700 110 0 170T1300 150V900H-1300Z', hour.land) +
    (/\bcastle|\btower/.test(told)
      ? place(
          fill(
            'M-170 0V-170H-200V-220H-160V-196H-110V-220H-60V-196H-20V-330L10 -420L40 -330V-196H100V-220H150V-196H190V-220H216V-170H190V0Z',
            isNight ? '#2A3A6A' : '#C8B8C8',
          ) + fill('M-24 -326L10 -430L44 -326ZM-204 -216L-180 -290L-156 -216ZM156 -216L186 -290L216 -216Z', '#B84A5A'),
          { x: 430 - 400 * time, y: 206, scale: 0.9 },
        )
      : '') +
    passing(12, 230, 4, time, i => (i ? cottage(i, isNight) : tree(leaf)), 196, 0.42) +
    fill('M-1300 236Q-400 190 400 232T1300 220V900H-1300Z', isNight ? '#1E3440' : '#94C06A') +
    passing(
      6,
      520,
      2,
      time,
      i =>
        fill('M-190 0Q-60 -26 120 -10L190 40Q0 60 -160 40Z', i ? '#E4C866' : '#78AE58', {
          opacity: isNight ? 0.15 : 0.8,
        }),
      286,
    ) +
    passing(
      12,
      300,
      4,
      time,
      i => (i === 3 ? tree(leaf) + place(tree(leaf), { x: 56, y: 12 }) : cottage(i + 1, isNight)),
      344,
      0.8,
    )
  );
}

/**
 * Seven rows of wavelets from y 150 down to 414. The period is row + 1 at a step of 200, so the
 * top row moves 200 per unit of time and the lowest 1400, and the strokes thicken downwards too.
 */
function sea(time: number, told: string) {
  const hour = hourOf(told, 'day');
  return (
    sky(hour.sky, -450, 130) +
    shine(380, -200, 460, hour.sun, 0.9) +
    rect(-1300, 130, 2600, 900, /night|moon/.test(told) ? '#14284A' : '#2E8AAA') +
    times(7, row =>
      passing(
        12,
        200,
        row + 1,
        time,
        () => line('M0 0q24 -12 48 0t48 0', '#BCE8F0', 4 + row * 0.5, { opacity: 0.5 }),
        150 + row * 44,
      ),
    )
  );
}

/**
 * The weather is laid over whatever land returns: first a dark veil, then clouds, then a flash,
 * then rain in front. Each of the three flashes lasts 0.06, so at time 0.58 only the second is
 * lit, with its bolt starting at x 10.
 */
const backdrop = (time: number, told: string) =>
  land(time, told) +
  (/\b(?:storm\w*|thunder\w*|lightning)\b/.test(told)
    ? dark(0.4, '#141A30') +
      stormclouds(time) +
      [0.2, 0.56, 0.84]
        .map((at, i) =>
          time > at && time < at + 0.06
            ? dark(0.25, '#DCE4FF') + line(`M${-430 + i * 440} -460l-50 150l60 -8l-90 190`, '#FFFFFF', 12)
            : '',
        )
        .join('') +
      falling(190, 4, time)
    : '');
/**
 * The first match wins: an island with mountains shows the peaks, not the sea. Words that name
 * neither lead to the village, which is therefore the usual ground below.
 */
const land = (time: number, told: string) =>
  /\b(?:mountains?|montains?|peaks?|alps|hills?)\b/.test(told)
    ? peaks(time)
    : /\b(?:sea|ocean|coast|beach|island)\b/.test(told)
      ? sea(time, told)
      : village(time, told);

/** It is higher than they had thought, and one of the two doesn't want to know. */
function rides(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // In a loop this goes from 0 to 1 and back: time 0.25 gives 0.5, time 0.5 gives 1 and time 1
  // gives 0 again. Whatever is built on t thus returns to its first pose without a cut.
  const t = isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Takes out a clause about the dragon's own first flight, up to 40 characters with no comma or
  // full stop between, so that those words don't count towards casting the rider.
  const who = told.replace(/\bdragon\b[^.,]{0,40}\bflies for the first time\b/, '');
  // The dragon's colour and size are cut before casting: "a boy on a big red dragon" becomes "a
  // boy on a", and the boy isn't dressed in red. Whether it is a girl is read from the full text,
  // and she is assumed unless a male word appears.
  const role = roleIn(
    who.replace(/\b(?:big|huge|giant|little)? ?(?:red|blue|green|black|white|purple|golden) (?:\w+ )?dragon/g, ''),
    {
      isHer: !/\b(?:boy|man|he|him|prince|king|knight|guy|dad|grandpa)\b/.test(told),
      coat: '#E0503E',
    },
  );
  // Says only that somebody is afraid. The next value settles who: "a boy who is afraid of
  // heights" leaves the fear with the rider, while text that doesn't clearly give it to a person
  // gives it to the dragon.
  const shy =
    /\b(?:afraid|scared|fear\w*|terrified|heights?|hights?|eyes (?:are )?(?:shut|closed|tight\w*)|(?:shut|close)\w* (?:his|her|its|their) eyes)\b/.test(
      told,
    );
  // Whose heights they are: "the dragon is scared", "a boy who is afraid of heights".
  const isDragonShy =
    shy &&
    (/dragon(?:'s| is| has| who)?[^.]{0,60}\b(?:scared|afraid|terrified|eyes|he'?s got)\b/.test(told) ||
      !/\b(?:girl|boy|rider|she|i|i'm)\b[^.]{0,20}\b(?:is|am|who is|'m) (?:so |very )?(?:scared|afraid|terrified)/.test(
        told,
      ));
  const waves = /\bwav(?:e|es|ing)\b/.test(told);
  const screams = /\b(?:scream\w*|shout\w*|yell\w*|cheer\w*|laugh\w*|happy|woo+|first)\b/.test(told);
  // Looking down comes first, from 0.2 to 0.3, and the eyes shut only from 0.4. The dragon's gaze
  // multiplies the two, so it drops and then returns to level behind closed lids.
  const notices = done(t, 0.2, 0.3);
  const shuts = shy ? done(t, 0.4, 0.44) : 0;
  // Half a sine wave between t 0.34 and 0.84, and zero outside it because the inner value is
  // clamped. It peaks at 0.59, where the dragon is 60 lower and tipped by 10, and the rider leans
  // 3 more.
  const dive = Math.sin(Math.max(0, Math.min(1, (t - 0.34) / 0.5)) * Math.PI);
  // A frightened dragon goes from open to fear to squeeze, and the later state is tested first
  // because notices stays high once it has risen. Any other dragon turns glad after 0.5, which
  // also opens its jaws.
  const look: Look = isDragonShy
    ? shuts > 0.5
      ? 'squeeze'
      : notices > 0.5
        ? 'fear'
        : 'open'
    : t > 0.5
      ? 'glad'
      : 'open';
  // A rider who is afraid starts in fear and doesn't get to cheer, even if the words mention
  // shouting. If the fear is the dragon's, the rider's face follows the happy branch.
  const face: Face =
    shy && !isDragonShy ? (shuts > 0.5 ? 'squeeze' : 'fear') : screams || waves || t > 0.45 ? 'cheer' : 'glad';
  // Arms go up only for a rider who neither waves nor is afraid. The same value leans the body
  // back from 4 to -7, so arms and back change together.
  const isUp = !waves && !(shy && !isDragonShy) && t > 0.42;
  // The four joints get steps of 0.3 in phase, so the raised arms ripple instead of swinging like
  // a stiff board.
  const flap = (i: number) => 9 * sway(time, 6, i * 0.3);
  const arms: readonly [Bend, Bend] = waves
    ? [
        [52, 84],
        [-118 + 10 * sway(time, 7), -168 + 26 * sway(time, 7)],
      ]
    : isUp
      ? [
          [138 + flap(0), 166 + flap(1)],
          [-138 + flap(2), -166 + flap(3)],
        ]
      : [
          [58, 96],
          [30, 92],
        ];
  // One wing beat drives the wings and the height: the body is lifted by 14 times this value, so
  // it rises and sinks in time with its wings.
  const beat = sway(time, 5);
  // Drawn once in its own coordinates and passed into flier, so the rider needs no place of its
  // own in the scene and follows each dive and tilt.
  const rider = place(
    actor(role, {
      isAloft: true,
      lean: mix(4, -7, isUp ? 1 : 0) + 3 * dive,
      legs: [
        [58, -6],
        [52, -14],
      ],
      arms,
      face,
      gaze: waves ? -0.5 : 0.5,
      nod: waves ? -6 : -3,
      wind: 0.85,
      wave: time * 6,
    }).drawing,
    { scale: 0.94 },
  );
  // A stage narrower than 700 shrinks the dragon and its movements alike, to half at 350. Wider
  // stages leave the size as it is, since the value stops at 1.
  const fit = Math.min(1, stage.wide / 700);
  const drops = isDragonShy
    ? times(4, i => {
        const own = (time * 5 + i / 4) % 1;
        // No drops until the dragon has looked down. Each one shrinks to half its size as it flies
        // off, and they are placed in the dragon's coordinates, so they stay by its head during
        // the dive.
        return notices > 0.5
          ? place(fill('M0 -20Q17 4 0 14Q-17 4 0 -20Z', '#D8F4FF'), {
              x: 330 - 130 * own + i * 16,
              y: -390 - 60 * Math.sin(own * 3.1) + i * 12,
              turn: -50,
              scale: 1.3 * (1 - own * 0.5),
            })
          : '';
      })
    : '';
  // Exists only when somebody waves: a house and a parent who waves back slide past from 520 to
  // -420, closer together on a stage under 620 wide. In a loop they stay at the start, because the
  // slide can't be closed.
  const home = waves
    ? place(
        place(cottage(1, false), { x: 180, y: -14, scale: 1.6 }) +
          place(
            actor(
              roleIn(/\bdad|father/.test(told) ? 'man with a brown beard' : 'woman in a green dress with a brown bun'),
              {
                arms: [
                  [140, 165 + 20 * sway(time, 7)],
                  [-26, -8],
                ],
                face: 'glad',
                nod: -8,
              },
            ).drawing,
            { scale: 0.62 },
          ),
        { x: mix(520, -420, stage.isLoop ? 0 : time) * Math.min(1, stage.wide / 620), y: 396 },
      )
    : '';
  // The house is drawn before the dragon and so passes behind it. When it is there, the dragon
  // flies 30 higher and at 0.86 instead of 0.98, which leaves room below.
  const scene =
    backdrop(time, told) +
    home +
    place(
      flier(
        scalesOf(told),
        beat,
        { look, gaze: [0.4, notices * (1 - shuts) * 0.9], jaws: look === 'glad' ? 0.22 : 0 },
        rider,
      ) + drops,
      {
        x: (mix(-90, 0, done(t, 0, 0.3)) - 10) * fit,
        y: (80 - 14 * beat + 60 * dive - 50 * done(t, 0.75, 1)) * fit + (waves ? -30 : 0),
        turn: -4 + 10 * dive - 7 * done(t, 0.7, 1),
        scale: fit * (waves ? 0.86 : 0.98),
      },
    ) +
    times(9, i => {
      // Nine streaks of wind, each crossing three times in the clip, a ninth of the way apart.
      const own = (time * 3 + i / 9) % 1;
      // The heights come from a remainder instead of a random number, so they are the same in each
      // frame: streak 6 gives 786 % 760 = 26 and flies at -354. Opacity is about zero at both
      // ends, which hides the return to the right.
      return line(`M${1000 - 2000 * own} ${-380 + ((i * 131) % 760)}h${-160}`, '#FFFFFF', 5, {
        opacity: 0.35 * Math.sin(own * 3.14),
      });
    });
  return seen(scene, isLoop ? 1.03 : mix(1, 1.08, done(t, 0.3, 1)), 40 * fit * t, mix(0, -50, t)) + edges(0.4);
}

/** What is as warm as a stove and rises with each breath. */
function naps(time: number, stage: Stage) {
  const { told } = stage;
  // Night is assumed here unless a daytime word appears, the reverse of the village, where night
  // has to be named.
  const isNight = !/\b(?:day|sun|sunny|afternoon|morning|meadow)\b/.test(told);
  const isCave = /\b(?:cave|den|lair)\b/.test(told);
  // The word in front of "dragon" is cut together with it, so "green dragon" doesn't put the
  // sleeper in green.
  const role = roleIn(told.replace(/\b\w+ dragon/g, ''), { isHer: !/\b(?:boy|man|he|knight|prince)\b/.test(told) });
  // The dragon reports where its back is and how far it has risen with the breath. The sleeper is
  // placed from these two values, so she goes up and down with it instead of sinking in.
  const { drawing, top, rise } = sleeper(scalesOf(told), time);
  const fit = Math.min(1, stage.wide / 640);
  const quilt = /\bblanket|\bcozy|\bcosy|\bwarm/.test(told);
  // Shared by the end of the sleeve and the palm, so both must be moved through this point.
  const hand = { x: 96, y: 12 };
  // The order makes the pose: the quilt covers legs and coat, and the head follows it so that it
  // stays uncovered. The arm comes last. The head is an ordinary upright one, turned by 62 to lie
  // on its side.
  const sleeping = place(
    // On her side, with her cheek on her arm.
    fill(taper({ x: -150, y: 6 }, { x: -250, y: 22 }, 25, 15), role.legs) +
      fill('M-262 4L-286 -16Q-300 -6 -292 34L-252 36Z', role.shoes) +
      fill('M60 22Q70 -40 16 -58Q-60 -70 -150 -34Q-176 -6 -156 26Z', role.coat) +
      (quilt
        ? fill('M20 26Q36 -58 -20 -74Q-110 -84 -190 -46Q-260 -20 -270 38Q-130 52 20 26Z', '#C8506A') +
          times(4, i => line(`M${-20 - i * 60} ${-66 + i * 12}Q${-6 - i * 62} -10 ${-16 - i * 62} 34`, '#F4D8A0', 8))
        : '') +
      place(maneOf(role) + headOf(role, { face: 'shut' }), { x: 78, y: -34, turn: 62, scale: 0.56 }) +
      fill(taper({ x: 20, y: -10 }, hand, 18, 13), role.coat) +
      disc(hand.x + 10, hand.y + 2, 15, role.skin, 12),
    { x: 50, y: top - 4 - rise * 0.1, scale: 1.12, turn: 2 },
  );
  // A cave is tested before night, here and in the choices below, so a cave at night has neither
  // stars, moon nor hills. Changing the order in one place would mix two settings.
  const tones = isCave
    ? ['#241C38', '#3A2A48', '#5E3E4E']
    : isNight
      ? ['#0E1638', '#26346A', '#5A5A8E']
      : ['#7EC0E4', '#C8E8E8', '#FCF0C8'];
  // The grass is drawn after the sleepers and hides the dragon's lower edge. Each blade keeps its
  // root and bends only towards the tip, with a phase of its own, so the sway runs through the
  // grass as a wave.
  const scene =
    sky(tones, -450, 240) +
    (isCave
      ? times(9, i =>
          fill(
            `M${-900 + i * 220} -900L${-820 + i * 220} ${-330 + ((i * 83) % 150)}L${-740 + i * 220} -900Z`,
            '#1C152C',
          ),
        ) + shine(0, 120, 760, '#FFB060', 0.5)
      : isNight
        ? starlight(130, 120, { time }) + disc(430, -290, 74, '#FFF6D8') + shine(430, -290, 330, '#FFF2C8', 0.6)
        : shine(-400, -300, 460, '#FFFBE0', 0.9)) +
    (isCave
      ? ''
      : times(12, i => disc(-1000 + i * 180, 150, 120 + (i % 3) * 20, isNight ? '#1A2A52' : '#8ABE78', 90))) +
    fill('M-1300 200Q0 130 1300 200V1300H-1300Z', isCave ? '#4A3444' : isNight ? '#24406A' : '#7FB262') +
    place(drawing + sleeping, { x: 40 * fit, y: 330, scale: 0.98 * fit }) +
    many(60, 4, ({ between }, i) =>
      line(
        `M${between(-900, 900)} ${between(370, 470)}q${7 * sway(time, 1, i / 9)} -26 ${9 * sway(time, 1, i / 9)} -50`,
        isCave ? '#5A4250' : isNight ? '#1A3054' : '#5E9446',
        8,
      ),
    ) +
    (isCave || !isNight
      ? ''
      : many(16, 8, ({ between }, i) => {
          // The fireflies drift by 30 across and 20 up and down with different phases, so most of
          // them trace small ovals instead of a straight line.
          const [x, y] = [between(-760, 760) + 30 * sway(time, 1, i / 5), between(0, 380) + 20 * sway(time, 1, i / 7)];
          return shine(x, y, 26, '#F4FF9A', 0.5 + 0.5 * sway(time, 2, i / 3));
        }));
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1, 1.16, stage.isLoop ? 0 : time), 0, mix(0, 10, stage.isLoop ? 0 : time)) +
    edges(0.5)
  );
}

/** Two feet off the ground is higher than it looks. */
function flutters(time: number, stage: Stage) {
  const { told } = stage;
  // The whole attempt hangs on t, so in a loop it plays up to the landing and then backwards to
  // the start.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Mud is more than colour: it also makes the flight fail, even if no word of falling is there.
  const isMuddy = /\bmud\w*|\bpuddle/.test(told);
  // Any hint of onlookers or laughter brings the five villagers, who otherwise aren't drawn.
  const laughs = /\blaugh\w*|\beverybod|\beveryone|\bvillage|\bfunny|\bcheer\w*|\bclap\w*/.test(told);
  const fit = Math.min(1, stage.wide / 700);
  // Some of them simply can.
  const fails =
    isMuddy ||
    /\b(?:falls?|crash\w*|flops?|fails?|panic\w*|freaks?|scared|afraid|face|nose|tries|learn\w*|drops?|looks? down|hard)\b/.test(
      told,
    );
  // The climb is over at 0.44 and the look down starts at 0.46, so fear comes only at full height.
  // A dragon that succeeds keeps sees at 0 and stays up.
  const [up, sees] = [done(t, 0.16, 0.44), fails ? done(t, 0.46, 0.52) : 0];
  // Squared so that the drop gathers speed: at t 0.66 half the time has gone but only a quarter of
  // the way. It reaches 1 at 0.7, just when lies becomes true, and the two have to change
  // together.
  const fall = fails ? Math.max(0, Math.min(1, (t - 0.62) / 0.08)) ** 2 : 0;
  const lies = fails && t > 0.7;
  // Starts at 0.69, a moment before the dragon counts as landed, and reaches 1 at 0.95. It is
  // negative before the impact, so it is tested against both ends before use.
  const splash = (t - 0.69) / 0.26;
  const panic = sees > 0.5 && !lies;
  // The wings beat 17 times in panic, 11 in the effort and once at rest. On the ground they are
  // held at -0.9, which stops the beat altogether.
  const beat = lies ? -0.9 : sway(time, panic ? 17 : t > 0.1 ? 11 : 1);
  // Tested from the end of the story backwards, because up stays at 1 after the climb and would
  // otherwise win. After the landing the eyes stay shut until 0.86.
  const look: Look = lies
    ? t > 0.86
      ? 'open'
      : 'squeeze'
    : panic
      ? 'fear'
      : up > 0.5
        ? 'glad'
        : t > 0.1
          ? 'squeeze'
          : 'open';
  // The inner mix is the climb from 230 to 40, the outer one the drop to 262, a little lower than
  // the start. With the climb done and fall at 0.25, y is 95.5. The bobbing is switched off on the
  // ground.
  const y = mix(mix(230, 40, up), 262, fall) + (lies ? 0 : -8 * beat);
  // Each line is read by roleIn like a scene's own words, so the look of a villager is changed by
  // changing the sentence. They stand 280 apart from -560, which suits exactly five.
  const folk = [
    'woman in a green dress with a brown bun',
    'man with a brown beard in a red shirt',
    'boy with black hair in a blue shirt',
    'girl with red braids in a yellow dress',
    'old man with a white beard in a brown coat',
  ];
  const scene =
    barnyard(time, false) +
    (laughs
      ? folk
          .map((one, i) => {
            // Zero until the dragon is down, so nobody shakes too early. The absolute value turns
            // the swing into hops, and the phase of i / 5 keeps the five from laughing in step.
            const ha = lies ? Math.abs(sway(time, 8, i / 5)) : 0;
            return place(
              actor(roleIn(one), {
                arms: lies
                  ? [
                      [40, 120],
                      [-30, 50],
                    ]
                  : [
                      [20, 50],
                      [-20, -50],
                    ],
                face: lies ? 'laugh' : panic ? 'fear' : !fails && t > 0.44 ? 'cheer' : 'glad',
                lean: -5 * ha,
                nod: -8 * ha,
              }).drawing,
              { x: (-560 + i * 280) * fit, y: 196 - 8 * ha, scale: 0.56 },
            );
          })
          .join('')
      : '') +
    (isMuddy ? disc(0, 384, 560 * fit, '#7A5638', 52) + disc(20, 378, 490 * fit, '#6A482E', 38) : '') +
    disc(0, 384, 420 * fit * mix(1, 0.7, up * (1 - fall)), '#2A3A20', 24, { opacity: 0.3 }) +
    place(
      flier(scalesOf(told), beat, { look, gaze: panic ? [0.2, 1] : [0.4, lies ? -0.6 : 0], jaws: panic ? 0.3 : 0 }),
      {
        x: -10 * fit + (panic ? 9 * Math.sin(time * 190) : 0),
        y,
        turn: lies ? 9 : panic ? 6 * Math.sin(time * 90) : -7 * up,
        scale: 0.86 * fit,
      },
    ) +
    (fails && splash > 0 && splash < 1
      ? many(46, 6, ({ between }) => {
          const way = between(-1, 1);
          // The term 4 * splash * (1 - splash) is 0 at both ends and 1 in the middle, so a drop
          // rises 200 to 560 above y 380 and falls back while it flies outwards. Mud stays solid;
          // dust fades as it goes.
          return disc(
            way * 720 * splash * fit,
            380 - between(200, 560) * 4 * splash * (1 - splash),
            between(8, 26) * (1 - 0.5 * splash),
            isMuddy ? '#6A482E' : '#D8C49A',
            undefined,
            { opacity: isMuddy ? 1 : 1 - splash },
          );
        })
      : '') +
    (lies && isMuddy
      ? many(15, 9, ({ between }) =>
          disc(between(-380, 420) * fit, between(110, 350), between(9, 30), '#6A482E', between(7, 20)),
        )
      : '') +
    (lies
      ? times(4, i =>
          place(fill('M0 -20L5 -6L20 -5L8 4L13 19L0 10L-13 19L-8 4L-20 -5L-5 -6Z', '#FFE27A'), {
            x: (330 + 90 * Math.cos(time * 25 + i * 1.57)) * fit,
            y: 0 + 22 * Math.sin(time * 25 + i * 1.57),
          }),
        )
      : '');
  // The camera closes in between 0.4 and 0.6, so it has settled before the fall starts at 0.62.
  return seen(scene, mix(1, 1.1, done(t, 0.4, 0.6)), 30 * fit, 20) + edges(0.35);
}

/**
 * Joined with spaces into the vocabulary of the ride and the nap, so a word added here counts for
 * both. The first attempt at flying has a list of its own.
 */
const LAND =
  'village town house home roof field mountain montain peak alps hill sea ocean wave coast cloud sky sunset sunrise moon star night day sunny meadow forest river';
const SELF =
  'dragon wyvern wing back tummy belly eye rider pet friend big huge giant green red blue black white golden purple braid pigtail ponytail plait bun';

/**
 * The entries share the dragon pattern and are told apart by the rest. Each unless names what
 * belongs to another: sleep in the ride, riding in the first flight, flying in the nap. A word
 * moved or added in one should be checked against the other two.
 */
export const riders = {
  dragonrides: {
    tells: [
      DRAGON,
      /\b(?:rid(?:e|es|ing)|rider|flies|flying|fly|flys|flew|soar\w*|on (?:his|its|her|the) back|on (?:a|the|my|his|her) (?:\w+ ){0,2}dragon|high above)\b/,
      /\b(?:rid(?:e|es|ing)|rider|girl|boy|kid|child|woman|man|me|my|i|princess|prince|knight|she|he|hero|heroine|friend|grandma|witch|viking)\b/,
    ],
    unless:
      /\b(?:goose|geese|burn\w*|fire|flames|battle|fight\w*|army|war|wars|mud|space|two dragons|dragons|catch\w*|falls?|crash\w*|sleep\w*|asleep|king|city|face|egg|volcano|attack\w*|sits? down|mind|cliff|tries|learn\w*)\b/,
    shows: `${ANYBODY} ${WORN} ${KIN} ${LAND} ${SELF} ride fly soar flight sit hold tight close shut open scare fear height hight afraid first time me castle tower storm lightning rain keep rider while viking scream shout yell cheer laugh happy wave mom mum mother dad father below down over air high person fantasy viking knight hero heroine witch grandma wind feel freedom above through`,
    draw: rides,
  },
  dragonflutters: {
    tells: [
      DRAGON,
      /\b(?:fly|flies|flying|flight|flaps?|flapping|take ?off|takes off)\b/,
      /\b(?:learn\w*|tr(?:y|ies|ying)|practi[sc]\w*|first|attempts?|lesson|flaps?|flapping)\b/,
      /\b(?:falls?|mud|freaks?|panic\w*|ground|crash\w*|looks down|lands?|fails?|laugh\w*|feet|hard|learn\w*|first|cheer\w*|takes off|baby|little|small)\b/,
    ],
    unless:
      /\b(?:rid(?:e|es|ing)|rider|boy|girl|me|knight|castle|fire|mountains?|goose|geese|egg|ship|battle|cliff|war|sits? down|mind)\b/,
    shows: `puddle dragon wyvern wing baby little young small big try learn practise practice lesson attempt first time fly flight flap hard super take off get lift like foot feet inch ground air hover look down see freak panic scare fear fall crash drop land mud muddy puddle belly face nose splash cheer clap everybody everyone people villager village farmer laugh funny fail finally high hill meadow yard farm again`,
    draw: flutters,
  },
  dragonbed: {
    tells: [
      DRAGON,
      /\b(?:sleep\w*|asleep|naps?|napping|doz\w*|snooz\w*)\b/,
      /\b(?:girl|boy|kid|child|woman|man|me|i|princess|prince|knight|she|elf|friend)\b/,
      /\b(?:back|on|with|next|against|beside|together|curled|under)\b/,
    ],
    unless:
      /\b(?:gold|treasure|coins?|steal\w*|sneak\w*|tiptoe\w*|thief|wak\w+|fire|castle|bed|goose|geese|cat|fly|flies|flying|egg|library)\b/,
    shows: `${ANYBODY} ${WORN} ${KIN} ${LAND} ${SELF} sleep asleep nap doze snooze cozy cosy warm go rise fall up down breathe breath breathing blanket cuddle curl lie together peaceful next beside against cave den lair firefly smoke elf me snore dream on top`,
    draw: naps,
  },
} satisfies Record<string, Tableau>;
