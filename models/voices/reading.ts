import type { Character } from '@/types/character';
import type { TtsVoice } from '@/types/voice';
import { badRequest } from '../../kit/errors';
import type { ChatSettings } from '../../src/types/chatSettings';
import type { SpeechEngineVoice } from '../../world/voices';
import { findQuotations } from '../language/quotes';
import { voiceSettingsForCharacter, voiceSettingsOf } from './speakers';
import { createSilence, joinSoundsInSteps, type SpeechSynthesizer } from './speech';

/** Rejects text in a language that the voice can't speak, before the user is charged. */
export function requireSpokenLanguage(speech: SpeechSynthesizer, code: string | undefined, text: string) {
  if (speech.readsAnyScript) return;
  const letters = text.match(/\p{L}/gu) ?? [];
  const known = letters.filter(letter => /\p{Script=Latin}/u.test(letter)).length;
  if (speech.speaks(code) && known * 2 >= letters.length) return;
  throw badRequest('The voices only speak English. You were not charged.');
}

interface Passage {
  text: string;
  speaker?: Character;
}

interface Reader {
  settings: ChatSettings;
  mode: ChatSettings['ttsMode'];
  voice: TtsVoice | undefined;
  /** Is called from time to time while a text is read; if it returns false, reading stops. */
  isWanted?: () => boolean;
}

/**
 * Reads a passage aloud. In the audiobook mode, characters speak with their own voices. In videos, words such as "says
 * Finn" are also left out. In all other modes, the narrator reads everything.
 */
export const speakPassage = (speech: SpeechSynthesizer, passage: Passage, reader: Reader) =>
  speech.wholly(passage.text.length, () => read(speech, passage, reader));

async function read(
  speech: SpeechSynthesizer,
  { text, speaker }: Passage,
  { settings, mode, voice, isWanted }: Reader,
) {
  const paced = (who: SpeechEngineVoice, rate = 1) => ({ ...who, pace: who.pace * Math.min(1.5, Math.max(0.5, rate)) });
  const narrator = paced(voiceSettingsOf(voice), settings.speakingRate);
  const isPlayed = speaker && mode && mode !== 'narration';
  if (!isPlayed) return speech.speak(text, narrator, isWanted);
  const character = paced(voiceSettingsForCharacter(speaker), settings.charactersSpeakingRate);
  const sounds: Int16Array[] = [];
  const say = async (words: string, who: SpeechEngineVoice) => {
    const sound = await speech.speak(words, who, isWanted);
    if (sound.length) sounds.push(sound, createSilence(0.12));
  };
  let at = 0;
  for (const { start, end, words } of [...findQuotations(text), { start: text.length, end: text.length, words: '' }]) {
    if (mode !== 'cinematic') await say(text.slice(at, start), narrator);
    await say(words, character);
    at = end;
  }
  return joinSoundsInSteps(sounds);
}
