/*
 * Supplies one character of a chat and the state for editing it. The first hook loads the
 * character from the server, merges in changes from the chat in the Redux store and picks out its
 * stat sheet. The second builds on that result and holds one edit at a time, which it adapts when
 * the sheet changes underneath. Saved texts return to the first hook's record through take().
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { sheetsByCharacter } from '@/components/chatSettings/sheets/characterSheetSummary';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { i18n } from '@/config/i18n';
import {
  type CharacterEditInProgress,
  characterSheetToSend,
  characterTextsToSend,
  type EditableCharacterPart,
  followed,
  hasUnsavedCharacterEdit,
  isCharacterSheetPart,
  startEdit,
} from '@/helpers/story/characterEdit';
import { findChatCharacter, mergeChatCharacter } from '@/helpers/story/chatCharacter';
import { useAppSelector } from '@/redux/store';
import {
  type ChatCharacterChange,
  loadCharacterSheets,
  loadChatCharacter,
  loadChatIntoStore,
  saveChatCharacterSheet,
  updateChatCharacter,
} from '@/services/chat/people/chatCharacters';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { ChatCharacter } from '@/types/chat';
import type { LiveSheet } from '@/types/snapshots';

/**
 * One shared object, because useCharacterDrafts compares sheets by identity while rendering. A new
 * {} on each render would look like a changed sheet every time and could re-render without end.
 */
const NOTHING: LiveSheet = {};

export function useChatCharacter(chatId: string, id: string, kind: string) {
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Null while the store holds another chat, so that chat's data isn't used for this character.
  const chat = useAppSelector(state => (state.chat.chatInfo?._id === chatId ? state.chat.chatInfo : null));
  const states = useAppSelector(state => state.chat.characterState);
  const hasSheets = useAppSelector(state => state.chat.characterStateChoiceId !== null);
  const copy = findChatCharacter(chat, kind, id);

  const record = useServerRecord<ChatCharacter>({
    key: `${chatId} ${id} ${userId}`,
    enabled: userId !== undefined,
    async load(signal) {
      if (!id) throw { status: 404, message: i18n.t('characters.characterNotFound') };
      // The sheets are also loaded when the chat itself had to be, since hasSheets may then still
      // refer to another chat.
      if (!chat) await loadChatIntoStore(chatId, signal);
      if (!chat || !hasSheets) await loadCharacterSheets(chatId, signal);
      return loadChatCharacter(chatId, id, signal);
    },
  });
  const { value, setValue } = record;
  // An effect event sees the latest value without being a dependency. If the effect depended on
  // value, its own setValue could start it again. Nothing is merged until the record has a value;
  // until then `character` falls back on the store's copy.
  const follow = useEffectEvent((now: ChatCharacter) => value && setValue(mergeChatCharacter(value, now)));
  useEffect(() => {
    if (copy) follow(copy);
  }, [copy]);

  const sheet = (chat && sheetsByCharacter(chat, states)[copy?._id ?? id]) || NOTHING;
  return {
    ...record,
    isSignedOut: isSettled && userId === undefined,
    chat,
    character: value ?? copy,
    sheet,
    schema: chat?.storylineSnapshot?.statSchema ?? [],
    /** A load that is still running is ignored, because its result would be older. */
    take: (character: ChatCharacter | undefined) => character && setValue(character),
    async change(change: ChatCharacterChange) {
      return runWithLoadingLayer(async () => {
        const character = await updateChatCharacter(chatId, id, change);
        if (character) setValue(character);
      });
    },
  };
}

export type ChatCharacterState = ReturnType<typeof useChatCharacter>;

export function useCharacterDrafts(chatId: string, id: string, { character, sheet, schema, take }: ChatCharacterState) {
  const [edit, setEdit] = useState<CharacterEditInProgress | null>(null);
  const [known, setKnown] = useState(sheet);
  // Adjusts the state during render, so an edit based on the old sheet isn't shown first. `known`
  // must be updated too, or the comparison would stay true on each new pass.
  if (sheet !== known) {
    setKnown(sheet);
    if (edit) setEdit(followed(edit, sheet, schema));
  }
  return {
    edit,
    isTouched: edit !== null && hasUnsavedCharacterEdit(edit),
    start: (part: EditableCharacterPart) => character && setEdit(startEdit(part, character, sheet, schema)),
    // Builds on the held edit, so quick changes in a row add up, and a change that arrives after
    // stop() does nothing.
    change: (now: Partial<CharacterEditInProgress['now']>) =>
      setEdit(held => held && { ...held, now: { ...held.now, ...now } }),
    stop: () => setEdit(null),
    async save() {
      if (!edit || !character) return;
      if (isCharacterSheetPart(edit.part))
        await saveChatCharacterSheet(chatId, id, { before: sheet, now: characterSheetToSend(edit, sheet) });
      else {
        // The texts are prepared against a freshly loaded character; if that load fails, the one
        // already held is used.
        const newest = await loadChatCharacter(chatId, id).catch(() => character);
        take(await updateChatCharacter(chatId, id, characterTextsToSend(edit, newest)));
      }
      // Reached only when the request went through. A rejected save leaves the edit in place and
      // passes the error to the caller.
      setEdit(null);
    },
  };
}

export type CharacterDrafts = ReturnType<typeof useCharacterDrafts>;
