import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  picture?: string | null;
  /** What is seen of it: a comic begins at its top, and films have their faces in the middle. */
  part: 'top' | 'center';
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  label: string;
  onPress: () => void;
}

/** A comic or a film in small: the story goes on below it, and a press opens it in its place. */
export function MediaTile({ picture, part, icon, label, onPress }: Props) {
  const { isWideLayout } = useLayoutContext();
  return (
    <Press label={label} onPress={onPress} style={[styles.tile, isWideLayout && styles.wide]}>
      <Picture source={picture} contentFit="cover" contentPosition={part} style={StyleSheet.absoluteFill} />
      <View style={[styles.foot, gradientStyle('to bottom', 'rgba(0,0,0,0)', palette.blackAlpha[80])]}>
        <MaterialCommunityIcons aria-hidden name={icon} size={16} color={palette.white} />
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, height: 108, overflow: 'hidden', borderRadius: 12, backgroundColor: palette.blackAlpha[50] },
  // As wide as it is on a tablet, a lower one would cut faces.
  wide: { height: 160 },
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
