import { i18n } from '@/config/i18n';
import { createNewest } from '@/helpers/flow/newest';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, asApiError, isCanceled } from '@/helpers/net/apiTypes';
import { store } from '@/redux/store';
import type { ActivityType, DetailPageState, HeroGalleryEntry } from '@/types/detailPage';
import type { Storyline } from '@/types/storyline';
import { say } from '../ask';
import { requireFullAccount } from '../auth/fullAccount';
import { awaitReader } from '../auth/knownUser';
import { castEntry, coverEntry, videoCoverEntry } from './gallery';

/** What the address of the page says. */
export interface StorylineRoute {
  _storylineId?: string;
  /** "chat-storyline": as the open chat has it. */
  snapshotType?: string;
  preview?: string;
  draft?: string;
  src?: string;
  utm_source?: string;
  utm_campaign?: string;
}

export interface StorylinePageState extends DetailPageState {
  storyline: Storyline | null;
  loading: boolean;
  isInitialLoading: boolean;
  searchError: string | null;
  isFollowing: boolean;
  isFollowLoading: boolean;
}

interface Options {
  api: Pick<ApiClient, 'post'>;
  globalApi: Pick<ApiClient, 'get'>;
  /** The storyline as the chat that is open has it. */
  openChatStoryline: () => Storyline | null | undefined;
  /** Whether somebody came here from another page of the application. */
  canGoBack: () => boolean;
}

type Load = 'first' | 'refresh' | 'quiet';

/** One storyline being looked at: what is shown of it, and what the reader does with it. */
export function createStorylinePage({ api, globalApi, openChatStoryline, canGoBack }: Options) {
  const newest = createNewest();
  const state = createObservable(initial);
  const update = (change: Partial<StorylinePageState>) => state.set({ ...state.get(), ...change });
  let route: StorylineRoute = {};
  let opened: string | undefined;
  let knownReader: string | null | undefined;
  /** Counts what the reader did: an answer that was asked for earlier does not know of it. */
  let acts = 0;

  async function load(kind: Load) {
    const { _storylineId: id, snapshotType } = route;
    const turn = newest.begin();
    const snapshot = snapshotType === 'chat-storyline' ? openChatStoryline() : null;
    // The chat that is open may be another story's.
    if (snapshot && snapshot._id === id) return show(snapshot, { snapshot: true }, kind);
    if (!id) return fail(i18n.t('storylines.errorMissingId'));

    const actsBefore = acts;
    const isAnother = state.get().storyline?._id !== id;
    update({
      searchError: null,
      ...(kind !== 'quiet' && { loading: true }),
      ...(isAnother && { storyline: null, selectedImageUrl: null, isInitialLoading: true }),
    });
    try {
      const params = { ...modeOf(route), ...(kind === 'first' && entryOf(route, canGoBack())) };
      const { data } = await globalApi.get<Storyline>(`storylines/${id}`, { params, signal: turn.signal });
      if (!turn.isNewest()) return;
      const newer = acts > actsBefore && marksOf(state.get());
      show(data ?? ({} as Storyline), { snapshot: false, ...newer }, kind);
    } catch (error) {
      if (!turn.isNewest() || isCanceled(error)) return;
      // What nobody asked for takes nothing away.
      if (kind === 'quiet' && !isAnother) return;
      fail(asApiError(error).message || i18n.t('storylines.errorLoadFailed'));
    }
  }

  function show(storyline: Storyline, more: Partial<StorylinePageState>, kind: Load) {
    const { engagement = {}, saved = false, liked = false, user } = storyline;
    update({
      storyline,
      likeCount: engagement.likeCount ?? 0,
      collectCount: engagement.collectCount ?? 0,
      isCollected: saved,
      isLiked: liked,
      isFollowing: user?.followed ?? false,
      loading: false,
      isInitialLoading: false,
      searchError: null,
      ...((kind === 'first' || !state.get().selectedImageUrl) && { selectedImageUrl: openingEntry(storyline) }),
      ...more,
    });
  }

  const fail = (searchError: string) =>
    update({ storyline: null, snapshot: false, loading: false, isInitialLoading: false, searchError });

  /** Likes or saves the storyline, or takes that back: the server knows which. */
  async function react(type: ActivityType) {
    if (!isReaderKnown() && !(await awaitReader())) return;
    const { storyline, ...before } = state.get();
    const user = requireFullAccount();
    if (!user || !storyline?._id) return;
    const [flag, count] =
      type === 'likes' ? (['isLiked', 'likeCount'] as const) : (['isCollected', 'collectCount'] as const);
    acts += 1;
    update({ [flag]: !before[flag], [count]: Math.max(0, before[count] + (before[flag] ? -1 : 1)) });
    try {
      const body = { _userId: user._id, _storylineId: storyline._id, category: 'storyline', type };
      await api.post('/userActivities', body);
    } catch {
      say(i18n.t('storylines.genericError'), 'error');
      update({ [flag]: before[flag], [count]: before[count] });
      await load('quiet');
    }
  }

  async function follow() {
    if (!isReaderKnown() && !(await awaitReader())) return;
    const { storyline, isFollowing, isFollowLoading } = state.get();
    if (!requireFullAccount() || !storyline?._userId || isFollowLoading) return;
    const target = { _targetUserId: storyline._userId };
    acts += 1;
    update({ isFollowLoading: true, isFollowing: !isFollowing });
    try {
      if (isFollowing) await api.post('userFollowers/unfollow', target);
      else await api.post('userFollowers', { ...target, action: 'follow' });
    } catch {
      update({ isFollowing });
      say(i18n.t('storylines.genericError'), 'error');
    }
    update({ isFollowLoading: false });
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    update,
    react,
    follow,
    /**
     * The address or the reader has changed; only another storyline begins anew. The reader is null when nobody is
     * signed in, and undefined before that is known: the calls themselves know it already.
     */
    open(next: StorylineRoute, reader: string | null | undefined) {
      const wasKnown = knownReader !== undefined;
      knownReader = reader;
      route = next;
      // A preview is for whoever may see it.
      if (route.preview && !reader) return;
      const key = `${route._storylineId}|${route.snapshotType}`;
      const isFirst = key !== opened;
      opened = key;
      if (isFirst || wasKnown) return load(isFirst ? 'first' : 'quiet');
    },
    refresh: () => load('refresh'),
    retry: () => load('first'),
    leave() {
      newest.leave();
      opened = undefined;
    },
  };
}

export type StorylinePage = ReturnType<typeof createStorylinePage>;

/** Right after the start a reader with an account still looks like a visitor. */
const isReaderKnown = () => store.getState().auth.signInSettled;

const initial: StorylinePageState = {
  storyline: null,
  loading: true,
  isInitialLoading: true,
  searchError: null,
  snapshot: false,
  isLiked: false,
  isCollected: false,
  likeCount: 0,
  collectCount: 0,
  isFollowing: false,
  isFollowLoading: false,
  selectedImageUrl: null,
  isGalleryVisible: false,
  dropdownMenu: false,
  isTagsExpanded: false,
};

/** What the reader's own doing changes. */
const marksOf = ({ isLiked, isCollected, likeCount, collectCount, isFollowing }: StorylinePageState) => ({
  isLiked,
  isCollected,
  likeCount,
  collectCount,
  isFollowing,
});

const modeOf = ({ preview, draft }: StorylineRoute) => ({
  excludeOwner: true,
  preview: preview || undefined,
  draft: draft === 'true' || undefined,
});

/** Where the visit came from. An address typed or shared without a trace is a direct one. */
const entryOf = ({ src, utm_source, utm_campaign }: StorylineRoute, canGoBack: boolean) => ({
  src: src || (utm_source || utm_campaign || canGoBack ? undefined : 'direct'),
  utm_source: utm_source || undefined,
  utm_campaign: utm_campaign || undefined,
});

/** What the hero shows first. */
function openingEntry(storyline: Storyline): HeroGalleryEntry | null {
  const [member] = storyline.characterSnapshots ?? [];
  return (
    videoCoverEntry(storyline) ??
    coverEntry(storyline) ??
    (member && castEntry(member, 0)) ??
    storyline.media?.[0] ??
    null
  );
}
