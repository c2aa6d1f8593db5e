import { readerOf } from '../voices/ear';
import { type GivenSound, givenIn } from './given';
import { type Heard, soundOf } from './noises';
import { type Rendered, render, type Scenes } from './render';

export interface Task extends Omit<Scenes, 'sound'> {
  /** Missing for silent videos. */
  heard?: Pick<Heard, 'steps' | 'voices'> & { given: readonly GivenSound[]; mostSeconds: number };
}

/** Runs in a worker thread. */
export async function make({ heard, ...scenes }: Task): Promise<Rendered> {
  const { seconds, seed } = scenes;
  if (!heard) return render(scenes);
  const voices = [...heard.voices, ...(await givenIn({ ...heard, seconds }, readerOf))];
  return render({ ...scenes, sound: soundOf({ ...heard, voices, seconds, seed }) });
}
