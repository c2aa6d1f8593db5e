/*
 * Lists one link per media group of a record, each with an icon, a title, up to three small
 * pictures and the number of entries. `MediaGroupLinks` splits the media by the groups in
 * `MEDIA_TABS` and gives each link the route of its media page. `MediaGroupLink` knows nothing of
 * groups or routes, so it can also show entries chosen elsewhere.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { filterMediaByGroup, MEDIA_TABS } from '@/helpers/media/mediaEntries';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import { type EditableRecordKind, getMediaPageRoute } from '@/helpers/story/editorRoutes';
import type { MediaEntry } from '@/types/media';
import { Picture } from '../Picture';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';
import { getMediaTabTitleKey } from './media/getMediaTabTitleKey';

/**
 * Looked up with each value of `MEDIA_TABS`, so a new tab needs an icon here too.
 */
const ICONS = { foreground: 'person-outline', background: 'image-outline', illustration: 'brush-outline' } as const;

export function MediaGroupLinks({
  kind,
  id,
  media,
}: {
  kind: EditableRecordKind;
  /**
   * Used only to build the routes; the entries come from `media`, so the caller must pass the
   * media of this same record.
   */
  id: string;
  media: readonly MediaEntry[];
}) {
  const { t } = useTranslation();
  const router = useRouter();
  // Returns a bare array without a wrapper, so the parent's layout sets the spacing between the
  // links. A group without entries keeps its link and shows 0, which leaves a way to open its
  // page.
  return MEDIA_TABS.map(tab => (
    <MediaGroupLink
      key={tab}
      icon={ICONS[tab]}
      label={t(getMediaTabTitleKey(kind, tab))}
      entries={filterMediaByGroup(media, tab)}
      onPress={() => router.push(getMediaPageRoute(kind, id, tab))}
    />
  ));
}

interface RowProps {
  icon: keyof typeof Ionicons.glyphMap;
  label: string;
  /**
   * The whole group, not just the part to be pictured, because its length is shown as the count.
   */
  entries: readonly MediaEntry[];
  onPress: () => void;
}

/**
 * Only the first three entries are pictured, while the number covers them all: seven entries give
 * three pictures and a 7. A video is represented by its poster, since its own URL is not a
 * picture, and a null source becomes undefined for `Picture`.
 */
export const MediaGroupLink = ({ icon, label, entries, onPress }: RowProps) => (
  <PressableElement onPress={onPress} style={styles.row}>
    <View style={styles.sign}>
      <Ionicons aria-hidden name={icon} size={20} color={palette.blue[100]} />
    </View>
    <StyledText size="label" style={styles.label}>
      {label}
    </StyledText>
    <View style={styles.pictures}>
      {entries.slice(0, 3).map((entry, i) => (
        <Picture
          key={entry._id}
          source={(entry.type === 'video' ? videoPosterUrl(entry) : entry.url) ?? undefined}
          contentFit="cover"
          contentPosition="top"
          style={[styles.picture, i > 0 && styles.behind]}
        />
      ))}
    </View>
    <StyledText>{entries.length}</StyledText>
    <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
  </PressableElement>
);

/**
 * Each picture after the first is pulled 20 px to the left over the one before, so three take 44 +
 * 24 + 24 = 92 px. The border has the same colour as the picture's backing and separates the
 * overlapping edges.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: palette.whiteAlpha[6],
  },
  pictures: { flexDirection: 'row' },
  picture: {
    width: 44,
    height: 48,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: palette.navy[650],
    backgroundColor: palette.navy[650],
  },
  behind: { marginLeft: -20 },
  sign: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  label: { flex: 1 },
});
