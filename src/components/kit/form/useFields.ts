import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type Check, findProblem } from '@/helpers/identity/formChecks';

/**
 * The texts of a form, and the one thing that is wrong with it. Spread `field(name)` into its `FormField`. A finding
 * goes away as soon as somebody types into its field.
 */
export function useFields<Fields extends Record<string, string>>(start: Fields) {
  const { t } = useTranslation();
  const [values, setValues] = useState(start);
  const [problem, setProblem] = useState<{ field: string; message: string } | null>(null);

  const set = (changes: Partial<Fields>) => {
    setValues(now => ({ ...now, ...changes }));
    setProblem(now => (now && now.field in changes ? null : now));
  };
  return {
    values,
    set,
    field: (name: keyof Fields & string) => ({
      value: values[name],
      onChangeText: (text: string) => set({ [name]: text } as Partial<Fields>),
      problem: problem?.field === name ? problem : null,
    }),
    /** Whether the form may be sent; otherwise says what is missing, beside its field. */
    passes<Form>(form: Form, checks: readonly Check<Form>[]) {
      const found = findProblem(form, checks);
      setProblem(found && { field: found[0], message: t(found[2]) });
      return !found;
    },
  };
}
