/** The subject of a question whose answer can be invented: the person asked, another one, a thing, or the player. */
export type InventedDetailSubject = 'you' | 'them' | 'it' | 'me';

/**
 * Invented answers by subject and question; the first match counts. Each is specific, but can't contradict a story.
 * {who} is the person asked, {them} the one they talk about.
 */
export const inventedDetailsBySubject: Record<InventedDetailSubject | 'any', [RegExp, string[]][]> = {
  any: [
    [
      /\bwhat(?:'s| is) it about (?:him|her|them)\b|\bwhat do you (?:love|like|see) (?:most )?(?:about|in) (?:him|her|them)\b/,
      [
        '“The listening,” says {who}. “Nobody ever sees it being done.”',
        '“The bits that were meant to be hidden,” says {who}.',
        '“I’d have to start with the hands,” says {who}, “and we’d be here all day.”',
      ],
    ],
    [
      /\bhow (?:does|did) (?:it|that|this) (?:sound|taste|feel|look|smell|go)\b/,
      [
        '“Better than I’d feared,” says {who}.',
        '“A little flat at the end,” says {who}. “I like it flat.”',
        '“Like somebody who means it,” says {who}.',
        '“Give it a minute,” says {who}. “*There*.”',
      ],
    ],
    [
      /\bhow much\b.*\b(?:borrow|borrowed|owe|owed|spend|spent|pay|paid|earn|lose|lost|steal|stole|win|won|worth|money|save|saved|charge)\b/,
      [
        '“Less than people say,” says {who}, “and more than I’d like repeated.”',
        '“It was a round number,” says {who}. “It’s been getting *rounder*.”',
        '“Enough to have written it down,” says {who}, “in pencil.”',
      ],
    ],
    [
      /\bsmell\b/,
      [
        '“Rain,” says {who}, “on something that ought to have been brought in.”',
        '“Somebody’s supper,” says {who}. “I’ve been trying not to.”',
      ],
    ],
    [
      /\bwhat(?:'s| is| was)? (?:the )?(?:language|accent)\b/,
      [
        '“It’s from over the hill,” says {who}. “It’s the same as ours, only they leave off the ends.”',
        '“My grandmother’s,” says {who}. “I’ve only got the *rude* half.”',
      ],
    ],
    [
      /\bwhat colou?r\b/,
      [
        '“Green,” says {who}, “if you hold it to the window.”',
        '“Red,” says {who}. “It’s been out in the rain since.”',
        '“It was sold as blue,” says {who}.',
      ],
    ],
    [
      /\bwhat(?:'s| is)? for (?:lunch|dinner|supper|breakfast|tea|pudding)\b|\bwhat are (?:we|you) (?:eating|having|cooking)\b/,
      [
        '“Soup,” says {who}. “It’s soup until somebody says otherwise.”',
        '“Yesterday’s,” says {who}, “with an egg on it.”',
      ],
    ],
    [
      /\bwhat (?:song|tune|music)\b|\bwhat are (?:you|they) (?:singing|humming|whistling|playing)\b/,
      [
        '“It hasn’t a name,” says {who}. “It’s the one that goes *up*, at the end.”',
        '“My mother’s,” says {who}. “She’d got the words wrong, and now I have.”',
      ],
    ],
    [
      /\bwhat (?:kind|sort|type) of\b/,
      [
        '“The ordinary kind,” says {who}, “only with more opinions.”',
        '“The kind that you have to keep the right way up,” says {who}.',
        '“Small,” says {who}, “and a good deal older than it lets on.”',
      ],
    ],
    [
      /\bwhat(?:'s| is| was| were) (?:he|she|they) like\b/,
      [
        '“Quiet,” says {who}, “until you’d gone to bed.”',
        '“Kind,” says {who}. “You’d have had to be quick to catch it.”',
        '“Early,” says {who}. “For everything. It made people think.”',
      ],
    ],
    [
      /\bwhat(?:'s| is| was) (?:it|that|he|she|this) like\b|\bwhat does it (?:feel|taste|smell|sound) like\b/,
      [
        '“Like a Sunday,” says {who}, “in somebody else’s house.”',
        '“You get used to it,” says {who}, “on about the Thursday.”',
        '“Warmer than it looks,” says {who}.',
      ],
    ],
    [
      /\bwhat(?:'s| is| was| were| are) (?:\p{L}+ ){0,3}(?:fight|fighting|quarrel|row|argument|war|trouble|fuss|feud) (?:all )?about\b/u,
      [
        '“A fence,” says {who}. “It began with a fence.”',
        '“Who’d say sorry first,” says {who}. “They do say that it’s *resting*.”',
      ],
    ],
    [
      /\bwhere(?:'s| is| are| has| have) (?:my|our|his|her|their) (?:parents|mother|father|mum|mom|dad|brothers?|sisters?|family|friends?|wife|husband|sons?|daughters?|children|kids)\b/,
      ['“Not here,” says {who}. “I did *look*.”', '“At home, I should think,” says {who}, “with a light on.”'],
    ],
    [
      /^(?:and |but |so )?what if\b|\bwhat (?:happens|(?:will|would|could|might) happen|(?:is|'s) going to happen)\b/,
      [
        '“I’ve thought about that,” says {who}, “chiefly at night.”',
        '“Somebody would have to sweep up,” says {who}.',
        '“There’s one way to find out,” says {who}. “I’ll stand over *here*.”',
        '“It’s never got that far,” says {who}. “We’ve generally had tea first.”',
      ],
    ],
    [
      /\bwhat time(?:'s| is) it\b|\bwhat(?:'s| is) the time\b/,
      [
        '“Later than I’d like,” says {who}.',
        '“There’s still time,” says {who}. “I only couldn’t tell you how *much*.”',
        '“Later than it was when we began,” says {who}. “I’ve never got further than that.”',
      ],
    ],
    [
      /\bwhat time(?:'s| is| does| do| are)? /,
      ['“On the hour,” says {who}. “It doesn’t say which.”', '“When everybody’s sat down,” says {who}.'],
    ],
    [
      /\bwho(?:'s| is) (?:in charge|the boss|the leader|responsible)\b/,
      [
        '“Whoever’s holding the list,” says {who}. You both look round. Nobody is holding a list.',
        '“I was told that you were,” says {who}.',
      ],
    ],
    [
      /\bwhy (?:do|does) (?:you|he|she|they|it) (?:always |even |still )?\p{L}/u,
      [
        '“Habit,” says {who}. “One only notices when somebody else points.”',
        '“It runs in the family,” says {who}. “So does the temper.”',
        '“It helps,” says {who}. “I couldn’t tell you what *with*.”',
        '“It began as a joke,” says {who}.',
      ],
    ],
    [
      /\bwhy are you (?:still )?(?:smiling|laughing|grinning|staring|looking|singing|humming|whispering|shouting|running|doing that)\b/,
      [
        '“Was I?” says {who}, and puts it away.',
        '“I’d thought of something,” says {who}. “It’s gone. It was *very* good.”',
        '“It’s that,” says {who}, “or the other thing.”',
      ],
    ],
    [
      /\bwhy (?:don't|doesn't|won't|can't|didn't|couldn't|wouldn't|isn't|aren't|not)\b/,
      [
        '“It was tried,” says {who}. “It took a week to put back.”',
        '“Nobody likes to go first,” says {who}.',
        '“There’s a *reason*,” says {who}, and looks for it, and shuts the drawer again.',
        '“It’s being saved,” says {who}, “for when it’s needed.”',
      ],
    ],
  ],
  you: [
    [
      /\bhow (?:does|do|did|would) (?:that|it|this|they|he|she) make you feel\b|\bhow do you feel about\b/,
      [
        '“Smaller,” says {who}, after some thought. “And then rather cross.”',
        '“I’d not been asked,” says {who}. “I’d only been *having* it.”',
        '“Better for being asked,” says {who}. “Ask me something else.”',
      ],
    ],
    [
      /\bhow (?:are|do|did|were|have) you\b.*\b(?:feel|feeling|felt|doing|been|holding up|keeping|coping)\b/,
      [
        '“Better than an hour ago,” says {who}. “I’ve stopped counting the other hours.”',
        '“Tired,” says {who}, “and rather glad to be asked.”',
        '“All right,” says {who}, and checks. “Yes. All right.”',
        '“A bit shaky,” says {who}. “It’s mostly in the knees.”',
      ],
    ],
    [
      /\byour (?:\p{L}+ ){1,2}(?:called|named|name)\b|\bnames? of your\b|\b(?:you|they) call (?:him|her|it|them)\b/u,
      [
        '“Clement,” says {who}. “It was that, or *Down*.”',
        '“Button,” says {who}. “There was another one. He was Button, too.”',
        '“Mrs Pepper,” says {who}. “I don’t know who decided that.”',
        '“Tuesday,” says {who}. “It’s when we met.”',
        '“Sir,” says {who}. “It saves time.”',
      ],
    ],
    [
      /\bwhat (?:year|day|month|time)\b/,
      [
        '“Much the same one as yours,” says {who}, “only with more mud on it.”',
        '“I stopped asking in the spring,” says {who}. “Nobody’s come to tell me that I’m late.”',
        '“Thursday,” says {who}. “It’s *felt* like a Thursday.”',
      ],
    ],
    [
      /\b(?:eat|eaten|ate|hungry|breakfast|lunch|dinner|supper)\b/,
      [
        '“Bread,” says {who}. “Standing up.”',
        '“Half of something,” says {who}. “I didn’t ask what.”',
        '“Not since this morning,” says {who}. You can hear that it is true.',
        '“An apple,” says {who}. “I’ve still got the middle.”',
        '“Soup,” says {who}. “It was mostly the idea of soup.”',
      ],
    ],
    [
      /\b(?:sleep|slept|dream|dreamed|dreamt)\b/,
      [
        '“An hour,” says {who}. “With my shoes on.”',
        '“On and off,” says {who}. “Chiefly off.”',
        '“Badly,” says {who}, “and then too well.”',
        '“I lay down,” says {who}. “I did that much of it.”',
      ],
    ],
    [
      /\bhow long have you (?:been )?(?:here|waiting|waited|standing|sitting|stood|sat|there|up|awake)\b/,
      [
        '“Long enough to have thought of something to say,” says {who}. “It’s gone again.”',
        '“Since before you came in,” says {who}. “You’re worth about half of it, so far.”',
        '“It felt like a winter,” says {who}. “I dare say that it was twenty minutes.”',
        '“Long enough to have counted things,” says {who}. “Ask me how many of anything.”',
        '“I was early,” says {who}. “It makes everybody else so *late*.”',
      ],
    ],
    [
      /\bhow (?:long|many (?:years|months|weeks|days|winters))\b|\bsince when\b/,
      [
        '“It’ll be nine years in the spring,” says {who}.',
        '“Since before the last hard winter,” says {who}.',
        '“Long enough to have stopped counting,” says {who}. “Six years. I haven’t stopped.”',
        '“Four years,” says {who}. “It was only going to be the one.”',
        '“Since I was young enough to say yes to it,” says {who}.',
      ],
    ],
    [
      /\b(?:where|what place|which town)\b.*\b(?:from|live|born|grow|grew|home)\b/,
      [
        '“A place with one road,” says {who}. “You took it, or you stayed.”',
        '“Over a shop,” says {who}. “I can still tell you what things cost.”',
        '“Not far from water,” says {who}. “I notice it when there isn’t any.”',
        '“A small house with a loud door,” says {who}.',
      ],
    ],
    [
      /\bfavou?rite colou?r\b|\bwhat colou?r do you\b/,
      [
        '“Green,” says {who}. “The dark one.”',
        '“Yellow,” says {who}. “I’ve never dared to wear it.”',
        '“Blue,” says {who}, “at about six in the evening.”',
      ],
    ],
    [
      /\bfavou?rite (?:food|meal|drink|cake|dish)\b/,
      [
        '“Bread,” says {who}, “while it still burns your fingers.”',
        '“Whatever somebody else has cooked,” says {who}.',
        '“Plums,” says {who}. “Other people’s.”',
      ],
    ],
    [
      /\bfavou?rite (?:song|music|tune|book|story|film|poem)\b/,
      [
        '“The one that my mother got wrong,” says {who}.',
        '“There’s one about a goat,” says {who}. “I won’t be asked to do it.”',
        '“The short one,” says {who}.',
      ],
    ],
    [
      /\bfavou?rite\b|\bwhat do you (?:like|love|enjoy)\b|\blike (?:best|most)\b/,
      [
        '“The minute before anybody else is up,” says {who}.',
        '“Rain,” says {who}, “when I’m not in it.”',
        '“When something that’s been stuck for years just opens,” says {who}.',
        '“Being early,” says {who}. “Nobody’s ever pleased to see you. It’s very peaceful.”',
      ],
    ],
    [
      /\bhow old were you\b/,
      [
        '“Young enough to think that it was my fault,” says {who}.',
        '“Old enough to know better,” says {who}, “and not old enough to do it.”',
      ],
    ],
    [
      /\bhow old\b|\byour age\b/,
      [
        '“Old enough to have been asked before,” says {who}.',
        '“I had to work it out, last time,” says {who}. “I was out by two.”',
      ],
    ],
    [
      /\bwho (?:taught|told|showed|gave|made|sent|brought|hired|asked)\b/,
      [
        '“My grandmother,” says {who}. “She’d have done it better.”',
        '“Somebody who was only passing,” says {who}. “I never got to thank them.”',
        '“An aunt,” says {who}. “It was that, or the accordion.”',
        '“A man with one glove,” says {who}. “I’ve often wondered about the glove.”',
      ],
    ],
    [
      /\bwhat (?:are|were) you (?:\p{L}+ ){0,2}?(?:think|wonder)/u,
      [
        '“Whether I’d shut a door,” says {who}. “At home. Years ago.”',
        '“That it’s gone quiet,” says {who}, “and that I rather liked it.”',
        '“About lunch,” says {who}. “I’m sorry. It’s the truth.”',
      ],
    ],
    [
      /\bwhat (?:are|were) you \p{L}+ing\b/u,
      [
        '“Trying to look as if I knew,” says {who}.',
        '“What I do every day at this hour,” says {who}, “only with somebody watching.”',
        '“Keeping my hands busy,” says {who}. “It stops the rest of me.”',
      ],
    ],
    [
      /\bwhat do you do\b|\byour (?:job|work|trade)\b|\bfor a living\b/,
      [
        '“Whatever’s left over when the others have chosen,” says {who}.',
        '“This,” says {who}, and looks round at it. “I’d hoped that it showed.”',
      ],
    ],
    [
      /\bwhat (?:do|did) you (?:\p{L}+ ){0,2}?(?:think|make|reckon)\b|\byour opinion\b/u,
      [
        '“I think that it’ll be all right,” says {who}, “and that it won’t be what we meant.”',
        '“I’d like it better by daylight,” says {who}.',
        '“I’ve seen worse,” says {who}. “I’ve *been* worse.”',
        '“I like it,” says {who}. “I don’t know why. I generally find out too late.”',
      ],
    ],
    [
      /\bmiss\b/,
      [
        '“Being told to come in,” says {who}, “when it got dark.”',
        '“A kitchen,” says {who}. “It wasn’t even ours.”',
        '“The noise of other people,” says {who}, “in the next room.”',
      ],
    ],
    [
      /\bwhat would you\b|\bwhat (?:will|are) you .*\b(?:after|next|then|tomorrow)\b/,
      [
        '“Sleep,” says {who}. “And then see who’s still there.”',
        '“I’d sit down,” says {who}. “You’d be surprised how much that settles.”',
        '“Go home the long way,” says {who}.',
      ],
    ],
    [
      /\bwhere\b.*\b(?:get|got|find|found|buy|bought|learn|learnt|learned)\b/,
      [
        '“It was a present,” says {who}. “I never did find out what for.”',
        '“At the back of a drawer,” says {who}. “It wasn’t my drawer.”',
        '“At a market,” says {who}. “I’d gone for onions.”',
      ],
    ],
    [
      /\bhow (?:many|much|often)\b/,
      [
        '“Three,” says {who}. “Four, if you ask my mother.”',
        '“Twice,” says {who}. “The first time didn’t take.”',
        '“One too many,” says {who}. “It’s always the last.”',
      ],
    ],
    [
      /\b(?:why (?:are |were )?you|what are you) (?:so |still |always )?(?:scared|afraid|frightened|nervous|sad|crying|upset|angry|cross|tired|worried|shaking|quiet|grumpy|moody|mad|bitter|unhappy)\b/,
      [
        '“Wouldn’t you be?” says {who}. It is not said to be clever.',
        '“I’ve slept badly,” says {who}, “and thought too much.”',
        '“Because I minded,” says {who}. “I’d meant not to.”',
        '“I thought of something,” says {who}, “and then I thought of it again.”',
      ],
    ],
    [
      // Example: "Why are you so green?"
      /\bwhy (?:(?:are|were) you|you so) (?!here\b|there\b|\p{L}+ing\b)/u,
      [
        '“I was like that when I came,” says {who}.',
        '“Am I?” says {who}. “It must have crept up on me.”',
        '“I’ve never been able to help it,” says {who}.',
        '“Somebody in the family has to be,” says {who}.',
      ],
    ],
    [
      /\bwhy\b/,
      [
        '“Somebody had to,” says {who}, “and I was nearest the door.”',
        '“I’d got my coat on already,” says {who}.',
        '“It seemed kinder than explaining,” says {who}.',
        '“I lost a bet,” says {who}. “Then I found that I didn’t mind.”',
        '“My mother told me not to,” says {who}. “That was most of it.”',
        '“If you do it once,” says {who}, “they keep a chair for you.”',
        '“I thought that it would take an afternoon,” says {who}.',
        '“I was asked nicely,” says {who}. “It doesn’t happen so often.”',
        '“Because I’d said that I would,” says {who}. “I was showing off.”',
        '“I’ve never been able to leave a thing half done,” says {who}. “I leave it *nearly* done.”',
      ],
    ],
    [
      // "How did you get in?" doesn't belong here: it asks for more than a skill.
      /\bhow (?:do|did|can) you (?:learn|manage|make|play|keep|get so|do (?:it|that|this)(?! to\b))\b/,
      [
        '“Slowly,” says {who}. “And with the other hand behind my back, for luck.”',
        '“With a borrowed one, at first,” says {who}.',
        '“I shut one eye,” says {who}. “It’s not *necessary*. It’s only that I always have.”',
        '“You do the last bit first,” says {who}. “Nobody believes me.”',
        '“I watched somebody who could,” says {who}, “until they got embarrassed.”',
        '“The wrong way, for years,” says {who}. “Then I ran out of wrong ways.”',
      ],
    ],
  ],
  them: [
    [
      /\bhow (?:fast|strong|good|clever|tall|big)\b/,
      [
        '“You’ll find out,” says {who}, “about a second too late.”',
        '“Enough to be asked about,” says {who}. “I don’t say it where it can be heard.”',
        '“On a good day, more than I’d like,” says {who}. “It’s a good day.”',
      ],
    ],
    [
      /\bhow old\b/,
      [
        '“Older than the coat,” says {who}.',
        '“I’d say forty,” says {who}. “I’ve been wrong about people by twenty years.”',
      ],
    ],
    [
      /\b(?:called|name)\b/,
      [
        '“I’ve only ever heard people shout *oi*,” says {who}.',
        '“Something with an R in it,” says {who}. “It suited them.”',
      ],
    ],
    [
      /\bwhere\b/,
      [
        '“Not far,” says {who}. “You can still hear the floor thinking about it.”',
        '“Where it’s warm,” says {who}, “if there’s any sense in the world.”',
        '“I heard a door,” says {who}. “It was shut very politely.”',
        '“Back where we came from, I’d say,” says {who}. “There was talk of a hat.”',
        '“Just out of sight,” says {who}. “Some people like it there.”',
        '“Further than was meant,” says {who}. “It’s easily done.”',
        '“Gone on ahead,” says {who}, “or fallen behind. I wasn’t watching.”',
      ],
    ],
    [
      /\bwhat\b.*\bwants?\b/,
      [
        '“To be asked, I’d say,” says {who}. “It’s usually that.”',
        '“The same as anybody,” says {who}. “A chair, and the last word.”',
      ],
    ],
    [
      /\bwhy\b/,
      [
        '“It’s been a long day,” says {who}, “and it wasn’t meant to have people in it.”',
        '“I think that somebody was kind, once, at the wrong moment,” says {who}.',
        '“Pride,” says {who}. “It’s only a small one. It needs a lot of room.”',
        '“I’d have done the same,” says {who}. “I’d have done it worse.”',
        '“It’s easier than saying it,” says {who}.',
        '“Nerves,” says {who}. “I do it with my feet.”',
      ],
    ],
  ],
  it: [
    [
      /\bwho(?:'s| is)? (?:up for|wants?|takes?|likes?|fancies|knows?|plays?|needs?|has|ready|coming|with me|hungry|in for)\b/,
      [
        '“Me,” says {who}, and looks round to see who else has said so. Everybody has.',
        '“Go on, then,” says {who}. “*I* will, if nobody’s looking.”',
        '“I could be talked into it,” says {who}, who already has been.',
      ],
    ],
    [
      /\b(?:called|names?)\b/,
      [
        '“I call it *Thursday*,” says {who}. “It’s never objected.”',
        '“It had a name,” says {who}. “We wore it out.”',
        '“Clement,” says {who}. “I don’t know who decided that.”',
      ],
    ],
    [
      /^(?:and |so |but )?whose\b|\bbelongs?\b|\bwho owns\b/,
      [
        '“It was here when I came,” says {who}, “and nobody’s asked for it back.”',
        '“It’s nobody’s, since the spring,” says {who}. “I keep an eye on it.”',
      ],
    ],
    [
      /\bwho (?:made|built|left|put|wrote|broke|did|took|drew|painted|started)\b/,
      [
        '“Somebody with cold hands,” says {who}. “Look how quickly it was done.”',
        '“Somebody left-handed,” says {who}. “I only notice because I’m not.”',
        '“Somebody who’d been told not to,” says {who}. “You can see them listening for the stairs.”',
        '“More than one,” says {who}. “It’s got too many opinions in it.”',
        '“Whoever it was, they wiped their feet,” says {who}.',
        '“Somebody tall,” says {who}, “or somebody with a box.”',
        '“Somebody careful,” says {who}. “I’d have left a mess.”',
        '“Somebody who meant to come back,” says {who}.',
      ],
    ],
    [
      /\bwho(?:'s| is| are)? (?:\p{L}+ )?(?:up|in|out|down|there|here|asleep|awake|left|inside|outside)\b/u,
      [
        '“Two that I know of,” says {who}. “There’s a third who’d rather that I didn’t.”',
        '“The ones who never come when they’re called,” says {who}.',
        '“Fewer than there ought to be,” says {who}. “I’d say three, by the coughing.”',
      ],
    ],
    [
      /\bhow old\b/,
      [
        '“Older than me,” says {who}, “and it’s kept better.”',
        '“It was old when my mother was told not to touch it,” says {who}.',
      ],
    ],
    [
      /\bhow long (?:(?:is it|have we|do we have|left) )?(?:until|till|before|to go|left)\b/,
      [
        '“Less than I’d like,” says {who}, “and more than I can sit still for.”',
        '“Long enough to worry in,” says {who}.',
        '“It was longer when I last looked,” says {who}.',
      ],
    ],
    [
      /\bhow long\b/,
      [
        '“Longer than the tea lasts,” says {who}.',
        '“An hour,” says {who}, “with somebody that you like.”',
        '“Till it’s light, I’d say,” says {who}. “It’s been longer. That was a *bad* one.”',
      ],
    ],
    [
      /\bhow far\b/,
      [
        '“Further than it looks,” says {who}, “and then all at once not.”',
        '“As far as a dog can be bothered,” says {who}.',
        '“An hour,” says {who}. “Two, if you stop to think about it.”',
        '“I walked it, once,” says {who}. “I got a different answer coming back.”',
      ],
    ],
    [
      /\bhow (?:deep|high|tall|big|large|heavy|wide)\b/,
      [
        '“You could shout across,” says {who}. “You’d want to have something to say.”',
        '“Twice my height,” says {who}. “I was younger.”',
        '“About as much as you’d think,” says {who}, “and then a bit for luck.”',
        '“I paced it out, once,” says {who}. “I got a different answer coming back.”',
      ],
    ],
    [
      /\bhow much (?:money )?(?:is|for|does|do|did|would|will|to)\b|\bhow much$|\b(?:price|cost)\b/,
      [
        '“More than it did yesterday,” says {who}, “and less than if you have to ask twice.”',
        '“What have you got on you?” says {who}. “That, and a bit.”',
        '“A favour,” says {who}. “Not a large one. They never are, to begin with.”',
      ],
    ],
    [
      /\bhow (?:many|much)\b/,
      [
        '“Nine, the last time that I counted,” says {who}.',
        '“Six,” says {who}, “and one that comes and goes.”',
        '“Fewer than there were at breakfast,” says {who}.',
        '“Fourteen,” says {who}. “I’d have stopped at twelve.”',
        '“One for each of us,” says {who}, “and one for luck.”',
        '“Eleven,” says {who}. “There’s generally one behind you.”',
        '“Two,” says {who}. “Three, if that one’s not a shadow.”',
      ],
    ],
    [
      /\bwhat (?:time|day|year)\b/,
      ['“Late,” says {who}. “It’s been late for some time.”', '“Later than I said that it would be,” says {who}.'],
    ],
    [
      /\bwhat\b.*\bfor\b/,
      [
        '“For when it rains,” says {who}. “I’ve never seen it used for anything else.”',
        '“It’s so that people have something to ask about,” says {who}.',
      ],
    ],
    [
      /\bwhen\b/,
      [
        '“Any minute,” says {who}. “It’s been any minute since the morning.”',
        '“Before it gets light,” says {who}. “It always has.”',
      ],
    ],
    [
      /\bwhere\b/,
      [
        '“It was here a minute ago,” says {who}. “It can’t have gone by itself.” There is a pause. “It can’t have gone *far*.”',
        '“Under something,” says {who}. “Everything’s always under something.”',
        '“Where you’d put it,” says {who}, “if you didn’t want to be asked.”',
        '“I saw it by the door,” says {who}. “That was when there was still a queue.”',
        '“Behind you,” says {who}. “No. It’s *gone* again.”',
        '“Round the next corner,” says {who}. “It generally is.”',
      ],
    ],
    [
      /\bwhy\b/,
      [
        '“It’s the damp,” says {who}. “Nearly everything is the damp.”',
        '“I asked that, too,” says {who}. “I was told that I’d see. I’m still looking.”',
        '“It’s resting,” says {who}. “I wouldn’t wake it.”',
        '“Because nobody’s had the heart to change it,” says {who}.',
        '“It’s so that we’d stop, and ask,” says {who}. “And here we are.”',
        '“It was cheaper,” says {who}. “It generally is, until it isn’t.”',
        '“There was a reason,” says {who}. “It’s outlived it.”',
        '“It’s always done that,” says {who}. “You’ll miss it, if it stops.”',
        '“Somebody was in a hurry,” says {who}, “and it’s never been put right.”',
      ],
    ],
  ],
  me: [
    [
      /\blook like\b|\bhow do i look\b/,
      [
        '“Like somebody who came a long way,” says {who}, “and wiped their feet.”',
        '“Like somebody whom I’d ask the way,” says {who}.',
        '“Better than you think,” says {who}. “You’ve got something on your chin.”',
      ],
    ],
    [
      /\bwhy\b.*\bfeel\b/,
      [
        '“Because it’s sad,” says {who}, “and you’ve been carrying things all day.”',
        '“You’ve only just stopped,” says {who}. “It catches up.”',
      ],
    ],
    [/\bhow long\b/, ['“Long enough,” says {who}. “Not long enough to sit down.”']],
    [
      /\bwhat\b.*\b(?:do|say|wear|bring|need)\b/,
      [
        '“What you were going to do anyway,” says {who}, “only with your chin up.”',
        '“Whatever you’d tell a friend to do,” says {who}. “People never do *that* one.”',
        '“The small thing,” says {who}. “The large one will be along.”',
        '“Start with the nearest thing,” says {who}.',
      ],
    ],
    [/\bwho\b/, ['“You’ll have to tell me,” says {who}. “I’ve only seen you from this side.”']],
    [
      /\bwhere\b.*\b(?:keep|put|store|leave|left|find|get|buy|hide|have)\b/,
      [
        '“In the cupboard that sticks,” says {who}. “You lift it a bit, and then you don’t.”',
        '“Behind the thing that nobody uses,” says {who}. “It’s always behind that.”',
        '“Third hook along,” says {who}, “if anybody’s ever put it back.”',
        '“Where the last person had it,” says {who}. “I wasn’t the last person.”',
      ],
    ],
    [/\bwhere\b/, ['“Here,” says {who}. “It’s a start.”']],
  ],
};
