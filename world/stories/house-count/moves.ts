/*
 * Supplies the written replies for one story, as plain data with no functions and no state of its
 * own. Phrases a player might enter are gathered into keys, with a vertical bar between one phrase
 * and the next, and each key leads to a single passage of prose. The replies under `tale` sit
 * apart from those under `scenes`, which are grouped again by scene name, from `opening` to
 * `last`. Nothing here reads input, splits a key or picks between groups; that is left to whatever
 * receives the exported object. The import is type-only, so it is erased on compiling and adds no
 * runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * A key is one string to TypeScript, so the compiler checks neither its phrases nor overlaps
 * between keys. In `opening`, 'look in clock|open clock|inside clock|look at clock' holds four
 * phrases for one reply, and 'open clock' stands again in the later key that begins 'stop clock'.
 * Both entries survive, because the whole strings differ; two identical keys in one group would be
 * a compile error. String keys like these keep their written order when enumerated, so moving an
 * entry can change which one a first-match search meets. Phrases are lower case with curly
 * apostrophes; a straight one would end the single-quoted literal.
 */
export const houseCountReactions: StoryReactionsToPlayer = {
  tale: {
    'hug corin|cuddle corin|arm round corin|hold corin|squeeze corin|comfort corin|give corin hug|put my arms around corin|hold corin hand|take corin hand':
      'You put your arms round Corin. He does it back, a moment later, and just as hard; and pats you twice, because you did.',
    'punch corin|tickle corin|poke corin|slap corin|push corin|kick corin|pinch corin|shake corin|hit corin|punch corin on arm|throw something at corin':
      'You give Corin a good one, on the arm. There is a small gap. “Ow,” says Corin. It is an excellent *ow*. It is yours.',
    'best cousin|glad you’re here corin|favourite cousin|thank corin|believe you corin|you’re funny corin|thanks corin|good cousin|like you corin|you’re great corin|glad you came with me|glad i’m not alone|happy you’re here':
      '“*Am* I?” says Corin. He goes over it, with his lips moving, so as to have it by heart.',
    'remember when we|remember summer corin|talk about childhood|remember that time|remember when corin|remember that summer|remember lake|good old days':
      '“You fell in the lake,” you say. “I fell in the lake,” says Corin, at once. He shivers. There is *water* on the floor.',
    'give corin tea|give corin coat|blanket for corin|offer corin biscuit|give corin sandwich|share food with corin|give corin drink|hand corin cup|give corin my jumper|give corin chocolate|offer corin drink|put blanket round corin':
      'You hold it out to Corin. He looks to see how you are holding it. Then he takes it just like *that*, from the other side; and for a while you both have it.',
    'leave biscuit|leave food for her|give her sweet|chocolate on stairs|leave her cookie|offer sweets|give ghost sweet|sweets for girl|biscuit on stairs|give girl chocolate|leave sweets|leave milk and cookies|feed ghost|give ghost cookie|share my chocolate|offer her biscuit|offer ghost sweet|give child sweets':
      'You leave a biscuit on the floor, and turn your back. When you look again there is half. It has been put, very neatly, on the side nearest *you*.',
    'hold out my hand|reach out hand|hold ghost hand|hold girl hand|reach out my hand|hold little hand|put my hand out|stretch out my hand|take ghost hand':
      'You hold out your hand, at about the height of a table. For some time nothing happens. Then it is *sticky*.',
    'hug ghost|hug girl|hug child|pick child up|cuddle girl|carry girl|hug little girl|hug ghost girl|open my arms|cuddle ghost|give girl hug|kiss ghost|pick girl up':
      'You crouch down, and open your arms. Something runs at you, the whole length of the passage, and stops short, and goes away on tiptoe. You had not *found* her, you see.',
    'lullaby|sing|sing for them|sing for everyone|sing together|sing my heart out|sing quietly|sing happy birthday|sing hymn|sing love song|sing old song|sing in shower|sing christmas carol|sing badly|sing my favourite song|sing beatles|sing abba|hum something|whistle tune|whistle song|everybody sing|sing along|sing for house|put on some music|play music|put music on|turn on radio|play piano|hum|sing song|whistle|sing to her|twinkle twinkle|sing lullaby|sing softly|sing to ghost|hum song|sing to girl|start singing|sing nursery rhyme|hum lullaby|rock a bye baby':
      'You sing, quite low. In the third line you can’t think of the words. You are *told*.',
    'tell her story|bedtime story|tell story|once upon time|read fairy tale|read book to girl|tell ghost story|read her story|tell scary story|story time|read to girl|tell girl story':
      '“Once upon a time,” you say. All over the house doors open, by about an inch.',
    'exorcism|holy water|sprinkle salt|burn sage|sage house|sage the house|sage every room|call priest|cross|pray|pray for peace|pray for us|pray for them|pray for help|pray to god|pray for luck|start praying|say quick prayer|pray for everyone|pray silently|say prayer|amen|pentagram|crucifix|cross myself|salt circle|call exorcist|power of christ compels|make salt circle|bible|rosary|bless house|light sage':
      'You say the one that you know. “*And Mummy, and Daddy*,” somebody puts in, when you have got to the end, “*and whoever’s under the stairs.*”',
    'ouija board|ghost hunter|emf|ghostbusters|seance|spirit box|knock once for yes|one knock for yes|contact spirit|contact ghost|if there’s spirit|give me sign|show me sign|spirits if you’re here|any spirits here|make noise if you’re here|talk to spirits|who you gonna call|communicate with ghost':
      '“Knock once for *yes*,” you say. There is one knock. You had not thought of a question.',
    'selfie|take photo|take picture of this|take photo of view|take photo of everyone|take picture of him|take picture of her|get my camera|take snapshot|snap photo|pose for photo|photo for instagram|take selfie|take picture|film this|record this|video|take pic|tiktok|instagram|livestream|photograph ghost|take photo of corin|phone camera|start recording|film it':
      'You take it. There you are, and there is the wallpaper. Somebody has given you *ears*.',
    'i’m scared|bit scared|really scared|scared to death|scared now|very frightened|so scared right now|i want my mummy|feel sick|getting scared|i’m worried|so worried|scared of dark|heart is racing|crap in crisis|i’m frightened|i’m terrified|so scared|creepy|this is creepy|freaking out|want my mum|so creepy|scared shitless|i’m panicking|spooky|want to go home|don’t like this|i hate this|this is scary|creepy as hell|that’s creepy as hell|so creepy as hell|goosebumps|i have chills|heart pounding|nope nope nope|i’m shitting myself':
      'You say it out loud. There is a pause, and a rustle; and something is pushed into your hand, from behind. It is a rabbit. It has one *ear*.',
    'not scared|not afraid|don’t scare me|bring it on|fight me|not scared of you|not afraid of ghosts|don’t believe in ghosts|ghosts aren’t real|no such thing as ghosts|ghosts don’t exist|i ain’t afraid|doesn’t scare me|don’t frighten me':
      '“I’m not scared,” you say. “*I’m not scared TIMES A HUNDRED*,” says the dark, under the stairs.',
    'my dad died|miss my brother|miss my sister|miss my grandad|lost my friend|lost my sister|lost my wife|lost my husband|my uncle died|my aunt died|my cat died|my partner died|grandma died|grandpa died|my nan passed away|dad is dead|mum is dead|my dad is dead|my mum died|my gran died|i lost someone|my friend died|lost my mum|lost my dad|my grandad died|miss my mum|miss my dad|my brother died|my sister died|my dog died|miss my gran|my husband died|my wife died|lost my brother|lost my gran':
      'You say who it was. Nobody answers. But when you look round, the coats in the hall have all moved up, by one *hook*.',
    'i’m cold|i’m freezing|freezing|chilly|shivering|put on jumper|turn up heating|so cold in here|it’s cold|it’s freezing|rub my arms|brr|put jumper on|cold breath|draught':
      'You rub your arms. Something is put about your shoulders, from as high up as somebody could *reach*. It is a doll’s shawl.',
    'need drink|drink wine|drink beer|drink some wine|sip wine|take swig|need stiff drink|drink vodka|drink rum|open bottle|bottle of wine|get pissed|get tipsy|whisky|wine|get drunk|pour drink|brandy|gin|have drink|vodka|have beer|pour wine|drink whisky|glass of wine|stiff drink|open beer|pour myself drink':
      'You pour yourself a large one. Next to your glass there is a doll’s cup. It is being held out, quite steadily, by nobody.',
    'need toilet|need loo|need bathroom|have wee|have pee|desperate for wee|where loo|go for wee|really need pee|quick wee|find toilet|find loo|need pee|need wee|go to loo|bathroom|use toilet|piss|take shower|have bath|brush my teeth|use bathroom|pee|need to shit|hide in bathroom|lock myself in bathroom':
      'You lock the bathroom door. After a bit somebody says, through the keyhole, that you’ve been *ages*.',
    'burn house down|set fire to house|petrol|arson|strike match|burn it down|house on fire|light match|burn house|gasoline|set it on fire|burn it all|burn this place|burn whole place down|lighter':
      'You strike a match. It is blown out. You strike another. “*Happy birthday to you*,” begins somebody, in great excitement.',
    'sell house|estate agent|airbnb|rent it out|put house on market|call estate agent|sell this place|hate this house|i hate this house|don’t want this house|give house back|give back house|list it on airbnb':
      'You think how you would put it. *Sleeps three*. You have got out a pencil, and it is rather a struggle to keep the *three*.',
    'smash clock|break clock|kick clock|punch wall|kick wall|axe|hit wall|smash something|kick clock over|knock on wall|bang on wall|hit clock|break window|smash window|smash mirror|bang my head on wall|throw chair|sledgehammer':
      'You hit it. “Ow,” you say. “*Ow*,” says somebody upstairs, who had not been hurt, and did not want to be left out.',
    'count people|count again|count us|count everyone|head count|headcount|count on my fingers|recount|count heads|count coats|count one more time|count all of us|count again slowly':
      'You do it on your fingers. You have to go on to the other hand, and it has been *taken*.',
    'dance|dance in rain|dance round room|dance with everyone|dance on table|dance in circle|dance with joy|dance together|dance on floor|dance around|everybody dance|want to dance|slow dance|tap dance|do twist|do conga|dance like crazy|do silly dance|waltz|dance in hall|do little dance|dance with ghost|dance with corin|start dancing|dance with girl|spin round|moonwalk|ballet':
      'You do a turn or two, by yourself, to cheer things up. It is oddly heavy going. Somebody is standing on your *feet*.',
    'talk to house|good house|pat house|nice house|thank house|stroke wall|sorry house|love this house|beautiful house|hello house|pat wall|compliment house|tell house it’s ok|be nice to house|cute house|lovely house|hug house|kiss wall':
      'You pat the wallpaper. There is a creak, such as a chair gives when somebody has been asked to *stay*.',
    'make tea|put kettle on|cup of tea|need coffee|make coffee|cuppa|fancy tea|hot chocolate|make cocoa|brew|pour tea|make everyone tea':
      'You make a pot. You get down the cups. That is how you find out that you have begun to get down *four*.',
    'cry|i’m crying|start crying|burst into tears|sob|tears|sit down and cry|want to cry|about to cry|cry on stairs|break down crying':
      'You sit down on the stairs, and cry. Somebody sits on the one above, and begins, not very well, to *plait* your hair.',
    'my daughter|my son|got kids|have kids|my kids|i’ve got children|my baby|my little sister|my niece|my little brother|kids at home|pregnant|my child':
      'You say what they are called. “*Can they come and PLAY?*” says the banister.',
    'tell joke|tell them joke|tell everyone joke|tell him joke|tell her joke|tell bad joke|try joke|crack bad joke|tell my best joke|tell dirty joke|make bad pun|joke|knock knock|make corin laugh|crack joke|lighten mood|tell dad joke|make her laugh|make ghost laugh|pull funny face|tell corin joke|make joke|boo':
      '“Knock, knock,” you say. From inside the wall somebody does. Then there is the long silence of a person who has forgotten what comes *next*.',
    'holy shit|fuck|what the fuck|wtf|jesus christ|shit|bloody hell|oh fuck|damn|omg|fuck this|fuck this shit|fucking hell|jesus':
      '“*Ooooh*,” says the whole of the upstairs.',
    'take deep breath|deep breath|calm down|stay calm|pull myself together|breathe|breathe slowly|keep calm|calm myself|breathe in and out':
      'You breathe in, slowly, through the nose. You breathe out. You notice that it is still going *on*.',
    'this is dream|not real|this isn’t real|isn’t real|pinch myself|i’m dreaming|must be dreaming|wake up|slap myself|just nightmare|it’s just dream|bad dream|going crazy|losing my mind|i’m going mad|imagining things|hearing things|all in my head|hallucinating':
      'You pinch your arm. On the other one, a little lower down, and not so hard, something *copies* you.',
    'play hide and seek|let’s play|play with her|play with girl|play with ghost|tag|play game|play tag|hide and seek|i spy|play cards|hopscotch|noughts and crosses|tic tac toe|snakes and ladders|jigsaw|board game':
      '“*You’re IT*,” says the air beside your elbow; and there are feet, going off in *several* directions.',
    'barricade door|chair against door|furniture against door|block door|lock myself in|nail door shut|push wardrobe against door|lock all doors|lock all windows|wedge chair under handle|board up door|lock every door|buy lock|lock for door':
      'You get a chair, and wedge it under the handle. It holds. It goes on holding when you try, a little later, to take it *away*.',
    'weapon|grab knife|get knife|take poker|grab poker|baseball bat|get gun|pick up candlestick|arm myself|find weapon|frying pan|grab scissors|grab something heavy|pick up umbrella|torch and poker':
      'You take hold of the poker. Behind you there is a small clatter, among the fire irons. Whoever it is has got the *brush*.',
    'tell corin secret|whisper to corin|tell corin truth|whisper something to corin|share secret with corin|confide in corin|talk to corin':
      'You put your mouth to Corin’s ear. You have got as far as the second word when he says the *third*.',
    'hide behind corin|stand behind corin|stay close to corin|stick with corin|stand next to corin|run to corin|run down to corin|stay with corin|go to corin|stand by corin|corin in front':
      'You get in behind Corin. He is warm, and smells of car. It’s some time before you see that he is trying to get in behind *you*.',
    'hate kids|don’t like kids|can’t stand children|don’t like children|kids are creepy|hate children|creepy kid|children are creepy|creepy child|little brat':
      'You say what you think of children. Something goes by behind you, very fast. Your shoelaces have been tied together. It’s quite a good *bow*.',
    'get dog|get cat|we need dog|wish i had my dog|my dog would|get guard dog|my cat|bring dog|adopt cat':
      'You say that what the place needs is a dog. There’s a silence. Then, at the top of the house, somebody begins to *bark*.',
    'google house|search online|look up house|google it|google crane hill|search internet|look up address|check internet|search family history|check records':
      'You look it up. There’s one bar. *Crane Hill*, it says, *people also ask*; and under that, one below another, all the way down: *How many?*',
    'work tomorrow|late for work|got school tomorrow|exam tomorrow|train to catch|have to get back to work|call my boss':
      '“You’d only be one *short*, there,” says the hall, in so reasonable a voice that you had half agreed.',
    'ghost friend|want to be friends|be friends with ghost|i’m friendly|won’t hurt you|don’t be afraid little one|i won’t hurt you|come out sweetie|don’t be scared|it’s ok little one|i’m nice|let’s be friends|i’m your friend':
      'You say that you’re a friend. It’s turned over, upstairs, for quite a time. “*Best?*” says a voice.',
    'text my boyfriend|text my dad|text my brother|text my sister|text my boss|text my gran|text my son|text my daughter|message my mum|text my girlfriend|text my friend|text my mum|message my friend|call my boyfriend|call my girlfriend|whatsapp|text my husband|text my wife|send text':
      'You type: *This house is so weird.* You look at it, before you send it. There are three small dots; and then, from your own number: *thank you*.',
    'check under my bed|look under my bed|under bed|look under bed|check wardrobe|monster under bed|peek under bed':
      'You look under the bed. There’s nobody there. There’s a torch, though, and half a biscuit, and a comic, open at the *good* bit.',
    'i’d like snack|i’m hungry|hungry|eat pizza|eat burger|eat chips|eat sandwich|eat cake|eat biscuit|eat chocolate|eat crisps|eat apple|eat banana|eat pie|eat noodles|eat dumpling|eat samosa|eat sweets|order burger|want pizza|want burger|make sandwich|find food|buy food|bake cake|cook dinner|make dinner|have some cake|have picnic|snack|want cake|need food|i’m peckish|so hungry|have snack|i’m starving|raid fridge|want snack|find snack|look in fridge|midnight snack|order pizza':
      'You find yourself something to eat. It is a good deal smaller than the place that it came out *of*.',
    'tie rope to door|tie rope|string across hall|flour on floor|set trap|trap ghost|sprinkle flour|string and bell|trip wire|flour to see footprints|talcum powder|lay trap':
      'You put down flour, from the stairs to the door, and look away, and look back. There are your own prints. There’s a very good *angel*.',
    'i’m bored|so bored|bored now|this is boring|boring|it’s boring|get on with it|hurry up|can we hurry up|when does something happen|what a bore|bored to death|twiddle my thumbs':
      'You say that you are bored. There is a patter of feet; and somebody sets down in front of you, with great ceremony, one *marble*.',
    'turn on telly|switch on telly|watch tv|turn on tv|put tv on|netflix|put film on|watch film|watch netflix|turn on television|telly':
      'You turn on the television. It’s a programme about a house. Four people are sitting on a sofa, with their backs to you, watching *television*.',
    'could have mentioned it|could have warned me|should have warned me|might have said something|nice of you to mention it|forgot to mention child|could have mentioned this when you gave me house|mentioned it when gave me house':
      '“It’s in the deeds,” says Edith. “*House, garden, and contents*.” She glances at the ceiling, to see how *contents* has been taken.',
    'trying my best|doing my best|i’m new at this|be patient with me|first time doing this|give me break house|still learning|go easy on me':
      'You say that you’re doing your best. Something comes down over your ears, and is straightened. It’s a paper crown. It says *NEARLY*.',
    'look at photographs|look at portraits|family photos|pictures on wall|old photos on stairs|family album|look at paintings|photos in hall|look at pictures':
      'You go along the photographs. Six generations, in their best. Everybody has one arm held a little way out from their side, as one does when somebody has hold of the *sleeve*.',
    'bad at maths|got c in maths|never good at maths|failed maths|not good with numbers|terrible at counting|can’t do sums|rubbish at maths':
      'You say that sums were never your strong point. “Nor mine,” says Edith. “They let me use my fingers. Then they let me use *hers*.”',
    'let corin say it|corin you count|edith you do it|you say it edith|you count edith|someone else count|can corin do it|edith should say it|why don’t you say it':
      '“I’ve given it to *you*,” says Edith. “It was like hiccups. You can’t think how quiet it’s been, inside, since Tuesday.”',
    'throw ball|roll ball|bounce ball|kick ball up stairs|ball up stairs|play catch|throw ball to her|play ball':
      'You throw a ball up the stairs, underarm. It doesn’t come down. After a while a list does, in crayon, of everybody who has ever thrown it. You’re *eleventh*.',
    'look in mirror|look at mirror|look at my reflection|hall mirror|check mirror|stare at mirror|my reflection':
      'You look in the glass. You’ve got a smut on your chin. You lick a thumb; and you watch it being wiped off, very thoroughly, before the thumb has *got* there.',
    'draw with chalk|chalk on floor|draw round feet|draw hopscotch|chalk line|draw line on floor|mark floor with chalk':
      'You draw a chalk line across the floor, and say that nobody is to come over it. Nobody does. It’s only that the line has moved up, each time that you look, to *include* you.',
  },
  scenes: {
    opening: {
      'you know who it is|you know who that is|you know who she is':
        '“I ought to,” says Edith. “I’ve said good night to her ever since I was six.”',
      'look in clock|open clock|inside clock|look at clock':
        'You open the case. The pendulum is standing quite still, a little to the left, like somebody who has been told to stop with one foot in the *air*.',
      'hello up there|shout up stairs|call out|tell kid to come down|come down here|come down kid|kid come down|hello|shout hello|call up stairs|hi there|hello little girl|say hello|hello who are you|yell hello|hey you|hello there|hey who’s there':
        '“Hello?” you call. “*Hello?*” calls somebody, in your voice, and has to be hushed, for laughing.',
      'laugh|laugh too|laugh back|giggle|laugh nervously|nervous laugh|laugh it off|laugh as well|chuckle':
        'You laugh, because one does. Upstairs it stops. After a moment it has a try at yours, quite softly, to see how it *goes*.',
      'four|say four|change my answer|i mean four|correct myself|sorry four|actually four|make it four|i meant four|change my number|maybe four|okay four|four then':
        'You open your mouth, to put it right. There is a small cold hand over it. Edith is still on the *stairs*.',
      'three|say three again|repeat three|definitely three|stick with three|i said three|three again|one two three|count again|louder three|still three|three i’m sure|there are three of us|there’s only three of us|only three of us':
        '“Three,” you say again, a bit louder. Upstairs somebody begins to go over it on her fingers. You can *hear* them.',
      'it’s rats|probably cat|it was probably cat|it was cat|must be kid in house|there’s kid in house|some kid broke in|just wind|must be wind|it’s radio|squirrels|mice|it’s pipes|old pipes|just pipes|neighbour’s kid|it’s tv|just house settling|probably wind|only wind|it’s only wind|it’s just wind|probably rat|must be pipes|just cat|old house noises|just old house|there’s explanation|it’s prank|someone’s having laugh':
        'You say that it will be the pipes. “*Yes*,” says the ceiling, very quickly. “*It’s the pipes.*”',
      'stand by edith|hide behind edith|hold edith hand|hold my aunt’s hand|hug edith|go to edith|sit by edith|sit with edith|edith hand|hold on to edith|hug my aunt|grab edith arm|go to my aunt|sit next to edith|stand next to edith|kiss edith':
        'You go and stand on the stairs, next to Edith. She moves up. So, on the stair above, does somebody *else*.',
      'feel for key|check my pocket|check key|have key|key in my pocket|feel pocket|take out key|get key|hold key|key is in my pocket|look for key':
        'You feel for the key. It is in your pocket, where you put it. It is *warm*. It has been held.',
      'knock on ceiling|bang on ceiling|whistle|whistle to see what happens|clap twice|broom on ceiling|throw my shoe at ceiling|shoe at ceiling|throw something at ceiling|stamp foot|clap|clap my hands|knock on banister|knock|knock back|bang ceiling with broom|clap back|tap on wall':
        'You knock on the banister: *shave and a haircut*. It is a long time coming. Two small knocks, from the inside of the *clock*.',
      'look at corin|drag corin upstairs|drag corin upstairs with me|look at my cousin|my cousin|corin tell me that was you|blame corin|grab corin|was that you corin|it was corin|very funny corin|corin stop it|glare at corin|stop it corin|corin cut it out|not funny corin|nudge corin|accuse corin':
        'You look at Corin. He is laughing already. He stops, when he sees that you aren’t.',
      'good night|say good night|good night house|goodnight house|say goodnight|goodnight|night night|sleep well|i’m going to bed|bedtime for me|bedtime|off to bed|time for bed|call it night|going to bed|good night everyone':
        '“Good night,” you say, to the hall. All through the house, one after another, things that had been standing up sit *down*.',
      'this is stupid|not doing this again|this is silly|feel stupid|silly game|this is ridiculous|it’s nonsense|feel like idiot|what nonsense|this is nonsense|so dumb|rubbish|not doing this|hell no|oh hell no|no way|no thanks|won’t do this again|never doing that again|not counting|won’t count|refuse to count':
        '“Everybody says that,” says Edith. “Not *twice*, as a rule.”',
      'run|run away|leg it|get out of house|get in car|front door|leave house|out front door|go home|drive away|get my coat and leave|walk out|bolt for door|run for car|nope i’m leaving|run outside|leave right now':
        'You have your coat on, and one arm in the rain. “You’ve forgotten your *scarf*,” says Edith. It’s only then that you feel how carefully somebody is winding it.',
      'stand still|listen|keep quiet|hands over my ears|my hands over my ears|cover my ears|hold my breath|don’t move|freeze|stay still|wait for her to laugh|wait for her to laugh again|stay quiet|say nothing|hush|shh|wait|listen carefully|stand there|stay silent|hold still':
        'You hold your breath, to hear. So does it. It’s you who gives in.',
      'check bedroom|look in bedroom|go check room|check upstairs|search house|check every room|search every room|look in every room|check rooms|search upstairs':
        'You have got as far as the landing light. It’s on. There’s a chair under the switch, for standing on, and it’s *this* high.',
      'tell it be quiet|be quiet up there|shut up up there|tell kid to be quiet|shut up|quiet up there|keep it down|shush|stop laughing':
        '“*Quiet!*” you shout. There’s a silence. Then there is a great deal of it, held in, by somebody with both hands over her mouth.',
      'count out loud|count aloud|count and point|count with pointing|count pointing|point and count|out loud with pointing':
        '“One,” you say, pointing, “two, three.” Your finger goes on by itself, as far as the banisters. Something there has stood up straight, to be *pointed* at.',
      'open locked door|unlock door|unlock locked door|try locked door|go to locked door|open door upstairs|unlock room|turn key in lock':
        'You go up. On the mat outside the locked door two very small slippers have been put ready, side by side. They’re pointing *in*.',
      'lock locked door again|lock door again|lock it again|double lock|lock it twice|turn key again|make sure it’s locked':
        'You go up, and give the key another turn, to be sure. It’s turned back. You’d rather forgotten that it takes two to play at *that*.',
      'there’s kid up there|that’s kid|that’s child|that’s little girl|sounds like child|someone up there|somebody is up there|there’s child upstairs|someone in house':
        '“That’s a child,” you say. Edith lays a finger on her lips. “We don’t say so,” says Edith. “She’d only want to know *whose*.”',
      'sorry clock|apologise to clock|sorry to keep you waiting|hello clock|talk to clock|thank clock|bow to clock|be polite to clock':
        '“I’m sorry to have kept you,” you tell the clock. The little door in the front of it opens, as far as the chain. You hadn’t known that there was a *chain*.',
      'very funny edith|very funny|good one edith|you got me|ha ha very funny|nice trick|hilarious|good joke edith':
        '“Very funny,” you say. “It is, rather,” says Edith. She has her head on one side. “She’s been saving that one since your *christening*.”',
      'say five|say six|say seven|five|six|seven|eight|ten people|say hundred|say bigger number|say ten':
        'You say a bigger number, to see. There’s a scuffle on the landing, and a lot of whispering. They’re trying to find people who’ll *do*.',
      'say two|two|say one|one person|say zero|zero|say none|minus one|say nobody|only two':
        'You try a smaller number, under your breath. Corin stops, in the middle of a word. “*Three*,” you say, fast, and he goes on with it. He hasn’t noticed. He has only lost the *middle*.',
      'banana|say banana|potato|say silly word|say random word|say nonsense|fish':
        'You say something that isn’t a number at all. The clock gives it some thought. In the dining room, very doubtfully, somebody begins to lay a place for it.',
      'ear on door|ear to door|listen at door|put my ear on door|press ear against door|listen at locked door|listen through door':
        'You lay your ear against the locked door. On the other side, rather lower down, somebody has had the same idea. You listen to each other *listening*.',
      'stop clock|hold pendulum|stop pendulum|finger on pendulum|stop clock with finger|stop clock with my finger|touch clock|open clock|wind clock|look inside clock':
        'You open the case, and put a finger to the pendulum, to hold it still. After a moment it takes hold of the *finger*.',
      'past bedtime|tell kid bedtime|kid past its bedtime|go to sleep up there|get back to bed|tell her to go to bed|you should be asleep|go back to bed kid':
        'You call up that it’s past somebody’s bedtime. There are running feet, and the twang of a spring. “*I’ve BEEN in bed*,” says the ceiling, out of breath.',
      'throw key away|throw key out|throw key out front door|throw key in pond|get rid of key|throw away key|chuck key|drop key down drain':
        'You fling the key out of the front door, as far as you can. It doesn’t land. You’re just turning away when it comes back in, *underarm*, so that you’ll be able to catch it.',
      'clear my throat|cough|cough loudly|ahem|clear throat again|sneeze':
        'You clear your throat. It’s cleared again, halfway up the stairs, by somebody who’d been hoping to be *next*.',
    },
    nursery: {
      'pull back blanket|lift blanket|under blanket|pull back covers':
        'There’s a stone hot-water bottle, in a sock. It has been pushed right over to the one side, so as to leave *room*.',
      'look in wardrobe|open wardrobe|inside wardrobe|search wardrobe':
        'There are white dresses in it, nine or ten, and all in the one size. The first is linen, with hooks. The last is nylon.',
      'touch dent|feel dent|touch pillow|feel pillow|hand on pillow':
        'It’s warm. It comes up under your palm, as a cushion does when somebody has just got *off* it.',
      'read name on bed|name on bed|look at bed|read bed':
        'It has been done with a hot poker. It’s a *W*. Then whoever it was must have been called down to supper.',
      'open toy box|look in toy box|look at toys|search toys':
        'A hoop, a top, a tin drum; and then a small blue car, which you lost when you were six, in another town. It has been *mended*.',
      'look out window|out of window|through window':
        'There’s the lawn, and the swing. From up here you can see who’s on it. It’s nobody, with her legs *out*.',
      'i’ll count|count to ten|my turn to count|cover my eyes|face wall and count|close my eyes and count|start counting|count to twenty|i count now|close my eyes|cover my eyes and count|count too|count with her|count along|turn to wall':
        'You put your face to the wallpaper, and count. There’s a scuffle, and a *shh*. When you turn round the whole room is standing just as it was, and trying not to *breathe*.',
      'tuck bed in|make bed|plump pillow|fold blanket|straighten blanket|pull up covers|straighten sheets|tidy bed|smooth sheets|fix blanket|smooth pillow|tuck blanket in|tuck blanket|tuck in blanket nicely|tuck sheets in':
        'You tuck in the sheet. It’s pulled out again, at the foot. Some people can’t sleep with their feet *shut in*.',
      'take doll|pick up doll|move doll hands|uncover doll eyes|hug doll|move doll|doll|teddy|pick up teddy|hug teddy|turn doll round|bring doll|touch doll|doll hands|take doll hands away|hold doll|talk to doll|grab doll|look at doll|doll in bed|put doll on bed':
        'You take the doll’s hands down from its eyes. It looks at you. You put them *back*.',
      'put out fire|extinguish fire|water on fire':
        'You put out the fire, with the water jug. It’s very civil about it. It waits until you have put down the *jug*.',
      'look through keyhole|peek through keyhole|keyhole|eye to keyhole|peep through keyhole|peek out|look out door|peek outside|look out on landing|listen at door|ear to door|peep out|look onto landing|look through crack':
        'You put your eye to the keyhole. It’s dark. No: it’s brown. And then it *blinks*.',
      'open door|rush out|fling open door|open door quickly|jump out|got you|catch her|run out on landing|run onto landing|burst out|open door and shout boo|shout boo|i can hear you|can hear you|i hear you|throw door open|yank door open':
        'You have the door open at once. There is nobody on the landing. There’s only one tile of the floor, about so big, on which it isn’t *cold*.',
      'lock door|barricade|push chair against door|chest of drawers|wardrobe in front of door|push wardrobe in front of door|lean against door|lean against door so she can’t|against door|hold door shut|lean on door|block door|barricade door|push bed against door|shut door|close door|slam door|keep door shut|push wardrobe against door|wedge door':
        'You push the toy chest up against the door. It’s heavier than it looks. “*One, two, HEAVE*,” says somebody, next to you, and it goes.',
      'good at this|good at this game|really good at this game|good girl|good hiding|you win|best at hiding|clever girl|you’re good at hiding|i give up you win|well done|you’re best|can’t find you|you’re too good|you’ve won|count very well|you count well|good at counting|good counting|clever counting|well done you found me':
        '“I *KNOW*,” says the landing.',
      'check curtains|look under rug|look behind door|look behind curtains|open curtains|pull back curtain|check behind curtains|look everywhere':
        'You pull back the curtain. Below it there are two shoes, side by side. They’re quite empty. They look rather *put out*.',
      'call corin|shout for aunt edith|for aunt edith|call edith|get edith|shout for edith|call my aunt|get corin|corin come here|corin help|corin you need to see this|find corin|corin come look|call for corin|corin where are you':
        'You call Corin. “In *here*,” says Corin’s voice, behind the wardrobe. And then, a good deal further off, on the stairs: “Did you want me?”',
      'back out slowly|close door behind me|leave room|run out of room|tiptoe out|walk out|leave nursery|run downstairs|get out of room|run away|run|back away|go back downstairs|nope out|leave quietly|back out|hell out|get hell out|run out':
        'You back out, and pull the door to, and lock it. That’s when you notice that you are on the *inside*.',
      'sorry to disturb|excuse me|wrong room|apologise|sorry wrong room|didn’t mean to disturb|sorry i’ll go|sorry to wake you|beg your pardon|sorry to bother you|sorry':
        'You say that you beg its pardon; you had thought that the room was free. The pillow goes on rising. It’s *thinking* about it.',
      'one hundred|say hundred|shout hundred|ninety ten|hundred and one|finish for her|shout one hundred|ready or not here i come|coming ready or not|ready or not':
        '“*That’s MY bit*,” says the landing, and begins again from one.',
      'rocking chair|sit in rocking chair|sit in chair|rock chair|sit down|sit on floor|wait here|wait quietly':
        'You sit down, and wait. After a little the rocking chair begins to go. It’s considerate about it: it keeps to your *breathing*.',
      'look inside wardrobe|open wardrobe|check wardrobe again|look in wardrobe again|back of wardrobe|narnia|search wardrobe':
        'You open the wardrobe again. There are eleven small frocks, and behind them it’s dark; and the one at the end is *wriggling*, like somebody who needs to be excused.',
      'jump on bed|bounce on bed|jump up and down on bed|trampoline on bed':
        'You jump on the bed. By the third bounce you are coming up out of *turn*.',
      'throw pillow|pillow fight|throw pillow at door|pillow at door|throw cushion':
        'You throw the pillow. It’s thrown *back*. There’s a feather on the landing, going up and down, on somebody’s breath.',
      'warm my hands at fire|sit by fire|warm up by fire|stand by fire|warm my hands|hands by fire|enjoy fire':
        'You hold out your hands to the fire. There’s a row of very small socks along the fender. They’re all *wet*.',
      'add coal|more coal on fire|feed fire|poke fire|put coal on fire|stir fire|log on fire':
        'You put on a piece of coal. It’s taken off again. Somebody has been told about *waste*.',
      'jump in wardrobe|in wardrobe with door shut|hold wardrobe door shut|inside wardrobe|sit in wardrobe|crawl into wardrobe|hide among frocks':
        'You get in among the frocks, and pull the door to. There’s a good deal of breathing. You hold yours, to listen. There’s still a good deal of *breathing*.',
      'stand behind curtain|still behind curtain|slip behind curtain|behind curtain|get behind curtain|stand behind door':
        'You slip in behind it, and stand very flat. There’s only room for one. “*Ssh*,” says somebody small, who is the one.',
      'cheater|you cheated|that’s cheating|cheating|start again at one|no peeking|you skipped one|you missed some|missed number|too fast|don’t cheat':
        'You say that it didn’t sound like all of them. There’s a dreadful silence outside. “*I did some in my HEAD*,” says the landing.',
      'after this bedtime|then bedtime|one more then bed|last game|one more game|one more go|last round|bedtime after this|just one game':
        '“One more,” you say, “and then it’s bed.” “*You said that LAST time*,” says the landing. You’ve never been in here before. You’re about to say so, when you see your own height, on the door frame, in pencil.',
      'corin is that you|if that’s you corin|corin stop it|corin stop messing|corin if thats you|kill you corin|corin that’s not funny|it’s only corin':
        '“Corin,” you say, “if that’s you—” “*Would you LIKE it to be?*” says the landing, in Corin’s voice, and has another try at it, a little deeper.',
      'say come in|invite her in|come and warm up|come and sit by fire|come in and get warm|come in it’s warm in here|please come in':
        '“Come in,” you say. “It’s lovely and warm.” Nobody does. But the fire burns lower, for a minute, as it does when somebody is standing in *front* of it.',
      'count back from hundred|count backwards|count back|count down from hundred|count down|count back at them|count other way|hundred ninety nine':
        'You start at a hundred, and come down. Outside they’ve started again, and are going up. Somewhere about fifty something passes you, and brushes your *sleeve*.',
      'pillow under blanket|pillow under blanket so looks like me|make decoy|dummy in bed|looks like me|pillows in bed|stuff pillow under covers|make dummy':
        'You put the pillow under the blanket, and pat it into shoulders. It’s a poor likeness. You’ve hardly turned your back when it rolls over, with a sigh, and takes all the *covers*.',
      'found me|you found me|shout found me|here i am|i’m here|i’m in here|come and get me|come find me':
        '“You’ve found me!” you shout. “*I haven’t LOOKED yet*,” says the landing, really quite shocked. “*Get back IN.*”',
      'you’re it|you’re it forever|tag you’re it|you’re on now|your turn forever|no you’re it|you be it':
        '“You’re it,” you say, “for ever.” There’s no answer for some time. “*I KNOW that*,” says somebody small. “*You don’t have to say it every time.*”',
      'climb out window|climb out of window|out of window|open window|jump out window|try window|window|escape through window':
        'You get the window up, and a leg over the sill, and let yourself down, by your fingers, to the grass. It isn’t grass. It’s a rag rug. You’ve climbed, with great care, out of the *wardrobe*.',
      'ash on floor|sprinkle ash|ash for footprints|sprinkle ash from fireplace|ash from fireplace|dust on floor|soot on floor|spread ash':
        'You shake ash over the boards, from the hearth to the door. You look up, and look down. There are prints, going all the way round you. They’re *tiptoes*.',
      'ride rocking horse|rocking horse|get on rocking horse|sit on horse|push rocking horse|stroke rocking horse|pat horse':
        'You get on the rocking horse. You’re too big for it, and it says so, in the joints. Then it begins to go properly. Somebody’s pushing; and somebody, in front of you, has got the *reins*.',
      'wind up music box|music box|jack in box|play with toys|play with blocks|build tower|play with train|pick up toy|play with bricks':
        'You build a tower of bricks: four, five, six. You look round for a seventh, and it’s put in your hand. It’s *warm*; she’s been waiting with it.',
      'read picture book|books on shelf|picture book|read story book|take book from shelf|look at books':
        'You take down a picture book. On every page somebody has been drawn in, in pencil, behind the tree. On the last page there isn’t a tree. You find that you don’t care to look round.',
      'tell her game over|come out come out|olly olly|olly olly oxen free|all in free|everybody out|come out wherever you are':
        '“Come out, come out, wherever you are,” you call. Every door in the house opens at once. You hadn’t meant *everybody*.',
    },
    book: {
      'read the book|what does book say|look through book|look in book':
        'A date and a number, every night for a hundred and sixty years. First they’re fours. Then, one evening in 1950, there’s a *3*, in round hand, by somebody of six. It’s crossed out. They’re all crossed out, from there on.',
      'read yesterday|yesterday’s number|last night’s number|number from yesterday':
        'It’s a *3* as well, and so is the one before it. There’s a line through each. Whoever it is has never once lost their temper.',
      'tomorrow’s page|turn to tomorrow|read tomorrow|next page|look at tomorrow':
        'Tomorrow’s date is there already. The number has been left to you. There’s only a small dot, in pencil, to show you where to *begin*.',
      'look in drawer|else in drawer|search drawer|inside drawer':
        'There’s a school ruler, a ball of string, and an india rubber. The rubber’s as good as new. The ruler has been worn to the shape of a *bone*.',
      'write hello|write sorry|write who are you|write my name|leave note|write message|write question|write in book|write something|write back|write hi|ask book question|reply in book|write what do you want|write leave me alone|pick up pen':
        'You write: *Who are you?* The pen goes on for a little after you have stopped. *I like your hair*, it puts.',
      'tear page out|rip book|tear it|destroy book|rip page out|rip it up|tear out page|tear up book|rip out page':
        'You tear out the page, and tear that up. It’s very quiet. Then, round your feet, somebody begins to do it like a jigsaw, *edges* first.',
      'close book|put book back|shut drawer|put it away|slam book|close drawer|shut book|slam drawer|put book away|hide book|lock drawer|slam it shut|close it|pretend i never saw it|never saw it|didn’t see that|put it back':
        'You shut the book in the drawer. After a moment the drawer comes out again, by about an inch, like a *tongue*.',
      'touch ink|rub ink with my thumb|rub ink|smell ink|lick ink|touch line|check ruler for fingerprints|fingerprints|smudge it|ink is wet|rub line|touch number|finger over line|wipe ink|rub it out|smell page|erase it|rub out line|run my finger over it|smudge ink|touch page':
        'You run a finger along the line. It’s still wet. There’s a small thumb-print at one end of it, where the ruler *slipped*.',
      'show edith book|ask aunt edith who crossed it out|who crossed it out|ask corin to read|ask corin to read it|corin read this|give book to edith|confront edith|show corin book|show corin|show corin this|show book to edith|ask edith about book|show edith page|show it to edith|show my aunt|edith look at this|tell edith about book|tell edith someone’s been writing|someone’s been writing in it|somebody wrote in it|take book to edith|show edith':
        'You hold it out to Edith. She looks at it as one looks at other people’s post. “It’s very nicely *ruled*,” says Edith.',
      'not my writing|didn’t write that|never wrote that|not mine|wasn’t me|didn’t do that|i didn’t do that|didn’t write it|not my handwriting|that isn’t my handwriting|i didn’t write this|that’s not my writing|never wrote this|haven’t written that|don’t remember writing that':
        'You say that you never wrote that. The pen rolls across the table to you, and stops, with its *nib* towards you.',
      'look at my hand|ink on my fingers|check my fingers|compare handwriting|sign my name next to it|check my hands|my own handwriting|it’s my handwriting|that’s my handwriting|that is my writing|my handwriting|test my handwriting|compare my writing':
        'You look at your hand. There’s ink down the side of it, as there is when one has written a good deal. You’ve only been here since *Tuesday*.',
      'next page|turn page|look at tomorrow|last page|flip to end|skip ahead|look at end|tomorrow’s page|turn to tomorrow|tomorrow|turn over page|read tomorrow|look at yesterday|yesterday|last night|flip forward|look ahead|page for tomorrow|flip through pages':
        'You turn over. There’s nothing on tomorrow but the date. Beside it somebody has drawn a house, with a face at each window. You are the one who is *waving*.',
      'add up|look for my birthday|my birthday|do maths|add numbers|calculate|add them up|sum|do sums|do math|look for pattern|find pattern|work out average|add it all up':
        'You add up a column. It comes out. “*Clever*,” says somebody, close to your ear; and next to it there is a small, wet *star*.',
      'draw cat|doodle|draw smiley|draw picture|draw flower|draw|draw something|draw dog|draw smiley face|draw in margin|draw heart|add little heart|little heart|add heart|heart|draw dick|draw stick figure|draw house':
        'You draw a cat in the margin. When you look again it has whiskers, and a ball, and somewhere to *sleep*.',
      'photograph page|photo of book|photo of page|take book|put it in my bag|in my bag|steal book|book under my arm|keep book|take book with me|take book upstairs|picture of page|put book in my bag':
        'You put it under your arm. It’s no weight, for a hundred and sixty years. But all the way across the hall you have the feeling of somebody trotting beside you, to keep *hold*.',
      'burn book|burn it|throw book on fire|book in fire|set fire to book|throw it in fire|light book':
        'You put it on the fire. It lies there, and turns its own pages, like somebody reading in *bed*.',
      'first page|very first page|turn to first page|turn to very first page|flip to first page|go back to beginning|start of book|oldest page|turn back to start|earliest entry|flick to beginning|very beginning|turn to beginning|first entry':
        'You turn back until there isn’t any more back. *1861*, it says, and *4*. There’s a crumb in the fold of the page. It’s still *soft*.',
      'write four|write 4|write four next to it|write 4 next to it|put four|change it to four|correct it|correct number|correct it to four|fix number|put it right|write right number|want me to correct it|i’ll correct it':
        'You put a *4* beside the line. You feel it being looked over. Then it gets a tick; and “*TOLD you*,” says the ceiling, to somebody else.',
      'write hundred|write 300|write thousand|write million|write big number|write huge number|write 99|write twenty':
        'The pen gives out at the second nought. “We’d a summer like that,” says Edith, looking over your arm. “It was chiefly the *towels*.”',
      'write zero|write 0|write one|write two|write nobody|write smaller number|write none':
        'You get as far as putting the nib to the paper. It won’t go. It isn’t stiff. It’s only that somebody has laid a cheek on the *page*, just there, to see what you’re doing.',
      'look for ruler|find ruler|pick up ruler|look at ruler|where ruler|use ruler|examine ruler|check ruler':
        'It’s at the back of the drawer: a school ruler, with names cut in the edge, eight or nine of them, and then yours. There’s still some sawdust in *yours*.',
      'hide ruler|take ruler|steal ruler|ruler up my sleeve|break ruler|throw ruler away|pocket ruler|confiscate ruler':
        'You slip the ruler up your sleeve. That’ll teach it. When you take your arm out there’s a line down the inside, from the elbow to the wrist, as neat as *anything*.',
      'day number went down|find day when number went down|when number went down|find when it changed|look for when it changed|when number dropped|look for missing day|look for gaps|find first three':
        'You run a finger down the fours, year upon year, until there’s a *3*. It has a curl to it. It’s how one writes a three at six years old, in a new dress, with everybody *watching*.',
      'at least it’s neat|very neat|well at least it’s neat|so neat|neat line|lovely straight line|neatly done|tidy handwriting':
        'You say that it’s beautifully neat. The line is gone over again, at once, while you look; and then it’s given a small *bow* at either end.',
      'checked my homework|marked my homework|marking my homework|thanks for marking|it’s teacher|ghost teacher|worst kind of ghost|like being at school|see me after class|teacher':
        'You say that it’s like having one’s homework marked. You look again. *See me*, it says, at the foot of the page; and under that, much smaller: *You can’t! Ha ha*.',
      'it’s fake|it’s forged|forgery|somebody forged it|handwriting isn’t that good|too neat for me|fake handwriting|somebody copied my writing|that’s fake':
        'You say that it’s a forgery: yours has never been so good. The *3* seems to take this in. It droops a little, and grows a blot, until you’d know it *anywhere*.',
      'compare ink|compare ink with pen|pen in my pocket|ink with my pen|check my pen|try my pen|test my pen':
        'You try your own pen, in the margin. It’s the same blue. It’s also a good deal *emptier* than it was on Tuesday.',
      'corin sign|corin sign your name|sign your name corin|corin write your name|corin write something|make corin write|corin sign here|corin sign next to mine':
        'Corin takes the pen as if it might be hot, and signs. It’s your name. It’s your signature, down to the squiggle. “Is that how it’s *spelt*?” says Corin.',
      'kiss book|stroke book|smell book|sniff book|hold book to my ear|shake book':
        'You hold it to your face. It smells of glue, and pencil, and bread and butter; and then, just as you’re getting to like it, it breathes *in*.',
      'ask edith what she wrote|ask edith what she wrote on her first night|ask edith about first night|edith wrote first night|ask edith about her first number':
        '“A *3*,” says Edith. “I’d had a whole afternoon’s practice, on a slate. I did the top bit beautifully.” She looks at it. “One doesn’t ask, at six, what it’s for.”',
    },
    supper: {
      'taste water|drink water|drink from plate|sip water':
        'It tastes of rain, and a little of pencils. “*That was for the DAISY*,” says somebody, from under the table.',
      'count plates|count forks|count chairs|how many plates':
        'Four. You say it under your breath, so that it won’t be taken as *said*.',
      'say grace|edith say grace|ask edith to say grace|say grace by name':
        '“For what we are about to receive,” says Edith, “the *three* of us.” There’s a very small *Amen*, half a beat behind.',
      'take plate away|remove plate|put plate back|hide plate|wash plate|take away plate again|move plate|remove fourth plate|stack plates|take fourth plate|put it back in cupboard|take it away again|take another plate away':
        'You take it away again. You take it as far as the sink, and stand on it. There are four plates, and you are a little *taller*.',
      'say grace|pray|give thanks|amen|thank god for food|bless food|for what we are about to receive':
        'You say grace. The *amen* comes in four voices. One of them has its mouth full.',
      'food on fourth plate|serve her|fourth plate some potatoes|give fourth plate food|give fourth plate some|give her potatoes|fill her plate|give her pudding|feed her|serve fourth plate|put food on her plate|give her some food|dish up for her|dish her up some pie|some pie|give girl food|potato on her plate|serve little girl|put some on fourth plate|offer girl food|serve ghost|peas on fourth plate|give her peas':
        'You put a potato on the fourth plate. Nobody says anything. The next time that you look it is under the *gravy boat*.',
      'look under table|lift tablecloth|peek under table|under table|check under table|duck under table|lift cloth|tablecloth|peek under tablecloth|look under tablecloth|under tablecloth|peep under table|drop my fork|crawl under table':
        'You lift the cloth. There are your shoes, and Corin’s, and Edith’s. There’s one sock. It’s *swinging*.',
      'kick back|kick foot|kick little foot|kick under table|footsie|hand under table|corin’s hand under table|tickle foot|grab foot|catch foot|tap foot back|play footsie|kick her back|nudge foot|touch foot|tap her foot|kick back gently|grab her foot':
        'You give the small foot a tap with yours. It taps back, twice. You’ve been at it for some time before you see that Edith has put down her *fork*.',
      'delicious|tasty|good cook|thank edith|lovely dinner|yum|nice food|compliment food|this is delicious|smells good|love your cooking|great food edith|tell edith it’s delicious|this is good|lovely meal|thanks for dinner|looks nice|compliment edith cooking':
        '“I only do the *one* pie,” says Edith. “It seems to go round.”',
      'food fight|throw pea|throw food|flick pea|throw potato|catapult pea|throw bread|throw roll|flick pea at corin|throw peas|flick food|throw pea at fourth plate':
        'You flick a pea across the table. It stops in the air, over the fourth plate. It is *chewed*.',
      'talk about weather|make conversation|small talk|nice weather|change subject|talk about football|chat about weather|how was your day|talk politics|nice evening|try to act normal|act normal|pretend everything is normal|pretend nothing’s wrong|act like everything is normal|talk about my job':
        'You say that the evenings are drawing in. “They *are*,” says Edith. The lamp over the table comes down by a foot.',
      'thank you for daisy|nice daisy|smell daisy|take daisy|nice flower|thanks for flower|lovely daisy|wear daisy|eat daisy|eat the daisy|daisy in my hair|pretty flower|pretty daisy|i like daisy|pick up daisy|thank her for daisy|daisy behind my ear|beautiful daisy|love daisy':
        'You say what a nice daisy it is. There’s a scamper. You have one too, now. It has a good deal of the *lawn* on it.',
      'not hungry|spit it out|spit out food|feel sick|i feel sick|refuse to eat|push plate away|lost my appetite|don’t want to eat|can’t eat|not eating|push my plate away|don’t eat|not eating this|not eating that|don’t want food|no appetite':
        'You push your plate away. It’s pushed *back*. “*You have to have three more bites*,” says somebody small.',
      'pull out chair for her|offer her seat|sit in fourth chair|swap seats|pull out fourth chair|sit in her place|change seats|move chair|get chair for her|pull out chair|get another chair|fetch fourth chair|bring chair|add chair|set chair for her|sit in her chair':
        'You pull out the fourth chair, as one does for a lady. It’s pulled in again. Then there are two thumps, on a *cushion*.',
      'wave at empty chair|wave to empty seat|empty seat|wave at fourth chair|peekaboo|hello sweetheart|say hello|hi to fourth chair|to fourth chair|hello to fourth chair|hi there|hello|smile at empty chair|wave at her|hi sweetie|talk to empty chair|wave at nobody|welcome her|introduce myself|hi little one|welcome|invite her to eat|come eat with us|talk to girl|ask girl her name|ask her name':
        'You wave at the empty place. “Don’t *encourage* her,” says Edith, too late. Somebody has begun to bang a spoon.',
      'raise glass|cheers|to family|make toast|propose toast|raise my glass|to absent friends|clink glasses|drink to family':
        '“To the family,” you say. Four glasses go up. One of them *spills*.',
      'sit down|sit down and eat|okay sit down|leave it alone|okay leave it alone|just eat|start eating|eat fast|eat quietly|i’ll leave it|ok i’ll leave it|leave it|leave it then|leave it there':
        'You leave it, and sit down. There’s a small sigh, at about the height of the tablecloth. “There,” says Edith. “That’s all that it *takes*.”',
      'smash plate|break plate|throw plate|smash fourth plate|throw plate out window|smash plate on floor|drop plate':
        'You smash it. It makes a lovely noise. There are four plates; and somebody is holding hers up over her *head*.',
      'set spoon|small spoon|set small spoon|spoon and cup of milk|cup of milk|give her milk|pour her milk|pour milk for her|glass of milk|set small cup':
        'You put out the little spoon, and pour a cup of milk. Nobody touches them. But there’s a milk moustache, now, at about the height of the table, and nothing *under* it.',
      'daisy in glass|put daisy in glass|daisy in water|put daisy in vase|daisy in vase|water daisy|so daisy lasts|keep daisy fresh':
        'You stand the daisy in a tumbler, by the salt. “Now you’ve *kept* it,” says Edith. Out on the lawn, in the pitch dark, somebody has begun to pick the rest.',
      'pass salt|corin pass salt|salt please|pass me salt|corin salt|hand me salt':
        'Corin passes the salt. He’s being very calm. He goes on being calm, with his arm held out, for some time after you’ve *taken* it.',
      'ask it to pass salt|ask her to pass salt|ask ghost for salt|ask girl to pass salt|tell it to pass salt':
        '“Might one have the salt?” you say, to the fourth place. It comes, in jerks, by way of the gravy. It’s the *pepper*. Nobody likes to say so.',
      'only three forks|three forks|get fourth fork|fetch another fork|give her fork|no fork for her|fourth fork|add fork|missing fork':
        'You get out a fourth fork. “There,” you say. “Oh, *don’t*,” says Edith. There are four forks. There are five plates. “Now she’ll have asked a friend.”',
      'eat off fourth plate|eat from fourth plate|eat from her plate|eat her food|steal her food|take food from her plate|lick her plate|eat off her plate':
        'You help yourself from the fourth plate. It tastes of nothing whatever. So, now, does yours. It goes on until you’ve said *sorry*, and then there’s rather a lot of mint.',
      'corin you’re quiet|corin gone quiet|gone very quiet|corin you’re very quiet|why so quiet corin|corin say something|say something corin|corin talk to me|you’ve gone quiet|gone quiet|very quiet':
        '“You’re very quiet,” you say. “I ran out,” says Corin. He nods at your mouth. “You haven’t said anything for a *bit*.”',
      'having guests|nobody told me guests|didn’t know we had guests|expecting company|nobody told me we had guests|who invited her|uninvited guest|surprise guest':
        'You say that you hadn’t known there would be company. “Oh, she isn’t *company*,” says Edith. She looks at you with great kindness. “You are.”',
      'salt on floor|salt round chair|salt round the chair|circle of salt|salt on floor round chair|ring of salt|pour salt|throw salt':
        'You pour salt round the fourth chair, in a good thick ring. When you look again it has been patted up into *towers*, and there’s a daisy on top, for the flag.',
      'take corin plate|take corin’s plate away|take different plate|take away corin’s|take different plate away|remove corin’s plate|take his plate|take away my plate|take my own plate':
        'You take Corin’s instead. There are three plates. You all look at them. “It’s fine,” says Corin, who has become slightly hard to *see*. “Honestly. I wasn’t—” You put it back.',
      'daisy behind edith’s ear|daisy behind edith ear|daisy in edith’s hair|give edith daisy|give daisy to edith|offer edith daisy|daisy behind her ear':
        'You put the daisy behind Edith’s ear. She lets you. She looks at herself in the back of a spoon; and there are two of them in it, about six and seven, with *daisies*.',
      'put out fifth plate|five plates|add fifth plate|get another plate|lay another plate|fetch more plates|break all plates':
        'You put down one more, to see. It’s looked at; it’s turned round; it’s handed back to you, under the table. “*That’s SILLY*,” says somebody small. “*There’s only four.*”',
      'hold hands round table|hold hands|take her hand|hold corin’s hand|join hands|hold edith’s hand':
        'You all join hands, round the table. You’ve got Edith, on the left. You’ve got Corin, on the right, and he’s got you. You count round it, twice, and there’s still a hand *over*.',
      'wash up|do dishes|wash dishes|clear table|dry dishes|help wash up|do washing up':
        'You wash, and Corin dries. It takes you some time to notice that neither of you is putting *away*.',
      'toast her|play music for her|tell her about my day|tell girl about my day|ask her about her day|ask girl about her day|how was your day girl':
        'You ask the fourth place what it has done today. Edith shuts her eyes. There’s an enormous breath, in. It’s twenty minutes before anybody can reach the *mustard*.',
    },
    mother: {
      'look in his room|search his room|go to his room':
        'The bed’s made. It has never been anything else. On the chair lies a list, in your own handwriting. *Blinks. Scratches ear. Is hungry at about one.*',
      'look in his pockets|search his pockets|check his pockets|empty his pockets':
        'There are your keys in them, and your ticket, and half of your stick of gum. You put a hand in your own pocket. You’ve still got *yours*.',
      'mum are you sure|describe corin|my cousin mum|mum think|remind her|tell her green jumper|ask mum again|mum you know him|my cousin corin mum|you know corin|auntie’s son|aunt’s son|your sister’s son|sister’s son|sister’s boy|mum seriously|stop joking mum|ask again|mum don’t joke|tell mum he’s my cousin|tell her about corin':
        'You can hear your mother go through her sisters. “*No*, darling,” she says. “Unless he’s one of Edith’s.”',
      'put corin on phone|give corin phone|let mum talk to him|hand him phone|corin talk to mum|pass phone to corin|give him phone|hold out phone|talk to my mum':
        'You hold out the receiver. He takes it in both hands. “Hello, Auntie,” says Corin. It’s quiet. And then, very small and clear, your mother says *hello, dear*, as if somebody had turned a key.',
      'back away|step away from corin|run from corin|hide from corin|keep away|lock him out|stay back|stay away from me|step back|slowly back away|don’t come closer|back off|don’t come near me|move away from him|run away from him|go away corin|stay away|back away to kitchen|go to kitchen|back into kitchen|stay there|stay there don’t come closer':
        'You take a step back. So does he; it’s the wrong leg. “Sorry,” says Corin. “Sorry. Was it the *left?*”',
      'still my cousin|you’re my cousin|you are my cousin|you can be my cousin|still family|you’re family|don’t care what you are|like you anyway|whatever you are|you’re still my cousin|don’t mind|i’ll keep you|one of us|you belong here|safe with me|he’s safe with me|doesn’t matter what you are|part of family|my family now|still like you':
        'You say it out loud. He looks down at his hands, one side and then the other. They’re a good deal less like *yours* than they were.',
      'feel his pulse|check pulse|touch his face|look him in eyes|look him in eye|listen to his heart|touch corin|check corin pulse|check if he’s breathing|pulse|take his pulse|hand on his chest|feel for heartbeat|touch his chest to feel heart|feel his heart|feel heart|hand on heart|touch his hand|heartbeat|poke corin':
        'You feel for his pulse. There isn’t one. “Hang on,” says Corin. And then there *is*.',
      'mum come get me|mum help|mum come here|tell mum everything|tell mum i love her|help me mum|mum pick me up|tell mum about house|tell her about ghost|mum please help|tell mum i miss her|tell mum i’m scared':
        'You say it. The line hums. “Of course, darling,” says your mother. “Is that from *all* of you?”',
      'do voice|tell me joke corin|make me laugh corin|do voices|do your voices|corin do voice|do impression|say something funny|impressions|funny voice':
        '“Which?” says Corin. He does your mother. He does her *extremely* well. On the telephone she has stopped talking, to listen.',
      'test him|trick question|quiz corin|test corin|ask him secret|ask him about childhood|question only corin would know|quiz him|what my dog was called|my dog was called|name of my dog|ask him something|my middle name|ask him my birthday|something only my cousin knows|ask him trick question':
        'You ask him what it was that you broke, when you were seven, and buried. “The blue one,” says Corin. He looks as startled as you are. “I only just *had* it.”',
      'won’t tell|promise|your secret’s safe|won’t say anything|won’t tell anyone|keep your secret|won’t tell her|i promise corin|i promise|not going to tell|don’t worry i won’t tell|won’t tell mum|won’t say it':
        '“*Don’t* promise,” says Corin. “It writes those down as well.”',
      'teach him to laugh|show him how|practise with him|teach him|teach corin|help him practise|teach corin to laugh|show corin how|help corin|i’ll help you|i can help you|i’ll teach you|let me help you':
        '“It goes like *this*,” you say, and laugh. He does it. It’s only a very little late.',
      'breathe corin|tell him to breathe|calm corin down|calm him down|tell corin to breathe|relax corin|corin calm down|corin breathe|deep breath corin':
        '“In,” you say, “and out.” He’s very quick at it. “And do they do that all *night?*” says Corin.',
      'like your jumper|nice jumper|touch his jumper|pull his jumper|where did you get jumper|green jumper|feel his jumper|tug his sleeve|check label on jumper|label in jumper':
        'You turn back the collar of the green jumper. There’s a name tape in it. It has been left *blank*, and somebody has tried it, in pencil, three different ways.',
      'hold out my hand to him|hold out hand to him|offer him my hand|reach out to him|reach for his hand|shake his hand|hold out hand to corin|offer corin my hand|shake corin hand':
        'You hold out your hand. Corin looks at it, and holds out his, next to it, palm up; and there you both stand, like people who think that it’s going to *rain*.',
      'old photos|look at old photos|photos on my phone|find photo of him|look for him in photos|scroll photos|check my photos|old photos of corin|look through photos':
        'You go back through your photographs. The beach; the wedding; the dog. He isn’t in them. “I could have been *taking* it,” says Corin, over your shoulder.',
      'get car keys|find car keys|grab car keys|take car keys|where car keys|fetch car keys|grab my keys':
        'You take the car keys down off the hook. There’s a second bunch behind them. They’re the same keys, with the same fob. They’ve been done in *soap*.',
      'not angry|i’m not cross|not angry with you|not mad at you|it’s ok corin|it’s alright corin|don’t worry corin|corin it’s ok|it’s all right corin|i’m not mad':
        '“You’re not?” says Corin. He has had both arms up in front of his face. He takes them down, and then there seems to be nowhere to *put* them.',
      'don’t care what she says|don’t care what mum says|never mind what she says|i say you’re my cousin|mum is wrong|she’s wrong about you|ignore her corin':
        '“Could you say that into the *telephone*?” says Corin. You do. There’s a long crackle. “Well, if you’re sure, darling,” says your mother. He’s a better colour at once.',
      'send photo to mum|photo of him to mum|photo of him and send to mum|send mum photo|send mum picture|show mum photo|picture of corin to mum|send it to mum|send it to my mum|send her photo':
        'You take it, and send it. You hear it arrive. “Oh, that’s a *nice* one of you,” says your mother. “Who’s holding the camera?”',
      'opinions about radio|had opinions about radio|you came in my car|you were in my car|you sang in car|changed radio|radio in car|sang all way|did voices in car':
        '“They were *your* opinions,” says Corin. “You said, *not this one*. I just said it from further back.”',
      'poke him|finger goes through|finger through him|see if my finger goes through|put my finger through him|hand goes through him|poke corin with finger|prod him':
        'You push a finger into the jumper. It stops, where one would expect. “I was *ready*,” says Corin, with some pride. “Do it when I’m not looking.” He thinks. “No. Don’t.”',
      'imaginary cousin|you’re imaginary|imaginary friend|i made you up|you don’t exist|made you up|not even real|you’re not real|for imaginary cousin|imaginary cousin eat lot|eat lot for imaginary cousin':
        '“*Imaginary*,” says Corin. He tries how it sits. “Is that nearer than second, or further *off*?”',
      'lock him in cupboard|lock corin in cupboard|shut him in cupboard|lock him up|lock corin up|put him in cupboard|lock him in room':
        'You shut him in the cupboard under the stairs. “Fair enough,” says Corin, inside. Then, a good deal lower: “There’s somebody *in* here.” You let him out. You let them both out.',
      'make him look at photo|show him photo of me|show him his reflection|make him look in mirror|corin look in mirror|hold up mirror|mirror to corin':
        'You turn him to the hall mirror. There’s you. There’s a green jumper, being stood in very hard. “It comes up last, the *face*,” says Corin. “Give it a second.” You give it a second. It’s quite good.',
      'ask mum about edith|ask mum about house|ask mum about her aunt|tell mum edith is strange|ask mum if she stayed here':
        '“We went once,” says your mother. “You were tiny. We all drove home singing.” The line hums. “It was such a *squash*, in the back. I never worked out why.”',
      'take photo of him|take photo of corin|take his photo|photograph him|take his picture|film him|take picture of corin':
        'You hold up the phone. He gets ready. He does the hair, and the smile. You’re about to press it when he says “Wait,” and does the *shadow*.',
      'careful of what|careful about what|why careful|careful how|be careful too|i’ll be careful too':
        '“Doors,” says Corin. “Mirrors. I came round a corner too fast on Wednesday, and for a moment there was only the *jumper*.”',
      'stop believing in you|people stop believing in you|stop believing|everyone stops believing|nobody believes in you':
        '“They’d all have to do it *together*,” says Corin. “Like taking off a tablecloth.” He has got hold of the door frame. “Could somebody tell me when?”',
    },
    gate: {
      'you did it|you killed her|it was you':
        '“No,” says Corin. He holds up his hands, to see if they might have. “I’d have had to learn it from *somebody*. I’ve only had you.”',
      'unbutton coat|open her coat|undo coat|under her coat|take off her coat':
        'You undo the top button. Under the grey coat she has on a party dress, for a girl of six. It has been let out, and let out, and *let out*.',
      'look at clock|check clock|check time':
        'It’s eight fifty-nine. The long hand is trembling, like a dog that has been told to *stay*.',
      'open front door|go out front door|try front door|try back door':
        'You open the front door, and go through, and pull it to behind you. You wipe your feet. It’s a nice *hall*.',
      'close her eyes|close her mouth|shut her mouth|shut her eyes|cover her|blanket over her|cover body|sheet over her|close edith eyes|cover edith|blanket over edith|shut edith eyes|cover her face|cover her with blanket|close my aunt’s eyes|close aunt eyes|coat over her':
        'You close her eyes. You do it very gently. It’s not until you take your hand away that you feel the other one, which had been *under* it.',
      'kiss her forehead|say goodbye|goodbye edith|rest in peace|good night aunt|goodbye aunt|kiss edith|good night edith|goodbye aunt edith|rip edith|bye edith|say goodbye to edith|kiss her cheek|thank her|sleep well|goodnight|good night|night night|goodnight auntie':
        '“Good night,” you say. The top button of her coat comes undone. She would never have had *that*, before nine.',
      'walk backwards|try walking backwards|run as fast as i can|fast as i can|run faster|sprint to gate|run to gate|run for gate|climb over wall|back door|walk out back door|out of back door|back window|other way|climb fence|jump over gate|different way|go round back|crawl|try back door|climb wall|climb out window|over fence|through garden|take different path|through hedge|try different route|other door|walk across grass|climb over fence':
        'You try it *backwards*. The gate gets no smaller. At the hundred and eighth step you sit down, quite hard, on the hall chair.',
      'don’t count|count backwards|count backwards this time|don’t count steps|count wrong|without counting|stop counting steps|skip number|lose count|don’t count this time|no counting|not count|go together|try again with corin|hold corin hand and walk|walk with corin|try not to count|count different':
        'You go without counting. You talk about football, the two of you, in loud voices. “*A hundred and seven*,” says somebody between you, under her breath.',
      'check her pulse|have to call someone|call someone|call somebody|tell someone|call ambulance|call doctor|ring ambulance|ring doctor|cpr|try to wake her|shake her|wake her up|do cpr|wake edith|feel her pulse|check pulse|is she breathing|shake edith|check edith pulse|wake up edith|call her name|edith wake up':
        'You feel for a pulse. There is one. It’s small, and very quick; and it isn’t hers. It has got hold of your *other* wrist.',
      'unpack|put suitcase down|drop bag|hang up my coat|put my bag down|drop suitcase|put down bags|take off my coat|drop my bags|put case down|drop everything':
        'You put down the suitcase. It has been unpacked. Your pyjamas are over the banister, to *warm*.',
      'shout at house|bang on door|kick door|shout let me out|scream at house|beg house|scream for help|break down door|kick front door|yell at house|smash door':
        '“*Let us out!*” you shout. The front door opens, at once, all the way. It has never minded your *going*.',
      'turn clock back|change clock|move hands back|turn back clock|stop clock|set clock|turn back time|move clock hands|change time|wind clock|wind back clock|stop time|make it nine|hands of clock':
        'You take the big hand, and push it back. It lets you. On the stairs small feet go *down*, and then go down again, backwards, like something being put away.',
      'button her coat|straighten her coat|brush her hair|daisy for her|tidy her hair|fix her hair|fix her coat|put flower in her hand|put daisy in her hand|tidy her up|flower in her hand|fold her hands':
        'You find a daisy on the mat, and put it through her buttonhole. There’s one there already. It’s been there for so long that it’s *paper*.',
      'corin did it|blame corin|it was you|accuse corin|you did this|you killed her|corin killed her|it was you corin|you did this corin|did you kill her corin|corin you did it|what did you do corin|shout at corin':
        '“I was with *you*,” says Corin. He thinks about it. “I’m always with you. It’s the one thing that I’m good at.”',
      'drive|drive car|start car|get in car|beep horn|drive through gate|car keys|honk|get corin in car|drive off|drive away|ram gate|hotwire car|crash through gate|sit in car|start engine':
        'You start the car. You go down the drive, in second, with the wipers on. There’s a small bump; and then the wipers are going, to and fro, over the hall *mirror*.',
      'sit with her|sit down by her|sit by her|stay with her|sit next to edith|sit with edith|sit at her feet|keep her company|hold edith|hug edith|hug her|sit down next to her':
        'You sit down on the floor, against her chair. It’s not so bad. It’s only that there are two of you leaning on it, and Corin is by the *door*.',
      'hold her other hand|take her other hand|take her hand|hold her hand|hold my aunt’s hand|take hold of her hand|open her hand|look in her hand':
        'You take the other hand. There’s a playing card in it, a seven. There’s another on the arm of the chair. She’d been letting somebody else say *snap*.',
      'shout for corin|call corin|corin where are you|call for corin|find corin|yell for corin|get corin':
        '“I’m *here*,” says Corin. He’s at your elbow. “You needn’t shout. I come if you so much as wonder.”',
      'who buttoned her coat|who buttoned coat|look who buttoned her coat|look at buttons|look at her coat|check her buttons|examine her coat|coat buttoned':
        'It’s buttoned all the way up, and one button *out*. It’s how they do it when they’ve said that they can do it by themselves.',
      'you were all alone|she was all alone|she was alone|died alone|all alone|not alone|she wasn’t alone|nobody was with her|poor thing all alone':
        'You look at the carpet in front of her chair. There are two worn places, where her feet went. There are two more, a good deal smaller, *between* them.',
      'thank you for holding her hand|thanks for staying with her|thank you little one|thank girl for holding her hand|thank you for staying|thank whoever held her hand|thank little one':
        'You say thank you, to the air beside the chair. It takes a while to answer, and then it’s very low. “*She doesn’t like the dark*,” it says. “*She only PRETENDS.*”',
      'didn’t come sooner|sorry i didn’t come sooner|should have come sooner|should have visited|should have visited more|sorry i wasn’t here|came too late|wish i’d come sooner':
        'You say that you ought to have come sooner. Your postcards are on the mantelpiece, all nine. They’ve been answered, every one, on the back, in *crayon*. Nobody had told her about stamps.',
      'she wanted to leave|she was leaving|got her coat on|she’s got her coat on|ready to leave|she was going out|dressed to go out|she was trying to leave':
        'You say that she’d been going out. Her hat is on the hall table, with the pin through it. Next to it there’s a very small one. They’d been going to try it *together*.',
      'it’s all right little one|don’t cry little one|she’s just gone|she’s just sleeping|she’s gone little one|comfort child|comfort girl|comfort little one|she’s gone sweetheart|just gone':
        'You say that it’s all right; that she has only gone. This is thought about. “*Is it my turn to LOOK?*” it says.',
      'but she was at supper|she was at supper last night|she was alive last night|she was just talking|she spoke to us|she was fine earlier|she talked to me|saw her this morning':
        'You go back over supper, the two of you. She’d cut up her pie very small, and moved it about. You’d thought that she was being *polite*. “So did I,” says Corin. “I copied it.”',
      'carry corin|corin on my shoulders|put corin on my shoulders|corin on my back|piggyback corin|give corin piggyback|lift corin':
        'You get Corin up on your shoulders. He weighs about as much as a jumper. You do a hundred, and a hundred and seven. “*Duck*,” says Corin; and it’s the hall lamp.',
      'jump last step|jump over last step|skip last step|long jump|big jump|leap last step|jump through gate|dive through gate':
        'You take the last one at a run, with both feet off the ground. It’s the best jump of your life. You come down on the hall rug; and somebody has put a daisy, to mark the *place*.',
      'so close|i was so close|nearly made it|almost there|almost made it|one more step|nearly out':
        '“You *were*,” says Corin. “It was nice, wasn’t it? About ninety. I could smell a bus.”',
      'her coat pockets|her pockets|search her pockets|go through her pockets|go through her coat pockets|check her pockets|look in her pockets|search her coat':
        'You go through her pockets. Peppermints. A hymn sheet. Two tickets to Bath, for a Thursday in 1960: one whole, and one *half*.',
      'i called you witch|called you witch|sorry aunt|sorry auntie|sorry i called you|i was rude to you|i take it back|said mean things|say sorry to her|i’m sorry':
        'You say that you’re sorry, to the chair. The rug slides off her knees. It’s put back, and patted, twice, in the way that means *never mind*.',
      'throw suitcase over gate|throw bag over gate|throw my suitcase over gate|suitcase over gate|throw something over gate|throw stone over gate|throw case over gate|throw shoe over gate':
        'You swing it round, and let go. It sails over the gate, against the stars. You hear it come down, a long way *behind* you, and somebody going through the socks.',
      'let house win|won’t let house win|house won’t win|never give up|won’t give in|fight house|i’ll beat you house|house win argument|not beaten yet':
        'You tell the house that you’re not beaten. It’s so pleased. It puts a light on over the path, and one at the gate, and stands there holding the *door*.',
      'pick up phone|phone mum|ring mum again|call mum|ring for help|phone police|call police':
        'You pick up the receiver. Somebody’s already on the line. It’s your own voice, on Tuesday, quite cheerful, saying how many of you would be *coming*.',
      'carry her outside|carry her out|take her with us|carry edith to gate|take her to gate|bury her|push her chair to gate':
        'You take an arm each, and lift. She’s no weight at all. It’s the other one, who won’t get off her *lap*.',
    },
    last: {
      'look in book|read book|check book':
        'Tonight’s line is empty. Somebody has laid the pen next to it, and turned up the *lamp*.',
      'tell hall about edith|tell house about edith|lonely since she died|about edith what she was like':
        'Everything in the house stops, to hear. You tell it about the pie, and the coat. “*She did the VOICES*,” says the hall. Then for some time it doesn’t say anything.',
      'stroke her hair|pat her head|ruffle her hair|brush her hair|hand on her head|kneel down to her|crouch down|hug little girl|hug girl|pat girl head|stroke girl hair|kiss her head|kneel|sit down on floor|sit on floor|sit down|look down|look at my leg|kneel beside her|hug her|hug ghost|hold girl':
        'You put down a hand, to about *there*. It’s hair. It wants brushing.',
      'open his fists|take corin hand|hold corin hand|hug corin|hold his hand|hand in corin’s|hug him|take his hand|reach for corin|hand to corin|corin hand|grab corin|squeeze corin hand':
        'You take hold of one of Corin’s fists. It comes open like something that has only ever been *told* how. There is a conker in it.',
      'let her count|you count sweetheart|let girl count|ask her how many|let girl say it|girl you say it|ask girl to count|ask little girl|ask girl|ask ghost how many|your turn to count':
        '“*Can I?*” says somebody small. She takes a very big breath. “*I can only do up to a HUNDRED*,” says somebody small.',
      'i can’t|need moment|i need moment|one moment|i can’t do|can’t decide|not ready|don’t make me|don’t know|i don’t know|i can’t do this|can’t do it|can’t choose|don’t know what to say|don’t know how many|too scared|i’m scared|i’m not sure|not sure|i’m too scared|corin help me|corin what do i say':
        '“It’s only a *sum*,” says Corin. His teeth are chattering. “It’s only that we’re in it.”',
      'three|definitely three|five|six|say three|say five|there are three|there are five|hundred|quite few of us|few of us|quite a few|two and half|half|one and half|three and half|three and a bit|million|three of us|seven|say hundred|forty two|42|three people|two people|3|5|two living|i say three|i say two|thousand|infinity|enough|too many|lots|many|plenty':
        'You say it. There is a long, kind silence, as when somebody has drawn a horse with five *legs*. “*Have another look*,” says the hall.',
      'close my eyes|take breath|deep breath|shut my eyes|take deep breath|breathe|cover my eyes|close eyes|breathe in':
        'You shut your eyes. But that’s how it *begins*, of course. You can hear the whole house go and hide.',
      'you tell me house|let house decide|ask house what it wants|you decide house|house you say|ask house|mind its own business|none of your business|mind your own business|depends what you mean|depends|trick question|why do you care|how many do you want|as many as you want|as many as you like|however many you want|who counts':
        '“*It isn’t who I WANT*,” says the hall. For a moment it sounds about seven. “*It’s who’s IN.*”',
      'look at edith|look at aunt|look at chair|aunt say it|ask edith|edith help|look at body|look at her mouth|what would edith say|ask aunt edith|look at edith face|look to edith':
        'You look at the chair. Her lips are a little open. It’s how one begins an F. It’s also, very nearly, how one begins an *N*.',
      'hold hands|we’re family|family|what lovely family|lovely family|we are family|we’re a family|group hug|hold hands all|family hug|hold everyone|hug everyone|hold everybody’s hands|everyone hold hands|hold both their hands|take both their hands|hug them both|hold both hands|hug them all|take everybodys hand|take everybodys hand so only one of us|take everyone’s hand|take all their hands':
        'You hold out both your hands. They’re taken. It does leave you with nothing to count *on*.',
      'sorry|i’m sorry|forgive me|sorry corin|sorry little one|sorry everyone|apologise|sorry edith|say sorry':
        '“*What for?*” says the weight on your leg. You can’t think how to put it. You are *patted*.',
      'count out loud|count slowly|point at everyone|count us|count people|count on my fingers|let me count|count again|start counting|count heads':
        'You go round the hall with your finger. You come to the mirror. There’s the hall in it; and it’s a good deal *fuller*.',
      'it’s bedtime|bedtime|goodnight|say goodnight|time for bed|off to bed|bed time sweetie|past your bedtime|tell her it’s bedtime|you should be in bed|put her to bed|tuck her in':
        '“*You have to say it FIRST*,” says somebody small. “*Then it’s bed.*”',
      'kiss forehead|kiss her forehead|kiss edith|kiss edith on forehead|kiss aunt|say goodbye to edith|kiss my aunt|kiss her goodnight|goodbye aunt':
        'You kiss the cold forehead. Somebody has been there before you. It’s slightly *jammy*.',
      'you make five|and you house|count house|count you too house|counting you too house|house counts too|include house|you too house|five with house':
        '“And *you*,” you say, to the hall. It hadn’t thought of that. You can hear it not having thought of it, all the way up to the roof.',
      'don’t be afraid corin|you’re in my number|corin you’re in my number|i’ll count you corin|won’t leave you out|won’t leave you out corin|you count corin|you’re in corin|don’t worry corin':
        '“Whatever I say,” you tell Corin, “you’re in it.” He unfolds, a little, at the neck. He’d been holding himself in, so as to take up less than a *whole* one.',
      'i’m here|not going anywhere|hush i’m here|i’m staying|i won’t leave you|i’ll stay|stay with you|here for you|not leaving you':
        '“Hush,” you say. “I’m here.” The weight on your leg gets heavier, all at once, as they do when they stop *pretending* to be asleep.',
      'not staying|i’m not staying|i won’t stay|can’t stay|leaving after this|won’t be staying|i have to go after this':
        'You say that you can’t stay. “*NOBODY can*,” says the hall, comfortably. It has heard this before. It has their *coats*.',
      'count plates|count cups|count coats|count chairs|count toothbrushes|look at plates|count coats in hall':
        'You look through at the table. There are four plates. As you look, one of them turns itself over on its face, like somebody who’d rather not *influence* you.',
      'ask me tomorrow|ask me again tomorrow|ask again later|come back later|i’m on break|ask me later|five more minutes|can we do this tomorrow|not tonight':
        '“Ask me tomorrow,” you say. It gets light, round the edges of the blind; somebody whistles, in the lane; it gets dark. “*It IS tomorrow*,” says the hall.',
      'fingers in bell|fingers in clock|stick my fingers in bell|hand in clock|fingers in bell of clock|muffle bell|hold hammer|stop bell|stuff sock in clock':
        'You get two fingers in, between the hammer and the bell. The clock strikes nine, on them, extremely gently. You count the *knuckles*, and it comes out right.',
      'sing to them|sing lullaby to all|hum to her|rock her|rock her to sleep|sway with her':
        'You hum a bit of something, and sway. She sways. Corin sways, a moment later. It’s the *chandelier* that you’d rather hadn’t.',
      'whisper to corin|ask corin what he wants|corin what should i say|corin help|corin what do you think|what do you want corin|corin tell me what to say':
        '“Don’t look at *me*,” says Corin. “If you look at me I’ll have an expression, and you’ll go by that.” He turns his face to the coats.',
      'take off my shoes|turn out light|light candle|put on all lights|turn light on|turn on lights|switch on light':
        'You find the switch. It’s very bright. There’s you, and Corin, and the chair; and on the wall, thrown by nothing, with one arm up to hold your hand, the fourth *shadow*.',
    },
  },
};
