/*
 * Builds the music card: model, vocal mode, lyrics language and extra instructions. The settings
 * are read from the context on each render, and each choice goes back through its change function.
 * The vocal mode also controls the layout, as the lyrics language is hidden for instrumental
 * music; its stored value stays untouched meanwhile and shows again when the mode changes back.
 */
import { useTranslation } from 'react-i18next';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { getReplySongPrice } from '@/helpers/story/adaptationPrices';
import { askSelection } from '@/services/dialogs';
import { AdaptationInstructions } from './AdaptationInstructions';
import type { AdaptationSectionProps } from './adaptationSettingsContext';
import { ModelField } from './ModelField';

/**
 * Each entry pairs the stored mode with the end of its translation key; adding "Desc" to that end
 * gives the key of the note. The first entry is also the fallback, so auto has to stay first.
 */
const VOCALS = [
  ['auto', 'musicVocalAuto'],
  ['instrumental', 'musicVocalInstrumental'],
  ['vocal', 'musicVocalVocal'],
] as const;

/**
 * A code without an entry in the table is shown as it is.
 */
const languageName = (code: string) => SUPPORTED_LANGUAGES[code] ?? code;

export function MusicSection({ desk: context }: AdaptationSectionProps) {
  const { t } = useTranslation();
  const { settings, change, guarded, chatInfo, onSettingsUpdate } = context;
  // An unset or unknown mode shows as auto without being written to the settings.
  const [vocals, vocalsName] = VOCALS.find(([mode]) => mode === settings.musicVocalMode) ?? VOCALS[0];
  const language = chatInfo?.languageCode;
  // The automatic label names the chat's language when it is known, and stays general when there
  // is no chat info or language code.
  const automatic = language
    ? t('chatSettings.playMode.musicLangAutoWithLang', { language: languageName(language) })
    : t('chatSettings.playMode.musicLangAuto');
  const lyricsTitle = t('chatSettings.playMode.musicLyricsLangLabel');
  const { musicLyricsLanguage: lyrics } = settings;

  // The dialog needs a key for each option, so "auto" stands for having no fixed language. Picking
  // it stores null, and the field then shows the automatic label again; picking a language stores
  // its code.
  const chooseLanguage = guarded(async () => {
    const options = [
      { key: 'auto', title: automatic },
      ...Object.entries(SUPPORTED_LANGUAGES).map(([key, title]) => ({ key, title })),
    ];
    const key = await askSelection({ title: lyricsTitle, options, selectedKey: lyrics ?? 'auto' });
    // Closing the dialog without a key must not count as auto, so nothing is changed then.
    if (key) change({ musicLyricsLanguage: key === 'auto' ? null : key }, true);
  });
  return (
    <Card title={t('chatSettings.playMode.musicGenTitle')} description={t('chatSettings.playMode.musicGenDescription')}>
      <ModelField
        desk={context}
        kind="music"
        adapter="song"
        price={getReplySongPrice}
        per={t('chatSettings.playMode.musicPerGeneration')}
        immediate
        withDescription
      />
      <SingleChoiceButtons
        title={t('chatSettings.playMode.musicVocalModeLabel')}
        options={VOCALS.map(([key, name]) => ({ key, title: t(`chatSettings.playMode.${name}`) }))}
        value={vocals}
        onChange={musicVocalMode => change({ musicVocalMode }, true)}
        note={t(`chatSettings.playMode.${vocalsName}Desc`)}
        inLine
      />
      {vocals !== 'instrumental' && (
        <SelectorField
          label={lyricsTitle}
          value={lyrics ? languageName(lyrics) : automatic}
          caret="caret-down"
          onPress={chooseLanguage}
        />
      )}
      <AdaptationInstructions
        settingKey="musicPromptInstructions"
        label={t('chatSettings.playMode.musicInstructionsLabel')}
        desc={t('chatSettings.playMode.musicInstructionsDesc')}
        placeholder={t('chatSettings.playMode.musicInstructionsPlaceholder')}
        {...{ settings, onSettingsUpdate }}
      />
    </Card>
  );
}
