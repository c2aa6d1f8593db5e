/*
 * Holds the persona form of one chat, keeps a copy of it in storage and turns it into a character
 * that starts the story. Changes go to an observable form and from there to a throttled write;
 * restore fills a form that is still empty, and a successful begin deletes the stored copy. The id
 * of a created character is stored with the form, so a retry can skip the creation even after a
 * reload. Drafts that have been entered share a module-wide set, which keepAll flushes.
 */
import { i18n } from '@/config/i18n';
import { unsavedTextStore } from '@/helpers/device/unsavedTextStore';
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { createObservable } from '@/helpers/flow/observable';
import { createThrottle } from '@/helpers/flow/throttle';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { UserFacingError } from '@/helpers/net/errorText';
import { isStoryAlreadyStarted } from '@/services/storyline/startStory';
import type { ChatInfo } from '@/types/chat';
import {
  EMPTY_PERSONA,
  isPersonaFormEmpty,
  type PersonaForm,
  parseStoredPersona,
  personaFormToCharacter,
} from './personaForm';

const PREFIX = 'persona-draft:';
const KEEP_MS = 400;

interface Options {
  chatId: string;
  api: Pick<ApiClient, 'get' | 'post'>;
}

interface World {
  languageCode: string;
  hasSheets: boolean;
}

/** The character that an earlier attempt to start the story has created, and the form's values at that time. */
interface Made {
  _id: string;
  /**
   * JSON of the character as it was sent, compared with the current one to decide whether it can
   * be reused.
   */
  from: string;
}

export type PersonaDraft = ReturnType<typeof createPersonaDraft>;

const open = new Set<PersonaDraft>();
let isWatching = false;
const keepAll = () => {
  for (const persona of open) persona.keep();
};

/** Each window has its own draft; a new window starts with the latest one. */
export function createPersonaDraft({ chatId, api }: Options) {
  const key = PREFIX + chatId;
  const form = createObservable(EMPTY_PERSONA);
  let made: Made | null = null;
  let isOver = false;

  // made is read when the write runs, so changes typed after a failed start still store the
  // character's id with the form.
  const keeping = createThrottle((now: PersonaForm) => {
    const text = isPersonaFormEmpty(now) ? '' : JSON.stringify({ ...now, made, at: Date.now() });
    if (text) {
      windowStorage.set(key, text);
      unsavedTextStore.set(key, text).catch(() => {});
    } else forget();
  }, KEEP_MS);

  function forget() {
    // A write still pending would put the text back after its removal.
    keeping.cancel();
    windowStorage.remove(key);
    unsavedTextStore.remove(key).catch(() => {});
  }

  async function hasStartedWith(characterId: string) {
    const chat = await api.get<ChatInfo>(`chats/${chatId}`).catch(() => null);
    // If the chat can't be loaded, the start counts as this character's own.
    return !chat || Boolean(chat.data.players?.some(({ character }) => character?._id === characterId));
  }

  const persona = {
    get: form.get,
    subscribe: form.subscribe,

    change(changes: Partial<PersonaForm>) {
      form.set({ ...form.get(), ...changes });
      if (!isOver) keeping.push(form.get());
    },

    async restore() {
      const kept = (await windowStorage.get(key)) ?? JSON.stringify(await unsavedTextStore.get(key));
      const before = parseStoredPersona(kept);
      // The form is checked only now, after the reads, so text typed in the meantime wins over the
      // stored copy.
      if (!before || isPersonaFormEmpty(before) || !isPersonaFormEmpty(form.get())) return false;
      made = (JSON.parse(kept!) as { made?: Made | null }).made ?? null;
      form.set({ ...before, sheets: before.sheets ?? form.get().sheets });
      return true;
    },

    /**
     * Resolves to false if the story was already started with another persona. Retries don't create a second character.
     */
    async begin({ languageCode, hasSheets }: World) {
      const now = form.get();
      const character = personaFormToCharacter(now, { languageCode, hasSheets });
      const from = JSON.stringify(character);
      // An edit to the scenario alone keeps the character, because it isn't part of the JSON; a
      // changed name creates another.
      if (made?.from !== from) {
        const { data } = await api.post('characters', character);
        if (!data?._id) throw new UserFacingError(i18n.t('customPersona.saveFailed'));
        made = { _id: data._id, from };
        keeping.push(now);
        // The id is handed to storage before the start request, so that a failure there doesn't
        // lose it.
        keeping.flush();
      }
      const firstMessage = now.scenario.trim();
      const start = { _characterId: made._id, personaName: character.name, ...(firstMessage && { firstMessage }) };
      const isTheirs = await api.post(`chats/${chatId}/start`, start).then(
        () => true,
        error => {
          if (!isStoryAlreadyStarted(error)) throw error;
          return hasStartedWith(start._characterId);
        },
      );
      // Later changes still update the form but are no longer stored, so they can't bring the
      // draft back.
      isOver = true;
      forget();
      return isTheirs;
    },

    keep: keeping.flush,
    enter() {
      // keepAll goes through the whole set, so one registration serves all drafts.
      if (!isWatching) onLeaveApplication(keepAll);
      isWatching = true;
      open.add(persona);
    },
    leave() {
      keeping.flush();
      open.delete(persona);
    },
  };
  return persona;
}
