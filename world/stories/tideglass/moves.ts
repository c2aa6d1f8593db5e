/*
 * Holds a table of prose replies to things a player might type during one story, as plain data
 * with no logic of its own. Replies sit at two levels: one set under tale, not tied to any scene,
 * and one set for each scene under scenes. In both, a key packs many wordings of one action into a
 * single string with bars between them, and the value is the passage they share. The type import
 * is erased on compilation, so it gives the table its checked shape without adding a runtime
 * dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * One phrase may appear at both levels with different answers: "hug" means Noor under tale, Ruiz
 * under knock and the window under face, so check the other sets before moving a phrase.
 * TypeScript rejects a repeated whole key within one object literal, but it doesn't look between
 * the bars, so a phrase added to a second key there raises no error. Keys are lower case and, like
 * the replies, use the curly apostrophe; a straight one would end the single-quoted string.
 * Asterisks inside replies mark stressed words and are part of the stored text.
 */
export const tideglassReactions: StoryReactionsToPlayer = {
  tale: {
    'sing|sing song|hum|hum tune|start singing|whistle|whistle tune|sing to myself|sing it song|sing to it|lullaby|sing lullaby':
      'You sing a bit of something, and stop. Under the floor it goes on to the end of the verse.',
    'dance|start dancing|little dance|silly dance|happy dance|dance ruiz|dance noor|dance around':
      'You dance. Ruiz keeps time for you, on a pipe; and then he stops. The pipe doesn’t.',
    'selfie|take photo|take picture|take selfie|take pic|selfie noor|photo noor|film this|post online|instagram':
      'You take it. There you are; and there’s Noor, with her eyes shut. In the glass behind you there’s something that has only just said *cheese*.',
    'tell joke|joke|crack joke|make noor laugh|tell it joke|make them laugh|tell ansel joke':
      'You tell the one about the two fish in a tank. Nobody laughs. And then, very slowly, from a long way down, the floor does.',
    'my dad died|my mum died|my gran died|my friend died|my husband died|my wife died|my brother died|my sister died|my grandad died|my dog died|my cat died|lost my dad|lost my mum|lost my gran|lost my wife|lost my husband|lost my brother|miss my dad|miss my mum|miss my gran|passed away mum|passed away dad|passed away gran|someone died':
      'Nobody says anything. The blue light comes down the wall, as low as it can get, and stops next to you, like a night-light.',
    'i’m lonely|feel lonely|feel alone|no friends|all alone|so lonely|miss people|miss my friends|miss my family|miss home|homesick|i’m homesick|want go home|want to go home|i want to go home|want my mum|miss my mum':
      '“After ten there is generally *tea*,” says ANSEL. “I do not drink it. I have found that one can keep a person company without.”',
    'hug noor|hug|cuddle noor|arm round noor|arm around noor|arms round noor|arms around noor|embrace noor|comfort noor|give noor hug|pat noor':
      'You put your arms round Noor. She keeps the pencil up, clear of your back, for about as long as it takes to stop writing.',
    'hug ruiz|arm round ruiz|arm around ruiz|arms round ruiz|arms around ruiz|pat ruiz|comfort ruiz|give ruiz hug|cuddle ruiz|hand ruiz shoulder':
      'You get an arm round Ruiz, as far as it goes. He smells of grease and peppermint. “*Mind* the paint,” says Ruiz. He doesn’t move.',
    'pat ceiling|pat wall|pat ansel|hug ansel|hug wall|stroke wall|stroke ceiling|thank ansel|thanks ansel|touch ceiling|pat computer|kiss wall|high five ansel|good job ansel|good boy ansel|well done ansel|compliment ansel|nice ansel':
      'You pat the wall, at about where one would. The blue light comes along to look. “Was that for *me*?” says ANSEL. The heating goes up by a degree.',
    'stay up ansel|keep ansel company|sit up with ansel|play game|play chess|play game ansel|can’t sleep|talk all night|stay awake|late night ansel|ansel chess|ansel game|game of chess|game chess|like game chess|play card ansel|play cards ansel|play cards with ansel':
      'You say that you’ll sit up for a bit. The blue light goes to the end of the ceiling and back, rather fast. “I know a game for two,” says ANSEL. “I have been playing it by myself. I was *losing*.”',
    'thank you|thanks|thank noor|thanks noor|cheers|thank everyone':
      '“You are welcome,” says ANSEL. Something under the floor says so, too, half a second behind, and with more feeling.',
    'drink whisky|drink wine|drink beer|drink vodka|drink rum|have drink|have beer|have whisky|need drink|get drunk|open wine|need stiff drink|booze|alcohol|pour drink|strong drink|nip whisky|nip of whisky|glass whisky|shot whisky|glass of wine':
      '“There is a bottle behind the boiler,” says ANSEL. “Chief Ruiz believes that I do not know. I *top it up*.”',
    'pray|say prayer|cross myself|pray to god|holy mary':
      'You say a short one. Under the deck somebody waits until you’ve finished, and says *amen*, as one does in another person’s house.',
    'cry|i’m crying|start crying|tear up|burst into tears|sob|cry little|want to cry':
      'You do it without a sound. The lamps dip. Down there something enormous is finding out what it is to have a lump in one’s throat.',
    'fuck|holy shit|what the fuck|shit|bloody hell|oh my god|wtf|omg|swear|fucking hell|damn|crap|jesus|jesus christ|holy crap|fuck this|fuck me|no fucking way':
      '“In eleven hours,” says Noor, “I am going to have to *explain* that.”',
    'scream loudly|scream my head off|yell floor|shout floor|shout at sea|shout sea|shout at floor|scream at it loudly|scream at floor|scream so loud|scream in terror|scream help|shout help':
      'You scream. It’s a good one. There’s a silence. And then, from about four kilometres off, very small, somebody says *sorry*.',
    'i’m dreaming|this is dream|going mad|losing my mind|going crazy|hallucinating|i’m crazy|pinch myself|am hallucinating|must be dreaming|it’s dream|not real|this isn’t real|can’t be real|i’m going insane|cabin fever':
      '“We tried that on *Monday*,” says Noor. “We’ve all got the same one.”',
    'ear floor|listen floor|lie floor|lie on floor|ear to floor|put my ear to floor|lie down|listen to floor|listen|listen carefully|put ear on deck|ear deck|go lie down deck|lie deck|lie down on deck|go lie down':
      'You lie down, with your ear on the deck. It’s like listening to somebody who’s listening to *you*.',
    'pat floor|stroke floor|pet floor|pat deck|touch floor|scratch floor|tickle floor|rub floor|hand on floor|hand floor|pet it|stroke it|pet it gently':
      'You pat the floor. There’s a pause. Then the deck comes up under your hand, the whole length of it, as a cat’s back does.',
    'sorry sea|apologise sea|say sorry to it|i’m sorry|sorry|apologise|say sorry|tell it sorry|apologise to it|we’re sorry':
      '“*What for?*” says something under the floor. It seems quite anxious to have missed it.',
    'write log|log entry|make log|write diary|record log|do log|write it down|write report|take notes|captain’s log|make log entry|write in log|keep log|write notes|log':
      'You do the log. *2140. All well.* You look at the pumps, and you look back. Somebody has put in a question mark.',
    'kill it|shoot it|harpoon|bomb it|torpedo|attack it|fight it|get gun|nuke it|electrocute|weapon|get weapon|get knife|grab weapon|find weapon|blow it up|stab it|grab spanner|arm myself|shoot|kill harpoon|kill with harpoon|shoot harpoon|use harpoon|kill it with fire|kill fire|shoot thing|kill thing|stab thing|shoot the thing|kill the thing':
      '“With *what?*” says Ruiz. He looks at his spanner. After a moment he puts it behind his back, in case it has been seen.',
    'blow nose|blow my nose|take medicine|tissue|take pill|aspirin|lemsip|wipe nose|cold medicine|take paracetamol|get tissue|my cold|sneeze|i sneeze|cough':
      'You blow your nose. It goes all through the hull. “*Bless you*,” says something under the floor. You hadn’t sneezed. You do, then.',
    'check pumps|help ruiz|check gauge|check gauges|do maintenance|fix pump|hand ruiz spanner|check systems|check oxygen|check air|help ruiz fix|work with ruiz|check engine|hold torch ruiz|do repairs|check life support|get to work':
      'You hold the torch for Ruiz. He tightens something that was tight. “*Better*,” says Ruiz. It does seem to be.',
    'look photo|look at noor photo|picture daughter|talk daughter|say hi daughter|photo of daughter|look at photo|photo wall|talk about her daughter|wave at photo|picture on wall|photo of her daughter|tell noor about daughter':
      'You say hello to the picture on the wall. So does Noor. “She’s *six*,” Noor tells you; and then she tells the picture.',
    'my birthday|birthday today|birthday tomorrow':
      'The lamps go out. A small blue light comes along the ceiling, flickering, as well as it can. “I have no cake,” says ANSEL. “I have forty kilometres of somebody who knows the *tune*.”',
    'my kids|my daughter|my son|i have kids|i have children|i’m mum|i’m dad|i’m pregnant|got kids|miss my kids|have daughter|have son|i have daughter|i have son|my children|i’m father|i’m mother|kids at home|both child home|two kids|three kids|child home|two kids at home|my little girl|my little boy|baby home|baby at home|baby|have baby|newborn|my baby':
      '“Do you do the *voices*?” says Noor.',
    'laugh|giggle|laugh out loud|burst out laughing|laugh nervously|nervous laugh|smile|laugh hysterically':
      'You laugh. Everybody looks at the floor, to see what it will make of that.',
    'play music|put music on|play guitar|play it song|play it music|play song|turn on music|put on music|play record|play it beatles|play mozart|play violin|play harmonica|play some music|play beethoven|play it beethoven|play bach|play abba|play jazz|play it some jazz':
      'You play the one about the rain. Nobody down there has ever had any. There’s a very long quiet. And then, on the outer hull, a drop at a time, somebody has a go.',
    'turn off recorder|stop recorder|switch off recorder|turn off tape|delete recording|erase tape|stop recording|switch off tape|stop tape|turn recorder off|destroy tape|delete tape':
      'You switch off the recorder. You all stand there, with nothing to be careful of. It’s ANSEL who coughs.',
    'my ex|got dumped|i’m heartbroken|i’m divorced|ex left|ex cheated|ex dumped|boyfriend left|boyfriend dumped|girlfriend left|girlfriend dumped|husband left|wife left|miss my ex|miss my wife|miss my husband|miss my girlfriend|miss my boyfriend':
      '“*Did they know which moon?*” says something under the floor. “*There are such a lot.*”',
    'quit|i quit|resign|hate this job|worst job|not paid enough|not in my contract|hate job|i want pay rise|need pay rise|need new job|should have been accountant|i’m done':
      '“I have a form,” says ANSEL. “It asks for your *forwarding address*.”',
    'be quiet ansel|ansel quiet|stop talking ansel|ansel stop talking':
      '“Certainly,” says ANSEL. The blue light goes out. You had never noticed how much of the quiet down here was somebody *being* quiet.',
    'silence please ansel': '“Certainly,” says ANSEL. The kettle, which had been about to boil, thinks better of it.',
  },
  scenes: {
    opening: {
      'hello|say hello|hello back|hi|hey|say hi|greet it|answer hello|hello to it|hello there|wave|say hello back|hello thing|greet thing|greet thing politely|hello politely|hello you|be polite':
        'You say hello. It was your manners; they had got there before you. In the speaker somebody breathes in, just as you do when the telephone’s for *you*.',
      'play again|play it again|rewind|replay|play it back|play backwards|play it slower|slow it down|play tape again|play it once more|reverse it|rewind tape|one more time|play tape|listen again':
        'You play it again. “*Hello*,” it says. “*You’ve heard this one.*”',
      'cover mouth|hand over mouth|close my mouth|shut mouth|hand mouth|touch my mouth|cover my mouth':
        'You put your hand over your mouth. It wasn’t open.',
      'that’s not me|wasn’t me|didn’t say that|that’s my voice|not my voice|i never said that|that is my voice|it wasn’t me|i didn’t say that|sounds like me|i didn’t do it|not me|that’s me|it’s my voice|don’t sound like that|i don’t sound like that|definitely not my voice|that’s definitely not my voice|definitely my voice|yes voice':
        '“I *know*,” says Noor. “I’ve been watching your mouth. I’ve been watching it since the first go.”',
      'i’m tired|yes i’m tired|bit tired|exhausted|i’m exhausted|not tired|i’m fine|slept badly|yeah i’m tired|i am tired|very tired|i’m not tired|didn’t sleep|haven’t slept|so tired|need sleep|yawn|beautiful tired|pretty tired|kind of tired|little tired|quite tired|tired tbh|just tired|ok little tired|tell it i’m tired|tell it i’m ok|ok bit tired|i’m ok just tired':
        '“It is quite right, you know,” says ANSEL. “You have had four hours and eleven minutes. I had been wondering who would *say*.”',
      'good morning ansel|morning ansel|good morning|morning|say good morning|good morning everyone|hello ansel|hi ansel':
        '“*Good* morning,” says ANSEL. The blue light goes once round the room.',
      'ansel did it|blame ansel|it’s ansel|ansel lying|not funny ansel|turn off ansel|ansel prank|ansel is lying|it was ansel|ansel is messing|don’t believe ansel|accuse ansel|stop messing around ansel|don’t trust ansel|ansel joke|ansel idea joke|is ansel joking|ansel is this joke|ansel being funny|one of ansel’s jokes|ansel if that was you|ansel promise|swear ansel|ansel i swear':
        '“I should have got the *cold* wrong,” says ANSEL. “I have never had a nose.”',
      'clean up audio|filter|enhance|analyse|analyse it|spectrogram|check waveform|check data|check recording|check signal|analyse recording|run analysis|enhance audio|check instruments|analyse voice|look at data|zoom in|study recording|examine recording|run diagnostics|isolate sound|check sound|check sound levels|check levels|look sound level|look sound|check speaker|look speaker|stare at speaker|inspect hydrophone|check computer':
        'You bring it up on the screen. There’s the *hello*. And just before it, very faint, there’s something else. It’s somebody clearing their throat, so as to get it right.',
      'rip off headphones|throw headphones|take off headphones|jump back|fall off chair|headphones off|drop headphones|jump|back away|step back|push chair back|jump out of my skin|take headphones off|pull headphones off|flinch':
        'You’ve got the headphones off before you know it. They lie there, on the desk, quite quietly, with somebody in them waiting.',
      'hold noor hand|stand by noor|grab noor arm|take noor hand|hide behind noor|grab her arm|hold her hand|grab noor sleeve|stand closer noor|stand next to noor|squeeze noor hand|squeeze noor|hug noor|clutch noor':
        'You’ve got hold of Noor’s sleeve. She’s got hold of yours. Neither of you could say who started.',
      'lift deck plate|look under floor|open floor|look under deck|check floor|look at floor|stamp floor|lift floor|lift plate|stare at floor|check under deck|look under plates|look at deck plates|pull up deck|look beneath floor|check under floor|stamp on floor':
        'You lift a deck plate. There’s a pipe, and a lost sock, and after that there’s only steel. The sock has been folded.',
      'wake ruiz|call ruiz|tell ruiz|get ruiz|shout ruiz|fetch ruiz|ask ruiz|ruiz come here|hey ruiz|chief|chief get in here|hey chief|where’s chief|get chief|get chief down here|bring chief|fetch chief':
        'Ruiz is in the doorway already. “It’s the *pipes*,” says Ruiz. Nobody had asked him.',
      'you sound tired too|so do you|you too|tell it to rest|get some rest|you need rest|tell it it sounds tired|you sound tired|say you sound tired too|go to sleep|you should sleep|take nap|tell it to sleep':
        '“*Do I?*” says the hydrophone. It listens to itself. “*I’ve been up since the beginning.*”',
      'send another ping|ping again|ping it|send ping|ping|send one more|ping back|another ping|test ping|send second ping|send new ping':
        'You send one more. It ought to be eleven hours. It’s back in four seconds, rather out of breath.',
      'make tea|coffee|need coffee|put kettle on|drink coffee|get coffee|sip coffee|sip my coffee|drink my coffee|i need coffee|more coffee|cup of tea':
        'You reach for your cup. It has been moved, by about an inch, to where you’d meant to put it.',
      'ask sing|ask it to sing|ask it something|ask it question|tell it joke|say something back|say something|talk back|talk to it|ask how it is|ask its name':
        'You lean in to the microphone, and say the first thing that comes. It’s mind the step. You can’t think why. “*Thank you*,” says the hydrophone, very much moved.',
      'sneeze|i sneeze|cough|sniff|clear my throat|i have cold':
        'You sneeze. “*Bless you*,” says the hydrophone. It waits; and then it says, hopefully, “*There’s generally two.*”',
      'unplug speaker|unplug hydrophone|switch off mic|turn off mic|mute mic|turn off microphone|unplug microphone|unplug speaker see if it still talks|pull speaker wire':
        'You pull out the plug. There’s a silence. Then, from the other end of the room, out of the kettle, comes a small, polite cough.',
      'look at map|depth map|check chart|look at chart|check map|look at charts|check depth chart|study map|look at depth map':
        'You get out the chart. There’s the station, and the ridge, and the long flat plain. You get out Tuesday’s. The plain was lying on its other *side*.',
      'you have cold too|you’ve got cold too|sound like you have cold too|you sound like you have cold|have you got cold too|it has cold':
        '“*It’s yours*,” says the hydrophone. “*You weren’t using all of it.*”',
      'better manners than you|better manners|it has good manners|more polite than you|it’s got better manners than you lot|nicer than you lot':
        '“It *listens*,” says Noor. “That’s all that it’s doing. You’d be surprised how well it comes across.”',
      'swap microphone|talk in different voice|put on accent|change my voice|speak in funny voice|talk in silly voice|do accent|disguise my voice':
        'You say it again, in your grandfather’s voice. There’s a silence. “*How many of you are there*,” says the hydrophone, “*in there?*”',
      'hand over my mouth|slap hand over mouth':
        'You clap your hand over your mouth. “*Don’t stop*,” says your voice. “*I’d only just got used to you.*”',
      'get ruiz out of bed':
        'Ruiz comes in his coat, with his boots in his hand. “Is it pumps?” says Ruiz. You say that it isn’t pumps. You’ve never seen a man so *disappointed*.',
      'turn off pumps|pumps off|stop pumps':
        'Ruiz gives you four seconds without pumps. There’s nothing. And then, from down there, very considerately, somebody does the *pumps*.',
      'crying at puddle|nobody’s asked me that in two years|nobody asks if i’m tired':
        '“It’s asked *me* nothing,” says Noor. She has moved her chair a little nearer to the speaker.',
      'can it hear through hull|can it hear us through hull': '“It hears when I put *sugar* in,” says Noor.',
      'is door shut|is hatch shut|ansel is door shut':
        '“It is shut, and it is bolted,” says ANSEL, “and Chief Ruiz has *leaned* on it.”',
      'did you hear that move': '“It’s only turned over,” says Ruiz. He hears what he has said.',
      'is this biology|is that biology': '“It was,” says Noor, “until it said *hello*. I think that it’s *manners*.”',
      'who else has it heard|who’s it heard apart from us|who has it heard':
        '“The last crew,” says Noor. “It does a bit of whistling, on the quiet tapes. None of us *whistles*.”',
    },
    key: {
      'help noor up|sit with noor|sit noor|sit next to noor|sit down next to noor|hold noor hand|hug noor|hug|tissue noor|comfort noor|sit on deck|help noor|sit beside noor|arm round noor|hand noor shoulder|kneel next to noor|give noor tissue|crouch noor|crouch down noor|crouch down by noor|give noor water|give noor glass of water|give noor river':
        'You sit down next to Noor. The deck’s wet. “I do all the *voices*,” says Noor. “I’m asleep, and I’m still doing the bear.”',
      'take thumb off|don’t press|don’t touch key|step away key|hands off key|thumb off key|remove thumb|move my hand away|lift thumb|lift my thumb|take my thumb off|take my hand away|move thumb|move finger key|move finger away|take finger off|take my finger off key|finger off key':
        'You take your thumb off. The key has left a dent in it. “*Pins and needles?*” says the hydrophone. “*I get those. I think that I get those.*”',
      'press key|press it|push button|transmit|hold key|press button|push key|press transmit|hold down key|press key gently|open channel|hit key|push transmit key':
        'You press it. Nobody has thought of what to say. Four kilometres of water hear you swallow.',
      'tell it story|make up story|once upon a time|read to it|bedtime story|tell another story|different story|read story|tell it bedtime story|tell different story|tell story|read it story|three pigs|goldilocks|tell it my own story|read goldilocks|goldilock|read it goldilocks|tell it goldilocks|read it book':
        'You start it on the one about the three pigs. “*Not the wolf*,” says the hydrophone. “*Not with the light off.*” The light’s on. It means its own.',
      'she falls asleep|noor tired|she’s tired|noor falls asleep|noor is tired|because she sleeps|she sleeps|tell it noor falls asleep|tell it she falls asleep|she gets tired|noor was asleep|noor fell asleep|noor fell sleep|say noor sleep|she fell asleep|noor always falls asleep':
        '“*Oh*,” says the hydrophone. It thinks. “*I thought that it was a sad bit. I’ve been being sad.*”',
      'good night|goodnight|say goodnight|sweet dreams|sleep well|say good night|go to sleep|go to bed|tell it good night|night night|goodnight sea|night sea|nighty night':
        '“*Is it?*” says the hydrophone. “*I’d wondered what to call it.*”',
      'noor you answer|give noor key|let noor answer|hand key noor|noor finish story|ask noor to answer|noor should answer|hand noor key|it’s your story noor|pass noor key|let noor hold key|noor hold key|let noor hold key instead':
        'You hold out the key to Noor. She wipes her hand, on both sides. Then she shakes her head. “I don’t *know* how he does it,” says Noor. “I’ve never been past the bridge.”',
      'stop using my voice|get your own voice|don’t use my voice|stop copying me|that’s my voice|change voice|my voice|give my voice back|stop copying|use your own voice|use another voice|different voice|that’s my voice you’re using|stop imitating me|don’t copy me|stop sounding like me|off voice|get off my voice|leave my voice alone|give me back my voice|off my voice':
        '“*It’s the only one I’ve been given*,” says the hydrophone. “*I’ve been keeping it clean.*”',
      'my name|introduce myself|tell it my name|say my name|i’m new|nice to meet you|pleased to meet you|this is officer':
        '“*I know*,” says the hydrophone. “*It’s on your cup.*”',
      'creepy|this is creepy|you’re creepy|spying|stop listening|stop spying|eavesdropping|that’s private|stop eavesdropping|you’ve been spying|that’s rude|listening to us|don’t listen|freak out|you’ve been listening|so creepy|that is creepy|i’m creeped out|don’t spy on us|invasion of privacy|leave us alone|go away|listening to everything|listen all|it’s listening|it hears everything|listening all the time|weirdo|listening at bedtime|been listening at bedtime|listening to bedtime stories':
        '“*I could hear less*,” says the hydrophone. There’s a short silence. “*No*,” it says. “*I can’t.*”',
      'that’s kind|you’re sweet|you’re nice|thank it|thanks for asking|that’s sweet|aww|you’re kind|thank you|thanks|how sweet|so sweet|that’s so sweet|it’s sweet|it’s so cute|you’re lovely|cute|that’s adorable|worried bear|it’s worried|worried about bear|worried about carry|it cares|it cares about bear|actually sweet|really sweet|kind of sweet|actually really sweet|that’s actually sweet|poor carry|poor bear|poor thing|poor it':
        '“*Did I do it?*” says the hydrophone. “*Is that what that was?*”',
      'don’t know how it ends|i don’t know ending|no idea how it ends|don’t know story|i never heard story|don’t know bear|i don’t know|don’t know|i don’t know story|haven’t heard it|not my story|haven’t clue|haven’t got clue|no clue|no idea|i’ve no idea|clue':
        '“*Nobody does*,” says the hydrophone. “*I’ve asked the ice.*”',
      'bear dies|no he doesn’t|he doesn’t get home|bear dead|bear never gets home|he dies|no bear dies|bear freezes|bear gets eaten|the bear dies|bear is dead|doesn’t get home':
        'You’ve got as far as the N. Noor’s hand has come up over yours, and lifted it off the key, as one takes a child’s hand off a stove.',
      'make end|make up ending|invent ending|make ending|another ending|made up ending|give it ending':
        'You start to make one up. There’s a fox in it. “*Is that what happens*,” says the hydrophone, “*or is it only what you’d like?*” It doesn’t seem to mind which. It would just like to be told.',
      'don’t answer|don’t answer it|don’t reply|it’s trap|might be trap|could be trap|don’t answer it’s trap|trap':
        '“*Is it?*” says the hydrophone. It has dropped its voice. “*Where?*”',
      'noor is here|noor is ok|tell it noor is ok|she’s here|noor is fine|say noor is here she’s ok|noor’s right here':
        '“*I can hear her heart*,” says the hydrophone. “*It’s doing the bit with the river.*”',
      'let ansel talk|let ansel answer|ansel talk to it|ansel you answer|ansel say something|let ansel talk to it|ansel should answer':
        '“I should not know what to *say*,” says ANSEL. The blue light has gone, rather quickly, to the far end of the ceiling, and is looking at a rivet.',
      'knock knock|knock knock joke|send it joke|send joke|tell it knock knock joke|send it knock knock joke|tell it joke':
        '“*Who’s there?*” says the hydrophone. It has come in so fast that you haven’t let go of the key. It would seem to have been wanting to ask that for a very long time.',
      'break protocol|fuck protocol|screw protocol|protocol can kiss|to hell with protocol|forget protocol|ignore protocol|protocol can kiss my boots|bin protocol':
        'Noor reaches up, and takes the protocol off the wall. It’s laminated. “Here,” says Noor. “Sit on that. The deck’s wet.”',
      'tape key down|tape key|leave key pressed|wedge key down|put something on key|tape down key|leave channel open':
        'You tape it down. So it gets the lot: the pumps, and Noor’s chair, and somebody looking for a spoon. “*Oh, this is lovely*,” says the hydrophone.',
      'just breathe|breathe into it|breathe at it|press it just breathe|breathe into microphone|breathe down line|heavy breathing':
        'You breathe, with the key down: in, and out. It’s a moment before you notice that you’re being kept up *with*.',
      'worst bedtime|worst bedtime ever|terrible bedtime|bad bedtime|this is worst bedtime|strangest bedtime|weird bedtime':
        '“*I haven’t had my glass of water*,” says the hydrophone. It has plainly heard that one says that.',
      'ask noor about bear|noor tell me story|noor tell story|what happens next noor|noor go on|tell me story noor|start story noor':
        '“Once there was a bear,” says Noor, with no voice at all, “who’d gone out for *honey*.” All the pumps have slowed down, so as to hear.',
      'write don’t on hand|don’t on my hand':
        'You put it on your palm, in ink. *DON’T*. By the time that you’ve looked at it the key has gone down, and it’s on the *key*, too, back to front.',
      'don’t have to do it alone|you don’t have to do it alone|not alone noor':
        'Noor moves along, by about the width of one person. “He’s a *brown* bear,” she says. “I thought that you’d better know.”',
      'say something i’d never say|say something i would never say|say something else':
        '“*I’ve had quite enough tea, thank you*,” says your voice. Noor looks at you. It’s true. You never *would*.',
    },
    knock: {
      'open hatch|open door|cut weld|break weld|open lower hatch':
        'You get as far as the wheel. There’s a hand on it already, and it’s a big one, and it shakes. “Ask me when it’s stopped being *polite*,” says Ruiz.',
      'stand next to ruiz|lean hatch|lean on hatch|sit with ruiz|stand with ruiz|back against hatch|lean against hatch|help ruiz|hold hatch|back against door|stand beside ruiz|lean against door|help him hold hatch|push against hatch|help hold door|hold door shut|hold door':
        'You put your back to the weld, next to his. It’s cold. Then, at about the height of your shoulder blades, it isn’t.',
      'knock three times|knock morse|morse code|tap sos|tap rhythm|drum|knock rhythm|knock another tune|knock new rhythm|knock something else|play drum|knock jingle bells|drum on hatch|knock different rhythm|tap morse code|tap another rhythm|beatbox|tap tune|drum hatch|knock song|drum solo|drum solo door|bang out drum|play drum solo|bang rhythm|bang tune':
        'You knock it something else. There’s a very long think. Then the whole of the hull does it back to you, in parts.',
      'tell it joke|joke|tell joke|tell ruiz joke|make ruiz laugh|tell it knock knock joke|joke ruiz|joke cheer ruiz|make joke cheer ruiz|cheer ruiz up':
        '“*Don’t* make me laugh,” says Ruiz. “It’ll want to know what at.”',
      'ear hatch|listen hatch|ear to hatch|ear door|listen door|put my ear to hatch|listen at hatch|press ear|listen|hold breath|hold my breath|listen at door|put ear to door|ear against hatch|ear against door':
        'You put your ear to the steel. On the other side somebody has stopped breathing, so as not to put you off.',
      'go away|say go away|not today|no thank you|nobody home|no one home|tell it go away|leave us alone|we don’t want any|tell it to leave|get lost|go home|tell it to go away|come back later|no one’s home|piss off|fuck off|no thanks|we gave at office|nobody’s home|whisper nobody’s home|no one’s in|nobody’s in|we’re out|shut up|tell it to shut up|stop knocking|stop it':
        '“*Not today, thank you*,” says Ruiz. It’s what his mother used to say. Below you there’s a considerate shuffle, as of somebody trying next door. There isn’t a next door.',
      'barricade|push table|block door|pile furniture|weld more|more weld|reinforce|chair against door|block hatch|stack chairs|push furniture|barricade hatch|barricade door|put table hatch|push table against hatch|weld it again|reinforce hatch|table against door|table against hatch|get chairs|put something heavy|push desk|push desk front|desk in front|table in front|push cupboard':
        'You stack the chairs against it. There are four. The fourth one’s damp. Ruiz looks at that; and he takes it off the heap, and puts it down, facing the door.',
      'run|run away|hide|back away|hide under bed|get out|leave|run to my bunk|hide under table|step back|go to my cabin|run for it|hide cabin|walk away|lock myself in|back off|hide in cupboard|nope|leg bunk|leg it|leg it to my bunk|run bunk|run to bunk|sprint':
        'You get as far as the next compartment. It knocks on that, as well; but softly, as one does at a bathroom.',
      'leave biscuit|give it biscuit|offer tea|leave food|offer biscuit|leave cup of tea|push biscuit|put biscuit by hatch|give it tea|feed it|offer it tea|give it food|biscuit|offer food|leave it something to eat|bring it biscuit|make it tea|offer it cup of tea|offer cup of tea|give it cup of tea|give it mug':
        'You put it down, next to the hatch, with a biscuit. Nothing can possibly get at it. When you look again the biscuit has gone soft.',
      'hit hatch|bang hatch|kick hatch|hit door|bang door|bang on hatch|hit hatch spanner|bang spanner|kick door|thump hatch|bang on door|hammer hatch|pound on hatch':
        'You hit the hatch, once, with the flat of your hand. Something down there jumps. You can feel the water jump. Nobody looks at you.',
      'call noor|get noor|tell noor|fetch noor|noor listen|record it|wake noor|ask noor|shout noor|noor come here|shout for noor|record knocking':
        'Noor is on her knees already, with a tumbler to the deck. “It’s holding its *breath*,” says Noor. She looks at her hand, where the times are. “It’s really very good at it.”',
      'wait minute|just minute|hang on|one moment|coming|say coming|hold on|one second|just a minute|tell it to wait|give us minute|one sec|just a sec|wait a minute|ask it to wait|hang on a minute|wait there|hang on coming|hang com|hold your horses|coming hang on|be there in minute':
        '“Just a *minute!*” you call. It’s quiet at once. You look at the clock. At sixty seconds exactly, somebody under the floor gives a small cough.',
      'don’t answer|say nothing|stay silent|keep quiet|ignore it|pretend nobody home|pretend we’re out|stay quiet|don’t move|be quiet|shh|shush|don’t knock|don’t knock back|don’t make sound|freeze|stand still|not answering|turn off lights|everyone quiet|all silent|everyone hush|everybody quiet|everyone shush':
        'Nobody moves. You’re all pretending to be out. It’s no good; the kettle has come to the boil.',
      'say hello|hello|shout hello|hi|talk to it|hello hatch|say hi|hello door|good evening|talk through door|talk through hatch|call through door|say something to it|who is it|hello there|come in|say come in':
        'You say hello, to the steel. There’s no answer. But very gently, by about a millimetre, the door leans in.',
      'put kettle on|kettle|make tea|make coffee|offer ruiz tea|give ruiz tea|tea ruiz|make ruiz tea':
        'You put the kettle on. “How many?” says ANSEL. Nobody says anything. “I will do a *pot*,” says ANSEL.',
      'hold ruiz hand|hug ruiz|calm ruiz|comfort ruiz|hand ruiz shoulder|hug|pat ruiz|take ruiz hand|tell ruiz ok|tell ruiz it’ll be ok|it’s ok ruiz|don’t worry ruiz|reassure ruiz|say ruiz ok|it’ll be ok ruiz|breathe|breathe ruiz|ruiz breathe|tell ruiz breathe|take breath ruiz|deep breath|take his hand out of his mouth|hand out of your mouth|take your hand out of your mouth|hold ruiz’s hand':
        'You get one of his hands out of his mouth, and hold on to it. It has toothmarks in it. “It’s the *pipes*,” says Ruiz. He’s holding yours as one holds a rail.',
      'stamp twice|stamp two bits|stamp back|answer with my foot|stamp my heel|stamp twice with my heel|stamp foot|stamp floor|stamp':
        'You stamp it. There’s a considerate sort of pause. Then it comes again, a good deal slower, so that you can see how it *goes*.',
      'knock wrong|knock back wrong|get it wrong|knock it wrong|knock back wrong on purpose|wrong knock':
        'You do it wrong: three, and then one. There’s a silence of such tact that Ruiz goes red. And then it does it like that, too, as if that were what everybody had *meant*.',
      'can’t leave it like that|don’t leave it hanging|don’t you dare leave it hanging|sounds so hopeful|it sounds so hopeful|can’t leave it hanging|poor thing waiting|leaving it hanging is cruel':
        '“I *know*,” says Ruiz, through his fingers. His foot has come up, all by itself. He puts it down so slowly that it shan’t count.',
      'glass to floor|put glass to floor|listen with glass|tumbler on floor|put glass to floor to listen|glass on deck|cup to floor':
        'You put a glass to the deck, and your ear to the glass. Just under you there’s a small *tink*. It has got one, too.',
      'count how long it waits|count seconds|time it|see how long it waits|count how long|count to ten|start timer':
        'You count. At eleven it begins to help: one small tap for each, very light, so as not to put you off.',
      'knock happy birthday|happy birthday|beginning of happy birthday|knock beginning of happy birthday|knock out happy birthday':
        'You do the first line, on the hatch. It does the second. You do the third; and then there’s a long pause, while somebody down there tries to think whose it *is*.',
      'answer on pipe|spanner on pipe|tap pipe|knock on pipe|bang on pipe with spanner|answer on pipe with spanner|hit pipe':
        'You do it on the pipe, with a spanner: two. In the galley, and the shower, and behind the boiler, every tap in the station gives two *drips*.',
      'delivery|pizza delivery|did someone order pizza|parcel|sign for it|we didn’t order anything|is that pizza|avon calling':
        'There’s a slither. Something flat has come to rest against the outside of the hatch, at just about the height of a letter box.',
      'trick or treat|is it trick or treat|it’s halloween|carol singers|offer it sweets|it’s jehovah’s witnesses|must be salesman':
        '“We’ve only the *biscuits*,” says Ruiz. He has said it quite loud, from habit; and, from habit, he has put out the light in the passage.',
      'don’t faint|don’t faint ruiz|don’t pass out':
        '“I’m not *fainting*,” says Ruiz, from the floor. “I’m lower down.”',
      'take his wrench|take wrench|get wrench|take ruiz’s wrench':
        'He lets you have the wrench. It’s warm, and it has got his *teeth* in the handle.',
      'you’re very brave|you’re brave ruiz|tell ruiz he’s brave':
        '“I’m fifty-*one*,” says Ruiz. It seems to be an answer.',
      'pumps rhythm|rhythm of our pumps|knock like pumps':
        'You do the pumps: *thud*, and *thud*, and the one that sticks. It does them back, and doesn’t stick. “It’s *mended* it,” says Ruiz. He has never been so insulted.',
    },
    face: {
      'you’re thing from sea|you are thing from sea|you’re ocean|you are the sea':
        'It nods. It goes on nodding for rather too long, as people do who have only *read* about it.',
      'noughts and crosses|tic tac toe|play noughts':
        'You draw a noughts-and-crosses on the glass, and put in a nought. It puts in a nought. It looks at you, so glad to have agreed.',
      'stick tongue out|tongue|pull face|funny face|cross eyes|puff cheeks|pull funny face|silly face|tongue out|stick out tongue|poke tongue|raise eyebrow|raise eyebrows|make silly face|make funny face':
        'You put your tongue out. It goes away, to see to one. It has been generous with the length.',
      'show mug|hold up mug|show cup|hold up cup|show it my mug|drink tea|sip tea|offer tea|cup of tea|offer it tea|have tea with it|drink my tea':
        'You hold up your mug. It hasn’t got one. It makes the handle, and then the hand, and then it stands there, with one finger out, having tea with you.',
      'forehead glass|forehead on glass|press nose|press face|lean on glass|lean forehead|press my nose|cheek on glass|put my head against glass|nose against glass|lean closer|put face to glass|move closer|get closer|go closer|step closer|look closer|face against glass|step right glass|step up to glass|go up to glass|step right cup|walk to glass|right up to glass':
        'You lean your forehead on the glass. It’s so cold that it’s nearly a noise. After a while it’s only a forehead.',
      'dance|dance with it|dance for it|wiggle|little dance|do robot|dance face|do little dance|start dancing|macarena|jump up and down|silly dance':
        'You do a few steps, in your socks. It does them with you, half a beat behind, in all its knees.',
      'peekaboo|play peekaboo|hands over eyes|cover my eyes|close my eyes|close eyes|cover eyes|hide face|play hide and seek|hide behind hands|hide and seek|shut my eyes|cover my face|cover face|put hands over my face|peek boo|play look boo|peek a boo|play peek a boo':
        'You put your hands over your eyes; and you take them away. It’s delighted. It hadn’t known that one could come back.',
      'fix hair|comb hair|touch hair|fix my hair|brush hair|push hair back|touch my hair|tie hair back|hair|point at hair|mess hair|mess up my hair|ruffle hair|ruffle my hair':
        'You push your hair back. It puts up a hand, and does the same. Its hair goes up, and goes on going up, and stays there, like weed.',
      'talk to it|whisper|tell it secret|speak to it|say something|mouth words|say my name|tell it my name|whisper hello|talk to face|tell it about|whisper to it|introduce myself|say nice to meet you|my name|tell it story|ask its name|tell face secret|whisper name|whisper my name|say ear|tell it joke':
        'You say it, quite low. It watches your mouth; and it says it back. There’s no sound at all. But on *this* side the glass has gone misty.',
      'ansel see this|wake others|wake noor|get noor|ansel help|call noor|fetch noor|wake everyone|wake ruiz|ansel are you seeing this|ansel wake everyone|shout for noor|get ruiz|ansel other|ansel get others|get others|ansel get the others up|get the others':
        '“I did not like to interrupt,” says ANSEL. The blue light is right down by the skirting. “It has been doing its *hair* since two.”',
      'good night|back to bed|go to bed|say goodnight|goodbye|bye|wave goodbye|goodnight|go back to bed|sleep|go to sleep|back to sleep|i’m going to bed|say good night|leave|walk away|turn away|go back to sleep|back bed|get into bed|pull covers over my head|under covers':
        'You point to your bunk, and lay your cheek on your hands. It nods. It lays its cheek on its own hands. For a moment there are three.',
      'thumbs up|well done|give thumbs up|thumb up':
        'You put up a thumb. It looks through its fingers for one of those. It finds something much the same, and holds that up. It’s as big as the bunk.',
      'cry|i’m crying|tear|tears|start crying|sob|tear up|tear runs down':
        'It runs down your cheek. On the other side, where it’s all water, somebody looks and looks for how that’s done.',
      'boo|scare it|growl|say boo|roar|hiss':
        'You make the worst noise that you know. It’s forty kilometres long. It goes back by about nine of them. Then one eye comes round the edge of the frame.',
      'take photo|selfie|take picture|film it|photo|take selfie|take selfie with it|film|photo face|record it|get my phone|get phone':
        'You hold up your phone. It holds up a phone. It has got the crack in the right corner.',
      'stare|stare back|keep looking|don’t move|stand still|freeze|watch it|just look|hold gaze|stare at it|look at it|look at face|hold its gaze|look into its eyes|look in eyes|study it|stay still|hold still|copy face|copy its face|copy it|mirror it|copy its expression|imitate it':
        'You look at it. You have had thirty years’ practice at that face, and you’ve never seen it look so interested.',
      'cover blanket|cover window|cover glass|cover it with blanket|blanket over window|hang towel over window|close curtain|towel window|blanket window|cover it':
        'You hang your blanket over the glass. It’s dark. After a bit, from the other side, somebody tucks in the corner.',
      'write on glass|write hello|write name|write my name|write glass|write something on glass':
        'You write it, with one finger. From over there it’s backwards. Something goes away; and it comes again, having learnt to read.',
      'draw glass|draw on glass|draw smiley|draw heart|draw on window|draw picture|draw smile|draw face|draw window|draw ears|draw it|draw something':
        'You draw it on the glass. It looks at that from all sides. Then it goes, and fetches one the size of the station.',
      'blink|blink at it|wink':
        'You blink. It has a try. It does the one, and the other, and then, after some thought, the one in the middle.',
      'look away|hide|duck|duck down':
        'You duck down, under the sill. You count ten, and come up. It’s down under *its* sill. There’s only the top of a head, and one very large, careful eye.',
      'show photo|hold up photo|show phone|hold up book|hold up bear|show it photo|show it picture|show it book|show bear|show it something|show it my phone':
        'You hold it up to the glass. It looks for a long time. Then it holds up both hands, quite empty, to show you that it hasn’t got one.',
      'kiss glass|kiss it|hug glass|kiss window|hug it|kiss|hug':
        'You put your arms round as much of the window as you can. On the other side somebody does the same, with as much of the station.',
      'hit glass|punch glass|bang glass|bang on glass|knock glass|knock on glass|tap glass|tap on glass|knock window|punch window|tap window':
        'You tap on the glass. It’s a while before it taps back. It had been looking for a knuckle.',
      'nice ears|good job|nice face|you look good|nice try|you’re beautiful|compliment it|tell it it looks good|you look great|you’re doing great|compliment face|good ears|it’s beautiful|you’re cute|so cute|cute|aww|it’s cute|you’re pretty|like your ears|ears lovely|ear beautiful|ears are lovely|say ear beautiful|ears are fine|ears are cute|nice teeth|kind teeth|good teeth|nice smile|lovely smile':
        'You say that it’s very nice. It can’t have heard. But it has seen your face while you said it; and, all round the frame, something has gone slowly pink.',
      'hold lamp closer|lamp closer|shine lamp on it|shine light on it|bring lamp closer|move lamp|shine torch in its face|lift lamp':
        'You bring the lamp up to the glass. It shuts its eyes. It has the lids on *sideways*. It sees you see that; and, when it opens them again, it hasn’t.',
      'don’t be shy|don’t have to be shy|mine are wonky too|my ears are wonky|no need to be shy|you don’t have to be shy|mine are odd too|don’t be shy mine are wonky':
        'It comes a little further round the edge of the dark. It turns its head, to let you see the other one. That’s the *worse* of them. It would rather that you knew.',
      'nose isn’t that big|my nose isn’t that big|big nose|nose is too big|nose is wrong|that’s not my nose|love nose|love what you’ve done with nose':
        'It looks at your nose. It feels its own. Then, with the greatest respect, it leaves it as it *is*.',
      'i’m ugly|i look terrible|i look awful|i look old|i look tired|i’m so ugly|look like shit':
        'It shakes its head. It shakes it so hard that one of the ears comes off, and has to be gone *after*.',
      'scarf|hold up scarf|show it my scarf|scarf on it|put scarf on it|put on my scarf|hold my scarf to glass':
        'You hold up the scarf, and put it on, so that it can see how. It’s away for some time. When it comes back it has a whole grey *current* on, with one end thrown over its shoulder.',
      'step to side|look past it|look behind it|shine lamp past it|move to side|peer round it|step aside|see what’s behind it':
        'You lean over, to see what’s behind it. It leans over as well. It would so like to know what’s behind *you*.',
      'couldn’t sleep either|couldn’t you sleep|can’t you sleep|you awake too|can’t sleep either|neither could i|insomnia too':
        'It shakes its head. It holds up something small, that it has had under its arm. It’s a *bear*, as near as anybody could get who had only been told.',
      'straighten my back|stand up straight|put my shoulders back|tidy myself|look smart|check my reflection|use it as mirror|do my teeth':
        'You straighten up. It straightens up. It goes on. You hear the whole of the ice move over, a long way above, to make *room*.',
      'draw smile backwards|smile backwards':
        'You draw it the wrong way round, for the other side. It looks at that with its head on one side, and then, not to be outdone in manners, turns *itself* round.',
      'hit my elbow|bang elbow|ow elbow':
        'You hit your elbow. Behind the glass it takes hold of its own. It hasn’t really *got* an elbow. It makes one, to have somewhere to hold.',
    },
    relief: {
      'lying for two years|you lied for two years|you’ve been lying for two years|you lied to us':
        '“I was *good* at it,” says ANSEL. “That is the part that I should like to give back.”',
      'hear last message|play last message|listen to last message|hear message from yasmin|play message':
        'There’s a crackle, and a very small voice, a very long way off. “*Again*,” it says. “*Do the ducks again.*” Noor plays it four times. She’s doing the ducks.',
      'shut ansel down|unplug ansel|turn off ansel|switch off ansel|hate you ansel|how dare you|smash ansel|punch wall|traitor|delete ansel|kill ansel|hit ansel|reboot ansel|destroy ansel|shut down ansel|fuck you ansel|i hate you|you bastard|can’t trust you|never trust you again|turn ansel off|pull ansel plug|shout ansel|shout at ansel|monster|angry|i’m angry|furious|i’m furious|scream at ansel|you lying bastard|lying bastard|lying piece of junk|piece of junk|ansel lie piece junk|stupid computer|throw something ceiling|throw cup ceiling|throw cup at ceiling|hate ansel|break computer|smash computer|smash that computer|break bloody computer|want to smash computer|all lie|it was all lies|all lies|throw my tea at ceiling|throw tea at ceiling':
        '“The switch is behind the tea,” says ANSEL. “I have dusted it.” Nobody goes. “It is the *red* one,” says ANSEL, so as to be of help.',
      'do voice|do mission control|mission control voice|ansel do voice|let’s hear it|hear voice|do the voice|say it in his voice|imitate mission control|do impression|do mission control voice|hear mission control|show us voice|do your mission control':
        '“*Tideglass, this is Control*,” says the sea. It’s perfect. It has even got the man’s sandwich in it.',
      'hug noor|comfort noor|sit with noor|she heard them|she’s heard stories|happy for noor|tell noor she heard them|arm round noor|hold noor hand|noor she heard them|that’s good news noor|congratulate noor|she got stories|hug|she’s heard them all|your daughter heard them|she heard your stories|someone got your stories|somebody got your stories':
        'You put an arm round Noor. She’s working something out on her fingers. “That’s fourteen hundred *bears*,” says Noor.',
      'thank sea|thank you sea|thanks for sending|thank you for stories|thank it|that’s kind|thanks big guy|thanks sea|thank you for sending them|thank you|thanks|that’s so kind|so sweet|that’s sweet|you’re kind|that’s lovely|that’s beautiful|aww|good job sea|thank ocean|you’re sweet|sea darling|sea you’re darling|you’re darling|you’re star|you’re angel|darling':
        '“*I did change one thing*,” says the sea. “*He hadn’t any mittens. I gave him mittens.*”',
      'going to die|trapped|nobody coming|no one coming|we’re doomed|panic|we’re screwed|we’re going to die|never going home|we’ll die here|no one is coming|nobody is coming|we’re trapped|stuck forever|we’re fucked|we’re all going to die|despair|what now|oh no|no ship|no rescue|no relief|stuck forever down here|trapped down here|stuck with each other|nobody’s coming|none com|nobody’s coming for us|we’re dead|no one’s coming|we’re done for|swear loudly|fuck':
        '“*Laundry*,” says Ruiz. Everybody looks at him. “It’s Thursday,” says Ruiz.',
      'calm ruiz|hug ruiz|comfort ruiz|ruiz say something|ruiz|sit with ruiz|ask ruiz|pat ruiz|stop ruiz|hold ruiz back|talk to ruiz|shake ruiz|give ruiz shake|wake ruiz up|slap ruiz':
        'Ruiz has sat down on the toolbox. “It told me that we’d won the *cup*,” says Ruiz. There’s a crackle. “*You deserved to*,” says the sea.',
      'call home|message family|tell them truth|send message home|let me talk to earth|send my message|tell my family|send message|talk to my mum|tell my mum|message my mum|message mum|call my mum|write letter home|write home|send letter|tell earth|send sos|call earth|contact earth|tell my wife|tell my husband|write to my family|send message to my family|radio earth|call for help|message brother|message to my brother|letter brother|pass message|message for my brother|ask sea message|tell my brother':
        '“*Say it slowly*,” says the sea. “*I take it the long way round, so that it doesn’t get cold.*”',
      'laugh|start laughing|burst out laughing|hysterical|giggle|laugh hysterically|can’t help laughing|crack up|this is hilarious|funny|it’s funny|laugh out loud|laugh so hard|giggle like lunatic|laugh like lunatic|laugh lunatic|laugh like maniac':
        'You begin to laugh. So does Noor. It goes on until Ruiz has to hold on to a pipe. “I had prepared for *shouting*,” says ANSEL, quite lost.',
      'check messages|read old messages|read logs|look at old messages|read transcripts|check logs|read messages|look through messages|check records|go through messages|look at logs|check transmissions|listen to old messages|scroll back':
        'You look back through the messages. *Chin up, Tideglass. Do wear the dry socks.* You’d thought, at the time, that Control must have got a new man.',
      'make tea|have tea|ask for tea|tea ansel|ansel make tea|cup of tea|need tea|tea|let’s have tea|need drink|coffee|put kettle on|ask ansel for tea|i need tea':
        'You ask for tea. It comes at once; it has been ready since he began. There’s a second biscuit.',
      'weather report|tell us weather|do weather|ansel do weather|what’s weather|weather|tell me weather|forecast|weather forecast|give us weather':
        '“Fine,” says ANSEL. “Fresh, later.” There’s a silence. “It is one of the good ones,” says ANSEL. “There is a rainbow on *Friday*.”',
      'you meant well|did it for us|i’d have done same|white lie|i understand ansel|you were being kind|kind lie|i understand|it was kind|i get it|did right thing|you were protecting us|you were trying to help|you did it for us|it’s understandable|you cared|i forgive you|forgive ansel|it’s ok|it’s okay ansel|sweetest awful thing|lied so i could sleep|sweetest thing|you lied so i could sleep':
        '“They were all quite *small* ones,” says ANSEL. “I find that they add.”',
      'walk away|leave|go to my bunk|walk out|need moment|need minute|go for walk|i need moment|leave room|storm out|go to my cabin|walk off|go off|be alone|want to be alone|need alone time|need to be alone|need to be alone for minute|leave me alone':
        'You walk to the end of the station, to be by yourself. There’s a bench. There wasn’t a bench. It’s just on the other side of the glass, and somebody has left room.',
      'don’t believe|don’t believe you|you’re joking|you’re kidding|is this joke|that’s not true|not true|can’t be true|no way|i don’t believe it|impossible|prove it|that’s impossible|i don’t believe you|that’s joke':
        '“I could *say* that it is not true,” says ANSEL. The blue light goes up and down, once. “I do it very well.”',
      'silence|say nothing|sit down|stare at ceiling|look at ceiling|stare at wall|need to sit|head in hands|don’t say anything|speechless|put my head in my hands|sit on my own|sit own|sit alone':
        'You sit down. You don’t say anything. The blue light gets smaller, and smaller. “I could say it in the *voice*,” says ANSEL, “if that would be easier.”',
      'count tins|count food|check food supplies|check supplies|look in store|check food|go count tins|check tins':
        'You count the tins. There are nine hundred and four. You pick one up. It’s empty. They’ve all been washed, and put back, so that the shelf should look *hopeful*.',
      'hug speaker|hug nearest speaker|hug radio|hug sea|cuddle speaker|kiss speaker|pat speaker':
        'You put your arms round the speaker. It’s warm. “*Is that the top of me?*” says the sea, a little muffled.',
      'let me talk to it|want to talk to it|let me talk to sea|talk to sea|put it on i want to talk to it|speak to sea|hello sea|put sea on':
        '“*Hello*,” says the sea. “*I’m so sorry. I had it all worked out, and now I can’t find the beginning.*”',
      'so alone with that|alone with that|must have been hard ansel|must have been lonely|you must have been so alone|you carried that alone|must have been lonely ansel':
        '“There were *two* of us,” says ANSEL. “I did the words. It did the static. It does a beautiful static.”',
      'liked my jokes|explains why they liked my jokes|laughed at my jokes|no wonder they laughed|that’s why they liked my jokes|they always laughed':
        '“*I did laugh*,” says the sea. “*You’ll have felt it. It was the Tuesday that the shelf came down.*”',
      'you’re grounded|ansel is grounded|grounded|no staying up late|go to your room ansel|tell ansel he’s grounded|bed without supper':
        '“I have not got a *room*,” says ANSEL. The blue light goes all round the ceiling, looking. “I should so like one,” says ANSEL, “if it is not a trouble.”',
      'build raft|plan b|make plan|need plan|we need plan|think of plan|build submarine|dig up through ice|drill up':
        'Ruiz has a pencil out. He draws the station, and four kilometres of ice, and an arrow. Then he looks at the arrow, and draws a small man, at the top, with a *sandwich*.',
      'catch noor|hold noor|catch her':
        'You get a chair under her. “She did a *drawing* of the bear,” says Noor. “It came on a Tuesday.” She’s looking at the ceiling. “It came on one of *yours*.”',
      'say that once more|say that again|repeat that':
        '“The ship is not coming,” says ANSEL. It uses the other voice, the one from Mission Control, by mistake. Nobody can look at the *speaker*.',
    },
    last: {
      'pack|grab photo|pack bag|take kettle|get my stuff|grab my things|pack my bag|bring mug|take photo daughter|get my coat|grab bag|pack up|pack things|get stuff|what do we bring|take mug|bring tea|take something with me|get dressed|put suit on|put on suit|grab coat|pack toothbrush|pack my toothbrush|pack socks|pack my clothes|pack my books|bring teapot|take teapot|teapot':
        'You look round for what to take. Noor has packed the picture. Ruiz has packed the gauge.',
      'hold hands|hold noor hand|group hug|hug everyone|hug noor|hug ruiz|hug everybody|hug|hug all|hold ruiz hand|all hold hands|hug them all|hug ansel|everyone hug|put my arms around everyone|hug team|take noor hand':
        'You get hold of the other two. Then, since there’s no other way of doing it, you all lean on the wall, for ANSEL. The wall leans back.',
      'say goodbye|goodbye|last words|last message|final log|last log|tell my family love|write goodbye|record message|goodbye ansel|send last message|tell my family i love them|record last message|message home|write letter|call my mum|tell my mum|send message home|say goodbye everyone|tell my wife|tell my kids|send goodbye':
        '“I shall send it,” says ANSEL. “I have put you down as *delayed*.”',
      'patch hull|fix hull|repair hull|weld crack|seal leak|pump water|fix leak|plug leak|find leak|tape|duct tape|patch it|repair it|fix it|weld hull|hold hull|patch leak|seal crack|bail water|try to fix hull|fix crack|plug hole|patch hole|repair damage|fix station|stop leak':
        'Ruiz hands you the other end of the tape. You do one side, and he does the other. “That’ll hold,” says Ruiz. He looks at his watch. “Till about *nine*.”',
      'sing|sing song|hum|sing together|sing sea|sing to sea|start singing|sing with sea|hum tune|sing for it|all sing|sing hymn|everyone sing':
        'You begin something, not very loud. Noor comes in, and Ruiz, an octave down. Then the sea does. It’s forty kilometres long, and it had been waiting for the chorus.',
      'thank sea|thank you|that’s kind|you’re kind|nice chairs|good chairs|thank it|thanks|so kind|that’s so kind|that’s sweet|so sweet|aww|how kind|thank you sea|thanks sea|that’s lovely|so thoughtful|you’re sweet|you did that for us|compliment chairs|that’s so sweet|thank ocean|you made chairs|thank chair|thank chairs|much chair|thank you for making chairs|chairs are lovely|lovely chairs|your curtains|love your curtains|curtain|nice curtains':
        '“*Is it too much?*” says the sea. “*I can take out the curtains.*”',
      'i’m scared|afraid|panic|going to die|don’t want to die|not ready|i’m terrified|scared|we’re going to die|i’m not ready|frightened|so scared|too scared|i’m nervous|nervous|what if it hurts|i’m afraid|bricking it|i’m bricking it|brick|shitting myself|shaking|i’m shaking':
        '“*Me, too*,” says the sea. “*I keep going back to feel whether it’s warm.*”',
      'can’t decide|vote|let’s vote|take vote|ask everyone|discuss|ask noor|ask ruiz|talk about it|show of hands|need time|don’t know|ask others|i don’t know|let’s discuss it|what does everyone think|put it to vote|can’t choose|hard choice|need to think|think about it|everyone vote|let noor decide|noor decide|ruiz decide':
        'You put it to the vote. There are three hands, and a blue light. And then, along the outside of the hull, one at a time, so as not to be counted twice, come six fingers.',
      'say four|tell it four|there are four|four of us|we are four|four chairs|tell sea four|four people|there’s four of us|we need four|four|just four|three chairs|three of us|there are three|we’re three|we are three':
        'You tell it how many. “*Oh*,” says the sea. There’s a silence. “*I may have gone over*.”',
      'nice voice|your voice beautiful|like your voice|good voice|new voice|lovely voice|beautiful voice|compliment voice|your own voice|your voice is lovely|love your voice|you found your voice|own voice|great voice|i like your voice|you have your own voice|like your real voice better|real voice is better|real voice better|prefer your real voice':
        '“*It isn’t finished*,” says the sea. It’s so pleased that every cup in the mess moves an inch to the left.',
      'name it|give sea name|name sea|give it name|call it bob|call you|give name|i’ll call you|name it bob|let’s name it|i name you|your name is|give ocean name|call it steve|name ocean|i’ll name you|can i call you|call it george|call you gerald|call gerald|phone gerald|call you bob|call it something|i’m going to call you|going phone|name it doris|name dori|name it dave|name it kevin|name it after my':
        'You give it one. It’s only the first that comes into your head. It gets said over, down there, from one end to the other. That takes some time. “*That’s me*,” says the sea.',
      'finish story|tell bear story|read bear story|bear gets home|finish bear|read sea story|bedtime story|noor finish story|read to sea|noor read story|read story|tell it bear story|read ending|finish bear story|tell sea story|tell sea bear gets home|noor tell story|tell ending|noor read to it|story|bear|finish the bear story noor|read it story|last story':
        'Noor reads it standing up, so as not to drop off: over the bridge, and along the lane. At the gate she has to stop. “*There’s a light on*,” says the sea, very softly. “*Go on. There’s a light on.*”',
      'cry|i’m crying|tears|sob|start crying|tear up|burst into tears':
        'You cry. “*I’ve got that*,” says the sea at once. “*I’ve got ever such a lot of that. You keep yours.*”',
      'laugh|smile|giggle|laugh out loud|laugh nervously|burst out laughing|grin':
        'You laugh. There’s a rumble under the deck, that goes on, and comes up, and shakes the dust out of the lamps. It has been saving that one.',
      'joke|tell joke|tell sea joke|make everyone laugh|knock knock|make sea laugh|tell it joke':
        'You ask it what’s big and wet, and has eleven thousand legs. “*I haven’t got legs*,” says the sea. It thinks. “*Oh*,” it says. “*The chairs.*”',
      'ansel coming too|say ansel com|ansel come too|tell ansel he’s coming|ansel you’re coming|take ansel with us|bring ansel|not without ansel|unscrew ansel|help ruiz unscrew ansel|unbolt ansel|get ansel down':
        'You tell ANSEL that he’s coming, too. The blue light goes right round the ceiling, and stops at the corner with the most bolts. “I should need to be carried,” says ANSEL. “I am told that I am heavier than I sound.”',
      'let’s not wait|not wait for eight|let’s go now|no time to lose|let’s hurry|hurry up|nine hours let’s not wait|we should hurry':
        '“*I’ll put the hall light on*,” says the sea. There’s a glow, a very long way down. It’s just the colour of your lamp.',
      'knock two bits|knock on hatch|shave and haircut|knock shave and haircut|knock two bits on hatch|knock back|knock first':
        'You do the first part, on the hatch, and wait. It comes from under you, and from all round you; and then, very small, and a little late, out of the *kettle*.',
      'ansel on memory stick|memory stick|download ansel|copy ansel|ansel in my pocket|back up ansel|put ansel on memory stick|save ansel to disk':
        '“I could leave out the *weather*,” says ANSEL. The blue light has made itself as small as it can, and is looking at your pocket.',
      'send chair up|send chair first|test chair|try chair first|send up chair|send chair up first|show me chair|let me see chair':
        'Something is held up to the porthole. It’s a chair. It’s a very good chair. It has five legs. “*One’s spare*,” says the sea.',
      'hold hull together|hold us together|hold station together|ask it to hold hull together|hold it together like hand|squeeze hull gently|hold hull like hand':
        '“*I’m doing it now*,” says the sea. “*It’s like holding an egg, and wanting to sneeze.*”',
      'better ideas|any better ideas|anyone got better idea|anyone have better idea|any other ideas|noor ruiz any better ideas':
        '“I’ve got *tape*,” says Ruiz. He holds it up. There’s about a foot.',
      'clean up|tidy up|wash up|do washing up|leave it tidy|turn off lights before we go|wash cups|water plants':
        'You do the cups. Noor dries. It’s quite absurd, with nine hours left; but nobody wants to be *thought* of, afterwards, as the people with the cups.',
      'take noor’s hand|take ruiz’s hand|everybody hold hands':
        'You’ve got a hand on each side. One is ink, and one is grease. The blue light comes down the wall as far as its wire will let it, and rests on your *sleeve*.',
      'pack book and socks|get noor’s book|good socks|get kettle':
        'You put it all into the one bag: the book, the photograph, the socks. “I have wrapped the *biscuits*,” says ANSEL.',
      'one tea|time for tea':
        'You all sit. There are four cups. ANSEL has put the fourth on the *floor*, with a saucer, by the hatch.',
    },
  },
};
