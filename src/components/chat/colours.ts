import { CHAT_BACKGROUND_DEFAULT, chatBackgroundRgb } from '@/constants/chatText';
import type { ChatSliceState } from '@/redux/chatSlice';
import { useAppSelector } from '@/redux/store';
import { coverOf } from './chatArt';

/** Behind everything, where neither art nor messages are. */
export const CHAT_GROUND = '#2d2926';
/** Beside the art of a wide window. */
export const COLUMN_GROUND = '#090611';

interface PanelColour {
  /** The player's own are lighter. */
  isPlayers?: boolean;
  /** How much of what lies behind it stays away. */
  alpha?: number;
}

/** The reader's colour behind messages, composer and banners, through which the art shines. */
export const usePanelColour = ({ isPlayers, alpha = 0.8 }: PanelColour = {}) =>
  useAppSelector(
    ({ setting }) =>
      `rgba(${chatBackgroundRgb(setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT, isPlayers)},${alpha})`,
  );

/** How much of that dark is left under words. */
const DEPTH = 0.6;
/** What the panels let through of what lies behind them, in parts of it. */
const PANEL_LIGHT = 0.2;
const DARKEST = Math.floor(255 * PANEL_LIGHT);

/**
 * The same where nothing shines through: the dark into which the story's cover fades, for readers who haven't chosen a colour. The
 * story's light would end there otherwise.
 */
export const useSolidColour = (alpha = 1) =>
  useAppSelector(({ setting, chat }) => {
    const chosen = setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT;
    if (chosen !== CHAT_BACKGROUND_DEFAULT) return `rgba(${chatBackgroundRgb(chosen)},${alpha})`;
    return `rgba(${darkOf(chat).join(',')},${alpha})`;
  });

/** What has to lie behind the panels for them to look like that dark: one ground from the art to the lower edge. */
export const useColourBehindPanels = () =>
  useAppSelector(({ setting, chat }) => {
    const chosen = setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT;
    if (chosen !== CHAT_BACKGROUND_DEFAULT) return `rgb(${chatBackgroundRgb(chosen)})`;
    return `rgb(${darkOf(chat).map(channel => channel / PANEL_LIGHT)})`;
  });

const darkOf = ({ chatInfo }: ChatSliceState) =>
  chatBackgroundRgb(coverOf(chatInfo)?.tone)
    .split(',')
    .map(channel => Math.min(DARKEST, Math.round(Number(channel) * DEPTH)));
