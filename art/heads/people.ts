/*
 * Draws a head with its neck and what is worn on and around it, as one string of SVG markup.
 * drawHeadWithHats leads: it paints the back layers of what is worn, then the head that
 * drawHeadWithNeck picks, then the front layers, and tilts the whole. The layers come from two
 * tables keyed by name, into which the headdresses are merged, and sunk fits a drawing to the
 * height of the head. Other exports draw single parts, such as hanging hair, an earphone or hats,
 * through the same helpers, so a change to a helper reaches them too.
 */
import { drawWings } from '../bodies/wings';
import type { AccessoryName } from '../clothes/wear';
import { drawCloudBehindMildred, drawCloudInFrontOfMildred } from '../covers/mildred';
import { drawAnimalHead } from '../creatures/animalHeads';
import { mix } from '../lib/colour';
import { drawFoldLine, outlinedShape, thickOutlineAttributes } from '../lib/outline';
import type { Face } from './face';
import { drawFacialFeatures, findFeeling } from './feelings';
import { headdresses, headdressNames } from './headdresses';
import { drawCrestedHelmet, drawVisorHelmet } from './helmets';
import { drawHood, drawHoodLining } from './hoods';
import { drawSnakeHair } from './snakes';
import { drawHairStrands, drawThreeDimensionalHead, HATS, headHeightOffset } from './visage';

/**
 * The neck comes first so that the head covers its upper end. The right lamp is smaller than the
 * left, 52 against 62, which makes the head look turned.
 */
function machineHead({ skin, hairColour, trim = '#FFB050' }: Face): string {
  const lamp = (x: number, r: number) =>
    `<circle cx="${x}" cy="455" r="${r}" fill="${trim}" ${thickOutlineAttributes}/><circle cx="${x + 8}" cy="445" r="${r * 0.45}" fill="#FFFFFF"/>`;
  return (
    outlinedShape('M330 690L330 920L640 920L640 690Z', hairColour) +
    outlinedShape(
      'M300 190C400 120 620 120 730 180C790 240 800 420 790 560C780 680 720 740 620 750L380 740C290 730 240 670 235 560C230 420 240 260 300 190Z',
      skin,
    ) +
    outlinedShape('M235 330C400 290 640 290 795 330L795 385C640 350 400 350 235 385Z', hairColour) +
    lamp(430, 62) +
    lamp(670, 52) +
    outlinedShape('M470 610L700 600L690 680L480 690Z', hairColour) +
    drawFoldLine('M530 612L532 684', 12) +
    drawFoldLine('M585 609L587 682', 12) +
    drawFoldLine('M640 605L640 680', 12) +
    outlinedShape('M500 140L500 40L530 40L530 138Z', hairColour) +
    `<circle cx="515" cy="30" r="24" fill="${trim}" ${thickOutlineAttributes}/>` +
    [270, 760].map(x => `<circle cx="${x}" cy="620" r="11" fill="${hairColour}"/>`).join('')
  );
}

/**
 * The feeling is sorted into three groups, down, glad and cross, which shape the eyes and mouth.
 * One that is in none of them gets open eyes without lids and, unless it is surprise, a smile.
 */
function screenHead(face: Face): string {
  const { skin, hairColour, trim = '#5AF0FF' } = face;
  const feeling = findFeeling(face);
  const isDown = ['sorrow', 'crying', 'worry', 'fear', 'tired'].includes(feeling);
  const isGlad = ['laugh', 'proud', 'grin', 'sing'].includes(feeling);
  const isCross = ['anger', 'shout'].includes(feeling);
  // The path is stroked twice, first at double width and 35 percent opacity, then at full strength
  // on top, so the line seems to shine.
  const glow = (d: string, width: number) =>
    `<path d="${d}" fill="none" stroke="${trim}" stroke-opacity="0.35" stroke-width="${width * 2}" stroke-linecap="round"/><path d="${d}" fill="none" stroke="${trim}" stroke-width="${width}" stroke-linecap="round"/>`;
  const eye = (x: number, side: number) => {
    if (isGlad) return glow(`M${x - 42} 462Q${x} 398 ${x + 42} 462`, 20);
    const tall = feeling === 'surprise' || feeling === 'fear' ? 56 : 44;
    // The lid is a patch in the colour of the screen that cuts off the top of the eye, so its fill
    // must stay the same as the screen's. Its lower edge slants by side: for a sad left eye at 478
    // it runs from 442 at the outer end to 382 at the inner one. A cross eye gets -30 and slants
    // the other way, and side -1 mirrors both for the right eye.
    const lid = isDown ? 30 : isCross ? -30 : 0;
    return (
      `<ellipse cx="${x}" cy="446" rx="40" ry="${tall}" fill="${trim}"/><circle cx="${x + 10}" cy="432" r="13" fill="#FFFFFF"/>` +
      (lid
        ? `<path d="M${x - 60} ${412 + side * lid}L${x + 60} ${412 - side * lid}V360H${x - 60}Z" fill="#1A2236"/>`
        : '')
    );
  };
  // The order of the tests matters: worry and fear are also down, so their wavy mouth is chosen
  // inside that branch, before the drooping one.
  const lips = isDown
    ? feeling === 'worry' || feeling === 'fear'
      ? 'M500 596q17 -26 34 0t34 0t34 0t34 0'
      : 'M500 616Q570 560 640 612'
    : isCross
      ? 'M500 604H640'
      : feeling === 'surprise'
        ? 'M552 590a20 24 0 1 0 40 0a20 24 0 1 0 -40 0'
        : 'M490 574Q570 650 650 570';
  return (
    outlinedShape('M400 700V920H590V700Z', hairColour) +
    drawFoldLine('M404 770H586M404 830H586', 12) +
    outlinedShape('M496 150V56H526V150Z', hairColour) +
    `<circle cx="511" cy="40" r="30" fill="${trim}" ${thickOutlineAttributes}/>` +
    outlinedShape('M214 380H262V540H214C190 520 190 400 214 380Z', hairColour) +
    outlinedShape(
      'M330 150H680C760 150 792 200 792 280V610C792 700 750 736 670 736H350C280 736 246 700 246 620V280C246 200 270 150 330 150Z',
      skin,
    ) +
    outlinedShape(
      'M400 300H700C740 300 752 320 752 356V610C752 650 736 668 700 668H410C372 668 356 650 356 610V352C356 316 370 300 400 300Z',
      '#1A2236',
    ) +
    eye(478, 1) +
    eye(650, -1) +
    glow(lips, 17) +
    (feeling === 'crying'
      ? '<path d="M470 510v70M664 510v56" stroke="#7ACCFF" stroke-width="20" stroke-linecap="round"/>'
      : '') +
    [290, 744].map(x => `<circle cx="${x}" cy="214" r="11" fill="${hairColour}"/>`).join('')
  );
}

/**
 * The mane is painted first and shows only around the head. The spectacles come after the eyes,
 * and their glass is 14 percent opaque, so the eyes still show through.
 */
function dragonHead({ skin, hairColour, trim = '#F2D88A' }: Face): string {
  // Everything is measured from r, so both eyes look the same way at different sizes. With r 74 at
  // 500 440, the pupil sits about 21 to the right and 7 down.
  const eye = (x: number, y: number, r: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 1.12}" fill="#FFF8DC" ${thickOutlineAttributes}/><ellipse cx="${x + r * 0.28}" cy="${y + r * 0.1}" rx="${r * 0.3}" ry="${r * 0.66}" fill="#0A0613"/><circle cx="${x + r * 0.4}" cy="${y - r * 0.28}" r="${r * 0.16}" fill="#FFFFFF"/>`;
  const glass = (x: number, y: number, r: number) =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="#FFFFFF" fill-opacity="0.14" stroke="#0A0613" stroke-width="15"/>`;
  return (
    outlinedShape(
      'M300 250L170 190L215 310L80 330L170 420L50 490L165 540L90 650L200 660L170 780L290 740Z',
      hairColour,
    ) +
    outlinedShape(
      'M262 960C240 800 200 700 205 540C210 330 330 190 520 190C660 190 740 270 790 370C880 390 985 430 1000 530C1012 630 930 700 800 705C740 760 690 770 690 960Z',
      skin,
    ) +
    outlinedShape('M470 960C460 880 500 790 560 735C640 760 720 745 800 705C740 765 692 800 690 960Z', trim) +
    drawFoldLine('M488 880C560 900 630 900 690 880M505 815C580 840 650 835 715 800', 8) +
    `<path d="M560 640C680 690 850 680 965 605" fill="none" ${thickOutlineAttributes}/><path d="M545 612C540 640 552 662 575 668" fill="none" ${thickOutlineAttributes}/>` +
    outlinedShape('M800 668L822 716L846 658Z', '#FFFFFF') +
    `<ellipse cx="925" cy="482" rx="17" ry="11" fill="#0A0613" transform="rotate(24 925 482)"/><ellipse cx="850" cy="462" rx="13" ry="9" fill="#0A0613" transform="rotate(20 850 462)"/>` +
    eye(500, 440, 74) +
    eye(700, 425, 60) +
    glass(505, 445, 112) +
    glass(712, 430, 92) +
    `<path d="M612 425C620 408 632 405 640 412M394 430L240 400" fill="none" stroke="#0A0613" stroke-width="15" stroke-linecap="round"/>` +
    `<path d="M425 300C460 270 520 270 560 296M660 290C700 276 740 290 760 316" fill="none" ${thickOutlineAttributes}/>` +
    [
      [300, 620],
      [350, 690],
      [290, 730],
      [390, 760],
      [420, 230],
      [340, 330],
    ]
      .map(([x, y]) => drawFoldLine(`M${x! - 20} ${y}C${x! - 10} ${y! + 20} ${x! + 10} ${y! + 20} ${x! + 20} ${y}`, 9))
      .join('')
  );
}

export const BONE_COLOUR = '#F6F0E0';
/**
 * Takes no face, so neither a feeling nor the wearer's colours change it.
 */
const skull = () =>
  outlinedShape('M440 700H560V900H440Z', BONE_COLOUR) +
  drawFoldLine('M444 770H556M444 830H556') +
  outlinedShape(
    'M330 640C240 600 232 510 238 430C244 250 360 160 510 160C680 160 752 280 756 420C758 520 746 580 704 616L694 742C600 772 470 772 404 744Z',
    BONE_COLOUR,
  ) +
  '<g fill="#14101C"><ellipse cx="450" cy="470" rx="66" ry="74"/><ellipse cx="652" cy="464" rx="52" ry="70"/><path d="M580 560L604 610H556Z"/></g>' +
  '<circle cx="462" cy="476" r="17" fill="#FFB050"/><circle cx="660" cy="470" r="15" fill="#FFB050"/>' +
  `<path d="M420 664C500 690 610 690 690 660M456 650v56M506 660v56M556 664v54M606 660v54M652 650v50" fill="none" ${thickOutlineAttributes}/>`;

export const drawRubberDuck = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-40 0C-20 8 -4 2 2 -14C-16 -46 32 -60 38 -24L58 -16L38 -8C50 30 -30 44 -40 0Z" fill="#F2B81E" stroke="#0A0613" stroke-width="6" stroke-linejoin="round"/><circle cx="20" cy="-28" r="5" fill="#0A0613"/></g>`;

/**
 * The ink is mixed with the skin so that it seems to lie in it. The strokes scale with the group:
 * 13 at size 0.42 comes out about 5.5 wide.
 */
export const drawTattoo = (skin: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="none" stroke="${mix(skin, '#16324A', 0.72)}" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"><path d="M-86 -64C-120 -20 -60 20 -10 -6C40 -30 84 0 62 42C44 76 -20 60 -40 84"/><path d="M-86 -64L-66 -100L-52 -70L-28 -74L-50 -50ZM-20 -8L-6 -84L24 -44L58 -72L46 -18M-72 -14L-92 8M-36 10L-44 34M30 66L26 90M-40 84L-64 78L-52 100Z" stroke-width="9"/></g>`;

/**
 * Here x and y are the point where the three stems meet, and the soil comes last to hide it. Each
 * flower is five circles drawn 20 above its centre and turned about that centre in steps of 72
 * degrees. The rows mix numbers with a colour, so the compiler needs Number before any sum.
 */
export const drawFlowersInSoil = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[
    [-46, -84, '#F2C832'],
    [44, -92, '#F287B0'],
    [0, -132, '#FFFFFF'],
  ]
    .map(
      ([a, b, petal]) =>
        `<path d="M0 0Q${Number(a) / 4} -50 ${a} ${b}" fill="none" stroke="#2E8A4A" stroke-width="12"/>${[
          0, 72, 144, 216, 288,
        ]
          .map(
            turn =>
              `<circle cx="${a}" cy="${Number(b) - 20}" r="15" fill="${petal}" stroke="#0A0613" stroke-width="5" transform="rotate(${turn} ${a} ${b})"/>`,
          )
          .join('')}<circle cx="${a}" cy="${b}" r="12" fill="#8A4A1E"/>`,
    )
    .join('')}<path d="M-66 12C-60 -24 60 -24 66 12Z" fill="#6A4428" stroke="#0A0613" stroke-width="7"/></g>`;

/**
 * These four kinds have heads of their own in drawHeadWithNeck. A new kind has to be added in both
 * places, or it would be given human hair.
 */
const isVisage = ({ machine, dragon, isBones, beast }: Face) => !(machine || dragon || isBones || beast);

/**
 * Gives an empty string for ghosts and for heads that are no visage. The hair gets the same tilt
 * as the whole head, so it stays in line when drawn apart from it.
 */
export const drawHangingHair = (face: Face, drawn = drawHairStrands) =>
  isVisage(face) && !face.isGhost ? tilted(face, drawn(face)) : '';

/**
 * Turns about 490 800, near the neck, so the head bends there and does not swing about the
 * picture's corner. A tilt of 0, a missing look or an empty drawing adds no group.
 */
const tilted = ({ look }: Face, drawing: string) =>
  look?.tilt && drawing ? `<g transform="rotate(${look.tilt} 490 800)">${drawing}</g>` : drawing;

const cupOf = (trim = '#E8E2F5') =>
  outlinedShape('M250 440C185 450 165 630 230 670C295 700 365 660 365 550C365 460 315 430 250 440Z', trim);
/**
 * Uses the same cup, default colour and height shift as the headphones entry, so that it can be
 * laid over hair without the band.
 */
export const drawEarphone = (face: Face) =>
  face.wear?.includes('headphones') ? sunk(face, 'headphones', cupOf(face.trim)) : '';

/**
 * The first mark that is set wins, so a machine that is also a beast is drawn as a machine. The
 * drawn function is used only for a visage; a beast gets its facial features laid over the animal
 * head.
 */
function drawHeadWithNeck(face: Face, drawn = drawThreeDimensionalHead): string {
  if (face.machine) return face.isLively ? screenHead(face) : machineHead(face);
  if (face.dragon) return dragonHead(face);
  if (face.isBones) return skull();
  if (face.beast) return drawAnimalHead(face.beast, face.skin) + drawFacialFeatures(face);
  return drawn(face);
}

/**
 * The spread comes first, so an entry written here replaces a headdress of the same name. A
 * headdress without a back layer puts undefined in the table, which is why it is read with an
 * optional call. Helpers defined further down may be used inside the functions, since those run
 * only once a head is drawn.
 */
const behind: Partial<Record<AccessoryName, (face: Face) => string>> = {
  ...Object.fromEntries(headdressNames.map(name => [name, headdresses[name].behind])),
  cloud: drawCloudBehindMildred,
  wings: face => drawWings(face, 475, 1000),
  collar: ({ colour, trim }) =>
    outlinedShape(
      'M236 950C150 800 60 640 40 400C150 470 260 560 330 640L620 640C690 560 800 470 910 400C890 640 800 800 716 950Z',
      colour,
    ) +
    outlinedShape(
      'M262 940C190 800 110 660 92 480C180 540 270 620 330 700L620 700C680 620 770 540 858 480C840 660 760 800 690 940Z',
      trim ?? '#A0182E',
    ),
  veil: () =>
    `<path d="M470 90C230 80 140 260 130 520C120 820 60 1100 10 1420C300 1520 680 1520 960 1420C900 1100 850 820 840 520C820 260 700 80 470 90Z" fill="#FBFAFF" fill-opacity="0.72"/>`,
  hood: face => (face.isLively ? drawHoodLining(face) : wideHood(face)),
  // A halo has two forms. Here it is two flat rings round the head for a still face; a lively one
  // gets a hoop above the head from the front table instead, so the two never appear together.
  halo: ({ trim, isLively }) =>
    isLively
      ? ''
      : `<circle cx="480" cy="420" r="440" fill="none" stroke="${trim ?? '#FFE2A0'}" stroke-width="16"/><circle cx="480" cy="420" r="480" fill="none" stroke="${trim ?? '#FFE2A0'}" stroke-width="6"/>`,
};

const before: Partial<Record<AccessoryName, (face: Face) => string>> = {
  ...Object.fromEntries(headdressNames.map(name => [name, headdresses[name].before])),
  // A wide stroke, white and 30 percent opaque, lies under the narrower one in the trim colour and
  // makes it shine.
  halo: ({ trim, isLively }) =>
    isLively
      ? [
          [46, '#FFFFFF', 0.3],
          [26, trim ?? '#FFE2A0', 1],
        ]
          .map(
            ([wide, tone, part]) =>
              `<ellipse cx="520" cy="-10" rx="230" ry="62" fill="none" stroke="${tone}" stroke-width="${wide}" stroke-opacity="${part}"/>`,
          )
          .join('')
      : '',
  hood: face => (face.isLively ? drawHood(face) : ''),
  turban: ({ trim = '#F4F0E8' }) =>
    outlinedShape(
      'M214 350C140 250 190 90 330 40C440 -30 640 -30 730 50C850 110 860 270 794 340C640 262 400 262 214 350Z',
      trim,
    ) +
    drawFoldLine(
      'M220 330C330 190 560 130 800 200M250 200C380 90 560 60 760 110M300 90C420 150 560 260 640 282M520 0C600 60 700 200 740 300',
      11,
    ) +
    `<circle cx="548" cy="196" r="30" fill="#D8344A" ${thickOutlineAttributes}/>`,
  feather: ({ plume = '#F4F0E8' }) =>
    outlinedShape(
      'M300 190C250 60 150 -80 -30 -150C-60 -60 -20 60 90 120C60 130 40 130 20 128C90 190 200 220 300 190Z',
      plume,
    ) + drawFoldLine('M292 184C200 60 90 -40 -14 -120'),
  snakes: ({ hairColour }) => drawSnakeHair(hairColour),
  // The plume goes in as the helmet's trim. When it is undefined, the helmet's own default colour
  // applies.
  visor: ({ colour, plume }) => drawVisorHelmet(colour, plume),
  galea: ({ colour, plume }) => drawCrestedHelmet(colour, plume),
  bandage: () =>
    outlinedShape('M236 330C400 210 640 200 786 262L792 356C640 300 410 320 246 440Z', '#F6F0E4') +
    drawFoldLine('M300 340C440 260 620 244 784 292') +
    drawFoldLine('M262 400C420 300 620 280 788 326') +
    `<path d="M500 262C530 240 580 244 590 270C580 296 520 300 500 262Z" fill="#C8485A" fill-opacity="0.7"/>`,
  horns: ({ trim }) =>
    outlinedShape('M330 235C225 190 180 60 235 -70C262 50 330 110 425 165Z', trim ?? '#3B2A3F') +
    outlinedShape('M690 215C790 160 830 40 785 -85C755 30 690 95 600 160Z', trim ?? '#3B2A3F'),
  crown: ({ trim }) =>
    `${outlinedShape(
      'M285 285L250 110L360 190L440 60L525 175L635 75L662 195L765 140L738 305C600 240 410 230 285 285Z',
      trim ?? '#F2C765',
    )}<circle cx="518" cy="215" r="20" fill="#E0457B" ${thickOutlineAttributes}/>`,
  cap: ({ colour, trim }) =>
    outlinedShape('M215 250C210 60 380 -10 520 0C690 10 790 110 780 260C600 190 400 190 215 250Z', colour) +
    outlinedShape('M215 250C400 180 620 180 780 260L850 310C660 270 380 260 200 320Z', trim ?? '#1A1426'),
  // On a bare chest the mark is large and low; otherwise it is small and sits at y 850, by the
  // neck, above where clothes would hide it.
  tattoo: ({ dress, skin }) => (dress === 'bare' ? drawTattoo(skin, 560, 1190, 1.5) : drawTattoo(skin, 520, 850, 0.42)),
  coif: () =>
    `<path fill-rule="evenodd" d="M470 95C260 95 150 280 160 520C166 660 186 790 262 868C380 930 580 930 694 868C768 790 790 680 795 520C805 280 690 95 470 95ZM552 236C706 236 776 380 772 530C768 690 700 806 568 810C424 806 332 690 328 530C326 380 408 236 552 236Z" fill="#F8F6F0" ${thickOutlineAttributes}/>`,
  flowerbed: () => drawFlowersInSoil(236, 950, 1.5),
  // The ducks are drawn only for a face that is not lively. The cloth runs down to y 2700, far
  // below the head.
  apron: ({ apron = '#FBF6EC', isLively }) =>
    outlinedShape('M262 1130L236 880L286 872L330 1120H620L664 872L714 880L690 1130L790 2700H160Z', apron) +
    (isLively ? '' : drawRubberDuck(360, 1230, 1.5) + drawRubberDuck(570, 1230, 1.5) + drawRubberDuck(465, 1350, 1.5)),
  cloud: drawCloudInFrontOfMildred,
  // The strap is stroked dark at 56 and then brown at 36, leaving a rim of 10 on each side. The
  // frames follow to cover it, and each lens takes 0.66 of its frame: 46.2 of 70.
  goggles: () =>
    `<path d="M236 330C380 240 640 236 780 312" fill="none" stroke="#0A0613" stroke-width="56"/><path d="M236 330C380 240 640 236 780 312" fill="none" stroke="#6A4428" stroke-width="36"/>` +
    [
      [448, 272, 70],
      [628, 262, 60],
    ]
      .map(
        ([x, y, r]) =>
          `<circle cx="${x}" cy="${y}" r="${r}" fill="#C8903A" ${thickOutlineAttributes}/><circle cx="${x}" cy="${y}" r="${r! * 0.66}" fill="#8AE0D8" ${thickOutlineAttributes}/>`,
      )
      .join(''),
  cook: () =>
    outlinedShape(
      'M232 170C110 70 190 -130 350 -90C410 -200 620 -200 670 -90C820 -140 890 50 770 166C620 110 390 110 232 170Z',
      '#FFFFFF',
    ) +
    outlinedShape('M226 262C400 200 610 200 782 262L772 150C620 104 390 104 236 156Z', '#FFFFFF') +
    drawFoldLine('M350 60C350 100 356 120 362 136M510 40V116M660 60C660 100 654 116 650 132'),
  tricorn: ({ colour }) =>
    outlinedShape(
      'M90 290C130 130 300 30 500 -90C720 10 870 110 920 280C770 190 640 204 505 220C360 214 230 200 90 290Z',
      mix(colour, '#14101C', 0.6),
    ) +
    `<path d="M112 262C160 130 310 46 500 -64C710 34 850 130 898 254" fill="none" stroke="#E8C25A" stroke-width="17"/>` +
    `<circle cx="505" cy="76" r="44" fill="#F8F4EC" ${thickOutlineAttributes}/><path d="M480 112h50v30h-50Z" fill="#F8F4EC" ${thickOutlineAttributes}/><circle cx="489" cy="76" r="10" fill="#0A0613"/><circle cx="522" cy="76" r="10" fill="#0A0613"/>`,
  brimmed: ({ colour, trim }) =>
    outlinedShape(
      'M262 226C262 50 320 -30 424 16C480 44 540 40 596 10C706 -30 756 70 762 220Z',
      mix(colour, '#3A2A22', 0.25),
    ) +
    outlinedShape('M260 234C420 170 610 168 764 228L760 150C620 100 410 102 262 158Z', trim ?? '#2A2036') +
    outlinedShape(
      'M80 290C220 180 790 170 950 276C830 330 640 262 510 264C370 264 190 344 80 290Z',
      mix(colour, '#3A2A22', 0.25),
    ),
  nurse: () =>
    outlinedShape('M306 190C420 120 620 118 722 184L756 50C620 -20 400 -20 272 56Z', '#FFFFFF') +
    '<path d="M490 36h40v34h34v38h-34v34h-40v-34h-34V70h34Z" fill="#D8342E"/>',
  tophat: ({ colour, trim }) =>
    outlinedShape('M290 220L262 -210C420 -260 620 -260 770 -210L744 216Z', mix(colour, '#14101C', 0.75)) +
    outlinedShape('M286 170C430 120 610 120 748 166L744 226C610 180 430 180 290 230Z', trim ?? '#8A2436') +
    outlinedShape(
      'M130 270C280 190 750 186 900 262C760 300 640 250 510 250C390 250 250 312 130 270Z',
      mix(colour, '#14101C', 0.75),
    ),
  // The bobble spans y -96 to 36 and is painted first, so the cap, whose top is at about 4, covers
  // its lower part.
  beanie: ({ colour, trim }) =>
    `<circle cx="505" cy="-30" r="66" fill="${trim ?? '#F4F0E8'}" ${thickOutlineAttributes}/>` +
    outlinedShape(
      'M226 260C210 60 360 0 510 4C690 4 800 100 782 260C600 210 400 210 226 260Z',
      mix(colour, '#E8503E', 0.4),
    ) +
    outlinedShape(
      'M210 330C190 280 200 240 222 226C400 160 620 160 790 226C806 250 810 290 800 326C620 264 400 264 210 330Z',
      trim ?? '#F4F0E8',
    ),
  pointedHat: ({ colour, trim }) =>
    outlinedShape(
      'M250 240C330 130 400 -20 470 -150C540 -190 640 -170 700 -90C640 -100 610 -80 620 -40C650 60 700 160 760 240Z',
      colour,
    ) +
    outlinedShape('M262 222C420 160 620 160 748 222L764 272C620 215 400 215 244 272Z', trim ?? '#8A5AD0') +
    outlinedShape('M90 310C200 200 820 190 930 300C800 270 640 256 510 258C370 258 220 276 90 310Z', colour),
  scarf: ({ trim }) =>
    outlinedShape(
      'M225 790C220 880 330 930 475 930C620 930 730 880 728 790C790 850 800 950 730 1000C600 1070 340 1070 220 1000C150 950 160 850 225 790Z',
      trim ?? '#C23B5A',
    ) +
    outlinedShape('M620 1010L760 960L830 1330L690 1350Z', trim ?? '#C23B5A') +
    drawFoldLine('M260 960C380 1010 560 1010 690 960'),
  // The cup comes after the band, whose end at 275 520 it covers.
  headphones: ({ trim }) =>
    `<path d="M275 520C235 250 380 130 530 130C680 130 760 230 765 400" fill="none" stroke="#0A0613" stroke-width="56"/><path d="M275 520C235 250 380 130 530 130C680 130 760 230 765 400" fill="none" stroke="${trim ?? '#E8E2F5'}" stroke-width="34"/>` +
    cupOf(trim),
  helmet: ({ trim }) =>
    outlinedShape(
      'M200 470C180 120 380 0 530 5C720 10 830 150 800 400L745 380C620 330 430 330 330 400L330 620L230 640Z',
      trim ?? '#8E95A8',
    ) + drawFoldLine('M520 10C530 120 530 230 525 335'),
  // The globe is 20 percent opaque and belongs before the head, which shows through it. The collar
  // comes last and closes its lower edge.
  glassHelmet: ({ trim }) =>
    '<circle cx="500" cy="430" r="450" fill="#CFEAFF" fill-opacity="0.2" stroke="#0A0613" stroke-width="26"/>' +
    '<path d="M180 300C220 180 300 100 400 70" fill="none" stroke="#FFFFFF" stroke-opacity="0.8" stroke-width="44" stroke-linecap="round"/>' +
    outlinedShape('M190 800C320 900 680 900 810 800L830 900C690 1000 310 1000 170 900Z', trim ?? '#E2E8F0'),
};

/**
 * These rest on the body or hang from it, so they keep their place whatever the height of the
 * head. What is not listed here is moved with the head by sunk.
 */
const ON_SHOULDERS: AccessoryName[] = [
  'tattoo',
  'scarf',
  'shawl',
  'apron',
  'flowerbed',
  'wings',
  'braids',
  'hood',
  'collar',
];

/**
 * Moves a drawing up or down to fit the head: by 84 for a frog, otherwise by what headHeightOffset
 * gives. The default turns a missing layer into an empty string, and that is returned as it is, so
 * no empty group is written. Front and back layers must both pass through here under the same
 * name, or they would come apart.
 */
const sunk = (face: Face, name: AccessoryName, drawing = '') =>
  drawing && !ON_SHOULDERS.includes(name)
    ? `<g transform="translate(0 ${face.beast === 'frog' ? 84 : headHeightOffset(face)})">${drawing}</g>`
    : drawing;

const ON_HAIR: readonly AccessoryName[] = ['crown', 'tiara', 'laurel', 'leaves', 'headband', 'flower', 'halo'];
/**
 * What counts as a hat comes from HATS; the list above adds what is worn on the hair.
 */
export const isRemovableHat = (one: AccessoryName) => HATS.includes(one) || ON_HAIR.includes(one);

/**
 * Joins the back and front of each hat with no head between them, in the order of wear. The hood
 * is left out even if it counts as a hat. No tilt is applied here, unlike in drawHeadWithHats.
 */
export const drawRemovableHats = (face: Face) =>
  (face.wear ?? [])
    .filter(name => isRemovableHat(name) && name !== 'hood')
    .map(name => sunk(face, name, (behind[name]?.(face) ?? '') + (before[name]?.(face) ?? '')))
    .join('');

const wideHood = ({ colour }: Face) =>
  outlinedShape(
    'M470 20C200 10 60 250 75 520C85 720 110 850 60 1010L900 1010C850 850 880 720 885 520C900 240 740 30 470 20Z',
    colour,
  ) +
  outlinedShape(
    'M470 95C260 95 150 280 160 520C170 700 200 830 190 960L770 960C760 830 790 700 795 520C805 280 690 95 470 95Z',
    '#0D0818',
  );

/**
 * The dark inner shape has a filled middle, not a hole, so this must be painted before the head.
 */
const hoodOf = ({ colour }: Face) =>
  outlinedShape(
    'M470 20C200 10 60 250 75 520C82 690 92 800 170 890C300 990 660 990 800 890C872 800 880 700 885 520C900 240 740 30 470 20Z',
    colour,
  ) +
  outlinedShape(
    'M470 95C260 95 150 280 160 520C166 660 186 790 262 868C380 930 580 930 694 868C768 790 790 680 795 520C805 280 690 95 470 95Z',
    mix(colour, '#0D0818', 0.8),
  );

/**
 * The head has to lie between the two passes over wear. Within a pass a later item covers an
 * earlier one, and without wear just the head is drawn. Halo and wings are left out of the back
 * pass, though a lively halo still comes in the front one. A lively face gets the hood's lining
 * here and its cloth from the front pass; a still one gets the whole hood at the back, and the
 * front adds nothing.
 */
export const drawHeadWithHats = (face: Face, drawn = drawThreeDimensionalHead) =>
  tilted(
    face,
    [
      ...(face.wear ?? []).map(name =>
        name === 'halo' || name === 'wings'
          ? ''
          : name === 'hood'
            ? face.isLively
              ? drawHoodLining(face)
              : hoodOf(face)
            : sunk(face, name, behind[name]?.(face)),
      ),
      drawHeadWithNeck(face, drawn),
      ...(face.wear ?? []).map(name => sunk(face, name, before[name]?.(face))),
    ].join(''),
  );
