/** An amount as the server stores it: a number, or a decimal record that holds the number as text. */
export type Amount = number | { $numberDecimal: string };
