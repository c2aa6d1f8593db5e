/*
 * Builds SVG markup strings for a set of objects and merges them with two imported sets into one
 * lookup table. Each entry in the local set is a function that joins shapes from the drawing kit
 * with `+`. SVG paints in document order, so the order of the terms decides what covers what. All
 * but one of these functions take an optional main colour, whose default applies only when the
 * argument is undefined. The name type and the name check at the end both derive from the merged
 * table.
 */
import { animalAndThingDrawings } from '../creatures/kinds';
import {
  flatShape,
  INK_COLOUR,
  inkAttributes,
  inkedCircle,
  inkedShape,
  inkLine,
  markNamedPart,
  transformDrawing,
} from '../creatures/kinds/drawingKit';
import { drawTyre } from '../creatures/kinds/vehicles';
import { carriedThings } from './carried';

/** Each thing is drawn around 0, 0, about 300 high. */
const own = {
  // The half-width white shape starts at x 0, so only the right side of the blade is lightened.
  // Its alpha 66 is 102 of 255, about 40 percent, which lets the chosen colour show through. The
  // guard comes after the blade to cover its lower end at y 80.
  sword: (c = '#DCE4F0') =>
    inkedShape('M-17 -196L0 -240L17 -196L13 80H-13Z', c) +
    flatShape('M0 -226L11 -192L9 74H0Z', '#FFFFFF66') +
    inkedShape('M-78 74C-50 92 50 92 78 74L84 104C50 116 -50 116 -84 104Z', '#D9A24A') +
    inkedShape('M-13 108H13V176H-13Z', '#5A2E2A') +
    inkedCircle(0, 192, 21, '#D9A24A'),
  // The stem starts at y 10, inside the bloom that reaches down to y 40. Painting the petals later
  // hides that joint.
  rose: (c = '#D8344E') =>
    inkLine('M6 10C14 80 -8 140 0 214', '#2E7A42', 15) +
    inkedShape('M2 118C-40 70 -104 78 -124 110C-90 150 -40 150 2 118Z', '#4AA852') +
    inkedShape('M0 156C34 104 96 102 118 128C90 172 40 180 0 156Z', '#3E9448') +
    inkedShape('M-92 -92C-118 -20 -70 36 0 40C74 36 118 -22 92 -96C60 -74 30 -84 0 -116C-30 -84 -62 -74 -92 -92Z', c) +
    inkedShape('M-70 -110C-72 -160 -20 -180 8 -164C54 -176 84 -140 70 -96C56 -44 -56 -44 -70 -110Z', c) +
    inkLine(
      'M-44 -104C-44 -140 8 -150 28 -124C44 -98 6 -72 -12 -92C-22 -108 0 -122 12 -112M-84 -60C-40 -10 40 -10 86 -64',
      '#5A0F22',
      8,
    ),
  // The handle comes before the body, so its inner ends at x 84 to 94 vanish behind a side that
  // reaches x 108 at the rim. The drink ellipse has the same 108 radius and y -80 as the rim;
  // change them together or a gap or overhang appears.
  cup: (c = '#F4F0FA') =>
    markNamedPart(
      'steam',
      inkLine('M-36 -118C-58 -152 -14 -170 -36 -206M24 -118C2 -152 46 -170 24 -206', '#FFFFFFAA', 13),
    ) +
    inkedShape('M96 -40C170 -56 176 56 84 54L88 28C130 30 128 -20 94 -12Z', c) +
    inkedShape('M-108 -80H108C108 40 78 104 0 104C-78 104 -108 40 -108 -80Z', c) +
    markNamedPart('drink', `<ellipse cx="0" cy="-80" rx="108" ry="24" fill="#8A5230" ${inkAttributes}/>`) +
    markNamedPart(
      'saucer',
      inkedShape('M-50 92H50L58 136H-58Z', c) +
        inkedShape('M-158 112C-90 138 90 138 158 112C130 156 -130 156 -158 112Z', c),
    ),
  // The chopsticks must precede the broth. The one ending at 40, -60 lies inside the ellipse,
  // whose upper edge there is near y -85, so its tip looks submerged.
  bowl: (c = '#C83A34') =>
    markNamedPart(
      'steam',
      inkLine('M-50 -116C-72 -150 -28 -168 -50 -204M30 -116C8 -150 52 -168 30 -204', '#FFFFFFAA', 13),
    ) +
    markNamedPart('chopsticks', inkLine('M40 -60L150 -210M74 -56L186 -198', '#8A5A34', 13)) +
    inkedShape('M-150 -50H150C150 60 90 130 0 130C-90 130 -150 60 -150 -50Z', c) +
    `<ellipse cx="0" cy="-50" rx="150" ry="36" fill="#E8A850" ${inkAttributes}/>` +
    inkLine('M-104 -50C-70 -78 -50 -24 -20 -50C10 -76 26 -26 52 -48M-84 -36C-56 -56 -30 -14 4 -34', '#FFF0C0', 10) +
    `<ellipse cx="84" cy="-54" rx="34" ry="17" fill="#FFFFFF" ${inkAttributes}/>` +
    inkedCircle(84, -54, 10, '#F2A03A', false) +
    inkedShape('M-66 126H66V158H-66Z', c),
  // The even-odd rule turns the second closed loop, y -170 to -92, into a real hole that shows the
  // background, whichever way the loop is drawn. Without it, the default nonzero rule could fill
  // the loop, depending on its direction.
  key: (c = '#E8B84A') =>
    `<path fill-rule="evenodd" d="M0 -216C56 -216 92 -176 92 -128C92 -88 62 -58 22 -50V110H76V142H54V168H84V200H-22V-50C-62 -58 -92 -88 -92 -128C-92 -176 -56 -216 0 -216ZM0 -170C-30 -170 -46 -150 -46 -128C-46 -106 -28 -92 0 -92C28 -92 46 -106 46 -128C46 -150 30 -170 0 -170Z" fill="${c}" ${inkAttributes}/>`,
  // The facets are translucent white or black laid over one base colour, so they shade any colour
  // passed in. The edge lines come last to stay crisp over the tints.
  gem: (c = '#5AC8F0') =>
    inkedShape('M-88 -130H88L156 -46L0 166L-156 -46Z', c) +
    flatShape('M-88 -130L-156 -46H-62Z', '#FFFFFF88') +
    flatShape('M88 -130L156 -46H62Z', '#00000022') +
    flatShape('M-62 -46H62L0 166Z', '#FFFFFF44') +
    inkLine('M-156 -46H156M-88 -130L-62 -46L0 166L62 -46L88 -130M-62 -46L0 -130L62 -46', '#0A0613', 5),
  // The wick runs from y -52 to -84, while the flame's lower edge dips to about y -77. As the
  // flame is painted later, it covers the wick's top and the two look joined.
  candle: (c = '#F8ECD0') =>
    inkedShape('M-50 -44C-30 -60 30 -60 50 -44V130H-50Z', c) +
    flatShape('M-50 -30C-44 30 -30 40 -28 0C-24 -30 -8 -22 -8 10C-4 30 8 20 6 -40Z', '#FFFFFFAA') +
    inkLine('M0 -52V-84', '#0A0613', 8) +
    markNamedPart(
      'flame',
      inkedShape('M0 -196C40 -142 44 -112 22 -86C8 -74 -10 -74 -22 -86C-44 -112 -28 -146 0 -196Z', '#FFC04A') +
        flatShape('M2 -148C22 -116 18 -96 2 -88C-16 -94 -18 -118 2 -148Z', '#FFF6D8'),
    ) +
    inkedShape('M-112 126H112C104 162 -104 162 -112 126Z', '#B8863E'),
  apple: (c = '#D8342E') =>
    inkedShape(
      'M0 -84C-60 -124 -138 -78 -132 12C-126 100 -66 162 0 140C66 162 126 100 132 12C138 -78 60 -124 0 -84Z',
      c,
    ) +
    inkLine('M-92 0C-92 -36 -76 -54 -58 -58', '#FFFFFFBB', 15) +
    inkLine('M0 -84C-4 -126 10 -152 24 -166', '#4A2A18', 15) +
    inkedShape('M14 -124C34 -172 92 -176 118 -152C94 -112 52 -104 14 -124Z', '#5AB04A'),
  heart: (c = '#E8405E') =>
    inkedShape(
      'M0 150C-150 50 -170 -30 -140 -86C-104 -146 -30 -132 0 -70C30 -132 104 -146 140 -86C170 -30 150 50 0 150Z',
      c,
    ) + inkLine('M-112 -34C-112 -66 -92 -86 -68 -88', '#FFFFFFCC', 16),
  // Both eye sockets and the nose are subpaths of one flat shape, so they share a single fill.
  skull: (c = '#F0E8D8') =>
    inkedShape(
      'M0 -170C-92 -170 -134 -106 -130 -36C-128 4 -108 26 -80 40V104C-50 124 50 124 80 104V40C108 26 128 4 130 -36C134 -106 92 -170 0 -170Z',
      c,
    ) +
    flatShape(
      'M-92 -28C-92 -66 -28 -70 -24 -30C-24 10 -88 12 -92 -28ZM92 -28C92 -66 28 -70 24 -30C24 10 88 12 92 -28ZM0 10L20 46H-20Z',
      '#1A1420',
    ) +
    inkLine('M-40 74V112M-14 78V118M14 78V118M40 74V112', '#0A0613', 7),
  // The stem's flat top at y 0 has to be painted before the cap, whose lower edge sags to about y
  // 17 in the middle and hides it.
  mushroom: (c = '#D8342E') =>
    inkedShape('M-46 0C-40 70 -62 130 -74 158H74C62 130 40 70 46 0Z', '#F8ECD8') +
    inkedShape('M0 -168C-110 -168 -168 -84 -164 -10C-110 26 110 26 164 -10C168 -84 110 -168 0 -168Z', c) +
    inkedCircle(-78, -58, 24, '#FFF6EC', false) +
    inkedCircle(14, -104, 30, '#FFF6EC', false) +
    inkedCircle(92, -46, 21, '#FFF6EC', false) +
    inkedCircle(4, -26, 17, '#FFF6EC', false),
  cake: (c = '#F07AB0') =>
    inkedShape('M-130 -20H130V134C80 160 -80 160 -130 134Z', '#F2CE94') +
    inkedShape(
      'M-134 -30C-134 -84 134 -84 134 -30V24C112 62 92 10 66 40C40 76 22 16 -6 42C-34 76 -52 18 -78 40C-100 60 -124 54 -134 20Z',
      c,
    ) +
    markNamedPart(
      'candles',
      inkLine('M0 -70V-136', '#FFFFFF', 15) +
        inkedShape('M0 -190C22 -160 18 -140 0 -134C-18 -140 -22 -160 0 -190Z', '#FFC04A'),
    ) +
    inkedCircle(-72, -50, 14, '#D8344E') +
    inkedCircle(70, -50, 14, '#D8344E'),
  // The prongs are one path stroked twice: dark at width 30, then brown at 17, leaving a dark
  // border of (30 - 17) / 2 = 6.5 on each side. Both path strings must stay identical, and the
  // wide stroke must come first. They follow the orb so that they appear to grip it.
  staff: (c = '#8AE0FF') =>
    inkedShape('M-12 -120H12L9 236H-9Z', '#7A4E2E') +
    inkLine('M-4 -40L6 -10M-4 60L5 90', '#3A2014', 5) +
    inkedCircle(0, -176, 40, c) +
    inkedCircle(-12, -190, 11, '#FFFFFFCC', false) +
    inkLine('M-14 -116C-70 -130 -78 -196 -40 -232M14 -116C70 -130 78 -196 40 -232', '#0A0613', 30) +
    inkLine('M-14 -116C-70 -130 -78 -196 -40 -232M14 -116C70 -130 78 -196 40 -232', '#7A4E2E', 17),
  balloon: (c = '#D8342E') =>
    inkLine('M0 74C26 120 -26 160 4 236', '#F4F2F8', 6) +
    inkedShape(
      'M0 -200C84 -200 122 -134 116 -66C108 6 44 52 0 56C-44 52 -108 6 -116 -66C-122 -134 -84 -200 0 -200Z',
      c,
    ) +
    inkedShape('M0 54L20 84H-20Z', c) +
    inkLine('M-72 -84C-74 -124 -56 -150 -32 -162', '#FFFFFFCC', 15),
  // The handle uses the same double stroke: 24 under 12 leaves 6 of dark edge per side. The cover
  // is painted afterwards and hides the pole's upper part.
  umbrella: (c = '#D8342E') =>
    inkLine('M0 -140V150C0 200 64 200 64 156', '#0A0613', 24) +
    inkLine('M0 -140V150C0 200 64 200 64 156', '#C89A62', 12) +
    inkedShape(
      'M0 -196C-120 -196 -196 -110 -196 -20C-160 -52 -104 -52 -66 -20C-34 -52 34 -52 66 -20C104 -52 160 -52 196 -20C196 -110 120 -196 0 -196Z',
      c,
    ) +
    inkLine('M0 -196C-40 -150 -64 -80 -66 -22M0 -196C40 -150 64 -80 66 -22M0 -196V-220', '#0A0613', 7),
  // Repeats the cover and ribs of `umbrella`, but the pole stops at y 56 with no hook. The path
  // strings are separate copies, so a change to one shape does not reach the other.
  canopy: (c = '#D8342E') =>
    inkLine('M0 -140V56', INK_COLOUR, 24) +
    inkLine('M0 -140V56', '#C89A62', 12) +
    inkedShape(
      'M0 -196C-120 -196 -196 -110 -196 -20C-160 -52 -104 -52 -66 -20C-34 -52 34 -52 66 -20C104 -52 160 -52 196 -20C196 -110 120 -196 0 -196Z',
      c,
    ) +
    inkLine('M0 -196C-40 -150 -64 -80 -66 -22M0 -196C40 -150 64 -80 66 -22M0 -196V-220', INK_COLOUR, 7),
  // The group scales everything inside it, tyres included: the body's half-width of 236 becomes
  // about 194. Coordinates here are therefore larger than the finished size, and the closing tag
  // must stay last.
  car: (c = '#D8342E') =>
    '<g transform="scale(0.82)">' +
    inkedShape(
      'M-236 60C-244 -6 -204 -26 -132 -34C-92 -92 -40 -108 24 -106C84 -104 118 -76 148 -34C208 -26 240 -6 236 60Z',
      c,
    ) +
    inkedShape('M-96 -36C-70 -72 -40 -82 -6 -82V-36ZM16 -82C62 -82 86 -66 108 -36H16Z', '#BFE4F4') +
    inkLine('M4 -36V52M-84 6H-56M44 6H72', '#0A0613', 6) +
    inkedCircle(-218, 12, 14, '#FFE9A0') +
    drawTyre(-132, 62, 48) +
    drawTyre(138, 62, 48) +
    '</g>',
  // Layers are painted from the bottom bun upwards, each overlapping the one below. The colour
  // argument fills both buns and leaves the filling alone.
  burger: (c = '#D8934A') =>
    inkedShape('M-150 36H150C154 116 116 132 0 132C-116 132 -154 116 -150 36Z', c) +
    inkedShape('M-158 14H158C172 70 -172 70 -158 14Z', '#6A3A22') +
    inkedShape('M-160 -6H160L120 30L86 4L40 40L-6 4L-60 36L-104 4Z', '#F2C23A') +
    inkedShape(
      'M-172 -28C-130 -52 130 -52 172 -28C150 10 118 -14 90 0C60 16 30 -12 0 0C-30 16 -60 -12 -90 0C-118 12 -150 8 -172 -28Z',
      '#6AB84A',
    ) +
    inkedShape('M-154 -36C-160 -130 -90 -170 0 -170C90 -170 160 -130 154 -36C100 -24 -100 -24 -154 -36Z', c) +
    inkLine('M-70 -110L-56 -118M-16 -136L0 -138M50 -116L64 -108M-30 -90L-16 -94M20 -92L34 -88', '#FFF0C8', 9),
  // Here the colour argument is the cheese. A step of 1.26 radians is close to a fifth of a turn,
  // so `i` = 1 puts a salami slice near 26, 80. The next ring is offset by 0.63, half a step, to
  // fall between the slices. `join('')` is needed because turning an array into a string directly
  // would insert commas.
  pizza: (c = '#F2C04A') =>
    inkedCircle(0, 0, 170, '#C8843E') +
    inkedCircle(0, 0, 144, '#C8402E', false) +
    markNamedPart('cheese', inkedCircle(0, 0, 136, c, false)) +
    markNamedPart(
      'salami',
      [0, 1, 2, 3, 4].map(i => inkedCircle(Math.cos(i * 1.26) * 84, Math.sin(i * 1.26) * 84, 27, '#A8282E')).join(''),
    ) +
    [0, 1, 2, 3, 4]
      .map(i =>
        transformDrawing(
          inkedShape('M-12 0V24H12V0H30C30 -36 -30 -36 -30 0Z', '#F4E4CC'),
          Math.cos(i * 1.26 + 0.63) * 92,
          Math.sin(i * 1.26 + 0.63) * 92,
          0.9,
          i * 70,
        ),
      )
      .join('') +
    [0, 1, 2, 3]
      .map(i => {
        // Four steps of 1.57 make nearly a full turn; the 0.3 offset tilts the square, so the
        // first point is about 38, 12.
        const [x, y] = [Math.cos(i * 1.57 + 0.3) * 40, Math.sin(i * 1.57 + 0.3) * 40];
        // Both circles share one centre, and the inner one repeats the sauce colour, so it reads
        // as a hole.
        return inkedCircle(x, y, 14, '#2E3A2A') + inkedCircle(x, y, 5, '#C8402E', false);
      })
      .join(''),
  // Takes no colour, and reuses the violin entry as a value without calling it. The spike goes
  // first so that its upper end can sit behind the body, and the long dark and pale strokes go
  // last to cross in front.
  cello: () =>
    inkLine('M0 190V262', INK_COLOUR, 9) +
    carriedThings.violin +
    inkLine('M-170 40L180 -10', INK_COLOUR, 15) +
    inkLine('M-166 50L176 2', '#FFF2DC', 5),
  // Tail and fins precede the body, which hides their roots: the tail starts at x 96 but the body
  // reaches x 120. The scale marks use lowercase `q`, relative to the current point, so moving a
  // mark only means changing its `M` pair.
  fish: (c = '#F2842E') =>
    inkedShape('M96 0L190 -80C176 -30 176 30 190 80Z', c) +
    inkedShape('M-30 -88C-10 -150 50 -150 70 -128L50 -70ZM-10 86C0 130 40 136 56 120L40 70Z', c) +
    inkedShape('M-176 0C-120 -110 40 -120 120 0C40 120 -120 110 -176 0Z', c) +
    flatShape('M-150 14C-90 60 20 70 108 10C40 100 -100 96 -150 14Z', '#FFFFFF66') +
    inkLine(
      'M-66 -58C-44 -20 -44 20 -66 58M-10 -30q16 12 0 26M34 -34q16 12 0 26M12 4q16 12 0 26M56 0q14 10 0 20',
      '#0A061355',
      6,
    ) +
    inkedCircle(-112, -18, 19, '#FFFFFF') +
    inkedCircle(-116, -18, 9, '#0A0613', false),
};

/**
 * With duplicate keys the later spread wins, so the imported animal and thing set overrides the
 * local one, which overrides the carried things.
 */
export const thingDrawings = { ...carriedThings, ...own, ...animalAndThingDrawings };

/**
 * Derived from the table's keys, so a new drawing in any of the three sets becomes a valid name
 * without an edit here.
 */
export type ThingName = Exclude<keyof typeof thingDrawings, 'bow'>;

/**
 * `Object.hasOwn` ignores inherited members, so a string such as 'toString' is rejected, which the
 * `in` operator would accept. The match is exact and case-sensitive.
 */
export const isThingName = (name: string): name is ThingName => Object.hasOwn(thingDrawings, name);
