/*
 * Holds the written replies that one story gives to things a player may type, as plain data with
 * no logic of its own. Each entry pairs a key, made of alternative phrasings joined by a vertical
 * bar, with the one passage of prose they share. The entries sit at two levels: a general set
 * under tale, and further sets under scenes, grouped by the scene whose props and people they
 * mention. Choosing between the levels and matching the player's words are left to whatever reads
 * the object. Nothing here runs in sequence or changes state.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The whole joined string is the property name, so tale['hug ruhl'] is undefined: a reader must
 * split keys on the bar before comparing phrases. For the same reason the compiler rejects a
 * repeated whole key in one block, but not a phrase repeated inside two different keys. Levels
 * overlap: 'need toilet' gives the locked cubicle under tale and “Ten minutes” under
 * scenes.opening, so changing one leaves the other as it was. Phrases are lower case and use the
 * curly apostrophe; a straight one would end the quoted string. Asterisks in replies are literal
 * characters, so keep them paired.
 */
export const interpreterReactions: StoryReactionsToPlayer = {
  tale: {
    'hug ruhl|hug colonel|cuddle ruhl|arms round ruhl|arm round colonel|give ruhl hug|hug adaeze|give colonel hug|hold ruhl':
      'You put your arms round Colonel Ruhl. She stands to attention. Then, one joint at a time, she stands *easy*.',
    'hold ruhl hand|shake ruhl hand|pat ruhl|hand on ruhl shoulder|take colonel hand|squeeze ruhl hand|hand on colonel shoulder|hand on her shoulder|touch ruhl hand|hand over hers|hold colonel hand':
      'You put your hand over hers. It is against protocol. There is a whole *page* on it. She turns hers over.',
    'pour ruhl water|offer colonel tea|bring ruhl coffee|give ruhl coffee|pour water for ruhl|give ruhl chocolate|give colonel coffee|offer ruhl mint|get ruhl drink|give ruhl my coat|pour colonel water|offer ruhl coffee':
      'You bring it to her. She looks at it, and at you, and at the man who is writing that down. “Put *thirsty*,” says Ruhl to him.',
    'salute colonel|salute ruhl|stand to attention|salute|yes colonel|aye aye|at ease|reporting for duty':
      'You salute. Somebody behind you does it back, before he can stop himself. So now you know about the *waiter*.',
    'thank you colonel|thank ruhl|thanks colonel|thank you ruhl|thank colonel|thank you adaeze':
      '“I shall deny it,” says Ruhl. She seems to be looking forward to that.',
    'nice uniform|like your uniform|respect colonel|admire you colonel|compliment ruhl|you’re good person ruhl|i believe in you ruhl|trust you colonel|trust ruhl|you’re amazing colonel|proud of you ruhl|you’re strong ruhl|tell ruhl she’s brave':
      '“I’ll have that struck from the record,” says Ruhl. She waits. “Read it back to me *first*,” says Ruhl.',
    'sorry about your sons|sorry for your loss|sorry about your boys|your sons would be proud|sorry ruhl|sorry colonel|my condolences|that must be hard ruhl|poor ruhl':
      '“Thank you,” says Ruhl. She moves her glass by the width of a hand, and then moves it back, as if there were two people to be poured *for*.',
    'hug brandt|be nice to brandt|thank brandt|pat brandt|arm round brandt|shake brandt hand|thank you mr brandt|hug tomas':
      'You put your arms round Brandt. He pats your back, high up, and then a little lower, like a man who is looking for a *wire*.',
    'punch brandt|hit brandt|slap brandt|strangle brandt|push brandt|drown brandt|kick brandt|threaten brandt|fight brandt|kill brandt|head in sink|grab brandt by collar|headbutt brandt|choke brandt|attack brandt|beat up brandt|stab brandt|knee him in balls|push him against wall|tackle brandt':
      'You hit him. He lets you. He takes out a clean handkerchief; and it is for your *hand*.',
    'give pen back|return pen|give brandt pen|give him back his pen':
      'You give him back his pen. He thanks you. A little later you put your hand in your *other* pocket.',
    'take mint|eat mint|accept mint|have mint|mint please|give me mint':
      'You take the mint. It is very strong, and tastes of nothing. “Everybody says so,” says Brandt. You had not said *anything*.',
    'speak in other language|speak northern|answer in northern|swear in northern|say it in french|say it in spanish|swear in other language|speak french|speak german|say something in northern|curse in both languages|switch language|speak spanish|answer in french|change language|speak in tongues':
      'You say it in the other one. It is shorter there, and has a *cow* in it.',
    'tell joke|tell them joke|tell everyone joke|tell him joke|tell her joke|tell bad joke|try joke|crack bad joke|tell my best joke|tell dirty joke|make bad pun|joke|crack joke|make them laugh|lighten mood|make ruhl laugh|knock knock|break ice|tell ruhl joke|make joke|dad joke|tell funny story':
      'You tell the one about the two goats on the bridge. In the north the first goat gives way. In the south it is the second. It has never been funny in *either*.',
    'sing|sing for them|sing for everyone|sing together|sing my heart out|sing quietly|sing happy birthday|sing hymn|sing love song|sing old song|sing in shower|sing christmas carol|sing badly|sing my favourite song|sing beatles|sing abba|hum something|whistle tune|whistle song|everybody sing|sing along|sing for house|sing lullaby|hum|whistle|sing song|hum tune|start singing|hum song|sing anthem|sing national anthem|start humming|sing loudly':
      'You hum a bar or two. Somewhere in the ceiling, very faintly, somebody turns *up* the volume.',
    'dance|dance in rain|dance round room|dance with everyone|dance in hall|dance on table|dance in circle|dance with joy|dance together|dance on floor|dance around|everybody dance|want to dance|slow dance|do twist|do conga|dance like crazy|do silly dance|cartwheel|do cartwheel|do backflip|handstand|do little dance|dance with ruhl|start dancing|moonwalk|waltz|tap dance|happy dance':
      'You do four steps of it, on the carpet. In an office without a window they will be describing it to one another until *Thursday*.',
    'selfie|take photo|take picture of this|take photo of view|take photo of everyone|take picture of him|take picture of her|get my camera|take snapshot|snap photo|pose for photo|photo for instagram|take selfie|film this|take picture|photograph|take pic|video|photo of mat|photo of brandt|photo of everyone|photograph evidence':
      'You hold it up, and smile. When you look at the picture there is you, and a chair, and a great many *shoulders*, going out of the frame.',
    'i’m scared|bit scared|really scared|scared to death|scared now|very frightened|so scared right now|i want my mummy|feel sick|getting scared|i’m worried|so worried|scared of dark|heart is racing|crap in crisis|i’m frightened|so scared|terrified|i’m nervous|boss is going to kill me|in shock|i’m in shock|can’t breathe|i want my mum|can’t do this job|my hands are shaking|shaking|i’m panicking|freaking out|want to go home|i’m sweating|so nervous|they’ll kill me|they’re going to kill me|we’re going to die|don’t want to die|heart is pounding|i feel sick':
      'You say so. It is the first sentence in nine days that has come out of you half a second *early*.',
    'my dad died|miss my brother|miss my sister|miss my grandad|lost my gran|lost my friend|lost my sister|lost my wife|lost my husband|my uncle died|my aunt died|my partner died|grandma died|grandpa died|my nan passed away|dad is dead|mum is dead|my dad is dead|my mum died|my gran died|i lost someone|my friend died|lost my mum|lost my dad|my grandad died|miss my mum|miss my dad|my brother died|my father died|my mother died|miss my gran|my husband died|my wife died|lost my brother':
      '“In which language did they *scold* you?” says Ruhl. You tell her. “Then that’s where they are,” says Ruhl.',
    'i’m tired|lie on floor|sit on floor|sit on ground|lie on ground|lean against wall|sit in corner|lie down on floor|close my eyes for second|rest for minute|have little rest|power nap|close my eyes|pretend to be asleep|pretend to sleep|so tired|need sleep|exhausted|rub my eyes|take nap|yawn|sleep|lie down|fall asleep|need holiday|rest my eyes|haven’t slept':
      'You shut your eyes. Your mouth goes on for a little, without you. It is saying *notwithstanding*.',
    'need drink|drink wine|drink beer|drink whisky|glass of wine|drink some wine|sip wine|take swig|need stiff drink|pour myself drink|drink vodka|drink rum|open bottle|bottle of wine|get pissed|get tipsy|whisky|have drink|vodka|gin|stronger drink|get drunk|something stronger|martini|wine|order whisky|double whisky|shaken not stirred|beer|have beer':
      'You ask for something stronger. It comes with two olives. One of them is *listening*.',
    'need toilet|need bathroom|have wee|have pee|desperate for wee|where loo|go for wee|really need pee|quick wee|find toilet|find loo|need loo|i need loo|need pee|need wee|go to loo|bathroom|piss|hide in toilet|lock myself in toilet|use toilet|go to toilet|bathroom break|need to throw up|vomit in toilet':
      'You lock the cubicle. On the inside of the door somebody has written, in a fine, clear hand: *He can hear you in here as well.*',
    'jump out window|climb out window|fire escape|escape through window|out window|window ledge|climb down drainpipe|break window|smash window':
      'You get the window up. The man on the ledge moves over. “It’s the *gusts* that you want to watch,” he says.',
    'talk to sugar bowl|sugar bowl|hello sugar bowl|speak into sugar bowl|put sugar in it|stir sugar bowl|take sugar|shout in sugar bowl|move sugar bowl|empty sugar bowl|shout into microphone|scream into microphone|tap microphone|microphone in water|drop microphone in water':
      'You say *good afternoon* to the sugar bowl, rather loud. In the next room somebody says it back, and then “*Ow*.”',
    'wave at camera|talk to bug|know you’re listening|hello spies|hi to whoever’s listening|say hello to whoever is listening|i know you can hear me|find bug|look for bugs|check for bugs|look for microphones|look for hidden cameras|search for bugs|check lamp for bugs|hidden microphone|smile for camera|sweep for bugs':
      'You say that you know they are listening. There is a pause. “*No*,” says the light fitting.',
    'i miss my sister|text my sister|message my sister|worried about my sister|write to my sister|think of my sister|my sister needs money|think about my sister|hope my sister is ok|save my sister|help my sister|is my sister ok|protect my sister':
      'You think of her kitchen. There is always a window open in it, and she is always just about to *shut* it.',
    'quit my job|resign|i’d like raise|need raise|want pay rise|find another interpreter|get someone else|hand in notice|i quit this job|i resign|hate this job|need new job|i quit interpreting|quit interpreting|find someone else|i’m not paid enough for this|want out of this job':
      'You say that you resign. There is a silence. They are waiting for you to *translate* it.',
    'cry|i’m crying|start crying|tears|sob|burst into tears|tear rolls down|try not to cry|wipe my eyes':
      'You cry, without a sound. It is a thing that one learns in the booth. Nothing gets out but the *commas*.',
    'take deep breath|deep breath|stay calm|calm down|breathe|keep calm|breathe slowly|act natural|poker face|keep straight face|play it cool|act normal|stay professional|stay cool|pretend nothing happened':
      'You let your breath go, very slowly. Somewhere a pen is put *down*.',
    'grab gun|pull gun|find weapon|knife|shoot|get gun|grab knife|do you have gun|steal gun|take guard’s gun|paper knife|shoot him|shoot brandt|weapon|pull knife':
      'You look about you for something to fight with. There is a paper knife, a jug, and the *adjectives*.',
    'call press|tell journalists|call newspaper|leak it|tell reporter|go to press|whistleblower|call journalist|call bbc|tell media|post it online|twitter|leak to press|tell newspapers|call my lawyer|call lawyer|embassy|call embassy':
      'You ring the number, and ask for somebody important. “And how many noughts *was* it?” says a pleasant voice. You had not got as far as the noughts.',
    'learn their language|teach ruhl word|favourite word|love languages|like languages|i speak five languages|i speak spanish|i’m translator|i’m interpreter too|learning japanese|i speak german|bilingual|studied languages|studied languages at uni|degree in languages|french is terrible|my spanish is terrible|my german is bad|bad at languages|never learnt language|only speak english|duolingo|i speak french':
      '“Say *tired*,” says Ruhl. You say it, in all that you have. “It’s the same *face*,” says Ruhl.',
    'flirt with ruhl|wink at ruhl|kiss ruhl|kiss colonel|ask ruhl out|flirt with colonel|you’re beautiful colonel|marry me ruhl|kiss ruhl cheek':
      '“I’m forty-nine,” says Ruhl, “and there’s a man in the *air vent*.” She has moved her chair, all the same, so that the lamp is on her good side.',
    'need cigarette|need smoke|i need smoke|smoke|light cigarette|vape|have fag|cigarette break|have smoke|smoke cigarette|light up|go for smoke':
      'You light one. Three lighters have come out, in three languages. You have been given a *choice*, and somebody is writing it down.',
    'james bond|like spy movie|like film|spy film|007|mission impossible|feel like spy|this is like movie|i’m spy|secret agent|name’s bond|this is so cool|exciting':
      'You look at yourself in the nearest dark glass, from the better side. The man behind you does it too. He has been in the work for thirty years, and nobody has ever *said* that it was like that.',
    'flirt with brandt|kiss brandt|wink at brandt|compliment brandt|nice coat brandt|nice shoes|brandt nice shoes|like your coat|nice suit brandt|flatter brandt|buy brandt drink|nice coat':
      '“How kind,” says Brandt. “We had you down as liking *cardigans*.”',
    'offer everyone biscuit|share biscuits|pass biscuits|eat biscuit|biscuits|eat banana|eat apple|pass round sweets|share chocolate|offer sweets|give everyone cookie|give guard biscuit|offer guard biscuit':
      'You have half a packet in your bag. It is looked at from both ends, and weighed, and passed by two committees. There is *one* left when you get it back, and a receipt for the rest.',
    'my ex|my boyfriend|my girlfriend|i’m married|my husband|my wife|got divorced|my ex was diplomat|i have kids|my son|my daughter|my kids':
      'You begin to tell it. You stop, because you have heard yourself say *the other party*.',
    'hide under bed|hide|hide under table|hide behind curtain|hide in cupboard|hide behind door|crouch down and hide|get under desk|hide behind chair':
      'You get well down, out of sight. There’s somebody there already. He moves up. He has a *flask*, and a list of the people who generally come.',
    'impression of general|do impression|do impression of general|mimic general|imitate ruhl|impression of ruhl|do impression of brandt|mimic brandt|impression of brandt|do voices|imitate general':
      'You do the General, and then the Colonel, and then both of them agreeing. It’s so good that somewhere a *typewriter* starts up.',
    'talk on phone|pretend to be on phone|fake phone call|pretend to call someone|fake call|answer phone|pretend to take call':
      'You hold it to your ear, and say *mm*, and *quite*. “*Quite*,” says the phone.',
    'i’m bored|so bored|bored now|this is boring|boring|it’s boring|get on with it|hurry up|can we hurry up|when does something happen|what a bore|bored to death|twiddle my thumbs':
      'You say that you are bored. You say it in both languages. It’s the nearest that they have come to a joint *statement*.',
    'order pizza|i’m hungry|eat pizza|have snack|so hungry|starving|i’m starving|eat sandwich|want burger|order burger|eat something|need food|find food|room service please|eat cake':
      'You send out for something. It comes in nine slices, with a flag in each half; and it’s a quarter of an hour before anybody can agree which slice is the *first*.',
    'pray|say prayer|pray for peace|cross myself|pray for us|pray for help|god help us|pray silently|our father in heaven':
      'You say one, under your breath. Somewhere behind the panelling a second voice says it after you, half a second late, in *shorthand*.',
    'do my tie|comb my hair|fix my tie|straighten my tie|look at my shoes|brush my hair|fix my hair|tidy myself up|put on lipstick|do up my jacket|tie my shoelaces|check my hair|loosen my tie|do my tie up':
      'You see to it, in the back of a spoon. The man behind you, in the spoon, does *his*.',
    'break pen|snap pen|throw pen away|throw pen at brandt|break his pen|smash pen|throw his pen':
      'You break his pen. Brandt looks at it with real regret. He gives you *another*.',
    'steal his pen|take his pen|take pen|keep pen|pocket his pen|nick his pen|borrow his pen':
      'You take the pen. “*Do*,” says Brandt. You had thought that you were stealing it.',
    'open window|open window please|let some air in|fresh air|open window people look faint|get some air in|it’s stuffy|stuffy in here|some air':
      'You get it open, by a hand’s breadth. What comes in is a blackbird, at the top of its voice. Within the minute there is a man on the lawn, asking it to *move along*.',
    'follow you anywhere|i’d follow you out|follow you out of any room|i’m with you colonel|i’m on your side colonel|with you all the way|i’ll stand by you|follow ruhl anywhere':
      '“Half a second behind,” says Ruhl, “I suppose.” She goes out of her way, after that, to leave you the half second.',
    'learn each other’s language|why don’t you learn each other’s languages|learn each other’s bloody languages|why not learn their language|just learn language|should all learn both languages':
      '“And then whom should we have to *blame?*” says Ruhl.',
    'stare at my lipstick|my lipstick|staring at my lips|lipstick|lipstick on my teeth|they just stare at my lipstick':
      '“It’s a good red,” says Ruhl. “It’s on *their* flag.”',
  },
  scenes: {
    opening: {
      'look under glass|lift glass|lift my glass|check under glass':
        'There’s the mat; there’s a ring of wet on it, and in the ring, with six noughts, is a *number*. Somebody has seen to it that you’d have to be thirsty.',
      'it was brandt|brandt did it|brandt wrote it|it’s brandt':
        'You say it into your glass. The Colonel turns over a page. “I never *count* people,” says Ruhl. “Only their shoes.” By the door somebody moves his feet back, under a chair.',
      'pocket mat|hide mat|mat in my pocket|mat up my sleeve|palm mat|fold mat|steal mat|put mat away|put mat in my bag|mat in my bag|slip mat in pocket|put it in my pocket|cover mat|put my glass back on it|glass back on mat|glass over it|glass down on number|put my glass down on it|hide it|put glass back|cover number|put glass back down|put it up my sleeve|pretend i didn’t see it|slide it under my papers|under my papers|flip mat over|flip it over|turn it face down|mat face down|act like i didn’t see':
        'You draw the mat off the table, under your cuff, and put down the glass. There is another mat beneath it. It is *blank*.',
      'show ruhl mat|mat to ruhl|mat to colonel|show colonel|tap ruhl|nudge ruhl|elbow colonel|elbow ruhl|kick colonel|kick ruhl under table|whisper to ruhl|show mat to colonel|slide mat to ruhl|tell ruhl about mat|pass mat to ruhl|tell ruhl|tell colonel|warn ruhl|look at ruhl|show her mat|point at mat|glance at ruhl|show it to ruhl|slide mat under colonel’s papers|mat under ruhl papers|slide mat under her papers so she finds it|mat under her elbow':
        'You move the mat an inch towards the Colonel. She puts her own glass down on it, without looking. “*Article four*,” says Ruhl.',
      'keep translating|like nothing happened|carry on like nothing happened|carry on translating|translate|repeat after her|say article|continue translating|carry on|keep interpreting|ask colonel to slow down|colonel slow down|continue|go on translating|ignore it|ignore mat|translate article|concentrate on my work|finish sentence|finish translating|translate it word for word|translate exactly|translate perfectly|interpret':
        'You say it after her. There is a *whereas* in it, and a *notwithstanding*. Across the table a man shuts his eyes, as one does to music.',
      'translate wrong|mistranslate|translate badly|change words|wrong on purpose|make something up|add joke|insult general|colonel thinks you’re idiots|colonel thinks you’re all idiots|you’re all idiots|tell general he stinks|translate it wrong|say something rude|add my own words|say wrong thing|translate as insult|swap words|make up translation|add insult|call general names':
        'You put in a comma that she had not. Across the table somebody sits back, by about an inch. It is a good deal of *weather*, for a comma.',
      'show everyone mat|hold up mat|read mat aloud|i’ve been bribed|tell room|tell everyone|somebody offered me bribe|somebody bribed me|whose is this|show everybody|someone is trying to bribe me|expose it|wave mat|this is bribe|is this yours|interrupt meeting':
        'You hold it up. They all look at it, very civilly. Then they look at their own. There are eleven glasses on the table, and now there are eleven people who would rather not *lift* them.',
      'look around room|look at everyone|study faces|scan room|look at waiters|who looks nervous|watch their faces|look round room|look at their faces|turn pale|go pale|go white|gulp|search their faces|check everyone’s faces|look around|look round table|who did this|look for suspicious|look at other side|see who smiles|who is smiling|look round to see who smiles|look for who is smiling':
        'You look round the table. Nobody looks away. In any honest room, somebody *would*.',
      'write on mat|write no|cross out number|add nought|add zero|write more|write reply|write back|add another zero|scribble on mat|cross out money|write fuck off|draw on mat|write double it|ask for more money|write maybe|add two zeros|write no thanks':
        'You write on it, and put your glass back on top. The next time that you lift the glass the mat is clean; and somebody has *initialled* it.',
      'spill water|knock over glass|throw water|spill glass|drop glass|pour water on mat|spill my water|throw glass|spill my drink|smash glass|knock glass over|break glass|water on mat|tip water over':
        'You knock it over. Six people stand up, and three lie down. “*Water*,” says Ruhl, in a level voice. You say it after her; and they all get up, and see to their *knees*.',
      'sneeze|cough to buy time|cough|buy some time|stall for time|stumble over word|stutter|forget word|lose my place|lose my words|mumble|stammer|mumble next sentence|hiccup|burp|fart|stomach rumbles|my stomach rumbles|i sneeze|tummy rumbles|achoo|blow my nose':
        'You do. Half a second later, out of pure courtesy, so does somebody *opposite*.',
      'smile at them|wave at people opposite|people opposite|wave|stick my tongue out|wink|pull face|blow kiss|make faces|smile|raise my glass to them|raise my glass|cheers|smile back|wave at them|smile politely|smile at other side|wink at them|stare back|grin|wink at general|smile at other delegation|lick my lips':
        'You smile at them. They look at one another. There is a short conference. Then they put forward a man with a *moustache*, and he smiles back.',
      'ask for break|need break|raise my hand|ask for toilet|go to toilet|need toilet|time out|excuse myself|ask for recess|call recess|take break|ask for five minutes|need five minutes|can we take break|request break|say i need break|ask for pause':
        '“Ten minutes,” you say, in both languages. It’s the first thing that you have said all day that was *yours*.',
      'six noughts|that’s lot of money|million|lot of money|could buy house|count zeros|tempting|count noughts|six zeros|that’s lot|could pay my mortgage|i’d be rich|millions|be millionaire|i’m rich|holy shit that’s lot of money|pay off my debts|pay my rent|think about money|consider it|i’m tempted':
        'You count the noughts. Then you count them in the other language, where they are called *holes*.',
      'look under table|drop my pencil|under my chair|look under chair|crawl under table|check under table|hide under table|drop my pen|get under table|look at shoes|check shoes|look at their shoes':
        'You drop your pencil, and go down after it. There are twenty-two shoes. The very good pair is pointing at *you*.',
      'eat mat|swallow mat|eat paper|chew paper|eat it|put mat in my mouth|mat in my mouth|swallow it|eat evidence|chew mat|fold it into little boat|paper boat|paper plane|fold it up|origami|make paper plane|use mat as fan|fan myself with mat':
        'You eat it. It tastes of beer. Eleven people watch it go down; and a waiter, without having been asked, brings you *another*.',
      'doodle|draw duck|draw|doodle in margin|draw smiley|draw flower|draw cat|draw picture|draw general|sketch':
        'You draw a duck, beside Article Six. By the time that you look at it again it has been initialled by both *delegations*.',
      'nod to general|bow to general|smile at general|wave at general|ask for orange|orange please|look at general|general’s orange|peel orange too|peel orange|hello general|steal orange|take piece of orange|wink at old man|greet general':
        'You nod to the General. He takes one piece off his orange, and puts it down on the cloth. It is on *your* side of the line.',
      'stare at mat|stare at word|look at word|read word again|think about word|guest|say guest|whisper guest|read it again|look at mat again|look closer at word':
        'You look at the word. It has been crossed out once, with a ruler, by somebody who did not wish it *unreadable*.',
      'get up and walk out|walk out|leave room|storm out|walk out of room|push back my chair|leave table|get up from table':
        'You push back your chair. Across the table eleven people push back theirs. You sit down. So, after a moment, with some *relief*, do they.',
      'tear up mat|rip mat|tear it up|burn mat|destroy mat|destroy evidence|rip it up|tear mat|shred mat|rip up mat':
        'You tear it into eleven pieces, under the table. By the end of the clause ten of them are lying by your saucer, in the right *order*.',
      'drink water|sip water|drink from glass|take sip|down my glass|have drink of water|drink some water|gulp water|finish my water':
        'You drink exactly a third, as the Colonel does. Across the table eleven glasses go up, and come down at a third. You seem to have begun a *custom*.',
      'look at waiter|glare at waiter|stare at waiter|who is waiter|watch waiter|wink at waiter|thank waiter|smile at waiter|call waiter over':
        'You look at the waiter. He has a cloth over his arm, and a very straight back. He fills your glass, to the brim, from an empty *jug*.',
      'clean mat|new mat|ask for another mat|different mat|fresh mat|swap mat|could i have clean mat|another coaster|bring me new mat':
        'You are brought another, on a tray. It has no number. It only has the word; and this time nobody has crossed it *out*.',
      'repeat last sentence|say that again|please repeat|ask colonel to repeat|didn’t catch that|can you repeat that colonel|sorry repeat last bit|one more time please|missed that':
        '“*Whereas*,” says Ruhl, again, with the same breath in the same place. It is a long sentence. It gives you until the verb to look like somebody who has never seen a mat.',
      'isn’t mine|not mine|this isn’t mine|isn’t my glass|wrong glass|not my number|must be someone else’s|not for me':
        'You say that it isn’t yours. You say it to Ruhl, in the one language; and then, since it’s what you are for, to everybody, in the other. Nobody else *claims* it.',
      'reads beautifully|you read beautifully|colonel reads beautifully|lovely voice colonel|nice voice|good reading colonel|compliment her voice|tell colonel she reads well':
        '“It’s about *drains*,” says Ruhl; but the next clause has a good deal more in it.',
      'dropped phone number|somebody dropped number|somebody dropped their phone number|lost property|somebody left their number|is this your phone number|whose phone number|anyone lost number':
        'You ask whether anybody has lost a telephone number. Eleven people feel in their pockets. It’s the man by the door who *doesn’t*.',
      'get that in writing|in writing|put it in writing|can i get that in writing|want that in writing|write that down for me':
        '“I believe that you *have*,” says Ruhl, very low; and she goes on, rather loud, to Article Five.',
      'cover my mouth|hand over my mouth|hide my mouth|translate behind my hand|cover my mouth with my hand|speak behind my papers|hide my lips|talk behind my hand':
        'You do the next clause from behind your hand. It might be anybody’s. Half the north has got up, to see who it *is*.',
      'speak up|colonel speak up|louder colonel|speak louder|can you speak up|speak up i was reading my bribe|can’t hear you colonel|turn up volume':
        '“ARTICLE *FIVE*,” says Ruhl, in the voice that one keeps for parades. Behind the panelling somebody drops a pair of headphones.',
      'swap glass with general|swap glasses|switch glasses|change glasses|swap my glass|switch glass with general’s|trade glasses|move glasses round':
        'You change them over, under cover of a subclause. By the end of it they have been changed *back*. You would give a good deal to know by whom. The General has both hands on his orange.',
      'sexy voice|translate in sexy voice|seductive voice|really sexy voice|put on accent|funny voice|silly voice|high voice|in baby voice|do it in robot voice':
        'You do the fishing rights, in the voice. A minister runs a finger round the inside of his collar. The north would like that paragraph *again*.',
      'what currency|which currency|six noughts what currency|six noughts in what currency|six noughts in which currency though|is it dollars or pounds':
        'There’s a small sign in front of it. It’s the old money, from before. You could only spend it in a place where none of this had *happened*.',
    },
    recess: {
      'look at pen|examine pen|check pen':
        'It’s a good one. It has your name on it, in gold, and under that a *date*. It’s tomorrow’s.',
      'turn off tap|turn tap off|stop water|stop tap|hum so nobody can hear|so nobody can hear|shut off tap|close tap|turn water off|tap off':
        'You turn off the tap. It’s very quiet. He turns it on again, with one finger, as one puts the cloth back over a *parrot*.',
      'splash my face|wash my face|cold water on my face|dry my face|splash water on my face|water on my face|wash my hands|rinse my face|wet my face|wash hands too|splash water in his face|splash water':
        'It is extremely cold, and goes everywhere. When you can see again there’s a towel, held out, between two very clean fingers. He has had it *warmed*.',
      'check cubicles|check stalls|look under doors|kick open cubicles|look in stalls|anyone else here|check if we’re alone|open cubicle doors|check toilets|check if anyone else is here|hide in cubicle|see if we’re alone|look under stalls':
        'You push open the cubicles, one after another. In the last there is a man in a good suit, with a *dictionary*. “Engaged,” says the man.',
      'flush number|flush money|flush it|tear mat up|mat in toilet|burn mat|throw it away|rip up mat|flush mat|tear up number|throw mat in toilet|rip it up|tear it up|mat in sink|mat against his chest|spit in sink|tear up mat':
        'You put it down the lavatory. It goes round twice, and then under. “I do keep a *copy*,” says Brandt. “One gets so sentimental about paper.”',
      'more money|double it|not enough|want more|ask for more|seven noughts|haggle|raise price|counteroffer|negotiate|add another zero|twice as much|triple it|ask for double|make it ten million|make it 10 million|ten million|10 million|i’m worth more|make it seven|need more money|not enough money|how about ten million|more zeros|another nought|i want double':
        '“There,” says Brandt, quite gently. “And now we’re only talking about the *number*.”',
      'record him|record this|phone recording|secretly record|film him|press record|turn on recorder|start recording|record conversation|record brandt|record him on my phone|turn on my phone recorder|tape him':
        'You press the button, in your pocket. “You’ll want to be further from the *tap*,” says Brandt. “It’s the hiss that people never think of.”',
      'pee|use urinal|go to toilet|use toilet|need pee|urinal|piss|take leak|pee next to him|go into cubicle|cubicle|wee|have pee|unzip|pee on his shoes|pee on brandt':
        'You go. He waits. After a time he begins to hum, very low, to *help*.',
      'need time|think about it|not sure|sleep on it|need to think|i’m interested|interested|pretend to be interested|tell me more|maybe|i’ll think about it|give me time|i’ll consider it|need to think about it|tell you tomorrow|give me until tomorrow|consider it':
        '“*Do* think,” says Brandt. “I’d so much rather that you had thought. It lasts.”',
      'practise word|say hostage|say guest|try it out|repeat word|hostage|guest|say word out loud|say both words|hostage hostage|whisper word|practise in mirror':
        'You try it, on the tiles. They give you back *guest*; and then, a little later, *hostage*. It’s only the echo.',
      'splash brandt|throw water at him|wet his shoes|spray him|flick water|soap dispenser|soap dispenser at him|soap in his eyes|splash him|water at brandt|flick water at him|water on his suit|splash water on brandt|soap on floor|water in his face|wet his coat|squirt soap':
        'You flick water at him. It lands on the good coat, in a neat row, like *medals*.',
      'dad would be ashamed|father’s funeral|umbrella|used my dad’s funeral|my father’s funeral|what would my father say|you came to my father’s funeral|father would be ashamed|recruited me at funeral|shame on you at funeral':
        '“He had a lovely turnout,” says Brandt. “I counted. I *do*.”',
      'walk out|leave bathroom|go back to room|open door and leave|go back|walk away|turn my back|leave without word|storm out|push past him|slam door|go back to meeting|leave men’s room|walk past him|turn round and leave|walk out without word|leave without saying anything|go without word|leave without speaking':
        '“You have some soap,” says Brandt. “Just *there*.” You’re in the corridor before you put up your hand. There isn’t any. But you had to *look*.',
      'have principles|leave my sister out of this|my sister out of this|sister out of this|can’t be bought|not for sale|it’s wrong|people will die|that’s evil|immoral|you’re monster|shame on you|have integrity|report him|i’ll report you|tell him i’ll report him|i’m not for sale|not that kind of person|i’m honest|that’s wrong|people would die|start war|you’ll start war|won’t betray|not traitor|that’s treason|i’m professional|would never do that|never do that to her|do that to her|wouldn’t do that to ruhl|she trusts me|colonel trusts me|ruhl trusts me|won’t betray ruhl|disgusting|you’re disgusting|you’re evil|innocent people|won’t do it|not doing that|never do that|i’m loyal|fuck you brandt|go to hell|fuck off|shove your money|shove money up your arse|shove it up your arse|piss off':
        '“That’s why it’s *six*,” says Brandt. “The others went for four.”',
      'soap joke|you missed spot|your hands are clean now|wash them forever|lady macbeth|out damned spot|hands clean enough|still dirty|you’ve been washing for ages|blood on your hands|blood won’t come off|they’re clean|think they’re clean now|pontius pilate':
        '“*Do* you think so?” says Brandt. He holds them up to the light, the backs and then the palms; and goes back to the left one.',
      'family to feed|have family|got bills to pay|i need money|need money|have debts|got mortgage|student loans|can’t pay rent':
        '“Of course,” says Brandt. “One does it for *them*. I’ve never met anybody who did it for himself. I must have met hundreds.”',
      'grab him by tie|grab his tie|by collar|grab his collar|pull his tie|fix his tie|straighten his tie|push him against sink|push him into cubicle|shove him in cubicle|against wall|pin him against wall':
        'You have him by the tie. It comes away in your hand. It’s on a *clip*. “One learns,” says Brandt.',
      'lock door|block door|stand in front of door|lock him in|lock door so he can’t leave|won’t let him leave|lock us in|trap him|hold door shut':
        'You turn the key. He looks at it, with approval. “I generally ask them to do that,” says Brandt. “It makes it so much easier to say that we were never *disturbed*.”',
      'general is good man|he’s good man|they’re good people|peace matters|war must end|people want peace|want peace|i believe in peace|want war to end|end war|this war has to stop|enough people died':
        '“And so he *is*,” says Brandt. “They’re very nearly all good men. It’s what takes the time.”',
      'what’s your real name|real name|ask for his real name|brandt isn’t your real name|who are you really|what’s brandt short for|is brandt your real name':
        'You ask him for his real name. He has to *think*. “Gerald,” says Brandt, at last, in quite another voice; and he turns the tap on a little further.',
      'ask for receipt|receipt|in writing|put it in writing|contract please|want contract|is it tax free|tax|invoice|get it in writing|cash or cheque':
        'You ask for a receipt. He has one ready. It’s for an *umbrella*.',
      'give mat back|give it back|hand it back|throw it at him|throw mat at him|slide number back|slap mat against his chest|push it back|give money back|hand number back':
        'You push it back at him. He wipes the shelf, first, and puts it down just where it was. “I’ll leave it with *you*,” says Brandt.',
      'stare at him in mirror|look at him in mirror|look at myself in mirror|meet his eyes in mirror|look in mirror|look at myself|stare at brandt’s reflection|watch him in mirror':
        'You find his eyes, in the glass. He has been there for some time. “One does meet oneself so *seldom*,” says Brandt, “in our work.”',
      'write down what he said|write it down|take notes|make note of it|note it down|write down what brandt said|write word down':
        'You write it down, with his pen. When you look, it says *Dear Sir*. You try again. It seems only to know the one *letter*.',
      'hand him towel|offer towel|give brandt towel|pass him towel|paper towel|dry his hands|give him towel for hands|hand brandt towel':
        'He takes it, and dries each finger, and folds it so that you get back the dry side. “You’re *kind*,” says Brandt. “It’s on your file. It’s very nearly all that is.”',
      'throat is fine|nothing wrong with my throat|never get dry throat|my throat is perfectly fine|don’t have dry throat|throat feels fine|my voice is fine':
        '“*Is* it?” says Brandt, with so much concern that you swallow, to see.',
      'give you dry throat|i’ll give you dry throat|dry throat my arse|have dry throat|my throat is dry|got dry throat already':
        '“There’s no need,” says Brandt. “I’ve brought a *lozenge*.” He has it ready, in a twist of paper. It’s the flavour that you had when you were seven.',
      'don’t look happy|you look sad|you don’t like this|you look unhappy|not happy about this|you hate this too|don’t look happy about this either|you don’t want this':
        '“It’s the *light*,” says Brandt. He looks up at it. “I’ve had it changed twice.”',
      'flush all toilets|flush toilets|flush everything|turn on hand dryer|run all taps|turn on all taps|flush so nobody can listen|make noise so nobody can listen':
        'You pull all four chains. It is like the end of the world, in parts. When it has died away somebody, one floor up, can be heard to *clap*.',
      'write it down for me|write word down for me|put it on paper for me|write it with your nice pen|you write it|can you write that down':
        '“I never *write*,” says Brandt. “I only carry the pens.”',
      'check if pen is recording|is pen recording|take pen apart|unscrew pen|pen is microphone|bugged pen|check pen for bug|steal his pen check if recording|look inside pen':
        'You unscrew it. There’s a spring, and a refill, and a very small voice, saying that it does beg your pardon, but would you mind holding it *nearer?*',
      'nice haircut|that haircut|bad haircut|haircut|insult his hair|look at mirror lot|for man with that haircut|who cuts your hair':
        '“It’s so that people will *describe* me wrongly,” says Brandt. He pats it down at the back.',
      'i do menus|don’t do dictionaries|only translate menus|just menus|i do menus not dictionaries|i only do menus':
        '“Then think of it,” says Brandt, “as the *fish*.”',
      'look in his jacket|search his pockets|go through his pockets|pick his pocket|search brandt|frisk him|inside his jacket|check his coat|look through his coat':
        'You get a hand inside the good coat. There’s a photograph: a wet afternoon, an umbrella, and you. It’s much the best that anybody has ever taken. “I wondered whether you’d like a *copy*,” says Brandt.',
      'offer him mint|give him mint|have one of your mints|eat one yourself|you have one|make him eat mint|you eat mint first':
        'You hold it out to *him*. “I couldn’t,” says Brandt. “I know the man who makes them.”',
    },
    salt: {
      'look at salt|check salt|look in salt cellar|open salt':
        'There are three grains on the cloth, by your plate: two together, a gap, and then one. You didn’t spill them. In the cell blocks up there it’s how one knocks for *I heard*.',
      'tell waiter|ask waiter|soup again in hour|tell waiter warmer':
        'The waiter writes it down: the soup, the hour, the *warmer*. Then he goes and stands beside a man who isn’t a waiter, and can’t read his own writing.',
      'pass bread|offer bread|break bread|eat bread roll|eat bread|eat roll|share bread|pass wine|pour wine|pass butter|share my bread|offer wine|pass bread to other side|give bread to general|bread roll|bread basket|ask for bread|give them bread|pour them wine|pour everyone wine':
        'You break a roll, and send half of it across. It goes from hand to hand, as far as a major who can’t tell whose *side* it is on, and eats it, quickly.',
      'say it again|whisper again|whisper it again|didn’t hear me|she didn’t hear|tell her again|louder|tell her everything|tell her about my sister|my sister is in danger|they threatened my sister|threatened my sister|about my sister|tell her about money|tell her about brandt|explain more|warn her again|whisper more|tell her about bribe|tell her name|repeat it|whisper his name|they offered me money|tell ruhl everything|tell her about mat|tell her about number|tell her word|they want me to say hostage|tell her what word':
        'You begin on the rest of it, into your spoon. “And *pepper*, I think,” says Ruhl. She passes it to you, with her thumb over the holes.',
      'tap morse code|tap table|morse|signal|tap glass|napkin whisper|drop my napkin|drop napkin|bend down whisper|whisper under table|tap spoon|tap on glass|tap my spoon|tap on table|drum my fingers':
        'You tap on your glass, with a fingernail. All down the table people stop, and listen, and try to look as if they were *chewing*.',
      'write in soup|write in salt|draw in salt|spell with salt|note in bread|salt on table|finger in salt|write with salt|spill salt|draw line in salt|draw map in salt|throw salt over my shoulder':
        'You draw a line in the spilt salt. She looks at it. She moves one grain over to the other side, and then one more. A waiter comes, with great tact, and brushes away the *frontier*.',
      'raise glass|propose toast|to peace|cheers|drink to peace|toast|raise my glass|toast to peace|make toast|clink glasses|toast general|drink to soup|clink my glass|stand up for toast':
        'You lift your glass. So does everybody. Then they wait, to hear what it’s *to*. “Soup,” you say. It’s carried.',
      'compliment soup|good soup|delicious|soup is good|thank cook|lovely soup|nice soup|tell them soup is good|great soup|love this soup|compliments to chef|tasty soup|soup is great':
        '“It’s the only clause without a *footnote*,” says Ruhl.',
      'spill soup|drop spoon|choke on soup|spit out soup|choke|cry into my soup|cry in soup|sob into soup|pretend to choke|soup is poisoned|spill soup on general|fake choking|gag|spill my soup|choke on potato|choke on bread|choke to break up dinner':
        'You choke. Eleven people put down their spoons, and look at the soup; and then, one after another, at the *cook*.',
      'talk about weather|make small talk|nice weather|chat about weather|small talk|make conversation|change subject|talk about football|compliment weather|talk loudly about weather|pretend to chat|talk to general about weather|laugh loudly':
        'You remark on the weather, in both languages. There’s a short silence, while each side makes sure that it hasn’t been given *less* of it.',
      'look around for spies|check if anyone heard|look around table|did anyone hear|look around|look over my shoulder|check who’s listening|check nobody heard|make sure nobody heard|watch waiter|look at waiter|brandt watching|check if brandt is watching|see if brandt is watching|look for brandt|look round table|look at other guests|watch door':
        'You look round. By the door there’s a man with a napkin over his arm, and very good shoes. He isn’t a waiter. Nobody has *liked* to say so.',
      'be careful colonel|be careful|good luck|take care ruhl|take care colonel|watch your back|stay safe|look after yourself|don’t walk out|please don’t walk out|stay at table|don’t leave|stay whatever happens|don’t walk out tomorrow|whatever happens stay':
        '“I *never* leave before the cheese,” says Ruhl.',
      'more time|lot more time|yes lot more time|a lot more time|needs more time|needs time|yes time|agree it needs time|needs more salt|could use more time|it needs pepper|yes it needs time|needs butter|needs garlic|maybe it needs|it needs love|agree needs time|needs cream|bit bland|bit salty':
        '“It does,” you say. “It *ought* to be off the heat by ten.” Her spoon stops for about as long as it takes to count the guards.',
      'throw bread|throw bread roll|food fight|throw bread at general|flick pea|throw roll|bread roll at general|catapult bread|throw potato|bread at brandt':
        'You throw a roll. There’s a silence like the one before a war. Then the General picks it up, looks at it, and butters it; and passes *half* of it back.',
      'eat like nothing happened|eat my soup like nothing happened|carry on eating|eat quietly|keep my head down|eat my soup and look stupid|eat my soup|eat soup|look stupid|look innocent|slurp soup|eat soup and look innocent':
        'You go on eating. So does she. Nobody else at the table has dared to; and so, one after another, they *do*.',
      'write on napkin|write note|pass note|napkin note|slip her note|write message on napkin|pass her note|write hostage on napkin|write it down for her':
        'You write it on your napkin, and pass it with the rolls. The Colonel wipes her mouth on it. When it comes back there is soup under one word, as there might be by *accident*.',
      'touch her foot|kick her under table|foot under table|nudge her|foot on hers|my foot on hers|footsie|tap her foot|tap my foot against hers':
        'You tap on her foot with yours: twice, and once. It’s tapped back. It is some time before you see that the Colonel has both of hers under her own *chair*.',
      'wink at her|wink at ruhl|wink at colonel|wink|nod slowly|nod|blink twice|blink|give her sign|raise eyebrow|raise my eyebrows|point with my eyes':
        'You shut one eye. All down the table people look at one another; and then, on the whole, they *nod*.',
      'pass pepper|pass her pepper|give her pepper|offer pepper|pass pepper too|add pepper|add some pepper|pepper|pass ruhl pepper|ask for pepper':
        'She unscrews the top, and looks in, and takes out something the size of a peppercorn. She puts it among the flowers, where it will have company. “*Now*,” says Ruhl.',
      'knock over wine|spill wine|spill my wine|knock over my wine|knock over my wine so everyone looks|knock wine so we can talk|tip over wine|upset wine|drop wine glass':
        'It goes the length of the table, and eleven napkins go after it. For as long as that takes there’s nobody between you and the Colonel. “*Careful*,” says Ruhl. It’s the best talk that you have had.',
      'who stopped chewing|watch who stopped chewing|watch who stops eating|see who reacts|watch their faces|see who stopped eating|look for reactions|who looks up':
        'Ten of them go on. One has stopped, with his cheek full. He puts up a finger, takes something small out of his ear, and shakes the soup out of it.',
      'take salt back|take back salt|reach for salt|ask for salt back|get salt back|get up and take salt back|grab salt|salt please':
        'You ask for it back. It comes by way of both delegations, and everybody has taken a *pinch*. Nothing else has been across that table and home again in nine days.',
      'bit of honesty|it needs honesty|honesty|needs truth|wants bit of honesty maybe|needs bit of truth|missing honesty|it needs trust':
        '“One puts that in *last*,” says Ruhl. “It goes off.”',
      'she understood|she understood me|she understands|thank god she understood|she speaks it|she knows language|she got it|she heard me':
        'You bend down, so that nobody shall see your face. It’s there in the soup, the wrong way up, and it is *beaming*.',
      'eat something|you should eat|colonel you should eat|eat ruhl|have something to eat|had nothing all day|eat your soup colonel|eat up colonel|you need to eat ruhl':
        'She takes three spoonfuls, one after another, like somebody who has been told to. “That was for *them*,” says Ruhl. You don’t ask; but for a moment she looks as if they had finished their plates.',
      'translate soup|translate what she said|translate what she said about soup|word for word|translate colonel’s remark|translate it for table|interpret soup':
        'You give it to the table, word for word: *it needs something; time, perhaps*. The General’s spoon stops. By the cheese it has been typed, in two columns, and is called *Annex C*.',
      'terrible soup|bad soup|soup needs chef|soup is disgusting|worst soup|awful soup|hate soup|soup is horrible|complain about soup|send soup back':
        '“Don’t *say* so,” says Ruhl. “It’s the only thing that either side has been got to swallow.”',
      'say rude thing|say very rude thing in it|something rude|swear in it|dirty word in our language|rude joke in her language|say something filthy|see if she laughs|make colonel laugh':
        'You say the worst that you know in it. The Colonel breaks her bread. It’s the man *behind* her who has gone pink; and so now you know of a third.',
      'ask general if he wants salt|offer general salt|salt for general|pass salt to general|give salt to other side|general would you like salt|ask general if she’d like salt':
        'You send it over. The General shakes a little on to the back of his hand, and looks round, and *licks* it. You had never thought of him as having been nine.',
      'kick brandt|kick him under table|kick brandt under table|kick general under table|kick someone under table|kick spy|kick man opposite':
        'You kick out, under the cloth. Nobody so much as blinks. But with the fish there comes a small card, on a plate. *Ow*, it says, in a very good hand.',
      'ask waiter|ask waiter how long next course takes|call waiter|more soup please|ask for menu|what’s next course|ask for dessert|order dessert|ask for next course':
        'You ask, quite loud, how long the next course will be. The waiter looks to the one side, and then to the other. It has been agreed on, he says, in *principle*.',
    },
    boy: {
      'look in his pocket|look in cardigan pocket|search his pocket|search cardigan|check his pockets':
        'A pencil; a grandmother, on a photograph; and a card with a number on it. It has six noughts. It’s the same *handwriting* as yours.',
      'it was brandt|brandt offered you|brandt again|it’s brandt|was it brandt as well':
        '“He told me that he was called *Left*,” says the boy. “That’s what they call me. I thought it was so friendly.” He offers you a mint. He has kept it in a handkerchief, as evidence.',
      'wipe blood|tissue|ice|first aid|plaster|clean him up|hand him towel|give him towel|wet towel|towel|draw him hot bath|hot bath|run him bath|stop bleeding|tilt head forward|pinch nose|ice on his nose|clean blood|give him tissue|clean his face|wipe his face|bandage|ice from minibar|clean his nose|look at his nose|look at that nose|check his nose|wash his face|get ice|first aid kit|wet flannel|give him tissues':
        'You sit him on the edge of the bath, and do it properly. He holds still. “You’re very *literal*,” says the boy, through the flannel. In your profession there is no higher praise.',
      'blanket round him|give him tea|make him tea|give him whisky|pour us both whisky|pour us drink|both whisky|whisky|minibar|offer him drink|hot chocolate|give him food|make tea|offer him whisky|blanket|wrap him in blanket|lend him my pyjamas|my pyjamas|lend him pyjamas|offer tea|peanuts|give him water and blanket|room service|order room service|open minibar|hot drink|pour him drink|give him something to eat|offer him food':
        'You open the minibar. He has the peanuts. He reads you the packet, in four languages. In one of them they are *brave*.',
      'hug boy|it’ll be alright|tell him it’ll be alright|it will be alright|big hug|give him big hug|you poor thing|poor boy|poor kid|poor thing|oh you poor boy|sweetheart|hug him|hold him|pat his back|comfort him|hand on shoulder|arm round him|arm round boy|put my arm around him|hand on his shoulder|hold boy|hug poor boy|calm him down|pat boy on back|hold his hand|tell him it’s ok|it’s ok':
        'You put an arm round the cardigan. He goes on laughing for a bit. Then it’s the other thing. It was only half a second *behind*.',
      'laugh with him|laugh too|giggle|start laughing|laugh|laugh as well|burst out laughing|can’t stop laughing|laugh with boy':
        'You begin, too. It’s the same thing, at the same time, for both of you. That has not happened to either of you since *school*.',
      'knock back|knock on wall|tap on wall|knock twice|listen at wall|ear to wall|knock|tap wall':
        'You knock on the wall, twice, though he’s on this side of it now. After a moment somebody knocks *back*.',
      'turn on shower|run tap|turn on tv|turn off lamp|lights off|turn off light|radio on|put some music on|music on|on tv so nobody can hear|tv on|telly on|put telly on|tv|put tv on loud|put on tv|close curtains|run shower|put shower on|shower on|turn on television|turn on hairdryer|turn tv on loud|turn up tv|play loud music|turn on tap|turn on radio|run bath|make noise so nobody hears|turn up radio|talk quietly|keep voice down|whisper':
        'You turn on the shower, and the television, and the thing for drying hair. “That’s better,” says the boy. “*WHAT?*” you say.',
      'lock door|pull him inside|pull him in|get him inside|quick inside|come inside quick|check corridor|look in corridor|peephole|were you followed|chair under door|check he wasn’t followed|look through peephole|check hallway|lock door behind him|look down corridor|barricade door':
        'You put your eye to the peephole. At the end of the passage there’s a man on a gilt chair. He’s watching the *boy’s* door, and has got to the last page of his newspaper.',
      'swap clothes|swap places|swap jobs|switch places|i’ll be you|try on cardigan|nice cardigan|wear his cardigan|steal his cardigan|steal cardigan|take cardigan|swap seats|like your cardigan|swap sides|wear cardigan|be each other|trade places|pretend to be each other':
        'You try on the cardigan. He sits up, in your dressing gown, and says *whereas*. “I’ve got your breathing,” says the boy, rather shocked.',
      'run away together|let’s run|run tonight|could run tonight|we could run tonight|escape together|leave tonight|take train|steal car|we should run|let’s escape|get out tonight|run away|let’s get out of country|flee|let’s run away|we could run|leave country|catch train|we should escape|flee country|go to airport':
        '“There’s a train at four,” says the boy. “I looked it up.” He thinks about it. “It goes to the *front*.”',
      'me too|they got to me too|got to me too|they got me too|brandt asked me|same here|got same offer|i was offered money|show him pen|compare pens|show him mat|six noughts|they offered me money|show boy mat|show him number|offered me million|they tried to bribe me|i got one too|they offered me millions|bribed me too|same thing happened to me|tell him about brandt':
        '“*Six?*” says the boy. “I only thought to ask whether there was a lift.”',
      'tell him my favourite word|favourite word|play word game|plays chess|play chess|play cards|teach him word|word game|teach boy word|swap words|teach him swear word|teach me word|teach me swear word|best word|learn word from him|most beautiful word':
        'You tell him the word that you like the best. He hasn’t one for it. He gives you *two*, and holds his hands a little way apart, so that you can see where it would go.',
      'take my bed|sit on bed|tell him to sit on bed|sit down on bed|bed|let him sleep|sleep here|have bed|get some rest|you can sleep here|stay here tonight|stay night|give him bed|sleep in my bed|stay here|stay tonight|sleep on sofa|you should sleep|stay with me|safe here|you’re safe here|you can stay here|have my bed':
        'You say that he can have the bed. He lies down on the very edge of it, like a *footnote*.',
      'you’re brave|brave boy|that was brave|proud of you|you did right thing|tell him he’s brave|that took courage':
        'You tell him that he’s brave. He tries it, first in the one and then in the other. “In mine it also means *foolish*,” says the boy. He seems very pleased with both.',
      'how is his grandma|ask about grandma|ask about his grandmother|his grandma|your grandma|call your grandmother|grandmother|ring your grandma|miss your grandma|ask about his family':
        '“She thinks that I’m in *hotels*,” says the boy. He looks round: the lamp, the trouser press, the picture of a bridge. “It’s not even wrong.”',
      'just say what they mean|let’s say what they mean|let’s do that|do it|yes let’s do that|good idea|great idea|brilliant idea|what if we did|why not|let’s do it|say what they really mean|i like that idea':
        '“You first,” says the boy. You open your mouth. So does he. It’s extraordinary how long it can take two people who do nothing else to say *we’re tired*.',
      'thank you for telling me|thanks for coming|glad you came|thanks for telling me|thank boy|thank him|thanks for trusting me|thank you for coming|thank you for trusting me|glad you’re here':
        '“You’re welcome,” says the boy. He has said it for so many other people that he looks round, to see whose it *was*.',
      'hide him|hide in wardrobe|hide him in wardrobe|hide boy|hide him in bathroom|hide under bed|hide him under bed|hide in bathroom':
        'You put him in the wardrobe. There’s a pause. “There is an ironing board in here,” says the wardrobe, “and it’s *humming*.”',
      'search cardigan|search his cardigan|check cardigan for microphone|search his cardigan for microphone|check him for wire|search boy|pat him down|empty his pockets|search him|check for bug':
        'You go through the cardigan: a tram ticket, a conker, and a loose button. “The conker’s mine,” says the boy. You both look at the *button*.',
      'could be trap|you could be trap|you could be trap you know|is this trap|are you trap|are you spying on me|you might be spy|how do i know you’re not spy':
        '“I did think of that,” says the boy. “I thought, *perhaps I am*. Nobody would have *told* me.”',
      'before they miss you|go back before they miss you|they’ll miss you|they’ll notice you’re gone|someone will notice|won’t they miss you|they will look for you':
        '“They count me at six,” says the boy. “Before that I’m *furniture*.”',
      'you’re nineteen|too young|just kid|you’re just kid|you shouldn’t be in this|shouldn’t be here|so young|should be at school|should be at university|nineteen shouldn’t be in this':
        '“I *am* at university,” says the boy. “This is my year abroad.”',
      'chocolate off my pillow|give him chocolate|pillow chocolate|share chocolate|chocolate|give him chocolate off my pillow|offer him pillow chocolate':
        'It’s the one from your pillow, with the hotel on it. He bites it in two, and gives you back the half with the *door*.',
      'we’d be shot|shot by lunch|they’d kill us for that|terrible plan|bad idea|stupid plan|too risky|we’d be shot by lunch|nice plan very honest':
        '“Yes,” says the boy. For the first time he looks almost rested. “But it would be in the *minutes*.”',
      'make him say word|hear him say word|ask him to say word|say it for me|say word boy|hear how he says it|i want to hear how he says it|say it boy':
        'He says it, very low, and puts a hand to his own throat. “That bit isn’t *mine*,” says the boy. “There’s a place where he always stops. I’ve caught it, like a cold.”',
      'go through my notes|teach him trick|give him advice|tip for interpreting|give him tip|teach him how to stay calm|advice from older interpreter|secret of job':
        'You tell him the only thing that you know: look at the *water jug*. He writes it on his hand. “I look at your ears,” says the boy. “They go red before a *no*.”',
      'got somebody of yours|have they got somebody of yours|have they got somebody|they have your family|did they take someone of yours|have they got your family':
        '“A *cat*,” says the boy. “They sent me a photograph. It has put on weight.”',
    },
    sister: {
      'call ruhl|ring ruhl|tell ruhl|call colonel|phone ruhl|tell colonel':
        'She’s in the passage before you have put down the receiver, in a dressing gown with a *crease* in it. “Which street?” says Ruhl. You tell her. She doesn’t write it down. She goes to find somebody who owes her a door.',
      'they’re making you read|you’re reading|someone is making you read|you’re being forced':
        '“What an *idea*,” reads your sister. The page had that on it. They’d thought that you would say so.',
      'run to brandt’s door|phone against brandt’s ear|tomas did you know|brandt did you know|take phone to brandt|wake brandt':
        'He has the door open before you’ve knocked, and is dressed. He listens, with his eyes shut. “I was told that she’d be *out*,” says Brandt. You have never before heard him use the wrong tense.',
      'talk in our language|reply in secret language|answer in our language|secret language|use our language|speak our language|say it in our language|answer in secret language|reply in our language|our secret language|use secret language|talk in secret language|answer in code|speak in code|code word|reply in code':
        'You answer her in it. You are out of practice. You have told her to be brave, and also, you rather think, that she’s a *wheelbarrow*.',
      'be brave|tell her to be brave|tell sister be brave|tell her to hide|on my way stupid|it’ll be ok|hold on|stay strong|i’ll save you|don’t worry|going to find you|we’ll find you|i’ll rescue you|i swear|stay calm sis|i promise i’ll find you|everything will be ok|you’ll be fine|i will find you|i’ll find you sis|we’ll find you sis':
        '“There’s no *hurry*,” she reads. And then, not reading: “There’s a *bit*.”',
      'tell ruhl blue door|write address|street name on napkin|write street name|write down street name|tell colonel where|tell ruhl where she is|ruhl note|show ruhl address|write it down for ruhl|blue door ruhl|tell ruhl|ask ruhl for help|ruhl help|signal to colonel|signal to ruhl|signal colonel|look at colonel|look at ruhl|ruhl my sister|ruhl help my sister|write blue door|write on my hand|note for ruhl|tell colonel|ask colonel to help|ruhl they have my sister|write down blue door|pass ruhl note|show ruhl note|ruhl please help|ruhl send soldiers|send someone to blue door|run to ruhl|run to colonel|run to ruhl and tell her|run to colonel she speaks everything|find ruhl':
        'You write two words on the pad, and turn it round. “What a good *blue*,” says Ruhl, to nobody. She asks the young man at the door whether he’s fond of walking.',
      'hang up|slam phone|throw phone|put down phone|put phone down|smash phone|drop phone|end call|redial|call back|ring back|call her back':
        'You don’t put it down. You stand and hold it, after the click. It is still a little warm from her *voice*.',
      'hit brandt|grab brandt|slam him on wall|slam him against wall|slam brandt against wall|shout at brandt|you bastard|give her back|let my sister go|beg them to let her go|beg them|punch brandt|strangle brandt|threaten brandt|release her|brandt let her go|i’ll kill you brandt|slap brandt|scream at brandt|grab him by throat|brandt you bastard|free my sister|find brandt|go find brandt|pin him to wall|pin brandt to wall|let her go|let her go or i’ll say nothing':
        '“I’m every bit as upset as you are,” says Brandt. He’s holding out a *mint*. His hand is quite steady.',
      'listen to background|listen carefully|background noise|listen for clues|trace call|listen|try to hear where she is|any sounds|listen closely|sounds in background|listen to noises|hear background|try to trace call|ear to phone|what can i hear':
        'You press it to your ear. There’s a tap; a chair; and, quite close to her, somebody who’s *snoring*.',
      'make her laugh|tell her joke|call her stupid|insult her|you’re stupid too|shut up stupid|joke with sister|say something silly|something silly|joke|you’re stupid|tell sister joke|tease her|you’re idiot|call her idiot|stupid yourself|love you stupid|you still owe me|owe me money':
        '“You still owe me a hamster,” you say. There’s a silence, in which a man with a script is looking for the *hamster*.',
      'cry|i’m crying|start crying|tears|sob|fall on my knees|fall to my knees|knees|try not to cry|keep my voice steady|voice steady|don’t cry|hold back tears|fight back tears|voice breaks':
        'You don’t make a sound. Nor does she. You have each always been able to hear the other *not*.',
      'keep her talking|stall|ask about weather|ask her about dinner|what’s for dinner|ask about cat|yes no question|ask her to describe view|ask what she ate|ask what she can see|describe view|ask about her day|stay on line|pretend everything’s fine|act normal|pretend everything is fine|keep them on line|ask about plants|ask her about view':
        'You ask whether she has watered the fern. “*Twice*,” she reads. There has never been a fern.',
      'i’ll do it for her|do whatever they want|i’ll say hostage|i’ll do it|agree to everything|i’ll do anything|they win|take deal|i’ll say whatever they want|have to do it|don’t hurt her i’ll do it':
        '“*Stupid*,” says your sister, very fondly, before you have got to the end.',
      'look for blue door|go to blue door|run to her|get taxi|go find her|get my coat|run there|drive there|go there now|go save her|blue door|go rescue her|rescue mission|find blue door|call taxi':
        'You have your coat half on. There’s a man holding the other *sleeve*. He only wants to help. He’ll be wanting to help all the way down the stairs.',
      'love you|kiss down phone|blow her kiss|blow kiss|miss her|tell her i miss her|i miss you|tell her i love her|love you sis|i love her|tell sister i love her|love you so much|i love you sis':
        '“*Ugh*,” says your sister. It isn’t on her sheet. You can hear somebody turn it over, to *see*.',
      'ring boy next door|call boy for help|ask boy next door|knock on boy’s wall|get boy to help|tell boy next door|ask other interpreter for help':
        'You knock on the wall, three times. After a moment there are three back; and then a fourth, which may be somebody looking for his *shoes*.',
      'note time|note time and number|note number|write down number|check number on phone|caller id|look at number|write down time|check caller id|what number is calling':
        'You put down the time, and then the number. It begins like any other. Then come six *noughts*.',
      'lovely day here too|wear red shoes|wear your red shoes|red shoes|put on your running shoes|lovely day here wear red shoes|put your trainers on':
        'There’s a pause. “I’ve got them *on*,” says your sister. A heel goes down, very softly, like the heel of somebody who is getting up from beside somebody asleep.',
      'you got kidnapped|you’re one who got kidnapped|don’t call me stupid you got kidnapped|who’s stupid now|how did you get kidnapped|stupid enough to get kidnapped':
        '“I was *gardening*,” says your sister, in quite her own voice. A page is turned, rather sharply, on her behalf.',
      'put one of men on|put them on|let me speak to them|speak to men|talk to kidnapper|put him on phone|put one of polite men on|put one on|pass phone to them|let me talk to your captors':
        'There’s a hand over the phone, and some whispering. “Hello?” says a man. He seems to be looking for the place. Nobody has written him any *lines*.',
      'do right one promise|i promise|i’ll do right one|i’ll do right thing|do right thing|i’ll do right one i promise|promise i’ll do right thing|i’ll get it right':
        '“You said that about the *tent*,” says your sister. There’s a rustle. It wasn’t in the script, and somebody is putting it in.',
      'tell mum hi|say hi to mum|tell mum i say hi|love to mum|tell mum i love her|tell dad hi|hi to mum means hang on|say hi to dad':
        '“I’ll *tell* her,” says your sister. Then come three small knocks, on the phone. It’s what your mother used to do, on the roof of the car, when you were both to stay where you were.',
      'wake other one|wake other one up|wake sleeping man|wake him up|shout to wake him|wake other one up with joke|scream to wake them':
        '“*Don’t*,” says your sister. “He has only just stopped telling me about his knee.”',
      'recording of call|record call|record this call|ask for recording|play it back|record phone call|ask for tape|get tape of call':
        '“There are *four*,” says Ruhl. “I should ask for the northern one. They’ve the better machine.”',
      'bad line|it’s bad line|you’re breaking up|line is bad|can’t hear you|say that again sis|speak louder sis':
        '“I said that it’s a LOVELY *DAY*,” says your sister, with all her heart; and under it, this time, you can hear a tram turn left.',
      'steal keys|tell her to steal keys|steal sleeping guy’s keys|get his keys|take keys from sleeping man|grab his keys|tell her take keys':
        '“It’s a lovely day *for* it,” she reads, a great deal too slowly. Behind the words, by inches, something goes *chink*.',
      'what mum used to say|ask what mum said|remember what mum said|code for exits|ask her what mum used to say|mum’s old saying|what did mum always say':
        '“*Wash behind both*,” says your sister. So there are *two*; and one of them is at the back.',
      'double what they’re paid|i’ll pay them|pay kidnappers|bribe them|offer them money|bribe men|double whatever they’re paid|tell men i can double|pay them off|i have mat with six noughts|double paid mat six noughts':
        'You name a sum, down the phone, with all its noughts. There’s a silence. Then, further off, one man can be heard to ask the other what *he* is getting.',
      'always brave one|you were always brave one|you’re braver than me|always braver|you always were brave one|i hate that you’re brave|you’re so brave sis':
        '“I was the *loud* one,” says your sister. “You’re thinking of the dog.”',
      'hum car song|hum our song|sing car song|song from car|hum car song so she knows|sing our song|hum so she knows|sing song from when we were six':
        'You hum it: the one about the bus. She comes in at the bend, where she was always sick. Somebody tells her to stop it. Then somebody else, a long way from the phone, goes on to the *chorus*.',
      'have they hurt you|have they hurt her|hurt you sis|they hurt you|if they’ve hurt you':
        '“They’ve been so *polite*,” she reads. And then, very fast: “*One of them begged the door’s pardon.*”',
    },
    last: {
      'hand on general’s sleeve|touch general’s sleeve|touch general|hold general’s arm':
        'Everybody looks at your hand. So does the General. “My granddaughter does that,” says the General. Nobody can find it in the *agenda*.',
      'say nothing|say nothing at all|stay silent|keep quiet|don’t speak|shut my mouth|zip my lips|close my mouth|silence|don’t say anything|not say anything|keep my mouth shut|don’t translate|stay quiet|cover my mouth|won’t translate|refuse to translate|not translating|hand over my mouth|won’t say it|refuse to speak':
        'You say nothing. It’s a very clear nothing. On both sides of the table they begin to write it *down*.',
      'look at ruhl|look at colonel|eye contact with ruhl|ruhl help|look to ruhl|nod to ruhl|glance at ruhl|smile at ruhl|turn to ruhl|search ruhl face|look ruhl in eye|let ruhl answer|let colonel answer|ruhl you answer|let her answer|hand over to ruhl|let ruhl speak|turn to colonel|ruhl what do i do':
        'You look at the Colonel. She’s looking at the General. It’s how one looks at somebody who is *talking to one*.',
      'look at brandt|glare at brandt|wink at brandt|middle finger to brandt|smile at brandt|stare at brandt|flip off brandt|glance at brandt|flip brandt off|look at brandt and smile|look brandt in eye':
        'You look at Brandt. He has uncapped his pen. You have only once seen him look so very *sorry*, and it was raining.',
      'ask him to repeat|pardon|repeat that|say again|repeat please|could you repeat|ask general to repeat|ask general what he means|ask him again|say that again|ask for clarification|come again|didn’t hear that|ask him to say it again|i didn’t catch that|excuse me|clarify|ask him to explain|explain|ask general what he meant|what did you mean|which did you mean|ask which he meant|what he meant|repeat that slower|ask general to repeat that slower|with his hand on his heart|kindly repeat that':
        '“*Pardon?*” you say, in his own language. The General puts two fingers to his throat, where the catch was. He looks as if he would like to *know*.',
      'say banana|soup|say soup|bless you|say bless you|gesundheit|say orange|say fish|say something random|say lunch|say potato|banana|potato|say peace|peace|orange|say something else|make up word|say cheese|penis|pizza|say pizza|tea|lunch|say tea|coffee|say lasagne|wrong word entirely':
        'You say it. Eleven people look down at the agenda. Nobody likes to say that it isn’t *on* there.',
      'repeat word|say it in whisper|whisper it|whisper word|say same word|say it in his language|leave it untranslated|say original word|repeat exactly|say it exactly way he said it|exactly the way he said it|say it in northern|repeat what he said|repeat his word|same word in northern|repeat word in northern|repeat northern word|say word exactly as he did|repeat it in northern|use original word|say it exactly|say general’s own word|general’s word untranslated|say his own word untranslated|own word and sit down':
        'You say it just as he did: four syllables, and the catch. It goes out to the middle of the table, and lies there, and nobody *picks it up*.',
      'stand up|shake his hand|walk to general|hug general|go to general|smile at general|look general in eyes|look general in eye|general in eyes|look him in eye|look into his eyes|nod to general|bow to general|take his hand|hug him|walk round table|hold general hand|go over to general|get up|hug old man|touch his hand|stand|walk over to general':
        'You stand up. An interpreter doesn’t. There’s a long rustle, of people looking for the *paragraph*.',
      'i can’t|shake too much to speak|i shake too much to speak|voice is shaking|don’t know|can’t decide|not ready|need time|too hard|don’t make me|can’t choose|i don’t know|need to think|can’t do this|i can’t do|give me second|hesitate|i’m not sure|i’m scared|can’t do it|freeze|give me moment|one moment please|just moment|panic|i’m not ready':
        '“Take your *time*,” says Ruhl, aloud, exactly as one asks for the salt.',
      'think of sister|think about my sister|remember my sister|do right thing|close my eyes|think of my sister|do right one|remember what she said|shut my eyes|right one stupid|for her':
        'You shut your eyes. You hear it quite plainly, in a language that has forty words. *Stupid*, it says.',
      'run out|storm out|pull fire alarm|fire alarm|leave room|run|run away|set off fire alarm|run out of room|shout fire|press fire alarm|walk out':
        'You get as far as the fire alarm. It’s extremely loud. Nobody moves. “Is that the *peace?*” says somebody, in a low voice.',
      'expose brandt|point at brandt|he bribed me|brandt bribed me|i was bribed|kidnapped my sister|accuse brandt|brandt paid me|someone paid me|tell everyone about brandt|tell them about brandt|they have my sister|that man bribed me|brandt is traitor|scream traitor|traitor|shout traitor|arrest brandt|arrest that man|tell them i was bribed|he has my sister|tell them about bribe|denounce brandt|he offered me money|tell them he bribed me|tell them about mat|tell them both about mat|tell them both about mat and noughts|about noughts|tell them about number':
        'You point. Everybody looks at Brandt. Brandt looks, with mild interest, *behind* him.',
      'deep breath|take breath|clear my throat|cough loudly|cough|breathe in|take deep breath|breathe|open my mouth|start to speak|lick my lips|inhale':
        'You breathe in. So does the whole *treaty*.',
      'eat orange|take orange|orange from general|take half orange|accept orange|share orange|piece of orange|take other half|take half of orange':
        'You put out a hand, across the line. There’s a piece of orange in it. It’s *warm*: he has been holding it since he stood up.',
      'look at boy|look at boy across table|look at other interpreter|look at interpreter opposite|what does boy’s face say|nod to boy|watch boy|smile at boy|look at general’s interpreter':
        'You look across, to where somebody sits as you sit, with his mouth a little open. He’s breathing in. It’s the oldest habit that you have: you breathe *out*.',
      'drop my glass|drop glass|smash glass|knock glass over|spill water|drop my glass to buy second|knock over water|spill my water|throw glass':
        'It goes off like a shot. Nobody ducks. They have all turned round, quite white, to see whether it was *theirs*.',
      'faint|fall off chair|fake heart attack|pass out|collapse|fake faint|faint beautifully|faint gracefully|fall on floor|drop to floor|swoon':
        'You go down, rather well, and lie there. Nobody comes. When you open one eye they are all leaning over the table, to get a better view of your *mouth*.',
      'sneeze|fart|burp|vomit|loud fart|hiccup|achoo|throw up|fart loudly|burp loudly|my stomach rumbles':
        'That is what comes out. There is a long and dreadful pause. Then the man opposite says it to the General, half a second behind, and as *exactly* as he can.',
      'both tired|you’re both tired|they’re both tired|everyone’s tired|he’s tired|all tired|you’re all tired|both of you are tired|tell them they’re tired':
        'An interpreter doesn’t say such things. You say it to the water jug. On either side of it, very slowly, people let go of their *shoulders*.',
      'look at each other|look at someone else|stop looking at my mouth|stop staring at my mouth|everyone look at each other|look at someone else’s mouth|everybody look at someone else':
        'You say so, in both languages. For as long as a match burns, they do. It’s *terrible*. Two of them have the same nose.',
      'read number aloud|say number|read number out loud|read mat aloud|say six noughts|say number instead|read number as translation|read out number':
        'You read it out, with all its noughts. There’s a stir. On either side of the table somebody has asked, very low, whether that is *money*, or men.',
      'mime it|act it out|mime word|charades|use sign language|do it with my hands|draw it|mime answer|show it with hands':
        'You do it with your hands: a house; somebody coming in; a chair. Both sides are nodding. Then you get to the *door*, and have to stop, and look at your own hand.',
      'pour water for both|same jug|pour general water|pour them both water|water for general|pour water out of same jug|pour water for general and her|fill their glasses':
        'One jug, and two glasses. Each of them waits for the other to drink. It goes on for so long that they end by doing it at the *same time*.',
      'say you have lovely eyes|he says you have lovely eyes|he wants to go home|says you’re beautiful|he loves you|say he’s sorry|tell her he’s sorry|general says sorry|he says he’s sorry|he says he wants to go home':
        'You give them that. It isn’t what he said. The General has enough of your language to know it. He goes red, all the way up from the medals; and he doesn’t *correct* you.',
      'cry|i’m crying|start crying|tears|burst into tears|sob|my eyes fill|cry in front of everyone':
        'You don’t make a sound. It only runs down. On both sides of the table they look at it, and at one another. It’s the first thing out of you in nine days that nobody has had to wait for.',
    },
  },
};
