import { CHAT_BACKGROUND_DEFAULT, chatBackgroundRgb } from '@/constants/chatText';
import { useAppSelector } from '@/redux/store';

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
