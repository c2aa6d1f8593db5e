import type { MediaEntry, MediaRecord } from '@/types/media';
import { newId } from '../../kit/collection';
import { readManuscript } from '../../models/artist/comics/manuscript';
import { type Cut, cutsOf } from '../../models/artist/comics/script';
import { skyIn } from '../../models/language/sky';
import { castOf as peopleOf } from '../../models/passages/cast';
import { momentsOf, placeOf, tellingOf } from '../chats/moments';
import type { Branch } from '../chats/types';
import type { Caller, ReplyContext } from '../chats/workshop';

export const now = () => new Date().toISOString();

export const select = <Scene extends { _id: string }>(scenes: Scene[] = [], id: string) =>
  scenes.map(scene => ({ ...scene, selected: scene._id === id }));

/** Adds or replaces the scene and selects it. */
export const withSelected = <Scene extends { _id: string }>(scenes: Scene[] = [], scene: Scene) => [
  ...select(
    scenes.filter(({ _id }) => _id !== scene._id),
    scene._id,
  ),
  scene,
];

/** Saves generated media as a file of the player, so that it can be found, reported and edited by its id. */
export function fileOf({ store }: Caller, { _userId }: Branch, file: Partial<MediaRecord>) {
  const { _id } = store.media.add({ ...file, _userId, generated: true });
  return { ...file, _id };
}

/** The characters who can appear in media of a reply. */
export const castOf = ({ play }: Branch) => peopleOf(play);

/** All visible characters, without duplicates, with the image used as a reference. */
export function facesOf(cuts: readonly Cut[]) {
  const people = new Map(cuts.flatMap(cut => cut.people).map(({ person }) => [person._id, person]));
  return [...people.values()].flatMap(({ _id, cover, name = '' }) => (cover?.url ? { _id, url: cover.url, name } : []));
}

/** The panels described by a prompt, which the user may have rewritten in any form. */
export function cutsIn({ branch, choice }: ReplyContext, prompt: string, max: number) {
  const written = readManuscript(prompt, castOf(branch), placeOf(branch, choice), skyIn(tellingOf(choice)));
  return written ?? { cuts: cutsOf(momentsOf(branch, { ...choice, content: prompt }), max), directions: [] };
}

/** Generates background images for panels whose place has none. */
export async function placed(
  { artist, files, reading }: Caller,
  { choice, toldBefore }: Pick<ReplyContext, 'choice' | 'toldBefore'>,
  cuts: readonly Cut[],
) {
  const seen = await Promise.all(cuts.map(({ place }) => files.sourceOf(place?.url)));
  if (seen.every(Boolean)) return cuts;
  const told = tellingOf(choice);
  const setting = await reading.shown('settingIn', told, await toldBefore());
  const drawn = await artist.set({ told, setting, isFrame: true });
  const place: MediaEntry = { _id: newId(), url: await files.save('stage', 'webp', drawn) };
  return cuts.map((cut, i) => (seen[i] ? cut : { ...cut, place }));
}
