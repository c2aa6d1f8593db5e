/*
 * Holds the canned replies for one story as plain data: nothing here runs beyond building a single
 * object. Each entry pairs a list of player phrases, joined by "|", with the prose shown in
 * answer. The entries under tale belong to no particular scene, while those under scenes are
 * grouped by scene name, so one phrase can be answered differently as the story moves on. The
 * import is type-only and is erased when compiled, so this module adds no runtime dependency on
 * the index it takes its type from.
 */
import type { StoryMoves } from '.';

/**
 * The whole "|" list is one property key, so looking up tale['hug'] finds nothing; a reader must
 * split keys first. TypeScript rejects two identical whole keys in one literal, but not one phrase
 * repeated inside two different keys. Overlap between levels is normal: 'buy curtains' gives the
 * towel in tale and the shut shop in opening, and no precedence is recorded here. Phrases are
 * lower case with the curly apostrophe, which is a different character from the straight one that
 * would end these single-quoted strings. Asterisks in replies mark stressed words.
 */
export const wrongWindow: StoryMoves = {
  tale: {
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
    'i’m married|have boyfriend|have girlfriend|i’m taken|have husband|have wife|i’m engaged|already have boyfriend|actually have girlfriend|actually have boyfriend|i’m actually married|i’ve got girlfriend|i’ve got boyfriend|already seeing someone else|not single':
      'Somewhere on the stairs a hat box is put down, quite slowly.',
    'i’m gay|i’m guy|i’m lesbian|i like women|i like men|i’m straight|i’m bi|i’m trans|i’m gay man|i’m actually gay|i’m into women|i’m into men|i’m not woman':
      'Nobody in the courtyard turns a hair. On the third floor a coin changes hands, and somebody says that they told them so.',
    'i’m teacher|i’m nurse|i’m student|i’m writer|i’m doctor|work in office|my job|i’m engineer|i’m artist|i work|actually teacher|actually nurse|actually writer|actually doctor|i’m actually teacher':
      'Theo would like to know whether it’s the sort of work where one gets to the end of anything.',
    'can’t sleep|never sleep|insomnia|sleep badly|didn’t sleep|awake all night|bad sleeper|haven’t slept days|haven’t slept|not sleeping|barely slept|up all night|slept badly|don’t sleep':
      '“Between two and four,” says Theo, “there’s you, and me, and the *bakery*.”',
    'want to move|moving out|move away|hate this flat|hate this city|leaving city|i’ll move out|should move out|find another flat|look for new flat|move somewhere else':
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
    'play music|put music on|put record on|play song|turn radio on|spotify':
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
    'i’m from|i come from|where i come from|i grew up|i was born|i’m foreign|my accent|i’m not from here|from london|from america|from spain|from france|from germany|from italy|from poland|from india|from ireland|from brazil|from mexico|australia|from australia|from canada|from china|from russia|from scotland|from wales|from ukraine|from portugal':
      '“How far is that?” says Theo. You tell him. He shuts his eyes. You can see him putting in the pillars.',
    'make pancakes|fry egg|make soup|make pasta|cook pasta|make dinner|make toast|fry eggs|cook something|make omelette|cook dinner':
      'You make it in the pan. There is enough for one. Then there is a small scraping at the wall, of somebody getting out a fork, and there is, it turns out, enough for two.',
    'laugh|giggle|burst out laughing|laugh out loud|smile|grin':
      'You laugh. Two floors up somebody laughs, too, who can’t possibly know what at.',
    'wash up|do washing-up|do dishes|wash dishes|do washing up':
      'You do the washing-up. It’s one pan, and it takes you four minutes, because of the humming.',
    'clean flat|tidy flat|do laundry|clean kitchen|clean up mess|hoover|tidy up|sweep floor|vacuum':
      'You tidy up. When one has four things, one can only put them in a different order.',
    'thank abara': '“Mm,” says Mrs Abara. “Thank me in *June*.”',
  },
  scenes: {
    opening: {
      'wave|wave theo|wave back|raise hand|lift hand|little wave|hold up hand|wave both arms|wave two arms|wave arms|jump wave|wave awkwardly|wave shyly|wave frantically|wave slowly|give wave':
        'You wave. He looks at your hand, and then at his own, which has the roll of tape on it like a bracelet, and waves with the tape.',
      'duck|hide|crouch|hide under table|drop floor|crawl|hide behind sofa|hide behind wall|duck under window|dive floor|get on floor|get down floor|duck down|hide behind curtain|hide behind pan|throw myself on floor|sink to floor|slide down wall|behind sofa|down behind sofa|get down behind sofa':
        'You drop to the floor. From there you can see the underneath of the windowsill. Somebody has written on it, in pencil: *HE CAN STILL SEE YOUR FEET.*',
      'smile|smile theo|smile back|grin|awkward smile|give smile|shy smile|smile shyly|smile politely|nervous smile':
        'You smile. He smiles, too, at once; and then he takes it back, until he has made sure that it was for him.',
      'point at nose|touch my nose|pencil nose|wipe nose|smudge nose|rub nose|tap my nose|something on nose':
        'You point to your own nose. He points to his. You rub yours. He nods, delighted, and rubs *yours*, on the glass.',
      'hold gaze|look him in eyes|stare at theo|look at theo|freeze|stare right back|stare straight back|just stare|keep staring at him|stare like deer|don’t move|stand still|eye contact|look him in eye|meet his eyes|i stare back|look like idiot|stare like idiot':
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
    },
    'pizza-box': {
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
      'write i love you|write marry me|ask theo out|write coffee|want coffee|come over|fancy dinner|write come over|write dinner|ask date|write date|fancy drink|want to grab coffee|grab coffee|get coffee|have coffee|come for coffee|i like you|marry me|be mine|go out with me':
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
      'ask his name|ask theo name|ask what he’s called|ask for his name':
        '*THEO*, he writes. Then he seems to feel that this is rather bald, and puts in the floor.',
      'hug|hug theo|hug window':
        'You put your arms out, as wide as the window. He looks from one hand to the other, and writes down the span.',
      'hold up cat|show cat|cat window|lift cat|wave cat paw|pick up cat':
        'You hold up the cat. *I THOUGHT HE WAS YOURS*, he writes.',
      'shake pen|lick pen|pen dry|pen out of ink|press harder':
        'You shake the pen. It does its best work yet, all up the wall.',
      'pencil nose|write pencil nose|point at nose|something on nose|smudge nose|touch my nose|tell him about nose':
        '*NOSE*, you write. He looks at the word, and then down it, for as far as one can see down one’s own; and wipes the other side.',
      'middle finger|flip off|flip theo off|stick tongue out|pull face|make face|rude gesture':
        'You do it. He considers it, and looks at his own hand, and counts along. *WHICH ONE IS THAT?* he writes.',
      'letters make cry|made me cry|i’m lonely|i’m lonely too|i cried|your letters made me cry|i read them every night':
        'You write it. He reads it to the end. He takes off his glasses, and wipes them, and it is the window that he ought to have wiped: he has written *SORRY* on it with his sleeve, by accident, as far as the R.',
      'kiss theo|kiss|blow kiss|kiss glass|kiss window|kiss the window|lipstick kiss window|blow kisses':
        'You kiss the lid of the pizza box, and hold that up. It has come out as a very good olive.',
    },
    ladder: {
      'hold ladder|steady ladder|help hold|grab ladder|hold it steady|help abara|help hold ladder|hold bottom|ladder dear life|hold on to ladder|cling to ladder':
        'You take hold of the other side. The ladder is shaking; and then it is shaking rather more. “He knows that it’s *you*,” says Mrs Abara.',
      'climb ladder|climb|go up ladder|get theo down|rescue theo|save theo|climb after theo|help theo down|help theo|go after theo|up ladder|follow theo up|climb up ladder|go up there|climb up after him':
        'You go up four rungs. There you meet a sock. Neither of you knows the etiquette. You go down four rungs.',
      'shout theo|shout hello|hello up there|good morning|call theo|hello theo|hi theo|morning theo':
        '“*Good morning*,” says Theo’s voice. There is a pause, and then a second, smaller snap.',
      'fetch mattress|mattress|get pillow|put cushions|pillows under|get blanket|pillows falls|put pillows|put cushions down|cushion|soft landing|trampoline|bring pillow|fetch pillow|bring pillow land|pillow':
        'You fetch your mattress, and put it where he would land. Mrs Abara moves it a yard to the left. She has seen him park.',
      'get plaster|first aid|get plasters|bandage|fetch bandage|bandaid|get bandaid|plaster|plasters|first aid kit':
        'You bring the plasters. Mrs Abara sends them up on the washing line. After a minute you can see that one of them has gone on a geranium.',
      'nice nightdress|lovely nightdress|you must be cold|put shoes on|abara cold|give abara slippers|nightie|abara my coat|give coat|give my coat|give abara coat|have my coat|abara jacket|lend abara coat|abara slippers|put coat round abara|abara catch cold|compliment nightie|compliment nightdress|love nightie|like nightie|fetch abara coat':
        '“It’s *silk*,” says Mrs Abara. “One of us ought to be dressed for it.”',
      'tape measure|help measure|measure theo|hold tape|hold end|string|help theo measure|measure it for him|measure distance|count steps|pace it out|measure phone|measure with phone|measure|laser|measure app':
        'You take the end of the tape, and walk off with it until it stops. It stops at your own stairs. Up above, you hear somebody write that down.',
      'use stairs|use door|come down|tell theo come down|come down idiot|just walk over|there’s door|just knock|just come over|knock door|knock my door|knock on my door|ring bell|ring my doorbell|come round for tea|say come down|come down before break neck|get down from there':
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
      'kick ladder|push ladder|shake ladder':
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
    },
    'letter-boxes': {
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
    },
    baking: {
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
      'fire extinguisher|bucket water|fill bucket|smoke alarm|fire blanket|call fire brigade|fire brigade|water ready|wet towel':
        'You stand a pan of water by the oven, in case. Down on the courtyard bench there is a man eating a sandwich, in very large boots.',
      'make icing|ice cake|decorate cake|icing|write on cake|candles cake|frosting|cream|frosting|make some icing|make some frosting|make cream|whip cream|put icing on|decorate|decorate candles|put candles|add candles|decorate it|make it pretty':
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
    },
    porto: {
      'make tea|put kettle on|tea|kettle|cup of tea|coffee|make coffee':
        'You make tea. You put his down on the letter, without thinking, and you both look at the ring. It has gone round the postmark very neatly.',
      'return to sender|send it back|send letter back|post it back|give letter back':
        'You write on it, in the marker, *NOT KNOWN AT THIS ADDRESS*. “I *am*, though,” says Theo sadly.',
      'hold letter light|hold up light|shine light|letter against lamp|hold letter up|peek inside envelope|peek at letter|envelope light|look inside envelope':
        'You hold it up to the lamp. You can make out *sugar*; and something that is either a boat, or an iron.',
      'smell letter|sniff letter|shake letter|weigh letter|sniff it|touch letter|pick up letter|take letter':
        'You pick it up, and smell it. Sun cream, and glue. “She always *licked* them,” says Theo, to the salt.',
      'leave theo alone|give theo moment|go other room|give theo space|i’ll go|you want privacy|i’ll leave you|step outside':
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
      'go to porto|go to clara|go back to her|call clara|phone clara|ring clara|visit clara|you should call clara|should call her|go and see her|call her|ring her|talk to her|should phone her|go back to clara|visit clara|should visit|should visit her|fly to porto|fly to her|want to see her':
        '“They’ve a very good bridge there,” says Theo. “Two decks.” He thinks about it, honestly, as he does about everything. “I’d only want to tell *you* about it,” he says.',
      'it’s ok|don’t worry|it’ll be fine|it’s just letter|take your time|no rush|it’s only paper|whatever it says|you can do it|be brave|going to be ok|be ok theo|it’s okay|it’ll be ok|everything will be fine|you’ve got this|i’m here|i’m here for you|we can open it together|together':
        'Theo nods. He moves the letter one centimetre to the left. It is, he seems to feel, a start.',
      'i love him|tell theo i love him|i love theo|tell theo how i feel|i like theo|i like you theo|have feelings for you':
        'You say it. It is quite quiet. Theo moves the pepper, and the salt, and the letter, until there is nothing on the table between you but the table.',
      'want stay|want you to stay|want theo to stay|stay here|stay with me|please stay|don’t go|don’t go back to her|stay':
        '“I’ve only got as far as the *chair*,” says Theo. He looks at it, and at you. He hooks his feet round the legs.',
      'make joke|tell joke|joke|crack joke|make theo laugh|joke about it|lighten mood':
        'You say that it may be a gas bill. He is so grateful for this that he goes on being grateful long after it has stopped being funny.',
      'hide letter|letter drawer|put letter away|put it in drawer|drawer|forget about it|just forget it|put letter in drawer|ignore letter|put envelope away|lock it away|put letter back|hide under pan|hide it|put it under pan':
        'You put it under the pan. It’s the first place that you both look.',
    },
    'right-window': {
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
    },
  },
};
