/*
 * Shows folders as a paged list, in two columns on wide layouts, and handles opening, renaming and
 * deleting them. The list state belongs to the parent, and changes are written into it once a
 * request has succeeded, so rows change without waiting for a reload. While a picker is active,
 * rows can't be edited and its params travel along to the opened folder.
 */
import { type Href, router } from 'expo-router';
import { type ReactElement, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PagedList } from '@/components/kit/lists/PagedList';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import type { Gallery, MediaType } from '@/types/media';
import { FolderRow } from './FolderRow';
import { GalleryModal } from './GalleryModal';
import { deleteGallery, saveFolderNameAndDescription } from './galleryRequests';
import { getGalleryPath } from './getGalleryPath';
import type { FolderList } from './useFolders';
import type { MediaPicker } from './useMediaPicker';

interface Props {
  folders: FolderList;
  mediaType: MediaType;
  /**
   * Only the params are needed here, to carry the pick into the folder's route; null means
   * ordinary browsing.
   */
  picker: Pick<MediaPicker, 'params'> | null;
  header: ReactElement;
  onDeleted: () => void;
}

export function Folders({ folders, mediaType, picker, header, onDeleted }: Props) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  // The folder in the edit dialog; null keeps the dialog closed.
  const [edited, edit] = useState<Gallery | null>(null);
  // Also serves as the list's key, so switching between 1 and 2 columns mounts a new list instead
  // of changing the column count of a live one.
  const columns = isWideLayout ? 2 : 1;

  async function remove(gallery: Gallery) {
    // Deletion stops if the folder has received new items, so the list is reloaded to show them.
    if (!(await deleteGallery(gallery))) return void folders.refresh();
    // Takes the row out at once by its id. The reload that follows is not awaited, so it doesn't
    // hold up onDeleted.
    folders.setItems(shown => shown.filter(({ _id }) => _id !== gallery._id));
    void folders.refresh();
    onDeleted();
  }
  return (
    <>
      <PagedList
        key={columns}
        numColumns={columns}
        list={folders}
        columnWrapperStyle={columns > 1 ? styles.line : undefined}
        renderItem={({ item }) => (
          <View style={[styles.cell, columns > 1 && styles.half]}>
            <FolderRow
              gallery={item}
              onPress={() =>
                router.push({ pathname: `${getGalleryPath(mediaType)}/${item._id}`, params: picker?.params } as Href)
              }
              onEdit={picker ? undefined : () => edit(item)}
              onDelete={() => remove(item)}
            />
          </View>
        )}
        ListHeaderComponent={header}
        ListHeaderComponentStyle={styles.head}
        waiting={
          <View style={styles.waiting}>
            {Array.from({ length: 4 }, (_, i) => (
              <Skeleton key={i} width="100%" height={82} borderRadius={16} />
            ))}
          </View>
        }
        empty={`${t('gallery.empty.noGalleries')}\n${t('gallery.empty.createGallery')}`}
        contentContainerStyle={[styles.list, { paddingBottom: 80 + bottom }]}
      />
      {edited && (
        <GalleryModal
          gallery={edited}
          onClose={() => edit(null)}
          onSubmit={async words => {
            const now = await saveFolderNameAndDescription(words, edited);
            if (!now) return false;
            // Lays the saved fields over the row and keeps the rest: { _id: 'a', name: 'Old' }
            // with { name: 'New' } becomes { _id: 'a', name: 'New' }.
            folders.setItems(shown => shown.map(one => (one._id === edited._id ? { ...one, ...now } : one)));
            return true;
          }}
        />
      )}
    </>
  );
}

/**
 * The header's margin of -14 cancels the list's side padding of 14, so it reaches both edges. The
 * 50% limit stops a lone last folder from stretching over both columns.
 */
const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: DESKTOP_CONTENT_MAX_WIDTH, alignSelf: 'center', paddingHorizontal: 14 },
  head: { marginHorizontal: -14 },
  line: { gap: 12 },
  cell: { flex: 1, minWidth: 0, marginBottom: 12 },
  half: { maxWidth: '50%' },
  waiting: { gap: 12 },
});
