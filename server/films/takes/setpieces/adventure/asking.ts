/*
 * Draws a visitor who comes down in a saucer, walks over to a host, asks for something in a
 * picture bubble and is answered with another picture. Five shares of the film, taken from
 * `scene.from`, drive it all: positions, faces, arms and bubbles are mixed from them, while the
 * clock only adds swinging, hopping and blinking. The guest has to be posed before their luggage,
 * since the crate and the phone hang from the hand position that comes back with the drawing.
 */
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, shown } from '../kit';
import { saucer } from './encounter';

/** Somebody has come from very far for one small thing, and asks for it politely. */

const WAVES = (now: number, part: number) =>
  disc(0, 30, 11, '#3A4A7A') +
  times(3, i =>
    line(`M${-24 - i * 22} ${14 - i * 20}Q0 ${-16 - i * 30} ${24 + i * 22} ${14 - i * 20}`, '#3A4A7A', 13, {
      opacity: part >= 1 || (now * 2.4) % 4 > i ? 1 : 0.22,
    }),
  );

/** What somebody says, as a picture; it points down to them. */
const said = (drawing: string, part: number, way: number) =>
  part <= 0.02
    ? ''
    : place(
        fill(`M${way * 20} 84L${way * -50} 150L${way * 62} 80Z`, '#FFFFFF') +
          rect(-150, -100, 300, 190, '#FFFFFF', 64) +
          drawing,
        { scale: Math.min(1, part * 1.1) },
      );

export function asking(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('a small green alien');
  const host = to[0] ?? extra(/\bmarket\b/i.test(told) ? 'a shop assistant in an apron' : 'a man in a bathrobe');
  const isWireless = /\b(?:wi-?fi|password|internet|signal|charger)\b/i.test(told);
  // Landing and walking overlap: the guest sets off at 0.14, while the ship settles until 0.16.
  // Nothing new begins between 0.42 and 0.5, so the question stands there for a while before the
  // host thinks.
  const [lands, walks, asks, thinks, answers] = [
    from(0, 0.16),
    from(0.14, 0.32),
    from(0.34, 0.42),
    from(0.5, 0.56),
    from(0.66, 0.74),
  ];
  const wide = isTall ? 330 : 520;
  const ship = [isTall ? -170 : -330, mix(-900, -70, lands)] as const;
  const x = mix(ship[0], isTall ? -150 : -170, walks);
  const size = Math.min(1.05, 450 / one.tall);
  // It is zero before and after the walk, so that the legs stand still then.
  const step = walks > 0 && walks < 1 ? Math.sin(clock * 11) : 0;
  const speaks = asks > 0.4 && thinks < 0.3;
  const joy = answers;
  const phone = rect(-26, -92, 52, 92, '#2A2E44', 9) + rect(-20, -82, 40, 66, joy > 0.5 ? '#8AF0C8' : '#5A6490', 4);
  // The hand is led to a fixed point only from the end of the walk until the joy begins; outside
  // of that the arm angles in the pose count, and they swing up with `joy`.
  const guest = one.act({
    x,
    y: mix(-30, 40, walks) - 26 * Math.abs(Math.sin(clock * 7)) * joy,
    scale: size * mix(0.6, 1, walks),
    opacity: Math.min(1, walks * 5),
    hands: walks > 0.9 && joy < 0.4 ? [[x + 92 * size, 40 - one.tall * size * 0.52], undefined] : undefined,
    pose: {
      gaze: 0.9,
      face: joy > 0.4 ? 'cheer' : 'glad',
      legs: [
        [20 * step + 6, 4],
        [-20 * step - 6, -12 * Math.abs(step) - 3],
      ],
      arms: [
        [mix(30, 146, joy), mix(50, 170 + 10 * Math.sin(clock * 9), joy)],
        [mix(-12, -146, joy), mix(-5, -170 + 10 * Math.sin(clock * 9), joy)],
      ],
      miming: speaks ? { lips: Math.floor(clock * 8) % 2 ? 'grin' : 'small' } : undefined,
    },
  });
  const hx = isTall ? 170 : 210;
  const tall = host.tall;
  // `answers` is asked first, because `thinks` stays high once it has risen. The factor `1 -
  // answers` takes the thinking arm down again in the same way.
  const person = host.draw({
    x: hx,
    y: 36,
    flip: true,
    scale: Math.min(1.05, 520 / tall),
    pose: {
      gaze: 0.9,
      face: answers > 0.4 ? 'glad' : thinks > 0.4 ? 'thinking' : lands > 0.3 ? 'shocked' : 'calm',
      arms: [
        [mix(12, answers > 0.3 ? 70 : 22, asks), mix(5, answers > 0.3 ? 96 : 20, asks)],
        [mix(-12, -118, thinks * (1 - answers)), mix(-3, 158 + 6 * Math.sin(clock * 8), thinks * (1 - answers))],
      ],
    },
  });
  const icon = isWireless
    ? place(WAVES(clock, 0), { x: -44, y: 4, scale: 1.1 })
    : what?.thing
      ? place(propOf(what.thing, 130), { x: -52, y: 64 })
      : disc(-50, 0, 24, '#3A4A7A');
  const question =
    line('M30 -34Q34 -64 66 -62Q98 -56 90 -24Q84 -6 62 4V20', '#E8484E', 15) + disc(62, 48, 10, '#E8484E');
  const carried =
    what?.thing && !isWireless && walks > 0
      ? place(
          times(3, i => place(propOf(what.thing!, 96), { x: (i - 1) * 32, y: -6, turn: (i - 1) * 9 })) +
            rect(-58, -52, 116, 56, '#E8B24E', 8) +
            rect(-58, -40, 116, 8, '#C88A34'),
          { x: guest.far[0] + 14, y: guest.far[1] + 30, scale: size * walks },
        )
      : '';
  // Both bubbles hang from this height. A guest 400 tall is drawn at 1.05, so 420 high, which
  // gives -550, and the frame below then reaches up to -720 instead of -680.
  const top = -one.tall * size - 130;
  return shown(
    { ...scene, others: [] },
    place(saucer(clock, from(0.08, 0.18), from(0.12, 0.2)), { x: ship[0], y: ship[1], scale: isTall ? 0.66 : 0.86 }) +
      person +
      guest.drawing +
      carried +
      (isWireless ? place(phone, { x: guest.far[0], y: guest.far[1] + 30, turn: 6, scale: walks * size }) : '') +
      place(said(icon + question, asks * (1 - answers), 1), { x: x + 70, y: top, scale: 1.02 }) +
      place(
        said(
          isWireless
            ? times(5, i => disc(-80 + i * 40, 0, 13, '#3A4A7A'))
            : line('M-60 0H50M16 -36L56 0L16 36', '#3E9A62', 18),
          answers,
          -1,
        ),
        { x: hx - 60, y: top - 60, scale: 0.9 },
      ),
    { left: -wide, right: wide, top: Math.min(-680, top - 170), low: 110 },
    { glow: shine(ship[0], ship[1] - 150, 380, '#B8FFD8', 0.4) },
  );
}
