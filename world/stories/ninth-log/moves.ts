/*
 * Holds the written replies to things a player may type or say during this story, as plain data
 * with no logic of its own. Each innermost key is a set of lower-case phrasings split by `|`, and
 * its value is the one passage that answers them. Replies under `tale` are tied to no scene, while
 * those under `scenes` are grouped by scene, from `opening` to `last`, so the same words can get a
 * different answer in a different place. Clues recur from one reply to another, so the passages
 * have to agree with each other when one is edited.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * `light stove` shows why scenes are kept apart: Pryce forbids it in `opening`, the match fails in
 * `ninth`, and the stove is lit in `last`. Clues must stay in step: the penny keeps landing heads
 * in `ninth` because its date is on both sides, and it lies heads again in `last`; the cloth
 * folded in three in `opening` is matched by Elias's folding in `cottage`. TypeScript rejects
 * identical keys within one object but does not compare the phrases inside them, so a repeated
 * phrase raises no error. Curly apostrophes need no escaping here; a straight one would end the
 * string.
 */
export const ninthLogReactions: StoryReactionsToPlayer = {
  tale: {
    'have toffee|take toffee|eat toffee|want toffee|toffee please|need toffee|steal toffee|can i have toffee|toffee first|lend me toffee|give me toffee|toffee i’m thinking':
      '“Left pocket,” says Pryce. You find string, and a ticket to Torquay, and a tooth in a matchbox, and, below the tooth, toffee. “That’s a *case*, that tooth,” says Pryce. “Mind it.”',
    'hug maud|hug inspector|hug pryce|put arm maud|cuddle maud|kiss maud':
      'You put your arms round Pryce. It is mostly scarf. “You had egg,” says Pryce, into your collar, “and not enough sleep, and a letter that you haven’t opened.” She does not let go first.',
    'wear scarf|borrow scarf|nice scarf|like scarf|take scarf|love scarf':
      '“My sister knits them,” says Pryce. “She thinks that it’s *grey*. I’ve known since I was nine, and I’ve never found the right morning.”',
    'maud notebook|pryce notebook|inspector notebook|look what you write|what maud writes|look maud shoulder':
      'You look over Pryce’s arm. On the page it says *milk*, and, underneath that, *why would you?* You cannot tell whether they are the same case.',
    'hug elias|comfort elias|pat elias|put hand elias|put arm elias|touch elias|put hand on elias shoulder|hand on his shoulder|hand on elias’s shoulder':
      'You put a hand on Elias’s shoulder. It is like putting it on a harbour. He waits until it is over. Then he moves up half a step, and stands where it could be done again.',
    'make tea|have tea|drink tea|brew tea|want tea|put kettle|give elias tea|flask|cuppa|cup of tea':
      '“There’s the flask,” says Pryce. It was tea when it left the quay. It has been through a good deal since then, and has come out *brown*. You all have some, from the one lid.',
    'sing|sing song|sing shanty|hum tune|start singing|whistle tune':
      'You sing the one about the sailor’s girl who kept a lamp in the window. You get as far as the second verse before you hear what it is. “Go on,” says Pryce. She has stopped looking at you, and is looking at everything else.',
    'dance|start dancing|do dance|dance maud|bust move':
      'You do a few steps, to keep warm. Pryce watches your feet to the end. “You lead with the left,” says Pryce, and writes it down, and will not say why.',
    'tell joke|crack joke|joke|make laugh':
      'You tell the one about the bishop and the lobster. “I arrested that lobster,” says Pryce.',
    'take selfie|selfie|take photo|take picture|photograph room|take pic|pic':
      'You hold out your arm, and smile at the end of it. There is a silence. “I had an uncle who did that,” says Pryce. “It was always nice weather, where he was looking.”',
    'call police|phone police|get police|radio help|phone someone|send for help':
      '“I *am* the police,” says Pryce. “You should have seen my mother’s face.”',
    'arrest elias|handcuff elias|cuff elias|elias did it|elias guilty|lock elias|brother killed|elias killed|suspect elias|suspect brother':
      '“What for?” says Pryce. “There’s no law against a *beard*. I’ve asked.”',
    'maud did it|you did it|accuse maud|arrest maud|inspector did it|you killed him':
      '“Now *that*,” says Pryce, “is what I’d have looked at first.” She turns out her pockets for you, one after another, with every sign of enjoyment. “I was at the dentist. He’ll remember. I bit him.”',
    'i did it|it was me|i killed him|i’m murderer':
      '“No, my love,” says Pryce. “You’d have *apologised* to the plates.” But she has looked at your cuffs, to be fair to you.',
    'feed gull|talk gull|chase gull|shoo gull|pet gull|shout gull|ask gull':
      'You hold out a crust. The gull takes it, and then goes over the rest of you, from the hat down, as one goes through a house after a funeral.',
    'i’m cold|freezing|so cold|shiver|warm hands|i’m wet|soaked|freeze|warm my hands|warm hands stove':
      '“Hands,” says Pryce. You give them to her. She puts one into each pocket of her own coat. It is warm in there, and full of evidence.',
    'haunted|ghost|hear something|hear noise|creepy place|spooky|this place creepy':
      'You hold your breath. There it is again: three steps, and a stop. “That’s the *pipe*,” says Pryce. She waits with you for the fourth, all the same, and for some reason you are both relieved that it comes.',
    'my dad died|my mum died|my brother died|i lost someone|my gran died|my friend died|my wife died|my husband died':
      'Pryce puts the notebook away, and does up the elastic. “Tell me what was on the *table*,” says Pryce. And you can. There was a cup, and a pair of glasses, folded. You had not known that you still had that.',
    'don’t talk to my brother|don’t speak to my sister|don’t talk my dad|don’t talk to my family|haven’t spoken my brother':
      '“How far?” says Pryce. You tell her. She goes through four of her pockets, and finds you a *stamp*.',
    'i have brother|i have twin|i’m twin|i have sister|i’ve got brother|i’m twin too':
      '“Who’s the elder?” says Pryce. You say. “And who *says* so?” says Pryce.',
    'fingerprints|take fingerprints|look fingerprints|magnifying glass|dust for prints|find clues|look clues':
      '“I’ve a man who does that with a brush,” says Pryce. “He found eleven, last time, all over the safe. They were *his*.”',
    'sherlock|sherlock holmes|elementary|i’m detective|pretend detective|play detective':
      '“He had a fiddle, and a friend who wrote it down,” says Pryce. “I’ve got *knees*.”',
    'secret passage|trapdoor|knock wall|tap wall|secret door|hidden door':
      'You knock on the wall, all the way along. It sounds like wall. In one place it sounds like *more* wall. “You’d be amazed,” says Pryce, “how few people go to the trouble.”',
    'call jonas|shout jonas|yell jonas|shout his name':
      'You call out “Jonas!”, as loud as you can. Pryce does not listen for an answer. She looks to see who has *turned round*; but it is only you.',
    'happy retirement|enjoy retirement|good luck gardening|like gardening|plant garden|don’t retire':
      '“There’s to be a *trowel*,” says Pryce, as other people say that there is to be an operation.',
    'drink whisky|have drink|any rum|get drunk|want beer|have whisky|drink rum':
      'There is a bottle marked *for shock*. Somebody has drawn a line on the label at the level, and a date, and, every year on the same date, a line just under it. You have one, and draw the line.',
    'play cards|play game|i spy|play chess|bored':
      '“I Spy,” says Pryce. “Something beginning with *M*.” You try everything you can see. “*Mended*,” says Pryce. “You’re not looking at what things are. You’re looking at what they’re called.”',
    'laugh|start laughing|haha|giggle|lol':
      'You laugh. It goes up somewhere, and walks about. “Thirty years,” says Pryce. “I’ll bet that the *ceiling* didn’t know what that was.”',
  },
  scenes: {
    opening: {
      'you know who did it|you already know|you know what happened|you’ve solved it':
        '“I’d a name by the time that we had tied up,” says Pryce. “I’ve spent the day trying to give it *back*.” She won’t say it. She says that you’d stop looking.',
      'open stove|look in stove|look into stove|open stove door|search stove':
        'You’ve your hand on the latch. “Leave that one,” says Pryce. “It’s *laid*, and nobody’s lit it. I’d like to know why, before I know what.” She puts a toffee on the lid, to mark the place.',
      'read first logbook|read logbook|read logbooks|open first logbook|read first log|take down first log':
        '*1 May 1911. Wind north-west. Lamp lit.* Then there’s a word that has been rubbed out, so hard that the paper is furry. You hold it to the window. It’s *Agnes*.',
      'look at plates|examine plates|check plates':
        'The first has ham fat on it, and mustard, on the *left*. The second has been washed, and dried, and put back just where it was. They’ve both been mended along the same crack.',
      'look at dust|examine dust|check dust|measure gap':
        'It’s thick, and grey, and thirty years old. In the middle there’s the clean place, as long as a book; and beside that four clean spots. He’d steadied himself, with the fingers of his *left* hand.',
      'who found door locked|who found him missing|who found it|who found door':
        '“The paraffin man,” says Pryce. “He knocked for an *hour*. He’s very well brought up.”',
      'wash plate|clean plate|wash up|do dishes|wash dishes':
        'You pick up the first plate, and look about for water. “Leave him his *mustard*,” says Pryce.',
      'lick plate|eat ham|taste plate|smell plate|eat leftovers|taste mustard|sniff plate|pick up dirty plate|pick up plate|pick dirty plate up':
        'You bend down, and smell it. Ham; English mustard; and somebody who has cut off all of the fat, and then, at the very end, eaten it.',
      'two people ate|he had guest|he had visitor|expecting someone|somebody came|had company|two people|someone had dinner|dinner with someone|supper for two|table for two|he had friend|had girlfriend|keeper had girlfriend|he had lover|had wife|had friend over|knew person|he knew him|knew his visitor|he knew the person|expecting company|man expecting company|see man who was expecting company':
        '“That’s a *think*,” says Pryce. “It’s a good one. Put it down over there, where it won’t get trodden on, and go on looking.”',
      'see nothing|nothing|don’t see anything|can’t see anything|empty room|got nothing|see nothing else':
        '“Nothing’s *very* good,” says Pryce. “Whereabouts?”',
      'see inspector|see old woman|see wet inspector|see woman scarf|wet lady|old lady|see lady|see detective':
        '“Wet,” says Pryce. “Fifty-five. Left her umbrella on the boat. *Good*. Now do the furniture.”',
      'check door|look bolt|try bolt|close door|shut door|bolt door|look lock|check lock|rattle door|door locked|rattle it|open door|try door':
        'You try the bolts, the top one and then the bottom. They go home without a sound. He has kept them greased for thirty years, against a sea that never once knocked.',
      'look under table|look under chair|check floor|look floor|search floor|crawl table|under table|look table|crawl floor':
        'You get down on your knees. Under the table there are crumbs, in two places. The one lot has been nudged together, with the side of a boot, into a neat small heap.',
      'footprints|look footprints|look prints|check footprints|muddy prints':
        'There are yours, and there are Pryce’s, and there is a good deal of North Sea. Under all that the boards are worn, from the stove to the stairs, in a path that is exactly one man wide.',
      'wipe feet|take boots|mind floor|dry floor|mop floor|wipe boots':
        'You wipe your feet. “*Thank* you,” says Pryce. It is not quite clear on whose behalf.',
      'light stove|light fire|make fire|strike match|light match|warm room|stove warm':
        'You put out your hand for the match. “Not that one,” says Pryce. “That’s somebody’s *sentence*, that is. You don’t want to be the one who finishes it.”',
      'anybody home|shout hello|hello|call hello|window shout':
        'You call out. It goes up the stairs, round and round, and gets smaller, and there is somebody’s *lamp* at the top, and it comes down again by itself.',
      'it was murder|he was murdered|he was killed|someone killed him|he’s dead|murder|looks murder|looks like murder|must be murder|crime scene':
        '“Was it?” says Pryce, with interest. She looks at the table, and at the tea towel, which is folded in three. “He’d be a very *considerate* sort of murderer.”',
      'he ran away|he escaped|he went swimming|he drowned|he jumped|suicide|went swim|maybe he left|went out|lost at sea|fell in sea|went away|left in hurry|left hurry|someone left in a hurry|rushed out':
        '“Without his *pipe*?” says Pryce. She lifts it out of the rack between two fingers, and puts it back. “You’d want your pipe. Even for that.”',
      'wife washed plate|woman washed plate|he washed plate|killer washed plate|guest washed plate|they washed plate':
        '“One of them did,” says Pryce. “So there’s a person who’ll eat another man’s ham, and then not leave him the washing-up.” She thinks. “But only *half*.”',
      'smell room|sniff air|smell|listen|listen carefully|close eyes':
        'You shut your eyes. Lamp oil. Wet wool. The sea, going over the same point again. And from overhead, slow, a sort of *breathing*, which is glass.',
      'sit down|have seat|sit chair|sit table|feet table|feet up table':
        'You pull out a chair. Pryce coughs. You find that you have moved along, without a word from anybody, and are sitting on the coal scuttle.',
      'i’m useless|i’m bad at this|not good at this|i’m no good|i’m not detective|can’t do this|give me clue|give clue|need clue|need hint|give me hint inspector|clue please':
        '“I had a *clever* one with me last year,” says Pryce. “He’d solved it by the harbour wall. It took me until Easter to get it open again.”',
      'take coat off|hang coat|dry coat|take my coat off|dry my clothes':
        'You look for somewhere to hang your coat. There are two hooks. The one is worn bright. The other has been put up with just as much care, and there has never been anything on it.',
      'see plate|see table|see two plates|see chair|see stove|see cup|see books|see dust|see someone|see two chairs|see room|see dirty plate':
        '“*Good*,” says Pryce. “And what’s next to it?”',
      'feel stove|touch stove|put hand in stove|hand on stove|check stove|warm ash|feel for warm ash|is stove really cold|look in stove':
        'You lay your hand on the iron. It is as cold as a quay. “And it’s been *blacked*,” says Pryce, looking at your palm. “There’s a man who’ll polish a stove, and go without a fire.”',
      'look under bed|under bed|search under bed|look under bunk|look under mattress|look for missing one under bed|look for book under bed':
        'You look under the bunk. There are two pairs of slippers, both the one size. The second pair is quite new, and it has been there for years.',
      'didn’t finish dinner|didn’t get to finish dinner|didn’t finish supper|left his dinner|didn’t finish his food|someone who didn’t get to finish':
        '“He finished,” says Pryce. “He’s put his knife and fork *together*. It’s some other thing that he was in the middle of.”',
      'you look frozen|you must be frozen|you look frozen inspector|you’re blue|you look wet':
        '“I’m always this colour,” says Pryce. “It saves on *hats*.”',
      'cared more|whoever washed up cared|whoever washed up cared more|loved him more|one cared more than other|washer cared':
        '“Or *minded* more,” says Pryce. “From the plate it looks exactly the same.”',
      'see toffee|toffee in your pocket|see toffee in your pocket|i see toffee':
        '“Three,” says Pryce. “And a *button*. You stopped at the one that you wanted. It’s how most people get hanged.”',
      'asking me to do her job|do your own job|do your job|doing your job for you|see woman asking me|isn’t that your job':
        '“That’s what a *pension* is,” says Pryce. “You sit and watch somebody else do it. I thought that I’d better begin getting into the way of it.”',
      'see rain|see rain coming in|rain coming in|see water|see puddle|see wet floor':
        '“That’s *ours*,” says Pryce. “We brought that. Take away everything that’s ours, and then tell me what’s left.”',
      'blow dust|blow dust off|look dust for prints|dust prints|touch dust|see if there’s prints|wipe dust|finger in dust':
        'You blow. It comes off like breath. “That isn’t thirty years,” says Pryce. “That’s since *Friday*. He’ll have done that shelf every morning of his life.”',
      'look behind logbooks|look behind books|behind shelf|move books|behind logbooks|pull out books|look behind them':
        'You feel along behind them. There is a peppermint at the back of the first book, and one at the back of the second. There are eight. “When he’d *filled* it,” says Pryce. “And then he never did.”',
      'butler did it|it was butler|butler|blame butler|butler did it next': '“He’d have washed *both*,” says Pryce.',
      'open cupboard|search cupboards|look in larder|check cupboard|open drawers|search drawers|look in cupboard|search kitchen':
        'You open the cupboard. There are eleven tins of peaches, with a date on each, in pencil. It is always the same day in June. He does not seem to have liked to open them by himself.',
      'look at clock|check clock|stopped clock|wind clock|see clock|what does clock say':
        'You look at the clock. It is right, to the minute. “Somebody’s *wound* that,” says Pryce. “It’s an eight-day. He’s been gone for four; so I can’t hang anybody with it. It’s a pity. It’s a lovely clock.”',
    },
    eighth: {
      'turn to back of book|look at back of book|back page|turn to back|read back page':
        'The last leaf is a table of tides. Somebody has ticked one night in every month, for a year, when you could get a small boat across and *back*. He never came. Then there’s the third of November.',
      'look between pages|shake book|search pages|leaf through':
        'A pressed flower falls out, at 1911. It’s the sort that goes in a buttonhole. “*Best man*,” says Pryce, and puts it back on the right day.',
      'take down seventh|read seventh|look at seventh|open seventh|read other logs':
        'It’s wind. But at every second of June there’s a small dash in the margin, and a dot. “That’s a birthday,” says Pryce. “It isn’t *his*. His would be the twin’s as well.”',
      'take book|steal book|pocket book|keep book|take log|borrow log|put in bag|book bag|put it in my bag|log bag|hide book|hide book under coat|book under my coat|touch logbooks':
        'You put the eighth log under your arm. It has a *weight*, like a baby that has just gone off. “Sign for it,” says Pryce; and there, inside the cover, is a column for that, thirty years long, and nobody in it.',
      'read aloud|read out loud|read it to maud|read to me|read it out':
        'You read it out. “*North-west, seven*,” you say. “*North-west, seven.*” By the bottom of the page you have both begun to lean.',
      'read other books|read first log|read other logs|read rest|look other logs|read all|seventh log':
        'You pull out the first. It is in a young man’s hand. *Wind SW 2*, it says. *The stars are*; and that has been crossed out, with a ruler, and he never did it again.',
      'hold page light|invisible ink|hold paper light|secret message|hidden message|look code|hold it light|hold it lamp|hold up light|look blood|hold page up to window|hold page window':
        'You hold the page up to the light. There are no words behind the words. There is only, all the way down the margin, the dent of a thumb that stopped there every night, before it wrote.',
      'boring|just weather|only weather|so boring|that’s dull|weather again|dull|this is dull|yawn|skip end|skip to end|all about weather|about the weather|it’s all weather|so much weather':
        '“Isn’t it?” says Pryce. “Ten thousand nights. You’d think that he was *hiding* behind it.”',
      'write in log|write log|sign log|write entry|add entry|write my name':
        'You find the next line. It has been ruled already. *Wind NW 8*, you put, and then you stop, because you have seen how it looks next to his.',
      'poor man|lonely man|so lonely|that’s sad|he was lonely|poor jonas|must have been lonely|poor guy|he was sad|handwriting sad|looks sad|poor thing|sad life|what a sad life|what a life|sad man|thirty years of wind poor man|thirty years of wind':
        '“He never says so,” says Pryce. She turns back a page, and puts her finger under a line. *One gull.* “He just *counts* things.”',
      'vessel is boat|one vessel|vessel means him|vessel brother|vessel is person|code word':
        '“There’s no vessel in the harbour book,” says Pryce. “Not for one of those nights. But he’s not a man to put down what he didn’t *see*.”',
      'smell book|sniff log|touch page|feel page|stroke book|smell page|smell ink|sniff ink':
        'It smells of paraffin and Sundays. Where the ink is, you can feel it with your thumb. You could read that one line in the dark.',
      'tear page|rip page|burn book|burn log|throw book|destroy log':
        'You have hold of the corner. Pryce says nothing at all. She says it so thoroughly that you smooth the corner down again, and breathe on it.',
      'look my birthday|find my birthday|read my birthday|random page|open random page|christmas|look christmas|read christmas|his birthday':
        'You look up your birthday. *Wind W 3. Lamp lit. One vessel.* Somebody was out here, getting on with it. It is oddly like being sent a card.',
      'ham|want ham|is there ham|any ham|find ham|sandwich|leftover ham|mmm ham':
        'It is in the meat safe, on a blue dish, with a bead cover. There is a good half left. “That’s a *big* ham,” says Pryce, “for a man on his own on a Wednesday.”',
      'drop book|put book shelf|put it back|close book|shut book':
        'You slide it back, between the seventh and nothing. It leans. You find that you have put your hand there, to hold it up, until somebody thinks of something.',
      'nice handwriting|beautiful handwriting|writes beautifully|lovely writing|neat writing|can’t spell|spelling|lovely hand|beautiful hand|what lovely hand|my gran wrote like that|sexy handwriting':
        '“He took a prize for it,” says Pryce. “Both of them did. There was only the one *prize*, so they had it year about.”',
      'draw gull|doodle|draw in margin|draw bird|draw little gull|draw ship':
        'You draw a gull in the margin, quite small, next to all that wind. You look at it. He would have put down how *many*.',
      'he was waiting|waiting for somebody|waiting for someone|expecting someone|he waited|he was expecting him':
        '“Every four hours,” says Pryce, “for thirty years.” She turns a page. “You don’t go to the window that often for the *weather*.”',
      'flip to 1919|find 1919|look at 1919|spring of 1919|look up 1919|read 1919':
        '*Whistling*, it says, by itself, in the margin. After that there is a month with nothing in it but the wind; and he has pressed so hard that you can read it on the *next* page, too.',
      'check others for ink|other seven for ink|check other seven|look for ink in others|any other ink|ink in other books|look for more ink':
        'You go back through all seven. It is pencil, and pencil. Only once, in the spring of 1919, there is a blot, with nothing round it. He had got as far as opening the *bottle*.',
      'compare writing|compare handwriting|compare with elias writing|match handwriting|compare writing with elias|compare his writing':
        'Pryce has the brother’s statement in her pocket. You lay it next to the log. They are the same letters; only the one lot leans to the left, and the other to the right, like two people on a bench who are not speaking.',
      'flip back to 1911|turn back to 1911|look up 1911|find 1911|go back to 1911|read 1911':
        'You get down the book for 1911. It goes as far as the second of May; and then it is the ninth. There is nothing torn out. There are only six lines, which he has ruled, and not used.',
      'night chair got broken|when chair broke|chair got broken|find night chair broke|look up chair|flip to night chair':
        'You find it in the end. *Wind light*, it says. *Lamp lit. One chair.* He was never a man to waste a pencil.',
      'he must have been bored|he was bored|bored to death|must have been so bored|so bored poor man|boring life':
        '“He’d the wind,” says Pryce. “And he’d the tide tables, for Sundays. I’ve been to *weddings* with less in them.”',
      'somebody else wrote it|someone else wrote last one|somebody else wrote last one|different person wrote|not his writing|different handwriting|someone else wrote that':
        '“I’d like that, too,” says Pryce. “It’d be so much *tidier*. But look at the full stop. There’s only one man alive who’d be that sorry about a full stop.”',
      'rub page with pencil|pencil rubbing|see what was pressed through|rub pencil over page|shade page|rub pencil|rub page':
        'You go over the next page, very lightly. Up comes the wind; up comes the lamp. And underneath them, six times, and crossed out six times, *Dear El*.',
      'wind wind wind|i had curry like that|curry like that|fart|fart joke|too many beans|farted':
        '“There was a superintendent at Whitby,” says Pryce. “We used to say *lamp lit*, and open a window.”',
      'count vessels|count one vessel|how often one vessel|count how many vessels|count them|count entries':
        'You count a month of them. Thirty. You begin on February. “Twenty-eight,” says Pryce, before you are half-way. “He’s not missed. *I* miss, and I’m paid.”',
      'i’d vanish too|i’d go mad|i would leave too|vanish too|i’d have left|i’d run away too|write wind for thirty years':
        '“You’d have gone the first *week*,” says Pryce. “So would I. It’s the ones who can stand it that you want to keep an eye on.”',
      'left hand smudges|smudges|smudged|look for smudges|left-handed|check for smudges|he was left handed':
        'You tip the page. All of the pencil has been dragged a little, by the side of a hand that came along after it. Only the ink is clean. He must have written that with his wrist in the *air*.',
    },
    coat: {
      'look out of window|look out window|look outside|look at sea':
        'On the one side there’s the sea, all of it. On the other there’s a cliff, and one lit window. It’s got a chair in it. The chair has been turned to face *you*.',
      'ask where elias sleeps|where elias sleeps|could twin see this':
        '“He’d have had to be on the right side of the *bed*,” says Pryce.',
      'wear coat|put coat|try coat|borrow coat|try on coat|try it on|wear it':
        'You put your arms into it. It hangs to your knees, and one shoulder is bleached nearly white. Behind you, for the first time in a great many nights, the beam goes by *whole*. “Back on its nail, I think,” says Pryce.',
      'look cottage|look out cottage|look window|look landward|look cliff|look through pane':
        'You put your eye to the pane. There is the cliff, and the one small window. Somebody has left the curtain open by the width of a face.',
      'signal back|wave cottage|flash lamp|send morse|reply|signal cottage|signal cottage with coat|wave back|swing coat|swing coat to send something back':
        'You take the coat by its hem, and move it: long, short. You have no idea what you have said. Across the water the window goes dark, and stays dark for just as long as it takes to sit down.',
      'touch mercury|touch lamp|touch light|poke mercury|touch glass|push lamp':
        'You put one finger on the brass. Eleven tonnes of it come round with your finger, as if they had been waiting to be *asked*. “He’d have done that every night,” says Pryce. “I would.”',
      'dizzy|scared of heights|afraid heights|look down|don’t like heights|vertigo|so high|hate heights|lean railing|lean rail|look over edge|don’t jump|don’t fall|careful edge':
        '“Look at the *rail*,” says Pryce. You do. The paint has gone from it in two places, a shoulder’s width apart. You put your hands there, and it is better.',
      'count seconds|time it|count nine|time light|count light|use watch|time lamp':
        'You count. Seven; eight; and the dark goes over the cottage like a hand over a forehead. You count again, and find that you have been holding your breath for it.',
      'that’s romantic|love letter|so romantic|he loved her|it’s love|aww|secret love|affair|having affair|he was having affair|he’s in love|she loved him|sending messages|he’s sending messages|it’s message|signals|it’s signal|it’s morse|secret messages|morse code|that’s morse code|it’s morse code|most romantic thing|most romantic thing i’ve ever seen':
        '“It’s a hundred and twenty *stairs*,” says Pryce, who has just done them. She gets out a toffee, and looks at it, and puts it back. “Every night. And you couldn’t so much as blot it.”',
      'well done maud|clever maud|good spot|nice deduction|you’re genius|brilliant|genius|genius maud|good job|smart|smart man|clever man|clever keeper|clever idea':
        '“I only wondered why a tidy man would hang a wet coat on the *view*,” says Pryce. But she has gone rather pink, down one side, every nine seconds.',
      'tired legs|out of breath|catch breath|rest legs|so many stairs|my legs|puffed|sit stairs|legs killing me|legs hurt|knees hurt|need rest|exhausted|too many steps|lot of stairs|a lot of stairs|blimey stairs|too many stairs|my knees':
        'You sit down on the top step. There is a dip in it, and a cushion, and the cushion is *darned*. It faces the land.',
      'go outside|go balcony|step outside|open door|go gallery|walk outside|step balcony|balcony|go on balcony':
        'You go out on the gallery. The wind takes your hat, and shows it to you, and keeps it. Down on the left, very small, there is a boat, tied up with more care than most people take over a parcel.',
      'stop lamp|turn light off|switch off light|cover light|break lamp|put out lamp|smash lamp':
        '“There’s forty men on the *Carrow Queen*,” says Pryce, “who aren’t thinking about this lamp at all. Let’s leave them to it.”',
      'take coat down|move coat|remove coat|pull coat|take coat evidence|evidence|coat evidence|take coat with us':
        'You lift it off. There is a square of salt on the glass behind it, and in the salt, low down, quite small, somebody has drawn with one finger a *door*. Pryce hangs it up again herself.',
      'learn morse|know morse|i know morse|read morse|decode it|dot dash':
        'You tap it out on the rail. You are all right as far as *E*. “That’s a *dot*,” says Pryce. “He’d have been a long time over *E*.”',
      'write down gaps|note gaps|copy signals|write down flashes|record gaps|write it down|write down long and short|take down message':
        'You put them down in a row: a gap, and a gap, and a gap. “There’s nobody *working* it now,” says Pryce. “That’s only a coat, telling everybody that it’s a coat.”',
      'make gap say hello|spell hello|send hello|write hello|hello in morse|make gap go hello|signal hello|spell out word|make gap go':
        'You do it with the sleeve, letter by letter. It takes you four minutes, and both arms. “And that’s *hello*,” says Pryce. “You try telling somebody that you’re sorry.”',
      'arms must have ached|arms ached|his poor arms|tiring for him|must have been tiring|his arms must ache':
        'Pryce tries it, with her own coat. She does the one letter. “And then he’d go down,” says Pryce, with a hand to the small of her back, “and write *lamp lit*.”',
      'tears in her eyes|you’re crying|got tears in your eyes|maud crying|tell pryce she’s crying|are you crying maud|she’s got tears':
        '“It’s the *glare*,” says Pryce. She gets out her handkerchief; and then she thinks again, and does the glass with it.',
      'got one on|all that for coat|steps to look at coat|just coat|it’s only coat|i’ve got coat on|climbed all that for coat':
        '“Yours only keeps the *rain* off,” says Pryce.',
      'time gap with my pulse|my pulse|count my pulse|heartbeat|feel my pulse|count heartbeats':
        'You put two fingers on your wrist. It is fourteen to the gap, after those stairs. Presently it is eleven; it is nine. “It does do that,” says Pryce. “I expect that it did it to *her*.”',
      'smell coat|sniff coat|smell collar|smell of perfume|smell it|sniff it|bury face in coat':
        'You put your nose in the collar. Lamp oil; peppermint; salt. “No scent?” says Pryce. “No. Well. She’ll never have been nearer to it than half a *mile*.”',
      'flirted with lighthouse|respect|flirt with lighthouse|what legend|what player|smooth|smooth operator|he flirted':
        '“He’d eleven *tonnes* of it,” says Pryce. “Most men have to manage with a moustache.”',
      'get hobby|he needs hobby|needed hobby|needs hobby|find hobby':
        '“He’d one,” says Pryce. “There’s half a ship in a *bottle*, down there. He’s left off at the part where you put in the crew.”',
    },
    cottage: {
      'you’re jonas|you are jonas|you’re not elias|you’re keeper':
        'He looks at you for about as long as the lamp takes to go round. “I’m the one that’s *here*,” he says. Pryce has stopped unwrapping her toffee.',
      'look at his hands|look at elias’s hands|examine his hands|check his hands':
        'They’re clean, but for the one cuff, which is black: it’s stove. There’s a callus on the second finger, where a pencil goes. It’s on the *left*.',
      'look behind calendar|lift calendar|take down calendar':
        'There’s a square of wallpaper behind it, with roses, as bright as the day that it was hung. Low down somebody has written, very small, *J*. It’s been *dusted*.',
      'take elias hand|sit with elias|sit with him|sit down elias|hold his hand|hold elias hand|take elias’s hand|hold elias’s hand':
        'You sit down by Elias. The chair has a rail that is just where one’s feet go. It is *her* chair, you see, when you are in it; and he sees you see, and shakes his head. “It wants sitting in,” says Elias.',
      'sorry elias|i’m sorry|sorry for loss|sorry about wife|so sorry|condolences|must miss her|you must miss her|miss her':
        '“Folk brought *pies*,” says Elias. He opens the larder door for you. There are eleven, each under its cloth, with a name on. He has not liked to start one before another.',
      'look window|look light|look lighthouse|watch light|look out of window|watch lighthouse':
        'You stand where she sat. The light comes over the water, and in at the window, and lies down across the floor, and stops at the *bed*. On the sill there are two small polished places, for elbows.',
      'look wardrobe|wife clothes|look her clothes|search room|search drawers|look drawers|search cottage|rummage drawers|open drawer|check cupboards|drawers|look in drawer|snoop':
        'You open the top drawer. There are her gloves, and a great many pencils, worn down to the last inch. “She did the *crossword*,” says Elias. There has never been a newspaper in this house.',
      'photo|wife photo|look photo|picture of wife|look picture|wedding picture|look for photo|her picture':
        'It is a wedding. There she is; and there, on either side of her, is the same young man. One of them has a flower in his coat. Pryce looks at it for a long time, and then looks at the back.',
      'you’re lying|liar|stop lying|you’re hiding something|tell truth elias|i don’t believe you|don’t believe you|don’t believe word|don’t trust you|not true':
        'Elias turns his cap round. “I’ve not told you enough,” he says, “to have got a lie *in*.” Pryce nods, as one craftsman to another.',
      'wash cup|do dishes|wash up|clean kitchen|tidy cottage|sweep floor|wash dishes|do washing up|dishes':
        'You wash what is in the bowl. One cup; one knife. Elias takes the cloth from you to dry. He does it, and folds it in *three*. Behind you Pryce’s pencil has stopped.',
      'give elias toffee|elias eat|give him food|feed elias|give him toffee|offer elias':
        '“She’d have had the paper off that,” says Elias, “and made a *hat* for the egg.” He puts the toffee in his pocket. He holds on to the paper.',
      'lie in bed|lie down bed|get in bed|lie bed|try bed|sleep bed|lie in hollow|lie down in one of hollows|lie hollow':
        'You lie down, on the top of the quilt, where she did. You have to turn your head a little. And there it is, the whole light, and then, for as long as a word, not.',
      'touch calendar|look calendar|turn calendar|take calendar|count dots|study calendar':
        'You run your finger along a week. The dots are quite deep. But on one night, in the spring of 1919, there is only a very small *cross*, and after that for a month she has pressed hardly at all.',
      'it wasn’t prayers|not prayers|she was reading|she was reading light|wasn’t praying|she was talking to him|they weren’t prayers|weren’t prayers mr thorne|werent prayers':
        'You say it as kindly as it goes. Elias looks at the window. “Her lips moved,” he says, “and then she’d *smile*. I thought: well, somebody’s been answered.”',
      'leave him alone|give him minute|give him space|wait outside|stop asking|let him rest|let him grieve|we should leave|let him be|leave him':
        'You go and look at the boat for a while. When you come in again nobody has moved. But there are three cups out. He has had to *find* the third.',
      'look boots|check boots|try boots|smell boots|boots dry|boots too big':
        'You look at his boots. He looks at them as well. He has laced them from the inside out, as one does when one has always been shown it by somebody sitting *opposite*.',
      'punch elias|hit elias|slap him|shake him|punch him|push elias':
        'Your arm gets as far as the lamp. He looks at it coming, with his hands at his sides. “Aye,” says Elias. “I’d wondered who’d *do* that.” You stand there, and feel for something else to do with a fist.',
      'she loved jonas|loved your brother|in love with brother|love your brother|she was in love jonas|wife loved jonas|affair with brother':
        '“She’d go and stand at that window with her *hair* down,” says Elias. “I thought that it was to dry.” He does not say it to you. He says it to the calendar.',
      'take oldest calendar|oldest calendar|first calendar|take down oldest calendar|look at first calendar|find first calendar':
        'It is the lowest of them. The picture is a lighthouse. Somebody has drawn a face on it, quite small; and has rubbed it out again before anybody came in.',
      'pull back curtain|open curtain|draw curtain|close curtain|touch curtain|pull curtain|open curtains':
        'The rings run without a sound. On the hem there is a place that is worn as thin as a stocking, where it has been held, just so far open, between a finger and thumb. “She felt the *draught*,” says Elias.',
      'sounds lovely|she sounds lovely|she was lovely|sounds nice|she sounds like she was lovely|sounds wonderful|must have been lovely':
        '“She’d laugh before you’d got to the end of a thing,” says Elias. “You’d have to *hurry*, so as to be there.”',
      'don’t tell him|don’t tell elias|let’s not tell him|keep it from him|don’t tell him maud|pryce don’t tell him please|please don’t tell him':
        'Pryce’s mouth was open. She puts a toffee in it.',
      'you must have known|you knew|must have known bit|you knew didn’t you|some part of you knew|you must have guessed':
        '“There’s knowing,” says Elias, “and there’s going to the *window*.”',
      'my mum moved her lips|my mum did that|my gran moved her lips|counting stitches|moved her lips too|my gran did that':
        '“What did she *make?*” says Elias. It seems to matter to him a good deal that something should have come of it.',
      'oh buddy|oh mate|oh elias|oh man|oh dear|oh no|oh buddy oh no':
        '“Aye, well,” says Elias. He stands there with it, like a man who has been given a wet hat, in a house without a hook.',
      'never asked her|you never asked|never asked what she was counting|didn’t ask her|you never asked her|why didn’t you ask':
        '“You don’t ask a person who’s *smiling*,” says Elias. “She might leave off.”',
      'boots for paint|lighthouse paint|check his boots for lighthouse paint|paint on boots|look for paint|check him for paint':
        'There is a spot of white on the one toe, and next to it a spot of red. “I’ve been painting the boat,” says Elias. You came in that boat. It is *black*.',
      'tap on bedframe|tap morse|tap something|tap code|tap bed|tap message|tap on table|knock in morse|tap bedframe watch his eyes':
        'You tap on the bed rail, as though you were thinking of something else. Dot, dot. “*I*,” says Elias; and then, rather quickly: “I’ll see to the kettle.”',
      'make bed|straighten quilt|smooth bed|fix bed|tidy bed|smooth out hollows|shake pillows':
        'You shake up the bolster, and pull the quilt straight. The hollows come up through it again, the two of them, as rocks do. “It’s no *good*,” says Elias kindly. “I’ve tried ironing it.”',
    },
    ninth: {
      'read ninth log|read ninth|read ninth book|read last page|open ninth log':
        'It isn’t wind. *I have asked him to supper*, it says. *I mean to tell him. She would have liked it. If it had come down tails*—and there the page is torn, all the way across, and very straight.',
      'you know what’s in it|you know what it says|you know what’s in book':
        '“I know what’s in *most* books like this,” says Pryce. “There’s a person who ought to have been told.” She holds it out to you, by the other end.',
      'take book|hold book|weigh book|give me book|have book|pocket book|put book in pocket|weigh it|weigh it too|feel weight|weigh it feels heavy':
        'Pryce lets you hold it. It is heavier than the eight others, or you are more careful. There is soot on the one cover, in the shape of a hand that has put it down, and picked it up, and put it *down*.',
      'give book elias|show elias|hand elias book|elias should read|elias read it|pass it elias|give it elias|let elias read':
        'You hold it out to Elias. He puts his hands behind him, like a boy in a shop. “It’ll only say what the *weather* was,” says Elias.',
      'don’t read|don’t open it|leave it closed|it’s private|respect privacy|not our business|aren’t ours to read|not ours to read|some things aren’t ours':
        '“No,” says Pryce. She has found a bit of string, and ties it round, and then stands there with her finger on the knot, waiting for somebody to lend her another.',
      'toss penny|flip penny|heads or tails|toss coin|flip coin|call heads|call tails':
        'You toss it. Heads. You toss it again. It comes down heads a good many times before anybody says what they are thinking, and then it is only Pryce, and it is only “Hm.”',
      'keep penny|pocket penny|steal penny|spend penny|take penny|give penny elias|pick up penny|pick penny up':
        'You close your hand on it. It is warm already; it has been in some other hand for years. “It bought a whole *house*, that,” says Pryce. “And a light. You’d better let me carry it.”',
      'why didn’t they talk|should have talked|they should talk|stupid men|silly men|just talk|stupid brothers|men':
        '“It’s the *water*,” says Pryce. “Half a mile of it. You can always tell yourself that it was too rough.”',
      'wash hands|wipe soot|clean soot|clean book|dust book|wipe book|blow dust|blow dust off|dust off|wash my hands|blow off ash|blow ash':
        'You wipe the soot off with your cuff. Under it, on the cover, there is a number, as on the others: a beautiful, upright *9*. And next to it, very small: *and last*.',
      'search stove|look ash|check stove|look inside stove|anything else stove|reach in stove|dig stove|look stove|rummage stove|dig around':
        'You feel about at the back. Sticks; paper; coal, put in piece by piece, so as not to mark the cover. He has built the fire *round* it, like a nest.',
      'so sad|that’s sad|heartbreaking|poor man|poor brothers|i’m crying|cry|tearing up|i’m tearing up|that’s so sad|bawling|poor jonas|poor elias|poor both':
        'Pryce gives you the end of the mustard scarf. It has been used for this before. “Blow,” says Pryce. “It’s only *grey*.”',
      'put book back|leave book|put it back|close stove':
        'You hold it over the sticks, where it was, and your hands won’t. “There you are, then,” says Pryce gently. “That’s *three* of us.”',
      'read first page|read one page|sneak look|read quickly|peek inside':
        'You lift the cover with one finger. *To whoever has rowed out*, it says. *There is ham.* You let it down again as if it had been asleep.',
      'sniff book|smell book|listen book|kiss book|smell it|sniff it':
        'It does not smell of smoke. It smells of pipe, and a drawer, and faintly, from about the middle, of *violets*.',
      'good work maud|you found it|well done|we did it|case solved|solved it|cracked case|we cracked it|solved case|case closed':
        '“We’ve found a *book*,” says Pryce. “I’d still like to know who’s been sitting in front of it.”',
      'couldn’t do what exactly|do what exactly|couldnt do what exactly|couldn’t do it why':
        '“*Light* it,” says Pryce. “You’ve only to hold a match to the one corner. It’s the shortest job in the house.”',
      'light stove and burn it|burn it|burn book|set fire to it|strike match|light stove|light it|burn it for them|use match':
        'You try the match. It leaves a damp pink line on the box. You try it again. “They don’t strike,” says Pryce, “once they’ve been *held*.”',
      'date on coin|look at date|date on penny|look at date on coin|check date|read penny|examine penny|look at penny':
        'It is a penny of 1911. It says so on the one side. Then you turn it over, and it says so *again*.',
      'put penny back|return penny|slide penny back|put coin back|penny back where it was|put it back in book penny':
        'You put it in again, at the last page. It has worn a round place there for itself, and goes down into it like an egg into a spoon.',
      'read it inspector|read it maud|that’s our job|it’s our job|just read it|you have to read it|read it that’s our job':
        '“My job’s to find *out*,” says Pryce. “Nobody’s ever paid me to look in.” All the same, she has gone to stand where the light is.',
      'waste of thirty years|what waste|such waste|wasted their lives|wasted thirty years|what waste of thirty years|waste of life':
        '“I don’t know,” says Pryce. “I could show you people who’ve been thirty years in the one bed, and nobody’s ever hung up so much as a *sock*.”',
      'wanted somebody to stop him|wanted to be stopped|wanted to be caught|wanted us to find it|he wanted someone to find it|cry for help':
        '“He wanted somebody to come in and say, *What are you doing there?*” says Pryce. “It’s all that anybody wants, with a match in his hand.”',
      'doesn’t have to open it|don’t have to open it today|you don’t have to open it|don’t have to read it|no rush to open it|don’t need to open it now':
        '“No,” says Pryce. She puts it inside her coat, on the side where there isn’t any toffee. “We’ll let it get *warm* first.”',
      'book up my jumper|hide book up jumper|steal book|smuggle book|sneak book|hide book|hide it up my jumper|book under my coat':
        'You get it up your jumper, and fold your arms. Pryce looks at the sea. “I’d a sergeant who came out of a house that shape,” she says. “His was a *clock*. It struck.”',
      'read last page|only last page|look at last page|open at back|skip to last page|read end':
        'Pryce lets you take it. You open it at the back. *If it had come down tails*, it says, and there is a page torn off.',
      'look for torn page|find torn page|find missing page|where is torn page|search for page|look for missing page':
        'You go through the sticks, and the coal, and under the mat. “You’ll not find it here,” says Pryce. “That’ll be in somebody’s *hat*. That’s where they keep the one that matters.”',
    },
    last: {
      'take his hand|hold his hand|hold hand|touch his hand|hold elias hand|hold elias’s hand':
        'You put your hand over his, the left one, pencil and all. It has a groove in the second finger, thirty years deep. He lets it be held. The light goes over the three of you, and comes back.',
      'sit down|sit opposite|sit with him|sit other chair|pull up chair':
        'You sit down across from him, in the pushed-back chair. He looks up, as anybody would, at whoever is in it. It takes him a moment to get as far as *you*.',
      'light stove|light fire|make fire|strike match':
        'You kneel, and light the stove. It has been laid since Friday. He holds out his hands to it; the right one; and then, when it has looked about, the left.',
      'wash plate|wash other plate|clean plate|wash up|clear table':
        'You pick up the other plate, the one with the mustard. He is half out of his chair. “Not that one,” he says. You put it down, exactly, on its own ring.',
      'it’s ok|it’s all right|take your time|no hurry|we’re listening|you’re safe|i’m listening|trust us|you can trust us|nobody angry|nobody is angry with you|not angry|no one blames you|ok you can tell us':
        'He nods. He looks for where to begin. You can see him pass *Wind* and *Lamp*, which is how he has begun everything.',
      'don’t answer|you don’t have to':
        '“No,” he says. “I’ve been a great hand at that.” And he still has the pencil, and it is still in the left.',
      'doesn’t matter|doesn’t matter which|both brothers|same thing|either one|it doesn’t matter who':
        '“Our mother tied a *ribbon* on,” he says. “On the elder. It came off in the bath.” Pryce has shut her eyes. “She did her best,” he says. “She went by the crying.”',
      'i’m sorry|sorry|so sorry|sorry for your loss|sorry elias':
        '“It was a good supper,” he says. “I’d like that put down.” Pryce puts it down.',
      'hug him|hug elias|put arm him|comfort him|put hand shoulder':
        'You go round the table, and put your arm across his back. He is shaking, very finely, all the way through, like the tower when the big ones come in. He is used to standing up in it.',
      'give him paper|give him log|give him book|let him write|write it down|pass him log':
        'You push a clean sheet across to him. He rules a line. He writes the date; and then the pencil goes from the one hand to the other, and back, and he looks at it as you would at a dog that is asking to go out.',
      'look maud|ask maud|what now maud|help me maud|maud help':
        'Pryce does not look at you. She is sitting as one sits by a bed. “I only ask them,” she says, very low. “I’ve never been any good at what comes *after*.”',
      'take his boots|give boots back|take off boots|look boots':
        'You look at the boots, and so does he. He pushes them together, side by side, under the chair, heel to heel. It is how one leaves them for somebody who will want them in the morning.',
      'i understand|i get it|i would do the same|i know how you feel|i lost my brother':
        '“Do you?” he says. He wants to know. He leans across to see your face, in the gold, and in the grey.',
      'look light|check lamp|watch light|look at lamp|who will light lamp':
        'You both look up at the same moment. He has done it before you have, by the length of a breath. There is nobody on this coast but one who *listens* to that lamp.',
      'wait|stay quiet|sit quietly|wait quietly|listen':
        'You wait. Gold; and grey; and gold. He has begun to turn the pencil end over end, and each time that it comes down he looks at which end it is.',
      'put blanket|blanket round him|give him blanket|give him my coat|coat round him|warm him up':
        'You put your coat round him. He does up the top button. Then he looks at his hands, and undoes it, and does it up from the other *side*.',
      'give hankie|give him hankie|handkerchief|give tissue|wipe his tears|dry his eyes':
        'He holds your handkerchief in his lap, folded. “She used to iron his *initial* on the outside,” he says. He does not say whose.',
      'cry|start crying|i’m crying|tears':
        'Nobody says anything. Pryce puts a toffee down in front of you, and one in front of him, and keeps hold of the *bag*.',
      'give him toffee|give him last toffee|offer him toffee|pass him toffee|share toffee with him|last toffee':
        'You push it across to him. He eats it. Then he smooths out the paper, and rules a line on it with his thumbnail, and looks about for what the *wind* is doing.',
      'go up to lamp|see to lamp|go check lamp|climb to lamp|tend lamp|go up and see to lamp|trim lamp':
        'You are on the third stair. “It’s the left-hand tap that sticks,” he says, behind you. And then nobody says anything, for about as long as it takes to turn a tap.',
      'put penny on table|show him penny|give him penny|penny in front of him|slide penny to him|put penny in front of him':
        'You put it down between the two plates. He does not turn it over. You have not met anybody yet who did not want to turn it over.',
      'throw penny|toss him penny|throw him penny|chuck penny|see which hand catches|throw him something|throw him penny see which hand':
        'You throw it. Both of his hands come up at once, and get in each other’s way. It goes down between them, and rolls, and lies there under the lamp, *heads*.',
      'not your boots|boots aren’t yours|nice boots not yours|they’re not yours|those aren’t your boots|nice boots':
        '“They were *dry*,” he says. “It seemed a waste.” Pryce has got out her notebook, and drawn, with some care, a boot.',
      'came to dinner in end|you had supper together|you both came|at least you had supper|you came to dinner|dinner both of you|at least you talked':
        '“He’d two helpings,” he says. “He’d always have two; and then he’d say that it was *salty*.”',
      'she read every word|she read it all|she read your letters|tell him she read every word|she understood all of it|she read every word he sent|she kept every word':
        'He does not say “Who?” He lays the pencil down, very straight. Then he gets out his handkerchief, and wipes the *table*.',
      'pencil in his other hand|put pencil in right hand|swap pencil|move pencil to other hand|take pencil from him|put pencil in his other hand':
        'You take it out of the one hand, and put it into the other. He is perfectly willing. But he holds it there as one holds somebody else’s baby.',
      'nice try lefty|lefty|caught you|gotcha|nice try|got you':
        'He looks at the hand as you would at a dog that had just shown them where you *live*.',
      'pour him tea|make him tea|give him tea|pour tea|offer him tea|pour him some tea|tea with sugar':
        'You pour it, and ask how many sugars. “Two,” he says. Pryce shuts her eyes. For a moment there she had thought that you were being *clever*.',
      'write your name|sign your name|ask him to sign|write name for me|make him sign|write your name for me|ask him to write his name':
        'He writes *Thorne*. It is beautifully done. Then the pencil goes back, to the place in front of the *T*, and stays there, a quarter of an inch above the paper.',
      'wrong twin|liked wrong twin|awkward|this is awkward|i fancied him|i liked wrong twin|well this is awkward':
        '“So did everybody,” says Pryce. “That’s how we come to be *here*.”',
      'put on his cap|give him his hat|pass him his cap|put his cap on him|hand him his cap':
        'He lets you. He will let anybody do anything, just now. It fits him, and it would have fitted the other. Their mother had only ever bought the one, and sent them out on *alternate* days.',
    },
  },
};
