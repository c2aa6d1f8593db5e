import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type Check, findProblems } from '@/helpers/identity/formChecks';
import type { FieldProblem } from './Field';

/**
 * The texts of a form, and what is wrong with each. Spread `field(name)` into its `FormField` or `EditInput`. With
 * `checks`, a field says what is wrong as soon as it is left, unless nothing stands in it yet. A finding goes away when
 * somebody types into its field.
 */
export function useFields<Fields extends Record<string, string>>(start: Fields, checks: readonly Check<Fields>[] = []) {
  const { t } = useTranslation();
  const [values, setValues] = useState(start);
  const [problems, setProblems] = useState<Partial<Record<string, FieldProblem>>>({});

  const latest = useRef(values);
  useEffect(() => {
    latest.current = values;
  }, [values]);

  const set = (changes: Partial<Fields>) => {
    setValues(now => ({ ...now, ...changes }));
    setProblems(now => without(now, Object.keys(changes)));
  };
  const leave = (name: string) =>
    // What appears under a finger would move the button that it is about to press.
    setTimeout(() => {
      const form = latest.current;
      const found = form[name] && findProblems(form, checks).find(([field]) => field === name);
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
    /** Whether the form may be sent; otherwise every field says what is wrong with it, and the first has the cursor. */
    passes<Form>(form: Form, checks: readonly Check<Form>[]) {
      const found = findProblems(form, checks);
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
