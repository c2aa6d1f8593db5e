/*
 * Lets the player settle who they are before a story starts: a portrait, a gender choice when one
 * is asked for, a name field and a way to create a new persona. The values and actions come from
 * `landing`, the result of the start page's hook, so edits here go straight into the state of that
 * page. Only the random portraits are kept locally. While `isBusy` is set, all the inputs are
 * locked.
 */
import girl1 from '@assets/default-girl-1.webp';
import girl2 from '@assets/default-girl-2.webp';
import girl3 from '@assets/default-girl-3.webp';
import guy1 from '@assets/default-guy-1.webp';
import guy2 from '@assets/default-guy-2.webp';
import guy3 from '@assets/default-guy-3.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CustomizeTextInput } from '@/components/kit/form/CustomizeTextInput';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { PersonaGender } from '@/services/storyline/startStory';
import { localizedPersonaName } from '@/services/storyline/startStory';
import type { useStartStorylinePage } from './useStartStorylinePage';

const PORTRAITS = { female: [girl1, girl2, girl3], male: [guy1, guy2, guy3] };
/**
 * The ground colour is applied only to the selected gender. The keys are the same as the values
 * handed to `setGender`, so the buttons can look themselves up here.
 */
const LOOKS = {
  male: { icon: 'male', ground: palette.blue[400] },
  female: { icon: 'female', ground: palette.pink[700] },
} as const;

/**
 * `Math.random()` stays below 1, so the index stays below the length: with three items, 0.99 × 3 =
 * 2.97 is floored to 2. The list must not be empty, as the `!` would hide an undefined result. The
 * comma in `<T,>` keeps the TSX parser from taking it for a tag.
 */
const oneOf = <T,>(list: readonly T[]) => list[Math.floor(Math.random() * list.length)]!;

/**
 * Has no state for name or gender, so a change made elsewhere through the same `landing` object
 * shows up here as well.
 */
export function PersonaCard({ landing }: { landing: ReturnType<typeof useStartStorylinePage> }) {
  const { t } = useTranslation();
  // `suggested` may be missing. The portrait then comes from the random picks, and the name field
  // falls back to a general placeholder.
  const { suggested, name, setName, asksGender, gender, setGender, isBusy } = landing;
  // Chosen once, so that the portrait doesn't change while the user types a name.
  const [portraits] = useState(() => ({
    male: oneOf(PORTRAITS.male),
    female: oneOf(PORTRAITS.female),
    any: oneOf([...PORTRAITS.female, ...PORTRAITS.male]),
  }));
  // A suggested cover wins over the random picks. Without one, `gender` selects the portrait and
  // an unset gender takes `any`; switching from male to female and back brings up the same male
  // face, since all three were picked at the start. The gender buttons expose a radio role and a
  // checked state, because the background colour alone tells a screen reader nothing.
  return (
    <View style={styles.card}>
      <Picture
        source={suggested?.cover?.url || portraits[gender ?? 'any']}
        alt={t('storylineStart.personaImage')}
        contentFit="cover"
        contentPosition={CROP_POSITION_FOR_FACES}
        style={styles.portrait}
      />
      <View style={styles.words}>
        <View style={[styles.row, asksGender && styles.choice]}>
          <Text style={styles.label}>{t('storylineStart.playingAs')}</Text>
          {asksGender && (
            <View role="radiogroup" aria-label={t('storylineStart.selectGender')} style={styles.genders}>
              {(['male', 'female'] as const satisfies PersonaGender[]).map(key => (
                <PressableElement
                  key={key}
                  label={t(`storylineStart.${key}`)}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: gender === key }}
                  disabled={isBusy}
                  hitSlop={4}
                  onPress={() => setGender(key)}
                  style={[styles.gender, gender === key && { backgroundColor: LOOKS[key].ground }]}
                >
                  <Ionicons name={LOOKS[key].icon} size={18} color={palette.white} />
                </PressableElement>
              ))}
            </View>
          )}
        </View>
        <CustomizeTextInput
          // The key updates the name with the suggested persona until the user types.
          key={localizedPersonaName(suggested)}
          value={name}
          maxLength={30}
          editable={!isBusy}
          placeholder={localizedPersonaName(suggested) || t('storylineStart.yourName')}
          accessibilityLabel={t('storylineStart.yourName')}
          accessibilityHint={t('storylineStart.enterYourName')}
          onChangeText={setName}
        />
        <PressableElement
          disabled={isBusy}
          onPress={landing.createPersona}
          style={[styles.create, isBusy && styles.off]}
        >
          <Ionicons aria-hidden name="person-add-outline" size={15} color={palette.blue[100]} />
          <Text style={styles.createText}>{t('personaSetup.createNew')}</Text>
        </PressableElement>
      </View>
    </View>
  );
}

/**
 * Each gender button is 36 wide and its `hitSlop` of 4 raises the touch size to 44. The gap of 8
 * between the two is just used up by 4 from either side, so their touch areas meet without
 * overlapping; a larger slop needs a larger gap.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 14,
    marginTop: 4,
    padding: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy900Alpha[70],
  },
  portrait: { width: 88, minHeight: 118, borderRadius: 12 },
  words: { flex: 1, gap: 6 },
  choice: { minHeight: 36 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium' },
  genders: { flexDirection: 'row', gap: 8 },
  gender: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  create: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  off: { opacity: 0.5 },
  createText: { ...TEXT_SIZES[12], flex: 1, color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
