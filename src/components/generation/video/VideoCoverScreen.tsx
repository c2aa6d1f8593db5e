/*
 * Lets the user choose, generate or remove a looping video as the cover of a character or
 * storyline draft. The route parameters pick the draft, an outer component keyed by kind and id
 * loads it, and the inner screen renders from the draft's current record. Choosing and generating
 * both wait for another route to hand back videos and then share one step that puts the first of
 * them into the draft. Removing asks for confirmation and may look up a stored cover before it
 * changes the draft. The draft is changed through update functions, so edits made while a request
 * or picker was open are kept.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FieldLabel } from '@/components/kit/form/FieldLabel';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { RecordEditorLoader } from '@/components/kit/writing/RecordEditorLoader';
import { useEditorSubScreenDraft } from '@/components/kit/writing/useEditorSubScreenDraft';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import { HELP_PAGE_URLS } from '@/constants/links';
import { gradients, palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { type EditableRecordKind, getEditorRoute } from '@/helpers/story/editorRoutes';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import { showRequestError } from '@/services/requestErrors';
import { changeDraftWithMedia, type DraftWithMediaKey, type RecordWithMedia } from '@/services/writing/draftMedia';
import type { MediaRecord } from '@/types/media';
import { addVideoCoverToRecord, getVideoCoverStillUrl, removeVideoCover } from './videoCover';

interface Params {
  type?: string;
  contextName?: string;
  /** Id of the record; it starts with "new" or is missing if the record has not been saved yet. */
  recordId?: string;
}

export function VideoCoverScreen() {
  // A missing id becomes "new", which falls under the same rule as the ids of unsaved records.
  const { type, recordId = 'new' } = useRouteParams<Params>();
  // Only the exact text "character" selects a character. Anything else, including a missing type,
  // is treated as a storyline, so the later code deals with just two kinds.
  const kind: EditableRecordKind = type === 'character' ? 'character' : 'storyline';
  // The key joins kind and id, so moving from "character 12" to "storyline 12" mounts a fresh
  // component. Without it, hook state belonging to one draft could carry over to the next.
  return <Gate key={`${kind} ${recordId}`} kind={kind} id={recordId} />;
}

/**
 * Connects the draft to the loader. The child is a function, so the cover screen is created only
 * when the loader calls it, and kind also selects the loader's texts: "character" gives
 * "characterEdit".
 */
function Gate({ kind, id }: { kind: EditableRecordKind; id: string }) {
  const edited = useEditorSubScreenDraft(kind, id);
  const { draft } = edited;
  return (
    <RecordEditorLoader texts={`${kind}Edit`} edited={edited} home={getEditorRoute(kind, id)}>
      {() => <Cover kind={kind} place={draft.place} record={draft.record} saved={draft.saved} />}
    </RecordEditorLoader>
  );
}

/**
 * Turns a 404 into null, so a cover whose media record has been deleted can still be taken off the
 * draft. Other errors are thrown again and end up in the catch block of the removal, which then
 * leaves the draft as it was.
 */
function ignoreIfDeleted(error: unknown) {
  if (asApiError(error).status === 404) return null;
  throw error;
}

interface CoverProps {
  kind: EditableRecordKind;
  /**
   * Key by which changes reach the draft. The record below is what this render shows, so edits
   * have to go through this key and not through that object.
   */
  place: DraftWithMediaKey;
  record: RecordWithMedia;
  /**
   * Passed to removeVideoCover next to the current draft when the cover is taken off.
   */
  saved: RecordWithMedia;
}

function Cover({ kind, place, record, saved }: CoverProps) {
  const { t } = useTranslation();
  // The parameters are read again here because both picker routes get the context name and record
  // id passed on, with the same "new" default as above.
  const { contextName = '', recordId = 'new' } = useRouteParams<Params>();
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { videoCover } = record;
  // A thumbnail without a video address already counts as a set cover, which is enough to offer
  // the remove button.
  const isSet = Boolean(videoCover?.url || videoCover?.thumbnailUrl);
  const poster = getVideoCoverStillUrl(record);

  // Shared end of choosing and generating. Null and an empty list both mean that nothing was
  // picked: the draft stays unchanged and no message appears. Videos after the first are ignored.
  function take(videos: readonly MediaRecord[] | null) {
    const video = videos?.[0];
    if (!video) return;
    // The function gets the draft as it is now. The record captured when the picker was opened may
    // be out of date by the time the video arrives.
    changeDraftWithMedia(place, now => addVideoCoverToRecord(now, video));
    showMessage(t('media.videoCoverSelected'));
  }
  // Flags are written as the text "true" because route parameters travel as strings.
  const asked = { forVideoCover: 'true', returnType: kind, contextName, recordId };
  async function choose() {
    // The last two entries are conditional: spreading undefined or an empty string adds no keys. A
    // record without a cover address therefore sends no confirmBeforeSelect at all, rather than
    // one with an empty value.
    const params = {
      ...asked,
      mode: 'select',
      requireLoop: 'true',
      multiSelect: 'false',
      maxSelect: '1',
      ...(videoCover?.url && { confirmBeforeSelect: 'true' }),
      ...(poster && { loopFrameUrl: poster }),
    };
    take(await pick<MediaRecord[]>({ pathname: '/creation/video-gallery', params }));
  }
  // Needs none of the selection settings used for the gallery, but awaits the same kind of list,
  // so the result can go through the same step.
  async function generate() {
    const params = { ...asked, ...(poster && { loopFrameUrl: poster }) };
    take(await pick<MediaRecord[]>({ pathname: '/creation/generate-loop-cover', params }));
  }
  // The order matters: confirmation first, then the lookup, then the change. If the lookup fails
  // with anything but a 404, the draft is not touched and the error is shown.
  async function remove() {
    const question = { message: t('media.videoCoverRemoveConfirm'), confirmText: t('media.removeVideoCover') };
    if (!(await askConfirmation(question))) return;
    const { _customCoverMediaId: id } = record;
    try {
      // Without a custom cover id no request is made. In that case, after a 404, or if the answer
      // holds no media, the address passed on below is undefined and the removal still goes ahead.
      const chosen = id ? await api.get<{ media?: MediaRecord }>(`media/${id}`).catch(ignoreIfDeleted) : null;
      changeDraftWithMedia(place, now => removeVideoCover(now, saved, chosen?.data?.media?.url));
      showMessage(t('media.videoCoverRemoved'));
    } catch (error) {
      showRequestError(error);
    }
  }

  // In the wide layout the width follows the window height, since the preview keeps a ratio of
  // 0.75. A height of 900 gives 720 × 0.75 = 540, while a height of 400 is raised to 320 and gives
  // 240. The narrow layout uses a share of the parent's width, and "as const" keeps that text a
  // literal that the style type accepts.
  const previewWidth = isWide ? Math.floor(Math.max(320, height - 180) * 0.75) : ('75%' as const);
  return (
    <BodyContainer>
      <ScrollView
        contentContainerStyle={[
          styles.column,
          { maxWidth: isWide ? DESKTOP_CONTENT_MAX_WIDTH : MAX_WIDTH, paddingBottom: 32 + bottom },
        ]}
      >
        {contextName !== '' && (
          <StyledText size="note" numberOfLines={1} style={!isWide && styles.centred}>
            {t('media.videoCoverFor', { name: contextName })}
          </StyledText>
        )}
        <View style={isWide ? styles.beside : styles.below}>
          <View style={[styles.preview, { width: previewWidth }, isWide && styles.shrinks]}>
            {videoCover?.url ? (
              <>
                <LoopingVideoCover ignoreLowData videoUrl={videoCover.url} coverImage={poster} />
                <LinearGradient colors={[palette.transparent, palette.blackAlpha[60]]} style={styles.shade} />
                <View style={styles.badge}>
                  <Ionicons aria-hidden name="play" size={12} color={palette.white} />
                  <StyledText size="small" style={styles.badgeText}>
                    {t('media.videoCoverBadge')}
                  </StyledText>
                </View>
              </>
            ) : (
              <View style={styles.empty}>
                <Ionicons aria-hidden name="play-circle-outline" size={52} color={palette.whiteAlpha[60]} />
                <StyledText size="title">{t('media.noVideoCover')}</StyledText>
                <StyledText size="note" style={styles.centred}>
                  {t('media.videoCoverEmptyHint')}
                </StyledText>
              </View>
            )}
          </View>
          <View style={[styles.actions, isWide && styles.grows]}>
            <View style={styles.words}>
              <StyledText size="heading" accessibilityRole="header">
                {t(isSet ? 'media.videoCoverSet' : 'media.chooseVideoCover')}
              </StyledText>
              <StyledText>{t(isSet ? 'media.videoCoverSetSub' : 'media.noVideoCoverSub')}</StyledText>
            </View>
            <View style={[styles.buttons, isWide && styles.stacked]}>
              <PillButton
                quiet
                label={t(isSet ? 'media.changeVideoCover' : 'media.selectVideoCover')}
                icon={<Ionicons aria-hidden name="film-outline" size={18} color={palette.blue[100]} />}
                onPress={choose}
                style={!isWide && styles.button}
              />
              <PillButton
                label={t('media.generateVideoCover')}
                icon={<Ionicons aria-hidden name="color-wand-outline" size={18} color={palette.white} />}
                fill={gradients.darkBlueToBrightBlue}
                onPress={generate}
                style={!isWide && styles.button}
              />
            </View>
            <View style={styles.warning}>
              <Ionicons aria-hidden name="information-circle-outline" size={20} color={palette.orange[375]} />
              <FieldLabel
                tooltip={t('media.videoCoverWarning')}
                link={HELP_PAGE_URLS.videoCovers}
                linkText={t('common.learnMore')}
              />
            </View>
            {isSet && (
              <PillButton
                quiet
                label={t('media.removeVideoCover')}
                icon={<Ionicons aria-hidden name="trash-outline" size={18} color={palette.red[275]} />}
                onPress={remove}
              />
            )}
          </View>
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * The preview fixes the ratio and clips its content, so the video and the shade follow the rounded
 * corners. In the wide layout it may shrink and takes at most half of the row, whatever width was
 * computed from the window height.
 */
const styles = StyleSheet.create({
  column: { width: '100%', alignSelf: 'center', gap: 16, padding: 16 },
  centred: { textAlign: 'center' },
  beside: { flexDirection: 'row', alignItems: 'flex-start', gap: 32 },
  below: { alignItems: 'center', gap: 24 },
  preview: { aspectRatio: 0.75, overflow: 'hidden', borderRadius: 16, backgroundColor: palette.navy[650] },
  shrinks: { flexShrink: 1, maxWidth: '50%' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '40%' },
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 12,
    backgroundColor: palette.blackAlpha[60],
  },
  badgeText: { color: palette.white },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 16,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[20],
  },
  actions: { alignSelf: 'stretch', gap: 20 },
  grows: { flex: 1 },
  words: { gap: 6 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1 },
  stacked: { flexDirection: 'column' },
  warning: {
    flexDirection: 'row',
    gap: 10,
    padding: 14,
    borderRadius: 12,
    backgroundColor: palette.goldAmberAlpha[8],
  },
});
