/*
 * Draws land vehicles, boats and aircraft from the side as SVG strings, one function for each,
 * with an optional main colour. Terms are painted in the order they are joined, so a part that
 * should cover another has to come after it. Turning is added to the finished text: drawTyre and
 * spoked write a rotation of 0, and rollWheels replaces it with an angle for the given phase. It
 * handles the groups marked by a comment first and the plain tyres second, so a marked group that
 * already has its angle is not matched again. The rowboat takes its phase directly, and
 * findOarHandle gives the matching place of the grip.
 */
import { rotateAround, tubePath } from '../../bodies/limbs';
import {
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedEllipse,
  inkedShape,
  inkedTube,
  inkLine,
  joined,
  lightenColour,
  markNamedPart,
  ovalPath,
  repeatDrawing,
} from './drawingKit';

const GLASS = '#BFE4F4';
const TYRE = '#2A2633';
const METAL = '#B8C0D0';

/**
 * The group opens with rotate(0 and a space, the exact text rollWheels looks for, so keep its
 * form. Five dots sit 72 degrees apart, the first straight above the centre. A full phase turns
 * them by 216 degrees, which is three gaps, so the wheel ends up looking as it began and a loop
 * shows no jump.
 */
export const drawTyre = (x: number, y: number, r: number) =>
  inkedCircle(x, y, r, TYRE) +
  inkedCircle(x, y, r * 0.62, '#D4D8E4') +
  `<g transform="rotate(0 ${x} ${y})">${repeatDrawing(5, i => {
    const turn = (i / 5) * 2 * Math.PI;
    return inkedCircle(x + Math.sin(turn) * r * 0.38, y - Math.cos(turn) * r * 0.38, r * 0.14, '#5A5E70', false);
  })}</g>` +
  inkedCircle(x, y, r * 0.13, INK_COLOUR, false);
/** Wheels with many spokes would seem to turn backwards if they were as fast as others. */
export const rollWheels = (drawing: string, phase: number) =>
  drawing
    .replace(
      /(<!--(?:rotor|spokes)--><g [^>]{0,60}rotate\()0/g,
      (_, before: string) => before + Math.round(phase * (before.includes('spokes') ? 90 : 180)),
    )
    .replaceAll('rotate(0 ', () => `rotate(${Math.round(phase * 216)} `);
/**
 * Pivot of both oars in the rowboat. The short metal tube there runs from 92, 24 to 104, 12, so
 * its middle is this point; move them together.
 */
const OARLOCK = [98, 18] as const;
/**
 * The same point as the start of the near oar's shaft in the rowboat. If one changes alone,
 * findOarHandle no longer points at the drawn grip.
 */
const OAR_HANDLE = [50, -36] as const;
/**
 * Angle in degrees for a stroke that runs from phase 0 to 1. It swings out and back smoothly: 0 at
 * phase 0, 15 at 0.25, 30 at 0.5 and 0 again at 1. It never becomes negative.
 */
const turnOfOar = (phase: number) => 15 * (1 - Math.cos(phase * 2 * Math.PI));
/**
 * At phase 0 the angle is 0, so the drawing is returned without a group around it.
 */
const turnOar = (drawing: string, phase: number) =>
  phase ? `<g transform="rotate(${turnOfOar(phase)} ${OARLOCK.join(' ')})">${drawing}</g>` : drawing;
/**
 * Turns the resting grip with the same pivot and angle as turnOar, so a hand placed here follows
 * the drawn oar through the stroke.
 */
export const findOarHandle = (phase = 0) => rotateAround(OAR_HANDLE, OARLOCK, turnOfOar(phase));
/**
 * Each of the six lines crosses the whole wheel, so half a turn of angles is enough for twelve
 * spokes, 30 degrees apart. The comment in front marks the group for rollWheels, which turns it by
 * 90 degrees in a full phase, three gaps, and so it loops without a jump. The comment must stay
 * directly before the group. Tyre and rim lie outside it, since turning a plain ring shows
 * nothing, and they cover the ends of the spokes.
 */
const spoked = (x: number, y: number, r: number) =>
  `<!--spokes--><g transform="rotate(0 ${x} ${y})">${repeatDrawing(6, i => {
    const a = (i / 6) * Math.PI;
    return inkLine(
      `M${x - Math.cos(a) * r} ${y - Math.sin(a) * r}L${x + Math.cos(a) * r} ${y + Math.sin(a) * r}`,
      '#D8DCE8',
      3,
    );
  })}</g><!--/--><circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${TYRE}" stroke-width="17"/><circle cx="${x}" cy="${y}" r="${r - 9}" fill="none" stroke="#8A92A8" stroke-width="5"/>` +
  inkedCircle(x, y, 8, METAL);
/**
 * lit replaces the usual glass colour; train and carriage use it for a warm yellow light.
 */
const pane = (x: number, y: number, wide: number, high: number, lit = GLASS) => inkedBox(x, y, wide, high, lit, 8);

/**
 * Shared body of taxi and police car. The window outlines run the opposite way round from the body
 * outline, so they are holes in it, and the same two outlines are then filled with glass as a part
 * of their own. The two path strings have to stay equal, or gaps appear at the window edges.
 */
const saloon = (c: string) =>
  inkedShape(
    'M-226 66C-232 -4 -200 -16 -136 -24C-108 -104 -60 -124 10 -124C78 -124 112 -98 136 -24C200 -18 232 -4 226 66Z' +
      'M-110 -22H-10V-102C-60 -102 -92 -82 -110 -22ZM10 -22H112C96 -78 70 -102 10 -102Z',
    c,
  ) +
  markNamedPart(
    'panes',
    flatShape('M-110 -22H-10V-102C-60 -102 -92 -82 -110 -22ZM10 -22H112C96 -78 70 -102 10 -102Z', GLASS),
  );

/**
 * In most of these the wheels come last and stand in front of the body. The two-wheelers and the
 * carriage put them first, so that frame, mudguards or cabin lie over them.
 */
export const landVehicles = {
  // One path forms the frame and runs through both wheel centres at x = -112 and 112, y = 72.
  // Moving a wheel means changing this path as well.
  bicycle: (c = '#D8342E') =>
    spoked(-112, 72, 74) +
    spoked(112, 72, 74) +
    inkedTube('M-112 72L-46 -36L70 -46L0 72L-112 72M0 72L-52 -56M112 72L66 -74', c, 10) +
    inkedTube('M66 -74L58 -92C70 -104 96 -100 104 -90', METAL, 8) +
    inkedShape('M-92 -72C-80 -82 -30 -82 -14 -68C-30 -58 -80 -56 -92 -72Z', '#3A2A28') +
    inkedCircle(0, 72, 17, METAL) +
    inkLine('M0 72L20 100M10 102H34', INK_COLOUR, 9),
  motorcycle: (c = '#D8342E') =>
    drawTyre(-122, 80, 66) +
    drawTyre(126, 80, 66) +
    inkedTube('M-122 80L-60 4H70L40 84H-20', '#5A6070', 12) +
    inkedTube('M126 80L78 -52L60 -72M78 -52L40 -86', METAL, 11) +
    inkedTube('M-10 84H-150L-176 74', METAL, 14) +
    joined(['M-40 10H56L40 96H-34Z'], '#5A6070') +
    inkLine('M-30 34H44M-28 52H40M-26 70H36', INK_COLOUR, 6) +
    inkedShape('M-30 -22C-20 -70 60 -74 84 -34C70 8 0 16 -30 -22Z', c) +
    inkedShape('M-172 -8C-150 -50 -60 -40 -24 -18L-40 12C-90 0 -130 30 -172 -8Z', '#2E2632') +
    inkedShape('M-190 40C-180 0 -120 -10 -80 16L-100 30C-130 14 -160 22 -176 50Z', c) +
    inkedCircle(92, -38, 21, '#FFE9A0'),
  scooter: (c = '#5AC0B0') =>
    drawTyre(-100, 104, 42) +
    drawTyre(112, 104, 42) +
    inkedTube('M112 104L84 -90L60 -100', METAL, 10) +
    inkedShape(
      'M70 -60C104 -60 110 20 96 70L40 110H-40C-30 60 -60 40 -80 20H-140C-150 60 -150 80 -146 96H-54C-50 130 60 130 80 104C110 70 116 0 100 -60Z',
      c,
    ) +
    inkedShape('M-146 14C-140 -10 -50 -14 -34 10C-60 24 -120 24 -146 14Z', '#4A2E24') +
    inkedCircle(94, -72, 17, '#FFE9A0'),
  sportscar: (c = '#D8342E') =>
    inkedShape('M-226 14L-244 -34L-176 -30L-178 -16H-206L-194 12Z', darkenColour(c, 0.3)) +
    inkedShape(
      'M-236 74C-244 34 -234 10 -196 4C-160 0 -130 -4 -106 -12C-70 -50 -30 -62 18 -60C58 -58 82 -32 108 -10C170 -4 222 14 238 44L240 74Z',
      c,
    ) +
    flatShape('M-232 44C-120 30 120 26 236 44L240 74H-236Z', darkenColour(c, 0.22)) +
    inkedShape('M-82 -12C-52 -40 -28 -48 -4 -50L2 -10ZM14 -50C46 -48 66 -30 84 -10L16 -8Z', GLASS) +
    inkLine('M8 -8C20 20 18 44 10 64M-40 14H-14', INK_COLOUR, 6) +
    flatShape('M-150 20C-120 14 -104 18 -92 30C-112 34 -134 32 -150 20Z', INK_COLOUR) +
    inkedShape('M186 14C210 16 226 26 232 38C212 38 196 30 186 14Z', '#FFF6D0') +
    inkedShape('M-232 22H-208V38H-236Z', '#FF7A5A') +
    drawTyre(-140, 74, 46) +
    drawTyre(146, 74, 46),
  // The windscreen and the seat come before the body, which covers their lower edges, so they seem
  // to stand inside the car.
  convertible: (c = '#D8342E') =>
    inkedShape('M58 -20L26 -100H42L92 -18Z', GLASS) +
    inkedShape('M-176 -22C-178 -54 -112 -58 -96 -18Z', '#F2E6D0') +
    inkedShape('M-236 66C-244 4 -224 -22 -150 -26H-112C-60 -8 20 -8 66 -26C150 -24 228 -8 236 66Z', c) +
    inkLine('M-92 -10V60M44 -12V60M-74 10H-46', INK_COLOUR, 7) +
    inkedCircle(214, 14, 15, '#FFE9A0') +
    inkedShape('M-238 16H-214V38H-240Z', '#FF7A5A') +
    drawTyre(-136, 72, 46) +
    drawTyre(136, 72, 46),
  // Nine squares, 40 wide and 16 high, alternate between two rows. Even ones start at y = 20 and
  // odd ones at y = 4, so the rows touch at 20 and form a chequered band from x = -180 to 180.
  taxi: (c = '#F8C83A') =>
    saloon(c) +
    repeatDrawing(9, i => flatShape(`M${-180 + i * 40} ${i % 2 ? 4 : 20}h40v16h-40Z`, INK_COLOUR)) +
    inkedBox(-40, -156, 92, 32, '#FFF6D8') +
    inkLine('M-22 -140H34', INK_COLOUR, 9) +
    inkedCircle(212, 14, 14, '#FFF6D8') +
    drawTyre(-130, 68, 46) +
    drawTyre(130, 68, 46),
  // The two lamps meet at x = 6 and reach slightly below the top of the roof, so no gap shows
  // under them.
  policecar: (c = '#F4F6FC') =>
    saloon(c) +
    flatShape('M-226 14H226V40H-226Z', '#2A4AA8') +
    inkedBox(-38, -146, 44, 24, '#E0342E') +
    inkedBox(6, -146, 44, 24, '#3A6AF0') +
    inkedCircle(212, 10, 14, '#FFF0B0') +
    drawTyre(-130, 68, 46) +
    drawTyre(130, 68, 46),
  // Load box and ribs are both derived from the asked colour, much lightened, so they stay related
  // to the cab. The dark chassis bar starts at y = 56 and covers the lower edges of box and cab,
  // which end at 60.
  truck: (c = '#3A7AE0') =>
    inkedBox(-230, -130, 280, 190, lightenColour(c, 0.75)) +
    inkLine('M-180 -130V60M-110 -130V60M-40 -130V60', darkenColour(lightenColour(c, 0.7), 0.2), 6) +
    inkedShape('M56 60V-84H140C170 -84 190 -30 200 -10L226 6V60Z', c) +
    inkedShape('M96 -64H134C150 -64 162 -34 172 -8H96Z', GLASS) +
    inkedCircle(214, 30, 12, '#FFF0B0') +
    inkedShape('M-236 56H232V76H-236Z', '#3A3848') +
    drawTyre(-176, 88, 42) +
    drawTyre(-82, 88, 42) +
    drawTyre(150, 88, 42),
  // The track is painted after cab and arm and hides their lower ends. Its four rollers are plain
  // circles without a rotation, so rollWheels does not turn them.
  digger: (c = '#F2B03A') =>
    inkedShape('M-130 60V-110H10L50 -20V60Z', c) +
    inkedShape('M-104 -90H-4L24 -24H-104Z', GLASS) +
    inkedTube('M30 20L120 -140L206 -40', c, 26) +
    inkedShape('M170 -46L250 -36L232 56L164 40Z', darkenColour(c)) +
    inkedBox(-166, 66, 260, 80, '#3A3848', 38) +
    repeatDrawing(4, i => inkedCircle(-122 + i * 57, 106, 20, METAL)),
  // The rungs climb with the ladder: each is 34 further right and 5.6 higher than the one before,
  // close to the slope of the rails. If the rails are tilted differently, this step has to change
  // too.
  firetruck: (c = '#D8342E') =>
    inkedShape('M-236 60V-50H60V-84H190C210 -60 222 -20 230 0V60Z', c) +
    inkedShape('M84 -64H124V-8H84ZM140 -64H178C190 -40 198 -20 204 -8H140Z', GLASS) +
    flatShape('M-232 4H228V20H-232Z', '#FFFFFF') +
    inkedTube('M-226 -74L60 -120M-216 -50L68 -96', METAL, 8) +
    repeatDrawing(8, i => inkLine(`M${-200 + i * 34} ${-78 - i * 5.6}l6 24`, METAL, 7)) +
    inkedBox(96, -110, 50, 24, '#3A8AF0') +
    inkedBox(-200, -30, 60, 26, darkenColour(c)) +
    inkedBox(-120, -30, 60, 26, darkenColour(c)) +
    drawTyre(-160, 78, 44) +
    drawTyre(150, 78, 44),
  // Five windows, 60 wide at steps of 74, leave gaps of 14. The last one ends at x = 142, short of
  // the door at 160.
  bus: (c = '#E0402E') =>
    inkedBox(-236, -124, 466, 194, c, 26) +
    repeatDrawing(5, i => pane(-214 + i * 74, -96, 60, 66)) +
    inkedBox(160, -96, 54, 130, GLASS) +
    flatShape('M-230 0H150V14H-230Z', '#FFFFFFAA') +
    inkedCircle(216, 46, 11, '#FFF0B0') +
    drawTyre(-140, 76, 42) +
    drawTyre(110, 76, 42),
  van: (c = '#5AA8A0') =>
    inkedShape('M-216 66V-90C-216 -110 -200 -118 -180 -118H80C130 -118 160 -60 176 -20C210 -12 222 10 222 66Z', c) +
    flatShape('M-212 -8H214V66H-212Z', '#FFF4E0') +
    inkLine('M-214 -10H176', INK_COLOUR, 6) +
    pane(-190, -94, 74, 62) +
    pane(-98, -94, 74, 62) +
    inkedShape('M0 -94H74C104 -94 124 -60 134 -32H0Z', GLASS) +
    inkedCircle(202, 20, 15, '#FFF0B0') +
    drawTyre(-126, 72, 44) +
    drawTyre(126, 72, 44),
  // The cross is drawn with relative steps: arms 28 thick that stick out by 26, centred on x =
  // -78, y = -60. Only its first point has to change to move it.
  ambulance: (c = '#FBFBFD') =>
    inkedShape(
      'M-216 66V-100C-216 -116 -204 -124 -190 -124H70V-84H120C150 -84 166 -40 180 -14C210 -8 222 14 222 66Z',
      c,
    ) +
    flatShape('M-214 10H220V28H-214Z', '#E0342E') +
    flatShape('M-96 -92h34v-34h0v34h0Z', c) +
    inkedShape('M-92 -100h28v26h26v28h-26v26h-28v-26h-26v-28h26Z', '#E0342E') +
    inkedShape('M88 -64H114C130 -64 142 -38 150 -16H88Z', GLASS) +
    inkedBox(20, -148, 44, 24, '#3A8AF0') +
    inkedCircle(204, 40, 11, '#FFF0B0') +
    drawTyre(-130, 72, 44) +
    drawTyre(130, 72, 44),
  // The cab window is a hole in the body path, covered by mostly transparent glass, so what lies
  // behind the tractor shows through. The wheels are plain circles, not drawTyre, and have no
  // rotation to replace. Despite their different sizes they stand on nearly the same ground, at 62
  // + 88 = 150 and 94 + 54 = 148.
  tractor: (c = '#3E9A44') =>
    inkedTube('M96 -40V-110', '#4A4858', 13) +
    inkedShape('M-10 30V-40H170C186 -40 190 -20 190 30Z', c) +
    inkLine('M130 -26V20M150 -26V20M170 -24V20', INK_COLOUR, 6) +
    inkedShape('M-130 30V-140H20L34 -40L20 30ZM-108 -116V-34H12L0 -116Z', c) +
    flatShape('M-108 -116H0L12 -34H-108Z', '#CFE8F433') +
    inkedShape('M-150 -156H40V-136H-150Z', darkenColour(c)) +
    inkedCircle(-84, 62, 88, TYRE) +
    inkedCircle(-84, 62, 44, '#F2C23A') +
    inkedCircle(-84, 62, 10, INK_COLOUR, false) +
    inkedCircle(138, 94, 54, TYRE) +
    inkedCircle(138, 94, 26, '#F2C23A'),
  // The gun comes before the turret, which hides its inner end. The track follows the hull, and
  // its six rollers run from x = -160 to 160.
  tank: (c = '#6A7A4A') =>
    inkedTube('M40 -50L236 -78', darkenColour(c, 0.15), 18) +
    inkedShape('M-90 -20C-90 -84 -40 -96 10 -96C60 -96 84 -60 84 -20Z', c) +
    inkedShape('M-210 30L-170 -22H170L214 30Z', c) +
    inkedShape('M-200 20H200C240 30 240 110 190 114H-190C-240 110 -240 30 -200 20Z', '#3A3840') +
    repeatDrawing(6, i => inkedCircle(-160 + i * 64, 66, 27, '#7A7C84')) +
    inkedBox(-40, -116, 60, 22, darkenColour(c)),
  // Large and small wheels have different centres so that they stand on the same rail: 90 + 42 and
  // 98 + 34 both give 132. The connecting rod comes last, as it lies across the wheels. It is a
  // fixed line and does not move when rollWheels turns them.
  train: (c = '#2E4A7A') =>
    inkedCircle(-30, -158, 21, '#E8ECF4AA', false) +
    inkedCircle(-70, -178, 29, '#E8ECF488', false) +
    inkedCircle(96, -160, 17, '#E8ECF4CC', false) +
    inkedShape('M78 -60L68 -140H124L114 -60Z', '#2A2836') +
    inkedBox(-40, -70, 230, 110, c, 20) +
    inkedBox(-210, -134, 176, 174, darkenColour(c, 0.12)) +
    inkedShape('M-230 -154H-16V-130H-230Z', '#C8342E') +
    pane(-184, -104, 54, 60, '#FFE9A0') +
    pane(-110, -104, 54, 60, '#FFE9A0') +
    inkLine('M20 -68V38M80 -68V38M140 -68V38', '#E8B84A', 8) +
    inkedShape('M180 40L236 110H150V40Z', '#C8342E') +
    inkedCircle(196, -30, 19, '#FFF0B0') +
    inkedShape('M-220 36H196V66H-220Z', '#2A2836') +
    drawTyre(-160, 90, 42) +
    drawTyre(-60, 90, 42) +
    drawTyre(30, 98, 34) +
    drawTyre(110, 98, 34) +
    inkLine('M-160 90H30', METAL, 13),
  // Runs on two dark boxes instead of round wheels, so there is nothing for rollWheels to turn.
  // The rail is part of the drawing, at y = 106.
  tram: (c = '#F2C23A') =>
    inkLine('M-40 -126L10 -170L60 -126M-60 -172H80', INK_COLOUR, 8) +
    inkedBox(-236, -124, 470, 194, c, 40) +
    repeatDrawing(5, i => pane(-190 + i * 78, -92, 62, 70)) +
    flatShape('M-234 4H232V28H-234Z', '#FFFFFF') +
    inkedBox(-180, 70, 120, 24, TYRE) +
    inkedBox(60, 70, 120, 24, TYRE) +
    inkLine('M-240 106H240', INK_COLOUR, 9),
  // The rear wheel is larger, so its centre is higher: 74 + 72 and 90 + 56 both reach the ground
  // at y = 146.
  carriage: (c = '#8A2A4E') =>
    spoked(-100, 74, 72) +
    spoked(110, 90, 56) +
    inkedShape('M-130 -100C-100 -130 90 -130 120 -100C130 -30 100 40 60 50H-70C-110 40 -140 -30 -130 -100Z', c) +
    pane(-86, -86, 78, 74, '#FFE9B0') +
    pane(16, -86, 78, 74, '#FFE9B0') +
    inkedTube('M-130 60C-60 80 60 80 130 50L170 10', '#E8B84A', 9) +
    inkedShape('M-20 -120L0 -160L20 -120Z', '#E8B84A'),
  skateboard: (c = '#F07AB0') =>
    inkedCircle(-104, 92, 24, '#FFF2DC') +
    inkedCircle(104, 92, 24, '#FFF2DC') +
    inkedShape(
      'M-196 34C-170 54 -150 58 -120 58H120C150 58 170 54 196 34L204 46C180 78 150 80 120 80H-120C-150 80 -180 78 -204 46Z',
      c,
    ),
};

/** Everything below y = 90 is under water. */
export const boats = {
  // The hull comes after the masts and covers their feet, which reach down to y = 70. The three
  // sails and their fold lines form one named part, while the flag and the hull stay outside it.
  ship: (c = '#8A5430') =>
    inkLine('M-96 70V-150M10 70V-196M112 70V-140', INK_COLOUR, 12) +
    markNamedPart(
      'cloth',
      [
        'M-150 -130C-120 -110 -80 -110 -50 -130C-30 -90 -30 -50 -52 -14C-80 6 -120 6 -146 -14C-166 -50 -166 -90 -150 -130Z',
        'M-44 -176C-10 -154 34 -154 68 -176C90 -120 90 -60 66 -14C30 10 -14 10 -42 -14C-64 -60 -64 -120 -44 -176Z',
        'M68 -120C90 -104 134 -104 158 -120C176 -86 176 -50 156 -14C130 4 90 4 70 -14C54 -50 54 -86 68 -120Z',
      ]
        .map(d => inkedShape(d, '#F8EEDC'))
        .join('') + inkLine('M-130 -60C-110 -50 -80 -50 -62 -60M-30 -90C0 -76 30 -76 58 -90', '#C8B08A', 6),
    ) +
    inkedShape('M10 -196L60 -208L50 -186L10 -178Z', '#C8342E') +
    inkedTube('M150 24L232 -30', '#6A4026', 9) +
    inkedShape('M-216 0L-200 -24L-130 -10L-120 18H130L200 6C190 80 150 122 110 122H-140C-186 122 -206 60 -216 0Z', c) +
    inkLine('M-200 46C-100 66 80 66 186 40', '#F2C86A', 8) +
    repeatDrawing(5, i => inkedCircle(-140 + i * 62, 84, 10, '#2A1A18')),
  // The sails leave 14 free on each side of x = 0, where the mast stands. Only the left sail takes
  // the asked colour.
  sailboat: (c = '#E8503A') =>
    inkLine('M0 70V-200', INK_COLOUR, 13) +
    markNamedPart(
      'cloth',
      inkedShape('M14 -190C90 -110 130 -20 134 40H14Z', '#FFFFFF') +
        inkedShape('M-14 -160C-60 -90 -100 -20 -110 40H-14Z', c),
    ) +
    inkedShape('M-170 60H176C160 110 130 130 90 130H-90C-130 130 -156 110 -170 60Z', '#B8743E') +
    inkLine('M-160 80H164', '#FFFFFF', 9),
  // The chimney is painted before the cabin, which hides its foot. The three flower colours are
  // picked by index, so the number of plants on the roof must not exceed the length of that list.
  narrowboat: (c = '#A8342E') =>
    inkedTube('M-184 26L-226 -12', '#D8A83A', 8) +
    inkedShape('M-226 44H150C190 42 214 28 234 8C228 66 206 122 176 122H-190C-214 112 -228 84 -226 44Z', '#24466C') +
    inkLine('M-214 62H168', '#E8C24A', 7) +
    inkedBox(66, -86, 17, 46, '#2A2A34', 3) +
    inkedBox(-122, -36, 268, 80, c, 4) +
    repeatDrawing(
      4,
      i => inkedCircle(-86 + i * 62, 2, 16, '#FFE49A') + inkLine(`M${-102 + i * 62} 30h32`, '#E8C24A', 4),
    ) +
    inkedBox(-132, -46, 290, 15, '#2E5A44', 4) +
    repeatDrawing(
      3,
      i =>
        inkedCircle(-96 + i * 46, -58, 13, '#4A9A54') +
        inkedCircle(-92 + i * 46, -66, 6, ['#F2708A', '#F2D23A', '#FFFFFF'][i]!),
    ),
  // The second parameter is ignored and only keeps phase in third place. The far oar is painted
  // before the hull and the near oar after it, so the boat sits between them. Both turn by the
  // same angle around the same pivot; at phase 0.5 that is 30 degrees.
  rowboat: (c = '#A8683A', _?: string, phase = 0) =>
    markNamedPart('oars', turnOar(inkedTube('M30 -30L130 70', '#C8955A', 9), phase)) +
    inkedShape('M-210 10C-120 40 120 40 210 10C190 90 140 122 80 122H-80C-140 122 -190 90 -210 10Z', c) +
    inkLine('M-196 34C-110 62 110 62 196 34M-180 64C-100 90 100 90 180 64', darkenColour(c, 0.4), 6) +
    markNamedPart(
      'oars',
      turnOar(
        inkedTube('M50 -36L172 84', '#D8A86A', 9) +
          inkedShape('M158 62L176 58L212 104L198 118Z', '#D8A86A') +
          inkedTube('M92 24L104 12', METAL, 7),
        phase,
      ),
    ),
  // Three funnels stand 70 apart, each with a black cap over its top 24 units that follows the
  // slanted sides. The deck box starts at y = -64 and covers their feet at -60, and the hull in
  // turn covers the bottom of the deck.
  steamship: (c = '#F4F6FC') =>
    inkedCircle(-60, -190, 29, '#D8DCE888', false) +
    inkedCircle(-20, -170, 21, '#D8DCE8AA', false) +
    repeatDrawing(
      3,
      i =>
        inkedShape(`M${-90 + i * 70} -60L${-82 + i * 70} -140H${-42 + i * 70}L${-34 + i * 70} -60Z`, '#E0502E') +
        inkedShape(`M${-82 + i * 70} -140H${-42 + i * 70}L${-40 + i * 70} -116H${-84 + i * 70}Z`, INK_COLOUR),
    ) +
    inkedBox(-140, -64, 270, 70, c) +
    repeatDrawing(7, i => inkedCircle(-114 + i * 38, -28, 9, '#3A5A8A', false)) +
    inkedShape('M-226 4H230C210 80 190 122 160 122H-170C-200 100 -216 60 -226 4Z', '#23304E') +
    inkLine('M-206 74H196', '#D8342E', 13) +
    repeatDrawing(9, i => inkedCircle(-170 + i * 42, 36, 7, '#FFE9A0', false)),
  // The hull is painted after tower, periscope and tail, so it hides where they join. The
  // highlight of each porthole is shifted by -8, -10 from its centre and moves along with it.
  submarine: (c = '#F2C23A') =>
    inkedTube('M30 -90V-150H64', METAL, 10) +
    inkedShape('M-36 -50V-100H70V-50Z', c) +
    inkedShape('M-200 20L-244 -40L-236 20L-244 80Z', METAL) +
    joined([ovalPath(0, 20, 210, 82)], c) +
    repeatDrawing(
      3,
      i => inkedCircle(-80 + i * 84, 10, 29, '#8AD8F2') + inkedCircle(-88 + i * 84, 0, 7, '#FFFFFF', false),
    ) +
    inkLine('M-170 62C-100 92 100 92 170 62', darkenColour(c, 0.35), 7),
  canoe: (c = '#B8502E') =>
    inkedShape(
      'M-226 -10C-190 50 -140 60 0 60C140 60 190 50 226 -10C220 90 160 116 0 116C-160 116 -220 90 -226 -10Z',
      c,
    ) + inkLine('M-190 70C-100 90 100 90 190 70', '#F8E8C8', 9),
};

export const aircraft = {
  // The far wing comes first, in a darker shade, then the fuselage, then the near wing in the full
  // colour. This order and the two shades give the flat side view its depth. Eight windows run
  // from x = -110 to 100.
  airplane: (c = '#F4F6FC') =>
    inkedShape('M-20 -20L-90 -130H-56L60 -20Z', darkenColour(c, 0.2)) +
    joined(
      [
        tubePath([-200, -10, 9], [-130, 0, 30], [0, 4, 42], [130, 6, 40], [190, 14, 19]),
        'M-204 -8L-232 -96H-196L-130 -20Z',
      ],
      c,
    ) +
    flatShape('M-190 14C-100 46 120 52 204 20C150 56 -100 62 -190 14Z', '#3A7AE0') +
    repeatDrawing(8, i => inkedCircle(-110 + i * 30, -6, 8, '#3A4E6A', false)) +
    inkedShape('M146 -20C170 -18 182 -8 192 4H142Z', '#3A4E6A') +
    inkedShape('M-10 20L-100 130H-56L90 24Z', c) +
    joined([ovalPath(4, 74, 36, 17)], METAL),
  // The fuselage comes after the struts and the upper wing, and the lower wing lies across it. The
  // hub is painted over the propeller and covers the point where its blades meet.
  biplane: (c = '#D8342E') =>
    inkedShape('M-60 -100H110V-82H-60Z', c) +
    inkLine('M-30 -84L-20 0M80 -84L74 0', INK_COLOUR, 9) +
    joined(
      [
        tubePath([-190, -4, 9], [-80, 0, 26], [60, 4, 40], [110, 4, 34]),
        'M-200 -8L-224 -70C-180 -74 -160 -30 -150 -8Z',
      ],
      c,
    ) +
    inkedShape('M-70 10H120V30H-70Z', darkenColour(c)) +
    inkedCircle(0, -44, 21, '#E8C09A') +
    inkedShape('M-24 -50C-24 -76 24 -76 24 -50Z', '#5A3424') +
    inkedShape('M146 4L160 -86C176 -60 176 -30 152 4ZM146 4L134 94C150 84 170 40 152 4Z', '#C89A62') +
    inkedCircle(148, 4, 13, METAL) +
    inkLine('M40 40L50 84M80 40L66 84', INK_COLOUR, 9) +
    inkedCircle(58, 98, 21, TYRE),
  // The rotor is a plain line without a marked group around it, so rollWheels finds nothing to
  // turn here.
  helicopter: (c = '#3A9A6A') =>
    inkLine('M-190 -122H220', INK_COLOUR, 13) +
    inkLine('M20 -120V-70', INK_COLOUR, 13) +
    joined([tubePath([-210, -40, 9], [-90, -16, 19], [10, 10, 70], [80, 16, 62]), 'M-214 -36L-244 -96L-196 -70Z'], c) +
    inkedShape('M40 -50C100 -56 140 -20 140 30H40Z', GLASS) +
    pane(-36, -34, 52, 54) +
    inkLine('M-60 120H130C146 120 152 112 154 104M-20 76L-30 118M80 76L90 118', INK_COLOUR, 10),
  // The ropes start at y = 60, inside the envelope, and end at 116, inside the basket that begins
  // at 114. As both are painted later, they hide the rope ends.
  airballoon: (c = '#E0503A') =>
    inkLine('M-60 60L-30 116M60 60L30 116', INK_COLOUR, 6) +
    inkedShape(
      'M0 -190C110 -190 140 -110 130 -50C118 10 70 50 50 70H-50C-70 50 -118 10 -130 -50C-140 -110 -110 -190 0 -190Z',
      c,
    ) +
    flatShape(
      'M0 -186C46 -180 60 -110 54 -50C48 10 30 50 22 68H-22C-30 50 -48 10 -54 -50C-60 -110 -46 -180 0 -186Z',
      '#FFD86A',
    ) +
    inkLine('M-128 -60C-60 -30 60 -30 128 -60', '#FFFFFF', 10) +
    inkedBox(-34, 114, 68, 46, '#A8703E') +
    inkLine('M-32 130H32M-32 144H32', '#6A4020', 5),
  // The struts reach into the envelope, whose lowest point is at y = 28, and into the cabin, whose
  // top is at 74, so both ends are hidden.
  airship: (c = '#C89A62') =>
    inkedShape('M-190 -60L-244 -120L-230 -60L-244 0Z', '#8A4A2E') +
    inkLine('M-90 20L-60 80M90 20L60 80M0 26V80', INK_COLOUR, 6) +
    joined([ovalPath(0, -60, 212, 88)], c) +
    inkLine(
      'M-196 -86C-100 -110 100 -110 196 -86M-210 -50H210M-190 -16C-100 6 100 6 190 -16',
      darkenColour(c, 0.4),
      6,
    ) +
    inkedShape('M-96 74H100L84 124H-70Z', '#6A3A22') +
    repeatDrawing(4, i => inkedCircle(-56 + i * 38, 96, 9, '#FFE09A')) +
    inkedShape('M-104 96L-124 66V128Z', METAL),
  // The flame comes first, so the body covers its upper end. The nose cone starts from the same
  // tip as the white body, 0, -196, and is laid over it; a change to the tip has to be made in
  // both paths.
  rocket: (c = '#E0402E') =>
    inkedShape('M-34 106C-30 150 -10 170 0 210C10 170 30 150 34 106Z', '#FFB03A') +
    flatShape('M-16 110C-12 136 -4 150 0 170C4 150 12 136 16 110Z', '#FFF6C8') +
    inkedShape('M-62 20L-124 100V140L-50 106ZM62 20L124 100V140L50 106Z', c) +
    inkedShape('M0 -196C70 -120 80 -20 56 112H-56C-80 -20 -70 -120 0 -196Z', '#F6F6FC') +
    inkedShape('M0 -196C34 -160 52 -120 60 -84H-60C-52 -120 -34 -160 0 -196Z', c) +
    inkedCircle(0, -30, 34, '#5AB8E8') +
    inkedCircle(-10, -42, 9, '#FFFFFF', false) +
    inkLine('M-62 70H62', c, 10),
  spaceship: (c = '#A8B4CC') =>
    inkedShape('M-190 -30L-236 -46V-10ZM-190 44L-236 28V64Z', '#5AE0FF') +
    inkedShape('M-120 -10L-190 -110H-120L20 -20ZM-120 20L-190 120H-120L20 30Z', darkenColour(c, 0.3)) +
    joined([tubePath([-180, 6, 44], [-60, 4, 54], [90, 8, 40], [226, 16, 8])], c) +
    inkedShape('M10 -42C60 -64 110 -40 136 -16C100 -8 50 -10 10 -14Z', '#2E6AA8') +
    inkLine('M-160 20H20M-120 40H80', '#E0502E', 9) +
    repeatDrawing(5, i => inkedCircle(-134 + i * 32, -10, 9, '#FFE49A', false)) +
    inkLine('M-90 -46V50', INK_COLOUR, 5),
  // The beam and the dome are partly transparent. The pilot is painted over the dome, and the
  // saucer then covers the lower parts of both. The outer two lamps sit at y = 22 and the other
  // four at 30, because i % 5 is 0 only for 0 and 5, which follows the curve of the rim.
  ufo: (c = '#9AA8C0') =>
    flatShape('M-90 40L-150 190H150L90 40Z', '#B8FFD044') +
    inkedShape('M-80 -20C-80 -120 80 -120 80 -20Z', '#A8F0D0CC') +
    joined([ovalPath(0, -44, 21, 27)], '#6ABF5A') +
    inkedCircle(-8, -48, 6, INK_COLOUR, false) +
    inkedCircle(8, -48, 6, INK_COLOUR, false) +
    inkedEllipse(0, 10, 200, 50, c) +
    inkedEllipse(0, -8, 140, 24, lightenColour(c)) +
    repeatDrawing(6, i => inkedCircle(-150 + i * 60, 22 + (i % 5 ? 8 : 0), 11, '#FFE05A')),
  // The asked colour fills the whole kite, and yellow then covers the upper right and lower left
  // quarters, so the two colours alternate. The yellow stops 4 units short of the corners to leave
  // the outline visible.
  kite: (c = '#E0503A') =>
    inkLine('M0 90C40 130 -40 160 10 210', '#FFFFFF', 6) +
    inkedShape('M0 -170L110 -40L0 100L-110 -40Z', c) +
    flatShape('M0 -166L106 -40H0ZM0 96L-106 -40H0Z', '#FFD05A') +
    inkLine('M0 -170V100M-110 -40H110', INK_COLOUR, 6) +
    inkedShape('M8 120L40 106V136ZM8 120L-24 106V136Z', c),
};
