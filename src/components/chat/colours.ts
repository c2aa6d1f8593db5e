import { CHAT_BACKGROUND_DEFAULT, chatBackgroundRgb } from '@/constants/chatText';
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

/**
 * The same where nothing shines through: the dark into which the story's cover fades, for readers who haven't chosen a colour. The
 * story's light would end there otherwise.
 */
export const useSolidColour = (alpha = 1) =>
  useAppSelector(({ setting, chat }) => {
    const chosen = setting.chat.backgroundColor || CHAT_BACKGROUND_DEFAULT;
    if (chosen !== CHAT_BACKGROUND_DEFAULT) return `rgba(${chatBackgroundRgb(chosen)},${alpha})`;
    const tone = chatBackgroundRgb(coverOf(chat.chatInfo)?.tone).split(',');
    return `rgba(${tone.map(channel => Math.round(Math.min(255, Number(channel) * DEPTH))).join(',')},${alpha})`;
  });
