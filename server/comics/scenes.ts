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

/** Those whom a reply may be about. */
export const castOf = ({ play }: Branch) => peopleOf(play);

/** Everybody who is seen, once, with the picture that they are drawn from. */
export function facesOf(cuts: readonly Cut[]) {
  const people = new Map(cuts.flatMap(cut => cut.people).map(({ person }) => [person._id, person]));
  return [...people.values()].flatMap(({ _id, cover, name = '' }) => (cover?.url ? { _id, url: cover.url, name } : []));
}

/** The pictures of a text, which its reader may have written in their own way. */
export function cutsIn({ branch, choice }: ReplyContext, prompt: string, max: number) {
  const written = readManuscript(prompt, castOf(branch), placeOf(branch, choice), skyIn(tellingOf(choice)));
  return written ?? { cuts: cutsOf(momentsOf(branch, { ...choice, content: prompt }), max), directions: [] };
}

/** A place is drawn for those that have no picture of theirs. */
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
