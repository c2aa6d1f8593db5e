/*
 * Draws small handheld and tabletop objects, some of them glowing, as strings of vector shapes
 * joined from back to front. Each function depends only on its optional colour. Several append two
 * hex digits to that colour for transparency, so it must be given as a six digit hex value there.
 */
import { flatShape, inkedBox, inkedCircle, inkedShape, inkedTube, inkLine, repeatDrawing } from './drawingKit';

export const lights = {
  // Sixteen rays start at radius 18, under the central disc of 26, so their inner ends stay
  // hidden. Odd rays reach 64 and even ones 104.
  sparkler: (c = '#8A929E') =>
    inkLine('M0 160V-90', c, 11) +
    repeatDrawing(16, i => {
      const turn = (i / 16) * 2 * Math.PI;
      const far = i % 2 ? 64 : 104;
      const [x, y] = [Math.cos(turn), Math.sin(turn)];
      return inkLine(`M${18 * x} ${-110 + 18 * y}L${far * x} ${-110 + far * y}`, i % 2 ? '#FFF6C8' : '#FFC24A', 9);
    }) +
    inkedCircle(0, -110, 26, '#FFFDF0', false),
  // Wide and faint, then solid, then a narrow pale core: the widths must shrink in this order for
  // the glow to show.
  glowstick: (c = '#5AF06A') =>
    inkLine('M0 -130V130', `${c}55`, 74) +
    inkLine('M0 -130V130', c, 40) +
    inkLine('M0 -124V110', '#FFFFFFCC', 12) +
    inkedBox(-22, 122, 44, 26, '#3A4256', 6),
  // The guard is drawn last because it covers the seam at y = 70 between blade and grip.
  lightsword: (c = '#4AA8FF') =>
    inkLine('M0 -300V70', `${c}55`, 62) +
    inkLine('M0 -300V70', c, 36) +
    inkLine('M0 -298V66', '#FFFFFF', 18) +
    inkedBox(-19, 70, 38, 112, '#8A929E', 5) +
    flatShape('M-19 92H19V104H-19ZM-19 118H19V130H-19ZM-19 144H19V156H-19Z', '#2A2E3C') +
    inkedBox(-25, 62, 50, 20, '#C8D0DC', 4),
  chopsticks: (c = '#A8603A') => inkedTube('M-6 150L-34 -150', c, 9) + inkedTube('M10 150L30 -150', c, 9),
  spyglass: (c = '#B8743E') =>
    inkedBox(-150, -20, 110, 40, '#E8B84A', 6) +
    inkedBox(-44, -27, 110, 54, c, 6) +
    inkedBox(62, -35, 100, 70, '#E8B84A', 6),
  butterflynet: (c = '#F4F8FC') =>
    inkedTube('M0 170V-60', '#A8703E', 13) +
    inkedShape('M-62 -130C-62 -200 62 -200 62 -130C62 -40 40 20 96 40C20 50 -62 -30 -62 -130Z', `${c}CC`) +
    inkLine('M-48 -90L52 -70M-30 -40L50 -24M-20 -176L10 0M24 -180L44 10', '#A8B8CC', 4) +
    inkLine('M-62 -130C-62 -200 62 -200 62 -130C62 -96 -62 -96 -62 -130Z', '#A8703E', 11),
  // Multiplying by 61 and 37 before the remainder scatters the flakes yet gives the same picture
  // every time. For i = 3 the remainders 15 and 111 place one at (-69, 3).
  snowglobe: (c = '#8A4E2E') =>
    inkedCircle(0, -30, 122, '#CFEAFA') +
    flatShape('M-108 24Q0 -16 108 24Q70 92 0 92Q-70 92 -108 24Z', '#FFFFFF') +
    inkedShape('M-44 30V-24L0 -64L44 -24V30Z', '#C8544A') +
    inkedShape('M-56 -18L0 -70L56 -18L44 -10L0 -50L-44 -10Z', '#FFFFFF') +
    flatShape('M-12 30V2H12V30Z', '#FFE28A') +
    inkedShape('M62 34L78 -34L94 34Z', '#3E8A5A') +
    repeatDrawing(14, i => inkedCircle(-84 + ((i * 61) % 168), -108 + ((i * 37) % 112), 5, '#FFFFFF', false)) +
    inkLine('M-84 -74Q-60 -116 -20 -128', '#FFFFFF', 9) +
    inkedShape('M-96 76H96L112 142H-112Z', c),
  gamepad: (c = '#3A4256') =>
    inkedShape(
      'M-90 -70H90C150 -70 176 70 150 92C120 116 84 60 60 44H-60C-84 60 -120 116 -150 92C-176 70 -150 -70 -90 -70Z',
      c,
    ) +
    inkLine('M-84 -36V12M-108 -12H-60', '#F4F0FA', 15) +
    inkedCircle(66, -30, 12, '#E0503A', false) +
    inkedCircle(96, -4, 12, '#F2C23A', false) +
    inkedCircle(40, -4, 12, '#4AA0E0', false) +
    inkedCircle(68, 20, 12, '#5AC06A', false),
};
