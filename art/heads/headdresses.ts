/*
 * Draws headwear as strings of SVG markup, each piece split into a layer behind the head and one
 * before it. The drawings from hats are spread into the same table, so both kinds are looked up by
 * name. A drawing here gets the wearer's colours and keeps nothing between calls, so its two
 * layers match only because both use the same colours and constants. The order in which strings
 * are joined is the order of painting: what comes later covers what came before.
 */
import { mix, shade } from '../lib/colour';
import { drawFoldLine, outlinedShape, thickOutlineAttributes } from '../lib/outline';
import { type ColourAndTrim, hats } from './hats';

interface Headdress {
  /**
   * Left out where nothing lies behind the head, so a caller has to allow for undefined here.
   */
  behind?: (colours: ColourAndTrim) => string;
  before: (colours: ColourAndTrim) => string;
  isHat?: boolean;
  isLong?: boolean;
}

const GOLD = '#F2C23A';
/**
 * An open stroke needs fill none, since SVG would otherwise fill the area between its ends with
 * black.
 */
const lines = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;
/**
 * The stone is drawn around its own zero point, then scaled and moved, so x and y give a point
 * near its middle and not a corner. It is 64 high at size 1, and 96 at size 1.5.
 */
const gem = (x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${outlinedShape('M0 -30L22 -6L0 34L-22 -6Z', colour)}<path d="M0 -30L22 -6H-22Z" fill="#FFFFFF" fill-opacity="0.75"/></g>`;

/**
 * Builds both layers at once, though callers take one at a time. The two calls for one head must
 * therefore pass the same colour and stripes, or the back will not match the front. With stripes
 * undefined the cloth is plain and gets fold lines instead.
 */
function headcloth(colour: string, stripes: string | undefined) {
  const behind =
    'M500 84C290 84 206 220 184 400L64 840C54 900 96 940 150 940H880C934 940 962 900 944 840L842 400C818 220 700 84 500 84Z';
  const across = Array.from({ length: 8 }, (_, i) => {
    const y = 340 + i * 76;
    return `M${200 - (y - 400) * 0.267} ${y}L${826 + (y - 400) * 0.231} ${y}`;
  }).join('');
  const near = 'M236 364C226 520 204 700 142 880L118 1110H300L322 880C306 720 262 560 264 400Z';
  const far = 'M788 344C802 520 804 700 846 880L862 1080H716L706 880C736 700 774 520 768 372Z';
  // Each step draws a dash on either hanging piece at one height, and the dashes widen with the
  // cloth: on the left from 196 to 296 at y 620, and from 126 to 316 at y 1040.
  const bands = [0, 1, 2, 3, 4, 5]
    .map(i => `M${196 - i * 14} ${620 + i * 84}H${296 + i * 4}M${772 + i * 4} ${620 + i * 84}H${812 + i * 9}`)
    .join('');
  const dome = 'M228 384C204 180 326 82 512 82C700 82 816 180 796 362C704 288 610 268 520 270C424 272 322 308 228 384Z';
  // The dome's lower edge arches up over the brow, so the first and last rays run down to 318
  // while those between stop at 272. The bare i catches the first ray because 0 is falsy.
  const rays = [300, 386, 470, 554, 640, 724].map(
    (x, i) => `M${460 + i * 24} 92Q${x - 20} 170 ${x} ${i && i < 5 ? 272 : 318}`,
  );
  return {
    behind: outlinedShape(behind, colour) + (stripes ? lines(across, stripes, 30) : ''),
    before:
      outlinedShape(near, colour) +
      outlinedShape(far, shade(colour, 0.1)) +
      outlinedShape(dome, colour) +
      (stripes
        ? lines(bands + rays.join(''), stripes, 22)
        : drawFoldLine('M330 130C280 200 262 280 250 350M690 116C740 190 770 270 780 330', 10)),
  };
}

const HORN = '#EFE4C8';

/**
 * Later keys win, so an entry below would replace one of the same name in hats. The satisfies at
 * the end checks every entry but keeps the literal keys, from which HeaddressName is made.
 */
const drawn = {
  ...hats,
  nemes: {
    behind: () => headcloth(GOLD, '#2A56A8').behind,
    // The brow band is one path stroked twice, 46 wide in near black and then 30 wide in gold,
    // which leaves a dark rim of 8 on either side. In the other order the dark stroke would hide
    // the gold.
    before: () =>
      headcloth(GOLD, '#2A56A8').before +
      lines('M232 372C330 300 424 266 520 264C612 262 706 284 794 352', '#0A0613', 46) +
      lines('M232 372C330 300 424 266 520 264C612 262 706 284 794 352', '#E0A82E', 30) +
      outlinedShape('M596 282C570 220 572 150 612 118C656 140 664 216 640 280Z', GOLD) +
      outlinedShape('M594 128C596 90 640 84 650 116C654 138 600 148 594 128Z', '#2A8A6A'),
    isHat: true,
    isLong: true,
  },
  keffiyeh: {
    behind: () => headcloth('#F6F2EA', undefined).behind,
    before: () =>
      headcloth('#F6F2EA', undefined).before +
      lines('M224 318C330 224 424 196 516 194C620 194 716 218 798 294', '#1C1822', 26) +
      lines('M226 268C330 180 424 156 516 154C620 154 716 178 794 248', '#1C1822', 22),
    isHat: true,
    isLong: true,
  },
  wimple: {
    behind: ({ colour }) => headcloth(colour, undefined).behind,
    // The linen has two outlines in one path, and evenodd makes the inner one a hole for the face
    // whichever way round it runs.
    before: ({ colour }) =>
      `<path fill-rule="evenodd" d="M512 110C300 110 210 270 216 500C222 700 250 860 320 980C430 1040 600 1040 716 980C790 860 812 690 812 490C814 270 720 110 512 110ZM560 262C700 262 766 380 768 528C770 690 706 812 578 822C436 822 340 700 332 540C328 390 424 262 560 262Z" fill="#FBF9F4" ${thickOutlineAttributes}/>` +
      outlinedShape(
        'M216 500C180 640 170 760 110 900L90 1120H270C268 900 262 640 290 420C320 270 420 196 540 196C660 196 760 260 786 400C810 620 812 900 810 1080H900L880 900C836 760 836 620 816 470C808 210 700 66 512 66C310 66 210 230 216 500Z',
        colour,
      ) +
      drawFoldLine('M150 900C190 760 210 640 226 520M860 880C840 760 836 640 830 540', 9),
    isHat: true,
    isLong: true,
  },
  warbonnet: {
    behind: () =>
      Array.from({ length: 17 }, (_, i) => {
        // The feathers turn about 500 440 from -126 to 104.4 degrees. The middle one, at i = 8,
        // stands at -10.8, so the fan reaches further down on the left.
        const turn = -126 + i * 14.4;
        return `<g transform="translate(500 440) rotate(${turn})">${outlinedShape('M-30 -240L-40 -560Q-30 -650 0 -680Q30 -650 40 -560L30 -240Z', '#FBF8F0')}${outlinedShape('M-40 -560Q-30 -650 0 -680Q30 -650 40 -560Q0 -520 -40 -560Z', '#2A2230')}${outlinedShape('M-22 -250H22V-320H-22Z', '#D8342E')}</g>`;
      }).join(''),
    before: () =>
      outlinedShape(
        'M226 384C330 276 420 246 520 244C620 244 712 268 796 352L800 288C710 208 620 184 520 184C414 184 318 214 222 318Z',
        '#D8342E',
      ) +
      Array.from({ length: 7 }, (_, i) => {
        // Half a sine wave lifts the triangles along the arch of the band: y is about 278 at the
        // first, 218 at the fourth and 285 at the last.
        const [x, y] = [292 + i * 76, 300 - Math.sin(((i + 0.6) / 7) * Math.PI) * 82];
        return `<path d="M${x - 24} ${y + 26}L${x} ${y - 22}L${x + 24} ${y + 26}Z" fill="${i % 2 ? '#F6F0E0' : '#F2C23A'}"/>`;
      }).join('') +
      lines('M240 380V620M262 372V590', '#F6F0E0', 18) +
      `<circle cx="250" cy="372" r="38" fill="#3AA8B0" ${thickOutlineAttributes}/>`,
  },
  bells: {
    before: ({ colour, trim = GOLD }) => {
      // The middle point of the cap is painted whole in this second colour, then its left part
      // again in colour, which gives the split down the front. The bells come last to cover the
      // three tips.
      const other = mix(trim, '#D8342E', 0.1);
      const bell = (x: number, y: number) =>
        `<circle cx="${x}" cy="${y}" r="44" fill="${GOLD}" ${thickOutlineAttributes}/>${drawFoldLine(`M${x - 26} ${y + 10}H${x + 26}`, 10)}`;
      return (
        outlinedShape(
          'M250 330C210 190 130 130 20 190C-50 230 -70 330 -60 420C10 330 60 300 110 330C150 370 190 380 232 372Z',
          colour,
        ) +
        outlinedShape(
          'M776 310C810 170 900 120 1000 190C1070 240 1080 330 1070 400C1010 320 960 290 910 320C870 360 830 356 792 350Z',
          other,
        ) +
        outlinedShape(
          'M232 372C220 200 330 60 420 -40C470 -110 520 -170 620 -200C590 -130 600 -70 650 10C720 100 806 210 794 350C620 262 400 262 232 372Z',
          other,
        ) +
        outlinedShape(
          'M232 372C220 200 330 60 420 -40C470 -110 520 -170 620 -200C560 -60 520 120 516 284C410 288 310 316 232 372Z',
          colour,
        ) +
        bell(-62, 440) +
        bell(1072, 424) +
        bell(626, -214)
      );
    },
    isHat: true,
  },
  mitre: {
    before: () =>
      outlinedShape(
        'M256 330C236 200 256 60 330 -60C390 -140 460 -200 540 -250C630 -190 700 -120 744 -40C800 70 806 190 784 312C620 252 410 256 256 330Z',
        '#FBF8F0',
      ) +
      outlinedShape('M250 340C410 250 620 246 788 320L790 236C620 168 410 172 250 256Z', GOLD) +
      outlinedShape('M512 -226H572V210H512Z', GOLD) +
      outlinedShape('M430 -20H654V40H430Z', GOLD),
    isHat: true,
  },
  horncap: {
    // The horns come first so that the cap covers their roots. The rivets follow the bowed band in
    // three heights: 314 at x 276, 262 at 380 and 490, and 288 at 720.
    before: () =>
      outlinedShape('M262 236C150 240 70 160 66 10C60 -40 80 -90 110 -120C120 0 190 80 300 120Z', HORN) +
      outlinedShape('M770 222C880 220 950 140 950 0C950 -50 930 -100 900 -130C890 -10 830 70 724 106Z', HORN) +
      drawFoldLine('M92 30L140 6M118 110L170 70M926 16L880 -6M904 96L852 60', 12) +
      outlinedShape('M234 356C216 160 330 36 514 34C698 34 806 150 790 334C620 262 400 266 234 356Z', '#9AA2B2') +
      outlinedShape('M560 40C600 40 640 60 650 90L664 282L600 276Z', '#C89A4A') +
      outlinedShape('M230 372C400 272 620 264 794 348L796 276C620 204 400 208 226 300Z', '#C89A4A') +
      [276, 380, 490, 720]
        .map(x => `<circle cx="${x}" cy="${x < 300 ? 314 : x > 700 ? 288 : 262}" r="12" fill="#5A4028"/>`)
        .join(''),
    isHat: true,
  },
  kabuto: {
    behind: () =>
      outlinedShape('M240 300L60 690Q500 800 960 680L794 290Z', '#2A2434') +
      lines('M196 410Q500 500 842 400M158 500Q500 600 884 490M110 600Q500 700 926 590', '#C83A2E', 20),
    before: () =>
      outlinedShape('M590 210C480 130 420 0 400 -190C470 -90 540 -20 640 60Z', GOLD) +
      outlinedShape('M660 210C760 130 830 0 850 -190C780 -90 710 -20 610 60Z', GOLD) +
      outlinedShape('M226 350C206 150 330 36 514 34C700 34 812 150 794 330C620 262 400 266 226 350Z', '#2A2434') +
      drawFoldLine('M400 60C340 130 312 210 306 296M510 38V250M640 56C700 120 730 200 736 274', 11) +
      outlinedShape('M190 400C380 280 640 270 840 372L826 300C640 214 390 220 212 330Z', '#C83A2E') +
      `<circle cx="626" cy="214" r="46" fill="${GOLD}" ${thickOutlineAttributes}/>`,
    isHat: true,
  },
  tiara: {
    before: ({ trim }) => {
      const metal = mix(trim ?? '#E8ECF6', '#F4F6FF', 0.72);
      return (
        outlinedShape(
          'M274 318C400 232 640 214 772 284L766 236C752 214 738 202 722 196C712 168 700 150 686 136C670 152 662 164 654 172C646 120 632 74 614 40C594 76 576 124 568 170C556 162 546 156 530 146C514 162 504 180 498 200C480 194 466 192 448 188C436 206 428 220 424 232C370 246 318 262 272 284Z',
          metal,
        ) +
        gem(614, 142, 1.5, '#BFE9FF') +
        gem(530, 208, 0.95, '#E4F6FF') +
        gem(688, 204, 0.95, '#E4F6FF') +
        gem(448, 234, 0.7, '#BFE9FF') +
        gem(738, 246, 0.66, '#BFE9FF') +
        [
          [660, 66, 1],
          [480, 120, 0.7],
        ]
          .map(
            ([x, y, s]) =>
              `<path transform="translate(${x} ${y}) scale(${s})" d="M0 -46Q6 -6 46 0Q6 6 0 46Q-6 6 -46 0Q-6 -6 0 -46Z" fill="#FFFFFF"/>`,
          )
          .join('')
      );
    },
  },
  laurel: {
    // Each row holds x, y and degrees. The move stands before the turn in the transform, so a leaf
    // turns about its own place and not about the picture's corner. The gap between x 404 and 700
    // leaves the brow free.
    before: () =>
      [
        [262, 350, -64],
        [286, 282, -48],
        [336, 224, -34],
        [404, 186, -20],
        [700, 200, 26],
        [752, 250, 44],
        [784, 318, 62],
      ]
        .map(
          ([x, y, turn]) =>
            `<g transform="translate(${x} ${y}) rotate(${turn})">${outlinedShape('M-70 0C-40 -46 40 -46 76 -10C40 34 -40 40 -70 0Z', '#C8A83A')}${drawFoldLine('M-50 0H40', 8)}</g>`,
        )
        .join(''),
  },
  leaves: {
    before: () =>
      lines('M246 366C300 250 400 206 520 204C640 206 730 246 788 340', '#5A4426', 18) +
      Array.from({ length: 11 }, (_, i) => {
        // This runs from 0 to 1 along the twig. The square puts y at 354 at both ends and 204 in
        // the middle. The turn grows outward and swings 26 degrees to either side by turns: -91 at
        // the first leaf, 26 at the sixth, 39 at the last.
        const way = i / 10;
        const [x, y] = [250 + way * 534, 204 + (way - 0.5) ** 2 * 600];
        const turn = (way - 0.5) * 130 + (i % 2 ? 26 : -26);
        return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})">${outlinedShape('M0 26C-50 -10 -40 -80 0 -124C40 -80 50 -10 0 26Z', i % 2 ? '#4E9A48' : '#7AB84E')}${drawFoldLine('M0 10V-80', 7)}</g>`;
      }).join(''),
  },
  fez: {
    before: () =>
      outlinedShape('M290 276L336 -20C440 -56 600 -56 700 -24L744 262C600 214 430 216 290 276Z', '#B8242E') +
      outlinedShape('M336 -20C440 -56 600 -56 700 -24C600 16 440 16 336 -20Z', '#D8404A') +
      lines('M520 -24C400 -30 290 0 270 120', '#1C1822', 16) +
      outlinedShape('M250 110H294L306 216H240Z', '#1C1822'),
    isHat: true,
  },
  sombrero: {
    before: ({ trim }) =>
      outlinedShape('M330 190C330 20 400 -150 516 -160C640 -150 700 20 706 184Z', '#E8C27A') +
      outlinedShape('M318 214C430 160 610 160 716 208L708 130C610 92 430 92 328 136Z', trim ?? '#C8342E') +
      outlinedShape(
        'M-70 190C-60 260 120 330 300 340C430 300 610 296 736 330C900 320 1080 250 1096 180C1010 240 800 200 516 196C230 200 20 250 -70 190Z',
        '#F0D08A',
      ) +
      drawFoldLine('M10 236C180 290 340 270 516 262C700 270 860 286 1010 230', 12),
    isHat: true,
  },
  ricehat: {
    before: () =>
      outlinedShape('M10 352L512 -30L1014 330C800 400 240 420 10 352Z', '#E8CC8A') +
      drawFoldLine(
        'M512 -20L230 380M512 -20L410 396M512 -20L610 396M512 -20L800 372M180 226Q512 270 840 216M340 104Q512 130 684 100',
        10,
      ),
    isHat: true,
  },
  bearskin: {
    before: () =>
      outlinedShape('M226 372C150 150 210 -210 512 -230C820 -210 876 140 800 350C620 270 400 276 226 372Z', '#221E2A') +
      drawFoldLine(
        'M300 60C280 140 280 200 290 270M420 -60C400 20 400 90 410 170M600 -60C620 20 620 90 610 160M720 60C740 130 740 190 728 250',
        14,
      ) +
      lines('M250 380C260 620 380 780 560 800', '#E8C25A', 20),
    isHat: true,
  },
  mortarboard: {
    before: () =>
      outlinedShape(
        'M262 330C250 240 262 170 300 130H730C770 170 782 240 776 310C620 258 410 262 262 330Z',
        '#23222E',
      ) +
      outlinedShape('M60 100L520 -50L980 90L516 250Z', '#2E2C3C') +
      lines('M520 96C640 110 800 130 860 190V300', GOLD, 16) +
      outlinedShape('M838 290H884L894 400H828Z', GOLD),
    isHat: true,
  },
  beak: {
    // Each row is x, y and radius, and the rest of an eye is measured from the radius: 78 gives a
    // dark disc of 54.6 and a glint of 15.6. The compiler sees plain number arrays, so the ! holds
    // only while each row has three numbers.
    before: () =>
      outlinedShape(
        'M300 380C400 300 700 290 792 372C850 440 980 560 1130 770C1000 790 860 770 740 740C640 800 470 800 372 700C310 600 290 480 300 380Z',
        '#7A5A3E',
      ) +
      drawFoldLine('M760 470C860 560 980 660 1110 764M420 720C480 660 560 640 700 700', 12) +
      [
        [492, 456, 78],
        [716, 446, 62],
      ]
        .map(
          ([x, y, r]) =>
            `<circle cx="${x}" cy="${y}" r="${r}" fill="#C89A4A" ${thickOutlineAttributes}/><circle cx="${x}" cy="${y}" r="${r! * 0.7}" fill="#1E2A34" ${thickOutlineAttributes}/><circle cx="${x! - r! * 0.2}" cy="${y! - r! * 0.25}" r="${r! * 0.2}" fill="#E8F6FF"/>`,
        )
        .join(''),
  },
  catears: {
    before: ({ hairColour }) =>
      outlinedShape('M262 290C240 180 236 60 262 -40C350 0 430 80 470 170C400 190 320 230 262 290Z', hairColour) +
      outlinedShape('M300 210C290 140 288 80 300 30C350 60 390 110 414 160C370 170 330 186 300 210Z', '#F4B4C0') +
      outlinedShape('M600 160C640 70 710 0 800 -40C822 60 812 170 780 270C730 210 670 174 600 160Z', hairColour) +
      outlinedShape('M660 156C690 100 730 60 776 34C784 90 780 150 766 204C734 180 700 164 660 156Z', '#F4B4C0'),
  },
  bunnyears: {
    before: () =>
      outlinedShape('M330 210C240 40 200 -200 280 -300C370 -290 450 -60 450 160Z', '#FBF8F4') +
      outlinedShape('M352 160C290 20 262 -150 300 -230C350 -210 404 -40 410 140Z', '#F4B4C0') +
      outlinedShape('M570 150C580 -60 680 -280 770 -290C840 -190 780 50 690 200Z', '#FBF8F4') +
      outlinedShape('M610 136C630 -30 700 -190 756 -220C786 -140 730 30 666 160Z', '#F4B4C0'),
  },
  furhat: {
    before: ({ trim }) =>
      outlinedShape('M236 300C226 120 330 20 512 18C694 20 800 120 786 290Z', mix(trim ?? '#5A4030', '#3A2A22', 0.5)) +
      outlinedShape(
        'M196 330C180 200 250 180 330 190C450 140 600 140 710 186C790 180 840 210 826 320L846 560C840 640 780 640 772 560L764 360C620 300 410 300 280 372L262 590C250 670 190 660 190 580Z',
        '#7A5A44',
      ) +
      drawFoldLine(
        'M230 260l20 40M320 220l14 44M430 196l8 44M540 190v44M650 200l-8 42M750 236l-18 40M220 460l24 20M806 440l-20 18',
        12,
      ),
    isHat: true,
  },
  tonsure: {
    // A patch in the colour of the skin is laid over the hair, so this works only when painted
    // after the head.
    before: ({ skin }) =>
      outlinedShape('M330 210C350 120 450 84 540 86C640 88 730 130 738 206C640 240 440 246 330 210Z', skin),
  },
  headband: {
    // The default red is written in both layers and must be changed in both, or the loose ends
    // would differ from the band when no trim is given.
    behind: ({ trim = '#D8342E' }) => outlinedShape('M250 330L60 420L110 470L40 560L130 560L270 390Z', trim),
    before: ({ trim = '#D8342E' }) =>
      outlinedShape(
        'M232 372C330 300 424 268 520 266C612 264 706 286 794 352L796 288C710 222 620 200 520 200C418 202 318 232 230 306Z',
        trim,
      ),
  },
} satisfies Record<string, Headdress>;

export type HeaddressName = keyof typeof drawn;
/**
 * Widened from the literal type so that behind and isLong can be asked of any entry, even one that
 * leaves them out.
 */
export const headdresses: Readonly<Record<HeaddressName, Headdress>> = drawn;
export const headdressNames = Object.keys(drawn) as HeaddressName[];
/**
 * The test with in has to come first, because an unknown name would give undefined and reading
 * isLong from that would throw. So an unknown name gives false, as does warbonnet, which sets no
 * isLong, while nemes gives true.
 */
export const isLongHeaddress = (name: string) => name in drawn && Boolean(headdresses[name as HeaddressName].isLong);
