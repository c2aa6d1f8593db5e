/*
 * Draws one song as a card, and a similar card for a song that is still being generated. A press
 * does one of three things: it picks the song, toggles its selection, or controls playback. The
 * card reads from the Redux player state whether its song is loaded and playing, and it pauses or
 * resumes that song itself. Starting any other song is left to onPlay, because only the list knows
 * the queue. Lyrics and menu sit outside the pressable area, so their presses don't reach the
 * song.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { Cover } from '@/components/music/Cover';
import { joined } from '@/components/music/collections';
import { formatPlayCount } from '@/components/music/SongRow';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { timeAgo } from '@/helpers/text/dates';
import { formatPlaybackTime } from '@/helpers/text/format';
import { selectCurrentTrack } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import type { MusicTrack } from '@/types/music';

/**
 * If both onPick and onToggle are set, onPick wins in press, although the card would still be
 * drawn as a checkbox.
 */
interface Props {
  track: MusicTrack;
  /** Starts a song that the player hasn't loaded. */
  onPlay: (track: MusicTrack) => void;
  /** If set, a press picks the song for another screen instead of playing it. */
  onPick?: (track: MusicTrack) => void;
  /** If set, a press selects or deselects the song. */
  onToggle?: (track: MusicTrack) => void;
  /**
   * Highlights the border in any mode, but the tick box itself is drawn only with onToggle.
   */
  isSelected?: boolean;
  /**
   * Drawn whenever it is given, even while picking or selecting, so the caller has to leave it out
   * in those modes.
   */
  menu?: ReactNode;
}

export const MusicTrackCard = memo(function MusicTrackCard({
  track,
  onPlay,
  onPick,
  onToggle,
  isSelected = false,
  menu,
}: Props) {
  const { t } = useTranslation();
  // The selector returns a boolean rather than the track, so when the song changes, only the cards
  // whose answer flips are rendered again by it.
  const isCurrent = useAppSelector(state => selectCurrentTrack(state)?._id === track._id);
  // Combined with isCurrent inside the selector, so that play and pause don't render the cards of
  // all other songs again. It also means that isPlaying implies isCurrent, which press relies on.
  const isPlaying = useAppSelector(state => isCurrent && state.player.isPlaying);
  const { songTitle, description, imageUrl, media, musicGenModel, isInstrumental, createdAt, engagement } = track;
  // An empty title falls back as well, because || treats it like a missing one.
  const title = songTitle || t('music.untitled');
  // The model can come as an object or as something else, such as a plain id. Only the object has
  // a name to show.
  const model = typeof musicGenModel === 'object' ? musicGenModel.name : undefined;
  // A song with any trace of a model was generated: it shows the model's name, or nothing if only
  // an id is known. A song without either field is labelled as uploaded.
  const madeBy = musicGenModel || track._musicGenModelId ? model : t('music.upload.uploadedLabel');
  // A missing duration becomes NaN, and NaN > 0 is false, so no time is shown. A duration of 0 is
  // left out in the same way.
  const seconds = Number(media?.duration);

  // The order matters. Picking and selecting come before the URL check, so they work for a song
  // without audio too; only playback needs the URL. After that, a playing song is paused, a loaded
  // but paused one is resumed, and any other goes to onPlay. Calling onPlay for the loaded song
  // would start a new queue instead of continuing.
  function press() {
    if (onPick) return onPick(track);
    if (onToggle) return onToggle(track);
    if (!media?.url) return;
    if (isPlaying) MusicPlayerService.pause();
    else if (isCurrent) void MusicPlayerService.resume();
    else onPlay(track);
  }
  // Mirrors the case in which press returns without doing anything. Keep the two conditions in
  // step, or the card would announce itself as usable when it isn't, or the other way round.
  const isSilent = !onPick && !onToggle && !media?.url;
  return (
    <View style={[styles.card, (isCurrent || isSelected) && styles.current]}>
      <PressableElement
        accessibilityRole={onToggle ? 'checkbox' : 'button'}
        accessibilityState={onToggle && { checked: isSelected }}
        aria-disabled={isSilent}
        aria-current={isCurrent || undefined}
        onPress={press}
        style={styles.press}
      >
        <View>
          <Cover pictures={[imageUrl]} size={56} />
          {onToggle ? (
            <View style={[styles.box, isSelected && styles.ticked]}>
              {isSelected && <Ionicons aria-hidden name="checkmark" size={15} color={palette.white} />}
            </View>
          ) : (
            !isSilent &&
            !onPick && (
              <View style={styles.badge}>
                <Ionicons aria-hidden name={isPlaying ? 'pause' : 'play'} size={13} color={palette.white} />
              </View>
            )
          )}
          {media?.starred && !onToggle && (
            <View style={styles.star}>
              <Ionicons aria-hidden name="star" size={13} color={palette.goldenrod} />
            </View>
          )}
        </View>
        <View style={styles.words}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={[styles.title, isCurrent && styles.accent]}>
              {title}
            </Text>
            {createdAt && <Text style={styles.fact}>{timeAgo(createdAt)}</Text>}
          </View>
          <Text numberOfLines={1} style={[styles.description, !description && styles.none]}>
            {description || t('music.noDescription')}
          </Text>
          <Text numberOfLines={2} style={styles.fact}>
            {joined(
              seconds > 0 && formatPlaybackTime(seconds),
              formatPlayCount(engagement?.playCount),
              isInstrumental && t('music.instrumental'),
              madeBy,
            )}
          </Text>
        </View>
      </PressableElement>
      {!onToggle && !onPick && track.lyrics && <LyricsButton title={title} lyrics={track.lyrics} />}
      {menu}
    </View>
  );
});

/**
 * Each card keeps its own open state here, so opening the lyrics renders only this button and its
 * modal again, not the whole card. The text is selectable so that it can be copied.
 */
function LyricsButton({ title, lyrics }: { title: string; lyrics: string }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <IconButton
        icon="document-text-outline"
        label={`${t('music.lyrics')}: ${title}`}
        onPress={() => setOpen(true)}
        size={19}
        color={palette.blueGray[200]}
      />
      <ReusableModal visible={isOpen} onClose={() => setOpen(false)} title={title} autoHeight>
        <Text selectable style={styles.lyrics}>
          {lyrics}
        </Text>
      </ReusableModal>
    </>
  );
}

/**
 * Uses the same card, cover and text styles as a finished song, so the row keeps its place and
 * shape in the grid. It can't be pressed, and role="status" lets screen readers announce changes
 * of the message. Without a message, or with an empty one, a general text appears.
 */
export function GeneratingTrackCard({ message }: { message?: string }) {
  const { t } = useTranslation();
  return (
    <View role="status" style={styles.card}>
      <View style={styles.press}>
        <View>
          <Cover pictures={[]} size={56} />
          <Spinner style={styles.spinner} />
        </View>
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.title}>
            {message || t('music.generating')}
          </Text>
          <Text style={styles.description}>{t('music.pleaseWait')}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Shared by the overlays on the cover: the play badge at the bottom right, the tick box at the top
 * left and the spinner, which fills the cover. The const assertion keeps the literal types that
 * the style types demand.
 */
const round = { position: 'absolute', alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[6],
  },
  current: { borderColor: palette.blue[100] },
  press: { flex: 1, minWidth: 0, minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12 },
  badge: {
    ...round,
    right: -5,
    bottom: -5,
    width: 24,
    height: 24,
    paddingLeft: 1,
    borderRadius: 99,
    backgroundColor: palette.blue[375],
  },
  box: {
    ...round,
    top: -5,
    left: -5,
    width: 24,
    height: 24,
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: palette.white,
    backgroundColor: palette.navy[650],
  },
  ticked: { backgroundColor: palette.blue[375] },
  star: { position: 'absolute', top: 3, left: 3, padding: 2, borderRadius: 8, backgroundColor: palette.blackAlpha[60] },
  spinner: { ...round, inset: 0 },
  words: { flex: 1, minWidth: 0, gap: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[16], flex: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  accent: { color: palette.blue[100] },
  description: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
  none: { color: palette.whiteAlpha[60], fontStyle: 'italic' },
  fact: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  lyrics: { ...TEXT_SIZES[16], padding: 20, color: palette.white, fontFamily: 'Roboto-Regular' },
});
