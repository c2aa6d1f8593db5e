/*
 * Shows the settings of a video form as one card. It keeps no state: the values come from the
 * form, controls report a partial form through onChoose, and the changed form returns as props.
 * Which controls appear depends on the form's kind, on what the model offers and on the helper
 * functions of the form, so switching the model can add or remove fields. A newly created gallery
 * is the exception and is reported through its own callback.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FolderPickerField } from '@/components/gallery/FolderPickerField';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { ChoiceField } from '@/components/kit/form/ChoiceField';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { NumberStepper } from '@/components/kit/form/NumberStepper';
import { findVideoSize, getLimitsOfVideoModel, listSizesOfVideoModel } from '@/helpers/media/videoRules';
import type { Gallery } from '@/types/media';
import {
  canChooseLength,
  canGenerateDraft,
  computeDraftCosts,
  getEffectiveResolution,
  getMaxVideoSeconds,
  listSuggestedVideoSeconds,
  type VideoForm,
} from './videoForm';

interface Props {
  form: VideoForm;
  galleries: readonly Gallery[];
  disabled: boolean;
  /** Changes one setting and those that depend on it. */
  onChoose: (choice: Partial<VideoForm>) => void;
  onCreateGallery: (gallery: Gallery) => void;
}

export function VideoFields({ form, galleries, disabled, onChoose, onCreateGallery }: Props) {
  const { t } = useTranslation();
  const { kind, model, ratio, duration } = form;
  // Taken from the helper and not straight from the form, so that the resolution buttons and the
  // pixel sizes shown for the ratios agree on one value.
  const resolution = getEffectiveResolution(form);
  // Without a model the list is empty. The buttons need at least two entries, because a single
  // resolution leaves nothing to choose.
  const resolutions = model?.resolutionOptions ?? [];
  // The flag in the form counts only while a draft is possible. If it is still true after a change
  // that rules drafts out, this is false and the resolution buttons stay usable.
  const isDraft = form.isDraft && canGenerateDraft(form);
  const sizes = listSizesOfVideoModel(model);
  // There may be no match for the current ratio and resolution. The field then shows neither a
  // value nor a size beneath it.
  const size = findVideoSize(model, ratio, resolution);
  // Suggested lengths in seconds. They set the same duration as the stepper, so both controls show
  // one value, and an empty list hides the buttons.
  const quick = listSuggestedVideoSeconds(form);
  // Ratio, resolution, fixed camera and sound are offered for this kind alone. The draft switch
  // and the length depend on their own helpers instead and can appear for other kinds too.
  const isCustom = kind === 'custom';
  // The sound switch is hidden only if the model says false outright; a missing model or an unset
  // flag still shows it. The camera switch is stricter and needs a start from text as well as a
  // particular provider.
  return (
    <Card>
      <FolderPickerField
        mediaType="video"
        label={t('videoGeneration.gallery')}
        fallback={t('imageGeneration.selectGallery')}
        galleries={galleries}
        gallery={form.gallery}
        onSelect={gallery => onChoose({ gallery })}
        onCreate={onCreateGallery}
        disabled={disabled}
      />
      {isCustom && sizes.length > 0 && (
        <ChoiceField
          label={t('videoGeneration.aspectRatio')}
          description={t('videoGeneration.aspectRatioTooltip')}
          required
          value={size?.label}
          subtext={size ? `${size.width}×${size.height}` : undefined}
          options={sizes.map(({ aspectRatio, label }) => {
            // Each ratio is looked up at the current resolution, so the list shows the pixels that
            // choosing it would give. A match of 1280 by 720 reads "1280×720", and the texts
            // change when another resolution is chosen.
            const shown = findVideoSize(model, aspectRatio, resolution);
            return { key: aspectRatio, label, description: `${shown?.width}×${shown?.height}` };
          })}
          selected={ratio}
          onSelect={key => onChoose({ ratio: key })}
          disabled={disabled}
        />
      )}
      {isCustom && resolutions.length > 1 && (
        <SingleChoiceButtons
          inLine
          title={t('videoGeneration.resolution')}
          value={resolution}
          options={resolutions.map(key => ({ key, title: key.toUpperCase() }))}
          onChange={key => onChoose({ resolution: key })}
          disabled={disabled || isDraft}
          note={isDraft ? t('videoGeneration.draft.resolutionPinned') : undefined}
        />
      )}
      {canGenerateDraft(form) && (
        <EditSwitch
          title={t('videoGeneration.draft.title')}
          tooltip={t(`videoGeneration.draft.${isDraft ? 'onHint' : 'offHint'}`, computeDraftCosts(form))}
          value={isDraft}
          onValueChange={value => onChoose({ isDraft: value })}
          disabled={disabled}
        />
      )}
      {canChooseLength(form) && (
        <View style={styles.length}>
          <NumberStepper
            title={t('videoGeneration.duration.title')}
            tooltip={t('videoGeneration.duration.subtitle')}
            value={duration}
            min={getLimitsOfVideoModel(model).shortest}
            max={getMaxVideoSeconds(form)}
            textOf={seconds => `${seconds}s`}
            onChange={seconds => onChoose({ duration: seconds })}
            disabled={disabled}
          />
          {quick.length > 0 && (
            <SingleChoiceButtons
              inLine
              label={t('videoGeneration.duration.title')}
              value={duration}
              options={quick.map(seconds => ({ key: seconds, title: `${seconds}s` }))}
              onChange={seconds => onChoose({ duration: seconds })}
              disabled={disabled}
            />
          )}
        </View>
      )}
      {isCustom && form.start === 'text' && model?.apiProvider === 'byteplus' && (
        <EditSwitch
          title={t('videoGeneration.cameraFixed.title')}
          tooltip={t('videoGeneration.cameraFixed.subtitle')}
          value={form.isCameraFixed}
          onValueChange={isCameraFixed => onChoose({ isCameraFixed })}
          disabled={disabled}
        />
      )}
      {isCustom && model?.hasAudio !== false && (
        <EditSwitch
          title={t('videoGeneration.audioToggle.title')}
          tooltip={t('videoGeneration.audioToggle.subtitle')}
          value={form.hasSound}
          onValueChange={hasSound => onChoose({ hasSound })}
          disabled={disabled}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ length: { gap: 10 } });
