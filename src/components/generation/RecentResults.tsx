/*
 * Lays out a titled strip that scrolls sideways, and the pressable picture tiles meant to stand in
 * it. The strip takes its tiles as children, so the caller decides which ones appear and in what
 * order. Nothing here holds state: whether a tile is chosen, failed or disabled comes in with its
 * props on each render.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

export const RecentResults = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.area}>
    <StyledText size="label" accessibilityRole="header">
      {title}
    </StyledText>
    <ScrollView horizontal contentContainerStyle={styles.strip}>
      {children}
    </ScrollView>
  </View>
);

/**
 * The thumbnail's own size is left out, because one number has to set both the picture and the
 * width of the tile.
 */
interface Props extends Omit<ComponentProps<typeof SelectablePictureThumbnail>, 'size'> {
  name: string;
  about?: string | null;
  /** Shows the whole text of `about`, which explains why there is no result. */
  isFailed?: boolean;
  /**
   * Spoken text of the tile. By default it is the name and `about` joined by a comma, and an empty
   * or null `about` leaves no stray comma.
   */
  label?: string;
  size?: number;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * Props that aren't named here go on to the thumbnail; `isChosen` is one of them and is also read
 * for the spoken selected state. A failed tile sets its text beside the picture: at size 100 it is
 * 250 wide, which leaves 140 for the words after the picture and the gap of 10.
 */
export function RecentResult({
  name,
  about,
  isFailed = false,
  label = [name, about].filter(Boolean).join(', '),
  size = 100,
  disabled = false,
  onPress,
  ...picture
}: Props) {
  return (
    <PressableElement
      label={label}
      accessibilityState={{ selected: picture.isChosen, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, { width: size }, isFailed && [styles.failed, { width: 2.5 * size }], disabled && styles.off]}
    >
      <SelectablePictureThumbnail {...picture} size={size} />
      <View style={isFailed && styles.words}>
        <StyledText size="small" numberOfLines={1} style={styles.name}>
          {name}
        </StyledText>
        {Boolean(about) && (
          <StyledText size="small" numberOfLines={isFailed ? undefined : 1}>
            {about}
          </StyledText>
        )}
      </View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  area: { gap: 10 },
  strip: { gap: 10, paddingBottom: 4 },
  tile: { gap: 4 },
  failed: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  off: { opacity: 0.5 },
  name: { color: palette.white },
});
