import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  picture?: string | null;
  /** The picture is a comic page, which is cropped to its top. Other pictures are cropped to the faces in them. */
  isPage?: boolean;
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  label: string;
  onPress: () => void;
}

export function MediaTile({ picture, isPage, icon, label, onPress }: Props) {
  return (
    <PressableElement label={label} onPress={onPress} style={styles.tile}>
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
    </PressableElement>
  );
}

const OVER_LABEL = { top: '45%' } as const;

const styles = StyleSheet.create({
  // At most half of the row's width, even for a single tile, because a wider tile would crop a portrait video too much.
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
  label: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.white, fontWeight: '600' },
});
