/*
 * Holds the choices for filtering and editing voices, and the limits for recordings and texts.
 */
import type { OptionItem } from './options';

/**
 * For filtering: 'all' isn't an age group that a voice can have.
 */
export const VOICE_AGE_GROUP_OPTIONS = [
  { key: 'all', translationKey: 'voice.filter.ageGroup.all' },
  { key: 'young', translationKey: 'voice.filter.ageGroup.young' },
  { key: 'young-adult', translationKey: 'voice.filter.ageGroup.youngAdult' },
  { key: 'middle-age', translationKey: 'voice.filter.ageGroup.middleAge' },
  { key: 'senior', translationKey: 'voice.filter.ageGroup.senior' },
] as const satisfies OptionItem[];

export const VOICE_GENDER_EDIT_OPTIONS = [
  { key: 'male', translationKey: 'voiceEdit.male' },
  { key: 'female', translationKey: 'voiceEdit.female' },
] as const satisfies OptionItem[];

/**
 * The same keys as in the filter but without 'all'; keep them equal, or edited voices won't match
 * the filter.
 */
export const VOICE_AGE_GROUP_EDIT_OPTIONS = [
  { key: 'young', translationKey: 'voiceEdit.young' },
  { key: 'young-adult', translationKey: 'voiceEdit.youngAdult' },
  { key: 'middle-age', translationKey: 'voiceEdit.middleAge' },
  { key: 'senior', translationKey: 'voiceEdit.senior' },
] as const satisfies OptionItem[];

export const VOICE_VISIBILITY_OPTIONS = [
  { key: 'private', translationKey: 'voiceEdit.private' },
  { key: 'unlisted', translationKey: 'voiceEdit.unlisted' },
  { key: 'public', translationKey: 'voiceEdit.public' },
] as const satisfies OptionItem[];

/**
 * A recording of the full 90 seconds fits if it averages at most about 44 kB per second.
 */
export const MAX_VOICE_RECORDING_MB = 4;
export const MIN_RECORDING_SECONDS = 10;
export const MAX_RECORDING_SECONDS = 90;

/** Minimum length of both the voice description and the sample text. */
export const MIN_VOICE_DESCRIPTION_CHARACTERS = 30;
export const MAX_VOICE_DESCRIPTION_CHARACTERS = 250;
/**
 * With the shared minimum, a script has 30 to 500 characters and a description 30 to 250.
 */
export const MAX_VOICE_SCRIPT_CHARACTERS = 500;
