/*
 * Gives components a fixed selection of the current chat's fields, so that changes to its other
 * fields don't render them again.
 */
import { shallowEqual } from 'react-redux';
import { type RootState, useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';

const KEYS = [
  '_id',
  'storylineSnapshot',
  'llm',
  'settings',
  'history',
  'storyCharacters',
  'players',
  'multiPersona',
  'messageCount',
] as const satisfies readonly (keyof ChatInfo)[];

export type CurrentChatInfo = Pick<ChatInfo, (typeof KEYS)[number]>;

/**
 * Builds a new object at each call, so the hook needs shallowEqual; comparing by reference would
 * see a change after every store update.
 */
const select = ({ chat: { chatInfo } }: RootState) =>
  chatInfo && (Object.fromEntries(KEYS.map(key => [key, chatInfo[key]])) as unknown as CurrentChatInfo);

export const useCurrentChatInfo = () => useAppSelector(select, shallowEqual);
