/*
 * Derives the text and style shown for a voice from its record. The gender label is a translation
 * key that the caller still has to translate, whereas the age label is already translated with the
 * given `t`.
 */
import type { TFunction } from 'i18next';
import { SUPPORTED_VOICE_LANGUAGES } from '@/constants/languages';
import { VOICE_GENDER_CONFIG } from '@/constants/looks';
import { VOICE_AGE_GROUP_OPTIONS } from '@/constants/voices';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import type { TtsVoice } from '@/types/voice';

/** Label and style for a voice's gender; some values have no label. */
export function genderOf({ gender }: Pick<TtsVoice, 'gender'>) {
  const key = gender?.toLowerCase();
  // `known` drives both lookups, so look and label stay in step.
  const known = key === 'male' || key === 'female' ? key : null;
  return { look: VOICE_GENDER_CONFIG[known ?? 'unknown'], label: `voice.gender.${known ?? 'voice'}` };
}

export const languagesOf = ({ supportedLanguageCodes = [] }: TtsVoice) =>
  supportedLanguageCodes.map(code => SUPPORTED_VOICE_LANGUAGES[code] ?? code.toUpperCase()).join(' | ');

export function agesOf({ ageGroup }: TtsVoice, t: TFunction) {
  // An age group that matches no option uses the first one, so that list must not be empty.
  const option = VOICE_AGE_GROUP_OPTIONS.find(({ key }) => key === ageGroup) ?? VOICE_AGE_GROUP_OPTIONS[0];
  return t(option.translationKey);
}

/** Credits per million bytes of text, for the speech model at this index. */
export function voicePrice({ ttsModels = [] }: Pick<TtsVoice, 'ttsModels'>, index: number) {
  const { outputCostPerMByte = 0, markupPercent = 0 } = ttsModels[index] ?? ttsModels[0] ?? {};
  // A cost of 1000 with a markup of 50 passes 1500 to `toCredits`; the result is rounded to two
  // decimals.
  return roundTo(toCredits(outputCostPerMByte * (1 + markupPercent / 100)), 2);
}
