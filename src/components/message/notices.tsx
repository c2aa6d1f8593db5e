/*
 * Holds three notices about a message: flagged content, a reply stopped by the content filter, and
 * a reply that was broken off. The first takes no props and is drawn wherever it is mounted, so
 * its parent decides when it applies. The other two check the choice themselves and render nothing
 * if it does not match, so they can be mounted for any reply.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { linkOnSite, SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';
import type { Message, MessageChoice } from '@/types/message';
import { PressableMessageText } from './PressableMessageText';

/**
 * Relative to the docs url, without a slash at its start, because `openTerms` puts one in between.
 */
const TERMS = 'books/terms-policies/page/terms-of-use';

export function FlaggedMessageNotice() {
  const { t } = useTranslation();
  const openTerms = () => {
    // Drops one trailing slash from the docs url first, so that 'docs' and 'docs/' both lead to
    // 'docs/books/…' and not to a double slash.
    const url = linkOnSite(`${SITE.docsUrl.replace(/\/$/, '')}/${TERMS}`);
    // `linkOnSite` may give no url, and the press then has no effect.
    if (url) openLink(url);
  };
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <MaterialCommunityIcons name="alert-circle" size={20} color={AMBER} />
        <Text style={styles.title}>{t('chat.flaggedTitle')}</Text>
      </View>
      <Text style={styles.message}>{t('chat.flaggedMessage')}</Text>
      <StyledText size="note">{t('chat.flaggedFalsePositive')}</StyledText>
      <PressableElement accessibilityRole="link" onPress={openTerms} style={[styles.row, styles.link]}>
        <MaterialCommunityIcons aria-hidden name="open-in-new" size={16} color={PINK} />
        <Text style={styles.linkText}>{t('chat.viewTermsOfUse')}</Text>
      </PressableElement>
    </View>
  );
}

export function ContentFilterNotice({ message, choice }: { message: Message; choice: MessageChoice }) {
  const { t } = useTranslation();
  // Looks at the first LLM usage only; a choice without usages shows no notice.
  if (choice.llmUsages?.[0]?.finishReason !== 'content_filter') return null;
  return (
    <PressableMessageText message={message} role="button">
      <Text style={styles.rejected}>{t('chat.responseRejected')}</Text>
    </PressableMessageText>
  );
}

export function InterruptedReplyNotice({ choice, isNewest }: { choice: MessageChoice; isNewest: boolean }) {
  const { t } = useTranslation();
  const { sendMessage } = useChat();
  // Going on makes sense only from the end of the chat, so an older interrupted reply shows
  // nothing. The finish reason is that of the choice itself, not of one of its LLM usages as in
  // the notice above.
  if (!isNewest || choice.finishReason !== 'interrupted') return null;
  return (
    <View style={[styles.box, styles.broken]}>
      <Text style={styles.message}>{t('chat.brokenOff')}</Text>
      <PillButton
        quiet
        height={44}
        label={t('chat.goOnFromHere')}
        onPress={() => sendMessage(null, 'continue')}
        style={styles.onward}
      />
    </View>
  );
}

/**
 * Both colours must stay above `styles`, which reads them while the module loads. The components
 * further up can use them too, since they read them only when they render.
 */
const AMBER = 'rgba(255, 176, 0, 1)';
const PINK = 'rgba(242,141,222,1)';

const styles = StyleSheet.create({
  box: {
    gap: 8,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgba(255, 176, 0, 0.3)',
    backgroundColor: 'rgba(255, 176, 0, 0.1)',
  },
  broken: { marginTop: 10 },
  onward: { width: '100%', maxWidth: 320 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[16], color: AMBER, fontWeight: 'bold' },
  message: { ...TEXT_SIZES[15], color: palette.whiteAlpha[95] },
  link: { minHeight: 44, alignSelf: 'flex-start' },
  linkText: { ...TEXT_SIZES[14], color: PINK, fontWeight: '600' },
  rejected: { ...TEXT_SIZES[14], paddingVertical: 10, color: '#f87171' },
});
