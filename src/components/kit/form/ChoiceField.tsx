/*
 * Shows the current choice as a field that opens a sheet of options when pressed. The sheet is
 * mounted only while open, so its search term and unconfirmed choice start afresh each time.
 */
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ChoiceSheet } from './ChoiceSheet';
import { SelectorField } from './SelectorField';

export interface ChoiceFieldProps
  extends Omit<ComponentProps<typeof SelectorField>, 'onPress'>,
    Pick<ComponentProps<typeof ChoiceSheet>, 'options' | 'selected' | 'onSelect' | 'searchable' | 'empty'> {
  sheetTitle?: string;
  sheet?: Partial<ComponentProps<typeof ChoiceSheet>>;
}

/**
 * A `value` from the caller replaces the label of the selected option. `sheet` is spread after the
 * other props and can override them, except for `onClose`, which has to reset the state here.
 */
export function ChoiceField({
  options,
  selected,
  onSelect,
  searchable,
  empty,
  sheetTitle,
  sheet,
  value = options.find(({ key }) => key === selected)?.label,
  ...field
}: ChoiceFieldProps) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <SelectorField
        accessibilityHint={t('common.tapToChange')}
        value={value}
        {...field}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <ChoiceSheet
          title={sheetTitle ?? field.label}
          options={options}
          selected={selected}
          onSelect={onSelect}
          searchable={searchable}
          empty={empty}
          {...sheet}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
