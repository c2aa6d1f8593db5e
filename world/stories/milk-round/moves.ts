/*
 * Holds the canned replies for one story as plain data: a run of player phrasings, parted by bars,
 * is the key, and the prose to answer with is the value. Replies under `tale` belong to no
 * particular scene, while those under `scenes` are grouped by the scene they suit, so the same
 * words can draw a different answer as the story moves on. Nothing here runs or keeps state; the
 * module exports a single object, and the import is a type only, gone once compiled. What one
 * reply says has happened is not recorded anywhere in the table, so each has to read sensibly by
 * itself.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The annotation checks the table's shape, but not the phrases inside a key: TypeScript rejects
 * two identical whole keys in one literal, yet not one phrase shared by two longer keys. Sharing
 * across groups is normal: "hug dilys" gives an arm round her in `tale`, a held hand in `steps`
 * and a remark about eyelashes in `under`. The "look at moon" reply is copied word for word into
 * `opening`, `question` and `steps`, so a change to it means three edits. Keys use the curly
 * apostrophe, which as a string differs from the straight one; keep new phrases consistent.
 */
export const milkRoundReactions: StoryReactionsToPlayer = {
  tale: {
    'look in drain|look down drain|ear to road|listen to road|ear to ground|look into grating':
      'You kneel down, and put your ear to the grating. There is a warm draught. It comes out, and stops. It goes in. It takes about as long as it takes to read this street from one end to the other.',
    'read book|read her book|look in her book|read exercise book|look at exercise book':
      'You turn a few pages. *Where is the room and why have I no shoes tell mum it has started without me.* There are two years of it. In the margin, in red, Dilys has marked it. It has got a *B*.',
    'count houses|how many houses':
      'Twenty-four. You count the doors, to be sure. Then you count the ones that are *shut*, and there aren’t any.',
    'hug dilys|cuddle dilys|arm round dilys|pick up dilys|hold dilys|squeeze dilys|put my arm around dilys|arm around dilys|arm around her|have hug|take hug':
      'You put an arm round Dilys. She stands quite still, with her pencil held out to the side, so as not to mark you. “Is it five *seconds*?” she says. “In books it’s five.”',
    'past your bedtime|bedtime|should be in bed|off to bed|way past bedtime|kids should be in bed|kids should be asleep|bed time missy|bed time|time for bed':
      '“It’s past your *bedtime*,” you say. Dilys shuts her eyes. “Do it with my *name* in,” she says.',
    'go to bed dilys|dilys amoah bed|send dilys to bed|dilys bed now|tell dilys go to bed|go to bed young lady|dilys go home to bed':
      '“*No*,” says Dilys, in rapture.',
    'well done dilys|clever girl|good job dilys|brave girl|good work dilys|smart kid|dilys you’re clever|dilys you’re brave|proud of dilys|smart|she’s smart|tell dilys smart':
      '“Out of *ten*?” says Dilys.',
    'give dilys sandwich|give dilys food|share lunch|give kid chocolate|offer dilys sweets|give dilys apple|share my sandwich|give dilys snack|give dilys kitkat|dilys kitkat|give dilys crisps|give dilys biscuit|offer dilys food':
      'You give Dilys half of your sandwich. She opens it, to look. “It’s got *lettuce* in,” she says, as other children say that it has got money in.',
    'come live with me|come home with me dilys|adopt dilys|i’ll look after you|take care of you dilys|take dilys home with me|take dilys away|live with me|dilys live with me':
      '“I’ve got a mum,” says Dilys. “I’m just waiting for her to get *back*.”',
    'got kids|kids at home|baby at home|i have child|pregnant|girl your age|boy your age|kid your age|got girl your age|two sons|got two sons|two daughters|two kids|my daughter is at home|my son is at home|i’m mum of two|i’m dad of two|my son is nine|my daughter is nine':
      '“Do you *shout* at them?” says Dilys. She shuts her book, so as to hear it properly. “What do you shout?”',
    'play game|i spy|noughts and crosses|tic tac toe|hide and seek|play with dilys|play hangman|snakes and ladders|play snakes ladders|play chess|play cards':
      'You play noughts and crosses, in the back of the exercise book. It is a draw. It’s always a draw. For two years Dilys has been playing *Dilys*.',
    'write in book|sign book|draw in book|borrow pencil|write my name|write in exercise book|draw picture':
      'You write your name in the exercise book. Dilys looks at it for some time. “You’re *awake*,” she says. “It doesn’t slope.”',
    'school in morning|you have school|what about school|homework|late for school|go to school':
      '“It’s the *holidays*,” says Dilys. “You can tell by number eighteen. She teaches. She’s stopped dreaming about glue.”',
    'whistle|keep whistling|whistle my tune|whistle song':
      '“*That* bit,” says Dilys. She finds the page, and ticks it.',
    'sing|sing song|start singing|hum|hum song|sing to them|sing to street|sing something':
      'You sing, under your breath. The sleepers all come in on the chorus, in order of number. It takes some *time*.',
    'dance|do little dance|dance with dilys|start dancing|tap dance':
      'You do a few steps of it, on the spot. You can hear toes, all along the Row, under sheets, half a beat *behind*.',
    'joke|tell joke|knock knock|make dilys laugh|make them laugh|tell dilys joke|knock knock joke|knock knock joke one word per house':
      'You say *knock, knock*. “Come. *In*,” says the Row. It sounds as though it had been dreading it for years.',
    'selfie|take photo|take picture|film this|take video|record it|record them':
      'You take it. You have come out with your eyes shut. You take it again.',
    'miss my mum|call my mum|text mum|want my mum|message my mum|ring my mum|mum help':
      '“*Mum*,” says number twelve. He doesn’t mean yours. But he makes *room*.',
    'can’t sleep|insomnia|sleep badly|never sleep|bad sleeper|don’t sleep|haven’t slept|not slept|haven’t slept in days|not slept in days|slept badly|haven’t slept in weeks':
      '“What do you do *with* it all?” says Dilys. She has had two years of it, and is nearly out of exercise books.',
    'yawn|i’m tired|so sleepy|exhausted|want to sleep|knackered|need sleep|getting sleepy|tired i could drop|so tired|i’m so tired':
      '“*Don’t*,” says Dilys. You had only opened your mouth. The yawn goes up and down behind your teeth, looking for another way out.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|lost my mum|lost my dad|passed away|miss my dad|grandma passed away|gran passed|passed away in june|my dog died|grandma died|mum died when nine|parents died|mum died|brother died|my brother died|sister died':
      '“You can tell *it*, if you like,” says Dilys. “It’s good with the sad ones. It doesn’t say anything. It just goes along at the same *speed*.”',
    'creepy|this is creepy|so creepy|weird|this is weird|what the fuck|freaky|this is messed up|what the hell|oh my god|proper creepy|this is proper creepy|really creepy|spooky|it’s creepy|freaking me out|this is freaking me out|i’m freaked out':
      '“You get used to it,” says Dilys. She thinks about it. “You get used to it on *Thursdays*.”',
    'i have that dream|i had that dream|i dream that too|same dream|teeth dream|naked at school|exam dream|i get that nightmare|i know that dream|dream about teeth|dream about my teeth|teeth falling out|my teeth fell out':
      '“Did. You. Ever. Find. The. *Room?*” says the Row. Nobody on it is breathing.',
    'good night|sweet dreams|sleep well|night everyone|say goodnight|goodnight|sleep tight|night night everybody|nighty night':
      '“Good. *Night*,” says the Row; and then it begins to worry about it. “Was. That. The. *Bell?*”',
    'sorry i’m late|sorry it’s late|apologise for late|sorry for delay|sorry row|apologise to row|sorry milk late|sorry everybody|sorry to houses|say sorry to houses':
      '“I. Know. The. *Feeling*,” says the Row.',
    'pray|say prayer|cross myself|amen|god help us|pray to god':
      'You say it out loud. “*Amen*,” say the even numbers. “*Pardon?*” say the odd ones.',
    'pinch myself|slap myself|this is dream|stay awake|keep awake|must be dreaming|i must be dreaming|pinch my arm|pinch arm':
      'You pinch your arm, quite hard. “*Ow*,” says number five.',
    'drink coffee|coffee|flask|need coffee|energy drink|red bull|tea from flask|drink tea|coffee from flask|have some coffee|have coffee':
      'You pour yourself a capful out of your flask. It is black, and bitter, and *yours*. Somewhere somebody asleep wrinkles their nose at it.',
    'too hot|so hot|boiling|sweating|fan myself|cool down|take off jacket|i’m melting|hot tonight|boiling out here|it’s boiling|so warm|it’s hot|hot out here':
      'You take off your cap, and fan yourself with it. Somebody asleep says “*Ooh*”, and turns over, to have some.',
    'quit my job|resign|hate this job|worst job|not paid enough|pay rise|i quit job|want new job|like to quit|want to quit':
      '“It’s very good *money*,” says Dilys. “Mum says that it’s lovely. She says that it’s all lovely.”',
    'scream loud|make noise|clap loud|bang bottles|shout loud|make loud noise|bang on something|sound horn|clap my hands':
      'You make all the noise that you can. Nobody wakes. But they have all turned over, politely, to make *room* for it.',
    'i’ll protect you dilys|keep dilys safe|stand in front of dilys|dilys behind me|stay behind me|get behind me|stay close dilys|don’t worry dilys|i’ll protect you|won’t let it get you':
      '“I’ve been doing the *front* for two years,” says Dilys. But she gets behind you, to see what it’s like.',
    'hold dilys’s hand|take dilys’s hand|hold her hand dilys|hold hands with dilys':
      'Dilys lets you have the left one. *THURSDAY* is written on the back of it, in biro; and under that, rather smaller: *this is your hand*.',
    'stroke cat|pet cat|hello cat|feed cat|pick up cat|give cat milk|wake cat|talk to cat':
      'You tickle the cat behind one ear. “*Mrow*,” says the cat. All along the Row you can hear them go back to the beginning of the *clause*.',
    'shut up everyone|shut up street|tell them to be quiet|everybody shut up|be quiet all of you|swear at street|tell street to shut up':
      'It goes so quiet that you can hear the milk. Then, at the far end, one small voice: “Is. He. *Gone*.”',
    'call in sick|phone in sick|ring dairy|phone dairy|call my boss|ring boss':
      'It is answered at once. “*Two* pints,” says a voice. It hasn’t asked who you are.',
    'scratch my nose|sneeze|cough|achoo|i sneeze|hiccup|i have hiccups':
      '“*Bless*,” says number two. “*You*,” says number three. It seems to be a weight off their minds to have got one *right*.',
  },
  scenes: {
    opening: {
      'they’re possessed|they are possessed|they’re haunted':
        '“They’re only *asleep*,” says Dilys. “It’s borrowing them.”',
      'what happens if i deliver backwards|can i deliver backwards|does it always start at number one|what if i go backwards':
        '“It comes out *backwards*,” whispers Dilys. “There was a man who did. It was Friday before it found the verb.”',
      'look at moon|look at sky|moon|count sheep|gaze at moon|look up at sky|count stars in sky':
        'You begin to count them, from habit. Round about forty you notice that number nineteen is a few *ahead* of you.',
      'hello dilys|hi girl|hello girl|hey kid|hello there|hi there|hey|hi|hello':
        '“*Sh*,” says the girl on the wall. “Hello.” She writes down that she said it.',
      'four minutes late|only four minutes|few minutes late|my watch is slow|not that late|traffic|float broke down|had flat tyre|barely late|float wouldn’t start|late everyone float|float late|soz late|sorry everyone late|alarm didn’t go off|my alarm|overslept|not my fault float broke|float broke|broke down':
        '“Four. *Minutes*,” say the windows, as one might say *four feet of water*.',
      'run|leg it|sprint|run away|run for float|run to float|drop milk run|get out of here|bolt|back away slowly|walk backwards|step back slowly|back away slowly from street|and run|milk behind gate':
        'You run. You get as far as number seven. The street has not moved. It has only leaned over, a little, to see where you are *going*.',
      'put bottles down|put milk down|keep delivering|milk number four|give baby milk|leave milk|two pints baby|deliver milk|milk on step|put milk on step|bottles on step|milk step|leave two bottles|leave bottles outside|bottles outside number':
        'You put down two pints at number four. The baby sighs. The sigh goes on up the street from house to house, like a cup that is being handed *along*.',
      'drink milk|sip milk|taste milk|take sip|swig milk|open bottle drink|try milk|gulp milk|lick foil|drink half pint|half pint|drink pint':
        'You have the foil off. There is a click, and the torch is full in your eyes. “*He* only wanted to see what it tasted like,” says Dilys.',
      'baby hand|pick up baby|rock baby|hello baby|touch baby|hold baby|tickle baby|baby finger|wake baby|talk to baby|peer in at baby|look in at baby|baby cheek|lean in baby|smile at baby|baby face|baby head|pet baby head|stroke baby':
        'You put a finger into the baby’s hand. It shuts on it, as they do. “*Cold*,” says the baby, with disapproval.',
      'sit on wall|sit next to dilys|sit with girl|climb wall|join dilys|sit down beside her|sit by dilys|lean on wall|hop up on wall|on wall with her|up on wall':
        'You sit down. “The *wall’s* all right,” says Dilys, when she has thought about it. “It’s got no back.”',
      'hide|hide behind float|duck|crouch|hide behind wall|get down|hide in float|duck behind car|crouch behind float|crouch down behind float|crouch float|float down|behind hedge|hide hedge|hide behind hedge|hide behind bin':
        'You get down behind the float. “Two. *Pints*,” says number six, quite kindly, over your head.',
      'take torch|borrow torch|shine torch|torch window|shine at windows|light window|shine phone|torch in face|shine torch into number|torch number|my torch window|torch into window':
        'You point a light in at number six. Two pairs of eyelids glow, quite pink. They do not so much as *flicker*.',
      'cover my ears|fingers in ears|headphones|earplugs|don’t listen|put music on|hands over ears|earphones in|airpods|put my airpods in|music in ears':
        'You stop your ears. It makes no difference. It’s coming up through your *shoes*.',
      'shut window|close window|close windows|shut all windows|pull window down':
        'You shut the window of number three. You hear the next word arrive, and stop, and go to try the *letter box*.',
      'very funny|prank|good joke|someone messing with me|hidden camera|nice prank|ha ha|having me on|stop messing about|who’s doing this|ok who’s doing this|very funny who’s doing this|ha ha very funny':
        '“That’s what *I* put,” says Dilys, “the first night.” She turns back two years, and shows you. *VERY FUNNY*, it says, in wax crayon.',
      'join in|say word|add word|next word|finish sentence|continue sentence|complete sentence|say something back|finish sentence for them|sentence for them':
        'You say one, when it’s your turn. There is a stir all along the street, as there is in a class when somebody has got it *right*.',
      'tiptoe|be quiet|creep|sneak|walk quietly|sneak past|take off my boots|quiet as mouse|walk on tiptoes|tiptoes|on my toes|creep past number|creep past baby|sneak past number|tip-toe past baby|tip-toe|past baby':
        'You go on tiptoe. The *bottles* don’t.',
      'drop bottles|drop milk|drop bottle|bottle smash|let go of bottles|smash bottle':
        'You let go. You hear nothing break. Two hands have come out over the sill of number four and a half, which there isn’t, and have *caught* them.',
      'won’t drink anything|not drinking|ok i won’t drink|won’t drink|i don’t drink milk|never drink milk|i’m vegan|lactose intolerant too|promise won’t drink it|promise i won’t drink|i won’t touch milk':
        'Dilys puts a tick next to something. She has ruled the column for it. There is one other *tick*, and it is hers.',
      'read what she’s written|read over her shoulder|see what she’s writing|look at what she wrote|read her notes|peek at what she’s writing':
        'You read it over her shoulder. *The milk is late*, it says. She has put no full stop. She has left it a good deal of room to go *on*.',
      'number five is waiting|on to number five|go to number five|number five next|milk for number five|keep going number five|deliver to number five':
        'You put down two pints at number five. “*And*,” says number five. You have never heard anybody say it with so much *hope*.',
      'torch at baby|torch baby window|light on baby|shine torch at baby|shine torch at baby’s window|shine light on baby':
        'The light finds one small fist. It shuts on the beam. When you take the torch away the fist stays shut, and there is still a little of it coming out between the *fingers*.',
      'wasn’t going to run|i wasn’t going to run|i won’t run|not going to run|i’m not running|won’t run away|not running away':
        '“*He* didn’t run, either,” says Dilys. “He just sat down for a minute.”',
      'baby go to sleep|go back to sleep baby|shush baby|shh baby|settle baby|baby go back to sleep':
        '“*Am*,” says the baby, with some dignity.',
      'good evening everyone|good evening street|hello everyone|evening all|hello street|hello houses|morning everyone|good evening all':
        'There is a stir in twenty-four beds. “Good,” says number five. “Evening,” says number six. “*Miss*,” says number seven.',
      'skip number five|skip house|miss out number five|skip one|leave out house|skip number|miss one house':
        'You walk on past it. Behind you two empties come rolling down the path, quite slowly, and stop against your *heel*.',
      'rearrange bottles|swap bottles round|make it say something rude|make it swear|make it say rude word|bottles say something rude|rearrange bottles to say something rude':
        'You do it step by step. “*Bottom*,” says number six. The whole Row holds its breath. Then a very old lady, fast asleep, says that she hasn’t laughed like that since the *war*.',
      'clink bottles|cheers|clink two bottles|toast with milk|chime bottles|ring bottles together|clink clink':
        'They ring. In every bed on Tansy Row a hand goes out, and quickly shuts the lid of a *desk*.',
      'ring doorbell|ring doorbell number one|knock on number one|ring bell number one|knock on door|ring doorbell and run':
        'Somewhere inside a person begins to come down the stairs. You wait. You wait for quite a long time. They are still coming *down* when you go.',
      'go back to number one|back to number one|number one again|see if it says the again|try number one again|back to start':
        '“*The*,” says number one. There is a short silence. “As. We. Were. *Saying*,” say the next four.',
      'pull out his pillow|swap pillows|take pillow|tuck them in|tuck in dentist|straighten sheet|pull sheet up|tuck them up':
        'You reach in over the sill, and pull up the sheet for him. “*Five*,” says number five, “*more*.” It takes number six a moment to find the *minutes*.',
      'close my eyes|shut my eyes|close eyes|blink|rest my eyes':
        'You shut them. There is a hand on your sleeve at once, and a torch against your *eyelids*. “Say what day it is,” says Dilys.',
      'since when do babies talk|babies can’t talk|babies don’t talk|talking baby|baby is talking|baby can talk':
        '“Since she was three weeks old,” says Dilys. “It was *a*. She did it beautifully.”',
    },
    question: {
      'it’s alive|it is alive|it’s a living thing':
        '“It’s *asleep*,” says Dilys. “You’ve got to be alive, to be as asleep as that.”',
      'you’ve been feeding it|you feed it|you’re feeding it':
        '“I have *not*,” says Dilys. She’s the colour of a pillar box. “Who *said?*”',
      'look at number eleven|look in at number eleven|number eleven':
        'There’s an old lady in there, with her teeth in a glass. She’s smiling at the ceiling. So are the *teeth*.',
      'look at moon|look at sky|moon|count sheep|gaze at moon|look up at sky|count stars in sky':
        'You begin to count them, from habit. Round about forty you notice that number nineteen is a few *ahead* of you.',
      'my name is|tell it my name|introduce myself|i’m milkman|i’m frankie|say my name|i’m new milkman':
        'You tell it your name. It goes up the Row from window to window, a letter at each. They get one of them *wrong*.',
      'don’t worry|you’re not late|no rush|take your time|there there|no hurry|plenty of time|it’s ok row|relax street|calm down row|there’s no rush|there’s no exam|no exam today|exam cancelled':
        'There is a silence. “Are. You. *Sure*,” says the Row. “Have. You. *Looked*.”',
      'undo lace|martin boot|hold martin hand|comfort martin|take his boot off|untie boot|untie lace|cover martin':
        'You reach in, and undo the other lace for him. It comes apart like a pressed flower. The boot stays where it *is*.',
      'throw water|splash them|water on dentist|pour water on|splash face|wake dentist|wake someone|shake dentist|shake someone|splash sleeping man|splash man|water sleeping man|splash water':
        'You tip your water bottle over the nearest face. “*Rinse*,” says the dentist, without opening his eyes.',
      'go backwards|change order|walk backwards|other way|start from end|skip house|mix up order|zigzag':
        'You go back one. “*Are*,” says number ten. You go on again. “*There*,” says number eleven. You go back. “*Please*,” says the Row. “I. Get. Car. *Sick*.”',
      'ask it sum|test it|two plus two|ask it riddle|ask maths|what is seven times eight|quiz|capital of france|ask hard question|ask what capital|capital of peru|ask it capital|ask what 2+2 is|do sums|sums|maths question':
        'You ask it what seven eights are. Every sleeper on Tansy Row goes *white*.',
      'smell myself|sniff armpit|need shower|i smell|sniff my shirt|smell of rain|smell my sleeve|sniff my collar|sniff collar|smell collar':
        'You smell your sleeve. It’s right. You smell like a bus in *November*.',
      'hold torch|hold torch for dilys|sharpen pencil|give dilys pencil|help dilys write|write it down|take notes|light for dilys':
        'You hold the torch for her. It is the first time that Dilys has had both hands. She underlines things *twice*.',
      'speak slowly|one word each|word at each window|say it slowly|whisper|one word at time|speak clearly|say every word slowly|every word slowly':
        'You say it slowly, one word to each window. It gets all the way to number fourteen, who is *deaf*.',
      'walk faster|run past|hurry|rush|go faster|speed up|jog|quickly past|run to next house|next house|run to next|jog to next house|walk bit quicker|quicker|bit quicker':
        'You walk faster. So does the sentence. *Slow-down-I-have-a-stitch*, say six houses, in one breath.',
      'i hear you|we hear you|i can hear you|i hear you all|yes i can hear you':
        '“*Present!*” call four windows at once. They seem to have been waiting for the *register*.',
      'drink milk|sip milk|taste milk|try milk|take sip|swig milk':
        'Dilys takes the bottle out of your hand, and pours it into her own *slipper*.',
      'go inside|climb in window|go into house|break in|look in kitchen|look in fridge|enter house|sneak in|sneak into number|climb into number|into number ten|inside number|head window|head through window|lean through window|climb through window|look through kitchen window|kitchen window':
        'You put your head in at a kitchen. There is nothing on the table but two clean glasses, upside down, and between them a place, quite shiny, where somebody puts their *forehead*.',
      'mum isn’t here|call his mum|find his mum|your mum is coming|where’s your mum martin|tell him mum is coming|i’m not your mum|not your mum|tell number his mum isn’t here|his mum isn’t here|isn’t here|your mum’s not here|mum’s not here|martin mum':
        '“Mum,” says number twelve, patiently. He has heard that one *before*.',
      'knock on number twelve|knock at twelve|knock number twelve|tap on window number twelve|ring number twelve|knock twelve':
        'You knock on the sill. The one boot that he still has on knocks back against the bed, twice. “*Mum*,” says number twelve. He sounds as if it had been the right *knock*.',
      'without word|finish round without word|do round in silence|finish round silently|say nothing|not say word|round without word':
        'You do number thirteen, and say nothing. You do number fourteen, and say nothing. “Was. It. Something. That. We. *Said*,” says the Row.',
      'wait for word|two more pints|put down two more pints|wait for next word|put down two more pints and wait for word|listen for next word':
        'You put down two pints, and wait for number thirteen. Number thirteen waits for you. It goes on for some time. “After. *You*,” says the Row.',
      'know you’re there as well|you’re there too|i know you’re there as well|we know you’re there as well|i know that you’re there as well|know you’re there as well dilys|know that you’re there as well dilys':
        'There is a rustle, from one end of the street to the other. It is twenty-four people, trying to see who is *behind* them.',
      'he sounds awake|sounds awake|he’s awake|number twelve is awake|that man is awake|sounded awake':
        '“That’s only because he *means* it,” says Dilys.',
      'not rude|we’re not rude|not being rude|not rude just thinking|we’re not rude we’re just thinking':
        '“No. *No*,” says the Row. “It. Was. *Me*.”',
      'we’re thinking|just thinking|let me think|thinking about it|i’m thinking|moment to think|need to think':
        '“So. Am. *I*,” says the Row. It sounds greatly relieved. Then, from the top of the street to the bottom, you can hear it try to remember what *of*.',
      'lovely sentences|good sentence|nice grammar|doing lovely sentences|you speak well|great sentence|compliment its grammar|it’s doing lovely sentences':
        '“Will. That. Go. On. My. *Report*,” says the Row.',
      'give cheese|leave cheese|cheese instead|yoghurt instead|butter instead|give them butter|give number three cheese|give number three cheese instead':
        'You leave a small Cheddar on the step. There is a pause. “*Ploughman’s*,” says number three.',
      'made up word|say nonsense|nonsense word|say gibberish|teach it new word|invent word|whisper made up word|say silly word':
        'You say “*flumbish*”. It goes up the Row, and everybody has a turn of it. By number twenty they are using it quite *correctly*.',
      'dentist dribbles|dentist snores|someone is dribbling|number six dribbles|your dentist dribbles|you dribble|tell it dentist dribbles':
        '“I. *Know*,” says the Row. “I. Am. *Underneath*.”',
      'say thank you|thank you row|thank you street|thanks everyone|say thanks to it|thank it for talking':
        '“Don’t. Men. *Tion*,” says the Row. It has had to share that one out.',
      'tell it secret|whisper secret|tell street secret|tell it my problems|tell it about my day|tell row my secret':
        'You tell the nearest window. It is passed along. By the far end of the street you can hear that they have given it a happier *ending*.',
      'give dilys my hat|put my cap on dilys|give dilys cap|lend dilys my cap|milkman hat on dilys|cap on dilys':
        'You put your cap on Dilys. It comes down to her nose. “You. Have. *Shrunk*,” says the Row, with concern.',
    },
    steps: {
      'he’s your son|martin is your son|he is your son|that’s your son':
        '“He was going to take over the *books*,” says Mrs Pellow. She puts the cushion straight, in the basket. “Yes,” she says.',
      'count bottles|how many bottles|count empties':
        'Forty-seven. The baby has only the one. She’s holding it by the *neck*.',
      'what she’s putting to bed|ask what she is putting to bed|ask what it is':
        '“I have never been *introduced*,” says Mrs Pellow.',
      'look at moon|look at sky|moon|count sheep|gaze at moon|look up at sky|count stars in sky':
        'You begin to count them, from habit. Round about forty you notice that number nineteen is a few *ahead* of you.',
      'sorry mrs pellow|sorry boss|sorry i’m late|hello mrs pellow|evening mrs pellow|good morning mrs pellow|hi boss|sorry mrs|so sorry mrs|sorry mrs won’t happen again|boss sorry|ever so sorry mrs|ever so sorry':
        '“We’ll say no more about it,” says Mrs Pellow. She gets out a small book, and says no more about it in *ink*.',
      'talk to grace|grace wake up|tell grace|grace your daughter|shout at grace|shake grace|grace listen|look at your daughter|hug grace|dilys mum wake|grace|your daughter needs you|daughter needs you|shake dilys mum|shake mum|wake dilys mum':
        'You tell Grace Amoah that she has a very clever daughter. “That’s lovely,” says Grace. It comes a moment *late*. Dilys has noticed. She writes down how many seconds.',
      'hold dilys hand|comfort dilys|cover dilys eyes|take dilys hand|hug dilys|dilys don’t look|dilys it’s ok|dilys come here hold my hand|dilys come here|dilys stay close':
        'You take Dilys’s hand. There is a torch in it. She doesn’t let go of the torch, so now you have hold of *both*.',
      'steal bicycle|take bike|ride bike|get on bicycle|steal bike|jump on bike|cycle away|grab bike|push pellow bicycle|push her off bicycle|knock bike over|bicycle over':
        'You get one leg over the bicycle. “It pulls to the left,” says Mrs Pellow. It does. It has stopped of its own accord at number *twelve*.',
      'you drink it|drink it yourself|make pellow drink|offer pellow milk|give pellow milk|give mrs pellow bottle|have some yourself':
        'You hold a bottle out to her. Mrs Pellow’s whole face goes towards it. Then she puts her hands in her pockets, and buttons the *pockets*.',
      'give them water|fake milk|water instead|give them coffee|give them juice|something else instead|water in bottles|wake them with coffee|swap milk for water|milk water|milk for water|coffee instead|give coffee instead|orange juice|give orange juice':
        'You fill one of them with water. He tastes it. He hands it back, with his eyes shut, and holds out the *other* bottle.',
      'cover them up|give man trousers|coat round man|blanket|put jacket on him|dress him|look away vest|cover man in vest|give him towel|blanket vest|blanket on vest|put blanket on him|blanket on one|cover him|coat naked|coat on naked guy|coat man|coat on him|cover naked bloke|naked bloke|cover up naked man|naked man|get vest trousers|get mr vest some trousers|trousers for vest|trousers for man in vest':
        'You put your jacket round the one who is only in a vest. “Thank. You,” say the four *next* to him.',
      'pick up baby|hold baby|take baby|catch baby|baby off sill|baby might fall|grab baby|save baby|kiss baby|rock baby|baby|lift baby off windowsill|baby windowsill|lift baby':
        'You lift the baby down off the sill. She weighs about what two pints weigh. She holds out her *empty*.',
      'take their bottles|take empties|collect empties|grab bottles|take bottles off them|snatch bottles|knock bottles out|empty bottles away|take all empty bottles|take empty bottles':
        'You take the empties from number eight. His hands stay where they were, a bottle’s width apart. It was better *with* the bottles.',
      'report you|go to police|tell everyone|call newspaper|put it online|call council|report pellow|going to prison|you’ll go to jail|health inspector|call police|i’m calling police|police on you|ring police|tell papers|tell papers about you|tell newspapers|going to tell|go to prison for this|prison|prison for this':
        '“To whom, dear?” says Mrs Pellow. She looks along the steps. “That’s the sergeant, in the *curlers*.”',
      'poor mrs pellow|you must be tired|sit down mrs pellow|you should rest|go to bed mrs pellow|you need sleep|get some sleep|have rest|look shattered|you look shattered|you look tired|look exhausted|have rest you look awful|pellow have rest|look awful|pellow get some sleep|tell mrs pellow sleep':
        '“Not where my *knees* can hear you,” says Mrs Pellow.',
      'run|run away|grab dilys run|leg it|take dilys and run|get out of here|sprint|grab dilys and leg it|run for it|run with dilys|run for it with dilys':
        'You have Dilys by the wrist, and are past four houses. They turn as you go by, all of them, with their bottles out, like *sunflowers*.',
      'pull face|stick tongue out|wave in his face|poke dentist|tickle|poke someone|wave hand in front|snap fingers|clap in face|boo|flick nose|flick dentist|dentist nose|pinch his nose|flick ear':
        'You pull a face at number six, from an inch away. Slowly, with his eyes shut, he pulls it *back*.',
      'count them|count people|look at them all|look along steps|look at sleepers|count how many':
        'You look along the steps. They are all standing with their weight on the same *foot*.',
      'lead grace inside|hold grace’s hand|take grace’s hand|take mum by hand|yellow nightdress lady|take yellow nightdress lady by hand|take yellow nightdress lady’s hand|lead grace home':
        'You take Grace Amoah’s hand. Her other one comes up, all by itself, and feels whether you have a *temperature*. “She’s never done that,” says Dilys. She bends her own head, and gets in *underneath*.',
      'between dilys and pellow|stand between them|protect dilys|step in front of dilys|get between them|put myself between dilys and mrs pellow|stand in front of dilys':
        '“There’s a *soya* one now,” says Mrs Pellow, round the one side of you. “No, *thank* you,” says Dilys, round the other.',
      'wanted summer job|just summer job|it’s only job|just needed job|i only wanted job|only summer job|just wanted summer job':
        '“So did I, dear,” says Mrs Pellow. “It was the summer of *1962*.”',
      'sit on crate|put caps back on|put lids back|put foil back|sit down on crate|sit down on step|put caps back on and sit on crate':
        '“Not on the *cream*, dear,” says Mrs Pellow. You get up, and sit on the other. All along the steps forty-eight bottles come down a little, to where you *are*.',
      'fill them|fill them up|just fill them|fill one|fill one bottle|fill first one|fill them fill them':
        'You fill the first pair. He drinks them off, and says “*Ah*”, and holds them out. One sees how it might take up one’s whole *life*.',
      'flower in bottle|put flower in bottle|give them flowers|pick flower|flowers in empties|flower in one of bottles|put dandelion in bottle':
        'You put a dandelion into one of the bottles. A nose comes down to it, with its eyes shut. For the first time since 1931 somebody on Tansy Row *sneezes*.',
      'lovely nightie|nice nightie|nice nightdress|love your nightdress|like your nightie|lovely nightdress|lovely nightie is it for me':
        '“It’s *winceyette*, dear,” says Mrs Pellow. “It isn’t for anybody.”',
      'minimum wage|for minimum wage|drugging street for minimum wage|paid to drug people|not paid enough for this|drugging street':
        '“And a *house*,” says Mrs Pellow. “And all the milk that you like, dear.”',
      'balance bottle on head|empty on his head|bottle on head|bottles on their heads|balance empties|balance empty on each head|balance empty on their heads':
        'You balance one on the dentist. He stands up straighter. So does the next, and the next, all the way down. It does wonders for the *street*.',
      'ring bicycle bell|ring bike bell|ring bell|bell in their ears|ding bell|ring bell in their ears|ring your bicycle bell':
        'It is a very small bell. Every bare foot on Tansy Row comes up, and down, and up. They are all *running*. Nobody has left his step.',
      'ask for pay|i want my money|pay me|give me my wages|i want bonus|hand in notice|here’s my notice|notice':
        'Mrs Pellow pays you, to the penny, out of a glove. “You’ll want to count that,” she says. “Everybody else dropped *off* at about four.”',
      'smell bottle|sniff milk|sniff bottle|smell nightcap|sniff nightcap':
        'It smells of clean sheets, and of somebody else getting up to see what the *noise* was. You have to be helped to put back the *foil*.',
    },
    twelve: {
      'look at calendar|read calendar|check calendar':
        'It’s June 1994, with a lighthouse. *M. starts*, it says on the ninth. There’s nothing on the tenth. There’s nothing on any of them.',
      'look at martin|see martin|find martin':
        'He has followed the bicycle lamp, as far as the kitchen door. He’s standing there with his eyes shut and his two bottles out, like somebody who’s waiting to be *told*.',
      'stroke floor|pat floor|rub floor|touch floor|comfort floor|palm on floor|lie on floor|stroke ground|hand on floor|put my hand on floor|feel floor':
        'You stroke the floor, as one strokes a back. The next breath is a little longer. Overhead the dentist finds a *tooth*.',
      'not your fault dilys|you didn’t know dilys|it’s ok dilys|dilys it’s fine|dilys you didn’t mean|don’t feel bad dilys|you fed it|good girl dilys|you were being kind dilys|only tried to help|you only tried to help|tried to help':
        '“I did say *sorry* to it,” says Dilys. “Down the plughole. Every time.”',
      'not your fault mrs pellow|forgive pellow|you did your best|mrs pellow it’s ok|not your fault|don’t blame yourself|you couldn’t have known mrs pellow|pellow you didn’t know|did your best|you thought it was right mrs pellow|only kid yourself|you were only kid|you were only child':
        '“I could have *knocked*,” says Mrs Pellow.',
      'how could you|you drugged your son|shame on you|you’re monster|should be ashamed|blame pellow|your fault pellow|all your fault|you did this|how dare you|drugged your own son|your own son|poisoned whole street|you poisoned|poisoned them|poisoned street|drugged them for ninety years':
        '“Yes,” says Mrs Pellow. It is such a relief to her that she has to hold on to the *banister*.',
      'tell dilys off|naughty|bad girl|you’re in trouble|dilys that was wrong|you’re grounded|dilys should have told someone|disappointed in dilys|i’m disappointed|very disappointed|disappointed in you':
        'You tell Dilys off. You do it properly, with both names. “Go *on*,” says Dilys. Her eyes are shining.',
      'call martin|talk to martin|shout martin|wake martin|go up to martin|go to martin|get martin|bring martin down|shake martin|go up shake martin|up to martin':
        'You call up the stairs. “*Mum?*” says Martin. Mrs Pellow gets up, and then sits down again. It has always been exactly this *far* away.',
      'dig|break floor|pickaxe|drill|dig hole|lift floor|smash floor|crowbar|jump on floor|stamp|smash pipes|stamp on floor|hammer floor|lift flagstone|flagstone|lift slab':
        'You get your fingers into the crack between two flagstones. Up in the street a man laughs, high and short. You have found where it’s *ticklish*.',
      'tell it it’s dream|wake up|shout wake up|only dream|just dream|talk to it|shout at floor|hello down there|tell it it’s ok|you’re having dream|shout through floor|through floor':
        'You say it to the flagstones. “I’ve tried that,” says Dilys. “It comes out all *hummy*. You’d have to do it right by its ear.”',
      'everybody has that dream|had that nightmare|same nightmare|i dream that too|naked in school|had that dream too|had that dream|have that dream too|i’ve had that dream':
        '“I used to have the one with the *stairs*,” says Mrs Pellow. “But one has to be lying down.”',
      'block pipes|cut pipes|turn off pipes|plug pipe|saw pipe|tape pipe|grab pipe|hold pipe|bend pipe|hit pipe':
        'You get both hands round a pipe, and hold on. It kicks. It’s somebody’s *driving test*. You can feel them stall.',
      'make tea|put kettle on|cup of tea|tea for pellow|kettle|make mrs pellow tea|find biscuits|brew':
        'You go up, and put the kettle on. The tea in the caddy was best before 1996. Nobody down there is going to *mind*.',
      'cry|i’m crying|tears|that’s so sad|so sad|this is heartbreaking|poor thing|feel sorry for it|poor monster|saddest thing|saddest thing ever|that’s sad|breaks my heart|heartbreaking|i well up':
        '“It’s *catching*,” says Dilys. She wipes her nose, crossly. “It starts at number twenty. They go off first.”',
      'sing to it|whistle to it|hum to it|lullaby|sing down pipe|whistle down pipe|sing lullaby|hum lullaby|hum pipe|hum down pipe|sing pipe':
        'You whistle, down the nearest pipe. A long way under your feet something very big misses a *step*.',
      'give it shoes|my shoes|leave shoes|find shoes|take off my shoes|lend it shoes|put shoes on floor|offer shoes|give it socks|my socks|socks|my slippers|leave my slippers|slippers':
        'You take off your shoes, and stand them side by side on the warm floor. Nothing happens. “It’s the *thought*,” says Dilys.',
      'look for hatch|way down|find way down|trapdoor|look for trapdoor|look for way down hatch|find hatch|go deeper':
        'Dilys goes up and down on the flagstones, and stamps. It goes *tock*. She stamps a bit further on. It goes *sorry*.',
      'sit with pellow|sit with mrs pellow on stairs|sit next to mrs pellow|sit beside pellow|sit on stairs with her|sit on stair with mrs pellow':
        'She moves her nightdress, to make room. You both look at the floor. Up, it goes, and down. “He breathed like *that*,” says Mrs Pellow, “when he had the croup.”',
      'bang on pipes|bang pipes|hammer pipes|tap pipe|knock on pipe|knock on pipes|bang pipe':
        '“*Quiet*, please!” says somebody in the pipe. It is the retired bus inspector. In his sleep he is walking up and down between the *desks*.',
      'take calendar off wall|turn calendar|right month|change calendar|turn page of calendar|tear off month|calendar to right month|take calendar':
        'August has a kitten on it, in a boot. Where it hung the wall is as white as milk. Mrs Pellow takes the calendar out of your hands, and hangs it up again, and puts it *straight*.',
      'he was your son|so he was your son|he’s your son|martin is your son|that’s your son|is he your son mrs pellow':
        '“He still *is*, dear,” says Mrs Pellow. “He’s only late.”',
      'you kept it company|kept it company|it thinks you’re its mum|that’s why it thinks you’re mum|you stayed awake for it':
        '“I only said good *night* to it,” says Dilys. “When I’d finished pouring. It’s rude not to.”',
      'so brave|you’re so brave|two years on your own|all by yourself|on your own for two years|poor dilys|two years alone with this':
        '“I wasn’t on my own,” says Dilys. “I had *it*.”',
      'exam’s cancelled|exam is cancelled|tell it exam is cancelled|no exam today|exam is off|exam has been cancelled|tell it exam’s been cancelled through pipe':
        'It goes up the one pipe, and round the whole street, and comes back down another. “Have. You. Got. That. In. *Writing*,” says the Row.',
      'can’t be mum|you can’t be anyone’s mum|too young to be mum|you’re nine you can’t be mum|only nine|you’re only nine|can’t be anyone’s mum':
        '“I *know*,” says Dilys. “I’ve only been doing the nights.”',
      'shout answers|answers down drain|tell it answers|help it cheat|give it answers|whisper answers|42 paris 1066|shout answers down drain':
        '“*Paris*,” says something in the pipe, under its breath. Then, for the whole length of a street, there is the sound of somebody rubbing *out*.',
      'still worried about school|that’ll be me|me at ninety|ninety years old and still worried about school|i still dream about school|worried about school':
        '“I’ve got mine in *September*,” says Dilys.',
      'tell mrs pellow look|it was necessary|you were right all along|mrs pellow you were right|at least you were right':
        'Mrs Pellow tries that on, as one tries on a hat that one has wanted for years. “No,” she says after a moment. She takes it *off*.',
      'hold my breath|breathe with it|breathe in time|breathe slowly|breathe with floor':
        'You breathe in with it. That takes a good two minutes, and you go red. “You have to do it in *bits*,” says Dilys. “I do it in eighths.”',
    },
    under: {
      'it’s a child|it is a child|it’s a baby|it’s only a child':
        '“It’s older than the *hill*,” says Mrs Pellow. She looks at its knees. “Yes,” she says. “It is, rather.”',
      'it’s frightened|it’s scared|it is afraid|it’s terrified':
        '“Ninety *years*,” says Mrs Pellow. “And I used to bang the crates down.”',
      'look at its eyes|look at eyes|watch its eyes':
        'They’re going from side to side behind the lids, like the eyes of somebody who’s reading a question, and reading it *again*.',
      'look at its hand|look at hand|see its hand':
        'It’s under the cheek, and it’s as long as a bed. There’s ink on one finger. You could swear that it’s *ink*.',
      'on its lip|look at lip|look at moustache|wipe its lip':
        'You wipe it with your cuff. It’s milk. “That’s mine,” says Dilys, very low. “It never *said* anything.”',
      'wipe moustache|wipe lip|wipe its mouth|clean its face|milk moustache|wipe milk off|wipe its face|wipe chin':
        'You wipe its lip for it. It takes both of your sleeves. It makes the face that everybody *makes*.',
      'cover it up|coat over it|blanket|tuck it in|give it my coat|tuck in|put jacket over|keep it warm|coat on it|cover it coat|cover coat|put my coat on it|tuck coat round it|coat round shoulder|tuck coat round its shoulder|coat round its shoulder as far as it goes':
        'You take off your coat, and tuck it in round what you can reach. That is a thumb. The thumb seems *glad* of it.',
      'tickle foot|tickle its feet|tickle toes|poke it|kick it|prod it|tickle it|slap it|pinch it':
        'You tickle the sole of one foot. Up in the street twenty-four people say “*Don’t*”, and laugh, and go on being frightened.',
      'give it shoes|my shoes|boot toe|put shoes on it|put socks on|my boots|lend it shoes|find it shoes|shoes for it':
        'You hold your boot up against the smallest of its toes, to see. It would do for a *thimble*.',
      'hug dilys|hold dilys|dilys go upstairs|send dilys up|protect dilys|dilys stay back|dilys stay behind|pull dilys back':
        '“It’s got *eyelashes*,” says Dilys. She has you by the belt. She isn’t going anywhere.',
      'hug pellow|comfort pellow|hold mrs pellow|mrs pellow it’s ok|take crate from her|take crate off pellow|help mrs pellow|take crate':
        'You take the crate out of Mrs Pellow’s hands, and put it down for her. The hands stay *bent*.',
      'ask pellow wake|tell pellow wake|someone else do it|what would you do|pellow should wake it|mrs pellow wake it|dilys wake it|you wake it dilys|you wake it':
        '“I only know how to do it the *other* way,” says Mrs Pellow.',
      'hello big guy|hello you|hi there|whisper hello|introduce myself|hello|say hello|hello there|hey big fella|my name is|say hi to it|hello to it|hi to it':
        '“Sh. They. Are. Reading. Out. The. *Names*,” says the Row, far over your head.',
      'bedtime story|tell it story|read it story|read from book|read dilys book|read to it|read it book|once upon a time':
        'Dilys finds you a page, and you read it one of its own. Its forehead creases, as anybody’s does who has to listen to their own *voice*.',
      'run|climb out|get out of here|run away|go upstairs|back to hatch|escape|climb ladder|back up ladder|run back stairs|run to stairs|run upstairs|run back up|back up':
        'You are three rungs up when it sobs. It is a small sound, for the size. It knows what it is when somebody goes off on the *stairs*.',
      'hold finger|little finger|hold its finger|shake its hand|grab finger|hug finger|hug it|hug its finger|cuddle it|kiss forehead|kiss its forehead|kiss it|kiss its cheek|lie on it|lie next to it|kiss it goodnight|hold its hand|sit next to it|sit beside it|sit with it':
        'You get both arms round its little finger. It closes on you, as a baby’s does; and then, with terrible care, it *doesn’t*.',
      'alarm clock|ring bell|set alarm|clap my hands|loud noise|shout boo|bang crate|bang pots|ring alarm|alarm|ring alarm bell':
        '“Not a *bell!*” say Dilys and Mrs Pellow, together. It is the first thing that they have agreed on.',
      'say sorry to it|apologise to it|i’m sorry|sorry|so sorry|we’re sorry|forgive us|sorry we drugged you|i cry|cry|i’m crying|sorry we did this|sorry we did this to you':
        '“That’s. All. *Right*,” says the Row. “I. Expect. That. It. Was. *Me*.”',
      'blow whistle|blow my whistle|whistle loudly|referee whistle|blow whistle at it':
        'You have it half-way to your mouth. Far off in the dark the feet begin to go twice as fast. It thinks that you’re the *train*.',
      'tuck it in with washing|street’s washing|cover it with washing|all sheets|washing line|use sheets|tuck it in with street’s washing|sheets from washing lines':
        'You bring down every sheet on Tansy Row. They do as far as the elbow. It lies there with the dentist’s pillowcase on one ear, and gives a long, long *sigh*.',
      'dilys you say it|dilys talk to it|it knows your voice|sing something dilys|dilys sing to it|let dilys talk|dilys tell it|you say it dilys it knows your voice':
        'Dilys goes up to the ear. It is taller than she is. “It’s only me,” says Dilys. The feet miss a step. “It’s me from the *sink*.”',
      'smell of rain|i smell of rain|one who smells of rain|it’s me milkman|i’m one who smells of rain|i’m here i smell of rain':
        'Its nostrils open. They are as big as coal-holes, and you have to hold on to Dilys. “Is. It. Wet. *Break*,” says the Row.',
      'overslept|you overslept|you’ve overslept|hey big guy you overslept|you’re late':
        '“I. *Knew*. It,” says the Row. The feet go so fast that all the bottles *ring*. “Say that it’s a *bank holiday*,” says Dilys. “Quick!”',
      'give me bottle|take bottle|hold bottle|pick up bottle|i’ll take bottle|hand me bottle':
        'Mrs Pellow has the foil off it before you’ve put out your hand. She looks at her fingers. “They just *do* it,” says Mrs Pellow.',
      'look for ear|find its ear|look for its ear|climb to ear|go to its ear|has it got ears':
        'You find one behind the boiler of number nine. It is as large as a bath, and spotless. Somebody must once have been very *particular* about that.',
      'change dream|give it nice dream|nicer dream|tell it nice dream|think of nice dream|describe beach|dream of seaside|change dream instead':
        'You tell it about a beach. The feet slow down. The toes come apart. “Did. Anybody. Bring. The. *Towels*,” says the Row.',
      'this is cellar|sir this is cellar|it’s only cellar|we’re in cellar|you’re in cellar|it’s not school it’s cellar':
        '“Is. This. *Geography*,” says the Row.',
      'open hatches|open all hatches|let sun in|fresh air|open hatches so morning gets in|let daylight in':
        'You push up the coal-hole covers, one after another. There is no morning yet. But some of the night that comes in is a little *blue*, and lies down across its eyelids.',
      'five more minutes|let it have five minutes|bit longer|snooze|let it have lie-in|let it have them|let it sleep little longer':
        '“That’s what *he* said,” says Mrs Pellow.',
      'pellow hold its hand|mrs pellow hold its hand|send pellow to hold its hand|pellow go to it|pellow touch it|tell mrs pellow to hold its hand':
        'She puts out one finger, as one does to see if the iron’s hot. It is taken, and held. “Oh,” says Mrs Pellow. “Mine did *that*.”',
      'comb its hair|brush its hair|wash its face|make it presentable|tie its tie|pack its bag|make it packed lunch|give it sandwich':
        'You put your sandwich into its hand. It looks like a stamp. The hand shuts, and the forehead clears a little. There’s *one* thing, at least, that it has remembered to *bring*.',
      'give it pencil|put pencil in its hand|lend it pencil|dilys’s pencil|pencil for it|write answer on its hand':
        'Dilys gives up her pencil. You see what that costs her. It disappears between a finger and a thumb; and all along the street, overhead, people stop patting their *pockets*.',
    },
  },
};
