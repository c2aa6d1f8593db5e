/*
 * Shows what a video is made from: the kind of start, the role of the pictures, the frame slots,
 * the reference pictures and the sounds. The form lives in the parent, and two paths lead back to
 * it. Plain choices are sent as partial forms, while pictures and sounds are sent as update
 * functions applied to the form of that moment. The model's lists and limits, the loop kind and
 * the helpers of the form decide which fields are visible.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '@/components/kit/form/ChoiceField';
import { palette } from '@/constants/palette';
import {
  getLimitsOfVideoModel,
  listInputKindsOfVideoModel,
  listReferenceRolesOfVideoModel,
} from '@/helpers/media/videoRules';
import type { MediaRecord, VideoRole, VideoStart } from '@/types/media';
import { ReferencePictures } from '../ReferencePictures';
import { SoundsField } from './SoundsField';
import { VideoFrameField } from './VideoFrameField';
import { hasFirstFrame, hasLastFrame, hasReferenceInputs, type VideoForm } from './videoForm';

interface Props {
  form: VideoForm;
  pictureGalleryId?: string;
  disabled: boolean;
  onChoose: (choice: Partial<VideoForm>) => void;
  /** Receives an update function, because pictures arrive after their upload. */
  change: (change: (now: VideoForm) => VideoForm) => void;
  /**
   * The name is that of the form's frame slot, which lets the parent tell two simultaneous uploads
   * apart.
   */
  onUploading: (name: string, isUploading: boolean) => void;
  onView: (item: MediaRecord) => void;
}

type IconName = ComponentProps<typeof Ionicons>['name'];
/**
 * The type check demands an icon for every kind of start, so adding a kind without one fails to
 * compile. Here "text" is also the name of an icon.
 */
const STARTS = { text: 'text', image: 'images-outline' } as const satisfies Record<VideoStart, IconName>;
/**
 * The text is the stem of two translation keys: "firstFrame" leads to generateVideo.firstFrame for
 * the label and generateVideo.firstFrameDesc for the description. Changing a stem therefore
 * requires both entries in the translations.
 */
const ROLES = {
  first_frame: { icon: 'play-circle-outline', text: 'firstFrame' },
  first_and_last: { icon: 'git-compare-outline', text: 'firstAndLastFrame' },
  reference: { icon: 'color-wand-outline', text: 'referenceImage' },
} as const satisfies Record<VideoRole, { icon: IconName; text: string }>;

const sign = (name: IconName) => <Ionicons aria-hidden name={name} size={24} color={palette.blue[100]} />;

export function VideoInputFields({ form, pictureGalleryId, disabled, onChoose, change, onUploading, onView }: Props) {
  const { t } = useTranslation();
  const { kind, model, start, role, references } = form;
  // With a single kind of start there is nothing to decide, so that field is left out. The role
  // field has no such check and appears whenever a video that is not a loop starts from pictures.
  const starts = listInputKindsOfVideoModel(model);
  const roles = listReferenceRolesOfVideoModel(model);
  // The limits are renamed where the form already uses the name: references above is the list of
  // pictures, while max is how many are allowed. A limit of zero sounds hides the sound field.
  const {
    references: max,
    films: videos,
    filmSeconds: videoSeconds,
    sounds,
    soundSeconds,
  } = getLimitsOfVideoModel(model);
  // A loop has neither a start nor a role to choose. Its frame gets its own texts and a fixed
  // ratio of 0.75; other frames pass undefined and so take the ratio of their picture.
  const isLoop = kind === 'loop';
  // The last frame is drawn inside the block of the first one, so it needs both conditions to
  // hold. It is not marked as required.
  const isPair = hasLastFrame(form);
  // Builds the properties shared by both slots, so that the slot's name alone decides which part
  // of the form is read, written and reported.
  const frame = (name: 'firstFrame' | 'lastFrame') => ({
    frame: form[name],
    // If both frames are uploading, each result is merged into the form as it then stands.
    // Spreading the form of this render instead would let the later upload wipe out the earlier
    // one.
    onChange: (picture: MediaRecord | null) => change(now => ({ ...now, [name]: picture })),
    onUploading: (isUploading: boolean) => onUploading(name, isUploading),
    galleryId: pictureGalleryId,
    disabled,
    onView,
  });
  // The choice fields hand back plain keys; the casts hold because the options were built from the
  // typed lists. The reference update receives a copy of the list, so even an update that alters
  // it in place leaves the previous form's list alone.
  return (
    <>
      {!isLoop && starts.length > 1 && (
        <ChoiceField
          label={t('videoGeneration.inputMode.title')}
          description={t(`videoGeneration.inputModeDescription.${start}`)}
          value={t(`videoGeneration.inputMode.${start}`)}
          options={starts.map(key => ({
            key,
            icon: sign(STARTS[key]),
            label: t(`videoGeneration.inputMode.${key}`),
            description: t(`videoGeneration.inputModeDescription.${key}Modal`),
          }))}
          selected={start}
          onSelect={key => onChoose({ start: key as VideoStart })}
          disabled={disabled}
        />
      )}
      {!isLoop && start === 'image' && (
        <ChoiceField
          label={t('generateVideo.imageRole')}
          description={t(`generateVideo.${ROLES[role].text}Desc`)}
          value={t(`generateVideo.${ROLES[role].text}`)}
          required
          options={roles.map(key => ({
            key,
            icon: sign(ROLES[key].icon),
            label: t(`generateVideo.${ROLES[key].text}`),
            description: t(`generateVideo.${ROLES[key].text}Desc`),
          }))}
          selected={role}
          onSelect={key => onChoose({ role: key as VideoRole })}
          disabled={disabled}
        />
      )}
      {hasFirstFrame(form) && (
        <View style={styles.frames}>
          <VideoFrameField
            {...frame('firstFrame')}
            title={t(isLoop ? 'videoGeneration.frameImages.loopTitle' : 'videoGeneration.frameImages.firstFrame')}
            description={t(
              isLoop ? 'videoGeneration.frameImages.loopSubtitle' : 'videoGeneration.frameImages.firstFrameSubtitle',
            )}
            required
            hint={t(isLoop ? 'generateVideo.addFrameImage' : 'generateVideo.addFirstFrame')}
            ratio={isLoop ? 0.75 : undefined}
          />
          {isPair && (
            <VideoFrameField
              {...frame('lastFrame')}
              title={t('videoGeneration.frameImages.lastFrame')}
              description={t('videoGeneration.frameImages.lastFrameSubtitle')}
              hint={t('generateVideo.addLastFrame')}
            />
          )}
        </View>
      )}
      {hasReferenceInputs(form) && (
        <ReferencePictures
          title={t('generateVideo.referenceImage')}
          pictures={references}
          onChange={next => change(now => ({ ...now, references: next([...now.references]) }))}
          most={max}
          films={{ most: videos, seconds: videoSeconds }}
          hasTags
          galleryId={pictureGalleryId}
          disabled={disabled}
          onView={onView}
        />
      )}
      {hasReferenceInputs(form) && sounds > 0 && (
        <SoundsField
          sounds={form.sounds}
          most={sounds}
          seconds={soundSeconds}
          onChange={how => change(now => ({ ...now, sounds: how(now.sounds) }))}
          disabled={disabled}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ frames: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } });
