/*
 * Draws four settings at sea: a ship's deck, open water, the sea floor, and a lighthouse on its
 * rock. Still parts are built once in make as layers, while moving parts are functions that turn a
 * number of seconds into a drawing and keep no state between calls. The deck and the open water
 * share the rolling waves, and the open water and the rock share the turning light. Words in the
 * place, the weather and the hour choose between calm and rough, lit and unlit.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  fill,
  floor,
  heavens,
  type Kit,
  line,
  type Maker,
  many,
  place,
  pool,
  ray,
  rect,
  shine,
  stop,
  TOP,
  times,
  WIDE,
} from '../kit';
import { house, isDark, LAMP, lighthouse } from './buildings';
import { rock, sidesOf, sunward, tuft } from './plants';
import { sea, swell } from './waters';

/** Waves that roll, lighter at their crests. */
const rolling =
  (kit: Kit, y: number, high: number, colour = '#1F6E8E') =>
  (seconds: number) =>
    times(3, row => {
      // Row 0 is the farthest. Nearer rows are toned less for distance, mixed with more dark, 0,
      // 0.14 and 0.28, and stand lower and higher: 54 further down and half of high taller for
      // each row.
      const own = blend(kit.tone(colour, 0.24 - row * 0.1), kit.dark, row * 0.14);
      const [at, up] = [y + row * 54, high * (1 + row * 0.5)];
      // Neighbouring rows run in opposite directions, at 0.012, -0.020 and 0.028 a second, so they
      // slide past each other and do not move as one sheet.
      const ahead = seconds * (0.012 + row * 0.008) * (row % 2 ? -1 : 1);
      const count = 10 - row * 2;
      // The light swell is painted first and the darker one 7 lower on top, which leaves only a
      // thin bright crest. Both need the same sine and the same ahead, or the crest would come
      // loose from its wave.
      return (
        swell(at + 4 * Math.sin(seconds * 1.4 + row * 2), up, count, ahead)(blend(own, kit.glow, 0.34)) +
        swell(at + 7 + 4 * Math.sin(seconds * 1.4 + row * 2), up, count, ahead)(own)
      );
    });

/**
 * Stormy weather is enough by itself, and so is a word in the place. A place called waves
 * therefore counts as rough.
 */
const isWild = ({ weather, says }: Kit) => weather === 'storm' || says(/\b(?:storm\w*|rough|waves|tsunami)\b/i);

/** The planks, the rail and the ropes of a ship, with the sea behind them. */
export const deck: Maker = {
  names:
    "deck|ship|pirate ship|sailing ship|boat|ferry|yacht|galleon|ship's deck|cruise ship|ocean liner|raft|titanic|vessel|sail|crow's nest",
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#8E5A38');
    // Three ropes meet at the masthead at -1500, and seven rungs lie 150 apart below it, growing
    // from 30 to 210 long as the ropes spread. A way of -1 sends both ropes and rungs to the left.
    const ropes = (x: number, way: number) =>
      line(
        `M${x} -1500L${x + way * 420} -170M${x} -1500L${x + way * 320} -170M${x} -1500L${x + way * 520} -170${times(7, i => `M${x + way * (70 + i * 48)} ${-1180 + i * 150}h${way * (30 + i * 30)}`)}`,
        dark,
        7,
      );
    // Seams between planks start at the far edge and end at 1.9 times their distance from the
    // middle, so one that begins at x 200 runs out to 380 and the deck seems to come towards the
    // viewer. The waves have far 0.5, between the sea at 0.9 and the masts at 0.12.
    return {
      isIndoors: false,
      ground: 'deck',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 110 }, low: -230 }) },
        { far: 0.9, drawing: sea(kit, -230) },
        {
          far: 0.12,
          drawing: times(2, i =>
            place(
              fill('M60 -1700H720Q840 -1160 700 -560Q380 -500 60 -560Z', kit.tone('#F2E4C8', 0.06)) +
                fill('M60 -1700H220Q330 -1160 200 -536L60 -560Z', kit.tone('#B89A7C', 0.06), { opacity: 0.6 }) +
                line('M20 -548Q380 -490 740 -548', dark, 16) +
                ropes(0, -1) +
                rect(-30, -1700, 60, 1720, own, 10) +
                rect(sunward(kit) > 0 ? 12 : -30, -1700, 18, 1720, light, 6),
              { x: i ? 1180 : -420, flip: false },
            ),
          ),
        },
        {
          far: 0,
          drawing:
            along(20, 2, () => fill('M-13 -150h26v40q12 40 0 80v36h-26v-36q-12 -40 0 -80Z', own)) +
            rect(-WIDE, -172, 2 * WIDE, 30, own) +
            rect(-WIDE, -172, 2 * WIDE, 8, light) +
            rect(-WIDE, -34, 2 * WIDE, FOOT, beam([own, dark, kit.dark], 0, -34, 0, 360)) +
            line(
              times(24, i => `M${-WIDE + 67 + i * 133.3} -34L${(-WIDE + 67 + i * 133.3) * 1.9} ${FOOT}`),
              kit.dark,
              5,
              { opacity: 0.5 },
            ) +
            pool(0, 0, 620, 50, kit.glow, 0.3),
        },
      ],
      alive: isWild(kit) ? rolling(kit, -220, 34) : rolling(kit, -200, 8),
      aliveFar: 0.5,
      light: kit.light,
    };
  },
};

/** Nothing but water, with whoever swims or sails on it. */
export const ocean: Maker = {
  names: 'sea|ocean|open sea|open water|water|waters|high seas|pacific|atlantic|waves|rowing boat|lifeboat|iceberg',
  hour: 'dusk',
  make: (_, kit) => {
    const berg = (size: number) =>
      fill(
        `M${-size} 8L${-size * 0.7} ${-size * 0.6}L${-size * 0.2} ${-size}L${size * 0.2} ${-size * 0.5}L${size * 0.6} ${-size * 0.7}L${size} 8Z`,
        kit.tone('#EAF4FC', 0.4),
      ) + fill(`M${-size * 0.2} ${-size}L${size * 0.2} ${-size * 0.5}L0 8H${-size * 0.5}Z`, kit.tone('#9CC0DC', 0.4));
    // Made once here and called later with the seconds. Crest height is 52 in rough water and 18
    // otherwise.
    const waves = rolling(kit, -110, isWild(kit) ? 52 : 18);
    const hasLight = kit.says(/\b(?:lighthouse|beacon)\b/i);
    // The lighthouse goes on the side away from the light. Its rock, its tower and its beam use
    // this same x.
    const x = sunward(kit) * -380;
    return {
      isIndoors: false,
      ground: 'water',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 130, y: -380 }, low: -230 }) },
        {
          far: 0.9,
          drawing:
            sea(kit, -230) +
            (hasLight
              ? place(rock(kit, 420, 0.4, '#4E4A58'), { x, y: -214 }) + place(lighthouse(kit, 330, 0.2), { x, y: -330 })
              : ''),
        },
        {
          far: 0.7,
          drawing: kit.says(/\b(?:ice\w*|arctic|antarctic\w*|polar|titanic)\b/i)
            ? along(5, 4, (_, { between }) => place(berg(between(130, 260)), { y: -196 }))
            : '',
        },
      ],
      // The lamp's height repeats the tower's foot at -330 and its height of 330 from the layer
      // above, so a change there has to be made here too. The waves come after the beam and are
      // painted over it.
      alive: seconds =>
        (hasLight && isDark(kit) ? turningLight(kit, x, -330 - 330 * LAMP, seconds) : '') + waves(seconds),
      light: kit.light,
    };
  },
};

export const depths: Maker = {
  names:
    'under water|underwater|under the sea|seabed|sea floor|ocean floor|coral reef|reef|deep sea|atlantis|bottom of the sea|bottom of the ocean|aquarium tank|shipwreck|kelp',
  hour: 'day',
  make: (_, kit) => {
    // Any hour but night gets the bright pair. These two colours feed the water, the hills, the
    // plants and the fish.
    const [top, low] = kit.hour === 'night' ? ['#0E4A7A', '#041428'] : ['#4CC4D0', '#0B3E66'];
    const weed = (colour: string, high: number) =>
      fill(
        `M-12 6Q${-high * 0.14} ${-high * 0.3} 0 ${-high * 0.5}T4 ${-high}Q${high * 0.2} ${-high * 0.7} 14 ${-high * 0.46}T16 6Z`,
        colour,
      );
    const coral = (colour: string, high: number) =>
      line(
        `M0 6V${-high * 0.4}M0 ${-high * 0.2}L${-high * 0.3} ${-high * 0.6}V${-high * 0.86}M0 ${-high * 0.36}L${high * 0.24} ${-high * 0.66}V${-high}M0 ${-high * 0.4}V${-high * 0.8}`,
        colour,
        high * 0.12,
      );
    // Replaces the kit's tone under water: 0.3 of the deep colour is mixed in first, then more of
    // the upper colour the farther away a thing is, so distance fades into water and not into air.
    const tone = (colour: string, far: number) => blend(blend(colour, low!, 0.3), top!, far);
    // The light is written out here and not taken from the kit, apart from the side of the rim, so
    // that it matches the water at night and by day.
    return {
      isIndoors: false,
      ground: 'water',
      layers: [
        {
          far: 1,
          drawing:
            rect(-WIDE, TOP, 2 * WIDE, FOOT - TOP, beam([blend(top!, '#FFFFFF', 0.4), top!, low!], 0, -1050, 0, 160)) +
            times(5, i => ray(-700 + i * 340, -1200, -1000 + i * 430, 40, [70, 260], '#E8FFF4', 0.26)),
        },
        {
          far: 0.75,
          drawing: fill(
            `M${-WIDE} ${FOOT}V-190Q-1300 -420 -1000 -240T-400 -300T200 -170T900 -360T${WIDE} -190V${FOOT}Z`,
            tone('#1E6A86', 0.45),
          ),
        },
        {
          far: 0.4,
          drawing:
            fill(
              `M${-WIDE} ${FOOT}V-110Q-1300 -260 -1050 -130T-300 -120T500 -110T1150 -230T${WIDE} -110V${FOOT}Z`,
              tone('#174E70', 0.2),
            ) + along(13, 6, (_, { between }) => place(weed(tone('#2E8A7A', 0.2), between(200, 420)), { y: -110 })),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -20Q-1200 -50 -800 -24T0 -20T800 -26T${WIDE} -20V${FOOT}H${-WIDE}Z`,
              beam([tone('#D8C090', 0.1), low!], 0, -30, 0, 330),
            ) +
            along(18, 7, (_, { between, pick }) =>
              place(coral(tone(pick(['#F2695C', '#F7A84A', '#E86AA0', '#9A6AD0']), 0.05), between(60, 150)), {
                y: between(-16, 10),
              }),
            ),
        },
      ],
      // Bubbles and fish are worked out from scratch on each call. Smooth movement relies on many
      // giving the same draws for the same numbers, with the seconds as the only thing that
      // changes.
      alive: seconds =>
        many(26, 5, ({ between }, i) => {
          const [x, y, r] = [between(-WIDE, WIDE), between(0, 1100), between(4, 13)];
          // A bubble rises 110 a second from 100 to -1000 and then starts again at the bottom,
          // every 10 seconds. One that drew y 1000 is at 100 - (1220 % 1100) = -20 after 2
          // seconds.
          return disc(x + 14 * Math.sin(seconds * 2 + i), 100 - ((y + seconds * 110) % 1100), r, '#E8FFFA', r, {
            opacity: 0.5,
          });
        }) +
        many(9, 8, ({ between }, i) => {
          const [x, y, size] = [between(0, 2 * WIDE), between(-720, -260), between(18, 34)];
          // Fish swim to the right at 60, 84 or 108 a second, and one that leaves at the right
          // edge comes back at the left.
          const at = ((x + seconds * 60 * (1 + (i % 3) * 0.4)) % (2 * WIDE)) - WIDE;
          // The fish is drawn about one unit long to each side with its nose at 1, facing the way
          // it swims; scale brings it to 18 to 34.
          return place(fill('M1 0Q0.2 -0.6 -0.6 0L-1.1 -0.4V0.4L-0.6 0Q0.2 0.6 1 0Z', tone('#F7A84A', 0.3)), {
            x: at,
            y: y + 8 * Math.sin(seconds + i),
            scale: size,
          });
        }),
      aliveFar: 0.2,
      light: {
        air: kit.hour === 'night' ? '#8CB4E0' : '#B4E4EC',
        edges: 0.5,
        rim: { colour: '#E4FFF6', side: kit.side },
      },
    };
  },
};

/** It goes round: now to the left, now to the right, and longest where it is seen from the side. */
function turningLight(kit: Kit, x: number, y: number, seconds: number) {
  // Runs between 1 and -1, one full round taking about 7 seconds. It serves as both the direction
  // and the length of the beam.
  const turn = Math.cos(seconds * 0.9);
  // At way 0 the beam shrinks to a line. The fade keeps its full length of 1400 whatever the way,
  // so a beam shortened to 750 still has almost half its glow at the end.
  const light = (way: number, strong: number) =>
    fill(
      `M${x} ${y}L${x + way * 1500} ${y - 170}V${y + 110}Z`,
      beam([stop(0, kit.glow, 1), stop(1, kit.glow, 0)], x, y, x + Math.sign(way) * 1400, y),
      { opacity: strong },
    );
  // Two beams point opposite ways, and the one to the right is the stronger: at turn 0.5 it has
  // 0.44 and the left one 0.28. They meet at 0.36 when turn is 0, so nothing jumps as they swap
  // sides.
  return light(turn, 0.36 + 0.16 * turn) + light(-turn, 0.36 - 0.16 * turn) + shine(x, y, 200, kit.glow, 0.9);
}

export const lighthouseRock: Maker = {
  names: 'lighthouse|beacon|lighthouse keeper',
  hour: 'dusk',
  make: (_, kit) => {
    // Away from the light, as on the open sea. The rock, the keeper's house and the lamp are
    // placed from this x, so the group moves as one.
    const x = sunward(kit) * -330;
    // The rock's flat top is at -262 and the tower and house stand at -256, sunk in slightly so
    // that no gap shows. The lamp is reckoned from that same -256 and the tower's height of 480.
    // The beam turns only when it is dark, and shares far 0.45 with the tower it belongs to.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {}, low: -230 }) },
        { far: 0.9, drawing: sea(kit, -230) },
        {
          far: 0.45,
          drawing:
            fill(
              `M${x - 620} -150Q${x - 420} -250 ${x - 200} -262H${x + 230}Q${x + 430} -240 ${x + 640} -150Z`,
              kit.tone('#4E4A58', 0.2),
            ) +
            place(house(kit, { wide: 200, high: 110, wall: '#EFE4D0', far: 0.2, n: 3 }), { x: x + 190, y: -256 }) +
            place(lighthouse(kit, 480, 0.1), { x, y: -256 }),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#5A6A5A', -76, 0.1) +
            along(11, 7, (_, { between }) => place(rock(kit, between(90, 220)), { y: -60 })) +
            along(40, 8, (_, { between }) =>
              place(tuft(kit.tone('#7E9A66', 0.05), between(26, 60), 6, 0.9), { y: between(-50, 80) }),
            ),
        },
      ],
      alive: isDark(kit) ? seconds => turningLight(kit, x, -256 - 480 * LAMP, seconds) : undefined,
      aliveFar: 0.45,
      light: kit.light,
    };
  },
};
