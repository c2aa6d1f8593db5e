/*
 * Changes a finished outdoor set to fit the weather and the state of the place. asTold chooses,
 * and each helper returns a copy of the set with layers added on top or with its movement
 * replaced; the set it was given is not altered. Snow is laid first, and at most one other change
 * follows it. Nearly all of this needs flat ground, and fire alone does without.
 */
import {
  along,
  beam,
  blend,
  disc,
  type FilmSet,
  fill,
  type Kit,
  line,
  place,
  plume,
  rect,
  shine,
  stop,
  times,
  WIDE,
} from '../kit';
import { flames } from '../rooms/light';
import { stateOf } from '../rooms/states';
import { isDark } from './buildings';
import { bush, rock, tuft } from './plants';

/** What has become of a place out of doors: it is on fire, nobody lives there any more, or it is Christmas. */
export function asTold(given: FilmSet, kit: Kit): FilmSet {
  // Snow comes before the choice of state, so fire, wrecks or strings of lamps are added to a set
  // that is already white. The copy keeps its ground, which the tests below still read.
  const set = kit.weather === 'snow' && given.ground === 'flat' ? snowy(given, kit) : given;
  const state = stateOf(kit.where);
  if (state === 'burning') return burning(set, kit);
  if ((state === 'abandoned' || state === 'overgrown') && set.ground === 'flat') return overgrown(set, kit);
  if (state === 'christmas' && set.ground === 'flat') return festive(set, kit);
  // Autumn is asked for last: a burning place, or a flat one that is abandoned or at Christmas,
  // gets no leaves. An abandoned roof passes through to here and comes back as it was.
  return kit.says(AUTUMN) && set.ground === 'flat' ? leafy(set, kit) : set;
}
const AUTUMN = /\b(?:autumn\w*|october|november|falling leaves|fallen leaves)\b/i;

/** It lies on all of the ground, whatever grows there in summer. */
const snowy = (set: FilmSet, { hour, where }: Kit): FilmSet => {
  const [white, blue] =
    hour === 'night' ? ['#B4C6F4', '#8AA4E4'] : hour === 'day' ? ['#FFFFFF', '#D4E4F6'] : ['#FFF6F4', '#DCD4F0'];
  // The snow fades in from nothing at -196 to 0.97 at -46, and the even sheet takes over at -47
  // with the same 0.97, so no seam shows. It has to be the last layer to cover what grows there.
  return {
    ...set,
    layers: [
      ...set.layers,
      {
        far: 0,
        drawing:
          rect(
            -WIDE,
            -196,
            2 * WIDE,
            150,
            beam([stop(0, white, 0), stop(0.5, white, 0.8), stop(1, white, 0.97)], 0, -196, 0, -46),
          ) +
          rect(-WIDE, -47, 2 * WIDE, 1200, white, 0, { opacity: 0.97 }) +
          along(
            22,
            where.seed + 5,
            (_, { between }) =>
              fill(`M${-between(90, 210)} 0Q0 ${-between(14, 30)} ${between(90, 210)} 0Z`, blue, { opacity: 0.7 }),
            120,
          ),
      },
    ],
  };
};

const LEAVES = ['#E8742A', '#F2A83A', '#C8442E'];
/** Leaves lie everywhere, and more of them are falling. */
const leafy = (set: FilmSet, kit: Kit): FilmSet => ({
  ...set,
  layers: [
    ...set.layers,
    {
      far: 0,
      drawing: along(150, 31, (_, { between, pick }) =>
        place(disc(0, 0, between(9, 17), kit.tone(pick(LEAVES)), 6), { y: between(-70, 130), turn: between(-30, 30) }),
      ),
    },
  ],
  aliveFar: 0.1,
  // A set has a single alive, so this takes the place of what the set moved before, such as the
  // streaks on a river.
  alive: seconds =>
    times(26, i => {
      // Leaves fall from -880 to just short of 20, at 70 to 124 a second, so one trip takes about
      // 13 seconds for the slowest and 7 for the fastest.
      const y = ((i * 211 + seconds * (70 + (i % 4) * 18)) % 900) - 880;
      const x = -WIDE + ((i * 397) % (2 * WIDE)) + 50 * Math.sin(seconds * 1.1 + i);
      return place(disc(0, 0, 13, kit.tone(LEAVES[i % 3]!), 7), { x, y, turn: 60 * Math.sin(seconds * 1.6 + i) });
    }),
});

/** So far away that people stand before the fire, and not in it. */
const FIRE = 0.5;
/**
 * The layers stay as they are; the fire is the set's movement and replaces any it had. Smoke is
 * painted first, then the glow, then the flames in front. The rim light turns orange but keeps the
 * side the set gave it, or takes the kit's side if there was none.
 */
const burning = (set: FilmSet, kit: Kit): FilmSet => ({
  ...set,
  aliveFar: FIRE,
  alive: seconds =>
    times(3, i =>
      plume(-900 + i * 860, -260, seconds + i * 5, blend(kit.dark, '#5A2A2A', 0.4), { size: 90, rise: 900 }),
    ) +
    shine(0, -260, 1300, '#FF8A2E', 0.45 + 0.06 * Math.sin(seconds * 9)) +
    times(7, i =>
      place(flames(seconds + i * 0.7, 150 + (i % 3) * 60, 190 + ((i * 53) % 4) * 70), { x: -1380 + i * 460, y: -130 }),
    ),
  light: { ...set.light, rim: { colour: '#FFB054', side: set.light.rim?.side ?? kit.side } },
});

/** Grass in the cracks, and what has been left behind. */
function overgrown(set: FilmSet, kit: Kit): FilmSet {
  // Wrecks appear only if the words speak of cars, roads or a town; other places get just cracks,
  // grass and stones.
  const hasCars = kit.says(/\b(?:cars?|road|street|highway|motorway|freeway|parking|city|town|petrol|gas station)\b/i);
  const rust = kit.tone('#9A5A3E', 0.1);
  // Drawn once around x 0 with the ground at y 0, then placed three times with the middle one
  // mirrored.
  const wreck =
    fill('M-150 0V-46Q-140 -62 -88 -64L-46 -108H54L106 -64Q148 -58 152 -36V0Z', rust) +
    fill('M-72 -66L-38 -98H2V-66ZM14 -66V-98H48L82 -66Z', kit.dark) +
    rect(-110, -8, 60, 16, kit.dark, 6) +
    rect(50, -8, 60, 16, kit.dark, 6) +
    place(bush(kit, 90, 0.06), { x: -96, y: -58 }) +
    times(3, i => place(tuft(kit.tone('#6E9A4E', 0.06), 70, 6), { x: -120 + i * 120, y: 6 }));
  return {
    ...set,
    layers: [
      ...set.layers,
      ...(hasCars
        ? [{ far: 0.16, drawing: times(3, i => place(wreck, { x: -1180 + i * 1010, y: -70, flip: i === 1 })) }]
        : []),
      {
        far: 0,
        drawing:
          along(14, 21, (_, { between }) =>
            line(`M0 ${between(-40, 60)}l34 16l-10 24l42 26`, kit.dark, 5, { opacity: 0.4 }),
          ) +
          along(44, 22, (_, { between }) =>
            place(tuft(kit.tone('#7EA452', 0.04), between(26, 80), 6, 0.4), { y: between(-56, 80) }),
          ) +
          along(8, 23, (_, { between }) => place(rock(kit, between(40, 90)), { y: between(-50, -30) })),
      },
    ],
  };
}

/** Lamps on strings, from one side to the other. */
const festive = (set: FilmSet, kit: Kit): FilmSet => ({
  ...set,
  layers: [
    ...set.layers,
    {
      far: 0.15,
      drawing: times(8, n =>
        place(
          line('M0 0Q200 120 400 0', kit.dark, 5) +
            times(9, i => {
              const part = (i + 0.5) / 9;
              // The same curve as the string: with its control point at 200, 120 the height is 240
              // * part * (1 - part). The 10 lets the lamp hang below it. The middle one, part 0.5,
              // comes to 200, 70.
              const [x, y] = [400 * part, 240 * part * (1 - part) + 10];
              const colour = ['#FFD45E', '#FF5A4A', '#6AE08A', '#FFF4DC'][i % 4]!;
              // The halo is added only in the dark, and before the lamp, so the lamp stays sharp
              // on top of it.
              return (isDark(kit) ? shine(x, y, 44, colour, 0.7) : '') + disc(x, y, 10, colour, 13);
            }),
          { x: -WIDE + n * 400, y: -700 },
        ),
      ),
    },
  ],
});
