/*
 * Draws a close view of somebody whose beard bursts away, by a spell or by a sneeze, and becomes
 * noodles, a flock or a bunch of things. The person is drawn first without their own beard, since
 * the place of the head comes out of that drawing; beard, puff, replacement and camera then hang
 * on that point. The drawn beard leaves while the puff spreads, which covers the change. The words
 * of the beat choose the cause and help to choose the result.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { isWinged } from '../../deeds/animals/bodies';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, shine, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { butterfly } from './blades';

/** What befalls those who are wise: beards with a will of their own, glasses that are gone, and umbrellas. */

const TONES = ['#FF9A3E', '#5AB4FF', '#FF6FA8', '#FFD84A', '#B07AFF', '#6EDC8A'];

/** Their face without a beard, so that another one can be drawn there. */
function shaven(one: Player): Player {
  // The copy goes down through both levels of look, so the given player keeps the beard, and
  // bearded can still ask for it afterwards. Whoever has no description comes back unchanged.
  const face = one.look?.described;
  return face
    ? playerOf({ ...one, look: { ...one.look!, described: { ...face, look: { ...face.look, beard: undefined } } } })
    : one;
}

/** So near that one sees from their chest upwards. */
export const near = (isUp: boolean, time: number, y = -430) => ({
  x: 0,
  y,
  zoom: (isUp ? 2.3 : 1.5) * (1 + 0.07 * time),
  isExact: true,
});

const CASTS = /\b(?:spells?|magic|wand|casts?|potion|trick)\b/i;
const NOODLES = /\b(?:spaghetti|noodles?|pasta|ramen)\b/i;

/** In, in, and out: and what was a beard is something else. */
export function bearded(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // A sneeze wins over words of magic: a trick that ends in a sneeze is played as a sneeze.
  const isSpell = CASTS.test(told) && !/\bsneez/i.test(told);
  const [draws, out, after] = [from(0.06, 0.34), from(0.36, 0.4), from(0.5, 0.58)];
  // Rises with out, holds between 0.4 and 0.5, and falls back to 0 by 0.58. It is the jolt that
  // moves head, wand, beard and light together.
  const blow = out * (1 - after);
  const one = by[0]!;
  // Everybody is brought to a height of about 614, so the close camera suits short and tall people
  // alike.
  const size = (1.18 * 520) / one.tall;
  const wand: Point = [150 - 30 * draws, -560 - 40 * draws + 60 * blow];
  // For a spell the hand is tied to the wand; for a sneeze the arms are free to spread. The
  // sneezing head goes back to -15, is thrown to 15 by the blow, and settles at -3. Faces are
  // tested from the last moment to the first, because the earlier conditions still hold later on.
  const put = {
    y: 20,
    scale: size,
    hands: isSpell ? ([wand, undefined] as const) : undefined,
    holds: isSpell ? ([held({ name: 'magicwand' }, { turn: mix(-10, -50, draws) }), undefined] as const) : undefined,
    pose: {
      gaze: 0.25,
      nod: isSpell ? 4 : -15 * draws * (1 - out) + 15 * blow - 3 * after,
      lean: isSpell ? 0 : -6 * draws * (1 - out) + 9 * blow,
      face:
        after > 0.4
          ? from(0.78, 0.84) > 0.5
            ? ('laugh' as const)
            : ('surprise' as const)
          : out > 0.2
            ? isSpell
              ? ('shocked' as const)
              : ('squeeze' as const)
            : draws > 0.35 && !isSpell
              ? ('yawn' as const)
              : ('calm' as const),
      ...(!isSpell && {
        arms: [
          [mix(16, 50, draws), mix(10, 120, draws)],
          [mix(-16, -50, draws), mix(-10, -120, draws)],
        ] as const,
      }),
      wind: 0.1,
      wave: clock,
    },
  };
  // This has to come before the shapes below, which are placed by the head it returns. They follow
  // each nod because of that.
  const seen = shaven(one).act(put);
  const [hx, hy] = seen.head;
  const chin: Point = [hx + 6, hy + 40];
  const hair = one.look?.described?.hairColour ?? '#F2EEE6';
  // A beard in the description keeps its colour if the first hex digit of the hair is 0 to 6, so
  // it has little red. In other cases the hair is blended three quarters towards white, and
  // somebody with no beard of their own gets a pale one.
  const tone = /^#(?:[0-6])/i.test(hair) && one.look?.described?.look?.beard ? hair : blend(hair, '#F6F2EA', 0.75);
  // The tip takes the full sway and the middle 0.4 of it, so the beard swings from the chin.
  const sway = 9 * Math.sin(clock * 2) + 60 * blow;
  const stays = 1 - out;
  const long = 250;
  const shape = `M${chin[0] - 48} ${chin[1] - 34}C${chin[0] - 74} ${chin[1] + 60} ${chin[0] - 62 + sway * 0.4} ${chin[1] + 170} ${chin[0] + sway} ${chin[1] + long}C${chin[0] + 62 + sway * 0.4} ${chin[1] + 170} ${chin[0] + 74} ${chin[1] + 60} ${chin[0] + 48} ${chin[1] - 34}Q${chin[0] + 30} ${chin[1] - 6} ${chin[0]} ${chin[1] - 12}Q${chin[0] - 30} ${chin[1] - 6} ${chin[0] - 48} ${chin[1] - 34}Z`;
  // Stays until out reaches 0.6, while noodles and things start at 0.3, so there is no frame with
  // a bare chin between them.
  const beard =
    stays > 0.4
      ? fill(shape, tone) +
        times(7, i => {
          // Seven strands from -45 to 45. The outer ones end 45 higher, which follows the pointed
          // shape.
          const x = (i - 3) * 15;
          return line(
            `M${chin[0] + x} ${chin[1] + 16}Q${chin[0] + x * 1.3 + sway * 0.4} ${chin[1] + 110} ${chin[0] + x * 0.5 + sway * 0.8} ${chin[1] + 205 - Math.abs(x)}`,
            blend(tone, '#8A8298', 0.4),
            4,
          );
        }) +
        line(
          `M${chin[0] - 40} ${chin[1] - 22}Q${chin[0] - 14} ${chin[1] - 36} ${chin[0]} ${chin[1] - 24}Q${chin[0] + 14} ${chin[1] - 36} ${chin[0] + 40} ${chin[1] - 22}`,
          blend(tone, '#FFFFFF', 0.5),
          15,
        )
      : '';
  const goal = to[0] ?? what;
  // With nobody and nothing named, butterflies fly out. Something without wings can fly too, if
  // the text speaks of a bird or the like.
  const flies = !goal || isWinged(goal) || /butterfl|bird|bee|bat|moth|dove/i.test(told);
  const gone = from(0.38, 0.98);
  const spot = (i: number, between: (a: number, b: number) => number): Point => {
    // Steps of 0.618 spread the places evenly over the length without rows: 1, 2 and 3 land at
    // about 139, 53 and 192. The width shrinks from 56 at the top to 14 at the bottom, so what
    // replaces the beard keeps its outline.
    const down = ((i * 0.618) % 1) * long * 0.9;
    const half = 56 * (1 - down / long / 1.2);
    return [chin[0] + between(-half, half), chin[1] + down];
  };
  // Scaled by the longer side, so that a long thing and a tall one take up the same room, 84 times
  // scale. The shift by i keeps the copies from moving in step.
  const own = (i: number, scale: number, turn: number) =>
    !goal || /butterfl/.test(goal.name)
      ? place(butterfly(clock * 13 + i, goal?.thing?.colour ?? TONES[i % TONES.length]!), { scale: scale * 0.9, turn })
      : goal.draw({
          scale: (scale * 84) / Math.max(goal.tall, goal.wide),
          y: 40 * scale,
          isAloft: true,
          turn,
          as: { gait: 'run', phase: (clock * 2 + i * 0.3) % 1 },
        });
  const flock =
    out > 0
      ? many(30, 9, ({ between }, i) => {
          const [x, y] = spot(i, between);
          const a = between(0, 6.283);
          // The first five stay within 190 of the face, the others scatter up to 560. At gone 0
          // the distance is 0, so they start where the beard hung.
          const far = (i < 5 ? 190 : between(150, 560)) * gone ** 0.7;
          return place(own(i, mix(0.5, between(0.75, 1.25), gone), 24 * Math.sin(clock * 3 + i)), {
            x: x + Math.cos(a + clock * 0.4) * far + 20 * Math.sin(clock * 2.2 + i * 2),
            y: y - 190 * gone ** 0.8 + Math.sin(a + clock * 0.4) * far * 0.8,
          });
        }) +
        // One of them likes his nose.
        (from(0.7, 0.78) > 0
          ? place(own(2, 0.72, -12), {
              x: mix(hx + 250, hx + 16, from(0.7, 0.8)),
              y: mix(hy - 190, hy + 22, from(0.7, 0.8)),
            })
          : '')
      : '';
  const noodles =
    out > 0.3
      ? times(17, i => {
          const x = (i - 8) * 6.6;
          const swing = 14 * Math.sin(clock * 3 + i * 0.7) + sway * 0.5;
          return line(
            `M${chin[0] + x} ${chin[1] - 26 + Math.abs(x) * 0.1}C${chin[0] + x * 1.9 + swing} ${chin[1] + 60} ${chin[0] + x * 0.8 - swing} ${chin[1] + 130} ${chin[0] + x * 1.5 + swing} ${chin[1] + 196 + (i % 4) * 22}`,
            i % 3 ? '#F6D478' : '#E8B84E',
            11,
          );
        }) +
        [0, 1, 2]
          .map(
            i =>
              disc(
                chin[0] + [-34, 30, -8][i]! + 5 * Math.sin(clock * 3 + i),
                chin[1] + [36, 84, 142][i]!,
                22,
                '#8A4A2E',
              ) +
              disc(
                chin[0] + [-38, 24, -14][i]! + 5 * Math.sin(clock * 3 + i),
                chin[1] + [26, 74, 132][i]!,
                12,
                '#D8342E',
                7,
              ),
          )
          .join('')
      : '';
  const things =
    out > 0.3
      ? many(26, 4, ({ between }, i) => {
          const [x, y] = spot(i, between);
          return place(own(i, 0.95, 12 * Math.sin(clock * 3 + i)), { x, y: y + 6 * Math.sin(clock * 4 + i) });
        })
      : '';
  // Each cloud shrinks and fades as it moves outwards, and at the end of its span it has no size
  // left.
  const puff = many(out > 0 ? 18 : 0, 3, ({ between }, i) => {
    const part = from(0.37, 0.56);
    const a = between(0, 6.283);
    return disc(
      chin[0] + Math.cos(a) * 190 * part,
      chin[1] + 90 + Math.sin(a) * 190 * part,
      60 * (1 - part),
      i % 2 ? '#FFFFFF' : '#E6D8FF',
      undefined,
      { opacity: 0.85 * (1 - part) },
    );
  });
  // Only one result is drawn: noodles win over whatever flies, and things come when neither
  // applies. The camera takes its height from the head.
  return {
    drawing:
      seen.drawing +
      beard +
      (NOODLES.test(told) ? noodles : flies ? '' : things) +
      puff +
      (flies && !NOODLES.test(told) ? flock : ''),
    glow:
      shine(chin[0], chin[1] + 80, 420, '#FFE9C8', 0.8 * blow + 0.18 * after) +
      (isSpell ? shine(wand[0], wand[1] - 60, 90 + 120 * blow, '#BFA8FF', 0.8) : ''),
    view: near(isUp, scene.time, hy + 110),
    isAlone: true,
  };
}
