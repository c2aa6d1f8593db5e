import { baseFormOf, isRelatedWord, isWeakWord, meaningfulWordsOf } from '../reading';

const dark =
  /\b(?:secret(?:ly|s)?|the truth|in truth|in reality|actually|(?:nobody|no one)(?: else)? (?:knows|knew)|unknown to|does(?: not|n’t) know that|pretend(?:s|ing)?|(?:is|are|was) (?:lying|behind|responsible)|lies (?:about|to)|lied|kill(?:s|ed|er)|murder(?:s|ed|er)?|pushed|poison(?:s|ed)?|stole|stolen|betray(?:s|ed)?|smuggl\p{L}+|covering|covered up|on purpose|culprit|framed|(?:is|are|was|were|been) (?:infected|bitten|a fake|fake)|affair|faked|real(?:ly)? (?:name|identity|queen|king|father|mother|reason|is|was)|cursed by|hid(?:es|den|ing)?|ashamed|traitor|spy|blackmail\p{L}*|impostor|disguised?|so (?:that )?(?:nobody|no one|no-one)|(?:nobody|no one) (?:sees|may know|must know|can know)|never told (?:anyone|anybody))\b/iu;
/** Whether the heading marks a secret section. */
export const isSecretsHeading = (label = '') =>
  /secret|truth|twist|hidden|spoiler|reveal|(?:nobody|no one|only you) knows?|really happened|solution|\bwho (?:did it|is (?:it|behind)|killed)|\b(?:killer|murderer|culprit|thief)\b|\bbehind (?:it|everything)\b/.test(
    label,
  );
export const isSecret = (text: string, label = '') =>
  isSecretsHeading(label) || isSecretsHeading(headOf(text)) || dark.test(text) || named.test(text);
/** A label inside a paragraph: "Twist: the captain is the murderer". */
const headOf = (text: string) => /^([^:“”]{2,40}): \S/u.exec(text)?.[1]?.toLowerCase();
export const removeSecretsHeading = (text: string) =>
  isSecretsHeading(headOf(text)) ? text.replace(/^[^:]+: (\S)/u, (_, letter: string) => letter.toUpperCase()) : text;
/** Example: "It was Lottie who took her" */
const named = /\b[Ii]t (?:was|is) (?:really |actually )?\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)? (?:who|that)\b/u;

/** Instructions for the storyteller: "Keep it dark", "Ines must never flirt". */
const directing =
  /^(?:(?:It|This|They|The \p{L}+) should\b|(?:make (?:it|that|this|them)|let (?:it|there|her|him|them|nobody))\b|(?:please )?(?:never|always|do not|don’t|keep|make sure|remember|use|describe|write|avoid|let the|roll|give the|focus|include|be sure|do|try to|respond|reply|stay)\b)|\b(?:this is an? (?:[\p{L}-]+ ){0,6}(?:story|game|adventure|rpg|roleplay|romance|mystery|tale)|the (?:ai|narrator|storyteller|story|tone|mood|game master|dm|gm|bot|genre|game|narration|pacing|style)\b(?! (?:ends|begins|starts))|should (?:not|never|hurt|feel|sound|be (?:told|shown))|shouldn’t|must (?:not|never)|mustn’t|as an ai|roleplay|no matter what|in character|one (?:person|scene|secret|thing|clue) at a time)\b/iu;
export const isStorytellerInstruction = (text: string, label = '') =>
  /rule|guideline|instruction|tone|style|note|format|system|genre|reminder|mechanic|mood|pacing/.test(label) ||
  directing.test(text);

/** Remarks about the story's structure: "The story begins on Saturday", "There is no right answer". */
export const isRemarkAboutStructure = (text: string) =>
  /\bthe (?:story|plot|game) (?:begins|starts|ends(?! (?:when|if|once|as|with|by)\b)|is|plays|takes|covers|has)\b|\b(?:every|each|no|the|this|any) ending\b|\bplayers?\b|\bno right (?:answer|way|choice)\b|^So there (?:is|are) (?:only )?(?:one|two|three) (?:\p{L}+)(?:,|\.| and)|^(?:Later|Then|Now|Here),? you can (?:find|learn|see|choose)\b/iu.test(
    text,
  );

export const statRulePattern =
  /\b(?:starts? (?:at|with)|goes (?:up|down)(?: by)?|reaches|adds?|costs?|rolls?) \d+(?!:)|\broll\b.*\bd\d/i;

/** Returns the main words of a sentence, by which players can ask for it. */
export function mainWordsOf(text: string, without: readonly string[] = []): string[] {
  const names = new Set(without.flatMap(name => name.toLowerCase().split(' ')));
  return [...meaningfulWordsOf(text.replaceAll('’', "'"))].filter(
    word => !isWeakWord(word) && !names.has(word) && !hollow.has(word),
  );
}

/** Whether the words have the same base form: "writing" and "writes". */
export const isSameOrRelatedWord = (one: string, other: string) =>
  isRelatedWord(one, other) || baseFormOf(one) === baseFormOf(other);

const hollow = new Set(
  'because when while since until unless never always really very back away even still again without before after during anyone everyone someone other others another also then than too every each own same such enough whole ever else few more most less least only instead rather quite almost using used being having doing it’s that’s you’re'.split(
    ' ',
  ),
);

/** Returns the share of the sentence that another text already contains, from 0 to 1. */
export function shareContainedIn(sentence: string, text: string): number {
  const about = mainWordsOf(sentence);
  if (!about.length) return 1;
  const known = meaningfulWordsOf(text.replaceAll('’', "'"));
  const stems = new Set([...known].map(stem));
  return about.filter(word => stems.has(stem(word))).length / about.length;
}

const stem = (word: string) => word.replace(/(?:'s|ies|ing|ed|es|s|y|e)$/, '').slice(0, 7);

/** Conditions for a secret, which are no events: "He won’t admit it unless you find the tape". */
export const isSecretCondition = (text: string) =>
  /\b(?:will not|won’t|never|refuses to|does not|doesn’t|only) (?:\p{L}+ ){0,2}(?:talks?|tells?|speaks?|admits?|reveals?|says?|mentions?|confess(?:es)?)\b.{0,80}\b(?:unless|until|only if|if|when|after)\b/u.test(
    text,
  ) || /\b(?:admits?|tells?|says?|shows?) (?:it|that|this|so|the truth) only (?:if|when|to)\b/.test(text);

/** Rules for the limits of a stat: "If Health reaches 0 you die". */
export const isStatLimitRule = (text: string) =>
  /\b(?:reaches|hits|drops to|falls to|gets to|goes to) (?:0|zero|\d+)\b/i.test(text);

/** Whether the sentence is in the past or perfect tense, so that a witness can tell it. */
export const isInPastTense = (text: string) => {
  const [first] =
    /\b(?:is|are|has|have|can|will|must|does|do|was|were|had|did|left|went|came|found|took|made|shut|pushed|lost|gave|told|knew|stole|wrote|hid|died|saw|said|heard|ran|fell|broke|brought|bought|kept|met|sent|sold|stood|thought|won|became|began|built|caught|chose|fought|got|grew|held|taught|threw|sank|swam|drowned|drove|rode|flew|shot|swore|tore|wore|hung|led|paid|slept|spent|spoke|struck|woke|drank|ate|burnt|buried|forgot|chose|froze|\p{L}{3,}ed|(?<=\b(?:he|she|it|\p{Lu}\p{Ll}+) )(?:still |also |never )?\p{Ll}+s)\b/u.exec(
      text,
    ) ?? [];
  return (
    /\b(?:has|have) (?:been|never|\p{L}+ed)\b/u.test(text) ||
    (first !== undefined &&
      /^(?:was|were|had|did|left|went|came|found|took|made|shut|pushed|lost|gave|told|knew|stole|wrote|hid|died|saw|said|heard|ran|fell|broke|brought|bought|kept|met|sent|sold|stood|thought|won|became|began|built|caught|chose|fought|got|grew|held|taught|threw|sank|swam|drowned|drove|rode|flew|shot|swore|tore|wore|hung|led|paid|slept|spent|spoke|struck|woke|drank|ate|burnt|buried|forgot|chose|froze|\p{L}+ed)$/u.test(
        first,
      ))
  );
};
