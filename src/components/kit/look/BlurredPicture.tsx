import { type ImageStyle, StyleSheet } from 'react-native';
import { IS_WEB } from '@/constants/platform';
import { webStyle } from '@/helpers/look/webStyle';
import { Picture } from '../Picture';

/** The picture is drawn this many times smaller and then enlarged, because blurring fewer pixels is faster. */
const SCALE = 10;

export const BlurredPicture = ({ source, style }: { source?: string | number | null; style?: ImageStyle }) => (
  <Picture source={source} contentFit="cover" blurRadius={IS_WEB ? 9 : 30} style={[styles.picture, style]} />
);

const styles = StyleSheet.create({
  picture: {
    ...StyleSheet.absoluteFill,
    ...webStyle({
      width: `${100 / SCALE}%`,
      height: `${100 / SCALE}%`,
      transform: `scale(${SCALE})`,
      transformOrigin: 'top left',
    }),
  },
});
