/*
 * Builds the video card, whose controls depend on the chosen film model as well as on the
 * settings. The model is looked up first, because its resolutions and maximum duration decide
 * which choices appear at all. Each choice goes through the context's change function, and the
 * following render recalculates the scene length, price and hints from the new settings.
 * Perspective and aspect ratio also affect each other's advice, but neither changes the other's
 * value.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import { estimateVideoSceneMana, getVideoSceneSeconds } from '@/helpers/story/adaptationPrices';
import { AdaptationInstructions } from './AdaptationInstructions';
import { CharacterPictureSwitches } from './AutoPictureSwitch';
import type { AdaptationSectionProps } from './adaptationSettingsContext';
import { ModelField } from './ModelField';
import { PicturePerspectiveField } from './PictureSections';

/**
 * These strings are stored as they are and compared with below; only the button titles get spaces
 * around the colon.
 */
const ASPECTS = ['16:9', '1:1', '9:16'] as const;
/**
 * Serves as the threshold for offering a duration choice, as the longer of the two options and as
 * the value that shows the extra hint, so the three stay in step.
 */
const LONG = 30;

export function VideoSection({ desk: context }: AdaptationSectionProps) {
  const { t } = useTranslation();
  const { settings, change, onSettingsUpdate, lists } = context;
  const model = findChosenAdaptationModel(lists.video.models, 'film', settings);
  // Without a model, or without listed resolutions, this is empty and the choice is hidden; a
  // single resolution hides it too. When nothing is stored, the first entry is shown as selected,
  // so the model's order matters.
  const resolutions = model?.resolutionOptions ?? [];
  // Left undefined when unset. The field then shows third person, and the hint about the aspect
  // ratio appears only for an explicit "pov" with a ratio other than 9:16.
  const { videoScenePerspective: perspective } = settings;
  // The default is also the one ratio without a warning, so an untouched setting shows none.
  const aspect = settings.videoSceneAspectRatio ?? '16:9';
  // Derived from the model and the settings together, so the buttons show this result and not the
  // raw setting. They appear only if the model allows at least 30 seconds: a maximum of 15 hides
  // them, and so does a missing model, because Number(undefined) is NaN and the comparison fails.
  const seconds = getVideoSceneSeconds(model, settings);
  const words = (key: string) => t(`chatSettings.playMode.${key}`);
  return (
    <Card title={words('videoGenTitle')} summary={words('beta')} description={words('videoGenDescription')}>
      <ModelField
        desk={context}
        kind="video"
        adapter="film"
        price={one => estimateVideoSceneMana(one, settings)}
        per={words('perScene')}
        withDescription
      />
      {resolutions.length > 1 && (
        <SingleChoiceButtons
          title={t('videoGeneration.resolution')}
          options={resolutions.map(key => ({ key, title: key.toUpperCase() }))}
          value={settings.videoSceneResolution ?? resolutions[0]}
          onChange={videoSceneResolution => change({ videoSceneResolution })}
        />
      )}
      {Number(model?.maxDuration) >= LONG && (
        <SingleChoiceButtons
          title={words('videoDuration')}
          options={[15, LONG].map(key => ({ key, title: `${key}s` }))}
          value={seconds}
          onChange={videoSceneDuration => change({ videoSceneDuration })}
          note={seconds === LONG ? words('videoDuration30Hint') : undefined}
        />
      )}
      <SingleChoiceButtons
        title={words('videoAspect')}
        options={ASPECTS.map(key => ({ key, title: key.replace(':', ' : ') }))}
        value={aspect}
        onChange={videoSceneAspectRatio => change({ videoSceneAspectRatio })}
        note={aspect === '16:9' ? undefined : words('videoAspectWarning')}
      />
      <PicturePerspectiveField
        value={perspective}
        notes={['videoThirdPersonDescription', 'videoPovDescription']}
        onChange={videoScenePerspective => change({ videoScenePerspective })}
      />
      {perspective === 'pov' && aspect !== '9:16' && <Text style={styles.hint}>{words('videoPovAspectHint')}</Text>}
      <EditSwitch
        title={words('videoAutoChainTitle')}
        tooltip={words('videoAutoChainDescription')}
        value={settings.videoSceneAutoGenerateBeats === true}
        onValueChange={videoSceneAutoGenerateBeats => change({ videoSceneAutoGenerateBeats })}
      />
      <CharacterPictureSwitches desk={context} medium="video" />
      <AdaptationInstructions
        settingKey="videoScenePromptInstructions"
        command="video"
        placeholder={t('chatCommands.defaultInstructions.videoPlaceholder')}
        {...{ settings, onSettingsUpdate }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ hint: { ...TEXT_SIZES[13], color: palette.orange[375] } });
