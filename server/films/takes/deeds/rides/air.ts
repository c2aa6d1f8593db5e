/*
 * Draws things that fly, take off, land or crash, and riders on their mounts. Each function turns
 * the time of the scene into a path, sizes everything by the thing itself, and returns the drawing
 * with a view from `framed`. Because sizes are relative, a kite and a rocket fill the picture
 * alike. The camera is often corrected after framing, to follow the flight or to shake. All of
 * them expect somebody in `by`, and riding also needs a mount for each rider.
 */
import { isBoard } from '../../boards';
import { drawnOf } from '../../drawn';
import { framed, inRow } from '../../framing';
import { disc, fill, flame, line, many, mix, place, shine, times } from '../../kit';
import { mounted, tallAs } from '../../mounts';
import { PERSON, type Player, type Scene, type Shown } from '../../stage';
import { clouds, explosion, road, smoke, starlines } from '../../ways';
import { isHasty } from '../moving';
import { atSea, isInSpace, onRoad } from './kinds';
import { sea } from './sea';

/** What flies: level, up from the ground, down to it, and what falls out of the sky. */

/** Clouds or stars as large as they are seen from there. */
const air = (zoom: number, drawing: string, y: number) => place(drawing, { y, scale: 1 / zoom });

/**
 * These rise gently, without flame, tremor or a camera that follows. Planes are told apart by the
 * end of their name instead, and have no flame either.
 */
const QUIET = /^(?:airballoon|airship|balloon|balloons|paperlantern|ufo|helicopter|kite|satellite|orbitalstation)$/;
const bodies = /^(?:planet|earth|moon|sun|star|galaxy)$/;

export function flying(scene: Scene): Shown {
  const { by, time, seconds, players, beat } = scene;
  const now = time * seconds;
  const inSpace = isInSpace(scene);
  const isStill = beat.deed === 'hover' || /\b(?:hover|hang)s?\b/.test(beat.told ?? '');
  const isFast = isHasty(scene) || /\b(?:hyperspace|warp|jump)/.test(beat.told ?? '');
  // The distance covered so far, which moves clouds and stars. After two seconds it is 600, or
  // 1800 in haste; what hovers stays at 0 and gets no clouds.
  const passed = isStill ? 0 : now * (isFast ? 900 : 300);
  const { spots, left, right, high } = inRow(by.slice(0, 5), 0.24);
  const size = Math.max(right - left, high * 1.4);
  const y = -high * 1.1;
  // The flyers themselves drift by a third of the size at most, from left to right. Most of the
  // speed comes from the sky that goes by.
  const way = isStill ? 0 : mix(-size * 0.16, size * 0.16, time);
  const view = framed(scene, {
    left: left * 1.15,
    right: right * 1.15,
    high: high * 2,
    fill: inSpace ? 0.62 : 0.74,
    push: 0.05,
  });
  const zoom = view.zoom;
  // More than one are set in turn below and above the middle line by 0.34 of the height, and bob
  // out of step, so that they don't look like one block.
  const drawing = spots
    .map(({ one, x }, i) =>
      one.draw({
        x: x + way,
        y:
          y +
          high * 0.5 +
          (i % 2 ? -1 : 1) * (spots.length > 1 ? high * 0.34 : 0) +
          high * 0.05 * Math.sin(now * 1.7 + i),
        isAloft: true,
        turn: isStill || inSpace ? 0 : -3 + 1.5 * Math.sin(now * 1.3 + i),
        as: { phase: (now * 2) % 1 },
      }),
    )
    .join('');
  // A world that is itself among the flyers isn't used as the backdrop too. If the players hold
  // none, a word in the text is enough, and `giant` then takes its own colour.
  const world = players.find(one => bodies.test(one.name) && !by.includes(one));
  const told = /\b(gas giant|planet|moon|earth|world)\b/.test(`${beat.told}`);
  return {
    drawing:
      air(
        zoom,
        (inSpace ? starlines(passed, isFast ? 1 : 0.05) : '') +
          (inSpace && (world || told) ? giant(world, now) : '') +
          (inSpace || isStill ? '' : clouds(passed, scene.isNight ? '#8A94B4' : '#F6ECE0')),
        y,
      ) + drawing,
    passed: inSpace ? 0 : passed * 0.3,
    view: { ...view, y },
    isAlone: true,
  };
}

/** A world that fills half of the sky, in the light of a far sun. */
const giant = (world: Player | undefined, now: number) => {
  const colour = world?.thing?.colour ?? '#C8845A';
  // Drifts slowly to the left, which makes the flyers seem to pass it.
  const x = 330 - now * 8;
  // The bands and the shadow are clipped to the same circle as the disc. The shadow is that disc
  // moved right and down, so a lit edge remains at the upper left.
  return (
    shine(x, 140, 900, colour, 0.35) +
    disc(x, 140, 560, colour) +
    times(6, i =>
      fill(
        `M${x - 560} ${-140 + i * 110}Q${x} ${-100 + i * 116} ${x + 560} ${-150 + i * 110}v${26 + (i % 3) * 16}Q${x} ${-60 + i * 116} ${x - 560} ${-112 + i * 110}Z`,
        '#FFF0D8',
        { opacity: 0.13, clip: `M${x - 560} 140a560 560 0 1 0 1120 0a560 560 0 1 0 -1120 0Z` },
      ),
    ) +
    disc(x + 210, 230, 560, '#0A0A22', undefined, {
      opacity: 0.5,
      clip: `M${x - 560} 140a560 560 0 1 0 1120 0a560 560 0 1 0 -1120 0Z`,
    }) +
    line(`M${x - 860} 250Q${x - 100} 420 ${x + 860} 20`, '#E8D0B0', 22, { opacity: 0.6 })
  );
};

/** Up from the ground: the camera goes with it until the ground is far below. */
export function rising(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const size = Math.max(one.tall, one.wide * 0.7);
  const isQuiet = QUIET.test(one.name);
  // Nothing leaves the ground before 0.2. After that a rocket gathers speed: at 0.6 the part is
  // 0.5 squared, 0.25, and it has risen 0.475 of its size.
  const part = Math.max(0, (time - 0.2) / 0.8) ** (isQuiet ? 1.3 : 2);
  const up = part * size * (isQuiet ? 0.75 : 1.9);
  const isPlane = /plane$/.test(one.name);
  const x = isPlane ? mix(-size * 0.8, size * 0.7, time ** 1.4) : 0;
  // The shaking goes on until 0.3, a little after it has left the ground.
  const tremor = !isQuiet && time < 0.3 ? size * 0.006 * Math.sin(time * seconds * 90) : 0;
  const fire = isQuiet || isPlane ? 0 : Math.min(1, time * 6);
  const view = framed(scene, {
    left: -size * 0.9,
    right: size * 0.9,
    high: size * (isQuiet ? 1.9 : 1.35),
    fill: 0.92,
    push: 0,
  });
  // The camera waits until the thing has climbed a quarter of its size, then goes up as fast as it
  // does. At a rise of 0.475 it has followed by 0.225.
  const follows = isQuiet ? 0 : Math.max(0, up - size * 0.25);
  // Dust and flame are drawn before the thing, which therefore stands in front of them. The flame
  // has a negative scale: it is turned over and burns downwards.
  return {
    drawing:
      (fire
        ? many(24, 5, ({ between }, i) => {
            // Each puff starts with a delay of its own, up to 0.3, and spreads along the ground to
            // both sides.
            const own = Math.min(1, Math.max(0, time * 1.5 - between(0, 0.3)));
            return disc(
              between(-1, 1) * size * 1.15 * own,
              -between(0, 0.16) * size * own,
              size * between(0.1, 0.24) * own,
              i % 3 ? '#EDE4DA' : '#D4C6BC',
              undefined,
              {
                opacity: 0.92 * (1 - Math.max(0, time - 0.7) * 2),
              },
            );
          })
        : '') +
      (fire
        ? shine(x, -up + size * 0.1, size * 0.62 * fire, '#FF9A3A', 0.8) +
          place(flame(time * seconds), { x, y: -up - size * 0.03, scale: (-size / 330) * fire })
        : '') +
      one.draw({
        x: x + tremor,
        y: -up,
        isAloft: part > 0.01,
        turn: isPlane ? -13 * Math.min(1, part * 3) : isQuiet ? 2 * Math.sin(time * seconds) : 0,
        as: { phase: (time * seconds * 2) % 1 },
      }),
    view: { ...view, y: view.y - follows },
    isAlone: true,
  };
}

export function landing(scene: Scene): Shown {
  const { by, from, time, seconds, isNight } = scene;
  const [one] = by as [Player, ...Player[]];
  const size = Math.max(one.tall, one.wide * 0.7);
  const part = from(0, 0.7);
  // Comes down from one and a half sizes and slows before it touches: halfway through, a third of
  // the height is left. It is down at 0.7.
  const y = -size * 1.5 * (1 - part) ** 1.6;
  // The flame goes out just before `isAloft` ends at 0.99, so nothing burns under it once it
  // stands.
  const isFired = !QUIET.test(one.name) && !/plane$/.test(one.name) && part < 0.98;
  return {
    drawing:
      (isFired
        ? shine(0, y + 10, size * 0.5, '#FF9A3A', 0.7) +
          place(flame(time * seconds), { y: y - size * 0.03, scale: -size / 460 })
        : '') +
      one.draw({
        y,
        isAloft: part < 0.99,
        turn: /plane$/.test(one.name) ? -7 * (1 - part) : 0,
        x: /plane$/.test(one.name) ? mix(-size, 0, part) : 0,
      }) +
      many(20, 6, ({ between }) => {
        // The dust starts while it is still in the air, and has faded by the end.
        const grown = from(0.42, 0.95);
        return disc(
          between(-1, 1) * size * (0.3 + grown),
          -between(0, 0.1) * size * grown,
          size * between(0.05, 0.14) * grown,
          '#D8CEBE',
          undefined,
          {
            opacity: (isNight ? 0.45 : 0.75) * (1 - from(0.76, 1)),
          },
        );
      }),
    view: framed(scene, { left: -size, right: size, high: size * 1.9, fill: 0.92, push: 0.04 }),
    isAlone: true,
  };
}

/** Down in a trail of fire, and then it lies there, half in the ground. */
export function falling(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  const [one] = by as [Player, ...Player[]];
  const size = Math.max(one.tall, one.wide * 0.62);
  // Two clocks split at 0.46: `run` is the fall and has reached 1 there, `hit` is what follows and
  // is 0 until then.
  const run = Math.min(1, time / 0.46) ** 1.2;
  const hit = Math.max(0, (time - 0.46) / 0.54);
  // The path ends at 0, 0.1 of the size, the very place where the wreck lies afterwards, so there
  // is no jump at the impact.
  const [x, y] = [mix(-size * 1.7, 0, run), mix(-size * 2, size * 0.1, run)];
  // Dies away fast: with `hit` at 0.5 about 3 percent is left.
  const shake = hit > 0 ? size * 0.03 * Math.exp(-hit * 7) * Math.sin(time * seconds * 60) : 0;
  const view = framed(scene, { left: -size * 1.5, right: size * 1.2, high: size * 1.9, fill: 0.95, push: 0 });
  const trail =
    hit > 0
      ? ''
      : times(11, i => {
          // The offsets of 1.7 and 2.1 are those of the whole fall, so the puffs lie back along
          // its path. They grow and fade with distance, the nearest three still burning.
          const back = i * 0.055;
          return disc(
            x - size * 1.7 * back * 2.1 - size * 0.3,
            y - size * 2.1 * back * 2.1 - one.tall * 0.5,
            size * (0.07 + i * 0.018),
            i < 3 ? '#FFB04A' : '#5A525C',
            undefined,
            { opacity: 0.85 - i * 0.07 },
          );
        });
  // The torn ground is drawn before the wreck and the heap of earth after it, which is what sinks
  // it into the soil. Smoke and flames wait until the first blast is under way.
  return {
    drawing:
      trail +
      (hit > 0
        ? fill(
            `M${-size * 0.95} 12Q${-size * 0.2} ${-size * 0.2} ${size * 0.86} 12Q${size * 0.1} ${size * 0.16} ${-size * 0.95} 12Z`,
            '#4E3A32',
          )
        : '') +
      one.draw({
        x,
        y: hit > 0 ? size * 0.1 : y,
        turn: hit > 0 ? 21 : 42,
        isAloft: true,
        as: { isCracked: hit > 0.1 },
      }) +
      (hit > 0
        ? fill(
            `M${-size * 0.5} 22Q${size * 0.3} ${-size * 0.06} ${size * 0.95} 26Q${size * 0.3} ${size * 0.12} ${-size * 0.5} 22Z`,
            '#6A5040',
          )
        : '') +
      explosion(size * 0.2, -size * 0.1, size * 0.55, hit * 1.7) +
      (hit > 0.16
        ? smoke(-size * 0.12, -size * 0.3, time, {
            colour: '#3E3A44',
            size: size * 0.16,
            drift: size * 0.26,
            rise: size * 1.3,
            count: 9,
          }) +
          place(flame(time * seconds), { x: size * 0.32, y: -size * 0.02, scale: (size / 900) * from(0.56, 0.7) }) +
          place(flame(time * seconds, 0.4), {
            x: -size * 0.24,
            y: -size * 0.12,
            scale: (size / 1200) * from(0.6, 0.75),
          })
        : ''),
    view: { ...view, x: view.x + shake, y: view.y + shake },
    isAlone: true,
  };
}

/** On the back of whatever carries them, over land or through the air. */
export function riding(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const riders = by.slice(0, 3);
  const winged = /^(?:dragon|griffin|pegasus|phoenix|broom|flyingcarpet|eagle|owl|swan|goose)$/;
  // Any hint of height will do: the way, the ground, a word in the text or the setting, or a broom
  // or carpet under a rider.
  const isAloft =
    scene.beat.way === 'air' ||
    scene.ground === 'air' ||
    /\b(?:clouds?|sky|air|fl(?:y|ies|ying|ew)|above|over the (?:city|sea|mountains|castle|forest))\b/.test(
      `${scene.beat.told} ${scene.setting}`,
    ) ||
    riders.some(one => /^(?:broom|flyingcarpet)$/.test(one.mount!.name));
  // All mounts must have wings or magic as well. A horse in a tale with a sky in it stays on the
  // ground, and keeps the others there.
  const flies = isAloft && riders.every(one => winged.test(one.mount!.name));
  const isFast = isHasty(scene);
  const now = time * seconds;
  const sizes = riders.map(({ mount }) => {
    const { box } = drawnOf(mount!);
    const tall = tallAs(mount!);
    return { tall, wide: (tall * box.width) / box.height };
  });
  // Each takes 8 percent more than its width, which leaves a gap between neighbours.
  const wide = sizes.reduce((sum, one) => sum + one.wide * 1.08, 0);
  // On a board one stands, with both arms out; animals in clothes have large heads, and a dinosaur is taller than anybody.
  const above = riders.map(one =>
    one.isPerson
      ? PERSON * (isBoard(one.mount) ? 1.02 : 0.62) + (one.look?.described?.beast ? 80 : 0)
      : Math.max(PERSON * 0.62, one.tall * Math.min(1.06, 440 / one.wide)),
  );
  const high = Math.max(...sizes.map(({ tall }, i) => tall + above[i]!));
  // The places are dealt out from right to left, so the first rider leads. Two mounts 300 wide
  // make 648 in all and stand at 162 and -162.
  let at = wide / 2;
  const passed = now * (flies ? 560 : isFast ? 1000 : 360);
  const drawing = riders
    .map((one, i) => {
      const x = at - sizes[i]!.wide * 0.54;
      at -= sizes[i]!.wide * 1.08;
      const y = flies ? high * 0.06 * Math.sin(now * 1.9 + i) : 0;
      // On the ground the phase comes from the distance covered, so the legs keep step with the
      // land that passes; in the air it follows time alone.
      return mounted(
        one,
        { x, y, turn: flies ? -4 + 2 * Math.sin(now * 1.9 + i + 1) : 0 },
        flies ? now * 0.8 : passed / (isFast ? 520 : 330),
        isFast && !flies,
      );
    })
    .join('');
  // A board is small, but whoever stands on it has both arms out and needs at least 300 to each
  // side.
  const half = Math.max(wide * 0.5, riders.some(({ mount }) => isBoard(mount)) ? 300 : 0);
  const view = framed(scene, { left: -half, right: half, high: high * 0.95, fill: 1, push: 0.1 });
  const middle = -high * 0.5;
  // Far clouds lie behind the riders and move at half their speed, near ones lie before them and
  // move at 1.6 times; that difference gives the depth.
  return {
    drawing:
      (flies ? air(view.zoom, clouds(passed * 0.5, scene.isNight ? '#5E6C98' : '#F4DCCB'), middle + 190) : '') +
      (onRoad(scene) ? road(passed) : '') +
      drawing +
      (atSea(scene) ? sea(scene, Math.max(wide, high), passed, 13, 4) : '') +
      (flies
        ? air(
            view.zoom,
            many(7, 3, ({ between }) => {
              // The second modulo is needed because `%` keeps the sign in JavaScript. From 100
              // with 1600 gone by, it gives -1500, then 1100, and so -200; the cloud returns on
              // the right once it has left on the left.
              const x = ((((between(0, 2600) - passed * 1.6) % 2600) + 2600) % 2600) - 1300;
              return disc(
                x,
                between(330, 470),
                between(220, 420),
                scene.isNight ? '#7684B0' : '#FFEBDC',
                between(60, 120),
                { opacity: 0.88 },
              );
            }),
            middle,
          )
        : ''),
    passed: passed * (flies ? 0.2 : 1),
    view: flies ? { ...view, y: middle } : view,
    isAlone: true,
  };
}
