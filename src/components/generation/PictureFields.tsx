/*
 * Lays out the settings of the picture form for both generating and editing: model, quality, size,
 * composition, folder and background removal. The form belongs to the parent, and fields report
 * their changes as partial updates. Choosing a model is the exception, since the other settings
 * depend on it: `choose` trims the reference pictures and replaces the whole form. Prices are
 * computed anew from the form on each render, so every change shows in them at once.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FolderPickerField } from '@/components/gallery/FolderPickerField';
import { getCreditTypesForModel, getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { Card } from '@/components/kit/form/Card';
import { ChoiceField } from '@/components/kit/form/ChoiceField';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { StyledText } from '@/components/kit/StyledText';
import { COMPOSITION_TYPES } from '@/constants/media';
import { getModelPrice } from '@/helpers/text/prices';
import { showMessage } from '@/services/dialogs';
import type { CompositionType, Gallery, GenerationModel, SizePreset } from '@/types/media';
import { ModelField } from './ModelField';
import {
  changePictureModel,
  computePictureCost,
  getMaxReferencePictures,
  isCustomPictureSize,
  type PictureForm,
  type PictureFormOptions,
} from './pictureForm';

/**
 * `onChange` takes only the fields that differ, while `setForm` takes a complete form. `texts`
 * selects the group of translations, and `isEdit` the rules for references and cost.
 */
interface Props {
  texts: 'imageGeneration' | 'imageEdit';
  isEdit: boolean;
  form: PictureForm;
  lists: PictureFormOptions;
  disabled: boolean;
  onChange: (changes: Partial<PictureForm>) => void;
  setForm: (form: PictureForm) => void;
  onCreateGallery: (gallery: Gallery) => void;
}

/**
 * Stands in the form's `size` when no preset is chosen. Its zeros are not a real size, as the
 * typed sides are kept in the form's `width` and `height`. Presets are searched first on
 * selection, so none of them may use the key "custom".
 */
const CUSTOM: SizePreset = { key: 'custom', label: 'Custom', width: 0, height: 0, aspectRatio: 'Custom' };

/**
 * Turns a label into a translation key: each run of other characters is dropped and the character
 * after it raised. "Ultra Wide (21:9)" becomes "ultraWide219".
 */
const inCamelCase = (words: string) =>
  words.toLowerCase().replace(/[^a-z\d]+(.?)/g, (_, next: string) => next.toUpperCase());

export function PictureFields({ texts, isEdit, form, lists, disabled, onChange, setForm, onCreateGallery }: Props) {
  const { t } = useTranslation();
  const { model, size, quality, composition } = form;
  const unit = t(getCreditUnitTextKey(getCreditTypesForModel(model)));
  // Without a model or size settings there are no presets and no limits, and the size field is
  // left out. Presets are sorted into a new array, so the model's own list keeps its order, and
  // one without `order` counts as 0. The limits are only displayed here; typed numbers are not
  // clamped to them.
  const { presets = [], customDimensions: limits } = model?.sizeConfig ?? {};
  // The quality field appears only with at least two options, since a single one leaves nothing to
  // choose.
  const qualities = model?.qualityConfig?.enabled ? (model.qualityConfig.options ?? []) : [];
  // The key itself is the fallback text, so a quality without a translation still gets a readable
  // name.
  const qualityName = (key: string) => t(`imageGeneration.qualities.${key}`, key);
  // Falls back to the preset's own label if there is no translation for it.
  const sizeName = (label: string) => t(`imageEdit.sizeLabels.${inCamelCase(label)}`, label);
  const detailOf = ({ aspectRatio, width, height }: SizePreset) => `${aspectRatio} · ${width}×${height}`;

  // Switches the model and adapts the form to it. When editing, five references and a limit of
  // three give `removed` = 2: the user is warned, and the first three are kept.
  function choose(next: GenerationModel) {
    const max = getMaxReferencePictures(next);
    // Zero or negative means that everything fits. When generating, it is 0, so the references are
    // left alone.
    const removed = isEdit ? form.references.length - max : 0;
    if (removed > 0) showMessage(t('imageEdit.warning.imagesRemovedDueToModelLimit', { removed, max }), 'warning');
    const references = removed > 0 ? form.references.slice(0, max) : form.references;
    // The references are cut before the form is handed on, so `changePictureModel` works with a
    // list that fits the new model.
    setForm(changePictureModel({ ...form, references }, next, isEdit));
  }
  // Estimates what the current form would cost with another model, without changing the form.
  function computePriceWithModel(one: GenerationModel) {
    // Cut to the model's limit, as choosing it would do when editing: four references count as two
    // for a model that takes two.
    const references = form.references.slice(0, getMaxReferencePictures(one));
    // The chosen quality belongs to the current model's options, so other models are priced
    // without one.
    const quality = one._id === model?._id ? form.quality : null;
    return computePictureCost({ ...form, model: one, references, quality }, isEdit);
  }
  // A function that returns elements, not a component: a component defined in here would be a new
  // type on each render, and its input would lose focus while typing. Only digits are kept, so
  // "1,024 px" is stored as the text "1024", and an emptied field as an empty text.
  const side = (name: 'width' | 'height') => (
    <EditInput
      title={t(`${texts}.${name}`)}
      required
      value={form[name]}
      onChangeText={text => onChange({ [name]: text.replace(/\D/g, '') })}
      containerStyles={styles.side}
      inputProps={{
        inputMode: 'numeric',
        placeholder: '0',
        editable: !disabled,
        accessibilityHint: t(`imageGeneration.enter${name === 'width' ? 'Width' : 'Height'}`),
      }}
      foot={<StyledText size="small">{t('common.px')}</StyledText>}
    />
  );
  return (
    <Card>
      <ModelField
        label={t(`${texts}.selectModel`)}
        description={t(`${texts}.modelTooltip`)}
        required
        models={lists.models}
        model={model}
        priceOf={computePriceWithModel}
        onSelect={choose}
        disabled={disabled}
      />
      {qualities.length > 1 && (
        <ChoiceField
          label={t('imageGeneration.quality')}
          description={t('imageGeneration.qualityTooltip')}
          value={quality ? qualityName(quality) : undefined}
          subtext={`${computePictureCost(form, isEdit)} ${unit}`}
          options={qualities.map(({ key }) => ({
            key,
            label: qualityName(key),
            description: `${computePictureCost(form, isEdit, key)} ${unit}`,
          }))}
          selected={quality}
          onSelect={key => onChange({ quality: key })}
          disabled={disabled}
        />
      )}
      {(presets.length > 0 || limits?.enabled) && (
        <ChoiceField
          label={t(`${texts}.aspectRatio`)}
          description={t(`${texts}.aspectRatioTooltip`)}
          required
          value={isCustomPictureSize(size) ? t(`${texts}.customDimensions`) : size ? sizeName(size.label) : undefined}
          subtext={size && !isCustomPictureSize(size) ? detailOf(size) : undefined}
          options={[
            ...presets
              .toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0))
              .map(preset => ({ key: preset.key, label: sizeName(preset.label), description: detailOf(preset) })),
            ...(limits?.enabled
              ? [
                  {
                    key: CUSTOM.key,
                    label: t(`${texts}.customDimensions`),
                    description: t(`${texts}.customDimensionsDesc`),
                  },
                ]
              : []),
          ]}
          selected={size?.key}
          onSelect={key => onChange({ size: presets.find(preset => preset.key === key) ?? CUSTOM })}
          disabled={disabled}
        />
      )}
      {isCustomPictureSize(size) && (
        <View style={styles.custom}>
          <View style={styles.sides}>
            {side('width')}
            {side('height')}
          </View>
          {limits && (
            <StyledText size="small">
              {[
                limits.minWidth && `${t(`${texts}.min`)}: ${limits.minWidth}×${limits.minHeight}`,
                limits.maxWidth && `${t(`${texts}.max`)}: ${limits.maxWidth}×${limits.maxHeight}`,
                limits.multiplier && t(`${texts}.divisibleBy`, { multiplier: limits.multiplier }),
              ]
                .filter(Boolean)
                .join(' · ')}
            </StyledText>
          )}
        </View>
      )}
      <ChoiceField
        label={t(`${texts}.compositionType`)}
        description={t(`${texts}.compositionTooltip`)}
        required
        value={t(`${texts}.compositionTypes.${composition}`)}
        options={COMPOSITION_TYPES.map(key => ({ key, label: t(`${texts}.compositionTypes.${key}`) }))}
        selected={composition}
        onSelect={key => onChange({ composition: key as CompositionType })}
        disabled={disabled}
      />
      <FolderPickerField
        galleries={lists.galleries}
        gallery={form.gallery}
        onSelect={gallery => onChange({ gallery })}
        onCreate={onCreateGallery}
        disabled={disabled}
      />
      {lists.removers.length > 0 && (
        <EditSwitch
          title={t('imageGeneration.autoRemoveBackground')}
          tooltip={t('imageGeneration.autoRemoveBackgroundDesc')}
          value={form.cutsOut}
          onValueChange={cutsOut => onChange({ cutsOut })}
          disabled={disabled}
        />
      )}
      {form.cutsOut && (
        <ModelField
          label={t('backgroundRemoval.model')}
          description={t('backgroundRemoval.selectModelForRemoval')}
          models={lists.removers}
          model={form.remover}
          priceOf={one => getModelPrice(one, { inputImageCount: 1 })}
          onSelect={remover => onChange({ remover })}
          disabled={disabled}
        />
      )}
    </Card>
  );
}

/**
 * `flex: 1` gives width and height equal halves of the row.
 */
const styles = StyleSheet.create({
  custom: { gap: 8 },
  sides: { flexDirection: 'row', gap: 12 },
  side: { flex: 1 },
});
