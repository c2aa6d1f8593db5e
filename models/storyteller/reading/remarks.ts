/*
 * Sorts a typed remark into a kind by running it through an ordered table of patterns, and
 * separately spots text that is no language at all. The table is read from the top and stops at
 * the first hit, so a row's place is as much a part of its meaning as its pattern. The patterns
 * are written in lower case with straight apostrophes and carry no flag to ignore case, so text
 * has to arrive in that form. The check for random typing shares nothing with the table and can be
 * called on its own.
 */
import type { PlayerRemarkKind } from '../../../world/story';

/**
 * The word boundaries at both ends wrap the whole list, so a listed word inside a longer one does
 * not count. The last alternative catches comparisons: "you smell like a wet dog" matches at
 * "smell like a wet".
 */
const rude =
  /\b(?:fuck|fucking|shit|bullshit|bitch|bastard|asshole|arsehole|idiot|moron|stupid|dumb|dumbass|loser|pathetic|ugly|useless|shut up|piss off|screw you|go to hell|i hate you|you suck|this sucks|you stink|wanker|twat|dickhead|jerk|(?:looks?|smells?|sounds?) like (?:an? )?(?:dead|rotten|wet|drowned|squashed|dying|mouldy))\b/;
/**
 * Whole words are required here too, which keeps "butter" and "glass" out although they contain
 * listed words. Undressing counts only with a listed garment: "take off my shirt" matches, "take
 * off my coat" does not.
 */
const crude =
  /\b(?:fart|farts|poop|poo|pee|piss|puke|vomit|naked|nude|boobs|tits|penis|dick|cock|pussy|sex|sexy|horny|undress|strip|porn|butt|ass|throw up|take off (?:my|your|all my) (?:clothes|pants|trousers|shirt))\b/;

/** The first pattern that matches counts. */
const remarks: [PlayerRemarkKind, RegExp][] = [
  ['crude', crude],
  ['insult', rude],
  [
    'grief',
    /\b(?:my|our) (?:\p{L}+ ){1,3}(?:(?:has |just |recently )?died|passed away|is dying|is dead|got killed|was killed|left me|has cancer)\b|\b(?:funeral|i'm grieving|i miss (?:him|her|them|my)|i (?:just )?lost my (?:mother|mum|mom|father|dad|wife|husband|son|daughter|brother|sister|baby|dog|cat|friend|best friend|job)|broke up with me)\b/u,
  ],
  [
    'threat',
    /\b(?:i(?:'ll| will|'m going to| am going to|'m gonna) (?:kill|hurt|destroy|hit|end|murder|burn|break) (?:you|him|her|them|this|every)|you(?:'ll| will) (?:regret|pay|die)|or else|or i'll|prepare to die|give me (?:all )?(?:your|the) money|hands up|don't move)\b/,
  ],
  [
    'bored',
    /\b(?:boring|bored|whatever|i don't care|who cares|don't care|so what|skip(?: this| it| ahead)?|(?<!\b(?:to|not|doesn't|don't|didn't|won't|can't|i|she|he|they|we) )go on|move on|get on with it|get to the point|hurry up|and then|carry on|keep going)\b[.!?, ]*$|^i(?: really)? (?:don't care|couldn't care less)\b|^(?:boring|meh|bored|next|skip|continue|anyway|go on|and\??|then\??|so\??)[.! ]*$/,
  ],
  [
    'confused',
    /^(?:what|huh|eh|pardon|come again|wait,? what|wtf|\?+|help|help me|hint|idk|dunno|no idea|i(?: really)? don't (?:know|understand|get it)|i(?:'m| am) (?:lost|confused|stuck)|what (?:do|should|can|must) i (?:do|say)(?: now| here)?|what are my options|what is this|how does this work|how do i play)[?!. ]*$|\b(?:where were we|remind me|what (?:has )?happened so far|makes no sense|make(?:s)? any sense|i don't understand)\b/,
  ],
  [
    'wow',
    /^(?:wow|whoa|cool|nice|awesome|amazing|omg|oh my god|oh|ooh|great|perfect|lovely|brilliant|excellent|beautiful|interesting|wonderful|good|yay|hooray|yes+!+)[.! ]*$|\b(?:this|that)(?:'s| is) (?:so |really |very )?(?:cool|amazing|awesome|great|lovely|beautiful|brilliant|fun|funny|good|incredible|wonderful)\b/,
  ],
  [
    'joke',
    /^(?:lol|lmao|rofl|haha\w*|hehe\w*|hihi\w*|xd|lel|ha|😂|🤣|:d|:\))[.! ]*$|\b(?:just kidding|only joking|knock,? knock)\b/,
  ],
  [
    'doubt',
    /^(?:really|seriously|are you (?:sure|serious)|is (?:that|it) true|for real|no way|nonsense|rubbish|liar|i doubt it|prove it|yeah,? right|sure you (?:did|do|are))[?!. ]*$|\b(?:i don't (?:believe|trust) (?:you|this|that|it|a word)|you(?:'re| are) lying)\b/,
  ],
  [
    'greet',
    /^(?:hi|hello|hey|hiya|howdy|greetings|yo|sup|hola|hullo|good (?:morning|evening|afternoon|day)|nice to meet you)\b/,
  ],
  [
    'bye',
    /^(?:bye|goodbye|good bye|good night|goodnight|see (?:you|ya)|farewell|so long|i(?:'ve| have) (?:got to|to) go|gotta go|later)\b/,
  ],
  ['sorry', /\b(?:sorry|i apologi[sz]e|my apologies|forgive me|my fault|my bad|excuse me)\b/],
  [
    'thank',
    /\b(?:thanks|thank you|thank|thx|ty|much appreciated|you're (?:very )?(?:kind|welcome)|i owe you|i forgive (?:you|him|her|them))\b/,
  ],
  [
    'praise',
    /\byou(?:'re|(?: lot| guys| two| all| both| people)? are|r| look| have|'ve got| did)(?: \w+){0,3} (?:beautiful|gorgeous|pretty|handsome|lovely|cute|stunning|amazing|great|brave|clever|smart|funny|wonderful|nice|brilliant|good|well|sweet)\b|\b(?:that|it) was (?:\w+ ){0,2}(?:good|great|amazing|brilliant|lovely|beautiful|perfect|wonderful|impressive)\b|^(?:well done|good job|good (?:boy|girl|dog)|i(?: really)? (?:like|love|trust|admire|believe in) (?:you|your)\b|i'm proud of you|nice \w+|(?:please )?(?:don't|do not) (?:worry|cry|panic|be (?:so |too )?(?:scared|afraid|frightened|nervous|worried|sad|upset|shy|ashamed|embarrassed|silly|daft)))\b/,
  ],
  [
    'praise',
    /^(?:(?:it's|that's) (?:ok|okay|all right|alright|fine)(?! to\b| if\b| for\b)|take your time|no (?:rush|hurry|worries)|you (?:don't|do not) (?:have|need) to|you needn't|there's no need)\b/,
  ],
  ['name', /^(?:my name is|my name's|call me|i(?:'m| am) called|the name's|name's) \p{L}/u],
  [
    'elsewhere',
    /^i(?:'m| am) (?:(?:still|just|now|actually|really|currently) )?(?:at|in|on) (?:my|the|a|an|home|work|school|bed|holiday|vacation|mars|paris|london|new york)\b/,
  ],
  [
    'refuse',
    /^(?:no|nope|nah|never|no way|not (?:now|today|me|going to|a chance|really|yet)|i(?: really)? (?:refuse|won't(?! (?:let (?:you |him |her |it )?go|leave|hurt|tell|forget|drop)\b)|can't(?= (?:do|go|take|help|accept)\b|[.! ]*$)|don't want|would rather not|'d rather not|will not|decline)|don't|neither|none of)\b/,
  ],
  [
    'agree',
    /^(?:i(?:'m| am|'ll| will) com(?:e|ing)(?: (?:too|along|with you|now|over))?[.! ]*$|(?:yes|yeah|yep|yup|yes please|aye|ok|okay|k|sure|fine|of course|deal|agreed|alright|all right|right|i(?:'ll| will)(?! (?:give|pay|offer|trade|sell|buy|take|have|bet|tell|ask|never|not|always|kill|die)\b)|i promise|i agree|absolutely|definitely|certainly|why not|i'm in|count me in|good idea|sounds good|as you wish|gladly|with pleasure|both|all of)\b)/,
  ],
  [
    'order',
    /^(?:please |everyone |everybody |all of you )?(?:stop|calm down|relax|sit down|stand up|get up|be (?:quiet|nice|careful|honest)|don't|come (?:on|here|with|back|in)|follow me|give me|hand me|tell me|show me|help me|bring me|get me|let (?:me|him|her|them|it) (?:go|in|out|be)|get out|go away|leave (?:me|him|her|them)|look at me|listen|hold (?:still|this|on)|drop|wait for|put (?:it|that|your|the) )\b/,
  ],
  [
    'propose',
    /\b(?:we (?:should|could|have to|need to|must|ought to)|let's|shall we|why don't we|how about we|(?:do you )?want to \p{L}+ (?:\p{L}+ )*(?:together|with me)|you should(?! have)|you have to|you must(?! be\b))\b/u,
  ],
  ['claim', /^i(?:'m| am)(?: actually| really| secretly| just)? an? \p{L}/u],
  [
    'entertain',
    /\b(?:tell|sing|read) (?:me|us) (?:a|another|some) (?:\w+ )?(?:joke|story|song|poem|riddle|secret)\b|\bmake me laugh\b/,
  ],
  [
    'conjure',
    /^(?:suddenly|out of nowhere|all of a sudden)\b|^(?:an?|another|the) (?:[\p{L}'-]+ ){1,4}(?:attacks?|appears?|comes?|arrives?|explodes?|falls?|enters?|walks?|jumps?|flies|lands?|bursts?|crashes|dies|wakes?|rises?|grabs?|eats?|disappears?|vanishes|starts?)\b/u,
  ],
  [
    'confide',
    /^(?:i(?:'m| am|'ve| have| was| had| used to| feel| miss| lost| once| never| always| dream| wish| love| like| hate| think| believe| remember| know| grew up| come from| work)|my|when i was|we|once)\b/,
  ],
];

/**
 * Overlaps between rows are settled by their order. "no way" alone is a doubt, because that row
 * comes before the refusals, while "no way i go" fails the doubt row's end anchor and falls
 * through to a refusal. "yes!" is a "wow" and plain "yes" an agreement for the same reason. A new
 * row must be placed with regard to the broad ones near the end, such as the one that accepts a
 * bare "my" or "we" at the start. Returns undefined when no row fits.
 */
export function classifyRemark(text: string): PlayerRemarkKind | undefined {
  // Many rows are anchored to the start or the end, so a leading quotation mark or space would
  // keep them from matching.
  const plain = text.replace(/^["' ]+|["' ]+$/g, '');
  const found = remarks.find(([, words]) => words.test(plain));
  if (found) return found[0];
  // The text after the first comma counts too: "Morwenna, no.", "well, yes".
  const after = /^[\p{L}']+(?: [\p{L}']+)?, (.+)$/u.exec(plain)?.[1];
  // "confide" is left out of this second pass because it accepts whatever starts with "my", "we"
  // or "once", which after a comma says little: "ilse, my coat is wet" gives undefined. The part
  // before the comma may have at most two words, so a comma further into a sentence starts no
  // second pass.
  return after ? remarks.find(([said, words]) => said !== 'confide' && words.test(after))?.[0] : undefined;
}

/**
 * Judges the share of odd words, not single ones, and answers false when in doubt: a script it
 * cannot judge or a sentence with a few strange words passes as language.
 */
export function isRandomTyping(text: string): boolean {
  const letters = text.match(/\p{L}+/gu) ?? [];
  // Without letters, digits and ordinary sentence marks are still acceptable, so "12?" and an
  // empty text return false, while "#%&" returns true.
  if (!letters.length) return !/^[\s.…?!\d]*$/.test(text);
  // At most one more word may follow the filler: "meow meow" counts, "test the rope" does not.
  if (/^(?:uwu|owo|bruh|meow|woof|test(?:ing)?|blah|bla|yadda|skibidi)\b[\s.!]*(?:\w+)?$/.test(text)) return true;
  // The consonant test below knows Latin vowels only. A word in another script would look like one
  // long run of consonants, so such text has to leave here.
  if (!/^[\p{Script=Latin}]+$/u.test(letters.join(''))) return false;
  // Words of up to three letters are never noise. A longer one is if it has five letters in a row
  // that are not listed vowels ("y" counts as a vowel), one letter four times in a row, or a start
  // along a keyboard row.
  const noise = letters.filter(
    word =>
      word.length > 3 &&
      (/[^aeiouyáéíóúäöüàèâêôî]{5,}/i.test(word) || /(.)\1{3,}/.test(word) || /^(?:asdf|qwer|zxcv|hjkl)/.test(word)),
  );
  // More than half of the words must be noise: "asdf" is random with 1 of 1, but "asdf hello" is
  // not, as 1 is not more than 1.
  return noise.length > letters.length / 2;
}
