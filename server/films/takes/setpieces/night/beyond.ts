/*
 * Shows a door, wardrobe or fridge opening on another land, seen from a room or from a bare
 * landscape. The words of the scene decide the kind of door, how far it opens, what lies behind it
 * and what surrounds it. If a person takes part, they open it from this side and step closer;
 * otherwise somebody may come out of it. One opening value drives the leaves, and through `shows`
 * the light on the floor and the drifting bits, so these stay together.
 */
import { beam, clipTo } from '../../../../../art/lib/svg';
import { stride } from '../../../people/actor';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { isDark, isSea, worldIn } from '../out/worlds';
import { composed, squareOf } from './square';

/** Somebody opens a wardrobe, a fridge or a door, and there is a whole land in it. */

const [HALF, TOP, LOW] = [196, -330, 262];

/** A leaf that swings towards us on its hinge. */
function leaf(side: number, open: number, wide: number, [face, edge, panel]: readonly string[]) {
  // In radians, so a full opening is about 112 degrees. Past a right angle the cosine turns
  // negative and the free edge ends outside the frame: a leaf 196 wide goes from x 0 when shut to
  // about 269.
  const a = open * 1.95;
  const [x, end] = [side * HALF, side * (HALF - wide * Math.cos(a))];
  const up = 52 * Math.sin(a);
  // `part` runs from 0 at the hinge to 1 at the free edge. Heights are pushed away from y 0 in
  // proportion to it, so the free edge looks taller and therefore nearer.
  const at = (part: number, y: number) =>
    `${mix(x, end, part).toFixed(1)} ${(y + (y < 0 ? -1 : 1) * up * part).toFixed(1)}`;
  // The panels go through the same mapping as the leaf, so they narrow and slant with it.
  const quad = (a1: number, a2: number, y1: number, y2: number) =>
    `M${at(a1, y1)}L${at(a2, y1)}L${at(a2, y2)}L${at(a1, y2)}Z`;
  return (
    fill(quad(0, 1, TOP, LOW), face!) +
    fill(quad(0.14, 0.86, TOP + 40, -60), panel!) +
    fill(quad(0.14, 0.86, -20, LOW - 40), panel!) +
    line(`M${at(1, TOP)}L${at(1, LOW)}`, edge!, 8)
  );
}
/**
 * The order within each list is face, edge, panel, as `leaf` unpacks it.
 */
const WOODEN = ['#9A6238', '#6E4226', '#AE7444'];
const WHITE = ['#DCE6EC', '#A8B8C4', '#EAF2F6'];
const PAINTED = ['#2E7A78', '#1C5654', '#3A8E8A'];

/** Where a door stands that belongs to no house. */
const LANDS: readonly (readonly [RegExp, readonly string[], readonly string[]])[] = [
  [/\b(?:desert|dunes?|sand)\b/, ['#3A2A6E', '#C8508A', '#FFB066'], ['#E89A5A', '#8A4A4E']],
  [/\b(?:snow\w*|ice|arctic|frozen)\b/, ['#2A3A7E', '#7A9AD8', '#E8F0FC'], ['#E8F2FC', '#8AA4D0']],
  [/\b(?:forest|woods?|field|meadow|moor|hill)\b/, ['#1A2A5E', '#4A6AA0', '#C8C8A0'], ['#4A7A52', '#1E3A34']],
  [/\b(?:beach|sea|ocean|shore)\b/, ['#2A3A7E', '#8A7AC0', '#FFC89A'], ['#E8C890', '#9A7458']],
];

export function beyond(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  // The first person found takes the lead, wherever they are in the list. Only without one does
  // the first of the cast count as the beast, and only then can the door stand outdoors.
  const one = scene.by.find(each => each.isPerson);
  const guest = scene.to[0];
  const beast = one ? undefined : scene.by[0];
  const isAjar = /\b(?:just a (?:bit|little|crack)|a crack|ajar|slightly)\b/.test(told);
  // The first pattern that matches wins, so "snow in the forest" gives the snowy land. Each entry
  // holds three sky colours and then two for the ground.
  const outside = one ? undefined : LANDS.find(([words]) => words.test(told));
  const isCold = /\b(?:fridge|freezer|refrigerator)\b/.test(told);
  // The word "door" by itself forces one leaf, even in "wardrobe door". "doors" doesn't trip that
  // test, because the word boundary fails before the s.
  const isPaired = /\b(?:wardrobe|closet|cupboard|cabinet|armoire|gates?|doors)\b/.test(told) && !/\bdoor\b/.test(told);
  const glows = /\bglow\w*|\blight\b|\bshin\w+/.test(told);
  // What is around a lonely door isn't what is behind it.
  const inner = outside ? told.replace(outside[0], () => '') : told;
  // The world is looked up after the word for the surroundings was cut out; otherwise a door in
  // the desert could open on the same desert.
  const world = worldIn(inner);
  // A dark world is painted as plain warm light in every case below. This flag only decides
  // whether white specks rise in it as well.
  const isLight = isDark(world) && (glows || !outside);
  const isIcy = /\b(?:snow\w*|ice|winter|narnia)\b/i.test(told);
  const tones = isCold ? WHITE : isPaired ? WOODEN : PAINTED;
  const open = from(0.2, 0.46) * (isAjar ? 0.34 : 1);
  // A door left ajar opens to 0.34, which would give very little light. This raises it to 0.544,
  // just enough to pass the 0.5 at which the drifting bits appear.
  const shows = isAjar ? open * 1.6 : open;
  const colour = isSea(world) ? '#BFE6FA' : isDark(world) ? '#FFE9B0' : '#FFF2C0';
  const hole = `M${-HALF} ${TOP}H${HALF}V${LOW}H${-HALF}Z`;
  const land =
    isLight || (outside && isDark(world))
      ? rect(-HALF, TOP, HALF * 2, LOW - TOP, beam(['#FFFFFF', '#FFE9A8', '#FFB85A'], 0, TOP, 0, LOW))
      : place(world(HALF * 1.5, 330, now, scene.time), { y: -34 });
  // Whoever opened it from there is only a shadow yet.
  const comes = outside || guest ? from(0.5, 0.74) : 0;
  // At 0 nothing is drawn. After that the figure grows from 0.4 to full size while a warm veil
  // over it thins from 0.34 to nothing. A guest who isn't a person is also fitted into 300 by 340,
  // at no more than 3 times its size.
  const stranger = comes
    ? (guest ?? extra('a tall man in a long black coat and a black hat')).draw({
        x: mix(40, 0, comes),
        y: LOW + 6 * comes,
        scale: mix(0.4, 1, comes) * (guest && !guest.isPerson ? Math.min(3, 300 / guest.tall, 340 / guest.wide) : 1),
        pose: { face: 'stern', gaze: 0.1, wind: 0.4, wave: now, legs: stride(comes * 2.2, 18 * (comes < 1 ? 1 : 0.2)) },
      }) + rect(-HALF, TOP, HALF * 2, LOW - TOP, '#FFC878', 0, { opacity: 0.34 * (1 - comes) })
    : '';
  // The land is drawn wider than the doorway, so the clip is what keeps it and the stranger
  // inside. The specks loop over 600, slightly more than the 592 of the hole, so they have left
  // the top before they start again.
  const inside = `<g clip-path="${clipTo(hole)}">${land}${stranger}${isLight ? many(16, 4, ({ between }) => disc(between(-HALF, HALF), LOW - ((between(0, 600) + now * 90) % 600), between(3, 8), '#FFFFFF')) : ''}</g>`;
  // Two leaves share the opening and one has to span all 392 of it.
  const wide = isPaired ? HALF : HALF * 2;
  const leaves = isPaired ? leaf(-1, open, wide, tones) + leaf(1, open, wide, tones) : leaf(1, open, wide, tones);
  // The knobs have fixed positions and don't swing with the leaf, so they have to go as soon as it
  // moves.
  const knobs =
    open < 0.08
      ? isPaired
        ? disc(-22, -10, 12, '#F0C860') + disc(22, -10, 12, '#F0C860')
        : disc(-HALF + 40, -10, 15, '#F0C860')
      : '';
  const around = outside
    ? rect(-1400, -1400, 2800, 1700, beam([...outside[1]], 0, -700, 0, 200)) +
      disc(-250, 60, 92, '#FFE8B0') +
      fill('M-1400 200Q-900 60 -500 170T300 140T1400 190V1500H-1400Z', outside[2][1]!, { opacity: 0.7 }) +
      fill('M-1400 250Q-700 180 0 234T1400 220V1500H-1400Z', beam([...outside[2]], 0, 220, 0, 900)) +
      many(20, 5, ({ between }) => {
        // Each streak crosses from -900 to 900, and its opacity is 0 at both ends, so the restart
        // doesn't show.
        const own = (now * 0.3 + between(0, 1)) % 1;
        return line(`M${-900 + own * 1800} ${between(260, 520)}h${between(60, 130)}`, '#FFFFFF', 4, {
          opacity: 0.34 * Math.sin(own * Math.PI),
        });
      })
    : rect(-1400, -1400, 2800, 1690, beam(['#4A3A68', '#7A5A7E', '#5E4668'], 0, -700, 0, 280)) +
      times(22, i => rect(-1380 + i * 128, -1400, 40, 1690, '#8A6A8E', 0, { opacity: 0.25 })) +
      rect(-1400, 262, 2800, 30, '#3A2A4E') +
      rect(-1400, 290, 2800, 1300, beam(['#7A5448', '#3E2A34'], 0, 290, 0, 800)) +
      times(13, i => line(`M${-900 + i * 150} 292L${-2100 + i * 350} 1500`, '#4E3438', 6)) +
      place(
        rect(-74, -92, 148, 184, '#C89A4A', 6) +
          rect(-60, -78, 120, 156, '#3A5A7E') +
          fill('M-60 78L-10 -10L24 40L40 20L60 78Z', '#7AA08A'),
        { x: -420, y: -150 },
      ) +
      place(rect(-64, -64, 128, 128, '#C89A4A', 6) + disc(0, 0, 46, '#E8C8A0'), { x: 440, y: -190 });
  // A solid slab, not a ring: the land has to be painted over its middle afterwards.
  const casing = isPaired
    ? rect(-HALF - 34, TOP - 46, HALF * 2 + 68, LOW - TOP + 76, '#7A4A2A', 10) +
      fill(`M${-HALF - 60} ${TOP - 40}Q0 ${TOP - 120} ${HALF + 60} ${TOP - 40}Z`, '#8E5A34') +
      rect(-HALF - 24, LOW + 20, 40, 34, '#5E3820') +
      rect(HALF - 16, LOW + 20, 40, 34, '#5E3820')
    : rect(-HALF - 28, TOP - 30, HALF * 2 + 56, LOW - TOP + 34, isCold ? '#C4D2DC' : '#8A5A38', isCold ? 24 : 4);
  // The light fans out as the door opens, at full from 196 either side at the sill to about 470 at
  // the bottom.
  const spill =
    shows > 0.02
      ? fill(
          `M${-HALF * shows} ${LOW + 6}H${HALF * shows}L${HALF * (0.6 + 1.8 * shows)} 900H${-HALF * (0.6 + 1.8 * shows)}Z`,
          colour,
          { opacity: 0.34 * shows },
        )
      : '';
  // They step back, and then to the very edge of it.
  const [sees, goes] = [from(0.4, 0.48), from(0.58, 0.78)];
  const child = one ? one.high < 0.8 : false;
  const size = child ? 1.16 : 1.06;
  // Nested so that the two moves follow each other: from -276 back to -306 in surprise, then
  // forward to -214.
  const x = mix(mix(-276, -306, sees), -214, goes);
  // The hand moves with the opening, outwards to the left for a pair and to the right for a single
  // leaf, which is hinged on the right.
  const reach: Point = [isPaired ? mix(-26, -HALF - 60, open) : mix(-HALF + 30, -60, open), mix(-10, 10, open)];
  // `hands` and `arms` never apply together: a hand is on the door until `sees` reaches 0.1, the
  // arms are flung out until `goes` reaches 0.2, and then one hand stretches forward, lower for a
  // child.
  const person = one?.draw({
    x,
    y: 352,
    scale: size,
    hands:
      sees < 0.1
        ? [undefined, reach]
        : goes > 0.2
          ? [[x + 120, 10 - 40 * goes + (child ? 90 : 0)], undefined]
          : undefined,
    pose: {
      face: sees > 0.2 ? (goes > 0.4 ? 'glad' : 'shocked') : 'calm',
      gaze: 0.95,
      nod: -4 * sees,
      lean: mix(4, -7, sees) + 11 * goes,
      wind: -0.5 * shows,
      wave: now,
      ...(sees > 0.1 &&
        goes < 0.2 && {
          arms: [
            [50, 120],
            [-50, -110],
          ] as const,
        }),
    },
  });
  // Shrunk or enlarged until its longer side is 330, but by no more than 2, so a beast 100 long
  // becomes 200.
  const animal =
    beast && !outside
      ? beast.draw({ x: -300, y: 352, scale: Math.min(2, 330 / Math.max(beast.tall, beast.wide)) })
      : '';
  // The count is 0 for a dark world, so nothing blows out of plain light.
  const leafs = many(isDark(world) ? 0 : 12, 7, ({ between }, i) => {
    const own = (now * 0.36 + between(0, 1)) % 1;
    return place(
      fill('M-12 0Q0 -12 14 0Q0 10 -12 0Z', isSea(world) || isIcy ? '#FFFFFF' : i % 2 ? '#8AD06A' : '#E8C85A'),
      {
        x: between(-120, 120) - 420 * own,
        y: between(-220, 200) + 160 * own,
        turn: 400 * own + i * 40,
      },
    );
  });
  return composed(
    square,
    around +
      disc(0, LOW + 44, 320, '#1A1024', 26, { opacity: 0.4 }) +
      casing +
      inside +
      spill +
      leaves +
      knobs +
      (shows > 0.5 ? leafs : '') +
      animal +
      (person ?? ''),
    {
      push: 0.03,
      near: 1 + 0.16 * from(0.5, 0.9),
      at: [-40, -20],
      up: 10,
      glow: shine(0, 330, 460, colour, 0.3 * shows),
    },
  );
}
