/*
 * Reduces a chat's settings to those worth recommending, by dropping personal entries and then
 * whatever equals the defaults; the input object stays unchanged.
 */
import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import type { ChatSettings } from '@/types/chatSettings';
import { isEquivalent } from '../flow/equivalence';

const PERSONAL_SETTINGS = ['userPrompt', 'userInputPrompt', 'enabledTools'];
export const removePersonalChatSettings = (settings: ChatSettings): ChatSettings =>
  Object.fromEntries(Object.entries(settings).filter(([name]) => !PERSONAL_SETTINGS.includes(name)));

export const settingsRecommendedByAuthor = (settings: ChatSettings): ChatSettings =>
  Object.fromEntries(
    Object.entries(removePersonalChatSettings(settings)).filter(([name, value]) => {
      // Without a default to compare with, just empty values are dropped; `false` and 0 stay.
      if (!Object.hasOwn(BASE_DEFAULT_SETTINGS, name)) return value !== null && value !== undefined && value !== '';
      return !isEquivalent(value, BASE_DEFAULT_SETTINGS[name as keyof ChatSettings]);
    }),
  );
