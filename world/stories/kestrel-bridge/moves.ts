/*
 * Holds the fixed replies the player gets for typed moves in one story, as pure data with no
 * logic, conditions or state. Each entry pairs a key, made of alternative phrasings joined by "|",
 * with the one line of prose that answers them all. Entries under `tale` are tied to no particular
 * scene, while those under `scenes` are grouped by scene id, so the same move can be answered
 * differently as the plot advances. For example, "set timer" gets a reply about eight fifty-nine
 * in `opening` and a different one, spoken by Wren, in `wren`. The imported type is erased at
 * compile time and only checks the shape.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Each key is one string to the compiler, so a phrase repeated inside two different keys raises no
 * error: "breathe" sits in both `tale` and `wren` with different replies, and this object sets no
 * precedence between them. Phrases are lowercase, mostly without articles, and use the curly ’,
 * which also keeps the single-quoted literals from ending early; a straight apostrophe would make
 * a different string. Asterisks in replies come in pairs around stressed words. The box’s own
 * speech is wholly inside them, so its stressed word is left outside instead, as in “*Is it like*
 * left?”.
 */
export const kestrelBridgeReactions: StoryReactionsToPlayer = {
  tale: {
    'label on box|read label|read the box|writing on box':
      '*THIS WAY UP*, it says, with an arrow. Next to that there’s another arrow, very faint, drawn from the inside. It’s pointing at *you*.',
    'look under seat|under the seat|search under seat':
      'Taped under the seat: a flare, a ferry ticket, and a child’s drawing of a heron.',
    'look behind us|look back|out of back window|look out back':
      'You look back. There are two of them, and they have excellent lane discipline. It is much worse than shooting.',
    'look for catch|find catch|underside of box|turn box over|look underneath box':
      'There is a catch on the underside of the box. It is on the inside.',
    'open glove box|glove box|glove compartment|look in glove box':
      'There’s a map of Lisbon, a great many parking tickets, and a wedding invitation. It’s *his*.',
    'look at clock|check time|look at dashboard|check clock':
      'It has a sticking plaster over it. You lift one corner, and look. You put it *back*.',
    'hug box|cuddle box|arms round box|hold box tight|kiss box|pat lid|stroke lid|snuggle box|squeeze box|rub lid|hug box so it doesn’t slide|hug it|cuddle it|hold on to box|hold on to box with both arms|hold box with both arms|cling to box':
      'You put both arms round the box. The hum goes down to where purring is kept.',
    'sing to box|hum to box|hum back|hum along|hum with it|sing box lullaby|hum same tune|copy hum|sing it song|hum it|hum it lullaby|hum lullaby|lullaby':
      'You hum the two notes back. There is a pause. The box does them again, with your mistake in.',
    'give box name|name box|call box bob|i’ll call you|call it kevin|name it|box needs name':
      'You try a name on it. The hum goes round it once, as a cat goes round a cushion, and does not quite sit down.',
    'knock on box|tap box|shake box|rattle box|bang box|knock lid|poke box|flick box':
      'You knock on the lid, twice. From the inside, after a moment, somebody knocks back: twice, and then once more, to keep the conversation going.',
    'coat box|wrap box in coat|keep box warm|blanket box|jacket box|scarf box|coat over it|jacket over it|put my jacket over it|blanket over it|put my jacket over box':
      'You wrap your coat round the box. It is a good deal warmer than you are. It hums up through the collar, like somebody saying *no, no, you have it*.',
    'feed box|give box sandwich|give box biscuit|box hungry|crumb box|box crisps|give box drink':
      'You put a crumb on the lid. It stays there. A while later it is still there, but somebody has moved it to the exact middle.',
    'tell box it’s ok|reassure box|comfort box|box you’re safe|be nice to box|don’t be scared box|whisper to box|calm box':
      'You tell the box that it’s going to be all right. It hums in the key of somebody who has heard that before, in a van.',
    'tell joke|knock knock|tell dax joke|make wren laugh|make them laugh|crack joke|funny story':
      'You tell the one about the two parrots. Dax’s face does not move. Wren has to mute herself. A good deal later, all on its own, the box hums up at the end.',
    'keep box|sell box|steal box|run off with box|box on ebay|box for ourselves|sell it|take box home':
      '“What would we *get* for it?” says Dax. The box stops humming. “No,” says Dax. “Sorry. I was only asking.”',
    'good driving|nice driving|well driven|dax you’re amazing|thank dax|thanks dax|dax is best driver|great driver|nice one dax|well done dax|dax legend|dax you’re legend|dax hero|dax brilliant|dax you’re brilliant|brilliant driving|nice driving dax|good driver|drive like god|drive like':
      '“Tell my *examiner*,” says Dax. “He walked home.”',
    'thank wren|thanks wren|wren you’re amazing|wren you’re the best|good job wren|love you wren|wren is great|wren legend|wren you’re legend|well done wren|wren you’re brilliant|wren brilliant':
      '“Stop it,” says Wren. “I’ve got *lenses* in.”',
    'hug dax|hand on dax shoulder|pat dax|fist bump dax|high five dax|dax shoulder|dax arm|squeeze dax|high five|give high five':
      'You put a hand on Dax’s shoulder. It is like a hand on a warm engine. He doesn’t say anything, in fourth.',
    'panic|panic attack|can’t breathe|heart racing|i’m freaking out|hyperventilate|losing it|deep breath|breathe':
      '“In for four,” says Wren. “Out for six. *That’s* it. I do it for bin day.”',
    'feel sick|car sick|throw up|puke|going to be sick|vomit|i’m gonna be sick|hurl|gonna hurl|going to hurl':
      '“Glovebox,” says Dax. “There’s bags. She used to be an ambulance. There’s bags for *everything*.”',
    'selfie|take photo|take picture|film this|take video|post this|live stream|selfie with box|take selfie|take selfie with box|photo of box':
      'You take it. It is three smears and an elbow. The box has come out beautifully.',
    'call my mum|text mum|ring my wife|phone home|call my boyfriend|text my girlfriend|ring my dad|call my husband|text my friend':
      '“I’ve done it,” says Wren. “I put *working late*. I put a kiss. I put the *small* kiss, I’ve seen how you two do it.”',
    'quit my job|resign|not paid enough|want pay rise|i want raise|worst job|hate this job|danger money|want more money|more money for this|need more money|want bonus|bonus|i want bonus':
      '“There’s a form,” says Wren. “You’ve got to hand it in in person. Nobody’s ever found out *where*.”',
    'my dad died|my mum died|i lost someone|my gran died|my friend died|my brother died|lost my dad|miss my mum|my grandad died|passed away':
      '“What did they *drive?*” says Dax. He wants to know. He listens to the whole of it, down to the colour.',
    'got kids|my daughter|my son|my baby|baby at home|i’m pregnant|kids at home|i have kid|i’m dad|i’m mum|two year old|year old at home|four year old|kids':
      '“Facing *backwards*,” says Dax. “Till they’re four. People think that it’s two.” He means the car seat. He means it more than he has meant anything tonight.',
    'it’s my birthday|birthday today|happy birthday':
      'Dax feels in his jacket, without looking, and passes you a lollipop. It says on the stick what it’s for. It is for being *brave*.',
    'i’m nurse|i’m paramedic|i work in hospital|i’m doctor|work nights|worked nights|i drive bus|i’m driver too':
      '“*Nights?*” says Dax. That is all. It is the longest talk about himself that he has had since Easter.',
    'drink after this|pub after|go for beer|buy you drink|dinner after|buy you dinner|party after|breakfast after|first round on me|go for pint|pint after this|all go for pint|pint|need drink|could do with drink|need beer|kebab after|kebab|get kebab|food after this':
      '“There’s a van by the depot,” says Dax. “Does a roll. Opens at four.” He clears his throat. “It’s got *awnings*,” he says, in the direction of Wren.',
    'dance|chair dance|do little dance|dance with box|wiggle|boogie':
      'You dance, from the waist up. Dax does not. One of his fingers does.',
    'pray|say prayer|cross myself|god help us|dear god':
      '“Who’ve you *got?*” says Wren. “Only I’ve had a candle on since ten.”',
    'fuck|shit|holy shit|oh my god|bloody hell|what the hell|what the fuck|jesus christ|omg|fucking hell|oh god|crap|damn':
      '“*Language*,” says Wren. “It repeats things.”',
    'wren’s fault|blame wren|don’t trust wren|wren can’t be trusted|not trust wren|wren got us into this|your fault wren':
      '“No, that’s *fair*,” says Wren. It is worse than if she had argued.',
    'open glovebox|check glovebox|search car|glovebox|look in glovebox|search for weapon|look for useful|rummage|glove compartment|look in glove compartment|check glove compartment':
      'You go through the glovebox. Bandages; a torch; one very small wedding invitation; and eleven parking tickets, all paid.',
    'sunglasses|put on sunglasses|look cool|put shades on|shades':
      'You put on your sunglasses. It is nearly eleven at night. The box hums something with a saxophone in it.',
    'close my eyes|sleep|take nap|shut my eyes|go to sleep|cover my eyes|fall asleep':
      'You shut your eyes. It is exactly the same, with more *listening*.',
    'just courier|only courier|not my problem|only deliver|i only deliver parcels|didn’t sign up for this|just delivery':
      '“That’s what it says on *my* jacket,” says Dax. “Only in reflective.”',
    'you sound hot|sexy voice|flirt with wren|you sound lovely wren|nice voice wren|love your voice|wren has nice voice':
      '“It’s the *compression*,” says Wren. For the next two streets every left is a good deal lower than it was.',
  },
  scenes: {
    opening: {
      'you know what’s in it|you know what is in it|you know what’s in box':
        '“I know what it *does*,” says Wren. “It remembers. You can have the rest at six minutes.”',
      'are they together|are those cars together': '“They’ve got the same *air freshener*,” says Dax.',
      'who gave us this|who gave us this thing|who gave us box|who is client':
        '“A client,” says Wren, much too fast. “A *small* client.”',
      'nine minutes until what|what happens in nine minutes|until what|what’s in nine minutes':
        '“Until you’re on the bridge,” says Wren. “You want to be on it *before* then. You’d sort of like to be off it, as well.”',
      'didn’t touch|never touched|not touch it|haven’t touched|wasn’t me|didn’t touch anything|no i never|didn’t lay finger on it|no finger on it|hands off|haven’t laid finger|never touched it honest|honest never touched|honestly didn’t touch':
        '“Okay,” says Wren. “*Okay*. Then why’s it doing your ringtone?”',
      'i licked it|i kissed it|i sat on it|i sneezed on it|dropped it|spilled coffee on it|sat on box|sneezed|sneezed on it|might have sneezed|lick box|taste box':
        '“You *what*,” says Wren. Keys. “There’s a menu. There’s— no. It hasn’t *got* one for that.”',
      'it’s warm|it’s humming|it’s ticking|it’s alive|box is warm|box is humming|box is alive|box moving|it’s vibrating|really warm|it’s really warm|warm|vibrating in my lap|vibrating|buzzing|it’s buzzing':
        '“*Warm* warm,” says Wren, “or *phone* warm?” The box gets a little warmer, to help.',
      'seat belt|buckle up|fasten belt|strap in|put my belt on|belt up|seatbelt|buckle seatbelt|put my seatbelt on|pull seatbelt tight|seatbelt tight|tighten seatbelt':
        'You find one half of the belt. You find the other. They have not met for some time, and there is a good deal to get over.',
      'buckle box|belt round box|strap box|seat belt box|secure box|belt box|tie box down|seatbelt round box|seatbelt on box|put seatbelt round box|put seatbelt on box first|seatbelt box':
        'You do a belt up round the box. The hum sits up very straight, like somebody who has been told that he’s big enough for the front.',
      'grab handle|hold on tight|hang on|brace|hold on to seat|grab door|cling to seat|hold on for dear life|clutch door handle|door handle|clutch handle':
        'You get hold of the handle over the door. It comes away. There are four more in the footwell.',
      'middle finger|flip them off|wave at cars|moon them|stick tongue out|wave behind|rude gesture|wave at them|give finger|flip car bird|flip bird|flip the bird|flip off car|lean out|shout at cars behind|shout abuse at cars|swear at cars|give guys behind us finger|guys behind finger|finger behind':
        'You do it, through the back window. The nearer of them flashes his lights, once, politely. The other one writes something down.',
      'throw sandwich at them|throw at cars|throw something out|throw stuff|throw shoe|throw at windscreen|drop nails|oil slick|throw map':
        'You wind the window down, and throw what there is. It is a road atlas. It opens on the windscreen behind you, at a nice bit of coast, and for half a mile they follow that.',
      'get down|duck|lie on floor|head down|hide in footwell|hide behind seat|hide|crouch down|duck down|duck in my seat|duck down in my seat|slide down seat|crouch floor|crouch on floor of car':
        'You get down in the footwell. It is peaceful there. There is a sweet wrapper, and a baby’s sock, and the box, which has come down, too.',
      'put box down|box on floor|box in boot|push box away|box off my lap|put it back on seat|put box next to me|box next seat|box beside me|put it next to me|wedge box|box feet|box between my feet|box knees':
        'You put the box back on its own side of the seat. “Left,” says Wren, and it is in your lap. “Right,” says Wren, and it goes, and comes back. It doesn’t seem to be the corners.',
      'turn right|go right|take next left|take next right|i know shortcut|know short cut|go left|turn left|that way|left left|left|right right|go straight':
        '“There’s *two* of you now,” says Dax, with feeling.',
      'call me honey|don’t call me honey|not your honey|honey': '“Sorry,” says Wren. “It’s on a *key*. It’s F7.”',
      'hack lights|turn lights green|change lights|wren lights|pay off lights|bribe lights|make lights green|green light|hack traffic lights|traffic lights':
        '“I’ve *done* that one,” says Wren. “It’s red again. It’s like being at an auction.”',
      'ear to box|listen to box|ear on box|ear against box|listen closely|lean in listen|ear lid|put my ear against lid|ear it|press ear|press my ear up|my ear up to it':
        'You put your ear to the box. The hum stops. You have the strong impression of something on the other side, with its ear to *you*.',
      'smell box|sniff box|sniff it':
        'Warm dust, and pine; and then, when you have your nose right up against the box, and a long way in, somebody’s birthday.',
      'set timer|stopwatch|start timer|set alarm|countdown|count down|check time on my phone|check how long on phone|look at phone clock':
        'You set the timer on your phone. It says eight fifty-nine. It is a mistake to have it on *loud*.',
      'i touched it|maybe i touched it|touched it little|yes i touched it|might have touched|i did touch it|sorry i touched it|it touched me|only touched it little bit|touched it once|touched it by accident|brushed against it|only touched it|it was slippery|slipped out of my hands|accident':
        '“How many *fingers?*” says Wren. She sounds like somebody with a chart.',
      'hold it still|hold box still|keep it steady|hold it so it doesn’t get bumped|cushion box|protect box from bumps|stop it bumping|hold it still so it doesn’t slide':
        'You hold it still, all the way round a roundabout. You had never really known what the rest of you was for. It’s *padding*.',
      'grab wheel|grab steering wheel|take wheel|let me drive|i’ll drive|pull wheel|steer car':
        'You get a hand on the wheel. Dax doesn’t push it off. He drives with it, as one does with somebody’s small boy on one’s lap, as far as the *lights*.',
      'that was one wheel|on one wheel|one wheel|only one wheel|use all four wheels|drive on four wheels|we have four wheels':
        '“It’s a *good* one,” says Dax.',
      'don’t panic wren|you’re doing great don’t panic|wren calm down|wren stay calm|wren you’re doing great|you’re doing great wren|stay calm':
        '“I’m not panicking,” says Wren. “I’m *alphabetising*.”',
      'i’m fine thanks for asking|i’m fine thanks|thanks for asking|nobody asked if i’m ok|i’m ok by way|fine thanks for asking everybody':
        '“You’re a hundred and four over sixty,” says Wren. “I’m in your *watch*.”',
      'dax breathe|tell dax breathe|dax you can breathe|dax relax|tell dax relax|dax can breathe':
        '“I do it on the *left-handers*,” says Dax.',
      'define touch|define touching|what counts as touching|what counts as touch|does my lap count|what do you mean by touch|touch how':
        '“With a *thumb*,” says Wren. “Elbows are a different form.”',
      'decoy box|throw different box out|throw another box out|throw decoy out|fake box|throw different box|throw out empty box|use decoy':
        'You throw out the first-aid tin. The nearer car brakes. A man gets out of it, in a very good coat, and puts the tin to his *ear*.',
      'hold it up so they can see|show box to car behind|hold it up so car behind can see|hold box up to back window|show them box|wave box at them|car behind see it’s breakable':
        'You hold it up in the back window. Both of the cars drop back by ten yards, and put on their *hazard lights*.',
      'shut up it’s trying to sing|everyone shut up|be quiet all of you|shut up all of you|let it sing|shh it’s singing|quiet it’s singing|it’s trying to sing':
        'Everybody shuts up. It’s the first street tonight without a word in it. The box gets as far as the *chorus*, and loses its nerve.',
    },
    market: {
      'ask box|talk to box|speak to box':
        'You ask it. It hums the question back to you, note for note, with the end turned *up*.',
      'read street signs|street sign|look at street':
        '*ASH STREET*, you read. *ASH STREET. ASH ST.* “It’s a long one,” says Dax, taking the end off it.',
      'move crates|shift crates|is that your goose|run ahead and move crates|excuse me madam':
        '“It’s *his* stall,” says the woman, and points at the goose. You shift the crates to the left. The goose watches you do it, and has his own views on *left*.',
      'horn|honk|beep horn|sound horn|shout move|get out of way|warn people|lean on horn|yell move|yell get out of way|shout out of window|honk horn|beep|press horn':
        'You lean over, and lean on the horn. All along the kerb people step back; and one, with a tray, steps *forward*, and asks whether you want sauce.',
      'wave at tram|wave at driver|wave passengers|blow kiss tram|hello tram|wave to people':
        'You wave at the tram. A small girl on it waves back; and then, one after another, the whole of the left-hand side.',
      'buy noodles|order noodles|get food|buy food|buy dumplings|buy snack|get takeaway|order food|grab dumpling|grab dumpling on way|steal dumpling|steal snack|eat noodles|noodles|grab noodles|take noodles|noodles as we pass':
        'You hold a fiver out of the window. Then it isn’t there, and there is a hot paper bag, and *change*.',
      'jump red light|run red light|ignore lights|through red|jump lights|run lights|skip light':
        '“It’s only a *colour*,” says Dax.',
      'mirrors off|rip mirror off|break mirrors|kick mirror off|take mirrors off|pull mirror|snap mirror':
        'You get hold of the mirror on your side, and pull. What you get is a good look at yourself, pulling.',
      'flag down tram|hail tram|stop tram|catch tram|board tram|take tram|jump on tram|jump on tram with box|climb on tram':
        'You put your arm out. The tram rings twice, which means *full*.',
      'another way|other way|go round|u-turn|turn around|reverse|find another road|different route|take canal|go around market|around market|avoid market|find other way|turn round|turn back':
        '“I’ve got a swimming pool,” says Wren, “a car wash, or the *canal*.” Dax thinks about the canal for longer than you would like.',
      'drive on pavement|sidewalk|use pavement|up steps|jump over tram|ramp|mount kerb|drive down stairs':
        '“There’s a *pram*,” says Dax. You look. It is a quarter of a mile off, and folded, in a shop window.',
      'close my eyes|cover my eyes|hide my face':
        'You put your hands over your eyes. There are gaps. In the gaps there is a tram.',
      'go on foot|run on foot|get out and walk|leave car|take bike|steal bike|steal moped|steal scooter|get out run|run with box|get out run with box|jump out and run|ditch car|ditch car run|abandon car|leave car behind':
        '“You’d *be* there by now, on a bike,” says Wren. “Don’t tell him that I said so.” “I’m in the *car*,” says Dax.',
      'you can do it|trust you dax|you got this|believe in you dax|i trust you dax|come on dax you can do it|dax go for gap':
        '“Don’t *believe*,” says Dax. “Lean.”',
      'shout sorry|sorry everyone|apologise to people|sorry to people|say sorry|sorry|sorry to stall owners|sorry to stalls|sorry market|shout sorry out of window|yell sorry out of window|yell sorry whole way':
        'You shout that you’re sorry, out of the window, at fifty. It gets to each of them a little after you do.',
      'throw money|throw cash|leave money|pay for damage|money out of window|throw coins':
        'You throw a handful of notes out behind you. Two hired cars have a difficult moment with themselves.',
      'hold box up|show box lights|let box see|box window|lift box up|show box market':
        'You hold the box up to the glass. Shop signs go by, red, yellow, red. It hums them, in order.',
      'lean|suck belly in|make myself small|lean left|lean right|lean over|suck in stomach|make myself thin|breathe in make myself thin':
        'You lean. So does the box. So, in your ear, does somebody’s office chair.',
      'tram tram|look out tram|watch out tram|mind tram|dax tram|tram dax look out':
        '“I *know*,” says Dax. “It’s the only thing out here that’s going where it says on the front.”',
      'people in there careful|there are people|there are people in there|careful people|mind people|watch out for people|don’t hit anyone|don’t hurt anyone|don’t hit people':
        '“I see them,” says Dax. “That one’s going to step back. That one’s got a bad knee. That one’s my *barber*.”',
      'shout baby coming|yell baby coming|baby coming|baby on board|yell emergency|pretend i’m in labour|pretend to have baby|shout ambulance':
        'You put your head out, and yell that there’s a baby coming. A whole street flattens itself against its own noodles. “*Congratulations!*” calls a man with a tray of eels.',
    },
    'excuse-me': {
      'you’re a person|you’re alive|you can think|you’re not a box':
        '“*Am I?*” says the box. It gets so warm that you have to move your *knee*. “*Does anybody know?*”',
      'hello box|hi box|nice to meet you|pleased to meet you|hello there|hey little guy|hello little one|hi there|hello back|say hello back|hiya little guy|hiya|little guy':
        '“*Nice to meet you*,” says the box. It says it four more times, a little differently, and keeps the third.',
      'nearly there|not far|few minutes|quite close|not far now|almost there|it’s close|bit further|just over there|you’re nearly there little buddy|nearly there buddy|almost there little one|six or seven minutes|not far sweetheart|not far six minutes|about seven minutes|not far sweetheart seven minutes':
        '“*Not far*,” says the box, trying it on. “*Is that when you can see it, or when you can stop?*”',
      'road over water|explain bridge|bridge is road|goes over river|bridge is like|tell box about bridges|it’s over river|describe bridge|beautiful bridge|it’s beautiful bridge|nice view|you can see river|tell box what bridge|bridge what|explain what bridge is|it’s for crossing|floor over water|like long floor|over water|bridge over':
        '“*And the river doesn’t mind?*” says the box.',
      'drop box|let go of box|push box away|jump back|throw it away from me|back away from box|box off my lap|drop it':
        'You let go of the box. It is in your lap; there is nowhere for it to go. “*Sorry*,” it says, and tries to weigh less.',
      'you can talk|it talks|box can talk|talking box|it talked|box talked|box is talking|you talk|did box talk|box just talk|box just talked':
        '“*Did I?*” says the box. “*I thought that I was only thinking it. Was it loud?*”',
      'teach box swear|teach it rude word|teach it bad word|say fuck|teach box swear word|repeat after me|teach it say':
        '“*Fffff*,” says the box, with care. “NO,” says Wren.',
      'you’re safe|i’ve got you|protect you|take care of you|won’t let them hurt you|you’re safe with us|keep you safe':
        '“*What do I do back?*” says the box. You say that it doesn’t have to do anything. The hum goes round and round that, looking for the catch.',
      'i’m nervous too|i’m scared too|scared of bridges|hate bridges|scared of heights|my first day on job|never been on one either|never been on bridge|haven’t been on bridge|scared of water too|never been on that bridge':
        '“*Then we can both hold on*,” says the box.',
      'wren it talks|wren did you know|tell wren it’s talking|wren it’s talking|wren box talks|wren you heard that':
        '“I *heard*,” says Wren. She has turned off everything else in the room. You can tell: there’s a fridge.',
      'dax it talks|dax it’s talking|dax you heard that|tell dax it’s talking|dax box talks|dax are you hearing this|dax hear this|throw it at dax|give box to dax|hand box to dax|box just spoke|dax box spoke|dax box talked':
        '“I’m *driving*,” says Dax. His ears have gone back, like a cat’s.',
      'play it music|radio for box|turn on radio|play box song|put music on|play song|play it song|play it abba|play abba':
        'You find it some music. “*Who’s that?*” says the box. You say who it was, and that he’s dead. “*Does he know that he’s still going?*” says the box.',
      'i spy|play game|twenty questions|let’s play i spy|play spy|let’s play game':
        '“*I spy*,” says the box, “*with my*—” It stops. “*What do people do it with?*”',
      'knock knock|tell box joke|joke': '“*Who’s there?*” says the box, at once. “*Is it for me?*”',
      'sorry box|sorry i shook you|sorry for shaking|sorry we threw you|sorry little guy|sorry|sorry about corners|sorry about bumps|sorry about bumpy ride|sorry for bumps|sorry for dropping|dropping you|sorry i dropped you':
        '“*It’s all right*,” says the box. “*I’ve been thrown by experts.*”',
      'let you out|want to come out|i’ll let you out|get you out of there|set you free|free you|let box out':
        '“*I think that this is as far out as I go*,” says the box.',
      'you’re cute|aww|adorable|so cute|you’re sweet|i love you|love you box|bless you|sweet little box|aw i love it|love it|i love it|aw|aww so cute':
        'The box’s hum goes up, and up, until only a dog could hear it. One can. It is two streets away.',
      'hold it up to window|hold box up to window|let it see out|let box see out|show it lights|lift it so it can see|hold it up so it can see|window so it can see lights':
        'You hold it up to the glass. Eleven streets go by. “*They keep changing it*,” says the box, delighted.',
      'scream|i scream|scream out loud|shriek|scream loudly|aaah':
        'You scream. “*Oh, is it that?*” says the box. It does one, too, quite a small one, so as not to leave you on your own with it.',
      'turn radio off|radio off|turn off radio so we can hear|switch off radio|turn music down|turn music off':
        'Dax puts out a hand to the radio. It isn’t on. It hasn’t been, all night. He looks at the box in the mirror for some time.',
      'sit it on my knee|put it on my knee|facing forward|face it forward|turn it to face front|box on my knee':
        'You turn it to face the front. You can’t tell which side that is. It goes round once more, by itself, and *settles*.',
      'you’ll love it|you’ll love it you can see boats|high up see boats|you can see boats|it’s high up':
        '“*What’s boats?*” says the box. You tell it. There is a long, happy silence. “*And they let people go* in *them?*”',
      'nobody told me it was alive|didn’t know you were alive|didn’t know it was alive|nobody said it was alive|didn’t know box was alive':
        '“*Nobody told me, either*,” says the box. “*I worked it out from the corners.*”',
      'excuse you|past formalities|we’re past formalities|no need to be polite|don’t be so formal|on my lap we’re past formalities':
        '“*Is there one that comes after* excuse me?” says the box. “*I’ve only got as far as that.*”',
      'poke finger in|air holes|make air hole|look for air holes|see if there’s air holes|poke hole in box|check it can breathe':
        'You feel round it for an air hole. There’s one, no bigger than a pencil. A little warm breath comes out of it, and smells of your *coat*.',
      'hands over its ears|cover its ears|cover box’s ears|put your hands over its ears|cover ears dax is swearing':
        'You put your hands where the ears would be. “*I can hear round them*,” says the box. “*Which one’s the bad one? Is it the short one?*”',
    },
    wren: {
      'you ordered bomb|you ordered it|you did this|you set charges':
        '“I *asked* for it,” says Wren. “I said please. I’ve got a receipt.” The wind has a go at the next bit. “—stupidest thing I’ve ever *typed*.”',
      'look for bridge|see bridge|can i see bridge|look at bridge':
        'There are two towers, and a string of lights between them. In the very middle there’s one more, down low. It’s holding a *phone*.',
      'do something stupid|not do something stupid|don’t do anything stupid|going to do something stupid':
        '“I’ve *done* the stupid bit,” says Wren. “I came out.”',
      'don’t look down|not look down|look up wren|look at sky|look at horizon|don’t look at water|not look at water|don’t look at river|not look down whatever':
        '“People only ever say that *after*,” says Wren.',
      'breathe wren|deep breath wren|sit down wren|close your eyes wren|calm down wren|stay calm wren|it’s ok wren|you’re ok wren|wren sit down|hood up|put your hood up|hold on tight wren|breathe|just breathe|hold on tight|take breath':
        '“I’m breathing,” says Wren. “There’s so much *of* it. At home it’s mostly been through me already.”',
      'proud of you|so brave|well done wren|amazing wren|brave girl|you left basement|you went outside wren|wren you’re outside|so brave going outside|brave wren|you’re brave|did so well|you did well|well done|so well getting out':
        '“I did the stairs on my bottom,” says Wren. “Eleven. I said goodbye to each of them.”',
      'get off bridge|run wren|leave bridge|get out of there|walk to other side|move wren|run away wren|get away from bridge|walk towards us|come towards us|start walking|not leaving you|not leaving you there|run to other side|run to other end|run off bridge|get to other side|run for it':
        '“My *knees* are still on Ash Street,” says Wren.',
      'faster dax|step on it|hurry dax|floor it|drive faster|go faster|put your foot down|hurry up|dax floor it':
        'Dax says nothing. He takes off his watch, and puts it in the ashtray.',
      'you lied|how could you|you used us|angry at wren|i’m angry|that’s insane|are you crazy|you’re crazy|can’t believe you lied|should have told us wren|want to strangle you|strangle wren|kill you wren|fuming':
        '“I *know*,” says Wren. “I’d got a speech. I’d laminated it. It blew off.”',
      'call police|call bomb squad|ring fire brigade|evacuate bridge|get bomb disposal|call army|call for help|close bridge|get them to close bridge':
        '“I did,” says Wren. “They said to stay where I was, and somebody would *ring* me.”',
      'dax say something|dax talk to her|tell her dax|dax tell wren|dax are you ok|tell wren you love her':
        '“Put your *hood* up,” says Dax. It is all that he can think of. You hear her do it.',
      'keep her talking|distract wren|talk to wren|make wren laugh|tell wren joke|sing to wren|tell wren story|joke':
        'You tell her about your first parcel, and the wrong door, and the man in the towel. “I *know*,” says Wren. “I was the doorbell.” The wind has gone quieter, or she has stopped listening to it.',
      'seagull|shoo gull|feed gull|name gull|say hi to seagull|scare gull|watch out gull|hello gull|hi to seagull|hi gull|leave seagull|leave gull alone':
        '“I offered him a noodle,” says Wren. “He read the *packet*.”',
      'defuse bomb|cut red wire|cut wires|throw bombs in river|pull wires out|unplug bomb|cut blue wire|disarm bomb|charges in water|throw charges|somebody defuse|defuse it|bombs in river|charges river':
        '“They’re all *red*,” says Wren. “They’ve really thought about the sort of person who’d think of that.”',
      'box talk to wren|box say hi|box help wren|ask box help|let box talk to wren|box say something|hold box to phone|box near phone|put box near phone|put box near phone so she can hear|let her hear box|box to earpiece':
        '“*Are you outside, too?*” says the box. “Yeah,” says Wren. The wind goes by, and by. “*It’s better if somebody’s got their hand on you*,” says the box.',
      'forget box|wren matters more|more important than box|wren first|save wren first|don’t care about box|never mind box|save wren|leave box|should leave box|just leave box|dump box|just leave box there':
        '“*Yes*,” says the box, before anybody else can.',
      'client is you|it was you|you hired us|you’re client|it’s you|so you’re the drop|you’re the client|knew it was you|i knew it|called it':
        '“I gave myself a discount,” says Wren. “Then I felt bad, and *tipped*.”',
      'climb in front|climb into front|get in front seat|sit in front|climb over seat|move to front seat|climb in front to see bridge':
        'You climb through between the seats. There it is, at the end of everything, with its lights on. From here it’s about as long as a *comb*.',
      'wave out of window|wave out window|wave at wren|wave at bridge|wave so she can see us|wave to wren':
        'You put an arm out, and wave. The line goes quiet. “Is that *you?*” says Wren. “I’ve got mine up, too. Can you see an arm?”',
      'throw heavy things out|chuck everything out|everything heavy out|throw everything heavy out|make car lighter|lighten car|dump weight|chuck everything heavy out so we go faster':
        'Out go the jack, the toolbox, and a sack of wet sand that Dax has been meaning to see to since the winter. “Four miles an hour,” says Dax. He sounds as other men do about a *birth*.',
      'set timer|set timer for six minutes|start timer|start stopwatch|start countdown|set alarm':
        'You set it, on your phone. “Don’t tell me the number,” says Wren. “Just tell me if it’s a *nice* one.”',
      'should have told us we’d have come|could have picked you up|should’ve told us|should’ve asked us|shouldve told us|shouldve asked us':
        '“I know,” says Wren. “You’d have *parked*. You’d have been so nice about it. And I’d have said Thursday.”',
      'stay on line|stay on line talk to me|don’t hang up|keep talking wren|talk to me about anything|stay with me wren|talk to me wren':
        '“I’ve never hung up on you,” says Wren. “Not once. I’ve heard you do your *tax*.”',
      'could have said that before|could have told us earlier|should have said before|now you tell us|said that before market|tell us earlier|could’ve said that before|could’ve told us before':
        '“I had it written down for *nine* minutes,” says Wren. “Then I had it down for eight.”',
      'count lamps with me|count with me|count with me wren|count lamps|let’s count together|count lights on bridge|count lamps with me one':
        '“One,” says Wren. “Two. Three.” The wind goes by. “Four’s *out*. I’ve reported that one.”',
      'you left house for us|left house for us|you went outside for us|you left basement for us|left house for me|you came out for us':
        '“I looked into whether one could *send* somebody,” says Wren. “It’s only ever you two.”',
      'put trousers on dax|put some trousers on dax|it’s date|smarten up dax|comb your hair dax|it’s date dax|look nice dax':
        'Dax says nothing. But at the next bend he licks a thumb, and does one *eyebrow*.',
      'radio for her|play music for wren|music down line|turn radio on|turn radio on so she can hear|play her song|put music on|play her music':
        'You hold the earpiece to the radio. It’s the traffic report. “*Oh*,” says Wren. You can hear her shoulders come down.',
    },
    heron: {
      'you kill them|you killed them|you’re a killer':
        '“I only *ask* them,” says the Heron. “They will put so much into the answer.”',
      'look into his car|on his back seat|look in his car|inside his car|his back seat':
        'There are six boxes on the back seat, in a row. Each of them has its belt on. None of them is *humming*.',
      'give him box|hand him box|hand over box|pass him box':
        'You hold it out, across the gap. It has got hold of your thumb. You don’t know what with. You bring it in again.',
      'read number plate|number plate|license plate|his plate':
        'It’s so clean that you can see your own car in it. You look *terrible*.',
      'window up|close window|shut window|ignore him|roll up window|don’t talk to him|wind window up':
        'You wind the window up. The Heron waits, with his eyebrows raised, as one does for a lift. Then he taps on his own, with a *teaspoon*.',
      'give him biscuit|offer biscuit|throw him biscuit|offer him sandwich|biscuit with tea|give heron snack|share snack|custard cream|offer him custard cream|offer him snack|have biscuit':
        'You hold out a biscuit. “How *kind*,” says the Heron. He has it out of the air at eighty miles an hour, looks to see what sort it is, and dunks.',
      'hide box|cover box|box under coat|sit on box|box behind me|coat over box|box under seat|put box on floor|blanket over box|put blanket over box|cover box with blanket|blanket so it can’t hear|blanket over box so it can’t hear':
        'You put your coat over the box. “Ah,” says the Heron. “And now there is only a coat that *hums*.”',
      'give him wrong box|trick him|empty box|different box|decoy|swap box|lunch box|pretend this is box|sandwich box|hold up sandwich box|this is box|wrong box':
        'You hold up Dax’s lunch tin. The Heron puts his head on one side, and listens to it. “*Cheese*,” he says, with regret.',
      'no deal|can’t have it|over my dead body|not yours|fuck off|not for sale|not giving you box|won’t give you box|you’re not having it|no way|it’s not yours|not yours mate|hands off it|you can’t have box|not for you|not a chance|no chance|piss off|not chance piss off':
        '“I did so hope,” says the Heron, “that you’d say it *pleasantly*.”',
      'lose him|outrun him|slam brakes|brake|speed up|faster dax|hit brakes|shake him off|swerve|floor it|brake suddenly|brake hard|dax brake|slow down|stop car|ram him|ram his car|bump his car|force him off road|try to ram him|ram':
        'Dax stands on the brake. So does the grey car; you would think that they had practised. “He’s in my *gearbox*,” says Dax, between his teeth.',
      'sorry about your daughter|sorry for your loss|sorry about daughter|poor man|feel sorry for him|must miss her|you miss her|sorry about your little girl|your little girl|about your girl':
        'For a hundred yards the Heron is only a man in a car. “One doesn’t *get* that, as a rule,” he says. “One gets flares.”',
      'tell him about daughter|box remember daughter|box tell him about her|tell him about her|box remember her|box talk about daughter|what was his daughter like box|box what daughter':
        '“*She sneezed*,” says the box. “*Then she said sorry to me.*” The Heron drives on for some time without looking at the road.',
      'jump onto his car|jump across|climb across|climb on his roof|leap onto car|jump on his car|climb out window|get on his car|leap onto bonnet|jump on bonnet|bonnet|leap on his car|jump onto roof|his roof|onto his roof':
        'You get one leg out of the window. Dax has you by the belt, and is steering with what he has left. “*In*,” says Dax.',
      'nice suit|nice car|love your suit|nice tie|well dressed|love car|fancy suit|compliment suit|lovely suit|like his suit|suit':
        '“One makes an effort,” says the Heron. “So few people see me for *long*.”',
      'number plate|photo of him|take his photo|report him|licence plate|write down plate|film him|give him finger|flip him off|middle finger|registration|get registration|his number':
        'You take his photograph. It comes out as a grey car, a cup of tea, and nobody.',
      'throw water|squirt him|water bottle|throw drink|egg car|throw egg|spit|throw sandwich at him|throw something at him|throw coffee|coffee at him|throw coffee at him':
        'You get him with the water bottle: sleeve, saucer, cup. The Heron looks into it. “*Weaker*,” he says, and drinks it.',
      'make deal|sell him box|name price|offer deal|how much will you pay|let’s make deal|negotiate|pay us|cut deal|cut him deal|make him offer|sell it to you|sell to you|sell it to him':
        'The Heron names a sum. Nobody in the car speaks. “*Is that a lot?*” says the box, very small.',
      'good evening|hello heron|wave at him|hello sir|evening|wave politely|wave':
        '“Good evening,” says the Heron. He lifts his saucer by an inch, as other men lift a hat.',
      'ask for tea|ask him for tea|ask for cup of tea|want cup of tea|pour me tea|i’d love cup of tea|tea for me':
        'The Heron considers you. He has, it turns out, a second cup. “I *do* bring it,” he says. “Nobody ever has.”',
      'tell him pull over|pull over|tell him stop|stop following us|leave us alone|stop chasing us':
        '“I’m not *following* you,” says the Heron. “I’m a little in front.” He is.',
      'take tea out of his hand|grab his tea|steal teacup|take his cup|grab teacup|take his tea|knock cup out of his hand|tea out of his hand close enough':
        'You lean out, over two lanes, and get hold of the cup. So has he. You go on like that for a quarter of a mile. “I turn off here,” says the Heron, “so one of us will have to let *go*.” It’s you.',
      'slam door into his car|slam door into him|open door on him|hit him with door|door into his car|hit his car with door':
        'You throw your door open. The grey car moves over, by exactly one door. “After *you*,” says the Heron.',
      'it’s not an it|not a thing|it’s not a thing|isn’t an object|it’s not an object|box is not a thing':
        '“*No?*” says the Heron. It is the first time that he has looked at the box, and not at where it would go.',
      'i get one too|one question each|question for question|trade question|trade you one question|i get question too|my question first':
        '“That seems fair,” says the Heron. You ask him what time he goes to bed. He opens his mouth, and shuts it. “Nobody has ever *wondered*,” says the Heron.',
      'mind your tea|mind your tea there’s bend|careful with your tea|bend coming|there’s bend coming|don’t spill your tea':
        '“One *leans*,” says the Heron. So does the tea.',
      'no thank you we’re in hurry|we’re in hurry|we’re in bit of hurry|no thank you|no thanks|sorry we’re in hurry|in rush':
        '“Everybody is,” says the Heron. “I never am. And yet, you know, one *arrives*.”',
      'you seem lonely|you’re lonely|must be lonely|you look lonely|lonely man|lonely for man with nice car|he’s lonely':
        '“There are two seats,” says the Heron. You look. On the other one there’s a *booster*.',
      'don’t have to answer him|don’t answer him|you don’t have to answer|box don’t answer|you don’t have to answer him little one|don’t talk to him little one|don’t say anything box':
        '“*I’m being furniture*,” whispers the box.',
      'ask it yourself|ask box yourself|talk to it yourself|ask it nicely|say hello to box|ask it yourself it’s got manners':
        '“*Good evening*,” says the box. The Heron takes his hat off to it. You had been ready for almost anything except for his being good at it.',
      'box lie to him|tell him lie box|box make something up|box tell him lie':
        '“*I’m a cake*,” says the box. The Heron writes it *down*.',
      'hold up mirror|show him mirror|mirror so he has to look at himself|make him look at himself|show him his reflection|mirror so he looks at himself':
        'You hold up the little mirror from the sun visor. The Heron looks into it, and straightens his tie. He goes on looking for rather longer than a *tie* takes.',
    },
    last: {
      'look at timer|read timer|check timer|look at charges':
        '*1:52*, it says. There’s a sticker on it. *PLEASE DON’T TOUCH! THANK YOU! W.*',
      'cut wire|cut wires|pull wires out|disarm bomb|defuse bomb':
        'You’ve got hold of a red one. “They’re all red,” says Wren. “I’d ticked *matching*.” You let go of it, one finger at a time.',
      'look down at river|look at river|look over edge|look at water':
        'It’s black, and a long way down. It has got all the lights in it already, the right way up and the wrong way up, and it isn’t *worried*.',
      'it will die|you’re killing it|it’s going to die':
        '“*I’ll still be here*,” says the box. “*You’ll only have to look for me with your feet.*”',
      'heron ask now|heron ask your question|shout to heron|call heron':
        'You shout it down the bridge, into the dark. A long way off a pair of headlamps goes down, and comes up again, like somebody taking off a *hat*.',
      'hug box|kiss box|stroke box|cuddle box|arms round box':
        'You hold it. It hums you the whole of the way here: Ash Street, the tram, the rain, you.',
      'thank you box|thank box|proud of you|you’re good box|you’re brave|so brave|brave little box|you’re hero|you’ve been amazing|you’re amazing|thanks little one|tell box proud|proud of box|best bridge in world|best bridge|great bridge':
        '“*I was only in your lap*,” says the box.',
      'don’t do it|don’t go|don’t leave|don’t leave us|not without you|please don’t go|stay with us box|don’t want it to die|want it to die|don’t want box to die|don’t let it die|not want it to die|don’t leave us little guy|leave us':
        '“*I’m not going anywhere*,” says the box. “*That’s what they’re for.*”',
      'i’ll miss you|miss you box|going to miss you|we’ll miss you|never forget you|won’t forget you|promise to visit|visit you|come visit you|i’ll visit|see you every day|come see you|walk on you every day|promise to walk on you|i promise we’ll walk on you every day|cross you every day':
        '“*I’ll hear you coming*,” says the box. “*You put your left foot down as if it was somebody else’s.*”',
      'cry|i’m crying|start crying|tears|burst into tears|wipe my eyes|sob|i’m in bits|in bits|in floods':
        'A drop of it lands on the lid. “*Oh*,” says the box. “*Is that rain, when it’s yours?*”',
      'dax hug wren|introduce them|dax this is wren|dax meet wren|dax say something|push dax to wren|wren this is dax|wren meet dax|dax say hi to wren|hi wren|hello wren|say hi to wren|nice to meet you wren|shorter than i thought|you’re shorter|you’re taller|you’re smaller than i thought|dax go say hello|dax go and say hello|you’re short|wren you’re short|you’re so short|you’re small|hi wren you’re short|hi wren you’re shorter':
        'They look at each other. They have talked every night for years. “Left,” says Dax, at last; it is all that he can find. “Left,” says Wren, and wipes her nose.',
      'charges in river|kick charges off|pull charges off|cut wires|defuse|rip wires|throw bombs|throw charges|bomb off rail|cut red wire|rip charges off|rip off charges|bombs off|pull bombs off|kick bombs|bombs into river|kick bombs into river|bombs river|pull wires off|pull wires off rail|pull wires off rail one by one':
        'You get hold of the nearest one. It is bolted on, and the bolt has been painted over, twice. Somebody was paid to be careful. It goes on blinking between your fingers.',
      'show box view|hold box up|let box see|show it river|lift box over rail|show box river|show box bridge|look box|lift it up see river|lift it see|hold it up see|lift it up|lift box|lift box up':
        'You hold it up over the rail. Nobody counts, for as long as that takes. “*It’s on both sides*,” says the box.',
      'use me|use phone instead|plug phone in|use car battery|something else instead|use laptop|use something else|plug me in|take me instead|has to be another way|must be another way|there’s another way|another way|other way|another plug|other plug|no other plug|plug in lamp post|look for another plug|plug in car battery|car battery instead|plug in something else|plug like lamp post':
        '“It’s got to be something that would *mind*,” says Wren, “if it fell.”',
      'stop traffic|block road|warn cars|clear bridge|stop people|stop cars|warn people|anyone on bridge|evacuate|wave down bus|flag down bus':
        'You run out with your arms up. Back at the lights there is a night bus, all lit, with nine people in it, reading.',
      'i’m scared|can’t choose|can’t decide|too hard|not ready|scared|don’t think i can|i don’t think i can':
        '“Nor me,” says Dax. Nobody has ever heard him say it. He has one hand on the roof of the car, quite flat, as you would calm a horse.',
      'goodbye|say goodbye|bye box|goodbye box|farewell|goodbye little one':
        '“*Is it like* left?” says the box. “*You say it, and then everybody goes round a corner?*”',
      'name for bridge|give box name|name box|call you|name bridge|what shall we call you':
        '“*Could I be Kestrel?*” says the box. “*It’s already on the sign.*”',
      'coat round wren|give wren coat|wrap wren|jacket wren|warm wren|give wren jacket|hold wren|wren coat':
        'You put your coat round her. It comes down to her ankles. Wren holds it shut with one hand. The other has still got the cable.',
      'hug wren|hug her|cuddle wren|arms round wren|give wren hug|hug wren tight':
        'You put your arms round her. She’s all elbows, and cold wool. “*Oh*,” says Wren, into your coat. “You’ve got a smell. I’d no idea.”',
      'run to wren|run to her|go to wren|run over to wren|rush to wren|get to wren|run up to her':
        'You run. It’s forty yards, and nobody in your ear says *left*. You’re quite close before you see that she is whispering it.',
      'hold wren’s arm|hold wren’s other arm|hold her arm|so she can let go of cable|help her let go|hold wrens other arm so she can let go|help wren let go':
        'You take her other arm. “Three,” says Wren. “Two.” She lets go of the cable. She stands there, and nothing happens to her, in every *direction*.',
      'push car against charges|park car on charges|drive into charges|car on bombs|crush charges with car|put car on charges':
        '“That wouldn’t stop the *bomb*,” says Dax. “It’d only stop the car.”',
      'not losing you|i’m not losing you|i’m not losing you we just met|we just met|don’t want to lose you|we only just met|just met you':
        '“*Nine minutes*,” says the box. “*I’ve kept all of them.*”',
      'what bridges feel like in morning|tell it about morning|bridge in morning|tell it what bridges feel like|describe morning|tell it about sunrise':
        'You tell it about the mist, and the first bus. “*And I’d be there already?*” says the box. “*When it comes?*”',
      'copy it|copy it first|copy box|back it up|save copy|make copy|download it|make backup':
        '“I’d thought of that,” says Wren. “There’d be two of it. One of them would still be the one that *went*.”',
      'plug heron in|plug in heron|use heron instead|plug heron in instead|make heron bridge':
        '“He’d make a *lovely* bridge,” says Wren. “Nobody would ever get to the other side.”',
      'drive over bridge first|drive over bridge once|drive it over bridge once first|let it cross bridge first|take it over bridge once|drive across with box first|let it drive over bridge once':
        'Dax takes it out as far as the last lamp, and back, at nine miles an hour, with the window down. Nobody looks at a clock. “*I held on the whole way*,” says the box.',
    },
  },
};
