export type OptionItem = Readonly<{
  /** Value for the server or filter; null means no filter. */
  value?: string | number | null;
  /** Identifies options without a `value`. */
  key?: string;
  translationKey?: string;
  labelKey?: string;
  label?: string;
  /** Name of an Ionicons icon; the sort options of comments use Material Icons. */
  icon?: string;
}>;

export type StatItem = Readonly<{
  icon: string;
  /** Name of the field that contains the number; some tables call it `dataKey`. */
  key?: string;
  dataKey?: string;
  /** Translation key of the number's unit. */
  labelKey?: string;
  /** The number is an amount of money, shown with four decimals. */
  decimal?: boolean;
  /** The number is a duration in milliseconds. */
  isDuration?: boolean;
}>;
