/*
 * Draws four moving pictures as strings of SVG markup, each by a function that takes the time and
 * the stage. The function first tests the told words to settle colours, dress and ground, then
 * turns the time into a few progress values, and lastly joins the shapes from back to front, since
 * what comes later in SVG covers what came before. When the stage is a loop, each one holds or
 * bends its time, or leaves a movement out, so that the end can meet the start. FANS lends its
 * faces to the crowd at the rink and to the soldiers behind the shields. The table at the end ties
 * each function to the patterns and words that belong to it.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { arm, facing, type One, pairIn } from './pair';
import { heart } from './things';
import { type Pose, standing } from './whole';
import { ANYBODY, WORN } from './words';

/** Ice, a stage, and two fields on which many men run. */

const FANS: readonly One[] = ['#D89E78', '#8A5A40', '#F0C8A8', '#C88A62', '#E8B490'].map((skin, i) => ({
  skin,
  hair: ['#3A2A34', '#221C2C', '#B8743A', '#6E3A2A', '#2A2030'][i]!,
  coat: ['#3E5A8A', '#8A4A5A', '#4E7A6A', '#7A6A9A', '#A87A4A'][i]!,
  isMan: i % 2 === 0,
  isLong: i % 2 === 1,
}));

/** He has looked for her in the third row since the first whistle. */
function helmetOff(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // With neither isRider nor isField the place is a hockey rink, with its glass and the red line
  // on the ice. A word that starts with hockey rules out isField, even beside football.
  const isRider = /\b(?:motor\w*|biker|racer|racing|driver|formula)\b/.test(told);
  const isField = /\b(?:quarterback|american football|football)\b/.test(told) && !/\bhockey/.test(told);
  // A told colour counts only right before the garment: "blue jersey" keeps the coat from pairIn,
  // while "blue hockey jersey" falls back to the dark suit of a rider or the red of the others.
  const player: One = {
    ...he,
    crown: false,
    coat: /\b(?:red|blue|green|black|white) (?:jersey|uniform|suit|jacket)\b/.test(told)
      ? he.coat
      : isRider
        ? '#2A2C3A'
        : '#C8303E',
    isCurly: he.isCurly || /\b(?:messy|sweaty)\b/.test(told),
  };
  // A loop stays at 0.8, past the lifting, the shaking and the smile, so the helmet is already off
  // and nothing has to jump back. The crowd, the hearts and the flakes go on moving, as they
  // follow time instead of t.
  const t = stage.isLoop ? 0.8 : time;
  // The second value is a pulse, a rise multiplied by a later fall: at 0.4 the rise has ended and
  // the fall has not begun, and from 0.54 on it is 0 again. The windows overlap a little, so that
  // one gesture runs into the next.
  const [lifts, shakes, looks, smiles] = [
    done(t, 0.08, 0.34),
    done(t, 0.3, 0.36) * (1 - done(t, 0.46, 0.54)),
    done(t, 0.5, 0.6),
    done(t, 0.62, 0.7),
  ];
  // All three are drawn around the same origin as his head and reach about 120 to either side. The
  // hands below grip at 116, so a helmet of another width needs that number changed too.
  const helmet = isRider
    ? fill('M-124 40Q-150 -160 0 -168Q150 -160 124 40Q60 96 0 98Q-60 96 -124 40Z', '#F0F2F6') +
      fill('M-110 -60Q0 -100 110 -60L104 30Q0 64 -104 30Z', '#2A3450') +
      line('M-80 -40Q-20 -62 30 -58', '#8AA8E0', 12) +
      line('M-116 -110Q0 -160 116 -110', '#D8303E', 18)
    : isField
      ? fill('M-120 30Q-140 -158 0 -164Q140 -158 120 30L84 40L80 -40Q0 -76 -80 -40L-84 40Z', player.coat) +
        line('M0 -164V-56', '#FFFFFF', 22) +
        line('M-92 20Q0 50 92 20M-90 60Q0 96 90 60M-30 34V76M30 34V76', '#C8CEDA', 11)
      : fill('M-114 -16Q-134 -150 0 -156Q134 -150 114 -16L96 -50Q0 -78 -96 -50Z', '#F4F6FA') +
        rect(-118, -40, 30, 84, '#E0E6F0', 12) +
        rect(88, -40, 30, 84, '#E0E6F0', 12) +
        fill('M-94 -52Q0 -78 94 -52L88 28Q0 46 -88 28Z', '#BFE4F8', { opacity: 0.4 }) +
        line('M-94 -52Q0 -78 94 -52', '#8A94A8', 7) +
        times(3, i => disc(-40 + i * 40, -128, 7, '#8A94A8'));
  const at = { x: -150, y: 30, scale: 1.14 };
  // The lift and the fall add up, which bends the path into an arc: up by 250 first, then from
  // 0.28 down by 620 while it drifts to the right. It comes to rest at x 250 and y 370, since y
  // grows downwards.
  const off = {
    x: mix(0, 250, done(t, 0.26, 0.46)),
    y: mix(0, -250, lifts) + 620 * done(t, 0.28, 0.5),
    turn: 26 * lifts,
  };
  // The swing lasts only while shakes is above 0. From 0.3 to 0.54 the sine passes through 60 *
  // 0.24 = 14.4 radians, a little over two swings to and fro.
  const head = 9 * Math.sin(time * 60) * shakes;
  // A hand needs the first third of the lift to get from his side to the helmet. From then on the
  // factor is held at 1 and the hand sits at off.x plus or minus 116, so it goes wherever the
  // helmet goes. Without the Math.min it would shoot past the rim.
  const hand = (side: number) => {
    const x = mix(side * 150, off.x + side * 116, Math.min(1, lifts * 3));
    const y = mix(330, off.y - 10, Math.min(1, lifts * 3));
    return arm(
      `M${side * 150} 250Q${side * mix(200, 240, lifts)} ${mix(330, 120, lifts)} ${x + side * 16} ${y + 30}`,
      x,
      y,
      player,
      62,
    );
  };
  // Steps of 3 through five faces never put the same one side by side: from 1 the row runs 1, 4,
  // 2, 0, 3 and starts anew. An odd row also moves by 60, nearly half of the 130 between seats, so
  // its heads show in the gaps of the other.
  const row = (y: number, size: number, from: number) =>
    times(13, i =>
      place(
        facing(FANS[(i * 3 + from) % 5]!, {
          isGlad: true,
          gape: Math.max(0, sway(time, 3, i / 5)) * 0.8,
          nod: 5 * sway(time, 2, i / 7),
        }),
        { x: -780 + i * 130 + (from % 2) * 60, y: y - 10 * Math.max(0, sway(time, 3, i / 4)), scale: size },
      ),
    );
  // The glow and her face both take their place from here, so they move together.
  const lover = { x: 290, y: -196 };
  // The dark sheet comes after both rows and before her, which dims the crowd but leaves her
  // bright. The glass and the boards then cover her lower part, and he comes in front of it all.
  const scene =
    sky(['#141C3E', '#2E4074', '#6A86B8'], -450, 250) +
    [-600, -200, 200, 600]
      .map(
        x =>
          fill(`M${x - 20} -470H${x + 20}L${x + 260} 460H${x - 260}Z`, '#FFFFFF', { opacity: 0.06 }) +
          rect(x - 60, -450, 120, 22, '#FFFFFF', 8),
      )
      .join('') +
    row(-250, 0.36, 1) +
    row(-120, 0.42, 2) +
    rect(-1300, -1300, 2600, 1420, '#16204A', 0, { opacity: 0.42 }) +
    shine(lover.x, lover.y, 230, '#FFF0D0', 0.4 + 0.5 * looks) +
    place(
      facing(
        { ...she, coat: player.coat },
        { isGlad: smiles > 0.3, gape: looks * (1 - smiles) * 0.5, gaze: [-1, 0.6], nod: -5 + 3 * sway(time, 1) },
      ) +
        line('M-30 210H6L-14 290M26 210H46V290', '#FFFFFF', 13) +
        disc(-50, 38, 25, '#FF5A6E', 15, { opacity: 0.45 * smiles }) +
        disc(50, 38, 25, '#FF5A6E', 15, { opacity: 0.45 * smiles }),
      { ...lover, scale: 0.52 },
    ) +
    // The boards, and what keeps the puck from her.
    (isField || isRider
      ? ''
      : rect(-1300, -90, 2600, 150, '#CFE8F8', 0, { opacity: 0.16 }) +
        times(9, i => rect(-1000 + i * 250, -330, 8, 400, '#E4F0FA', 0, { opacity: 0.5 }))) +
    rect(-1300, 60, 2600, 130, '#F4F6FA') +
    rect(-1300, 60, 2600, 14, '#E0B83E') +
    rect(-1300, 168, 2600, 22, isRider ? '#2A2C3A' : '#3A6AB0') +
    [-620, 520].map(x => rect(x, 92, 230, 60, '#C8303E', 8) + rect(x + 30, 112, 170, 18, '#FFFFFF', 4)).join('') +
    rect(-1300, 190, 2600, 1200, isField ? '#5A9A5A' : isRider ? '#5A6070' : '#E8F2FA') +
    (isField || isRider ? '' : line('M-1300 330H1300', '#D83A4A', 12, { opacity: 0.5 })) +
    place(
      facing(player, {
        nod: head + 3 * looks,
        shut: shakes > 0.3 ? 1 : 0,
        gaze: [1.2 * looks, -0.9 * looks],
        isGlad: smiles > 0.2,
      }) +
        fill(
          'M-186 250Q-186 146 -40 132L-52 200Q-150 210 -150 330L-196 340ZM186 250Q186 146 40 132L52 200Q150 210 150 330L196 340Z',
          '#FFFFFF',
          { opacity: 0.85 },
        ) +
        line('M-70 300H-16L-52 430M30 300H62V430', '#FFFFFF', 20) +
        (t < 0.4 && !stage.isLoop ? hand(-1) : '') +
        hand(1) +
        place(helmet, off),
      at,
    ) +
    times(3, i => {
      // The age of a heart, from 0 up to 1, twice over in the whole time and a third apart from
      // the next. With i 1 and time 0.5 it is 0.33. The scale is close to 0 at both ends, which
      // hides the leap back down, and smiles keeps all three away until he smiles.
      const own = (time * 2 + i / 3) % 1;
      return place(heart, {
        x: 210 + 40 * Math.sin(own * 6 + i * 2),
        y: -300 - 90 * own,
        scale: 0.8 * Math.sin(own * 3.14) * smiles,
      });
    }) +
    many(26, 5, ({ between, next }) =>
      disc(between(-800, 800), 440 - 860 * ((next() + time) % 1), between(2, 6), '#FFFFFF', undefined, {
        opacity: 0.4,
      }),
    );
  // The view starts to close in at 0.5, just as he looks up. In a loop t stands still, and so does
  // the view.
  const up = done(t, 0.5, 0.9);
  return seen(scene, mix(1, 1.16, up), mix(0, 30, up), mix(10, -40, up)) + edges(0.5);
}

/** Nobody has come to see her, and that is how she likes it. */
function ballerina(time: number, stage: Stage) {
  const { told } = stage;
  const [, woman] = pairIn(told);
  // What the words leave open gets a fixed colour. One word may stand between colour and garment,
  // as in "pink silk tutu", but white is not in the list, so a white tutu takes the pale default.
  // Her hair follows the told woman only if some word starts with hair.
  const one: One = {
    ...woman,
    hasBun: true,
    isLong: false,
    isMan: false,
    coat: /\b(?:red|blue|black|pink|golden|yellow|purple) (?:\w+ )?(?:dress|tutu)\b/.test(told)
      ? woman.coat
      : '#F8E4EC',
    hair: /\bhair/.test(told) ? woman.hair : '#4A2E2A',
  };
  // As many turns as a loop can have.
  const turns = (time * (stage.isLoop ? 6 : 7)) % 1;
  // The remainder above stays under 1, so this is 0 to 3 and fits the four views of the pose: at
  // 0.6 of a turn it is 2, from behind. View 3 is the side view of 1 mirrored by flip.
  const view = Math.floor(turns * 4);
  // Two small rises in each turn, highest at a quarter and at three quarters, where a side view
  // begins.
  const rise = 6 * Math.abs(Math.sin(turns * 6.283));
  const isSide = view % 2 === 1;
  // Counted from the floor she stands on, with up as negative. The hands meet over her head, 92
  // apart from the front or behind and only 20 from the side, where one nearly hides the other.
  const arms: readonly [Point, Point] = isSide
    ? [
        [30, -1010],
        [10, -1016],
      ]
    : [
        [-46, -1012],
        [46, -1012],
      ];
  // One foot stays near 0 and the other is drawn up to about 230. From behind, left and right
  // change places, so the two feet swap and their x changes sign: 24 becomes -24. Leave out either
  // and her legs would seem to switch in the middle of a turn.
  const pose: Pose = {
    garb: 'tutu',
    legs: '#F8DCE0',
    view: (['front', 'aside', 'behind', 'aside'] as const)[view]!,
    hands: arms,
    isTurnedOut: true,
    feet: isSide
      ? [
          [6, -2],
          [40, -230],
        ]
      : view === 0
        ? [
            [-8, -2],
            [24, -236],
          ]
        : [
            [-24, -236],
            [8, -2],
          ],
    hips: [0, 0],
    nod: isSide ? -4 : 0,
    shut: 0.2,
    isGlad: true,
  };
  // Her feet and the pool of light share y 410, so move them together. At scale 0.76 her raised
  // hands come to about 410 - 769 = -359. The seats come last because they stand between her and
  // whoever watches.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#120C22') +
    // Curtains that have seen better evenings.
    [-1, 1]
      .map(side =>
        times(6, i =>
          place(fill(`M0 -900H110Q${90 + 5 * sway(time, 1, i / 6)} 0 104 330H0Z`, i % 2 ? '#7E1E34' : '#961F3A'), {
            x: side * (430 + i * 92),
            flip: side < 0,
          }),
        ),
      )
      .join('') +
    times(11, i =>
      fill(`M${-1000 + i * 190} -470H${-810 + i * 190}Q${-905 + i * 190} -330 ${-1000 + i * 190} -470Z`, '#A8283E'),
    ) +
    rect(-1300, 300, 2600, 1200, '#3A2430') +
    times(13, i => line(`M${-900 + i * 150} 300L${-2100 + i * 350} 900`, '#2E1C28', 5)) +
    fill('M-40 -900H40L330 440H-330Z', '#FFF4DC', { opacity: 0.2 }) +
    fill('M-24 -900H24L230 430H-230Z', '#FFFBEE', { opacity: 0.16 }) +
    disc(0, 410, 330, '#FFF0D0', 46, { opacity: 0.6 }) +
    shine(0, 60, 520, '#FFE8D0', 0.45) +
    standing({ ...one }, pose, { x: 0, y: 410 - rise, scale: 0.76, flip: view === 3 }) +
    // The air goes round with her.
    times(3, i =>
      disc(0, 30 + i * 60, 190 + i * 26, 'none', 30, {
        stroke: '#FFFFFF',
        strokeWidth: 4,
        strokeDasharray: '120 400',
        strokeDashoffset: -time * 7000 - i * 200,
        opacity: 0.35,
      }),
    ) +
    many(60, 4, ({ between, next }) =>
      disc(
        between(-230, 230) + 20 * sway(time, 1, next()),
        400 - 800 * ((next() + time) % 1),
        between(2, 5),
        '#FFF4DC',
        undefined,
        { opacity: 0.6 },
      ),
    ) +
    // Empty rows.
    times(11, i =>
      fill(
        `M${-900 + i * 180} 900V460Q${-890 + i * 180} 410 ${-820 + i * 180} 408Q${-750 + i * 180} 410 ${-740 + i * 180} 460V900Z`,
        '#1A0E1E',
      ),
    );
  // A slow drift closer, to 1.2 and 30 upwards. A loop keeps a fixed 1.04, and Number turns its
  // false into 0, as a drift would snap back at each new start.
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1, 1.2, time), 0, mix(0, -30, Number(!stage.isLoop) * time)) + edges(0.65)
  );
}

/**
 * Both kinds are 184 wide and centred on 0, so the wall can use the same spacing for either. Only
 * the pointed one uses deep, for its shaded half; the Roman one is darkened with a thin black
 * strip.
 */
const shieldOf = (isRoman: boolean, tone: string, deep: string) =>
  isRoman
    ? rect(-92, -170, 184, 340, tone, 26) +
      rect(52, -170, 40, 340, '#120C26', 20, { opacity: 0.16 }) +
      line('M-80 -158H80V158H-80Z', '#F0C860', 9) +
      line(
        'M0 -60V-140M0 60V140M-18 -120L0 -140L18 -120M-18 120L0 140L18 120M-40 -30Q-80 -60 -66 -110M40 -30Q80 -60 66 -110M-40 30Q-80 60 -66 110M40 30Q80 60 66 110',
        '#F0C860',
        9,
      ) +
      disc(0, 0, 40, '#E8C060') +
      disc(-10, -12, 14, '#FFF0C0')
    : fill('M-92 -170H92V20Q80 130 0 176Q-80 130 -92 20Z', tone) +
      fill('M0 -170H92V20Q80 130 0 176Z', deep) +
      line('M0 -160V160M-84 -50H84', '#F4E8D0', 22) +
      disc(0, -50, 26, '#E8C060');

/** They have practised this, though not with arrows. */
function shieldWall(time: number, stage: Stage) {
  const { told } = stage;
  // Romans are the default: plain soldiers under arrows become legionaries. Castle, knight,
  // medieval, viking or wall changes that, unless a Roman word is there too, which wins.
  const isRoman =
    /\b(?:roman|legion\w*|romans)\b/.test(told) || !/\b(?:castle|knights?|medieval|viking\w*|wall)\b/.test(told);
  const [tone, deep] = isRoman
    ? ['#C02E36', '#8E1E28']
    : /\bviking/.test(told)
      ? ['#3E7A6A', '#2A5648']
      : ['#3A5EA0', '#284476'];
  // A loop runs from 0.3 to 0.9 only. The shields have locked by 0.3, so the wall is up from its
  // first moment and need not close again each time round.
  const t = stage.isLoop ? 0.3 + 0.6 * time : time;
  // One value closes the whole wall: the men duck, the upper shields go from y 330 to -120, the
  // lower ones from 300 to 216, and the lower ones lose their sideways disorder. Change it and all
  // of these stay in step.
  const locks = done(t, 0.16, 0.3);
  // Until the shields lock, the eyes look up, with -0.8 as negative y; then they come level. Seven
  // men share five faces, so the last two repeat the first two.
  const soldier = (i: number) => {
    const one: One = { ...FANS[i % 5]!, isMan: true, isLong: false };
    return (
      facing(
        { ...one, coat: '#8A94A8' },
        {
          brow: 0.6,
          gape: locks < 0.2 ? 0.7 : t > 0.84 ? 0 : 0,
          gaze: [-0.3, -0.8 * (1 - locks)],
          shut: t > 0.4 && t < 0.76 ? 0.8 : 0,
        },
      ) +
      (isRoman
        ? fill('M-108 4Q-124 -142 0 -146Q124 -142 108 4L92 -10Q88 -56 0 -60Q-88 -56 -92 -10Z', '#C8A050') +
          fill('M-90 -140Q0 -240 90 -140Q0 -184 -90 -140Z', '#C02E36') +
          rect(-110, -10, 28, 96, '#B08A40', 8) +
          rect(82, -10, 28, 96, '#B08A40', 8)
        : fill('M-106 10Q-120 -150 0 -166Q120 -150 106 10L92 -10Q88 -50 0 -54Q-88 -50 -92 -10Z', '#A8B2C4') +
          rect(-9, -60, 18, 90, '#8A94A8', 4))
    );
  };
  // The origin lies where the shaft meets the point, so a turn swings the feathered end while the
  // point stays in the shield.
  const arrow =
    line('M-130 0H0', '#6A4630', 7) +
    fill('M0 -9L26 0L0 9Z', '#D8DEE8') +
    fill('M-130 0L-150 -13H-120L-104 0L-120 13H-150Z', '#F4F0E4');
  const rainOf = many(58, 9, ({ between }, i) => {
    const at = between(0.22, 0.86);
    // Time since this arrow set out, counted in flights of 0.12: below 0 it is not there yet, up
    // to 1 it flies, and beyond that it sticks. Let loose at 0.4, it is at 0.5 when t is 0.46,
    // still 310 to the left of its mark and 380 above it.
    const own = (t - at) / 0.12;
    // Two of three arrows strike the upper shields, the third one the front rank. These heights
    // fit the locked wall, so they must follow if the shields are moved.
    const [x, y] = [between(-640, 640), i % 3 ? between(-150, -60) : between(60, 330)];
    if (own < 0) return '';
    // Held at 1, this pins the arrow to its mark. The shiver asks for exactly 1 and dies away when
    // own reaches 1.6, which is 0.072 after the hit.
    const part = Math.min(1, own);
    // Where it hits, it stays, and shivers a little.
    return place(arrow, {
      x: x - 620 * (1 - part),
      y: y - 760 * (1 - part),
      turn: 50 + (part === 1 ? 7 * Math.sin(own * 30) * Math.max(0, 1.6 - own) : 0),
      scale: 0.9,
    });
  });
  // Men, upper shields, their shadow, lower shields and then arrows: in this order the faces stay
  // behind the wall and the arrows stick out of it. Once locked, the upper row ends near y 26 and
  // the lower begins near 43, which leaves a narrow slit.
  const scene =
    sky(['#5A6478', '#A88E84', '#E8BE90'], -450, 250) +
    shine(330, -60, 560, '#FFE4B0', 0.6) +
    many(11, 4, ({ between }, i) =>
      disc(-900 + ((i * 210 + 60 * time) % 1900), between(-440, -250), between(130, 240), '#4A5064', 50, {
        opacity: 0.6,
      }),
    ) +
    many(90, 6, ({ between, next }) => {
      // Three whole falls in the time, each from its own starting point, so time 0 and time 1 give
      // the same picture.
      const own = (next() + time * 3) % 1;
      // A fall goes 500 across and 480 down, a slope of about 44 degrees, and the turn has to
      // match it or the arrows would seem to slide sideways.
      return place(line('M-26 0H0', '#2A2430', 3), {
        x: between(-1000, 700) + 500 * own,
        y: -460 + 480 * own,
        turn: 44,
        scale: 1,
      });
    }) +
    (isRoman
      ? fill('M-1300 130L-700 60L-200 120L300 50L900 110L1300 90V900H-1300Z', '#8A7A70')
      : rect(-1300, 40, 2600, 900, '#8E8A98') + times(9, i => rect(-1000 + i * 240, -40, 130, 90, '#8E8A98'))) +
    rect(-1300, 200, 2600, 1200, '#6E5A50') +
    times(7, i => place(soldier(i), { x: -570 + i * 190, y: mix(-50, 6, locks), scale: 0.72 })) +
    // The second rank has theirs over all heads.
    times(8, i =>
      place(shieldOf(isRoman, tone!, deep!), {
        x: -665 + i * 190,
        y: mix(330, -120, locks) - 12 * (i % 2),
        turn: mix(0, 90, locks) * 0 + 2 * Math.sin(i * 4),
        scale: mix(0.6, 0.86, locks),
      }),
    ) +
    (locks > 0
      ? times(8, i => rect(-665 + i * 190 - 80, -276 + 0 * i, 160, 30, '#120C26', 12, { opacity: 0.12 * locks }))
      : '') +
    times(8, i =>
      place(shieldOf(isRoman, tone!, deep!), {
        x: -665 + i * 190 + mix(20 * Math.sin(i * 3), 0, locks),
        y: mix(300, 216, locks) + 5 * Math.sin(i * 5),
        turn: mix(5 * Math.sin(i * 7), 0, locks),
        scale: 1.02,
      }),
    ) +
    rainOf;
  // The picture trembles only while arrows are coming down on the locked wall.
  const hit = t > 0.3 && t < 0.9 ? 4 * Math.sin(time * 170) : 0;
  // The shake is put around the scene but not around the edges, so the frame itself keeps still.
  return place(seen(scene, mix(1, 1.12, done(t, 0.1, 0.9)), 0, mix(0, 20, t)), { x: hit, y: hit * 0.5 }) + edges(0.55);
}

/**
 * Drawn with the feet at y 0 and facing right; the caller mirrors those on the other side. On
 * foot, every third one, from 0 on, raises a sword and the others level a spear.
 */
const warrior = (tone: string, step: number, i: number, isMounted: boolean) => {
  // One whole step is a full circle, and i shifts it by a radian for each man so that neighbours
  // do not march as one. For i 0 and a quarter step the legs are spread by the full 34.
  const leg = 34 * Math.sin(step * 6.283 + i);
  return isMounted
    ? line(`M-60 -70L${-70 + leg} 0M-40 -70L${-40 - leg} 0M50 -70L${56 + leg} 0M66 -70L${78 - leg} 0`, '#2A1E28', 13) +
        fill(
          'M-84 -110Q-40 -136 40 -122L84 -190L124 -170L128 -146L98 -140L78 -70Q0 -50 -70 -66Q-96 -80 -84 -110Z',
          '#3A2830',
        ) +
        fill('M-14 -118Q-24 -210 4 -216Q34 -210 26 -118Z', tone) +
        disc(6, -238, 20, '#B8BECC') +
        line('M30 -170L170 -196', '#3A2A24', 7) +
        fill('M166 -206L196 -200L168 -186Z', '#E4E8F0')
    : line(`M0 -84L${leg} 0M0 -84L${-leg} 0`, '#2A1E28', 17) +
        fill('M-24 -78Q-30 -160 0 -166Q30 -160 26 -78Z', tone) +
        disc(4, -184, 18, '#B8BECC') +
        (i % 3
          ? line('M10 -130L110 -176', '#3A2A24', 7) + fill('M106 -186L136 -188L112 -168Z', '#E4E8F0')
          : line('M16 -130L60 -210', '#E4E8F0', 9)) +
        disc(26, -116, 26, tone, 30) +
        disc(26, -116, 9, '#E8D08A');
};

/** From both sides, and then there are no sides any more. */
function armies(time: number, stage: Stage) {
  const { told } = stage;
  const isSnow = /\b(?:snow\w*|winter|ice)\b/.test(told);
  const isNight = /\b(?:night|dark|moon)\b/.test(told);
  // In a loop this goes from 0 to 1 at half time and back to 0, so the armies meet, draw apart and
  // end where they began.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The window opens before 0, so they are already on their way in the first picture instead of
  // starting from a standstill.
  const near = done(t, -0.2, 0.66);
  const clash = done(t, 0.6, 0.7);
  const [left, right] = /\borcs?\b/.test(told) ? ['#4E6E3E', '#3E5A9A'] : ['#A8303A', '#3E5A9A'];
  const rows = [0, 1, 2, 3];
  // Row 0 is the farthest and row 3 the nearest, with size and height growing together. Nearer men
  // take more room, so each row has one man fewer, from 11 down to 8.
  const troop = (side: number, row: number) => {
    const size = [0.5, 0.68, 0.92, 1.26][row]!;
    const y = [204, 258, 330, 440][row]!;
    return times(11 - row, i => {
      const gap = 92 * size;
      // The first man goes from 760 to just short of the middle: in row 2 that is 40 * 0.92 + 10 =
      // 46.8. With the clash the straight line breaks, as some push up to 70 forwards and others
      // fall back.
      const front = mix(760, 40 * size + 10, near) - 70 * clash * Math.sin(i * 3 + row);
      const x = side * (front + i * gap + 24 * Math.sin(i * 5 + row));
      // The fourth man in rows 0 and 2 carries a banner. Riders are those with a remainder of 1 by
      // four, so he is always on foot.
      return place(
        warrior(side < 0 ? left! : right!, time * 7 + i * 0.3, i, i % 4 === 1) +
          (i === 3 && row % 2 === 0
            ? line('M-20 -120V-330', '#3A2A24', 9) +
              fill(
                `M-20 -330Q40 ${-350 + 10 * sway(time, 4)} 110 -320Q60 -300 110 -260Q40 ${-280 + 10 * sway(time, 4)} -20 -260Z`,
                side < 0 ? left! : right!,
              )
            : ''),
        { x, y: y - 9 * Math.abs(Math.sin(time * 40 + i * 2)), scale: size, flip: side > 0 },
      );
    });
  };
  // A veil of dust follows each row, so the farthest lies under four of them and the nearest under
  // one, which gives depth. Night decides the sky before snow does, yet the ground still turns
  // white, so a snowy night has both.
  const scene =
    sky(
      isNight
        ? ['#0E1230', '#2E2E56', '#6A4A5E']
        : isSnow
          ? ['#8A9AB8', '#C4CCDC', '#EEF0F4']
          : ['#5A5A78', '#C88A78', '#FFD098'],
      -450,
      200,
    ) +
    shine(0, 60, 640, isNight ? '#C8D4FF' : '#FFE8B0', 0.8) +
    disc(0, 40, 84, isNight ? '#F0F0E8' : '#FFF4D0') +
    fill(
      'M-1300 170L-860 20L-560 110L-240 -10L120 120L480 10L820 110L1300 30V400H-1300Z',
      isSnow ? '#B8C4D8' : '#7A6A80',
    ) +
    rect(-1300, 160, 2600, 1300, isSnow ? '#E4EAF4' : '#7E6450') +
    many(40, 4, ({ between }) =>
      disc(between(-900, 900), between(200, 460), between(30, 120), isSnow ? '#C8D2E4' : '#6A5242', 8, {
        opacity: 0.5,
      }),
    ) +
    rows
      .map(
        row =>
          troop(-1, row) +
          troop(1, row) +
          disc(0, [200, 250, 320, 430][row]!, 900, isSnow ? '#FFFFFF' : '#C8A284', 26, { opacity: 0.16 }),
      )
      .join('') +
    (clash > 0
      ? times(14, i => {
          const own = ((time * 5 + i * 0.31) % 1) * clash;
          // Six strokes, 60 degrees apart, make a spark. With the clash at its full strength the
          // scale is close to 0 at both ends of own, so a spark starts again unseen.
          return place(
            times(6, k => place(line('M12 0H44', '#FFF0B0', 7), { turn: k * 60 })),
            { x: 260 * Math.sin(i * 7), y: 60 + ((i * 61) % 300), scale: Math.sin(own * 3.14) * 1.3 },
          );
        }) +
        many(22, 6, ({ between, next }) => {
          // A cloud rises by 260 and grows from 60 to 180 while it fades, so nothing is left of it
          // when it drops back to the ground.
          const own = (next() + time * 2) % 1;
          return disc(between(-330, 330), 330 - 260 * own, 60 + 120 * own, isSnow ? '#FFFFFF' : '#D8B494', undefined, {
            opacity: 0.34 * (1 - own) * clash,
          });
        })
      : '');
  // The ground shakes by 3 under the march and by 12 in the clash. A loop goes without: at time 1
  // the sine is about -0.71, so the picture would jerk by some 2 units at each new start.
  const quake = (3 + 9 * clash) * Math.sin(time * 150);
  return (
    place(seen(scene, mix(1, 1.26, done(t, 0.1, 0.8)), 0, mix(0, 30, t)), { y: stage.isLoop ? 0 : quake }) + edges(0.6)
  );
}

/**
 * Put before each shows text below, so those need only the words special to their own picture.
 */
const LOOK = `${ANYBODY} ${WORN}`;

/**
 * No pattern has the i flag, so capitals in their words would not match, and none has the g flag,
 * with which test would remember its place from one call to the next. The satisfies keeps the four
 * names in the type while it checks every entry as a Tableau.
 */
export const arenas = {
  helmetoff: {
    tells: [
      /\bhelmet\b/,
      /\b(?:hockey|football|quarterback|player|racer|racing|biker|motor\w*|driver|goalie|athlete)\b/,
      /\b(?:takes? off|taking off|pulls? off|removes?|lifts? off|off)\b/,
    ],
    unless:
      /\b(?:astronaut|planet|knight|soldier|space\w*|mars|fight\w*|ninja|robot|reveals? (?:a|that)|woman with|crash\w*|penalty|dies)\b/,
    shows: `${LOOK} helmet hockey ice football quarterback player racer biker motorbike motorcycle driver goalie athlete take pull remove lift off smirk grin smile wink look up see stand row crowd jersey wear curly dark sweaty messy slow motion girl stands romantic mood after game match hero`,
    draw: helmetOff,
  },
  ballerina: {
    tells: [/\b(?:ballerina|ballet)\b/, /\b(?:spin\w*|danc\w*|turn\w*|pirouett\w*|stage|twirl\w*)\b/],
    unless:
      /\b(?:two|music box|hippo\w*|elephant|bear|robot|street|rain|shoes?|class|cat|dog|falls?|old woman|man|ghost|roof|snow globe|ice|lake|child\w*)\b/,
    shows: `${LOOK} ballerina ballet dancer spin dance turn pirouette twirl empty stage theatre theater spotlight light single one alone tutu pink curtain dust toe tiptoe`,
    draw: ballerina,
  },
  shieldwall: {
    tells: [
      /\bshe?ie?lds?\b/,
      /\barrows?\b/,
      /\b(?:soldiers?|legion\w*|romans?|knights?|vikings?|warriors?|men|army|castle)\b/,
    ],
    unless: /\b(?:dragon|magic|wizard|horse|ship|boat|elf|one arrow|giant|zombie\w*|dies|superhero)\b/,
    shows: `${LOOK} soldier legionary legionaries legion roman knight viking warrior army shield sheild lock lift raise hold up hide under arrow rain fall hit castle wall battle medieval formation testudo sky dark cloud down`,
    draw: shieldWall,
  },
  armies: {
    tells: [
      /\b(?:arm(?:y|ies)|warriors|soldiers|knights|orcs|dwarfs|dwarves|elves|battle)\b/,
      /\b(?:charg\w*|clash\w*|battle|run\w* (?:at|towards?|into) each other|attack\w*|meet|fight\w*)\b/,
      /\b(?:two|each other|both|field|plain|between|against|and|vs|epic|battle)\b/,
    ],
    unless:
      /\b(?:space\w*|ships?|robots?|dragons?|one man|alone|skeletons?|castle|city|tanks?|trench\w*|explo\w*|zombie\w*|cats?|bread|penguins?|ducks?|toys?|lego|aliens?|lasers?|magic|wizard|wolves|wolf|arrows|goblin\w*|ends|after the|dance|dead|rap|pillow|snowball|kneel\w*|lone|legend|boss|naruto|pokemon|gun\w*|submarine|naval|sea)\b/,
    shows: `${LOOK} army warrior soldier knight orc dwarf elf battle charge clash run attack meet fight field plain muddy mud snow mountain horse sword spear banner flag medieval epic fly over toward scream shout huge big`,
    draw: armies,
  },
} satisfies Record<string, Tableau>;
