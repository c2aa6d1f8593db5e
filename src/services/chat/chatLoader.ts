import { i18n } from '@/config/i18n';
import { logConversionWithUTM } from '@/helpers/device/campaign/utm';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { asApiError } from '@/helpers/net/apiTypes';
import { takePreloadedOrRequest } from '@/helpers/net/preload';
import { setModal } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { closeModal, showMessage } from '@/services/dialogs';
import type { ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { ChatSession } from './chatSession';
import type { MessageList } from './messages/messages';

interface Options {
  /** Requests the newest messages early, at the same time as the chat. */
  askAhead: () => void;
  loadNewestPage: () => Promise<MessageList | undefined>;
  handleBack: () => void;
  /** Called when a chat with a persona opens and the opening message is still its only one. */
  onBegun: (opening: Message) => void;
}

export function createChatLoader(
  { chatId, api, path, screen, isOpen, messages, branch }: ChatSession,
  { askAhead, loadNewestPage, handleBack, onBegun }: Options,
) {
  const newest = createLatestLoadTracker();
  let shownBranch: string | undefined;
  let isCreatingPersona = false;
  let begun: Message | undefined;

  async function initializeChat() {
    const turn = newest.begin();
    const isWanted = () => turn.isNewest() && isOpen();
    console.log('Loading chat...');
    // An empty list would let the player write before a persona is chosen; null shows the chat as loading.
    if (!messages.get().length) messages.set(null);
    try {
      if (!shownBranch) askAhead();
      const { data: chat } = await takePreloadedOrRequest(`chats/${chatId}`, () =>
        api.get<ChatInfo>(path(), { signal: turn.signal }),
      );
      if (!isWanted()) return;
      // The following calls use the new branch, so messages of the old one must not stay in the list.
      if (shownBranch !== branch()) messages.set(null);
      shownBranch = branch();
      store.dispatch(setChatInfo(chat));
      const loaded = await loadNewestPage();
      if (!isWanted()) return;
      if (loaded && loaded.length > 1) screen.scrollToEnd();
      else screen.scrollToStart();
      if (!chat.players?.length) return setUpPersona(chat);
      const [opening, ...others] = loaded ?? [];
      if (opening && !others.length && opening._id !== begun?._id) onBegun(opening);
      begun = opening;
    } catch (error) {
      if (!isWanted()) return;
      console.error('Failed to initialize chat:', error);
      const { data, message } = asApiError(error);
      if (data === 'UK_AGE_VERIFICATION_REQUIRED') showMessage(i18n.t('ageGate.verifyToContinue'), 'warning');
      else showMessage(message || i18n.t('chat.loadFailed'), 'error');
      handleBack();
    }
  }

  function setUpPersona(chat: ChatInfo) {
    const steps: Record<string, () => unknown> = {
      async start() {
        const { _storylineId: storyline_id, storylineName: storyline_name } = chat;
        await logConversionWithUTM('start_chat', { chat_id: chatId, storyline_id, storyline_name });
        await initializeChat();
      },
      cancel: handleBack,
      'custom-persona'() {
        isCreatingPersona = true;
        screen.push(`/chats/${chatId}/custom-persona`);
      },
    };
    store.dispatch(
      setModal({
        name: 'persona-setup',
        data: chat,
        onClose(result) {
          if (result === 'character-selected') return;
          closeModal();
          if (isOpen()) return steps[String(result)]?.();
        },
      }),
    );
  }

  /**
   * Called when the player returns from the page where a persona is created. If the chat still has no persona, the
   * player is asked again.
   */
  function welcomeBack() {
    if (isCreatingPersona) void initializeChat();
    isCreatingPersona = false;
  }

  return {
    initializeChat,
    welcomeBack,
    leave: newest.leave,
    /** Whether another part of the application has loaded the chat with a different branch. */
    isElsewhere: () => shownBranch !== undefined && shownBranch !== branch(),
  };
}
