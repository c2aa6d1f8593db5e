/*
 * Takes the composer's place once the story has ended and moves the focus to itself. Outside honor
 * mode it offers two ways back, both through `sendMessage` without a text: 'erase' to revert and
 * 'retry' to try again. In honor mode the ending is final, so the buttons are left out and the
 * hint changes.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { focusElementReplacingField } from '@/components/kit/keyboard/textFieldKeyboard';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { isHonorMode } from '@/helpers/story/honorMode';
import { useAppSelector } from '@/redux/store';
import { Button } from './Button';

export function StoryEndedBar() {
  const { t } = useTranslation();
  const { sendMessage } = useChat();
  const isFinal = useAppSelector(({ chat }) => isHonorMode(chat.chatInfo));
  const bar = useRef<View>(null);
  // Runs once after mounting, when the ref is already set. The bar's `tabIndex` of -1 lets code
  // focus it without adding it to the tab order.
  useEffect(() => focusElementReplacingField(bar.current), []);
  return (
    <View ref={bar} role="group" aria-label={t('chat.storyEndedBar')} tabIndex={-1} style={styles.bar}>
      <View style={styles.row}>
        <MaterialCommunityIcons name="flag-checkered" size={18} color={palette.white} />
        <Text style={styles.title}>{t('chat.storyEndedBar')}</Text>
      </View>
      {!isFinal && (
        <View style={styles.row}>
          <Button onPress={() => void sendMessage(null, 'erase')}>{t('chat.storyEndedRevert')}</Button>
          <Button onPress={() => void sendMessage(null, 'retry')}>{t('chat.storyEndedRetry')}</Button>
        </View>
      )}
      <Text style={styles.hint}>{t(isFinal ? 'chat.storyEndedHonorHint' : 'chat.storyEndedHint')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontWeight: '600' },
  hint: { ...TEXT_STYLES.note, maxWidth: 480, textAlign: 'center' },
});
