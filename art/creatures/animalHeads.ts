/*
 * Turns an animal's entry in the kinds table into SVG markup for a head or a tail. The head is
 * assembled from string fragments on a fixed grid centred near (505, 446), and their order in the
 * final string is the stacking order. Some fragments are prepared early because they belong at the
 * very end, over the face. The tail is separate and is placed and scaled by its caller, so the
 * same coat has to be passed to both for them to match.
 */
import { fillAndOutlinePath, fillPath, tubePath } from '../bodies/limbs';
import { mix, shade } from '../lib/colour';
import { type AnimalHeadKind, animalHeadKinds } from './animalHeadKinds';

export type AnimalHeadName = keyof typeof animalHeadKinds;
/**
 * The cast is needed because entries without isStout have no such property in their narrow type;
 * Boolean turns the missing value into false.
 */
export const isStoutAnimalHead = (name: AnimalHeadName) => Boolean((animalHeadKinds[name] as AnimalHeadKind).isStout);

const INK = '#0A0613';
const edged = (d: string, fill: string) =>
  `<path d="${d}" fill="${fill}" stroke="${INK}" stroke-width="13" stroke-linejoin="round"/>`;
/**
 * A width of 0 drops the outline altogether, which suits inner patches. The turn is about the
 * oval's own centre, so it never shifts the position.
 */
const oval = (x: number, y: number, rx: number, ry: number, fill: string, width = 13, turn = 0) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${width ? ` stroke="${INK}" stroke-width="${width}"` : ''} transform="rotate(${turn} ${x} ${y})"/>`;

/**
 * Joints are offsets from the anchor, and k scales both offset and radius. With anchor [400, 600]
 * and k = 0.5, the first stub joint (-30, 30, 20) lands at (385, 615) with radius 10. Negative x
 * offsets make the tail grow to the left.
 */
export function drawAnimalTail(
  name: AnimalHeadName,
  coat: string,
  [x, y]: readonly [number, number],
  k: number,
): string {
  const { tail, muzzle }: AnimalHeadKind = animalHeadKinds[name];
  if (!tail) return '';
  const at = (dx: number, dy: number, r: number) => [x + dx * k, y + dy * k, r * k] as const;
  // The last branch serves 'brush': the tube swells to 46 and then narrows to 6.
  const joints =
    tail === 'stub'
      ? [at(-30, 30, 20), at(-66, 34, 27)]
      : tail === 'long'
        ? [at(-20, 40, 13), at(-110, 120, 12), at(-190, 60, 11), at(-180, -50, 9)]
        : [at(-20, 40, 16), at(-110, 130, 40), at(-200, 90, 46), at(-236, -30, 6)];
  // The tip of a brush goes on top without an outline, and its radii of 38 and 4 stay under the
  // tail's 46 and 6, so the tail's ink remains visible around it.
  return (
    fillAndOutlinePath(tubePath(...joints), coat) +
    (tail === 'brush' ? fillPath(tubePath(at(-206, 60, 38), at(-234, -26, 4)), muzzle) : '')
  );
}

const FURRY =
  'M505 188C660 188 762 280 772 410L842 520L776 530L812 606L716 626C660 690 590 706 520 706C430 706 360 680 310 636L196 616L242 546L164 516L238 420C246 280 350 188 505 188Z';
/**
 * Used with an outline as the face of spined heads, and without one as a muzzle-coloured patch
 * when hasFace is set.
 */
const HEART =
  'M520 342C470 262 330 290 296 404C262 540 350 690 530 700C690 700 776 600 766 452C754 310 610 256 520 342Z';
/**
 * Follows the cheeks and chin of FURRY a little inside its edge, for instance 697 against 706 at
 * the chin, so the ink is not painted over. Change the two paths together.
 */
const RUFF =
  'M236 470L178 513L255 540L216 606L318 628C366 672 432 697 520 697C590 697 654 682 710 618L796 600L762 526L826 514L770 450C748 540 690 566 620 560C500 640 330 600 236 470Z';

/**
 * Replacing the coat recolours whatever is derived from it, such as stripes, fin and inner ears,
 * but muzzle, mask, mane and spines keep their table colours. The cheeks compare coat strings
 * exactly, so the default colour written in another letter case counts as a replacement and gets
 * the blended ruff. Leave room above the grid: long ears reach about y = -176 and the horn -150.
 */
export function drawAnimalHead(name: AnimalHeadName, coat: string = animalHeadKinds[name].coat): string {
  const {
    muzzle,
    ears,
    mask,
    mane,
    spines,
    cheeks,
    nose,
    earColour,
    striped,
    horned,
    whiskers,
    hasComb,
    hasFace,
    fin,
    horn,
  }: AnimalHeadKind = animalHeadKinds[name];
  const inner = mix(coat, '#F0A0A8', 0.6);
  const outer = earColour ?? coat;
  // Holding functions means only the chosen ear shape is built. Every value of ears needs an
  // entry, even an empty one, because the result is called at once.
  const drawnEars = {
    point: () =>
      whiskers
        ? edged('M240 360L226 84L452 206Z', outer) +
          `<path d="M272 300L266 146L392 214Z" fill="${inner}"/>` +
          edged('M570 198L774 78L764 350Z', outer) +
          `<path d="M630 208L740 136L736 288Z" fill="${inner}"/>`
        : edged('M246 330L262 10L470 200Z', outer) +
          `<path d="M292 268L300 96L410 204Z" fill="${inner}"/>` +
          edged('M566 190L742 20L752 320Z', outer) +
          `<path d="M626 196L712 96L718 262Z" fill="${inner}"/>`,
    round: () =>
      oval(292, 232, 98, 98, outer) +
      oval(298, 240, 54, 54, inner, 0) +
      oval(706, 222, 84, 90, outer) +
      oval(700, 230, 44, 50, inner, 0),
    long: () =>
      oval(372, 40, 64, 216, outer, 13, -8) +
      oval(374, 60, 30, 160, inner, 0, -8) +
      oval(620, 36, 58, 210, outer, 13, 10) +
      oval(618, 56, 27, 154, inner, 0, 10),
    flop: () => '',
    side: () =>
      edged('M262 330C180 280 90 290 50 346C110 410 200 420 268 400Z', outer) +
      edged('M736 306C810 262 890 272 916 326C876 384 800 392 738 372Z', outer),
    tufts: () =>
      edged('M300 300C250 250 222 190 216 120C290 150 380 180 440 236Z', shade(outer, 0.2)) +
      edged('M580 230C640 176 720 146 786 122C784 190 762 246 716 292Z', shade(outer, 0.2)),
    leaf: () =>
      edged('M330 260C270 190 276 90 322 30C390 80 430 170 416 232Z', outer) +
      edged('M608 216C610 130 650 60 712 24C746 90 742 190 690 262Z', outer),
    low: () =>
      oval(216, 470, 92, 104, muzzle) +
      oval(220, 476, 52, 64, inner, 0) +
      oval(800, 456, 78, 96, muzzle) +
      oval(796, 462, 42, 56, inner, 0),
    none: () => '',
    smooth: () => '',
    lids: () => '',
    wide: () => oval(196, 420, 190, 236, outer) + oval(204, 430, 128, 170, inner, 0) + oval(812, 410, 150, 220, outer),
  }[ears]();
  // Kept apart from the other ears, which go behind the face; these hang in front of it.
  const flops =
    ears === 'flop'
      ? edged('M286 250C180 230 110 380 150 560C220 600 300 480 322 340Z', outer) +
        edged('M704 240C800 224 850 370 816 530C756 570 700 450 686 330Z', outer)
      : '';
  const beak =
    nose === 'beak'
      ? edged('M536 520C620 476 740 500 800 572C730 640 610 650 536 610Z', '#F2A02E') +
        `<path d="M548 572C630 590 720 586 790 574" fill="none" stroke="${INK}" stroke-width="9"/>`
      : '';
  // The order of tests matters: 'lids' is checked only once no named nose has matched, giving two
  // nostrils, and the last branch is the ordinary nose. For 'jaws' the lower jaw comes first, the
  // upper one overlaps it and the teeth go on top of both.
  const tip =
    nose === 'snout'
      ? oval(612, 556, 92, 62, mix(muzzle, '#E0707A', 0.35)) +
        oval(584, 556, 13, 20, INK, 0) +
        oval(640, 554, 12, 19, INK, 0)
      : nose === 'pointed'
        ? oval(826, 566, 40, 36, INK, 0) + oval(816, 552, 12, 8, '#FFFFFF', 0)
        : nose === 'jaws'
          ? edged('M470 640C600 664 800 650 926 618C930 680 850 716 700 716C580 716 490 700 470 640Z', muzzle) +
            edged(
              'M520 500C640 470 740 500 846 500C880 470 940 490 946 540C960 580 950 610 926 622C800 650 600 660 470 640C440 560 460 510 520 500Z',
              coat,
            ) +
            `<path d="M560 646l18 40 20 -40M640 650l18 40 20 -42M720 646l18 40 20 -42M800 638l18 38 20 -44M872 626l16 34 16 -40" fill="#FFFFFF"/>` +
            oval(900, 530, 12, 9, INK, 0)
          : nose === 'hook'
            ? edged('M520 500C540 478 590 478 608 498C608 540 590 580 566 606C542 580 522 540 520 500Z', '#F2A02E')
            : nose === 'trunk'
              ? edged(
                  'M520 540C580 500 680 500 712 548C742 640 722 740 786 812C812 850 760 896 716 868C620 800 640 690 520 600Z',
                  coat,
                ) +
                `<path d="M640 640q44 10 78 -6M654 700q40 12 76 -4M676 760q36 6 66 -14" stroke="${INK}" stroke-width="8" fill="none"/>`
              : nose === 'beak' || nose === 'none'
                ? ''
                : nose === 'long'
                  ? oval(598, 616, 10, 14, INK, 0, 14) + oval(690, 610, 10, 14, INK, 0, -14)
                  : ears === 'lids'
                    ? oval(590, 530, 8, 11, INK, 0) + oval(634, 528, 8, 11, INK, 0)
                    : `<path d="M566 514C590 500 640 500 660 512C656 546 628 566 612 566C596 566 570 548 566 514Z" fill="${INK}"/><path d="M590 518q18 -8 36 -4" stroke="#FFFFFF" stroke-width="8" fill="none" stroke-linecap="round"/>`;
  const isScaled = nose === 'jaws';
  // Scaled heads get one fixed crest. For the others, rows run from the farthest, 430, to the
  // nearest, 330, so shorter needles overlap longer ones.
  const needles =
    isScaled && spines
      ? edged('M250 330L190 250L300 236L286 130L392 164L420 50L508 130L588 50L616 170L690 150L680 260L505 446Z', spines)
      : spines
        ? [430, 386, 330]
            .map((far, row) => {
              const d = Array.from({ length: 15 }, (_, i) => {
                // The 15 needles spread over 3.5 radians from 2.2, which with y pointing down runs
                // from lower left over the top to the upper right and leaves the face side open.
                // The middle row is shifted by half a step to fill the gaps: its first needle
                // starts at about 2.317 instead of 2.2.
                const turn = 2.2 + ((i + (row % 2) / 2) / 15) * 3.5;
                const at = (angle: number, r: number) => `${505 + Math.cos(angle) * r} ${446 + Math.sin(angle) * r}`;
                // Each needle rises 110 units to a tip at 0.06 and returns to its base at 0.23,
                // just short of the 0.233 step, so neighbours nearly touch and the tips lean
                // towards the start.
                return `${i ? 'L' : 'M'}${at(turn, far - 110)}L${at(turn + 0.06, far)}L${at(turn + 0.23, far - 110)}`;
              }).join('');
              // Closing through the centre makes a solid fan, so no background shows between
              // needles and head. The mix grows by 0.16 a row, setting the rows apart.
              return edged(`${d}L505 446Z`, mix(spines, '#E8D0B0', row * 0.16));
            })
            .join('')
        : '';
  const tufts = Array.from({ length: 16 }, (_, i) => {
    const turn = (i / 16) * Math.PI * 2;
    // Points at radii 390 by 380 alternate with notches at 318 by 310; 0.196 is half of the 0.393
    // step, which centres each notch. The path is left open here and closed with Z where the mane
    // is drawn.
    return `${i ? 'L' : 'M'}${505 + Math.cos(turn) * 390} ${440 + Math.sin(turn) * 380}L${505 + Math.cos(turn + 0.196) * 318} ${440 + Math.sin(turn + 0.196) * 310}`;
  }).join('');
  // Neck, mane, needles and ears come first so the face hides their inner ends. The first match
  // picks the face: lids, cheeks, spines with a nose other than 'jaws', nose 'none', then the
  // plain oval; a kind with both cheeks and spines would therefore get the furry face. For lids, a
  // final oval without ink covers the dome outlines that cross the head. Mask, muzzle, whiskers
  // and horn follow, and flops, beak and tip end the string so nothing covers them.
  return (
    edged('M396 660L380 930H620L610 660Z', coat) +
    (mane
      ? edged(
          nose === 'long'
            ? 'M300 620C170 520 150 250 330 130C420 80 520 90 560 170C400 220 330 400 380 620Z'
            : `${tufts}Z`,
          mane,
        )
      : '') +
    needles +
    drawnEars +
    (fin ? edged('M330 260C330 120 400 30 530 -20C510 90 560 180 650 250Z', shade(coat, 0.12)) : '') +
    (hasComb ? edged('M400 230C340 130 400 70 460 120C470 30 560 30 570 116C640 70 690 150 620 230Z', '#D8402E') : '') +
    (horned
      ? edged('M360 230C280 180 270 80 320 10C330 90 380 140 440 190Z', '#E8DCC0') +
        edged('M640 186C700 140 740 80 740 6C800 90 780 180 700 232Z', '#E8DCC0')
      : '') +
    (ears === 'lids'
      ? oval(505, 560, 306, 182, coat) +
        oval(424, 404, 112, 138, coat) +
        oval(650, 400, 100, 134, coat) +
        oval(505, 566, 292, 168, coat, 0)
      : cheeks
        ? `${edged(FURRY, coat)}<path d="${RUFF}" fill="${coat === animalHeadKinds[name].coat ? cheeks : mix(coat, cheeks, 0.3)}"/>`
        : spines && nose && !isScaled
          ? oval(500, 440, 280, 268, spines) + edged(HEART, coat)
          : nose === 'none'
            ? oval(505, 390, 286, 330, coat) +
              oval(330, 230, 40, 52, muzzle, 0) +
              oval(440, 150, 30, 34, muzzle, 0) +
              oval(640, 190, 44, 40, muzzle, 0)
            : oval(505, 446, 268, 258, coat)) +
    (nose === 'hook' ? oval(428, 462, 146, 158, muzzle, 9) + oval(648, 456, 122, 150, muzzle, 9) : '') +
    (striped
      ? `<path d="M500 196v80M430 206l14 62M570 206l-14 62M246 420l74 14M250 500l70 -4M766 420l-52 14M762 500l-50 -4" stroke="${shade(coat, 0.75)}" stroke-width="24" stroke-linecap="round"/>`
      : '') +
    (hasFace ? `<path d="${HEART}" fill="${muzzle}"/>` : '') +
    (mask ? oval(428, 450, 92, 96, mask, 0, 20) + oval(650, 444, 74, 92, mask, 0, -20) : '') +
    (nose === 'beak' || nose === 'hook' || nose === 'trunk' || nose === 'jaws' || nose === 'none'
      ? ''
      : nose === 'long'
        ? edged('M520 500C450 590 470 760 620 780C770 776 810 660 770 570C750 510 700 490 640 490Z', muzzle)
        : nose === 'pointed'
          ? edged('M610 430C690 470 780 510 836 560C800 620 690 690 560 690C480 660 500 520 610 430Z', muzzle) +
            oval(262, 330, 56, 60, mix(coat, '#6A4A3A', 0.3)) +
            oval(268, 338, 30, 36, inner, 0) +
            oval(404, 580, 44, 28, '#F0908A', 0)
          : whiskers
            ? (ears === 'round' ? oval(368, 590, 118, 96, muzzle, 0) + oval(748, 580, 66, 84, muzzle, 0) : '') +
              oval(552, 606, 84, 66, muzzle, 0) +
              oval(660, 602, 76, 66, muzzle, 0)
            : oval(600, 604, 152, 104, muzzle, 0)) +
    (whiskers
      ? `<path d="M470 596L310 570M472 620L306 628M720 590L856 560M722 614L862 618${ears === 'point' ? 'M480 210v54M520 200v62M560 208v52' : ''}" stroke="${INK}" stroke-width="9" stroke-linecap="round"/>`
      : '') +
    (horn
      ? edged('M556 236L668 -150L676 226Q616 262 556 236Z', horn) +
        `<path d="M576 168L674 132M598 92L672 58M622 14L670 -10" stroke="${shade(horn, 0.3)}" stroke-width="14" stroke-linecap="round"/>`
      : '') +
    flops +
    beak +
    tip
  );
}
