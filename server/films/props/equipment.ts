/*
 * Holds a table of props as SVG fragments, each with its size and a pattern for the words that
 * name it. Most drawings are fixed text, while repeated parts such as checks, strands and rungs
 * are worked out by index. All of it is put together once, when the module loads, so the helpers
 * for the finish line and the net have to stand above the table that uses them. Within a drawing,
 * later shapes cover earlier ones, so the order of the paths matters.
 */
import { times } from '../../../art/creatures/kinds/strokes';
import { lettering } from '../../../art/lib/letters';
import type { Prop } from '.';

/** What belongs to a game, to a race or to a laboratory, and stands there for whoever comes to it. */

const finish = () => {
  // The width is needed as well as the drawing, because the word is centred by hand further down.
  const { drawing, width } = lettering('FINISH', '#FFFFFF', { weight: 6.4 });
  // Odd steps give nothing, and each even step gives two squares: one in the upper row and one in
  // the lower row, a column further right. Step 0 starts at x 16 and 25, step 2 at 34 and 43, and
  // step 30 at 286 and 295. The last square therefore ends at 304, just where the white strip
  // ends: 32 columns of 9 fill its 288 units.
  const squares = times(32, i =>
    i % 2 ? '' : `<path d="M${16 + i * 9} 46h9v9h-9ZM${25 + i * 9} 55h9v9h-9Z" fill="#1A1420" stroke="none"/>`,
  );
  // Posts come first, then the red banner, the white strip, its squares and the letters, so that
  // each lies on top of what carries it. The letters are scaled by .76, so half their width is .38
  // of the measured one, and taking that from 160, the middle of the banner, centres them. A width
  // of 200 starts at 84 and ends at 236. Whoever changes the scale has to change .38 with it.
  return `<path d="M10 208V8H24V208ZM296 208V8H310V208Z" fill="#C8343E"/><path d="M10 6H310V46H10Z" fill="#C8343E"/><path d="M16 46H304V64H16Z" fill="#FFFFFF"/>${squares}<g stroke="none" transform="translate(${160 - width * 0.38} 13) scale(.76)">${drawing}</g>`;
};

/**
 * Five strands hang from the rim and draw together: at the top they are 7 apart, from x 12 to 40,
 * and at the bottom 4.4 apart, from 17 to 34.6. The hoop draws them after its rim and lays two
 * cross lines over them.
 */
const net = times(
  5,
  i => `<path d="M${12 + i * 7} 66L${17 + i * 4.4} 90" stroke="#F4F6FA" stroke-width="1.400" fill="none"/>`,
);

/**
 * Drawings are laid out at 100 units to 1 of wide and high: the stone block, 1.1 by 0.76, has to
 * fit into 110 by 76. The finish line is drawn larger, about 320 by 210, and its scale of .652
 * brings it down to 2.1 by 1.37. Each pattern allows words in front but nothing behind, so "old
 * marble block" matches and "block" alone doesn't. Shapes under lights repeat the place of a lamp
 * in the drawing, so both have to move together. With satisfies, every entry is checked as a Prop
 * while the exact keys stay known.
 */
export const equipment = {
  finishline: {
    told: /^(?:[\w-]+ )*finishline$/,
    wide: 2.1,
    high: 1.37,
    drawing: `<g transform="scale(.652)">${finish()}</g>`,
  },
  basketballhoop: {
    told: /^(?:[\w-]+ )*basketballhoop$/,
    wide: 0.96,
    high: 2,
    top: 0.66,
    drawing: `<path d="M76 198V40H84V198Z" fill="#6A7688"/><path d="M60 199H96V190H60Z" fill="#4A5464"/><path d="M44 4H92V70H44Z" fill="#F4F8FC"/><path d="M52 36H70V58H52Z" fill="none" stroke="#D8483A" stroke-width="3"/><path d="M10 64H46" stroke="#1A1020" stroke-width="7" fill="none"/><path d="M10 64H46" stroke="#F0702E" stroke-width="4.500" fill="none"/>${net}<path d="M15 76H41M17 84H39" stroke="#F4F6FA" stroke-width="1.200" fill="none"/>`,
  },
  santasleigh: {
    told: /^(?:[\w-]+ )*santasleigh$/,
    wide: 3.3,
    high: 1.05,
    drawing: `<path d="M96 58Q170 66 296 44" stroke="#6A4428" stroke-width="2" fill="none"/>${[150, 236].map(x => `<g transform="translate(${x} 0)"><path d="M4 62L-14 84M12 64L2 92M44 62L62 80M36 64L40 92" stroke="#7A4E2E" stroke-width="6" fill="none" stroke-linecap="round"/><path d="M-2 44Q22 34 46 44L62 22Q70 14 78 22L84 30Q80 36 68 36L56 60Q30 74 2 64Q-8 56 -2 44Z" fill="#A8703E"/><path d="M66 18L58 -2M62 8L50 4M60 2L64 -8M72 18L78 0M75 8L86 4" stroke="#5A3A20" stroke-width="3" fill="none"/><circle cx="83" cy="29" r="4" fill="#E0302E"/><path d="M52 52L62 34" stroke="#D8343E" stroke-width="5"/><path d="M-4 46q-8 -4 -6 -10" stroke="#F4E8D8" stroke-width="5" fill="none"/></g>`).join('')}<path d="M34 58Q30 30 50 26Q72 24 76 58Z" fill="#D8343E"/><path d="M44 26Q54 38 68 27L64 40Q54 50 46 38Z" fill="#FFFFFF"/><circle cx="56" cy="20" r="11" fill="#F0C09A"/><path d="M44 17Q48 0 66 2Q78 8 80 18L68 15Z" fill="#D8343E"/><path d="M43 19Q56 11 69 18" stroke="#FFFFFF" stroke-width="6" fill="none"/><circle cx="81" cy="19" r="4.500" fill="#FFFFFF"/><path d="M8 34Q2 28 8 20Q20 14 30 24L36 34Q20 46 10 42Z" fill="#9A6A3E"/><path d="M2 40Q10 58 34 56H74Q92 54 96 36Q108 40 102 58Q96 82 66 84H30Q6 82 2 40Z" fill="#B8242E"/><path d="M4 44Q14 60 36 59H74Q92 58 98 42" stroke="#F2C84A" stroke-width="4" fill="none"/><path d="M10 98H92Q112 96 108 80M28 84V98M74 84V98" stroke="#F2C84A" stroke-width="5" fill="none"/>`,
  },
  /** Somebody lies in there, and laughs. */
  sawbox: {
    told: /^(?:[\w-]+ )*sawbox$/,
    wide: 1.9,
    high: 0.86,
    drawing:
      '<path d="M34 56L24 84M70 56V84M120 56V84M156 56L166 84" stroke="#4A2A5E" stroke-width="5"/><circle cx="19" cy="34" r="13" fill="#F0C09A"/><path d="M7 32Q6 16 21 18Q33 20 31 30Q22 24 14 28Q10 38 8 44Q5 40 7 32Z" fill="#8A4A24"/><path d="M13 39Q18 44 24 38" stroke="#A02A3E" stroke-width="2" fill="none"/><circle cx="16" cy="33" r="1.300"/><circle cx="24" cy="33" r="1.300"/><path d="M160 34H178Q186 28 184 20Q178 18 176 27ZM160 44H178Q188 42 186 33Q180 30 176 38Z" fill="#C8343E"/><path d="M30 14H162V58H30Z" fill="#6A3A9A"/><path d="M30 14H162V22H30ZM30 50H162V58H30Z" fill="#F2C84A"/><path d="M62 36l3 -8l3 8l8 1l-6 5l2 8l-7 -4l-7 4l2 -8l-6 -5ZM124 36l3 -8l3 8l8 1l-6 5l2 8l-7 -4l-7 4l2 -8l-6 -5Z" fill="#F8E8A0" stroke="none"/>',
  },
  stoneblock: {
    told: /^(?:[\w-]+ )*(?:stone|marble|granite|sandstone|concrete|ice) blocks?$/,
    wide: 1.1,
    high: 0.76,
    drawing:
      '<path d="M3 20L22 3H107V56L90 74H3Z" fill="#D8BE8A"/><path d="M3 20H90V74H3Z" fill="#C4A46C"/><path d="M90 20L107 3V56L90 74Z" fill="#A08252"/><path d="M16 34h14M44 58h18M66 32h12M14 62h10" stroke="#8E7244" stroke-width="2" fill="none"/>',
  },
  jumpramp: {
    told: /^(?:[\w-]+ )*jumpramp$/,
    wide: 1.5,
    high: 0.5,
    top: 0.8,
    drawing:
      '<path d="M2 48Q70 44 118 6H146V48Z" fill="#C08A54"/><path d="M2 48Q70 44 118 6H146" fill="none" stroke="#E8C088" stroke-width="4"/><path d="M62 39V48M94 24V48M122 8V48" stroke="#7A4E2E" stroke-width="3" fill="none"/>',
  },
  shipmast: {
    told: /^(?:[\w-]+ )*(?:mast|crow['’]?s? ?nest|rigging)$/,
    wide: 1.7,
    high: 3.3,
    top: 0.7,
    drawing: `<path d="M79 4H91V328H79Z" fill="#7E4E2C"/><path d="M20 128H150V138H20Z" fill="#8A5632"/><path d="M26 138C40 190 40 224 30 262C64 274 106 274 140 262C130 224 130 190 144 138Z" fill="#EFE4CC"/><path d="M79 100L40 318M91 100L130 318" stroke="#5A3A20" stroke-width="2.400" fill="none"/>${times(11, i => `<path d="M${76 - i * 3.6} ${120 + i * 18}H${94 + i * 3.6}" stroke="#5A3A20" stroke-width="1.600" fill="none"/>`)}<path d="M56 98H114L108 74H62Z" fill="#9A6238"/><path d="M52 72H118V79H52Z" fill="#B87A42"/><path d="M91 6L134 16L91 28Z" fill="#C8343E"/>`,
  },
  headlights: {
    told: /^(?:[\w-]+ )*headlights?$/,
    wide: 1.5,
    high: 1,
    drawing:
      '<g stroke="none"><circle cx="38" cy="62" r="34" fill="#FFF0B0" fill-opacity="0.28"/><circle cx="112" cy="62" r="34" fill="#FFF0B0" fill-opacity="0.28"/></g><path d="M34 40L48 14H102L116 40Z" fill="#2A3446"/><path d="M18 42H132V86H18Z" fill="#1E2636"/><path d="M24 84H44V96H24ZM106 84H126V96H106Z" fill="#12161F"/><path d="M56 58H94V72H56Z" fill="#39465C"/><circle cx="38" cy="62" r="13" fill="#FFFDE8" stroke="none"/><circle cx="112" cy="62" r="13" fill="#FFFDE8" stroke="none"/>',
    lights: '<circle cx="38" cy="62" r="15" fill="#FFFDE0"/><circle cx="112" cy="62" r="15" fill="#FFFDE0"/>',
  },
  cryopod: {
    told: /^(?:[\w-]+ )*(?:cryopod|pod|capsule|stasis (?:pod|chamber))s?$/,
    wide: 0.8,
    high: 1.42,
    drawing: `<path d="M4 138V38Q6 4 40 4T76 38V138Z" fill="#8A9AB0"/><path d="M12 134V40Q14 12 40 12T68 40V134Z" fill="#A8E4F4"/><path d="M20 120V44Q22 20 38 19" stroke="#F4FEFF" stroke-width="4" fill="none"/><path d="M30 60Q32 48 40 48T50 60Q56 64 56 84L54 128H26L24 84Q24 64 30 60Z" fill="#6AB8D0" stroke="none"/><circle cx="40" cy="42" r="9" fill="#6AB8D0" stroke="none"/><path d="M4 138H76V141H4Z" fill="#4A5464"/>`,
    lights: '<circle cx="40" cy="8" r="2.500" fill="#7AF0FF"/>',
  },
} satisfies Readonly<Record<string, Prop>>;
