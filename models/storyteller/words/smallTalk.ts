/** Patterns with their lines, separated by "|". The first match counts. */
type Lines = readonly (readonly [RegExp, string])[];

/**
 * Small talk that needs more than yes or no. Only for stories whose facts are known: elsewhere "I did" could be a
 * confession.
 */
export const chat: Lines = [
  [
    /\b(?:is|are|was|does) (?:it|this|that|he|she|they|everything|everybody|everyone|the \p{L}{2,20}|this place|it all) (?:always|usually|normally|often|ever)\b/u,
    'Always. One gets used to it. I’m told that it’s worse when one *has*.|This? This is one of the better days.|Only when somebody’s come to see.|“Not on Sundays,” says {who}, and thinks. “No. On Sundays, too.”|It was when I came. I thought that it was on my account.|“Ever since I can remember,” says {who}, “and nobody’s ever said sorry for it.”',
  ],
  [
    /\b(?:are|do) you (?:always|usually|normally|often|ever) (?:this|so|like|that)\b/,
    'Only with people I’ve just met. You should see me with the others.|You’ve caught me on a good day.|I’ve been told that it wears off. Nobody’s ever stayed to see.|No. I’m making an effort.',
  ],
  [
    /\bdid you (?:choose|pick|make|buy|sew|knit|paint|build|decorate|design|do|get|dress|find) (?:it|this|that|them|those|these|all|yourself|your|the)\b/,
    'It chose *me*. I was standing too near.|I did. You’re the first who’s asked. I’d quite given up.|It was this, or the other one. You haven’t seen the other one.|I had help. I’d rather not say whose. They’re still proud of it.',
  ],
  [
    /\b(?:do|did) you (?:two |all )?(?:really |actually |even |already )?know (?:him|her|them|each other|one another)\b/,
    'As well as one ever does. It’s mostly the footsteps.|Yes. We’ve stopped being polite about it.|Well enough to know when to keep out of the way.|I know what’s said. I’ve said some of it.',
  ],
  [
    /\bdo you (?:actually |really |even )?(?:like|enjoy) (?:it here|this|it|this place|living here|working here|your (?:job|work))\b/,
    'I like the corners. Nobody ever stands in them.|I like it best just before anybody comes. No offence.|On the whole. It’s the whole that takes getting used to.',
  ],
  [
    /\bhave you been (?:here|waiting|standing|sitting|there) long\b|\bdo you come here often\b/,
    'Long enough to have a favourite bit of the floor.|It only *looks* long. I was bored for some of it.|Oftener than I’d planned. One never plans it.',
  ],
  [
    /\bhave we met\b|\bdo i know you\b|\bhaven't we met\b/,
    'I’d have remembered. I think that *you* would, too.|Not so that anybody introduced us.|We have now.',
  ],
];

/** Generic answers for questions that the author hasn't covered. They must not contradict any story. */
export const smallTalkAnswers: Lines = [
  [/\bsee (?:you|each other) again\b/, 'I’d like that.|You know where to find me.|I was hoping that you would ask.'],
  [
    /\b(?:jokes?|puns?)\b/,
    'I used to be a baker. But I couldn’t make enough dough.|Why don’t skeletons fight? They haven’t got the guts.|I’d tell you the one about the roof. But it’s over your head.|What do you call a fish without eyes? A fsh.|I’m reading a book about glue. I can’t put it down.',
  ],
  [
    /^(?:do|have) you (?:have|got|own|keep)\b/,
    'Not at the moment.|Not any more.|No. Do you?|Not with me.|I wish I had.',
  ],
  [/^did you know (?!that\b|how\b|what\b|who\b)/, 'A little.|Not well enough.|We said good morning.|Who didn’t?'],
  [/\bwhat are you wearing\b/, 'Whatever was clean.|The same as yesterday.|You can see that.'],
  [
    /\bwhat time is it\b|\bwhat(?:'s| is) the time\b/,
    'Late.|Later than you think.|Time to get on with it.|My watch has stopped.',
  ],
  [/^have you ever\b/, 'Not yet.|Once. It was enough.|Who hasn’t?|I’d remember that.|Not that I’d admit.'],
  [
    /\bwhat(?:'s| is) good\b|\bwhat (?:do|would|can) you recommend\b/,
    'Everything, they say.|Whatever you have not had yet.|I always take the same.',
  ],
  [
    /\bwhat(?:'s| is) wrong\b/,
    'What isn’t?|Nothing that can’t be mended.|Ask me what’s right.|Nothing. Everything. The usual.',
  ],
  [
    /\bwhat (?:would you like|do you want|will you have) to (?:eat|drink|order|have)\b|\bwhat (?:would you like|can i (?:get|bring) you)$/,
    'Whatever is good today.|Something warm.|Surprise me.|The same as always.|Anything, as long as it comes soon.',
  ],
  [/\bwho i am\b/, 'Should I?|Of course. And do you?|I know enough of you.'],
  [/\bhow old am i\b/, 'Older than yesterday.|You don’t look it.|Old enough to know better.'],
  [
    /\bhow are you\b|\bare you (?:ok|okay|all right|alright|well|fine|hurt)\b|\bhow do you feel\b/,
    'I’ve been better.|I’ll manage.|Ask me again tomorrow.|Still standing, as you see.|Better now that you ask.|I’ll live.',
  ],
  [
    /^(?:do you want to|would you like to|will you|are you going to|why don't you) (?:come|join|go with|run away)\b/,
    'I thought you’d never ask.|Where to?|If you wait for me.|Not without saying goodbye.',
  ],
  [/^will you (?:\p{L}+ )?(?:miss|remember|forget)\b/u, 'What do you think?|Every day.|Somebody has to.'],
  [
    /^will you (?:\p{L}+ )?(?:forgive|trust|marry)\b/u,
    'Ask me again when this is over.|Give me time.|You don’t make it easy.',
  ],
  [
    /^(?:can|could) you (?!see|hear)/,
    'I can try.|Not well. But I can try.|I could, once.|If I have to.|With a little help.',
  ],
  [
    /^(?:can|may|could) (?:i|we)\b/,
    'If you must.|I’d rather you didn’t.|Nobody will stop you.|You can try.|At your own risk.',
  ],
  [
    /^(?:should|shall|must) (?:i|we)\b|\bwhat (?:should|can|could|would) (?:i|we|you) do\b|\bwhat do (?:i|we) do\b|\bwhat would you do\b|^what (?:now|next)\b/,
    'You’ll have to decide that yourself.|I’d sleep on it, if there were time.|Trust your nose.|Whatever lets you sleep at night.|I’d start with what lies nearest.|Look at it from the end. What would you regret?',
  ],
  [
    /^(?:do|don't) you (?:like|love|enjoy|want|fancy)\b/,
    'Now and then.|More than I should.|Not really.|Who doesn’t?|It depends on the day.|I’ve got used to it.|On a good day, yes.',
  ],
  [
    /^(?:do|don't) you (?:trust|believe)\b/,
    'I’d like to.|As far as I can see, and no further.|Do you?|Ask me when this is over.',
  ],
  [
    /\bwhat do you (?:think|make) of\b|\bwhat do you think\b/,
    'I haven’t made up my mind.|I’ve seen better days, and worse.|I’d keep my eyes open, if I were you.|Honestly? I don’t know what to think.|I think that we should be careful.|That there’s more to it.',
  ],
  [
    /^(?:did|have|were|had) you\b/,
    'Not that I remember.|No. Why?|If I had, I’d tell you.|No, not me.|What makes you ask?|Perhaps I did. It’s a while ago.',
  ],
  [
    /^are you\b/,
    'Do I look like it?|Not that I know of.|What makes you think so?|Some people say so.|Sometimes.|That depends on who asks.',
  ],
  [
    /^(?:is|are|was|were|does|do|did|has|have|will|would|isn't|aren't|didn't)\b/,
    'Not that I know of.|I doubt it.|I couldn’t swear to it.|I wouldn’t rule it out.|Hard to say.|I’d be surprised.|Could be.',
  ],
  [
    /\bwhy\b|\bhow come\b|\bwhat for\b/,
    'That’s a long story.|I’ve asked myself the same.|I wish I could tell you.|You’d have to ask somebody cleverer than me.|There’ll be a reason. There always is.|It just turned out that way.|Does there have to be a reason?',
  ],
  [
    /\bwho\b|\bwhose\b/,
    'I wish I knew.|Your guess is as good as mine.|It could have been anybody.|I’ve been wondering that myself.|Nobody that I know of.|I’d like to know that, too.',
  ],
  [
    /\bwhere (?:are|were|do|did|have|will|would) you\b/,
    'Here and there.|Nowhere special.|Not far from here.|Does it matter?|Where I always am.|Where nobody looked for me.',
  ],
  [
    /\bwhere\b/,
    'I haven’t seen it.|Not far, I should think.|If I knew, I’d have told you.|Where you’d look last.|I wish I could show you.',
  ],
  [
    /\bwhen\b|\bwhat time\b|\bhow long\b|\bhow soon\b/,
    'I didn’t look at the clock.|Sooner than you think.|I’ve lost track of the time.|Longer than I’d like.|It feels like for ever.|I’d have to work that out.',
  ],
  [
    /\bhow (?:many|much|often)\b/,
    'I’ve never counted.|Enough.|More than you’d think.|I lost count.|Too many, if you ask me.',
  ],
  [
    /\bhow\b/,
    'With a bit of luck.|I’ve never understood that myself.|The way everybody does.|Carefully.|Slowly, and then all at once.',
  ],
  [
    /^what (?:are|were) you (?:\p{L}+ )?\p{L}+ing\b/u,
    'Nothing special.|What does it look like?|Passing the time.|Oh, this? Nothing.|Keeping busy.',
  ],
  [
    /\byour?\b/,
    'Nothing worth telling.|You wouldn’t believe me.|I don’t talk about that much.|Let’s talk about something else.|That’s mine to know.|Another time, perhaps.',
  ],
  [
    /(?:)/,
    'No idea.|I can’t help you there.|I’ve been wondering about that, too.|That’s a good question.|I’d have to guess.|Nobody has told me.|You know as much as I do.',
  ],
];

/** Generic replies to statements that the author hasn't covered. */
export const smallTalkReplies: Lines = [
  [
    /^(?:please )?let (?:me|us) (?:go|out|in|through|past|see|try|do|have)\b/,
    'And what do I get for it?|If it were up to me, you could.|Not yet.|Ask me nicely.|I can’t.',
  ],
  [/^(?:i'm |i am )?(?:so |very )?sorry\b/, 'It’s all right.|Never mind.|No harm done.|Don’t be.|It happens.'],
  [
    /^(?:lol|haha+|hehe+|lmao|rofl)\b/,
    'What’s so funny?|I’m glad that somebody is enjoying this.|Laugh while you can.',
  ],
  [
    /^(?:wow|whoa|oh my god|omg|amazing|cool|nice|great|awesome)\b/,
    'I know.|Quite.|You should have seen it before.|It is, isn’t it?',
  ],
  [/^(?:whatever|never ?mind|forget it|who cares)\b/, 'Suit yourself.|As you like.|I’d already forgotten it.'],
  [
    /\b(?:i|my|we) .{0,80}\b(?:died|dead|sick|ill|cancer|divorced|funeral|miss (?:him|her|them|my)|left me|lonely)\b|\b(?:passed away|lost (?:my|our))\b|\bnever said goodbye\b/,
    'I’m sorry.|I’m sorry to hear that.|That can’t be easy.|That’s a lot to carry.',
  ],
  [
    /\bi(?:'m| am| feel) (?:so |very |a bit |really |just )?(?:scared|afraid|frightened|nervous|worried)\b/,
    'So am I.|Stay close to me, then.|That only means that you’re awake.|Who wouldn’t be?',
  ],
  [
    /\bi(?:'m| am| feel) (?:so |very |a bit |really |just )?(?:tired|cold|hungry|thirsty|bored|sad)\b/,
    'You’re not the only one.|It won’t be long now.|So am I, since you mention it.',
  ],
  [
    /\b(?:sucks?|stinks?|is (?:a dump|awful|terrible|rubbish|ugly|stupid|horrible|disgusting|boring))\b/,
    'Charming.|Nobody asked you.|You’re welcome to do it better.|I’ve heard worse.',
  ],
  [
    /^(?:we|you) (?:should|could|must|have to|need to|ought to|can)\b|^let's\b|\bwe(?:'ll| will)\b/,
    'All right.|That could work.|If you think so.|After you.|I was about to say the same.|It’s worth a try.',
  ],
  [
    /^(?:i (?:think|believe|guess|suppose|reckon|bet|know|am sure)|i'm sure|maybe|perhaps|probably)\b/,
    'You may be right.|What makes you so sure?|I’ve thought so, too.|It’s possible.|I hope that you’re wrong.',
  ],
  [
    /^you (?:want|wanted|did|took|know|knew|tried|hid|stole|killed|lied|planned)\b/,
    'What makes you think so?|I never said that.|And if it were so?|You’re guessing.',
  ],
  [/^(?:you(?:'re| are| look| seem| sound))\b/, 'Am I?|You’re not the first to say that.|And you notice such things.'],
  [/^i(?:'m| am) not\b/, 'No? Who are you, then?|You’re not?|Then I’ve been wrong all this time.'],
  [
    /^i(?:'ll| will| won't| promise| swear)\b/,
    'I’ll hold you to that.|Good.|We’ll see.|I hope so.|I’ve heard that before.',
  ],
  [
    /^(?:i(?:'m| am| was| have|'ve| had| used| come| work| live)|my)\b/,
    'Is that so?|Really?|I wouldn’t have guessed.|Good to know.|We all have our story.|And how is that?',
  ],
  [/^i\b/, 'Do you?|I see.|There’s no accounting for taste.|I’ll remember that.|You’re not alone with that.'],
  [
    /^(?:it|that|this|there)(?:'s| is| was| are)\b/,
    'It is.|You get used to it.|I’d noticed.|You can say that again.|It has been worse.',
  ],
  [
    /\b(?:he|she|they|him|her|them)\b/,
    'So people say.|I wouldn’t know.|That’s one way to put it.|There are two sides to that.',
  ],
  [/(?:)/, 'If you say so.|Go on.|I’m listening.|Fair enough.|I’ll think about it.|You have a point.|I hear you.'],
];

/** Reactions to actions that no character would ignore. */
export const unexpectedActionReactions: Lines = [
  [
    /\b(?:set|burn|light)\b.*\b(?:on fire|down)\b|\bburn (?:the|this|that|everything|it)\b/,
    '{Who} gets there with a blanket before it can spread.|“Are you out of your mind?” says {who}, and puts it out.',
  ],
  [
    /^(?:i )?(?:smash|break|destroy|wreck|trash|kick (?:over|in|down)|tear up|knock over)\b/,
    '“Was that necessary?” says {who}.|“You’ll be paying for that,” says {who}.',
  ],
  [/^(?:i )?(?:scream|shout|yell|cry|weep)\b/, '{Who} turns round to you.|“What is it?” says {who}.'],
  [
    /^(?:i )?(?:dance|sing|juggle|whistle|do a|make a face|pretend)\b/,
    '{Who} watches, and nearly smiles.|“You’ve done that before,” says {who}.',
  ],
  [
    /^(?:i )?(?:undress|take off my (?:clothes|trousers|pants|shirt)|pee|fart|burp|spit|vomit)\b/,
    '{Who} looks away, for your sake.|“Not in here,” says {who}.',
  ],
  [
    /^(?:i )?(?:sleep|go to (?:sleep|bed)|take a nap|lie down)\b/,
    'Nobody wakes you for a while.|When you open your eyes again, {who} is looking at you.',
  ],
  [
    /^(?:i )?(?:order|phone|call) (?:an? )?(?:pizza|taxi|uber|burger)\b/,
    'Nobody answers.|“Good luck with that,” says {who}.',
  ],
  [/^(?:i )?(?:leave|run away|walk out|quit|go home)\b/, '“You’ll be back,” says {who}.'],
];

/** Replies after the player has answered a character's question. */
export const repliesToPlayersYesNo = {
  yes: 'Good.|Then that’s that.|I’d hoped so.|I’m glad to hear it.',
  no: 'Pity.|No? We’ll see.|Well, you’re honest.|Then we’ll do without.',
};

/** Returns the lines with their narration: “Always,” says {who}. “One gets used to it.” */
export const narratedLinesOf = (row: string): string[] =>
  row.split('|').map(line => (line.includes('“') ? line : told(line)));

function told(said: string): string {
  const [, first = said, rest = ''] = /^(.+?[.!?…])(?: ([\s\S]+))?$/.exec(said) ?? [];
  return `“${first.replace(/\.$/, ',')}” says {who}.${rest ? ` “${rest}”` : ''}`;
}
