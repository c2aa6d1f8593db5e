/*
 * Offers generation models in a searchable choice field, each with its icon, description and
 * price. The parent supplies the price calculation, so the amounts follow the form's current
 * settings. The closed field shows the cost of the chosen model, while the list can show a rate
 * with a note instead. `Price` draws the list entry and works out the struck-through amount for
 * discounted models.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { getCreditTypesForModel, getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { ChoiceField, type ChoiceFieldProps } from '@/components/kit/form/ChoiceField';
import { Picture } from '@/components/kit/Picture';
import { PERCENT_TO_DECIMAL } from '@/constants/money';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { roundTo } from '@/helpers/text/decimal';
import type { GenerationModel } from '@/types/media';

/**
 * The picked props are passed on to `ChoiceField` unchanged.
 */
interface Props extends Pick<ChoiceFieldProps, 'label' | 'description' | 'disabled' | 'sheetTitle' | 'required'> {
  models: readonly GenerationModel[];
  model: GenerationModel | null;
  onSelect: (model: GenerationModel) => void;
  /** Price with the form's settings, in credits. */
  priceOf: (model: GenerationModel) => number;
  /** Shown with each model instead of the price, for comparing rates. */
  rateOf?: (model: GenerationModel) => { price: number; note: string };
  /**
   * Such models stay in the list, but can't be chosen and are read out as unavailable.
   */
  isDisabled?: (model: GenerationModel) => boolean;
}

/**
 * `onSelect` receives the model itself. The id from the choice field is looked up in `models`, the
 * same list that the options are built from.
 */
export function ModelField({ models, model, onSelect, priceOf, rateOf, isDisabled, ...field }: Props) {
  const { t } = useTranslation();
  // The rate wins over the form's price if the parent gives one. Price and note feed both the
  // visible entry and its spoken version, where a missing note is dropped before the parts are
  // joined.
  const listed = (one: GenerationModel) => rateOf?.(one) ?? { price: priceOf(one), note: undefined };
  // The unit is worked out per model, because models can be paid with different types of credit.
  const unitFor = (one: GenerationModel | null) => t(getCreditUnitTextKey(getCreditTypesForModel(one)));
  // Always the form's price, even when the list shows rates. At 0, which is also the value without
  // a model, no cost is displayed.
  const now = model ? priceOf(model) : 0;
  return (
    <ChoiceField
      {...field}
      value={model?.name ?? field.label}
      cost={now > 0 ? `${now} ${unitFor(model)}` : undefined}
      costIcons={getCreditTypesForModel(model)}
      searchable
      selected={model?._id}
      onSelect={id => onSelect(models.find(({ _id }) => _id === id)!)}
      options={models.map(one => ({
        key: one._id,
        label: one.name,
        description: one.description,
        icon: one.iconUrl ? <Picture source={{ uri: one.iconUrl }} style={styles.icon} /> : undefined,
        more: <Price model={one} {...listed(one)} unit={unitFor(one)} />,
        spoken: [`${listed(one).price} ${unitFor(one)}`, listed(one).note, isDisabled?.(one) && t('common.unavailable')]
          .filter(Boolean)
          .join(', '),
        disabled: isDisabled?.(one),
      }))}
    />
  );
}

/**
 * Draws the amount a model costs, with the higher price before the discount crossed out in front
 * of it.
 */
function Price({ model, price, unit, note }: { model: GenerationModel; price: number; unit: string; note?: string }) {
  const { t } = useTranslation();
  // Both percentages count as 0 if the model has none, which leaves the price as it is and hides
  // the badge.
  const { markupPercent = 0, markupDiscountPercent: off = 0 } = model;
  // Turns a percentage into a factor: with a divisor of 100, 20 becomes 1.2.
  const markup = (percent: number) => 1 + percent / PERCENT_TO_DECIMAL;
  // `price` already contains the reduced markup, so that is divided out before the higher one is
  // applied. With a divisor of 100, a price of 12, a markup of 20 and a discount of 30 give 12 /
  // 1.2 × 1.5 = 15. The discount thus counts as points of markup, not as a share of the full
  // price. Null means there is nothing to cross out.
  const full = off > 0 ? roundTo((price / markup(markupPercent)) * markup(markupPercent + off), 2) : null;
  return (
    <View style={styles.price}>
      <CreditCoins coins={getCreditTypesForModel(model)} />
      <Text style={styles.amount}>
        {full !== null && <Text style={styles.full}>{full}</Text>}
        {full !== null && ' '}
        {price} {unit}
      </Text>
      {off > 0 && <Text style={styles.badge}>{t('common.percentOff', { percent: off })}</Text>}
      {Boolean(note) && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

/**
 * The note's full width makes it wrap to a line of its own below the price.
 */
const styles = StyleSheet.create({
  icon: { width: 44, height: 44, borderRadius: 12 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginTop: 3 },
  amount: { ...TEXT_SIZES[13], color: palette.blue[50] },
  full: { color: palette.whiteAlpha[60], textDecorationLine: 'line-through' },
  badge: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: palette.pinkAlpha[10],
    color: palette.pink[250],
  },
  note: { ...TEXT_SIZES[13], width: '100%', color: palette.whiteAlpha[60] },
});
