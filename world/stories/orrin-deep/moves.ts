/*
 * Holds the canned replies for one story as plain data: lists of things a player might type, each
 * list paired with the short piece of prose that answers it. Replies under `tale` belong to no
 * particular scene, while those under `scenes` are grouped by a scene key such as `opening` or
 * `voice`. Nothing here matches input or changes state, so splitting the lists, comparing them
 * with what was typed and choosing between the two levels are left to whatever reads the object.
 * The imported type is used only at compile time, to check the object's shape.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Each property name is one whole string of alternatives joined by `|`, so a direct lookup fails:
 * `tale['dance']` is undefined, because the key is `dance|jig|do little dance|tap dance|dance on
 * landing|dance with ilse`. A reader must split the key first. Phrases are lower case, mostly
 * without articles, and use the curly apostrophe, so new ones should follow suit. A phrase may
 * occur at both levels: `hug ilse` has different replies in `tale`, `letters` and `please`, so
 * moving one can change which answer fits the moment. Asterisks inside replies mark emphasis and
 * belong to the text.
 */
export const orrinDeepReactions: StoryReactionsToPlayer = {
  tale: {
    'hug ilse|cuddle ilse|arm round ilse|arms round ilse|hold ilse|comfort ilse|hug captain':
      'You put your arms round Ilse. She holds her lamp out to one side, so as not to set fire to you. It is, for her, a good deal.',
    'hug kestin|cuddle kestin|hold kestin|arm round kestin|hug boy|pick up kestin|comfort kestin':
      'You put an arm round Kestin. He is all elbows, and quite cold, down the one side. “That’s where *it* sits,” says Kestin.',
    'coat kestin|give kestin coat|jacket boy|wrap kestin|coat round kestin|put my coat on kestin|warm kestin|scarf kestin|wrap my coat around kestin|my coat around kestin|coat around boy':
      'You put your coat on Kestin. It comes down to his boots. He looks over his shoulder, and holds one side of it open, as one does for a friend.',
    'give kestin bread|feed kestin|give boy food|give kestin biscuit|share food with kestin|sandwich kestin|give kestin sweets|food for kestin':
      'You give Kestin half of what you have. He gives half of *that* to the dark, over the rail. You listen for it. “It likes crusts,” says Kestin.',
    'drop stone|throw stone|drop coin|throw rock|drop something over edge|throw coin|drop penny|drop bell|throw something down|drop pebble':
      'You drop a penny over the rail. You listen. Nothing; and still nothing. Then, with the smallest possible click, somebody puts it back on the step.',
    'spit|spit over edge|spit over rail|gob over side|spit over the side|spit side|spit down':
      'You spit. “There it *is*,” says Ilse. She had thought better of you.',
    'echo|shout into dark|yell into hole|scream into dark|shout down hole|scream down|test echo|shout into hole|shout hole|scream into hole':
      'You give it a good loud one, without any words in. It does not come back. You have the feeling that it’s being *kept*.',
    'wave at dark|bow to dark|smile at dark|be polite to dark|salute dark|nod at dark|wave to it|wave into darkness|hi to dark|say hi to dark|hello to dark':
      'You wave at the dark. A little of it, about the size of a hand, goes to and fro.',
    'hug dark|cuddle dark|hug darkness|embrace dark|arms round dark|hug it':
      'You put your arms round as much of it as you can reach. It’s like being hugged by a wardrobe. Nothing at all puts its chin on your shoulder, and then remembers its manners.',
    'knock knock|tell joke|joke|tell dark joke|make ilse laugh|make them laugh|tell it joke':
      '*Knock, knock*, you say. There is a terrible silence. You can hear the whole of Orrin Deep, from here down, wanting to *ask*.',
    'count out loud|count with ilse|help count|count steps|count aloud|keep count|count stairs|count lamps':
      '“Don’t move your *lips*,” says Ilse. “It reads.”',
    'spill oil|pour oil over edge|throw oil|drop oil can|knock over oil|kick oil can|trip over oil can':
      'You catch the can with your knee. What has gone over the side goes down, and down, in one long gold thread, until something takes hold of the other end.',
    'lift lamp|hold up lamp|shine lamp|raise light|hold up light|lamp higher|shine light around|swing lamp|raise my lamp':
      'You hold the lamp up. The dark steps back, and treads on *itself*.',
    'blow out lamp|put out lamp|turn off light|snuff lamp|pinch flame|put out light|blow on flame|blow out light':
      '“Not just to see what it’s *like*,” says Ilse. She has her hand round the flame, and you had hardly breathed in.',
    'my dad died|my mum died|my gran died|i lost someone|lost my sister|my brother died|my friend died|lost my mum|my grandad died|miss my dad|my sister died|sister died too|lost my brother|passed away':
      '“Don’t tell me the name *here*,” says Ilse. She moves the lamp, so that there is room in the light for you to think of it.',
    'selfie|take photo|take picture|phone|film this|mirror|look at my reflection|take video|pull out phone for light|phone light|take selfie|phone torch|use my phone':
      'You have nothing for it but the glass of your lamp. You look in. There you are, with soot on your nose. The stair behind you is a good deal fuller than the stair *is*.',
    'quit my job|resign|not paid enough|pay rise|hate this job|hand in notice|worst job|want raise|i quit job':
      '“Hang your hook up at the top,” says Ilse. “There’s a rack for them.” She trims something. “It’s *full*.”',
    'got kids|my daughter|my son|my baby|kids at home|i’m mum|i’m dad|pregnant|got little girl|two little ones|little ones at home|two kids|baby boy|got baby boy|little boy at home':
      '“Do they sleep with one lit?” says Ilse. “*Good*. It isn’t for the spiders.”',
    'thank ilse|thanks ilse|thanks captain|thank you captain|thank you|cheers captain|thanks for saving me|cheers|cheers ilse':
      '“Thank me on the *level*,” says Ilse.',
    'dance|jig|do little dance|tap dance|dance on landing|dance with ilse':
      'You do three steps of a jig, on a landing about as big as a tablecloth. Somewhere under your feet something does the *fourth*.',
    'tell story|tell it story|tell about my day|tell ilse about my home|tell it about my day|talk about my family|recite poem|poem':
      '“Not with *names* in,” says Ilse. You leave them out. It is surprising how many of the people that one has loved had a moustache.',
    'hello ladle|talk to ladle|greet ladle|ask ladle|hello margaret|say hi to ladle|bow to ladle|kiss ladle':
      'You wish the ladle a good evening. “She *heard*,” says Pym. “She’s thinking how to put it.”',
    'hug pym|pat pym|pat pym back|hold pym|arm round pym|pym shoulder|hug old man':
      'You pat Pym on the back. Some soot comes out of him, and a *penny*.',
    'shut my eyes|close my eyes|sleep|nap|take nap|close eyes|go to sleep':
      'You shut your eyes. It’s the same in there, but *closer*.',
    'pray|say prayer|cross myself|god help us|our father above':
      'You say the lamplighters’ one. It’s mostly *numbers*.',
    'sit on edge|dangle legs|feet over edge|sit on rail|sit on step edge|legs over side|swing my legs':
      'You sit down with your feet over the side. After a while something takes off one of your boots, looks at it, and puts it back on the other *foot*.',
    'fake name|i’m gerald|my name is gerald|lie about my name|call myself gerald|give false name|wrong name|my name is bob':
      '“*Gerald*,” you say, loud and clear. There is a long, puzzled silence down there. It seems to have met one.',
    'tiptoe|creep|sneak|walk quietly|on tiptoes|be quiet|tread softly|quiet as mouse|sneak along quietly|sneak along|sneak quietly|creep down stairs|creep down':
      'You go on tiptoe. Behind you, so does *it*.',
    'wink|pull face|stick tongue out|make face at dark|funny face|tongue out|rude gesture|middle finger':
      'You pull a face at the dark. It can’t do that back. You can tell that it’s *trying*.',
  },
  scenes: {
    opening: {
      'check my can|look in the can|tilt the can|tilt my can|listen to my can|how much is in my can|how much oil is left':
        'You tilt it, and listen. “A third,” you say. “Then we’ll do every *third* one,” says Ilse.',
      'look into lamp|look in lamp|examine lamp|open lamp|look at wick':
        'It’s full of oil. The wick is still smoking, and it has been pressed quite flat. There’s the print of a thumb on it, very neat. It hasn’t any *lines*.',
      'which two went out|were they next to each other': '“Side by side,” says Ilse. “And then it *waited*.”',
      'is there mark on glass|is it on inside|is there mark where it was pinched':
        'There are two, about as big as fingertips, and quite clean. They are on the *inside*.',
      'did we pass somebody|did we pass somebody on stairs|did we pass anyone|who did we pass':
        '“Only the one who was coming up,” says Ilse. She turns round. “Nobody was coming *up*,” says Ilse.',
      'who is on duty over there|who’s on duty|does anybody answer over there|who lights far wall':
        '“Old Hask,” says Ilse. “He’ll be thinking that it’s his *eyes*.”',
      'what happened in third|what happened in third year|why third year': '“It said *thank you*,” says Ilse.',
      'do you do that here|who is drop for|who’s oil for|do you spill oil for luck':
        '“Here we call that *spilling*,” says Ilse. But she has stepped over it, and not on it.',
      'drank it|sold it|spilled it|forgot to fill it|left it upstairs|i lost it|forgot oil|spilled most of it|spilled most|spilt most|what oil can':
        '“I’m deaf on that side,” says Ilse. She waits. “*Now*. How much?”',
      'touch glass|feel glass|hand on lamp|smell lamp|sniff lamp|touch lamp|feel lamp|fingers on glass|examine lamp|inspect glass|polish lamp|wipe lamp|clean lamp':
        'You put your fingers where Ilse had hers. The glass is warm. It is warmest in two small places, side by side, and they aren’t where *she* touched it.',
      'look for clues|search landing|investigate|footprints|look for prints|fingerprints|examine floor|check for footprints|search for clues|search floor for footprints|search floor|footprints floor':
        'You go round the landing on your knees. There are her boots, in the soot, and there are yours. And beside the lamp there’s a place that has been very neatly *swept*.',
      'thirty seven|count again|count flames|recount|count them again|thirty eight|count them|count far wall|count one more time|count one more|count again slowly':
        '“In your *head*,” says Ilse. On the far wall one more goes out, as if you had crossed it off.',
      'run to far wall|go to wall|run over there|cross over|go across|cross to other side|look at far wall|run round to other wall|run to other wall':
        '“It’s forty minutes, round by the chain,” says Ilse. “It’ll have *finished*.”',
      'hold ilse sleeve|stand behind ilse|hide behind ilse|stay close to ilse|grab ilse arm|hold on to ilse|step closer to ilse|stay near ilse|hold her sleeve|ilse shoulder|touch ilse|touch ilse shoulder|tap ilse shoulder':
        'You take hold of Ilse’s sleeve. “Other side,” she says. “I need that one for *lamps*.” But she gives you the other side.',
      'just wind|was wind|draught|breeze|maybe wind|someone forgot|kids messing|prank|probably wind|mice|mouse did it|maybe mouse|rat|moth|windy|maybe windy|just windy|maybe it’s just windy':
        '“That doesn’t go in *order*,” says Ilse.',
      'ring bell|raise alarm|sound alarm|wake everyone|warn city|tell everyone|wake people|wake city|call for help':
        '“There’s a bell,” says Ilse. “We took its tongue out. People would *answer* it.”',
      'share oil|swap cans|offer oil|spare oil ilse|my oil ilse|give ilse some oil|pour half my oil in ilse lamp|half of my oil|half my oil in her lamp|fill ilse lamp|oil in ilse lamp':
        'You hold out the can. Ilse listens to it, turns her back for a moment, and gives it to you again. It is heavier. Hers goes back on her belt with hardly a sound in it.',
      'salute|hello captain|reporting for duty|hello ilse|evening captain|yes captain|aye captain|good evening captain|ready captain|evening|hello boss|hi captain|aye aye|aye aye captain|aye':
        '“*Don’t* salute,” says Ilse. “You’re holding a lamp.” There is a smell of eyebrow.',
      'no idea what i’m doing|no training|my first night here|it’s my first night|first night on job|i’m new at this|new to this job|first shift':
        '“It’s *its* first night with you, too,” says Ilse.',
      'shut door|close door|bolt door|slam door|lock door|keep it out':
        'You shut the door on it. “Now it’s only got to *think* about us,” says Pym.',
      'pay pym|buy oil|haggle|tip pym|give pym coin|give pym money|offer pym penny|fill my can pym':
        'You hold out a penny. Pym bites it, and then lets the ladle have a *look*.',
      'i won’t answer|won’t answer|never answer|i promise not to answer|not going to answer|keep my mouth shut|zip my lips|lips sealed':
        'You shut your mouth, and keep it shut. The dark shuts *its*. It turns out to be quite a good game.',
      'throw hook|use hook|swing hook|hook lamp|poke dark with hook|jab dark|poke it with hook|stab dark':
        'You put the hook out into the dark, as far as it goes. There is a small, friendly tug, as there is on a *fishing line*.',
      'relight lamp|light lamp again|light it again|put it back on|strike match|light wick again|relight it':
        'It lights at the first touch. It had been left *ready*: trimmed, and with the wick turned up, as one leaves a lamp for somebody who’s expected.',
      'lean over rail|look down|look over edge|peer down|look over side|lean over edge|look into hole|lean over':
        'You lean out, and look. It’s like looking down a well, except that you have the feeling of being the *bucket*.',
      'enough for two|enough for two maybe three|enough for few lamps|not much left|nearly empty|almost nothing|only drop left|hardly any left|couple of lamps':
        '“Then you’ve one fewer than that,” says Ilse. “The last one’s for coming *back* by.”',
      'people live there|someone lives there|someone lives under those lights|help people over there|save people on wall':
        '“They’re asleep,” says Ilse. “That’s the *help*. You’d be surprised how much of it there is.”',
      'i can carry more|carry more if she wants|carry your can|let me carry that|carry it for you|i’ll carry hook|carry her can':
        '“You can carry the *count*,” says Ilse. “Thirty-eight. Don’t put it down anywhere.”',
      'light my sleeve|set my sleeve on fire|burn my sleeve|light my coat|wave my burning sleeve|set fire to my sleeve':
        'For about a second you are the brightest thing in Orrin Deep. Then Ilse has put you out, with her cap. “I’m not entering *that*,” she says.',
      'say present|answer present|shout present|say here when it calls':
        '“Present,” you say, just under your breath. A long way down there’s a small scratch, as of a *pencil*.',
      'glass in my pocket|hot glass in my pocket|put glass in my pocket|pocket glass|take glass off lamp|warm glass in pocket':
        'You put it in your pocket. It warms your hip for about a flight. When you next feel for it it’s quite cold, and somebody has given it a *wipe*.',
      'make it even number|even number|blow out another one|put out another one|blow out one more|another one to make it even':
        'Thirty-eight *is* even. You’ve breathed in before you see it. All along the wall the flames have leant back.',
      'still hold it with your fingers|use gloves|wear gloves|you should wear gloves|burn your fingers|don’t burn your fingers':
        '“You can’t tell what it’s *thinking*, through a glove,” says Ilse.',
    },
    letters: {
      'marmalade|murder|milk|monday|moon|magic|guess word|maybe money|monster|mushroom|murderer|could be mother|love letter|maybe it’s love letter|it’s love letter|valentine|reckon it says monster|says monster|it says monster|m for mind your own business|m for mystery|m for murder|m for monster|mind your own business':
        'You say what you think it’s going to be. Pym watches the wall for a bit. “It’s *considering* it,” he says.',
      'write back|signal back|flash lamp|morse|reply with lamp|spell something|answer with lamp|swing lamp|send message|reply to it|blink lamp|wave my lantern|wave my lantern back|wave lantern back|wave lamp back|wave my lamp':
        'You lower your lamp, and raise it, and lower it. On the far wall everything stops. Then one flame comes back on, and goes out again, as one might lift a *hat*.',
      'comfort ilse|hand on ilse back|hold ilse hand|arm round ilse|touch ilse arm|put hand on ilse shoulder|hug ilse|ilse shoulder|rub ilse back|rub her back':
        'You put your hand on Ilse’s back. She begins to count again. She starts a good way further on than where she *stopped*.',
      'count for ilse|i’ll count|take over counting|keep counting|thirty four|thirty three|start counting|count instead|go on counting':
        'You go on for her, under your breath: thirty-four, thirty-three. Ilse’s shoulder comes up against yours, about as hard as a *cat* does it.',
      'write it down|take notes|copy letters|draw letters|note letters|write in soot|copy it down|draw it|make note|copy it out|copy out|write letters on my arm|letters on my arm|write it on my arm|write down letters on my arm':
        'You copy it in the soot on the rail, stroke for stroke. “You’ve a nicer hand than *it* has,” says Pym.',
      'catch drips|can under ladle|take ladle|save oil|mind ladle|ladle dripping|catch oil|oil dripping off ladle|catch oil dripping|oil off ladle':
        'You hold your can under the ladle. It drips four times. Pym thanks you on its *behalf*.',
      'bad handwriting|messy writing|terrible handwriting|can’t read it|bad spelling|spelled wrong|ugly writing|can’t spell|awful writing|handwriting is awful|handwriting awful|its handwriting':
        '“It’s doing it in the *dark*,” says Pym.',
      'tell it stop|leave lamps alone|oi stop|shoo|cut it out|pack it in|stop that right now|stop writing|shout oi|oi':
        'You tell it to stop that. It stops. Nobody had thought about what to do *next*. After a while it goes on, more quietly.',
      'clap|applaud|bravo|well done dark|encourage it|good job|cheer it on|clap for it|round of applause|give round of applause|applause':
        'You clap. The next one goes out with a distinct *flourish*.',
      'don’t read it|turn my back|close my eyes|turn away':
        'You turn your back on it. You can read it on Pym’s *face*.',
      'smash lamps|break lamps|take lamps down|knock lamps off|mix up letters|break lamp|mess up word|smash lamps so it can’t write|smash all lamps|smash lamps write':
        '“That’d only be a *blot*,” says Pym. “It’d start the page again.”',
      'run away|run upstairs|run|leg it|get out of here|flee':
        '“*Walk*,” says Ilse. “It underlines the ones that run.”',
      'hold ilse sleeve|take her sleeve|hold on to ilse sleeve|grab her sleeve|stay close to ilse|hold her sleeve':
        'You take hold of her sleeve. You can feel the counting in it, as you can feel a clock through a wall. It has stuck on the one *number*.',
      'it’s talking to us|talking to us|it’s writing to us|trying to talk to us|wants to talk to us|it can write|it’s message for us':
        '“It’s been at it for years,” says Pym. “You’re only the first who’s ever stood *still*.”',
      'we’re listening|take your time|no hurry|we are listening|we’re listening go on|write we’re reading':
        'You tell it that there’s no hurry. The next flame, which had begun to go, comes up again. Then it goes out properly, with both its *serifs*.',
      'pym you’ve seen this before|you’ve seen this before|pym you knew|pym you knew this|you knew this old crook|pym knows something|you knew about this pym':
        '“I’ve been reading over its *shoulder*,” says Pym. “One oughtn’t. It’s how I learnt that it had one.”',
      'handwriting better than mine|its handwriting is better|nice handwriting|good handwriting|beautiful handwriting|neat handwriting':
        '“It’s had the use of a wall,” says Pym. “You and I were only ever given *slates*.”',
      'ladle as mirror|use ladle as mirror|flash ladle|signal with ladle|hold ladle up as mirror|reflect light with ladle':
        'You catch the light in the ladle, and flash it. On the far wall three lamps go out at once, like a *hiccup*. “She’s got a very direct look,” says Pym.',
      'long night if it’s novel|going to be long night|it’s writing novel|it’s novel|hope it’s short|it’s long letter|going to be long one':
        '“It’s more of a *postcard*,” says Pym. “It’s only that it’s never been able to run to the stamp.”',
    },
    kestin: {
      'sit with kestin|join kestin|climb over rail|sit next to boy|sit next to kestin|sit beside him|climb over to him|sit down next to him|plonk myself down|plonk down next to him|plonk myself next':
        'You get one leg over the rail. “Mind its *lap*,” says Kestin.',
      'hello kestin|hi kestin|nice to meet you|hello boy|hey kid|hello there|hi there|hello|pleased to meet you|hiya kestin|hiya|hey kiddo|kiddo|hey boy|alright|alright kestin|all right kestin':
        '“You’re shorter than it *said*,” says Kestin.',
      'two sugars|no sugar|take sugar|one sugar|tell it two sugars|don’t take sugar|milk no sugar|tea please|milk two sugars|cup of tea|milk|milk please|i do like tea|like tea|love tea|i like tea to be fair':
        'Kestin calls it down over his shoulder. There’s a pause. “It hasn’t *got* any,” he says. “It only wanted to know.”',
      'tell it i’m busy|tell it go away|say i’m out|tell it i’m asleep|tell it get lost|tell it i’m not in tonight|tell it leave me alone|gone to bed|tell it i’ve gone to bed|i’ve gone to bed|washing my hair|i’m washing my hair|tell it i’ve moved|tell it i’ve moved next time|say i’ve moved|next time tell it i’ve moved':
        '“I *said* that,” says Kestin. “It said that it’d wait.”',
      'tell kestin off|shout at kestin|naughty|shouldn’t talk to it|never talk to it|stop talking to it|don’t talk to it|scold kestin|that was stupid|you’re in trouble|do not talk to that thing|don’t talk to that thing|young man|you’re grounded|grounded|mustn’t talk to strangers|talk to strangers|don’t talk to strangers':
        '“You lot talk to *lamps*,” says Kestin.',
      'untie boots|tie his laces|fix his boots|his laces|undo laces|untie his boot|boots tied together|tie laces|boot laces|tie his shoelaces|shoelaces|tie shoelaces|untie his laces|untie laces':
        'You undo his left boot from his right. “Now I’ll have to think it all over *again*,” says Kestin.',
      'rope round him|tie rope|tie him to rail|tie kestin|rope kestin|safety rope|belt round him|belt to rail':
        'You tie him to the rail by his braces. “That’s what *it* does,” says Kestin.',
      'give him hook|lend him hook|hold my hook|swap hooks|kestin hook|let him hold hook|give kestin my hook|proper hook|carry my hook|let him carry hook':
        'You let him hold your hook. He grows by about an inch. A long way down, you could swear, something says *ooh*.',
      'say hi from me|tell it hello|pass on message|send it my regards|kestin ask it|translate|tell it hi|say hello from me|give it message':
        '“It’s saying it *too*,” says Kestin. “It’s been saying it the whole time. You lot never stop for breath.”',
      'you’re brave|brave boy|clever kid|proud of you|well done kestin|brave kid|good boy|so brave|smart kid|nice one kestin|what brave lad|brave lad|brave|brave little man|little man':
        '“I’m not brave,” says Kestin. “I’m just not *busy*.”',
      'warm his hands|wash his hands|clean his hands|rub his hands|wipe his hands|hold his hands|cold hands|dirty hands|blow on his fingers|his fingers|rub his fingers|my gloves|gloves on him|put my gloves on him':
        'You rub his hands between yours. The cold comes off, and the black doesn’t. “It’s generally the other way *about*,” says Kestin.',
      'change subject|talk about weather|nice weather|talk about something else|lovely weather|change topic|talk about cake|tell it about weather|weather|about weather':
        '“That’s how you *do* it,” says Kestin, with approval. “Now do newts.”',
      'hand on ilse arm|hand on ilse arm so she doesn’t yell|calm ilse down|ilse don’t shout|ilse he’s child don’t shout|ilse breathe he’s fine|don’t yell ilse|he’s only child ilse':
        '“I’m not going to *shout*,” says Ilse. She says it so quietly that Kestin has drawn up both his feet.',
      'come back this side|come back this side please|come this side|come over to this side|come to this side|come back to our side':
        '“It’s the same *side*,” says Kestin. “You’ve only got it from the back.”',
      'covering for me|thank you for covering for me|thanks for covering|covered for me|thanks for lying for me|you covered for me':
        '“You’d do it for me,” says Kestin. “You’d say that I was at *school*.”',
      'tell dark i’m here|i’m here now tell dark|here i am': '“*Ssh!*” says Kestin. “You’re having your tea!”',
      'little goat|you little goat|get back here little goat|get over here little goat|cheeky little goat|little monkey':
        '“*It* says *kid*,” says Kestin. “I expect that it’s the same.”',
      'lied to monster|you lied to it|lied to dark|i had no tea|haven’t had tea|had no tea today|you lied to monster':
        '“It’s not *lying*,” says Kestin. “You’ll have had tea some time.”',
      'drop biscuit|drop biscuit down for it|throw it biscuit|drop food down for it|drop biscuit for dark|throw biscuit down':
        'You let go of a biscuit. You listen. Nothing; and nothing; and then, a very long way down, one small, contented *dunk*.',
      'better small talk|good small talk|you’re good at small talk|good at talking|better at talking than me|better small talk than i do':
        '“You’ve got to let it have a *go*,” says Kestin. “You lot just say things.”',
    },
    'old-lamp': {
      'look into lamp|look in lamp|open lamp|look inside lamp|examine lamp':
        'There’s no oil, and no wick. In the bottom of the cup somebody has scratched two words with a nail. *Go on*, it says.',
      'what is under lamp|look under lamp|what’s under lamp|under lamp':
        'On the ledge there’s a ring in the soot, where somebody used to put down a *mug*. Next to it there’s another ring. Nothing has ever stood in that one. It’s only been *kept*.',
      'is there something written|what’s written on lamp|writing on lamp|read lamp|look for writing':
        'It’s on the rim, under the green. *J. VARR*, it says. *FOR LATER.*',
      'talk to lamp|tell lamp about my day|speak to flame|tell lamp|say something to lamp|say hello to lamp|talk to flame|tell it about my day|chat to lamp|tell it i miss my mum|tell lamp i miss|tell it about my mum':
        'You tell the lamp about your day. It wasn’t much of one. The flame sits up, as if you had brought it a *tray*.',
      'swear at lamp|swear|say bad word|insult lamp|curse|say rude word|fuck|call lamp names|shit|say something rude|something rude|rude to lamp|call it ugly|ugly lamp|ugly':
        'You say the worst one that you know. The flame burns *blue* for some time.',
      'tell lamp secret|whisper secret|whisper to flame|tell it secret|secret|whisper to lamp|whisper something':
        'You lean in, and tell it. The flame goes very small, and very bright. Ilse takes a great interest in the *rivets*.',
      'lie to lamp|tell lie|tell it lie|fib|tell lamp lie|lie to flame': 'You tell it a lie, to see. It *smokes*.',
      'compliment lamp|nice lamp|beautiful lamp|lovely lamp|say something nice|i love you lamp|good lamp|pretty flame|beautiful flame|it’s beautiful|thank lamp|thank flame|whisper i love you':
        'You say that it’s a fine lamp. For a moment one can see the whole of the cavern, right down to the washing. Nobody had *asked* to.',
      'blow it out|put it out|cover flame|pinch it|snuff it|blow on it|blow on flame|pinch flame|blow out|blow on it gently|blow gently|blow softly':
        'You blow on it. It takes that for a *word*, and burns a little rounder.',
      'take cap off|bow to lamp|salute lamp|take my hat off|curtsey|cap off|doff cap|remove hat|show respect':
        'You take your cap off as well. Nobody could have told you to whom. Ilse puts hers on again *first*.',
      'take lamp|unhook lamp|steal lamp|carry lamp|lamp in bag|bring lamp|take it down off hook|take it off hook|take it with us|bring it with us|carry it down|carry it down with us|carry it with us':
        'You get your hook to it. It comes down by one link, and waits, like a dog that has heard the word *walk*. “Not yet,” says Ilse. You can’t tell which of you she means.',
      'light my lamp from it|borrow flame|take flame|light my lamp|light taper|share flame|light mine|light wick from it|my wick|light my lamp off it|lamp off it|put my wick in flame|wick flame|light normal lamp from it|light another lamp from it|light normal lamp':
        'You hold your own wick to it. It catches. From then on your lamp *mutters*.',
      'clean lamp|polish lamp|wipe glass|scrape green|dust lamp|rub lamp|clean green|rub off green|polish it|look for writing|rub metal|metal|scratch green off|scratch off green|scratch green':
        'You rub at the green with your cuff. There is some writing under it. *Don’t forget to tell it about the*, it says, and there the green has *won*.',
      'sing to lamp|sing|hum|sing under lamp|sing song|sing goat song|whistle':
        '“Not the *goat*,” says Ilse. It is too late. The flame has got the beat.',
      'say nothing|stay quiet|keep quiet|silence|be silent|don’t speak|wait silently|hold my tongue|stand in silence|say nothing at all|don’t say anything':
        'Nobody says anything. The flame goes down, politely, by about a *sentence*.',
      'warm my hands|hands to flame|warm up|warm hands|hold hands over flame|hand over it|heat hands|hold my hands near it|hands near it|hands near flame':
        'You hold your hands out to it. They don’t get any warmer. They get rather better *behaved*.',
      'finger in flame|put my finger in flame|hand in flame|put my hand in flame|put my hand over flame|i’m touching it|touch flame':
        'It lets you. It goes round your finger, and comes to a point again on the far side, as people do in a narrow *hall*.',
      'evening grandfather|hello grandfather|good evening grandfather|hi grandfather|talk to grandfather|say hello to grandfather':
        '“He’d say, *Feet*,” says Ilse. The flame dips. You wipe your feet.',
      'sorry to disturb you|sorry to bother you|excuse me lamp|sorry to disturb you sir|don’t get up|pardon me':
        'The flame stands up. It’s remarkable how much a flame can look as though it had been *sitting*.',
      'fine to be soft|fine to be soft about lamp|ok to be soft|it’s ok to miss him|it’s ok to be sad|ok to be sentimental|soft about lamp':
        '“I’m not *soft*,” says Ilse. “I’ve got something in my cap.”',
      'like my career|burning on nothing like my career|same as my career|story of my life|like me burning on nothing':
        '“It’s *steady*, though,” says Ilse. She may only mean the lamp.',
      'ask flame for its opinion|ask flame|ask lamp what it thinks|what does flame think|ask its opinion|ask flame what it thinks':
        'You ask it. It goes on standing there, upright and clear, and has plainly not changed its *mind*. “That’s him to the life,” says Ilse.',
      'put oil in it|drop of pym oil|drop of oil in it|fill it with oil|pour oil in lamp|give it oil|put drop of oil in|feed it oil':
        'You let a drop fall into the cup. The flame lifts its *skirts*.',
    },
    voice: {
      'cover my ears|hands over ears|block ears|don’t listen|fingers in ears|ignore it|ignore voice':
        'You put your hands over your ears. It waits. It is very good at waiting until somebody’s arms are *tired*.',
      'sing goat song|sing badly|la la la|sing loud|sing|sing off key|hum loudly|sing over it|sing terribly|sing something|sing anything|sing tune back':
        'You sing the one about the goat, as badly as you can. It comes in on the chorus, and gets it *right*, and stops, mortified.',
      'coming mum|i’m coming|coming mother|coming|on my way mum|just minute mum|five more minutes|in a minute mum|i’m coming home|coming in':
        'You get as far as *in a*. Ilse’s hand tastes of wick.',
      'you’re not my mum|not my mother|you’re not real|that’s not her|not really her|it’s not her|you’re not her|fake|that’s not my mum|know you’re not my mum|you aren’t my mum|not my mum|that’s not you|that isn’t you|it’s not you':
        'You say it to the *rail*. It isn’t answering, if you say it to the rail. “It is a bit,” says Ilse.',
      'hold hands|take ilse hand|hold ilse hand|hold kestin hand|take kestin hand|hold on to ilse':
        'You get hold of the nearest hand. It’s Ilse’s. Then you count the hands, to be on the safe side. There is one *over*.',
      'more light|turn up lamp|light another lamp|raise lamp|brighter|light lamp|turn lamp up|shine light|lamp up':
        'You turn up the wick. There’s more stair, and more rust. It says your name again, from just where the light *stops*.',
      'hold rail|grab rail|hold on to rail|tie myself|tie to rail|arms round rail|cling to rail|hug rail|hold on tight':
        'You put both arms round the rail. The rust comes off on you. From a long way down somebody tells you not to get it on your good *coat*.',
      'smell supper|smell food|smells good|i can smell it|sniff air|smell onions|smells like home|smell dinner|smell home':
        'You breathe in. It’s the one with the onions. You had forgotten the *onions*.',
      'change subject|talk about weather|nice weather|i’m having tea|tell it i’m having tea|kestin talk to it|talk about something else|kestin change subject|just having my tea|having my tea|i’m just having tea':
        '“Lovely *weather*,” says Kestin, firmly, to the dark. You can hear it look up.',
      'run|run upstairs|run away|leg it|climb back up|run back up stairs|back up stairs|run up stairs|leg it back up|leg it up':
        '“Not at a *run*,” says Ilse. “It’ll think that you’re late for her.”',
      'cry|i miss her|miss my mum|miss her so much|tears|i’m crying|i miss my mum|burst into tears|miss home|start to cry|mum|mummy|want to go to her':
        'Your eyes run. Your feet have turned round by themselves. They think that it’s *bath night*.',
      'bite my tongue|bite my lip|hand over mouth|say nothing|keep quiet|don’t answer|stay silent|hold my breath|cover my mouth|clench teeth|bite sleeve|bite down on my sleeve':
        'You hold your own mouth shut, with both hands. Your ears go *pop*. Some of the yes has got out that way.',
      'answer it|i answer|answer voice|reply to it|call back to it|i answer it':
        'You open your mouth to answer. Ilse has put a crust in it. By the time that you’re through the crust you are very nearly *grown up* again.',
      'legs have gone|my legs have gone|my legs have gone sit down|knees gone weak|need to sit down|legs are jelly|sit down for second|legs like jelly':
        'You sit down on the stair. The step is *warm*. Somebody had been sitting there, listening, for a good deal longer than you have.',
      'use your own voice|don’t use her voice|use your own|not her voice|stop using her voice|speak in your own voice':
        'It stops. Nobody speaks, for a long time, in no voice at all. It seems to be looking for where it *put* one.',
      'that was cruel|that’s cruel|not cool|low blow|that’s not fair|cruel thing to do|that’s not nice':
        'You tell it that it was cruel. The tune breaks off in the middle. It had honestly been given to understand that people like to be called *in*.',
      'answer in wrong voice|put on voice|answer in funny voice|use silly voice|deep voice|answer in different voice|pretend to be someone else':
        'You answer, in a voice like a coalman’s. There’s a pause. Then somebody, a long way down, would like two *sacks*, please, and to mind the step.',
      'something only she would know|ask it something only she would know|question only she knows|test it|ask it secret question|ask it what she called cat':
        'You ask it what she called the cat. It goes all the way down, to look. It comes back with every *cat* that there has ever been.',
      'rag in my ears|oil soaked rag in my ears|wax in my ears|wick in my ears|cotton in ears|cloth in my ears|plug my ears|put rag in my ears':
        'You stop your ears with wick. It’s very quiet. It’s so quiet that you can hear your own name, going round in there *by itself*.',
      'already eaten|i’ve already eaten|i’ve eaten|had supper|i’ve had supper|tell it i’ve eaten|not hungry|had my dinner':
        'You tell it that you’ve eaten. There is a silence. You know that silence. You take your elbows off the *rail*.',
      'forgot my full name|use my full name|forgot to use my full name|full name when i was in trouble|she used my full name|only when i was in trouble':
        'It thinks about that. Then it does your name again, with the *trouble* in. You’ve stood up straight before you can stop yourself.',
      'say it again|shout say it again|say my name again|ask it to say it again|do it again|shout again':
        'It says it again. It’s better. It has put in the *gate*.',
      'lamp on string|drop lamp on string|lower lamp on string|lower my lamp|see its mouth|lamp down on rope|drop my lamp on string':
        'You let your lamp down on the cord, past eleven landings. Then it comes up again, without your pulling. It has been *trimmed*.',
    },
    counting: {
      'get her out|rescue her|save her|pull her up|bring her up|help her out|save maren|rescue maren':
        'You lie down, and reach. There’s a hand there, and it’s warm. It has begun to close round yours, when something very large puts it *back*. “I think that you have to ask it,” says Kestin.',
      'call maren|call to maren|shout maren|call her name|shout to her':
        'The counting stops. In all that dark there’s one small sniff. “Don’t,” says somebody, quite crossly. “I’ll only have to go *back*.” And then it goes on.',
      'steady lamp|hold ilse lamp|take lamp from ilse|hold lamp still|take her lamp|help ilse hold lamp|steady ilse hand':
        'You put your hand under Ilse’s, and the lamp stops. The shadows come back to their people, one by one.',
      'cry|i’m crying|tears|wipe my eyes|start crying|sob':
        'You do it without a sound. Under the stair the voice drops a number, goes back for it, and picks it up.',
      'sorry ilse|i’m so sorry|sorry for your loss|i’m sorry|so sorry ilse|poor ilse|that’s so sad|poor thing|poor you|poor woman':
        '“She isn’t *lost*,” says Ilse. “You heard. She knows where she is to the last lamp.”',
      'ilse talk to her|ilse answer her|ilse call her|ilse go on|speak to her ilse':
        'Ilse opens her mouth. What comes out is a number. It’s the right one.',
      'sit down|sit on step|sit and listen|sit with ilse|sit beside ilse|listen with ilse|sit on stair|lean on wall':
        'You sit down, with your back against the riser. You can feel it there, through the stone, each time that she breathes in.',
      'hold kestin hand|hug kestin|comfort kestin|kestin come here|take kestin hand|kestin ok|hold kestin':
        '“I *said* that there was a lady,” says Kestin, very low. He has got hold of your belt.',
      'you can rest|tell her stop|stop counting|rest now|have rest|tell maren rest|you can stop counting|take break|have rest maren|maren rest|maren you can stop':
        'You tell her that she can have a rest. The voice stops. All over the city, nine thousand flames duck. The voice goes on again, in some haste.',
      'reach under stair|climb down|climb under stair|reach down|climb down to her|go under stair|lie down and reach|lie down reach for her|reach for her':
        'You lie down flat, and reach. There is a great deal of nothing. Then something takes your hand, quite kindly, and puts it back on the step.',
      'give her water|send down flask|lower food|give her bread|lower flask|drop bread|water for her|send down tea|give maren drink|drink for maren|lower water down|lower some water|lower water|throw her water bottle|water bottle down|throw her down my water|throw down water|throw water down':
        'You let your flask down to her, on the end of the hook. The numbers stop, for as long as it takes to swallow. The next one isn’t hoarse at all.',
      'sing|hum|sing goat song|hum tune|sing to her|hum quietly|sing softly':
        'You hum it, the one about the goat. The voice under the stair keeps time with it, a number to the bar. Ilse has turned her face to the wall.',
      'take cap off|bow my head|pray|say prayer|cap off|hat off|take my hat off|moment of silence':
        'You take off your cap, and hold it. So does Ilse. The voice counts them, too.',
      'tie rope|send rope down|tie rope send it down|throw rope|lower rope|use rope|rope down to her|let down rope':
        'You let down a rope. There’s a tug. You haul it in, hand over hand; and there is nothing on it but a knot, of the kind that lamplighters learn in their first *week*.',
      'we’re coming|we’re coming keep counting|keep counting|hold on we’re coming|don’t stop counting|we’re on our way':
        'You call down that you’re coming. The next number, when it comes, sounds as if it had put up its *hair*.',
      'ilse you know her|you know that voice ilse': '“She’s got my *mittens*,” says Ilse.',
      'kestin you’re clever|cleverest of all of us|kestin cleverest|clever kestin|you’re right kestin|kestin you’re cleverest|kestin is right':
        '“I only *listened*,” says Kestin. “You can do it lying down.”',
      'counts like you|she counts like you|she counts just like you do|you count same way|sounds like you ilse|she sounds like you':
        '“I do it like *her*,” says Ilse.',
      'keeping whose place|keeping what place|like in book|keeping place like in book|what place is she keeping|whose place':
        '“Like with your finger,” says Kestin, “when somebody calls you, and you’ll be *straight* back.”',
      'nobody got her chair|twenty years nobody got her chair|get her chair|give her chair|without chair|has she been standing|give her seat':
        '“There *is* one,” says the voice under the stair, between two numbers. “I don’t care to look at what it’s made of.”',
      'better at it than you|she’s better than you|bet she’s better at it|better at counting than you|better than you captain':
        '“She’s had the *practice*,” says Ilse. Her mouth has gone the shape that other people’s go for lifting.',
      'ask her what she’s counting|ask what she’s counting|shout down what are you counting|call down what she’s counting':
        'You call down, and ask. The voice has to think. “It was *lamps*,” it says. “I believe that it’s people, by now.”',
    },
    oil: {
      'look into the can|look in the can|check my can|look inside my can':
        'There’s a spoonful left, going round the bottom like a small gold coin. You can see your own face in it, and, a little way behind that, somebody being very *tactful*.',
      'forgive pym|it’s ok pym|don’t worry pym|good man pym|not mad pym|good cause|pym it’s fine|proud of pym|you did right thing pym|was for children|did it for orphans|for orphans|that’s lovely|it’s all right pym|thanks for telling us|thank you for telling us|all right pym thanks':
        '“It’s been a *weight*,” says Pym. “Well. It’s been a tenth of one.”',
      'angry at pym|how could you|you cheat|shout at pym|you nearly killed us|thief|blame pym|you’re cheat|liar|swindler|crook|you idiot|we could have died|could have died|idiot|slap pym|hit pym|punch pym|cheating old git|old git|cheating|you git':
        'You tell Pym what you think of him. He holds his hat out in front of him the whole time, in case some of it should be worth *keeping*.',
      'money for orphans|give pym money|coins for orphans|coins in hat|pay for orphans|money in hat|give to orphans|money for children|donate to orphans':
        'You put what you have into his hat. It’s four pennies and a button. There’s a small click from below the step, and then it is *five*.',
      'save oil|turn lamps down|use less|share oil|lower wick|lamp down|turn down lamp|turn lamp down|use less oil|ration oil|lower flame|lower flames|dim lamps|dim lights|dim':
        'You turn your lamp down by half. Something out there comes half-way in, and stops exactly at the *line*.',
      'burn something else|burn hat|burn coat|burn ladle|use ladle|burn bread|burn wood|burn my shirt|melt ladle|burn clothes|hat as wick|use his hat|hat wick':
        '“Not *Margaret!*” says Pym.',
      'tell joke back|tell it another joke|funny dark|that was funny|good joke|tell joke|joke back|well played|nice one dark|good one dark|not bad joke|tell dark one back|tell one back|tell it one back':
        '“Don’t *encourage* it,” says Ilse. It is too late. One can hear it clearing its throat.',
      'strain oil|skim oil|let it settle|pour water out|separate water|filter oil|oil floats|take water out|get water out|boil water off|pour water off top|water off top|pour off water|let oil settle|oil settle|skim water off|skim water':
        'You stand the can on a step, to settle. The water goes to the bottom, and the oil comes up. “You’d have made a lovely *cook*,” says Pym.',
      'search pym|more oil pym|check his pockets|give us your oil|hidden oil|pym pockets|check pym|any more oil|turn out your pockets':
        'Pym turns out his pockets. A wick; a lump of sugar; and a drawing of a lamp with *legs*, signed by somebody aged five.',
      'look at kestin|kestin you knew|did kestin know|thank pym|thank pym for soup|good soup|kestin soup|soup|lovely soup|nice soup':
        '“It was *good* soup,” says Kestin.',
      'walk in dark|hand on shoulder|go on in dark|hold hands in dark|follow in dark|no light|without light|stay together|carry on in dark|hold hands and carry on|hold on to each other|hold each other|stick together|stick together in dark':
        'You put your hand on the shoulder in front. Everybody moves up, as people do on a bench. When you have all moved up, there is *room* for one more.',
      'throw pym hat|hat over edge|throw pym hat over edge|throw his hat over edge|throw hat over side|throw his hat':
        'It goes over, turning. You watch it right down into the black. Then you watch it come up again, and be held out to him, by the *brim*.',
      'pour into grandfather lamp|oil in grandfather lamp|pour what’s left into grandfather lamp|oil into old lamp|give grandfather lamp oil':
        '“It never *touched* the stuff,” says Ilse.',
      'split last drops|split last drops between us|share last drops|divide oil|split oil|share what’s left|split what’s left':
        'You do it by the drop: one for you, one for Ilse, one for Pym. There’s one over. Nobody likes to say whose that is. You leave it on the *step*.',
      'what children pym|for what children pym|which children pym|whose children pym|what children':
        '“The forty on Three,” says Pym. “With the *spoons*.”',
      'you owe city oil|owe city lot of oil|you owe us oil|you owe us|pay it back pym|owe lot of oil':
        '“A hundred and eleven barrels,” says Pym, at once. “I’ve got it written down. It was to come out at the *funeral*.”',
      'any more jokes|got any more jokes|more jokes|tell another joke dark|another joke':
        'You wait. So does the dark. It has the air of somebody at a party who has said the one good thing, and now only has a *glass* to hold.',
      'ten minutes of light|got ten minutes|only ten minutes|not much light left|we have ten minutes|ten minutes left':
        '“Nine,” says Ilse. “You were *talking*.”',
      'make pym drink it|drink it pym|make him drink it|pym drink oil|make pym drink oil|have pym drink it':
        'Pym drinks it off, like a man at the doctor’s. He stands there, and thinks. “One in *nine*,” says Pym. “I’ve been robbed.”',
      'oil in your hat|your hat’s got oil in it|hat has oil|your hat has oil in it hasn’t it|your hat is oily|oily hat':
        '“That’s *hair*,” says Pym.',
      'wring out his hat|wring hat into can|wring his hat into my can|squeeze his hat|wring hat|wring pym hat':
        'You get about a thimbleful. It burns for a minute and a half, and smells of a very good *Sunday*.',
      'something to confess|who else has something to confess|anyone else want to confess|else to confess':
        '“I don’t care for the *goat* song,” says Ilse.',
      'we all know|everybody knew|i knew all along|i always knew':
        '“You’ve only been here since *supper*,” says Pym, rather hurt.',
      'ask it if it has oil|ask dark for oil|borrow oil from dark|ask dark if it has oil|does it have oil':
        'You ask, across the edge of the light, whether it could spare any. It turns out everything that it has. It’s all *pockets*.',
      'pym you’re worst|you’re worst pym|pym goes first|you’re going first pym|you’re coming down first|pym first':
        '“I generally do,” says Pym. “People like to have the one to blame in *front*.”',
      'bit of my shirt|cut off bit of my shirt|make candle|tear my shirt|soak my shirt|make torch|shirt as wick|strip of my shirt':
        'You tear a strip off your shirt, and it burns very nicely. By the third strip you find that somebody has done up a *coat* on you. It’s Ilse’s.',
    },
    please: {
      'sorry we called you names|sorry for names|apologise to dark|say sorry to dark':
        'It thinks about it. Then it says all of them over, quite low, one after another, like somebody going through the *cards*.',
      'read it aloud|read it out|read aloud|read it out loud|say words|read wall out loud|read message|say it out loud':
        'You read it aloud. When you get to *please*, your voice does something. All along the edge of your light the dark has gone still, to hear how it is said.',
      'hug ilse|arm round ilse|comfort ilse':
        'You put your arm round Ilse. She is counting on her fingers. She has got as far as *one*.',
      'coat maren|hug maren|give maren coat|hold maren hand|warm maren|wrap maren|take maren hand|coat round maren|hold maren|jacket maren':
        'You put your coat round her shoulders. “Is it *cold?*” says Maren. She seems to be asking for somebody else.',
      'thank dark|say thank you to dark|thank it|thank you|thank you for looking after her|thanks':
        'You thank the dark. It has every name in the city, and nothing whatever to put there. “You say, *don’t mention it*,” says Kestin, over your shoulder.',
      'sorry dark|apologise to dark|sorry we shut you out|sorry about lamps|i’m sorry|say sorry|apologise to it|sorry we were scared|sorry':
        'You say that you are sorry. It comes forward by about the brim of a hat, and goes back again.',
      'turn lamp down|lower my light|lower my lamp|dim lamp|put down lamp|turn down light|cover lamp|lower lamp|let it come closer':
        'You turn your lamp down. It doesn’t take the inch. It only stands a little less *stiffly*.',
      'give it my hat|give it bread|give it coin|give it my coat|give it ladle|give it book|offer it food|give it biscuit|give dark present|give it my scarf|scarf|give it something|give it my hook|leave it ladle|leave it something to hold|something to hold':
        'You hold it out. It’s looked at, on all its sides, with real pleasure. Then it is handed back, as children are taught to.',
      'touch dark|hand in dark|hold its hand|shake hands with it|reach out to dark|hug dark|hand to dark|reach into dark|hold hand out|reach out|stretch out my hand|stretch out my hand past edge of light|hand past edge of light|hand past edge|stretch my hand out':
        'You put out your hand. It isn’t shaken, this time. It’s *held*.',
      'cry|i’m crying|tears|wipe my eyes|start crying|burst into tears|sob':
        'You cry. A little way off somebody begins to do the supper voice, thinks better of it, and is only *there*.',
      'ask kestin|kestin what does it want|look at kestin':
        '“It’d like somebody to be *rude* to it,” says Kestin. He thinks. “It’d like somebody.”',
      'i’m scared|i’m afraid|frightened|scared|i’m terrified|i’m nervous': '“So’s *it*,” says Kestin.',
      'ilse go to her|ilse talk to maren|let ilse go|tell ilse go|ilse hug her|ilse say something|ilse hug your sister|push ilse forward|talk to your sister|ilse she’s waiting for you|sister is waiting':
        '“You’re *late*,” says Ilse to her sister. It’s all that will come. “I know,” says Maren. “I could hear you lighting.”',
      'introduce myself|say hello to dark|hello dark|hello|hi|nice to meet you|say hi to it|good evening|evening':
        'You say good evening. It is what one says, to somebody who has stood on the step for twenty years. “It’s practising,” says Kestin. “It’s got as far as *good*.”',
      'sit with it|sit with dark|sit next to it|sit beside it|sit down with dark|sit in dark with it|sit with it for while':
        'You sit down on the last lit step, with your lamp behind you. After a time there’s somebody on the next one, in no particular *shape*.',
      'carry maren|carry maren up|bring maren up on my back|carry her up|piggyback maren|lift maren|maren on my back':
        'You get her on your back. She weighs what a coat does. You go up a step, and another, and you are still on the *first*. “It’s ever so sorry,” says Maren, in your ear. “It’s only holding on.”',
      'thank you for catching her|thanks for catching her|good catch|thank you for keeping her safe|thanks for holding her|you caught her':
        'You thank it. All round the edge of the light there’s a sort of *shuffle*. It has had its hands full for twenty years, and nobody has ever told it what one does with them at a party.',
      'kept lighting lamps at you|we kept lighting lamps|been asking for twenty years|asking for twenty years we kept lighting lamps|kept lighting over it|twenty years to write five words|lighting over it':
        'Ilse looks along the dead wall. “It’d get as far as the *M*,” she says, “and I’d go round with a match.”',
      'come in|you can come in|come into light|come in it’s all right|you can come in now|come closer it’s all right':
        'It looks down at where its feet would be. It comes in by about the depth of a *doormat*, and stands on that.',
      'visit on sundays|i’ll visit on sundays|come by on sundays|visit every sunday|i’m coming by on sundays|see you on sundays':
        'You tell it that you’ll come on Sundays. It would so like to believe that. It looks at the oldest of the lamps, as people look at a door that has been left on the *latch*.',
      'it can have pym|have pym|give it pym|take pym|keep pym|leave pym with it':
        '“I’d be *talking*,” says Pym. The dark takes a step back. It has evidently heard him.',
      'take its hat|take its hat hang it up|hang up its hat|hang hat up for it|take its coat':
        'You hold out your hand for its hat. There isn’t one; there never was. But something is put into your hand, and it’s about the weight of a *hat*. You hang it on the hook.',
      'write thank you with lamps|write thank you|write with lamps|write back with lamps|spell thank you|write back|thank you with lamps':
        'You light them along the bottom row: a T, and most of an H. Then you’ve run out of *wall*. It doesn’t matter. Out there somebody is already reading it again.',
      'teach it noughts|teach it game|play noughts|teach dark game|play game with it|teach it to play':
        'You scratch the lines in the soot. It goes first. It puts a nought in the middle, and then sits looking at it for a long time, as though they might be *related*.',
      'ask girl what it was like|ask maren what it was like|ask her what it was like|ask maren about it':
        '“*Tidy*,” says Maren. “It never knows which of the things people will want again.”',
      'pym take your hat off|take your hat off|take off your hat pym|hats off everyone|everybody take your hats off|pym hat off':
        'Pym takes off his hat. They stand opposite one another for a moment, Pym and the dark, each with a hat in its hands, like two old men who have come to the same *funeral*.',
      'what are you|what are you really':
        'It would give a good deal to know that. You can feel it lean in, in case you should be about to *say*.',
    },
  },
};
