/*
 * Stages skeletons making music, either at a piano in a ruined ballroom or by moonlight among
 * gravestones. `boneband` is the way in: it reads the words, hands keyboard pieces to `recital`,
 * and otherwise settles on a band, a couple or a single player. Players are posed with `act`,
 * because its result also gives the head position or the layers needed to fit instruments, a bow
 * or a falling jaw to the body. Both paths finish in `composed`, with sines of `now` keeping
 * hands, bodies and notes moving.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { faded, type Player, type Scene, type Shown } from '../../stage';
import { extra, loveHeart } from '../kit';
import { named } from '../props';
import { ballroom, grand } from './ballroom';
import { mist } from './mist';
import { composed, squareOf } from './square';

/** Skeletons make music, as they always have. */

const notes = (now: number, x: number, y: number, colour = '#FFE9A8') =>
  times(7, i => {
    // The seven notes are spread evenly over one loop. Each rises 330, and its opacity follows
    // half a sine, so it is invisible when it drops back to the start.
    const own = (now * 0.34 + i / 7) % 1;
    return faded(
      place(
        disc(-8, 0, 12, colour, 9) +
          line(i % 2 ? 'M3 -2V-46Q20 -40 22 -22' : 'M3 -2V-46L34 -54V-10', colour, 6) +
          (i % 2 ? '' : disc(24, -8, 12, colour, 9)),
        {
          x: x + 70 * Math.sin(i * 2.4 + now) + 60 * own,
          y: y - 330 * own,
          scale: 0.9 + 0.3 * (i % 3),
          turn: 14 * Math.sin(now * 2 + i),
        },
      ),
      0.95 * Math.sin(own * Math.PI),
    );
  });

/** "A skeleton plays the piano in an abandoned ballroom": and who danced there dances again. */
function recital(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const one = scene.by[0]!;
  const [x, y] = [-214, 372];
  // This must agree with where the piano is placed further down: its keys start 184 above its
  // origin, and 372 - 184 gives 188. Move the piano and this point has to move with it.
  const keys: Point = [-20, 190];
  // The absolute value makes a hand bounce off the keys instead of passing through them, and `i`
  // shifts the two hands out of step.
  const beat = (i: number) => Math.abs(Math.sin(now * 6.5 + i * 1.7));
  // Anyone who isn't a person is brought to 420 high, up to 2.6 times: 300 tall gives 1.4, while
  // 100 tall stops at 2.6.
  const size = one.isPerson ? 1.12 : Math.min(2.6, 420 / one.tall);
  // The sitting posture is spread first so that the later keys override it. Its `arms` are cleared
  // there because the arms are meant to follow the hand points above.
  const player = one.act({
    x,
    y,
    scale: size,
    isAloft: true,
    hands: one.isPerson
      ? [
          [keys[0] + 20 * Math.sin(now * 2.1), keys[1] - 34 * beat(0)],
          [keys[0] - 26 + 16 * Math.sin(now * 1.7), keys[1] - 34 * beat(1)],
        ]
      : undefined,
    pose: {
      ...postures.sit(),
      arms: undefined,
      lean: 9 + 6 * Math.sin(now * 1.6),
      nod: 8 * Math.sin(now * 3.2),
      gaze: 0.8,
      face: 'glad',
    },
  });
  const comes = from(0.2, 0.5);
  const dancers = [-330, 20, 330]
    .map((dx, i) => {
      const sway = Math.sin(now * 1.5 + i * 2);
      const at = dx + 60 * sway;
      // The dancers' floor lifts by up to 12 and never sinks below 226.
      const floor = 226 - 12 * Math.abs(Math.sin(now * 3 + i));
      const lady = extra(['a lady in a white ball gown', 'a princess in a white dress', 'a bride'][i]!);
      const lord = extra(['a gentleman in a tailcoat', 'a groom', 'an old gentleman in a tailcoat'][i]!);
      // Both partners get this same point for one hand, which keeps them joined while they sway.
      const hold: Point = [at, floor - 250];
      // The couples fade in to 0.4 and no further, so the hall shows through them.
      return faded(
        lord.draw({
          x: at - 44,
          y: floor,
          scale: 0.72,
          isAloft: true,
          hands: [hold, [at + 30, floor - 190]],
          pose: { gaze: 0.9, lean: 4 * sway },
        }) +
          lady.draw({
            x: at + 50,
            y: floor,
            scale: 0.7,
            flip: true,
            isAloft: true,
            hands: [hold, [at - 30, floor - 240]],
            pose: { gaze: 0.9, lean: -4 * sway, wind: 0.3, wave: now },
          }),
        0.4 * comes,
      );
    })
    .join('');
  // The stool and player come before the piano, so the piano covers whatever of them it overlaps.
  // The candle is set at 148, close to the piano's top edge at 372 - 230 = 142.
  return composed(
    square,
    ballroom(now, scene.time, true) +
      dancers +
      rect(x - 74, y - 178, 130, 20, '#7A3A4A', 8) +
      line(`M${x - 56} ${y - 160}V${y}M${x + 38} ${y - 160}V${y}`, '#3A2430', 10) +
      player.drawing +
      place(grand(), { x: 60, y: 372 }) +
      place(
        rect(-7, -70, 14, 70, '#F4ECD8') +
          fill(`M-11 -70Q0 ${-118 - 8 * Math.sin(now * 12)} 11 -70Z`, '#FFD86A') +
          rect(-26, -8, 52, 10, '#C89A4A', 4),
        { x: 120, y: 148 },
      ) +
      mist(now, 400, '#9AB0E8', 0.18) +
      notes(now, 130, 90),
    { push: 0.06, up: 10, glow: shine(120, 50, 300, '#FFC870', 0.55) + shine(-300, -100, 460, '#8AA8F8', 0.25) },
  );
}

/** By the moon, in the graveyard: alone, for somebody, or with the whole band. */
export function boneband(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  // This comes before the other choices, so a band with a piano is still played as a recital.
  if (/\b(?:piano|organ|harpsichord)\b/i.test(told)) return recital(scene);
  const bones = extra('a skeleton');
  const isBand = /\b(?:band|jazz|orchestra|trumpet|drums?|concert)\b/i.test(told);
  // A band rules out a couple, so "a band plays for her" keeps all three players and adds no
  // listener.
  const isPair = !isBand && /\b(?:wife|husband|girlfriend|boyfriend|love\w*|for (?:his|her|another))\b/i.test(told);
  const tools = isBand
    ? ['trumpet', 'double bass', 'saxophone']
    : [/\bviolin|fiddle\b/i.test(told) ? 'violin' : 'guitar'];
  const jaw = /\bjaw\b/i.test(told) ? from(0.54, 0.7) : 0;
  const beat = Math.abs(Math.sin(now * 5));
  // The instruments set the number of players. Missing ones are filled with the plain skeleton,
  // and in a band anybody beyond the third isn't used.
  const cast: readonly Player[] = tools.map((_, i) => scene.by[i] ?? bones);
  const played = cast
    .map((one, i) => {
      const x = isBand ? [-10, -290, 280][i]! : isPair ? -170 : 0;
      // In a band the first player stands at 366 and the others at 330, further back. Each hops by
      // up to 12, a little out of step.
      const y = (isBand && i ? 330 : 366) - 12 * Math.abs(Math.sin(now * 5 + i));
      const size = isBand ? (i ? 1 : 1.14) : 1.24;
      const tall = one.tall * size;
      const tool = tools[i]!;
      const thing = named(tool);
      const isBlown = /trumpet|saxophone/.test(tool);
      const isTall = tool === 'double bass';
      // Blown instruments are held at a share of the player's height, the trumpet at 0.82 and the
      // saxophone at 0.5. The double bass stands on the ground beside the player, and a guitar or
      // violin lies across the body.
      const at: Point = isBlown
        ? [x + 92, y - tall * (tool === 'trumpet' ? 0.82 : 0.5)]
        : isTall
          ? [x + 76, y]
          : [x - 56, y - tall * 0.36];
      // These points are derived from `at` and `tall`, so the grip holds for players of other
      // heights. `beat` moves the hand that slides or strums.
      const hands: readonly [Point, Point] = isBlown
        ? [
            [at[0] + 16, at[1] + 8],
            [at[0] - 16, at[1] + 14],
          ]
        : isTall
          ? [
              [at[0] - 6, y - tall * 0.84 + 40 * beat],
              [at[0] - 20, y - tall * 0.42],
            ]
          : [
              [x + 150 + 10 * Math.sin(now * 3), y - tall * 0.6],
              [x + 14, y - tall * 0.46 + 30 * beat],
            ];
      const seen = one.act({
        x,
        y,
        scale: size,
        hands,
        pose: { lean: (i ? 4 : 7) * Math.sin(now * 2.5 + i), nod: 9 * Math.sin(now * 5 + i), gaze: 0.7 },
      });
      // With layers, the instrument can go between the body and what belongs in front of it.
      // Without them, the whole drawing counts as the body and the front stays empty.
      const [behind = '', body = '', before = ''] = seen.layers?.() ?? ['', seen.drawing];
      const high = isTall ? tall * 0.92 : isBlown ? 92 : 300;
      // A blown instrument is fitted into 180 by 220; the others are scaled by their longer side.
      // One that is taller than wide is tilted by 62 so that it lies across the player, except the
      // double bass, which leans by only 5.
      const instrument = thing
        ? thing.draw({
            x: at[0],
            y: isTall ? y + 6 : at[1] + (isBlown ? high * 0.5 : 0),
            isAloft: true,
            scale: isBlown ? Math.min(180 / thing.wide, 220 / thing.tall) : high / Math.max(thing.tall, thing.wide),
            turn: isTall ? 5 : isBlown ? 0 : thing.tall > thing.wide ? 62 : 0,
          })
        : '';
      // Only the first player loses it. Squaring `jaw` makes the fall start slowly and speed up,
      // the sine adds a small hop, and the hop is dropped above 0.9 so that it settles at y + 14.
      const lost =
        i === 0 && jaw > 0
          ? place(
              fill('M-30 -14Q-34 20 0 24Q34 20 30 -14L18 -4H-18Z', '#F4EEDC') +
                times(5, n => rect(-18 + n * 8, -14, 5, 11, '#FFFFFF')),
              {
                x: seen.head[0] + mix(10, 120, jaw),
                y: mix(seen.head[1] + 50, y + 14, jaw * jaw) - (jaw > 0.9 ? 0 : 60 * Math.sin(jaw * Math.PI)),
                turn: 420 * jaw,
                scale: 1.2,
              },
            )
          : '';
      // The list is reversed before joining, so the first player is painted last and stands in
      // front of the others.
      return behind + body + instrument + before + lost;
    })
    .reverse()
    .join('');
  // The listener is the second of the cast, or a plain skeleton. She is flipped to face the player
  // at -170, and her bow is placed from the head `act` reports, so it nods with her.
  const wife = isPair
    ? (() => {
        const seen = (scene.by[1] ?? bones).act({
          x: 210,
          y: 366,
          scale: 1.16,
          flip: true,
          hands: [
            [180, 130],
            [236, 126],
          ],
          pose: { lean: 5 * Math.sin(now * 1.8), nod: 7 * Math.sin(now * 1.8), gaze: 0.9 },
        });
        const [hx, hy] = seen.head;
        return (
          seen.drawing +
          place(fill('M0 0L-44 -26V26ZM0 0L44 -26V26Z', '#F0506A') + disc(0, 0, 11, '#C8304A'), {
            x: hx + 6,
            y: hy - 58,
            turn: 8 * Math.sin(now * 1.8),
          }) +
          times(5, i => {
            const own = (now * 0.4 + i / 5) % 1;
            return loveHeart(own, {
              x: 40 + 80 * Math.sin(i * 2 + now),
              y: 10 - 330 * own,
              scale: 1.2 + (i % 3) * 0.4,
            });
          })
        );
      })()
    : '';
  // The tilt comes from the index alone, so it doesn't change between frames. It stays within -7
  // to 7: stones 0, 1 and 2 get -7, 0 and 7.
  const stones = times(9, i =>
    place(
      fill('M-50 0V-110Q-50 -160 0 -160Q50 -160 50 -110V0Z', i % 2 ? '#4A6A86' : '#3E5A78') +
        line('M0 -130V-60M-22 -106H22', '#2E4662', 9),
      {
        x: -760 + i * 190,
        y: 252,
        turn: ((i * 37) % 15) - 7,
      },
    ),
  );
  // The ground starts at 246 and the stones stand at 252, so it has to be painted after them to
  // bury their feet.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1700, beam(['#0E1440', '#3A3A86', '#8A5A9A'], 0, -800, 0, 240)) +
      disc(60, -200, 210, '#F09A4E') +
      [
        [-20, -260, 34],
        [130, -150, 46],
        [20, -110, 22],
      ]
        .map(([cx, cy, r]) => disc(cx!, cy!, r!, '#D87E3C'))
        .join('') +
      line(
        'M-430 260Q-400 -60 -340 -180M-404 40Q-480 -60 -500 -160M-376 -70Q-300 -150 -280 -250M-340 -180Q-350 -260 -390 -310',
        '#14163A',
        24,
      ) +
      stones +
      rect(-1400, 246, 2800, 1300, beam(['#2E5A62', '#12283A'], 0, 246, 0, 700)) +
      mist(now, 270, '#9AC8D0', 0.22) +
      wife +
      played +
      notes(now, 60, isBand ? -140 : -20),
    { push: 0.06, up: 10, glow: shine(60, -200, 460, '#FFA85A', 0.3) },
  );
}
