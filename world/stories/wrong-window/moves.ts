/*
 * Supplies one story's canned replies to things a player might type, as plain data with no logic
 * of its own. Each key packs several wordings of one action or remark, separated by "|", and its
 * value is the single piece of prose they share. Replies sit at two levels: one group for the
 * story as a whole, and one group per scene, keyed by scene id. The same wording may appear at
 * both levels with different prose, as "smile theo" does in the general group and in the opening
 * scene. The import is type-only, so it is erased and adds no runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The annotation checks the shape, not the wordings: TypeScript compares whole keys, so it accepts
 * one phrase inside two different keys of a group. "open parcel" stands in two keys of the opening
 * scene, with a different reply under each, so search the group before adding or moving a phrase.
 * String keys like these enumerate in written order, so reordering entries changes what a loop
 * meets first. Wordings are lower case with the curly apostrophe; a straight one would end the
 * single-quoted literal, in replies too. Asterisks inside replies mark stress or written notes,
 * and come in pairs. Scene ids containing a hyphen need their quotes.
 */
export const wrongWindowReactions: StoryReactionsToPlayer = {
  tale: {
    'look in kitchen drawer|look in drawer|open drawer|search kitchen':
      'In the back of the kitchen drawer: a burnt cake tin, and a note. *For whoever’s next. He takes sugar. Be nice. C.*',
    'look at my own window|my window frame|did she write back|did she ever write back|did she ever answer':
      'There is a strip of old tape on your own window frame, on the inside, gone yellow. So she used to answer.',
    'thank theo|thanks theo|thank you|cheers theo':
      'Theo looks behind him, to see whom you have thanked; and then he thanks *you*, in case there has been a mistake.',
    'i’m lonely|feel alone|feel lonely|no friends|new in town|just moved here|all alone|don’t know anybody here|don’t know anyone here|no friends yet':
      'Nobody says anything. But on the second floor a hand puts a jam jar out on the sill, and turns it, so that the label faces you. *Apricot*, it says. *Was going spare.*',
    'my dad died|my mum died|my gran died|my friend died|my husband died|my wife died|lost my dad|lost my mum|miss my dad|miss my mum|mum passed away|dad passed away|gran passed away|mum passed away last year|dad passed away last year|lost my husband|lost my wife|grandad died|my brother died|my sister died|dad died last year|mum died last year|lost my dad march|lost my mum last year|lost my gran|dog died|cat died':
      'Theo gets out his pencil, and thinks, and puts it away again. He stays exactly where he is. It comes to you after some time that this is the letter.',
    'got dumped|my ex|i’m heartbroken|i’m divorced|boyfriend left|girlfriend left|bad breakup|husband left|cheated on me|broke my heart|ex cheated|ex dumped|just got dumped|recently divorced|got my heart broken|miss ex|miss my ex|tell theo ex|about my ex|ex left me|my ex husband|my ex wife|my ex boyfriend|my ex girlfriend':
      'Theo pulls a yard of tape off the roll, and holds it out towards you. It isn’t for anything. It is what he has.',
    'i’m scared|i’m nervous|i’m shy|i’m anxious|butterflies stomach|so nervous|awkward':
      '“So’s the *bridge*, the first day,” says Theo. “One walks a dog over it.”',
    'sing|sing song|hum tune|sing theo|start singing|sing out loud|sing something|sing quietly|sing loudly':
      'You sing, not very loudly. By the second line somebody on the fourth floor has come in underneath, with his mouth full.',
    'dance|dance theo|slow dance|dance round|start dancing|little dance|dance alone|dance stupidly|dance kitchen|dance together|silly dance|do silly dance|dance around|happy dance|dance badly':
      'You dance. There is a thump from the floor below, and then another, and it takes you a moment to hear that they are keeping time.',
    'selfie|take photo|take picture|film this|record video|take selfie|post online|instagram|send selfie sister|send selfie mum|send selfie friend|take selfie sister|take selfie mum|take selfie friend|send selfie|send photo|send picture friends':
      'You take it. There you are; and there, in the very corner, as in every picture that has been taken in this building, is one gold earring.',
    'call my mum|ring mum|text mum|phone mum|call my sister|text friend|tell best friend|phone friend|call my friend':
      '“And has he *eaten*?” says the telephone, before you have got as far as the window.',
    'tell joke|joke|knock knock|make theo laugh|crack joke':
      'You tell the one about the engineer and the goat. Theo laughs at the goat, which is a good way before the end.',
    'hug theo|hug|cuddle theo|arms round theo|embrace theo|give theo hug':
      'You put your arms round Theo. He holds his breath; and then he lets it out, and there turns out to be a good deal less of him that is elbows.',
    'kiss theo|kiss|kiss theo cheek|kiss theo lips|give theo kiss':
      'You kiss Theo on the cheek. He puts up a hand, and keeps it there, as one does with a stamp that won’t stick.',
    'hold theo hand|hold hand|hold hands|take theo hand|squeeze theo hand':
      'You take Theo’s hand. There is graphite on it, and now there is on yours. It will be on your toast until Thursday.',
    'feed cat|give cat milk|give cat fish|saucer cat|food cat|cat tuna|cat food|cat fish|cat some ham|feed kitty':
      'You put down a saucer for the cat. The cat looks at the saucer, and at your one pan, and eats out of the pan.',
    'buy curtains|order curtains|need curtains|hang sheet|hang towel|cover window|towel window|sheet window|blanket window':
      'You measure up for curtains, with a towel. All round the courtyard there is a small, disappointed noise.',
    'make tea|put kettle|offer tea|make coffee|tea theo|coffee theo|cup of tea|cup of coffee|make us tea|make some tea|make us some coffee|brew tea|cup tea|make hot chocolate|hot chocolate':
      'You own one cup. You look at it, and at the tooth mug, and rinse out the tooth mug.',
    'drink wine|open wine|glass of wine|need drink|pour wine|get drunk|bottle wine':
      'You have a bottle, and no corkscrew. You push in the cork with a wooden spoon. It goes off like a small gun, and on three floors somebody says *cheers*.',
    'order pizza|order takeaway|order food|i’m hungry|starving|get takeaway|order chinese':
      'You order something. The boy on the moped wants to know whether it’s for the window. His mother is on the second floor.',
    'my birthday|birthday today|happy birthday':
      'It takes the building about a minute. A card comes under the door. It has been signed by thirty-eight people; and once more, very small, in pencil, in the margin.',
    'i’m married|have boyfriend|have girlfriend|have husband|have wife|i’m engaged|already have boyfriend|actually have girlfriend|actually have boyfriend|i’m actually married|i’ve got girlfriend|i’ve got boyfriend|already seeing someone else|not single':
      'Somewhere on the stairs a hat box is put down, quite slowly.',
    'i’m gay|i’m guy|i’m lesbian|i like women|i like men|i’m straight|i’m bi|i’m trans|i’m gay man|i’m actually gay|i’m into women|i’m into men|i’m not woman':
      'Nobody in the courtyard turns a hair. On the third floor a coin changes hands, and somebody says that they told them so.',
    'i’m teacher|i’m nurse|i’m student|i’m writer|i’m doctor|work in office|i’m engineer|i’m artist|actually teacher|actually nurse|actually writer|actually doctor|i’m actually teacher':
      'Theo would like to know whether it’s the sort of work where one gets to the end of anything.',
    'can’t sleep|never sleep|insomnia|sleep badly|didn’t sleep|awake all night|bad sleeper|haven’t slept days|haven’t slept|not sleeping|barely slept|up all night|slept badly|don’t sleep':
      '“Between two and four,” says Theo, “there’s you, and me, and the *bakery*.”',
    'moving out|hate this flat|hate this city|leaving city|i’ll move out|should move out|find another flat|look for new flat|move somewhere else|want to move out|want to move house':
      '“You could,” says Theo. He has gone rather white. “It’s a month’s notice. I only know because I looked it *up*.”',
    'fuck off|go away|leave me alone|creep|pervert|weirdo|stalker|you’re creepy|you’re weird|shut up|piss off|freak|get out of my life|get lost|you creep|you weirdo|you’re freak|stop looking at me|stop staring at me|leave me in peace':
      'Theo nods, and turns round, and stands with his back to you, so that you shall have the room to yourself. The label is sticking out of his jumper. *Love, Mum*, it says.',
    'nice coat|love your coat|lovely coat abara|love your earrings|nice earrings|you look great abara':
      '“It was my *husband’s*,” says Mrs Abara. “He looked terrible in it.”',
    'mind your own business|stop spying|nosy|so nosy abara|stop snooping|none of your business|stop interfering':
      '“I have *thirty-nine* other people’s,” says Mrs Abara. “I can spare you an afternoon.”',
    'abara flowers|abara biscuit|abara cake|abara chocolate|give abara present|abara tea':
      'Mrs Abara takes it, and smells it, and looks you up and down. “And what does *he* get?” says Mrs Abara.',
    'hug abara|kiss abara|cuddle abara|hug landlady|hug mrs abara|squeeze abara':
      'You put your arms round Mrs Abara. It is like hugging a very good sofa that has keys in it. She gives you two pats, and then, on reflection, a third.',
    'play music|put music on|put record on|play song|turn radio on|spotify|turn music on':
      'You put something on, and leave the window open an inch. After a verse it has started on the first floor, too, a bar late, and then on the fourth.',
    'unpack boxes|unpack|open boxes|unpack box|unpack my things|unpack suitcase|finish unpacking':
      'You unpack one box. It is the one with the other boxes in it.',
    'open window|lean out window|head out window|shout out window|stick head out':
      'You push up the window, and put your head out. So do six other people. Everybody looks at the weather.',
    'you’re cute|you’re handsome|nice glasses|you look nice|so cute|he’s cute|theo cute|theo handsome|adorable|really cute|kind of cute|you look great|pretty handsome|nice smile|nice eyes|nice hair|you’re lovely|lovely eyes':
      'Theo looks down at himself, from the top, and has got as far as the odd socks before it reaches him.',
    'be friends|just friends|let’s be friends|be my friend':
      '“Yes,” says Theo. “I’d have to look up the *loading* on that. But yes.”',
    'cry|i’m crying|start crying|tear up|cry little|burst into tears|wipe my eyes|tears':
      'There is something in your eye. Theo goes through both pockets, and holds out what he has got: one paper handkerchief, with a sum on it.',
    'i’m from|i grew up|i was born|i’m foreign|my accent|i’m not from here|from london|from america|from spain|from france|from germany|from italy|from poland|from india|from ireland|from brazil|from mexico|australia|from australia|from canada|from china|from russia|from scotland|from wales|from ukraine|from portugal':
      '“How far is that?” says Theo. You tell him. He shuts his eyes. You can see him putting in the pillars.',
    'make pancakes|fry egg|make soup|make pasta|cook pasta|make dinner|make toast|fry eggs|cook something|make omelette|cook dinner':
      'You make it in the pan. There is enough for one. Then there is a small scraping at the wall, of somebody getting out a fork, and there is, it turns out, enough for two.',
    'laugh|giggle|burst out laughing|laugh out loud':
      'You laugh. Two floors up somebody laughs, too, who can’t possibly know what at.',
    'wash up|do washing-up|do dishes|wash dishes|do washing up':
      'You do the washing-up. It’s one pan, and it takes you four minutes, because of the humming.',
    'clean flat|tidy flat|do laundry|clean kitchen|clean up mess|hoover|tidy up|sweep floor|vacuum':
      'You tidy up. When one has four things, one can only put them in a different order.',
    'thank abara': '“Mm,” says Mrs Abara. “Thank me in *June*.”',
    'smile|grin|smile theo|smile at him':
      'You smile. Theo looks down, to see whether he has something on his jumper. He has; but it isn’t *that*.',
  },
  scenes: {
    opening: {
      'he thinks i’m her|he thinks i am her|he thinks i’m clara|does he think i’m her':
        'He must do. You move to the left, and his eyes go with you. But he has put his head on one side, like somebody looking at a word that has for once been spelt *right*.',
      'open parcel|look in parcel|unwrap parcel':
        'It’s six teaspoons, and a card. *For the new place*, it says. By the stamps, it has been to Porto and back.',
      'why tonight|what is different tonight':
        'It’s the bulb. You’ve put in a bigger one. For the first time in nine days there is somebody standing in the window that he has been writing to.',
      'did she ever answer|did she write back|did she ever reply':
        'There’s a strip of yellow tape on your own window frame, on the inside. So there was a time when she *did*.',
      'has he gone red|is he blushing|he’s gone red':
        'It begins at the collar of the jumper. By the time that it’s got to his ears you could read by it.',
      'asking for something what is it':
        'You read the third sheet again. He’s asking for nothing, in letters ten centimetres high.',
      'who is man with tape|who is tape man|who’s man with tape|who is three sheets guy':
        'A jumper, a roll of tape, and a name on the bell over there that has been drawn with a ruler: *LINDQVIST*. It’s all that you’ve got.',
      'wave|wave theo|wave back|raise hand|lift hand|little wave|hold up hand|wave both arms|wave two arms|wave arms|jump wave|wave awkwardly|wave shyly|wave frantically|wave slowly|give wave':
        'You wave. He looks at your hand, and then at his own, which has the roll of tape on it like a bracelet, and waves with the tape.',
      'duck|hide|crouch|hide under table|drop floor|crawl|hide behind sofa|hide behind wall|duck under window|dive floor|get on floor|get down floor|duck down|hide behind curtain|hide behind pan|throw myself on floor|sink to floor|slide down wall|behind sofa|down behind sofa|get down behind sofa|duck under windowsill|duck windowsill':
        'You drop to the floor. From there you can see the underneath of the windowsill. Somebody has written on it, in pencil: *HE CAN STILL SEE YOUR FEET.*',
      'smile|smile theo|smile back|grin|awkward smile|give smile|shy smile|smile shyly|smile politely|nervous smile':
        'You smile. He smiles, too, at once; and then he takes it back, until he has made sure that it was for him.',
      'point at nose|touch my nose|pencil nose|wipe nose|smudge nose|rub nose|tap my nose|something on nose':
        'You point to your own nose. He points to his. You rub yours. He nods, delighted, and rubs *yours*, on the glass.',
      'hold gaze|look him in eyes|stare at theo|look at theo|freeze|stare right back|stare straight back|just stare|keep staring at him|stare like deer|don’t move|stand still|eye contact|look him in eye|meet his eyes|i stare back|look like idiot|stare like idiot|stand there like idiot|i stand there like idiot':
        'You look back. Neither of you has had any practice. After a time it stops being a stare, and is only two people who both live here.',
      'pretend reading|pretend busy|act casual|whistle|look ceiling|pretend phone|pretend i didn’t see|act natural|act normal|look at my phone|check my phone|look at phone|look at my feet|look away quickly|look at floor|pretend nothing happened|blush|turn red|turn away|pretend to clean window|act like nothing':
        'You look at something else, for as long as one decently can. When you look back, so does he.',
      'read again|read letter|read aloud|read slowly|read all|finish reading':
        'You read it again, to the bottom, and then the middle. Your lips move on *cake*.',
      'so sad|so sweet|aww|so romantic|heartbreaking|poor guy|poor man|that’s sweet|poor thing|sad letter|cute letter|feel sorry for him|feel bad for him|that’s romantic|this is so sad|that’s adorable|i feel bad':
        'The third sheet has begun to come away at one corner. He puts his thumb on it, and stays like that.',
      'mouth hello|mouth sorry|mouth words|mime|gesture|shrug|lip read|say hello|shout hello|mouth something|sign language|mouth|hello window|hello through window|mouth are you ok|shout window|shout across|yell across|hello|mouth hi':
        'You say it with your whole face. He watches your mouth with great care, writes down what it was, and holds it up. *COLD HORSE?*',
      'blow kiss|wink|blow theo kiss|wink theo|flirt|blow him kiss|wink at him':
        'You have done it before you have thought. He looks round, to see who has come into the room.',
      'thumbs up|thumb up|give thumbs up|give thumb':
        'You put up both thumbs. He looks up, to find out what is on the ceiling.',
      'shake parcel|open parcel|take parcel|give parcel back|squeeze parcel|parcel not mine|unwrap parcel':
        'You give it a squeeze. It is soft; and one can tell, even through brown paper, that it has a pattern. “*Jumper*,” says Mrs Abara.',
      'i wasn’t reading|not reading|don’t read|i haven’t read|never read letters|didn’t read|i’m not spying|not spy|i’m not nosy|not my fault':
        '“You have *lips*,” says Mrs Abara. “They move.”',
      'they’re beautiful|can’t help it|i love letters|lovely letters|i like letters|guilty|caught me|busted|you got me|beautiful letters|abara beautiful letters|letters make cry|letters so beautiful':
        '“On Tuesday,” says Mrs Abara, “I had to sit *down*.”',
      'buy curtains|get curtains|i’ll buy curtains|order curtains|will get curtains|curtains tomorrow|curtains saturday|curtains weekend|can’t afford curtains|don’t need curtains|curtains are expensive|i’ll get some curtains|get some soon':
        '“The shop is shut,” says Mrs Abara. “I’ve *spoken* to them.”',
      'tell him truth|tell him she moved|someone should tell theo|should tell poor man|someone should tell poor man|tell him she’s gone|he doesn’t know she moved|deserves to know|tell man truth|somebody needs to tell him|someone needs to tell him|tell him abara':
        '“I am the *concierge*,” says Mrs Abara. “I do not interfere.” She has written the number of a staircase on the back of your hand.',
      'press nose window|nose glass|press face window|nose against glass|face against window|lean against window|forehead window':
        'You put your nose to the glass. It leaves a small round mark, a little above another small round mark that isn’t yours.',
      'knock window|tap window|tap glass|bang window|knock on glass|tap on window':
        'You tap on the glass. A pigeon opens one eye. He can’t possibly have heard; but he has put up a finger, and tapped on his.',
      'turn light off|turn off light|switch off light|lights out|turn lights off|light off':
        'You put out a hand for the switch. It is on the other wall. He watches you cross the room, find it, think, and come all the way back.',
      'finish dinner|eat dinner|finish pizza|eat pizza|keep eating|go back to dinner|eat my dinner|offer pizza|share pizza|offer him slice|hold up pizza|offer theo pizza':
        'You had a slice halfway to your mouth. You look at it. You can’t put it down, now, and you can’t very well eat it at him. He waits, politely, for you to chew.',
      'middle finger|flip off|flip theo off|stick tongue out|pull face|make face|moon theo|rude gesture':
        'You do it before you have thought. He is too far off for detail. He does it back, with real friendliness, and you can see him wonder whether it was the right finger.',
      'nod|nod theo|nod slowly': 'You nod. He nods. You both look as if something had been settled.',
      'heart hands|make heart|heart with my hands|hand heart|do heart sign':
        'You make a heart, with both hands. He bends down, to see what’s behind it.',
      'throw something window|throw coin window|throw shoe window|throw sock window':
        'You throw a sock. It gets as far as the gutter. He pushes up his window, leans out, and throws one of *his*.',
      'put hand glass|hand on window|put hand on window|touch glass|touch window':
        'You put your hand flat on the glass. He looks at it; and he looks at his own, and seems to find that it has the same number.',
      'read other sheets|read other two sheets|read other two sheets again|read first two sheets|read middle again|read second sheet':
        'You read it from the top. On the second sheet he has written *CAKE* rather large; and on the third a size smaller, so as not to seem to *insist*.',
      'light off and on|flick lights on and off|flash light|switch light on and off|signal with light|morse code|switch my light off and on again|flick my lights on and off':
        'Off, you go, and on. Off, he goes, and on. You do it a second time, and so does he. Somebody on the second floor, who was in the navy, says that it isn’t a *word*.',
      'run down to courtyard|go down in rain|run into rain|go down to courtyard|go outside in rain|stand in rain|run down to courtyard in rain':
        'You run down, and stand in the rain. There is nobody there but a puddle. When you are back at your window he is back at his. He has got wet *hair*.',
      'breathe on glass|write on glass|write hi on glass|write on window|fog window|write hello on glass|breathe on glass and write hi':
        'You breathe on the glass, and write *HI*. From over there it says *IH*. You can see him go and look it up.',
      'he looks tired|looks so tired|he looks so tired|he looks lonely|he looks exhausted|he looks cold|looks tired':
        'He yawns. One can see it all, at eleven metres. Then you do; and on the second floor somebody says, “Oh, *don’t*.”',
      'ask concierge|ask concierge who he is|ask landlady|ask landlady about him|ask caretaker':
        'You go down, and knock. There is a note on the door. *BACK IN TEN MINUTES*, it says. *LINDQVIST. THIRD FLOOR. SINGLE.*',
      'hold up toast|burnt toast|show him toast|hold up burnt toast|wave toast|hold up my own burnt toast':
        'You hold it up. He bends forward, to see. He goes away; and then he comes back, with great solemnity, and holds up *his*.',
      'find letter with her name|look for her post|letter with her name|get her post|check post for her name|letter off postman pile with her name on it':
        'There is one, right at the bottom. It is from the library. She has had a book out for two years. It’s called *How to Say Goodbye*.',
      'just text|some of us just text|why not text|text like normal person|just send text|we just text':
        'He can’t have heard that. But he looks down at his telephone, for a moment, as one looks at a very small *window*.',
      'tape up menu|tape menu|takeaway menu|tape something up|put menu in window|tape up takeaway menu as answer|tape up takeaway menu':
        'You tape up the menu of the Golden Dragon. He reads it from the top. He goes away for a pencil. *FOURTEEN*, he puts up, *AND RICE?*',
      'check my hair|fix my hair|look at my reflection|straighten my clothes|tidy myself up|look in mirror':
        'You look at yourself in the window. There is somebody behind you, in the rain, who seems to think that you’ll *do*.',
      'tidy windowsill|clean window|wash window|wipe window|wipe glass|clean glass':
        'You wipe the glass. It makes a noise like a duck. Over there he jumps, looks at his own window, and gets out a *cloth*.',
      'knock over basil|knocked over basil|spill basil|drop plant|knock plant over|basil falls':
        'The basil goes over, pot and all. Across the way he flinches, on its behalf; and then he holds up a *geranium*, with a splint on it.',
      'smell bakery|go to bakery|visit bakery|walk past bakery':
        'You’ll go past tomorrow, on the way to anything. It’ll smell of sugar, and only a very little of *fire brigade*.',
      'point at myself|point myself':
        'You point at yourself. He looks behind you, to be fair to everybody; and then he nods, about four times too often.',
      'i’m the cake|i’m cake now|cake would want to know':
        'You say it to the glass. It leaves a round patch of breath, and he looks at that, from over there, as if it had *risen*.',
      'who’s it for|who is it for':
        'There’s no name on it. There’s only *YOU*, four times, and the window that he’s looking at, which is yours.',
      'feel stupid|i feel stupid|i feel silly|feel like an idiot':
        'He has dropped his tape, and gone down after it, and he stays there for rather longer than a roll of tape needs. There are *two* of you, then.',
    },
    'pizza-box': {
      'he’s in love with her|he loves her|he is in love':
        'One of his sheets has nothing on it but *CAKE*. Nobody gives a cake a whole sheet for any other reason.',
      'count his sheets|count sheets|how many sheets':
        'There are three, and a spare. The spare has a tea ring on it. It has been put up to keep the others *straight*.',
      'draw smiley|draw heart|draw face|draw picture|smiley face|draw smile|write smiley|doodle|draw|draw something|draw flower|draw cat|draw sad face|draw thumbs up|draw stick man|draw cock':
        'You draw it. The pen gives out halfway round. He looks at it with his head on one side, and holds up the other half.',
      'write hello|write hi|say hello|write hey|write good evening|hello neighbour|hi neighbour|hello|neighbour|hey neighbour|write hi neighbour|write good morning|write greetings|hiya|massive hello|hello in letters|big hello':
        '*HELLO*, you write. It takes up the whole of the lid. He writes it back; and goes away, and comes again, and has underlined it.',
      'write my name|tell theo my name|my name|introduce myself|sign name':
        'You write your name. He reads it to himself; you can see it go by. He does it twice, to get the end right.',
      'eat pizza|finish pizza|cold pizza|offer pizza|hold up pizza|pizza slice|share pizza|want pizza|show pizza|eat rest pizza|eat pizza waits|rest of pizza|pizza while he waits|last slice|offer last slice|give last cut|give last slice|my last slice':
        'You hold up the last slice, and raise your eyebrows. He looks at it with real longing; and then, through a ruler, at the gap.',
      'write number|my number|phone number|write phone number|write call me|text me|give theo my number|ask number|want number|ask for phone number':
        'You write your number. The pen dries up at the seventh figure. He copies it down. He has a very good half of a number.',
      'write stop|write go away|tell theo stop|stop writing|write leave me alone|stop spying on me|stop looking|mind your own business|stop spying|stop staring':
        '*STOP*, you write. He does, with one hand in the air. He is still holding it there when you begin to wonder about the full stop.',
      'i’m scared|too shy|don’t know what to write|panic|i’m nervous|hesitate|freeze|can’t think write|can’t think of anything to write|don’t know write|no idea what to write|blank mind|mind goes blank':
        'You hold the pen over the lid until a drop falls off. It makes a dot. He considers the dot for some time, and nods.',
      'write marry me|ask theo out|write coffee|want coffee|come over|fancy dinner|write come over|write dinner|ask date|write date|fancy drink|want to grab coffee|grab coffee|get coffee|have coffee|come for coffee|i like you|marry me|be mine|go out with me|come over it’s cold':
        'You write it, and hold it up; and see, in the glass, that you are holding it the wrong way round. He has read *EXTRA OLIVES*. He gives it a thumb up.',
      'nice jumper|like your jumper|write nice jumper|compliment jumper|love jumper':
        '*NICE JUMPER*, you write. He looks down, as if it might have changed. *IT HAS A BACK*, he writes, and turns round to show you.',
      'write long letter|write everything|write essay|find paper|more paper|look for paper|newspaper|write poem|write love letter|toilet paper':
        'You start on a proper sentence. By the fourth word you are on the underneath of the box, among the cheese.',
      'breathe on glass|write on window|write on glass|lipstick window|finger window|steam window|fog window|draw on window|draw on glass|lipstick':
        'You breathe on the glass, and write it with one finger. From over there it is backwards. He goes and gets a mirror.',
      'laugh|giggle|burst out laughing|laugh theo|chuckle':
        'You laugh. He can’t hear it. But he looks so relieved that you do it again, larger.',
      'paper plane|throw plane|make plane|paper aeroplane|fold plane':
        'You fold the menu into an aeroplane. It goes beautifully, for seven metres. The cat has it.',
      'ask his name|ask theo name|ask what he’s called|ask for his name|new phone who dis|ask who are you theo':
        '*THEO*, he writes. Then he seems to feel that this is rather bald, and puts in the floor.',
      'hug|hug theo|hug window':
        'You put your arms out, as wide as the window. He looks from one hand to the other, and writes down the span.',
      'hold up cat|show cat|cat window|lift cat|wave cat paw|pick up cat':
        'You hold up the cat. *I THOUGHT HE WAS YOURS*, he writes.',
      'shake pen|lick pen|pen dry|pen out of ink|press harder':
        'You shake the pen. It does its best work yet, all up the wall.',
      'pencil nose|write pencil nose|point at nose|something on nose|smudge nose|touch my nose|tell him about nose|your nose is dirty|nose is dirty|nose dirty in capitals':
        '*NOSE*, you write. He looks at the word, and then down it, for as far as one can see down one’s own; and wipes the other side.',
      'middle finger|flip off|flip theo off|stick tongue out|pull face|make face|rude gesture':
        'You do it. He considers it, and looks at his own hand, and counts along. *WHICH ONE IS THAT?* he writes.',
      'letters make cry|made me cry|i’m lonely|i’m lonely too|i cried|your letters made me cry|i read them every night':
        'You write it. He reads it to the end. He takes off his glasses, and wipes them, and it is the window that he ought to have wiped: he has written *SORRY* on it with his sleeve, by accident, as far as the R.',
      'kiss theo|kiss|blow kiss|kiss glass|kiss window|kiss the window|lipstick kiss window|blow kisses':
        'You kiss the lid of the pizza box, and hold that up. It has come out as a very good olive.',
      'don’t run|please don’t run|please don’t go|wait don’t go|don’t leave window|don’t go away':
        'You say it to the glass. Over there he has taken hold of the window frame with his other hand, like a man on a *bus*.',
      'box upside down|hold it upside down|upside down by accident|wrong way up|hold up box upside down|hold it up upside down by mistake|upside down':
        'He bends down, and sideways, and is very nearly standing on his head before you see it. You turn the box round. He stays as he is for a moment, out of *politeness*.',
      'hand on glass|press my hand on glass|palm on glass|hand on window|press my hand on window|put hand on window':
        'You put your hand flat on the glass. He looks at it, and at the roll of tape. You can see him wonder whether one could *post* that.',
      'i have pizza|have pizza want some|write i have pizza|got pizza|there’s pizza left|come for pizza':
        '*WHAT KIND?* he has written, before he has got to the end. Then he reads the rest of it. He looks at his two words as if they’d been somebody *else’s*.',
      'cut box into heart|cut out heart|heart shape|cut box into cake|cut box|cut box into shape of heart':
        'You cut it out, with the bread knife. It’s a heart, if one has been told. *IS IT A KIDNEY?* he writes. *I’M VERY TOUCHED.*',
      'draw arrow|arrow pointing at me|question mark|draw question mark|draw arrow at me and question mark|draw arrow pointing at me and question mark':
        'You draw an arrow, and a question mark, and stand under them. He thinks about it. *THIS WAY UP?* he writes.',
      'throw marker|throw pen|throw pen at his window|throw marker at his window|chuck pen|throw marker at window':
        'It gets four metres, and comes down on a washing line. On the second floor somebody reels it in. It arrives under your door, ten minutes later, in a *sock*.',
      'try door|use door|try door next time|write try door|next time try door|try door next time romeo|come to my door':
        '*WHICH ONE?* he writes. There are forty. He has already got as far as numbering them.',
      'grease spots|make it look sad|put grease on box|cry on box|spill on box|put grease spots on it|drip on box':
        'You do it with an olive. He takes off his glasses, and puts them on again, and looks for a good while. *ARE THOSE THE WINDOWS?* he writes.',
      'back of box|turn box over|look at back of box|read box|read back of box|other side of box':
        'There is a puzzle, for children. *HELP LUIGI TO GET ACROSS THE RIVER*, it says. Somebody has done it already, in pencil. Luigi has got a *rail*.',
      'count on my fingers|hold up fingers|show him five fingers|charades|act it out|play charades':
        'You act it. *TWO WORDS*, he writes. *FIRST WORD. SOUNDS LIKE OWL.* Behind him a light goes on in the flat next door, and somebody puts up *TOWEL*.',
      write:
        'The marker squeaks across the lid like a very small gate. Over there he has begun to read before you’ve got to the *end*.',
      'write gone|write gone heart|add heart|draw heart|draw little heart|add little heart':
        'You draw the heart. The pen gives out half-way round. He looks at it for a while, and finishes it, with one finger, on *his* glass.',
      'put my number on it|write my number|write phone number|give him my number':
        'You get as far as the seventh figure, and then there’s the edge of the box. He copies down all seven, and looks at them like a man with most of a *bridge*.',
      'chew pen|ink on my teeth|ink teeth|bite pen':
        'You’ve got ink on your teeth. He taps his own, to tell you. Now there’s pencil on those.',
      'don’t run|wait don’t run|don’t go away|please don’t go':
        '*WASN’T*, he writes. He takes his other hand off the curtain cord.',
    },
    ladder: {
      'he’s building something|is he building something|what is he building':
        '“He hasn’t *said* so,” says Mrs Abara. “He has only asked me what the wall can carry.”',
      'he likes me|does he like me|he fancies me':
        '“He’s been up since five,” says Mrs Abara, “and he’s got on the jumper *without* the hole.”',
      'marks on ladder|read marks|count rungs|look at ladder':
        'There’s a pencil mark on every rung, with a number next to it. The numbers get neater as they go up. The last one’s upside down.',
      'look at shoe|pick up shoe|take shoe':
        'It’s a brown one, well looked after, and the lace is done up in a reef knot. Inside it, in pencil, it says *LEFT*.',
      'hold ladder|steady ladder|help hold|grab ladder|hold it steady|help abara|help hold ladder|hold bottom|ladder dear life|hold on to ladder|cling to ladder':
        'You take hold of the other side. The ladder is shaking; and then it is shaking rather more. “He knows that it’s *you*,” says Mrs Abara.',
      'climb ladder|climb|go up ladder|get theo down|rescue theo|save theo|climb after theo|help theo down|help theo|go after theo|up ladder|follow theo up|climb up ladder|climb up after him':
        'You go up four rungs. There you meet a sock. Neither of you knows the etiquette. You go down four rungs.',
      'shout theo|shout hello|hello up there|good morning|call theo|hello theo|hi theo|morning theo':
        '“*Good morning*,” says Theo’s voice. There is a pause, and then a second, smaller snap.',
      'fetch mattress|mattress|get pillow|put cushions|pillows under|get blanket|pillows falls|put pillows|put cushions down|cushion|soft landing|trampoline|bring pillow|fetch pillow|bring pillow land|pillow|lay mattress|lay mattress out in courtyard|put mattress in courtyard':
        'You fetch your mattress, and put it where he would land. Mrs Abara moves it a yard to the left. She has seen him park.',
      'get plaster|first aid|get plasters|bandage|fetch bandage|bandaid|get bandaid|plaster|plasters|first aid kit':
        'You bring the plasters. Mrs Abara sends them up on the washing line. After a minute you can see that one of them has gone on a geranium.',
      'nice nightdress|lovely nightdress|you must be cold|put shoes on|abara cold|give abara slippers|nightie|abara my coat|give coat|give my coat|give abara coat|have my coat|abara jacket|lend abara coat|abara slippers|put coat round abara|abara catch cold|compliment nightie|compliment nightdress|love nightie|like nightie|fetch abara coat':
        '“It’s *silk*,” says Mrs Abara. “One of us ought to be dressed for it.”',
      'tape measure|help measure|measure theo|hold tape|hold end|string|help theo measure|measure it for him|measure distance|count steps|pace it out|measure phone|measure with phone|measure|laser|measure app':
        'You take the end of the tape, and walk off with it until it stops. It stops at your own stairs. Up above, you hear somebody write that down.',
      'use stairs|use door|come down|tell theo come down|come down idiot|just walk over|there’s door|just knock|just come over|knock door|knock my door|knock on my door|ring bell|ring my doorbell|come round for tea|say come down|come down before break neck|get down from there|couldn’t he use door|couldn’t he use door like everyone':
        '“I told him, there’s a *door*,” says Mrs Abara. “He said that he’d have to know what was on the other side of it.”',
      'laugh|laugh theo|giggle|burst out laughing|try not to laugh|chuckle|laugh hard|laugh loudly|laugh quietly|laugh nervously|laugh so hard':
        'You laugh. It goes once round the courtyard, and up; and then it comes down again, an octave lower.',
      'film theo|take photo|film it|take picture|photo theo|photo ladder|video|film|film tiktok|get my phone out|take video|take picture of him|film him|instagram|going film|going to film this':
        '“Get the *jumper*,” says Mrs Abara.',
      'bring tea|bring coffee|make breakfast|tea theo|coffee theo|make tea|make coffee|offer tea|bring breakfast|breakfast':
        'You bring down three teas: one in the cup, one in the tooth mug, and one in the pan. Theo’s goes up in a bucket. Mrs Abara has taken the cup.',
      'hug theo|hold leg|grab leg|hold foot|grab his foot|hug':
        'You put both arms round as much of Theo as comes down that far. It is a shin.',
      'back to bed|go back inside|go to work|go inside|ignore them|close door|late for work|leave them|go back up':
        'You get as far as the first stair. “Yesterday,” says Mrs Abara, to nobody at all, “he did it in the *dark*.”',
      'are you crazy|he’s crazy|he’s mad|you’re mad|idiot|what an idiot|men|weirdo|he’s nuts|man idiot|idiot|he’s idiot|man’s idiot|such idiot|man is crazy|total idiot|men are idiots|stupid man|what a weirdo|call theo idiot|phone idiot|tell him idiot|mad man':
        '“They *all* are, at that height,” says Mrs Abara.',
      'kick ladder|push ladder|shake ladder|shake it|shake it little|shake it a bit':
        'You give it a very small shake. Three floors of geraniums say *ooh*. Mrs Abara takes your hand off the ladder, and puts it in your pocket.',
      'throw rope|rope|send up rope|throw him line|lower rope|rope up':
        'You throw up the end of the washing line. It comes down again with a peg on it, and a note. *THANK YOU*, it says. *I HAVE ONE.*',
      'catch pencil|pick up pencil|take pencil|give pencil back|pencil|return pencil':
        'You put out a hand, and a pencil comes down into it. It is still warm. On the side of it somebody has pencilled *theirs*, and crossed that out, and put *yours*.',
      'sit down watch|sit and watch|stand and watch|watch theo|sit steps|sit on bench|pull up chair|watch show|eat popcorn|popcorn':
        'You sit down on the step to watch. So, it turns out, have the first floor, and the second. Somebody passes you a cushion.',
      'catch theo|i’ll catch you|hold out arms|jump i’ll catch|blanket catch|arms out to catch|catch if he falls|catch him|ready catch|ready to catch':
        'You stand underneath, with your arms out. Mrs Abara stands underneath *you*.',
      'wave|wave theo|wave at him|wave up|give wave':
        'You wave. Up there somebody lets go with one hand, to wave back, and thinks better of it.',
      'go in abara|go inside you’ll freeze|you’ll freeze|go back inside mrs abara|you’ll catch cold|go in you’ll freeze|go inside mrs abara':
        '“And miss the *descent?*” says Mrs Abara.',
      'my door is open|tell him my door is open|i’ll leave door open|door is open theo|tell theo my door is open|leave my door open':
        '“He’ll want that in *writing*,” says Mrs Abara. “I’d put the opening hours.”',
      'let go of drainpipe|drainpipe|get off drainpipe|hold on to drainpipe|let go of that drainpipe|off drainpipe':
        '“It’s the drainpipe,” says Theo’s voice, “that has got hold of *me*.”',
      'see number|look at number|show me number|see measurement|can i see number|can i see number when you’re done':
        'A scrap of paper comes down, on a thread. *11.40*, it says. On the back there’s *11.38*, crossed out, and *11.41*, crossed out, and *far*.',
      'my underwear|measuring my underwear|underwear on line|my pants are on line|is he looking at my underwear':
        '“He has had his eyes *shut* since the second floor,” says Mrs Abara.',
      'move ladder|take ladder away|steal ladder|hide ladder|remove ladder|move ladder away so he has to stay':
        'You lift it away. There is a silence. “I was *standing* on that,” says Theo’s voice, quite calmly. You put it back, a rung at a time.',
      'tie string between windows|string between windows|string between our windows|tin cans on string|cup and string|tie string across|washing line between windows':
        'You throw up a ball of string. By the time that it is tied at both ends somebody on the first floor has hung a *shirt* on it.',
      'nice legs|nice legs theo|wolf whistle|nice bum|great legs|shout nice legs':
        'There is a thoughtful silence. One of the legs is drawn up, out of sight. A moment later it is let down *again*.',
      'draw chalk line|mark ground|chalk|draw line on ground|mark distance|draw target|put cross on ground':
        'You mark the spot with a bit of chalk. Mrs Abara looks at it, and adds a square, and another. By lunch there are three children on it, going *one, two, eleven-forty*.',
      'ring bell for theo|ask him out now|shout will you have dinner|shout dinner|shout come for dinner|call up dinner':
        'You shout it. There’s a crash, and some earth. “*Yes*,” says Theo’s voice. “Could I do it from *here?*”',
      'arms out under him|stand under him|stand under ladder|catch him|i’ll catch you':
        'You stand underneath, with your arms out. “He’s *ninety kilos*,” says Mrs Abara, and moves you one step to the left, where it’s geraniums.',
      'don’t move|don’t move your left foot|mind your foot|careful left foot|hold still':
        '“Which is the *left*,” says Theo’s voice, “from where you are?”',
      'pencil behind my ear|find his pencil|pick up pencil|keep pencil|dry pencil':
        'You put the pencil behind your ear. “That’s how it *starts*,” says Mrs Abara.',
      'give abara umbrella|umbrella abara|hold umbrella over abara|lend her umbrella':
        'Mrs Abara takes the umbrella, and holds it over the foot of the ladder. “I’m *waterproof*,” she says. “He’s wool.”',
      'i’m the pizza box|i’m pizza box|i’m the one with the pizza box|it’s me pizza box':
        '“Oh,” says Theo’s voice. There’s a silence, and a slate. “You’re in *colour*,” says Theo.',
      'you’re enjoying this|enjoying this abara|you love this|having fun abara':
        '“I have brought a *chair*,” says Mrs Abara. She has. She’s letting the flask have it.',
      'climb two rungs|climb up ladder|climb few rungs|scared of heights':
        'You get two rungs up, and find out about yourself and ladders. From above a hand comes down, and gives you a *pencil*, to hold on to.',
    },
    'letter-boxes': {
      'you wanted to meet me|you want to meet me|did you want to meet me':
        '“I’d thought of *Thursday*,” says Theo. “I’d have had a haircut.”',
      'you knew i wasn’t clara|you knew i wasn’t her|you knew she was gone':
        '“For about a week,” says Theo. “The curtains had gone. And then I wrote *another* one.”',
      'say on cuff|read cuff|look at cuff|ink on cuff':
        'It says *DEAR*, back to front. “I didn’t get any further,” says Theo. “I didn’t know what you were *called*.”',
      'shake hand|shake hands|hold out hand|handshake|shake theo hand|put out my hand|stick out hand|put out hand|shake his hand|hold hand out':
        'You put out your hand. He shakes it, and goes on shaking it, and you can see him lose count.',
      'pencil ear|give pencil|pencil behind ear|take pencil|here’s your pencil|found your pencil':
        'You take the pencil from behind his ear, and give it to him. “I’ve been looking for that since *April*,” says Theo.',
      'step closer|move closer|take step|walk up theo|come closer|step towards|go closer|lean in|step little nearer|step nearer|bit nearer|little closer|bit closer|stand closer':
        'You take a step. Theo looks at the tiles between you, and you can see him not say a number.',
      'step back|too close|move away|keep distance':
        'You step back by two tiles. “That’s about where I *know* you from,” says Theo, gratefully.',
      'borrow pan|lend pan|swap pans|give theo pan|compare pans|show pan|fetch pan|get pan|bring pan|my pan|put pans together':
        'You fetch it. He turns it over, and reads the bottom. “This one’s been *talked* to,” says Theo.',
      'check post|open letter box|check my letter box|any post|get post|check mail|open my box|mailbox|look in letter box':
        'You open number forty. There is a bill; a leaflet about curtains; and the corner of a sheet of paper that somebody has pushed in, and thought about, and pulled nearly all the way out again.',
      'introduce myself|my name|nice to meet you|pleased to meet you|good to meet you|finally meet|nice to finally meet you':
        '“I know,” says Theo. “It’s on your *box*. I’ve been going past it quite slowly.”',
      'leaf in hair|petal hair|brush leaves|something in your hair|brush dust off|dust him off':
        'You take a geranium petal out of his hair. He looks at it. Then he folds it up in a receipt, and files it.',
      'invite theo|ask theo out|go for coffee|get coffee|have dinner|come up|come upstairs|cook together|fancy coffee|come for tea|invite theo up':
        '“*Up*,” says Theo. He looks at the stairs as if somebody had drawn them rather well.',
      'you’re tall|taller than i thought|look different|so tall|taller|way taller|taller than expected|very tall|look smaller from window|wow you’re tall|really tall|different up close':
        '“I’m just the same,” says Theo. “It’s only that there isn’t any *rain* in front of me.”',
      'loved your letters|your letters beautiful|read them all|i’ve read your letters|love your letters|like your letters|your writing beautiful|read your letters|single letter|all your letters|every letter|letters beautiful|letters amazing|letters lovely|letters made me cry|been reading letters|read every letter':
        '“Even the one with the *graph*?” says Theo.',
      'stand there|stand awkwardly|silence|awkward silence|this is awkward|awkward|blush|stand blushing|just stand there|say nothing at all|go red|turn red|stand there blushing|look at my feet|stand there smiling':
        'You both read the letter boxes. There are forty. You get as far as nineteen before one of you snorts.',
      'eleven metres|eleven forty|eleven metres forty to you too|repeat it|eleven metres and forty|eleven|repeat eleven':
        '“Eleven metres and forty,” you say. His whole face goes up, like a lift that somebody has mended.',
      'laugh|smile|giggle|grin|smile theo|laugh theo':
        'You laugh. He does, too, and knocks open number twelve with his elbow. It is full of seed catalogues.',
      'punch arm|push theo|shove theo|poke theo|nudge theo|hit theo|slap theo|punch theo':
        'You give him a small push. He looks down at where it was. “About forty *newtons*,” says Theo, pleased.',
      'give shoe|give shoe back|return shoe|shoe|give theo shoe|one shoe':
        'You look down. He has one shoe on, and one slipper. “I’m *between* them,” says Theo.',
      'fix cup|straighten cup|clean cup|wipe cup|fix glasses|straighten glasses|push glasses|clean glasses|his glasses|glasses crooked|wipe his glasses':
        'You put his glasses straight. “Oh,” says Theo. “It was the *building*, I thought.”',
      'other what|other one what|what other one|the other pan|other pan|other what now':
        '“*Pan*,” says Theo. “The other pan. I did rehearse it. It was going to have a verb.”',
      'not good at this|not good at this either|i’m not good at this|bad at this too|rubbish at this|not good at talking|not good with people':
        '“Oh, *good*,” says Theo. He lets out about a pint of breath. “I’d thought that you had trained.”',
      'looking at my pans|you’ve been looking at my pans|so you’ve been looking at my pans|watching my kitchen':
        '“I wasn’t *looking*,” says Theo. “It’s only that my chair is. It came with the flat.”',
      'drop my post|drop my letters|drop my keys|drop something|drop all my post|drop my keys so we both bend down|drop my bag':
        'You drop it. You both bend down; and there is a noise like two coconuts. “It was perfectly safe,” says Theo, holding his head, “at eleven *metres*.”',
      'pencil on your nose|nose has pencil|smudge on your nose|still pencil on your nose|wipe his nose|your nose still has pencil on it|pencil on his nose':
        'You rub it off with your thumb. He holds up his face for it, like a child who’s going to a party. “It’s generally there,” says Theo. “I *think* with it.”',
      'take his letters|take his post|grab his letters|swap post|take his letters by accident|take his letters out of his hand by accident':
        'So now you have his gas bill, and he has your leaflet about curtains. He reads it from end to end. “It’s very *biased*,” says Theo.',
      'return you|can i return you|send you back|taller in person can i return you|exchange you|refund':
        '“I think that I’ve lost the *receipt*,” says Theo. He looks through all his pockets, to be fair.',
      'measure him|measure theo|measure him with my arm|measure him with my hand|how many arms tall':
        'You do it with your arm, from the tiles up. He comes to two of you, and a hand. “*Which* hand?” says Theo.',
      'post him letter|write him letter|put letter in his box|post letter in his box|post him letter right there into his box|letter into his box':
        'You write it on the back of the curtain leaflet, and post it. He’s standing next to you. He gets out his key, and opens the box, and is extremely *surprised*.',
      'pan is lonely|my pan’s been lonely|pan has been lonely|pan needs friend|my pan’s been lonely actually|pan gets lonely':
        '“So has the *lid*,” says Theo.',
      'name on box|sticker on box|put my name on box|sticker over her name|put sticker with my name over hers|write my name on box|change name on letter box':
        'You stick your name over hers. It’s a little crooked. Theo looks at it for as long as he can bear to. “*May* I?” says Theo.',
      'chat-up line|is that chat up line|planning application|pick-up line|smooth talker|smooth line|worst chat-up line':
        '“It was more of a *site visit*,” says Theo.',
      'hold door for theo|hold door|open door for him|after you':
        'You hold the door. He holds it, too, so as not to be a trouble. Two people from the fourth floor go through, with a *sofa*.',
      'give him post|give theo post|hand him post|give him letter back|want letter back':
        'He takes it, and sees the name on it, and puts it inside his jumper. “That was a *Tuesday* one,” says Theo. “They’re a bit damp.”',
      'taller than your handwriting|you’re tall|you’re taller than i thought|taller up close':
        '“I do try to *bend*,” says Theo, and hits his head on number twelve.',
      'tape off sleeve|pick tape off sleeve|tape on his sleeve|take tape off him':
        'You take the tape off his sleeve. Now it’s on your thumb. He takes it off your thumb. This could go on, and for a little while it *does*.',
      'i’m not her|not clara you know|i’m not clara':
        '“No,” says Theo. “You’ve got the window *open*.” He goes red, and looks for something to read on a letter box.',
      'both go left|both go right|sidestep|step same way':
        'You go left, and so does he. You go right. On the stairs somebody begins, very softly, to hum a *waltz*.',
    },
    baking: {
      'taste cake|try cake|eat cake|bite of cake':
        'It tastes of smoke on the one side, and of salt on the other. In between there’s about an inch of *cake*.',
      'written on tin|under tin|turn tin over|underneath tin':
        'You turn it over. *C + T*, somebody has scratched there, with a fork; and next to it somebody else has put the *oven temperature*.',
      'count eggs|how many eggs|look at eggs':
        'Six. He has drawn a face on one of them, so as to have somebody to *ask*.',
      'throw flour|flour fight|flick flour|flour on theo|flour theo nose|flour face|food fight|chuck flour|throw dough|smear flour theo|smear flour cheek|smear flour nose|smear flour face|rub flour theo|rub flour cheek|rub flour nose|rub flour face|wipe flour theo|wipe flour cheek|wipe flour nose|wipe flour face|put flour theo|put flour cheek|put flour nose|put flour face|dab flour theo|dab flour cheek|dab flour nose|dab flour face|cover theo flour':
        'You flick some at him. He thinks about it. He takes one spoonful, levels it off with a knife, and throws it back.',
      'lick spoon|taste batter|taste mixture|lick bowl|eat batter|finger in bowl|taste it|eat dough|lick whisk|try mixture|eat mixture|eat some mixture|try some mixture|lick some mixture|eat mixture|sneak taste|steal bit|taste bit':
        'You lick the spoon. “What’s it *like*?” says Theo. You say that it’s salty. You both look for some time at the sugar.',
      'crack egg|add egg|add eggs|put eggs in|drop egg|break eggs|beat eggs|egg bowl|break three eggs|break two eggs|break four eggs|crack three eggs|crack two eggs|crack four eggs|eggs bowl|eggs into bowl':
        'You crack it on the edge of the tin. Theo goes in after the shell, with tweezers, and his tongue between his teeth.',
      'stir|mix|whisk|stir mixture|knead dough|stir batter|stir together|mix it|beat mixture|help theo stir|sing stir|stir while|stir slowly|grab same spoon|take same spoon|hold same spoon|same spoon':
        'You stir. He counts. At a hundred you change over. By two hundred nobody knows whose turn it is, and there are two hands on the one spoon.',
      'open oven|check oven|take cake out|check cake|look in oven|peek oven|save cake|rescue cake':
        'You open the oven door. You both look in; and the cake, which had been doing so well, goes down a little in the middle, as anybody would.',
      'follow recipe|read recipe|google recipe|look up recipe|check recipe|find recipe|youtube|google cake|google how to bake|find recipe online|watch video|recipe':
        'You look it up. *Until golden*, it says. “On what *scale*?” says Theo.',
      'set timer|timer|alarm clock|watch clock|put timer on|set alarm|alarm phone|set timer phone|set timer on my phone':
        'You set a timer. So does he. So, by the sound of it, does somebody downstairs.',
      'add chocolate|add sugar|add vanilla|chocolate in|add lemon|add rum|more sugar|baking powder|add wine|add butter|add salt|add cinnamon|more butter|sprinkles|put chocolate chips|add chocolate chips|put nuts in|add nuts|add raisins|add banana|add milk|more chocolate|chocolate chips':
        'You put some in. “How much was that?” says Theo. You say, *some*. He writes down *some*. You can see what it costs him.',
      'fire extinguisher|bucket water|fill bucket|smoke alarm|fire blanket|call fire brigade|fire brigade|water ready|wet towel|bucket of water by oven|set bucket of water by oven|set bucket of water by oven just in case':
        'You stand a pan of water by the oven, in case. Down on the courtyard bench there is a man eating a sandwich, in very large boots.',
      'make icing|decorate cake|icing|candles cake|frosting|cream|frosting|make some icing|make some frosting|make cream|whip cream|put icing on|decorate|decorate candles|put candles|add candles|decorate it|make it pretty':
        'You make the icing, so as to be ready. It sets at once, with the spoon standing in it. “*That’s* sound,” says Theo.',
      'apron|put apron on|tie apron|give theo apron|tea towel':
        'You tie a tea towel round him. You have to reach round twice. Neither of you says anything about the knot.',
      'can’t bake|never baked|bad cook|can’t cook|rubbish at baking|terrible cook|don’t know how to bake|i burn everything|no idea how to cook|no idea cook|idea how to bake|don’t know cook|can’t cook lol|never cooked|cook before|never cooked before|never baked before|say cook before':
        '“Nor have I the least idea,” says Theo. “So there’ll be *two* of us surprised.”',
      'wave at window|look at his window|wave across|look across|look out window|wave':
        'You look over at the window across the way, and wave to it, out of habit. So does he.',
      'scrub tin|wash tin|clean tin|look at tin|hate that tin':
        'You turn the tin round to the light. It has a dent in it the size of a fireman’s thumb.',
      'stand close|stand next to theo|bump hip|touch his hand|brush against theo|stand behind theo|hands touch':
        'You reach for the butter, and so does he. It is a small kitchen. The butter stays where it is, and gets rather soft.',
      'grease tin|butter tin|line tin|pour into tin|put batter in tin|pour mixture|baking paper':
        'You butter the tin. He has cut out a circle of paper for the bottom. It fits so well that you have to get it out again with a knife, to have a proper look.',
      'lean on theo|head on his shoulder|rest head shoulder|head shoulder|lean shoulder|lean against theo':
        'You lean your head on Theo’s shoulder. He stops whisking. He stands there, with great care, bearing weight.',
      'hold his arm|hold on to his arm|grab his arm|take his arm|cling to his arm':
        '“Something to hold *on* to,” says Theo faintly. He goes on stirring with the other one. On that side it begins to rise.',
      'ok if it collapses|it’s ok if it collapses|doesn’t matter if it falls|let it collapse|who cares if it collapses|fine if it falls down|ok if it collapses you know':
        '“*Is* it?” says Theo. He has to put down the spoon. In his line of work it can’t ever have come up.',
      'flour on lens|flour on his glasses|flour on his other lens|flour on other lens as well|put flour on his other lens|cover other lens':
        'You do the other lens, to match. “Is it *evening?*” says Theo.',
      'throw egg|juggle eggs|juggle|toss egg|catch egg|throw egg and catch it|throw egg catch it nearly':
        'You throw it up, and very nearly catch it. You both look at the floor. “One never gets the *first* one back,” says Theo. He has brought a dustpan.',
      'kneading|owes you money|knead harder|knead it like it owes you money|gently theo|you’re kneading it too hard|strangling dough':
        '“It’s a *sponge*,” says Theo, up to the wrists. “I don’t believe that one’s meant to. But it has stopped struggling.”',
      'draw in flour|draw bridge in flour|draw heart in flour|write in flour|draw in flour on table|draw bridge in flour on table':
        'You do it with one finger: two banks, and an arch. Theo looks at it with his head on one side. He puts in a rail. Then, rather fast, he puts in two *people*.',
      'not viaduct|cake not viaduct|it’s cake not bridge|not bridge|it’s only cake|it’s cake theo not viaduct':
        '“They *both* like to be left alone in the middle,” says Theo.',
      'write on his forehead|write my name on his forehead|draw on his face|write on theo|flour on forehead|write my name on his forehead with floury finger':
        'He stands still for it, cross-eyed. Then he goes to read it in the kettle. “It’s in *Russian*,” says Theo. He doesn’t wash it off.',
      'second pan as lid|use pan as lid|other pan as lid|pan on top|use second pan as lid|put pans together':
        'It fits. Theo lifts it off, and puts it on again, and listens to the small *clop* that it makes. He does that four times.',
      'turn off smoke alarm|take battery out|switch off smoke alarm|alarm off|disable smoke alarm|take down smoke alarm':
        'You take out the battery. On the floor above somebody else’s goes off; and then the next one up. They seem to be passing it *on*.',
      'burn it on purpose|let it burn|turn oven up|turn up heat|too hot|full heat':
        '“Last time it was *two hundred and ten*,” says Theo. He has gone quite dreamy. Down in the courtyard somebody puts on a helmet.',
      'legally cursed|we’re cursed|say something nice to cake|say something nice to it|talk to cake':
        'Theo bends down to the oven door. “You’re doing very *well*,” he says. He straightens up, and finds that he is saying it to you.',
      'flour on my own nose|flour my nose|dab flour on my nose':
        'You put a dab on your own nose. Theo looks at it, through his, and is visibly less *alone*.',
      'don’t look at me like that|stop looking at me like that|don’t look at me|i’m checking':
        '“I was looking at the *door*,” says Theo. He has a think. “You were only in front of it.”',
      'i’m air and patience|am i air and patience|i’m air|i’m patience':
        '“You’re the *tin*,” says Theo. He hears it. It’s some time before he is any use with the whisk.',
    },
    porto: {
      'open letter|open it|open envelope|slit letter':
        'You slit it with the pizza knife. There is one sheet. *He takes sugar*, it says. *But I expect you know.* He reads it over your shoulder. “That’s *nothing*,” says Theo, radiant. “That’s very nearly nothing.”',
      'hold up to light|hold letter to lamp|count pages|how many pages|how thick is it':
        'You hold it up to the lamp. There’s one sheet, folded once. “Is it *long?*” says Theo, with his eyes shut. You tell him that it isn’t.',
      'look at stamp|stamp on letter|what stamp':
        'It’s a bridge, an iron one, with two decks. “She’ll have had to *queue* for that one,” says Theo. He is touched; you both are, rather.',
      'make tea|put kettle on|tea|kettle|cup of tea|coffee|make coffee':
        'You make tea. You put his down on the letter, without thinking, and you both look at the ring. It has gone round the postmark very neatly.',
      'return to sender|send it back|send letter back|post it back|give letter back|moved out|write moved out on it|moved out send it back':
        'You write on it, in the marker, *NOT KNOWN AT THIS ADDRESS*. “I *am*, though,” says Theo sadly.',
      'hold letter light|hold up light|shine light|letter against lamp|hold letter up|peek inside envelope|peek at letter|envelope light|look inside envelope':
        'You hold it up to the lamp. You can make out *sugar*; and something that is either a boat, or an iron.',
      'smell letter|sniff letter|shake letter|weigh letter|sniff it|touch letter|pick up letter|take letter':
        'You pick it up, and smell it. Sun cream, and glue. “She always *licked* them,” says Theo, to the salt.',
      'leave theo alone|give theo moment|go other room|give theo space|you want privacy|i’ll leave you|step outside|go for walk so you can read it|go out so you can read it':
        'You say that you could go and stand on the landing. “It’s your *flat*,” says Theo. He has taken hold of the edge of your table.',
      'sit next to theo|sit beside theo|sit down|move chair|pull up chair|hand on shoulder|arm round theo|sit with theo|sit together':
        'You take your chair round to his side. Now there are two of you to the one letter, which seems fairer.',
      'i’m jealous|jealous|hate clara|i’m worried|scared lose you|i’m scared|afraid you’ll go|she’ll want you back|don’t leave me|little jealous|i feel jealous|bit jealous|clara wants you back|she wants him back now':
        '“So was I,” says Theo. “Of whoever she thinks is still *sitting* over there.” He nods across the courtyard, at his own dark glass.',
      'write back|write clara|answer clara|send postcard|reply clara|write her|write letter clara':
        'You get out a sheet. *Dear Clara*, you put. After that there are two people biting the one pencil.',
      'toss coin|flip coin|heads or tails': 'You toss a coin for it. It comes down on its edge, in the butter.',
      'eat cake|have cake|give theo cake|get cake|offer cake|slice cake|slice of cake':
        'You cut what is left of the cake. It takes both hands. He eats a whole piece without once looking away from the envelope.',
      'paper boat|paper plane|fold letter|make plane|fold into boat':
        'You show him how it would fold, if one wanted a boat. He shows you, on a gas bill, how one would get it to turn.',
      'go to porto|go to clara|go back to her|call clara|phone clara|ring clara|visit clara|you should call clara|should call her|call her|ring her|talk to her|should phone her|go back to clara|visit clara|should visit|should visit her|fly to porto|fly to her|want to see her':
        '“They’ve a very good bridge there,” says Theo. “Two decks.” He thinks about it, honestly, as he does about everything. “I’d only want to tell *you* about it,” he says.',
      'it’s ok|don’t worry|it’ll be fine|it’s just letter|take your time|no rush|it’s only paper|whatever it says|you can do it|be brave|going to be ok|be ok theo|it’s okay|it’ll be ok|everything will be fine|you’ve got this|i’m here|i’m here for you|we can open it together|together':
        'Theo nods. He moves the letter one centimetre to the left. It is, he seems to feel, a start.',
      'i love him|tell theo i love him|i love theo|tell theo how i feel|i like theo':
        'You say it. It is quite quiet. Theo moves the pepper, and the salt, and the letter, until there is nothing on the table between you but the table.',
      'want stay|want you to stay|want theo to stay|stay here|stay with me|please stay|don’t go|don’t go back to her|stay':
        '“I’ve only got as far as the *chair*,” says Theo. He looks at it, and at you. He hooks his feet round the legs.',
      'make joke|tell joke|joke|crack joke|make theo laugh|joke about it|lighten mood':
        'You say that it may be a gas bill. He is so grateful for this that he goes on being grateful long after it has stopped being funny.',
      'hide letter|letter drawer|put it in drawer|drawer|forget about it|just forget it|put letter in drawer|ignore letter|put envelope away|lock it away|put letter back|hide under pan|hide it|put it under pan':
        'You put it under the pan. It’s the first place that you both look.',
      'don’t have to open it|you don’t have to open it|needn’t open it|don’t open it|leave it closed|leave it shut|not open it':
        '“No,” says Theo. He sits back. For the first time since he came in he has a look at the *salt*.',
      'read it for you|i read it for theo|read it to you|read it out|read it aloud|read it for theo|want me to read it':
        'You read it out. It takes you about as long as a sneeze. *He takes sugar. But I expect you know.* “Is there a *back?*” says Theo. There’s nothing on the back. He’d like you to read him that as well.',
      'want her tin back|she wants her tin back|might want tin back|maybe she wants her things|she might just want her tin back|wants tin back':
        '“She can’t *have* it,” says Theo. He has gone quite pale. “It’s got our dent in.”',
      'thanks for bringing it|thank you for bringing it here|glad you brought it|thanks for bringing it here|glad you came to me':
        '“It wouldn’t have stood up on *my* table,” says Theo.',
      'hold it over gas|hold letter over gas|hold it over candle':
        'There’s a smell of toast. You’ve singed the stamp. It was a boat. Theo blows on it, until it’s out of *danger*.',
      'cake tin on top|put tin on it|put cake tin on top of it|put something on top of letter|put pan on letter|put book on it|weigh it down':
        'You put the tin on top. It rocks. Theo folds a beer mat, and sees to that. Now it’s a very stable letter, and nobody can *get* at it.',
      'shake it|shake it maybe it’s cheque|is it cheque|rattle it':
        '“It doesn’t *sound* like money,” says Theo. It sounds like one sheet, folded by somebody with a boat to catch.',
      'tape it to window|tape letter to window|put it in window|tape it to glass|see how she likes it|tape it up|stick it on window':
        'You tape it to the glass, shut. Theo looks over at his own dark window. “I’d have seen that from *there*,” he says. “I’d have had a lovely evening.”',
      'salt it and eat it|eat letter|eat it with salt|salt it|swallow letter':
        'You salt it. You’ve got the corner of it in your mouth when you see his face, and you take it out. “Was it *kind?*” says Theo.',
      'steam it open|steam letter open|kettle to steam it open|steam open letter|put kettle on to steam it open|steam':
        'It comes open like a yawn. You look at each other. Theo presses it shut again with his thumb, the whole way along. “It ought to make a *noise*,” says Theo.',
      'i’m not jealous|not jealous|i’m not jealous i’m just holding knife near letter|not jealous at all|not bit jealous':
        '“No,” says Theo. He looks at your hand. “Is it for the *butter?*”',
      'under table leg|slide it under table leg|wobbly table leg|under wobbly leg|load bearing now|slide it under wobbly table leg|prop up table':
        'You slide it in under the short leg. The table stops rocking. Theo puts one hand flat on it, and then the other. “It *is*,” says Theo.',
      'hold knife|pizza knife|get knife|knife|hand him knife|give theo knife|letter opener':
        'You give him the pizza knife. He runs it along the edge of the table, and along the edge of his thumbnail, and along the edge of the butter. He has now opened the *butter*.',
      'write on envelope|write not today|not today on envelope':
        '*NOT TODAY*, you put. Theo reads it, and breathes out so hard that the letter moves. “Could you do me one for the *gas* bill?” says Theo.',
      'not load bearing|it’s 20 grams|it’s not load bearing theo|it’s light':
        'Theo weighs it on his palm. “It’s never the load,” he says. “It’s what you’ve *hung* it from.”',
      'turn letter over|look at back of letter|drawn on back':
        'You turn it over. On the flap she has drawn a very small boat, with nobody in it, going the *other* way.',
      'put salt on letter|salt on letter|letter blow away':
        'You stand the salt on it. Theo puts the pepper on the other end. “In case of *lift*,” says Theo.',
      'today on envelope|write today envelope|write on envelope today':
        '*NOT TODAY*, you put. Theo reads it, and breathes out so hard that the salt moves.',
    },
    'right-window': {
      'you love me|do you love me|he loves me':
        'He looks round for a sheet, and they’re all up. In the end he only nods. He does it so hard that he has to go and look for his *glasses*.',
      'count sheets|how many sheets|count letters':
        'Thirty-one, and one that’s upside down. Nobody on the other side has the heart to tell him.',
      'cry|i’m crying|tears|tear up|start crying|wipe eyes|happy tears':
        'You can’t read the last sheet; it has all gone to water. Over there somebody notices, and holds it closer to the glass.',
      'blow kiss|kiss window|kiss glass|blow theo kiss|kiss the window':
        'You kiss the window. It leaves a mark. He puts his hand up to where that would be, on his; he is out by a centimetre, and corrects it.',
      'laugh|smile|grin|laugh theo|smile theo|giggle|can’t stop smiling|smile like idiot|grin like idiot|smile from ear to ear|big smile|laugh out loud|beam':
        'You laugh. So does he; and for once he doesn’t look round to see who it was.',
      'i’m scared|not ready|too fast|i’m nervous|what if it goes wrong|hesitate|so scared|too scared|bit scared|freeze|need moment|can’t move|don’t know what to do|heart pounding|legs shaking':
        'You stand there with your hand on the catch. He puts up one more, a small one. *NO HURRY*, it says. *IT’S THE KIND THAT COMES OFF.*',
      'take photo|film it|take picture|photo|selfie|pic|take pic|film|photo of this|picture of it':
        'You take it. You can see him, and the letters; and across all of it, in the glass, somebody with a hand over their mouth.',
      'clap|applaud|cheer|whoop|applause|scream with joy|clap and cheer|clap hands|cheer loudly|clap cheer|clap abara|clap for mrs abara':
        'You clap. It is taken up on the second floor, and the first; and then everybody remembers that they weren’t looking.',
      'shout yes|yell yes|shout theo|scream yes|shout i love you|yell theo|shout out window|scream his name|shout across|i love you|tell theo i love him|i love theo|tell him i love him|say yes|yell yes|scream out loud|yell out window|shout loudly|shout name|shout name across|shout his name courtyard|shout across courtyard|yell name|call out name':
        'You get the window up, and shout it. Forty people hear. He puts a hand behind his ear.',
      'thank abara|abara arm|arms tired|rest arms|help abara|abara sit down|put sign down abara|wave abara|poor abara|abara arms hurt|arms hurt|poor mrs abara|abara must be tired':
        'You point at your own arm, and then at hers. Mrs Abara changes hands, without the word’s coming down by an inch.',
      'read again|read it all|read slowly|read every sheet|read letter|read it twice|read one more time|read one more|read time|reread it|reread|read out loud|read aloud|read it out|read to myself':
        'You read it from the top. There are a good many ands. There is one sheet, in the middle, with nothing on it but a cake.',
      'brush hair|get dressed|change clothes|put shoes on|find shoes|lipstick|look in mirror|get changed|put something nice on|do my hair|get shoes|grab shoes|find shoes|boots|get shoes on|get my coat|grab coat':
        'You look for something better to put on. Everything that you own has flour on it.',
      'close curtains|turn away|not interested|reject theo|ignore theo|walk away|no thanks|turn round|not in love|draw curtains|not love theo|don’t love him|don’t feel that way|don’t want this|i’m not interested|close blinds|shut blinds|go to bed|go to sleep|ignore it':
        'You turn round, and look at the flat. There is the pan; and there, beside it, is the other pan. When you turn back, nobody over there has moved.',
      'touch glass|hand on glass|hand on window|press hand|put hand on window|palm window|lean on window':
        'You put your palm on the glass. It is cold, and then it is less cold. Over there he has had to let go of a sheet to do the same, and a *COULD* slides down behind the radiator.',
      'hold up cake|show him cake|cake in window|hold cake to window|i hold up cake|lift cake':
        'You hold up what’s left of the cake. On the second floor a man takes off his *hat*.',
      'climb out on ladder|use ladder|climb on ladder|climb out of window|ladder instead|i climb out on ladder instead|go by ladder':
        'You get one leg out. “*Stairs!*” say eleven windows.',
      'bring pan|hold up pan|bring other pan|bang pans together|wave pan|hold up both pans|hold up my pan|take pan with me|take pan':
        'You hold up both pans, one in each hand. Over there he bends down, and comes up again with the *lid*.',
      'tape my own letter up|tape up my letter|put my letter up|my own letter|put up my own letter|tape my own letter up i’ve had it for week':
        'You’ve had it ready for a week, under the pan. You tape it up. It has a ring on it. He reads it with his hand on the window, and hasn’t noticed that he’s pushing it *open*.',
      'couple number twelve|number twelve|we’re number twelve|count him in number twelve|count him in couple number twelve|twelfth couple':
        '“I don’t *count*,” says Mrs Abara. She has taken a hat out of a box.',
      'upside down|holding it upside down|wrong way up|you’re holding it upside down|word is upside down':
        'Mrs Abara looks down at it, from above. “It’s the right way up for *me*,” says Mrs Abara.',
      'zip line|zipline|slide across|swing across|tightrope|slide down washing line':
        'You look at the washing line. So does he. You can see him get as far as the sum. Then he looks at the geraniums underneath, and shakes his head on their *behalf*.',
      'make him wait|wait one minute|let him wait|keep him waiting|make him wait one minute|wait bit longer|he’s earned it':
        'You wait. So does he. It’s the fourth floor who can’t. “Oh, go *on!*” says somebody, through onions.',
      'throw him washing line|throw him rope|throw line across|rope across|throw him end of washing line|throw rope':
        'You throw him the end of a line. It gets as far as the lemon tree. He throws the end of *his*. The tree stands there in the rain with a string in each hand, and looks as if it had been asked to hold the *rings*.',
      'eleven metres thirty nine|thirty nine|moved sofa|i moved sofa|closer by centimetre|eleven metres thirty nine i moved sofa':
        'He reads your lips twice. He gets out the tape. You see him look at the figure, and feel behind him for a *chair*.',
      'pretend to say no|write too late|tease him|write no thanks to tease him|hold up no thanks':
        'You hold it up, and see his face, and turn it round as fast as you can. On the back it says *EXTRA OLIVES*. He has never been so pleased to see an *olive*.',
      'my pyjamas|i’m in my pyjamas|in pyjamas|you’ve seen my pyjamas':
        '*THE STRIPED ONES*, says a sheet that you hadn’t noticed. *I’D HOPED.*',
      'go to middle|half way|meet in middle|your half theo':
        'You point at the drain, half-way over: five metres seventy. He looks it up, on his sleeve, and nods. He has gone as white as the *paper*.',
    },
  },
};
