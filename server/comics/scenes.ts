import type { MediaRecord } from '@/types/media';
import type { Branch } from '../chats/records';
import type { Caller } from '../chats/workshop';

export const now = () => new Date().toISOString();

export const select = <Scene extends { _id: string }>(scenes: Scene[] = [], id: string) =>
  scenes.map(scene => ({ ...scene, selected: scene._id === id }));

/** The scenes with this one as it is now, selected. */
export const withSelected = <Scene extends { _id: string }>(scenes: Scene[] = [], scene: Scene) => [
  ...select(
    scenes.filter(({ _id }) => _id !== scene._id),
    scene._id,
  ),
  scene,
];

/** What was made is a file of the player's as well, to be found, reported and changed by its id. */
export function fileOf({ store }: Caller, { _userId }: Branch, file: Partial<MediaRecord>) {
  const { _id } = store.media.add({ ...file, _userId, generated: true });
  return { ...file, _id };
}
