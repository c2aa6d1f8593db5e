/*
 * Shows a record's cover beside two rows, one for a custom cover picture and one for the video
 * cover, each highlighted when it is set. Display state is read from `draft.record`, while a
 * picked or removed picture is written through `changeDraftWithMedia` under `draft.place`; the
 * card keeps no copy, so it changes only when its parent passes the updated record. The preview
 * and the video row just navigate, to the foreground media page and to the video cover page.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { type EditableRecordKind, getMediaPageRoute } from '@/helpers/story/editorRoutes';
import { askSelection } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import { changeDraftWithMedia, type DraftWithMediaKey, type RecordWithMedia } from '@/services/writing/draftMedia';
import type { MediaRecord } from '@/types/media';
import { Card } from '../form/Card';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';
import { CoverPreview } from './CoverPreview';

interface Props {
  kind: EditableRecordKind;
  /** Id of the record; it starts with "new" if the record has not been saved yet. */
  id: string;
  /**
   * `place` says where changes are written and `record` is what is displayed, so both must belong
   * to the same draft.
   */
  draft: { place: DraftWithMediaKey; record: RecordWithMedia };
  name?: string;
}

export function CoverEditorCard({ kind, id, draft, name = '' }: Props) {
  const { t } = useTranslation();
  const router = useRouter();
  const { place, record } = draft;
  // The empty string that removal stores counts as no custom cover here.
  const isCustom = Boolean(record._customCoverMediaId);
  // One of the three URLs is enough, so a record that has only a video thumbnail still counts as
  // having a video cover.
  const hasVideo = Boolean(
    record.videoCover?.url || record.videoCover?.thumbnailUrl || record.videoCoverThumbnail?.url,
  );

  // Runs in up to two awaited steps, the menu and then the gallery, and either can end without a
  // choice. The draft is touched only after an explicit removal or a picked picture with an id.
  async function choose() {
    const options = [
      { key: 'change', title: t('media.changeVideoCover') },
      { key: 'remove', title: t('media.removeVideoCover'), destructive: true },
    ];
    // The menu appears only if there is a custom cover to remove; otherwise the gallery opens at
    // once.
    const prompt = isCustom ? await askSelection({ options }) : 'change';
    // Drops `cover` together with the id, after which `CoverPreview` falls back to the background
    // and foreground pictures.
    if (prompt === 'remove')
      changeDraftWithMedia(place, ({ cover: _cover, ...rest }) => ({ ...rest, _customCoverMediaId: '' }));
    // Ends the removal path as well as a menu closed without a choice, so neither opens the
    // gallery.
    if (prompt !== 'change') return;
    const purpose = { returnType: kind, contextName: name, recordId: id, compositionType: 'foreground' };
    const params = { mode: 'select', type: 'media', ...purpose };
    // A missing result and an empty list both leave `picked` undefined, and the next check then
    // keeps the present cover.
    const [picked] = (await pick<MediaRecord[]>({ pathname: '/creation/gallery', params })) ?? [];
    if (!picked?._id) return;
    const { _id, url } = picked;
    // Builds on the record handed to the updater, not on the one captured at render, which may be
    // outdated after the wait for the gallery. The id and the URL are set together because
    // `CoverPreview` needs both to show a custom cover.
    changeDraftWithMedia(place, record => ({ ...record, _customCoverMediaId: _id, cover: { url } }));
  }
  return (
    <Card title={t('storylineEdit.coverPreview')}>
      <View style={styles.line}>
        <CoverPreview
          width={120}
          record={record}
          onPress={() => router.push(getMediaPageRoute(kind, id, 'foreground'))}
        />
        <View style={styles.ways}>
          <Way icon="image-outline" label={t('media.customCover')} isSet={isCustom} onPress={choose} />
          <Way
            icon="videocam-outline"
            label={t(hasVideo ? 'media.videoCoverSet' : 'media.noVideoCover')}
            isSet={hasVideo}
            onPress={() =>
              router.push({
                pathname: '/creation/video-cover',
                params: { type: kind, contextName: name, recordId: id },
              })
            }
          />
          <StyledText size="note">{t('media.coverAutoNote')}</StyledText>
        </View>
      </View>
    </Card>
  );
}

interface WayProps {
  icon: keyof typeof Ionicons.glyphMap;
  label: string;
  isSet: boolean;
  onPress: () => void;
}

/**
 * `isSet` drives the selected state for screen readers as well as the colours, so the highlight is
 * not conveyed by colour alone.
 */
const Way = ({ icon, label, isSet, onPress }: WayProps) => (
  <PressableElement
    accessibilityState={{ selected: isSet }}
    onPress={onPress}
    style={[styles.way, isSet && styles.set]}
  >
    <Ionicons aria-hidden name={icon} size={20} color={isSet ? palette.white : palette.blue[100]} />
    <StyledText size="label" style={styles.word}>
      {label}
    </StyledText>
    <Ionicons aria-hidden name="chevron-forward" size={16} color={palette.whiteAlpha[60]} />
  </PressableElement>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  ways: { flex: 1, gap: 10 },
  way: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  set: { borderColor: palette.blue[100], backgroundColor: palette.blueAlpha[20] },
  word: { flex: 1 },
});
