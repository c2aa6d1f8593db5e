/*
 * Shows somebody beside a double that stops obeying. The told words choose between a shadow on the
 * wall and a reflection in a mirror. In the mirror, both sides take their pose from one shared
 * habit until the person freezes and the reflection carries on; the shadow starts close to its
 * owner's stance and then grows and raises its arms. Both pictures set their own exact view.
 */
import { disc, fill, line, mix, place, rect, shine } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';

/** Mirrors and shadows that do as somebody does, until they don't. */

/** What both do at first. */
function habit({ beat }: Scene, one: Player, now: number): Put {
  // The first group of words that fits decides. Hands are given in the player's own measure from
  // the feet, so whoever draws at another scale has to scale them as well.
  const told = beat.told ?? '';
  const k = one.tall;
  if (/\b(?:brush|comb|hair)/.test(told)) {
    const stroke = (Math.sin(now * 3) + 1) / 2;
    return { hands: [undefined, [k * 0.15, mix(-k * 0.97, -k * 0.72, stroke)]], pose: { nod: 4, face: 'calm' } };
  }
  if (/\b(?:wav|greet)/.test(told)) return { hands: [undefined, [k * 0.24 + k * 0.05 * Math.sin(now * 7), -k * 0.98]] };
  if (/\b(?:smil|laugh|grin)/.test(told)) return { pose: { face: 'calm' } };
  return { pose: { nod: 3 * Math.sin(now * 1.4), gaze: 0.3 * Math.sin(now) } };
}

export function doubled(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const one = [...by, ...to].find(each => each.isPerson) ?? by[0]!;
  // Another person or a tall enough thing can take the place of the reflection; the mirror itself
  // and its surroundings are passed over by name.
  const other = [...to, ...by].find(
    each => each !== one && (each.isPerson || each.high > 0.4) && !/mirror|window|wall|pool/.test(each.name),
  );
  return /\bshadow/.test(beat.told ?? '') ? shadowed(scene, one) : mirrored(scene, one, other, time * seconds);
}

const OVAL = 'M-215 -330C-215 -640 215 -640 215 -330V-90C215 40 -215 40 -215 -90Z';

/** We stand behind them; the face in the glass is the one we see. */
function mirrored(scene: Scene, one: Player, other: Player | undefined, now: number): Shown {
  const { from, beat } = scene;
  const told = beat.told ?? '';
  const isNobody =
    /\b(?:no reflection|not (?:his|her|its)|isn't in|casts? no|empty mirror|without a reflection)\b/.test(told);
  const stops = from(0.4, 0.46);
  const both = habit(scene, one, now);
  // The habit is taken at a fixed moment, 0.42 of the scene, which lies within the short span
  // where the person stops. In a scene of 10 seconds that is second 4.2, so the pose freezes close
  // to where it was.
  const still = habit(scene, one, 0.42 * scene.seconds);
  const away = stops > 0.5 ? { ...still, hands: undefined, pose: { ...still.pose, face: 'shocked' as const } } : both;
  const wakes = from(0.62, 0.8);
  const image = other ?? one;
  // Whatever its own height, the image is 640 tall in the glass. For a player of 320 the scale is
  // 2, and a hand at 48 goes to 96.
  const k = 640 / image.tall;
  const reflection = isNobody
    ? ''
    : place(
        image.draw({
          ...both,
          scale: k,
          hands: both.hands?.map(at => at && ([at[0] * k, at[1] * k] as const)) as Put['hands'],
          isAloft: true,
          pose: {
            ...both.pose,
            face: wakes > 0.4 ? 'smirk' : (both.pose?.face ?? 'calm'),
            gaze: wakes > 0.4 ? 0 : both.pose?.gaze,
          },
        }),
        { y: 210, flip: true },
      );
  // The person is drawn larger than the image, 720 against 640, since they stand nearer to us.
  const size = 720 / one.tall;
  // Wall, frame, glass and person are laid from back to front. The person is moved by draw itself,
  // so the hands need the same -330 and 330 added; the reflection is moved as a group and needs
  // only the scale.
  return {
    drawing:
      rect(-1400, -1300, 2800, 2600, '#2E2438', 0, { opacity: 0.35 }) +
      place(fill(OVAL, '#C8963E'), { scale: 1.12, y: 30 }) +
      place(line(OVAL, '#F0CC7A', 10), { scale: 1.1, y: 28 }) +
      `<clipPath id="glass"><path d="${OVAL}"/></clipPath><g clip-path="url(#glass)">${rect(-300, -700, 600, 800, '#7E98A8')}${disc(0, -260, 330, '#B4CAD2', 380, { opacity: 0.5 })}${reflection}${fill('M-215 -200L-40 -620H40L-215 0Z', '#FFFFFF', { opacity: 0.14 })}</g>` +
      one.draw({
        ...away,
        x: -330,
        y: 330,
        scale: size,
        isAloft: true,
        hands: away.hands?.map(at => at && ([-330 + at[0] * size, 330 + at[1] * size] as const)) as Put['hands'],
        pose: { ...away.pose, isBehind: true },
      }),
    glow: shine(0, -300, 420 * wakes, '#B8E0F0', 0.3 * wakes),
    view: { x: mix(-60, -6, from(0.4, 1)), y: -300, zoom: mix(1.06, 1.5, from(0.35, 1)), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/** On the wall behind them, larger than they are. */
function shadowed(scene: Scene, one: Player): Shown {
  const { time, seconds, from } = scene;
  const now = time * seconds;
  const own = from(0.38, 0.7);
  // The same player is drawn again, larger, with the arms going from 12 to about 128 degrees as it
  // breaks loose.
  const dark = one.draw({
    scale: mix(1.25, 1.7, own),
    isAloft: true,
    flip: one.isPerson ? own > 0.5 : false,
    as: { isFierce: own > 0.4, gait: own > 0.4 ? 'rear' : undefined },
    pose: {
      arms: [
        [mix(12, 128, own), mix(5, 160 + 8 * Math.sin(now * 5), own)],
        [mix(-12, -128, own), mix(-3, -160 - 8 * Math.sin(now * 5), own)],
      ],
      lean: -6 * own,
    },
  });
  // The filter drops the colours of the drawing and puts one dark tone in their place, at 0.62 of
  // its opacity, so only the outline is left. The owner takes fright once the change is 0.7 done.
  return {
    drawing:
      `<filter id="shadow" x="-5%" y="-5%" width="110%" height="110%"><feColorMatrix values="0 0 0 0 0.05 0 0 0 0 0.03 0 0 0 0 0.1 0 0 0 0.62 0"/></filter><g filter="url(#shadow)">${place(dark, { x: one.tall * 0.5, y: -30 })}</g>` +
      one.draw({ x: -one.tall * 0.42, pose: own > 0.7 ? { face: 'fear', gaze: 1 } : { gaze: 0.2 } }),
    glow: shine(-one.tall * 1.1, -one.tall * 0.4, one.tall * 1.5, '#FFC47A', 0.4 + 0.04 * Math.sin(now * 11)),
    view: { x: one.tall * 0.1, y: -one.tall * 0.95, zoom: (500 / one.tall) * mix(0.92, 1, time), isExact: true },
    isAlone: true,
  };
}
