/*
 * Shows one fixed word, whichever edition the configuration has chosen.
 */
import { Text } from 'react-native';
export default function Home() {
  return <Text>VESKARA</Text>;
}
