/*
 * Shows a menu for one track in a modal. A table links the name of each handler prop to an icon
 * and a translation key; rendering looks up the handler by that name and leaves out the row if
 * there is none. The track also serves as the open state, so the menu disappears only when the
 * caller sets it to null in onClose.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props<Track> {
  /** The song whose menu is open; null while the menu is closed. */
  track: Track | null;
  /**
   * If missing or empty, the text for an untitled song is shown.
   */
  title?: string;
  onClose: () => void;
  /** The menu contains an entry for each handler that is given. */
  onGoToSong?: (track: Track) => void;
  onAddToPlaylist?: (track: Track) => void;
  onViewArtist?: (track: Track) => void;
  onShare?: (track: Track) => void;
  onReport?: (track: Track) => void;
}

/**
 * The order here is the order on screen. The names stay literal types, so a misspelt handler or
 * icon fails to compile. A new row also needs an optional handler of the same name in Props.
 */
const ROWS = [
  ['onGoToSong', 'musical-note', 'music.playlist.viewTrack'],
  ['onAddToPlaylist', 'list', 'music.playlist.addToPlaylist'],
  ['onViewArtist', 'person-outline', 'music.player.viewArtist'],
  ['onShare', 'share-outline', 'music.playlist.shareTrack'],
  ['onReport', 'flag-outline', 'music.playlist.reportTrack'],
] as const satisfies [keyof Props<unknown>, ComponentProps<typeof Ionicons>['name'], string][];

export function TrackOptionsSheet<Track>({ track, title, onClose, ...handlers }: Props<Track>) {
  const { t } = useTranslation();
  return (
    <ReusableModal visible={track !== null} onClose={onClose} title={title || t('music.untitled')} autoHeight>
      <View style={styles.rows}>
        {ROWS.map(([name, icon, label]) => {
          const act = handlers[name];
          return (
            act && (
              <PressableElement
                key={name}
                onPress={() => {
                  // The menu closes before the handler runs, so that whatever the handler opens
                  // comes after it. The track belongs to this render and is still there even if
                  // onClose has already cleared the caller's state.
                  onClose();
                  act(track!);
                }}
                style={styles.row}
              >
                <Ionicons aria-hidden name={icon} size={22} color={palette.white} />
                <Text style={styles.label}>{t(label)}</Text>
              </PressableElement>
            )
          );
        })}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16, paddingBottom: 12 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 8 },
  label: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Medium' },
});
