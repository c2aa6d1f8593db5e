/*
 * Draws three small scenes as SVG strings: a balloon or kite slipping away, ducks crossing a road,
 * and a pancake being tossed. Each function reads the story text for its variant, turns time into
 * positions, and joins the shapes back to front. People come from the stage's player call, whose
 * role and look names must match those listed under players in the table at the end. When isLoop
 * is set, the functions choose motion that can repeat instead of a story that ends.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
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
} from './kit';
import { counter, kitchen } from './kitchen';
import { grass, hills, hourOf } from './lands';
import { isHer, TONES } from './pair';
import { ANYBODY, WORN } from './words';

/** Small things that are large for somebody. */

/** One hand opens, and it goes where nobody can follow. */
function letsGo(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  const hour = hourOf(told, 'day');
  const isKite = /\bkites?\b/.test(told);
  // A colour counts only when it stands before the toy with at most one word between, so a red
  // dress doesn't tint a blue kite. In "red and blue kite" the answer is blue. The last ??
  // supplies a red when the table has no match.
  const tone =
    TONES[/\b(red|blue|yellow|green|pink|white|purple|orange)\b(?= (?:\w+ )?(?:balloon|kite))/.exec(told)?.[1] ?? ''] ??
    '#E8323E';
  const isSea = /\b(?:sea|beach|ocean|shore)\b/.test(told);
  // In a loop the toy is never released, since a flight would have to jump back at the repeat.
  // Otherwise the ramp runs to 1.05, so the toy is still drifting at time 1.
  const gone = isLoop ? 0 : done(time, 0.26, 1.05);
  const sways = 14 * sway(time, isLoop ? 1 : 3);
  // The point where the child's hand holds the string. It is fixed by eye to the player placed at
  // x -190 with height 640, so moving or resizing the child means changing it too.
  const [hx, hy] = [-87, 66];
  // Powers above 1 make the toy leave slowly and then gather speed. With no sway, halfway through
  // gone it is near (96, -284), still well short of the midpoint of its path at (141.5, -307).
  const at = { x: mix(hx + 40, 330, gone ** 1.4) + sways, y: mix(hy - 250, -430, gone ** 1.3) };
  const size = mix(1, 0.46, gone);
  const toy = isKite
    ? fill('M0 -110L70 0L0 130L-70 0Z', tone) +
      fill('M0 -110L70 0H0Z', '#FFFFFF', { opacity: 0.35 }) +
      line('M0 -110V130M-70 0H70', '#6A4A3A', 5) +
      line(`M0 130q${20 + sways} 40 0 80t0 80`, '#F4C84A', 6) +
      times(3, i =>
        fill('M-16 -8L0 0L-16 8ZM16 -8L0 0L16 8Z', '#F4C84A', {
          transform: `translate(${i % 2 ? 8 : -4} ${166 + i * 46})`,
        }),
      )
    : fill('M0 96Q-92 30 -92 -36Q-92 -124 0 -126Q92 -124 92 -36Q92 30 0 96Z', tone) +
      fill('M30 -120Q92 -110 92 -36Q92 30 0 96Q70 0 30 -120Z', '#000000', { opacity: 0.14 }) +
      fill('M-14 108L0 92L14 108Z', tone) +
      fill('M-58 -50Q-56 -96 -20 -104Q-40 -80 -42 -46Z', '#FFFFFF', { opacity: 0.65 });
  // The string is drawn inside the toy's own scaled group, so the hand has to be converted:
  // subtract the toy's place and divide by its size. At rest that gives (-40, 250). Once the toy
  // is loose, the string trails from it and no longer refers to the hand.
  const thread =
    gone > 0
      ? `M0 ${isKite ? 0 : 106}q${20 + sways} 70 0 130t${-10 - sways} 110`
      : `M0 ${isKite ? 0 : 106}Q-10 ${170} ${(hx - at.x) / size} ${(hy - at.y) / size}`;
  // The reach starts at 0.24, a moment before the toy leaves at 0.26, and turns to watching at
  // 0.5. These three names are keys of the child's looks in the table below.
  const look = isLoop || time < 0.24 ? 'holds' : time < 0.5 ? 'reaches' : 'watches';
  // The toy goes in before the child, so the string passes behind the figure. Sea text swaps the
  // hills for water and sand, and leaves out the grass in front as well. Dividing the string's
  // width by size keeps it 4 wide as the toy shrinks.
  const scene =
    sky(hour.sky, -450, 200) +
    shine(420, -200, 520, hour.sun, 0.85) +
    times(4, i =>
      place(disc(0, 0, 90, '#FFFFFF', 34) + disc(60, -24, 64, '#FFFFFF', 40) + disc(-54, -10, 56, '#FFFFFF', 30), {
        x: -700 + i * 480 + 30 * sway(time, 1, i / 5),
        y: -310 + (i % 2) * 110,
        scale: 0.9,
      }),
    ) +
    (isSea
      ? rect(-1300, 120, 2600, 160, '#4A98B8') +
        times(12, i =>
          line(`M${-900 + i * 160 + 16 * sway(time, 1, i / 6)} ${150 + (i % 3) * 34}h90`, '#BCE4EC', 6, {
            opacity: 0.7,
          }),
        ) +
        rect(-1300, 262, 2600, 900, '#F0D8A0')
      : hills(170, hour.far, 2) + hills(240, hour.land, 1) + hills(330, hour.near, 3)) +
    place(line(thread, '#FFFFFF', 4 / size, { opacity: 0.9 }) + toy, {
      ...at,
      scale: size,
      turn: 4 * sway(time, 2) + (isKite ? 14 : 0),
    }) +
    disc(-190, 414, 80, '#000000', 12, { opacity: 0.25 }) +
    player('child', { x: -190, y: 410, high: 640, look, turn: 0 }) +
    (isSea ? '' : grass(440, 110, 54, hour.blade, time));
  // The view widens and follows the toy as it goes. A loop keeps one fixed view, so its first and
  // last frames agree.
  return (
    seen(
      scene,
      isLoop ? 1.03 : mix(1.08, 0.92, gone),
      isLoop ? 0 : mix(-70, 40, gone),
      isLoop ? 0 : mix(20, -50, gone),
    ) + edges(0.35)
  );
}

/** They have the right of way. */
function ducklings(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isPolice = /\b(?:police\w*|officer|cop)\b/.test(told);
  // Counts the mother too: index 0 is the mother and the other six are ducklings.
  const count = 7;
  // The mother goes from x -930 at time 0 to 600 at time 1, and each follower keeps 96 behind the
  // one ahead. The last duckling therefore ends at 24, still on the crossing.
  const walk = (i: number) => mix(-0.1, 0.8, time) * 1700 - 760 - i * 96;
  // One whole unit of step is one full swing of the legs. The offset s is added to one foot and
  // taken from the other, so they always move in opposite directions.
  const duck = (isMother: boolean, step: number) => {
    const s = 10 * Math.sin(step * 6.283);
    return (
      line(`M-8 -30L${-8 + s} -3h16M10 -30L${10 - s} -3h16`, '#F08A2E', 8) +
      (isMother
        ? fill('M-92 -76Q-70 -20 10 -22Q70 -26 72 -76Q60 -116 0 -110Q-50 -112 -112 -104Z', '#8A6848') +
          fill('M-60 -84Q-10 -104 36 -76Q10 -44 -40 -52Z', '#6A4C34') +
          fill('M28 -92Q26 -170 62 -176Q100 -174 98 -140Q96 -110 72 -84Z', '#9A7850') +
          fill('M92 -154L130 -142L92 -130Z', '#F0A02E') +
          disc(74, -150, 6, '#1E1820')
        : disc(0, -46, 36, '#F8D44A', 28) +
          disc(26, -76, 23, '#F8D44A') +
          fill('M44 -82L66 -74L44 -68Z', '#F0902E') +
          disc(32, -80, 4.5, '#1E1820') +
          fill('M-20 -52Q0 -64 16 -46Q0 -30 -16 -38Z', '#E0B02E'))
    );
  };
  const car = (tone: string, flip: boolean) =>
    place(
      disc(0, 6, 230, '#000000', 15, { opacity: 0.3 }) +
        fill(
          'M-190 -20V-120Q-180 -150 -140 -156L-110 -250Q-100 -270 -70 -272H70Q100 -270 110 -250L140 -156Q180 -150 190 -120V-20Z',
          tone,
        ) +
        fill('M-116 -160L-90 -240Q-86 -250 -70 -250H70Q86 -250 90 -240L116 -160Z', '#BFE0EC') +
        rect(-166, -24, 56, 34, '#20202A', 8) +
        rect(110, -24, 56, 34, '#20202A', 8) +
        disc(-142, -104, 26, '#FFF4C8') +
        disc(142, -104, 26, '#FFF4C8') +
        shine(-142, -104, 80, '#FFF0B0', 0.5 + 0.2 * sway(time, 3)) +
        shine(142, -104, 80, '#FFF0B0', 0.5 + 0.2 * sway(time, 3)) +
        rect(-90, -100, 180, 30, '#2A2A36', 8) +
        // Whoever drives has to smile.
        disc(0, -196, 29, '#E0A880') +
        fill('M-32 -200Q-30 -238 0 -238Q30 -238 32 -200Q0 -222 -32 -200Z', '#4A2E26') +
        disc(-10, -194, 3.5, '#1E1820') +
        disc(10, -194, 3.5, '#1E1820') +
        line('M-10 -180Q0 -172 10 -180', '#8A3A40', 4),
      { flip },
    );
  // The roof heights come from (i * 71) % 110, which looks uneven but is the same on each frame,
  // so the street doesn't jump about. The stripes are 210 apart at the top and 225 at the bottom,
  // which spreads them toward the viewer.
  const scene =
    sky(['#6AB4DC', '#B8DEEC', '#F4F4E4'], -450, 100) +
    times(
      8,
      i =>
        rect(-1000 + i * 260, -250 - ((i * 71) % 110), 244, 420, ['#D89A7A', '#E8C890', '#A8B8B8', '#C8A0A0'][i % 4]!) +
        times(4, j => rect(-970 + i * 260 + (j % 2) * 110, -190 + Math.floor(j / 2) * 130, 66, 84, '#6A8A9C', 3)),
    ) +
    times(5, i => rect(-820 + i * 420 - 10, 10, 20, 130, '#6A4A38') + disc(-820 + i * 420, -20, 84, '#6AAA5A', 76)) +
    rect(-1300, 128, 2600, 20, '#C8C4BC') +
    rect(-1300, 146, 2600, 1100, '#7A7E8A') +
    // A crossing, which they can't know.
    times(9, i =>
      fill(`M${-880 + i * 210} 300H${-770 + i * 210}L${-800 + i * 225} 452H${-930 + i * 225}Z`, '#F4F4F0'),
    ) +
    place(car('#D8484A', false), { x: -430, y: 250, scale: 0.92 }) +
    place(car('#4A80B8', false), { x: 30, y: 250, scale: 0.92 }) +
    place(car('#F0B83A', false), { x: 490, y: 250, scale: 0.92 }) +
    (isPolice ? stage.player('officer', { x: 640, y: 380, high: 430, look: 'stops', flip: true }) : '') +
    times(count, i => {
      // The loop's width of 1820 is seven ducks times 260, so they stay evenly spaced and time 1
      // shows the same places as time 0. Duck 3 at time 0.75 gives 2145, wraps to 325 and stands
      // at -585. Adding 1820 and wrapping again keeps a negative time in range. If count changes,
      // the width must change with it.
      const x = isLoop ? ((((i * 260 + time * 1820) % 1820) + 1820) % 1820) - 910 : walk(i);
      // Fourteen steps per unit of time is a whole number, so the legs and hops also meet at the
      // loop's seam. The 0.3 per duck keeps them from hopping together.
      const hop = 6 * Math.abs(Math.sin((time * 14 + i * 0.3) * 3.14));
      return (
        disc(x, 394, i && !isLoop ? 34 : 60, '#3A3C48', 8, { opacity: 0.35 }) +
        place(duck(i === 0, time * 14 + i * 0.3), { x, y: 392 - (i ? hop : 2), scale: i === 0 ? 1.15 : 1.05 })
      );
    });
  return seen(scene, 1.04, 0, 20) + edges(0.32);
}

/** Up, round, and not quite down again. */
function pancake(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // The order settles text that names several endings: a head beats the ceiling, and both beat the
  // floor. The floor is never chosen in a loop, and text without any of these words lands back in
  // the pan.
  const ends = /\b(?:head|face|hat)\b/.test(told)
    ? 'head'
    : /\b(?:ceiling|stick\w*|stuck|lamp)\b/.test(told)
      ? 'ceiling'
      : /\b(?:dog|cat)\b/.test(told)
        ? 'pet'
        : isLoop || !/\b(?:misses?|floor|drops?|falls?)\b/.test(told)
          ? 'pan'
          : 'floor';
  const isPizza = /\bpizza|\bdough/.test(told);
  // The flight lasts from 0.16 to 0.46. In a loop it takes 0.2 to 0.8, which leaves a rest at both
  // ends for the repeat.
  const up = isLoop ? Math.min(1, Math.max(0, (time - 0.2) / 0.6)) : Math.min(1, Math.max(0, (time - 0.16) / 0.3));
  const late = isLoop ? 0 : Math.min(1, Math.max(0, (time - 0.46) / 0.2));
  const high = 330;
  const pan = { x: 150, y: 92 };
  // For the ceiling this is a quarter wave that climbs and stays at 1. For the rest it is a half
  // wave that goes up and comes back to 0.
  const flip = ends === 'ceiling' ? Math.sin((Math.min(1, up * 1) * Math.PI) / 2) : Math.sin(up * Math.PI);
  const goal = ends === 'head' ? { x: -20, y: -236 } : ends === 'floor' ? { x: 330, y: 400 } : pan;
  // For a moving goal the arc is added to a straight line from the pan. Toward the head at up 0.5,
  // the line is at (65, -72) and the arc lifts it by 230 to y -302.
  const cake =
    ends === 'ceiling'
      ? { x: mix(pan.x, 130, up), y: mix(pan.y, -396, flip) }
      : ends === 'pan'
        ? { x: pan.x, y: pan.y - high * flip }
        : up < 1 && late === 0
          ? { x: mix(pan.x, goal.x, up), y: mix(pan.y, goal.y, up) - (high - 100) * flip }
          : goal;
  // One and a half turns leave the other side showing on the ceiling, while two full turns land
  // the same way up. At 90 degrees squash is 0, and the minimum of 13 keeps a visible edge instead
  // of letting the cake vanish.
  const turning = ends === 'ceiling' ? (up < 1 ? up * 540 : 180) : up < 1 ? up * 720 : 0;
  const squash = Math.abs(Math.cos((turning * Math.PI) / 180));
  const drips = ends === 'ceiling' && time > 0.7 ? done(time, 0.7, 0.92) : 0;
  const flat =
    disc(0, 0, isPizza ? 130 : 104, isPizza ? '#F6E2BC' : '#E8A850', Math.max(13, (isPizza ? 52 : 42) * squash), {
      stroke: '#A8682E',
      strokeWidth: 6,
    }) + disc(0, -2, isPizza ? 104 : 78, isPizza ? '#FFF2D4' : '#F4C470', Math.max(5, 28 * squash));
  const surprised = ends !== 'pan' && time > 0.5;
  // The cook is drawn before the counter, which hides the lower body, and the pan comes after
  // both. Once the cake has landed on the ceiling or a head, a separate drawing takes over and the
  // flying one is left out, so two never show at once. The pan jerks up by 26 for the first fifth
  // of the flight.
  const scene =
    kitchen(told) +
    rect(-1300, -1300, 2600, 880, '#F8F0E0') +
    rect(-1300, -428, 2600, 14, '#D8C8A8') +
    (ends === 'ceiling' && up >= 1 ? place(flat, { x: cake.x, y: -404 + 30 * drips, turn: 3 * sway(time, 3) }) : '') +
    player('cook', {
      x: -60,
      y: 560,
      high: 760,
      look: surprised ? (ends === 'ceiling' ? 'looksUp' : 'gasps') : up > 0 && up < 1 ? 'looksUp' : 'holds',
    }) +
    counter() +
    (ends === 'head' && up >= 1
      ? place(
          fill(
            'M-110 -10Q-90 -60 0 -64Q90 -60 110 -10Q90 30 60 6Q40 40 10 8Q-30 36 -56 6Q-90 26 -110 -10Z',
            isPizza ? '#F6E2BC' : '#E8A850',
            { stroke: '#A8682E', strokeWidth: 6 },
          ),
          { x: -52, y: -170 },
        )
      : '') +
    // A pizza is thrown by hand.
    (isPizza
      ? ''
      : place(line('M-96 0H-190', '#3A2A2A', 22) + disc(0, 0, 118, '#3E4250', 26) + disc(0, -4, 102, '#5A5F70', 19), {
          x: pan.x,
          y: pan.y + 20 - 26 * (up > 0 && up < 0.2 ? 1 : 0),
          turn: -6,
        })) +
    (up >= 1 && /^(?:ceiling|head)$/.test(ends)
      ? ''
      : place(flat, { ...cake, turn: up > 0 && up < 1 ? 14 * Math.sin(up * 9) : 0 })) +
    (up > 0 && up < 1
      ? times(3, i =>
          line(`M${pan.x - 60 + i * 60} ${pan.y - 40}v${-50 - i * 14}`, '#FFFFFF', 6, { opacity: 0.7 * (1 - up) }),
        )
      : '');
  return seen(scene, 1.25, 20, -88) + edges(0.36);
}

/**
 * Shared by all three shows strings below, so a word added here widens each of them.
 */
const SMALL = `${ANYBODY} ${WORN} small little tiny sky sun day summer hand cute funny red blue yellow green street`;

export const kidstuff = {
  letsgo: {
    tells: [
      /\b(?:balloon|kite)\b/,
      /\b(?:lets? go|let go|fl(?:y|ies|ying) (?:away|off|up|over|into)|gets? away|escap\w*|los(?:es|t|ing)|releas\w*|float\w*|slips?|drift\w*|holds?|holding)\b/,
    ],
    unless:
      /\b(?:hot[- ]air|ride|rides|basket|house|clown|sewer|pops?|bursts?|old man|dog|cat|robot|hundreds?|thousands?|kiss\w*|birthday|bunch|war|soldier)\b/,
    shows: `${SMALL} balloon kite let go fly float away off up rise escape lose slip release drift string thread hold reach look watch wind sea beach ocean meadow hill field park cloud get alone over into grass sad evening sunset`,
    // A boy is cast only when isHer is false for the text. A grown-up comes next, and a girl is
    // the answer when nothing else fits.
    players: (told): Record<string, Player> => ({
      child: {
        told:
          !isHer(told) && /\b(?:boy|son|he)\b/.test(told)
            ? 'a boy with brown hair in a striped blue shirt'
            : /\b(?:man|woman)\b/.test(told)
              ? isHer(told)
                ? 'a woman with brown hair in a white dress'
                : 'a man with dark hair in a grey coat'
              : 'a girl with black hair in a yellow dress',
        size: 0.6,
        looks: {
          holds: { pose: 'wave', feel: 'smile' },
          reaches: { pose: 'up', feel: 'surprise' },
          watches: { pose: 'wave', feel: 'sorrow' },
        },
      },
    }),
    draw: letsGo,
  },
  ducklings: {
    tells: [
      /\b(?:ducklings?|duck family|mother duck|ducks)\b/,
      /\b(?:road|street|crossing|cars?|traffic|cross\w*|zebra)\b/,
    ],
    unless: /\b(?:steals?|bread|chas\w*|attack\w*|pond|apron|robot|fl(?:y|ies|ying)|canal|boat)\b/,
    shows: `${SMALL} duckling duck family mother road crossing zebra car traffic cross walk go stop wait driver row line police policeman officer seven six five all city town behind honk follow waddle everybody everyone`,
    // This test must stay the same as isPolice in ducklings. The scene asks for the officer only
    // when it matches, and the role exists only then.
    players: (told): Record<string, Player> =>
      /\b(?:police\w*|officer|cop)\b/.test(told)
        ? { officer: { told: 'a police officer', size: 0.5, looks: { stops: { pose: 'offer', feel: 'smile' } } } }
        : {},
    draw: ducklings,
  },
  pancake: {
    tells: [
      /\b(?:pancakes?|pizza dough|pizza|omelette|crepes?)\b/,
      /\b(?:flip\w*|toss\w*|throw\w*|turns? (?:it|a|the)|in the air|ceiling|catch\w*|spin\w*)\b/,
    ],
    unless: /\b(?:alien|diner|lord|demon|eats?|eating|raccoon|steal\w*|robot|face fight|food fight|two|delivery)\b/,
    shows: `${SMALL} pancake pizza dough omelette crepe flip toss throw turn air ceiling catch spin pan frying stick land head face floor fall drop chef cook baker kitchen breakfast morning dad father grandpa high up stay miss`,
    // The isHer test comes first, so a chef whom it takes for a woman gets the green apron and not
    // the hat. The three looks are the ones pancake chooses from by the cake's flight and landing.
    players: (told): Record<string, Player> => ({
      cook: {
        told: isHer(told)
          ? 'a woman with red hair in a green apron'
          : /\b(?:chef|cook|baker)\b/.test(told)
            ? "a cook in a white chef's hat"
            : 'a man with brown hair in a blue shirt and an apron',
        size: 0.8,
        looks: {
          holds: { pose: 'offer', feel: 'smile' },
          looksUp: { pose: 'offer', feel: 'surprise' },
          gasps: { pose: 'recoil', feel: 'surprise' },
        },
      },
    }),
    draw: pancake,
  },
} satisfies Record<string, Tableau>;
