/** Moving pictures: files made by a program instead of drawn once. */
export const animations: { file: string; make: () => Buffer }[] = [];
