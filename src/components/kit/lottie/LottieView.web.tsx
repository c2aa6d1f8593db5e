import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { LottieSvg } from './LottieSvg';
import type { LottieViewProps } from './LottieView';
import type { LottieAnimation } from './lottieFormat';
import { readDotLottie } from './readDotLottie';

const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');

export function LottieView({ source, style, autoPlay = false, loop = true }: LottieViewProps) {
  const animation = useAnimation(source);
  return (
    <View style={style}>
      {animation && <LottieSvg animation={animation} isPlaying={autoPlay && !stillness.matches} isLooping={loop} />}
    </View>
  );
}

function useAnimation(source: LottieViewProps['source']) {
  const isData = typeof source === 'object' && 'layers' in source;
  const [read, setRead] = useState<LottieAnimation | null>(null);
  useEffect(() => {
    if (isData) return;
    let isCurrent = true;
    fetch(source as string)
      .then(async file => readDotLottie(await file.arrayBuffer()))
      .then(animation => isCurrent && setRead(animation))
      .catch(error => console.error('An animation could not be read:', error));
    return () => {
      isCurrent = false;
    };
  }, [source, isData]);
  return isData ? (source as LottieAnimation) : read;
}
