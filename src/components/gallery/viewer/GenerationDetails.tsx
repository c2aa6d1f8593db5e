/*
 * Shows what a video was generated from: a summary line, strips of frames and reference media, and
 * rows for the sounds. Everything comes from the input snapshot, apart from the draft stage, which
 * is taken from the record. Entries are turned into labelled sources first and filtered
 * afterwards, and a group with nothing left is not drawn. Pressing a tile hands a small media
 * record to `onOpen`, while sounds play in their own row.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MediaRecord, VideoInputEntry, VideoInputSnapshot } from '@/types/media';
import { AudioInputRow } from './AudioInputRow';

interface Props {
  item: MediaRecord;
  snapshot: VideoInputSnapshot;
  onOpen: (source: MediaRecord) => void;
}

interface Source {
  entry: VideoInputEntry;
  label: string;
  isFilm?: boolean;
}

/**
 * A tile needs something to display, so an entry with neither URL is skipped.
 */
const isSeen = ({ entry }: Source) => Boolean(entry.thumbnailUrl || entry.url);
/**
 * A duration of 4.6 gives " • 5s"; a missing one or 0 gives no text.
 */
const lasting = ({ duration }: VideoInputEntry) => (duration ? ` • ${Math.round(duration)}s` : '');

export function GenerationDetails({ item, snapshot, onOpen }: Props) {
  const { t } = useTranslation();
  const text = (key: string) => t(`mediaViewer.generation.${key}`);
  const { mode, resolution, cameraFixed, firstFrame, lastFrame } = snapshot;
  // The recorded stage takes precedence over `isDraft`. If neither says anything, the summary
  // shows the resolution instead of a stage.
  const stage = item.videoGenUsageSnapshot?.draftStage ?? (item.isDraft ? 'draft' : undefined);
  // Parts that don't apply are false or undefined and get filtered out, so no stray separators
  // appear in the joined line.
  const summary = [
    mode === 'loop' && text('loopMode'),
    stage === 'draft' ? text('draft') : stage === 'final' ? text('finalOfDraft') : resolution,
    cameraFixed && text('cameraFixed'),
  ].filter(Boolean);

  // A second video of 4.6 s becomes "#2 • 5s", whereas images get the number alone. The numbers
  // make the labels unique within a strip, where they also serve as React keys.
  const numbered = (entries: readonly VideoInputEntry[] = [], isVideo = false) =>
    entries.map((entry, i): Source => ({ entry, isFilm: isVideo, label: `#${i + 1}${isVideo ? lasting(entry) : ''}` }));
  // The order here is the order on the screen. Each name is both the key of its heading's
  // translation and the React key.
  const groups: [name: 'frames' | 'referenceImages' | 'referenceVideos', sources: Source[]][] = [
    [
      'frames',
      [
        ...(firstFrame ? [{ entry: firstFrame, label: text('firstFrame') }] : []),
        ...(lastFrame ? [{ entry: lastFrame, label: text('lastFrame') }] : []),
      ],
    ],
    ['referenceImages', numbered(snapshot.referenceImages)],
    ['referenceVideos', numbered(snapshot.referenceVideos, true)],
  ];
  // An id is enough here, unlike for tiles, because the row can look up the URL itself. Filtering
  // comes before numbering, so the tracks are counted without gaps.
  const sounds = (snapshot.referenceAudios ?? []).filter(({ url, mediaId }) => url || mediaId);
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {text('title')}
      </Text>
      {summary.length > 0 && <Text style={styles.summary}>{summary.join(' • ')}</Text>}
      {groups.map(([name, sources]) => {
        // Filtered after numbering, so the rest keep their original numbers: if the first image
        // can't be shown, the strip starts with #2.
        const seen = sources.filter(isSeen);
        return (
          seen.length > 0 && (
            <Group key={name} title={text(name)}>
              <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
                {seen.map(source => (
                  <Tile key={source.label} {...source} onOpen={onOpen} />
                ))}
              </ScrollView>
            </Group>
          )
        );
      })}
      {sounds.length > 0 && (
        <Group title={text('audio')}>
          {sounds.map((entry, i) => (
            <AudioInputRow
              key={entry.mediaId ?? entry.url}
              entry={entry}
              label={`${text('audioTrack')} ${i + 1}${lasting(entry)}`}
            />
          ))}
        </Group>
      )}
    </View>
  );
}

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text style={styles.summary}>{title}</Text>
    {children}
  </View>
);

/**
 * Builds the record for `onOpen` from the few fields an entry has, so whoever receives it can't
 * count on a description, a size or a folder. The thumbnail is preferred for the tile, with the
 * URL as fallback.
 */
function Tile({ entry, label, isFilm: isVideo = false, onOpen }: Source & Pick<Props, 'onOpen'>) {
  const { mediaId = '', url, thumbnailUrl } = entry;
  return (
    <PressableElement
      label={label}
      onPress={() => onOpen({ _id: mediaId, url, thumbnailUrl, type: isVideo ? 'video' : 'image' })}
      style={styles.tile}
    >
      <Picture source={{ uri: thumbnailUrl ?? url }} contentFit="cover" style={styles.picture} />
      {isVideo && <Ionicons aria-hidden name="play" size={22} color={palette.white} style={styles.play} />}
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </PressableElement>
  );
}

/**
 * Width of a tile and side of its picture. The play icon is 22 wide, so (72 - 22) / 2 = 25 from
 * the top and left centres it on the picture; a new icon size must be changed in both places.
 */
const SIZE = 72;

const styles = StyleSheet.create({
  section: {
    gap: 12,
    paddingTop: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.whiteAlpha[20],
  },
  title: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Medium' },
  summary: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
  group: { gap: 8 },
  strip: { gap: 10 },
  tile: { width: SIZE, gap: 4 },
  picture: { width: SIZE, height: SIZE, borderRadius: 8 },
  play: { position: 'absolute', top: (SIZE - 22) / 2, left: (SIZE - 22) / 2 },
  label: { ...TEXT_SIZES[12], color: palette.blueGray[200], textAlign: 'center' },
});
