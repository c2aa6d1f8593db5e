/*
 * Supplies the canned replies for one interactive story, as a single constant that holds data and
 * runs no logic. Replies sit at two levels: one table for the tale as a whole, and one for each of
 * five scenes, opening, lesson, purse, names and arena. In both, a key is a bar-separated list of
 * things a player might type, and its value is the prose that answers them. The same phrase can
 * appear at both levels with different prose, so the level an entry sits in is part of its
 * meaning. The import is type-only and is erased at compile time, leaving the module with no
 * runtime dependency on the story code.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Wording in a scene table leans on that scene's situation, so an entry can't be moved freely: the
 * purse replies need Tavit hidden under the cushions, the arena ones need sand and a crowd. For
 * example, "bow" in tale has Tavit bow back, in names Zabel leaves it uncorrected, and in arena a
 * grandmother objects. Phrases are lower case with curly apostrophes, as in "i’m nervous"; a
 * straight one would end the string literal. The compiler compares whole keys, not the phrases
 * between bars, so a phrase repeated under two keys of one table raises no error. Asterisks in
 * replies mark the stressed word.
 */
export const schoolOfLosingReactions: StoryReactionsToPlayer = {
  tale: {
    'i want to win|want to win|i’m going to win|let me win':
      '“So does everybody,” says Master Zabel. “It’s why we’ve never been short of *work*.”',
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
    'eat cheese|have some cheese|cut cheese|taste cheese|slice cheese|try his cheese|share cheese|cheese please':
      'Tavit cuts you some cheese. It comes off the knife in the shape of a small *crown*. He looks at it, sighs, and eats the points.',
    'race|race him|race tavit|race to gate|running race|race you|bet you can’t catch me':
      'You race Tavit to the gate. He’s there. He has had time to go back for your *hat*.',
  },
  scenes: {
    opening: {
      'you don’t want to win|you want to lose|you don’t want to win tomorrow|you want to lose tomorrow':
        '“Very *much*,” says Tavit. “I mean: not to.” In his eagerness he has let go of the wall with both arms. He doesn’t fall. You can see how it grieves him.',
      'help him down|help prince down|pull him up|catch him|pull him over|get him off wall|help him over|help tavit down|lift him down|help him over wall|help him off wall|get down from there|down from there|get down|hold out my arms|hold my arms out|jump into my arms|i’ll catch you|arms out and tell him let go':
        'You put up your arms for him. He lands next to you without a sound. He seems to have helped *you* down, a little, in passing.',
      'give him shoe|give shoe back|hand him shoe|cinderella|hold up shoe|here’s your shoe|pick up shoe|return shoe|give prince shoe|give prince his shoe back|prince shoe|you dropped this|dropped your shoe|dropped something':
        'You hold up the shoe. “Would you mind *keeping* it?” says Tavit. “It’s the only one that I’ve ever lost.”',
      'throw shoe|push him off wall|push him back|knock him off|throw shoe at him|throw shoe back|push him off|pelt him with other shoe|pelt shoe|pelt him':
        'You throw the shoe at him. He has it. He says thank you. Now he is hanging there by *one* elbow.',
      'call guards|guards|intruder|thief|raise alarm|call for help|burglar|call police|shout for help|stranger|there’s man on wall|man on wall':
        '“There’s a porter,” says Master Zabel. “He’s *dead*. He has got until Thursday to get it right.”',
      'good evening|hello|hi|evening your highness|welcome|good evening your highness|hello there|hello prince|evening|hey':
        '“You’ve said it *back*,” says Tavit, delighted. “As a rule they sing.”',
      'die again|practise again|twelfth death|fall down again|yes master|another death|do that death again|one more death|do another death|die again but better|die better|better death|die again better':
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
      'supposed to lose to you|i’m supposed to lose to you|i lose to you tomorrow|meant to lose to you|i’m paid to lose to you|lose to you':
        '“Oh, after *you*,” says Tavit. It isn’t easy to bow from the elbows. He does it so well that a tile comes off.',
      'catch cold|cold in those socks|cold feet|your feet must be cold|cold in socks|your foot is wet|catch your death':
        '“*Shall* I?” says Tavit. He has never been let. He puts the sock out a little further, into the night.',
      'pull him down|pull him down by foot|pull him by sock|pull him down by sock|grab his foot|yank him down|tug his foot|pull his leg':
        'You take hold of the foot, and pull. He comes. So does the top of the wall. He has brought it down with him, under one arm, so that it shouldn’t *fall* on anybody.',
      'die with no plans|no plans at all|die without plans|again no plans|die again with no plans|forget my plans|have no plans':
        'You die, with no plans whatever. It’s going beautifully, until you begin to be pleased with it. “*There* it is,” says Master Zabel.',
      'throw shoe over wall|throw shoe back over wall|shoe back over wall|chuck shoe over wall|shoe over wall|toss shoe over':
        'You throw it back over the wall. He’s down after it, and up again with it, before you’ve lowered your arm. “I think that you *dropped* this,” says Tavit.',
      'let go of wall|let go|just let go|lesson one let go|let go prince|stop holding on':
        '“Let *go*,” you tell him. He opens both his hands. He goes on hanging there. “It’s the elbows,” says Tavit. “Nobody’s told them.”',
      'bow so low i fall over|bow and fall over|fall over bowing|bow too low|bow until i fall|bow low and fall':
        'You bow so low that you go over on your head. There’s a cry, from the top of the wall. It’s *envy*.',
      'keep him|keep prince|can we keep him|i want to keep him|let’s keep him|he can stay':
        '“And who’d feed it?” says Master Zabel. “And walk it? And be sorry, when it was *king?*” But she has cut the apple in three.',
      'try on his shoe|put on his shoe|see if shoe fits|wear his shoe|shoe fits|put shoe on my foot|try shoe on':
        'You try it on. It’s a very good shoe. It stands a good deal better than you do. Before you can get it off again you’ve inspected a *hedge*.',
      'let me die first|i’m busy|busy dying|wait i’m dying|finish dying first|hang on i’m busy|in middle of something':
        '“Oh, *please*,” says Tavit. He hangs there, with his face turned to the wall, so as not to read over your shoulder, until you’ve finished.',
      'die on his shoe|die on shoe|lie on shoe|die on top of shoe|fall on his shoe|sit on shoe|die on top of his shoe':
        'You die on the shoe. It goes in just under the ribs. It’s much your best of the evening. “*Who* did that to you?” says Master Zabel, with real interest.',
      'no dinner|deaths and no dinner|not one with dinner|haven’t had dinner|i’m hungry|when is supper|where is dinner|starving|eleven deaths no dinner|no supper':
        '“There *was* supper,” says Master Zabel. “You were dead.” She gives you the other half of the apple, on the point of the knife.',
      'extra for two shoes|lessons cost extra|cost extra for two shoes|costs extra|extra for people with shoes':
        '“Then I’m getting the *discount!*” says Tavit. He holds out the sock, so that you can check.',
      'lie still|pretend i’m really dead|see if he thinks i’m dead|stay dead|lie still and pretend|actually dead|don’t get up|really dead':
        'You stay where you fell. After some time you’re covered up, as far as the chin. It has *ermine* on it. “I’m so sorry,” somebody is saying. “We’d only just met.”',
      'you lost shoe|already lost shoe|lost shoe already|you’ve lost shoe|losing shoe counts|lost shoe that’s lesson one':
        '“Have I *started?*” says Tavit. He looks along himself at the sock, as other people look at a first tooth.',
      'throw apple at him|throw cushion at him|hit him with stick|poke him with stick|poke him with sword|poke him with broom':
        'You give him a poke, with the end of a practice sword. He says thank you. He has hung his *hat* on it.',
      'mind roses|mind roses highness':
        '“Are they *yours*?” says Tavit. He has gone round them. Hanging by the elbows, in the dark, he has gone round all eleven.',
      'die under him|die twelfth time|die as demonstration|demonstrate death':
        'You go down for the twelfth time. There’s a sob from the top of the wall. “You looked where you were going to *land*,” says Master Zabel.',
      'hold sword so he can climb|help him climb down':
        'He puts one foot on the flat of your sword, as light as a cat, thanks it, and is down. “He ought to have *slipped* on that,” says Master Zabel. She sounds troubled.',
      'is anyone chasing you': '“Nobody,” says Tavit. “I did leave a *note*.”',
      'how did you know rope was there|who left rope':
        '“I *felt* for one,” says Tavit. “There generally is one, when I put out my hand.” Master Zabel has begun to whistle.',
      'does your father know where you are|does your father know|does king know':
        '“He thinks that I’m being *measured*,” says Tavit.',
      'was that one better master':
        '“It had less *in* it,” says Master Zabel. It’s the best thing that she has said since Easter.',
      'has heir ever lost|has any heir ever lost|ever lost to school':
        '“One *tried*,” says Master Zabel. “He had a cold. Somebody fell on his sword for him, out of politeness.”',
      'how many guards|how many guards have you got|how many guards have you':
        '“Forty,” says Tavit. “I said good night to each of them. It takes until about *eleven*.”',
      'did something happen tonight|did something happen to you tonight|what happened tonight':
        '“They tried the *crown* on me,” says Tavit. “For the painting. It was a painting of tomorrow.”',
    },
    lesson: {
      'throw cheese|throw cheese at him|throw something at him|throw cushion at him':
        'He has caught it, unwrapped it, cut it in four and offered you the largest piece. “Oh, *no*,” says Tavit, looking at what his hands have done.',
      'eat apple|take apple|bite apple|have apple':
        'It’s peeled, cored and in eighths. There’s a *fan*. He looks on miserably while you eat it. “I didn’t even notice the fan,” says Tavit.',
      'tie his hands|hands behind back|handcuff|tie him up|sit on hands|mittens|gloves|tie hands|tie hands together|bind his hands':
        'You tie his hands behind him, with your sash. He thanks you. A little later he gives you back the sash. It has been *folded*.',
      'blindfold|cover his eyes|close your eyes|shut your eyes|spin him|turn him round|spin him round|cover eyes|make him dizzy|put blindfold on him|blindfold on':
        'You put a blindfold on him, and turn him round three times. There is a very small noise. “It’s only a *moth*,” says Tavit. “It’s quite all right.”',
      'soap floor|butter floor|oil floor|banana|marbles|slippery|spill water|banana skin|wet floor|grease floor|banana peel|pull rug':
        'You soap the floor. He crosses it like a swan. Two pupils, who had only come to look, go by beneath him on their *backs*.',
      'get him drunk|give him wine|wine|beer|make him drink|drink wine|drunk|bottle of wine|get him plastered|plastered|get him hammered':
        'You give him wine. He goes up on his toes, and gets, if anything, more *accurate*.',
      'rock paper scissors|play cards|play game|chess|coin toss|toss coin|arm wrestle|race him|play chess|noughts and crosses|play him at':
        'You try him at rock, paper, scissors. He wins eleven times. “Could you do it *slower*?” says Tavit. You do it slower. He wins.',
      'juggle|more things|give him more to hold|throw more|fill his arms|throw everything|keep throwing|throw cushions|hand him more|pile things|hold more stuff|make him hold more|more stuff|another sword to hold|give him another sword|hand him chair|chair as well|hand him fourth thing|fourth thing|give him fourth thing|give him chair':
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
      'give me apple|give me that apple|take apple|can i have apple|take apple from him|want apple|hand me apple':
        'You hold out your hand for the apple. It comes in eighths. He has made one of them into a *swan*.',
      'tie his shoelaces|tie his shoelace to lamp|shoelaces together|tie his laces|tie shoe to lamp|tie his shoelaces together|shoelace to lamp':
        'There’s only the one shoe. You tie it to the lamp. He walks the length of the floor, and back, thinking, with the lamp beside him at *heel*.',
      'don’t need to be sorry|stop saying sorry|stop apologising|don’t say sorry|no more sorry|don’t be sorry|you don’t need to be sorry':
        '“I’m so s—” says Tavit. He shuts his mouth on it. He goes slowly purple. Then he turns away, and says it, very fast, to the *apple*.',
      'drop lamp|just drop it|drop it|drop apple|drop the lamp|drop sword|drop something|let it fall|drop everything':
        '“Just *drop* it,” you say. He opens his hand. He screws up his eyes. There isn’t a sound. It’s on the top of his foot, and it hasn’t spilt.',
      'lose argument|lose argument with me|argue with him|have argument|lose argument first|argue|disagree with him':
        '“You’re wrong,” you tell him. “*Am* I?” says Tavit, enchanted. “Why?” You can’t think of anything. He has won.',
      'took me year|first fall took me year|my first fall|it took me years|took me ages|took me long time|i couldn’t do it at first':
        '“A *year?*” says Tavit. You see him look at the hills, and work it out. “I’ve got until eleven.”',
      'push him in fountain|throw him in pond|push him in water|push him in trough|throw water on him|bucket of water|tip water over him':
        'You push him into the horse trough. There’s a tremendous splash. It’s you. He has been in after you, and got you out, and isn’t *wet*.',
      'throw something heavier|throw something bigger|hit him with something bigger|something heavier|throw heavier|something bigger|throw bench':
        'Master Zabel throws the bench. It comes back to her the right way up, with a cushion on it. She sits down. “I could get *used* to him,” says Master Zabel.',
      'cheating at losing|you’re cheating|that’s cheating|cheat|he’s cheating|don’t cheat':
        '“*Am* I?” says Tavit. He has gone quite white. “How does one do it honestly?” You look at Master Zabel. Three hundred years, and nobody has ever asked.',
      'give me my sword back|give me back my sword|my sword back|show off|you show off|return my sword|take my sword back':
        'He gives it back to you, very correctly, with a touch on either shoulder. It’s some time before it comes home to you that you’ve been *knighted*.',
      'stand longest|who can stand longest|stand up longest|challenge him|staring contest|stand on one leg|challenge him to stand':
        'You see which of you can stand up longer. It’s past midnight when you wake. He has been holding you up, by the collar, so that it should be *fair*.',
      'whoever falls first wins|falls first wins|win at losing|first to fall wins|first to fall|race to floor|last one standing loses':
        '“Whoever’s down first has *won*,” you say. It’s very cunning. He’s on his way to the floor like an arrow. Then he sees that you’d be second; and he lets you by.',
      'blow out lamp|put out lamp|blow lamp out|in dark|push him in dark|turn off lamp|lamp out':
        'You blow out the lamp, and push. There’s a good deal of noise. When it’s lit again you’re on the floor, with a cushion under your head, and he has *tucked you in*.',
      'butter his sock|butter sock|soap his sock|grease his sock|jam in his sock|oil his feet|butter his foot':
        'You butter the sock. He goes the whole length of the courtyard on it, on the one leg, with his arms out. Two pupils hold up *numbers*.',
      'pretend i’m hurt|pretend to be hurt|cry for help|pretend to cry|fake injury|ow my leg|say he hurt me':
        'You clutch your leg, and cry out. He’s on his knees at once. “You’ve *put him on the floor*,” says Master Zabel, sitting up. He looks down. He gets to his feet, to be pleased about it.',
      'floor|yell floor|pull him down': '“*Floor!*” you shout. He has bowed to it before he has understood.',
      'throw apple at zabel|throw apple at master|throw second apple':
        'She has it behind her back, without turning round. She bites it. “One can’t get rid of it,” says Master Zabel. “One can only learn to be *late*.”',
      'give me something to carry|take lamp from him|let me carry something':
        'You take the lamp off him, and the one sword. He looks at his empty hand as one looks at a dog that hasn’t run *after* something.',
    },
    purse: {
      'you need war|you want war|you just want war|it’s about war|you’re starting war':
        '“I *dread* it,” says General Voskan, and he does. “Every time. I’ve wept at eleven.” It has never come into his head that one might then not have them.',
      'look in purse|open purse|check purse':
        'Forty crowns, all of them new. They have his Highness on the one side, winning, and on the other a person lying down. It’s *you*, or somebody with your sash.',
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
      'do letter|i’ll do letter|which death|dropped glove|choose death|not letter|do glove|different death|letter one|i’ll do one with letter|do one with glove|i’ll do glove|one with glove|yes sir one with letter|one with letter sir|letter one sir|yes letter':
        '“And the little LOOK?” says General Voskan. “Just before? Oh, you *will* do the look?”',
      'close gate|shut gate|push him out|slam door|throw him out|lock gate|shut door in his face|close door|get out|kick him out|torch in water|put out torch|throw torch':
        'You push the gate to. It stops at the General. He has taken it for a *salute*.',
      'be quiet general|lower your voice|people are sleeping|shh|shush general|not so loud|quiet please|whisper general|pupils are asleep|shhh|pupils asleep|you’ll wake everyone|sshhh|sshh|sh|keep your voice down|voice down|keep voice down':
        '“I AM whispering,” says General Voskan.',
      'salute|yes sir|stand to attention|salute general|at ease|sir yes sir|march':
        'You salute. General Voskan salutes. A hand has come out from under Master Zabel, and *salutes*, and is sat on.',
      'sixty thousand what|sixty thousand|sixty thousand who|sixty thousand people|that’s lot of boots|sixty thousand boots|sixty thousand men':
        '“MEN,” says General Voskan. He looks at his paper. “It says, *boots, pairs, sixty thousand*. One assumes that there are men in them.”',
      'got it bye|eleven sharp got it|good night general|goodnight general|see you tomorrow|see you tomorrow general|off you go|bye general|good night|goodnight':
        '“Good night, General,” you say. He salutes, and turns about, and marches into the laundry. One hears him inspect the *sheets*. He’s back directly, with a peg on his sash.',
      'count money|count money out loud|count coins|count crowns|count money slowly|count it slowly':
        'You count it out loud. General Voskan does it with you, under his breath, with a hand on his heart. It’s forty. It has never *not* been forty. He has to look at the moon.',
      'son in new boots|do you have sons in those boots|do you have son|he has son in new boots|your son marching|have you got sons|do you have children general':
        '“A nephew,” says General Voskan. “He drums. He is rather *small*. They have put him at the front, so that he can see.”',
      'pull cushions off|pull cushions off and show him|pull off cushions|lift cushions|take cushions away|lift cushion|show him who is under cushions|show him':
        'You take hold of a cushion, and pull. It’s pulled *back*. There’s a short struggle. “MICE?” says General Voskan, with sympathy.',
      'letter makes me cry|makes me cry too|letter makes me cry too|i cry at letter|love letter one too|i always cry':
        '“*Does* it?” says General Voskan. He gives you a corner of the handkerchief. It’s the size of a tablecloth. You can both use it, and never meet.',
      'bite coin|bite coin to see if it’s real|test coin|bite crown|check if coin is real|bite money|is money real':
        'You bite one. There’s a young man’s head on it, in a laurel wreath; and now it has your teeth in the wreath. “A *speaking* likeness,” says General Voskan. The cushions say nothing.',
      'ask for receipt|give me receipt|want receipt|receipt please|sign receipt|ask him for receipt|need receipt':
        'General Voskan writes you one, against the gatepost. *To one defeat, in good order*. He goes to blot it, and finds that he has already cried on the place.',
      'swap purse|swap purse for sand|bag of sand|swap purse for bag of sand|replace money with stones|swap money for stones':
        'You get a bag of sand into his hand instead. He feels the weight of it. “From the *arena*?” says General Voskan. He’s so much moved that he has to put down the purse, to hold it properly.',
      'fart|fart and blame cushions|burp|break wind|do fart|blame cushions|let one rip':
        'You do it, and look hard at the cushions. General Voskan has taken off his hat. His eyes are wet. “Was that a *B flat?*” says General Voskan.',
      'do it thursday|thursday instead|do it on thursday instead|another day|postpone it|do it later|move it to thursday|do it next week|have cold':
        '“Heaven has its *half day*, on Thursdays,” says General Voskan. He looks at the back of the programme, in case there’s a matinée.',
      'want your hankie|want eighty and your hankie|give me your hanky|i want your handkerchief|eighty now and your hankie|take his handkerchief|steal his hanky':
        '“The money is the *nation’s*,” says General Voskan. He has folded the handkerchief, very small, and put it inside his coat. “This was at Karsk.”',
      'money back in his pocket|put money back in his pocket|slip money back|sneak purse back|purse in his pocket|put purse in his pocket|pick his pocket|pickpocket general|put money back in his pocket without him noticing|money in pocket without him noticing':
        'You slip your hand into his pocket, while he’s looking at the sky. There are three more purses in there. They’ve got labels on: *Bishop. Weather. Band*.',
      'wrong house|this is laundry|got wrong house|no school here|wrong address|you’ve got wrong house|nobody here called that':
        'You tell him that he has come to the laundry. “Then it’s two shirts and a sash,” says General Voskan, “by *Friday*. And the defeat at eleven.”',
      'look at torch|warm my hands on torch|warm my hands|take his torch|hold his torch|hold torch':
        'You hold the torch for him, while he finds his place in the speech. It lights up the hills. They think that it’s a *signal*. Somewhere very far away six thousand people put on their hats, and are told to take them off.',
      'cushions have asthma|sorry about cushions|cushions cough':
        '“They’re *horsehair*,” says Master Zabel. She bounces, once. The cushions say “*Oof*,” with great refinement.',
      'hold torch for him':
        'You hold it for him. He has a kind face, lit from below. It’s the kind of face that gets up on a *horse*.',
    },
    names: {
      'they died|your brothers died|they never came home|they’re dead|they didn’t come back':
        '“They shared a pair of boots,” says Master Zabel. “Somebody sent them home. *Cleaned*.” She straightens a lamp that’s in somebody else’s hand.',
      'look for my name|look for my own name|find my name|find my own name|search for my name':
        'It’s there two hundred and six times. The last is tomorrow’s. It’s in pencil; and somebody has been rubbing at it, not quite long enough.',
      'count names|count the names|count defeats':
        'Four hundred and eleven. You’re half of it. Eleven have a little boot scratched after them. “Those were the *successful* ones,” says Master Zabel.',
      'not your fault|wasn’t your fault|you didn’t know zabel|don’t blame yourself|not to blame':
        '“I was *paid*,” says Master Zabel.',
      'thank you for telling me|thank you master|thank zabel|thanks for telling me|thanks for telling us|glad you told me|thank you|thanks for showing us|thanks for showing|thank you for showing':
        '“I’ve told the wall,” says Master Zabel. “It didn’t say anything, either. It’s a good *wall*.”',
      'touch her name|trace name|finger over name|touch wall|wipe dust|clean wall|run my finger|touch name|stroke wall|punch wall|hit wall|hand on wall|hand on her name|put my hand on her name|hand on zabel’s name':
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
      'hold her hand|take her hand|hold zabel’s hand|take master’s hand|hold master’s hand|hold zabel hand|squeeze her hand':
        'You take her hand. She looks at that; and turns yours over, and moves your thumb. “*There*,” says Master Zabel. She doesn’t take it away.',
      'empty spot|find empty spot|lowest empty spot|empty spot on wall|space on wall|room left on wall|gap on wall':
        'There isn’t much left: a hand’s breadth, down by the floor. One would have to kneel, to read it. “I’d been keeping that for the *cat*,” says Master Zabel.',
      'left rope for him|you left rope for him|that’s why you left rope|why you left rope|rope was for him|you left rope out|so you left rope|so it was you who left rope':
        '“I left it for *anybody*,” says Master Zabel. “On Tuesday it was a goat. It had a very nice Dropped Glove.”',
      'wash her name off|wash her name off wall|rub out her name|scrub her name|take her name off|erase zabel|rub zabel out|cross out her name':
        'You go at it with a wet cloth. It was cut an inch deep. You only get it very *clean*. “Well,” says Master Zabel. “They’ll see that from the back.”',
      'you were nineteen|you were young|you were only young|so young|you were only nineteen|just girl|you were kid':
        '“I was *thirty*,” says Master Zabel. “I’d a perfectly good knee. I thought that it was all about the knee.”',
      'dust it|dust wall|dust it one more time|dust names|dust wall again|dust it again|polish wall|dust wall one more time':
        'You fetch the cloth, and begin at the top, on the left, as you always do. After a bit there’s another cloth, coming the other way. Tavit is very thorough about the *Ds*.',
      'not going to fall|i’m not going to fall|won’t fall tomorrow|i won’t fall|not falling tomorrow|not going to fall tomorrow|i’ll stay standing':
        '“Then mind how you *stand*,” says Master Zabel. “It’s the same thing. It’s only that there’s more of it.”',
      'scratch out lost|scratch out word lost|cross out lost|change lost|rub out lost|cross out word lost|scratch lost':
        'You take a nail to the word. *Lost to the Heir*, it says; and then *ost*; and then only *To the Heir*. It looks like the beginning of a letter.',
      'good at falling down|people good at falling down|wall of people falling|wall of losers|good at falling|really good at falling':
        '“There’s one who only *slipped*,” says Master Zabel. “Third row. We put him up for the timing.”',
      'give zabel chair|chair for zabel|get her chair|chair for her knee|rest your knee|sit down master|her knee sounds awful|bring her chair':
        'You bring a chair, for her knee. She puts the knee on it. She goes on standing, on the other one, like somebody having half a *portrait* done.',
      'stairs are dangerous|break my leg|fall down stairs|call in sick|pretend to be ill|what if i’m ill tomorrow|don’t turn up|not turn up|what if i don’t turn up':
        '“They’d send for the *understudy*,” says Master Zabel. She looks up at the dormitory window. “She’s eleven. She’s been practising with a real letter.”',
      'write prince’s name|write tavit’s name|write prince’s name on wall|put prince on wall|write tavit name|add tavit to wall|put tavit’s name on wall':
        'You write it in pencil, low down: *Tavit*. He has to bring the lamp right up to it. “Might it say *lost?*” says Tavit. “It needn’t say what.”',
      'you didn’t send them|didn’t send them|you didn’t kill them|king sent them|you didn’t send them zabel|trumpets sent them':
        '“No,” says Master Zabel. “I only gave them something to *hum*.” She goes along the wall with her sleeve, where there wasn’t any dust.',
      'ask prince what he thinks|what do you think tavit|tavit what do you think|say something prince|what does prince think|what do you think prince':
        '“It’s the *same* trumpet,” says Tavit. “I’ve seen it. There’s a dent in it, where somebody once dropped it.” He says that last part as if it might be some use.',
      'turn lamp|turn lamp so we see bottom row|bottom row|see bottom row|lower lamp|lamp on bottom row|hold lamp lower|read bottom row':
        'The lamp goes down. The bottom row isn’t defeats. It’s heights. *Davit, six years. Dikran, four and a half*; and a long way over both of them, on tiptoe, *ME*.',
      'steal trumpets|steal general’s trumpets|steal generals trumpets|hide trumpets|sabotage trumpets|stuff trumpets|break trumpets':
        '“There are forty,” says Tavit. “I did *think* of it.” He turns out his pocket. He has one mouthpiece. He’d be very glad if somebody would take it off him, before it’s polished.',
      'cheered me up|cheered me right up|that’s cheered me right up|that’s cheerful|that’s depressing|how cheerful|well that’s cheerful':
        '“It’s mostly *socks*, back here,” says Master Zabel. She finds you a warm one, out of the basket. There’s only the one. It does help.',
      'lie down way she lay|lie like she lay|lie down like zabel':
        'You lie as she lay. It’s a good death. One can hear everything from down here. One can hear *boots*, if somebody in the laundry is folding sheets.',
      'scratch brothers into wall|write her brothers on wall|write their names on wall':
        'She spells them for you. *Aram*, and *Little Hagop*. “He was six foot *two*,” says Master Zabel. There’s room. There has been room under her name for thirty-one years.',
    },
    arena: {
      'zabel help|help us zabel|help me master|ask zabel for help':
        'You look along the front row. Master Zabel hasn’t moved. But she has put down the apple, and she’s holding up, in her lap, where only you can see, no *fingers* at all. It’s a thing that she has never taught you. *Nobody.*',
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
      'tell crowd truth|make speech|shout to crowd|tell soldiers go home|tell everyone|talk to soldiers|tell them it’s fake|shout stop war|speech|address crowd|no war|there is no sign|no sign|yell no sign':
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
      'stay down|stay down tavit|stay down prince|don’t get up|keep lying there|stay on ground|stay on floor':
        '“Stay *down*,” you say, out of the side of your mouth. “I’m getting rather good at it,” says Tavit, out of the wrong side of his. They hear it in row nine.',
      'again slower|again but slower|again and slower|this time slower|do it again slower|fall again slower|slow motion':
        'You do all of it again, at a quarter of the pace. It takes four minutes. Ten thousand people lean very slowly to the *left*.',
      'we both lost|go home everybody|everyone go home|both lost go home|show’s over|it’s over go home|we both lost go home everybody':
        '“We’ve both *lost*,” you call. “Go home.” Ten thousand people pick up their cushions, and look at one another, and sit down again. They’ve paid until one.',
      'you did it tavit|that was gorgeous|gorgeous|beautiful fall|you did great|well done tavit|great fall|brilliant fall|proud of you tavit|you did it':
        '“There was a *moment*,” says Tavit, “when I’d no idea where my hands were.” His eyes are shining. “I’ve still only found the one.”',
      'your fall was rubbish|rubbish fall|terrible fall|worst fall ever|that was awful|rubbish tavit|that was terrible|fall was rubbish':
        '“*Rubbish?*” says Tavit. He has to turn away his face. “Nobody’s ever— Would you put it in a *letter?* I’d post it.”',
      'throw sword into royal box|throw my sword into royal box|throw sword to general|throw my sword to general|give general sword|sword to general|throw sword at general':
        'You throw it up to the royal box. General Voskan has it. He turns it over. “It’s *hollow*,” says General Voskan. It’s the first thing that he has said today which can’t be heard at the back.',
      'ask grandma|ask grandmother|grandma judge|ask grandma to be judge|grandmother referee|grandmother come down|ask grandmother to referee|grandma decide':
        'Somebody’s grandmother is handed down, over nine rows. She looks from one of you to the other through her opera glasses, at a distance of a yard. “*Neither*,” she says. “Again.”',
      'long speech|very long speech|start long speech|start very long speech|make long speech|talk for long time|read programme aloud':
        'You thank the king, the weather and the sand. You’ve come to your own birth when you look at the sundial. It’s moved by a *finger*. The front row has begun to knit.',
      'hat on sundial|hat over sundial|hold hat over sundial|hold my hat over sundial|stop sundial with my hat|cover sundial with hat|hat sundial':
        'You hang your hat on the sundial. It’s now, as far as anybody can tell, half past *hat*. General Voskan sends for the regulations.',
      'general come down|come down and try it|general come down and try it yourself|general try it yourself|you do it general|you fight general|come down here general':
        '“I?” says General Voskan. He has one boot over the edge of the royal box. One can see it come to him that he has never been on the *sand*. He takes back the boot.',
      'do letter together|letter together|do letter together both parts|both do letter|we do letter together|both parts':
        'You do it as a pair. You feel inside your coat, and he feels inside his. You each find a letter. You’ve each, it turns out, been going to send it to the *other*. In row two people are holding on to strangers.',
      'son in new boots|who has son in new boots|ask crowd who has son|whose son is marching|ask crowd about sons|ask crowd who has son in new boots|who has son out there':
        'You ask who has a son in new boots. A hand goes up; and one behind it. It goes on like that, quite quietly, all the way round, until one can’t see the *flags*.',
      'i have cramp|have cramp|cramp|leg cramp|got cramp|do you have cramp|my leg hurts':
        '“I’ve got *something*,” says Tavit. “It’s in the calf. It’s horrible.” You tell him that that’s a cramp. He lies there, with his whole face screwed up, and wouldn’t change places with anybody.',
      'bow for long time|long bow|bow for really long time|keep bowing|bow again|bow again and again|bow lower':
        'You bow. He bows. You bow lower; and he was brought up in such a way that he can’t *not*. It’s five-and-twenty past when your foreheads reach the sand. Then there’s the getting up.',
      'offer him my shoe|give him my shoe|give tavit my shoe|offer shoe|take off my shoe|here have my shoe|lend him shoe':
        'You take off a shoe, and he puts it on. It’s two sizes too small. “It *pinches*,” says Tavit. He looks up, at the top rows, and along them, and along them.',
      'read letter from mother|read out letter|read actual letter|read out actual letter|read real letter|letter from mother|letter scene but read out actual letter from mother':
        'You feel inside your coat; and for once there *is* one. It’s from your mother. You read it out to ten thousand people. She hopes that you’re eating. Somebody’s mother, high up, says “*Well, are they?*”',
      'buy me dinner|have to buy me dinner|fall on me again|take me to dinner|you owe me dinner|dinner after this|dinner later':
        '“I’ve *got* a cheese,” says Tavit. He goes red, right down into the sand.',
      'count to ten|count him out|count us out|referee count|count to hundred|one two three':
        'You begin to count yourselves out, as they do at fairs. The crowd takes it up. At nine Tavit says that he’s terribly sorry, but might we have *eight* again? He hadn’t been ready.',
      'try it yourself|let him have go|have go yourself|let general have go|see if you can do it|you have go':
        '“There’s a *knee*,” says General Voskan. He has never mentioned it before. He shows it to the bishop, who is very much concerned.',
      'grandmother wins|your grandmother wins|grandmother wins madam':
        'The grandmother gets up, and bows. There is applause. “I was *robbed* in ’62,” she tells the people behind her.',
      'hit him politely|hit him so politely|tap him politely':
        'You hit him so politely that he bows. He hits you back, with his *compliments*. High up somebody has begun to ask whether there’s a rule about manners.',
      'stand in light of sundial|shade sundial|stand on sundial':
        'You take a step to the left. There isn’t any time at all. “It’s *cloudy!*” shouts a man, under a blue sky; and a great many people put up umbrellas.',
    },
  },
};
