/*
 * Holds the canned replies for one story as a single constant, with no functions and no state that
 * changes. Each entry pairs a list of things a player might type with the one line of prose that
 * answers them. Entries under `tale` belong to the story as a whole, while those under `scenes`
 * are grouped by scene name, so one phrase can have a general reply and a different one for a
 * particular scene. The import is type-only and is erased when compiled, so loading this module
 * does not load the index it names.
 */
import type { StoryMoves } from '.';

/**
 * A key is several phrases joined by bars: 'clap|applaud|bravo' style, one reply for the lot.
 * Phrases are lower case, without stops or commas, and tend to drop “a” and “the” (“there’s man on
 * wall”), so write new ones the same way. Apostrophes are curly because a straight one would end
 * the quoted string. The compiler rejects a whole key repeated in one block, but not a single
 * phrase repeated inside two different keys. “bow” shows the layering: under `tale` Tavit bows
 * back, under `names` it honours the wall, and under `arena` it shares the grandmother’s reply
 * with waving.
 */
export const schoolOfLosing: StoryMoves = {
  tale: {
    'hug tavit|hug prince|hug him|hold tavit|arm round tavit|arms round him|comfort prince|cuddle prince':
      'You put your arms round Tavit. He does not know what to do with his hands. For once they don’t, *either*.',
    'kiss tavit|kiss prince|kiss him|kiss his cheek|peck on cheek|kiss tavit cheek':
      'You kiss the Crown Prince of Ardashen on the cheek. “I didn’t *catch* that,” says Tavit. He never has not, before.',
    'hug zabel|hug master|arm round zabel|hold zabel|hug teacher|cuddle master|comfort zabel':
      'You put an arm round Master Zabel. She lets it stay for the length of a short *scene*.',
    'bow|curtsey|kneel|your highness|bow to prince|curtsy|kneel before prince|bow deeply|bow low':
      'You bow. He has bowed back, and lower; it is sheer training. “Now we’re both *down* here,” says Tavit.',
    'tea for tavit|make him tea|give tavit tea|feed prince|give prince food|give tavit apple|make prince soup|give him drink|water for prince|sandwich for tavit|give tavit biscuit|biscuit|biscuit for prince':
      'You give Tavit your cup. He drinks it, and washes it, and dries it. Then he sees that you’re looking, and puts it down a bit *crooked*.',
    'throw cup|throw something at tavit|throw cup at prince|throw shoe at him|throw something at him|throw stone at him|throw ball at prince|test his reflexes':
      'You throw a cup at his head. He has it by the handle. “Was there meant to be anything *in* it?” says Tavit.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|i miss my mum|lost my brother':
      '“Did they let you be *sad*?” says Tavit. “We had a procession.”',
    'dad died|mum died|gran died|lost my dad|lost my mum|passed away|friend died|miss my dad|someone i love died|my dog died':
      '“Keep that out of your shoulders,” says Master Zabel. She does up your top button. “That one’s *yours*.”',
    'feel sick|stage fright|i’m nervous|butterflies|throw up|going to be sick|so nervous|puke|panicking|going to throw up|think i’m going to throw up|i’m going to be sick|nervous i could puke|so nervous i could puke':
      '“The *left-hand* bucket,” says Master Zabel. “The other one’s for shows.”',
    'dramatic death|die dramatically|play dead|faint|pretend to die|die on floor|fall down dead|swoon|die again|drop dead|do death scene':
      'You die. “And there’s a *door* behind you,” says Master Zabel. “Somebody could be coming in at it. You never think of them.”',
    'dance|dance with tavit|waltz|dance with prince|dance with him|ask him to dance|slow dance|silly dance|do silly dance':
      'You dance with Tavit. He is perfect. He treads on your foot, on purpose, and has to be told that it was *very* good.',
    'sing|sing song|hum|whistle|start singing|sad song|hum tune':
      'You sing a verse of it. Somewhere behind you a pupil comes in on the sad bit. They can’t *help* it.',
    'joke|tell joke|knock knock|make him laugh|make tavit laugh|funny story|crack joke':
      'You tell the one about the donkey. Tavit laughs before the end, out of manners; and then at the end, by *mistake*.',
    'selfie|take photo|draw him|draw tavit|draw picture|take picture|autograph|paint his portrait|sketch prince|film this|take selfie|take selfie with prince|selfie with prince':
      'You draw him, on the back of a programme. “Is that me from the *side?*” says Tavit. He only knows himself from money.',
    'spar|cross swords|sword fight|quick duel|practise fight|practise duel|fight with swords|swordfight|fencing':
      'You go for him with a practice sword. Four seconds later you have the sword, he has the sword, and he is apologising to *both*.',
    'resign|quit my job|not paid enough|pay rise|hate this job|want raise|hand in notice|quit school':
      '“You’d have to do it in *front* of somebody,” says Master Zabel.',
    'got kids|my daughter|my son|my baby|kids at home|i’m mum|i’m dad|have children|got little boy|son about your age|got son|three kids|got three kids|two kids':
      '“Do they lose at things?” says Tavit. “And do you *let* them?” He would like to hear about it from the beginning.',
    'i always lose|i’m loser|never win|bad at everything|i’m failure|never won anything|i lose everything|failed my exam|i fail at everything|i’m rubbish at everything|terrible loser|i’m terrible loser':
      '“How do you *do* it?” says Tavit. He has got out a pencil.',
    'i never lose|i always win|hate losing|sore loser|i’m winner|don’t like losing|born winner|i like winning|never lost game|never lost at chess|never lost':
      '“So does *he*,” says Master Zabel. “Look how tired it’s made him.”',
    'run away together|run away with tavit|let’s run away|elope|escape together|run away with prince|leave with tavit|run off together':
      '“*Now?*” says Tavit. He has got one leg over something already. Then he looks at the hills, and brings it back.',
    'pray|say prayer|ask heaven|god help|pray to heaven|cross myself|heaven help':
      '“They’re *booked*,” says Master Zabel. “Eleven o’clock.”',
    'coat tavit|give tavit coat|jacket prince|coat round him|blanket prince|wrap him in coat|give him my coat|scarf tavit':
      'You put your coat round Tavit. It’s round *you* again, before either of you has thought. “That’s my hands,” he says, in despair.',
    'thank zabel|thank you master|thanks master|thank you|thank you zabel|thanks|cheers master|cheers':
      '“Not with the *neck*,” says Master Zabel.',
    'sit with tavit|sit next to prince|sit beside him|sit next to tavit|sit by prince|sit down next to him|sit beside tavit':
      'You sit down next to Tavit. He moves up for you, and up, until he is sitting on nothing at all, very *straight*.',
    'tickle tavit|tickle prince|tickle him|poke tavit|poke prince|tickle his ribs':
      'You tickle Tavit. He has both your wrists in one hand. Then, with his jaw set, he lets go of *one* of them.',
    'lie down|sleep|take nap|close my eyes|go to sleep|lie on floor|shut my eyes|lie on my back|flop down':
      'You lie down. “*Left* arm,” says Master Zabel.',
    'ruffle his hair|mess up his hair|ruffle hair|fix his hair|untuck his shirt|touch his hair|stroke his hair|mess hair':
      'You ruffle Tavit’s hair. It goes back. The two of you *watch* it go back.',
    'fuck|shit|swear|bloody hell|damn|oh my god|holy shit|teach him to swear|teach tavit swear|what the hell':
      '“May I try that?” says Tavit. He says it, quite loudly. Then he begs its *pardon*.',
    'clap|applaud|clap for tavit|clap for him|bravo|round of applause|standing ovation|clap for prince':
      'You clap. He has bowed before he knows it. “Please *don’t*,” says Tavit.',
    'slouch|teach him to slouch|teach tavit slouch|be lazy|relax your shoulders|stand normally|stop standing so straight|slump':
      'You show Tavit how to slouch. He does it magnificently. It ought to be on a *stamp*.',
  },
  scenes: {
    opening: {
      'help him down|help prince down|pull him up|catch him|pull him over|get him off wall|help him over|help tavit down|lift him down|help him over wall|help him off wall|get down from there|down from there|get down':
        'You put up your arms for him. He lands next to you without a sound. He seems to have helped *you* down, a little, in passing.',
      'give him shoe|give shoe back|put shoe on him|hand him shoe|cinderella|hold up shoe|here’s your shoe|pick up shoe|return shoe|give prince shoe|give prince his shoe back|prince shoe|you dropped this|dropped your shoe|dropped something':
        'You hold up the shoe. “Would you mind *keeping* it?” says Tavit. “It’s the only one that I’ve ever lost.”',
      'throw shoe|push him off wall|push him back|knock him off|pull his foot|throw shoe at him|throw shoe back|push him off|pelt him with other shoe|pelt shoe|pelt him':
        'You throw the shoe at him. He has it. He says thank you. Now he is hanging there by *one* elbow.',
      'call guards|guards|intruder|thief|raise alarm|call for help|burglar|call police|shout for help|stranger|there’s man on wall|man on wall':
        '“There’s a porter,” says Master Zabel. “He’s *dead*. He has got until Thursday to get it right.”',
      'good evening|hello|hi|evening your highness|welcome|good evening your highness|hello there|hello prince|evening|hey':
        '“You’ve said it *back*,” says Tavit, delighted. “As a rule they sing.”',
      'die again|practise again|twelfth death|fall down again|yes master|another death|do that death again|one more death|do another death':
        'You die again. You don’t look where you are going to land. It’s on the shoe. “*There*,” says Master Zabel.',
      'cushion under him|get cushion|put cushion|cushion under wall|drag cushion|bring cushion|throw cushion|mattress':
        'You drag a cushion to the foot of the wall. The prince looks down at it with longing. Then he lands on his *feet*.',
      'we’re closed|school is closed|come back in morning|closed|go home|not open|come back later|we are shut|go home prince|too late|sorry we’re closed':
        '“When do you *open?*” says Tavit. He thinks. “I believe that I’ve got something at eleven.”',
      'laugh|giggle|laugh at him|i laugh|burst out laughing|snort|try not to laugh|chuckle|start giggling|start laughing|can’t stop laughing':
        '“Was that at *me?*” says Tavit. He very nearly lets go.',
      'i fight you tomorrow|supposed to fight you|you’re my opponent|fighting you tomorrow|recognise you|you’re the one i’m fighting|fighting tomorrow|we’re fighting tomorrow|bloke i’m fighting|i’m fighting tomorrow':
        '“I did think that it might be *awkward*,” says Tavit.',
      'sock|nice socks|hole in sock|look at his sock|tickle his foot|his sock|nice sock|look at his feet|smelly sock':
        'You have a look at the sock. There is a hole in it. Somebody has put a small gold *frame* round the hole.',
      'i’m tired|my back hurts|that hurt|i’m sore|need break|enough for tonight|everything hurts|ow my back|i’m exhausted|bruises|eleven times is enough|my bum hurts|bum hurts|eleven is enough|enough dying|i’m knackered|knackered master|so tired':
        '“Good,” says Master Zabel. “Put it in the *knees*.”',
      'let him in|invite him in|you’d better come in|come in prince|let him come inside|sure come on in|come on in mate|come in out of cold|come in from cold|out of cold':
        'Master Zabel looks at the prince, and the moon, and the time. “He’s letting the *warm* out,” she says.',
      'just lose|easy just lose|drop your sword|let me win|trip over|losing is easy|it’s easy|just fall over|stop trying|let go of sword':
        '“I did *try* dropping it,” says Tavit. “It was back in my hand before it had got anywhere.”',
      'forty crowns|lessons cost|pay first|how much will you pay|cost you|charge him|not cheap|show me money|costs money|it’ll cost|lessons are expensive|expensive|we’re expensive':
        '“I’ve never had any *money*,” says Tavit. “It’s only got me on it.” He holds up a cheese.',
    },
    lesson: {
      'tie his hands|hands behind back|handcuff|tie him up|sit on hands|mittens|gloves|tie hands|tie hands together|bind his hands|tie his shoelaces|shoelaces together|tie his laces':
        'You tie his hands behind him, with your sash. He thanks you. A little later he gives you back the sash. It has been *folded*.',
      'blindfold|cover his eyes|close your eyes|shut your eyes|spin him|turn him round|spin him round|cover eyes|make him dizzy|put blindfold on him|blindfold on':
        'You put a blindfold on him, and turn him round three times. There is a very small noise. “It’s only a *moth*,” says Tavit. “It’s quite all right.”',
      'soap floor|butter floor|oil floor|banana|marbles|slippery|spill water|banana skin|wet floor|grease floor|banana peel|pull rug':
        'You soap the floor. He crosses it like a swan. Two pupils, who had only come to look, go by beneath him on their *backs*.',
      'get him drunk|give him wine|wine|beer|make him drink|drink wine|drunk|bottle of wine|get him plastered|plastered|get him hammered':
        'You give him wine. He goes up on his toes, and gets, if anything, more *accurate*.',
      'rock paper scissors|play cards|play game|chess|coin toss|toss coin|arm wrestle|race him|play chess|noughts and crosses|play him at':
        'You try him at rock, paper, scissors. He wins eleven times. “Could you do it *slower*?” says Tavit. You do it slower. He wins.',
      'juggle|more things|give him more to hold|throw more|fill his arms|throw everything|keep throwing|throw cushions|hand him more|pile things|hold more stuff|make him hold more|more stuff|another sword to hold|give him another sword|hand him chair|chair as well':
        'You go on handing him things. At fourteen cushions, two swords and a pupil he says, from somewhere inside, that he could manage a *chair*.',
      'tackle him|jump on him|push him over|trip him|kick his leg|sweep his legs|push harder|rugby tackle|shove him|push him|run at him|shove him as hard as i can|shove hard|push as hard as i can|wrestle him|wrestle|sit on him':
        'You take a run at him, from right across the courtyard. He steps aside, and puts a cushion where you are *going*.',
      'shout boo|boo|scare him|surprise him|distract him|jump out at him|make him jump|frighten him|sneak up on him|shout in his ear|shout ear':
        'You shout *boo*. Tavit drops nothing. From the dormitory comes the sound of forty people falling out of *bed*.',
      'go limp|loosen up|be floppy|like jelly|rag doll|shake your arms|floppy|wobble|loose like noodle|let yourself go|go floppy|tell him go floppy':
        '“*Limp*,” says Tavit. He does it. One could hang a flag on it.',
      'good try|well done|nearly|almost|you’ll get it|that was close|so close|you’re getting better|practice makes perfect|ok to be bad at things|it’s ok to be bad|bad at things|good effort|nice try':
        '“Was that a *nearly?*” says Tavit. “I’ve never had a nearly.”',
      'master show him|zabel help|ask master to show|zabel teach him|zabel show him|master help|zabel your turn|you try master|master please you do it|you do it master':
        'Master Zabel dies. It takes four seconds, and there is a chair in it. When she opens her eyes Tavit has the chair *ready* for her.',
      'lose your temper|get angry|lose other shoe|forget something|lose your way|lose something else|lose shoe|lose something small|insult him|make him angry':
        'You tell him to start with something small, then, and lose his *temper*. He goes through all his pockets.',
      'laugh|giggle|i laugh|burst out laughing|can’t stop laughing|laugh at him|crack up|fall on floor laughing|floor laughing|start laughing':
        'It’s no good; you have begun. “Am I *bad* at it?” says Tavit. He has to hold on to the wall, he is so happy.',
      'hopeless|you’re hopeless|he’s hopeless|this is impossible|you’re terrible at this|never going to work|you’re useless|worst student|worst pupil|worst pupil ever|you’re awful at this':
        '“Say that *again*,” says Tavit. He has shut his eyes, to hear it better.',
    },
    purse: {
      'good evening general|hello general|come in general|welcome general|hello|morning general|good morning general|hi|evening general|evening|good morning sir|morning sir|sir|morning':
        '“It is TWO IN THE MORNING,” says General Voskan, with great good will. In the dormitory forty pupils give up trying.',
      'nudge cushions|poke cushion|kick cushions|tickle cushion|nudge tavit|prod cushions|pat cushions|kick prince|tap cushions|kick cushions stop breathing|cushions stop breathing|tell cushions quiet|nudge prince|nudge prince with foot|poke prince':
        'You give the cushions a nudge, with your foot. “*Sorry*,” say the cushions. “I said *sorry*,” says Master Zabel.',
      'sit on cushions|sit next to zabel|sit on prince|hide prince|more cushions|cover prince|sit on him too|help hide him|sit down|stand in front of cushions|sit on prince too':
        'You sit down beside Master Zabel. Just before you get there, one of the cushions has moved to where it would be *softer*.',
      'offer general tea|offer him seat|sit down general|cushion for general|cup of tea general|offer tea|take seat general|offer him drink|offer general chair|chair for general|general chair|chair':
        '“I *stand*,” says General Voskan. He looks at the cushions as one does in new boots. Master Zabel becomes wider.',
      'your boots hurt|loosen his boots|rub his feet|plaster for feet|offer slippers|boots too small|take off your boots|nice boots|new boots|look at his boots|boots bit tight|boots tight|spit on his boots':
        'You offer to let out his laces for him. “They will *give*,” says General Voskan. His eyes are wet. “I have told the men so.”',
      'pat general|hug general|comfort general|wipe his tears|hanky|tissue|don’t cry general|handkerchief|there there|give him tissue|give general tissue|give tissue|give him hanky|general hanky|give general hanky':
        'You pat the General. It’s like patting a sideboard, and hearing somebody in it say *thank you*.',
      'more money|double it|eighty crowns|raise price|haggle|sixty crowns|want more|hundred crowns|not enough money|price has gone up|i want double|double|forty’s not enough|forty isn’t enough|not enough|eighty or nothing|eighty|eighty nothing':
        '“It has always been *forty*,” says General Voskan. “One does not haggle with heaven. It has no change.”',
      'it’s fake|sign is fake|cheating|rigged|that’s fraud|heaven isn’t real|it’s rigged|heaven won’t speak|that’s cheating|fake sign|it’s all lie|whole thing is rigged|not real sign|it’s not real|real sign|you’re making it up|making it up|heaven hasn’t said anything|it’s scam|swindle|scam':
        '“It is merely *prompted*,” says General Voskan, hurt.',
      'prince under cushions|look under cushions|here’s your prince|prince ran away|prince is ill|prince isn’t coming|prince doesn’t want to fight|prince is right here|tell general prince is here|he’s under there|under there':
        'You get as far as “The prince”. Something has taken hold of your ankle, from in among the cushions. It is doing it very *politely*.',
      'do letter|i’ll do letter|which death|dropped glove|choose death|not letter|do glove|different death|letter one|i’ll do one with letter|do one with glove|i’ll do glove|one with glove':
        '“And the little LOOK?” says General Voskan. “Just before? Oh, you *will* do the look?”',
      'close gate|shut gate|push him out|slam door|throw him out|lock gate|shut door in his face|close door|get out|kick him out|torch in water|put out torch|throw torch':
        'You push the gate to. It stops at the General. He has taken it for a *salute*.',
      'be quiet general|lower your voice|people are sleeping|shh|shush general|not so loud|quiet please|whisper general|pupils are asleep|shhh|pupils asleep|you’ll wake everyone|sshhh|sshh|sh|keep your voice down|voice down|keep voice down':
        '“I AM whispering,” says General Voskan.',
      'salute|yes sir|stand to attention|salute general|at ease|sir yes sir|march':
        'You salute. General Voskan salutes. A hand has come out from under Master Zabel, and *salutes*, and is sat on.',
    },
    names: {
      'not your fault|wasn’t your fault|you didn’t know zabel|don’t blame yourself|not to blame':
        '“I was *paid*,” says Master Zabel.',
      'thank you for telling me|thank you master|thank zabel|thanks for telling me|thanks for telling us|glad you told me|thank you|thanks for showing us|thanks for showing|thank you for showing':
        '“I’ve told the wall,” says Master Zabel. “It didn’t say anything, either. It’s a good *wall*.”',
      'touch her name|trace name|finger over name|touch wall|dust wall|wipe dust|clean wall|run my finger|touch name|stroke wall|punch wall|hit wall|hand on wall':
        'You put your finger into the *Z*. You’ve dusted it every Saturday for nine years. Somebody has worn it a good deal deeper than the rest.',
      'write brothers names|brothers wall|add brothers|give her pencil|carve brothers|put their names on wall|add their names|names of brothers|write their names':
        'You hold out the pencil. Master Zabel writes two names, quite low down, where there is room. She does not put what they *lost*.',
      'rub out my name|erase my name|cross out my name|rub it out|wipe my name off|scratch out name|remove my name|take my name off|cross it out|rub my name off wall|rub my name|name off wall|scrub my name out|scrub my name|scrub name':
        'You go on rubbing, from where somebody left off. The pencil comes away. There is still the *dent*.',
      'hold tavit hand|hug tavit|comfort tavit|tavit say something|arm round tavit|take his hand|hug prince|hug him|my arm around tavit|arm around tavit|squeeze tavit hand|squeeze his hand':
        'You move up, until your arm is against his. Tavit is holding the lamp quite steady. It’s the only thing about him that is.',
      'cry|i’m crying|tears|wipe my eyes|start crying|burst into tears|sob|tear up':
        'You cry. You know eleven ways to do it, and this isn’t one of them.',
      'won’t lose tomorrow|not going to lose|i won’t do it|have to stop war|there will be no war|refuse to fight|i refuse|stop this war|stop war tomorrow|i’ll stop war|won’t let them march|not let them march|won’t let them go|refuse to lose|refuse to lose tomorrow|i refuse to lose':
        '“That’s *one* of the things that I couldn’t tell you,” says Master Zabel.',
      'both lose|what if we both lose|both fall over|nobody wins|draw|tie|could both fall|we both lose|neither wins|both fall down|both die|could both lose|both lose tomorrow|both fall down tomorrow':
        '“*Both?*” says Tavit. Master Zabel has begun to work something out on her fingers. She borrows two of his.',
      'run away|leave tonight|escape|use rope|take rope|go over wall|climb wall|run away tonight|over the wall|flee':
        '“You could,” says Master Zabel. “I’ve waxed the *knot*.” She says it to the wall. It doesn’t go anywhere, either.',
      'bow to zabel|kneel|salute|bow to wall|moment of silence|bow my head|bow|bow to master|bow to names|pray|kneel in front of wall|kneel wall|bow to her':
        'You bow. It is not one of the forty. It’s a bit crooked. Master Zabel doesn’t correct it.',
      'get some sleep|go to bed|sleep|rest|we should sleep|lie down|sit against wall|sit down|sit with them':
        'Nobody sleeps. But you sit down, all three of you, with your backs against the names. They are not so cold as one would *think*.',
      'sorry master|so sorry master|sorry about your brothers|i’m so sorry|sorry for your loss|sorry zabel|i’m sorry':
        '“So was the *king*,” says Master Zabel. “He sent a ham.”',
    },
    arena: {
      'wave at crowd|bow to crowd|blow kiss|wave|wave to grandmother|salute crowd|wave to crowd|bow|take bow|wave at grandma|cartwheel|do cartwheel|somersault|do trick|bow to audience|audience|wave to audience':
        'You wave. “That one’s not even DEAD,” says somebody’s grandmother, with strong disapproval.',
      'wink at tavit|wink|smile at tavit|grin|wink at him|smile at him|wink at prince|smile back|whisper to tavit|whisper to him|keep falling':
        'You wink at him. He has had that before, from the other side. This time he winks *back*. He uses both eyes.',
      'pull tavit up|help tavit up|help prince up|lift him up':
        'You get up, and put out a hand to him. “Might I *stay?*” says Tavit. “I’ve only just got here.”',
      'hold his hand|take tavit hand|touch his hand|reach for him|crawl to him|hold hands|take his hand|reach out to him|hold tavit hand|crawl over to him|crawl over|crawl to tavit|roll over to him|reach for his hand|reach hand':
        'You put out your hand, across the sand. His gets there first. It is the only time that he hasn’t said *sorry*.',
      'kiss tavit|kiss him|kiss prince|snog him|kiss him in front of everyone|make out with him|kiss on lips':
        'You kiss him, in front of ten thousand people and a triangle. The triangle goes *ting*.',
      'tell crowd truth|make speech|shout to crowd|tell soldiers go home|tell everyone|talk to soldiers|tell them it’s fake|shout stop war|speech|address crowd|no war|ask grandma|ask grandmother|grandma judge|there is no sign|no sign|yell no sign':
        'You tell them, from where you are. You’ve been taught to die so that they can hear it at the back. Right at the top one of the helmets has tilted its *head*.',
      'pull face at general|stick tongue out|wave at general|boo general|rude gesture|middle finger|laugh at general|tongue out at general|moon general|moon|bare bum at general|two fingers|stick two fingers up|two fingers up at general':
        'You pull a face at the royal box. General Voskan looks it up in the *programme*.',
      'cover sundial|block sundial|stand in front of sundial|move sundial|stop clock|turn sundial|break sundial|block sun|block shadow|knock over sundial|smash sundial|push sundial|stand in front of sundial no shadow|front of sundial|no shadow|lean on sundial|block it|lean sundial':
        'You go and stand in front of the sundial. Your shadow falls exactly on the bronze line. “NOON!” shouts a trumpeter, and is hit with a *programme*.',
      'snore|pretend to sleep|fall asleep|go to sleep|sleep|take nap|nap|close my eyes|pretend asleep|pretend to be asleep|snore loudly|loud snore|start snoring|start to snore':
        'You snore. It carries beautifully. On the third one Tavit comes in; and so, after a decent interval, does row *F*.',
      'throw sand|draw in sand|sandcastle|build sandcastle|write in sand|line in sand|play with sand|draw line|sand angel':
        'You draw a line in the sand between you. Tavit looks at it. Then he puts his foot over it, by about a *toe*.',
      'swap swords|swap places|swap shoes|give him my sword|trade swords|exchange swords|swap clothes|swap sword|drop my sword|throw away sword':
        'You hold out your sword to him. He holds out his. It takes a while. Each of you insists that the other go *first*.',
      'picnic|interval|lunch|tea break|sandwich|have snack|intermission|cheese|time out|lunch break|half time|eat lunch|break|order sandwich|order food':
        'You call for an interval. There has never been one. Ten thousand people open their *sandwiches*.',
      'sorry everyone|sorry general|sorry|apologise|apologise to crowd|sorry about that|oops|whoops|i slipped|oopsie':
        '“So am *I*,” says Tavit. He has lain down again, to say it properly.',
      'tell general no|shout at general|shut up general|general stop|tell general stop|general it’s over|argue with general':
        'You shout it up to the royal box. “I can’t HEAR you!” roars General Voskan. It is perfectly *true*. He has got his fingers in his ears.',
    },
  },
};
