/*
 * Holds the replies a player gets for side remarks and small actions in one story, as plain data
 * with no logic of its own. Each entry pairs a key, which packs many wordings of one idea
 * separated by "|", with the single passage that answers them all. The entries under `tale` are
 * tied to no scene, while those under `scenes` are grouped by the scene they belong to, so one
 * phrase can have a general answer and a local one. Nothing here picks between them or changes any
 * state; that is left to whatever reads the exported table. The import is type-only and leaves
 * nothing behind at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Wordings are lower case, mostly without articles, and use the curly ’, since a straight one
 * would end the quoted key. The compiler compares whole keys, not the wordings between bars, so a
 * repeated wording goes unnoticed. Some repeats cross levels: "whisper to mare" gives the turning
 * ear in `tale` but the forehead against your chest in `opening`. Others sit inside one scene: in
 * `doors`, "look in window" belongs both to the eleven mussels and to pulling up the mare. String
 * keys like these keep their written order, so moving entries can matter to a reader that takes
 * the first match. Asterisks mark the stressed words.
 */
export const lastHorseReactions: StoryReactionsToPlayer = {
  tale: {
    'hug mare|hug horse|arms round mare neck|cuddle horse|cuddle mare|arms round horse neck|hug pardon|lean on mare|lean on horse|bury my face in her mane|face in mane':
      'You put your arms round the mare’s neck. She puts her chin over your shoulder, and leans, until it is you who is being held *up*.',
    'kiss horse|kiss mare|kiss mare nose|kiss horse nose|kiss mare forehead|kiss pardon|give horse kiss':
      'You kiss her on the nose. She thinks about it. She wipes it off, on your *sleeve*.',
    'feed mare|feed carrot|give carrot|feed her carrot|feed horse|give horse apple|give horse sugar|sugar lump|give mare carrot|polo mint|give mare apple|give mare treat|give horse treat|treat for horse|give horse snack|give mare sugar|give horse carrot|find apple for horse|feed pardon':
      'You find her a lump of sugar, with fluff on it. She has the sugar, and the fluff, and then she goes through your other pockets like a *customs officer*.',
    'whisper to mare|talk to horse|tell horse secret|talk to mare|sing to mare|calm horse|good girl|good horse|whisper in her ear|whisper to horse|tell mare it’s ok|sing to horse|calm mare|tell horse it will be ok|shh girl|talk to pardon|soothe horse|soothe mare|encourage horse|whisper good luck to mare|wish mare luck|good luck mare|whisper good luck to horse':
      'You say something into the mare’s ear. When you have done, it turns round, to see whether there is any *more*.',
    'brush mare|plait mane|braid mane|brush horse|comb mane|groom mare|groom horse|dry mare|brush her mane|rub mare down|wash horse|blanket on horse|coat over horse|put my coat over horse|blanket over mare|brush pardon|put blanket on mare':
      'You get out the brush. There is nothing for it to do. Somebody has been over her already, from *underneath*.',
    'wave hand in front of her eyes|test if she’s blind|how many fingers|cover her eyes|look in her eyes|look into mare eyes|wave in front of mare|check her eyes|hand in front of her face|check if she’s really blind|look at horse’s eyes|she is blind|blind horse|horse is blind|mare is blind|wave my hand in front of her nose|wave in front of her nose':
      'You wave a hand before her eyes. Nothing. You take one step to the left, without a sound; and so does she, to go on having you in *front* of her.',
    'check hooves|pick hooves|clean hooves|look at hooves|lift her foot|check horseshoes|horseshoe|check her legs|check her feet|pick up hoof|feel her legs':
      'You pick up a forefoot. It is clean. There is a small shell in it, pushed in where a stone would go, as one puts a flower in a *buttonhole*.',
    'why long face|horse pun|neigh|seahorse|hold your horses|stop horsing around|sea horse|horse joke|neigh at horse|my little pony|giddy up|yeehaw':
      '“Why the long face?” you say to the mare. She lets out a breath. She had been hoping that somebody would *ask*.',
    'never ridden|can’t ride|don’t know how to ride|fall off horses|bad rider|never been on horse|afraid of horses|scared of horses|allergic to horses|not good rider|terrible rider|never ridden horse|i’m not jockey|can’t ride horse|horses scare me':
      'You say so. The mare has been listening. She moves half a step, sideways, until you are standing next to the *stirrup*.',
    'love horses|thank mare|thank horse|grew up with horses|used to ride|my first horse|used to have horse|i like horses|horses are my favourite|good with horses|my old horse|ridden all my life':
      'You say so. The mare smells your hands, the fronts and then the backs, as one goes through a letter for the good *bit*.',
    'hug nolwenn|cuddle nolwenn|arm round nolwenn|hold nolwenn|arms round nolwenn|give nolwenn hug|comfort nolwenn':
      'You put your arms round Nolwenn. She bears it, as one bears having a splinter out. “There,” says Nolwenn. “Now you’ve got *salt* on you.”',
    'give money back|return money|too much money|don’t want your money|keep your money|give nolwenn money back|hand back purse|take your money back|give purse back|don’t need money|refund|offer nolwenn half|give her money back|don’t want money':
      'You hold out the purse. Nolwenn puts both her hands behind her, like a child with *jam* on them.',
    'thank you nolwenn|thanks nolwenn|thank nolwenn|kind of you nolwenn|you’re kind nolwenn':
      '“*Don’t* thank me,” says Nolwenn, so sharply that a gull gets up.',
    'selfie|take photo|take picture of this|take photo of view|take photo of everyone|take picture of him|take picture of her|get my camera|take snapshot|snap photo|pose for photo|photo for instagram|take selfie|film this|take picture|photo with horse|selfie with horse|video|tiktok|instagram|take pic|photo of church':
      'You hold it out, at arm’s length. The mare gets in beside you. She is looking straight into the *lens*.',
    'write home|phone coastguard|coastguard|call coastguard|call my mum|ring my dad|ring my wife|ring my boyfriend|ring my girlfriend|ring my friend|ring my brother|ring my sister|ring my boss|ring my gran|ring my son|ring my daughter|text my dad|text my wife|text my boyfriend|text my girlfriend|text my brother|text my sister|text my boss|text my gran|text my son|text my daughter|message my mum|message my friend|letter to my mum|phone home|text my mum|send letter|write to my mum|write letter|text my friend|call home|tell my mum|write to my family|ring my mum|call my dad':
      '“The post goes at five,” says Nolwenn. She is looking at the wall. “I could— What’s the *address?*”',
    'i’m scared|bit scared|really scared|scared to death|scared now|very frightened|so scared right now|i want my mummy|getting scared|i’m worried|so worried|scared of dark|heart is racing|crap in crisis|i’m frightened|so scared|terrified|i’m nervous|want my mum|i want my mum|gives me creeps|creeps|feel seasick|seasick|feel sick|shaking|freaking out|want to go home|don’t want to die|going to drown|we’re going to drown|i’m shaking|this is scary|panicking|scared of sea|so nervous|i don’t want to drown|my knees are shaking|creepy|this is creepy':
      'You say so. The mare blows down the back of your neck, long and warm. It is what she does for *foals*.',
    'can’t swim|life jacket|armbands|snorkel|wetsuit|never learnt to swim|not good swimmer|lifejacket|scared of drowning|life vest|never learned to swim|scared of water|hate water|don’t like water':
      '“Nobody here can,” says Nolwenn. “It only makes it *longer*.”',
    'my dad died|miss my sister|miss my grandad|lost my gran|lost my friend|lost my wife|lost my husband|my uncle died|my aunt died|my cat died|my partner died|grandma died|grandpa died|my nan passed away|dad is dead|mum is dead|my dad is dead|my mum died|my gran died|i lost someone|little brother would love this|my brother would love this|my dad would love this|my gran would love this|thinking of my brother|my friend died|lost my mum|lost my dad|my grandad died|miss my mum|miss my dad|my brother died|my sister died|my horse died|my dog died|lost my brother|miss my brother|miss my gran|my wife died|my husband died|lost my sister':
      'You say who it was. The bell goes: three slow. And then, where there ought to be one quick, there is a very small *wait*.',
    'sing|sing for them|sing for everyone|sing together|sing my heart out|sing happy birthday|sing hymn|sing love song|sing old song|sing in shower|sing christmas carol|sing badly|sing my favourite song|sing beatles|sing abba|hum something|whistle tune|whistle song|everybody sing|sing along|sing for house|sing something quiet|sing something|sing quietly|hum|sing song|sea shanty|start singing|sing sea shanty|hum tune|drunken sailor|sing wellerman|wellerman|sing loudly|hum song|sing lullaby':
      'You sing. The sea has heard it before. It only likes to know how *you* end it.',
    'dance|dance in rain|dance round room|dance with everyone|dance in hall|dance on table|dance in circle|dance with joy|dance together|dance on floor|dance around|everybody dance|want to dance|slow dance|tap dance|do twist|do conga|dance like crazy|do silly dance|do handstand|wheelie|handstand|cartwheel|do cartwheel|do little dance|dance with nolwenn|start dancing|jig|dance on sand|dance in sand|happy dance|dance with horse|waltz':
      'You do a step or two, on the wet sea floor. When you look back there are two sets of *prints*.',
    'tell joke|tell them joke|tell everyone joke|tell him joke|tell her joke|tell bad joke|try joke|crack bad joke|tell my best joke|tell dirty joke|make bad pun|joke|knock knock|crack joke|make nolwenn laugh|make them laugh|lighten mood|make her laugh|tell horse joke|tell nolwenn joke':
      'You tell the one about the horse who goes into a tavern. The mare has heard it. She lays back one *ear*.',
    'write in sand|write my name in sand|draw in sand|draw heart in sand|write name in sand|draw horse in sand|draw picture in sand|dig in sand|write help in sand':
      'You write your name in the sand, with a heel. It fills with water, and is gone. Then it is there again, a yard further on, in a rounder *hand*.',
    'talk to sea|shout at sea|thank sea|hello sea|sorry sea|wave at sea|beg sea|whisper to sea|sea please wait|apologise to sea|ask sea nicely|bow to sea|good evening sea|swear at sea|fuck you sea|say hi to sea|tell sea to wait|greet sea|blow kiss to sea|thank you sea|nice sea':
      'You say *good evening* to the sea. It is so quiet that you can hear every horse breathe. Nobody has ever *begun* with that.',
    'i’m cold|freezing|so cold|shivering|i’m wet|i’m soaked|soaking wet|brr|cold wind|it’s freezing|my feet are wet|need blanket|my hands are cold|put my coat on':
      'You are given one end of a horse blanket. The mare has the other. She is a good horse, but she is not *generous*.',
    'i’m hungry|eat pizza|eat burger|eat chips|eat cake|eat chocolate|eat crisps|eat apple|eat banana|eat pie|eat noodles|eat dumpling|eat samosa|eat sweets|order pizza|order burger|want pizza|want burger|make sandwich|find food|buy food|bake cake|cook dinner|make dinner|have some cake|have picnic|snack|want cake|i’m peckish|so hungry|starving|eat something|have snack|eat sandwich|need food|i’m starving|ice cream|buy ice cream|i’m vegetarian|vegan|have some food|could eat horse|want breakfast|eat biscuit|haven’t eaten|i want chips|fish and chips':
      'You feel in your pocket. There is half a pancake in it, in a cabbage leaf. It was not there this morning. Nolwenn is looking, with great attention, at a *gull*.',
    'need drink|drink wine|drink beer|drink whisky|glass of wine|drink some wine|sip wine|take swig|need stiff drink|pour myself drink|drink vodka|drink rum|open bottle|bottle of wine|get pissed|get tipsy|cider|have drink|whisky|drink cider|rum|beer|get drunk|have beer|wine|flask|hip flask|swig|brandy|need whisky':
      'You have a mouthful of cider. It is the sort that they also use on *hulls*. The mare would like to be told what it was.',
    'i’m tired|lie on floor|sit on floor|sit on ground|lie on ground|lean against wall|sit in corner|lie down on floor|close my eyes for second|rest for minute|have little rest|power nap|close my eyes|so tired|lie down|take nap|sleep|yawn|exhausted|need rest|rest my head|fall asleep|lie on sand':
      'You shut your eyes. Through the lids there is still the light, and in the light, quite large, somebody being *patient*.',
    'need toilet|need loo|need bathroom|have wee|have pee|desperate for wee|where loo|go for wee|really need pee|quick wee|find toilet|find loo|need pee|need wee|go to loo|piss|go behind rock|bathroom|need to pee before race|take leak|pee in sea|pee behind rock|bursting':
      'You go behind a rock. On the floor of the sea there is a good deal less *behind* than you would think.',
    'cry|i’m crying|start crying|tears|sob|wipe my eyes|burst into tears|try not to cry|tear rolls down':
      'You wipe your face. It was salt already. One can’t tell, down here, whose it *is*.',
    'take off my boots|barefoot|take my shoes off|take off shoes|paddle|splash about in puddle|splash in puddle|jump in puddle|puddle|splash about|feet in water|toes in sand|take boots off|bare feet|wiggle my toes|walk barefoot':
      'You take off your boots. The sand is cold, and ribbed. It gives each foot a small *squeeze*.',
    'take deep breath|deep breath|breathe|stay calm|calm down|breathe slowly|calm myself|focus|smell sea|smell air|breathe in sea air|keep calm':
      'You breathe in, and out. Something very large has been doing it with you, you find, for some *time*.',
    'save fish|put fish back|help fish|rescue fish|pick up fish|fish in puddle|talk to fish|catch fish|throw fish back|help poor fish|carry fish|hello fish':
      'You carry a fish to a deeper pool. It goes round twice. Then it comes up, and has a good look at your face, as if it meant to mention you to *somebody*.',
    'shell for nolwenn|pretty shell|give nolwenn shell|flower for nolwenn|give nolwenn scarf|give nolwenn food|offer nolwenn biscuit|give nolwenn my coat|give nolwenn gloves|give nolwenn hat':
      'You hold it out to her. Nolwenn looks at it, and then at the sea, like somebody who has been handed a *bill*. She puts it in her pocket, on the side that has no hole.',
    'nolwenn you look tired|nolwenn are you ok|nolwenn you should rest|you look tired|you look sad nolwenn|you ok nolwenn|cheer up nolwenn|smile nolwenn|you look worried|nolwenn you look sad|don’t worry nolwenn|nolwenn relax':
      '“It’s the *light*,” says Nolwenn. She turns her face out of it. It comes round after her, off the wet sand.',
    'keep horse|keep mare|buy mare|buy horse|steal horse|steal mare|i want this horse|take horse home|adopt mare|can i keep her|run away with horse|want to keep this horse|take mare home|best horse ever|love this horse|she’s my horse now':
      'You tell the mare that she could come and live with you. She thinks that over. She puts a hoof, quite gently, on the end of your *scarf*.',
    'light fire|campfire|make fire|build fire|light match|bonfire|light cigarette|smoke|have smoke|light lamp|light torch':
      'You get a match to burn. Out along the edge of everything, for a mile each way, there’s a small gold *light*, held up to see what you’ve got.',
    'throw rock|throw stone|throw shell|skim stone|throw stone at sea|skip stone':
      'You throw it as far as you can. There’s no splash; there’s nothing out there to splash. After some time it’s put down again, by your *foot*.',
    'i’m bored|so bored|bored now|this is boring|boring|it’s boring|get on with it|hurry up|can we hurry up|what a bore|bored to death|twiddle my thumbs':
      'You say that you are bored. The mare yawns. So, out at the edge of everything, does the long white line; and you can see right *down* it.',
    'city girl|city boy|from city|i’m from city|grew up in city|never seen sea|first time at seaside|i live in london|i’m from london|town person|i live in town':
      'You say where you come from. “Is that *high up?*” says Nolwenn. She says it as other people ask whether there are shops.',
    'build sandcastle|sandcastle|make sandcastle|sand castle|dig moat':
      'You build one, with a moat. Nothing comes to knock it down. It must be the oddest thing that you have seen all *day*.',
    'wipe salt out of her eyes|wipe her eyes|clean her eyes|salt in her eyes|wipe mare’s eyes|wash her eyes|wipe horse’s eyes':
      'You wipe the salt out of her eyes, the one and then the other. She lets you. Then she looks at you, quite straight, as if it had made a *difference*.',
  },
  scenes: {
    opening: {
      'look in saddlebag|open saddlebag|search saddlebag|check saddlebag':
        'A clean shirt, folded. A pair of man’s socks. A *carrot*. “That’s for the mare,” says Nolwenn. You look at the socks. “Those as well,” says Nolwenn.',
      'look at her boots|look at boots|look at nolwenn’s boots|check her boots':
        'They’re two sizes too large. There’s a *C* burnt into the heel, and she has stuffed the toes with newspaper. She sees you looking, and stands behind a bucket.',
      'ask how much she pays|who gets it if i don’t come home|how much she pays':
        '“Whoever you *say*,” says Nolwenn. She has a pencil with her. She can’t get it to hold still.',
      'whisper to mare|whisper in mare’s ear|ask mare|does she like me mare|does mare like me|does she like me|is this trap|is it trap':
        'The mare thinks it over. Then she puts her whole forehead against your chest, and *leans*, as one does on a door that one would sooner keep shut.',
      'put saddle on|saddle up|saddle mare|saddle horse|throw saddle over|saddle on mare|saddle on horse|put saddle on her|tighten girth|do up saddle|get saddle on':
        'You put the saddle on her. She goes on standing with her head to the far side, where there was always somebody to do the *other* buckle.',
      'run after sea|chase sea|follow sea|run out on sand|run to sea|splash|run down to beach|run to beach|go to beach|chase water|walk out after water|after water|walk out on sand|run onto sand|chase waves|go after sea|wade in':
        'You run after it, a little way, as one does. It looks *round*. You stop. It goes on, backwards, as people do who are leaving a room with somebody asleep in it.',
      'calling me fat|been on diet|lost weight|been dieting|thank you for noticing|i work out|had big breakfast|ate big breakfast|gained weight|i’m not that light|it’s all muscle|i’m heavier than i look|weigh more than i look|weigh more|heavier than you think|thanks i think|i skipped breakfast|wait until you see me eat|i’m quite heavy|not that light|been working out|small bones':
        '“It’s meant *kindly*,” says Nolwenn. She has gone red. “It’s meant,” says Nolwenn, and gets no further with it.',
      'congratulations to him|good for him|well done him|well done to him|lucky him|he won great|nice that he won|so he won|then he’s lucky|good he won|he won good|i’ll win too|i’m going to win|i’ll win|never lost race|never lose|won worse races|i’ve won races|i never lose|i’m best jockey|best rider|plan to win|always win|i will win|going to win this|easy win|gonna win':
        '“He’d be *glad*,” says Nolwenn. She hears what she has said. You watch her go back over it, looking for the right tense.',
      'introduce myself to horse|hello horse|morning horse|good morning horse|tell mare my name|tell her my name|scratch behind ears|scratch mare ears|scratch her behind ears|let horse sniff me|hi horse|hi girl|hello mare|hello girl|hi mare|nice to meet you horse|introduce myself to mare|say hello to horse|say hello to mare|greet horse|greet mare':
        'You tell her your name. One ear comes round. She has been told a good many names, by people who then *sat* on her.',
      'not riding|won’t race|don’t want to ride|refuse to ride|not doing race|find another jockey|call off race|cancel race|not doing this|won’t ride|no chance|not sure about this|i’m not sure|bad idea|this is bad idea|sounds like bad idea|terrible idea|want different horse|different horse|another horse|not getting on that|find someone else|find another idiot|don’t want to do this|no way i’m riding|not going out there|won’t do it|not going|no way|not riding blind horse|changed my mind|not racing':
        '“You’ve been *paid*,” says Nolwenn. She looks at you as if she would give a great deal to be told that it was not enough.',
      'answer bell|ring bell back|ring back|ring bell back at them|shout to church|at church|wave at church|wave at whoever’s ringing|whoever’s ringing|shout hello|call out|hello is anyone there|yell at church|call to church|shout back|shout at church|shout to whoever is ringing|hello church|yell hello':
        'You put your hands round your mouth, and shout. The bell stops. It’s only for one *stroke*. Nolwenn has hold of your arm.',
      'get in boat|hide in boat|sit in boat|push boat|climb in boat|push boat upright|boat just in case|take boat|steal boat|bring boat|boat instead|borrow boat|row boat|get boat down|get one of boats down':
        'You try the nearest boat. She has a hole in her that you could put a child through. Somebody has planted *leeks*.',
      'whistle|whistle to mare|whistle for horse|whistle tune|whistle to horse|whistle loudly|start whistling|whistle happily':
        'You whistle. The mare throws up her head. So does Nolwenn. She has put a hand to her *pocket*.',
      'wow|sea is leaving|sea is going out|where’s water going|beautiful|amazing|this is crazy|never seen anything like it|that’s amazing|it’s beautiful|incredible|what view|whoa|that’s insane|this is insane|unbelievable|holy shit|bloody hell|wtf|what the hell|jesus':
        'You say that you have never seen anything like it. “Nor had *he*,” says Nolwenn. “He said so all the way down the steps.”',
      'wring out saddle|empty water out of saddle|water out of saddle|pour water out|saddle is wet|dry saddle|saddle is soaking|wipe saddle|smell saddle|drop saddle|dump saddle on sand|dump saddle|throw saddle on ground|saddle on sand|give saddle back|hand saddle back|saddle is heavy|heavy saddle|shake saddle|saddle wet|soggy saddle':
        'You tip the saddle up. About a pint comes out of it, and a very small shrimp, who has plainly been told that he could have the *place*.',
      'look at nolwenn|look her in eye|look nolwenn in eye|i’m not stupid|not stupid|grab her by shoulders|grab nolwenn by shoulders|shake nolwenn|what aren’t you telling me|you’re hiding something|hiding something|don’t trust you|don’t believe you|you’re lying|she’s lying|suspicious|something’s wrong|sounds like trap|it’s trap|trap|sounds suspicious|what’s catch|there’s catch|something is wrong here|tell me truth|you’re not telling me something|look her in eyes|sounds dodgy|fishy|this is fishy|smells fishy|stare at nolwenn|look at nolwenn’s face|look at her till she looks at me|look at nolwenn’s face till she looks':
        'You look at her until she looks at you. It takes three strokes of the bell. “You’ve got a *strap* loose,” says Nolwenn. You have not.',
      'get on horse|jump on|jump on her back|mount up|let’s ride|get on mare|climb on horse|climb on|ride|hop on|leg up|give me leg up|mount horse|swing into saddle|mount mare|giddy up|i’m ready|ready|ready to go|let’s do this|let’s race|get up on her|get up on her and go|get on her':
        'You have one foot in the stirrup. “*Wait*,” says Nolwenn. She does up your top button; and stands there, with her hand on it, like somebody who has put down a *parcel*.',
      'last rider’s grave|look for grave|search for last rider|find last rider|go look for last rider|look for last one|i’ll find him|i’ll bring him back|find out what happened|save him':
        'You say that somebody ought to go and look. “Yes,” says Nolwenn. She has said it before she could stop herself. She looks at your *boots*, to see whether they’d do.',
      'put on boots|wear boots|put boots on|try boots on|try on boots|take boots|wear his boots|get boots on':
        'You put a foot into one. There’s room in there for your foot, and the local paper, and some *regret*.',
      'pay me double|want more money|more money|danger money|not enough money|double my pay|need more money|pay me extra|pay rise|ask for more money|i want double|hazard pay':
        '“*Yes*,” says Nolwenn, before you’ve got to the end. She is feeling in both pockets. She has a comb out, and her mother’s *ring*.',
      'ask for hat|need hat|get hat|helmet|need helmet|riding hat|safety first|wear helmet|ask for helmet|where’s my helmet|crash helmet':
        'You ask whether there’s a hat. Nolwenn pulls off her own, and puts it on you, down over the ears. She gives it a small *slap*, as one does to a loaf.',
      'nolwenn it’ll be fine|it’ll be fine|it will be fine|don’t worry|tell nolwenn it’ll be fine|i’ll be fine|we’ll be fine|no problem|easy|piece of cake|how hard can it be|what could go wrong':
        'You say that it will be fine. “That’s what I’ve been *saying*,” says Nolwenn. It doesn’t seem to have been to you.',
      'run to church|touch church|run down and touch church|run to church and back|go to church on foot|walk to church|run out to church':
        'You get as far as the first drowned garden. The mare has come, too. She takes your sleeve in her teeth, and turns you round, like an aunt at a *kerb*.',
      'hello beautiful|hey beautiful|hello gorgeous|hey gorgeous|hello you|hello lovely':
        'It’s the mare who takes it. She puts up her head, and lets you have the *better* side.',
      'nolwenn your hands are freezing|her hands are freezing|warm nolwenn’s hands|rub her hands|tell nolwenn her hands are freezing|your hands are cold':
        '“They’re always like that,” says Nolwenn. She puts them in under the mare’s mane, as far as the wrists. There’s room in there, you see, for *four*.',
      'saddle on backwards|put saddle on backwards|saddle wrong way round|saddle back to front|put saddle on upside down':
        'You put it on back to front. The mare stands it for as long as one can stand a compliment. Then she lets out her breath, and it’s round her *knees*.',
      'give me carrot|give me reason|carrot and reason|one good reason|give me good reason':
        '“There’s a carrot in the *saddlebag*,” says Nolwenn. She is a good deal longer looking for the other thing.',
      'taste puddle|drink puddle|taste sea|lick puddle|taste water|taste sand':
        'You taste it. It’s the sea, right enough. But there’s a very little *onion* in it.',
      'ask mare|ask mare not her|ask horse instead|ask mare instead|i’ll ask horse|let mare answer':
        'You ask the mare. She thinks about it. Then she turns her head, and points with the whole of her nose, out to the church, as one does for somebody who has come about the *room*.',
      'check saddle for name|look for his name on saddle|name on saddle|check saddle for last rider’s name|check saddle for last guy’s name|look under saddle':
        'It’s burnt in, under the flap: a neat *C.K.* And a good deal lower down, done with a hot nail by somebody who had been told not to: *ALSO N.*',
    },
    plate: {
      'ask boy his name|ask boy|talk to boy|what’s your name boy|who is boy':
        '“Yann,” says the boy on the pony. “I’m nine. If I’m last it’s my *mum’s* house.” He says it as you’d say what you’d had for breakfast.',
      'look at grey|look at grey horse|look at her horse|look at tanguy’s horse':
        'He is called Bishop, he’s eighteen hands, and he looks down on you first with one eye, and then with the other. There’s a *lump of sugar* in her glove, and he knows it.',
      'good luck everyone|look at other riders|shake hands|wish them luck|shake hands with others|good luck|wish everyone luck|wave at others|hello to others|ask sisters to make up|sisters make up|nod to butcher|tell butcher he looks scared|talk to butcher|chat to butcher|wave to others|say hi to everyone|may best horse win|hello everyone|greet others|nod to others|say hello|greet riders|good luck to everybody|shake butcher hand|hi everyone|introduce myself|smile at sisters':
        'You wish them luck. Nobody answers. Then the butcher puts out his hand; and takes it back, and looks at it, and wipes it; and puts it out *again*.',
      'compliment hat|nice hat|love your hat|like your hat|tip my hat|nice hat madame|steal her hat|can i have your hat|top hat|nice top hat|great hat|love hat':
        '“It was my husband’s,” says Madame Tanguy. “He left in some *haste*.” She puts it straight.',
      'help boy|wave to kid on pony|wave at boy|wave to boy|wave at kid|boy’s scarf|tighten his scarf|fix boy’s scarf|boy too young|only child|take boy off pony|check boy’s scarf|untie boy|tie him tighter|he’s just kid|too young to race|talk to boy|wink at boy|smile at boy|he’s too young|just kid|good luck boy|boy shouldn’t be racing|good luck kid|high five boy|give boy my helmet|send boy home|tie boy on|encourage boy|tell boy he can win|you can win|boy can win':
        'You do the boy’s scarf again, in the sort of knot that comes undone. He watches how. “In case I’m *not* on him?” says the boy. You say: in case you would rather not be.',
      'pick up pieces|catch plate|glue plate|sweep up plate|pick up plate|save plate|dive for plate|grab plate|catch it|stop plate|pick up broken plate|catch falling plate|catch dinner plate|clean up plate':
        'You are off the mare, and have it, a hand’s breadth from the stones. There’s an awful silence. The grandmother takes it from you, quite kindly, and lets it fall *again*.',
      'nobody move|let’s just not|let’s not|let’s just not race|why don’t we just not|don’t move|not race|what if nobody races|stop race|we don’t have to|call it off|strike|all be last|nobody has to lose|finish together|all finish together|draw|why don’t we all|refuse to start|won’t start|don’t start|stay still|stay at start line|stand still|let’s not race|race is stupid|this is stupid tradition|stupid tradition|cancel race|talk them out of it|convince them not to race|unfair|not fair':
        'You say it out loud: and what if nobody *went?* The two sisters look at one another. It’s only for as long as it takes a plate to reach the ground.',
      'cheat|sabotage|cut girth|trip other horses|loosen girth|poison horses|drug horses|loosen their saddles|cut reins|spook horses|scare other horses|untie saddles|cut tanguy’s girth|sabotage tanguy|bribe butcher':
        'You look at the other girths, from habit. Somebody has been down the whole line before you, and *tightened* them.',
      'goodbye nolwenn|back for supper|see you later|wave goodbye|kiss nolwenn|hold nolwenn hand|take nolwenn hand|squeeze nolwenn hand|nolwenn hand|bye nolwenn|see you soon|see you at finish|wave to nolwenn|back soon|nolwenn i’ll be back|tell nolwenn i’ll be back|bring him back|i’ll bring him back|nolwenn i’ll bring him back|find your brother|be right back|see you nolwenn|i’ll be fine|don’t worry nolwenn':
        '“Back by six,” you say. Her hand has closed on your *boot*.',
      'shorten stirrups|adjust stirrups|get in position|crouch|tie my boots|tie boots|spit on my hands|spit in my hands|lean forward|get ready|stretch|warm up|ready steady|grab reins|get on horse|mount up|climb on mare|get on mare|jump on horse|take reins|hold on for dear life|for dear life|sit up straight|check my girth|pick up reins|grip reins|hold reins|shorten reins|check stirrups|i’m ready|ready|brace myself|on your marks|hold mane|grab mane':
        'You get yourself ready, and take up the stirrups by four holes. Nolwenn watches each of them *go*.',
      'trash talk|you’re going down|eat my dust|going to beat you|prepare to lose|see you at finish line|insult tanguy|challenge tanguy|beat you old lady|i’m going to win|going to win|you’re going to lose|race you tanguy|watch your back|bring it on|blow kiss to tanguy|kiss to tanguy|wink at tanguy|wink at madame|out of my way|stick my tongue out|blow raspberry|blow tanguy raspberry|raspberry|i’ll win this':
        '“I have been beaten by *experts*, child,” says Madame Tanguy. “They live inland.”',
      'place bet|bet on myself|bet|odds|bookmaker|put money on mare|bet on mare|bet money|bet on tanguy|put money on myself|gamble|bet all my money|take bets':
        'You ask a man for the odds. He turns his slate round. There are six names on it, and no figures; and he is holding the *sponge*.',
      'pat grey|pat bishop|stroke carthorse|pet other horses|pet grey|pat other horses|stroke grey|pet carthorse|feed other horses|pet pony|pat pony|stroke pony|feed pony|say hi to horses|pet bishop|admire grey|nice horse madame|lovely horse':
        'You pat the grey, as high up as you can reach. It’s like patting a *town hall*. He moves one step, on the diagonal.',
      'get off horse|climb off|dismount|get down|fall off|jump off|slide off|get off mare|fall off horse|get off|fall off mare':
        'You get down. The mare takes hold of your collar, in her teeth, and holds it up, as one does for a person who is looking for the other *sleeve*.',
      'a good man|who’s good man|he’s good man|good man|what do you mean he|what will i hear|look at nolwenn|who is he|who|nolwenn what|hear in there|lean down to nolwenn|ask nolwenn who':
        'You lean down, to ask her. She’s doing up your boot. It has no *laces*.',
      'charge|yell charge|shout charge|tally ho|yell go|shout go|yeehaw|giddy up|hyah|let’s go girl':
        '“*Charge!*” you shout. Six horses look round. It’s the boy’s pony who says what they’re all thinking, and it isn’t with his *mouth*.',
      'cross my fingers|cross fingers|pray|say prayer|touch wood|good luck charm|cross myself|lucky charm|kiss my necklace|say little prayer|make wish|wish for luck|lucky horseshoe':
        'You cross your fingers. You look along the line. There are eleven hands on the reins, and not a *straight* finger among them.',
      'horse can’t see|my horse can’t see|can’t even see|unfair my horse is blind|my horse is blind|blind horse|my mare is blind|she can’t see|horse can’t even see':
        'You say that she can’t even see. “Nor can the rest of us, child,” says Madame Tanguy. “We merely keep our eyes *open*.”',
      'squeeze nolwenn’s hand|hold nolwenn’s hand|take nolwenn’s hand|squeeze her hand|grab nolwenn’s hand':
        'You squeeze it. It’s cold, and there is salt in the cracks. It squeezes back, twice, before she has got it under *control*.',
      'go before plate|go before plate hits ground|false start|start early|jump start|go early|set off before plate falls':
        'You’re off before it lands. So is everybody else’s *horse*. It takes some time to fetch them all back, and the grandmother has to send indoors for another plate.',
      'butcher’s horse is handsome|tell butcher his horse is handsome|say to butcher his horse is handsome|nice horse butcher|your horse is handsome|compliment butcher’s horse|say butcher his horse|tell butcher his horse|butcher his horse is very':
        '“He’s called *Sunday*,” says the butcher. That seems to be all that he has got. He looks down at those great feet, and then along the front, at a blue door.',
      'hide behind butcher|stay behind butcher|ride behind butcher|get in behind butcher|slipstream butcher|use butcher as windbreak':
        'You get in behind the butcher. It’s out of the wind there, and smells of sausages. The boy has had the same idea. So have both the *sisters*.',
      'pick up bit of plate|pocket bit of plate|keep piece of plate|take piece of plate|bit of plate|pocket piece':
        'You pick up a piece, with a bit of blue rim on it. Then you see that they’ve all got one. The boy wears his on a *string*.',
      'let go of my boot|still got hold of my boot|hold of my boot|you’re holding my boot|nolwenn my boot|you’ve still got my boot':
        '“So I have,” says Nolwenn. She looks at her hand. She has to take it off you with the *other* one.',
      'swap horses|swap horses with madame|trade horses|change horses|swap horse|i want grey':
        '“Bishop would *sit* on you,” says Madame Tanguy. The mare has heard all this. She moves over, by about a foot, towards the butcher.',
      'bow to madame|bow to tanguy|bow to madame tanguy|curtsy to madame|bow from saddle|bow and nearly fall off':
        'You bow. It’s a long way down, on a wet saddle, and for a moment you see the whole race from *underneath*. “Charming,” says Madame Tanguy. She has got you by the belt.',
      'blow kiss at butcher|blow kiss|wink at butcher|flirt with butcher|kiss butcher|blow butcher kiss':
        'You blow the butcher a kiss. He looks behind him. There’s only the sea. He goes, by slow degrees, the colour of his own *window*.',
      'there’s time limit|nobody told me there’s time limit|someone should have told me|should have told me about time limit|no one told me':
        '“It was up on the *door*,” says the butcher. Nobody likes to ask him which door.',
    },
    doors: {
      'knock on house|knock on door|knock on newest house|knock on last house|ring bell':
        'You knock. It’s very quiet. Then somewhere inside a chair’s pushed back. It’s the *tide* that has moved it.',
      'go into last house|go in house|enter house|go inside|go into house':
        'You’ve one foot in the hall. It’s warm. There’s weed on the stairs, in bare footprints, going up to bed. Then the mare takes your *collar* in her teeth, and you are on the road again.',
      'look through window|look in window|peer through window|look in last house':
        'One plate, one fork, eleven mussels. On the sill there are eleven strokes in chalk, in rows, as one counts *months*. Somebody has drawn a small crab next to the last.',
      'say names with her|repeat names|say names too|read names|join in|say le goff|remember names|read numbers|read name plates|join in names|say next name|learn names|say morvan|repeat after her|say names|whisper names too|whisper names|whisper names with her|say names out loud|help her with names|recite names|count houses':
        'You say the next one with her: it is on the gate. She gives you a look. Then, after *Morvan*, she leaves a gap, of about your *size*.',
      'comfort tanguy|hug tanguy|hold tanguy hand|give tanguy hanky|sorry madame|it’s ok to cry|give her handkerchief|tissue|wipe her face|tanguy handkerchief|offer tanguy my scarf|give tanguy tissue|pat tanguy|take tanguy hand|hold tanguy’s hand|hold her hand|ride closer to tanguy|ride next to tanguy|ride beside her|it’s okay to cry|you’re crying|hand on her arm|give her tissue|give her my scarf|reach for her hand|you can cry|are you ok madame|it’s not your fault|not her fault|not your fault|tell her it’s not her fault|give madame my sleeve|offer my sleeve|sleeve for her face|give madame sleeve for her face':
        'You ride close, and hold out your scarf. “I do not need one,” says Madame Tanguy. She blows her nose on it, and puts it up her *sleeve*.',
      'hat off|take off my hat|bow my head|salute|respect|moment of silence|take off my cap|cap off|pay my respects|bow|pay respects|remove my hat|nod to houses|say prayer|minute’s silence|cross myself':
        'You take off your cap. You hear it go back down the street behind you: one rider after another, in the middle of a *race*.',
      'steal coat|steal something|souvenir|take souvenir|steal spoon|take child’s coat|take something|take flower from window box|flower from window box|pick flower|loot houses|grab something|steal mussels|take coat|rob houses|take doorknob|steal doorknob|take coat for boy':
        'You take a teaspoon, off a window sill. Three houses further on it is lying on the next sill, and has been *dried*.',
      'nice house|nice street|lovely houses|i’d live here|pretty houses|nice neighbourhood|good neighbourhood|live here|beautiful houses|lovely street|so pretty down here|pretty down here|so pretty|it’s so pretty|cute houses|pretty street|buy house|beautiful street|could live here|house prices|sea view|houses are beautiful|so clean|it’s beautiful':
        'You say that it’s a nice street. “It was a *dreadful* street,” says Madame Tanguy. “There was an accordion.” Something has happened to her chin.',
      'slow down|pull up|stop horse|stop for second|stop for a second|pull reins|want to see inside|look inside|look through window|look in window|go inside|get off and look|get off|stop mare|dismount|whoa|jump off|stop for moment|get down|rein in|slow to walk|go slower|slower|go slower so i can look|stop riding':
        'You pull up. The mare gives you one breath of it. Then she goes on, as a nurse does with somebody who has stopped to look in at the other *doors*.',
      'your fault|you took their houses|shame on you|you did this|thirty-nine families|you should be ashamed|blame tanguy|how do you live with yourself|you won and they lost|you let them|it was you|you monster|hope you’re proud|happy now|your balcony|you’re selfish|how could you':
        '“I had a good chair,” says Madame Tanguy, “and the window open. Every November I heard the *carts*.”',
      'leave flower|lay flower|post letter|leave note|letterbox|letter through door|put something through letterbox|leave something|leave shell|shell through letterbox|leave carrot|leave gift|leave present|put flower on door|flower on doorstep|put shell on doorstep|leave coin|leave my scarf':
        'You put a shell through a letter box, having nothing else. It’s some time before it lands. It has been put down on a *mat*.',
      'look back|look back at boy|wait for boy|check on boy|look behind me|check behind|look over my shoulder|glance back|turn round|turn around|look behind|see who’s behind':
        'You look over your shoulder. It’s just the same street. But the doors that you have passed are *ajar*.',
      'shout le goff|sing for houses|wave at whoever’s inside|shout names|shout hello|anybody home|anyone home|hello anyone|call out|yell hello|ring doorbell|shout in door|hello houses|shout at houses|say hello to houses|wave at houses|wave at windows|wave at curtains|wave to curtains|wave|wave to houses|knock knock':
        'You call out, as you go by. In the seventh house on the left a kettle begins to *sing*.',
      'eyes front|race ahead|look ahead|look straight ahead|look away|don’t look|eyes forward|keep my eyes forward|ride on|keep going|eyes on road|concentrate on race|look forward|ignore houses|won’t look|not look|push mare on|push on|urge mare on|don’t stop':
        'You look straight ahead, between the ears. It’s then that you can hear it: all along the street, on both sides, very quietly, somebody winding the *clocks*.',
      'which was yours|look for my house|is there one for me|empty plot|next house|empty space|space for next|gap at end|end of street|end of row|room for more':
        'You look along to the end of the row. Past the last house there’s a space, raked quite flat. Somebody has put out a *doorstep*.',
      'gives me creeps|so creepy|creepy street|hate to live here|i’d hate to live here|ghost town|haunted street|this is creepy|it’s creepy|spooky|i don’t like this place|eerie|so quiet':
        'You say that it gives you the creeps. A gate that had been a little open is shut, very softly, by somebody who had no *idea* that it would.',
      'poor people|these poor people|so sad|that’s sad|this is sad|that’s so sad|poor families|all those families|heartbreaking|how sad|that’s awful|that’s terrible|all those houses':
        'You say so. In one of the front gardens, as you go by, a clothes line has been put up. There’s a whole family on it, in order of size, and all the *pegs* match.',
      'race you|race you to church|race tanguy|catch me if you can|race you madame|bet i can beat you':
        '“To the *lych-gate*,” says Madame Tanguy, before she can have thought. For the length of three houses she is about eleven. Then she sees whose houses.',
      'eat mussel|taste mussel|have mussel|try mussel|take mussel|eat mussels|eat one of mussels':
        'You lean in at the window, and take one. It’s hot. It has been done in cider, and it wants *salt*, which is the last thing that you would have expected.',
      'try door handle|try one of door handles|turn door handle|try handle|rattle handle|pull handle':
        'You lean out, and try a handle. It’s warm, as a handle is that somebody has only just let *go* of.',
      'know all their names|you know all their names|you know their names|you know them all|you remember all their names':
        '“I know *thirty-nine*,” says Madame Tanguy. “There were also some infants.”',
      'dinner smells good|smells good|smells nice|smells delicious|whoever lives there dinner smells good|what lovely smell':
        '“There is no *butter* in it,” says Madame Tanguy. “It can’t ever have seen any. It will only have heard people talk.”',
      'you beat them all|you beat them|you beat everyone|you won against them all|you beat all of them':
        '“By a length,” says Madame Tanguy. “By a neck. By a nose.” She is saying it to *front doors*.',
      'it knows we’re here|we should go it knows we’re here|it’s watching us|something’s watching|let’s get out of here|we’re being watched':
        '“It has known since the *harbour*,” says Madame Tanguy. “It has put on the lamps.”',
      'not one pub|thirty-nine houses and not one pub|no pub|isn’t there pub|not one bar|no bar':
        '“Number twelve,” says Madame Tanguy, “if one knew how to *knock*.”',
      'look through gap|look through curtains|gap in curtains|look through gap in curtains|peek through curtains|look behind curtains':
        'There is a lamp, and a cloth with the creases still in it, and one chair pushed back. All round the table the sand has been *raked*, as one does a floor for company.',
      'steal door number|take door number|steal number|take number off door|steal number for luck|unscrew number':
        'You get a 7 off a gatepost. It comes away quite willingly. At the next gate you feel in your pocket, and there’s only the *shape* of a 7, in clean dry sand.',
      'tie scarf on door|tie my scarf on newest door|leave scarf on door|tie scarf to knocker|mark door|tie something on door':
        'You tie your scarf to the knocker, in passing. When you look round it has been undone, and done up again, in a *bow*.',
      'sea’s better neighbour|better neighbour than mine|sea good neighbour|nicer than my neighbours|good neighbour|better neighbours':
        '“It has never once complained of the *cockerel*,” says Madame Tanguy. She seems to have been keeping count.',
    },
    rope: {
      'i’m to take your place|i’m supposed to take your place|i’m your replacement|she wants me to take your place|i’m here to replace you':
        'The bell’s late. It’s only by a breath, but in the window the whole sea leans *in*. “No,” says Corentin, pulling. “She *wouldn’t*. Not my sister.” He doesn’t look at you.',
      'give him carrot|give corentin carrot|feed him carrot|carrot':
        'You hold it for him. He takes a bite on the way down, and shuts his eyes, and goes up with it. “*Oh*,” says Corentin, from the ceiling.',
      'feed him|give him sandwich|give him bread|give him cider|feed corentin|give him food|give corentin bread|give him drink|give corentin water|soup|give him soup|give him something to eat|give him my sandwich|give corentin food|hold carrot for him|offer him food|offer him drink|give him water|feed him carrot|give corentin sandwich|give him my lunch|share my food':
        'You hold the crust for him. He gets one bite at the bottom of each stroke. “*Butter*,” says Corentin, on the way up.',
      'hug corentin|hug him|tickle him|tickle corentin|grab his legs|hold his legs|grab his legs so he can rest|kiss him on cheek|kiss corentin|kiss his cheek|leg up|give him leg up|hold him|arms round him|cuddle corentin|hug poor man|arms round corentin|hold on to him|hug him tight|grab his waist|hug ringer|grab him round waist|hold corentin|put my arms round him':
        'You put your arms round him. You go up. You come down. “I ought to have *said*,” says Corentin.',
      'dry him|pick seaweed off him|take weed off|wipe his face|scratch his back|scratch back|comb his beard|scratch his nose|pull off weed|brush off seaweed|cut his hair|trim beard|shave him|wipe his forehead|pick weed off his shoulders|remove seaweed|clean him up|massage his shoulders|rub his shoulders|brush seaweed off|nice beard|massage':
        'You pick the weed off his shoulders. There is a shirt under it; and, where the third button ought to be, a small and very surprised *starfish*.',
      'tie rope to mare|tie mare to rope|tie rope to horse|use horse to ring|tie rope to pew|weight on rope|hang saddle on rope|tie something heavy|tie rope|let horse ring|tie rope to something|horse ring bell|hang something on rope|tie it to mare|tie it to horse|horse pull rope|machine to ring|make mare ring bell|tie rope to saddle|rock on rope|tie stone to rope|tie anchor|attach rope|mare pull rope|heavy thing on rope':
        'You make fast the end of it. It rings once, by itself. Behind the glass the green leans in. “She can *tell*,” says Corentin, and takes it back. “It has to be somebody who’d sooner sit down.”',
      'knock on window|tap glass|wave at sea|wave at big wave|wave at wave|wave through window|touch glass|faces at sea|tell sea story|hand on glass|hello sea|talk to sea|tap on window|knock on glass|ask sea to be patient|sea be patient|say hello to sea|lean on glass|put my hand on window|kiss glass|ear on glass|ear to glass|pull faces at sea|ask sea to wait|tell sea to go away|whisper to sea|press my face to glass':
        'You tap on the glass. It is tapped *back*. The whole church moves an inch to the left.',
      'kneel|pray|say prayer|light candle|cross myself|sit in pew|sit on altar|sit down|sit on pew|kneel down|take seat|kneel and pray|sit on bench|lie on pew|have seat|sit':
        'You kneel down. There’s a hassock. There is a *mullet* in it.',
      'pet crab|pick up crab|shake hands with crab|confess to crab|bow to crab|kiss crab|hello crab|say hi to crab|talk to crab|feed crab|stroke crab|hold crab|greet crab|crab on my shoulder|take crab|steal crab|father yves':
        'You hold out a finger. The crab takes it, shakes it, and goes along to the next *parishioner*. There isn’t one.',
      'change tune|different rhythm|play song on bell|ring tune|play something else|ring faster|ring slower|try different tune|jingle bells|play melody|slower|faster|try ringing slower|play jingle bells|ding dong|frere jacques|take requests|play something happy':
        'You say that he might try her with a tune. “I did *Frère Jacques*,” says Corentin. “She wanted the others to come in.”',
      'you’re hero|you’re amazing|thank you for holding sea|thank corentin|saved everyone|so brave|well done|congratulations|you won|you’re legend|you’re alive|omg you’re alive|he’s alive|you’re not dead|thank god you’re alive|you’re alive corentin|thank you corentin|you’re brave|you’re good man|respect|you saved them all|hero|you are insane|you’re insane|you’re crazy|you’re mad|are you mad|crazy man|you’re incredible|proud of you|amazing man|you’re so strong':
        '“It’s only that I was *nearest*,” says Corentin.',
      'tell him news|tell him about houses|about houses|price of bread|tell him price of bread|about price|what he’s missed|catch him up|tell him about village|news|tell him about race|tell him what happened|talk about weather|small talk|tell him story|keep him company|gossip|tell him about world|tell him everything he missed|make conversation|tell corentin news|tell him about horses|tell corentin story':
        'You tell him what news you have: who won at Vannes, and the price of eggs. “*Is* it?” says Corentin. He has you tell it over again, with the eggs first.',
      'fetch help|get help|call others|shout out door|shout for help|get others|go get help|find others|call boy|stop others|run for help|bring others here|stop race|call for help|wave others in|shout to others|bring help':
        '“They’ll be at the turn,” says Corentin. “They never look *in*. I did wave. I’d only got a foot.”',
      'tighten girth|get down|get off horse|get off mare|dismount|get off|climb down|slide off|jump down|jump off|stay on horse|stay in saddle|stay on mare|don’t get down|don’t get off|not getting off|don’t dismount|won’t get off':
        'You look down at the floor. There are two prints in the wet, side by side, where somebody got off a horse, last year, just *here*.',
      'hi corentin|hello|hello corentin|hi|nice to meet you|introduce myself|good evening|hello there|say hello|shake his hand|shake his foot|pleasure to meet you|hiya|wave at him|hey':
        'You say hello. “*Oh*,” says Corentin. He misses the top of the stroke. “I’d forgotten that people do the other *half*.”',
      'your sister is idiot|your sister is mean|your sister is rude|your sister is scary|your sister’s nice|like your sister|your sister is kind|your sister is worried|your sister is ok|nolwenn will be happy|nolwenn will be so happy|nolwenn will be pleased|sister will be happy|met your sister|your sister is tired|your sister is sad|nolwenn is rude':
        '“She *is*, isn’t she?” says Corentin. He has gone quite pink. He’d have agreed to anything, you see, with *is* in it.',
      'coat round him|give him my coat|blanket round him|put coat on him|put my coat round corentin|wrap him in my coat|wrap him in blanket|give corentin coat':
        'You get your coat round him, at the bottom of the stroke. At the top it is holding on to him. On the way down it has its eyes *shut*, if a coat can.',
      'turn mare round|turn mare round and get out|turn horse round|turn round and leave|ride out of church|get out of here|ride back out':
        'You turn her head to the door. She brings it back. You turn it again. She’s very civil about it; but she has been eleven months without him, and she has only had you since *lunch*.',
      'whole year|you’ve been here whole year|been here whole year|here all year|year in here':
        '“It’s only been the *one*,” says Corentin.',
      'she’s eating|yes she’s eating|she looks thin|yes but she looks thin|she eats|she’s not eating much':
        '“*Thin*,” says Corentin. He goes up with it, and comes down with it. “She’ll be giving the crusts to the horse,” he says. “And then she’ll be telling off the *horse*.”',
      'let me see your hands|show me your hands|look at his hands|how are your hands|bandage his hands|check his hands':
        'He shows you one, at the bottom of the stroke. The rope has gone into the palm, and left its pattern there, like a *biscuit*. “I could find my way along it in the dark,” says Corentin.',
      'mussels on table for you|tell him mussels are on table|mussels are ready|your dinner’s on table|sea made you mussels|dinner is on table':
        '“*Again?*” says Corentin. Then he catches sight of the window. “It’s really very good of her,” he says, a good deal louder.',
      'can’t hold up sea forever|can’t hold up sea for ever|can’t do this forever|can’t go on like this|can’t ring forever|you can’t keep this up':
        '“No,” says Corentin. “I’ve only ever thought of doing it *now*.”',
      'you look like her|you look like nolwenn|you look like your sister|look like her only wetter|you’ve got her nose|same eyes as your sister':
        '“I’m the good-looking one,” says Corentin. A small eel comes out of his collar, looks about it, and goes back in. “It used to *show*,” says Corentin.',
      'nosy cow|hello sea you nosy cow|you nosy cow|rude sea|shut up sea|stupid sea|insult sea':
        'It goes rather dark, behind the glass. “She *heard* that,” says Corentin out of the side of his mouth. “Say that you like her hair.”',
      'mouth on window|put my mouth on window|breathe on window|blow on window|breathe on glass|kiss window':
        'You put your mouth to the glass, and blow. On the other side, with enormous care, somebody puts a mouth the size of a *barn*.',
      'sing instead|sing instead of bell|sing maybe she’ll listen|sing so he can rest|sing to her instead':
        'You give her the one about the miller. The green comes up so close that the saints go dark. At the end of the verse she *waits*; and Corentin, who can see from your face that there’s only the one, gets in with the bell.',
      'your prize was this|prize was this|you won and your prize was this|some prize|great prize|what prize':
        '“There’s a *ham*, as well,” says Corentin. “It’ll be in the hall.”',
      'she’s been lying|she lied to me|your sister lied|she’s been lying to me|she’s liar':
        '“Did she do up *buckles?*” says Corentin. He looks homesick to the roots of his beard.',
      'draw face on glass|draw face on steamed up glass|draw on window|draw on glass|draw smiley|draw face on window':
        'You draw a face in the steam. From the other side something gives it a *hat*.',
    },
    boots: {
      'you wanted me to die|you wanted me dead|you’d have killed me|you left me to die|you tried to kill me':
        '“I wanted you to *ring*,” says Nolwenn. “I never went on as far as the winter.” She does now. You can see her get there.',
      'ask what whistle sounds like|what whistle sounds like|blow whistle quietly':
        '“You’d have heard *hooves*,” says Nolwenn. “Going home.”',
      'hug nolwenn|hug her|give her hug|give nolwenn hug|take nolwenn hand|hold her hand|hold nolwenn|arms round nolwenn|arm round her|take her hand|hold her|hug her tight|hug them both|group hug|comfort her|comfort nolwenn':
        'You put your arms round her. She stands with her own straight down, like somebody who is being *measured*. Then one hand takes hold of the back of your coat.',
      'slap nolwenn|hit nolwenn|push nolwenn|punch nolwenn|slap her|kick her|punch her|give her finger|middle finger|flip her off|hit her|push her|spit at her|shove nolwenn|punch her in face|throw boot at her|slap her face|attack nolwenn':
        'You hit her. Nolwenn nods. She puts up her chin, and waits for the *rest* of it.',
      'hug your brother|go hug him|talk to your brother|make them hug|hug each other|look at your brother|push her to him|hug him already|tell her to hug him|push them together|hug him nolwenn|go to your brother|nolwenn hug him|say hello to him|say hi to your brother|push nolwenn towards him|he’s your brother|your brother is here|hug corentin nolwenn|go on hug him|look he’s alive|he’s alive nolwenn|he’s alive|go and hug him|hug him you idiot|nolwenn go to him|go to him':
        'You give her a push. She goes three steps. “You’re *thin*,” says Nolwenn, furious. “You’re *loud*,” says Corentin. He has put one bare foot on top of hers. It is all that he can spare.',
      'blow whistle|whistle|try whistle':
        'You blow it. The mare comes, at once, and stands on your *foot*. She has no idea what she has been spared.',
      'boots on him|put his boots on|give him boots|help him into boots|boots on corentin|lace his boots|put his boots on him|give corentin his boots|help corentin with boots|boots on his feet|put boots on|help him put boots on':
        'You hold a boot for him, at the bottom of the stroke. He gets in three toes. “*Later*,” says Corentin. “I’d only get used to it.”',
      'walk away|ride off|get on mare|turn my back|storm out|climb on mare|leave church|get on horse|ride away|walk out|go outside and stroke horse|go outside|stroke horse|go to horse|ride home alone|go home|leave without word|take mare and go|leave both of them|jump on horse':
        'You get as far as the mare. She has turned round, and is standing right *across* the door.',
      'nobody would miss me|no people|no family|no one would miss me|nobody would’ve missed me|nobody would have missed me|no one would have missed me|have nobody|i have no one|don’t have anyone|nobody waiting for me|got no one|nobody loves me|nobody cares about me|it’s true no one|all alone in world|i do have people|have family|i’ve got people|i have friends|someone would miss me':
        '“*She* would,” says Nolwenn. She means the mare. But something has got hold of your sleeve, and the mare hasn’t *hands*.',
      'coat round nolwenn|give nolwenn coat|dry her|wring out her hair|give her my coat|coat on poor girl|put coat on poor girl|blanket round her|wrap her in my coat|give her coat|put my coat round her|coat round her':
        'You put your coat round her. “*Stop* it,” says Nolwenn. She does up the buttons.',
      'say nothing|silence|wait|listen to bell|sit down|stay silent|look at floor|don’t say anything|not say anything|speechless|need moment|i need moment|wow just wow|wow|just wow|unbelievable|can’t believe this|i can’t believe it|can’t believe you|stand there|keep quiet|i’m speechless|stay quiet|sit on floor':
        'You don’t say anything. Three slow, and one quick. After a time all three of you are breathing by it, like children in one *bed*.',
      'laugh|start laughing|burst out laughing|it was good horse|he was lovely horse|she was good horse|it was nice horse|horse needed it|horse deserved it|yes i did|horse had bad leg|i love that horse|giggle|laugh till i cry|laugh until i cry|that horse|best horse|he needed vet':
        'You say that it was a very *good* horse. There’s a sort of hiccup. It’s Nolwenn; and then it’s Corentin; and then it is all over the roof.',
      'look alike|so alike|same nose|same face|you two are so alike|you’re twins|definitely twins|like twins|you’re so alike|same eyes|i can see you’re related|twins':
        '“I’m *older*,” says Corentin. “By ten minutes,” says Nolwenn, “and I’ve been hearing about them for twenty-nine *years*.”',
      'throw purse at her|give money back|take money back|give back money|throw money at her|throw purse|purse back|here’s your money|put purse down|throw money|money back|keep your money|give her money back':
        'You put the purse down on the flagstones, next to the boots. Of all the things in the church it’s the only one that she can’t *look* at.',
      'thank you for coming back|you came back|you came|thanks for telling me|you ran whole mile|came back for me|you didn’t do it|didn’t blow it|you changed your mind|thank you for stopping|didn’t blow whistle|you couldn’t do it|you’re not bad person|not monster|you’re good person|you did right thing|did right thing in end|right thing in end|she did right thing':
        '“I was *late*,” says Nolwenn. “I’d stopped to put the soup on.” She hears it. She puts her hand over her eyes.',
      'help ring|give corentin rest|corentin rest|nolwenn take rope|we could take turns|take turns|all three of us|ring together|take it in turns|share it|we could share|i’ll ring while you hug':
        '“I’ve been ringing for *supper* since I was six,” says Nolwenn. She looks at the rope, and at his hands on it. “He always went too fast,” says Nolwenn.',
      'same for my brother|do same for my brother|i’d do same for my sister|would do same for my family|have brother too|i’d do it for my brother|i had brother|i have sister too|i’d do anything for my brother|would do same':
        '“Would you?” says Nolwenn. She isn’t being kind. She would really like to *know*.',
      'too tired to be angry|i’m not angry|not angry|not even angry|not mad|i’m not mad|not angry just disappointed|just disappointed|disappointed in you':
        'You say so. Nolwenn waits. “You could be angry *tomorrow*,” says Corentin, going up. And, coming down: “She’ll keep the plate hot.”',
      'sister’s monster|your sister is monster|your sister tried to kill me|nearly killed me|you nearly killed me|she nearly killed me|she tried to kill me|tell corentin what she did|she was going to leave me|your sister wanted to leave me here|did you know about this corentin|tell corentin she tried':
        '“She *did*, didn’t she?” says Corentin. He says it to the rope. “She let go of my hand once, at a fair, to get me a toffee apple. I was gone for an hour. She’s never let go of *anything* since.”',
      'break whistle|throw whistle|stamp on whistle|step on whistle|throw whistle away|snap whistle|crush whistle|whistle in sea|smash whistle':
        'You throw it down. It says *peep*, once, by itself. The mare takes one step towards you; and there is nobody in the church who’s breathing, till she *stops*.',
      'catch your breath|tell her to breathe|breathe nolwenn|sit down nolwenn|give her minute|let her breathe|give her water|sit her down|wipe her tears|wipe her face|hair out of her mouth|give her second to breathe':
        'You take the hair out of her mouth for her. “I’d got a *speech*,” says Nolwenn. “I had it as far as the second wreck.”',
      'step aside|step aside so she can see him|move out of way|get out of their way|move aside|step back':
        'You step to one side. So does she. She has run a mile to look at him, and would be very glad if there could go on being somebody *in between*.',
      'take over rope|take rope so they can hug|take over rope so they can hug|hold rope for him|take rope|hold rope so they can hug':
        '“Just the *one*,” says Corentin, and gives it to you. They have as long as it takes a bell to go up and come down. She comes out of it with weed in her hair, and he has somehow got a button.',
      'worst thing anyone’s done to me|worst thing|that’s worst thing|worst thing anyone’s nearly done to me|nobody’s ever done anything worse':
        '“*Nearly*,” says Corentin, on the way down. He says it as one picks up a thing that somebody else has dropped.',
      'say something to your sister|corentin say something|say something to her|corentin say something to your sister|speak to your sister|say something to each other':
        '“You’ll have let the fire go out,” says Corentin. “I have *not*,” says Nolwenn. It seems to do them both a great deal of good.',
      'i was replacement|so i was replacement|i was spare|i was bait|i was swap|i was to take his place':
        '“You were *light*,” says Nolwenn. It’s what she told you this morning. It has got a good deal heavier since.',
      'i have cat|i’ve got cat|somebody with no people i have cat|who’d feed my cat|what about my cat':
        '“A *cat*,” says Nolwenn. She has to sit down, on the step of the font. “I asked four people about you,” says Nolwenn. “Nobody *said* that there was a cat.”',
      'try boots on|try on boots|put boots on myself|wear boots|put on his boots|boots fit me':
        'You get them on. They’re warm, from being carried. The three of them look at your feet: he, and she, and the *mare*; and you take them off again.',
      'give me whistle|hand me whistle|take whistle|take whistle off her|pocket whistle|hand over whistle':
        'She gives it to you at once, the wrong way round, as one hands somebody a *knife*. It’s only tin. It weighs about as much as a biscuit.',
      'worst boss|worst boss ever|worst boss i’ve ever had|worst employer|worst job i’ve had|i quit':
        '“You’re my *first*,” says Nolwenn.',
      'stuff boots in bell|stop bell for second|muffle bell|silence bell|hold bell still|stuff something in bell':
        'You’ve got one foot on the ladder. “I *wouldn’t*,” says Corentin. Behind the glass the green has begun to lean in, like somebody who’s a little deaf.',
      'telling everybody|i’m telling everybody|i’ll tell everyone|tell whole village|tell everyone what you did|i’m telling everyone':
        '“There’s only six *houses*,” says Nolwenn. “You’d be done by supper.” She seems to think that it’s the least that she could ask you to.',
      'dong|bell’s right|bell’s right dong|what bell said|ding dong':
        '*Dong*, says the bell. It’s a year since anybody took its *side*.',
    },
    'nobody-stops': {
      'you couldn’t leave us|you came back for us|you couldn’t leave|you do care':
        '“I could *perfectly* well,” says Madame Tanguy. “I have done it forty times.” She looks at the boy, and at the butcher. “It seems that I’d run out,” says Madame Tanguy.',
      'hug boy|hold boy hand|pick boy up|boy on my horse|stand by boy|help boy|let boy ring|boy ring|hold rope with boy|take boy hand|comfort boy|boy hand|boy come here|boy on mare|put boy on mare|good job boy|high five boy|good boy|hold his hand|talk to boy|take boy home|get boy out':
        'You go and stand by the boy, and take hold of it as well: the end that does nothing. “It’s *heavier* than it looks,” says the boy.',
      'hug tanguy|thank tanguy|welcome tanguy|proud of you tanguy|nice hair tanguy|brush tanguy hair|plait tanguy hair|brush tanguy’s hair|thank you madame|you looked back|glad you came back|your hair is beautiful|tanguy you came back|you came back|proud of you madame|give her my hat|thank you for coming back|well done madame|tell tanguy she’s brave|brave tanguy|hug madame tanguy|kiss tanguy':
        'You say that you are glad she came. “I was *brought*,” says Madame Tanguy. “Bishop went diagonally.”',
      'plug crack|block window|finger in crack|mend window|pew against window|board up window|hold window|hand on crack|tape window|push pew against window|thumb on crack|fix window|fix crack|pull crack together|crack together|hold crack|hand over crack|put my hand over crack|touch crack|seal crack|cover window|patch window|hold glass|lean on window|block crack|saddle against window|blanket over window':
        'You put your thumb on the end of the crack. It stops. It thinks. It goes round your *thumb*.',
      'take turns|share ringing|rota|swap every ten minutes|take shifts|in turns|take it in turns|everyone take turn|we’ll take turns|ten minutes each|ring in turns|one week each|make schedule|schedule|let’s take turns|each take turn|everyone rings|one day each|we all ring|split it|set up turns|everyone does one minute|one minute each':
        '“It’s a mile out,” says the butcher. “It’s a long way to come for a *shift*.” But he has begun to do something on his fingers.',
      'sing to sea|everybody sing|all sing|sing together|talk to sea|tell sea sorry|ask sea to wait|beg sea|reason with sea|sing|start singing|sing hymn|sing instead|sing loudly|tell sea story|sing for her|let’s all sing|shout at sea|choir|ask sea what it wants|speak to sea|thank sea|say please to sea|clap|make noise|bang pots|shout together':
        'You start a hymn. The butcher has the bass. Behind the glass the green comes right up, and flattens itself, like a nose on a shop *window*.',
      'group hug|hold hands|everyone hold hands|thank everyone|thank them for coming back|hug everyone|thank you all|love you guys|love you all|i love you all|you’re best|everybody hug|thank you everyone|hug them all|you all came|you all came back|welcome everyone|proud of you all|thanks for coming|you’re all heroes|thank butcher|hug butcher':
        'You thank them all for coming. “We only wanted to see who was *last*,” says the younger sister. She looks along the row. She does it twice.',
      'support corentin|hold corentin up|hold his arms|rub his shoulders|hold him up|help corentin|massage his arms|prop him up|stand under him|help hold him|help him|push him up|hold corentin|grab corentin before he falls|grab corentin|catch corentin|before he falls|catch him|rub his arms|hold up corentin|my shoulder under his arm|hug corentin|ring with corentin|ring together|pull with him|stay strong corentin':
        'You get a shoulder under his arm, and go up with him, and come down. “Eight,” says Corentin. And then, on the next one: “And a *bit*.”',
      'climb up to bell|climb tower|climb rope|go up tower|touch bell|kiss bell|kiss the bell|climb up|climb ladder|climb to bell|up tower|climb beam|climb up rope|climb up there|inspect bell|climb up and look at bell':
        'You go up the wall, as far as there is any wall to go up. The bell comes by your face like a *door*. The two iron pins are bright. Something has been at them, patiently, for a year.',
      'i can’t|don’t know|can’t decide|what do we do|need time|panic|i don’t know|need to think|can’t choose|not ready|too hard|i can’t do|think hard|any ideas|anyone got ideas|ask everyone|ask tanguy|ask others|ask for ideas|who has plan|put our heads together|does anyone have plan|vote|let’s vote|ask boy':
        '“*Think*, child,” says Madame Tanguy. “One has so much more time than one used.”',
      'take off belt|collect reins|find rope|look for another rope|another rope|tie reins together|gather reins|make harness|get ropes|take off my belt|gather belts|collect belts|tie belts together|everyone’s belts|give me your belts|get reins|make rope|belts and reins|need rope':
        'You take off your belt. Nobody asks you why. The elder sister has begun to take off *hers*.',
      'soup|supper|let’s eat|dinner|six o’clock|who’s hungry|it’s supper time|food|have supper|soup for everyone|go for soup|time for soup|i’m hungry|is there soup|eat':
        '“It’s on the *stove*,” says Nolwenn. “I left it on the—” She looks at six horses, and the Atlantic. “It’ll *catch*,” says Nolwenn.',
      'make sisters hug|sisters hug|sisters talk|tell sisters to hug|make sisters talk|sisters look at each other|introduce sisters|sisters should hug|talk to sisters|smile at sisters|hug sisters':
        'You look at the two sisters. They look at the floor; at the bell; at a saint. “You’ve got weed in your *hair*,” says the elder. It is the first thing that she has said to her since the wardrobe.',
      'hug nolwenn|hold nolwenn hand|take nolwenn hand|look at nolwenn|nolwenn what do you think|kiss nolwenn|comfort nolwenn|forgive nolwenn|ask nolwenn|arm round nolwenn':
        'You go over to Nolwenn. She is holding the boots against her chest, and counting strokes. She has not once looked at the *door*.',
      'count horses|count the horses|count everyone|count riders|how many are we|count people|count belts|we are strong together|strong horses|horses are strong|feed horses|pat horses|thank horses|six strong horses':
        'You count them: six, and steaming. They have all turned the same way. It isn’t towards the door. They’re looking *up*.',
      'white flag|wave white flag|surrender to sea|surrender|we’re doomed|it’s hopeless|no hope|we’re all going to die|we’re finished':
        'You hold up your shirt, on a stick. In the east window something holds up a very long piece of *weed*. It thinks that it’s a game; and it’s so pleased.',
      'put boy on fastest horse|boy up on fastest horse|send boy home|get boy out|boy goes first|boy on grey':
        'You put the boy up on the grey. He slides down on the other side. You put him up again. By the time that you’ve turned round he has got hold of the *rope*.',
      'open window|open window and talk to her|talk to her through window|open window to sea':
        'It hasn’t been opened since the Revolution. You get it as far as a *finger*. What comes in is one breath, cold, and as big as a field; and then the whole bay is holding the next one.',
      'nobody’s last|nobody’s last if nobody goes home|nobody’s last if nobody’s home|no one is last|if nobody’s home nobody’s last|then nobody’s last':
        '“That’s *so*,” says the elder sister slowly. They look at it, all of them, as one looks at a door in one’s own house that has always had a wardrobe in front of it.',
      'lovely to have us|thanks for having us|you’ve been lovely|lovely host|you’ve been lovely to have us':
        '“You must come *again*,” says Corentin. He hears it. One of the sisters has begun to laugh, and can’t find where it stops.',
      'sisters grab end|grab end each|sisters take end|sisters help|sisters hold rope|sisters pull':
        '“*Which* end?” say the sisters. They’ve said it together. They both look so shocked that the butcher has to hold a horse.',
      'our turn now|it’s our turn|it’s our turn now|our turn corentin|let us do it now':
        '“Is it?” says Corentin. He looks from one of you to the next. It’s eleven months since there was anybody for it to be the turn *of*.',
      'butcher’s horse is strongest|tell butcher his horse is strongest|strongest horse|your horse is strongest|butcher your horse is strong':
        '“He pulled down a *chapel*, once,” says the butcher. “He was only looking round.” The carthorse looks at his own feet.',
      'butcher you’ve got arms|butcher get up there|butcher help|butcher pull|butcher take rope|strong arms butcher':
        '“It’s lifting, that I do,” says the butcher. “I’ve never had to be *listened* to.” But he has taken off his coat, and hung it on an apostle.',
      'drop plate|drop dinner plate|drop dinner plate in front of her|break plate|smash plate|throw plate':
        'The boy has a piece of one, on a string. He lets you drop it. Behind the glass the green jumps up, and runs twice round the *church*.',
      'give madame her hat|hand madame her hat|found your hat|give hat back|find hat|give tanguy hat|found her hat':
        'You hold out the hat. There’s a crab in it. “That’s Father Yves,” says Corentin. Madame Tanguy, who was properly brought up, tells him that he must *keep* it.',
      'marry this man|someone marry this man|marry him|marry corentin|bless him|somebody marry him':
        '“He leaves *doors* open,” says Nolwenn. Each of the sisters has put up a hand to her hair.',
      'open church door for sea|open door for sea|open door|bow like waiter|invite sea in|hold door for sea':
        'You hold the door for her, and bow. Nobody has ever done that. The white line comes on by one step, and stops, in case it had been meant for somebody *behind* her.',
      'blow whistle|blow it for her|whistle for sea|where’s your whistle|blow whistle for her|whistle':
        'Nolwenn blows it. In the window the sea puts up one *ear*, a quarter of a mile long. “It’s only for horses,” says Nolwenn, and puts it quickly away.',
    },
  },
};
