import { i18n } from '@/config/i18n';
import { createNewest } from '@/helpers/flow/newest';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, isCanceled } from '@/helpers/net/apiTypes';
import { whatFailed } from '@/helpers/net/whatFailed';
import type { DetailPageState, HeroGalleryEntry } from '@/types/detailPage';
import type { Storyline } from '@/types/storyline';
import type { Reactions } from '../reactions';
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
}

interface Options {
  globalApi: Pick<ApiClient, 'get'>;
  /** The storyline as the chat that is open has it. */
  openChatStoryline: () => Storyline | null | undefined;
  /** Whether somebody came here from another page of the application. */
  canGoBack: () => boolean;
  /** They hear what the record says of its reader. */
  reactions: Pick<Reactions, 'now' | 'learn'>;
}

type Load = 'first' | 'refresh' | 'quiet';

/** One storyline being looked at: what is shown of it. */
export function createStorylinePage({ globalApi, openChatStoryline, canGoBack, reactions }: Options) {
  const newest = createNewest();
  const state = createObservable(initial);
  const update = (change: Partial<StorylinePageState>) => state.set({ ...state.get(), ...change });
  let route: StorylineRoute = {};
  let opened: string | undefined;
  let knownReader: string | null | undefined;

  async function load(kind: Load) {
    const { _storylineId: id, snapshotType } = route;
    const turn = newest.begin();
    const snapshot = snapshotType === 'chat-storyline' ? openChatStoryline() : null;
    // The chat that is open may be another story's.
    if (snapshot && snapshot._id === id) return show(snapshot, { snapshot: true }, kind);
    if (!id) return fail(i18n.t('storylines.errorMissingId'));

    const askedAt = reactions.now();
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
      if (!data?._id) throw new Error('No storyline came');
      reactions.learn(data, askedAt);
      show(data, { snapshot: false }, kind);
    } catch (error) {
      if (!turn.isNewest() || isCanceled(error)) return;
      // What nobody asked for takes nothing away.
      if (kind === 'quiet' && !isAnother) return;
      fail(whatFailed(error));
    }
  }

  function show(storyline: Storyline, more: Partial<StorylinePageState>, kind: Load) {
    update({
      storyline,
      loading: false,
      isInitialLoading: false,
      searchError: null,
      ...((kind === 'first' || !state.get().selectedImageUrl) && { selectedImageUrl: openingEntry(storyline) }),
      ...more,
    });
  }

  const fail = (searchError: string) =>
    update({ storyline: null, snapshot: false, loading: false, isInitialLoading: false, searchError });

  return {
    get: state.get,
    subscribe: state.subscribe,
    update,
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

const initial: StorylinePageState = {
  storyline: null,
  loading: true,
  isInitialLoading: true,
  searchError: null,
  snapshot: false,
  selectedImageUrl: null,
  isGalleryVisible: false,
  dropdownMenu: false,
  isTagsExpanded: false,
};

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
