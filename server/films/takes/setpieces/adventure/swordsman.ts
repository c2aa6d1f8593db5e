/*
 * Shows one person slowly drawing a sword, failing to get it out, or just resting a hand on it.
 * Two numbers rule the picture: out says how much steel has left the sheath, and up how far the
 * sword has been raised from there to the guard before the face. From them come the blade's place,
 * angle and length, and the hands, the trail and the running light are then measured from the
 * blade. An opponent, if there is one, is a small thing that flies around and settles on the head.
 */
import { disc, fill, line, mix, type Point, place, rect, shine } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { seenAs } from '../kit';
import { flare, framedAs, frameOf, standing } from './frame';
import { isWild } from './standoff';
import { wildFor } from './wilds';

/** Somebody with a sword, alone, and very slow. */

const DRAWS =
  /\b(?:draws?|drawing|drew|unsheath\w*|pull(?:s|ing)?|takes? out|raises?|lifts?|cuts?|slash\w*|fights?|vs\.?|versus|against|attacks?)\b/i;
/** A blade with its guard at 0, 0 and its tip so far up. */
const blade = (long: number) =>
  fill(`M-9 0Q-5 ${-long * 0.6} 12 ${-long}L22 ${-long * 0.94}Q10 ${-long * 0.5} 9 0Z`, '#EAF2FA') +
  fill(`M3 0Q6 ${-long * 0.6} 16 ${-long * 0.97}L22 ${-long * 0.94}Q10 ${-long * 0.5} 9 0Z`, '#9FB2C8');
const hilt =
  disc(0, 0, 27, '#D8A83E', 8) +
  rect(-9, 4, 18, 104, '#2A2438', 7) +
  [0, 1, 2, 3, 4]
    .map(i => line(`M-8 ${16 + i * 19}L8 ${28 + i * 19}M8 ${16 + i * 19}L-8 ${28 + i * 19}`, '#C8BCD8', 3))
    .join('');

export function swordsman(scene: Scene): Shown {
  const { by, to, from, place: site } = scene;
  const frame = frameOf(scene);
  const { high, isTall, now, told } = frame;
  const isOwn = isWild(site, told);
  const ground = high * (isTall ? 0.16 : 0.24);
  const foot = high * (isTall ? 0.84 : 1.06);
  const tall = high * (isTall ? 1.24 : 1.66);
  const draws = DRAWS.test(told);
  // It doesn't come out, whatever he does.
  const isStuck = draws && /\b(?:stuck|can'?t|cannot|won'?t|rust\w*)\b/i.test(told);
  const wind = 0.8;
  const foe = to[0];
  // Slowly out of its sheath, then up before the face; whoever only stands there has a hand on it.
  const tugs = isStuck ? from(0.2, 0.26) * (1 - from(0.78, 0.84)) : 0;
  // The blade is never raised before it is fully out: out ends at 0.3 with a foe and at 0.58
  // without, and up begins at 0.3 and 0.6. A stuck one only jerks between 0.05 and 0.1, and one
  // that isn't drawn shows a tenth at most; in both cases up stays 0.
  const [grips, out, up] = [
    from(0.06, 0.18),
    isStuck
      ? 0.05 + 0.05 * tugs * Math.abs(Math.sin(now * 9))
      : draws
        ? from(0.18, foe ? 0.3 : 0.58)
        : 0.1 * from(0.6, 0.8),
    draws && !isStuck ? from(foe ? 0.3 : 0.6, foe ? 0.36 : 0.78) : 0,
  ];
  const x = isTall ? -70 : -90;
  const unit = tall / 520;
  const mouth: Point = [x + 44 * unit, foot - 262 * unit];
  // The direction in which the sword is pulled, about 25 degrees upward. It has to match the
  // sheath's turn of -25 and the blade's first turn of -115, which points the tip straight back
  // into the sheath.
  const way: Point = [0.9, -0.42];
  const far = out * 158 * unit;
  const drawn: Point = [mouth[0] + way[0] * (far + 18), mouth[1] + way[1] * (far + 18)];
  const guard: Point = [x + 112 * unit, foot - 318 * unit + 5 * Math.sin(now * 1.7)];
  const at: Point = [mix(drawn[0], guard[0], up), mix(drawn[1], guard[1], up)];
  const turn = mix(-115, 9, up) + 1.5 * Math.sin(now * 1.7) * up;
  // While it is being drawn the blade is only as long as the part that is out, so the tip stays at
  // the mouth and nothing has to be hidden. With unit 2 and out 0.5 it is 158 long; raised, it has
  // its full 392.
  const long = mix(Math.max(1, far), 196 * unit, up);
  // Decides whether the steel is painted behind the body, as at the hip, or in front of it.
  const isOut = up > 0.02;
  const a = (turn * Math.PI) / 180;
  // A point on the handle, so far below the guard and against the tip, whatever the turn. The
  // hands are set by it and so stay on the sword as it moves.
  const hand = (down: number): Point => [at[0] - Math.sin(a) * down * unit, at[1] + Math.cos(a) * down * unit];
  // The second hand holds the sheath until the blade is halfway up, and then takes the handle
  // below the first, at 44 against 24.
  const seen = standing(by[0]!, tall, {
    x,
    y: foot,
    hands: [grips > 0.02 ? hand(24) : undefined, up > 0.5 ? hand(44) : [mouth[0] - 30 * unit, mouth[1] + 10 * unit]],
    pose: {
      gaze: 0.55,
      face:
        isStuck && tugs < 0.4 && grips > 0.9 && now > 3
          ? 'guilty'
          : tugs > 0.3 || (foe && up > 0.9)
            ? 'squeeze'
            : 'stern',
      miming: now % 2.9 < 0.12 ? { lids: 'shut' } : undefined,
      lean: 2 + 4 * up - 9 * tugs * Math.abs(Math.sin(now * 9)),
      legs: [
        [10 + 12 * up, 8],
        [-10 - 10 * up, -12],
      ],
      wind: 0.55,
      wave: now * 0.9,
    },
  });
  const steel = place(blade(long) + place(hilt, { scale: unit * 0.72 }), { x: at[0], y: at[1], turn });
  const sheath = place(
    rect(-236 * unit, -9 * unit, 240 * unit, 18 * unit, '#1C1626', 9 * unit) +
      rect(-16 * unit, -11 * unit, 20 * unit, 22 * unit, '#D8A83E', 5),
    { x: mouth[0], y: mouth[1], turn: -25 },
  );
  // The light runs along it, from the guard to the tip.
  const runs = isStuck ? 0 : from(draws ? 0.76 : 0.78, 0.96);
  // Follows the same angle and length as the blade. The flare has no strength when runs is 0 or 1,
  // so no light is left standing at guard or tip.
  const spark: Point = [at[0] + Math.sin(a) * long * runs, at[1] - Math.cos(a) * long * runs];
  const wild = isOwn ? wildFor(frame, ground, foot, tall, wind) : undefined;
  // Hangs on up and not on time, so the trail lasts just as long as the raising: strongest at up
  // 0.5, nothing at 0 and 1. A stuck sword has up 0 and leaves none.
  const cut = draws ? Math.max(0, 1 - Math.abs(up - 0.5) / 0.5) : 0;
  const trail =
    cut > 0.05
      ? fill(
          `M${x - 230 * unit} ${foot - 300 * unit}Q${x - 40 * unit} ${foot - 640 * unit} ${x + 190 * unit} ${foot - 470 * unit}Q${x - 20 * unit} ${foot - 580 * unit} ${x - 230 * unit} ${foot - 300 * unit}Z`,
          '#FFFFFF',
          { opacity: 0.7 * cut },
        )
      : '';
  // Small things are hard to hit: it comes back, and sits down on him.
  const buzz = from(0.5, 0.74);
  const small = foe
    ? foe.draw({
        x: mix(x + 260 * unit * Math.cos(now * 2.1), seen.head[0] + 20 * unit, buzz),
        y: mix(foot - 430 * unit + 80 * unit * Math.sin(now * 5.3), seen.head[1] + 8 * unit, buzz),
        scale: seenAs(foe, 70, 110) * unit * 0.6,
        isAloft: true,
        flip: Math.sin(now * 2.1) > 0,
        as: { gait: 'run', phase: (now * 4) % 1 },
      })
    : '';
  const drawing =
    (wild?.behind ?? '') +
    disc(x, foot, tall * 0.2, '#2A1424', tall * 0.03, { opacity: 0.35 }) +
    sheath +
    (isOut ? '' : steel) +
    seen.drawing +
    (isOut ? steel : '') +
    trail +
    small +
    (wild ? wild.before + wild.air : '');
  const shown = framedAs(frame, drawing, {
    push: 0.2,
    at: [x * 0.4, seen.head[1] + 90 * unit],
    glow:
      flare(
        spark[0],
        spark[1],
        150 * unit,
        '#FFFFFF',
        runs > 0 && runs < 1 ? 0.9 * Math.sin(Math.PI * runs) + 0.2 : 0,
      ) + shine(at[0], at[1], 90 * unit, '#DCEBFF', out > 0.05 && out < 1 ? 0.35 : 0),
  });
  if (isOwn) return shown;
  const y = 70 - foot;
  // As in the standoff, this brings the feet to y 70 when the scene has a place of its own, and
  // moves the glow along with them.
  return {
    ...shown,
    drawing: place(shown.drawing, { y }),
    glow: shown.glow && place(shown.glow, { y }),
    view: { ...shown.view, x: 0, y, zoom: 1, isExact: true },
    isWhole: false,
  };
}
