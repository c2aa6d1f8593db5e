/*
 * Supplies scenery for portraits as SVG strings, each made from the tones it is handed. Shapes run
 * past the edges of a picture 1000 wide, so that turning or scaling them leaves no bare strip.
 * Frames leave their opening through the even-odd rule, and elsewhere the order of the paths
 * decides what covers what.
 */
import { mix } from '../../lib/colour';
import type { PortraitBackground, PortraitForeground } from '../../places/portraitBackgrounds';

/**
 * One glove is drawn around its own origin and placed twice; the negative scale mirrors the second
 * about 500, so a change to a finger shows on both.
 */
export const drawHandsInGlovesForeground: PortraitForeground = ({ mark, near, ground }) => {
  const finger = (x: number, y: number, turn: number, long: number) =>
    `<path transform="translate(${x} ${y}) rotate(${turn})" d="M-52 40V${-long}C-52 ${-long - 74} 52 ${-long - 74} 52 ${-long}V40Z" fill="${near}"/><path transform="translate(${x} ${y}) rotate(${turn})" d="M-26 0V${-long}H26V0Z" fill="${mark}"/>`;
  const hand = `${finger(-160, 60, -16, 190)}${finger(-52, 20, -4, 240)}${finger(62, 30, 8, 220)}${finger(160, 90, 20, 160)}${finger(-250, 290, -56, 150)}<path d="M-226 40C-100 -30 120 -20 216 80C240 240 210 400 180 480H-190C-250 330 -250 180 -226 40Z" fill="${near}"/><path d="M-130 130C-40 90 70 100 140 150C150 260 130 330 110 380H-120C-150 290 -150 210 -130 130Z" fill="${mark}"/><path d="M-200 480H190V640H-200Z" fill="${ground}"/>`;
  return `<g transform="translate(770 1230) rotate(12)">${hand}</g><g transform="translate(230 1230) rotate(-12) scale(-1 1)">${hand}</g>`;
};

/**
 * Each wave line repeats a curve of 250 five times, which spans 1250. The upper water is
 * translucent and the lower one opaque, so a figure fades out in two steps.
 */
export const drawWaterForeground: PortraitForeground = ({ near, mark }) =>
  `<path d="M-20 1010q125 -70 250 0t250 0t250 0t250 0t250 0V1700H-20Z" fill="${near}" fill-opacity="0.62"/><path d="M-80 1190q125 -70 250 0t250 0t250 0t250 0t250 0V1700H-80Z" fill="${near}"/><path d="M-20 1010q125 -70 250 0t250 0t250 0t250 0t250 0" fill="none" stroke="${mark}" stroke-width="16"/>`;

/**
 * The fixed colours come after the spread, so they replace the tones passed in.
 */
export const drawRiverForeground: PortraitForeground = tones =>
  drawWaterForeground({ ...tones, near: '#2A7E80', mark: '#BFE6D8' });

/**
 * Sixteen bolts sit 22.5 degrees apart on the middle of the ring, starting at 1060, 660. They come
 * after the ring because it would cover them.
 */
export const drawPortholeForeground: PortraitForeground = ({ near, mark }) => {
  const bolts = Array.from({ length: 16 }, (_, i) => {
    const turn = (i / 16) * Math.PI * 2;
    return `<circle cx="${(500 + Math.cos(turn) * 560).toFixed()}" cy="${(660 + Math.sin(turn) * 560).toFixed()}" r="17" fill="${near}"/>`;
  });
  return (
    `<path fill-rule="evenodd" d="M-20 -20H1020V1700H-20ZM500 110A550 550 0 1 0 500 1210A550 550 0 1 0 500 110Z" fill="${near}"/><circle cx="500" cy="660" r="560" fill="none" stroke="${mark}" stroke-width="64"/>` +
    `${bolts.join('')}<path d="M-20 1400${'l26 -34l26 34'.repeat(21)}" fill="none" stroke="${mark}" stroke-width="17" stroke-linejoin="round"/>`
  );
};

/**
 * Both paths share the same slanted opening, so the paper frame and the surface around it leave
 * one clear window.
 */
export const snapshot: PortraitForeground = ({ ground }) =>
  `<g transform="translate(2 60) scale(0.95)"><path fill-rule="evenodd" d="M-80 -80H1080V1760H-80ZM118 150L852 96L916 1200L182 1254Z" fill="${ground}"/><path fill-rule="evenodd" d="M30 76L924 8L1010 1420L116 1488ZM118 150L852 96L916 1200L182 1254Z" fill="#FBF6EA"/></g>`;

export const drawRopeForeground: PortraitForeground = () => {
  const strands = Array.from(
    { length: 17 },
    (_, i) => `<path d="M${i * 80 - 120} -50q62 10 50 100" fill="none" stroke="#8A5A2E" stroke-width="17"/>`,
  );
  return `<g transform="translate(0 1500) rotate(-27)"><path d="M-300 -50H1500V50H-300Z" fill="#D8A866"/><path d="M-300 14H1500V50H-300Z" fill="#B8864A"/>${strands.join('')}</g>`;
};

export const drawConductorsBatonForeground: PortraitForeground = ({ near }) =>
  `<path d="M930 1700L300 960L312 950L990 1640Z" fill="#FBF6EA"/><path d="M1010 1760L800 1500C790 1450 850 1420 890 1440L1080 1660Z" fill="${near}"/>`;

/**
 * Spokes reach 690 from the centre and the rim only 486, which leaves the handles sticking out.
 */
export const drawShipsWheelBackground: PortraitBackground = ({ ground, mark }) => {
  const spokes = Array.from(
    { length: 8 },
    (_, i) =>
      `<path transform="rotate(${i * 45 + 12} 500 610)" d="M470 610V70C440 20 450 -70 500 -80C550 -70 560 20 530 70V610Z"/>`,
  );
  return `<path d="M0 0H1000V1667H0Z" fill="${ground}"/><g fill="${mark}">${spokes.join('')}</g><circle cx="500" cy="610" r="440" fill="none" stroke="${mark}" stroke-width="92"/>`;
};

/**
 * Each x is the previous x plus its width, as 220 plus 210 gives 430, so the walls meet without a
 * gap.
 */
export const drawHousesForeground: PortraitForeground = ({ mark, ground }) =>
  [
    [-30, 1210, 250],
    [220, 1150, 210],
    [430, 1190, 230],
    [660, 1130, 190],
    [850, 1200, 220],
  ]
    .map(([x = 0, y = 0, wide = 0], i) => {
      const tone = mix(ground, mark, i % 2 ? 0.32 : 0.2);
      const pane = (left: number, top: number, isLit: boolean) =>
        `<path d="M${x + left} ${y + top}h56v84h-56Z" fill="${isLit ? mark : mix(tone, '#0A0613', 0.5)}"/>`;
      // Both panes keep a fifth of the width from their wall: 250 wide puts them at 50 and 144.
      const [first, second] = [wide * 0.2, wide * 0.8 - 56];
      return (
        `<path d="M${x + wide * 0.68} ${y - 130}h38v120h-38Z" fill="${tone}"/><path d="M${x} ${y}H${x + wide}V1700H${x}Z" fill="${tone}"/>` +
        `<path d="M${x - 12} ${y + 12}L${x + wide / 2} ${y - 130}L${x + wide + 12} ${y + 12}Z" fill="${mix(tone, '#0A0613', 0.34)}"/>` +
        pane(first, 60, i % 2 === 0) +
        pane(second, 60, i === 3) +
        pane(first, 220, i === 1) +
        pane(second, 220, i % 3 === 0)
      );
    })
    .join('');
