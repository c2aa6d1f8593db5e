/*
 * Draws hats as SVG markup in the coordinates of the head, coloured from the wearer's clothes.
 * Each hat is a pair of layers: `before` is required, and `behind` exists only where parts belong
 * in a separate rear layer. Within a layer, shapes are joined from back to front, usually crown,
 * band and then brim, so the order of the terms decides what is hidden. The functions keep no
 * state, and shared outlines for bands and peaks make several hats sit alike.
 */
import { deepenColour, mix } from '../lib/colour';
import { drawFoldLine, outlinedShape } from '../lib/outline';
import { clipToPath, drawDot, strokedPath } from './visage/lines';

const GOLD = '#F2C23A';
const WHITE = '#FBF8F2';

/**
 * A closed strip around the forehead. The upper edge repeats the lower curve, raised by `high`,
 * with slightly shifted ends: for 84 it runs from about (222.6, 262) to (791.7, 236).
 */
const band = (high: number) =>
  `M226 348C340 262 640 246 792 320L${790 + high * 0.02} ${320 - high}C640 ${236 - high} 340 ${250 - high} ${226 - high * 0.04} ${346 - high}Z`;
/**
 * Shared by three caps, so a change here moves the peak of each of them. They draw it after the
 * crown to cover the crown's front edge.
 */
const PEAK =
  'M250 326C360 262 640 250 786 312C850 336 886 366 880 384C780 372 620 322 470 330C380 334 300 350 262 366Z';

/**
 * `Face` has all these fields, so a whole face can be passed as it is.
 */
export interface ColourAndTrim {
  colour: string;
  trim?: string;
  plume?: string;
  skin: string;
  hairColour: string;
}

interface Hat {
  behind?: (colours: ColourAndTrim) => string;
  before: (colours: ColourAndTrim) => string;
  isHat: true;
}

/**
 * `satisfies` checks each hat yet keeps its name as a literal key and records which hats have
 * `behind`. Defaults such as `trim = GOLD` apply only when the field is undefined.
 */
export const hats = {
  icicles: {
    // These spikes stand between and beside the front ones; their colour is fixed, whatever the
    // wearer has on.
    behind: () =>
      outlinedShape(
        'M250 300L150 -20L330 190ZM770 290L900 -40L700 180ZM360 200L330 -170L470 150ZM660 190L720 -180L560 150Z',
        '#8CC0EE',
      ),
    // The darker facets reuse corners of the front outline, such as (178, 70) and (316, 236), so a
    // spike must be moved in both paths. The red stone comes last.
    before: () =>
      outlinedShape(
        'M236 346L178 70L316 236L300 -40L420 196L516 -240L600 190L728 -60L716 226L860 60L788 326C640 252 380 264 236 346Z',
        '#DDF0FF',
      ) +
      '<path d="M178 70L316 236L262 330L236 346ZM300 -40L420 196L360 286L316 236ZM516 -240L540 262L448 268L420 196ZM728 -60L716 226L690 280L600 190ZM860 60L788 326L740 300L716 226Z" fill="#A9D2F4"/>' +
      `<path d="M540 216L574 262L540 312L506 262Z" fill="#DC1630"/>`,
    isHat: true,
  },
  custodian: {
    // The brim follows the dome because it covers the dome's lower edge. The dot lies in the
    // middle of the six-pointed star and takes the colour of the cloth, and the chin strap is an
    // open line down to y 790.
    before: ({ colour, trim = GOLD }) =>
      outlinedShape('M246 300C230 60 330 -170 512 -176C694 -170 800 50 780 276C640 214 400 222 246 300Z', colour) +
      outlinedShape('M486 -176C486 -230 540 -230 540 -176L548 -150H478Z', trim) +
      outlinedShape(
        'M196 366C230 300 360 236 520 234C680 234 810 284 852 340C760 330 640 290 510 294C380 296 280 326 196 366Z',
        colour,
      ) +
      outlinedShape('M580 -40L604 14L664 0L634 52L676 96L616 104L606 164L568 116L514 144L530 86L482 52L540 36Z', trim) +
      drawDot(580, 62, 26, colour) +
      strokedPath('M258 340C270 560 380 760 560 790', '#1A1420', 16),
    isHat: true,
  },
  peaked: {
    // The band hides the lower edge of the wide crown, and the peak then overlaps the band. The
    // badge is a paler mix of the trim, so that it stands out against the band.
    before: ({ colour, trim = GOLD }) =>
      outlinedShape(
        'M172 150C190 30 380 -60 530 -60C700 -60 880 10 886 120C870 190 800 236 786 250C640 190 380 200 240 276C210 250 176 200 172 150Z',
        colour,
      ) +
      outlinedShape(band(92), trim) +
      outlinedShape(PEAK, '#17131C') +
      outlinedShape('M560 130L606 176L560 226L514 176Z', mix(trim, WHITE, 0.7)),
    isHat: true,
  },
  kepi: {
    // The flat top starts with the same curve as the crown's upper edge; if one changes, the other
    // must follow or the rim splits. The two stripes are one path, 60 apart.
    before: ({ colour, trim = GOLD }) =>
      outlinedShape('M250 320L276 60C400 10 640 0 770 50L782 300C640 236 380 246 250 320Z', colour) +
      outlinedShape('M276 60C400 10 640 0 770 50C640 104 400 110 276 60Z', deepenColour(colour, 0.16)) +
      strokedPath('M268 120C400 170 640 164 776 112M262 180C400 230 640 224 778 170', trim, 20) +
      outlinedShape(PEAK, '#17131C') +
      drawDot(586, 208, 34, trim),
    isHat: true,
  },
  bowler: {
    // Crown and brim use the same dark mix and so look like one piece of felt, while the band
    // between them is toned separately.
    before: ({ colour }) =>
      outlinedShape(
        'M244 300C230 90 330 -70 514 -74C700 -70 800 80 780 280C640 210 400 220 244 300Z',
        mix(colour, '#14101C', 0.5),
      ) +
      outlinedShape('M230 340C340 300 640 290 790 320V236C640 180 340 196 232 270Z', deepenColour(colour, 0.5)) +
      outlinedShape(
        'M104 286C150 350 250 350 330 320C450 280 640 276 740 304C820 330 900 310 930 252C920 400 790 384 720 358C620 326 440 330 340 366C230 400 100 390 104 286Z',
        mix(colour, '#14101C', 0.5),
      ),
    isHat: true,
  },
  chequered: {
    // The chequers are 18 cells of 34, from x 210 to 822, which is wider than the band, so the
    // clip trims both ends. Odd and even columns start at different heights, and the sine lifts
    // the middle to follow the band's curve: column 8 starts at y 262 and column 9 at 150 + 68 =
    // 218.
    before: ({ colour, trim = WHITE }) =>
      outlinedShape('M244 300C230 90 330 -50 514 -54C700 -50 800 80 780 280C640 210 400 220 244 300Z', colour) +
      outlinedShape(band(84), trim) +
      clipToPath(
        band(84),
        Array.from(
          { length: 18 },
          (_, i) =>
            `<path d="M${210 + i * 34} ${i % 2 ? 150 : 262}v60h34v-60Z" fill="${colour}" transform="translate(0 ${(-62 * Math.sin((i / 17) * Math.PI) + (i % 2 ? 130 : 62)).toFixed()})"/>`,
        ).join(''),
      ) +
      outlinedShape(
        'M120 320C230 310 420 262 520 262C640 262 800 290 910 290C880 372 760 352 700 340C600 318 440 322 350 350C250 380 150 380 120 320Z',
        colour,
      ) +
      outlinedShape(
        'M560 60l24 34l40 -8l-10 40l30 28l-40 12l-6 42l-36 -24l-36 24l-6 -42l-40 -12l30 -28l-10 -40l40 8Z',
        GOLD,
      ),
    isHat: true,
  },
  souwester: {
    // The long flap at the neck reaches y 720 and goes in the rear layer, as it would otherwise
    // cover the face.
    behind: ({ colour }) =>
      outlinedShape('M250 240C120 330 20 520 -10 690C120 720 280 700 400 640L420 300Z', deepenColour(colour, 0.2)),
    // The brim is mixed with a little white, which sets it off from the dome of the same cloth.
    before: ({ colour }) =>
      outlinedShape('M232 320C210 90 330 -60 520 -64C710 -60 820 90 790 296C640 220 400 230 232 320Z', colour) +
      drawFoldLine('M520 -56C470 40 450 140 452 236M524 -56C600 30 650 120 664 230', 11) +
      outlinedShape(
        'M150 420C190 330 330 256 520 250C700 250 860 290 950 400C840 380 680 330 520 334C370 336 250 370 150 420Z',
        mix(colour, WHITE, 0.12),
      ),
    isHat: true,
  },
  boater: {
    // The straw has fixed colours and `colour` is not used; only the ribbon takes the trim. The
    // ribbon's lower edge follows that of the crown, and the brim then covers both.
    before: ({ trim = '#D8342E' }) =>
      outlinedShape('M266 280L290 66C420 20 620 14 744 56L764 262C620 206 400 214 266 280Z', '#F4DFA0') +
      outlinedShape('M290 66C420 20 620 14 744 56C620 100 420 108 290 66Z', '#FBEFC4') +
      outlinedShape('M268 276L276 176C400 120 630 116 756 160L764 262C620 206 400 214 268 276Z', trim) +
      outlinedShape(
        'M60 320C180 230 380 208 516 206C660 206 860 220 980 292C880 350 700 300 516 304C340 306 160 372 60 320Z',
        '#F4DFA0',
      ),
    isHat: true,
  },
  gele: {
    // Here the trim is the main cloth, and `colour` only tints the folds. The darker left part
    // retraces the outer contour from (420, -90) to (214, 366), so both paths must be changed
    // together.
    before: ({ trim = GOLD, colour }) =>
      outlinedShape(
        'M214 366C60 260 20 60 130 -70C210 -160 330 -160 420 -90C500 -230 700 -260 830 -150C960 -40 960 160 812 330C640 262 380 270 214 366Z',
        trim,
      ) +
      `<path d="M420 -90C380 40 400 180 470 276C350 290 270 330 214 366C60 260 20 60 130 -70C210 -160 330 -160 420 -90Z" fill="${deepenColour(trim, 0.14)}"/>` +
      strokedPath(
        'M150 -30C130 100 180 230 270 320M262 -100C230 40 270 180 350 292M560 -160C500 -20 510 140 560 262M700 -196C640 -40 630 120 664 268M836 -130C780 0 740 140 748 290',
        mix(trim, colour, 0.6),
        13,
      ),
    isHat: true,
  },
  bicorne: {
    // The plume comes first so that the hat covers its root. The braid runs just inside the upper
    // edge, and the cockade is a small dot in the cloth's colour over a larger one in the trim's.
    before: ({ colour, trim = GOLD, plume = WHITE }) =>
      outlinedShape(
        'M540 -120C520 -290 610 -380 740 -390C720 -330 740 -290 790 -260C740 -240 730 -200 740 -160C680 -150 620 -130 590 -90Z',
        plume,
      ) +
      outlinedShape(
        'M-70 330C40 300 130 100 260 -20C400 -140 660 -140 790 -20C920 90 990 280 1100 300C960 400 800 330 516 322C240 326 70 420 -70 330Z',
        colour,
      ) +
      strokedPath('M-40 334C80 290 160 110 280 4C410 -108 640 -108 770 4C890 100 960 270 1066 304', trim, 26) +
      drawDot(560, 60, 58, trim) +
      drawDot(560, 60, 30, colour),
    isHat: true,
  },
  fedora: {
    // The crease is drawn before the band, which keeps it on the crown, and the brim closes the
    // lower side.
    before: ({ colour, trim = '#17131C' }) =>
      outlinedShape(
        'M256 290C250 130 290 -40 380 -80C440 -100 480 -60 530 -56C590 -60 620 -110 690 -84C770 -40 790 130 780 270C640 206 400 216 256 290Z',
        colour,
      ) +
      drawFoldLine('M530 -50C520 10 524 60 540 100', 14) +
      outlinedShape(band(84), trim) +
      outlinedShape(
        'M40 330C160 350 260 290 400 262C540 240 680 250 800 290C880 310 960 290 1010 250C1010 370 880 410 760 372C620 334 440 336 320 376C200 420 60 420 40 330Z',
        colour,
      ),
    isHat: true,
  },
  newsboy: {
    // Without a trim, both inputs of the mix are the cloth's own colour. The three seams meet at
    // (540, -50), and the button drawn last hides their joint.
    before: ({ colour, trim }) =>
      outlinedShape(
        'M180 230C170 60 350 -60 540 -56C730 -52 880 60 866 210C850 270 790 300 786 310C640 236 380 246 236 330C200 310 182 270 180 230Z',
        mix(colour, trim ?? colour, 0.35),
      ) +
      drawFoldLine(
        'M540 -50C420 20 330 130 300 280M540 -50C560 40 560 140 546 240M540 -50C680 20 760 130 780 280',
        11,
      ) +
      outlinedShape(PEAK, deepenColour(mix(colour, trim ?? colour, 0.35), 0.2)) +
      drawDot(540, -50, 30, colour),
    isHat: true,
  },
  watchcap: {
    // The cuff in the plain colour overlaps the darker crown, and the five short lines on it are
    // its ribs.
    before: ({ colour }) =>
      outlinedShape(
        'M240 290C220 70 340 -60 512 -60C690 -60 800 70 782 270C640 200 400 210 240 290Z',
        mix(colour, '#14101C', 0.3),
      ) +
      outlinedShape(
        'M214 356C200 300 210 240 232 216C380 130 640 120 790 190C812 220 816 280 806 330C640 250 390 262 214 356Z',
        colour,
      ) +
      drawFoldLine('M300 206L292 310M390 172L386 276M490 158V258M590 158L594 258M690 176L700 278', 10),
    isHat: true,
  },
  toque: {
    // A single billowing shape, coloured by the trim alone; the wearer's `colour` has no effect.
    before: ({ trim = WHITE }) =>
      outlinedShape(
        'M196 350C120 330 110 240 150 190C110 110 190 20 290 20C340 -60 470 -80 540 -40C640 -90 760 -40 780 30C870 50 900 150 860 210C900 270 870 340 810 340C640 250 380 262 196 350Z',
        trim,
      ),
    isHat: true,
  },
  kettle: {
    before: ({ trim }) => {
      // The trim adds only a slight tint; without one, the steel grey is mixed with itself.
      const steel = mix('#9AA6B8', trim ?? '#9AA6B8', 0.12);
      // The brim covers the foot of the ridge, and the rivets lie on the brim. Their x and y
      // values come from two lists matched by index, such as (330, 306), so a new rivet needs an
      // entry in both.
      return (
        outlinedShape('M236 300C226 90 340 -50 514 -54C694 -50 800 80 786 290C640 230 400 236 236 300Z', steel) +
        outlinedShape(
          'M470 -56C480 -90 560 -90 570 -50C610 40 630 130 640 246L560 240C552 130 520 30 470 -56Z',
          deepenColour(steel, 0.14),
        ) +
        outlinedShape(
          'M60 450C100 330 240 240 516 232C800 240 940 330 980 440C860 380 700 336 516 336C330 338 170 390 60 450Z',
          steel,
        ) +
        [210, 330, 450, 580, 710, 830].map((x, i) => drawDot(x, [346, 306, 286, 284, 302, 340][i]!, 15, GOLD)).join('')
      );
    },
    isHat: true,
  },
  mobcap: {
    // The cap stays white and only the ribbon depends on the trim, with a blue-grey in its place
    // if there is none. The frill is drawn last, so its scalloped edge overlaps the ribbon.
    before: ({ trim }) =>
      outlinedShape(
        'M176 270C60 120 160 -60 300 -60C340 -150 470 -170 540 -120C640 -170 780 -110 800 -20C930 30 950 190 850 290C640 240 380 240 176 270Z',
        WHITE,
      ) +
      drawFoldLine('M330 20C310 90 320 160 340 226M520 -20C520 70 520 140 524 210M700 20C716 90 712 160 700 222', 11) +
      outlinedShape(band(54), mix(trim ?? '#8AA8C8', '#8A3A4A', 0.3)) +
      outlinedShape(
        'M130 420C110 350 160 300 226 300C380 220 640 212 792 276C860 280 900 340 884 396C836 420 800 366 760 386C710 402 690 342 640 356C590 370 566 320 512 330C460 348 440 318 390 348C350 374 330 340 286 372C236 412 180 440 130 420Z',
        WHITE,
      ),
    isHat: true,
  },
  cocked: {
    // The turned-up brim covers the open lower part of the crown, and the braid follows its upper
    // edge a little further in.
    before: ({ colour, trim }) =>
      outlinedShape('M250 260C250 60 350 -30 512 -30C680 -30 790 60 780 250Z', colour) +
      outlinedShape(
        'M20 330C60 150 260 170 400 90C470 50 560 50 630 90C760 170 960 130 1020 300C860 250 700 270 560 340C420 280 180 280 20 330Z',
        colour,
      ) +
      strokedPath('M40 312C90 176 270 190 410 112C476 74 556 74 620 112C750 190 930 160 1000 284', trim ?? GOLD, 18),
    isHat: true,
  },
} satisfies Record<string, Hat>;
