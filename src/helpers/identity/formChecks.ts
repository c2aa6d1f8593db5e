/** One thing that may be wrong with a form: the field it concerns, how to tell, and the text that says it. */
export type Check<Form> = readonly [field: keyof Form & string, isWrong: (form: Form) => boolean, message: string];

/** The first thing that is wrong; the checks stand in the order of the fields. */
export const findProblem = <Form>(form: Form, checks: readonly Check<Form>[]) =>
  checks.find(([, isWrong]) => isWrong(form)) ?? null;
