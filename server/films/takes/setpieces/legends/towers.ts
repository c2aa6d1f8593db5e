/*
 * Draws one scene at a tower, which goes one of two ways by the words told: hair comes down and
 * somebody climbs up, or knotted sheets come down and the one from the window climbs down. The
 * helpers draw what hangs, the arrival on the ground and an instruction sheet. The scene function
 * first settles which way it goes, then the timings, and then builds tower, window, rope and
 * climber from the same window point and foot line. Those two must be shared, or the rope would
 * miss the window and the climber the rope.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { going } from '../kit';
import { heaven, skyFor } from '../sky/heaven';

/** A tower with one window, and a long way down. */

const SHEETS = ['#FFFFFF', '#FFC8D8', '#BFE0F8', '#FFE6A8'];
/** Hair in a plait, or bedsheets with knots, from 0, 0 downwards. */
function hanging(isHair: boolean, long: number, now: number, tone: string) {
  // The top stays fixed and the swing grows to 16 at the lower end. Dividing y by 200 makes lower
  // pieces follow later, so it moves as a wave; the divisor is kept at 1 or more for a rope that
  // has barely begun.
  const sway = (y: number) => 16 * Math.sin(now * 1.6 + y / 200) * (y / Math.max(1, long));
  // One piece for every 46 units, rounded up: a length of 100 gives three, at 0, 46 and 92, and 0
  // gives none. For sheets, four pieces share a colour, and a knot closes each fourth one.
  return times(Math.ceil(long / 46), i => {
    const y = i * 46;
    const x = sway(y);
    return isHair
      ? place(
          fill('M0 0C-40 4 -44 44 0 56C44 44 40 4 0 0Z', tone) +
            line(`M-22 14q22 24 44 0`, '#8A5A1E', 5, { opacity: 0.5 }),
          { x, y },
        )
      : place(
          fill(`M-15 0C-34 14 -30 34 -12 46H12C30 34 34 14 15 0Z`, SHEETS[Math.floor(i / 4) % 4]!) +
            (i % 4 === 3 ? disc(0, 44, 21, SHEETS[Math.floor(i / 4) % 4]!, 16) : ''),
          { x, y },
        );
  });
}

/**
 * It takes a verb and a direction together, so running alone doesn't send anybody off.
 */
const RUNS = /\b(?:runs?|walks?|rides?|goes) (?:off|away|into|home)\b/i;
/** Back on the ground: with a bow, or on her way. */
const arrived = (one: Player, { x, y, scale }: { x: number; y: number; scale: number }, now: number, away: number) =>
  away > 0
    ? going(one, { x: x + 640 * away, y, scale }, 1500 * away, true, { face: 'laugh', wind: 0.8 }).drawing
    : one.draw({
        x,
        y,
        scale,
        flip: true,
        pose: { face: 'smirk', gaze: 0.9, nod: -3, ...postures.folded(), wave: now },
      });

/** Step one, with an arrow; and there are many more of them. */
const manual = (x: number, y: number, now: number) =>
  place(
    fill('M-74 -70L74 -84L84 96Q0 122 -66 110Z', '#FFF6DC') +
      fill('M-66 110Q-50 160 -10 170Q40 176 84 96Q0 122 -66 110Z', '#E6D6AC') +
      rect(-40, -50, 34, 52, '#8A86A0', 3) +
      fill('M-46 -50L-23 -74L0 -50Z', '#D8404E') +
      line('M14 -20h34m-12 -12l12 12l-12 12', '#3A3450', 7) +
      times(4, i => line(`M-44 ${24 + i * 18}h${90 - (i % 2) * 26}`, '#B8AE98', 6)),
    { x, y, turn: 3 * Math.sin(now * 1.6) },
  );

/** Somebody up there lets something down; and somebody climbs on it. */
export function towering(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const one = by[0]!;
  // Sheets or a rope win over hair when both are told of.
  const isHair = /\b(?:hair|braid|plait)\b/i.test(told) && !/\b(?:sheets?|bedsheets?|rope)\b/i.test(told);
  // Climbing in a story about hair is somebody else coming up, so it doesn't count as leaving.
  const leaves = !isHair && /\b(?:climbs?|climbing|escap\w+|down|out)\b/i.test(told);
  const { tone } = skyFor(scene);
  const [cx, top] = [isTall ? 30 : 120, -high * 0.5];
  const half = isTall ? 210 : 230;
  // The rope is all the way down at 0.4.
  const falls = from(0.1, 0.4);
  const foot = high * 0.84;
  const window: Point = [cx, top + 130];
  // Without a described colour the hair is golden. Sheets are given this too but have their own
  // colours.
  const hair = one.look?.described?.hairColour ?? '#E8B84A';
  const size = (isTall ? 1.02 : 0.9) * (520 / one.tall);
  // Somebody below has come to save her, and is still reading how that is done.
  const reader = leaves ? to[0] : undefined;
  // The climb ends at 0.76 when there is a reader to be seen or a walk home to follow; otherwise
  // it may take until 0.96.
  const climbs = from(0.34, reader || RUNS.test(told) ? 0.76 : 0.96);
  const away = leaves && RUNS.test(told) ? from(0.8, 1) : 0;
  // The 130 leaves room for the widest stone: 24 in from the left, at most 2 * half - 130 further
  // and 96 wide, it still ends 10 short of the wall's edge.
  const stones = many(34, 4, ({ between }, i) =>
    rect(
      cx - half + 24 + between(0, 1) * (2 * half - 130),
      top + 60 + i * 38,
      between(60, 96),
      26,
      i % 2 ? tone('#A8A0B8') : tone('#C6BED2'),
      7,
    ),
  );
  const tower =
    rect(cx - half, top, half * 2, 2400, tone('#B8B0C6')) +
    stones +
    rect(cx + half * 0.4, top, half * 0.6, 2400, '#4A4068', 0, { opacity: 0.3 }) +
    rect(cx - half - 34, top - 26, half * 2 + 68, 62, tone('#9A92AE'), 10) +
    fill(`M${cx - half - 60} ${top - 20}L${cx} ${top - half * 2}L${cx + half + 60} ${top - 20}Z`, tone('#C04A5A')) +
    fill(`M${cx} ${top - half * 2}L${cx + half + 60} ${top - 20}H${cx + half * 0.3}Z`, tone('#8E3248')) +
    fill(
      `M${window[0] - 104} ${window[1] + 200}V${window[1]}Q${window[0]} ${window[1] - 130} ${window[0] + 104} ${window[1]}V${window[1] + 200}Z`,
      '#FFE2A0',
    ) +
    fill(
      `M${window[0] - 104} ${window[1] + 200}V${window[1]}Q${window[0]} ${window[1] - 130} ${window[0] + 104} ${window[1]}V${window[1] + 200}Z`,
      '#6A4A7A',
      { opacity: 0.55 },
    );
  const sill =
    rect(window[0] - 134, window[1] + 186, 268, 34, tone('#E0D8E8'), 8) +
    times(7, i => disc(window[0] - 110 + i * 37, window[1] + 184, 17, i % 2 ? '#5AA85A' : '#F27A9C', 14));
  // At half of this the figure in the window goes and the one on the rope appears, so she isn't
  // seen twice. Halfway between 0.28 and 0.4 is 0.34, where the climb starts.
  const out = leaves ? from(0.28, 0.4) : 0;
  const lady =
    out < 0.5
      ? one.draw({
          x: window[0],
          y: window[1] + 196 + one.tall * size * 0.46,
          scale: size,
          isAloft: true,
          pose: {
            face: isHair ? 'glad' : 'worry',
            nod: 12,
            gaze: -0.4,
            lean: -5,
            arms: [
              [40, 80],
              [-46, -20],
            ],
          },
        })
      : '';
  // She is taller than the window, so she is cut off at its sides and just below the sill. The id
  // here and the one in the group after it have to match.
  const room = `<clipPath id="towerroom"><path d="M${window[0] - 104} ${window[1] + 190}V${window[1] - 200}H${window[0] + 104}V${window[1] + 190}Z"/></clipPath>`;
  const inside = lady ? `${room}<g clip-path="url(#towerroom)">${lady}</g>` : '';
  // Hung 182 below the window point, the finished rope ends 2 below foot, right at the ground.
  const long = (foot - window[1] - 180) * falls;
  const rope = place(hanging(isHair, long, now, hair), { x: window[0] - 40, y: window[1] + 182 });
  // Going down, the climber is another player made from the same one. Going up, it is to[0], and
  // with nobody there the hair just hangs.
  const climber: Player | undefined = leaves ? playerOf(one) : to[0];
  // This is the height of the climber's feet. Going up it stops 560 below the window point, so the
  // head comes near the sill and not through it.
  const way = leaves ? mix(window[1] + 330, foot, climbs) : mix(foot + 20, window[1] + 560, climbs);
  // Both hands stay on the line of the rope, 40 left of the window's middle, one 80 above the
  // other. The offset of 3 is close to half a turn, so one hand goes up while the other comes
  // down.
  const grip = (n: number): Point => [window[0] - 40, way - 330 - n * 80 - 34 * Math.sin(now * 7 + n * 3)];
  // Nobody is on the rope too early: going down waits for the window to be left, going up for nine
  // tenths of the rope. At the end of the way down the climber gives way to the figure standing or
  // running on the ground.
  const hanger =
    climber && (leaves ? out > 0.5 : falls > 0.9)
      ? leaves && climbs >= 1
        ? arrived(
            climber,
            { x: window[0] - 130, y: foot, scale: ((isTall ? 0.96 : 0.84) * 520) / climber.tall },
            now,
            away,
          )
        : climber.draw({
            x: window[0] - 130,
            y: way,
            scale: ((isTall ? 0.96 : 0.84) * 520) / climber.tall,
            isAloft: true,
            hands: climber.isPerson ? [grip(0), grip(1)] : undefined,
            pose: {
              face: leaves ? 'worry' : 'glad',
              nod: leaves ? 14 : -16,
              legs: [
                [44 + 20 * Math.sin(now * 7), -34],
                [14 - 20 * Math.sin(now * 7), -50],
              ],
              wind: 0.3,
              wave: now,
            },
          })
      : '';
  // The order matters here: the sill covers the cut edge of the figure inside, the rope falls over
  // the sill, and the climber is in front of the rope. The bushes come last and hide the foot of
  // it all.
  const drawing =
    heaven(scene, high * 0.7) +
    fill(
      `M-1600 ${high * 0.8}Q-600 ${high * 0.62} 0 ${high * 0.78}T1600 ${high * 0.74}V2400H-1600Z`,
      beam([tone('#5EA85A'), tone('#3E7E4A')], 0, high * 0.6, 0, high),
    ) +
    tower +
    times(16, i =>
      disc(
        cx - half + 16 + (i % 3) * 20,
        high * 0.9 - i * 52,
        34 - (i % 4) * 5,
        i % 2 ? tone('#4A9A52') : tone('#66B262'),
        27,
      ),
    ) +
    inside +
    sill +
    rope +
    hanger +
    times(9, i => disc(-wide + i * wide * 0.26, high * 0.96, 90, i % 2 ? tone('#3E8A4A') : tone('#4E9E54'), 60));
  // The hands are at 104 and 20 from the reader's middle, and the sheet is placed at 66, between
  // them. Move one and the other has to follow.
  const studies =
    reader?.draw({
      x: -wide * (isTall ? 0.58 : 0.5),
      y: foot + 30,
      scale: ((isTall ? 1.04 : 0.9) * 520) / reader.tall,
      hands: [
        [-wide * (isTall ? 0.58 : 0.5) + 104, foot - 250],
        [-wide * (isTall ? 0.58 : 0.5) + 20, foot - 240],
      ],
      pose: { face: 'puzzled', gaze: 0.6, nod: 17 + 3 * Math.sin(now * 2), wave: now },
    }) ?? '';
  // What is given sits on the right and sleeps: three Z shapes, a third of a round apart, rise,
  // grow and fade in and out.
  const guard = what
    ? what.draw({
        x: wide * (isTall ? 0.42 : 0.5),
        y: foot + 90,
        scale: Math.min((wide * (isTall ? 1.1 : 0.7)) / what.wide, 420 / what.tall),
        flip: true,
        as: { gait: 'sit' },
      }) +
      times(3, i => {
        const own = (now * 0.3 + i / 3) % 1;
        return place(
          fill('M-16 -18H16V-10L-4 10H16V18H-16V10L4 -10H-16Z', '#FFFFFF', { opacity: Math.sin(Math.PI * own) }),
          {
            x: wide * 0.2 + 60 * own,
            y: foot - 230 - 240 * own,
            scale: 1 + 1.3 * own,
          },
        );
      })
    : '';
  // The sheet is drawn after its reader, so it is in front of the hands that hold it.
  return whole(
    drawing + guard + studies + (reader ? manual(-wide * (isTall ? 0.58 : 0.5) + 66, foot - 250, now) : ''),
    time,
    leaves ? 0.3 : 0.06,
    undefined,
    leaves ? [window[0] - 170, high * 0.36] : undefined,
  );
}
