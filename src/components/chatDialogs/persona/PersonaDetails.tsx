/*
 * Shows the persona's name in an editable field, chips for gender and age group, and the
 * introduction with its links. The name and the loading and starting states come from `setup`, and
 * typing goes back through `setName`, so the component itself keeps only a reference to the field.
 * While the persona loads there is just a spinner; while the chat starts, the details are dimmed
 * and the name can't be edited.
 */
import { type Href, router } from 'expo-router';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getCharacterIntroduction } from './personaRules';
import type { PersonaSetupState } from './usePersonaSetup';

const LONGEST_NAME = 30;

export function PersonaDetails({ setup, isWide }: { setup: PersonaSetupState; isWide: boolean }) {
  const { t } = useTranslation();
  // Lets the pencil button put the cursor into the name field.
  const field = useRef<TextInput>(null);
  const { persona, name, calledName, isLoading, isStarting, isOwn, setName } = setup;
  // Has to stay below the hooks, which React must see in the same order on every render, and above
  // the lines that read the persona.
  if (isLoading) return <Spinner alone size="large" color={palette.pink[250]} style={styles.loading} />;

  // An empty text hides the links as well as the introduction, so even the owner sees no edit link
  // then.
  const introduction = getCharacterIntroduction(persona);
  const { gender, ageGroup } = persona;
  // The second argument of `t` is the text shown if there is no translation, so an unknown value
  // appears as it is. Only the first hyphen is replaced: 'young-adult' becomes 'young adult'. A
  // missing gender or age group is filtered out, and with both missing the row of chips
  // disappears.
  const chips = [
    gender && t(`storylineStart.${gender}`, gender),
    ageGroup && t(`characterEdit.ageGroup.${ageGroup}`, ageGroup).replace('-', ' '),
  ].filter(Boolean);
  return (
    <View style={[styles.details, isStarting && styles.dim]}>
      <View style={styles.nameRow}>
        <TextInput
          ref={field}
          accessibilityLabel={t('storylineStart.yourName')}
          editable={!isStarting}
          maxLength={LONGEST_NAME}
          placeholder={setup.isPicked ? calledName : t('storylineStart.yourName')}
          placeholderTextColor={palette.whiteAlpha[60]}
          selectionColor={palette.pink[250]}
          returnKeyType="done"
          value={name}
          onChangeText={setName}
          style={styles.name}
        />
        <IconButton
          icon="pencil"
          label={t('storylineStart.enterYourName')}
          onPress={() => field.current?.focus()}
          size={18}
          disabled={isStarting}
          style={styles.pencil}
        />
      </View>
      {chips.length > 0 && (
        <View style={styles.chips}>
          {chips.map(chip => (
            <Text key={chip} style={styles.chip}>
              {chip}
            </Text>
          ))}
        </View>
      )}
      {introduction !== '' && (
        <>
          <Text numberOfLines={isWide ? 8 : 4} style={styles.introduction}>
            {introduction}
          </Text>
          <View style={styles.links}>
            {isOwn && <Link label={t('common.edit')} to={`/characters/${persona._id}/edit`} id={persona._id} />}
            <Link label={t('common.showMore')} to={setup.page as Href} id={persona._id} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * An empty `id` makes a press do nothing, because a path such as `/characters//edit` would lead to
 * no character.
 */
const Link = ({ label, to, id }: { label: string; to: Href; id: string }) => (
  <PressableElement accessibilityRole="link" onPress={() => id && router.push(to)} style={styles.link}>
    <Text style={styles.linkText}>{label}</Text>
  </PressableElement>
);

/**
 * `minWidth: 0` lets the name field become narrower than its content on the web, so the pencil
 * stays in the row. The links are at least 44 high to be easy to tap, and the negative margin
 * takes back part of the gap this leaves below the introduction.
 */
const styles = StyleSheet.create({
  loading: { alignSelf: 'center', paddingVertical: 48 },
  details: { gap: 10, marginTop: 20 },
  dim: { opacity: 0.6 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: {
    flex: 1,
    minWidth: 0,
    height: 58,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
    backgroundColor: palette.blackAlpha[30],
    color: palette.white,
    fontFamily: 'Poppins-Bold',
    fontSize: TEXT_SIZES[24].fontSize,
  },
  pencil: { backgroundColor: palette.whiteAlpha[12] },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    ...TEXT_SIZES[13],
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
    color: palette.white,
    textTransform: 'capitalize',
  },
  introduction: { ...TEXT_SIZES[15], color: palette.whiteAlpha[90] },
  links: { flexDirection: 'row', gap: 20, marginTop: -8 },
  link: { minHeight: 44, justifyContent: 'center' },
  linkText: { ...TEXT_SIZES[14], color: palette.pink[200], fontWeight: '600' },
});
