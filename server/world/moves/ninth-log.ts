/*
 * Supplies a fixed table of replies to things a player might type, in a lighthouse mystery shared
 * with Pryce, an inspector, and Elias. It is plain data: nothing here runs, matches input or keeps
 * state, and the type-only import leaves no trace at run time. Each entry pairs a key, holding
 * several phrasings joined by a bar, with one piece of prose that answers them. Entries under
 * `tale` belong to no particular scene, while those under `scenes` are grouped by the moment in
 * the story, so the same words can earn a different answer as the plot moves on.
 */
import type { StoryMoves } from '.';

/**
 * Whole phrases sit between bars: `dance|start dancing` is two phrasings with one reply, so a bar
 * can't be part of a phrase. Keys are lower case, often without articles, and use the curly ’,
 * which is a different character from a typed straight one and needs no escaping in these quotes.
 * TypeScript rejects a repeated whole key within a group, but not one phrase repeated inside two
 * longer keys. Replies must agree across scenes: `light stove` is refused in `opening`, because
 * `ninth` has a book hidden among the sticks, and only in `last` does the fire get lit.
 */
export const ninthLog: StoryMoves = {
  tale: {
    'have toffee|take toffee|eat toffee|want toffee|toffee please|need toffee|steal toffee|can i have toffee|toffee first':
      '“Left pocket,” says Pryce. You find string, and a ticket to Torquay, and a tooth in a matchbox, and, below the tooth, toffee. “That’s a *case*, that tooth,” says Pryce. “Mind it.”',
    'hug maud|hug inspector|hug pryce|put arm maud|cuddle maud|kiss maud':
      'You put your arms round Pryce. It is mostly scarf. “You had egg,” says Pryce, into your collar, “and not enough sleep, and a letter that you haven’t opened.” She does not let go first.',
    'wear scarf|borrow scarf|nice scarf|like scarf|take scarf|love scarf':
      '“My sister knits them,” says Pryce. “She thinks that it’s *grey*. I’ve known since I was nine, and I’ve never found the right morning.”',
    'maud notebook|pryce notebook|inspector notebook|look what you write|what maud writes|look maud shoulder':
      'You look over Pryce’s arm. On the page it says *milk*, and, underneath that, *why would you?* You cannot tell whether they are the same case.',
    'hug elias|comfort elias|pat elias|put hand elias|put arm elias|touch elias':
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
      'wash plate|clean plate|wash up|do dishes|wash dishes|dirty plate':
        'You pick up the first plate, and look about for water. “Leave him his *mustard*,” says Pryce.',
      'lick plate|eat ham|taste plate|smell plate|eat leftovers|taste mustard|sniff plate':
        'You bend down, and smell it. Ham; English mustard; and somebody who has cut off all of the fat, and then, at the very end, eaten it.',
      'two people ate|he had guest|he had visitor|expecting someone|somebody came|had company|two people|someone had dinner|dinner with someone|supper for two|table for two|he had friend|had girlfriend|keeper had girlfriend|he had lover|had wife|had friend over|knew person|he knew him|knew his visitor|he knew the person':
        '“That’s a *think*,” says Pryce. “It’s a good one. Put it down over there, where it won’t get trodden on, and go on looking.”',
      'see nothing|nothing|don’t see anything|can’t see anything|empty room|got nothing|see nothing else':
        '“Nothing’s *very* good,” says Pryce. “Whereabouts?”',
      'see inspector|see old woman|see wet inspector|see woman scarf|wet lady|old lady|see lady|see detective':
        '“Wet,” says Pryce. “Fifty-five. Left her umbrella on the boat. *Good*. Now do the furniture.”',
      'check door|look bolt|try bolt|close door|shut door|bolt door|look lock|check lock|rattle door|door locked|rattle it|open door|try door':
        'You try the bolts, the top one and then the bottom. They go home without a sound. He has kept them greased for thirty years, against a sea that never once knocked.',
      'look under table|look under chair|look under bed|check floor|look floor|search floor|crawl table|under table|look table|crawl floor':
        'You get down on your knees. Under the table there are crumbs, in two places. The one lot has been nudged together, with the side of a boot, into a neat small heap.',
      'footprints|look footprints|look prints|check footprints|muddy prints':
        'There are yours, and there are Pryce’s, and there is a good deal of North Sea. Under all that the boards are worn, from the stove to the stairs, in a path that is exactly one man wide.',
      'wipe feet|take boots|mind floor|dry floor|mop floor|wipe boots':
        'You wipe your feet. “*Thank* you,” says Pryce. It is not quite clear on whose behalf.',
      'light stove|light fire|make fire|strike match|light match|warm room|stove warm|touch stove|feel stove|check stove':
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
    },
    eighth: {
      'take book|steal book|pocket book|keep book|take log|borrow log|put in bag|book bag|put it in my bag|log bag|hide book|hide book under coat|book under my coat|touch logbooks':
        'You put the eighth log under your arm. It has a *weight*, like a baby that has just gone off. “Sign for it,” says Pryce; and there, inside the cover, is a column for that, thirty years long, and nobody in it.',
      'read aloud|read out loud|read it to maud|read to me|read it out':
        'You read it out. “*North-west, seven*,” you say. “*North-west, seven.*” By the bottom of the page you have both begun to lean.',
      'read other books|read first log|read other logs|read rest|look other logs|read all|seventh log':
        'You pull out the first. It is in a young man’s hand. *Wind SW 2*, it says. *The stars are*; and that has been crossed out, with a ruler, and he never did it again.',
      'hold page light|invisible ink|hold paper light|secret message|hidden message|look code|hold it light|hold it lamp|hold up light|look blood':
        'You hold the page up to the light. There are no words behind the words. There is only, all the way down the margin, the dent of a thumb that stopped there every night, before it wrote.',
      'boring|just weather|only weather|so boring|that’s dull|weather again|dull|this is dull|yawn|skip end|skip to end|all about weather|about the weather|it’s all weather|so much weather':
        '“Isn’t it?” says Pryce. “Ten thousand nights. You’d think that he was *hiding* behind it.”',
      'write in log|write log|sign log|write entry|add entry|write my name':
        'You find the next line. It has been ruled already. *Wind NW 8*, you put, and then you stop, because you have seen how it looks next to his.',
      'poor man|lonely man|so lonely|that’s sad|he was lonely|poor jonas|must have been lonely|poor guy|he was sad|handwriting sad|looks sad|poor thing|sad life|what a sad life|what a life|sad man':
        '“He never says so,” says Pryce. She turns back a page, and puts her finger under a line. *One gull.* “He just *counts* things.”',
      'vessel is boat|one vessel|vessel means him|vessel brother|vessel is person|code word':
        '“There’s no vessel in the harbour book,” says Pryce. “Not for one of those nights. But he’s not a man to put down what he didn’t *see*.”',
      'smell book|sniff log|touch page|feel page|stroke book|smell page':
        'It smells of paraffin and Sundays. Where the ink is, you can feel it with your thumb. You could read that one line in the dark.',
      'tear page|rip page|burn book|burn log|throw book|destroy log':
        'You have hold of the corner. Pryce says nothing at all. She says it so thoroughly that you smooth the corner down again, and breathe on it.',
      'look my birthday|find my birthday|read my birthday|random page|open random page|christmas|look christmas|read christmas|his birthday':
        'You look up your birthday. *Wind W 3. Lamp lit. One vessel.* Somebody was out here, getting on with it. It is oddly like being sent a card.',
      'ham|want ham|is there ham|any ham|find ham|sandwich|leftover ham|mmm ham':
        'It is in the meat safe, on a blue dish, with a bead cover. There is a good half left. “That’s a *big* ham,” says Pryce, “for a man on his own on a Wednesday.”',
      'drop book|put book shelf|put it back|close book|shut book':
        'You slide it back, between the seventh and nothing. It leans. You find that you have put your hand there, to hold it up, until somebody thinks of something.',
      'nice handwriting|beautiful handwriting|writes beautifully|lovely writing|neat writing|can’t spell|spelling':
        '“He took a prize for it,” says Pryce. “Both of them did. There was only the one *prize*, so they had it year about.”',
      'draw gull|doodle|draw in margin|draw bird|draw little gull|draw ship':
        'You draw a gull in the margin, quite small, next to all that wind. You look at it. He would have put down how *many*.',
      'he was waiting|waiting for somebody|waiting for someone|expecting someone|he waited|he was expecting him':
        '“Every four hours,” says Pryce, “for thirty years.” She turns a page. “You don’t go to the window that often for the *weather*.”',
    },
    coat: {
      'wear coat|put coat|try coat|borrow coat|try on coat':
        'You put your arms into it. It hangs to your knees, and one shoulder is bleached nearly white. Behind you, for the first time in a great many nights, the beam goes by *whole*. “Back on its nail, I think,” says Pryce.',
      'look cottage|look out cottage|look window|look landward|look cliff|look through pane':
        'You put your eye to the pane. There is the cliff, and the one small window. Somebody has left the curtain open by the width of a face.',
      'signal back|wave cottage|flash lamp|send morse|reply|signal cottage|signal cottage with coat|wave back':
        'You take the coat by its hem, and move it: long, short. You have no idea what you have said. Across the water the window goes dark, and stays dark for just as long as it takes to sit down.',
      'touch mercury|touch lamp|touch light|poke mercury|touch glass|push lamp':
        'You put one finger on the brass. Eleven tonnes of it come round with your finger, as if they had been waiting to be *asked*. “He’d have done that every night,” says Pryce. “I would.”',
      'dizzy|scared of heights|afraid heights|look down|don’t like heights|vertigo|so high|hate heights|lean railing|lean rail|look over edge|don’t jump|don’t fall|careful edge':
        '“Look at the *rail*,” says Pryce. You do. The paint has gone from it in two places, a shoulder’s width apart. You put your hands there, and it is better.',
      'count seconds|time it|count nine|time light|count light|use watch|time lamp':
        'You count. Seven; eight; and the dark goes over the cottage like a hand over a forehead. You count again, and find that you have been holding your breath for it.',
      'that’s romantic|love letter|so romantic|he loved her|it’s love|aww|secret love|affair|having affair|he was having affair|he’s in love|she loved him|sending messages|he’s sending messages|it’s message|signals|it’s signal|it’s morse|secret messages|morse code|that’s morse code|it’s morse code':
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
    },
    cottage: {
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
      'lie in bed|lie down bed|get in bed|lie bed|try bed|sleep bed':
        'You lie down, on the top of the quilt, where she did. You have to turn your head a little. And there it is, the whole light, and then, for as long as a word, not.',
      'touch calendar|look calendar|turn calendar|take calendar|count dots|study calendar':
        'You run your finger along a week. The dots are quite deep. But on one night, in the spring of 1919, there is only a very small *cross*, and after that for a month she has pressed hardly at all.',
      'it wasn’t prayers|not prayers|she was reading|she was reading light|wasn’t praying|she was talking to him':
        'You say it as kindly as it goes. Elias looks at the window. “Her lips moved,” he says, “and then she’d *smile*. I thought: well, somebody’s been answered.”',
      'leave him alone|give him minute|give him space|wait outside|stop asking|let him rest|let him grieve|we should leave|let him be|leave him':
        'You go and look at the boat for a while. When you come in again nobody has moved. But there are three cups out. He has had to *find* the third.',
      'look boots|check boots|try boots|smell boots|boots dry|boots too big':
        'You look at his boots. He looks at them as well. He has laced them from the inside out, as one does when one has always been shown it by somebody sitting *opposite*.',
      'punch elias|hit elias|slap him|shake him|punch him|push elias':
        'Your arm gets as far as the lamp. He looks at it coming, with his hands at his sides. “Aye,” says Elias. “I’d wondered who’d *do* that.” You stand there, and feel for something else to do with a fist.',
      'she loved jonas|loved your brother|in love with brother|love your brother|she was in love jonas|wife loved jonas|affair with brother':
        '“She’d go and stand at that window with her *hair* down,” says Elias. “I thought that it was to dry.” He does not say it to you. He says it to the calendar.',
    },
    ninth: {
      'take book|hold book|weigh book|give me book|have book|pocket book|put book in pocket':
        'Pryce lets you hold it. It is heavier than the eight others, or you are more careful. There is soot on the one cover, in the shape of a hand that has put it down, and picked it up, and put it *down*.',
      'give book elias|show elias|hand elias book|elias should read|elias read it|pass it elias|give it elias|let elias read':
        'You hold it out to Elias. He puts his hands behind him, like a boy in a shop. “It’ll only say what the *weather* was,” says Elias.',
      'don’t read|don’t open it|leave it closed|it’s private|respect privacy|not our business':
        '“No,” says Pryce. She has found a bit of string, and ties it round, and then stands there with her finger on the knot, waiting for somebody to lend her another.',
      'toss penny|flip penny|heads or tails|toss coin|flip coin|call heads|call tails':
        'You toss it. Heads. You toss it again. It comes down heads a good many times before anybody says what they are thinking, and then it is only Pryce, and it is only “Hm.”',
      'keep penny|pocket penny|steal penny|spend penny|take penny|give penny elias':
        'You close your hand on it. It is warm already; it has been in some other hand for years. “It bought a whole *house*, that,” says Pryce. “And a light. You’d better let me carry it.”',
      'why didn’t they talk|should have talked|they should talk|stupid men|silly men|just talk|stupid brothers|men':
        '“It’s the *water*,” says Pryce. “Half a mile of it. You can always tell yourself that it was too rough.”',
      'wash hands|wipe soot|clean soot|clean book|dust book|wipe book|blow dust|blow dust off|dust off|wash my hands':
        'You wipe the soot off with your cuff. Under it, on the cover, there is a number, as on the others: a beautiful, upright *9*. And next to it, very small: *and last*.',
      'search stove|look ash|check stove|look inside stove|anything else stove|reach in stove|dig stove|look stove|rummage stove|dig around':
        'You feel about at the back. Sticks; paper; coal, put in piece by piece, so as not to mark the cover. He has built the fire *round* it, like a nest.',
      'so sad|that’s sad|heartbreaking|poor man|poor brothers|i’m crying|cry|tearing up|i’m tearing up|that’s so sad|bawling|poor jonas|poor elias|poor both':
        'Pryce gives you the end of the mustard scarf. It has been used for this before. “Blow,” says Pryce. “It’s only *grey*.”',
      'put book back|leave book|put it back|hide book|close stove':
        'You hold it over the sticks, where it was, and your hands won’t. “There you are, then,” says Pryce gently. “That’s *three* of us.”',
      'read first page|read one page|sneak look|read quickly|peek inside':
        'You lift the cover with one finger. *To whoever has rowed out*, it says. *There is ham.* You let it down again as if it had been asleep.',
      'sniff book|smell book|listen book|kiss book':
        'It does not smell of smoke. It smells of pipe, and a drawer, and faintly, from about the middle, of *violets*.',
      'good work maud|you found it|well done|we did it|case solved|solved it|cracked case|we cracked it|solved case|case closed':
        '“We’ve found a *book*,” says Pryce. “I’d still like to know who’s been sitting in front of it.”',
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
    },
  },
};
