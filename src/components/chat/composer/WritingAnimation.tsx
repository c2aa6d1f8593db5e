/*
 * Plays the looping ink animation at a small fixed size, starting as soon as it mounts.
 */
import { StyleSheet } from 'react-native';
import { LottieView } from '@/components/kit/lottie/LottieView';

const INK = require('@assets/lotties/ink.json');

export const WritingAnimation = () => <LottieView source={INK} autoPlay loop style={styles.ink} />;

const styles = StyleSheet.create({ ink: { width: 36, height: 18 } });
