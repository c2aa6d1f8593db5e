/*
 * Opens or closes a gate of two wings by drawing the same gate several times and clipping out a
 * different strip each time. The outer strips stay put as posts, while the inner ones are narrowed
 * and slanted about their hinges. One progress drives wings, mist, light and zoom, so closing is
 * simply that progress run backwards.
 */
import { framed } from '../../framing';
import { disc, many, mix, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clipAt } from './cut';

/** Gates and doors of two wings: they swing away from us, with mist and light behind them. */
export function gates(scene: Scene): Shown {
  const { to, by, time, seconds, from, beat, isNight } = scene;
  // A player accepted by isGate must be in to or by, or gate.tall below would throw.
  const gate = [...to, ...by].find(one => isGate(one))!;
  const others = [...by, ...scene.others].filter(one => one !== gate && one.isPerson).slice(0, 1);
  const now = time * seconds;
  const isShut = beat.deed === 'close';
  const part = isShut ? 1 - from(0.12, 0.8) : from(0.15, 0.85);
  // Small gates are enlarged to 620 and larger ones left alone: 400 tall and 500 wide gives scale
  // 1.55 and half 387.5.
  const tall = Math.max(gate.tall, 620);
  const scale = tall / gate.tall;
  const half = (gate.wide * scale) / 2;
  const wing = (side: number) => {
    // The pillars stand still.
    const post = half * 0.86;
    const drawn = clipAt(gate.draw({ scale, isAloft: true }), side < 0 ? [-post, 0] : [0, post], tall);
    const narrow = Math.max(0.1, 1 - 0.86 * part);
    // Read from the right: the hinge is moved to zero, the wing narrowed and slanted there, then
    // put back. Otherwise it would shrink towards the middle of the gate.
    return `<g transform="translate(${side * post} 0) skewY(${(side * 9 * part).toFixed(2)}) scale(${narrow.toFixed(3)} 1) translate(${-side * post} 0)">${drawn}</g>`;
  };
  const posts =
    clipAt(gate.draw({ scale, isAloft: true }), [-half, -half * 0.86], tall) +
    clipAt(gate.draw({ scale, isAloft: true }), [half * 0.86, half], tall);
  return {
    drawing:
      many(12, 5, ({ between }, i) =>
        disc(
          between(-1, 1) * half * 0.8 + 14 * Math.sin(now + i),
          -between(0, 0.35) * tall,
          between(80, 190),
          isNight ? '#B8C4E4' : '#F4ECDC',
          between(26, 60),
          { opacity: 0.3 * part + 0.06 },
        ),
      ) +
      wing(-1) +
      wing(1) +
      posts +
      others.map(one => one.draw({ x: -half * 0.2, y: 60, pose: { isBehind: true } })).join(''),
    glow: shine(0, -tall * 0.42, half * 1.3 * part, isNight ? '#A8C0FF' : '#FFE2A0', 0.6 * part),
    view: (() => {
      const view = framed(scene, { left: -half, right: half, high: tall * 1.06, fill: 0.86, push: 0 });
      return { ...view, zoom: view.zoom * mix(1, 1.22, part) };
    })(),
    isAlone: true,
  };
}

export const isGate = ({ name }: Player) => /^(?:irongate|gateway|fence)$/.test(name);
