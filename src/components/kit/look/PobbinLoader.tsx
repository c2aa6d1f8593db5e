import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { LottieView } from '../lottie/LottieView';

interface Props {
  size?: number;
  message?: string;
}

const RUN = require('@assets/lotties/pobbin-run-right.json');
const LOOK = require('@assets/lotties/pobbin-look.json');
const SPIN = require('@assets/lotties/pobbin-spin.lottie');
const SPIN_MS = 3000;
const ROUND_MS = 4500;

export function PobbinLoader({ size = 100, message }: Props) {
  const { t } = useTranslation();
  const [isDizzy] = useState(() => Math.random() < 0.1);
  const caption = message || t(isDizzy ? 'loadingModal.oiiaOiia' : 'loadingModal.loading');
  const box = { width: size, height: size };
  return (
    <View style={styles.loader}>
      {isDizzy ? <Dizzy size={size} /> : <LottieView source={RUN} autoPlay loop style={box} />}
      {caption !== '' && (
        <Text accessibilityLabel={caption} style={styles.caption}>
          {caption}
        </Text>
      )}
    </View>
  );
}

function Dizzy({ size }: { size: number }) {
  const [isSpinning, setIsSpinning] = useState(true);
  useEffect(() => {
    let rest = setTimeout(() => setIsSpinning(false), SPIN_MS);
    const round = setInterval(() => {
      setIsSpinning(true);
      rest = setTimeout(() => setIsSpinning(false), SPIN_MS);
    }, ROUND_MS);
    return () => {
      clearInterval(round);
      clearTimeout(rest);
    };
  }, []);

  const side = isSpinning ? 0.9 * size : size;
  return (
    <View style={[styles.middle, { width: size, height: size }]}>
      <LottieView
        key={isSpinning ? 'spin' : 'look'}
        source={isSpinning ? SPIN : LOOK}
        autoPlay
        loop
        style={{ width: side, height: side }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', gap: 8 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  caption: { ...TEXT_SIZES[14], color: palette.white, textAlign: 'center' },
});
