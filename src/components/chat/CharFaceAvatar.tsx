import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';

interface Props {
  uri: string;
  size?: number;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Portraits are tall with the face at the top, so the picture is aligned to the top. */
export function CharFaceAvatar({ uri, size = 32, borderColor, style }: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.circle, circle, borderColor !== undefined && { borderWidth: 1.5, borderColor }, style]}>
      <Picture
        source={{ uri }}
        contentFit="cover"
        contentPosition={CROP_POSITION_FOR_FACES}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ circle: { overflow: 'hidden' } });
