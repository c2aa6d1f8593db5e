/*
 * Chooses the font files for the user's language, loads them at the start and swaps them when the
 * language changes. Components keep using the same family names; only the files behind the names
 * differ.
 */
import { alignIconFonts, setDefaultFontFiles, setFontFiles } from '@/components/kit/look/fontFiles';
import { getCachedLanguage, getDeviceLocale, i18n, normalizeLocale } from '@/config/i18n';

const ROBOTO = {
  400: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  500: require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  700: require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
};
const POPPINS = {
  400: require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf'),
  500: require('@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf'),
  700: require('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf'),
};

/** Poppins lacks characters of these languages, so their headings use Roboto. */
const WITHOUT_POPPINS = ['ru', 'vi'];

/**
 * For 'ru', 'Poppins-Bold' gets Roboto's 700 file; for 'en' it gets Poppins' own.
 */
export function fontFilesForLanguage(language: string): Record<string, number> {
  const heading = WITHOUT_POPPINS.includes(language) ? ROBOTO : POPPINS;
  return {
    'Roboto-Regular': ROBOTO[400],
    'Roboto-Medium': ROBOTO[500],
    'Roboto-Bold': ROBOTO[700],
    'Poppins-Regular': heading[400],
    'Poppins-Medium': heading[500],
    'Poppins-Bold': heading[700],
  };
}

export async function loadFonts() {
  setDefaultFontFiles(ROBOTO);
  alignIconFonts();
  // Registered before the first await, so a change of language during loading isn't missed. A
  // failure here is only logged, whereas one in the first load rejects loadFonts.
  i18n.on('languageChanged', language => {
    setFontFiles(fontFilesForLanguage(language)).catch(error => console.warn('Fonts could not be changed:', error));
  });
  await setFontFiles(fontFilesForLanguage((await getCachedLanguage()) ?? normalizeLocale(getDeviceLocale())));
}
