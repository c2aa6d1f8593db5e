/*
 * Draws seven scenes as strings of SVG: balloons, a falling star, a volcano, a waterfall, a
 * guitarist, a pianist and a treasure dig. The scene functions take a time and a stage, search
 * stage.told for words that choose weather, place and people, and add up shapes from back to
 * front. People are mostly built here with roleIn and actor, while the dinosaurs come from
 * stage.player under names declared in the table at the end. Repeated motion takes the remainder
 * of time plus an offset, so particles start again while others are midway. Where stage.isLoop is
 * set, one-way movements are held still or made to return.
 */
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, flame, type Pose, performed, under } from './actor';
import { roleIn } from './casting';
import type { Player, Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { grass, hills, hourOf } from './lands';
import { ANYBODY, KIN, WORN } from './words';

/** What people go out for: balloons, a falling star, a mountain that wakes, water that never ends, and somebody who plays. */

const isShe = (told: string) => /\b(?:she|her|girl|woman|princess|lady|sister|daughter|queen)\b/.test(told);
/**
 * Used for stars, moon and colours, separately from hourOf, which picks the sky from the same text
 * with a default of its own.
 */
const isNight = (told: string) => /\b(?:night|moon|stars?|midnight)\b/.test(told);

/**
 * Outer and inner colour of a balloon. The number of pairs is repeated as 5 in balloon, so change
 * both together: with fewer pairs the lookup would give undefined and the destructuring would
 * throw.
 */
const SILKS = [
  ['#E0505A', '#F8D070'],
  ['#4A8AC8', '#F4F0E4'],
  ['#F0A03A', '#B84A6A'],
  ['#5EA878', '#F8E09A'],
  ['#8A64C0', '#F4A8B8'],
] as const;
/** Its basket hangs at 0, 0. */
const balloon = (i: number, burns: number) => {
  const [one, two] = SILKS[i % 5]!;
  const path =
    'M0 -120Q-60 -150 -130 -260Q-180 -360 -120 -460Q-60 -540 0 -540Q60 -540 120 -460Q180 -360 130 -260Q60 -150 0 -120Z';
  // The silk is layered from the widest shape to the narrowest, so the first colour shows at the
  // sides and again in the middle. The basket comes after the flame and the ropes and covers their
  // lower ends.
  return (
    fill(path, one) +
    fill(
      'M0 -120Q-34 -150 -70 -270Q-100 -380 -60 -480Q-30 -536 0 -540Q30 -536 60 -480Q100 -380 70 -270Q34 -150 0 -120Z',
      two,
    ) +
    fill('M0 -120Q-10 -200 -18 -290Q-30 -420 0 -540Q30 -420 18 -290Q10 -200 0 -120Z', one) +
    fill('M40 -530Q110 -490 120 -460Q180 -360 130 -260Q60 -150 0 -120Q110 -260 110 -370Q110 -460 40 -530Z', '#1A0E2A', {
      opacity: 0.16,
    }) +
    shine(0, -250, 190, '#FFF0A8', 0.55 * burns) +
    line('M-40 -150L-30 -40M40 -150L30 -40', '#6A4A3A', 5) +
    (burns > 0.2 ? place(flame(0.2 + burns * 0.1), { y: -60, scale: 0.3 * burns }) : '') +
    rect(-38, -44, 76, 56, '#A8703E', 10) +
    rect(-42, -50, 84, 15, '#C88E54', 6) +
    line('M-38 -22H38M-38 -6H38', '#8A5630', 4)
  );
};

function balloons(time: number, stage: Stage) {
  const { told } = stage;
  // Takes one free word before the balloon, so "a red balloon" and "the hot air balloon" match.
  // The closing boundary keeps "balloons" out, and the plural gets the group of five.
  const isOne = /\b(?:a|one|the|lone|my) (?:\w+ )?(?:hot[- ]air )?balloon\b/.test(told);
  const hour = hourOf(told, 'dawn');
  const riders = /\b(?:girl|boy|man|woman|couple|he|she|they|two|friends|me|in a balloon|grandma|grandpa)\b/.test(told);
  // Held at one value in a loop, where the climb is switched off as well.
  const t = stage.isLoop ? 0.5 : time;
  // Each row is x, y, size and a number for colour and rhythm. The group is listed from small to
  // large, because later balloons are drawn over earlier ones and the big ones are nearest.
  const spots = isOne
    ? [[0, 330, 1.15, 0]]
    : [
        [-560, 120, 0.34, 1],
        [520, 60, 0.4, 2],
        [-230, 10, 0.5, 3],
        [300, 210, 0.78, 4],
        [-330, 370, 1.02, 0],
      ];
  // Pulls the balloons toward the middle on a narrow stage. At a width of 320 fit is 0.5, so x
  // -560 becomes -280, while the size shrinks only half as much, to 0.75.
  const fit = Math.min(1, stage.wide / 640);
  const role = roleIn(told, { isHer: isShe(told), coat: '#E0A83A' });
  const scene =
    sky(hour.sky) +
    shine(260, 60, 620, hour.sun, 0.9) +
    disc(260, 60, 90, hour.sun) +
    times(5, i =>
      disc(-900 + i * 420 + 50 * sway(time, 1, i / 5), -60 + (i % 3) * 90, 230, '#FFFFFF', 34, { opacity: 0.35 }),
    ) +
    hills(200, hour.far, 3) +
    times(7, i =>
      fill(
        `M${-900 + i * 300} 300L${-870 + i * 300} ${130 - ((i * 53) % 90)}Q${-840 + i * 300} ${90 - ((i * 53) % 90)} ${-810 + i * 300} ${130 - ((i * 53) % 90)}L${-760 + i * 300} 300Z`,
        hour.land,
      ),
    ) +
    hills(300, hour.near, 1) +
    spots
      .map(([x, y, size, i]) => {
        // Cubing makes the burner fire in short bursts: a sway of 0.5 gives 0.125, which is below
        // the 0.2 needed for a flame, and 0.6 gives 0.216, just above it. The negative half of the
        // swing is cut to 0.
        const burns = Math.max(0, sway(time, 2, i! / 5)) ** 3;
        // Riders appear in balloons larger than 0.9, which is the single one or the last of the
        // group. The front of the basket is drawn a second time over the rider, so that the legs
        // are hidden. The climb is multiplied by size, so near balloons rise further: 170 units
        // for size 1 over the whole time, starting 68 below the given place.
        return place(
          balloon(i!, burns) +
            (riders && size! > 0.9
              ? place(
                  actor(role, {
                    isAloft: true,
                    arms: [
                      [40, 90],
                      [-120, -160 + 20 * sway(time, 5)],
                    ],
                    face: 'cheer',
                    gaze: 0.2,
                    wind: 0.1,
                    wave: time * 2,
                  }).drawing,
                  { y: -38, scale: 0.34 },
                ) +
                rect(-38, -36, 76, 48, '#A8703E', 8) +
                rect(-42, -42, 84, 13, '#C88E54', 6)
              : ''),
          {
            x: x! * fit,
            y: y! + 14 * sway(time, 1, i! / 5) - 170 * size! * (t - 0.4) * (stage.isLoop ? 0 : 1),
            scale: size! * mix(1, fit, 0.5),
            turn: 2 * sway(time, 1, i! / 3),
          },
        );
      })
      .join('') +
    grass(460, 90, 60, hour.blade, time);
  // The slow zoom is left out in a loop because it would snap back at the restart.
  return seen(scene, stage.isLoop ? 1 : mix(1, 1.08, stage.isLoop ? 0 : time), 0, 0) + edges(0.4);
}

/** She has only one wish, and it is a long one. */
function fallingstar(time: number, stage: Stage) {
  const { told } = stage;
  // Tested before the single watcher, so "a girl and her friends" gives two people. If neither
  // matches, a tree stands on the hill instead.
  const areTwo = /\b(?:couple|two|they|friends|sisters|brothers|lovers|together)\b/.test(told);
  const isAlone = !areTwo && /\b(?:girl|boy|man|woman|child|kid|he|she|me|i|princess|prince)\b/.test(told);
  const isShower = /\b(?:shooting stars|meteor shower|falling stars|perseid\w*|stars (?:are )?fall\w*)\b/.test(told);
  // Side is 1 for the left figure, -1 for the right and 0 for somebody alone. In a pair it lifts
  // the arm on the partner's side further and tilts the heads by opposite angles.
  const watcher = (x: number, one: string, side: number) =>
    place(
      place(
        actor(roleIn(one, { coat: '#C8505E' }), {
          isAloft: true,
          isBehind: true,
          legs: [
            [70, 20],
            [-70, -20],
          ],
          arms: areTwo
            ? [
                [side > 0 ? 60 : 30, side > 0 ? 80 : 10],
                [side < 0 ? -60 : -30, side < 0 ? -80 : -10],
              ]
            : [
                [50, 10],
                [-50, -10],
              ],
          nod: side * 6,
          wind: 0.05,
          wave: time,
        }).drawing,
        {},
      ),
      { x, y: 326, scale: 0.98 },
    );
  // One streak lives for 0.22 and gives an empty string outside that span. It travels 900 across
  // and 330 down, and the tail falls 0.37 for each unit of its length across, close to 330 / 900,
  // so it lies along the path.
  const star = (from: number, x: number, y: number, long: number) => {
    const own = (time - from) / 0.22;
    if (own <= 0 || own >= 1) return '';
    const [px, py] = [x + 900 * own, y + 330 * own];
    // With own from 0 to 1 this goes from 0 up to 1 and back to about 0, so the streak neither
    // appears nor ends abruptly.
    const fades = Math.sin(own * 3.14);
    return (
      line(`M${px - long} ${py - long * 0.37}L${px} ${py}`, '#FFFFFF', 5, { opacity: 0.5 * fades }) +
      line(`M${px - long * 0.5} ${py - long * 0.185}L${px} ${py}`, '#FFFFFF', 9, { opacity: 0.9 * fades }) +
      shine(px, py, 90, '#DDEBFF', fades) +
      disc(px, py, 9, '#FFFFFF', undefined, { opacity: fades })
    );
  };
  // In a shower a star starts every 0.1 and lives for 0.22, so two or three overlap once it is
  // under way. The first starts at -0.1 and is already in flight at time 0. The remainders scatter
  // the starting points without a random draw, so they are the same in every frame.
  const streaks = isShower
    ? times(11, i => star(-0.1 + i * 0.1, -900 + ((i * 331) % 900), -460 + ((i * 127) % 240), 260))
    : star(0.26, -700, -380, 420);
  const isSea = /\b(?:sea|lake|beach|ocean)\b/.test(told);
  // The streaks are drawn before the sea or hills and the ground, so those cover any that come
  // low. The watchers come last and are seen against the sky.
  const scene =
    sky(['#080C2C', '#1C2C6C', '#5A5AA0', '#C88AA0'], -450, 330) +
    starlight(260, 250, { time, seed: 5 }) +
    fill('M-900 -330Q-200 -60 900 -430V-300Q-100 90 -900 -170Z', '#B8B0F0', { opacity: 0.13 }) +
    streaks +
    (isSea
      ? rect(-1300, 260, 2600, 1100, '#24366E') +
        times(16, i =>
          line(
            `M${-700 + ((i * 197) % 1400) + 12 * sway(time, 2, i / 7)} ${276 + (i % 6) * 14}h${60 + (i % 5) * 26}`,
            '#DCE4FF',
            5,
            { opacity: 0.35 },
          ),
        )
      : hills(260, '#1E2A5E', 3)) +
    fill('M-1300 400Q-500 300 0 320Q500 300 1300 410V1300H-1300Z', '#10163A') +
    grass(420, 120, 40, '#0A0E28', time) +
    (areTwo
      ? watcher(
          -62,
          /\b(?:two|sisters) (?:\w+ )?(?:girls|women|sisters)|\bsisters\b/.test(told)
            ? 'girl with long red hair in a yellow coat'
            : 'man with dark hair in a blue coat',
          1,
        ) +
        watcher(
          62,
          /\bbrothers\b|\btwo (?:boys|men|guys)/.test(told)
            ? 'boy with brown hair in a green coat'
            : 'girl with long brown hair in a red coat',
          -1,
        )
      : isAlone
        ? watcher(0, told, 0)
        : place(
            line('M0 0V-90', '#0A0E28', 13) +
              disc(0, -140, 74, '#0A0E28', 84) +
              disc(-46, -110, 44, '#0A0E28') +
              disc(46, -110, 44, '#0A0E28'),
            { x: 300, y: 376, scale: 1.3 },
          ));
  return (
    seen(scene, stage.isLoop ? 1 : mix(1, 1.1, stage.isLoop ? 0 : time), 0, mix(0, -10, stage.isLoop ? 0 : time)) +
    edges(0.45)
  );
}

/** It has slept for four hundred years. */
const DINOSAURS = /\bdinosaurs?\b|\bdinos?\b/;

function volcano(time: number, stage: Stage) {
  const { told, player } = stage;
  // A loop stays at 0.7, when smoke and eruption are at full strength and the lava is on its way
  // down. The particles still use time itself, so they keep moving.
  const t = stage.isLoop ? 0.7 : time;
  // The stages overlap on purpose of the timing: smoke until 0.2, eruption from 0.24 to 0.34, lava
  // from 0.3. Changing one span means checking the others.
  const [smokes, bursts] = [done(t, 0, 0.2), done(t, 0.24, 0.34)];
  const flows = done(t, 0.3, 1);
  const isIsland = /\b(?:island|sea|ocean|boat|ship)\b/.test(told);
  // The ground shakes hard between 0.14 and 0.6, beginning before the eruption, and then trembles
  // at a third of that strength.
  const shake = t > 0.14 && t < 0.6 ? 6 * sway(time, 37) : 2 * sway(time, 29);
  const fountain = many(70, 5, ({ between, next }, i) => {
    // Three whole flights fit into the time from 0 to 1, so a spark ends where it began.
    const own = (next() + time * 3) % 1;
    const way = between(-1, 1);
    // A thrown path: it leaves the crater at -130, and a draw of 400 brings it to about -295
    // halfway, while the term with own squared pulls it down to 200 at the end. The crater is
    // drawn afterwards and hides the start.
    return place(disc(0, 0, between(8, 24) * (1 - own * 0.5), ['#FFE27A', '#FF9A2E', '#F0561E'][i % 3]!), {
      x: way * 460 * own,
      y: -130 - between(300, 620) * 4 * own * (1 - own) * 0.62 + 330 * own * own,
    });
  });
  // Lets the lava run by lengthening a single dash along the path. The gap of 2000 is longer than
  // the paths, so no second dash appears. The red, orange and yellow strokes are a little shorter
  // in turn, which leaves a darker tip in front. All the paths are shorter than 1100, so they are
  // filled before flows reaches 1.
  const river = (d: string, wide: number) =>
    line(d, '#C8301E', wide + 20, { strokeDasharray: `${1100 * flows} 2000` }) +
    line(d, '#FF8A2A', wide, { strokeDasharray: `${1090 * flows} 2000` }) +
    line(d, '#FFE27A', wide * 0.4, { strokeDasharray: `${1080 * flows} 2000` });
  // The fountain is added before the mountain, so the sparks seem to come out of the crater.
  // Dinosaurs are drawn under the same DINOSAURS test that declares them in the table, and the two
  // must stay alike. They wait until 0.2 and then move 1500 units for each unit of t; the fourth
  // uses the first one's figure again.
  const scene =
    sky(['#1A1228', '#5A2A3A', '#D8603A', '#FFB46A'], -450, 300) +
    times(15, i => {
      // The puffs are spread evenly over one rise by i / 15, and the 2 makes them go round twice.
      // They widen and thin out on the way up, and smokes sets their size at the start of the
      // scene.
      const own = (time * 2 + i / 15) % 1;
      return disc(
        90 * Math.sin(i * 2.4) + 260 * own * Math.sin(i),
        -150 - 420 * own,
        (60 + 190 * own) * (0.4 + 0.6 * smokes),
        i % 2 ? '#3A2A38' : '#4E3A46',
        undefined,
        { opacity: 0.85 * (1 - own * 0.7) },
      );
    }) +
    shine(0, -150, 760, '#FF8A3A', 0.3 + 0.6 * bursts) +
    (bursts > 0 ? `<g opacity="${bursts.toFixed(2)}">${fountain}</g>` : '') +
    fill('M-620 440Q-300 300 -110 -140L-60 -150L-20 -130L30 -152L110 -138Q300 300 640 440Z', '#3A2834') +
    fill('M30 -152L110 -138Q300 300 640 440H230Q190 100 30 -152Z', '#2A1C28') +
    fill('M-110 -140L-60 -150L-20 -130L30 -152L110 -138L80 -116H-80Z', bursts > 0 ? '#FFD05A' : '#5A3A40') +
    (flows > 0
      ? river('M-30 -130Q-60 0 -30 90T-130 300T-170 460', 30) +
        river('M50 -130Q90 20 70 110T170 270T250 460', 24) +
        river('M10 -130Q10 60 30 170T10 460', 17)
      : '') +
    (isIsland
      ? rect(-1300, 430, 2600, 900, '#3A3A5E') +
        times(20, i =>
          line(`M${-800 + ((i * 197) % 1600)} ${446 + (i % 5) * 12}h${60 + (i % 5) * 26}`, '#FF9A5A', 6, {
            opacity: 0.4,
          }),
        )
      : fill('M-1300 430Q0 390 1300 430V1300H-1300Z', '#241826') +
        times(13, i =>
          place(fill('M-60 0L0 -190L60 0Z', '#17101C'), { x: -900 + i * 150, y: 450, scale: 0.7 + (i % 3) * 0.2 }),
        )) +
    (DINOSAURS.test(told)
      ? ['one', 'two', 'three', 'one']
          .map((who, i) =>
            player(who, {
              x: -1000 + i * 330 + 1500 * Math.max(0, t - 0.2),
              y: 400 + (i % 2) * 36,
              high: 84 + (i % 2) * 30,
              look: 'run',
              step: time * 8 + i * 0.3,
            }),
          )
          .join('')
      : '') +
    many(70, 8, ({ between, next }) =>
      disc(between(-900, 900), -480 + 960 * ((next() + time) % 1), between(3, 8), '#E8C8B8', undefined, {
        opacity: 0.6 * smokes,
      }),
    );
  // The shake is applied to the finished scene, and the edges are added outside it so that the
  // frame stays still.
  return place(seen(scene, mix(1, 1.1, t), 0, mix(-10, 10, t)), { x: shake, y: shake }) + edges(0.5);
}

/** It has been falling since before there were people to hear it. */
function waterfall(time: number, stage: Stage) {
  const { told } = stage;
  const night = isNight(told);
  const hour = hourOf(told, 'day');
  // By day a rainbow appears without being asked for. At night it has to be named.
  const hasBow = /\brainbow/.test(told) || !night;
  const who = /\b(?:girl|boy|man|woman|he|she|elf|monk|samurai|couple)\b/.test(told);
  // Half the width of the falling water, and the height at which it meets the pool. The rock faces
  // on both sides have fixed coordinates that meet the water at 190, which is wide + 40, so a new
  // width needs new rocks.
  const [wide, foot] = [150, 250];
  const rock = night ? ['#2A3052', '#1E2340'] : ['#7A7A8A', '#5E5E70'];
  const leaf = night ? ['#1E3A4E', '#284A58'] : ['#5E9A54', '#78B464'];
  // By day five of the sixteen small creatures are visible butterflies and the others get opacity
  // 0; at night all sixteen are glowing points. The boulders and the person come after the mist,
  // which therefore drifts behind them.
  const scene =
    sky(hour.sky, -450, 200) +
    (night ? starlight(100, -60, { time }) + disc(-430, -300, 70, '#F8F2DC') : shine(-430, -330, 420, hour.sun, 0.9)) +
    times(9, i => disc(-900 + i * 230, -170, 150, leaf[i % 2]!, 100)) +
    fill(
      'M-1300 -200Q-700 -260 -330 -210L-190 -190L-170 300H-1300ZM1300 -230Q760 -270 360 -216L190 -190L170 300H1300Z',
      rock[0]!,
    ) +
    times(
      8,
      i =>
        line(`M${-900 + i * 90} ${-180 + (i % 3) * 50}l30 130l-20 120`, rock[1]!, 13) +
        line(`M${260 + i * 90} ${-180 + (i % 3) * 50}l-26 130l22 120`, rock[1]!, 13),
    ) +
    fill(
      `M${-wide - 40} -200Q0 -230 ${wide + 40} -200L${wide + 20} ${foot + 40}H${-wide - 20}Z`,
      night ? '#5A84C0' : '#8AD0EC',
    ) +
    times(34, i => {
      // Gives each streak its own place in the fall, and six whole runs fit into time 0 to 1. The
      // opacity below is near 0 at both ends, which hides the jump from the foot back to the top.
      const own = (time * 6 + i * 0.29) % 1;
      const x = -wide + ((i * 37) % (wide * 2));
      return line(`M${x} ${mix(-210, foot - 90, own)}v${110 + (i % 4) * 26}`, '#FFFFFF', 6 + (i % 3) * 4, {
        opacity: 0.55 * Math.sin(own * 3.14),
      });
    }) +
    (hasBow
      ? times(6, i =>
          line(
            `M-330 ${foot + 60}A${330 - i * 15} ${330 - i * 15} 0 0 1 330 ${foot + 60}`,
            ['#FF6A6A', '#FFB04A', '#FFE86A', '#7AE08A', '#6AB8FF', '#B08AF0'][i]!,
            15,
            { opacity: 0.32, transform: `translate(0 ${i * 15})` },
          ),
        )
      : '') +
    fill(`M-1300 ${foot}Q0 ${foot - 40} 1300 ${foot}V1300H-1300Z`, night ? '#34589A' : '#5AB0D0') +
    times(7, i => {
      // Rings spread from the foot of the fall, evenly spaced by i / 7. They grow faster across
      // than in height, so they lie flat on the pool, and they are gone when they start again.
      const own = (time * 2 + i / 7) % 1;
      return disc(0, foot + 60, 170 + 620 * own, 'none', 26 + 100 * own, {
        stroke: '#FFFFFF',
        strokeWidth: 6,
        opacity: 0.5 * (1 - own),
      });
    }) +
    times(13, i => disc(-190 + i * 32, foot + 14 + 9 * sway(time, 4, i / 5), 56, '#FFFFFF', 38, { opacity: 0.7 })) +
    times(9, i => {
      // Mist rises 190 while it widens, and its opacity reaches 0 at the end, so its return to the
      // foot is not seen.
      const own = (time + i / 9) % 1;
      return disc(-260 + i * 66 + 40 * Math.sin(own * 6), foot - 190 * own, 70 + 60 * own, '#FFFFFF', undefined, {
        opacity: 0.24 * (1 - own),
      });
    }) +
    [-1, 1]
      .map(
        side =>
          times(5, i => disc(side * (330 + i * 120), foot + 40 + (i % 2) * 26, 84, rock[i % 2]!, 50)) +
          times(7, i => disc(side * (400 + i * 90), foot + 150 + (i % 2) * 30, 100, leaf[i % 2]!, 74)),
      )
      .join('') +
    (who
      ? fill('M-170 1300L-130 440L-60 400H70L140 440L180 1300Z', rock[1]!) +
        place(
          actor(roleIn(told, { coat: '#C8505E' }), {
            isBehind: true,
            arms: [
              [16, 8],
              [-16, -8],
            ],
            wind: 0.1,
            wave: time,
          }).drawing,
          { x: 0, y: 410, scale: 0.74 },
        )
      : '') +
    many(16, 8, ({ between }, i) =>
      night
        ? shine(
            between(-700, 700) + 30 * sway(time, 1, i / 5),
            between(60, 400),
            24,
            '#F4FF9A',
            0.5 + 0.5 * sway(time, 2, i / 3),
          )
        : place(
            fill('M0 0Q-16 -20 -26 -6Q-20 10 0 4Q20 10 26 -6Q16 -20 0 0Z', i % 2 ? '#F4A03A' : '#FFFFFF', {
              opacity: i < 5 ? 1 : 0,
            }),
            {
              x: between(-600, 600) + 60 * sway(time, 1, i / 5),
              y: between(-30, 330) + 40 * sway(time, 2, i / 7),
              scale: 1 + 0.3 * Math.sin(time * 90 + i),
            },
          ),
    );
  return (
    seen(scene, stage.isLoop ? 1 : mix(1, 1.14, stage.isLoop ? 0 : time), 0, mix(0, 10, stage.isLoop ? 0 : time)) +
    edges(0.4)
  );
}

/** Three bars, and everybody stops talking. */
function guitarist(time: number, stage: Stage) {
  const { told } = stage;
  // Needs a word for outdoors or fire and none for a stage or a room, so "by the fire in his room"
  // gets no campfire. With neither a fire nor a stage the player sits indoors by a window.
  const hasFire =
    /\b(?:campfire|fire|camp|beach|forest|woods|night|stars)\b/.test(told) &&
    !/\b(?:stage|concert|crowd|room|bed)\b/.test(told);
  const isStage = /\b(?:stage|concert|crowd|band|rock ?star|show|electric)\b/.test(told);
  const role = roleIn(told, { isHer: isShe(told), coat: '#3A6E8A' });
  // One value for arm, forearm and hand, so that they move together over the strings.
  const strum = sway(time, 8);
  const wood = isStage || /\bred\b/.test(told) ? '#C8323E' : '#D88A44';
  // Drawn upright with the neck toward negative y. It is turned into playing position later, so
  // its own coordinates stay simple.
  const guitar =
    rect(-9, -330, 18, 240, '#5A3A2A', 4) +
    rect(-15, -376, 30, 54, '#3E2820', 6) +
    (isStage
      ? fill('M-60 -100Q-90 -130 -70 -30Q-110 30 -60 80Q0 110 60 80Q110 30 70 -40Q110 -130 50 -90L20 -60H-20Z', wood) +
        rect(-36, -10, 72, 15, '#F4F0E4', 4) +
        rect(-36, 26, 72, 15, '#F4F0E4', 4)
      : fill('M0 -110Q-70 -110 -66 -50Q-60 -20 -74 10Q-96 90 0 96Q96 90 74 10Q60 -20 66 -50Q70 -110 0 -110Z', wood) +
        disc(0, -20, 30, '#4A2A1E') +
        rect(-30, 44, 60, 13, '#4A2A1E', 4)) +
    times(4, i => line(`M${-6 + i * 4} -330V48`, '#F8F0DC', 2));
  const sits = !isStage;
  // On a stage the player stands and leans further, elsewhere the legs are bent to sit. When the
  // text has singing, the mouth opens while the sway is above -0.2, which is more than half of the
  // time for an even swing.
  const pose: Pose = {
    isAloft: true,
    legs: sits
      ? [
          [74, 6],
          [60, -14],
        ]
      : [
          [18, 4],
          [-20, -8],
        ],
    arms: [
      [84, 130],
      [-24, 74 + 20 * strum],
    ],
    face: /\bsing\w*/.test(told) ? (sway(time, 3) > -0.2 ? 'cheer' : 'shut') : 'shut',
    nod: 7 * sway(time, 2),
    lean: isStage ? 7 * sway(time, 2) : 3 * sway(time, 1),
    wind: isStage ? 0.3 : 0.06,
    wave: time * 3,
  };
  // The guitar covers the figure's arms, so a forearm and both hands are drawn again on top, in
  // the role's own coat and skin colours. Their coordinates are set to fit the guitar at 26, -70
  // with a turn of 62. If the guitar moves, the hand at 214, -176 no longer lies on the neck.
  const player =
    place(actor(role, pose).drawing, { scale: 1.4 }) +
    place(guitar, { x: 26, y: -70, turn: 62, scale: 0.94 }) +
    place(line(`M-50 -120L${-16} ${-66 + 14 * strum}`, role.coat, 42) + disc(2, -54 + 16 * strum, 21, role.skin), {}) +
    disc(214, -176, 20, role.skin);
  const notes = times(6, i => {
    // The notes leave one after another, a sixth apart. They are invisible at both ends of the
    // way, so the sideways jump at the restart does not show.
    const own = (time * 2 + i / 6) % 1;
    return place(
      line('M0 0V-50L30 -60V-12', '#FFFFFF', 7, { opacity: Math.sin(own * 3.14) }) +
        disc(-9, 2, 12, '#FFFFFF', 9, { opacity: Math.sin(own * 3.14) }) +
        disc(21, -10, 12, '#FFFFFF', 9, { opacity: Math.sin(own * 3.14) }),
      { x: 190 + 200 * own + 40 * Math.sin(own * 7 + i), y: 30 - 400 * own, turn: 14 * Math.sin(own * 6), scale: 0.9 },
    );
  });
  // The stage is tested before the fire, and the room is what remains. The lower part of the scene
  // uses the same flags, so a new kind of place needs changes in both.
  const back = isStage
    ? sky(['#140E2A', '#3A1E54', '#7A2E6A'], -450, 330) +
      times(7, i =>
        place(
          fill('M0 0L-130 1100H130Z', ['#FF6AC0', '#6AC8FF', '#FFE27A'][i % 3]!, {
            opacity: 0.2 + 0.12 * sway(time, 2, i / 7),
          }),
          { x: -660 + i * 220, y: -480, turn: 14 * sway(time, 1, i / 7) },
        ),
      ) +
      rect(-1300, 340, 2600, 900, '#241838') +
      rect(-1300, 334, 2600, 13, '#6A4A8A')
    : hasFire
      ? sky(['#0A1030', '#22346A', '#6A5A8A'], -450, 300) +
        starlight(150, 160, { time }) +
        times(11, i =>
          fill(
            `M${-960 + i * 190 - 110} 330L${-960 + i * 190} ${-60 - ((i * 71) % 170)}L${-960 + i * 190 + 110} 330Z`,
            '#141E40',
          ),
        ) +
        fill('M-1300 310Q0 270 1300 310V1300H-1300Z', '#26304E') +
        shine(-290, 330, 620, '#FF9A4A', 0.7)
      : rect(-1300, -1300, 2600, 2600, '#8A6A7A') +
        rect(-560, -370, 420, 460, '#F8C88A') +
        line('M-560 -370H-140V90H-560ZM-350 -370V90M-560 -140H-140', '#F8F0E4', 17) +
        fill('M-560 90L-760 700H60L-140 90Z', '#FFE0A8', { opacity: 0.2 }) +
        rect(-1300, 330, 2600, 1000, '#6A4A4A') +
        disc(60, 430, 520, '#B8605E', 60);
  // The seat comes before the player, the fire after it and the crowd later still, since each is
  // nearer to the viewer. A sitting player is placed 110 lower than a standing one.
  const scene =
    back +
    under(0, 424, 190, 0.3) +
    (sits ? rect(-110, 270, 220, 150, hasFire ? '#6A4632' : '#5A3E5A', 40) : '') +
    place(player, { x: 0, y: sits ? 290 : 180, scale: 1 }) +
    (hasFire
      ? place(
          times(4, i => place(rect(-110, -14, 220, 28, '#5A3A2A', 12), { turn: i * 45 - 60 })) +
            [-1, 1, 0].map((x, i) => place(flame(time, i * 0.3), { x: x * 50, scale: i === 2 ? 1.15 : 0.8 })).join('') +
            shine(0, -60, 320, '#FFB04A', 0.8),
          { x: -350, y: 420 },
        ) +
        many(34, 6, ({ between, next }) => {
          const own = (next() + time * 2) % 1;
          return disc(-350 + between(-90, 90) * (1 + own), 380 - 620 * own, between(3, 7), '#FFD27A', undefined, {
            opacity: Math.sin(own * 3.14),
          });
        })
      : '') +
    (isStage
      ? times(
          17,
          i =>
            disc(-900 + i * 110, 470 - 16 * Math.abs(sway(time, 4, i / 5)), 56, '#0E0A1E', 64) +
            line(
              `M${-930 + i * 110} 520L${-940 + i * 110} ${370 - 26 * Math.abs(sway(time, 4, i / 5))}`,
              '#0E0A1E',
              24,
            ),
        )
      : '') +
    notes;
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1, 1.18, stage.isLoop ? 0 : time), 0, mix(0, 10, stage.isLoop ? 0 : time)) +
    edges(0.5)
  );
}

/** X marks it, and the map was right for once. */
function digs(time: number, stage: Stage) {
  const { told } = stage;
  // A loop runs forward and back again: time 0.25 gives 0.5, time 0.5 gives 1 and time 1 returns
  // to about 0. So the chest sinks and the digging is undone before the restart.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // If nobody is named, the word pirate is put in front, so that the role is still made from a
  // description of a person.
  const role = roleIn(/\bpirate|\bgirl|\bboy|\bman|\bwoman|\bkid/.test(told) ? told : `pirate ${told}`, {
    coat: '#B83240',
    legs: '#3A3450',
  });
  // Counts strokes during the first half: t 0.06 gives 0.54, which is the first blow down. At 0.5
  // the product is 4.5, so there are four full strokes and the spade is raised when digging stops.
  const swing = t < 0.5 ? (t * 9) % 1 : 0;
  const isDown = swing > 0.5;
  // The chest begins to rise at 0.46, just before digging ends, and it is fully up at 0.56, before
  // the lid starts to open at 0.62.
  const [finds, opens] = [done(t, 0.46, 0.56), done(t, 0.62, 0.74)];
  // Reaches 1 at the moment digging ends, so the heap of sand grows with the work and then stays.
  const deep = Math.min(1, t * 2);
  const spade =
    rect(-6, -150, 12, 190, '#8A5A3A', 5) +
    rect(-26, -160, 52, 13, '#8A5A3A', 6) +
    fill('M-34 30H34V84Q20 116 0 124Q-20 116 -34 84Z', '#A8B4C4');
  const ground = 392;
  // The digging pose without its moment, so it can be spread into several beats. It is built again
  // in every frame, and isDown switches the spade and the back between two positions.
  const still: Omit<Beat, 'at'> = {
    x: -170,
    y: ground,
    arms: [
      [50, 60],
      [40, 50],
    ],
    held: [0, isDown ? 14 : -20],
    lean: isDown ? 24 : 4,
    face: 'angry',
    gaze: 0.8,
    legs: [
      [28, 4],
      [-26, -14],
    ],
  };
  // While digging, the two beats are the same, so all movement comes from still. Afterwards the
  // beats follow the chest: glad at 0.62 when the lid starts, cheering at 0.76 when it is open.
  // The last beat repeats that pose at 1.1, beyond the end of t, so the cheer is held to the
  // finish. The spade is handed over only before 0.5 and is gone after that.
  const one = performed(
    role,
    t < 0.5
      ? [
          { ...still, at: 0 },
          { ...still, at: 1 },
        ]
      : [
          { ...still, at: 0.5, held: [0, 0], lean: 12, face: 'fear' },
          {
            at: 0.62,
            x: -160,
            y: ground,
            arms: [
              [60, 70],
              [66, 74],
            ],
            lean: 24,
            face: 'glad',
            gaze: 0.9,
            held: [0, 0],
            legs: [
              [28, 4],
              [-26, -14],
            ],
          },
          {
            at: 0.76,
            x: -190,
            y: ground,
            arms: [
              [140, 168],
              [-140, -168],
            ],
            face: 'cheer',
            gaze: 0.6,
            held: [0, 0],
          },
          {
            at: 1.1,
            x: -190,
            y: ground,
            arms: [
              [140, 168],
              [-140, -168],
            ],
            face: 'cheer',
            gaze: 0.6,
            held: [0, 0],
          },
        ],
    t,
    { items: t < 0.5 ? [undefined, spade] : [], scale: 1.08 },
  );
  const hour = hourOf(told, 'day');
  // The lower edge of the lid stays at -90 while its top rises with opens. Coins and jewels wait
  // for 0.2, when there is room under the lid, and the front of the box is drawn after them and
  // hides their lower part.
  const chest =
    (opens > 0 ? shine(0, -110, 460, '#FFE27A', opens) : '') +
    fill(`M-130 -90L-122 ${-90 - 120 * opens}Q0 ${-120 - 150 * opens} 122 ${-90 - 120 * opens}L130 -90Z`, '#6E4428') +
    (opens > 0.2
      ? times(17, i => disc(-104 + i * 13, -96 - (i % 3) * 13, 16, i % 3 ? '#F8CE52' : '#FFE890', 11)) +
        fill('M-40 -120L-20 -150L4 -120L-16 -96Z', '#E0405A') +
        fill('M46 -124L64 -150L86 -124L66 -100Z', '#4AC8E8')
      : '') +
    rect(-130, -92, 260, 130, '#8A5A36', 9) +
    rect(-136, -98, 272, 19, '#E8B84A', 5) +
    [-104, 78].map(x => rect(x, -92, 26, 130, '#E8B84A', 4)).join('') +
    rect(-18, -100, 36, 44, '#F4D06A', 6);
  // The chest rises between the hole and a strip of sand drawn over it, so it seems to come out of
  // the ground. Sand flies while the spade is going up, and the second argument of many changes
  // with the number of the stroke, so the throws can differ.
  const scene =
    sky(hour.sky, -450, 120) +
    shine(380, -250, 460, hour.sun, 0.9) +
    disc(380, -250, 76, hour.sun) +
    rect(-1300, 110, 2600, 400, '#3AA4BC') +
    times(14, i =>
      line(
        `M${-800 + ((i * 197) % 1600) + 14 * sway(time, 1, i / 7)} ${130 + (i % 5) * 17}q24 -10 48 0t48 0`,
        '#C8F0F4',
        5,
        { opacity: 0.6 },
      ),
    ) +
    place(
      line('M-46 0V-150M30 0V-120', '#4A3226', 8) +
        fill('M-90 -140H-10V-50H-90ZM0 -110H66V-40H0Z', '#F4ECD8') +
        fill('M-120 -16H110Q90 40 60 44H-80Q-110 30 -120 -16Z', '#7A4A34'),
      { x: -480, y: 150 + 4 * sway(time, 1), scale: 0.9 },
    ) +
    fill('M-1300 240Q-500 180 100 220T1300 200V1300H-1300Z', '#F0D69A') +
    fill('M-1300 400Q0 350 1300 400V1300H-1300Z', '#E4C480') +
    [480, 640]
      .map((x, i) =>
        place(
          line('M0 0Q-30 -190 20 -390', '#8A6240', 30) +
            times(7, k =>
              place(fill('M0 0Q100 -60 210 30Q100 0 0 26Z', k % 2 ? '#4E9A54' : '#5EAE5E'), {
                x: 20,
                y: -390,
                turn: k * 52 + 4 * sway(time, 1, i / 3),
              }),
            ) +
            disc(10, -370, 17, '#6A4630') +
            disc(36, -364, 17, '#6A4630'),
          { x, y: 290 + i * 30, scale: 0.9 + i * 0.16, flip: i === 1 },
        ),
      )
      .join('') +
    disc(110, 412, 170, '#A8824A', 34) +
    disc(110, 414, 150, '#7A5A34', 26) +
    (finds > 0 ? place(chest, { x: 110, y: mix(540, 410, finds), scale: 1.05 }) : '') +
    fill('M-60 424Q110 470 280 424V700H-60Z', '#E4C480') +
    disc(330, 400, 40 + 80 * deep, '#F0D69A', 24 + 60 * deep) +
    line('M-330 330L-270 390M-330 390L-270 330', '#C8323E', 15) +
    under(-170, ground + 4, 110, 0.25) +
    one.drawing +
    (t < 0.5 && !isDown && swing > 0.1
      ? many(12, 5 + Math.floor(t * 9), ({ between }) =>
          disc(
            60 + between(60, 320) * swing * 2,
            330 - between(80, 260) * swing * 2 + 330 * swing * swing,
            between(6, 14),
            '#D8B470',
          ),
        )
      : '') +
    (opens > 0
      ? many(26, 6, ({ between, next }) => {
          // Sparkles rise 330 from the chest, fading at both ends, and their brightness is also
          // multiplied by opens, so they come in with the lid.
          const own = (next() + time * 2) % 1;
          return place(
            fill('M0 -15L4 -4L15 0L4 4L0 15L-4 4L-15 0L-4 -4Z', '#FFF8D0', { opacity: opens * Math.sin(own * 3.14) }),
            { x: 110 + between(-220, 220), y: 300 - 330 * own, scale: between(0.6, 1.4) },
          );
        })
      : '');
  // The camera begins to close in at 0.4, shortly before the chest appears, while the shift runs
  // along with t from the start.
  return seen(scene, mix(1, 1.14, done(t, 0.4, 0.8)), mix(0, 20, t), mix(0, 30, t)) + edges(0.35);
}

/** Somebody plays for nobody. */
function pianist(time: number, stage: Stage) {
  const { told } = stage;
  const role = roleIn(told, { isHer: isShe(told), coat: '#2E3450' });
  // How far key i is down, cut at 0 so that it rests for part of the time. The hands use it with 2
  // and 5 and the keys with their own numbers, so both keep one rhythm.
  const press = (i: number) => Math.max(0, sway(time, 4, i * 0.37));
  const isStage = /\b(?:stage|concert|theat\w+|hall|crowd)\b/.test(told);
  // Outdoors or in a ruin the wind is stronger. A stage word takes precedence for the background,
  // so "an abandoned concert hall" still shows curtains.
  const isRuin = /\b(?:abandoned|ruin\w*|forest|field|rain|beach)\b/.test(told);
  const hour = hourOf(told, 'night');
  // The keyboard is on the left, where the player sits. Pressed keys are shown by marks that grow
  // by up to 3 units.
  const piano =
    fill('M-60 -210L330 -250L420 -330Q470 -250 420 -200L380 -110H-60Z', '#1E1A2A') +
    line('M330 -250L300 -120', '#4A4460', 8) +
    fill('M-80 -120H400Q420 -60 380 -50H-80Z', '#2E2A3E') +
    fill('M-80 -120H400L394 -104H-80Z', '#5A546E') +
    rect(-130, -90, 90, 22, '#F8F4EA', 3) +
    times(7, i => line(`M${-126 + i * 13} -90v${20 + 3 * press(i)}`, '#2E2A3E', i % 3 ? 3 : 7)) +
    rect(-120, -70, 110, 20, '#1E1A2A') +
    [-50, 330].map(x => rect(x, -56, 22, 200, '#1E1A2A', 6)).join('') +
    rect(-70, -236, 120, 80, '#F8F4EA', 4) +
    times(4, i => line(`M-58 ${-222 + i * 16}H38`, '#8A84A0', 3));
  const player = actor(role, {
    isAloft: true,
    legs: [
      [78, 4],
      [70, -6],
    ],
    arms: [
      [48, 84 - 9 * press(2)],
      [40, 82 - 9 * press(5)],
    ],
    face: 'shut',
    nod: 8 + 6 * sway(time, 1),
    lean: 7 + 4 * sway(time, 1),
    gaze: 0.5,
    wind: isRuin ? 0.2 : 0.04,
    wave: time * 2,
  }).drawing;
  // The bench and player are drawn before the piano, which therefore stands in front of the knees.
  // A candle burns on the piano except on a stage, where the spotlight gives the light.
  const scene =
    (isStage
      ? rect(-1300, -1300, 2600, 2600, '#2A1424') +
        times(13, i =>
          fill(
            `M${-1300 + i * 210} -1300Q${-1250 + i * 210} -300 ${-1310 + i * 212} 330H${-1190 + i * 212}Q${-1140 + i * 210} -300 ${-1180 + i * 210} -1300Z`,
            i % 2 ? '#7A2438' : '#64203A',
          ),
        ) +
        fill('M-60 -900H160L520 500H-420Z', '#FFF4D0', { opacity: 0.24 }) +
        rect(-1300, 330, 2600, 1000, '#5A3A34')
      : isRuin
        ? sky(hour.sky) +
          (isNight(told) ? starlight(120, 100, { time }) : '') +
          hills(230, hour.far, 2) +
          hills(320, hour.land, 1) +
          grass(390, 130, 70, hour.blade, time)
        : rect(-1300, -1300, 2600, 2600, '#2E2A4A') +
          rect(-260, -420, 620, 560, '#5A6AA8') +
          disc(200, -290, 60, '#F8F4DC') +
          shine(200, -290, 300, '#F0F0FF', 0.7) +
          starlight(40, -100, { time, wide: 250 }) +
          line('M-260 -420H360V140H-260ZM50 -420V140M-260 -150H360', '#4A4468', 19) +
          fill('M-260 140L-560 700H440L360 140Z', '#A8B4F0', { opacity: 0.16 }) +
          rect(-1300, 330, 2600, 1000, '#3E3048')) +
    under(100, 424, 330, 0.3) +
    place(
      rect(-110, -30, 200, 40, '#5A2A3A', 10) + rect(-90, 10, 18, 130, '#1E1A2A') + rect(50, 10, 18, 130, '#1E1A2A'),
      { x: -220, y: 290 },
    ) +
    place(player, { x: -230, y: 250, scale: 1.34 }) +
    place(piano, { x: 90, y: 290, scale: 1.06 }) +
    (isStage
      ? ''
      : place(
          rect(-9, -46, 18, 46, '#F8F0DC', 3) +
            place(flame(time), { y: -42, scale: 0.2 }) +
            shine(0, -60, 190, '#FFD08A', 0.8),
          { x: 330, y: 30 },
        )) +
    times(7, i => {
      // The notes go round twice with a seventh between them. As with the guitar, the sine opacity
      // hides the restart.
      const own = (time * 2 + i / 7) % 1;
      return place(
        line('M0 0V-50L30 -60V-12', '#FFFFFF', 7, { opacity: 0.8 * Math.sin(own * 3.14) }) +
          disc(-9, 2, 12, '#FFFFFF', 9, { opacity: 0.8 * Math.sin(own * 3.14) }) +
          disc(21, -10, 12, '#FFFFFF', 9, { opacity: 0.8 * Math.sin(own * 3.14) }),
        {
          x: 100 + 300 * own + 40 * Math.sin(own * 7 + i),
          y: 10 - 400 * own,
          turn: 14 * Math.sin(own * 6),
          scale: 0.8,
        },
      );
    }) +
    (/\brain/.test(told)
      ? many(150, 4, ({ between, next }) =>
          line('M0 0l-8 44', '#CFE0F4', 4, {
            opacity: 0.4,
            transform: `translate(${between(-900, 900)} ${-480 + 960 * ((next() + time * 4) % 1)})`,
          }),
        )
      : '');
  // A loop keeps a fixed zoom of 1.04, otherwise the view closes in slowly.
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.16, stage.isLoop ? 0 : time), 0, 10) + edges(0.55);
}

/**
 * Words for people, clothes and family that six of the entries put in front of their own. The
 * volcano leaves them out, as it draws no people.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} me i`;

/**
 * Each entry joins word patterns to a drawing function. The key need not be the function's name:
 * treasuredig uses digs. With satisfies, entries are checked against Tableau while the exact keys
 * stay in the type.
 */
export const skies = {
  balloons: {
    tells: [
      /\b(?:hot[- ]?air )?balloons?\b/,
      /\b(?:hot[- ]?air|ris\w*|fl(?:y|ies|ying)|float\w*|sunrise|over|above|drift\w*|valley|mountains?|cappadocia|basket)\b/,
    ],
    unless:
      /\b(?:birthday|party|red balloon|child lets|clown|house|dog|cat|water balloon|pop\w*|heart|string|holds?|holding|lets go|letting go|bursts?|crash\w*|dragon|pirate\w*|ship)\b/,
    shows: `${FOLK} hot air hot-air balloon rise fly float drift over above valley mountain hill field cappadocia basket sunrise sunset dawn morning sky colourful colorful many hundred mist fog cloud wave burner flame slowly peaceful loop land landscape grandma grandpa`,
    draw: balloons,
  },
  fallingstar: {
    tells: [/\b(?:shooting stars?|falling stars?|meteor shower|comet|perseids?)\b/],
    unless:
      /\b(?:hits?|crash\w*|lands?|catch\w*|explod\w*|dinosaur\w*|dragon|cat|dog|city|asteroid|spaceship|astronaut|car|kiss\w*)\b/,
    shows: `${FOLK} shooting star falling meteor shower comet perseid sky night wish make watch look up sit lie hill field grass tree sea lake beach ocean hold hand together under milky way galaxy alone close eye summer loop fly across point`,
    draw: fallingstar,
  },
  volcano: {
    tells: [
      /\b(?:volcan\w*|lava)\b/,
      /\b(?:erupt\w*|explod\w*|lava|wak\w+|smok\w*|burst\w*|spit\w*|flow\w*|breaks? out)\b/,
    ],
    unless:
      /\b(?:dragons?|girl|boy|man|woman|he|she|surf\w*|jumps?|science|school|lamp|village|people|ring|robot|underwater|cake|baking|helicopter)\b/,
    shows:
      'dinosaur dino run away flee volcano lava erupt eruption explode wake smoke burst spit flow break out mountain island sea ocean ash fire rock night red glow sky down river slope earth tremble shake huge epic jungle forest',
    // Declares figures if a dinosaur is told and an empty record otherwise. The names one, two and
    // three and the look run are used by volcano as plain strings, so a change here has to be made
    // there too.
    players: (told): Readonly<Record<string, Player>> =>
      DINOSAURS.test(told)
        ? Object.fromEntries(
            [
              ['one', 'a green dinosaur'],
              ['two', 'a brown triceratops'],
              ['three', 'a blue brachiosaurus'],
            ].map(([who, one]): [string, Player] => [
              who!,
              { told: one!, size: 0.6, looks: { run: { gait: 'run', count: 8 } } },
            ]),
          )
        : {},
    draw: volcano,
  },
  waterfall: {
    tells: [/\bwaterfalls?\b/],
    unless:
      /\b(?:jump\w*|fall(?:s|ing)? (?:over|down)|boat|canoe|kayak|barrel|dragon|behind|cave|two|kiss\w*|fight\w*|city|upwards?|up|swim\w*|dog|cat|dance\w*|ship|edge|bear|frozen)\b/,
    shows: `${FOLK} waterfall water fall rainbow forest jungle rock cliff pool lake river moss green mist night moon firefly tree stand look watch loop peaceful calm beautiful tall high big light sun elf monk samurai meditate butterfly paradise nature`,
    draw: waterfall,
  },
  guitarist: {
    tells: [/\b(?:guitar\w*|ukulele)\b/, /\b(?:play\w*|strum\w*|sing\w*|solo|concert|campfire|song)\b/],
    unless:
      /\b(?:two|they|band members|smash\w*|burn\w*|fight\w*|dog|cat|robot|skeleton|street|subway|metro|train|kiss\w*|dragon|window|balcony|roof|fish|shark|violin|drums?|sells?)\b/,
    shows: `${FOLK} guitar guitarist ukulele play strum sing song solo concert stage crowd campfire camp fire beach forest wood night star room bed sit close eye electric acoustic rock musician music note old lonely alone loop warm cozy`,
    draw: guitarist,
  },
  pianist: {
    tells: [/\b(?:piano|pianist)\b/, /\b(?:play\w*|pianist|song|music|keys?|concert)\b/],
    unless:
      /\b(?:two|they|cat|dog|robot|falls?|skeleton|ghost|haunted|itself|its own|piano (?:starts?|begins?|plays?)|nobody|close-?up|fingers|train|street|dance\w*|sing\w*|kiss\w*|underwater|explod\w*|mouse)\b/,
    shows: `${FOLK} piano pianist grand play song music key concert stage hall theatre theater abandoned ruin forest field rain beach night moon window candle alone sad lonely old room sit last note dark light spotlight empty last earth dust fall concert world`,
    draw: pianist,
  },
  treasuredig: {
    tells: [
      /\b(?:treasure|chest|gold)\b/,
      /\b(?:dig\w*|dug|finds?|found|buried|discover\w*|shovel|spade)\b/,
      /\b(?:pirates?|beach|island|sand|map|shovel|spade|dig\w*)\b/,
    ],
    unless:
      /\b(?:dragon|cave|dungeon|sea bed|underwater|diver|skeleton|two|dog|cat|sells?|steals?|fight\w*|portal|ship sinks|monster|creeper|ring)\b/,
    shows: `${FOLK} pirate treasure chest gold coin jewel dig find discover bury buried shovel spade beach island sand map x mark palm open shine glow laugh cheer happy sun sea captain old box spot desert finally`,
    draw: digs,
  },
} satisfies Record<string, Tableau>;
