/** Validation rule of a form: field, test, and error message. */
export type FormFieldCheck<Form> = readonly [
  field: keyof Form & string,
  isWrong: (form: Form) => boolean,
  message: string,
];

export function findFormErrors<Form>(form: Form, checks: readonly FormFieldCheck<Form>[]): FormFieldCheck<Form>[] {
  const found = new Map<string, FormFieldCheck<Form>>();
  for (const check of checks) if (!found.has(check[0]) && check[1](form)) found.set(check[0], check);
  return [...found.values()];
}
