/*
 * Opens a vessel and sends 34 pieces out of it, with a person looking on if there is one. The
 * players in by take turns as pieces, which fly up or drop to the ground, and glowing ones become
 * points of light. The loop that makes the pieces also fills lamps, so spots has to be built
 * before glow is joined.
 */
import { disc, many, mix, shine } from '../../kit';
import { canOpen, opened } from '../../opening';
import type { Player, Scene, Shown } from '../../stage';

/** It opens, and there were far too many in it: they fall, fly or swarm out. */
export function pouringOut(scene: Scene): Shown {
  const { by, to, what, time, seconds, from } = scene;
  const vessel = to.find(one => !one.isPerson) ?? what!;
  // At least one player besides the vessel must be in by: the first one sets the size and helps
  // decide how all the pieces move.
  const inner = by.filter(one => one !== vessel);
  const finder = [...to, ...scene.others].find(one => one.isPerson);
  const now = time * seconds;
  const tall = Math.min(640, Math.max(300, vessel.tall * 1.1));
  const open = from(0.1, 0.3);
  const box = canOpen(vessel.name) ? opened(vessel.thing!, tall, open, '') : undefined;
  // high is a positive height above the ground, hence the changed sign of the mouth's y.
  const high = box ? -box.mouth[1] : tall * 0.6;
  const size = inner[0]!.tall > 200 ? 130 : 74;
  const flies =
    /^(?:butterfly|bee|bat|fly|flat-(?:mosquito|fly|bug)|raven|sparrow|dove|bluebird|star|ghost|balloon|bubbles|firefl\w*)$/.test(
      inner[0]!.name,
    ) || /\b(?:fl(?:y|ies)|swarm|float|fill)/.test(scene.beat.told ?? '');
  const glows = /\b(?:firefl|light|star|glow)/.test(`${scene.beat.told} ${inner[0]!.told}`);
  const out = (time - 0.2) / 0.8;
  const lamps: string[] = [];
  const spots = many(34, 9, ({ between }, i) => {
    const one = inner[i % inner.length] as Player;
    const start = between(0, 0.45);
    // Pieces set off at 0 to 0.45 of out and take 0.5, so the last is done at 0.95. Before time
    // 0.2 out is negative, and the clamp holds them all at 0.
    const own = Math.min(1, Math.max(0, (out - start) / 0.5));
    const [way, far, turn] = [between(-1, 1), between(0.25, 1), between(-220, 220)];
    if (own <= 0) return '';
    const x = way * 560 * far * own;
    // A falling piece hops a little, then speeds up with own * own. Math.min stops it at its own
    // ground line, between 2 and 34, so they don't lie in one straight row.
    const y = flies
      ? -high - 420 * far * own + 30 * Math.sin(now * 4 + i)
      : Math.min(8 + between(-6, 26), -high * between(0.5, 1) - 190 * own * (1 - own) * 2 + high * 1.1 * own * own);
    // Dividing by the piece's own height evens out big and small players: with size 74 they end up
    // 59 to 89 high.
    const scale = (size * between(0.8, 1.2)) / one.tall;
    if (glows) lamps.push(shine(x, y, 64 + 16 * Math.sin(now * 5 + i), '#FFE98A', 0.7));
    return glows
      ? disc(x, y, 7, '#FFF4B8')
      : one.draw({
          x,
          y,
          scale,
          isAloft: true,
          turn: turn * own,
          as: flies ? { gait: 'run', phase: (now * 3 + i * 0.2) % 1 } : undefined,
        });
  });
  return {
    drawing:
      (box?.drawing ?? vessel.draw({ scale: tall / vessel.tall })) +
      (finder
        ? finder.draw({
            x: -360,
            y: 20,
            pose:
              out > 0.1
                ? {
                    face: 'surprise',
                    gaze: 0.8,
                    lean: -6,
                    arms: [
                      [60, 130],
                      [-50, -100],
                    ],
                  }
                : { gaze: 0.8 },
          })
        : '') +
      spots,
    glow: lamps.join('') + shine(0, -high, 380 * open, '#FFE2A0', 0.4 * open),
    view: { x: finder ? -70 : 0, y: -320, zoom: mix(1.3, 1.08, from(0.2, 0.8)), isExact: true },
    isAlone: true,
  };
}
