/*
 * Draws two dragon scenes: one shrinks back from a small visitor, the other lands on a roof and
 * makes the building feel it. In the first, a few overlapping phases move the head, and the head's
 * place then decides where the sweat flies and where a winged visitor sits down. In the second,
 * the measures of the building come first, and the moment of impact near 0.3 sets off the sagging
 * roof, the tiles, the dust, the shaking view and the people running. Both join their pieces from
 * back to front and hand them to a framing helper.
 */
import { beam } from '../../../../../art/lib/svg';
import { isWinged } from '../../deeds/animals/bodies';
import { disc, fill, many, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { framedAs, frameOf, signed } from '../adventure/frame';
import { clockOf, going, isUpright, passerby, seenAs, shown } from '../kit';
import { heaven, skyFor } from '../sky/heaven';
import { dragonAt } from './dragon';

/** Dragons where one doesn't expect them, and what they don't expect. */

/** It comes nearer, and the dragon would like to be somewhere else. */
export function timid(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // There has to be somebody in to; nothing stands in for a missing visitor.
  const small = to[0]!;
  const flies = isWinged(small);
  // It notices, recoils, then ducks. Each phase is over before the next begins, so the nested
  // mixes below can start from where the last one ended.
  const [sees, backs, ducks] = [from(0.14, 0.22), from(0.24, 0.42), from(0.6, 0.72)];
  // Taking the larger of the two keeps the trembling going from the recoil into the hiding,
  // without a pause between them.
  const shake = 9 * Math.sin(clock * 43) * Math.max(backs, ducks);
  const x = isUp ? 330 : 350;
  // Up and away from it, as far as a neck goes; and in the end down behind its own paws.
  const head: Point = [
    mix(mix(-240, 30, backs), -60, ducks) + shake,
    mix(mix(-300, -520, backs), -70, ducks) + shake * 0.4,
  ];
  // Past the middle of the ducking the lid value swings slowly between -0.05 and 0.55, so it keeps
  // peeping.
  const eyes = ducks > 0.5 ? 0.25 + 0.3 * Math.sin(clock * 3) : 0;
  const body = place(
    dragonAt(
      by[0]!,
      clock * 2,
      head,
      { lid: eyes, jaw: 0.85 * backs * (1 - ducks) + 0.12 * sees, gaze: -1 },
      mix(-14 * backs, 12, ducks),
    ),
    { x, y: 40 },
  );
  // The head is measured from the dragon's own origin. Adding x and 40, where the body is placed,
  // brings it into the scene, and the rest leads on to the nose. Change the placing of the body
  // and this has to change with it.
  const nose: Point = [x + head[0] - 330, 40 + head[1] - 20];
  const comes = from(0, 0.2);
  const near = from(0.3, 0.58);
  // Fliers sit down from 0.74, after the ducking has ended at 0.72, so they aim at a head that
  // only trembles. For walkers this stays 0 and they keep to the ground.
  const settles = flies ? from(0.74, 0.84) : 0;
  // First up to -330, then closer still. A flier also climbs by 100 and hovers, and the hovering
  // dies away as it settles, or it would bounce on the nose.
  const [sx, sy] = [
    mix(mix(isUp ? -560 : -860, -330, comes), isUp ? -190 : -260, near),
    flies ? mix(-330, -430, near) + 34 * Math.sin(clock * 3.4) * (1 - settles) : 60,
  ];
  const goal: Point = [nose[0] + 150, nose[1] - 96];
  const size = seenAs(small, flies ? 130 : 190, flies ? 170 : 260);
  // As settles goes to 1, the place becomes the goal by the nose, trembling included. Wings go at
  // 2.6 beats a second and drop to 0.7 when it has nearly landed; a walker walks until near is
  // complete and then sits.
  const drawn = small.draw({
    x: mix(sx, goal[0], settles),
    y: mix(sy, goal[1], settles),
    scale: size,
    isAloft: flies,
    turn: flies ? 12 * Math.sin(clock * 3) * (1 - settles) : 0,
    as: flies
      ? { gait: 'run', phase: (clock * (settles > 0.9 ? 0.7 : 2.6)) % 1 }
      : near < 1
        ? { gait: 'walk', phase: (clock * 1.4) % 1 }
        : { gait: 'sit' },
  });
  // Six drops a sixth of a round apart, so there is one at every stage. Each hops up in an arc and
  // outwards from the middle: the last one, at 2.5 times 60, drifts 150 to the right while it
  // fades.
  const sweat = times(6, i => {
    const own = (clock * 1.2 + i / 6) % 1;
    const [dx, dy] = [x + head[0] - 60 + i * 26, 40 + head[1] - 130];
    return backs > 0.3
      ? place(fill('M0 -18Q14 4 0 14Q-14 4 0 -18Z', '#BFE6FF', { opacity: 1 - own }), {
          x: dx + (i - 2.5) * 60 * own,
          y: dy - 70 * Math.sin(Math.PI * own),
        })
      : '';
  });
  return shown(
    scene,
    body + sweat + drawn,
    isUp ? { left: -430, right: 390, top: -820, low: 130 } : { left: -720, right: 700, top: -720, low: 110 },
  );
}

/** What stands over a door like that. */
const SIGNED =
  /\b(?:school|kindergarten|hospital|library|office|supermarket|bank|hotel|museum|university|town hall)\b/i;
/** On the roof with all it weighs; whoever was in there isn't any longer. */
export function perching(scene: Scene): Shown {
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { tone } = skyFor(scene);
  // Downwards is positive. In a wide frame with high at 500, the ground is at 280 and the roof at
  // -150; nearly everything below is measured from these two.
  const ground = high * (isTall ? 0.5 : 0.56);
  // The first such word becomes the sign, in capitals; without one there is no sign. The pattern
  // has no global flag, so exec starts from the beginning of the text at each frame.
  const name = SIGNED.exec(told)?.[0].toUpperCase();
  const isChurch = /\b(?:church|cathedral|chapel)\b/i.test(told);
  const isCastle = /\b(?:castle|palace|fortress)\b/i.test(told);
  const half = wide * (isTall ? 0.8 : 0.56);
  const roof = ground - high * (isTall ? 0.62 : 0.86);
  // The blow starts at 0.28, just before the landing is complete at 0.3, so the roof gives way as
  // the weight arrives.
  const [lands, hits] = [from(0.02, 0.3), from(0.28, 0.33)];
  // How far the roof is pushed down: 22 at the blow, back up by 0.46, with a tremble of 3 that
  // lasts until 0.6. Dragon, roof and sign all add the same value, which keeps them together.
  const press = 22 * hits * (1 - from(0.33, 0.46)) + 3 * Math.sin(now * 30) * hits * (1 - from(0.4, 0.6));
  const runs = /\b(?:run\w*|flee\w*|escap\w*|panic\w*|scream\w*|leav\w*|out)\b/i.test(told);
  const one = by[0]!;
  const size = Math.min((half * 2.05) / one.wide, (high * (isTall ? 0.6 : 0.66)) / one.tall);
  // Once it sits, it still flaps for the first 0.6 of every two seconds, for balance.
  const beats = lands < 1 || (now * 0.5) % 1 < 0.3;
  // The power makes the height lag behind the way across: at half of lands it has come down by
  // only a third, so it sweeps in and then drops.
  const dragon = one.draw({
    x: mix(wide * 1.5, 0, lands),
    y: mix(-high * 1.1, roof + 14, lands ** 1.6) + press,
    scale: size,
    flip: true,
    isAloft: true,
    turn: mix(-14, 0, lands) + (lands >= 1 ? 1.4 * Math.sin(now * 2) : 0),
    as: beats ? { gait: 'run', phase: (now * 1.5) % 1 } : { gait: 'stand' },
  });
  const rows = isTall ? 2 : 2;
  // Five columns, counted from -2 to 2. With i at 7, cx is 0 and cy is 1: the lower middle one is
  // left out, as the door goes there.
  const windows = times(rows * 5, i => {
    const [cx, cy] = [(i % 5) - 2, Math.floor(i / 5)];
    if (cx === 0 && cy === rows - 1) return '';
    const [w, h] = [half * 0.26, (ground - roof) * 0.2];
    const x = cx * half * 0.38;
    const y = roof + (ground - roof) * (0.3 + cy * 0.33);
    return (
      rect(x - w / 2 - 7, y - 7, w + 14, h + 14, tone('#F4EEE0'), 5) +
      rect(x - w / 2, y, w, h, tone('#7AB4D8'), 3) +
      rect(x - 4, y, 8, h, tone('#F4EEE0')) +
      rect(x - w / 2, y + h * 0.46, w, 7, tone('#F4EEE0'))
    );
  });
  const door = half * 0.17;
  // A church has its steeple, and a castle its towers.
  const beside = isChurch
    ? rect(half * 0.56, roof - high * 0.3, half * 0.44, ground - roof + high * 0.3, tone('#C67A52')) +
      fill(
        `M${half * 0.5} ${roof - high * 0.29}L${half * 0.78} ${roof - high * 0.56}L${half * 1.06} ${roof - high * 0.29}Z`,
        tone('#8E3A4A'),
      ) +
      rect(half * 0.78 - 6, roof - high * 0.63, 12, 76, '#F2C04A') +
      rect(half * 0.78 - 24, roof - high * 0.61, 48, 12, '#F2C04A') +
      disc(half * 0.78, roof - high * 0.18, 46, '#F8F2DE') +
      rect(half * 0.78 - 4, roof - high * 0.18 - 34, 8, 38, '#3A2A40') +
      rect(half * 0.78, roof - high * 0.18 - 4, 26, 8, '#3A2A40')
    : isCastle
      ? [-1, 1]
          .map(
            side =>
              rect(side * half - 80, roof - high * 0.16, 160, ground - roof + high * 0.16, tone('#C67A52')) +
              fill(
                `M${side * half - 104} ${roof - high * 0.155}L${side * half} ${roof - high * 0.36}L${side * half + 104} ${roof - high * 0.155}Z`,
                tone('#8E3A4A'),
              ),
          )
          .join('')
      : '';
  // Steeple or towers come first so that the wall covers their inner edges. The bricks look
  // scattered but depend on i alone, so they stay put from frame to frame. Their spacing needs
  // more than 110 between roof and ground.
  const house =
    beside +
    rect(-half, roof + press, half * 2, ground - roof, tone('#D88A5E')) +
    times(14, i =>
      rect(
        -half + 20 + ((i * 173) % (half * 1.9)),
        roof + 90 + ((i * 97) % (ground - roof - 110)),
        64,
        20,
        tone('#C2724A'),
        3,
      ),
    ) +
    fill(
      `M${-half - 50} ${roof + 40 + press}L${-half + 50} ${roof - 40 + press}H${half - 50}L${half + 50} ${roof + 40 + press}Z`,
      tone('#8E3A4A'),
    ) +
    windows +
    rect(-door - 12, ground - (ground - roof) * 0.36, door * 2 + 24, (ground - roof) * 0.36, tone('#F4EEE0'), 8) +
    rect(-door, ground - (ground - roof) * 0.34, door * 2, (ground - roof) * 0.34, '#2A1E34', 5) +
    (name
      ? rect(-half * 0.46, roof + 62 + press, half * 0.92, 82, tone('#F8F2DE'), 10) +
        signed(name, 0, roof + 103 + press, 46, '#7A2E3E')
      : '');
  // No tiles until the blow. Each is thrown up by a sine and pulled down by a square: at own 0.5
  // that is about 126 up and a quarter of the drop down.
  const tiles = many(hits > 0 ? 22 : 0, 6, ({ between }, i) => {
    const own = Math.min(1, from(0.29, 0.62) * between(0.9, 1.5));
    return own < 1
      ? place(rect(-16, -11, 32, 22, tone(i % 2 ? '#8E3A4A' : '#B8505A'), 4), {
          x: between(-1, 1) * half * (1 + 0.3 * own),
          y: roof - 150 * Math.sin(own * 2) + (ground - roof + 60) * own ** 2,
          turn: own * 400,
        })
      : '';
  });
  const dust = many(hits > 0 ? 16 : 0, 3, ({ between }) => {
    const own = from(0.29, 0.66);
    return disc(
      between(-1, 1) * half * (1 + 0.5 * own),
      roof + between(-30, 30) - 70 * own,
      between(40, 90) * (0.4 + own),
      '#F2E6D4',
      undefined,
      { opacity: 0.6 * (1 - own) },
    );
  });
  const crowd = runs
    ? times(7, i => {
        // They start 0.05 apart, the first at 0.32 while the blow is ending. From the fourth on,
        // the run would end after 1, so those are still on their way when the scene is over.
        const own = from(0.32 + i * 0.05, 0.86 + i * 0.07);
        if (own <= 0) return '';
        const side = i % 2 ? 1 : -1;
        // Whoever is named runs first, and passers-by make up the seven.
        const who = to[i] ?? passerby(i + 3);
        // Towards us, and to both sides: they become larger.
        const near = mix(0.3, isTall ? 1.05 : 0.86, own);
        // The steps follow own and not the clock, so legs and distance agree. Higher numbers run
        // further out to the side, and the three different depths keep the feet off one line.
        return going(
          who,
          {
            x: side * mix(10, wide * (0.25 + 0.13 * i), own ** 1.3),
            y: mix(ground + 6, high * (isTall ? 0.9 : 0.98) - (i % 3) * 40, own),
            scale: near * Math.min(1, 520 / who.tall),
            flip: side < 0,
          },
          own * 1500,
          true,
          {
            arms: [
              [130, 160 + 20 * Math.sin(now * 12 + i)],
              [-130, -160 + 20 * Math.sin(now * 11 + i)],
            ],
            face: i % 2 ? 'scream' : 'shocked',
          },
        ).drawing;
      })
    : '';
  // The dragon is drawn after the house to sit on it, and the crowd last since they run towards
  // us. The view shakes most at the blow and is still by 0.5.
  return framedAs(
    frame,
    heaven(scene, ground) +
      times(9, i => disc(-wide * 1.2 + i * wide * 0.3, ground - 10, 130, tone(i % 2 ? '#4E9A5A' : '#3E8450'), 110)) +
      rect(
        -wide * 1.3,
        ground - 4,
        wide * 2.6,
        high * 2,
        beam([tone('#8EC46E'), tone('#5E9A54')], 0, ground, 0, high),
      ) +
      fill(`M${-door} ${ground}H${door}L${half * 0.9} ${high * 1.3}H${-half * 0.9}Z`, tone('#E6D2A8')) +
      house +
      dragon +
      tiles +
      dust +
      crowd,
    { push: 0.07, at: [0, roof], shake: hits > 0 && from(0.34, 0.5) < 1 ? 10 * (1 - from(0.3, 0.5)) : 0 },
  );
}
