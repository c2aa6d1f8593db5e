/*
 * Bundles one picture of the assistant per emotion and chooses the picture for an emotion's name.
 * The name is looked up among the table's own keys, so 'joy' gives its picture, while null, a
 * missing name or an unlisted one such as 'bored' gives 'neutral'. Checking own keys matters
 * because a name like 'constructor' exists on every plain object and would otherwise return
 * something that isn't a picture. The 'neutral' entry must therefore stay.
 */
import admiration from '@assets/vesk/renvi/renvi_admiration.webp';
import amusement from '@assets/vesk/renvi/renvi_amusement.webp';
import anger from '@assets/vesk/renvi/renvi_anger.webp';
import caring from '@assets/vesk/renvi/renvi_caring.webp';
import confusion from '@assets/vesk/renvi/renvi_confusion.webp';
import curiosity from '@assets/vesk/renvi/renvi_curiosity.webp';
import determined from '@assets/vesk/renvi/renvi_determined.webp';
import disappointment from '@assets/vesk/renvi/renvi_disappointment.webp';
import disgust from '@assets/vesk/renvi/renvi_disgust.webp';
import embarrassment from '@assets/vesk/renvi/renvi_embarrassment.webp';
import excitement from '@assets/vesk/renvi/renvi_excitement.webp';
import fear from '@assets/vesk/renvi/renvi_fear.webp';
import flustered from '@assets/vesk/renvi/renvi_flustered.webp';
import gratitude from '@assets/vesk/renvi/renvi_gratitude.webp';
import joy from '@assets/vesk/renvi/renvi_joy.webp';
import love from '@assets/vesk/renvi/renvi_love.webp';
import neutral from '@assets/vesk/renvi/renvi_neutral.webp';
import pride from '@assets/vesk/renvi/renvi_pride.webp';
import sadness from '@assets/vesk/renvi/renvi_sadness.webp';
import surprise from '@assets/vesk/renvi/renvi_surprise.webp';

/** Images of the assistant by emotion. */
export const RENVI_EMOTIONS = {
  admiration,
  amusement,
  anger,
  caring,
  confusion,
  curiosity,
  determined,
  disappointment,
  disgust,
  embarrassment,
  excitement,
  fear,
  flustered,
  gratitude,
  joy,
  love,
  neutral,
  pride,
  sadness,
  surprise,
} as const;

/**
 * Derived from the table: importing a picture and adding it there extends this type and the names
 * that `renviEmotion` recognises.
 */
export type AssistantEmotion = keyof typeof RENVI_EMOTIONS;

export const RENVI_ASPECT = 0.7467;

/** The image of an emotion. The server may send emotions without an image; for these, the default is used. */
export const renviEmotion = (name?: string | null) =>
  RENVI_EMOTIONS[name && Object.hasOwn(RENVI_EMOTIONS, name) ? (name as AssistantEmotion) : 'neutral'];
