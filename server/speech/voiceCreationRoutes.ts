/*
 * Handles the calls through which a user gets or edits a voice of their own. A design request
 * streams paid previews and keeps them in `store.designs`; publishing later finds one of them by
 * its id and turns it into a voice. A recording leads to a voice in a single streamed call
 * instead. Both ways of saving go through `readVoiceDetails`, which does the checks and awaits,
 * and then `saveVoice`, which writes inside `store.together`. When the body carries an `_id`, the
 * same two calls edit that voice instead of adding one.
 */
import { SUPPORTED_VOICE_LANGUAGES } from '@/constants/languages';
import { priceOfModelUse } from '@/helpers/text/prices';
import type { VoiceAnswers } from '@/types/answers/voices';
import type { TtsVoice } from '@/types/voice';
import { type Call, defineApiArea } from '../../kit/area';
import { newId } from '../../kit/collection';
import { badRequest, clientDisconnectedError } from '../../kit/errors';
import { cleanPublicLine, cleanPublicText } from '../../kit/plainText';
import { count, fields, list, oneOf, optional, optionalOrNull, shortText, textUpTo } from '../../kit/shape';
import { stream } from '../../kit/stream';
import { deriveVoiceFromRecording } from '../../models/voices/cloning';
import { findVoiceForDescription } from '../../models/voices/described';
import { requireSpokenLanguage } from '../../models/voices/reading';
import { writeVoiceSampleText } from '../../models/voices/sampleScript';
import { encodeVoiceSettings, voiceSettingsOf } from '../../models/voices/speakers';
import { encodeWav } from '../../models/voices/wav';
import { createGenerationPrice } from '../chats/paying';
import { requireAllowedPrompt } from '../media/paidMedia';
import { markUploadedPictureAsUsed, requireOwnPicture } from '../media/pictures';
import { speechModels } from '../seed';
import { runPaidOperation } from '../users/paidWork';
import { requirePublishingLimit, requireUnofficialTitles } from '../users/published';
import { requireOwnEditableWork } from '../users/requireAccount';

/**
 * A request for 10 previews is lowered to 3, not refused.
 */
const MAX_PREVIEWS = 3;
const SHORTEST = 30;
/**
 * A rough test for English: one accented letter or curly quote fails it, while unaccented text in
 * another language passes.
 */
const PRINTABLE_ASCII = /^[\x20-\x7e\n\r\t]*$/;

const languages = list(oneOf(...Object.keys(SUPPORTED_VOICE_LANGUAGES)), 20);
const gender = oneOf('male', 'female');
const ageGroup = oneOf('young', 'young-adult', 'middle-age', 'senior');

/**
 * Shared by publishing and recording, so both accept the same details. `imageUrl` may be null as
 * well as absent, and `readVoiceDetails` treats the two differently.
 */
const details = {
  _id: optional(shortText),
  name: textUpTo(100),
  description: optional(textUpTo(1000)),
  gender: optional(gender),
  ageGroup: optional(ageGroup),
  visibility: optional(oneOf('private', 'unlisted', 'public', 'hidden')),
  supportedLanguageCodes: optional(languages),
  imageUrl: optionalOrNull(shortText),
  tempCoverPath: optional(shortText),
};
/**
 * Derived from the checkers above, so a field added there gets its type here too.
 */
type Details = { [Name in keyof typeof details]: ReturnType<(typeof details)[Name]> };
type Caller = Omit<Call, 'body' | 'params' | 'query'>;

export const voiceCreationRoutes = defineApiArea<VoiceAnswers>(({ post }) => {
  post(
    'tts/voices/design',
    {
      once: 'meanwhile',
      body: {
        designPrompt: textUpTo(250),
        previewText: textUpTo(500),
        numberOfSamples: count,
        supportedLanguageCodes: optional(languages),
      },
    },
    ({ body, ...call }) => {
      // Trimmed before the length checks, so 29 letters and a space count as 29 and are refused.
      const [designPrompt, previewText] = [body.designPrompt.trim(), body.previewText.trim()];
      const samples = Math.min(MAX_PREVIEWS, body.numberOfSamples);
      if (designPrompt.length < SHORTEST) throw badRequest(`Describe the voice in at least ${SHORTEST} characters.`);
      if (!PRINTABLE_ASCII.test(designPrompt)) throw badRequest('Describe the voice in English.');
      if (previewText.length < SHORTEST) throw badRequest(`The script needs at least ${SHORTEST} characters.`);
      // Both texts are checked here, before the stream and the paid operation begin, so a refusal
      // comes before any preview is made.
      requireAllowedPrompt(`${designPrompt} ${previewText}`, 'Voices');
      // Only the first language code is compared with the script.
      requireSpokenLanguage(call.speech, body.supportedLanguageCodes?.[0], previewText);
      return generateVoicePreviews(call, { designPrompt, previewText, samples });
    },
  );

  post(
    'tts/voices/publish-design',
    { body: { ...details, selectedVoiceId: shortText } },
    async ({ body: { selectedVoiceId, ...body }, ...call }) => {
      const { store, user } = call;
      const before = body._id ? requireOwnEditableWork(store.voices, body._id, user) : undefined;
      // The user is part of the lookup, so the id of someone else's preview finds nothing.
      const own = store.designs.one({ _id: selectedVoiceId, _userId: user._id });
      // An edit may send the sound id the voice already has, even if no stored preview matches.
      // `sound` is then undefined, its spread adds nothing, and the voice keeps its sound.
      if (!own && before?.inworldVoiceId !== selectedVoiceId) throw badRequest('This preview is no longer available.');
      const sound = own && {
        type: 'design' as const,
        inworldVoiceId: own._id,
        designPrompt: own.designPrompt,
        previewText: own.previewText,
        samples: [{ voiceUrl: own.audioUrl, transcription: own.previewText }],
      };
      // Awaited before `store.together`, so that no await lies between the search for an existing
      // voice and the save. Otherwise two equal requests could both find none and both add one.
      const words = await readVoiceDetails(call, body, before);
      return store.together(() => {
        // Looked up only for a new voice. An edit skips this, since the voice found could be the
        // very one being edited.
        const known = own && !before && store.voices.one({ _userId: user._id, inworldVoiceId: own._id });
        // The call is repeated because the first response was lost: returns the existing voice.
        if (known && known.name === words.name) return { voice: known, userCounts: countsOf(call) };
        if (known)
          throw badRequest(`“${known.name}” already uses this preview. Edit that voice, or create new previews.`);
        return saveVoice(call, { ...words, ...sound }, before);
      });
    },
  );

  post(
    'tts/voices/stream',
    {
      body: {
        ...details,
        samples: optional(list(fields({ transcription: optional(textUpTo(500)) }), 20)),
        tempAudioPath: optional(shortText),
      },
    },
    async ({ body: { samples, tempAudioPath, ...body }, ...call }) => {
      const { store, user } = call;
      const before = body._id ? requireOwnEditableWork(store.voices, body._id, user) : undefined;
      // An edit may leave out the recording; a new voice has nothing else to take its sound from.
      if (!before && !tempAudioPath) throw badRequest('Please add a recording.');
      const words = await readVoiceDetails(call, body, before);
      // Only the first sample's transcription is used. A blank one becomes an empty string and
      // skips the prompt check.
      const script = samples?.[0]?.transcription?.trim();
      if (script) requireAllowedPrompt(script, 'Voices');
      // Claimed after the details and the script have passed, so a refusal of either leaves the
      // recording unclaimed.
      const recording = tempAudioPath ? await call.files.claimOne(user, tempAudioPath) : undefined;
      return stream(async out => {
        out.event('start', { message: 'Listening to your recording...' });
        const sound = await deriveVoiceFromRecording(
          call,
          { recording, script, gender: words.gender, before },
          message => out.event('progress', { progress: 'cloning', message }),
        );
        await out.pause(1200);
        const { voice, userCounts } = saveVoice(call, { ...words, ...sound }, before);
        // `samples` may be absent, in which case the client gets no sample address or script.
        const [sample] = voice.samples ?? [];
        out.event('complete', {
          voiceId: voice._id,
          name: voice.name,
          sampleUrl: sample?.voiceUrl,
          sampleScript: sample?.transcription,
          imageUrl: voice.imageUrl,
          userCounts,
        });
      });
    },
  );

  post(
    'tools/tts/voices/generate/sample/script',
    {
      body: {
        name: optional(textUpTo(200)),
        description: optional(textUpTo(1000)),
        voiceDescription: optional(textUpTo(1000)),
        gender: optional(textUpTo(20)),
        ageGroup: optional(textUpTo(20)),
        supportedLanguageCodes: optional(list(shortText, 20)),
      },
    },
    async ({ body, pace }) => {
      await pace.wait(900);
      return { script: writeVoiceSampleText(body) };
    },
  );
});

/**
 * Holds trimmed texts and a number of samples already lowered to `MAX_PREVIEWS` at most.
 */
interface Design {
  designPrompt: string;
  previewText: string;
  samples: number;
}

/**
 * Speaks the same script once for each sample with different voice settings and saves each sound
 * as a file. The designs are stored together at the end, so an error on the second preview leaves
 * no design of the first.
 */
function generateVoicePreviews(call: Caller, { designPrompt, previewText, samples }: Design) {
  const { store, user, speech, files } = call;
  const model = speechModels.find(one => one.default) ?? speechModels[0];
  // The price is fixed before the work starts and covers the script once for each sample.
  const amount = priceOfModelUse(model, { kind: 'voice', text: previewText, samples });
  return stream(async out => {
    out.event('start', { message: 'Reading the description...' });
    await runPaidOperation(
      call,
      { ...createGenerationPrice(model, amount), purposeType: 'voice-design' },
      async ({ usage, book }) => {
        // Repeated requests get other voices.
        const first = store.designs.count({ _userId: user._id });
        const made: { _id: string; audioUrl: string }[] = [];
        for (let i = 0; i < samples; i++) {
          out.event('progress', { progress: 'designing', message: `Preview ${i + 1} of ${samples}...` });
          // The voice depends on its id, so the preview uses the id that the saved voice will have.
          const _id = encodeVoiceSettings(findVoiceForDescription(designPrompt, first + i), newId());
          const sound = await speech.speak(previewText, voiceSettingsOf({ _id, inworldVoiceId: _id }));
          // Thrown before `book`, so a script without speakable text stores no designs.
          if (!sound.length) throw badRequest('This script contains nothing that can be read aloud.');
          const audioUrl = await files.save('voices', 'wav', encodeWav(sound));
          made.push({ _id, audioUrl });
          await out.pause(700);
        }
        // Previews can't be requested again, so they are not charged if the client has disconnected, and they are sent
        // only after the payment.
        out.event('progress', { progress: 'designing', message: 'Nearly there...' });
        // The event just sent may be what reveals a broken connection, so `out.gone` is read only
        // after this wait.
        await new Promise(resolve => setTimeout(resolve, ARRIVING_MS));
        if (out.gone) throw clientDisconnectedError();
        // Publishing looks for previews in `store.designs`, so a preview can be published only
        // after this callback has run.
        book(() => {
          for (const one of made) store.designs.add({ ...one, _userId: user._id, designPrompt, previewText });
        });
        // The client sends the chosen `voiceId` back as `selectedVoiceId` when it publishes.
        const previews = made.map(({ _id: voiceId, audioUrl }) => ({ voiceId, audioUrl }));
        out.event('complete', { previews, cost: usage.totalCost });
      },
    );
  });
}

/** Milliseconds after which a broken connection is noticed. */
const ARRIVING_MS = 30;

/**
 * Turns the request body into the fields to write. `_id` and `tempCoverPath` are taken out so that
 * they don't end up in the record, and `before` tells which picture and visibility the voice
 * already has.
 */
async function readVoiceDetails(call: Caller, body: Details, before?: TtsVoice) {
  const { tempCoverPath, imageUrl, _id, visibility, ...words } = body;
  // Tested after cleaning, so a name of which nothing remains is refused.
  const name = cleanPublicLine(body.name);
  if (!name) throw badRequest('A voice needs a name.');
  requireAllowedPrompt(`${name} ${body.description ?? ''}`, 'Voices');
  requireSpokenLanguage(call.speech, body.supportedLanguageCodes?.[0], '');
  // A picture the voice already shows isn't checked again; a different one must belong to the
  // caller.
  if (imageUrl && imageUrl !== before?.imageUrl) requireOwnPicture(call, imageUrl);
  // An uploaded cover wins over `imageUrl`. Below, undefined leaves the picture as it is, while
  // null is written as undefined and so clears it.
  const cover = tempCoverPath ? await markUploadedPictureAsUsed(call, tempCoverPath) : imageUrl;
  // Users can't change whether a voice is hidden.
  const isFixed = visibility === 'hidden' || before?.visibility === 'hidden';
  // The cleaned name follows `words` in order to replace the raw one. If a hidden voice is sent
  // with “public”, only the visibility is dropped and the other details are still saved.
  return {
    ...words,
    name,
    ...(body.description !== undefined && { description: cleanPublicText(body.description) }),
    ...(cover !== undefined && { imageUrl: cover ?? undefined }),
    ...(!isFixed && visibility && { visibility }),
  };
}

/**
 * Counts at the moment of the call, so after a write the new voice is included.
 */
const countsOf = ({ store, user }: Pick<Call, 'store' | 'user'>) => ({
  voiceCount: store.voices.count({ _userId: user._id }),
});

/**
 * Adds a voice, or changes `before` if it is given. The publishing checks run in the same
 * `store.together` as the write, so they judge the state that the write will change.
 */
function saveVoice({ store, user }: Caller, voice: Partial<TtsVoice>, before?: TtsVoice) {
  return store.together(() => {
    // Applies to each save of a voice that is or becomes public, even when the edit doesn't
    // mention visibility.
    if ((voice.visibility ?? before?.visibility) === 'public') requireUnofficialTitles([voice.name], voice.description);
    // Applies only on the step to public, so editing a voice that is already public isn't held up
    // by the limit.
    if (voice.visibility === 'public' && before?.visibility !== 'public') requirePublishingLimit(store, user, 'voices');
    // For a new voice, the defaults stand before `voice` so that given values replace them, while
    // `_userId` and `version` stand after it and can't be replaced. The two price fields are
    // copied from the models on creation; an edit here leaves them alone. A voice without a
    // version counts as version 1, so its first edit makes it 2.
    const kept = before
      ? store.voices.change(before._id, { ...voice, version: (before.version ?? 1) + 1 })
      : store.voices.add({
          visibility: 'private',
          supportedLanguageCodes: ['en'],
          ttsModels: speechModels.map(({ outputCostPerMByte, markupPercent }) => ({
            outputCostPerMByte,
            markupPercent,
          })),
          ...voice,
          _userId: user._id,
          version: 1,
        });
    return { voice: kept, userCounts: countsOf({ store, user }) };
  });
}
