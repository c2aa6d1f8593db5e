/*
 * Lists the songs of a reply as cards that share one player, so playing and pausing in any card
 * goes through the same state. The list also owns the edit sheet and the report dialog, which the
 * cards open through callbacks. Without onRegenerate, the cards get no retry or edit callback and
 * the sheet can't appear.
 */
import { useIsFocused } from 'expo-router/react-navigation';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SongRequest } from '@/services/chat/chat';
import { createSongPlayer, type SongPlayer } from '@/services/message/media/songPlayer';
import type { MusicScene, UsageRecord } from '@/types/message';
import { AiContentReportModal } from '../AiContentReportModal';
import { EditSongSheet } from './EditSongSheet';
import { SongCard } from './SongCard';

interface Props {
  musicScenes: readonly MusicScene[];
  entryUsages: (scene: MusicScene) => UsageRecord[];
  onRegenerate?: (request?: SongRequest) => void;
  onInfo?: (scene: MusicScene) => void;
}

export function ChatMusicGens({ musicScenes, entryUsages, onRegenerate, onInfo }: Props) {
  const { player, state } = useSongPlayer(musicScenes);
  // Holds the scene as it was when edit was pressed. Later updates of musicScenes don't reach the
  // open sheet.
  const [edited, setEdited] = useState<MusicScene | null>(null);
  const [reported, setReported] = useState<{ musicId?: string; mediaId?: string } | null>(null);
  return (
    <View style={styles.list}>
      {musicScenes.map(scene => (
        <SongCard
          key={scene._id}
          scene={scene}
          usages={entryUsages(scene)}
          player={player}
          state={state}
          onRetry={onRegenerate && (() => onRegenerate())}
          onEdit={onRegenerate && (() => setEdited(scene))}
          onInfo={onInfo && (() => onInfo(scene))}
          onReport={setReported}
        />
      ))}
      {edited && onRegenerate && (
        <EditSongSheet scene={edited} onClose={() => setEdited(null)} onRegenerate={onRegenerate} />
      )}
      <AiContentReportModal {...reported} visible={reported !== null} onClose={() => setReported(null)} />
    </View>
  );
}

function useSongPlayer(scenes: readonly MusicScene[]) {
  const isFocused = useIsFocused();
  // The function is passed uncalled, so that React creates one player per mount and not one per
  // render.
  const [player] = useState<SongPlayer>(createSongPlayer);
  // Runs again whenever the array is a new object, even with the same scenes in it.
  useEffect(() => player.greet(scenes), [player, scenes]);
  // Losing focus pauses playback, but getting it back doesn't resume it.
  useEffect(() => {
    if (!isFocused) player.pause();
  }, [player, isFocused]);
  useEffect(() => player.dispose, [player]);
  // getState has to return the same object until something changes, or React would keep rendering.
  return { player, state: useSyncExternalStore(player.subscribe, player.getState, player.getState) };
}

const styles = StyleSheet.create({ list: { gap: 8, marginTop: 12 } });
