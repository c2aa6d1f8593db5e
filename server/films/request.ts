import { people, places } from '../drawing/words';
import { isSomebody, namedIn } from './remains';
import { atKnownPlaces } from './scenes/venues';

/** Many tell what their story is about before they ask for one scene of it: only that is to be seen. */

const FILLER = '(?:(?:so|and|but|now|then|ok(?:ay)?|well),? )*';
const PLEASE =
  "(?:please|pls+|plz|(?:can|could|would|will) (?:you|u|we)|i(?:['’]d| would)? (?:like|love|want)(?: you| it)?)(?:,? (?:please|pls+|maybe|just))?(?: to)? ";
const SCENE = '(?: (?:a |the )?(?:scene|moment|part|bit)(?: (?:of|where|when|in which))?| how| when| where)?';
const ASKED = new RegExp(
  `^${FILLER}(?:show(?: me| us)?|${PLEASE}(?:${PLEASE})?(?:show|film|draw|make|do|see|have)(?: me| us)?)${SCENE} `,
  'iu',
);
/** Nobody who is in a hurry ends a sentence: "a girl who meets a ghost can u do them dancing". */
const BREAKS =
  /(?<=[.!?]) +|(?<=\p{L}{2}),? +(?:(?:so|and|but|now) )?(?=(?:can|could|would|will) (?:you|u) (?:(?:please|pls+|plz|maybe|just) )?(?:show|film|draw|make|do)\b)/iu;
const WHO = "(?:(?!(?:who|that|and)\\b)[\\p{L}-]{2,14} ){0,2}?[\\p{L}’'-]{2,14}";
const AFTER = '(?=$|[.,;!]| (?:who|that|which|whose|and|in|at|on|with|from|meeting|trying|falling|living)\\b)';
/** "About two bakers who hate each other", "my characters are a nun and a thief": they. */
const ABOUT = new RegExp(
  `\\b(?:about|there(?:['’]?s| is| are)|(?:characters|heroes|leads|mcs?|protagonists?) (?:is|are)) ((?:this|an?|the|my|our|his|her|two|three|four|some) ${WHO})${AFTER}`,
  'iu',
);
const SECOND =
  /(?<=\b(?:for|with|and|meets?|loves?|hates?|finds?|befriends?) (?:an?|the|her|his) )((?:[\p{L}'’-]{2,14}(?: |(?!\p{L}))){1,3})/giu;
/** "I picked up the phone": that was somebody who played, and nobody who is in the film. */
const OWN = /^\W*(?:(?:ok(?:ay)?|so|hi|hey|hello|well|um+),? )*(?:i|we)(?:['’](?:m|ve|re))? /i;
/** "A keeper whose wife comes home": she. */
const WHOSE = /\bwhose ((?:[\p{L}-]{2,12} )?[\p{L}-]{3,12})/iu;
const THEM = /^(?:the two of them|both of them|them both|them|they|him|he|her|she|it)(?= )/i;

const WHERE = /\b(?:in|at|on|inside|across|through|crossing|over) ((?:an?|the|his|her) )((?:[\p{L}-]{2,14} ?){1,3})/giu;
const placeIn = (text: string) => namedIn(text, WHERE, noun => places.has(noun))?.text;
/** "Gets detention", "has a job interview": that is somewhere, too. */
const HELD =
  /\b(?:gets?|has|have|got|gives?|given) (?:an? )?(?=(?:detention|exams?|funeral|job interview|sleepover)\b)/giu;

/** They are where the story has them, unless something else is said. */
function placed(asked: string, before: string) {
  const where = placeIn(before) ?? placeIn(atKnownPlaces(before.replace(HELD, 'in ')));
  return !where || placeIn(asked) ? asked : `In ${where}, ${asked}`;
}

/** "My story is about a baker. Can you show him throwing flour?" is a baker throwing flour. */
export function requested(wish: string): string {
  const sentences = wish.split(BREAKS);
  const at = sentences.findIndex((one, i) => i > 0 && ASKED.test(one));
  if (at < 0) return wish;
  const before = sentences.slice(0, at).join(' ');
  const about = ABOUT.exec(before)?.[1]?.replace(/^this /i, 'a ');
  const [, whose = ''] = WHOSE.exec(before) ?? [];
  const whom = people.has(whose.split(' ').at(-1)!.toLowerCase()) ? `the ${whose}` : about;
  const asked = [sentences[at]!.replace(ASKED, ''), ...sentences.slice(at + 1)].join(' ');
  const [said] = THEM.exec(asked) ?? [];
  if (!whom) return said ? wish : OWN.test(before) ? asked : [before, asked].join(' ');
  const first = whom.split(' ').at(-1)!.toLowerCase();
  const others = [...before.matchAll(SECOND)].flatMap(
    ([words]) =>
      words
        .toLowerCase()
        .split(' ')
        .find(word => word !== first && isSomebody(word)) ?? [],
  );
  const isMany = said && /^(?:the two|both|them|they)/i.test(said);
  const other = isMany && !/^(?:two|three|four|some) /i.test(whom) ? others[0] : undefined;
  const who = said ? `${whom}${other ? ` and a ${other}` : ''}` : '';
  return placed(who + asked.slice(said?.length ?? 0), before);
}
