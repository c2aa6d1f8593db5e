import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Choices } from '@/components/kit/form/Choices';
import { Stepper } from '@/components/kit/form/Stepper';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { costText } from '@/helpers/story/costText';
import { ARC_SIZE } from '@/helpers/story/storyMemory';
import { estimateArcRunCost, shortCost } from '@/helpers/story/summaryCost';
import { startArcSummarization } from '@/services/chat/memory/summaries';
import { flushChatSettings } from '@/services/settings/chatSettings';
import { arcPlan, firstSize } from './arcPlan';
import { planStyles } from './planStyles';
import type { Memory } from './useMemory';

/** Selects the number of chapters per arc and the number of arcs, with an estimated price. */
export function ArcSizeDialog({ memory, onClose }: { memory: Memory; onClose: () => void }) {
  const { t } = useTranslation();
  const { chatId, arcs, uncovered, settings, writer } = memory;
  const [size, setSize] = useState(() => firstSize(uncovered.length));
  const [count, setCount] = useState<number | null>(null);
  const plan = arcPlan(uncovered.length, size, count);
  const text = (key: string, values?: object) => t(`chatSettings.memory.${key}`, values as Record<string, unknown>);
  const cost = estimateArcRunCost({ ...plan, uncovered, arcs, settings, model: writer.arc.model });
  const comesOf = [
    text('createsArcs', { count: plan.ownArcs }),
    plan.left > 0 && text('leftoverChapters', { count: plan.left }),
  ];

  async function start() {
    onClose();
    // The server uses the saved settings, so pending changes are sent first.
    await flushChatSettings(chatId);
    await startArcSummarization({ chatId, count: plan.count, arcSize: plan.arcSize });
  }
  return (
    <ReusableModal
      visible
      autoHeight
      title={text('selectArcSize')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={text('createArc')}
      isConfirmDisabled={uncovered.length < ARC_SIZE.min}
      onConfirm={start}
    >
      <View style={styles.body}>
        <Text style={styles.note}>
          {text('availableChapters', { count: uncovered.length })}. {text('arcSizeNote')}
        </Text>
        <Choices
          inLine
          label={text('selectArcSize')}
          options={[
            { key: 'all', title: `${text('allChapters')} (${plan.most})` },
            { key: 'own', title: text('customArcSize') },
          ]}
          value={size === null ? 'all' : 'own'}
          onChange={key => setSize(key === 'all' ? null : plan.own)}
          note={size === null ? text('createsArcs', { count: 1 }) : comesOf.filter(Boolean).join(' · ')}
        />
        {size !== null && (
          <Stepper
            title={`${text('chaptersPerArc')} (${ARC_SIZE.min}–${plan.most})`}
            value={plan.own}
            min={ARC_SIZE.min}
            max={plan.most}
            onChange={setSize}
          />
        )}
        {plan.possible > 1 && (
          <Stepper
            title={`${text('arcsToCreate')} (${text('ofPossibleArcs', { count: plan.possible })})`}
            value={plan.count}
            min={1}
            max={plan.possible}
            onChange={setCount}
          />
        )}
        <Text aria-live="polite" style={styles.cost}>
          {t('chat.estimatedCost')}:{' '}
          <Text style={styles.amount}>{costText(shortCost(cost * 0.8), shortCost(cost * 1.2))}</Text>
        </Text>
        <Text style={styles.note}>{text('mayTakeTime')}</Text>
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create(planStyles);
