import type { MienName } from '../../../people/miens';
import { cheekOf, entwined, levelWith, withHeadAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { fill, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, type Put, propOf, type Scene, type Shown } from '../../stage';
import { perched } from '../hearts/perches';
import { clockOf, extra, isUpright, loveHeart } from '../kit';

/** Two who hold each other, so near that one sees why; and what somebody gives to whom they love. */

const hearts = (clock: number, [x, y]: Point, part: number) =>
  part <= 0.02
    ? ''
    : times(4, i => {
        const own = (clock * 0.42 + i / 4) % 1;
        return loveHeart(
          own,
          {
            x: x + (i - 1.5) * 70 + 16 * Math.sin(own * 8),
            y: y - 190 * own,
            scale: 0.9 + own * 0.4,
          },
          part,
        );
      });

/** How they look while they do it: both, or each in their own way. */
function feltIn(told: string): readonly [MienName, MienName] {
  if (/\b(?:tight\w*|squeez\w*|breathe|crush\w*|awkward\w*)\b/i.test(told)) return ['laugh', 'pain'];
  if (/\b(?:comfort\w*|consol\w*)\b/i.test(told)) return ['tender', 'crying'];
  if (/\b(?:cr(?:y|ies|ying)|tears?|goodbye|farewell|funeral|sad\w*|miss\w*|sorry|forgiv\w*)\b/i.test(told))
    return ['crying', 'crying'];
  return ['tender', 'laugh'];
}

export function hugs(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Whoever learns it needs somebody for it.
  const two = [...by, ...to, extra('a little girl')].slice(0, 2) as unknown as readonly [Player, Player];
  const [close, around] = [from(0.08, 0.34), from(0.2, 0.38)];
  const [first, second] = feltIn(told);
  const tight = second === 'pain' ? around * Math.abs(Math.sin(clock * 3)) : 0;
  const rock = 2.6 * Math.sin(clock * 2.2) * around;
  const [a, b] = holding(
    two,
    (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend, close);
      const put: Put = {
        y: y + 30,
        flip,
        pose: {
          legs,
          lean: lean + 3 * around + 2 * tight + (flip ? -rock : rock),
          nod: 7 * around - (flip ? 10 * tight : 0),
          gaze: 0.75,
          face: around > 0.5 ? (flip ? second : first) : /crying/.test(second) ? 'sorrow' : 'glad',
          wept: /crying/.test(second) ? clock : 0,
        },
      };
      return { ...put, x: withHeadAt(who, (flip ? 1 : -1) * mix(140, cheekOf(who), close), put) };
    },
    around,
  );
  const eyes = (a.head[1] + b.head[1]) / 2;
  const wide = isUpright(scene) ? 200 : 320;
  const bag = what?.thing
    ? place(propOf(what.thing, Math.min(210, Math.max(120, what.tall))), { x: isUpright(scene) ? 150 : 230, y: 40 })
    : '';
  return perched(
    scene,
    bag + entwined(a, b) + hearts(clock, [0, eyes - 110], second === 'laugh' ? from(0.44, 0.6) : 0),
    { left: -wide, right: wide, top: eyes - 190, low: Math.min(60, eyes + 360) },
    { glow: shine(0, eyes, 330, '#FFE2B8', 0.16 * around) },
  );
}

/** Out from behind their back; and what that does to the other's face. */
export function presenting(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const [giver, other] = [by[0]!, to[0]!];
  const [shows, takes] = [from(0.12, 0.28), from(0.42, 0.56)];
  const moved = from(0.3, 0.38);
  const end = from(0.62, 0.72);
  // Who cried before doesn't any more.
  const isComfort =
    /\b(?:crying|sad|lonely|sick) (?:little |old |young )?(?:boy|girl|child|kid|man|woman|friend|brother|sister|baby|mother|father)\b/i.test(
      told,
    );
  const cries = !isComfort && /\b(?:cr(?:y|ies|ying)|tears?)\b/i.test(told);
  const kisses = /\bkiss\w*/i.test(told);
  const refuses = /\b(?:throws?|refus\w*|rejects?|laughs? at|walks? away|does ?n['’]?t (?:want|like))\b/i.test(told);
  const x = isUpright(scene) ? 128 : 160;
  const low = Math.min(giver.tall, other.tall);
  const face: MienName = refuses
    ? end > 0.4
      ? 'disgust'
      : moved > 0.4
        ? 'surprise'
        : 'calm'
    : end > 0.4
      ? cries
        ? 'moved'
        : kisses
          ? 'kiss'
          : 'laugh'
      : moved > 0.4
        ? isComfort
          ? 'surprise'
          : 'shocked'
        : isComfort
          ? 'crying'
          : 'calm';
  const closer = kisses ? end : 0;
  const hold: Point = [mix(mix(-x - 40, -20, shows), x - 66, takes), -low * 0.56];
  const gives = giver.act({
    x: -x,
    y: 30,
    hands:
      shows > 0.1
        ? [takes < 0.7 ? hold : [-x + 60, -giver.tall * 0.5], takes < 0.5 ? [hold[0] - 26, hold[1] + 16] : undefined]
        : [
            [-x - 30, -giver.tall * 0.5],
            [-x - 50, -giver.tall * 0.48],
          ],
    pose: {
      face: end > 0.5 ? (refuses ? 'sorrow' : kisses ? 'blush' : 'laugh') : shows > 0.5 ? 'love' : 'blush',
      gaze: 0.9,
      lean: 3 * shows,
    },
  });
  const { y } = kisses ? { y: Math.min(0, (other.tall - giver.tall) * 0.9) * closer } : { y: 0 };
  const receives = other.act({
    x: mix(x, giver.isPerson ? -x + 92 : x, closer),
    y: 30 + y - (face === 'laugh' ? 14 * Math.abs(Math.sin(clock * 5)) : 0),
    flip: true,
    hands:
      takes > 0.3
        ? [
            [hold[0] - 10 - 120 * closer, hold[1] + 10],
            [hold[0] + 24, hold[1] + 30],
          ]
        : moved > 0.4
          ? [
              [x - 46, -other.tall * 0.8],
              [x + 12, -other.tall * 0.8],
            ]
          : undefined,
    pose: { face, gaze: 0.9, nod: kisses ? 3 : 5, lean: 2 + 7 * closer, wept: cries ? end * 3 : 0 },
  });
  const size = Math.min(170, low * 0.34, Math.max(110, what?.tall ?? 0));
  const isFlowers = /flower|rose|tulip|daisy|bouquet|lily|sunflower|poppy/.test(what?.name ?? '');
  const isCard = /card|valentine/.test(`${what?.noun} ${what?.name}`);
  const card =
    rect(-58, -150, 116, 150, '#FFE4EA', 6) +
    rect(-58, -150, 116, 150, 'none', 6, { stroke: '#F0899E', strokeWidth: 5 }) +
    place(fill('M0 14C-34 -10 -18 -36 0 -18C18 -36 34 -10 0 14Z', '#E8304E'), { y: -64, scale: 1.5 });
  const thing = isCard
    ? place(card, { x: hold[0] - 90 * closer, y: hold[1] + 60, turn: 5 })
    : what?.thing
      ? isFlowers
        ? place(
            times(5, i => place(propOf(what.thing!, 132), { turn: (i - 2) * 17, y: -8 })) +
              fill('M-38 -70L38 -70L14 26H-14Z', '#F4E2C8') +
              fill('M-26 -24H26L20 -8H-20Z', '#E8485E'),
            { x: hold[0] - 90 * closer, y: hold[1] + 40 },
          )
        : place(propOf(what.thing, size), { x: hold[0] - 90 * closer, y: hold[1] + size * 0.6 })
      : '';
  const top = Math.min(gives.head[1], receives.head[1]);
  const wide = isUpright(scene) ? 255 : 380;
  return perched(
    scene,
    (shows < 0.3 ? thing : '') +
      gives.drawing +
      receives.drawing +
      (shows < 0.3 ? '' : thing) +
      (refuses ? '' : hearts(clock, [0, top - 60], end)),
    { left: -wide, right: wide, top: top - 190, low: Math.max(-40, top + 420) },
    { glow: shine(hold[0], hold[1] - 30, 240, '#FFEFC0', 0.3 * shows * (1 - end)) },
  );
}
