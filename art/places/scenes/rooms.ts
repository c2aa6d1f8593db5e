/*
 * Builds scene painters for indoor rooms and looks them up by name. Each room is a function that
 * returns SVG markup, the lamp's position and sometimes a glow colour; nothing is drawn until a
 * painter is called with a view. The painter then repaints the walls if the palette asks for it,
 * paints a dark ground, lights the drawing from the lamp, and may add sunlight on the floor and a
 * glow on top. Markup is painted in the order it is joined, so what stands in front must come
 * later in the string. Imported groups are spread in first, so a room written out below wins over
 * a spread one with the same name.
 */
import { reduceOutlineWidth } from '../../bodies/limbs';
import { plants } from '../../creatures/kinds';
import { darkenColour, INK_COLOUR, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { devices, furniture, householdItems, instruments } from '../../creatures/kinds/household';
import { otherThings } from '../../creatures/kinds/otherThings';
import { landVehicles } from '../../creatures/kinds/vehicles';
import { mix } from '../../lib/colour';
import { type LightCanvas, smoothstep, toLinearColour } from '../../lib/light';
import { bathScenes } from './baths';
import { diningRoomScenes } from './dining';
import { drawDisco } from './disco';
import { hallScenes } from './halls';
import { homeScenes } from './homes';
import { otherRoomScenes } from './otherRooms';
import { cafeAndLivingRooms } from './parlours';
import type { PlacePaintingContext, ScenePalette } from './sceneSky';
import { library } from './study';
import { drawTavern } from './tavern';
import {
  drawRoomShell,
  drawRoomWindow,
  flatShape,
  paintDrawingLitFromPoint,
  put,
  type RoomDrawingFunction,
  repaintWalls,
  roomOutlinedShape,
} from './walls';

/**
 * Rooms are drawn in thousandths of the picture's width; `h` is the picture's height in this unit, `k` the scale of
 * things.
 */
const rooms = {
  room: drawTavern,
  ...homeScenes,
  ...cafeAndLivingRooms,
  ...otherRoomScenes,
  ...hallScenes,
  ...diningRoomScenes,
  ...bathScenes,
  disco: drawDisco,
  library,
  // The lamp's place is given in fractions of the picture's width on both axes, which is why its
  // `y` is divided by 1000 while the drawing keeps thousandths. The same goes for the height
  // handed to `drawRoomShell`.
  classroom: (_, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#D8E4D0', floor: '#C89A62', boards: true }) +
      roomOutlinedShape(`M280 ${h * 0.22}H720V${h * 0.47}H280Z`, '#8A5A34', 4) +
      flatShape(`M294 ${h * 0.22 + 12}H706V${h * 0.47 - 12}H294Z`, '#2E5A48') +
      `<path d="M330 ${h * 0.29}h120M330 ${h * 0.33}h180M330 ${h * 0.37}h90M560 ${h * 0.4}l40 ${-h * 0.1}l40 ${h * 0.1}Z" fill="none" stroke="#E8F4E8" stroke-width="6"/>` +
      put(devices.clock('#C8342E'), 500, h * 0.2 + 10, 0.13 * k) +
      repeatDrawing(3, row => {
        // Rows run from the back to the front, at 0.68, 0.80 and 0.92 of the height, so a nearer
        // desk is painted over the one behind it.
        const y = h * (0.68 + row * 0.12);
        const s = (0.42 + row * 0.2) * k;
        // The gaps widen with the scale to keep the perspective: 230, 340 and 450. In the front
        // row the desks are centred on 50, 500 and 950, so the outer two run past the picture's
        // edges.
        const gap = 230 + row * 110;
        return repeatDrawing(3, i => put(schoolDesk, 500 + (i - 1) * gap, y, s));
      }),
    lamp: { x: 0.1, y: (h * 0.3) / 1000 },
  }),
  // Looks down a passage whose side walls shrink towards a small far wall. Doors and ceiling
  // lights are both placed by their depth along the passage, from 0 at the viewer to 1 at the far
  // wall.
  corridor: ({ p }, { h }) => {
    // The far wall's left, top, right and bottom. They must match the `far` fractions given to
    // `drawRoomShell` below, or the doors will no longer lie on the side walls.
    const [l, t, r, b] = [390, h * 0.34, 610, h * 0.56];
    // Turns depth into a share of the way across the picture, so equal steps crowd together
    // further off. The left doors, each 0.16 deep, reach from about 52 to 145, 226 to 293 and 334
    // to 373: widths of 94, 67 and 39.
    const side = (part: number) => 1 - (1 - part) ** 1.7;
    const door = (from: number, to: number, isLeft: boolean) => {
      // Gives the wall's upright at one depth. At the viewer it stands on the picture's edge from
      // 0.12 of the height to the bottom; at the far wall it meets that wall's corner.
      const at = (part: number) => {
        const q = side(part);
        const x = isLeft ? l * q : 1000 - (1000 - r) * q;
        return { x, top: t * q + h * 0.2 * (1 - q) * 0.6, low: h + (b - h) * q };
      };
      // `a` is the near edge and `z` the far one. Both door tops sit 22% of the way down their own
      // upright, so the top edge slants with the wall.
      const [a, z] = [at(from), at(to)];
      return roomOutlinedShape(
        `M${a.x} ${a.top + (a.low - a.top) * 0.22}L${z.x} ${z.top + (z.low - z.top) * 0.22}V${z.low}L${a.x} ${a.low}Z`,
        '#7A5A48',
        4,
      );
    };
    return {
      drawing:
        drawRoomShell(h / 1000, { wall: '#B8C4C0', floor: '#8A9298', far: [0.39, 0.34, 0.61, 0.56], tiles: true }) +
        [0.08, 0.4, 0.68].map(part => door(part, part + 0.16, true) + door(part, part + 0.16, false)).join('') +
        roomOutlinedShape(`M455 ${b}V${b - h * 0.15}H545V${b}Z`, '#FFF2C8', 3) +
        [0.1, 0.45, 0.75]
          .map(part => {
            // Uses the same curve as the doors, so lights and doors recede together. The height
            // runs from 0 to the far wall's top.
            const q = side(part);
            const y = t * q;
            // A lamp panel shrinks from 220 wide at the viewer to 30 at the far wall. Its lower
            // edge is the more distant one, so it is drawn at 76% of the upper edge.
            const wide = 190 * (1 - q) + 30;
            return flatShape(
              `M${500 - wide / 2} ${y}h${wide}l${-wide * 0.12} ${h * 0.05 * (1 - q) + 5}h${-wide * 0.76}Z`,
              '#FFFBE8',
            );
          })
          .join(''),
      lamp: { x: 0.5, y: (h * 0.4) / 1000 },
      glow: p.key,
    };
  },
  // The fridge is painted last because its open door swings left to 760, over the end of the
  // worktop. Opening it also moves the lamp to 0.92 across, inside the fridge, so the whole room
  // is lit from there. The six bottles fill two shelves of three: the remainder of `i` picks the
  // column and colour, the quotient the shelf. Cupboards and counter share `p.furniture`, so they
  // change colour together.
  kitchen: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#F2E2C0', floor: '#D8C8B0', tiles: true }) +
      drawRoomWindow(400, h * 0.22, 200, h * 0.2, p) +
      repeatDrawing(2, i =>
        roomOutlinedShape(
          `M${190 + i * 430} ${h * 0.2}h170v${h * 0.17}h-170ZM${275 + i * 430} ${h * 0.2}v${h * 0.17}`,
          p.furniture ?? '#5AA898',
          4,
        ),
      ) +
      roomOutlinedShape(`M170 ${h * 0.5}H830V${h * 0.67}H170Z`, p.furniture ?? '#5AA898', 4) +
      `<path d="M300 ${h * 0.51}V${h * 0.67}M430 ${h * 0.51}V${h * 0.67}M570 ${h * 0.51}V${h * 0.67}M700 ${h * 0.51}V${h * 0.67}" stroke="${INK_COLOUR}" stroke-width="4"/>` +
      roomOutlinedShape(`M576 ${h * 0.52}H694V${h * 0.665}H576Z`, '#E8ECF2', 4) +
      roomOutlinedShape(`M592 ${h * 0.56}H678V${h * 0.64}H592Z`, '#3A3440', 3) +
      roomOutlinedShape(`M158 ${h * 0.485}H842V${h * 0.51}H158Z`, '#F8F4EC', 4) +
      roomOutlinedShape(`M600 ${h * 0.485}v-52h70v52ZM592 ${h * 0.485 - 54}h86v10h-86Z`, '#C8503E', 4) +
      put(plants.vase(), 250, h * 0.487, 0.3 * k) +
      (p.isFridgeOpen
        ? roomOutlinedShape(`M848 ${h * 0.74}V${h * 0.22}L980 ${h * 0.16}V${h * 0.84}Z`, '#FFFCE0', 4) +
          `<path d="M852 ${h * 0.34}L976 ${h * 0.31}M852 ${h * 0.46}L976 ${h * 0.47}M852 ${h * 0.58}L976 ${h * 0.63}" stroke="#9AB0C0" stroke-width="7"/>` +
          repeatDrawing(6, i =>
            roomOutlinedShape(
              `M${868 + (i % 3) * 36} ${h * (0.335 + Math.floor(i / 3) * 0.128)}v-40h22v40Z`,
              ['#E0503A', '#4AA852', '#F2C23A'][i % 3]!,
              3,
            ),
          ) +
          roomOutlinedShape(`M848 ${h * 0.74}V${h * 0.22}L760 ${h * 0.17}V${h * 0.8}Z`, '#E4ECF4', 4)
        : roomOutlinedShape(`M848 ${h * 0.74}V${h * 0.22}L980 ${h * 0.16}V${h * 0.84}Z`, '#E4ECF4', 4) +
          `<path d="M848 ${h * 0.42}L980 ${h * 0.4}" stroke="${INK_COLOUR}" stroke-width="4"/>`),
    lamp: p.isFridgeOpen ? { x: 0.92, y: (h * 0.46) / 1000 } : { x: 0.5, y: (h * 0.3) / 1000 },
  }),
  // The seven tile lines come before the mirror, basin, window and bath, which would otherwise
  // have white stripes across them.
  bathroom: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#A8DCE0', floor: '#E4ECF0', tiles: true }) +
      repeatDrawing(
        7,
        i => `<path d="M160 ${h * (0.2 + i * 0.065)}H840" stroke="#FFFFFF" stroke-opacity="0.6" stroke-width="3"/>`,
      ) +
      put(furniture.mirror(), 300, h * 0.44, 0.44 * k) +
      roomOutlinedShape(`M230 ${h * 0.5}h150l-26 46h-98ZM290 ${h * 0.5 + 46}h30v${h * 0.12}h-30Z`, '#FFFFFF', 4) +
      drawRoomWindow(560, h * 0.22, 150, h * 0.14, p) +
      put(furniture.bathtub(), 630, h * 0.76, 0.9 * k),
    lamp: { x: 0.5, y: (h * 0.25) / 1000 },
  }),
  // The computer is raised by 190 units times the desk's own scale of 1.1 * `k`, so it stays on
  // the desk at every size. Change the desk's scale and this offset has to change too.
  office: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#C8D0DC', floor: '#6A7488', boards: false }) +
      drawRoomWindow(230, h * 0.2, 540, h * 0.26, p, '#5A6274') +
      put(furniture.desk('#B8844E'), 480, h * 0.76, 1.1 * k) +
      put(devices.computer(), 420, h * 0.76 - 190 * 1.1 * k, 0.5 * k) +
      put(plants.bonsai(), 850, h * 0.7, 0.5 * k),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
  }),
  // The monitor's trace starts 10 inside the left of a screen 120 wide and ends 10 short of the
  // right, at 850. Its three slopes of -30, 54 and -24 add up to nothing, so the line returns to
  // its starting level.
  hospital: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#CFE4E0', floor: '#B8C8CC', tiles: true }) +
      drawRoomWindow(220, h * 0.22, 170, h * 0.2, p) +
      roomOutlinedShape(`M520 ${h * 0.22}h30v-30h30v30h30v30h-30v30h-30v-30h-30Z`, '#E0503A', 3) +
      put(furniture.bed('#8AC0C8'), 430, h * 0.72, 0.78 * k) +
      `<path d="M700 ${h * 0.72}V${h * 0.32}H660" fill="none" stroke="#8A92A0" stroke-width="8"/>` +
      roomOutlinedShape(`M640 ${h * 0.32}h40v70h-40Z`, '#D8F2FF', 3) +
      roomOutlinedShape(`M740 ${h * 0.44}h120v90h-120Z`, '#2A3444', 4) +
      `<path d="M750 ${h * 0.44 + 50}h24l10 -30l14 54l12 -24h40" fill="none" stroke="#5AFF9A" stroke-width="5"/>`,
    lamp: { x: 0.5, y: (h * 0.12) / 1000 },
  }),
  // Odd flasks stand on the upper shelf and even ones on the lower. As the colours go round in
  // fours, the upper shelf gets just the second and fourth colour, the lower the first and third.
  // The three large flasks index their colours directly, so a fourth would need a fourth colour.
  laboratory: (_, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#7A94B0', floor: '#4A5A70', tiles: true }) +
      roomOutlinedShape(`M200 ${h * 0.24}H800V${h * 0.26}H200ZM200 ${h * 0.38}H800V${h * 0.4}H200Z`, '#C8D4E0', 3) +
      repeatDrawing(9, i =>
        roomOutlinedShape(
          `M${226 + i * 64} ${h * (i % 2 ? 0.24 : 0.38)}v-26l-17 -30h14v-26h26v26h14l-17 30v26Z`,
          ['#5AE0A0', '#F07AB0', '#5AC8F0', '#F2C23A'][i % 4]!,
          3,
        ),
      ) +
      roomOutlinedShape(`M130 ${h * 0.56}H870V${h * 0.6}H130ZM160 ${h * 0.6}H840V${h * 0.78}H160Z`, '#E4ECF4', 4) +
      repeatDrawing(3, i =>
        roomOutlinedShape(
          `M${240 + i * 180} ${h * 0.56}c-50 0 -60 -40 -30 -70l20 -30v-34h30v34l20 30c30 30 20 70 -40 70Z`,
          ['#8AF070', '#FF8A5A', '#7AD0FF'][i]!,
          4,
        ),
      ) +
      put(devices.laptop(), 780, h * 0.562, 0.36 * k),
    lamp: { x: 0.5, y: (h * 0.5) / 1000 },
    glow: '#9AF0C8',
  }),
  // The bars come last, as the viewer looks through them. Each is a dark stroke with a narrower
  // grey one on it, shifted 2 to the left, so the shadow side is thicker. They start and end 10
  // outside the picture to hide their ends. The lamp lies within the window, so the light seems to
  // come through it.
  prison: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#7A7A80', floor: '#5A5A62' }) +
      repeatDrawing(8, i => `<path d="M160 ${h * (0.18 + i * 0.06)}H840" stroke="#4A4A54" stroke-width="4"/>`) +
      drawRoomWindow(560, h * 0.2, 110, h * 0.1, p, '#3A3A44') +
      put(furniture.bed('#8A8070'), 420, h * 0.72, 0.7 * k) +
      repeatDrawing(
        9,
        i =>
          `<path d="M${40 + i * 115} -10V${h + 10}" stroke="${INK_COLOUR}" stroke-width="24"/><path d="M${38 + i * 115} -10V${h + 10}" stroke="#8A929E" stroke-width="12"/>`,
      ),
    lamp: { x: 0.62, y: (h * 0.25) / 1000 },
  }),
  // The hoop and net hang from just below the backboard, so they are painted after it. The net's
  // lengths are fixed units, while the board's height follows the picture.
  gym: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#E8DCC8', floor: '#D89A52', boards: true }) +
      drawRoomWindow(200, h * 0.16, 600, h * 0.1, p) +
      roomOutlinedShape(`M430 ${h * 0.3}h140v${h * 0.1}h-140Z`, '#FFFFFF', 4) +
      `<ellipse cx="500" cy="${h * 0.41}" rx="34" ry="9" fill="none" stroke="#E0502E" stroke-width="8"/>` +
      `<path d="M470 ${h * 0.41}l10 50h40l10 -50" fill="none" stroke="#FFFFFF" stroke-width="5"/>` +
      put(householdItems.basketball(), 740, h * 0.82, 0.2 * k),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
  }),
  // The yellow platform edge is painted after the train and covers whatever reaches below 0.66 of
  // the height. `isCleared` leaves out the train alone; clock and bench stay.
  station: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#8AA0B0', floor: '#A8A098', tiles: true }) +
      repeatDrawing(
        5,
        i => `<path d="M160 ${h * (0.16 + i * 0.03)}H840" stroke="#D8ECF4" stroke-width="${h * 0.012}"/>`,
      ) +
      (p.isCleared ? '' : put(landVehicles.train(), 520, h * 0.66, 1.15 * k)) +
      roomOutlinedShape(`M-10 ${h * 0.66}H1010V${h * 0.69}H-10Z`, '#F2C23A', 3) +
      put(devices.clock(), 200, h * 0.36, 0.26 * k) +
      put(furniture.bench(), 180, h * 0.86, 0.62 * k),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
  }),
  // Goods come before their shelf board, which then covers their lower outline.
  shop: (_, { h }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#F2E8D4', floor: '#D8DCE0', tiles: true }) +
      repeatDrawing(4, row => {
        const y = h * (0.28 + row * 0.11);
        const goods = repeatDrawing(17, i => {
          // Heights go from 0.045 to 0.069 of the picture's height. Shelves are 0.11 apart and a
          // board takes 0.016, so even the tallest item stays clear of the board above.
          const tall = h * (0.045 + ((i * 5 + row * 3) % 4) * 0.008);
          // Six colours against four heights give a pattern that repeats after twelve items. Each
          // row starts two colours on, so the fourth row has the first row's colours again, but
          // with its heights shifted.
          const tone = ['#E0503A', '#3A8AD8', '#F2C23A', '#5AB060', '#F2F0EA', '#B87AD0'][(i + row * 2) % 6]!;
          return roomOutlinedShape(`M${196 + i * 36} ${y}v${-tall}h27v${tall}Z`, tone, 3);
        });
        return goods + roomOutlinedShape(`M180 ${y}H820v${h * 0.016}H180Z`, '#B8864E', 3);
      }),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
  }),
  // A dark room lit by its screens: the glow is a fixed violet, whatever the palette.
  den: (_, { h }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#2A2450', floor: '#1E1A34', boards: true }) +
      flatShape(`M160 ${h * 0.142}H840v10H160ZM160 ${h * 0.62}H840v9H160Z`, '#FF4AB0') +
      repeatDrawing(6, i => {
        // Six screens in two rows of three, with 212 between left edges and 196 for the width,
        // which leaves a gap of 16.
        const [x, y] = [190 + (i % 3) * 212, h * (0.18 + Math.floor(i / 3) * 0.165)];
        // Adding the row number shifts the lower row by one colour, so no screen matches the one
        // above it: the upper row runs 0, 1, 2 and the lower 1, 2, 0.
        const tone = ['#4AE0FF', '#FF6AC8', '#8AFFB0'][(i + Math.floor(i / 3)) % 3]!;
        // The lines on a screen look uneven but are the same on every painting, as they follow
        // from `row` and `i`. The furthest possible end is 56 + 129 = 185, just inside the lit
        // area, which ends at 187.
        return (
          roomOutlinedShape(`M${x} ${y}h196v${h * 0.142}h-196Z`, '#14122A', 5) +
          flatShape(`M${x + 9} ${y + 9}h178v${h * 0.142 - 18}h-178Z`, darkenColour(tone, 0.55)) +
          repeatDrawing(
            5,
            row =>
              `<path d="M${x + 24 + (row % 3) * 16} ${y + h * (0.03 + row * 0.02)}h${60 + ((row * 37 + i * 23) % 70)}" stroke="${tone}" stroke-width="7"/>`,
          )
        );
      }) +
      roomOutlinedShape(
        `M150 ${h * 0.6}H850V${h * 0.63}H150ZM176 ${h * 0.63}h22v${h * 0.13}h-22ZM802 ${h * 0.63}h22v${h * 0.13}h-22Z`,
        '#4A3E7A',
        4,
      ) +
      roomOutlinedShape(`M400 ${h * 0.6}l14 -16h172l14 16Z`, '#C8CCE0', 3),
    lamp: { x: 0.5, y: (h * 0.32) / 1000 },
    glow: '#B86AFF',
  }),
  // The counter is painted after the shelves, and the loaves on it after the counter. The glow
  // follows the palette, and without `p.glow` the glow step is skipped.
  bakery: ({ p }, { h }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#F2DDB4', floor: '#B8804E', boards: true }) +
      drawRoomWindow(196, h * 0.18, 150, h * 0.2, p, '#8A5A34') +
      repeatDrawing(3, row => {
        const y = h * (0.26 + row * 0.1);
        const bread = repeatDrawing(6, i => {
          const x = 418 + i * 72;
          // A third of the loaves are tall ones, and their places move with the row: 1 and 4 on
          // the top shelf, 0 and 3 on the next, 2 and 5 on the lowest. The others are flat, 64
          // wide in steps of 72, and alternate between two browns.
          return (i + row) % 3 === 1
            ? roomOutlinedShape(
                `M${x - 26} ${y}c-4 -${h * 0.03} 12 -${h * 0.06} 26 -${h * 0.06}c14 0 30 ${h * 0.03} 26 ${h * 0.06}Z`,
                '#C8803A',
                3,
              )
            : roomOutlinedShape(
                `M${x - 32} ${y}c-6 -${h * 0.05} 70 -${h * 0.05} 64 0Z`,
                (i + row) % 2 ? '#E0A050' : '#D08A40',
                3,
              ) +
                `<path d="M${x - 14} ${y - h * 0.03}l8 ${h * 0.016}M${x + 4} ${y - h * 0.034}l8 ${h * 0.018}" stroke="#FFE9C0" stroke-width="5"/>`;
        });
        return bread + roomOutlinedShape(`M380 ${y}H830v${h * 0.014}H380Z`, '#8A5A34', 3);
      }) +
      roomOutlinedShape(`M170 ${h * 0.54}H830V${h * 0.7}H170Z`, '#A86A3A', 4) +
      roomOutlinedShape(`M156 ${h * 0.52}H844V${h * 0.545}H156Z`, '#F4E4C8', 4) +
      repeatDrawing(5, i =>
        roomOutlinedShape(`M${210 + i * 120} ${h * 0.52}c-4 -${h * 0.04} 76 -${h * 0.04} 72 0Z`, '#E0A050', 3),
      ),
    lamp: { x: 0.5, y: (h * 0.3) / 1000 },
    glow: p.glow,
  }),
  // The tools hang at 250, 350, 450 and 550, within the board that spans 200 to 600. A fifth would
  // fall outside it.
  workshop: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#A87C54', floor: '#7A5A42', boards: true }) +
      drawRoomWindow(650, h * 0.2, 140, h * 0.17, p, '#4A3424') +
      roomOutlinedShape(`M200 ${h * 0.2}H600V${h * 0.43}H200Z`, '#7A5638', 4) +
      [householdItems.hammer(), otherThings.saw(), householdItems.scissors(), otherThings.shovel()]
        .map((tool, i) => put(tool, 250 + i * 100, h * 0.39, 0.36 * k))
        .join('') +
      roomOutlinedShape(
        `M180 ${h * 0.53}H820V${h * 0.56}H180ZM205 ${h * 0.56}h26v${h * 0.14}h-26ZM770 ${h * 0.56}h26v${h * 0.14}h-26Z`,
        '#C8945A',
        4,
      ) +
      roomOutlinedShape(`M660 ${h * 0.53}v-50h90v50ZM300 ${h * 0.53}v-26h130v26Z`, '#8A4A3A', 4),
    lamp: { x: 0.5, y: (h * 0.3) / 1000 },
    glow: p.glow,
  }),
  // The lamp's arm comes in from above the picture and ends at 590, the middle of the shade's top
  // edge, so the two have to move together. The shade is painted over the arm's end.
  dentistroom: ({ p }, { h }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#CFE8E8', floor: '#D4DEE4', tiles: true }) +
      drawRoomWindow(200, h * 0.22, 150, h * 0.18, p) +
      roomOutlinedShape(`M640 ${h * 0.2}h130v${h * 0.2}h-130Z`, '#FFFFFF', 4) +
      roomOutlinedShape(
        `M672 ${h * 0.25}c10 -18 24 -6 33 -4c9 -2 23 -14 33 4c10 24 -8 50 -12 84c-10 10 -14 -36 -21 -36c-7 0 -11 46 -21 36c-4 -34 -22 -60 -12 -84Z`,
        '#F4FAFF',
        4,
      ) +
      `<path d="M500 -10V${h * 0.12}L590 ${h * 0.2}" fill="none" stroke="#8A96A4" stroke-width="14"/>` +
      roomOutlinedShape(`M540 ${h * 0.2}h100l26 44h-152Z`, '#F8F4D8', 4) +
      roomOutlinedShape(`M690 ${h * 0.55}h150v14h-150ZM756 ${h * 0.565}h18v${h * 0.15}h-18Z`, '#B8C4D0', 4) +
      `<path d="M712 ${h * 0.55}l10 -40M750 ${h * 0.55}l4 -46M790 ${h * 0.55}l-8 -40" stroke="#5A6878" stroke-width="7"/>`,
    lamp: { x: 0.5, y: (h * 0.22) / 1000 },
  }),
  // Has no room shell, so it fills the whole picture itself, with a margin of 10 so that no edge
  // shows. The sill overlaps the window's foot and widens towards the viewer. The glow takes the
  // palette's key colour, so it changes with the light outside.
  windowsill: ({ p }, { h }) => ({
    drawing:
      flatShape(`M-10 -10H1010V${h + 10}H-10Z`, '#D8C4A4') +
      drawRoomWindow(170, h * 0.07, 660, h * 0.7, p) +
      roomOutlinedShape(`M110 ${h * 0.77}H890L950 ${h * 0.88}H50Z`, '#F8F4EC', 5) +
      roomOutlinedShape(`M50 ${h * 0.88}H950v${h * 0.03}H50Z`, '#D8D0C4', 5),
    lamp: { x: 0.5, y: (h * 0.4) / 1000 },
    glow: p.key,
  }),
  // Sixty spectators sit in three rows of twenty. The barrier is painted over the line where the
  // far wall meets the ice, at 0.58 of the height, and the markings on the ice start from its foot
  // at 0.63. Colours repeat every four heads, and twenty is a multiple of four, so a column has
  // one colour from top to bottom.
  icerink: (_, { h }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#5A6A8A', floor: '#E8F6FF', far: [0.1, 0.1, 0.9, 0.58] }) +
      repeatDrawing(
        60,
        i =>
          `<circle cx="${120 + (i % 20) * 40}" cy="${h * (0.24 + Math.floor(i / 20) * 0.07)}" r="15" fill="${['#E0A080', '#F2C23A', '#D8503E', '#8AB0E0'][(i * 7) % 4]}"/>`,
      ) +
      roomOutlinedShape(`M-10 ${h * 0.5}H1010V${h * 0.63}H-10Z`, '#FFFFFF', 4) +
      flatShape(`M-10 ${h * 0.6}H1010V${h * 0.625}H-10Z`, '#F2C23A') +
      `<path d="M500 ${h * 0.63}V${h}" stroke="#D8342E" stroke-width="14"/><ellipse cx="500" cy="${h * 0.82}" rx="230" ry="${h * 0.08}" fill="none" stroke="#3A7AE0" stroke-width="9"/>`,
    lamp: { x: 0.5, y: (h * 0.4) / 1000 },
  }),
  // The lamp is at the middle of the window's width, so the light falls from that side.
  // `isCleared` takes away the piano but leaves the guitar.
  musicroom: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#C8A0B0', floor: '#8A5A3E', boards: true }) +
      drawRoomWindow(240, h * 0.22, 200, h * 0.24, p) +
      (p.isCleared ? '' : put(instruments.piano(), 620, h * 0.76, 0.8 * k)) +
      put(instruments.guitar(), 250, h * 0.74, 0.6 * k),
    lamp: { x: 0.34, y: (h * 0.3) / 1000 },
  }),
  // Seen from inside the door: the two jambs are painted after the cabin walls, since they stand
  // nearer. Of the eight buttons, in two columns, number 3 is lit, which is the right one in the
  // second row.
  elevator: (_, { h }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#C8D0DC', floor: '#5A6274', far: [0.2, 0.1, 0.8, 0.78] }) +
      repeatDrawing(4, i =>
        flatShape(`M${215 + i * 145} ${h * 0.13}h132v${h * 0.62}h-132Z`, i % 2 ? '#D8E0EA' : '#E4EAF2'),
      ) +
      roomOutlinedShape(`M205 ${h * 0.5}H795v${h * 0.016}H205Z`, '#E8B84A', 4) +
      roomOutlinedShape(`M380 ${h * 0.03}h240l-16 ${h * 0.035}h-208Z`, '#FFFBE8', 3) +
      roomOutlinedShape(`M-10 -10H84V${h + 10}H-10ZM916 -10H1010V${h + 10}H916Z`, '#8A94A8', 6) +
      roomOutlinedShape(`M94 ${h * 0.36}h54v${h * 0.2}h-54Z`, '#F4F6FA', 4) +
      repeatDrawing(
        8,
        i =>
          `<circle cx="${109 + (i % 2) * 24}" cy="${h * (0.385 + Math.floor(i / 2) * 0.045)}" r="8" fill="${i === 3 ? '#FF9A3A' : '#6A7488'}"/>`,
      ),
    lamp: { x: 0.5, y: (h * 0.1) / 1000 },
  }),
  // The two tables start at 30 and 640 and are 330 wide, which keeps the floor between 360 and 640
  // free.
  barnroom: (_, { h }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#B8784A', floor: '#D8B078', boards: true }) +
      repeatDrawing(14, i => `<path d="M${180 + i * 49} ${h * 0.14}V${h * 0.64}" stroke="#7A4A2E" stroke-width="4"/>`) +
      roomOutlinedShape(`M400 ${h * 0.3}h200v${h * 0.34}h-200Z`, '#3A2A4A', 5) +
      roomOutlinedShape(`M-10 ${h * 0.05}H1010v${h * 0.03}H-10ZM160 ${h * 0.14}H840v${h * 0.025}H160Z`, '#6A3E26', 4) +
      [0.1, 0.17, 0.23]
        .map((y, row) => {
          const bulbs = repeatDrawing(13, i => {
            const part = i / 12;
            // Makes the bulbs follow the cord, which hangs in three bows. A quadratic curve dips
            // half as far as its control point, so the cord's 0.1 gives a dip of 0.05, the factor
            // used here. Bulb 2 has part 1/6, half way through the first bow, and hangs the full
            // 0.05 lower; bulb 4 is back at the cord's fixing point.
            const sag = Math.sin(((part * 3) % 1) * Math.PI) * h * 0.05;
            // Each bulb is a solid dot with a wide, faint disc over it. Both shrink with the row,
            // from radii of 11 and 26 to 7 and 16, so the lower strings seem further off.
            return `<circle cx="${part * 1000}" cy="${h * y + sag}" r="${11 - row * 2}" fill="#FFE9A0"/><circle cx="${part * 1000}" cy="${h * y + sag}" r="${26 - row * 5}" fill="#FFD87A" opacity="0.35"/>`;
          });
          return `<path d="M0 ${h * y}q167 ${h * 0.1} 333 0q167 ${h * 0.1} 333 0q167 ${h * 0.1} 334 0" fill="none" stroke="${INK_COLOUR}" stroke-width="3"/>${bulbs}`;
        })
        .join('') +
      [30, 640]
        .map(
          x =>
            roomOutlinedShape(`M${x} ${h * 0.66}h330v${h * 0.022}h-330Z`, '#FFFBF2', 4) +
            flatShape(`M${x + 8} ${h * 0.682}h314v${h * 0.07}h-314Z`, '#F0E4D4') +
            repeatDrawing(5, i =>
              roomOutlinedShape(
                `M${x + 36 + i * 62} ${h * 0.66}v-22h16v22Z`,
                ['#D8344E', '#FFC04A', '#7AC8A0'][i % 3]!,
                3,
              ),
            ),
        )
        .join(''),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
    glow: '#FFC46A',
  }),
} satisfies Record<string, RoomDrawingFunction>;

/**
 * Legs first, then the panel, then the top, which hides their upper ends. It is declared after
 * `rooms`, which works because the classroom reads it only when it is painted; calling a room
 * while this module is still loading would fail here.
 */
const schoolDesk =
  `<path d="M-90 20L-100 150M90 20L100 150M-50 150V40M50 150V40" stroke="${INK_COLOUR}" stroke-width="12"/>` +
  `<path d="M-60 40H60V100H-60Z" fill="#3A7A9A" stroke="${INK_COLOUR}" stroke-width="6"/>` +
  `<path d="M-110 -14H110L130 24H-130Z" fill="#E0B070" stroke="${INK_COLOUR}" stroke-width="7"/><path d="M-40 -4H20L26 10H-40Z" fill="#FFFFFF"/>`;

/**
 * Lays a window-shaped patch of light on the floor. `h` is the height as a fraction of the width
 * here, not in thousandths as in the room functions, hence the factors 705 and 850. The patch has
 * a fixed place and does not follow the room's own window.
 */
function sunlit(c: LightCanvas, p: ScenePalette, h: number) {
  const [top, low] = [h * 705, h * 850];
  // Maps a point of the window, 0 to 1 both ways, onto the floor. The patch slides right and
  // widens as it comes nearer: its top edge runs from 310 to 540, its bottom edge from 440 to 760.
  const getPointInWindowLight = (across: number, down: number) =>
    `${310 + down * 130 + across * (230 + down * 90)} ${top + (low - top) * down}`;
  // Four panes, each 0.47 of the window wide and high. Starting the second at 0.53 leaves a strip
  // of 0.06 unlit, the shadow of the crossbars.
  const panes = [0, 0.53].flatMap(x =>
    [0, 0.53].map(
      y =>
        `<path d="M${getPointInWindowLight(x, y)}L${getPointInWindowLight(x + 0.47, y)}L${getPointInWindowLight(x + 0.47, y + 0.47)}L${getPointInWindowLight(x, y + 0.47)}Z"/>`,
    ),
  );
  // The blur comes before the light is added, so the panes get soft edges while the picture
  // beneath stays sharp.
  c.shine(c.blur(c.shape(panes.join('')), 0.008), toLinearColour(p.key), 0.3);
}

/**
 * Replaces just the key and shadow colours of a palette when a room reports `isLamplit`; the rest
 * of the palette still applies.
 */
export const LAMPLIGHT_COLOURS = { key: '#FFD8A0', shadow: '#6A4658' };

/**
 * Works because `rooms` is checked with `satisfies`: an annotation as a record of strings would
 * widen this to any string, and a misspelt room would go unnoticed.
 */
type RoomName = keyof typeof rooms;

/**
 * Wraps each room in a painter with one shared sequence of steps. `Object.fromEntries` forgets the
 * exact keys, so the cast at the end puts the known names back.
 */
export const roomScenes = Object.fromEntries(
  Object.entries(rooms as Record<string, RoomDrawingFunction>).map(([name, room]) => [
    name,
    (view: PlacePaintingContext) => {
      // `h` arrives as a fraction of the width and is passed on in thousandths: 0.6 becomes 600.
      // If `u` is below 1, things also scale with the height, so 0.6 gives a `k` of 0.75;
      // otherwise `k` is 1. The lamplight colours go into a copy, which leaves the view's palette
      // as it was.
      const { c, h, u, p } = view;
      const { drawing: usual, lamp, glow, isLamplit } = room(view, { h: h * 1000, k: u < 1 ? h * 1.25 : 1 });
      const drawing = p.walls ? repaintWalls(usual, lightenColour(p.walls, 0.3)) : usual;
      c.paint(null, toLinearColour(mix(p.near, '#100A18', 0.5)));
      paintDrawingLitFromPoint(
        c,
        reduceOutlineWidth(drawing, 0.62),
        isLamplit ? { ...p, ...LAMPLIGHT_COLOURS } : p,
        lamp,
      );
      // Sunlight needs a sky without stars or rain, and markup with an id of "s" and a digit; a
      // room without such an id gets no patch. It has to come before the return below, because
      // rooms without a glow stop there. The glow is then strongest at the lamp and fades out at
      // 0.7 of the picture's width; squaring it keeps it close, as half strength becomes a
      // quarter.
      if (!p.hasStars && !p.isRainy && /id="s\d/.test(drawing)) sunlit(c, p, h);
      if (!glow) return;
      const tone = toLinearColour(glow);
      c.shine(
        c.mask((x, y) => smoothstep(0.7, 0, Math.hypot(x - lamp.x, y - lamp.y)) ** 2),
        tone,
        0.35,
      );
    },
  ]),
) as Record<RoomName, (view: PlacePaintingContext) => void>;
