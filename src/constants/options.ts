/** Option of a picker or filter. */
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

/** Number in a row of statistics. */
export type StatItem = Readonly<{
  icon: string;
  /** Field of the statistics record; some tables call it `dataKey`. */
  key?: string;
  dataKey?: string;
  /** Translation key of the unit. */
  labelKey?: string;
  /** Amount of money with four decimals. */
  decimal?: boolean;
  /** In milliseconds. */
  isDuration?: boolean;
}>;
