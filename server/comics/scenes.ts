/*
 * Holds the steps that lie between a reply and the pictures made of it. Scene lists are copied
 * with one scene selected, a prompt is read into cuts, and cuts without a usable place get a
 * background before they are drawn. Finished files are entered in the media store for their owner.
 */
import type { MediaEntry, MediaRecord } from '@/types/media';
import { newId } from '../../kit/collection';
import { parseManuscript } from '../../models/artist/comics/manuscript';
import { type ComicMoment, splitReplyIntoPictures } from '../../models/artist/comics/script';
import { findTimeAndWeather } from '../../models/language/sky';
import { charactersOfChat as peopleOf } from '../../models/passages/cast';
import type { ReplyContext, ReplyMediaCallContext } from '../chats/replyContext';
import { getBackgroundOfReply, replyTextWithoutActions, splitReplyForPictures } from '../chats/replyPassages';
import type { Branch } from '../chats/types';

export const getCurrentIsoTime = () => new Date().toISOString();

export const select = <Scene extends { _id: string }>(scenes: Scene[] = [], id: string) =>
  scenes.map(scene => ({ ...scene, selected: scene._id === id }));

/**
 * A scene with the same id is replaced and moves to the end: adding a to [a, b] gives [b, a]. The
 * new scene goes in as it is, so the caller has to set its `selected`.
 */
export const addSelectedScene = <Scene extends { _id: string }>(scenes: Scene[] = [], scene: Scene) => [
  ...select(
    scenes.filter(({ _id }) => _id !== scene._id),
    scene._id,
  ),
  scene,
];

export function saveSceneMedia({ store }: ReplyMediaCallContext, { _userId }: Branch, file: Partial<MediaRecord>) {
  const { _id } = store.media.add({ ...file, _userId, generated: true });
  return { ...file, _id };
}

export const listCharactersForMedia = ({ play }: Branch) => peopleOf(play);

/**
 * The Map keeps one entry for each person, however many cuts they are in. Whoever has no cover
 * picture is left out.
 */
export function listVisibleCharactersWithPortraits(cuts: readonly ComicMoment[]) {
  const people = new Map(cuts.flatMap(cut => cut.people).map(({ person }) => [person._id, person]));
  return [...people.values()].flatMap(({ _id, cover, name = '' }) => (cover?.url ? { _id, url: cover.url, name } : []));
}

/**
 * A prompt that is no manuscript is split like a reply, with the prompt in place of its content.
 * `max` limits only this second way.
 */
export function parseComicPanels({ branch, choice }: ReplyContext, prompt: string, max: number) {
  const written = parseManuscript(
    prompt,
    listCharactersForMedia(branch),
    getBackgroundOfReply(branch, choice),
    findTimeAndWeather(replyTextWithoutActions(choice)),
  );
  return (
    written ?? {
      cuts: splitReplyIntoPictures(splitReplyForPictures(branch, { ...choice, content: prompt }), max),
      directions: [],
    }
  );
}

export async function addPanelBackgrounds(
  { artist, files, reading }: ReplyMediaCallContext,
  { choice, toldBefore }: Pick<ReplyContext, 'choice' | 'toldBefore'>,
  cuts: readonly ComicMoment[],
) {
  // Stays parallel to `cuts`, so that the last step can tell by index which of them lack a place.
  // Those all share one new background, and nothing is drawn if none lacks it.
  const seen = await Promise.all(cuts.map(({ place }) => files.sourceOf(place?.url)));
  if (seen.every(Boolean)) return cuts;
  const text = replyTextWithoutActions(choice);
  const setting = await reading.shown('describePlaceAndTimeOfReply', text, await toldBefore());
  const drawn = await artist.set({ told: text, setting, isFrame: true });
  const place: MediaEntry = { _id: newId(), url: await files.save('stage', 'webp', drawn) };
  return cuts.map((cut, i) => (seen[i] ? cut : { ...cut, place }));
}
