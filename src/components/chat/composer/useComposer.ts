/*
 * Runs the composer's text field and turns what is submitted into a message, a command or a
 * notice. The text lives in the chat's draft storage, so whatever writes there shows up in the
 * field. Typing goes through quote straightening and completion into the draft; submit parses the
 * draft and hands the outcome to send or runCommand. Commands of kind action go on to act, while
 * the others are sent as messages, some after a modal has collected their arguments. Writes that
 * move the cursor store the text first and then place the selection in it.
 */
import { router } from 'expo-router';
import { useRef, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import {
  dismissOnScreenKeyboard,
  isFocusAtPageStart,
  refocusTextField,
} from '@/components/kit/keyboard/textFieldKeyboard';
import { resolveSendType, suggestCommands } from '@/services/chat/commands/commands';
import { type ActionCommand, type ChatCommand, SETTINGS_TAB_BY_ARG } from '@/services/chat/commands/commandTable';
import { autoComplete, formatCommandInput, parseChatSubmission } from '@/services/chat/commands/submission';
import { runArcCommand, runChapterCommand } from '@/services/chat/memory/summaryCommands';
import { straightenQuotes, wrapSelection } from '@/services/chat/writing/textEdits';
import { turnDraftStorage } from '@/services/chat/writing/turnDrafts';
import { askConfirmation, closeModal, openModal, showMessage } from '@/services/dialogs';
import { changeChatSettings } from '@/services/settings/chatSettings';
import type { MessageType } from '@/types/message';
import { useCommandAvailabilityContext } from './useCommandAvailabilityContext';
import { useTextFieldCursor } from './useTextFieldCursor';

export function useComposer() {
  const { t } = useTranslation();
  const chat = useChat();
  const { chatId } = chat;
  const context = useCommandAvailabilityContext();
  const draft = turnDraftStorage(chatId);
  // Read from the storage and not from component state, so the text survives an unmounted composer
  // and follows writes made elsewhere, such as by the message editor.
  const text = useSyncExternalStore(draft.subscribe, draft.get, draft.get);
  const cursor = useTextFieldCursor();
  const [declined, decline] = useState<string | null>(null);
  // Compares with the declined text itself: after "/re" is declined, "/rec" shows suggestions
  // again, and going back to exactly "/re" hides them once more.
  const suggestions = declined === text ? [] : suggestCommands(text, context);

  const write = (written: string) => {
    draft.set(written);
    cursor.goTo({ start: written.length, end: written.length });
  };
  const choose = (command: ChatCommand) => write(formatCommandInput(command));

  // Remembers whether the field had focus when a send began, because that can no longer be asked
  // once the send is over.
  const wasWriting = useRef(false);
  const resume = () => (wasWriting.current || isFocusAtPageStart()) && refocusTextField(cursor.field.current);

  // The default for `words` is evaluated at the call, before anything is awaited, so it holds the
  // draft as it was when sending started. A null content has no words.
  async function send(content: string | null, type: MessageType, words = content === null ? '' : draft.get()) {
    wasWriting.current = Boolean(cursor.field.current?.isFocused());
    await chat.sendMessage(content, type, words);
    resume();
  }

  function openGuide() {
    Keyboard.dismiss();
    openModal({
      name: 'chat-commands',
      ctx: context,
      onSelect(command: ChatCommand) {
        // The modal closes first, because choosing a command writes it into the field and focuses
        // that field.
        closeModal();
        choose(command);
      },
    });
  }

  /** Resolves with false if the command was cancelled, refused or failed. */
  async function act(command: ActionCommand, args: string): Promise<unknown> {
    // Only an exact false counts as failure for runCommand. Actions that resolve with undefined,
    // such as opening the guide, therefore count as done.
    switch (command.action) {
      case 'recap':
        Keyboard.dismiss();
        return openModal({ name: 'chat-recap' });
      case 'help':
        return openGuide();
      case 'branch':
        return chat.createBranch(args || null);
      case 'search':
        return router.push({ pathname: '/chats/[_chatId]/search', params: { _chatId: chatId, q: args } });
      case 'model':
        return router.push(`/chats/${chatId}/llms`);
      case 'settings':
        return chat.openSettings(args ? { tab: SETTINGS_TAB_BY_ARG[args] } : null);
      case 'setting':
        return changeSetting(command.settingKey, args);
      case 'adaptation': {
        const { adaptationType, ttsMode } = command;
        // Wraps the callback in a promise, so that runCommand can wait for the adaptation. What
        // `onOver` is given becomes the result, and a false there counts as a failed command.
        return new Promise(onOver => {
          chat.runAdaptation(adaptationType, { instruction: args || null, ttsMode, onOver });
        });
      }
      case 'chapter':
        return runChapterCommand({ chatId, args, openSettings: chat.openSettings });
      case 'arc':
        return runArcCommand({ chatId, args, openSettings: chat.openSettings });
    }
  }

  async function changeSetting(setting: string, value: string) {
    // The result is passed on, so a change that wasn't kept reaches runCommand as a failure if it
    // is exactly false.
    const isKept = await changeChatSettings(chatId, { [setting]: value }, { immediate: true, undo: true });
    if (isKept) showMessage(t('chatCommands.settingSaved', { setting, value }));
    return isKept;
  }

  /** `typed` is put back into the field if the command is cancelled or fails. */
  async function runCommand(command: ChatCommand, args: string, typed = draft.get()) {
    if (command.kind === 'action') {
      // The words are taken before the action starts and settled with its outcome, so a slow
      // action is not judged by what the player types meanwhile.
      const settleWords = draft.take(typed);
      return settleWords((await act(command, args)) !== false);
    }
    // A command with arguments, or one that needs no modal, is sent at once. The send isn't
    // awaited, so runCommand resolves before the message is through.
    if (args || !command.bareOpensModal) {
      return void send(args || null, resolveSendType(command, args) ?? command.sendType, typed);
    }
    draft.set('');
    Keyboard.dismiss();
    openModal({
      name: command.bareOpensModal,
      // Comes back to runCommand with the built arguments, which now takes the sending branch. The
      // command's own text is put before them, so the words equal what the player would have
      // typed. Empty arguments would open the modal again.
      onSubmit: (built: string) => runCommand(command, built, formatCommandInput(command) + built),
    });
  }

  // The cases that only show a message leave the draft untouched, so the player can correct it and
  // submit again.
  async function submit() {
    const turn = parseChatSubmission(text, context);
    switch (turn.act) {
      case 'nothing':
        return;
      case 'complete':
        return choose(turn.command);
      case 'unknown':
        return showMessage(t('chatCommands.unknown', { name: turn.name }), 'error');
      case 'needs-arguments': {
        const { name } = turn.command;
        return showMessage(t('chatCommands.argsRequired', { name, hint: t(`chatCommands.list.${name}.hint`) }), 'info');
      }
      case 'invalid-choice': {
        const choices = turn.choices.join(', ');
        return showMessage(t('chatCommands.invalidChoice', { name: turn.command.name, choices }), 'info');
      }
      case 'send':
        dismissOnScreenKeyboard();
        return send(turn.content, 'normal');
      case 'ask-and-run': {
        const message = t(`chatCommands.list.${turn.command.name}.confirm`);
        // Declining the question changes nothing in the draft, because only runCommand takes or
        // clears it.
        return (await askConfirmation({ message })) && runCommand(turn.command, turn.args);
      }
      case 'run':
        dismissOnScreenKeyboard();
        return runCommand(turn.command, turn.args);
    }
  }

  return {
    text,
    cursor,
    context,
    suggestions,
    write,
    choose,
    send,
    submit: () => void submit(),
    openGuide,
    type(typed: string) {
      const next = straightenQuotes(typed);
      // Completion compares the new text with the one before it. A completed command moves the
      // cursor to its end; otherwise the text is stored and the cursor stays where the player has
      // it.
      const completed = autoComplete(next, text, context);
      if (completed) write(completed);
      else draft.set(next);
    },
    wrap(mark: string) {
      const written = wrapSelection(text, cursor.getSelection(), mark);
      draft.set(written.text);
      cursor.goTo(written.selection);
    },
    toggleCommands() {
      // Without visible suggestions the whole draft becomes a slash, which starts a command; with
      // them the draft is emptied, which closes the list.
      if (!suggestions.length) return write('/');
      draft.set('');
      dismissOnScreenKeyboard();
    },
    /** Hides the suggestions until the text changes. */
    declineSuggestions: () => decline(text),
    resume,
  };
}

export type ComposerControls = ReturnType<typeof useComposer>;
