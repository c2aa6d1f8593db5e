/*
 * Supplies one story's canned replies as a single constant, checked against StoryAnswers and
 * holding no logic of its own. Each entry maps a group of player phrasings, joined by a bar, to
 * one finished line of prose. Entries sit at three levels: the whole tale, a named scene, or a
 * cast member. The same question can therefore have a different reply at each level: "are you
 * hungry" is answered by a voice under the stair in the counting scene, and by Ilse, Pym and
 * Kestin each in their own way under cast.
 */
import type { StoryAnswers } from '../../story';

/**
 * The bar-joined string is one property name, so the compiler sees a repeat only when the whole
 * string matches; a phrasing shared by two groups goes unreported, as "who lit it" does in
 * old-lamp. Groups keep their written order when enumerated, so moving one can matter to code that
 * walks them. Phrasings are lower case, carry no question mark, often drop articles ("how far next
 * lamp"), and use the curly apostrophe, since a straight one would end the literal. Asterisks in
 * replies mark stressed words. The kestin key appears under both scenes and cast, as two separate
 * tables.
 */
export const orrinDeepAnswers: StoryAnswers = {
  tale: {
    'what do you count|why do you count|what are you counting':
      '“So that I know where I am,” says Ilse, “when I don’t.”',
    'what’s down there|what is down there|who lives down there|what is below us|what’s below us|what lives down there':
      '“The dark,” says Ilse. “Not *a* dark. There’s only the one. It’s come up as far as the eleventh landing, and it listens.”',
    'what happens if they all go out|what happens if all lamps go out|what happens when it’s dark|what happens in dark|what if they all go out':
      '“Somebody wakes up,” says Ilse, “and says, *Who’s there?* And then it’s got a voice to come to.”',
    'what is down there that has fingers|what has fingers|what’s down there that’s got fingers':
      '“Something with *manners*,” says Ilse. “It shut the little door after it.”',
    'how do we get home if they all go|how do we get home in dark|what if they all go out':
      '“By number,” says Ilse. “Four hundred and six. And mind the *last*.”',
    'how far next lamp|where next lamp|how far lamp': '“Forty-one steps,” says Ilse. “There used to be forty.”',
    'where does oil come from|where get oil|what oil':
      '“Up top,” says Ilse. “It comes down on a rope, and we send up a list of who’s still here. They like a *list*.”',
    'has this happened before|did this happen before|has it happened before|has it ever happened before|has it ever happened':
      '“The once,” says Ilse. “I was nine. They told us that it was the *wind*.”',
    'who told me to count|why count|why do i count':
      '“I did,” says Ilse. “Your first night. Whoever stops counting starts *wondering*.”',
    'is it person|is it human|is it animal|is it monster':
      '“It’s patient,” says Ilse. “I never met a *person* who was.”',
    'where soup|is there soup|do you have soup|any food':
      '“It’s all *gone*,” says Pym. “Forty bowls.” He looks at the ladle. “She had a bit.”',
    'does it hurt|is it dangerous|has it killed anyone':
      '“It’s never *hurt* anybody,” says Ilse. “They’ve only not come up.”',
    'can we light it again|should we light it|do we light it':
      '“We’ll light it,” says Ilse. “Then we’ll light the next. I’d like you to go on *thinking* of it like that.”',
    'why is lamp warm|why warm|why lamp out':
      '“It was lit till just now,” says Ilse. “Whatever did it was *careful* of the glass.”',
    'who are people in city|how many people live here|who lives here':
      '“Nine thousand,” says Ilse. “They’ve all got *curtains*. I’ve never known what for.”',
    'can i talk to it|can i say hello|what if i say hello':
      '“It’d be so *pleased*,” says Ilse. She does not say it as if it were good.',
    'is it far|how far down|how far do we go': '“Down’s as far as you like,” says Ilse. “I’m only ever paid for *up*.”',
    'what is rule|what rules|what are rules':
      '“Count, and keep to the inside,” says Ilse. “And if it asks you anything, you’re having your *tea*.”',
    'who pinching|who is putting out lamps|who puts out|who took lamp':
      '“No hand I know,” says Ilse. “You’d see a hand. You’d see a sleeve.” She looks at her own two fingers. There is soot on them, and it is still warm.',
    'what is down there|what below|what lives down there|what in dark':
      '“It’s never said,” says Ilse. “It only ever *asks*.”',
    'how many lamps|how many lamps left':
      '“Nine thousand and four,” says Ilse at once. She looks at the far wall. “Nine thousand and one.”',
    'why never answer|what happens if i answer':
      '“Then it knows where your voice comes from,” says Ilse, “and it comes to see.”',
    'how does it know my name|why does it know my name|who told it my name':
      '“You’ll have said it,” says Ilse. “On your first night, with your mouth full. It’s got *very* good ears.”',
    'why is there soot|why soot on your fingers|whose soot':
      '“It’s a lamplighter’s hand,” says Ilse. “It’s had soot on it since the old king.” But she has put it behind her.',
    'how old city|who built city|why city hang|why live here':
      '“They came down to get out of the wind,” says Ilse. “That was the *whole* idea. There’s been no wind since.”',
    'where does chain go|what holds city|will chain break':
      '“Up,” says Ilse. “Somebody oils it. I’ve never met him. I leave him a pie.”',
    'how much am i paid|what pay|do i get paid':
      '“Four a month,” says Ilse, “and your boots. You’ll get *through* boots.”',
    'who last lamplighter|who had job before|what happened last lamplighter':
      '“He’s got a shop,” says Ilse. “Upstairs. It’s all windows.”',
    'what time|is it night|what time is it': '“Second oil,” says Ilse. “You’d call it about two.”',
    'can we go home|when are we done|how long shift': '“When the wall’s full,” says Ilse.',
    'what song|what goat song|what are you singing':
      '“It’s about a goat,” says Ilse. “It’s got forty verses. He doesn’t get any *better*.”',
    'what hook for': '“For what you can’t reach,” says Ilse. “And for what reaches you.”',
    'is somebody there|is someone there|hello is somebody there|hello is anyone there|hello is anybody there':
      'Ilse has trodden on your foot. “*Yes*,” she says, very low. “That’s what’s wrong with asking.”',
    'what happens when it’s all dark|what happens when all dark|what happens if all lamps go out|what if all lamps go out|what happens when lamps are all out':
      '“They’d sit up in bed, the whole city,” says Ilse, “and ask for a *light*. That’s nine thousand questions. It only needs the one.”',
    'who lives on far wall|does anyone live on far wall|anyone live by far wall|who lives over there|does anyone live there':
      '“Bakers,” says Ilse. “They get up by the lamps. They’ll look out tonight, and think that it’s still *two*.”',
    'did it wink at us|did it just wink|did it just wink at us|did that lamp wink|did it blink at us':
      '“Once is a wink,” says Ilse. “Twice is a *remark*.”',
    'how does dark put out fire|how does dark put out lamps|how can dark put out lamp|how does it put lamps out|how does it put out fire':
      '“The way your mother did,” says Ilse. “It waits till you’re *nearly* asleep.”',
    'what is in your other hand|what in other hand|is that knife|why do you have knife|what knife for':
      '“It’s for wick,” says Ilse. She hasn’t put it away. “It’s *mostly* for wick.”',
    'is it pinched as in ow|what do you mean pinched|what does pinched mean': '“As in *ow*,” says Ilse.',
    'can we go up|can we go back up|shall we go up': '“We can,” says Ilse. “So can it, if we leave the Stair *dark*.”',
    'what should i do|what do i do now|what do we do':
      '“Light whatever’s out,” says Ilse, “and count whatever’s *lit*. If they don’t add up, run.”',
    'what word is it spelling|what is it spelling|what does it spell':
      '“There’s an M,” says Pym, “and it’s in no hurry for the *next* one. Nor am I.”',
    'what does it want|what does thing want|what does dark want|what does it want from us':
      '“To be *told* things,” says Ilse. “So you tell it nothing, and you keep your lamp up.”',
    'has anyone ever come back|did anyone come back': '“*Voices* have,” says Ilse.',
    'why ninth stair|how many stairs are there':
      '“There were twelve,” says Ilse. “We’re not asked about the other *three*.”',
    'what does it remember|what does dark remember': '“Whoever stood still,” says Ilse.',
  },
  scenes: {
    opening: {
      'how much is in my can|how much is in the can|how much oil is left|how much is left|how much have i got|how much oil do i have':
        'You tilt it, and listen. “A third,” you say. “Then we’ll do every *third* one,” says Ilse.',
    },
    letters: {
      'what happens if we let it finish|what if we let it finish|what happens if it finishes|what happens if we let it write':
        '“Then we’ll know what it *wants*,” says Pym. “I’ve had sixty years of not knowing, and I’ve got to like it.”',
      'what happens if i light lamp|what happens if i light next lamp|what if i light lamp|what happens if we light them':
        '“You’d be putting a hand over somebody’s mouth,” says Pym, “in the middle of a *word*.”',
      'is it name|it’s name|it is name|whose name is it':
        '“It’s taken care over the *capital*,” says Pym. He isn’t looking at Ilse.',
      'who does it write to|who can see that wall|does it write to us|is it writing to somebody':
        '“There’s only the one *window* that’s straight across,” says Pym. He doesn’t look at Ilse. One can hear him not doing it.',
      'which letter comes next|what letter is next|what comes next':
        '“I’d sooner that it were a *vowel*,” says Pym. “There’s less harm in them.”',
      'what if it’s important|is it important|what if it is important':
        '“It always is,” says Pym, “to whoever’s *writing*.”',
      'is it name|it’s name isn’t it|is that name|is it somebody’s name':
        '“They do begin with a *letter*,” says Pym unhappily.',
      'why writing to us|why does it write|why is it writing':
        '“I’d say that it’s got something to *say*,” says Pym, “and no one’s ever asked it to supper.”',
      'how many letters|how many letters are there': '“Eleven, so far,” says Pym. “It rubbed out an *X*.”',
      'how long writing|how long has it been writing':
        '“Twenty years,” says Pym. “It’s got lovely *patience*. It’s spelling that holds it back.”',
      'who is m|who m|whose name begins with m|is it your ex':
        '“Plenty of people begin with M,” says Ilse. It is the flattest sentence that you have ever heard.',
      'what is it writing|what does it say|what does it spell|what word':
        '“It’s a *beginning*,” says Pym. “I’ve known it to take a month over a word.”',
      'what m for|what begins with m|is it mum':
        '“Plenty of things begin with M,” says Ilse. She has let her lamp go down.',
      'who taught it write|how can dark write|who taught dark to spell|who taught it to spell|how can dark spell':
        '“Gravestones,” says Pym. “It’s all capitals. It does a beautiful *R.I.P.*”',
      'do you know anyone with m|do you know anybody with m|who do you know with m|do you know someone with m':
        '“There’s *Margaret*,” says Pym, and puts the ladle behind his back.',
      'are there people in dark|are there people sitting in dark|are people sitting in dark over there|who is sitting in dark there':
        '“Eleven families,” says Ilse. “They’ll have lit a candle. It leaves the *candles* be. I’ve never cared to ask it why.”',
      'how long till next letter|how long til next letter|how long until next letter|when is next letter|when does next letter come':
        '“It likes to see how the last one *looks*,” says Pym.',
      'does it spell every night|does it write every night|how often does it write|does it do this every night':
        '“Most nights it only *doodles*,” says Pym.',
      'what in ladle|what is in ladle|what in ladle pym|is there soup in ladle':
        '“Oil,” says Pym. He gives the ladle a look, in case it should have anything to *add*.',
      'who is it writing to|who would it be writing to|who is letter for|is it writing to us|who is message for':
        '“Whoever’s up,” says Pym. He doesn’t look at Ilse. He does it so hard that you can *hear* it.',
      'how many lamps for sentence|how many lamps does it need|how many lamps does it need for sentence|how many lamps for letter':
        '“Nine to a letter,” says Pym. “Eleven, for a *Q*. It’s never yet wanted a Q.”',
      'did it do that before|did it ever do that before|has it done this before|has it written before':
        '“It did a *T*, at Easter,” says Pym. “Everyone thought that it was being religious.”',
      'how do you know its writing|how can you read it|how do you read it':
        '“I’ve sat across from that wall for sixty years,” says Pym. “You get to know a hand. It *crosses* things.”',
    },
    kestin: {
      'what happens if he falls|what if he falls|what happens if kestin falls|what happens if you fall|what if you fall':
        '“I did, once,” says Kestin. “It put me *back*.”',
      'why is he sitting there|why are you sitting there|why do you sit there|why sit on rail':
        '“You hear better,” says Kestin, “if you get your *feet* in it.”',
      'where are your parents|who are your parents|do you have parents|where are his parents':
        '“I’m from the orphan house,” says Kestin. “There’s forty of us. We go by *boots*.”',
      'does it have name|what is its name|what’s it called|what is it called':
        '“It hasn’t got one,” says Kestin. “That’s why it keeps on asking for everybody *else’s*.”',
      'does your mum know you’re here|does your mother know|where is your mum|does your mum know':
        '“She thinks that I’m at *choir*,” says Kestin. “I am, sort of.”',
      'is it rude back|is it ever rude back|is dark rude|has it been rude to you':
        '“It said *pardon*,” says Kestin. “It’s the rudest that it knows.”',
      'when did you tell it i’d come|when did you say i’d come|late for what':
        '“I said *Thursday*,” says Kestin. “I thought that it’d forget.”',
      'were you ever told not to do thing|were you told not to at eleven|what were you like at eleven':
        '“I was told not to light *lamps*,” says Ilse.',
      'why called gerald|why gerald': '“I’d a *newt* called Gerald,” says Kestin. “He didn’t mind things either.”',
      'how old you|how old are you': '“Eleven,” says Kestin. “It asked me that, too. I said *twelve*.”',
      'who your mum|who your mother|where your mum':
        '“She does the bread, on five,” says Kestin. “She thinks I’m at *choir*.”',
      'what did it ask|what did dark say|what does it want with me':
        '“It wanted to know if you take sugar,” says Kestin.',
      'how old kestin|how old boy|where boy parents':
        '“I’m eleven,” says Kestin. “I haven’t got any parents. I’ve got a *bunk*.”',
      'why aren’t you scared|why not scared': '“It’s only *big*,” says Kestin. “The cook’s big.”',
      'what did you change it to|what did you change subject to|what subject did you change to|what did you talk about':
        '“*Newts*,” says Kestin. “It didn’t know that their legs grow back. It went ever so quiet.”',
      'are you frightened|are you scared|aren’t you frightened|aren’t you frightened sitting there|are you not scared of falling|are you scared of falling':
        '“You only fall if you’re *going* somewhere,” says Kestin. “I’m just sitting.”',
      'whose kid is this|whose child is this|whose boy is he|who is this kid|whose kid is he':
        '“He’s the *Stair’s*,” says Ilse. “He came up one morning with the lamp count. It was right. We’d never had a right one.”',
      'what does it sound like|does it sound nice|does it sound nice or nasty|what is its voice like|how does it sound':
        '“Like when somebody says *mm?*, because they weren’t listening,” says Kestin. “Only, it was.”',
      'is it polite|is it nice|is it friendly|is it kind|does it have manners':
        '“It says *excuse me* to the lamps,” says Kestin. “First.”',
      'can you hear it right now|can you hear it now|is it talking now|what is it saying now':
        '“It’s doing *us*,” says Kestin. He listens. “It’s got you a bit high.”',
      'what do i listen for|what should i listen for|how do i hear it|how can i hear it':
        '“The bit where there ought to be an echo,” says Kestin, “and it’s *thinking* about it.”',
      'what else has it told you|what else did it say|what does it talk about|what else does it say|what did it tell you':
        '“It knows what everybody’s had for *supper*,” says Kestin. “It’s not being nosy. It comes down the stairs.”',
      'rudest thing you said to it|what is rudest thing you ever said|what did you say to it|what did you tell it|what did you say to dark':
        '“I said that it was only a *room*,” says Kestin. He has gone red. “I said sorry, after.”',
      'what did it say to you|what did it say|what does it talk about':
        '“It asked if I’d eaten,” says Kestin. “Then it asked about *you*.”',
    },
    'old-lamp': {
      'what is under lamp|what’s under lamp|what is below lamp':
        '“Two rings,” says Ilse. “One’s from his mug.” She doesn’t say what had stood in the *other* one.',
      'grandfather lit it|did your grandfather light it|did grandfather light it|who lit it':
        '“He *hung* it,” says Ilse. “I never saw him with a match.”',
      'what happens if it goes out|what if it goes out|what happens if i blow it out|what happens if lamp goes out':
        '“It never has,” says Ilse. She looks at it for a while. “I thought that that was going to sound more *comforting*.”',
      'can we light others with it|light others with it|can it light other lamps|can we use it for other lamps':
        '“I’ve tried,” says Ilse. “You get a very small flame, and it wants to know what sort of *day* you’ve had.”',
      'did he talk to dark|did grandfather talk to dark|did your grandfather talk to it|did he talk to it':
        '“Every evening,” says Ilse. “We thought that he was talking to himself. So did he, I think, to *begin* with.”',
      'who keeps it|who looks after it|who fills it|who keeps it burning':
        '“Nobody,” says Ilse. “I say good night to it. That’s only *manners*.”',
      'why does it never go out|why doesn’t it go out|why is it still lit':
        '“Somebody always says *something*,” says Ilse. “You just have.” The flame stands up a little straighter.',
      'is there mark on it|has it got mark on it|are there marks on it':
        'There isn’t one. There isn’t any *soot* on it, either. Somebody comes and does the glass.',
      'when did he light it|when was it lit|how long has it burned':
        '“The night that my father was born,” says Ilse. “He came down to *tell* somebody.”',
      'has dark tried to pinch this one|has it tried to put it out|why doesn’t dark put it out':
        '“It’s the only one that it goes *round*,” says Ilse.',
      'did he go down there|did he come back up|did your grandfather go down|did he go down himself':
        '“Every evening,” says Ilse. “He’d be late for his supper. He used to say that he’d been *kept*.”',
      'is that allowed|am i allowed to|is it allowed':
        '“It isn’t on the plan,” says Ilse. “So nobody’s thought to *forbid* it.”',
      'is that date|is there date on it|what date is it': '“It’s a *Tuesday*,” says Ilse. “He never held with years.”',
      'how does it burn|what does it burn|why does it burn':
        '“Words,” says Ilse at last. “That’s what he used to say. He’d come down here of an evening, and tell it about his *day*.”',
      'can we take lamp|can i take it|can we take green lamp':
        '“It’s stood there for sixty years,” says Ilse. She looks at the flame, and the flame looks back. “I daresay it’d like a *walk*.”',
      'what was grandfather like|who grandfather|who was he|who was your grandfather|who was grandfather':
        '“Deaf,” says Ilse. “He talked to everything. It never struck him that it might not be *answering*.”',
      'is there name on it|is there name|what name on it|is name written on it':
        '“He never put his name to things,” says Ilse. “He said that it only got *answered*.”',
      'do you miss him|you miss him|do you miss grandfather|are you annoyed because you miss him|miss him don’t you':
        '“He’s *late*,” says Ilse. “He’s been late for thirty years. I’ve got into the way of listening for him.”',
      'who looks after it|who looks after lamp|who cleans lamp|who cleans it|who takes care of it':
        '“I come by with a rag, first of the month,” says Ilse. “The glass has always been *done*.”',
      'was it your grandfather who lit it|did your grandfather light it|who lit it|who lit lamp|did he light it':
        '“It was lit when he brought it home,” says Ilse. “He’d had it under his *coat*.”',
      'why isn’t it on plan|why not on plan|why is it not on plan|why isn’t lamp on plan':
        '“He drew the plan,” says Ilse. “He said that if you put a thing on a plan, somebody goes and *sees* to it.”',
      'has it ever gone out|does it ever go out|did it ever go out|will it go out|would it go out':
        '“The night that he died,” says Ilse. “For about as long as it takes to *say* so.”',
      'does dark leave it alone|why does dark leave it alone|why doesn’t dark put it out|does dark touch it':
        '“It comes up and *sits*,” says Ilse. “I’ve seen it. I never put it in the book.”',
      'why are you annoyed|why annoyed|are you annoyed|why are you cross':
        '“He knew,” says Ilse. “Whatever all this is, he *knew*. And he’d sit there, and talk about soup.”',
      'is grandfather inside|is it him|is your grandfather in there|is it grandfather|is he in lamp':
        '“He’s on Six, under a slab,” says Ilse. “I saw to it.” She looks at the flame for a little longer. “He never *would* stay where you’d put him,” she says.',
      'how long has it been on|how long has it been lit|how long has it been burning|how long burning':
        '“Sixty years,” says Ilse. “There’s been the one complaint. It was a *moth*.”',
    },
    voice: {
      'is it evil|is dark evil|is it bad':
        '“It’s never once *pushed*,” says Ilse. “It calls, and people go. I’d find evil easier.”',
      'why does it use that voice|why that voice|why my mother’s voice|why does it sound like my mother|why does it sound like her':
        '“Because you’d *come*,” says Ilse. “It’s heard that voice on ten thousand landings, and somebody always did.”',
      'does that count as answer|did i answer it|does that count|was that answer':
        '“It counts as a *noise*,” says Ilse. “Don’t go making a sentence of it.”',
      'is it copying or remembering|is it copying|is it remembering':
        '“You can copy a voice,” says Ilse. “You don’t copy how somebody was *pleased*.”',
      'who taught you that tune|where did you learn that tune|who taught you that':
        '“*You used to COME*,” it says. It sounds rather puzzled.',
      'what does it want me for|what does it want with me|why does it want me':
        '“I don’t believe that it’s got as far as *for*,” says Ilse.',
      'does it know she’s dead|does it know|should i tell it|does it know she is dead':
        '“It only knows that nobody’s been down to *say*,” says Ilse.',
      'whose voice|who is calling|is it my mother|who is that':
        '“It’s nobody,” says Ilse. “It’s only *good* at people.”',
      'what do you want|what does it want|what does dark want':
        'It does not say. It calls you in to supper again, and this time there is a small, hopeful crack in the middle of your name.',
      'mum|is that mum|mum is that you|is it mum|is that my mum':
        'It says that it is. It says it at once, and a good deal too *kindly*.',
      'did you hear that|do you hear it|do you hear it too|can you hear it|is it only me|do you hear it as well':
        '“I get *mine*,” says Ilse. “I’m wanted in as well. There’s going to be something said about my boots.”',
      'what for supper|what is for supper|what for dinner|what are we having|what for supper then':
        'It thinks. “*Your favourite*,” it says. It doesn’t know what that was. It’s rather hoping that you’ll tell it.',
      'where did you get that voice|how did it get that voice|how did you learn that voice|where did it get her voice|how get that voice':
        '“She’ll have stood at a door, and called you in,” says Ilse, “with the dark behind her. It was only ever being *polite*, and listening.”',
      'did you ever meet her|did you meet her|did it meet her|was she ever down here|did she come down here|did you know her':
        '“It’s been under every bed in this city,” says Ilse. “It’ll have met her *feet*.”',
      'whose voice do you hear|whose voice do you hear ilse|who do you hear|who is calling you':
        '“My mother,” says Ilse. “She’s upstairs. I had my dinner with her on *Sunday*.”',
      'what will you do if i don’t come|what if i don’t come|what happens if i don’t come|what will it do if i don’t come':
        'It’ll put your plate in the *oven*. It says so. You can hear the oven.',
      'is it lonely|is it lonely down here|are you lonely|is dark lonely':
        '“Somebody is,” says Ilse. She holds her lamp a little further *in*.',
      'who was it really|who used to call me|who was it that used to call me|who called me in to supper':
        'You know quite well who it was. You can see the *apron*.',
      'does it want me to come|does it want to be nice|does it want to hurt me|does it want me to come or be nice':
        '“I don’t think that anybody’s ever told it that those are two *things*,” says Ilse.',
      'what does it sound like itself|what does it sound like when it’s itself|what does it sound like when just itself|what is its own voice like|what does it sound like':
        '“Like a room that somebody has just *left*,” says Ilse.',
    },
    counting: {
      'is she dead|is maren dead|did she die|did maren die':
        '“She’s got a *cold*,” says Kestin. “You can’t have a cold if you’re dead.”',
      'who is that girl|who is girl|who is she|who is it':
        '“My sister,” says Ilse. “She went down to see to a lamp. It was a *Thursday*.”',
      'what is she counting|what does she count|what is maren counting|what is she counting down|what is girl counting':
        '“The lamps,” says Kestin. “All of them that are still lit. She can’t see them. She does it by *ear*.”',
      'how long has she been down there|how long has she been there|how long has maren been there|how long has she been counting':
        '“Twenty years,” says Ilse. “She’s still got that *cold*.”',
      'did you leave her|did you leave her there|why did you leave her|did ilse leave her':
        '“I went back for oil,” says Ilse. “I’ve gone back for oil every night *since*.”',
      'what happened to her|what happened to maren|how did she fall|how did maren fall|how did she get there':
        '“It called in our mother’s voice,” says Ilse, “and she said, *coming*. There was a step that nobody had lit.”',
      'why is ilse shaking|why are you shaking|why is lamp shaking|why is ilse’s lamp shaking':
        '“I’m not,” says Ilse. “It’s the *lamp*.”',
      'does dark hold her|is dark holding her|has dark got her|does dark have her|does it hold her':
        '“It’s got her by the sleeve,” says Kestin. “It’s being ever so *careful*.”',
      'tell me her name|is it your m|is she your m|is she your sister':
        '“*Maren*,” says Ilse. There is hardly any voice in it.',
      'are you hungry|are you hungry down there|have you eaten|hello are you hungry':
        '“I’d brought two *plums*,” says the voice. “I’m keeping the other one.”',
      'will she lose her place|does she lose her place|could she lose her place':
        '“It’s got a *finger* on it for her,” says Kestin.',
      'can she hear us|does she hear us|can she hear me':
        '“You can’t hear when you’re counting,” says Kestin. “You only hear if somebody gets it *wrong*.”',
      'did you count with her|did you count with her when she was little|did you two count together':
        '“I did the *odd* ones,” says Ilse.',
      'how old is she|how old she|how old is she now|how old now':
        '“Nineteen,” says Ilse. “She was nineteen on the *Sunday*.”',
      'who is counting|who is that|whose voice|who is it': '“*Maren*,” says Ilse. There is hardly any voice in it.',
      'why counting down|why does she count':
        '“So that somebody knows how many there *were*,” says the voice under the stair.',
      'is she alive|is maren alive|how is she alive':
        '“It’s kept her,” says Kestin. “Like you keep a *coat* for someone.”',
      'what is your name|what is her name|what is girl called|what your name love':
        '“Maren,” says the voice, between two numbers. It sounds as if it had been some time since it was anybody’s *turn* to ask.',
      'what happens at zero|what happens when she gets to zero|what if she gets to zero|what happens when she finishes|what happens at end':
        '“I asked it that,” says Kestin. “It said that it hadn’t liked to *mention* it.”',
      'what did she start from|where did she start|what number did she start with|what did she start at':
        '“She’d just done the round,” says Ilse. “She’d have had the whole of it in her *head*.”',
      'is she hurt|is she ok|is she all right|is she in pain':
        '“She’s hoarse,” says Ilse. “She was always hoarse by a *Thursday*.”',
      'does she know you|does she know it’s you|does she know you’re here|can she hear you|does she know you ilse':
        '“She’d know my *boots*,” says Ilse. She is standing quite still, so that they can’t say anything.',
      'what have you not told us|what haven’t you told us|what are you hiding|what didn’t you tell us':
        '“I heard her, the first winter,” says Ilse. “I had a man in about the *pipes*.”',
      'how do you know that|how do you know|how do you know she’s helping|how you know she’s helping':
        '“She leaves a gap, after,” says Kestin. “You only do that if it’s *for* somebody.”',
      'does dark listen to her|does it listen to her|is dark listening|does it listen':
        '“It moves its *lips*,” says Kestin.',
      'do you want to go first|who goes first|should i go first|do you want to go first or should i':
        '“I’ve gone first for twenty years,” says Ilse. “I’ve only ever gone round the *edge*.”',
      'what is she counting|what are you counting|is she counting lamps|is she counting lamps or days|what counting':
        '“The ones that are *lit*,” says the voice. “I do them every night. I’ve never told anybody. They’d only worry.”',
    },
    oil: {
      'which children|for which children|who are children|what children':
        '“The forty at the orphan house,” says Pym. “They *will* keep growing.”',
      'what did you put in oil|what’s in oil|what is in oil|what did pym put in oil':
        '“Water,” says Pym. “*Boiled*. One has standards.”',
      'stole oil|did you steal oil|you stole oil|did pym steal oil': '“I *moved* it,” says Pym. “It’s soup by now.”',
      'is that why lamps go out|is that why|is it your fault|is it pym’s fault|is it your fault lamps went out|did water put out lamps':
        '“No,” says Ilse. “Bad oil *spits*. These were put out by somebody with nice hands.”',
      'who laughed|what was joke|what joke|who said we know|what did dark say':
        '“It said *we know*,” says Pym, “with the rest of you. Sixty years in trade, and I’ve been found out by a *hole*.”',
      'what happens when oil runs out|what happens if oil runs out|what if oil runs out':
        '“Then we’re on *its* side of the light,” says Ilse, “and we’d better be good company.”',
      'what’s in hat|what is in your hat|look in hat|what’s in your hat':
        '“A bun,” says Pym. “It’s for somebody called *Ada*. She’s four.”',
      'are you sorry|is pym sorry|do you regret it|aren’t you sorry':
        '“About the oil, yes,” says Pym. “About the soup, *no*.”',
      'what happens now|what now|what do we do now':
        '“We go down on what there is,” says Ilse, “and we don’t *dawdle*.”',
      'how long have you been doing that|how long have you watered it|how long have you been putting water in':
        '“Since the price went up,” says Pym. “And then it came down again, and I’d got the *habit*.”',
      'did that cost anybody|did anybody get hurt|did anyone die of it|who did it cost':
        '“It’s cost me my *sleep*,” says Pym. He turns his hat round. “I’d been watering that as well,” he says.',
      'how many steps is it|how many steps|how far is it|how many steps left':
        '“Two hundred and eleven,” says Ilse. “There’s light for two *hundred*.”',
      'how did it know|does it taste oil|does it drink oil|how did dark know':
        '“It’s had twenty years of my lamps going out early,” says Pym. “It can do *fractions*.”',
      'what did you do about it|why did nobody say|why did we all know and nobody said|ilse you knew':
        '“I carried a bigger *can*,” says Ilse.',
      'was it making fun of him|was it making friends|was it trying to make friends|was that joke':
        '“It’s how I’d *start*,” says Pym.',
      'does anyone have fat|does anyone have candles|has anyone got candle|is there anything else that burns':
        '“There’s my hat,” says Pym, and has a look into it. “There’s a good deal of *head* in that.”',
      'how much oil left|is there enough': '“Enough to go down,” says Ilse. She lets you do the other half yourself.',
      'how long will this last|how long will oil last|how long will it last|how long will this last us|how much longer will it burn':
        '“Eleven lamps,” says Ilse. “Twelve, if nobody *sighs*.”',
      'do you really give it to children|do you give it to children|did you really give it to children|is it really for orphans':
        '“They’ve a lamp by every *bed*,” says Pym. “Forty of them. They can read till eight.”',
      'how did you all know|how did everybody know|how did you know|how all know':
        '“It’s oil, Pym,” says Ilse. “It’s not meant to *whistle*.”',
      'has it always had sense of humour|does dark have sense of humour|does it have sense of humour|is it always funny':
        '“It used to go *knock, knock*,” says Pym. “Nobody would ever ask it who was there.”',
      'does it laugh|does dark laugh|can it laugh|can dark laugh': '“Only *afterwards*,” says Pym. “On the stairs.”',
      'is there oil down here|is there any oil down here|is there any oil here|where can we get oil':
        '“There’s what’s in the lamps,” says Ilse. “You’d only have to put one *out*.” Nobody looks at anybody.',
      'what did you spend money on|what was it you spent money on|where did money go|what did you do with money':
        '“Soup,” says Pym. “And the *ladle*. I did feel that there ought to be something to show for it.”',
      'was that dark|was that joke|did dark just make joke|did dark make joke':
        '“It’s been working on that one since the *spring*,” says Ilse.',
      'why didn’t anyone say anything|why did nobody say anything|why didn’t you say anything|why didn’t you stop him':
        '“Then he’d have had to *stop*,” says Ilse.',
      'does water bother it|does dark mind water|does water bother dark|is it afraid of water':
        '“It’s fond of a *drip*,” says Pym. “It’s company.”',
      'how does it know what in my can|how does it know what’s in my can|how does dark know about oil|how does it know about oil':
        '“It’s had its *ear* to it,” says Pym, “all the way down.”',
      'how much do we have left|how much oil do we have left|how much oil is there':
        '“One can,” says Pym, “and of that the *top* is oil.”',
    },
    please: {
      'where is maren|where is maren now|where is she':
        'On the last step, just where the light stops, with her hands in her lap and her eyes shut. “I’m only *resting* them,” says Maren.',
      'why did it put out lamps|why put out lamps|why did lamps go out|why did it put lamps out':
        '“It hadn’t got any *paper*,” says Kestin. “It wrote on what there was.”',
      'what happens if we take her home|what happens if maren goes home|what if we take her home|what happens if she goes home':
        '“Then it’s by itself again,” says Ilse. “It *knows* that. It’s been twenty years getting up the courage to ask.”',
      'what happens if we give it nothing|what if we give it nothing|what happens if we do nothing|what if we just leave':
        '“It wouldn’t stop us,” says Ilse. “That’s what’s the *matter* with it.”',
      'what happens if i give it my name|what if i give it my name|what happens if it has my name|what happens if i tell it my name':
        '“Then it’s somebody,” says Ilse, “and you’re not. We’d call you, and you wouldn’t turn *round*.”',
      'what happens if we cut chain|what would happen if we cut chain|what happens if i cut chain|what if we cut chain':
        '“Nobody comes down here again,” says Ilse. “It’d go on *asking*, I suppose. One wouldn’t hear it.”',
      'why is dark afraid|why is it afraid|what is dark afraid of|what is it afraid of':
        '“Of the *dark*,” says Kestin. “Well, wouldn’t you be? It’s in there the whole time.”',
      'will it let her go|will it let maren go|does it want to keep her|will dark let her go':
        '“It’s asked us to *take* her,” says Kestin. “It said please. It’s on the WALL.”',
      'is she alive|is maren alive|is she still alive':
        '“She *sneezed*,” says Ilse. “Just now. You heard it.” She has you by the arm, above the elbow, and it hurts.',
      'what did it feed her|how do you keep child alive|what did she eat|how did she live down there':
        '“It’s only ever been the one *night* down there,” says Ilse slowly. “She’ll have had her supper before she came out.”',
      'what was it before city came|was it afraid then too|what was it before|did we teach it to be afraid':
        '“I should think that it was only *quiet*,” says Ilse. “Then we came, and put lights on; and it saw what it was that it wasn’t in.”',
      'how long have you thought it took her|did you think it took her|how long did you think that':
        '“Every lamp,” says Ilse. “Every night. I thought that I was keeping it *off*.”',
      'what would it like|what does it like|what would dark like':
        '“*News*,” says Ilse. “My grandfather used to bring it the paper.”',
      'who wrote it|who is please': '“It did,” says Ilse. “It’s been twenty years learning the *P*.”',
      'will it hurt us|what does it want now|is dark lonely':
        'It has hung about the edge of every lamp in this city for as long as there have been lamps. It strikes you that you would do the same, if you could hear people eating.',
      'is she all right|is she ok|is maren ok|is maren all right':
        '“I’m a bit *stiff*,” says Maren. She has laid her hands open in her lap, as you’d leave them for somebody to count.',
      'who was maren to you|who is maren|who maren|who was maren':
        '“My sister,” says Ilse. “I was to have walked *behind* her.”',
      'why didn’t you ask out loud|why not ask out loud|why didn’t it ask out loud|why didn’t you just say so|why didn’t it just say':
        '“It did,” says Ilse. “In everybody’s mother’s voice. We had a *rule* about it.”',
      'were you scared of us|are you scared of us|is it scared of us|was it afraid of us':
        'You look back up the Stair. There are nine thousand lamps, and behind each of them somebody with a *hook*. You’d have written, too.',
      'does light hurt you|does light hurt it|do lamps hurt you|does light hurt':
        'Something is put out, very slowly, over the line. It isn’t hurt. Where the light falls it simply isn’t *there*. It’s taken back again, and counted.',
      'what does it like to do|what does it like|what do you like to do|what does dark like':
        '“The bit before people go to sleep,” says Maren. “They tell it things. They think that it’s only the *ceiling*.”',
      'did you know it was her|did you know it was her ilse|did you know it was maren|did you know it was your sister':
        '“I knew at the *M*,” says Ilse.',
      'has it been holding her|has it been holding her all this time|has it held her all this time|has it kept her all this time':
        '“It didn’t like to put me *down*,” says Maren. “It wasn’t sure where the floor was.”',
      'could it come up|could it come up with us|can it live with us|can it come home with us|could it stay with us':
        '“Where would we *put* it?” says Ilse. She looks up at all those windows. She’s a practical woman, and she is really trying to think.',
      'what was it like|what was it like down there|ask maren what it was like|ask girl what it was like':
        '“Like being held up to see a parade,” says Maren, “and then there *isn’t* one.”',
      'does anyone want to say sorry|anyone want to say sorry|will anyone say sorry|who wants to say sorry|do you want to say sorry':
        '“I’ll say it in *oil*,” says Ilse, “when I’ve got my voice.”',
      'is she alive|is maren alive|are you alive': '“I was only *waiting*,” says Maren.',
      'what can we give it|what could we give it|what would it like':
        '“Something that stays,” says Ilse. “A light. A name. Somebody to come down of an evening, and *say* things.”',
    },
  },
  cast: {
    ilse: {
      'how long you lamplighter|how long you do this|how long you here':
        '“Twenty years in March,” says Ilse. “I was going to be a *baker*.”',
      'what happened sister|what happened maren|where your sister': '“She answered,” says Ilse.',
      'how old sister|how old maren':
        '“Nineteen,” says Ilse. “I’ve passed her. I’ve gone on ahead. She’d be *furious*.”',
      'have you eaten|are you hungry|what you eat':
        '“I eat standing,” says Ilse. “Bread’s in the lamp box. Leave the heel.”',
      'do you sleep|did you sleep': '“With one lit,” says Ilse.',
      'where you live|where you from':
        '“Fourth Hang,” says Ilse. “Two rooms. You can see the Stair from the bed. I turned the bed round. I can *still* see it.”',
      'favourite|what you like': '“When the whole wall’s lit,” says Ilse, “and nobody’s up yet to *talk* about it.”',
      'are you married|did you marry': '“To that,” says Ilse, and nods at nine thousand lamps. “It doesn’t snore.”',
      'do you like pym|do you trust pym': '“With my life,” says Ilse. “Not with my *oil*.”',
      'are you putting out lamps|did you pinch|did you do it|is it you':
        'Ilse looks at her two black fingers for a good deal longer than a *no* takes. “I’ve been asleep on my feet,” she says. “I’d like it not to be me.”',
      'what you miss': '“Being the *younger* one’s sister,” says Ilse.',
      'which lamp did you only light once|which lamp light once|which lamp only once|what lamp only once':
        '“The one that my sister had with her,” says Ilse. “I keep the oil for it. It’s on the *shelf*.”',
      'did you ever lose somebody|did you ever lose somebody down there|did you lose somebody|have you lost anyone|who did you lose':
        '“One,” says Ilse. “I’d been told to hold her *hand*.”',
    },
    pym: {
      'how long you sell oil|how long you here|how old you':
        '“Seventy,” says Pym. “Or the ladle is. One of us was a *present*.”',
      'why you water oil|why water': '“One part in ten,” says Pym to the ladle. “They had *such* small bowls.”',
      'what ladle called|why you talk to ladle':
        '“Margaret,” says Pym. He lowers his voice. “She’d sooner not be *discussed*.”',
      'have you eaten|are you hungry': '“I’d soup,” says Pym. “She had some, too.”',
    },
    kestin: {
      'how you hear it|how long you hear dark|how long have you been talking to it|when did it start talking to you|how long you talk to it|when did it talk to you':
        '“Since I was five,” says Kestin. “It did my nose. I said, that isn’t my *nose*.”',
      'have you eaten|are you hungry': '“I had Tuesday’s,” says Kestin.',
      'what you want to be': '“Captain,” says Kestin. “Then she can have a *sit down*.”',
      'who your friend|do you have friends': '“There’s *it*,” says Kestin, and jerks a thumb at nothing whatever.',
    },
  },
};
