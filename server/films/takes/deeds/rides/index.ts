import type { Scene } from '../../stage';
import type { Deeds } from '..';
import { falling, flying, landing, riding, rising } from './air';
import { areRidden, atSea, inAir, onRoad } from './kinds';
import { crashing, departing, driving, pursuing, stopping } from './road';
import { battling, sailing, sinking } from './sea';

/** What carries people over land, over water and through the air. */

const alone = (fits: (scene: Scene) => boolean) => (scene: Scene) => fits(scene) && !areRidden(scene);
const isTwo = ({ by, to }: Scene) => by.length + to.length > 1;
const rides = (scene: Scene) => areRidden(scene) && !onRoad(scene) && !atSea(scene);

const going = [
  { when: rides, play: riding },
  { when: alone(onRoad), play: driving },
  { when: alone(atSea), play: sailing },
  { when: alone(inAir), play: flying },
];

export const carriers: Deeds = {
  go: going,
  pass: going,
  hover: going,
  surge: [{ when: alone(atSea), play: sailing }],
  shake: [{ when: alone(atSea), play: sailing }],
  leave: [{ when: alone(onRoad), play: departing }, ...going],
  arrive: [{ when: alone(onRoad), play: stopping }, ...going],
  approach: [
    { when: alone(onRoad), play: stopping },
    { when: alone(atSea), play: sailing },
  ],
  emerge: [{ when: alone(atSea), play: sailing }],
  appear: [{ when: alone(atSea), play: sailing }],
  soar: [
    { when: rides, play: riding },
    {
      when: scene =>
        alone(inAir)(scene) &&
        !scene.others.some(one => one.isPerson && /balloon|lantern|kite/.test(scene.by[0]!.name)),
      play: rising,
    },
  ],
  land: [{ when: alone(inAir), play: landing }],
  sink: [{ when: alone(atSea), play: sinking }],
  fall: [{ when: scene => alone(inAir)(scene) && scene.by[0]!.high > 0.6, play: falling }],
  crash: [
    { when: alone(onRoad), play: crashing },
    { when: scene => alone(inAir)(scene) && scene.to.length === 0, play: falling },
  ],
  chase: [{ when: scene => alone(onRoad)(scene) && onRoad({ ...scene, by: scene.to }), play: pursuing }],
  follow: [{ when: scene => alone(onRoad)(scene) && onRoad({ ...scene, by: scene.to }), play: pursuing }],
  fight: [{ when: scene => alone(atSea)(scene) && isTwo(scene), play: battling }],
  shoot: [{ when: scene => alone(atSea)(scene) && isTwo(scene), play: battling }],
  battle: [{ when: scene => alone(atSea)(scene) && isTwo(scene), play: battling }],
};
