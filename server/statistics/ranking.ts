import type { ContentKind, ContentStats } from '@/types/statistics';
import type { Store } from '../collections';
import type { User } from '../users/user';
import { type Days, daysIn, type Tally, type Totals, totalsOf } from './tallies';

/** By what works can be put in order. */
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
export type Measure = keyof typeof MEASURES;

interface Wish {
  kinds: readonly ContentKind[];
  sortBy: Measure;
  isRising?: boolean;
  /** Days; without them, all the time. */
  from?: number;
  to?: number;
}

interface Place {
  _id: string;
  kind: ContentKind;
  totals: Totals;
}

const NOTHING: Days = new Map();

/** Somebody's works in the order of what has come of them. */
export function ranked(store: Store, { _id: _userId }: User, { kinds, sortBy, isRising, from, to }: Wish): Place[] {
  const rows = new Map<string, Tally[]>();
  for (const row of store.tallies.where({ _userId })) rows.set(row._workId, [...(rows.get(row._workId) ?? []), row]);
  const works = {
    storyline: () => store.overview.storylinesOf(_userId),
    character: () => store.overview.charactersOf(_userId),
    voice: () => store.voices.where({ _userId }),
  };
  const value = MEASURES[sortBy];
  return kinds
    .flatMap(kind =>
      works[kind]().map(({ _id }): Place => {
        const days = rows.has(_id) ? daysIn(rows.get(_id)!) : NOTHING;
        return { _id, kind, totals: totalsOf(days, from, to) };
      }),
    )
    .sort((a, b) => (isRising ? 1 : -1) * (value(a.totals) - value(b.totals)));
}

/** A place as its author reads it. */
export function statsOf(store: Store, { _id, kind, totals }: Place): ContentStats {
  return {
    _id,
    contentType: kind,
    ...nameOf(store, kind, _id),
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
  };
}

function nameOf(store: Store, kind: ContentKind, id: string): Partial<ContentStats> {
  if (kind === 'storyline') {
    const { title, cover } = store.storylines.need(id);
    return { title, cover };
  }
  const { name, ...one } = kind === 'voice' ? store.voices.need(id) : store.characters.need(id);
  return 'cover' in one ? { name, cover: one.cover } : { name, imageUrl: 'imageUrl' in one ? one.imageUrl : undefined };
}
