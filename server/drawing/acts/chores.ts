/*
 * Builds SVG fragments for the things around a working or playing figure, with the floor at y 0
 * and up being negative. Each entry may offer a layer behind the figure, one before it, or a piece
 * held in the hand, and strings joined later paint over earlier ones. The layers are functions of
 * a figure scale k, while hands, reach and held are fixed values that k never enters. The held
 * strings are built once, when the module loads. The closing satisfies checks each entry against
 * Prop yet keeps the exact keys in the type of the object.
 */
import { ball, box, INK, line, moved, pipe, plain, solid, times } from '../kinds/strokes';
import type { Prop } from './tools';

/** What stands or hangs where somebody works or plays, each drawn round their feet as in `props`. */
export const chores = {
  vacuum: {
    hands: [
      [250, -520],
      [290, -500],
    ],
    // The hose is laid twice along one path, INK at 30 and then grey at 18, which leaves a dark
    // rim of 6 on either side. Both strings must change together or the rim comes apart.
    before: k =>
      moved(
        pipe('M250 -540L300 -490L520 -40', '#9AA4B4', 13) +
          solid('M440 -46H640C660 -46 664 0 650 0H430C420 0 420 -40 440 -46Z', '#D8342E') +
          line('M290 -500C180 -380 40 -330 -150 -150', INK, 30) +
          line('M290 -500C180 -380 40 -330 -150 -150', '#5A6478', 18) +
          solid('M-420 -30C-430 -150 -340 -190 -240 -190C-160 -190 -130 -110 -140 -30Z', '#D8342E') +
          ball(-350, -34, 44, '#2A2E3A') +
          ball(-210, -34, 34, '#2A2E3A'),
        0,
        0,
        k,
      ),
    reach: 650,
  },
  mower: {
    hands: [
      [262, -530],
      [290, -520],
    ],
    // The blades of grass are scattered without chance, so the same picture comes out on each
    // call: (i * 37) % 90 gives 0, 37, 74, 21 and so on, and i = 3 starts its blade at 758, -41.
    before: k =>
      moved(
        pipe('M276 -530L430 -150', '#3A4256', 14) +
          solid('M390 -60L410 -170H640L690 -60Z', '#E0402E') +
          box(470, -230, 110, 64, '#2A2E3A') +
          ball(420, -52, 52, '#2A2E3A') +
          ball(420, -52, 20, '#D8DEE8') +
          ball(650, -52, 52, '#2A2E3A') +
          ball(650, -52, 20, '#D8DEE8') +
          times(8, i => line(`M${710 + i * 16} ${-20 - ((i * 37) % 90)}l14 -22`, '#5AA84A', 9)),
        0,
        0,
        k,
      ),
    reach: 800,
  },
  cradle: {
    hands: [
      [250, -330],
      [280, -320],
    ],
    // Order matters here: the face goes over the basket, then the cover goes over the right side
    // of the face. The cover's lower edge lies at -300, the same height as the basket's rim.
    before: k =>
      moved(
        solid('M250 -300H700L660 -90H290Z', '#B47C48') +
          line('M270 -230H680', '#8A5A34', 8) +
          ball(350, -330, 62, '#F0C8A0') +
          line('M322 -334q12 12 24 0M362 -334q12 12 24 0M346 -304q8 8 16 0', INK, 6) +
          solid('M400 -300C430 -390 620 -380 680 -300Z', '#F4F0FA') +
          line('M470 -360V-304M570 -360V-304', '#8AB8E8', 9) +
          pipe('M240 -50C380 20 580 20 710 -50', '#8A5A34', 18) +
          pipe('M320 -90V-24M630 -90V-24', '#8A5A34', 14),
        0,
        0,
        k,
      ),
    reach: 730,
  },
  washtub: {
    hands: [
      [260, -350],
      [300, -360],
    ],
    // The bather comes first, the suds next and the tub last, so the tub's front, from -290 down,
    // hides the lower part of the suds. Odd i lifts a bubble by 22, which makes the foam uneven.
    before: k =>
      moved(
        ball(430, -430, 84, '#F0C8A0') +
          solid('M340 -290C350 -360 510 -360 520 -290Z', '#F0C8A0') +
          line('M400 -440v8M456 -440v8M412 -404q18 16 36 0', INK, 8) +
          times(7, i => ball(300 + i * 56, -296 - (i % 2) * 22, 34, '#FFFFFF')) +
          solid('M230 -290H680L630 -20H280Z', '#8AB8D0') +
          line('M246 -220H664', '#5A8AA8', 9),
        0,
        0,
        k,
      ),
    reach: 700,
  },
  /** On its block; the far hand keeps there what is worked on. */
  anvil: {
    hands: [[196, -372]],
    // The foot of the iron ends at -150, exactly where the block's top begins. Move one and the
    // other has to follow.
    before: k =>
      moved(
        box(232, -150, 250, 152, '#8A5A34') +
          line('M250 -96H464M250 -44H464', '#5A3A22', 8) +
          solid(
            'M196 -346H520C560 -344 606 -338 634 -328C590 -290 530 -274 452 -268L430 -206L470 -150H244L284 -206L262 -268H196Z',
            '#6A7488',
          ) +
          line('M210 -322H560', '#A8B2C4', 10),
        0,
        0,
        k,
      ),
    reach: 640,
  },
  /** Of stone, with the fire in it. */
  hearth: {
    // Stones lie in rows of four, 134 apart, with the middle row pushed 20 to the left so that the
    // joints don't line up. For i = 5 that is column 1 of row 1: x = 436 + 134 - 20 = 550, y =
    // -220. The dark opening is painted over them, then the two flames, then the ledge that covers
    // the flames' feet.
    behind: k =>
      moved(
        solid('M420 0V-640C420 -960 980 -960 980 -640V0Z', '#A8A4A0') +
          times(12, i =>
            box(
              436 + (i % 4) * 134 - (Math.floor(i / 4) % 2) * 20,
              -330 + Math.floor(i / 4) * 110,
              122,
              96,
              i % 3 ? '#B8B2AA' : '#9A948E',
              10,
            ),
          ) +
          solid('M500 -400V-600C500 -800 900 -800 900 -600V-400Z', '#2A1410') +
          plain(
            'M540 -404C520 -520 600 -520 610 -620C660 -540 700 -600 710 -660C750 -580 800 -600 810 -540C870 -500 870 -440 856 -404Z',
            '#F2742E',
          ) +
          plain('M600 -404C600 -470 650 -480 670 -540C710 -480 770 -490 790 -404Z', '#FFD25A') +
          box(470, -416, 460, 40, '#8A847E'),
        0,
        0,
        k,
      ),
    other: [-120, 10],
    held: pipe('M-170 14L250 -20', '#B87A42', 15) + solid('M230 -44L420 -40V8L232 0Z', '#D8A468'),
    reach: 980,
    // Counted in thousands of drawing units: the arch peaks at -640 - 0.75 * 320 = -880, which 0.9
    // just clears.
    high: k => 0.9 * k,
  },
  mast: {
    // Takes no k, so the mast stays full size beside a small figure. The ropes across shrink by 76
    // at each end per step of 260 because the left stay moves in by 437 over its height of 1500,
    // about 76 per step. Another slope for the stays needs another 76.
    behind: () =>
      box(70, -1560, 74, 1570, '#9A6238') +
      line('M107 -1500L-330 0M107 -1500L560 0', '#D8C8A8', 10) +
      times(5, i => line(`M${-270 + i * 76} ${-200 - i * 260}H${484 - i * 76}`, '#D8C8A8', 8)) +
      solid('M-220 -1440H440V-1400H-220Z', '#8A5A34'),
    reach: 480,
    // The pole's top at y -1560, divided by a thousand; constant because the drawing doesn't
    // scale.
    high: () => 1.56,
  },
  ladder: {
    hands: [
      [-70, -1000],
      [76, -880],
    ],
    // Eleven rungs, 130 apart, run from -110 up to -1410 and so stay below the rails' ends at
    // -1520. Both points in hands lie at the rails, not on a rung.
    behind: () =>
      pipe('M-72 20L-70 -1520M78 20L76 -1520', '#B87A42', 17) +
      times(11, i => pipe(`M-70 ${-110 - i * 130}H76`, '#B87A42', 13)),
    reach: 200,
    high: () => 1.52,
  },
  /** A log on its block. */
  block: {
    // The log's foot at -170 falls within the block's upper ellipse, which reaches from -186 to
    // -134, so it seems to stand on the surface. The split pieces at the right lie on the floor.
    before: k =>
      moved(
        solid('M300 0C306 -60 306 -110 300 -160H540C534 -110 534 -60 542 0Z', '#8A5A34') +
          `<ellipse cx="420" cy="-160" rx="120" ry="26" fill="#D8A86A" stroke="${INK}" stroke-width="7"/>` +
          solid('M372 -170V-320H468V-170C440 -158 400 -158 372 -170Z', '#A8703E') +
          `<ellipse cx="420" cy="-320" rx="48" ry="15" fill="#F0CC94" stroke="${INK}" stroke-width="7"/>` +
          solid('M590 0L620 -60L760 -30L744 10Z', '#A8703E') +
          solid('M640 -50L700 -110L800 -60L760 -24Z', '#B8804A'),
        0,
        0,
        k,
      ),
    reach: 780,
    // Far more than the drawing needs, whose highest point is at -335, so this figure can't be
    // worked out from the shapes as it can for the mast.
    high: k => 1.3 * k,
  },
  /** With a pot on it. */
  stove: {
    hands: [[236, -548], undefined],
    held: line('M0 -10L44 190', INK, 22) + line('M0 -10L44 190', '#C8A070', 12),
    // The knobs are joined with an empty separator because adding the array itself to a string
    // would put commas between the elements. The pot comes after the stove top, and its left
    // handle is where the one point in hands lies; the second place there stays undefined.
    before: k =>
      moved(
        box(220, -430, 470, 432, '#E4E8F0') +
          box(262, -330, 386, 270, '#3A4256', 12) +
          plain('M286 -306H626V-190H286Z', '#F2A04A') +
          [290, 370, 450, 530, 610].map(x => ball(x, -384, 15, '#5A6478')).join('') +
          box(206, -446, 498, 30, '#5A6478') +
          solid('M260 -590H520C524 -520 514 -456 490 -448H290C266 -456 256 -520 260 -590Z', '#C8402E') +
          `<ellipse cx="390" cy="-590" rx="130" ry="22" fill="#F2B04A" stroke="${INK}" stroke-width="7"/>` +
          line('M244 -552H262M518 -552H540', INK, 22) +
          line('M330 -640C310 -680 350 -710 330 -750M440 -640C420 -690 460 -720 440 -770', '#FFFFFF', 12),
        0,
        0,
        k,
      ),
    reach: 700,
  },
  glassware: {
    // The foot of the glass overlaps the table top, which starts at -400, so no gap shows. The
    // wine is painted after the bowl and keeps inside its outline.
    before: k =>
      moved(
        solid('M250 -370h30l-8 370h-18ZM640 -370h30l-4 370h-18Z', '#8A5A34') +
          box(220, -400, 480, 36, '#B47C48') +
          line('M418 -404V-450', '#D8E8F4', 11) +
          solid('M380 -408H456L440 -398H396Z', '#D8E8F4') +
          solid('M372 -536H464C466 -486 448 -452 418 -450C388 -452 370 -486 372 -536Z', '#D8E8F4') +
          plain('M378 -504H458C454 -474 440 -458 418 -456C396 -458 382 -474 378 -504Z', '#B01830'),
        0,
        0,
        k,
      ),
    reach: 700,
  },
  teacup: {
    // Legs and table top are the same strings as for the glassware, repeated here; a change to one
    // table leaves the other as it was. The saucer is painted before the cup, so the cup's bottom
    // covers its middle.
    before: k =>
      moved(
        solid('M250 -370h30l-8 370h-18ZM640 -370h30l-4 370h-18Z', '#8A5A34') +
          box(220, -400, 480, 36, '#B47C48') +
          solid('M362 -408C390 -396 470 -396 498 -408L484 -398H376Z', '#F4F0FA') +
          solid('M380 -480H480C478 -430 460 -408 430 -408C400 -408 382 -430 380 -480Z', '#F4F0FA') +
          `<ellipse cx="430" cy="-480" rx="50" ry="11" fill="#B8703A" stroke="${INK}" stroke-width="6"/>`,
        0,
        0,
        k,
      ),
    reach: 700,
  },
  doorshut: {
    hands: [undefined, [322, -760]],
    // The ring is one circle stroked twice, 24 wide in INK and 12 wide in gold, for a dark rim of
    // 6 inside and outside.
    behind: k =>
      moved(
        box(296, -1250, 520, 1256, '#5A3A22') +
          box(334, -1212, 444, 1216, '#9A6238') +
          line('M440 -1206V0M550 -1206V0M664 -1206V0', '#6A4428', 8) +
          box(334, -1030, 400, 46, '#3A4256') +
          box(334, -290, 400, 46, '#3A4256') +
          `<circle cx="382" cy="-560" r="34" fill="none" stroke="${INK}" stroke-width="24"/><circle cx="382" cy="-560" r="34" fill="none" stroke="#D9B45A" stroke-width="12"/>`,
        0,
        0,
        k,
      ),
    reach: 820,
    // Just over the frame's top at -1250, and in proportion to k as the drawing is.
    high: k => 1.26 * k,
  },
  /** Light falls out of it. */
  doorajar: {
    hands: [undefined, [350, -566]],
    // The leaf hangs from the right side of the opening at 794, where it is as tall as the
    // opening. Its free edge at 340 runs from -1290 to 76, taller at both ends, which makes it
    // seem to swing towards the viewer.
    behind: k =>
      moved(
        box(330, -1250, 500, 1256, '#5A3A22') +
          plain('M366 -1214H794V4H366Z', '#FFE0A0') +
          plain('M366 4H794L900 60H300Z', '#FFE8B8') +
          solid('M794 -1214L340 -1290V76L794 4Z', '#9A6238') +
          line('M450 -1266V56M566 -1248V40M680 -1230V22', '#6A4428', 8) +
          ball(372, -566, 21, '#D9B45A'),
        0,
        0,
        k,
      ),
    reach: 840,
    // Measured to the free edge of the leaf at -1290, which rises above the frame.
    high: k => 1.3 * k,
  },
  /** The keyhole is before the eyes of whoever kneels. */
  keyhole: {
    hands: [
      [300, -470],
      [330, -452],
    ],
    // The lock plate has to come after the boards and straps, and the hole after the plate. The
    // hole's centre at 386, -478 is also where the key in the other layer ends.
    behind: k =>
      moved(
        box(296, -1250, 520, 1256, '#5A3A22') +
          box(334, -1212, 444, 1216, '#7A5234') +
          line('M440 -1206V0M550 -1206V0M664 -1206V0', '#4A2E1C', 8) +
          box(334, -1030, 400, 46, '#3A4256') +
          box(334, -250, 400, 46, '#3A4256') +
          box(344, -540, 84, 150, '#D9B45A') +
          ball(386, -478, 15, INK, false) +
          plain('M378 -474H394L402 -426H370Z', INK),
        0,
        0,
        k,
      ),
    // The key's tip at 384, -474 meets the hole only while both layers use the same k and origin.
    before: k => moved(line('M330 -456L384 -474', INK, 13) + line('M330 -456L384 -474', '#D8DEE8', 6), 0, 0, k),
    reach: 820,
    high: k => 1.26 * k,
  },
  /** It goes on beyond the picture. */
  towrope: {
    hands: [
      [170, -520],
      [210, -512],
    ],
    // The rope runs on to x 1500, well past reach, which is 620. Its marks drop 3 for every 70
    // across to follow the slope, 52 down over 1340, or about 2.7 per mark.
    behind: k =>
      moved(
        line('M170 -522C90 -330 40 -60 -150 -6C-260 20 -330 -20 -280 -34', INK, 32) +
          line('M170 -522C90 -330 40 -60 -150 -6C-260 20 -330 -20 -280 -34', '#D8B48A', 19) +
          line('M160 -522L1500 -470', INK, 32) +
          line('M160 -522L1500 -470', '#D8B48A', 19) +
          times(9, i => line(`M${240 + i * 70} ${-526 + i * 3}l18 22`, '#8A6A44', 5)),
        0,
        0,
        k,
      ),
    reach: 620,
  },
  /** Whoever goes in head first is not there yet. */
  splash: {
    // Later rings are wider, lower and fainter: opacity falls from 0.9 through 0.65 to 0.4. A
    // fourth would get 0.15 and a fifth less than nothing. They ignore k.
    before: () =>
      times(
        3,
        i =>
          `<ellipse cx="210" cy="${10 + i * 12}" rx="${110 + i * 80}" ry="${14 + i * 12}" fill="none" stroke="#FFFFFF" stroke-opacity="${0.9 - i * 0.25}" stroke-width="9"/>`,
      ),
    reach: 400,
  },
  pail: {
    before: k =>
      moved(
        solid('M196 -150H340L322 0H214Z', '#B8C2D0') +
          `<ellipse cx="268" cy="-150" rx="72" ry="15" fill="#FFFFFF" stroke="${INK}" stroke-width="7"/>` +
          line('M250 -300L262 -160M300 -300L284 -160', '#FFFFFF', 7),
        0,
        0,
        k,
      ),
  },
  /** Out of both hands. */
  drops: {
    // Each drop is placed on its own, since the height doesn't shrink at the same rate as the
    // width and the drop itself.
    before: k =>
      times(9, i => {
        // The remainder keeps x between 150 and 239, while y falls by 52 a drop from -560 to -144.
        // With k = 0.8 the first lands at 120, -280: x is multiplied by k, but y by 0.5 for any k
        // below 1.
        const [x, y] = [150 + ((i * 37) % 90), -560 + i * 52];
        return moved(
          `<path d="M0 -16c12 18 14 28 0 34c-14 -6 -12 -16 0 -34Z" fill="#BFE6FF" stroke="#5A8AB0" stroke-width="4"/>`,
          x * k,
          y * (k < 1 ? 0.5 : 1),
          k,
        );
      }),
  },
  lookingglass: {
    // There are just two sizes, 0.78 for any k below 1 and full size otherwise.
    behind: k =>
      moved(
        pipe('M330 0L430 -260M690 0L590 -260', '#A8703E', 22) +
          `<ellipse cx="510" cy="-680" rx="236" ry="500" fill="#D9B45A" stroke="${INK}" stroke-width="8"/>` +
          `<ellipse cx="510" cy="-680" rx="200" ry="462" fill="#CFE2F0"/>`,
        0,
        0,
        k < 1 ? 0.78 : 1,
      ),
    reach: 760,
    // Goes with the two sizes above: the frame's top is at -680 - 500 = -1180, hence 1.19, and
    // 1180 * 0.78 is about 920, hence 0.92. Change the scale and this has to change too.
    high: k => (k < 1 ? 0.92 : 1.19),
  },
  /** Seen from the floor: there is room below it. */
  bedabove: {
    // All in the front layer and without k. The boards end at -360 and the cover hangs a little
    // lower; between there and the floor only the two legs are drawn, which leaves the space for a
    // figure.
    before: () =>
      solid('M-760 0V-620C-760 -660 -700 -660 -700 -620V0Z', '#8A5A34') +
      solid('M640 0V-500C640 -530 700 -530 700 -500V0Z', '#8A5A34') +
      box(-716, -420, 1380, 60, '#A8703E') +
      solid('M-700 -420V-500C-500 -540 400 -540 646 -480V-420Z', '#F4F0E8') +
      solid(
        'M-360 -410V-520C-200 -560 420 -560 650 -490V-330C560 -300 480 -350 380 -320C240 -290 100 -350 -40 -320C-160 -300 -280 -340 -360 -310Z',
        '#5A7AC8',
      ) +
      solid('M-690 -500C-690 -580 -430 -590 -410 -510C-420 -480 -680 -470 -690 -500Z', '#FFFFFF'),
    reach: 720,
    high: () => 0.68,
  },
  /** A large map on its stand. */
  mapboard: {
    hands: [undefined, [356, -740]],
    // The route is written out as a path because it needs a dash pattern, which the calls to line
    // here don't carry. Board, paper, land and route must keep this order, each lying on the one
    // before.
    behind: k =>
      moved(
        pipe('M400 0L470 -1060M880 0L810 -1060', '#9A6238', 14) +
          box(340, -1020, 600, 560, '#8A5A34') +
          box(364, -996, 552, 512, '#F0DCAC') +
          plain(
            'M390 -700C420 -840 520 -900 600 -860C700 -900 760 -840 740 -740C800 -700 780 -600 700 -590C640 -520 520 -540 480 -590C420 -600 380 -640 390 -700Z',
            '#A8C88A',
          ) +
          plain('M800 -930C850 -950 890 -910 880 -870C850 -850 800 -870 800 -930Z', '#A8C88A') +
          `<path d="M430 -760C500 -700 520 -800 600 -740C640 -700 640 -640 690 -660" fill="none" stroke="#C8342E" stroke-width="11" stroke-dasharray="24 18"/>` +
          line('M670 -690L720 -630M720 -690L670 -630', '#C8342E', 15) +
          line('M420 -540H560M420 -516H520', '#8A6A44', 7),
        0,
        0,
        k,
      ),
    reach: 960,
    high: k => 1.08 * k,
  },
  /** Broad enough to hide half of somebody. */
  trunk: {
    hands: [undefined, [-26, -640]],
    // The shaded strip shares the trunk's left edge point for point, so the two paths have to be
    // edited together. The crown comes last to hide the trunk's flat end at -1180.
    before: k =>
      moved(
        solid(
          'M-360 30C-300 -60 -312 -500 -330 -1180H-30C-50 -600 -40 -60 30 30C-60 6 -110 8 -150 34C-210 8 -290 6 -360 30Z',
          '#7A4E2E',
        ) +
          plain(
            'M-330 -1180H-250C-236 -700 -230 -300 -262 14C-300 10 -330 16 -360 30C-300 -60 -312 -500 -330 -1180Z',
            '#5A3620',
          ) +
          line(
            'M-180 -1100C-160 -800 -190 -600 -160 -330M-100 -900C-90 -700 -110 -500 -90 -200M-210 -500V-180',
            '#5A3620',
            9,
          ) +
          solid(
            'M-560 -1180C-620 -1330 -460 -1480 -330 -1430C-270 -1560 -40 -1560 20 -1440C160 -1470 250 -1320 170 -1200C80 -1090 -60 -1140 -110 -1110C-200 -1060 -280 -1090 -330 -1120C-420 -1080 -520 -1100 -560 -1180Z',
            '#5AA84A',
          ),
        0,
        0,
        k < 1 ? 0.68 : 1,
      ),
    reach: 200,
    // The crown peaks near -1530, hence 1.53; at the small size 1.53 * 0.68 gives 1.04.
    high: k => (k < 1 ? 1.04 : 1.53),
  },
  /** Of planks, on posts in the water. */
  jetty: {
    behind: k =>
      moved(
        pipe('M-520 40V-170M-210 44V-170M40 40V-170', '#6A4428', 30) +
          box(-760, -198, 876, 46, '#A8703E') +
          line('M-640 -196V-156M-500 -196V-156M-360 -196V-156M-220 -196V-156M-80 -196V-156M50 -196V-156', '#6A4428', 6),
        0,
        0,
        k,
      ),
    // Scales by hand, multiplying position, radii and stroke width by k, so the rings stay in step
    // with the planks in the other layer.
    before: k =>
      times(
        3,
        i =>
          `<ellipse cx="${200 * k}" cy="${(4 + i * 5) * k}" rx="${(60 + i * 54) * k}" ry="${(9 + i * 8) * k}" fill="none" stroke="#FFFFFF" stroke-opacity="${0.9 - i * 0.25}" stroke-width="${7 * k}"/>`,
      ),
    reach: 320,
  },
  /** Rock, with nothing beyond it. */
  brink: {
    // Only the right-hand edge moves with k; the left stays at -900, so the ground reaches equally
    // far for any figure. The darker face repeats that edge's points and must be changed along
    // with it.
    behind: k => {
      // Height of the ledge: -528 for k = 1 and -429 for k = 0.5, so it shrinks less than the
      // figure does. The lowest notch, top + 330, comes to -198 * k and so stays above the base at
      // 40 for any positive k.
      const top = -330 - 198 * k;
      return (
        solid(
          `M-900 40L-880 ${top + 30}L-420 ${top}H${96 * k}L${128 * k} ${top + 36}L${70 * k} ${top + 190}L${120 * k} ${top + 330}L${60 * k} 40Z`,
          '#8A8FA4',
        ) +
        plain(
          `M${96 * k} ${top}L${128 * k} ${top + 36}L${70 * k} ${top + 190}L${120 * k} ${top + 330}L${60 * k} 40H${-60 * k}L${-10 * k} ${top + 240}L${-70 * k} ${top + 110}L${-30 * k} ${top}Z`,
          '#6A7088',
        ) +
        line(`M-700 ${top + 60}L-560 ${top + 120}L-600 ${top + 260}M-380 ${top + 90}L-300 ${top + 220}`, '#5A6078', 9)
      );
    },
    reach: 300,
  },
  /** The blade is in it to the half. */
  swordstone: {
    // The blade ends at -190, below the stone's upper edge at about -240, so the stone in the
    // front layer hides its point. Both layers need the same k for that.
    behind: k =>
      moved(
        solid('M238 -470H272V-190H238Z', '#DCE4F0') +
          plain('M252 -466H266V-200H252Z', '#FFFFFF') +
          solid('M176 -492C210 -478 300 -478 334 -492L340 -464C300 -452 210 -452 170 -464Z', '#D9A24A') +
          solid('M244 -590H266V-486H244Z', '#5A2E2A') +
          ball(255, -606, 19, '#D9A24A'),
        0,
        0,
        k,
      ),
    before: k =>
      moved(
        solid('M110 6C120 -120 170 -230 236 -246L300 -236L400 -196C470 -140 500 -60 510 6Z', '#8A8FA4') +
          plain('M110 6C120 -120 170 -230 236 -246L214 -160L250 -70L220 6Z', '#6A7088') +
          line('M330 -180L370 -110L340 -40M420 -100L440 -40', '#5A6078', 8),
        0,
        0,
        k,
      ),
    reach: 520,
  },
  /** Sprayed on the wall behind whoever is there. */
  graffiti: {
    // The even-odd rule leaves the second subpath in two of the letters open as a hole, whichever
    // way round it is drawn. The paint patch comes first because everything else lies on it.
    behind: k =>
      moved(
        plain(
          'M-560 -300C-600 -760 -380 -1060 -60 -1020C260 -1100 640 -900 600 -520C640 -240 380 -190 60 -230C-240 -170 -540 -160 -560 -300Z',
          '#2AB8C8',
        ) +
          [
            'M-500 -420C-520 -780 -300 -860 -200 -700L-290 -640C-350 -720 -410 -660 -400 -520C-390 -420 -320 -420 -300 -500H-350V-580H-200V-380C-300 -300 -470 -320 -500 -420Z',
            'M-150 -360L-60 -860H60L150 -360H50L30 -470H-30L-50 -360ZM-14 -560H14L0 -680Z',
            'M200 -360V-860H420C560 -840 560 -640 440 -600L540 -360H420L340 -570H300V-360ZM300 -770V-660H390C440 -670 440 -760 390 -770Z',
          ]
            .map(
              d =>
                `<path d="${d}" fill="#F2C23A" fill-rule="evenodd" stroke="#8A1F6A" stroke-width="26" stroke-linejoin="round"/>`,
            )
            .join('') +
          line('M-470 -300L-460 -170M-90 -330L-84 -150M330 -330L336 -190', '#8A1F6A', 14) +
          ball(-560, -900, 46, '#E0408A', false) +
          ball(590, -820, 34, '#E0408A', false) +
          plain(
            'M520 -1060L548 -990L620 -984L566 -936L584 -864L520 -902L456 -864L474 -936L420 -984L492 -990Z',
            '#F4F0FA',
          ),
        0,
        0,
        k < 1 ? 0.8 : 1,
      ),
    reach: 420,
  },
  /** Whoever looks out is seen above the sill. */
  sill: {
    // The window's opening ends at -560, exactly where the wall of the front layer begins.
    behind: k =>
      moved(
        // The tower goes on above the picture, and below it.
        box(-440, -2400, 880, 3300, '#B8B0A8', 4) +
          times(32, i => box(-424 + (i % 4) * 216, -2380 + Math.floor(i / 4) * 380, 190, 70, '#A8A098', 8)) +
          solid('M-250 -560V-1140C-250 -1420 250 -1420 250 -1140V-560Z', '#2A2438'),
        0,
        0,
        k,
      ),
    // Covers whatever of the figure is below -560, and the ledge from -600 to -548 lies over the
    // seam. Each row of stones after the first is shifted by 20; the last stone then ends at 424,
    // still inside the wall's edge at 440.
    before: k =>
      moved(
        box(-440, -560, 880, 1460, '#B8B0A8', 4) +
          times(20, i =>
            box(-424 + (i % 4) * 216 + (i > 3 ? 20 : 0), -470 + Math.floor(i / 4) * 230, 180, 70, '#A8A098', 8),
          ) +
          box(-300, -600, 600, 52, '#E8E2D8'),
        0,
        0,
        k,
      ),
    reach: 440,
    // Fixed, and not taken from the drawing, whose wall goes up to -2400.
    high: () => 1.5,
  },
  washline: {
    // The pairs mix text and numbers, so TypeScript sees both types for c and x; Number and String
    // settle which is which. A shirt reaches 90 to either side of its x, so those at 300 and 470
    // overlap by 10 and the later one lies on top.
    behind: k =>
      moved(
        pipe('M-420 0V-1090M800 0V-1090', '#8A5A34', 16) +
          line('M-420 -1070C0 -1000 400 -1000 800 -1070', '#F4F0FA', 8) +
          [
            ['#E0503A', 300],
            ['#F4F0FA', 470],
            ['#4A8AC8', 640],
            ['#F2C23A', -300],
          ]
            .map(([c, x]) =>
              solid(
                `M${Number(x) - 60} -1030L${Number(x) + 60} -1030L${Number(x) + 90} -960L${Number(x) + 52} -950V-790H${Number(x) - 52}V-950L${Number(x) - 90} -960Z`,
                String(c),
              ),
            )
            .join(''),
        0,
        0,
        k,
      ),
    held: solid('M-70 -6L70 -14L60 150H-54Z', '#9AD8B0'),
    reach: 820,
    high: k => 1.1 * k,
  },
  ironing: {
    hands: [
      [236, -476],
      [330, -520],
    ],
    // The board covers the crossing legs' upper ends at -420, and the iron stands on it with its
    // flat side at -462. The second point in hands lies at the iron's handle.
    before: k =>
      moved(
        pipe('M260 0L560 -420M560 0L260 -420', '#9AA4B4', 14) +
          solid('M140 -460H700C740 -450 740 -424 700 -420H140Z', '#8AB8E8') +
          solid('M400 -462L620 -466L640 -440L400 -438Z', '#FFFFFF') +
          solid('M280 -462H420C416 -510 380 -524 320 -520C290 -516 280 -490 280 -462Z', '#3A4256') +
          line('M306 -524C310 -560 370 -560 384 -522', INK, 15),
        0,
        0,
        k,
      ),
    reach: 740,
  },
  /** Somebody hangs from it by both hands. */
  bough: {
    // Leaves are left out between x -190 and 330, where the figure hangs. The index, not x,
    // decides on height and colour: odd ones sit 30 higher and are darker.
    behind: k =>
      moved(
        pipe('M-420 -1150C-200 -1180 100 -1130 560 -1190', '#8A5A34', 34) +
          [-330, -190, 330, 480]
            .map((x, i) => ball(x, -1230 - (i % 2) * 30, 84, i % 2 ? '#5AA84A' : '#6ABF5A'))
            .join(''),
        0,
        0,
        k < 1 ? 0.56 : 1,
      ),
    reach: 520,
    // The higher leaves top out at -1260 - 84 = -1344, hence 1.34; times the small size of 0.56
    // that is 0.75.
    high: k => (k < 1 ? 0.75 : 1.34),
  },
  cord: {
    hands: [
      [26, -1010],
      [30, -860],
    ],
    // Runs from far above the picture to 60 below the floor, so neither end shows as a cut at the
    // figure's feet. Without k, the points in hands stay on the curve.
    behind: () =>
      line('M26 -2400C20 -1600 34 -900 24 60', INK, 30) + line('M26 -2400C20 -1600 34 -900 24 60', '#D8B48A', 17),
    reach: 260,
    high: () => 1.36,
  },
  barbell: {
    held:
      pipe('M-330 0H330', '#AEB8C8', 13) +
      [-300, 300]
        .map(x => box(x - 22, -130, 44, 260, '#2A2E3A', 12) + box(x + (x > 0 ? 26 : -66), -90, 40, 180, '#C83A2E', 12))
        .join(''),
    reach: 400,
    high: k => 1.4 * k,
  },
  mat: { behind: () => solid('M-560 -20L-500 -60H640L700 -20L640 12H-520Z', '#4A8AC8'), reach: 640 },
  nail: {
    held: moved(pipe('M0 30V-120', '#A8703E', 15) + solid('M-46 -160H50V-110H-46Z', '#5A6478'), 0, 0, 1, 24),
    // Drawn apart from the hammer, which is in held: the nail stays at its place on the wall and
    // scales about the feet, while the hammer has its own origin.
    before: k => moved(line('M330 -760H390', '#AEB8C8', 13) + line('M328 -776V-744', '#AEB8C8', 11), 0, 0, k),
    reach: 390,
  },
  hearts: {
    before: k =>
      times(3, i => {
        // The hearts rise to the right and grow: 230, -800 at 0.7, then 350, -890 at 1, then 470,
        // -980 at 1.3. Below k = 1 the height is multiplied by 0.56 rather than k, so the first
        // sits at -448.
        const [x, y, s] = [230 + i * 120, -800 - i * 90, 0.7 + i * 0.3];
        return moved(
          solid('M0 34C-70 -16 -44 -66 0 -34C44 -66 70 -16 0 34Z', '#E0406A'),
          x * k,
          y * (k < 1 ? 0.56 : 1),
          s * k,
        );
      }),
    reach: 520,
  },
  polish: {
    // The seat starts at -236 and reaches down to -206, so it covers the upper ends of the legs at
    // -222.
    behind: k => moved(pipe('M-96 0V-222M84 0V-222', '#7A4A2A', 14) + box(-116, -236, 222, 30, '#9A6238'), 0, 0, k),
    held: line('M-8 10L-60 40', INK, 15) + line('M-8 10L-60 40', '#E0406A', 8),
  },
  match: {
    held: line('M0 0L60 -40', '#E8C890', 11) + solid('M60 -110C84 -70 84 -44 62 -34C40 -44 40 -70 60 -110Z', '#F2942E'),
    reach: 300,
  },
  pan: {
    held:
      line('M0 0L90 -16', INK, 28) +
      line('M0 0L90 -16', '#3A4256', 17) +
      solid('M84 -40H320C316 4 290 20 204 20C120 20 90 4 84 -40Z', '#3A4256') +
      moved(
        solid('M-92 0C-92 -30 92 -30 92 0C92 26 -92 26 -92 0Z', '#E8B46A') +
          line('M-70 -6C-30 -20 40 -20 70 -4', '#F8DCA8', 8),
        200,
        -250,
        1,
        -16,
      ),
    reach: 460,
  },
} satisfies Record<string, Prop>;
