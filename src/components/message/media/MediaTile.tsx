import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  picture?: string | null;
  /** A comic begins at its top; a film is known by its face. */
  isPage?: boolean;
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  label: string;
  onPress: () => void;
}

/** A comic or a film in small: the story goes on below it, and a press opens it in its place. */
export function MediaTile({ picture, isPage, icon, label, onPress }: Props) {
  return (
    <Press label={label} onPress={onPress} style={styles.tile}>
      <Picture
        source={picture}
        contentFit="cover"
        contentPosition={isPage ? 'top' : OVER_LABEL}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.foot, gradientStyle('to bottom', 'rgba(0,0,0,0)', palette.blackAlpha[80])]}>
        <MaterialCommunityIcons aria-hidden name={icon} size={16} color={palette.white} />
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </View>
    </Press>
  );
}

/** The face of a film's still, raised above the words at the foot. */
const OVER_LABEL = { top: '45%' } as const;

const styles = StyleSheet.create({
  // Also alone no more than its half of the line: an upright film would be cut through a face that fills it.
  tile: {
    flexBasis: 0,
    flexGrow: 1,
    maxWidth: '49%',
    aspectRatio: 1.5,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: palette.blackAlpha[50],
  },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 22,
    paddingBottom: 8,
    paddingHorizontal: 10,
  },
  label: { flexShrink: 1, color: palette.white, fontSize: 13, fontWeight: '600' },
});
