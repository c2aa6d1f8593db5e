/*
 * Shows the story a chat is played from, as the snapshot stored with the chat, with its version,
 * title, creator, plot and reaction buttons. The snapshot is merged with the user's engagement
 * status from the server into one record, and useReactions works on that record to give the like,
 * save and follow states. Without a snapshot nothing is shown.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { useReactions } from '@/components/kit/useReactions';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { getUpdateStatus } from '@/helpers/text/grades';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { openLink } from '@/services/openLink';
import type { ChatInfo } from '@/types/chat';

/**
 * Version 3 gives 'v3'. A revision preview counts as the version to come, so with the draft label
 * 'Draft' and revision 2 it gives 'v4 Draft R2'.
 */
export function formatPlayedStoryVersion(
  { storylineSnapshot, isRevisionPreview, revisionPreviewVersion }: ChatInfo,
  draft: string,
) {
  const version = storylineSnapshot?.version ?? 0;
  if (!isRevisionPreview) return `v${version}`;
  // The filter drops an empty label and a missing or zero revision, so no stray spaces remain.
  return [`v${version + 1}`, draft, revisionPreviewVersion && `R${revisionPreviewVersion}`].filter(Boolean).join(' ');
}

interface EngagementStatus {
  liked?: boolean;
  saved?: boolean;
  commented?: boolean;
  following?: boolean;
}

/**
 * The follow button appears only if the creator's name is known and the story isn't the user's
 * own. The comments button has no state to toggle: it opens the story page with the comments in
 * focus.
 */
export function PlayedStoryBanner({ chatInfo }: { chatInfo: ChatInfo }) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const { storylineSnapshot: snapshot, storyline, isRevisionPreview } = chatInfo;
  // The user is part of the key because the status is personal; another account must not see the
  // likes of the last one.
  const { value: status } = useServerRecord({
    key: `${chatInfo._storylineId} ${user?._id}`,
    enabled: Boolean(snapshot && user),
    load: async signal =>
      (await api.get<EngagementStatus>(`storylines/${chatInfo._storylineId}/engagement-status`, { signal })).data,
  });
  // The _id is set after the spread so that the storyline's id replaces the snapshot's, and links
  // and reactions address the story itself. With ?? a false from the server beats a true in the
  // snapshot, which counts only until the status arrives. Following has no such fallback and stays
  // undefined until then.
  const record = snapshot && {
    ...snapshot,
    _id: chatInfo._storylineId,
    _userId: snapshot._userId ?? storyline?._userId,
    liked: status?.liked ?? snapshot.liked,
    saved: status?.saved ?? snapshot.saved,
    user: { followed: status?.following },
  };
  // Stands before the early return because hooks must run in the same order on every render; hence
  // the null for a missing record.
  const { isLiked, isCollected, isFollowing, react, follow } = useReactions('storyline', record ?? null);
  // The two are missing together, but TypeScript needs both checks to narrow both.
  if (!snapshot || !record) return null;

  const creator = snapshot.creatorUsername ?? storyline?.creatorUsername;
  // The colour serves ordinary versions only; a revision preview has a fixed one.
  const { color } = getUpdateStatus(snapshot, storyline);
  // The router puts _storylineId into the path, and snapshotType, which has no place there,
  // becomes a query parameter.
  const page = {
    pathname: '/storylines/[_storylineId]',
    params: { _storylineId: record._id, snapshotType: 'chat-storyline' },
  };
  return (
    <View style={styles.story}>
      <View style={styles.line}>
        <Text style={[styles.version, { backgroundColor: isRevisionPreview ? palette.goldenrod : color }]}>
          {formatPlayedStoryVersion(chatInfo, t('chat.draftLabel'))}
        </Text>
        <PressableElement
          label={`${getLocalisedField(snapshot, 'title')}, ${t('chatSettings.openStory')}`}
          onPress={() => router.push(page as Href)}
          style={styles.titleLink}
        >
          <Text numberOfLines={1} style={styles.title}>
            {getLocalisedField(snapshot, 'title')}
          </Text>
          <Ionicons name="open-outline" size={15} color={palette.white} />
        </PressableElement>
      </View>
      <View style={styles.line}>
        {creator && (
          <PressableElement
            disabled={!record._userId}
            href={record._userId && `/creator/${record._userId}`}
            style={styles.titleLink}
          >
            <Text numberOfLines={1} style={styles.creator}>
              @{creator}
            </Text>
          </PressableElement>
        )}
        {creator && record._userId !== user?._id && (
          <PressableElement accessibilityState={{ selected: isFollowing }} onPress={follow} style={styles.pill}>
            <Text style={styles.pillText}>{t(isFollowing ? 'profile.following' : 'profile.follow')}</Text>
          </PressableElement>
        )}
      </View>
      <Text numberOfLines={2} style={styles.plot}>
        {replaceUserPlainText(getLocalisedField(snapshot, 'plotSummary') ?? '', user, null, snapshot.languageCode)}
      </Text>
      <View style={[styles.line, styles.toggles]}>
        <Toggle icon="heart" label={t('storylines.like')} isOn={isLiked} onPress={() => react('likes')} />
        <Toggle icon="bookmark" label={t('common.save')} isOn={isCollected} onPress={() => react('collects')} />
        <Toggle
          icon="chatbubble"
          label={t('common.comments')}
          isOn={status?.commented ?? false}
          onPress={() => router.push(`/storylines/${record._id}?focusComments=true` as Href)}
        />
        {HELP_PAGE_URLS.chat && (
          <PressableElement onPress={() => openLink(HELP_PAGE_URLS.chat!)} style={styles.pill}>
            <Text style={styles.pillText}>{t('chatSettings.chatGuide')}</Text>
          </PressableElement>
        )}
      </View>
    </View>
  );
}

interface ToggleProps {
  /**
   * Kept to these names because Toggle adds '-outline' for the off state, and both forms must
   * exist in Ionicons.
   */
  icon: 'heart' | 'bookmark' | 'chatbubble';
  label: string;
  isOn: boolean;
  onPress: () => void;
}

/**
 * Fill and colour show the state to the eye, and the selected flag tells it to screen readers.
 */
const Toggle = ({ icon, label, isOn, onPress }: ToggleProps) => (
  <PressableElement label={label} accessibilityState={{ selected: isOn }} onPress={onPress} style={styles.toggle}>
    <Ionicons name={isOn ? icon : `${icon}-outline`} size={20} color={isOn ? palette.pink[250] : palette.white} />
  </PressableElement>
);

/**
 * In toggles, the margin of -10 offsets the empty edge of the first button: a 20 wide icon centred
 * in a width of 40 leaves 10 on each side, so the icon lines up with the text above.
 */
const styles = StyleSheet.create({
  story: { flex: 1, justifyContent: 'flex-end', gap: 3, paddingHorizontal: 14, paddingBottom: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  version: {
    ...TEXT_SIZES[11],
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    color: palette.black,
    fontFamily: 'Roboto-Medium',
  },
  titleLink: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28 },
  title: { ...TEXT_SIZES[16], flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  creator: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.whiteAlpha[80] },
  plot: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80] },
  pill: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  pillText: { ...TEXT_SIZES[12], color: palette.white, fontFamily: 'Roboto-Medium' },
  toggles: { marginLeft: -10 },
  toggle: { width: 40, height: 34, alignItems: 'center', justifyContent: 'center' },
});
