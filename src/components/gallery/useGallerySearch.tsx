/*
 * Keeps the search text, the filters and the open dialog of a gallery in one hook, and returns the
 * query for the list along with the ready elements that change it. The field writes the text,
 * while the chip bar and the two dialogs write the filters. The query, the chips and the date
 * label are worked out from that state on each render, so they can't drift apart. The caller
 * places `field`, `bar` and `dialogs` where it likes and passes `term` and `query` on to its list.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useReducer, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { PressableElement } from '@/components/kit/PressableElement';
import { GALLERY_DATE_RANGE_OPTIONS } from '@/constants/galleries';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MediaType } from '@/types/media';
import { FilterChipBar } from './filters/FilterChipBar';
import { GalleryDateRangeModal } from './filters/GalleryDateRangeModal';
import { GalleryFilterModal } from './filters/GalleryFilterModal';
import {
  changeGalleryFilter,
  createGalleryFolderQuery,
  createGalleryItemQuery,
  listActiveGalleryFilters,
  NO_FILTERS,
} from './filters/galleryFilters';

/**
 * Used in media mode; album mode has one placeholder for all media types. As a `Record`, it
 * doesn't compile until a new media type gets its entry.
 */
const PLACEHOLDERS: Record<MediaType, string> = {
  image: 'gallery.searchPlaceholderImage',
  video: 'videoGallery.searchPlaceholder',
  music: 'music.searchPlaceholder',
};

export function useGallerySearch(mediaType: MediaType, mode: 'media' | 'album') {
  const { t } = useTranslation();
  const { text, setText, term } = useSearchText({ pauseWhenEmpty: 0 });
  const [filters, setFilters] = useState(NO_FILTERS);
  // One value for both dialogs, so they can't be open at the same time.
  const [open, setOpen] = useState<'filters' | 'dates' | null>(null);
  /** The search field is uncontrolled, so a new key clears it. */
  const [fieldKey, renewField] = useReducer((times: number) => times + 1, 0);
  // Both steps are needed: the first empties the state behind the chip, the second remounts the
  // field, which would otherwise still show the old words.
  function clearText() {
    setText('');
    renewField();
  }
  function clear() {
    clearText();
    setFilters(NO_FILTERS);
  }
  const isAlbum = mode === 'album';
  const close = () => setOpen(null);
  // The `!` relies on an option for each value that `dateRange` can take. A value without one
  // would throw here during rendering.
  const range = t(GALLERY_DATE_RANGE_OPTIONS.find(({ key }) => key === filters.dateRange)!.translationKey);
  return {
    term,
    query: isAlbum ? createGalleryFolderQuery(filters) : createGalleryItemQuery(filters, mediaType),
    clear,
    field: (
      <SearchField
        key={fieldKey}
        label={t(isAlbum ? 'gallery.searchPlaceholderGallery' : PLACEHOLDERS[mediaType])}
        value={text}
        onChangeText={setText}
      />
    ),
    bar: (
      <FilterChipBar
        triggerLabel={t('gallery.filter.trigger')}
        onTriggerPress={() => setOpen('filters')}
        chips={[
          ...(text.trim() ? [{ key: 'search', label: `"${text}"`, onClear: clearText }] : []),
          ...listActiveGalleryFilters(filters, mediaType).map(({ key, label, isKey, without }) => ({
            key,
            label: isKey ? t(label) : label,
            // Starts from the latest filters, not those of this render, so two chips removed in
            // quick succession both go.
            onClear: () => setFilters(now => changeGalleryFilter(now, without)),
          })),
        ]}
        onClearAll={clear}
        trailing={
          <PressableElement
            label={`${t('gallery.filter.dateRange')}: ${range}`}
            onPress={() => setOpen('dates')}
            style={styles.dates}
          >
            <Text style={styles.datesText}>{range}</Text>
            <Ionicons aria-hidden name="calendar-outline" size={17} color={palette.blue[100]} />
          </PressableElement>
        }
      />
    ),
    dialogs: (
      <>
        <GalleryFilterModal
          visible={open === 'filters'}
          onClose={close}
          mediaType={mediaType}
          mode={mode}
          filters={filters}
          onApply={setFilters}
        />
        <GalleryDateRangeModal
          visible={open === 'dates'}
          onClose={close}
          selected={filters.dateRange}
          onSelect={dateRange => setFilters(now => changeGalleryFilter(now, { dateRange }))}
        />
      </>
    ),
  };
}

const styles = StyleSheet.create({
  dates: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 7 },
  datesText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
