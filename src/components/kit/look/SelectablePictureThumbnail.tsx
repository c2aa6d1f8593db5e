import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { Picture } from '../Picture';
import { CROP_POSITION_FOR_FACES } from './facePosition';

interface Props {
  uri?: string | null;
  icon: ComponentProps<typeof Ionicons>['name'];
  size: number;
  isChosen: boolean;
  children?: ReactNode;
}

export const SelectablePictureThumbnail = ({ uri, icon, size, isChosen, children }: Props) => (
  <View style={[styles.box, { width: size, height: size }, isChosen && styles.chosen]}>
    {uri ? (
      <Picture
        source={{ uri }}
        contentFit="cover"
        contentPosition={CROP_POSITION_FOR_FACES}
        style={StyleSheet.absoluteFill}
      />
    ) : (
      <Ionicons aria-hidden name={icon} size={size / 3.5} color={palette.whiteAlpha[60]} />
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[8],
  },
  chosen: { borderColor: palette.pink[250] },
});
