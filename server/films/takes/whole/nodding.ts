import { fill, mix, place, rect } from '../kit';
import type { Player, Scene } from '../stage';
import { type Being, tallOf, wideOf } from './being';
import { begun } from './layout';

/** Whoever falls asleep at work, in class or at dinner does so at a table, with their head on it; and they share one. */

const AT_TABLES =
  /\b(?:office|meeting|boardroom|conference|class\w*|maths?|lesson|school|lecture|university|exam|library|court\w*|parliament|canteen|restaurant|cafe|café|diner|dining|kitchen|bar|pub|tavern|newsroom|bank|control room|banquet)\b/;
export const isAtTable = ({ place: where }: Pick<Scene, 'place'>) => AT_TABLES.test(where);

const HIGH = 236;
const NAME = 'sharedtable';

function tableFor(count: number): Player['act'] {
  const half = (count * 232) / 2 + 70;
  const drawing =
    rect(-half, -HIGH, 2 * half, 26, '#C08A5A', 8) +
    rect(-half, -HIGH + 18, 2 * half, 10, '#8E5E3C', 4) +
    fill(`M${-half + 24} ${-HIGH + 28}H${half - 24}V-6Q0 6 ${-half + 24} -6Z`, '#A8744A') +
    rect(-half + 24, -HIGH + 28, 2 * half - 48, 26, '#7E5236', 0, { opacity: 0.5 });
  return ({ x = 0, y = 0 } = {}) => ({
    drawing: place(drawing, { x, y }),
    near: [x, y - HIGH],
    far: [x, y - HIGH],
    head: [x, y - HIGH],
  });
}

/** Whoever nods off there, whether they do so before our eyes or long before. */
export const sleepersIn = ({ acts = [] }: Pick<Scene, 'acts'>, beings: readonly Being[]) => {
  const nods = new Set(
    acts.flatMap(({ take: { beat }, ids }) => (beat?.feel === 'asleep' ? beat.by.map(id => ids[id]) : [])),
  );
  return beings.filter(
    ({ id, one, on, stance }) =>
      one.isPerson && !on && !one.mount && (one.part.isAsleep || stance === 'lie' || nods.has(id)),
  );
};

/** They sit behind it, before anybody gets a place. */
export function sharesTable(beings: Being[], sleepers: readonly Being[]) {
  const part = { told: 'table', noun: 'table', name: 'table', wide: 1, high: 0.45 };
  const one = {
    told: 'table',
    noun: 'table',
    name: NAME,
    high: 0.45,
    part,
    isPerson: false,
    tall: HIGH,
    wide: sleepers.length * 232 + 140,
    act: tableFor(sleepers.length),
    draw: () => '',
  } satisfies Player;
  beings.push({ ...begun(one, beings.length), scale: 1, near: 2.6, isOfRoom: true });
  for (const each of sleepers) {
    // Of those who sit there one sees no more than the table leaves.
    [each.stance, each.cut, each.y] = ['stand', 0, 96 - 520 * (1 - each.one.high) * 0.55];
    nodsOff(each, each.one.part.isAsleep ? 1 : 0);
  }
}

/** From upright to a forehead on the wood. */
export function nodsOff(one: Being, part: number, seconds = 0) {
  const deep = one.isDipped ? 8 : 0;
  one.pose = {
    ...one.pose,
    face: part > 0.35 ? 'asleep' : 'bored',
    lean: mix(3, 47 + 4 * (one.id % 3) + deep, part) + 1.2 * Math.sin(seconds * 1.6 + one.id) * part,
    nod: mix(4, 28 + deep, part),
    gaze: 0.35,
    // Below the table they just hang.
    arms: [
      [12 - 40 * part, 8 - 40 * part],
      [-12 - 40 * part, -4 - 40 * part],
    ],
  };
}

export const isShared = ({ one }: Being) => one.name === NAME;

/** In the end it stands where they sit; what was served lies under somebody's face. */
export function setsTable(beings: readonly Being[]) {
  const table = beings.find(isShared);
  if (!table) return;
  const guests = beings.filter(({ one, cut }) => one.isPerson && cut === 0);
  if (!guests.length) return;
  table.x = guests.reduce((sum, { x }) => sum + x, 0) / guests.length;
  const served = beings.filter(({ one, on, heldBy }) => !one.isPerson && on?.at === table.id && heldBy === undefined);
  for (const [i, thing] of served.entries()) {
    const guest = guests[Math.max(0, guests.length - 2 - i)]!;
    const way = guest.flip ? -1 : 1;
    thing.scale *= (/cake|pie/.test(thing.one.name) ? 140 : 84) / tallOf(thing);
    [thing.x, thing.y, thing.near, thing.on] = [guest.x + way * 176 * guest.one.high, -HIGH + 4, 2.7, undefined];
    guest.isDipped = true;
    if (guest.one.part.isAsleep) nodsOff(guest, 1);
    if (wideOf(thing) > 260) thing.scale *= 260 / wideOf(thing);
  }
}
