/*
 * Stages a kiss between by[0] and the frog in to[0], which must both be there, and lets the told
 * text pick the ending. Either a prince steps out of a cloud, the frog stays a frog and gets a
 * crown, or the kisser turns into a frog herself. Overlapping time ramps drive lifting, drawing
 * near, kissing and the cloud, and the drawings and the camera read the same ramps. The mouth and
 * hand points are worked out first, since the frog, crown, hearts and glow hang on them.
 */
import { disc, fill, many, mix, type Point, place, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, seenAs, shown } from '../kit';

/** What one has to kiss before one knows who it is. */

const STAYS = /\b(?:stays?|still|remains?|nothing happens|doesn't|does not|only a frog|just a frog|keeps)\b/i;
/**
 * Asks for somebody turning into a frog, so "the frog turns into a prince" doesn't match.
 */
const HERSELF =
  /\b(?:she|princess|he|prince|queen) (?:turns?|becomes?|is (?:now )?|transforms?)(?: in)?(?:to)? (?:a )?frog\b/i;

/** On a palm, nearer and nearer, a kiss; and then a cloud, or only a frog. */
export function frogkiss(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const [one, frog] = [by[0]!, to[0]!];
  // Staying wins over swapping: it holds puffs at 0, so isChanged can't become true whatever
  // HERSELF finds.
  const stays = STAYS.test(told);
  const swaps = HERSELF.test(told);
  const prince = to[1] ?? extra('a young prince');
  const [lifts, near, kiss] = [from(0.04, 0.24), from(0.24, 0.42), from(0.4, 0.46) * (1 - from(0.5, 0.56))];
  const close = near * (1 - from(0.5, 0.58));
  const puffs = stays ? 0 : from(0.54, 0.8);
  const isChanged = !stays && puffs > 0.3;
  const size = 600 / one.tall;
  const px = isUp ? -180 : -230;
  const small = seenAs(frog, 150, 190);
  // Her drawn height is 600 whatever her own size, so the mouth lies at 40 - 600 * 0.83 = -458.
  const mouth: Point = [px + 92 * size * one.high, 40 - one.tall * size * 0.83];
  // Its own mouth comes to hers.
  const half = (frog.wide * small) / 2;
  // The height follows lifts and the sideways way follows near, so the frog is raised first and
  // then drawn in.
  const hand: Point = [
    mix(px + 190, mouth[0] + half - 96, near),
    mix(-190, mouth[1] + frog.tall * small * 0.62, lifts),
  ];
  const later = from(0.62, 0.72);
  const princess =
    swaps && isChanged
      ? frog.draw({ x: px, y: 50 - 40 * Math.abs(Math.sin(clock * 5)), scale: seenAs(frog, 210, 280), as: {} })
      : one.draw({
          x: px,
          y: 40,
          scale: size,
          hands: isChanged && !swaps ? undefined : [undefined, hand],
          pose: {
            face: kiss > 0.2 ? 'kiss' : stays && later > 0.4 ? 'disgust' : isChanged ? 'shocked' : 'tender',
            lean: 8 * near - (isChanged ? 16 : stays ? 10 * later : 0),
            nod: 4,
            gaze: 0.9,
          },
        });
  const croak = 1 + 0.05 * Math.sin(clock * 9);
  const sitting =
    isChanged && !swaps
      ? ''
      : frog.draw({
          x: hand[0] + 34,
          y: hand[1] + 6,
          scale: small * (stays ? croak : 1),
          flip: true,
          isAloft: true,
        });
  const born =
    isChanged && !swaps
      ? prince.draw({
          x: isUp ? 190 : 230,
          y: 40,
          flip: true,
          scale: 600 / prince.tall,
          pose: {
            face: puffs > 0.9 ? 'glad' : 'surprise',
            gaze: 0.9,
            arms: [
              [50, 96],
              [-50, -96],
            ],
          },
        })
      : '';
  // The figures change places at puffs 0.3, while the discs still have 0.7 of their size and hide
  // the switch. The cloud sits over whoever changes: her own place in a swap, otherwise the
  // prince's.
  const cloud =
    puffs > 0 && puffs < 1
      ? many(26, 4, ({ between }, i) => {
          const a = between(0, 6.283);
          const far = 230 * puffs ** 0.5 * between(0.2, 1);
          return disc(
            (swaps ? px : isUp ? 190 : 230) + far * Math.cos(a),
            -270 + far * 1.2 * Math.sin(a),
            between(60, 110) * (1 - puffs) * Math.min(1, puffs * 8),
            ['#FFFFFF', '#E4F8D8', '#FFE2F0'][i % 3]!,
          );
        })
      : '';
  // The sine is 0 at both ends of a heart's rise, so its jump back to the start isn't seen.
  const hearts = times(5, i => {
    const own = (clock * 0.5 + i / 5) % 1;
    return place(
      fill('M0 18C-32 -4 -24 -28 -8 -24C-2 -22 0 -16 0 -14C0 -16 2 -22 8 -24C24 -28 32 -4 0 18Z', '#FF6A90', {
        opacity: Math.sin(Math.PI * own) * Math.max(kiss, isChanged ? 1 : 0),
      }),
      {
        x: mouth[0] + 60 + 60 * Math.sin(i * 2.4),
        y: mouth[1] - 60 - 190 * own,
        scale: 1 + own,
      },
    );
  });
  const crown =
    stays && later > 0.3
      ? place(propOf({ name: 'crown' }, 34), { x: hand[0] + 18, y: hand[1] - frog.tall * small * 0.84 })
      : '';
  return shown(
    scene,
    princess + sitting + crown + born + cloud + hearts,
    // The kiss is seen from near by.
    isUp
      ? {
          left: mix(-350, px - 110, close),
          right: mix(350, px + 330, close),
          top: mix(-680, mouth[1] - 190, close),
          low: mix(90, mouth[1] + 330, close),
        }
      : { left: -520, right: 520, top: -660, low: 90 },
    {
      glow:
        shine(mouth[0] + 70, mouth[1] + 30, 260, '#FFE2F0', 0.5 * kiss) +
        shine(isUp ? 190 : 230, -280, 520, '#FFFFFF', puffs * (1 - puffs) * 2.4),
    },
  );
}
