/*
 * Lists the automatic media modes and works out which ones stay on when the user toggles one. Two
 * rules limit the combinations: an exclusive mode is on alone, and manga and light novel replace
 * each other.
 */
import type { AutoGenMode } from '@/types/chatSettings';

/** Media that replies can be converted to automatically, in display order. */
export const AUTO_GEN_OPTIONS = [
  { mode: 'narration', labelKey: 'chatInput.narration', iconLib: 'mci', icon: 'account-voice' },
  { mode: 'lightnovel', labelKey: 'chatInput.lightNovel', iconLib: 'ionicons', icon: 'image' },
  { mode: 'manga', labelKey: 'chatInput.manga', iconLib: 'mci', icon: 'book-open-variant' },
  { mode: 'visual-novel', labelKey: 'chatInput.visualNovel', iconLib: 'mci', icon: 'book-open-page-variant' },
  { mode: 'music', labelKey: 'chatInput.music', iconLib: 'ionicons', icon: 'musical-notes' },
  { mode: 'video', labelKey: 'chatInput.video', iconLib: 'mci', icon: 'movie-open' },
] as const satisfies readonly { mode: AutoGenMode; labelKey: string; iconLib: string; icon: string }[];

const EXCLUSIVE_MODES: readonly AutoGenMode[] = ['visual-novel', 'video'];
/**
 * Both directions are listed because the lookup goes only from the toggled mode to its
 * counterpart.
 */
const MUTUALLY_EXCLUSIVE_MODES: Partial<Record<AutoGenMode, AutoGenMode>> = {
  manga: 'lightnovel',
  lightnovel: 'manga',
};

/**
 * Returns a new array and leaves `current` as it is. With narration and manga on, toggling light
 * novel drops manga and gives narration and light novel. Turning a mode off removes no
 * counterpart, and a newly enabled mode goes last.
 */
export function computeNextAutoGenModes(current: readonly AutoGenMode[] = [], toggled: AutoGenMode): AutoGenMode[] {
  const isOn = current.includes(toggled);
  if (EXCLUSIVE_MODES.includes(toggled)) return isOn ? [] : [toggled];
  const rest = current.filter(
    mode => mode !== toggled && !EXCLUSIVE_MODES.includes(mode) && (isOn || mode !== MUTUALLY_EXCLUSIVE_MODES[toggled]),
  );
  return isOn ? rest : [...rest, toggled];
}
