/*
 * Draws one moment of somebody taking a bite and showing how it tastes. The told text is sorted
 * into one of four tastes, and that choice governs the face, the shaking, the effects around the
 * head and how friends respond. The eater is posed once to find the head, and the path of the hand
 * is laid from there before the final pose. Everything then goes to near() in layers.
 */
import type { MienName } from '../../../people/miens';
import { held } from '../../holding';
import { disc, fill, flame, line, mix, type Point, place, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, isUpright, loveHeart, seenAs } from '../kit';
import { clothed, near, steam, TOP } from './furnishings';

/** Somebody tries it, and one sees by their face how it was. */

type Taste = 'bad' | 'sour' | 'hot' | 'good';
/**
 * The first match wins, so "awful curry" is hot, not bad. With no telling word at all the taste is
 * good.
 */
const tasteOf = (told: string): Taste =>
  /\b(?:lemons?|limes?|sour|vinegar|pickles?)\b/i.test(told)
    ? 'sour'
    : /\b(?:spicy|chil[il]\w*|hot sauce|peppers?|wasabi|curry|hottest)\b/i.test(told)
      ? 'hot'
      : /\b(?:terrible|awful|horrible|disgust\w*|bad|spits?|spit|yuck\w*|gross|regrets?|hates?|faces?|worst|salty|burnt|grimaces?|hard|faints?)\b/i.test(
            told,
          ) && !/\b(?:happy|delicious|smil\w*|loves?) \b/i.test(told)
        ? 'bad'
        : 'good';

/**
 * Three faces in order of time, all of them for after the bite: the first until second passes 0.5,
 * the next until third does, then the last to the end.
 */
const FACES: Record<Taste, readonly MienName[]> = {
  bad: ['disgust', 'squeeze', 'disgust'],
  sour: ['squeeze', 'shocked', 'squeeze'],
  hot: ['shocked', 'scream', 'scream'],
  good: ['shut', 'love', 'laugh'],
};

export function tasting(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const taste = tasteOf(told);
  // Between 0.34 and 0.42 neither value moves: the food stays at the mouth with the eyes shut
  // before the verdict shows.
  const [bite, after] = [from(0.14, 0.34), from(0.42, 0.48)];
  const [second, third] = [from(0.56, 0.6), from(0.74, 0.78)];
  const size = one.isPerson ? Math.max(1, 0.86 / one.high) : seenAs(one, 420, 620);
  const tall = one.tall * size;
  // Keeps the top of the head at -464 or higher, so a small eater isn't lost behind the table.
  const y = -24 - Math.max(0, 440 - tall);
  const friends = to.slice(0, 2);
  const x = friends.length ? -140 : 0;
  const face: MienName =
    after < 0.5 ? (bite > 0.7 ? 'shut' : 'glad') : FACES[taste][third > 0.5 ? 2 : second > 0.5 ? 1 : 0]!;
  const isBad = taste !== 'good';
  // A fast tremble that swings between -1 and 1 and calms to half of that by the end. It is 0 for
  // a good taste, so whatever uses it then stands still.
  const shake = isBad ? after * Math.sin(clock * 34) * (1 - 0.5 * third) : 0;
  const start: Point = [x + 110, TOP - 60];
  // Shared by both calls of act, so that the head is measured at the same place and size at which
  // the eater is drawn.
  const body = { x: x + 5 * shake, y, scale: size, isAloft: true } as const;
  const head = one.act(body).head;
  const lips: Point = [head[0] + 26, head[1] + 44];
  const isSoup = /\b(?:soup|stew|broth|sauce|porridge|curry|medicine|potion|spoon\w*)\b/i.test(told);
  // The share of the way is bite - 0.9 * after: it climbs from 0 to 1 and falls back to 0.1, so
  // the hand ends just short of where it started.
  const hand: Point = [
    mix(start[0], lips[0] + 40, bite - 0.9 * after),
    mix(start[1], lips[1] + 34, bite - 0.9 * after),
  ];
  const food = what?.thing;
  // An animal gets no hands and no spoon; it shows its dislike by turning its whole body up to 3
  // either way.
  const eats = one.act({
    ...body,
    hands: one.isPerson
      ? [
          isBad && after > 0.4 ? [x - 40 + 6 * shake, TOP - 30] : [x - 60, TOP - 24],
          taste === 'good' && after > 0.5 ? [x + 92, y - tall * 0.72] : hand,
        ]
      : undefined,
    holds: isSoup && one.isPerson ? [undefined, held({ name: 'spoon' }, { size: 1.5 })] : undefined,
    turn: one.isPerson ? 0 : 3 * shake,
    pose: {
      face,
      gaze: after > 0.5 ? 0.15 : 0.5,
      nod: after > 0.5 ? (isBad ? -7 + 3 * shake : 4 * Math.sin(clock * 5)) : 7 * bite,
      lean: isBad ? -4 * after : 2 * bite,
      miming: face === 'disgust' && third > 0.5 ? { hasTongue: true } : undefined,
    },
  });
  // Follows the hand. The size is held between 64 and 86, so a thing of 30 is drawn at 64 and one
  // of 200 at 86. Soup goes without it, having spoon and bowl instead.
  const bitten =
    food && !isSoup
      ? place(propOf(food, Math.min(86, Math.max(64, what!.tall))), {
          x: hand[0] + 8,
          y: hand[1] + 34,
          turn: 8 * shake,
        })
      : '';
  const bowl = isSoup
    ? place(
        fill('M-92 -58H92Q86 0 30 0H-30Q-86 0 -92 -58Z', '#4A6AA8') +
          disc(0, -58, 92, '#6A8AC8', 17) +
          disc(0, -57, 78, '#E08A3A', 12),
        { x: x + 130, y: TOP - 8 },
      ) + steam(clock, x + 130, TOP - 80)
    : '';
  // The inner place sizes the flame while it is still at the origin; the outer one then tips it
  // sideways and carries it to the lips.
  const fire =
    taste === 'hot' && after > 0.3
      ? place(place(flame(clock * 0.9), { scale: 1.1 * after }), { x: lips[0] + 16, y: lips[1], turn: 92 }) +
        [-1, 1].map(side => steam(clock + side, head[0] + side * 74, head[1] - 20, 1.2)).join('')
      : '';
  const lovely =
    taste === 'good' && after > 0.5
      ? times(5, i => {
          // Each heart is a fifth of a cycle from the next and starts anew at 1: with clock 1 the
          // fourth is at 0.45 + 0.6 = 1.05, hence 0.05.
          const own = (clock * 0.45 + i / 5) % 1;
          return loveHeart(own, {
            x: head[0] + (i - 2) * 74 + 16 * Math.sin(own * 9),
            y: head[1] - 60 - 190 * own,
            scale: 1 + own * 0.5,
          });
        })
      : '';
  const jolt =
    isBad && after > 0.3
      ? times(8, i => {
          const a = (i / 8) * 2 * Math.PI + 0.2;
          // The strokes pulse between 112 and 144 from their centre, and adding i keeps them out
          // of step with each other.
          const far = 128 + 16 * Math.sin(clock * 12 + i);
          return line(
            `M${head[0] + far * Math.cos(a)} ${head[1] - 10 + far * Math.sin(a)}L${head[0] + (far + 34) * Math.cos(a)} ${head[1] - 10 + (far + 34) * Math.sin(a)}`,
            taste === 'sour' ? '#FFE95A' : taste === 'hot' ? '#FF7A3A' : '#B6D86A',
            9,
            { opacity: after },
          );
        })
      : '';
  const others = friends
    .map((each, i) => {
      // People below 0.82 are scaled up to it and nobody is scaled down: a high of 0.5 gives 1.64.
      const scale = each.isPerson ? Math.max(1, 0.82 / each.high) : seenAs(each, 340, 520);
      return each.draw({
        x: 170 + i * 190,
        y: -24 - Math.max(0, 420 - each.tall * scale),
        scale,
        flip: true,
        isAloft: true,
        pose: { gaze: 0.9, ...answering(isBad ? 'laugh' : 'clap', clock, after, i) },
      });
    })
    .join('');
  const wide = isUpright(scene) ? 180 : 260;
  // The cloth covers the figures, and bowl, food and fire come after it. The top of the frame
  // follows the head, so a tall eater isn't cropped: a head at -450 moves it from -560 to -620.
  return near(
    scene,
    jolt + others + eats.drawing + clothed(wide + 160, '#F4C86A') + bowl + bitten + fire + lovely,
    { left: -wide, right: wide + (friends.length ? 60 : 0), top: Math.min(-560, head[1] - 170), low: -110 },
    taste === 'hot' ? { glow: shine(head[0], head[1], 330, '#FF6A2A', 0.4 * after) } : {},
  );
}
