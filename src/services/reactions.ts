import { table } from '@/constants/table';
import { openChannelBetweenTabs } from '@/helpers/device/window/otherTabs';
import { createObservable } from '@/helpers/flow/observable';
import { api, globalApi } from '@/helpers/net/api';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { store } from '@/redux/store';
import type { Engagement, PublicUser } from '@/types/common';
import type { DetailKind } from '@/types/detailPage';
import { requireFullAccount } from './auth/fullAccount';
import { canLoadUserProfile } from './auth/signedInUser';
import { showMessage } from './dialogs';

export type ReactionKind = 'likes' | 'collects' | 'follows';

export interface ReactionState {
  isOn: boolean;
  count: number;
}

export interface ReactionTarget {
  kind: DetailKind | 'user' | 'music-playlist';
  _id: string;
}

export interface RecordWithReactions {
  _id?: string;
  _userId?: string;
  liked?: boolean;
  saved?: boolean;
  engagement?: Engagement;
  user?: Partial<PublicUser> | null;
}

export const REACTION_STATE_READERS: Record<ReactionKind, (record: RecordWithReactions) => ReactionState> = {
  likes: ({ liked = false, engagement }) => ({ isOn: liked, count: engagement?.likeCount ?? 0 }),
  collects: ({ saved = false, engagement }) => ({ isOn: saved, count: engagement?.collectCount ?? 0 }),
  follows: ({ user }) => ({ isOn: user?.followed ?? false, count: user?.followerCount ?? 0 }),
};

const RECORDS: Record<string, { key: string; path: (id: string) => string }> = table({
  storyline: { key: '_storylineId', path: id => `storylines/${id}` },
  character: { key: '_characterId', path: id => `characters/${id}` },
  'music-playlist': { key: '_musicPlaylistId', path: id => `music/playlists/${id}/engagement-status` },
});

const SAID = { likes: 'liked', collects: 'saved' } as const;

interface Line {
  /** Whether the server has the reaction, as far as this device knows. */
  known: boolean;
  /** A response was lost, so the state must be loaded before it is changed again. */
  isDoubtful: boolean;
  isBusy: boolean;
  changedAt: number;
}

interface Tools {
  api: Pick<ApiClient, 'post'>;
  globalApi: Pick<ApiClient, 'get'>;
  tellOthers?: (key: string, standing: ReactionState) => void;
}

/** A change is shown at once; requests run one at a time until the server has the latest state. */
export function createReactionStore({ api, globalApi, tellOthers }: Tools) {
  const standings = createObservable<Readonly<Record<string, ReactionState>>>({});
  const lines = new Map<string, Line>();
  let clock = 0;

  const readerId = () => store.getState().auth.user?._id;
  const keyOf = (reaction: ReactionKind, id: string) => `${readerId()} ${reaction} ${id}`;
  const show = (key: string, standing: ReactionState) => standings.set({ ...standings.get(), [key]: standing });
  const turned = ({ isOn, count }: ReactionState): ReactionState => ({
    isOn: !isOn,
    count: Math.max(0, count + (isOn ? -1 : 1)),
  });

  /** Likes and saves have a single call that toggles them, whatever `isOn` is. */
  async function send(reaction: ReactionKind, { kind, _id }: ReactionTarget, isOn: boolean) {
    if (reaction === 'follows') {
      const target = { _targetUserId: _id };
      if (isOn) await api.post('userFollowers', { ...target, action: 'follow' });
      else await api.post('userFollowers/unfollow', target);
      return;
    }
    const record = { [RECORDS[kind]!.key]: _id };
    await api.post('/userActivities', { _userId: readerId(), ...record, category: kind, type: reaction });
  }

  async function look(reaction: ReactionKind, { kind, _id }: ReactionTarget) {
    const { data } = await globalApi.get<RecordWithReactions>(RECORDS[kind]!.path(_id), {
      params: { excludeOwner: true },
    });
    return REACTION_STATE_READERS[reaction](data);
  }

  async function settle(key: string, line: Line, reaction: ReactionKind, subject: ReactionTarget) {
    line.isBusy = true;
    const wish = () => standings.get()[key]!;
    while (wish().isOn !== line.known) {
      const { isOn } = wish();
      try {
        if (line.isDoubtful) {
          const truth = await look(reaction, subject);
          line.known = truth.isOn;
          line.isDoubtful = false;
          if (wish().isOn === truth.isOn) show(key, truth);
        } else {
          await send(reaction, subject, isOn);
          line.known = isOn;
        }
      } catch (error) {
        // Likes and saves are switched, so a repeated request could do the opposite. Following twice is harmless.
        const isTurned = reaction !== 'follows';
        const truth = isTurned ? await look(reaction, subject).catch(() => null) : null;
        line.isDoubtful = isTurned && !truth;
        line.known = truth?.isOn ?? line.known;
        if (wish().isOn === line.known) break;
        show(key, truth ?? turned(wish()));
        showMessage(userErrorMessage(error), 'error');
      }
    }
    line.isBusy = false;
    line.changedAt = ++clock;
    if (!line.isDoubtful) tellOthers?.(key, wish());
  }

  return {
    subscribe: standings.subscribe,
    /** Returns undefined if the state was never loaded or changed here. The record's own data are valid then. */
    get: (reaction: ReactionKind, id: string) => standings.get()[keyOf(reaction, id)],
    now: () => clock,

    async press(
      reaction: ReactionKind,
      subject: ReactionTarget,
      record: RecordWithReactions,
      { guestsToo = false } = {},
    ) {
      // Right after the start, the profile of a signed-in user may not have loaded yet.
      if (!(await canLoadUserProfile())) return;
      if (!(guestsToo && readerId()) && !requireFullAccount()) return;
      const key = keyOf(reaction, subject._id);
      const before = standings.get()[key] ?? REACTION_STATE_READERS[reaction](record);
      // Copies of a record don't contain the user's reactions, so the state must be loaded.
      const isDoubtful = reaction !== 'follows' && record[SAID[reaction]] === undefined;
      const line = lines.get(key) ?? { known: before.isOn, isDoubtful, isBusy: false, changedAt: 0 };
      lines.set(key, line);
      line.changedAt = ++clock;
      show(key, turned(before));
      if (!line.isBusy) await settle(key, line, reaction, subject);
    },

    /** Uses the state in a record that was requested at `askedAt`, unless the user has changed it since. */
    learn(record: RecordWithReactions, askedAt: number) {
      const ids = { likes: record._id, collects: record._id, follows: record._userId };
      for (const reaction of ['likes', 'collects', 'follows'] as const) {
        const id = ids[reaction];
        if (id && (reaction !== 'follows' || record.user)) {
          this.take(keyOf(reaction, id), REACTION_STATE_READERS[reaction](record), askedAt);
        }
      }
    },
    take(key: string, standing: ReactionState, askedAt = clock) {
      const line = lines.get(key);
      if (line && (line.isBusy || line.changedAt > askedAt)) return;
      lines.set(key, { known: standing.isOn, isDoubtful: false, isBusy: false, changedAt: askedAt });
      show(key, standing);
    },
  };
}

export type ReactionStore = ReturnType<typeof createReactionStore>;

const tabs = openChannelBetweenTabs<[string, ReactionState]>('reactions', ([key, standing]) =>
  reactions.take(key, standing),
);

export const reactions: ReactionStore = createReactionStore({
  api,
  globalApi,
  tellOthers: (...message) => tabs.tell(message),
});
