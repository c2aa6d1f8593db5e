/*
 * Holds the replies for things tried in this story, as data with no logic of its own. Moves that
 * suit any hour of the night are under tale, and those that need a certain place or person are
 * under the scene that has them: the desk, the lift, the note, the wall, Milo, the end. Many
 * phrasings lead to one reply, so a new way of saying an old thing is added to a key and needs no
 * new prose. Only a type is imported, which leaves nothing to load at run time.
 */
import type { StoryMoves } from '.';

/**
 * Bare words lean on their scene: “stroke it” under lift means the carpet, “lick it” under ten the
 * wet hand, “hug him” under milo Milo. Moved elsewhere, they would get an answer about the wrong
 * thing. The same phrase may have a reply in several groups; “sing” is in tale, lift and wall, and
 * is taken up by the pipes, the curtains and something behind the plaster. Within one group a
 * repeated phrase goes unnoticed by the compiler, which compares whole keys and not the parts
 * between bars, so look for a phrase before adding it.
 */
export const flatNine: StoryMoves = {
  tale: {
    'shout help|yell for help|scream for help|somebody help':
      'You scream. It is a good one. Somewhere above you a window is shut, with tact, and somewhere below you another is opened.',
    'i’m scared|i’m frightened|this is creepy|i’m shaking|freaking out|i’m shitting myself|so freaked out|scared shitless|so creepy|really creepy|i’m creeped out|spooky|i don’t like this|bricking it|feel sick|shaking|i’m so scared|heart pounding|want my mum|scared agnes|afraid agnes|i’m freezing|so cold':
      '“Count something, dear,” says Agnes. “I do the *taps*. There’s only the one, so I’m generally quite calm.”',
    'i’m lonely|feel alone|i live alone|all alone here|no friends':
      '“Well, we’re *both* up,” says Agnes. She says it so simply that you look round for the second chair.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my husband died|my grandad died|miss my grandad|miss my mum|miss my dad|miss my gran|he died|she died|lost my dad|dad passed|passed away|mum passed away|dad passed away last year|gran passed away|lost my mum':
      'For once nothing drips. “And did they have somebody *with* them, dear?” says Agnes. She waits for the answer as if she had all night, which she has.',
    'sing|sing song|sing to agnes|hum tune|start humming|hum song|start singing|whistle':
      'You sing the only thing that you know all of. The pipes come in underneath, a third lower. They know the second verse.',
    'dance|dance with agnes|do little dance|start dancing|twirl|do twirl|spin round':
      'You do four steps of it. Three of them squelch. “*Slow*, slow,” says Agnes, dreamily. “Now, you’d have had to mind the lampshade.”',
    'tell joke|knock knock|make agnes laugh|crack joke':
      'You say *knock, knock*. Everything in the building stops. “Oh, I shouldn’t *start* that, dear,” says Agnes.',
    'selfie|take photo|take picture|film this|record this|post on tiktok|take selfie|selfie with phone|take video|film agnes|tweet|post online|photo note|instagram|put it on instagram|take pic|pic|get photo':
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
    'quit my job|resign|quit this job|hand in notice|not paid enough|need pay rise|hate this job|hate my job|worst job ever|worst shift ever|hate nights|i quit job':
      '“You’d have to put it in writing, dear,” says Agnes. “They all have. I’ve got them in a *drawer*.”',
    'give agnes towel|give agnes my coat|dry agnes|give agnes jumper|lend agnes blanket':
      'You say that she can have yours. “A *dry* one,” says Agnes. “Hang it up where I can see it, dear. I shouldn’t like to use it.”',
    'thank you|thanks agnes|cheers agnes':
      '“Oh, you *have* been brought up nicely,” says Agnes. Somewhere three taps turn themselves off, so as not to be left out.',
    'sorry|i’m sorry agnes|apologise to agnes|my fault':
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
    'sleep|take nap|close my eyes|lie down|go to sleep|shut my eyes|fall asleep|snooze|put my feet up':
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
  },
  scenes: {
    opening: {
      'say nothing|stay silent|keep quiet|don’t say word|don’t answer|don’t speak|pretend this isn’t happening|pretend it isn’t happening|ignore her|ignore agnes':
        'You say nothing. On the other end she says it back. After a bit the two of you have quite a *silence* going.',
      'tear note|rip up note|burn note|throw note away|eat note|scrunch up note|bin note|rip note off desk|eat rules|tear up rules|burn rules|note pocket|fold up note|note in bin|crumple note|crumple paper':
        'You tear it down the middle. The tape holds one half, and you hold the other. You now have two notes. They don’t quite agree.',
      'write rule|add rule|write on note|cross out rule|new rule|write my own|scribble rule|cross out rule nine|correct rule':
        'You write, at the bottom, *Ring the landlord.* The ink goes in. When it comes up again somebody has corrected your commas.',
      'unplug phone|cut wire|pull plug|cut cord|unplug switchboard|cut line|pull out cable|bite phone cord|bite cord|phone cord|cord half|chew cable':
        'You pull the lead out of the wall. It comes, and goes on coming. After two yards there is a knot in it; after four, a bath plug. “That *tickles*,” says Agnes.',
      'cover light|unscrew bulb|take out bulb|tape over light|turn off ninth light|put thumb on light|press light|smash light|post-it light|tape light|cover ninth|stick something over light|thumb over light|coat over light':
        'You put your thumb over it. It shines through, quite pink. There are more bones in there than you remember.',
      'ring flat eight|call flat six|ring another flat|wake neighbours|call other flats|call residents|ring upstairs|call flat seven|call flat one|phone neighbour|warn other flats|phone flat six|wake flat six|wake up flat|knock neighbour|ring neighbour|wake up mr pym|wake mr pym|wake everybody up':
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
    },
    lift: {
      'stroke carpet|pat carpet|pet carpet|tickle carpet|comfort carpet|stroke it|poke carpet|touch carpet|poke floor|nice carpet|good carpet|good boy|poke it|pat floor|stroke floor|whisper carpet|tell carpet it is ok|sorry carpet|sorry carpet standing|say carpet|ok carpet|carpet it’s ok|poke it with my foot|poke with foot|touch it|prod it|scratch carpet|carpet ear|scratch behind ear|rub carpet':
        'You pat it. It goes quite flat; and when you have stopped, it comes up a little, under your hand.',
      'step on carpet|walk on carpet|get out of lift|step out|tiptoe|walk down passage|walk down corridor|step off|walk to door|walk to end|door at end|walk corridor|down hallway|follow corridor|walk slowly door':
        'You put one foot on it. It gives, and then it takes the weight, like somebody who has been handed a baby.',
      'jump on carpet|stamp|stomp on carpet|kick carpet|jump up and down|stab carpet|kick floor|stamp on floor|stab floor|kick it':
        'You bring your heel down. It was not ready. All along the passage doors open by an inch, and a great many people who are not there say *shh*.',
      'knock|knock on door|try door|ring bell|ring doorbell|open door|bang door|bang wall|hammer on door|bang on walls of lift|listen door|listen at nearest door|peek through keyhole|look through keyhole|peep letterbox':
        'You knock. It sounds like somebody knocking on a very full bath. “It’s only on the *latch*,” says Agnes, from a good deal nearer than that.',
      'thank lift|be nice to lift|pat lift|talk to lift|good lift|hello lift':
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
      'hoover carpet|vacuum|roll up carpet|lift carpet|look under carpet|pull up carpet|peel back carpet|corner of carpet|peel carpet':
        'You turn back a corner. It is *pink* underneath. The whole passage draws in its edges, as one does when a nurse has cold hands.',
      'wedge door|hold doors open|foot in door|jam doors|keep lift open|block doors|stop doors closing|put my foot in door|stop door shutting|foot in door so it doesn’t shut|don’t let doors shut|pry doors|force doors|pry lift doors open|lift doors open|pull doors open':
        'You put your foot in the doors. They close on it as a hand does on a hand. They only want to know whether you will be long.',
      'torch corridor|phone torch|torch down corridor|shine torch|shine light|use my phone light|use torch|use my torch|turn torch on|flashlight|use flashlight|wave torch|wave my torch around|torch around':
        'You shine it down the passage. The light goes as far as the third door, and stops there, with its back to you.',
      'all buttons|press every button|press all buttons|press open|press random button|press nine':
        'You press them all. They light up, one after another, as people put a hand up who have been hoping to be asked. None of them is where you are.',
      'stay in lift|not getting out|won’t get out|not moving|don’t get out|won’t move|i stay in lift|stay where i am|stay exactly where i am|back into lift|hide in lift|run back lift|stay inside lift':
        'You stay where you are. The lift waits, and then it clears its throat, and then it lets itself down at the front, a very little, as a bus does for the old.',
      'lullaby|sing to carpet|sing carpet lullaby|hum to carpet|shush carpet|sing softly|sing|hum':
        'You do a verse of it, quite low. The carpet’s breathing slows. Down the passage it is taken up by the curtains.',
    },
    ten: {
      'read it to agnes|read note out loud|read out rule|show agnes note|tell agnes about note|note says you aren’t leak|you aren’t leak|agnes you aren’t leak|note says|ask agnes if it’s true|ask agnes about note|ask agnes if she’s leak|tell agnes i know':
        'You read it out to her. “*Well*,” says Agnes. It is some time before the next drip. “It’s very nicely put.”',
      'poor agnes|feel sorry for agnes|that’s awful|that’s terrible|how could they|that’s horrible|you poor thing|that’s sick|that’s so sad|that’s messed up|that’s evil|that’s fucked up|so sad|poor woman|you poor woman|poor lady|poor love':
        '“It had to be somebody, dear,” says Agnes. “And I’d been going to stay in *anyway*.”',
      'i’ll get you out|i’ll save you|we’ll get you out|rescue agnes|free agnes|get you out of there|going to save you|get agnes out|get you out of there agnes|i’ll come back|come back for you|i’ll find them|i’ll kill them|make them pay|i’ll help you agnes':
        '“You’ve such a *dry* way of putting things,” says Agnes. She says it as other people say *warm*.',
      'find more tape|stick note back|tape note|use tape|get sellotape|tape it up':
        'You find the roll. You stick the note down at all four corners. There is just enough left for one more rule.',
      'turn over note|look at back|back of note|other side of paper|flip note|flip it over|note to light|examine note|inspect paper|check other side|other side|rip note|tear note|rip note up|crumple paper up|crumple it':
        'You turn it over. It is a takeaway menu. Somebody has ticked the soup. Somebody has gone on ticking the soup.',
      'write back|reply to note|write question|ask note|write who are you|write answer|write what happened|write on note|write to them|write reply|pen puddle|dip pen|show camera|write sorry|i’m sorry on note|write sorry on note':
        'You write *Who is this?* The pen goes on after you have stopped. *Mind your sleeve*, it puts. You mind your sleeve.',
      'lick hand|taste water|lick finger|taste it|lick it|smell my hand|sniff hand|smell hand|lick thumb|suck thumb|suck water|suck finger|drink from sleeve|touch mark|touch wet mark|rub mark|look at mark':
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
    },
    wall: {
      'scratch his nose|scratch nose|scratch man nose|itch nose|wipe his forehead|wipe sweat|tickle man|tickle him|tickle one of them|wipe forehead|scratch his back|scratch man|scratch them':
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
      'open window|let water out|bail out water|scoop water|break window|throw water out|wade window|wade over to window|go to window':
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
      'nice curtains|nice room|lovely flat|nice place|lovely home|love your flat|love what you’ve done|lovely curtains|nice flat|nice home|lovely room|like your curtains|nice wallpaper|strongest woman|you’re so strong agnes|you’re strongest':
        '“It’s only what I’d *got*,” says Agnes. You look down. Under the water, somebody has hoovered.',
      'climb on sofa|stand on chair|climb on table|get on sofa|stand on table|stand on piano|sit on piano|climb piano|feet out of water|climb on chair|stand on sofa|back away slowly|back away from wall':
        'You get up on the sofa. It is up to your knees there, too. It has only moved over.',
      'fix her hair|brush agnes hair|comb hair|move fringe|tuck hair|do agnes hair|brush hair out of face|hair out of her face|push hair back':
        'You put the fringe out of her eyes; she hasn’t a hand for it. “I’ve been blowing at that since the *Coronation*,” says Agnes.',
      'push on three|everybody push|help men push|push together|one two three|heave|push back wall|help push wall|help push|push wall':
        'You count. On *three* everybody pushes, and for about as long as a hiccup the wall is flat. On *four* it has learnt to count.',
      'tell agnes year|show calendar|calendar year|hold calendar|it’s 2026|fifties are over':
        'You hold the calendar up for her. “Is it as late as *that?*” says Agnes. She means the time of day.',
    },
    milo: {
      'feed milo|give milo sandwich|your sandwich|give milo food|kept your sandwich|ate your sandwich|give milo biscuit|eat your sandwich|sorry about sandwich|have my sandwich|half sandwich':
        'You find him something to eat. He takes it in beside the sponge, and doesn’t chew. “I’ll *save* it,” says Milo.',
      'take spoon|hold spoon|borrow spoon|give me spoon|grab spoon|dig with spoon|spoon wall|dig wall|spoon dig|dig through wall|look at spoon|spoon look':
        'You put out a hand for it. He offers you the handle. “*Careful*,” say all the others, together, and you see what the other end is in.',
      'hug milo|hold milo|pat milo|hand on milo shoulder|shake milo hand|comfort milo|hug him|shake his hand|shake hand|high five|fist bump|milo high five|kiss milo|poor bastard|poor milo|arm round milo|arm round him|you poor man':
        'You put a hand on Milo’s shoulder. It goes in a little, as it does with moss. “That’s the first *dry* thing since March,” says Milo.',
      'call your mum|tell your mum|ring milo mother|message for your mum|phone milo mum|tell milo family|tell your family|mum worried|mum must be worried|mum misses you|find your mum':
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
      'give milo sunglasses|give glasses|look in his eyes|cover his eyes|put sunglasses on milo|wipe his face|put my sunglasses on him|sunglasses on milo|sunglasses|wipe his eyes|plaster off mouth|wipe his mouth|clean his face|clean mouth|wipe face':
        'You find your sunglasses, and put them on him. One of the others laughs. It makes bubbles.',
      'get back to wall|turn back round|careful wall|watch wall|get back in your place milo|pull away from wall|pull milo away|pull milo from wall':
        '“She’s got my bit,” says Milo. You look. Agnes has put out a *foot*.',
      'bring you yoghurt|get milo yoghurt|buy you yoghurt|i owe you yoghurt|new yoghurt|yoghurt|here’s yoghurt|have yoghurt':
        '“*Peach*,” says Milo. He has had that ready since March.',
      'i mean it|i really mean it|i do mean it|i’m honest|i always mean it|back with plumber|be back with plumber|bring real plumber|promise come back|i’ll come back for you|we’ll get you out|get milo out|get you out milo':
        'Milo puts his head on one side, to hear how it was made. “That’s the *first* half,” he says. “You mean it. Now there has to be somebody coming.”',
      'hold your spot|take your place|swap places milo|take over from milo|i’ll take your place|let me take over|have break milo|swap with you|i’ll swap|swap with milo':
        '“That’s how *I* got it,” says Milo.',
    },
    last: {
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
      'hold hand quietly|hold her hand|hold hands|take both hands|hold agnes hand tight':
        'You hold her hand, and don’t say anything. After a time the water in your palm is as warm as the rest of you.',
      'little boys|think about boys|think of boys|two boys|her boys':
        'You think of them, asleep, with a lamp left on. Somebody will have written the number of the desk on the fridge.',
    },
  },
};
