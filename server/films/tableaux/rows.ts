/*
 * Draws two pictures as SVG strings, each from a time and a stage: a pair laughing under one
 * umbrella, and two cats fighting for a rock. The words in `stage.told` choose people, colours and
 * weather by regular expression, and windows of time move the action along. Shapes are joined from
 * back to front, so the order of the pieces decides what covers what. The exported record ties
 * each drawing function to the word patterns that go with it, and `tom` serves both cats of the
 * fight.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { bust } from './bust';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  stormclouds,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { hills } from './lands';
import { falling } from './rain';

/** Two who can't help it: friends who laugh in the rain, and cats who fight for a rock. */

function laughing(time: number, stage: Stage) {
  const { told } = stage;
  const areWomen = /\b(?:women|girls|ladies|she|her|sisters|grandmothers|grannies)\b/.test(told);
  const areMen = /\b(?:men|boys|guys|brothers|grandfathers)\b/.test(told);
  const areOld = /\b(?:old|elderly|grand\w+|grannies)\b/.test(told);
  const top = /\byellow umbrella/.test(told) ? '#F2C23E' : /\bblue umbrella/.test(told) ? '#3E74B8' : '#D83E48';
  // Each fit of laughter is followed by the other's.
  const one = (side: number) => {
    // The fit scales both the quick shaking and the slow rocking below. The right one runs 0.3 out
    // of step, so the two never shake as one body.
    const fit = 0.6 + 0.4 * sway(time, 2, side < 0 ? 0 : 0.3);
    // Left (-1) gives 0.5 and right (1) gives -0.5, so the faces turn to each other. Mouth and
    // eyes must shift by the same `turn`, or they slide off the face.
    const turn = -side * 0.5;
    // With no word from either list the left is a man and the right a woman. The singular "man"
    // and "woman" are in neither list, so "a man and a woman" also ends up as one of each.
    const isWoman = areWomen || (!areMen && side > 0);
    const person = bust({
      skin: side < 0 ? '#B87A54' : '#C88A62',
      hair: areOld ? (side < 0 ? '#D8D4DC' : '#ECE6E4') : side < 0 ? '#2A1E2A' : '#4A2A28',
      coat: side < 0 ? '#2E7A74' : '#E0A03A',
      isWoman,
      turn,
      lids: 0.12,
      mouth: 0,
    });
    const mouth = place(
      fill('M-40 -54Q0 -44 40 -54Q36 4 0 6Q-36 4 -40 -54Z', '#7A2430') +
        fill('M-34 -52Q0 -43 34 -52L30 -38Q0 -32 -30 -38Z', '#FFFFFF') +
        disc(0, -6, 18, '#E8707A', 8),
      { x: turn * 50 },
    );
    // Closed, laughing eyes: an arc 42 wide, centred on each eye. For the left person 36 becomes
    // 36 + 22, and the arc runs from 37 to 79.
    const eyes = [-36, 36].map(x => line(`M${x + turn * 44 - 21} -110q21 -20 42 0`, '#2A1418', 9)).join('');
    return place(person + eyes + mouth, {
      x: side * 158,
      y: 96 + 9 * fit * sway(time, 12, side < 0 ? 0 : 0.4),
      turn: -side * 4 + 5 * fit * sway(time, 2, side < 0 ? 0 : 0.3),
      scale: 0.98,
    });
  };
  // The rain comes before the pole and the people, so it falls behind them and not across their
  // faces. The hand follows the people to close over the pole, and the canopy comes last to cover
  // the tops of their heads.
  const scene =
    sky(['#2E4A5E', '#5A8088', '#A8B49A'], -450, 300) +
    many(16, 8, ({ between }, i) =>
      disc(-900 + i * 120, between(90, 260), between(110, 190), i % 2 ? '#34685E' : '#3E7A66', undefined, {
        opacity: 0.7,
      }),
    ) +
    many(16, 4, ({ between, pick }) =>
      disc(between(-800, 800), between(-60, 220), between(16, 40), pick(['#FFC87A', '#FF9A7A']), undefined, {
        opacity: 0.5,
      }),
    ) +
    falling(240, 4, time, { long: 72 }) +
    line('M0 420V-330', '#E0D0B8', 14) +
    one(-1) +
    one(1) +
    line('M0 450V230', '#8A5A3A', 20) +
    line('M-110 470Q-60 400 -14 352', '#2E7A74', 78) +
    disc(0, 330, 42, '#B87A54', 38) +
    place(
      fill(
        'M-470 40Q-420 -190 0 -210Q420 -190 470 40Q390 -16 313 32Q235 -16 157 32Q78 -16 0 32Q-78 -16 -157 32Q-235 -16 -313 32Q-390 -16 -470 40Z',
        top,
      ) +
        fill('M157 32Q140 -150 0 -210Q420 -190 470 40Q390 -16 313 32Q235 -16 157 32Z', '#150E28', { opacity: 0.16 }) +
        line('M-157 32Q-140 -150 0 -210Q140 -150 157 32M0 -210V-236', '#150E28', 6, { opacity: 0.35 }) +
        times(11, i => {
          // Drops that splash off the canopy, six times each while time goes from 0 to 1. A drop
          // has shrunk to nothing when `own` jumps back to 0, so the jump can't be seen. The sine
          // lays them along the dome: the sixth, at x 0, starts near -190, the first at -70.
          const own = (time * 6 + i * 0.31) % 1;
          return disc(-400 + i * 80, -70 - 120 * Math.sin((i / 10) * 3.14) - 46 * own, 8 * (1 - own), '#FFFFFF');
        }),
      { y: -232, turn: 1.6 * sway(time, 2) },
    );
  // A loop keeps one scale, because a zoom would jump back when the film starts again.
  return seen(scene, stage.isLoop ? 0.98 : mix(0.94, 1.08, time), 0, -10) + edges(0.4);
}

/**
 * Coat and darker shade by colour word. The lookups in `catfight` use `!`, so a colour added to
 * the patterns there needs a row here too.
 */
const COATS = table<Readonly<Record<string, readonly [string, string]>>>({
  grey: ['#9AA2B4', '#6E768A'],
  gray: ['#9AA2B4', '#6E768A'],
  black: ['#3A3648', '#24202E'],
  white: ['#F2EEF0', '#C4C0D0'],
  orange: ['#F0923A', '#C0621E'],
  ginger: ['#F0923A', '#C0621E'],
  red: ['#E0703A', '#B04A1E'],
  brown: ['#9A6A48', '#6E4630'],
});

/** From the side, looking to the right, its back as high as its temper: its paws are on 0. */
function tom([coat, shade]: readonly [string, string], anger: number, time: number, ahead: number, hasScar = false) {
  // Anger from 0 to 1 lifts the back: the curve's control point goes from -170 to -266, and the
  // stripes rise with it. It also thickens the tail, lowers the inner ends of the brows and, above
  // 0.3, opens the mouth.
  const up = 60 * anger;
  const tail = 12 * sway(time, 4, ahead);
  const leg = (x: number, tone: string) => line(`M${x} -110L${x + 8} -16`, tone, 38) + disc(x + 16, -12, 27, tone, 14);
  const head =
    fill('M-50 -34L-52 -104L-6 -60ZM50 -34L42 -106L2 -60Z', coat) +
    fill('M-40 -44L-42 -84L-16 -60ZM38 -44L34 -86L12 -60Z', '#E89A9A') +
    disc(0, 0, 68, coat, 58) +
    disc(26, 22, 34, '#FFFFFF', 24, { opacity: 0.35 }) +
    disc(2, -8, 13, '#FFE45A', 15) +
    disc(44, -8, 11, '#FFE45A', 15) +
    disc(5, -8, 4, '#14101C', 13) +
    disc(46, -8, 4, '#14101C', 13) +
    line(`M-16 ${-32 + 4 * anger}L16 ${-32 + 14 * anger}M60 ${-32 + 4 * anger}L34 ${-32 + 14 * anger}`, shade, 8) +
    (anger > 0.3
      ? fill('M6 22Q28 12 50 22Q46 56 28 56Q10 56 6 22Z', '#8A2430') +
        fill('M12 21L18 36L23 19ZM34 19L39 36L45 21Z', '#FFFFFF')
      : line('M12 26q8 12 16 2q8 10 16 -2', '#3A2028', 5)) +
    disc(28, 10, 8, '#D8707A', 6) +
    (hasScar ? line('M54 -40L34 22', '#E87A84', 8) : '');
  // The far legs, in the darker shade, go behind the body and the near ones in front. The head is
  // drawn around its own 0 and only here set on the neck.
  return (
    leg(-96, shade) +
    leg(62, shade) +
    line(`M-120 -130Q-210 -150 ${-190 + tail} -310`, coat, 34 + 22 * anger) +
    line(`M-104 -128Q0 ${-170 - up * 1.6} 96 -140`, coat, 96) +
    times(4, i => line(`M${-66 + i * 40} ${-186 - up * [0.5, 0.8, 0.8, 0.5][i]!}l4 38`, shade, 11)) +
    leg(-122, coat) +
    leg(88, coat) +
    place(head, { x: 146, y: -196 })
  );
}

function catfight(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const named = [...told.matchAll(/\b(gr[ae]y|black|white|orange|ginger|red|brown)\b/g)].map(([word]) => word);
  // The colour must stand right before the verb, with at most "one" or "cat" between them.
  const wins = /\b(gr[ae]y|black|white|orange|ginger|red|brown) (?:one |cat )?(?:wins|won|is the winner)/.exec(
    told,
  )?.[1];
  // `first` is the one who wins, whatever the order of telling. In "a grey cat and a black cat
  // fight, the black one wins", black becomes `first` and grey `other`. With no colour told, grey
  // beats orange.
  const first = wins ?? named[0] ?? 'grey';
  const other = named.find(word => word !== first) ?? (/orange|ginger/.test(first) ? 'black' : 'orange');
  const [ours, theirs] = [COATS[first]!, COATS[other]!];
  // The cloud of fighting swells from 0.26 to 0.32 and is gone by 0.68. The cats are still drawn
  // until it reaches 0.7, so it grows over them before they vanish, and they reappear from under
  // it.
  const fight = done(t, 0.26, 0.32) * (1 - done(t, 0.62, 0.68));
  const flees = done(t, 0.64, 0.86);
  const proud = done(t, 0.68, 0.8);
  const near = done(t, 0.08, 0.3);
  const isDay = /\b(?:day|sunny|morning|noon)\b/.test(told);
  const isStorm = /\b(?:storm\w*|thunder\w*|lightning|rain\w*)\b/.test(told);
  // Each stroke starts at full strength and fades within 0.07; the strongest counts. Before 0.06
  // there is none.
  const strikes = isStorm
    ? Math.max(...[0.06, 0.29, 0.66, 0.9].map(at => (time >= at ? 1 - done(time, at, at + 0.07) : 0)))
    : 0;
  // The scar belongs to a colour with "scar" at most 30 characters later and no comma or full stop
  // between, so it doesn't jump to the other cat's clause.
  const scarred = /\b(gr[ae]y|black|white|orange|ginger|red|brown)\b(?=[^.,]{0,30}\bscar)/.exec(told)?.[1];
  const ball = (random: number) =>
    many(18, random, ({ between }, i) =>
      disc(
        between(-150, 150) + 16 * sway(time, 9, i / 5),
        between(-120, 90) + 14 * sway(time, 7, i / 3),
        between(56, 96),
        ['#D8D4E4', '#B8B4CC', '#EEEAF4'][i % 3]!,
      ),
    );
  // The flash lies behind hills and cats and lights only the sky. Paws are placed between two
  // layers of puffs and so stick out of the cloud. The stars circle by 12.566, two full turns, and
  // end where they began.
  const scene =
    sky(isDay ? ['#6AB4DC', '#BCE0EC', '#F4F0D0'] : ['#0C1236', '#28306A', '#5A5290'], -450, 300) +
    (isStorm
      ? stormclouds(time) +
        rect(-1300, -1300, 2600, 2600, '#DCE0FF', 0, { opacity: 0.3 * strikes }) +
        (strikes > 0.05
          ? line('M-400 -460l-50 150l60 -8l-90 190l64 -10l-60 190', '#FFFFFF', 13, { opacity: strikes }) +
            line('M470 -460l40 140l-56 10l70 200', '#FFFFFF', 9, { opacity: strikes })
          : '')
      : isDay
        ? ''
        : disc(0, -150, 250, '#F8ECC8') + shine(0, -150, 640, '#E0DCFF', 0.45)) +
    hills(270, isDay ? '#7AAE7A' : '#1E2856', 2) +
    fill('M-620 1200L-560 420L-440 270L-300 226L60 214L330 232L470 290L580 450L640 1200Z', '#5A5A7A') +
    fill('M-440 270L-300 226L60 214L330 232L470 290L240 276L-80 262Z', '#8A8AAA') +
    fill('M-80 262L-160 1200H-620L-560 420L-440 270Z', '#45456A') +
    (flees < 1 && fight < 0.7
      ? place(tom(theirs, 1 - flees, time, 0.4, scarred === other), {
          x: mix(270, 150, near) + 760 * flees,
          y: 244 - 330 * Math.sin(flees * Math.PI) * 0.6 + 420 * flees * flees,
          flip: flees < 0.04,
          turn: 34 * flees,
          scale: 0.98,
        })
      : '') +
    (fight < 0.7
      ? place(tom(ours, 1 - proud, time, 0, scarred === first), {
          x: mix(mix(-270, -150, near), 0, proud),
          y: 246,
          scale: mix(0.98, 1.14, proud),
        })
      : '') +
    (fight > 0.01
      ? place(
          ball(3) +
            times(4, i =>
              place(
                line('M0 0L150 0', (i % 2 ? theirs : ours)[0], 40) + disc(166, 0, 30, (i % 2 ? theirs : ours)[0], 26),
                {
                  x: 0,
                  y: -20,
                  turn: i * 90 + 30 + 50 * sway(time, 5, i / 4),
                  scale: 1.25,
                },
              ),
            ) +
            ball(8) +
            times(5, i =>
              place(fill('M0 -34L9 -9L34 0L9 9L0 34L-9 9L-34 0L-9 -9Z', '#FFE05A'), {
                x: 250 * Math.cos(i * 1.26 + time * 12.566),
                y: -20 + 190 * Math.sin(i * 1.26 + time * 12.566),
              }),
            ),
          { y: 96, scale: Math.max(0.01, fight * 1.25) },
        )
      : '') +
    (isStorm ? falling(200, 4, time) : '');
  return seen(scene, stage.isLoop ? 1 : mix(1, 1.12, time), 0, 10) + edges(0.45);
}

/**
 * `satisfies` checks the entries against `Tableau` and still keeps their exact keys.
 */
export const rows = {
  laughing: {
    tells: [/\blaugh\w*\b/, /\bumbrella\b/, /\b(?:two|friends?|sisters|couple|they|brothers|together)\b/],
    unless: /\b(?:three|child|kids?|dog|cat|breaks?|station|kiss\w*|cr(?:y|ies|ying)|danc\w*|runs?|robot)\b/,
    shows:
      'laugh friend two woman man girl boy lady guy sister brother couple people grandmother grandfather umbrella rain monsoon storm share under together one street joke fun heart loud giggle stand old red yellow blue wet city evening',
    draw: laughing,
  },
  catfight: {
    tells: [
      /\bcats?\b/,
      /\b(?:fight\w*|fought|brawl\w*|battl\w*|scuffl\w*)\b/,
      /\b(?:two|and|cats|another|with|against)\b/,
    ],
    unless:
      /\b(?:dogs?|mouse|mice|rats?|man|woman|girl|boy|three|robots?|kitchen|fish|snake|sword\w*|gun|birds?|wol\w+|samurai|ninja|space|laser\w*|wizard|dragon|street|house|sofa|food)\b/,
    shows:
      'cat tomcat warrior clan big scar eye storm thunderstorm thunder lightning rain one two fight brawl battle scuffle rock cliff stone hill night moon moonlight win winner lose loser run away flee other another hiss top jump claw scratch paw each',
    draw: catfight,
  },
} satisfies Record<string, Tableau>;
