/*
 * Decides which tabs the page of a storyline shows, in their fixed order.
 */
import type { Storyline } from '@/types/storyline';
import { listVisibleCodexEntries } from './codexView';

export type StorylinePageTabKey =
  | 'plot'
  | 'scenario'
  | 'promptPlot'
  | 'promptGuideline'
  | 'reminder'
  | 'dmInfo'
  | 'dmv2'
  | 'statSchema'
  | 'codex'
  | 'changeLog';

export function listStorylinePageTabs(storyline: Storyline): StorylinePageTabKey[] {
  const { plot, promptPlot, promptGuideline, reminder, toolSettings = [], statSchema } = storyline;
  // Secret mode removes the three prompt tabs and leaves the others as they are.
  const isOpen = !storyline.secretMode;
  const uses = (tool: string) => toolSettings.some(({ toolId }) => toolId === tool);
  // The second value is only tested for being truthy, so an empty text or a length of 0 drops the
  // tab. The statSchema and codex tabs need both content and their tool in the settings: a filled
  // codex without the "codex" tool stays out.
  const tabs: [StorylinePageTabKey, unknown][] = [
    ['plot', true],
    ['scenario', true],
    ['promptPlot', isOpen && promptPlot && promptPlot !== plot],
    ['promptGuideline', isOpen && promptGuideline],
    ['reminder', isOpen && reminder],
    ['dmInfo', storyline.dmConfigSnapshot],
    ['dmv2', storyline.dmV2Ready && toolSettings.length],
    ['statSchema', statSchema?.length && uses('stats-manager')],
    ['codex', listVisibleCodexEntries(storyline.codex).length && uses('codex')],
    ['changeLog', storyline.changeLog],
  ];
  return tabs.flatMap(([key, exists]) => (exists ? key : []));
}

/** Texts with the author's own HTML layout are shown without padding. */
export const hasHtmlLayout = (text: string) => /^\s*<(div|section|article|table|center)\b/i.test(text);
