/** One choice of a picker or a filter. Each table keeps the same few of these fields in all its rows. */
export type OptionItem = Readonly<{
  /** What the server or a filter gets; null means no filter. */
  value?: string | number | null;
  /** Identifies the choice in tables without a value. */
  key?: string;
  translationKey?: string;
  labelKey?: string;
  label?: string;
  /** An Ionicons glyph, except in the sorts of comments. */
  icon?: string;
}>;

/** One figure in a row of statistics. */
export type StatItem = Readonly<{
  icon: string;
  /** Field of the statistics record that holds the figure; some tables call it `dataKey`. */
  key?: string;
  dataKey?: string;
  /** The unit word after the figure. */
  labelKey?: string;
  /** Money, shown with four decimals. */
  decimal?: boolean;
  /** Milliseconds. */
  isDuration?: boolean;
}>;
