/*
 * Draws a marching band with or without a follower, and a group that catches snowflakes on their
 * tongues. Both set people in a row around the middle, let going or act draw them, and use the
 * head that comes back, to put a hat on or to aim a flake at. marching takes players from by and
 * the follower from to; following calls it with by emptied and its people moved to to, so the band
 * is then all extras.
 */
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, confetti, extra, going, isUpright, onlookers, shown } from '../kit';

/** A band that comes down the street, flakes on tongues, and a wave that was too big. */

const PLAYERS = [
  'a drummer in a red uniform',
  'a trumpeter in a red uniform',
  'a woman in a red uniform',
  'a man in a red uniform',
  'a young man in a red uniform',
];

export function marching(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const clock = clockOf(scene);
  const count = isUpright(scene) ? 3 : 5;
  // Those in by take the first places and extras fill the others by index: with one named on the
  // broad view, PLAYERS[1] to PLAYERS[4] join in. Odd places get the trumpet and even ones the
  // drum, whoever stands there.
  const musicians = Array.from({ length: count }, (_, i) => by[i] ?? extra(PLAYERS[i % PLAYERS.length]!));
  // One beat for the drummers' hands, the plumes and the follower's hands, which keeps them all in
  // step. Taking the larger of 0 and beats, or of 0 and -beats, lets one hand rise while the other
  // rests.
  const beats = Math.sin(clock * 7);
  const room = isUpright(scene) ? 190 : 210;
  const drum = (size: number) =>
    place(
      rect(-70, -60, 140, 100, '#E8485E', 14) +
        rect(-76, -70, 152, 22, '#F4E6D0', 10) +
        rect(-76, 26, 152, 20, '#F4E6D0', 10) +
        times(4, i => line(`M${-60 + i * 36} -48L${-42 + i * 36} 26`, '#F7C23E', 5)),
      { scale: size },
    );
  const row = musicians.map((one, i) => {
    // Five players stand from -420 to 420. With a follower they move to -340 and 500, which leaves
    // 210 between the last of them and the follower at -550.
    const x = (i - (count - 1) / 2) * room + (to.length ? 80 : 0);
    const seen = going(
      one,
      {
        x,
        y: 30,
        hands: one.isPerson
          ? i % 2
            ? [
                [x + 120, -one.tall * 0.84],
                [x + 84, -one.tall * 0.8],
              ]
            : [
                [x + 70, -one.tall * 0.5 - 30 * Math.max(0, beats)],
                [x + 20, -one.tall * 0.5 - 30 * Math.max(0, -beats)],
              ]
          : undefined,
      },
      clock * 250,
      false,
      { face: i % 2 ? 'squeeze' : 'glad', lean: -3 },
    );
    const tune =
      i % 2
        ? place(propOf(thingFor('trumpet')!.thing, 84), { x: x + 126, y: -one.tall * 0.76 })
        : place(drum(0.9), { x: x + 48, y: -one.tall * 0.4 });
    const hat = one.isPerson
      ? place(
          rect(-36, -96, 72, 92, '#A8262E', 8) +
            rect(-44, -12, 88, 14, '#2A1A22', 5) +
            rect(-36, -34, 72, 12, '#F7C23E') +
            fill(`M-6 -96Q-30 ${-160 + 8 * beats} 10 -168Q34 -140 6 -96Z`, '#FFFFFF'),
          { x: seen.head[0] - 8, y: seen.head[1] - 34, scale: 0.94 * one.high },
        )
      : '';
    return seen.drawing + hat + tune;
  });
  // Whoever follows them has what there was in the kitchen.
  const [child] = to;
  const at = -((count - 1) / 2) * room - 130;
  const follower = child
    ? going(
        child,
        {
          x: at,
          y: 60,
          hands: child.isPerson
            ? [
                [at + 70, -child.tall * 0.46 - 40 * Math.max(0, beats)],
                [at + 30, -child.tall * 0.46 - 40 * Math.max(0, -beats)],
              ]
            : undefined,
        },
        clock * 250,
        false,
        { face: 'laugh', lean: -4 },
      ).drawing +
      place(
        fill('M-62 -56H62L54 26Q0 44 -54 26Z', '#9AA4B4') +
          rect(-72, -64, 144, 16, '#C8D0DC', 7) +
          rect(64, -44, 56, 13, '#3A3E50', 6),
        { x: at + 56, y: -child.tall * 0.3, scale: 0.8 },
      )
    : '';
  // The notes are a sixth of a round apart. They're fully faded when own wraps, so the jump back
  // down can't be seen.
  const notes = times(6, i => {
    const own = (clock * 0.46 + i / 6) % 1;
    return place(
      line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
        disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
        disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
      { x: (i - 2.5) * 130 + 30 * Math.sin(own * 9), y: -620 - 170 * own, scale: 1.4 },
    );
  });
  return shown(
    { ...scene, others: [] },
    onlookers(scene, {
      xs: isUpright(scene) ? [-320, -160, 0, 170, 320] : [-560, -400, -240, 240, 400, 560],
      y: -120,
      scale: 0.7,
      how: 'clap',
      part: 1,
    }) +
      row.join('') +
      follower +
      notes +
      confetti(clock, 1, { count: 34 }),
    { left: isUpright(scene) ? -390 : -600, right: isUpright(scene) ? 390 : 600, top: -740, low: 100 },
    { passed: time * seconds * 60 },
  );
}

/** Only whoever goes behind the band was told of by name. */
export const following = (scene: Scene): Shown => marching({ ...scene, by: [], to: scene.by });

/** Heads back, tongues out, and each waits for their own. */
export function flaking(scene: Scene): Shown {
  const { by, to, time } = scene;
  const clock = clockOf(scene);
  const all = [...by, ...to].slice(0, isUpright(scene) ? 3 : 4);
  const room = isUpright(scene) ? 240 : 270;
  // Filled while people is being built, so that map has to run before the flakes for the tongues
  // are worked out.
  const tongues: [number, number][] = [];
  const people = all.map((one, i) => {
    const x = (i - (all.length - 1) / 2) * room + 24 * Math.sin(clock * 1.1 + i * 2);
    const size = Math.min(1.3, 500 / one.tall);
    // They take turns by threes: while clock is below 1 the first and the fourth hop, then the
    // third, then the second, and round again.
    const hop = (i + Math.floor(clock)) % 3 === 0 ? 26 * Math.abs(Math.sin(clock * 5)) : 0;
    const seen = one.act({
      x,
      y: 40 - hop - (i % 2) * 24,
      scale: size,
      flip: i % 2 === 1,
      pose: {
        nod: -20,
        lean: -7,
        arms: [
          [96 + 10 * Math.sin(clock * 2 + i), 120],
          [-96 + 10 * Math.sin(clock * 2 + i), -120],
        ],
        face: 'tongue',
        gaze: 0.3,
      },
    });
    tongues.push([seen.head[0] + (i % 2 ? -14 : 14), seen.head[1] + 50]);
    return seen.drawing;
  });
  // Three lines through the middle, 60 degrees apart, give six arms. The stroke stays at 3 or
  // more, so that small flakes don't get too thin.
  const star = (x: number, y: number, r: number, turn: number) =>
    place(
      times(
        3,
        n =>
          `<g transform="rotate(${n * 60})">${line(`M0 ${-r}V${r}M${-r * 0.3} ${-r * 0.7}L0 ${-r * 0.4}L${r * 0.3} ${-r * 0.7}M${-r * 0.3} ${r * 0.7}L0 ${r * 0.4}L${r * 0.3} ${r * 0.7}`, '#FFFFFF', Math.max(3, r * 0.16))}</g>`,
      ),
      { x, y, turn },
    );
  // A flake falls from -1000 to 150, both outside the view of -720 to 90, so it starts over
  // unseen. Speed and offset come from between, which keeps them from falling in step.
  const flakes = many(26, 6, ({ between }, i) => {
    const own = (clock * between(0.14, 0.24) + between(0, 1)) % 1;
    return star(
      -700 + between(0, 1400) + 60 * Math.sin(own * 8 + i),
      -1000 + own * 1150,
      between(11, 30),
      own * 200 + i * 30,
    );
  });
  // One for each of them comes down just there.
  const own = tongues
    .map(([x, y], i) => {
      // Dividing by 0.9 lets part run on to about 1.11, and past 1 nothing is drawn: the flake has
      // reached the tongue. At time 0.25 the first one has part 0.61 and is still about 241 above
      // it. The sway shrinks with 1 - part, so it ends right on the mark.
      const part = ((time * 2.2 + i * 0.31) % 1) / 0.9;
      return part < 1 ? star(x + 60 * (1 - part) * Math.sin(part * 9 + i), mix(y - 620, y, part), 26, part * 260) : '';
    })
    .join('');
  return shown({ ...scene, others: [] }, flakes + people.join('') + own, {
    left: isUpright(scene) ? -370 : -560,
    right: isUpright(scene) ? 370 : 560,
    top: -720,
    low: 90,
  });
}
