/*
 * Sorts a player's text into one of a few common topics by trying patterns in several languages,
 * one after another. Their order decides when several fit: "why are you lying" is "truth", because
 * that pattern stands before "why". The Japanese words stand outside the \b groups, since \b knows
 * no letters but plain Latin ones. No pattern has the g flag, which would make test remember its
 * place from one text to the next.
 */
import type { Topic } from '../../world/story';

/**
 * Source text for the patterns built with new RegExp. It allows up to two words between and ends
 * in a space, so a feeling can follow directly: "i'm so very tired".
 */
const i = String.raw`\bi(?:'m| am| feel)(?: \w+){0,2}? `;

/** How players put what they all ask sooner or later. The first that fits counts. */
const topics: [Topic, RegExp][] = [
  [
    'love',
    /\b(?:you(?:'re| are| look| have)(?: \w+){0,3} (?:beautiful|gorgeous|pretty|handsome|lovely|cute|stunning)|i love you|marry me|kiss(?:es)?|dance with me|flirt|te quiero|te amo|ich liebe (?:dich|sie))\b|好き|愛して/,
  ],
  [
    'fear',
    new RegExp(
      String.raw`${i}(?:scared|afraid|frightened|terrified|nervous|worried)\b|\b(?:tengo|me da) miedo|\bich habe angst|怖い|こわい`,
    ),
  ],
  [
    'rest',
    new RegExp(
      String.raw`${i}(?:tired|exhausted|hungry|thirsty|sleepy|starving|freezing|cold)\b|\bcan (?:we|i) (?:rest|stop|sit|eat|sleep)|\bneed (?:a|some) (?:break|rest|sleep|food|drink)|\b(?:cansad[oa]|müde|hungrig|hambre)\b|疲れ|おなか`,
    ),
  ],
  [
    'unless',
    /\bwhat (?:happens )?if (?:i|we)\b|\b(?:and|but) if (?:i|we) (?:don't|refuse|leave|say no)|do (?:i|we) have a choice|^(?:or|and) else what|\b(?:qué pasa si|was passiert, wenn|was, wenn)\b|もし.*たら/,
  ],
  [
    'truth',
    /\b(?:are you (?:lying|hiding)|you(?:'re| are) (?:lying|hiding)|the truth|what are you (?:hiding|not telling)|(?:can|should|do|don't) i? ?trust you|be honest|la verdad|die wahrheit|lügen sie|mientes)\b|本当のこと|嘘/,
  ],
  [
    'plan',
    /\b(?:the plan|what am i supposed to do|what(?:'s| is) my job|how (?:do|can) (?:i|we) (?:win|get out|escape|play|start|stop (?:it|this|them|him|her))|what do you want (?:me|us) to do|(?:what|where) (?:do|should|shall|can|could|must) (?:we|i) (?:do|go)|what now|now what|what(?:'s| is| happens) (?:next|now)|what would you do|if you were me|any ideas|qué hacemos|was tun wir|was jetzt)\b|どうすれば|どうしよう/,
  ],
  [
    'here',
    /^where[?!. ]*$|\bwhat(?:'s| is| the \w+ is| on earth is) (?:going on|happening|all this|wrong here|this(?: place)?(?=\s*[?!.]|$))|\bwhere (?:am i|are we)\b|\b(?:explain|what happened(?: here)?(?=\s*[?!.]|$)|i don't (?:understand|get it)|qué pasa(?=\?)|dónde estoy|was ist (?:hier )?los|wo bin ich)|どこ|何が起き/,
  ],
  [
    'who',
    /^who(?: is|'s) (?:that|this|she|he|it|there)(?: \w+)?[?!. ]*$|^who(?:'s there| is there)?[?!. ]*$|\b(?:who (?:are|r) (?:you|u)|what(?:'s| is) your name|what's yours|do you (?:live|work) here|about yourself|my name is|nice to meet you|wer (?:sind sie|bist du)|wie hei(?:ß|ss)\w+|quién eres|cómo te llamas)\b|^(?:hi|hello|hey|hola|hallo|good (?:morning|evening|day))\b|だれ|誰|お名前|こんにちは/,
  ],
  [
    'why',
    /^(?:but |and )?why(?: not)?[?!. ]*$|\bwhy (?:do|are|did|would|should|me\b|us\b|not\b)|\bdo you (?:even )?care|what do you want from me|\b(?:por qué|warum)\b|なぜ|どうして/,
  ],
];

export const topicOf = (text: string): Topic | undefined => {
  const plain = text.toLowerCase().replaceAll('’', "'").trim();
  // Text that fits no pattern gives undefined.
  return topics.find(([, words]) => words.test(plain))?.[0];
};
