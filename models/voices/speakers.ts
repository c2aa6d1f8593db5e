import type { Character } from '@/types/character';
import type { TtsVoice } from '@/types/voice';
import { createSampleId } from '../../world/ids';
import { type SpeechEngineVoice, voices } from '../../world/voices';

const cast = new Map(voices.map(({ key, speaker }) => [createSampleId('voice', key), speaker]));

/** The settings are part of a custom voice's id, so every copy of the voice sounds the same. */
export function voiceSettingsOf(voice?: Pick<TtsVoice, '_id' | 'gender' | 'inworldVoiceId'>): SpeechEngineVoice {
  return speakerNamed(voice?.inworldVoiceId) ?? cast.get(voice?._id ?? '') ?? borrowed(voice?.gender, voice?._id ?? '');
}

export const voiceSettingsForCharacter = ({ _id, name = '', gender, voices: own = [] }: Character) =>
  own[0] ? voiceSettingsOf(own[0]) : borrowed(gender?.toLowerCase(), _id ?? name);

function borrowed(gender: string | undefined, name: string): SpeechEngineVoice {
  const sketches = voices.filter(voice => !gender || voice.gender === gender);
  const sum = [...name].reduce((total, char) => total + char.charCodeAt(0), 0);
  return (sketches.length ? sketches : voices)[sum % (sketches.length || voices.length)]!.speaker;
}

/** Settings in the order in which a voice id contains them. All except `tone` are in hundredths. */
const MEMBERS = ['pitch', 'pace', 'tone', 'melody', 'rough', 'breath', 'metal'] as const;
const NAME = /^(slt|rms|awb|kal16)((?:_\d{1,4}){7})_/;

/** `take` makes the id unique. */
export const encodeVoiceSettings = ({ voice, ...members }: SpeechEngineVoice, take: string) =>
  [voice, ...MEMBERS.map(name => Math.round((members[name] ?? 0) * (name === 'tone' ? 1 : 100))), take].join('_');

function speakerNamed(name = ''): SpeechEngineVoice | undefined {
  const [, voice, numbers = ''] = NAME.exec(name) ?? [];
  if (!voice) return;
  const values = numbers.slice(1).split('_').map(Number);
  const members = MEMBERS.map((member, i) => [member, values[i]! / (member === 'tone' ? 1 : 100)]);
  return { voice, ...Object.fromEntries(members) };
}
