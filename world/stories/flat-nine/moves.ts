/*
 * Holds set replies to things a player might type, as plain data with no logic of its own. Each
 * key packs several wordings of one move, separated by |, and its value is the single passage that
 * answers them all. The replies under tale sit outside any scene, while scenes keeps a separate
 * table for each named scene. The same wording can stand in more than one table with a different
 * answer: "tear note" is in both opening and ten. The import is type-only, so the shape is checked
 * at compile time and nothing is loaded for it at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * To the language each key is one whole string, so the compiler reports two identical keys in a
 * table but not one phrase shared by two different keys; search the table before adding a wording.
 * "dial 999|call 999|911" is three phrases but one property. Phrases are lower case and often drop
 * articles, as in "open front door". Apostrophes are the curly ’ in keys and replies alike: a
 * straight one would end the single-quoted literal, and even escaped it is a different character.
 * Asterisks around a stressed word, as in *taps*, are part of the stored reply.
 */
export const flatNineReactions: StoryReactionsToPlayer = {
  tale: {
    'shout help|yell for help|scream for help|somebody help':
      'You scream. It is a good one. Somewhere above you a window is shut, with tact, and somewhere below you another is opened.',
    'i’m scared|i’m frightened|this is creepy|i’m shaking|freaking out|i’m shitting myself|so freaked out|scared shitless|so creepy|really creepy|i’m creeped out|spooky|i don’t like this|bricking it|feel sick|shaking|i’m so scared|heart pounding|want my mum|scared agnes|afraid agnes|i’m freezing|so cold':
      '“Count something, dear,” says Agnes. “I do the *taps*. There’s only the one, so I’m generally quite calm.”',
    'i’m lonely|feel alone|i live alone|all alone here|no friends':
      '“Well, we’re *both* up,” says Agnes. She says it so simply that you look round for the second chair.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my husband died|my grandad died|miss my grandad|miss my mum|miss my dad|miss my gran|he died|she died|lost my dad|dad passed|passed away|mum passed away|dad passed away last year|gran passed away|lost my mum':
      'For once nothing drips. “And did they have somebody *with* them, dear?” says Agnes. She waits for the answer as if she had all night, which she has.',
    'sing song|sing to agnes|hum tune|start humming|hum song|start singing|whistle':
      'You sing the only thing that you know all of. The pipes come in underneath, a third lower. They know the second verse.',
    'dance|dance with agnes|do little dance|start dancing|twirl|do twirl|spin round':
      'You do four steps of it. Three of them squelch. “*Slow*, slow,” says Agnes, dreamily. “Now, you’d have had to mind the lampshade.”',
    'tell joke|knock knock|make agnes laugh|crack joke':
      'You say *knock, knock*. Everything in the building stops. “Oh, I shouldn’t *start* that, dear,” says Agnes.',
    'selfie|take picture|film this|record this|post on tiktok|take selfie|selfie with phone|take video|film agnes|tweet|post online|instagram|put it on instagram|take pic|pic|get photo':
      'You take it. There you are, with your thumb up. There are eight other thumbs.',
    'google it|search online|google agnes|look up online|check internet|google building|google larkspur|google flat nine|search larkspur court':
      'You look it up. There is one bar of signal, and one result. It is a review. *Lovely staff*, it says. *They keep coming.*',
    'call my mum|text mum|ring home|phone friend|call my wife|text boyfriend|text my girlfriend|call my husband|call my boyfriend|call my girlfriend|ring my husband|phone my wife|ring my dad|phone my sister|text my friend':
      'It rings twice. “Hello, dear,” says Agnes. “I’ve told them that you’re *working*.”',
    'dial 999|call 999|911|emergency services|ring ambulance':
      '“Which service do you require?” says a woman. You say that you don’t know. “No,” she says. “Nobody does, from *there*.” And she tells you the time.',
    'make her tea|make agnes tea|offer cuppa|bring agnes tea|fancy cuppa':
      '“Two sugars,” says Agnes, at once. “And one for each of the *boys*. They do like to be asked.”',
    'give agnes biscuit|offer biscuit|eat biscuit|give agnes sandwich|have snack|give agnes chocolate|packet of crisps|eat crisps|eat sandwich|eat chocolate|i’m hungry|i’m starving|eat my lunch':
      'You find half a biscuit in your pocket. “*Garibaldi*,” says Agnes, before you have got it out. “One can’t keep them up here. They swell.”',
    'drink whisky|have drink|need drink|drink coffee|swig vodka|hip flask|swig from flask|take swig|have beer|open beer|drink beer|whisky|have whisky|have wine|brandy|beer|fancy drink':
      'You unscrew your flask. It is full, which it was not at midnight, and it is not coffee.',
    'smoke|light cigarette|cigarette|vape|light match|light fag|have fag|roll cigarette|go for smoke|smoke cigarette|smoke fag|ciggie|have ciggie|cig':
      'The first match is wet. So is the second. The third lights, and burns for a while with a small blue flame, and is put out, quite distinctly, by a breath.',
    'pray|say prayer|cross myself|exorcism|holy water|call priest|sprinkle salt':
      '“We had the vicar,” says Agnes. “He blessed the *stopcock*. It’s been holy ever since, and it still doesn’t turn.”',
    'pinch myself|wake up|this is dream|must be dreaming|slap myself':
      'You pinch your arm. It leaves two dents, as it does in dough. They fill up, slowly, from the inside.',
    'quit my job|resign|quit this job|hand in notice|not paid enough|need pay rise|hate this job|hate my job|worst job ever|worst shift ever|hate nights|i quit job|don’t like this job|don’t like my job|don’t want this job':
      '“You’d have to put it in writing, dear,” says Agnes. “They all have. I’ve got them in a *drawer*.”',
    'give agnes towel|give agnes my coat|dry agnes|give agnes jumper|lend agnes blanket':
      'You say that she can have yours. “A *dry* one,” says Agnes. “Hang it up where I can see it, dear. I shouldn’t like to use it.”',
    'thank you|thanks agnes|cheers agnes':
      '“Oh, you *have* been brought up nicely,” says Agnes. Somewhere three taps turn themselves off, so as not to be left out.',
    'sorry|i’m sorry agnes|apologise to agnes|my fault|say sorry out loud|sorry in case she hears|say sorry first':
      '“Don’t you be sorry, dear,” says Agnes. “It’s *damp*. It isn’t anybody.”',
    'fuck off|leave me alone|shut up agnes|piss off|stop talking|shut up|shut your mouth|leave alone':
      '“I’ll be quiet as a mouse,” says Agnes. She is. You had not known how much of the quiet was *her*.',
    'go out with me|take you to dinner|date me|take agnes out|go on date':
      '“I’ve got my hat by the *door*,” says Agnes. She has gone quite pink. One can hear it.',
    'i’ve got kids|my daughter|my son|i have children|my baby|i’m mum|i’m dad|got two kids|kids at home|kids asleep|have kid|pregnant|baby at home|baby home|kids home|wife and kids|my son’s five|son is five|daughter is three':
      '“Then you’ll know about *listening*,” says Agnes. “One never gets the whole of it back, does one? There’s always an ear on the stairs.”',
    'can’t swim|never learned swim|don’t like water|hate water|scared of water|scared of drowning':
      '“You won’t need to *swim*, dear,” says Agnes. “It’s mostly standing.”',
    'i’m plumber|my dad is plumber|know about pipes|good with pipes|used to be plumber|i can fix it|i’m electrician|plumber actually|i’m actually plumber|i know plumbing|i’m engineer':
      '“*Are* you, dear?” says Agnes. All the way down the building, pipes stand up straight.',
    'sleep|take nap|close my eyes|lie down|go to sleep|shut my eyes|fall asleep|snooze|feet up on desk':
      'You shut your eyes for a minute. When you open them, somebody has put a cushion behind your head. They have wrung it out first.',
    'need toilet|need wee|go to loo|need piss|where’s bathroom|need pee|pee|wee|go toilet|i’m bursting':
      '“First on the left,” says Agnes. “I shouldn’t *flush*. He’ll think that it’s for him.”',
    'it’s my birthday|happy birthday|birthday today':
      '“Many happy returns,” says Agnes. “We’re *great* ones for a return.”',
    'play game|i spy|play cards|play game with agnes':
      'You say *I spy*. “Something beginning with W,” says Agnes, straight off. It is not *water*. It is not *window*. “It’s *who*, dear,” she says. “But you were getting warm.”',
    'deep breath|breathe slowly|calm down|stay calm|count to ten':
      'You breathe in through the nose. So does somebody else. You let it out, and there is rather more of it than you took.',
    'want to go home|take me home|i’m going home|miss my bed':
      '“You’ll have left a *lamp* on,” says Agnes. You had not thought of it until she said so. You can see it quite clearly, and who is reading by it.',
    'remind me of my gran|you’re like my gran|sound like my gran|remind me of my mum|sound like my mum':
      '“I expect that I *was*, dear,” says Agnes. “I’ve been all sorts of people’s.”',
    'put headphones in|put my headphones on|listen to music|play music|put music on|spotify playlist|airpods in':
      'You put it on, quite loud. It is your usual list. After the first song somebody says, “Oh, I do like *this* one,” in the left ear only.',
    'take shoes off|take off my shoes|empty my shoes|take socks off|wring out socks':
      'You take off your shoes, and tip them out. It comes to about a cupful each. There is a very small fish in the left one, who seems to have the wrong floor.',
    'do crossword|crossword|sudoku|read my book|read magazine|read newspaper':
      'You get out your crossword. *Nine down: They keep coming (8).* Somebody has filled it in. They have put PLUMBERS.',
    'don’t cry agnes|don’t cry|stop crying|please don’t cry':
      '“It isn’t *crying*, dear,” says Agnes. “It only happens to come out at the same place.”',
    'hello gorgeous|hello beautiful|hello sexy|hey good looking|lovely voice|sexy voice|nice voice|you sound hot|flirt with agnes':
      '“I shall have to sit *down*,” says Agnes; and there is a splash.',
    'nine pounds hour|pounds an hour|minimum wage|nine quid an hour|what they pay me|paid by hour':
      '“And have they ever let you *have* the hour, dear?” says Agnes. You look at the clock.',
  },
  scenes: {
    opening: {
      'you’re dead|you are dead|you’re a ghost':
        '“I’ve wondered, dear,” says Agnes. “But one’s feet do get so *cold*.”',
      'look at switchboard|look at lights|check switchboard':
        'There are nine lights. The labels go up to eight. Next to the ninth there’s a worn place, in the shape of a *thumb*.',
      'look in cupboard|open cupboard|search cupboard':
        'There is a bucket in the cupboard, and a mop, and eight hooks with eight peaked caps on them. Yours is warm.',
      'open front door|look outside|look out of door':
        'The street is there. It is dry. A taxi goes by. You look at it for some time, and then at your shoes, which have begun to leave prints.',
      'say nothing|stay silent|keep quiet|don’t say word|don’t answer|don’t speak|pretend this isn’t happening|pretend it isn’t happening|ignore her|ignore agnes':
        'You say nothing. On the other end she says it back. After a bit the two of you have quite a *silence* going.',
      'tear note|rip up note|burn note|throw note away|eat note|scrunch up note|bin note|rip note off desk|eat rules|tear up rules|burn rules|fold up note|note in bin|crumple note|crumple paper':
        'You tear it down the middle. The tape holds one half, and you hold the other. You now have two notes. They don’t quite agree.',
      'write rule|add rule|write on note|cross out rule|new rule|write my own|scribble rule|cross out rule nine|correct rule':
        'You write, at the bottom, *Ring the landlord.* The ink goes in. When it comes up again somebody has corrected your commas.',
      'unplug phone|cut wire|pull plug|cut cord|unplug switchboard|cut line|pull out cable|bite phone cord|bite cord|phone cord|cord half|chew cable':
        'You pull the lead out of the wall. It comes, and goes on coming. After two yards there is a knot in it; after four, a bath plug. “That *tickles*,” says Agnes.',
      'tape over light|turn off ninth light|put thumb on light|press light|post-it light|tape light|cover ninth|stick something over light|thumb over light|coat over light|cover light|hand over light|hide light':
        'You put your thumb over it. It shines through, quite pink. There are more bones in there than you remember.',
      'call flat six|ring another flat|wake neighbours|call other flats|call residents|ring upstairs|call flat seven|call flat one|phone neighbour|warn other flats|phone flat six|wake flat six|wake up flat|knock neighbour|ring neighbour|wake up mr pym|wake mr pym|wake everybody up':
        'You ring Six. “*Is it in?*” says a man, wide awake. You say that there seems to be some water. “No,” says the man. “Is it *in?*”',
      'pretend answering machine|after the beep|voicemail|leave message|put on funny voice|pretend to be robot|you’ve reached larkspur court|press one for':
        '“You have reached Larkspur Court,” you say, and do the beep. “Oh, *good*,” says Agnes. “I never know what to say to a person.” The message is four minutes long. It ends with your date of birth.',
      'good evening madam|evening madam|good evening|good morning madam|larkspur court how can i help|night porter speaking|porter speaking|larkspur court speaking|front desk speaking|larkspur court good evening|good evening larkspur court|larkspur court speaking how can i help|front desk|hello front desk':
        '“*Madam*,” says Agnes. She says it again, away from the receiver, to somebody.',
      'turn off tap|turn off water|turn off stopcock|find stopcock|mains water|shut off water|go find stopcock':
        'You find the stopcock, behind the bins. It is off. You turn it a little more off, to be on the safe side, and up in the wall somebody says *ow*.',
      'use bucket|try bucket|put bucket under|put towel down|put pan under it|get saucepan':
        '“It’s *in* the bucket, dear,” says Agnes. “It’s the rest of the room that I’m ringing about.”',
      'hide under desk|look under desk|get under desk|hide|duck down|crawl under desk|slide under desk|hide behind counter|hide behind desk|crawl under counter|crouch behind desk':
        'You get down under the desk. It is quite roomy. There is a cushion, and a torch, and, at the height at which a frightened man would write, a tally.',
      'look behind me|turn round|look around lobby|look over shoulder|slowly turn round|turn around|slowly turn around|look around|check lobby|behind me|over my shoulder':
        'You turn round. There is the lobby, with the lights on. It has the look of having got back into place just in time.',
      'run away|leg it|get coat and go|run for it|leave building|walk out|get out of here|grab bag leg it|walk out front door|leave my desk|nope out of here|bolt|i’m out of here|i’m leaving|run door|bag and run|run for door|sprint exit|run exit|make for exit|sprint for door|dash door':
        'You are out of the door and past the second lamp post when you notice that you have brought the receiver. The cord goes back along the pavement. It is not even tight. “Is it *brisk* out?” says Agnes.',
      'take message|write it down|take her details|log call|fill in form|write in log|make note of it|write down agnes|write that down|write her name|note down her name|make report|write plumber|write on pad|write pad':
        'You get the pad. *Caller:* Agnes. *Flat:* and there your pen won’t go on. It does an eight, and then, on top of that, another eight.',
      'office opens at nine|ring office|call back in morning|try in morning|not my department|call landlord|call maintenance|office is closed|office closed until nine|we’re closed|call back later|out of office|wrong department|wrong number for that|different department':
        '“The office opens at nine,” you say. “*So do we*, dear,” says Agnes.',
      'check cctv|look at cameras|security camera|check monitors|watch cctv|check screens|look at security footage|security footage|check footage|cctv|check monitor|cctv monitor':
        'There are four screens. Three are of corridors. The fourth is of a porter at a desk, from above, looking at four screens. There is no camera up there.',
      'put on hold|put her on hold|hold please|play hold music|please hold|hold the line|please hold line|one moment please':
        'You put her on hold. There is a click, and then a dance band, a long way off; and then, a little flat, somebody singing along. “Don’t *hurry*, dear,” says Agnes.',
      'make coffee|my coffee|cup of coffee|spit out coffee|sip coffee|pour coffee':
        'You reach for your coffee. There is a lipstick mark on the far side of the cup.',
      'lock door|lock front door|check front door|door locked|check lock|try front door|try door|check door':
        'You try the front door. It is locked. The key is in your pocket. The other key is in the lock, on the outside.',
      'throw phone|phone off hook|throw receiver|drop phone|phone in bin|phone in drawer|throw phone across room|knock phone off desk|phone off desk|switch phone off|turn phone off|phone on floor':
        'You throw it the length of the lobby. It lands in an armchair. “*Oof*,” says Agnes, from the armchair; and then, a little more faintly, at your ear.',
      'day porter problem|shift ends at six|problem for day guy|shift ends soon|leave it for day porter|not my problem|next shift':
        'You put it on the pad, for the morning. *9 rang. Says water.* You look back through the pad. It is on every page, and never twice in the same hand.',
      'put agnes on speaker|speakerphone|speaker phone|put on speaker|loudspeaker':
        'You put her on the speaker. “Oh, there’s a *lobby*,” says Agnes, all round you. “Haven’t they kept it nice.”',
      'turn off lights|turn all lights off|pretend nobody’s in|pretend nobody home|pretend i’m out|sit in dark':
        'You turn off the lobby lights, one after another. Eight switches. It is not dark yet. You would have to find whoever has the other one.',
      'turn note over|back of note|other side of note|flip note over|behind note|flip note':
        'It is written on the back of a takeaway menu. *Free delivery*, it says, *up to and including the eighth floor*. Somebody has gone over the *including* in red, as if there had been words about it.',
      'count doorbells|count bells|look at doorbells|count doors|count flats|read names on bells|count post boxes|count lights':
        'Eight brass buttons, with eight names. Under the eighth there is a round place on the wall, about the size of a thumb, that has been polished by something for years.',
      'peel tape|peel off tape|under tape|lift tape|pick at tape|scratch tape|pull tape off|peel note off':
        'It comes up in layers, each a little yellower than the last. In the lowest there is a fingerprint. You try your own against it, for fun, and it is some time before you take it away.',
      'plumber is off|plumber monday|plumber day off|plumber is sick|plumber on holiday|plumber asleep|plumber busy|plumber’s gone home|can’t get plumber|no plumber tonight|sorry love plumber is off|sorry love plumber off monday|plumber off until monday':
        '“Oh, it’s been *Monday*, dear,” says Agnes. “It was Monday all last week.”',
      'come look myself|i’ll come and look|have look myself|coming up myself|pop up and look':
        '“*Would* you, dear?” says Agnes. “I’ll take the chain off.” You hear her take the chain off. Then you hear her take off a good many other things that had been put across the door.',
      'receiver on desk|receiver down on desk|lay receiver down|leave phone on desk|leave receiver|put phone on table|phone down not hook':
        'You lay it on the blotter. It goes on talking there, quite low, to the desk; and after a while the top drawer comes open by an inch, so as to hear better.',
      'is it hot or cold|hot water|cold water|is water warm|is water cold|hot or cold':
        '“It’s about the same as *you*, dear,” says Agnes.',
      'clean water|dirty water|is water clean|is it clean or dirty|can you drink it|what colour is water':
        '“It’s *been* clean,” says Agnes. “It’s been most things. It’s just now got to somebody’s good blue suit.”',
      'who replaces tape|who keeps replacing tape|who changes tape|who tapes note|why so much tape':
        '“I expect that it’s whoever’s *on*, dear,” says Agnes. “You’ve a bit on your thumb.” You have.',
      'pizza place|this is pizza|pizza shop|this is chinese takeaway|this is taxi firm|you’ve reached pizza|domino’s|this is a restaurant|sorry love pizza place|sorry pizza place':
        '“Oh, *good*,” says Agnes. “Then it’s eight with mushrooms, dear, and one plain, for whoever carries them up.”',
      'read rules|read rules one to six|first six rules|read whole note|read rest of note|read note from top|rules one|read note again|read other rules':
        '*1. Be polite. 2. There are eight flats. 3. Wind the clock. It will not help, but it does like to be asked.* After that they are mostly about mopping, and what to do if the lift sings.',
      'ring so late|always ring late|do you always ring this late|why ring so late|do you know what time it is|it’s two in the morning|bit late to ring':
        '“It’s the only time that I *get*, dear,” says Agnes.',
      'bucket on phone|bucket on top of phone|bucket over phone|put cushion on phone|cover phone|phone in bucket|coat over phone':
        'You put it over her. “Oh, it’s gone all *chapel*,” says Agnes, from underneath; and then, as nobody seems to mind, she tries a hymn.',
      'is it water|is it really water|sure it’s water|what if it isn’t water|is it blood|is that blood':
        '“It was when it *started*, dear,” says Agnes.',
      'ring flat eight|call flat eight|phone flat eight|ask flat eight|flat eight ceiling|ring eight|call downstairs from her|ring flat eight on other line|ring flat eight ceiling wet':
        'You ring Eight. A child answers. Their ceiling is fine, thank you, says the child. It is only that it used to be *higher*.',
      'ceiling wet|ask if ceiling wet|are ceilings wet|is ceiling dripping|ceiling dripping':
        '“It only drips if they *look* at it,” says Agnes. “So they’ve got very interested in the carpet.”',
      'unscrew bulb|unscrew ninth bulb|take out bulb|remove bulb|break bulb|smash bulb|smash light|steal bulb':
        'You unscrew it. It lies in your palm, and stays lit. You hold it up to your eye. It is a very small sitting room, with somebody on the telephone.',
      'turn it off and on|turning it off and on|off and on again|switch off and on|tried restarting':
        '“They tried that with the whole *building*,” says Agnes. “Most of it came back on.”',
      'when did i pick up|when did i answer|when did i pick up phone|when did i pick this up':
        '“At ten past two, dear,” says Agnes. “You said *Larkspur Court*, ever so nicely. And then it rang.”',
      'come down here|come down to lobby|why don’t you come down|come sit with me|come and see me|come downstairs agnes':
        '“I *have* been down, dear,” says Agnes. “You were very good about it. You got up, and shut a window.”',
      'open drawer|look in drawer|search desk|go through drawers|check desk drawers|look in desk':
        'A stapler; half a sandwich; eight signed letters of reference, all for the same job. In the bottom drawer there is an inch of water, with a paper boat on it.',
      'fire alarm|pull fire alarm|break glass|set off alarm|press fire alarm':
        'You break the glass. There is a bell; and then, from the cupboards and the landings and the space behind the lift, the sound of a great many people going quietly, and in twos, *up*.',
      'breathe heavily|breathe down phone|heavy breathing|breathe into phone|pant into phone':
        'You breathe at her. “Is that you, dear,” says Agnes, “or is it one of *mine*?”',
      'wait until morning|can it wait|wait till morning|can wait until tomorrow|can’t it wait':
        '“It’s what it’s *best* at, dear,” says Agnes.',
      'use towels|put towels down|get towel|mop it up yourself|try mopping|have you got towels':
        '“I’ve put down the towels,” says Agnes, “and the curtains, and Stanley’s *overcoat*. It’s all gone very neatly under the door.”',
      'take photo of note|photograph note|photo note|picture of note|photo of rules':
        'In the photograph the note is blank. You take a photograph of the photograph. In that one it isn’t.',
    },
    lift: {
      'this isn’t real|not a real floor|isn’t a real floor': '“It’s as real as it can *manage*, dear,” says Agnes.',
      'count floors|how many floors|count storeys':
        'There were eight going by. You’re sure of them. And then there was one with no number, holding very *still*.',
      'look at buttons|button for nine|find nine|press nine':
        '*L*, and then one to eight. Over the eight there’s a smooth place in the brass, where a great many thumbs have *hoped*.',
      'read name on door|name on door|read sign|read card':
        '*AGNES*, says the card on the door. Under that there’s another, and it has been signed by seven different people. *Night Porter. Back in 5 mins.*',
      'call milo|shout for milo|ask milo':
        'The little speaker by the buttons takes a breath. “*Don’t—*” it says. Then it seems to be *leaned* on.',
      'tuck carpet in|tuck in carpet|say goodnight to carpet|tuck it in':
        'You tuck it in, along the skirting. It turns over. It has been lying on a *spoon*.',
      'stroke carpet|pat carpet|pet carpet|tickle carpet|comfort carpet|stroke it|poke carpet|touch carpet|poke floor|nice carpet|good carpet|good boy|poke it|pat floor|stroke floor|whisper carpet|tell carpet it is ok|sorry carpet|sorry carpet standing|say carpet|ok carpet|carpet it’s ok|poke it with my foot|poke with foot|touch it|prod it|scratch carpet|carpet ear|scratch behind ear|rub carpet':
        'You pat it. It goes quite flat; and when you have stopped, it comes up a little, under your hand.',
      'step on carpet|walk on carpet|get out of lift|step out|walk down passage|walk down corridor|step off|walk to door|walk to end|door at end|walk corridor|down hallway|follow corridor|walk slowly door|get out|get out and walk|walk quickly|walk along carpet':
        'You put one foot on it. It gives, and then it takes the weight, like somebody who has been handed a baby.',
      'jump on carpet|stamp|stomp on carpet|kick carpet|jump up and down|stab carpet|kick floor|stamp on floor|stab floor|kick it':
        'You bring your heel down. It was not ready. All along the passage doors open by an inch, and a great many people who are not there say *shh*.',
      'knock|knock on door|try door|ring bell|ring doorbell|open door|bang door|bang wall|hammer on door|bang on walls of lift|listen door|listen at nearest door|peek through keyhole|look through keyhole|peep letterbox':
        'You knock. It sounds like somebody knocking on a very full bath. “It’s only on the *latch*,” says Agnes, from a good deal nearer than that.',
      'thank lift|be nice to lift|pat lift|talk to lift|good lift':
        'You pat the brass. “*Going up*,” says the lift. It has never said anything before. It sounds quite shy.',
      'press alarm|alarm button|emergency button|press emergency|ring alarm|hit alarm':
        'You press the one with the bell on it. It is a small bell, of the sort that one rings for tea. Somebody comes, quite quickly, and stands on the other side of the wall.',
      'read sign|read plate|weight limit|maximum persons|lift sign|read notice':
        'You read the plate by the buttons. *8 persons*, it says, *or 1 porter*.',
      'climb out hatch|ceiling hatch|open hatch|climb out roof|climb shaft|climb out top|escape through ceiling|ceiling panel|push ceiling panel|climb out|climb up|push up ceiling|trapdoor roof|climb through trapdoor|roof hatch|climb roof|open hatch in ceiling|hatch ceiling':
        'You get the hatch up by a hand. There is no shaft. There is a lampshade, pointing upwards, and a dry cat, who looks at you as one looks at somebody who has come up through the floor.',
      'sniff|smell carpet|sniff carpet|sniff it': 'You bend down, and sniff. There is a short silence. It sniffs back.',
      'hold breath|breathe with it|breathe same time|stop breathing|match breathing|hold my breath':
        'You hold your breath. So does the carpet. It turns out that you are both quite competitive.',
      'feed carpet|give carpet biscuit|drop crumb|drop biscuit|feed it|throw carpet biscuit|throw biscuit|give carpet snack|throw it biscuit|feed sandwich|feed floor|feed half sandwich|throw crisps|crisps|crisps carpet':
        'You drop a crumb. By the time that it gets there it isn’t one.',
      'hoover carpet|vacuum|roll up carpet|lift carpet|look under carpet|pull up carpet|peel back carpet|corner of carpet|peel carpet|under carpet|lift up carpet':
        'You turn back a corner. It is *pink* underneath. The whole passage draws in its edges, as one does when a nurse has cold hands.',
      'hold doors open|foot in door|keep lift open|stop doors closing|put my foot in door|stop door shutting|foot in door so it doesn’t shut|don’t let doors shut|pry doors|force doors|pry lift doors open|lift doors open|pull doors open|wedge door with foot':
        'You put your foot in the doors. They close on it as a hand does on a hand. They only want to know whether you will be long.',
      'torch corridor|phone torch|torch down corridor|shine torch|shine light|use my phone light|use torch|use my torch|turn torch on|flashlight|use flashlight|wave torch|wave my torch around|torch around':
        'You shine it down the passage. The light goes as far as the third door, and stops there, with its back to you.',
      'all buttons|press every button|press all buttons|press open|press random button|press nine':
        'You press them all. They light up, one after another, as people put a hand up who have been hoping to be asked. None of them is where you are.',
      'stay in lift|not getting out|won’t get out|not moving|don’t get out|won’t move|i stay in lift|stay where i am|stay exactly where i am|back into lift|hide in lift|run back lift|stay inside lift':
        'You stay where you are. The lift waits, and then it clears its throat, and then it lets itself down at the front, a very little, as a bus does for the old.',
      'sing to carpet|sing carpet lullaby|hum to carpet|shush carpet|sing softly|sing lullaby|sing it lullaby|hum lullaby|sing it to sleep|lullaby|sing it song':
        'You do a verse of it, quite low. The carpet’s breathing slows. Down the passage it is taken up by the curtains.',
      'tiptoe|tiptoe wake|creep quietly|sneak past carpet|walk softly|creep along|tiptoe past|sneak quietly':
        'You go on the tips of your toes. All round your shoes the carpet goes up on the tips of its tufts. It is not clear which of you is humouring the other.',
      'kneel down|kneel|get on my knees|crouch down|ear to carpet|listen to carpet|put ear on floor':
        'You get down on your knees, and listen. From here it is less like breathing than like counting. It has got to eight, and keeps having to go back.',
      'umbrella stand doors|jam umbrella stand|chair in doors|jam chair|wedge chair|porter’s chair|bag in doors|jam door open|umbrella in doors|wedge umbrella stand|block doors with chair':
        'You wedge it between the doors. They take hold of it, and consider, and hand it back to you. It has been *folded*.',
      'stick foot out|put one foot out|one foot out|foot out of lift|dip toe|hold foot out|stick shoe out|shoe out|shoe swallowed':
        'You hold one foot out over it. Every tuft stands up on end, as far as there is light to see by, in the hope of a look at the sole.',
      'don’t look down|look straight ahead|keep my eyes up|eyes front|look at ceiling|won’t look down':
        'You keep your eyes up. It is quite all right. There is carpet on the *ceiling* as well, and that one has its eyes shut.',
      'go back to sleep|shh go to sleep|go to sleep carpet|sleep carpet|night night carpet|back to sleep':
        'There is a long, obliging snore. It is not at all convincing. It has the whistle at the wrong end.',
      'know you’re awake|not really asleep|not asleep|pretending to be asleep|faking it|stop pretending|you’re awake|carpet awake':
        'The breathing stops dead. Then it begins again, with a little sigh in it, and a mutter, and half of somebody’s name, for the *detail*.',
      'porter here|it’s porter|it’s only porter|called about water|somebody called about water|here about leak|here about water|you rang':
        '“*Porter!*” somebody calls, at the far end. Somebody further off calls it too, and then somebody further off than that, until it comes round behind you and out of the lift.',
      'say my name|say my own name|say name slowly|my name slowly|say it slowly|my name|took ages to say':
        'You say it, one letter at a time. Something along the passage is saying it too. It gets to the end before you do, and waits.',
      'sorry boots|sorry shoes|dirty shoes|dirty boots|muddy boots|sorry about mud|sorry about my boots|apologise for shoes':
        'You say that you are sorry about them. Something soft goes over each toecap, once, as a thumb does over a child’s chin.',
      'carpet good job|doing good job|well done carpet|you’re doing well|praise carpet|good breathing|carpet doing well':
        'All down the passage it plumps itself up. Somewhere at the far end there is a *rug*, who has never been told anything of the sort, and you can hear him take it.',
      'take umbrella|grab umbrella|steal umbrella|open umbrella|borrow umbrella|umbrella before doors close|nick umbrella':
        'You get it by the handle as the doors come together. It is a good umbrella. It opens by an inch, all on its own, and listens, and shuts again *tight*.',
      'l l l|l':
        'You press it so fast that it has no time to come up again. Far below you the lobby opens its doors, and opens them, and opens them, to nobody.',
      'take stairs|press eight again|go back to eight|find stairs|stairs instead|up the stairs|stairs from eight|use stairs':
        'You press eight, and get out, and there are stairs. They go up four steps, to a wall that was papered in a hurry. The lift has kept the doors for you. It does not say anything.',
      'nice shag pile|nice rug|come here often|flirt with carpet|chat up carpet|nice pile|sexy carpet|shag pile':
        'A blush sets off from under your shoes, and goes away down the passage. After some time you hear it *arrive*.',
      'spit gum|gum on carpet|spit on carpet|spit on floor|drop gum|drop litter|stub cigarette carpet':
        'It lands. The whole length of the passage winces; and then, without a word, a small brass ashtray is pushed out to you from under the skirting.',
      'run down corridor|run down passage|sprint down corridor|leg it down passage|run along carpet|run for it':
        'You run. The carpet runs too. It has the longer stride, and when you stop, out of breath, you are exactly where you were, and it is being very nice about it.',
      'ask lift to go down|please go down|tell lift lobby|lobby please|take me down please lift|beg lift':
        'You put it to the lift, quite civilly. It sinks by an inch, out of *pure* good nature; and then something overhead clears its throat, and it goes up again.',
    },
    ten: {
      'you’re stopping something|you’re holding it back':
        '“Only *leaning*, dear,” says Agnes. “I’ve got rather good at it.”',
      'read rule eleven|rule eleven|look for rule eleven|next rule':
        'There’s a strip of tape, and the paper beneath has gone dark, as it does before a word comes through. You can make out the first. It’s *You*.',
      'read it to agnes|read note out loud|read out rule|show agnes note|tell agnes about note|note says you aren’t leak|you aren’t leak|agnes you aren’t leak|note says|ask agnes if it’s true|ask agnes about note|ask agnes if she’s leak|tell agnes i know':
        'You read it out to her. “*Well*,” says Agnes. It is some time before the next drip. “It’s very nicely put.”',
      'poor agnes|feel sorry for agnes|that’s awful|that’s terrible|how could they|that’s horrible|you poor thing|that’s sick|that’s so sad|that’s messed up|that’s evil|that’s fucked up|so sad|poor woman|you poor woman|poor lady|poor love':
        '“It had to be somebody, dear,” says Agnes. “And I’d been going to stay in *anyway*.”',
      'i’ll get you out|i’ll save you|we’ll get you out|rescue agnes|free agnes|get you out of there|going to save you|get agnes out|get you out of there agnes|i’ll come back|come back for you|i’ll find them|i’ll kill them|make them pay|i’ll help you agnes':
        '“You’ve such a *dry* way of putting things,” says Agnes. She says it as other people say *warm*.',
      'find more tape|stick note back|tape note|use tape|get sellotape|tape it up':
        'You find the roll. You stick the note down at all four corners. There is just enough left for one more rule.',
      'turn over note|look at back|back of note|other side of paper|flip note|flip it over|examine note|inspect paper|check other side|other side':
        'You turn it over. It is a takeaway menu. Somebody has ticked the soup. Somebody has gone on ticking the soup.',
      'write back|reply to note|write question|ask note|write who are you|write answer|write what happened|write on note|write reply|pen puddle|dip pen|show camera|write sorry|i’m sorry on note|write sorry on note':
        'You write *Who is this?* The pen goes on after you have stopped. *Mind your sleeve*, it puts. You mind your sleeve.',
      'lick hand|taste water|lick finger|taste it|lick it|lick thumb|suck thumb|suck water|suck finger|drink from sleeve|touch mark|touch wet mark|rub mark|look at mark':
        'You lick it. Salt; and then, a good way behind the salt, somebody’s washing-up.',
      'dry by heater|use radiator|hair dryer|hand dryer|sit by heater|warm hands|dry hands|hold hands over radiator|hands on radiator|dry hand|wipe hand|dry my sleeve|hand dryer toilet|towel hand|wrap hand towel|hand rice|bag of rice|hairdryer hand|blow on hand|wave hand dry|dry hands paper towel|paper towel|dry with towel':
        'You hold your hands to the radiator. The radiator gets wet.',
      'change clothes|get dry shirt|take off jacket|dry clothes|spare jacket|lost property|get changed|change shirt|spare uniform|take wet shirt off|take shirt off|new jacket|fresh shirt|look for spare uniform':
        'There is a dry jacket in the lost property. It is your size. There is a card in the pocket. *Good luck in the new job*, it says. Seven people have signed it.',
      'call council|ring council|report council|complain to council|sue them|sue council|call landlord|ring landlord|landlord scream|call office|write to council|call building company':
        'You ring the council. *You are number nine in the queue*, says a recording. It plays a waltz. “Oh, I *know* this one,” says Agnes.',
      'i’m leaking|i’m melting|i’m becoming leak|i’m turning to water|i’m dissolving|i’m soaked|turning into water|i’m dripping|i’m all wet|my hand is wet':
        '“It’s only the *edges*, dear,” says Agnes. “One does miss them, to begin with.”',
      'put hand in pocket|hide hand|sit on hand|wear gloves|put glove on|rubber gloves|hand pocket|hand behind back|plastic bag hand':
        'You find a glove, and put it on. It fits. A little later it fits rather *better*.',
      'don’t believe it|not believe note|note is lying|note lies|it’s trick|someone is messing with me|prank|don’t believe this|don’t believe note|can’t be true|having me on|someone’s having me on|somebody having me on|very funny':
        'You say so, to the note. There is a drip, on the last word of it. The ink runs. The word is *stop*, now, and nothing else.',
      'not going to be plug|won’t be next|i’m not your plug|won’t be plug|not next|not going to be next|don’t want to be next|won’t let them do that to me|don’t do that to me|won’t let them|someone’s cork|not staying here|not cork|won’t be cork':
        '“Nobody’s *asked* you, dear,” says Agnes. “They didn’t ask me, until I’d got my hand out.”',
      'head in hands|put my head in my hands|face in hands|cover my face|rub my eyes':
        'You put your face in your hands. One of them is not very good at it any more.',
      'smell sleeve|sniff sleeve|smell water|smell water on my sleeve|smell my sleeve|smell my hand|sniff hand|smell hand|smell cuff':
        'It smells of the inside of a vase. There were lilies in it, and not long ago. You have a feeling that there was a *card*.',
      'tear note|rip note|rip note up|rip up note|crumple paper|crumple it|tear it up|screw note up|burn note|eat note':
        'You tear it across. It makes the noise that people make who have been woken. Now the top half says *10*, and so does the bottom, and they will not look at each other.',
      'wring sleeve into cup|wring out sleeve|squeeze sleeve|wring sleeve cup|wring it into mug|sleeve into cup':
        'You wring it out over your cup. It comes to exactly a cupful. You look away for as long as it takes to find a cloth; and there is a slice of lemon in it.',
      'water plant|pot plant|sleeve into plant|wring into plant|water pot plant|sleeve into pot plant':
        'The plant has been dead since the spring. It lifts its head. It puts out one leaf, and, when it has thought about it, a small white *thumb*.',
      'take note to agnes|take it up to her|bring her note|carry note upstairs|show her note|tear note off take up|take note up':
        '“Bring the *tape*, dear,” says Agnes, at your ear. “They never think to bring the tape.”',
      'ring flat nine|ring flat nine back|ring her back|call her back|call agnes back|phone agnes|call flat nine|ring nine|phone her back':
        'It rings at your ear, and again overhead, and a third time up your sleeve. “Hello, dear,” says Agnes, out of the cuff. “I was just this minute *thinking* of you.”',
      'run upstairs|go upstairs|run up stairs|race upstairs|up to her|go up to her|run up there|take stairs':
        'You take them two at a time. Six; seven; eight; lobby. Your chair is still turning from when you got up.',
      'note under lamp|hold note under lamp|hold note against lamp|note up to light|note to light|look for eleven|invisible ink|hold paper to lamp|light through paper':
        'With the lamp behind it you can see the numbers, all down the side. Against the last there are no words. There is a ring, such as somebody leaves who has put down a pot of yoghurt.',
      'that’s a person|she’s a person|they used person|used a person|she’s human being|she’s human|can’t use person|people aren’t plugs|stop her person':
        '“It said *suitable material*, dear,” says Agnes, “on the form.”',
      'stop what|what leak|stop what leak|stop it doing what|what did she stop|stop what exactly':
        '*Coming in*, it adds, after *stop it*. Then it seems to feel that this was more than one ought to hear on an empty stomach, and rubs out the *in*.',
      'write eleven|write rule eleven|write 11|add rule eleven|write next rule|write my own rule eleven|write eleven on note|write 11 on note':
        'You write an *11*, and a full stop, and wait for the rest of it to come to you. The pen has got very heavy, like a child who is being taken home.',
      'lottery numbers|do lottery|tell me future|who wins cup|next week’s numbers|predict lottery|lottery':
        '*9*, it puts. *9. 9. 9. 9. 9.* It thinks for a good while about the bonus ball.',
      'she’s cork|she’s a plug|human plug|she’s stopper|agnes is cork|so she’s cork|like a cork|a human cork':
        '“*Bung*, dear,” says Agnes. “There’s a word for it. I did look it up.”',
      'tape sleeve|tape my sleeve shut|tape my cuff|rubber band sleeve|parcel tape|tie sleeve|seal sleeve':
        'You go round it four times. It is very snug. Then it begins to fill, from the elbow down, like a hot-water bottle, and *gurgles* when you pick up the pen.',
      'photograph note|take photo of note|take picture of note|photo of rule|photo note|photograph rule|photo in case it changes':
        'In the picture there are twelve rules. The last has come out blurred, as people do who would sooner not be in it.',
      'real plumber|call real plumber|nobody called plumber|get real plumber|nobody thought of plumber|why not call plumber|call plumber':
        '“They did have a man *in*,” says Agnes. “He looked at me, and sucked his teeth. He’s not let it out yet.”',
      'am i leaking|is it coming out of me|coming out of me|am i dripping|is it me leaking|leak is me':
        '“You’re only *weeping*, dear,” says Agnes. “It’s what one calls it, in brickwork.”',
      'drink water|drink from cup|drink it|drink sleeve water':
        'You try it. It is not bad. It has a good deal of *stairs* in it.',
      'call milo|look for milo|ring milo|text milo|find milo|look for last porter':
        'There is a number for him on the rota. You ring it. In the lobby, in the third of the eight caps, something buzzes, and is too polite to go on.',
    },
    wall: {
      'you were murdered|they killed you|you’re dead|you died':
        '“I was *asked*, dear,” says Agnes. “It comes to much the same. One only has to say yes first.”',
      'want me to be eighth|you want me to stay|want me to hold|you want me':
        '“I want somebody to have a *look*,” says Agnes. “It’s just that the ones who look do so tend to stay.”',
      'touch wall|feel wall|hand on plaster|press wall':
        'It’s warm, and gives a little, like a cheek. On the other side somebody puts a hand to the same *place*.',
      'look at men’s faces|look at faces|their faces|see their faces':
        'They’re in it up to the ears. The plaster has taken the shape. There must be seven faces on the far side, looking *out*.',
      'look in water|look under water|search water|what is in water':
        'It’s black, and quite clear. There’s a carpet down there, and seven pairs of polished shoes. Then there’s a gap; and somebody has put slippers in the gap, in your *size*.',
      'take over ten minutes|anyone need to sit down|anyone want break|sit down gents|your shift is over':
        'Seven caps turn, by about an inch. “That’s very civil, sir,” says the nearest man. None of them lets *go*.',
      'scratch his nose|scratch nose|scratch man nose|itch nose|wipe his forehead|wipe sweat|wipe forehead|scratch his back|scratch man|scratch them':
        'You reach round, and find it by guess. The nearest man makes a noise that you would not have thought could come through plaster. “*Left* a bit,” says the next one along, hopefully.',
      'hug agnes|put arm round agnes|hold agnes|cuddle agnes|comfort agnes|massage agnes shoulders|kiss her cheek|give agnes kiss|kiss agnes on cheek':
        'You put your arm round her. She leans on you by about an ounce, and the wall comes in by about an inch, and she goes back to it. “*That* was nice,” says Agnes.',
      'bring chair|get agnes chair|sit down agnes|fetch armchair|have seat agnes':
        'You float the armchair over to her. She looks at it as one looks at the sea. “I’d only have to get *up* again, dear,” says Agnes.',
      'prop wall|push sofa|push furniture|piano against wall|table against wall|use furniture|barricade|wedge wall|wardrobe against wall|block wall|bookcase wall|push bookcase|jam bookcase|sofa wall|armchair wall|mattress wall|cupboard wall|push table|lean furniture|wardrobe plaster|wardrobe up against plaster|shove wardrobe|sofa against wall|sofa up against wall':
        'You get your shoulder to the piano, and run it up against the bulge. It holds. It plays, very softly, one chord; and then you are leaning on a good deal of wall, and no piano.',
      'chewing gum|plaster crack|fill hole|tape wall|finger in hole|glue wall|fix wall|repair wall|duct tape|cement|stuff jumper in crack|stuff in crack|stuff in wall|stuff in hole|plug hole|plug crack|patch wall|finger crack|finger in wall|tape crack|jumper crack|sock crack|hand in crack|cork|towel crack':
        'You press your chewing gum into the crack. All seven men turn their heads by a quarter. It stays in for four seconds. “That’s the *record*, sir,” says the nearest man.',
      'drain water|find plughole|pull out plug|find drain|unblock drain|pull plug|find plug|pull the plug':
        'You feel about under the water for a plughole. You find one. There is a foot in it.',
      'open window|let water out|bail out water|break window|throw water out|wade window|wade over to window|go to window':
        'You open the window. The water stays where it is, with a neat black edge, and looks at the drop.',
      'sing with men|cheer men up|tell men joke|sing to men|keep spirits up|sing sea shanty|cheer them on|start singing|sing|start singing wellerman|sing song|tell them joke|joke':
        'You start them off on something with a chorus. They do it with their mouths full. On the last line something behind the plaster comes in as well, a beat early.',
      'feed men|give men biscuits|give men food|offer mints|give men tea|give men sweets|give them sandwich|give everybody mint|hand out mints|give them food|give man water|give man drink|mouth water|feed him|give man sip|offer everyone biscuit|everybody biscuit|offer biscuit|offer men biscuit':
        'You go along the row with your mints. It is like posting letters. “*Ta*,” says each of them, and a small cold breath of it goes down the room.',
      'thank men|salute men|well done lads|good job guys|praise men|good work|respect|you guys are heroes|you are heroes|heroes|thanks guys|thanks lads|keep going lads|hang in there guys|take my cap off|caps off|take hat off to them|you’re strong|so strong|strongest|strongest woman|pat men back|pat man back|pat one of the men|pat on back':
        'You say that they are doing a good job. Nobody says a word. But there are seven necks in front of you, and they all go red.',
      'count men|count them|count caps|count porters|count how many|count heads':
        'You count them. Seven. You count the caps, to be sure. Seven; and then you put up a hand, and there is your own.',
      'take break mate|your shift is over|clock off|go home lads|go home guys|knock off|tell men rest|you can go home now|you can all go home|lads go home|go home everyone|shift ended|shifts ended years ago|shift over|need union|join union|go on strike|you need break|you can stop now|boys go home|home boys|i’ve got this|tell them shift ended|shifts ended|tell men go home|shift’s finished|shift finished|tell them shift is finished':
        '“Who’s got the *desk*, sir?” says the nearest man. You don’t like to say.',
      'knock on wall|knock back|talk to wall|shout at wall|tell wall stop|ask wall nicely|hello wall|punch wall|ear wall|listen at wall|ear against wall|kick wall':
        'You bang on it, twice, as one does to a neighbour. There is a pause. On the other side a television is turned down.',
      'nice curtains|nice room|lovely flat|nice place|lovely home|love your flat|love what you’ve done|lovely curtains|nice flat|nice home|lovely room|like your curtains|nice wallpaper|strongest woman|you’re so strong agnes|you’re strongest|kept place lovely|kept it lovely|kept it nice|so tidy|tidy room|place looks lovely|lovely considering':
        '“It’s only what I’d *got*,” says Agnes. You look down. Under the water, somebody has hoovered.',
      'climb on sofa|stand on chair|climb on table|get on sofa|stand on table|stand on piano|sit on piano|climb piano|feet out of water|climb on chair|stand on sofa|back away slowly|back away from wall':
        'You get up on the sofa. It is up to your knees there, too. It has only moved over.',
      'fix her hair|brush agnes hair|comb hair|move fringe|tuck hair|do agnes hair|brush hair out of face|hair out of her face|push hair back':
        'You put the fringe out of her eyes; she hasn’t a hand for it. “I’ve been blowing at that since the *Coronation*,” says Agnes.',
      'push on three|everybody push|help men push|push together|one two three|heave|push back wall|help push wall|help push|push wall':
        'You count. On *three* everybody pushes, and for about as long as a hiccup the wall is flat. On *four* it has learnt to count.',
      'tell agnes year|show calendar|calendar year|hold calendar|it’s 2026|fifties are over':
        'You hold the calendar up for her. “Is it as late as *that?*” says Agnes. She means the time of day.',
      'hand next to hers|hand beside hers|hand by her hand|put my hand next to hers|palm beside hers':
        'You lay your palm by hers. “You’ve a warm *hand*,” says Agnes. She says it a little towards the plaster, as one does who is introducing somebody.',
      'look through hole|look through crack|peep through hole|eye to hole|peer in hole|see through hole|peek through crack|hole her fingers made':
        'You get an eye in beside her knuckles. There is a passage, quite like the one outside, with the light on. Some way along it somebody has just taken away *their* eye.',
      'bandage fingers|bandage her fingers|wrap her fingers|first aid|kiss fingers better|plaster on her fingers|handkerchief round fingers':
        'You wind your handkerchief round as much of them as there is on this side. “I *do* feel looked after,” says Agnes. You let go of the ends. Something through there is tying the bow.',
      'find where water comes in|find leak|look for leak|where water comes in|find source|follow water|find where water comes from':
        'You follow it round the room with one hand. It is coming from behind the clock, and out of the piano, and a little from the portrait over the mantelpiece, at the *eyes*.',
      'you’re hurt|agnes you’re hurt|you’re bleeding|you’re injured|poor fingers|must hurt|your poor hands':
        '“I’ve eight *more*,” says Agnes.',
      'i’m new one|new porter|i’m new|evening gentlemen|hi lads|hello lads|hello gentlemen|good evening gentlemen|introduce myself|hello men|greet men|hi guys':
        'The caps dip, one after another, all along the row. “Evening,” says the nearest man. “Kettle’s on the left, sir. You’ll have to feel about for it.”',
      'not number eight|not going to be number eight|won’t be eighth|not joining you|not joining them|not going to be eighth':
        '“No, dear,” says Agnes. “That’s *me*. You’d be a spare.”',
      'must be tired|you must be so tired|you look tired|must be exhausted|you’re exhausted|aren’t you tired':
        '“I *was*,” says Agnes. “It went down into the legs. Then I suppose that it went down to Eight.”',
      'nobody came|nobody ever came up|no one came|nobody helped you|no one helped|nobody ever came':
        '“They *all* came, dear,” says Agnes. She looks along the row. “It’s a very obliging building.”',
      'call fire brigade|ring fire brigade|get fire engine':
        '“We had them up, sir,” says the nearest man. “They couldn’t find anywhere to put the ladder that was *outside*.”',
      'tickle middle|tickle one in middle|tickle man|tickle him|tickle one of them|tickle ribs|poke him in ribs|tickle them':
        'You get him under the arm. It goes down the whole row, elbow by elbow, and comes back. Seven grown men are trying very hard not to. The wall does not see the joke.',
      'seven men and call me|got seven men|seven men already|seven men in your flat|why call me|why ring me|what do you need me for':
        '“They can’t come to the *telephone*, dear,” says Agnes.',
      'cap bail water|bail with cap|use cap bail|scoop water|scoop with cap|peaked cap bail|bail water with hat|fill cap':
        'You fill your cap, and carry it over to the window. By the time that you are there it is only a wet cap. Behind you something lets itself back into the water, with an air of having been *out*.',
      'make hole|drill hole|make small hole|hose on it|syphon|hose through wall|pipe through wall|hole low down|make hole low down':
        'You start a small one, low down, with your door key. It is very quiet. Then, on the far side, with great care, something begins to make one to meet it.',
      'is that proposal|marry me agnes|will you marry me|propose to agnes|marry agnes|get down on one knee|proposal|dear is that proposal':
        '“You’d have to speak to the *boys*,” says Agnes. Seven backs say nothing, as brothers do.',
      'run away|run back to lift|get out of here|i’m leaving|leg it|run for lift|back out of room|leave flat|i’m off':
        'You get as far as the stand in the hall. Her hat and coat are on it. You find that you have stopped, and are holding the front door for them.',
      'splash water|splash|swim|float|paddle|put hand in water|touch water|feel under water':
        'You put an arm in, up to the elbow. There is a rug; there is a slipper; there is, quite gently, a *handshake*.',
      'look at portrait|look at photos|look at mantelpiece|look at pictures|wedding photo|look at photo':
        'A wedding, on some steps. The groom is looking at his watch. Agnes is looking at the building behind the camera, and has put up one hand, as if to say *just a minute*.',
      'play piano|piano|play agnes tune|tune on piano':
        'You play what comes up. The low notes are full of water; they arrive late, and rounder. Somebody behind the plaster turns the *page*.',
      'everyone out|everybody out|evacuate|evacuate building|get out all of you':
        'You shout it, in the voice that one keeps for fire drills. The men stay as they are. But the wall goes very still, and seems to be wondering whether that meant *it*.',
    },
    milo: {
      'give him water|offer water|give him drink':
        'He turns his face to it. All seven of them do. “*No*, thanks,” says Milo.',
      'feed milo|give milo sandwich|your sandwich|give milo food|kept your sandwich|ate your sandwich|give milo biscuit|eat your sandwich|sorry about sandwich|have my sandwich|half sandwich':
        'You find him something to eat. He takes it in beside the sponge, and doesn’t chew. “I’ll *save* it,” says Milo.',
      'take spoon|hold spoon|borrow spoon|give me spoon|grab spoon|dig with spoon|spoon wall|dig wall|spoon dig|dig through wall|look at spoon|spoon look|have spoon|spoon':
        'You put out a hand for it. He offers you the handle. “*Careful*,” say all the others, together, and you see what the other end is in.',
      'hug milo|hold milo|pat milo|hand on milo shoulder|shake milo hand|comfort milo|hug him|shake his hand|shake hand|high five|fist bump|milo high five|kiss milo|poor bastard|poor milo|arm round milo|arm round him|you poor man':
        'You put a hand on Milo’s shoulder. It goes in a little, as it does with moss. “That’s the first *dry* thing since March,” says Milo.',
      'call your mum|tell your mum|ring milo mother|message for your mum|phone milo mum|tell milo family|tell your family|mum worried|mum must be worried|mum misses you|find your mum|ring your family|phone your family|call your family|ring family':
        'You say that you will ring her. “Don’t say *where*,” says Milo. “Say that I’m on nights. Say that I’m eating.”',
      'put cap straight|take his cap|fix milo cap|swap caps|give milo his cap|straighten cap|fix his hat|fix his cap|straighten his hat|found your cap|here’s your cap|salute milo|brought your cap|brought you your cap|bring milo cap':
        'You put his cap straight for him. He comes up by an inch. There is a good deal of porter left in there.',
      'thanks for rules|good rules|thanks for note|i read your note|your rules helped|i followed rules|good note|nice handwriting|you’re legend|you’re hero|legend mate':
        '“Right down to *five*?” says Milo. He would like to know about the mop. Nobody has ever got back to him about the mop.',
      'rules are rubbish|bad rules|should have warned|didn’t warn|useless note|your note sucks|stupid rules|terrible advice|rule ten terrible|bad advice|rule was terrible|told me be polite|you said be polite|polite got me here':
        '“I did put *be polite*,” says Milo. “I see, now, that it was that that did it.”',
      'just lie|fake it|pretend to mean it|cross fingers|lie to agnes|bluff|i’ll lie|bad at lying|rubbish at lying|terrible liar|can’t lie|good at lying|good liar|i’m liar|could fib|fib|tell fib':
        '“She’ll say *thank you*,” says Milo. “That’s how you’ll know that it hasn’t worked.”',
      'look like your photo|look different|photo by rota|look at photo|saw your photo|seen your picture|recognise you':
        'He turns his face to where he thinks that you are, so that you can compare. “I’d the *light* behind me,” says Milo.',
      'give milo sunglasses|give glasses|put sunglasses on milo|put my sunglasses on him|sunglasses on milo|sunglasses':
        'You find your sunglasses, and put them on him. One of the others laughs. It makes bubbles.',
      'get back to wall|turn back round|careful wall|watch wall|get back in your place milo|pull away from wall|pull milo from wall':
        '“She’s got my bit,” says Milo. You look. Agnes has put out a *foot*.',
      'bring you yoghurt|get milo yoghurt|buy you yoghurt|i owe you yoghurt|new yoghurt|yoghurt|here’s yoghurt|have yoghurt':
        '“*Peach*,” says Milo. He has had that ready since March.',
      'i mean it|i really mean it|i do mean it|i’m honest|i always mean it|back with plumber|be back with plumber|bring real plumber|promise come back|i’ll come back for you|we’ll get you out|get milo out|get you out milo':
        'Milo puts his head on one side, to hear how it was made. “That’s the *first* half,” he says. “You mean it. Now there has to be somebody coming.”',
      'hold your spot|take your place|swap places milo|take over from milo|i’ll take your place|let me take over|have break milo|swap with you|i’ll swap|swap with milo|take his place in row|let him stretch legs|stretch your legs|stand in his place|i take his place':
        '“That’s how *I* got it,” says Milo.',
      'wipe his face|wipe his eyes|handkerchief face|give milo handkerchief|clean his mouth|plaster off mouth|clean his face|wipe milo face|hanky for his face':
        'You wipe it for him. There is more of it under there than you had thought, and it is younger. “Don’t tell me,” says Milo. “I’ve still got the *photograph*.”',
      'look in his eyes|look into his eyes|look at his eyes|look in eyes|look at milo eyes|stare in eyes':
        'It is like looking down two wells. A long way down, in each of them, somebody very small is sitting at a desk, and has just looked up.',
      'pull him out|pull milo out|drag milo out|pull milo out of water|pull him by coat|drag him out|pull him out of water':
        'You get him by the collar, and heave. He comes as a boot comes out of mud, and goes back as one does. “I’ll be wanting that *sock*,” says Milo.',
      'link arms gap|link arms with men|fill gap|link arms with milo|link arms|join row|arm where his arm was|stand in row|join line':
        'You put your arm through the next man’s. It shuts on you like a gate. Then somebody has you by the belt, and has you out. “Not to be *friendly*,” says Milo. “It’s got to be for a reason.”',
      'run for lift|run away|get to lift|leg it|run out|back to lift|i’m off|run':
        'You wade for it. The doors are open. It is full to the ceiling, and holds it, quite still, like a glass that somebody has poured for you.',
      'somebody is coming me|it’s me coming|i’m coming|i’m somebody|i’m the somebody|somebody is me|it’s me|mean it’s me|somebody is coming':
        '“You’ve *come*,” says Milo. “She’ll want one who’s still on his way.”',
      'thank you milo|thanks milo|cheers milo|thanks mate|thank you|thanks':
        '“I left you the good *chair*,” says Milo. It is all that he is quite sure of.',
      'you can rest milo|rest now milo|rest now|stand easy|you can rest|at ease milo':
        '“I’ve forgotten how it *starts*,” says Milo.',
      'you look awful|you look terrible|you look rough|look like shit|you look dreadful|you look tired milo|rough night|night shifts':
        '“It’s the *strip lights*,” says Milo.',
      'hold up photograph|show them photograph|show men photo|show others photo|photograph so others see|photograph others':
        'You hold it up, and walk it along the row. Nobody turns, but there is a good deal of breathing. “That’s *never* him,” says somebody. “He’s got a neck.”',
      'put that first|should have been first|put that one first|should have put that first|could have told me earlier|why not rule one|put that one|you could have put that first|could’ve put that one first':
        '“I *did* put it first,” says Milo. “The tape came in from the other end.”',
      'scratch rule|scratch rule in plaster|write rule on wall|carve rule|scratch eleven|write eleven on wall|scratch in plaster|write it on wall':
        'You get as far as *You can*. The plaster closes over it from the left, as a pond does over a stone. “It’s a slow *reader*,” says Milo. “It’ll be on that all night.”',
      'wave at milo|wave hand in front of his face|how many fingers|wave hand|fingers am i holding up':
        'You hold up three. “Seven,” says Milo. He thinks. “No. Sorry. That’s *us*.”',
      'tell milo joke|make milo laugh|joke|tell joke':
        'You tell him the one about the wide-mouthed frog. Halfway through he begins to shake; and then they all do, and a good deal of plaster comes down. “*Never* on shift,” says Milo, delighted.',
      'i’m night porter now|i’ve got your job|i’m your replacement|i’m new porter|took over your job':
        '“Has it still got the *wobble*?” says Milo. He means the chair. You say that you put a beer mat under it. He is quiet for some time. “A *beer mat*,” says Milo.',
      'look agnes in eye|look in agnes eyes|look at agnes eye|look agnes in eye and say':
        'Agnes looks back. She has her head a little on one side, as people do who think that they have heard a step on the *stairs*.',
    },
    last: {
      'you want me to stay|you want me to hold|want me to stay':
        '“I’ve never *said* so, dear,” says Agnes. She hasn’t. It’s only a hand.',
      'look at her hand|see her hand|look at hand':
        'It’s small, and white, and has been far too long in the water. There’s a ring on it. It used to fit. She has crooked her finger, so as not to *lose* it.',
      'make rota|rota|take shifts|do shifts|take turns|four hour shifts|you get weekends|twelve people':
        'They work it out on their fingers, as far as they have them. “*Weekends*,” says Agnes. She says it like the name of a place with a pier.',
      'eye to crack|look in crack|look into crack|look through crack|peer into crack':
        'There’s a room in there, and a lamp. There’s somebody at a desk, with his back to you. He has just picked up the *telephone*.',
      'hug agnes|hold agnes close|put arms round agnes|embrace agnes|kiss agnes|kiss forehead|kiss her cheek|kiss agnes forehead|kiss|kiss her|kiss agnes hand|give kiss|give hug|hold tight|hug tight|hug her tight':
        'You put both arms round her. There is not much in there that is not river. She rests her chin on your shoulder, and keeps one palm flat on the wall behind you.',
      'sorry agnes|i’m sorry|forgive me|should have been someone else|not fair|it isn’t fair|you didn’t deserve this|deserved better':
        '“You came *up*, dear,” says Agnes.',
      'thank you agnes|thanks for holding|thank agnes|thank you for everything|thanks for everything':
        'She turns it over, as one does a present, to find where it opens. “It was only standing,” says Agnes.',
      'i can’t|i’m scared|can’t decide|can’t do it|not ready|i’m frightened|too much for me|we could all leave|let’s all go|we could all go|scared agnes|afraid agnes|frightened agnes|don’t know what i should choose|can’t choose|someone has to guess|what am i supposed to do|could all just leave|let’s all leave':
        '“I was going to the *pictures*,” says Agnes. “I’d got one arm in my coat.”',
      'cry|i’m crying|start crying|tears|tears face|tears running down face|sob|eyes full of tears|cry my eyes out|cry a lot|burst into tears':
        'You cry. It runs down off your chin, and in with all the rest. The water goes still round it, as people do.',
      'look at men|look at porters|look at others|ask men|what would you do|milo tell me|ask porters what to do|milo what should i do|milo tell me what to do':
        'You look along the row. They are watching the wall, very hard, so as not to be watching you.',
      'hand on crack|push crack|hold crack|close crack|press crack|cover crack|touch crack|punch wall|hit wall|scream wall|shout wall|kick wall|fist wall|look at crack|stare at crack|examine crack':
        'You put your hand over as much of it as a hand covers. It is warm. Something on the other side puts its hand there, too.',
      'let it fall|you can stop now|rest now agnes|stop holding|let go of wall|you can rest|rest agnes|tell agnes rest':
        '“One of them’s got as far as *nineteen*,” says Agnes. She means the little boys, on the stairs. Her palm does not move.',
      'say goodbye|goodbye agnes|goodbye milo|bye agnes|bye everyone|bye milo|bye|goodbye':
        '“Mind how you *go*,” says Milo. He says it to the plaster. It is what one says from a desk.',
      'pray|say prayer|our father': 'You say the only one that you have by heart. By the *amen* there are nine of you.',
      'give agnes my cap|put cap on agnes|take off cap|cap on her head|give her my hat|give agnes my hat':
        'You put your cap on her. It comes down over the fringe. She stands up very straight under it.',
      'dry her hand|wipe her hand|warm her hand|rub her hand|dry agnes hand|dry fingers|rub her fingers|wipe her fingers|squeeze her hand|hold hand tight':
        'You dry it on your shirt, a finger at a time. It is wet again before you have done the thumb. She watches you as if you were playing the piano.',
      'tell her she’s brave|you’re brave|you did well|you’ve done enough|proud of you|you are hero':
        'Nobody says anything for a moment. “It wants *repointing*,” says Agnes; and she looks at the wall, and not at you, until she can.',
      'give agnes coat|coat round agnes|wrap agnes coat|put coat on agnes|my jacket on her|wrap my coat round|coat round her shoulders|coat shoulders':
        'You put your coat round her. She looks down at the buttons. It is a long time since she was on her way *out*.',
      'look in her eyes|look her in eyes|smile at agnes|look in agnes eyes|look into eyes':
        'You look. They are brown, and quite dry. It must be the only place.',
      'hold hand quietly|hold her hand|hold hands|take both hands|hold agnes hand tight|take her hand|take agnes hand|hold hands with you':
        'You hold her hand, and don’t say anything. After a time the water in your palm is as warm as the rest of you.',
      'little boys|think about boys|think of boys|two boys|her boys':
        'You think of them, asleep, with a lamp left on. Somebody will have written the number of the desk on the fridge.',
      'pull her out|pull agnes out|pull agnes away|pull her away|pull her from wall|drag agnes away|pull agnes away from wall|let it come':
        'She comes away as lightly as a coat off a hook. The wall comes with her, at just the same pace, like a very large dog that does not mean to be left; so she steps back, and it lies down again.',
      'answer phone|pick up phone|talk to day porter|tell her to go home|tell day porter go home|answer phone tell her go home|tell day porter don’t come in|tell day porter':
        'There is one on the piano. “Hello?” says the day porter. “I think that there’s a *light* gone wrong.” You tell her to go home. “I’m on till ten,” she says; and then the line is full of water.',
      'don’t pick up phone|don’t answer phone|don’t pick up|shout down lift shaft|put phone down new girl|hang up new girl|shout down stairs|shout to day porter':
        'You shout it down the shaft. It passes every landing, and is a little politer at each. What gets there, nine floors down, is *hello?*',
      'coat in crack|stuff coat in crack|stuff coat|plug crack|jumper in crack|stuff jumper in crack|fill crack with coat|towel in crack':
        'It goes in as far as the collar. Then a sleeve comes out again, and feels about for yours.',
      'spoon in crack|stick spoon|jam spoon|spoon crack|wedge spoon|use spoon':
        'It holds. For about the length of a breath there is nothing between the city and all that but a yoghurt spoon. Then it is handed back to you. It has been *washed*.',
      'wake neighbours|get neighbours|get neighbours up here|eight flats out of bed|bring neighbours|get residents|everyone out of bed|wake everyone|get everyone up here':
        'You take off a shoe, and bang on the pipe. Eight flats bang back. Some people, sings Mr Pym in Six, have *work* in the morning.',
      'nobody else stuck|nobody else getting stuck|no more porters|no one else|ends tonight|this ends here|nobody else is getting stuck here|never again':
        'One after another, all along the row, the backs get a little straighter. The crack had been on its way somewhere. It stops, to hear the end of the sentence.',
      'i’m offering|i offer|you never asked|i want to help|offer to help|let me help':
        '“I shouldn’t like to put you *out*, dear,” says Agnes. It is what she says to everybody. Her hand stays where it is.',
      'hold on ten more minutes|ten more minutes|ten minutes|hold on bit longer|few more minutes':
        '“I can always do ten minutes,” says Agnes. “It’s how I’ve done *all* of it.”',
      'shoulders to wall|everybody push|all together push|push lads|boys push|boys shoulders to wall|heave|push together|shoulder to wall':
        'Seven shoulders drop, and set. The plaster gives back an inch that it has had since the war. Then they have to breathe in, and it takes it again.',
      'let it out slowly|let it out down pipe|drain it slowly|drain it|let it out pipe|pipe it away':
        '“We tried it down the *sink*, dear,” says Agnes. “It went lovely. Then Three had it in her bath. It asked her for a towel.”',
      'block lift|jam lift|break lift|stop lift|umbrella stand lift|disable lift|wedge lift':
        'You wedge it, with everything that will wedge. It cannot move. It lights up the arrow for *down*, all the same, and then the one for *up*, like somebody drumming their fingers.',
      'do i get cap|where’s my cap|is there cap for me|number eight cap|so i’m number eight|i’m number eight':
        '“There’s a *hook*, dear,” says Agnes. “It’s had your name on since you signed for the keys.”',
      'cement|is there cement|got cement|any concrete|got bricks|find cement|mix cement|any bricks|cement in building|cement building|concrete in building':
        '“There’s a gentleman in Two who has some,” says Agnes. “He’s doing a patio. He’s been doing it since I was *dry*.”',
      'open window|let it pour down street|let it out window|break window|throw open window|pour out of window':
        'You get it open. The street is dry, and a cat is going along it. The water looks out over your shoulder, at all those lit and unlit windows, and you hear it begin to *count*.',
      'write rule twelve|write rule 12|write new rule|new rule|bring buckets|everybody bring buckets|rule twelve come up':
        'You write it on the wallpaper, with a wet finger. It is quite clear, while it lasts. All down the building people turn over in bed, and one of them says *bucket*.',
      'method is crap|try new one|method doesn’t work|try something else|need better plan|new plan|need new plan|this isn’t working':
        '“It’s kept the *rain* out, dear,” says Agnes.',
      'phone signal|check my phone|text someone|use my mobile|my mobile|film crack':
        'You get out your own. There is one bar. It is the ninth that you have seen tonight; and when you hold it nearer the wall there are *two*.',
    },
  },
};
