/*
 * Finds an octopus and a vessel among the players and draws the one pulling at the other. Two
 * measures of progress drive the picture: how far the arms are out and how far the ship is down.
 * Only the deed "haul" sinks the ship fully; in other deeds it merely tips and fires back. Depth
 * comes from the order of drawing, with arms and water both behind and in front of the hull.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, many, mix, place, sway, times } from '../../kit';
import { PERSON, type Player, type Scene, type Shown } from '../../stage';

/**
 * "ship" and "boat" are tied to the end only, so longer names ending in them match too, while the
 * other two must be the whole name.
 */
const FLOATS = /ship$|boat$|^(?:canoe|submarine)$/;
/** The beast, and what it has come for. */
export function pairIn(all: readonly Player[]): readonly [Player, Player] | undefined {
  const beast = all.find(one => /^octopus/.test(one.name));
  const ship = all.find(one => FLOATS.test(one.name));
  return beast && ship && [beast, ship];
}

/** From the side of the ship, one after the other. */
const shots = (now: number, wide: number) =>
  times(6, i => {
    // Each shot lasts 1 / 1.3, about 0.77 seconds. The first starts at 0.77 and the second at 1.31
    // seconds, before the first is over at 1.54.
    const own = now * 1.3 - 1 - i * 0.7;
    if (own <= 0 || own >= 1) return '';
    const y = -120 - (i % 2) * 34;
    return (
      disc(wide * 0.2 + own * 300, y - 90 * own * (1 - own), 13, '#1C1A22') +
      disc(wide * 0.2 + 30 + own * 40, y, 30 + 50 * own, '#F0E8DC', undefined, { opacity: 0.8 * (1 - own) }) +
      (own < 0.25 ? disc(wide * 0.2 + 20, y, 46, '#FFC45A', undefined, { opacity: 1 - own * 4 }) : '')
    );
  });

/** Arms that are longer than a mast come out of the sea, on both sides of a ship, and it goes down between them. */
export function dragging(scene: Scene): Shown {
  const { by, to, from, time, seconds, isNight, beat } = scene;
  const [beast, ship] = pairIn([...by, ...to])!;
  // In a fight nobody has won yet.
  const isFight = beat.deed !== 'haul';
  const now = time * seconds;
  const high = PERSON * 1.5;
  const scale = high / ship.tall;
  // In a fight the sinking stops at 0.16, which adds about 2.7 degrees of tilt instead of 17.
  const [up, down] = [from(0, 0.4), from(0.5, 1) * (isFight ? 0.16 : 1)];
  const coat = beast.thing?.colour ?? '#8E3F5E';
  const sea = isNight ? '#14304E' : '#2A6A86';
  // x is the foot of the arm and "far" its height. The bend goes towards the middle from either
  // side, so the arms close over the ship.
  const arm = (x: number, far: number, size: number, ahead: number, isBehind: boolean) => {
    const side = Math.sign(-x);
    // As the ship sinks the arms come down with it, by a quarter at most: 820 becomes 615.
    const top = -far * up * (1 - 0.25 * down);
    const bend = side * (90 + 210 * up) * size + 26 * sway(now, 0.35, ahead);
    const d = `M${x} 160C${x - bend * 0.5} ${top * 0.4} ${x - bend * 0.3} ${top} ${x + bend * 0.5} ${top}C${x + bend * 1.1} ${top} ${x + bend * 1.2} ${top * 0.62} ${x + bend * 0.7} ${top * 0.6}`;
    const tone = isBehind ? shade(coat, 0.34) : coat;
    return (
      line(d, shade(tone, 0.25), 84 * size) +
      line(d, tone, 70 * size) +
      line(d, shade(tone, -0.35), 16 * size, { strokeDasharray: `1 ${34 * size}` })
    );
  };
  const waves = (y: number, tone: string, ahead: number, opacity = 1) => {
    const x = -1700 + 60 * sway(now, 0.3, ahead);
    return fill(`M${x} ${y}${times(18, i => `q95 ${i % 2 ? 34 : -34} 190 0`)}V900H${x}Z`, tone, { opacity });
  };
  return {
    drawing:
      waves(-30, shade(sea, 0.2), 0.1) +
      // Its head looks over the ship.
      beast.draw({
        x: 520,
        y: mix(700, 150, up) + 16 * sway(now, 0.4),
        scale: 760 / beast.tall,
        isAloft: true,
        turn: 4 * sway(now, 0.5),
      }) +
      arm(-420, 820, 0.85, 0.2, true) +
      arm(430, 760, 0.85, 0.6, true) +
      place(ship.draw({ scale, isAloft: true }), {
        y: mix(40, high * 0.62, down),
        turn: -3 + 3 * sway(now, 0.4) + 17 * down,
      }) +
      (isFight ? shots(now, ship.wide * scale) : '') +
      arm(-250, 560, 1, 0.4, false) +
      arm(270, 640, 1, 0.9, false) +
      waves(36, sea, 0.5) +
      many(26, 5, ({ between }) => {
        // Every drop has its own speed and start. It is back at its lowest and fully faded when
        // its age wraps to 0, so the restart doesn't show.
        const age = (now * between(0.5, 1) + between(0, 1)) % 1;
        return disc(between(-460, 460), 30 - 150 * Math.sin(age * Math.PI) * up, between(5, 14), '#E4F4F8', undefined, {
          opacity: 0.8 * (1 - age),
        });
      }) +
      waves(120, shade(sea, 0.26), 0.8),
    view: { x: 0, y: -290, zoom: mix(0.86, 0.98, time), isExact: true },
    isAlone: true,
  };
}
