/*
 * Offers the endpoints that write or edit lyrics and generate songs. The handlers check language,
 * content and ownership first and start paid work last. Both lyrics endpoints pass their work as a
 * function to one shared charging helper, while song generation turns the request into a tidy
 * order and hands it to `generateSong` together with a stream for its progress.
 */
import { MAX_GENRES_PER_TRACK, MUSIC_GENRES } from '@/constants/musicGenres';
import {
  canModelSing,
  lyricsPriceInCredits,
  MAX_GENERATED_LYRICS_CHARACTERS,
  MAX_SONG_NOTE_CHARACTERS,
  MAX_SONG_PROMPT_CHARACTERS,
  MAX_SONG_TITLE_CHARACTERS,
  MIN_SONG_PROMPT_CHARACTERS,
} from '@/helpers/media/songRules';
import type { SongAnswers, SongUpdates } from '@/types/answers/songs';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest, notFound } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { flag, list, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { stream } from '../../kit/stream';
import { improveLyrics, writeNewLyrics } from '../../models/composer/lyricist/desk';
import { isInstrumentalRequested } from '../../models/composer/musicPrompt';
import { requireSingableLanguage, requireSupportedPromptLanguage } from '../../models/composer/singable';
import { convertCreditsToBaseUnits } from '../chats/paying';
import { requireAllowedPrompt } from '../media/paidMedia';
import { markUploadedPictureAsUsed, requireOwnPicture } from '../media/pictures';
import { musicModels } from '../seed';
import { runPaidOperation } from '../users/paidWork';
import { generateSong } from './songMaking';

/**
 * The same object answers `lyrics/model` and sets the charge, so the quoted and the charged price
 * stay equal. A cost of 0.01 with a markup of 20 percent comes to 0.012 credits.
 */
const lyricsRates = {
  generate: { costPerGeneration: 0.01, markupPercent: 20 },
  edit: { costPerGeneration: 0.01, markupPercent: 20 },
};

/**
 * Genres must be known slugs, and their number has an upper limit. An empty list fits this shape,
 * so the handler refuses it separately.
 */
const wish = {
  musicGenModelId: shortText,
  prompt: textUpTo(MAX_SONG_PROMPT_CHARACTERS),
  songTitle: optional(textUpTo(MAX_SONG_TITLE_CHARACTERS)),
  genres: list(oneOf(...MUSIC_GENRES.map(({ slug }) => slug)), MAX_GENRES_PER_TRACK),
  isInstrumental: optional(flag),
  visibility: optional(oneOf('private', 'unlisted')),
  pickerNote: optional(textUpTo(MAX_SONG_NOTE_CHARACTERS)),
  _galleryId: optional(shortText),
  lyrics: optional(textUpTo(MAX_GENERATED_LYRICS_CHARACTERS)),
  tempCoverPath: optional(shortText),
  imageUrl: optional(shortText),
};
/**
 * The handlers split `body` off before passing the call on, so the helper below asks for a call
 * without it.
 */
type Caller = Omit<Call, 'params' | 'body'>;

export const songRoutes = defineApiArea<SongAnswers>(({ get, post }) => {
  get('lyrics/model', () => lyricsRates);

  post(
    'lyrics/generate',
    {
      once: 'meanwhile',
      body: {
        prompt: optional(textUpTo(MAX_SONG_PROMPT_CHARACTERS)),
        title: optional(textUpTo(MAX_SONG_TITLE_CHARACTERS)),
      },
    },
    ({ body, ...call }) => {
      // Title and prompt are checked as one text, so neither can carry something the other would
      // be refused for. Both are optional.
      const asked = `${body.title ?? ''} ${body.prompt ?? ''}`;
      requireAllowedPrompt(asked, 'Songs');
      // The built-in lyricist supports only some languages; a language model supports all.
      if (!call.teller.model) requireSupportedPromptLanguage(asked);
      return chargeForLyrics(call, 'generate', () => writeNewLyrics(call, body));
    },
  );

  post(
    'lyrics/edit',
    {
      once: 'meanwhile',
      body: {
        lyrics: textUpTo(MAX_GENERATED_LYRICS_CHARACTERS),
        prompt: optional(textUpTo(MAX_SONG_PROMPT_CHARACTERS)),
      },
    },
    ({ body: { lyrics, prompt }, ...call }) => {
      // Text made of spaces fits the shape of the body, so it is refused here, before the charge.
      if (!lyrics.trim()) throw badRequest('Please enter some lyrics first.');
      requireAllowedPrompt(`${prompt ?? ''} ${lyrics}`, 'Songs');
      return chargeForLyrics(call, 'edit', async () => ({ lyrics: await improveLyrics(call, lyrics, prompt) }));
    },
  );

  /** Invalid requests are rejected here, before anything is charged. */
  post('music/generate', { once: 'moment', body: wish }, async ({ body, ...call }) => {
    const model = musicModels.find(({ _id }) => _id === body.musicGenModelId);
    if (!model) throw notFound('This model');
    if (!body.genres.length) throw badRequest('Please choose a genre for the song.');
    // The trimmed length counts, so spaces can't fill up a short prompt: ' sea song ' has 8
    // characters here, not 10.
    if (body.prompt.trim().length < MIN_SONG_PROMPT_CHARACTERS) throw badRequest('Please describe the song.');
    requireAllowedPrompt(`${body.songTitle ?? ''} ${body.prompt} ${body.lyrics ?? ''}`, 'Songs');
    const { store, user } = call;
    // A folder must exist and belong to the user. Without a folder id the song goes into none,
    // stored as null below.
    const gallery = body._galleryId ? requireOwner(store.galleries.need(body._galleryId), user) : null;
    if (gallery && gallery.mediaType !== 'music') throw badRequest('This folder is for another type of file.');
    const words = body.lyrics?.trim();
    // Three things must hold for singing: the request doesn't ask for an instrumental, the model
    // can sing, and there are either lyrics or a prompt that doesn't ask for an instrumental.
    // Lyrics that were sent therefore outweigh the wording of the prompt.
    const isSung =
      !body.isInstrumental && canModelSing(model) && Boolean(words || !isInstrumentalRequested(body.prompt));
    // Lyrics for a song that won't be sung are dropped. A sung song without lyrics stays without
    // them here, and they are written during generation.
    const lyrics = isSung ? words : undefined;
    // The text checked is the one the words come from: the lyrics themselves, or the title and
    // prompt they will be written from. An instrumental skips both checks.
    if (lyrics) requireSingableLanguage(lyrics);
    else if (isSung) requireSupportedPromptLanguage(`${body.songTitle ?? ''} ${body.prompt}`);
    if (body.imageUrl) requireOwnPicture(call, body.imageUrl);
    // A freshly uploaded cover takes precedence over `imageUrl`. Marking it as used comes after
    // the other checks, so a refused request leaves the upload unmarked.
    const cover = body.tempCoverPath ? await markUploadedPictureAsUsed(call, body.tempCoverPath) : body.imageUrl;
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
    return stream<SongUpdates>(out => generateSong(call, order, out));
  });
});

/**
 * The price is turned from credits into base units before the payment starts. `work` is a function
 * so that nothing is written until the paid operation calls it.
 */
const chargeForLyrics = <Result>(call: Caller, how: keyof typeof lyricsRates, work: () => Promise<Result>) =>
  runPaidOperation(
    call,
    {
      amount: convertCreditsToBaseUnits(lyricsPriceInCredits(lyricsRates[how])),
      from: 'auto',
      purposeType: 'lyrics-generation',
    },
    async () => {
      await call.pace.wait(1200);
      return work();
    },
  );
