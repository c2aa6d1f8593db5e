/*
 * Shows one picture or video over the whole screen, with tools to delete, edit, report, compare
 * and read about it. Four flags in Viewer decide what lies over the medium, and the texts, the
 * picture and the buttons are derived from them on each render. The handlers passed in decide
 * which tools exist: without onDelete or onEdit their buttons are absent. Deleting, whether from
 * the bar or after a report, closes the viewer first and then calls the handler.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AiGeneratedBadge } from '@/components/kit/look/AiGeneratedBadge';
import {
  MediaViewerButton,
  MediaViewerFooter,
  MediaViewerFrame,
  useMediaViewerSize,
} from '@/components/kit/modal/MediaViewerFrame';
import { Picture } from '@/components/kit/Picture';
import { ReportModal } from '@/components/kit/report/ReportModal';
import { InlineVideo } from '@/components/kit/video/InlineVideo';
import { Portal } from '@/components/layout/Portal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import { askConfirmation } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';
import { PictureEditPromptForm } from './PictureEditPromptForm';

interface Props {
  item: MediaRecord;
  onClose: () => void;
  /**
   * Also decides whether the report dialog gets a handler for removing the item.
   */
  onDelete?: (item: MediaRecord) => Promise<unknown>;
  /**
   * The result goes to the prompt form as it is; the viewer itself doesn't look at it.
   */
  onEdit?: (item: MediaRecord, prompt: string) => Promise<boolean>;
}

/**
 * The flags live in Viewer, inside the portal, and are lost when this unmounts.
 */
export const ImageModal = (props: Props) => (
  <Portal layer="sheet">
    <Viewer {...props} />
  </Portal>
);

function Viewer({ item, onClose, onDelete, onEdit }: Props) {
  const { t } = useTranslation();
  // An inset frame gets a fixed 12 above the bar; otherwise the bar keeps clear of the safe area,
  // so a top inset of 47 gives 55.
  const { isInset, height } = useMediaViewerSize();
  const insets = useSafeAreaInsets();
  // Editing hides the information without resetting this flag, so an open text comes back when the
  // form closes.
  const [hasInfo, setInfo] = useState(false);
  const [isComparing, setComparing] = useState(false);
  const [isEditing, setEditing] = useState(false);
  const [isReporting, setReporting] = useState(false);

  const { editData } = item;
  const isVideo = item.type === 'video';
  // Set only while comparing an item that has edit data. It switches picture and texts together,
  // shows the "before" label and takes away the edit button, so an edit can't be started from the
  // earlier picture.
  const before = isComparing ? editData : undefined;
  // While comparing, the description is that of the base picture if known, and otherwise the one
  // stored with the edit.
  const texts = before
    ? { description: before.baseMediaDescription ?? before.imageDescription, imagePrompt: before.imagePrompt }
    : { description: item.description, imagePrompt: item.imagePrompt };
  // Keeps the keys that have a text, in display order. An item with a prompt but no description
  // gives just ['imagePrompt']; an empty list hides both the information button and its panel.
  const told = (['description', 'imagePrompt'] as const).filter(key => texts[key]);
  // The viewer stays open until the question is confirmed, and a refusal changes nothing. After
  // that it closes without waiting for the deletion, which goes on with the item held by this
  // closure.
  const askToDelete = async () => {
    const question = { message: t('storyMedia.deleteConfirm'), confirmText: t('selection.delete') };
    if (!(await askConfirmation(question))) return;
    onClose();
    await onDelete?.(item);
  };
  // Going back leaves the edit form first and closes the viewer only when no form is open, while
  // the close button always closes. A press on the picture closes too, but is disabled during an
  // edit so that a stray touch can't throw away the form. The empty View in place of the edit
  // button keeps the column of tools at the right edge.
  return (
    <>
      <MediaViewerFrame
        label={item.description || t('storyMedia.image')}
        onClose={onClose}
        onBack={isEditing ? () => setEditing(false) : onClose}
      >
        {isVideo ? (
          <View style={styles.film}>
            <InlineVideo
              autoPlay
              src={item.url}
              poster={item.videoCoverThumbnailUrl ?? videoPosterUrl(item) ?? undefined}
              width={item.width}
              height={item.height}
              fit="contain"
            />
          </View>
        ) : (
          <Pressable
            accessible={false}
            tabIndex={-1}
            disabled={isEditing}
            onPress={onClose}
            style={StyleSheet.absoluteFill}
          >
            <Picture
              alt={item.description || t('storyMedia.image')}
              source={{ uri: before?.baseMediaUrl ?? item.url }}
              contentFit="contain"
              style={StyleSheet.absoluteFill}
            />
          </Pressable>
        )}
        {!isEditing && !hasInfo && <AiGeneratedBadge style={{ left: onEdit ? 68 : 16, bottom: insets.bottom + 24 }} />}

        <View style={[styles.bar, { paddingTop: isInset ? 12 : insets.top + 8 }]}>
          {onDelete ? (
            <MediaViewerButton icon="trash-outline" label={t('selection.delete')} onPress={askToDelete} />
          ) : (
            <View style={styles.gap} />
          )}
          {before && <Text style={styles.before}>{t('storyMedia.before')}</Text>}
          <MediaViewerButton icon="close" label={t('common.close', 'Close')} onPress={onClose} />
        </View>

        <MediaViewerFooter>
          {!isEditing && (
            <View style={styles.tools}>
              {onEdit && !before && !isVideo ? (
                <MediaViewerButton
                  icon="color-wand"
                  label={t('storyMedia.editImage')}
                  onPress={() => setEditing(true)}
                />
              ) : (
                <View />
              )}
              <View style={styles.column}>
                {Boolean(item._id) && (
                  <MediaViewerButton
                    icon="flag-outline"
                    label={t('dropdownMenu.report')}
                    onPress={() => setReporting(true)}
                  />
                )}
                {Boolean(editData?.baseMediaUrl) && (
                  <MediaViewerButton
                    icon="git-compare"
                    label={t('storyMedia.compare')}
                    isOn={isComparing}
                    onPress={() => setComparing(!isComparing)}
                  />
                )}
                {told.length > 0 && (
                  <MediaViewerButton
                    icon="information-circle-outline"
                    label={t(`storyMedia.${hasInfo ? 'hideInfo' : 'showInfo'}`)}
                    isOn={hasInfo}
                    onPress={() => setInfo(!hasInfo)}
                  />
                )}
              </View>
            </View>
          )}
          {isEditing && onEdit && (
            <PictureEditPromptForm
              mediaId={item._id}
              onSubmit={prompt => onEdit(item, prompt)}
              onClose={() => setEditing(false)}
            />
          )}
          {!isEditing && hasInfo && told.length > 0 && (
            <ScrollView style={[styles.info, { maxHeight: height * 0.45 }]} contentContainerStyle={styles.texts}>
              {told.map(key => (
                <View key={key}>
                  <Text style={styles.label}>{t(`storyMedia.${key}`)}</Text>
                  <Text selectable style={styles.text}>
                    {texts[key]}
                  </Text>
                </View>
              ))}
            </ScrollView>
          )}
        </MediaViewerFooter>
      </MediaViewerFrame>
      <ReportModal
        visible={isReporting}
        onClose={() => setReporting(false)}
        reportEndpoint={`media/${item._id}/report`}
        subtitle={t('report.contentSubtitle')}
        successMessage={t('report.contentSuccess')}
        onRemove={
          onDelete &&
          (() => {
            // Same order as in askToDelete but without a question of its own; the promise is
            // returned so that ReportModal can follow the deletion.
            onClose();
            return onDelete(item);
          })
        }
      />
    </>
  );
}

/**
 * With box-none the bar and the tool row take no touches themselves, so a press between their
 * buttons reaches the picture beneath. The gap stands in for a missing delete button and keeps the
 * close button at the right.
 */
const styles = StyleSheet.create({
  film: { flex: 1, justifyContent: 'center' },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  before: {
    ...TEXT_SIZES[14],
    overflow: 'hidden',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 99,
    color: palette.white,
    backgroundColor: palette.blackAlpha[60],
  },
  tools: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', pointerEvents: 'box-none' },
  column: { gap: 10 },
  gap: { width: 44 },
  info: { flexGrow: 0, borderRadius: 16, backgroundColor: palette.blackAlpha[80] },
  texts: { gap: 14, padding: 16 },
  label: { ...TEXT_SIZES[13], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  text: { ...TEXT_SIZES[15], color: palette.white },
});
