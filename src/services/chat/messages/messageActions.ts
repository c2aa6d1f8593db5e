/*
 * Carries out what a player does to single messages of one open chat: deleting, editing, copying,
 * bookmarking, reporting and branching off. A menu choice enters through handlePopoverAction,
 * which picks a handler or passes the key on to runAdaptation. Deletions change the session's list
 * first, then send the request, and put the item back if it fails; if the story went on elsewhere,
 * the reloaded list is kept instead. Edits work the other way round: the server is written first
 * and the list afterwards.
 */
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { asApiError } from '@/helpers/net/apiTypes';
import { isChatOutdatedError } from '@/helpers/net/chatBranches';
import { userErrorMessage } from '@/helpers/net/errorText';
import { createRecordOnce, deleteRecordIfExists } from '@/helpers/net/retries';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { isHonorMode } from '@/helpers/story/honorMode';
import { setLoading, setModal, setToast } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import { askConfirmation, closeModal, openModal, showMessage } from '@/services/dialogs';
import { isGuest } from '@/services/requestErrors';
import { flushChatSettings } from '@/services/settings/chatSettings';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { ChatInfo } from '@/types/chat';
import type { Message, MessageChoice } from '@/types/message';
import type { AdaptationKind, Chat, MessageMenuAction } from '../chat';
import type { ChatSession } from '../chatSession';
import { storeNewestCharacterSheets } from './messagePaging';
import { isMessageSaved, isSameId, type MessageList, selectedChoice } from './messages';

const toast = (key: string) => store.dispatch(setToast({ message: i18n.t(key) }));

type Saved = Pick<ChatInfo, 'savedMessageTimestamps'>;

interface Options {
  closePopover: () => void;
  runAdaptation: Chat['runAdaptation'];
  /** Reloads the chat after its current branch has changed. */
  reopen: () => Promise<void>;
  /**
   * When this resolves to undefined, hasMore returns false, so its caller undoes the local
   * deletion and shows the error.
   */
  reloadNewest: () => Promise<MessageList | undefined>;
}

export function createMessageActions(
  session: ChatSession,
  { closePopover, runAdaptation, reopen, reloadNewest }: Options,
) {
  const { chatId, api, path, takeOff, messages, change, state, screen } = session;
  const deleting = new Set<string>();

  // The character sheets in the store are derived from the list, so removing or restoring a
  // message can change them. Both are updated together here.
  const show = (list: MessageList) => {
    messages.set(list);
    storeNewestCharacterSheets(list);
  };

  /**
   * The newest reply that the player has seen; the server refuses to delete messages if the story has continued since.
   */
  const endOf = (message: Message) => {
    // Records are compared by identity, so this needs the record from the current list, before
    // that record is removed or replaced. The last choice counts, not the selected one: with
    // replies r1 and r2, "after" is r2 even while r1 is shown. For older messages it is undefined.
    const isLast = state.get().hasNewest && messages.get()[0] === message;
    return { after: isLast ? (message.choices.at(-1)?._id ?? message._id) : undefined };
  };

  /**
   * Whether a request was refused because the story has continued on another device; the new messages are then loaded.
   */
  async function hasMore(error: unknown, isThere: () => unknown) {
    // The reload runs only for an outdated-chat error. isThere is called after it and so looks at
    // the reloaded list: if the item is gone there too, the player got what they wanted and no
    // message is shown.
    if (!isChatOutdatedError(error) || !(await reloadNewest())) return false;
    if (isThere()) showMessage(i18n.t('chat.storyWentOn'), 'info');
    return true;
  }

  async function deleteMessage(messageId: string) {
    const list = messages.get();
    const at = list.findIndex(({ _id }) => _id === messageId);
    const message = list[at];
    // A reload can bring the message back while its deletion is still pending; the set then stops
    // a second request for it.
    if (!message || deleting.has(messageId)) return;
    if (list.length === 1) return void showMessage(i18n.t('chat.mustHaveOneMessage'), 'error');
    deleting.add(messageId);
    // Must be computed before the message leaves the list, otherwise it would no longer be
    // recognised as the newest one.
    const end = endOf(message);
    show(list.filter(other => other !== message));
    try {
      await takeOff(() => deleteRecordIfExists(path(`messages/${messageId}`, end), api));
    } catch (error) {
      if (await hasMore(error, () => messages.find(messageId))) return;
      // The list may have changed during the request, so the message goes back in front of its
      // older neighbour. If b is removed from [c, b, a] and d arrives, [d, c, a] becomes [d, c, b,
      // a]. Without an older neighbour it goes to the end; if the neighbour has vanished, the old
      // index is used.
      const after = list[at + 1];
      const now = messages.get();
      const place = after ? now.findIndex(({ _id }) => _id === after._id) : now.length;
      show(now.toSpliced(place < 0 ? at : place, 0, message));
      showSystemAlert(userErrorMessage(error));
    } finally {
      deleting.delete(messageId);
    }
  }

  async function deleteSelectedMessageChoice(target: Message | undefined) {
    const message = target && messages.find(target._id);
    if (!message) return console.log('deleteSelectedMessageChoice no message found.');
    if (message.choices.length <= 1) return deleteMessage(message._id);
    const { choiceIndex = 0 } = message;
    const choice = selectedChoice(message)!;
    const end = endOf(message);
    // The reply before the deleted one becomes selected: deleting index 2 of three replies selects
    // index 1, and deleting index 0 keeps index 0.
    messages.update(message._id, ({ choices }) => ({
      choices: choices.filter(({ _id }) => _id !== choice._id),
      choiceIndex: Math.max(0, choiceIndex - 1),
    }));
    try {
      await takeOff(() => deleteRecordIfExists(path(`messages/${message._id}/choices/${choice._id}`, end), api));
    } catch (error) {
      const isThere = () => messages.find(message._id)?.choices.some(({ _id }) => _id === choice._id);
      if (await hasMore(error, isThere)) return;
      // Uses the choices of the current record, so changes made to the other replies during the
      // request survive the undo.
      messages.update(message._id, ({ choices }) => ({
        choices: choices.toSpliced(choiceIndex, 0, choice),
        choiceIndex,
      }));
      showMessage(asApiError(error).message || i18n.t('chat.saveError'), 'error');
    }
  }

  async function saveChoiceContent(target: Message, content: string) {
    const message = messages.find(target._id);
    const choice = selectedChoice(message);
    if (!message || !choice) return showSystemAlert(i18n.t('chat.messageNotFound'));
    // Clearing the text of the only reply deletes the whole message. With several replies, the
    // empty text is saved like any other.
    if (!content && message.choices.length <= 1) return deleteMessage(message._id);
    // The text of the same reply can differ between branches.
    const params = { branch: session.branch() };
    const { data: now } = await api.get<MessageChoice>(`message-choices/${choice._id}`, { params });
    const wordsOf = ({ content = '' }: Partial<MessageChoice> = {}) => ({ content });
    // The three versions for the merge: the text when the editor opened (from the passed target),
    // the text on the server now, and the player's text. Taking "before" from the current list
    // instead could hide a change made in the meantime.
    const versions = { before: wordsOf(selectedChoice(target)), theirs: wordsOf(now), mine: { content } };
    const merged = await mergeFormWithServerVersion(versions, {
      nameOf: () => i18n.t('chatInput.inputAccessibilityLabel'),
    });
    // No merged result means that nothing was saved; false keeps the editor open with the player's
    // text.
    if (!merged) return false;
    await api.put(path(`messages/${message._id}/choices/${choice._id}`), merged);
    messages.updateChoice(message._id, choice._id, merged);
    return true;
  }

  /** If the response is lost, the chat is loaded to see whether its branch has changed. */
  function branchOff(messageId: string, name?: string | null) {
    // Remembered before the request, so that the check after a lost response can compare: a
    // different branch id on the server means that the branch was created. The check gives
    // undefined, not false, when the id is unchanged.
    const branch = store.getState().chat.chatInfo?._chatHistoryId;
    const body = { _messageId: messageId, ...(name && { name }) };
    return createRecordOnce(
      `branch ${branch} ${messageId}`,
      async () => {
        await api.post(path('branch'), body, { timeoutMs: LONG_REQUEST_TIMEOUT_MS });
        return true;
      },
      async () => (await api.get<ChatInfo>(path())).data._chatHistoryId !== branch || undefined,
    );
  }

  // Resolves to true only once the branch exists and the chat has been reopened. An empty list, a
  // declined confirmation and a failure all give false.
  async function createBranch(name?: string | null, messageId = messages.get()[0]?._id): Promise<boolean> {
    if (!messageId) return false;
    const message = i18n.t('chat.confirmCreateBranch');
    if (!(await askConfirmation({ message, confirmStyle: { color: palette.green[300] } }))) return false;
    store.dispatch(setLoading(true));
    try {
      // Awaited first, so if the settings can't be flushed, no branch is requested.
      await flushChatSettings(chatId);
      await branchOff(messageId, name);
      await reopen();
      toast('chat.previousChatSaved');
      screen.scrollToEnd();
      return true;
    } catch (error) {
      showSystemAlert(userErrorMessage(error));
      return false;
    } finally {
      store.dispatch(setLoading(false));
    }
  }

  function edit(message: Message) {
    store.dispatch(
      setModal({
        name: 'message-edit',
        data: selectedChoice(message),
        /** Saves the edited text; resolves to whether the editor may close. */
        async onClose(content) {
          try {
            // Only an explicit false keeps the editor open. Closing without text skips saving, and
            // the undefined result of a message that was deleted or not found also lets the editor
            // close.
            if (typeof content === 'string' && (await saveChoiceContent(message, content)) === false) return false;
          } catch (error) {
            showSystemAlert(userErrorMessage(error));
            return false;
          }
          closeModal();
          return true;
        },
      }),
    );
  }

  async function erase(message: Message | undefined, question: string) {
    if (!message) return;
    // A function, because the newest message is checked twice: before the dialog and after it.
    // Only a message that was the newest and no longer is stops the deletion; older messages are
    // not affected by new replies.
    const isLast = () => isSameId(messages.get()[0]?._id, message._id);
    const wasLast = isLast();
    if (!(await askConfirmation({ message: i18n.t(question) }))) return;
    // The story may have continued while the confirmation dialog was open.
    if (wasLast && !isLast()) return void showMessage(i18n.t('chat.storyWentOn'), 'info');
    await deleteSelectedMessageChoice(message);
  }

  async function copy(message: Message) {
    const content = selectedChoice(message)?.content;
    if (!content) return;
    if (await copyTextAndShowResult(content)) toast('chat.copiedToClipboard');
  }

  async function toggleSaved(message: Message) {
    if (isGuest()) return change({ prompt: 'link-account' });
    const isSaved = isMessageSaved(message, store.getState().chat.chatInfo?.savedMessageTimestamps);
    store.dispatch(setLoading(true));
    try {
      const url = path(`messages/${message._id}/save`);
      const { data } = await (isSaved ? api.delete<Saved>(url) : api.post<Saved>(url));
      toast(isSaved ? 'chat.messageUnsaved' : 'chat.messageSaved');
      // Read again after the request, because chatInfo may have changed or belong to another chat
      // by now. Spreading an earlier copy would overwrite newer values.
      const { chatInfo } = store.getState().chat;
      if (chatInfo?._id === chatId)
        store.dispatch(setChatInfo({ ...chatInfo, savedMessageTimestamps: data.savedMessageTimestamps }));
    } catch (error) {
      console.error('Failed to save/unsave message:', error);
      toast('chat.saveError');
    } finally {
      store.dispatch(setLoading(false));
    }
  }

  function report(message: Message) {
    const canRemove = !isHonorMode(store.getState().chat.chatInfo);
    if (message._id) change({ report: { message, choiceId: selectedChoice(message)?._id, canRemove } });
  }

  // The key type requires a handler for each menu action that is not an adaptation, so a new
  // action without one fails to compile.
  const actions: Record<Exclude<MessageMenuAction, AdaptationKind>, (message: Message) => unknown> = {
    edit,
    delete: message => erase(message, 'chat.confirmDeleteMessage'),
    copy,
    branch: message => createBranch(null, message._id),
    info: message => openModal({ name: 'usage-info', data: selectedChoice(message) }),
    save: toggleSaved,
    report,
  };
  // Narrows the key both ways: what is not in actions can only be an AdaptationKind, which is what
  // runAdaptation receives.
  const isOwnAction = (key: MessageMenuAction): key is keyof typeof actions => key in actions;

  return {
    deleteMessage,
    deleteSelectedMessageChoice,
    createBranch,
    eraseNewest: () => erase(messages.get()[0], 'chat.confirmDeleteLastMessage'),

    handlePopoverAction(key: MessageMenuAction) {
      // Read before closePopover runs, since the message comes from the popover state.
      const message = state.get().popover?.message;
      closePopover();
      const isForwardOnly = isHonorMode(store.getState().chat.chatInfo);
      // In honor mode the story can't be changed backwards, so these three keys do nothing, even
      // if a menu still offers them.
      if (!message || (isForwardOnly && ['edit', 'delete', 'branch'].includes(key))) return;
      // The message may have changed since its menu was opened.
      const newest = messages.find(message._id) ?? message;
      if (isOwnAction(key)) actions[key](newest);
      else runAdaptation(key, {}, newest);
    },
  };
}
