import { MAX_GENRES_PER_TRACK, MUSIC_GENRES } from '@/constants/musicGenres';
import {
  canSing,
  LONGEST_LYRICS,
  lyricsPrice,
  SHORTEST_SONG_PROMPT,
  SONG_NOTE_LIMIT,
  SONG_PROMPT_LIMIT,
  SONG_TITLE_LIMIT,
} from '@/helpers/media/songRules';
import type { SongAnswers, SongUpdates } from '@/types/answers/songs';
import { area, type Call } from '../../kit/area';
import { badRequest, notFound } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { flag, line, list, oneOf, optional, upTo } from '../../kit/shape';
import { stream } from '../../kit/stream';
import { wantsNoVoice } from '../../models/composer/brief';
import { betterLyrics, newLyrics } from '../../models/composer/lyricist/desk';
import { requireSingable, requireWritable } from '../../models/composer/singable';
import { toBaseUnits } from '../chats/paying';
import { requireDecent } from '../media/making';
import { checkOwnPicture, claimPicture } from '../media/pictures';
import { musicModels } from '../seed';
import { paidWork } from '../users/paidWork';
import { makeSong } from './songMaking';

const lyricsRates = {
  generate: { costPerGeneration: 0.01, markupPercent: 20 },
  edit: { costPerGeneration: 0.01, markupPercent: 20 },
};

const wish = {
  musicGenModelId: line,
  prompt: upTo(SONG_PROMPT_LIMIT),
  songTitle: optional(upTo(SONG_TITLE_LIMIT)),
  genres: list(oneOf(...MUSIC_GENRES.map(({ slug }) => slug)), MAX_GENRES_PER_TRACK),
  isInstrumental: optional(flag),
  visibility: optional(oneOf('private', 'unlisted')),
  pickerNote: optional(upTo(SONG_NOTE_LIMIT)),
  _galleryId: optional(line),
  lyrics: optional(upTo(LONGEST_LYRICS)),
  tempCoverPath: optional(line),
  imageUrl: optional(line),
};
type Caller = Omit<Call, 'params' | 'body'>;

export const songMaking = area<SongAnswers>(({ get, post }) => {
  get('lyrics/model', () => lyricsRates);

  post(
    'lyrics/generate',
    { once: 'meanwhile', body: { prompt: optional(upTo(SONG_PROMPT_LIMIT)), title: optional(upTo(SONG_TITLE_LIMIT)) } },
    ({ body, ...call }) => {
      const asked = `${body.title ?? ''} ${body.prompt ?? ''}`;
      requireDecent(asked, 'Songs');
      // The built-in lyricist supports only some languages; a language model supports all.
      if (!call.teller.model) requireWritable(asked);
      return written(call, 'generate', () => newLyrics(call, body));
    },
  );

  post(
    'lyrics/edit',
    { once: 'meanwhile', body: { lyrics: upTo(LONGEST_LYRICS), prompt: optional(upTo(SONG_PROMPT_LIMIT)) } },
    ({ body: { lyrics, prompt }, ...call }) => {
      if (!lyrics.trim()) throw badRequest('There are no lyrics to refine yet.');
      requireDecent(`${prompt ?? ''} ${lyrics}`, 'Songs');
      return written(call, 'edit', async () => ({ lyrics: await betterLyrics(call, lyrics, prompt) }));
    },
  );

  /** Invalid requests are rejected here, before anything is charged. */
  post('music/generate', { once: 'moment', body: wish }, async ({ body, ...call }) => {
    const model = musicModels.find(({ _id }) => _id === body.musicGenModelId);
    if (!model) throw notFound('This model');
    if (!body.genres.length) throw badRequest('Which genre should the song have?');
    if (body.prompt.trim().length < SHORTEST_SONG_PROMPT) throw badRequest('What should the song sound like?');
    requireDecent(`${body.songTitle ?? ''} ${body.prompt} ${body.lyrics ?? ''}`, 'Songs');
    const { store, user } = call;
    const gallery = body._galleryId ? requireOwner(store.galleries.need(body._galleryId), user) : null;
    if (gallery && gallery.mediaType !== 'music') throw badRequest('This folder is for something else.');
    const words = body.lyrics?.trim();
    const isSung = !body.isInstrumental && canSing(model) && Boolean(words || !wantsNoVoice(body.prompt));
    const lyrics = isSung ? words : undefined;
    if (lyrics) requireSingable(lyrics);
    else if (isSung) requireWritable(`${body.songTitle ?? ''} ${body.prompt}`);
    if (body.imageUrl) checkOwnPicture(call, body.imageUrl);
    const cover = body.tempCoverPath ? await claimPicture(call, body.tempCoverPath) : body.imageUrl;
    const order = {
      model,
      cover,
      lyrics,
      isInstrumental: !isSung,
      prompt: body.prompt.trim(),
      title: body.songTitle?.trim() ?? '',
      genres: [...body.genres],
      pickerNote: body.pickerNote?.trim(),
      visibility: body.visibility,
      _galleryId: gallery?._id ?? null,
    };
    return stream<SongUpdates>(out => makeSong(call, order, out));
  });
});

/** Generates or improves lyrics and charges for it. */
const written = <Result>(call: Caller, how: keyof typeof lyricsRates, work: () => Promise<Result>) =>
  paidWork(
    call,
    { amount: toBaseUnits(lyricsPrice(lyricsRates[how])), from: 'auto', purposeType: 'lyrics-generation' },
    async () => {
      await call.pace.wait(1200);
      return work();
    },
  );
