import { i18n } from '@/config/i18n';
import { changesSince } from '@/helpers/flow/equivalence';
import { hasMergeConflict, mergeThreeWay } from '@/helpers/flow/threeWayMerge';
import { difference } from '@/helpers/text/difference';
import { askConfirmation } from '@/services/ask';

interface Versions<Form> {
  /** As it was when it was opened here. */
  before: Form;
  /** As the server has it by now. */
  theirs: Form;
  mine: Form;
}

interface Words {
  /** What people call a field. */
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

/** A space at the end of what was saved here stays here: the server takes it off. */
const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/**
 * What was changed here, laid over the record as the server has it by now: another tab or device may have changed the
 * rest. Where both changed the same, people decide; nothing when they'd rather not.
 */
export async function mergeWithServer<Form extends object>(
  { before, theirs, mine }: Versions<Form>,
  { nameOf, ask = askConfirmation }: Words,
): Promise<Form | undefined> {
  const changes = Object.entries(changesSince(before, mine));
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
  // Whoever adds a stat here loses none that was added there.
  const merged = changes.map(([name, own]) => [name, mergeThreeWay(old![name], now![name], own)]);
  return { ...theirs, ...Object.fromEntries(merged) };
}
