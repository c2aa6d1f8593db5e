import { mediaRef } from '../../kit/mediaRef';
import type { Store } from '../collections';
import { OF_NEWCOMERS } from './holdings';
import { removeMedia } from './remove';

const DAY_MS = 24 * 3600_000;
/** Of what the disk would have free without it. */
const PART = 1 / 3;
/** When so much of that is taken, what guests have left behind goes, until there is room again. */
const [CROWDED, ROOMY] = [0.9, 0.7];
const AWAY_MS = 7 * DAY_MS;
/** Whatever is still here by then belongs to those who have stayed. */
const SETTLED_MS = 90 * DAY_MS;

/**
 * Adds up what newcomers keep, and says how much that may be. Where it becomes too much, the galleries of guests go who have
 * not been there for a week: first where the most lies of people who joined together. What anything else shows stays, and so
 * does all that belongs to an account: its owner may be on holiday.
 */
export async function makeRoomOfNewcomers(store: Store, free: number) {
  const circles = new Map<string, Circle>();
  const settled: string[] = [];
  let sum = 0;
  for await (const { _id, _userId, size = 0, createdAt = '' } of store.uploads.gently({ isEarly: true })) {
    if (Date.now() - Date.parse(createdAt) > SETTLED_MS) {
      settled.push(_id);
      continue;
    }
    sum += size;
    const { circle: name = _userId, isAnonymous = true } = store.users.get(_userId) ?? {};
    if (!isAnonymous) continue;
    const circle = circles.get(name) ?? { bytes: 0, guests: new Map() };
    circle.bytes += size;
    const files = circle.guests.get(_userId) ?? [];
    circle.guests.set(_userId, [...files, { path: _id, size }]);
    circles.set(name, circle);
  }
  await store.oneByOne(settled, id => {
    if (store.uploads.get(id)) store.uploads.change(id, { isEarly: undefined });
  });
  const most = PART * (free + sum);
  noteSum(store, sum, most);
  if (sum <= CROWDED * most) return;
  for (const { guests } of [...circles.values()].sort((a, b) => b.bytes - a.bytes)) {
    for (const [_userId, files] of guests) {
      if (!isAway(store, _userId)) continue;
      const paths = files.map(({ path }) => path);
      await emptyGallery(store, _userId, paths);
      sum -= files.reduce((all, { size }) => all + size, 0);
    }
    if (sum <= ROOMY * most) return;
  }
}

/** Guests who came from one place at one time. */
interface Circle {
  bytes: number;
  guests: Map<string, { path: string; size: number }[]>;
}

function noteSum({ holdings }: Store, bytes: number, most: number) {
  const now = { _userId: OF_NEWCOMERS, bytes, pictures: 0, most };
  if (holdings.get(OF_NEWCOMERS)) holdings.change(OF_NEWCOMERS, now);
  else holdings.add({ _id: OF_NEWCOMERS, ...now });
}

function isAway(store: Store, _userId: string) {
  const since = new Date(Date.now() - AWAY_MS).toISOString();
  const uid = store.users.get(_userId)?.uid;
  return !store.signIns.where({ uid }).some(({ updatedAt = '' }) => updatedAt >= since);
}

const emptyGallery = (store: Store, _userId: string, paths: readonly string[]) =>
  removeMedia(
    store,
    _userId,
    paths.flatMap(path => store.media.where({ url: mediaRef(path) }).filter(one => one._userId === _userId)),
  );
