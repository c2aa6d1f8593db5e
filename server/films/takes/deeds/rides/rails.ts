/*
 * Draws a train or tram arriving, leaving or running past, with up to three people beside the
 * track. Arriving and leaving move the engine over a still track; otherwise the engine stays put
 * and the track runs by. Carriages are placed relative to the engine and move with it, whereas
 * smoke, sparks and the night light get its position separately, so a change to `at` has to reach
 * them too.
 */
import { framed } from '../../framing';
import { disc, many, mix, place, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { rails, smoke } from '../../ways';

/** Its carriages follow it; a tram has none. */
const carriages = (engine: Player) =>
  engine.name === 'train'
    ? times(5, i =>
        place(propOf({ name: 'carriages', colour: engine.thing?.colour }, engine.tall * 0.74), {
          x: -engine.wide * (0.98 + i * 0.94),
        }),
      )
    : '';

/** By night one sees what comes out of the chimney with the smoke. */
const sparks = (x: number, y: number, now: number) =>
  many(40, 7, ({ between }) => {
    // The remainder restarts each spark after its run, and differing speeds and offsets keep them
    // from rising together.
    const own = (now * between(0.7, 1.2) + between(0, 1)) % 1;
    return disc(
      x - own * between(200, 760),
      y - 260 * Math.sin(own * between(1.4, 2.6)) - between(0, 40),
      between(4, 10) * (1.2 - own),
      own < 0.4 ? '#FFE27A' : '#FF9A3A',
      undefined,
      { opacity: 1 - own * 0.8 },
    );
  });

/** A train that comes, goes or passes, and whoever stands on the platform. */
export function railing(scene: Scene): Shown {
  const { by, beat, time, seconds, from, others, to, isNight } = scene;
  const [engine] = by as [Player, ...Player[]];
  const now = time * seconds;
  const [comes, goes] = [beat.deed === 'arrive' || beat.deed === 'approach', beat.deed === 'leave'];
  const people = [...to, ...others].filter(one => one.isPerson && !one.part.isHidden).slice(0, 3);
  const wide = engine.wide;
  // Arrival ends at 0.2 of the width, where departure begins, so the two scenes join up. Departure
  // waits until 0.12 and then accelerates; at the end the power gives about 0.78, so it gets some
  // 2.7 widths along.
  const at = comes
    ? mix(-wide * 2.6, wide * 0.2, from(-0.15, 0.85))
    : goes
      ? mix(wide * 0.2, wide * 3.4, Math.max(0, time - 0.12) ** 1.9)
      : wide * 0.1;
  const passed = comes || goes ? 0 : now * 1300;
  // This can be negative while the train is still left of the middle. The double remainder further
  // down brings it back into 0 to 1: at -570 it is -1.5, which becomes 0.5.
  const phase = (comes || goes ? at : passed) / 380;
  const [front, low] = [at + wide * 0.48, -engine.tall * 0.42];
  // Those on the platform face an arriving train, wave after a leaving one, and stand in the wind
  // of one that passes.
  const seen = people
    .map((one, i) =>
      one.draw({
        x: -wide * 0.3 + i * 210,
        y: 96,
        pose: comes
          ? { gaze: -0.6, isBehind: false }
          : goes
            ? {
                isBehind: true,
                arms: [
                  [12, 5],
                  [-150 + 16 * Math.sin(now * 7), -165 + 22 * Math.sin(now * 7)],
                ],
              }
            : { isBehind: true, wind: 0.6, wave: now },
      }),
    )
    .join('');
  // Smoke trails further back when the train runs past, since the engine itself does not move
  // then.
  return {
    drawing:
      rails(passed) +
      place(
        engine.draw({
          isAloft: true,
          as: { phase: ((phase % 1) + 1) % 1, ...(isNight && { lamps: 'all' as const }) },
        }) + carriages(engine),
        { x: at, y: -8 },
      ) +
      (engine.name === 'train'
        ? smoke(at + wide * 0.24, -engine.tall - 20, time * seconds * 0.5, {
            size: 74,
            drift: comes || goes ? -120 : -420,
            rise: 260,
            count: 9,
          })
        : '') +
      (engine.name === 'train' && isNight ? sparks(at + wide * 0.3, -engine.tall - 10, now) : '') +
      seen,
    glow: isNight ? shine(front, low, engine.tall * 0.8, '#FFE9A8', 0.9) : undefined,
    passed,
    view: framed(scene, {
      left: -wide * 0.75,
      right: wide * 0.8,
      high: engine.tall * 1.5,
      fill: 0.94,
      push: comes ? 0.08 : 0.02,
    }),
    isAlone: true,
  };
}
