/*
 * Paints two moments of strain as SVG markup: a runner who reaches the ribbon, perhaps with a
 * fallen rival, and somebody who hangs from a rock by the fingers. Both painters turn time, from 0
 * to 1, into a few numbers first and then build the picture from back to front out of these. The
 * runner and the rival are asked for by name and look, so the names in finishes have to be those
 * that the players function of the same entry returns. The one on the cliff is drawn here, stroke
 * by stroke, from the colours that oneIn gives.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fading,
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
} from './kit';
import { hills, hourOf } from './lands';
import { arm, isHer, oneIn } from './pair';
import { falling } from './rain';
import { ANYBODY, WORN } from './words';

/** The last metres. */

const crowd = (time: number, cheers: number) =>
  times(3, row =>
    times(30, i => {
      // The middle row is moved by 32, nearly half of the 68 between two people, so its heads show
      // in the gaps. Each row lies 44 lower and covers the one behind.
      const x = -1000 + i * 68 + (row % 2) * 32;
      const up = cheers * 22 * Math.abs(sway(time, 7, i * 0.17 + row * 0.3));
      // Seven leaves a remainder of 1 by 6, so neighbours take the next tone in turn, and each row
      // starts five further on.
      const tone = ['#C8484A', '#3A6EA8', '#E8C05A', '#F0ECE4', '#4A9A6A', '#8A5AA8'][(i * 7 + row * 5) % 6]!;
      return (
        fill(`M${x - 28} ${30 + row * 44 - up}q0 -46 28 -48q28 2 28 48v70h-56Z`, tone) +
        disc(x, -36 + row * 44 - up, 18, ['#E8BC94', '#8A5A3E', '#C88E64'][(i * 3 + row) % 3]!) +
        (cheers > 0.3 && (i + row) % 3 === 0
          ? line(`M${x - 24} ${12 + row * 44 - up}l-8 -56M${x + 24} ${12 + row * 44 - up}l8 -56`, tone, 11)
          : '')
      );
    }),
  );

/** The ribbon is there for one. */
function finishes(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  const hour = hourOf(told, 'day');
  // The same pattern decides in the players function below whether a rival exists. Change both
  // together, or finishes asks for a figure that was not described.
  const helps = /\b(?:help\w*|falls?|fell|carr\w*|rival|collaps\w*|picks? (?:him|her) up)\b/.test(told);
  const isAlone = /\b(?:last|alone|night|only one|nobody)\b/.test(told);
  // The run starts before the film does, so the runner is already on the way at time 0. With a
  // rival to lift it takes until 0.9 instead of 0.62.
  const runs = isLoop ? 1 : done(time, -0.3, helps ? 0.9 : 0.62);
  const crosses = helps ? time > 0.74 : time > 0.5;
  const cheers = isAlone ? 0 : crosses ? 1 : 0.35;
  // The run ends at 150, or at 160 with the rival, and crossing adds up to 90 more, so the figure
  // comes to rest at 240 or 250. A loop leaves out that last part.
  const x = mix(-700, helps ? 160 : 150, runs) + (crosses && !isLoop ? 90 * done(time, helps ? 0.74 : 0.5, 1) : 0);
  const way = time * 2600;
  // From the crossing on, 0.3 of the film tears the ribbon fully: without a rival, time 0.65 gives
  // 0.5. With one the crossing comes at 0.74, so the film ends at about 0.87.
  const torn = crosses ? Math.min(1, (time - (helps ? 0.74 : 0.5)) / 0.3) : 0;
  const ribbon =
    torn > 0
      ? line(
          `M${60 + 90 * torn} ${110 + 30 * torn}Q${x - 40} ${90 + 60 * sway(time, 5)} ${x - 150 * (1 - torn)} ${160 + 200 * torn * torn}`,
          '#E8343E',
          17,
        ) + line(`M${x + 40} 110Q${x + 110} ${70 + 30 * sway(time, 6)} ${x + 190} ${150 + 150 * torn}`, '#E8343E', 17)
      : line('M42 70Q240 130 442 116', '#E8343E', 15);
  const scene =
    sky(hour.sky, -450, 60) +
    shine(420, -240, 420, hour.sun, 0.7) +
    times(
      9,
      i =>
        rect(-1000 + i * 240, -230 - ((i * 71) % 110), 226, 330, ['#C89A8A', '#D8BC94', '#A8B0B4', '#C4A4A4'][i % 4]!) +
        times(4, j => rect(-970 + i * 240 + (j % 2) * 100, -180 + Math.floor(j / 2) * 110, 60, 70, '#6A8A9C', 3)),
    ) +
    (isAlone
      ? times(
          2,
          i =>
            fill(`M${480 + i * 90} 70q0 -46 28 -48q28 2 28 48v70h-56Z`, ['#3A6EA8', '#C8484A'][i]!) +
            disc(508 + i * 90, 4 - 8 * Math.abs(sway(time, 6, i / 3)), 18, '#E8BC94'),
        )
      : crowd(time, cheers)) +
    rect(-1300, 150, 2600, 40, '#F4F4F0') +
    times(11, i => rect(-1290 + i * 240, 156, 220, 28, ['#3A6EA8', '#E8843A', '#4A9A6A'][i % 3]!, 3)) +
    rect(-1300, 188, 2600, 1100, '#8A8E98') +
    times(9, i => {
      // The remainder of a negative number is negative in JavaScript, so 2700 is added and the
      // remainder taken again: -100 becomes 2600 and the mark stands at 1250. Nine marks 300 apart
      // fill the 2700 exactly, which is why one that leaves on the left comes in on the right
      // without a gap.
      const at = ((((i * 300 - (runs < 1 ? way * 0.2 : 0)) % 2700) + 2700) % 2700) - 1350;
      return fill(`M${at} 300h120l-20 12h-120Z`, '#F4F4F0', { opacity: 0.6 });
    }) +
    // The arch, and what is written on it.
    times(2, row => times(9, i => rect(64 + row * 24, 190 + i * 30, 24, 30, (i + row) % 2 ? '#1E1E28' : '#FFFFFF'))) +
    rect(20, -300, 44, 500, '#E8343E', 8) +
    ribbon +
    (helps
      ? player('rival', {
          x: x + 120,
          y: 410,
          high: 540,
          look: time < 0.3 ? 'runs' : time < 0.42 ? 'falls' : 'leans',
          step: time * 9,
        })
      : '') +
    disc(x, 414, 110, '#3A3C48', 14, { opacity: 0.4 }) +
    player('runner', {
      x,
      y: 410,
      high: 580,
      look: helps ? (time < 0.34 ? 'runs' : time < 0.5 ? 'helps' : 'walks') : crosses ? 'wins' : 'runs',
      step: time * 12,
    }) +
    rect(420, -300, 44, 740, '#E8343E', 8) +
    fill('M0 -330H484V-210H0Z', '#E8343E') +
    `<text x="242" y="-246" font-size="76" font-weight="bold" font-family="sans-serif" text-anchor="middle" fill="#FFFFFF">FINISH</text>` +
    (/\brain\w*/.test(told) ? falling(120, 4, time) : '') +
    (crosses && !isAlone
      ? many(60, 6, ({ between, next, pick }, i) => {
          // Two falls in a film, and only after the crossing and with a crowd there to throw it.
          const own = (next() + time * 2) % 1;
          return place(rect(-9, -5, 18, 10, pick(['#FFD24A', '#E8485A', '#4AB0E8', '#7AD07A'])), {
            x: between(-700, 800),
            y: -470 + 940 * own,
            turn: i * 40 + 600 * own,
          });
        })
      : '');
  const near = isLoop ? 0 : done(time, 0.4, 0.9);
  return seen(scene, mix(1, 1.1, near), mix(-20, 130, near), 10) + edges(0.36);
}

/** Five fingers, and a very long way. */
function hangs(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const one = oneIn(told);
  const saves =
    !isLoop &&
    /\b(?:grabs?|catch\w*|sav(?:e|es|ed)|pull\w*|helps?|friend|another hand|someone|somebody|rescu\w*)\b/.test(told);
  // Counts the moments that have passed: 2 at time 0.5, 3 from just after 0.6. A loop has no
  // slips, as nothing could take them back before it starts again.
  const slips = isLoop ? 0 : [0.22, 0.42, 0.6].filter(at => time > at).length;
  // The other hand arrives after the third slip, and the pull up waits until 0.8, when the grip
  // has long been closed.
  const comes = saves ? done(time, 0.62, 0.74) : 0;
  const lifted = saves ? 0.5 * done(time, 0.8, 1) : 0;
  const strain = 4 * sway(time, 17) * (1 - comes);
  // Three slips lower the body from 30 to 81. A full lift takes 95 off again, which leaves it at
  // -14, higher than it began.
  const y = 30 + slips * 17 - 190 * lifted;
  const fingers = (held: number) =>
    times(4, i => {
      // Without a rescue each slip costs a finger, from the right: after one slip finger 3 is off,
      // after two also 2, after three also 1. The limit of 3 keeps finger 0 on the rock. Whoever
      // is saved keeps all four, though the body still sinks.
      const off = !saves && i >= 4 - Math.min(3, held) ? 70 : 0;
      return (
        line(`M${-56 + i * 36} ${10 + off * 0.3}L${-60 + i * 37} ${-72 + off}`, one.skin, 32) +
        disc(-60 + i * 37, -78 + off, 13, '#F4D8C8', 9, { opacity: 0.6 })
      );
    });
  const hour = hourOf(told, 'day');
  // The body is painted before the rock, so the edge covers the arm where it reaches over, and the
  // fingers come after the rock to lie on top of it. The rescue has two steps on comes: above 0.5
  // the face changes, and from 0.7 a sleeve takes the place of the fingers under the other hand.
  const scene =
    sky(hour.sky, -450, 300) +
    // The valley, as it is from up there.
    hills(270, hour.far, 3) +
    times(7, i =>
      fill(
        `M${-1000 + i * 300} 460L${-840 + i * 300} ${200 - ((i * 71) % 90)}L${-680 + i * 300} 460Z`,
        i % 2 ? hour.far : hour.land,
      ),
    ) +
    line('M-400 470Q-160 360 120 420T620 380', '#8AC8E8', 13) +
    times(5, i => shine(-760 + i * 400 + 40 * sway(time, 1, i / 5), 330, 330, '#FFFFFF', 0.5)) +
    // Whoever hangs there.
    place(
      fill('M-20 560Q-60 430 30 400H170Q260 430 230 560L260 900H-60Z', one.coat) +
        disc(100, 300, 86, one.skin, 96) +
        fill('M6 300Q-2 190 100 186Q202 190 194 300Q170 236 100 232Q36 236 6 300Z', one.hair) +
        (one.isLong
          ? fill('M4 290Q-14 420 20 450Q40 400 30 300ZM196 290Q214 420 180 450Q160 400 170 300Z', one.hair)
          : '') +
        disc(68, 296, 10, '#221A28', 13) +
        disc(132, 296, 10, '#221A28', 13) +
        disc(71, 291, 3.5, '#FFFFFF') +
        disc(135, 291, 3.5, '#FFFFFF') +
        line(comes > 0.5 ? 'M70 344Q100 366 130 344' : 'M78 350Q100 338 122 350', '#8A3A40', 7) +
        line(
          comes > 0.5
            ? 'M50 270Q68 258 86 268M114 268Q132 258 150 270'
            : 'M50 262Q68 262 86 274M114 274Q132 262 150 262',
          one.hair,
          7,
        ) +
        arm('M40 450Q-70 300 -20 120', -18, 96, one, 70),
      { x: 60 + strain, y: y - 20 },
    ) +
    // The edge.
    fill(
      'M-1300 -30H180Q300 -26 320 20Q310 60 240 60Q140 110 40 74Q-60 120 -190 84Q-340 150 -480 110Q-640 300 -700 900H-1300Z',
      '#8A7460',
    ) +
    fill('M-1300 -30H180Q300 -26 320 20Q200 40 60 20Q-200 50 -500 20T-1300 40Z', '#6AA04E') +
    times(9, i =>
      line(`M${-1040 + i * 40} ${70 + (i % 3) * 60}l${30 + (i % 4) * 10} ${50 + (i % 3) * 30}`, '#6E5A48', 7),
    ) +
    (comes < 0.7
      ? place(fingers(slips), { x: 40 + strain, y: y - 10 })
      : // Whoever is held is seen before the rock.
        line(`M${30 + strain} ${y + 200}Q10 ${y + 120} 40 ${y + 60}`, one.coat, 70)) +
    (comes > 0
      ? place(
          line('M-60 -30Q-400 -220 -1100 -640', '#3A6A9A', 100) +
            line('M-20 -6L-120 -66', one.skin, 66) +
            disc(0, 0, 52, one.skin, 44) +
            times(4, i => line(`M${-20 + i * 19} 4L${-6 + i * 19} 44`, one.skin, 21)),
          { x: mix(-400, 40, comes), y: mix(-300, y + 44, comes) },
        )
      : '') +
    many(slips && !isLoop ? 14 : 0, 4, ({ between, next }) => {
      // Grit falls only once a finger has slipped. The square makes it gather speed: halfway
      // through its time it has dropped 115 of 460.
      const own = (next() + time * 3) % 1;
      return disc(between(-40, 260), 50 + 460 * own * own, between(4, 12), '#8A7460');
    });
  // The tremble moves the picture but not its darkened edges, which are added outside of place.
  return (
    place(seen(scene, isLoop ? 1.04 : mix(1, 1.16, time), isLoop ? 40 : mix(20, 70, time), 40), {
      y: 2 * sway(time, 13),
    }) + edges(0.45)
  );
}

const SPORT = `${ANYBODY} ${WORN} run runner race marathon finish line cross first last win winner arm up crowd cheer clap people fan street city sun rain night morning dawn tired exhausted end rival friend help hold fall trip right before minute metre meter ribbon tape medal athlete jogger sprinter olympic`;

export const races = {
  finishline: {
    tells: [
      /\b(?:finish(?:ing)? line|finish|marathon|runners?|sprinter|sprint race|100 ?m)\b/,
      /\b(?:cross\w*|finish\w*|wins?|winning|falls?|first|last|helps?|race|runs?|marathon|arms)\b/,
    ],
    unless:
      /\b(?:horses?|car|cars|dog|cat|turtle|hare|tortoise|robot|bike|bicycle|cyclist|ski\w*|swim\w*|dragon|seabed|boat|blade runner|zombies?|wheelchair|sack|movie)\b/,
    shows: SPORT,
    players: (told): Record<string, Player> => {
      // The colour counts only right before shirt, jersey or top: "a red car and a blue top" gives
      // blue. Without such a pair it is yellow.
      const tone = /\b(red|blue|yellow|green|white|orange|pink)\b(?= (?:shirt|jersey|top))/.exec(told)?.[1] ?? 'yellow';
      const who = isHer(told) ? 'a woman with black hair' : 'a man with dark hair';
      // When nobody falls or helps, the spread gets false, which adds no key, so rival is missing
      // from the record and not merely undefined.
      return {
        runner: {
          told: `${who} in a ${tone} shirt`,
          size: 0.66,
          looks: {
            runs: { pose: 'run', feel: 'worry', count: 8 },
            wins: { pose: 'up', feel: 'laugh' },
            helps: { pose: 'reach', feel: 'worry' },
            walks: { pose: 'walk', feel: 'smile', count: 8 },
          },
        },
        ...(/\b(?:help\w*|falls?|fell|carr\w*|rival|collaps\w*|picks? (?:him|her) up)\b/.test(told) && {
          rival: {
            told: `${isHer(told) ? 'a woman with blond hair' : 'a man with blond hair'} in a blue shirt`,
            size: 0.62,
            looks: {
              runs: { pose: 'run', feel: 'worry', count: 8 },
              falls: { pose: 'lie', feel: 'sorrow' },
              leans: { pose: 'walk', feel: 'sorrow' },
            },
          },
        }),
      };
    },
    draw: fading(finishes),
  },
  savedhand: {
    tells: [
      /\b(?:cliff|edge|ledge|rock face|roof edge|abyss)\b/,
      /\b(?:hang\w*|hold\w* on|fingers?|one hand|grip\w*|slip\w*|clings?|clinging|dangl\w*|falls?)\b/,
      /\b(?:grabs?|catch\w*|sav(?:e|es|ed|ing)|pull\w*|helps?|friend|another hand|rescu\w*)\b/,
    ],
    unless:
      /\b(?:car|bus|truck|train|dog|cat|dragon|house|bridge|spaceship|goat|two people hang|robot|picture|hold\w* hands|swing)\b/,
    shows: `${SPORT} cliff edge ledge rock face mountain climb climber hang hold on finger hand one grip slip cling dangle save grab grabs catch pull somebody someone another below deep valley abyss high drop stone almost nearly`,
    draw: hangs,
  },
} satisfies Record<string, Tableau>;
