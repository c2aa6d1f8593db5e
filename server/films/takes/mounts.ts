import type { Thing, ThingName } from '../../../art/things/drawn';
import { seats } from '../../../art/things/habits';
import { isCreature } from '../doers';
import { isBoard, onBoard } from './boards';
import { drawnOf, highOf } from './drawn';
import { fill, line, type Point, place, under } from './kit';
import { PERSON, type Player, type Put, propOf } from './stage';

/** Whoever rides, or sits in something that is under way. */

/** What nobody usually rides is at least so large, in grown people. */
const LEAST = 0.95;
/** They carry somebody only on their wings. */
const BIRDS = /^(?:eagle|owl|tawny|swan|goose|stork|heron|raven|phoenix|dove|seagull|butterfly|bee|dragonfly)$/;
const CLOSED = /^(?:car|taxi|policecar|sportscar|truck|van|bus|ambulance|firetruck|tram|train|tractor|tank)$/;

/** An eagle that carries somebody is no eagle like others. */
export function tallAs({ name, size = 1 }: Pick<Thing, 'name' | 'size'>) {
  const high = highOf(name) * size;
  const isUsual = seats[name as ThingName] && !(isCreature(name) && high < LEAST / 2);
  return (isUsual ? high : Math.max(LEAST, high)) * PERSON;
}

/** Where one sits on what stands on 0, 0, and has one's hands. */
export function saddleOf(thing: Thing) {
  const { box } = drawnOf({ ...thing, gait: undefined, phase: undefined });
  const seat = seats[thing.name as ThingName];
  const isBird = BIRDS.test(thing.name);
  const tall = tallAs(thing);
  const size = tall / box.height;
  const at = ([px, py]: readonly [number, number]): Point => [
    (px - box.x - box.width / 2) * size,
    (py - box.y - box.height) * size,
  ];
  const hip = seat ? at(seat.at) : ([isBird ? -tall * 0.1 : 0, -tall * (isBird ? 0.62 : 0.82)] as Point);
  const grip = seat?.grip ? at(seat.grip) : ([hip[0] + 110, hip[1] - 50] as Point);
  return { box, tall, hip, grip, isWithin: seat?.within === true, isClosed: CLOSED.test(thing.name) };
}

const broom = (x: number, y: number) =>
  line(`M${x - 150} ${y + 10}L${x + 260} ${y - 16}`, '#8A5A34', 15) +
  fill(
    `M${x - 130} ${y - 10}Q${x - 220} ${y - 50} ${x - 350} ${y - 34}L${x - 330} ${y + 10}L${x - 356} ${y + 54}Q${x - 220} ${y + 62} ${x - 130} ${y + 28}Z`,
    '#D8A44E',
  ) +
  line(`M${x - 150} ${y}L${x - 330} ${y - 16}M${x - 150} ${y + 14}L${x - 336} ${y + 34}`, '#A87632', 5) +
  line(`M${x - 142} ${y - 10}V${y + 30}`, '#A8382E', 13);

/** What sweeps at home has a hose, a nozzle, and a plug that nobody has put in. */
const vacuum = (x: number, y: number, phase: number) =>
  line(`M${x + 40} ${y + 70}C${x + 150} ${y + 110} ${x + 260} ${y + 90} ${x + 262} ${y - 14}`, '#3A3F4E', 17) +
  line(`M${x - 250} ${y + 12}L${x + 262} ${y - 18}`, '#AEB8C8', 17) +
  fill(`M${x - 236} ${y - 10}L${x - 372} ${y - 34}V${y + 62}L${x - 236} ${y + 30}Z`, '#2E3440') +
  line(
    `M${x - 120} ${y + 76}C${x - 230} ${y + 90} ${x - 260} ${y + 150 + 20 * Math.sin(phase * 6)} ${x - 350} ${y + 120 + 26 * Math.sin(phase * 6 + 1)}`,
    '#2E3440',
    7,
  ) +
  fill(
    `M${x - 366} ${y + 104 + 26 * Math.sin(phase * 6 + 1)}h22v28h-22ZM${x - 386} ${y + 108 + 26 * Math.sin(phase * 6 + 1)}h20v6h-20ZM${x - 386} ${y + 122 + 26 * Math.sin(phase * 6 + 1)}h20v6h-20Z`,
    '#F2F2F6',
  ) +
  fill(
    `M${x - 130} ${y + 96}Q${x - 140} ${y + 22} ${x - 50} ${y + 14}H${x + 20}Q${x + 74} ${y + 34} ${x + 64} ${y + 96}Z`,
    '#D8343E',
  ) +
  fill(
    `M${x - 60} ${y + 22}H${x + 14}Q${x + 30} ${y + 30} ${x + 36} ${y + 48}H${x - 80}Q${x - 76} ${y + 30} ${x - 60} ${y + 22}Z`,
    '#FF8A80',
  ) +
  line(`M${x - 96} ${y + 100}h4M${x + 30} ${y + 100}h4`, '#2E3440', 36);

/** With what carries them, on 0, 0 of the ground; `phase` is how far its legs or wheels are. */
export function mounted(
  rider: Player,
  { x = 0, y = 0, flip = false, turn = 0, isAloft }: Put,
  phase: number,
  isFast: boolean,
  pose: Put['pose'] = {},
) {
  if (isBoard(rider.mount)) return onBoard(rider, { x, y, flip, turn }, phase, isFast, pose);
  const isBird = BIRDS.test(rider.mount!.name);
  const thing = {
    ...rider.mount!,
    gait: isFast || isBird ? ('run' as const) : ('walk' as const),
    phase: ((phase % 1) + 1) % 1,
  };
  const isVacuum = rider.mount!.name === ('hoover' as ThingName);
  const { box, hip, grip, isClosed, isWithin, tall } = saddleOf(isVacuum ? { name: 'broom' } : rider.mount!);
  const sits = rider.draw({
    x: hip[0],
    // An animal is no taller than its seat needs it to be.
    y: hip[1] + (isWithin ? 20 : 0) - (rider.isPerson ? 0 : Math.max(0, 210 - rider.tall * 0.8)),
    scale: isClosed ? 0.8 : 0.92,
    isAloft: true,
    // Whoever waves holds on with the other hand.
    hands: [grip, pose.arms ? undefined : grip],
    pose: {
      isAloft: true,
      // In a car one has one's legs before oneself.
      legs: isWithin
        ? [
            [94, 70],
            [90, 64],
          ]
        : [
            [62, -8],
            [50, -22],
          ],
      lean: isFast ? 14 : 4,
      wind: isFast ? 0.6 : 0.1,
      wave: phase,
      ...pose,
    },
  });
  // A broom lies in the air.
  const carrier =
    thing.name === 'broom'
      ? broom(hip[0], hip[1] + 34)
      : isVacuum
        ? vacuum(hip[0], hip[1] + 34, phase)
        : propOf(thing, tall * (drawnOf(thing).box.height / box.height));
  const behind = isClosed || isWithin;
  const bounce = isFast && !isClosed ? -10 * Math.abs(Math.sin(phase * 2 * Math.PI)) : 0;
  return (
    (isAloft ? '' : under(x, y, (box.width * tall * 0.46) / box.height)) +
    place(behind ? sits + carrier : carrier + sits, { x, y: y + bounce, flip, turn })
  );
}
