/*
 * Shows the model chosen for one adaptation step with its price, and lets the user pick another.
 * The model list comes from the context by kind; the adapter then decides which models fit, which
 * one is current and which setting stores the choice. A selection returns through the context's
 * change function, so the next render finds the new model from the settings.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { getCreditTypesForModel, getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { SelectorField } from '@/components/kit/form/SelectorField';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  type AdaptationModelKey,
  filterAdaptationModels,
  findChosenAdaptationModel,
  getAdaptationModelSettingName,
} from '@/helpers/story/adaptationModels';
import { askSelection } from '@/services/dialogs';
import type { GenerationModel } from '@/types/media';
import type { AdaptationSettingsContext, GenerationModelKind } from './adaptationSettingsContext';

interface Props {
  desk: AdaptationSettingsContext;
  kind: GenerationModelKind;
  adapter: AdaptationModelKey;
  /** Returns the model's price in credits. */
  price: (model: GenerationModel) => number;
  /** Unit that the price applies to, such as "perImage". */
  per: string;
  /** Returns whether the user may select this model; by default all models are offered. */
  among?: (model: GenerationModel) => unknown;
  /**
   * Passed on unchanged as the second argument of the context's change function.
   */
  immediate?: boolean;
  withDescription?: boolean;
}

export function ModelField({ desk: context, kind, adapter, price, per, among, immediate, withDescription }: Props) {
  const { t } = useTranslation();
  const { models, isLoading, error, reload } = context.lists[kind];
  const chosen = findChosenAdaptationModel(models, adapter, context.settings);
  // A load error takes precedence over the other states and offers a retry. After it, a missing
  // model renders nothing during loading and a hint once loading has ended.
  if (error) return <ListLoadError error={error} retry={reload} />;
  if (!chosen)
    return isLoading ? null : <Text style={styles.none}>{t('chatSettings.playMode.pleaseSelectModel')}</Text>;

  // Without a filter, Boolean keeps every model, since objects are truthy. The current model above
  // is looked up without this filter.
  const offered = filterAdaptationModels(models, adapter).filter(among ?? Boolean);
  const title = t('chatSettings.playMode.model');
  // Used for the field and for each option in the dialog, so both show a price in the same form,
  // such as "~12" followed by the unit.
  const costOf = (model: GenerationModel) =>
    `~${price(model)} ${t(getCreditUnitTextKey(getCreditTypesForModel(model)))}`;
  const choose = context.guarded(async () => {
    const options = offered.map(model => ({ key: model._id, title: model.name, description: costOf(model) }));
    const key = await askSelection({ title, options, selectedKey: chosen._id });
    // A dialog that returns no key leaves the setting as it is. The setting's name is computed
    // from the adapter, so one field serves all steps.
    if (key) context.change({ [getAdaptationModelSettingName(adapter)]: key }, immediate);
  });
  // With one model or none on offer, the caret and the press handler are both dropped and the
  // field only displays.
  const isChoice = offered.length > 1;
  const description = withDescription ? chosen.description : undefined;
  return (
    <SelectorField
      label={title}
      value={chosen.name}
      description={description}
      cost={costOf(chosen)}
      costIcons={getCreditTypesForModel(chosen)}
      subtext={per}
      showCaret={isChoice}
      caret="caret-down"
      onPress={isChoice ? choose : undefined}
    />
  );
}

const styles = StyleSheet.create({ none: { ...TEXT_SIZES[14], color: palette.whiteAlpha[60] } });
