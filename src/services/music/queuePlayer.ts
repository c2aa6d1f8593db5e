import { createAudioClip } from '@/helpers/media/audioClip';
import type { AudioClipStatus, CreateMusicClip } from '@/helpers/media/audioClip.types';
import { songFileCache } from '@/helpers/media/songCache';
import type { PlayerMediaItem, RepeatMode } from '@/types/player';
import { createPlayOrder } from './playOrder';

export interface QueuePlayerEvents {
  onTransition(index: number): void;
  onPlaying(isPlaying: boolean): void;
  onBuffering(isBuffering: boolean): void;
  /** Called a few times per second during playback, also in the background. */
  onProgress(): void;
  /** The track can't be played. It stays the current one until the user retries or skips it. */
  onError(message: string): void;
}

const NOTHING = { position: 0, duration: 0 };
/** The user will then probably listen to the whole track, so the next one is preloaded. */
const PRELOAD_AFTER_SECONDS = 5;

/** The order, repeat and shuffle are handled here, so they work the same on every platform. */
export function createQueuePlayer(
  events: QueuePlayerEvents,
  create: CreateMusicClip = createAudioClip,
  random = Math.random,
) {
  const order = createPlayOrder(random);
  let items: PlayerMediaItem[] = [];
  let index = -1;
  let repeat: RepeatMode = 'off';
  let volume = 1;
  let progress = NOTHING;
  /** True if the user wants to hear music, even while it is still loading. */
  let isWanted = false;
  let isBuffering = false;
  let hasFailed = false;
  let isNextAsked = false;

  const want = (isOn: boolean) => {
    if (isWanted === isOn) return;
    isWanted = isOn;
    events.onPlaying(isOn);
  };
  const buffer = (isOn: boolean) => {
    if (isBuffering === isOn) return;
    isBuffering = isOn;
    events.onBuffering(isOn);
  };

  // The audio clip is created with the first queue, because it is not needed before.
  let made: ReturnType<CreateMusicClip> | undefined;
  const clip = () => {
    if (!made) {
      made = create(follow);
      if (volume < 1) made.setVolume(volume);
    }
    return made;
  };

  function follow({ isPlaying, isFinished, isFailed, isRefused, isWaiting, currentTime, duration }: AudioClipStatus) {
    if (index < 0) return;
    if (isRefused) {
      buffer(false);
      return want(false);
    }
    if (isFailed) {
      if (hasFailed) return;
      hasFailed = true;
      const { url } = items[index]!;
      songFileCache.forget(url);
      return events.onError(`${url} cannot be played`);
    }
    if (hasFailed) return;
    progress = { position: currentTime, duration };
    buffer(isWanted && Boolean(isWaiting));
    if (isFinished) return end();
    // The system can also pause the music: from the lock screen, for a phone call, or when headphones are unplugged.
    if (!isPlaying && isWanted && !isWaiting) want(false);
    else if (isPlaying) {
      want(true);
      events.onProgress();
      if (currentTime > PRELOAD_AFTER_SECONDS) fetchNext();
    }
  }

  const findNextPosition = () =>
    repeat === 'one' ? index : (order.next(index) ?? (repeat === 'all' ? order.first() : null));

  function fetchNext() {
    const next = findNextPosition();
    if (isNextAsked || next === null || next === index) return;
    isNextAsked = true;
    songFileCache.fetch(items[next]!.url);
  }

  function load(place: number, from = 0) {
    const item = items[place];
    if (!item) return;
    index = place;
    hasFailed = false;
    isNextAsked = false;
    progress = { position: from, duration: item.duration ?? 0 };
    clip().load(songFileCache.find(item.url));
    if (from) clip().seekTo(from);
    clip().present(
      { title: item.title, artist: item.artist, albumTitle: item.albumTitle, artworkUrl: item.artworkUrl },
      controls,
    );
    if (isWanted) clip().play();
  }

  function go(place: number) {
    if (place === index && !hasFailed) player.seekTo(0);
    else load(place);
    events.onTransition(place);
  }

  function end() {
    const next = findNextPosition();
    if (next === null) return want(false);
    go(next);
    // A clip that has ended must be started again explicitly.
    if (isWanted) clip().play();
  }

  const player = {
    /** Replaces the queue and pauses at the beginning of the track at `start`. */
    replace(newItems: PlayerMediaItem[], start: number) {
      want(false);
      buffer(false);
      items = newItems;
      order.reset(items.length, start);
      load(start);
      events.onTransition(start);
    },
    append(more: PlayerMediaItem[]) {
      items = [...items, ...more];
      order.grow(more.length);
    },
    /** Removes the tracks from `from` up to, but not including, `to`. The current one must not be among them. */
    remove(from: number, to: number) {
      items = items.filter((_, place) => place < from || place >= to);
      order.cut(from, to);
      if (index >= to) index -= to - from;
    },
    skipTo(place: number) {
      if (items[place]) go(place);
    },
    next() {
      const next = order.next(index) ?? order.first();
      if (next !== null) go(next);
    },
    previous() {
      go(order.previous(index) ?? index);
    },
    play() {
      if (index < 0) return;
      want(true);
      if (hasFailed) load(index, progress.position);
      else clip().play();
    },
    pause() {
      want(false);
      buffer(false);
      made?.pause();
    },
    stop() {
      player.pause();
      made?.present(null);
      items = [];
      index = -1;
      progress = NOTHING;
      order.reset(0, -1);
    },
    retry() {
      if (hasFailed) load(index, progress.position);
    },
    seekTo(seconds: number) {
      progress = { ...progress, position: seconds };
      if (!hasFailed) made?.seekTo(seconds);
    },
    setRepeat(mode: RepeatMode) {
      repeat = mode;
    },
    setShuffle(isOn: boolean) {
      order.shuffle(isOn, index);
    },
    setVolume(value: number) {
      if (value === volume) return;
      volume = value;
      made?.setVolume(volume);
    },
    getProgress: () => progress,
    getIndex: () => index,
    isPlaying: () => isWanted,
  };

  const controls = {
    play: player.play,
    pause: player.pause,
    stop: player.pause,
    next: player.next,
    previous: player.previous,
    seekTo: player.seekTo,
  };
  return player;
}

export type QueuePlayer = ReturnType<typeof createQueuePlayer>;
