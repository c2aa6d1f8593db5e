/*
 * Shows the bar over the top of the chat, with its title and buttons. Its look depends on whether
 * a reply is being generated, whether the messages are shown, and whether the art lies beside or
 * above them. These conditions only switch opacity and background, while the bar itself stays
 * mounted and keeps its layout.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { useAppSelector } from '@/redux/store';
import { useChat, useChatState } from './ChatContext';
import { ChatTitle } from './ChatTitle';
import { useArtBottomY } from './chatArtArea';
import { useOpaqueChatColour } from './colours';
import { HEADER_BACKGROUND_FADE_MS, HeaderButton } from './HeaderButton';
import { PeekButton } from './PeekButton';
import { HEADER_HEIGHT } from './useReservedArtHeight';

export function ChatHeader() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isSplitCapable } = useLayoutContext();
  // These are actions and an id, and reading them causes no new render. The settings button wraps
  // its action in an arrow function, so the press event isn't passed on as an argument.
  const { chatId, handleBack, openSettings } = useChat();
  const temporaryHide = useChatState(state => state.temporaryHide);
  const isShown = useChatState(state => state.visibility === 'show');
  // In wide windows the art is beside the messages. The header doesn't cover it there, so it doesn't fade.
  const isDim = useDimmed() && !isSplitCapable;
  // Also true in wide windows once the messages are hidden. The background then stays at a tenth
  // of its opacity, whereas dimming during a reply removes it entirely.
  const isOnArt = isDim || !isShown;
  // True while the art reaches further down than the header. The bar then drops the solid chat
  // colour for a thin dark gradient, so the art shows through.
  const isBelowArt = useArtBottomY() > top + HEADER_HEIGHT;
  const backgroundColor = useOpaqueChatColour();
  // While the bar is hidden it stays mounted, because the user may still be holding the button that hides the messages.
  return (
    <View style={[styles.bar, { paddingTop: top }, temporaryHide && styles.clear]}>
      <TransitionView
        style={[
          styles.shade,
          { backgroundColor },
          (isBelowArt || isSplitCapable) && styles.thin,
          isOnArt && (isShown ? styles.clear : styles.faint),
        ]}
      />
      <HeaderButton label={t('common.goBack')} isOnArt={isOnArt} onPress={handleBack}>
        <Ionicons name="chevron-back" size={20} color={palette.white} />
      </HeaderButton>
      <TransitionView style={[styles.title, isDim && styles.clear]}>
        <ChatTitle />
      </TransitionView>
      <HeaderButton
        label={t('chat.searchChat')}
        isOnArt={isOnArt}
        onPress={() => router.push(`/chats/${chatId}/search`)}
      >
        <Ionicons name="search" size={18} color={palette.white} />
      </HeaderButton>
      {!isSplitCapable && <PeekButton isOnArt={isOnArt} />}
      <TutorialTarget id="settingsGear">
        <HeaderButton label={t('chat.openSettings')} isOnArt={isOnArt} onPress={() => openSettings()}>
          <MaterialIcons name="settings" size={18} color={palette.white} />
        </HeaderButton>
      </TutorialTarget>
    </View>
  );
}

/**
 * Follows the reply: dim while one is streaming, clear again afterwards. The caller puts this hook
 * first in its condition, because behind the && it would be skipped in some renders.
 */
function useDimmed() {
  const isBusy = useAppSelector(({ chat }) => chat.streaming || chat.localStreaming);
  // With this setting on, the state is no longer updated and keeps its value, which is false from
  // mounting.
  const staysPut = useAppSelector(({ setting }) => Boolean(setting.chat.disableHidePreviousMessages));
  const [isDim, setIsDim] = useState(false);
  // Set during render, so React renders again at once with the new value, without first showing
  // the old one. The comparison is needed to end that loop.
  if (!staysPut && isDim !== isBusy) setIsDim(isBusy);
  return isDim;
}

/**
 * The cast is needed because the transition properties aren't part of React Native's ViewStyle
 * type.
 */
const fading = (property: string) =>
  ({ transitionProperty: property, transitionDuration: HEADER_BACKGROUND_FADE_MS }) as unknown as ViewStyle;

/**
 * In the style arrays above, later entries win, so the clear and faint styles must come after the
 * shade, which sets opacity to 1. The title only turns transparent and keeps its flex space, so
 * the buttons stay where they are.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 100,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 4,
  },
  shade: {
    ...StyleSheet.absoluteFill,
    ...fading('opacity'),
    ...gradientStyle('to bottom', palette.blackAlpha[70], palette.blackAlpha[0]),
    opacity: 1,
  },
  thin: {
    backgroundColor: palette.transparent,
    ...gradientStyle('to bottom', palette.blackAlpha[60], `${palette.blackAlpha[45]} 66%`, palette.blackAlpha[0]),
  },
  clear: { opacity: 0 },
  faint: { opacity: 0.1 },
  title: { flex: 1, ...fading('opacity') },
});
