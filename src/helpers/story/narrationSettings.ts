/*
 * Picks the lines of a reply that are read aloud and finds an earlier narration that can be
 * reused.
 */
import type { ChatSettings } from '@/types/chatSettings';
import type { MessageChoice, NarrationUsage } from '@/types/message';

const MAX_PASSAGES = 12;

export const listSpokenPassages = (content = '') =>
  content
    .split(/\n+/)
    .filter(line => /\p{L}/u.test(line))
    .slice(0, MAX_PASSAGES);

/**
 * Text that is equal for two narrations with the same voice settings, so that users never pay twice for the same
 * narration.
 */
export function narrationSettingsKey(
  settings: ChatSettings,
  voiceId: string | undefined,
  wanted?: ChatSettings['ttsMode'] | null,
) {
  const mode = wanted ?? settings.ttsMode ?? 'narration';
  // The characters' rate is fixed at 1 in narration mode, so changing it there keeps the key
  // equal: rates 1.2 and 0.9 give "narration v1 1.2 1" for voice v1.
  const rates = [settings.speakingRate ?? 1, mode === 'narration' ? 1 : (settings.charactersSpeakingRate ?? 1)];
  return [mode, voiceId, ...rates].join(' ');
}

const words = (text = '') => text.replace(/\s+/g, ' ').trim();

/**
 * Takes the latest match with a URL; an edited reply no longer matches, but changed spacing does.
 */
export const findMatchingNarration = (
  { content, ttsUsages = [] }: MessageChoice,
  { reading, model }: Pick<NarrationUsage, 'reading' | 'model'>,
) =>
  ttsUsages.findLast(
    made =>
      made.url &&
      made.reading === reading &&
      (!model || made.model === model) &&
      words(made.text) === words(listSpokenPassages(content).join('\n')),
  );
