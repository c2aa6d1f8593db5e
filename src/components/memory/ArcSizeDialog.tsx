/*
 * Lets the user decide how the uncovered chapters are divided into arcs, shows what that would
 * cost, and starts the run. The two choices held in state go through `planArcs` on each render,
 * and the plan it returns feeds the steppers, the notes, the estimate and the final request.
 * Nothing reaches the server before the user confirms.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { NumberStepper } from '@/components/kit/form/NumberStepper';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { formatCreditCost } from '@/helpers/story/costText';
import { CHAPTERS_PER_ARC } from '@/helpers/story/storyMemory';
import { estimateArcRunCost, roundCostEstimate } from '@/helpers/story/summaryCost';
import { startArcSummarization } from '@/services/chat/memory/summaries';
import { flushChatSettings } from '@/services/settings/chatSettings';
import { getPreselectedArcSize, planArcs } from './arcPlan';
import { summaryPlanDialogStyles } from './summaryPlanDialogStyles';
import type { ChatMemory } from './useChatMemory';

/** An arc is a summary of several chapters. */
export function ArcSizeDialog({ memory, onClose }: { memory: ChatMemory; onClose: () => void }) {
  const { t } = useTranslation();
  const { chatId, arcs, uncovered, settings, writer } = memory;
  // Chapters for each arc, or null to put all of them into a single one. The initialiser runs on
  // the first render only, so chapters that arrive while the dialog is open don't overwrite the
  // user's choice.
  const [size, setSize] = useState(() => getPreselectedArcSize(uncovered.length));
  // Null until the user touches the second stepper; until then the plan decides the number.
  // Changing the size doesn't reset it, so `planArcs` can receive a number that was picked for
  // another size.
  const [count, setCount] = useState<number | null>(null);
  // Show and send values from this plan, not the raw state, so that the display, the estimate and
  // the request agree. `plan.own` is needed even while `size` is null, because switching to a
  // custom size starts from it.
  const plan = planArcs(uncovered.length, size, count);
  const text = (key: string, values?: object) => t(`chatSettings.memory.${key}`, values as Record<string, unknown>);
  // A single middle value. The dialog shows it as a range of 20% either way, so 10 becomes 8 to 12
  // before rounding.
  const cost = estimateArcRunCost({ ...plan, uncovered, arcs, settings, model: writer.arc.model });
  // Parts of the note for a custom size. With no leftover chapters the second entry is false,
  // which `filter(Boolean)` drops before the parts are joined.
  const comesOf = [
    text('createsArcs', { count: plan.ownArcs }),
    plan.left > 0 && text('leftoverChapters', { count: plan.left }),
  ];

  // Closes the dialog before the first wait, so it is gone while the requests run and can't be
  // confirmed a second time.
  async function start() {
    onClose();
    // The server uses the saved settings, so pending changes are sent first.
    await flushChatSettings(chatId);
    // Waits for the flush above; if that rejects, the run is not started.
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
      isConfirmDisabled={uncovered.length < CHAPTERS_PER_ARC.min}
      onConfirm={start}
    >
      <View style={styles.body}>
        <Text style={styles.note}>
          {text('availableChapters', { count: uncovered.length })}. {text('arcSizeNote')}
        </Text>
        <SingleChoiceButtons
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
          <NumberStepper
            title={`${text('chaptersPerArc')} (${CHAPTERS_PER_ARC.min}–${plan.most})`}
            value={plan.own}
            min={CHAPTERS_PER_ARC.min}
            max={plan.most}
            onChange={setSize}
          />
        )}
        {plan.possible > 1 && (
          <NumberStepper
            title={`${text('arcsToCreate')} (${text('ofPossibleArcs', { count: plan.possible })})`}
            value={plan.count}
            min={1}
            max={plan.possible}
            onChange={setCount}
          />
        )}
        <Text aria-live="polite" style={styles.cost}>
          {t('chat.estimatedCost')}:{' '}
          <Text style={styles.amount}>
            {formatCreditCost(roundCostEstimate(cost * 0.8), roundCostEstimate(cost * 1.2))}
          </Text>
        </Text>
        <Text style={styles.note}>{text('mayTakeTime')}</Text>
      </View>
    </ReusableModal>
  );
}

/**
 * The chapter dialog creates its styles from the same object, so a change there alters both.
 */
const styles = StyleSheet.create(summaryPlanDialogStyles);
