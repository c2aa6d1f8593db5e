import { cord, ink, line, solid } from './strokes';

const ball = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${ink} stroke-width="5"/>`;

/** What only one person has, around 0, 0, in thousandths of a grown person. */
export const belongings = {
  /** Of a fast car. */
  steering:
    `<circle r="128" fill="none" stroke="#0A0613" stroke-width="40"/><circle r="128" fill="none" stroke="#3A2A2A" stroke-width="30"/><path d="M-118 -40A126 126 0 0 1 -40 -118" fill="none" stroke="#8A6A5A" stroke-width="8" stroke-linecap="round"/>` +
    solid('M-116 -8H-36L-20 40L-14 118H14L20 40L36 -8H116V-30H-116Z', '#B8BCC8') +
    ball(0, 0, 34, '#F2842A'),
  /** On a ring as large as a bracelet. */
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
          `<g transform="translate(0 44) rotate(${turn}) translate(0 46)">${solid('M-15 0C-15 -16 15 -16 15 0C15 14 8 18 6 20V66H20V76H6V84H20V94H-6V20C-8 18 -15 14 -15 0Z', `${colour}`, 4)}</g>`,
      )
      .join(''),
  /** A lining in which there is a pen for everybody. */
  pens:
    solid('M-96 -66L16 -92L34 150H-84Z', '#8A1E2E') +
    [-66, -40, -14, 12]
      .map(
        (x, i) =>
          solid(
            `M${x - 8} ${-40 - i * 4}H${x + 8}V${60 - i * 4}H${x - 8}Z`,
            ['#F2C85A', '#E8ECF4', '#3A8AD0', '#1A1A24'][i]!,
            4,
          ) + solid(`M${x + 2} ${-46 - i * 4}H${x + 12}V${2 - i * 4}H${x + 2}Z`, '#C8D0DC', 3),
      )
      .join('') +
    solid('M-92 24L26 10L32 120H-86Z', '#A82A3A'),
  /** It balances whoever walks on a rope. */
  pole: cord('M-290 24L290 -24', '#F2D8A0', 13) + cord('M-60 5L60 -5', '#E0402E', 15),
  oars:
    cord('M-290 131L170 -102', '#A8703A', 20) +
    solid('M126 -94C158 -132 202 -160 234 -148C242 -116 198 -80 150 -58Z', '#C8905A'),
  plank:
    solid('M-200 -28L216 -48V8L-200 28Z', '#D8A25A') +
    line('M-176 -10L190 -28M-140 8L-20 2M60 -4L170 -10', '#9A6A32', 5),
  /** Two ends that want to be put together. */
  plug: `${cord('M40 2C92 6 60 130 74 250', '#E0402E', 11)}${solid('M-40 -14H44V14H-40Z', '#1A1A24')}${solid('M-84 -7H-40V7H-84Z', '#E8C25A', 4)}`,
  handset:
    cord('M-6 104C-34 130 10 146 -16 168C-42 190 6 204 -18 230', '#2A2A34', 9) +
    solid(
      'M-30 -108C8 -126 36 -116 40 -92L34 -66L10 -62C-2 -30 -2 30 10 62L34 66L40 92C36 116 8 126 -30 108C-58 50 -58 -50 -30 -108Z',
      '#F2B83A',
    ),
  /** A silver disc at the end of two tubes. */
  stethoscope: `${cord('M-88 -150C-80 -60 -30 10 20 30C60 40 84 20 96 -8', '#3A5AA8', 10)}${ball(100, -14, 27, '#E8ECF4')}${ball(100, -14, 14, '#B8C0CC')}`,
  receipt:
    solid(
      'M-62 -80L-44 -92L-26 -80L-8 -92L10 -80L28 -92L46 -80L62 -90V130C62 200 40 240 70 330H-54C-80 250 -62 200 -62 130Z',
      '#FFFDF4',
    ) +
    line(
      'M-42 -52H30M-42 -28H12M-42 -4H34M-42 20H4M-42 44H30M-42 68H16M-42 92H34M-42 116H8M-40 146H30M-42 172H10',
      '#5A6A8A',
      6,
    ) +
    line('M-36 208H36', '#E0402E', 12),
  /** Somebody has come a long way with it. */
  placard:
    cord('M0 -60V330', '#A8703A', 15) +
    solid('M-118 -210H118V-58H-118Z', '#FFFDF4') +
    [-74, -42, -10, 22, 54].map(x => solid(`M${x} -176H${x + 22}V-92H${x}Z`, '#E0402E', 4)).join('') +
    line('M-94 -190L94 -76M94 -190L-94 -76', '#1A1A24', 13),
  /** It shows nobody. */
  mirror:
    cord('M0 66V190', '#C8D0DC', 17) +
    `<ellipse cy="-22" rx="76" ry="98" fill="#C8D0DC" ${ink} stroke-width="5"/><ellipse cy="-22" rx="58" ry="80" fill="#5A6A8A" ${ink} stroke-width="4"/>` +
    line('M-30 -62L6 -92M-34 -28L28 -80', '#C8D8F0', 9),
  /** One sees an eye through it that is as large as a face. */
  lens:
    cord('M62 66L130 150', '#6A3A22', 22) +
    `<circle r="86" fill="#D8F0F8" ${ink} stroke-width="20"/><circle r="86" fill="none" stroke="#E8C25A" stroke-width="11"/><ellipse rx="70" ry="46" fill="#FFFFFF" ${ink} stroke-width="6"/><circle cx="6" r="33" fill="#4A7A4A"/><circle cx="6" r="17" fill="#0A0613"/><circle cx="18" cy="-12" r="9" fill="#FFFFFF"/>` +
    line('M-62 -40Q0 -84 62 -40', '#0A0613', 8),
  /** Whoever comes out of it was folded up. */
  tophat: `${solid('M-92 -44C-50 -20 50 -20 92 -44L70 110C30 130 -30 130 -70 110Z', '#2A1A34')}${solid('M-76 66C-30 84 30 84 76 66L70 104C30 124 -30 124 -70 104Z', '#F2C74A', 4)}<ellipse cy="-46" rx="122" ry="26" fill="#2A1A34" ${ink} stroke-width="5"/><ellipse cy="-46" rx="88" ry="15" fill="#0A0613"/>`,
  /** It goes in under one arm, and comes out on the other side. */
  blade:
    solid('M-206 0L-172 -17H-92V17H-172Z', '#DCE4F0') +
    solid('M88 -17H134V17H88Z', '#DCE4F0') +
    solid('M132 -56C146 -40 146 40 132 56H156C168 30 168 -30 156 -56Z', '#D9A24A') +
    solid('M158 -13H206V13H158Z', '#5A2E2A') +
    ball(214, 0, 17, '#D9A24A'),
  bow: cord('M0 0L176 -176', '#5A2A18', 8) + line('M10 4L182 -168', '#FFF6E4', 4),
  baton: `${cord('M0 0L36 -150', '#FFFFFF', 6)}${ball(0, 6, 13, '#B87A4A')}`,
  /** From the eye outwards. */
  spyglass:
    solid('M0 -17H70V17H0Z', '#E8C25A') +
    solid('M58 -24H126V24H58Z', '#8A4A2A') +
    solid('M114 -32H190V32H114Z', '#A85E32') +
    solid('M182 -38H202V38H182Z', '#E8C25A'),
  /** The first there ever was. */
  stamp:
    `<path d="M-74 -92H74V92H-74Z" fill="#F8F4EA" ${ink} stroke-width="5" stroke-dasharray="9 9"/><path d="M-74 -92H74V92H-74Z" fill="#F8F4EA"/>` +
    solid('M-58 -76H58V76H-58Z', '#14121C', 4) +
    `<path d="M-20 50C-6 30 -10 16 -16 4C-34 0 -36 -10 -30 -14L-38 -24L-26 -44C-10 -66 30 -60 34 -30C38 -8 26 6 24 50Z" fill="#E8E2D2"/>` +
    line('M-24 -52L-16 -64L-4 -58L8 -68L20 -58L30 -64', '#E8E2D2', 6),
  /** So taut that it hums. */
  rope: `${cord('M-262 162L190 -152', '#D8B070', 20)}${line('M-210 138L-190 114M-150 96L-130 74M-90 54L-70 32M-30 12L-10 -10M30 -28L50 -52M90 -70L110 -94M150 -112L170 -136', '#8A5A2A', 5)}`,
  /** Their own, and still too large. */
  boulder:
    solid(
      'M-190 40C-200 -70 -120 -120 -40 -128C60 -150 170 -100 190 -10C200 60 120 84 20 86C-80 92 -180 90 -190 40Z',
      '#8A8490',
    ) + line('M-120 -60L-60 -20L-80 30M40 -90L70 -40L140 -30', '#4A4450', 7),
  book: `${solid('M-96 -60L0 -44L96 -60V66L0 84L-96 66Z', '#7A2A3E')}${solid('M-86 -70C-50 -78 -20 -72 0 -54V72C-30 58 -60 54 -86 58Z', '#F6EBD0', 4)}${solid('M86 -70C50 -78 20 -72 0 -54V72C30 58 60 54 86 58Z', '#EBDCB8', 4)}${line('M-70 -46C-50 -50 -30 -46 -16 -38M-70 -24C-50 -28 -30 -24 -16 -16M-70 -2C-50 -6 -30 -2 -16 6M70 -46C50 -50 30 -46 16 -38M70 -24C50 -28 30 -24 16 -16', '#4A5A7A', 4)}`,
};
