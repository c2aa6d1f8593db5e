/*
 * Turns a reply into a video of one or more clips, called beats. The reply is split into cuts, the
 * cuts are grouped by how long they take to say, and each group is written down as a manuscript,
 * which is the prompt of its clip. Generating reads that prompt back into cuts, adds backgrounds
 * and speech, and films them. Clips are paid for and made one after another, while the caller
 * already has the scene marked as generating. Progress is written into the reply through
 * keepBeats.
 */
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import { estimateVideoSceneMana, getVideoSceneSeconds } from '@/helpers/story/adaptationPrices';
import type { Character } from '@/types/character';
import type { UsageRecord, VideoScene, VideoSceneBeat } from '@/types/message';
import type { TtsVoice } from '@/types/voice';
import { newId } from '../../kit/collection';
import { ApiError, notFound } from '../../kit/errors';
import { table } from '../../kit/table';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import { applyWholePageInstructions, formatManuscript } from '../../models/artist/comics/manuscript';
import { type ComicMoment, splitReplyIntoPictures } from '../../models/artist/comics/script';
import type { SpokenLine } from '../../models/artist/comics/video';
import { speakPassage } from '../../models/voices/reading';
import type { SpeechSynthesizer } from '../../models/voices/speech';
import type { ChatSettings } from '../../src/types/chatSettings';
import { getPriceForChatModel } from '../chats/paying';
import type { ReplyContext, ReplyMediaCallContext } from '../chats/replyContext';
import { splitReplyForPictures } from '../chats/replyPassages';
import { videoModels } from '../seed';
import { findUsableVoice } from '../speech/usableVoice';
import {
  addPanelBackgrounds,
  addSelectedScene,
  getCurrentIsoTime,
  listCharactersForMedia,
  listVisibleCharactersWithPortraits,
  parseComicPanels,
  saveSceneMedia,
} from './scenes';

const MAX_BEATS = 2;
const MAX_CUTS = 5;
const LETTERS_A_SECOND = 14;
const SIZES: Readonly<Record<string, { width: number; height: number }>> = table({
  '16:9': { width: 854, height: 480 },
  '9:16': { width: 480, height: 854 },
  '1:1': { width: 600, height: 600 },
});

/**
 * Both come as text; beats are counted from 1, and a number that is not one finds no beat.
 */
interface BeatIds {
  sceneId: string;
  beatNumber: string;
}

export interface VideoClipRequest {
  prompt?: string;
  referenceVideoIds?: string[];
  referenceImageUrls?: string[];
}

/**
 * An estimate from the length of the text: a caption of 28 letters and a speech of 42 take 1 + 70
 * / 14 = 6 seconds.
 */
const secondsOf = ({ caption = '', speech }: ComicMoment) =>
  1 + [caption, ...speech].join('').length / LETTERS_A_SECOND;

/**
 * Fills clips in the order of the story. With `longest` 10, cuts of 6, 3 and 4 seconds become [6,
 * 3] and [4], since 13 would be too long. No cuts at all give one empty clip.
 */
function groupShotsIntoClips(cuts: readonly ComicMoment[], longest: number, max: number): ComicMoment[][] {
  const clips: ComicMoment[][] = [[]];
  let seconds = 0;
  for (const cut of cuts) {
    const clip = clips.at(-1)!;
    // The first cut of a clip is taken whatever its length, so a cut longer than `longest` gets a
    // clip of its own instead of none.
    if (clip.length && (seconds + secondsOf(cut) > longest || clip.length >= MAX_CUTS)) {
      // Once `max` clips are full, the rest of the story is left out.
      if (clips.length === max) break;
      clips.push([cut]);
      seconds = secondsOf(cut);
    } else {
      clip.push(cut);
      seconds += secondsOf(cut);
    }
  }
  return clips;
}

/** Plans a video of a reply and generates its clips, unless the player wants to check the plan first. */
export function video(call: ReplyMediaCallContext, place: ReplyContext, instruction?: string): VideoScene {
  const { branch, choice, change } = place;
  const { settings } = branch.play;
  const cast = listCharactersForMedia(place.branch);
  const model = findChosenAdaptationModel(videoModels, 'film', settings);
  const longest = getVideoSceneSeconds(model, settings);
  // The standing instructions come before those of this one request; empty ones are dropped.
  const wishes = [settings.videoScenePromptInstructions, instruction].filter((one): one is string => Boolean(one));
  const told = splitReplyIntoPictures(splitReplyForPictures(branch, choice), MAX_BEATS * MAX_CUTS);
  const cuts = applyWholePageInstructions(told, wishes, cast);
  // A model that can film 30 seconds at once gets a single clip; otherwise the story may run over
  // two.
  const clips = groupShotsIntoClips(cuts, longest, longest === 30 ? 1 : MAX_BEATS);
  const beats = clips.map((shown, i): VideoSceneBeat => {
    // The manuscript is all that is kept of the cuts. generateClip parses it again, so whatever
    // has to reach the film must be written in it.
    const prompt = formatManuscript(shown, wishes);
    const characters = listVisibleCharactersWithPortraits(shown);
    return {
      _id: newId(),
      beatNumber: i + 1,
      status: 'pending',
      aspectRatio: settings.videoSceneAspectRatio ?? '16:9',
      prompt,
      characters,
      genInput: { prompt, referenceImageUrls: characters.map(({ url }) => url) },
    };
  });
  // 'completed' means here that no clip is being made, not that there are any: requireEditableClip
  // refuses only 'generating', so planned clips can be changed and started.
  const scene: VideoScene = { _id: newId(), status: 'completed', selected: true, beats };
  if (settings.videoSceneAutoGenerateBeats !== true) {
    change(({ videoScenes }) => ({ videoScenes: addSelectedScene(videoScenes, scene) }));
    return scene;
  }
  // If the credit is too low, the planned video is not saved.
  return generateClips(call, place, scene, beats, 'generate-video-scene', true);
}

/**
 * Every change to a clip passes here first. While any clip of the scene is being made, the whole
 * scene is refused with 409, so two runs do not write the same beats.
 */
function requireEditableClip({ choice }: ReplyContext, { sceneId, beatNumber }: BeatIds) {
  const scene = choice.videoScenes?.find(({ _id }) => _id === sceneId);
  const beat = scene?.beats?.find(one => one.beatNumber === Number(beatNumber));
  if (!scene || !beat) throw notFound('This scene');
  if (scene.status === 'generating') throw new ApiError(409, 'This video is already being created.');
  return { scene, beat };
}

export function regenerateVideoClip(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  ids: BeatIds,
  { prompt, ...references }: VideoClipRequest,
): VideoScene {
  const { scene, beat } = requireEditableClip(place, ids);
  // An empty prompt falls back to the last one used, so a clip can be made again without any text.
  const genInput = { ...beat.genInput, ...references, prompt: prompt || beat.genInput?.prompt || beat.prompt };
  const again = { ...beat, prompt: genInput.prompt, genInput, editHistory: versionsOf(beat) };
  return generateClips(call, place, scene, [again], 'regenerate-video-beat');
}

/** A beat is one clip of a video. */
export function editBeat(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  ids: BeatIds,
  { prompt = '', ...references }: VideoClipRequest,
): VideoScene {
  const { scene, beat } = requireEditableClip(place, ids);
  const cast = listCharactersForMedia(place.branch);
  // The wish is applied to the cuts of the clip's present prompt, not to the reply, so earlier
  // edits are kept.
  const { cuts, directions } = parseComicPanels(place, beat.genInput?.prompt ?? beat.prompt ?? '', MAX_CUTS);
  // The wish also joins the directions in the manuscript, because generateClip applies these again
  // when it reads it.
  const changed = formatManuscript(applyWholePageInstructions(cuts, [prompt], cast), [...directions, prompt]);
  const genInput = { ...beat.genInput, ...references, prompt: changed };
  const edited = { ...beat, prompt: changed, genInput, editHistory: versionsOf(beat) };
  return generateClips(call, place, scene, [edited], 'edit-video-beat');
}

/**
 * Puts a former film back without generating or paying. The prompt and the history stay as they
 * are, so one can go back and forth between versions.
 */
export function revertBeat(place: ReplyContext, ids: BeatIds, historyIndex: number): VideoScene {
  const { scene, beat } = requireEditableClip(place, ids);
  const version = beat.editHistory?.[historyIndex];
  if (!version) throw notFound('This version');
  const { _mediaId, mediaSnapshot } = version;
  const former: VideoSceneBeat = { ...beat, _mediaId, mediaSnapshot, status: 'completed', error: null };
  return keepBeats(place, scene, [former], 'completed');
}

/**
 * History begins only when a clip is about to be replaced. A first film A has none; an edit starts
 * it with [A], and the finished film B makes it [A, B]. A history that is there already holds the
 * present film, so it is not added twice.
 */
const versionsOf = ({ editHistory = [], _mediaId, mediaSnapshot }: VideoSceneBeat) =>
  editHistory.length || !mediaSnapshot ? editHistory : [{ _mediaId, mediaSnapshot, editedAt: getCurrentIsoTime() }];

function keepBeats(
  { change }: ReplyContext,
  video: VideoScene,
  news: readonly VideoSceneBeat[],
  status: string,
  { usage, isNew }: { usage?: UsageRecord; isNew?: boolean } = {},
) {
  // All clips are saved at once, because each change writes the whole reply.
  const changed = change(({ videoScenes = [] }) => ({
    videoScenes: (isNew ? addSelectedScene(videoScenes, video) : videoScenes).map(scene =>
      scene._id === video._id
        ? {
            ...scene,
            status,
            ...(usage && { videoGenUsages: [...(scene.videoGenUsages ?? []), usage] }),
            beats: scene.beats!.map(old => news.find(one => one.beatNumber === old.beatNumber) ?? old),
          }
        : scene,
    ),
  }));
  return changed.videoScenes!.find(({ _id }) => _id === video._id)!;
}

/**
 * Makes the first of the given beats and leaves the rest queued for a later call. What it returns
 * is the scene at the start of the work, not its result.
 */
function generateClips(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  scene: VideoScene,
  [beat, ...rest]: VideoSceneBeat[],
  purposeType: string,
  isNew = false,
): VideoScene {
  const { settings } = place.branch.play;
  const count = scene.beats!.length;
  // The estimate is for the whole scene, so each clip pays its share: 60 for a scene of two clips
  // is 30 for each.
  const price = getPriceForChatModel(settings, 'film', model => estimateVideoSceneMana(model, settings) / count);
  const waiting = rest.map((one): VideoSceneBeat => ({ ...one, status: 'queued' }));
  let begun: VideoScene | undefined;
  const generation = place.paid({ ...price, purposeType }, async ({ usage, book, handOut }) => {
    const first: VideoSceneBeat = { ...beat!, status: 'queued', error: null };
    // This has to stay ahead of the first await: `begun` is returned as soon as `paid` gives back
    // its promise, so it must be set by then.
    begun = keepBeats(place, scene, [first, ...waiting], 'generating', { usage, isNew });
    await call.pace.wait(1500);
    // Lets other requests run first, because several videos may continue at the same moment.
    await yieldToOtherTasks();
    const clip = await generateClip(call, place, beat!);
    // The clip counts as delivered, because it is in the player's gallery even if the reply was deleted.
    handOut();
    const { editHistory } = beat!;
    const version = { _mediaId: clip._id, mediaSnapshot: clip };
    const done: VideoSceneBeat = {
      ...beat!,
      ...version,
      status: 'completed',
      error: null,
      ...(editHistory && { editHistory: [...editHistory, { ...version, editedAt: getCurrentIsoTime() }] }),
    };
    // The scene stays 'generating' between two clips, so that nobody can edit it before the next
    // one starts.
    book(() => keepBeats(place, scene, [done], rest.length ? 'generating' : 'completed'));
  });
  generation
    .then(() => {
      // The next clip begins only after this one has been paid for and saved. Nobody waits for
      // this promise, so the catch below also ends whatever goes wrong in going on.
      if (rest.length) continueGeneratingClips(call, place, scene, rest, purposeType);
    })
    // The reply may have been deleted in the meantime.
    .catch(() => {});
  return begun!;
}

function continueGeneratingClips(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  scene: VideoScene,
  rest: VideoSceneBeat[],
  purposeType: string,
) {
  try {
    generateClips(call, place, scene, rest, purposeType);
  } catch (error) {
    // Credit that runs out midway is no failure of the video: finished clips stay, the others wait
    // as 'pending' with the reason, and the scene can be edited again. This catches only what
    // generateClips throws before it returns.
    if (!(error instanceof ApiError) || error.status !== 402) throw error;
    const waiting = rest.map(
      (one): VideoSceneBeat => ({ ...one, status: 'pending', pendingReason: 'insufficient-balance' }),
    );
    keepBeats(place, scene, waiting, 'completed');
  }
}

interface Voices {
  speech: SpeechSynthesizer;
  settings: ChatSettings;
  voice?: TtsVoice;
}

/**
 * Gives each cut its lines in the order in which they are heard, with the caption first unless
 * `isCaptionLast`. Without voices the lines keep their text and have no sound.
 */
export async function addSpeechToShots(
  cuts: readonly ComicMoment[],
  voices: Voices | false,
): Promise<(ComicMoment & { lines: SpokenLine[] })[]> {
  const spoken = async (text: string, speaker?: Character) => {
    if (!voices) return undefined;
    const { speech, settings, voice } = voices;
    const mode = speaker ? 'cinematic' : 'narration';
    // The quotation marks show the text to be speech; captions, and speech without a known
    // speaker, are read as narration.
    return speakPassage(speech, { text: speaker ? `“${text}”` : text, speaker }, { settings, mode, voice });
  };
  const takes: (ComicMoment & { lines: SpokenLine[] })[] = [];
  for (const cut of cuts) {
    const lines: SpokenLine[] = [];
    const tell = async () => {
      if (cut.caption) lines.push({ text: cut.caption, sound: await spoken(cut.caption) });
    };
    if (!cut.isCaptionLast) await tell();
    for (const text of cut.speech) {
      const speaker = cut.people[0]?.person;
      // `by` is the speaker's place among the people of the cut: the first of them, or undefined
      // if nobody is there.
      lines.push({ text, by: speaker && 0, sound: await spoken(text, speaker) });
    }
    if (cut.isCaptionLast) await tell();
    takes.push({ ...cut, lines });
  }
  return takes;
}

async function generateClip(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  { prompt = '', aspectRatio = '', genInput = {} }: VideoSceneBeat,
) {
  const { branch } = place;
  const { settings, languageCode, _narratorTTSVoiceId } = branch.play;
  const { cuts, directions } = parseComicPanels(place, prompt, MAX_CUTS);
  const { referenceImageUrls } = genInput;
  // Reference pictures decide who is seen: whoever has a portrait that is not in the list is left
  // out. Without a list, or without a portrait, they stay.
  const isSeen = ({ cover }: Character) => !referenceImageUrls || !cover?.url || referenceImageUrls.includes(cover.url);
  const shown = applyWholePageInstructions(cuts, directions, listCharactersForMedia(branch)).map(cut => ({
    ...cut,
    people: cut.people.filter(({ person }) => isSeen(person)),
  }));

  const voice = findUsableVoice(call.store, branch._userId, _narratorTTSVoiceId);
  const takes = await addSpeechToShots(
    await addPanelBackgrounds(call, place, shown),
    call.speech.speaks(languageCode) && { speech: call.speech, settings, voice },
  );
  // A ratio that is not in the table, or an empty one, is filmed as 16:9.
  const size = SIZES[aspectRatio] ?? SIZES['16:9']!;
  const { clip, poster } = await call.inker.film(takes, size);
  const [url, thumbnailUrl] = await Promise.all([
    call.files.save('films', 'webm', clip),
    call.files.save('films', 'webp', poster),
  ]);
  // The returned record, with its new id, becomes the `mediaSnapshot` of the beat.
  return saveSceneMedia(call, branch, { url, thumbnailUrl, type: 'video', ...size });
}
