/*
 * Holds the replies a story gives when the player tries something off its main path, as plain data
 * with no logic of its own. Each entry pairs a set of player phrasings, joined by "|" in a single
 * key, with one piece of prose to answer them. The entries sit in two layers: `tale` belongs to
 * the story as a whole, while `scenes` groups others under a scene name, from `opening` through to
 * `last`. The import is type-only, so it vanishes at run time and serves to check the shape of the
 * table.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * One phrase may sit in both layers or in several scenes with a different answer: "hug tobias" is
 * in `tale`, `hand` and `last`. TypeScript rejects a repeated key within one object but compares
 * whole strings, so a phrase shared by two longer keys passes unnoticed; search before adding one.
 * Phrasings mostly drop "the" and "a", and apostrophes are the curly ’, a different character from
 * '. Asterisks mark stressed words. Replies share running numbers: twenty-two names are shouted
 * but the map draws twenty-one, one being missing, and eleven crews and eleven hundred years
 * recur, so change such figures together.
 */
export const mapDrawsBackReactions: StoryReactionsToPlayer = {
  tale: {
    'little boat of its own|boat of its own|draw it little boat|little boat with oars|draw rowing boat|rowing boat|own boat|boat with oars|boat with goat in it':
      'It gets in. It has a goat on its knees, and an oar in each bay. It goes round, and round, quite beautifully; and then it looks up at you. *and who is it TO*, it writes.',
    'draw island with face|draw picture of itself|draw it picture of itself|draw island smiling|draw its portrait|draw portrait of island|draw map picture of itself':
      'You do it from the sea, with a face. For a while nothing happens, as when somebody is alone with a looking-glass. Then there’s one line more, in blue, very faint: it has given itself a *neck*.',
    'turn map over|turn over map|look at back of map|look on back of map|back of map|other side of map|flip map over|see what’s on back|read back of map':
      'On the back it’s all pencil, in a round hand that has been practising. *Dear Ship*, it says. Under that it says *Dear Ship*, eleven times, each a little straighter than the last.',
    'look who is missing|look for missing one|look which of crew is missing|look for which of crew is missing|find who is missing|which is missing in picture|see who is missing':
      'You go along the little rail with a fingernail, name by name. There’s a gap by the pump, as wide as a man. It has been left very tidy. There’s a bucket in it, and the bucket is looking *up*.',
    'hug tobias|put arm round tobias|cuddle tobias|comfort tobias|put arm tobias|hold tobias|squeeze tobias|poor tobias|cheer up tobias':
      'You put an arm round Tobias. He is damp, and ticks slightly, like a watch that has been to sea in the wrong pocket. His left hand pats your back. “That’s not *me*,” says Tobias. “But I agree with it.”',
    'hold bucket|bring tobias bucket|look after tobias|give tobias bucket|get bucket|fetch bucket tobias|rub tobias|pat tobias|stroke tobias':
      'You hold the bucket for Tobias. He thanks you, into it, by name, and asks after your family. It is very good manners, with an echo.',
    'give tobias ginger|give tobias biscuit|feed tobias|give tobias food|give tobias water|give tobias rum|tobias eat|tobias drink|have ginger|have mint tobias':
      '“How *kind*,” says Tobias. He looks at it as one looks at a friend who is leaving on the same boat. He has some. You both wait.',
    'take tobias hand|hold tobias hand|shake tobias hand|tie tobias hand|hold left hand|grab tobias hand|hold wrist|hold tobias wrist|high five tobias|take tobias’s hand|hold tobias’s hand|shake tobias’s hand|tie tobias’s hand|grab tobias’s hand':
      'You take Tobias by the left hand. It turns over, and with one finger draws in your palm the street where you were born. “Did it get the *tree*?” says Tobias.',
    'clean tobias glasses|fix tobias glasses|clean spectacles|take tobias glasses|try on his glasses':
      'You do what can be done for his spectacles with a sleeve and some string. Tobias puts them back on. “Oh, it’s *you*,” he says. He has been calling you Harris.',
    'hug zahra|cuddle zahra|put arms round captain|hug captain|hold zahra|kiss zahra|put arm zahra|squeeze captain|put arm captain':
      'You put your arms round Zahra. There is a great deal of coat, and two pistols, and something that squeaks. “That’s for *emergencies*,” says Zahra, and does not say which of them squeaked.',
    'wear hat|try on hat|put on hat|take captain hat|steal zahra hat|borrow hat|put hat|take hat|steal hat|grab hat':
      'You put on Zahra’s hat. It comes down over your ears, and from inside it you can hear applause. A man whom you have never met asks you for orders.',
    'salute|salute captain|aye aye captain|yes captain|bow captain|bow zahra|at your service':
      'You salute. Zahra gives it back with interest. In the margin a very small you has done it with the wrong hand, and is being nice about it.',
    'toss coin|flip coin|borrow coin|heads or tails':
      'You borrow Zahra’s coin. “Heads,” says Zahra, before it has left your thumb. On the map somebody very small has bet on tails. They will keep on *hoping*.',
    'sing|sing shanty|sing song|hum tune|sing crew|start singing|sing sea song|whistle tune|sing sailors':
      'You sing the one about the girl in Valparaíso. In the margin your mouth is open, and there are notes coming out of it. The third has been crossed out, and put a little higher.',
    'dance|dance hornpipe|dance with zahra|dance with tobias|start dancing|do jig|bust move|dance deck':
      'You dance. Zahra joins in at the second bar with both pistols and no idea of the tune. On the map, afterwards, there is a diagram of your feet, with a query.',
    'tell joke|joke|make them laugh|tell map joke|crack joke|know joke|knock knock joke':
      'You tell the one about the parrot and the bishop. Nobody laughs. Then, in the margin, there is a very small *ha*; and some time later, when it has thought it through, another.',
    'take photo|selfie|take picture|film this|take selfie|selfie crew|selfie captain|selfie map|photo map|snap picture|get phone picture|take pic|pic|snap pic':
      'You take it at arm’s length. It shows you, and the captain’s hat, and, over your shoulder, a faint blue line, in the middle of drawing your ear.',
    'phone someone|call my mum|text my mum|call for help|ring coastguard|check phone|use phone|google it|google map|gps|check signal|phone home':
      'There is no signal. In the margin somebody has drawn you a telephone. It is clear that they have only ever had one *described*. It has a sail.',
    'pull face at map|stick tongue out|make face at map|rude gesture map|tongue map|stick tongue|poke tongue|moon map|middle finger map':
      'You pull a face at the map. In the margin you are already pulling a better one.',
    'praise map|nice drawing|i like your drawing|you draw well|compliment map|good artist|map good|map beautiful|map talented|love map|thank map|kiss map|clever map|well done map':
      'You tell it that it draws beautifully. Nothing moves, anywhere on the map. Then, from left to right, every single wave is gone over again, a little more carefully.',
    'hit map|punch map|kick map|stab map|slap map|hurt map|shake map|poke map':
      'You hit it. *ow*, somebody writes, very small; and then, which is a good deal worse, *sorry*.',
    'pour rum on map|spill rum map|pour water on map|wet map|spill drink|spill rum|pour rum|spill rum on it|pour rum on it':
      'You pour it over the map. It all goes in. After a minute the coastlines have become slightly *jollier*, and one of them is trying to tell another something.',
    'call goat|stroke goat|pet goat|feed goat|whistle for goat|save goat|goat come|look goat|here goat|kiss goat|love goat':
      'You hold your hand out at about the height of a goat. Something breathes on it. Then your cuff has no button.',
    'count crew|count everyone|roll call|call roll|count people|count heads|count men|check crew|count again|count again slowly|count crew slower':
      'You count them. They all hold still for it, with their chins up, as people do for a portrait. You come to the end, and have to go back for yourself.',
    'draw moustache|give captain moustache|draw moustache on zahra|zahra beard|captain beard|draw beard|captain moustache':
      'You do it in the margin, with a burnt match. Zahra puts a hand to her lip, and stops. “Leave it,” says Zahra. “It’s *commanding*.” When you look again it has been rubbed out, with tact.',
    'mutiny|i’m captain now|take over ship|i take command|make me captain|i’m captain|take ship|steal ship|take command':
      '“About *time*,” says Zahra. She hands you the keys, the log, and eleven years of letters from people whom she owes money. You are captain for as long as it takes you to read the first.',
    'message in bottle|write home|send letter home|write postcard':
      'You write it, and cork it, and throw it as far as you can. In the margin it is already washing up on a small blue beach. Somebody has put on their glasses.',
    'i’m seasick|i feel sick|i’m going to be sick|throw up':
      '“Think of a *shelf*,” says Tobias. “An ordinary shelf, in a house. It’s the best that I’ve got. It lasts about a minute.”',
    'i’m scared|i’m frightened|this is creepy|i don’t like this|this scary|this terrifying|so creepy|freaking out|i’m worried|i’m nervous|don’t trust this|don’t like this|creepy|that is creepy|creepy af|this is weird|weird|we’re going to die|going to die':
      '“It does you with your chin *up*,” says Tobias. He shows you, in the margin. “It did that by itself. I’ve been rather leaning on it.”',
    'my dad died|my mum died|i lost someone|my friend died|my gran died|my dog died|my brother died|my wife died|my husband died|my sister died|lost my dad|lost my mum|my friend dead':
      'Zahra takes off her hat. You had not known that it came off. “Say the name,” says Zahra. She says it after you, to the horizon, as one gives a bearing; and nobody says anything else until the wind has had it.',
    'i’m lonely|i have no friends|i miss home|homesick|miss my family|miss my mum|miss my friends|want to go home|i’m far from home':
      '“*Inland*,” says Tobias, and nods. He draws on your cuff a door, and a mat, and a bit of a hedge. It is not your door. But he has drawn it a little open.',
    'play cards|play game|play dice|play i spy|game cards|get cards|i spy':
      'You play for biscuits. Zahra cheats with her left hand, and Tobias’s left hand cheats for *you*. You have never been so well off, or had so little that you wanted to eat.',
    'nice hat|hat amazing|love hat|like hat|great hat|cool hat': '“It’s had *offers*,” says Zahra.',
    'hello map|hi map|wave map|talk to map|good morning map|say hi map':
      '*hello*, it writes. It looks at that. It rubs it out, and does it again, with better *ells*.',
    'laugh|start laughing|haha|giggle|lol':
      'You laugh. It gets rather away from you. In the margin a very small you is holding on to a very small mast, and somebody has had a go at drawing the *noise*.',
    'arms round goat|hug goat|cuddle goat|put my arms round goat|squeeze goat':
      'You put your arms round the place. It is about the right height, and rather warm; and after a moment it *leans*.',
    'sorry map|sorry for staring|apologise to map|say sorry to map|apologise map': '*i was staring FIRST*, it writes.',
    'you faint at everything|tobias faint|man up tobias|pull yourself together tobias|tobias is wimp|tobias you’re weak':
      '“I *don’t* faint,” says Tobias. “I sit down quickly. It’s only that there’s so seldom a chair.”',
    'borrow your back|lean on captain|borrow back to lean on|write on your back|lean on your back':
      'You lean on the red coat, and it leans back. “Higher,” says Zahra. “The left one’s where the *Spaniard* got me.”',
  },
  scenes: {
    opening: {
      'get pencil|find pencil|take pencil|grab pencil|get my pencil|have pencil':
        'There’s a stub of one behind your ear. In the margin a very small you has felt behind theirs as well, and is holding beautifully *still*.',
      'with little hat|little hat|goat hat|hat on goat|give goat hat|goat with hat|draw hat on goat':
        '“It’ll want a *brim*,” says Zahra. “She burns.”',
      'turn map over|look at back of map|look on back|flip map|other side of map':
        'There’s nothing on the back; only, in the middle, a grey smear, as though somebody had leaned there with an *elbow*. It’s still warm.',
      'somebody on island drew it|island drew it|someone on island drew it|island is drawing us|they drew us':
        '“There isn’t anybody *on* it,” says Zahra. “I’ve had the glass on it since dawn. There’s a beach.” She puts the glass down. “It was facing me,” she says.',
      'tobias did you draw this|did you draw any of this':
        '“Only the part where I’m being *sick*,” says Tobias. He looks again. “No,” he says. “It’s done that as well.”',
      'turn round|look behind me|spin round|check behind me|turn around|look shoulder|check shoulder|glance shoulder|look behind':
        'You turn round. There is a rope, and some deck, very clean, in the shape of a goat. “Don’t *look* at it all at once,” says Tobias. “I think it’s shy.”',
      'hold rope|pull rope|follow rope|grab rope|grab lead|pull lead|take rope|tug rope|goat lead|rope goat|goats lead|tie goat':
        'You pull on the rope. There is a small, familiar, bad-tempered pull the other way. Then it remembers itself, and goes slack.',
      'shout for crew|everybody on deck|call crew|wake everyone|tell crew|yell hands|all hands|shout all hands|get crew|gather crew|ring bell':
        'You shout. They all come up, and stand about, patting themselves. “Anybody here feel *rubbed*?” says Zahra. A hand goes up, and is told to put itself down.',
      'hide from map|step away from map|move out of picture|get out of picture|duck frame|step left|leave picture|hide map|move side|dodge map|get out of drawing|jump side':
        'You take a step to the left. In the margin a very small you takes one as well. You do a quick one to the right. It was *waiting* for that.',
      'tie myself to mast|hold on to rail|tie everyone together|hold hands everybody|buddy system|hold hands|hold hands nobody|tie crew|tie me mast|stay together|stick together|link arms|rope round my waist|tie rope round waist|rope waist tobias|tie rope round me':
        'You get a line round the lot of you. In the margin it comes out as a neat bow. “Well, *now* we look like a present,” says Zahra.',
      'count legs|count map again|count drawing|check picture':
        'You count them with a fingernail. Twenty-one. One of them is standing very straight, as if it had heard that there was a vacancy.',
      'don’t tell crew|keep it secret|don’t tell others|don’t tell anyone|keep secret|between us':
        '“They *know*,” says Zahra. “It’s a ship. You can’t change your socks on a ship.” Somewhere forward, twenty people stop whispering.',
      'bleat|baa|make goat noise|bleat like goat|ba|mehh|do goat impression|goat noise':
        'You bleat. It is rather good. There is a silence. From a long way off, and slightly *above*, something bleats back, in a tone of correction.',
      'turn map over|look at back|flip map|other side of map|flip it|turn it over|map back|check back|look underneath map|turn map|flip it over|flip':
        'You turn it over. On the back, very faint, are the undersides of everything: twenty-one pairs of boots, and the keel, and four small neat marks where somebody has been standing still.',
      'lock map away|put map in box|put map in drawer|shut map in cabin|lock map|map drawer|put it box|lock it up|hide map|put it in my pocket':
        '“I did that on Sunday,” says Zahra. “It drew the inside of the drawer. It did the *woodworm*. I felt like a brute.”',
      'poor goat|rip goat|goodbye goat|prayer for goat|sorry goat|rip little goat|goat was good|we will avenge goat|avenge goat|miss goat|moment silence goat':
        'You say a few words for the goat. The bell rings in the middle of them, in the way of somebody who has been asked to wait outside and can hear every word.',
      'this is your fault|whose fault zahra|you lost goat|blame captain|lost goat|your fault|good job captain|nice one captain':
        '“It generally is,” says Zahra. “It saves *time*.” All the same she has picked up the end of the rope, and is holding it as one holds a hand.',
      'taste map|smell map|sniff map|sniff ink|smell ink|smell it|lick it|eat map|bite map|lick map':
        'It smells of rain on a warm step. You get quite close. In the margin your nose is suddenly enormous, and has been given its own compass rose.',
      'good luck with that|i quit|i resign|not my problem|nope|i’m leaving|no way|get lifeboat|i’m off':
        '“There’s a boat,” says Zahra, very fairly, and points. Then you both look at the chart. The boat is there too. There is already somebody in it, waving, and it has your coat on.',
      'search goat|find goat|look for goat|run goat|chase goat|where goat hide':
        'You look in all the places where there would be a goat. There is a bite out of each of them. The last is still moving.',
      'stand still|don’t move|freeze|hold very still|nobody move':
        'You stand quite still. So does everybody in the margin. It goes on for so long that one of them, up by the mast, very slightly, scratches.',
      'ring goat bell|take bell|goat bell|bell pocket|shake bell|pick up bell':
        'You pick up the bell. It has gone on ringing a little, as a chair goes on rocking. In your hand it stops; and it is some time before you can hear, beyond the rail, that another has *started*.',
      'grab goat|catch goat|save goat before it vanishes|take goat|hold goat tight|grab goat before it vanishes|hold goat':
        'You dive. You get the rope, and the bell, and a good double handful of goat; and then you have only the handful. It is still warm. It smells of *hat*.',
      'look at myself on map|look at map me|little me|is he looking at map|tiny me looking|look at me on map|look at tiny me':
        'You are leaning over a map the size of a lentil. On the lentil somebody is leaning. You stop there, as one stops on a stair in the dark that might not be the last.',
      'i’m a drawing|drawing looking at drawing|drawing of me looking|am i drawing|maybe i’m drawing|we’re all drawings':
        '“Don’t *follow* it,” says Tobias. “I got four down, on Sunday. The fourth one looked up.”',
      'magnifying glass|magnifying glass tiny me|use lens|look closer|zoom in|look closer at map':
        'Under the glass it has put in all your buttons. It has even put in the one that came off in March, and, where that was, the *thread*.',
      'fold map|fold up map|fold map up quick|roll up map|close map|roll map':
        'You get it down to about the size of a hymn book. It sighs. All hands on the drawn ship, who are in the crease, have had to sit down.',
      'tobias you’re green|tobias looks green|you look green|tobias looks ill|sit down tobias you’re green|tobias is green':
        '“It’s done me in *colour*,” says Tobias. It has. It is the only green on the whole chart. It must have had to send out for it.',
      'give goat back|give us our goat back|give back goat|want our goat back|return goat|bring back goat':
        '*in a MINUTE*, somebody writes, beside the rubbed place, exactly as one does who has been called in from a garden.',
      'drew my nose wrong|nose wrong|got my hair wrong|doesn’t look like me|that’s not my nose|drew me wrong|drew me ugly':
        'In the margin your nose is taken out. It is tried a little shorter, and then from the side. You find that you have turned your head, to *help*.',
      'leaves out goat|left out goat|forgot goat|draws ship and leaves out goat|forgot to draw goat|didn’t draw goat':
        '“It didn’t leave her out,” says Zahra. “It put her in, and then it had second thoughts. I was *married* to that.”',
      'rub me out|rub me out too|erase me|rub me off map|take me off map':
        '“You’d only be sent back,” says Zahra. “It rubbed out the cook’s *wart*, and he’s had two since.”',
      'look up|look at sky|something looking down|is something looking down|anybody up there|look up at sky':
        'You look up. There is a great deal of sky, and none of it is looking at you, in the manner of people who were, until just now.',
      'map face down|put map face down|face down|check if sun goes out|put it face down':
        'You lay it on its face. The sun stays on. But there is a muffled sort of scratching; and when you lift a corner, it says *is it NIGHT*.',
      'captain good in ink|look good in ink|you look good on map|nice portrait|good likeness|captain you look good':
        '“I’ve been done in oils,” says Zahra, “and on a good many *walls*. Nobody else ever thought to put in the draught.”',
      'name it shout your name|everyone shout your name|shout your name|shout names':
        'They shout. Twenty-two names go off across the water. You count them in. After the last there is a small one, from rather far out, that is only having a *go*.',
      'draw on map now|poke tiny me|tap tiny me|touch tiny me|flick tiny me':
        'You tap yourself on the head, with one fingernail. It is a good second before you feel it.',
    },
    pen: {
      'with little hat|little hat|goat hat|hat on goat|give goat hat|goat with hat|draw hat on goat':
        '“It’ll want a *brim*,” says Zahra. “She burns.”',
      'write who are you|write underneath who are you|write who is there|write what is your name':
        'It has been hoping for that. *the SHORE*, it writes; and then, in case that should seem forward, *who is ASKING*',
      'why map gets tobias wrong|why map gets him wrong|ask why map gets him wrong|what’s wrong with tobias on map':
        '“It draws me *standing up*,” says Tobias wistfully, from the rail.',
      'take pen|grab pen|give me pen|i hold pen|have pen|steal pen|hold pen|snatch pen|pen please|keep pen|keep pen forever|put pen in pocket':
        'You take the pen. It is warm at the end where Tobias wasn’t holding it. The map flattens itself a little, as one does for the doctor.',
      'artist tobias|need artist|he’s artist|you do it|you should do it|tobias you’re artist|give pen to tobias|tobias can draw|he can draw|tobias draw it|pen tobias|tobias draws better':
        '“I do *coasts*,” says Tobias. “I once did a heron. People thought that it was Denmark.”',
      'draw treasure|draw gold|draw money|draw chest of gold|draw diamonds|draw cash|draw pile gold':
        'You draw a chest, with rays coming out. It lands on the deck with a thump. It is full of rays.',
      'draw myself taller|make me taller|draw muscles|make me strong|give me muscles|make me handsome|draw six pack|draw myself|make me thin|make me hot|draw abs|draw my face':
        'You go over your own arms, in the margin, with some generosity. Nothing happens to them. But your sleeves, you notice, have become rather *hopeful*.',
      'draw pizza|draw food|draw cake|draw sandwich|draw burger|draw beer|draw ice cream|draw rum|draw steak|draw snacks':
        'You draw one. It comes up through the grain of the capstan, steaming, and as thin as a hair. Zahra eats it. “*Blue*,” says Zahra.',
      'draw dragon|draw monster|draw kraken|draw shark|draw whale|draw giant squid|draw snake|draw sea monster|draw zombie|draw crocodile|draw lion|draw tiger|draw dinosaur|draw wolf|draw spider':
        'You get as far as the teeth. The map writes *please no*, and then, in case that was rude, *very good teeth*.',
      'draw dog|draw cat|draw parrot|draw another animal|draw chicken':
        'You draw one. It looks up at you out of the margin, and sees who drew it, and sits. It won’t come off the paper. It seems to feel that there has been enough coming and going.',
      'rub something out|erase something|rub out ship|use rubber|erase|erase cloud|rub cloud|erase sea|erase map|erase tobias|erase captain|use eraser|rub it|rub island|rub goat|erase island|rub out captain':
        'You rub, quite gently, with a bit of biscuit. A cloud comes off. Overhead there is a square of very clean sky, and everybody on deck stands a little out from under it.',
      'draw missing sailor|draw missing man|draw crew back|draw missing person|draw sailor|draw crew|draw man|draw missing one|draw someone|draw person|draw girlfriend|draw boyfriend':
        'You would have to know the face. You do your best. “That’s *cook*,” says Zahra. “I’m *here*,” says the cook. You all look at the drawing, and it looks as if it had thought so too.',
      'don’t draw|don’t touch it|bad idea|leave it alone|don’t touch|don’t think touch|don’t do it|don’t mess with it|don’t draw anything':
        '“It’s a *terrible* idea,” says Zahra warmly. She has moved the lamp, so that whoever it is can see what they are doing.',
      'play noughts and crosses|play tic tac toe|play hangman|play game with map|tic tac toe|hangman':
        'You draw the grid, and put a cross in the middle. There is a pause. A nought appears, in a corner. You lose four times. The fifth time it lets you win, and draws you a *very* small cup.',
      'draw heart|draw smiley|draw flower|draw smile|draw star|draw sun|draw smiley face|draw rainbow':
        'You draw it in the corner, where there is room. By the time that the ink is dry there is another one next to it. It has been copied stroke for stroke, with the smudge.',
      'throw pen|throw pen in sea|break pen|snap pen|chuck pen|hide pen|pen overboard|pen sea|burn pen':
        'You throw it over the side. There is no splash. In the margin somebody has put up a very small hand, and *caught* it; and here it is again, behind Tobias’s ear.',
      'write swear word|write rude word|write something rude|draw willy|draw rude':
        'You write a short word. The map considers it. By the time that it is dry it has been put, in a beautiful hand, on a small wet rock to the north, and has its own *soundings*.',
      'draw bigger boat|draw wind|draw ship|draw bridge|sign map|sign name|draw fence|draw arrow|draw arrow home|draw home|draw tree|draw island|draw cloud|draw rain|draw bed|draw chair|draw sword|draw key|draw road|draw moon|colour it in|colour in|colour map|draw going home|draw hat|draw crown|draw umbrella|draw gun':
        'You put it in, with the nib hardly touching. The *Second Opinion* gives a small jump under you, like somebody who has had a cold hand put down their back.',
      'draw hay|draw bowl of hay|draw grass|draw goat food|little bowl of hay|draw carrot':
        'You put it in with care, stalk by stalk. Behind you somebody who is not there begins, with every sign of enjoyment, to *chew*.',
      'looking at us|it’s looking at us|it’s watching us|map is watching|it’s staring at us|staring at me':
        'You all look at it. It looks at the capstan. You have never seen a sheet of paper take such an interest in a *capstan*.',
      'waiting for you|it’s waiting|go on then tobias|it’s waiting for us|map is waiting':
        '“I *know* that it’s waiting,” says Tobias. “It’s ruled me a little line to stand on.”',
      'not angry|we’re not cross|just like our goat|just want our goat|we’re not mad|we’d just like goat':
        'The pen has not touched it. All the same there is writing. *you are a BIT*, it says.',
      'captain should decide|captain decides|it’s her chart|your decision captain|you decide captain|captain choose':
        '“I decided on the *goat*,” says Zahra, “and look.”',
      'can’t draw goats|seen your goats|you can’t draw goats|give me that you can’t draw|your goats are bad':
        '“Those were *sheep*,” says Tobias.',
      'draw door|draw door see who comes out|draw doorway|draw little door':
        'You draw a door, low down on the mainmast. It opens. Nobody comes out; but somebody, from inside, wipes their feet, and looks, and shuts it again with great *tact*.',
      'write sorry|write sorry first|write apology|say sorry in ink':
        '*what for*, it writes. And then, some way off, in the corner, where it must have hoped that you would not look: *oh no was i meant to be CROSS*',
      'draw pen|draw it pen|draw second pen|draw another pen|give it pen|draw a pen for it':
        'It is gone before you have done the nib. For the rest of the evening there is a small neat *tick* against every wave.',
      'what it wants for goat|ask what it wants for goat|trade for goat|swap for goat|ransom|ransom for goat':
        '*could i have the bell as well*, it writes. “No,” says Zahra. The bell, which had got as far as the scuppers, comes back by itself.',
      'draw goat wings|draw wings on goat|goat with wings':
        'You get one wing done. Something goes over the mast, in circles, bleating, and is evidently not in charge of it.',
      'draw clouds away|draw wind arrow|blow on map|blow map|blow on ink':
        'You blow on it, to dry the ink. All twenty-one of you in the margin lose your hats. So does Zahra, who is standing next to you.',
      'write my name|write my name on map|sign it|sign my name|write robin':
        'You sign it. It reads that over, letter by letter, with its whole attention; and then, just underneath, it has a go at signing it *too*.',
    },
    reef: {
      'write who are you|write underneath who are you|write who is there|write what is your name':
        '*you have just been ROUND me*, it writes. Zahra looks back, at the reef. It has its rocks crossed, like somebody’s feet.',
      'drink goat’s water|drink goat water|drink water|drink from goat’s bowl|drink lamp water|i drink it':
        'It’s cold, and there’s mint in it. When you have wiped your mouth there is a second bowl on the rock, a size larger. It has a handle, for somebody with *hands*.',
      'you’re scared because it’s kind|it’s just kind|it’s being kind|it’s kind|it’s friendly':
        '“I know what *they* want, who shoot at one,” says Zahra. “What does one do about somebody who’s thought of the *goat?*”',
      'swim to rock|swim over|jump in and swim|climb on rock':
        'You get there in twelve strokes. There’s a *towel*. It’s drawn, and doesn’t do much; but somebody has thought that you’d be wet.',
      'take lamp|steal lamp|grab lamp|bring lamp aboard|nick lamp|borrow lamp|take bowl|steal bowl|keep bowl|free lamp':
        'You lean out, and have it in your hand. On the rock there is a ring in the salt where it stood, and round the ring, in blue, it says *oh*. You put it back exactly.',
      'leave present|leave biscuit|leave gift|leave something on rock|say thank you|leave apple|leave them something|leave food|leave thank you note|say thanks|thank them|give something back':
        'You leave a biscuit on the rock, on a clean handkerchief. When you look back there is a bite out of it. It is a very *small* bite, such as one takes at somebody else’s house.',
      'blow out lamp|put out lamp|turn off lamp|blow lamp|puff candle|blow light|blow candle|put light out':
        'You blow it out. On the next rock along another one is lit, by somebody who evidently thinks that it was the wind.',
      'shout hello|hello island|shout at island|anybody there|call out|anyone home|yoo hoo|hello there|is anybody there|wave island|shout thanks|hello':
        'You shout. It comes back off the island a good deal later than it should, with the *aitch* put in.',
      'drop anchor|stop ship|slow down|stop here|stop boat|throw anchor|go slowly|wait here':
        'The anchor goes down, and down, and is set on the bottom by something that has been told to be careful with it. “I *felt* that,” says Zahra. “It was tucked in.”',
      'fire cannon|shoot cannon|load guns|shoot island|fire warning shot|fire guns|warning shot|shoot lamp|cannons ready|blow it up':
        'You fire the bow gun at nothing much. It makes a hole in the quiet that you could sail through. On the map the ball goes along on a dotted line, and at the end of it somebody has put out a *cushion*.',
      'take sprig|smell sprig|smell water|what is sprig|sniff bowl|smell bowl|eat sprig|pick sprig|drink it|drink from bowl|taste water|taste it|drink bowl':
        'It is mint. It has been put in upside down, roots to the air, by somebody who was working from a picture.',
      'take zahra hand|hold captain hand|it’s only bowl|don’t be scared captain|comfort zahra|just bowl|just bowl captain|relax captain|hold her hand|it’s okay captain|calm captain|hold hand|don’t be scared|don’t worry captain|take zahra’s hand|hold captain’s hand':
        'You put your hand next to hers on the wheel. “People have wanted me *hanged*,” says Zahra. “Nobody’s ever wanted the goat to have a drink.” She does not move her hand.',
      'use telescope|spyglass|binoculars|look through telescope|grab binoculars|look telescope|look island|get telescope|look ahead':
        'You put the glass to your eye. Beach; palm trees; a gate, for no reason. You go along it twice. The second time the gate has a *welcome* on it, and the paint is running.',
      'climb on rock|jump on rock|get on rock|stand on rock|hop rock|step rock|go on rock|touch rock':
        'You step across. The rock is dry, and has been swept. Somebody has scratched on it how deep the water is, and, under that, what to do if one has forgotten one’s towel.',
      'refill bowl|fill bowl|top up bowl|put water in bowl|pour water|more water bowl|add water|pour rum bowl':
        'You top it up from the ship’s barrel. “That’s *ours*,” says Zahra. “That’s got things in.” You both look at it settling, next to what was there. It seems the least that one can do.',
      'get sword|draw sword|get weapons|arm crew|give men swords|give crew swords|pull sword|ready weapons|prepare fight|man stations|get crew ready|crew ready|prepare crew|be ready|ready crew|everyone stations|battle stations|to your stations':
        'You hand out cutlasses. Twenty people stand at the rail, armed to the teeth, and look at a bowl with a sprig in it. One after another they begin to hold them behind their backs.',
      'sound depth|check depth|measure water|mind rocks|watch out for rocks|watch rocks|careful rocks|mind rock|rocks left|avoid rocks':
        'You swing the lead. Four fathoms; four fathoms; four fathoms. “That’s what I *wrote*,” says Tobias. “On Monday. I made it up.”',
      'white flag|surrender|wave flag|we come in peace':
        'You run up a pillowcase. On the beach, after some scurrying, another goes up. It has been ironed.',
      'full speed|go faster|speed up|hurry': '“I’m not going to *rush* in there,” says Zahra. “It’s laid the table.”',
      'look lamp|check lamp|inspect lamp|examine lamp|look at lamp closely':
        'It is a ship’s lamp. It has been polished, for somebody. On the glass there is the print of one enormous finger, which had wanted to know whether it was *hot*.',
      'that’s sweet|so sweet|someone nice|maybe friendly|thoughtful|kind of them|they’re nice|put out water for goat|aww water goat':
        '“That’s what I *mean*,” says Zahra. “I’ve never been able to shoot back at *thoughtful*.”',
      'turn ship round|turn back|turn around|sail away|go back|turn boat round|get us out of here|reverse':
        'Zahra puts the wheel hard over. The *Second Opinion* goes round like a lady who has left her gloves. In front of you, when she has done, there is a reef, and a lamp, and a bowl.',
      'thank you for water|thanks for water|thank you for lamp|thanks for lamp|thank you for bowl|shout thank you':
        'Nobody answers. But the lamp, which had been an ordinary sort of lamp, has begun to make rather an *effort*.',
      'never had visitors|never had guests|first visitors|doesn’t get visitors|maybe it’s lonely|maybe it’s shy':
        '“My mother never has visitors,” says Zahra, “and she puts out a *dog*.”',
      'feels bad about goat|it’s sorry about goat|it feels guilty|making up for goat|feels bad|it’s guilty':
        '“It might have thought of that before it rubbed her out,” says Zahra. She looks at the bowl. It is really a very nice bowl. “I’ve only ever sent *flowers*,” she says.',
      'bowl of water|it’s only water|just water|only bowl of water|it’s a bowl of water|just bowl of water':
        '“So’s the *sea*,” says Zahra.',
      'tip in bowl|leave tip|coin in bowl|money in bowl|throw coin|drop coin|leave coin|leave money':
        'You drop in a shilling. By the time that you have found the channel there is *change*.',
      'wants goat not us|maybe it wants goat|it only wants goat|wants goat|it’s after goat':
        '“Then it’s got taste,” says Zahra, “and I’m *offended*.”',
      'message in bowl|note in bowl|put message in bowl|float message|write note leave in bowl|paper boat in bowl':
        'You fold it into a boat, and set it on the water. It goes round twice, and in behind the sprig. When it comes out on the other side it has a *crew*.',
      'dated worse|i’ve dated worse|nice monster|so it’s a nice monster|my ex was worse':
        '“I’ve *married* worse,” says Zahra. “And he’d no harbour at all.”',
      'wash socks|wash my socks|wash in bowl|wash my face in bowl|wash socks in it|wash my hands in bowl':
        'You do your socks in it. Nobody says anything. But on the next rock along there is another bowl, and, on a folded cloth, a small piece of *soap*.',
      'draw bowl|draw bowl on map|draw more water|draw water in bowl|bowl on map':
        'You draw one, next to the one that it drew. They look each other over. On the rock, when you turn round, there are two bowls, and both are exactly *half* full.',
      'never been expected|been expected|nobody expects me|anybody ever been expected|expected anywhere':
        '“In *court*,” says Zahra.',
      'footprints|look for footprints|check for footprints|search for tracks|footprints on rock|any footprints on rock':
        'You look for footprints. There is just the one. It is the whole of the rock.',
      'put goat’s bell by bowl|leave bell|bell on rock|leave goat bell|hang bell':
        'You hang the goat’s bell on the lamp, where anybody would see it. It rings once, when there is no wind, as a bell does that is being looked at by somebody who has never *had* one.',
      'warm my hands|warm hands lamp|warm hands|hands round lamp':
        'You lean over, and hold out your hands to the lamp. It burns a bit higher. Then it burns on that side *only*.',
    },
    town: {
      'write we’ll come back|write we’ll be back|we’ll come back|we’ll be back|write thursdays|come back on thursdays|write we’ll come back on thursdays|write we will return|we will return|promise to come back':
        'It’s read through, and then again, with a finger under it. *is that a promise or a WEATHER*, it writes. It doesn’t wait to hear. It has ruled itself a very small calendar, and is colouring in the days.',
      'draw ferry|ferry with bell|draw bell on quay|ferry and bell|draw bell so it can call us|draw ferry and bell':
        'It goes all round your ferry, in blue, to see which end is which. *and does it do that EVERY day*, it writes. It has put on a clean beach.',
      'you with beard|hello you with beard|hey you with beard|you in ruff|hey you|excuse me sir':
        'Eleven men with beards look round. The twelfth, in a ruff, feels his chin. “It was a very small one,” says the man in the ruff, “when we *landed*.”',
      'look through window|look in window|peer through window|look into shop':
        'There’s a room in there with everything in it that one would see from the *street*. On the table is a vase. It has no other side.',
      'ask sailor his name|ask sailor|ask one of sailors his name|talk to sailor|ask man his name':
        '“*Jenks*,” says the sailor. He seems delighted to have it still. “Able seaman. It calls me *Man With Bucket*.” He shows you the bucket. It’s a very good bucket.',
      'they can’t leave|they’re trapped|they’re prisoners|they’re stuck here':
        '“We’re *guests*,” says the man in the ruff. He looks over his shoulder, at the hill. “It’s only that nobody has ever been able to finish saying goodbye.”',
      'crew that came last|ask who was their goat|who was their goat|find last crew':
        '“We’d a cat,” says a boy in oilskins. “It rubbed him out, and then it did him *here*.” On the wall of the inn sits a cat, in ink, washing. “He’s got better at it,” says the boy.',
      'hello everyone|introduce myself|shake hands|say hi to crews|nice to meet you|hi guys|hi everybody|say hello|greet crews|wave crews|greet people|hello sailors|ahoy|hi sailors|shake my hands':
        'You go round, and shake hands. It takes some time. There are forms of it here that have gone out, and one that involves a *herring*.',
      'give them biscuits|share food|hand out biscuits|give man food|feed crews|offer biscuit|give biscuit|give food|offer food|have biscuit|feed them':
        'You hand the biscuits round. Nobody is hungry. They hold them, and turn them over, and pass them on. “*Weevils*,” says the man in the ruff, with his eyes shut. “Oh, that takes me back.”',
      'draw door open|draw handle|draw key|draw door handle|draw doorknob|draw knob|draw doorbell|pick lock':
        'You draw a handle where there was none. It turns. The door opens on a very thorough drawing of the *back* of a door.',
      'stroke cat|pet cat|feed cat|pick up cat|here kitty|pspsps|cat come|love cat':
        'You stroke the cat. It goes flat under your hand, as it would, and purrs on one side only. It has been given five whiskers, and is proud of them.',
      'throw party|start party|play music|dance with crews|have party|play tune|party time|dance them|dance man|teach dance|teach them floss|sing them|have drink':
        'You get three of them clapping. Then a Norseman has a pipe out, and eleven hundred years of people find that they all know the one about the *miller*. When it stops, somebody has drawn bunting, all down the street.',
      'take crews home|room on ship|rescue them|come our ship|come ship|you can leave with us|save them|save crews|take you home|free them|let’s escape|come home with us|come with us|leaving in hour|anyone who wants to come|who wants to come|anyone want come|we’re leaving in hour|join our crew':
        '“We’ve room,” says Zahra. “We’ve a *goat’s* worth of room.” The man in the ruff puts a finger to his lips. Up and down the street, all the ink shutters have come open a crack.',
      'tell him year|tell them year|it’s 2020s|you’re from past|it’s 2026|year 2026|mate it’s 2026|show them phone|show him phone|i’m from future':
        'You tell the man in the ruff what year it is. He takes it well. He counts on his fingers, and then on yours. “Then I’m *late*,” he says, “with the pepper.”',
      'take washing|steal washing|wear washing|take clothes off line|nick shirt|take shirt|steal shirt|washing line|try clothes|steal clothes|shirt line|shirt washing line|clothes washing line':
        'You unpeg a shirt. It is the same size as every other shirt, and has no back. There is a row of very small ones at the end, for whoever might, one day, have had *children*.',
      'fix his hat|swap hats|give man my hat|take his hat|better hat|his hat|give hat|adjust hat|like hat|nice hat':
        'You fold a bit of chart, and put it inside the band. The hat comes up off the nose of the man in the ruff. “There’s a *square*,” he says, looking round it. “Well, I never.”',
      'nice town|compliment town|lovely town|praise town|clap|place lovely|town pretty|place beautiful|love town|it’s beautiful here|thanks for town|thank town':
        'You say, to nobody in particular, that it is a lovely town. All the chimneys begin to smoke. One of them is smoking *tulips*.',
      'sit on quay|have drink at inn|sit on bench|sit with crews|sit bench|sit down|have rest|walk square|have a seat|rest here':
        'You sit down on a bench. It is a moment before you see that it is only the outline of one. You stay as you are. It would be rude to fall off *now*.',
      'draw on wall|write my name on wall|graffiti|i was here|tag wall|write wall|paint wall|scratch wall|spray paint':
        'You write your name on the wall. *thank you*, it says, underneath, in a round hand. You turn back at the corner, and there is a frame round it.',
      'look for someone i know|any relatives|look for my ancestor|anyone from my town':
        'You go from face to face. There is an oarsman with your grandfather’s ears. You both look for somewhere to begin. “*Ears*,” he says at last, and holds out his hand.',
      'nice ruff|steal ruff|touch ruff|take ruff|like ruff|wear ruff':
        '“One can’t see one’s *soup*,” says the man in the ruff. Then he remembers about the soup.',
      'want to live here|live here|stay here|i could live here|i’ll stay':
        '“It’s got a *room* for you,” says the man in the ruff. He points. It has. Somebody is just doing the curtains.',
      'hug sailor|hug man|hug crews|comfort sailor|hug man in ruff|hug everyone':
        'You put your arms round the nearest of them. He smells of tar, and of four hundred years. “*Oof*,” he says; and then, over your shoulder, to the rest: “It’s got a *back*. It goes all the way round.”',
      'break window|smash window|break baker’s window|throw stone window|punch window|elbow through window':
        'You put your elbow through it. It tears. Somebody comes along behind you with a strip of paper, and a good deal of paste, and does not *reproach* anybody.',
      'taste bread|bite bread|eat bread|try bread|eat loaf|lick bread':
        'You get your teeth into a corner. It tastes exactly as a bakery *smells*, from the other side of the street, to somebody who has not been asked in.',
      'smudge wall|rub wall|wet thumb wall|smear wall|rub out wall|smudge wall with spit|rub wall thumb':
        'It comes off on your thumb. In the gap there is a bit of beach, and, very much taken aback, whoever had been holding the wall *up*. A curtain is drawn.',
      'bread looks great|bread looks good|nice bread|well done bread|great bread|lovely bread|good loaf':
        'In the baker’s window there is a second loaf; and a third; and then, as it goes rather to somebody’s head, a *wedding cake*.',
      'bread is flat|bread very flat|tell baker bread flat|bread rubbish|terrible bread|flat bread':
        'By the time that you have finished the sentence the loaf has a shadow. It is on the wrong side. But one can see what it *cost*.',
      'trying so hard|it’s trying so hard|trying its best|bless it|made such an effort|bless it it’s trying':
        '“It did the *drains* first,” says the man in the ruff, rather low. “You’ll not have noticed. Nobody has. We’ve none of us had the heart.”',
      'hang our washing|hang washing|hang my socks|hang up washing|hang our own washing up|peg up socks':
        'You peg out a vest and two socks. By the evening there are a vest and two socks on every line in town, and one of the socks has got your *darn*.',
      'cut door|cut door out|cut out door|cut door with knife|slash door|cut through wall|saw door':
        'You go round it with your knife. It comes away in one piece. Behind it there is another door, drawn a good deal smaller, so as to look further *off*.',
      'draw smoke|draw people|draw baker|draw cat friend|draw horse|draw fountain|draw something for town':
        'You put in something of your own, by the fountain. When you have stood back, a small blue rope goes up around it, and a *notice*, and there is already a queue.',
      'look in shop|go shopping|look at shops|buy something|buy bread|pay baker':
        'You put down your money. It is taken away, and turned over, and looked at for a long time. It comes back with a better *nose* on the king.',
      'ask for drink|order beer|order drink|i want drink|i need a drink|drink at inn':
        'A tankard is handed out to you through the wall. There is a head on it. It is a very *nice* head; it is somebody’s uncle.',
      'read sign|read inn sign|look at sign|street names|read street sign':
        'It says INN. Somebody has been told how one spells it, and has not quite believed that that could be all. There is a second *N*, and then a third, in case of company.',
      'stamp feet|dig hole|dig|dig in ground|look under street|lift paving stone':
        'You lift a corner of the square. It is sand. There is a crab under there, a real one, holding a very small drawing of a *crab*, and looking from the one to the other.',
      'you’re not dead|not dead|should be dead|you should be dead':
        '“No,” says the man in the ruff. He seems to have been hoping that nobody would bring it *up*.',
      'eaten|have any of you eaten|haven’t eaten|eaten in years|eaten in 1000 years':
        '“I’ve still got the one biscuit,” says the man in the ruff. He shows you. It has been sketched so often that it has grown rather *vain*.',
      'excuse me what year do you think|what year|excuse me year':
        '“It’s a *Wednesday*,” says the man in the ruff. “We took a vote.”',
    },
    hand: {
      'write we’ll come back|write we’ll be back|we’ll come back|we’ll be back|write thursdays|come back on thursdays|write we’ll come back on thursdays|write we will return|we will return|promise to come back':
        '*you have not GONE yet*, it writes. It looks at that for some time. Then it goes to the word *back*, and puts a small wall round it, and a gate in the wall.',
      'draw ferry|ferry with bell|draw bell on quay|ferry and bell|draw bell so it can call us|draw ferry and bell':
        'It looks to see who’s on board. It’s nobody, yet. It draws a quay, and on the quay a queue, quite a long one; and then it goes and stands at the *end*.',
      'write timetable|draw timetable|write tuesdays|tuesdays and thursdays|goats half price|write days of week|put times on it':
        'It goes down the column with one blue finger, moving its lips. *and on the days BETWEEN*, it writes.',
      'write i’m sorry|write sorry|say sorry|write we are sorry|apologise':
        'You get the pen for as long as it takes. The ink sinks in. *it is all RIGHT*, it writes. Then the *all* is crossed out. Then, after some time, so is the *right*.',
      'look at drawing|look at picture|look at beach|look closer|study drawing':
        'You bend down to it. The very small figure has its back to you. It’s got knees, and no face; it has never been *close* enough to anybody to see how one goes.',
      'it’s island|it’s the island|island is drawing|it’s lonely|island is lonely':
        '*YES*, writes the hand, so fast that Tobias has to run. Then it seems to think that that was forward. It puts a small neat fence round the word.',
      'who stayed longest|ask who stayed longest|ask hand who stayed':
        '*the goat*, it writes. The nib waits. *she LOOKED at me*',
      'take pen away|grab pen|pull pen|take pen|steal pen|snatch pen|throw pen|hide pen|break pen':
        'You take hold of the pen. It stops at once. It is not holding on to Tobias at all, you find. It is holding on to *you*.',
      'put arm round tobias|sit with tobias|hold wrist|help hold|hug tobias|put arm him|hold tobias|hold his wrist':
        'You get your shoulder under his. He leans, and the pen goes on, and you can feel every letter come through him. “It’s the *T*,” says Tobias. “It’s how hard it does the T.”',
      'draw umbrella|draw coat|give figure umbrella|draw blanket|draw roof|draw brolly|figure brolly|give it umbrella|draw hat|draw sun|draw house|draw fire|stop rain':
        'You find a corner of the paper, and draw an umbrella, and put it over the very small figure. The rain goes round. After a moment the figure moves up, to make room under it for somebody else.',
      'draw someone next to it|draw friend|draw me beside it|sit beside figure|draw me on beach|draw another figure|draw myself|draw person|draw someone|draw people|draw second figure|second figure':
        'You draw yourself, next to it, with your arms round your knees. It does not look. But it has stopped pressing so hard.',
      'touch paper|stroke map|put hand on map|stroke drawing|pat map|hand page|hand paper|touch page|stroke paper|touch it|stroke it|kiss map|hug map|kiss paper|hug it|pat it|put my hand on map':
        'You lay your palm on the wet ink. It is shaking, as a wall does when there is somebody crying in the next room. When you lift your hand it has kept the *shape* of it.',
      'wipe tears|give tobias hankie|dry his eyes|wipe tobias face|have tissue|give tissue|tissue|hankie|wipe eyes|wipe his face':
        'You take off his glasses for him, and dry them, and dry him. “Thank you,” says Tobias. Then the left hand turns round, and holds out its own wet fingers, and waits.',
      'i’m here|we’re here|we came back|not going anywhere|here now|i’m with you|you have us|you’ve got me|you’re not alone|won’t leave|never leave|not leaving you|won’t go|promise visit|we’ll visit|come visit|visit you|visit every year|still here look|write we’re here|write still here|write we’re still here under it':
        '*YES*, it writes. It looks at that for a time. Then, quite small: *for how long is a here*',
      'i’m lonely too|i know how that feels|people leave me too|everyone leaves me|i get lonely|know feeling|same|me too|nobody stays with me|be your friends|we could be friends|your friend|lonely person|lonely myself|be friends':
        'The pen stops in the middle of a letter. Then it draws, on the beach, with nothing said, a second pair of footprints. They begin at the water, and are your size.',
      'it’s ok|there there|don’t cry|it’s all right|it’s okay|shh|poor thing|poor you|poor island|calm down|aww|big wet island|wet island|silly island|you big wet island|you big wet':
        'You say it to Tobias, and to the hand, and to the paper. It is hard to tell which of them nods.',
      'people have to go|they had homes|they had to leave|they didn’t mean it|had families|had family|have homes|people leave|they had to|kidnap people|you kidnapped them|you scared them|had families go':
        '*did they SAY*, it writes. Nobody can answer that. Zahra looks at her boots. She has left nine ports, and always by *night*.',
      'sing to it|hum to it|sing lullaby|sing|lullaby|sing song|hum song':
        'You sing it something low, that you had forgotten you knew. The pen goes along with it, up and down, until what it has drawn is a row of hills.',
      'stop writing|tell it stop|shout stop|please stop|make it stop|stop it|stop hand|make stop|stop':
        '“*Stop*,” you say. It does. There is the nib, split in two, and the paper with the holes in it where the full stops were. Tobias is still breathing in its time.',
      'tell zahra help|ask captain help|do something captain|captain do something|zahra do something|zahra help|captain help':
        'Zahra gets down on one knee, coat and all, till her eyes are level with the pen. “I’m Zahra,” she says. “I go. It’s what’s *wrong* with me.” It draws a line under that, and then no more for a little.',
      'cry|start crying|tears':
        'It comes down your nose, and on to the paper. The pen stops, and draws a cup under the place, very quickly, before the next one.',
      'tell story|read story|bedtime story|tell it joke':
        'You tell it the one about the bear who could not find his hat. The pen keeps still. At the end it writes *and THEN*, and waits.',
      'draw dog|draw cat|draw pet|give it dog|draw it dog|draw goat':
        'You draw it a dog. It isn’t a good dog. The small figure doesn’t look round. But when it has rained for a bit longer one of its arms is *round* something.',
      'wipe forehead|wipe his forehead|mop his brow|he’s sweating|mop forehead':
        'You wipe it. It is not sweat, it is *rain*. It is raining on Tobias and on nobody else. “It’s quite all right,” he says. “It’s only being thorough.”',
      'let it finish|let it write|don’t stop it|let it get it out|let it cry|let it keep writing':
        'You let it. It goes on to the bottom of the sheet, and over the edge, and some way up your sleeve; and each time the *GO* is a little smaller.',
      'it’s kid|not monster|that’s kid|it’s child|just a kid|only child|not monster that’s kid|it’s a baby':
        '*i am eleven HUNDRED*, it writes, at once. And then, since you are all still looking at it: *and a half*',
      'hurting him|you’re hurting him|hurting tobias|let go of him|let go of tobias|let him go':
        'The fingers open, one at a time. They have left a mark on him like the mark of a bracelet. *i was only HOLDING it*, it writes.',
      'won’t go without saying goodbye|say goodbye first|we’ll say goodbye|saying goodbye|not without goodbye':
        '*what is that like*, it writes.',
      'fresh pen|new pen|give it fresh pen|give it new pen|new nib|pen is split|better pen':
        'The hand lays down the old one, and squares it with the edge of the table. It tries the new one on a small *o*. It is the first thing tonight that it has done without pressing.',
      'ask hand its name|hand its name|what is hand called|hand name|what’s your name hand|ask the hand its name|ask the hand name|the hand name':
        '*left*, it writes. You cannot tell whether that is a name, or what happened.',
      'stop shouting|ruined good nib|ruined nib|no need to shout|stop shouting you’ve ruined nib':
        '*I AM NOT*, it writes, in letters two inches high. It looks at them. *i am not*, it writes, in ordinary ones.',
      'hold my hand instead|let it hold my hand|hold my hand|take my hand instead|give it my hand|hold hands with it':
        'The pen goes down. Five inky fingers come round yours, and hold on, just as hard as the letters were. For quite some time it has nothing to *write*.',
      'took goat so we’d stay|why it took goat|took goat to make us stay|took goat so we stay|is that why goat':
        '*i thought that you would come and LOOK for her*, it writes. Nobody can say that you did not.',
      'left at petrol station|i got left behind|they forgot me|left me behind|parents forgot me':
        'You tell it. It draws a very small building, and a very small you outside. It thinks. Then it draws somebody coming back for you, at a *run*.',
      'tobias lonely|he looks lonely|tobias looks lonely|are you lonely tobias|does tobias know how it feels|tobias knows how it feels':
        '“There’s a great deal of *sea* on a map,” says Tobias. “One does the edges, and then one just has to sit there.”',
      'tickle hand|tickle it|tickle tobias|tickle his hand|tickle the hand':
        'The pen skids clean off the beach. It has drawn something like Norway. *DON’T*, it writes, all out of breath; and then, quite small, *again*',
      'draw boat coming|draw ship|draw boat|draw ship coming back|draw us coming back|draw sail':
        'You put a ship on the horizon. The small figure does not get up. It has seen a good many of them *there*. But it has moved its head, so that there would be room.',
      'draw door|draw bed|draw cake|draw present|draw toys|draw ball|draw balloon':
        'You draw it one. It is looked at, and walked round. It is put, very carefully, just above the line where the *tide* comes to.',
    },
    last: {
      'it’s lonely|it is lonely|it’s just lonely|it wants company|poor thing':
        'All along the horizon the paper gives a sort of *hitch*. It’s how somebody breathes who has been told that they needn’t stand up so straight. The pen’s still in your hand.',
      'hug map|hug sky|hug it|hug island|cuddle map':
        'You put your arms round as much as there is. It crackles. Somewhere inland eleven crews fall gently over. It has never been hugged, and doesn’t know when to *stop*; you’ve a small blue wave on your cheek.',
      'take pen|grab pen|accept pen|i’ll do it|i’ll draw|give me pen|take it|i take it|hold my beer|let’s do this|pen please|ok pen':
        'You take it. It is heavier than it was on Tuesday. All over the sky there is a sound like a very large person smoothing their skirt.',
      'give pen to tobias|give pen back|you should do it|you do it':
        '“It’s seen *mine*,” says Tobias. “I’ve been in its ear for a week. It’s you that it keeps looking at.”',
      'wave at sky|hello sky|hello coast|say hi|introduce myself|hiya sky|hi sky|greet sky|hi coast|hi island':
        'You wave. High up, very faint, a headland begins to lift, and thinks that perhaps it wasn’t meant, and scratches its own lighthouse.',
      'touch sky|stroke sky|hug sky|kiss sky|reach up|feel sky|touch paper|pat sky|hand sky|reach sky|kiss paper':
        'You go up on your toes, and put your hand flat on the sky. It is dry, and has a nap. It holds its breath, and so do all the flags.',
      'beautiful coast|you’re beautiful|nice bays|lovely coast|compliment sky|beautiful|gorgeous|you’re lovely|beautiful island|beautiful sky|beautiful bays|look amazing|so pretty|pretty|tell it pretty|wow|wow huge|amazing|incredible':
        'You tell it that you have seen a good many coasts. You say where it comes among them. From end to end the sky goes a very faint *pink*.',
      'i’ll stay|stay with it|i’ll live here|leave me here|i volunteer|stay with you|stay here|live here|be your friend|i’ll keep you company|stay forever|i could stay':
        '*for me*, says the sky. Then, after it has looked at you for some time, kindly, and from all sides: *you would be looking at the SEA*',
      'i can’t draw|i’m bad at drawing|what if i get it wrong|i’m not an artist|rubbish drawing|bad drawing|terrible drawing|can’t draw|not artist|not good drawing|suck drawing|not drawing anything|won’t draw|don’t want draw|not sure can do this|not sure|can’t do this|don’t know if i can':
        '“You should have seen its first *gull*,” says Tobias. “It still won’t talk about it.”',
      'fight sky|attack sky|shoot sky|stab sky|poke hole|shoot it|kill it|stab it|punch sky|attack it|cut sky|fight it|fire cannon':
        'You draw a sword, and hold it up at the whole of the sky. The sky draws one as well, so as to be company, and does not seem to know which end.',
      'hide below|run below|hide under deck|get under table|hide|hide table|run away|hide tobias|duck|take cover|get below|run|run!!!':
        'You get as far as the hatch. It has gone quite dark down there, to be polite. A very small arrow on the ladder says *this way if you are shy*.',
      'name it|give it name|write name on map|name island|call it gerald|name|give name':
        'You say one aloud, to see how it sits. All the bays lean in. “Say it *again*,” says Tobias. “It’s trying to spell it.”',
      'ask crews|let crews decide|let crew vote|ask everyone|ask crew|what crew think|all vote|take vote|people choose for themselves|let people choose|crews choose|let crews choose':
        'You put it to the vote. Eleven crews put up their hands for everything, including a course of action that was only somebody coughing. “*Sailors*,” says Zahra, and goes on holding out what she is holding out.',
      'draw sun|draw heart|draw bird|draw smile|draw flower|draw star|draw door|draw goat|draw smiley|draw fish|draw cat|draw tree|draw hat|draw smile on it|draw flower hat':
        'You try the nib, up in a corner, on something small. The whole coast looks at that. *is that for ME*, it says, and you see how much sky there still is.',
      'hug tobias|hug zahra|hold their hands|group hug|hug everyone|hold hands|hug captain':
        'You get hold of the pair of them. Zahra smells of powder, and Tobias of ginger, and all three of you are shaking at the same speed, like one rather large dog.',
      'sorry lonely|sorry you were alone|say sorry|apologise':
        '*it was only eleven hundred years*, says the sky. It has been brave about it in the first half of the line, and ran out of room.',
      'tell about home|tell my town|tell story|tell it about places i’ve been|places i’ve been|all places|my travels|tell it about world|tell about places':
        'You tell it about a street, and a bus, and a shop that sold only hats. It has stopped leaning. It is *sitting down*, all along the horizon, to listen.',
      'thanks for having us|thank you sky|thank you|thanks|thank you island':
        '*thank you for having ME*, says the sky. It has got that the wrong way round, and is so pleased with it that nobody says so.',
      'big anchor|draw anchor|put anchor on it|anchor it|draw big anchor|big anchor so it feels safe|anchor feels safe':
        'You draw it a good one, with a rope. The coast thanks you. It has on the face that people have for *socks*.',
      'another island|draw another island|island next door|draw it another island|island to talk to|draw second island':
        'You put in a little one, with a palm. *hello*, says the coast to it. It waits. It is only a drawing. It goes on being *polite* to it all the same.',
      'sign my name|sign it|sign name|write my name|autograph|sign my name so it knows':
        'You sign it, down by the horizon. All along the south coast the small bays begin to practise the *capital*.',
      'don’t lean on us|stop leaning|you’re heavy|too heavy|lean back|you’re squashing us':
        '*sorry*, says the sky, and stands up straight. Eleven crews grab their hats. It turns out that it had been keeping off the *wind*.',
      'forgive me|forgive me i’m rubbish|sorry for my drawing|sorry in advance|forgive my drawing':
        '*i have not seen it YET*, says the sky.',
      'follow us like dog|it can follow us|could follow us|like a dog|follow us':
        '“It’d want to be on the *bed*,” says Zahra.',
      'fold sky|fold sky into boat|paper boat|make paper boat|origami|paper plane|fold it':
        'You get hold of a corner. It does its best to help; it has never been *creased* before. What comes out is a hat. It is so delighted with it that nobody says *boat*.',
      'we’ll write|tell it we’ll write|write letters|send letters|send postcards|write to it|we’ll write to you':
        '“One puts *wish you were here*,” says Tobias. The sky does not move for some time. *i have been PUTTING that*, it says.',
      'why me|why me captain|better handwriting|you’ve got better handwriting|why should i do it|why do i have to':
        '“Mine’s on four *confessions*,” says Zahra. “It’d never trust it.”',
      'draw legs|draw feet|give it legs|draw shoes|draw boots':
        'You do it a pair. It looks down at them. You can tell that it had always thought of itself as more of a *lying* person.',
      'buy them drink|buy drink first|buy them drink first|can’t lean on people|can’t just lean on people|get round in':
        'A tray comes down out of the sky. There are twenty-two small glasses, and a saucer. It is all *sea*.',
      'leave goat|let it keep goat|give it goat|leave it goat|leave goat behind|goat can stay':
        '“She’d want that in writing,” says Zahra. It is put in writing. From somewhere deep in the paper comes the sound of a goat, eating the *terms*.',
      'give sky pen|hand pen to sky|let it draw|let sky draw|pen to sky|let it draw itself|you draw it sky':
        'It takes it, between two headlands. It gets as far as one long line, and looks at that, and holds the pen out to you again. *i only know HERE*, it says.',
      'lighthouse|draw lighthouse|put lighthouse|lighthouse so everybody comes':
        'You stand one on the point. It comes on. It goes round as far as you, and stops, and cannot be got to go any *further*.',
      'draw ear|big ear|draw big ear|give it ear|learn to listen':
        'It tries it on the north side, and then on the south. It listens. *one of you is HUMMING*, it says; and it is Zahra, and she stops.',
      'draw eyes|draw face|draw mouth|draw it a face|give it eyes|draw nose':
        'You put in two dots, and a line. It goes and has a look at itself in the *sea*. It is gone for some time. When it comes back it has done something to its hair.',
      'leave it blank|leave blank|draw nothing|not draw anything|hand back blank':
        '*then it is a very GOOD blank*, says the sky, bravely.',
    },
  },
};
