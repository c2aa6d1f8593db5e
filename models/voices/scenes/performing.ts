import type { VoiceControlName } from '@/helpers/media/audioGenerationRules';
import type { TtsVoice } from '@/types/voice';
import type { SpeechEngineVoice } from '../../../world/voices';
import { findVoiceForDescription } from '../described';
import { voiceSettingsOf } from '../speakers';
import { computeSamplesInSteps, createSilence, type SpeechSynthesizer } from '../speech';
import { joinSampleArrays, WAV_SAMPLE_RATE_HZ } from '../wav';
import { addImpliedGender } from './persons';
import type { ParsedScript, SpokenPiece } from './reading';
import { combineSpeakingStyles, parseStageDirection, type SpeakingStyle } from './stageDirections';

const [PAUSE, PART, TURN, BREATH] = [0.9, 0.5, 0.28, 0.14];

interface Part {
  speaker: SpeechEngineVoice;
  /** How the script describes this speaker's voice. */
  manner: string;
}

/** The voices that the user has selected are assigned first. */
export function assignVoicesToSpeakers(
  { spoken, told: text }: ParsedScript,
  voices: readonly TtsVoice[],
  take: number,
): Map<string, Part> {
  const names = [...new Set(spoken.map(({ who }) => who))];
  const numberOf = (name: string) => (name.startsWith('@') ? Number(name.slice(1)) - 1 : -1);
  const called = new Map(voices.map(voice => [voice.name?.toLowerCase(), voice]));
  const meant = new Map(names.map(name => [name, called.get(name.toLowerCase()) ?? voices[numberOf(name)]]));
  const free = voices.filter(voice => ![...meant.values()].includes(voice));
  let others = take;
  const partOf = (name: string): Part => {
    const about = name ? findSentencesAbout(text, name.replace('@', '@audio')) : '';
    const voice = meant.get(name) ?? (numberOf(name) < 0 ? free.shift() : undefined);
    if (voice) return { speaker: voiceSettingsOf(voice), manner: about };
    others += 1;
    return {
      speaker: findVoiceForDescription(name ? `${addImpliedGender(name)}. ${about}` : text, others),
      manner: '',
    };
  };
  return new Map(names.map(name => [name, partOf(name)]));
}

const findSentencesAbout = (text: string, name: string) =>
  text
    .split(/[.!?;\n]/)
    .filter(sentence => sentence.toLowerCase().includes(name.toLowerCase()))
    .join('. ');

/** In "a dark street", the word "dark" doesn't describe a voice. */
const ofVoices = (text: string) =>
  text
    .split(/[.!?\n]/)
    .filter(sentence => /\b(?:voices?|spoken|speaks?|tone|mood|style)\b/i.test(sentence))
    .join(' ');

export type AudioControlValues = Partial<Record<VoiceControlName, number>>;

/** Converts the values of the sliders to factors. Speed and volume are in percent, the pitch in semitones. */
const turnedBy = ({ speechRate = 0, loudnessRate = 0, pitchRate = 0 }: AudioControlValues): Partial<SpeakingStyle> => ({
  pace: 1 + speechRate / 100,
  volume: 1 + loudnessRate / 100,
  pitch: 2 ** (pitchRate / 12),
});

export async function speakWithPause(
  speech: SpeechSynthesizer,
  { words, manner }: SpokenPiece,
  { speaker, manner: usual }: Part,
  text: string,
  controls: AudioControlValues,
): Promise<Int16Array> {
  if (!words) return createSilence(PAUSE);
  const { pace, pitch, volume, breath } = combineSpeakingStyles(
    combineSpeakingStyles(parseStageDirection(manner), parseStageDirection(`${usual} ${ofVoices(text)}`)),
    turnedBy(controls),
  );
  // A higher pitch makes the sound shorter, so the text is first spoken more slowly.
  const sound = await speech.speak(words, {
    ...speaker,
    pace: speaker.pace * (pace / pitch),
    breath: Math.max(speaker.breath ?? 0, breath),
  });
  return joinSampleArrays([await speech.play(sound, pitch, volume * evenness(sound)), createSilence(BREATH)]);
}

/** Average volume of normal speech, in sample values. */
const USUAL = 4200;
const MAX_MEASURED_SAMPLES = 60 * WAV_SAMPLE_RATE_HZ;
/** Some voices are only half as loud as others. */
function evenness(samples: Int16Array) {
  const heard = samples.subarray(0, MAX_MEASURED_SAMPLES);
  let sum = 0;
  for (const value of heard) sum += value * value;
  const loudness = Math.sqrt(sum / heard.length);
  return loudness ? Math.min(2.5, Math.max(0.5, USUAL / loudness)) : 1;
}

const LOUDEST = 32_767;
export function joinSpokenPieces(pieces: readonly { who: string; sound: Int16Array }[], isReadOut: boolean) {
  const turns = pieces.flatMap(({ who, sound }, i) => {
    const before = pieces[i - 1];
    if (!before) return [sound];
    return isReadOut ? [createSilence(PART), sound] : before.who !== who ? [createSilence(TURN), sound] : [sound];
  });
  return joinSampleArrays(turns);
}

const TONE_SECONDS = 12;
const FADE = 0.8 * WAV_SAMPLE_RATE_HZ;
const UNDER_WORDS = 0.45;

/** The noise is repeated until the speech ends. */
export async function addBackgroundSound(
  samples: Int16Array,
  roomTone: (seconds: number) => Promise<Float32Array | null>,
): Promise<Int16Array> {
  const tone = await roomTone(TONE_SECONDS);
  if (!tone || !samples.length) return samples;
  const round = tone.length - FADE;
  const toneAt = (i: number) => {
    const at = i % round;
    // When the noise repeats, its end is mixed with its beginning, so that no cut can be heard.
    const isNew = at < FADE && i >= round;
    return isNew ? tone[at]! * (at / FADE) + tone[at + round]! * (1 - at / FADE) : tone[at]!;
  };
  const edge = Math.min(FADE, samples.length / 4);
  return computeSamplesInSteps(samples.length, i => {
    const seen = Math.min(1, i / edge, (samples.length - i) / edge);
    return Math.tanh(samples[i]! / LOUDEST + toneAt(i) * UNDER_WORDS * seen) * LOUDEST;
  });
}
