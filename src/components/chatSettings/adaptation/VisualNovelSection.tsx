/*
 * Renders the settings for playing a chat as a realtime visual novel, in three cards: an
 * introduction with the total price, the automatic pictures, and the voices. The component keeps
 * no state of its own. It reads the settings and model lists from its desk prop, and its controls
 * either send a patch through change or receive the whole desk and work with it themselves. An
 * edit becomes visible once the parent passes new settings in, and that render also works out the
 * price and the conditional rows again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { NumberStepper } from '@/components/kit/form/NumberStepper';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { EXAMPLE_VISUAL_NOVEL_ID, HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import { getMaxCharacterImageEdits, getNarrationPrice, getVisualNovelPrice } from '@/helpers/story/adaptationPrices';
import { openLink } from '@/services/openLink';
import { AutoPictureSwitch } from './AutoPictureSwitch';
import type { AdaptationSectionProps } from './adaptationSettingsContext';
import { ModelField } from './ModelField';
import { NarratorVoice } from './NarratorVoice';
import { SpeakingRateSlider } from './SpeakingRateSlider';
import { TotalPrice } from './TotalPrice';

/**
 * The desk prop is renamed to context here and handed on to the child fields as desk, so they all
 * work on one set of settings. Two settings decide what is mounted: with autoEditCharacter off,
 * the stepper and the cost note disappear, and with visualNovelVoice off, the narrator voice field
 * does. The speech model field and both rate sliders stay in either case.
 */
export function VisualNovelSection({ desk: context }: AdaptationSectionProps) {
  const { t } = useTranslation();
  const { settings, change, chatInfo, lists } = context;
  // Needed only for the total price. The speech ModelField below prices its models with the same
  // getNarrationPrice and ttsMode, so change both calls together or the field and the total will
  // disagree.
  const speaker = findChosenAdaptationModel(lists.speech.models, 'speech', settings);
  // Narration is priced first because its result is an input of the total. The model lists may be
  // empty, as useModelLists returns [] until an answer arrives, so both price helpers are also
  // called without any models.
  const price = getVisualNovelPrice(lists.image.models, settings, getNarrationPrice(speaker, settings.ttsMode));
  // Undefined when chatInfo is null, which is the case while the defaults for new chats are
  // edited. The language warning then stays hidden, as it does for 'en'; a chat in 'de' shows it.
  const language = chatInfo?.languageCode;
  // One number feeds both the stepper and the cost note, so the two cannot contradict each other.
  // With automatic character edits on, a value of 1 shows the stepper alone, and 2 adds the note.
  const edits = getMaxCharacterImageEdits(settings);
  return (
    <>
      <Card
        title={t('chatSettings.playMode.realtimeVisualNovel')}
        description={t('chatSettings.playMode.visualNovelDescriptionShort')}
      >
        <PillButton
          quiet
          height={44}
          label={t('chatSettings.playMode.example')}
          icon={<Ionicons aria-hidden name="play" size={16} color={palette.white} />}
          onPress={() => router.push(`/visual-novels/${EXAMPLE_VISUAL_NOVEL_ID}`)}
          style={styles.example}
        />
        {HELP_PAGE_URLS.visualNovel && (
          <PressableElement
            accessibilityRole="link"
            onPress={() => openLink(HELP_PAGE_URLS.visualNovel!)}
            style={styles.help}
          >
            <Ionicons aria-hidden name="information-circle-outline" size={18} color={palette.blue[100]} />
            <Text style={styles.link}>{t('common.learnMore')}</Text>
          </PressableElement>
        )}
        {language && language !== 'en' && (
          <Text style={styles.warning}>{t('chatSettings.playMode.languageWarning')}</Text>
        )}
        <TotalPrice {...price} />
      </Card>
      <Card>
        <AutoPictureSwitch
          desk={context}
          name="CreateBackground"
          setting="autoCreateBackground"
          adapter="newPlace"
          per="perImage"
          isRecommended
        />
        <AutoPictureSwitch
          desk={context}
          name="CreateCharacters"
          setting="autoCreateCharacter"
          adapter="newCharacter"
          per="perImage"
          isRecommended
        />
        <AutoPictureSwitch
          desk={context}
          name="EditBackground"
          setting="autoEditBackground"
          adapter="otherPlace"
          per="perEdit"
          isRecommended={false}
        />
        <View style={styles.edits}>
          <AutoPictureSwitch
            desk={context}
            name="EditCharacters"
            setting="autoEditCharacter"
            adapter="otherLook"
            per="perImageEdit"
            isRecommended={false}
          />
          {settings.autoEditCharacter && (
            <NumberStepper
              title={t('chatSettings.playMode.maxEditPerCharacter')}
              value={edits}
              min={1}
              max={5}
              onChange={autoEditCharacterCount => change({ autoEditCharacterCount })}
            />
          )}
          {settings.autoEditCharacter && edits > 1 && (
            <Text style={styles.warning}>{t('chatSettings.playMode.autoEditExpensiveNote')}</Text>
          )}
        </View>
      </Card>
      <Card>
        <EditSwitch
          title={t('chatSettings.playMode.voiceNarrationEnabled')}
          badge={t('chatSettings.playMode.recommended')}
          tooltip={t('chatSettings.playMode.voiceNarrationEnabledDescription')}
          value={settings.visualNovelVoice}
          onValueChange={visualNovelVoice => change({ visualNovelVoice })}
        />
        <ModelField
          desk={context}
          kind="speech"
          adapter="speech"
          price={model => getNarrationPrice(model, settings.ttsMode)}
          per={t('chatSettings.playMode.perGeneration')}
          immediate
        />
        {settings.visualNovelVoice && <NarratorVoice desk={context} isOptional />}
        <SpeakingRateSlider
          label={t('chatSettings.playMode.narratorSpeakingRate')}
          value={settings.speakingRate}
          onValueChange={speakingRate => change({ speakingRate })}
        />
        <SpeakingRateSlider
          label={t('chatSettings.playMode.charactersSpeakingRate')}
          value={settings.charactersSpeakingRate}
          onValueChange={charactersSpeakingRate => change({ charactersSpeakingRate })}
        />
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  help: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  link: { ...TEXT_SIZES[15], color: palette.blue[100], textDecorationLine: 'underline' },
  warning: { ...TEXT_SIZES[13], color: palette.orange[375] },
  edits: { gap: 12 },
  example: { alignSelf: 'flex-start', minWidth: 140 },
});
