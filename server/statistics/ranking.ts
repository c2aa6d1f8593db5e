/*
 * Ranks the works of one user by a chosen measure. It first groups the user's tallies by work,
 * then goes through the works of the wanted kinds, adds up the days of each and sorts the result.
 * The list of works decides what appears: a work without tallies gets a place with empty totals,
 * and tallies without a listed work are ignored. `statsOf` turns a place into the entry that the
 * author receives.
 */
import type { ContentKind, ContentStats } from '@/types/statistics';
import { inSteps } from '../../kit/yieldToOthers';
import type { Store } from '../collections';
import type { User } from '../users/types';
import { type Days, daysIn, type Totals, totalsOf } from './tallies';
import type { Tally } from './types';

/** Values by which works can be sorted. */
export const MEASURES = {
  chatCount: ({ chats }: Totals) => chats,
  messages: ({ messages }: Totals) => messages,
  users: ({ readers }: Totals) => readers,
  likeCount: ({ likes }: Totals) => likes,
  commentCount: ({ comments }: Totals) => comments,
  collectCount: ({ saves }: Totals) => saves,
  earnings: ({ earnings }: Totals) => earnings,
  voiceUsage: ({ voiceUses }: Totals) => voiceUses,
  duration: ({ voiceMs }: Totals) => voiceMs,
};
/**
 * Adding an entry to `MEASURES` extends this type as well.
 */
export type Measure = keyof typeof MEASURES;

interface Wish {
  kinds: readonly ContentKind[];
  sortBy: Measure;
  isRising?: boolean;
  /** Day numbers; without them, the whole time counts. */
  from?: number;
  to?: number;
}

/** The fields by which authors recognise their work. */
type Work = Pick<ContentStats, '_id' | 'title' | 'name' | 'cover' | 'imageUrl'>;

/**
 * The totals cover only the wished period, not the whole life of the work.
 */
interface Place {
  work: Work;
  kind: ContentKind;
  totals: Totals;
}

/**
 * All works without tallies share this map, so it must stay empty.
 */
const NOTHING: Days = new Map();

/** A user's works, sorted by their statistics. */
export async function ranked(
  store: Store,
  { _id: _userId }: User,
  { kinds, sortBy, isRising, from, to }: Wish,
): Promise<Place[]> {
  const rows = new Map<string, Tally[]>();
  // A work can have several rows, which are collected here and merged by `daysIn` later.
  for await (const row of store.tallies.gently({ _userId })) {
    const own = rows.get(row._workId);
    if (own) own.push(row);
    else rows.set(row._workId, [row]);
  }
  const works: Record<ContentKind, () => Work[] | Promise<Work[]>> = {
    storyline: () => store.overview.storylinesOf(_userId),
    character: () => store.overview.charactersOf(_userId),
    voice: () => store.voices.where({ _userId }),
  };
  const value = MEASURES[sortBy];
  const places: Place[] = [];
  for (const kind of kinds)
    for await (const work of inSteps(await works[kind]())) {
      const days = rows.has(work._id) ? daysIn(rows.get(work._id)!) : NOTHING;
      places.push({ work, kind, totals: totalsOf(days, from, to) });
    }
  // With 9 and 3 likes, the difference of 6 becomes -6 by default, which puts the 9 first. The
  // sort is stable, so equal works keep the order of `kinds` and of their lists.
  return places.sort((a, b) => (isRising ? 1 : -1) * (value(a.totals) - value(b.totals)));
}

/** Converts an entry for its author. */
export const statsOf = ({ work: { _id, title, name, cover, imageUrl }, kind, totals }: Place): ContentStats => ({
  _id,
  contentType: kind,
  ...(kind === 'storyline' ? { title } : { name }),
  ...(cover === undefined && kind !== 'storyline' ? { imageUrl } : { cover }),
  engagement: {
    chatCount: totals.chats,
    likeCount: totals.likes,
    commentCount: totals.comments,
    collectCount: totals.saves,
  },
  totalMessages: totals.messages,
  uniqueUsers: totals.readers,
  totalEarnings: totals.earnings,
  voiceUsageCount: totals.voiceUses,
  voiceDurationMs: totals.voiceMs,
});
