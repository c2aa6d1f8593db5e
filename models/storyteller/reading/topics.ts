/*
 * Sorts a line of text into one of a fixed set of common question topics, so that "who told you
 * that?" comes out as 'know'. The text is first brought to one plain form, then checked for a
 * question about a predecessor, which settles the answer as 'before', and otherwise tried against
 * the topic table from top to bottom. Several patterns overlap, so the position of an entry is
 * part of its meaning and moving one can change the answer. Nothing carries over between calls:
 * the patterns have no g flag, so each search starts at the beginning of the text.
 */
import type { CommonQuestionTopic } from '../../../world/story';
import { isLivingBeing } from './nouns';

/**
 * Shared beginning of the 'fear' and 'rest' patterns: "i'm", "i am" or "i feel", then up to two
 * words, then a space. "i'm really very tired" fits with two words in between, while "i am a
 * little bit tired" has three and doesn't. String.raw keeps the backslashes, which an ordinary
 * template string would use up as escapes before new RegExp saw them. The closing space belongs to
 * the string, so the list of feelings must follow it directly. It applies only to the first
 * alternative of each pattern; the other languages' phrases there stand without it.
 */
const i = String.raw`\bi(?:'m| am| feel)(?: \w+){0,2}? `;

/** The first pattern that matches counts. */
const topics: [CommonQuestionTopic, RegExp][] = [
  [
    'know',
    /\bhow (?:do|did|would|could|can) you (?:\w+ )?(?:know|tell|be (?:so |that )?sure)(?: (?:that|this|it|all (?:that|this|of (?:that|this))|so much|about (?:that|this|it)|for sure)){0,2}[?.! ]*$|^(?:and |but )?(?:who told you(?: (?:that|this|so))?|says who|what makes you (?:so sure|think (?:that|so)))[?.! ]*$/,
  ],
  [
    'boss',
    /\bwho(?:'s| is| are)? (?:really |actually )?(?:in charge|the (?:boss|leader|one in charge)|running (?:this|things|the show)|giv(?:es|ing) (?:the )?orders|makes the rules|runs (?:this|things|the place|it all))\b/,
  ],
  [
    'worst',
    /\bwhat(?:'s| is) the (?:worst|catch|risk|downside)\b|\bwhat (?:could|can|might) (?:possibly )?go wrong\b|\bwhat (?:happens |will happen |would happen )?if (?:\w+ ){1,2}(?:(?:gets?|are|is|am) (?:caught|(?:it|this) wrong|found out)|goes? wrong|fails?|loses?|doesn't work|(?:find|finds|found) (?:out|us|me)|catch(?:es)? (?:us|me))\b/,
  ],
  [
    'gain',
    /\bwhat(?:'s| is) in (?:it|this) for (?:me|us)\b|\bwhat (?:do|will|would|did) (?:i|we) get (?:out of (?:it|this|that|helping)|for (?:it|this|that|helping|my trouble)|in return|if (?:i|we) (?:help|agree|say yes))\b|\bhow much (?:do|will|would) (?:i|we) get\b|\b(?:do|will) (?:i|we) get paid\b|^(?:and |but )?why should (?:i|we) (?:help|agree|bother)\b/,
  ],
  [
    'came',
    /\bhow did you (?:end up|get|come to be|land) (?:here|in (?:this|here)|into (?:this|all this)|like this|mixed up in (?:this|it))\b|^(?:and |so |but )?(?:what happened to you|what(?:'s| is) your story)[?.! ]*$/,
  ],
  [
    'rules',
    /\bwhat(?:'s| are| is) the rules?\b|^(?:and |so |but |ok )?(?:how does (?:this|it|all this|any of this) work|are there (?:any )?rules)[?.! ]*$/,
  ],
  [
    'stuck',
    /\bwhy (?:can't|don't|couldn't|not|shouldn't) (?:we|i|you) (?:just |simply )?(?:leave|go home|go away|run away|walk (?:away|out)|get out(?: of here)?)(?: now| then| here)?[?.! ]*$|\bcan(?:'t)? (?:we|i) (?:just |simply )?(?:leave|go home)(?: now)?[?.! ]*$|\bis there (?:a|any|another|no) (?:other )?(?:way out|exit)\b/,
  ],
  ['trust', /\bwhom? (?:can|should|do|could) (?:i|we) trust\b|\bis there any(?:one|body) (?:i|we) can trust\b/],
  [
    'mind',
    /\bwhat(?:'re| are)? you(?:'re| are)? thinking(?: about| of)?(?: right now| now)?[?.! ]*$|\bwhat(?:'s| is) on your mind\b|\bpenny for your thoughts\b/,
  ],
  [
    'noise',
    /\bwhat(?:'s| is| was| are| were) (?:that|this|the|those|these|making that) (?:\w+ )?(?:noises?|sounds?)\b|\b(?:did|do|can) you hear (?:that|it)\b/,
  ],
  [
    'dread',
    /\bwhat(?:'re| are) you (?:so |most |really )?(?:afraid|scared|frightened|terrified) of\b|\bwhat (?:scares|frightens) you\b|\bwhat do you fear\b|\bwhat(?:'s| is) your (?:biggest |greatest |worst )?(?:fear|nightmare)\b/,
  ],
  [
    'others',
    /\bwho else knows\b|\bdo(?:es)? (?:any(?:one|body)|the others|other people) (?:else )?know(?: about (?:this|it|that|you))?[?.! ]*$/,
  ],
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
      String.raw`${i}(?:tired|exhausted|hungry|thirsty|sleepy|starving|freezing|cold)\b|\bcan (?:we|i) (?:rest|stop|sit|eat|sleep)(?: now| here| down| for a (?:bit|minute|moment|while))?[?.! ]*$|\bneed (?:a|some) (?:break|rest|sleep|food|drink)|\b(?:cansad[oa]|müde|hungrig|hambre)\b|疲れ|おなか`,
    ),
  ],
  [
    'age',
    /\b(?:how old (?:are|r) (?:you|u)|what(?:'s| is) your age|your age|cuántos años tienes|wie alt (?:bist|sind))\b|何歳/,
  ],
  [
    'well',
    /^you (?:ok|okay|alright|all right)[?.! ]*$|\b(?:are|aren't|r) (?:you|u)(?: feeling| doing)?(?: \w+)? (?:ok|okay|alright|all right|well|fine|cold|warm|tired|sad|happy|unhappy|lonely|hungry|hurt|ill|sick|comfortable)\b(?! (?:at|with|for|to)\b)|\bhow(?:'s (?:it|(?:the|your) (?:\w+ ){1,3}) ?going| are (?:you|u)| do you feel| have you been|did you sleep)\b|\b(?:what(?:'s| is) (?:wrong with you|the matter)|why are you (?:so )?(?:sad|crying|upset)|you look (?:\w+ )?(?:tired|sad|cold|ill|hungry|pale|upset)|wie geht(?:'s| es)|qué tal estás|cómo estás)\b|元気/,
  ],
  [
    'want',
    /\bwhat (?:do|would|did) you (?:\w+ )?(?:want|wish|need|hope for|dream of|like most)\b(?! (?:from|with|of|me|us|him|her|it)\b)|\bwhat(?:'s| is) your (?:dream|wish|goal|heart's desire)\b|\bif you (?:could (?:have|do) anything|had (?:a|one|three) wish)|\b(?:qué quieres|was (?:willst du|wollen sie)|was wünsch)/,
  ],
  [
    'me',
    /\b(?:do|did) you (?:even |really |still )?(?:know|remember|recogni[sz]e|like) me\b|\bhave we (?:ever )?met\b|\bdo (?:i|we) know (?:you|each other)\b|\bwhat do you (?:know|think) (?:of|about) me\b|\bhow do you know (?:me|my name|who i am)\b|^who am i(?: to (?:you|him|her))?[?.! ]*$/,
  ],
  [
    'unless',
    /\b(?:what (?:happens |will happen |would happen )?|and |but )if (?:i|we) (?:(?:just|simply|ever) )?(?:don't|didn't|do not|refuse|say no|won't|can't|never|leave|left|go home|quit|stop|walk (?:away|out|off)|run|give up|stay (?:here|out of)|do nothing|turn (?:back|round|around)|back out|change (?:my|our) minds?|ignore)\b|do (?:i|we) have a choice|^(?:or|and) else what|\b(?:qué pasa si|was passiert, wenn|was, wenn)\b|もし.*たら/,
  ],
  [
    'truth',
    /\b(?:whose side are you on|are you (?:on my side|one of them|with me or against me)|is (?:this|that|it) (?:all )?(?:an? |some kind of )?(?:joke|trick|trap|test|prank|set-?up)|are you (?:lying|hiding)|you(?:'re| are) (?:lying|hiding)|the truth|what are you (?:hiding|not telling)|(?:can|should|do|don't) i? ?trust you|be honest|la verdad|die wahrheit|lügen sie|mientes)\b|本当のこと|嘘/,
  ],
  [
    'plan',
    /\b(?:the plan|what am i supposed to do|what(?:'s| is) my job|how (?:do|can) (?:i|we) (?:win|get out|escape|play|start|begin|do (?:it|this|that)|(?:fix|mend|save|solve|beat) (?:\w+ )?\w+(?=[?.! ]*$)|get (?:it|them|him|her) back|stop (?:it|this|them|him|her))|what do you want (?:me|us) to do|where do you want (?:me|us)|(?:what|where) (?:do|should|shall|can|could|must) (?:we|i) (?:do|go)|what now|now what|what(?:'s| is| happens) (?:next|now)|what do you (?:think|reckon) (?:we|i) should do|what would you do(?= (?:now|here|if you were me|in my place)|[?.! ]*$)|if you were me|any ideas|qué hacemos|was tun wir|was jetzt)\b|どうすれば|どうしよう/,
  ],
  [
    'here',
    /^where[?!. ]*$|\bwhy is (?:this|it|all this) happening\b|\bwhat(?:'s| is| the \w+ is| on earth is) (?:going on|happening|all this|wrong here|this(?: place)?(?=\s*[?!.]|$))|\bwhat are you (?:all |two )?doing\b|\bwhat do you (?:think|reckon|suppose) (?:happened|(?:is|was) going on|(?:this|it) (?:is|was))\b|\bwhere (?:am i|are we)\b|\b(?:explain(?=\s*[?!.]|$| (?:this|yourself|everything|it)\b)|what happened(?: here)?(?=\s*[?!.]|$)|i don't (?:understand|get it)|qué pasa(?=\?)|dónde estoy|was ist (?:hier )?los|wo bin ich)|どこ|何が起き/,
  ],
  [
    'who',
    /^who(?: is|'s) (?:that|this|she|he|it|there)(?: (?:now|then|again|there|please))?[?!. ]*$|^who(?:'s there| is there)?[?!. ]*$|\b(?:who (?:are|r) (?:you|u)(?! (?:\w+ing|so|with|to|for|at|in|on|mad|angry|cross)\b)|what(?:'s| is) (?:your|his|her|its|their) name|what (?:your|his|her|its|their) name (?:is|was)|your name\?|what's yours|what (?:are you called|do (?:they|people) call you|(?:should|do|can) i call you)|do you (?:live|work) here|about yourself|my name is|nice to meet you|wer (?:sind sie|bist du)|wie hei(?:ß|ss)\w+|quién eres|cómo te llamas)\b|^(?:hi|hello|hey|hola|hallo|good (?:morning|evening|day))\b[^?]{0,24}$|だれ|誰|お名前|こんにちは/,
  ],
  [
    'family',
    /\b(?:do|did) you have (?:any |a |an )?(?:\w+ )?(?:family|kids|children|wife|husband|brothers?|sisters?|parents|partner|girlfriend|boyfriend|friends)\b|\bare you (?:married|single)\b|(?<!miss )\byour family\b|\b(?:how(?:'s| is| are)|where(?:'s| is| are)|who(?:'s| is| are)|about) your (?:parents|wife|husband|children|kids|mother|mum|mom|father|dad|brother|sister)\b/,
  ],
  [
    'why',
    /^(?:but |and )?why[?!. ]*$|\bwhy (?:do|are|did|would|should) (?:you|i|we) (?:\w+ ){0,2}(?:care|helping|help|doing (?:this|that|all this)|do (?:this|that|it|all this)|trust|bother|stay)\b|\bwhy (?:me|us)\b|\bdo you (?:even )?care|what do you want from me|\b(?:por qué|warum)\b|なぜ|どうして/,
  ],
];

/**
 * Three shapes of question. The first ends in a noun and captures it as group 1, skipping one
 * optional word before it: "what happened to the last brave girl?" gives "girl". The second, as in
 * "who was here before me", captures nothing. The third takes the word right before "before me" or
 * "before us" at the end as group 2, so "the one before me" gives "one". The lookahead after "old"
 * keeps "who is the old man?" out, because there the word describes a person's age and not an
 * earlier holder of a place.
 */
const questionsAboutPredecessor =
  /\b(?:what (?:happened to|became of|did you do (?:with|to))|who (?:was|is)|where(?:'s| is)) (?:the|my|your) (?:last|previous|other|old(?! (?:man|woman|lady|guy|chap)\b)) (?:\w+ )?(\w+)[?.! ]*$|\bwho (?:\w+ ){1,5}before (?:me|us|i came)\b|\b(one|\w+) before (?:me|us)[?.! ]*$/;

/**
 * A match alone isn't enough, because "the last" or "before me" can also be said of things. If a
 * noun was captured, isLivingBeing decides, so "what happened to the last lamp?" depends on its
 * answer for "lamp". The word "one" passes without that check, and so does a match without a noun,
 * since its wording already asks "who". The test against null has to stay: without a match the
 * noun is undefined too, and unrelated text would pass as a question about a predecessor.
 */
const isOfEarlier = (text: string) => {
  const found = questionsAboutPredecessor.exec(text);
  const noun = found?.[1] ?? found?.[2];
  return found !== null && (noun === undefined || noun === 'one' || isLivingBeing(noun));
};

export const findCommonQuestionTopic = (text: string): CommonQuestionTopic | undefined => {
  const plain = text.toLowerCase().replaceAll('’', "'").trim();
  if (isOfEarlier(plain)) return 'before';
  return topics.find(([, words]) => words.test(plain))?.[0];
};
