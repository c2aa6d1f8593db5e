/*
 * Renders a card that starts the chat tutorial again. Pressing it resets the seen mark, starts the
 * tutorial in the store and, where the settings cover the chat instead of sitting beside it,
 * returns to the chat.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { RENVI_ASPECT, renviEmotion } from '@/constants/renvi';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setChatTutorialSeen } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { startTutorial } from '@/redux/tutorialSlice';
import { goBack } from '@/services/goBack';

export function ReplayTutorialCard() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isInlineSettingsCapable } = useLayoutContext();
  // An open chat is a precondition, because the id goes into the path below; `UITab` renders the
  // card only if there is one.
  const chatId = useAppSelector(({ chat }) => chat.chatInfo?._id);
  const replay = () => {
    dispatch(setChatTutorialSeen(false));
    dispatch(startTutorial());
    // Comes after both dispatches, so the tutorial is already active when the chat appears. With
    // inline settings the chat is on screen already, and leaving would only close the settings.
    if (!isInlineSettingsCapable) goBack(`/chats/${chatId}`);
  };
  return (
    <PressableElement label={t('chatSettings.ui.replayTutorial')} onPress={replay} style={styles.card}>
      <Picture source={renviEmotion('curiosity')} contentFit="contain" style={styles.sprite} />
      <View style={styles.words}>
        <Text style={styles.title}>{t('chatSettings.ui.replayTutorial')}</Text>
        <StyledText size="note">{t('chatSettings.ui.replayTutorialDesc')}</StyledText>
      </View>
      <Ionicons aria-hidden name="play-circle" size={30} color={palette.pink[250]} />
    </PressableElement>
  );
}

/**
 * Must stand above `styles`, which reads it while the module loads. The sprite's width follows
 * from it through the aspect ratio, so changing this one number scales the picture without
 * distortion.
 */
const HEIGHT = 96;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingRight: 18,
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.navy[650],
  },
  sprite: { width: HEIGHT * RENVI_ASPECT, height: HEIGHT, marginLeft: 8, marginBottom: -8 },
  words: { flex: 1, gap: 4, paddingVertical: 14 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
});
