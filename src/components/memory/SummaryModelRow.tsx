/*
 * Lets the player choose the model that writes chapter or arc summaries and shows an estimated
 * price beside it. The current choice is read from memory.writer under the name of the kind, and a
 * new one is sent out through onSettingsUpdate, so the row keeps no selection of its own.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { getCreditTypesForModel } from '@/components/kit/credit/creditTypes';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { CHAPTERS_PER_ARC } from '@/helpers/story/storyMemory';
import {
  estimateArcRunCost,
  estimateChapterRunCost,
  listSummaryModels,
  modelKey,
  roundCostEstimate,
  SUMMARY_MODEL_SETTINGS,
} from '@/helpers/story/summaryCost';
import { formatLabelWithinSentence } from '@/helpers/text/letterCase';
import type { SummaryKind } from '@/services/chat/memory/summaryKinds';
import { askSelection } from '@/services/dialogs';
import type { OnSettingsUpdate } from '@/types/settingsTabs';
import type { ChatMemory } from './useChatMemory';

interface Props {
  kind: SummaryKind;
  memory: ChatMemory;
  onSettingsUpdate: OnSettingsUpdate;
}

export function SummaryModelRow({ kind, memory, onSettingsUpdate }: Props) {
  const { t } = useTranslation();
  const { name } = kind;
  const { models, settings } = memory;
  const { key, model } = memory.writer[name];
  const candidates = listSummaryModels(name, models);
  // The warning waits for a saved key and a non-empty model list; without the length check, an
  // empty list would make any saved model look unavailable. A key may match either a model group
  // or a single model.
  const isGone =
    key !== '' && models.length > 0 && !candidates.some(one => one.modelGroup === key || one.model === key);
  const text = (what: string, values?: object) => t(`chatSettings.memory.${what}`, values as Record<string, unknown>);

  async function choose() {
    // Several models can share one modelKey. Keeping just the first position of each key gives one
    // option per key: a, b, a leaves the first two.
    const keys = candidates.map(modelKey);
    const options = candidates
      .filter((_, i) => keys.indexOf(keys[i]!) === i)
      .map(one => ({
        key: modelKey(one),
        title: one.name ?? modelKey(one),
        description: one.summarizationDescription,
      }));
    const chosen = await askSelection({ title: text(`${name}SummarizerTitle`), options, selectedKey: key });
    // An empty answer or the key already in use saves nothing.
    if (chosen && chosen !== key) await onSettingsUpdate({ [SUMMARY_MODEL_SETTINGS[name].setting]: chosen }, true);
  }
  return (
    <View style={styles.row}>
      <SelectorField
        label={text(`${name}SummarizerTitle`)}
        value={model?.name ?? key}
        cost={`~${computeSummaryPriceRange(kind, memory, settings)} ${formatLabelWithinSentence(text(name === 'arc' ? 'perArc' : 'perChapter'))}`}
        costIcons={getCreditTypesForModel(model)}
        caret="caret-down"
        disabled={!candidates.length}
        onPress={choose}
      />
      {isGone && (
        <Text role="status" style={styles.gone}>
          {text('modelUnavailable', { model: model?.name ?? key })}
        </Text>
      )}
    </View>
  );
}

/**
 * Chapters get one estimate for a single chapter. Arcs get a span, because the price is estimated
 * for a given arc size.
 */
function computeSummaryPriceRange({ name }: SummaryKind, memory: ChatMemory, settings: ChatMemory['settings']) {
  const { chapters, arcs, uncovered, writer } = memory;
  const run = { count: 1, settings, model: writer[name].model };
  if (name === 'chapter') return roundCostEstimate(estimateChapterRunCost({ ...run, chapters }));
  // Keeps the number of waiting chapters within the allowed arc sizes. With limits of 3 and 10,
  // for example, 1 waiting chapter counts as 3, 7 stay 7 and 20 count as 10.
  const largest = Math.min(CHAPTERS_PER_ARC.max, Math.max(CHAPTERS_PER_ARC.min, uncovered.length));
  const [least, max] = [CHAPTERS_PER_ARC.min, largest].map(arcSize =>
    roundCostEstimate(estimateArcRunCost({ ...run, arcSize, uncovered, arcs })),
  );
  // At the minimum size both ends are the same estimate, so one figure is enough.
  return largest > CHAPTERS_PER_ARC.min ? `${least}–${max}` : least;
}

const styles = StyleSheet.create({ row: { gap: 6 }, gone: { ...TEXT_SIZES[13], color: palette.orange[375] } });
