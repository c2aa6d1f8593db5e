/*
 * Shows the folders of one media type in a list where they can be moved. It loads the folders and
 * keeps no order of its own: `DragList` reports a move by two indexes, `onOrder` passes the
 * rearranged list up, and the parent returns it as `order`.
 */
import { StyleSheet } from 'react-native';
import { DragList } from '@/components/kit/drag/DragList';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { moveItem } from '@/helpers/flow/moveItem';
import { api } from '@/helpers/net/api';
import type { Gallery, MediaType } from '@/types/media';
import { FolderNameAndDetails, getFolderDisplayName } from './FolderRow';

interface Props {
  mediaType: MediaType;
  /** The new order before it is saved; null until the user has moved a folder. */
  order: readonly Gallery[] | null;
  /**
   * Gets the complete rearranged list, so the parent can store it as the next `order` unchanged.
   */
  onOrder: (order: readonly Gallery[]) => void;
}

export function FolderOrderList({ mediaType, order, onOrder }: Props) {
  const { value, error, reload } = useServerRecord({
    key: mediaType,
    // Missing data counts as no folders; null would leave the spinner on the screen.
    load: async () => (await api.get<Gallery[]>('galleries', { params: { mediaType } })).data ?? [],
  });
  // An order already changed by the user takes precedence over the loaded folders, so the error
  // message appears only if there is neither.
  const folders = order ?? value;
  if (!folders)
    return error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone style={styles.waiting} />;
  return (
    <DragList
      items={folders}
      rowHeight={72}
      nameOf={getFolderDisplayName}
      onMove={(from, to) => onOrder(moveItem(folders, from, to))}
      rowStyle={styles.row}
      style={styles.list}
    >
      {gallery => <FolderNameAndDetails gallery={gallery} />}
    </DragList>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', padding: 14, paddingBottom: 80 },
  waiting: { marginTop: 48 },
  row: {
    marginBottom: 10,
    paddingRight: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[425],
  },
});
