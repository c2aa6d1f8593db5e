/*
 * Holds canned replies for things a player may type in one story, as plain data with no functions
 * and no state of its own. Each entry pairs a group of typed phrasings, joined by bars, with the
 * one passage that answers them all. The entries sit in two layers: `tale` belongs to the story as
 * a whole, and `scenes` holds a separate table for each scene, found by the scene's key. Control
 * never passes through here: a reader picks a table, finds the group that holds the phrase, and
 * takes its string. The import is type-only, so it checks the shape and leaves nothing at run
 * time.
 */
import type { StoryMoves } from '.';

/**
 * A whole group is one property name, so `pray|say prayer|cross myself|god help us|our father
 * above` is one key holding five phrases, and looking up `pray` directly gives undefined; the key
 * has to be split at the bars first. Phrases may recur across layers with different answers: `hug
 * ilse` is in `tale`, `letters` and `please`, so adding or moving one can change which reply is in
 * reach. Keys are lower case, and use the curly apostrophe, as the replies do; a straight one
 * would end the quoted string. Asterisks in replies mark the stressed words and must stay paired.
 */
export const orrinDeep: StoryMoves = {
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
    'selfie|take photo|take picture|phone|film this|mirror|look at my reflection|take video|call my mum|pull out phone for light|phone light|take selfie|phone torch|use my phone':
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
      'drank it|sold it|spilled it|forgot to fill it|left it upstairs|i lost it|forgot oil|spilled most of it|spilled most|spilt most|what oil can':
        '“I’m deaf on that side,” says Ilse. She waits. “*Now*. How much?”',
      'touch glass|feel glass|hand on lamp|smell lamp|sniff lamp|touch lamp|feel lamp|fingers on glass|examine lamp|inspect glass|polish lamp|wipe lamp|clean lamp':
        'You put your fingers where Ilse had hers. The glass is warm. It is warmest in two small places, side by side, and they aren’t where *she* touched it.',
      'look for clues|search landing|investigate|footprints|look for prints|fingerprints|examine floor|check for footprints|search for clues|search floor for footprints|search floor|footprints floor':
        'You go round the landing on your knees. There are her boots, in the soot, and there are yours. And beside the lamp there’s a place that has been very neatly *swept*.',
      'thirty seven|count again|count flames|recount|count them again|thirty eight|count them|count far wall|count one more time|count one more|count again slowly':
        '“In your *head*,” says Ilse. On the far wall one more goes out, as if you had crossed it off.',
      'run to far wall|go to wall|run over there|go and see|cross over|go across|cross to other side|look at far wall|far wall|run round to other wall|other wall|run to other wall':
        '“It’s forty minutes, round by the chain,” says Ilse. “It’ll have *finished*.”',
      'hold ilse sleeve|stand behind ilse|hide behind ilse|stay close to ilse|grab ilse arm|hold on to ilse|step closer to ilse|stay near ilse|hold her sleeve|ilse shoulder|touch ilse|touch ilse shoulder|tap ilse shoulder':
        'You take hold of Ilse’s sleeve. “Other side,” she says. “I need that one for *lamps*.” But she gives you the other side.',
      'just wind|was wind|draught|breeze|maybe wind|someone forgot|kids messing|prank|probably wind|mice|mouse did it|maybe mouse|rat|moth':
        '“That doesn’t go in *order*,” says Ilse.',
      'ring bell|raise alarm|sound alarm|wake everyone|warn city|tell everyone|wake people|wake city|call for help':
        '“There’s a bell,” says Ilse. “We took its tongue out. People would *answer* it.”',
      'share oil|swap cans|offer oil|spare oil ilse|my oil ilse|give ilse some oil':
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
    },
    letters: {
      'marmalade|murder|milk|monday|moon|magic|guess word|maybe money|monster|mushroom|murderer|could be mother|love letter|maybe it’s love letter|it’s love letter|valentine|reckon it says monster|says monster|it says monster':
        'You say what you think it’s going to be. Pym watches the wall for a bit. “It’s *considering* it,” he says.',
      'write back|signal back|flash lamp|morse|reply with lamp|spell something|answer with lamp|swing lamp|send message|reply to it|blink lamp|trying to talk to us|it’s trying to talk|wants to talk':
        'You lower your lamp, and raise it, and lower it. On the far wall everything stops. Then one flame comes back on, and goes out again, as one might lift a *hat*.',
      'comfort ilse|hand on ilse back|hold ilse hand|arm round ilse|touch ilse arm|put hand on ilse shoulder|hug ilse|ilse shoulder|rub ilse back|rub her back':
        'You put your hand on Ilse’s back. She begins to count again. She starts a good way further on than where she *stopped*.',
      'count for ilse|i’ll count|take over counting|keep counting|thirty four|thirty three|start counting|count instead|go on counting':
        'You go on for her, under your breath: thirty-four, thirty-three. Ilse’s shoulder comes up against yours, about as hard as a *cat* does it.',
      'write it down|take notes|copy letters|draw letters|note letters|write in soot|copy it down|draw it|make note|copy it out|copy out':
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
    },
    kestin: {
      'sit with kestin|join kestin|climb over rail|sit next to boy|sit next to kestin|sit beside him|climb over to him|sit down next to him|plonk myself down|plonk down next to him|plonk myself next':
        'You get one leg over the rail. “Mind its *lap*,” says Kestin.',
      'hello kestin|hi kestin|nice to meet you|hello boy|hey kid|hello there|hi there|hello|pleased to meet you|hiya kestin|hiya|hey kiddo|kiddo|hey boy|alright|alright kestin|all right kestin':
        '“You’re shorter than it *said*,” says Kestin.',
      'two sugars|no sugar|take sugar|one sugar|tell it two sugars|don’t take sugar|milk no sugar|tea please|milk two sugars|cup of tea|milk|milk please':
        'Kestin calls it down over his shoulder. There’s a pause. “It hasn’t *got* any,” he says. “It only wanted to know.”',
      'tell it i’m busy|tell it go away|say i’m out|tell it i’m asleep|tell it get lost|tell it i’m not in tonight|tell it leave me alone|gone to bed|tell it i’ve gone to bed|i’ve gone to bed|washing my hair|i’m washing my hair':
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
    },
    'old-lamp': {
      'talk to lamp|tell lamp about my day|speak to flame|tell lamp|say something to lamp|say hello to lamp|talk to flame|tell it about my day|chat to lamp|tell it i miss my mum|tell lamp i miss|tell it about my mum':
        'You tell the lamp about your day. It wasn’t much of one. The flame sits up, as if you had brought it a *tray*.',
      'swear at lamp|swear|say bad word|insult lamp|curse|say rude word|fuck|call lamp names|shit|say something rude|something rude|rude to lamp|call it ugly|ugly lamp|ugly':
        'You say the worst one that you know. The flame burns *blue* for some time.',
      'tell lamp secret|whisper secret|whisper to flame|tell it secret|secret|whisper to lamp|whisper something':
        'You lean in, and tell it. The flame goes very small, and very bright. Ilse takes a great interest in the *rivets*.',
      'lie to lamp|tell lie|tell it lie|fib|tell lamp lie|lie to flame': 'You tell it a lie, to see. It *smokes*.',
      'compliment lamp|nice lamp|beautiful lamp|lovely lamp|say something nice|i love you lamp|good lamp|pretty flame|beautiful flame|it’s beautiful|thank lamp|thank flame|whisper i love you':
        'You say that it’s a fine lamp. For a moment one can see the whole of the cavern, right down to the washing. Nobody had *asked* to.',
      'blow it out|put it out|cover flame|pinch it|snuff it|blow on it|blow on flame|pinch flame|blow out':
        'You blow on it. It takes that for a *word*, and burns a little rounder.',
      'take cap off|bow to lamp|salute lamp|take my hat off|curtsey|cap off|doff cap|remove hat|show respect':
        'You take your cap off as well. Nobody could have told you to whom. Ilse puts hers on again *first*.',
      'take lamp|unhook lamp|steal lamp|carry lamp|lamp in bag|bring lamp|take it down off hook':
        'You get your hook to it. It comes down by one link, and waits, like a dog that has heard the word *walk*. “Not yet,” says Ilse. You can’t tell which of you she means.',
      'light my lamp from it|borrow flame|take flame|light my lamp|light taper|share flame|light mine|light wick from it|my wick|light my lamp off it|lamp off it|put my wick in flame|wick flame':
        'You hold your own wick to it. It catches. From then on your lamp *mutters*.',
      'clean lamp|polish lamp|wipe glass|scrape green|dust lamp|rub lamp|clean green|rub off green|polish it|look for writing|rub metal|metal':
        'You rub at the green with your cuff. There is some writing under it. *Don’t forget to tell it about the*, it says, and there the green has *won*.',
      'sing to lamp|sing|hum|sing under lamp|sing song|sing goat song|whistle':
        '“Not the *goat*,” says Ilse. It is too late. The flame has got the beat.',
      'say nothing|stay quiet|keep quiet|silence|be silent|don’t speak|wait silently|hold my tongue|stand in silence|say nothing at all|don’t say anything':
        'Nobody says anything. The flame goes down, politely, by about a *sentence*.',
      'warm my hands|hands to flame|warm up|warm hands|hold hands over flame|hand over it|heat hands|hold my hands near it|hands near it|hands near flame':
        'You hold your hands out to it. They don’t get any warmer. They get rather better *behaved*.',
    },
    voice: {
      'cover my ears|hands over ears|block ears|don’t listen|wax in ears|fingers in ears|plug my ears|ignore it|ignore voice':
        'You put your hands over your ears. It waits. It is very good at waiting until somebody’s arms are *tired*.',
      'sing goat song|sing badly|la la la|sing loud|sing|sing off key|hum loudly|sing over it|sing terribly':
        'You sing the one about the goat, as badly as you can. It comes in on the chorus, and gets it *right*, and stops, mortified.',
      'coming mum|i’m coming|coming mother|coming|on my way mum|just minute mum|five more minutes|in a minute mum|i’m coming home|coming in':
        'You get as far as *in a*. Ilse’s hand tastes of wick.',
      'you’re not my mum|not my mother|you’re not real|that’s not her|not really her|it’s not her|you’re not her|fake|that’s not my mum|know you’re not my mum|you aren’t my mum|not my mum':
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
    },
    counting: {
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
      'reach under stair|climb down|climb under stair|reach down|climb down to her|use rope|throw rope|go under stair|lower rope|lie down and reach|lie down reach for her|reach for her':
        'You lie down flat, and reach. There is a great deal of nothing. Then something takes your hand, quite kindly, and puts it back on the step.',
      'give her water|send down flask|lower food|give her bread|lower flask|drop bread|water for her|send down tea|give maren drink|drink for maren|lower water down|lower some water|lower water':
        'You let your flask down to her, on the end of the hook. The numbers stop, for as long as it takes to swallow. The next one isn’t hoarse at all.',
      'sing|hum|sing goat song|hum tune|sing to her|hum quietly|sing softly':
        'You hum it, the one about the goat. The voice under the stair keeps time with it, a number to the bar. Ilse has turned her face to the wall.',
      'take cap off|bow my head|pray|say prayer|cap off|hat off|take my hat off|moment of silence':
        'You take off your cap, and hold it. So does Ilse. The voice counts them, too.',
    },
    oil: {
      'forgive pym|it’s ok pym|don’t worry pym|good man pym|not mad pym|good cause|pym it’s fine|proud of pym|you did right thing pym|was for children|did it for orphans|for orphans|that’s lovely':
        '“It’s been a *weight*,” says Pym. “Well. It’s been a tenth of one.”',
      'angry at pym|how could you|you cheat|shout at pym|you nearly killed us|thief|blame pym|you’re cheat|liar|swindler|crook|you idiot|we could have died|could have died|idiot|slap pym|hit pym|punch pym|cheating old git|old git|cheating|you git':
        'You tell Pym what you think of him. He holds his hat out in front of him the whole time, in case some of it should be worth *keeping*.',
      'money for orphans|give pym money|coins for orphans|coins in hat|pay for orphans|money in hat|give to orphans|money for children|donate to orphans':
        'You put what you have into his hat. It’s four pennies and a button. There’s a small click from below the step, and then it is *five*.',
      'save oil|turn lamps down|use less|share oil|lower wick|lamp down|turn down lamp|turn lamp down|use less oil|ration oil|lower flame|lower flames|dim lamps|dim lights|dim':
        'You turn your lamp down by half. Something out there comes half-way in, and stops exactly at the *line*.',
      'burn something else|burn hat|burn coat|burn ladle|use ladle|burn bread|burn wood|burn my shirt|melt ladle|burn clothes|hat as wick|use his hat|hat wick':
        '“Not *Margaret!*” says Pym.',
      'tell joke back|tell it another joke|funny dark|that was funny|good joke|tell joke|joke back|well played|nice one dark|good one dark|not bad joke':
        '“Don’t *encourage* it,” says Ilse. It is too late. One can hear it clearing its throat.',
      'strain oil|skim oil|let it settle|pour water out|separate water|filter oil|oil floats|take water out|get water out|boil water off|pour water off top|water off top|pour off water|let oil settle|oil settle|skim water off|skim water':
        'You stand the can on a step, to settle. The water goes to the bottom, and the oil comes up. “You’d have made a lovely *cook*,” says Pym.',
      'search pym|more oil pym|check his pockets|give us your oil|hidden oil|pym pockets|check pym|any more oil|turn out your pockets':
        'Pym turns out his pockets. A wick; a lump of sugar; and a drawing of a lamp with *legs*, signed by somebody aged five.',
      'look at kestin|kestin you knew|did kestin know|thank pym|thank pym for soup|good soup|kestin soup|soup|lovely soup|nice soup':
        '“It was *good* soup,” says Kestin.',
      'walk in dark|let lamp go out|hand on shoulder|go on in dark|hold hands in dark|follow in dark|no light|without light|stay together|carry on in dark|hold hands and carry on|hold on to each other|hold each other|stick together|stick together in dark':
        'You put your hand on the shoulder in front. Everybody moves up, as people do on a bench. When you have all moved up, there is *room* for one more.',
    },
    please: {
      'read it aloud|read it out|read aloud|read it out loud|say words|read wall out loud|read message|say it out loud':
        'You read it aloud. When you get to *please*, your voice does something. All along the edge of your light the dark has gone still, to hear how it is said.',
      'hug ilse|arm round ilse|comfort ilse':
        'You put your arm round Ilse. She is counting on her fingers. She has got as far as *one*.',
      'coat maren|hug maren|give maren coat|hold maren hand|warm maren|wrap maren|take maren hand|coat round maren|hold maren|jacket maren':
        'You put your coat round her shoulders. “Is it *cold?*” says Maren. She seems to be asking for somebody else.',
      'thank dark|say thank you to dark|thanks for catching her|thank you for catching her|thank it|thank you|thank you for looking after her|thanks':
        'You thank the dark. It has every name in the city, and nothing whatever to put there. “You say, *don’t mention it*,” says Kestin, over your shoulder.',
      'sorry dark|apologise to dark|sorry we shut you out|sorry about lamps|i’m sorry|say sorry|apologise to it|sorry we were scared|sorry':
        'You say that you are sorry. It comes forward by about the brim of a hat, and goes back again.',
      'turn lamp down|lower my light|lower my lamp|dim lamp|put down lamp|turn down light|cover lamp|lower lamp|let it come closer':
        'You turn your lamp down. It doesn’t take the inch. It only stands a little less *stiffly*.',
      'give it my hat|give it bread|give it coin|give it my coat|give it ladle|give it book|offer it food|give it biscuit|give dark present|give it my scarf|scarf|give it something|give it my hook':
        'You hold it out. It’s looked at, on all its sides, with real pleasure. Then it is handed back, as children are taught to.',
      'touch dark|hand in dark|hold its hand|shake hands with it|reach out to dark|hug dark|hand to dark|reach into dark|hold hand out|reach out':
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
    },
  },
};
