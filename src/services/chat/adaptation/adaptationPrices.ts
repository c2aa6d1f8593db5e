/*
 * Works out the price line that is shown before the player agrees to an adaptation of a reply.
 * Each kind of adaptation gets a function that fetches the model lists it needs, picks models by
 * the settings of the open chat and puts the cost into a translated sentence. Fetched lists are
 * kept as long as the returned object lives, so later questions need no request. A slow or failed
 * fetch gives null, so callers must be able to ask their question without a price.
 */
import { i18n } from '@/config/i18n';
import { dataOfResponse } from '@/helpers/net/apiTypes';
import { findChosenAdaptationModel, findMultiVoiceModel } from '@/helpers/story/adaptationModels';
import {
  getMangaPrice,
  getNarrationPrice,
  getReplySongPrice,
  getScenePicturePrice,
  getVisualNovelPrice,
  type PriceRange,
} from '@/helpers/story/adaptationPrices';
import { store } from '@/redux/store';
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';
import type { AdaptationKind, AdaptationOptions } from '../chat';
import type { ChatSession } from '../chatSession';

const MAX_PRICE_WAIT_MS = 1500;

const PICTURES = '/image-generation/models';
const SPEECH = '/tts/models';

interface Offer {
  line: string | null;
  model?: string;
}

export type PricedAdaptationKind = Exclude<AdaptationKind, 'videoScene'>;
type Price = (options?: Pick<AdaptationOptions, 'ttsMode'>) => Promise<Offer | null>;
type Quote = (settings: ChatSettings, ...lists: (readonly GenerationModel[])[]) => Offer;

export function createAdaptationPrices({ api }: Pick<ChatSession, 'api'>): Record<PricedAdaptationKind, Price> {
  const lists = new Map<string, readonly GenerationModel[]>();

  async function read(path: string) {
    const list = dataOfResponse(await api.get<GenerationModel[]>(path));
    const models = Array.isArray(list) ? list : [];
    // Reached only if nothing above has thrown, so a failed list is requested again next time. An
    // empty list is kept like any other.
    lists.set(path, models);
    return models;
  }
  async function ask(paths: string[], quote: Quote) {
    // Resolves to null instead of rejecting, so a slow server delays the question by 1.5 seconds
    // at most. The request goes on, and its list is ready for the next question.
    const none = new Promise<null>(resolve => setTimeout(resolve, MAX_PRICE_WAIT_MS, null));
    // One failed list makes the whole result null, even if the other one has arrived.
    const all = Promise.all(paths.map(path => lists.get(path) ?? read(path))).catch(() => null);
    const models = await Promise.race([all, none]);
    // The settings are read after the wait, so that the price fits what is set at that moment.
    return models && quote(store.getState().chat.chatInfo?.settings ?? {}, ...models);
  }
  return {
    tts: ({ ttsMode: wanted } = {}) =>
      ask([SPEECH], (settings, models = []) => {
        // Both null and undefined fall back to the mode of the chat. With 'audiobook' a
        // multi-voice model is priced, with 'narration' or no mode the chosen speech model.
        const mode = wanted ?? settings.ttsMode;
        const isStaged = mode && mode !== 'narration';
        const model = isStaged
          ? findMultiVoiceModel(models, settings)
          : findChosenAdaptationModel(models, 'speech', settings);
        const cost = getNarrationPrice(model, mode);
        return { model: model?.name, line: line(model, cost) };
      }),
    lightNovel: () =>
      ask([PICTURES], (settings, models = []) => {
        const model = findChosenAdaptationModel(models, 'picture', settings);
        return { line: line(model, getScenePicturePrice(model)) };
      }),
    manga: () =>
      ask([PICTURES], (settings, models = []) => {
        const model = findChosenAdaptationModel(models, 'manga', settings);
        return { line: line(model, between(getMangaPrice(model, settings))) };
      }),
    visualNovel: () =>
      ask([PICTURES, SPEECH], (settings, models = [], speakers = []) => {
        const narration = getNarrationPrice(findChosenAdaptationModel(speakers, 'speech', settings), settings.ttsMode);
        const price = getVisualNovelPrice(models, settings, narration);
        // Doesn't go through `line`, so a sentence is shown even if no speech model was found.
        return { line: i18n.t('chatPopover.confirmCost', { cost: between(price) }) };
      }),
    music: () =>
      ask(['/music/models'], (settings, models = []) => {
        const model = findChosenAdaptationModel(models, 'song', settings);
        return { line: model ? i18n.t('chatPopover.musicConfirmCost', { cost: getReplySongPrice(model) }) : null };
      }),
  };
}

/**
 * { low: 1, high: 3 } becomes "1 - 3", while equal bounds give the plain number.
 */
const between = ({ low, high }: PriceRange) => (low < high ? `${low} - ${high}` : low);

function line(model: GenerationModel | undefined, cost: number | string) {
  // A cost of 0 gives no line, just like a missing model.
  if (!model || !cost) return null;
  return i18n.t(model.premium ? 'chatPopover.confirmPaidCost' : 'chatPopover.confirmCost', { cost });
}
