/*
 * Serves the narration, pictures and music of a single reply. The routes first look up the reply's
 * context and then work through its helpers: paid wraps the work in a payment, book settles it
 * together with the results, and change rewrites the stored reply. Narrations, new pictures and
 * music report on a stream, while a redraw answers once and a deletion only edits the reply.
 * Changes build on the reply as it is handed to them and not on the choice read at the start,
 * because other work may have altered it in the meantime.
 */
import {
  MAX_GENERATED_LYRICS_CHARACTERS,
  MAX_SONG_PROMPT_CHARACTERS,
  MAX_SONG_TITLE_CHARACTERS,
} from '@/helpers/media/songRules';
import { findMultiVoiceModel } from '@/helpers/story/adaptationModels';
import { getNarrationPrice, getScenePicturePrice } from '@/helpers/story/adaptationPrices';
import { findMatchingNarration, listSpokenPassages, narrationSettingsKey } from '@/helpers/story/narrationSettings';
import type { MediaSnapshot, NarrationUsage } from '@/types/message';
import { type Call, defineApiArea } from '../../kit/area';
import { ApiError, notFound } from '../../kit/errors';
import { flag, instructionText, list, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { type StreamWriter, stream } from '../../kit/stream';
import { charactersOfChat } from '../../models/passages/cast';
import { assignSpeakersInSteps } from '../../models/passages/moments';
import { requireSpokenLanguage, speakPassage } from '../../models/voices/reading';
import { durationMsOfSamples, encodeWavPieces, streamJoinedWavFiles } from '../../models/voices/wav';
import type { ChatSettings } from '../../src/types/chatSettings';
import { generateReplySong } from '../music/replySongs';
import { speechModels } from '../seed';
import { findUsableVoice } from '../speech/usableVoice';
import { countVoiceUse } from '../statistics/counting';
import { roundToMillionth } from '../users/ledger';
import { getPriceForChatModel } from './paying';
import { createReplyPictureRecord, generateReplyPicture, planReplyPicture } from './pictures';
import { requireUnchangedChat } from './records';
import {
  getReplyContext,
  getReplyContextForNewMedia,
  type ReplyContext,
  type ReplyIds,
  type ReplyMediaCallContext,
} from './replyContext';
import { createReplyListenerCheck } from './replyListeners';
import type { Branch } from './types';

const LONGEST_PICTURE_MS = 5 * 60_000;

/**
 * Ids of the images that are being redrawn, shared by all requests in this process. An id stays
 * here from the check in the route until its finally block.
 */
const imagesBeingRegenerated = new Set<string>();

/** Results are saved even if the client disconnects. */
export const chatMediaRoutes = defineApiArea(({ post, delete: remove }) => {
  const reply = 'chats/:chatId/messages/:messageId/choices/:choiceId';

  post(
    `${reply}/stream/tts`,
    {
      once: 'meanwhile',
      body: { instruction: optional(instructionText), ttsMode: optional(oneOf('narration', 'audiobook', 'cinematic')) },
      wish: narrationAsked,
    },
    ({ params, body, ...call }) => {
      // Looked up before the stream is opened, so an error thrown here is raised by the route
      // itself and not in the middle of a stream.
      const place = getReplyContextForNewMedia(call, params);
      return stream(out => narrate(call, place, out, body));
    },
  );

  post(
    `${reply}/generate-light-novel`,
    { once: 'meanwhile', body: { instruction: optional(instructionText), toolCallId: optional(shortText) } },
    ({ params, body, ...call }) => {
      const place = getReplyContextForNewMedia(call, params);
      return stream(out => draw(call, place, out, body.instruction));
    },
  );

  post(
    `${reply}/media/:mediaId/regenerate`,
    { once: 'meanwhile', body: { prompt: optional(instructionText), images: optional(list(shortText, 100)) } },
    async ({ params, body, ...call }) => {
      const { branch, choice, toldBefore, change, paid } = getReplyContextForNewMedia(call, params);
      const old = choice.mediaSnapshots?.find(({ _id }) => _id === params.mediaId);
      // An image that is still being drawn has no url yet, so it can't be redrawn either.
      if (!old?.url) throw notFound('This image');
      // Nothing is awaited between this check and the add below, so two requests can't both get
      // past it. An await in between would let both redraw and pay.
      if (imagesBeingRegenerated.has(old._id)) throw new ApiError(409, 'This image is already being redrawn.');
      const price = getPriceForChatModel(branch.play.settings, 'picture', getScenePicturePrice);
      imagesBeingRegenerated.add(old._id);
      try {
        return await paid({ ...price, purposeType: 'regenerate-light-novel' }, async ({ usage, book }) => {
          // Only a missing prompt falls back to the one of the old image.
          const wish = { prompt: body.prompt ?? old.imagePrompt, references: body.images };
          const media = await generateReplyPicture(call, planReplyPicture(branch, choice, wish), toldBefore);
          // The new record, the exchange in the reply and the payment belong to one booking, which
          // runs only after the picture has been made.
          return book(() => {
            call.store.media.add(createReplyPictureRecord(media, branch._userId));
            // The new image takes the place of the old one in the list, so the order stays. If the
            // old one was deleted in the meantime, nothing matches and the new one isn't listed.
            change(({ mediaSnapshots = [], imageGenUsages = [] }) => ({
              mediaSnapshots: mediaSnapshots.map(one => (one._id === old._id ? media : one)),
              imageGenUsages: [...imageGenUsages, usage],
            }));
            return { media };
          });
        });
      } finally {
        // Runs after failures too. Otherwise a failed redraw would block this image with a 409 for
        // as long as the process runs.
        imagesBeingRegenerated.delete(old._id);
      }
    },
  );

  // An id that isn't in the list leaves the list as it was, so deleting twice does no harm.
  remove(`${reply}/media/:mediaId`, ({ params, ...call }) =>
    getReplyContext(call, params).change(({ mediaSnapshots = [] }) => ({
      mediaSnapshots: mediaSnapshots.filter(({ _id }) => _id !== params.mediaId),
    })),
  );

  post(
    `${reply}/stream/music`,
    {
      once: 'meanwhile',
      body: {
        instruction: optional(instructionText),
        musicPrompt: optional(textUpTo(MAX_SONG_PROMPT_CHARACTERS)),
        songTitle: optional(textUpTo(MAX_SONG_TITLE_CHARACTERS)),
        genres: optional(list(shortText)),
        isInstrumental: optional(flag),
        lyrics: optional(textUpTo(MAX_GENERATED_LYRICS_CHARACTERS)),
      },
    },
    ({ params, body, ...call }) => {
      const place = getReplyContextForNewMedia(call, params);
      return stream(out => generateReplySong(call, place, body, out));
    },
  );
});

/**
 * Adds a picture to the reply in two steps: a placeholder with the planned id is stored first, and
 * the finished picture replaces it under the same id. Clients that already know the id can
 * therefore keep asking for it.
 */
function draw(
  call: ReplyMediaCallContext,
  { branch, choice, toldBefore, change, paid }: ReplyContext,
  out: StreamWriter,
  prompt?: string,
) {
  const price = getPriceForChatModel(branch.play.settings, 'picture', getScenePicturePrice);
  return paid({ ...price, purposeType: 'generate-light-novel' }, async ({ usage, book }) => {
    const plan = planReplyPicture(branch, choice, { prompt });
    // Saved as a placeholder, so that other tabs also show that the image is being generated.
    const awaited: MediaSnapshot = {
      ...plan.picture,
      imageGenUsageSnapshot: { _id: usage._id, ...plan.picture.imageGenUsageSnapshot },
      streaming: true,
      generationExpiry: new Date(Date.now() + LONGEST_PICTURE_MS).toISOString(),
    };
    // The media record and the entry in the reply are written together, so neither is seen without
    // the other.
    call.store.together(() => {
      call.store.media.add(createReplyPictureRecord(awaited, branch._userId));
      change(({ mediaSnapshots = [] }) => ({ mediaSnapshots: [...mediaSnapshots, awaited] }));
    });
    try {
      out.frame({ message: 'Reading the scene...' });
      await out.pause(900);
      out.frame({ message: 'Drawing...' });
      const picture = await generateReplyPicture(call, plan, toldBefore);
      book(() => {
        // Changes the record of the placeholder instead of adding one, which relies on the
        // finished picture having kept the planned id.
        call.store.media.change(picture._id, createReplyPictureRecord(picture, branch._userId));
        change(({ mediaSnapshots = [], imageGenUsages = [] }) => ({
          mediaSnapshots: mediaSnapshots.map(one => (one._id === picture._id ? picture : one)),
          imageGenUsages: [...imageGenUsages, usage],
        }));
      });
      out.frame({ mediaSnapshots: [picture], imageGenUsages: [usage] });
    } catch (error) {
      call.store.media.remove(awaited._id);
      throw error;
    }
  });
}

/**
 * Works out voice, mode, price and the key that marks equal readings. Both the check for equal
 * requests and the narration itself call this, so they agree on what counts as the same. A
 * requested mode goes before the one in the settings.
 */
function getNarrationSettings(
  { store }: Pick<ReplyMediaCallContext, 'store'>,
  { play, _userId }: Branch,
  wanted?: ChatSettings['ttsMode'],
) {
  const { settings, _narratorTTSVoiceId } = play;
  const voice = findUsableVoice(store, _userId, _narratorTTSVoiceId);
  const mode = wanted ?? settings.ttsMode;
  // Modes other than plain narration look for a model that can speak in several voices. If one is
  // found, its price applies; otherwise the chosen speech model is charged.
  const staging = mode && mode !== 'narration' ? findMultiVoiceModel(speechModels, settings) : undefined;
  const payer = staging ? { ...settings, _ttsModelId: staging._id } : settings;
  const price = getPriceForChatModel(payer, 'speech', model => getNarrationPrice(model, mode));
  // The key is made from the player's own settings, not from those with the exchanged model. The
  // model is therefore compared separately wherever the key is used.
  return { voice, mode, price, reading: narrationSettingsKey(settings, voice?._id, mode) };
}

interface Asked {
  ttsMode?: ChatSettings['ttsMode'];
  instruction?: string;
}

/** Recognises equal narration requests, even if one tab sends the reading mode and another relies on the settings. */
function narrationAsked({ params, body, ...call }: Call) {
  const { ttsMode, instruction } = body as Asked;
  const { branch } = requireUnchangedChat(call, (params as ReplyIds).chatId);
  const { reading, price } = getNarrationSettings(call, branch, ttsMode);
  // Requests are equal only if reading, model and instruction all match, so a new instruction
  // isn't taken for a repeat.
  return [reading, price.madeBy?.model, instruction];
}

/**
 * Reads a reply aloud passage by passage. Each passage is saved, noted in the reply and sent
 * before the next begins, and at the end the files are joined into one. It stops early when nobody
 * waits any longer, and then charges by the share of letters read.
 */
function narrate(
  call: ReplyMediaCallContext,
  { branch, choice, change, paid }: ReplyContext,
  out: StreamWriter,
  { ttsMode: wanted, instruction }: Asked,
) {
  const { settings, languageCode } = branch.play;
  const passages = listSpokenPassages(choice.content);
  // Comes before the payment, so a language that can't be spoken costs nothing.
  requireSpokenLanguage(call.speech, languageCode, passages.join(' '));
  const { voice, mode, price, reading } = getNarrationSettings(call, branch, wanted);
  // Another tab may already have generated the same narration.
  const made = instruction ? undefined : findMatchingNarration(choice, { reading, model: price.madeBy?.model });
  // A narration that already exists is sent as it is and never reaches the payment. An instruction
  // skips this search and always makes a new one.
  if (made) return out.frame(made);
  return paid({ ...price, purposeType: 'stream-tts' }, async ({ usage, book, handOut }) => {
    const { provider, model } = usage;
    // Starts with the full price, which the booking replaces by the cost of what was really read.
    let record: NarrationUsage = { ...usage, reading, totalOutputCost: usage.totalCost, chunks: [] };
    const keep = (changes: Partial<NarrationUsage>) => {
      record = { ...record, ...changes };
      // Replaces the entry with the same id or adds it, so repeated calls leave one entry per
      // narration. It moves to the end of the list.
      change(({ ttsUsages = [] }) => ({ ttsUsages: [...ttsUsages.filter(({ _id }) => _id !== record._id), record] }));
    };
    /** The sound itself is stored only on disk, because narrations can be minutes long and many run at once. */
    const urls: string[] = [];
    // Counted in samples, not in bytes or milliseconds.
    let length = 0;
    const speakingTimeByVoice = new Map<string, number>();
    const isWanted = createReplyListenerCheck(choice._id!, out);
    const all = await assignSpeakersInSteps(passages, charactersOfChat(branch.play));
    const read: string[] = [];
    const lettersIn = (texts: string[]) => texts.join('').length;
    // Measures by letters: of two passages with 300 and 100 letters, the first gives 300 / 400 =
    // 0.75. When all are read the answer is exactly 1, which also avoids dividing zero by zero if
    // there are no passages.
    const shareOf = (texts: string[]) =>
      texts.length === all.length ? 1 : lettersIn(texts) / lettersIn(all.map(({ text }) => text));
    for (const told of all) {
      const sound = await speakPassage(call.speech, told, { settings, mode, voice, isWanted });
      // Asked again after speaking, because the listener may have left meanwhile. That passage is
      // then dropped before it is counted, saved or charged.
      if (!isWanted()) break;
      read.push(told.text);
      // Outside plain narration the time goes to the speaker's first voice, if there is one, and
      // else to the narrator's.
      const speaks = (mode !== 'narration' && told.speaker?.voices?.[0]?._id) || voice?._id || '';
      speakingTimeByVoice.set(speaks, (speakingTimeByVoice.get(speaks) ?? 0) + durationMsOfSamples(sound));
      // Saved before the chunk is noted, so a url in the reply already has its file.
      const url = await call.files.save('narrations', 'wav', encodeWavPieces(sound));
      urls.push(url);
      length += sound.length;
      const chunk = { url, durationMs: durationMsOfSamples(sound), text: told.text, provider, ttsSnapshot: { model } };
      keep({ chunks: [...(record.chunks ?? []), chunk] });
      // Passes on the share read so far, such as 0.75 and then 1, after the chunk has been stored.
      handOut(shareOf(read));
      out.frame(record);
    }
    // Thrown before anything is booked. A reply without passages doesn't count as stopped and goes
    // on.
    if (all.length && !read.length) throw new ApiError(410, 'The narration was stopped. You were not charged.');
    // Keeps the order of the passages, because Promise.all returns results in the order of its
    // input, whichever file is found first.
    const parts = await Promise.all(urls.map(async url => (await call.files.sourceOf(url))!.file));
    // A WAV header states the size of its data up front, so the total length has to be known
    // before the joined file is streamed.
    const url = await call.files.save('narrations', 'wav', streamJoinedWavFiles(parts, length));
    // If the client has disconnected, only the passages that were read are charged.
    const isWhole = read.length === all.length;
    // A third of a price of 0.01 becomes 0.003333.
    const cost = roundToMillionth(price.amount * shareOf(read));
    book(() => {
      // A whole reading stores the passages as listed from the reply, a shortened one only the
      // texts that were read.
      const text = (isWhole ? passages : read).join('\n');
      keep({
        url,
        durationMs: durationMsOfSamples({ length }),
        text,
        baseCost: cost,
        totalCost: cost,
        totalOutputCost: cost,
      });
      // Counted inside the booking, so a narration that fails earlier adds nothing to the
      // statistics.
      countVoiceUse(call.store, branch, speakingTimeByVoice);
    }, cost);
    out.frame(record);
  });
}
