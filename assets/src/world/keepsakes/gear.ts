import { cord, ink, line, solid } from './strokes';

/** What people have about them, whatever they do: around 0, 0, in thousandths of a grown person. */
export const gear = {
  /** With its strap over the other shoulder. */
  satchel: (colour = '#8A5A34') =>
    solid('M-52 -6H52V66Q0 80 -52 66Z', colour) +
    solid('M-56 -12H56V26Q0 48 -56 26Z', colour, 4) +
    solid('M-9 26H9V44H-9Z', '#E8C25A', 3),
  /** A plan, a map or a treaty, rolled up: `long` from end to end. */
  roll: (long = 300, colour = '#F2E8D0') =>
    solid(
      `M${-long / 2} -17H${long / 2}C${long / 2 + 12} -10 ${long / 2 + 12} 10 ${long / 2} 17H${-long / 2}Z`,
      colour,
    ) +
    `<ellipse cx="${long / 2}" rx="8" ry="17" fill="#C8B890" ${ink} stroke-width="4"/>` +
    solid('M-8 -18H8V18H-8Z', '#C83A3A', 3),
  /** The bowl is up, the handle in a pocket. */
  ladle: (colour = '#C8D0DC') =>
    `${cord('M0 90V-70C0 -96 8 -100 22 -100', colour, 9)}${solid('M-6 -118H58C58 -74 -6 -74 -6 -118Z', colour)}`,
  spoon: `${cord('M0 90V-60', '#C8965A', 11)}<ellipse cy="-92" rx="25" ry="38" fill="#D8A86A" ${ink} stroke-width="5"/>`,
  pencil: `${cord('M-90 0H62', '#F2B83A', 11)}${solid('M62 -9L90 0L62 9Z', '#F2DCB8', 3)}${solid('M-104 -9H-86V9H-104Z', '#E87A8A', 3)}`,
  /** Thrown over a shoulder: it hangs down in front. */
  cloth: (colour = '#F4EEE0', stripe = '#4A7AB8') =>
    solid('M-6 -24C20 -30 38 -18 42 0C50 44 40 76 58 116C46 126 32 118 18 126Z', colour, 4) +
    solid(
      'M-34 -8C-22 -30 8 -32 24 -18C30 30 20 80 30 142C16 154 2 140 -12 150C-22 158 -36 146 -44 150C-32 100 -46 40 -34 -8Z',
      colour,
    ) +
    line(
      'M-41 118C-28 112 -16 122 -2 112C10 106 18 114 27 108M-42 132C-28 126 -16 136 -2 126C10 120 20 128 29 122',
      stripe,
      5,
    ) +
    line('M-8 2C-14 40 0 66 -8 100', '#0A061344', 4),
  /** Over one shoulder and under the other arm. */
  coil: (colour = '#D8B070') =>
    [0, 1, 2]
      .map(i => cord(`M${-84 + i * 13} -92C${60 + i * 13} -60 ${96 + i * 13} 60 ${60 + i * 13} 170`, colour, 11))
      .join(''),
  /** As high as a lamp has to be lit. */
  lampPole:
    cord('M0 -330V640', '#7A5230', 14) +
    cord('M0 -330C0 -384 64 -384 64 -336', '#8A929E', 8) +
    solid('M40 -318H88L96 -296H32Z', '#5A4A3A', 4) +
    solid('M36 -294H92L84 -212H44Z', '#FFD06A', 4) +
    solid('M38 -212H90V-196H38Z', '#5A4A3A', 4),
  oar: `${cord('M0 -230V420', '#A8703A', 17)}${solid('M-14 400C-44 450 -46 600 -26 668H26C46 600 44 450 14 400Z', '#C8905A')}${cord('M-26 -232H26', '#A8703A', 15)}`,
  spear: `${cord('M0 -190V660', '#7A4E2E', 14)}${solid('M0 -330C28 -290 32 -250 14 -190H-14C-32 -250 -28 -290 0 -330Z', '#DCE4F0')}${solid('M-18 -194H18V-172H-18Z', '#B83A3A', 3)}`,
  cane: (colour = '#6A3E22') => `${cord('M0 -2V474', colour, 13)}${cord('M0 4C0 -34 -54 -34 -54 2', colour, 13)}`,
  knobbed: (colour = '#8A5A34') =>
    `${cord('M0 0V470', colour, 14)}<circle r="19" fill="#E8C25A" ${ink} stroke-width="5"/>`,
  crook: `${cord('M0 -240C8 -80 -8 100 0 480', '#8A6238', 15)}${cord('M0 -240C0 -300 -70 -290 -62 -240', '#8A6238', 13)}`,
  /** Point down: somebody's hand is on its pommel. */
  rapier: `${solid('M-7 40H7L0 480Z', '#DCE4F0', 4)}${cord('M-48 34C-20 48 20 48 48 34', '#D9A24A', 8)}${cord('M0 0V34', '#5A2E2A', 13)}<circle cy="-6" r="15" fill="#D9A24A" ${ink} stroke-width="4"/>`,
  /** Bottles in a basket of wire, hanging from the hand. */
  crate:
    cord('M-78 92L0 4L78 92', '#8A929E', 6) +
    [-58, -19, 20, 59]
      .map(x =>
        solid(
          `M${x - 15} 190V108C${x - 15} 96 ${x - 8} 92 ${x - 8} 74V64H${x + 8}V74C${x + 8} 92 ${x + 15} 96 ${x + 15} 108V190Z`,
          '#FFFDF4',
          4,
        ),
      )
      .join('') +
    cord('M-82 92H82M-82 138H82M-82 194H82M-82 92V194M82 92V194', '#8A929E', 6),
  /** What a doctor comes with. */
  bag: (colour = '#4A2E24') =>
    cord('M-30 40C-30 0 30 0 30 40', colour, 9) +
    solid('M-84 62C-70 36 70 36 84 62L94 152Q0 166 -94 152Z', colour) +
    line('M-78 70Q0 58 78 70', '#E8C25A', 6),
  cap: (colour = '#2A3448') =>
    solid('M-92 8C-96 -44 70 -66 88 -10C92 2 90 12 84 18C30 30 -40 30 -92 8Z', colour) +
    solid('M-96 6C-60 34 -10 36 30 28C10 50 -70 54 -112 26Z', colour, 4),
  tape: `<circle r="30" fill="none" stroke="#0A0613" stroke-width="29"/><circle r="30" fill="none" stroke="#E8E4DC" stroke-width="20"/>`,
  /** Shut, under an arm: its back is up. */
  book: (colour = '#3A4A6A', high = 150) =>
    solid(`M-54 ${-high / 2}H54V${high / 2}H-54Z`, colour) +
    solid(`M46 ${-high / 2 + 7}H58V${high / 2 - 7}H46Z`, '#F4ECD8', 3) +
    line(`M-36 ${-high / 2 + 22}H26M-36 ${-high / 2 + 36}H6`, '#FFFFFF88', 5),
  /** It is off. */
  torch: `${solid('M-15 -10H15V88H-15Z', '#3A4A5A')}${solid('M-15 84L-30 118V136H30V118L15 84Z', '#E0402E')}${solid('M-24 134H24V142H-24Z', '#FFF0B8', 3)}`,
  /** With what a sword has on its back. */
  sheath: `${cord('M0 -130V250', '#1E2A4A', 15)}${solid('M-26 -142H26V-130H-26Z', '#D9B45A', 4)}${cord('M0 -220V-150', '#E8ECF4', 12)}${line('M-6 -206L6 -194M-6 -186L6 -174M-6 -166L6 -154', '#3A6AB0', 4)}`,
  /** Sewn on, with the handle of something in it. */
  pocketed: (drawing: string, cloth = '#FBF6EC') => `${drawing}${solid('M-44 20H44V92Q0 106 -44 92Z', cloth, 4)}`,
  /** In brown paper, with string. */
  parcel:
    solid('M-84 -62H84V62H-84Z', '#C8985E') +
    line('M-84 -4H84M-20 -62V62', '#F4E8D0', 7) +
    solid('M18 14H66V44H18Z', '#F4ECD8', 3),
  gourd: `${cord('M0 -50C-14 -76 10 -90 4 -110', '#C83A3A', 6)}${solid('M-14 -50H14C34 -34 32 -4 18 6C54 24 52 92 0 92C-52 92 -54 24 -18 6C-32 -4 -34 -34 -14 -50Z', '#C8843A')}${line('M-20 4Q0 14 20 4', '#C83A3A', 7)}`,
  beads: Array.from({ length: 15 }, (_, i) => {
    const turn = ((i - 7) / 7) * 2.1;
    return `<circle cx="${(Math.sin(turn) * 82).toFixed(0)}" cy="${(Math.cos(turn) * 104 + 44).toFixed(0)}" r="17" fill="#8A3A2A" ${ink} stroke-width="4"/>`;
  }).join(''),
  /** Worn over everything: whoever has it on cannot swim. */
  lifejacket:
    solid('M-74 -8C-100 40 -108 150 -98 250H-14V40L-34 -22Z', '#F2742A') +
    solid('M82 -8C114 40 136 150 130 250H22V40L44 -22Z', '#F2742A') +
    line('M-98 120H-16M22 120H132M-98 190H-16M22 190H132', '#FFE4B8', 13) +
    cord('M-18 150H26', '#2A2A34', 13),
  /** A key, or a badge, on a string round the neck. */
  pendant: (drawing: string, deep = 150) =>
    `${line(`M-34 0Q-14 ${deep * 0.7} 4 ${deep}Q22 ${deep * 0.7} 42 -2`, '#0A0613', 7)}${line(`M-34 0Q-14 ${deep * 0.7} 4 ${deep}Q22 ${deep * 0.7} 42 -2`, '#E8DCC0', 3)}<g transform="translate(4 ${deep})">${drawing}</g>`,
  badge:
    solid('M-30 0H30V70H-30Z', '#F8F4EA', 4) +
    solid('M-20 12H2V40H-20Z', '#7AA8C8', 3) +
    line('M10 18H20M10 32H20M-20 54H20', '#5A6A8A', 5),
};
