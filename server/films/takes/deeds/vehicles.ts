/*
 * Shows vehicles and riders on the road, on rails, at sea, in the air and in space. The table at
 * the end maps a deed to rows of a test and a play: the tests often go by the name of the mount or
 * of the vehicle, and the play returns the picture of one moment. On a journey the vehicle stays
 * near the middle while passed, the distance covered so far, moves the road, waves or clouds; a
 * train that comes or leaves crosses the picture itself. Nothing is kept between calls.
 */
import { SMOKES } from '../../scenes/script';
import { disc, fill, flame, line, many, mix, place, shine, sway, times } from '../kit';
import { mounted } from '../mounts';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import { clouds, explosion, puff, rails, road, smoke, starlines, waves } from '../ways';
import type { Deeds } from '.';
import { isHasty } from './moving';

/** Whatever drives, sails and flies, and who is aboard. */

const WHEELED =
  /^(?:car|sportscar|convertible|taxi|policecar|truck|digger|firetruck|bus|van|ambulance|tractor|tank|carriage|carriages|motorcycle|bicycle|scooter|cart|skateboard|shoppingcart|wheelchair|tram)$/;
/**
 * The tram is in this list and in the one above. The rows of going ask for rails first, while
 * approach and skid have no row for rails and take a tram by its wheels.
 */
const RAILED = /^(?:train|tram)$/;
const AFLOAT =
  /^(?:ship|longship|sailboat|narrowboat|rowboat|steamship|cargoship|canoe|submarine|paperboat|surfboard|bottlemail)$/;
const AERIAL =
  /^(?:airplane|biplane|helicopter|airballoon|airship|ufo|rocket|spaceship|satellite|orbitalstation|flyingcarpet|broom|kite|paperplane|balloon|paperlantern|comet)$/;
const SPACED = /\b(?:space|galaxy|orbit|planet|nebula|cosmos|universe|stars?)\b/;

/**
 * The mount comes first, so somebody on a bicycle is sorted as a bicycle.
 */
const carrierOf = (one: Player) => one.mount?.name ?? one.name;
/**
 * An empty by has to be refused on its own, because every is true for an empty list.
 */
const all =
  (kind: RegExp) =>
  ({ by }: Scene) =>
    by.length > 0 && by.every(one => kind.test(carrierOf(one)));
const isSpace = ({ setting, place: name }: Scene) => SPACED.test(setting) || /^(?:space|galaxy|orbit)$/.test(name);

/** A vehicle, with whoever sits in it. */
const drive = (one: Player, x: number, y: number, phase: number, isFast: boolean, turn = 0) =>
  one.mount
    ? mounted(one, { x, y, turn }, phase, isFast)
    : one.draw({ x, y, turn, as: { phase: ((phase % 1) + 1) % 1 } });

const widthOf = (one: Player) => (one.mount ? 620 : one.wide);
/** Side by side, the first ahead, and so small that all of them are seen. */
function abreast(players: readonly Player[], room: number, tall: number) {
  // The sum starts at -70 because there is one gap less than there are players: 500 and 300 wide
  // make 870. At least one player is needed, or the negative sum turns the scale negative.
  const all = players.reduce((sum, one) => sum + widthOf(one) + 70, -70);
  const scale = Math.min(1, room / all, ...players.map(one => tall / (one.mount ? 560 : one.tall)));
  // Filled from the right, so that the first one leads. With widths of 500 and 300 the edge is at
  // 435, the first gets x 185 and the second -285, with 70 between them.
  let right = all / 2;
  const spots = players.map(one => {
    const x = right - widthOf(one) / 2;
    right -= widthOf(one) + 70;
    return { one, x };
  });
  // The spots are in unscaled units, so the caller has to place the finished row with scale, and
  // not the single vehicles.
  return { spots, scale };
}

/** Its carriages follow it. */
const carriages = (engine: Player, x: number, y: number) =>
  times(4, i =>
    place(propOf({ name: 'carriages', colour: engine.thing?.colour }, engine.tall * 0.74), {
      x: x - engine.wide * (0.98 + i * 0.94),
      y,
    }),
  );

function driving(scene: Scene): Shown {
  const { by, time, seconds, setting } = scene;
  const isFast = isHasty(scene);
  const passed = time * seconds * (isFast ? 1500 : 760);
  const { spots, scale } = abreast(by.slice(0, 3), 1250, 430);
  const drawing = spots
    .map(({ one, x }, i) =>
      drive(one, x + 60 * sway(time, 1, i / 3), (i % 2) * 50 + 4 * Math.sin(time * 70 + i), passed / 420, isFast),
    )
    .join('');
  const streaks = isFast
    ? many(9, 5, ({ between }) =>
        line(`M${between(-800, 700)} ${between(-520, -60)}h${between(90, 240)}`, '#FFFFFF', 5, { opacity: 0.35 }),
      )
    : '';
  return {
    drawing: road(passed, /\bsnow/.test(setting)) + place(drawing, { y: 34, scale }) + streaks,
    passed,
    isAlone: true,
  };
}

/** A train that comes or goes, and whoever stays on the platform. */
function railing(scene: Scene): Shown {
  const { by, beat, side, time, seconds, from, others } = scene;
  const [engine] = by as [Player, ...Player[]];
  const told = beat.told ?? '';
  const [comes, goes] = [beat.deed === 'arrive', beat.deed === 'leave'];
  const scale = 0.86;
  // An arriving train comes from beyond the left edge and stands from 0.8 on. A leaving one
  // gathers speed through the power 2.2: halfway through the scene it has done 22 percent of its
  // way. Otherwise it stays at 100 and the ground moves.
  const at = comes ? mix(-side - engine.wide, 120, from(0, 0.8)) : goes ? mix(160, side * 3.4, time ** 2.2) : 100;
  const passed = comes || goes ? 0 : time * seconds * 1100;
  // The phase follows whichever moves, train or ground, with one round in 380. Coming in from the
  // left it is negative, and % keeps the sign, so 1 is added below: -0.25 becomes 0.75.
  const phase = (comes || goes ? at : passed) / 380;
  const train = place(engine.draw({ isAloft: true, as: { phase: ((phase % 1) + 1) % 1 } }) + carriages(engine, 0, 0), {
    x: at,
    y: -34,
    scale,
  });
  // Up to three people who are not hidden; they are drawn after the train and so stand before it.
  // They show their backs unless the train is arriving.
  const people = others
    .filter(one => one.isPerson && !one.part.isHidden)
    .slice(0, 3)
    .map((one, i) =>
      one.draw({
        x: -330 + i * 240,
        y: 84,
        pose: {
          isBehind: !comes,
          arms: [
            [16, 8],
            [-150 + 16 * sway(time, 4), -165 + 22 * sway(time, 4)],
          ],
        },
      }),
    )
    .join('');
  return {
    drawing: `${rails(passed)}${train}${smoke(at + engine.wide * 0.24, -engine.tall * scale - 30, time, { size: 74 })}${people}`,
    passed,
    isAlone: true,
    view: /\bwindow\b/.test(told) ? { x: at - 200, y: -300, zoom: 1.5 } : undefined,
  };
}

const isStorm = ({ setting, beat }: Scene) =>
  /\b(?:storm\w*|thunder\w*|tempest|hurricane)\b/.test(`${setting} ${beat.told ?? ''}`) || beat.pose === 'breakers';
const tones = ({ isNight, setting }: Scene) =>
  isNight || /storm/.test(setting)
    ? ['#2E5A7E', '#12283E']
    : /sunset|dusk|dawn|sunrise/.test(setting)
      ? ['#D88A5A', '#5A3A5E']
      : ['#4AA8D8', '#1E5E94'];

function sailing(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const stormy = isStorm(scene);
  const passed = time * seconds * (beat.deed === 'surge' ? 60 : 240);
  const [high, tilt] = stormy ? [58, 13] : [14, 2.5];
  // One rocking takes about 2.6 seconds: a scene of 13 seconds has 5 of them, and a short one
  // still has 1.
  const beaten = (ahead: number) => sway(time, Math.max(1, seconds / 2.6), ahead);
  // The boats may stand in to, as when the sea surges under them and by is empty.
  const { spots, scale } = abreast((by.length ? by : to).slice(0, 4), 1100, 640);
  // The tilt runs a quarter of a round ahead of the height, so a boat is most aslant between crest
  // and trough.
  const drawing = spots
    .map(({ one, x }, i) => drive(one, x, beaten(i / 3) * high * 0.8, passed / 300, false, tilt * beaten(i / 3 + 0.25)))
    .join('');
  const bolt = stormy && (Math.abs(time - 0.3) < 0.03 || Math.abs(time - 0.74) < 0.03);
  return {
    drawing: place(drawing, { y: 40, scale }) + waves(passed, time, { high, tone: tones(scene), y: -6 }),
    passed: passed * 0.4,
    isAlone: true,
    over: bolt ? fill('M-900 -900H900V900H-900Z', '#EAF2FF', { opacity: 0.55 }) : undefined,
  };
}

function flying(scene: Scene): Shown {
  const { by, time, seconds, others, beat } = scene;
  const inSpace = isSpace(scene);
  const isHovering = beat.deed === 'hover' || /\b(?:hover|float|hang)s?\b/.test(beat.told ?? '');
  const isFast = isHasty(scene);
  const passed = isHovering ? 0 : time * seconds * (isFast ? 900 : 420);
  const { spots, scale } = abreast(by.slice(0, 4), 1000, 420);
  const drawing = spots
    .map(({ one, x }, i) =>
      drive(one, x, -(i % 2) * 150 + 22 * sway(time, 1, i / 4), passed / 300, false, isHovering ? 0 : -3),
    )
    .join('');
  const sights = others
    .filter(one => /^(?:planet|earth|moon|sun|star)$/.test(one.name))
    .map((one, i) =>
      one.draw({ x: 480 - i * 900 - passed * 0.16, y: -90, scale: Math.max(1, 560 / one.tall), isAloft: true }),
    )
    .join('');
  // Space is asked before hovering: stars are there even for a ship that stands still, with passed
  // at 0, while clouds are left out then.
  const air = inSpace ? starlines(passed, isFast ? 1 : 0.15) : isHovering ? '' : clouds(passed);
  return {
    drawing: air + sights + place(drawing, { y: isHovering ? -330 : -220, scale }),
    passed: inSpace ? 0 : passed * 0.3,
    isAlone: true,
  };
}

/**
 * The minus turns the flame upside down, so it burns downwards.
 */
const jet = (x: number, y: number, time: number, size: number) =>
  place(flame(time), { x, y, scale: -size }) + shine(x, y, 260 * size, '#FF9A3A', 0.6);

/** Up from the ground, with fire below it, or without a sound. */
function rising(scene: Scene): Shown {
  const { by, time, from } = scene;
  // Nothing lifts before 0.22, though the fire starts to grow at 0.05; the power 1.8 makes the
  // start heavy.
  const part = from(0.22, 1) ** 1.8;
  const drawing = by
    .slice(0, 3)
    .map((one, i) => {
      const x = ((Math.min(3, by.length) - 1) / 2 - i) * 420;
      const isQuiet = /^(?:airballoon|airship|balloon|paperlantern|ufo|helicopter|kite)$/.test(one.name);
      // Quiet things rise half as far in the same time and so seem slower. Those behind the first
      // lag by 12 percent each.
      const y = -(isQuiet ? 620 : 1250) * part * (1 - i * 0.12);
      const tremor = part < 0.05 ? 4 * Math.sin(time * 130) : 0;
      return (
        (isQuiet ? '' : jet(x, y - 20, time, 1.1 * from(0.05, 0.2))) +
        one.draw({
          x: x + tremor,
          y,
          isAloft: part > 0.01,
          turn: /^(?:airplane|biplane)$/.test(one.name) ? -14 * part : 0,
        })
      );
    })
    .join('');
  const isLoud = by.some(one => /^(?:rocket|spaceship)$/.test(one.name));
  const steam = isLoud
    ? many(18, 5, ({ between }) =>
        disc(
          between(-1, 1) * 560 * from(0.05, 0.7),
          -between(0, 70),
          between(50, 120) * from(0.05, 0.5),
          '#E8E4E0',
          undefined,
          { opacity: 0.85 * (1 - from(0.7, 1)) },
        ),
      )
    : '';
  return { drawing: drawing + steam, isAlone: true };
}

/** Out of somebody's hand. */
function released({ by, others, from, time }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  // The first row of soar makes sure that there is a person among others, and that by has exactly
  // one entry.
  const owner = others.find(each => each.isPerson)!;
  const part = from(0.25, 1) ** 1.4;
  const hand = [40, -owner.tall * 0.95] as const;
  const held = part <= 0;
  return {
    drawing:
      owner.draw({
        x: -60,
        hands: [undefined, held ? hand : [60, -owner.tall * 0.8]],
        pose: { gaze: 0.4, nod: -12 * part },
      }) +
      one.draw({
        x: hand[0] + 150 * part,
        y: hand[1] - 900 * part,
        isAloft: true,
        turn: 8 * sway(time, 2),
        scale: 1.4,
      }),
    isAlone: true,
  };
}

/** Down to the ground: dust, and then it is still. */
function landing(scene: Scene): Shown {
  const { by, from, time, setting, isNight } = scene;
  const [one] = by as [Player, ...Player[]];
  // Touchdown is at 0.72, which leaves time for the dust to settle and for a ramp, if one is told
  // of, to open from 0.82 on.
  const part = from(0, 0.72);
  const scale = Math.min(1, 980 / one.wide, 700 / one.tall);
  const y = mix(-900, 0, part);
  const dust = /\b(?:mars|desert|moon)\b/.test(setting)
    ? '#D8A878'
    : /\bsnow|ice/.test(setting)
      ? '#FFFFFF'
      : '#D8CEBE';
  const isFired = /^(?:rocket|spaceship)$/.test(one.name) && part < 0.985;
  const ramp = /\b(?:ramp|door|hatch)\b/.test(scene.beat.told ?? '') ? from(0.82, 1) : 0;
  return {
    drawing:
      (isFired
        ? jet(-one.wide * 0.2 * scale, y - 12, time, 0.7) + jet(one.wide * 0.2 * scale, y - 12, time, 0.7)
        : '') +
      one.draw({ y, scale, isAloft: part < 0.98 }) +
      (ramp > 0
        ? fill(
            `M-40 -${Math.round(one.tall * scale * 0.2)}L${-40 - 200 * ramp} 20H${60 - 200 * ramp}L40 -${Math.round(one.tall * scale * 0.2)}Z`,
            '#8A92A6',
          )
        : '') +
      many(22, 6, ({ between }) => {
        const way = between(-1, 1);
        const grown = from(0.35, 0.95);
        return disc(way * (200 + 700 * grown), -between(0, 90) * grown, between(40, 110) * grown, dust, undefined, {
          opacity: (isNight ? 0.5 : 0.8) * (1 - from(0.78, 1)),
        });
      }),
    isAlone: true,
  };
}

/** Out of the clouds, and larger and larger. */
function appearing(scene: Scene): Shown {
  const { by, from } = scene;
  const part = from(0.05, 0.95);
  const ships = by.slice(0, 3);
  const drawing = ships
    .map((one, i) => {
      const room = Math.min(1.1, 900 / one.wide);
      // The power 1.5 keeps the ship small for long and makes it loom at the end. Behind the
      // first, the second is drawn at 71 percent of its size and the third at 56.
      const scale = mix(0.16, room, part ** 1.5) / (1 + i * 0.4);
      return one.draw({
        x: mix(240, 0, part) + (i ? (i % 2 ? -1 : 1) * 420 : 0),
        y: mix(-520, -230, part) + one.tall * scale * 0.5 - i * 70,
        scale,
        isAloft: true,
        opacity: from(0.02, 0.25),
      });
    })
    .join('');
  const veil = isSpace(scene)
    ? ''
    : many(9, 5, ({ between }) => {
        const way = between(-1, 1);
        return puff(
          way * (180 + 900 * from(0.15, 0.9)),
          between(-700, -200),
          between(150, 300),
          '#F4F6FC',
          0.92 * (1 - from(0.45, 0.95)),
        );
      });
  return { drawing: drawing + veil, isAlone: true };
}

/** Into something, or into each other. */
function crashing(scene: Scene): Shown {
  const { by, to, from, time, side } = scene;
  const [one, second] = by as [Player, ...Player[]];
  // The target is what stands first in to, else the second of by; with neither, the vehicle runs
  // into nothing and the blast comes all the same.
  const goal = to[0] ?? second;
  const part = from(0, 0.42) ** 1.5;
  // Starts slightly before the drive ends at 0.42, so there is no still moment between arrival and
  // blast.
  const hit = from(0.4, 0.95);
  const room = Math.min(side, 800);
  const scale = Math.min(1, (room * 0.95) / widthOf(one), 520 / (one.mount ? 560 : one.tall));
  const wide = widthOf(one) * scale;
  const far = goal ? Math.min(1, (room * 0.7) / goal.wide, 620 / goal.tall) : 1;
  // They meet a little to the right of the middle.
  const edge = 130;
  // The centre stops 0.46 of the width before the edge, so the nose goes a little past it: a
  // vehicle 500 wide ends at -100 with its front at 150.
  const x = mix(-room - wide, edge - wide * 0.46, part);
  const shake = hit > 0 && hit < 0.5 ? 14 * Math.sin(time * 150) * (1 - hit * 2) : 0;
  const isOnRoad = WHEELED.test(carrierOf(one));
  const isSailing = AFLOAT.test(carrierOf(one));
  // A target from to waits in its place, while the second of by comes from the right and is there
  // when part is 1. The second test is for scenes with no target, where both sides are undefined
  // and therefore equal.
  const comes = goal === second && second ? (1 - part) * (room + 300) : 0;
  return {
    drawing:
      (isOnRoad ? road(0) : '') +
      (goal
        ? goal.draw({
            x: edge + goal.wide * far * 0.5 + comes,
            y: 30,
            scale: far,
            flip: goal === second,
            turn: hit * 5,
          })
        : '') +
      place(drive(one, 0, 0, x / 300, true, (isSailing ? 8 : -6) * Math.min(1, hit * 4)), { x, y: 36, scale }) +
      (isSailing ? waves(0, time, { high: 22, tone: tones(scene), y: -4 }) : '') +
      explosion(edge, -130, 170, hit) +
      (hit > 0.2 && !isSailing
        ? smoke(x + wide * 0.32, -one.tall * scale * 0.6, time, { colour: '#5A5660', size: 80, drift: -60, rise: 340 })
        : ''),
    view: { x: shake, y: -290 + shake * 0.6, zoom: 1.03 },
    isAlone: true,
  };
}

/** Whatever it is: light, fire, and little is left. */
function exploding(scene: Scene): Shown {
  const { by, to, from, time, beat } = scene;
  const one = (to[0] ?? by[0])!;
  const [part, size] = [from(0.26, 0.98), Math.max(170, Math.min(420, Math.max(one.tall, one.wide) * 0.6))];
  // With a colour known here it becomes a burst of coloured smoke: the thing stays whole, and ruin
  // and flames are left out.
  const smoky = SMOKES[beat.colour ?? ''];
  const colour = smoky && `rgb(${smoky.join()})`;
  const scale = Math.min(1, 700 / Math.max(one.tall, one.wide * 0.7));
  const shake =
    part > 0 && part < 0.5 ? 20 * Math.sin(time * 140) * (1 - 2 * part) : part <= 0 ? 3 * Math.sin(time * 90) : 0;
  return {
    drawing:
      (part < 0.1
        ? one.draw({ x: shake, scale })
        : one.draw({ scale, as: colour ? undefined : { isRuined: true }, opacity: colour ? 1 : 0.9 })) +
      (part > 0.1 && !colour
        ? place(flame(time), { x: -size * 0.3, scale: size / 260 }) +
          place(flame(time, 0.4), { x: size * 0.28, scale: size / 300 })
        : '') +
      explosion(0, -one.tall * scale * 0.5, size, part, { colour }) +
      (colour ? smoke(0, -one.tall * scale, time, { colour, size: 120, drift: 40, rise: 460, count: 9 }) : ''),
    over: part > 0 && part < 0.08 ? fill('M-900 -900H900V900H-900Z', '#FFF8E0', { opacity: 0.8 }) : undefined,
    view: { x: shake, y: -300, zoom: 1.05 },
  };
}

/** One behind the other. */
function pursuing(scene: Scene): Shown {
  const { by, to, time, seconds, setting } = scene;
  const passed = time * seconds * 1600;
  const isRoad = [...by, ...to].some(one => WHEELED.test(carrierOf(one)));
  // The pursuers gain 160 over the scene but do not catch up.
  const gap = mix(760, 600, time);
  const row = (players: readonly Player[], x: number, way: number) =>
    players
      .slice(0, 3)
      .map((one, i) =>
        drive(one, x + way * i * 420, 36 + (i % 2) * 30 + 4 * Math.sin(time * 80 + i), passed / 400, true),
      )
      .join('');
  const inAir = !isRoad && [...by, ...to].every(one => AERIAL.test(carrierOf(one)));
  const all = row(to, gap / 2, 1) + row(by, -gap / 2, -1);
  return {
    drawing:
      (isRoad ? road(passed, /snow/.test(setting)) : '') +
      (inAir ? starlines(passed, 0.8) + place(all, { y: -260 }) : all),
    passed,
    isAlone: true,
  };
}

/** Light from one to the other. */
function shooting(scene: Scene): Shown {
  const { by, to, time, side } = scene;
  const [one, second] = by as [Player, ...Player[]];
  // The rows for fight and shoot demand two in by and to together, so with an empty to there is a
  // second.
  const other = to[0] ?? second!;
  const room = Math.min(side, 780) * 0.56;
  const scale = (of: Player) => Math.min(1, 560 / of.wide);
  const [a, b] = [
    { x: -room, y: -190 + 30 * sway(time, 1) },
    { x: room, y: -430 + 30 * sway(time, 1, 0.4) },
  ];
  // Even shots come from the left and odd ones from the right. A shot starts every 0.19 of the
  // scene and flies for 0.31, so two may be under way at once.
  const beams = times(5, i => {
    const own = time * 3.2 - i * 0.6;
    if (own < 0 || own > 1) return '';
    const [from, till] = i % 2 ? [b, a] : [a, b];
    const [x, y] = [mix(from.x, till.x, own), mix(from.y, till.y, own) - 70];
    return (
      line(`M${x} ${y}l${(till.x - from.x) * 0.09} ${(till.y - from.y) * 0.09}`, i % 2 ? '#FF5A4A' : '#6AF08A', 12) +
      (own > 0.9 ? explosion(till.x, till.y - 70, 90, (own - 0.9) * 9) : '')
    );
  });
  return {
    drawing:
      starlines(time * 500, 0.1) +
      one.draw({ ...a, scale: scale(one), isAloft: true }) +
      other.draw({ ...b, scale: scale(other), flip: true, isAloft: true }) +
      beams +
      explosion(b.x, b.y - 70, 240, (time - 0.78) * 4.4),
    isAlone: true,
  };
}

/**
 * Unlike all, this lets every one be of another kind, so a car and a train may crash together.
 */
const anyOf =
  (...kinds: RegExp[]) =>
  ({ by }: Scene) =>
    by.length > 0 && by.every(one => kinds.some(kind => kind.test(carrierOf(one))));
const rides = ({ by }: Scene) => by.length > 0 && by.every(one => one.mount);

function riding(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const isFast = isHasty(scene);
  const inAir =
    scene.beat.way === 'air' ||
    scene.ground === 'air' ||
    by.some(one => /^(?:dragon|griffin|pegasus|broom|flyingcarpet)$/.test(carrierOf(one)));
  const passed = time * seconds * (isFast ? 900 : 420);
  // Speed lengthens the stride as well: 420 / 330 is 1.3 rounds a second and 900 / 520 is 1.7,
  // where the short stride would give 2.7.
  const drawing = by
    .slice(0, 3)
    .map((one, i) =>
      mounted(
        one,
        { x: ((Math.min(3, by.length) - 1) / 2 - i) * 430, y: inAir ? -150 + 30 * sway(time, 1, i / 3) : (i % 2) * 26 },
        passed / (isFast ? 520 : 330),
        isFast,
      ),
    )
    .join('');
  return { drawing: (inAir ? clouds(passed) : '') + drawing, passed, isAlone: true };
}

/**
 * The order sorts names that fit several rows. A tram goes on rails, and somebody on a broom,
 * aerial and mounted at once, is kept out of flying and left to riding. Somebody on a bicycle fits
 * driving before riding.
 */
const going = [
  { when: all(RAILED), play: railing },
  { when: all(WHEELED), play: driving },
  { when: all(AFLOAT), play: sailing },
  { when: (scene: Scene) => all(AERIAL)(scene) && !rides(scene), play: flying },
  { when: rides, play: riding },
];

/**
 * Deeds with the same movement share going. Where rows overlap, the special one stands first: in
 * soar, a balloon with a person nearby fits both released and rising.
 */
export const vehicles: Deeds = {
  go: going,
  leave: going,
  pass: going,
  hover: going,
  arrive: [{ when: scene => all(AERIAL)(scene) && !rides(scene), play: appearing }, ...going],
  approach: [
    { when: scene => scene.by.every(one => !one.isPerson) && all(AERIAL)(scene), play: appearing },
    { when: all(WHEELED), play: driving },
    { when: all(AFLOAT), play: sailing },
  ],
  soar: [
    {
      when: ({ by, others }) =>
        by.length === 1 &&
        /^(?:balloon|balloons|paperlantern|kite)$/.test(by[0]!.name) &&
        others.some(one => one.isPerson),
      play: released,
    },
    { when: scene => all(AERIAL)(scene) && !rides(scene), play: rising },
  ],
  land: [{ when: scene => all(AERIAL)(scene) && !rides(scene), play: landing }],
  appear: [{ when: scene => all(AERIAL)(scene), play: appearing }],
  surge: [{ when: scene => scene.beat.pose === 'breakers' && scene.to.length > 0, play: sailing }],
  skid: [{ when: all(WHEELED), play: driving }],
  crash: [{ when: anyOf(WHEELED, RAILED, AFLOAT, AERIAL), play: crashing }],
  burst: [{ when: ({ by, to }) => [...by, ...to].length > 0 && ![...by, ...to][0]!.isPerson, play: exploding }],
  chase: [
    {
      // The chased have to be things or mounted; somebody fleeing on foot does not fit this row.
      when: scene =>
        scene.to.length > 0 &&
        anyOf(WHEELED, AERIAL, AFLOAT)(scene) &&
        scene.to.every(one => !one.isPerson || one.mount),
      play: pursuing,
    },
  ],
  fight: [{ when: scene => all(AERIAL)(scene) && scene.by.length + scene.to.length > 1, play: shooting }],
  shoot: [{ when: scene => all(AERIAL)(scene) && scene.by.length + scene.to.length > 1, play: shooting }],
};
