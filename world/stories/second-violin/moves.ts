/*
 * Supplies the story's canned answers to things a player may type, as plain data with no logic of
 * its own. Each entry pairs a key, which packs several phrasings together with "|" between them,
 * with the one passage of prose that answers them. The entries sit at two levels: `tale` holds
 * replies tied to no scene, and `scenes` groups the rest under a scene's id. The same phrasing can
 * appear at both levels with different prose, so a hug in `cold` reads differently from the one in
 * `tale`. The import is type-only and is erased on compiling, so this module loads nothing at run
 * time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The first `tale` key, split on "|", gives seven phrasings from "hug julian" to "give julian
 * hug", all sharing one reply. A stray space or a missing bar would therefore change or fuse
 * phrasings without a type error. TypeScript rejects a repeated key only when the whole string
 * matches, so a phrasing placed in two different keys goes unreported. Phrasings are lower case
 * and use the curly apostrophe, which also keeps it from closing the single-quoted string. Single
 * asterisks in the prose mark stressed words and come in pairs. `four-hands` needs its quotes, and
 * bracket access, because of the hyphen.
 */
export const secondViolinReactions: StoryReactionsToPlayer = {
  tale: {
    'hug julian|cuddle julian|hug|arms round julian|arm round julian|embrace julian|give julian hug':
      'You put your arms round Julian. He has no idea what to do with the bow. After a while it comes to rest across your shoulders, as it does on a stand.',
    'kiss julian|kiss|kiss julian cheek|kiss julian neck|kiss julian bruise|kiss julian lips|give julian kiss|peck cheek':
      'You kiss Julian under the jaw, on the bruise. He tucks in his chin over it, out of habit, to keep it there.',
    'hold julian hand|take julian hand|squeeze julian hand|grab julian hand|hold hand|hold hands|take hand':
      'You take Julian’s left hand. There are four hard places, at the ends of the fingers. You have the same four. They click.',
    'fix hair|touch hair|flatten hair|comb hair|ruffle hair|stroke hair|smooth hair|hands through hair|run hair|hand hair|fingers hair':
      'You smooth Julian’s hair down. It gets up again, a lock at a time, like a section that has been told to stay in its seats.',
    'nice jacket|good jacket|great jacket|lovely jacket|like jacket|love jacket|jacket suits you':
      'You say that it’s a good jacket. Julian looks at you as one looks at a dog that has dug up the right bone.',
    'turn page early|turn page late|turn page back|turn his page|turn your page|turn julian page|turn pages early':
      'You turn it for him, half a bar early. Julian plays straight on, by heart; and you hear that he has got the whole of *your* part in there as well.',
    'hide rosin|steal rosin|take rosin':
      'You hide Julian’s rosin. He doesn’t look for it. He only holds out his hand, behind his back, for about as long as that takes.',
    'sing|sing song|sing tune|sing part|sing melody|hum|hum tune|hum part|hum melody|start singing|whistle|whistle tune':
      'You give him the tune, without the violin. Julian shuts his eyes. “So it *can* be done,” he says, in great bitterness.',
    'dance|dance julian|start dancing|little dance|silly dance|happy dance|waltz julian|dance with julian|dance around|silly dance with him|do silly dance':
      'You do four steps of it, between the stands. One of the stands goes over. Julian catches it without looking; and, on the way back, you.',
    'play pop|play jazz|play folk|play something|play rock|play fun|play tango|play wonderwall|play beatles|play happy birthday|play vivaldi|play pop song|improvise|jam|play different song|play something else|sing wonderwall|play wonderwall|sing beatles|sing abba|play beatles|play abba|sing pop song':
      'You play eight bars of something that was number one when you were twelve. “*Don’t*,” says Julian. He has put in the harmony.',
    'call my mum|ring my mum|phone my mum|text my mum|call my sister|call my friend|call my dad|ring my sister|ring my friend|ring my dad|phone my sister|phone my friend|phone my dad|text my sister|text my friend|text my dad|text best friend':
      '“Is it the *tall* one?” says the voice on the other end. You have never said anything about anybody’s being tall.',
    'tell joke|joke|viola joke|crack joke|make julian laugh|knock knock':
      'You tell the one about the two violas on a desert island. “It’s not a *joke*,” says Julian. “I was the third.”',
    'selfie|take photo|take picture|take selfie|take video|film this|record this|post online|instagram':
      'You take it. In the picture you have both got the same expression. It is the one that people have on the top board.',
    'my dad died|my mum died|my gran died|my friend died|my husband died|my wife died|my brother died|my sister died|my grandad died|lost my dad|lost my mum|lost my gran|lost my wife|lost my husband|miss my mum|miss my dad|miss my gran|passed away mum|passed away dad|passed away gran':
      'Julian says nothing. He hums you a bar of something, quite slowly; and he leaves a gap in it, where there would have been the other part.',
    'i’m lonely|feel lonely|feel alone|no friends|all alone|live alone|nobody likes me':
      '“You’ve got half a *stand*,” says Julian. He moves the music across by an inch, to show you which.',
    'my ex|got dumped|i’m heartbroken|i’m divorced|ex cheated|ex left|ex dumped|boyfriend left|boyfriend dumped|girlfriend left|girlfriend dumped|miss my ex|bad breakup|just got dumped|husband left|my heart is broken|dumped last week|got dumped last week|got dumped yesterday':
      '“*Brass?*” says Julian, with real sympathy.',
    'can’t play violin|never played violin|can’t read music|bad violin|rubbish violin|terrible violin|don’t know how play|never learned violin|not good enough|not a musician|i’m terrible at this':
      '“Nobody can,” says Julian. “One only gets it to stop sounding like *that*. Allow thirty years.”',
    'raise money|find money|get money|crowdfunding|fundraiser|bake sale|busk|rob bank|ask bank|sell tickets|gofundme|find sponsor|save orchestra|save hall|find rich donor|do charity concert|start petition|petition':
      '“We held a raffle,” says Petra. “First prize was a bassoon. They kept giving it *back*.”',
    'have drink|have whisky|drink whisky|need drink|get drunk|hip flask|drink':
      'You have a small one, out of the flask in your case. Julian has a small one, out of his. They were a present from the section. They are engraved: *First*. *Second*.',
    'eat chocolate|share chocolate|give julian chocolate|give julian biscuit|give julian sandwich|give julian cake|give julian mint|give julian apple|offer julian chocolate|offer julian biscuit|offer julian sandwich|offer julian cake|offer julian mint|offer julian apple|share biscuit|share sandwich|eat sandwich|eat biscuit|i’m hungry|offer chocolate|have snack|starving|half kitkat|give julian half|half sandwich|offer half|share snack|crisps':
      'You break it in two. Julian holds the halves side by side, and bites off the difference.',
    'my birthday|birthday today|happy birthday|birthday tomorrow|birthday soon|birthday next week|birthday on friday':
      '“I know,” says Julian, and goes on counting. Under your chair there is something flat, and tied with an E string. It is wrapped in a page of *Wagner*.',
    'have boyfriend|have girlfriend|have husband|have wife|i’m married|i’m engaged|seeing someone else|not single|already have boyfriend|already have girlfriend|actually married|i’m actually married|actually have boyfriend|actually have girlfriend|actually have husband|actually have wife':
      'Somewhere a string goes. “It’s the *damp*,” says Julian. He has the end of it in his hand.',
    'sleep|take nap|i’m tired|i’m exhausted|lie down|yawn|nap|close my eyes moment|rest head|head on stand|so tired|didn’t sleep|haven’t slept|i’m knackered|knackered|worn out':
      'You put your head down on the stand, only for a moment. When you lift it you have a treble clef on your cheek, and somebody’s coat on.',
    'petra crazy|petra mad|you’re crazy|you’re mad|mad woman|crazy idea|this is crazy|this is mad|this is insane|this is ridiculous|this is stupid|stupid idea|insane|ridiculous|crazy woman|petra insane|petra are insane|petra lost her mind|petra bonkers|she’s crazy|she’s mad|out of your mind':
      '“I’m a *conductor*,” says Petra. “It’s the same thing, with a rail.”',
    'give petra coffee|give petra tea|bring petra coffee|bring petra tea|make petra coffee|make petra tea|offer petra coffee|offer petra tea|petra coffee|get petra drink':
      'You bring it to Petra. She stirs it with the stick, in three.',
    'hug petra|cuddle petra|give petra hug|embrace petra|arms round petra':
      'You put your arms round Petra. It is a bar’s rest, exactly; and then she taps you on the shoulder, for the next entry.',
    'sorry julian|i’m sorry|apologise julian|say sorry|forgive me|apologise|my fault|sorry mean|sorry for being mean|sorry rude|sorry for shouting|sorry i was horrible':
      'Julian opens his mouth, and shuts it. “What *for*?” he says. “I’d like it in order.”',
    'fuck you|idiot|you’re idiot|asshole|bastard|wanker|arrogant|smug|prick|you’re annoying|you’re so annoying|you’re impossible|dick|arsehole|piss off|fuck off|insult julian|call julian idiot|show off|such arrogant prick|such idiot|such prick|such snob|arrogant prick|so arrogant|so smug|so annoying|you snob|middle finger|give finger|flip off|flip julian off|show-off|mutter idiot|mutter|swear at julian|curse|swear':
      '“*Sforzando*,” says Julian. He pencils it in, over your part.',
    'you play beautifully|play well|beautiful playing|you’re amazing|you’re brilliant|played well|played beautifully|that was beautiful|that was amazing|well played|well done|good job|you’re talented|great player|compliment julian|that was lovely|beautiful julian|was beautiful|sounded beautiful|sounded lovely|sounded amazing|playing is beautiful|playing is amazing|actually talented|really talented|so talented|so good at this|really good':
      '“Where?” says Julian. “Which *bar*?”',
    'take baton|take stick|grab baton|grab stick|steal baton|steal stick|wave baton|wave stick|conduct|conduct orchestra|be conductor|try conducting|start conducting':
      'You pick up the stick, and give it a very small wave. From somewhere at the top of the building comes one note, on a tuba. Nobody can have told him that it’s over.',
    'thank julian|thanks julian|thank you|cheers julian|thanks':
      '“You’re a beat late,” says Julian. “But *thank* you.”',
    'laugh|giggle|laugh out loud|burst out laughing|laugh julian|laugh loud|laugh so loud|laugh nervously|laugh quietly|giggle nervously':
      'You laugh. Julian looks at the clock, and writes something down. “That’s *two*,” he says. “Since the spring.”',
    'cry|i’m crying|start crying|tear up|burst into tears|sob|cry little':
      'You cry a little. Julian looks for a handkerchief, and all that he has is the cloth for the violin. It was his father’s. He gives it to you without a word about the varnish.',
    'quit music|quit orchestra|give up music|i quit|resign|change job|become accountant|hate this job|hate my job|want to quit|hate violin|should have been lawyer':
      '“I’ve resigned every June,” says Julian. “They put it on the board, next to the *parking*.”',
    'hit julian|slap julian|punch julian|slap him':
      'You hit Julian with the Brahms. It’s only the miniature score. “*Lighter* than that,” says Julian. “It’s marked *dolce*.”',
    'steal pencil|take pencil|borrow pencil|grab pencil|steal julian pencil|take julian pencil|borrow julian pencil|break julian pencil|take his pencil':
      'You take Julian’s pencil. He has another, and you take that. He looks at you with what is nearly respect, and turns his pockets out.',
    'comfort julian|pat julian|pat back|pat his shoulder|hand on his shoulder|hand shoulder':
      'You pat Julian on the shoulder, twice. “Is it over?” says Julian; and then, when it is, he goes on standing there, in case there was a repeat.',
    'fart|burp|i fart|i burp|hiccup|stomach rumbles|sneeze|sneeze all over him|sneeze on him|sneeze loudly':
      'It is quite a small sound. But it’s a very good hall.',
    'wink|wink julian|wink at him':
      'You wink at Julian. He looks at your eye with concern. “Is it the *rosin*?” he says; and then, from the ears inwards, it reaches him.',
    'break violin|smash violin|throw violin|snap violin|smash it':
      'You get it as far as over your head. Every string player in the building feels a draught, and does not know why. You bring it down again as one does a baby.',
    'loosen julian bow|hide julian bow|steal julian bow':
      'You loosen his bow, by one turn, while he’s looking the other way. When you pick up yours, it has been tightened.',
  },
  scenes: {
    opening: {
      'you picked us because we hate each other|you chose us because we hate each other|you want us to fight':
        '“I picked the two people in this building who *listen* to each other,” says Petra. “You do it to find mistakes. I can’t afford to be particular.”',
      'look at last page|turn to last page|skip to end|read last page':
        'You have it by the corner. A stick comes down on your knuckles, quite lightly, from a good way off. “In *October*,” says Petra. Julian has seen you do it. He’d been going to.',
      'count pages|count the pages|how many pages':
        'You count. There are forty. There’s something the matter with the last: it weighs what the others do, and there’s hardly any ink showing through the *back*.',
      'smell score|sniff score|smell music':
        'Rosin, and damp, and under that two sorts of soap. They’ve been shut up together for sixty years, and still smell like people who aren’t *speaking*.',
      'kick julian|kick ankle|kick shin|kick his chair|step on his foot|stamp on his foot|kick under stand':
        'You kick Julian’s ankle, under the stand. He kicks back, on the beat. “Very *together*,” says Petra, without looking round.',
      'glare julian|glare|scowl|death stare|raise eyebrow|dirty look|look at him angrily|grit teeth|stare daggers':
        'You glare at Julian. He glares at you. Behind you a whole row of cellos writes down the time.',
      'tune violin|tune my violin|tune|check tuning|tune up|tune string|adjust peg|tighten string':
        'You turn the peg by a hair. Julian winces. Then he looks at it; and then, with some suspicion, at his own.',
      'open score|read score|check score|study score|open it|look inside|look inside score|turn first page|look at score|page one|flip through score|look at music|pick up score|open cover|grab score|snatch score|take score|read first page|read first line|read music':
        'You reach for the corner of the cover, and Julian has already turned it. There were two leaves stuck together. You have both of you missed the title.',
      'blow dust|dust off|dust score|wipe score|blow on score':
        'You blow off the dust. It goes into the violas. They sneeze in order of seniority.',
      'shake hand|shake hands|truce|offer truce|make peace|call truce|peace|hold out hand|start over|bury hatchet|be nice julian|get along':
        'You put out your hand. Julian looks at it, and then at the cover. “It says not to,” says Julian.',
      'storm out|walk out|leave|throw bow|get up and leave|stand up|pack up violin|pack violin|leave orchestra|i’m leaving|go home|i’m out|walk off stage':
        'You stand up. Eighty people put away their pencils, in the belief that it’s lunch. You sit down again.',
      'anyone but him|anyone else|someone else|play with cellist|swap partner|different partner|give me someone else|not him|anyone but julian|not with him|can’t work with him|can’t stand him|someone better|new partner|rather play anybody else|rather play anyone else|rather play with dog|anybody else|rather play alone|play solo instead|rather die|not playing with him|won’t play with him|refuse to play with him|ask cellist swap|cellist swap|swap with cellist':
        '“Whom would you *like*?” says Petra. You turn round. Every cello in the row has found something on the floor.',
      'don’t hate him|don’t hate julian|don’t hate each other|we’re friends|get on fine|we’re fine|love each other|like julian|actually like him|we get on|quite like him':
        'There is a groan from the cellos, and a chink of small change. “Don’t you *dare*,” says Petra.',
      'bet|place bet|bet five|bet ten|bet murder|bet on us|bet cellist|tenner|fiver|put money|bet on murder|give cellist money|join bet|what odds|pay cellist|wink cellist|tenner murder|put tenner murder|put ten murder|money on murder|put five on us|bet quid|bet pounds|bet dollars|bet 20 quid|bet on killing each other|bet we kill each other|bet on julian':
        'You pass a note back, over your shoulder, and tell the cellist which. One can hear the odds go all the way down the row, like a draught.',
      'play note|play loud|play louder|play solo|play violin|play bar|play scale|play my part|play it again|play it perfectly|show off|prove it|play something|play perfect|play beautifully|start playing|play':
        'You play him the bar again, dead in tune. Julian nods. “*That* time,” says Julian, not moving his lips.',
      'mimic julian|mock julian|imitate julian|copy his voice|do his voice|impression':
        'You do his voice. You do it without moving your lips. The second oboe turns, to see how Julian can have said it from there.',
      'salute|salute petra|yes maestro|yes ma’am|yes chef|yes boss|aye captain|yes miss|yes sir|ok boss|nod petra|nod|boss|ok boss|yes petra|ok petra|understood':
        '“Don’t tell *me*,” says Petra. “Tell your left hand.”',
      'throw score|lose score|drop score|bin score|score in bin|throw music':
        'You hold it out over the edge of the stage. It sighs again. It has been held over better edges than that.',
      'laugh|giggle|burst out laughing|snort|chuckle|laugh julian|laugh petra|nervous laugh|laugh at them|snigger|giggle quietly|try not to laugh|smirk':
        'You laugh. It comes out in E flat. Julian opens his mouth. “I *know*,” you tell him.',
      'i was flat|ok i was flat|admit flat|apologise|sorry|i’m sorry|i’ll play in tune|maybe i was flat|he has point|fair enough|fine i was flat|tiny flat|little flat|bit flat|maybe flat|slightly flat|flat sorry':
        'You admit it. Julian looks quite lost. He had a page and a half still to come.',
      'write score|scribble score|pencil score|write note|pass note|write margin|pass julian note|write on cover|write something rude':
        'You pencil *SHES MAD* into the margin. Julian takes the pencil out of your hand, and puts in the apostrophe.',
      'he started it|his fault|blame julian|tell petra he turns early|sack him|fire him|julian started it|he’s problem|it’s him|not my fault|he always turns early|he does it on purpose|he ruins everything':
        '“He started it,” you say. “In *Brahms*,” says a voice from among the horns. It has been three years. Everybody remembers where they were sitting.',
      'raise hand|lift hand|raise my hand|excuse me':
        'You put up your hand. So does Julian. “*No*,” says Petra, to the pair of you, and eighty other people put theirs down.',
      'tap foot|tap my foot|tap foot loudly|tap foot annoy':
        'You tap your foot. After a bar or so Julian taps his. It’s in five.',
      'poke julian|elbow julian|nudge julian|push julian|hit julian|punch julian|slap julian|stab julian|jab julian bow|poke julian bow|hit julian bow|bow nose|put bow nose|stick bow|put bow up his nose|poke eye|flick rosin|flick rosin suit|flick him':
        'You get him in the ribs, with the end of your bow. “*Up*-bow,” says Julian, not moving his lips.',
      'fold arms|cross arms|fold my arms|sulk|pout':
        'You fold your arms. So does Julian. “*Look* at that,” says Petra to the violas. “Together.”',
      'roll eyes|roll my eyes|eye roll|roll eyes julian': 'You roll your eyes. Julian rolls his, half a bar early.',
      'stick tongue|pull face|make face|tongue out':
        'You put your tongue out. Julian turns over a page. It’s the first one that he has ever turned on the beat.',
      'tear score|rip score|tear it|rip it|tear up score|rip up score|tear page':
        'You take hold of it, to tear it. It has been torn before, just there, and mended.',
      'draw score|draw moustache|doodle|doodle score|draw on score':
        'You draw him, in the margin. Julian studies it. “The *hair’s* right,” says Julian.',
      'not friends|we’re not friends|we’re not friends so we’re fine|perfect we’re not friends|luckily we’re not friends|no friends here':
        '“That’s what they told the *neighbours*,” says Petra.',
      'move my chair away|move chair|move my chair away from julian|shift my chair|chair away from him|move my seat|move away from julian':
        'You move your chair six inches to the left. So does the stand, since it’s on his foot. So, after a moment, and with his eyes on the ceiling, does *Julian*.',
      'you are early|you are early though|always early|he is early|you were early|you always come in early':
        '“I’m not early,” says Julian. “I’m only where you were *going* to be.”',
      'read back cover|look at back cover|check back|turn score over|turn score upside down|check back of score|look at back of score':
        'On the back there is a shopping list, in the one hand: *eggs, coal, rosin*. Beside it, in the other, stands: *We HAVE rosin.*',
      'second violin it’s tradition|it’s tradition|i’m second violin|second violins are always flat|tradition for second violin':
        '“One doesn’t have a *pitch*, in the seconds,” says Julian. “One has a point of view.”',
      'you hum when you play|you hum|he hums|he hums when he plays|stop humming|your humming|humming is disgusting':
        '“That’s *you*,” says Julian. He looks at you with something very like wonder. “You thought that it was me.”',
      'play sharp|play note sharp|play sharp in his ear|note in his ear|sharp right in his ear|play one note dead sharp|play sharp on purpose':
        'You play it an inch from his ear, and a good deal too high. Julian shuts his eyes. “*There*,” he says. “That’s where you thought that you were before.”',
      'look for composer name|look for composers name|look for name on score|find composer name|check for name|find out composer':
        'Where a name would stand there are two pencil lines, side by side. Neither of them seems to have liked to go *first*.',
      'shove it to your side|push score to his side|push score to julian':
        'You push the score over to his side. He squares it with the edge of the stand. He pushes it back, by exactly *half*.',
      'turn his tuning peg|turn his peg|detune his violin':
        'You’ve turned it by a hair. Julian plays an A. He looks at his violin as one looks at a dog that has *sworn*.',
      'wobbly chair|i’m wobbly chair':
        '“You rock on the *left* leg,” says Julian. “In slow movements.” There’s a folded programme under it. You’ve never asked who put it there.',
      'shared his rubber|never shared his rubber|lend me your rubber':
        '“I’ve never *needed* a—” says Julian. The cellist behind you puts up a hand with four rubbers in it. They’ve all got *J. R.* on.',
      'one part who gets it|who gets part': '“You may have the left-hand *pages*,” says Julian.',
      'were they friends who wrote it': '“They wrote it to *stop*,” says Petra. She doesn’t say what.',
      'where did you get this|where did score come from':
        '“It was in the piano stool,” says Petra, “under the *bills*.”',
      'has it ever been performed|has it been played before|was it ever performed':
        '“To the *end?*” says Petra. She beats two bars of nothing. “No,” says Petra.',
      'who was last person to have this': '“Somebody who read in the *kitchen*,” says Petra.',
      'what did i do to you|what have i done to you':
        '“You came in *better*,” says Julian. He turns to the score. “Than the time before,” says Julian. “I’d only just got used to that one.”',
    },
    'four-hands': {
      'you like this|you enjoy this|you’re enjoying this|admit you like it':
        '“I’m in *agony*,” says Julian. He doesn’t move his head by so much as a hair. The bow has begun to shake. It gives you a tremolo that neither of you had meant.',
      'look at his hand|look at his hands|look at julian’s hand|watch his hand':
        'There’s a callus, a plaster, and an inky cross on the back, so that he should remember something. You turn your head, to read it. It’s the bar where you come *in*.',
      'listen to his breathing|listen to him breathe|listen to his breath|feel him breathe':
        'He breathes in before the phrase, and holds it, and doesn’t let go until you’ve landed. You wonder what he does on your *long* notes. You play one. He goes quite pink.',
      'step foot|tread foot|stand foot|stamp foot|step on his foot|step on toes|stamp on julian':
        'You tread on Julian’s foot. Neither of you can look down. “Is that *me*,” says Julian, “or you?”',
      'laugh|giggle|start laughing|snort|burst out laughing|try not to laugh|chuckle|laugh into violin':
        'You begin to laugh. It goes along the violin, and comes out of *him*. It is much the best tone that you have had today.',
      'lean in|lean closer|move closer|get closer|stand closer|step closer|cheek|press closer|press cheek|cheek against his|lean against julian|lean on him|lean into him|come closer':
        'You lean in by half an inch. The note stops shaking. Julian’s ear has gone the colour of the varnish.',
      'pull away|step back|move back|lean back|jump back|move away|too close|back off|personal space|need space|you’re too close|stand further away|push him away|give me space':
        'You step back. So does the violin; and so, since it’s under his chin as well, does Julian.',
      'swap|swap places|swap hands|swap sides|change places|change sides|let me bow|i’ll hold bow|my turn bow|switch sides|take bow|give me bow|you hold neck|other way round|grab bow|want bow|i want the bow|give me the bow':
        'You change over. Now it is his left hand, and your right arm. It is every bit as bad, only louder.',
      'mint|eat mint|offer mint|offer julian mint|chewing gum|give mint|have mint|bad breath|give tic tac|offer tic tac|tic tac|offer julian gum':
        'You find a mint, with your free hand. There is only the one. Julian turns his head to say *no, after you*, and there goes the rest of the bar.',
      'scratch nose|itch nose|rub nose|itchy nose|sneeze|hair in my face|hair tickles|nose itches|i need to sneeze|your hair tickles|scratch my nose|tickles|hair my face|hair in mouth':
        'Your nose itches. You haven’t a hand for it. You rub it on what there is, which is Julian.',
      'play badly|play flat|play wrong|play sharp|play wrong note|wrong note|deliberately flat|squeak|play out of tune|mess it up|play flat on purpose|screech|play horrible note|play awful note|play terrible note|play bad note|horrible note|terrible noise|horrible noise':
        'You put your finger down a hair flat, on purpose. Julian waits. Then he brings the bow round to meet it.',
      'hum|sing|hum tune|hum part|sing tune|sing part|sing note|hum it for him|sing to him|hum along|sing along|hum loudly|sing loudly|hum softly':
        'You hum it for him. It goes straight through the wood, and he gets it in the teeth.',
      'give up|impossible|this is impossible|hopeless|can’t do this|take break|need break|this won’t work|we’re terrible|this is awful|never going to work|can’t be done|it sounds awful|sounds terrible|this is hard':
        'You say that it can’t be done. “No,” says Julian. Neither of you has moved your chin.',
      'think loudly|think louder|think rude|think about lunch|think about food|think about him|think elephant|try not think|think dirty|clear my mind|not thinking|i’m not thinking|think of nothing|think something rude|get out of my head':
        'You think of nothing, as hard as you can. “That’s *worse*,” says Julian.',
      'kiss julian|kiss|kiss cheek|kiss neck|peck cheek|kiss julian cheek|almost kiss|turn my head|turn to face him|turn my face|look at his lips|look into his eyes|look in eyes':
        'You turn your head. So does Julian. For a moment there is only the one violin between you, and it has never felt so thin.',
      'whisper ear|whisper in his ear|whisper something|whisper julian|ear|whisper':
        'You say it into his ear, since it’s there. He misses the string, and bows the button on his cuff.',
      'sit|sit down|sit on lap|sit his lap|one chair|try sitting|sit knee|sit on his knee|sit his knee':
        'You try it sitting down. There are two of you, and one chair. A good many people who had been just about to go home put down their coats.',
      'hands shaking|my hand shakes|tremble|hands trembling|trembling|my hands are shaking|nervous|i’m nervous':
        'Your hand shakes. It makes a rather beautiful vibrato. “Leave that in,” says Julian.',
      'relax|tell julian relax|calm down|relax your arm|loosen up|you’re so stiff|tell him to relax|chill|drop your shoulders|stop being so tense|you’re tense':
        'You tell him to relax. He does it one joint at a time, and announces them. “Elbow,” says Julian. “Other elbow. That’s yours.”',
      'kick julian|elbow julian|poke julian|nudge julian|shove julian|push julian':
        'You dig him in the ribs. You both say *ow*. It takes a moment to work out whose they were.',
      'arm round julian|arm round waist|put arm around|arm around julian|arm around him|put arm round julian|hand on his waist':
        'You put your free arm round him, for balance. Neither of you had wobbled. “*Better*,” says Julian, rather high.',
      'your breath smells|you smell|smell him|smell nice|you smell nice|smells nice|smell aftershave|smell perfume|smell his neck|smell his hair':
        'You breathe in, through your nose. So does he. Of the three of you the violin’s the only one who isn’t sniffing.',
      'blow ear|bite ear|blow neck|breathe on neck|blow in ear|lick ear':
        'You breathe out. The hair on the back of his neck gets up, one note at a time.',
      'blush|go red|heart beating|my heart is racing|heart racing|butterflies|shiver|tingle|knees weak':
        'Something has got rather loud. “Is that the *tempo*?” says Julian. It’s your heart.',
      'one long note|play one long note|just one note|only one note|hold one note|play one long note only':
        'You put down a finger, and leave it there. He draws the bow, right to the tip. There isn’t any more bow. The note goes *on*.',
      'you’re shaking|you’re shaking julian|your hand is shaking|you’re trembling|your bow is shaking|your arm is shaking':
        '“It’s *marked*,” says Julian. He looks through the part for somewhere that it might be.',
      'press too hard|press too hard on purpose|press string too hard|squeeze neck|press harder|grip neck hard':
        'You press. The note goes up on its toes. “*Ow*,” says Julian. It’s only a string. He seems to have got hold of the other end of it.',
      'something in your eyebrow|you’ve got something in your eyebrow|something on your face|something in your hair|crumb on your face|got something on your chin':
        'You haven’t a hand for it. You blow. It was a crumb. “Is it gone?” says Julian. It had gone some time *ago*.',
      'let’s go again|go again from top|let’s go again from top|start again from top|from top again|again from beginning':
        'You begin again. The first bar is perfect. You both stop, in *alarm*.',
      'i can feel you breathing|feel you breathing on me|feel your breath|stop breathing on me|you’re breathing on me|feel you breathing':
        '“I’ll stop,” says Julian; and he does. Nine bars later you have to tell him to *start*.',
      'wiggle violin|wiggle violin so he misses string|make him miss string|shake violin|jiggle violin|move violin so he misses':
        'He misses the string, and plays two bars on your *cardigan*. It’s not at all bad.',
      'tune string down|tune string down while he’s bowing|turn peg while he plays|detune string|loosen string|loosen peg':
        'You let the peg go, by a hair at a time. The note sinks. Julian goes down with it, from the knees, so as not to lose it. By the end of the line you’re both very nearly *sitting*.',
      'play twinkle twinkle|twinkle twinkle|play nursery rhyme|play something easy|play three blind mice|play simple tune':
        'You play *Twinkle, Twinkle*. It goes very well, as far as *how I wonder*. There he puts in a pause that isn’t Mozart’s.',
      'stop leading|you’re leading|don’t lead|let me lead|i’m leading|stop trying to lead':
        '“I thought that it was *you*,” says Julian. So you both stop leading. The violin goes on by itself for nearly a bar.',
      'scarf between us|put scarf between us|cloth between us|put something between us|handkerchief between us|cushion between us':
        'You put your scarf between his chin and yours. By the end of the page it smells of both of you. One can’t really say any more that it’s *between* anything.',
      'meant to be funny|is it meant to be funny|supposed to be funny|ask petra if it’s meant to be funny|is this joke':
        '“It’s marked *scherzo*,” says Petra. “It’s what they used to put when they’d had a row.”',
      'smell of toast|you smell of rosin|you smell of toast':
        '“It’s *your* toast,” says Julian. “You have it over the case.”',
      'garlic|who had garlic|it was me garlic':
        '“We’ve *both* had it,” says Julian. “Thursday’s the Italian place. I sit behind the pillar.”',
    },
    cold: {
      'that’s not professional|not just professional|that’s not just professional|that isn’t professional|more than professional':
        '“It’s in the *contract*,” says Julian. “Under Tools.” He does the little finger. There’s no reason at all to do the little finger.',
      'you’re in love with me|you love me|you fancy me|you like me':
        'He stops, with his mouth an inch from your thumb. You can see his breath, and then for some time you can’t. “I’m only *warming* it,” says Julian, in a voice without any bow on it.',
      'warm his hands|take his hands|rub his hands|hold his hands|blow his hands|hold julian hands|rub julian hands|warm julian hands|take julian hands|hands in my pocket|put his hands in my pocket|blow on his hand|blow on his hands|blow on julian hand|hold both hands|hand in pocket|rub hands together|warm him up|blow on his fingers|rub his fingers|hands under my jumper|his hands under my coat|put his hands under|stick hands under|hands in armpits':
        'You take his other hand, and put it into your pocket. There is a biscuit in there. He lets it be, which for Julian is restraint.',
      'gloves|wear gloves|share gloves|find gloves|get gloves|give julian gloves|mittens|put gloves on|offer gloves|lend julian gloves|glove|get gloves out|gloves out|gloves on|pull on gloves|my gloves':
        'There is one pair of gloves. He has the right, and you the left. You play eight bars in them. It sounds like two people getting a sofa up the stairs.',
      'make tea|make soup|make coffee|have tea|have soup|have coffee|drink tea|drink soup|drink coffee|share tea|share soup|share coffee|get tea|get soup|get coffee|bring tea|bring soup|bring coffee|hot chocolate|flask|hot drink|pour soup|sip soup|open flask|cup of tea|hot soup|soup|tea|some soup|some hot tea':
        'You pour it out. There is one cup. You turn it to the side that he hasn’t used, and he turns it to the side that you haven’t; and after a few goes of that nobody can be said to have a side.',
      'jump around|run around|jog around|jump up and down|run on spot|star jumps|jumping jacks|exercise|dance warm|dance to keep warm|run around stage|push ups|stamp feet|do laps|jog|run warm|run stage|run round stage|run to warm up|move around to keep warm':
        'You jump about, to get warm. So does Julian. It takes you about a minute to notice that you’re doing it in canon.',
      'light fire|make fire|start fire|burn chair|burn score|burn music|burn stand|burn viola|burn something|matches|set fire|campfire|lighter|burn something to keep warm|burn|burn programmes|burn curtain|burn tickets|burn it all|burn piano|burn his music|burn tuba|burn trombones|burn harp|burn double bass':
        'You look round for something to burn. “There’s a great deal of *Bruckner*,” says Julian.',
      'kick radiator|hit radiator|bang radiator|bang pipe|radiator|kick heater|hit heater|heater':
        'You give the radiator a kick. It gives you a B flat. It is the warmest thing that anybody has said all day.',
      'kiss his hand|kiss his fingers|kiss his knuckles|kiss julian|kiss|kiss hand|kiss fingers|kiss julian hand|kiss julian fingers':
        'You kiss one of his fingers. It’s the fourth, the weak one. He looks at it as though it might now manage the trill.',
      'pull hand away|take hand away|snatch hand away|pull hand back|take hand back|let go my hand|get off my hand|pull away|don’t touch me|snatch hand back':
        'You take your hand back. Julian nods, and blows on his own. After a moment he holds out a palm, without looking. “They come in *pairs*,” says Julian.',
      'play|play again|practise|try again|play it|keep practising|start again|play it again|from the top|once more|keep playing|run through it again|more time|try one more time|one more time|one more go|try once more|try it again|again top|try again top|from top|start over':
        'You play it again. It goes wrong just where it did yesterday. It has begun to be a place. One looks out for it, as one does for a pub.',
      'go home|go somewhere warm|go to pub|pub|cafe|go cafe|get out of here|find cafe|get coffee somewhere|call it day|let’s go home|finish early|go inside somewhere':
        'You try the stage door. Outside there’s the same cold, with weather in it. He holds the door for you, in both directions.',
      'share scarf|scarf round julian|wrap scarf|scarf|give julian scarf|put scarf around|put scarf round|scarf around both|scarf around julian':
        'You put one end of your scarf round him. It’s a long scarf. There’s still a good deal of it between you, and he takes in the slack.',
      'that tickles|feels nice|that’s nice|don’t stop|better|much better|more|other hand|do other hand|give him other hand|thank you|thanks|blush|tickles|your breath is warm|feels good|that feels good|mmm|so warm|much warmer|that’s lovely':
        '“It’s entirely for the *tendons*,” says Julian. He starts again, at the thumb.',
      'you’re freezing|you’re cold too|your hands are cold|you’re shivering|you must be freezing|your fingers are ice|your nose is red|you’re blue|julian shivering|julian cold|lips blue|mouth blue|lips are blue|nose blue|you look cold|look frozen|your teeth chatter':
        '“I’m *fine*,” says Julian. His teeth are doing the last page of the Beethoven, and they’re ahead.',
      'it’s hopeless|we’re hopeless|we’ll never do it|we’re not ready|give up|can’t do it|it keeps going wrong|we’re rubbish|we sound terrible|it’s not working|cancel|never get this right|we’ll never get it right|never get it|never be ready|never be ready|never going to be ready|not ready|we’re not ready yet':
        '“On Monday it was bar two,” says Julian. “Today it was *nineteen*. By my reckoning we’ll be bad at all of it by the spring.”',
      'lie down|sit edge stage|sit on stage|sit down|sit on piano|lie on stage|look at ceiling|sit next to julian|sit beside julian|sit on edge':
        'You sit down on the edge of the stage, with your feet over. Nine hundred empty seats look back at you. “I’ve had *worse* houses,” says Julian, and sits down, too.',
      'fix radiator|check radiator|hug radiator|fix heating|check heating|mend heating|fix boiler|call plumber|turn heating on|turn on heating|find heater|get heater|check heater|fix heater|check boiler|phone boiler man|call boiler man|call someone heating|ring engineer|call engineer':
        'You turn the knob. It comes off. There’s a slip of paper inside. *See trombones*, it says.',
      'kiss him on cheek|kiss his cheek|kiss his nose':
        'You kiss him on the nose. It’s the coldest thing that you’ve ever kissed. Julian holds quite still. “I can’t *feel* it,” he says, in real distress.',
      'huddle|huddle together|snuggle|cuddle up|cuddle|get closer|sit closer|body heat|stand closer|come here|hug julian|hug|move closer':
        'You get in against the front of his coat. It’s like getting into a wardrobe, and finding that it has a pulse.',
      'blanket|share blanket|put blanket around|coat around julian|wrap both|wrap us both|wrap curtain|wrap us in curtain|get under coat together':
        'You get the old front curtain round the pair of you. It comes with forty years of dust, and, when you pull it tight, a little applause.',
      'don’t pull it away|don’t pull away|leave my hand there|let him hold my hand|keep my hand there|don’t take my hand away|let him do it':
        'You leave it where it is. He comes to the end of the fingers, and has to think of something. “*Wrist*,” says Julian.',
      'not in my contract|not what it says in my contract|is that in our contract|what does contract say|in my contract':
        '“It comes under *percussion*,” says Julian.',
      'my hands in his pockets|stuff my hands in his pockets|hands in his pockets|put my hands in his coat|my hand in his pocket':
        'You put both hands into his pockets. There’s a pencil in the left one. In the right there’s half a ticket, quite soft, from the night when *you* had the solo.',
      'your hands are shaking|your hand is shaking|you’re shaking|your fingers are shaking|you’re trembling':
        '“It’s only the *cold*,” says Julian. It’s the hand that you have been holding.',
      'stop being angry|stop being angry for second|forget to be angry|not angry any more|i’m not angry|let go of my anger':
        'You put it down, just for a moment. When you look round for it you can’t think where you had been *keeping* it.',
      'play something fast|play something fast to warm up|play fast|play presto|play faster|play it fast':
        'You take it at twice the speed. You’re both quite warm by page two. By page three you’ve gone straight past the place where it goes wrong, and neither of you likes to look *back*.',
      'kick boiler|hit boiler|bang on boiler|kick boiler hard|shout at boiler|thump boiler':
        'You give the boiler a kick. It turns over, in there, and gives you the first four notes of the slow movement. Then it *remembers* itself.',
      'both hands in one glove|both our hands in one glove|hands in one glove|share one glove|stuff hands in one glove':
        'You get both hands into the one glove: four of your fingers, and four of his. There’s only the one *thumb*. You take it in turns.',
      'keep doing that|keep doing that i’ll play in tune|i’ll start playing in tune|start playing in tune|carry on doing that':
        '“Let’s not go *mad*,” says Julian.',
      'blow on his nose|warm his nose|breathe on his nose|blow on julian nose|rub his nose':
        'You blow on his nose. It goes from blue to red, by way of a rather beautiful *mauve*.',
      'do thumb|do my thumb|shut up do thumb|now thumb|don’t forget thumb|thumb next':
        '“The thumb isn’t even *playing*,” says Julian. “It only holds things up.” He does the thumb.',
      'play bit we always get wrong|bit we always get wrong|play it slowly|play slowly|play hard bit|play difficult bit|play it in mittens':
        'You play it at about the speed of somebody taking off a coat. It doesn’t go wrong. It only comes to the place, and looks at you *both*.',
      'scar on your thumb|you have scar|you have scar on your thumb|you’ve got scar|what happened to your thumb|where is your scar from':
        '“An oyster,” says Julian. He looks at it with some *respect*. “We’d had words.”',
      'tie scarf round us|scarf round both of us|tie scarf round both':
        'It goes round twice. You can’t turn your head without turning his. “Your bar,” says Julian, from very close. It’s *his* bar.',
      'if we freeze here|they’ll find us like this':
        '“They’d have to bury us with the *stand*,” says Julian. He seems to be working out who would be on the left.',
    },
    supper: {
      'they were lovers|they were in love|they loved each other|they were couple':
        '“They shared a *violin*,” says Petra. “There was a second one in the cupboard. Nobody ever told me why it had no strings. I was fifty before I thought of it.”',
      'read page nine|look at page nine':
        'At the bottom of it there’s a ring from a saucepan, and a small brown thumb. *Soup*, somebody has written. And the other one has put, underneath: *If you like.* It’s the only place where they agree.',
      'sit with petra|sit beside petra|sit next to petra|comfort petra|hand on petra shoulder|hold petra hand|sit front row|go down to petra|take petra hand|sit down next to her|put arm round petra|hug petra':
        'You come down off the stage, and sit next to Petra. She doesn’t turn her head. But she takes her elbow off the armrest, which no critic has ever got.',
      'tissue|give petra tissue|give petra handkerchief|give petra hanky|offer petra tissue|hanky|handkerchief|hand her tissue':
        'You give Petra a tissue. She looks it over, for pencil marks. She blows her nose, a *tempo*, and gives it back.',
      'play page nine|play again|play it for her|play for petra|play properly|play it properly|play end again|repeat|once more for petra|play it again|keep playing|play on|play next page|carry on|play more time|play it one more time|play it for her again|one more time':
        'You play her the end of it once more. Petra does not beat time. Her hands stay in her lap, one inside the other.',
      'make tea|make supper|make dinner|put kettle on|kettle|stop for supper|eat supper|order pizza|get food|i’m hungry|have supper|supper time|go for dinner|make cup of tea|time for supper|supper|cup of tea|cup tea|fetch tea|tea petra|make petra tea|get petra tea':
        'You say that there is a kettle in the green room. Petra looks from one of you to the other, and then at her watch. “I’ll *knock*,” says Petra.',
      'brush snow|snow off shoulders|brush snow off|dry petra|wipe snow|petra wet|you’re covered in snow|petra cold|snow hat|shake snow|snow off hat|snow coat|snow off coat':
        'You brush the snow off Petra’s shoulder. There is a good deal of it. She must have been standing out there since about page four.',
      'so romantic|that’s beautiful|so sweet|aww|love story|cute|that’s lovely|how romantic|how sweet|that’s so sweet|romantic|adorable|so cute|beautiful story|such beautiful story|lovely story|sad story|great story':
        '“It was *loud*,” says Petra. “The man downstairs used to bang on the ceiling. When they stopped, he’d bang for more.”',
      'they were in love|they were lovers|they were couple|they were gay|i get it|got it|so they were together|your mum was gay|lesbians|they were together|oh i see|ohh|i understand|in love|not sisters|think love|i think they were in love|think they loved each other|think they were couple|must have been in love|were lovers':
        '“Well *done*,” says Petra. “I was thirty.”',
      'mum would be proud|she’d be proud|proud of you|they’d be proud|they would be proud|she would love this|mother would be proud|they’d love this|your mother is listening':
        'Petra looks at the seat on her left, and then at the one on her right. “She’d say that you *rush*,” says Petra.',
      'what about us|stop for hour|same reason|stop for other reason|let’s stop for an hour|let’s go to bed|maybe we should stop too|try other reason|should we stop here too':
        'You say that you could always stop there, too. Julian drops the bow. In three years he has not so much as dropped a pencil.',
      'take bow|bow|curtsy|bow to petra|bow to her': 'You take a bow. Petra claps: once for each of you.',
      'cry|i’m crying|tear up|choke up|tears|sob|wipe my eyes|lump in throat|getting emotional|well up|start crying|cry little':
        '“Not on the *part*,” says Petra. “That’s been done.”',
      'blush|go red|look away|cough|cough awkwardly|change subject|clear throat|look at floor|awkward|this is awkward|look at my shoes|pretend didn’t hear|awkward silence|study score|stare at floor|look feet|look at my feet|blush hard|blush so hard|blush deeply|my face is burning':
        'You look at the floor. Julian looks at the ceiling. Between you, you have the whole of the building covered.',
      'i’m sorry petra|sorry for your loss|that’s sad|so sad|poor petra|you must miss them|i’m sorry|how sad|miss your mother|you miss her|must have been hard|sorry mother|sorry about your mum|sorry about your mother|sorry about your aunt':
        '“I had them every *evening*,” says Petra. “Through a wall. People pay extra for the box.”',
      'we’ll finish it|finish it for them|we’ll do it for them|we won’t stop|we won’t stop there|play it for them|finish what they started|get to last page|we’ll get to end|promise petra|do it for them':
        'Petra does not say anything. She takes the stick out of her sleeve, and lays it along the rail, where you can both of you reach it.',
      'play page ten|skip supper|skip supper play page ten|on to page ten|go on to page ten|never mind supper|page ten it is':
        'You turn over. Nobody has ever before gone straight on from there. There’s a draught in page ten, as there is in a room that has been kept for *visitors*.',
      'they weren’t friends|they weren’t friends either|not friends either|they weren’t just friends|more than friends|so they weren’t friends|they werent friends|they werent friends either|werent friends':
        '“They did put it on the *cover*,” says Petra.',
      'alone with this piece|alone with this piece for so long|you’ve been alone with it|alone for so long|must have been lonely petra|alone all this time':
        '“One isn’t alone with it,” says Petra. “There are always the two of *them*. I turn the pages.”',
      'oh my god petra|oh petra|petra you can’t say that|omg petra|god petra|petra please':
        '“I was *eleven*,” says Petra. “I thought that it was indigestion.”',
      'no bed here|there’s no bed here|no bed here so page ten|we haven’t got bed|where is bed':
        '“There’s the timpani store,” says Petra. “One *knocks*.”',
      'put violin down|put down violin|put violin down carefully|lay violin down|put violin down very carefully':
        'You lay it on the chair. It takes all four hands. You’ve both still got hold of it some time after it has been put *down*.',
      'offer her sandwich|offer her sandwich from my case|give petra sandwich|give her sandwich|sandwich petra|sandwich from my violin case':
        'Petra lifts the lid, and looks. “*Egg*,” she says. “He doesn’t even like it.” Julian has become very busy with a peg.',
      'pass her violin|give petra violin|hand her violin|give her violin|let petra play|offer petra violin':
        'You hold it out to her. She doesn’t take it. She lays one finger on the warm place, the *left* one, and then has to see about her gloves.',
      'stain on page nine|gravy stain|check page nine|look for stain|look at page nine|gravy on page nine|check for gravy':
        'It isn’t gravy. It’s jam, with a thumbprint in it. When you hold the page up to the light there are *two*.',
      'make her soup|get her soup|soup for petra|is there soup':
        'There’s a tin, in the percussion. You do it on the radiator, in a kettledrum. Petra takes one spoonful, and has to look at the *ceiling*. “They never put in enough salt, either,” says Petra.',
      'hold page to light|look at stain|there’s stain here|whose glass':
        'It’s *blackcurrant*. Beside it there’s a very small thumb. “I’d been told to stay in bed,” says Petra.',
    },
    chicago: {
      'should i go|shall i go|should i take it|should i go to chicago':
        'You’ve asked him. He rosins a bow that’s white already. “It’s a real *chair*,” says Julian. “One would be a fool not to.” He looks at you. He looks like a man who has always rather liked a fool.',
      'look at pages|read part|read my part|look at part|turn pages|look at corners':
        'You turn them. The first corner’s at your first breath. You’d never known that you took one there. You take it now. And the next; and by page six you’re breathing with somebody who isn’t in the *room*.',
      'look in violin case|look in case|search case|open case|check case':
        'Rosin; a cloth; your part. And a glove. You lost it in March. It has been *washed*, and there’s a biscuit in the thumb.',
      'unfold corner|unfold corners|unfold pages|smooth pages|smooth corners|flatten pages|straighten corner|fold it back|press flat|smooth it out|touch corner|iron|flatten corner again|flatten all corners|flatten|smooth them out':
        'You press one flat, with your thumb. As you breathe in, it comes up again.',
      'cry|i’m crying|tears|tear up|sob|start crying|burst into tears|cry on score|well up|cry into violin|cry case|cry into my case|cry on his shoulder':
        'It goes on the page, just after a double bar. Julian gets out his pencil, and draws a small pause over it.',
      'hug julian|hug|arms round julian|cuddle julian|throw my arms round him|embrace julian':
        'You put your arms round Julian. He goes on congratulating you, into your hair, in a lower and lower key.',
      'come with me|come chicago|come to chicago|both go|we could both go|two chairs|take julian with me|ask julian to come|come with me julian|take you with me|go together|we go together|ask for two chairs|i’ll only go with you|not without you|not going without you|not going anywhere|won’t go without you|going anywhere without you|job for julian|ask job julian|ask if julian can come|bring julian':
        '“They’ve *got* a leader,” says Julian. “I looked him up. He turns on time.”',
      'throw phone|hang up|hang up phone|unplug phone|smash phone|turn phone off|ignore phone|ignore call|block number|put phone down|don’t answer|phone in bin':
        'You put the telephone down on Chicago. It rings again. It is a big city, with a thick skin.',
      'stop congratulating|stop being nice|fight me|argue with me|be angry|shout julian|say something rude|insult me|don’t be nice|you’re being too nice|tell me not to go|ask me to stay|be honest|be honest julian|say what you mean|why so polite':
        '“I’m being *generous*,” says Julian, between his teeth. “I looked up how.”',
      'celebrate|champagne|open champagne|toast|party|drink to chicago|have drink|cheers|raise glass|get drunk|go for drink|drinks on me|drink cello|drink with cellos|drinks with everyone|drink with section':
        'Somebody has found a bottle. It is warm, and comes in mugs. Everybody drinks to Chicago. Julian drinks to the second movement.',
      'pack|pack suitcase|pack bag|pack bags|pack violin|pack case|start packing|get suitcase':
        'You get down your suitcase. There’s a programme in it, from the first night that you two had a stand. He has signed it. He has signed it on *your* side.',
      'don’t want go|torn|can’t decide|i’ll miss you|miss you|miss julian|don’t know what to do|what about us|don’t want to leave|i’m scared to go|hard decision|need to think|don’t know if i should go|what should i do|will miss you|i’ll miss this|want both|want to stay|want job too|want the job|i want to go but|part of me wants to stay':
        '“There are four hundred bars,” says Julian. “One could leave after *any* of them. I only marked the places where you breathe.”',
      'fold his pages|fold julian pages|fold corner|turn down his page|mark his part|fold page for him|do same for him|fold his corners':
        'You take his part, and look for the bar where he has nothing to play. You turn down the corner. It has been turned down before, and smoothed.',
      'tell petra|ask petra|talk to petra|petra advice|ask petra what to do|go to petra|advice from petra|speak to petra|petra help':
        '“I don’t give *cues* in that one,” says Petra.',
      'thank julian|thanks julian|thanks for pages|so sweet|that’s beautiful|thank you|that’s so sweet|most romantic thing|sweetest thing|that’s lovely|you listened to me breathe|you noticed|you know where i breathe|touched|notice breathe|you noticed|noticed where i breathe|you listened|heard me breathe|listen to me breathe':
        '“It’s only *housekeeping*,” says Julian. He has gone and stood behind the harp. One can see quite well through a harp.',
      'breathe|breathe in|take deep breath|deep breath|hold breath|breathe out|try breathing somewhere else|breathe in wrong place|breathe loudly':
        'You breathe in. Across the room a hand starts towards a page that isn’t there. Julian looks at it, and sits on it.',
      'play it|play my part|play through it|play for him|practise|play violin|take out violin|play one more time|play together|play with julian|one last time':
        'You play it through, by yourself, from the turned-down pages. It’s perfect. It sounds like one side of a telephone call.',
      'write score|leave note|write in his part|leave julian note|write thank you|write him note|pencil in his part':
        'You write *thank you* on his part, over a bar’s rest. When you next look somebody has marked it *to be held*.',
      'ring chicago|ring chicago say no|call chicago|phone chicago|ring them|call them back|ring chicago monday is no good':
        'You ring Chicago. They’re delighted. They ask whether there’s anything that you will need. “Somebody who’s *early*,” you hear yourself say. They are putting you through to Supplies.',
      'monday in three days|that’s in three days|monday that’s three days|only three days|monday is so soon|so soon':
        '“It’s two *rehearsals*,” says Julian.',
      'never early when it matters|he’s never early|never early|late when it matters|not early when it matters':
        'Julian looks at the clock, and then at you. He gets out his diary, and makes a note. It’s for *yesterday*.',
      'take part to his flat|go to his flat|knock on his door|go to julian flat|take part to his flat knock|visit him at home':
        'You climb four flights, and lift your hand to knock. Inside somebody is playing the second violin. It’s *your* part. He is leaving out the places where you’d breathe.',
      'i earned it|take job i earned it|i’ll take job|i deserve it|i deserve this job|i’ll take job i earned it':
        '“You did,” says Julian. “I’ve got the *dates*.”',
      'write stay|write stay on his part|write stay in pencil|write ask me to stay|write come with me':
        'You put it on his part, quite small, in pencil, over the last bar. In the morning he has rubbed it out, and written it on *yours*.',
      'clapped too well|you clapped too well|you clapped|you clapped too well you idiot|clapped like you meant it':
        '“I’ve hurt my *hand*,” says Julian. He shows you. It’s the one for the bow.',
      'that’s private|my breathing is private|bar forty|who breathes on bar forty|bar 40 that’s private|that’s personal':
        '“It’s hardly *private*,” says Julian. “The horns come in on it.”',
      'slam case|slam case on his desk|ask what this means|ask him what this means|what does this mean|show him pages':
        '“It’s so that you shouldn’t lose your *place*,” says Julian.',
      'chicago is windy|chicago has wind|chicago wind bad pizza|bad pizza|chicago is cold|chicago is awful|hate chicago':
        '“It comes off the *lake*,” says Julian, with loathing. “I’m told that it’s excellent for the tone.”',
      'hide in coat room|hide in coat room with score|hide in cloakroom|hide with score|hide in cupboard|lock myself in':
        'You sit down among the coats. One of them’s his. It holds out an arm to you, as they do; and, since nobody can see, you *take* it.',
      'now origami|three years of you’re flat now origami|origami|three years of you’re flat|and now origami':
        '“I’d have done you a *swan*,” says Julian. “But one has to be able to read it.”',
      'i only play half violin|only play half violin now|half violin|do they know i only play half violin|i play half violin':
        '“It’s the good *half*,” says Julian.',
      'said it like normal person|couldn’t you just have said it|couldn’t you have said it like normal person|like normal person|just say it like normal person':
        '“I *did*,” says Julian. “In bar ninety. You told me that I was rushing.”',
      'sit on his train|find out what train he takes|find his train|wait on his train|take his train|what train he takes home':
        'You sit down in the second carriage. He gets in, and goes quite white, and sits down, too. You’re both carrying your own half of the *score*. Nobody says anything, for nine stops, in four-four time.',
      'you marked where i breathe|you marked my breathing|show him part':
        'He looks at the part, in your hand, and not at you. “It’s only so that whoever’s *next*,” says Julian. There he stops. He hasn’t got a next bar.',
      'congratulations is stupid word|five syllables|stupid word': '“I’d practised it *slower*,” says Julian.',
    },
    last: {
      'bow|take bow|curtsy|bow audience|bow to audience|take a bow':
        'You take a bow. Nobody claps. They know a comma when they see one.',
      'hold his hand|take his hand|squeeze his hand|hold julian hand|take julian hand|squeeze julian hand|little finger|pinky|hold hand|hold hands|touch his hand|touch his finger|link fingers|reach for his hand':
        'You find his little finger, under the neck of the violin, where nobody can see. “*Ah*,” says somebody in the circle.',
      'turn page|turn page back|close score|next page|look behind page|turn it over|turn it early|look other side|shut score|is there more':
        'You take hold of the corner. There is nothing behind it but the cover; and on the inside of that, quite small, two coffee rings.',
      'smile|smile julian|grin|wink|wink julian|smile at him':
        'You smile. You can’t see whether he does. You can feel it, though, all along the G string.',
      'laugh|giggle|nervous laugh|burst out laughing|laugh out loud|start laughing|laugh nervously|giggle nervously|laugh loudly|laugh loud|laugh so loud|laugh so loud everyone hears':
        'You laugh. It’s out before you can stop it. Nine hundred people breathe out; and remember; and breathe in again.',
      'cry|i’m crying|tears|tear up|start crying|sob|well up|tear runs down cheek|tear runs|tear cheek|single tear':
        'It runs down on to the violin, just where the two of you meet. Nobody could say whose it was.',
      'run away|run off stage|leave stage|faint|hide|can’t do it|i can’t|panic|freeze|too scared|stage fright|walk off|run|i’m terrified|i’m scared|i’m nervous|so nervous|can’t speak|forget|mind goes blank|legs shaking|can’t move|frozen|i’m frozen|can’t breathe|feel sick|feel faint|want run|want to run|i want to run away|want to go home|want to hide|can’t do this run':
        'It’s twelve steps to the wings; you have counted them, in rests. But one of you would have to let go of the violin.',
      'you’re flat|say you’re flat|tell him he’s flat|you’re flat julian|whisper you’re flat':
        '“You’re *flat*,” you whisper. “I’m not even *playing*,” whispers Julian.',
      'write it|write page|write on page|write score|write notes|draw page|compose|write something|write it down|take pencil|pencil|draw heart|write i|write it in pencil|write it in pencil on stave|write it on stave|write on empty stave|write on stave':
        'You take the pencil from behind his ear, and write something in. It is a rest. It’s a short one.',
      'close my eyes|close eyes|shut eyes|shut my eyes|eyes closed':
        'You shut your eyes. It is all still there: the rosin, the toast, and a radiator, getting ready to come in.',
      'make speech|give speech|thank audience|speech|tell audience|talk to audience|speak to audience|thank everyone|turn to audience|explain to audience|hello everyone|good evening':
        'You turn to the hall, and open your mouth. “*Not to us*,” says somebody in the circle.',
      'tune violin|tune up|adjust peg|retune|tune|tune string|tighten string':
        'You feel for the peg. “*Leave* it,” whispers Julian. “I like it there.”',
      'kick julian|kick ankle|step on foot|kick his foot':
        'You kick Julian’s ankle. It’s a very small kick. He looks at you, over the strings, like somebody who has been given the right note.',
      'wave petra|smile petra|nod petra|thank petra|wink petra|look petra|look at petra':
        'You look down at Petra. She has both hands over her mouth, and she’s beating time on her nose.',
      'breathe|deep breath|take deep breath|breathe in|breathe out|hold breath':
        'You breathe in. It is the loudest thing in the hall. Up in the circle somebody’s hand has gone to the corner of a programme, and waits there.',
      'you’re early|say you’re early|tell him he’s early|you were early|you’re late':
        '“You’re early,” you whisper. “I’ve been here for *three years*,” whispers Julian.',
      'look at him|look at julian|stop playing look at him|look into his face|stop playing|turn to look at him':
        'You look at him. He’s two inches off, and mostly eyelash. You’ve sat beside that face for three years. You had always thought that it was *laughing*.',
      'can’t see notes|my eyes are wet|can’t see notes my eyes are wet|can’t see page|eyes are wet|everything is blurry':
        '“There *aren’t* any,” whispers Julian.',
      'not going to chicago|i’m not going to chicago|i’m staying|turned down chicago|not taking job|i’m staying here with you':
        '“That isn’t *it*,” whispers Julian. He says it as one does to somebody who is getting warm.',
      'play one note|play one note instead|play note he likes|play his favourite note|one soft note':
        'You play it: the one just before the tune comes back. Julian breathes in. All over the hall people look up, for whatever is about to *land*.',
      'i hate you|i hate you so much|hate you i don’t|hate you meaning opposite|don’t hate you|i really hate you':
        '“Every day,” whispers Julian. “At *ten*.”',
      'hold last note|hold last note until he cracks|hold note|keep holding note|hold note longer|hold on to last note':
        'You hold it. So does he. It gets quite small between you, and very clean. Nobody is going to be the one to put it *down*.',
      'forgotten my own name|i’ve forgotten my name|forgot my name|forgotten everything|forgot everything|forgotten my name':
        '“Second *violin*,” whispers Julian.',
      'is there doctor in house|is there doctor|shout is there doctor|call doctor|doctor in house':
        '“*Sssh!*” says a doctor, in the circle.',
      'play silence|play silence with vibrato|play rest|play nothing|play empty page|play stave':
        'You play the silence, with a little *vibrato*. In the front row is a woman who has never in her life let anything pass. She lets it.',
      'move in with me|live with me|come live with me': '“Which *side?*” whispers Julian.',
      'you were never flat|i was never flat|julian you were never flat':
        '“Once,” whispers Julian. “In *May*. You’d had your hair cut.”',
    },
  },
};
