/*
 * Turns a render task into a finished video: it decodes and mixes the sound first, if there is
 * any, and then passes it on with the pictures to be rendered.
 */
import { openAudioDecoder } from '../voices/ear';
import { mixSoundtrack, type SoundtrackRequest } from './noises';
import { type RenderedVideo, render, type VideoRenderRequest } from './render';
import { decodeSoundsAddedByUser, type SoundAddedByUser } from './suppliedSounds';

export interface VideoRenderTask extends Omit<VideoRenderRequest, 'sound'> {
  /** Data for the sound; undefined for silent videos. */
  heard?: Pick<SoundtrackRequest, 'steps' | 'voices'> & { given: readonly SoundAddedByUser[]; mostSeconds: number };
}

/** This function runs in a worker thread. */
export async function make({ heard, ...scenes }: VideoRenderTask): Promise<RenderedVideo> {
  const { seconds, seed } = scenes;
  if (!heard) return render(scenes);
  // The user's sounds join the other voices, so that both are mixed into one soundtrack.
  const voices = [...heard.voices, ...(await decodeSoundsAddedByUser({ ...heard, seconds }, openAudioDecoder))];
  return render({ ...scenes, sound: mixSoundtrack({ ...heard, voices, seconds, seed }) });
}
