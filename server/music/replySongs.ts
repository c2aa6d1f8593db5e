/*
 * Composes a song for one chat reply and keeps that reply's music scene in step with the work. The
 * text checks and the scene description come first, then the payment callbacks wrap the recording.
 * Inside them, one `written` object goes from 'generating' through its previews to 'complete', and
 * each stage is copied into the reply and told to the client as stream events. The tracks are
 * saved at the very end, within the booking of the payments, so the order of these steps ties the
 * charge to the result.
 */
import { MAX_SONG_PROMPT_CHARACTERS, songVersionsPerGeneration } from '@/helpers/media/songRules';
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import { baseUnitsToCredits } from '@/helpers/text/decimal';
import { priceOfModelUse, SONG_PROMPT_PRICE } from '@/helpers/text/prices';
import type { MusicScene } from '@/types/message';
import type { Call } from '../../kit/area';
import { newId } from '../../kit/collection';
import type { StreamWriter } from '../../kit/stream';
import { describeSceneMusic } from '../../models/composer/sceneMusic';
import { requireSingableLanguage } from '../../models/composer/singable';
import { getPriceForChatModel } from '../chats/paying';
import type { ReplyContext, ReplyMediaCallContext } from '../chats/replyContext';
import { musicModels } from '../seed';
import type { PaidOperationPayment } from '../users/paidWork';
import { recordSongVersions, saveSongVersions } from './songVersions';

type Wish = Partial<Pick<MusicScene, 'musicPrompt' | 'songTitle' | 'genres' | 'isInstrumental' | 'lyrics'>> & {
  instruction?: string;
};
type Composing = ReplyMediaCallContext & Pick<Call, 'composer' | 'user'>;

export function generateReplySong(
  call: Composing,
  { branch, choice, change, paid }: ReplyContext,
  request: Wish,
  out: StreamWriter,
) {
  const { settings } = branch.play;
  // Blank lyrics count as none: '  ' is trimmed to '', and the scene below is then marked
  // instrumental even if the request didn't ask for that.
  const lyrics = request.isInstrumental ? '' : (request.lyrics?.trim() ?? '');
  // This runs before `paid` is called, so unsuitable lyrics stop the request before a payment
  // begins.
  if (lyrics) requireSingableLanguage(lyrics);
  // These instructions may be long, because they also apply to other media, so they are cut.
  const wishes = [settings.musicPromptInstructions, request.instruction]
    .filter(Boolean)
    .join(' ')
    .slice(0, MAX_SONG_PROMPT_CHARACTERS);
  const scene = describeSceneMusic(choice.content ?? '', wishes);
  const model = findChosenAdaptationModel(musicModels, 'song', settings);
  // The newest snapshot with a URL wins, then the cover of the storyline. With neither, the song
  // has no picture.
  const picture = choice.mediaSnapshots?.findLast(({ url }) => url)?.url ?? branch.play.storylineSnapshot?.cover?.url;

  // `brief` is the second payment, for writing the music prompt. It is absent when the request
  // brought its own prompt, and then no language model usage is recorded or sent.
  const write = async (song: PaidOperationPayment, brief?: PaidOperationPayment) => {
    const llmUsage = brief && { ...brief.usage, type: 'chat-music-prompt' };
    const written: MusicScene = {
      _id: newId(),
      status: 'generating',
      createdAt: new Date().toISOString(),
      songTitle: request.songTitle ?? scene.songTitle,
      musicPrompt: request.musicPrompt ?? scene.musicPrompt,
      genres: request.genres ?? scene.genres,
      isInstrumental: !lyrics,
      coverUrl: picture,
      ...(lyrics && { lyrics }),
      _musicGenUsageId: song.usage._id,
      ...(llmUsage && { _llmUsageId: llmUsage._id }),
    };
    // Replaces the scene with the same id instead of adding another, so repeated calls leave one
    // entry, moved to the end of the list. The stored value is a copy, so a later change to
    // `written` reaches the reply only through another call.
    const keep = (changes: Partial<MusicScene>) => {
      Object.assign(written, changes);
      change(({ musicScenes = [] }) => ({
        musicScenes: [...musicScenes.filter(({ _id }) => _id !== written._id), { ...written }],
      }));
    };
    keep({});
    // The usages are appended once, outside `keep`, because `keep` runs again for previews and
    // completion and would list them twice.
    change(({ musicGenUsages = [], llmUsages = [] }) => ({
      musicGenUsages: [...musicGenUsages, song.usage],
      llmUsages: [...llmUsages, ...(llmUsage ? [llmUsage] : [])],
    }));
    const { _id: musicSceneId, status, createdAt, ...told } = written;
    brief?.handOut();
    out.event('brief', { musicSceneId, ...told });
    out.event('usage', { musicGenUsage: song.usage, ...(llmUsage && { llmUsage }) });
    out.event('progress', { message: 'Finding the key...' });
    const { musicPrompt = '', songTitle, genres = [], isInstrumental = true } = written;
    const takes = await recordSongVersions(call, {
      prompt: musicPrompt,
      genres,
      isInstrumental,
      lyrics,
      takes: songVersionsPerGeneration(model),
      onTake({ url }, trackIndex) {
        // Take 0 fills `previewUrl` and take 1 fills `previewUrlAlt`, so the second preview
        // doesn't overwrite the first.
        keep({ [trackIndex ? 'previewUrlAlt' : 'previewUrl']: url });
        song.handOut();
        out.event('preview', { streamUrl: url, trackIndex });
      },
    });
    // Has no `await`, so saving the tracks and completing the scene happen in one go when the
    // booking calls it.
    const finish = () => {
      const about = {
        songTitle,
        musicPrompt,
        description: musicPrompt,
        genres,
        isInstrumental,
        lyrics,
        imageUrl: picture,
      };
      const tracks = saveSongVersions(call, takes, { ...about, _musicGenModelId: model?._id });
      keep({
        status: 'complete',
        progressMessage: null,
        tracks: tracks.map(({ musicId, mediaId, url, songTitle, durationSeconds }) => ({
          _musicId: musicId,
          _mediaId: mediaId,
          audioUrl: url,
          songTitle,
          durationSeconds,
        })),
      });
      return tracks;
    };
    // With a brief, its booking is nested in that of the song, so `finish` still runs within both
    // and the tracks are passed out through both.
    const tracks = song.book(() => (brief ? brief.book(finish) : finish()));
    for (const [i, track] of tracks.entries()) out.event('complete', { ...track, ...(i > 0 && { additional: true }) });
  };

  const price = {
    ...getPriceForChatModel(settings, 'song', one => baseUnitsToCredits(priceOfModelUse(one, { kind: 'song' }))),
    purposeType: 'music-generation',
  };
  const promptPrice = { amount: SONG_PROMPT_PRICE, purposeType: 'chat-llm' };
  // A request with its own prompt pays for the song alone. Otherwise the prompt payment is opened
  // inside the song payment, and `write` starts once both exist.
  return paid(price, song => (request.musicPrompt ? write(song) : paid(promptPrice, brief => write(song, brief))));
}
