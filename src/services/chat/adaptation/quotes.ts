/*
 * Works out the price line for the question asked before a reply is turned into speech, a picture,
 * manga or a song. Each quote passes its model list path and a pricing function to `ask`, which
 * takes the list from the cache or the server and applies the chat's current settings. The result
 * is null when no price can be given in time, so callers must be able to ask without one.
 */
import { i18n } from '@/config/i18n';
import { mangaPrice, narrationPrice, scenePicturePrice, songPrice } from '@/helpers/story/adaptationPrices';
import { chosenAdapter, stagingAdapter } from '@/helpers/story/adapters';
import { store } from '@/redux/store';
import type { ChatSettings } from '@/types/chat';
import type { GenerationModel } from '@/types/media';
import type { ChatDesk } from '../desk';

/** Nobody waits longer for a question because its price is on the way. */
const PATIENCE_MS = 1500;

type Quote<T> = (models: readonly GenerationModel[], settings: ChatSettings) => T;

/** What it costs to turn a reply into something with this chat's models, as a line for the question that is asked before. */
export function createQuotes({ api }: ChatDesk) {
  // Model lists by path, kept as long as this object. Pictures and manga share one path and
  // therefore one list.
  const lists = new Map<string, readonly GenerationModel[]>();

  async function read(path: string) {
    const answer = await api.get<GenerationModel[]>(path);
    // Accepts both a wrapped answer and a bare list. Anything that isn't an array counts as an
    // empty list.
    const list: unknown = answer.data ?? answer;
    const models = Array.isArray(list) ? (list as GenerationModel[]) : [];
    lists.set(path, models);
    return models;
  }
  async function ask<T>(path: string, quote: Quote<T>) {
    const none = new Promise<null>(resolve => setTimeout(resolve, PATIENCE_MS, null));
    // The first to settle wins. A request that loses to the timer still fills `lists`, so the next
    // question has its price at once. A failed one gives null and stores nothing, so it is tried
    // again.
    const models = await Promise.race([lists.get(path) ?? read(path).catch(() => null), none]);
    return models && quote(models, store.getState().chat.chatInfo?.settings ?? {});
  }
  return {
    /** Who would read it, too. */
    speech: (wanted?: ChatSettings['ttsMode'] | null) =>
      ask('/tts/models', (models, settings) => {
        // The mode asked for goes before the chat's own.
        const mode = wanted ?? settings.ttsMode;
        const isStaged = mode && mode !== 'narration';
        const model = isStaged ? stagingAdapter(models, settings) : chosenAdapter(models, 'speech', settings);
        const cost = narrationPrice(model, mode);
        return { model: model?.name, cost, line: line(model, cost) };
      }),
    picture: () =>
      ask('/image-generation/models', (models, settings) => {
        const model = chosenAdapter(models, 'picture', settings);
        return line(model, scenePicturePrice(model));
      }),
    manga: () =>
      ask('/image-generation/models', (models, settings) => {
        const model = chosenAdapter(models, 'manga', settings);
        const { low, high } = mangaPrice(model, settings);
        // Prices 4 and 10 give "4 - 10"; equal prices give the single number.
        return line(model, low < high ? `${low} - ${high}` : low);
      }),
    song: () =>
      ask('/music/models', (models, settings) => {
        const model = chosenAdapter(models, 'song', settings);
        return model ? i18n.t('chatPopover.musicConfirmCost', { cost: songPrice(model) }) : null;
      }),
  };
}

function line(model: GenerationModel | undefined, cost: number | string) {
  // A cost of 0 also gives no line.
  if (!model || !cost) return null;
  return i18n.t(model.premium ? 'chatPopover.confirmPaidCost' : 'chatPopover.confirmCost', { cost });
}
