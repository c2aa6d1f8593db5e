/*
 * Draws one row of a song card: an icon, a title, extras from the caller and a play button. It
 * keeps no state, so the caller decides what counts as playing or pending and what a press does.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  title: string;
  label: string;
  isPlaying: boolean;
  /**
   * Replaces the play icon with a spinner and disables the button, so the same row can't be
   * started twice while it loads.
   */
  isPending: boolean;
  /** Undefined if there is nothing to play. */
  onPress?: () => void;
  /**
   * Drawn between the title and the button. The title takes the remaining width and is cut to one
   * line.
   */
  children?: ReactNode;
}

export const PlayableSongRow = ({ title, label, isPlaying, isPending, onPress, children }: Props) => (
  <View style={styles.row}>
    <Ionicons
      name={isPlaying ? 'pulse' : 'musical-note'}
      size={16}
      color={isPlaying ? palette.pink[250] : palette.whiteAlpha[50]}
    />
    <Text numberOfLines={1} style={[styles.title, isPlaying && styles.heard]}>
      {title}
    </Text>
    {children}
    {onPress && (
      <PressableElement
        label={`${label}: ${title}`}
        accessibilityState={{ busy: isPending }}
        disabled={isPending}
        onPress={onPress}
        style={styles.button}
      >
        {isPending ? <Spinner /> : <Ionicons name={isPlaying ? 'pause' : 'play'} size={18} color={palette.white} />}
      </PressableElement>
    )}
  </View>
);

/**
 * The minimum height of the row equals the height of the button, so a row without onPress is no
 * lower than the others.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 6 },
  title: { ...TEXT_SIZES[14], flex: 1, color: palette.whiteAlpha[90] },
  heard: { color: palette.pink[250], fontWeight: '600' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 99 },
});
