/*
 * Holds the prose replies that one story gives to things a player may type, as plain data with no
 * logic of its own. Replies sit at two levels: `tale` has one flat table for the story as a whole,
 * and `scenes` has a table for each named stage of it, from the dragon yard to the lane at the
 * end. In both, a key packs several phrasings of one idea, separated by `|`, and its value is the
 * single text they share. The type-only import is erased on compilation, so this module loads
 * nothing at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Phrases are lower case and mostly drop articles: `test drive`, `try him out` and four more share
 * one reply. Apostrophes are the curly ’, since a straight one would end the quoted key. A phrase
 * may recur with another reply elsewhere: `hug brisket` is in `tale`, and in `geese` it becomes
 * hugging the church he sits on. The compiler compares whole keys, not the phrases between bars,
 * so it won't report a phrase repeated in two keys. An entry holds text alone: `buy dragon`
 * mentions receipts but carries no flag or next scene. Asterisks in replies come in pairs around
 * stressed words.
 */
export const usedDragonReactions: StoryReactionsToPlayer = {
  tale: {
    'test drive|take him for test drive|test flight|try him out|take him for spin':
      '“Of *course!*” says Grimsby. “Once round the pond! Mind the *pond!*” Brisket goes round it on the tips of his claws, and says excuse me to each of the ducks.',
    'hug brisket|hug dragon|cuddle brisket|cuddle dragon|give brisket hug|put arms round brisket':
      'You put your arms round as much of one toe as you can. Brisket doesn’t breathe until you have finished. Then he does, and it’s spring for some way round.',
    'scratch brisket|scratch behind ear|tickle brisket|tickle dragon|rub his belly|rub belly|scratch dragon|scratch his chin|belly rub|scratch his ear|tickle belly|tickle his belly|stroke belly':
      'You scratch the place that he can’t reach. One of his back legs starts to go. It’s felt in the next parish. They put it down to quarrying.',
    'boop nose|boop brisket|touch his nose|kiss brisket|kiss dragon|kiss his nose|pat his nose|boop snoot':
      'You reach up, and do it. He goes cross-eyed, to see where you did. “Was that for *me*?” says Brisket.',
    'high five|high five brisket|shake his claw|shake hand brisket|fist bump|shake brisket claw|shake claw|high five dragon|shake his hand':
      'Brisket holds out one claw, by the very tip, with his face turned away. You shake it. “Was that *all* of you?” he says. “I didn’t break any?”',
    'give scarf|knit scarf|give him blanket|brisket blanket|knit brisket jumper|give him my coat|give brisket coat|knit sweater|make him scarf|give brisket scarf|put blanket on dragon|knit hat|knit him hat|knit something|knit brisket hat':
      'It goes round one claw. He holds that claw up for the rest of the day, so that people can see.',
    'sing|sing song|sing to brisket|hum tune|sing to dragon|lullaby|sing lullaby|start singing':
      'You sing. Brisket knows the tenor. He does it so softly that it’s only the slates that go up and down.',
    'dance|dance with brisket|dance with dragon|do little dance|ask brisket to dance':
      'You dance. He only moves his toes, to be on the safe side. It’s a good beat. A well that has been dry since the old king comes on again.',
    'tell joke|joke|knock knock|make brisket laugh|tell brisket joke|crack joke':
      'You tell him the one about the knight who was hard to open. Brisket puts both hands over his mouth. It comes out of his ears, and lights a lamp in a house across the road.',
    'selfie|take photo|selfie with dragon|take picture|take selfie|selfie with brisket|draw him|draw brisket|paint brisket|instagram':
      'You get your own face, and a good deal of green. “Did I *blink*?” says Brisket. It’s impossible to say. It may be his knee.',
    'play fetch|throw stick|throw stick for dragon|good boy|sit stay|roll over|who’s good boy|good dragon|give paw':
      'Brisket sits. There was a trough there. “I’ve read about this,” he says. “Is there a *biscuit*?”',
    'hide and seek|play hide and seek|play game|play with brisket|play tag|i spy|play i spy|play catch':
      'He hides. He has found a tree, and put his face behind it. You look for him for a quarter of an hour. It’s what anyone would have done.',
    'teach him to fly|flying lesson|teach brisket to fly|jump brisket|flap your wings|flap wings|fly brisket|spread your wings|try flying|try to fly':
      'Brisket shuts his eyes, and flaps. “Am I *up*?” he says. You tell him, nearly. The ground has gone down a bit, from the wind.',
    'toast marshmallows|marshmallow|light my candle|light fire|make toast|toast bread|cook on him|light my pipe|boil kettle|make tea|light candle|roast marshmallows|heat my soup':
      'You hold it up, on a fork. Brisket looks the other way, and thinks of something warm. It’s done to a turn. So is the fork. “*Was* it all right?” he says.',
    'teach me to read|read with brisket|read together|teach me letters|learn to read|lend him book|give brisket book|buy brisket book|give him book|bring him book|buy book|buy him book':
      'You look at the page together. He moves his claw along, and waits for you at the commas. “That’s a *semicolon*,” says Brisket, in the voice in which other people point out deer.',
    'hug grimsby|thank grimsby|be nice to grimsby|shake grimsby’s hand|shake hands with grimsby':
      'Grimsby Platt looks at it from every side, to see what you are after. He can’t find it. The eye stops winking for a whole minute.',
    'punch grimsby|slap grimsby|hit grimsby|kick grimsby|push grimsby|throttle grimsby|strangle grimsby':
      'You take hold of the mustard suit. There’s another one under it, in brown. “*Shop-soiled!*” cries Grimsby. “I can do you a price!”',
    'call him liar|grimsby liar|you’re liar|you’re crook|liar grimsby|con man|you’re con artist|scammer|this is scam|it’s scam|rip off|you’re cheating me':
      '“That’s *slander*!” says Grimsby. He thinks about it. “Can I have it on a card?”',
    'pet griffin|stroke griffin|feed griffin|hello griffin|pat griffin|talk to griffin|hug griffin|buy griffin':
      'The griffin lets you do the place between the wings. It looks straight ahead of it. “*Hm*,” it says, after a time, and moves over, so that you can do the other side.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|passed away|my dog died|my cat died|lost my mum|lost my dad|my nan died|my horse died':
      'Brisket puts a wing over you. He doesn’t say anything. It’s dark under there, and smells of bonfires. “I’ll be a *tent*,” he says, from outside, “for as long as you like.”',
    'i’m scared|scared of heights|scared of geese|afraid of geese|scared of spiders|afraid of heights|scared of dark|i hate geese|i don’t like geese|hate heights':
      '“*Are* you?” says Brisket. He moves in next to you, and holds your sleeve. It’s quite hard to tell, after that, which of you it is that’s shaking the bridge.',
    'i love books|i love reading|i’m librarian|i work in library|i like reading|love libraries|i’m writer|i’m teacher|favourite book is|i read lot':
      '“With a *stamp*?” says Brisket. He has to sit down. There was a hedge.',
    'i can’t read|never learned to read|hate reading|don’t like reading|dyslexic|i’m dyslexic|can’t read|bad at reading|books are boring':
      '“The letters *do* move about,” says Brisket kindly. “I put a claw on them. I could put one on for you.”',
    'cry|i’m crying|start crying|tear up|sob|weep':
      'Brisket gets out his handkerchief. It says *HMS INVINCIBLE* in one corner. “I’ll hold the *other* end,” he says.',
    'don’t cry brisket|wipe his tears|dry his tears|cheer up brisket|it’s ok brisket|don’t worry brisket|calm down brisket|don’t be sad|don’t be scared brisket|it’s alright brisket':
      'He sniffs. Everything within twenty yards leans towards him, and then leans back. “I’m *much* better,” says Brisket. A small shed has come with it.',
    'stop apologising|stop saying sorry|don’t be sorry|no need to be sorry|no need to apologise|you don’t have to apologise|don’t apologise|it’s fine brisket':
      '“*Sorry*,” says Brisket. He hears it. You watch him try to get it back in.',
    'buy tie|give him tie|job interview|write his cv|help him find job|write cv|apply for library job|find him job|get brisket job|help brisket get job':
      'You write it out for him. Under *Previous experience* he’d like you to put *None, really*. You put *Two hundred years, general*. Under *Weaknesses* there isn’t enough paper.',
    'take him for walk|walk dragon|walk brisket|go for walk with brisket|take brisket for walk|put him on lead|put lead on dragon|put him on leash':
      '“After *you*,” says Brisket. You go in front. It’s like being followed by the end of the street.',
    'my birthday|it’s my birthday|birthday today':
      '“*Shut your eyes*,” says Brisket. You do. There’s a smell of hot sugar. When you open them there’s a cake. It used to be a beehive. “They said that they didn’t *mind*,” he says.',
    'clean him|wash dragon|give him bath|wash brisket|polish scales|brush his teeth|polish dragon|bath time|polish brisket|brush brisket teeth|wash him':
      'You do as far as the elbow, with a mop. It comes up the most beautiful green. “Oh,” says Brisket. “I thought that I was *brown*.”',
    'disguise him|paint dragon|paint stripes|put hat on him|disguise brisket|hat for brisket|dress up dragon|give brisket hat|put hat on brisket|ribbon on him|give him my hat|give brisket my hat':
      'You put your hat on him. It sits on one horn. He holds his head so still, after that, that a pigeon asks about the other.',
    'eat dragon|dragon steak|barbecue him|how does he taste|kill dragon|slay dragon|fight dragon|stab dragon|kill brisket|attack dragon|draw sword|slay brisket':
      'You look about for something to do it with. Brisket finds you a stick. “Would here be all right?” he says. “I could lie *down*.” You both look at the stick.',
    'you’re my friend|best friend|be my friend|let’s be friends|i love you brisket|you’re best dragon|best dragon ever|you’re lovely brisket':
      '“Could you say it *lower*?” says Brisket. “It’s only that there’s thatch.” You say it lower. It makes no difference to the thatch.',
    'hide behind brisket|hide behind dragon|get behind brisket|hide behind him|hide under his wing|get behind dragon':
      'You get behind him. It’s a good place. Then he sees that you’re hiding, and thinks that there must be a *reason*, and gets behind you.',
    'poke grimsby|tickle grimsby|wink at grimsby|wink back|wink back at grimsby|stare at grimsby|glare at grimsby|shake my head at grimsby':
      'The eye winks. You wink back. It seems to be the first time that anybody has. Grimsby Platt takes out a handkerchief, and puts it over the eye. “*Don’t* encourage it,” he says.',
    'give brisket biscuit|give him biscuit|give dragon biscuit|offer biscuit|give him treat|give dragon treat|treat for dragon|give him cookie|give him cake|give dragon cake':
      'It’s a ginger one. He takes it between two claws, and goes somewhere behind his eyes. A long time afterwards he says, “There was a bit of *lemon*.”',
    'laugh|giggle|burst out laughing|start laughing|lol|haha|laugh with brisket':
      'You laugh. Brisket waits until he’s quite sure, and then joins in. Two villages away somebody takes in the washing.',
    'smile|smile at brisket|grin|smile at dragon|grin at brisket|beam|smile at him':
      'You smile at him. Brisket does you one back. Three fields off a cow gets religion.',
    'aaah|scream loudly|panic|run around screaming|scream|yell|shout':
      'You scream. Brisket has got behind you before you’ve finished. “*Where* is it?” he says. “Is it a goose?”',
    'wtf|what hell|omg|this is mad|this is crazy|this is insane|oh my god|holy shit|this is weird|so weird|what have i done':
      '“I know,” says Brisket. “I think that every *morning*.”',
    'thank you|thanks brisket|thank brisket|thank you brisket|thanks|thanks big guy|thank dragon':
      '“I didn’t *do* anything,” says Brisket. He’s pink, as far as one can, from green. “I could do it again.”',
    'clap|applaud|cheer|clap for brisket|round of applause|clap hands|bravo':
      'You clap. Brisket bows, to the left and to the right. There is now only a right.',
    'pray|say prayer|cross my fingers|please god|god help us':
      '“Is it about the *geese*?” whispers Brisket. He has folded his claws as well.',
    'sorry|sorry brisket|i’m sorry|apologise to brisket|i’m sorry brisket|say sorry to brisket|my fault|sorry about that|apologise':
      '“*I’m* sorry,” says Brisket. You both go on for some time. It’s like two people at a door, when one of them has come by way of the wall.',
    'calm down|calm down everyone|stay calm|deep breath|everyone calm down|don’t panic|breathe brisket|breathe|take breath':
      '“*In*,” says Brisket, very carefully, “and—” “Not *out*,” say several people.',
    'wait|say nothing|stay quiet|sit down|do nothing|sit and wait|have rest|take seat|sit down on grass':
      'You sit down. Brisket sits down too, so as not to loom. It gets a good deal lighter on the far side of the valley.',
  },
  scenes: {
    opening: {
      'he’s stolen|he is stolen|you stole him|stolen dragon':
        '“Stolen!” cries Grimsby. “He walked in! He asked if there was a *form*!”',
      'look at dent|touch dent|examine dent|see the dent':
        'It’s about as big as a kettle. It’s *exactly* as big as a kettle. You can see where the spout went in.',
      'hello dragon|hi dragon|hello brisket|hi there|hello big guy|nice to meet you dragon|say hello to dragon|hello|hi|hi big guy|greet dragon|wave at dragon|big fella|hey big fella|introduce myself to dragon|hello big fella|ask dragon name|ask dragon his name|hi buddy':
        '“*Hello*,” says the dragon. A hen goes by, at head height. “I’m so sorry,” he says. “That was meant to be my *small* one.”',
      'sorry dragon|apologise to dragon|sorry for calling you she|excuse me sir|my mistake|pleased to meet you sir|clearly he|he’s clearly he|sorry sir|i’m sorry sir':
        'You beg his pardon. The gold eye opens the rest of the way. “It’s *quite* all right,” says the dragon. “I’m generally *aargh*.”',
      'lift his foot|get off it|move your foot|look under foot|what’s under your foot|get off his ear|push grimsby off|see what fell off|look under his foot|move grimsby|get off his scale|check what fell off':
        'You look at the foot. Grimsby Platt looks at the sky. The foot goes up by half an inch, all by itself, and something under it says, “*Thank* you.”',
      'haggle|offer ten crowns|offer twenty|too expensive|lower price|bargain|make offer|thirty crowns|offer five crowns|twenty crowns|ten crowns|i’ll give you twenty|half price|that’s too much|discount':
        'You offer him half. “*Done!*” says Grimsby. You had expected more of a fight. He seems to be adding on something for the half that’s nearest the road.',
      'i want horse|i want pony|i came for pony|i only want pony|just pony please|i need horse|show me horses|i need pony|came for horse|i need horse not dragon|village needs horse|i wanted pony|pull cart|need something to pull cart|something to pull cart':
        '“Four legs!” says Grimsby. “Tail! One at each corner, and one over!” He goes round the dragon, counting. He is some time. He comes back on the other side with a sandwich.',
      'walk away|leave|run away|no thanks|not interested|no deal|i’ll think about it|forget it|i’m leaving|go home without him|goodbye|maybe next time|no thank you|i don’t want dragon':
        'You get to the gate. Behind you somebody very large is being very brave about it. “It was nice to be *looked* at,” you hear him say.',
      'kick tyres|check his teeth|look at teeth|inspect dragon|look him over|check under hood|kick his foot|examine dragon|check teeth|walk round him|check him over|look under bonnet|count legs|inspect him|look at dent|tap his teeth|count his teeth':
        'You go all the way round. It takes ten minutes, and there’s a stile. On the far side, where customers don’t get to, somebody has put down a saucer of milk for him, and a cushion.',
      'run|hide|panic|back away|duck|hide behind fence|aaah|run for my life|holy shit|wow|oh my god|aargh|wtf|scream':
        'You scream. So does the dragon. It’s he who gets behind the office. “Is it *gone*?” he says.',
      'laugh|giggle|burst out laughing|lol|haha|try not to laugh|laugh at grimsby|laugh loudly':
        'You laugh. The dragon looks at you, to see which kind it is. It’s the other kind. He does a very small one himself, and somebody’s hat is on fire.',
      'you deserve better|poor thing|i’ll save you|poor dragon|don’t worry dragon|i’ll help you|feel sorry for him|poor brisket|rescue dragon|free dragon|it’s ok dragon|i’ll look after you|poor guy|i’ll take care of you':
        '“It’s really quite a nice *fence*,” says the dragon. He has put his tail round a post of it, as one holds on to a parent’s coat.',
      'wink at dragon|smile at dragon|nod to dragon|smile|wink|grin at dragon|roll my eyes at dragon|thumbs up to dragon|smile at him|look dragon in eye|look into his eye':
        'The dragon looks behind him. There’s only the county. He looks back at you, and tries one of his own. It has two hundred teeth in it, and all of them are *hoping*.',
      'read brochure|look at sign|read sign|ask for brochure|look at price tag|check price tag|read label|read tag|see paperwork|show me papers|look at paperwork':
        'There’s a card on him. *DOOM OF KINGS*, it says. *Ideal for first-time buyer.* It has been four other prices.',
      'steal dragon|free him|steal him|open gate|untie him|let him out|untie dragon|break chain|unlock gate|set him free|steal brisket':
        'You open the gate. The dragon looks at it, and at you. “I’d have to *ask*,” he whispers. He is, you see, not tied to anything.',
      'speak to manager|where’s manager|report you|call police|trading standards|call trading standards|i’ll sue|leave bad review|bad review|complain':
        '“I’ll *fetch* him!” cries Grimsby. He goes into the office, and comes out of it in a false moustache. “What seems to be the trouble?” he says. The eye winks.',
      'i’ll take him|i’ll take it|i’ll buy him|buy dragon|deal|sold|take my money|i want him|he’s perfect|i’ll have him|buy him|yes i’ll take him|i’ll take dragon|shake on it':
        '“*Will* you?” says the dragon. Grimsby Platt has your hand already, and is shaking it. He’s shaking the other one as well. By the time that you get them back there’s a receipt in each.',
      'he’s adorable|aww|so cute|cute dragon|he’s so cute|he’s lovely|he’s beautiful|what beautiful dragon|you’re beautiful|you’re cute|magnificent|he’s gorgeous|handsome dragon|pretty dragon':
        'The dragon looks to see who has come in behind him. There’s a wheelbarrow. “It *is* a nice one,” he says.',
      'this is con|it’s con|i’m not stupid|i don’t believe you|you’re lying|that’s not true|do you think i’m stupid|that’s no horse|that’s not horse|he’s not horse|that’s not pony|dodgy|dodgy as hell|sounds dodgy|very dodgy':
        '“*That’s* the word!” says Grimsby. “You’ve an eye! Most people have to be *told*!” He has put down his sign. It says PONY, with an arrow. The arrow is new.',
      'stop slapping him|don’t slap him|stop hitting him|stop slapping dragon|leave him alone':
        'Grimsby stops. He looks at his hand. Then he gives the place a quick rub, as one does when there are no *customers*.',
      'discount for missing bits|any discount|any discount for missing bits|money off|money off for missing bits':
        '“They’re *included!*” cries Grimsby. He gets down off it, and wraps it up for you. “There’s dealers who’d charge for the spare!”',
      'careful owner who did sieges|one careful owner who did sieges|careful owner doing sieges|who does sieges on sunday':
        '“*Careful* sieges,” says Grimsby. “She always shut the gate.”',
      'check behind his ears|check behind his ears for rust|check for rust|look behind his ears|rust':
        'There isn’t any rust. There’s a *library ticket*. It ran out in the year of the comet, and somebody has kept it beautifully clean.',
      'say something clever|say something|say something dragon|talk dragon|go on talk|say something clever then':
        'The dragon thinks. It takes him some time. “*Verandah*,” says the dragon. He looks at you, to see if that was all right.',
      'swap him for my hat|trade my hat|swap hat for dragon|swap him for half sandwich|offer my hat|swap for my hat and sandwich':
        'Grimsby tries on the hat. He looks into the sandwich. “Is that *pickle?*” says Grimsby. One can see him weaken.',
      'put it back on|put something back on with string|tie it back on|stick it back on|glue it back on|put something back on':
        'You tie it on again, with string. “It was only the *mudguard*,” says Grimsby. “It’s my eyebrow,” says the dragon, “but it’s ever so kind of you.”',
      'lovely eyes|you’ve got lovely eyes|nice eyes|beautiful eyes|gorgeous eyes':
        'The dragon shuts the eye. He opens it again. “There’s *another*,” he says. It takes him a minute to bring it round.',
      'he’s crook nod|he’s a crook isn’t he': 'Brisket nods. He does it so as not to be seen, and takes the gate off.',
      'straw out of ear|pull straw from ear|clean his ear':
        'You take the straw out. There’s more behind it. There’s a *nest*. “They’re only here till June,” says Brisket.',
      'hand on his nose|touch his nose|pat his nose|stroke nose':
        'You put your hand on his nose. It’s like a warm cobble. Both the eyes come in to look at it, and he has to sit *down*.',
      'who was little old lady': '“Ethel!” says Grimsby. He looks at his cuff. “*Edna!*”',
      'did it hurt|does it hurt|did that hurt': '“Only the *noise*,” says the dragon.',
      'when did you last eat|when did he last eat': '“I had a *lovely* lunch,” says the dragon. It was on Sunday.',
      'did he win any sieges|which sieges|win sieges':
        '“They always let me *in*,” says the dragon. “They thought that I’d come about the roof.”',
      'how long have you been in this yard|how long in this yard':
        '“Since the *tulips*,” says the dragon. There aren’t any tulips. He’s sitting on them.',
      'have you ever spoken to him|ever talk to him':
        '“I say *good night!*” says Grimsby. He does, too. One can see that he would like it not to get about.',
      'does he come with saddle|is there saddle|saddle included': '“There’s a *sofa!*” says Grimsby.',
      'what doesn’t he do|what does he not do': '“*Stairs!*” says Grimsby, before he can stop himself.',
    },
    home: {
      'look in barn|go into barn|open barn|search barn':
        'There’s hay in it, and a cow. She looks past you, at who is looking in over your shoulder, and lies down.',
      'look for plough|find plough|get plough|fetch plough':
        'It’s behind the pub. It was made for a pony. Brisket holds it between two claws, like a teaspoon.',
      'count hedgehogs|how many hedgehogs':
        'There were nine, between here and Platt’s. “*Ten*,” says Brisket. He has been carrying one, who was tired.',
      'he’s pony|it’s pony|this is our new pony|new horse|here’s your horse|he’s horse|big pony|he’s special pony|it’s rare breed|i got pony|say he’s pony|introduce pony|he’s our new horse|it’s horse':
        '“It’s a *Shire*,” says somebody at the back, at last. You can hear the whole village take hold of it with both hands.',
      'introduce brisket|meet brisket|his name is brisket|everyone this is brisket|say hello brisket|brisket say hello|he’s called brisket|everybody meet brisket':
        '“*Hello*,” says Brisket. Every shutter in the street says it too. “Did I do it wrong?” he asks you.',
      'he’s dragon|i bought dragon|it’s dragon|sorry he’s dragon|tell truth|admit it’s dragon|tell them he’s dragon|there were no ponies|they had no horses|they were out of horses|ran out of ponies|out of ponies|i can explain|let me explain|no ponies left|ponies sold out|tell them he’s dragon mrs tull':
        'You say it. There’s a silence. “Well, *I* wasn’t going to say anything,” says the blacksmith. A good many people look at him with gratitude.',
      'don’t be scared|he won’t hurt you|he’s friendly|he’s harmless|he’s nice|don’t worry he’s friendly|he’s gentle|he doesn’t bite|calm down everyone|he’s safe|he’s vegetarian|he’s very gentle|don’t panic|totally safe|he’s safe i promise|perfectly safe|big softie|he’s big softie|don’t be mad|don’t be angry|tell them he’s vegetarian|he’s shy|he’s just shy|don’t stare at him|don’t all stare':
        '“That’s what they said about the *curate*,” says Mrs Tull.',
      'let kids ride|give rides|children can ride|slide down tail|let children pet him|let kids play with him|use tail as slide|kids can slide|dragon rides|pony rides|let children climb|offer rides|sell rides|rides two pennies|under tens free':
        'A small girl has done it before you have finished. She goes down the whole of his back, and off the end of the tail, and lands in the pond. There’s a queue.',
      'hide dragon|put him in barn|get him in barn|hide him|find him bed|where can he sleep|make him bed|build stable|put him in stable|build barn|find him barn':
        'You try him in the stable. He goes in very willingly. The stable is now a sort of hat.',
      'feed him|get him soup|make soup|bring him food|cook for him|give brisket soup|get brisket soup|make him soup|bring soup|someone get soup|get him hay|give him hay|give him carrot|feed him carrot':
        'They bring it in the font. He says *thank you* to each of them by name. He has been listening, for the names.',
      'brisket bow|curtsy|take bow|wave brisket|brisket wave|smile brisket|wave to everyone|shake hands with villagers|bow to village':
        'Brisket bows. It’s a lovely bow, and goes on for some time. When his head comes up again it has the inn sign on it.',
      'i kept change|still have forty crowns|where’s money|he was cheap|forty crowns well spent|he was bargain|good price|he was on sale|got good deal|got discount|spent all money':
        '“*Forty?*” says the blacksmith. He walks along the side of Brisket with his lips moving. “That’s a crown a *foot*,” he says, in a different voice.',
      'pat mrs tull|thank mrs tull|hug mrs tull|be kind to mrs tull|hold mrs tull’s hand|help mrs tull|guide mrs tull|mrs tull you’re lovely':
        'You take Mrs Tull’s arm. “I’ve *got* an arm,” says Mrs Tull. What she has got is a claw. She has been telling it about her hip.',
      'plough with tail|he can heat houses|he can light fires|he keeps warm|he can carry things|he’s useful|heat for winter|good for winter|central heating|he’s good at heating|he can guard village|guard dragon|he can protect us|keep us warm|keep us warm in winter|he’ll keep us warm|warm village|he can warm village|warm whole village|he can warm whole village in winter':
        '“In *January*?” says somebody. It goes right through the crowd. People who were holding pitchforks find that they’re only leaning on them.',
      'i’m sorry|sorry everyone|apologise|i messed up|my fault|sorry about this|i’ll take him back|take him back|i can return him|return him|i made mistake':
        '“You went out for a *ladder*, last year,” says Mrs Tull. “We’ve still got the bagpipes.”',
      'shrug|smile|smile awkwardly|laugh|laugh nervously|ta-da|jazz hands|surprise|whistle innocently|look innocent|wave|clear my throat|cough|clear throat':
        'Nobody joins in. Then one of the Harker twins does, and then the other. It’s taken up, in a small way, by the people who can’t see. “What *is* it?” says Mrs Tull. “Is he wearing a *hat*?”',
      'let’s have party|have party|welcome party|celebrate|throw party|put on feast|feast|let’s celebrate|party':
        'There’s bunting up before you have finished. It was for the pony. Somebody has painted out a P, and an O, and an N, and then has stood looking at what’s left.',
      'make speech|speech|stand on his foot|stand on box and speak|give speech|address village|dear villagers|ladies and gentlemen|people of village':
        'You get up on the nearest thing, and say a few words. They’re good ones. It’s only at the end that you notice that you have been going slowly *up*. “Sorry,” says Brisket. “I thought that they couldn’t see you at the back.”',
      'put bell on him|bell on him|put saddle on him|put reins on him|give him bell|collar|put collar on brisket|put bell on brisket|saddle him|horseshoes|shoe him|get him shoes':
        'The blacksmith walks round one foot with a bit of string. He writes something down. He sits on his anvil for a while. “Would he take *gates*?” he says.',
      'he can stay with me|he can sleep in my house|he can live with me|he’ll live with me|sleep at my house|he can stay in my garden|he lives with me now|he can sleep in my garden':
        '“In with *you*?” says Brisket. He looks at your house. He looks at it from above, and the side, and then through the landing window. “It’s got a *lamp*,” he says.',
      'stand next to him|stand proudly|stand next to brisket|stand by brisket|stand proudly next to him|stand beside him|hold my head up|stand in front of him':
        'You stand next to him, with your chin up. People look from the one to the other. It’s like a cathedral that has had its photograph taken with the verger.',
      'hello mrs tull|hi mrs tull|good evening mrs tull|greet mrs tull|hello everyone|hello|hi everyone|evening all':
        '“*Evening*,” says Mrs Tull, to a knee. “You’ve shot up.”',
      'everyone say hello|say hello everyone|say hello to brisket|everybody say hello':
        '“Hello,” says the village. It’s quite a small one, from behind the pump. Brisket says it back, in a whisper, and the pump comes *on*.',
      'tie ribbon on his tail|ribbon on his tail|put ribbon on him|tie bow on tail|put bow on him|ribbon':
        'You tie a ribbon to the end of his tail. He’s very much taken with it. He goes *round*, to have a look; and it’s some time before anybody can find the inn.',
      'stop staring|he’s shy|he’s shy stop staring|don’t stare|look away everyone':
        'They all look at the ground. Brisket looks at it as well, so as to join in. “It’s *lovely*,” he says, of the ground.',
      'whisper neigh|say neigh|tell him to neigh|neigh|whisper to brisket to say neigh|brisket neigh':
        '“*Neigh*,” says Brisket. He says it as it’s spelt.',
      'act normal|act natural|pretend everything is normal|act casual|put saddle on him and act normal':
        'You act normal. Brisket watches how it’s done, and leans on the *church*.',
      'hang lanterns on his tail|hang lanterns on him|lanterns on his tail|church lanterns|decorate him|hang lights on him':
        'You hang them all the way along. He holds very still. By and by three *ships* turn in, up the valley. There has never been any water in it.',
      'big boned|he’s big boned|he’s big for his age|he’s just big|he’s got big bones':
        '“It’s his *glands*,” says somebody at once. It goes round the whole crowd. There is a great deal of sympathy.',
      'feel higher|mrs tull feel higher|go higher|pat him higher|reach up':
        'Mrs Tull feels higher. She has them bring her the ladder. “*Ankle*,” says Mrs Tull, from the top of it.',
      'bus shelter|use him as bus shelter|use him as shelter|shelter under him|use him as roof|use him as bridge':
        'It comes on to rain. The whole village takes two steps to the left. Nobody has said anything about it; but there they all are, quite dry, looking *up*.',
      'shut your mouths|everybody shut your mouths|you’ll catch flies|close your mouths|shut your mouths you’ll catch flies':
        'There’s a snap, all along the street. Brisket has shut his as well, to be polite. He goes a bit cross-eyed. He opens it, and gives somebody back their *hen*.',
      'hide him behind pub|hide him behind church|put him behind pub|hide brisket behind pub':
        'You put him behind the pub. He’s extremely good about it. There’s a street, now, and a pub, and all round the pub a sort of *hill*, holding its breath.',
      'bow to village|bow to everyone|fall over my feet|trip over my feet|bow to village and fall over|fall flat on my face':
        'You go down flat. Brisket takes it for the custom, and does the same. They write from Upper Wince, to ask what it *was*.',
      'he does dishes|he does dishes too|he does windows|he can cook|he can clean|he does washing up':
        '“My husband only ever *dried*,” says Mrs Tull. You can hear her coming round to it.',
      'ask dad to close mouth|dad close your mouth|dad shut your mouth':
        'Your dad shuts his mouth. He opens it again. “I’d got a *bucket* ready,” says your dad. “For a pony.”',
      'dad i can explain|i can explain dad|explain to dad':
        '“It’s *green*, Robin,” says your dad. It’s all that he has got so far.',
      'you’re trembling|why are you trembling|you’re shaking brisket':
        '“It’s only the *outside*,” says Brisket. Along the street the milk jugs have begun to ring.',
      'big bucket|ask smith for bucket|get big bucket':
        'The smith brings the big bucket. It’s the one that they keep for weddings. Brisket drinks it out of a claw, with one toe in the air.',
      'he reads mrs tull|he could read to you': '“Does he do the *voices*?” says Mrs Tull.',
    },
    geese: {
      'you’re hiding from geese|you are hiding|you’re hiding':
        '“I’m looking at the *weathercock*,” calls Brisket. Down in the lane a goose coughs. He gets behind it.',
      'count geese|how many geese':
        'Eleven. They stand still for it. Then the first of them goes along you, from your hat to your boots, and you have the feeling of having been counted *back*.',
      'look goose in eye|stare at goose|look at first goose|look at goose|stare down goose':
        'You look it in the eye. It’s small and round, and there’s nothing in there that one could appeal to. You find that you’ve said *sorry*.',
      'look in church|go into church|enter church|inside church':
        'It’s cool in there, and dim, and there’s a foot through the ceiling. You say hello to it. It *waves*.',
      'open gate|open gate for geese|let geese in':
        'You hold the churchyard gate for them. Nobody goes through. They look at you as at a man who has tried to tip the *judge*.',
      'stand between|stand in front of geese|block lane|protect brisket|face geese|stand up to geese|confront geese|stand my ground|stop geese|get between them|defend brisket|block geese|stand in front of church|guard church|block church door':
        'You stand in the middle of the lane. The geese stop. The first of them looks at your knees, one after the other, as if choosing.',
      'feed geese|give geese bread|throw bread|offer bread|bribe geese|give them corn|throw corn|throw food|offer them food|feed them|give geese sandwich|lure geese away|throw them my sandwich|throw sandwich|throw my sandwich|give them sandwich|bring corn|bring them corn|get corn':
        'You throw them some bread. They eat it, all eleven, without taking their eyes off the steeple. You have the feeling that it’s been put down as *evidence*.',
      'talk to geese|reason with geese|negotiate with geese|ask geese to leave|hello geese|honk|honk at geese|speak goose|honk back|negotiate|make peace|peace talks|be polite to geese|quack|quack at geese|negotiate with goose|negotiate with front goose|negotiate with leader':
        'You say *honk*. There’s a shocked silence. From the steeple Brisket says, “You don’t know what that *means*, do you?” He sounds quite faint.',
      'run from geese|run|hide|climb church|join brisket|climb up|hide in church|climb up to him|run away|run into church|go up steeple|climb steeple|sit with him on church|get inside|climb up next to him|climb up beside him':
        'You go up the inside, and come out by the bell. He makes room. He has to hold the weathercock. “Isn’t it *pretty*?” says Brisket, with his eyes tight shut.',
      'roar brisket|breathe fire at them|scare them brisket|you’re bigger than them|fight back|tell him to roar|use your fire|brisket roar|roar at geese|they’re just geese|they’re only geese|it’s only geese|you’re forty feet long|burn geese|only birds|they’re only birds|just birds':
        '“There are *eleven* of them,” says Brisket, as one might explain it to a child.',
      'apologise to geese|say sorry to geese|brisket apologise|tell him to say sorry|sorry geese|brisket say sorry|apologise for him|say sorry for him|sorry about brisket':
        'You say that he’s very sorry. The eleven of them put their heads together. One comes back. She looks up at the steeple, and holds out a wing, and turns it slowly over. It’s *thumbs*, you think. You can’t tell which way.',
      'roast goose|eat goose|catch goose|cook goose|goose for dinner|christmas dinner|kick goose|grab goose|punch goose|hit goose|kill geese|threaten geese|fight geese|hit one with shoe|throw shoe at goose|throw shoe':
        'You have a goose under one arm. You don’t know how. It was the other way about, a moment ago. She looks up at you with one eye. You put her down, and thank her.',
      'ring church bell|ring bell|call vicar|get vicar|get help|call for help|shout for help':
        'It rings by itself. He’s sitting on the rope. All down the valley people are putting their hats on for church, and wondering who’s *dead*.',
      'it’s ok brisket|stay there|don’t look down|hold on|stay up there|don’t worry brisket|don’t move|i’m here|you’re safe up there|don’t let go|be brave|be brave brisket|you can do it|doing great up there|you’re doing great|doing well up there':
        '“I’m being *very* brave,” calls Brisket. “I’m being it with my eyes shut.” A gargoyle comes past you. “*Sorry*,” he calls.',
      'laugh|laugh at him|giggle|lol|try not to laugh|burst out laughing|laugh at brisket':
        'You laugh. Eleven heads turn round. You find that you had only been coughing.',
      'get ladder|fetch ladder|use ladder|get rope|catch him|get net|hold out blanket|help him down|get blanket|catch brisket|i’ll catch you|jump i’ll catch you':
        'You hold out your arms. It’s the thought that counts. Brisket looks down at them, through one claw. “You’d have to be *wider*,” he says.',
      'hiss at geese|hiss|flap my arms|wave my arms|make myself big|bark|bark at them|growl|growl at geese|use broom|get broom|wave stick|stamp my feet|chase geese with broom|chase geese away|shoo geese with broom|build fence|shoo':
        'You make yourself as big as you can. The first goose makes herself as big as *she* can. It’s not that she is bigger. It’s that she has so clearly got some left.',
      'bow to goose|bow to head goose|bow to geese|kneel to geese|curtsy|surrender|surrender to geese|white flag|wave white flag':
        'You bow. The first goose thinks about it. She puts out one foot, with great dignity, and you see that you’re meant to do something about the *mud* on it.',
      'get down you wally|get down from there|come down from there|get down from church|come down you big baby|get down brisket|come down brisket|come here brisket|come down|you’ll break roof|get down you’ll break roof|mind roof|get off church|big lettuce|get off church you big lettuce':
        '“In a *minute*,” calls Brisket. One foot feels about for the roof of the porch. The geese all take half a step forward. The foot goes up again.',
      'call army|get army|call police|call guards|get blacksmith|get villagers|pitchforks|get pitchfork|call knights|call militia':
        'They come, with what they have: six pitchforks, a rake, and the big drum. The geese look them over. There’s some shuffling. “We’d only wondered,” says the blacksmith to the first goose, “if you’d *seen* the drum.”',
      'sit with mrs tull|talk to mrs tull|ask mrs tull|mrs tull help|fetch mrs tull|stand with mrs tull|mrs tull do something|get mrs tull':
        'You go and stand next to Mrs Tull. She has a chair out, and a bag of peas. “Are they *looking* at me?” she says. You say that they’re not. “No,” she says. “We’ve got an *understanding*.”',
      'throw blanket over them|throw net|throw net over geese|net over geese|blanket over geese|cover geese|trap geese|put sheet over them|catch geese in net':
        'It comes down over all eleven. It stands there for a moment. Then it starts to *walk*.',
      'hug brisket|pat brisket|stroke brisket|cuddle brisket|hug church|comfort brisket|kiss brisket|hug dragon':
        'You put your arms round the church. It’s as near as you can get. Up at the top something says, “*Oh*.”',
      'only chickens|only eleven chickens|chickens with long necks|they’re only birds|they’re only geese|just birds':
        'Nothing moves in the lane. “That wasn’t *us!*” calls Brisket.',
      'open pond gate|lead them off|lead geese away|lead them to pond|lure them away|open pond gate and lead them off':
        'You open the gate to the pond, and whistle. In they go, one after another; and round; and out at the far side; and here they all are. The last of them has *shut* it.',
      'shoo them with my hat|shoo with hat|wave my hat at them|hit them with my hat|get bitten|shoo them with hat and get bitten':
        'You flap your hat at them. Then you haven’t got a hat. It’s going away up the lane, at a walk, with five of them on either *side*.',
      'tell geese he’s goose|he’s goose|say he’s goose|he’s big goose|tell them he’s big goose':
        '“*Honk*,” says Brisket, from the steeple, with a great deal of feeling. The first goose gives him the sort of look that one gives a foreign coin.',
      'roast potato|hold up roast potato|show them potato|show them apple sauce|mention stuffing|look at geese meaningfully':
        'You hold up a roast potato, with meaning. The first goose comes over, and takes it, and eats it, with a good deal *more*.',
      'my hero|some hero|what hero|our hero|hero': '“Is there one *coming?*” calls Brisket.',
      'hire geese|geese as security|hire geese as security|give geese job|employ geese':
        'You offer them a job. “I think that they’ve *got* one,” calls Brisket. “I think that it’s us.”',
      'dress as fox|pretend to be fox|fox costume|get fox|fetch fox|dress up as fox':
        'You do the ears, with your fingers. Two of them go off behind the hedge. They come back with a *real* one, and it’s been crying.',
      'throw bread other way|loaf of bread|feed geese bread':
        'The loaf goes over the hedge. Ten geese look at the eleventh. She lets them each have a *slice*, and they’re back in line before you have put your arm down.',
      'sit next to him|climb up bell rope':
        'You get up there. He moves over, so that you shall have the weathercock. “I’m looking at the *inside* of my eyes,” says Brisket.',
      'lean on steeple|don’t lean on steeple|careful of steeple':
        '“I’m not leaning,” calls Brisket. “We’re leaning on each *other*.”',
      'pick up goose|grab boss goose|hold goose':
        'You’ve got her under one arm. She weighs about as much as a cross baby. The other ten stand there with their beaks open, like people whose hat has blown off.',
      'lettuce is good colour|green suits you|good colour on you':
        '“Is it?” calls Brisket. He looks at his elbow for the first time in two hundred years.',
      'you don’t have to be brave|needn’t be brave|scared of moths|i’m scared of moths':
        '“Are they *big*?” calls Brisket. He has a look round, for yours, and breathes out very gently, in case.',
      'it’s angel|tell vicar it’s angel|he’s angel':
        'The vicar looks up. Something forty feet long says *sorry* to a gutter. “They’re generally shown *thinner*,” says the vicar.',
      'breathe brisket|breathe in through nose|breathe other way':
        'He breathes in. The bell goes *dong*, all by itself, and the lane has no leaves in it. Then he remembers what comes next, and *swallows*.',
    },
    bonnet: {
      'offer tea|offer drink|buy her drink|offer her tea|offer seat|sit down please|take her coat|offer chair|take her bag|get her chair|buy old lady drink|make her tea|offer her seat|give old lady tea|offer her soup|offer pint|offer her pint|give her pint|buy her pint|get old lady drink|get old lady pint|would you like seat|would you like to sit down|would you like drink':
        'You get her a chair, by the fire. She sits on the edge of it, as people do who have come about something. “That’s *kind*,” says the old lady, and all the beer in the room goes flat from surprise.',
      'stand in front of tablecloth|hide him better|straighten tablecloth|fix tablecloth|pull tablecloth down|block her view|stand in front of him|cover his tail|cover tail|hide tail|stand in front of brisket|adjust tablecloth|tuck his tail in|move in front of corner|kick his tail under|pull cloth over tail|cloth over his tail|pull cloth over his tail|cover him up':
        'You give the tablecloth a pull. It covers the ear. Now there’s a foot. You cover the foot. “*Thank* you,” whispers the piano.',
      'whisper to brisket|tell brisket stay quiet|shh brisket|brisket don’t move|be quiet brisket|whisper stay still|tell brisket run|tell him to stay quiet|whisper to dragon|hush brisket|hold his claw|pat tablecloth|comfort brisket|pat thing in corner|hug brisket|stroke brisket|pat brisket|cuddle brisket':
        'You lean on the tablecloth, as one does on a thing that isn’t a dragon. It’s shaking. “Is she wearing the *bonnet*?” it whispers.',
      'try that house|he went north|he went that way|send her away|point north|wrong village|tell her he left|try next village|he left yesterday|you missed him|he flew away|upper wince|try next town|sent her wrong way|wrong pub':
        'You tell her that you did see something green, going north. The old lady looks at you for some time. “He’d be *sick*, going north,” she says. “He can’t do bridges.”',
      'cough|sneeze|change subject|nice bonnet|lovely weather|distract her|compliment bonnet|nice weather|like your bonnet|love your bonnet|nice hat|like your hat|pretty bonnet':
        'You say something nice about the bonnet. “*He* chose it,” says the old lady. She holds on to the brim, as if there had been a wind.',
      'look in her bag|look at kettle|take kettle|grab kettle|steal kettle|look in bag|peek in bag|search her bag|ask about kettle|hide kettle|look at bag|open her bag|see what’s in bag|can i see what’s in bag':
        'You look into the bag. There’s a kettle. It has a dent, of the shape of a dragon. Round it, to keep it from knocking about, somebody has wrapped something long and green and *knitted*.',
      'there he is|he’s in corner|point at tablecloth|pull off tablecloth|he’s under tablecloth|reveal brisket|remove tablecloth|tell her truth|lift tablecloth|that’s him|point at brisket|show her dragon|point at corner|point to corner|nod at corner|he’s under there|we should tell her truth|pull cloth off|take cloth off|pull off cloth':
        'You have one corner of the cloth in your hand. A great many people are looking at their beer. “*Not* yet, dear,” says the old lady, very low, and not to you. “I’d want to do my *hair*.”',
      'run|hide under table|leave pub|call for help|back away|hide behind bar|get under table|leave|sneak out|run away|hide':
        'You get under the table. The blacksmith is there, and the vicar. “It’s quite *dry*,” says the vicar, and moves up.',
      'fight witch|attack old lady|threaten her|leave him alone|get out witch|you can’t have him|you’ll have to go through me|push old lady|kick her out|throw her out|stay away from him|get out|tell her to leave|you’re not taking him|he’s not going with you|pick up chair':
        'You stand up. The old lady looks at you from the boots to the hat. It isn’t as one looks at an enemy. It’s as one looks at somebody’s new *friend*. “Does he *eat*?” she says.',
      'buy everyone drinks|order beer|round of drinks|have drink|order drink|drink beer|drinks on me|get beer|order ale|have pint|pint please':
        'You have a pint. Everybody does, at once, to have something in front of their faces. From the corner comes a sort of *glug*, and nobody has gone near it.',
      'sing song|sing|start singalong|play music|dance|start dancing|sing greensleeves|singalong|hum greensleeves':
        'You start a song. The whole pub is in before the second line, from nerves. In the corner somebody has the tenor. The old lady’s lips are moving. She has stopped singing, so as to *hear*.',
      'hug old lady|hold her hand|comfort old lady|pat her hand|you look tired|you look sad|be kind to her|hug her|hug witch|hold old lady’s hand|put arm round her':
        'You put your hand on hers. It’s like a bird’s foot, and cold, and has ink on it. “I’ve had *notices* done,” says the old lady. She turns one round for you to see. LOST, it says. She hasn’t known what to put under that.',
      'we’re closed|pub’s closed|closing time|last orders|pub is closed|sorry we’re closed|bar’s closed|private party|sorry private party':
        '“Last orders!” you call. The landlord looks at you with love. Nobody goes home. “I’ll *wait*,” says the old lady. She gets out some knitting. It comes out of the bag for quite a time.',
      'faint|pretend to faint|fall over|collapse|play dead|spill my drink|drop my glass|knock over table|create distraction|make distraction|distraction|start fight|pub fight|throw chair|choke on my beer|choke on my drink|spit out my drink|spit out beer|splutter':
        'There’s a crash. Everybody looks round, except for one. The old lady is looking at the tablecloth. It had said *oh!* and put out a claw, to see if you were all right.',
      'he’s dead|tell her he’s dead|dragon is dead|he died|knight killed him|dragon’s dead|say he’s dead|he was slain|say dragon died':
        'You say that you had heard that he died. The old lady puts down her bag. The candles go quite small. “*Oh*,” says something under a tablecloth, in an appalled voice, “I’m *not*, though.”',
      'play darts|darts|play cards|pub quiz|play pool|play dominoes|arm wrestle|play game|challenge her to darts|cards':
        'You get out the dominoes, to look busy. She sits down across from you, and wins. She does it without looking. From time to time she moves a piece, for the *corner*.',
      'look at my shoes|stare at my shoes|stare at my drink|look at floor|look at ceiling|look away|whistle|say nothing|whistle innocently|act casual|look innocent|stay silent|keep quiet|avoid eye contact':
        'You look at your boots. So does everybody at theirs. It’s the first time that the old lady has seen a whole pub *praying*.',
      'good evening|evening ma’am|evening madam|hello|good evening madam|hello there|evening|hi|welcome|greet her|hello old lady':
        '“*Is* it?” says the old lady. She looks at the window, and it gets on with it.',
      'she’s witch|you’re witch|witch|it’s witch|blimey witch|burn witch|it’s the witch|oh no witch':
        '“*Retired*,” says the old lady. The fire sits up, and tries to look as though it had only been resting.',
      'sit on tablecloth|sit on piano|sit on tail|lean on piano|sit on his tail|sit on him':
        'You sit down on it, as one does on furniture. It takes your weight. It’s so anxious to do it well that you’re looking *down* on the darts.',
      'never seen one|haven’t seen one|not seen one|never seen any|we haven’t seen him':
        '“No,” says the old lady. “People *don’t*. He gets behind things.” The thing in the corner gets a little more behind its tablecloth.',
      'he’s not yours|not yours any more|i have receipt|i’ve got receipt|he’s not yours i have receipt|i bought him':
        'You show her the receipt. She reads it at arm’s length. “*As seen*,” says the old lady. “I don’t believe that I ever did.”',
      'push her out|push her out of door|push her back out|throw her out|kick her out|shut door on her':
        'You put a hand on her shoulder, and push. You’re in the yard. It’s quite a nice night. After a bit she comes, and lets you *in*.',
      'put beer on tablecloth|put drink on piano|put my beer on piano|rest my beer on it|put my glass on it':
        'You put your beer down on it, to show that it’s the sort of thing that one puts beer on. A claw comes out, and slides a *mat* under.',
      'in this economy|dragon in this economy|who can afford dragon|dragons are expensive|too dear':
        '“He was never *dear*,” says the old lady. She stops, with one glove off. “He was, though,” she says.',
      'he left for spain|tell her he left for spain|he went to spain|he went abroad|he emigrated|he’s on holiday':
        '“*Spain*,” says the old lady. “He burns.” The tablecloth nods. Then it remembers, and goes back to being a piano.',
      'offer her goose|give her goose|give old lady goose|introduce goose|show her goose':
        '“We’ve *met*,” says the old lady. The goose drops her a curtsy. You hadn’t known that they could.',
      'holds up ceiling|that holds up ceiling|holds up ceiling don’t touch|don’t touch that|it’s load-bearing|holding up roof':
        '“Does it?” says the old lady. She looks at the ceiling. Two *horns* have gone into it. “So it does,” she says.',
      'move lamp|move lamp so shadow looks like sofa|shadow looks like sofa|move light|dim lights|change shadow':
        'You move the lamp. What had been the shadow of a dragon is now the shadow of a *larger* dragon. At the next table somebody does a rabbit, to help.',
      'don’t sneeze|brisket don’t sneeze|don’t you dare sneeze|hold your breath brisket|no sneezing':
        '“I’m *not*,” says the piano, through its nose. All the glasses on the bar have moved an inch towards the door.',
      'look at dartboard|everyone look at dartboard|look at darts':
        'Thirty people turn round, and look at the dartboard. “*Oh*,” says somebody, to help. The old lady has a look at it as well. She doesn’t want to be rude.',
      'knock over beer|spill beer':
        'It goes all down the front of the piano. Out from under the cloth comes a very small *thank you*.',
      'piano sneezed|piano just sneezed|damp pub':
        '“*Bless* it,” says the old lady. She has done it before she has thought. So has the rest of the pub.',
      'look under bonnet|kneel in front of her|you’ve been crying|have you been crying':
        '“It’s the *wool*,” says the old lady. She’s knitted nine feet of it since Tuesday. It has got quite wet.',
    },
    mum: {
      'you threw it at him|you threw kettle at him|threw kettle|you hit him':
        '“I did,” says the witch. “If there’d been a cushion to hand, he’d be at home *now*.”',
      'look at dent|touch dent|see dent|examine dent':
        'He holds up the cloth for you. It has a spout. It has been there for so long that he keeps his *pencil* in it.',
      'look in bag|open bag|else in bag|open carpet bag|search bag':
        'There’s a slipper, with a burn in it. There are nine yards of scarf. And there’s a school report. *Doom is a kind boy*, it says, *and has eaten the nature table.*',
      'pour tea|make tea|tea from kettle|use kettle|fill kettle':
        'You fill it at the bar, and hang it over the fire. She has one cup. You push the other in under the tablecloth. There’s a long, careful, grateful *slurp*.',
      'take off tablecloth|lift tablecloth|pull off cloth|come out brisket|come out from there|remove tablecloth|get out from under there|lift cloth|pull cloth|come out|show yourself brisket':
        'You lift the edge. There’s one gold eye. “Is she *taller*?” whispers Brisket. You say, no. “She was so tall,” he says.',
      'hug witch|hold her hand|comfort witch|pat her hand|be kind to her|give her handkerchief|give witch tissue|hug mum|put arm round witch|hold witch’s hand|give her tissue|give witch hanky|pass her hanky|give her hanky|pass witch tissue':
        'You put an arm round the witch. She comes up to your elbow, with the bonnet. Behind you a tablecloth breathes in, as if it had rather *liked* the look of that.',
      'hug each other|group hug|you two should hug|hug it out|hug your son|kiss and make up|just hug':
        '“I’d only come up to his *ankle*,” says the witch. “It’s quite a nice ankle,” says the tablecloth.',
      'you should be ashamed|how could you|that’s awful|terrible mother|bad mother|shame on you|you threw kettle|that’s horrible|you hurt him|you’re terrible mother|you’re bad mum|that was cruel|not ok|that’s not ok|can’t throw kettles|can’t throw kettles at kids|don’t throw kettles|you can’t throw kettles at people|never throw kettle|no way to treat child|that’s no way to treat child':
        '“Yes,” says the witch. She says it so simply that you have nothing left to throw. She has been saying it to herself for nine counties, and it has got quite *worn*.',
      'let him read|he loves books|he’s good reader|he reads beautifully|let him be librarian|he wants to be librarian|let him follow dream|listen to him read|let him work with books|books are good|be proud of him|he’s clever|let him be who he is|let him be himself|be who he is|be himself':
        '“I *know* he reads,” says the witch. “I used to stand on the stairs.” It has gone very quiet under the cloth. “I never got the end of the duck,” she says.',
      'make tea|put kettle on|use kettle for tea|have cup of tea|tea everyone|let’s have tea|kettle on|cup of tea|tea|fill kettle|make everyone tea|boil kettle':
        'You ask her for the kettle. She gives it to you, with both hands. It whistles through the dent. Under the tablecloth somebody knows the *tune*.',
      'my mum too|my parents wanted|my dad wanted me to be|my parents didn’t understand|same with my dad|my mum never|my parents are same|my dad never|my mum threw|my parents wanted me to be doctor|i fight with my mum|i fell out with my mum|my mum wanted me|mum wanted me to be lawyer|dad wanted me to be|my mum wanted me to be lawyer':
        '“Did *yours* come and look for you?” says Brisket. You tell him how it was. There’s a rustle. The end of a tail comes out from under the cloth, and lies down across your foot.',
      'buy him book|give him egg cup|show egg cup|look at egg cup|egg cup|where’s egg cup|see egg cup|do you still have egg cup':
        'It’s in the carpet bag, in a sock. It says *A PRESENT FROM RHYL*. You all look at it, and then at the corner, where he goes along two walls. “He was ever so *little*,” says the witch.',
      'talk to each other|you two should talk|leave them alone|give them space|step outside|let them talk|give them privacy|wait outside|go outside|leave them to it|need to talk|you need to talk|talk it out|you have to talk|leave them to talk|everyone out|everyone out of pub|give them minute':
        'You all go out, to give them room. You stand in the yard. Not a sound comes through the door. After ten minutes you look in. They are both waiting for you to come *back*.',
      'tell her how you feel|speak up brisket|tell her brisket|brisket talk to her|go on brisket|talk to your mum|tell your mum|tell mum you love her|brisket say something|be brave brisket':
        '“I didn’t *mind* the kettle,” says Brisket. One can hear him choosing. “I minded that you didn’t ask what it was *about*.”',
      'sieges are stupid|he hates sieges|he’s not fighter|he’s pacifist|no sieges|he doesn’t want to siege|he’s scared of fire|he’s afraid of fire|he’d be bad at sieges|he can’t do sieges':
        '“He’d have had a *pension*,” says the witch. She hears how it sounds. “He did go, once,” she says. “He held the door for them.”',
      'cry|i’m crying|tear up|sob|wipe my eyes|sniffle|sniff':
        'You’re not the only one. The blacksmith has gone to look for something in his hat. The tablecloth is wet as far up as the *fringe*.',
      'aww|so sweet|that’s so sweet|how cute|that’s sad|so sad|that’s adorable|poor you|that’s so sad|adorable|how sweet|that’s cute|saddest thing ever':
        '“He had a little *bib*,” says the witch. “*Mum*,” says the tablecloth.',
      'say sorry|just say sorry|apologise to him|tell him you’re sorry|say sorry to him|apologise|you should apologise|say you’re sorry|one of you say sorry|say sorry then|one word|it’s one word|say sorry then it’s one word':
        'The witch opens her mouth. It’s got an *s* on the end of it. You can all see the *s*. Then somebody’s spoon drops, and she has to swallow it, and go and get another.',
      'she loves you|your mum loves you|she’s trying|she’s trying brisket|she came all this way|she missed you|she walked nine counties|she cares about you|she knitted you scarf':
        '“She *walked*?” says Brisket. A claw comes out, and turns up the hem of the black skirt, by an inch. There are two small boots there. There’s not a great deal of them left.',
      'pat brisket|comfort brisket|hold brisket claw|stroke brisket|sit with brisket|pat tablecloth|hug brisket|hold his claw|put hand on tablecloth|lean on brisket|hug tablecloth':
        'You find a bit of him, and lean on it. It’s shaking a little, like a bridge when there’s a band on it. “You *can* stay there,” whispers Brisket. “If you’re not using yourself.”',
      'forgive her|forgive your mum|forgive witch|brisket forgive her|you should forgive her|can you forgive her|forgive her brisket|forgive each other':
        '“I *have*,” says Brisket. “I did it on the Tuesday.” There’s a pause, under the cloth. “I didn’t know where to *send* it,” he says.',
      'throw kettle away|throw kettle in river|get rid of kettle|smash kettle|take kettle off her|take kettle|hide kettle|break kettle|throw kettle out|give me kettle|give me that kettle':
        'You hold out your hand for the kettle. The witch looks at it, and gets out a bit of green wool, and ties it round the spout, in a bow, as one does with a dog that has once *bitten*.',
      'families are hard|families are difficult|family is hard|it’s complicated|parenting is hard|being parent is hard|kids are hard|nobody’s perfect|everyone makes mistakes|we all make mistakes|everybody makes mistakes|it was mistake|both being silly|you’re both being silly|you’re both silly|both been daft':
        '“It doesn’t say, on an *egg*,” says the witch. “You’d think that there’d be something on the bottom.”',
      'show him slipper|slipper|get slipper|bring slipper|see slipper|give him slipper|show slipper|try on slipper':
        'It’s a tartan one. There’s a burn in the toe, of the shape of a very small nose. “I *fitted*,” says Brisket. He puts in the tip of a claw, to see how far.',
      'money in books|there’s money in books|there’s money in books too|books make money':
        '“*Is* there?” says the witch. “I only ever found a bus ticket.”',
      'he doesn’t want you|go home he doesn’t want you|he doesn’t want to see you|he doesn’t need you|he doesn’t like you':
        '“I *do*, though,” says the tablecloth, in a very small voice. Then it sees how far it has gone, and hiccups, and has to be put out.',
      'blow his nose|cloth to blow his nose|corner of cloth to blow his nose|wipe his nose|blow your nose|brisket blow your nose':
        'He blows it. The tablecloth goes up the *chimney*. There’s forty feet of dragon in the pub, with his eyes shut. Nobody looks; and they get him covered up again, from the feet.',
      'mum of year|mum of year everybody|mother of year|best mum':
        '“There was a *form*,” says the witch. “I got as far as ‘Describe your child’. I’d to send out for paper.”',
      'read him bedtime story|bedtime story|read to him|read him story|read brisket story':
        'You open it at the duck, and do the voice as well as you can. “*Lower*,” says the witch, before she can stop herself. “He’s a low duck,” says the tablecloth. Then they both go extremely quiet.',
      'she kept kettle|she kept kettle that’s something|you kept kettle|still got kettle':
        '“One doesn’t throw *away* a kettle,” says the witch. It’s out, before she has looked at it.',
      'check kettle for dent|check kettle|look at kettle|dent in kettle|inspect kettle':
        'There’s a dent in it, and it’s a dragon’s. All round that there are a lot of small ones, where somebody has sat up at night with a hammer, and tried to get it *out*.',
      'steps over hedgehogs|he steps over hedgehogs|you did something right|you raised him well|you brought him up well|he’s kind to hedgehogs':
        '“*Does* he?” says the witch. “Still?” She has to sit down on the carpet bag. It moves up for her.',
      'pull tablecloth off face|uncover his face|tablecloth off his face|take cloth off his face':
        'You fold it back as far as the chin. “You’ve got *thin*,” says the witch. Two of the drinkers move along, to make room for him.',
      'budge up|hide with him|hide too|get under cloth':
        'There’s room for you by the elbow. He’s got a candle in there, and a book about a duck. “She’s *just* got to the pond,” whispers Brisket.',
      'don’t have to forgive|needn’t forgive her today|forgive her today':
        '“Could I do *half*?” says Brisket. “I could do up to the kettle.”',
      'pour them beer|beer for both|pour them both beer|his in bath':
        'Hers comes in a thimble glass, and his in the bath. They both blow the froth off in the same way, *sideways*, and both of them see it.',
    },
    last: {
      'somebody apologise|just say sorry|apologise already|one of you say sorry':
        '“I’m *sor*—” says Brisket, and looks up the lane, to see if she’s going to. She has got as far as the *s*. They both stop, so as not to interrupt.',
      'back of receipt|turn receipt over|other side of receipt':
        'Somebody has written there, very small, so that it shouldn’t get about. *He likes being read to. G. P.*',
      'look in kettle|open kettle|in the kettle':
        'You go all the way up the lane to look. There’s tea in it. She has brought two cups. One of them’s a *bucket*.',
      'count crowns|count my money|count money|look in purse':
        'Forty. You had forty to begin with. You look at Grimsby Platt. “I’d been meaning to *ask!*” says Grimsby.',
      'push brisket|nudge brisket|push him forward|go on brisket|give him push|brisket go first|step forward brisket|brisket you go first|walk brisket to her|push him|lead brisket|take brisket claw|walk with brisket':
        'You put your shoulder to his heel, and push. It’s like pushing a church that would really quite like to go. He moves one foot. At the other end of the lane a very small boot does the *same*.',
      'push witch|go to witch|take witch’s hand|go on witch|lead witch to him|fetch witch|bring witch|walk witch to him|witch go first|you first witch|nudge witch|push witch forward|push her forward':
        'You go down to her end, and hold out your arm. “I’ve a *stone* in my shoe,” says the witch. You wait while she looks for it. She’s taking off the wrong shoe.',
      'count to three|on three|both at once|say it together|one two three|same time|together on three|say sorry together|at same time|three two one|say sorry on three|sorry on three':
        '“On three,” you say. “*One*,” says the village, behind the wall. “*Two*.” Then it turns out that half of them go *on* three, and half of them after it, and somebody has to fetch the vicar.',
      'shout sorry|i’m sorry|sorry from me|i’ll go first|sorry everyone|i apologise|i’ll start|say sorry myself|say sorry for no reason|say sorry myself for no reason':
        'You say it yourself, to nobody, to show them how it goes. They both turn round. “What did *you* do?” says the witch. She sounds quite ready to be on your side.',
      'carry message|pass note|write letter|write note|be messenger|go between them|send letter|take message|pass message|deliver message':
        'You run up the lane, and down it. “She says, are you *eating*,” you say. “Say, yes, thank you, is her *knee* better,” says Brisket. You’ve done it four times before you notice that each time it’s been a shorter way to run.',
      'give her scarf|take scarf to him|scarf|put scarf on him|give him scarf|take scarf|carry scarf|bring scarf to brisket|measure scarf|hold scarf|give brisket his scarf':
        'You take hold of one end of the scarf. She doesn’t let go of the other. You walk towards him with it. It’s nine yards. It gets as far as the pump, and stops, and everybody looks at the *gap*.',
      'punch grimsby|grimsby shut up|blame grimsby|shake grimsby|refund|i want refund|want my money back|money back|grimsby refund|give receipt back|return him to grimsby|refund please':
        '“*No refunds*,” says Grimsby. He has taken off his hat. He’s standing on the tips of his toes, to see over you. “Is she going to?” he says. “Is she *going* to?”',
      'get geese|call geese|fetch geese|geese|scare him with geese|send geese|whistle for geese|where are geese|release geese|let geese out':
        'They’re here already. They’re all along the ditch, in a row, with their necks out. Not one of them has made a sound. The smallest is standing on the biggest, so as not to miss it.',
      'eat sandwich|share sandwich|watch|sit and watch|have sandwich|sit on wall|sit with villagers|sit down|wait and see|take seat|get popcorn|wait|give me sandwich|pass me sandwich':
        'You get up on the wall, next to Mrs Tull. “What are they *doing*?” she says. You say that they’re not doing anything. “Ah,” she says, “*that*,” and passes you an egg one.',
      'play music|sing|sing greensleeves|hum|start singing|sing song|play fiddle|hum greensleeves|sing lullaby':
        'You start on *Greensleeves*. From the one end of the lane there comes a tenor, and from the other a sort of kettle. They keep very good time. Neither of them is looking.',
      'clap|cheer|encourage them|you can do it|come on you two|cheer them on|get on with it|somebody say it|hurry up|you’ve both been daft|you’re both daft|start clapping|start clapping come on village|come on village':
        '“*Go on!*” says the whole wall. Brisket waves, to be polite. The witch waves back, before she can stop herself. They both look at their hands.',
      'hug brisket|comfort brisket|pat brisket|stand by brisket|it’s ok brisket|stand with brisket|be brave brisket|hold brisket claw|don’t be scared brisket|pat brisket gently':
        'You stand against his ankle, where he can feel you. “I’ve got it all *ready*,” says Brisket. “It’s only that it’s stuck behind the *hello*.”',
      'he read about duck|read duck book|read to her|tell her about duck|brisket read to her|read your book|read duck|tell story|read story|open his book|do duck voice|read out loud|read aloud|read out loud from book|read from book':
        'You find him the page. He puts a claw under the line. “*Then who*,” reads Brisket, in a rather small voice, “*will be a duck with me?*” You can hear the bonnet strings flap, sixty yards off.',
      'hug|just hug|hug each other|kiss and make up|group hug|hug already|just hug each other|shake hands|make peace|be friends':
        '“How would one *start*?” calls Brisket. The witch has her arms out already, to show how wide she’d need to be. She looks at her hands, one and then the other. They’re both on this side of the pump.',
      'i love you both|love you both|tell them i love them|you love each other|she loves you brisket|he loves you|you’re family|you’re mother and son|family is important|he misses you|she misses you':
        'It carries. It’s that sort of lane. Both of them look down at their feet, at exactly the same moment, in exactly the same *way*. “*Adopted*,” says somebody behind the wall, and has to be given an egg.',
      'hold both their hands|stand in middle|stand between them|take both their hands|get between them|be in middle|bring them together|pull them together|stand in middle of lane|push them together|walk down middle of lane|middle of lane':
        'You stand in the middle, and hold out a hand to either side. It’s a long lane. You look like somebody *directing* something. A cart stops.',
      'run to her|go to her|go to him|run to your mum|run brisket|run to him|go to your mum|run to each other|walk to each other|go and talk to her':
        'Brisket gets ready to run. Everybody in the lane sees him do it. Hats are held on to. A man picks up a *dog*. “I could walk,” says Brisket.',
      'blow whistle|start countdown|countdown|ring bell|start race|ready steady go|on your marks|ready set go|whistle|ready steady':
        '“Ready,” you call. “*Steady*—” They’re both steady. You’ve never seen two people steadier. The geese have *gone*.',
      'tear receipt|tear receipt in half|rip receipt|rip receipt in half|eat receipt|burn receipt|tear up receipt':
        'It’s gone. Grimsby gives you another. He’d had it ready, in his hat. “It’s as well to have a *spare*,” says Grimsby, “with something that hiccups.”',
      'she walked all this way|she came all this way|she walked here for you|brisket she walked all this way|she walked nine counties':
        'Brisket looks along the lane, at the two boots at the end of it. “She can’t bear *walking*,” he says. “She says that it’s for people who haven’t thought.”',
      'put kettle on|put kettle down in middle|put kettle in middle|make tea in lane|put kettle on in lane|put kettle down':
        'You put the kettle down in the middle of the lane. They both look at it. It’s a long way off from either of them. There’s nothing under it at all; and it begins, very softly, to *whistle*.',
      'you’re both idiots|both idiots|idiots|you’re both daft|it’s getting cold|you’re both being silly':
        '“*He* isn’t,” says the witch. “She isn’t,” says Brisket. They haven’t agreed about anything since the egg. It seems to have gone by them both.',
      'tie them together|tie them together with bunting|bunting|rope them together|tie them up together':
        'You tie one end to him, and walk along with the other. It’s good strong bunting. It says PLATT’S: YOU’LL BE *BACK*. They’ve both begun to read it, from opposite ends.',
      'pass sandwich down lane|send sandwich down lane|pass sandwich to both|sandwich both ends':
        'It goes along the lane from hand to hand. He takes a very small bite, and sends it on. She looks to see where he has *bitten*. She cuts off the crust for him, and sends it back.',
      'sell witch|sell witch to grimsby|sell her to grimsby|sell his mum':
        '“One careful *witch*,” says Grimsby. It’s habit. He gets down behind the wall, and the village moves up.',
      'nobody bring kettle|no kettles|hide kettles':
        'All along the wall people put things behind their backs. There’s a good deal of *clanking*.',
      'stand next to witch|stand with witch':
        'You go and stand by her. She comes up to your elbow. “He’s got my *scarf* on,” she tells you, out of the corner of her mouth.',
    },
  },
};
