/*
 * Draws the background and the figures for the scenes of a visual novel and keeps a list of what
 * it made. `place` has to run first, because `figure` needs the finished background to match the
 * light on the person. Existing pictures of the story serve as references if their files are on
 * this server; otherwise the artist works from the description alone.
 */
import type { Character } from '@/types/character';
import type { MediaEntry, MediaRecord } from '@/types/media';
import { newId } from '../../kit/collection';
import { getPathOfMediaRef } from '../../kit/mediaRef';
import { matchPersonToLightOfPlace } from '../../models/artist/roomLight';
import { keepVisibleNarration } from '../../models/language/narrationText';
import { findTimeAndWeather } from '../../models/language/sky';
import { appearanceOfCharacter } from '../../models/passages/cast';
import { findMoodInText, findPortraitByMood } from '../../models/storyteller/media';
import type { ReplyContext, ReplyMediaCallContext } from '../chats/replyContext';

type Picture = MediaRecord & { _id: string; url: string };

export function createScenePictureGenerator(
  { artist, files, reading }: Pick<ReplyMediaCallContext, 'artist' | 'files' | 'reading'>,
  _userId: string,
) {
  const pictures: Picture[] = [];
  // Holds promises rather than pictures, so a second request for the same figure joins a drawing
  // that is still running.
  const figures = new Map<string, Promise<Picture>>();

  /** Images on other servers can't be used as a reference. */
  const isHere = async (url?: string) => Boolean(url) && files.exists(getPathOfMediaRef(url!) ?? '');

  async function keep(data: Uint8Array, about: Pick<Picture, 'compositionType' | 'description'>): Promise<Picture> {
    // The picture is listed after its file has been saved, so a failed save leaves no entry in
    // `pictures`.
    const url = await files.save('stage', 'webp', data);
    const picture = { ...about, _id: newId(), _userId, url, type: 'image' as const, generated: true };
    pictures.push(picture);
    return picture;
  }

  async function draw(person: Character, line: string, place: Picture) {
    const mood = findMoodInText(line) ?? '';
    const own = findPortraitByMood(figuresOf(person), line);
    // The cover is the fallback when no figure fits. It still has its background, which is why
    // `isCutOut` depends on `own` and not on `known`.
    const known = own ?? person.cover;
    const picture = (await isHere(known?.url)) ? known!.url! : undefined;
    const cutOut = await artist.act({
      picture,
      isCutOut: Boolean(own),
      about: appearanceOfCharacter(person),
      told: mood,
    });
    // `place` must have its file on this server, since both assertions rely on it. Pictures
    // returned by `keep` are meant here.
    const ground = files.locate(getPathOfMediaRef(place.url)!)!.file;
    const description = [person.name, mood].filter(Boolean).join(', ');
    return keep(await matchPersonToLightOfPlace(ground, Buffer.from(cutOut)), {
      compositionType: 'foreground',
      description,
    });
  }

  return {
    /** Saved in the player's gallery after the payment. */
    pictures,

    async place(own: MediaEntry | undefined, text: string, toldBefore: ReplyContext['toldBefore']) {
      const picture = (await isHere(own?.url)) ? own!.url! : undefined;
      const description = own?.description ?? keepVisibleNarration(text).slice(0, 200);
      // With a reference picture the place is already known, so time and weather from the text are
      // enough. `toldBefore` is called just in the other case, where the place must be read from
      // the story.
      const setting = picture
        ? findTimeAndWeather(text)
        : await reading.shown('describePlaceAndTimeOfReply', text, await toldBefore());
      const set = await artist.set({ picture, told: text, setting });
      return keep(set, { compositionType: 'background', description });
    },

    figure(person: Character, line: string, place: Picture): Promise<Picture> {
      // Lines with the same person and mood share one figure, drawn for the first of them. The
      // place isn't part of the key, so a generator should serve one background: a second one
      // would get figures lit for the first.
      const key = `${person._id} ${findMoodInText(line)}`;
      if (!figures.has(key)) figures.set(key, draw(person, line, place));
      return figures.get(key)!;
    },
  };
}

/** Images of a character without background, the neutral one first. */
const figuresOf = ({ media = [] }: Character) =>
  media.filter(
    ({ url, type, compositionType, selectByAI }) =>
      Boolean(url) && type !== 'video' && compositionType === 'foreground' && selectByAI !== false,
  );
