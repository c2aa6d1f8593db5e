import Player, { type AnimationObject } from 'lottie-react-native';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface LottieViewProps {
  /** The animation's data, or a file: `require('@assets/lotties/….lottie')`. */
  source: object | number | string;
  style?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
  loop?: boolean;
}

export function LottieView({ source, style, autoPlay, loop }: LottieViewProps) {
  return (
    <View style={style}>
      <Player source={source as AnimationObject} style={style} autoPlay={autoPlay} loop={loop} resizeMode="contain" />
    </View>
  );
}
