/*
 * Stages a race on side-by-side lanes towards a chequered line, with crowd, arch and an optional
 * referee. The order of `racers` decides the result: index 0 wins, and lane, size, speed and
 * finish all follow from the index. Words in the told text switch on variants, namely a photo
 * finish, a rocket or a stop for salad, and these reshape the same timeline. `run` draws one racer
 * with whatever belongs to it.
 */
import { stepOf } from '../../deeds/animals/bodies';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, confetti, isUpright, onlookers, puffs, shown } from '../kit';

/**
 * Anchored at both ends, so the whole noun or name has to match: "snail" counts as slow, "sea
 * snail" does not.
 */
const SLOW = /^(?:snail|turtle|tortoise|sloth|slug|worm|caterpillar|ladybird)$/;
const isSlow = (one: Player) => SLOW.test(one.noun) || SLOW.test(one.name);

/**
 * Cells are rounded to whole numbers, so the board may differ a little from the size asked for:
 * 130 by 90 at 30 gives 4 by 3 cells, 120 wide. The extra 0.5 makes neighbours overlap and hides
 * seams.
 */
const checks = (wide: number, high: number, size: number) =>
  times(Math.round(high / size), j =>
    times(Math.round(wide / size), i =>
      rect(i * size, j * size, size + 0.5, size + 0.5, (i + j) % 2 ? '#1C1A26' : '#FFFFFF'),
    ),
  );

/**
 * Captures the one word before the verb: "the owl is the referee" gives "owl".
 */
const JUDGE = /\b(\w+) (?:is|as|was) (?:the |a )?(?:referee|umpire|judge)\b/i;
/** Whoever creeps along as fast as they can is long, and short, and long. */
const stretched = (drawing: string, x: number, y: number, long: number) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${long.toFixed(3)} ${(2 - long).toFixed(3)})">${drawing}</g>`;

/** Side by side to the line, as large as they take themselves. Whoever is quick has slept too long. */
export function derby(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = beat.told ?? '';
  const [, judging = ''] = JUDGE.exec(told) ?? [];
  // A judge named in the text must be a non-person with that noun; if there is none, there is no
  // judge. With nobody named, the first person in `to` takes the job.
  const judge = judging
    ? [...by, ...to].find(one => !one.isPerson && one.noun === judging)
    : to.find(one => one.isPerson);
  // Once there is a judge, other people are kept off the track as well.
  const field = [...by, ...to].filter(one => one !== judge && !(judge && one.isPerson));
  const all = field.slice(0, 3);
  // True only for slow and quick together. It is what puts the quick ones to sleep.
  const isMixed = all.some(isSlow) && !all.every(isSlow);
  // The slow one wins: that is what they are told of for.
  const racers = (all.length > 1 ? all : [all[0]!, all[0]!]).toSorted((a, b) => Number(isSlow(b)) - Number(isSlow(a)));
  const isPhoto = /\b(?:photo|close|neck and neck|tie|draw)\b/i.test(told);
  const isRocket = /\brockets?\b|\bjet ?pack\b|\bturbo\b/i.test(told);
  const goal = isTall ? 210 : 300;
  const start = isTall ? -300 : -480;
  // Indexed like `racers`, which holds two or three, so the winner gets the lowest and nearest
  // lane.
  const lanes = racers.length > 2 ? [190, 66, -58] : [170, -20];
  const won = from(0.6, 0.66);
  const clicks = isPhoto ? from(0.7, 0.74) : 0;
  // What is on a photograph doesn't move any more.
  const now = isPhoto ? Math.min(clock, 0.7 * scene.seconds) : clock;
  const wide = isTall ? 320 : 380;
  const isHungry = /\b(?:eat\w*|salad|lettuce|snack\w*)\b/i.test(told);
  const ignites = isRocket ? from(0.34, 0.42) : 0;
  const run = (one: Player, i: number) => {
    const size = Math.min((wide * (i ? 0.88 : 1)) / one.wide, 330 / one.tall);
    // `x` is the middle of a racer, so half its width is needed to bring its front edge to the
    // line.
    const half = (one.wide * size) / 2;
    const y = lanes[i]!;
    const isWinner = i === 0;
    const sleeps = isMixed && !isSlow(one);
    // A sleeper starts 150 ahead and returns early, skipping the race below. It wakes from 0.7 on,
    // when the race was decided by 0.66.
    if (sleeps) {
      const wakes = from(0.7, 0.78);
      const x = mix(start + 150, start + 260, from(0.8, 1));
      const zs = times(3, k => {
        const own = (clock * 0.5 + k / 3) % 1;
        return `<text x="${(x + half * 0.7 + 60 * own).toFixed(0)}" y="${(y - 150 - 130 * own).toFixed(0)}" font-family="sans-serif" font-weight="bold" font-size="${(40 + 40 * own).toFixed(0)}" fill="#FFFFFF" opacity="${((1 - wakes) * Math.sin(own * Math.PI)).toFixed(2)}">Z</text>`;
      });
      return wakes > 0.4
        ? one.draw({ ...stepOf(one, clock * 600, true), x, y, scale: size }) +
            line(
              `M${x + half * 0.5} ${y - one.tall * size - 40}v-60M${x + half * 0.5 + 50} ${y - one.tall * size - 30}l30 -50`,
              '#FFD34A',
              13,
            )
        : one.draw({ x, y, scale: size, as: { gait: 'sleep' } as never }) + zs;
    }
    const flies = isRocket && isWinner;
    // In a photo finish the winner's front stops 16 past the line, exactly where `frame` draws its
    // red stroke, and the others 8 short of it. Otherwise the rest end 130 further back per place.
    const ahead = isPhoto ? (isWinner ? 16 : -8) : isWinner ? 0 : -130 * i;
    const till = goal - half + ahead;
    // The rocket rider creeps 60 until 0.34, then shoots off to 120 beyond the goal, while the
    // others cover half their way. A hungry loser stops at its salad. An ordinary winner rolls 70
    // past the line.
    const x = flies
      ? mix(start, start + 60, from(0, 0.34)) + (goal + 60 - start) * from(0.4, 0.62)
      : mix(
          start - 30 * i,
          isHungry && !isWinner ? start + 140 + 60 * i : till,
          from(0.02, isRocket ? 1 : 0.66) * (isRocket ? 0.5 : 1),
        ) + (isPhoto || !isWinner ? 0 : 70 * won);
    const up = isWinner && won > 0.4 && !isPhoto ? 30 * Math.abs(Math.sin(clock * 5)) : 0;
    const long = isSlow(one) ? 1 + 0.07 * Math.sin(now * 5 + i * 1.7) : 1;
    // Drawn at the origin and moved afterwards, so stretching keeps the feet on the lane. At 1.07
    // long it is 0.93 high, which gives the creeping look. `now` stops the motion for a
    // photograph.
    const body = stretched(
      one.draw({ ...(isSlow(one) ? {} : stepOf(one, now * 560 + i * 90, true)), scale: size }),
      x,
      y - up,
      long,
    );
    const load = flies
      ? place(propOf({ name: 'rocket' }, 230), { x: x - 130, y: y - one.tall * size - 4, turn: 90 }) +
        (ignites > 0
          ? place(
              fill('M0 -44Q-130 -70 -250 0Q-130 70 0 44Z', '#FF8A2E') +
                fill('M0 -26Q-70 -40 -150 0Q-70 40 0 26Z', '#FFE27A'),
              { x: x - 120, y: y - one.tall * size - 8, scale: ignites * (0.8 + 0.25 * Math.sin(clock * 40)) },
            ) + puffs(clock, x - 280, y - 60, ignites, { far: 340, size: 66, count: 9 })
          : '')
      : '';
    const sweat =
      isSlow(one) && won < 0.5
        ? times(2, k =>
            disc(
              x + half * 0.7 - 50 * ((now + k * 0.5) % 1),
              y - one.tall * size - 30 * ((now + k * 0.5) % 1),
              9,
              '#BFE6FA',
              13,
            ),
          )
        : '';
    // Five leaves fan from -56 to 56 degrees just ahead of where the eater stops, and shrink to
    // 0.4 of their size between 0.4 and 0.9.
    const meal =
      isHungry && !isWinner
        ? times(5, k => {
            const left = 1 - from(0.4, 0.9) * 0.6;
            return place(fill('M0 0Q-60 -50 -30 -110Q0 -150 34 -110Q60 -50 0 0Z', k % 2 ? '#7CC84E' : '#A4DE72'), {
              x: start + 190 + 60 * i + half,
              y: y + 8,
              turn: -56 + k * 28,
              scale: left,
            });
          })
        : '';
    return load + meal + body + sweat;
  };
  const track =
    rect(-1600, -110, 3200, 900, '#D8905A') +
    [-110, ...lanes.map(y => y + 34)].map(y => rect(-1600, y, 3200, 11, '#FFF4E4')).join('') +
    fill(`M${goal - 26} -110H${goal + 50}L${goal + 96} 300H${goal + 6}Z`, '#FFFFFF') +
    place(checks(76, 396, 38), { x: goal - 10, y: -104 });
  const arch =
    rect(goal - 20, -640, 26, 540, '#F2F4FA', 6) +
    place(rect(-8, -8, 396, 130, '#E23B46', 12) + place(checks(380, 114, 38), {}), { x: goal - 196, y: -740 });
  const fence =
    rect(-1600, -236, 3200, 130, '#2E6BD0') +
    times(18, i => rect(-1560 + i * 180, -206, 120, 70, ['#FFD34A', '#FFFFFF', '#F0506A'][i % 3]!, 8));
  const box = isTall
    ? { left: -370, right: 370, top: -770, low: 260 }
    : { left: -640, right: 640, top: -760, low: 260 };
  // Full white is reached at 0.7, just as `clicks` begins, so the change to the framed picture
  // happens under the flash.
  const flash = isPhoto ? from(0.68, 0.7) * (1 - from(0.71, 0.8)) : 0;
  // The one picture that counts: who was first, by a feeler.
  const frame =
    clicks > 0.5
      ? line(`M${goal + 16} -160V236`, '#FF2E3E', 8) +
        rect(-2000, -2000, 4000, isTall ? 1105 : 1280, '#FFFFFF') +
        rect(-2000, 200, 4000, 900, '#FFFFFF') +
        rect(-2000, -2000, isTall ? 1595 : 1150, 4000, '#FFFFFF') +
        rect(isTall ? 405 : 850, -2000, 2000, 4000, '#FFFFFF') +
        `<text x="0" y="248" text-anchor="middle" font-family="monospace" font-weight="bold" font-size="44" fill="#2A2A3A">0:59:59.99</text>`
      : '';
  // The flag swings harder after the win, the factor going from 0.3 to 1.3.
  const referee = judge
    ? judge.draw({
        x: goal + (isTall ? 160 : 300),
        y: -40,
        scale: Math.min(330 / judge.tall, 260 / judge.wide),
        flip: true,
      }) +
      place(line('M0 0V-230', '#F4F4F4', 11) + place(checks(130, 90, 30), { y: -230 }), {
        x: goal + (isTall ? 100 : 230),
        y: -120,
        turn: 26 * Math.sin(clock * 7) * (0.3 + won),
      })
    : '';
  // Racers are painted in reverse so that the winner, in the nearest lane, lies over the rest.
  // Frame and flash come last because they must cover everything.
  return shown(
    scene,
    onlookers(scene, {
      xs: [-560, -430, -300, -170, -40, 90, 290, 410, 540],
      y: -150,
      scale: 0.84,
      to: goal,
      how: 'cheer',
      part: 1,
    }) +
      fence +
      track +
      arch +
      referee +
      racers.map(run).toReversed().join('') +
      confetti(clock, isPhoto ? 0 : won, { wide: 520, high: 820 }) +
      frame +
      (flash > 0 ? rect(-2000, -2000, 4000, 4000, '#FFFFFF', 0, { opacity: flash }) : ''),
    box,
    { hasGround: true },
  );
}
