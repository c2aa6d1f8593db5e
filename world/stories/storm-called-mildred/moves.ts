/*
 * Holds the written replies for one interactive story, as plain data with no logic of its own.
 * Each entry pairs a key, made of alternative player phrases joined by "|", with the single
 * passage that answers them all. The tale group is not tied to a place, while scenes groups its
 * entries by the part of the story they belong to, from the opening to the step. The same phrase
 * may appear in both: "hug mildred" has one reply under tale, and others under infants and step,
 * where the moment is different. The import is type-only, so it leaves nothing behind at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Phrases are lower case, mostly without articles, and use the curly apostrophe, so a new one
 * typed with a straight apostrophe is a different string. Curly quotes in the replies also let the
 * single-quoted literals go unescaped; asterisks mark the stressed words. The compiler compares
 * whole keys only: "sing|hum" and "hum|whistle" in one group would both be accepted, although
 * "hum" is in each, so search the group for a phrase before adding it. The "hold mildred hand"
 * entry is written out separately in opening, hall and roof, so a change of wording must be made
 * three times.
 */
export const stormCalledMildredReactions: StoryReactionsToPlayer = {
  tale: {
    'hug mildred|hug her|arms round mildred|cuddle mildred|embrace mildred|hold mildred|comfort mildred|give mildred hug':
      'You put your arms round Mildred. It’s like hugging a tent, in March, with somebody kind *in* it. Your feet come back down a moment after you do.',
    'hug augusta|hug head girl|arms round augusta|cuddle augusta|embrace augusta|hold augusta|comfort augusta':
      'You get in between the chalk and the hymn books, and put your arms round Augusta. In there it’s so quiet that you can hear her *badge*.',
    'hug norris|hug boy|arms round norris|cuddle norris|embrace norris|pick up norris|carry norris|comfort norris':
      'You put your arms round Norris. “Get *off*,” says Norris. He has climbed up you like a ladder, and got his socks in your pockets.',
    'kiss mildred|kiss her cheek|kiss mildred cheek|kiss her forehead':
      'You kiss Mildred on the cheek. There’s a small clap of thunder. “Excuse *me*,” says Mildred.',
    'brush her hair|comb her hair|hairband|hair clip|tie her hair|plait her hair|braid her hair|fix her hair|give her hairbrush|do her hair|hat for mildred':
      'You hold her hair for her, with both hands, and get a band round it. It points west-north-west. It does it in a much more *organised* way.',
    'my dad died|my mum died|my gran died|lost my mum|lost my dad|my friend died|miss my dad|miss my mum|passed away|my dog died|my cat died|lost someone|grandad died|i’m grieving':
      'Mildred doesn’t say anything. She takes it outside for you, and walks it up and down. You can hear it, going round the chimneys; and after a time it’s only *wind*.',
    'dad is dead|mum is dead|lost my husband|lost my wife|my brother died|my sister died|husband died|wife died':
      'Augusta takes a hymn book out of the air, finds the page, and gives it to you *open*. She has it open at that one as a rule.',
    'i’m lonely|feel alone|no friends|live alone|always alone|i’m single|nobody cares|i’m on my own|i don’t have friends':
      '“You could leave a window open,” says Mildred. “Just a crack. I mean, as a *rule*. One never knows who’s passing.”',
    'i’m not teacher|i’m not teacher i swear|i’m not teacher actually|not real teacher|i’m imposter|i only came about roof|i came to complain|mistake i’m not teacher|never taught anyone|i’m no teacher|not landfall|i’m not landfall|not landfall i’m bloke with leaky roof|just man with roof':
      '“I did wonder,” says Mildred. “You looked at the register as though it might *bite*.” She turns to a new page all the same. “I don’t think it matters, if you know about *arriving*.”',
    'sing|sing song|hum|hum tune|whistle|start singing|whistle tune|lullaby':
      'You sing. All the keyholes come in on the *second* line.',
    'dance|dance with mildred|waltz|dance with her|start dancing|spin round|twirl':
      'You dance. You’re a good deal higher up by the end than you were at the beginning. “Sorry,” says Mildred, and lets you down on the *one*.',
    'selfie|take photo|take picture|phone|film this|record video|call my mum|text my mum|take selfie|ring home|call home':
      'You get your telephone out. It’s in Norway before you’ve found the *button*.',
    'tell joke|joke|knock knock|make her laugh|make mildred laugh|crack joke|funny story':
      '“Knock, knock,” you say. Mildred looks at the door, and goes *scarlet*.',
    'fart|burp|break wind|pass wind|sneeze':
      'There’s a silence. “*Force two*,” says Norris, with respect. “South-westerly.”',
    'open umbrella|put up umbrella|use umbrella|hold umbrella|put my umbrella up':
      'You put it up. It does you good for about a second, and then it’s a *tulip*.',
    'shut window|close window|close all windows|shut all windows|block draught':
      'You shut it. There’s a pause; and then all the others open, so that it shan’t feel *left out*.',
    'fly kite|make kite|paper plane|make paper aeroplane|kite|paper aeroplane':
      'You make it out of the bill for your roof. It goes up like an angel. It’s the first time that you’ve seen that sum look *light*.',
    'eat soup|eat something|have soup|have dinner|drink tea|make tea|cup of tea|have biscuit|eat sandwich|eat biscuit':
      'You have some. It’s a matter of getting your face to where it’s *going* to be.',
    'insult mildred|you’re monster|you destroyed my house|you wrecked my roof|vandals|you’re all vandals|hooligans|look what you did to my roof|i hate storms|i hate wind':
      'Mildred takes it down, in full, with the date. “People never *stay*, to say it to us,” says Mildred. “It’s very useful.”',
    'cry|i’m crying|burst into tears|start crying|tears|sob|weep':
      'You cry a bit. Mildred watches closely. “That’s *it*,” she says. “That’s just the size of drop that I mean.”',
    'i’m from|i live by sea|from london|from scotland|from ireland|from america|from wales|from australia|from germany|from france|from spain':
      '“Is that on the way?” says Norris. “I could do yours *first*.”',
    'fix door|mend door|repair door|put door back|hang door|nail door|glue door':
      'You hang it again. Mildred holds the screws. She gives you them one at a time, and shuts the door after you’ve finished, with one *finger*, and they all wait to see.',
    'good girl|well done mildred|proud of you|i’m proud of you|you’re amazing|you’re wonderful|you can do it|you’re good student':
      'Mildred looks behind her. Then she takes out the register, and puts a small star next to her own *name*; and then, to be fair, one next to Norris’s.',
    'tidy up|clean up|sweep|sweep floor|pick up papers|tidy room|clean mess|dust':
      'You make a neat pile of it all. It’s a neat pile for as long as everybody holds their *breath*.',
    'tickle norris|give norris sweet|give norris hat|give him my hat|give norris my hat|norris have my hat|give norris torch|sweets for norris':
      'Norris takes it. He’s been having it since you came in. Now that he has it he doesn’t seem to know what you *do* next.',
    'nice weather|lovely weather|nice weather we’re having|talk about weather|lovely day|beautiful weather|weather is nice':
      '“*Thank* you,” says Mildred.',
    'gold star|full marks|give her star|give mildred star|top marks|a plus|ten out of ten|give mildred a|give her prize':
      '“An *A?*” says Mildred. “But she’s got the whole school to see to.”',
    'this is scary|so scary|creepy place|i’m terrified|i don’t like it here|this place is creepy|spooky':
      '“It’s only *draughty*,” says Mildred. She moves, so that it’s draughty somewhere else.',
    'where are my slates|give back my slates|i want my slates back|my chimney back|give me back my chimney|want my roof back|get my roof back':
      '“They’re in the art room,” says Mildred. “We did *still life*. They wouldn’t.”',
    'set homework|give homework|homework|write essay|give her essay|set her test|give test|pop quiz|give exam':
      '“How long?” says Mildred. Her eyes are shining. “With *diagrams?*”',
    'detention norris|punish norris|send norris out|norris go out|get out norris|naughty norris|norris that’s naughty|bad norris|stand in corner':
      '“I’m not going out till *Thursday*,” says Norris.',
    'speak to manager|who’s in charge|i want manager|find headmaster|see headmaster|talk to headmaster|find real teacher|call headmistress|where is headmaster':
      'There’s a door that says HEADMASTER. You knock, and open it. Behind it there’s a very fine view of the *sea*.',
    'i like storms|i love storms|love thunderstorms|i like thunder|i love thunder|i like wind|i love wind|storms are cool':
      '“People do say so,” says Mildred, “with a *blanket*.”',
    'i hate rain|i hate drizzle|rain is boring|drizzle is boring|drizzle is worst|i hate getting wet|i don’t like rain':
      'Mildred gets out a form. “Would you say that it was *cold*,” says Mildred, “or only that nobody had told you?”',
    'your hair is beautiful|lovely hair|i love your hair|cool hair|nice hair|you’re pretty|you’re beautiful|you look nice|you look lovely':
      '“It’s only *cirrus*,” says Mildred. She puts up a hand to it, and the hand goes west-north-west as well.',
    'hide under table|get under table|hide under desk|get under desk|hide|take cover|hide behind mildred':
      'You get under the nearest table. There’s somebody there already. “I’m not *hiding*,” says Norris. “I’m having it.”',
    'play tag|play with norris|hide and seek|play catch|race norris|play game|play hide and seek|let’s play':
      '“I’m *it!*” says Norris. There’s a bang. “I *was* it,” says Norris, from somewhere in the garden.',
    'turn on radio|listen to forecast|check forecast|weather forecast|watch news|wireless|listen to radio|turn on wireless':
      '*Gale warning*, says the wireless. *Mildred. Severe.* “I don’t mind the *gale*,” says Mildred. “It’s the adjective.”',
    'i’m cold|freezing|i shiver|shiver|it’s freezing|so cold in here|i’m freezing':
      '“That’ll be the north side of me,” says Mildred. She turns round. It’s a good deal better, and smells of *Portugal*.',
    'fall over|get blown over|blown away|lose my balance|blown off my feet|trip|slip':
      'You’re blown off your feet, and into a wall. “Six,” says Norris. “You didn’t *twist*.”',
    'play trombone|play music|play violin|play recorder|play piano|play drums|make music':
      'You find something with a mouthpiece. You’ve only to hold it up. It plays you two bars of *itself*.',
    'ruffle norris hair|pat norris|pat norris head|stroke norris hair|wipe norris nose|pull up his socks|pull up norris socks|tie norris shoe':
      'You see to him. He stands quite still for it, with his chin up, like a very small *lighthouse*.',
  },
  scenes: {
    opening: {
      'how much is bill|read bill|look at bill|what does bill say|take out bill':
        '*To one chimney. To a hundred and six slates. To fetching a gutter out of a pear tree.* At the bottom you have written *THIRD TIME*, and gone through the paper.',
      'hold mildred hand|hold her hand|take her hand|shake mildred hand|hold hands mildred':
        'You take Mildred’s hand. Your sleeve fills, as far as the *elbow*.',
      'yes it’s mine|yes that’s mine|that’s my door|thank you for door|thanks for bringing it back|take door|take door back|yes thank you|it is mine|yes it is|put it over there|put door down|lean it against wall':
        'You take it from her. It’s much heavier than it looked. “I’ll get the *frame*,” says Mildred.',
      'not mine|it’s not mine|don’t think it’s mine|i don’t think that’s mine|no it isn’t|never seen that door|i don’t own door|it’s school’s':
        '“Then I’d better put it back where I found it,” says Mildred. She found it in the *wall*.',
      'come in|sit down|take seat|please sit|welcome|have seat|good evening|hello mildred|hi mildred|hello|hi|nice to meet you|pleased to meet you|good afternoon|shake her hand|shake hands':
        '“Good evening,” says Mildred. She shakes your hand. It’s quite a small shake; you get your *shoulder* back almost at once.',
      'of course you can|you can be drizzle|yes be drizzle|drizzle is fine|that’s fine by me|please be drizzle|i love drizzle|drizzle sounds lovely|sure why not|be whatever you want|you can be anything':
        '“Oh,” says Mildred. She had four pages of reasons, in case it was no. She doesn’t know what to do with them; she gives you a *reason*, to hold.',
      'no you can’t|sorry you’re storm|you are storm|you must be storm|rules are rules|no drizzle|you’re storm|you have to be storm|storms don’t drizzle|don’t be silly':
        '“I see,” says Mildred. She writes down *no*, and rules a line under it. She leaves a good deal of *room* beneath the line.',
      'that’s my house|i live there|that’s my street|point at map|my house on map|look at map|that line goes through my house|not my house|please don’t hit my house|don’t go over my house|move line|rub out line|change map|erase line|redraw line':
        'You put your finger on the map, on Pump Lane. Mildred looks at your finger; and for a moment there’s no wind in the room at *all*. “Which number?” says Mildred.',
      'next question|what’s second question|second question|go on with questions|ask me questions|read me your questions|what are other questions|question two|other questions':
        '“The second is about washing,” says Mildred. “If it’s been left out. Does one *fold?*”',
      'run|run away|jump out window|escape|leave|back away|hide|hide under desk|climb out of window|sneak out':
        'You go for the window. There’s a row of small marks on the sill, from other people’s *shoes*.',
      'check register|take register|call register|do register|read names|tick her name|read register|mark her present|take attendance|is mildred here':
        '“*Mildred*,” you read. “Here,” says Mildred. You put a tick. It’s extraordinary how much better you both *feel*.',
      'show her bill|give her bill|give mildred bill|here’s bill|who’s paying for my roof|i want to complain|take out bill|hand her bill|about my roof|wave bill':
        'She reads it standing up. “*To making good*,” reads Mildred. She reads it again, with her finger under it. “Is that what it’s *called?*”',
      'laugh|giggle|burst out laughing|chuckle|try not to laugh|lol':
        'You laugh. She waits until it’s over, with her head on one side, and then she makes a *note* of how it went.',
      'good question|let me think|that’s good question|i’ll have to think|hmm let me think|let me think about it':
        'You think. She sharpens your pencil for you while you do. The shavings go round and round the room, like something that’s been let *out*.',
      'call my neighbour|ring neighbour|warn town|warn village|call neighbours|bring in geraniums|ask neighbour to take in geraniums|warn everyone|tell them to evacuate|evacuate|tell neighbours':
        '“They’ve had it on the wireless,” says Mildred. “They’ve been told to stay in, and tie things *down*.” She looks at her shoes. “I heard them say my name,” she says. “It didn’t sound like me.”',
      'straighten my gown|pretend i’m teacher|i’m teacher|yes i’m teacher|i’m landfall|look official|act like teacher|pretend to be teacher|clear my throat|write on blackboard|write my name on board|stand behind desk|put on teacher voice|play along':
        'You clear your throat, and write LANDFALL on the blackboard. It looks very well. You turn round. She has written it down, and *underlined* it. You’ve nothing else.',
      'knock on door|knock|knock on her door|open door she is holding|go through door|walk through door|open door|turn handle':
        'You knock on it, where it is. “Come in,” says Mildred. She turns the handle for you, from the *other* side.',
      'take folder|open folder|look in folder|grab folder|peek in folder|read folder|help her with folder|look at folder':
        'You put out a hand for it. The elastic goes *twang*. Something drops out, and Mildred’s foot is on it at once. It was round, and green, and a bit furry. You’d have said that it was a geranium leaf.',
      'don’t worry about it|no problem|don’t worry about door|it’s ok about door|never mind door|it’s all right|no worries|it’s fine':
        'Mildred leans it against the wall. The wall moves back a little, to make *room*.',
      'take off gown|give back gown|remove gown|i’m not wearing this|take gown off|throw gown away':
        'You take it off. It goes twice round the room, and gets back *on*.',
      'you’re tall|how tall|wow you’re tall|you’re very neat|nice coat|you look smart|very neat':
        '“I’m a *mile and a half*,” says Mildred. “I’m sitting down, in here.”',
      'be fog|considered being fog|how about fog|be snow|what about snow|how about snow|be breeze|how about breeze|what about mist|be sunshine|be hail':
        '“I’ve looked into it,” says Mildred. “It’s a good deal of *lying about*.”',
      'my geraniums|oh no my geraniums|left geraniums out|not my geraniums|omg my geraniums|poor geraniums':
        'You say it aloud. Mildred shuts the folder so fast that it claps. “Are they *pink?*” says Mildred, to the ceiling. “I only ask because some are.”',
      'sweet thing|bless her|how sweet|poor thing|aww|you’re sweet|you’re adorable|so cute':
        '“I’m a *severe gale*,” says Mildred. She looks it up for you, in case you should be worried.',
      'big door|heavy door|that’s big door|you’re strong|strong girl|wow you’re strong|heavy':
        '“It’s only heavy,” says Mildred, “if one puts it *down*.”',
      'i live at number nine|number nine is me|i’m number nine|nine pump lane is mine|that’s me number nine|i’m at number nine':
        'You tell her so. It goes straight past her, and out through the hole where the door was, and a gull looks round. “I’m so sorry,” says Mildred. “Could you say it to the *other* side?”',
      'hold folder|carry folder|hold folder for you|can i hold folder|can i hold folder for you|carry folder for her':
        '“I’d rather you didn’t,” says Mildred. “It isn’t that it’s *secret*. It’s only that it has never been out.”',
      'cross off m|cross m off register|cross out her name|cross out mildred|strike her off register|cross out her name in register|cross her off':
        'You rule a line through her. Mildred looks at it, and then at both her hands. “I still seem to be *here*,” says Mildred. “Did the others say that?”',
      'draw new line|draw line out to sea|draw line out to sea instead|draw line somewhere else|draw line through car park|draw line through car park instead|draw line round':
        'You draw a beauty, with a ruler. It stays there for about as long as a good intention. Then it lies down along Pump Lane again, as a cat does on a *cardigan*.',
      'give her register|give mildred register|hand her register|register to hold|give her register to hold':
        'She puts it on top of the folder, and gets the edges true. For the first time since you came in there’s nothing *flapping*.',
      'gown over her head|cover her head|put my gown over her|put gown over her head|put sheet over her|gown over mildred|put my gown over her head and see if wind stops':
        'It does stop, for a moment. In the middle of the room stands a gown, getting *rounder*. “I’m perfectly comfortable,” says the gown.',
      'nice door|was nice door|lovely door|that was good door|nice door was|i liked that door':
        '“It had a very good *creak*,” says Mildred. She feels in one sleeve. Something goes *eeek*. “I was going to give it back,” says Mildred.',
      'screwdriver|got screwdriver|find screwdriver|look for screws|hammer and nails|get toolbox|screwdriver for hinges':
        '“There’s one in the ceiling,” says Mildred. You look up. So there is, and the box that it came in, and most of a *carpenter’s bench*.',
      'shut door|close door|shut that door|please shut door|close door please|close door behind you':
        '“It’s *here*,” says Mildred. She holds it a bit more upright.',
      'smooth my hair|hold on to my hat|do up my gown|tie gown|tie gown on|hold on to desk|hold on to table|grab hold of something':
        'You get hold of the desk. The desk has got hold of the *wall*. “I’ll stand over there,” says Mildred. She does; and the other side of the room begins to lean.',
      'hold on to my gown|hang on to gown|ring home|talk to geraniums':
        'You hold on to what you’ve got. “You might tuck it into your *socks*,” says Mildred. “The last Landfall had socks.”',
      'where did last landfall go|where did last one go|blown away where to|has anybody looked for him':
        '“He sent a card,” says Mildred. “It came in at the *window*. It only said *Norway*, and then a good many Ys.”',
      'what happens to crossed out ones|what happens to ones crossed out|why are they crossed out':
        '“They went out,” says Mildred. “At six. One *rules* them through. It’s so that nobody keeps dinner.”',
      'can hurricane be shy|are you shy|can storm be shy':
        '“I’m eight hundred miles across,” says Mildred. “There’s nowhere to *put* oneself.”',
      'must you be storm|who says you must be storm|is there rule written down':
        '“It’s on the *pencils*,” says Mildred. She shows you. *BE DREADFUL*, it says, and then there are teeth marks.',
      'six in morning or evening|morning or evening':
        '“In the *morning*,” says Mildred. “People are in. I’ve always thought that was the worst of it.”',
    },
    hall: {
      'hold mildred hand|hold her hand|take her hand|shake mildred hand|hold hands mildred':
        'You take Mildred’s hand. Your sleeve fills, as far as the *elbow*.',
      'grab piano|stop piano|catch piano|play piano|jump on piano|ride piano|sit on piano|duck|duck under piano|dodge piano|mind piano|get out of way':
        'You get down just in time. It goes over you, with its lid open. “You’ll find that it comes round on the *half-hour*,” says Augusta.',
      'catch shoe|grab shoe|take hymn book|catch hymn book|catch chalk|grab chalk|pick up shoe':
        'You put up a hand, and you’ve got it. It’s still pulling. You let it go again, as one does with a small *fish*.',
      'walk up to augusta|walk right up to augusta|stand next to augusta|go closer to augusta|touch augusta|shake her hand|shake augusta hand|step into middle|reach augusta|get closer|walk to head girl|step closer':
        'You try to walk straight up to her. You come out on the other side of the hall, next to a *trombone*. “One does,” says Augusta.',
      'get down norris|get down before break neck|get down from there|catch norris|pull norris down|help norris down|come down norris|tell norris to get down|get off curtain|norris get off curtain|off curtain before i come up':
        '“*Make* me,” says Norris. You hold up your arms. He looks at them; then he lets go, with all of himself, as though he’d been waiting for somebody to put up some *arms*.',
      'straighten umbrella|put umbrella straight|umbrella straight|straighten card|straighten clement umbrella':
        'You put it straight, too. It was straight. Mildred looks at you as one looks at a guest who has taken off their shoes without being *asked*.',
      'umbrella back|look at umbrella|touch umbrella|take umbrella|open umbrella|pick up umbrella|steal umbrella|fix umbrella|mend umbrella|turn umbrella right way':
        'You turn it the right way out. Mildred’s hand comes over your shoulder, and turns it back. “It’s his *best* one,” says Mildred.',
      'that’s horrible|that’s terrible|that isn’t great|it’s not honour|that’s not honour|people died|people lost homes|think of people|why be proud of that|that’s awful|that’s nothing to be proud of|shame on you':
        'It goes quiet. Even the chalk *listens*. “I polish them every Sunday,” says Augusta. “One has to do something with one’s *hands*.”',
      'clement is better|poor clement|i like clement|i like umbrella|clement sounds nice|clement was best|clement deserves portrait|hang umbrella|hang clement portrait|draw clement|i like clement best|i prefer clement|clement should have portrait|umbrella is best':
        'Mildred doesn’t say anything. But all the way down that wall the pegs begin to *hum*.',
      'thank augusta|curtsey|bow|salute|yes augusta|yes head girl|of course augusta|good evening augusta|hello augusta|good evening':
        '“You’re very *upright*,” says Augusta. “We’ll see how long that takes.”',
      'refuse to teach|i won’t teach her|she doesn’t want to howl|she doesn’t have to|leave her alone|it’s her choice|let her choose|stand up for mildred|defend mildred|she wants to be drizzle|tell augusta she wants to be drizzle':
        '“*Drizzle*,” says Augusta. She says it as other people say the name of a place where they were once on *holiday*. Then something breaks, and she turns to see to it.',
      'cover ears|fingers in ears|fingers in my ears|plug ears|cotton wool|earplugs|hands over ears|hold on to something|hold on tight|grab curtain|hold on to mildred|tie myself down':
        'You get hold of the curtain. So has *Norris*. “That’s mine,” says Norris, and moves up.',
      'paint over portrait|take down portrait|turn portrait round|break portrait|take down beatrix|tear down portrait|take portrait|steal portrait|throw portrait|smash portrait':
        'You lift the corner of a frame. On the wall behind it somebody has measured two children, with a pencil. *A*, it says, and *B*. B is on *tiptoe*.',
      'give norris something|shake hands norris|hello norris|ask norris to be quiet|be quiet norris|shut up norris|behave norris|tell norris off':
        '“You’re not my teacher till *Thursday*,” says Norris.',
      'go home|leave school|storm out|leave hall|run away|run for it|escape':
        'You turn round, and walk out, with dignity. You pass the piano. You pass Augusta. You pass the *piano*.',
      'join circle|run round|run in circles|round with piano|get carried away|fly round|spin with things|round with everything':
        'You let go, and go round. It’s not unpleasant. There’s a hymn book at your elbow, open at one that you *know*. Augusta turns her head, to see you go by.',
      'send note|write note|pass note to augusta|throw note|write letter to augusta|paper plane to augusta|send augusta note':
        'You write it on a hymn sheet, and let go. It gets to her at the third time round. She reads it, and puts it up her sleeve, where she has got *others*.',
      'salute portrait|bow to beatrix|talk to portrait|say hello to beatrix|touch portrait|hello beatrix|smile at beatrix|talk to beatrix':
        'You say hello to Beatrix. It’s a good portrait: the mittens follow you about the *room*.',
      'clean jam|lick jam|touch jam|wipe jam|wipe jam off wall|look at jam|clean wall':
        'It says NORIS. He has run out of *jam*.',
      'count pegs|look at pegs|read cards|read other cards|look at cards|who are others|other pegs':
        '*Dorothea. A hat. She brought it back. Ernest. Some washing, which was dry.* They go on as far as the kitchen. Somebody has dusted them, quite lately, when nobody was *looking*.',
      'this school is mad|school is crazy|you’re all mad|this place is mad|madhouse|this is insane|this is madness|this place is crazy':
        '“It’s *cyclonic*,” says Augusta. “One gets used to leaning.”',
      'stop calling her m|call her mildred|her name is mildred|use her name|say mildred|she has name|she’s called mildred':
        '“I know what she’s called,” says Augusta. She knows all six hundred. You can hear her not *saying* them.',
      'can’t have lighthouse|no lighthouse norris|leave lighthouse|lighthouse isn’t yours|leave lighthouse alone|not lighthouse':
        '“I’m only having it for a *minute*,” says Norris.',
      'whoa|wow|omg|oh my god|bloody hell|what hell':
        '“Yes,” says Augusta. “People generally say that on their way *past*.”',
      'here’s my bill|here’s bill|cash or cheque|you owe me|i want paying|here’s your bill|here’s my bill 340 quid|pay up|money for my roof':
        'It’s out of your hand at once. You have to wait until it comes round again, behind the piano. “I saw it go *by*,” says Augusta. “It looked very full.”',
      'fine thing to break|only umbrella|one umbrella|one umbrella terrifying|just umbrella|umbrella’s fine thing to break|only one umbrella':
        '“It was a very *good* umbrella,” says Mildred. It’s the nearest that you’ve heard her come to thunder.',
      'hang my hat on peg|hang up my coat|hang my gown on peg|hang my hat on empty peg|hang something on peg|use empty peg|hang up my gown':
        'You hang it up. At once there’s a card beneath it, in pencil, very small and neat. *Landfall. Came about a roof.* “They get lonely,” says Mildred, “if one *leaves* them.”',
      'nobody can stand you|nobody likes you any more|so nobody wants you|means they hate you|you mean nobody can stand you':
        '“It means that one’s *remembered*,” says Augusta. A pane of glass goes by, all by itself; and then the one from next to it.',
      'put peg on norris|peg norris up|hang norris on peg|hang norris up|peg on his nose|hang him on peg|hang norris on hook':
        'You hang him up, by the back of his jersey. He goes slowly round. “I’m *having* this,” says Norris; and he’s up there for a good ten minutes, being a coat.',
      'shut door|close door|close doors|shut doors|shut hall door':
        'You put your shoulder to it, and it shuts. The piano comes round, and opens it *again*.',
      'shout over wind|shout at augusta|raise my voice|can’t hear you|speak louder augusta|say that again louder':
        'You shout it. Augusta answers you in exactly the same voice as before. It’s the whole *hall* that leans in.',
      'stand still|stand very still|stand like augusta|stay still|copy augusta|don’t move':
        'You stand still. It takes a moment, and then the chalk begins to go round *you* as well. “Chin up,” says Augusta. “It’s mostly chin.”',
      'push norris|give norris push|swing norris':
        'You give Norris a push. He goes out over the piano, and back, and his face has forgotten to be terrible. “*Again*,” says Norris.',
      'clap for norris|applaud norris|well done norris':
        'Norris bows, upside down. Four marbles, a torch and a bread roll fall on the *floor*.',
      'mildred do sigh|do sigh|just sigh|try sigh':
        'Mildred sighs. It’s quite a small one. All the curtains are now on the *other* side of the windows.',
      'lose register|i lost my register|drop register':
        'The register’s going round with the hymn books. Augusta puts out a finger, and it opens at M, and stops *there*.',
    },
    roof: {
      'hold mildred hand|hold her hand|take her hand|shake mildred hand|hold hands mildred':
        'You take Mildred’s hand. Your sleeve fills, as far as the *elbow*.',
      'thank mildred|thank you mildred|sweetest thing ever|sweetest thing i’ve ever heard|thanks for looking after my flowers|thanks for looking after flowers|thank you for watering|thanks for geraniums|thank you|thanks|bless you|that’s so kind|that’s lovely|that’s so sweet|that’s beautiful|so sweet|how lovely':
        'Mildred does up a button that’s done up. “It was only *water*,” she says. It rains a little, on the far side of the chimney, where she thinks that you can’t see.',
      'give back cup|i don’t deserve cup|cup is yours|give her my cup|you should have cup|you deserve cup|cup belongs to you|give mildred cup|you won cup|it’s your cup|never won cups|never won those cups|didn’t win cups|i never won those cups':
        '“There’s a *cup?*” says Mildred. She has to sit down on the gutter. “What did they say? About the *soil?*”',
      'water with her|help her water|carry watering can|fill watering can|go down with her|help mildred water|hold watering can|hold watering can for her|hold watering can while she sits down':
        'You take the other side of the handle. She tips, and you tip. It’s a long way; you can’t hear it *land*. Then, down in the dark, somebody’s gutter begins to tick.',
      'pull her back|careful|don’t jump|get off edge|come away from edge|mildred come down|step away from edge|don’t fall|grab norris|pull norris back|hold norris':
        'You catch hold. “I’m *weather*,” says Mildred kindly. “It’s you who’d go down.” She moves over, so that you’re on the side with the *wall*.',
      'take norris to bed|put norris to bed|tuck norris in|go to bed norris|back to bed norris|bedtime|read norris story|tell norris story|tell him to go to bed|off to bed':
        '“Is there anything *under* it?” says Norris. “Not that I mind.” You say that you’ll look. He gives you the torch for it; it takes him two *tries* to let go.',
      'move geraniums|bring pots inside|bring pots in|take pots in|bring flowers inside|take pots inside|take in geraniums|bring plants indoors|dig up flowers|save geraniums|hide geraniums':
        '“I thought of that,” says Mildred. “But there’s the moss. One can’t ask moss to come *in*.”',
      'sit with her|sit down next to her|sit beside mildred|sit on roof|sit next to mildred|sit down|watch lights|watch porch light':
        'You sit down on the gutter next to her. Below you there’s one small yellow light, in all that dark. You’d only left it on because you couldn’t find the *switch*.',
      'teach her to arrive|how to arrive|tell her how to arrive|knock and wait|wipe your feet|tell her to ring bell|you ring bell|just knock|ring doorbell|knock gently':
        '“And then one *waits?*” says Mildred. “Outside? Until somebody comes?” She writes it down. She has never heard of anything so *brave*.',
      'read folder|read more|turn page|look at folder|look at drawings|read her notes|look at other pages|read other pages|nice drawings|you draw well|see whole street|let me see whole street|show me street|see rest of street':
        '*No. 12. Baby. Cries at four. Hum something low.* You look up. “It’s only the *chimney*,” says Mildred. “I go across the top of it.”',
      'tell augusta|report her|i have to report this|you’re not allowed|you’re in trouble|detention|you should be in bed|go to bed mildred|bed now|against rules':
        '“I know,” says Mildred. She holds out her wrists, in case there’s something that you put on them. She’s still got hold of the *can*.',
      'i do forget|i always forget|i’m busy|i’m unhappy|i am unhappy|bit of both|both|i’m just busy|i’ve been unhappy|i’m not unhappy':
        'Mildred turns to the page, and looks for a place, and adds something in pencil. She holds it so that you can’t *see*. But she has drawn the lamp again.',
      'cry|tears|i’m crying|wipe my eyes|tear up|start crying':
        'Something’s running down your face. Mildred puts out a finger, and looks at the end of it, as one looks at a *pearl*. “And you do that by *hand*,” says Mildred.',
      'rain on me|water me|sprinkle me|pour it on me|pour water on me|water my head|rain on my head|feel drizzle':
        'She tips the can over you. It’s so fine that it doesn’t seem to arrive. You only know by your eyelashes. “*Well?*” says Mildred. She has both fingers crossed on the handle.',
      'draw in folder|write in folder|add to folder|draw cat|add something|take pencil|draw something|draw myself':
        'You take the pencil, and next to number nine you put in the cat. Mildred bends over it until her hair has turned the *page*. “There’s a *cat?*” says Mildred. “Does it like to be dry?”',
      'wave at town|wave at my house|wave to street|wave down|say good night to street|wave':
        'You wave. It’s a silly thing to do: it’s your own porch, and you’re not *in*. The light down there goes out, and comes on again. “That’s only me,” says Mildred. “I was waving *back*.”',
      'ask norris what he’s scared of|norris are you scared|it’s ok to be scared norris|hold norris hand|hug norris|comfort norris|sit with norris':
        'Norris gets in under your gown. There’s a torch on in there, and a good deal of breathing. “I’m only seeing what it’s *like*,” says the gown.',
      'go home|go down to my house|sneak home|bring in my plants|take me home|carry me home|fly me home':
        '“I’d only get you there in *bits*,” says Mildred. She’s quite serious. She has done it with a deckchair.',
      'best gardener|good gardener|great gardener|green fingers|you have green fingers|wonderful gardener|you’re gardener':
        '“*Grey*,” says Mildred. She holds them out, to be fair.',
      'see them in daylight|come to visit|you can visit|visit any time|come for tea|you’re welcome any time|come round|invite her to tea|invite mildred':
        '“In the *day?*” says Mildred. “By the *gate?*” She has to hold on to the chimney. The chimney has to hold on to the roof.',
      'hold torch|take torch|borrow torch|shine torch|give me torch':
        'Norris lets you have the torch. He keeps hold of your *wrist*.',
      'pour it on norris|pour water on norris|water norris|sprinkle norris|watering can on norris|pour can on norris|take watering can and pour it on norris':
        'Norris stands under it with his eyes shut. “I’m not *growing*,” says Norris after a time. You look. His socks have come down, and there’s rather more of him than there was.',
      'start at other end|begin at other end|start with last house|start at end|start at other end then|begin at number forty|start from back':
        '“I’ve looked into that,” says Mildred. “Then it’s only number *forty* whom one hasn’t asked.”',
      'not only ninety miles|you’re more than that|not just storm|more than just storm|you’re not only ninety miles an hour|not only wind|not just wind':
        '“No,” says Mildred. “There’s about a *cupful* that isn’t.” She looks into the can, to see.',
      'tear drawing|rip up drawing|burn drawing|destroy folder|tear up folder|throw folder away|tear drawing up':
        'You’ve got hold of the corner. So has the whole of the sky. “It’s only that I should still *know*,” says Mildred. She smooths it out, beginning with the moss.',
      'ring everyone|wake everyone in street|wake street|wake pump lane|ring everyone in pump lane|ring their doorbells|wake them all up':
        'Mildred leans out a little. All down Pump Lane the bells ring, and the lights come on, from number one. “I only wanted to see if they were *in*,” says Mildred. The lights go off, in the same order.',
      'give norris watering can|let norris water|norris try watering':
        'Norris holds it out over the edge in both hands. One drop comes out. He watches it the whole way. “That was *me*,” says Norris.',
      'fold map|fold drawing|fold folder|fold street away|hide pump lane|fold map so pump lane is inside|fold page':
        '“It’s still *there*,” says Mildred. “It’ll only have a crease in it. Number seven can’t bear a crease.”',
      'rub out number nine|write mildred’s garden|rename number nine|write her name on it|rub out number and write mildred’s garden|write mildreds garden':
        'You write it in over the gate. Mildred reads it. She takes out the apostrophe, and puts it back a shade more *upright*; and then she can’t seem to leave it alone.',
      'i owe you|i owe you one|i owe you cups|owe you three cups|i owe you three cups|owe you everything':
        '“Oh, *no*,” says Mildred. “I had the evenings.”',
      'look under bed|check under norris’s bed|nothing under bed|check for monsters|look under norris’s bed':
        'You go down, and look. There’s a brick, a lighthouse made of egg boxes, and a sandwich, *in case*. You tell him that there’s nothing. “Good,” says Norris. “Did you look behind the *brick?*”',
      'borrow her boots|fix her boots|polish boots|give her my boots|give her wellies|pull up her boots':
        'They’re three sizes too small. “They were *kept*,” says Mildred. “One could tell. They’d been stuffed with newspaper, every year, with the *new* one.”',
      'smell flowers|smell rain|smell drizzle|smell wet soil|breathe in|sniff air':
        'You breathe in. It’s wet earth, and tomato leaves, and a gate. You had always thought that your own street smelled of nothing. It smells like somebody having just *left*.',
      'draw bigger porch|draw her porch|stay at my house|you could stay there':
        'You draw it. She looks at it for a long time. She rubs out one of the posts, and puts it a bit further over. “For my *elbow*,” says Mildred.',
      'have cup|you can have cup':
        '“It’s got a *lid*,” says Mildred. You hadn’t known that she knew. “I should only fill it.”',
      'nicest disaster|you’re nicest disaster|nicest storm':
        '“I’d be *severe*, by breakfast,” says Mildred. She has gone pink as far as the boots.',
      'norris go to bed|bed norris': '“I’ve *been*,” says Norris. “It was dark.”',
    },
    infants: {
      'rock clement|rock cradle|rock baby|rock third cradle|rock him to sleep':
        'You give the cradle a push. By the third time he has got the idea, and after that it’s the cradle that’s rocking *you*.',
      'pick up clement|hold clement|hold baby|pick up baby|cuddle baby|hold draught|hug clement|cradle clement|kiss clement|give clement to mildred|let mildred hold him|hand clement to mildred':
        'You pick him up. There’s nothing there, and it *wriggles*. You put him into Mildred’s arms; and her hair, that’s been west-north-west since the day she was born, lifts up, all round her, like grass.',
      'rock cradle|sing lullaby|sing to them|sing to babies|hum|hum lullaby|sing|tuck them in|tuck in baby|whistle|whistle to clement|sh|hush|sing them something|sing something':
        'You hum something. Eleven blankets go up; and eleven blankets come *down*.',
      'open umbrella again|umbrella again|do umbrella again|play with umbrella|make him laugh|make clement laugh|pop umbrella|do it again|again|tickle clement':
        'You do it again. Pop. He laughs as though it had never been done before by *anyone*. “He’ll go on till breakfast,” says Augusta. “I generally hide it behind a *peg*.”',
      'forgive augusta|it’s not your fault|not your fault|you were only child|you were child|it wasn’t your fault|you were scared|i forgive you|tell augusta it’s ok|she’d forgive you|beatrix would forgive you':
        '“She said, *keep my place*,” says Augusta. “At breakfast. I’ve kept it. I lay the *spoon*.”',
      'hug augusta|hold augusta|comfort augusta|put my arms round augusta|arm round augusta|embrace augusta|cuddle augusta':
        'You put your arms round Augusta. For once there’s nothing in the way. She weighs what a girl of seventeen weighs, who has carried a good many *sheets*.',
      'how could you|you lied|you lied to them|you lied to us|coward|you coward|that’s unforgivable|you killed beatrix|shout at augusta|shame on you':
        'Augusta nods at each word. It’s what she has been saying to herself, at the sink, for forty-two years. She seems to be glad of a *second voice*.',
      'hug mildred|hold mildred|comfort mildred|sit with mildred|sit on floor|sit down with mildred|hold her hand|sit next to mildred':
        'You sit down on the floor beside her. “He still can’t do the *low* one,” says Mildred. Her nose is running. “I’ll have to teach him *again*.”',
      'look for beatrix|find beatrix|call beatrix|beatrix cradle|change bernard to beatrix|write beatrix on card|write her name back|write beatrix|paint beatrix back|scratch off paint|scrape off paint|bring back beatrix|give name back':
        'You scratch at the paint with your nail. There’s an *x*, and a bit of an *i*. In the second cradle somebody who’s nobody but Bernard takes hold of your finger. You leave it at the *x*.',
      'tell everyone|tell whole school|tell all of them|wake everyone|tell others|take down portraits|turn portraits round':
        '“At breakfast,” says Augusta. She tries how it would go. “*Good morning*,” says Augusta. “*I hid.*”',
      'norris it’s ok|comfort norris|hug norris|hold norris|explain to norris|norris come here|pick up norris|tell norris he can come back':
        'Norris has gone along the cradles to the fourteenth. It isn’t made up yet. He gets in, to see if it *fits*. His feet hang out.',
      'lie down in cradle|look at mildred’s cradle|touch her cradle|mildred’s cradle|feel bed|look at her bed|smell pillow|turn down corner|look at thirteenth cradle':
        'You put your hand under the blanket. It’s warm. There’s a hot-water bottle, in a knitted *cover*. Somebody has been doing this every time, for each of them, at three in the morning, without ever saying.',
      'wow|oh my god|i can’t believe it|so they come back|they come back|reincarnation|that’s amazing|it’s him|it really is him|he’s back|clement came back':
        '“It’s only the quiet ones,” says Augusta. “One never *notices* them go. So one doesn’t notice that they’ve come.”',
      'cry|tears|i’m crying|wipe my eyes|start crying|sob':
        'You’re crying; so’s Norris; so are cradles four to *nine*. Augusta goes along the row. “There,” says Augusta, to each of you, and does up whatever there is.',
      'blow on them|blow gently|blow on clement|blow|blow kiss|blow on baby':
        'You blow, very gently, into the fourth cradle. It blows *back*.',
      'shut door|close door|close door quietly|don’t let them out|keep door shut|shut door quickly|keep them in|close boiler door|shut boiler door':
        'You pull the door to, behind you. There’s a soft bump against it, at the height of your ankles, and a second one. They’ve only just learned to *crawl*.',
      'count cradles|count them|look at other cradles|look at all cradles|read cards|read names|look at cards|who is dorothea':
        '*Dorothea. Ernest. Flora.* Ernest has got hold of a sock, and can’t think how one lets go. You knew him. He had your washing line, in *March*.',
      'get norris to stop|take umbrella from norris|give umbrella to clement|put umbrella in cradle|leave umbrella|hang umbrella over cradle|give clement his umbrella':
        'You hang it over the third cradle, by its handle. It goes round, slowly. Two small hands that aren’t there go *up*.',
      'tiptoe out|leave quietly|sneak out|leave them to sleep|go out quietly|be quiet|whisper':
        'You go on tiptoe. So does Norris. So does Mildred; and every slate on the roof lifts up half an inch, and is put down again without a *sound*.',
      'hello clement|hi clement|say hello to clement|hello baby|hello little one|hello little draught|hello clement it’s me':
        'Something very small comes up out of the third cradle, and looks into your left ear. It goes through, and looks out at the *right*. It’s delighted.',
      'take card off|take card|take card off new cradle|steal card|remove her card|hide card|take mildred’s card':
        'The corner of the sheet turns itself up again, as a bed does where nobody’s expected. You put the card back, rather fast. Mildred has seen. She squares it with the *edge*.',
      'augusta it’s your turn|your turn now augusta|you should go augusta|augusta should go|you could still go|it’s your turn now augusta go|go augusta':
        'Augusta looks at her shoes. They’re forty-two years old, and as good as new. “I’ve got the *spoons* to do,” says Augusta.',
      'tuck sheet in for mildred|make her bed|tuck in mildred’s sheet|tuck in sheet|straighten sheet|make mildred’s bed|tuck sheet in':
        'You do the corner. Mildred does it again after you, a little tighter. “If I’m to be *in* it,” says Mildred.',
      'rubbish ones live forever|being rubbish means you live forever|rubbish means you live forever|being useless is good|so doing nothing is best|i’d live forever|brilliant news for me':
        '“Have you ever turned anything *inside out?*” says Augusta. She’s looking at you with some hope.',
      'put norris in cradle|norris in cradle|norris get in cradle|tuck norris in|rock norris|norris go in cradle':
        '“I’m too *big*,” says Norris. His thumb has got half-way to his mouth. He looks at it, and bites it, to show you.',
      'you hid in boot room|hid in boot room|boot room really|hiding in boot room|augusta you hid in boot room|you hid augusta in boot room':
        '“I’d packed,” says Augusta. “I had a blanket, and a bun. I thought that I’d just wait until it was somebody *else*. And then it was.”',
      'rock yellow one|rock first cradle|rock yellow cradle|rock empty cradle|rock yellow one bit|push first cradle':
        'It’s stiff. It says *eek* going over, and nothing coming back. By the door Augusta’s shoulders have begun to go with it.',
      'write norris on card|make card for norris|card for norris|write his name on card|write norris|write norris on back|put norris on card':
        'You print it, nice and large. Norris breathes down your neck. “Put *The* Norris,” says Norris. He holds it against his jersey with both hands, the blank side *out*.',
      'door needs oil|oil door|oil hinges|squeaky door|grease hinges|that door needs oil|fix squeaky door':
        'You oil it, and it stops crying. At once all the others *begin*. It was what they went to sleep to.',
      'ok to be scared|it’s ok to be scared|allowed to be scared|everyone gets scared|anyone would be scared|ok to be scared forty two years nobody said':
        '“It wasn’t on the *timetable*,” says Augusta.',
      'tickle bernard|tickle baby|tickle draught|tickle them|tickle their feet|tickle one':
        'You tickle where you think that he’d be. The blanket kicks. Three floors up all the spoons fall *down*.',
      'honour my foot|some honour|honour my arse|that’s no honour|some honour that is|honour my foot augusta':
        '“It *was* my foot,” says Augusta. “I’d got it in the wrong boot. I could hear them calling A, and I couldn’t get it *off*.”',
      'adopt draught|adopt one|take one home|take draught home|keep draught|take clement home|adopt one of them|adopt draught my flat’s stuffy|adopt draught my flat is stuffy anyway':
        '“He’d want letting out, at night,” says Augusta. She looks you over. “Have you a *letter box?*”',
      'give back mittens|find mittens|where are mittens|put mittens in cradle|mittens|hold mittens':
        'Augusta gets them out of her blazer. They’re red, and on a string, so that one shouldn’t *lose* them. She puts them on. They come as far as her knuckles.',
      'come here sit down augusta|augusta sit down|you were frightened that’s all':
        'Augusta sits down, on the floor, with her blazer on. She has never been seen to. Over her head the piano, which had come to look for her, goes back the way it came.',
      'yellow sheet|hand on yellow sheet|touch first cradle|touch yellow sheet':
        'The sheet’s cold. It’s been ironed; one can tell that it has been ironed every Sunday. Under the pillow there’s a *sausage roll*, from some time ago.',
    },
    step: {
      'hug mildred|hug her|hold mildred|hold her tight|goodbye mildred|say goodbye|kiss mildred|give her hug':
        'You put your arms round her. They don’t go round any more. They go round about as much as one *county*.',
      'button her coat|wrap scarf round her|wrap my scarf round her|scarf round her|do up her coat|fix her collar|check her buttons|give her scarf|give her my scarf|wrap her up|give her my gown|give her sandwich|packed lunch|give her my hat|straighten her collar':
        'You do up the top one again. It pings off, and goes out over the sea; and, a good while later, somewhere in *Denmark*, a dog begins to bark.',
      'tell her it’ll be ok|you’ve got this|got this mildred|you’ll be fine|i believe in you|you’ll be great|you can do it|good luck|good luck mildred|i’m proud of you|be careful|take care|don’t be afraid|encourage her|wish her luck':
        '“Thank you,” says Mildred. She writes it down. Then she sees that she has given you the *folder*; so she writes it on her hand.',
      'give her folder|give folder back|keep folder|read folder|hug folder|take folder|promise to water flowers|i’ll water them|i’ll look after flowers|promise to look after street|i’ll look after them':
        '“Not on the *leaves*,” says Mildred. “Not in the sun. And if it’s the fern, you needn’t do anything. One only goes and *stands* there.”',
      'ring bell|pull rope|take bell rope|take rope from augusta|grab rope|stop bell|hold rope|cut rope|steal rope':
        'You put out a hand for the rope. Augusta doesn’t give it to you, and she doesn’t pull it. “I always look at the *clock*,” she says. “So as not to see their faces.”',
      'hold norris|hug norris|take norris by hand|comfort norris|take norris hand|hold norris hand|pick up norris|pull norris off':
        'Norris gives you one hand. The other stays in Mildred’s belt. It makes you all three a bit like a *washing line*.',
      'shout to town|warn street|shout to people|wave at house|take in washing|warn number four|wave at porch light|shout down|wake street|warn people':
        'You shout it down, with your hands round your mouth. It’s Mildred who *carries* it. At number four a light comes on; and somebody in a dressing gown looks up, and feels for rain.',
      'breathe|breathe slowly|deep breath|breathe out slowly|tell her to breathe|little by little|breathe out little|let out little|little at time|slowly|do it slowly|let out small bit':
        'She tries it, through her nose. One slate comes off the school, turns over twice, and lies down on the grass without a *chip*. “Oh,” says Mildred. “But that was *nice*. I’d only need somebody to go on saying it.”',
      'take down my bill|tear up bill|forget bill|never mind roof|i don’t care about roof|forget about my roof|it’s only roof|roof doesn’t matter':
        'You take what’s left of the bill, and let it go. It’s off, over the water, like a thing that’s been told it *may*.',
      'count to ten|wait|look at sea|look at sky|hold my breath|say nothing|close my eyes|look down':
        'Nobody says anything. It’s that yellow minute, when all the birds have stopped. You’d always spent it under the *table*.',
      'stand by augusta|stand beside augusta|go to augusta|look at augusta|take augusta hand|hold augusta hand|hug augusta|stand next to augusta|talk to augusta|comfort augusta|ask augusta for help':
        'You go and stand in the smooth place by the wall, next to her. It’s just wide enough for *one*. “You do see very well from here,” says Augusta. “I’ve never been sure what I was *saving* it for.”',
      'cry|tears|i’m crying|start crying|wipe my eyes':
        'The wind dries it before it’s got as far as your chin. “I’ll have that with me, then,” says Mildred. “That’s *one*.”',
      'pin note on her|write label|write note for town|label her|pin label|give her note|write letter to town|write sign|note on her coat':
        'You write it on the back of your bill, and pin it to her coat. *Please be patient. She is looking for number nine.* Mildred reads it upside down. Her chin *goes*.',
      'tie rope to her|tie her to school|tie string to mildred|tie rope|tie her down|rope|tie her to gate|tie myself to her':
        'You tie your belt to hers. It’d hold a kite. “That’s very *firm*,” says Mildred kindly. Behind you the gatepost has begun to come along.',
      'jump|jump off|jump first|step off|i jump off step|jump off step|leap':
        'You’ve one foot over it. Three people have got you by the gown. “You’re not on the *list*,” says Augusta; and her voice isn’t quite as low as usual.',
      'sing|sing song|sing to her|hum|sing together|school song|sing school song':
        'You begin, and they all join in. It’s the school song. It has only the one line: *Mind the piano*. They do it as a *round*.',
      'offer tea|hot drink|thermos|give her soup|breakfast|give her breakfast|sausages|give norris sausages|have breakfast first':
        'You’ve a flask. Mildred has a mouthful, and holds it out to Augusta; and Augusta, who never has anything before the bell, drinks it to the *bottom*.',
      'salute|bow|salute mildred|curtsey|clap|applaud|cheer|three cheers|hip hip hooray':
        'You do it properly, all three of you. “It’s only *weather*,” says Mildred. She’s had to take hold of the gate.',
      'i’ll miss you|miss you mildred|i’m going to miss you|we’ll miss you|don’t want you to leave|i’ll never forget you':
        '“I’ll be all *round* you,” says Mildred. “For about a week.”',
      'left at church|remember left at church|remember to turn left|turn left at church|tell her way|give her directions':
        '“Left at the church,” says Mildred. Her lips go on moving. “Which is left,” says Mildred, “if one’s *round?*”',
      'share it|share it between us|split it|each take some|we could share it|take some each':
        '“It’s no good giving it to people,” says Mildred. “They only slam things.” She doesn’t look at Augusta. It takes her a good deal of *trouble*.',
      'be brave augusta|augusta be brave|encourage augusta|augusta you can do it|tell augusta to be brave|ask augusta to be brave':
        '“I’ve said that to six hundred of them,” says Augusta. She has taken off one shoe. She doesn’t seem to know that she *has*.',
      'be gentle|be gentle with them|go easy|be kind to them|go gently|be kind|gently':
        'There’s a daisy by the step. Mildred bends down, and breathes on it. It bows, and comes *up* again. “I’ve been practising,” says Mildred.',
      'release her norris|norris release her|get norris off her|pull norris off her|take norris hands off her':
        '“You let go *first*,” says Norris. You look down. You’ve got her by the other sleeve.',
      'know every house|you know every house|you’ve drawn every house|know them all by heart|you know them all|you won’t hurt them|mildred you know every house|won’t hurt anyone':
        '“I know where they keep the *spare keys*,” says Mildred. “That’s just what frightens me.”',
      'put some in my coat|take some in my coat|take some in my pockets|take some of it in my coat|put some wind in my coat|can i take some in my coat':
        'You hold your coat open. She puts in a very little, with two fingers. You’re a yard up, and going slightly towards Denmark, before Norris can get hold of a *shoe*.',
      'all go together|everyone go small|one after other|all of you go small|what if all of you went small|all of you went one after other|whole school goes':
        '“Somebody’s got to do the *sausages*,” says Norris.',
      'push augusta|shove augusta|nudge augusta|give augusta push|push her off step|push augusta gently':
        'You give her a small push. She goes forward by an inch, and stops, and looks at the inch. “That’s the furthest that I’ve *been*,” says Augusta.',
      'thank you for geraniums|thanks for geraniums|thank you for watering|thank you for flowers|thanks for watering them|thank mildred for geraniums':
        '“They did it *themselves*,” says Mildred. “I only told them that they could.” For as long as it takes her to say it the slates stop humming.',
      'norris hold on|hold on tight norris|hold belt norris|don’t let go norris|keep hold of belt|hold on tight to belt|norris hold on tight to that belt':
        '“I *am*,” says Norris. Both his feet are off the ground. It isn’t he who’s doing that.',
      'fold bill into boat|paper boat|make paper boat|bill into boat|fold my bill into boat|fold it into boat':
        'You put it down on the air, just off the end of the step, and it sails. It goes away over Lower Thripp with *To one roof* along its side, like something that has been *paid*.',
      'hold her other side|hold on to her other side|hold her other arm|take her other arm|hold on to other sleeve|grab her other side':
        'You take hold of the other sleeve. With all of you on her Mildred comes down by an inch. “That’s very *kind*,” says Mildred, as you go up again together.',
      'lose my house|only going to lose my house|my house will be gone|i’m going to lose my house|take your time i’m only going to lose my house':
        '“I’ll go on *tiptoe*, past yours,” says Mildred. “I’ve never managed it. But I’ll go on it.”',
      'raincloud for washing|blow raincloud|rain on washing|wash their washing|rinse their washing|blow them raincloud|rain on their socks':
        'Mildred puts out one finger. Far down there, over the one garden, something small and grey does the *collars*.',
      'pour her through can|pour her out through can|use watering can|mildred through watering can|give her watering can|pour her out through watering can':
        'You hold out the can. Mildred gets one sleeve in, as far as the elbow, and it begins to *sing*. “I think that I’m a size larger,” says Mildred.',
      'tie her to piano|tie mildred to piano|piano as anchor|anchor her|tie her to something heavy|use piano as anchor':
        'You tie her to the piano. So now you’ve a storm, with a *piano* on. “Do mind—” says Augusta; and for once she leaves it there.',
      'set clock back|turn back clock|stop clock|put clock back hour|change clock|set clock back hour|turn clock back':
        'You put it back an hour. It goes dark again, out of *politeness*. But one can see that it’s only holding its breath.',
      'norris howl|tell norris to howl|let norris howl|norris howl for her|norris you howl|norris howl so she doesn’t have to':
        '“*Wooo*,” says Norris. A long way down a dog lifts its head, and puts it back on its paws. “That was my *quiet* one,” says Norris.',
      'read last page|read questions|ask last question|answer her question|answer question forty|answer her questions':
        'You turn to the second question. *Do people mind?* “Not if it’s you,” you say. Mildred feels for her pencil. She hasn’t one; and so she has to *remember* it.',
      'give mildred hug':
        'It’s like putting your arms round a tent, on a hill, with somebody in it. After a bit the ropes go *slack*.',
      'let bit out|let bit out on me|let some out on me':
        'She undoes the top button. You’re wet to the skin, and your hat’s in Holland. “Was that *rude?*” says Mildred. But her heels have come down on to the stone.',
      'tell number four about washing|washing at number four':
        'Norris cups his hands. “*WASHING!*” howls Norris. Far down there a back door opens, and somebody runs out in a nightdress. He looks at his hands. “I did that,” says Norris.',
      'come to tea in what’s left|come to tea|promise to come to tea': '“I’d bring a *wall*,” says Mildred.',
    },
  },
};
