/** Whether the section under this heading describes an event. */
export const isEventHeading = (label = '') =>
  /^(?:floor|act|chapter|day|night|scene|part|stage|level|room|week|round|phase|event|episode|morning|evening|step|top|start|beginning|middle|first|second|third|then|later|next|encounter|test|trial|task|challenge|problem|obstacle)\b/.test(
    label,
  );

/**
 * Matches anywhere in the label, so "what you can find" counts as well as "old clues". Without an
 * `i` flag, labels have to arrive in lower case.
 */
export const isCluesHeading = (label = '') =>
  /\b(?:clues?|evidence|hints)\b|\b(?:can|could|may|might) (?:be )?(?:find|found|discover|notice|learn|see)\b/.test(
    label,
  );

/**
 * Tied to the start of the label: "the suspects" matches, "main suspects" doesn't.
 */
export const isPlace = (label = '') =>
  /^(?:the )?(?:settings?|worlds?|places?|plans?|locations?|where|map|time|background|backstory|lore|context|premise|people|who is who|characters?|cast|npcs?|suspects?)\b/.test(
    label,
  );

/**
 * Mostly tied to the end, so "main suspects" matches here. Plain "suspects" also matches
 * `isPlace`: the two don't exclude each other.
 */
export const isPeopleHeading = (label: string) =>
  /^(?:who is who|cast)\b|\b(?:people|characters?|npcs?|suspects?|guests|passengers|crew|members|friends|neighbours|neighbors|students|family)$/.test(
    label,
  );
