/*
 * Renders one storyteller function as a switch and, for two of the tools, a row beneath it for
 * choosing the image model. The row state arrives ready from the parent, and flipping the switch
 * just calls onToggle. The two model rows share a pattern: a rule picks the model in effect from
 * player and creator settings, a dialog offers the alternatives, and the answer is saved as an id
 * or as null for the default.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { getCreditTypesForModel, getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getToolIcon } from '@/constants/toolIcons';
import { askSelection } from '@/services/dialogs';
import { buildImageModelOptions, imageModelCost } from '../imageModelOptions';
import { ToolTechnicalDetailsButton } from '../sheets/ToolTechnicalDetailsButton';
import { chooseIllustratorModel, choosePortraitModel, type StorytellerFunctionState } from './functionRules';
import type { MainSectionProps } from './mainSettingProps';

/**
 * row carries the resolved state of the tool, so the component decides nothing about availability
 * itself.
 */
type Props = MainSectionProps & { row: StorytellerFunctionState; onToggle: () => void };

export function StorytellerFunctionSwitch({ row, onToggle, ...props }: Props) {
  const { t } = useTranslation();
  // isOn and isSwitchable are independent: a function required by the story is on with its switch
  // locked, and with a free model a function can be off and locked.
  const { tool, isOn, isRequired, isSwitchable, disabledFunctions } = row;
  return (
    <View style={styles.row}>
      <EditSwitch
        icon={<GlyphIcon glyph={getToolIcon(tool.id)} size={22} color={isOn ? palette.blue[50] : palette.gray[400]} />}
        title={tool.name}
        badge={tool.builtIn ? undefined : 'ALPHA'}
        tooltip={tool.description}
        value={isOn}
        disabled={!isSwitchable}
        onValueChange={onToggle}
      />
      <ToolTechnicalDetailsButton tool={tool} disabledFunctions={disabledFunctions} />
      {isRequired && <Text style={styles.required}>{t('chatSettings.functions.requiredByCreator')}</Text>}
      {isOn && tool.id === 'character-manager' && <PortraitModel {...props} />}
      {isOn && tool.id === 'scene-illustrator' && <IllustratorModel {...props} />}
    </View>
  );
}

/**
 * Three outcomes are spread over two settings: a model id, no images, or the default. Each answer
 * writes both settings in one update, so an earlier "none" can't linger beside a newly picked
 * model.
 */
function PortraitModel({ chatInfo, settings, allImageGenModels = [], onSettingsUpdate }: MainSectionProps) {
  const { t } = useTranslation();
  // isOff and model already take the creator's settings into account, so the row can name a model
  // the player never picked.
  const { models, isOff, model } = choosePortraitModel(allImageGenModels, { chatInfo, settings });
  // With no suitable model there is nothing to choose, and the row is left out.
  if (!models.length) return null;
  const [title, noImage, noImageHint] = [
    t('chatSettings.functions.imageModelTitle'),
    t('chatSettings.functions.noImageModel'),
    t('chatSettings.functions.noImageModelHint'),
  ];
  const choose = async () => {
    const options = buildImageModelOptions({
      models,
      defaultTitle: t('chatSettings.functions.platformDefaultModel'),
      defaultDescription: t('chatSettings.functions.platformDefaultModelHint'),
      perImageLabel: t('chatSettings.functions.manaPerImage'),
      paidLabel: t('chatSettings.main.arcaneLabel'),
      noImageTitle: noImage,
      noImageDescription: noImageHint,
    });
    // The preselected key reflects the player's settings alone. If the creator chose a model and
    // the player didn't, the row shows that model while the dialog marks 'default'. An explicit
    // "off" wins over a stored id.
    const selectedKey =
      settings.characterManagerImageOff === true ? 'none' : settings._autoCreateCharacterModelId || 'default';
    const key = await askSelection({ title, options, selectedKey });
    // Undefined means no answer, which must not be mistaken for 'default'; going on would
    // overwrite the settings. Otherwise 'none' saves a null id with the off flag true, 'default' a
    // null id with false, and 'b' the id 'b' with false.
    if (key === undefined) return;
    void onSettingsUpdate({
      _autoCreateCharacterModelId: key === 'default' || key === 'none' ? null : key,
      characterManagerImageOff: key === 'none',
    });
  };
  return (
    <SelectorField
      label={title}
      value={isOff ? noImage : (model?.name ?? t('chatSettings.functions.platformDefaultModel'))}
      cost={`~${imageModelCost(model)} ${t(getCreditUnitTextKey(getCreditTypesForModel(model)))}`}
      costIcons={getCreditTypesForModel(model)}
      description={isOff ? noImageHint : t('chatSettings.functions.perImage')}
      onPress={choose}
      style={styles.choice}
    />
  );
}

/**
 * Works like the portrait row but has no "none" entry, because illustrations are stopped by
 * switching off the function itself. One setting is therefore enough.
 */
function IllustratorModel({ chatInfo, settings, allImageGenModels = [], onSettingsUpdate }: MainSectionProps) {
  const { t } = useTranslation();
  const { models, model } = chooseIllustratorModel(allImageGenModels, { chatInfo, settings });
  if (!models.length) return null;
  const title = t('chatSettings.functions.illustratorModelTitle');
  const choose = async () => {
    const options = buildImageModelOptions({
      models,
      defaultTitle: t('chatSettings.functions.platformDefaultModel'),
      defaultDescription: t('chatSettings.functions.illustratorModelDefaultHint'),
      perImageLabel: t('chatSettings.functions.manaPerImage'),
      paidLabel: t('chatSettings.main.arcaneLabel'),
    });
    // 'default' exists only as a key in the dialog. A missing id becomes 'default' here, and the
    // answer 'default' is turned back into null before saving.
    const selectedKey = settings._sceneIllustratorImageModelId || 'default';
    const key = await askSelection({ title, options, selectedKey });
    if (key !== undefined) void onSettingsUpdate({ _sceneIllustratorImageModelId: key === 'default' ? null : key });
  };
  return (
    <SelectorField
      label={title}
      value={model?.name ?? t('chatSettings.functions.platformDefaultModel')}
      cost={`~${imageModelCost(model)} ${t(getCreditUnitTextKey(getCreditTypesForModel(model)))}`}
      costIcons={getCreditTypesForModel(model)}
      description={t('chatSettings.functions.perIllustration')}
      onPress={choose}
      style={styles.choice}
    />
  );
}

/**
 * The left margin sets the model rows in, so that they read as belonging to the switch above.
 */
const styles = StyleSheet.create({
  row: { gap: 14 },
  required: { ...TEXT_SIZES[13], color: palette.goldenrod },
  choice: { marginLeft: 34 },
});
