/*
 * Lets the user choose how many chapters to summarise, shows the estimated cost, and starts the
 * run if the balance covers it. The number of chapters on offer is derived from the message count
 * and the existing chapters on each render. The choice, the estimate and the request all rest on
 * that number. The balance is checked only on confirmation.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { formatCreditCost } from '@/helpers/story/costText';
import { countChaptersReadyToSummarise } from '@/helpers/story/storyMemory';
import { estimateChapterRunCost } from '@/helpers/story/summaryCost';
import { baseUnitsToCredits, parseAmount, roundTo } from '@/helpers/text/decimal';
import { store } from '@/redux/store';
import { startChapterSummarization } from '@/services/chat/memory/summaries';
import { showMessage } from '@/services/dialogs';
import { flushChatSettings } from '@/services/settings/chatSettings';
import { summaryPlanDialogStyles } from './summaryPlanDialogStyles';
import type { ChatMemory } from './useChatMemory';

/**
 * Fixed choices, shown only if smaller than the number on offer, since the entry for all covers
 * that number itself. With 5 on offer the user sees all (5), 1, 2 and 3.
 */
const COUNTS = [1, 2, 3, 5, 10, 15, 20];
/**
 * Works as the key of the entry for all because it is falsy and no real count is 0.
 */
const ALL = 0;

export function ChapterCountDialog({ memory, onClose }: { memory: ChatMemory; onClose: () => void }) {
  const { t } = useTranslation();
  const { chatId, chapters, messageCount, settings, writer } = memory;
  const offered = countChaptersReadyToSummarise(messageCount, chapters);
  const [chosen, setChosen] = useState(ALL);
  // `ALL` falls through to the number on offer, so this choice follows new chapters while the
  // dialog is open. With nothing on offer the count is 0 and the confirm button is disabled.
  const count = chosen || offered;
  const text = (key: string) => t(`chatSettings.memory.${key}`);
  // Rounded to one decimal before it is used, so the balance is compared with the same figure that
  // the user sees.
  const cost = roundTo(estimateChapterRunCost({ count, chapters, settings, model: writer.chapter.model }), 1);

  async function start() {
    // Read from the store at the moment of the press, not through a selector, so the newest
    // balance counts and balance changes cause no render here. Without a user both amounts are
    // undefined.
    const { availableFreeBalance, availablePaidBalance } = store.getState().auth.user ?? {};
    // Free and paid amounts are added in base units and then converted, as the cost is in credits.
    // An amount that can't be parsed counts as 0.
    const balance = baseUnitsToCredits(
      (parseAmount(availableFreeBalance) || 0) + (parseAmount(availablePaidBalance) || 0),
    );
    // Returns before `onClose`, so the dialog stays open and the user can pick fewer chapters. A
    // cost equal to the balance is accepted.
    if (cost > balance) return showMessage(text('insufficientBalance'), 'error');
    onClose();
    // The server uses the saved settings, so pending changes are sent first.
    await flushChatSettings(chatId);
    // Sends the resolved number, so the server gets a real count for the choice of all too, not
    // the 0 that stands for it here.
    await startChapterSummarization({ chatId, count });
  }
  return (
    <ReusableModal
      visible
      autoHeight
      title={text('selectChapterCount')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={text('summarizeStory')}
      isConfirmDisabled={!offered}
      onConfirm={start}
    >
      <View style={styles.body}>
        <SingleChoiceButtons
          label={text('selectChapterCount')}
          options={[
            { key: ALL, title: `${text('allAvailable')} (${offered})` },
            ...COUNTS.filter(one => one < offered).map(one => ({
              key: one,
              title: `${one} ${text(one === 1 ? 'chapter' : 'chapters')}`,
            })),
          ]}
          value={chosen}
          onChange={setChosen}
        />
        <Text aria-live="polite" style={styles.cost}>
          {t('chat.estimatedCost')}: <Text style={styles.amount}>{formatCreditCost(cost)}</Text>
        </Text>
        <Text style={styles.note}>{text('mayTakeTime')}</Text>
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create(summaryPlanDialogStyles);
