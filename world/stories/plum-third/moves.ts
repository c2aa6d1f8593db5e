/*
 * Holds, purely as data, the replies a story gives to things a player may type or do. Each entry
 * pairs a key, made of alternative wordings joined by a bar, with one passage of second-person
 * prose or dialogue. Replies under `tale` are tied to no scene, while those under `scenes` are
 * grouped by scene, so the same wording can be answered differently as the story moves on: `sing`
 * earns a soldering iron in `tale`, a duet with Gus in `radio`, and a hand laid flat by the
 * balloon in `balloon`. Nothing here runs or matches input; the type-only import checks the shape
 * and vanishes at build time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * A bar separates wordings, so `feed cat|cat food|give cat fish` is one key with several ways in
 * to one reply, and a bar can't be part of a wording. Property names are compared as whole
 * strings, so the compiler won't notice a single wording that sits in two different keys; search
 * the scene before adding one. Wordings are lower case, and mostly drop articles, as in `take
 * pencil hair`. Apostrophes are the curly kind, in keys and replies alike: a straight one would
 * end the single-quoted string, and is a different character to any comparison. Paired asterisks
 * mark the stressed word. `music-box` needs quotes for its hyphen.
 */
export const plumThirdReactions: StoryReactionsToPlayer = {
  tale: {
    'hug hana|hug|cuddle hana|arms round hana|arm round hana|embrace hana|give hana hug':
      'You put your arms round Hana. Something in her pocket begins to play, and thinks better of it.',
    'thank hana|thanks hana|thank you|thanks|cheers hana':
      '“I’ll put that on the *second* shelf,” says Hana. “It gets the sun.”',
    'take pencil hair|fix pencil hair|steal pencil hair|grab pencil hair|pencil hair|pencil out of her hair|fix hana hair':
      'You take the pencil out of Hana’s hair. It all stays up. There is another one in there; and, behind that, a fork.',
    'sweep|sweep floor|sweep shop|clean shop|clean bench|clean floor|tidy|tidy up|tidy shelves|tidy bench|dust shelves|dust shelf|wipe counter|wipe bench|hoover|sort screws|mop floor|do cleaning|organise tools':
      'You clean up a bit. It comes to four buttons, a spring, and somebody’s milk tooth. Hana writes out a ticket for each of them.',
    'sing|sing song|hum|hum along|hum tune|whistle|start singing|hum with hana|whistle tune|whistle while job|whistle while i work|sing while':
      'You join in. Hana stops, to hear where it’s going, and hands you the soldering iron. “It *likes* that one,” she says.',
    'dance|dance hana|dance with hana|start dancing|little dance|silly dance|happy dance|dance around|waltz|dance penguin|dance cat|dance bear|dance teddy|little jig|jig|do little dance':
      'You dance, as far as there is room. Hana takes the hatstand. He has been in since March, with a bad foot.',
    'selfie|take photo|take picture|take selfie|take pic|film this|post online|instagram|photo of shop|photo hana':
      'You take it. It comes out a bit crooked. “Leave that,” says Hana. “That’s where you were *standing*.”',
    'ring my mum|call my mum|text my mum|phone my mum|ring my sister|ring my dad|ring my friend|call my sister|call my dad|call my friend|text my sister|text my dad|text my friend|phone my sister|phone my dad|phone my friend|ring home|call home|text best friend':
      'You ring home. “Is that a *kettle*?” says the voice at the other end. It is so much relieved that you hold the phone up to the spout.',
    'tell joke|joke|knock knock|crack joke|make hana laugh':
      'You tell the one about the clock that went to the doctor. The clocks take it quite well. The cuckoo has to go back in.',
    'my dad died|my mum died|my gran died|my friend died|my husband died|my wife died|my brother died|my sister died|my grandad died|lost my dad|lost my mum|lost my gran|lost my wife|lost my husband|lost my brother|miss my dad|miss my mum|miss my gran|passed away mum|passed away dad|passed away gran|someone died|dog died|cat died':
      'Hana puts down the iron. She doesn’t say anything. She moves the good chair over by the width of a person, and goes and finds something that wants holding.',
    'i’m lonely|feel lonely|feel alone|no friends|all alone|live alone|on my own since':
      '“There’s a kettle for one in the window,” says Hana. “It’s been there since I opened. I can’t get anybody to *take* it.”',
    'my ex|got dumped|i’m heartbroken|i’m divorced|ex left|ex cheated|ex dumped|boyfriend left|boyfriend dumped|girlfriend left|girlfriend dumped|husband left|wife left|miss my ex|bad breakup|heart broken|broken heart|mend broken heart|fix broken heart|mend my heart|fix my heart':
      '“Bring it in,” says Hana. “I’ve a whole drawer of *halves*. You’d be surprised what goes.”',
    'fix me|mend me|can’t be fixed|i need fixing|something wrong with me|i’m damaged|repair me|i’m falling apart|depressed|i’m depressed|i’m sad|feel sad|feel broken|little mess|bit of mess|such mess|total mess|i’m such mess|i’m not ok|not okay|i’m total mess':
      '“You’ve a bit of a *rattle*,” says Hana. “I’d leave it in. It’s how people will know that it’s you on the stairs.”',
    'i’m clumsy|break everything|all thumbs|i’m useless|drop everything|butterfingers|don’t know how mend|don’t know how fix|never fixed anything|never mended anything|scared break it|no experience|can’t fix anything|rubbish fixing|rubbish at fixing|rubbish fix stuff|terrible at fixing things|i’m hopeless at this|never done this before':
      '“*Good*,” says Hana. “I had a careful one, once. Nothing ever came apart.”',
    'fix my phone|fix my watch|fix my laptop|fix my headphones|fix my glasses|fix my bike|fix my shoe|fix my boots|mend my phone|mend my watch|mend my laptop|mend my headphones|mend my glasses|mend my bike|mend my shoe|mend my boots|repair my phone|repair my watch|repair my laptop|repair my headphones|repair my glasses|repair my bike|repair my shoe|repair my boots|my phone broken|cracked screen|phone cracked|phone is broken|laptop broken|headphones broken|put my phone on bench':
      'You put it on the bench. Hana turns it over. “What was the last thing that it *said*?” says Hana.',
    'give hana sandwich|give hana cake|give hana lunch|give hana biscuit|give hana toast|give hana chocolate|offer hana sandwich|offer hana cake|offer hana lunch|offer hana biscuit|offer hana toast|offer hana chocolate|make hana sandwich|make hana cake|make hana lunch|make hana biscuit|make hana toast|make hana chocolate|bring hana sandwich|bring hana cake|bring hana lunch|bring hana biscuit|bring hana toast|bring hana chocolate|share my lunch|share my sandwich|make lunch|buy cake|bring cake|lunch time|get lunch':
      'You give Hana half of yours. She eats it with the tweezers. She hasn’t noticed.',
    'cut my finger|cut my thumb|cut my hand|burn my finger|burn my thumb|burn my hand|hurt my finger|hurt my thumb|hurt my hand|ouch|ow|bleeding|i’m bleeding|hit my thumb|plaster|need plaster|prick finger|hit thumb hammer':
      'You have caught your thumb. Hana looks at it as she looks at everything. “That’ll *go*,” she says. She puts on a plaster, and, out of habit, a ticket.',
    'fix clock|set clock|change clock|put clock right|clocks wrong|fix clocks|turn clock back|set clocks right':
      'You put one of the clocks right. The others look at it. Before long it has come back to them.',
    'move cat|lift cat|push cat|cat off instructions|pick up cat':
      'You lift the cat off the instructions. They are for a lawnmower. He had got as far as *Troubleshooting*.',
    'i quit|quit|bored|i’m bored|this is boring|boring|nothing to do|hate this job|hate job|want to go home|find real job|waste of time':
      '“That generally comes in the second *week*,” says Hana. “You’re quick.”',
    'my birthday|birthday today|happy birthday|birthday tomorrow':
      'Hana goes along the top shelf with one finger, and stops. It is wrapped already. There is a ticket on it that says *NOT YET*, and that has been crossed out.',
    'my last job|my old job|used to work|i was teacher|i was nurse|i was engineer|used to be teacher|used to be nurse|used to be engineer|got fired|lost my job|i’m student|i’m teacher|i’m nurse|i’m engineer|worked in office|worked in bank|i was sacked':
      '“And did they say *thank you*?” says Hana.',
    'steal something|pocket something|put cog pocket|put screw pocket|put piece pocket|steal cog|steal screw|steal spring|steal spoon|shoplift|steal from shop|put it in my pocket|slip it in my pocket':
      'You put it into your pocket. It ticks in there, quite loudly, like a conscience with a guarantee.',
    'smash cup|smash plate|smash something|smash vase|throw cup|throw plate|throw something|throw vase|break cup|break plate|break something|break vase|smash it|throw it wall|smash things|break things':
      'It goes to bits against the wall. Hana looks to see where they have landed. “I’d been wanting a bit of that *blue*,” she says, and gets the dustpan.',
    'nice jumper|love jumper|like jumper|lovely jumper|compliment jumper|your jumper|nice coat hana|like coat hana':
      '“It was a *blanket*,” says Hana. “It wanted to get out more.”',
    'nice shop|love shop|like shop|lovely shop|beautiful shop|cute shop|lovely place|love this place|like it here|nice place|cosy|so cosy|great shop|feels like home':
      '“It was a bank,” says Hana. “You can still hear it, when it’s quiet. It *counts*.”',
    'magic|you’re witch|it’s magic|you’re magic|that was magic|witch|wizard|must be magic|cast spell':
      '“It’s *flux*,” says Hana.',
    'wave satellite|wave sky|wave at sky|look at sky|hello satellite|wave at your satellite|wave at space|wave ceiling':
      'You wave at the ceiling. “It’s more over the *laundry*,” says Hana.',
    'read label|read labels|read ticket|read tickets|look label|look labels|look ticket|look tickets|read ticket on shelf|what tickets say|look shelf|look at shelves|look around shop|look around|explore shop|browse':
      'You read the tickets. *Tuesday. Says that it isn’t hers.* And then, under that: *Tuesday, later. It’s hers.*',
    'open tin|look tin|read tin|open biscuit tin|read story|take story|look biscuit tin|read stories|wash hands|pick story|look inside tin|read one of the stories':
      'You wash your hands, and take one out. It’s on the back of a bus ticket. *He always left me the last one.* That is the whole of it. There is sugar on it.',
    'go upstairs|look upstairs|sneak upstairs|run upstairs|climb stairs|go up stairs|explore upstairs|snoop upstairs|snoop around upstairs|nose around upstairs|wander upstairs':
      'You get up four stairs. On the fifth there is an umbrella, sitting up, with a rug round it. It’s clearly not a good moment.',
    'put story in tin|write story|pay with story|add my story|write my story|story for tin|my own story':
      'You write a line, on a paper bag. You look at it; you cross out the word *only*. Hana holds the tin for you, with her face turned away.',
    'cry|i’m crying|start crying|tear up|burst into tears|sob|want to cry':
      'Hana goes on with what she’s doing. She has moved the lamp, though, so that it’s shining somewhere else.',
    'laugh|giggle|laugh out loud|burst out laughing':
      'You laugh. On the third shelf something that has been stuck since the autumn lets go, with a small ping.',
    'feed cat|cat food|give cat fish|give cat milk|give cat tuna':
      'You put down a bit of ham. The cat eats it; and then, to be on the safe side, he eats the ticket.',
  },
  scenes: {
    opening: {
      'has he been before|has gentleman been before|did he come before|why does he bring it':
        '“As far as the *lamp post*,” says Hana. “Since March.”',
      'how will he do it|how will he put it down|how will man put it down':
        '“Like somebody taking back a *library book*,” says Hana.',
      'drop it|drop music|drop piece|drop pieces|drop box|let go|put pieces down|put music box down|drop one|throw it|oops|drop everything|put it on bench|put on counter|nearly drop|nearly drop little|drop bit|nearly fall|fumble|slip|one falls|piece falls|sneeze little|pieces everywhere|bits go everywhere|bits everywhere':
        'One of the pieces gets away from you. It rolls under the bench, and plays a note. “Oh, good,” says Hana. “We’d been wondering which he was.”',
      'listen music box|hold to my ear|ear|hold ear|put ear|listen to it|listen':
        'You hold it up to your ear. Forty small things stop talking.',
      'wind it|turn key|play it|crank|turn handle|wind music box|make it play|play music box':
        'You turn the key. It isn’t joined to anything any more; but it goes round so willingly.',
      'count pieces|count them|forty pieces count|check all pieces|is piece missing|one missing|piece missing':
        'You count. There are thirty-nine. Hana takes the last one out of your sleeve.',
      'put pieces together|fix it|try fix|try to fix it|assemble|glue it|start mending|mend it|repair music box|fix music box|mend music box|join pieces|fit pieces|put it back together|super glue|put together|solve puzzle|glue back together|glue back|glue both|put back together|fix it back together|try fix music box|stick pieces together|slot piece|slot two pieces|slot pieces|click pieces together|fit two pieces together|fit bits together|start fitting bits together|start fitting two bits':
        'You fit one piece to another. They go together so well that you look up. “They’re *friends*,” says Hana. “It doesn’t make them any more musical.”',
      'hide bag|move bag|pull bag|kick bag under|push bag under|stand in front of bag|keep bag close|bag closer|bag behind me|push bag|push bag feet|push bag out of sight|bag out of sight|bag under bench|tuck bag|tuck bag under chair|bag under chair|move bag behind counter':
        'You move your bag behind your foot. Hana has found something to look at in the lamp.',
      'open bag|show bag|unpack bag|empty bag|it’s nothing|nothing in there|it’s private|tell what’s in bag|show hana bag|want to tell you|show you my bag|look in bag|take it out of bag|show broken thing|i’ll show you|mind your own business|none of your business|unzip bag|old stuff|just old stuff|just stuff|just rubbish|just clothes|just my lunch|it’s personal|empty it out|bag leave|leave my bag alone|nothing in my bag|nothing in bag|don’t look in bag|don’t touch my bag':
        'Hana shakes her head. She gives your bag a nod, as one does to somebody across a waiting room. “There’s *lunch*, first,” says Hana.',
      'good morning|hello hana|hi hana|nice to meet you|morning|hello|hi|hey hana|morning hana|pleased to meet you|good to meet you|hiya|new apprentice|i’m new apprentice|i’m apprentice':
        '“*Is* it?” says Hana. She looks out. “So it is. Nobody had brought it in.”',
      'take coat off|hang coat|hang up coat|take my coat off|take off coat|where do i put my coat|put apron on|apron|roll up sleeves':
        'You can’t; you have your hands full. Hana undoes the top button for you. She leaves the others for when you’ve been introduced.',
      'fix bell|tune bell|mend bell|replace bell|bell off key|bell out of tune|bell flat|i can fix bell|your bell is broken|bell is broken|bell needs fixing|bell sounds awful|bell sounds terrible|bell sounds horrible|bell sounds weird|bell sounds wrong|your bell sounds wrong|hate bell|annoying bell':
        'You say that you could put that bell right in a minute. “I know,” says Hana. “It took me a *week*.”',
      'sorry i’m early|sorry early|came early|couldn’t sleep|i was nervous|i’m nervous|couldn’t wait|wanted make good impression|bus was early|i’m always early|didn’t want to be late|first day nerves|excited|i’m excited|excited sleep|too excited to sleep|didn’t sleep|up since five':
        '“I’ve been in since six,” says Hana. “I was looking out for your *feet*.”',
      'look for gentleman|look out window|watch door|look outside|wait for gentleman|wait for him|peek outside|is he coming|go to window|check street|look out of window|look guy outside|look old guy|old man outside|wave at man outside|someone outside':
        'You look out. There is a gentleman by the lamp post, studying the timetable. It’s for the other side of the road.',
      'such mess|what mess|that’s lot of pieces|this is mess|it’s in pieces|it’s broken|forty pieces|totally broken|wow that’s broken|it’s ruined|hopeless|completely smashed|completely broken|totally smashed|smashed to bits|so many pieces|lots of bits':
        '“It’s in *alphabetical order*,” says Hana.',
      'take screwdriver|take screwdriver mouth|grab screwdriver|hold screwdriver|screwdriver out of her mouth|mumble|can’t understand you|didn’t catch that|take that out of your mouth|screwdriver mouth|hana screwdriver mouth|you have screwdriver in your mouth':
        'You take the screwdriver out of her mouth for her. “*Thank* you,” says Hana. “I’ve been wanting to shut it since eight.”',
      'itch nose|scratch nose|nose itches|my nose itches|sneeze|hands full|i need to sneeze|need to scratch my nose':
        'Your nose itches. You look at forty pieces, and at Hana. She leans across, and does it with the end of a pencil. It’s in the contract.',
      'wrong shop|just customer|i’m customer|came to buy|by mistake|wrong door|not apprentice|i’m not apprentice|don’t work here|just came in for|only came to ask|i don’t work here':
        '“I never *ask*,” says Hana. “I say *hold this*, and see.”',
      'i’ve got it|got it|holding it|i’ll hold it|hold it carefully|hold it|hold tight|careful|be careful|hold still|i’m holding|hold music box|take music box|take it|promise careful|i’ll be careful|beautiful old thing|lovely old thing|beautiful thing|so pretty|it’s beautiful|what lovely thing|it’s lovely':
        'You hold it. It’s about as heavy as an egg, and has a good many more edges. “Not so kindly,” says Hana. “It’ll go to sleep.”',
      'chat|make small talk|talk about weather|nice weather|nice day|lovely weather|so how are things|small talk|small speech':
        'You say that it’s a nice day for it. Hana looks at you with interest. “For *what*?” she says. And there you are, holding forty pieces of something, wondering.',
      'shake it|shake music|shake box|rattle it|shake next ear|shake ear|shake next to my ear':
        'You give it a very small shake. “*Don’t*,” says something inside.',
      'my arms hurt|arms tired|it’s heavy|arms getting tired':
        'Your arms have begun to ache. “*Good*,” says Hana. “It does weigh that.”',
      'ring bell|ring bell again|hear bell again|ring bell again to hear it|ring it again':
        'You do it with your elbow, your hands being full. *Nearly*, says the bell. Out in the street a woman who was only passing stops, and looks at her *umbrella*.',
      'find tray|get tray|put pieces on tray|look for tray|get bowl|find box for pieces':
        'There are eleven trays, and each of them has somebody in it. “Use your *lap*,” says Hana. “They’ll settle.”',
      'put kettle on|put kettle on now|boil kettle|kettle on now|get kettle ready|fill kettle':
        'You put it on. “That’s for *ten*,” says Hana. The kettle doesn’t mind. It has a good deal to go over first.',
      'like your bell|i like your bell|nice bell|love bell|lovely bell|horrible bell':
        '“It was a perfect C,” says Hana. “People used to wipe their *feet*.”',
      'not good at waiting|i’m not good at waiting|hate waiting|bad at waiting|i’m impatient|can’t wait around':
        '“Nobody’s *good* at it,” says Hana. “You just put a kettle on at the same time.”',
      'won’t tell you|won’t tell you yet|not telling you|i won’t say|not telling you what’s in it':
        '“*Good*,” says Hana. “I’d only have started thinking about glue.”',
      'my hands are shaking|hands are shaking|shaky hands|my hands shake|hands trembling|hands shaking bit':
        '“That’s all right,” says Hana. “It’s a *music* box.” It has begun to play, very slightly.',
      'nobody ever let me hold something|nobody let me hold anything|never let me hold anything|last job never let me touch anything|nobody ever let me hold something on day one':
        '“What did they give you, then?” says Hana. “A *lanyard*,” you say. She has to shut her eyes for a moment.',
      'smell screwdriver|sniff screwdriver|lick screwdriver|taste screwdriver|smell tools':
        'It smells of solder, and marmalade. “That’s the *good* one,” says Hana. “There’s another that’s been in a toaster.”',
      'hold what part|which part do i hold|hold which part|which part of it':
        '“Whichever part holds you *back*,” says Hana. It does, too: it has a small hook, and it has got you by the cuff.',
    },
    'music-box': {
      'hold his hand|hold gentleman hand|pat his hand|pat gentleman hand|take his hand|take gentleman hand|squeeze his hand|squeeze gentleman hand':
        'You put your hand over his. There is a ring on it. On the next finger there’s the mark of a piece of string.',
      'wipe tie|clean tie|dab tie|stain tie|stain on his tie|stain on your tie|fix his tie|straighten tie|egg on tie|something on your tie|dab stain|dab stain napkin|clean stain|wipe stain|stain napkin':
        'You get a damp cloth, and do his tie. “That’s *egg*,” says the gentleman. He holds quite still for it, with his chin up, like a boy.',
      'hum tune|hum song|sing tune|sing song|whistle tune|whistle song|finish tune|finish song|end tune|end song|hum|sing|guess end|make up ending|sing end|hum end|write ending|finish song for him|invent ending|try to remember tune|hum it with him|whistle':
        'You hum it, as far as you have it, and after that you guess. “*No*,” says the gentleman. He is sitting up. “No, it was more like somebody coming downstairs.”',
      'so sad|that’s sad|poor man|i’m sorry|sorry|how sad|that’s heartbreaking|that’s tragic|i’m sorry for you|sorry about ines|so sorry|that’s terrible|poor ines|poor you|saddest thing|saddest story|saddest thing heard|so tragic|so moving|sad story':
        '“It was a very good *pier*,” says the gentleman.',
      'find ines|google ines|search ines|contact ines|ring ines|facebook ines|look up ines|phone book|write to ines|write ines letter|find her|google her|let’s find her|we should find her|find ines for him|track her down|search online|facebook|look for ines|find facebook|find online|find her online|find out where ines lives|find ines address|write her|write to her|write letter|help find her|help you find her':
        'You offer to look her up. The gentleman puts down his cup, and feels for his tie. “Not *today*,” says the gentleman. “I’m not dressed.”',
      'not worthless|it’s not worthless|priceless|it’s worth|worth lot|it matters|beautiful music box|it’s beautiful|it’s lovely|it’s treasure|it’s very special|means something|it’s precious|lovely music box|worthless all|isn’t worthless|not worthless at all|isn’t worthless at all|how can you say that':
        'He looks at it as one looks at one’s child, when a stranger has been polite. “It *squeaks*,” says the gentleman.',
      'cry|i’m crying|tears|tear up|wipe my eyes|wipe tear|sniff|lump in throat|start crying|sob|start to well up|eyes fill with tears|get emotional|eyes water|blink back tears|blink cry|hold back tears|hold back cry':
        'You have to go and look out of the window. Hana’s there already. There’s quite a crowd at it.',
      'tissue|give gentleman tissue|give gentleman handkerchief|give gentleman hanky|offer tissue|handkerchief|hand him tissue|hanky':
        'You give him a clean rag. He blows his nose; and he folds it, and puts it into his top pocket, so that there’s a point.',
      'take his stick|hold stick|take stick':
        'You take his stick, and stand it up by the door. It looks like somebody who’s staying.',
      'go to pier|let’s go pier|take him to pier|drive to pier|visit pier|go to pier together|take gentleman pier|walk on pier|go back to pier':
        '“It’s a good deal shorter, now,” says the gentleman. “There was a *storm*. One has to do the last bit from memory.”',
      'i lost someone too|know how you feel|me too|happened to me|same thing happened|i had someone like that|i know that feeling|same happened to me|i loved someone once|i let someone go too|reminds me of my|i never told her either':
        'He turns his chair a little, so that it’s pointing at you. “Go *on*,” says the gentleman. “I’ve got until the quarter past.”',
      'look inside|look at music box|check pieces|admire it|inspect music box|check it’s finished|one left|piece left|is it done|count pieces|look at my hands|look down|i fixed it|i did it|did i do that|it’s finished|finished|all done|wow i fixed it|hands amazement|look at my hands amazed|stare at my hands|amazed|amazement':
        'You look it over. It’s all in. There’s one piece left in your hand. It’s a button, and it’s *yours*.',
      'keep it|keep music box|buy it|buy music box|sell it|sell it to me|offer money|i’ll buy it|i’ll take it|throw it away then|throw it out|put it in bin|can i have it|if it’s worthless i’ll have it|give it to charity|buy off|i’d buy it off you|love to buy it':
        'You say that, if it’s worthless, you’ll have it. “*No*,” says the gentleman; and he has both arms round it before he has heard himself.',
      'wait|say nothing|keep quiet|stay silent|listen|just listen|nod|wait quietly|let him talk|don’t say anything|sit quietly|keep listening|wait more|be patient|word sit|don’t say word|sit there|don’t say word sit|just sit there':
        'You wait. He looks into his cup. “She had *cold hands*,” says the gentleman. It wasn’t in the eleven minutes.',
      'hug|hug old man|give hug|give man hug|hug sir|cuddle':
        'You hug him. He holds his tea well out to the side, so as not to spill it on you; and he doesn’t put it down, and he doesn’t move.',
      'she loved you|ines loved you|she loved you too|ines love|she must have loved you|she loved you back|loved him too':
        'You say so. The gentleman looks at the side of the cup where there isn’t a chip. “One did *wonder*,” he says, “about the hat.”',
      'give gentleman biscuit|give biscuit|another biscuit|offer another biscuit|more tea|top up tea|pour more tea|refill cup':
        'You give him another biscuit. He puts it in his saucer, next to the first. “For the *tram*,” says the gentleman.',
      'hand on his shoulder|comfort gentleman|pat his arm|pat his back|arm round gentleman|hand gentleman shoulder|pat shoulder':
        'You put a hand on his shoulder. He leans his head that way, very slightly, as one does for a hymn.',
      'take his coat|hang up his coat|take his hat|take gentleman coat':
        'You take his coat. He lets you have one sleeve of it. “I’m not *stopping*,” says the gentleman; and then, a little later, there’s the other.',
      'thank you for telling me|thank you for telling me that|thanks for telling me|thank you for sharing|thank you for story|thanks for story':
        '“Is that the *end* of it?” says the gentleman. He looks about him. “I generally only get as far as the weather.”',
      'no charge|nothing to pay|you don’t owe anything|don’t want money|won’t charge you|no need to pay':
        '“I couldn’t *possibly*,” says the gentleman. He puts down a bus ticket, a small brass key and a peppermint. Then he takes back the peppermint, and breaks it in two.',
      'take your time|no hurry|there’s no hurry|no rush|there’s no rush|when you’re ready':
        '“That’s what I said to *her*,” says the gentleman.',
      'talks for eleven minutes|worthless he says and talks for eleven minutes|eleven minutes|that was eleven minutes|you talked for eleven minutes':
        '“*Was* it?” says the gentleman. “I’d only brought enough for two.”',
      'old romantic|you’re romantic|you are old romantic|soup on you|you’ve got soup on you|you old romantic':
        '“It’s *egg*,” says the gentleman. He doesn’t go into the other thing. But he has sat up, and is doing something to his cuffs.',
      'charge him eleven minutes|charge him|write him bill|give him bill|make out bill|charge gentleman':
        'You make out the bill. *Eleven minutes*, it says. He reads it through, and feels in all his pockets. “Have you got change for an *hour*?” says the gentleman.',
      'look on bottom|look underneath|turn it over|look for date|look on bottom for date|check underneath':
        '*In case*, it says, underneath, in small neat scratches. There was going to be some more of it, and then there was the *edge*.',
      'see stick|look at his stick|see your stick|admire stick|story of stick|stick has story':
        '“It was for *dancing*,” says the gentleman. “One twirled it. Then there came a day when I noticed that I was leaning.”',
      'hold it to my ear|hold to my ear|hold box to my ear|listen to music box|put it to my ear':
        'You hold it to your ear. It isn’t wound. All the same there’s somebody in there, clearing their *throat*.',
    },
    radio: {
      'look inside radio|look in radio|open radio|take back off radio':
        'There’s the screw, and a great many turns on it, all going the same way. Behind the valves somebody has tucked a folded *ticket*. It’s a number nine, single, to the sea.',
      'why leave on time|why do you leave on time|leave on time when there’s nowhere to be':
        '“There might be somebody at the *stop*,” says Gus.',
      'hug gus|hug|arm round gus|arms round gus|pat gus|pat gus back|pat gus shoulder|comfort gus|hand on his shoulder|give gus hug|hand gus shoulder|put arm around gus|arm around gus|arm around him':
        'You put an arm round Gus. He smells of diesel, and toast. “Standing passengers must hold *on*,” says Gus; and does.',
      'sit next to gus|sit next to him|sit beside gus|sit other chair|sit in other chair|sit on cushion|take other chair|sit with gus|sit down with him|sit empty chair|sit in her chair|sit in empty chair':
        'You sit down on the other chair, on the very front of it. “You can have the *back* as well,” says Gus, after a stop or two.',
      'buy ticket|single to sea|one to sea|ticket please|ding ding|pretend bus|play bus|drive bus|let’s pretend bus|ticket to sea|ticket to hospital|where does bus go|all aboard|ring bell|take me to sea|bus to sea|next stop|get on bus|request stop|fares please|ticket seaside|one ticket to seaside|single please|return please|ask about bus|day pass|bus ticket|seaside driver|seaside please|seaside|one to seaside|show bus pass|show gus my bus pass':
        'You ask for a single to the sea. Gus looks at you. His feet find two pedals that aren’t there. “*Return*,” says Gus. “Nobody wants a single.”',
      'sing|sing gus|sing song|sing with gus|hum|sing together|sing along|sing her part|sing may song|sing high bit|sing lemon tree|join in':
        'You sing it with him. You don’t know the words. “*That’s* it,” says Gus. “That’s just how she did it.”',
      'not broken|it’s not broken|nothing wrong|nothing wrong with it|works fine|you broke it|it’s fine|you loosened it|you did this on purpose|not really broken|it works|radio is fine|you don’t need radio fixed|nothing wrong radio|nothing wrong with this radio|radio not broken|radio isn’t broken|wrong radio':
        'You tell him that there’s nothing wrong with it. “No,” says Gus. He turns his cap round in his hands. “I’d better leave it a *bit*, though.”',
      'make gus tea|make gus coffee|make gus biscuit|make gus cake|bring gus tea|bring gus coffee|bring gus biscuit|bring gus cake|give gus tea|give gus coffee|give gus biscuit|give gus cake|offer gus tea|offer gus coffee|offer gus biscuit|offer gus cake|get gus tea|get gus coffee|get gus biscuit|get gus cake|tea gus|cup of tea|make tea|put kettle on|two sugars|make cuppa|biscuit|offer biscuit|make us tea':
        'You bring the tea. You look at the tray: you have done three. Gus moves the third one across to where it goes.',
      'sorry for loss|sorry for your loss|i’m sorry gus|sorry about may|poor gus|that’s sad|sorry gus|so sad|i’m sorry|you must miss her|you miss her|miss may|condolences|must be hard|must be lonely':
        '“She’d have liked you,” says Gus. “She’d have got your *name* wrong.”',
      'turn on radio|turn radio on|turn dial|tune radio|switch on radio|find station|volume|turn up volume|turn it on|switch it on|turn knob|press button|twiddle knob|twiddle knobs|fiddle with knobs|play with dials':
        'You turn the knob. It coughs, and gives you half of a weather forecast. “*Fair*,” says Gus. “Well. That’s something.”',
      'try cap|wear cap|take cap|borrow cap|steal cap|try on his cap|put on his cap|wear his hat':
        'You try on his cap. It comes down over your ears. Gus looks at you, for about the length of Plum Street. “Left at the *hospital*,” says Gus.',
      'unwind tape|take tape off|give gus tape|hold tape|remove tape|untangle tape|take tape|unwrap tape|pull tape|unravel tape|unravel tape aerial|tape aerial|pull tape off aerial|untie tape|peel tape off|peel tape|peel off tape':
        'You unwind it, a turn at a time. Gus holds up two fingers for it, the way that one does for wool.',
      'call hana|go to hana|ask hana|help hana plums|go outside|pick plums|get hana|hana help|help with plums|shout hana|fetch hana':
        'You look out at the back. Hana is up a ladder, not picking plums. She shakes her head, and points over your shoulder, at *Gus*.',
      'invite gus|come dinner gus|gus come for dinner|come back tomorrow|stay as long as you like|you can stay|come every day|visit gus|come anytime|have dinner with us|come for tea|stay for lunch|always welcome|you’re always welcome|come whenever you like|have lunch gus':
        '“I’d have to look at the *timetable*,” says Gus. He gets it out. It is a good many years old. There’s a great deal of room on it.',
      'record gus|film gus|record him|record him singing|film him|record it|record song|record gus singing|take photo of gus|photo gus|film engine|film machine noise|film noise|video of gus':
        'You hold up your phone while he does the engine. He stops at all the stops. He lets people on.',
      'tell gus joke|make gus laugh|joke|tell joke|cheer gus up|make him smile|cheer him up|funny face':
        'You say that you waited for a nine on Tuesday, and three came. “That’ll have been *Derek*,” says Gus. He’s quite pink. “He can’t pass a friend.”',
      'hold gus hand|take gus hand|squeeze gus hand|hold his hand':
        'You take Gus’s hand. It closes on yours as it would on a wheel; and you feel him, very gently, take the corner.',
      'hit radio|bang radio|shake radio|thump radio':
        'You give it a thump. “—*and dry by evening*,” it says, and stops, like somebody who has said too much.',
      'loosen screw|loosen screw more|leave screw loose|loosen it more|undo screw|screw loose on purpose|leave it loose':
        'You give it half a turn the other way. Gus has found something to look at on the ceiling. “She’ll want seeing to again *Thursday*, I should think,” says Gus.',
      'don’t need radio|you don’t need radio|you can just come in|come without radio|you don’t need excuse|don’t need excuse to come':
        '“I’d feel daft,” says Gus. “Just walking in. Where would I *look*?”',
      'put it on his lap|put radio on his lap|let him find screw|give gus radio|put it on his knee|let gus fix it':
        'You put it on his knee. He finds the screw at once. Then he remembers that he hasn’t got his *glasses*, and can’t have, and hands it back.',
      'dance to static|dance to radio|dance with gus|dance gus|dance to music|dance to static noise':
        'You dance to it. It’s mostly hiss, with a bit of shipping. “May did that,” says Gus, “with the *pan*.” He tucks in his feet, to give you both room.',
      'come here for chair|you come here for chair|you come for chair|admit it|you come for company|it’s not about radio':
        '“It’s got good *springs*,” says Gus. He thinks. He gives the seat of the other one a pat. “So’s that,” says Gus.',
      'sing one|can you sing one|sing one of them|sing me one|can you sing one of them|sing one of her songs':
        'Gus takes off his cap, to do it. He’s a big man, and it’s a very small voice. It only stops for *breath* where there’d be a lady getting on.',
      'wind tape with pencil|wind tape back on|wind tape back|rewind tape|wind tape back with pencil|pencil in tape':
        'You do it with one of Hana’s pencils. Gus watches the small wheel going round. “That’s the hospital,” he says. “That’s Harbour Street. That’s *us*.”',
      'sing wrong words|wrong words|sing it wrong|get words wrong|sing wrong words on purpose|so he has to correct me':
        'You sing it, and you get it wrong. “Those are the *right* words,” says Gus. He is really quite put out.',
      'offer gus job|offer him job|give gus plum|offer gus plum|offer him plum|offer him plum and job':
        'He takes the plum. “I’m *working*,” says Gus, and nods at the chair.',
    },
    balloon: {
      'look at balloon|examine balloon|inspect balloon|check balloon':
        'It’s blue, and about as large as a tongue. There’s a face on it, in biro. It was a big smile once; now that it’s small it looks more like somebody trying not to *laugh*.',
      'make drum|stretch it over jam jar|make drum of it|stretch over jar and tap|turn it into drum':
        'You stretch what there is over a jam jar, and tap. *Oh*, it says. The little girl puts one finger on it. “That’s what she said *before*,” says the little girl.',
      'blow up|blow balloon|blow up balloon|inflate|inflate balloon|blow into it|blow it up again|pump balloon|bicycle pump|blow into balloon|blow':
        'You blow into it. It makes an extremely rude noise. The little girl looks at you very hard; and one corner of her mouth does something that it hadn’t planned.',
      'funeral|bury balloon|bury it|grave|say few words|hold funeral|balloon funeral|bury|dig grave|say prayer|put it in matchbox|say goodbye balloon|say goodbye to it|coffin|light candle|rest in peace|bury garden|bury under tree|bury it under plum tree|bury in garden':
        'You find a matchbox. Hana does the flowers. “She was always very *up*,” says the little girl. There’s a silence. “You have to say *amen*,” she tells you.',
      'plaster|put plaster on|plaster balloon|bandage|bandage balloon|glue balloon|patch|patch balloon|sellotape|glue it|bandaid|bicycle patch|give balloon plaster|use sellotape|use tape|use glue|use plaster|tape it|use bandage':
        'You stick something over the hole, and press it down. The little girl goes round the edges, with her thumb. “She’ll have to have it *off* for swimming,” says the little girl.',
      'give girl biscuit|biscuit|offer biscuit|give her biscuit|cookie|give biscuit':
        'You give her a biscuit. She eats it from the outside, all the way round, so that it goes on being a circle.',
      'kneel|kneel down|get down her level|crouch|crouch down|sit floor|sit on floor with her|sit down next to her|bend down|get on her level|kneel next|kneel by her|crouch next|crouch next to her|kneel beside her':
        'You get down on the floor, so as to be the same size. She looks you over. “You’ve got *glue*,” says the little girl, and takes it out of your eyebrow.',
      'draw balloon|draw|draw picture|draw round it|make drawing|draw blue balloon|draw with her|draw new|draw new one|draw her new balloon':
        'You draw round it, on brown paper. Then you let the pencil go on, as far as it used to be. She has to stand back. “Bigger,” says the little girl.',
      'make drum|make something|turn it into something|make something out of it|make something else|turn into drum|jam jar|make something new|use pieces|make something out':
        'You stretch what there is over a jam jar, and tie it with the string. She gives it a tap, with one finger. It says *boo*. “That’s *her*,” says the little girl.',
      'balloon heaven|it’s in sky|it’s flying now|gone to moon|balloon went heaven|gone to heaven|in sky now|in better place|with other balloons|balloon is in heaven|flying in sky|went to balloon heaven|sleeping|it’s just sleeping|say cloud|up in clouds|in clouds now|cloud now|it’s in clouds|floated away|it flew away':
        'You tell her that it’s up in the sky now. “No, it isn’t,” says the little girl, very kindly. “It’s on the *counter*.”',
      'you’re brave|so brave|well done|brave girl|good girl|don’t cry|it’s ok to cry|you can cry|very brave|it’s ok|it’ll be ok|you’re so brave|such brave girl|cry if you want|be strong|there there|poor thing|poor girl|i’m sorry about your balloon|sorry about balloon|so sorry|i’m sorry|ok sad|it’s ok to be sad|ok to be sad|i know it hurts|that’s sad|brave to bring it in|you were brave|you were very brave|very brave to bring it|very brave to bring it in':
        '“I’m only brave till *home*,” says the little girl.',
      'hana help|can’t do this|you do it hana|help me hana|don’t know how|don’t know what to do|ask hana help|panic|whisper hana|i can’t fix that|can’t fix balloon|impossible|can’t be fixed|you can’t mend balloon|it’s impossible|help hana idea|hana no idea|no idea what to do|i’ve no idea|help':
        'You look at Hana. Hana is going through a drawer that you know to be empty.',
      'funny face|make face|pull face|make girl laugh|make her laugh|silly face|make her smile|cheer her up':
        'You pull the best face that you’ve got. She studies it, from both sides. “Does it *hurt*?” says the little girl.',
      'sing|sing song|lullaby|sing girl song|sing to her|sing happy song|hum':
        'You sing something. She lays one hand on the counter, flat, next to the balloon, so that they can both hear.',
      'write ticket|give ticket|ticket|label|put on shelf|put it on shelf|shelf|fill in form|write label|make ticket|fill out ticket|give her ticket|put balloon shelf|give her receipt|receipt|write receipt':
        'You write out a ticket. *Balloon. Thursday.* She can’t read yet. She reads it for a long time, and then wants to know which bit says *blue*.',
      'let girl help|hold this|give her something to hold|give girl screwdriver|give her screwdriver|want to help|you can help|be my assistant|help me|give her job|give girl tool|you hold this|hand her doorknob|give screwdriver|screwdriver|give screwdriver hold|give hammer|give her tool to hold':
        '“Hold this,” you say. It’s a doorknob. She holds it in both hands. “Where’s the *rest*?” says the little girl.',
      'fetch mum|get mum|find mum|call mum|talk mum|get her mum|mum outside|wave mum|wave to her mum|look for mum|look for her parents|go to mum|speak to mum|ask mum|look outside|look out window':
        'You look out. There’s a woman on the pavement, with her back to the shop, holding her own elbows. You put up a thumb. She has been watching in somebody’s wing mirror.',
      'tell her about mine|lost balloon once|i had balloon|my balloon burst|i lost my balloon too|my balloon|red balloon little|i had red balloon|had balloon little|had one too|i had one like that|had balloon as kid|mine popped too|mine popped|mine burst too|mine burst':
        'You tell her about yours. It was yellow. You hadn’t thought of it for years. “And did you have a *plum*?” says the little girl. She takes you by the sleeve, and shows you where they are.',
      'sew|sew balloon|stitch|stitch it up':
        'You sew it up, with very small stitches. It would hold anything, now, but air. “She’d had enough of that,” says the little girl.',
      'kiss it better|kiss balloon|kiss it|give it kiss|give balloon kiss':
        'You kiss it better. She watches where. “It was the *other* side,” says the little girl.',
      'give girl sweet|give girl chocolate|give girl cake|give girl plum|give girl lollipop|give girl juice|give girl milk|sweets|chocolate|lollipop|ice cream|offer plum|hot chocolate|give her sweet|get her ice cream|give lollipop|give chocolate|give sweet|give sweets|give juice|candy|give her candy':
        'You give it to her. She says thank you. She has the first lick; and then she holds it out, for some time, over the counter.',
      'hug girl|hug her|hold her hand|pat head|lift girl|pick her up|give girl hug|hold girl hand|sit her on counter':
        'You give her a hug. She pats you on the back. “*There*,” says the little girl. It’s quite clear which of you she thinks has lost something.',
      'draw face|draw face on balloon|draw smiley|draw smile on it|smiley face balloon|face on it':
        'You draw a face on it, in biro. It’s a very small face. “She’s *far away*,” says the little girl.',
      'make bracelet|make necklace|make bow|turn into bracelet|tie balloon wrist':
        'You tie what there is of it round her wrist. She holds it up to her ear. “Still *her*,” says the little girl.',
      'juggle|magic trick|do trick|coin trick|do some magic|pull coin ear':
        'You make a spoon disappear. She looks up your sleeve, and finds it; and another one.',
      'put on apron|apron|put on white coat|white coat|tea towel|scrub up|put gloves on|wear apron':
        'You put it on, and hold out your arms, and Hana ties it behind. The little girl watches how it’s done. Then she takes off her own coat, and puts it on *backwards*.',
      'pick it up|pick up balloon|pick it up with both hands|hold balloon|lift balloon|pick balloon up':
        'You pick it up in both hands. It weighs about what a sigh does. The little girl puts out her own two hands underneath, a good way down, in *case*.',
      'new balloon|blow up new one|get new balloon|give her new balloon|buy new balloon|blow up another one|give her another balloon':
        'You blow up a green one. The little girl is extremely polite to it. She asks it if it’s *waiting* for somebody.',
      'give her stool|stool|give girl stool|get her chair|stool so she can see|box to stand on':
        'She gets up on the stool, and looks down at the balloon, and then, for some time, at you. “You’ve got a *thin* bit,” says the little girl, and pats it.',
      'nurse|nurse tape|nurse sticky tape|sticky tape please|pass me tape|scalpel|tape please':
        '“*Tape*,” says Hana, and puts it into your hand. “Tape,” says the little girl, and puts in some more. Before long you couldn’t let go of either of them if you tried.',
      'blow up bit that’s left|blow up bit|tiny balloon|make tiny balloon|tiny one|twist little balloon|blow up what’s left':
        'You twist up what there is, and blow. It comes to about a grape. The little girl holds it up to the window, and shuts one eye, until it’s as big as the *laundry*.',
      'no training in balloons|no training|not specialist|i’m not specialist|i’m not trained|not expert|i’m not qualified':
        '“It’s a very *new* field,” says Hana. The little girl looks at you with respect.',
      'had good life|good life|it saw park|it had good life|saw world|it had fun':
        '“It only saw the *first* half,” says the little girl.',
      'listen to it|listen with cup|listen to balloon|stethoscope|listen to it with cup|check its heartbeat|take its pulse':
        'You listen, through a cup. The little girl holds her breath, so as to help. “It’s *resting*,” you tell her; and she lets it out.',
      'make hat|as hat|turn it into hat|hat for bear|sew it on as hat|put it on bear|penguin hat':
        'You try it on the bear with one eye. She looks at him from the front, and from the side. “He isn’t *ready*,” says the little girl. She takes it off him, and does his ears.',
      'best thing it did|tell me about best thing it did|what was best thing|what could it do|tell me about your balloon':
        '“It looked *in*,” says the little girl. “On the bus. Upstairs. There was a man, and he said good morning.”',
    },
    bag: {
      'weigh bag|lift bag|pick up bag|shake bag':
        'You lift it. It’s no heavier than a bird. It goes *clink*, and you’ve put it down before you knew; and Hana, at the other end of the shop, has shut her eyes until it was *down*.',
      'ask me again|say ask me again': '“What’s in the bag?” says Hana. She says it to the *penguin*.',
      'hold bag|hug bag|touch bag|fetch bag|look bag|bag on my lap|bring bag closer|pick up bag|bag lap|look at bag|stare at bag|put bag on my knees|hold bag tight|move bag|grab bag|clutch bag|get my bag and hold it|sit with bag':
        'You fetch it, and sit down with it on your knees. The rain has got at one corner. Hana passes you the dry cloth, without looking to see what for.',
      'leave|go outside|walk rain|stand in rain|run into rain|go for walk|walk out|go home|run away|storm out|step outside|need air|need some air|dance in rain|run out':
        'You open the door. It’s coming down like cutlery. “There are eleven umbrellas,” says Hana. “I’d say that six of them are *umbrellas*.”',
      'help darn|darn|sew|sew penguin|help with penguin|thread needle|help hana sew|help hana darn|darning|help her sew|help with darning|pick up needle':
        'You thread the needle for her. It takes you four goes. In this shop nobody has ever counted.',
      'listen rain|watch rain|look at rain|listen to rain|bucket leak|put bucket|look out window|stare out window|look out of window|watch drops|count drops|nice weather|look outside|rain window|watch rain run down window|rain run down window|watch rain on window':
        'You listen to it. It’s one thing on the glass, and another on the tin, and another on the old pram. After a while you could say which was which with your back turned.',
      'say nothing|silence|don’t answer|stay silent|keep quiet|shrug|look away|look down|stay quiet|don’t say anything|say nothing for while|look at floor|ignore her|pretend i didn’t hear|freeze|go quiet':
        'You don’t say anything. Hana does eleven stitches of it. “Yes,” says Hana.',
      'cry|i’m crying|tears|tear up|sob|start crying|wipe my eyes|burst into tears|well up|break down|eyes fill|my eyes fill up|eye fill':
        'Hana puts the penguin in your lap. It isn’t finished. It’s very absorbent.',
      'want to tell you|i did something|it’s my fault|i broke it|my fault|tell hana|tell her|it was accident|i dropped it|i want to talk about it|can i tell you something|it’s long story|tell her story|don’t know where to start|where do i start|start talking|tell hana everything|hard to explain|hard to talk about|fault break|my fault it broke|i dropped it|it was my dad’s|it was my father’s|it was my mum’s|it was my mother’s|belonged to my dad|belonged to my gran|i can tell you|tell her about my mum|tell hana about my mum|tell hana about my dad|tell hana about my gran|tell hana about my brother|about my mum|about my dad|say about mother|say about father':
        '“Start with what *colour* it was,” says Hana.',
      'change subject|nice penguin|talk about weather|talk about something else|good penguin|lovely penguin|like penguin|cute penguin|change topic|ask about penguin|so about that penguin|compliment penguin|is that penguin|penguin potato|looks like potato|penguin look like|ugly penguin|funny penguin|weird penguin|that’s not penguin':
        'You say that it’s a good penguin. “He’s coming round to it,” says Hana. She lets you have the new subject; but she has kept hold of the other end.',
      'thank you for noticing|you noticed|you’re kind|thanks for waiting|nobody noticed|nobody ever noticed|thank hana|thank you|thanks|you hear everything|good ears|how did you notice|you’re very perceptive|wow you noticed|you’re good listener|wow you noticed|you really listen|you pay attention|notice before|nobody noticed before|noticed that before|no one notices':
        'Hana bites off the thread. “It’s the only thing that anybody puts down in here on *tiptoe*,” she says.',
      'kick bag|throw bag|burn bag|hate bag|shove bag|throw it out|throw bag bin|hate that bag|throw bag in bin|kick it|throw it in rain|throw bag out|get rid of bag|throw it away|hate it':
        'You give it a small kick. Something in there shifts, and settles. Hana doesn’t turn her head. But the needle has stopped, halfway through.',
      'sit next to hana|sit with hana|sit closer|sit floor|sit on floor|lean on hana|sit by hana|sit beside hana|sit by stove|sit by her feet|pull up stool|pull up chair|move closer|sit down|sit next to her':
        'You sit down on the floor next to her, with your back against the bench. She gives you an end of wool to hold. It doesn’t need holding.',
      'can’t be mended|beyond repair|it’s ruined|too late|can’t be fixed|no one can fix it|too many pieces|can’t fix it|you can’t fix it|nobody can fix it|it’s hopeless|it can’t be fixed|never be same|it’s not worth it|it’s worthless|it’s rubbish|it’s junk|just junk':
        '“I hadn’t got as far as *mend*,” says Hana. “I was still on how you put it down.”',
      'it’s heavy|i’m scared open it|scared|i’m scared|afraid|what if it hurts|it hurts|it still hurts|i’m frightened|afraid to look|haven’t looked|haven’t opened it|never opened it since|haven’t opened it since|feel scared|feel afraid|feel sick|i feel scared|i’m nervous':
        '“The penguin was *two years* in a carrier bag,” says Hana. “On the back of a door. They used to say good night to it.”',
      'hug penguin|cuddle penguin|hold penguin|pick up penguin|take penguin':
        'You hold the penguin. He’s all beak, on the one side. “He takes a *minute*,” says Hana.',
      'stand by door|stand by door with it|go to door|go stand by door|stand at door with bag':
        'You stand at the door with it in your arms, like somebody whose bus is due. Hana bites off a thread. “They’re every ten minutes,” says Hana. “All *day*.”',
      'move bag from draught|out of draught|move it away from draught|move it somewhere warm|put bag by stove|move bag closer to stove':
        'You bring it in, out of the draught. Hana doesn’t say anything. But she has put out one foot, behind her, and moved the *heater*.',
      'put kettle on|put kettle on instead|make tea|boil kettle|hide behind steam|put kettle on and hide':
        'You put the kettle on, and stand in the steam. It’s longer than usual in coming to the point. When it clears there are two cups out, and Hana is drying the one that was *dry*.',
      'don’t know how to say why it matters|don’t know why it matters|don’t know how to say it|can’t explain|can’t say why it matters|hard to explain':
        '“Say *it’s only a*,” says Hana, “and see how far you get.”',
      'heavier than it looks|it’s heavier than it looks|heavier than you’d think|it’s heavier':
        '“It’s the carrying,” says Hana. “It soaks *in*.”',
      'stop looking at my bag|stop staring at my bag|stop looking at it|don’t look at my bag|stop looking at my bag like that':
        '“I’m looking at the *floor*,” says Hana. “Your bag’s on it.” But she turns her chair, by about an inch.',
      'put penguin on bag|penguin on top of my bag|penguin as guard|penguin guard bag|penguin guard|put penguin on top of bag':
        'You sit him on the top of it. He has one flipper, and not much neck. All the same, one would think *twice*.',
      'do penguin first|penguin first|let’s do penguin first|finish penguin first':
        '“He’d be glad of it,” says Hana. She moves the lamp along, so that there’s room under it for *three*.',
      'you heard that|you heard me put it down|you can hear that|you could hear that|you were listening':
        '“I hear everybody’s,” says Hana. “Most people put one down as if they’d lost an *argument*. Yours goes like a full cup.”',
    },
    suit: {
      'get out|kick out|throw out|fuck off|leave now|get out of shop|go away|you should leave|get out of here|tell him to leave|tell man leave|throw man out|kick him out|throw him out|piss off|get lost|show him door|tell him to get lost|show man door':
        'You tell him to get out. He gets as far as the door; and the bell goes, and he looks up. “That’s *flat*,” says the man in the suit. He comes back, to tell you by how much.',
      'offer man chair|offer man seat|offer chair|sit down|have seat|sit him down|please sit|take seat|give man chair|give sit|give seat|offer him seat|offer him chair|pull out chair|pull up chair|pull chair out':
        'You give him a chair. He looks for it on the drawing. Then he sits down, all at once, like a man who has been standing since school.',
      'fix watch|mend watch|take watch|open watch|repair watch|wind watch|hold out hand for watch|let me fix watch|take his watch|i can fix that|i can fix your watch|unscrew watch|start fixing watch|take your watch|take it off|give me your watch please|undo strap|take strap|let me take watch|i’ll mend it|i can mend that|why did it stop|let me fix it':
        'You hold out your hand. He undoes the strap. There’s a white place under it, in the shape of a watch. He puts his other hand over that, as one does over a draught.',
      'shake watch|tap watch|hit watch|listen watch|hold watch to ear|listen to watch|watch ear|put watch to his ear|hold it to my ear|tap it|shake it':
        'You hold it up to your ear; and then to his. “*Nothing*,” says the man in the suit. He doesn’t move his head away.',
      'rip drawing|rip up drawing|rip plans|rip it up|throw drawing':
        'You tear it across. “I’ve got it on *file*,” says the man in the suit. But he has picked up the half with the trees, and is trying to see where the path went.',
      'draw people|draw on drawing|add people|add shop drawing|draw shop|draw cat|write on drawing|add bench|draw gus|add chair|draw something on it|take pencil|add something to drawing|draw us|draw old man|put us in drawing|draw bell':
        'You borrow a pencil, and put it in. “That’s not to *scale*,” says the man in the suit. He goes on looking at it.',
      'chain myself|protest|petition|call newspaper|call lawyer|sue|refuse to leave|barricade|crowdfund|raise money|start petition|we’ll fight you|fight you|won’t let you|over my dead body|see you in court|not leaving|we’re not leaving|buy it back|you’ll never close us|we won’t move|call police':
        'You say that you’ll chain yourself to the till. “There’s a *hook* for that,” says Hana. There is, too.',
      'please don’t|please|beg|don’t knock down|leave us alone|can’t do this|where will gus go|think of gus|people need this|don’t do this|people need this place|please don’t close shop|don’t close shop|have heart|you can’t|what about gus|what about us|what about people|people love this place|it’s special|this place matters|it matters to people|it’s not about money|not about money|money isn’t everything':
        '“There’ll be *seating*,” says the man in the suit. He says it to the chair with the dip in it.',
      'show man shelf|show man shop|show man tin|show man ticket|show man tickets|show man labels|explain shop|show him shelves|show him around|give tour|show him tin|show him shop|tell him about gus|tell him about balloon|tell him stories|tell man about gus|tell man about balloon|read him story|let him read tickets|explain what we do|show tickets|tell story|tell him story|all stories|tell him all stories|all our stories':
        'You show him the shelves. He reads out the tickets, in the voice of a man going through a bill. Somewhere about the teddy bear it gives out.',
      'hold this|give man something to hold|hand man screwdriver|give man toaster|give man penguin|give man screwdriver|give man bear|give man teddy|give him penguin|give him job|hand him something|give him something to hold|hand him penguin|give him teddy|give him screwdriver|show hold penguin|let him hold penguin|show him how to hold penguin|hold penguin':
        '“Hold this,” you say. He does. It’s the penguin. After a moment he shifts his arm, so that its head’s supported.',
      'swap watch street|trade watch|watch for shop|swap|make deal|deal|fix watch if you leave|bet|fix it if you don’t|you leave us alone and we fix it|bargain|make bargain|exchange watch|only if you keep shop|keep shop and i’ll fix it|blackmail':
        'You say, the watch for the street. He laughs. Then he looks at the watch; and one can see him start on the sum.',
      'greedy|shame on you|you’re monster|heartless|capitalist pig|evil|bastard|rich bastard|you’re evil|shame|you’re greedy|you’re horrible|asshole|prick|hate you|i hate you|hate man|scum|you only care about money|disgusting|vulture|parasite|call man greedy|greedy pig|greedy bastard|you pig|you make me sick|you’re heartless|greedy man|you greedy man':
        '“I brought *biscuits*,” says the man in the suit. He did, too. They’re on the counter. They are quite nice ones.',
      'hand on his shoulder|pat arm|sorry about your dad|sorry about your father|comfort man|hand on his arm|pat his arm|pat man|sorry for your loss|i’m sorry|hold his hand|pat his back|touch his arm|put hand on his arm|sorry father|touch shoulder|pat shoulder|pat him on shoulder|hand shoulder|squeeze shoulder':
        'You put a hand on his sleeve. It’s beautiful cloth. There turns out to be an arm in it.',
      'hit man|punch man|slap man|kick man|punch him|hit him|slap him|kick him|hit face|punch face|slap face|hit nose':
        'You take a swing at him. Hana puts a cushion in the way. She keeps it under the counter, for days like this; it has a ticket on it, and a good many dents.',
      'nice suit|nice drawing|lovely drawing|like drawing|nice trees|pretty trees|compliment suit|good drawing|like trees|it’s nice drawing':
        '“They’re *limes*,” says the man in the suit. “One gets them ready grown.” He looks out at the plum. It has just dropped one on his car.',
      'offer man tea|offer man coffee|offer man biscuit|make tea|offer tea|cup of tea|give man tea|put kettle on|biscuit|make him tea|tea|give him tea':
        'You give him tea, in the cup with the chip. He turns it round to the good side, without looking. He has had it before.',
      'lock door|lock door so he can’t leave|lock him in|don’t let him leave|bolt door|lock man in':
        'You turn the key. It’s a kind lock; it was mended here. It thinks it over, and turns itself *back*. The man in the suit hasn’t looked round.',
      'call gus|call gus over|get gus|ring gus|fetch gus|gus should hear this':
        'You put your head out. Over the road a man in a bus driver’s cap looks at the long black car. He goes and stands in front of it, in no hurry, and holds up one hand, as one does to a *queue*.',
      'can’t put trees where people are|trees where people are|you can’t put trees here|people live on this street':
        '“They’re quite *small* trees,” says the man in the suit. He has got out a rubber.',
      'don’t do money|we do mending|we don’t do money|not about money|it’s not about money|we don’t do money we do mending':
        '“And which *column* does one put that in?” says the man in the suit. He isn’t being rude. He has his pen out.',
      'it does that to people|it does that|it does that to people in here|happens to everyone here|it does that to everyone':
        '“Does *what?*” says the man in the suit. It’s the second time that he has said it. The first time there wasn’t anything there.',
      'he’d be proud of you|your father would be proud|your dad would be proud|he’d be proud|he would be proud':
        '“I used to say, ‘I buy things, Dad,’” says the man in the suit. “He’d say, ‘That’s *nice*. And who’s it all for?’”',
      'get your elbow off counter|elbow off counter|don’t lean on counter|get off counter|stop leaning on counter':
        'He takes it away. There’s a place on the counter, under it, that’s a good deal shinier than the rest. It’s lower at the one end. It would be about right for a *chin*.',
      'i just asked you|so answer|answer me|answer question|it matters because i asked|answer my question':
        '“I’m *looking* for it,” says the man in the suit. He is going through his pockets.',
      'fix it for street|price is street|we’ll fix it but price is street|we’ll fix it for street':
        '“For a *watch?*” says the man in the suit. He laughs, and listens for the tick, and stops.',
      'look at drawing|see drawing|can i see drawing|show me drawing|see plans|look at plans':
        'It’s a beautiful drawing. There are eleven people in it. They are all in pale grey, and all walking *away*.',
      'steal watch|steal his watch|take watch off him|nick watch|pocket his watch':
        'It’s up your sleeve before he has looked down. Then he does. There’s a white patch, where it used to be; and he puts his hand over that so fast that you’ve given it *back*.',
      'draw little shop|draw shop on plan|draw little shop on his plan|draw shop between trees|draw us on plan':
        'You put it in, between two limes, with its door open. He bends down to see. “There’s somebody *in* it,” says the man in the suit.',
      'turn drawing upside down|drawing upside down|turn plan upside down|turn his drawing round|upside down':
        'You turn it upside down. The trees hang there like washing. “*That’s* more like a street,” says Hana.',
      'sit in gus’s chair|sit in that chair|put him in gus’s chair|sit in gus’s chair see what happens':
        'He sits down in the one with the dip. He’s quite the wrong shape. He shifts about; and then the *chair*, which has never been proud, comes half the way.',
      'ring bell at him|ring off key bell|ring bell|ring off key bell at him|ring our bell':
        'You ring it at him. His shoulders come down. He looks at the one, and then at the other, as if they had done it without *asking*.',
    },
    last: {
      'ask how she’d put it down|how she’d put this place down':
        '“With both hands,” says Hana. “And then I’d have to come back, for my *pencil*.”',
      'cry|i’m crying|tears|tear up|sob|start crying|burst into tears|well up|happy tears|wipe my eyes|going to cry|cry on parcel|i’m going to cry':
        'Hana gives you a cloth. It’s the one for the good clocks.',
      'fold paper|keep paper|read label|tear paper|brown paper|open parcel|unwrap|unwrap parcel|read paper|look at paper|look at wrapping|wrapping paper|look inside parcel|rip open parcel|read wrapping':
        'You fold up the brown paper. There’s writing on the inside of it. It’s all the things that you’ve held for her, with the dates.',
      'take pencil|pencils|take pencil hair|help with pencils|fix pencils|take her pencils|give me pencil|pencil behind my ear|put pencil behind my ear|put pencil ear|straighten her pencils|pencil|steal pencil|steal one of her pencils|keep pencil':
        'You take one of the pencils from her, and put it behind your own ear. “Oh,” says Hana. “*There* you are.”',
      'can’t decide|both|can’t choose|need time|it’s hard|torn between|hard choice|not ready|i’m not ready|not good enough|i’m scared|difficult choice|think about it|let me think|need to think|don’t know what to do|don’t know which|hard to choose|tough choice|what should i do|i’m nervous|scared|hesitate|can i do both|afraid choose|too nervous to decide|nervous choose|scared to choose|know choose|don’t know what to choose|don’t know choose':
        '“Put it *down*,” says Hana. You put the bell on the bench. She listens, with her head on one side. “No,” she says. “I still can’t tell.”',
      'give hana present|give hana something|give hana gift|give hana biscuit|give hana flowers|made you something|i made you something|got you something|gift for hana|present for hana|i have something for you|give her present|have something for you too|got you present|give hana hug present|i got you gift':
        'You have something for her, too. It’s a biscuit. “So it was *you*,” says Hana. She gets down the tin.',
      'look around|look around shop|say goodbye shop|touch bench|last look|look at shelves|walk round|look at wall|look at tools|one last look|walk around shop|look round shop|tools on wall|empty shape|look at everything|run finger bench|run my fingers along bench|touch everything|stroke bench':
        'You go once along the bench. There is the wall, with every tool’s shape drawn round it, and the one that never had anything in it. You put up your hand. Somebody has pencilled in the thumb.',
      'goodbye cat|take cat|bye cat|cat come with me|say goodbye to cat|tell cat|take cat with me|what about cat':
        'You tell the cat. He looks at the bell, and at you; and he goes and lies down on the lease.',
      'tune bell|fix bell|mend bell|bell out of tune|bell off key|put bell right|it’s out of tune|it’s off key|tune it|fix it':
        'You could put it right in a minute. You can feel with your thumb exactly where. “I *know*,” says Hana.',
      'open bag|my bag|look at my bag|where’s my bag|show hana bag|get my bag|my broken thing|fetch bag|what about my bag|get bag|pick up bag|look for my bag|look bag|put it in my bag':
        'You look round for your bag. It’s by the door. You have no memory at all of having put it down.',
      'i’ll visit|come visit|promise visit|i’ll miss this place|see you every day|i’ll write|i’ll miss you|will you visit me|miss you|i’ll come back|still friends|stay in touch|come see me|visit me|promise to visit|miss this place|i’ll visit every day|you’ll visit|come back all sunday|come back every week|come back every sunday|i’ll come back every day|come back sundays':
        '“Bring something *broken*,” says Hana. “Or say that it is.”',
      'time flies|year went fast|been year already|that was quick|happy anniversary|best year|best year of my life|can’t believe it’s been year|year already|what year|year went so fast|has it been year|fast year|went by so fast|all year|whole year|been whole year|already year|a year':
        '“It was about *so* long,” says Hana. She shows you, with her hands. Then she shifts one of them out a bit further, to get in October.',
      'laugh|smile|grin|giggle|laugh out loud|smile hana|smile at her|laugh and cry|smile through tears|smile cry|smile through my tears|grin like fool|smile like fool|grin like idiot':
        'You laugh. It’s a shade off key. Over the door the old one gives a very small ting, all by itself.',
      'wait for gus|tell gus|ring gus|ask gus|call gus|what would gus say|invite gus|look out window|look outside|wave at bus':
        'The number nine goes by the window. It slows down. Behind the driver somebody in a cap rubs a hole in the frost, and holds up two crossed fingers.',
      'ring it|ring it once|ring it once and listen|ring my bell|give it ring|test bell':
        'You ring it, once. Every clock in the shop stops to listen; and goes on, a little *later* than it was.',
      'ring both|ring both together|ring both bells|ring them together|two bells together':
        'You ring the two of them. It isn’t a chord. It’s two people who are telling the same *story*, and one of them was there.',
      'sharpen pencils|sharpen her pencils|sharpen hana’s pencils|sharpen pencils for her':
        'You sharpen all four. She puts them into her hair; and takes them out, and looks at the points. “Now I’ve nothing to be getting *on* with,” says Hana.',
      'look at corner|run round to look at corner|see corner first|go and look at ninth|visit corner|have look at other shop':
        'You run round there. There’s a shelf in the window, with the sun on it. On the step somebody has already left a *toaster*.',
      'put my bag down loudly|put bag down loudly|drop my bag loudly|slam bag down|drop my bag|put my bag down':
        'You put it down like a sack of coal. Every cup on the shelf jumps. “*Listen* to that,” says Hana, with a pencil in each hand, and nowhere to put her face.',
      'tuned it wrong for me|you tuned it wrong for me|you tuned it for me|you made it off key for me|you made it wrong':
        '“It took me since *March*,” says Hana. “You would keep getting better.”',
      'you’ll be fine|i’ll be round for tea|round for tea every day|you’ll be fine without me|i’ll come every day':
        '“You’ll have a *shop*,” says Hana. “There’s always somebody, at five to six, with half a clock.”',
      'thank you for not asking|thanks for not asking|thank you for not asking about bag|you never asked about bag|thank you for never asking':
        '“I asked *it*,” says Hana. “Most mornings. I only never asked you.”',
      'wrap it up again|wrap it again|open it twice|wrap it so i can open it again|do parcel up again':
        'You do it up, and shut your eyes, and open it. It’s a *bell*. “Oh, well done me,” says Hana.',
      'just say it|you want me to stay|say you want me to stay|say it hana|you want me to stay just say it':
        '“I *have* said it,” says Hana. “I said it to the toaster.”',
      'hide it|hide bell|say parcel was empty|pretend it’s empty|hide it and say it’s empty|parcel was empty':
        'You put it up your sleeve, and show her the paper. “*Empty*,” you say. Your sleeve goes *ting*.',
      'swap bells|take your bell|i’ll take yours|swap with yours|swap bells with hana':
        '“It’d never settle,” says Hana. “It talks in its *sleep*.”',
      'tie plum to clapper|plum on bell|muffle bell|make bell softer|tie something to clapper|wrap clapper':
        '*Pud*, says the bell. “That’s for people with a *headache*,” says Hana, and makes a note of it.',
      'decide tomorrow|we can decide tomorrow|shut door|it’s frosty shut door|sleep on it':
        'You shut the door. The frost stays where it was, on the other side, with its nose to the glass. “It isn’t in any hurry,” says Hana. “It’s only come to *see*.”',
    },
  },
};
