/*
 * Shows the text fields of a character and writes each edit straight into its draft. The code
 * keeps one rule about the two descriptions: in simple mode the author sees a single field, and
 * its text is stored as both description and promptDescription. In advanced mode the two are
 * edited separately. Switching back to simple mode has to bring them together again, which can
 * cost the author the separate prompt text, so that step may ask first.
 */
import { useTranslation } from 'react-i18next';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSelection } from '@/components/kit/form/EditSelection';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { FieldRow } from '@/components/kit/form/FieldRow';
import { useIsPreviewBesideField } from '@/components/kit/writing/EditorFrame';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { replaceUser } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { changeInterfaceLanguage } from '@/services/language';
import type { CharacterDraft } from './characterDraft';

/**
 * Turns the map of language codes to names into the key and title pairs that the selection
 * expects.
 */
const LANGUAGES = Object.entries(SUPPORTED_LANGUAGES).map(([key, title]) => ({ key, title }));

export function ProfileFields({ draft }: { draft: CharacterDraft }) {
  const { t } = useTranslation();
  // Needed by the description's preview, where replaceUser receives the user, the record and the
  // language to fill in the text.
  const user = useAppSelector(({ auth }) => auth.user);
  const splitPreview = useIsPreviewBesideField();
  const { record, change, field } = draft;
  // A record without advancedMode counts as simple.
  const {
    advancedMode: isAdvanced = false,
    secretMode: isSecret,
    description,
    promptDescription,
    languageCode,
  } = record;

  // Trimmed because it is also joined with the secret mode hint in one sentence line further down.
  const shownNotice = t('storylineEdit.plotUserTooltip').trim();

  // Switching on just sets the flag, since both texts are equal or already stored. Switching off
  // compares them: with description 'A' and promptDescription 'B' the author is asked, and
  // agreeing stores 'A' in both, so 'B' is lost. Declining returns before any change, and the
  // switch stays on. Texts that are already equivalent are left untouched and no question appears.
  async function toggleAdvanced() {
    if (!isAdvanced) return change({ advancedMode: true });
    const differs = !isEquivalent(description, promptDescription);
    if (differs && !(await askConfirmation({ message: t('characterEdit.advancedModeWarning') }))) return;
    change({ advancedMode: false, ...(differs && { promptDescription: description }) });
  }
  return (
    <>
      <EditSwitch
        title={t('characterEdit.advancedMode')}
        tooltip={t('characterEdit.advancedModeTooltip')}
        value={isAdvanced}
        onValueChange={toggleAdvanced}
      />
      <FieldRow>
        <EditSelection
          title={t('characterEdit.language')}
          tooltip={t('characterEdit.languageTooltip')}
          selection={LANGUAGES}
          value={languageCode}
          onChange={code => {
            // Choosing the character's language also switches the language of the interface. The
            // draft is changed first and the switch isn't awaited, so the selection doesn't wait
            // for it.
            change({ languageCode: code });
            void changeInterfaceLanguage(code);
          }}
        />
        <EditInput
          title={t('characterEdit.name')}
          required
          {...field('name')}
          inputProps={{ placeholder: t('characterEdit.namePlaceholder') }}
        />
      </FieldRow>
      <EditInput
        title={t('characterEdit.descriptionSummary')}
        tooltip={t('characterEdit.descriptionSummaryTooltip')}
        {...field('descriptionSummary')}
        inputProps={{ multiline: true, placeholder: t('characterEdit.descriptionSummaryPlaceholder') }}
        minHeight={80}
        userTagHelper
      />
      <EditInput
        title={t(isAdvanced ? 'characterEdit.descriptionUser' : 'characterEdit.description')}
        tooltip={t('characterEdit.descriptionTooltip')}
        notice={isAdvanced ? t('characterEdit.descriptionUserNotice') : shownNotice}
        value={description}
        onChangeText={text => change({ description: text, ...(!isAdvanced && { promptDescription: text }) })}
        inputProps={{ multiline: true, placeholder: t('characterEdit.descriptionPlaceholder') }}
        minHeight={200}
        showTokenCount
        userTagHelper
        previewable
        splitPreview={splitPreview}
        previewTransform={text => replaceUser(text, user, record, languageCode)}
      />
      {isAdvanced && (
        <EditInput
          title={t('characterEdit.promptDescription')}
          tooltip={t('characterEdit.promptDescriptionTooltip')}
          notice={
            isSecret
              ? undefined
              : `${shownNotice} ${t('characterEdit.secretMode')}: ${t('characterEdit.secretModeTooltip')}`
          }
          {...field('promptDescription')}
          inputProps={{ multiline: true, placeholder: t('characterEdit.promptDescriptionPlaceholder') }}
          minHeight={200}
          showTokenCount
        />
      )}
      <EditInput
        title={t('characterEdit.exampleDialogue')}
        tooltip={t('characterEdit.exampleDialogueTooltip')}
        notice={shownNotice}
        {...field('exampleDialogue')}
        inputProps={{ multiline: true, placeholder: t('characterEdit.exampleDialoguePlaceholder') }}
        minHeight={120}
        showTokenCount
      />
    </>
  );
}
