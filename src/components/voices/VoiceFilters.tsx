/*
 * Shows the row of controls that narrow a list of voices by language, age group and gender, next
 * to the number of results. The current choice comes in through props and nothing is stored here:
 * a press builds a new filter object and hands it to the parent, which passes it back for the next
 * render. Language and age group open a selection dialog first, while the two gender buttons
 * switch at once. All the buttons are drawn by one shared component that behaves either as a
 * dialog opener or as a switch.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { OptionButton } from '@/components/kit/form/OptionButton';
import { SUPPORTED_VOICE_LANGUAGES } from '@/constants/languages';
import { palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';
import { VOICE_AGE_GROUP_OPTIONS } from '@/constants/voices';
import { askSelection } from '@/services/dialogs';
import type { VoiceFilterValues } from './useVoices';

interface Props {
  /**
   * The filters now in force. This object is never changed in place; changes are spread into a
   * copy, so the filters that were not touched survive.
   */
  wish: VoiceFilterValues;
  onChange: (wish: VoiceFilterValues) => void;
  /**
   * Undefined hides the counter altogether, whereas 0 is still shown as a result.
   */
  total: number | undefined;
}

/**
 * These keys serve three uses at once: the filter value, the end of the translation key and the
 * icon name. A new entry needs all three.
 */
const GENDERS = ['female', 'male'] as const;

export function VoiceFilters({ wish, onChange, total }: Props) {
  const { t } = useTranslation();
  // A missing age group means no restriction. It is turned into 'all' here so that the dialog can
  // mark an option and the button can show a title.
  const { language, gender, ageGroup = 'all' } = wish;
  const ages = VOICE_AGE_GROUP_OPTIONS.map(({ key, translationKey }) => ({ key, title: t(translationKey) }));
  const languages = Object.entries(SUPPORTED_VOICE_LANGUAGES).map(([key, title]) => ({ key, title }));

  async function chooseAge() {
    const key = await askSelection({ title: t('voice.filter.ageGroupLabel'), options: ages, selectedKey: ageGroup });
    // A falsy answer leaves the filters alone. 'all' is stored as undefined, the reverse of the
    // default above, so choosing 'all' yields the same filter as never having chosen an age.
    if (key) onChange({ ...wish, ageGroup: key === 'all' ? undefined : (key as VoiceFilterValues['ageGroup']) });
  }
  async function chooseLanguage() {
    const title = t('voice.selectLanguage');
    const key = await askSelection({ title, options: languages, selectedKey: language });
    // Language has no 'all' entry, so once set it can be replaced but not cleared.
    if (key) onChange({ ...wish, language: key });
  }
  // A language code that is missing from the table is shown in capitals, so 'xx' appears as 'XX'.
  // Pressing the active gender sends undefined and lifts that filter; pressing the other one
  // replaces it, so the two are never on together.
  return (
    <View style={styles.row}>
      <Pill
        label={`${t('voice.language')}, ${SUPPORTED_VOICE_LANGUAGES[language] ?? language}`}
        text={SUPPORTED_VOICE_LANGUAGES[language] ?? language.toUpperCase()}
        icon="globe-outline"
        onPress={chooseLanguage}
      />
      <Pill
        label={`${t('voice.filter.ageGroupLabel')}, ${ages.find(({ key }) => key === ageGroup)?.title}`}
        text={ages.find(({ key }) => key === ageGroup)?.title ?? ''}
        icon="chevron-down"
        isOn={ageGroup !== 'all'}
        onPress={chooseAge}
      />
      {GENDERS.map(key => (
        <Pill
          key={key}
          label={t(`voice.filter.gender.${key}`)}
          icon={key}
          isOn={gender === key}
          onPress={() => onChange({ ...wish, gender: gender === key ? undefined : key })}
        />
      ))}
      {total !== undefined && (
        <Text aria-live="polite" style={styles.total}>
          {t('common.counted', { number: total, noun: t('common.results', { count: total }) })}
        </Text>
      )}
    </View>
  );
}

interface PillProps {
  label: string;
  /** Text on the button, which then opens a list. Without it, the button shows only an icon and is a switch. */
  text?: string;
  icon: 'globe-outline' | 'chevron-down' | 'male' | 'female';
  /**
   * Highlights the button. For a button without text it is also announced as the selected state.
   */
  isOn?: boolean;
  onPress: () => void;
}

/**
 * Text decides the role: with it, assistive technology hears that a dialog will open; without it,
 * it hears whether the switch is selected. The icon is hidden from it because the label already
 * says everything.
 */
const Pill = ({ text, label, icon, isOn = false, onPress }: PillProps) => (
  <OptionButton
    label={label}
    text={text}
    isChosen={isOn}
    accessibilityState={text ? undefined : { selected: isOn }}
    aria-haspopup={text ? 'dialog' : undefined}
    onPress={onPress}
  >
    <Ionicons aria-hidden name={icon} size={17} color={palette.white} />
  </OptionButton>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  total: { ...TEXT_STYLES.note, marginLeft: 'auto' },
});
