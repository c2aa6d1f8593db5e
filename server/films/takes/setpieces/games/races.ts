/*
 * Shows the finish of a race: up to four racers come in from the left, and the first one breaks
 * the ribbon at the line. Two amounts drive it: `reach` moves the racers, and `won` sets off the
 * snapping, cheering, hopping and confetti. Their stretches of time overlap, so the first is still
 * moving when the ribbon gives.
 */
import { held } from '../../holding';
import { fill, line, mix, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, confetti, going, isUpright, onlookers, passerby, puffs, seenAs, shown } from '../kit';

/** Races, on whatever legs. */

const CHECKS = (x: number, y: number, wide: number, rows: number, size: number) =>
  times(rows, j =>
    times(Math.round(wide / size), i =>
      rect(x + i * size, y + j * size, size + 0.5, size + 0.5, (i + j) % 2 ? '#1C1A26' : '#FFFFFF'),
    ),
  );

/** Over the line, through the ribbon, and everybody shouts: whoever races, on whatever legs. */
export function racing(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  // Whoever stands in both `by` and `to` runs once. There must be at least one racer, since the
  // largest of an empty list is minus infinity, and the ribbon's height hangs on it.
  const racers = [...by, ...to.filter(one => !by.includes(one))].slice(0, 4);
  const small = racers.every(one => one.tall < 200);
  // By name, all of them have to be slow: a snail against a hare runs at full speed unless the
  // text says slow.
  const isSlow = racers.every(one => /snail|turtle|tortoise|sloth|slug|worm/.test(one.name)) || /\bslow/.test(told);
  const high = Math.max(...racers.map(one => one.tall * seenAs(one, small ? 215 : 330)));
  const line0 = 0;
  const isOver =
    /\b(?:wins?|won|winning|first|finish\w*|line|ribbon|tape|beats?|cross(?:es)?)\b/.test(told) || racers.length > 1;
  // A lone racer with no word of finishing gets 0.8 of the way, and with `won` at 0 the ribbon
  // stays whole.
  const reach = isOver ? (isSlow ? from(0.04, 0.74) : from(0.02, 0.6)) : from(0, 1) * 0.8;
  const won = isOver ? from(isSlow ? 0.66 : 0.5, isSlow ? 0.74 : 0.6) : 0;
  const run = (one: Player, i: number) => {
    const size = seenAs(one, small ? 215 : 330);
    const behind = i * (isUpright(scene) ? 150 : 200);
    // The gaps widen on the way: with 200 for `behind`, the second goes from -430 to -70, while
    // the first goes from -330 to 130.
    const x = mix(-330 - behind * 0.5, line0 + 130 - behind, reach);
    const y = 70 - i * 42;
    const isWinner = i === 0;
    if (one.isPerson && isWinner && won > 0.2) {
      const arms = postures.up(clock, won);
      return time < 0.66
        ? going(one, { x, y, scale: size }, clock * 500, true, { ...arms, lean: -5 }).drawing
        : one.draw({
            x,
            y: y - 40 * Math.abs(Math.sin(clock * 4)),
            scale: size,
            holds: what && !what.isPerson ? [undefined, held(what)] : undefined,
            pose: arms,
          });
    }
    // In the second half of `won`, people who came later stop and rest; animals keep going.
    const tired = !isWinner && won > 0.5 && one.isPerson;
    if (tired) return one.draw({ x, y, scale: size, pose: postures.rest(clock, won) });
    const swing = isSlow ? 1 + 0.035 * Math.sin(clock * 4 + i) : 1;
    const jump = isWinner && won > 0.2 && !one.isPerson ? 36 * Math.abs(Math.sin(clock * 5)) : 0;
    return going(
      one,
      { x, y: y - jump, scale: size * swing },
      isSlow ? clock * 60 + i * 20 : clock * 520 + i * 130,
      !isSlow,
      {
        face: isWinner ? 'shout' : 'squeeze',
        gaze: 0.9,
      },
    ).drawing;
  };
  // Ribbon and `post` change together: before, it is stretched tight between arch and post; after,
  // it flutters from the arch and the post is gone.
  const snapped = won > 0.05;
  const ribbonAt = -high * 0.42;
  const arch =
    line(`M${line0 - 40} -30V-690`, '#D8DEE8', 24) +
    rect(line0 - 270, -800, 470, 124, '#E23B46', 14) +
    place(CHECKS(0, 0, 440, 2, 44), { x: line0 - 255, y: -782 });
  const post = line(`M${line0 + 40} 120V${ribbonAt + 10}`, '#FFFFFF', 16);
  const onGround = fill(`M${line0 - 62} -30h50l90 150h-50Z`, '#FFFFFF');
  const ribbon = snapped
    ? line(
        `M${line0 - 40} ${ribbonAt - 30}q90 ${40 + 26 * Math.sin(clock * 9)} 180 ${-10 + 30 * Math.sin(clock * 7)}`,
        '#FF4A5E',
        15,
      )
    : line(`M${line0 - 40} ${ribbonAt - 30}L${line0 + 40} ${ribbonAt + 20}`, '#FF4A5E', 15);
  const fence =
    rect(-1400, -190, 2800, 130, '#2E6BD0') +
    times(14, i => place(rect(-56, -34, 112, 44, i % 2 ? '#FFD34A' : '#FFFFFF', 8), { x: -1300 + i * 200, y: -112 })) +
    rect(-1400, -198, 2800, 14, '#F4F6FA');
  const flags = times(5, i => {
    const x = -460 + i * 230;
    const wave = 12 * Math.sin(clock * 8 + i);
    return place(
      line('M0 0V-120', '#F4F6FA', 7) +
        fill(
          `M0 -120Q40 ${-134 + wave} 84 -116V-62Q40 ${-82 + wave} 0 -66Z`,
          ['#FFD34A', '#F0506A', '#4AB8F0'][i % 3]!,
        ),
      {
        x,
        y: -430 - 20 * Math.abs(Math.sin(clock * 4 + i)),
        turn: 14 * Math.sin(clock * 4 + i),
      },
    );
  });
  const how = won > 0.1 || /\b(?:wild|cheer\w*|crazy|clap\w*|shout\w*|scream\w*)\b/.test(told) ? 'cheer' : 'clap';
  // Layers from back to front: the fence covers the lower part of the crowd, and the racers are
  // reversed so that the first is drawn last, over the others.
  const drawing =
    onlookers(scene, {
      xs: [-500, -370, -240, -110, 20, 330, 460],
      y: -96,
      scale: 0.86,
      to: line0,
      how,
      part: 1,
      who: passerby,
    }) +
    flags +
    fence +
    arch +
    onGround +
    ribbon +
    racers.map(run).reverse().join('') +
    (isSlow ? '' : puffs(clock, -240, 60, 1 - won)) +
    (snapped ? '' : post) +
    confetti(clock, won);
  return shown(scene, drawing, {
    left: isUpright(scene) ? -370 : -540,
    right: isUpright(scene) ? 370 : 540,
    top: -800,
    low: 130,
  });
}
