/*
 * Renders the text tabs of a chat character: the description with the character note, and the
 * example dialogue. Both go through one long-text component that shows the saved text until a
 * draft supplies a typed value, and then an input. The tabs hold no state; an edit leaves as a
 * partial draft with a single field, and the caller passes the updated draft back in. The props
 * type exported here is also the base for the sheet tab's props.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  type CharacterDraft,
  descriptionOfCharacter,
  MAX_CHARACTER_NOTE_CHARACTERS,
} from '@/helpers/story/characterEdit';
import { getLocalisedField } from '@/helpers/text/localised';
import type { ChatCharacter } from '@/types/chat';

export interface CharacterTextTabProps {
  character: ChatCharacter;
  /** Set while the text is being edited. */
  draft: CharacterDraft | undefined;
  disabled: boolean;
  /**
   * Receives just the fields that changed, so a caller has to merge them into the draft instead of
   * replacing it.
   */
  onChange: (change: Partial<CharacterDraft>) => void;
}

interface TextProps {
  title?: string;
  /**
   * Saved text for reading mode. An empty one is replaced by the text in none, in a dimmer colour.
   */
  saved: string;
  none: string;
  /**
   * Undefined means reading mode. An empty string still means editing, so the input stays in place
   * when the user deletes all the text.
   */
  typed: string | undefined;
  placeholder: string;
  label: string;
  maxLength?: number;
  disabled: boolean;
  onChange: (text: string) => void;
}

const TALL = 220;

/**
 * The test is against undefined and not for truthiness, since a cleared input would otherwise turn
 * back into plain text while typing. While disabled, the input stays visible with its text but
 * cannot be edited.
 */
const LongText = ({ saved, none, typed, placeholder, label, maxLength, disabled, onChange }: TextProps) =>
  typed === undefined ? (
    <Text selectable style={saved ? styles.text : styles.none}>
      {saved || none}
    </Text>
  ) : (
    <EditInput
      value={typed}
      onChangeText={onChange}
      minHeight={TALL}
      inputProps={{ multiline: true, editable: !disabled, maxLength, placeholder, accessibilityLabel: label }}
    />
  );

/**
 * In secret mode the description gives way to a notice, even while a draft is open, so it can be
 * neither read nor edited here. The character note below is outside that choice and stays
 * available in both cases, with its length capped by the input.
 */
export function DescriptionTab({ character, draft, disabled, onChange }: CharacterTextTabProps) {
  const { t } = useTranslation();
  return (
    <>
      {character.secretMode ? (
        <Block
          icon="lock-closed"
          title={t('editCharacter.secretMode')}
          hint={t('editCharacter.secretModeDescription')}
        />
      ) : (
        <LongText
          saved={descriptionOfCharacter(character)}
          none={t('editCharacter.noDescription')}
          typed={draft?.promptDescription}
          label={t('editCharacter.descriptionTab')}
          placeholder={t('editCharacter.descriptionPlaceholder')}
          disabled={disabled}
          onChange={promptDescription => onChange({ promptDescription })}
        />
      )}
      <Block icon="book" title={t('editCharacter.characterNote')} hint={t('editCharacter.characterNoteHint')}>
        <LongText
          saved={character.characterNote ?? ''}
          none={t('editCharacter.noCharacterNote')}
          typed={draft?.characterNote}
          label={t('editCharacter.characterNote')}
          placeholder={t('editCharacter.characterNotePlaceholder')}
          maxLength={MAX_CHARACTER_NOTE_CHARACTERS}
          disabled={disabled}
          onChange={characterNote => onChange({ characterNote })}
        />
      </Block>
    </>
  );
}

/**
 * Reads the saved text through the localised lookup but edits the single exampleDialogue field of
 * the draft. A missing text becomes an empty string, which brings up the "none" text.
 */
export function ExampleDialogueTab({ character, draft, disabled, onChange }: CharacterTextTabProps) {
  const { t } = useTranslation();
  return (
    <LongText
      saved={getLocalisedField(character, 'exampleDialogue') ?? ''}
      none={t('editCharacter.noExampleDialogue')}
      typed={draft?.exampleDialogue}
      label={t('editCharacter.exampleDialogueTab')}
      placeholder={t('editCharacter.exampleDialoguePlaceholder')}
      disabled={disabled}
      onChange={exampleDialogue => onChange({ exampleDialogue })}
    />
  );
}

interface BlockProps {
  icon: 'lock-closed' | 'book';
  title: string;
  hint: string;
  /**
   * Left out for the secret mode notice, which consists of the title and hint alone.
   */
  children?: ReactNode;
}

/**
 * Framed section with an icon, a heading and a hint. The heading has the header role so that
 * screen readers can announce it as one, while the icon is hidden from them as decoration.
 */
const Block = ({ icon, title, hint, children }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <Ionicons aria-hidden name={icon} size={17} color={palette.blue[100]} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
    <StyledText size="note">{hint}</StyledText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  text: { ...TEXT_SIZES[15], color: palette.white },
  none: { ...TEXT_SIZES[15], color: palette.whiteAlpha[60] },
  block: { gap: 10, padding: 14, borderRadius: 16, backgroundColor: palette.whiteAlpha[4] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
});
