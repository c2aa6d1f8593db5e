/*
 * Builds two dark scenes around a small light: one under a street lamp, and one where a match
 * shows what was there. In both, the figure is drawn before the flame, since the flame sits at a
 * hand position that the drawing returns. The lamp scene draws its figure twice, first to find the
 * mouth and then with the hand brought up to it. The match scene paints everything in full and
 * lays a dark sheet on top, which clears as the match catches. Words told choose between smoking
 * and not, the lit window, and what the match finds.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { cone, curl, type Frame, flare, framedAs, frameOf, houses, standing, tallAs } from './frame';

/** What a match shows: a face under a street lamp, or what was there in the dark all the time. */

const LAMP = '#FFE6B0';

/** Where somebody has their mouth, as large as they are drawn. */
const mouthOf = ([x, y]: readonly [number, number], size: number) => [x + 21 * size, y + 23 * size] as const;
/**
 * Starts at the lips and glows at its far end, 37 units out. A `lit` of up to 0.05 counts as cold
 * and gives grey ash.
 */
const ember = (x: number, y: number, size: number, lit: number) =>
  line(`M${x} ${y}L${x + 36 * size} ${y + 5 * size}`, '#F4EFE4', 7 * size, { strokeLinecap: 'butt' }) +
  disc(x + 37 * size, y + 5 * size, (3.4 + 1.4 * lit) * size, lit > 0.05 ? '#FF7A2E' : '#D8CFC0');
/**
 * The bowl is centred 37 units from the lips, like the tip of `ember`, so smoke and glow fit both
 * without asking which is in use.
 */
const pipe = (x: number, y: number, size: number, lit: number) =>
  line(`M${x} ${y}Q${x + 24 * size} ${y + 10 * size} ${x + 36 * size} ${y + 20 * size}`, '#5A3424', 7 * size) +
  rect(x + 27 * size, y - 2 * size, 20 * size, 26 * size, '#6E4230', 6 * size) +
  disc(x + 37 * size, y - 2 * size, 9 * size, lit > 0.05 ? '#FF7A2E' : '#2A1A18', 4 * size);
/**
 * The point given is the head of the match; the stick hangs down to the left from there. With
 * `part` at 0 or less only the stick is drawn, so it can be in the hand before it burns. Two fast
 * waves let the flame flicker in size and tilt.
 */
const match = (x: number, y: number, size: number, now: number, part: number) =>
  line(`M${x} ${y}l${-15 * size} ${25 * size}`, '#D8B48A', 4.6 * size) +
  (part <= 0
    ? ''
    : place(
        fill('M-8 4Q-12 -10 0 -34Q12 -10 8 4Q0 12 -8 4Z', '#FFA63A') + fill('M-4 3Q-6 -6 0 -18Q6 -6 4 3Z', '#FFF4C8'),
        { x, y, scale: size * part * (1 + 0.12 * Math.sin(now * 31)), turn: 6 * Math.sin(now * 17) },
      ));

/**
 * Paints from the back: sky, tall houses, a band of mist, low houses, wet ground. The mist lies
 * between the two rows and so sets them apart.
 */
function street(frame: Frame, ground: number) {
  const { wide, high, now } = frame;
  return (
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#0C1222', '#25324A', '#3A4A66'], 0, -high, 0, ground),
    ) +
    houses(frame, { y: ground, high: high * 1.1, colour: '#1E283C', seed: 7, share: 0.14 }) +
    rect(-wide * 1.3, ground - 420, wide * 2.6, 430, beam(['#5A6C8800', '#5A6C88'], 0, ground - 420, 0, ground), 0, {
      opacity: 0.5,
    }) +
    houses(frame, { y: ground, high: high * 0.34, colour: '#182033', seed: 3, share: 0.1, step: 330 }) +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(['#3A4862', '#161D2E'], 0, ground, 0, high)) +
    many(46, 5, ({ between }) => {
      const y = between(ground + 14, high);
      // How near a streak is, from almost 0 at the houses to almost 1 at the bottom. With ground
      // 250 and high 500, y 375 gives about 0.5 and a streak about 70 wide. The added 1 keeps the
      // divisor from being 0 should ground and high be equal.
      const near = (y - ground) / (high - ground + 1);
      // Each streak shimmers between 0.08 and 0.32, shifted by its own height so they don't all
      // blink together.
      return rect(between(-1.1, 1.1) * wide, y, mix(30, 110, near), mix(3, 8, near), '#6A7C9A', 3, {
        opacity: 0.2 + 0.12 * Math.sin(now + y),
      });
    })
  );
}

/** Under the only lamp in the street; and when it burns, one sees whose face that is. */
export function streetlit(scene: Scene): Shown {
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  // There has to be somebody in the scene; unlike the lookout, no extra steps in.
  const one = by[0]!;
  const ground = high * (isTall ? 0.5 : 0.42);
  const foot = high * (isTall ? 0.8 : 0.94);
  const tall = high * (isTall ? 1.18 : 1.5);
  const size = tallAs(one, tall) * one.high;
  const x = -wide * (isTall ? 0.24 : 0.2);
  const lampX = x - wide * (isTall ? 0.42 : 0.26);
  const lampY = -high * (isTall ? 0.8 : 0.84);
  // Smoking is the rule: it is left out only when a match is told of and no cigarette, smoke or
  // pipe is.
  const isSmoke = /\bcig|smok|\bpipe\b/i.test(told) || !/\bmatch/i.test(told);
  // The hand is up at 0.18, the match catches from 0.2, and the hand goes down again from 0.46.
  const [up, lit, away] = [from(0.04, 0.18), from(0.2, 0.25), from(0.46, 0.58)];
  const isWatched = /\blit window|light in the window|window (?:goes|light)/i.test(told);
  const dies = isWatched ? from(0.78, 0.8) : 0;
  const looks = from(0.56, 0.7);
  // Called once without hands and once with them. The pose is the same both times, so the mouth
  // found in the first drawing still serves for the second.
  const seen = (hands?: Parameters<Player['act']>[0]) =>
    standing(one, tall, {
      x,
      y: foot,
      ...hands,
      pose: {
        gaze: 0.7,
        nod: mix(mix(2, 9, up), isWatched ? -15 : -3, looks),
        face: dies > 0.5 ? 'surprise' : lit > 0.5 && !isSmoke ? 'stern' : 'calm',
        wind: 0.12,
        wave: now * 0.5,
      },
    });
  const [mx, my] = mouthOf(seen().head, size);
  // A little beyond the end of the cigarette or pipe, where the flame has to be.
  const tip = [mx + 42 * size, my + 2 * size] as const;
  const low = [x + 66 * size, foot - tall * 0.44] as const;
  // The inner blend lifts the hand from `low` to the tip and the outer one brings it back. With
  // `up` 1 and `away` 0 it is 24 units under the tip, which leaves room for the match above it.
  const hand = [
    mix(mix(low[0], tip[0] + 4, up), low[0], away),
    mix(mix(low[1], tip[1] + 24 * size, up), low[1], away),
  ] as const;
  const person = seen({ hands: [hand, undefined] });
  // The flame dies between 0.5 and 0.56, while the hand is still on its way down until 0.58.
  const burns = lit * (1 - from(0.5, 0.56));
  // Only the first of them is shown. If the words speak of walking or leaving, they turn their
  // back, shrink from 0.86 to 0.5 and move up towards the houses, which reads as going away;
  // otherwise they stand still.
  const others = to.slice(0, 1).map((other, i) => {
    const leaves = /\bwalks?|walking|leav|goes|away/i.test(told);
    const far = leaves ? from(0, 1) : 0;
    const step = now * 1.1;
    return other.draw({
      x: mix(wide * 0.46, wide * 0.3, far) + i * 150,
      y: mix(foot * 0.98, ground + 60, far),
      scale: tallAs(other, tall) * mix(0.86, 0.5, far),
      pose: {
        isBehind: leaves,
        legs: leaves
          ? [
              [13 * Math.sin(step * 6.283), 4],
              [-13 * Math.sin(step * 6.283), -14],
            ]
          : undefined,
        wind: 0.16,
        wave: now * 0.6,
      },
    });
  });
  const [wx, wy] = [wide * (isTall ? 0.42 : 0.4), -high * 0.62];
  // Once `dies` passes 0.5 the pane goes dark and the shape of the person in it vanishes in the
  // same moment; the glow added at the end fades with `dies` too.
  const window = isWatched
    ? rect(wx - 74, wy - 100, 148, 200, '#0E1424', 6) +
      rect(wx - 62, wy - 88, 124, 176, dies > 0.5 ? '#1E283C' : '#FFD98A', 3) +
      (dies > 0.5
        ? ''
        : fill(`M${wx - 14} ${wy + 88}q-4 -86 16 -96q-20 -14 -4 -36q18 -10 28 8q8 20 -8 30q30 14 24 94Z`, '#3A2A30')) +
      rect(wx - 5, wy - 88, 10, 176, '#0E1424') +
      rect(wx - 62, wy - 6, 124, 10, '#0E1424')
    : '';
  const post =
    rect(lampX - 13, lampY + 40, 26, foot - lampY - 40, '#0B101C', 8) +
    rect(lampX - 34, foot - 66, 68, 70, '#0B101C', 10) +
    fill(
      `M${lampX - 44} ${lampY + 44}L${lampX - 62} ${lampY - 46}H${lampX + 62}L${lampX + 44} ${lampY + 44}Z`,
      '#FFF3CF',
    ) +
    fill(`M${lampX - 76} ${lampY - 44}L${lampX} ${lampY - 104}L${lampX + 76} ${lampY - 44}Z`, '#0B101C') +
    line(`M${lampX} ${lampY - 46}V${lampY + 44}`, '#0B101C', 7);
  // The cone of light lies behind the post and the people. The match is in the picture only from
  // the start of the lift until the hand is most of the way down. The tobacco begins to glow at
  // 0.26, just after the match has caught, and its smoke follows from 0.34.
  const drawing =
    street(frame, ground) +
    window +
    cone(lampX, lampY + 40, foot + 10, wide * (isTall ? 0.98 : 0.62), LAMP, 0.2) +
    others.join('') +
    post +
    person.drawing +
    (isSmoke ? (/\bpipe\b/i.test(told) ? pipe : ember)(mx, my, size, from(0.26, 0.34)) : '') +
    (up > 0.02 && away < 0.7 ? match(person.far[0] + 6 * size, person.far[1] - 20 * size, size, now, burns) : '') +
    (isSmoke ? curl(mx + 40 * size, my, now, from(0.34, 0.5), size * 1.1) : '');
  // The view closes in on the lit window if there is one, otherwise on the face. The glow of the
  // tobacco comes in from 0.5, as the match goes out, so the face isn't left without a small
  // light.
  return framedAs(frame, drawing, {
    push: 0.2,
    at: [isWatched ? wide * 0.1 : x + 60, isWatched ? -high * 0.3 : my],
    glow:
      flare(lampX, lampY, 380, LAMP, 0.8) +
      flare(tip[0], tip[1], 300 * size, '#FFA84A', burns * (0.85 + 0.1 * Math.sin(now * 23))) +
      (isSmoke
        ? flare(mx + 38 * size, my, 60 * size, '#FF7A2E', from(0.5, 0.6) * (0.5 + 0.4 * Math.sin(now * 2.4)))
        : '') +
      (isWatched ? flare(wx, wy, 260, '#FFD98A', 0.6 * (1 - dies)) : ''),
  });
}

/**
 * The heel lies at -42, so the print points to the right, the way the trail runs. Left and right
 * differ only in a slight shift of the heel and in the turn.
 */
const print = (x: number, y: number, s: number, isLeft: boolean) =>
  place(disc(0, 0, 30, '#E4D2AC', 13) + disc(-42, isLeft ? 2 : -2, 14, '#E4D2AC', 10), {
    x,
    y,
    scale: s,
    turn: isLeft ? -14 : -4,
  });

/** It flares up, and there is what nobody wanted to see. */
export function matchlit(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const one = by[0]!;
  const foot = high * (isTall ? 0.74 : 0.9);
  const tall = high * (isTall ? 1.16 : 1.42);
  const size = tallAs(one, tall) * one.high;
  // Whoever stands behind somebody has been there all the time.
  const isBehind = /\bbehind (?:him|her|them|me|us|his back|her back)\b/i.test(told);
  // With somebody behind them the figure stands near the middle, which leaves room at their back;
  // otherwise they stand far left and face the find.
  const x = wide * (isBehind ? 0.04 : isTall ? -0.42 : -0.4);
  const [lit, sees] = [from(0.14, 0.2), from(0.4, 0.6)];
  // Tells whether the find is on the floor. It sends the match, the head and the view down instead
  // of up.
  const isLow =
    /\b(?:foot|shoe|boot|paw) ?(?:prints?|tracks?|steps)|\btracks\b|\bbody|corpse|\bblood|\bdead\b|\bfloor\b/i.test(
      told,
    );
  // The hand rises from 0.5 to 0.66 of the height as the match is struck. Then it goes on to 0.74
  // to light up something standing, or sinks back to 0.5 for something on the floor.
  const person = standing(one, tall, {
    x,
    y: foot,
    hands: [
      [x + mix(54, 150, lit) * size, foot - tall * mix(0.5, mix(0.66, isLow ? 0.5 : 0.74, sees), lit)],
      undefined,
    ],
    pose: {
      gaze: 0.8,
      nod: mix(4, isLow ? 20 : -3, sees),
      lean: isLow ? 8 * sees : -5 * sees,
      face: sees > 0.4 ? 'shocked' : 'stern',
      felt: sees,
    },
  });
  const [fx, fy] = [person.far[0] + 12 * size, person.far[1] - 26 * size];
  const wall = (tone: string, stones: string) =>
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, tone) +
    many(44, 9, ({ between }) =>
      rect(between(-1.1, 1.1) * wide, between(-1.1, 0.5) * high, between(80, 150), between(34, 56), stones, 8, {
        opacity: 0.5,
      }),
    );
  const floor = foot - high * (isTall ? 0.2 : 0.24);
  // Somebody named comes before a prop, and the tall stranger is made up only when the words put
  // someone behind. If none of these apply, it is undefined and nothing is drawn there.
  const seenThere = to[0] ?? what ?? (isBehind ? extra('a tall man in a black coat and a black hat') : undefined);
  const spot = isBehind ? x - wide * (isTall ? 0.5 : 0.3) : wide * (isTall ? 0.42 : 0.36);
  const ends = /\b(?:stop|end|vanish|disappear)\w*\b/i.test(told);
  // Prints come before a body, and a body before any figure or prop. Both lengths of trail divide
  // by 7, so the spacing is the same, and one that ends simply stops at the fifth print, at about
  // 0.49 of `wide`, instead of running on to 0.98. A prop that isn't a person is also held to 0.9
  // of `wide`, so a broad one still fits.
  const found = /\b(?:foot|shoe|boot|paw) ?(?:prints?|tracks?|steps)|\btracks\b/i.test(told)
    ? times(ends ? 5 : 8, i =>
        print(
          mix(-wide * 0.16, wide * 0.98, i / 7),
          foot + 96 - i * 26 + (i % 2 ? 46 : 0),
          mix(2.2, 1.2, i / 7),
          i % 2 > 0,
        ),
      )
    : /\bbody|corpse|\bdead\b/i.test(told)
      ? // Only what sticks out of the dark: nobody has to see more of it.
        place(
          fill('M-30 -86Q140 -120 420 -104V26Q150 34 -30 20Z', '#4A5270') +
            fill('M-30 -30Q150 -44 420 -36V26Q150 34 -30 20Z', '#343A54') +
            [0, 1]
              .map(i =>
                place(
                  fill('M-26 34Q-44 -40 -20 -104Q10 -128 34 -104Q46 -60 34 34Q4 48 -26 34Z', '#5A3A2E') +
                    fill('M-26 34Q-44 -40 -20 -104Q-8 -116 4 -112Q-16 -40 4 42Q-14 42 -26 34Z', '#2E1E1C') +
                    fill('M-22 34Q4 44 32 32L34 6Q4 18 -28 8Z', '#1E1416'),
                  { x: -54 + i * 76, y: -14 + i * 12, turn: -14 + i * 26 },
                ),
              )
              .join(''),
          { x: spot * 0.7, y: foot + 40, scale: isTall ? 1.15 : 1 },
        )
      : seenThere
        ? seenThere.draw({
            x: spot,
            y: foot - (isBehind ? 34 : 0),
            flip: !isBehind,
            scale: seenThere.isPerson
              ? tallAs(seenThere, tall * (isBehind ? 1.14 : 0.98))
              : Math.min(tallAs(seenThere, tall * 0.7), (wide * 0.9) / seenThere.wide),
            pose: {
              gaze: isBehind ? 0.9 : 0.2,
              face: isBehind || /smil|grin/i.test(told) ? 'wicked' : 'stern',
              nod: isBehind ? 5 : 0,
            },
          })
        : '';
  const shown = Math.max(0.0, sees);
  // The find fades in with `shown` and lies behind the figure. The dark sheet comes last and
  // covers even the match: at 0.82 before it burns, gone when `lit` is 1. Anything added after it
  // would show in the dark.
  const drawing =
    wall('#1A1626', '#2A2438') +
    rect(-wide * 1.3, floor, wide * 2.6, high * 2, beam(['#3A3040', '#1A1420'], 0, floor, 0, high)) +
    shine(fx, fy, Math.max(wide, high) * 1.15 * lit, '#C87A3A', 0.62 * lit) +
    (shown > 0.01 ? `<g opacity="${shown.toFixed(2)}">${found}</g>` : '') +
    person.drawing +
    match(fx, fy, size * 1.2, now, lit) +
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, '#05040C', 0, { opacity: 0.82 * (1 - lit) });
  // The view leans towards the find: to the left for somebody behind, otherwise towards `spot`,
  // and lower when it is on the floor. The flare flickers between 0.62 and 0.78 once the match
  // burns.
  return framedAs(frame, drawing, {
    push: 0.12,
    at: [isBehind ? -wide * 0.1 : spot * 0.4, isLow ? foot * 0.6 : -high * 0.2],
    glow: flare(fx, fy, 420 * size, '#FFB45A', lit * (0.7 + 0.08 * Math.sin(now * 27))),
  });
}
