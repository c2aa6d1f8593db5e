/**
 * A plain number, or a decimal as text in MongoDB's extended JSON.
 */
export type Amount = number | { $numberDecimal: string };
