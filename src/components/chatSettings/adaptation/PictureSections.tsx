/*
 * Holds the cards for scene pictures and for manga, along with the perspective choice. Both cards
 * take settings from the context and combine a painter model, the character switches and the
 * prompt instructions. They differ in the adapter and medium that they pass down, which select
 * separate painter models and switch settings. The perspective field depends only on its props, so
 * the video card can use it with its own notes.
 */
import { useTranslation } from 'react-i18next';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { NumberStepper } from '@/components/kit/form/NumberStepper';
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import {
  countBilledReferenceImages,
  getMangaPrice,
  getMaxMangaPages,
  getScenePicturePrice,
} from '@/helpers/story/adaptationPrices';
import { AdaptationInstructions } from './AdaptationInstructions';
import { CharacterPictureSwitches } from './AutoPictureSwitch';
import type { AdaptationSectionProps } from './adaptationSettingsContext';
import { ModelField } from './ModelField';
import { TotalPrice } from './TotalPrice';

/**
 * The perspective applies to this card's pictures through imageGenPerspective; the video card
 * stores its own value under another key.
 */
export function PictureSection({ desk: context }: AdaptationSectionProps) {
  const { t } = useTranslation();
  const { settings, change, onSettingsUpdate } = context;
  return (
    <Card
      title={t('chatSettings.playMode.lightNovelGenTitle')}
      description={t('chatSettings.playMode.lightNovelGenDescription')}
    >
      <PicturePerspectiveField
        value={settings.imageGenPerspective}
        notes={['thirdPersonDescription', 'povDescription']}
        onChange={imageGenPerspective => change({ imageGenPerspective })}
      />
      <ScenePainter desk={context} adapter="picture" />
      <CharacterPictureSwitches desk={context} medium="lightNovel" />
      <AdaptationInstructions
        settingKey="lightNovelPromptInstructions"
        command="illustrate"
        placeholder={t('chatCommands.defaultInstructions.lightNovelPlaceholder')}
        {...{ settings, onSettingsUpdate }}
      />
    </Card>
  );
}

/**
 * The total at the top is calculated from the chosen manga model and the whole settings object, so
 * it is worked out again on each render. The page stepper shows the value from getMaxMangaPages
 * instead of the raw setting, and allows 1 to 5.
 */
export function MangaSection({ desk: context }: AdaptationSectionProps) {
  const { t } = useTranslation();
  const { settings, change, onSettingsUpdate, lists } = context;
  return (
    <Card
      title={t('chatSettings.playMode.mangaGenTitle')}
      summary={t('chatSettings.playMode.beta')}
      description={t('chatSettings.playMode.mangaGenDescription')}
    >
      <TotalPrice {...getMangaPrice(findChosenAdaptationModel(lists.image.models, 'manga', settings), settings)} />
      <ScenePainter desk={context} adapter="manga" />
      <NumberStepper
        title={t('chatSettings.playMode.maxPages')}
        tooltip={t('chatSettings.playMode.mangaPagesNote')}
        value={getMaxMangaPages(settings)}
        min={1}
        max={5}
        onChange={mangaMaxPages => change({ mangaMaxPages })}
      />
      <CharacterPictureSwitches desk={context} medium="manga" />
      <AdaptationInstructions
        settingKey="mangaPromptInstructions"
        command="manga"
        placeholder={t('chatCommands.defaultInstructions.mangaPlaceholder')}
        {...{ settings, onSettingsUpdate }}
      />
    </Card>
  );
}

/**
 * Shared by both cards; the adapter alone decides whose model is shown and changed.
 */
function ScenePainter({ desk: context, adapter }: AdaptationSectionProps & { adapter: 'picture' | 'manga' }) {
  const { t } = useTranslation();
  // Looks up the same model as the field below, so the number of billed reference images in the
  // unit text belongs to the model on display.
  const count = countBilledReferenceImages(
    findChosenAdaptationModel(context.lists.image.models, adapter, context.settings),
  );
  // A count of 0 is falsy and gives the plain "per image" text; a count of 2 gives the text that
  // mentions 2 references.
  const per = count ? t('chatSettings.playMode.perImageWithRefs', { count }) : t('chatSettings.playMode.perImage');
  return (
    <ModelField desk={context} kind="image" adapter={adapter} price={getScenePicturePrice} per={per} withDescription />
  );
}

type Side = '3rd-person' | 'pov';

interface PerspectiveProps {
  value: Side | undefined;
  /**
   * The order matters, because the field picks the note by index: 0 for third person, 1 for the
   * player's own view. The labelled tuple limits each place to fitting keys.
   */
  notes: readonly [
    outside: 'thirdPersonDescription' | 'videoThirdPersonDescription',
    own: 'povDescription' | 'videoPovDescription',
  ];
  onChange: (value: Side) => void;
}

/**
 * An undefined value shows as third person with the first note, and nothing is stored until the
 * user chooses.
 */
export function PicturePerspectiveField({ value = '3rd-person', notes, onChange }: PerspectiveProps) {
  const { t } = useTranslation();
  // Takes any string, so a wrong key isn't caught by this function's own type.
  const words = (key: string) => t(`chatSettings.playMode.${key}`);
  return (
    <SingleChoiceButtons<Side>
      label={words('perspective')}
      options={[
        { key: '3rd-person', title: words('thirdPerson') },
        { key: 'pov', title: words('pov') },
      ]}
      value={value}
      onChange={onChange}
      note={words(notes[value === 'pov' ? 1 : 0])}
      inLine
    />
  );
}
