/*
 * Shows the chat's title in the header, with a coloured label before it for draft previews, and
 * sets the page title without that label. Two pure functions derive both texts from the chat in
 * the store.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { usePageTitle } from '@/components/kit/usePageTitle';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';

export function getChatTitle(chat: ChatInfo | null): string {
  const storyline = chat?.storylineSnapshot;
  const translated = storyline?.localeSnapshot?.data?.title;
  // An empty branch name falls through to the story title. The translation is compared with
  // `undefined` instead, so an empty translation still wins over the original title.
  return chat?.history?.name || ((translated === undefined ? storyline?.title : translated) as string) || '';
}

/**
 * Version 3 with revision 2 and the word `Draft` gives `[v4 Draft R2] `. The trailing space
 * separates the label from the title, and a missing or zero revision is left out.
 */
export function formatDraftPreviewLabel(chat: ChatInfo | null, draft: string) {
  if (!chat?.isRevisionPreview) return '';
  const revision = chat.revisionPreviewVersion ? ` R${chat.revisionPreviewVersion}` : '';
  return `[v${(chat.storylineSnapshot?.version ?? 0) + 1} ${draft}${revision}] `;
}

export function ChatTitle() {
  const { t } = useTranslation();
  const title = useAppSelector(({ chat }) => getChatTitle(chat.chatInfo));
  usePageTitle(title);
  const label = useAppSelector(({ chat }) => formatDraftPreviewLabel(chat.chatInfo, t('chat.draftLabel')));
  return (
    <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
      {label && <Text style={styles.draft}>{label}</Text>}
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { ...TEXT_SIZES[14], color: palette.white, fontWeight: 'bold' },
  draft: { color: palette.goldenrod },
});
