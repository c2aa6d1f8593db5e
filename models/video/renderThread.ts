import { openAudioDecoder } from '../voices/ear';
import { type SoundtrackRequest, soundOf } from './noises';
import { type Rendered, render, type VideoRenderRequest } from './render';
import { decodeSuppliedSounds, type GivenSound } from './suppliedSounds';

export interface Task extends Omit<VideoRenderRequest, 'sound'> {
  /** Data for the sound; undefined for silent videos. */
  heard?: Pick<SoundtrackRequest, 'steps' | 'voices'> & { given: readonly GivenSound[]; mostSeconds: number };
}

/** Renders a video with its sound. This function runs in a worker thread. */
export async function make({ heard, ...scenes }: Task): Promise<Rendered> {
  const { seconds, seed } = scenes;
  if (!heard) return render(scenes);
  const voices = [...heard.voices, ...(await decodeSuppliedSounds({ ...heard, seconds }, openAudioDecoder))];
  return render({ ...scenes, sound: soundOf({ ...heard, voices, seconds, seed }) });
}
