import Ionicons from '@expo/vector-icons/Ionicons';
import { Stack } from 'expo-router';
import { useReducer, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { Press } from '@/components/kit/Press';
import { SearchField } from '@/components/kit/SearchField';
import { SignInScene } from '@/components/kit/SignInScene';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { useSearchText } from '@/components/kit/useSearchText';
import { GALLERY_DATE_RANGE_OPTIONS } from '@/constants/galleries';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/ask';
import type { Gallery } from '@/types/media';
import { CreationShortcuts } from './CreationShortcuts';
import { FolderOrder } from './FolderOrder';
import { Folders } from './Folders';
import { FilterChipBar } from './filters/FilterChipBar';
import { activeGalleryFilters, folderQuery, itemQuery, NO_FILTERS, withFilter } from './filters/filters';
import { GalleryDateRangeModal } from './filters/GalleryDateRangeModal';
import { GalleryFilterModal } from './filters/GalleryFilterModal';
import { GalleryModal } from './GalleryModal';
import { createGallery, deleteMedia, deleteSelected, saveOrder } from './galleryCalls';
import { HeaderButtons } from './HeaderButtons';
import { SelectionBar } from './SelectionBar';
import { Shelf } from './Shelf';
import { MediaUploadSheet } from './upload/MediaUploadSheet';
import { useFolders } from './useFolders';
import { usePicker } from './usePicker';
import { useSelection } from './useSelection';
import { useShelf } from './useShelf';

interface Props {
  mediaType: 'image' | 'video';
}

/** Everything of one kind that somebody has made or uploaded, as a whole and by its folders. */
export function MediaGalleryScreen(props: Props) {
  const { t } = useTranslation();
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  return isSignedOut ? <SignInScene text={t('creation.loginToView')} /> : <OwnGallery {...props} />;
}

type Tab = 'all' | 'album';

function OwnGallery({ mediaType }: Props) {
  const { t } = useTranslation();
  const picker = usePicker();
  const [tab, setTab] = useState<Tab>('all');
  const { text, setText, term } = useSearchText({ pauseWhenEmpty: 0 });
  const [filters, setFilters] = useState(NO_FILTERS);
  const [open, setOpen] = useState<'filters' | 'dates' | 'folder' | 'upload' | null>(null);
  const [order, setOrder] = useState<{ folders: readonly Gallery[] | null } | null>(null);

  const search = term && { search: term };
  const onlyLoops = picker?.rules.onlyLoops && { isLoop: 'loop' };
  const shelf = useShelf({
    mediaType,
    filters: { ...(tab === 'all' && { ...itemQuery(filters, mediaType), ...search }), ...onlyLoops },
  });
  const folders = useFolders(mediaType, tab === 'album' ? { ...folderQuery(filters), ...search } : {});
  const selection = useSelection(shelf, picker);

  /** The search field keeps what is typed in it: an empty one takes its place. */
  const [fieldKey, renewField] = useReducer((times: number) => times + 1, 0);
  function clear() {
    setText('');
    renewField();
    setFilters(NO_FILTERS);
  }
  async function changeTab(next: Tab) {
    if (next === tab) return;
    const question = { message: t('gallery.switchTabClearSelection'), confirmText: t('common.confirm') };
    if (picker && selection.picked.size && !(await askConfirmation(question))) return;
    selection.end();
    setTab(next);
    clear();
  }
  async function remove(ids: readonly string[], isAsked: boolean) {
    if (!(await (isAsked ? deleteSelected(ids) : deleteMedia(ids)))) return false;
    selection.end();
    shelf.drop(ids);
    void folders.refresh();
    return true;
  }
  async function reorder() {
    // What could not be saved stays as it was put, to be saved again.
    if (order?.folders && !(await saveOrder(order.folders))) return;
    if (order?.folders) void folders.refresh();
    setOrder(order ? null : { folders: null });
  }

  const range = GALLERY_DATE_RANGE_OPTIONS.find(({ key }) => key === filters.dateRange);
  const active = activeGalleryFilters(filters, mediaType);
  const isAlbum = tab === 'album';
  const placeholder = isAlbum
    ? 'gallery.searchPlaceholderGallery'
    : mediaType === 'video'
      ? 'videoGallery.searchPlaceholder'
      : 'gallery.searchPlaceholderImage';
  const header = (
    <View style={styles.header}>
      {!picker && <CreationShortcuts mediaType={mediaType} />}
      {picker?.rules.onlyLoops && (
        <View style={styles.note}>
          <Ionicons aria-hidden name="infinite" size={18} color={palette.blue[100]} />
          <Text style={styles.noteText}>{t('media.loopOnlyNote')}</Text>
        </View>
      )}
      <SearchField key={fieldKey} label={t(placeholder)} value={text} onChangeText={setText} />
      <FilterChipBar
        triggerLabel={t('gallery.filter.trigger')}
        onTriggerPress={() => setOpen('filters')}
        chips={active.map(({ key, label, isKey, without }) => ({
          key,
          label: isKey ? t(label) : label,
          onClear: () => setFilters(now => withFilter(now, without)),
        }))}
        onClearAll={clear}
        trailing={
          <Press
            label={`${t('gallery.filter.dateRange')}: ${t(range!.translationKey)}`}
            onPress={() => setOpen('dates')}
            style={styles.dates}
          >
            <Text style={styles.datesText}>{t(range!.translationKey)}</Text>
            <Ionicons aria-hidden name="calendar-outline" size={17} color={palette.blue[100]} />
          </Press>
        }
      />
    </View>
  );
  const tabs = [
    { key: 'all' as const, title: `${t('gallery.tabs.all')} (${shelf.total ?? 0})` },
    { key: 'album' as const, title: `${t('gallery.tabs.album')} (${folders.total ?? 0})` },
  ];
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          headerRight: () => (
            <HeaderButtons>
              {!picker && !order && (
                <IconButton
                  icon="cloud-upload-outline"
                  label={t('gallery.upload.uploadToGallery')}
                  onPress={() => setOpen('upload')}
                />
              )}
              {!isAlbum && picker?.rules.isMany && (
                <IconButton
                  icon="checkmark-done"
                  label={t('gallery.selectAll')}
                  isOn={selection.hasAll}
                  onPress={selection.toggleAll}
                />
              )}
              {!isAlbum && !picker && (
                <IconButton
                  icon="checkmark-circle-outline"
                  label={t('common.select')}
                  isOn={selection.isOn}
                  onPress={() => (selection.isOn ? selection.end() : selection.start())}
                />
              )}
              {isAlbum && (
                <IconButton
                  icon={order ? 'checkmark' : 'swap-vertical'}
                  label={t(order ? 'common.done' : 'gallery.reorder')}
                  onPress={reorder}
                />
              )}
              {isAlbum && !order && (
                <IconButton icon="add" label={t('gallery.modal.createTitle')} onPress={() => setOpen('folder')} />
              )}
            </HeaderButtons>
          ),
        }}
      />
      <TabPages
        tabs={tabs}
        value={tab}
        onChange={changeTab}
        render={key =>
          key === 'all' ? (
            <Shelf
              shelf={shelf}
              selection={selection}
              picker={picker}
              onPicked={items => picker?.handBack(items)}
              onDelete={ids => remove(ids, false)}
              onSaved={saved => {
                shelf.change(saved._id, saved);
                void folders.refresh();
              }}
              header={header}
              bar={
                selection.isOn && (
                  <SelectionBar
                    start={{ icon: 'close', label: t('common.close'), onPress: selection.end }}
                    end={{ icon: 'checkmark-done', label: t('gallery.selectAll'), onPress: selection.toggleAll }}
                  >
                    <DeleteButton count={selection.picked.size} onPress={() => remove(selection.ids, true)} />
                  </SelectionBar>
                )
              }
            />
          ) : order ? (
            <FolderOrder mediaType={mediaType} order={order.folders} onOrder={next => setOrder({ folders: next })} />
          ) : (
            <Folders
              folders={folders}
              mediaType={mediaType}
              picker={picker}
              header={header}
              onDeleted={() => void shelf.refresh()}
            />
          )
        }
      />
      <GalleryFilterModal
        visible={open === 'filters'}
        onClose={() => setOpen(null)}
        mediaType={mediaType}
        mode={isAlbum ? 'album' : 'media'}
        filters={filters}
        onApply={setFilters}
      />
      <GalleryDateRangeModal
        visible={open === 'dates'}
        onClose={() => setOpen(null)}
        selected={filters.dateRange}
        onSelect={dateRange => setFilters(now => withFilter(now, { dateRange }))}
      />
      {open === 'upload' && (
        <MediaUploadSheet
          mediaType={mediaType}
          allowGallerySelect
          onUploadComplete={() => {
            void shelf.refresh();
            void folders.refresh();
          }}
          onClose={() => setOpen(null)}
        />
      )}
      {open === 'folder' && (
        <GalleryModal
          onClose={() => setOpen(null)}
          onSubmit={async words => {
            const created = await createGallery(words, mediaType);
            if (created) void folders.refresh();
            return created !== null;
          }}
        />
      )}
    </BodyContainer>
  );
}

function DeleteButton({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Press disabled={!count} onPress={onPress} style={[styles.delete, !count && styles.off]}>
      <Ionicons aria-hidden name="trash" size={19} color={palette.white} />
      <Text style={styles.deleteText}>
        {t('gallery.deleteSelected')}
        {count > 0 && ` (${count})`}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: 14, paddingHorizontal: 14, paddingBottom: 8 },
  note: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 14, backgroundColor: palette.blueAlpha[15] },
  noteText: { flex: 1, color: palette.white, fontSize: 14, lineHeight: 20 },
  dates: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 7 },
  datesText: { color: palette.blue[100], fontFamily: 'Roboto-Medium', fontSize: 14.5 },
  delete: {
    alignSelf: 'stretch',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 22,
    backgroundColor: palette.deepRedAlpha[100],
  },
  off: { backgroundColor: palette.whiteAlpha[12], opacity: 0.6 },
  deleteText: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 15 },
});
