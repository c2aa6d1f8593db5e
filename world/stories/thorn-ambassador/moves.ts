/*
 * Holds the replies a story gives when the player types something off its main path, as plain data
 * with no logic of its own. Phrases that share an answer sit in one key, separated by vertical
 * bars, and the value is the prose shown for them. One group, `tale`, stands apart from any scene,
 * while `scenes` holds further groups under scene names running from `opening` to `last`. Matching
 * typed text to a phrase, and choosing between the two levels, is left to whatever reads the
 * object. The import is type-only, so it is erased on compilation and loads nothing at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The compiler checks this object's shape but not the phrases inside a key, so a mistyped phrase
 * or a stray bar still compiles. For example, `lick pencil|lick my pencil|sharpen pencil|suck
 * pencil` is one property carrying four phrases for one reply. An identical whole key repeated in
 * one group is a compile error, but a single phrase repeated inside two different keys is not.
 * Phrases may recur across groups: `flirt` has one reply in `tale` and another in `acorn`. Keep
 * phrases lower-case with the curly apostrophe, as the existing keys do; a straight one is a
 * different character and makes a different string.
 */
export const thornAmbassadorReactions: StoryReactionsToPlayer = {
  tale: {
    'give acorn|find acorn|here’s acorn|look for acorn|return acorn|give acorn back|bring acorn|offer acorn|acorn from my pocket|acorn out of my pocket|acorn out of my own pocket|put acorn on desk|here’s your acorn|take this acorn':
      'It has fluff on it, and a bit of string. Ashkir bends right down, until they are eye to eye. “She’s a *cousin*,” he says. “She’s asking what you did with the other glove.”',
    'you’ve got my glove|you have my glove|got my glove|you’ve got my glove haven’t you|you kept my glove|you took my glove|give me my glove|give me back my glove|my other glove':
      '“Since the Tuesday,” says Ashkir. He has it inside his coat, on the left, where it’s mossy. He holds it out to you. It would about go on your thumb. “I’ve had a *wren* in it,” he says, “but only in the winters.”',
    'hug ashkir|hug ambassador|put arms ashkir|cuddle ashkir|hug him':
      'You put your arms round Ashkir. Something small and warm moves, just inside his collar, and puts its head out to see who it is. “That’s only the wren,” says Ashkir, not breathing. “Please don’t stop on her account.”',
    'hug nettle|pat nettle|pet nettle|pick up nettle|cuddle nettle|stroke nettle':
      'You pick up Nettle. She bites you, on the thumb, with great care, just where one would put a stamp. “*Received*,” says Nettle.',
    'feed nettle|give nettle biscuit|give nettle pen|give nettle paperclip|nettle hungry|give nettle food':
      'Nettle eats it. She looks at the hand that it came in, and one can see her weighing things up. “*Later*,” says Nettle, to the hand.',
    'hang hat horn|hat horns|hang coat horn|put hat ashkir|hang hat antlers|coat on horns|hang something on horns|coat antlers|hang coat antlers|hat antlers':
      'It is hanging on his left horn before you have thought. He stands perfectly still. “Is it *stopping?*” says Ashkir.',
    'water ashkir|water him|pour water ashkir|give ashkir water|pour water shoe|water shoe':
      'You pour a little into his shoe. He shuts his eyes. You can hear it go up. About half-way something unfolds that was not there at breakfast.',
    'climb ashkir|climb him|climb tree|sit on shoulders|sit on his shoulders|sit on his knee|sit knee|sit on his lap|sit lap':
      'You have one foot on his knee, and a hand on a horn, before it comes home to either of you what you are doing. “There’s a better way up on the *left*,” says Ashkir, rather faintly.',
    'carve initials|carve heart|carve name|carve my name|write name tree|scratch heart':
      '“People do,” says Ashkir. He turns back his cuff. There is a heart there, and an arrow, and *J. + R., 1802*. He looks at it as one does at a vaccination. “She married the other one.”',
    'sing|sing song|sing to plants|sing to chair|hum|start singing':
      'You sing. The chair knows this one, from when it had birds in it. It comes in on the refrain with a long, low creak, and is a little *flat*, and nobody says so.',
    'dance|dance ashkir|start dancing|waltz|dance with him|ask him to dance':
      'You hold out your hand. He has only ever danced with weather. There is rather a lot of north-west in it; but he has you the right way up again before the vase has reached the *floor*.',
    'knock knock|tell joke|joke|crack joke|make laugh':
      '“Knock, knock,” you say. “I do wish that you wouldn’t,” says Ashkir, with a glance at the door. “She’s only just got over the last one.”',
    'draw ashkir|take selfie|selfie|take photo|take picture|paint him|draw portrait|draw him|take pic|pic':
      'You do him on the blotter. You begin with the horns, and run out of blotter. “*How* generous,” says Ashkir. Where the pencil stopped there is already a bud.',
    'phone king|call king|send letter|call my mum|phone someone|text mum|send message|ring for help':
      'You ring for a page. One gets up off the long bill, and comes over, and wants to know whether you would like it *turned*.',
    'burn bill|burn document|light stove|light fire|burn it|burn paper|burn list|set fire to bill':
      'You hold one corner of it to the candle. The candle leans back. “It’s a long time,” says Ashkir, with great interest, “since anybody did that while I was in the *room*.”',
    'prune wallpaper|water wallpaper|smell roses|pick rose|cut rose|trim ivy|water roses|prune roses':
      'You prune the wallpaper a little, over the door, where it has got at the clock. “Thank *you*,” says somebody. It is not Ashkir. You look at Nettle. It is not Nettle, either.',
    'nice horns|like horns|beautiful horns|cool horns|compliment horns|love horns|great antlers':
      '“They’re rather *last* year’s,” says Ashkir. He has turned his head all the same, so that you get the good one.',
    'nettle cute|you’re cute nettle|aww nettle|so cute|nettle adorable|she’s cute|adorable':
      '“*Libel*,” says Nettle. She takes down your name. She gets it wrong, and then, having looked at you again, puts a small flower over the *i*.',
    'my plants die|killed my cactus|i have houseplant|my houseplant died|killed plant|i love plants|i have plants|i’m gardener|i killed a plant|i can’t keep plants alive|i’m vegan|i’m vegetarian|tell him i’m vegan|eat salad|keep cactus alive|can’t keep plants alive|barely keep cactus alive|cactus':
      '“What was its *name?*” says Ashkir. You tell him that it was from a garage. He waits. He has taken off his hat.',
    'hay fever|allergic|achoo|sneeze|allergies|pollen|i’m allergic':
      '“I’m so sorry,” says Ashkir. “That’ll be me. It’s a very *forward* sort of week.” He does up another button, over some catkins.',
    'take his hand|hold his hand|hold hands|touch his hand|touch hand|hand on his shoulder|hold ashkir’s hand|take ashkir’s hand':
      'You take his hand. There is a grain to it. It goes round the thumb, and out along the fingers. You turn over your own, to see. It is the same *drawing*.',
    'open briefcase|look in briefcase|steal briefcase|take briefcase|what’s in briefcase|look briefcase':
      'You undo the catch of Nettle’s briefcase. It is dark in there, and warm, and goes back a long way. Something at the end of it wishes you *well*.',
    'play game|i spy|play cards|play chess|bored|play hide and seek':
      '“Something beginning with *T*,” says Ashkir. It is a tree. So is the next one. He is so pleased, each time, that you have guessed it, that you begin to look out for *different* trees.',
    'i’m cold|freezing|so cold|chilly|need blanket|cold in here|freeze':
      'You say that you are cold. The ivy has a word with the curtain, and the curtain comes over, and puts itself round you. “Flax,” says Ashkir. “They’re a *very* warm-hearted family.”',
    'my dad died|my mum died|i lost someone|my gran died|my friend died|my brother died|my grandad died|my dog died':
      'Ashkir puts down the pen. He asks you where; and you tell him, which churchyard, and by which wall. “There’s a hawthorn there,” says Ashkir. “She talks to everyone. They’ll have had all the *news*.”',
    'i’m lonely|no friends|i feel alone|i’m sad|nobody likes me|i miss home|feel lonely':
      'He moves his chair, until the arm of it is against the arm of yours. “We do it underneath, mostly,” says Ashkir. “One never sees. But I’m told that it’s why nobody falls *over*.”',
    'i’m in love|have crush|i like someone|my boyfriend|my girlfriend|got dumped|broke up|my ex':
      '“Oh, *people*,” says Nettle. Ashkir has leaned forward. He has turned to a clean page, and is holding the pen the wrong way up. “And what did you *say?*” says Ashkir.',
    'smile|smile at him|smile at ashkir|grin|flirt|flirt a little|flirt with him|wink at ashkir':
      'You smile at him. A twig over his left ear puts out four leaves, one after another, like somebody counting up to it. “It’s a *draught*,” says Ashkir.',
    'laugh|start laughing|haha|giggle|lol':
      'You laugh. The sideboard laughs. Nobody had told that sideboard a thing since it was a walnut tree, and it has to have a drawer *shut* for it.',
    'offer tea|pour tea|make tea|give ashkir tea|cup of tea|pour him tea|have tea':
      'You pour him a cup. He looks into it for some time, as one looks into a pram. “Was she *picked?*” says Ashkir. “Or did she fall?”',
    'invite him to supper|ask him to supper|stay for supper|stay for dinner|invite him to dinner|ask him to dinner|come to dinner|join us for supper|want to stay for dinner':
      '“You’ll stay to supper?” you say. He drops his pen. It takes root. “I’ve a whole *page* on what one says to that,” says Ashkir, looking under things. “I did it for the Latin prize.”',
    'objection|i object|objection your honour|object to this|i object to that|overruled|sustained':
      '“*Sustained*,” says Nettle. “You can’t sustain,” says Ashkir. “It’s their objection, and there’s no judge.” “Overruled,” says Nettle. She’s having a *lovely* time.',
    'talk to frog|frog in inkwell|rescue frog|free frog|hello frog|kiss frog|take frog out':
      'You offer the frog a finger. He gets out on to the blotter, and looks at what he has sat on. It was a treaty. It’s a good deal better with the one word *missing*.',
    'invite captain|make friends with nettle|shake nettle’s hand|compliment nettle|you’re good clerk nettle|nettle good job|well done nettle':
      '“I don’t do it for the *thanks*,” says Nettle. She waits. “You could say it again, though. I’d my mouth full.”',
  },
  scenes: {
    opening: {
      'get ready to write|get ready to write it all down|get ready to write it down|write it all down|write it down|take notes|make notes':
        'You have *ACORN, ONE*, at the top of a clean sheet, underlined. “With a *cup*,” says Ashkir. “She was very particular about the cup.”',
      'lick pencil|lick my pencil|sharpen pencil|suck pencil':
        'You lick the pencil. “*Cedar*,” says Ashkir, and he looks out of the window, as one does when people kiss on a platform.',
      'you like me|you fancy me|you quite like me|i think you like me':
        'He can’t lie. He opens his mouth, sees where it’s going, and puts a *treaty* in front of it. The chair has come out in blossom all down the one arm.',
      'look at last page|find last page|read last page|look at end of document':
        'You follow it down the drive, and round the pond. On the last page there’s a heading, in a beautiful hand. *Anything That We Liked*, it says. There’s nothing under it yet.',
      'be charming|flatter him|nice weather|lovely weather|compliment ashkir|how was your journey|small talk|you look nice|charm him':
        'You are charming. You do the weather, and his journey, and his boots. He listens with his head on one side. “That was *very* well done,” says Ashkir. “I’d no idea that it came in parts.”',
      'hello chair|talk chair|pat chair|say sorry chair|apologise chair|stroke chair|thank chair|is chair ok|is the chair ok':
        'You say hello to the chair. You have worked next to it for six years. Ashkir puts his ear to the armrest. “It says that you *hum*,” he says.',
      'another chair|other chair|metal chair|iron chair|get stool|stand up|offer stool|get him different chair|wooden stool':
        'You bring the iron one, from the yard. He looks at it, as one does at somebody else’s dog. “I can *stand*,” says Ashkir, “if it’s no trouble to the carpet.” The carpet seems to be thinking of something meadowy.',
      'follow document|read end|skip to end|read last item|go to end of document|roll up document|see how long|follow bill|follow scroll|follow it|follow it outside|how long is document':
        'You follow it down the passage, and round by the kitchens. The cook has been reading it as it went by. She is at item two hundred, and is crying into a *goose*.',
      'mind your head|mind lamp|careful horns|mind horns|watch your head|duck|careful of the lamp|watch chandelier|watch out chandelier|careful chandelier|careful door':
        '“Mind the lamp,” you say. He minds it. It is the first thing that anybody has said to him in this building that was not in the *memorandum*.',
      'bow|curtsy|curtsey|shake hands|bow politely|bow deeply|bow low|polite bow|shake my hands':
        'You bow. So does he; and then there is a jingle, and he stays down there. It takes four minutes, and Nettle on a filing cabinet, to get him out of the *chandelier*.',
      'call guards|call guard|get help|run away|get the king|call security|run|guards':
        '“They’re outside,” says Nettle. “They’re minding his *coat*.” There is a thud in the passage, and an apology. “It’s got a badger in it.”',
      'only clerk|i’m junior|i’m new|don’t know law|i’m not lawyer|just a clerk|not qualified|i’m just intern|don’t know anything about law':
        '“So was the *acorn*,” says Ashkir, very encouragingly.',
      'long ago|before i was born|three hundred years ago|not my fault|ancient history|too late|wasn’t me|i wasn’t born|don’t owe anything|don’t owe you|years ago get over it|get over it|that was years ago|300 years ago|was 300 years ago|who has time|who has time for this|no time for this':
        '“Yes,” says Ashkir. “It *must* seem a long time, when one’s only going to do it the once.” He blots something, so as not to look at you while he says so.',
      'eat acorn|swallow acorn|throw acorn|smash acorn|put acorn in mouth|steal acorn':
        'You have it as far as your mouth. Nobody moves; and that includes the sideboard. You take it out again, and dry it on your cuff, and put it back with the blunt end *down*.',
      'smell him|sniff|you smell nice|nice smell|smell ashkir|smells good|like your perfume':
        'Rain; and bark; and a rope that somebody had tied there for a swing. It is the tree at the end of a garden that has been sold. You could still find the third *branch* in the dark.',
      'lock door|shut door|close door|shut window|close curtains|keep him here':
        'You shut the door. It comes open. You shut it. “She’d like to *listen*,” says Ashkir. “She says that nobody ever tells her how it comes out.”',
      'not charming|i’m not charming|can’t be charming|i’m terrible at this|worst at charming|i’m awkward|i’m rubbish at small talk|not very charming|not that charming|not charming honest|very bad at charming':
        '“Oh, *good*,” says Ashkir. He lets out a button. “Nor am I. I’d been up since four, doing it to a *post*.”',
      'hide under desk|hide desk|crawl under desk|get under desk|hide':
        'You get in under the desk. It has grown some ferns down there, and a place to sit. After a while Ashkir’s face appears, upside down, with the horns first. “Item the *second?*” he asks, very softly, in case it’s a bad time.',
      'hold scroll|pick up scroll|end of scroll|pick up document|take document|pick up bill':
        'You pick up your end. It is *warm*, and a little way along it is being read by somebody in the next room. He gives it a tug. You give it one back.',
      'pay with apples|pay apples|we can pay with apples|apples|offer apples':
        '“*Apples*,” says Ashkir. He has to write it down twice. “I’d a speech ready,” he says, “about gold, and how one can’t *climb* it.”',
      'hello|hi|good morning|welcome|nice to meet you|welcome palace|hello there|good afternoon':
        '“*Hello*,” says Ashkir. A good many twigs go down, that had been up. He had got himself ready, all the way from the gate, for *Halt*.',
      'sorry acorn|sorry about acorn|apologise acorn|say sorry acorn|i’m sorry':
        '“She’d have said not to *mention* it,” says Ashkir. He blots the line. It has been dry since the red moon.',
      'water chair|give chair water|pour water on chair|water my chair|chair thirsty|feed chair':
        'You tip the carafe over the chair. It goes down without touching the sides. There’s a small, shocking noise, somewhere in the seat. “It begs your pardon,” says Ashkir. “It’s been *upholstered*.”',
      'sit on floor|sit down on floor|sit on carpet|sit on rug|kneel on floor':
        'You sit down on the carpet, so as not to trouble anybody. Ashkir looks at you, and at his chair, and comes to join you. It takes some time. He comes down like a *marquee*.',
      'touch leaves|touch leaf|stroke leaves|feel leaves|can i touch leaves|stroke leaf|pick leaf|touch the chair':
        'You touch one of the leaves, very lightly, on the underside. It’s only the chair’s. It’s Ashkir, all the same, who has lost his *place*.',
      'skip to last item|last item|jump to last item|read last item and total|skip to last item and read total|read total|what’s at bottom|get to the end':
        'You go and look for the end of it. It’s out on the drive. It’s still being *written*: there’s a snail on it, going from left to right, with great care.',
      'very polite|polite for forest|very polite for forest|you’re polite|so polite|such good manners|nice manners|well mannered':
        '“One has to be,” says Ashkir. “When one can’t ever move *away*, one’s terribly careful what one says.”',
      'trip on document|trip over document|trip on paper|fall over paper|stumble|trip over it|trip over rug':
        'You go full length over item eleven. The rug comes up to meet you; the hat stand has you by the elbow. “That was *much* the most charming part,” says Ashkir. “Was it in the orders?”',
      'open window|open window for chair|let in air|fresh air|let air in|open curtains':
        'You open the window. The chair leans right out of it. There’s some waving, from the avenue. “It’s seen its *sister*,” says Ashkir.',
      'wasn’t told to be charming|i just am charming|naturally charming|i’m always charming|i am charming|born charming|charming by nature':
        'You say that you’re like this all the time. Ashkir looks at the carpet, round your shoes. “I’m so sorry,” he says. “One forgets that your people don’t *drop* anything.”',
      'sit him on bucket|metal bucket|sit on bucket|bucket instead|give him bucket|coal bucket|sit on bin':
        'You turn up the coal bucket for him. He sits. His knees are on a level with his ears, and he has never looked so comfortable. “It doesn’t say *anything*,” says Ashkir.',
      'chair was cheap|cheap chair|my chair was cheaper|chair is rubbish|it’s just chair|only chair|ugly chair|old chair':
        '“*Ssh*,” says Ashkir. He has put his hands over both arms of the chair. “It’s under the impression that it was a *wedding* present.”',
      'prune him|trim him|prune ashkir|cut his leaves|trim his hair|give him haircut|prune him a little|cut branch off|clip him':
        'You take a bit off the left side, with the office scissors. He sits bolt upright for it, in the blotter. “Does one talk about one’s *holidays*?” says Ashkir.',
      'coffee on branch|set coffee on branch|cup on branch|put cup on branch|put coffee on chair|hang bag on branch|coffee on new branch|mug on branch':
        'You stand your cup on the new branch. A leaf comes round under it, on account of the *ring*. “It did nine years as a bookcase,” says Ashkir. “They never quite lose it.”',
      'here till i’m dead|be here forever|take forever|take all night|this will take years|take too long|going to take ages|till i die|be here all day':
        '“Oh, long after *that*,” says Ashkir, to put your mind at rest. He has the page here with your grandchildren on it.',
      'read item aloud|read it out|go on then|begin with acorn|item first|let’s start':
        '“*One acorn*,” reads Ashkir. He has put on some spectacles for it. They’re only twigs, and there’s nothing in them. Somebody had told him that it would make people feel more *at home*.',
      'take end of paper|pick up end of document|hold end of paper':
        'You take your end. It’s warm, and the margin has *ants*. “They’re the footnotes,” says Ashkir.',
      'measure document|pace out document|measure paper':
        'A hundred and four feet, out through the hall, and down the steps. A gardener is standing on item six hundred, reading it, with his hat off.',
      'climb onto desk|stand on desk':
        'You get up on the desk. Now you can see him eye to eye. “How *kind*,” says Ashkir. “People generally send for a stool for me to be shorter on.”',
      'move carpet|move good carpet|roll up carpet':
        'You roll up the good carpet. The other one has heard about it, and is trying to look *worn*.',
      'pour him rain|give him rain|pour rain|give him water':
        'You pour him a glass of rain. He holds it to the light. “*Tuesday’s*,” says Ashkir. “From the west. You shouldn’t have.”',
      'who picked up acorn|who took acorn': '“A boy,” says Ashkir, “with a *pocket*. I make no complaint of the boy.”',
      'have you been there|have you been to my gran’s|been to my gran’s': '“One has *cousins*,” says Ashkir.',
      'does your clerk want seat|does nettle want seat|does clerk want chair':
        '“I’ve *got* one,” says Nettle. She’s in your in-tray.',
      'can you prove it': '“I’ve a witness,” says Ashkir. “It’s a *hill*.”',
      'something bit me|ow something bit me':
        '“That was *service*,” says Nettle, with her mouth full. “You’ve been served.”',
      'what would you have done with it|if we’d left it alone':
        '“Nothing,” says Ashkir. He says it as other people say *everything*. “For four hundred years. One does it very well, where I come from.”',
      'why is acorn first|why’s it first|why start with acorn':
        '“It’s the one that was still a *question*,” says Ashkir.',
    },
    acorn: {
      'you wanted to hate me|you hoped to hate me|you wanted to dislike me|you expected to hate me':
        '“I’d prepared a *remark*,” says Ashkir. “For when you were unjust.” He goes through his papers for it. He finds it, and reads it, and eats it. “It would have been such a *good* one,” he says.',
      'look at nettle’s notes|read nettle’s notes|read minutes|look at notes|read her notes':
        '*Item 14, stream: settled, fairly. Item 15, stream: settled, fairly. Client has moved his chair. Item 16: client has moved his chair AGAIN.* She shuts it on your finger.',
      'pet fox|feed fox|let fox in|talk to fox|open window fox|stroke fox|say hello to fox|fox come in|cuddle fox|hug fox|give fox cuddle':
        'You hold a bit of cheese out of the window. The fox takes the cheese, and the saucer, and, after a moment’s thought, the *receipt*.',
      'you’re fair too|thank you|thanks|you’re nice|nice of you|that’s kind|you’re kind|you’re fair|pretty fair yourself|fair yourself|you’re fair yourself|you too|not so bad yourself|you’re not so bad|not bad yourself':
        '“I’m down to be *implacable*,” says Ashkir. He turns the file round, to show you. It has been underlined, twice. “I was, until the jam.”',
      'sit closer|move closer|lean closer|sit next to him|brush hand|touch his arm|scoot closer|move chair closer|scoot chair|scoot my chair|chair next to his|flirt|flirt ashkir|flirt with him|wink|smile at him|i smile at him':
        'You move your chair round, to see the figures better. There are two of you now in the one lot of candlelight. “*Eleven*,” says Ashkir. It is not eleven. Neither of you has looked.',
      'take break|tired|stretch|yawn|i’m tired|so tired|rest|stretch legs|knackered|stop for bit|fall asleep|fall asleep table|exhausted|sleep|continue tomorrow|let’s continue tomorrow|tomorrow':
        'You put your head down on the hillside, for a minute. It is a good soft hillside. When you wake, somebody has gone on with the streams in your own handwriting, and been *scrupulous*.',
      'say sorry forest|apologise|sorry for everything|on behalf of kingdom|say sorry|sorry forest|i’m sorry|apologise for my people':
        'You say that you’re sorry about the hillside. You had only meant to be polite. Ashkir has to get up, and look at a picture of a horse. “That isn’t *on* the list,” he says, with his back to you. “I hadn’t thought that one could ask for it.”',
      'skip items|turn two pages|skip page|cheat|skip ahead|hide page|lose page|skip pages|skip few pages|skip page while not looking':
        '“You’ve turned over two together,” says Ashkir. “I only mention it because the one between is a *hedgehog*, and she’s come in specially.”',
      'check sums|add up|check total|do maths|count jars|recount|check his sums|double check|check maths|double check maths|check the numbers':
        'You go over the column again. He is right to the last jar. At the foot of it, where one would carry, he has carried a *wren’s egg*, and put it in with the next page, where it would be warm.',
      'offer honey|offer cheese|pay in cheese|pay with cake|offer cake|offer wine|pay honey|offer bread|cheese marsh|cheese for marsh':
        '“*Cheese*,” says Nettle, and writes it down. “For a marsh?” She looks at you. She looks at the cheese. She has it out of your hand, and there is nothing to show for it but the *marsh*.',
      'light candle|more candles|light lamp|dark in here':
        'You light another. The moths come in, one after another, and sit down round the edge of the desk. “They’re with the *plaintiff*,” says Ashkir.',
      'toast|cheers|celebrate|have drink|drink to that|raise glass|open wine|celebrate wine|have wine|wine|get wine|let’s celebrate':
        'You find the good bottle, behind the Lesser Claims. He reads the label, and goes quiet, and stands up. “I *knew* him,” says Ashkir, to the glass. “South side of the hill. Very witty.” He drinks it with his eyes shut.',
      'pay with song|pay with story|tell story|pay with kiss|pay with joke|pay with dance|offer song':
        '“It’s been done,” says Ashkir. “It was a very short song, and *everybody* cried, and we lost the whole of the estuary.” But he has put down his pen, and is looking at your mouth.',
      'i win|we’re winning|high five|good game|easy':
        'You hold up your hand. Ashkir looks at it, and at his own. He puts his against it, quite flat, and leaves it there. “For how *long* is it done?” says Ashkir.',
      'more jam|give him jam|eat jam|offer jam|spread jam|taste jam|have some jam|jam on bread|open jam':
        'You push the pot across. He doesn’t know how it’s done. You show him: first the spoon, and then the *tongue*. “And this is legal tender,” says Ashkir, some time afterwards, with his eyes shut.',
      'jam on document|jam on his document|seal with jam|jam seal|jam on paper|call it seal|stamp it with jam':
        'You let fall a good spoonful, at the foot of the page, and put your thumb in it. It’s a very handsome seal. It has already been *contested*, by a wasp.',
      'lick spoon|lick jar|lick my fingers|finger in jam|lick jam off spoon':
        'You lick the spoon. “That was the top of the *hill*,” says Ashkir, rather faintly. You put it back. There’s still a good deal of hill.',
      'shake his hand|shake hands|shake on it|handshake|shake hands with ashkir|shake ashkir’s hand|shake his hand carefully':
        'You shake hands on it. He’s been told about this. He does up, and he does down. Nobody had told him how it *stops*; and you find that you’ve rather forgotten, too.',
      'half price for fox|fox half price|half price fox|cheaper fox|money off fox|less for fox|fox too expensive':
        '“That’s the *reduced* fox,” says Nettle. “It was four foxes, when we came in.” There’s a noise under the window, like somebody who hadn’t been going to say anything.',
      'next item|next one|move on|move to item twelve|item twelve|next item come on|keep going|get on with list|what’s next then':
        '“*One silence*,” reads Ashkir. “It was where the mill is.” You all three try to think what that would have been like. It’s going very well, until Nettle *crunches* something.',
      'blow out candle|blow candle out|snuff candle|put out candle|snuff out candle|candle out':
        'You blow it out. It ought to be dark. There’s a soft green glow, and it’s coming from inside his collar. “It’s only a *fungus*,” says Ashkir wretchedly. “One gets it at parties.”',
      'nettle bit me|she bit me|ow nettle|you bit me|nettle stop biting|stop biting me|get bitten':
        '“That was off the *record*,” says Nettle. She thinks. “D’you want it on the record?” She has her mouth open.',
      'acorn in pot|plant acorn|acorn in inkwell|plant acorn in inkwell|acorn on windowsill|put acorn in pot|pot acorn|put acorn in earth':
        'You put it in with the geranium, and press down the earth. “She asks how long she may *stay*,” says Ashkir. As long as she likes, you say. He looks for somewhere to write that. There isn’t a column.',
      'told you’d be boring|thought you’d be boring|expected you to be boring|you’re not boring|not what i expected|you’re funny|you surprise me':
        '“But I *am* boring,” says Ashkir eagerly. “I’ve a whole talk upon lichen. I’d been keeping it for when you knew me better.”',
      'keep fox|i’ll keep fox|adopt fox|have fox|another jar and keep fox|throw in jar and keep fox|fox is mine|take fox home':
        '“One can’t *keep* him,” says Ashkir. “One can only be put on his round.” Something has already left a glove on the window sill, and gone off with the other.',
      'charming with calculator|fair is charming|just doing my job|it’s just maths|just being fair|only doing my job|fair is just charming|it’s only fair':
        '“Might I *have* that?” says Ashkir. He writes it on his cuff. It comes up again within the hour, as something small and blue.',
      'you’re put out|you’re sulking|don’t be put out|you’re cute|it’s cute|put out is cute|cute when you’re annoyed|are you sulking|you’re grumpy':
        '“I’m not in the *least* put out,” says Ashkir. There’s a very small sound. It’s one leaf. He puts his boot on it, and keeps it there for the whole of the next four streams.',
      'pay with my hair|offer my coat|offer my watch|offer my hat|pay with button|offer button|give him my button':
        '“And you’d be *cold*,” says Ashkir. He turns it over. He enters it, in the end, under *Weather, kindly meant*, and gives you change.',
      'light another candle':
        'You light one, at the far end of the desk. He thanks you. All the same, the chair has moved its *feet*.',
      'give him spoon|push jam across|plum jam':
        'He looks at the spoon on both sides. He takes the jam as one takes an oath. “That’s *Mrs Hobb’s* tree,” says Ashkir. “The one by the wash-house. She sings to it.”',
      'nettle stop eating contract|stop eating contract|don’t eat contract|nettle don’t eat that':
        '“I’m only eating the *exceptions*,” says Nettle.',
      'half my sandwich fox|offer fox sandwich|give fox sandwich':
        'A paw comes up over the sill, takes the ham, and puts back the bread. “That’s him *admitting* it,” says Nettle.',
      'i know fox|i think i know him|i know that fox':
        '“*Everybody* knows him,” says Nettle. “That’s what makes it hard to get a jury.”',
    },
    garden: {
      'throw them in pond|throw in pond|get garden shears|get garden shears throw in pond|take shears throw in pond|garden shears in pond':
        'They go in by the lilies, with a *plop*. You had not known how much noise a garden makes until it lets go of its breath. “Thank you,” says Ashkir. He’s not the only one who says it.',
      'introduce myself|introduce myself to hedge|introduce myself to hedges|introduce myself to each|say my name to hedge|shake hands with hedge|meet hedges':
        'You do it properly, with your name and your department, all along the walk. They’ve only ever been told *Buxus*. The fourth on the left has taken your card.',
      'i went into it|i did go into it|i did go into wood|other glove is in there|that’s where other glove is|where other glove is|when i was six':
        '“You put your *arm* in,” says Ashkir, “up to the shoulder. It came out with nothing on the end.” He is suddenly very busy with a box tree. There’s a bit of green wool showing at his cuff.',
      'put in treaty|item twelve|put it in treaty|add to treaty|write in treaty':
        'Ashkir writes it in, between a well and a wasp. “*No clipping, one year*,” he reads out. All along the walk it’s passed on, and gets longer. By the sundial it’s *ten*.',
      'you can hear them|you hear them|you can talk to them|they talk to you':
        '“They’re not complaining,” says Ashkir. “I’d find it easier. They want to know if they’re *straight*.”',
      'untie rose|cut string|free rose|cut wires|untie roses|pull up stakes|free plants|untie them|free roses|snip string|snip string roses|cut ties':
        'You cut the string of the nearest rose. It stays exactly as it was, like somebody who has had their hat taken off for them. Then, all at once, it sits *down*.',
      'show shed|behind shed|show compost|compost heap|wild corner|show him wild part|show weeds|vegetable patch|look behind shed':
        'You take him round behind the shed. Nobody has ever clipped there: it is all dock, and cow parsley, and a *bath*. His hand comes down at last on something. “Oh,” says Ashkir. “*Hello*.”',
      'look peacock|topiary|peacock|shape hedge|look at topiary|hedge animal|bush shaped|peacock hedge|peacock ugly|peacock hideous|hideous peacock|shaped like chicken|looks like chicken|it’s chicken|this one is chicken':
        '“It’s a peacock,” you say. Ashkir walks all the way round it. It is very well done. It has an eye. “And did it *ask* to be?” says Ashkir.',
      'pick flower|give flower|flower for him|give ashkir flower|flower behind ear|pick him flower|pick a rose':
        'You pick one for him. He takes it in both hands. He looks at it for some time, and tries to be nice. “You’ve brought me its *head*,” says Ashkir.',
      'plant acorn|plant seed|dig hole|plant something|plant tree|plant flower|sow seeds':
        'You make a hole with your thumb, in the middle of the lawn, and put in what you have in your pocket. It is a toffee. Ashkir gets down on his knees, and tucks it in. “One never *knows*,” he says.',
      'take off shoes|take shoes off|barefoot|lie grass|lie down grass|roll grass|walk barefoot|lie down|kick shoes|kick off my shoes|shoes off|take socks off|socks off':
        'You go out on it without your shoes. The lawn has been rolled every Tuesday since your grandfather, and not once been *trodden*. There is a kind of shiver. When you look back there are nine daisies, in the shape of you.',
      'water garden|watering can|turn on fountain|water plants|water hedge|get hose|water flowers|water roses|water the garden':
        'You find the can. The whole border leans over, as people do at a bar. “*One* at a time,” says Ashkir. He has to be quite sharp with a dahlia.',
      'talk to hedge|hug hedge|pat hedge|stroke hedge|touch hedge|whisper hedge|ask hedge|poor hedge|sorry hedge|poor hedges':
        'You put your arm into the yew, up to the shoulder. It is dark in there, and dry, and has *rooms*. Something takes your fingers, very lightly, as a blind man takes a face.',
      'get lost maze|hide hedge|play hide|hide from him|maze|run into maze|hide in hedge':
        'You hide in the maze. You are good at it. After ten minutes the hedge on your left says, in confidence, that he is *behind you*, and has been, and hasn’t liked to say.',
      'call gardener|find pell|fire gardener|shout gardener|talk to gardener|blame gardener|sack gardener':
        'He is behind the sundial, with his cap in his hand. “I always say *sorry*, sir,” says the gardener. “I know,” says Ashkir. “It’s why they let you keep your *thumbs*.” He shakes him by one of them.',
      'ashkir sad|are you ok|comfort ashkir|cheer him up|it’s ok|don’t be sad|pat his back|hand shoulder|my hand on his shoulder|put hand on his shoulder|put my hand on his shoulder':
        'You put your hand on his back, between the shoulders. There is moss there, just to the left, quite deep. You can tell which way he has been standing for all of his life. He had it to the *wall*, when you came in.',
      'swing|push swing|tree swing|sit on swing|go on swing|climb wall':
        'There is a swing, on a bough that has been left on for it. You push him. The horns go up into the leaves, and come down with something new on them each time. “Is there a *purpose?*” calls Ashkir. “*Higher*,” calls Ashkir.',
      'kiss him roses|kiss him|kiss ashkir|kiss under roses':
        'You kiss him, by the sundial. When you’ve both finished it is *June*, as far as the wall. On the other side of that it’s still October, and a robin is standing on the wall itself, looking from the one to the other.',
      'throw shears|throw shears away|bin shears|drop shears|break shears|bury shears':
        'You throw the shears as far as you can. They go into the pond. There’s a short silence; and then, all round the garden, a great many things that had been holding in their *stomachs* stop.',
      'sit grass|sit on grass|sit bench|sit down|sit with him|have picnic|picnic':
        'You sit down on the lawn, and he sits down next to you. The grass takes him by both ankles. It doesn’t mean any harm. It would only like one of them, for once, to *stop*.',
      'splash fountain|jump in fountain|splash him|paddle fountain|drink fountain|go in fountain':
        'You splash him. It runs down his nose, and off the end. He puts out his tongue for it; and then he stands very still, and looks at the fountain, as one does at a *mask*. “We’ve met,” says Ashkir.',
      'dance garden|dance with him|dance on lawn|dance on grass':
        'You dance, on the lawn. There’s a small sign there, which has said *KEEP OFF* since your grandfather. It has turned its back.',
      'garden boring|boring garden|ugly garden|too tidy|hate this garden|it’s boring':
        '“It was told to stand up *straight*,” says Ashkir. “And then nobody came.”',
      'let it grow|let it grow then|stop clipping|never clip again|let it be wood|let hedge grow|leave them alone|stop cutting it|don’t clip it':
        '“Let it, then,” you say. Nothing happens. It has been told a good many things, from about that height. Then, right along at the end, one twig goes up, like a hand at the back of the *class*.',
      'i never asked them|never asked them|should have asked them|nobody asked them|didn’t ask them|we never asked|ask them now':
        '“Ask them *now*,” says Ashkir. You do it. You feel a fool. There’s a hush; and then a long rustling, as of people who’d brought a speech, every day for sixty years, and today of all days have left it at *home*.',
      'let him touch it|you can touch it|touch it you’re allowed|go on touch it|touch it ashkir|hand on hedge|his hand on hedge|hold his hand over hedge|allowed to touch':
        'You take him by the wrist, and lay his hand on it. “I haven’t been *announced*,” says Ashkir. The whole flat top of the hedge comes up under his palm, by about an inch, like a cat.',
      'hole in hedge|push hole in hedge|push through hedge|break through hedge|gap in hedge|walk through hedge|cut hole in hedge':
        'You put your shoulder to the yew, and go through it, and come out backwards. There’s a hole in it now, exactly your shape. A blackbird is already showing another blackbird *round*.',
      'my grandmother was proud|grandmother proud of garden|my gran loved this garden|my grandmother loved it|my gran’s garden|my grandmother planted it|my granny':
        '“She used to come out after dark,” says Ashkir, “with her own hair down, and let down the *honeysuckle*. They’ve never told a soul.”',
      'send gardener home|tell gardener to go home|tell gardener go home|hide gardener|give gardener day off|gardener go home|stop gardener':
        'You tell the gardener that he may go home. He looks along the walk. “It’s only that they’d *worry*, sir,” says the gardener. The nearest box tree has him by the apron string.',
      'you look sad|lost somebody|look like you lost somebody|did you lose someone|you lost someone|who did you lose|you’ve lost someone':
        '“A cousin,” says Ashkir. He nods along the path. “Fourth on the left. They’ve made him into a *spiral*.”',
      'plant wrong thing|plant weed|plant one wrong thing|plant something wild|plant dandelion|plant thistle|wrong thing in middle':
        'You find a dandelion, down by the drain, and put it in the very middle of the lawn. The roses look at it. The roses are seen not to be looking. Somewhere along the border there’s a *giggle*.',
      'i was going to be dancer|going to be dancer|i was going to be|wanted to be dancer|i wanted to be artist|i wanted to be singer|i used to have dreams|i had dreams too':
        'You tell him what you’d been going to be. He doesn’t say that it’s never too late. He can’t. He looks you over, from the shoes up, for quite some time. “They’ve only done the *top*,” says Ashkir.',
      'mess up hedge|mess up one hedge|kick hedge|ruffle hedge|mess hedge with my foot|spoil hedge|scuff hedge|shake hedge':
        'You give the end of it a scuff with your boot. A shudder goes off down the yew walk, as far as the sundial, and comes back. “No, no,” says Ashkir. “That’s *laughing*.”',
      'put up sign|stick sign up|sign do not cut|do not cut|write sign|make sign|hang sign':
        'You write *DO NOT CUT* on a bit of the bill, and hang it on the yew. One can see it being read. After a moment it’s turned round, to be seen from the *house*.',
      'it’s hedge|it’s hedge mate|just hedge|only hedge|it’s just plant|they’re just plants|it’s only bush':
        '“And you’re a *clerk*,” says Ashkir. He says it very warmly. He plainly thinks that the two of you are going to be something.',
      'walk like doctor|you’re like doctor|like doctor on ward|doctor of hedges|hospital for hedges|like hospital':
        '“They say that it’s *nothing*,” says Ashkir. “They all do. They say, have you seen the poor thing at the end?”',
      'dig up smallest one|dig one up|dig up smallest|give him plant|give him hedge|take one home|let him take one home|give it to him to take home|dig up bush':
        'You get the smallest box tree out, with your hands, and give it to him in a handkerchief. He carries it the whole way round the garden, showing it *things*.',
      'let nettle loose|nettle loose on topiary|nettle bite hedge|nettle eat topiary|nettle attack peacock|nettle eat peacock|release nettle':
        'Nettle goes in at the tail of the peacock. There’s a noise like a great many small forks. When she comes out at the other end it’s a *hen*, and looks years younger.',
      'pull weeds|weed garden|cut grass|clip hedge|trim hedge|mow lawn|rake leaves':
        'You’ve bent down to it before you think. There’s a silence, as when somebody has opened the wrong *door* in a hospital. You put your hands in your pockets. Something pats one of them, through the cloth.',
      'hide shears|throw shears in pond|shears in pond':
        'The shears go in with a *plop*. All along the yew walk there’s a sound like a great many people undoing a top button.',
      'plant nettle by door|plant nettle|can i plant her':
        '“Try it,” says Nettle. She’s looking at the bed by the door. She goes on looking at it. “Is that *south*-facing?”',
    },
    axes: {
      'tell captain to go home|tell captain go home|tell them to go home|send them home|go home captain|go home all of you':
        '“I’d be *glad* to,” says the captain. “It’s only the axes. One can’t take them back clean. There’s a man who looks.”',
      'sit under oak|sit down under oak|sit under oak with sandwiches|have lunch under oak|have picnic under oak|sit under tree|eat my lunch|unwrap sandwiches':
        'You sit down between two of the roots, which turn out to have *arms*. Nobody has ever sat down in front of the king’s men. It isn’t in the drill. One or two of them look as if they had been meaning to ask about it.',
      'offer man sandwich|offer man with axe sandwich|offer man with biggest axe sandwich|give man with axe sandwich|offer sandwich|give soldier sandwich|share sandwiches|share my sandwiches|have sandwich|here have sandwich|cheese or ham':
        '“*Cheese*,” says the man with the biggest axe. He has nowhere to put it, so he leans it on the oak, and then himself. The other thirteen have begun to remember what’s in their own pockets. It’s hard to demonstrate, with pickle.',
      'serve them bill|bill for shade|serve them bill for shade|give them bill|charge them for shade|charge for shade':
        '“*Shade*,” says Nettle, who has been waiting for that. “Fourteen men, one hour, *dappled*.” All fourteen step out into the sun.',
      'look in hollow|look in hollow of oak|look into hollow|check hollow|look in oak':
        'There’s a letter in there. It’s in crayon, and three lines long, and it begins *Dear Tree*. It’s in *your* hand. It has been kept dry.',
      'talk to men|speak to men|reason with men|ask men to stop|talk to king’s men':
        '“We’ve had no *breakfast*,” says one of the king’s men. They all look up at it. It’s a good deal bigger than when they were told. “He never said that it’d be *looking*,” says another.',
      'put blanket round it|put blanket round oak|wrap oak in blanket|put coat round oak':
        'It goes about a quarter of the way. The men take off their hats. One can’t, it turns out, hit a thing that has been tucked *in*; not with everybody waiting to see who’ll go first.',
      'help splinter|take out splinter|pull splinter|tweezers|look at splinter|help captain|look at his hand|fix splinter|get splinter out|get splinter|splinter out|remove splinter':
        'You take the captain’s thumb, and get it out with a pen nib. He does not make a sound. “Keep hold of that,” says Ashkir, about the splinter. “She’ll want to know that it was only a *small* piece.”',
      'make tea|give men tea|bring breakfast|offer breakfast|bacon sandwich|feed soldiers|offer tea|bring food|give soldiers food|bacon butty|bring bacon|bring butty|make breakfast|offer bacon':
        'You bring out breakfast. There is nowhere to put down an axe, so as to hold a plate, but against the *oak*. Fourteen of them lean there in a row. The oak looks at them as one does at umbrellas.',
      'steal axe|take axe|hide axes|grab axe|throw axe|break axe|take their axes|burn axes|set fire axes|trip captain|trip him|steal axes|steal their axes|take axes':
        'You take the nearest one by the handle. It is ash. “*Help*,” it says. You would not swear to it. But you are holding it now in quite another way, and so is he.',
      'i’ll mind|i mind for you|mind for him|i mind|i’ll be angry for you|mind for ashkir|i’m allowed to mind|not permitted but i am|you’re not permitted but i am|i am permitted|i’m permitted':
        '“Then *I’ll* mind,” you say. “Would you?” says Ashkir. You mind. You do it out loud, in your shirt sleeves, across the whole of the yard. He watches you with his lips moving, like somebody hearing their own *name* in a foreign town.',
      'nettle bite|nettle attack|set nettle on them|release nettle|nettle get them|bite them|nettle do something|nettle sick|sic nettle|nettle sic them|get them nettle|nettle kill':
        '“On what *grounds?*” says Nettle. You tell her. She thinks it over. She puts down the briefcase, and takes out her teeth, and polishes them, and puts them in again; and the front rank of the king’s men becomes the *second*.',
      'wrong tree|point at other tree|other tree|that one instead|flagpole|not that tree|that one over there|not this tree|different tree':
        '“Not *that* one,” you say, and point. They look at their orders. *One tree, tall.* They are conscientious men. It is the finest felling of a flagpole that anybody there has ever seen.',
      'climb oak|sit in tree|climb tree|climb up tree|live in tree|go up tree|climb up|climb it':
        'You go up it. There is a foothold wherever you want one, and once, you could swear, a moment *after*. From the first fork you can see all fourteen bald spots. “Sir,” says the captain, “there’s a *clerk* in it.”',
      'listen to tree|feel tree|make them feel it|touch tree|put hand on tree|ask them to listen|put your ear|put my hand on tree':
        'You ask the captain to put his ear to it. He has his dignity to think of. He takes off his helmet for it. He is there for some time. “It’s like my *mum’s*,” says the captain. “On a Sunday. When they’ve all gone through.”',
      'shout at captain|yell at captain|shame on you|tell off captain|how dare you|shout at soldiers':
        'You tell him what you think of him. You have it all by heart, from the *complaints*. He stands to attention. “Sub-section four,” says the captain, miserably, along with you.',
      'hold ashkir|comfort ashkir|hand on ashkir|hug him|hug ashkir|stand by ashkir|stand next to ashkir|put arm ashkir':
        'You put your arm through his. It is like putting it through a fence. You can feel how very hard somebody, in there, is being *diplomatic*.',
      'just tree|only tree|let them cut|cut it down|chop it|it’s only tree|who cares|let them do it|just a tree|it’s just tree|just tree guys':
        'You say that it is only a tree. Nobody answers. But behind you, in the east wing, one after another, all the way up to the attics, the *doors* shut.',
      'ring bell|wake king|tell king|go to king|shout for king|get king':
        'You run in under the king’s window, and shout up. It goes up by an inch. “Are they being *impressed?*” says a voice. You look round. Fourteen men and a captain are staring at an oak tree with their mouths open. “*Very*,” you say.',
      'beg them|please don’t|beg captain|plead':
        'You say *please*. You have not got anything to follow it with. The man in front looks at his axe, and then at his boots. “It’s heavy, this,” he says, to nobody, and changes *hands* with it; and changes back.',
      'hug oak|hug the tree|hug tree|lean on oak':
        'You put your arms round as much of it as you can. It isn’t a great deal. You can feel it thinking about you, and it’s in no hurry, and it has got as far as your *ears*.',
      'bribe captain|offer bribe|give captain money|offer money|pay captain|give him money':
        'The captain looks at the coin. He has a wife, and four, and a roof. “I couldn’t *not*,” says the captain wretchedly. “They’ve counted the trees.”',
      'tree is cursed|cursed|tree cursed|it’s haunted|tell them cursed|it’s magic tree':
        '“It’s *cursed*,” you say. Fourteen men look up. Nothing happens. Then one very small acorn comes down, all that way, and bounces off the captain’s helmet, with a *ting*.',
      'punch captain|hit captain|kick captain|attack captain|fight captain|slap captain':
        'You hit the captain. He takes it standing to attention. “Thank you, miss, or sir,” says the captain. “I’ve been wanting *somebody* to, since about six.”',
      'sing to oak|sing tree|sing to tree|sing song oak':
        'You sing to the oak. Fourteen men shift their feet, and look at the sky. In the second verse one of them, who can’t help it, comes in with the *low* part.',
      'ashkir do something|ashkir help|help ashkir stop them|why don’t you do something|use magic ashkir|ashkir stop them':
        '“I *am* doing it,” says Ashkir. You look. There’s nothing. There’s only, in every window box, all round the yard, not one leaf *moving*.',
      'cry|i’m crying|start crying|tears|burst into tears':
        'You cry. The nearest of the men holds out his neckcloth to you. He has to put down his axe for it; and then he can’t, for the life of him, see where he put it.',
      'hug captain|give captain hug|cuddle captain|comfort captain':
        'You put your arms round the captain. It is mostly buckle. “I’ve a *reputation*,” says the captain, over your shoulder. He does not say what it’s for.',
      'put axe down|put that axe down|put down your axes|axes down|drop axe|drop your axes|lower your axes|drop that axe|put them down':
        '“Put that *down*,” you say, in the voice for the third reminder. Fourteen axes go down on the gravel. Then the captain remembers who pays him, and coughs, and they’re all picked up again, by the wrong people.',
      'get off lawn|off lawn|get off grass|get off the lawn|we have treaty|off my lawn|keep off grass|get out of garden':
        'You tell them to get off the lawn. Fourteen large men look down at their boots, and go *scarlet*, and step back on to the path in single file. It’s exactly as near to the oak.',
      'ask men names|ask men their names|ask their names|what are your names|ask soldiers names|learn their names|introduce yourselves':
        'They’re all called Tom, as it turns out; but one of them’s called *Ash*. Nobody had ever thought about it before. He puts his axe behind his back.',
      'cut down your granny|would you cut down your granny|your granny|imagine it was your gran|think of your grandmother|what would your mother say|your gran would be ashamed':
        'One of the men puts up his hand. “Mine’s *under* one,” he says. “She chose it. She used to go and try it, Sundays.” Nobody looks at anybody. A blackbird gets through the whole of its piece.',
      'stand behind me|get behind me|behind me ashkir|stand behind me ambassador|hide behind me|i’ll protect you ashkir|protect ashkir':
        'You step out in front of him. There’s a good deal of him left over, at the top. “I feel *much* safer,” says Ashkir. You both look at the ground. There isn’t a leaf on it.',
      'axes in umbrella stand|put axes away|leave axes at door|axes in stand|hand in your axes|cloakroom for axes|umbrella stand':
        '“Axes in the umbrella stand, gentlemen,” you say. They’ve been well brought up. They queue. The stand has had the first one off its man, and closed over it, before the captain sees what *it’s* made of.',
      'give ashkir axe|hand ambassador axe|hand ambassador my axe|hand ashkir axe|arm ashkir|give ambassador axe':
        'You put one of the axes into his hands. He doesn’t look at the edge. He looks at the handle. “*Margaret?*” says Ashkir.',
      'steal king’s lunch|steal kings lunch|steal lunch|eat king’s lunch|king’s picnic|steal king’s breakfast':
        'You have the lid off the royal hamper. There’s a pie, with a crown on it in pastry. You give it to the man on the end, who has walked from *Thursley*. The demonstration stands easy until he has done the crust.',
      'declare embassy|declare it embassy|it’s embassy|diplomatic immunity|tie sash round trunk|tie ribbon round tree|make tree embassy|this tree is embassy':
        'You tie something round the trunk, and tell them that it’s foreign soil. “It *is* soil,” says the captain, much struck. He makes them all wipe their boots on the way to it.',
      'big brave men|big men against plant|fourteen men against tree|brave men|cowards|bullies|fourteen against one|not so brave now':
        '“It’s a *big* plant,” says the captain. He’s right. The longer that one looks the more there is of it, and the less of them.',
      'jam on axes|jam on axe handles|rub jam|butter axe handles|grease axe handles|jam on handles|glue on axes|honey on axes':
        'You do the handles, one after another, with the good strawberry. Nobody’s so civil as a man who has an axe stuck to both hands, and would like some warm water. It’s the *wasps* who take it further.',
      'there’s bees|bees in it|there’s bees in it|bees in tree|tell them bees|say there are wasps|hornets in tree|wasps in tree|it’s full of bees':
        '“It’s full of *bees*,” you say. It isn’t. There’s a short pause, high up, among the leaves. Then somebody up there, rather self-consciously, begins to hum.',
      'cry ashkir|you can cry|let it out|it’s ok to cry|i’ll say it’s dew|say it’s dew|have cry ashkir':
        '“It only counts as *dew* until seven,” says Ashkir. He looks across at the stable clock. He has four minutes. He uses them.',
      'show permit|ask for permit|show me your permit|permit for axe|let me see your orders|show your orders|see paperwork':
        'The captain goes through all his pockets. He has a permit for a bonfire, and one for a dog. “It’s a very *large* dog,” says the captain, not hopefully.',
      'water oak|give tree water|thank oak|bow to oak|say sorry to oak|apologise to oak|talk to oak|say hello to oak':
        'You say good morning to it. You can hear that going up, from one ring to the next, like a message in a big *office*. It’ll have an answer for you by the spring.',
      'sit there|stay up there|refuse to come down|won’t come down|sit on branch|stay in tree|sleep in tree|not coming down':
        'You settle in the fork. There’s a wood pigeon in the next one, on eggs. She looks you over, for some time, and budges *up*.',
      'older than your pension|three hundred years old lads|it’s three hundred years old':
        '“What *pension*?” says a man at the back. Several axes are leaned on.',
      'offer soldier egg|give soldier egg|offer egg|share breakfast':
        'The soldier takes the egg. He looks round for something to crack it on. He looks at the tree. He puts it, whole, into his *helmet*.',
      'item ten on sleeve|write item ten|each blow is acre':
        '“An *acre*?” says the captain. He’s counting his men, and multiplying. He tells them all to put their hands in their pockets.',
    },
    puddle: {
      'call off bill|call whole bill off|call it off|call it even|we’re even|then we’re even|have lunch every year|lunch every year|have lunch instead':
        '“Then there’s only the *lunch*,” says Ashkir. He has gone back to item one, to see whether there was a time.',
      'you were watching me|you watched me|you followed me|you’ve been watching me':
        '“From a lime tree,” says Ashkir. “I was *in* it. I mean that I was it. One doesn’t like to introduce oneself, like that.” It’s all true. Nothing has fallen off.',
      'count his leaves|count leaves|count ashkir’s leaves':
        'You get to four, and a bud. He has seen your lips move. He stands up a little straighter, and one of the four turns over, to show you its *better* side.',
      'kiss him|kiss ashkir|kiss his cheek|kiss':
        'You kiss him, just on the place that the leaf came off. There is a rustling, all across the floor and out of the door, as four hundred yards of bill try to look the other *way*.',
      'you have crush|you came to see me|you were spying|stalker|you love me|remember me|you remember me|never forgot me|you never forgot me|it was you in hedge|you in hedge|it was you|crush on me|had crush':
        'Another leaf lets go. You both watch it all the way to the carpet. “I hadn’t *said* anything yet,” says Ashkir.',
      'my mother was angry|got told off|ruined stockings|ruined my stockings|mum shouted|i got in trouble|those stockings|mum mad stockings|mum went mad|mum mad|mum angry|telling off for stockings|such telling off|got such telling off':
        '“I *heard*,” says Ashkir. “I was still being the hedge.” He looks at your ankles, with concern, as if it might have been this morning.',
      'make puddle|pour water floor|spill water|empty jug|pour out water|make new puddle|give him puddle|tip water|tip jug floor|tip water jug|tip out water|water on floor':
        'You empty the water jug on the floor. It lies there on the boards, getting its breath. Then it has a ceiling in it, and a lamp; and, from each side, somebody who has bent down to *look*.',
      'find puddle|go to puddle|visit puddle|show me puddle|let’s go see it|look for puddle|go see puddle':
        '“It’s got a *fountain* on,” says Ashkir. “One doesn’t like to drop in.” But he has gone to the window, and moved along, so that you can see where he is not pointing.',
      'say hello beetle':
        '“There you go,” you say. Every leaf that he has got turns *over*. It is like a wood, when the wind has changed.',
      'read drafts|read first draft|other drafts|read other drafts|look drafts|give me drafts|see drafts':
        'You read them in their order. The first is all puddle. The fourth is a puddle, and one stocking. By the ninth there is no *puddle* in it whatever.',
      'i like you too|i like you|feel same|i feel the same|me too|i like him':
        'He has his mouth open to answer. He shuts it, and puts one hand over a good many buttons. “If I say anything at all,” says Ashkir, through his teeth, “there’ll be *pears*.”',
      'don’t remember|i forgot|i don’t remember you|no memory|can’t remember|i was six|don’t remember that|don’t remember at all|not remember':
        '“No,” says Ashkir. “You were *busy*.” He says it with such respect that you look at your own hands. There is a very old green mark, under one of the nails.',
      'nettle leave|tell nettle leave|nettle shh|nettle don’t listen|nettle close ears|send nettle out|nettle go away|nettle give minute|nettle give us minute|nettle go|nettle leave room|ask nettle to leave room|nettle wait outside':
        '“I’m *in* here,” says Nettle, from the briefcase. “I’ve got my fingers in my ears. I’ve got them in up to the *stockings*.”',
      'wait|stay quiet|smile|stay silent|blush|i blush|go red|sweetest thing|that’s sweet|sweetest thing ever|so sweet':
        'You do not say anything. He does not, either. The candle has burned down by the width of a thumb when the beetle on the blotter clears its throat, and says that it had better be *going*.',
      'settle item nine|pay for puddle|how do i pay puddle|pay puddle|what do i owe for puddle|settle it|cross it off':
        'You reach for the pen, to settle it. He has put his hand flat on the page. “I thought that we might leave that one *open*,” says Ashkir.',
      'draw beetle|stroke beetle|name beetle|talk to beetle|hello beetle|hold beetle':
        'You put down a finger. The beetle gets on, without a glance, as one gets on the usual *bus*. It has been in the family, you see, for thirty generations, and they all know the way.',
      'keep leaf|leaf pocket|put leaf in pocket|take leaf|save leaf|pick up leaf':
        'You put the leaf into your pocket book, next to the stamps. It is still there each time that you look. It is only that it has always turned round, so as to be *facing* him.',
      'that’s creepy|kinda creepy|creepy|weird|stalker much|bit weird':
        '“It’s what a *wood* does,” says Ashkir. “One stands there. One isn’t ever told when to stop.” He has put a hand over the beetle’s ears.',
      'that was me|it was me|i was that child|i’m that child|that’s me|i was child|child was me|hey that was me':
        '“*Yes*,” says Ashkir. He straightens the blotter, and the ink, and the window. “I had so hoped that you’d have grown up to be a disappointment.”',
      'kneel in puddle|kneel down again|kneel in puddle again|kneel on floor|kneel down|get on my knees|kneel like then|jump in puddle':
        'You get down on your knees, on the boards. It’s a good deal further than it was. Ashkir has put out a hand, to hold back a branch for you that hasn’t been there for *twenty years*.',
      'give leaf back|give him leaf back|give him leaf|hand him leaf|return leaf|give leaf to ashkir':
        'You hold it out to him. He shuts your fingers over it, one after another, slowly, as if there might be more than five. “It’s *evidence*,” says Ashkir.',
      'look at me|ashkir look at me|look at me not window|turn round ashkir|turn around|stop looking at window|face me':
        '“Look at *me*,” you say. He turns round. Behind him, in the empty window, eleven sparrows sit down in a row, to see how it’s going.',
      'could have said hello|should have said hello|you could have said hello|why didn’t you say hello|could have talked to me|never said hello|say hello then':
        '“I’d *begun*,” says Ashkir. “It’s quite a long word, with us. You were at boarding school before I’d got to the vowel.”',
      'tear up item nine|rip up item nine|tear item nine|tear up page|tear up drafts|rip up drafts|tear up puddle|burn item nine':
        'You tear item nine across. He doesn’t say a word. You put the two halves side by side again, on the desk; and they’ve *taken*. There’s only a sort of knot, at the place.',
      'stick leaf back|stick leaf back on|stick leaf back on with jam|glue leaf back|put leaf back on|leaf with jam|stick it back on|jam on leaf':
        'You press it on to his shoulder again, with a little jam. “Quick,” you say, “say something *true*.” “I like your ears,” says Ashkir. It holds.',
      'fold leaf into document|fold leaf|leaf in document|put leaf in page|press leaf|leaf at item nine|bookmark with leaf|leaf in book':
        'You lay it in at item nine, for a bookmark. It works rather too well. Wherever one opens the thing now, it’s a *puddle*.',
      'owe you one sky|owe you sky|i owe you sky|send me invoice|one sky|invoice for sky|put it on my tab':
        '“*One sky*,” says Ashkir, writing. The pen stops. “With the beetle,” says Ashkir, “or *without*?”',
      'in love since i was|been in love with me|in love with child|you’ve been in love|you’re in love with me|in love with me':
        '“You were *six*,” says Ashkir, deeply shocked. “I thought, what a very good person. I thought so for years. It was only on Tuesday week, over the streams, that it went and put out a *flower*.”',
      'draw puddle|draw sky|draw puddle for him|paint puddle|write about puddle':
        'You do it for him on the blotter, from memory. It’s a ring, and a cloud, and a knee. “The cloud was more to the *left*,” says Ashkir, at once, and goes a dark and beautiful green.',
      'stand at window next to him|stand next to him|go to window':
        'You go and stand at the window. He moves his horns, so that you shall have the view. There’s a road down there, and it’s raining on it, in one place more than in the *others*.',
      'no pudding|i got no pudding|sent to bed without pudding':
        '“It was *plum*,” says Ashkir. “They put it out for the birds.” He looks at his cuffs. “I had some,” he says.',
    },
    last: {
      'you want me|you want me to come|you want me with you|you like me|you love me':
        '“It’s in the *document*,” says Ashkir. He can’t get any further. Every drawer in the desk has quietly come open, and there are primroses in it.',
      'read paper|read document|read it|read sum|look at paper':
        '*One clerk. Freely. Or nothing owed.* The hand shakes on *clerk*. It has gone over *freely* twice. Below that there’s room for a name; and he’s ruled a line, and rubbed it out, so that you shouldn’t feel *pressed*.',
      'glue leaf|tie leaf|sew leaf|tape leaf|hold leaf|stick leaf|put leaf back|catch leaf|pin leaf|sellotape leaf|sellotape|tape it|glue it|fix leaf|staple leaf|staple leaf tree':
        'You take a bit of red tape out of the drawer, and tie the leaf on. It is against some forty regulations. “So *that’s* what it’s for,” says Ashkir. The leaf holds on; in a manner, it makes clear, that is not to be taken as a *precedent*.',
      'blow leaf|blow upwards|fan leaf|blow on it|keep leaf up|blow':
        'You blow. So does Nettle, standing on the ledger, with her cheeks out. The leaf goes up, and looks about it, like a person who has been woken in a *theatre*.',
      'read small print|check small print|read it again|check clauses|small print|nettle read it|read carefully|read contract':
        'You read the small print. There is only one line, and you have to hold it up to your nose. *With sugar, if I remember rightly*, it says.',
      'half clerk|part time|weekends only|two clerks|haggle|only sundays|sundays only|half price|negotiate|bargain|discount|six months each|six months|half year each|half and half|take turns':
        '“*Half* a clerk?” says Nettle. She looks you up and down, and gets out a ruler. “Which?”',
      'nothing owed|no deal|i owe nothing|i refuse|won’t sign|can’t sign|not signing|i don’t want to|choose nothing owed|don’t want to sign|don’t want sign anything|not sign':
        '“Then it’s *settled*,” says Ashkir. He says it perfectly. You both look down. There are eleven leaves on the carpet, and he is trying to stand on them.',
      'need time|need to think|i’m scared|big step|too fast|so sudden|i’m not sure|don’t know|give me minute|scared of commitment|commitment|want to think|want to think about it|think about it':
        '“Of course,” says Ashkir. “One should take an *oak’s* time.” He looks up at what is left of the ash tree. “I could read you some of the streams again,” he says. “There was one that you laughed at.”',
      'bring my cat|my cat|my family|what about my mum|my job|my mother|can i bring my cat|my dog':
        '“I’ve met the cat,” says Ashkir. “I was asked for *references*.”',
      'shut window|close window|stop wind|close door|shut door|block wind|keep wind out|close window wind|shut window wind':
        'You shut the window. The wind stays outside, on the mat. It has known him since he was *that* high, and it can wait.',
      'propose|marry me|marry ashkir|get married|kneel|will you marry me|get on one knee':
        '“Is that the one with the *cake?*” says Ashkir. He has had to sit down. What he has sat down on was a filing cabinet, and it is *oak*, and he is getting confetti.',
      'water tree|water chair|feed tree|water ash tree|hug tree|talk to tree|hug chair':
        'You give the ash tree all that there is in the jug. It was a chair for eighty years, and a bookcase before that. It puts one twig on your sleeve. It had liked the *humming*.',
      'tear up bill|tear paper|rip contract|tear it|rip it up|eat paper|crumple paper|burn paper':
        'You have it by both edges. He does not say anything. He isn’t even *pausing*. You put it down again, on the desk, and go over the crease with your thumb until nobody would know.',
      'ask nettle|nettle help|what do you think nettle|nettle advice|nettle what do i do':
        '“I don’t do *hearts*,” says Nettle. She has got under the desk. There is a sound down there of somebody very small, eating a handkerchief, so as not to have to use it.',
      'cry|i’m crying|start crying|tears':
        'It comes off your chin, and on to the paper, just by the total. Ashkir bends down to it. When he moves his finger there is a snowdrop, in *October*. “I’m so sorry,” he says to you both.',
      'i’m so happy|finally|omg|yay|oh my god|i’m happy|aww|yes finally|omg yes finally|finally yes|about time|yes|yes!!|yes yes yes|thousand times yes|yes thousand times':
        'Somewhere about the ceiling a bud that has been holding itself in since item *four* gives up.',
      'nettle eat contract|nettle eat it|nettle eats contract|feed contract nettle|let nettle eat it':
        '“I’m *saving* myself,” says Nettle. She has one eye on the long bill. It goes out of the door, and she’s looking after it as other people look after a ship.',
      'flip coin|toss coin|heads or tails|toss it|let coin decide':
        '“It’s *copper*,” says Ashkir. “They’ve only ever been asked about the king.” It comes down in the inkwell. There’s a frog in there, and he isn’t saying.',
      'home on sundays|weekend off|weekends off|every other weekend|every other weekend off|come home on sundays|visit on sundays|go home at weekends|home for christmas|visit my family|come back and visit|come home sometimes':
        '“There’s a clause,” says Ashkir. He has laid his sleeve over it. “It’s a *nice* one. I had hoped that you might come on it by yourself, like a mushroom.”',
      'you’re shaking|you’re trembling|your hand is shaking|hand shaking|you’re nervous|stop shaking|don’t be nervous':
        '“It’s only *aspen*,” says Ashkir. “On my mother’s side.” You both look up, at the last leaf. It stays where it is. “Well, it *is*,” says Ashkir.',
      'put it in my pocket|put paper in my pocket|need day|i need day|take it home|sleep on it|let me sleep on it|decide tomorrow|give me day':
        'You put it away in your pocket. “There’s no hurry at *all*,” says Ashkir. Something small and brown comes off his cuff. “There’s some hurry,” says Ashkir.',
      'sit in ash tree|sit in tree|sit on chair|sit in chair|climb ash tree|sit on chair so it remembers me|sit down in chair|sit under tree':
        'You get up into what used to be the visitors’ chair. It’s eleven feet high, and in bark. But there’s one branch just where the *arm* was, and it has kept the place warm for your elbow.',
      'tie leaf with ribbon|leaf with hair ribbon|tie leaf to branch with hair ribbon|hair ribbon|tie leaf with string|tie leaf with shoelace|tie bow on leaf':
        'You do it up to its branch, with a bow. The leaf looks at the bow. “She’d been going to go *quietly*,” says Ashkir. “Now she’ll want to be taken out.”',
      'back of paper|read back of paper|turn paper over|look at back|other side of paper|look at back of paper|flip paper over|hold paper to light':
        'You turn it over. There’s nothing on the back. But he has pressed so hard that you can feel it with your thumb, the wrong way round: your name, and a *comma*, and then a good deal of rubbing out.',
      'asked me to dinner|could have asked me to dinner|just ask me out|could have asked me out|should have asked me to supper|invite me to dinner|ask me on date|just ask me':
        '“*Can* one?” says Ashkir. “Without a bill?” He looks out of the door, along four hundred yards of paper, like somebody at the top of the stairs who has just been shown the lift.',
      'breathe carefully|breathe very carefully|don’t breathe|hold my breath|don’t move|stay very still|breathe quietly|nobody move':
        'You breathe in through your nose, by sips. So does Ashkir. So does Nettle. The clock on the landing *stops*, to be on the safe side.',
      'your handwriting|handwriting is awful|awful handwriting|can’t read your writing|bad handwriting|messy writing|handwriting when you’re nervous':
        '“It’s *ivy*,” says Ashkir. “It does that, when it wants something to hold on to.”',
      'add clause|add clause one puddle shared|one puddle shared|add puddle|share puddle|write in puddle|clause about puddle|one puddle':
        'You put it in, at the foot: *One puddle, shared*. He reads it. He reads it out to Nettle. He reads it, with some difficulty, to the *window*.',
      'dance|dance with him|last dance|dance under leaf|dance with ashkir':
        'You dance, on what there is left of the carpet. He’s very careful about turning: it makes a *wind*. You go round and round, under one leaf, like people carrying something full.',
      'kiss leaf|talk to leaf|beg leaf|ask leaf to stay|please leaf|hang on leaf|come on leaf|don’t fall leaf':
        'You ask the leaf if it would mind. It turns over. It’s red, on that side. “She says, *you’ve had all summer*,” says Ashkir.',
      'hold his hand|take his hand|hold ashkir’s hand|take his shaking hand|steady his hand':
        'You take the hand, and hold it until it’s quiet. It’s got ink on it, and a bud, just at the wrist, shut as tight as a *fist*. You can feel that it’s counting.',
      'hold last leaf|hold leaf on':
        'You hold it on, between two fingers. “That’s *tampering*,” says Nettle. She has got hold of the branch from the other side.',
      'bites less|slightly used clerk|would you mind having me':
        '“I’d have the *window* desk,” says Nettle. She has already moved her stone.',
      'forehead on his sleeve|lean on his sleeve|lean on him':
        'It scratches, and it smells of rain. He’s standing as still as only one sort of person can. There’s a bird coming over, to look into the *matter*.',
    },
  },
};
