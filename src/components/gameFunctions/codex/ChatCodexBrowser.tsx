/*
 * Lists the codex entries of the chat named in the route, with a filter by category and a sheet
 * for the opened entry. The loaded list is the one source for all of it: the filtered view and the
 * open entry are worked out from it on each render, and a change saved in the sheet is merged back
 * into it. Hidden and locked entries appear as sealed rows that can't be opened.
 */
import unknownFace from '@assets/mystery-character-square.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { GlyphIcon } from '@/components/kit/Glyph';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { createChatCodexView, getCodexCategoryIcon } from '@/services/storyline/codexView';
import type { ChatCodexEntry, CodexCategory } from '@/types/functions';
import { CategoryTabs } from './CategoryTabs';
import { CodexEntrySheet } from './CodexEntrySheet';

/** Entries of the codex (the story's encyclopedia): those that the player has unlocked, and those still locked. */
export function ChatCodexBrowser() {
  const { t } = useTranslation();
  const { _chatId: chatId } = useRouteParams<{ _chatId: string }>();
  const { value, error, reload, setValue } = useServerRecord({
    key: chatId,
    // A response without entries becomes an empty list. That matters below, where a missing value
    // means still loading, while an empty array is truthy and leads to the message for an empty
    // codex.
    load: async signal => (await api.get(`chats/${chatId}/codex`, { signal })).data.entries ?? [],
  });
  const { isRefreshing, pull } = usePullToRefresh(reload);
  // The wish of the user; the chips show `chosen`, which the view derives from it and from the
  // entries.
  const [tab, setTab] = useState<CodexCategory | null>(null);
  // Holds the slug and not the entry, so the sheet shows the current version after a save or a
  // reload.
  const [openSlug, setOpen] = useState<string | null>(null);

  // The error takes the screen only while there is nothing to show; if entries are already there,
  // they stay.
  if (!value) {
    return (
      <BodyContainer>
        <View style={styles.waiting}>
          {error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />}
        </View>
      </BodyContainer>
    );
  }
  // `found` and `total` feed the line about discovered entries, which is left out when the total
  // is zero.
  const { categories, chosen, entries, found, total } = createChatCodexView(value, tab);
  // Undefined when nothing is open or when a reload no longer brings the entry. The sheet stays
  // mounted either way, and its key makes it start afresh for each slug. Its `onSaved` replaces
  // only the entry with that slug, keeping the fields that the change doesn't mention.
  const open = value.find(({ slug }) => slug === openSlug);
  return (
    <BodyContainer>
      <ScrollView
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
        contentContainerStyle={styles.list}
      >
        {total > 0 && (
          <StyledText size="label">{t('chatSettings.functions.codexDiscovered', { found, total })}</StyledText>
        )}
        {categories.length > 1 && <CategoryTabs categories={categories} value={chosen} onChange={setTab} />}
        {!value.length && (
          <EmptyListMessage icon={['ion', 'library-outline']} text={t('chatSettings.functions.codexEmpty')} />
        )}
        {entries.map(entry => (
          <Row key={entry.slug} entry={entry} onPress={() => setOpen(entry.slug)} />
        ))}
      </ScrollView>
      <CodexEntrySheet
        key={openSlug}
        chatId={chatId}
        entry={open}
        onClose={() => setOpen(null)}
        onSaved={(slug, change) => setValue(value.map(one => (one.slug === slug ? { ...one, ...change } : one)))}
      />
    </BodyContainer>
  );
}

/**
 * Draws a sealed, dashed row without a press action for hidden or locked entries, and a pressable
 * one for the others.
 */
function Row({ entry, onPress }: { entry: ChatCodexEntry; onPress: () => void }) {
  const { t } = useTranslation();
  const { title, tokens = 0, characters = [] } = entry;
  // False when the count is zero or missing, so nothing is drawn in its place.
  const size = tokens > 0 && <StyledText size="small">{t('codex.tokensShort', { n: tokens })}</StyledText>;
  // Hidden goes before locked. A hidden entry shows its title, size and tag even if it is also
  // locked; one that is only locked shows `???` and no size, so its title isn't given away.
  if (entry.hidden || entry.locked) {
    return (
      <View style={[styles.row, styles.sealed]}>
        <Ionicons
          aria-hidden
          name={entry.hidden ? 'eye-off-outline' : 'lock-closed-outline'}
          size={20}
          color={palette.whiteAlpha[60]}
        />
        <StyledText style={styles.grow}>{entry.hidden ? title || t('codex.hiddenEntry') : '???'}</StyledText>
        {entry.hidden && size}
        {entry.hidden && <StyledText size="small">{t('codex.hiddenTag')}</StyledText>}
      </View>
    );
  }
  // Needs the text as well as the unlocking. Without both the row says that the entry is not read
  // yet, but it can still be pressed.
  const isRead = entry.unlocked && Boolean(entry.content);
  return (
    <PressableElement onPress={onPress} style={styles.row}>
      {entry.aiCreated ? (
        <Ionicons aria-hidden name="sparkles" size={20} color={palette.blue[100]} />
      ) : (
        <GlyphIcon glyph={getCodexCategoryIcon(entry.category)} size={20} color={palette.blue[100]} />
      )}
      <StyledText size="label" numberOfLines={1} style={styles.grow}>
        {title}
      </StyledText>
      {characters.slice(0, 3).map(({ _id, image }, i) => (
        <Picture key={_id} source={image ?? unknownFace} style={[styles.face, i > 0 && styles.behind]} />
      ))}
      {size}
      {entry.writable && (
        <StyledText size="small" style={styles.live}>
          {t('codex.liveTag')}
        </StyledText>
      )}
      {isRead ? (
        <Ionicons aria-hidden name="chevron-forward" size={16} color={palette.whiteAlpha[60]} />
      ) : (
        <StyledText size="small">{t('chatSettings.functions.codexNotReadYet')}</StyledText>
      )}
    </PressableElement>
  );
}

/**
 * Faces overlap because the negative margin exceeds the gap of the row: the second face starts at
 * 24 + 10 - 18 = 16, so it covers 8 of the first one's 24, and three faces take 56 instead of 92.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
  list: { width: '100%', maxWidth: 900, alignSelf: 'center', gap: 10, padding: 16, paddingBottom: 40 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  sealed: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.transparent,
  },
  grow: { flex: 1 },
  face: { width: 24, height: 24, borderRadius: 99 },
  behind: { marginLeft: -18 },
  live: { color: palette.pink[250] },
});
