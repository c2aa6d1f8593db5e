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
  [/^(?:do|have) you (?:have|got|own|keep)\b/, 'Not at the moment.|Not any more.|Not with me.|I wish I had.'],
  [/^did you know (?!that\b|how\b|what\b|who\b)/, 'A little.|Not well enough.'],
  [/\bwhat are you wearing\b/, 'Whatever was clean.|The same as yesterday.|You can see that.'],
  [
    /\bwhat time is it\b|\bwhat(?:'s| is) the time\b/,
    'Late.|Later than you think.|Time to get on with it.|My watch has stopped.',
  ],
  [/^have you ever\b/, 'Not yet.|Once. It was enough.'],
  [
    /\bwhat(?:'s| is) good\b|\bwhat (?:do|would|can) you recommend\b/,
    'Everything, they say.|Whatever you have not had yet.|I always take the same.',
  ],
  [/\bwhat(?:'s| is) wrong\b/, 'Nothing that can’t be mended.|It’s nothing.'],
  [
    /\bwhat (?:would you like|do you want|will you have) to (?:eat|drink|order|have)\b|\bwhat (?:would you like|can i (?:get|bring) you)$/,
    'Whatever is good today.|Something warm.|Surprise me.|The same as always.|Anything, as long as it comes soon.',
  ],
  [/\bhow old am i\b/, 'Older than yesterday.|You don’t look it.|Old enough to know better.'],
  [
    /\bhow are you\b|\bare you (?:ok|okay|all right|alright|well|fine|hurt)\b|\bhow do you feel\b/,
    'I’ve been better.|I’ll manage.|Ask me again tomorrow.|Still standing, as you see.|Better now that you ask.|I’ll live.',
  ],
  [
    /^(?:do you want to|would you like to|will you|are you going to|why don't you) (?:come|join|go with|run away)\b/,
    'I thought you’d never ask.|Where to?|If you wait for me.|Not without saying goodbye.',
  ],
  [/^will you (?:\p{L}+ )?(?:miss|remember|forget)\b/u, 'Every day.|Somebody has to.'],
  [
    /^will you (?:\p{L}+ )?(?:forgive|trust|marry)\b/u,
    'Ask me again when this is over.|Give me time.|You don’t make it easy.',
  ],
  [/\bhow \p{L}+ (?:do|would) you (?:want|like)\b/u, 'As you like.|You choose.|Not too much.'],
  [/^(?:can|could) you (?!see|hear)/, 'I can try.|Not well. But I can try.|With a little help.'],
  [/^(?:can|may|could) (?:i|we)\b/, 'If you like.|Nobody will stop you.|You can try.'],
  [
    /^(?:should|shall|must) (?:i|we)\b|\bwhat (?:should|can|could|would) (?:i|we|you) do\b|\bwhat do (?:i|we) do\b|^what (?:now|next)\b/,
    'You’ll have to decide that yourself.|I’d start with what lies nearest.',
  ],
  [
    /^(?:do|don't) you (?:like|love|enjoy|want|fancy)\b/,
    'Now and then.|More than I should.|It depends on the day.|On a good day, yes.',
  ],
  [/^(?:do|don't) you (?:trust|believe)\b/, 'I’d like to.|As far as I can see, and no further.'],
  [
    /\bwhat do you (?:think|make) of\b|\bwhat do you think\b/,
    'I haven’t made up my mind.|Honestly? I don’t know what to think.|I think that we should be careful.',
  ],
  [/^(?:did|have|were|had) you\b/, 'Not that I remember.|No. Why?|No, not me.'],
  [/^are you\b/, 'Not that I know of.|Sometimes.'],
  [
    /(?:)/,
    'I don’t know.|I couldn’t tell you.|I’ve no idea.|I’m not sure.|Nobody has told me.|I don’t know that. I’m sorry.|I can’t tell you.|I wish I knew.',
  ],
];

/** Generic replies to statements that the author hasn't covered. */
export const smallTalkReplies: Lines = [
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
    'You’re welcome to do it better.|I’ve heard worse.',
  ],
  [
    /^(?:we|you) (?:should|could|must|have to|need to|ought to|can)\b|^let's\b|\bwe(?:'ll| will)\b/,
    'All right.|That could work.|If you think so.|After you.|I was about to say the same.|It’s worth a try.',
  ],
  [
    /^(?:i (?:think|believe|guess|suppose|reckon|bet|know|am sure)|i'm sure|maybe|perhaps|probably)\b/,
    'You may be right.|I’ve thought so, too.|It’s possible.',
  ],
  [/^i(?:'ll| will| won't| promise| swear)\b/, 'I’ll hold you to that.|Good.|We’ll see.|I hope so.'],
  [/(?:)/, 'I see.|I’m listening.|All right.|I hear you.|I’ll remember that.|I’ll think about it.'],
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
