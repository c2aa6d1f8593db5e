/*
 * Holds the drawings and measures of things that a scene can be furnished with, by their names.
 * The larger drawings are put together from small helpers when the module is loaded, so what is
 * read later are finished strings. The type check at the end holds every entry to Prop and still
 * keeps the exact names as keys.
 */
import { lettering } from '../../../assets/src/lib/letters';
import { times } from '../../drawing/kinds/strokes';
import type { Prop } from './props';

/** What belongs to a game, to a race or to a laboratory, and stands there for whoever comes to it. */

const finish = () => {
  // The width of the lettering comes back with its drawing, and is needed below to put the word in
  // the middle.
  const { drawing, width } = lettering('FINISH', '#FFFFFF', { weight: 6.4 });
  // Odd turns draw nothing, and even ones draw a square in the upper row and one in the lower, a
  // step of 9 further on. The first begins at 16 and the last ends at 25 + 30 * 9 + 9 = 304, just
  // where the white band ends.
  const squares = times(32, i =>
    i % 2 ? '' : `<path d="M${16 + i * 9} 46h9v9h-9ZM${25 + i * 9} 55h9v9h-9Z" fill="#1A1420" stroke="none"/>`,
  );
  // The word is drawn at 0.76 of its size, so half of its width is 0.38 of what was measured.
  // Taken from 160, this centres it between the outer edges at 10 and 310.
  return `<path d="M10 208V8H24V208ZM296 208V8H310V208Z" fill="#C8343E"/><path d="M10 6H310V46H10Z" fill="#C8343E"/><path d="M16 46H304V64H16Z" fill="#FFFFFF"/>${squares}<g stroke="none" transform="translate(${160 - width * 0.38} 13) scale(.76)">${drawing}</g>`;
};

/**
 * The threads are 7 apart at the ring and 4.4 apart below, so the net narrows from 28 to 17.6.
 */
const net = times(
  5,
  i => `<path d="M${12 + i * 7} 66L${17 + i * 4.4} 90" stroke="#F4F6FA" stroke-width="1.400" fill="none"/>`,
);

/**
 * A hundred units of a drawing make one of wide and high: the cryopod is 0.8 by 1.42, and its
 * drawing reaches to 76 and 141. Whoever changes one has to change the other. The patterns in told
 * match a whole phrase and allow further words before the name. What is in lights repeats places
 * of the drawing, such as the two lamps at 38 and 112, and has to move with them.
 */
export const equipment = {
  finishline: {
    told: /^(?:[\w-]+ )*finishline$/,
    wide: 3.2,
    high: 2.1,
    drawing: finish(),
  },
  basketballhoop: {
    told: /^(?:[\w-]+ )*basketballhoop$/,
    wide: 0.96,
    high: 2,
    top: 0.66,
    drawing: `<path d="M76 198V40H84V198Z" fill="#6A7688"/><path d="M60 199H96V190H60Z" fill="#4A5464"/><path d="M44 4H92V70H44Z" fill="#F4F8FC"/><path d="M52 36H70V58H52Z" fill="none" stroke="#D8483A" stroke-width="3"/><path d="M10 64H46" stroke="#1A1020" stroke-width="7" fill="none"/><path d="M10 64H46" stroke="#F0702E" stroke-width="4.500" fill="none"/>${net}<path d="M15 76H41M17 84H39" stroke="#F4F6FA" stroke-width="1.200" fill="none"/>`,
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
