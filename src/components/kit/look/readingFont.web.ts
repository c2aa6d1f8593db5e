import { registerFontFamily } from './fontFiles';

export const READING_FONT = 'Literata, Georgia, "Iowan Old Style", "Noto Serif", serif';

registerFontFamily('Literata', [
  { weight: '400', file: require('@expo-google-fonts/literata/400Regular/Literata_400Regular.ttf') },
  { weight: '700', file: require('@expo-google-fonts/literata/700Bold/Literata_700Bold.ttf') },
  {
    weight: '400',
    style: 'italic',
    file: require('@expo-google-fonts/literata/400Regular_Italic/Literata_400Regular_Italic.ttf'),
  },
  {
    weight: '700',
    style: 'italic',
    file: require('@expo-google-fonts/literata/700Bold_Italic/Literata_700Bold_Italic.ttf'),
  },
]);
