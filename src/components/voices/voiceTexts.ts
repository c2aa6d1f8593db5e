/*
 * Turns a voice record into display values: a gender label with its look, language names, an age
 * label and a price.
 */
import type { TFunction } from 'i18next';
import { SUPPORTED_VOICE_LANGUAGES } from '@/constants/languages';
import { VOICE_GENDER_CONFIG } from '@/constants/looks';
import { VOICE_AGE_GROUP_OPTIONS } from '@/constants/voices';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import type { TtsVoice } from '@/types/voice';

export function voiceGenderLabel({ gender }: Pick<TtsVoice, 'gender'>) {
  const key = gender?.toLowerCase();
  // Case is ignored, so "Male" gives `voice.gender.male`. Values other than male and female give
  // `voice.gender.voice` and the unknown look.
  const known = key === 'male' || key === 'female' ? key : null;
  return { look: VOICE_GENDER_CONFIG[known ?? 'unknown'], label: `voice.gender.${known ?? 'voice'}` };
}

export const voiceLanguageNames = ({ supportedLanguageCodes = [] }: TtsVoice) =>
  supportedLanguageCodes.map(code => SUPPORTED_VOICE_LANGUAGES[code] ?? code.toUpperCase()).join(' | ');

export function voiceAgeLabel({ ageGroup }: TtsVoice, t: TFunction) {
  const option = VOICE_AGE_GROUP_OPTIONS.find(({ key }) => key === ageGroup) ?? VOICE_AGE_GROUP_OPTIONS[0];
  return t(option.translationKey);
}

export function voicePricePerMillionBytes({ ttsModels = [] }: Pick<TtsVoice, 'ttsModels'>, index: number) {
  // An index without a model falls back to the first model, and a voice without models to a cost
  // of 0.
  const { outputCostPerMByte = 0, markupPercent = 0 } = ttsModels[index] ?? ttsModels[0] ?? {};
  // A cost of 200 with a markup of 25 converts 200 * 1.25 = 250 base units.
  return roundTo(baseUnitsToCredits(outputCostPerMByte * (1 + markupPercent / 100)), 2);
}
