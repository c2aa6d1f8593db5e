/** One thing that may be wrong with a form: the field it concerns, how to tell, and the text that says it. */
export type Check<Form> = readonly [field: keyof Form & string, isWrong: (form: Form) => boolean, message: string];

/** What is wrong, at most one thing a field; the checks stand in the order of the fields. */
export function findProblems<Form>(form: Form, checks: readonly Check<Form>[]): Check<Form>[] {
  const found = new Map<string, Check<Form>>();
  for (const check of checks) if (!found.has(check[0]) && check[1](form)) found.set(check[0], check);
  return [...found.values()];
}
