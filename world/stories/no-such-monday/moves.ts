/*
 * Holds the written replies to things a player may type during one tale, as a plain data table
 * with no logic of its own. Each entry pairs a string of alternative phrasings, joined by `|`,
 * with one passage of narration. Entries under `tale` belong to the story as a whole, while those
 * under `scenes` are grouped by scene key, from `opening` to `seventh`. The same phrase may stand
 * in several groups with different text, so the group matters as much as the phrase. The type-only
 * import is erased on compilation, so it adds no runtime dependency on the story module.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The whole `|`-joined string is one property name, so the compiler can't notice a phrase repeated
 * inside two different keys; search the group before adding one. `hug keziah`, for example, is in
 * `tale`, `opening`, `keys`, `gale` and `seventh`: in `tale` she stands to attention, in `keys`
 * the hug goes through the bars. A change to one leaves the other four as they were. Phrases are
 * lower case and usually drop articles, as in `take pen`. Keep the curly apostrophe: a straight
 * one would end these single-quoted strings. Replies must suit every phrasing in their key.
 */
export const noSuchMondayReactions: StoryReactionsToPlayer = {
  tale: {
    'hug keziah|hug her|arms round keziah|cuddle keziah|embrace keziah|give keziah hug|hold keziah|comfort keziah':
      'You put your arms round Keziah. She stands to attention for it. Then, a joint at a time, she stands *easy*.',
    'hug lusk|hug mr lusk|arms round lusk|cuddle lusk|embrace lusk|hug sheriff|comfort lusk':
      'You put your arms round Mr Lusk. He holds his own away from his sides, so as not to crease you.',
    'hug brask|hug captain|hug captain brask|arms round brask|cuddle captain|embrace brask|comfort brask':
      'You put your arms round as much of Captain Brask as you can manage in one day. He stoops a little, to let you have some of the rest.',
    'kiss keziah|kiss her|kiss keziah cheek|peck on cheek keziah':
      'You kiss Keziah. She tastes of apple and weather. “Well, I’ll go to sea,” says Keziah, and shuts her mouth rather quickly.',
    'kiss lusk|kiss mr lusk|kiss sheriff|kiss lusk cheek':
      'You kiss Mr Lusk on the cheek. He opens his watch, and looks to see *when* that was.',
    'kiss brask|kiss captain|kiss captain brask':
      'You have to stand on a plank for it. Captain Brask thanks you, and thanks the plank.',
    'dad died|mum died|gran died|lost my mum|lost my dad|my friend died|miss my dad|miss my mum|my brother died|grandad died|wife died|husband died':
      '“What did they call you?” says Keziah. You tell her. She tries it aloud, a bit lower down and then a bit slower, until you *nod*.',
    'my dad died|my mum died|my gran died|passed away|lost someone|i lost somebody|my sister died|in mourning|i’m grieving':
      '“When?” says Captain Brask. You tell him. He works it out on his fingers, very carefully, to see whether there’s still anything to be *done*.',
    'dad is dead|mum is dead|father died|mother died|parents are dead|i’m orphan|my dog died|my cat died':
      'Mr Lusk asks you for the day, and the hour. He doesn’t write them down. But he has them now, and in thirty years he’ll still take off a minute for it.',
    'bribe lusk|offer lusk money|pay lusk|give sheriff money|pay fine|here’s my purse|offer him money|bribe sheriff|buy her freedom|money to let her go':
      'You hold out all that you have, which is eleven shillings. Mr Lusk counts it into your hand again. He makes it eleven and a *penny*. You had dropped one.',
    'murderer|coward|you’re monster|killer|shame on you|you should be ashamed|heartless|cruel man|you’re evil|evil man|bastard|call lusk murderer':
      '“There’s a space on the form for remarks,” says Mr Lusk. He has gone the colour of the form. “Nobody has ever used the *space*.”',
    'thief|you’re thief|liar|you lied|cheat|fraud|you’re liar|shame on you keziah':
      '“Say that with your shoulders back,” says Keziah. “That’s how the *judge* did it.”',
    'have mercy|show mercy|beg lusk|i beg you|beg for her life|spare her|plead with lusk|don’t hang her|please don’t kill her':
      'You ask him. You ask him very well. Mr Lusk looks at you as one looks at a lit window from the road. “It isn’t *addressed* to me,” he says.',
    'happy birthday|happy birthday lusk|sing happy birthday|birthday present|give lusk birthday present|bake pie|make him pie|bake birthday pie':
      '“Not *yet*,” says Mr Lusk. He thinks. “Thank you,” he says. “I’d better have it while it’s about.”',
    'fight lusk|punch lusk|hit lusk|knock him out|hit sheriff|punch sheriff|knock out lusk|attack lusk|kick lusk|push lusk|stab lusk|kill lusk|strangle lusk':
      'You hit Mr Lusk. It’s your writing hand. He holds it for you under his own cold watch until it stops hurting. “You’ll be wanting *that*,” says Mr Lusk.',
    'feed gull|gull crumb|give gull food|talk to gull|shoo gull|chase gull|seagull|pet gull':
      'You hold out a crumb. The gull takes it, and comes back for the *hand*.',
    'selfie|take photo|take picture|film this|take selfie|record video|draw them|sketch|draw picture|draw keziah|draw portrait':
      'You do it in ink, on the back of a summons. Everybody keeps still for you. It’s a fair likeness, but they have all come out a little *round*.',
    'call police|call for help|phone lawyer|call lawyer|get lawyer|find lawyer|ring somebody|phone|use my phone|call my mum|write to king|letter to king|write to judge|ask king for pardon':
      'You write to London. You put the date. You look at it. It’ll be answered in a fortnight, or the day before *yesterday*.',
    'i’m from future|time traveller|time travel|i come from future|i’m time traveller|from 21st century|future':
      '“Do they get them *back?*” says Keziah. “The eleven?”',
    'play cards|play game|cards|dice|play dice|chess|let’s play|arm wrestle|arm wrestling|bet':
      'You play for apple pips. Keziah wins nineteen, and gives you your own back, “so that you’ve got something to be *careful* with”.',
    'say prayer|pray|pray for her|kneel and pray|pray for keziah|say psalm|amen':
      'You begin one. From somewhere behind you Mr Lusk comes in on the second line. He has got the whole of it. He has even got the page *number*.',
    'tell joke|joke|knock knock|make her laugh|make lusk laugh|crack joke|funny story':
      'You tell the one about the bishop and the eel. Keziah has heard it. She has heard it with a good deal more *eel*.',
    'cry|i’m crying|burst into tears|start crying|tears|sob|weep|wipe my eyes':
      'You get out your handkerchief. There’s ink on it. Nobody says a word to you about your *nose*.',
    'arrr|ahoy|shiver me timbers|talk like pirate|pirate voice|yo ho ho|pirate|walk plank|ahoy matey':
      '“That’s *Devon*,” says Keziah, with contempt.',
    'i’m clerk|i’m only clerk|just clerk|only write|i’m nobody|not my fault|just doing my job|only following orders|i only write things down':
      '“So’s God,” says Keziah. “So they *tell* you.”',
    'dance|dance with keziah|dance jig|do jig|hornpipe|dance with lusk|waltz|dance with her|do little dance':
      'You hop about a bit. Keziah’s good leg has started by itself. She looks down at it as one looks at a dog that has known one in another *town*.',
    'dance with captain|dance with brask|dance with captain brask':
      'Captain Brask dances as one moves a wardrobe. He’s very careful of the corners. You’re the *corners*.',
    'i’m teacher|i’m nurse|i’m student|i’m doctor|i work in office|my job|i’m lawyer|i’m accountant|work in it|i’m engineer':
      '“And do they let you *stop?*” says Mr Lusk. “Of an evening?”',
    'make coffee|make tea|cup of tea|bring tea|tea for everyone|tea for keziah|tea for lusk|get her drink|bring her water|fetch water|fetch beer|give her rum|bring rum':
      'You see to it. There’s one mug. It goes round. Keziah has hers in three swallows, with her eyes on the door, as though somebody might ring a *bell*.',
    'steal warrant|take warrant|grab warrant|burn warrant|tear up warrant|destroy warrant|eat warrant|rip up warrant|tear warrant|rip warrant|throw warrant|hide warrant|pick his pocket':
      'You get hold of it, and tear it across. Mr Lusk takes out the copy. You made that as well. If anything, it’s the *better* of the two.',
    'sorry keziah|i’m sorry|i’m so sorry|apologise to keziah|forgive me|sorry about warrant|sorry about all this':
      '“What for?” says Keziah. “You dotted me *beautiful*.”',
    'get drunk|drink rum|drink beer|have drink|drink gin|whisky|drink wine|gin':
      'You have some. It’s brown, and it has opinions. After the second you can see both calendars at *once*.',
    'sorry about lovisa|sorry about your wife|sorry for your loss captain|condolences captain|sorry for brask|i’m sorry captain|sorry captain|sorry brask':
      '“Thank you,” says Captain Brask. “I’ll *tell* her.”',
    'quit my job|resign|i resign|give notice|hand in my notice|i hate this job|i quit my job':
      '“You’d have to give a month’s notice,” says Mr Lusk. He thinks. “I should take *September*.”',
    'teach keziah to write|teach her to write|teach her to read|teach keziah letters|show her letters|write her name for her|teach keziah to read|show her how to write name':
      'You show her how a *K* goes. Keziah looks at it from both sides. “That’s a man with a *limp*,” says Keziah.',
    'wash my hands|wash hands|scrub ink|scrub my hands|clean ink|wash ink off|get ink off':
      'You scrub. The soap goes blue, and the water goes blue. The finger looks *rested*.',
    'wake up|pinch myself|this is dream|it’s only dream|am i dreaming|i wake up|it’s all dream':
      'You pinch yourself. It hurts today. You’d like to know whether it’ll still hurt on the *fourteenth*.',
    'spit|spitting contest|spit with keziah|spit in sea|spit on floor':
      'You spit. It’s a clerk’s spit; it has a margin. “From the *back*, bor,” says Keziah.',
    'read act|read act of parliament|look at act|read act aloud|read law|look up law|check law|check act':
      'You read it out. Mr Lusk says it along with you, half a word ahead. When you leave out a *whereas*, to see, he puts it in.',
    'good night|goodnight|say good night|sleep well|good night keziah|nighty night':
      '“That’s a long one, this month,” says Keziah.',
    'flirt with lusk|wink at lusk|compliment lusk|you look handsome lusk|nice suit|smart suit|lusk you look good':
      'Mr Lusk looks down at himself, to see what’s *undone*.',
    'sneeze|cough|yawn|hiccup|trip|fall over|slip': '“Bless you,” says Mr Lusk. “Item: twice, to be on the safe side.”',
  },
  scenes: {
    opening: {
      'wrote seventh on purpose|i wrote it on purpose|i did it on purpose|wrote wrong date on purpose|i meant it':
        'You say it quite quietly. Mr Lusk has his back to you, and the warrant up against the candle. “I should be obliged,” says Mr Lusk, “if I hadn’t *heard* that.” The apple has stopped.',
      'it’s mine|that would be me|me sir|that’s me|it is mine|that’s mine|mine sir|i wrote it|that’s my handwriting|my handwriting|i did|it was me|guilty|i confess|yes it’s mine|it’s my hand|raise my hand|put my hand up|mine sir sorry|it’s mine sorry|it’s mine sir sorry':
        '“Yes,” says Mr Lusk. He sounds like a man who has found water in the *cellar*. “I thought that it had your sort of look.”',
      'not mine|never seen paper|never seen that paper|other clerk|it was other clerk|it wasn’t me|wasn’t me|don’t know whose|no idea whose|never seen it|deny it|i didn’t write it|somebody else wrote it|blame judge|blame somebody else|i don’t know whose hand|it’s his|shrug|never seen that hand|never seen hand before|never seen that hand before in my life':
        'You say so. Everybody in the room looks at the ink on your finger. Keziah holds her apple out through the bars. “Wipe that on *this*, bor,” says Keziah.',
      'hide my hand|hands behind back|hide hands|hide ink|hand in pocket|wipe ink off|put hands in pockets|hide my fingers|lick finger|rub ink off':
        'You put your hand behind your back. It finds the inkwell, and goes *in*.',
      'take pen|swap seven|swap 7|make it 17|write 17|put 17|turn 7 into 17|change date|change seven|add one|make it seventeen|write seventeen|correct it|fix date|alter date|cross out seven|cross out date|write new date|put new date|make it seventeenth|change it to eighteenth|change it to 18th|correct date|move 7 to 17|one little stroke|7 to 17':
        'There’s just room for a *one* in front of the seven. There’s going to be a seventeenth. You look at the place; and Keziah looks at you; and the pen has gone dry. “Under a *seal?*” says Mr Lusk, shocked.',
      'nice gallows|lovely gallows|admire gallows|good gallows|compliment gallows|nice rail|look at gallows|great rail|i like rail':
        '“You don’t think it *showy?*” says Mr Lusk.',
      'laugh|giggle|burst out laughing|snort|try not to laugh|chuckle|laugh out loud|smirk|lol':
        'It gets out through your nose. Keziah’s goes next. Mr Lusk waits for the two of you, with his eyes on the date, like a man beside a *swing*.',
      'have apple|try apple|try one of those apples|one of those apples|take apple|steal apple|ask for apple|share apple|can i have apple|eat apple|bite apple|want apple|give me apple|bite of apple|take bite':
        'Keziah looks you over, and finds you one without a bruise. “He count them,” says Keziah. “Of a night. Then he bring one *more*.”',
      'hug keziah|hug her|hold her hand|take her hand|hold keziah hand|shake her hand|reach through bars|comfort keziah|kiss keziah':
        'You put your arm through the bars, up to the shoulder. Keziah takes the hand on the end of it, and turns it over. It’s yours that’s soft. Hers could hold a *door* shut in a gale.',
      'let her out|unlock cell|open cell|open cell door|unlock door|steal keys|grab keys|take keys|free her|free keziah|release her|set her free|break bars|bend bars':
        'You try the cell door. It’s locked; it generally is. “The keys are on my *belt*,” says Mr Lusk, without looking round. He only means to be of help.',
      'cough|clear my throat|say nothing|stay silent|silence|keep quiet|look at floor|look at ceiling|whistle|look away|stare at wall|look innocent|act innocent':
        'You look at the ceiling. It has a good many herring scales on it. One comes down, and lies on the warrant like a second *seal*.',
      'postpone it|some other day|another day then|other date|next year|hang her tomorrow|hang her now|do it tonight|hang her tonight|hang her on fourteenth|do it another day|just pick another day|move it to next monday|wait till next year|hang her next year|hang her next monday|do it next week|reschedule|hang her on 3rd|hang her on third|hang her on 3rd then':
        '“One can’t just hang people when it *suits*,” says Mr Lusk. He really is upset. “We’d be the *French*.”',
      'she’s right|keziah is right|good point|she’s free then|you can’t hang her|you can’t hang her then|so she can’t hang|she’s got you|got you there mate|she’s got point|got you there|she can’t be hanged|no seventh|item she’s right':
        '“I *know* that she’s right,” says Mr Lusk. “I’m only asking whether she has to be right at nine o’clock at *night*.”',
      'read warrant|read it aloud|read it out|look at warrant|check warrant|take warrant and read|let me see|show me warrant|can i see it|examine warrant':
        'He gives it to you at once, with relief. You read it out. When you get to the date you can hear your own voice go round it, like a cart round a *hole*.',
      'close window|open window|shut window|look out window|look out of window':
        'There’s the gallows, with the moon on it. It’s a fine, tall thing. Two small boys have got hold of the rail, and are being *admirals*.',
      'run|run away|slip out|slip out back|leave room|back out of room|walk out|go home|sneak out|make excuse|leave quietly|tiptoe out':
        'You get as far as the door. “You’ve left your *pen*,” says Keziah. It’s lying on the table, next to the warrant. It’s pointing at you.',
      'good for you|well done keziah|clever woman|clever girl|wink at keziah|wink|thumbs up|give her thumbs up|nice one keziah|nice one|smile at keziah|high five|nod at keziah|clap|applaud':
        'Keziah takes a bite, and looks at the wall. But the chewing has got *cheerful*.',
      'blow out candle|put out candle|candle|burn warrant|set fire to warrant|hold warrant to candle|burn it':
        'The flame leans towards the corner of the paper. Mr Lusk draws it back by an inch. He has held a great many things up to candles in his life, and never yet *singed* one.',
      'good evening|hello|hi|good evening keziah|hello keziah|evening all|hello everyone':
        '“Evening, bor,” says Keziah. “Don’t you sit on that. That’s my *shroud*. I’ve only just got that ironed.”',
      'faint|pass out|feel faint|sit down|need to sit down|collapse|swoon':
        'You sit down, rather suddenly. Mr Lusk fans you with what he has in his hand. It says *seventh*, and *seventh*, and *seventh*.',
      'offer lusk chair|calm lusk down|get lusk drink|pat lusk|comfort lusk|poor lusk|don’t worry lusk|stay calm lusk|are you ok lusk':
        '“I’m never *late*,” says Mr Lusk. “I have simply never before been given anything that wasn’t *coming*.”',
      'test gallows|try gallows steps|look at gallows outside|climb gallows|check gallows|fix fourth step|check fourth step|mend fourth step':
        'You go out, and up. One, two, three; and the fourth gives. It says something, too. “I *said*,” calls Keziah through the bars.',
      'awkward|this is awkward|whoops|oops|uh oh|oh dear|my bad|oh no':
        '“Take your *time*, bor,” says Keziah. “There’s eleven days I’m not using.”',
      'stare at my shoes|look at my shoes|look at my feet|stare at my feet|look down':
        'You look at your shoes. There’s ink on those, *too*.',
      'chew my pen|chew pen|bite pen|bite my nails|suck pen': 'You put the pen into your mouth. It’s the wrong *end*.',
      'ask judge|tell lusk to ask judge|wake judge|fetch judge|get judge|send for judge':
        '“His Lordship’s at Norwich,” says Mr Lusk. “I shouldn’t like to wake him. He passes *sentence*.”',
      'pretend it’s monday|pretend it’s seventh|just pretend|say it’s monday|call it monday|call it seventh':
        '“I’ve no imagination,” says Mr Lusk, with dignity. “It’s in my *references*.”',
      'poor woman|poor keziah|poor thing|feel sorry for her|i feel sorry for keziah':
        '“*Poor?*” says Keziah. “I’d four pound a year.”',
      'give keziah another apple|give her another apple|give her apple|offer keziah apple|throw her apple|pass her apple|another apple for keziah':
        'You pass her another, through the bars. Keziah thumps it, and smells the stalk, and puts it by on the window sill. “That one’s for the *fourteenth*,” says Keziah.',
      'check act|look at act on wall|look at act|read act on wall|check calendar|check almanac|check act on wall|look at calendar':
        'You go over to the wall, and run your finger down. *Second*, it says; and then *fourteenth*. You’ve had your breakfast opposite that since April. There’s some *egg* on it.',
      'can’t hang her on day that isn’t there|day that isn’t there|can’t hang her on day that doesn’t exist|day doesn’t exist|no such day|day isn’t there|there’s no monday':
        '“Item: the gallows is there,” says Mr Lusk. “Item: so’s the prisoner. Item: so are the *sandwiches*.” He goes over it again. “It’s only the one thing,” he says.',
      'king doesn’t want her hanged|maybe king doesn’t want her hanged|maybe king did it for her|king wants her free|king did it|blame king|it’s king’s fault':
        '“He’d have *written*,” says Mr Lusk. His hand has gone to his breast pocket. He looks down at it there, as if it were somebody else’s.',
      'spill ink|spill ink on warrant|spill ink over warrant|ink on warrant|knock over ink|blot warrant|tip ink':
        'You knock over the ink. It goes right across the warrant, and down it, and twice round the seal, and stops. There’s one dry place left. It’s about the size of a *seven*.',
      'upside down|it’s upside down|holding it upside down|wrong way up|you’re holding it upside down|turn it round':
        'Mr Lusk turns the warrant the other way up, without any hurry, and holds it to the candle again. It had been the *right* way, before.',
      'do i still get paid|still get paid|get paid for it|paid for monday|do i get paid|lose eleven days’ pay|my wages':
        '“You’re paid by the *letter*,” says Mr Lusk. “There’ll be a good deal more in ‘fourteenth’.”',
      'eat evidence|bite evidence|eat coat|destroy evidence|hide evidence|steal evidence|burn evidence':
        'You take a bite of the evidence. It’s a coat. It tastes of tar, and salt, and somewhere about the cuff of *rum*. “There’s more eating on the collar,” says Keziah.',
      'ask when she noticed|ask keziah when she noticed|when she noticed|ask when she knew':
        '“In the dock,” says Keziah. “I was counting on my fingers, behind my back, while he told me I was a wicked woman. He put me *off*. I’d to start again from the second.”',
      'sharpen pen|sharpen quill|cut new pen|clean my pen|tidy my desk|straighten papers|tidy desk':
        'You put your papers straight. They were straight. You put them straight the other way. “That’s how *he* do,” says Keziah, and nods at Mr Lusk, who’s doing it.',
    },
    keys: {
      'coat pockets|search pockets|what’s in pockets|what’s in coat pockets|look in coat pockets':
        'A bit of twine, a peppermint, and a thimble. Keziah has stopped walking. “That’s *Mary’s*, the thimble,” says Keziah. “You put that back where you found it.”',
      'try keys|try key|try keys in lock':
        'The third one fits. You turn it a quarter of the way, and turn it back. “Go you on,” says Keziah. “That’s only *practising*.”',
      'who she’d like me to write to|write letter for keziah|ask who to write to':
        '“There’s only one who’d mind,” says Keziah, “and she never could abide a *letter*.” She’s looking out, to where the yew is.',
      'hug keziah|hug her|hug|hold her|comfort keziah|cuddle':
        'You do it through the bars. It’s like hugging somebody who’s in the next *year*.',
      'hold her hand|take her hand|hold hands|squeeze her hand|hold keziah hand':
        'You hold hands, round a bar. Hers closes as hands do that have been told never to let go of a *thing* unless there was another to take.',
      'salute|salute keziah|stand to attention|aye aye captain':
        'You salute. Keziah’s arm has gone up before she can stop it. On the way down she makes it do something to her *hair*.',
      'whistle|whistle tune|start whistling|whistle song|hum|hum tune|hum to myself':
        '“Don’t you *whistle*,” says Keziah, quite sharp. “That bring the wind.” She looks at her boots. “Somebody once told me.”',
      'give her blanket|throw her scarf|throw her my scarf|she’s freezing|she must be freezing|she must be cold|blanket|my jacket|give her my coat|give her my scarf|warm her up|bring her blanket|give keziah my scarf':
        'You pass it in to her. She has folded it in four, and put it away under the bed, before she remembers what it was *for*.',
      'sing|sing song|sing with keziah|sing her song|lullaby|sing to keziah':
        'You sing the first thing that comes into your head. Keziah puts in the bass. It’s a very good bass, and it comes from somewhere about the *knees*.',
      'change clothes|swap clothes|swap places|dress as her|take her place|hide her|disguise her|disguise|wear her dress|i’ll take your place|pretend to be you':
        '“You haven’t the *walk*,” says Keziah. She shows you. You try it. “No,” says Keziah. “You’ve got to mean the hip.”',
      'nice coat|coat looks great|coat looks good|coat suits you|you look good in coat|suits you|looks good on you|fits you|fits perfectly|that fits you well|coat fits|lovely coat':
        '“That’s been took in,” says Keziah. She holds out the sleeves. They stop just where she *does*.',
      'can’t count|i can’t count|rubbish at maths|terrible at maths|bad at maths|ran out of fingers|i’m no good at numbers|never could count|numbers are hard':
        '“You did me a bill for candles in March,” says Keziah, “that was right to a *farthing*.”',
      'i’d do it again|wanted to save you|you didn’t deserve it|didn’t deserve to die|don’t deserve to die|i like you|you seemed nice|felt sorry for you|i felt sorry for you|because it’s wrong|because it was unfair':
        'Keziah leans her forehead against a bar. It’s a cold bar, and she gives it *time*.',
      'lie|shrug|won’t say|not telling|i’m not telling you|that’s my business|keep it to myself|no comment|secret':
        '“That’s right,” says Keziah. “You keep that *dry*.”',
      'clean cell|sweep|tidy|wash floor|make bed':
        'You look for something to tidy. She has done it. She’s scrubbed the floor, *with* the grain, and flaked down the bell rope on it like a sleeping cat.',
      'tie shoe|boot undone|my boot is undone|tie bootlace|my bootlace|lace undone|tie knot|show me knot|teach me knot|teach me how to tie':
        '“Give that here,” says Keziah. She does up your bootlace, through the bars, with one hand. You’ll have that boot on until *Christmas*.',
      'i’ll testify|i’ll be your lawyer|appeal|get new trial|fight it in court|write appeal|i’ll write appeal|write letter for her|write her pardon|forge pardon|write pardon|fake pardon':
        'You take a clean sheet, and write *Whereas*. Keziah watches the pen. “That’s a beautiful word,” says Keziah. “That never did anybody any *good*.”',
      'go after lusk|gallop after lusk|ride after lusk|follow lusk|ride after him|block road|chase lusk|delay him|delay lusk':
        'You go as far as the road. He’s a small lantern, a mile off, keeping to the left. He has stopped for a *hedgehog*.',
      'sit down|sit beside cell|sit next to her|sit with keziah|sit on floor|wait with her|keep her company|sit next to cell|stay with her|sit by bars|lean against bars':
        'You sit down, with your back to the bars. After a moment there’s another back, on the other side. It’s warm, as far down as the *coat* goes.',
      'file in cake|saw bars|saw through bars|file bars|dig tunnel|tunnel|dig hole|bake file|break wall':
        'You look at the bars. You look at the keys in your hand. “You’re a *thorough* sort of a person, aren’t you, bor,” says Keziah.',
      'marry me|propose to keziah|will you marry me|i’d marry you':
        '“I’m spoken for,” says Keziah. She’s looking out of the window, uphill.',
      'eat apple|bite apple|finish apple|eat my half|share apple':
        'You eat it, pips and all, because she’s watching. “There,” says Keziah. “That’s a tree you’ve got in *you*, now.”',
      'wind clock|move clock|put clock forward|change clock|make it midnight|set clock forward|ring bell early|go to church|speed up clock':
        'You think of St Peter’s, and the long hand. It’d be the *fourteenth* by ten o’clock. “I thought of that,” says Keziah. “He’s got his own watch. He *boil* an egg by that.”',
      'free at midnight|you’ll be free|be free soon|free by midnight|nearly free|don’t worry keziah|it’ll be all right|only three hours':
        '“Don’t you say that aloud,” says Keziah. “You never say you’re home till you’ve *tied up*.”',
      'get her bread|bring her bread|bring her food|fetch bread|give her bread|find food|get her supper|bring her supper|get her food':
        'You bring her some bread. Keziah knocks it on the edge of the bed, twice, before she bites it, and looks to see what has come *out*. Nothing has. She seems to miss it.',
      'read to her|read her book|read to keziah|tell her story|read aloud|read her story':
        'You read her what there is, which is the Act. At *be it enacted* she’s asleep, sitting up, with one arm hooked through a bar, as people sleep who have once been washed off *something*.',
      'pace|pace up and down|pace room':
        'You walk up and down on your side, and Keziah on hers. She turns at the wall without looking, always the same way *about*, as if there were somebody hurrying the other way.',
      'keep watch|look out for lusk|check if lusk is coming|listen for horse|watch road|listen for lusk|is lusk coming back':
        'You listen. There’s nothing. “Three mile off,” says Keziah, with her eyes shut. “He’s got down to let that *rest*.”',
      'lock front door|block door|barricade door|barricade|bar door|lock lusk out|keep lusk out|bolt door':
        'You shoot the bolt. “He’ll only *knock*,” says Keziah. “And then you’ll have to sit there and hear him be patient.”',
      'your secret is safe|secret’s safe with me|i won’t tell|i know your secret|i know who you are|i’ve guessed your secret':
        '“What secret?” says Keziah. It comes out a good deal lower than she’d *meant*.',
      'light fire|make fire|light fire for her|stoke fire|put wood on fire|build fire|start fire|put log on fire':
        'You get the fire going. Keziah gives you advice, through the bars, all the way. It’s chiefly about keeping that small, and well away from the *powder*. There isn’t any powder.',
      'watch how she walks|watch her walk|watch her limp|study limp|look at how she walks|watch her walking':
        'Five steps, and about. Five steps, and about. It’s a cell for seven. But she always turns there, with her shoulder drawn in, as one does who has had to get round a *gun*.',
      'hide ink|pour ink away|throw ink away|hide pen|hide all ink|break pen|throw away pen|pour away ink':
        'You pour away the ink. You pour away the other ink. Then there’s your finger, and you put that in your pocket. “There’s always some *over*, bor,” says Keziah.',
      'slide supper through bars|my supper through bars|give her my supper|share my supper|slide my supper through bars|my supper|give her my dinner|share my dinner':
        'You slide it in to her. Keziah cuts it fair in two, and turns her back on it. “*Who shall have this?*” she says. You say that she shall. She looks over her shoulder. She’d been expecting, by the look of her, about *eight*.',
      'good limp|very good limp|limp is too good|nice limp|great limp|that’s good limp|convincing limp':
        '“The surgeon want me to do that for his *students*,” says Keziah. She gets up, to oblige you; and says a word; and sits down again.',
      'don’t think you copied|don’t think you copied anybody|didn’t copy anybody|you didn’t copy it|didn’t copy ned|never copied anybody':
        'Keziah stops, on the bad leg. “You want to watch that, bor,” says Keziah. “That’s how people get to be *surgeons*.”',
      'limp is yours|it’s your limp|that’s real limp|limp is real|your own limp|not fake limp':
        '“That’s on *loan*,” says Keziah, after a moment. She rubs it, like somebody who has been a long time behind with the rent.',
      'go before he gets back|go before he comes back|go before he’s back|leave before he gets back|run before he comes back|get out before he comes back':
        '“*Where?*” says Keziah. “That’s September everywhere.” She does look at the window, though, and at what the clouds are doing.',
      'look other way|look the other way|look away|turn my back|i’m not looking|shut my eyes|turn around':
        'You look the other way. You look at it very hard. It’s a wall. By and by Keziah says that she’s still *here*, bor, if you’d care to turn round.',
      'drop keys|drop keys near her|leave keys where she can reach|slide keys to her|drop keys by bars|drop keys where she can reach them|forget keys|leave keys by cell':
        'You let the keys fall, just inside the bars. Keziah hooks them up with the bad foot. “You’ve dropped your *keys*, bor,” says Keziah, and passes them out to you. She has given them a rub.',
      'try coat on|try on coat|wear coat|put on coat|can i try coat on|try her coat|borrow coat':
        'You try it on. It’s a good coat. You feel for the sea, with your feet. “No,” says Keziah, with her head on one side. “On you that’s only *clothes*.”',
      'rubbish thief|terrible thief|bad thief|worst thief|you’re rubbish thief|four pounds isn’t much|not much of thief':
        '“I *know*,” says Keziah. “There was a man in here took a whole ham. He was ever so nice about that.”',
      'count to seven|count to seven on my fingers|count on my fingers|count fingers|count to ten|show her i can count':
        'You count to seven for her, on your fingers. You end on one that isn’t generally shown to ladies. “That’s how they do that in *Plymouth*,” says Keziah, with respect.',
      'copy key|copy key in wax|key in wax|make copy of key|copy key in candle wax|wax key|press key in wax':
        'You press the key into the warm wax. It comes out with every tooth. “You could let somebody out of a *cheese* with that,” says Keziah.',
      'copy limp|try limp|walk with limp|walk with same limp|limp too|imitate limp|do limp|same limp':
        'You do it on your side of the bars, up and down. At the third turn your hip aches. At the sixth you’ve formed an opinion of the *Spanish*.',
    },
    brig: {
      'hide|hide keziah|hide her below|hide below deck|hide in hold|hide her in hold|hide her among planks|hide behind mast':
        'You get her down among the planks. It smells of forest. Then Keziah sneezes. “Bless you,” says Mr Lusk, from above. “Item: I’m very sorry about the *draught*.”',
      'taste soup|eat soup|try soup|have soup|drink soup|more soup|second helping|thank captain for soup|good soup|nice soup|compliment soup|soup delicious':
        'It’s so thick that the spoon stands up and looks *round*. “There’s always more,” says Captain Brask. “I make it for the day before, too.”',
      'salute|salute captain|aye aye captain|permission to come aboard|request permission to come aboard':
        'You salute. The captain salutes. Behind your back there’s a small, smart sound, as of somebody’s heels. When you turn round, Keziah’s looking at a *bird*.',
      'climb mast|climb rigging|climb up|climb ropes|go up mast|climb up rigging':
        'You go up six rungs of rope. Everything that you’ve ever eaten goes up *seven*. “Look at the land, bor,” calls Keziah. “Not at your boots. They know what they’re *doing*.”',
      'seasick|i feel sick|throw up|vomit|be sick over side|feel seasick|going to be sick|puke':
        'You lean over the side. Mr Lusk is there already. You nod to each other, as one does in *church*.',
      'cut rope|cut yard down|saw through yard|break yard|chop down mast|saw mast|sabotage yard|loosen yard|cut rigging|untie yard|break mast|saw at yard|saw at yard bit|saw yard':
        'You find a saw. You look at the yard; it’s sixty feet up, and the width of a cow. Captain Brask takes the saw from you, quite kindly, and gives you a *spoon*.',
      'whistle|whistle tune|start whistling':
        '“*No!*” say Keziah and Captain Brask, both at once. They look at each other. “I read that,” says Keziah, who can’t.',
      'hold her hand|take her hand|stand next to keziah|squeeze her hand|stay close to keziah|reassure her|tell her it’ll be ok|it’ll be all right|promise to save her|i’ll get you out|i won’t let him':
        'Keziah pats your arm. She’s watching how the ship lies. “She’s down by the *stern*,” says Keziah. “Never mind me. Somebody ought to tell him.”',
      'argue with lusk|that’s ridiculous|this is ridiculous|this is absurd|that’s not fair|that’s cheating|it’s loophole|loophole|this is madness|that’s insane|you can’t be serious|that’s mad':
        '“It *is* ingenious,” says Mr Lusk. He looks wretched. “I’d always wondered what it would be like to have one.”',
      'jump over rail|jump back and forth|hop over rail|one foot each side|step back onto boat|back to fourteenth|go back to boat|jump from third to fourteenth|climb over rail and back':
        'You go over the rail, and come back. You’ve been away for eleven days. Nobody has *missed* you.',
      'talk to brask alone|whisper to captain|whisper to brask|take captain aside|plan with brask|plot with captain|secret plan|make plan with captain':
        'You whisper. Captain Brask whispers back. It makes the lantern *swing*. “We’ll see what the wind says,” whispers Captain Brask, and on the quay a dog sits up.',
      'look at flag|salute flag|steal flag|change flag|take down flag|lower flag|raise english flag|raise english colours|swap flag|hoist english flag|put up english flag|pull down flag':
        'You have your hand on the line. Under an English flag it’d be the *fourteenth* on here. Mr Lusk sees it a moment after you do, and goes and stands by the mast until bedtime.',
      'light lantern|take lantern|hold lantern|signal shore|signal with lantern|wave lantern|signal':
        'You wave the lantern at the shore. On the fourteenth of September somebody waves back, and draws his *curtains*.',
      'sleep|go to sleep|somewhere to sleep|find bunk|lie down|get some rest|hammock|sleep in hammock|get into hammock':
        'You’re given a hammock. You get in at the one side, and out at the *other*. Keziah holds it for you with her knee, and doesn’t even look.',
      'help crew|help with planks|make myself useful|scrub deck|wash up|do dishes|wash dishes|wash bowls|help captain':
        'You wash up. There are five bowls, and one of them is clean. Captain Brask takes it from you, and washes it *too*.',
      'laugh|giggle|burst out laughing|chuckle':
        'You laugh. It’s eleven days since you did, by one way of looking at it. “That’s the *soup*,” says Captain Brask, pleased.',
      'join crew|become sailor|can i join you|sail with you|i want to be sailor|give me job captain|work on ship|run away to sea':
        '“What can you do?” says Captain Brask. You say that you’ve a good hand. He looks at it. “You have *two*,” says Captain Brask, encouragingly.',
      'push lusk|push lusk overboard|throw lusk overboard|shove lusk in water|trip lusk|drop lusk':
        'You give him a bit of a push. He goes in quite straight, holding up his watch. Captain Brask has him out again by the collar. “Item,” says Mr Lusk. “*Thank* you. I’d been wanting to do that since I heard the number.”',
      'give lusk soup|offer lusk soup|feed lusk|make lusk eat|soup for lusk':
        'Mr Lusk eats it standing, with his back to the yard. He folds the *napkin*. He hadn’t been given one.',
      'compliment ship|nice ship|lovely ship|beautiful ship|i like your ship|great ship|pat ship':
        '“She’s old,” says Captain Brask. The planks creak. “She’s *experienced*,” says Captain Brask.',
      'lock lusk in cabin|lock him in|lock up lusk|tie up lusk|trap lusk|lock lusk below|lock lusk in':
        'You turn the key on him. There’s a silence. “Item,” says the door. “It’s really very comfortable in *here*.” You stand it for nearly ten minutes.',
      'bribe captain|bribe brask|pay captain to sail|sail now|leave now captain|pay captain|let’s sail|set sail now|set sail':
        'Captain Brask wets a finger, and holds it up, and shows you. There’s no wind on it. “I’ve *asked*,” says Captain Brask. “There may be some by Sunday.”',
      'pull rope|pull that rope|tug rope|pull random rope|touch ropes':
        'You pull a rope. A long way off something comes down, and says a word in Swedish. “Not *that* one,” says Keziah, without turning round.',
      'get keziah bowl|bowl for keziah|soup for keziah|serve keziah first|feed keziah|give keziah soup|keziah first|bowl for keziah first':
        'You see to it that she has the first bowl. Keziah hooks an arm round it, on the table, and eats with her back to the wall. She catches you looking, and takes the arm *off*.',
      'push her overboard|push keziah overboard|push her in|throw her overboard|push her in water|push her towards fourteenth|push keziah in|shove her overboard':
        'You give her a push, in the direction of the fourteenth. It’s like pushing a church. “You want to wait for the *roll*, bor,” says Keziah kindly. “Then you’ll go in, and I’ll stop here.”',
      'tie lusk’s bootlaces|tie his bootlaces|tie lusk’s laces together|bootlaces together|tie mr lusks bootlaces together|tie lusks bootlaces|tie his laces|tie his laces together':
        'You tie his laces together. Mr Lusk looks down. “I’m *obliged* to you,” he says. He had been told that on a ship one ought to be made fast.',
      'cut boat loose|untie boat|set boat adrift|let boat go|push boat away|boat loose|sink boat|cast off boat':
        'You cast off the boat. It goes away by itself, into the fourteenth. In ten minutes a boy has rowed it back to you. He says that somebody over there’s lost a *boat*.',
      'wants to hang her|he wants to hang her|hang her from your mast|he wants to hang her from your mast|tell captain about hanging|warn captain|he’s going to hang her|going to hang her here':
        '“Yes,” says Captain Brask. “He asked me what the yard would bear.” He stirs the soup. “I told him, *washing*.”',
      'terrible idea|that was terrible idea|bad idea|worst idea|one idea in your life|you had one idea|awful idea|stupid idea|worst idea ever':
        '“I’d nothing to *compare* it with,” says Mr Lusk. He looks up at the yard. “I wish that it had been about cheese.”',
      'hasn’t had supper|hasn’t had supper for twelve days|no supper for twelve days|hasn’t eaten|hasn’t eaten for twelve days|not eaten in twelve days|hasnt had supper|hasnt had supper for twelve days|hasnt eaten':
        '“Twelve *days?*” says Captain Brask. He’s so much upset that he forgets about the calendar, and puts in the ham.',
      'one foot in each date|foot in each date|stand in both days|stand in both dates|straddle rail|stand with one foot in each date|foot in each day':
        'You stand astride the rail. Your left boot’s on the fourteenth, and wants mending. The right one says that there’s no *hurry*.',
      'row back and forth|row to and fro|use up monday|row across and back|row back and forth till monday is used up|keep rowing|row until monday is gone':
        'You row across to the fourteenth, and back to the third. You do it nine times. By your own reckoning you’ve been out for ninety-nine days. “That’s still *warm*,” says Keziah, and gives you your bowl.',
      'hide rope|hide rope in soup|rope in soup pot|hide rope in soup pot|put rope in soup|cook rope|rope in soup':
        'You put it in with the soup. It goes round for an hour, among the peas. “It wants a little *salt*,” says Captain Brask, and helps Mr Lusk to a yard and a half.',
      'marry them|marry us captain|captain marry us|marry keziah to swede|marry captain|wedding on ship|captain marry her':
        '“I’ve done it *once*,” says Captain Brask. “They were both very seasick. It has held.” He looks across at Keziah, with a question; and she shakes her head, and goes on looking uphill.',
      'you’re wet lusk|dry lusk|towel for lusk|give lusk towel|lusk you’re soaked|dry his feet|you’re wet':
        'You find him a cloth. Mr Lusk does his left foot. He does his right. He wrings out the cloth over the *side*, so as not to wet the deck.',
      'pet ship’s cat|ship’s cat|look for cat|is there cat|talk to boy|talk to ship’s boy|talk to mate':
        'The boy shows you his almanac. It’s Swedish, and has all the days in it, like a mouth with all its *teeth*. He’ll let you have the ninth, he says, for a penny.',
    },
    paper: {
      'burn paper|throw paper in sea|throw it overboard|tear it up|throw it away|eat it|drop it in water|throw it in sea|burn it|don’t want to know|drop it in sea|drop it in sea by accident|drop it by accident':
        'You hold it out over the water. It weighs nothing at all. “I’ve thought of that,” says Mr Lusk. “Every time, I thought: but the man rode so *hard* with it.” You find that you have drawn your hand in again.',
      'refuse to read|won’t read it|don’t read it|i won’t|give it back|hand it back|shake my head|push it away':
        '“I can wait,” says Mr Lusk. He leaves it lying in his open hand, between the two of you. It moves a little, whenever anybody *breathes*.',
      'hug lusk|hug him|hold him|put arm round him|arm round lusk|comfort him|comfort lusk|hold his hand|take his hand|pat his back':
        'You put an arm round his shoulders. They’re very straight. It’s like putting an arm round a *chair* that somebody has died in.',
      'say nothing|stay silent|sit with him|sit quietly|just sit there|wait|be quiet|look at water|watch water':
        'You say nothing. Mr Lusk seems grateful. He has lived for forty years among people who were always just about to hand him *something*.',
      'not your fault|it’s not your fault|you couldn’t know|you didn’t know|you were young|forgive yourself|i forgive you|don’t blame yourself|it was accident|anyone could have':
        '“I’ve told myself that,” says Mr Lusk. “I have it by heart.” He holds out the paper a little further. “It’s the other one that I’d like to *hear*.”',
      'how could you|you killed him|you killed boy|you murdered boy|murderer|shame|that’s terrible|that’s horrible|that’s awful|oh god|oh no|you let him die':
        'Mr Lusk nods. He nods as one does when a stranger on the road has told one the way, and it’s the way that one has *come*.',
      'i can’t read either|can’t read|pretend i can’t read|i left my glasses|forgot my glasses|too dark to read|it’s too dark|can’t see it|bad light':
        '“There’s a moon,” says Mr Lusk. He has seen to it. He has waited up three nights until there *was* one.',
      'so don’t hang keziah|don’t hang keziah|don’t do it again|you can still save keziah|save keziah|spare her|do it for robert|don’t make same mistake|let her live|let keziah live':
        'He doesn’t answer at once. “If I may do that on Monday,” says Mr Lusk, “then I might have done it on *that* one.” You can see him stand in front of it, as one does in front of cold water.',
      'tell me about boy|tell me about robert|what was he like|ask about boy|ask about robert':
        '“He had bread and dripping,” says Mr Lusk. “He asked if I wanted the *crust*.”',
      'smell paper|look at paper|look at handwriting|look at back|look at seal|turn it over|look at other side|examine paper|look at cross|look at seal first|look at seal before i say anything':
        'You look at the back of it. There’s half a red seal there, worn down to the shape of a thumb. It isn’t the sort of thing that people put on a *bill*.',
      'wake keziah|get keziah|wake captain|fetch keziah|call brask|get captain|ask keziah to read':
        'You begin to get up. His hand’s on your sleeve. It’s the first time in nine years that he has touched you. “Only the one of us,” says Mr Lusk. “If you’d be so *good*.”',
      'cry|tears|start crying|wipe my eyes|i’m crying|tear up':
        'There’s water on your face. Mr Lusk gives you his clean handkerchief. It’s ironed in four. You can’t help seeing that that’s how he folds *everything*.',
      'drink|get him drink|bring him rum|give him drink|brandy|pour brandy|soup|bring him soup|give him soup':
        'You find him something hot. He holds it until it’s cold, so as not to let go of the *paper*.',
      'pray|pray with him|say prayer|psalm|say psalm':
        '“A hundred and thirty,” says Mr Lusk. He gives it to you from beginning to end, quite low, and never once looks *up*.',
      'say his name|robert pask|say robert|say name aloud':
        'You say it. It goes out over the water. Mr Lusk looks after it as though it might, after all this time, be going to turn *round*.',
      'promise not to tell|i won’t tell|your secret is safe|secret’s safe with me|keep his secret|i won’t tell anyone|i’ll keep your secret|nobody needs to know|won’t tell anyone about spectacles|won’t tell about spectacles|tell anyone about spectacles':
        '“Thank you,” says Mr Lusk. “I shouldn’t have known which *form* to ask for that on.”',
      'give him my glasses|lend him spectacles|lend him my spectacles|give him spectacles|offer him my glasses|buy him spectacles':
        'You give him yours. He puts them on, and holds out the paper to the moon, and looks at it for a long time. “No,” says Mr Lusk. He gives them back. “It’s still in *writing*.”',
      'ask about horse|what horse|what colour horse|who was rider|describe rider':
        '“Grey,” says Mr Lusk. “With one white foot. I could draw you the *foot*.”',
      'hold pieces together|hold four pieces together|four pieces together|put pieces together|piece it together|join pieces|lay pieces out':
        'You hold the four of them together, edge to edge, on your knee. Mr Lusk watches your thumbs. In seventeen years he has never had it all in the one *place*.',
      'he was sixteen|was he sixteen|only sixteen|he was only sixteen|just boy|he was just boy|sixteen':
        '“He’d told me *seventeen*,” says Mr Lusk. “Somebody had said to him that one was better treated.”',
      'hand on his arm|put my hand on his arm|touch his arm|hand on his sleeve|my hand on his arm|hold his arm':
        'You put your hand on his arm. It’s the one with the paper at the end of it. It had been shaking. It goes on, but more as if there were somebody to *talk* to.',
      'make spectacles|make him spectacles|make him pair of spectacles|spectacles out of wire|make glasses|make him glasses|pair of spectacles out of wire|make him pair of spectacles out of nothing|spectacles out of nothing|spectacles out of wire and nothing':
        'You bend him a pair, out of wire, with nothing in them. Mr Lusk puts them on. He looks at you over the top. You’ve never seen anybody look so much like somebody who *reads*.',
      'tell you if you let her go|read it if you let her go|i’ll read it if you free her|read it if you free her|only if you let her go|in exchange for her life|trade you':
        '“And then how should I *know?*” says Mr Lusk. “You’d only have read me what I’d paid for.”',
      'look at his hands|watch his face|look at his face|look at him|study his face':
        'You look at him. He’s shaved. It’s two in the morning, on a ship, and he has *shaved*, to come up here and ask you that.',
    },
    gale: {
      'hug keziah|hug her|hug ned|hold her|hold ned|embrace her':
        'You take hold of her. She’s shaking all over. It takes you a moment to find out that it’s *laughing*.',
      'call her ned|hello ned|nice to meet you ned|pleased to meet you ned|hi ned|good evening ned|pleased to meet you|well done ned|thank you ned|thanks ned':
        'She opens her mouth, and nothing comes. She gets hold of your ears, one in each wet hand, and kisses you on the *forehead*.',
      'salute|salute keziah|salute ned|salute her|salute him|aye aye captain|stand to attention':
        'You salute. This time she doesn’t do anything to her hair. It comes up like a blade, and stays up until you’ve had *all* of it.',
      'i knew it|i guessed|knew it|i thought so|suspected it|i guessed it|saw that coming|i knew you were ned|called it|suspected|limp gave it away':
        '“Was that the *limp?*” says Keziah. She’s quite put out. “I thought that I’d been doing that very *natural*.”',
      'wow|amazing|that was amazing|incredible|you saved us|you saved ship|you saved my life|you’re hero|hero|brilliant|well done|cheer|clap|applaud|bravo':
        '“That’s only a *topsail*,” says Keziah. But she goes on looking up at it, with her head on one side, as women do at a child who’s gone to *sleep*.',
      'she was your wife|she was wife|mary was your wife|of course she was wife|still your wife|she’s still your wife|you were married|love is love|she was your wife all same|fifteen years is marriage':
        '“I know that, bor,” says Keziah. “I want that to be known by people who *can’t* know that.” She wipes her face with a wrist. “That’s what a stone’s for.”',
      'nobody will touch stone|i won’t let them|i’ll protect stone|guard stone|hide stone|steal stone|move stone|take stone away|carve new stone|carve it again|i’ll carve it back|i’ll put it back|i’ll pay for new stone|steal gravestone|take gravestone|hide gravestone|steal gravestone before they touch it':
        '“They’d send a man up with a chisel,” says Keziah. “And he’d be *sorry* about it. They always send the sorry ones.” She looks towards the stairs, from which there comes the sound of a bucket.',
      'tell truth|you have to tell them|tell them|please tell them|you must say it|say it on monday|don’t die for stone|it’s only stone|she’d want you to live|mary would want you to live|mary wouldn’t want this|live for mary':
        '“That’s what she’d say,” says Keziah. “She’d say, *you great lump, come down off of there.*” She has to stop. “She never did get the *e* on that. She saw them put on the *f*.”',
      'does it hurt|clean her hands|bandage her hands|bind her hands|bandage hands|kiss her hands|look at her hands|wrap her hands|warm her hands|blow on her hands':
        'You hold her hands between yours. There’s tar in them. “Smell that,” says Keziah. You smell it. “*There*,” says Keziah.',
      'tell lusk|fetch lusk|wake lusk|get sheriff|bring lusk up|call lusk|shout for lusk':
        'You go to the top of the stairs. “*Item*,” says a voice from below, and then there’s some more of the other thing. You shut the hatch again.',
      'steal ship|sail away now|sail now|let’s go now|leave now|go to sweden now|cut cable now|go now|take ship|turn ship round|sail tonight':
        '“In *this?*” says Captain Brask. He points at the wind. It’s coming from everywhere that one might want to go. “Tomorrow,” says Captain Brask. “Tomorrow there’ll be a *tide*.”',
      'rum|bring her rum|get her drink|drink with ned|drink with keziah|give her rum|toast|drink to ned|drink to mary|raise glass':
        '“Ned,” says Captain Brask, and lifts the bottle. “Mary,” says Keziah. They both look at you. “*Lovisa*,” you say, since somebody must; and the captain drinks that one with his eyes shut.',
      'go up mast too|climb mast|climb up|i want to go up|take me up|show me|climb with her|go aloft|climb up after her|climb after her|go up after her':
        'She takes you up as far as the first crosspiece, with an arm round you like a door bolt. The whole harbour’s down there, white all over. “*Now* then,” says Ned Thirkettle into your ear. “Who’d want a house?”',
      'sing|sing song|sing shanty|shanty|sing sea shanty|sing with ned':
        'You sing. She joins in. It’s the one about the bishop, and she doesn’t put her hand over the *end*.',
      'look at gallows|kick gallows|spit at gallows|wave at gallows|shout at gallows':
        'It stands there in the spray, ten yards off. The sea has had two of the steps. “*That’s* the fourth,” says Keziah, with satisfaction. “I said that gave.”',
      'help steer|take wheel|grab wheel|hold wheel|help captain steer|help brask|steer ship|hold tiller|take helm':
        'You get hold of the other side of the wheel. It doesn’t want either of you. “Good!” roars Captain Brask. “Now *hope!*” It’s some time before you see that it’s the name of the ship.',
      'scream|panic|i’m scared|we’re going to die|are we going to die|help|hide below|go below|hold on to mast|hold on tight|hang on':
        'You get both arms round the mast. Somebody reaches past you, and ties you to it, in the dark, with one pull. It’s a beautiful knot. You’ll want a *knife*.',
      'look at scar|show me scar|see scar|can i see scar|prove it|show me proof|look at hip|show me hip':
        'She takes your hand, and lays it on her hip, through the wet cloth. There’s an edge there, like the lid of a box. “That’s the *rail*,” says Keziah. “I’d been told to hold on to that.”',
      'hold lusk’s bucket|hold bucket|go below and hold bucket|look after lusk|bring lusk bucket|hold lusks bucket|go below and hold lusks bucket|empty bucket':
        'You go below, and hold the bucket. He thanks it. Between two waves he asks you whether it’s Monday. Not yet, you say; and he thanks you for *that*.',
      'tie rope round myself|tie myself to mast|tie myself on|rope round my waist|lash myself to mast|rope round myself|tie myself to something':
        'You tie a rope round your middle, with a bow. A wave comes, and undoes the bow. Somebody does it up for you again, in passing, with her *teeth*.',
      'cut sail away|cut that sail|cut loose sail|cut sail down|cut loose sail away|cut that loose sail away|cut away sail':
        'You get out your penknife. “That’s *done*, bor,” says Keziah. She looks at it. It’s for quills. “You could write that a letter,” says Keziah.',
      'you’re ned|you are ned|so you’re ned|you were ned all along|ned is you|you’re edward|you’re edward thirkettle':
        '“He’ve not *gone* anywhere,” says Keziah. She’s looking at her two hands, back and front, as though somebody had handed them in.',
      'captain of foretop|captain of foretop sir|aye aye sir|foretop|yes sir captain of foretop':
        'Keziah has answered before she can stop. It’s only one word; but it carries. All over the harbour, in other people’s ships, men sit up in the dark, and feel about for their *boots*.',
      'can’t hang you for being you|can’t hang you for being yourself|not crime to be yourself|can’t hang you for that|can’t hang you for pretending to be yourself':
        '“There’s two hundred things they hang you for,” says Keziah. “They’ll have got that in *somewhere*. Down by the rabbit.”',
      'sounded happy|you sounded happy|sounded so happy up there|so happy up there|voice was having fun|having more fun than i’ve ever had|you loved it up there|more fun':
        '“That’s the only place I was ever in,” says Keziah, “where there’s nobody *over* you.” She wipes the rain off her face. The face goes on being wet.',
      'keep it secret|i’ll keep it secret|keep your secret|i’ll keep your secret|keep it secret if you want|secret’s safe with me':
        '“I’ve carried that thirty year,” says Keziah. “You take the other *end*, bor.” It’s quite a time before she lets go of hers.',
      'dead sailor is you|so dead sailor is you|sailor is you|sailor was you|so you’re sailor|you’re sailor':
        '“He weren’t *dead*,” says Keziah. “He’d only sat down.” She stamps about a bit, on the wet deck, to let him see what he’s missed.',
      'throw rail overboard|throw gallows rail overboard|rail overboard|drop rail in sea|get rid of rail|throw rail in sea':
        'You get it up on the side, and heave. It’s a lovely piece of work. It *floats*. At the next wave it comes in again over the bow, and lies down where it was.',
      'better man|better at being man|better man than any|better at being man than any man|more of man|best man i’ve met':
        '“That’s mostly the *hat*,” says Keziah. “And you don’t say thank you till you’re outside.”',
      'nice limp|shout nice limp|shout up nice limp|great limp|good limp':
        '“*Thank* you!” says Keziah. You can hear it in the next harbour. “I grew that myself!”',
      'tie anchor to gallows|anchor to gallows|tie ship to gallows|tie rope to gallows|rope round gallows':
        'You get a line across, and round the gallows. It holds the ship like a *mother*. “So it can do that,” says Captain Brask. “I don’t suppose that anybody had asked it.”',
      'change one word and live|let them change one word|only one word|just one word|it’s only one word|let them change stone|only four letters|let them have word|why not let them change one word|why not change one word|not let them change one word':
        '“That’s the only word I ever *paid* for,” says Keziah. “All the rest I got given.”',
      'paid under both names|both names|four pounds under both names|paid to you under both names|eight pounds':
        '“*Eight* pound?” says Keziah. For somebody with no skin on her hands she gives it a good deal of thought.',
    },
    seventh: {
      'read warrant|read it|look at warrant|read it first|read it quietly|read it to myself|look at paper|read it out|read it aloud|read paper|read it out loud|start reading':
        'You run your eye down it first. The name, which one is to *ask* for. The offence. The coat. The yard. Your lips have moved, and all Marram has gone quiet. “Whenever you’re ready,” says Mr Lusk.',
      'stall|delay|read slowly|read very slowly|cough|drop warrant|drop paper|take my time|pretend to lose place|play for time|faint|pretend to faint|read it backwards|clear my throat|read slower|read every word slowly|read every word very slowly till past eight|slowly till past eight':
        'You clear your throat. You turn the paper round. You turn it *back*. Mr Lusk waits, with his watch in his hand, and you see that he’s holding his thumb over the glass.',
      'read it wrong|read something else|make something up|read recipe|read poem|read shopping list|read pardon|read that she’s pardoned|say she’s pardoned|say she’s free|read she is free|invent pardon|improvise|read that she goes free|make up words|say it says free her|pretend it’s pardon|read reprieve|say it’s reprieve':
        'You take a breath. *Spared*, you’re about to read. On the quay the schoolmaster has a *telescope*, and it’s on the paper. Whatever you read will have to be something that stands there, or hangs there, for anybody to see.',
      'tear warrant|tear it up|rip it up|tear up warrant|throw it in sea|throw warrant overboard|throw warrant|crumple it|burn it|drop it in sea|destroy warrant|throw it overboard':
        'You tear it across. All Marram says *ooh*. Mr Lusk gives you the copy. He holds on to his end of it a little longer than he *need*.',
      'give it to lusk|read it yourself|you read it|make lusk read it|give warrant back|hand it back|tell lusk to read it|let lusk read|refuse to read|i won’t read it|won’t do it':
        'You hold it out to him. Mr Lusk looks at the paper. He looks at all of Marram. “I’ve left my—” says Mr Lusk; and you’re the only one there who hears how that goes *on*.',
      'lusk can’t read|he can’t even read|sheriff can’t read|man can’t read|tell everyone he can’t read|tell them lusk can’t read|shout he can’t read|expose lusk|he can’t read':
        'You draw breath for it. He sees that you’re going to. He doesn’t try to stop you. He only does up his top button, as people do to be *painted*. You let the breath go again.',
      'hold keziah hand|hold her hand|hug keziah|hug her|stand next to her|say goodbye|goodbye keziah|kiss keziah|take her hand|hold ned’s hand|hold neds hand|take ned’s hand|hold neds hand while i read':
        'You go over to her. She smells of soap; the captain gave her the good piece. “Mind your *sleeve*, bor,” says Keziah. “That’s wet ink.” It’s been dry for six weeks.',
      'stand in front of her|hang me instead|take her place|put noose on myself|i’ll take her place|hang me|take me instead|noose round my neck|stand between them|protect her|it was my mistake hang me|put my own neck in it|my own neck in it|neck in noose|put my neck in it|my own neck':
        '“You’re not *entered*,” says Mr Lusk. He moves you gently to the one side. You notice that he has put you on the side where the *axe* is.',
      'what about robert|think of robert|remember robert|remember robert pask|do it for robert|robert pask|remind him of robert|say robert pask|what would robert say|crust':
        'Something happens in Mr Lusk’s face, a long way back, like a light that’s being carried through a house. “*Read*,” says Mr Lusk. “Please. Read me what it *says*.”',
      'push lusk overboard|shove lusk|push lusk|throw lusk overboard|attack lusk|hit lusk|fight lusk|grab rope|steal rope|throw rope in sea|throw rope overboard|cut noose|take rope|untie noose|undo noose|cut rope down':
        'You get hold of the rope. It’s been waxed, so as to be kind. “There’s another in the *hatbox*,” says Mr Lusk. “I wish that you’d thought of that one, too.”',
      'shout to crowd|speak to crowd|tell crowd go home|wave to crowd|go home everyone|ask crowd for help|address crowd|make speech|appeal to crowd|boo|tell people to stop this':
        'You call out to them. It’s a good forty yards. “He say there’s going to be a *raffle!*” somebody tells the people at the back.',
      'stop watch|take watch|steal watch|break watch|change his watch|throw watch|turn back watch|turn watch back|grab his watch|stop clock|smash watch|set watch back':
        'You put your hand over the watch. You can feel it going, against your palm, like something that has been picked up in the *road*. Mr Lusk doesn’t pull it away.',
      'happy birthday|wednesday is your birthday|your birthday is wednesday|ninth is wednesday|there’s ninth here|you could have your birthday here|birthday on ship|lusk birthday|tell him about his birthday':
        '“Here?” says Mr Lusk. He looks about him: at the deck, at the sky, at a gull. “There’s a *ninth* here?” You can see him not let himself go on.',
      'pray|say prayer|say psalm|kneel|lord’s prayer|pray for keziah':
        'You begin. It’s taken up on the quay, by all Marram, a line late. It comes back over the water like somebody who has run after you with your *hat*.',
      'look at yew|point at yew|look at mary’s stone|look at churchyard|look at stone|wave at mary':
        'There’s sun on it. From here you can see the one pale stone quite clearly. You can’t make out what it *says*. You know how many letters there are.',
      'ask keziah what to do|what do you want keziah|ask keziah|what should i read keziah|do you want me to tell them|shall i tell them|may i tell them':
        '“You’re the one with the paper,” says Keziah. “I’d only say: start at the *top*. Nobody ever do.”',
      'eat soup|have soup|offer soup|last meal|give her soup|give her apple|give keziah apple|give her last apple|apple':
        'You find an apple in your pocket. Keziah takes it. She doesn’t bite it. She puts it in the coat, for *after*.',
      'put on coat|wear coat|swap coats|swap coat|give her my coat|i’ll wear coat|let me wear coat':
        'You hold out your own coat for hers. Keziah feels the cloth, between finger and thumb. “That’d never *hang* right,” says Keziah; and then the two of you have to look in different directions.',
      'check knot|look at knot|sabotage knot|loosen knot|retie knot|untie knot|look at rope|check rope|test knot':
        'It’s a fine knot. It’s much too fine for Mr Lusk. You look at Keziah. “He’d done a *granny*,” says Keziah. “I couldn’t stand there and look at that.”',
      'smile at keziah|look at keziah|nod at keziah|wink at keziah|catch her eye|meet her eyes':
        'She looks back. She has the look of somebody on a mast, when a hand comes up from below; and it only remains to be seen what’s *in* it.',
      'i can’t do this|i can’t|my hands shake|hands are shaking|i’m shaking|i don’t want to|why me|don’t make me':
        '“You’ve a very *clear* voice,” says Mr Lusk. He says it as one lays a coat over somebody.',
      'you don’t have to do this|don’t have to do this lusk|you have choice|you can choose|it’s your choice lusk|please stop lusk|stop it lusk':
        '“Then I never *had* to,” says Mr Lusk. There’s no colour in his lips. “Would you read, please?”',
      'pear tree|think of pear tree|remember tree|remember pear tree|tree':
        '“It had four pears on it this year,” says Mr Lusk. He’s holding his watch upside *down*.',
      'look at captain|look at brask|glance at captain|glance at brask|catch captain eye|wink at captain':
        'You look at him. He looks at the cable, and at the tide, and at you. One needs no Swedish for it at *all*.',
      'scream|yell|shout stop|shout no|stop this|stop|no|i refuse':
        'It goes out over the water. On the quay a man takes his hand off his neighbour’s *pie*.',
      'boo crowd|you’re all disgusting|shame on you all|disgusting people|people are disgusting|shame on marram':
        'You tell them so. They take it very well. A good many of them *nod*.',
      'say something keziah|say something|speak up keziah|please keziah|keziah speak|please say something':
        '“Nobody’s *asked* me anything,” says Keziah.',
      'read robert’s pardon|read robert pask’s pardon|read out robert pasks pardon|read pask pardon instead|read robert’s paper|read robert pask’s paper|robert pasks pardon':
        'You hold out your hand for the *other* paper. His own goes up to his breast pocket, and stays there. “That one has been late already,” says Mr Lusk.',
      'eat warrant|eat it|eat paper|chew warrant|swallow warrant|chew it|swallow it':
        'You get the top corner down. It’s good rag paper; it’s like eating a shirt. Mr Lusk pats you between the shoulders until it comes up. You’d only got as far as *George*.',
      'it’s eighteenth over there|it’s eighteenth|you’re too late|too late lusk|it’s already eighteenth|eighteenth over there|you’re too late mr lusk':
        '“I’ve been trying not to *look* at them,” says Mr Lusk. On the eighteenth of September a very small boy is waving to him, with a bun.',
      'look well in that coat|you look well in that coat|coat suits you|nice coat keziah|look good in coat|looks good on you|smart coat':
        '“That’s been *aired*,” says Keziah. She pulls down the cuffs. “I wouldn’t want that to hang crooked.”',
      'mary’s name stays|marys name stays|name stays how it is|stone stays how it is|stone is safe|nobody will touch mary’s stone|tell her mary’s name stays':
        'Keziah doesn’t say anything. She takes hold of your collar, and puts it straight. Then she goes on *holding* it, and looks over your shoulder, up the hill.',
      'polished rail for murder|rail for murder|you polished rail|polished rail|polished it for murder|you polished rail for murder':
        '“I did *underneath*, too,” says Mr Lusk. He hears it. He takes the cloth out of his pocket, and can’t find anywhere to put it down.',
      'draw cross|cross at top|draw him cross|draw cross at top|put cross at top|draw him cross at top':
        'You make a small cross, at the top of the warrant, and turn it for him to see. He looks at that. “It’s the right way *up*,” says Mr Lusk. He has said it quite aloud; and nobody on the quay knows what they have heard.',
      'sand in sundial|ask for glass of water|ask for water|ask for chair|ask for spectacles|need spectacles|can’t read my writing|i need my glasses':
        'You pat your pockets. “I’ve left my *spectacles* at home,” you say. Mr Lusk has begun to nod, in sympathy. Then he stops, and looks at you; and, of all things, he goes red.',
    },
  },
};
