/*
 * Draws three scenes of danger: a climber who slips and catches the edge again, the dead breaking
 * through shop doors, and a car sliding round a bend. Each function reads the told text for
 * colours and setting, then turns time into progress values that drive poses, debris and camera.
 * People are built here as poses, with hands and feet given as points, and handed on to be drawn.
 * The order in which strings are joined decides what hides what, and breaksIn changes that order
 * halfway, when the doors give way.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { type One, oneIn } from './pair';
import { falling } from './rain';
import { car } from './stunts';
import { type Place, type Pose, reach, standing, whole } from './whole';
import { ANYBODY, WORN } from './words';

/** What is held at the last moment: an edge, a door, a bend. */

/** One hand is enough, for a while. */
function hangsOn(time: number, stage: Stage) {
  const { told } = stage;
  // The coat comes after the spread so that it wins. The colour that oneIn finds is kept only if
  // the text names a coloured jacket, shirt or coat; otherwise the coat is orange and stands out
  // from the rock.
  const one: One = {
    ...oneIn(told),
    crown: false,
    coat: /\b(?:red|blue|green|yellow|black|white|orange) (?:jacket|shirt|coat)\b/.test(told)
      ? oneIn(told).coat
      : '#E8783A',
  };
  // A loop stays at 0.5, after the slip and before the reach, so the climber hangs by one hand and
  // only what follows time itself, such as the sway and the clouds, still moves.
  const t = stage.isLoop ? 0.5 : time;
  const [slips, tries, holds] = [done(t, 0.24, 0.32), done(t, 0.5, 0.72), done(t, 0.78, 0.86)];
  // Two movements are added: a slow sway that lasts until the hold is found, and a jolt that
  // starts with the slip and has died out by about t = 0.57. Both are multiplied by slips, so
  // there is no swing before the fall.
  const swing =
    9 * sway(time, 1) * slips * (1 - holds) + 15 * Math.sin((t - 0.24) * 20) * slips * Math.max(0, 1 - (t - 0.24) * 3);
  const at: Place = { x: 30, y: 620 + 46 * slips - 30 * holds, scale: 0.88 };
  const edge = -290;
  // Fixed to the rock, not to the body. Since reach is given the current place each frame, the
  // body can drop 46 while this hand stays on the edge.
  const grip: Point = [-40, edge + 26];
  // The free hand falls to (240, 40), then stretches for the rock but stops short: with tries at 1
  // and holds at 0 it is at about (125, -220), 44 below the grip. Only holds closes that distance,
  // ending at (118, -264).
  const other: Point = [
    mix(mix(120, 240, slips), 118, tries * (holds > 0 ? 1 : 0.94)),
    mix(mix(edge + 26, 40, slips), edge + mix(70, 26, holds), tries),
  ];
  const pose: Pose = {
    view: 'front',
    garb: 'casual',
    legs: '#3A4668',
    gape: slips * (1 - holds) * 0.9,
    brow: -1,
    gaze: [0, -1],
    nod: -4 + swing * 0.4,
    hands: [reach(at, grip), reach(at, other)],
    feet: [
      [-50 + swing * 2, -20 - 30 * slips],
      [54 + swing * 3, -60 * slips],
    ],
  };
  // Joined after the climber, so it covers what reaches above the edge. The fingers are therefore
  // drawn again on top of it, and those of the free hand only while that hand is really on the
  // rock.
  const rock =
    fill(
      `M-1300 -1300H1300V${edge - 26}L820 ${edge + 6}L480 ${edge - 16}L210 ${edge + 12}L-60 ${edge - 4}L-330 ${edge + 14}L-620 ${edge - 12}L-1300 ${edge + 10}Z`,
      '#7A6458',
    ) +
    fill(`M-1300 -1300H1300V${edge - 60}Q500 ${edge - 76} 0 ${edge - 62}T-1300 ${edge - 56}Z`, '#8EA85E') +
    many(50, 5, ({ between }) =>
      line(`M${between(-900, 900)} ${edge - 54}q4 -20 ${between(-12, 12)} -36`, '#6E8A46', 7),
    ) +
    times(9, i => line(`M${-800 + i * 200} ${edge - 40}l${20 - (i % 3) * 20} 34`, '#5E4A42', 7));
  const scene =
    sky(['#7AB4DC', '#C4E0EC', '#F4ECD8'], -450, 450) +
    shine(420, -80, 480, '#FFF8DC', 0.7) +
    many(9, 4, ({ between }, i) =>
      disc(-1000 + ((i * 260 + 90 * time) % 2100), between(80, 330), between(120, 240), '#FFFFFF', 46, {
        opacity: 0.75,
      }),
    ) +
    // Very far below there is a river, and somebody fishing.
    fill('M-1300 460L-700 330L-420 410L-160 340L200 420L520 330L900 400L1300 340V1300H-1300Z', '#8EA0B0') +
    fill('M-1300 560Q-500 480 0 560T1300 540V1300H-1300Z', '#6E9A6A') +
    line('M-900 900Q-200 640 60 620T800 560', '#9AD0E8', 22) +
    fill(`M-1300 ${edge}H-560Q-480 60 -620 400Q-560 700 -700 1300H-1300Z`, '#8A7264') +
    fill(`M-700 ${edge}H-560Q-480 60 -620 400Q-560 700 -700 1300H-760Q-640 600 -700 ${edge}Z`, '#6A5448') +
    place(whole(one, pose), at) +
    rock +
    // Fingers that know what they are for.
    [grip, ...(holds > 0.5 || slips < 0.1 ? [other] : [])]
      .map(([x, y]) => times(4, i => line(`M${x - 22 + i * 15} ${y - 4}v-34`, one.skin, 14)))
      .join('') +
    many(26, 6, ({ between }) => {
      // Each stone waits up to 0.5 after 0.22 before it drops, and stays undrawn until then. With
      // a wait of 0.1, at t = 0.42 own is 0.24 and it has fallen about 52.
      const own = Math.max(0, t - 0.22 - between(0, 0.5)) * 2.4;
      return own <= 0
        ? ''
        : place(fill('M-14 6L-6 -12L12 -8L14 8Z', '#6A5448'), {
            x: between(-160, 240),
            y: edge + 10 + 900 * own * own,
            turn: 400 * own,
            scale: between(0.4, 1.1),
          });
    });
  return seen(scene, mix(1, 1.16, slips), mix(0, 10, slips), mix(0, -20, slips)) + edges(0.45);
}

/** It was a quiet shop. */
function breaksIn(time: number, stage: Stage) {
  const { told } = stage;
  // A loop is held at 0.4, where the doors are pressed and cracking but breaks is still 0, so the
  // glass never gives way.
  const t = stage.isLoop ? 0.4 : time;
  const [press, cracks, breaks] = [done(t, 0, 0.3), done(t, 0.18, 0.44), done(t, 0.46, 0.54)];
  const isMall = /\b(?:mall|shopping)\b/.test(told);
  // The colour lists differ in length, so neighbours share few colours. near is 0 behind the doors
  // and grows towards 1 as the figure comes closer, larger and lower in the picture.
  const zombie = (i: number, x: number, near: number) => {
    const one: One = {
      skin: ['#9AB88A', '#8AA880', '#A8C098'][i % 3]!,
      hair: ['#3A3A34', '#5A4A3A', '#2A2E30', '#7A6A4A'][i % 4]!,
      coat: ['#6A5A6E', '#5A6A7A', '#7A6A4E', '#4E5A4A', '#8A4A4A'][i % 5]!,
      isMan: i % 2 === 0,
      isLong: i % 2 === 1,
    };
    // The phase depends on i, so the crowd doesn't move in step. The feet take the positive and
    // negative halves of one sway, so only one is off the ground at a time.
    const sways = 6 * sway(time, 2, i / 5);
    return standing(
      one,
      {
        view: 'front',
        garb: 'casual',
        legs: ['#3A3A4A', '#4A4438'][i % 2]!,
        gape: 0.7 + 0.3 * sway(time, 3, i / 4),
        brow: 0.8,
        gaze: [sways / 6, 0],
        nod: sways * 1.6,
        lean: sways * 0.6,
        hands: [
          [-96 + sways * 3, -600 - 70 * sway(time, 2, i / 3)],
          [104 + sways * 3, -630 + 70 * sway(time, 2, i / 3)],
        ],
        feet: [
          [-44, -26 * Math.max(0, sway(time, 3, i / 4))],
          [44, -26 * Math.max(0, -sway(time, 3, i / 4))],
        ],
      },
      { x, y: mix(330, 470 + (i % 3) * 40, near), scale: mix(0.54, 0.92, near) },
    );
  };
  const crowd = [-420, -250, -90, 80, 240, 410].map((x, i) => {
    // Three staggered starts keep them from advancing as a line. The end lies at 1.1, past the
    // last frame, so they are still coming when the scene stops.
    const near = breaks > 0 ? done(t, 0.48 + (i % 3) * 0.06, 1.1) : 0;
    // near travels with the drawing because the crowd is later sorted by it.
    return [near, zombie(i, x * mix(0.8, 1.25, near), near)] as const;
  });
  // One shelf is drawn running outwards from x = 470 and mirrored for the left side, so a change
  // here shows on both.
  const shelves = [-1, 1]
    .map(side =>
      place(
        rect(0, -330, 420, 780, isMall ? '#C88A9A' : '#D8DCE4') +
          times(
            5,
            r =>
              rect(0, -250 + r * 140, 420, 14, '#8A94A8') +
              times(8, i =>
                rect(
                  14 + i * 50,
                  -320 + r * 140,
                  38,
                  70,
                  ['#E8503A', '#F2C23E', '#3E8AC8', '#5AA86E', '#B86AC8'][(i + r * 2) % 5]!,
                  5,
                ),
              ),
          ),
        { x: side * 470, flip: side < 0 },
      ),
    )
    .join('');
  // Until breaks reaches 0.5 the crowd is joined before the glass and appears behind it; from then
  // on it comes after the floor and shelves, sorted so that the nearest is painted last. The two
  // tests exclude each other, so nobody is drawn twice. Handprints appear one by one as press
  // passes i / 6.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A3040') +
    sky(['#10142E', '#2E3454', '#5A4A62'], -450, 300) +
    disc(260, -300, 50, '#E8ECD8') +
    rect(-1300, 300, 2600, 1300, '#4E5668') +
    (breaks < 0.5 ? crowd.map(([, one]) => one).join('') : '') +
    // The doors, while there are any.
    (breaks < 1
      ? rect(-440, -330, 880, 680, '#BFE0F0', 0, { opacity: 0.16 * (1 - breaks) }) +
        [-330, -150, 30, 190, 350]
          .map((x, i) =>
            press > i / 6
              ? place(
                  fill(
                    'M-20 30Q-28 -10 -20 -30V-50H-10V-32L-6 -62H4L2 -32L12 -58H21L13 -28L28 -46L34 -36L18 0Q14 26 0 34Z',
                    '#9AB88A',
                    { opacity: 0.8 },
                  ),
                  { x, y: -60 + (i % 3) * 70, turn: -20 + i * 12, scale: 1.1 },
                )
              : '',
          )
          .join('') +
        (cracks > 0
          ? line(
              times(
                9,
                i =>
                  `M${60 * Math.sin(i * 4)} ${-20 + 40 * Math.cos(i * 3)}l${260 * cracks * Math.sin(i * 0.7)} ${260 * cracks * Math.cos(i * 0.7)}l${60 * cracks * Math.sin(i * 2)} ${70 * cracks * Math.cos(i * 2)}`,
              ),
              '#FFFFFF',
              5,
              { opacity: 1 - breaks },
            )
          : '')
      : '') +
    line('M-440 -330V350M440 -330V350M-450 -330H450', '#7A8498', 26) +
    (breaks < 0.6
      ? line('M0 -330V350', '#7A8498', 22) + [-40, 40].map(x => rect(x - 6, -40, 12, 130, '#E4E8F0', 6)).join('')
      : '') +
    rect(-1300, -1300, 2600, 960, isMall ? '#8A4A62' : '#5A6478') +
    rect(-260, -420, 520, 70, isMall ? '#F4C83A' : '#E8503A', 10) +
    times(6, i =>
      rect(-220 + i * 76, -404, 54, 38, '#FFFFFF', 5, { opacity: Math.floor(time * 20 + i) % 7 ? 0.9 : 0.3 }),
    ) +
    rect(-1300, 350, 2600, 1300, '#C4C8D4') +
    times(9, i => line(`M${-800 + i * 200} 350L${-1900 + i * 475} 900`, '#A4AABA', 6)) +
    shelves +
    (breaks >= 0.5
      ? [...crowd]
          .sort(([a], [b]) => a - b)
          .map(([, one]) => one)
          .join('')
      : '') +
    many(breaks > 0 ? 60 : 0, 6, ({ between }, i) => {
      // All the splinters share this progress and differ in direction and reach. The squared term
      // pulls them down, and the scale doubles as if they flew at the viewer.
      const own = done(t, 0.46, 0.86);
      const a = between(0, 6.28);
      return place(
        fill(`M-${12 + (i % 4) * 6} 10L0 -${16 + (i % 3) * 8}L${14 + (i % 5) * 5} 12Z`, '#E4F4FC', { opacity: 0.85 }),
        {
          x: Math.cos(a) * between(80, 700) * own,
          y: 20 + Math.sin(a) * 300 * own + 520 * own * own,
          turn: 700 * own * (i % 2 ? 1 : -1),
          scale: 1 + own,
        },
      );
    });
  // The doors rattle harder as press grows, then one stronger shock takes over at 0.46, when they
  // start to break, and fades out by 0.64.
  const bump = t < 0.46 ? 5 * Math.sin(time * 80) * press : 10 * Math.sin(time * 200) * (1 - done(t, 0.5, 0.64));
  return place(seen(scene, mix(1, 1.1, t), 0, 0), { x: bump }) + edges(0.65);
}

/** The tyres will remember it. */
function cornering(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = /\b(?:night|neon|midnight|tokyo)\b/.test(told);
  const isTwo = /\b(?:two|race|racing|cars)\b/.test(told);
  // In a loop the car only drifts a little around the middle of the bend and never leaves the
  // picture.
  const t = stage.isLoop ? 0.5 + 0.08 * sway(time, 1) : time;
  // The road runs from right to left and bulges towards the viewer. At part = 0.5 the car is at x
  // = 40, about 90 lower and at its largest, 1.5; at both ends it is back to about 0.8.
  const way = (part: number) => ({
    x: mix(900, -820, part),
    y: 330 + 90 * Math.sin(part * 3.14),
    turn: mix(-4, 13, done(part, 0.2, 0.6)) - 15 * done(part, 0.7, 1),
    scale: mix(0.8, 1.5, Math.sin(part * 3.14)),
  });
  const racer = (part: number, colour: string, seed: number) => {
    const at = way(part);
    // How far the car is sliding: 0 until part = 0.16, full at 0.51 and back to about 0 at 0.86.
    // Smoke, tilt and tyre marks are all multiplied by it, so they come and go together.
    const slides = Math.sin(Math.max(0, Math.min(1, (part - 0.16) / 0.7)) * 3.14);
    return (
      many(30, seed, ({ between, next }) => {
        // Each puff has its own offset and lives five times over the scene, starting behind the
        // car, then growing, rising and fading until it begins again.
        const own = (next() + time * 5) % 1;
        return disc(
          at.x + 190 * at.scale + 420 * own,
          at.y - 30 - 170 * own * between(0.4, 1),
          (50 + 130 * own) * at.scale * 0.8,
          isNight ? '#B8A8D8' : '#FFFFFF',
          undefined,
          { opacity: 0.5 * (1 - own) * slides },
        );
      }) +
      disc(at.x, at.y + 4, 280 * at.scale, '#0A0A18', 18, { opacity: 0.4 }) +
      place(car(colour, time * 3000), { x: at.x, y: at.y, flip: true, turn: at.turn * slides, scale: at.scale }) +
      shine(at.x - 250 * at.scale, at.y - 100 * at.scale, 260, '#FFF6D0', 0.8) +
      line(`M${at.x + 150 * at.scale} ${at.y}q200 ${-20 * slides} 460 ${-60 * slides}`, '#14141E', 15, {
        opacity: 0.6 * slides,
      })
    );
  };
  // Takes the first colour word anywhere in the text, even one that describes something else, and
  // falls back to red.
  const paint = /\b(red|yellow|blue|green|black|white)\b/.exec(told)?.[1] ?? 'red';
  const neon = ['#FF4AA8', '#4AE0FF', '#FFE04A', '#9A6AFF'];
  // The second car is joined first, so the leader covers it where they overlap. At t = 0.5 it is
  // at 0.35 of the way against 0.52. It is blue unless the leader is, and then yellow. Both values
  // are clamped, so neither car runs past the ends of its path.
  const scene =
    sky(isNight ? ['#0A0C28', '#241A4E', '#5A2A6E'] : ['#5AA0D8', '#B8DCF0', '#F8E8CC'], -450, 200) +
    times(13, i => {
      // The remainder gives an uneven skyline that is the same in every frame: house 2 is 478 high
      // and house 3 only 307.
      const high = 300 + ((i * 89) % 260);
      return (
        rect(
          -1050 + i * 165,
          210 - high,
          160,
          high,
          isNight ? ['#161A3E', '#1E2048'][i % 2]! : ['#A4B4CC', '#B4C2D6'][i % 2]!,
        ) +
        (isNight
          ? rect(-1020 + i * 165, 240 - high, 26, 120, neon[i % 4]!, 6, { opacity: 0.7 + 0.3 * sway(time, 3, i / 5) }) +
            shine(-1007 + i * 165, 300 - high, 130, neon[i % 4]!, 0.5)
          : '') +
        times(6, k =>
          rect(
            -980 + i * 165 + (k % 2) * 44,
            250 - high + Math.floor(k / 2) * 60,
            28,
            36,
            isNight ? '#FFC878' : '#DCE8F4',
            2,
            { opacity: (i + k) % 3 ? 0.8 : 0.25 },
          ),
        )
      );
    }) +
    rect(-1300, 200, 2600, 1300, isNight ? '#242848' : '#7E8494') +
    fill('M-1300 470Q-500 240 300 230T1300 210V260Q600 262 200 290T-900 620H-1300Z', isNight ? '#3A3E66' : '#9AA0B0') +
    times(9, i => rect(-1000 + i * 240, 186, 120, 26, i % 2 ? '#F4F4F4' : '#D8303E', 4)) +
    (isNight ? times(8, i => disc(-700 + i * 200, 330 + (i % 3) * 50, 110, neon[i % 4]!, 10, { opacity: 0.22 })) : '') +
    (isTwo ? racer(Math.max(0, Math.min(1, t * 1.1 - 0.2)), paint === 'blue' ? 'yellow' : 'blue', 4) : '') +
    racer(Math.max(0, Math.min(1, t * 1.04)), paint, 7) +
    (/\brain|\bwet/.test(told) ? falling(120, 4, time, { long: 60 }) : '');
  return place(seen(scene, 1.04, 0, 10), { x: 5 * Math.sin(time * 160) }) + edges(0.5);
}

const LOOK = `${ANYBODY} ${WORN}`;

/**
 * The scenes keep clear of each other through their unless lists: hangson and breaksin name car,
 * and cornering names cliff and zombies. A new scene with shared words needs the same care.
 */
export const perils = {
  hangson: {
    tells: [
      /\b(?:cliff|climb\w*|rock face|mountain\w*|ledge|precipice)\b/,
      /\b(?:hang\w*|los\w* (?:his|her|their) grip|slips?|grip|one hand|dangl\w*|holds? on)\b/,
    ],
    unless:
      /\b(?:car|train|bus|truck|building|skyscraper|roof|stone hand|dragon|robot|two|rope bridge|couple|villain|pulls? (?:him|her) up|cat|dog|goat|bridge|statue|temple)\b/,
    shows: `${LOOK} climber mountaineer hiker cliff rock mountain ledge edge precipice climb hang lose grip slip hold on one hand dangle fall deep valley below stone scream last moment catch again pull up off over finger`,
    draw: hangsOn,
  },
  breaksin: {
    tells: [
      /\b(?:zombies?|undead|horde)\b/,
      /\b(?:supermarket|mall|shop\w*|store|doors?|glass)\b/,
      /\b(?:break\w*|burst\w*|run\w*|smash\w*|through|storm\w*|push\w*|flood\w*|enter\w*)\b/,
    ],
    unless:
      /\b(?:bus|car|train|samurai|ninja|school|castle|wolf|dog|shoots?|gun|chainsaw|hospital|dance\w*|knight|grave|bitten|inside a car|elevator)\b/,
    shows: `${LOOK} zombie undead horde supermarket mall shopping shop store door glass window break burst run smash through storm push flood enter shatter crack hand night scary many`,
    draw: breaksIn,
  },
  cornering: {
    tells: [/\bcars?\b/, /\b(?:drift\w*|corner|curve|bend|street rac\w*|skid\w*|burnout)\b/],
    unless:
      /\b(?:police|chas\w*|gun|explo\w*|cliff|snow|toy|hamster|cat|dog|robot|crash\w*|bridge|tunnel|jump\w*|space|grandm\w*|flying|zombie\w*|countdown)\b/,
    shows: `${LOOK} car sport sports race racing drift corner curve bend skid burnout smoke tyre tire street road night neon light city around round fast rain wet two`,
    draw: cornering,
  },
} satisfies Record<string, Tableau>;
