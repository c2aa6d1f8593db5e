/** What is only known of somebody or something ("one of them is cheating"): no picture shows it, and the rest is the same. */

const WHO =
  '(?:(?:one|two|both|all|some) of (?:them|the [\\p{L}-]{3,14})|one|the other(?: one)?|he|she|it|they|(?:the|his|her|my|their) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,14})';
const HOW = '(?:(?:secretly|hopelessly|really|actually|already|always|still|so|very|not|completely|all) )?';
const MEANT = '[^,.;!?]{2,50}?';
const SO = [
  'cheating(?: (?:on|at) [^,.;!?]{2,30}?)?',
  'lying(?: to [^,.;!?]{2,30}?)?',
  'bluffing|scheming|hiding something|up to something',
  `(?:planning|plotting|hoping|scheming) (?:to|a|an|the|his|her) ${MEANT}`,
  'poisoned|cursed|forbidden|stolen|fake|worthless|priceless|expensive|doomed|dangerous|immortal',
  '(?<=(?:secretly|hopelessly) )in love(?: with [^,.;!?]{2,30}?)?',
  'late|early|rich|poor|famous|pregnant|innocent|a liar|a cheat|a traitor|an impostor',
].join('|');
const KNOWN = new RegExp(
  `(?:[.,;!]| and| but|, and|, but| because) (${WHO} (?:(?:is|are) ${HOW}(?:${SO})|(?:has|have) (?:an?|his|her) (?:secret |evil |clever )?(?:plan|secret|idea|crush)(?: on [^,.;!?]{2,30}?)?|(?:secretly |already )?(?:knows?|suspects?|regrets?|believes?) ${MEANT}))(?=$|[.,;!?]| (?:and|but|while) )`,
  'giu',
);
/** Whoever does nothing else is refused by what they do. */
const LEAST = 3;

/** A wish without that, and what was left out of it. */
export function withoutThoughts(wish: string) {
  const thoughts: string[] = [];
  const told = wish.replace(KNOWN, (all, thought: string, at: number) => {
    if (wish.slice(0, at).split(' ').length < LEAST) return all;
    thoughts.push(`that ${thought[0]!.toLowerCase()}${thought.slice(1)}`);
    return '';
  });
  return { told, thoughts };
}
