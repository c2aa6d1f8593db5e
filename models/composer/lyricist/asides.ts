import { isMusicWord } from './musicWords';

/**
 * This file finds instructions in a prompt, such as its style, audience or occasion. They must not appear in the
 * lyrics.
 */

const MUSIC_STATEMENT_WORDS =
  /\b(?:lyrics?|vocals?|voices?|sing(?:s|ing|ers?)?|sung|scream\w*|shouted|shouting|growl\w*|chorus(?:es)?|verses?|refrain|choir|duet|instrumental|call and response|hand ?claps?|claps?|guitars?|ukulele|piano|strings|violin|trumpets?|saxophone|drums?|(?:stomping|clapping)|(?:the )?words)\b/i;
const OF_SOMEBODY =
  /(?<!wom[ae]n|m[ae]n|children|boy|girl)'s (?:piano|guitar|violin|trumpet|drums?)\b|\b(?:my|our|his|her|their|I|we|he|she|they|who|whose)\b/i;
const IS_SONG = /\b(?:songs?|ballad|lullaby|about)\b/i;

const ASIDES: readonly RegExp[] = [
  /^(?:it(?:['’]?s| is)|this is) (?:for|a part of|part of) (?:my|our|the|a) (?:\w+ )?(?:novel|book|story|game|film|movie|video|podcast|play|show|channel)\b/i,
  // Instructions about the style and about who joins in, such as "everyone can sing along".
  /^(?:something|one) (?:that )?(?:he|she|they|we|you|I|everyone|everybody|people) can |^(?:and )?so (?:that )?(?:they|he|she|everyone|everybody|people|we|the \p{L}+|it) /iu,
  /^(?!(?:he|she|they|we|I|it|my|our|who)\b)(?=.*\b(?:join in|(?:sing|clap|stamp|dance|shout) (?:it )?along|over the top|dead(?:ly)? serious|tongue in cheek|not too|nothing too|(?:easy|simple|clear) (?:words|lyrics|to))\b)(?!.*\babout\b)/iu,
  // Reasons for the song, such as "I want to say sorry".
  /^(?:and |but |so )*(?:I|we)(?:'d| would| just| really)* (?:want|wanna|need|like|have|wish) (?:to )?(?:say|tell|apologi[sz]e|thank|make (?:it )?up|surprise|cheer|sing|play|give|use|hear)\b/i,
  /^(?:please\b|in (?:that|this|any) order|(?:make|keep|give) (?:it|this|the song)\b|(?:(?:it|they|everyone|everybody|people|you|the (?:kids|children)) )?(?:should|must|has to|have to|needs to) (?:be|sound|feel|know|learn|remember|sing|fit|work|make|start|end)\b|(?:hey|hi|hello|ok|okay|so|thanks?|thank you|cheers|ta|thx)(?: (?:there|guys|a lot|so much|in advance|all))?$)/i,
  // Filler words, such as "no wait", "never mind" or "you know".
  /^(?:(?:no|oh|ah|um|er|hmm|well|yeah|yes) )?(?:wait|hang on|hold on|actually|sorry|scratch that|never ?mind|forget that|i mean|you know|lol|haha\w*|obviously|ideally|if possible|if you can|that's (?:it|all)|etc|please|anyway|no|yes|basically|seriously|ps|by the way|btw)$/i,
  // Things that the user doesn't want, such as "no religion", "nothing soppy" or "don't mention the divorce".
  /^(?:but |and |just |so |with )*(?:no|without|zero|avoid|skip|leave out|nothing|not) (?:any |too |so |very |a |the |more )*(?:\S+ )?(?:religio\w*|god|jesus|church\w*|heaven|angels|swear\w*|curs(?:e|ing)|rude\w*|dirty|explicit|profan\w*|clich[eé]s?|chees[ey]\w*|corny|sopp\w+|sappy|mushy|soft|sad\w*|sentimental\w*|depressing|gloomy|dark|kitsch\w*|jokes?|rhym\w+|politic\w*|names?|happy end\w*|ending|stuff|things?|autotune|rap\w*|sing\w*|solos?|organs?|instruments?|electronic\w*|synth\w*|childish|babyish|scary|serious|romantic|romance|love|tears|chorus|refrain|bridge|intro|vocals|drums?|guitars?|saxophone|piano|trumpets?|preach\w*|violence|blood|drama|fancy|long|short|slow|fast|loud)\b.*$/i,
  /^(?:and |but |so )*(?:please )?(?:don't|do not|dont) (?:mention|say|use|name|put|make|call|let|include|write|add|forget|sing|go|be|overdo|worry)\b/i,
  // Moods and greetings, such as "sad but not hopeless" or "love from your sister".
  /^\S+ but (?:not |never )?(?:too |very )?\S+$/i,
  /^(?:(?:all my |lots of |with )?love|yours|kisses|hugs|greetings|cheers|best)(?: from)? (?:from|your|the|us|me)\b/i,
  // Who sings the song, and where, as in "she sings it herself" or "we will play it at the party".
  /^(?:and )?(?:it's |it is )?(?:(?:he|she|they|we|I|it|the \p{L}+|my \p{L}+)(?:'s|'ll|'re| is| are| will| would| wants?| can| should| must)*(?: to)? )?(?:sings?|singing|sung|plays?|playing|performs?|hears?|narrat\w+|opens?|listens?) (?:it|this|the song|that|to (?:it|this)|by (?:him|her|them|me|us)\p{L}*|along|at (?:the|her|his|our|their) (?:party|wedding|funeral|service|dinner|do|reception))\b/iu,
  /^(?:and )?(?:\S+ ){0,6}(?:wants?|would like|would love|needs?|asked|insists?|is|are) to (?:be|feature|appear|get|come) (?:in (?:it|this|the song)|in|included|mentioned)(?: too| as well)?$/i,
  /^(?:proud|tired|sad|happy|worried|desperate|big|long-?time|first-?time) \p{L}+ (?:here|speaking)$/iu,
  /^(?:needs?|wants?|has|have|with|give (?:it|us|me)) (?:an? |the |some )?(?:\p{L}+ ){0,3}(?:chorus|hook|refrain|verse|bridge|beat|solo|key change|drop|ending|melody|tune|feel|vibe|energy|intro)\b/iu,
  /^(?:it's |it is |this is )?(?:a surprise|a joke|a present|a gift|for (?:the|her|his|their|our|a|my) (?:party|wedding|funeral|service|reception|speech|video|slideshow|school play|assembly))\b/i,
  /^(?:for|in|from) (?:a |the |my |our )?(?:\p{L}+ ){0,2}(?:scene|film|movie|musical|play|game|series|novel|video|podcast|trailer|credits|soundtrack)$/iu,
  // Comparisons and styles, such as "like a drunk pirate choir" or "waltz time".
  /^(?:and )?(?:[Ss]omething|[Aa]nything|a bit|kind of|sort of|more|in the style|a touch) (?:like|of) (?:the |an? )?(?:\p{Lu}|old|early|late)/u,
  /^(?:in )?(?:waltz|march|swing|half|double|three-four) time$/i,
  /^(?:and |but )*(?:think(?: of)?|imagine|kind of like|sort of like|a bit like|sounds? like|sounding like|like (?:in|from) the|inspired by|in the vein of|à la|reminiscent of) /i,
  /^(?:(?:\p{L}+ ){0,2}(?:like|from|of|in) )?(?:the |late |early |mid |mid-)*(?:(?:19|20)?\d0'?s|twenties|thirties|forties|fifties|sixties|seventies|eighties|nineties|noughties)(?: \p{L}+){0,2}$/iu,
];

/** Matches stories that contain musical words, such as "A diver collects lost voices". */
const TELLS =
  /^(?:an?|the|one|two|three|some) (\p{L}+)(?: \p{L}+)?? (?!(?:voices|words)\b)\p{Ll}{3,}s? .*\b(?:voices?|words)\b/iu;
const isTold = (said: string) => {
  const [, who = ''] = TELLS.exec(said) ?? [];
  return who !== '' && !isMusicWord(who) && !MUSIC_STATEMENT_WORDS.test(said.replace(/\b(?:voices?|words)\b/gi, ''));
};

export const isInstructionPart = (said: string) =>
  ASIDES.some(one => one.test(said)) ||
  (MUSIC_STATEMENT_WORDS.test(said) && !OF_SOMEBODY.test(said) && !IS_SONG.test(said) && !isTold(said));

/**
 * Matches prompts whose main character is the singer, such as "she sings it herself" or "from the cat's point of view".
 */
const SINGS_ALONE =
  /\b(\p{L}{3,20})\b.{1,150}\bsung by (?:the|my|our) \1\b|\b(?:he|she|it|they) sings? (?:it|this|the song|that)?\b ?(?:him|her|it|them)sel(?:f|ves)\b|\b(?:sung|told|narrated|sings?|written) (?:by|from|as) (?:the |my |our )?(?:\p{L}+(?:'s)? ){0,3}?(?:himself|herself|itself|(?:point of view|perspective|pov))\b|\b(?:from (?:his|her|its)|in (?:his|her|its)(?: own)?|in the first) (?:own )?(?:point of view|perspective|pov|words|voice|person)\b|\bas if (?:he|she|it) (?:is|was|were) singing\b|\b(?:song|tune|track) (?:that )?(?:my|our|the) (?:\p{L}+ ){1,3}(?:would|might) sing\b/iu;
export const isSingerMainCharacter = (prompt: string) => SINGS_ALONE.test(prompt);
