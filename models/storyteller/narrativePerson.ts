import { table } from '../../kit/table';
import type { ChatSettings } from '../../src/types/chatSettings';
import { pastOf } from '../language/inflect';
import { secondPersonOf } from './written/verbForms';

type Person = NonNullable<ChatSettings['perspective']>;

/** Dialogue, letters and choices keep their grammatical person; only narration changes. */
const untold = /(“[^”\n]*(?:”|$)|\*(?=[\p{L}\d])[^* \n]+ +[^* \n]+ [^*\n]+\*|^\d\. .*$)/gmu;

const words = (text: string) => new Set(text.split(' '));

/** After these words "you" is an object. */
const reaching = words(
  'at to for with of from behind beside between past round around toward towards near against over under by in into on onto about like above below upon beyond opposite inside outside without make makes made making let lets letting help helps helped watch watches watched watching offer offers fit fits give gives gave giving tell tells told telling ask asks asked asking show shows showed showing hand hands handed want wants wanted leave leaves left keep keeps kept take takes took bring brings brought call calls called catch catches caught hit hits find finds found sees seen hears pass passes passed see hear teach taught pull pulls push pushes sit sits lead leads put puts',
);

/** Before these words "you" is no subject. */
const idle = words(
  'a an the and or but to at in on of for with from by into onto over under up down out off away as if when while that which who whom whose what how why where it its his her him them they he she i me my your this these those so than then again too now here there one some any no nothing everything something all about across along round around through past between behind before after until till because without sideways straight quite very more most less exactly alone instead either first once twice enough',
);

/**
 * The keys of `ending` are exactly the endings that the pattern in `teller` can catch, so the two
 * must be changed together.
 */
interface Forms {
  subject: string;
  object: string;
  /** Replacements for words such as "your", "yours", "yourself" and "you’re", by the letters after "you". */
  ending: Record<string, string>;
}

const forms = (subject: string, object: string, own: string, owned: string, self: string, am: string): Forms => ({
  subject,
  object,
  ending: {
    r: own,
    rs: owned,
    rself: self,
    rselves: self,
    '’re': `${subject}’${am}`,
    '’ve': `${subject}’ve`,
    '’ll': `${subject}’ll`,
    '’d': `${subject}’d`,
  },
});
const I = forms('I', 'me', 'my', 'mine', 'myself', 'm');
const we = forms('we', 'us', 'our', 'ours', 'ourselves', 're');
const they = forms('they', 'them', 'their', 'theirs', 'themselves', 're');

const singular: Record<string, string> = table({ are: 'is', were: 'was', have: 'has', do: 'does', go: 'goes' });
/**
 * Modal verbs, past forms and adverbs take no "s". For them there is no third-person form, and the
 * teller falls back to "they".
 */
const unchanged =
  /^(?:can|could|will|would|shall|should|may|might|must|had|did|was|said|came|went|knew|saw|took|got|felt|thought|found|put|\w+ed|\w+ly|never|always|only|both|almost|just|hardly|still|all|and)$/;

/**
 * The irregular verbs come first, then the spelling rules: "carry" gives "carries", "watch" gives
 * "watches", "look" gives "looks".
 */
const toThirdPersonSingular = (verb: string) =>
  singular[verb] ??
  (unchanged.test(verb)
    ? undefined
    : /[^aeiou]y$/.test(verb)
      ? `${verb.slice(0, -1)}ies`
      : verb + (/(?:s|sh|ch|x|z|o)$/.test(verb) ? 'es' : 's'));

/**
 * Used only for a single "I"; "we are" needs no change.
 */
const asI: Record<string, string> = table({ are: 'am', were: 'was', 'aren’t': 'am not', 'weren’t': 'wasn’t' });

export function changeNarrativePerson(text: string, person: Person | null | undefined, name: string): string {
  if (!person || person === '2nd') return text;
  return text
    .split('\n\n')
    .map(paragraph => {
      // A new teller for each paragraph brings the name back there. Within the paragraph it is
      // shared, so the name is not repeated after a line of dialogue.
      const tell = teller(person, name);
      // The pattern has one capture group, so split puts the untold passages at the odd places. A
      // second group would shift them.
      return paragraph
        .split(untold)
        .map((part, i) => (i % 2 ? part : tell(part)))
        .join('');
    })
    .join('\n\n');
}

/** Uses the name first in each paragraph, then "they". */
function teller(person: Exclude<Person, '2nd'>, name: string) {
  // In the first person the name is never needed, so it counts as known from the start.
  let isKnown = person === '1st';
  return (part: string) =>
    part
      .replace(/\b(the way|as|than) you (would|might|could)\b/g, '$1 one $2')
      .replace(
        /\b([Yy])ou(’re|’ve|’ll|’d|rself|rselves|rs|r)?\b(?: (?!your?\b)([\p{L}’]+))?/gu,
        (_, initial: string, ending: string | undefined, next: string | undefined, at: number) => {
          const before = part.slice(0, at);
          // The rest of the sentence begins with the "you" itself, which the patterns of
          // isYouPlural rely on.
          const after = part.slice(at).split(/[.!?…]/)[0]!;
          const isMany = isYouPlural(before, after);
          const own = person === '3rd' ? they : isMany ? we : I;
          // The next word was consumed by the match and must be put back. A following "you" or
          // "your" is kept out of the match, so that it is replaced in its turn.
          const rest = next ? ` ${next}` : '';
          const write = (word: string) => (initial === 'Y' ? word[0]!.toUpperCase() + word.slice(1) : word);
          const isNew = !isKnown && !isMany;
          isKnown = true;
          // Only the possessive can carry the name: "Your hand" gives "Robin’s hand", while
          // "You’re" gives "They’re".
          if (ending) return (isNew && ending === 'r' ? `${name}’s` : write(own.ending[ending]!)) + rest;
          // A capital "You" is always taken as the subject; a small one may be an object, as in
          // "gives you your cup".
          if (initial === 'y' && !isDoing(before, next)) return (isNew ? name : own.object) + rest;
          // The name needs a singular verb, and only the first verb is changed. So it is used in
          // simple clauses only: "You look at the scale" gives "Robin looks", but "you say, and
          // step" gives "they say, and step".
          const isPlain = isNew && next && !/[,;:]| (?:and|but|or|you|not) /.test(after);
          const verb = isPlain ? toThirdPersonSingular(next) : undefined;
          if (verb) return `${name} ${verb}`;
          return write(own.subject) + (own === I && next && asI[next] ? ` ${asI[next]}` : rest);
        },
      );
}

/**
 * "was" and "had" map to themselves, so that a verb already in the past is not inflected again.
 */
const pasts: Record<string, string> = table({
  are: 'were',
  is: 'was',
  have: 'had',
  has: 'had',
  do: 'did',
  does: 'did',
  was: 'was',
  had: 'had',
  can: 'could',
  will: 'would',
});

/**
 * A verb is looked for only after a capitalised subject or "{Who}" that opens the text or follows
 * a full stop or closing quote. "Ada lies" goes through "lie" to "lay".
 */
export const changeNarrationToPastTense = (text: string): string =>
  text
    .replace(/(?<=” |, and )says(?= )/g, 'said')
    .replace(
      /“[^“”]*”|(?<=^|[.”] )(\p{Lu}\p{L}*(?: \p{Lu}\p{L}*)*|\{Who\}) (\p{Ll}+)(?![\p{L}’])/gu,
      (match, subject: string | undefined, verb: string) => {
        // Quotations match the first alternative, which has no subject, and so pass through
        // untouched.
        if (subject === undefined) return match;
        if (pasts[verb] || subject === 'You') return `${subject} ${pasts[verb] ?? pastOf(verb)}`;
        // Other words are no verbs: "As far as you can tell".
        return /[^su]s$/.test(verb) ? `${subject} ${pastOf(secondPersonOf(verb))}` : match;
      },
    );

/**
 * Quotations are removed first, since characters speak in any tense. A tie, or a text without
 * these verbs, counts as present.
 */
export function isNarratedInPastTense(text: string): boolean {
  const narration = text.replace(/“[^“”]*”|"[^"]*"/g, '');
  const count = (verbs: RegExp) => narration.match(verbs)?.length ?? 0;
  return count(/\b(?:was|were|had|said)\b/g) > count(/\b(?:is|are|has|have|says)\b/g);
}

/**
 * "You both", "one of you" and "between you" mean several people, but "between you and the door"
 * doesn't.
 */
const isYouPlural = (before: string, after: string) =>
  /^you (?:are |were )?(?:both|two|all)\b|\beach other\b/i.test(after) ||
  /\b(?:both|all|one|two|three|four|thirty|pair|none|neither|either|each) of $/i.test(before) ||
  (/\bbetween $/.test(before) && !/^you and\b/.test(after));

/**
 * "You" is the subject unless the word before it takes an object or the word after it can't be a
 * verb. With no word after it, it is an object.
 */
function isDoing(before: string, next: string | undefined): boolean {
  const previous = /(?<![\p{L}’])([\p{L}’]+) $/u.exec(before)?.[1]?.toLowerCase();
  return !(previous && reaching.has(previous)) && next !== undefined && !idle.has(next.toLowerCase());
}
