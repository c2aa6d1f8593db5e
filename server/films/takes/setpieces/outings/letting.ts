/*
 * Draws somebody letting go of a balloon, a lantern or another thing, which then rises and shrinks
 * while they look after it. `letting` reads the beat to settle what is let go, over which land and
 * in what mood, and takes the size and hour of the picture from the land it gets. The hand, the
 * thing and the comforting friend are all placed from the same phases of time, so that they meet.
 * If lanterns rise and nobody is named for letting one go, only the swarm is left, with the people
 * in `to` watching it from behind.
 */
import { isBeast } from '../../deeds/animals/bodies';
import { disc, fill, line, many, mix, type Point, place, shine } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, going } from '../kit';
import { scenery } from '../lands';
import { heaven } from '../lands/heavens';
import { type Land, ridge } from '../lands/kit';
import { groundIn } from '../lands/reading';
import { landIn } from '../lands/setting';
import { roofs } from './roofs';

/** A balloon that somebody has let go of, and lanterns that join all the others. */

const SAD = /\b(?:sad\w*|cr(?:y|ies|ying)|tears?|weep\w*|lonely|miss(?:es|ing)?|goodbye|funeral|lose[s]?|lost)\b/;
/**
 * Like the pattern above it has no flag for capitals, so it must be given the lower-cased text. A
 * match lets the thing shrink to 0.1 of its size instead of 0.42.
 */
const GONE = /\b(?:tiny|small|dot|gone|disappears?|vanish\w*|out of sight)\b/;

/** Paper with a flame in it. */
const lantern = (clock: number, ahead: number) =>
  shine(0, -70, 190, '#FF9A3A', 0.5 + 0.1 * Math.sin(clock * 7 + ahead)) +
  fill('M-40 0Q-66 -90 -44 -136Q0 -158 44 -136Q66 -90 40 0Z', '#FFB85A') +
  fill('M-24 0Q-38 -84 -20 -140Q0 -148 20 -140Q38 -84 24 0Z', '#FFE3A0') +
  line('M-40 0H40', '#B8582A', 7) +
  disc(0, -14, 15, '#FFFBE0', 20);

/** So many of them are up there already. */
const swarm = ({ wide, high, low, now }: Land, count = 64) =>
  many(count, 27, ({ between }, i) => {
    // Grows with the index, and larger means nearer: bigger, quicker and painted later. Thanks to
    // the power most stay small; number 32 of 64 has 0.33 and a scale of about 0.24. One that
    // reaches the top begins again below.
    const far = (i / count) ** 1.6;
    const [x, start] = [between(-1.15, 1.15) * wide, between(0, 1)];
    const own = (start + now * mix(0.012, 0.03, far)) % 1;
    return place(lantern(now, i), {
      x: x + 30 * Math.sin(now * 0.5 + i) * far,
      y: mix(low + 20, -high * 1.1, own),
      scale: mix(0.1, 0.52, far),
      turn: 4 * Math.sin(now * 0.8 + i),
    });
  });

/** The hill, or the bank, on which they stand. */
const bank = ({ wide, high, tones }: Land, tone: string) =>
  fill(
    `M${-wide * 1.3} ${high * 1.2}V${high * 0.82}Q${-wide * 0.3} ${high * 0.72} ${wide * 0.3} ${high * 0.9}T${wide * 1.3} ${high * 1.1}V${high * 1.2}Z`,
    tone,
  ) +
  many(30, 6, ({ between }) => {
    // Blades grow no farther right than this, because they share one height and the bank sinks
    // away beyond it.
    const x = between(-1.1, 0.3) * wide;
    return line(`M${x} ${high * 0.86}q4 -16 ${between(-10, 14)} ${-between(20, 44)}`, tones.dark, 6, { opacity: 0.5 });
  });

export function letting(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const asked = (scene.beat.told ?? '').toLowerCase();
  // A word about lanterns in the beat counts only if the scene has no `what`; otherwise the name
  // or noun of that decides.
  const isLantern = /lantern/.test(`${what?.name} ${what?.noun}`) || (!what && /\blanterns?\b/.test(asked));
  // Words for a town or fair are taken out first, so that they don't choose the ground.
  const ground = groundIn(asked.replace(/\b(?:fair|town|city|village)\b/g, ''));
  const isWild = ground !== undefined && !/^(?:village|city|mountains)$/.test(ground);
  const own = landIn(scene, isWild ? ground : isLantern ? 'river' : 'village');
  const { wide, high, low, now, tones, hour, isTall } = own;
  const isSad = SAD.test(asked);
  const one: Player | undefined = by[0] ?? (isLantern ? undefined : extra('a little girl'));
  const lets = from(0.16, 0.26);
  const up = from(0.18, 1) ** 0.85;
  const sad = from(0.5, 0.62);
  // Measured by the longer side, so that a long, low animal fits as well.
  const size = one ? (high * (isTall ? 0.96 : 1.06)) / Math.max(one.tall, one.wide) : 1;
  const tall = one ? one.tall * size : 0;
  const [x, foot] = [-wide * (isTall ? 0.4 : 0.46), high * 0.93];
  const hand: Point = one?.isPerson
    ? [x + tall * 0.2, foot - tall * mix(0.86, 1.08, lets)]
    : [x + (one?.wide ?? 0) * size * 0.4, foot - tall];
  const goal: Point = [wide * 0.42, -high * 0.6];
  // Starts exactly at the hand, and the sideways drift is multiplied by `up`, so there is none
  // before it is let go.
  const at: Point = [mix(hand[0], goal[0], up) + wide * 0.07 * Math.sin(now * 1.5) * up, mix(hand[1], goal[1], up)];
  const thing = high * 0.5 * mix(1, GONE.test(asked) ? 0.1 : 0.42, up);
  const drawn = isLantern
    ? place(lantern(now, 0), { scale: thing / 170 })
    : what?.thing
      ? propOf(what.thing, thing)
      : propOf({ name: 'balloon', colour: '#E0283A' }, thing);
  // Those who only look on have their backs to us.
  const watchers = one ? [] : to;
  // With somebody letting go, `to` yields one friend at most, who comes from beyond the left edge
  // from 0.52 on. Walking and standing use the same height and scale, and the walk ends at the
  // place where the friend then stands, so nothing jumps at the change.
  const comes = !one ? undefined : to.find(each => each.isPerson || isBeast(each));
  const near = comes ? from(0.52, 0.7) : 0;
  const friend = comes
    ? near < 1
      ? going(
          comes,
          { x: mix(-wide * 1.4, x - tall * 0.3, near), y: foot - 10, scale: (high * 1.02) / Math.max(520, comes.tall) },
          now * 300,
          false,
          { face: 'tender' },
        ).drawing
      : comes.draw({
          x: x - tall * 0.3,
          y: foot - 10,
          scale: (high * 1.02) / Math.max(520, comes.tall),
          hands: comes.isPerson
            ? [
                [x + tall * 0.1, foot - tall * 0.62],
                [x - tall * 0.05, foot - tall * 0.7],
              ]
            : undefined,
          pose: { face: 'tender', nod: 10, lean: 6 },
        })
    : '';
  // The first hand holds on until `lets` is 1, then waves, and drops when the mood turns at `sad`
  // 0.5. From there a sad beat brings tears and the other hand higher up.
  const person = one
    ? one.draw({
        x,
        y: foot,
        scale: size,
        hands: one.isPerson
          ? [
              lets < 1 ? hand : sad > 0.5 ? undefined : [hand[0] - 10 + 12 * Math.sin(now * 5), hand[1] + 14],
              lets > 0.5 && sad < 0.5 ? undefined : [x - tall * 0.05, foot - tall * (isSad && sad > 0.5 ? 0.6 : 0.4)],
            ]
          : undefined,
        pose: {
          nod: mix(-6, -17, up ** 0.4),
          gaze: 0.75,
          face: sad > 0.5 ? (isSad ? 'crying' : 'tender') : lets > 0.3 ? (isSad ? 'worry' : 'surprise') : 'glad',
          wept: isSad ? sad * 2 : 0,
          wind: 0.24,
          wave: now,
        },
      })
    : '';
  const town =
    heaven(own) +
    ridge(own, low - high * 0.02, high * 0.16, 3, tones.hills[0]) +
    ridge(own, low + high * 0.1, high * 0.14, 6, tones.hills[1]) +
    roofs(own, low + high * 0.2, high * 0.92);
  const tone = hour === 'night' ? '#0E1C36' : hour === 'dusk' ? '#2C1E44' : tones.grass[1];
  // The friend is behind the balloon or lantern, and whoever let it go is in front of both.
  // Watchers are spread evenly about the middle: three stand at -0.34, 0 and 0.34 of `high`.
  return {
    ...whole(
      (isWild || isLantern ? scenery(own) : town) +
        (isLantern ? swarm(own) : '') +
        (one ? bank(own, tone) : '') +
        friend +
        (one ? place(drawn, { x: at[0], y: at[1] + thing * 0.1, turn: 6 * Math.sin(now * 1.7) }) : '') +
        person +
        watchers
          .map((each, i) =>
            each.draw({
              x: (i - (watchers.length - 1) / 2) * high * 0.34,
              y: high * 0.98,
              scale: (high * 0.9) / Math.max(480, each.tall),
              pose: { isBehind: true, nod: -12, wind: 0.1, wave: now },
            }),
          )
          .join(''),
      time,
      0.05,
    ),
    isLit: true,
  };
}
