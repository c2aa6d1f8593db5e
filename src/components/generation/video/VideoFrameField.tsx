/*
 * Holds one frame picture of a video and shows either the picture, with ways to view and remove
 * it, or an empty slot with an upload and a gallery button. The picture belongs to the parent:
 * uploading, choosing and removing all end in onChange. The only local state is whether an upload
 * is running, and it is always reported to the parent at the same time.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/components/kit/form/Field';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { palette } from '@/constants/palette';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { uploadOwnPictures } from '@/services/generation/ownPictures';
import { pick } from '@/services/pickerNavigation';
import type { MediaRecord } from '@/types/media';

interface Props {
  title: string;
  description: string;
  required?: boolean;
  hint: string;
  frame: MediaRecord | null;
  onChange: (frame: MediaRecord | null) => void;
  /** Reports whether a picture is being uploaded; generation has to wait for it. */
  onUploading: (isUploading: boolean) => void;
  galleryId?: string;
  /**
   * Hides the remove button and blocks both ways of adding a picture, but the present picture can
   * still be opened.
   */
  disabled: boolean;
  onView: (frame: MediaRecord) => void;
  /** Width divided by height, if the video's format is fixed. */
  ratio?: number;
}

/**
 * Width divided by height for a picture of unknown size, which gives a portrait shape of 3 to 4.
 */
const UPRIGHT = 0.75;

/**
 * A ratio passed in wins, and passing undefined counts as passing none. Otherwise the picture's
 * own size decides: 1920 by 1080 gives about 1.78. A missing or zero side falls back to the
 * constant, which also avoids dividing by zero. The default reads frame, so frame has to stand
 * before ratio in this list.
 */
export function VideoFrameField({
  title,
  description,
  required,
  hint,
  frame,
  onChange,
  onUploading,
  galleryId,
  disabled,
  onView,
  ratio = frame?.width && frame.height ? frame.width / frame.height : UPRIGHT,
}: Props) {
  const { t } = useTranslation();
  const isUnmounted = useIsUnmounted();
  const [isUploading, setUploading] = useState(false);
  // Changes the button's busy sign and the parent's knowledge together, so the two cannot drift
  // apart.
  const tell = (now: boolean) => {
    setUploading(now);
    onUploading(now);
  };
  async function upload() {
    try {
      // The busy state starts in the callback and not before the call, so an upload that never
      // reaches onPicked is not announced as running. Only the first picture is used, and an empty
      // result leaves the frame as it is.
      const [picture] = await uploadOwnPictures({ most: 1, galleryId, onPicked: () => tell(true) });
      // The upload may outlast this field. Once it is unmounted, the picture is dropped and no
      // message appears.
      if (picture && !isUnmounted()) {
        onChange(picture);
        showMessage(t('videoGeneration.frameImages.uploadSuccess'));
      }
    } catch (error) {
      // An empty error text falls through to the general upload message.
      if (!isUnmounted()) showMessage(userErrorMessage(error) || t('videoGeneration.error.uploadFrame'), 'error');
    }
    // Reached after success and after failure, because the catch block does not throw again. It
    // runs even if the field is gone: the parent waits for this report, and without it generation
    // would stay held up.
    tell(false);
  }
  async function choose() {
    const params = { mode: 'select', type: 'media', multiSelect: 'false' };
    // Null from the picker becomes an empty list, so leaving the gallery without a choice ends in
    // the same check as an empty selection.
    const [picture] = (await pick<MediaRecord[]>({ pathname: '/creation/gallery', params })) ?? [];
    if (!picture) return;
    onChange(picture);
    showMessage(t('videoGeneration.frameImages.imageSelected'));
  }
  return (
    <Field title={title} tooltip={description} required={required} style={styles.field}>
      {frame ? (
        <View style={styles.frame}>
          <PressableElement label={title} onPress={() => onView(frame)}>
            <Picture source={{ uri: frame.url }} contentFit="cover" style={[styles.picture, { aspectRatio: ratio }]} />
          </PressableElement>
          {!disabled && (
            <PressableElement
              label={`${t('common.remove')}, ${title}`}
              onPress={() => onChange(null)}
              style={styles.remove}
            >
              <Ionicons aria-hidden name="close" size={20} color={palette.white} />
            </PressableElement>
          )}
        </View>
      ) : (
        <View style={styles.slot}>
          <Ionicons aria-hidden name="image-outline" size={30} color={palette.whiteAlpha[60]} />
          <StyledText size="note" style={styles.hint}>
            {hint}
          </StyledText>
          <PillButton
            quiet
            height={44}
            label={t('generateVideo.upload')}
            spoken={`${t('generateVideo.upload')}, ${title}`}
            icon={<Ionicons aria-hidden name="cloud-upload-outline" size={18} color={palette.blue[100]} />}
            busy={isUploading}
            disabled={disabled}
            onPress={upload}
            style={styles.way}
          />
          <PillButton
            quiet
            height={44}
            label={t('generateVideo.gallery')}
            spoken={`${t('generateVideo.gallery')}, ${title}`}
            icon={<Ionicons aria-hidden name="images-outline" size={18} color={palette.blue[100]} />}
            disabled={disabled}
            onPress={choose}
            style={styles.way}
          />
        </View>
      )}
    </Field>
  );
}

/**
 * Each field asks for 150 and then grows, so two of them share a row where there is room and wrap
 * where there is not.
 */
const styles = StyleSheet.create({
  field: { flexGrow: 1, flexBasis: 150 },
  frame: { alignSelf: 'flex-start', maxWidth: '100%' },
  picture: { width: 170, maxWidth: '100%', borderRadius: 12 },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  slot: {
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[20],
  },
  hint: { textAlign: 'center' },
  way: { alignSelf: 'stretch' },
});
