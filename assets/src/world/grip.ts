import { mix } from '../lib/colour';

/** Hands close by, as large as they are beside a face: the wrist at 0, 0, the fingers up, the back of the hand to us. */
/** What parts the fingers: a deep tone of the skin. */
const edgeOf = (skin: string) => mix(skin, '#3A0F24', 0.6);

type Line = readonly [x: number, y: number][];
interface Shape {
  /** Fingers that are seen whole, drawn behind the palm. */
  long: readonly Line[];
  /** Fingers that close before the palm, or around what it holds. */
  folded?: readonly Line[];
  thumb: Line;
}

const bent: Line[] = [
  [
    [-74, -214],
    [-70, -140],
  ],
  [
    [-26, -230],
    [-22, -144],
  ],
  [
    [22, -226],
    [24, -142],
  ],
  [
    [68, -206],
    [66, -136],
  ],
];
const around: Line = [
  [-86, -86],
  [-96, -150],
  [-36, -118],
];

export const grips = {
  open: {
    long: [
      [
        [-62, -180],
        [-104, -270],
        [-128, -348],
      ],
      [
        [-20, -190],
        [-32, -300],
        [-36, -388],
      ],
      [
        [22, -188],
        [46, -290],
        [62, -370],
      ],
      [
        [60, -168],
        [112, -244],
        [146, -304],
      ],
    ],
    thumb: [
      [-60, -70],
      [-134, -130],
      [-196, -190],
    ],
  },
  flat: {
    long: [
      [
        [-62, -180],
        [-70, -280],
        [-58, -362],
      ],
      [
        [-20, -190],
        [-22, -300],
        [-10, -392],
      ],
      [
        [22, -188],
        [26, -290],
        [36, -374],
      ],
      [
        [60, -168],
        [72, -250],
        [80, -320],
      ],
    ],
    thumb: [
      [-60, -70],
      [-112, -146],
      [-126, -226],
    ],
  },
  point: {
    long: [
      [
        [-66, -180],
        [-70, -290],
        [-66, -384],
      ],
    ],
    folded: bent.slice(1),
    thumb: [
      [-70, -80],
      [-76, -150],
      [-8, -150],
    ],
  },
  fist: { long: [], folded: bent, thumb: around },
  /** Fingers behind something that lies in the hand, the thumb before it. */
  cup: {
    long: [
      [
        [-60, -170],
        [-116, -230],
        [-132, -300],
      ],
      [
        [-20, -180],
        [-44, -260],
        [-50, -340],
      ],
      [
        [22, -178],
        [48, -260],
        [56, -334],
      ],
      [
        [60, -160],
        [122, -220],
        [140, -280],
      ],
    ],
    thumb: [
      [-64, -70],
      [-130, -120],
      [-112, -204],
    ],
  },
  /** The thumb on the edge of something flat, the fingers behind it. */
  edge: {
    long: [],
    thumb: [
      [-56, -100],
      [-64, -190],
      [-36, -250],
    ],
  },
  /** Thumb and finger meet over something small. */
  pinch: {
    long: [
      [
        [-20, -190],
        [-6, -300],
        [-20, -380],
      ],
      [
        [22, -188],
        [50, -284],
        [50, -360],
      ],
      [
        [60, -168],
        [108, -236],
        [124, -298],
      ],
    ],
    folded: [
      [
        [-60, -184],
        [-110, -262],
        [-176, -264],
      ],
    ],
    thumb: [
      [-60, -70],
      [-140, -140],
      [-184, -226],
    ],
  },
} satisfies Record<string, Shape>;
export type Grip = keyof typeof grips;

const finger = (way: Line, skin: string, width: number) => {
  const [first, ...rest] = way;
  const d = `M${first!.join(' ')}${rest.length > 1 ? `Q${rest[0]!.join(' ')} ${rest[1]!.join(' ')}` : `L${rest[0]!.join(' ')}`}`;
  const line = (colour: string, wide: number) =>
    `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${wide}" stroke-linecap="round"/>`;
  return line(edgeOf(skin), width + 13) + line(skin, width);
};

/** `held` is drawn between the palm and the fingers that close around it. */
export function gripOf(name: Grip, skin: string, held = '') {
  const { long, folded = [], thumb }: Shape = grips[name];
  const palm =
    'M-52 20C-70 -30 -100 -80 -98 -140C-96 -200 -60 -214 0 -216C70 -214 98 -190 98 -130C96 -70 62 -30 56 20Z';
  return [
    ...long.map(way => finger(way, skin, 50)),
    `<path d="${palm}" fill="${skin}" stroke="${edgeOf(skin)}" stroke-width="7" stroke-linejoin="round"/>`,
    // Where the long fingers grow out of it, no line parts them from the hand.
    ...long.map(
      ([root]) => `<path d="M${root!.join(' ')}v-38" stroke="${skin}" stroke-width="50" stroke-linecap="round"/>`,
    ),
    held,
    ...folded.map(way => finger(way, skin, 44)),
    finger(thumb, skin, 50),
  ].join('');
}
