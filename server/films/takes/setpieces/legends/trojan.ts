/*
 * Draws one scene as SVG text: a wheeled wooden horse rolls in from the left, night falls, a flap
 * in its belly drops and heads rise in the opening. The running time is cut into four stages,
 * rolls, night, opens and looks, and the moving parts are worked out from these and the clock,
 * with nothing kept between frames. The horse is built around its own origin and then placed at x;
 * pullers, shadow and camera use the same x, so they stay with it.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { framedAs, frameOf } from '../adventure/frame';
import { sat } from '../beasts/sitter';
import { extra, going } from '../kit';
import { heaven, skyFor } from '../sky/heaven';

/** A present that is larger than the gate, and somebody is in it. */

export function woodenhorse(scene: Scene): Shown {
  const { to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const { tone } = skyFor(scene);
  const ground = high * (isTall ? 0.52 : 0.6);
  const k = isTall ? 1.16 : 0.92;
  // Night begins at 0.4, just before the rolling ends at 0.42, while the door waits for the full
  // night and the heads wait for the open door.
  const [rolls, night, opens, looks] = [from(0, 0.42), from(0.4, 0.54), from(0.54, 0.64), from(0.64, 0.72)];
  const x = mix(-wide * 1.5, isTall ? -20 : 0, rolls);
  const isMoving = rolls < 1;
  const wood = (colour: string) => tone(colour);
  // The turn follows x, so the wheels stop exactly when the horse does. A rim of radius 58 that
  // doesn't slip turns 57.3 / 58, about 1 degree per unit of way, and 0.9 is close to that.
  const wheel = (wx: number) =>
    place(
      disc(0, 0, 58, wood('#5A3A28')) +
        disc(0, 0, 42, wood('#9A6A42')) +
        times(4, i =>
          line(`M0 0L${50 * Math.cos((i * Math.PI) / 2)} ${50 * Math.sin((i * Math.PI) / 2)}`, wood('#5A3A28'), 12),
        ) +
        disc(0, 0, 13, wood('#5A3A28')),
      { x: wx, y: -56, turn: x * 0.9 },
    );
  const planks = (d: string, colour: string) => fill(d, wood(colour));
  // Whoever is in there looks out of the door in its belly, and then they come.
  const inside = to.length ? to : [extra('a soldier in a helmet')];
  // With fewer than three inside, the list starts over: two give first, second, first. The index
  // relies on a list that is never empty, which the extra soldier ensures.
  const heads = times(3, i => {
    const one = inside[i % inside.length]!;
    // A person 500 tall is put at -56 and drawn 290 high, so their top is near -346, and what
    // hangs below the door's lower edge at -296 is clipped away.
    const put = { x: -62 + i * 62, y: one.isPerson ? -306 + one.tall * 0.5 : -306 + (i % 2) * 8 };
    // The heads come up one after another: at looks 0.5 they are 0.8, 0.5 and 0.2 out, and the
    // last arrives just as looks reaches 1.
    const out = Math.max(0, Math.min(1, looks * 1.6 - i * 0.3));
    return out <= 0
      ? ''
      : one.isPerson
        ? one.draw({
            x: put.x,
            y: put.y + 130 * (1 - out),
            scale: 0.58,
            isAloft: true,
            pose: { face: i % 2 ? 'sly' : 'grin', gaze: Math.sin(now * 2 + i), nod: 8 },
          })
        : (sat(one, {
            ...put,
            y: put.y + 130 * (1 - out) + 30,
            high: 150,
            clock: now + i,
            face: 'sly',
            gaze: Math.sin(now * 2 + i),
          }) ?? one.draw({ ...put, scale: 110 / one.tall, isAloft: true }));
  });
  const door = 'M-104 -420H104V-296H-104Z';
  // Later pieces cover earlier ones, so the heads lie over the dark doorway and under the flap.
  // The flap swings about the lower edge: closed it spans -420 to -291, at opens 0.5 it is a strip
  // 5 high at -296, and at 1 it hangs down to -167.
  const horse =
    rect(-300, -112, 600, 44, wood('#7A4E34'), 8) +
    [-196, -110, 120, 206]
      .map((lx, i) => planks(`M${lx - 34} -320H${lx + 34}L${lx + 24} -108H${lx - 24}Z`, i % 2 ? '#A8744A' : '#8A5C3A'))
      .join('') +
    planks('M-250 -470Q-330 -420 -316 -280L-286 -270Q-290 -380 -240 -420Z', '#6A442E') +
    planks(
      'M-262 -500Q-250 -540 -190 -540H170Q250 -530 258 -440V-330Q250 -274 180 -268H-190Q-262 -276 -268 -350Z',
      '#B8824E',
    ) +
    times(5, i => line(`M-262 ${-492 + i * 46}H256`, wood('#8A5C3A'), 6)) +
    planks('M120 -500L250 -770Q262 -800 300 -800L420 -720Q440 -700 420 -676L330 -660Q300 -560 256 -430Z', '#C28E58') +
    planks('M262 -796L276 -860L312 -800Z', '#A8744A') +
    times(7, i => planks(`M${122 + i * 20} ${-520 - i * 40}l-56 -10l34 -40Z`, '#6A442E')) +
    disc(328, -736, 13, '#2A1A1E') +
    line('M404 -690l-34 10', wood('#6A442E'), 7) +
    line('M140 -500L262 -470M276 -640L330 -660', wood('#8A5C3A'), 6) +
    fill(door, '#1E1220') +
    (opens > 0.3
      ? `<clipPath id="belly"><path d="M-104 -560H104V-296H-104Z"/></clipPath><g clip-path="url(#belly)">${heads}</g>`
      : '') +
    place(
      rect(-104, 0, 208, 124 * Math.abs(1 - 2 * opens) + 5, wood(opens > 0.5 ? '#8A5C3A' : '#B8824E'), 4) +
        (opens < 0.1 ? line('M-104 62H104', wood('#8A5C3A'), 6) : ''),
      { y: opens > 0.5 ? -296 : -420 + 124 * 2 * opens },
    ) +
    [-210, 210].map(wheel).join('');
  const gate = isTall ? 470 : 500;
  const top = ground - high * (isTall ? 0.98 : 1.1);
  // The stones are scattered by i * 97 modulo 250 instead of by chance, which keeps them in place
  // from frame to frame.
  const tower = (side: number) =>
    rect(side * (gate + 150) - 170, top, 340, ground - top + 10, tone('#D8B486')) +
    times(3, i => rect(side * (gate + 150) - 180 + i * 130, top - 60, 84, 70, tone('#D8B486'))) +
    times(16, i => rect(side * (gate + 150) - 150 + ((i * 97) % 250), top + 50 + i * 58, 70, 26, tone('#C29A6C'), 4)) +
    rect(side * (gate + 150) - 26, top + 130, 52, 120, '#3A2440', 26);
  const city =
    times(9, i =>
      rect(
        -wide + i * wide * 0.25,
        ground - high * (0.3 + 0.14 * ((i * 7) % 4)),
        wide * 0.24,
        high,
        tone(i % 2 ? '#C29A82' : '#B08A7A'),
      ),
    ) +
    rect(-wide * 1.3, top + high * 0.2, wide * 2.6, 150, tone('#E2C296')) +
    times(13, i => rect(-wide * 1.2 + i * wide * 0.2, top + high * 0.2 - 44, 66, 50, tone('#E2C296'))) +
    tower(-1) +
    tower(1);
  const pullers = [0, 1].map(i => {
    const px = x + (350 + i * 120) * k;
    const who = extra(i ? 'a young man in a white tunic' : 'a man in a red tunic');
    // Once it is dark the second puller is left out; the first sleeps until opens passes 0.4, and
    // then he is shocked.
    const tired = night > 0.3;
    return (
      (isMoving
        ? line(
            `M${x + 260 * k} ${ground - 110 * k}Q${px - 60} ${ground - 120} ${px - 30} ${ground - 190}`,
            '#E8D8B0',
            8,
          )
        : '') +
      (tired && i
        ? ''
        : isMoving
          ? going(
              who,
              {
                x: px,
                y: ground + 30 + i * 20,
                scale: 0.62 * k,
                hands: [
                  [px - 30, ground - 190],
                  [px - 50, ground - 180],
                ],
              },
              rolls * 1900,
              false,
              { lean: 24, face: 'squeeze' },
            ).drawing
          : who.draw({
              x: px,
              y: ground + 30,
              scale: 0.62 * k,
              flip: true,
              turn: 0,
              pose: { face: opens > 0.4 ? 'shocked' : 'asleep', nod: opens > 0.4 ? -6 : 16 },
            }))
    );
  });
  // The night is laid over sky, city and ground but under horse and pullers, so these keep their
  // full colours.
  return framedAs(
    frame,
    heaven(scene, ground) +
      city +
      rect(
        -wide * 1.3,
        ground - 4,
        wide * 2.6,
        high * 2,
        beam([tone('#D8B07A'), tone('#9A7450')], 0, ground, 0, high),
      ) +
      rect(-3000, -3000, 6000, 6000, '#141A4A', 0, { opacity: 0.42 * night }) +
      disc(x, ground + 46, 330 * k, '#2A1A2E', 30, { opacity: 0.35 }) +
      place(horse, {
        x,
        y: ground + 44 + (isMoving ? 5 * Math.sin(now * 13) : 0),
        scale: k,
        turn: isMoving ? 0.8 * Math.sin(now * 9) : 0,
      }) +
      pullers.join(''),
    {
      push: 0.1 + 0.2 * opens,
      at: [x, ground - 300 * k],
      glow: shine(x, ground - 310 * k, 260, '#FFC46A', 0.7 * opens),
    },
  );
}
