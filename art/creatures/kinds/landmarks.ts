/*
 * Draws large landmarks as strings of vector shapes, one function per landmark, each taking an
 * optional main colour from which its lighter and darker tones are mixed. Every function joins its
 * pieces from back to front, so the order of the terms decides what hides what. Coordinates are
 * centred on x = 0 with y growing downwards, and most buildings stand near y = 150. Two shared
 * helpers supply pointed openings and domes; nothing is kept between calls.
 */
import {
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedEllipse,
  inkedShape,
  inkLine,
  lightenColour,
  markNamedPart,
  repeatDrawing,
} from './drawingKit';

/**
 * x is the middle and y the foot. The sides rise straight for 0.6 of the height, then two curves
 * meet in a point. With (0, 150, 84, 118) the sides stop at y = 79.2 and the tip is at 32.
 */
const arched = (x: number, y: number, wide: number, high: number, tone = '#FFE49A') =>
  inkedShape(
    `M${x - wide / 2} ${y}v${-high * 0.6}Q${x - wide / 2} ${y - high * 0.86} ${x} ${y - high}Q${x + wide / 2} ${y - high * 0.86} ${x + wide / 2} ${y - high * 0.6}v${high * 0.6}Z`,
    tone,
  );
/**
 * r is half the width of the base at y, though the sides swell beyond it. The spike comes first so
 * that the tip at 1.7r covers its lower end at 1.6r. Its stroke never drops below 5: r = 18 would
 * give only 1.26, while r = 92 gives 6.44.
 */
const dome = (x: number, y: number, r: number, tone: string) =>
  inkLine(`M${x} ${y - r * 1.6}v${-r * 0.5}`, '#E8BC4A', Math.max(5, r * 0.07)) +
  inkedShape(
    `M${x - r} ${y}C${x - r * 1.3} ${y - r * 0.6} ${x - r * 0.8} ${y - r * 1.1} ${x - r * 0.24} ${y - r * 1.36}L${x} ${y - r * 1.7}L${x + r * 0.24} ${y - r * 1.36}C${x + r * 0.8} ${y - r * 1.1} ${x + r * 1.3} ${y - r * 0.6} ${x + r} ${y}Z`,
    tone,
  );

export const landmarks = {
  cathedral: (c = '#B8AEA8') => {
    // The roof starts at -114, six units below the top of the wall, so no gap shows between them.
    // The corner pinnacles follow the roof because they stand in front of its eaves.
    const spire = (x: number) =>
      inkedShape(`M${x - 46} 150V-120H${x + 46}V150Z`, c) +
      inkedShape(`M${x - 54} -114L${x} -300L${x + 54} -114Z`, darkenColour(c, 0.4)) +
      inkLine(`M${x} -300v-30M${x - 11} -318h22`, '#E8BC4A', 6) +
      [-1, 1].map(side => inkedShape(`M${x + side * 46 - 8} -112v-40l8 -20l8 20v40Z`, lightenColour(c))).join('') +
      arched(x, -34, 32, 74) +
      arched(x, 60, 32, 72);
    // The gabled middle goes down before the spires that overlap its ends. Eight spokes, 0.785
    // radians (an eighth of a turn) apart, stop at 42 inside the window's radius of 44, and the
    // red hub hides where they meet. Two arches on one foot make the door: widths 84 and 56 leave
    // a 14 unit frame on either side.
    return (
      inkedShape('M-150 150V-60L0 -150L150 -60V150Z', lightenColour(c, 0.14)) +
      inkedShape('M-160 -56L0 -156L160 -56L150 -40L0 -132L-150 -40Z', darkenColour(c, 0.4)) +
      spire(-120) +
      spire(120) +
      inkedCircle(0, -30, 44, '#5A8AC8') +
      repeatDrawing(8, i =>
        inkLine(`M0 -30L${Math.cos(i * 0.785) * 42} ${-30 + Math.sin(i * 0.785) * 42}`, '#F2C25A', 5),
      ) +
      inkedCircle(0, -30, 13, '#E8604A') +
      arched(0, 150, 84, 118, darkenColour(c, 0.5)) +
      arched(0, 150, 56, 92, '#6A4028') +
      inkedShape('M-190 150H190V166H-190Z', lightenColour(c))
    );
  },
  // Ticks and hands come after the dial and share its centre, (0, -158), so all of them must move
  // together. Ticks sit 0.5236 radians apart, a twelfth of a turn, from radius 36 to 42; i = 3
  // lands at the bottom because y grows downwards. The long hand points straight up and the short
  // one to about four o'clock. Only the dial carries the name 'glass'.
  clocktower: (c = '#C0A078') =>
    inkedShape('M-58 150V-120H58V150Z', c) +
    inkedShape('M-72 -100V-214H72V-100Z', lightenColour(c, 0.15)) +
    inkedShape('M-84 -208H84V-226H-84ZM-84 -90H84V-106H-84Z', darkenColour(c, 0.25)) +
    inkedShape('M-76 -222L0 -352L76 -222Z', '#4A5A72') +
    inkLine('M0 -352V-386', '#E8BC4A', 8) +
    markNamedPart('glass', inkedCircle(0, -158, 46, '#FFF4D0')) +
    repeatDrawing(12, i =>
      inkLine(
        `M${Math.cos(i * 0.5236) * 36} ${-158 + Math.sin(i * 0.5236) * 36}L${Math.cos(i * 0.5236) * 42} ${-158 + Math.sin(i * 0.5236) * 42}`,
        INK_COLOUR,
        5,
      ),
    ) +
    inkLine('M0 -158V-190M0 -158L22 -146', INK_COLOUR, 8) +
    [-40, 30, 100].map(y => arched(-24, y, 22, 52) + arched(24, y, 22, 52)).join('') +
    inkedShape('M-70 150H70V166H-70Z', lightenColour(c)),
  stonehenge: (c = '#9A98A0') => {
    // x and y mark the foot and s scales the outline around it, so a stone grows upwards, to 130 *
    // s, without leaving the ground.
    const stone = (x: number, y: number, s: number, tone: string) =>
      inkedShape(
        `M${x - 24 * s} ${y}L${x - 21 * s} ${y - 118 * s}L${x - 12 * s} ${y - 130 * s}H${x + 15 * s}L${x + 22 * s} ${y - 116 * s}L${x + 26 * s} ${y}Z`,
        tone,
      );
    // y is the ground line of the two stones carrying the slab, not the slab's own height, and s
    // has to match theirs. For y = 146 and s = 1.3 the underside lies near -18, just low enough to
    // cover the tops of stones standing at 140 and 150.
    const across = (x: number, to: number, y: number, s: number, tone: string) =>
      inkedShape(
        `M${x - 28 * s} ${y - 126 * s}L${x - 22 * s} ${y - 156 * s}H${to + 24 * s}L${to + 30 * s} ${y - 128 * s}Z`,
        tone,
      );
    const far = darkenColour(c, 0.18);
    // Distance comes from three things together: the far ring is darker, smaller at 0.72 and
    // stands higher up at y = 40, and it is drawn before the near stones that may cover it.
    return (
      [-150, -88, -20, 48, 116, 170].map(x => stone(x, 40, 0.72, far)).join('') +
      across(-150, -88, 40, 0.72, far) +
      across(48, 116, 40, 0.72, far) +
      stone(-236, 84, 1, c) +
      stone(236, 88, 1, c) +
      stone(-176, 140, 1.3, lightenColour(c, 0.14)) +
      stone(-76, 150, 1.3, lightenColour(c, 0.14)) +
      across(-176, -76, 146, 1.3, lightenColour(c, 0.2)) +
      stone(104, 152, 1.36, lightenColour(c, 0.14)) +
      inkedShape('M-10 152L-2 128L60 122L74 150Z', c) +
      stone(196, 146, 1.2, lightenColour(c, 0.1))
    );
  },
  spiralstairs: (c = '#A8703E') => {
    const steps = repeatDrawing(17, i => {
      // Each step turns 0.52 radians and climbs 24, so the 17 steps make about one and a third
      // turns. A tread spans 0.5 radians, which leaves a sliver between neighbours.
      const turn = i * 0.52 + 0.6;
      const [a, b] = [Math.cos(turn), Math.cos(turn + 0.5)];
      const y = 136 - i * 24;
      // The sine at the middle of the tread tells near from far: positive means lower on the page,
      // hence nearer the viewer. The same sine times 26, against a radius of 130, flattens the
      // circle into an ellipse.
      const isFront = Math.sin(turn + 0.25) > 0;
      const dip = (x: number) => Math.sin(x) * 26;
      const tread = inkedShape(
        `M0 ${y}L${a * 130} ${y + dip(turn)}L${b * 130} ${y + dip(turn + 0.5)}ZM${a * 130} ${y + dip(turn)}v15L${b * 130} ${y + dip(turn + 0.5) + 15}v-15Z`,
        isFront ? c : darkenColour(c, 0.3),
      );
      const post = inkLine(`M${a * 128} ${y + dip(turn)}v-74`, isFront ? '#3A3444' : '#5A5464', 7);
      // Drawing the post first lets the tread hide its foot. Only odd steps on the near side put
      // the post on top of the tread.
      return isFront && i % 2 ? `${tread}${post}` : `${post}${tread}`;
    });
    // Three points per step keep the rail smooth. It starts at 62, which is the first step's 136
    // less the post height of 74, and uses the posts' radius of 128, so it passes through every
    // post top. The last point, k = 51, lies one step beyond the final post.
    const rail = Array.from({ length: 52 }, (_, k) => {
      const turn = (k / 3) * 0.52 + 0.6;
      return `${k ? 'L' : 'M'}${Math.cos(turn) * 128} ${62 - (k / 3) * 24 + Math.sin(turn) * 26}`;
    }).join('');
    return (
      inkedShape('M-13 150V-320H13V150Z', darkenColour(c, 0.4)) +
      steps +
      inkLine(rail, '#3A3444', 10) +
      inkedEllipse(0, 152, 60, 13, darkenColour(c, 0.3))
    );
  },
  carousel: (c = '#D8344E') => {
    // The pole has a fixed span from under the canopy to the platform, so y only slides the horse
    // along it. The saddle takes the main colour, whatever the horse's tone.
    const horse = (x: number, y: number, tone: string) =>
      inkLine(`M${x} -66V118`, '#F2C25A', 9) +
      inkedShape(
        `M${x - 42} ${y}C${x - 44} ${y - 26} ${x - 10} ${y - 24} ${x + 12} ${y - 24}L${x + 28} ${y - 58}L${x + 38} ${y - 64}L${x + 60} ${y - 42}L${x + 54} ${y - 32}L${x + 42} ${y - 36}C${x + 44} ${y - 10} ${x + 38} ${y + 4} ${x + 30} ${y + 8}L${x + 46} ${y + 34}L${x + 36} ${y + 38}L${x + 18} ${y + 12}H${x - 20}L${x - 38} ${y + 38}L${x - 48} ${y + 34}Z`,
        tone,
      ) +
      flatShape(`M${x - 14} ${y - 24}h26v18h-26Z`, c) +
      inkedCircle(x + 42, y - 48, 4, INK_COLOUR, false);
    // Eight panels of 52.5 fill the canopy from -210 to 210, and nine bulbs are needed to mark
    // both ends as well as the joins. The scallops swap the parity of the main colour, so it never
    // sits directly under itself. Horses come before the canopy and platform, which cover the pole
    // ends.
    return (
      inkedShape('M-36 130V-70H36V130Z', '#F8E8C8') +
      repeatDrawing(3, i => flatShape(`M${-26 + i * 20} -60h12v180h-12Z`, i % 2 ? '#F2C25A' : c)) +
      horse(-126, 44, '#F8F4EC') +
      horse(118, 30, '#C89A62') +
      horse(-6, 70, '#FBF0E4') +
      repeatDrawing(8, i => inkedShape(`M0 -214L${-210 + i * 52.5} -84h52.5Z`, i % 2 ? '#FFF6E4' : c)) +
      repeatDrawing(8, i => inkedShape(`M${-210 + i * 52.5} -86h52.5v22q-26 26 -52.5 0Z`, i % 2 ? c : '#F2C25A')) +
      repeatDrawing(9, i => inkedCircle(-210 + i * 52.5, -86, 8, '#FFE49A')) +
      inkLine('M0 -214V-256', INK_COLOUR, 8) +
      inkedShape('M0 -256L44 -242L0 -230Z', '#F2C25A') +
      inkedShape('M-220 118H220V150H-220Z', '#8A4A6A') +
      repeatDrawing(11, i => inkedCircle(-200 + i * 40, 134, 6, '#FFE49A', false))
    );
  },
  // The hull follows the cabin and containers so that its deck edge at y = 0 finishes their lower
  // ends. Windows fill two rows of three through i % 3 and the whole part of i / 3.
  cargoship: (c = '#A8343A') =>
    inkedBox(-262, -150, 84, 150, '#F0F2F6') +
    inkedShape('M-236 -150V-196H-204V-150Z', '#3A4A6A') +
    repeatDrawing(6, i => inkedBox(-254 + (i % 3) * 24, -136 + Math.floor(i / 3) * 34, 16, 18, '#5A8AB0', 2)) +
    repeatDrawing(24, i => {
      // Rows count upwards from the deck. Boxes of 46 by 34 on a pitch of 48 by 36 leave a two
      // unit gap.
      const [column, row] = [i % 8, Math.floor(i / 8)];
      // Just one place stays empty: column 7 of the top row, where 49 + 6 = 55 divides by 11.
      // Column 0 of the bottom row passes the first test too, and the row check keeps it, so no
      // box hangs over a hole. The colour index moves by 3 sideways and 2 upwards, modulo 5, so
      // boxes side by side or stacked always differ; column 1, row 2 gives 7 % 5 = 2.
      return (column * 7 + row * 3) % 11 === 0 && row === 2
        ? ''
        : inkedBox(
            -160 + column * 48,
            -36 - row * 36,
            46,
            34,
            ['#C8503A', '#3A7AA8', '#E8B84A', '#4A9A6A', '#8A8A98'][(column * 3 + row * 2) % 5]!,
            2,
          );
    }) +
    inkedShape('M-290 0H250L300 -34C296 40 270 90 236 112H-260C-280 80 -290 40 -290 0Z', c) +
    flatShape('M-282 66C-278 84 -270 100 -260 108H234C250 98 262 82 272 66Z', darkenColour(c, 0.4)) +
    inkLine('M-280 24H266', '#FFFFFF', 8),
  mosque: (c = '#F0E4CC') => {
    // The small dome rests on the upper balcony, whose top edge is also at -176; move one and the
    // other has to follow.
    const minaret = (x: number) =>
      inkedShape(`M${x - 15} 150V-170H${x + 15}V150Z`, c) +
      inkedShape(`M${x - 25} -90H${x + 25}V-74H${x - 25}ZM${x - 25} -176H${x + 25}V-160H${x - 25}Z`, lightenColour(c)) +
      dome(x, -176, 18, '#3E9AA8');
    // The hall comes after the side domes and before the raised block, and the great dome starts
    // at -58, two units below that block's top, to close the seam.
    return (
      minaret(-220) +
      minaret(220) +
      dome(-112, -6, 44, '#5AB0B8') +
      dome(112, -6, 44, '#5AB0B8') +
      inkedShape('M-180 150V-6H180V150Z', c) +
      inkedShape('M-88 0V-60H88V0Z', lightenColour(c, 0.3)) +
      dome(0, -58, 92, '#3E9AA8') +
      [-140, -96, 96, 140].map(x => arched(x, 110, 28, 78, '#6A8A94')).join('') +
      inkedShape('M-62 150V10H62V150Z', '#3E9AA8') +
      arched(0, 150, 88, 122, '#F6E8C8') +
      arched(0, 150, 64, 98, '#5A3A2A') +
      inkedShape('M-244 150H244V164H-244Z', lightenColour(c))
    );
  },
  factory: (c = '#A8604A') => {
    // top is the y of the rim, so a more negative value makes a taller chimney. The foot always
    // ends at y = 30, below the hall's roof line at 0, and therefore has to be drawn before the
    // hall.
    const chimney = (x: number, top: number) =>
      inkedShape(`M${x - 21} 30L${x - 14} ${top}H${x + 14}L${x + 21} 30Z`, darkenColour(c, 0.1)) +
      inkedShape(`M${x - 19} ${top - 12}H${x + 19}V${top + 8}H${x - 19}Z`, darkenColour(c, 0.35)) +
      flatShape(`M${x - 17} ${top + 36}h34l1 17h-36Z`, '#F0E0D0');
    // Four roof teeth on a pitch of 72 run from -60 to 228, and their feet sink 4 units into the
    // wall. Each window's bars cross at its centre: the first box starts at (-212, 24) and
    // measures 44 by 48, giving (-190, 48).
    return (
      chimney(-180, -230) +
      chimney(-110, -180) +
      inkedShape('M-230 150V0H230V150Z', c) +
      repeatDrawing(
        4,
        i =>
          inkedShape(`M${-60 + i * 72} 4V-66L${12 + i * 72} 4Z`, '#5A6A78') +
          flatShape(`M${-53 + i * 72} -4V-44L${-14 + i * 72} -4Z`, '#BFE0EC'),
      ) +
      inkedShape('M-230 0V-50H-66V0Z', darkenColour(c, 0.12)) +
      repeatDrawing(
        6,
        i =>
          inkedBox(-212 + i * 72, 24, 44, 48, '#FFE49A', 3) +
          inkLine(`M${-190 + i * 72} 24v48M${-212 + i * 72} 48h44`, INK_COLOUR, 5),
      ) +
      inkedShape('M-46 150V92H46V150Z', '#4A5A66') +
      inkLine('M0 92V150M-46 110H46M-46 130H46', darkenColour('#4A5A66', 0.4), 5) +
      repeatDrawing(5, i => inkLine(`M${-210 + i * 96} ${94 + (i % 2) * 26}h30`, darkenColour(c, 0.3), 6))
    );
  },
  // The side room overlaps the tower wall so the join stays closed, and the hat's brim hides the
  // top of the collar. Both stars use relative steps after their starting point, so changing that
  // point moves a star whole. The door's arc radius of 26 must stay half its width of 52 to remain
  // a true half circle.
  wizardtower: (c = '#9A94A8') =>
    inkedShape('M-62 150C-44 60 -50 -20 -34 -110H42C50 -20 50 60 70 150Z', c) +
    inkedShape('M40 30L104 20V-40H44Z', lightenColour(c, 0.12)) +
    inkedShape('M30 -34L76 -96L118 -36Z', '#5A4A9A') +
    inkLine('M46 34L100 24L50 70', darkenColour(c, 0.4), 9) +
    inkedShape('M-70 -104H74L62 -170H-58Z', lightenColour(c, 0.1)) +
    inkedShape(
      'M-96 -164C-50 -190 -40 -250 -6 -340C-2 -320 14 -318 30 -326C20 -270 50 -190 100 -164C50 -150 -50 -150 -96 -164Z',
      '#5A4A9A',
    ) +
    flatShape(
      'M-30 -196l7 15l16 2l-12 11l3 16l-14 -8l-14 8l3 -16l-12 -11l16 -2ZM30 -226l5 10l11 1l-8 8l2 11l-10 -6l-10 6l2 -11l-8 -8l11 -1Z',
      '#F2D24A',
    ) +
    arched(2, -112, 34, 50) +
    arched(76, 12, 24, 38) +
    arched(-6, -16, 28, 46) +
    arched(10, 66, 26, 44) +
    inkedShape('M-34 150V108A26 26 0 0 1 18 108V150Z', '#5A3424') +
    inkLine('M-46 90h30M26 40h22M-42 -60h26M14 -76h22M30 110h24M-30 30h-14', darkenColour(c, 0.3), 6) +
    inkedShape('M-96 150C-90 136 90 136 100 150V162H-96Z', '#7A7480'),
  // Ropes and pole go first so that the canvas covers their inner ends. The lighter and darker
  // panels are laid over one full outline, then the dark opening over them. The red cross reaches
  // 20 units each way from (60, 30), the centre of its disc, so the two belong together.
  armytent: (c = '#7E8456') =>
    inkLine('M-150 -96L-236 146M150 -96L236 146', '#D8CCA0', 6) +
    inkLine('M0 -140V-176', INK_COLOUR, 9) +
    inkedShape('M-160 -96H120L214 146H-214Z', c) +
    inkedShape('M-160 -96L-30 -96L-104 146H-214Z', darkenColour(c, 0.16)) +
    inkedShape('M-160 -96L-100 146H-214Z', lightenColour(c, 0.12)) +
    inkedShape('M-160 -90L-180 146H-140Z', '#2E2A26') +
    inkLine('M-20 -90L10 140M60 -90L120 140', darkenColour(c, 0.28), 5) +
    inkedCircle(60, 30, 30, '#F4EFE0') +
    flatShape('M52 10h16v12h12v16h-12v12h-16v-12h-12v-16h12Z', '#D8342E') +
    inkLine('M-226 150h20M206 150h20', '#6A4428', 13),
  isle: (c = '#5AA650') => {
    // lean is the sideways shift of the crown before scaling. The trunk is stroked twice along one
    // path, 19 then 11 wide, and the difference leaves a 4 unit ink edge on each side at s = 1.
    const palm = (x: number, y: number, s: number, lean: number) =>
      inkLine(`M${x} ${y}q${lean * 0.2 * s} ${-60 * s} ${lean * s} ${-118 * s}`, INK_COLOUR, 19 * s) +
      inkLine(`M${x} ${y}q${lean * 0.2 * s} ${-60 * s} ${lean * s} ${-118 * s}`, '#9A6A40', 11 * s) +
      repeatDrawing(6, i => {
        // Six fronds fan from -2.9 to -0.1 radians, from left over the top to right.
        const turn = -2.9 + i * 0.56;
        // This has to equal the end of the trunk path, or the fronds come loose from it.
        const [px, py] = [x + lean * s, y - 118 * s];
        const [a, b] = [Math.cos(turn) * 84 * s, Math.sin(turn) * 50 * s];
        // The added 26 * s makes tips droop. At s = 1 the first frond ends about 21 below the
        // crown, and even the steep fourth one ends about 7 below it after arching up.
        return inkedShape(
          `M${px} ${py}Q${px + a * 0.6} ${py + b * 1.6} ${px + a} ${py + b * 0.4 + 26 * s}Q${px + a * 0.5} ${py + b * 0.7 + 6 * s} ${px} ${py + 10 * s}Z`,
          i % 2 ? '#3E8A40' : '#57A650',
        );
      });
    // Water, sand, hill and waterfall build up in that order, and the palms come last so that
    // their trunks stand in front of the land.
    return (
      inkedEllipse(0, 128, 330, 34, '#8AE0E0', false) +
      inkedShape('M-290 128C-250 84 -150 76 0 76C150 76 250 84 290 128C200 152 -200 152 -290 128Z', '#F2DCA0') +
      inkedShape(
        'M-200 96C-190 10 -120 -20 -80 0C-60 -90 40 -120 80 -40C140 -50 190 20 206 96C100 110 -100 110 -200 96Z',
        c,
      ) +
      flatShape('M-60 4C-50 -70 30 -100 66 -44C20 -60 -30 -50 -60 4Z', lightenColour(c, 0.3)) +
      flatShape('M20 94C40 40 50 -10 46 -56C70 -20 80 40 84 96Z', darkenColour(c, 0.2)) +
      inkedShape('M-6 -20C4 20 0 60 -12 96H14C20 60 20 20 10 -20Z', '#BFF0FF') +
      palm(-160, 104, 0.9, -34) +
      palm(-112, 112, 1.1, 26) +
      palm(170, 106, 1, 34) +
      palm(216, 112, 0.7, -20)
    );
  },
};
