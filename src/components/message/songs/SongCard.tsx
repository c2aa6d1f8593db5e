/*
 * Draws one song according to the status from getSongStatus. During generation it offers the
 * previews that have arrived, and after completion the finished tracks, which SongTrack handles. A
 * failed or timed-out song has neither, but shows a reason. The card stores no playback state: a
 * row is playing or pending if its key matches the one in the shared player state. Buttons whose
 * optional callback is missing aren't drawn.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  createSongPreviewKey,
  getSongStatus,
  type SongPlayer,
  type SongPlayerState,
} from '@/services/message/media/songPlayer';
import { sumUsageCosts } from '@/services/message/messageCosts';
import type { MusicScene, UsageRecord } from '@/types/message';
import { PlayableSongRow } from './PlayableSongRow';
import { SongTrack } from './SongTrack';

interface Props {
  scene: MusicScene;
  usages: UsageRecord[];
  player: SongPlayer;
  state: SongPlayerState;
  onRetry?: () => void;
  onEdit?: () => void;
  onInfo?: () => void;
  onReport: (reported: { musicId?: string; mediaId?: string }) => void;
}

export function SongCard({ scene, usages, player, state, onRetry, onEdit, onInfo, onReport }: Props) {
  const { t } = useTranslation();
  const status = getSongStatus(scene);
  const isGenerating = status === 'generating';
  const hasFailed = status === 'failed' || status === 'timed-out';
  // Missing previews keep their place, because the index gives both the key and the number of the
  // take. If only previewUrlAlt is set, its row is still take 2 with index 1.
  const takes = isGenerating ? [scene.previewUrl, scene.previewUrlAlt] : [];
  // Previews and tracks exclude each other, as their statuses differ. A complete song without a
  // track list simply has no rows.
  const tracks = status === 'complete' ? (scene.tracks ?? []) : [];
  // A failed song prefers its own errorMessage to the general text, while a timeout has a fixed
  // text even if the scene has an errorMessage. For a complete song the result is false, and the
  // line is left out.
  const line = isGenerating
    ? scene.previewUrl
      ? t('chatMusic.previewReady')
      : scene.progressMessage || t('chatMusic.composing')
    : status === 'timed-out'
      ? t('chatMusic.timedOut')
      : hasFailed && (scene.errorMessage || t('chatMusic.failed'));
  // Retry and edit can appear together: a failed song that has a prompt can be repeated as it was
  // or changed first. Edit is also available for complete songs, but the cost only for those.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Cover url={scene.coverUrl} isGenerating={isGenerating} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {scene.songTitle || t('music.untitledTrack')}
          </Text>
          {Boolean(line) && (
            <Text numberOfLines={2} style={[styles.line, hasFailed && styles.failed]}>
              {line}
            </Text>
          )}
        </View>
        {hasFailed && onRetry && <Action icon="refresh" label={t('chatMusic.regenerate')} onPress={onRetry} />}
        {!isGenerating && Boolean(scene.musicPrompt) && onEdit && (
          <Action icon="create-outline" label={t('chatMusic.edit')} onPress={onEdit} />
        )}
        {status === 'complete' && onInfo && <Cost usages={usages} onPress={onInfo} />}
      </View>
      {takes.map((url, i) => {
        if (!url) return null;
        const key = createSongPreviewKey(scene._id, i);
        // A paused preview stays loaded, so the key alone isn't enough: without state.isPlaying,
        // its row would show a pause icon and a press would pause again instead of resuming.
        const isPlaying = state.isPlaying && state.loaded === key;
        return (
          <PlayableSongRow
            key={key}
            title={t('chatMusic.take', { n: i + 1 })}
            label={t('chatMusic.playPreview')}
            isPlaying={isPlaying}
            isPending={state.pending === key}
            onPress={() => (isPlaying ? player.pause() : void player.play(key, url))}
          />
        );
      })}
      {tracks.map((track, i) => (
        <SongTrack key={i} scene={scene} track={track} index={i} player={player} state={state} onReport={onReport} />
      ))}
    </View>
  );
}

/**
 * The spinner lies on a dark layer above the picture or the placeholder icon, since a cover can be
 * there before the song is finished.
 */
const Cover = ({ url, isGenerating }: { url: string | undefined; isGenerating: boolean }) => (
  <View style={styles.cover}>
    {url ? (
      <Picture source={{ uri: url }} contentFit="cover" transition={200} style={StyleSheet.absoluteFill} />
    ) : (
      <Ionicons name="musical-notes" size={22} color={palette.whiteAlpha[50]} />
    )}
    {isGenerating && (
      <View style={styles.busy}>
        <Spinner />
      </View>
    )}
  </View>
);

/**
 * The icon type is taken from Ionicons itself, so a name that the icon set lacks is a type error.
 */
interface ActionProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  onPress: () => void;
}

const Action = ({ icon, label, onPress }: ActionProps) => (
  <IconButton icon={icon} label={label} onPress={onPress} size={20} color={palette.whiteAlpha[80]} />
);

/**
 * If nothing was charged, the amount is hidden but the info icon remains, so the usage details can
 * still be opened.
 */
function Cost({ usages, onPress }: { usages: UsageRecord[]; onPress: () => void }) {
  const { t } = useTranslation();
  // An amount above 0 for which no coin kinds are returned is drawn with both kinds, so the number
  // never stands without coins.
  const { credits, coins } = sumUsageCosts(usages, 2);
  return (
    <PressableElement label={t('usageInfo.title')} onPress={onPress} style={styles.cost}>
      {credits > 0 && (
        <>
          <CreditCoins coins={coins.length ? coins : ['free', 'paid']} />
          <Text style={styles.amount}>{credits}</Text>
        </>
      )}
      <Ionicons name="information-circle-outline" size={16} color={palette.whiteAlpha[70]} />
    </PressableElement>
  );
}

/**
 * In texts, flex 1 with minWidth 0 lets a long title be cut to the free width instead of pushing
 * the buttons out of the row.
 */
const styles = StyleSheet.create({
  card: {
    padding: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[5],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  cover: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[8],
  },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha[50],
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
  line: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70] },
  failed: { color: '#f87171' },
  cost: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 6 },
  amount: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontVariant: ['tabular-nums'] },
});
