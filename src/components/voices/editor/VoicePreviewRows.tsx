/*
 * Draws generated voice previews as rows of selectable tiles. One row has a play button on each
 * tile and shows the last preview first; the other keeps the given order and fills up with
 * placeholders for previews that are still missing. Both share `Tile` and the numbering of
 * `formatPreviewName`, so a preview has the same name in either row. The selection belongs to the
 * caller: a press reports the `voiceId`, and `chosenId` comes back as a prop.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { VoiceDesignPreview } from '@/types/voice';
import type { EditorSamplePlayer } from './useVoiceSamplePlayer';

interface Props {
  /**
   * The order matters, because names are made from the position in this list.
   */
  previews: readonly VoiceDesignPreview[];
  chosenId: string | null;
  cover?: string | null;
  onChoose: (voiceId: string) => void;
}

/**
 * Takes an index that starts at 0, so index 0 gives "Voice 1".
 */
export const formatPreviewName = (index: number) => `Voice ${index + 1}`;

export function PlayableVoicePreviewRow({
  previews,
  chosenId,
  cover,
  onChoose,
  sound,
}: Props & { sound: EditorSamplePlayer }) {
  const { t } = useTranslation();
  // `samples` takes the commands, and `state` says what is playing now.
  const { samples, state } = sound;
  if (!previews.length) return null;
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      aria-label={t('voiceEdit.previewsHeading')}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {previews
        .map(({ voiceId, audioUrl }, i) => {
          // The player is shared with other samples of the editor, so both checks are needed:
          // something is playing, and it is this preview.
          const isPlaying = state.isPlaying && state.url === audioUrl;
          // The name is set before the list is reversed. Three previews appear as Voice 3, Voice
          // 2, Voice 1 and keep these numbers when more are added at the end.
          const name = formatPreviewName(i);
          // The play button lies next to the tile in the tree, not inside it, so listening to a
          // preview doesn't select it. Its label includes the name, as screen readers would
          // otherwise meet the same button several times.
          return (
            <View key={voiceId}>
              <Tile
                name={name}
                cover={cover}
                size={SMALL}
                isChosen={voiceId === chosenId}
                onPress={() => onChoose(voiceId)}
              />
              <PressableElement
                label={`${t(isPlaying ? 'voiceEdit.pause' : 'voiceEdit.play')}, ${name}`}
                onPress={() => samples.toggle(audioUrl)}
                style={[styles.play, isPlaying && styles.playing]}
              >
                <Ionicons aria-hidden name={isPlaying ? 'stop' : 'play'} size={20} color={palette.white} />
              </PressableElement>
            </View>
          );
        })
        .reverse()}
    </ScrollView>
  );
}

interface StripProps extends Props {
  /** Number of requested previews; missing ones show a placeholder. */
  wanted: number;
  /**
   * Turns the placeholders from numbers into spinners and changes the heading.
   */
  isMaking: boolean;
}

export function VoicePreviewRowWithPlaceholders({ previews, chosenId, cover, onChoose, wanted, isMaking }: StripProps) {
  const { t } = useTranslation();
  const { length } = previews;
  const heading = t(isMaking ? 'voiceEdit.generatingPreviews' : 'voiceEdit.previewsHeading');
  // With 3 wanted and 1 present, two placeholders follow, numbered 2 and 3. With 4 present and 3
  // wanted, the difference is negative and none are shown. The heading gives the number of
  // previews only when there are some and no more are being made; the label for screen readers
  // leaves it out. Placeholders are hidden from screen readers because they can't be selected.
  return (
    <View style={styles.area}>
      <StyledText size="label">{!isMaking && length ? `${heading} (${length})` : heading}</StyledText>
      <ScrollView horizontal role="radiogroup" aria-label={heading} contentContainerStyle={styles.row}>
        {previews.map(({ voiceId }, i) => (
          <Tile
            key={voiceId}
            name={formatPreviewName(i)}
            cover={cover}
            size={LARGE}
            isChosen={voiceId === chosenId}
            onPress={() => onChoose(voiceId)}
          />
        ))}
        {Array.from({ length: Math.max(0, wanted - length) }, (_, i) => (
          <View key={i} aria-hidden style={styles.place}>
            {isMaking ? <Spinner /> : <Text style={styles.number}>{length + i + 1}</Text>}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

interface TileProps {
  name: string;
  cover?: string | null;
  /**
   * Width of the tile and size of its picture, so a long name is cut to the width of the picture.
   */
  size: number;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A radio button inside the `radiogroup` of its row. The check mark is decoration; screen readers
 * get the selection from `accessibilityState`.
 */
const Tile = ({ name, cover, size, isChosen, onPress }: TileProps) => (
  <PressableElement
    label={name}
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
    style={[styles.tile, { width: size }]}
  >
    <SelectablePictureThumbnail uri={cover} icon="mic-outline" size={size} isChosen={isChosen}>
      {isChosen && (
        <View style={styles.mark}>
          <Ionicons aria-hidden name="checkmark-circle" size={22} color={palette.white} />
        </View>
      )}
    </SelectablePictureThumbnail>
    <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
      {name}
    </Text>
  </PressableElement>
);

/** In pixels. The play button is small enough that a press in the middle of a card selects it. */
const [SMALL, LARGE, PLAY] = [96, 100, 42];

/**
 * The play button starts at 96 - 42 - 4 = 50 from the top and 4 from the left. It ends at 92 and
 * 46, inside the lower left corner of the picture, just short of the middle at 48.
 */
const styles = StyleSheet.create({
  area: { gap: 10 },
  row: { gap: 12, paddingBottom: 4 },
  tile: { gap: 6 },
  name: { ...TEXT_STYLES.note, textAlign: 'center' },
  chosen: { color: palette.white, fontFamily: 'Roboto-Medium' },
  mark: { position: 'absolute', top: 4, right: 4 },
  play: {
    position: 'absolute',
    top: SMALL - PLAY - 4,
    left: 4,
    width: PLAY,
    height: PLAY,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PLAY / 2,
    backgroundColor: palette.blackAlpha[60],
  },
  playing: { backgroundColor: palette.blue[375] },
  place: {
    width: LARGE,
    height: LARGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[20],
  },
  number: { ...TEXT_SIZES[16], color: palette.whiteAlpha[60] },
});
