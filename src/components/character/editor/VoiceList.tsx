/*
 * Shows a character's chosen voices as a horizontal strip of pressable cards, with a button below
 * for adding one. The component holds no list of its own: adding and removing both hand onChange a
 * function that turns the current voices into the new ones. Adding first waits for the '/voices'
 * picker and then runs replaceVoiceByLanguage, which drops the voices with the same set of
 * languages. Pressing a card takes its voice out by _id.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { SUPPORTED_VOICE_LANGUAGES } from '@/constants/languages';
import { palette } from '@/constants/palette';
import { pick } from '@/services/pickerNavigation';
import type { TtsVoice } from '@/types/voice';

interface Props {
  voices?: readonly TtsVoice[];
  languageCode?: string;
  onChange: (change: (voices: readonly TtsVoice[]) => TtsVoice[]) => void;
}

/**
 * Builds a key for comparing the languages of two voices regardless of order. The codes are copied
 * first, because sort works in place and would reorder the voice's own array. ['en', 'de'] and
 * ['de', 'en'] both give '["de","en"]', and a voice without codes gives '[]'.
 */
const languagesOf = ({ supportedLanguageCodes = [] }: TtsVoice) => JSON.stringify([...supportedLanguageCodes].sort());

/**
 * Only an exact match of the whole set is replaced: adding a voice for ['en'] leaves one for
 * ['en', 'de'] in place. Voices without codes replace each other too. The new voice goes last,
 * even when it takes the place of an earlier one.
 */
export const replaceVoiceByLanguage = (voices: readonly TtsVoice[], voice: TtsVoice) => [
  ...voices.filter(one => languagesOf(one) !== languagesOf(voice)),
  voice,
];

export function VoiceList({ voices = [], languageCode, onChange }: Props) {
  const { t } = useTranslation();
  async function add() {
    const voice = await pick<TtsVoice>({ pathname: '/voices', params: { languageCode } });
    // Leaving the picker without a voice changes nothing. The list comes in as an argument, since
    // the one captured before the wait may be out of date by now.
    if (voice) onChange(voices => replaceVoiceByLanguage(voices, voice));
  }
  return (
    <Card title={t('characterEdit.voice')} description={t('characterEdit.voiceDescription')}>
      {voices.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {voices.map(({ _id, name = '', imageUrl, supportedLanguageCodes = [] }) => (
            <PressableElement
              key={_id}
              label={t('characterEdit.removeVoice', { name })}
              onPress={() => onChange(voices => voices.filter(voice => voice._id !== _id))}
              style={styles.voice}
            >
              <View style={styles.face}>
                {imageUrl ? (
                  <Picture source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
                ) : (
                  <Ionicons aria-hidden name="mic" size={24} color={palette.blue[100]} />
                )}
              </View>
              <View style={styles.remove}>
                <Ionicons aria-hidden name="close" size={13} color={palette.white} />
              </View>
              <StyledText size="small" numberOfLines={2} style={styles.name}>
                {name}
              </StyledText>
              <StyledText size="small" numberOfLines={2} style={styles.words}>
                {supportedLanguageCodes.map(code => SUPPORTED_VOICE_LANGUAGES[code] ?? code).join(', ')}
              </StyledText>
            </PressableElement>
          ))}
        </ScrollView>
      )}
      <PillButton
        quiet
        label={t('characterEdit.addVoice')}
        icon={<Ionicons aria-hidden name="add" size={18} color={palette.white} />}
        onPress={() => void add()}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { gap: 14 },
  voice: { width: 92, alignItems: 'center', gap: 5 },
  face: {
    width: 60,
    height: 60,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[10],
  },
  remove: {
    position: 'absolute',
    top: 0,
    right: 14,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[70],
  },
  name: { color: palette.white, textAlign: 'center' },
  words: { textAlign: 'center' },
});
