import { i18n } from '@/config/i18n';
import { findChangedFields } from '@/helpers/flow/equivalence';
import { hasMergeConflict, mergeThreeWay } from '@/helpers/flow/threeWayMerge';
import { difference } from '@/helpers/text/difference';
import { askConfirmation } from '@/services/dialogs';

interface Versions<Form> {
  /** The form as it was when it was opened. */
  before: Form;
  /** The form's values in the server's current version. */
  theirs: Form;
  mine: Form;
}

interface Words {
  nameOf: (field: string) => string;
  ask?: (question: { message: string; confirmText: string }) => Promise<boolean>;
}

const LONGEST_QUOTE = 300;
const shortened = (text: string) => (text.length > LONGEST_QUOTE ? `${text.slice(0, LONGEST_QUOTE)}…` : text);

const wordsIn = (value: unknown) =>
  [value]
    .flat()
    .filter(part => typeof part === 'string')
    .join('\n');

/** The server removes spaces at the end, so they are not a difference. */
const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/** If the user and another device have changed the same field, the user decides; resolves to nothing if they cancel. */
export async function mergeFormWithServerVersion<Form extends object>(
  { before, theirs, mine }: Versions<Form>,
  { nameOf, ask = askConfirmation }: Words,
): Promise<Form | undefined> {
  const changes = Object.entries(findChangedFields(before, mine));
  const [old, now] = [before, theirs] as Record<string, unknown>[];
  const disputed = changes
    .filter(([name, own]) => hasMergeConflict(trimmed(old![name]), trimmed(now![name]), trimmed(own)))
    .map(([name]) => name);
  if (disputed.length) {
    const texts = disputed.flatMap(name => {
      const [text, own] = [wordsIn(now![name]), wordsIn((mine as Record<string, unknown>)[name])];
      return text ? i18n.t('form.saysElsewhere', { text: shortened(difference(text, own)) }) : [];
    });
    const names = disputed.map(nameOf).join(', ');
    const message = [i18n.t('form.changedElsewhere', { names }), ...new Set(texts)].join('\n\n');
    if (!(await ask({ message, confirmText: i18n.t('form.keepMine') }))) return undefined;
  }
  // Lists are merged entry by entry, so that entries added on both sides are kept.
  const merged = changes.map(([name, own]) => [name, mergeThreeWay(old![name], now![name], own)]);
  return { ...theirs, ...Object.fromEntries(merged) };
}
