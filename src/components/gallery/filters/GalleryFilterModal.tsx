/*
 * Edits gallery filters in a dialog of collapsible cards, working on a draft that reaches the
 * caller only on confirmation. The outer component keeps a cache of model lists, while the inner
 * one is mounted for each opening and copies the current filters. The media type, mode and draft
 * together decide which sections appear, so choosing a source or model can add or remove cards at
 * once. Each section supplies its options, current value and summary through shared helpers, with
 * models and durations handled separately.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { NumberInput } from '@/components/kit/form/NumberInput';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MediaType } from '@/types/media';
import { changeGalleryFilter, FILTER_OPTIONS, type GalleryFilterName, type GalleryFilters } from './galleryFilters';
import { type ModelsUsedForMediaCache, type ModelUsedForMedia, useModelsUsedForMedia } from './useModelsUsedForMedia';

interface Props {
  visible: boolean;
  onClose: () => void;
  mediaType: MediaType;
  /** Folders can only be filtered by their use. */
  mode?: 'media' | 'album';
  showStarredFilter?: boolean;
  filters: GalleryFilters;
  onApply: (filters: GalleryFilters) => void;
}

export function GalleryFilterModal({ visible, ...props }: Props) {
  // Held here, above the part that unmounts on closing, so the same map is passed in at the next
  // opening; the initializer function creates it only once.
  const [known] = useState<ModelsUsedForMediaCache>(() => new Map());
  return visible && <Filters {...props} known={known} />;
}
type OpenProps = Omit<Props, 'visible'> & { known: ModelsUsedForMediaCache };

/**
 * The date range has no card in this dialog, though it stays in the draft and is passed on when
 * applying.
 */
type Section = Exclude<GalleryFilterName, 'dateRange'> | 'model' | 'aspectRatio' | 'duration';

/**
 * Reads the draft rather than the applied filters: choosing the generated source reveals the model
 * card immediately.
 */
function sectionsOf({ mediaType, mode, showStarredFilter = true }: OpenProps, chosen: GalleryFilters) {
  const isMusic = mediaType === 'music';
  const isGenerated = chosen.source === 'generated';
  const all: Record<Section, boolean> = {
    sort: isMusic,
    source: true,
    trackType: isMusic,
    model: isGenerated,
    aspectRatio: !isMusic && chosen.model !== null,
    duration: isMusic,
    loop: mediaType === 'video',
    linked: !isMusic,
    starred: showStarredFilter,
  };
  // The key order of the table above is the order of the cards on screen.
  const sections = (Object.keys(all) as Section[]).filter(section => all[section]);
  // Narrows the sections already allowed rather than adding any, so image and video folders get
  // only `linked`, and music folders only `sort`.
  return mode === 'album' ? sections.filter(section => section === 'sort' || section === 'linked') : sections;
}

const TITLES: Record<Section, string> = {
  source: 'gallery.filter.source',
  model: 'gallery.filter.imageGenModel',
  aspectRatio: 'gallery.filter.aspectRatio',
  loop: 'gallery.filter.loop',
  linked: 'gallery.filter.linked',
  starred: 'gallery.filter.starred',
  sort: 'music.filter.sortLabel',
  trackType: 'music.filter.typeLabel',
  duration: 'music.filter.durationLabel',
};
/**
 * The model card's title depends on the media type, so `titleOf` looks here instead of in
 * `TITLES`.
 */
const MODEL_TITLES: Record<MediaType, string> = {
  image: 'gallery.filter.imageGenModel',
  video: 'gallery.filter.videoGenModel',
  music: 'music.filter.modelLabel',
};

function Filters(props: OpenProps) {
  const { onClose, mediaType, filters, onApply, known } = props;
  const { t } = useTranslation();
  // Taken from the props at mount only; later changes to `filters` do not disturb the draft, and
  // closing without applying discards it.
  const [chosen, setChosen] = useState(filters);
  // One value for the whole dialog, so opening a card closes the one that was open.
  const [open, setOpen] = useState<Section | null>(null);
  const models = useModelsUsedForMedia(mediaType, chosen.source === 'generated', known);
  // Undefined until the list has loaded, or when the chosen model is not in it. The aspect ratio
  // card is hidden meanwhile, because its options come from the model's presets.
  const model = models?.find(({ _id }) => _id === chosen.model?._id);

  // Every choice from a button list passes through `changeGalleryFilter`, then folds its card.
  // Durations are set directly instead, so their card stays open while numbers are entered.
  const take = (change: Partial<GalleryFilters>) => {
    setChosen(changeGalleryFilter(chosen, change));
    setOpen(null);
  };
  const apply = () => {
    onApply(chosen);
    onClose();
  };

  function optionsOf(section: Section): { key: string; title: string }[] {
    if (section === 'model') {
      const all = { key: '', title: t('gallery.filter.allModels') };
      return [all, ...(models ?? []).map(({ _id, name }) => ({ key: _id, title: name }))];
    }
    if (section === 'aspectRatio') return [{ key: 'all', title: t('gallery.aspectRatio.all') }, ...ratiosOf(model)];
    // Durations are typed in rather than chosen, so there is nothing to list; `content` and
    // `summaryOf` deal with them before asking for options.
    if (section === 'duration') return [];
    return FILTER_OPTIONS[section].map(({ key, translationKey }) => ({ key, title: t(translationKey) }));
  }
  const chosenOf = (section: Section) =>
    section === 'model' ? (chosen.model?._id ?? '') : section === 'duration' ? '' : chosen[section];

  function content(section: Section) {
    if (section === 'duration')
      return <Durations filters={chosen} onChange={change => setChosen({ ...chosen, ...change })} />;
    // A missing list means it is not available yet and shows a spinner; a loaded but empty list
    // gets a text instead.
    if (section === 'model' && !models) return <Spinner alone />;
    if (section === 'model' && !models?.length) {
      const none = mediaType === 'music' ? 'music.filter.noModels' : 'gallery.filter.noModelsUsed';
      return <Text style={styles.empty}>{t(none)}</Text>;
    }
    const choose = (key: string) => {
      if (section !== 'model') return take({ [section]: key });
      // A key that matches no loaded model stores null, which is how the all-models row removes
      // the filter. Only the id and name are kept, not the presets.
      const picked = models?.find(({ _id }) => _id === key);
      take({ model: picked ? { _id: picked._id, name: picked.name } : null });
    };
    return (
      <SingleChoiceButtons
        label={titleOf(section)}
        options={optionsOf(section)}
        value={chosenOf(section)}
        onChange={choose}
      />
    );
  }
  const titleOf = (section: Section) => t(section === 'model' ? MODEL_TITLES[mediaType] : TITLES[section]);
  const summaryOf = (section: Section) => {
    if (section === 'duration') return durationOf(chosen);
    // A model may be selected before the list of models has loaded.
    if (section === 'model' && chosen.model) return chosen.model.name;
    // If the current value is not among the options, the first one is summarized.
    const options = optionsOf(section);
    return (options.find(({ key }) => key === chosenOf(section)) ?? options[0])?.title;
  };
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('gallery.filter.title')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t('gallery.filter.applyFilters')}
      onConfirm={apply}
      maxWidth={560}
    >
      <View style={styles.sections}>
        {sectionsOf(props, chosen)
          .filter(section => section !== 'aspectRatio' || model)
          .map(section => (
            <Card
              key={section}
              collapsible
              title={titleOf(section)}
              summary={summaryOf(section)}
              isOpen={open === section}
              onToggle={() => setOpen(open === section ? null : section)}
            >
              {content(section)}
            </Card>
          ))}
      </View>
    </ReusableModal>
  );
}

/**
 * Presets sharing a ratio are merged, and the first label wins: "Wide" and "Cinema", both 16:9,
 * give the single entry "Wide (16:9)". The map keeps the presets' order, and without a model the
 * result is empty.
 */
function ratiosOf(model: ModelUsedForMedia | undefined) {
  const ratios = new Map<string, string>();
  for (const { aspectRatio, label } of model?.presets ?? []) {
    if (!ratios.has(aspectRatio)) ratios.set(aspectRatio, `${label} (${aspectRatio})`);
  }
  return [...ratios].map(([key, title]) => ({ key, title }));
}

/**
 * A minimum of 30 alone gives "30 – ∞", and a maximum of 120 alone gives "0 – 120". With neither
 * bound set there is no summary.
 */
const durationOf = ({ minDuration, maxDuration }: GalleryFilters) =>
  minDuration === null && maxDuration === null ? undefined : `${minDuration ?? 0} – ${maxDuration ?? '∞'}`;

const MAX_LENGTH = 9999;

function Durations({
  filters,
  onChange,
}: {
  filters: GalleryFilters;
  onChange: (change: Partial<GalleryFilters>) => void;
}) {
  const { t } = useTranslation();
  // Each field reports only its own bound; the parent merges it into the draft, leaving the other
  // bound as it was.
  const field = (name: 'minDuration' | 'maxDuration', label: string) => (
    <View style={styles.duration}>
      <NumberInput
        title={t(label)}
        min={0}
        max={MAX_LENGTH}
        value={filters[name]}
        onChange={value => onChange({ [name]: value })}
      />
    </View>
  );
  return (
    <View style={styles.durations}>
      {field('minDuration', 'music.filter.minPlaceholder')}
      {field('maxDuration', 'music.filter.maxPlaceholder')}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 12, padding: 16 },
  empty: { ...TEXT_SIZES[15], color: palette.whiteAlpha[70] },
  durations: { flexDirection: 'row', gap: 12 },
  duration: { flex: 1 },
});
