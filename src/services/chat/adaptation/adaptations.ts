/*
 * Starts the adaptations of a reply, either because the player asked for one or because the chat
 * creates them automatically. A request by the player passes a chain of checks: guest, existing
 * result, narrator, consent to the price, and only then the generator that was handed in.
 * Automatic media skip this consent, except for illustrations that the storyteller requested.
 * Consent is kept in the settings of the store, while the result to show is set on the session. If
 * a request ends before a generator has taken it over, `onOver` is called with false here, so that
 * the caller isn't left waiting.
 */
import { i18n } from '@/config/i18n';
import { setSplitDisplayMode, setViewedMessageId } from '@/redux/chatSlice';
import {
  needsIllustrationPriceConsent,
  setIllustrationsRefused,
  setLightNovelWarningAccepted,
  setMangaWarningAccepted,
  setMusicWarningAccepted,
  setTtsWarningAccepted,
  setVisualNovelWarningAccepted,
} from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { isGuest } from '@/services/requestErrors';
import type { Message, MessageChoice } from '@/types/message';
import type { AdaptationKind, AdaptationOptions } from '../chat';
import type { ChatSession } from '../chatSession';
import { createAdaptationPrices, type PricedAdaptationKind } from './adaptationPrices';
import { findMediaTargetReplyIds } from './mediaRun';
import type { createNarrationController } from './narration';
import type { createReplyPictureGenerator } from './replyPictures';
import type { createReplySongGenerator } from './replySongs';
import type { createReplyVisualNovelGenerator } from './visualNovel';

interface Runs {
  narration: ReturnType<typeof createNarrationController>;
  pictures: ReturnType<typeof createReplyPictureGenerator>;
  songs: ReturnType<typeof createReplySongGenerator>;
  visualNovel: ReturnType<typeof createReplyVisualNovelGenerator>;
}

/**
 * The result is used as a flag: a falsy value means that nothing was started, and `runOnceAgreed`
 * then reports the failure itself.
 */
type StartAdaptation = (message: Message, options: AdaptationOptions) => unknown;

/** An adaptation turns replies into another medium, such as a comic. */
interface Adaptation {
  run: StartAdaptation;
  isAccepted: () => boolean | undefined;
  accept: () => unknown;
  question: string;
  confirm: string;
}

export function createAdaptationControllers(session: ChatSession, { narration, pictures, songs, visualNovel }: Runs) {
  // Read from the store at each call, because an acceptance may have been saved since the
  // controllers were created.
  const accepted = () => store.getState().setting.chat;
  const accept = (action: Parameters<typeof store.dispatch>[0]) => () => store.dispatch(action);
  const quotes = createAdaptationPrices(session);

  const adaptations: Record<PricedAdaptationKind, Adaptation> = {
    tts: {
      run: narration.generateNarration,
      isAccepted: () => accepted().ttsWarningAccepted,
      accept: accept(setTtsWarningAccepted(true)),
      question: 'chatPopover.ttsConfirmMessage',
      confirm: 'chatPopover.ttsConfirmButton',
    },
    lightNovel: {
      run: pictures.generateLightNovel,
      isAccepted: () => accepted().lightNovelWarningAccepted,
      accept: accept(setLightNovelWarningAccepted(true)),
      question: 'chatPopover.lightNovelConfirmMessage',
      confirm: 'chatPopover.lightNovelConfirmButton',
    },
    manga: {
      run: pictures.generateManga,
      isAccepted: () => accepted().mangaWarningAccepted,
      accept: accept(setMangaWarningAccepted(true)),
      question: 'chatSettings.playMode.mangaConfirmMessage',
      confirm: 'chatSettings.playMode.mangaConfirmButton',
    },
    visualNovel: {
      run: visualNovel.playVisualNovel,
      isAccepted: () => accepted().visualNovelWarningAccepted,
      accept: accept(setVisualNovelWarningAccepted(true)),
      question: 'chatPopover.visualNovelConfirmMessage',
      confirm: 'chatPopover.visualNovelConfirmButton',
    },
    music: {
      // Songs take their arguments in another form. Without an instruction, undefined is passed
      // instead of an object with an empty field.
      run: (message, { instruction, onOver }) =>
        songs.generateMusic(message, instruction ? { instruction } : undefined, onOver),
      isAccepted: () => accepted().musicWarningAccepted,
      accept: accept(setMusicWarningAccepted(true)),
      question: 'chatPopover.musicConfirmMessage',
      confirm: 'chatPopover.musicConfirmButton',
    },
  };

  /** Asks once per device for each kind of media, and always if the reply already has a result. */
  async function askToAcceptPrice(kind: PricedAdaptationKind, options: AdaptationOptions = {}, isThere = false) {
    const { isAccepted, accept, question, confirm } = adaptations[kind];
    // An existing result skips the saved acceptance, because generating again would cost the
    // player a second time.
    if (!isThere && isAccepted()) return true;
    const price = await quotes[kind](options);
    // Parts that don't apply are false, null or undefined and drop out. A manga that exists but
    // has no known price gives two paragraphs: the note that it was made already, and the
    // question.
    const message = [isThere && i18n.t('chat.madeAlready'), i18n.t(question), price?.line].filter(Boolean).join('\n\n');
    if (!(await askConfirmation({ message, confirmText: i18n.t(confirm) }))) return false;
    // Saved only after a yes. A refusal leaves no trace here, so the same question comes again
    // next time.
    accept();
    return true;
  }

  function showExistingResult(kind: PricedAdaptationKind, message: Message) {
    // Looks the reply up in the session again, because the message that was passed in may be older
    // than the media that have been added to it.
    const target = findMediaTargetReplyIds(session, message);
    if (!target || !hasResultOfKind(kind, target.choice)) return false;
    const { messageId, choiceId } = target;
    session.change({ mediaToSee: { choiceId, kind } });
    // In wide windows, comics and light novels are shown beside the chat.
    if (kind === 'manga' || kind === 'lightNovel') {
      store.dispatch(setSplitDisplayMode({ messageId, mode: kind === 'manga' ? 'manga' : 'lightnovel' }));
      store.dispatch(setViewedMessageId(messageId));
    }
    return true;
  }

  async function runOnceAgreed(kind: PricedAdaptationKind, message: Message, options: AdaptationOptions) {
    const { instruction, ttsMode, onOver } = options;
    // An existing narration is played again for free, unless the player has given new instructions.
    if (kind === 'tts' && !instruction) {
      // The name of the model is needed to find a narration that fits the current choice. It is
      // undefined if the prices didn't arrive in time, and the search then goes on without it.
      const model = (await quotes.tts(options))?.model;
      if (narration.hearAgain(message, { ttsMode, model })) return onOver?.(true);
    }
    // Don't ask the player to accept a price if no narrator is available.
    if (kind === 'tts' && !narration.hasNarrator()) return onOver?.(false);
    // The existing result is shown first, because the player may only want to see it again.
    const isThere = !instruction && showExistingResult(kind, message);
    // `onOver` is called here only if the player declined or the generator didn't start. Once it
    // has started, it received `onOver` with the options and has to call it itself, so calling it
    // here too would report the end twice.
    if (!(await askToAcceptPrice(kind, options, isThere)) || !adaptations[kind].run(message, options)) onOver?.(false);
  }

  async function drawRequestedIllustration(message: Message, toolCallId: string) {
    // Stops without a question. A refusal below makes this true for the following replies, so the
    // storyteller's requests don't open the same dialog again and again.
    if (needsIllustrationPriceConsent(store.getState())) return;
    // Shares its acceptance with light novels: a player who has agreed to those gets the
    // illustration at once. The id of the tool call goes along, so that the picture belongs to
    // that request.
    if (await askToAcceptPrice('lightNovel')) pictures.generateLightNovel(message, { toolCallId });
    else store.dispatch(setIllustrationsRefused(true));
  }

  async function confirmVideoScene(message: Message, options: AdaptationOptions) {
    // Asks every time, since no acceptance is saved for single video scenes.
    const isWanted = await askConfirmation({
      message: i18n.t('videoGeneration.confirm.alpha'),
      confirmText: i18n.t('videoGeneration.confirm.cta'),
    });
    if (isWanted) await pictures.generateVideoScene(message, options);
    else options.onOver?.(false);
  }

  return {
    /** Uses the newest reply by default. Returns false when a guest was asked to sign up instead. */
    runAdaptation(kind: AdaptationKind, wish: AdaptationOptions = {}, wanted?: Message): boolean {
      const { instruction, ttsMode, onOver } = wish;
      if (isGuest()) {
        session.change({ prompt: 'link-account' });
        onOver?.(false);
        return false;
      }
      // The list starts with the newest message, so the first match is the latest reply. Replies
      // without any choices are passed over, as they have nothing to adapt.
      const message =
        wanted ?? session.messages.get().find(({ role, choices }) => role === 'assistant' && choices.length);
      if (!message) {
        onOver?.(false);
        return true;
      }
      // An instruction of spaces only becomes null and so counts as none. Otherwise it would
      // prevent an existing result from being shown or played again.
      const options = { instruction: instruction?.trim() || null, ttsMode: ttsMode ?? null, onOver };
      // Not awaited: the return value only tells whether the request was taken on, and the outcome
      // arrives through `onOver`.
      if (kind === 'videoScene') void confirmVideoScene(message, options);
      else void runOnceAgreed(kind, message, options);
      return true;
    },

    /**
     * Creates the media that are enabled for every reply: at most one kind of picture, and no other media together with
     * a visual novel.
     */
    adaptReply(message: Message) {
      const modes = store.getState().chat.chatInfo?.settings?.autoGenModes ?? [];
      // Leaves early, so that narration, music and pictures are not created beside the visual
      // novel.
      if (modes.includes('visual-novel')) return visualNovel.playVisualNovel(message);
      if (modes.includes('narration')) narration.generateNarration(message);
      if (modes.includes('music')) songs.generateMusic(message);
      const commissioned = findRequestedIllustration(message);
      // The order decides which picture is made. With 'manga' and 'video' both enabled only the
      // manga is drawn, and a requested illustration has its turn only if no picture mode is on.
      if (modes.includes('manga')) pictures.generateManga(message);
      else if (modes.includes('lightnovel')) pictures.generateLightNovel(message);
      else if (modes.includes('video')) void pictures.generateVideoScene(message);
      else if (commissioned) void drawRequestedIllustration(message, commissioned);
    },
  };
}

/** Narrations always count as new, because each voice has its own recording. */
function hasResultOfKind(
  kind: PricedAdaptationKind,
  { mangaScenes, mediaSnapshots, musicScenes, visualNovels }: MessageChoice,
): boolean {
  // What counts differs by kind: a manga needs at least one page with a picture, while a song
  // counts as soon as it hasn't failed, even if it is still being made.
  const made: Record<PricedAdaptationKind, boolean | undefined> = {
    tts: false,
    manga: mangaScenes?.some(({ pages }) => pages?.some(({ mediaSnapshot }) => mediaSnapshot?.url)),
    lightNovel: mediaSnapshots?.some(({ mediaType, url }) => mediaType === 'light-novel' && url),
    music: musicScenes?.some(({ status }) => status !== 'failed'),
    visualNovel: visualNovels && visualNovels.length > 0,
  };
  // Replies without the field give undefined, which becomes false here.
  return made[kind] === true;
}

function findRequestedIllustration({ choices, choiceIndex = 0 }: Message): string | undefined {
  // The result of a tool call is text that need not be JSON. Unreadable text counts as not queued,
  // and so does "null", thanks to the optional access.
  const isQueued = (result: string) => {
    try {
      return (JSON.parse(result) as { status?: string } | null)?.status === 'queued';
    } catch {
      return false;
    }
  };
  // Looks only at the choice that is selected, or the first one if no index is set. A call that is
  // still running is skipped even if it already has a result.
  return choices[choiceIndex]?.toolCalls?.find(
    ({ id, name, status, result }) =>
      id && name === 'illustrate_scene' && status !== 'calling' && result && isQueued(result),
  )?.id;
}
