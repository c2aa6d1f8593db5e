/*
 * Holds the ready-made replies to questions a player may ask in the ninth-log story, as plain data
 * with no logic. Replies are grouped by reach: the whole tale, a single scene, or one member of
 * the cast. Within a group, each key packs several phrasings of one question, separated by bars,
 * and its value is the one reply they share. The same question can therefore be answered
 * differently by place or person: 'have you eaten' gets toffee from `maud` and ham from `elias`.
 */
import type { StoryAnswers } from '../../story';

/**
 * Write phrasings as the others are: lower case, no question mark, no articles, curly apostrophes.
 * So 'who is toffee for|who’s toffee for today|who gets toffee' is three phrasings with one reply.
 * A phrasing may recur within a group, as 'who is he' does in `eighth`, and string keys keep their
 * written order, so reordering entries can matter to a reader that takes the first match.
 * Asterisks in replies mark stress. Replies in `last` call the man in the mended chair only that
 * or 'he', which leaves open which brother he is; naming him there would settle it.
 */
export const ninthLogAnswers: StoryAnswers = {
  tale: {
    'how did we get in|how did you get in|how did we open door':
      '“I’d the *hinges* off,” says Pryce. “People will bolt the one side, and forget that there’s another.”',
    'who is toffee for|who’s toffee for today|who gets toffee': '“I never know until I’ve *given* it,” says Pryce.',
    'who was he expecting|who was second plate for|who was coming to dinner|who was he waiting for':
      '“Somebody he’d iron a *cloth* for,” says Pryce. She lifts the corner of it. “And he’s burnt it,” she says. “So it’s a while since he did.”',
    'did you know him|did you know keeper|did you ever meet him|have you met keeper':
      '“I’ve had his light on my bedroom ceiling for thirty years,” says Pryce. “It’s more than I could say for Mr Pryce.”',
    'was he left-handed|was keeper left-handed|which hand did he use':
      '“*Somebody* was,” says Pryce. She puts out her right hand for the fork, and it isn’t there.',
    'when was it taken|when was book taken|when was log taken|how long has it been gone':
      '“That dust hasn’t had time to *think*,” says Pryce. “Since supper.”',
    'what upstairs|what is upstairs|what is up there':
      '“A lamp, and a hundred and twenty steps,” says Pryce. “I’m saving it for when I’m *cross*.”',
    'who taught him write|who taught him':
      '“Their mother,” says Pryce. “Both of them, at the one table. She’d a ruler for the *left* hand.”',
    'what was he like|what was keeper like|what jonas like':
      '“Tidy,” says Pryce. “He’s folded the *dishcloth*. You don’t fold a dishcloth if you’re only popping out.”',
    'how old was he|how old keeper|how old jonas': '“Sixty-one,” says Pryce. “Both of them. It’s how it works.”',
    'how get off island|when boat come back|when does boat come':
      '“The boat comes when the wind drops,” says Pryce. “So you may as well have a *theory*.”',
    'what in logbooks|what do logbooks say|what in logs':
      '“Weather,” says Pryce. “Thirty years of it, and he never once says that he *minded*.”',
    'when did they go missing|when did he disappear|when did keeper disappear|how long missing':
      '“The third of November,” says Pryce. “The lamp was lit. It’s the *supper* that I keep looking at.”',
    'how many keepers|how many men|how many people live here':
      '“One, on the wages sheet,” says Pryce. “Two chairs, and two plates. The sheet’s *neater*.”',
    'what does list say|what is on list|what list':
      'It is a list of letters, with a dash or a dot beside each. The commonest is *G*. Somebody has learned to say *good night* by heart.',
    'who in cottage|who lives in cottage|whose cottage|who lives on cliff':
      '“The brother,” says Pryce. “Elias. He’s got a chair by that window with *no pattern left on it*.”',
    'who else had key|who has key|who could get in':
      '“It bolts,” says Pryce. “Top and bottom. There’s never been a key. There’s never been anybody to keep *out*.”',
    'can i touch|can i have look|can i look around':
      '“You can touch what’s been touched,” says Pryce. “Leave me the *dust*.”',
    'did he leave note|is there note|any letter': '“He left eight books,” says Pryce. “They’re all about the *wind*.”',
    'could he have drowned|did he drown|did he fall':
      '“The sea gives them back at Carrow Sands,” says Pryce, “by the Thursday. It’s *Monday*.”',
    'was he alone|did he live alone|did keeper live alone': '“He’d one bed,” says Pryce, “and two egg cups.”',
    'why cold stove|why is stove cold|why stove not lit':
      '“It’s *laid*,” says Pryce. “Paper, sticks, coal. Somebody’s done everything but that.”',
    'how did we get here|how do we get back|where is boat':
      '“He’s rowing round the rock,” says Pryce. “He won’t tie up. He says that it’s the *tide*.”',
    'is there blood|any blood|any fingerprints':
      '“Not a drop,” says Pryce. “There’s a *crumb*. I’ve rather more hopes of the crumb.”',
    'who are you|who is inspector':
      '“Maud Pryce. Inspector, until the thirtieth.” She tries the back of a chair for dust.',
    'what do you see|what am i looking for|what should i look for': '“What’s been *tidied*,” says Pryce.',
    'who washed plate|who washed up|who clean plate|who did washing up':
      '“Whoever thought that he’d be coming back to it,” says Pryce. “You don’t wash up in a place that you’re *leaving*.” She looks at the first plate. “That one’s the interesting one. Somebody couldn’t.”',
    'who lived here|who lives here|who keeper|who was keeper':
      '“Jonas Thorne,” says Pryce. “Thirty years. He’d signed for four blankets, and he’d *four blankets*.”',
    'what keeper like|what jonas like|tell jonas|tell keeper':
      '“He polished the *back* of things,” says Pryce. “I’ve looked. It’s a rare sort of man.”',
    'when did he vanish|when did he disappear|how long missing|when last seen':
      '“Friday,” says Pryce. “The lamp was lit at dusk, and it was out by the morning boat. He’d never once let it go out. There’s a *certificate*.”',
    'who reported|who found|who said he was missing|who told police':
      '“The brother,” says Pryce. “He rowed out in a gale to tell us. *Dry boots.*”',
    'what did they eat|what was for supper|what supper':
      '“Ham,” says Pryce, with her nose an inch off the plate. “Mustard. One of them’s cut his up small.”',
    'who ate supper|who was supper with|who was second|who second plate':
      '“Somebody who knew where the tea towel was,” says Pryce.',
    'why is one book missing|where ninth book|where missing log|who took book':
      '“It hasn’t gone far,” says Pryce. “Nobody’s wet the floor carrying it.”',
    'how did he get out|how leave if locked|how bolted|who locked door|who bolted':
      '“By the window, in a boat, or not at all,” says Pryce. “I’m fond of *not at all*.”',
    'is it murder|was he murdered|who killed him|who did it':
      '“Nobody’s said that word but you,” says Pryce. “I’ve been waiting to see who would.”',
    'how many people on island|who else here|is anyone else here':
      '“There’s us,” says Pryce. “There’s the gulls. There’s a cottage on the cliff with a light on.”',
    'what island called|where are we|what lighthouse':
      '“Carrow Light,” says Pryce. “There’s a Carrow Sands, and a Carrow Deep. They weren’t people for *names*.”',
    'how long do we have|when tide turn|how long till tide':
      '“Six hours,” says Pryce. “Five, if you count the boatman’s nerves.”',
    'why was chair never used|why never sat|whose chair':
      '“He mended it,” says Pryce, “and then he’d nobody to sit in it. Thirty years he’s had a *good chair*.”',
    'could he be hiding|is he still here|is he alive':
      '“There’s eleven places in a lighthouse,” says Pryce, “and I’ve sat in them all. But I like the way you’re *going*.”',
    'what year|what year is it':
      'The calendar says 1926. Somebody has drawn a very small ship on the third of November.',
    'when did lamp last burn|when was lamp last lit|who lit lamp|who is keeping lamp lit|who lights lamp now|is lamp still burning':
      '“It went out on the Friday, before it was light,” says Pryce. “And by dusk somebody had *lit* it again. I’d been going to send a man.”',
    'who mended chair|who mended it|who fixed chair|who repaired chair':
      '“He did,” says Pryce. She has it upside down. “He’s used *screws*. You don’t use screws unless you’re hoping for somebody heavy.”',
    'is there another way out|is there window|other way out|is there back door|can you get out of window|is there another way out window':
      '“There’s a window,” says Pryce. “It’s nine inches across, and forty feet up. You could post a *cat*.”',
    'why lay for two|why table for two|why two plates|why does man who lives alone lay for two|why lay table for two|why set two places':
      '“Hope,” says Pryce. “Or else *habit*. They use the same tablecloth.”',
    'did anyone hear from him|did anyone hear from him this week|did anybody speak to him|who last spoke to him|who heard from him':
      '“The grocer’s boat did, on the Wednesday,” says Pryce. “He’d sent for a ham. He’d never once sent for a *ham*.”',
    'was he married|did he have wife|was keeper married|did jonas marry|did he have girlfriend':
      '“There’s a buttonhole pressed in his Bible,” says Pryce. “It’s the size that they give to the *best man*.”',
    'why is one plate washed|why was plate washed|why wash one plate':
      '“Because somebody was brought up properly,” says Pryce, “and didn’t live *here*.”',
    'what should i do|what should i look for|what do i do':
      '“Tell me what’s too tidy,” says Pryce. “That’s where they’ve *been*.”',
    'did he have family|did jonas have family|had he family':
      '“A brother,” says Pryce. “Twins. They’ve not spoken since 1911. It’s a mile and a half, and you can see his *chimney*.”',
    'who was he signalling to|who was signal for':
      '“Whoever was awake in that cottage, every nine seconds,” says Pryce. “It needn’t be the one who *paid* for it.”',
    'whose footprints|are there footprints|were there footprints':
      '“There aren’t any,” says Pryce. “It’s been raining since Tuesday, and there isn’t so much as a *drip*. Somebody’s mopped.”',
    'how big is lighthouse|how tall is lighthouse':
      '“A hundred and twenty steps,” says Pryce. “I’ve asked it to be *fewer*.”',
    'what is in cupboard|what is in drawer':
      '“Tea,” says Pryce. “Tins. One good shirt, and a gap where there’s been *another*.”',
    'why thirty years|why did he stay thirty years':
      '“I’ve known a man stay thirty years for a pension,” says Pryce. “There isn’t a pension that’s got a *window* in it.”',
    'when do you retire|when are you retiring':
      '“On the thirtieth,” says Pryce. “They’re giving me a clock. I’ve been looking at clocks all my *life*.”',
  },
  scenes: {
    opening: {
      'what should i look at|what do i look at|where should i look|where do i start':
        '“Whatever’s been *tidied*,” says Pryce. You look. There’s one plate, one clean place in the dust, and a tea towel that has been folded in three.',
      'what happened to keeper|what happened to him|what happened here|what happened':
        '“He’d somebody to supper,” says Pryce, “and they had the *ham*. And then there was one of them. I don’t know which. It’s a lovely feeling. Don’t rush it.”',
      'how many people were here|how many people|were there two people':
        '“Two,” says Pryce. “One who always sits there, and one who never *has*.”',
      'what’s missing|what is missing|what’s gone':
        '“A man, a boat and a *book*,” says Pryce. She points to the end of the shelf. “I’d start with the book. People come back for a boat.”',
      'is he dead|is keeper dead|is jonas dead|did he die|is he alive':
        '“There’s somebody dead,” says Pryce. “You can feel it in how *tidy* it is. I’d not like to say who, before I’ve seen the boots.”',
      'who sat in chair|who sat there|who was in chair|who used chairs':
        '“That one’s been sat in for thirty years,” says Pryce, of the one that’s pushed back. “The other one’s been *kept*. Look at the rung. There’s never been a heel on it.”',
      'why is chair mended|why one chair mended|why was chair mended|who mended chair':
        '“Somebody broke it,” says Pryce, “a long time ago. And somebody mended it, in case they’d like to come and sit in it *again*.”',
      'what is keeper’s name|what is keeper called|who is keeper|who was keeper|who is jonas thorne':
        '“Jonas Thorne,” says Pryce. “Sixty-one. Thirty years up here by himself. He has a twin in that cottage on the cliff, and they’ve not spoken since *1911*.”',
      'what happens when tide turns|what if tide turns|when does tide turn|how long do we have':
        '“Then we row home,” says Pryce, “or we’re here till Sunday. It turns at six. He’d have *known* that, whoever he had to supper.”',
      'what’s on table|what is on table|what is on plates':
        'A cloth, ironed, with a burn in it. The one plate has ham fat and mustard on it. The other’s so clean that you can see the *lamp* go round.',
      'what’s in stove|what is in stove|is there anything in stove|what is inside stove':
        '“I’ve not looked,” says Pryce. “I always leave one thing shut till the end. It gives the *people* time to get nervous of it.”',
    },
    eighth: {
      'who is he|who’s he':
        '“Somebody who never needed a *name*,” says Pryce. “You’d write *the doctor*. There’s only one person whom one calls *he*, for thirty years.”',
      'is it his handwriting|is that his handwriting|is it same handwriting|did he write it':
        '“It’s *his*,” says Pryce. “It’s only that he has pressed. You press, when you’ve not written to anybody for a while.”',
      'is there something strange about it|what’s strange about it|what is odd about it':
        '“It’s *happy*,” says Pryce. “Thirty years of wind, and then there’s ham.”',
      'who is he|who’s he|who does he mean|who is he in log|who came by boat|who was visitor':
        '“Somebody who doesn’t need a name,” says Pryce. “You’d write *the doctor*. You’d write *the paraffin man*. There’s only one person that you call *he*, for thirty years.”',
      'why did he stop writing|why stop writing|why did log stop|why does it end':
        '“He’d come to the end of the *weather*,” says Pryce. “The ninth would have had the rest. That’s the one that’s gone.”',
      'what date is it|what date was last entry|when was last entry|when was it written':
        'The third of November. It’s a Friday. “And he was missed on the *Saturday*,” says Pryce. “So that’s one supper, and one night.”',
      'who was jonas thorne|who is jonas thorne|who wrote logs|who was keeper':
        '“He kept the light,” says Pryce. “And this. Thirty years, every hour, and he’s signed it *J. T.*, in case anybody should think that the wind had been somebody else’s.”',
      'what is brother called|what is brother’s name|what’s his brother called|what is twin called':
        '“Elias,” says Pryce. “He rowed out in a gale, to tell us that Jonas was missing. His boots were *dry*.”',
      'who read logs|who reads logs|did anybody read logs|who were logs for':
        '“Nobody,” says Pryce. “They’re sent for once in ten years, and put in a cellar.” She turns a page. “I’d think that he *knew* that. It’s a good place to say a thing.”',
      'what is last word|what’s last word|what was his last word':
        '“*Lit*,” says Pryce. “It’s what he had to say for himself, most nights.”',
      'did he press hard|does he press hard|was he angry when he wrote':
        '“About as hard as one does with somebody *asleep* in the room,” says Pryce.',
      'who did he talk to|what did he do in evenings|what did he do all evening|did he talk to anyone':
        '“He mended things,” says Pryce. “There isn’t a cup in this place with its own *handle*.”',
      'does it stop in middle|does it stop in middle of sentence|did he finish it|did he finish sentence':
        '“He’s put the full stop,” says Pryce. “And then he’s gone back, and put it in *again*.”',
      'did he drink|was he drunk': '“Tea,” says Pryce. “There’s a ring for every night. You could *date* him by it.”',
      'what last date|when last entry': '“The third of November,” says Pryce. “The night that the table was laid.”',
      'where ninth|where is ninth book|where ninth log':
        '“It’s not in the sea,” says Pryce. “You don’t throw a thing in the sea and then *dust*.”',
      'who vessel|what vessel|which ship|what ship':
        '“There wasn’t one,” says Pryce. “I’ve asked the *coastguard*. He’s put down one vessel, every night, for thirty years, and there was never a boat.”',
      'what does it say|what last entry say|what does last entry say':
        '*3 November. Wind north-west. Lamp lit. One vessel.* And then, in ink, very neatly: *He came by boat. We had the ham.*',
      'what does pencil say|whose writing|whose handwriting|whose pencil':
        '“His,” says Pryce. “All but the one line. *That’s* his too. It’s only that he’s leaning on it.”',
      'who is he|who came by boat': '“There’s only ever one *he*, in a family,” says Pryce.',
      'why in ink|why ink': '“Pencil’s for the weather,” says Pryce. “You ink what you’d like to be *held* to.”',
      'is ink fresh|is it fresh|how old is ink|is ink dry':
        '“Four days,” says Pryce. “He’s blotted it; and then he’s gone back, and blotted it *again*. That’s a man with nothing else to do till six o’clock.”',
      'is there page torn out|any page torn out|are pages missing|any pages missing|is page missing':
        '“Not out of this,” says Pryce. “He’s numbered them. He’s numbered the *blank* ones.”',
      'who gave him ink|where did ink come from|where did he get ink|whose ink':
        '“They gave a bottle with the *prize*,” says Pryce. “At the school. He’s had it for fifty years, and it’s down by an eighth of an inch.”',
      'where is pencil|where does he keep pencil|where his pencil':
        '“On a string,” says Pryce, “by the window. You’d think that it had tried to get *away*.”',
      'did he always write in pencil|always pencil|is it always pencil|why pencil for everything else|why pencil':
        '“Every night but the one,” says Pryce. “With pencil you can always say that you’d been *going* to rub it out.”',
      'is it always same vessel|is vessel same one|same ship every night|same vessel|is one vessel always same vessel':
        '“It’s always *one*,” says Pryce. “It’s never two, and it’s never none. I’ve not met a sea as regular as that.”',
      'is it same hand|same hand as first book|is it same handwriting|did he write all of them|is it same hand as first':
        '“It’s the same man,” says Pryce, “with thirty years of *north-west* on him.”',
      'how often does he write one vessel|how many times one vessel|how many vessels|how often one vessel':
        'You count a month of them. Thirty. You begin on February. “Twenty-eight,” says Pryce, before you are half-way. “He’s not missed. *I* miss, and I’m paid.”',
    },
    coat: {
      'was it woman|is it woman|was it for woman|is she woman':
        '“There’s a *cushion* on that chair,” says Pryce. “And somebody has moved it an inch nearer to the glass every year. I’d put my pension on it.”',
      'what was he telling her|what did he tell her|what did he say to her|what did they talk about':
        '“You’d not get much into nine seconds,” says Pryce. “*Good night*, I’d think. Thirty years of it. I was married for eleven, and didn’t get that.”',
      'why did he hang coat there|why did he hang coat|why coat there|why is coat there':
        '“So that the one window went *dark*,” says Pryce, “when he liked. Every ship in the bay had the light. She was the only one who got the gap.”',
      'is somebody over there now|is anybody there now|is anybody in cottage|who is there now':
        '“Just the *brother*,” says Pryce. “He’s got the lamp on the wrong side of the room. He’s not the one who sat there.”',
      'what does it say|what does letter say|what did he write|what did he write with light|what was message':
        '“One flash, one gap,” says Pryce. “It’d take you all night to say *good night*.” She looks at the window on the cliff. “So I’d think that that was what he said.”',
      'why landward side|why landward|why that pane|why that window':
        '“The sea’s got all the other panes,” says Pryce. “That’s the only one with a *house* in it.”',
      'why nine seconds|why every nine seconds|why nine':
        '“That’s how long she takes to go round,” says Pryce. You both look at the lamp. “Nine seconds,” says Pryce. “You’d have time to think what to say *next*.”',
      'is it morse|is it morse code|is it code':
        '“It is,” says Pryce. “Coat on, coat off. There’s a list of it in the *pocket*, and it isn’t in his hand.”',
      'who could read it|who can read it|who could read message|who read it':
        '“Whoever wrote out that list for him,” says Pryce. “It’s a woman’s hand.” She looks at the window on the cliff, and for some time she doesn’t say whose.',
      'how long did he do that|how long did he do it|how long has this gone on|how many years':
        '“See the nail?” says Pryce. It’s worn as thin as a pin. “*Thirty* years,” says Pryce. “And a new coat about every six.”',
      'what happens if lamp goes out|what if lamp goes out|what happens if i do nothing':
        '“Ships,” says Pryce. “And there’s one window over there that’d think it had been *forgotten*.”',
      'where is she now|where is she|where is woman|what happened to her':
        '“That’s what the *chair* would like to know,” says Pryce. You put your eye to the glass. It’s quite empty, over there, and it has been pulled right up to the window.',
      'have you had letter like that|have you ever had one like that|did anyone write you letter':
        '“Mine said that he’d be back by *six*,” says Pryce.',
      'did he move coat|did he move it|is hook worn|is nail worn':
        '“There’s a groove in that nail,” says Pryce. “On, and off, and *on*. I’d thought that mine was a job that kept one on one’s feet.”',
      'who would sit up for that|who would read that|who sat up for it': '“Somebody who could *read* it,” says Pryce.',
      'could twin see this|could brother see it|could elias see this|can elias see it':
        '“He’d have had to be on the right side of the *bed*,” says Pryce.',
      'did you see curtain move|did curtain move|did you see that curtain': '“I saw one being *held*,” says Pryce.',
      'how tall was keeper|how tall was he|how big was he':
        '“To the inch what his brother is,” says Pryce. “They’ve the one *tailor*. He says it’s like doing a man and his shadow, only that they don’t come in together.”',
      'does mercury send you mad|is it true it sends you mad|does it make you mad|did mercury make him mad':
        '“That’s *hatters*,” says Pryce. “With keepers it’s mostly the other keeper.”',
      'how tall is this place|how high lighthouse|how many steps':
        '“A hundred and twenty steps,” says Pryce. “I’ve counted them out loud. I’m not *proud* of it.”',
      'who knew|who knows about this|did anyone know':
        '“Two people,” says Pryce. “And whoever was lying *next* to one of them.”',
      'whose coat|who hung coat|why coat':
        '“Jonas’s,” says Pryce. “It’s worn at the *nail*, not at the elbow. He’s had it up there more than he’s had it on.”',
      'who is letter to|who is letter for|who read it|who was he writing to':
        'Pryce does not say anything. She only turns you round by the shoulders, until you are looking at the cottage.',
      'what does letter say|what did he write': '“We’d want somebody who’d been *reading* it,” says Pryce.',
      'is his wife alive|is she alive|is wife still alive|is his wife still alive|where is wife now':
        '“There’s a curtain over there that hasn’t *moved*,” says Pryce, “not since we tied up.”',
      'whose size is it|what size is coat|does it fit|whose size':
        '“It’d fit *either* of them,” says Pryce. “I’ve a feeling that that’s going to be the trouble with this one.”',
      'is mercury poisonous|is mercury dangerous|is it poisonous|can you touch mercury':
        '“They go a bit odd with it, keepers,” says Pryce. “They see things. This one only ever saw the *one* thing; and it was there.”',
      'whose window|which cottage|which window|whose window is it|who lives there':
        '“Elias Thorne’s,” says Pryce, “and his wife’s.” She puts her head on one side. “It’s the wife’s side of the *bed*.”',
      'did anyone answer|did she answer|did anybody ever answer|did she signal back|did anyone ever answer':
        '“There’s a *curtain*,” says Pryce. “You can say a great deal with a curtain. I had a whole street once that never used anything else.”',
      'how many years did he do this|how long did he do this|how long has he done this|how many years|how many nights':
        '“Thirty years,” says Pryce. “That’s the fourth *nail*.”',
      'why not row over|why not just row there|why not write note|why not write letter|why not just talk to her|why not just row over there':
        '“You can’t *unpost* a letter,” says Pryce. “And if you row over, somebody’s apt to come to the door.”',
      'does elias know|does brother know|did brother notice|did brother never notice it|did elias notice|does her husband know':
        '“He’s lived across from it for thirty years,” says Pryce. “You’d either never see it at all, or you’d know to the minute when to go out and see to the *hens*.”',
      'does it smell of perfume|does coat smell|what does it smell of':
        'You put your nose in the collar. Lamp oil; peppermint; salt. “No scent?” says Pryce. “No. Well. She’ll never have been nearer to it than half a *mile*.”',
      'could ships see it|could anybody on sea see it|could anyone else see it|did sailors notice|could ships see gap':
        '“Not a ship,” says Pryce. “It’s only dark towards the land. You’d have had to be *her*, or a sheep.”',
      'how long has it been hanging|how long has it been there|is it faded|how old is coat|how long has coat been there':
        '“It’s gone white, all down the one shoulder,” says Pryce. “That coat has been out in more weather than *he* has.”',
    },
    cottage: {
      'is it her handwriting|whose handwriting|whose handwriting is it|did she write it':
        '“Every night of it,” says Elias. “She’d a very small *dash*. You’d think that it was where the pencil had been put down.”',
      'did you find out|when did you find out|did you know about them|did you know about it':
        '“He told me,” says Elias. “At *supper*.” He turns his cap round by the brim. Pryce has stopped unwrapping her toffee: he’d said that he was never there.',
      'were you jealous|are you jealous|were you angry':
        '“Of the *light?*” says Elias. He thinks about it. “Yes,” he says. “It never had a cold.”',
      'what happened night he vanished|what happened that night|what happened on night he vanished':
        '“He’d ham in,” says Elias. He hears himself. “He’d *generally* ham in,” he says.',
      'do you know what it says|do you know what dots say|can you read it|can you read dots':
        '“I can *now*,” says Elias. He has put his thumb over the last line of them.',
      'what do dots say|what do dots mean|what do dots and dashes say|what does calendar say':
        '*GOOD NIGHT*, says the top one. So does the next. You go down thirty years with your finger. It’s only the last line that’s *longer*. Nobody has read that out yet.',
      'did you know it was your brother|did you know it was him|did you know it was jonas|did you know who it was':
        '“I knew that there was a *gap*,” says Elias. “I’d go out and see to the hens.” He looks at the calendar. “We’ve not had hens since the war,” he says.',
      'who was it from|who were messages from|who sent messages|who sent it':
        '“There’s only the one light,” says Elias, “and the one man that ever kept it.” He can’t say *my brother*. He gets as far as the *my*.',
      'who slept in bed|whose bed is it|who sleeps in bed':
        '“Agnes had the window,” says Elias. “I’d the wall.” He’s looking at the two hollows. “She slept with her *face* to it,” he says.',
      'what does last night say|what does last line say|what did last message say|what is last message':
        'You can see that it isn’t *good night*. There’s a good deal more of it. Elias has got his thumb over the end. “I’d thought that it was shopping,” says Elias.',
      'what’s behind calendar|what is behind calendar|anything behind calendar':
        'The wallpaper, as it was in 1911. It’s got *roses* on it. Everywhere else they have gone, with thirty years of somebody else’s lamp.',
      'why did you fall out|why did you fall out with your brother|why fall out|what was quarrel about':
        '“We tossed for it,” says Elias. “The light, and the girl. I won.” He turns his cap. “You’d not think that a man could hold it against you that he *lost*. He never did. I held it against him.”',
      'what did you do when you found out|what did you do|how did you find out':
        '“I was asked to *supper*,” says Elias. “I ironed a shirt.”',
      'what was last thing he said|what was last thing he said to you|what did your brother last say':
        '“*Best of three*,” says Elias.',
      'when did you know it wasn’t prayers|when did you work out it wasn’t prayers|when did you realise':
        '“She’d stop for *fog*,” says Elias. “I used to think, well, it can’t make any odds to God.”',
      'what happened that night|what happened on that night|why is there nothing on that night|why gap in calendar':
        '“Fog,” says Elias. “She sat there just the same. She’d her hand on the *glass*.”',
      'did she write back|did she ever write back|did she answer him|how would she write back':
        '“She’d draw the curtain,” says Elias, “and then she’d draw it *back*. I used to say, make up your mind.”',
      'did your brother come to funeral|did he come to funeral|was your brother at funeral':
        '“There was somebody on the cliff,” says Elias. “He’d his hat off. It was *raining*.”',
      'did you sit with her|did you ever sit with her|did you sit with her ever':
        '“I’d go up at nine,” says Elias. “I thought that she liked the *quiet*.”',
      'are those your boots|whose boots are those|why two pairs of boots|are boots both yours':
        '“The one pair’s a shade big,” says Elias. “I’ve never been sure *which*.”',
      'are you left handed|are you left-handed': 'He looks at his hands. “I was *brought up* right,” says Elias.',
      'what was her name|what she called|what wife called|wife name|who was wife':
        '“Agnes,” says Elias. “She’d a way of not *finishing*. You had to lean in.”',
      'did you know|did he know|did elias know': '“I’m a slow reader,” says Elias.',
      'when did wife die|how did she die|how wife die':
        '“Second of November,” says Elias. “Her chest. She asked me to move the *bed*. So that she could see.”',
      'who knows morse|did she know morse|who taught her|who taught her morse|how did she know morse':
        '“She’d been a telegraph girl,” says Elias. He seems to hear it as he says it.',
      'do you make bed for two|do you still make bed|do you still make bed for two|who makes bed':
        '“It makes itself,” says Elias. “I only get *out* of it.”',
      'did she love you|did she love you both|did she love both|which did she love|who did she love|did she love both of you':
        '“She said that it was like having the one *song*,” says Elias, “and two people to forget the words.”',
      'did she dot back|did she answer|did she signal back|did she ever reply|did she ever dot back':
        '“There’s a lamp on that sill,” says Elias. “She’d put it out, and she’d light it. I thought that she was saving *oil*.”',
      'why two hollows|why are there two hollows|why are there two hollows if she’s gone|why two dents':
        '“It’s a *feather* bed,” says Elias. “It doesn’t get told things.”',
      'which hollow is yours|which side is yours|which side do you sleep|which side of bed':
        'He points. Then he looks at where he is pointing; and he goes round to the other side of the bed, and points from there. “*That* one,” says Elias.',
      'was there night with no dots|any night with no dots|was there blank night|is any night missing|night with no dots at all':
        'You go down all of them, with a finger. There is one, in thirty years. *Fog*, she has written there; and, under that, *I expect*.',
      'who wrote them down|who wrote dots|who marked calendar|who wrote calendar|who wrote them down her or you':
        '“She’d do it last thing,” says Elias, “with her hair in a plait. You’d hear the pencil. I thought that it was for the *milk*.”',
      'did you never ask|did you ever ask her|didn’t you ask|you never asked her what she was counting|did you ask what she was saying':
        '“You don’t ask a person who’s *smiling*,” says Elias. “She might leave off.”',
      'how long were you married|how long married': '“Thirty-one years,” says Elias. “She’d have put it at *less*.”',
    },
    ninth: {
      'was it cheat|did he cheat|was it trick|was coin trick':
        '“He cheated to *lose*,” says Pryce. “I’ve thirty years in, and I’ve no form for that.”',
      'why is coin double headed|why does coin have two heads|why two heads':
        '“So that his brother should *win*,” says Pryce. “He’d have called heads. He’d called it since they were four.”',
      'what does he say about elias|what does he write about elias|what does he say about his brother':
        '*He takes two sugars*, it says. *I had forgotten. I must get in sugar.* It’s the only line in nine books that has been written in a *hurry*.',
      'who is other one|who is other':
        '“The *brother*,” says Pryce. “One of them could have burned it, and the other could have read it. They’ve both stood here with that match.”',
      'who is other one|who’s other one|who do you mean other one':
        '“His brother,” says Pryce. “One of them could have burned it, and one could have read it. They’ve both stood here with a *match*.”',
      'what did they not do|what were they not doing|what have they been not doing':
        '“Saying it,” says Pryce. “It’s eleven minutes in a boat.”',
      'what’s last entry|what is last entry|what does last entry say|what does last page say':
        'It’s the third of November. *Ham*, it says. *The good cloth. I mean to tell him.* He has underlined that, and he hasn’t said what. There’s a ring on the page, from a cup, and by the side of it there’s *another*.',
      'is he dead|is jonas dead|is elias dead|who is dead|which one is dead':
        '“One of them is,” says Pryce. “I’ve a man who says that he’s Elias, and a boat that’s gone.” She weighs the book. “I’d like him to tell me *himself*,” she says.',
      'what happens if we read it|what happens if we burn it|what happens if i do nothing|what if we burn it|what if we read it':
        '“If it’s burnt, he was lost at sea,” says Pryce. “If it’s read, there’s somebody downstairs who’ll have to be *somebody*.” She hasn’t put it down.',
      'what are you hiding|what is elias hiding|what is he hiding':
        '“He’s been holding his left hand in his *pocket*,” says Pryce, quite low, “since we tied up.”',
      'would he want us to|would he want us to open it|should we open it|would he want us to read it':
        '“He was a keeper,” says Pryce. “He *kept* it.”',
      'was there anything wrapped round it|was it wrapped|was anything wrapped round it':
        '“A tea towel,” says Pryce. “The *good* one.”',
      'why did he put it in carefully|why so carefully|why did he put it in stove':
        '“You’d go carefully, too,” says Pryce, “with thirty years of somebody.”',
      'have you got sister|do you have sister|have you got brother|do you have siblings':
        '“In Hull,” says Pryce. “It’ll be nineteen years in May. It was about a *gravy boat*.”',
      'are both sides same|are both sides of penny same|is it two-headed|has it two heads':
        '“Heads,” says Pryce. She turns it over. “And *heads*,” says Pryce.',
      'who other one|who was other|who is other one': '“There’s always two, with a *twin*,” says Pryce.',
      'are you going to read it|will you read it|can we read it':
        '“I’ve read people’s letters for twenty-two years,” says Pryce. “I’d like to *not*, once.”',
      'what in it|what is in it|what does it say|what in book':
        '“The same as the others, I’d say,” says Pryce, “with the *weather* left out.”',
      'why not burn|why didn’t he burn': '“You can’t burn a thing you’ve *signed*,” says Pryce.',
      'why two heads|why penny two heads|why heads both sides|whose penny':
        '“Then nobody lost,” says Pryce slowly. “Somebody saw to it, thirty years ago, that he’d get to *choose*. And never said.”',
      'what does book say|what in book': '“I’ll read it on the boat,” says Pryce. “Once. All the way through.”',
      'what is penny for|why is there penny|why penny|what penny for':
        '“It’s for keeping the *place*,” says Pryce. “He’d got as far as 1911.”',
      'what year is penny|what year is it penny|what year is coin|what date is on penny|how old is penny':
        'It is a penny of 1911. It says so on the one side. Then you turn it over, and it says so *again*.',
      'who put it in there|who put it in stove|who put book in stove|who hid it|who put it there':
        '“Somebody with clean hands,” says Pryce, “and one black *cuff*. I’ve been wondering all day how I’m to get a look at people’s cuffs.”',
      'couldn’t do what|do what|what couldn’t he do|couldn’t do what exactly|he couldn’t do what':
        '“*Light* it,” says Pryce. “You’ve only to hold a match to the one corner. It’s the shortest job in the house.”',
      'did they toss coin over her|did they toss for her|did they toss coin for her|was penny bet|did they flip for her|what did they toss for':
        '“The light, and the girl,” says Pryce. “That’s how it’s told. It’s only that nobody seems to have asked to see the *coin*.”',
      'which of them won|who won|which brother won|who won toss':
        '“One of them got the girl,” says Pryce, “and one of them got the *view* of her. I’ve stopped trying to add it up.”',
      'how thick is it|is it full|how many pages|is book full':
        '“It’s full,” says Pryce, without opening it. “You can tell by how it *sits*. There’s nothing as heavy as what people leave out.”',
      'is there match|any matches|is there match anywhere|have you got match|is there match anywhere in room':
        '“There’s the one, on the saucer,” says Pryce. “It’s *wet*. It’s been in somebody’s hand since Friday.”',
    },
    last: {
      'what happened to your brother|where is your brother|where’s your brother|what happened to him':
        '“He rowed for the *cottage*,” says the man in the mended chair. “He’d a thing to tell her. I said that she was dead. He said, all the *more*.”',
      'are you keeper|are you jonas thorne|are you lighthouse keeper':
        'He looks up at the ceiling. It’s ten to six. His hand has gone out by itself, for the *matches*.',
      'did he know about her|did he know about you and her|did he know':
        '“Since *Easter*,” he says. “1911. He’d let me win at cards ever since. I thought that I’d got good.”',
      'which one are you|which are you|which one is he|which brother are you|which one':
        'He looks at the pencil, and at which hand it’s in. “It’s a while since it *mattered*,” he says. He has left the rest of it for you.',
      'is elias dead|is your brother dead|is other one dead':
        '“He took the boat,” says the man in the mended chair. “He’d never rowed at night. He said that there was a *light* to go by.”',
      'why left hand|why your left hand|why use left hand|why do you write with left hand':
        '“Elias is the right-handed one,” says Pryce. She says it to her toffee. He puts the pencil down, and looks at it, and then he picks it up again. With the *left*.',
      'whose plate did you wash|whose plate|which plate did you wash|why wash plate':
        '“Mine,” he says. “I’d have done his. But he’d *eaten* off it.”',
      'what happens if i say it|what if i say it|what if i tell truth|what happens if i tell truth':
        '“Then there’s a keeper,” says Pryce, “and a drowned man gets his own name on the stone.” She doesn’t say that it’s better. She says that it’s *so*.',
      'what happens if i say nothing|what if i say nothing|what happens if i do nothing|what if i lie':
        '“Then it’s *lost at sea*,” says Pryce, “and there’s a man in a cottage, who knows the wind a bit too well. I can spell either.”',
      'what does penny mean|what is penny for|why penny':
        '“It’s got two heads,” he says. “I had it made. So that he’d win her.” The lamp comes round. “He knew,” he says. “He’d *looked*. He’d never said, either.”',
      'what will happen to him|what will happen to you|what happens to him now|will he go to prison':
        '“For washing a plate?” says Pryce. “I’m retired on the *thirtieth*.” She moves the toffees to where he can reach.',
      'do boots fit|do they fit you|do boots fit you|do they fit':
        '“They’ve given a bit at the *heel*,” he says. “He always did come down hard.”',
      'did she know which one she’d married|did she know which of you she’d married|did your wife know|did she know which of you':
        'He watches the light go over the floor. “She never once got it wrong,” he says. “She’d only *wait* a bit, before the name.”',
      'what is he writing|what are you writing|what’s he writing':
        '*North-west, four*, he has put. *Lamp lit.* The pencil stays where it is for some time. *Two vessels*, he puts.',
      'will you stay|will you stay here|who will light lamp tonight|who lights lamp tonight':
        '“It wants lighting at *six*,” he says. He looks at the stairs as other men look at their own front door.',
      'where is elias|what happened to elias|where other brother|where is body|where is he|where is his body':
        '“He said he’d the light to see to,” says the man in the mended chair.',
      'did you kill him|did you kill your brother':
        '“He shook my hand,” says the man in the mended chair. “He’d not done that since we were *nine*.”',
      'why pretend|why did you pretend|why wear his boots':
        '“Somebody had to go home to that house,” he says. “She’d left the kettle *out*.”',
      'did he suffer|was he scared|was he sad|was he frightened|did it hurt him':
        '“He was *singing*,” he says. “He never could.”',
      'are you jonas|is it jonas|jonas': '“It’s a while,” he says, “since anybody shouted *that* up the stairs.”',
      'what did you say at supper|what did you talk about|what did you say to each other|what did you say to each other at supper':
        '“*Pass the mustard*,” he says. He thinks it over. “That was most of it. You’d be surprised what one can get in.”',
      'how did he die|how did elias die|did he drown|how did your brother die':
        '“He pushed back his chair,” he says, “and he said that it was a grand *ham*. I could hear him all the way down.”',
      'who did she marry|which one did she marry|which of you did she marry|who did she marry really':
        '“Whoever was *there*,” he says. He turns the pencil round. “She’d a great deal of patience with whoever was there.”',
      'did you ever swap places|have you swapped before|did you swap|did you swap as boys|did you ever swap places before':
        '“For the *dentist*,” he says. “It came to the same. He took one out of each of us.”',
      'what do you want us to call you|what should we call you|what would you like us to call you|what do we call you|what is your real name|what is your name|who are you really|who are you':
        '“*Thorne*’s always done,” he says. “It was on the towel. There was only the one towel.”',
      'who will keep light|who will look after light|who keeps light now|who will light lamp|who’ll keep light now':
        'He is half-way out of the chair before you have done asking. “It’d have to be somebody who knows where the *matches* are,” he says, and sits down.',
      'whose boots|whose boots are those|whose boots are those really|are those your boots':
        '“My *brother’s*,” he says. It is perfectly true. It would be true whichever of them had said it.',
      'did she know|did she know you swapped|did she know which|could she tell you apart':
        '“She could always tell,” he says. “She went by which of us was *sorry*.”',
      'was it accident|was it suicide|did he do it on purpose|did he mean to':
        '“He’d put on a clean *collar*,” he says.',
      'how did you get out|how did you lock it|how did you bolt it|how did you get out and lock it behind you|how did you lock door':
        '“There’s a hoist, for the *oil*,” he says. “It takes eleven stone.” He seems to hear how that sounds, from somebody who has never been up there.',
      'do you know which one you are|do you even know|do you know yourself|do you even know any more yourself':
        '“I know at *night*,” he says.',
      'where is your brother|what happened to your brother':
        'He looks out at the water. It has gone quite flat. “He rowed for the cottage,” he says. “There was a *sea* on.”',
    },
  },
  cast: {
    maud: {
      'how long you detective|how long you inspector|how long you been detective':
        '“Twenty-two years,” says Pryce. “I was going to give it till the *spring*.”',
      'how long you police|how long you inspector|how long you do this':
        '“Thirty years on the thirtieth,” says Pryce. “I’m getting a clock. I’ve told them that I’ll *know* who chose it.”',
      'what you do after|what you do when you retire':
        '“Gardening,” says Pryce. “I’m told that things just *stand* there. I’ll have it out of them.”',
      'have you eaten|are you hungry': '“Toffee,” says Pryce. “It’s got milk in it.”',
      'where you from|where you live':
        '“Two rooms over a fishmonger,” says Pryce. “Nobody’s ever broken in. They get as far as the *stairs*.”',
      'favourite case|best case|favourite': '“A missing cat,” says Pryce. “It had *left* him. It had every reason.”',
      'are you married|where husband':
        '“He’s in Torquay,” says Pryce. “He sends a card. I can see what he *didn’t* put.”',
      'do you believe ghosts|do you believe in ghosts':
        '“I’ve met a good many people who were *expecting* one,” says Pryce.',
      'who taught you':
        '“My mother,” says Pryce. “She’d look at a biscuit tin, and then at the four of us. That was the *whole* of it.”',
      'have you ever been wrong|ever wrong': '“Once,” says Pryce. “I send his wife a ham.”',
      'what you think|what you reckon|who you think':
        '“I think that it’s a very *clean* sort of sadness,” says Pryce. “Keep looking.”',
      'did you keep diary|do you keep diary|did pryce ever keep diary|did you ever keep diary':
        '“For a week,” says Pryce. “Mr Pryce read it. He said that there was a great deal in it about his *shoes*.”',
      'have you ever not done something|have you ever put something off|what have you not done|have you ever not done something for thirty years':
        '“There’s a letter from Torquay, behind my clock,” says Pryce. “It’s quite all right there. I know what’s in it, by the *stamp*.”',
      'how long have you known|when did you know|when did you work it out|when did you guess':
        '“I don’t *know*,” says Pryce. “But there was a cloth at the light, and it was folded in three. I’ve been looking at people’s cloths ever since.”',
    },
    elias: {
      'where ninth log|where missing book|where book|do you have log|did you take book':
        '“It’s not in *my* house,” says Elias. He says *my* as a man does who has only lately moved in.',
      'how long you here|where you live': '“On the cliff,” says Elias. “You can see the light. You can’t *not*.”',
      'what you do|what your job|are you fisherman':
        '“Crabs,” says Elias. “They’ve the right idea. They carry the door with them.”',
      'have you eaten|are you hungry': '“I had the ham,” says Elias. Then he looks at the stove.',
      'do you miss him|do you love your brother|do you miss your brother':
        '“There’s nobody else that remembers the *dog*,” says Elias.',
      'what you toss for|who won': '“For the light, and for the girl,” says Elias.',
      'what happened in 1911|why 1911|what happened with penny':
        '“A penny came down,” says Elias. “That’s all that’s ever *happened*. The rest’s been weather.”',
      'why haven’t you talked to him|why don’t you talk|why did you stop talking|why haven’t you spoken|why haven’t you talked to him since 1911|why not speak to your brother':
        '“It was *his* turn,” says Elias.',
    },
  },
};
