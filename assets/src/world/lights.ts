import type { Cover } from './covers';
import { Canvas, light } from './light';
import { air, fog } from './scenery';

interface Hour {
  /** What the light does to red, green and blue. */
  tint: string;
  power: number;
  /** The part of the scene that is seen: 1 is all of it. */
  near?: number;
  air?: Parameters<typeof air> extends [Canvas, ...infer Rest] ? Rest : never;
  mist?: string;
}

/** The same place at other hours and in other weather, for scenes of a visual novel. */
export const lights: Record<string, Hour> = {
  dawn: { tint: '#FFD2C0', power: 1.5, mist: '#F2C0B0' },
  noon: { tint: '#FFFDF0', power: 2 },
  dusk: { tint: '#FF9A7A', power: 1.3 },
  night: { tint: '#5A78E0', power: 0.9 },
  mist: { tint: '#D8E2F0', power: 1.1, mist: '#C8D2E2' },
  storm: { tint: '#8A9AB8', power: 0.8, air: ['rain', '#D8E8FF', { count: 200, strength: 0.5 }] },
  snow: { tint: '#D2E2FF', power: 1.3, air: ['snow', '#FFFFFF', { count: 160 }] },
  lamplight: { tint: '#FFB868', power: 1.1, near: 0.62, air: ['dust', '#FFE0A0', { count: 120 }] },
  close: { tint: '#FFFFFF', power: 1.4, near: 0.5 },
};

export async function relit(cover: Cover, hour: string) {
  const { tint, power, near = 1, air: drift, mist } = lights[hour]!;
  const canvas = new Canvas(Math.round(576 / near), Math.round(1024 / near));
  cover.scene(canvas, canvas.depth, 1);
  if (mist) fog(canvas, canvas.depth * 0.55, canvas.depth * 0.4, mist, { strength: 0.7 });
  const colour = light(tint, power);
  for (let i = 0; i < canvas.data.length; i++) canvas.data[i] = canvas.data[i]! * colour[i % 3]!;
  if (drift) air(canvas, ...drift);
  canvas.bloom(0.4);
  const picture = await canvas.develop({ grain: 0.008 });
  const left = Math.round((canvas.width - 576) / 2);
  return picture.extract({ left, top: Math.round((canvas.height - 1024) * 0.42), width: 576, height: 1024 });
}
