/*
 * Builds a video model from an artist for still pictures and a speech synthesizer. A request
 * either uses one supplied picture for the whole video or is split into steps, for which the
 * artist draws stills. Each picture becomes a shot with its own planned movements, and the
 * renderer combines the shots with the optional sound. `check` makes the same choice of pictures
 * but only judges prompts instead of drawing them, and returns what the video will lack, so it
 * must share its helpers with `make` to stay truthful. Prompts are parsed through `read`.
 */
import { getLimitsOfVideoModel } from '@/helpers/media/videoRules';
import { removeRepeatedPhrases } from '@/helpers/text/removeRepeatedPhrases';
import { ApiError, unsupportedByModelsError } from '../../kit/errors';
import { createMediaRef } from '../../kit/mediaRef';
import type { RemoteModuleCaller } from '../../kit/remoteModule';
import type { SimulatedDelays } from '../../kit/simulatedDelays';
import { voices } from '../../world/voices';
import type { Artist } from '../artist/artist';
import type { MainArea } from '../artist/looking/mainArea';
import type { PictureContents } from '../artist/studio';
import type { SpeechSynthesizer } from '../voices/speech';
import type { DrawnPictureFacts, PlannedVideoSegment, VideoPlan } from './plan';
import type { VideoShot } from './render';
import { createVideoRenderer } from './renderer';
import type { VideoRenderTask } from './renderThread';
import type { VideoInputFile, VideoModel, VideoRequest } from './videoModel';

interface Tools {
  artist: Artist;
  speech: SpeechSynthesizer;
  /** Functions that parse long prompts; they run in a worker thread. */
  read: RemoteModuleCaller<typeof import('./desk')>;
  pace: SimulatedDelays;
  /** Saves a generated picture until the video is finished. */
  keepPicture: (picture: Uint8Array) => Promise<VideoInputFile>;
}

interface Picture {
  input: VideoInputFile;
  /**
   * The words from which the movements are planned: the whole prompt for a given picture, or one
   * step of it for a drawn one.
   */
  text: string;
  /** The user supplied this picture, so the video begins with it unchanged. */
  isGiven: boolean;
}

/** If the user gives no picture, the built-in artist draws the prompt. */
export function createBuiltInVideoModel({ artist, speech, read, pace, ...tools }: Tools): VideoModel {
  // One renderer serves all requests of this model, until `close` ends it.
  const renderer = createVideoRenderer();

  /** Throws an error if the first step of the video can't be drawn. */
  async function stillsFor({ prompt, seconds, isLoop, references = [], people = [] }: VideoRequest) {
    const steps = await read('planVideoSegments', { prompt, seconds, isLoop });
    // Portraits come first, so they survive the limit: with two people and two references, the
    // second reference is dropped.
    const shown = [...people.map(({ picture }) => picture), ...references].slice(0, MAX_COMBINED_REFERENCES);
    const stills: (PlannedVideoSegment & { picture: string; references?: string[] })[] = [];
    const missing: string[] = [];
    // Steps that only contain speech need no picture.
    for (const step of steps.filter(({ pictures }) => pictures.length)) {
      // Chooses the prompt whose picture will be the most complete. Of equally good ones, the one nearest to the user's
      // words is used.
      const found = await Promise.allSettled(step.pictures.map(prompt => artist.judge({ prompt, isFrame: true })));
      // `found` has the same order as `step.pictures`, so the index leads from each judgement back
      // to its prompt.
      const drawable = found.flatMap((one, i) =>
        one.status === 'fulfilled' ? [{ picture: step.pictures[i]!, missing: one.value }] : [],
      );
      const refusal = found.find(one => one.status === 'rejected')?.reason;
      // The fallbacks are tried only if every prompt of the step was refused: first a clause that
      // can be drawn completely, then the picture that the refusal offers.
      const best =
        drawable.toSorted((one, other) => one.missing.length - other.missing.length)[0] ??
        (await findDrawableClause(step.pictures[0]!)) ??
        (await findDrawableOffer(step.pictures[0]!, refusal));
      // A step such as “then she opens the door” goes on with the figures of an earlier one. It
      // gets no references of its own, which tells `draw` to use the first drawn picture, so that
      // the figures look the same.
      const goesOn = stills.length > 0 && CONTINUES_PREVIOUS_STEP.test(step.text);
      if (best) {
        const [text] = step.pictures as [string];
        // Fallbacks come from a clause or an offer that was judged to lack nothing, so only a
        // prompt that was accepted directly can need shortening.
        const whole = drawable.length ? await removePartlyShownClauses(best) : best;
        // Figures are added before the place, because `addAbsentFigures` may replace the picture
        // by one that shows only the cast, and a usual place added earlier would be lost.
        const still = await read('addUsualPlace', text, await read('addAbsentFigures', text, whole));
        stills.push({
          ...step,
          picture: still.picture,
          missing: [...step.missing, ...still.missing],
          references: goesOn ? undefined : shown.map(refOf),
        });
      } else if (stills.length) missing.push(step.text);
      else throw await explainRefusal(step.pictures[0]!, refusal);
    }
    // Reached only if no step has a picture, as when all of them are speech; a first step that
    // can't be drawn has already thrown.
    if (!stills.length)
      throw unsupportedByModelsError(`I can't tell what this video should show. ${OFFER}`, USUAL_OFFER);
    return { stills, missing: removeRepeatedPhrases([...stills.flatMap(one => one.missing), ...missing]) };
  }

  // Leaves out the clauses that the picture would show only in part. The shorter prompt is kept if
  // the artist accepts it, even with missing parts: an empty list is truthy, and only a refusal
  // gives undefined.
  async function removePartlyShownClauses(still: { picture: string; missing: string[] }) {
    if (!still.missing.length) return still;
    const whole = await read('removeUndrawableClauses', still.picture, still.missing);
    return (await findMissingParts(whole.picture)) ? whole : still;
  }

  // Judges the clauses one by one and stops at the first that lacks nothing. A refused clause
  // gives undefined, which is not 0, so it is passed over.
  async function findDrawableClause(text: string) {
    for (const clause of await read('splitIntoClauses', text))
      if ((await findMissingParts(clause.picture))?.length === 0) return clause;
    return undefined;
  }

  async function findDrawableOffer(text: string, refusal: unknown) {
    const offer = offerOf(refusal);
    const isDrawable = offer && (await findMissingParts(offer))?.length === 0;
    return isDrawable ? read('describeOfferedPicture', text, offer) : undefined;
  }

  /** Returns undefined if the prompt can't be drawn. */
  const findMissingParts = (prompt: string) => artist.judge({ prompt, isFrame: true }).catch(() => undefined);

  // Returns the error instead of throwing it; the caller throws. Only a refusal with status 422 is
  // turned into a suggestion, so that other failures keep their own message.
  async function explainRefusal(text: string, reason: unknown) {
    if (!(reason instanceof ApiError && reason.status === 422)) return reason;
    const offer = offerOf(reason);
    // An offer is repeated to the user only if the artist can draw it completely. Otherwise the
    // usual example takes its place.
    const missing = offer ? await findMissingParts(offer) : undefined;
    // Quotes from the first letter to the end of the first sentence, without its punctuation: “1.
    // A fox runs! It jumps.” gives “A fox runs”.
    const [said] = /\p{L}[^.;!?]*[^\s.,:;!?]/u.exec(text) ?? [text];
    const why = `I can't show “${said}” yet.`;
    return missing?.length === 0
      ? unsupportedByModelsError(`${why} I could show ${offer} instead.`, offer)
      : unsupportedByModelsError(`${why} ${OFFER}`, USUAL_OFFER);
  }

  async function draw(request: VideoRequest): Promise<Picture[]> {
    const { width, height, seed } = request;
    const { stills } = await stillsFor(request);
    const pictures: Picture[] = [];
    // The default applies only to steps that continue an earlier one. The first still always has a
    // list of references, so `pictures[0]` exists whenever the default is evaluated. For the same
    // reason the pictures must be drawn one after the other.
    for (const { picture: prompt, text, references = [refOf(pictures[0]!.input)] } of stills) {
      const drawn = await artist.draw({
        prompt,
        // If the prompt names people who have portraits, they are added to a newly drawn picture.
        shows: request.people?.length && !pictures.length ? prompt : undefined,
        take: seed,
        width,
        height,
        references,
        isFrame: true,
        isAirClear: true,
      });
      pictures.push({ input: await tools.keepPicture(drawn), text, isGiven: false });
    }
    return pictures;
  }

  /**
   * Returns an existing picture that is enough for the whole video: the first picture, or a reference that shows
   * everything in the prompt. Undefined if there is none.
   */
  async function givenPicture({ prompt, firstPicture, references = [], people = [], width, height }: VideoRequest) {
    // A first picture is used even if it doesn't show everything in the prompt; `check` then
    // reports the actions that it can't show.
    if (firstPicture) return { input: firstPicture, text: prompt, isGiven: true };
    // Portraits are used only for upright videos, because a wide video would cut off most of them.
    const portraits = height > width ? people.map(({ picture }) => picture) : [];
    const [only, ...others] = [...references, ...portraits];
    // Only a single candidate can stand for the whole video. Several must be combined, which needs
    // a newly drawn picture.
    if (!only || others.length) return undefined;
    const known = knownOf(await artist.who(refOf(only)));
    const isEnough = await read('isPromptShownByPicture', { prompt, ...known });
    return isEnough ? { input: only, text: prompt, isGiven: true } : undefined;
  }

  async function planMovementsOfPicture({ input, text, isGiven }: Picture, request: VideoRequest, seconds: number) {
    const { isLoop, isCameraFixed, lastPicture, width, height } = request;
    const picture = refOf(input);
    // With a last picture the contents aren't looked up, so the plan gets no facts about the
    // picture and the shot has no focus.
    const shown = lastPicture ? null : await artist.who(picture);
    const order = { prompt: text, seconds, isLoop, isCameraFixed, isGiven, hasLast: Boolean(lastPicture) };
    const { moments, parts, doers, ...plan } = await read('planVideo', { ...order, ...knownOf(shown) });
    // Moments for the whole picture take precedence over moving parts. If a frame can't be drawn,
    // `drawn` is undefined and the shot keeps its single file with the effects.
    const drawn = moments
      ? await momentsIn(moments, now => artist.moved({ picture, ...now, doers, width }))
      : parts && (await momentsIn(parts, moment => artist.parts({ picture, moment, width })));
    const { stirs, air, light, lamp } = plan.moves;
    const effects = {
      stirs,
      air,
      light,
      lamp,
      focus: shown?.focus && includeShifts(shown.focus, moments, height / width),
    };
    const shot: VideoShot = { file: input.file, ...effects, ...(drawn && { moments: drawn }) };
    return { shot, plan, isCutToMoves: Boolean(parts && drawn) };
  }

  async function scenesFor(
    request: VideoRequest,
  ): Promise<Omit<VideoRenderTask, 'heard'> & { steps: readonly Spoken[] }> {
    const { prompt, seconds, width, height, lastPicture } = request;
    const given = await givenPicture(request);
    const pictures = given ? [given] : await draw(request);
    // The pictures share the time equally: three of them in 12 seconds get 4 seconds each.
    const length = seconds / pictures.length;
    const all = await Promise.all(pictures.map(one => planMovementsOfPicture(one, request, length)));
    // Camera, shakiness, loop and lamps that are out apply to the whole video and come from the
    // plan of the first picture.
    const [{ plan, isCutToMoves }] = all as [(typeof all)[0]];
    // Reads all steps again, because those that contain only speech have no shot but must still be
    // heard. There can be more steps than shots.
    const steps = await read('planVideoSegments', { prompt, seconds, isLoop: request.isLoop });
    // A lamp that only the first sentence names lights the whole video.
    const [{ lamp }] = all.map(({ shot }) => shot) as [VideoShot];
    const shots: VideoShot[] = all.map(({ shot }, i) => ({ ...shot, lamp: shot.lamp ?? lamp, isCut: i > 0 }));
    // The copy takes over the effects of the first shot and also its `isCut`, which is false, so
    // the last picture isn't marked as a cut.
    if (lastPicture) shots.push({ ...shots[0]!, file: lastPicture.file });
    return {
      width,
      height,
      seconds,
      shots,
      steps,
      camera: plan.moves.camera,
      isShaky: plan.moves.isShaky,
      title: (await read('separateTitleFromPrompt', prompt)).title,
      isLoop: plan.isLoop,
      areLampsOut: plan.areLampsOut,
      isCutToMoves,
      beginsWhole: pictures[0]!.isGiven,
      endsOnLast: Boolean(lastPicture),
      seed: seedOf(request.seed),
    };
  }

  return {
    hasDrafts: true,

    async check(request) {
      const { prompt, lastPicture } = request;
      const untitled = (await read('separateTitleFromPrompt', prompt)).isUnnamed
        ? ['the title (write it in quotation marks)']
        : [];
      // Returns before the contents of a picture are examined, since the movements for a video
      // with a last picture are planned without them.
      if (lastPicture) return untitled;
      const given = await givenPicture(request);
      if (!given)
        return [
          ...(await stillsFor(request)).missing,
          ...(await read('findRequestedCameraAngles', prompt)),
          ...untitled,
        ];
      const known = knownOf(await artist.who(refOf(given.input)));
      const { missing, isAll } = await read('findUnshownActions', { prompt, isLoop: request.isLoop, ...known });
      // If nothing that was asked for can be shown, the request fails with a suggestion; if only
      // some of it is missing, it is listed.
      if (isAll)
        throw unsupportedByModelsError(
          `I can't show “${missing[0]}” in this picture, but ${known.had ? CAN_PORTRAIT : `I can move ${describeMovableParts(known)}`}.`,
        );
      return [...missing, ...untitled];
    },

    async make(request) {
      const { seconds, width, height, hasSound, sounds = [] } = request;
      // At full speed a smaller draft is rendered. Both sides are rounded to even numbers: a width
      // of 854 becomes 256.2 and then 256.
      const scale = pace.isFullSpeed() ? DRAFT_WIDTH_SHARE : 1;
      const { steps, ...scenes } = await scenesFor({
        ...request,
        width: Math.round((width * scale) / 2) * 2,
        height: Math.round((height * scale) / 2) * 2,
      });
      // Without `hasSound`, uploaded sounds are left out as well as speech.
      const heard = hasSound
        ? {
            steps: steps.map(({ text }) => text),
            voices: await convertSpeechToSound(speech, steps, seconds),
            given: soundsIn(sounds, steps, seconds),
            mostSeconds: getLimitsOfVideoModel(null).soundSeconds,
          }
        : undefined;
      const made = await renderer.render({ ...scenes, heard });
      return { ...made, extension: 'webm', seconds, width, height };
    },

    close: renderer.close,
  };
}

const DRAFT_WIDTH_SHARE = 0.3;
const MAX_COMBINED_REFERENCES = 3;
/**
 * Matches a pronoun at the beginning, as in “then she smiles”, or an object anywhere, as in “a dog
 * follows him”.
 */
const CONTINUES_PREVIOUS_STEP =
  /^(?:(?:and|then|finally|now|suddenly),? )*(?:he|she|it|they|his|her|their|its)\b|\b(?:him|her|them)\b/i;
const USUAL_OFFER = 'a fox in a snowy forest';
const OFFER = `Name a person, an animal or a place, as in “${USUAL_OFFER}”.`;
const CAN_PORTRAIT = 'whoever is in it can smile, nod, wave, look around or say something';

const offerOf = (refusal: unknown) =>
  refusal instanceof ApiError ? (refusal.body.data as { offer?: string } | undefined)?.offer : undefined;

const refOf = ({ path }: VideoInputFile) => createMediaRef(path);

/**
 * The same text always gives the same number, from 0 to 99,990. For “ab”: 7 × 31 + 97 = 314, then
 * 314 × 31 + 98 = 9,832.
 */
const seedOf = (seed: string) => [...seed].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99_991, 7);

/**
 * Reduces the contents of a picture to the facts that the prompt readers need. Without contents
 * the result is empty, so every fact counts as unknown. Names are split at spaces and hyphens, so
 * that each part can be recognized alone.
 */
const knownOf = (shown: PictureContents | null): DrawnPictureFacts =>
  shown
    ? {
        had: shown.had,
        people: shown.people.map(({ she, face: { mouth } }) => ({ she, mouth })),
        names: shown.people.flatMap(({ name = '' }) => name.split(/[\s-]+/).filter(Boolean)),
        parts: shown.parts,
        isIndoors: shown.isIndoors,
        isDescribed: Boolean(shown.told) && !shown.parts && (!shown.had || shown.had.isFar),
      }
    : {};

/**
 * Names at most four different parts: door, door and boat give “the door, the boat, the camera,
 * the light and the weather in it”.
 */
const describeMovableParts = ({ parts = [] }: DrawnPictureFacts) =>
  `${[...new Set(parts.flatMap(({ names: [name] }) => (name ? [`the ${name}, `] : [])))].slice(0, 4).join('')}the camera, the light and the weather in it`;

/** Equal frames are drawn only once. Returns undefined if the picture can't be drawn again. */
async function momentsIn<T>(
  all: readonly T[],
  draw: (moment: T) => Promise<Uint8Array | null>,
): Promise<VideoShot['moments']> {
  // Moments are equal if their JSON is. For the moments A, B, A two files are drawn and `at` is 0,
  // 1, 0.
  const keys = all.map(one => JSON.stringify(one));
  const own = [...new Set(keys)];
  const drawn = await Promise.all(own.map(key => draw(all[keys.indexOf(key)]!)));
  // Drops the null of a failed drawing. `flatMap` flattens only real arrays, so each `Uint8Array`
  // stays whole. One failure makes the list shorter than `own`, and then no frames are used.
  const files = drawn.flatMap(one => one ?? []);
  return files.length === own.length ? { files, at: keys.map(key => own.indexOf(key)) } : undefined;
}

/** Enlarges the area by the way that people and things move. */
function includeShifts({ left, right, top, low }: MainArea, moments: VideoPlan['moments'], depth: number): MainArea {
  const shifts = (moments ?? []).flatMap(({ shifts = [] }) => shifts);
  // A journey that isn't opened may leave the area, so the whole picture counts.
  if (shifts.some(({ journey }) => journey && !journey.opened)) return { left: 0, right: 1, top: 0, low: 1 };
  const aside = Math.max(0, ...shifts.map(({ x }) => Math.abs(x)));
  // `y` is measured in widths and points upwards; dividing by height / width turns it into a share
  // of the height. At 1280 × 720, 0.09 becomes 0.16, which moves a top of 0.3 to 0.14.
  const ups = shifts.map(({ y }) => y / depth);
  return {
    left: Math.max(0, left - aside),
    right: Math.min(1, right + aside),
    top: Math.max(0, top - Math.max(0, ...ups)),
    low: Math.min(1, low - Math.min(0, ...ups)),
  };
}

type Spoken = Pick<PlannedVideoSegment, 'text' | 'said'>;

/**
 * Places the uploaded sounds in the video: where the prompt names them, as in "@Audio2", or else one after the other.
 */
const soundsIn = (sounds: readonly VideoInputFile[], steps: readonly Spoken[], seconds: number) =>
  sounds.map(({ file }, i) => {
    const step = steps.findIndex(({ text }) => text.toLowerCase().includes(`@audio${i + 1}`));
    return { file, from: (Math.max(0, step) * seconds) / steps.length };
  });

const MAX_CHARACTERS_PER_SECOND = 30;

async function convertSpeechToSound(speech: SpeechSynthesizer, steps: readonly Spoken[], seconds: number) {
  const heard: { from: number; sound: Int16Array }[] = [];
  // The earliest time at which the next words may begin. It depends on the length of the sound
  // before, so the sentences must be spoken one after the other.
  let free = 0.4;
  for (const [i, { said }] of steps.entries())
    for (const { words, isMan } of said) {
      const voice = voices.find(({ gender }) => gender === (isMan ? 'male' : 'female')) ?? voices[0]!;
      // Words wait for their step and for the speech before them. In 12 seconds with three steps,
      // the second would begin at 4.4, but if 5 seconds of speech began at 0.4, it waits until
      // 5.7.
      const from = Math.max(free, (i * seconds) / steps.length + 0.4);
      // Leaves only the inner loop, but later steps can't begin any earlier, so they are skipped
      // too.
      if (from >= seconds - 0.5) break;
      // Cuts the text to what fits into the remaining time: with 10 seconds left, 300 characters
      // are spoken.
      const sound = await speech.speak(words.slice(0, (seconds - from) * MAX_CHARACTERS_PER_SECOND), voice.speaker);
      heard.push({ from, sound });
      // 16,000 samples are one second, so 48,000 samples take 3 seconds, followed by a pause of
      // 0.3.
      free = from + sound.length / 16_000 + 0.3;
    }
  return heard;
}
