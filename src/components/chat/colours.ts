/*
 * Builds the colour strings of the chat's surfaces from the background setting or, while that is
 * the default, from the tone of the cover picture. The selectors return strings, which compare by
 * value, so unrelated store changes cause no render.
 */
import { CHAT_BACKGROUND_DEFAULT, chatBackgroundRgb } from '@/constants/chatText';
import type { ChatSliceState } from '@/redux/chatSlice';
import { useAppSelector } from '@/redux/store';
import { findChatCoverPicture } from './chatArt';

export const CHAT_BACKGROUND_COLOUR = '#2d2926';
export const MESSAGE_COLUMN_BACKGROUND_COLOUR = '#090611';

interface PanelColour {
  isPlayers?: boolean;
  alpha?: number;
}

export const usePanelColour = ({ isPlayers, alpha = 0.8 }: PanelColour = {}) =>
  useAppSelector(
    ({ setting }) =>
      `rgba(${chatBackgroundRgb(setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT, isPlayers)},${alpha})`,
  );

const DEPTH = 0.6;
const PANEL_LIGHT = 0.2;
/**
 * The cap is 51, so that dividing by 0.2 in useColourBehindPanels gives at most 255.
 */
const DARKEST = Math.floor(255 * PANEL_LIGHT);

export const useOpaqueChatColour = (alpha = 1) =>
  useAppSelector(({ setting, chat }) => {
    const chosen = setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT;
    if (chosen !== CHAT_BACKGROUND_DEFAULT) return `rgba(${chatBackgroundRgb(chosen)},${alpha})`;
    return `rgba(${darkOf(chat).join(',')},${alpha})`;
  });

/**
 * Background behind partly transparent panels. Seen through them, it has the colour that `useOpaqueChatColour` returns.
 */
export const useColourBehindPanels = () =>
  useAppSelector(({ setting, chat }) => {
    const chosen = setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT;
    if (chosen !== CHAT_BACKGROUND_DEFAULT) return `rgb(${chatBackgroundRgb(chosen)})`;
    // Undoes the share that shows through the panel: 30 becomes 150, and a fifth of 150 is 30
    // again.
    return `rgb(${darkOf(chat).map(channel => channel / PANEL_LIGHT)})`;
  });

/**
 * Channels are darkened and capped one by one: 60 becomes 36, while 200 would be 120 and stops at
 * 51.
 */
const darkOf = ({ chatInfo }: ChatSliceState) =>
  chatBackgroundRgb(findChatCoverPicture(chatInfo)?.tone)
    .split(',')
    .map(channel => Math.min(DARKEST, Math.round(Number(channel) * DEPTH)));
