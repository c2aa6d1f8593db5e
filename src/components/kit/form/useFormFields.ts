import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type FormFieldCheck, findFormErrors } from '@/helpers/identity/formChecks';
import type { FieldValidationError } from './Field';

/**
 * Spread `field(name)` into its `FormField` or `EditInput`; with `checks`, a field is validated when it loses the
 * focus.
 */
export function useFormFields<Fields extends Record<string, string>>(
  start: Fields,
  checks: readonly FormFieldCheck<Fields>[] = [],
) {
  const { t } = useTranslation();
  const [values, setValues] = useState(start);
  const [problems, setProblems] = useState<Partial<Record<string, FieldValidationError>>>({});

  const latest = useRef(values);
  useEffect(() => {
    latest.current = values;
  }, [values]);

  const set = (changes: Partial<Fields>) => {
    setValues(now => ({ ...now, ...changes }));
    setProblems(now => without(now, Object.keys(changes)));
  };
  const leave = (name: string) =>
    // Wait for the end of the press, because the error message would move the button that is being pressed.
    setTimeout(() => {
      const form = latest.current;
      const found = form[name] && findFormErrors(form, checks).find(([field]) => field === name);
      if (found) setProblems(now => ({ [name]: { message: t(found[2]) }, ...now }));
    }, 250);
  return {
    values,
    set,
    field: (name: keyof Fields & string) => ({
      value: values[name],
      onChangeText: (text: string) => set({ [name]: text } as Partial<Fields>),
      onBlur: () => leave(name),
      problem: problems[name],
    }),
    /** Validates the form. If it returns false, each invalid field shows its error, and the first one has the focus. */
    passes<Form>(form: Form, checks: readonly FormFieldCheck<Form>[]) {
      const found = findFormErrors(form, checks);
      setProblems(
        Object.fromEntries(
          found.map(([field, , message], i) => [field, { message: t(message), takesCursor: i === 0 }]),
        ),
      );
      return !found.length;
    },
  };
}

const without = <Value>(record: Partial<Record<string, Value>>, names: string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));
