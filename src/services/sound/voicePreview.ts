/*
 * Plays short samples of voices through a single clip and publishes in `current` the id of the
 * voice being heard, or null. All previews share one speaker in `speechPlayback`, so starting one
 * silences other speech, and other speech or a video stops the preview through `stop`.
 */
import { i18n } from '@/config/i18n';
import { createObservable } from '@/helpers/flow/observable';
import { createAudioClip } from '@/helpers/media/audioClip';
import type { AudioClip, CreateAudioClip } from '@/helpers/media/audioClip.types';
import { showMessage } from '@/services/dialogs';
import type { TtsVoice } from '@/types/voice';
import { speechPlayback } from './speechPlayback';

type Sampled = Pick<TtsVoice, '_id' | 'samples'>;

/** The clip is created when the user first presses a button, because browsers require that. */
export function createVoicePreviewPlayer(create: CreateAudioClip, tell: (message: string) => void) {
  const current = createObservable<string | null>(null);
  let clip: AudioClip | null = null;

  const stop = () => {
    clip?.pause();
    fallSilent();
  };
  // The same object for each voice, so changing from one voice to another doesn't call `stop`.
  const speaker = { pause: stop };
  function fallSilent() {
    speechPlayback.end(speaker);
    current.set(null);
  }

  return {
    current,

    toggle({ _id, samples = [] }: Sampled) {
      if (current.get() === _id) return stop();
      // With three samples and a random 0.7 the index is 2; an empty list gives undefined and the
      // press does nothing.
      const sample = samples[Math.floor(Math.random() * samples.length)];
      if (!sample) return;
      if (!sample.voiceUrl) return tell(i18n.t('voice.noVoiceUrl'));
      clip ??= create(({ isFinished, isFailed }) => {
        // Must come before `fallSilent`, which clears `current`. A failure reported after the
        // preview was stopped shows no message.
        if (isFailed && current.get()) tell(i18n.t('voice.notHeard'));
        if (isFinished || isFailed) fallSilent();
      });
      current.set(_id);
      speechPlayback.begin(speaker);
      clip.load(sample.voiceUrl);
      clip.play();
    },

    /** Called when the voice's card is removed. */
    leave(id: string) {
      if (current.get() === id) stop();
    },
  };
}

export const VoicePreviewManager = createVoicePreviewPlayer(createAudioClip, message => showMessage(message, 'error'));
