/*
 * Lets the user fill a limited list of reference pictures and, if allowed, videos, from the
 * gallery or from the device. The parent owns the one list that holds both kinds; this component
 * splits it by type into two rows and sends each change back as an update function. Each way of
 * adding first checks what was chosen, then appends, then shows one message about the outcome.
 * Only the two upload flags are local state, and after an upload they are touched only while the
 * component is still mounted.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FieldLabel } from '@/components/kit/form/FieldLabel';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { TEXT_STYLES } from '@/constants/textSizes';
import { moveItem } from '@/helpers/flow/moveItem';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { uploadOwnPictures } from '@/services/generation/ownPictures';
import { pick } from '@/services/pickerNavigation';
import { pickMediaFromDevice } from '@/services/uploads/deviceLibrary';
import { createMediaUpload } from '@/services/uploads/mediaUpload';
import type { MediaRecord } from '@/types/media';
import { ReferenceMediaRow } from './ReferenceMediaRow';
import { selectUsableReferenceVideos } from './referenceVideos';

interface Props {
  title: string;
  pictures: readonly MediaRecord[];
  /** Receives an update function, because uploads and picks may finish in any order. */
  onChange: (change: (now: MediaRecord[]) => MediaRecord[]) => void;
  /**
   * Limit for images and videos together; with 1, the count, the multiple choice and the success
   * message for pictures are dropped.
   */
  most: number;
  galleryId?: string;
  disabled: boolean;
  onView: (picture: MediaRecord) => void;
  /** Also accepts videos: maximum number, and maximum total length in seconds. */
  films?: { most: number; seconds: number | null };
  /** Shows the name that the prompt uses for each picture, such as "@Image1". */
  hasTags?: boolean;
}

const isVideo = ({ type }: MediaRecord) => type === 'video';

export function ReferencePictures({
  title,
  pictures,
  onChange,
  most: max,
  galleryId,
  disabled,
  onView,
  films: videos = { most: 0, seconds: null },
  hasTags = false,
}: Props) {
  const { t } = useTranslation();
  const isUnmounted = useIsUnmounted();
  const [uploading, setUploading] = useState({ image: false, video: false });
  const free = max - pictures.length;
  const isMany = max > 1;
  const known = pictures.filter(isVideo);
  // Videos are bound by two limits at once. With 9 places in all, 3 of them open to videos, and 5
  // items chosen of which 2 are videos, 4 places are free but only min(4, 1) = 1 for a video.
  const freeVideos = Math.min(free, videos.most - known.length);

  // Compares ids with the list as it is when the update runs, not as it was when the pick began,
  // so an item that arrived meanwhile isn't added twice. The cut at the end keeps the limit even
  // if two additions together exceed it.
  const append = (fresh: readonly MediaRecord[]) =>
    onChange(now => [...now, ...fresh.filter(one => now.every(({ _id }) => _id !== one._id))].slice(0, max));
  // Looks at the list of the render in which the flow started. That serves the messages and the
  // selection; `append` checks again on the current list.
  const isNew = ({ _id }: MediaRecord) => pictures.every(picture => picture._id !== _id);

  // Warns if something was chosen but all of it is already listed; an empty choice stays silent.
  // The number in the success message is held to the free places, so 5 new pictures with 3 places
  // free are reported as 3.
  function add(chosen: readonly MediaRecord[], isUploaded = false) {
    const fresh = chosen.filter(isNew);
    if (chosen.length && !fresh.length) return showMessage(t('imageEdit.warning.allImagesAlreadyAdded'), 'warning');
    append(fresh);
    const key = isUploaded ? 'imageEdit.success.imagesUploaded' : 'imageEdit.success.imagesAdded';
    if (fresh.length && isMany) showMessage(t(key, { count: Math.min(fresh.length, free) }));
  }
  // Route parameters travel as text, hence the template strings around the flag and the number. A
  // pick that gives back nothing counts as an empty choice.
  async function choose() {
    const params = { mode: 'select', type: 'media', multiSelect: `${isMany}`, maxSelect: `${free}` };
    add((await pick<MediaRecord[]>({ pathname: '/creation/gallery', params })) ?? []);
  }
  // Sets the type on each record, because that field alone decides in which row an item appears.
  // What was added and what was refused share one message, which turns into a warning as soon as
  // there is a problem.
  function addVideos(chosen: readonly MediaRecord[], problems: readonly string[]) {
    append(chosen.map(one => ({ ...one, type: 'video' })));
    const added = chosen.length > 0 && t('videoGeneration.success.videosAdded', { count: chosen.length });
    const lines = [added, ...problems].filter(Boolean);
    if (lines.length) showMessage(lines.join('\n'), problems.length ? 'warning' : 'success');
  }
  // Generic, so that gallery records and files from the device pass the same limits and come back
  // in their own type. Problems arrive as a key with values and are translated here.
  function fitting<Video extends Parameters<typeof selectUsableReferenceVideos>[0][number]>(picked: readonly Video[]) {
    const fit = selectUsableReferenceVideos(picked, { places: freeVideos, seconds: videos.seconds, known });
    return { films: fit.films, problems: fit.problems.map(([key, values]) => t(key, values)) };
  }
  async function chooseVideos() {
    const params = { mode: 'select', multiSelect: `${freeVideos > 1}`, maxSelect: `${freeVideos}` };
    const chosen = (await pick<MediaRecord[]>({ pathname: '/creation/video-gallery', params })) ?? [];
    // A missing, zero or unreadable duration fails this test, since such a video can't be counted
    // towards the total length. Videos already listed are dropped before `fitting`, so they don't
    // use up a free place.
    const timed = chosen.filter(({ duration }) => Number(duration) > 0);
    const { films: videos, problems } = fitting(timed.filter(isNew));
    if (timed.length < chosen.length) problems.unshift(t('videoGeneration.error.videoMissingDuration'));
    addVideos(videos, problems);
  }

  // Common frame of both uploads: it reports what `work` throws and then clears the busy flag for
  // its kind, whether or not the work succeeded. The flag is set inside `work`, once something has
  // been picked. The update function leaves the other kind's flag alone, as both uploads may run
  // at once.
  async function upload(kind: 'image' | 'video', work: () => Promise<void>) {
    try {
      await work();
    } catch (error) {
      if (!isUnmounted()) showMessage(t('imageEdit.error.uploadFailed', { error: userErrorMessage(error) }), 'error');
    }
    if (!isUnmounted()) setUploading(now => ({ ...now, [kind]: false }));
  }
  const uploadPictures = () =>
    upload('image', async () => {
      const uploaded = await uploadOwnPictures({
        most: free,
        galleryId,
        onPicked(selected) {
          setUploading(now => ({ ...now, image: true }));
          if (selected > free)
            showMessage(t('imageEdit.warning.tooManyImagesSelected', { selected, max: free }), 'warning');
        },
      });
      if (!isUnmounted()) add(uploaded, true);
    });
  const uploadVideos = () =>
    upload('video', async () => {
      const { films: videos, problems } = fitting(await pickMediaFromDevice('video', { isMany: freeVideos > 1 }));
      // If nothing fits, the reasons are shown and no upload starts; if nothing was picked and
      // there are no problems, `addVideos` says nothing.
      if (!videos.length) return addVideos([], problems);
      setUploading(now => ({ ...now, video: true }));
      const batch = createMediaUpload('video', { descriptionOf: () => '' });
      batch.add(videos);
      // Some videos may have been created even when `why` is set, so those are added and the
      // reason joins the earlier problems.
      const { created, why } = await batch.send();
      if (!isUnmounted())
        addVideos(created, why ? [...problems, t('imageEdit.error.uploadFailed', { error: why })] : problems);
    });

  const row = {
    hasTags,
    hasTitle: videos.most > 0,
    disabled,
    onView,
    onRemove: ({ _id }: MediaRecord) => onChange(now => now.filter(one => one._id !== _id)),
    // Both places are looked up in the whole list, because the row shows only one kind. In a list
    // of image, video, image, moving the last image earlier passes places 2 and 0, although the
    // images are numbers 1 and 0 in their row.
    onMove: (item: MediaRecord, neighbour: MediaRecord) =>
      onChange(now => {
        const placeOf = ({ _id }: MediaRecord) => now.findIndex(one => one._id === _id);
        return moveItem(now, placeOf(item), placeOf(neighbour));
      }),
  };
  return (
    <View style={styles.area}>
      <View style={styles.head}>
        <FieldLabel title={title} required />
        {isMany && (
          <Text style={styles.count}>
            {pictures.length}/{max}
          </Text>
        )}
      </View>
      <ReferenceMediaRow
        {...row}
        kind="image"
        items={pictures.filter(one => !isVideo(one))}
        canAdd={free > 0}
        isUploading={uploading.image}
        onChoose={choose}
        onUpload={uploadPictures}
      />
      {videos.most > 0 && (
        <ReferenceMediaRow
          {...row}
          kind="video"
          items={known}
          canAdd={freeVideos > 0}
          isUploading={uploading.video}
          onChoose={chooseVideos}
          onUpload={uploadVideos}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { ...TEXT_STYLES.note, fontVariant: ['tabular-nums'] },
});
