/** Amount from the server: a number, or an object that contains the number as text. */
export type Amount = number | { $numberDecimal: string };
