/*
 * Lists a collection's songs so that they can be dragged into another order. `DragList` gets the
 * songs, a fixed row height and a name for each song, and the list keeps no order of its own:
 * `onMove` hands the two positions to the parent, which has to pass the new `tracks` back. Compact
 * rows drop the username and the cover.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DragList } from '@/components/kit/drag/DragList';
import type { MusicTrack } from '@/types/music';
import { Cover } from '../Cover';
import { MusicRow } from '../MusicRow';

interface Props {
  tracks: readonly MusicTrack[];
  isCompact: boolean;
  /** Used for songs without a cover. */
  cover: string | null | undefined;
  hasCovers: boolean;
  onMove: (from: number, to: number) => void;
  header: ReactElement;
}

export function SongOrderList({ tracks, isCompact, cover, hasCovers, onMove, header }: Props) {
  const { t } = useTranslation();
  // Rows grow with the system's text size but never shrink below their base: at a scale of 1.5 a
  // normal row is 64 * 1.5 = 96 high, and at 0.8 it stays at 64.
  const { fontScale } = useWindowDimensions();
  return (
    <DragList
      items={tracks}
      rowHeight={(isCompact ? 48 : 64) * Math.max(1, fontScale)}
      nameOf={({ songTitle }) => songTitle || t('music.untitled')}
      onMove={onMove}
      header={header}
      style={styles.list}
    >
      {({ songTitle, imageUrl, user, nsfw, explicit, media }) => (
        // Hidden from screen readers, because the drag handle already has the song's name.
        <View aria-hidden style={styles.row}>
          <MusicRow
            title={songTitle}
            subtitle={isCompact ? undefined : user?.username}
            cover={hasCovers && !isCompact && <Cover pictures={[imageUrl || cover]} size={44} />}
            nsfw={nsfw}
            explicit={explicit}
            duration={media?.duration ?? null}
            isCompact={isCompact}
          />
        </View>
      )}
    </DragList>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  row: { flex: 1, marginLeft: -16 },
});
