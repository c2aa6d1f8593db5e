/*
 * Renders the version, name and beta badges of a game master configuration and, while the game
 * master is on, its guide and the rows for its models. The language model row opens another route,
 * whereas the portrait model row asks in a dialog and saves the answer itself through
 * onSettingsUpdate. Both rows work out the model to display from the settings and the model lists
 * on each render and keep no state of their own. The price shown for a language model is an
 * estimate for a call of fixed size.
 */
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { getCreditTypesForModel, getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { ModelBadge } from '@/components/models/ModelBadge';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { resolvePeakTier } from '@/helpers/text/llmPrices';
import { getModelPrice } from '@/helpers/text/prices';
import { askSelection } from '@/services/dialogs';
import type { DmConfig } from '@/types/functions';
import type { LlmModel } from '@/types/llm';
import type { GenerationModel } from '@/types/media';
import { imageModelCost } from '../imageModelOptions';
import { chooseGameMasterModel } from './functionRules';
import type { MainSectionProps } from './mainSettingProps';
import { ReasoningHint } from './ReasoningHint';

type Props = MainSectionProps & { config: DmConfig };

/**
 * Assumed size of one call. The estimate charges this many tokens at the input rate and the same
 * number again at the output rate.
 */
const TOKENS_A_CALL = 10_000;

/**
 * Returns null without a model or a price tier, and the caller then leaves out the cost. The tier
 * comes from the first entry in prices, adjusted by resolvePeakTier for the model's peak hours.
 */
function estimateCallPriceInCredits(llm: LlmModel | undefined) {
  const tier = resolvePeakTier(llm?.prices?.[0], llm?.peakHoursUtc);
  if (!llm || !tier) return null;
  // Both rates are per million tokens, and a missing rate counts as 0. With input 3, output 12 and
  // a markup of 20 percent, 15 * 120 * 10,000 / 100 / 1,000,000 gives 0.18 base units, which are
  // then converted to credits and rounded to two decimals.
  const cost = (tier.inputCostPerMToken ?? 0) + (tier.outputCostPerMToken ?? 0);
  return roundTo(baseUnitsToCredits((cost * (100 + (llm.markupPercent ?? 0)) * TOKENS_A_CALL) / 100 / 1_000_000), 2);
}

export function LegacyGameMasterSettings({ config, ...props }: Props) {
  const { t } = useTranslation();
  const { chatInfo, settings } = props;
  // The version in the chat's storyline is compared with that of the config in use. Snapshot 3
  // against config 2 turns the badge red; equal versions keep it green. Missing versions count as
  // 0, so a config without one reads "v?" and is green unless the snapshot has a version above 0.
  const now = chatInfo?.storyline?.dmConfigSnapshot?.version ?? 0;
  const isOutdated = now > (config.version ?? 0);
  return (
    <>
      <View style={styles.badges}>
        <ModelBadge color={isOutdated ? palette.red[275] : palette.green[575]} text={`v${config.version ?? '?'}`} />
        <ModelBadge color={palette.blue[100]} text={config.name} />
        <ModelBadge color={palette.orange[375]} text={t('chat.dm.beta')} />
      </View>
      {settings.dmEnabled === true && (
        <>
          {Boolean(config.guide) && (
            <View style={styles.guide}>
              <Text style={styles.label}>{t('chat.dm.guide')}</Text>
              <CustomMarkdown simple fontSize={13}>
                {config.guide!}
              </CustomMarkdown>
            </View>
          )}
          <MasterModel {...props} config={config} />
          <ReasoningHint {...props} />
          <PortraitModel {...props} />
        </>
      )}
    </>
  );
}

function MasterModel({ config, settings, allLlms = [], prevPath }: Props) {
  const { t } = useTranslation();
  // The player's model id and the recommended one both go into the choice. When isGone is set, the
  // row shows the unavailable texts instead of the model's name and description, and an alarm
  // replaces the creator's recommendation.
  const { model, isGone } = chooseGameMasterModel(allLlms, settings._dmLlmId, config._recommendedLlmId);
  const price = estimateCallPriceInCredits(model);
  // Set only when both ids exist and differ, so a player who has picked nothing gets no warning.
  // Comparing them as strings keeps a difference in type alone from counting as another model.
  const isOther =
    config._recommendedLlmId && settings._dmLlmId && String(config._recommendedLlmId) !== String(settings._dmLlmId);
  return (
    <>
      <SelectorField
        label={t('chat.dm.llmLabel')}
        description={isGone ? t('chat.dm.tapToPick') : model?.dmDescription}
        value={isGone ? t('chat.dm.modelUnavailable') : (model?.name ?? t('chat.dm.selectModel'))}
        cost={price === null ? undefined : `~${price} ${t(getCreditUnitTextKey(getCreditTypesForModel(model)))}`}
        costIcons={getCreditTypesForModel(model)}
        subtext={price === null ? undefined : t('chat.dm.perDmCall')}
        onPress={() => router.push(`${prevPath}/llms?dm=true` as Href)}
      />
      {isGone && <Text style={styles.alarm}>{t('chat.dm.unavailableWarning')}</Text>}
      {isOther && !isGone && (
        <Text style={styles.warning}>
          {t('chat.dm.creatorRecommends', { recName: config.recommendedLlmName || t('chat.dm.aSpecificModel') })}
        </Text>
      )}
    </>
  );
}

function PortraitModel({ settings, allImageGenModels = [], onSettingsUpdate }: Omit<Props, 'config'>) {
  const { t } = useTranslation();
  // Only models that are ready for visual novels and can generate from scratch are offered. A
  // saved id outside this list is passed over for the model marked as default, then for the first
  // in the list; with an empty list chosen is undefined and the row is disabled.
  const models = allImageGenModels.filter(model => model.visualNovelReady && model.actions?.includes('generate'));
  const chosen =
    models.find(({ _id }) => _id === settings._autoCreateCharacterModelId) ??
    models.find(({ visualNovelDefault }) => visualNovelDefault) ??
    models[0];
  const title = t('chat.dm.imageModel');
  const choose = async () => {
    const _autoCreateCharacterModelId = await askSelection({
      title,
      options: models.map(model => ({
        key: model._id,
        title: model.name,
        description: priced(imageModelCost(model), model),
      })),
      selectedKey: chosen?._id,
    });
    // An empty answer from the dialog writes nothing, so the saved model stays.
    if (_autoCreateCharacterModelId) void onSettingsUpdate({ _autoCreateCharacterModelId }, true);
  };
  // choose uses this function although it is declared further down. That works because choose runs
  // on a press, after the render has assigned it.
  const priced = (credits: number, model: GenerationModel) =>
    `${credits} ${t(getCreditUnitTextKey(getCreditTypesForModel(model)))}`;
  // The row takes its price from getModelPrice, rounded to one decimal, while the options in the
  // dialog take theirs from imageModelCost.
  const price = (model: GenerationModel) => priced(roundTo(getModelPrice(model), 1), model);
  return (
    <SelectorField
      label={title}
      value={chosen?.name ?? t('chat.dm.selectImageModel')}
      cost={chosen && price(chosen)}
      costIcons={getCreditTypesForModel(chosen)}
      subtext={chosen && t('chat.dm.perCharacterImage')}
      disabled={!models.length}
      onPress={choose}
    />
  );
}

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  guide: { gap: 6, padding: 12, borderRadius: 12, backgroundColor: palette.whiteAlpha[4] },
  label: { ...TEXT_SIZES[13], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  alarm: { ...TEXT_SIZES[13], color: palette.red[275] },
  warning: { ...TEXT_SIZES[13], color: palette.orange[375] },
});
