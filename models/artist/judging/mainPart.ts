/*
 * Cuts a long prompt down to its central action or pair of subjects, and turns what follows into
 * separate phrases. findMainPart finds the cut and findDescribedPhrase words each later event.
 * isMainActionChanged then compares two sketches, one of the main part and one of the whole, to
 * tell whether the additions push the main action aside.
 */
import { wordClassFrequenciesOf } from '../../language/wordClasses';
import type { Sketch } from '../reading/sketch';
import type { PromptPart, SplitPrompt } from './promptParts';

interface Heart {
  text: string;
  /** Events of the prompt that don't belong to its main part, as typed. */
  others: string[];
}

const MIN_WORDS_FOR_MAIN_PART = 16;
const WORDS = 8;
const NEXT = /[,.;:!?\n–—]|\s(?:while|whilst|as)\s/;
const MANNER = /,\s*(?:\p{L}+ ){0,4}(?:painting|photo|photograph|style|noir|illustration|drawing|sketch|art)\s*$/iu;

export function findMainPart({ text, parts, isTranslated }: SplitPrompt): Heart | undefined {
  const first = parts.filter(({ clause }) => clause === parts[0]!.clause);
  // If a prompt begins with two subjects and no action, they are its main part, as in "a cat groom and a dog bride".
  const pair = first.some(({ kind }) => kind === 'deed') ? [] : first.filter(({ lead }) => lead === '');
  const part = pair.length > 1 ? pair[1] : parts.find(({ kind, isAside }) => kind === 'deed' && !isAside);
  if (isTranslated || !part || text.split(/\s+/).length < MIN_WORDS_FOR_MAIN_PART) return undefined;
  const isDone = parts.some(one => one.kind === 'noun' && one.clause === part.clause && one.from < part.from);
  // Without a further break, search gives -1 and end falls one short of part.to, which the next
  // check turns into undefined. A break right after the part gives end equal to part.to, which is
  // valid.
  const end = part.to + text.slice(part.to).search(NEXT);
  if (!isDone || end < part.to) return undefined;
  const [manner = ''] = MANNER.exec(text.slice(end)) ?? [];
  // The closing style phrase is kept in the main text, so its parts must not be listed among the
  // others as well.
  const told = parts.filter(({ from, to }) => from >= end && to <= text.length - manner.length);
  if (told.length < 2) return undefined;
  return {
    text: text.slice(0, end) + manner,
    others: told.flatMap((one, i) => findDescribedPhrase(one, told.slice(i + 1), text)),
  };
}

function findDescribedPhrase(part: PromptPart, after: readonly PromptPart[], text: string): string[] {
  const { noun = 0, verb = 0, adjective = 0 } = wordClassFrequenciesOf(part.head);
  const isDeed = part.kind === 'deed';
  const isNext = (one: PromptPart) =>
    one.kind === 'noun' && (one.lead === '' || /\band $/.test(text.slice(0, one.from)));
  const isFirst = isDeed ? /[,.;:]\s*$/.test(text.slice(0, part.from)) : isNext(part);
  // A head used far more as a verb or adjective than as a noun is too doubtful to be named as a
  // subject.
  if (!isFirst || part.isLess || (!isDeed && verb + adjective > noun + 1)) return [];
  const next = after.findIndex(one => one.clause !== part.clause || isNext(one));
  const own = next < 0 ? after : after.slice(0, next);
  const start = text.indexOf(part.text, part.from);
  // The phrase grows to the last part that keeps it within eight words. If none does, it stays
  // with the part itself.
  const last = own.findLast(({ to }) => text.slice(start, to).split(' ').length <= WORDS) ?? part;
  const [said = ''] = text.slice(start, last.to).split(/ and (?:he|she|they|it)\b/);
  if (isDeed) return [said];
  // Starting at the part's own text leaves out the typed article: "a dog with a hat" becomes "the
  // dog with a hat", and "a dog is asleep" becomes "that the dog is asleep".
  return [`${/ (?:is|are|was|were|has|have) /.test(said) ? 'that ' : ''}the ${said}`];
}

/** A larger crowd would hide the main subject. */
const MAX_FIGURES = 8;

export function isMainActionChanged(heart: Sketch, whole: Sketch): boolean {
  const isMoved = heart.place !== undefined && heart.place !== whole.place;
  // An action that the whole sketch keeps as its meanwhile still counts as present.
  const isOther =
    (heart.act !== undefined || whole.act !== undefined) &&
    heart.act?.name !== whole.act?.name &&
    heart.act?.name !== whole.meanwhile?.name;
  // A missing seated count means one, so a new seat matters for a lone person but not for one of
  // two.
  const isSeated = !heart.seat && whole.seat !== undefined && (whole.seated ?? 1) >= whole.people.length;
  return isMoved || isOther || isSeated || whole.people.length + whole.things.length > MAX_FIGURES;
}
