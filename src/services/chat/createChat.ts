/*
 * Builds one chat out of a session and controllers for loading, paging, sending, replies and
 * adaptations, which reach each other through callbacks. Entering opens the session, starts the
 * watchers and loads the messages; leaving closes the session, clears the state and ends the
 * watchers. Each chat keeps its own messages, but the Redux store has room for one shown chat, so
 * code that touches the store or reloads often asks isCurrent first.
 */
import type { GestureResponderEvent } from 'react-native';
import { Keyboard } from 'react-native';
import { i18n } from '@/config/i18n';
import { announceToScreenReader } from '@/helpers/device/announce';
import { idOfChatWithChangedBranch } from '@/helpers/net/chatBranches';
import { setLoading, setModal, setSettingsFocus } from '@/redux/appSlice';
import {
  clearSplitDisplayModes,
  setArcs,
  setChapters,
  setChatInfo,
  setLatestMessage,
  setLocalStreaming,
  setPendingRollChoiceId,
  setStreamingChoice,
  setStreamingMessage,
} from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { getReplyTextToReadAloud } from '@/services/message/telling/spokenReply';
import { flushChatSettings } from '@/services/settings/chatSettings';
import { clearStoryMusicPreload, preloadStorylineSoundtrack, resetMusicControl } from '@/services/sound/storyMusic';
import { watchReduxStore } from '@/services/watchReduxStore';
import type { Message } from '@/types/message';
import { createAdaptationControllers } from './adaptation/adaptations';
import { createNarrationController } from './adaptation/narration';
import { subscribeToReplyMediaChanges } from './adaptation/replyMediaChanges';
import { createReplyPictureGenerator } from './adaptation/replyPictures';
import { createReplySongGenerator } from './adaptation/replySongs';
import { pollUnfinishedMedia } from './adaptation/unfinishedMedia';
import { createReplyVisualNovelGenerator } from './adaptation/visualNovel';
import { pollArchivedBranch } from './archive';
import type { Chat, ChatState } from './chat';
import { createChatLoader } from './chatLoader';
import { type ChatSession, type ChatSessionOptions, createChatSession } from './chatSession';
import { syncChatAcrossTabs } from './chatTabSync';
import { dismissSummaryRecommendation, recommendSummaries } from './memory/summaryRecommendation';
import { createMessageActions } from './messages/messageActions';
import { createMessagePaging } from './messages/messagePaging';
import { selectedChoice } from './messages/messages';
import { setSearchResultCallback, takeMessageToShow } from './messages/searchResult';
import { reportPresence } from './presence';
import { offerStoryUpdate } from './storyUpdate';
import { createReply } from './turn/reply';
import { createRunningStreamCounter } from './turn/runningStreams';
import { createTurnSender } from './turn/turnSender';
import { startFirstTutorial } from './tutorialStart';
import { turnDraftStorage } from './writing/turnDrafts';

/** A drag within this time after the menu has opened belongs to the tap that opened it, and must not close it. */
const POPOVER_GRACE_MS = 300;

/**
 * Enter starts the helpers and the first load, and leave ends them. The focus must be reported
 * when it is lost as well as when it returns, because paging rests in between.
 */
interface OpenChat extends Chat {
  enter(): void;
  leave(): void;
  setFocused(focused: boolean): void;
}

export function createChat(options: ChatSessionOptions): OpenChat {
  const session = createChatSession(options);
  const { chatId, screen, state, change, messages, isCurrent } = session;
  const streams = createRunningStreamCounter();
  let openedAt = 0;

  const closePopover = () => state.get().popover && change({ popover: null });
  const handleBack = () => screen.back();

  // Helpers that exist only while the chat's screen is open.
  let advice: ReturnType<typeof recommendSummaries> | null = null;
  let archive: ReturnType<typeof pollArchivedBranch> | null = null;
  let update: ReturnType<typeof offerStoryUpdate> | null = null;
  // Filled on entering and run on leaving. Work that starts later, such as the poll for unfinished
  // media, must add its end function here or it would outlive the screen.
  let ends: (() => void)[] = [];

  const narration = createNarrationController(session, streams);
  const visualNovel = createReplyVisualNovelGenerator(session, streams);
  const songs = createReplySongGenerator(session);
  const pictures = createReplyPictureGenerator(session);
  const adaptations = createAdaptationControllers(session, { narration, visualNovel, songs, pictures });

  // The turn sender is created further down, so it is read inside an arrow function. Asking about
  // a message before this function has reached that line would throw.
  const paging = createMessagePaging(session, { isUnsaved: message => turn.isUnsaved(message) });
  // Never rejects, so callers can drop the promise. The price is that a failed reload goes
  // unnoticed here; use loadNewestPage where the failure matters.
  const reloadQuietly = () => paging.loadNewestPage().catch(() => undefined);
  const tell = (message: Message) =>
    announceToScreenReader(
      getReplyTextToReadAloud(selectedChoice(message) ?? { _id: '' }),
      store.getState().chat.chatInfo?.languageCode,
    );
  const opening = createChatLoader(session, { ...paging, handleBack, onBegun: tell });
  const actions = createMessageActions(session, {
    closePopover,
    runAdaptation: adaptations.runAdaptation,
    // Clears what a stream has left in the store and then loads again. Unlike restart, it does not
    // itself empty the messages or stop the controllers first.
    async reopen() {
      store.dispatch(setStreamingMessage(null));
      store.dispatch(setStreamingChoice(null));
      store.dispatch(setLocalStreaming(false));
      store.dispatch(clearSplitDisplayModes());
      await opening.initializeChat();
    },
    reloadNewest: reloadQuietly,
  });
  const reply = createReply(session, {
    streams,
    onTold(message) {
      tell(message);
      adaptations.adaptReply(message);
    },
    // The advice exists only after entering; before that, these calls do nothing.
    onOver: () => advice?.checkSummaryRecommendation(),
    dropMessage: messageId => void actions.deleteMessage(messageId),
    reloadNewest: reloadQuietly,
  });
  const turn = createTurnSender(session, {
    reply,
    streams,
    loadNewestPage: paging.loadNewestPage,
    readNewest: paging.readNewest,
    flushSettings: () => flushChatSettings(chatId),
    dropMessage: messageId => void actions.deleteMessage(messageId),
    eraseNewest: actions.eraseNewest,
    onSaved: count => advice?.addMessages(count),
    closePopover,
  });

  /** If several chats are open, search results open in the one that has the focus. */
  let leaveSearch = () => {};
  // Runs on entering and again whenever an open chat gets the focus. The newest registration
  // replaces the function kept in leaveSearch, and the list of ends calls that variable through an
  // arrow function so that it gets the latest one.
  const awaitResults = () => {
    leaveSearch = setSearchResultCallback(chatId, paging.jumpToMessage);
  };

  async function continueUnfinishedWork() {
    const said = messages.get().find(({ role }) => role === 'user');
    turnDraftStorage(chatId).forgetSaid(selectedChoice(said)?.content);
    // Null means that there is no loaded chat to continue, so no film, poll or turn is resumed.
    // The draft step above runs in either case.
    if (!state.get().messages) return;
    void pictures.resumeFilm();
    // The chat may have been left while it was loading. The end functions have then already run,
    // and a poll added now would never be stopped.
    if (session.isOpen()) ends.push(pollUnfinishedMedia(session));
    await turn.resume();
  }

  // Also runs when another chat takes over the store, so it must leave this chat's loaded messages
  // alone.
  function abortStreams() {
    store.dispatch(setLocalStreaming(false));
    // Controllers that have a leave function get that call, the others are merely stopped.
    for (const run of [reply, narration, visualNovel, pictures]) 'leave' in run ? run.leave() : run.stop();
  }

  function reset() {
    abortStreams();
    messages.set(null);
    // This chat's own messages are gone by now, but the store may already belong to another chat,
    // whose info, chapters and dialog must stay.
    if (!isCurrent()) return;
    store.dispatch(setChatInfo(null));
    store.dispatch(setLatestMessage(null));
    store.dispatch(setModal(null));
    store.dispatch(setChapters([]));
    store.dispatch(setArcs([]));
    store.dispatch(clearSplitDisplayModes());
  }

  // Called from a timer after the branch id has changed. By then the chat may have been left,
  // covered by another or already reloaded, so all conditions are checked at this moment and not
  // when the change is reported.
  function followBranch() {
    if (idOfChatWithChangedBranch.get() !== chatId || !session.isOpen() || !isCurrent() || !opening.isElsewhere())
      return;
    showMessage(i18n.t('chat.otherBranch.arrived'), 'info');
    void restart();
  }

  async function restart() {
    reset();
    await opening.initializeChat();
    store.dispatch(setLoading(false));
  }

  // The menu stands at the coordinates of a tap and would not follow a list whose contents change,
  // so it closes in the same state change.
  function hide(changes: Partial<Pick<ChatState, 'visibility' | 'temporaryHide'>>) {
    change({ ...changes, popover: null });
    paging.rest();
  }

  return {
    chatId,
    getState: state.get,
    subscribe: state.subscribe,

    enter() {
      // Must come first, because later steps ask whether the session is open and would otherwise
      // do nothing.
      session.open();
      advice = recommendSummaries(session);
      archive = pollArchivedBranch(session, { onLive: () => void reloadQuietly() });
      update = offerStoryUpdate(session, { reload: opening.initializeChat });
      ends = [
        advice.stop,
        archive.stop,
        update.stop,
        reportPresence(session, {
          onReturn(wasTelling) {
            // Nothing is fetched unless the newest messages are loaded. If a reply was being told,
            // the newest page is loaded again; otherwise catching up is enough.
            if (isCurrent() && state.get().hasNewest) void (wasTelling ? reloadQuietly() : paging.catchUp());
          },
          onMore: () => session.isOpen() && isCurrent() && void paging.catchUp(),
        }),
        subscribeToReplyMediaChanges(session),
        syncChatAcrossTabs(session, { isUnsaved: turn.isUnsaved, catchUp: paging.catchUp }),
        startFirstTutorial(session),
        // Delayed, so that the reload that reports the change can finish first.
        idOfChatWithChangedBranch.subscribe(() => setTimeout(followBranch)),
        clearPlayedRoll(),
        followPersonas(session, () => void reloadQuietly()),
        preloadSoundtrack(chatId),
        resetMusicControl,
        () => leaveSearch(),
        watchReduxStore(
          ({ chat }) => [chat.chatInfo?._id],
          () => isCurrent() || abortStreams(),
        ),
      ];
      awaitResults();
      void opening.initializeChat().then(() => {
        // A search result chosen before the chat was entered waits until the first load is over.
        // The unfinished work is not awaited, so it cannot delay the jump.
        const found = takeMessageToShow(chatId);
        void continueUnfinishedWork();
        if (found) void paging.jumpToMessage(found);
      });
    },
    leave() {
      // Closed before anything else, so that work which finishes during or after these steps sees
      // a closed session.
      session.close();
      opening.leave();
      turn.leave();
      paging.leave();
      reset();
      for (const end of ends) end();
      // Leaving a second time then finds no end function to call again.
      ends = [];
    },
    restart,
    onDrag() {
      // A menu opened at 1000 ms stays open for a drag at 1299 ms and closes for one at 1300 ms.
      if (Date.now() - openedAt >= POPOVER_GRACE_MS) closePopover();
    },
    setFocused(focused) {
      // For half a second after the screen gets the focus again, scrolling loads no messages, because the list wrongly
      // reports that its ends were reached.
      paging.rest(focused ? 500 : Number.POSITIVE_INFINITY);
      // Without the focus, paging rests for an unlimited time, until the next focus replaces that
      // with half a second.
      if (!focused) return;
      opening.welcomeBack();
      if (session.isOpen()) awaitResults();
      store.dispatch(clearSplitDisplayModes());
      const isLoaded = session.isOpen() && state.get().messages !== null;
      // Another chat may have put its info into the store in the meantime, so this one loads again
      // to take it back. A chat whose messages are still null is skipped, because its load would
      // otherwise be started twice.
      if (isLoaded && store.getState().chat.chatInfo?._id !== chatId) void opening.initializeChat();
    },

    sendMessage: turn.sendMessage,
    // Only the reply is told how it was stopped. Pictures and songs go on, whereas abortStreams
    // ends the pictures too.
    stopStream(how) {
      turn.stop();
      reply.stop(how);
      narration.stop();
      visualNovel.stop();
    },

    updateMessage: messages.update,
    updateChoice: messages.updateChoice,
    deleteSelectedMessageChoice: actions.deleteSelectedMessageChoice,
    createBranch: actions.createBranch,

    togglePopover(event: GestureResponderEvent, message: Message, highlightKey = null) {
      // With the keyboard open, the first tap only hides it, and a second one is needed for the
      // menu.
      if (Keyboard.isVisible()) return Keyboard.dismiss();
      // A second tap on the same message closes its menu. With a highlight key the menu is opened
      // anew instead, at the place of the new tap.
      if (state.get().popover?.message._id === message._id && !highlightKey) return void closePopover();
      openedAt = Date.now();
      const { pageX: x, pageY: y } = event.nativeEvent;
      change({ popover: { x, y, message, highlightKey } });
    },
    closePopover: () => void closePopover(),
    handlePopoverAction: actions.handlePopoverAction,
    closeReport: () => change({ report: null }),
    narrationHeard: () => change({ narrationToHear: null }),
    mediaSeen: () => change({ mediaToSee: null }),

    runAdaptation: adaptations.runAdaptation,
    generateManga: pictures.generateManga,
    generateLightNovel: pictures.generateLightNovel,
    generateMusic: songs.generateMusic,
    playVisualNovel: visualNovel.playVisualNovel,
    replayVisualNovel: visualNovel.replayVisualNovel,
    closeVisualNovel: visualNovel.closeVisualNovel,

    setVisibility: visibility => hide({ visibility }),
    setTemporaryHide: temporaryHide => hide({ temporaryHide }),
    scrollToBottom: screen.scrollToEnd,
    stayAtEnd: screen.stayAtEnd,
    scrollBy: screen.scrollBy,
    loadOlderMessages: paging.loadOlderMessages,
    loadNewerMessages: paging.loadNewerMessages,
    jumpToMessage: paging.jumpToMessage,
    async jumpToNewestPage() {
      store.dispatch(setLoading(true));
      try {
        // Not loaded through reloadQuietly, so that a failure is logged and skips the scrolling.
        // The short delay gives the list time to show the new page before it scrolls to the end.
        await paging.loadNewestPage();
        setTimeout(screen.scrollToEnd, 100);
      } catch (error) {
        console.error('Failed to jump to latest:', error);
      } finally {
        store.dispatch(setLoading(false));
      }
    },
    openSettings(focus = null) {
      store.dispatch(setSettingsFocus(focus));
      // The focus is already in the store, so nothing more is needed if the screen docks the
      // settings itself. Otherwise a route is opened, and the focus also goes along as text
      // parameters.
      if (screen.dockSettings()) return;
      screen.push({
        pathname: '/chats/[_chatId]/settings',
        params: {
          _chatId: chatId,
          ...(focus?.tab && { tab: focus.tab }),
          ...(focus?.section === 'memory' && { expandSummarization: 'true' }),
        },
      });
    },
    showPrompt: prompt => change({ prompt }),
    dismissSummaryRecommendation() {
      change({ prompt: null });
      // The bare name means the imported function and not this method, so this is no recursion.
      void dismissSummaryRecommendation(chatId);
    },
    // Being async, these two give a promise even before entering, when the helper is still null
    // and the result is undefined.
    restoreArchivedChat: async () => archive?.restoreArchivedChat(),
    askUpdateToLatest: async () => update?.askUpdateToLatest(),
    handleBack,
  };
}

/** When the animation of a dice roll has ended, its result becomes visible in the reply. */
const clearPlayedRoll = () =>
  watchReduxStore(
    ({ chat }) => [chat.dmComplete, chat.pendingRollChoiceId],
    (isPlayed, choiceId) => isPlayed && choiceId && store.dispatch(setPendingRollChoiceId(null)),
  );

/** Reloads the messages when the chat gets a second persona, because they then show names. */
function followPersonas({ watch }: ChatSession, reload: () => void) {
  // Undefined until the first chat info arrives. A chat that has several personas from the start
  // therefore causes no reload; only a change from false to true does.
  let before: boolean | undefined;
  return watch(
    ({ chat }) => [chat.chatInfo?._id, Boolean(chat.chatInfo?.multiPersona)],
    (chatId, isMulti) => {
      // While the store has no chat info, as after a reset, the last known value is kept. Missing
      // info would otherwise count as a single persona and cause a needless reload.
      if (!chatId) return;
      if (isMulti && before === false) reload();
      before = isMulti;
    },
  );
}

const preloadSoundtrack = (chatId: string) =>
  watchReduxStore(
    ({ chat: { chatInfo, latestMessage } }) => [
      chatInfo?._id === chatId && !chatInfo.settings?.disableStoryMusic && !chatInfo.settings?.disableMediaPicker,
      chatInfo?.storylineSnapshot?._musicPlaylistIds?.[0],
      chatInfo?.players?.length,
      latestMessage?._id,
    ],
    (isWanted, playlistId, players, _messageId) => {
      const { chatInfo, latestMessage } = store.getState().chat;
      // Clears the preload only if this chat is shown and its settings turn the music off. If
      // another chat is shown, the preload may be that chat's.
      if (!isWanted && chatInfo?._id === chatId) clearStoryMusicPreload();
      // Info and latest message are set by separate actions, so the message can still be from
      // another chat. The preload waits until both belong to this one.
      if (!isWanted || !playlistId || !players || String(latestMessage?._chatId) !== chatId) return;
      // A playlist id can come only from a storyline snapshot, so both values exist at this point.
      const { title, _defaultMusicId } = chatInfo!.storylineSnapshot!;
      const snapshot = selectedChoice(latestMessage)?.musicSnapshot ?? null;
      void preloadStorylineSoundtrack(chatId, playlistId, title ?? null, snapshot, _defaultMusicId ?? null);
    },
  );
