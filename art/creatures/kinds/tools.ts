/*
 * Draws hand tools and other objects as SVG strings around the origin, one function for each. The
 * optional colour goes to the part that characterises the object, such as a blade or a picture's
 * background, while handles and outlines keep fixed colours. Terms further down are painted on
 * top, so handles usually come before the heads that cover their ends.
 */
import { flatShape, inkedBox, inkedCircle, inkedShape, inkedTube, inkLine, repeatDrawing } from './drawingKit';

export const tools = {
  wrench: (c = '#AEB8C8') =>
    inkedShape(
      'M-24 150V-50C-70 -70 -84 -120 -60 -158L-22 -112L22 -112L60 -158C84 -120 70 -70 24 -50V150C24 176 -24 176 -24 150Z',
      c,
    ) +
    flatShape('M-8 -40H8V130H-8Z', '#00000022') +
    inkedCircle(0, 146, 8, '#3A4256', false),
  // The shaft begins at y = -110 and the blade ends at -104, so the blade hides the join.
  spear: (c = '#C8D0DC') =>
    inkedTube('M0 -110V300', '#8A5A34', 15) +
    inkedShape('M0 -250L34 -150L14 -104H-14L-34 -150Z', c) +
    inkLine('M0 -226V-120', '#FFFFFF99', 6) +
    inkLine('M-16 -92H16M-16 -78H16', '#D8B45A', 9),
  scythe: (c = '#C8D0DC') =>
    inkedTube('M30 -200C10 -60 -10 120 0 300', '#7A4E2E', 15) +
    inkedTube('M10 20L56 6', '#7A4E2E', 13) +
    inkedShape('M44 -214C-60 -260 -190 -210 -236 -90C-170 -160 -70 -186 38 -166Z', c) +
    inkLine('M20 -184C-70 -206 -150 -176 -200 -120', '#FFFFFF99', 6),
  // Seven teeth from x = -84 to 84 in steps of 28, just inside the ends of the bar.
  rake: (c = '#8A94A4') =>
    inkedTube('M0 -250V180', '#A8703E', 13) +
    inkLine('M-90 190H90', c, 20) +
    repeatDrawing(7, i => inkLine(`M${-84 + i * 28} 192V250`, c, 9)),
  whip: (c = '#6A3E22') =>
    inkedTube('M0 150V20', '#3A2418', 24) +
    inkLine('M0 20C10 -90 120 -140 150 -60C170 10 60 20 70 -60C84 -170 230 -170 260 -60', c, 13),
  syringe: (c = '#7AE0B0') =>
    inkLine('M0 -190V-100', '#9AA4B4', 7) +
    inkedBox(-30, -100, 60, 190, '#F4F8FC') +
    flatShape('M-22 -40H22V82H-22Z', c) +
    inkLine('M0 90V150M-34 152H34M-44 92H44', '#5A6478', 15),
  megaphone: (c = '#E0402E') =>
    inkedShape('M-110 -40L110 -120V120L-110 40Z', '#F4F0FA') +
    inkedShape('M110 -130C140 -130 140 130 110 130C90 130 90 -130 110 -130Z', c) +
    inkedBox(-150, -44, 44, 88, c) +
    inkedTube('M-50 50L-70 130', '#3A4256', 20),
  harmonica: (c = '#C8D0DC') =>
    inkedBox(-150, -44, 300, 88, c, 16) +
    inkedBox(-126, -14, 252, 32, '#3A2418', 4) +
    repeatDrawing(9, i => inkLine(`M${-104 + i * 26} -14V18`, c, 7)),
  // The second person stands 18 higher, and both bodies end at y = 82, the lower edge of the
  // picture.
  photoprint: (c = '#9AC8E0') =>
    inkedBox(-130, -150, 260, 300, '#FFFDF6', 8) +
    inkedBox(-104, -124, 208, 206, c, 2) +
    [-50, 48]
      .map(
        (x, i) =>
          inkedCircle(x, -24 - i * 18, 36, i ? '#C88A5A' : '#E8B48A') +
          inkedShape(`M${x - 50} 82C${x - 50} 20 ${x + 50} 20 ${x + 50} 82Z`, i ? '#B8404A' : '#3A6A9A'),
      )
      .join(''),
  // Each coil is stroked twice, black 36 wide and then coloured 23 wide, which leaves a rim of 6.5
  // on both sides. Higher coils are narrower and cover the ones below.
  rope: (c = '#C8A060') =>
    repeatDrawing(
      4,
      i =>
        `<ellipse cx="0" cy="${40 - i * 26}" rx="${120 - i * 4}" ry="46" fill="none" stroke="#0A0613" stroke-width="36"/><ellipse cx="0" cy="${40 - i * 26}" rx="${120 - i * 4}" ry="46" fill="none" stroke="${c}" stroke-width="23"/>`,
    ) + inkedTube('M110 40C160 60 170 100 150 140', c, 20),
  easel: (c = '#F8F4EA') =>
    inkedTube('M-90 150L-20 -170M90 150L20 -170M0 140V-190', '#9A6238', 12) +
    inkedBox(-110, -130, 220, 170, c) +
    flatShape('M-104 -30C-60 -60 -20 -10 30 -40C60 -60 84 -50 104 -40V34H-104Z', '#7ABF6A') +
    flatShape('M-104 -124H104V-44C70 -64 50 -50 20 -40C-20 -20 -60 -64 -104 -34Z', '#9AD0F0') +
    inkedCircle(56, -92, 16, '#FFD25A', false) +
    inkedBox(-120, 40, 240, 18, '#9A6238'),
};
