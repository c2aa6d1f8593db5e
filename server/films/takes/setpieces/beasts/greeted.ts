/*
 * Draws a pet waiting at a front door and the moment its owner comes in. Four stretches of time
 * overlap on purpose: the pet hears something, the door opens, the owner steps through, and the
 * pet turns round and leaps. Light, owner and door leaf are stacked in that order within one
 * drawing, so the owner appears from behind the leaf. The pet is drawn after them and stays in
 * front.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, going, isUpright, shown } from '../kit';
import { sat } from './sitter';

const WOOD = '#3E7E86';

/** Nose to the door, and a tail that knows who is coming; and then there is nothing else in the world. */
export function greeted(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const pet = by[0]!;
  const owner = to.find(one => one.isPerson) ?? extra('a young woman with a red scarf');
  const opens = from(0.36, 0.46);
  const comes = from(0.44, 0.6);
  const leaps = from(0.58, 0.66);
  const [left, wide, top] = [-170, 340, -720];
  // Ends at 0.4, after the door has begun to move at 0.36, so the key marks still show while it
  // starts to open.
  const hears = time > 0.24 && time < 0.4;
  const light = opens > 0 ? rect(left, top, wide, 720, '#F2C880') : '';
  // The door opens by getting narrower, from 340 to 34. Panels and knob are placed as shares of
  // this width and so shrink along with it.
  const leaf = wide * Math.max(0.1, 1 - 0.9 * opens);
  // The owner isn't drawn before the entrance begins. The stride runs on the clock until comes
  // reaches 1 and is then held at 0, or the legs would go on walking on the spot. The arms open
  // halfway in.
  const door =
    rect(left - 34, top - 34, wide + 68, 760, '#F4EDE2', 8) +
    light +
    (comes > 0
      ? going(
          owner,
          {
            x: mix(0, 20, comes),
            y: mix(-30, 16, comes),
            scale: mix(0.8, 1.08, comes),
            hands:
              comes > 0.5
                ? [
                    [150, -330],
                    [-110, -330],
                  ]
                : undefined,
          },
          comes < 1 ? clock * 260 : 0,
          false,
          {
            face: leaps > 0.1 ? 'laugh' : 'glad',
            lean: 8 * leaps,
            nod: 10 * leaps,
          },
        ).drawing
      : '') +
    fill(`M${left} ${top}H${left + leaf}V${opens > 0 ? 30 * opens : 0}L${left} 0Z`, WOOD) +
    fill(
      `M${left + leaf * 0.16} ${top + 60}H${left + leaf * 0.84}V${top + 300}H${left + leaf * 0.16}ZM${left + leaf * 0.16} ${top + 350}H${left + leaf * 0.84}V-60H${left + leaf * 0.16}Z`,
      shade(WOOD, 0.16),
    ) +
    disc(left + leaf * 0.9, -330, 15 * Math.max(0.3, 1 - opens), '#E8C04A');
  // High jumps once the leap has begun, a short quick trembling while it listens, and stillness
  // otherwise.
  const jump = leaps > 0 ? 110 * Math.abs(Math.sin(clock * 6)) : hears ? 16 * Math.abs(Math.sin(clock * 15)) : 0;
  const x = mix(isTall ? -60 : -90, isTall ? 150 : 180, leaps);
  const high = isTall ? 470 : 440;
  // Seen from behind until the leap is at 0.3, then turned and flipped in the same instant. The
  // raised paw subtracts the jump as the body does, so it goes up with it. Its clock runs faster
  // when the pet is excited.
  const dog =
    sat(pet, {
      x,
      y: 110 - jump,
      high,
      clock: leaps > 0 || hears ? clock * 6 : clock * 2.6,
      isBehind: leaps < 0.3,
      flip: leaps >= 0.3,
      face: 'laugh',
      lean: leaps > 0 ? -8 + 5 * Math.sin(clock * 12) : 2 * Math.sin(clock * 1.4),
      nod: hears ? 8 * Math.sin(clock * 8) : 3 * Math.sin(clock),
      paws: leaps > 0.3 ? [[x - 96, -150 - jump], undefined] : undefined,
    }) ?? pet.draw({ x, y: 110 - jump, scale: Math.min(high / pet.tall, 420 / pet.wide), flip: leaps > 0.3 });
  const hearts =
    leaps > 0.3
      ? times(6, i => {
          // Six hearts share one loop, a sixth apart, and are fully faded when they start again
          // below.
          const own = (clock * 0.6 + i / 6) % 1;
          return place(fill('M0 20C-46 -16 -24 -46 0 -22C24 -46 46 -16 0 20Z', '#F0506A', { opacity: 1 - own }), {
            x: 70 + (i - 2.5) * 70,
            y: -430 - 250 * own,
            scale: 0.8 + own * 0.5,
          });
        })
      : '';
  const key = hears
    ? times(3, i => line(`M${200 + i * 26} ${-300 - i * 8}q16 ${-18 - i * 8} 0 ${-40 - i * 18}`, '#FFE27A', 9))
    : '';
  const mat = fill('M-230 60L-190 16H190L230 60Z', '#B8604A') + line('M-190 38H190', '#E0A080', 6);
  return shown(
    scene,
    door + mat + disc(x, 114, 170, '#00000030', 20) + dog + key + hearts,
    { left: isTall ? -310 : -470, right: isTall ? 310 : 470, top: -790, low: 130 },
    { glow: opens > 0 ? shine(0, -420, 420, '#FFD88A', 0.16 * opens) : '' },
  );
}
