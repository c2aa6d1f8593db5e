/*
 * Shows the suggestion card named by the chat's `prompt` state, so at most one of the three prompt
 * cards is visible. `ReviewControl` is rendered beside them and does not receive the prompt.
 */
import { ContextLowModal } from '@/components/chatDialogs/ContextLowModal';
import { LinkAccountModal } from '@/components/chatDialogs/LinkAccountModal';
import { ReviewControl } from '@/components/chatDialogs/ReviewControl';
import { SummarizationRecommendModal } from '@/components/chatDialogs/SummarizationRecommendModal';
import { showBindAccountModal } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { useChat, useChatState } from './ChatContext';

export function ChatSuggestionCards() {
  const dispatch = useAppDispatch();
  const { showPrompt, openSettings, dismissSummaryRecommendation } = useChat();
  const prompt = useChatState(state => state.prompt);
  const close = () => showPrompt(null);
  // Builds a handler that clears the prompt before running `next`, so the card is not left over
  // whatever `next` opens.
  const closeFor = (next: () => void) => () => {
    close();
    next();
  };
  const openMemory = closeFor(() => openSettings({ tab: 'main', section: 'memory' }));
  // Closing the summarization card goes through `dismissSummaryRecommendation` instead of `close`,
  // while its settings button only clears the prompt.
  return (
    <>
      <LinkAccountModal
        visible={prompt === 'link-account'}
        onBindAccount={closeFor(() => dispatch(showBindAccountModal()))}
        onClose={close}
      />
      <SummarizationRecommendModal
        visible={prompt === 'summarization'}
        onGoToSettings={openMemory}
        onClose={dismissSummaryRecommendation}
      />
      <ContextLowModal
        visible={prompt === 'context-low'}
        onUseSummarization={openMemory}
        onChangeModel={closeFor(() => openSettings({ tab: 'main' }))}
        onClose={close}
      />
      <ReviewControl />
    </>
  );
}
