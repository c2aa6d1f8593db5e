/*
 * Header button that switches the messages between shown and hidden on a press, and on a long
 * press hides them only until release.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { palette } from '@/constants/palette';
import { useChat, useChatState } from './ChatContext';
import { HeaderButton } from './HeaderButton';

export function PeekButton({ isOnArt }: { isOnArt: boolean }) {
  const { t } = useTranslation();
  const { setTemporaryHide, setVisibility } = useChat();
  const isShown = useChatState(state => state.visibility === 'show');
  // A long press does nothing while the messages are already hidden. The release clears the
  // temporary hiding without a condition, so it cannot outlast the touch.
  return (
    <HeaderButton
      label={t(isShown ? 'chat.hidePrevious' : 'chat.showPrevious')}
      accessibilityHint={isShown ? t('chat.peek') : undefined}
      isOnArt={isOnArt}
      onPress={() => setVisibility(isShown ? 'hide' : 'show')}
      onLongPress={() => isShown && setTemporaryHide(true)}
      onPressOut={() => setTemporaryHide(false)}
    >
      <MaterialIcons name={isShown ? 'visibility' : 'visibility-off'} size={18} color={palette.white} />
    </HeaderButton>
  );
}
