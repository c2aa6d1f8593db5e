const OTHERS: Record<string, string> = { is: 'are', was: 'were', has: 'have', does: 'do', goes: 'go' };
const NO_DEED = /^(?:always|as|its|perhaps|plus|sometimes|this|thus|towards|us|versus|yes)$|ss$/;

const deedOfYou = (verb: string) =>
  OTHERS[verb] ??
  (NO_DEED.test(verb) ? verb : verb.replace(/(?<=[^aeiou])ies$/, 'y').replace(/(?<=ss|sh|ch|x|zz)es$|s$/, ''));

function isAtSentenceStart(text: string, at: number) {
  const before = (at > 12 ? '' : '\n') + text.slice(Math.max(0, at - 12), at);
  return /(?:\n[\s#>-]{0,12}|[.!?…:]["”’)*_]{0,4}\s{1,4}|["“‘>])[*_]{0,3}$/.test(before);
}

/** Rewrites English text about "{{user}}" for players without a name: "{{user}} is late" becomes "You are late". */
export const toSecondPerson = (text: string, write = (you: string) => you) =>
  text
    .replace(/\{\{user\}\}['’]s\b/g, (_, at: number) => (isAtSentenceStart(text, at) ? 'Your' : 'your'))
    // After another word, "{{user}}" is the object: "gives {{user}} lessons".
    .replace(
      /((?:^|[.!?…,;:"“”—\n]|\b(?:[Aa]nd|[Bb]ut|[Ww]hen|[Ii]f|[Ww]here|[Tt]hat|[Ww]hat|[Bb]ecause|[Uu]ntil|[Ww]hile|[Bb]efore|[Aa]fter|[Hh]ow|[Ww]hy))\s{0,3}\{\{user\}\} )([a-z]+s)\b/g,
      (_, before: string, verb: string) => before + deedOfYou(verb),
    )
    .replace(/\{\{user\}\}/g, (_, at: number, all: string) => write(isAtSentenceStart(all, at) ? 'You' : 'you'));
