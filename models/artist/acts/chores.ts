/*
 * Supplies the SVG drawings that go with a person's actions, from housework to a frying pan,
 * together with numbers for placing them. `behind` and `before` are functions that build their
 * layer when called with the scale k, while `held` is a ready string with an origin of its own. In
 * the two layers y 0 is the ground and negative y goes up, so a top at -880 is 880 units high.
 * Parts are joined by plain string addition, and SVG paints later parts over earlier ones, so the
 * order of the operands decides what covers what.
 */
import {
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkedTube,
  inkLine,
  repeatDrawing,
  transformDrawing,
} from '../../../art/creatures/kinds/drawingKit';
import type { ActionProp } from './tools';

/**
 * `satisfies` checks the entries against `ActionProp` but keeps the exact keys in the type, so a
 * mistyped prop name elsewhere fails to compile. Points in `hands` match the drawing at k 1: the
 * second hand of `vacuum`, at 290 -500, is where its hose starts. `reach` is a plain number, often
 * close to the right edge of the drawing, whereas `high` is a function because it may depend on k.
 */
export const workProps = {
  vacuum: {
    hands: [
      [250, -520],
      [290, -500],
    ],
    // The hose is drawn twice on the same path, 30 wide in ink and then 18 wide in grey, which
    // leaves an outline of 6 on either side. Both paths must change together.
    before: k =>
      transformDrawing(
        inkedTube('M250 -540L300 -490L520 -40', '#9AA4B4', 13) +
          inkedShape('M440 -46H640C660 -46 664 0 650 0H430C420 0 420 -40 440 -46Z', '#D8342E') +
          inkLine('M290 -500C180 -380 40 -330 -150 -150', INK_COLOUR, 30) +
          inkLine('M290 -500C180 -380 40 -330 -150 -150', '#5A6478', 18) +
          inkedShape('M-420 -30C-430 -150 -340 -190 -240 -190C-160 -190 -130 -110 -140 -30Z', '#D8342E') +
          inkedCircle(-350, -34, 44, '#2A2E3A') +
          inkedCircle(-210, -34, 34, '#2A2E3A'),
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
    // The blades of grass get uneven heights from a remainder instead of a random number, so the
    // drawing is the same each time: for i 0, 1, 2 and 3 they start at y -20, -57, -94 and -41.
    before: k =>
      transformDrawing(
        inkedTube('M276 -530L430 -150', '#3A4256', 14) +
          inkedShape('M390 -60L410 -170H640L690 -60Z', '#E0402E') +
          inkedBox(470, -230, 110, 64, '#2A2E3A') +
          inkedCircle(420, -52, 52, '#2A2E3A') +
          inkedCircle(420, -52, 20, '#D8DEE8') +
          inkedCircle(650, -52, 52, '#2A2E3A') +
          inkedCircle(650, -52, 20, '#D8DEE8') +
          repeatDrawing(8, i => inkLine(`M${710 + i * 16} ${-20 - ((i * 37) % 90)}l14 -22`, '#5AA84A', 9)),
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
    // The blanket comes after the head, so it overlaps the cheek: the head reaches x 412 and the
    // blanket begins at 400.
    before: k =>
      transformDrawing(
        inkedShape('M250 -300H700L660 -90H290Z', '#B47C48') +
          inkLine('M270 -230H680', '#8A5A34', 8) +
          inkedCircle(350, -330, 62, '#F0C8A0') +
          inkLine('M322 -334q12 12 24 0M362 -334q12 12 24 0M346 -304q8 8 16 0', INK_COLOUR, 6) +
          inkedShape('M400 -300C430 -390 620 -380 680 -300Z', '#F4F0FA') +
          inkLine('M470 -360V-304M570 -360V-304', '#8AB8E8', 9) +
          inkedTube('M240 -50C380 20 580 20 710 -50', '#8A5A34', 18) +
          inkedTube('M320 -90V-24M630 -90V-24', '#8A5A34', 14),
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
    // The tub must follow the child and the foam, because its front hides all that hangs below the
    // rim at -290. The bubbles alternate between y -296 and -318, so their lower parts vanish
    // behind the tub and only the tops show as foam.
    before: k =>
      transformDrawing(
        inkedCircle(430, -430, 84, '#F0C8A0') +
          inkedShape('M340 -290C350 -360 510 -360 520 -290Z', '#F0C8A0') +
          inkLine('M400 -440v8M456 -440v8M412 -404q18 16 36 0', INK_COLOUR, 8) +
          repeatDrawing(7, i => inkedCircle(300 + i * 56, -296 - (i % 2) * 22, 34, '#FFFFFF')) +
          inkedShape('M230 -290H680L630 -20H280Z', '#8AB8D0') +
          inkLine('M246 -220H664', '#5A8AA8', 9),
        0,
        0,
        k,
      ),
    reach: 700,
  },
  anvil: {
    hands: [[196, -372]],
    // The single hand point lies at the left end of the anvil, 26 units above its top at -346.
    // Moving the anvil means moving that point too.
    before: k =>
      transformDrawing(
        inkedBox(232, -150, 250, 152, '#8A5A34') +
          inkLine('M250 -96H464M250 -44H464', '#5A3A22', 8) +
          inkedShape(
            'M196 -346H520C560 -344 606 -338 634 -328C590 -290 530 -274 452 -268L430 -206L470 -150H244L284 -206L262 -268H196Z',
            '#6A7488',
          ) +
          inkLine('M210 -322H560', '#A8B2C4', 10),
        0,
        0,
        k,
      ),
    reach: 640,
  },
  hearth: {
    // The bricks fill three rows of four, with the middle row 20 further left: i 5 is column 1 of
    // row 1, at x 436 + 134 - 20 = 550 and y -220. The ledge comes last to cover the lower edge of
    // the flames at -404. The point `other` lies on the handle in `held`, which passes y 10 at x
    // -120, so the two belong together.
    behind: k =>
      transformDrawing(
        inkedShape('M420 0V-640C420 -960 980 -960 980 -640V0Z', '#A8A4A0') +
          repeatDrawing(12, i =>
            inkedBox(
              436 + (i % 4) * 134 - (Math.floor(i / 4) % 2) * 20,
              -330 + Math.floor(i / 4) * 110,
              122,
              96,
              i % 3 ? '#B8B2AA' : '#9A948E',
              10,
            ),
          ) +
          inkedShape('M500 -400V-600C500 -800 900 -800 900 -600V-400Z', '#2A1410') +
          flatShape(
            'M540 -404C520 -520 600 -520 610 -620C660 -540 700 -600 710 -660C750 -580 800 -600 810 -540C870 -500 870 -440 856 -404Z',
            '#F2742E',
          ) +
          flatShape('M600 -404C600 -470 650 -480 670 -540C710 -480 770 -490 790 -404Z', '#FFD25A') +
          inkedBox(470, -416, 460, 40, '#8A847E'),
        0,
        0,
        k,
      ),
    other: [-120, 10],
    held: inkedTube('M-170 14L250 -20', '#B87A42', 15) + inkedShape('M230 -44L420 -40V8L232 0Z', '#D8A468'),
    reach: 980,
    // The arch peaks at 880 units, a little under 0.9 when 1000 units count as 1. It shrinks with
    // k because the drawing does.
    high: k => 0.9 * k,
  },
  block: {
    // The upright log is painted after the top of the block it stands on, and its own pale top
    // after its sides. The ellipses are raw SVG, so they must bring their own ink outline.
    before: k =>
      transformDrawing(
        inkedShape('M300 0C306 -60 306 -110 300 -160H540C534 -110 534 -60 542 0Z', '#8A5A34') +
          `<ellipse cx="420" cy="-160" rx="120" ry="26" fill="#D8A86A" stroke="${INK_COLOUR}" stroke-width="7"/>` +
          inkedShape('M372 -170V-320H468V-170C440 -158 400 -158 372 -170Z', '#A8703E') +
          `<ellipse cx="420" cy="-320" rx="48" ry="15" fill="#F0CC94" stroke="${INK_COLOUR}" stroke-width="7"/>` +
          inkedShape('M590 0L620 -60L760 -30L744 10Z', '#A8703E') +
          inkedShape('M640 -50L700 -110L800 -60L760 -24Z', '#B8804A'),
        0,
        0,
        k,
      ),
    reach: 780,
    // Far more than the drawing needs, whose highest point is 335 units, so this number can't be
    // worked out from the shapes here.
    high: k => 1.3 * k,
  },
  stove: {
    hands: [[236, -548], undefined],
    held: inkLine('M0 -10L44 190', INK_COLOUR, 22) + inkLine('M0 -10L44 190', '#C8A070', 12),
    // The left hand point sits beside the short pot handle that starts at x 244, while the other
    // entry is `undefined` and gives no point. The knobs come from an array, which needs
    // `join('')`: added to a string directly, it would put commas between the circles.
    before: k =>
      transformDrawing(
        inkedBox(220, -430, 470, 432, '#E4E8F0') +
          inkedBox(262, -330, 386, 270, '#3A4256', 12) +
          flatShape('M286 -306H626V-190H286Z', '#F2A04A') +
          [290, 370, 450, 530, 610].map(x => inkedCircle(x, -384, 15, '#5A6478')).join('') +
          inkedBox(206, -446, 498, 30, '#5A6478') +
          inkedShape('M260 -590H520C524 -520 514 -456 490 -448H290C266 -456 256 -520 260 -590Z', '#C8402E') +
          `<ellipse cx="390" cy="-590" rx="130" ry="22" fill="#F2B04A" stroke="${INK_COLOUR}" stroke-width="7"/>` +
          inkLine('M244 -552H262M518 -552H540', INK_COLOUR, 22) +
          inkLine('M330 -640C310 -680 350 -710 330 -750M440 -640C420 -690 460 -720 440 -770', '#FFFFFF', 12),
        0,
        0,
        k,
      ),
    reach: 700,
  },
  glassware: {
    // The foot of the glass goes over the table top, and the wine goes over the bowl with its
    // surface 32 units below the rim. The table has the same shapes as the one of `teacup`, but
    // each entry has its own copy, so a change to one doesn't reach the other.
    before: k =>
      transformDrawing(
        inkedShape('M250 -370h30l-8 370h-18ZM640 -370h30l-4 370h-18Z', '#8A5A34') +
          inkedBox(220, -400, 480, 36, '#B47C48') +
          inkLine('M418 -404V-450', '#D8E8F4', 11) +
          inkedShape('M380 -408H456L440 -398H396Z', '#D8E8F4') +
          inkedShape('M372 -536H464C466 -486 448 -452 418 -450C388 -452 370 -486 372 -536Z', '#D8E8F4') +
          flatShape('M378 -504H458C454 -474 440 -458 418 -456C396 -458 382 -474 378 -504Z', '#B01830'),
        0,
        0,
        k,
      ),
    reach: 700,
  },
  teacup: {
    // The ellipse of tea closes the cup: centred at x 430 with a radius of 50, it spans exactly
    // the rim from 380 to 480. Change the width of the cup and this radius must follow.
    before: k =>
      transformDrawing(
        inkedShape('M250 -370h30l-8 370h-18ZM640 -370h30l-4 370h-18Z', '#8A5A34') +
          inkedBox(220, -400, 480, 36, '#B47C48') +
          inkedShape('M362 -408C390 -396 470 -396 498 -408L484 -398H376Z', '#F4F0FA') +
          inkedShape('M380 -480H480C478 -430 460 -408 430 -408C400 -408 382 -430 380 -480Z', '#F4F0FA') +
          `<ellipse cx="430" cy="-480" rx="50" ry="11" fill="#B8703A" stroke="${INK_COLOUR}" stroke-width="6"/>`,
        0,
        0,
        k,
      ),
    reach: 700,
  },
  towrope: {
    hands: [
      [170, -520],
      [210, -512],
    ],
    // One end of the rope hangs from the hands to the ground, the other runs nearly level to x
    // 1500, far beyond `reach`. The strokes that suggest the twist drop 3 units for every 70 to
    // the right, which follows the slope of the rope, 52 in 1340.
    behind: k =>
      transformDrawing(
        inkLine('M170 -522C90 -330 40 -60 -150 -6C-260 20 -330 -20 -280 -34', INK_COLOUR, 32) +
          inkLine('M170 -522C90 -330 40 -60 -150 -6C-260 20 -330 -20 -280 -34', '#D8B48A', 19) +
          inkLine('M160 -522L1500 -470', INK_COLOUR, 32) +
          inkLine('M160 -522L1500 -470', '#D8B48A', 19) +
          repeatDrawing(9, i => inkLine(`M${240 + i * 70} ${-526 + i * 3}l18 22`, '#8A6A44', 5)),
        0,
        0,
        k,
      ),
    reach: 620,
  },
  splash: {
    // Takes no k, so the rings have one size for everybody. They grow and fade outwards: the radii
    // are 110, 190 and 270, the opacities 0.9, 0.65 and 0.4.
    before: () =>
      repeatDrawing(
        3,
        i =>
          `<ellipse cx="210" cy="${10 + i * 12}" rx="${110 + i * 80}" ry="${14 + i * 12}" fill="none" stroke="#FFFFFF" stroke-opacity="${0.9 - i * 0.25}" stroke-width="9"/>`,
      ),
    reach: 400,
  },
  pail: {
    // The two jets stop at -160, just above the milk at -150. The entry has neither `hands` nor
    // `reach`, so code that reads these props must allow for both being absent.
    before: k =>
      transformDrawing(
        inkedShape('M196 -150H340L322 0H214Z', '#B8C2D0') +
          `<ellipse cx="268" cy="-150" rx="72" ry="15" fill="#FFFFFF" stroke="${INK_COLOUR}" stroke-width="7"/>` +
          inkLine('M250 -300L262 -160M300 -300L284 -160', '#FFFFFF', 7),
        0,
        0,
        k,
      ),
  },
  drops: {
    // Places nine drops one by one instead of scaling the group, because their height follows
    // another rule than their size.
    before: k =>
      repeatDrawing(9, i => {
        // The remainder scatters the drops between x 150 and 229 without randomness, while y goes
        // down in steps of 52 from -560 to -144.
        const [x, y] = [150 + ((i * 37) % 90), -560 + i * 52];
        // Below full size the height is halved whatever k is, so the drops start at -280 for k 0.7
        // as well as for k 0.5. Only x and the size follow k.
        return transformDrawing(
          `<path d="M0 -16c12 18 14 28 0 34c-14 -6 -12 -16 0 -34Z" fill="#BFE6FF" stroke="#5A8AB0" stroke-width="4"/>`,
          x * k,
          y * (k < 1 ? 0.5 : 1),
          k,
        );
      }),
  },
  swordstone: {
    // The blade ends at -190, lower than the top of the stone at about -240, so the stone in
    // `before` covers its tip and the sword seems to be stuck in it. Shortening the blade by more
    // than 50 units would open a gap.
    behind: k =>
      transformDrawing(
        inkedShape('M238 -470H272V-190H238Z', '#DCE4F0') +
          flatShape('M252 -466H266V-200H252Z', '#FFFFFF') +
          inkedShape('M176 -492C210 -478 300 -478 334 -492L340 -464C300 -452 210 -452 170 -464Z', '#D9A24A') +
          inkedShape('M244 -590H266V-486H244Z', '#5A2E2A') +
          inkedCircle(255, -606, 19, '#D9A24A'),
        0,
        0,
        k,
      ),
    // The darker face repeats the left outline of the stone point by point, so both paths need the
    // same change.
    before: k =>
      transformDrawing(
        inkedShape('M110 6C120 -120 170 -230 236 -246L300 -236L400 -196C470 -140 500 -60 510 6Z', '#8A8FA4') +
          flatShape('M110 6C120 -120 170 -230 236 -246L214 -160L250 -70L220 6Z', '#6A7088') +
          inkLine('M330 -180L370 -110L340 -40M420 -100L440 -40', '#5A6078', 8),
        0,
        0,
        k,
      ),
    reach: 520,
  },
  ironing: {
    hands: [
      [236, -476],
      [330, -520],
    ],
    // The board covers the upper ends of the crossed legs, then come the cloth, the iron and its
    // handle. The second hand point, 330 -520, lies on the top edge of the iron, and the first is
    // 16 units above the board.
    before: k =>
      transformDrawing(
        inkedTube('M260 0L560 -420M560 0L260 -420', '#9AA4B4', 14) +
          inkedShape('M140 -460H700C740 -450 740 -424 700 -420H140Z', '#8AB8E8') +
          inkedShape('M400 -462L620 -466L640 -440L400 -438Z', '#FFFFFF') +
          inkedShape('M280 -462H420C416 -510 380 -524 320 -520C290 -516 280 -490 280 -462Z', '#3A4256') +
          inkLine('M306 -524C310 -560 370 -560 384 -522', INK_COLOUR, 15),
        0,
        0,
        k,
      ),
    reach: 740,
  },
  barbell: {
    held:
      inkedTube('M-330 0H330', '#AEB8C8', 13) +
      [-300, 300]
        .map(
          x =>
            inkedBox(x - 22, -130, 44, 260, '#2A2E3A', 12) +
            inkedBox(x + (x > 0 ? 26 : -66), -90, 40, 180, '#C83A2E', 12),
        )
        .join(''),
    reach: 400,
    // The discs in `held` rise only 130 units above the origin of that string, so 1.4 says nothing
    // about the drawing itself. The discs mirror each other although boxes start at their left
    // edge: the outer ones span 326 to 366 and -366 to -326.
    high: k => 1.4 * k,
  },
  nail: {
    held: transformDrawing(
      inkedTube('M0 30V-120', '#A8703E', 15) + inkedShape('M-46 -160H50V-110H-46Z', '#5A6478'),
      0,
      0,
      1,
      24,
    ),
    // The nail lies level at a height of 760, its point at x 390, which is also the `reach`. It
    // scales with k, but the hammer in `held` is a fixed string.
    before: k =>
      transformDrawing(inkLine('M330 -760H390', '#AEB8C8', 13) + inkLine('M328 -776V-744', '#AEB8C8', 11), 0, 0, k),
    reach: 390,
  },
  hearts: {
    // Each heart is placed separately, since its height shrinks by another factor than its size.
    before: k =>
      repeatDrawing(3, i => {
        // The hearts rise to the right and grow: 230 -800 at 0.7, 350 -890 at 1, and 470 -980 at
        // 1.3.
        const [x, y, s] = [230 + i * 120, -800 - i * 90, 0.7 + i * 0.3];
        // For any k below 1 the heights are multiplied by 0.56, so the first heart is at -448,
        // while x and the size use k itself.
        return transformDrawing(
          inkedShape('M0 34C-70 -16 -44 -66 0 -34C44 -66 70 -16 0 34Z', '#E0406A'),
          x * k,
          y * (k < 1 ? 0.56 : 1),
          s * k,
        );
      }),
    reach: 520,
  },
  polish: {
    // The seat is painted after the legs, whose tops at -222 would otherwise show on it. It
    // reaches to both sides of x 0, unlike most props here, which stand to the right.
    behind: k =>
      transformDrawing(
        inkedTube('M-96 0V-222M84 0V-222', '#7A4A2A', 14) + inkedBox(-116, -236, 222, 30, '#9A6238'),
        0,
        0,
        k,
      ),
    held: inkLine('M-8 10L-60 40', INK_COLOUR, 15) + inkLine('M-8 10L-60 40', '#E0406A', 8),
  },
  match: {
    held:
      inkLine('M0 -8L36 -36', '#E8C890', 7) +
      inkedShape('M36 -84C52 -56 52 -40 38 -32C22 -40 22 -56 36 -84Z', '#F2942E'),
    reach: 300,
  },
  pan: {
    held:
      inkLine('M0 0L90 -16', INK_COLOUR, 28) +
      inkLine('M0 0L90 -16', '#3A4256', 17) +
      inkedShape('M84 -40H320C316 4 290 20 204 20C120 20 90 4 84 -40Z', '#3A4256') +
      transformDrawing(
        inkedShape('M-92 0C-92 -30 92 -30 92 0C92 26 -92 26 -92 0Z', '#E8B46A') +
          inkLine('M-70 -6C-30 -20 40 -20 70 -4', '#F8DCA8', 8),
        200,
        -250,
        1,
        -16,
      ),
    reach: 460,
  },
} satisfies Record<string, ActionProp>;
