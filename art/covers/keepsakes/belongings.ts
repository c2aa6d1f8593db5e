/*
 * Holds SVG fragments of things that people carry, each drawn around its own 0, 0, so that whoever
 * uses one can move, turn, scale or clip it as a whole. They have no `svg` element around them and
 * show only inside a larger drawing. All but the book are finished text as soon as the module
 * loads.
 */
import { drawCord, fillWithOutline, outlineAttributes, strokeLine } from './strokes';

/**
 * Half of the outline lies outside `r`, so a ball of 13 reaches 15.5.
 */
const ball = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${outlineAttributes} stroke-width="5"/>`;

/**
 * Later parts cover earlier ones, and the joints rely on it: the tubes of the spyglass overlap by
 * 12 or less, and each key is moved out by 46, the radius of the ring, after its turn, so that its
 * head sits on the ring. The books rise in steps of 30 but are 31 high, which leaves no gap
 * between them.
 */
export const castBelongingDrawings = {
  keys:
    '<circle cy="44" r="46" fill="none" stroke="#0A0613" stroke-width="17"/><circle cy="44" r="46" fill="none" stroke="#E8C25A" stroke-width="8"/>' +
    [
      [-52, '#C8D0DC'],
      [-26, '#E8B84A'],
      [2, '#B8784A'],
      [28, '#E8B84A'],
      [54, '#C8D0DC'],
    ]
      .map(
        ([turn, colour]) =>
          `<g transform="translate(0 44) rotate(${turn}) translate(0 46)">${fillWithOutline('M-15 0C-15 -16 15 -16 15 0C15 14 8 18 6 20V66H20V76H6V84H20V94H-6V20C-8 18 -15 14 -15 0Z', `${colour}`, 4)}</g>`,
      )
      .join(''),
  lens:
    drawCord('M62 66L130 150', '#6A3A22', 22) +
    `<circle r="86" fill="#D8F0F8" ${outlineAttributes} stroke-width="20"/><circle r="86" fill="none" stroke="#E8C25A" stroke-width="11"/><ellipse rx="70" ry="46" fill="#FFFFFF" ${outlineAttributes} stroke-width="6"/><circle cx="6" r="33" fill="#4A7A4A"/><circle cx="6" r="17" fill="#0A0613"/><circle cx="18" cy="-12" r="9" fill="#FFFFFF"/>` +
    strokeLine('M-62 -40Q0 -84 62 -40', '#0A0613', 8),
  bow: drawCord('M0 0L176 -176', '#5A2A18', 8) + strokeLine('M10 4L182 -168', '#FFF6E4', 4),
  baton: `${drawCord('M0 0L36 -150', '#FFFFFF', 6)}${ball(0, 6, 13, '#B87A4A')}`,
  spyglass:
    fillWithOutline('M0 -17H70V17H0Z', '#E8C25A') +
    fillWithOutline('M58 -24H126V24H58Z', '#8A4A2A') +
    fillWithOutline('M114 -32H190V32H114Z', '#A85E32') +
    fillWithOutline('M182 -38H202V38H182Z', '#E8C25A'),
  pint: `<g transform="scale(0.7)"><path d="M-40 96V-30C-40 -62 -18 -72 -18 -104V-120H18V-104C18 -72 40 -62 40 -30V96Q0 108 -40 96Z" fill="#FFFDF4" ${outlineAttributes} stroke-width="7"/><path d="M-40 -4H40V50H-40Z" fill="#3A7AD0" ${outlineAttributes} stroke-width="5"/><path d="M-25 -138H25V-112H-25Z" fill="#E0402E" ${outlineAttributes} stroke-width="6"/></g>`,
  clipboard: `<g transform="rotate(-8)"><path d="M-74 -96H74V92H-74Z" fill="#8A5A34" ${outlineAttributes} stroke-width="7"/><path d="M-60 -78H60V78H-60Z" fill="#FFFDF4" ${outlineAttributes} stroke-width="4"/><path d="M-30 -112H30V-82H-30Z" fill="#B8C0CC" ${outlineAttributes} stroke-width="6"/><path d="M-42 -46H40M-42 -18H30M-42 10H40M-42 38H8" stroke="#5A6A8A" stroke-width="6"/></g>`,
  ladle: `${drawCord('M0 90V-70C0 -96 8 -100 22 -100', '#C8844A', 9)}${fillWithOutline('M-6 -118H58C58 -74 -6 -74 -6 -118Z', '#C8844A')}`,
  // This one is a function, for the sake of its colour, and has to be called even when the default
  // will do.
  book: (colour = '#3A4A6A') =>
    fillWithOutline('M-54 -75H54V75H-54Z', colour) +
    fillWithOutline('M46 -68H58V68H46Z', '#F4ECD8', 3) +
    strokeLine('M-36 -53H26M-36 -39H6', '#FFFFFF88', 5),
  books: [
    [0, '#C8485A'],
    [-9, '#F2B632'],
    [10, '#3A7A8A'],
    [-4, '#C8485A'],
  ]
    .map(
      ([x, colour], i) =>
        `<g transform="translate(${x} ${-30 * (i + 1)})"><path d="M-70 0H70V31H-70Z" fill="${colour}"/><path d="M-70 6H60V25H-70Z" fill="#FBF6EA"/></g>`,
    )
    .join(''),
  badge:
    fillWithOutline('M-30 0H30V70H-30Z', '#F8F4EA', 4) +
    fillWithOutline('M-20 12H2V40H-20Z', '#7AA8C8', 3) +
    strokeLine('M10 18H20M10 32H20M-20 54H20', '#5A6A8A', 5),
};
