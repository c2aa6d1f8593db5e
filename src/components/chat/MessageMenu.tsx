/*
 * Shows what opens from a message: the popover menu with its actions, and the modal for reporting
 * AI content. Both are driven by the chat state, where null means closed, and hand their actions
 * back to the chat context.
 */
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useCountAsOpenOverlay } from '@/components/layout/openOverlays';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { isHonorMode } from '@/helpers/story/honorMode';
import { useAppSelector } from '@/redux/store';
import { isMessageSaved } from '@/services/chat/messages/messages';
import { useChat, useChatState } from './ChatContext';
import { ChatPopoverMenu } from './ChatPopoverMenu';

export function MessageMenu() {
  const { chatId, handlePopoverAction, closePopover, closeReport, deleteSelectedMessageChoice } = useChat();
  const { isSplitCapable } = useLayoutContext();
  const popover = useChatState(state => state.popover);
  const report = useChatState(state => state.report);
  const honorMode = useAppSelector(({ chat }) => isHonorMode(chat.chatInfo));
  const savedTimestamps = useAppSelector(({ chat }) => chat.chatInfo?.savedMessageTimestamps);
  // Takes the hardware back button only while the popover is open, so that it closes the menu
  // first.
  useAndroidHardwareBack(popover !== null, closePopover);
  useCountAsOpenOverlay(popover !== null && !isSplitCapable);
  // The popover unmounts when closed, but the report modal stays mounted and is switched by its
  // visible flag, hence the optional ids. Removal is offered only if the report allows it, and the
  // player's own messages cannot be reported.
  return (
    <>
      {popover && (
        <ChatPopoverMenu
          popover={popover}
          highlightKey={popover.highlightKey}
          honorMode={honorMode}
          isSaved={isMessageSaved(popover.message, savedTimestamps)}
          canReport={popover.message.role !== 'user'}
          onPress={handlePopoverAction}
        />
      )}
      <AiContentReportModal
        visible={report !== null}
        chatId={chatId}
        messageId={report?.message._id}
        choiceId={report?.choiceId}
        onRemove={report?.canRemove ? () => deleteSelectedMessageChoice(report.message) : undefined}
        onClose={closeReport}
      />
    </>
  );
}
