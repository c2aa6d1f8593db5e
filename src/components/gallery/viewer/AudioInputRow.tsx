/*
 * Plays one sound that went into a generated video, from a row that works as a play and pause
 * button. The clip is created at the first press, so rows nobody touches load nothing. After that,
 * status reports from the clip drive the icon and record the position, and later presses reuse the
 * same clip. Before playing, the row registers the clip with `AudioManager` under its own id, and
 * on unmounting it clears that registration.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useId, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { createAudioClip } from '@/helpers/media/audioClip';
import type { AudioClip, AudioClipStatus } from '@/helpers/media/audioClip.types';
import { api } from '@/helpers/net/api';
import { AudioManager } from '@/services/sound/audioManager';
import type { MediaRecord, VideoInputEntry } from '@/types/media';

/** Seconds before the end from which the sound counts as finished. */
const END_S = 0.05;

export function AudioInputRow({ entry, label }: { entry: VideoInputEntry; label: string }) {
  const clip = useRef<AudioClip>(null);
  // A ref, because the position is needed at the next press but shouldn't cause a render on each
  // report.
  const place = useRef<Pick<AudioClipStatus, 'currentTime' | 'duration'>>({ currentTime: 0, duration: 0 });
  const [state, setState] = useState<'still' | 'loading' | 'playing'>('still');
  const id = useId();
  // Reads the ref when it cleans up, not when it mounts, since the clip doesn't exist until the
  // first press.
  useEffect(
    () => () => {
      clip.current?.release();
      AudioManager.clearCurrentPlayer(id);
    },
    [id],
  );
  async function play(ours: AudioClip) {
    if (await AudioManager.setCurrentPlayer(ours, id)) ours.play();
    else setState('still');
  }

  async function start() {
    setState('loading');
    const created = createAudioClip(status => {
      place.current = status;
      // A report that is neither playing, loaded nor failed leaves the spinner on.
      if (status.isPlaying) setState('playing');
      else if (status.isLoaded || status.isFailed) setState('still');
    });
    clip.current = created;
    // The stored record's URL is preferred. If the request fails or brings none, the URL of the
    // entry is used.
    const stored = entry.mediaId
      ? await api.get<{ media?: MediaRecord }>(`media/${entry.mediaId}`).catch(() => null)
      : null;
    const url = stored?.data?.media?.url ?? entry.url;
    if (clip.current !== created) return;
    if (url) {
      created.load(url);
      await play(created);
    } else {
      // With the ref empty, the next press tries again from the beginning.
      clip.current = null;
      setState('still');
    }
  }
  function press() {
    if (!clip.current) return start();
    if (state === 'playing') return clip.current.pause();
    const { currentTime, duration } = place.current;
    // A sound at its end is rewound first. With a duration of 10 s this applies from 9.95 s; a
    // duration of 0 means it isn't known yet.
    if (duration > 0 && currentTime >= duration - END_S) clip.current.seekTo(0);
    return play(clip.current);
  }
  return (
    <PressableElement label={label} disabled={state === 'loading'} onPress={press} style={styles.row}>
      <Ionicons aria-hidden name="musical-note" size={18} color={palette.blue[100]} />
      <Text style={styles.label}>{label}</Text>
      {state === 'loading' ? (
        <Spinner />
      ) : (
        <Ionicons aria-hidden name={state === 'playing' ? 'pause' : 'play'} size={20} color={palette.white} />
      )}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  label: { ...TEXT_SIZES[14], flex: 1, color: palette.white },
});
