import { i18n } from '@/config/i18n';
import {
  setLightNovelWarningAccepted,
  setMangaWarningAccepted,
  setMusicWarningAccepted,
  setSpeechPriceAccepted,
  setTtsWarningAccepted,
  setVisualNovelWarningAccepted,
} from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { askConfirmation } from '@/services/ask';
import { isGuest } from '@/services/refusals';
import type { Message } from '@/types/message';
import type { AdaptationKind, AdaptationOptions } from '../chat';
import type { ChatDesk } from '../desk';
import type { createNarration } from './narration';
import type { createPictures } from './pictures';
import { createQuotes } from './quotes';
import type { createSongs } from './songs';
import type { createVisualNovel } from './visualNovel';

interface Runs {
  narration: ReturnType<typeof createNarration>;
  pictures: ReturnType<typeof createPictures>;
  songs: ReturnType<typeof createSongs>;
  visualNovel: ReturnType<typeof createVisualNovel>;
}

/** Answers nothing when it could not begin. */
type Run = (message: Message, options: AdaptationOptions) => unknown;

/** A run whose price the player has to know of once. */
interface Adaptation {
  run: Run;
  isAccepted: () => boolean | undefined;
  accept: () => unknown;
  question: string;
  confirm: string;
  /** A further line of the question. */
  price?: (options: AdaptationOptions) => Promise<string | null>;
}

/** Turns replies into other media at the player's wish, and warns of the cost the first time. */
export function createAdaptations(desk: ChatDesk, { narration, pictures, songs, visualNovel }: Runs) {
  const accepted = () => store.getState().setting.chat;
  const accept = (action: Parameters<typeof store.dispatch>[0]) => () => store.dispatch(action);
  const quotes = createQuotes(desk);

  const adaptations: Record<Exclude<AdaptationKind, 'videoScene'>, Adaptation> = {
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
      price: quotes.picture,
    },
    manga: {
      run: pictures.generateManga,
      isAccepted: () => accepted().mangaWarningAccepted,
      accept: accept(setMangaWarningAccepted(true)),
      question: 'chatSettings.playMode.mangaConfirmMessage',
      confirm: 'chatSettings.playMode.mangaConfirmButton',
      price: quotes.manga,
    },
    visualNovel: {
      run: visualNovel.playVisualNovel,
      isAccepted: () => accepted().visualNovelWarningAccepted,
      accept: accept(setVisualNovelWarningAccepted(true)),
      question: 'chatPopover.visualNovelConfirmMessage',
      confirm: 'chatPopover.visualNovelConfirmButton',
    },
    music: {
      run: (message, { instruction, onOver }) =>
        songs.generateMusic(message, instruction ? { instruction } : undefined, onOver),
      isAccepted: () => accepted().musicWarningAccepted,
      accept: accept(setMusicWarningAccepted(true)),
      question: 'chatPopover.musicConfirmMessage',
      confirm: 'chatPopover.musicConfirmButton',
      price: quotes.song,
    },
  };

  /**
   * What was read in this way before is heard again for nothing, unless it is wanted otherwise. The models and modes
   * differ twentyfold in price: whoever has agreed to one is asked again before it is more.
   */
  async function narrate(message: Message, options: AdaptationOptions) {
    const { instruction, ttsMode, onOver } = options;
    const offer = await quotes.speech(ttsMode);
    if (!instruction && narration.hearAgain(message, { ttsMode, model: offer?.model })) return onOver?.(true);
    const { ttsWarningAccepted, speechPriceAccepted = 0 } = accepted();
    await runOnceWarned(
      {
        ...adaptations.tts,
        isAccepted: () => ttsWarningAccepted && offer !== null && offer.cost <= speechPriceAccepted,
        accept() {
          adaptations.tts.accept();
          if (offer) store.dispatch(setSpeechPriceAccepted(Math.max(offer.cost, speechPriceAccepted)));
        },
        price: async () => offer?.line ?? null,
      },
      message,
      options,
    );
  }

  async function runOnceWarned(
    { run, isAccepted, ...warning }: Adaptation,
    message: Message,
    options: AdaptationOptions,
  ) {
    if (!isAccepted()) {
      const lines = [i18n.t(warning.question), await warning.price?.(options)].filter(Boolean);
      const confirmText = i18n.t(warning.confirm);
      if (!(await askConfirmation({ message: lines.join('\n\n'), confirmText }))) return options.onOver?.(false);
      warning.accept();
    }
    if (!run(message, options)) options.onOver?.(false);
  }

  async function confirmVideoScene(message: Message, options: AdaptationOptions) {
    const isWanted = await askConfirmation({
      message: i18n.t('videoGeneration.confirm.alpha'),
      confirmText: i18n.t('videoGeneration.confirm.cta'),
    });
    if (isWanted) await pictures.generateVideoScene(message, options);
    else options.onOver?.(false);
  }

  return {
    /** The newest reply unless another is given; false when a guest was asked to sign up instead. */
    runAdaptation(kind: AdaptationKind, wish: AdaptationOptions = {}, wanted?: Message): boolean {
      const { instruction, ttsMode, onOver } = wish;
      if (isGuest()) {
        desk.change({ prompt: 'link-account' });
        onOver?.(false);
        return false;
      }
      const message = wanted ?? desk.messages.get().find(({ role, choices }) => role === 'assistant' && choices.length);
      if (!message) {
        onOver?.(false);
        return true;
      }
      const options = { instruction: instruction?.trim() || null, ttsMode: ttsMode ?? null, onOver };
      if (kind === 'videoScene') void confirmVideoScene(message, options);
      else if (kind === 'tts') void narrate(message, options);
      else void runOnceWarned(adaptations[kind], message, options);
      return true;
    },

    /** What the chat makes of every reply: one kind of picture at most, and a visual novel only by itself. */
    adaptReply(message: Message) {
      const modes = store.getState().chat.chatInfo?.settings?.autoGenModes ?? [];
      if (modes.includes('visual-novel')) return visualNovel.playVisualNovel(message);
      if (modes.includes('narration')) narration.generateNarration(message);
      if (modes.includes('music')) songs.generateMusic(message);
      const commissioned = queuedIllustration(message);
      if (modes.includes('manga')) pictures.generateManga(message);
      else if (modes.includes('lightnovel')) pictures.generateLightNovel(message);
      else if (modes.includes('video')) void pictures.generateVideoScene(message);
      else if (commissioned) pictures.generateLightNovel(message, { toolCallId: commissioned });
    },
  };
}

/** The illustration that the storyteller has asked for while it wrote. */
function queuedIllustration({ choices, choiceIndex = 0 }: Message): string | undefined {
  const isQueued = (result: string) => {
    try {
      return (JSON.parse(result) as { status?: string } | null)?.status === 'queued';
    } catch {
      return false;
    }
  };
  return choices[choiceIndex]?.toolCalls?.find(
    ({ id, name, status, result }) =>
      id && name === 'illustrate_scene' && status !== 'calling' && result && isQueued(result),
  )?.id;
}
