/*
 * Fills the screen in place of an archived chat and offers to go back or to restore it. Work in
 * progress is known from two sources, the screen's own state and the chat's record in the store,
 * and either one replaces the restore button with a spinner. The way back stays available
 * throughout.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { useChat, useChatState } from './ChatContext';
import { CHAT_BACKGROUND_COLOUR } from './colours';

export function ArchivedChat() {
  const { t } = useTranslation();
  const { handleBack, restoreArchivedChat } = useChat();
  // Covers a restore started on this screen, whatever status the record shows meanwhile.
  const isRestoring = useChatState(state => state.isRestoring);
  const status = useAppSelector(state => state.chat.chatInfo?.history?.archiveStatus);
  // Hides the restore button, so a second restore can't be started from here while one runs. If
  // the record still says 'archiving' but a restore has begun here, the text speaks of restoring.
  // A missing status counts as idle.
  const isBusy = isRestoring || status === 'restoring' || status === 'archiving';
  return (
    <View style={styles.page}>
      <MaterialIcons name="inventory-2" size={44} color={AMBER} />
      <Text accessibilityRole="header" style={styles.title}>
        {t('chat.archivedChatTitle')}
      </Text>
      <Text style={styles.hint}>{t('chat.archivedChatHint')}</Text>
      {isBusy && (
        <View role="status" style={styles.work}>
          <Spinner size="large" />
          <StyledText>
            {t(status === 'archiving' && !isRestoring ? 'chat.archivingChat' : 'chat.restoringChat')}
          </StyledText>
        </View>
      )}
      <View style={styles.buttons}>
        <PressableElement onPress={handleBack} style={[styles.button, styles.back]}>
          <Text style={styles.backText}>{t('common.back')}</Text>
        </PressableElement>
        {!isBusy && (
          <PressableElement onPress={restoreArchivedChat} style={[styles.button, styles.restore]}>
            <Text style={styles.restoreText}>{t('chatSettings.history.restore')}</Text>
          </PressableElement>
        )}
      </View>
    </View>
  );
}

/**
 * Declared below the component, which is fine because it is read only at render time, after the
 * module has loaded.
 */
const AMBER = 'rgba(255,196,92,1)';

/**
 * Both buttons have a border of the same width, the filled one in its own colour, so that they
 * come out equally high.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 28,
    backgroundColor: CHAT_BACKGROUND_COLOUR,
  },
  title: { ...TEXT_SIZES[18], marginTop: 16, color: palette.white, fontWeight: '600', textAlign: 'center' },
  hint: { ...TEXT_SIZES[13], marginTop: 8, color: palette.whiteAlpha[60], textAlign: 'center' },
  work: { alignItems: 'center', gap: 12, marginTop: 24 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 26 },
  button: { borderRadius: 99, paddingVertical: 13 },
  back: { borderWidth: 1.5, borderColor: 'rgba(255,255,255,0.35)', paddingHorizontal: 28 },
  backText: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
  restore: { borderWidth: 1.5, borderColor: '#D11AAC', backgroundColor: '#D11AAC', paddingHorizontal: 30.5 },
  restoreText: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '700' },
});
