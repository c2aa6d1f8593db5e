/*
 * Gives a voice a new spoken sample and, if there is a recording, settings that imitate its
 * speaker. The recording is checked and measured first; then a voice of the engine is adjusted to
 * these measurements, and its settings are encoded as an id. The sample is spoken with the
 * settings read from that id and saved as a WAV file. The result holds only the fields that
 * change.
 */
import { stat } from 'node:fs/promises';
import { BYTES_PER_MB } from '@/constants/media';
import { MAX_RECORDING_SECONDS, MAX_VOICE_RECORDING_MB, MIN_RECORDING_SECONDS } from '@/constants/voices';
import type { TtsVoice } from '@/types/voice';
import type { Call } from '../../kit/area';
import { newId } from '../../kit/collection';
import { badRequest } from '../../kit/errors';
import type { SpeechEngineVoice } from '../../world/voices';
import type { SpeakerMeasurements } from './measure';
import { writeVoiceSampleText } from './sampleScript';
import { encodeVoiceSettings, voiceSettingsOf } from './speakers';
import type { SpeechSynthesizer } from './speech';
import { encodeWav } from './wav';

interface Wish {
  /** Path of the recording from which a new voice is made. */
  recording?: string;
  /** Text that the new voice speaks as its sample. */
  script?: string;
  gender?: TtsVoice['gender'];
  /**
   * The voice as it was until now. Its first sample and its id are used where the wish gives
   * nothing new.
   */
  before?: TtsVoice;
}

export async function deriveVoiceFromRecording(
  { speech, files }: Pick<Call, 'speech' | 'files'>,
  { recording, script, gender, before }: Wish,
  tell: (message: string) => void,
): Promise<Partial<TtsVoice>> {
  const [sample] = before?.samples ?? [];
  // An empty script counts as none, because of ||.
  const says = script || sample?.transcription || writeVoiceSampleText({ gender });
  // Same text and no new recording: the existing sample still fits, so nothing is spoken or saved.
  if (!recording && says === sample?.transcription) return {};
  const source = recording ? await files.sourceOf(recording) : null;
  if (recording && !source) throw badRequest('The recording is missing.');
  const inworldVoiceId = source
    ? encodeVoiceSettings(await findMatchingVoice(speech, await mannerIn(speech, source.file), gender), newId())
    : before?.inworldVoiceId;
  tell('Trying the voice...');
  const speaker = voiceSettingsOf({ _id: before?._id ?? '', gender, inworldVoiceId });
  const voiceUrl = await files.save('voices', 'wav', encodeWav(await speech.speak(says, speaker)));
  // Without a recording, `type`, `references` and the id are left out of the result.
  return {
    samples: [{ voiceUrl, transcription: says }],
    ...(recording && { type: 'clone', references: { voiceUrl: recording }, inworldVoiceId }),
  };
}

/** Throws an error for the user if the file contains no usable speech. */
async function mannerIn(speech: SpeechSynthesizer, file: string) {
  // Comes before listening, so that a file that is too large isn't analysed at all. A file of
  // exactly the limit is refused too.
  if ((await stat(file)).size >= MAX_VOICE_RECORDING_MB * BYTES_PER_MB)
    throw badRequest(`A recording must be smaller than ${MAX_VOICE_RECORDING_MB} MB.`);
  const heard = await speech.listen({ file });
  // Measurements exist only if there is no problem, so this check must come before they are read.
  if ('problem' in heard) throw badRequest(PROBLEMS[heard.problem]);
  // Half a second is tolerated above the maximum, but nothing below the minimum.
  if (heard.seconds < MIN_RECORDING_SECONDS || heard.seconds > MAX_RECORDING_SECONDS + 0.5)
    throw badRequest(`A recording must last from ${MIN_RECORDING_SECONDS} to ${MAX_RECORDING_SECONDS} seconds.`);
  if (heard.voiced < 2) throw badRequest('No voice can be heard in this recording.');
  return heard;
}

const PROBLEMS = {
  unknown: 'This file cannot be read. Please send the recording as MP3, WAV, FLAC or OGG.',
  broken: 'This recording is damaged or incomplete.',
} as const;

/**
 * Spoken in every round of the matching, so that differences in the measurements come from the
 * settings and not from the text.
 */
const TRIAL =
  'When the sunlight strikes raindrops in the air, they act as a prism and form a rainbow. People look, but no one ever finds the end of it. The boat came in at six, and nobody had seen the harbour so quiet. Somebody laughed, far out on the water, and all the dogs began to bark.';
const held = (value: number, least: number, max: number) => Math.min(max, Math.max(least, value));

async function findMatchingVoice(
  speech: SpeechSynthesizer,
  wanted: SpeakerMeasurements,
  gender: TtsVoice['gender'],
): Promise<SpeechEngineVoice> {
  // With a tone of 150, a speaker known to be female gets the high voice, and others get the low
  // one.
  const isHigh = wanted.tone > (gender === 'female' ? 135 : 170);
  let speaker: SpeechEngineVoice = {
    voice: isHigh ? 'slt' : 'awb',
    // High voices come from a smaller throat, but its size changes less than the pitch.
    pitch: held((wanted.tone / (isHigh ? 190 : 121)) ** 0.4, 0.8, 1.35),
    tone: wanted.tone,
    pace: 1,
    melody: 1,
  };
  // A remote model has its own voices, which can't be adjusted.
  if (speech.readsAnyScript) return speaker;
  // Corrects each setting by the ratio of wanted to measured: if a tone of 200 is heard as 160,
  // the next round tries 250. If a trial can't be measured, the last settings are kept.
  for (let round = 0; round < 3; round++) {
    const own = await speech.listen({ samples: await speech.speak(TRIAL, speaker) });
    if ('problem' in own || !own.tone || !own.pace) break;
    speaker = {
      ...speaker,
      tone: held((speaker.tone! * wanted.tone) / own.tone, 55, 450),
      pace: held((speaker.pace * wanted.pace) / own.pace, 0.5, 1.9),
      melody: held((speaker.melody! * wanted.melody) / (own.melody || 1), 0.3, 1.6),
    };
  }
  return speaker;
}
