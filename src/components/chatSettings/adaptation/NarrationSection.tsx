/*
 * Builds the narration card, where the chosen mode decides which other controls appear. Plain
 * narration offers all speech models and one speaking rate; the other two modes restrict the model
 * list to those that are ready for audio books and add a rate for the characters. Model, mode,
 * voice and rates all live in the context's settings or narrator, so the controls stay in step
 * through it and not through local state.
 */
import { useTranslation } from 'react-i18next';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { findMultiVoiceModel } from '@/helpers/story/adaptationModels';
import { getNarrationPrice } from '@/helpers/story/adaptationPrices';
import type { ChatSettings } from '@/types/chatSettings';
import { AdaptationInstructions } from './AdaptationInstructions';
import type { AdaptationSectionProps } from './adaptationSettingsContext';
import { ModelField } from './ModelField';
import { NarratorVoice } from './NarratorVoice';
import { SpeakingRateSlider } from './SpeakingRateSlider';

type Mode = NonNullable<ChatSettings['ttsMode']>;
/**
 * Pairs each mode with the end of its title key, in button order; the note's key adds
 * "Description" to the same end. The satisfies check rejects a mode that the settings type doesn't
 * know.
 */
const MODES = [
  ['narration', 'ttsModeNarration'],
  ['cinematic', 'ttsModeCinematic'],
  ['audiobook', 'ttsModeAudiobook'],
] as const satisfies readonly [mode: Mode, name: string][];

export function NarrationSection({ desk: context }: AdaptationSectionProps) {
  const { t } = useTranslation();
  const { settings, change, onSettingsUpdate, lists } = context;
  const { ttsMode: mode = 'narration' } = settings;
  // True for cinematic and audiobook, the modes that use several voices. It switches on the model
  // filter and the second speaking rate.
  const isPlayed = mode !== 'narration';
  // The mode buttons appear only if such a model is found, because leaving plain narration also
  // selects it. Choosing cinematic sends ttsMode and _ttsModelId in one change, so the mode isn't
  // stored without its model. Choosing narration spreads false, which adds nothing, and the
  // current model is kept.
  const staging = findMultiVoiceModel(lists.speech.models, settings);
  // Falls back to the narration text when the stored mode isn't in the table.
  const name = MODES.find(([one]) => one === mode)?.[1] ?? 'ttsModeNarration';
  return (
    <Card
      icon={<GlyphIcon glyph={['community', 'account-voice']} size={22} color={palette.blue[100]} />}
      title={t('chatSettings.playMode.narrationModeTitle')}
      description={t('chatSettings.playMode.narratorDescription')}
    >
      <ModelField
        desk={context}
        kind="speech"
        adapter="speech"
        price={model => getNarrationPrice(model, mode)}
        per={t('chatSettings.playMode.perGeneration')}
        among={isPlayed ? ({ audioBookReady }) => audioBookReady : undefined}
        immediate
      />
      {staging && (
        <SingleChoiceButtons
          label={t('chatSettings.playMode.narrationModeTitle')}
          options={MODES.map(([key, title]) => ({ key, title: t(`chatSettings.playMode.${title}`) }))}
          value={mode}
          // Several voices need a model that supports them, so the model may change too.
          onChange={ttsMode => change({ ttsMode, ...(ttsMode !== 'narration' && { _ttsModelId: staging._id }) }, true)}
          note={t(`chatSettings.playMode.${name}Description`)}
          inLine
        />
      )}
      <NarratorVoice desk={context} />
      <SpeakingRateSlider
        label={t('chatSettings.playMode.narratorSpeakingRate')}
        value={settings.speakingRate}
        onValueChange={speakingRate => change({ speakingRate })}
      />
      {isPlayed && (
        <SpeakingRateSlider
          label={t('chatSettings.playMode.charactersSpeakingRate')}
          value={settings.charactersSpeakingRate}
          onValueChange={charactersSpeakingRate => change({ charactersSpeakingRate })}
        />
      )}
      <AdaptationInstructions
        settingKey="ttsPromptInstructions"
        command="audiobook"
        desc={t('chatCommands.defaultInstructions.ttsDesc')}
        placeholder={t('chatCommands.defaultInstructions.ttsPlaceholder')}
        {...{ settings, onSettingsUpdate }}
      />
    </Card>
  );
}
