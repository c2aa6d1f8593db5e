/*
 * Holds the fixed replies that one story gives when a player types something outside its main
 * choices, as plain data with no logic of its own. The replies sit in two layers: `tale` is keyed
 * straight by player phrases, while `scenes` is first split by scene name and then keyed by
 * phrases in the same way. Some phrases occur in both layers with different replies, so a reply
 * depends on the layer it is read from as well as on the words typed. The import is type-only, so
 * it vanishes when compiled and this data brings in no story code at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Each key packs alternative phrases separated by `|`, all sharing one reply: `thanks` and `thank
 * bernie` sit in one `tale` key. The whole string is the property name, so the type checker
 * reports only identical full keys, not one phrase repeated in two keys. `tell joke` shows the
 * layering: `tale` answers with the goalkeeper on the wrong bus, `half-time` with “Punctual”.
 * Phrases are lower case and use the curly ’, which also needs no escape inside single quotes; a
 * straight apostrophe would make a different string. Scene names are lookup keys too, so renaming
 * one detaches its replies.
 */
export const fallowRoadReactions: StoryReactionsToPlayer = {
  tale: {
    'look in bucket|search bucket|what is in bucket':
      'There are two sponges in it, a whistle, and a set of teeth. “*Spare*,” says Bernie.',
    'look at clock|check clock|check time':
      'The clock over the tea hut stopped in 1988, at ten to five. It has been right for the *results* ever since.',
    'pet dog|stroke dog|pat dog|scratch dog|hug dog|cuddle dog|tickle dog|good dog':
      'You scratch the dog behind one ear. Its back leg starts to go. You have seen worse crosses, and paid for them.',
    'throw ball for dog|play fetch|throw stick|play with dog|kick ball to dog|pass to dog':
      'The dog takes it on the chest, looks up, and finds nobody in the middle. It gives you a look that you last had from an England manager.',
    'feed dog|give dog chip|give dog biscuit|give dog food|feed dog chips':
      'You give the dog a chip. It eats half, and noses the other half over to a pigeon. You make a note of that.',
    'hug bernie|give bernie hug|cuddle bernie|kiss bernie':
      'You go to put your arms round Bernie. She is there first. When you come out of it you are wearing a bib.',
    'hug saoirse|give saoirse hug|cuddle saoirse|put arm round saoirse':
      'Saoirse stands in it like a post. “Are you *done*?” she says, into your coat. It’s some time before it sounds like a question.',
    'hug tilly|give tilly hug|cuddle tilly|put arm round tilly':
      'You hug Tilly. She takes you cleanly, with both hands behind you, and says sorry.',
    'high five|high five everyone|high five bernie|high five team|high five saoirse|fist bump|high five tilly':
      'You put up a hand, and they queue for it. Somebody misses. Somebody always does. She goes round again, to the back.',
    'blow whistle|blow my whistle|whistle|blow whistle loudly':
      'You blow the whistle. Everybody stops. Out on the road a bus stops. They are all looking at you, to see what it was for.',
    'keepie uppies|keepy uppies|juggle ball|do trick|show off|kick ups|do skills|do trick with ball|do rabona|bicycle kick|do some skills':
      'You get to seven. It used to be three hundred. At eight the knee goes one way and the ball goes the other, and the dog has it.',
    'take penalty|shoot at tilly|take shot|shoot at goal|kick ball at tilly|take free kick|shoot|score goal':
      'You hit it low, and not very hard. It comes off Tilly’s back. “*Sorry*,” says Tilly, to the ball.',
    'stretch|do stretches|jog on spot|lunges|squats|touch my toes|stretch my legs|do some stretching':
      'You stretch. Something goes *ping*. Eleven women look, very kindly, at the floodlight.',
    'tie my laces|tie laces|do up my boots|tie shoelaces|lace my boots|tie my shoes':
      'You get down to do a lace. It takes you two goes to get up. For the second there happens to be an arm there. It’s Bernie’s. She is looking at the weather.',
    'tell joke|joke|make them laugh|knock knock|crack joke':
      'You tell them the one about the goalkeeper who got on the wrong bus. “I *know* her,” says Tilly.',
    'dance|do dance|celebration dance|practise celebration|slide on my knees|do worm|do aeroplane|celebrate|knee slide|dance in rain|do silly dance|punch air|punch the air':
      'You show them how it’s done, if one scores. You do the aeroplane. One after another they get behind you, with their arms out, not very high. “So *that’s* the noise,” says Bernie.',
    'selfie|take photo|team photo|take selfie|take picture|group photo|photo of team|film them|tiktok|instagram|team selfie':
      'They all get in. It takes some time. When you look at it afterwards Bernie is right at the edge, pointing at you.',
    'i’m cold|i’m wet|i’m soaked|freezing|hate rain|shake fist at sky|so wet|shiver|shout at rain|i’m freezing|it’s cold|i freeze|raining hard|it’s raining hard|so much rain|it’s pouring|pouring with rain|i’m soaking|i soak|soaking wet':
      '“It’s only *water*,” says Bernie, who has been telling it so since 1991. You are handed a bin bag, with holes for the arms. Somebody has done your number on it.',
    'umbrella|open umbrella|put up umbrella|share umbrella|get umbrella|hold umbrella':
      'You put up an umbrella. Nine of them are under it before it’s open. It’s the best *shape* that you have seen them in.',
    'make tea|bring tea|tea for everyone|hot chocolate|pass round flask|make everyone tea|get everyone tea|buy coffee|get coffees|cup of tea':
      'You do eleven teas. One of them hands hers on, without thinking, to the girl beside her. Then they both look at it.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|passed away|lost my mum|lost my dad|my nan died|my brother died|dad passed|my dad passed|dad passed last year|mum passed|gran passed':
      'Bernie puts up an arm. They all stop where they are, in the rain, with their hands behind them. It’s a minute, to the second. “*Right*,” says Bernie, and blows her nose on a corner flag.',
    'i hate football|don’t like football|football is boring|football is stupid|i prefer rugby|prefer tennis|never watched football|hate sport|football is dumb':
      '“Nobody *likes* it,” says Saoirse. “That’s not what it’s for.”',
    'don’t understand offside|don’t know rules|don’t know offside|explain offside|never understood offside|don’t get offside|offside rule|never played football':
      '“It’s like getting to a party too *early*,” says Tilly. It is much the best account of it that you have heard.',
    'picked last|bad at sports|hated pe|i’m rubbish at football|two left feet|can’t run|i’m unfit|useless at football|bad at football|i’m terrible at football|can’t play|always picked last|picked last at school|always last at school':
      '“You’d walk into *this* side,” says Bernie. She isn’t being nice. She has got out a pen.',
    'call my mum|phone my mum|text my mum|ring home|call someone|phone friend|call my dad|ring my mum':
      'You ring your mum. “Have you got a *vest* on?” she says. It carries. Eleven women look down their fronts.',
    'google tactics|look up tactics|watch youtube|football manager|google formations|ted lasso|read coaching book|youtube|google how to win|google it':
      'You look it up. *Press high*, it says, *and transition quickly through the thirds*. Bernie reads it over your arm. “Is it a *boiler*?” she says.',
    'i’m messi|like messi|i’m ronaldo|be like messi|i’m next pep|call me pep|like ronaldo|call me mourinho|sign messi|think beckham|bend it like beckham|like beckham':
      '“Who’s she *play* for?” says Tilly.',
    'resign|i resign|i’m out|this is too hard|i’m done|find someone else|get another manager':
      '“You can’t,” says Bernie. “We’ve done you a *peg*.” She shows you. It is a nail. Over it, in gloss paint, it says GAFFER, and it has a little tray for drips.',
    'bribe referee|bribe ref|cheat|rig match|poison other team|sabotage other team|pay ref|steal their kit|nobble them':
      '“We *tried* that,” says Bernie. “He gave us the fiver back. He said that it wouldn’t be fair on the fiver.”',
    'find more players|sign new player|recruit players|transfer|sign someone|find new players|hire players|get better players|recruit|need more players|buy players':
      'You put a card up in the chip shop. There is one answer by the evening. It says *NO*, and it’s signed *All of us*.',
    'mend net|fix net|sew net|repair net|fix goal net':
      'You mend the net. It’s somebody’s front-room curtains. “Them were my mam’s,” says Bernie. “She never missed a *thing* from behind them.”',
    'you’re great tilly|good job tilly|encourage tilly|believe in you tilly|it’s ok tilly|tell tilly she’s good|don’t worry tilly':
      'Tilly looks at that for a moment, and puts it away inside one of her gloves. There is plenty of room.',
    'nice shot saoirse|good shot|great shot|you’re amazing saoirse|nice one saoirse|you’re brilliant saoirse|great kick|impressive':
      '“It hit the *post*,” says Saoirse. You say that it hit it very well. She goes away to do another, and her ears are red.',
    'tackle saoirse|race saoirse|one on one|take ball off saoirse|challenge saoirse|tackle her|steal ball from saoirse|nutmeg saoirse|dribble past saoirse':
      'You go in for it. You have read her eyes, and her hips, and the foot that she is standing on. She’s through your legs. She says *sorry* on the way, which is worse.',
    'sit down bernie|rest bernie|bernie rest your knee|look after bernie|help bernie|bernie take break|bernie sit|get bernie chair':
      'You put a crate down behind Bernie. She goes on talking for some time, on her feet. Then there’s a sort of creak, and she’s still talking, a foot lower down.',
    'carry kit|help carry|wash kit|do laundry|collect balls|carry bag|help with kit|carry kit bag|pick up balls|tidy up|clean up|clean boots':
      'You take the other handle of the kit bag. Bernie goes on for a few yards as if she had all of it. “*Oh*,” says Bernie.',
    'my birthday|it’s my birthday|birthday today':
      'You get the bumps. They do you by age, and lose count at thirty, and put you down very carefully on the good leg.',
    'my daughter plays|my son plays|i’ve got kids|my daughter|my kid plays|my sister plays|my son':
      '“Any *good*?” says Bernie. “Free *Saturday*?”',
    'pray|say prayer|pray to god': '“She’s under the far flag,” says Bernie. “Speak *up*.”',
    'flirt with saoirse|date saoirse|kiss saoirse|flirt|ask saoirse out|you’re cute|wink at saoirse':
      '“I’ve *training*,” says Saoirse. It is the only excuse that she has ever needed, and she has never before gone that colour with it.',
    'kick bucket|stand on bucket|sit on bucket|bang bucket|bang on bucket|bang it|bang it louder':
      'The bucket says what it thinks. Two of them sit down, one of them stands up, and the baker puts her hand in her bag for the register. They have all been to the same *school*.',
    'need wee|need toilet|need pee|need loo|go to toilet|find toilet|where’s loo|need to pee':
      'There is one. It’s behind the tea hut, and has a goose in it. You come back rather soon. “She likes you to *knock*,” says Bernie.',
    'fix crossbar|mend crossbar|repair crossbar|nail crossbar|tape crossbar|new crossbar|build new crossbar':
      'You hold up one end, and Bernie tapes the other. It’s a good inch lower on your side. “Leave it,” says Bernie. “We only let them in on the *right*.”',
    'hide behind bernie|hide|run away|hide behind bench|hide behind tilly|hide in tea hut':
      'You get behind the nearest thing. It’s Tilly. She has had the same idea about you. You go round one another twice.',
    'my knee hurts|knee hurts|ow my knee|rub my knee|my knee is killing me|knee is killing me|hurt my knee':
      'Bernie looks at your knee, and you look at Bernie’s. Nobody says anything. It’s like two people in a waiting room who have both brought the same *magazine*.',
    'smile|grin|smile at them|wink|wave|wave at them|thumbs up|smile at everyone|give thumbs up':
      'You do it to the whole lot of them. It goes along the line like a dropped tray. The last one has no idea what it was, and does it at the dog.',
    'laugh|giggle|burst out laughing|start laughing|lol|haha':
      'You laugh. Three of them look round, to see what went in.',
    'cry|i’m crying|start crying|sob|tear up|burst into tears|weep':
      '“That’s *rain*, that is,” says Bernie. She goes and stands where it might be.',
    'scream loudly|scream at sky|let out scream|shout at everyone|scream|yell|shout':
      'You let one out. Over the road a bathroom light goes on. “*Bernie?*” calls a man. “It’s not *me*!” calls Bernie.',
    'wtf|what hell|omg|this is mad|this is crazy|this is insane|oh my god|holy shit|shit|what have i done|oh my days|lord help us':
      '“Don’t *think* about it,” says Bernie. “If you start to think about it, you notice the curtains.”',
    'sorry|i’m sorry|say sorry|apologise|my fault|sorry about that|sorry everyone|i apologise':
      '“There’s a *jar* for that,” says Bernie. It’s for the roof. Tilly has done most of one side.',
    'clap|applaud|cheer|start clapping|clap for them|give them round of applause':
      'You clap. They all look at their boots. It has only ever happened to them by mistake.',
    'thank you|thanks bernie|thank bernie|thank you bernie|thanks|cheers bernie|thank everyone|thanks everyone':
      '“What *for*?” says Bernie. You start to tell her. She blows the whistle until you have stopped.',
    'calm down|calm down everyone|stay calm|deep breath|everyone calm down|relax|don’t panic|breathe':
      '“We’re *calm*,” says Bernie. “Look at them. They’re that calm there’s moss.”',
    'shake bernie’s hand|shake hands with bernie|shake bernie hand|handshake bernie|offer bernie my hand':
      'You shake Bernie’s hand. When you get yours back there’s a whistle in it.',
    'pretend my knee is fine|pretend i’m fine|hide my limp|walk it off|pretend knee doesn’t hurt|act like knee is fine':
      'You walk as if you had two good knees. Bernie walks beside you, as if she had. From a distance it must look like a *parade*.',
  },
  scenes: {
    opening: {
      'look at tape|his tape|hold tape':
        'He lets you hold the end. It goes from the corner flag to where the exit will be. He has walked all the way round the penalty spot, so as not to tread on it.',
      'read clipboard|look at clipboard|see drawing|look at drawing':
        'There are forty-one little boxes, and a tree. Behind the tree, where nobody would look for it, he has drawn a very small *goal*.',
      'look in dressing room|go to dressing room|enter dressing room':
        'There are eleven pegs, and a mirror with a sock over it. *We are a TEAM*, somebody has painted on the wall. Somebody else has put *ish*.',
      'shake hands with everyone|shake hands with all|shake hands with them|shake hands with every one|names wrong|get names wrong|get all names wrong':
        'You get nine of them wrong. They’ve all decided to be whoever you say. Tilly will be Denise until *Thursday*.',
      'hello ladies|hi everyone|introduce myself|hello team|hi team|evening all|my name is|hello everyone|hi ladies|hi all|hello|hi|hey team|good evening|hey everyone|i’m new manager|evening|evening ladies|nice to meet you|nice to meet you all|i’m your new boss|i’m new boss|i’m your new coach|i’m your new manager|alright girls|morning girls':
        '“*Hello, gaffer*,” they say, in eleven different keys. The one with the chips comes in last, round a chip.',
      'pass ball back|pass to saoirse|pass it back|kick ball back|kick it to saoirse|return ball|pass ball to saoirse|kick it back|roll it back|pass ball':
        'You pass it back to her. It goes quite straight. Saoirse looks at it, there at her feet, as one looks at a parcel for next door.',
      'kick it in net|kick ball at goal|shoot at goal|kick it hard|smash it in|score|shoot at net|take shot at goal|boot it|volley it|boot ball in goal|boot it in goal|boot ball':
        'You let it go, with the left. It’s in, clean, under what there is of the crossbar. Nobody says a word. It’s a long time since anybody was at *that* end to see one.',
      'pick up ball|hold ball|pick ball up|grab ball|catch ball|take ball in my hands':
        'You pick it up. “*Handball*,” say eleven voices, before they can help it.',
      'could be worse|not so bad|seen worse|only thirty|can only get better|worse things happen|things can only get better|it’s only football|it’s only game|not that bad|well could be worse':
        '“*Where?*” says the one with the chips. She’d like to know.',
      'laugh|laugh at them|lol|burst out laughing|giggle|start laughing|haha':
        'You laugh. There’s a bad second. Then somebody at the back says, “It *is*, though, isn’t it?” and there are two of you.',
      'get off my pitch|shout at hi-vis man|tell man go away|chase him off|tell him leave|kick hi-vis man out|get rid of man|tell man to stop|stop measuring|oi mate|we’re still using this|clear off|clear off mate|go away mate|sod off|stop measuring mate':
        '“*Oi*,” you say. The man in hi-vis steps back over the touchline. He bends down, and puts right the bit that he has smudged.',
      'kick ball at hi-vis man|aim at hi-vis|kick ball at man|throw ball at him|hit man with ball|kick it at him|kick ball at him|kick it at hi-vis guy|kick it right at man|kick it at hi-vis man|kick it at hi vis man|kick ball at hi vis|kick at tape measure|hit tape measure|kick ball at tape':
        'It takes the clipboard clean out of his hand. “*Top* corner,” says the man in hi-vis. He looks quite shaken. It was only that it was true.',
      'put chips down|stop eating chips|no chips|confiscate chips|put chips away|no eating|no food at training|throw away chips|no more chips|chips away':
        'You hold out your hand for the chips. She looks at it. So do the other ten. It’s the first thing that you have seen them defend.',
      'listen up|gather round|attention please|quiet please|right listen|come closer|huddle up|come here everyone|gather round everyone|listen everyone|everybody listen':
        'They gather round. It takes you a moment to see what’s odd. They have all stopped just as far from one another, like starlings on a wire.',
      'i’m not manager|wrong person|i’m not gaffer|there’s been mistake|only came to watch|i’m lost|don’t know what i’m doing|i’m not qualified|i can’t do this|i’m not your gaffer':
        '“That’s what the *last* one said,” says Bernie. “She’s on the wing.” Somebody waves.',
      'huh|huh yourself|nod to saoirse|smile at saoirse|hi saoirse|nod at saoirse|hello saoirse|look at saoirse|wink at her':
        '“Huh,” you say. It’s the longest talk that Saoirse Flynn has had with a manager. She puts up her hood, to think it over.',
      'we can win|we’re going to win|we will win saturday|let’s win this|we’ll win|we can do this|going to change that|we’re going to turn this around|turn this around|tell them we’ll win|we’ve got work to do|work to do':
        '“Win *what*?” says somebody. She isn’t being funny.',
      'this is hopeless|no chance|we’re doomed|you’re terrible|we’re going to lose|you’re all rubbish|oh god|hopeless|what mess|worst team ever|you’re awful|oh no|what shambles|shambles|lot of losses|that’s lot of losses|that’s bad|thirty losses|ouch|wow|terrible record|pitch is disgrace|this pitch is disgrace|disgrace|what dump|what state':
        '“That’s *our* line,” says the one with the chips.',
      'do it again|another ball|throw me another|again|one more|kick me another|send another|hit me again':
        '“Again,” you say. One comes out of the dark, a good deal harder. You kill that as well. “It’s the *coat*,” says somebody. “It must be the coat.”',
      'look at ball|stare at ball|stand on ball|look at my feet|look down at ball|roll ball':
        'You look at the ball, and it looks at you. Six years. It hasn’t changed at all. You move your weight, a little, to the leg that it likes.',
      'steal chip|have chip|take chip|eat chip|grab chip|chips please|can i have chip|nick chip':
        'You take one. “*One*,” says the girl. She moves the bag to her other side. After a bit she moves it back.',
      'sit on bench|sit down|sit down on bench|take seat|sit on ground|lean on post':
        'You sit down. So, after a moment, do all of them, in the mud. Bernie looks along the row. “They’ll do what you *do*, then,” she says. “I’d get up.”',
      'count them|count players|i count ten|only ten|there are ten|that’s not eleven|count team':
        'You count. It’s ten. You count again, and it’s twelve, and one of those is wagging. “We find it’s best to *leave* it,” says Bernie.',
      'start from zero|we start from zero|fresh start|clean slate|new beginning|new start|forget thirty|starts today|it all changes today|from now on':
        '“*Nil*,” says somebody, thoughtfully. It goes along the line. It’s a number that they know well. They’ve just never had it at the *start*.',
      'too old for this|i’m too old|i’m old|i’m retired|too old|not as young as i was|i used to play|i haven’t played for years|six years|i’m out of shape|used to be good|i used to be good':
        '“Left back’s *fifty*,” says Bernie. She seems to be speaking of somebody else. “She’s like a gazelle. It’s only that she has to be *told*.”',
      'salute|salute them|bow|bow to them|curtsy|clap|clap them|give round of applause':
        'You do it. Two of them do it back. The one with the chips has no hand free, and does it with a chip.',
      'you’re my team|my team now|you’re my team now|we’re team|we’re family|we’re in this together|i’ve got your backs|i’m on your side|i’m with you':
        '“*Are* we?” says somebody. She has looked behind her. It’s a way that they all have, when anything nice is said: they look to see who’s coming in.',
      'take my coat off|take off my coat|take off coat|roll up my sleeves|get changed|put on kit|give me shirt|take off my jacket':
        'You take off your coat. There’s nowhere to put it. A girl holds out her arms for it, like a goalpost, and somebody kicks a ball between them, and for one second there’s a *cheer*.',
      'give girl my coat|give one with chips my coat|lend her my coat|put my coat round her|offer her my jacket|she’s soaked':
        'You put your coat round the one with the chips. She does it up to the chin. After a moment a hand comes out at the collar, with a chip in it, for you.',
      'hit crossbar|boot ball at crossbar|aim at crossbar|boot it at what’s left of crossbar|knock crossbar down|smash crossbar':
        'You hit the half that’s there. It rings. The other half of the half comes down, quite slowly. “That’s *Thursday* warm,” says Bernie.',
      'take bucket off bernie|grab bucket|pick up bucket|take bucket|steal bucket|lift bucket':
        'Bernie lets you have the bucket. She watches you look for the place to hit it. “Bottom,” she says. “The sides are only *opinions*.”',
      'sorry i’m late|i’m late|late and unfit|am i late|sorry for being late|traffic was bad':
        '“*Late?*” says Bernie. “We’d one in April who’s still parking.”',
      'thirty nil lovely number|lovely round number|nice round number|round number|at least it’s round number':
        '“It’s the *nil* that’s round,” says Tilly. She has seen most of it from behind.',
      'get dry|dry off first|get out of rain|get under stand|shelter from rain|find somewhere dry|go inside':
        'You all get in under the stand. It’s nine foot long. They go in by turns, half a minute each, and nobody has to be told whose it is. It’s a pity that one can’t do *that* with a ball.',
      'not shouting|i won’t shout|i don’t shout|not going to shout|i’m not shouter|never shout|not shouting at anyone|i’m not shouting at anyone':
        '“You needn’t,” says Bernie. “I do that. It’s like having a *dishwasher*.”',
      'hands up who won anything|who has ever won anything|anyone ever won anything|won anything at all|hands up winners':
        'One hand goes up. “Meat raffle,” says the baker. “1994.” There’s a murmur. Somebody asks her what it was *like*.',
      'tell him penalty spot|parked on penalty spot|standing on penalty spot|you’re on penalty spot|tell hi-vis he’s on pitch|tell hi vis he’s parked':
        'You tell the man in hi-vis what it is that he’s standing on. He gets off it backwards, and takes his helmet off.',
      'don’t turn up|not turn up|don’t show up|can’t lose if we don’t turn up|skip match|can’t lose thirty-one|don’t play':
        '“We *tried* not turning up,” says Bernie. “They gave it to the others, three–nil. It was our best result since March.”',
      'move pegs|move his measuring pegs|move his cones|pull out pegs|shift pegs|move pegs to left|kick pegs over':
        'You move his pegs a couple of yards over. He comes along, and counts, and writes it down. According to the council you now have a bigger pitch than *Wembley*.',
      'take tape measure|steal tape measure|grab his tape|hold other end of tape|pull his tape|hide tape measure|cut tape':
        'You get hold of the other end of his tape. He doesn’t pull; he’s too well brought up. “Hundred and five metres,” says the man in hi-vis, and looks at you along it. “That’s *regulation*.”',
      'look from other end|look at it from other end|great score from other end|depends how you look at it|upside down score|read it backwards':
        'They try that. Several of them bend down, and look at it between their knees. “It’s still *raining*,” says somebody.',
      'hide ball up my shirt|ball up my shirt|ball up my jumper|put ball under shirt|hide ball|stuff ball up shirt':
        'You put the ball up your shirt. “*Congratulations*,” says Bernie. “You’ll still be all right for Saturday?”',
      'look at scoreboard|read scoreboard|check scoreboard|change scoreboard|look at score':
        'You look at the scoreboard. HOME, it says, and a nail. AWAY has two nails, and a *stepladder*.',
      'look at league table|check league table|show me table|see league table|where are we in table':
        '“We’re on the back,” says Bernie, and turns it over for you.',
      'make bernie captain|make saoirse captain|pick captain|choose captain|give her armband|captain’s armband|make you captain':
        'You hold up the armband. It’s a sock with no toe. Ten of them have found something to look at in the sky. “It’s not that it’s *heavy*,” says Tilly.',
    },
    training: {
      'you’re ashamed|ashamed of losing|you are ashamed':
        '“Not of the *losing*,” says Bernie. “It’s the walk back to the middle, after. You don’t know where to put your face.”',
      'count cones|how many cones':
        'You put out twelve. There are seven. The dog’s looking at the sky, and there’s something orange about his *smile*.',
      'watch them play|watch team|watch game':
        'You watch. Somebody gets the ball; and ten people look at their boots, as one does on a bus, when a stranger starts to *sing*.',
      'throw ball to tilly|throw tilly ball|kick ball to tilly':
        'You throw it, underarm. Tilly shuts her eyes, and it lands in her gloves. “Did it go *in?*” says Tilly.',
      'check boots|look at boots|their boots':
        'Four pairs don’t match, and one’s a wellington. Saoirse’s are spotless. She does them with a toothbrush, when she thinks that everybody’s *gone*.',
      'ask who she’d pass to|ask saoirse who she’d pass to|who she’d pass to if she had to':
        '“The *wall*,” says Saoirse. “It gives it back.” She has looked round, all the same, to see who there is.',
      'face each other|stare at each other|pair up|eye contact|look in eyes|stand in pairs|get in pairs|look each other in eye|make eye contact|look at one another|pair up everyone|everyone pair up|get in pair|eyes up|eyes up ladies':
        'You put them in pairs, face to face. They do try. They look, with the greatest goodwill, at one another’s *ears*.',
      'move it|come on ladies|hurry up|tell them off|run faster|shout run faster|shout run|yell run faster|yell faster|run faster ladies|shout|yell|shout at them|scream at them':
        'You shout. They go faster. They go faster in eleven different directions, and one of those is through a hedge.',
      'join in|demonstrate|show them how|play with them|train with them|run with them|show them|lead by example|i’ll show you|run alongside':
        'You get in among them. You have the ball, and you look up for somebody, as one does. There are ten backs. It’s like being at a bus station.',
      'well done ladies|good job|great work|you’re doing great|good effort|keep going|nice work|good work ladies|great job team|good try|encourage them|you’re amazing|doing amazing|all doing amazing':
        '“Who, *me*?” they say. All of them say it, and so low that you take it at first for the rain.',
      'passing drill|practise passing|pass to each other|pass drill|pass it to each other|make them pass|passing practice|pass ball around|tell them pass|demonstrate pass|show them pass':
        'You have them pass. Each one hits it to where the next one was. It’s very polite. It’s like watching people hold doors for somebody who has gone home.',
      'chase dog|stop dog|save cones|get cone back|take cone off dog|grab cone|dog drop it|drop it|tell dog no|take cone from dog|get cone off dog|cone off dog':
        'You get hold of the other end of the cone. The dog looks at you along it. It has all night, and fewer plans for its teeth.',
      'play music|put on music|play abba|music|turn on radio|blast some tunes|disco|put on abba|abba':
        'Somebody does it with a car, and both doors open. They run in time. Nobody has told them to, and nobody looks to see whether anybody else is.',
      'trust fall|trust falls|trust exercise|blindfold them|blindfold|catch each other|team building|trust game|bonding exercise|team bonding':
        'You do the one where somebody falls back, and the others catch her. Bernie goes first. “*Mine!*” say ten women, and all of them step aside for one another. It’s soft, fortunately. It’s mud.',
      'group hug|huddle|circle up|team hug|hug everybody|get in huddle|huddle up|stand in circle|make them hug|hug each other':
        'You get them into a huddle. It has eleven heads in it, all pointing down. “What are we *looking* at?” says somebody in the end. “There’s a worm,” says Tilly.',
      'name badges|write names on shirts|labels|name tags|write their names|names on shirts|give them name badges':
        'You do them all a badge, in felt pen. In a quarter of an hour the rain has been at it, and they are eleven people called *Sa*.',
      'play tag|play bulldog|play game|stuck in mud|play it|play games|duck duck goose|fun game|make it fun|do something fun|british bulldog|make it game':
        'You play It. There is a whole half minute of shrieking. Then somebody’s caught, and says sorry, and they all stand about until you think of something else.',
      'go to pub|pub|buy round|buy them drinks|take them to pub|buy everyone drink|drinks on me|get pizza|buy pizza|send them to pub|send everyone to pub':
        'You say the pub. There’s very nearly a cheer. “We’re *barred*,” says Bernie. “It was the quiz. We came last, and there was *crying*.”',
      'head in my hands|facepalm|sigh|put my head in my hands|despair|shake my head|cry|groan|bang my head|sigh deeply|deep sigh|that was rubbish|well that was rubbish':
        'You put your head in your hands. When you look up all eleven of them have done it. It’s much the most *organised* that they have been.',
      'tell story|tell them about my knee|talk about old days|tell them about cup final|tell them my story|back in my day|motivational speech|inspire them|tell them about myself':
        'You tell them about a night in Sheffield, and a goal from forty yards. They are very quiet. “And did somebody *pass* it you?” says the baker. You have to think.',
      'call it day|stop training|go home|enough for today|that’s enough|finish early|send them home':
        '“We’ve the light till *nine*,” says Bernie. “My cousin’s on the meter. He’s got his foot on it.”',
      'set up goals|fix cones|new cones|use chips as cones|use shoes as cones|use boots as cones|use jumpers|jumpers for goalposts|put out more cones|buy more cones|more cones|get more cones':
        'You put out your shoes instead. The dog considers them. It’s a dog of some experience. It lies down, with its chin on the left one, and shuts its eyes, and *waits*.',
      'warm up run|do warm up|warm up|run laps round pitch|jog round pitch|go for run|do lap|star jumps|press-ups|burpees|do burpees|make them do burpees|sit-ups':
        'Off they go. It’s a good-looking run, for about a lap. Then you see that they are all keeping just the same distance behind the one in front, and that there’s nobody in front.',
      'say your name|everyone say your name|tell me your names|names please|introduce yourselves|go round and say names|call register|take register':
        'They say them. It’s like a register. Two of them say *here*, and one says *sorry*.',
      'share feelings|talk about feelings|sit in circle|sharing circle|talk about your feelings|open up|therapy':
        '“*Fine*,” says the first of them. “Fine,” says the next. It goes the whole way round, like a cold. The eleventh is the girl who missed her bus. “*Wet*,” she says, and everybody looks at her boots with respect.',
      'slip in mud|fall over|slip over|fall in mud|trip over|fall on my face|slide in mud|fall flat on my face':
        'You go down flat. Nobody says a word. A hand comes down to you from the left, and another one from the right. Then their owners see each other, and both let *go*.',
      'run holding hands|hold hands and run|everyone hold hands and run|run in chain|run hand in hand|hold hands|make them hold hands|no letting go':
        'They run in a chain, hand in hand, with Tilly on the end. It’s like a gate in a wind. At the corner flag she leaves the *ground*; but nobody has let go.',
      'everyone stop|stop there|freeze everyone|stop everybody|stop right there|stand still|stop':
        'They stop where they are. It’s like a photograph of eleven people who have each lost a *contact lens*.',
      'not your fault|isn’t your fault|defeats aren’t your fault|don’t blame yourselves|nobody’s fault|thirty defeats isn’t your fault':
        '“Whose is it, then?” says somebody. They look at the dog. The dog looks at the *wind*.',
      'pass to someone you like|pass to friend|pass it to your favourite|pass to best friend|pass to who you like':
        'Nobody moves. Ten of them have gone pink. Then Tilly picks the ball up, walks over with it, and gives it to the *dog*.',
      'dog only one tackling|dog in squad|dog’s in squad|sign dog|dog best player|dog in team|put dog in team|pick dog':
        '“He’s been in it since August,” says Bernie. “He’s the only one who’s ever *early*.”',
      'tell worst game|tell them about worst game|worst game i ever played|my worst match|tell them my worst moment|worst game of my life':
        'You tell them about Grimsby, away: two own goals, and then the *elastic*. They have all come closer. It’s the first thing they’ve been told about football that they could have done themselves.',
      'shout each other’s names|call each other’s names|shout names|call out names|shout name when you pass':
        '“*SANDRA!*” they shout. Four heads come up. One of them is the dog’s.',
      'cone on my head|put cone on my head|wear cone|cone as hat|wear cone as hat|coach with cone on my head':
        'You put a cone on your head. They listen to every word. It’s only when you take it off that they go back to looking at the *ground*.',
      'tie them together|tie them in pairs|tie legs together|three-legged race|tie scarves together|tie them with scarves':
        'You tie them up in twos. It’s all elbows. “Left,” says somebody. “*Whose?*” says somebody else; and with that the back four have had their first conversation.',
      'pass to voice|close your eyes and pass|everyone close your eyes|pass with eyes shut|pass blind|pass to sound':
        'They shut their eyes. “Over *here*,” says somebody, and the ball goes there as straight as a letter. Then they all look, to see who that was, and nobody will own up.',
      'say one nice thing|say something nice|one nice thing about each other|compliment each other|nice thing about whoever’s left|give compliments|say nice thing about person next to you':
        '“She’s got a nice *car*,” says the first. It goes round. By the end you know of two cars, a fringe, and a mother in Rhyl; and eleven women are looking at their boots, in a glow.',
      'run like someone behind you|run like someone’s behind you with bill|you run like|run like you’re being chased|run like you owe money':
        '“There *is* somebody,” says the baker. “It’s the gas.”',
      'bernie dance|send bernie to middle|make bernie dance|send bernie to dance|bernie stand in middle|bernie show them dance':
        'Bernie dances. It’s mostly arms. One after another they leave off running, and come and stand round her, just as near as one stands to a *bonfire*.',
      'cones as megaphones|use cone as megaphone|shout through cone|megaphone|use leftover cones|talk through cone':
        'You hand out the cones. “MINE!” goes the left wing, through hers. “SORRY!” goes Tilly, through hers. Out on the ring road a lorry pulls *over*.',
      'lie down in centre circle|lie down in mud|lie on pitch|lie down|lie on grass|play dead':
        'You lie down in the centre circle. They run round you. They do it for eleven minutes, and rather neatly. “Was that a *drill*?” says Bernie afterwards.',
      'five-a-side|two teams|split into teams|play match|practice match|pick two teams|hand out bibs|bibs on':
        'You pick two sides, and let them play. They’re so used to it that they *both* lose.',
      'mirror each other|copy each other|copy person opposite|mirror drill|do what she does|copy me':
        'You have them copy each other. Within a minute all eleven of them are standing with their hands on their hips, waiting for somebody to *start*.',
    },
    posts: {
      'count shots|how many shots|keep score':
        'Eleven have gone in, and one has hit you. She’s counting, too. She’s only counting the *posts*.',
      'know if you’ve had your tea|ask if she’s had her tea|want to know if you’ve had tea':
        '“It’s in the oven,” says Saoirse. *Post.* “It can’t get any *harder*.”',
      'ball with my face|with my face|hit in face|save it with my face|face save|catch it with my face':
        'It leaves a hexagon. “That’s the first that you’ve *stopped*,” shouts Saoirse. She has come three steps nearer, to see whether you’re all right, and has to pretend that she was after the ball.',
      'want somebody to play with|want someone to play with|want to play with you|play with me':
        'The ball stays where it is. She’s looking at the place next to her on the spot, as if somebody had asked her whether it was *taken*.',
      'go home saoirse|it’s late|get some sleep|you should rest|go to bed|time to go home|you need rest|get some rest|call it night|go home':
        '“*You* go home,” says Saoirse. Neither of you has moved. It’s very nearly cosy.',
      'bring her food|share chips|give her chips|offer chips|give saoirse food|give her coat|bring saoirse tea|give saoirse chips|offer saoirse drink|give saoirse water|offer her tea|give saoirse my coat|put kettle on|make tea|make her tea':
        'You put it down on the penalty spot, and go back to your line. She goes round it for a while. Then she sits down beside it, with her back to you.',
      'say nothing|stand there|stay there|wait|keep standing|stand still|stay in goal|don’t move|just stand there|stand my ground|keep quiet':
        'You stay where you are. The next one is softer. It’s still in the top corner, but it goes there as if it had been *asked*.',
      'i want to help|help you|i’m here to help|want you to be happy|i want to help you|let me help|i care about you|i just want to help':
        '“*Don’t*,” says Saoirse. It comes straight at your head. You do notice that she has left you time to duck.',
      'i want nothing|nothing|don’t want anything|i don’t want anything|want nothing from you':
        '“Everybody wants *something*,” says Saoirse. She puts the ball down. She looks at it, and puts it down again, an inch to the left.',
      'want to win|i want to win|we need you|i need you|team needs you|win on saturday|i want us to win|i want goal|save club|need you saturday':
        '“You’ve *got* me,” says Saoirse. “Three a week. Three’s what I do.” She kicks a bit of mud off the spot. “It’s never three,” she says, “is it?”',
      'good shot|nice one|great goal|amazing shot|nice shot|good goal|top corner|great strike|clap':
        '“You weren’t even *trying*,” shouts Saoirse. You hold up your hands. It says *SIZE 5* across both of them, backwards. She comes a yard nearer, to read it.',
      'swap places|you go in goal|let me shoot|swap|i’ll shoot|you in goal|switch places|let’s swap|let me try':
        'You change round. You hit one, off the good leg. It isn’t up to much. She could stop it in her sleep. She lets it in, and is *furious*.',
      'tell about my knee|know how you feel|i’ve been there|tell her my story|i missed too|i lost final too|tell saoirse about my injury|same happened to me|happened to me|i understand|i know how it feels|tell her about my knee|i was you once|i was like you|you remind me of me|i was just like you|tell her how i did my knee|how i hurt my knee|how i did my knee|tell knee story':
        'You tell her about the ninety-fourth minute. You leave out the crowd. “And who did *you* blame?” says Saoirse. The ball has stopped, under her foot.',
      'call your friend|ring her|text your friend|phone her|call niamh|text niamh|talk to niamh|call her|you should call her|talk to your friend':
        '“And say *what*?” says Saoirse. “Hiya, it’s me, you missed?” She has the phone out, though. It’s to see what time it is. She goes on seeing what time it is.',
      'take ball|hide ball|steal ball|hold on to ball|keep ball|sit on ball|won’t give ball back|grab ball|hold ball|don’t give it back|kick ball away':
        'You get the ball, and sit down on it. She has nothing to kick. She looks at her feet, as if somebody had handed them to her to hold.',
      'i’m tired|sit down|my hands hurt|lie down|ow|that hurt|fall over|ouch|lean on post|stop please|enough|need rest|i need break|sit in mud|sit down in mud|sit on ground':
        'You sit down on the line. One goes in over your head. “Get *up*,” says Saoirse. “I can’t do it if you’re *small*.”',
      'turn off light|switch off floodlight|lights out|turn off floodlight|turn lights off|kill lights':
        'You find the switch. It goes dark. *Post*, says the dark.',
      'sorry|i’m sorry|apologise|i’m sorry saoirse|sorry saoirse|sorry about what happened|sorry that happened':
        '“What are *you* sorry for?” says Saoirse. She waits. You would think that she had a list, and was looking down it for a name.',
      'shout back|stop shouting|calm down|yell back|calm down saoirse|yell at saoirse|shout at saoirse|shout at her|don’t shout':
        'You shout back. Afterwards you can’t think what. It goes all round the ground, and comes in again off the tea hut, and you both stand there like people who have broken a window.',
      'you’re best|you’re talented|you could go pro|you’re special|you’re amazing|you’re wasted here|so talented|you could play for anyone|best player i’ve seen':
        '“They *said*,” says Saoirse. Post.',
      'hit crossbar|bet you can’t hit bar|crossbar challenge|hit bar|bet you can’t|dare you|bet on bar|hit bar again':
        '“Bet you can’t hit the *bar*,” you say. She looks at it. Half of it isn’t there. She hits that half.',
      'dive for ball|try to save it|dive|catch ball|block shot|catch it|jump for ball|stop ball|block it|dive left|dive right':
        'You dive. It’s mostly falling. By the time that you’re down it has been in for a while. “You went the *right way*,” says Saoirse, as one might say that there was a letter.',
      'throw ball back|kick ball back|roll ball back|give ball back|pass ball back|return ball|throw it back':
        'You roll it out to her. It stops at her boot. She doesn’t hit it at once. You get the idea that nobody has ever sent her one that was *meant*.',
      'get food|get some food|let’s get food|get chips|go for chips|let’s eat|go for drink|go to pub|buy you dinner':
        '“I live *over* the chip shop,” says Saoirse. “I’m not hungry. I’ve not been hungry since I was nine.” Her stomach says something. She kicks a ball, so as not to hear it.',
      'pass to bernie|want you to pass to bernie|pass to others|pass to someone|pass to your team|share ball|trust your team|trust team|play with team|i want you to pass|want you to pass|trust us|want you to trust us':
        '“They *drop* it,” says Saoirse. She has her back to you. “And then they look at you. Like you’re the one that’s—” She wipes the ball, on a sleeve, all the way round. “They’ve no right to be so *nice*,” she says.',
      'break my fingers|you’re going to break my fingers|you’ll break my hand|i need gloves|get gloves|wear gloves':
        '“Then use your *feet*,” shouts Saoirse. You show her the knee. She stops, with the next one all lined up. She hits it to your good side. She’d say that she had *missed*.',
      'walk up to her|go to her|walk to saoirse|go over to her|step closer|walk towards her|go to saoirse|approach her|get closer|walk out of goal|come out of goal|leave goal|step out of goal':
        'You come off your line. She picks up the ball, and holds it in front of her, like a person on a bus with a cake. You stop at the penalty spot. That seems to be about as near as one gets.',
      'not leaving|i’m not leaving|not going anywhere|i’ll stay all night|i’ve got all night|i can do this all night|i’m not going|not going away|i won’t leave|not going home|won’t go home|not going home until you do|stay until you go home|not going home til you do':
        '“They all *say* that,” says Saoirse. She looks at her watch. She hits another. A good deal later you see her look at it again, and at you, and put it in her pocket.',
      'not your fault|it wasn’t your fault|don’t blame yourself|you were only sixteen|you did right thing|you did nothing wrong|it was good pass|good pass':
        '“It was a *perfect* pass,” says Saoirse. “That’s what they put. In the paper.” She has got it out before she knew. “*Perfect*,” she says, and kicks the post with her foot.',
      'laugh|smile|shrug|smile at her|giggle|grin|laugh at her|shrug at her':
        '“What’s *funny*?” says Saoirse. You’re standing in a goal made of curtains, in the dark, with a stud mark on your forehead. She looks at that for some time. “*Right*,” she says.',
      'walk off|leave|walk away|i leave|leave her alone|turn my back|i’m going home|walk away from goal':
        'You get as far as the halfway line. It’s very quiet behind you. Then a ball comes past, not fast, and stops just in front of your *foot*.',
      'not scared of you|i’m not scared of you|not afraid of you|you don’t scare me|i’m not afraid of you|you don’t frighten me':
        '“You *should* be,” says Saoirse. She says it quite sadly. She has a run-up like a train, and at the end of it she puts the thing a yard wide, and looks at her foot.',
      'save with my face|stop it with my face|hit me in face|let it hit my face|hit in face on purpose|head it away|take one in face':
        'It gets you full on the nose. It’s a save. “That’s *cheating*,” shouts Saoirse. She has come half the way to you before she finds that she’s doing it, and has to pretend that it was for the ball.',
      'kick ball over fence|throw ball over fence|ball over fence|boot it over fence|get rid of ball|throw ball away':
        'It goes over the fence. There’s a splash. Saoirse looks at her feet, and at the fence, and at you; and for as long as a breath there’s nothing here but two people. Then she gets another one out of the bag.',
      'do one with your left|other foot|use your left foot|now with your left|try left foot|weak foot':
        '“I *was*,” says Saoirse.',
      'not alone|you’re not alone|don’t have to be alone|don’t have to be on your own|out here on your own|all alone out here':
        '“I’m not,” says Saoirse. “There’s the *post*.”',
      'nobody blames you|no one blames you|nobody blames you for it|don’t blame you|nobody’s angry with you|nobody blames you for whatever it was':
        '“*She* does,” says Saoirse. She hasn’t said who. The ball comes back to her off the post, and she lets it go by.',
      'want tea|i want cup of tea|want my knee back|want hot bath|want to go to bed|want my bed':
        '“I can’t do you a *knee*,” shouts Saoirse. But the next one is so gentle that you could have stopped it with a saucer.',
      'stick leg out|stick my bad leg out|stick my foot out|stick out leg and hope|put my leg out|kick it away':
        'You stick out the bad leg. It stops the thing dead. There are three of you there, with the knee, and it’s hard to say who is the most *surprised*.',
      'is that all you’ve got|my nan hits it harder|hit it harder|call that shot|that all you got|kick harder|harder':
        '“Then send your *nan*,” shouts Saoirse. There’s a very small dent at the corner of her mouth. The next one has the curtain off its hooks.',
      'miss one|want you to miss|want you to miss one|try to miss|dare you to miss|miss on purpose|see if you die':
        'She looks at the sky. She shuts one eye. She does her very best, and it goes in off the post. “I *can’t*,” says Saoirse. You have never heard anybody so shocked.',
      'eat my sandwich|eat sandwich|have my sandwich|eat against post|have picnic|eat my dinner':
        'You eat your sandwich, on the line. They go in over it, one after another. “What’s *in* it?” says Saoirse at last. “Egg,” you say. She thinks about that for three more.',
      'round it up|come on round it up|make it dozen|twelve|make it twenty|one more|another one|do it again':
        '“*Thirteen*,” says Saoirse, and it is. She stops. She’d have told you that she wasn’t counting.',
      'hang my jacket in corner|hang jacket|hang my coat in corner|give her something to aim at|something to aim at|set up target|put up target':
        'You hang your jacket in the top corner. She takes the buttons off it, one at a time, from the bottom up. The last one she *leaves*.',
      'give her hug|hug her|put my arms round her|hold her|cuddle her':
        'You put your arms round her. It’s like holding a gate: she doesn’t give, and she doesn’t go. “There’s mud on you,” says Saoirse, into your shoulder. She says it quite a few *times*.',
    },
    'half-time': {
      'listen at wall|others sing|they singing|listen to them':
        'It’s *You’re Going to Be a Car Park*, to the tune of a hymn. They’ve got a *descant*.',
      'you’ve given up|you have given up|you gave up': '“I’ve not given up,” says Bernie. “I’m having a *sit*.”',
      'open door|look outside|look out of door':
        'The man in hi-vis had been leaning on the other side. He comes in, all at once. “I wasn’t *listening*,” says the man in hi-vis, from the floor.',
      'read team sheet|team sheet|look at team sheet':
        '*1 Tilly. 3 Bernie. 9 Saoirse.* After that it only says *whoever’s here*.',
      'count oranges|how many oranges':
        'Half. Somebody has cut it into eleven. It must have taken her most of the *match*.',
      'ask who wants to swap|swap positions|who wants to swap positions':
        'Eleven hands go up. “I’ve always wanted to be the *bench*,” says Bernie.',
      'why haven’t you looked at me|saoirse look at me|look at me saoirse':
        '“You’d have looked *kind*,” says Saoirse. She does up a boot that was done up.',
      'change formation|draw tactics|new tactics|change tactics|whiteboard|new formation|change positions|make substitution|new plan|new game plan|draw on wall|tactics|swap positions|change to four three three|play four four two|four three three|change to 4-3-3|4-3-3|4-4-2':
        'You draw it on the wall, with a finger, in the wet. There are eleven arrows. While you are all looking they run down into one. “I could do *that*,” says the baker.',
      'sing back|sing louder|sing|start singing|join in singing|sing song|drown them out|bang on wall|sing our song':
        'You sing back at them, through the wall. It’s the same tune. The words aren’t. After a verse it goes quiet over there, and then one of them, rather low, puts in a harmony.',
      'tell joke|joke|make them laugh|knock knock|crack joke|lighten mood':
        '“What do you call a team that’s four down?” you say. You hadn’t got any further than that. “*Punctual*,” says somebody, from under a towel.',
      'group hug|hug everyone|hug them all|team hug|hug them|huddle|get in circle|hold hands|come here for hug|everyone hug|hug time':
        'You try to get your arms round them. It’s a small room, and they’re wet. It is like holding a week’s washing that has begun, here and there, to hold on.',
      'my fault|sorry i let you down|i’m sorry|sorry everyone|blame me|it’s my fault|it’s on me|i’m sorry ladies|say sorry':
        '“*You* didn’t let four in,” says Tilly. “I did. They were ever so nicely *hit*.”',
      'comfort tilly|talk to tilly|not your fault tilly|hold tilly’s hand|it’s ok tilly|sit with tilly|tilly look at me|help tilly|sit next to tilly|don’t cry tilly|don’t cry|tilly don’t cry|chin up tilly|chins up':
        '“I can *hear* them coming,” says Tilly. “It’s like a bus.” She has got hold of your sleeve, with a glove the size of a cushion.',
      'talk to saoirse|saoirse pass|tell saoirse pass|saoirse please pass|ask saoirse to pass|saoirse you need to pass|look at saoirse|pass to bernie saoirse|pass ball saoirse|tell saoirse to share':
        'Saoirse is doing up a boot that’s done up. “I know where they *are*,” she says. “All right? I always know where they all are.”',
      'first aid|bandage knee|treat injuries|ice pack|massage|bandage bernie knee|check injuries|ice on knee|check bernie knee|patch them up|towels':
        'You get down the first-aid tin. There’s one plaster in it, and a raffle ticket. You put the plaster on Bernie’s knee. She sits and looks at it, as other people look at a medal.',
      'throw boot|kick door|throw teacup|throw things|i’m angry|kick wall|punch wall|throw something|get angry|lose my temper|throw bottle|hairdryer treatment':
        'You throw a boot. It goes through the hole in the wall. There is a gap in the singing. “*Yours?*” says somebody, and hands it back.',
      'forfeit|concede|let’s go home|stop match|surrender|we’ve lost|go home|no hope|we can’t win':
        '“We’ve never been let off *early*,” says Tilly. She says it as people say that they have never seen the sea. Nobody gets her coat.',
      'istanbul|liverpool came back|bigger comebacks|great comebacks|remember istanbul|others have come back|seen comebacks|tell them about istanbul|teams have come back|comeback|liverpool barcelona|liverpool did it|liverpool against milan':
        'You tell them about Istanbul: three down, and the singing, and then the six minutes. “And did the other lot have a *toilet* on the coach?” says Bernie.',
      'it’s nil nil|forget first half|start again|pretend nil nil|clean slate|new game|wipe score|forget score|imagine it’s nil nil|second half is new game|start fresh|nil nil|0-0|think of it as nil nil|think nil nil':
        '“It’s nil–nil,” you say. “*Is* it?” says Tilly. You can see her go there, and have a look round, and rather like it.',
      'ask man to play|want to play mister|invite him|hi-vis come on|join us|give man shirt|need sub|ask hi-vis man to play|you can play|put man in goal|give man orange':
        '“*Me?*” says the man in hi-vis. He looks at his boots, which are steel at the toe. “It’d be a *foul*,” he says, with longing.',
      'shut up over there|tell them shut up|tell them be quiet|go next door|complain about singing|shout at wall|knock on their door|visit other team|listen to singing':
        'You put your ear to it. They have a verse about each of you. Yours isn’t even unkind. It’s just *short*.',
      'take off wet socks|wring out socks|wring out shirts|dry them off|dry socks|change shirts|get dry|swap shirts|dry shirts|give dry towel|hand out dry towels|hand everyone dry towel|hand out towels':
        'They wring out their shirts, in a row. The water goes along the floor, and under the door. From the other side of it somebody very well dressed says, “*Ew*.”',
      'only four|it’s only four|only four goals|four isn’t much|it’s only 4|four is nothing|not that bad|could be worse|only four down|we’ve been worse|been worse|we’ve had worse':
        '“*Only*,” says Bernie. She looks into the tea urn. “That’s what I said at two.”',
      'tell man get lost|tell man go away|get lost|get out|go away|shut door|close door|slam door|tell him to leave|tell hi-vis get lost':
        'You tell the man in hi-vis. “I was hoping you’d *say* that,” he says. He goes away down the passage. You can hear him trying not to skip.',
      'slap them|slap someone|wake up|splash water|throw water on them|throw bucket of water|pour water on them|cold water|ice bucket':
        'You throw a bucket of water over them. Nobody can tell. It’s been that sort of half. “*Again*,” says somebody, from the far end. “You missed Sandra.”',
      'oranges|hand out oranges|pass round oranges|give everyone orange|share oranges|cut up oranges|eat orange|eat some orange|everyone eat orange':
        'There’s half an orange for eleven. It goes round. It comes back to you with a bite out of it, about as big as a bite can be if one has thought about ten other people.',
      'call other team names|insult other team|they’re rubbish|they’re posh|hate them|slag off other team|they’re overrated':
        '“They’re quite *nice*,” says Tilly. “Their left back lent me a hair band.” Everybody looks at the hair band. It has the other team’s colours on it. Saoirse hands her a bootlace.',
      'bring dog in|let dog play|get dog in|play dog|bring on dog|put dog on|dog in goal':
        '“He’s not *registered*,” says Bernie. She says it out of the side of her mouth, with one eye on the door. “Not under *dog*.”',
      'have fun|just have fun|enjoy it|go out and enjoy it|play for fun|it’s only game|nothing to lose|we’ve nothing to lose|nobody expects us to win|no pressure|just enjoy it':
        '“*Fun*,” says somebody. They look at it from a number of sides. “We had some in 1998,” says Bernie. “It was the away end’s. We gave it *back*.”',
      'play for bernie|for your mum|for your mum bernie|do it for your mum|win it for bernie|thirty-one years|she’s never scored':
        'Nobody looks at Bernie. They do it so hard that the room leans. “Don’t you *dare*,” says Bernie, to a sock.',
      'you’re brilliant|you’re all brilliant|you lot are brilliant|you’re amazing|proud of you|i’m proud of you|proud of you all|you’re great|you played well|love you all|i love this team|you’re heroes':
        '“It’s *four*–nil, gaffer,” says Tilly kindly. She moves up, so that you can sit down.',
      'put tilly up front|tilly up front|swap keeper|change keeper|saoirse in goal|put saoirse in goal|i’ll go in goal|bernie in goal|new keeper|sub tilly|take tilly off|bernie up front|bernie you’re going up front':
        '“*Yes*,” says Tilly. “No,” say ten others. They say it all together, and at once, and then they look at each other. It’s some time since they had anybody that they wouldn’t *swap*.',
      'make history|we can make history|go down in history|forty-five minutes|45 minutes|write history|history books|be legends|they’ll remember us':
        '“We’re *in* the history,” says Bernie. “Page nine. Under *Drainage*.”',
      'lock man in toilet|lock man in showers|lock hi vis man in showers|lock hi vis man in toilet|lock him in|lock hi-vis man up|lock him in cupboard':
        'You turn the key on the man in hi-vis. “Oh, *good*,” he says, through the door. “I’d a meeting.” He’s out again in a minute. The lock has come off in his hand, and he is ever so sorry.',
      'bucket under drip|put bucket under drip|catch drip|stop drip|put bucket under leak|fix leak|fix roof|fix drip':
        'You put the bucket under it. *Plink*, it says, dead in time with the singing next door. Ten women look at that drip as one looks at somebody who has gone over to the other *side*.',
      'conduct it|conduct drip|conduct singing|conduct them|wave baton':
        'You conduct. On the fourth drip Tilly comes in, with a sort of hum. She hadn’t *meant* to.',
      'squeeze every shoulder|squeeze shoulders|pat shoulders|pat everyone on back|hand on shoulder|go round and pat them|touch every shoulder':
        'You go along the bench, a shoulder at a time. It’s like pressing out a row of sponges. At the last one a hand comes up, and lies on yours, until you have to ask for it *back*.',
      'ladies changing room|this is ladies changing room|this is dressing room|we’re changing|do you mind|knock first|ladies only':
        'The man in hi-vis shuts his eyes. He puts a hand over them as well, and then his clipboard; and in that state, with many apologies, he walks into the *cupboard*.',
      'borrow his hi-vis jacket|take his jacket|steal hi-vis jacket|wear his jacket|borrow hi-vis jacket|put hi-vis on defender|put it on worst defender':
        'He has it off before you’ve finished asking. It goes on the left back. “*Now* they can’t say that they never saw me,” says Bernie. It comes down to her knees, and it helps the one.',
      'and third|probably third|yes and third half|need third half|third half too|and probably third':
        '“There isn’t a—” says the man in hi-vis. He looks along the bench, at their faces. He writes it *down*.',
      'ruin their evening|who wants to ruin their evening|ruin their day|spoil their party|wipe smile off their faces|upset them':
        '“I’ve never ruined *anybody’s*,” says Tilly. You can see the idea going along the bench, like a plate of cakes.',
      'steal their oranges|steal other team’s oranges|nick their oranges|take other team’s oranges|steal their food':
        'You go next door for their oranges. They’re peeled, and in *segments*. “Take them,” says their number nine. “We’ve got melon.”',
      'speech from braveheart|braveheart speech|do braveheart|churchill speech|speech from film|henry fifth speech|do speech from braveheart':
        '“They may take our *lives*,” you begin. It isn’t quite how it goes on. “It’s only the *pitch* that they want,” says Tilly. She is trying to help.',
      'let air out of tyres|let down tyres|air out of coach tyres|slash coach tyres|puncture coach|let their tyres down|sabotage coach':
        'You have the cap off a tyre when the driver comes round with a pump. “Oh, *bless* you,” he says. “It’s been soft since Dunley.”',
      'look up|heads up|lift your heads|eyes up|look at me|stop looking at floor|look up from floor':
        '“What’s up *there*?” says somebody. She looks. So, one after another, do they all. It’s a ceiling, and there’s a stain on it like Norfolk; but it’s a start.',
    },
    penalty: {
      'count goals|how many goals': 'Two. You do it on the one hand, and have some *over*. You’ve never had any over.',
      'everybody quiet|be quiet everyone|shh everybody|everyone quiet|tell everyone to go quiet|hands down everybody':
        'It goes along the line, one finger after another, and on as far as *their* bench. By the end of it you can hear the ball drip.',
      'cheer|go tilly|come on tilly|shout tilly|yes tilly|yes|come on|go on tilly|cheer tilly on|catch it tilly|scream yes|get in|get in there|punch air|scream|yell|shout':
        'You shout. So does Bernie, and somebody’s nan, and a man with an armful of cones. It all goes past Tilly like weather. She’s *working*.',
      'close my eyes|can’t look|cover my eyes|hide my face|look away|i can’t watch|can’t watch|shut my eyes|turn away|peek through my fingers':
        'You can’t look. You put both hands over your face. So do Bernie and the bench. For one second the only person in the ground with her eyes open is Tilly Marsh.',
      'run on pitch|run to tilly|hug tilly|lift tilly|carry tilly|jump on tilly|run to her|pile on|run on and hug her|pitch invasion|run on field|run onto field':
        'You’re on the pitch. You have no business there, and nor has the knee. “Mind my *wrists*,” says Tilly. She is holding it as if it were still wet.',
      'argue with ref|defend dog|shout at ref|unfair|appeal|ref|complain to ref|never penalty|that’s not penalty|dive|boo ref|appeal card|tell ref|not fair|ref blind|are you blind ref|blind ref':
        '“It was the *way* he barked,” says the referee. That wasn’t what you had asked him. It has clearly been on his mind.',
      'throw it out|kick it out|pass it tilly|throw ball tilly|release ball|throw it tilly|roll it out|throw it to saoirse|boot it upfield|tilly throw it|quick throw|throw long|throw it long|kick it to saoirse|kick it up|tilly kick it|kick it up to saoirse':
        '“*Throw* it!” you shout. Tilly looks at the ball. “It isn’t *dry*,” says Tilly.',
      'distract striker|put her off|wave my arms|stick tongue out|mock number nine|taunt number nine|jump up and down|make faces|boo her|distract number nine|boo|boo striker':
        'You jump up and down behind the goal. Their number nine looks at you. So does everybody. You have got your bib caught in the curtains.',
      'hold my breath|pray|cross my fingers|cross fingers|please please|say prayer|bite my nails|watch|hold breath|chew my scarf|chew my nails':
        'You hold your breath. The rain seems to stay where it is. On the tannoy somebody’s nan has stopped in the middle of a word, and it was a *good* one.',
      'cry|tear up|i’m crying|happy tears|wipe my eyes|sob|cry with joy|cry happy tears':
        'Something has got in your eye. “*Clay*,” says Bernie. She’s got some in hers.',
      'shake number nine’s hand|console striker|sorry number nine|comfort number nine|console number nine|good try number nine|hug striker|hug number nine|shake other coach hand|shake hands with coach':
        'You shake her hand. It’s like shaking hands with a gate. “She said *sorry* to it,” says their number nine. “I’ve never had a chance, have I?”',
      'amazing save|great save|brilliant tilly|good save|nice save|proud of you tilly|you’re amazing tilly':
        '“It had a *wobble*,” says Tilly. “I only took it out.”',
      'two more goals|one more|keep going|we can do this|we can win|two more|let’s go|come on ladies|two to go|comeback is on|not over yet|it’s not over yet|it’s not over':
        '“Two more,” you say. “That’s only *one*,” says Bernie, “twice.”',
      'pat dog|stroke dog|take dog off|hug dog|talk to dog|pet dog|get dog off pitch|sub dog off|sub dog|dog up front':
        'You tell him that he’s a good dog. There’s a bit of yellow on his lip. He looks at you, and at the referee’s other pocket, where there’s a *red* one.',
      'it’s only pot|it’s pot tilly|only vase|think of clay|pretend it’s pot|it’s bowl tilly|think of bowl|just pot|just clay|it’s clay tilly|wet clay|only clay|it’s just clay':
        '“It’s a *BOWL*!” you shout. “It’s a *JUG*!” shouts the baker. “It’s got a *HANDLE*!” shouts somebody’s nan. Tilly nods. One can see that she had allowed for a handle.',
      'faint|collapse|fall over|sit down|feel faint|i feel sick|drop to my knees|fall to my knees':
        'You find that you’re sitting on the bench. It was a yard away. There’s a cushion under you. It says SORRY, and for the first time this season you have an answer to it.',
      'hug everyone|hug someone|group hug|hug them all|hug stranger|kiss someone|hug nan|hug man|hug hi-vis man':
        'You hug whoever is next to you. It’s the man in hi-vis. He crackles. “I’m *neutral*,” he says, into your neck, and does not let go.',
      'keep calm|stay calm|calm down|calm down everyone|keep calm everyone|focus|concentrate|settle down|stay focused|keep heads':
        '“*Calm!*” you shout. It comes out like a kettle. On the far touchline a cow lies down.',
      'kiss ref|kiss referee|hug ref|hug referee|thank ref|bribe ref|dance with ref':
        'You’ve kissed the referee. He gets out his book. He looks at it for some time. “How are you *spelling* that?” he says.',
      'centre it|centre it tilly|centre|shout centre it|keep it centred':
        '“*Centre* it!” you shout. “I *am*,” says Tilly, with her tongue between her teeth. Their coach party has stopped in the middle of a verse, to watch how it’s done.',
      'run for rebound|sprint for rebound|get rebound|sprint up for rebound|follow up':
        'You set off for the rebound. You’re still on your way when it’s borne in on you that there isn’t going to *be* one.',
      'get in front of number nine|block number nine|tackle number nine|stop number nine|trip number nine|get in her way|jump in front of number nine':
        'You get in front of their number nine. She lifts you up, not at all roughly, and puts you down on the other side of her, like a *chair*.',
      'beautiful potter|you beautiful potter|you beauty|you star|you legend|you hero|you absolute hero|legend':
        '“*Ssh*,” says Tilly. “It isn’t out of the kiln.”',
      'dog only got one yellow|only one yellow|dog has one yellow|one yellow card|ref dog one yellow|it’s only yellow':
        '“One that I can *prove*,” says the referee. He is feeling in his pocket for the other card. So, from behind, is the dog.',
      'bernie genius|bernie you’re genius|genius bernie|bernie you’re brilliant|clever bernie|nice one bernie':
        '“I only said *pot*,” says Bernie. She says it to you, and to both benches, and to a man who is just going by with a pram.',
      'hands soft|soft hands|let it come to you|gentle hands|let it come|soft tilly':
        '“*Soft!*” you shout. Tilly’s gloves come open, like somebody letting in a cat.',
      'well struck|tell number nine well struck|nice penalty|good penalty|great strike number nine|compliment number nine':
        '“Well *struck*,” you tell their number nine. “It was, wasn’t it?” she says. She is looking at her foot. “I gave it *everything*.”',
      'give that woman kiln|give her kiln|buy kiln|get tilly kiln|somebody get her kiln|she needs kiln':
        '“She’s *got* a kiln,” says Bernie. “It’s what’s the matter with the floodlights.”',
      'buy vase|i’m buying vase|buy pot|buy one of her pots|order vase|i’ll have vase':
        '“One handle or *two*?” calls Tilly. She hasn’t taken her eyes off it.',
      'don’t drop it|don’t you dare drop it|don’t drop it tilly|never drop it|don’t let go':
        '“I’ve never dropped *anything*,” says Tilly. She is really rather hurt.',
      'shout shoelace|your shoelace|shoelace undone|your lace is undone|tell number nine shoelace|laces undone':
        '“Your *shoelace!*” you shout. Their number nine looks down. So does the referee, and so do four nans. Tilly doesn’t. There’s only one thing out there that she can see.',
      'slow clap|start slow clap|slow clap number nine|clap number nine|clap their striker':
        'You start a slow clap. It goes along the touchline, and gets quicker, and somebody’s nan finds it a verse. Their number nine drops a *curtsy*.',
      'throw mud|mud on penalty spot|throw mud on penalty spot|scuff penalty spot|dig up penalty spot|kick mud':
        'You put some mud on the penalty spot. It’s like taking a jug of water down to the *sea*. The referee thanks you.',
      'fold it at rim|thumbs in|fold rim|pinch rim|thumbs in tilly|wet your hands|open it up':
        '“I’m not *at* the rim!” shouts Tilly. “I’m still opening it!” On their bench they look at one another.',
      'whistle dog back|call dog back|whistle for dog|whistle dog|call dog off|come here dog':
        'You whistle. The dog comes off at once. So does their left *back*.',
      'hold my coat|hi vis man hold my coat|give hi-vis man my coat|tell him hold my coat|hold this':
        'You give the man in hi-vis your coat to hold. He puts it on over the jacket. It’s the first time that you haven’t been able to tell which *side* he is on.',
      'sprint up wing|run up wing|counter attack|up wing|go on break|hit them on break|get ready to sprint':
        '“The *wing!*” you shout. The traffic warden has gone already. In passing she has put a ticket on their right back.',
    },
    last: {
      'look at keeper|watch keeper|see keeper':
        'She’s coming out with both arms wide, like an aunt. There’s a gap on her right. There’s a much larger one on the *left*.',
      'look at man in hi-vis|look at man|look at council man':
        'He has both hands over his eyes. He has left a gap between the fingers, of about one *bay*.',
      'count defenders|how many defenders|look at defenders':
        'Five, and they’re all sitting down. One’s pointing at the place where Saoirse *was*.',
      'scared that she’ll miss|scared she’ll miss|afraid she will miss':
        'She can’t hear you from there. But she has wiped her nose on her sleeve; and she did that, Bernie says, when she was *sixteen*.',
      'point|wave my arms|point at bernie|wave|wave at saoirse|gesture|signal|jump up and down|wave both arms|point left|point to left':
        'You put out an arm. You find that you have pointed at all of them: at Bernie, and the goal, and the girl who missed her bus. Saoirse is still looking.',
      'close my eyes|can’t look|can’t watch|cover my eyes|look away|shut my eyes|i can’t look|hide my face':
        'You shut your eyes. It’s no good. It’s all in there as well, and it’s six years ago, and *you* have the ball.',
      'run on pitch|run|run to her|run on|run to saoirse|get on pitch|chase ball|sprint|run down touchline':
        'You have gone four steps before the knee hears about it. It’s a long time since you were up with the play. “*Offside!*” shouts somebody’s nan.',
      'hold my breath|wait|time stops|watch|breathe|stand still|freeze|hold breath|take breath|deep breath|time slows down|slow motion|time slows':
        'Nobody breathes. You can hear the floodlight, and the hooks on the curtains, and one pair of very old boots.',
      'pray|cross my fingers|please god|say prayer|look at corner flag|please please|cross fingers|god please|whisper please|whisper':
        'You look over at the far corner flag. It’s raining on her, the same as on everybody. She’d a terrible corner. But you could always *see* from it.',
      'run bernie|come on bernie|go bernie|faster bernie|go on bernie|bernie run|keep going bernie|cheer for bernie|cheer bernie|bernie you wardrobe|go on you wardrobe|bernie you absolute wardrobe|go on bernie you absolute wardrobe':
        '“I AM *running*!” shouts Bernie.',
      'don’t blow whistle|stop ref|more time|distract ref|look at referee|ref wait|tell ref wait|look at ref|don’t blow it|just one more minute|ref|stop clock|stop the clock|look at clock|ref don’t you dare|don’t you dare|don’t you dare ref':
        'You look at the referee. He has let the whistle drop on its string. He’s somebody’s grandad. He’s got to know, too.',
      'hold tilly’s hand|grab tilly|hug tilly|hold hand|grab someone|hug someone|squeeze hand|hold someone’s hand|look at tilly':
        'Something has hold of your hand. It’s a goalkeeper’s glove. She ought to be a hundred yards off, in goal. “I wanted to *see*,” says Tilly.',
      'shrug|i don’t know|can’t decide|don’t know|i’m not sure|no idea|look lost|shrug at her|shake my head':
        'You lift your shoulders. It’s no help to anybody. But across all that mud you see her lift hers; and for once there are two of you who don’t know.',
      'look at hi-vis man|hi-vis|look at man|man in hi-vis|ask hi-vis man':
        'The man in hi-vis has got up on his own cones, to see. There are four of them. He’s holding on to a nan.',
      'blow whistle|blow my whistle|throw orange|throw something|throw whistle|throw ball on pitch|throw boot':
        'You have the whistle in your mouth. You take it out again. There are things that one doesn’t do, even for Fallow Road.',
      'send dog on|call dog|whistle dog|release dog|hold dog|dog go|let dog go|grab dog|let dog loose|dog loose':
        'You have the dog by the collar. He has seen the gap. You can feel him *wanting* it, all the way up your arm.',
      'i’m proud of you|proud of you saoirse|you’re amazing saoirse|proud of you|i’m proud|tell her i’m proud|proud of you all|i love this team':
        'You say it. It’s no more than a breath, at that distance. She tips her head over, as one does to get the rain out of an ear.',
      'cry|i’m crying|tear up|wipe my eyes|sob|tears|start crying':
        'You wipe your eyes on your sleeve. It’s all mud. When you can see again she’s still there, with one foot on the ball, like somebody who’s holding a *door*.',
      'look at bernie|watch bernie|stare at bernie|see bernie|notice bernie':
        'You look at Bernie. She has a bib on, and one sock. There’s still a plaster’s worth of clean on that knee. She has seen you looking, and she *waves*.',
      'saoirse|shout her name|shout saoirse|call saoirse|call her name|scream her name|scream saoirse':
        'You shout her name. Four hundred yards of wet hedge shout it after you. She looks as if it had been some time since it was only a *name*.',
      'cheer|clap|sing|chant|start singing|cheer them on|sing up road|up the road|cheer everyone':
        '“*Up the Road*,” you say. It isn’t loud. It goes along the touchline, through the nans, and a nurse, and a man standing on cones. When it gets back to you it has a *tune*.',
      'you’ve got this|you can do it|i’m here|i’m with you|it’s ok|it’s ok saoirse|it’s alright|i trust you|mouth i trust you':
        'She can’t hear it, over there. But she sees your mouth. It’s the first time for six years that somebody has said anything to her in this minute, and it wasn’t *shoot*.',
      'sink to my knees|fall to my knees|sit down|kneel|drop to my knees|fall over|collapse|lie down':
        'You go down on your knees, both of them, in the mud. The bad one doesn’t say a thing. It’s *watching*.',
      'hand on heart|put my hand on my heart|hand on my heart|touch my heart|tap my chest|pat my chest':
        'You put your hand there. It’s going like a bus over cattle grids. On the far side of the mud a hand comes up, in a wet sleeve, and feels, as if to see whether she had one as well.',
      'think of my own final|remember my own final|think about my knee|think of my final|remember cup final|remember when i played|my own match|flashback':
        'You think of a corner, in the rain, on one leg. You had forgotten this: that before you took it you looked up, to see who was *there*.',
      'hug hi-vis man|hug man in hi-vis|grab hi-vis man|shake hi-vis man':
        'You have hold of the man in hi-vis. He has hold of you. Neither of you could say when that was.',
      'heart pounding|my heart is pounding|can’t breathe|i can’t breathe|heart racing|shaking|my hands are shaking|feel sick|going to faint':
        'Your heart is going like a kit bag down a flight of stairs. “*Ssh*,” says somebody’s nan.',
      'hug bernie|rest bernie|sit down bernie|bernie sit down|bernie stop|high five bernie|thank bernie|help bernie':
        'You have got your arms out. She’s sixty yards away, and coming on like a shed in a flood. “I’m *BUSY*!” shouts Bernie.',
      'drag keeper away|distract keeper|draw keeper out|run right to drag keeper|put keeper off|dance behind goal|dance to distract keeper|do stupid dance':
        'You do all that you can to catch their keeper’s eye. She gives you a nod, very civilly, as one does to somebody who’s *drowning* a long way out. She hasn’t moved.',
      'take boots off|throw my boots in air|throw boots|take my boots off|boots in air':
        'Your boots go up. For a second there are three things in the floodlight, two boots and a moth, and the moth has picked the wrong *evening*. Then they’re down, and she’s still looking at you.',
      'run after bernie|run with bernie|sprint after bernie|run beside bernie|catch bernie|in case bernie falls':
        'You go after her, along the line. It’s no good. She’s fifty, with one sock, and she’s *leaving* you. You haven’t been so happy for six years.',
      'not sixteen any more|you’re not sixteen|you’re not sixteen any more|not that girl any more|this isn’t that final':
        'You only say it, and it’s a long way. But you see her look down at her own boots, as if to find out what *size* they were.',
      'it’s your minute|your minute|your moment|your minute nobody else’s|it’s your minute nobody else’s|this is your time|nobody else’s':
        'It’s too far for her to have heard. But she looks round it: the rain, and the one light, and ten wet people; like somebody who has had a house all this time, and has never been *upstairs*.',
      'eleven of us|there are eleven of us|look up|look around you|we’re all here|eleven of us out here':
        'She looks up. There’s the baker, and two nurses, and the girl who missed her bus. They have all got an arm in the air. One of them has a *chip* in it.',
      'switch off floodlight|turn off floodlight|turn off light|kill lights|switch floodlight off|lights out':
        'You have your hand on the switch. Then you see how she’s standing in it, with her shadow out before her, the whole length of the pitch. You leave it *on*.',
      'buying chips|i’m buying chips|chips on me|i’ll buy chips|chips after|either way chips':
        '“With *scraps?*” calls somebody. It’s the ninetieth minute, and it has gone right along the back four all the same.',
      'run for far post|run to far post|far post|go to far post|get to back post':
        'You make for the far post. You always did. The mud’s where you left it, and the knee remembers it *better*. When you’ve got your breath she’s still there, and still looking.',
      'allowed to miss|you’re allowed to miss|tell her she can miss|ok to miss|doesn’t matter if you miss|you can miss':
        'It’s the wrong one who hears it. “I *KNOW*, love!” shouts Bernie, and doesn’t slow down at all. “I’ve had thirty-one YEARS of it!”',
      'fake shot|fake it|dummy shot|dummy it|pretend to shoot|send keeper wrong way':
        'You show her, with the good leg: a great swing, and then nothing. Saoirse isn’t taken in. Two of their *defenders* are. They’ve gone to look for it.',
      'throw bucket|throw bucket on pitch|throw my bucket|kick bucket on pitch|bang bucket':
        'The bucket goes over and over, and rings, and stops the right way up. Nobody looks round. You can hear the rain going into it. That’s how *quiet* it is.',
      'point at bernie’s tongue|bernie’s tongue|laugh at bernie’s tongue|look at her tongue|make her laugh|point at tongue|point at her tongue|laugh till she laughs':
        'You point at the tongue. Saoirse looks; and you see it get her, low down, like a stitch. “*Don’t*,” she is saying. “Don’t make me—”',
      'four all is draw|4-4 is draw|it’s draw|never had draw|none of you ever had draw|we’ve got draw|draw would do':
        '“It’s a *draw*,” you say. It goes along the touchline from nan to nan. Two of them have to sit down.',
    },
  },
};
