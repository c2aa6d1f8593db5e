/*
 * Turns one song order into stored versions of a song and reports the progress to the client. The
 * work callback given to createPaidMedia writes missing lyrics, records the versions and settles
 * the cover. It leaves title, lyrics, imageUrl and takes in variables of generateSong, and the
 * keep callback reads them to store the versions, so keep must run after the work. Versions after
 * the first are sent once createPaidMedia has resolved.
 */
import { songVersionsPerGeneration } from '@/helpers/media/songRules';
import { priceOfModelUse } from '@/helpers/text/prices';
import type { SongUpdates } from '@/types/answers/songs';
import type { GenerationModel } from '@/types/media';
import type { Call } from '../../kit/area';
import type { StreamWriter } from '../../kit/stream';
import { writeNewLyrics } from '../../models/composer/lyricist/desk';
import { createPaidMedia } from '../media/paidMedia';
import { describePictureForPrompt } from '../video/videoPromptRoutes';
import { type RecordedSongVersion, recordSongVersions, saveSongVersions } from './songVersions';

interface SongOrder {
  model: GenerationModel;
  prompt: string;
  title: string;
  genres: string[];
  isInstrumental: boolean;
  /** Generated if the song needs lyrics and the client sent none. */
  lyrics?: string;
  /** The chosen cover; without one, a cover is generated. */
  cover?: string;
  pickerNote?: string;
  visibility?: 'private' | 'unlisted';
  _galleryId: string | null;
}

const COVER = { width: 640, height: 640, composition: 'illustration', isTold: true } as const;

export async function generateSong(
  call: Omit<Call, 'params' | 'body'>,
  order: SongOrder,
  out: StreamWriter<SongUpdates>,
) {
  const { model, prompt, genres, isInstrumental, cover, pickerNote, visibility, _galleryId } = order;
  let { title, lyrics = '' } = order;
  let imageUrl = cover;
  let takes: RecordedSongVersion[] = [];
  let others: SongUpdates[] = [];
  const bill = { model, amount: priceOfModelUse(model, { kind: 'song' }), purposeType: 'music-generation' };
  const record = { _galleryId, description: prompt, imagePrompt: prompt, ...(cover && { thumbnailUrl: cover }) };
  await createPaidMedia(
    call,
    {
      kind: 'song',
      ...bill,
      record,
      // The first version reuses the record that is passed in here, and the other versions get
      // records of their own. The values are read when this is called, so a generated title,
      // lyrics or cover is included.
      keep: (media): SongUpdates => {
        const words = { songTitle: title, musicPrompt: prompt, description: prompt, lyrics, pickerNote };
        const about = { ...words, isInstrumental, genres, imageUrl, visibility, _musicGenModelId: model._id };
        const [first, ...rest] = saveSongVersions(call, takes, about, media);
        others = rest;
        return first!;
      },
    },
    async ({ tell }) => {
      if (!isInstrumental && !lyrics) {
        tell('progress', { message: 'Writing the words...' });
        const written = await writeNewLyrics(call, { prompt, title });
        lyrics = written.lyrics;
        // A title from the client stays; an empty one is replaced. This must come before the cover
        // is drawn, because its prompt contains the title.
        title ||= written.songTitle;
      }
      tell('progress', { message: 'Finding the key...' });
      const seen = cover && model.supportsImageReference ? await describePictureForPrompt(call, cover) : '';
      // Drawing isn't awaited here, so that it runs while the song is recorded. The catch turns a
      // failed picture into null: the song is then finished without a cover, and a failure during
      // the recording can't become an unhandled rejection.
      const painting = cover ? null : call.artist.draw({ ...COVER, prompt: `${title}. ${prompt}` }).catch(() => null);
      takes = await recordSongVersions(call, {
        prompt: `${prompt} ${seen}`,
        genres,
        isInstrumental,
        lyrics,
        takes: songVersionsPerGeneration(model),
        onTake: ({ url }, trackIndex) => tell('preview', { streamUrl: url, trackIndex }),
      });
      const picture = await painting;
      if (picture) {
        imageUrl = await call.files.save('tracks', 'webp', picture);
        tell('cover', { imageUrl });
      }
      return { ...takes[0]!, ...(imageUrl && { thumbnailUrl: imageUrl }) };
    },
    out,
  );
  // With three versions, two events are sent here. With one version, the list is empty.
  for (const one of others) out.event('complete', { ...one, additional: true });
}
