/*
 * Settles which chat colours apply: a stored value counts only as a six-digit hex colour,
 * otherwise a constant steps in.
 */
import {
  CHAT_BACKGROUND_DEFAULT,
  CHAT_TEXT_COLOR_DEFAULTS,
  CHAT_TEXT_COLOR_KEYS,
  CHAT_TEXT_COLOR_PRESETS,
  type ChatTextColorKey,
} from '@/constants/chatText';

export type ColouredChatPart = ChatTextColorKey | 'background';

type Colours = Readonly<Record<string, string | undefined>>;

export const isHexColour = (text?: string | null): text is string => /^#[0-9a-f]{6}$/i.test(text ?? '');

export const getChatBackgroundColour = (stored?: string | null) =>
  isHexColour(stored) ? stored : CHAT_BACKGROUND_DEFAULT;

/** Returns null for text that inherits its colour. */
export const getChatTextColour = (key: ChatTextColorKey, stored: Colours) =>
  isHexColour(stored[key]) ? stored[key] : CHAT_TEXT_COLOR_DEFAULTS[key];

const same = (one = '', other = '') => one.toLowerCase() === other.toLowerCase();

/**
 * Ignores case, and a colour missing on both sides counts as equal. A preset matches only if all
 * the keys agree.
 */
export const findActiveColourPreset = (stored: Colours) =>
  CHAT_TEXT_COLOR_PRESETS.find(({ colors }) =>
    CHAT_TEXT_COLOR_KEYS.every(key => same((colors as Colours)[key], stored[key])),
  )?.key;

export const parseTypedColour = (text: string) => {
  // Typing 'ff00aa1' gives '#ff00aa', while empty input stays empty instead of becoming a lone
  // '#'.
  const clean = text.trim();
  return (clean && !clean.startsWith('#') ? `#${clean}` : clean).slice(0, 7);
};
