import type { AutoGenMode } from '@/types/chatSettings';

/** The media that every reply can be turned into, in the order in which they are offered. */
export const AUTO_GEN_OPTIONS = [
  { mode: 'narration', labelKey: 'chatInput.narration', iconLib: 'mci', icon: 'account-voice' },
  { mode: 'lightnovel', labelKey: 'chatInput.lightNovel', iconLib: 'ionicons', icon: 'image' },
  { mode: 'manga', labelKey: 'chatInput.manga', iconLib: 'mci', icon: 'book-open-variant' },
  { mode: 'visual-novel', labelKey: 'chatInput.visualNovel', iconLib: 'mci', icon: 'book-open-page-variant' },
  { mode: 'music', labelKey: 'chatInput.music', iconLib: 'ionicons', icon: 'musical-notes' },
  { mode: 'video', labelKey: 'chatInput.video', iconLib: 'mci', icon: 'movie-open' },
] as const satisfies readonly { mode: AutoGenMode; labelKey: string; iconLib: string; icon: string }[];

/** Each of these runs alone. */
const ALONE: readonly AutoGenMode[] = ['visual-novel', 'video'];
/** A reply is drawn in one way only. */
const RIVALS: Partial<Record<AutoGenMode, AutoGenMode>> = { manga: 'lightnovel', lightnovel: 'manga' };

/** The modes after one of them was switched, in the order in which they were switched on. */
export function computeNextAutoGenModes(current: readonly AutoGenMode[] = [], toggled: AutoGenMode): AutoGenMode[] {
  const isOn = current.includes(toggled);
  if (ALONE.includes(toggled)) return isOn ? [] : [toggled];
  const rest = current.filter(mode => mode !== toggled && !ALONE.includes(mode) && (isOn || mode !== RIVALS[toggled]));
  return isOn ? rest : [...rest, toggled];
}
