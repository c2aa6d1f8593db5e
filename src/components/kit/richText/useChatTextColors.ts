/*
 * Supplies the chat text colours, with the valid ones among the stored choices laid over the
 * defaults. They are merged again only when the stored object changes.
 */
import { useMemo } from 'react';
import { CHAT_TEXT_COLOR_DEFAULTS } from '@/constants/chatText';
import { useAppSelector } from '@/redux/store';

export type TextColors = typeof CHAT_TEXT_COLOR_DEFAULTS;

export function useChatTextColors(enabled: boolean): TextColors {
  const chosen = useAppSelector(state => (enabled ? state.setting.chat.textColors : undefined));
  return useMemo(() => mergeWithDefaultTextColors(chosen), [chosen]);
}

/** Only colours in the form "#rrggbb" are accepted, because the stored setting may contain anything. */
export function mergeWithDefaultTextColors(chosen: Record<string, unknown> | null | undefined): TextColors {
  const valid = Object.entries(chosen ?? {}).filter(([, colour]) => /^#[\da-f]{6}$/i.test(String(colour)));
  // Without a valid entry the default object itself is returned, so its reference stays the same
  // between calls.
  return valid.length ? { ...CHAT_TEXT_COLOR_DEFAULTS, ...Object.fromEntries(valid) } : CHAT_TEXT_COLOR_DEFAULTS;
}
