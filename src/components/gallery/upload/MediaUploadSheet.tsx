/*
 * Shows a modal in which the user picks images or videos, checks them as thumbnails and uploads
 * them to a folder. The upload store holds the items and the progress, and the sheet renders from
 * its snapshots. Picked files pass a size check before they enter the store; sending then reports
 * the created records to the caller and chooses a message from the counts. One button serves for
 * upload, retry and done, depending on the state of the items.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { BYTES_PER_MB, FILE_STATUS_FAILED, MAX_IMAGE_SIZE_MB, MAX_VIDEO_SIZE_MB } from '@/constants/media';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { formatTotalSize } from '@/helpers/text/format';
import { showMessage } from '@/services/dialogs';
import { pickMediaFromDevice, showInvalidFilesMessage } from '@/services/uploads/deviceLibrary';
import { createMediaUpload } from '@/services/uploads/mediaUpload';
import type { Gallery, MediaRecord } from '@/types/media';
import { FolderPickerField } from '../FolderPickerField';
import { UploadThumb } from './UploadThumb';

interface Props {
  mediaType?: 'image' | 'video';
  /**
   * Target folder when `allowGallerySelect` is off; otherwise the folder chosen in the sheet is
   * used and this value is ignored.
   */
  galleryId?: string;
  allowGallerySelect?: boolean;
  /**
   * Called after each send that created something, also when other files of the same batch failed.
   */
  onUploadComplete?: (created: MediaRecord[]) => void;
  onClose: () => void;
}

/** Successful uploads are kept if others fail. */
export function MediaUploadSheet({
  mediaType = 'image',
  galleryId,
  allowGallerySelect = false,
  onUploadComplete,
  onClose,
}: Props) {
  const { t } = useTranslation();
  const { windowWidth } = useLayoutContext();
  // The initializer runs once, so the store and its items survive renders. A later change of
  // `mediaType` doesn't create a new store.
  const [upload] = useState(() => createMediaUpload(mediaType));
  const { items, progress } = useSyncExternalStore(upload.subscribe, upload.get, upload.get);
  // Stays 0 until the grid has been laid out, and no thumbnails are drawn before that.
  const [width, setWidth] = useState(0);
  const [chosenId, choose] = useState<string | null>(null);
  const folders = useServerRecord({
    key: mediaType,
    enabled: allowGallerySelect,
    load: async () => (await api.get<Gallery[]>('galleries', { params: { mediaType } })).data ?? [],
  });

  const galleries = folders.value ?? [];
  // The user's choice wins, then the default folder, then the first one. It is undefined while the
  // list is loading or empty, and the send then passes no folder id.
  const target =
    galleries.find(({ _id }) => _id === chosenId) ?? galleries.find(({ isDefault }) => isDefault) ?? galleries[0];
  const isVideo = mediaType === 'video';
  const max = isVideo ? MAX_VIDEO_SIZE_MB : MAX_IMAGE_SIZE_MB;
  const isUploading = progress !== null;
  // An item with a created record doesn't count as failed, whatever its status says.
  const failed = items.filter(({ status, created }) => !created && status === FILE_STATUS_FAILED).length;
  // The length check is needed because `every` is true for an empty array, which would make an
  // empty sheet count as done.
  const isDone = items.length > 0 && items.every(({ created }) => created);

  // Collects two kinds of refusals, those from the picker and those for size, and shows them in a
  // single message. The remaining files are added even if others were refused.
  async function add() {
    try {
      const refused: string[] = [];
      const picked = await pickMediaFromDevice(mediaType, { isMany: true, onRefused: lines => refused.push(...lines) });
      // A file of unknown size counts as 0 and passes. A file of exactly the maximum size passes
      // too, since only larger ones are refused.
      const isTooLarge = ({ fileSize }: { fileSize?: number }) => (fileSize ?? 0) / BYTES_PER_MB > max;
      for (const { fileName, fileSize } of picked.filter(isTooLarge)) {
        // The assertion holds because a file without a size never gets through the filter above.
        const size = (fileSize! / BYTES_PER_MB).toFixed(1);
        refused.push(`${fileName ?? 'Unknown'}: ${t('gallery.upload.fileTooLarge', { size, max })}`);
      }
      if (refused.length) showInvalidFilesMessage(refused);
      upload.add(picked.filter(one => !isTooLarge(one)));
    } catch (error) {
      showMessage((error as Error).message, 'error');
    }
  }

  // Also handles the press on the finished sheet, where it just closes. `failed` from the result
  // hides the outer count on purpose of scope: the outer one belongs to the render before this
  // send.
  async function send() {
    if (isDone) return onClose();
    try {
      const { created, failed, refused, why } = await upload.send(allowGallerySelect ? target?._id : galleryId);
      // Comes before the messages and before closing, so the caller learns of the new records even
      // after a partial failure.
      if (created.length) onUploadComplete?.(created);
      // Refused files take precedence over the other messages. The sheet then closes only if
      // nothing failed and at least one record was created, so a batch with refusals alone leaves
      // it open.
      if (refused.length) {
        showInvalidFilesMessage(refused.map(name => `${name}: ${t('gallery.upload.noPicture')}`));
        if (!failed && created.length) onClose();
      } else if (!failed) {
        showMessage(t('gallery.upload.uploadSuccess'));
        onClose();
      } else if (created.length) {
        // The sheet stays open here and in the next case, so the failed items can be sent again.
        showMessage(t('gallery.upload.partialSuccess', { successful: created.length, failed }), 'warning');
      } else {
        showMessage([t('gallery.upload.allUploadsFailed'), why].filter(Boolean).join(': '), 'error');
      }
    } catch (error) {
      showMessage(`${t('gallery.upload.uploadFailed')}: ${userErrorMessage(error)}`, 'error');
    }
  }

  // The window decides the number of columns, but the measured grid decides their size: a 390 wide
  // window gives 3 columns, and a 360 wide grid gives floor((360 - 16) / 3) = 114. Rounding down
  // keeps the row at 358, so the last thumbnail doesn't wrap. An unmeasured grid gives a negative
  // size, which the `size > 0` checks catch.
  const columns = windowWidth >= 1024 ? 6 : windowWidth >= 768 ? 5 : windowWidth >= 480 ? 4 : 3;
  const size = Math.floor((width - GAP * (columns - 1)) / columns);
  // `progress` is null outside an upload, hence the defaults. `overall` is a fraction: 0.426
  // becomes 43 percent.
  const { completed = 0, total = items.length, overall = 0 } = progress ?? {};
  const percent = Math.round(overall * 100);
  // A running upload comes first, then failures. With 5 items of which 2 failed, the counter gets
  // `ok` 3 and `total` 5.
  const summary = isUploading
    ? t('gallery.upload.uploadingCounter', { completed, total })
    : failed
      ? t('gallery.upload.partialCounter', { ok: items.length - failed, total: items.length })
      : t('gallery.upload.headerSummary', {
          count: items.length,
          size: formatTotalSize(items.map(({ file }) => file)),
        });
  // Must test in the same order as `send` acts: when everything is created the label says done,
  // and the press closes the sheet.
  const action = isUploading
    ? t('gallery.upload.uploading', { completed, total })
    : isDone
      ? t('common.done')
      : failed
        ? t('gallery.upload.retryFailed', { count: failed })
        : t('gallery.upload.uploadToGallery');
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('gallery.upload.uploadToGallery')}
      onClose={onClose}
      dismissDisabled={isUploading}
      maxWidth={720}
    >
      <View style={styles.body}>
        {items.length ? (
          <>
            <Text role="status" style={styles.summary}>
              {summary}
            </Text>
            <View onLayout={(event: LayoutChangeEvent) => setWidth(event.nativeEvent.layout.width)} style={styles.grid}>
              {size > 0 &&
                items.map(item => (
                  <UploadThumb
                    key={item.id}
                    item={item}
                    isVideo={isVideo}
                    isUploading={isUploading}
                    size={size}
                    onRemove={() => upload.remove(item.id)}
                  />
                ))}
              {size > 0 && !isUploading && !failed && (
                <PressableElement
                  label={t('gallery.upload.addMore')}
                  onPress={add}
                  style={[styles.more, { width: size, height: size }]}
                >
                  <Ionicons aria-hidden name="add" size={30} color={palette.blue[100]} />
                  <Text style={styles.hint}>{t('gallery.upload.addMore')}</Text>
                </PressableElement>
              )}
            </View>
          </>
        ) : (
          <PressableElement onPress={add} style={[styles.more, styles.empty]}>
            <Ionicons aria-hidden name={isVideo ? 'videocam' : 'images'} size={44} color={palette.blue[100]} />
            <StyledText size="title">
              {t(isVideo ? 'gallery.upload.emptyTitleVideo' : 'gallery.upload.emptyTitle')}
            </StyledText>
            <Text style={styles.hint}>{t('gallery.upload.emptySubtitle', { max })}</Text>
          </PressableElement>
        )}
        {allowGallerySelect && (
          <FolderPickerField
            label={t('gallery.upload.uploadTo')}
            fallback={folders.isLoading ? t('common.loading') : t('gallery.upload.defaultFolder')}
            mediaType={mediaType}
            galleries={galleries}
            gallery={target ?? null}
            onSelect={({ _id }) => choose(_id)}
            onCreate={created => {
              // The new folder has to be in the list as well as chosen, since `target` is looked
              // up by id in `galleries` and would otherwise fall back to the default folder.
              folders.setValue([created, ...galleries]);
              choose(created._id);
            }}
            disabled={isUploading || !galleries.length}
          />
        )}
        {isUploading && (
          <View role="progressbar" aria-valuenow={percent} aria-label={summary} style={styles.progress}>
            <View style={styles.track}>
              <View {...highContrastFillProps} style={[styles.bar, { width: `${percent}%` }]} />
            </View>
            <Text style={styles.percent}>{percent}%</Text>
          </View>
        )}
        {items.length > 0 && (
          <PillButton
            label={action}
            busy={isUploading}
            disabled={isUploading}
            icon={failed ? <Ionicons aria-hidden name="refresh" size={19} color={palette.white} /> : undefined}
            onPress={send}
          />
        )}
      </View>
    </ReusableModal>
  );
}

/**
 * Used both by the grid style and by the size calculation; if the two differed, rows would wrap
 * early or leave a space.
 */
const GAP = 8;

/**
 * `more` styles both the small add tile and the large empty box; `empty` follows it in the style
 * array and so overrides its gap and radius. Tabular digits keep the counters from shifting as
 * they change.
 */
const styles = StyleSheet.create({
  body: { gap: 16, padding: 16, paddingTop: 8 },
  summary: { ...TEXT_SIZES[14], color: palette.blueGray[200], fontVariant: ['tabular-nums'] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 12,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.blueAlpha[40],
    backgroundColor: palette.blueAlpha[8],
  },
  empty: { gap: 8, paddingVertical: 36, borderRadius: 20 },
  hint: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  track: { flex: 1, height: 8, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[12] },
  bar: { height: '100%', borderRadius: 4, backgroundColor: palette.pink[250] },
  percent: { ...TEXT_SIZES[14], minWidth: 40, color: palette.white, fontVariant: ['tabular-nums'], textAlign: 'right' },
});
