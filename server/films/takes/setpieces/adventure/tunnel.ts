/*
 * Draws somebody running towards the viewer through a tunnel with a locomotive close behind. Depth
 * is faked around one vanishing point: arches, sleepers and rails spread out from it, while engine
 * and runner grow with the same progress value. Arches and sleepers loop with the running clock,
 * so the tunnel streams past for as long as the scene lasts. The engine is drawn 400 wide around
 * the rails beneath it, and its size, place, steam and headlight glow depend on that.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { flare, framedAs, frameOf, haze, standing } from './frame';

/** A locomotive as nobody should see it: from the front; 0, 0 is the rails below it, and it is 400 wide. */
const engine = (now: number) =>
  rect(-170, -60, 340, 50, '#1A1A2A', 8) +
  fill('M-190 -44H190L120 14H-120Z', '#B8383E') +
  times(7, i => line(`M${-150 + i * 50} -40L${-96 + i * 32} 8`, '#7A2028', 9)) +
  disc(0, -210, 168, '#2A3048') +
  disc(0, -210, 150, '#3E4666') +
  disc(0, -210, 112, '#2E3550') +
  times(10, i => place(disc(0, -131, 8, '#8A92AE'), { x: 0, y: -210, turn: i * 36 })) +
  rect(-190, -96, 380, 40, '#B8383E', 8) +
  fill('M-44 -370L-56 -440H56L44 -370Z', '#1A1A2A') +
  rect(-66, -456, 132, 22, '#B8383E', 8) +
  disc(0, -230, 58, '#C8964A') +
  disc(0, -230, 46, '#FFFBE0') +
  [-140, 140].map(x => disc(x, -76, 20, '#FFE8A0')).join('') +
  times(5, i => {
    // Puffs leave the chimney alternately left and right; they grow and fade to nothing before
    // they start again.
    const own = (now * 0.9 + i / 5) % 1;
    return disc((i % 2 ? 1 : -1) * 60 * own, -460 - 160 * own, 40 + 90 * own, '#B8B4C4', undefined, {
      opacity: 0.5 * (1 - own),
    });
  });

/** He runs towards us; and so does it. */
export function tunnelrun(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  // There is no substitute here, so the scene must come with at least one doer.
  const one = by[0]!;
  const vanish = -high * 0.1;
  // The power holds the engine back at first: halfway through, `comes` is only about 0.38.
  const comes = from(0, 1) ** 1.4;
  // Dividing by 400 turns a wanted width into a scale. With wide 1000 in a frame that isn't tall,
  // it grows from 1.05 to 2.375.
  const size = (wide * mix(0.42, isTall ? 1.5 : 0.95, comes)) / 400;
  const foot = high * (isTall ? 0.84 : 0.98);
  const tall = high * mix(isTall ? 0.86 : 1.04, isTall ? 1.06 : 1.3, comes);
  // Legs, arms and bounce share this one swing, which keeps the stride together.
  const swing = Math.sin(now * 11);
  const person = standing(one, tall, {
    x: 26 * Math.sin(now * 3),
    y: foot - 26 * Math.abs(swing),
    pose: {
      legs: [
        [10 + 34 * swing, 20 - 40 * swing],
        [-10 + 34 * swing, -30 + 20 * swing],
      ],
      arms: [
        [70 + 20 * swing, 150],
        [-70 + 20 * swing, -150],
      ],
      face: 'scream',
      gaze: 0.1 + 0.3 * Math.sin(now * 2.1),
      lean: 4,
      wind: 0.5,
      wave: now,
    },
  });
  // The power of 2.2 crowds the arches in the distance: one halfway through its loop is at only
  // 0.22 of the way. As they wrap round, their index says nothing about depth, so they are sorted
  // by `near` before being joined and the nearest is painted last.
  const arches = Array.from({ length: 9 }, (_, i) => {
    const near = ((((i / 9 + now * 0.9) % 1) + 1) % 1) ** 2.2;
    const [w, h] = [mix(wide * 0.14, wide * 1.7, near), mix(high * 0.12, high * 1.5, near)];
    return {
      near,
      drawing: `<path d="M${-w} ${vanish + h}V${vanish}Q${-w} ${vanish - h} 0 ${vanish - h}Q${w} ${vanish - h} ${w} ${vanish}V${vanish + h}" fill="none" stroke="#5A4E5E" stroke-width="${(8 + 70 * near).toFixed(0)}"/>`,
    };
  });
  const engineY = mix(vanish + high * 0.14, foot - high * 0.04, comes);
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#1A1424', '#3A3040', '#1A1424'], 0, -high, 0, high)) +
    shine(0, vanish, wide * 1.2, '#FFDFA0', 0.55) +
    arches
      .toSorted((a, b) => a.near - b.near)
      .map(({ drawing: own }) => own)
      .join('') +
    fill(`M-60 ${vanish + high * 0.1}H60L${wide * 1.1} ${high * 1.3}H${-wide * 1.1}Z`, '#2E2630') +
    times(11, i => {
      const near = ((i / 11 + now * 1.3) % 1) ** 2.2;
      const y = mix(vanish + high * 0.1, high * 1.2, near);
      return rect(-wide * 0.8 * near - 30, y, wide * 1.6 * near + 60, 6 + 34 * near, '#6A4E3A', 4);
    }) +
    [-1, 1]
      .map(s => line(`M${s * 26} ${vanish + high * 0.1}L${s * wide * 0.62} ${high * 1.2}`, '#C8C4D4', 15))
      .join('') +
    place(engine(now), { x: 3 * Math.sin(now * 40), y: engineY, scale: size }) +
    haze(0, engineY, 420 * size, 90 * size, '#D8D0DC', 0.5) +
    person.drawing;
  // The flare is centred 230 engine units above the rails, where the lamp is drawn, and scales
  // with it.
  return framedAs(frame, drawing, {
    push: 0.05,
    shake: 3 + 7 * comes,
    glow: flare(0, engineY - 230 * size, 330 * size, '#FFF0B8', 0.85),
  });
}
