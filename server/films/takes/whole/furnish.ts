/*
 * Gives an indoor scene the furniture its beings need, by changing the list of beings in place.
 * People asleep at a table come first, then other sleepers, then those who sit, and last the small
 * things lying about. Each step sets `on` to the index of a seat, bed or table, and the later ones
 * pass over whoever already has it, so their order matters. A fitting piece already there is used
 * before a new one is added.
 */
import { isDrawn } from '../../../../art/things/drawn';
import { whereOf } from '../../../../art/things/habits';
import type { Use } from '../../sets/furniture';
import { isBeast } from '../deeds/animals/bodies';
import { seatIn } from '../furnished';
import type { Player, Scene } from '../stage';
import type { Being } from './being';
import { isHung } from './hung';
import { begun } from './layout';
import { isAtTable, isShared, sharesTable, sleepersIn } from './nodding';

/** A room has a table for what lies about, and a bed for whoever sleeps there. */
export function furnish(scene: Scene, beings: Being[]) {
  if (!scene.isIndoors) return;
  const nodding = isAtTable(scene) && !beings.some(({ one }) => BED.test(one.name)) ? sleepersIn(scene, beings) : [];
  if (nodding.length) sharesTable(beings, nodding);
  const sleepers = beings.filter(
    ({ one, on, stance, cut }) =>
      one.isPerson && !on && !one.mount && cut === undefined && (one.part.isAsleep || stance === 'lie'),
  );
  const isUp = /\b(?:living room|lounge|parlou?r|sitting room|fireside|lobby|waiting room)\b/.test(scene.place);
  // Here each sleeper gets an armchair of their own. Elsewhere the first two share one bed, and a
  // third stays where they are.
  if (sleepers.length && isUp && !beings.some(({ one }) => BED.test(one.name) || SOFT.test(one.name)))
    for (const one of sleepers) {
      one.stance = 'sit';
      one.pose = { ...one.pose, face: 'shut', nod: 20 };
      one.on = { at: put(scene, beings, 'armchair').id, along: 0 };
    }
  else if (sleepers.length) {
    const bed = beings.find(({ one }) => BED.test(one.name)) ?? put(scene, beings, 'bed');
    for (const one of sleepers.slice(0, 2)) {
      one.stance = 'lie';
      one.on = { at: bed.id, along: 0 };
    }
  }
  const shared = beings.find(isShared);
  for (const one of beings.filter(each => each.one.isPerson && each.stance === 'sit' && !each.on && !each.one.mount)) {
    // The words are about the whole scene, so this ends the loop for everybody.
    if (/\b(?:floor|ground|rug|carpet)\b/.test(scene.beat.told ?? '')) break;
    // On the couch that is told of, and not beside it.
    const own = beings.find(each => SOFT.test(each.one.name) && !beings.some(({ on }) => on?.at === each.id));
    one.on = { at: (own ?? put(scene, beings, 'chair')).id, along: 0 };
  }
  const loose = beings.filter(one => one.isThere && isLoose(one)).slice(0, 5);
  if (!loose.length) return;
  const table = shared ?? beings.find(({ one }) => TABLE.test(one.name)) ?? put(scene, beings, 'table');
  // Spread over the middle 0.7 of the table: three things are at -0.35, 0 and 0.35. One alone is
  // at 0, which also avoids dividing by zero.
  for (const [i, one] of loose.entries())
    one.on = { at: table.id, along: loose.length > 1 ? (i / (loose.length - 1) - 0.5) * 0.7 : 0 };
}

const BED = /^(?:bed|hospitalbed|cot|sofa)$/;
const SOFT = /^(?:sofa|armchair|chair|rockingchair|bench|throne|stool)$/;
const TABLE = /^(?:table|desk|bar|counter|altar)$/;

/** Nobody says where it is, and it's no ball. */
const isLoose = ({ one, on, heldBy, isOfRoom }: Being) =>
  !isOfRoom &&
  !one.isPerson &&
  !isBeast(one) &&
  !on &&
  heldBy === undefined &&
  one.high < 0.5 &&
  !one.part.isTool &&
  !isHung(one.name) &&
  !/ball$|^(?:robovac|puddle|rug|footprints?|leaf|shoe|boots?|plank)$/.test(one.name) &&
  (!isDrawn(one.name) || whereOf(one.name) === 'table');

/**
 * Adds a piece of furniture at the end of the list. Its number is the length before the push,
 * because `on.at` is used as an index into `beings`. `isOfRoom` keeps it from being laid on the
 * table as a loose thing.
 */
function put(scene: Scene, beings: Being[], use: Use): Being {
  const seat = seatIn(scene, use);
  const act: Player['act'] = ({ x = 0, y = 0, flip } = {}) => ({
    drawing: seat.draw({ x, y, flip }),
    near: [x, y - seat.tall],
    far: [x, y - seat.tall],
    head: [x, y - seat.tall],
  });
  const being: Being = { ...begun({ ...seat, act }, beings.length), scale: 1, near: 1, isOfRoom: true };
  beings.push(being);
  return being;
}
