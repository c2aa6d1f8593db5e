/*
 * Draws heads from the side and from behind as strings of SVG, in which whatever is joined later
 * covers what came before. `fromBehind` takes the head itself from `nape` and adds what is worn;
 * `inProfile` puts together face, hair and things worn on its own. Both hand machines to
 * `builtHead` before they look at anything else, so hair styles and hats have no effect on those.
 * For the profile, the many hair styles are first reduced to a few falls, and these choose the
 * shapes.
 */
import { ink, shape } from './outline';
import type { Face } from './people';
import { nape } from './visage/behind';
import { lookOf } from './visage/look';
import type { StyleName } from './visage/styles';

/** From where somebody is seen. */
export type Turn = 'half' | 'side' | 'behind';

const strand = (d: string) =>
  `<path d="${d}" fill="none" stroke="#0A0613" stroke-opacity="0.4" stroke-width="8" stroke-linecap="round"/>`;

/** How hair falls that is seen from the side or from behind. */
type Fall = 'bald' | 'short' | 'curls' | 'bob' | 'long' | 'bun' | 'tail';
/**
 * Styles that aren't listed count as 'short' in `fallOf`, so a new style works without an entry
 * here.
 */
const falls: Partial<Record<StyleName, Fall>> = {
  bald: 'bald',
  wisp: 'bald',
  curls: 'curls',
  afro: 'curls',
  coils: 'curls',
  bob: 'bob',
  sidebob: 'bob',
  wavybob: 'bob',
  shag: 'bob',
  long: 'long',
  waves: 'long',
  mane: 'long',
  fringe: 'long',
  veil: 'long',
  swept: 'long',
  up: 'bun',
  top: 'bun',
  buns: 'bun',
  tail: 'tail',
  plait: 'tail',
};
const fallOf = (face: Face): Fall => falls[lookOf(face).hair] ?? 'short';

const curl = (x: number, y: number, r: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}" ${ink}/>`;

/** The head of somebody who was built: from the side there is the edge of the screen, from behind a lid with vents. */
function builtHead({ skin, hairColour, trim = '#5AF0FF' }: Face, isBehind: boolean): string {
  // The box is made first but joined after neck and antenna, so that it covers their ends: the
  // neck starts at 700, the box goes down to 736.
  const box = shape(
    'M330 150H680C760 150 792 200 792 280V610C792 700 750 736 670 736H350C280 736 246 700 246 620V280C246 200 270 150 330 150Z',
    skin,
  );
  // From behind the ears are joined before the box and only stick out at its sides; from the side
  // the one ear lies on top of it.
  const ear = (d: string) => shape(d, hairColour);
  return (
    shape('M400 700V920H590V700Z', hairColour) +
    shape('M496 150V56H526V150Z', hairColour) +
    `<circle cx="511" cy="40" r="30" fill="${trim}" ${ink}/>` +
    (isBehind ? ear('M214 380H262V540H214ZM776 380H824V540H776Z') : '') +
    box +
    (isBehind
      ? shape('M370 300H668V600H370Z', hairColour) + strand('M410 370H628M410 450H628M410 530H628')
      : shape('M716 300H792V668H716C700 640 700 330 716 300Z', '#1A2236') +
        `<ellipse cx="760" cy="446" rx="18" ry="44" fill="${trim}"/>` +
        ear('M420 380H540V540H420Z'))
  );
}

/** A head from behind, 980 wide and high as those from the front; `foot` is where its neck ends. */
export function fromBehind(face: Face, foot = 940): string {
  if (face.machine) return builtHead(face, true);
  const worn = face.wear ?? [];
  // Only one of the two is drawn: with both in `wear`, the cap wins.
  const hat = worn.includes('cap')
    ? shape('M214 400C210 190 320 100 490 100C660 100 770 190 766 400C620 350 360 350 214 400Z', face.colour)
    : worn.includes('pointedHat')
      ? shape(
          'M60 330C240 210 740 210 920 330C760 300 620 290 490 290C360 290 220 300 60 330ZM250 250C340 130 420 -20 500 -170C600 -60 680 120 740 250C600 210 390 210 250 250Z',
          face.colour,
        )
      : '';
  // A face has one `trim` for horns, crown and headphones together; only without it does each take
  // a colour of its own.
  const horns = worn.includes('horns')
    ? shape('M300 210C200 160 160 40 214 -90C240 30 310 100 400 150Z', face.trim ?? '#3B2A3F') +
      shape('M680 210C780 160 820 40 766 -90C740 30 670 100 580 150Z', face.trim ?? '#3B2A3F')
    : '';
  const crown = worn.includes('crown')
    ? shape(
        'M268 300L236 100L350 200L420 60L490 190L560 60L630 200L744 100L712 300C580 350 400 350 268 300Z',
        face.trim ?? '#F2C765',
      )
    : '';
  // The band is drawn twice, 54 and then 32 wide, which leaves a dark edge of 11 on both sides.
  const phones = worn.includes('headphones')
    ? `<path d="M214 470C190 40 790 40 766 470" fill="none" stroke="#0A0613" stroke-width="54"/><path d="M214 470C190 40 790 40 766 470" fill="none" stroke="${face.trim ?? '#E8E2F5'}" stroke-width="32"/>` +
      shape(
        'M190 400C130 420 130 580 190 610L246 600L246 410ZM790 400C850 420 850 580 790 610L734 600L734 410Z',
        face.trim ?? '#E8E2F5',
      )
    : '';
  return nape(face, foot) + horns + crown + hat + phones;
}

/** A head from the side, looking to the right. */
export function inProfile(face: Face): string {
  if (face.machine) return builtHead(face, false);
  const { hairColour: hair, skin } = face;
  const fall = fallOf(face);
  const long = fall === 'long' || fall === 'bob' || fall === 'tail';
  // The height at which the hair ends, on which the lower points of the mane depend: a bob at 800
  // has its tips between about 780 and 840. The 1000 is for 'tail' alone, as the other falls draw
  // no mane.
  const down = fall === 'long' ? 1120 : fall === 'bob' ? 800 : 1000;
  const mane = long
    ? shape(
        `M420 170C230 180 170 360 180 520C190 680 90 ${down - 200} 60 ${down - 20}C110 ${down - 30} 140 ${down - 40} 160 ${down - 60}C170 ${down - 10} 190 ${down + 20} 220 ${down + 40}C240 ${down} 260 ${down - 20} 290 ${down - 40}C330 ${down} 390 ${down + 10} 440 ${down - 10}C420 ${down - 60} 460 ${down - 120} 480 ${down - 170}C450 760 430 640 500 520Z`,
        hair,
      ) +
      strand(`M250 640C240 760 170 ${down - 140} 150 ${down - 70}M330 700C330 800 290 ${down - 140} 280 ${down - 60}`)
    : '';
  // Where the tip of the nose lies, farther right for a longer one. The number counts from 1 to 6,
  // and a missing one is 1, so 845. Outside that range the path would contain the word
  // "undefined", for the `!` checks nothing when the code runs.
  const nose = [845, 812, 862, 828, 800, 850][(face.nose ?? 1) - 1]!;
  // The height of the chin, chosen like the nose, but from 1 to 4. The curves of the jaw are
  // reckoned from it, so they move along: for 3 it is 812, and the throat starts at 788.
  const chin = [800, 778, 812, 790][(face.head ?? 1) - 1]!;
  // One line from the back of the neck over the skull and down the face to the front of the neck.
  // The bottom stays open at 960 until `Z` closes it.
  const profile = shape(
    `M380 960L376 770C290 730 250 610 250 480C250 290 370 180 530 180C660 180 742 262 752 372C754 404 746 424 756 446L${nose} 548C${nose + 4} 568 ${nose - 20} 578 778 576C772 590 796 600 802 616C800 630 778 634 772 640C790 650 794 666 782 680C766 692 770 706 776 726C784 ${chin - 14} 730 ${chin + 10} 664 ${chin}C630 ${chin - 6} 600 ${chin - 14} 580 ${chin - 24}L606 960Z`,
    skin,
  );
  // These three numbers get a single lid that sags and no pupil; all others get an arched lid with
  // a pupil.
  const eye =
    face.eyes === 3 || face.eyes === 19 || face.eyes === 22
      ? `<path d="M668 446C690 462 716 462 734 450" fill="none" ${ink}/>`
      : `<path d="M664 446C690 420 722 420 738 440" fill="none" ${ink}/><ellipse cx="712" cy="452" rx="14" ry="21" fill="#0A0613"/>`;
  const brow = `<path d="M650 380C690 352 726 356 748 374" fill="none" stroke="#0A0613" stroke-width="15" stroke-linecap="round"/>`;
  const ear = shape('M452 470C430 430 480 410 508 440C530 470 510 540 482 556C462 560 456 520 452 470Z', skin);
  const mouth = `<path d="M772 640C756 644 742 640 730 630" fill="none" ${ink}/>`;
  const beard = face.beard
    ? shape(
        `M560 620C600 640 640 640 700 600C740 620 760 600 800 616C796 650 780 660 786 690C790 780 740 860 660 880C580 880 540 760 560 620Z`,
        hair,
      )
    : '';
  const glasses = face.glasses
    ? `<ellipse cx="716" cy="450" rx="46" ry="56" fill="#FFFFFF" fill-opacity="0.2" stroke="#0A0613" stroke-width="12"/><path d="M670 446L500 456" stroke="#0A0613" stroke-width="12"/>`
    : '';
  // This is the hair on the skull; the cap that is worn is `hat`. A bald head keeps only a strip
  // low at the back.
  const cap =
    fall === 'bald'
      ? shape('M256 520C270 620 320 700 376 740C400 700 420 640 450 590C400 560 300 560 256 520Z', hair)
      : shape(
          'M772 372C800 300 770 210 700 160C640 96 560 92 520 112C400 70 260 150 226 290C196 380 206 520 236 600C250 650 240 700 214 740C270 742 320 722 356 700C350 730 340 744 330 760C380 740 420 700 440 640C452 610 450 580 456 560C430 500 430 450 470 420C486 470 500 500 522 520C520 470 530 430 560 390C580 410 600 420 626 426C616 390 630 350 660 326C690 350 730 372 772 372Z',
          hair,
        ) +
        strand(
          'M690 190C600 170 520 230 480 330M640 290C560 300 500 340 470 410M560 130C420 150 320 260 320 430M420 170C300 230 260 360 280 520M440 440C400 520 400 600 350 690M330 470C310 560 320 620 290 690',
        );
  // The circles give a bumpy edge along crown and back. The shape after them has no outline and
  // covers their inner lines, so that they look like one mass.
  const curls =
    fall === 'curls'
      ? [
          [700, 230],
          [610, 150],
          [490, 110],
          [370, 140],
          [270, 230],
          [220, 360],
          [220, 500],
          [290, 610],
        ]
          .map(([x, y]) => curl(x!, y!, 80, hair))
          .join('') +
        `<path d="M744 300C700 150 420 90 280 220C200 340 220 520 350 640C420 580 420 470 500 410C580 380 680 380 744 300Z" fill="${hair}"/>`
      : '';
  // It is joined before the head, so only what rises above skull and hair is seen.
  const bun =
    fall === 'bun' ? shape('M300 60C210 30 140 100 160 190C190 270 310 270 360 190C380 130 360 80 300 60Z', hair) : '';
  const horns = face.wear?.includes('horns')
    ? shape('M600 190C690 130 700 20 640 -110C640 20 560 90 480 140Z', face.trim ?? '#3B2A3F')
    : '';
  const crown = face.wear?.includes('crown')
    ? shape(
        'M300 260L250 90L370 170L440 30L530 160L650 40L670 190L790 130L752 330C610 240 430 220 300 260Z',
        face.trim ?? '#F2C765',
      )
    : '';
  const hat = face.wear?.includes('cap')
    ? shape(
        'M226 330C220 120 380 50 520 60C680 70 770 180 762 330C600 290 380 290 226 330ZM700 300C800 290 900 310 930 350C850 350 760 350 690 340Z',
        face.colour,
      )
    : '';
  // `curls` is empty for every other fall, and then `cap` takes its place; the two are never drawn
  // together. Bun and mane come before the face so that they hang behind it, and the glasses come
  // after the hair so that their arm lies over it.
  return bun + mane + profile + ear + mouth + eye + brow + beard + (curls || cap) + glasses + horns + crown + hat;
}
