import type { Character } from '@/types/character';
import type { TtsVoice } from '@/types/voice';
import { idOf } from '../../world/ids';
import { type Speaker, voices } from '../../world/voices';

const cast = new Map(voices.map(({ key, speaker }) => [idOf('voice', key), speaker]));

/**
 * How a voice sounds, wherever it speaks: in its samples, in stories, in speech that people order. A voice that somebody
 * has made is called by what it sounds like (`inworldVoiceId`), so every copy of its record speaks as it does.
 */
export function speakerOf(voice?: Pick<TtsVoice, '_id' | 'gender' | 'inworldVoiceId'>): Speaker {
  return speakerNamed(voice?.inworldVoiceId) ?? cast.get(voice?._id ?? '') ?? borrowed(voice?.gender, voice?._id ?? '');
}

/** Who speaks for a character: their own voice, or one of the house that fits them. */
export const speakerFor = ({ _id, name = '', gender, voices: own = [] }: Character) =>
  own[0] ? speakerOf(own[0]) : borrowed(gender?.toLowerCase(), _id ?? name);

function borrowed(gender: string | undefined, name: string): Speaker {
  const sketches = voices.filter(voice => !gender || voice.gender === gender);
  const sum = [...name].reduce((total, char) => total + char.charCodeAt(0), 0);
  return (sketches.length ? sketches : voices)[sum % (sketches.length || voices.length)]!.speaker;
}

/** In the order in which a name tells them, each in hundredths but for the tone. */
const MEMBERS = ['pitch', 'pace', 'tone', 'melody', 'rough', 'breath', 'metal'] as const;
const NAME = /^(slt|rms|awb|kal16)((?:_\d{1,4}){7})_/;

/** The name of a voice that sounds like this; `take` keeps it apart from others that do. */
export const nameOf = ({ voice, ...members }: Speaker, take: string) =>
  [voice, ...MEMBERS.map(name => Math.round((members[name] ?? 0) * (name === 'tone' ? 1 : 100))), take].join('_');

function speakerNamed(name = ''): Speaker | undefined {
  const [, voice, numbers = ''] = NAME.exec(name) ?? [];
  if (!voice) return;
  const values = numbers.slice(1).split('_').map(Number);
  const members = MEMBERS.map((member, i) => [member, values[i]! / (member === 'tone' ? 1 : 100)]);
  return { voice, ...Object.fromEntries(members) };
}
