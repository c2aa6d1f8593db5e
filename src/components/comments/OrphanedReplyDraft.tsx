/*
 * Shows the unsent text of a reply whose comment has been deleted, so that the user can still save
 * the words. ReplyForm renders it in place of the form and supplies both the text and the discard
 * action.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ExpandableLongText } from '@/components/kit/ExpandableLongText';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';

/**
 * Copying leaves the draft where it is, and copyTextAndShowResult receives the message for the
 * user. The draft goes away through onDiscard, which makes losing the text a deliberate step. The
 * text can also be selected by hand, for a user who wants just a part of it.
 */
export function OrphanedReplyDraft({ text, onDiscard }: { text: string; onDiscard: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Text role="status" style={styles.quiet}>
        {t('comments.deletedMeanwhile')}
      </Text>
      <ExpandableLongText>
        <Text selectable style={styles.text}>
          {text}
        </Text>
      </ExpandableLongText>
      <View style={styles.ways}>
        <PressableElement onPress={onDiscard} style={styles.discard}>
          <Text style={styles.quiet}>{t('comments.discardWords')}</Text>
        </PressableElement>
        <PillButton
          height={40}
          label={t('comments.copyWords')}
          onPress={() => void copyTextAndShowResult(text, t('chat.copiedToClipboard'))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginTop: 4,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.navy[650],
  },
  quiet: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  text: { ...TEXT_SIZES[15], color: palette.white },
  ways: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  discard: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 12 },
});
