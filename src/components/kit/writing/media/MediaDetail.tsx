/*
 * Shows the editor for one picture or video of a draft: buttons to close, reorder and delete, a
 * cropped preview and the fields of the entry. It reads the media list from the store's draft at
 * `place` and finds its entry by id, so it keeps no copy of the data. Edits go through
 * `changeDraftMedia` with a function from the old list to the new one, and the changed store then
 * redraws the fields. The only local state is the preview's aspect ratio, which is never written
 * to the draft. The container supplies the sizes, so the same body serves a dialog and a page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { palette } from '@/constants/palette';
import {
  findPositionInMediaGroup,
  groupOfMedia,
  MEDIA_TABS,
  moveMediaEntry,
  updateMediaEntry,
} from '@/helpers/media/mediaEntries';
import type { EditableRecordKind } from '@/helpers/story/editorRoutes';
import { useAppSelector } from '@/redux/store';
import { changeDraftMedia, type DraftWithMediaKey, type RecordWithMedia } from '@/services/writing/draftMedia';
import type { MediaEntry } from '@/types/media';
import { SingleChoiceButtons } from '../../form/ChoiceButtons';
import { EditInput } from '../../form/EditInput';
import { EditSwitch } from '../../form/EditSwitch';
import { OptionButton } from '../../form/OptionButton';
import { IconButton } from '../../IconButton';
import { StyledText } from '../../StyledText';
import { CropView } from './CropView';
import { CROP_ASPECT_RATIOS, CROP_KEYS, CROP_TRANSLATION_KEYS, type PictureCrop } from './crops';
import { getMediaTabTitleKey } from './getMediaTabTitleKey';

/**
 * The part that callers of the dialog and of the page both know; sizes and `isPage` are added by
 * the container.
 */
export interface MediaDetailProps {
  kind: EditableRecordKind;
  place: DraftWithMediaKey;
  /** Id of the picture or video, because its position in the list can change. */
  entryId: string;
  /** The initially selected aspect ratio. */
  crop: PictureCrop;
  /**
   * Also called straight after the entry is deleted, not just by the close button.
   */
  onClose: () => void;
}

interface Props extends MediaDetailProps {
  /**
   * Full width of the container; the column of crop buttons is taken off it for the preview.
   */
  width: number;
  /**
   * Height of the preview area alone, not of the whole editor.
   */
  height: number;
  /**
   * Swaps the cross for a back arrow and adds the bottom safe-area inset to the scroll padding.
   */
  isPage?: boolean;
}

/**
 * Needs a key for each group in `MEDIA_TABS`, because the entry's group is used as the index.
 */
const PLACEHOLDERS = {
  foreground: 'media.shortDescriptionPlaceholder',
  background: 'media.shortDescriptionPlaceholderBackground',
  illustration: 'media.shortDescriptionPlaceholderIllustration',
} as const;

export function MediaDetail({ kind, place, entryId, crop: firstCrop, onClose, width, height, isPage = false }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The empty fallback stays outside the selector: an array made inside it would be a new
  // reference on each call and cause needless renders.
  const media = useAppSelector(({ edit }) => (edit.drafts[place]?.record as RecordWithMedia | undefined)?.media) ?? [];
  // The prop only sets the first value. Both containers put the entry id in a `key`, so another
  // entry starts with fresh state.
  const [crop, setCrop] = useState(firstCrop);
  const entry = media.find(({ _id }) => _id === entryId);
  // Must stay below the hooks, so that their number is the same when the entry disappears from the
  // draft while this is still mounted.
  if (!entry) return null;

  // `groupOfMedia` can also give 'appearance', which has no tab; such an entry is treated as
  // foreground here.
  const group = MEDIA_TABS.find(one => one === groupOfMedia(entry)) ?? 'foreground';
  // A storyline's foreground picture is its cover art: its ratio is fixed, and the switches for
  // hiding and AI selection are left out.
  const isCover = kind === 'storyline' && group === 'foreground';
  // When false, the crop buttons are not drawn, and the preview gets the full width and the
  // `cover` ratio.
  const hasCrops = entry.type !== 'video' && group !== 'illustration' && !isCover;
  // The position counts within the entry's own group, not the whole list. `at` starts at zero, so
  // the first of three reads "1 / 3"; without a neighbour on one side, that arrow is disabled.
  const { at, count, before, after } = findPositionInMediaGroup(media, entryId);
  // The inner `media` shadows the rendered list on purpose: the edit applies to the list that
  // `changeDraftMedia` hands over, not to the one captured by this render.
  const change = (changes: Partial<MediaEntry>) =>
    changeDraftMedia(place, media => updateMediaEntry(media, entryId, changes));
  const move = (direction: 'earlier' | 'later') =>
    changeDraftMedia(place, media => moveMediaEntry(media, entryId, direction));
  // Closes in the same step, because without its entry this component draws nothing, and
  // `MediaItemPage` would show its "not found" message.
  function remove() {
    changeDraftMedia(place, media => media.filter(({ _id }) => _id !== entryId));
    onClose();
  }
  // Indexed by `group`, so changing the composition type below also changes the tooltip, note and
  // placeholder on the next render.
  const tooltips = {
    foreground: isCover ? 'media.descTooltipCoverArt' : 'media.descTooltipForeground',
    background: 'media.descTooltipBackground',
    illustration: 'media.descTooltipIllustration',
  } as const;
  const notes = {
    foreground: kind === 'character' ? 'media.foregroundCharacterDesc' : 'media.foregroundStorylineDesc',
    background: 'media.backgroundDesc',
    illustration: 'media.illustrationDesc',
  } as const;
  return (
    <>
      <View style={styles.head}>
        <IconButton icon={isPage ? 'chevron-back' : 'close'} size={24} label={t('common.close')} onPress={onClose} />
        <View style={styles.order}>
          <IconButton
            icon="chevron-back"
            label={t('media.moveEarlier')}
            disabled={!before}
            onPress={() => move('earlier')}
          />
          <StyledText size="label">{`${at + 1} / ${count}`}</StyledText>
          <IconButton
            icon="chevron-forward"
            label={t('media.moveLater')}
            disabled={!after}
            onPress={() => move('later')}
          />
        </View>
        <IconButton icon="trash-outline" color={palette.red[275]} label={t('common.delete')} onPress={remove} />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: 28 + (isPage ? bottom : 0) }}
      >
        <View style={[styles.stage, { height }]}>
          <View style={styles.picture}>
            <CropView
              entry={entry}
              width={width - (hasCrops ? CROPS_WIDTH : 0)}
              height={height}
              ratio={hasCrops ? CROP_ASPECT_RATIOS[crop] : CROP_ASPECT_RATIOS.cover}
            />
          </View>
          {hasCrops && (
            <View role="radiogroup" aria-label={t('media.previewLabel')} style={styles.crops}>
              <StyledText size="small">{t('media.previewLabel')}</StyledText>
              {CROP_KEYS.map(key => (
                <OptionButton
                  key={key}
                  text={t(CROP_TRANSLATION_KEYS[key])}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: key === crop }}
                  isChosen={key === crop}
                  onPress={() => setCrop(key)}
                  style={styles.crop}
                />
              ))}
            </View>
          )}
        </View>
        <View style={styles.fields}>
          <SingleChoiceButtons
            inLine
            label={t('category.media')}
            options={MEDIA_TABS.map(key => ({ key, title: t(getMediaTabTitleKey(kind, key)) }))}
            value={group}
            note={t(notes[group])}
            onChange={compositionType => change({ compositionType })}
          />
          <EditInput
            title={t('media.shortDescription')}
            tooltip={t(tooltips[group])}
            value={entry.description}
            onChangeText={description => change({ description })}
            minHeight={80}
            inputProps={{ multiline: true, numberOfLines: 3, placeholder: t(PLACEHOLDERS[group]) }}
          />
          {!isCover && (
            <>
              <EditSwitch
                title={t('media.hiddenLabel')}
                tooltip={t('media.hiddenDesc')}
                value={entry.hidden}
                onValueChange={hidden => change({ hidden })}
              />
              <EditSwitch
                title={t('media.aiSelectionLabel')}
                tooltip={t('media.aiSelectionDesc')}
                value={entry.selectByAI}
                onValueChange={selectByAI => change({ selectByAI })}
              />
            </>
          )}
          {group === 'illustration' && (
            <EditSwitch
              title={t('media.showOnceLabel')}
              tooltip={t('media.showOnceDesc')}
              value={entry.showOnce}
              onValueChange={showOnce => change({ showOnce })}
            />
          )}
        </View>
      </ScrollView>
    </>
  );
}

/**
 * Used both for the column's style and for the width left to the preview, so the two can't drift
 * apart: a 480 wide dialog leaves 370 for the picture.
 */
const CROPS_WIDTH = 110;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 6,
    minHeight: 52,
  },
  order: { flexDirection: 'row', alignItems: 'center' },
  stage: { flexDirection: 'row', backgroundColor: palette.black },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  crops: { width: CROPS_WIDTH, justifyContent: 'center', gap: 8, paddingRight: 8 },
  crop: { paddingHorizontal: 4 },
  fields: { gap: 22, padding: 16 },
});
