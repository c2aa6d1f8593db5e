import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import type { ChatSettings } from '@/types/chatSettings';
import { isEquivalent } from '../flow/equivalence';

/** Personal settings that an author can't recommend. */
const NOT_ADVISED = ['userPrompt', 'userInputPrompt', 'enabledTools'];
export const removePersonalChatSettings = (settings: ChatSettings): ChatSettings =>
  Object.fromEntries(Object.entries(settings).filter(([name]) => !NOT_ADVISED.includes(name)));

/** The author's recommended settings, without those that equal the defaults. */
export const settingsRecommendedByAuthor = (settings: ChatSettings): ChatSettings =>
  Object.fromEntries(
    Object.entries(removePersonalChatSettings(settings)).filter(([name, value]) => {
      if (!Object.hasOwn(BASE_DEFAULT_SETTINGS, name)) return value !== null && value !== undefined && value !== '';
      return !isEquivalent(value, BASE_DEFAULT_SETTINGS[name as keyof ChatSettings]);
    }),
  );
