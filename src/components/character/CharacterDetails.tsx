/*
 * Shows the long texts of a character as tabs inside an accordion, followed by a second accordion
 * for the token estimate when it is above zero. The tab list is built on each render from what the
 * record contains, so a character with nothing but a description gets a single tab. Voices and
 * content notices sit under the description in that first tab.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CustomAccordion } from '@/components/detail/CustomAccordion';
import { CustomTabs } from '@/components/detail/CustomTabs';
import { SectionTitle } from '@/components/detail/SectionTitle';
import { ContentModeNotices } from '@/components/detail/text/ContentModeNotices';
import { TokenCountRow } from '@/components/detail/text/TokenCountRow';
import { READING_FONT } from '@/components/kit/look/readingFont';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { VoiceCard } from '@/components/voices/VoiceCard';
import { getLocalisedField, replaceUser } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { hasHtmlLayout } from '@/services/storyline/detailTabs';
import type { Character } from '@/types/character';
import { CharacterSheetsTab, hasCharacterSheetEntries } from './CharacterSheetsTab';

export function CharacterDetails({ character }: { character: Character }) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const { languageCode, secretMode, sheets, estimatedPromptTokens = 0 } = character;

  // Missing text becomes an empty string, so the HTML test and the user replacement below get a
  // string. Text that brings its own HTML layout is drawn without the pane padding.
  const story = (field: 'description' | 'promptDescription' | 'exampleDialogue') => {
    const text = getLocalisedField(character, field) ?? '';
    return (
      <View style={!hasHtmlLayout(text) && styles.pane}>
        <CustomMarkdown simple fontSize={14} style={styles.story}>
          {replaceUser(text, user, character, languageCode)}
        </CustomMarkdown>
      </View>
    );
  };
  // Each label key stays paired with its pane, because the labels and the children of CustomTabs
  // are both mapped from this list and have to agree in order and number.
  const tabs: [key: 'descriptions' | 'promptDescription' | 'exampleDialogue' | 'sheets', pane: ReactNode][] = [
    [
      'descriptions',
      <View key="descriptions">
        {story('description')}
        <ContentModeNotices kind="character" record={character} />
        <Voices character={character} />
      </View>,
    ],
  ];
  // Secret mode takes away this tab alone; the two tabs below depend on their own content.
  if (!secretMode && getLocalisedField(character, 'promptDescription'))
    tabs.push(['promptDescription', story('promptDescription')]);
  if (getLocalisedField(character, 'exampleDialogue')) tabs.push(['exampleDialogue', story('exampleDialogue')]);
  if (sheets && hasCharacterSheetEntries(sheets))
    tabs.push(['sheets', <CharacterSheetsTab key="sheets" sheets={sheets} />]);
  return (
    <>
      <CustomAccordion title={t('characters.detailedInfo')}>
        <CustomTabs tabs={tabs.map(([key]) => ({ label: t(`characters.tabs.${key}`) }))}>
          {tabs.map(([, pane]) => pane)}
        </CustomTabs>
      </CustomAccordion>
      {estimatedPromptTokens > 0 && (
        <CustomAccordion title={t('characters.tokenInfo')}>
          <View style={styles.tokens}>
            <TokenCountRow label={t('characters.estimatedPromptTokens')} tokens={estimatedPromptTokens} />
          </View>
        </CustomAccordion>
      )}
    </>
  );
}

/**
 * A record without a language is treated as English. With voices supporting [en, de] and [ja],
 * such a character gets one card, for the first voice.
 */
function Voices({ character: { voices = [], languageCode = 'en' } }: { character: Character }) {
  const { t } = useTranslation();
  // A voice that lists no languages is dropped too, since the optional call gives undefined.
  const heard = voices.filter(({ supportedLanguageCodes }) => supportedLanguageCodes?.includes(languageCode));
  // Returning here keeps the heading from standing above an empty list.
  if (!heard.length) return null;
  return (
    <View style={styles.voices}>
      <SectionTitle title={t('characters.voices')} />
      {heard.map(voice => (
        <VoiceCard key={voice._id} item={voice} width={100} hidePrice />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { padding: 12 },
  story: { fontFamily: READING_FONT },
  tokens: { paddingHorizontal: 12, paddingBottom: 8 },
  voices: { gap: 8, padding: 12 },
});
