import type { ChatSettings } from '@/types/chatSettings';
import type { MessageChoice, NarrationUsage } from '@/types/message';

/** What makes two narrations of a reply the same: the server keeps it with them, and nobody pays for one twice. */

const MAX_PASSAGES = 12;

/** What of a reply is read aloud. */
export const spokenPassages = (content = '') =>
  content
    .split(/\n+/)
    .filter(line => /\p{L}/u.test(line))
    .slice(0, MAX_PASSAGES);

/** How a reply is read with these settings, and in whose voice. */
export function readingOf(
  settings: ChatSettings,
  voiceId: string | undefined,
  wanted?: ChatSettings['ttsMode'] | null,
) {
  const mode = wanted ?? settings.ttsMode ?? 'narration';
  const rates = [settings.speakingRate ?? 1, mode === 'narration' ? 1 : (settings.charactersSpeakingRate ?? 1)];
  return [mode, voiceId, ...rates].join(' ');
}

const words = (text = '') => text.replace(/\s+/g, ' ').trim();

/** The whole narration that there is of a reply as it stands now, read like this. Any model will do unless one is named. */
export const narrationLike = (
  { content, ttsUsages = [] }: MessageChoice,
  { reading, model }: Pick<NarrationUsage, 'reading' | 'model'>,
) =>
  ttsUsages.findLast(
    made =>
      made.url &&
      made.reading === reading &&
      (!model || made.model === model) &&
      words(made.text) === words(spokenPassages(content).join('\n')),
  );
