/*
 * Shows the details of a storyline as tabs inside an accordion. listStorylinePageTabs decides
 * which tabs appear and in what order, panes maps each key to a function that draws the content,
 * and Pane calls that function when it is rendered. The chosen scenario, the codex category and
 * the spoiler state are kept here, above the tabs, so they survive a switch that unmounts a tab's
 * content.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CustomAccordion } from '@/components/detail/CustomAccordion';
import { CustomTabs } from '@/components/detail/CustomTabs';
import { ContentModeNotices } from '@/components/detail/text/ContentModeNotices';
import { READING_FONT } from '@/components/kit/look/readingFont';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { api } from '@/helpers/net/api';
import { getLocalisedField, replaceUser } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { hasHtmlLayout, listStorylinePageTabs, type StorylinePageTabKey } from '@/services/storyline/detailTabs';
import type { AiTool, CodexCategory } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { CodexTab } from './CodexTab';
import { FunctionsTab } from './FunctionsTab';
import { GameMasterTab } from './GameMasterTab';
import { ScenarioPicker } from './ScenarioPicker';
import { SpoilerOverlay } from './SpoilerOverlay';
import { StatsTab } from './StatsTab';

export function StorylineDetailTabs({ storyline }: { storyline: Storyline }) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const user = useAppSelector(({ auth }) => auth.user);
  const [scenario, setScenario] = useState(0);
  const [category, setCategory] = useState<CodexCategory | null>(null);
  // Holds the id of the revealed storyline and not a flag. Revealing one of the three prompt tabs
  // therefore opens them all, yet another storyline shown by the same component starts covered.
  const [revealed, setRevealed] = useState<string | null>(null);
  // Enabled only for a storyline with tool settings. The request doesn't depend on which storyline
  // it is, so the key carries no id.
  const tools = useServerRecord({
    key: 'ai-tools',
    enabled: Boolean(storyline.toolSettings?.length),
    load: async signal => (await api.get<AiTool[]>('ai-tools', { signal })).data,
  });

  // Chosen as in StoryOpeningExcerpt, so both use the same character for their replacements.
  const character = storyline.characters?.[0] ?? storyline.characterSnapshots?.[0];
  const story = (text: string | undefined) => (
    <CustomMarkdown fontSize={isWideLayout ? 16 : 15} style={styles.story}>
      {replaceUser(text, user, character, storyline.languageCode)}
    </CustomMarkdown>
  );
  const plot = getLocalisedField(storyline, 'plot') ?? '';
  const scenes = getLocalisedField<string[]>(storyline, 'firstMessages') ?? [];
  // Fixes the field first and returns the drawing function that panes expects.
  const prompt = (field: 'promptPlot' | 'promptGuideline' | 'reminder') => () => (
    <SpoilerOverlay isRevealed={revealed === storyline._id} onReveal={() => setRevealed(storyline._id)}>
      <View style={styles.pane}>{story(getLocalisedField(storyline, field))}</View>
    </SpoilerOverlay>
  );

  // The Record type makes the compiler demand an entry for every tab key. The entries are
  // functions, so no content is built for a tab that isn't drawn.
  const panes: Record<StorylinePageTabKey, () => ReactNode> = {
    // A plot with its own HTML layout gets no padding here, while other plots get that of the
    // pane.
    plot: () => (
      <View>
        <View style={!hasHtmlLayout(plot) && styles.pane}>{story(plot)}</View>
        <ContentModeNotices kind="storyline" record={storyline} />
      </View>
    ),
    // The picker and the text share one index. With a single scene the picker draws nothing and
    // the text at index 0 stands alone.
    scenario: () => (
      <View style={styles.pane}>
        <ScenarioPicker count={scenes.length} chosen={scenario} onChoose={setScenario} />
        {story(scenes[scenario])}
      </View>
    ),
    promptPlot: prompt('promptPlot'),
    promptGuideline: prompt('promptGuideline'),
    reminder: prompt('reminder'),
    dmInfo: () => <GameMasterTab storyline={storyline} />,
    dmv2: () => <FunctionsTab storyline={storyline} tools={tools.value} />,
    statSchema: () => <StatsTab storyline={storyline} />,
    codex: () => <CodexTab storyline={storyline} category={category} onCategory={setCategory} />,
    // Rendered directly and not through story, so it gets neither the replacements nor the reading
    // font.
    changeLog: () => (
      <View style={styles.pane}>
        <CustomMarkdown simple fontSize={14}>
          {storyline.changeLog}
        </CustomMarkdown>
      </View>
    ),
  };
  // Labels and panes go to CustomTabs as two separate lists. Both are mapped from this one, which
  // keeps each label in step with its content.
  const tabs = listStorylinePageTabs(storyline);
  return (
    <CustomAccordion title={t('storylines.detailedInfo')}>
      <CustomTabs tabs={tabs.map(key => ({ label: key === 'dmInfo' ? 'DM Info' : t(`storylines.tabs.${key}`) }))}>
        {tabs.map(key => (
          <Pane key={key} draw={panes[key]} />
        ))}
      </CustomTabs>
    </CustomAccordion>
  );
}

/** Draws the content of a tab. It is a component, so that only the selected tab's content is rendered. */
const Pane = ({ draw }: { draw: () => ReactNode }) => draw();

const styles = StyleSheet.create({
  pane: { paddingHorizontal: 12, paddingTop: 8 },
  story: { fontFamily: READING_FONT },
});
