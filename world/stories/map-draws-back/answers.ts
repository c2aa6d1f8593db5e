/*
 * Holds prepared replies to questions that a player may ask during a sea story about a map that
 * draws its visitors. The replies are sorted by how widely they apply: to the whole tale, to one
 * of six scenes, or to one of two characters wherever they are. Each key packs several wordings of
 * a question into one string, and its value is the single reply to them. The same question can be
 * present at more than one level with different text, because the facts change as the voyage goes
 * on. It is pure data, with no code that runs.
 */
import type { StoryAnswers } from '../../story';

/**
 * A key is a list of wordings divided by vertical bars, in lower case and without a question mark.
 * Many are cut down to the words that matter: "what is on back of map" has lost its articles, and
 * "how long you captain" in the character lists has lost its verb. Contractions appear next to
 * their long forms, as in "what is on back|what’s on back", and use the curly apostrophe. A new
 * wording should keep to this form, since a straight apostrophe makes a different string.
 */
export const mapDrawsBackAnswers: StoryAnswers = {
  tale: {
    'who does it leave out next|who will it leave out next|who is next|who’s next|who goes next|who does it rub out next|who will it rub out next':
      '“It has begun on the *cook*,” says Tobias. “It’s only his hat, so far.” From the galley comes the sound of somebody looking for a hat.',
    'what is on back|what’s on back|what is on back of map|what’s on back of map':
      '“It’s *private*,” says Tobias, going pink. “I only saw the top. It says *Dear Ship*.”',
    'when did you buy chart|who sold you chart|where did you get chart|from whom did you buy it':
      '“Won it,” says Zahra, “off a man who was very glad to lose. He had no shadow. I thought: well, it’s the islands, people lose all *sorts* of things.”',
    'is ship drawn where we are|is that where we are now|is it drawn where we’ll be|where we are now or where we’ll be':
      '“That’s where we’ll be at *four*,” says Zahra. She has a sail taken in, to see. On the map there is a sail fewer already.',
    'what is on that map|what’s on map in drawing|what is on little map|what’s on that map':
      'There’s a very small ship on it, and somebody on the ship, bending over something. You straighten up. So, a long way above you, does something *else*: you can tell by the light.',
    'who else has seen this|who else knows|who seen map': '“Only the three of us,” says Tobias. “And *it*.”',
    'who lives here|who lives on island|does anybody live here':
      '“Nobody,” says Zahra. “It’s very *tidy*, for nobody.”',
    'who being sick|who is sick|who is throwing up':
      '“I’m *not*,” says Tobias, from over the rail. “I’m looking at the *sea*.”',
    'how many should we be|how many supposed to be|how many crew':
      '“Twenty-two, and the goat,” says Quill. “I signed for every one. I *signed* for the goat.”',
    'when did this start|how long has this happened|when did it begin':
      '“Tuesday,” says Tobias. “It was only the *cook’s hat*. We thought, well, moths.”',
    'are we going to disappear|will we disappear|am i next':
      '“It only takes them when they’re *finished*,” says Tobias. “I’ve left my boots undone. On purpose.”',
    'can i rub something out|can we rub it out|do you have eraser':
      '“I shouldn’t,” says Tobias. “It’s got a rubber, too. It’s got a much *bigger* one.”',
    'can we eat|what food|is there rum': '“There’s rum,” says Zahra. “There’s a biscuit. It’s got a *name*.”',
    'who did you win it from|where did you get map|who gave you map|who bought chart|who bought map':
      '“Won it,” says Zahra, “off a man who was very glad to lose.”',
    'are you scared|are we in danger|should we turn round':
      '“I’ve been shot at,” says Zahra. “I’ve never been *sketched*.”',
    'what does map want|what does it want|why does it draw': '“Somebody to draw *at*,” says Zahra. “I’ve known poets.”',
    'am i on map|where am i on map|is that me':
      'There you are, in the margin, with your head on one side. It has been rather kind about your nose.',
    'did goat fall|did goat jump|is goat dead':
      '“That goat’s been overboard four times,” says Zahra. “She comes back with *fish*.”',
    'is it watching us|can it see us|does map see us':
      '“It’s got my *hat* right,” says Zahra. “From above. I’ve asked the gulls.”',
    'what goat called|goat name|whose goat': '“Admiral,” says Zahra. “She outranks me. It’s the *beard*.”',
    'who is missing|who missing crew|who gone|who is twenty second|who is number twenty two|who is twenty second person':
      '“I’ve had them all shout their names,” says Zahra. “Everybody shouted. That’s what I don’t *like*.”',
    'where is goat|where did goat go|what happened goat':
      'The rope is still warm. Whatever took the goat has undone the knot, and done it up again, rather better.',
    'who drew|who is drawing|who draws map|who made map':
      '“Somebody with time on their hands,” says Zahra. “And a good eye. They’ve got my hat. *Nobody* gets my hat.”',
    'why rubbed out|why did it rub|why is goat gone': '“I’d say that it wanted a closer look at one,” says Zahra.',
    'what is island called|what name island|where island|where are we going':
      '“It’s got no name on it,” says Zahra. “There’s a space for one. Somebody’s ruled a *line*.”',
    'how far|how long till we get there|when do we arrive':
      '“Two days by the log,” says Zahra. “By the chart it’s about an inch and a half, and it’s *leaning*.”',
    'what ship called|why second opinion':
      '“I asked a man in Lisbon if she’d float,” says Zahra. “He said no. So I asked *another* man.”',
    'how many crew|who else on ship|who crew':
      '“Twenty-two,” says Zahra, “and a goat. I’d like to be able to *go on saying that*.”',
    'is it magic|is map alive|is map cursed':
      '“I’ve had a cursed map,” says Zahra. “It was sulky. This one’s only *lonely*, or I’m a bishop.”',
    'where are we|what sea|which ocean': '“Lost,” says Zahra, with enormous relish. “South of anywhere.”',
    'what are you sick|why tobias sick|is tobias ok':
      '“I’ve been sick in *four* oceans,” says Tobias. “They’re all the same. They’re all *up*.”',
    'is there pirates|are you pirate': '“I’m a *captain*,” says Zahra. “It’s the same thing with a better coat.”',
    'what is my job|what do i do here|who am i on ship':
      '“You look where I’m not looking,” says Zahra. “I’ve needed one of those since the reef at Sal.”',
    'how did it know tobias would be sick|how did it know he’d be sick|how does it know he’s sick':
      '“It isn’t a *difficult* guess,” says Tobias, from the rail.',
    'why was goat in it yesterday|why was goat there yesterday|why was goat in it yesterday not today|why today and not yesterday':
      '“Yesterday she was side on,” says Tobias. “I don’t think that it can do them from the *front*.”',
    'was goat important|was goat important to anyone|who loved goat|did anyone love goat|who liked goat':
      '“She’s the only one aboard who’s ever voted *against* me,” says Zahra.',
    'does it bite|does map bite|will it bite me|does map hurt people':
      '“It’s *nibbled*,” says Zahra. She shows you the brim of her hat. It has been done very neatly, and somebody has drawn a hem.',
    'can it read|can map read|does it read|can it hear us|does it understand us':
      'You ask it, in pencil: *yes or no*. It thinks. It puts a ring round the *or*.',
    'what should i do|what should we do|what do i do':
      '“Keep where we can see each other,” says Zahra, “and nobody lean on that *margin*.”',
    'how deep is it|how deep is water':
      '“Nine fathoms,” says Zahra. “I didn’t sound it. It’s *written* there. It’s being helpful.”',
    'is map alive|is it alive': '“It flinched,” says Tobias, “when I took out the *rubber*.”',
    'what happens to people who are rubbed out|where do people go when rubbed out|where did goat go':
      '“They’re not drowned,” says Tobias. “There’d be a *splash*. It draws those very well.”',
    'what is in hold|what are we carrying':
      '“Ship’s biscuit, and eleven barrels of *nails*,” says Zahra. “I won them. I’ve never been asked for one.”',
    'have you ever been lost|are we lost|have you been lost':
      '“Often,” says Zahra. “One meets such interesting *people*.”',
    'how long have we been at sea|how long at sea': '“Forty days,” says Tobias. He has it all down, by *basins*.',
    'why don’t we turn back|can we turn back|why not turn round':
      '“I’ve turned her twice,” says Zahra. “It just draws the island on the *other* side.”',
    'is there land nearby|is there land': '“There is on *that*,” says Zahra. “There wasn’t this morning.”',
    'what does ink taste like': '“Salt,” says Tobias. “I wasn’t going to tell anybody.”',
  },
  scenes: {
    opening: {
      'is someone watching us|is somebody watching us|are we being watched|who is watching us':
        '“It’s got the *freckle* on my ear,” says Tobias. “Nobody’s ever been behind me but the sky.” None of you looks up. You all very much don’t.',
      'can it hurt us|is it dangerous|will it hurt us':
        '“It *rubbed out* a goat,” says Tobias. “On the other hand, it has given her a hat.” You look. On the blank island there’s something very small, with horns, in a hat.',
      'who is twenty-second|who’s twenty-second|which one is missing|who is left out':
        '“The boy in the *crow’s nest*,” says Zahra. You both look up. He waves. “It’s run out of margin,” says Zahra. “I hope that it’s that.”',
      'who rubbed goat out|who rubbed out goat|why rub out goat|why did they rub goat out':
        '“Somebody who wanted a goat,” says Zahra. “They’ve been careful of the *ears*. You don’t take trouble over ears, if it’s spite.”',
      'why did goat stop bleating|why did it stop|why is it quiet|what stopped goat':
        'You turn round. There’s a rope, with a very good knot in it, and no goat. On the deck there are four small damp prints, and the last one’s only an *outline*.',
      'what happens if i do nothing|what if i do nothing|what happens next':
        '“I’ve a feeling that it’s *there* already,” says Tobias. You look. In the margin a very small ship has begun to have a very small reef.',
    },
    pen: {
      'can i talk to it|can we talk to it|can it talk':
        '“One would have to *write*,” says Tobias. He holds out the pen. He’s holding it by the very end.',
      'where are you|where is it|where are you map':
        'You say it to the paper. On the blank island, on the beach, a small blue cross appears. Then, as if that had been rather much, it’s made into a *starfish*.',
      'who are you|who is map|who are you map|who is there|who is drawing':
        'You’ve said it out loud. In the corner of the sheet a small blue *u* appears, and is thought better of. “I believe that one has to *write*,” says Tobias.',
      'what happens if we make mistake|what if we make mistake|what if i make mistake|what happens if i draw it wrong':
        '“One gets it,” says Tobias. “I once gave Denmark an extra *bay*. They’ve been very good about it.”',
      'what does map say|what is on map now|what does it say':
        'There’s a very small goat on it, far out, on the blank island. It’s eating something. By its side is a bowl; and somebody has written, quite small, *good goat*.',
      'what happens if i do nothing|what if i do nothing|what happens if we don’t draw anything|what if we don’t draw':
        '“It’ll go on without us,” says Tobias. “It’s started on my *boots*. It’s doing the laces.”',
      'whose ink is it|what ink is it|is it our ink': '“Ours,” says Tobias, “was *black*.”',
      'is that polite enough|is it polite enough|was that polite':
        '“I’d take out the *we*,” says Zahra. “It’s counted us.”',
      'has map ever moved|did map move|has map moved while you watched|has it ever moved':
        '“It breathed *in*, once,” says Tobias. “I told myself that it was the damp.”',
      'will it take it|will it take apple|does it want apple|did it take apple':
        'When you look again there’s an apple in the margin, very small, and rather better lit. The other one is still there. It’s only that it no longer has a *shadow*.',
      'is it stealing or collecting|is that stealing|is map stealing|is it collecting':
        '“If it goes in a sack, it’s stealing,” says Zahra. “If it goes on a *shelf*, it’s collecting. I’ve done both with the one vase.”',
      'did anyone see that|did anyone else see that|did you see that':
        '“I’m not *looking*,” says Tobias. “I find that it’s the only way not to see.”',
      'why does map get you wrong|what is wrong with you in map|what’s wrong with you in it|why does map always get you wrong':
        '“It draws me *standing up*,” says Tobias wistfully, from the rail.',
      'what happens if you draw goat wrong|what if you draw goat wrong|what if we get goat wrong|what if it’s wrong':
        '“Then we shall have to be very *nice* to it,” says Tobias.',
      'where captain|where is captain|where quill':
        '“*Here*,” says Zahra, behind you both. “I’m not looking. If I look, I’ll have to log it.”',
      'how many legs|how many legs does goat have':
        '“Four,” says Tobias. “I *think* four. One never counts, till there’s a pen.”',
      'whose idea was this|whose idea|who thought of this':
        '“*Mine*,” says Tobias. He seems astonished. “I think that it was mine.”',
      'whose pen|where pen from':
        '“It was in the chart case,” says Tobias. “So was the *ink*. It’s not a colour that one can buy.”',
      'does map mind|will map mind|is map angry':
        'In the margin somebody has drawn a small, polite *throat*. It is being cleared.',
      'who holding pen|who has pen': '“I am,” says Tobias. “I *was* going to put it down.”',
      'what will happen if i draw|can i draw anything|what if i draw':
        '“I shouldn’t do anything with *teeth*,” says Tobias.',
      'what will it want in return|what will it want|what does it cost|what does it want for goat|what is price':
        '“They never say,” says Zahra. “You find it on the *bill*.”',
      'does it like being drawn on|does it tickle|does drawing hurt it|does drawing hurt map|does it like it':
        'You try it with one dot. All the little waves run together into a heap, and run back, and wait for another.',
      'is there enough ink|has pen got enough ink|how much ink|how much ink is left|will pen run out':
        '“It’s been full since *Tuesday*,” says Tobias. “I’ve done two letters home, and Portugal.”',
    },
    reef: {
      'who’s waiting for us|who is waiting for us|who is expecting us':
        '“Somebody who’s been standing at the *window*,” says Zahra. “Look at that lamp. It’s been moved four times, to see where it’s nicest.”',
      'are you afraid|what are you scared of|what are you afraid of|are you scared captain':
        '“That it’s *pleased* to see us,” says Zahra. “I’ve never known what to do with my hands.”',
      'why does it know about goat|how does it know about goat|how does it know':
        '“It’s *got* her,” says Zahra. “It has had her since this morning. And she has told it that she’s thirsty; and it’s *listened*.” She holds the wheel rather hard.',
      'does goat drink|is goat here|is goat back|where is goat':
        'There’s no goat. But the water in the bowl has a ring on it, and then another, as if somebody’s nose had been there just *before* you came.',
      'where is harbour|where’s harbour|where do we go now|is there harbour':
        '“Round that rock,” says Zahra. “It wasn’t there at eight. It’s *still* putting in the steps.”',
      'what does map show now|what does map show|what’s on map':
        'The reef, the channel, the lamp. You, very small, looking at it. And past the last rock a quay, with a great many people’s *cups* set out, and nobody’s hand.',
      'how would you catch ship|what would you do to catch ship|how do you catch ship':
        '“I’d put out a *lamp*,” says Zahra. “And then something for the goat.” She hears it. She takes both hands off the wheel, and puts them back.',
      'what is kindest thing anybody did|what’s kindest thing anyone did to you|what was kindest thing':
        '“A man once *missed* me,” says Zahra, “from four feet. He was an excellent shot.”',
      'how long ago was it put there|when was bowl put there|is there dust in water|how long has bowl been there':
        '“There are still *rings* in it,” says Zahra. They go out, and touch the side. Nobody has breathed on it but you.',
      'what were you expecting|what did you expect':
        '“*Rocks*,” says Zahra. “I like a rock. You know where you are with it. You’re *on* it.”',
      'who put lamp|who put bowl|who left water|why bowl':
        '“Whoever’s got my goat,” says Zahra. “They’ve found out that she’s *thirsty*.”',
      'who lit lamp|who lit the lamp|who left lamp|who put out lamp':
        '“Somebody who’d sat up,” says Zahra. “Look at the *wick*. That’s three nights’ waiting, that is.”',
      'how did it know we were coming|how did it know|how does it know we’re here|how did they know we were coming':
        '“It drew us *arriving*,” says Zahra, “on Tuesday. It’s been ever so patient about the wind.”',
      'how does it know we have goat|how does it know about goat|how does it know we have goat again':
        '“It’s had the lot of us up to the *light*,” says Zahra.',
      'what did you do to them|what did you do to navies|why did they shoot at you|why did navies shoot|what did you do to three navies':
        '“I sold one of them another one’s *charts*,” says Zahra. “They were very good charts. That was what they minded.”',
      'what are you scared of|are you scared that somebody’s kind|why are you scared|why does bowl frighten you|why scared of bowl|what are you scared of that somebody is kind|what scared of somebody kind':
        '“I know what to do about a *gun*,” says Zahra.',
      'is channel still there|is there way back|can we get back out|is way back open|is channel still there behind us':
        'It is. Somebody is going along it after you, putting back the *waves*.',
      'what three|which three|which three navies': '“The third was my *own*,” says Zahra.',
    },
    town: {
      'how do you like bread|how he likes bread|how is bread|how’s bread|what is bread like|what’s bread like|is bread good|do you like bread':
        '“It’s very well *observed*,” says the man in the ruff. He looks in at the baker’s window, as people look at the sea. “One does so hope that he’ll get on to the inside.”',
      'how long have you been here|how long have you been here for|how long are you here|how long you here':
        '“Since the spring,” says the man in the ruff. He looks at your boots, and at what there is left of his own. “It was the spring of a man called *Ethelred*,” he says.',
      'who made all this|who made this|who built this|who built town':
        '“*It* did,” says the man in the ruff. He stamps on the ground, quite kindly. “It does a street whenever somebody says that they’re homesick. We’ve had to stop *saying* so.”',
      'did it kidnap you|did it capture you|are you prisoners|does it keep you here':
        '“It has never laid a *hand* on us,” says the man in the ruff. “It hasn’t got any. It only rains.”',
      'is it lonely|is island lonely|is it sad':
        '“Eleven *hundred* years,” says the man in the ruff. “And it has never once been asked to come to anybody else’s.”',
      'do you want to go home|do you want to leave|would you like to go home':
        '“One’s *missed* one’s tide,” says the man in the ruff. He takes off his hat, and looks into it. “By about four hundred years,” he says.',
      'why are they here|why are they still here|why do they stay|who are these people|who are they':
        '“They’re the ones who came before us,” says Zahra. “That’s Da Silva’s hat. He’s been lost for two hundred *years*.” The hat’s lifted to her.',
      'can they leave|are we stuck|are we going to be stuck here|can we leave|can anybody leave|are we trapped':
        '“The way’s *open*,” says the man in the ruff. “It’s only the weather. It starts to cry about when one gets one’s anchor up. One hasn’t the heart.”',
      'what’s behind doors|what is behind doors|what’s inside houses|what is behind door':
        '“More *door*,” says the man in the ruff. “It has only ever seen the outsides. It did ask me what one keeps in a house. I said, one’s slippers. It’s been very worried about slippers.”',
      'what happened to their ships|where are their ships|what happened to your ship|where is your ship':
        '“She’s in the bay,” says the man in the ruff. There are eleven masts there, all freshly inked. “It goes *over* them, every spring.”',
      'who is oldest|who is oldest here|who was here first|who came first':
        'A man in a skin cap puts up his hand. He came in a *bathtub* of a boat, eleven hundred years ago, with a cow. “He says that it was very shy with him,” says the man in the ruff.',
      'do you get old|do you get old here|do you age|how old are you':
        '“It does one again in the mornings,” says the man in the ruff. “It’s always the *same* morning. I’ve had this cough since Elizabeth.”',
      'what happens if we stay|what if we stay|what happens if i do nothing|what if i do nothing':
        '“You’d be made *so* welcome,” says the man in the ruff. He says it as one speaks of a very large soup. Down on the quay a twelfth mooring post is being put in.',
      'what do you eat|what do you all eat|what do they eat':
        '“There was a *pie*, in the ninth century,” says the man in the ruff. “We still speak of it.”',
      'when did you last have real bread|when did you last eat|when last real bread|when did you last have bread':
        '“Who’s king?” says the man in the ruff. You tell him. “Before *that*,” he says.',
      'do they get older|do you get older|do you age here|does anybody age':
        '“It does us fresh in the *mornings*,” says the man in the ruff. “It’s fond of this one.” He strokes the beard. “I’d meant to shave.”',
      'whose shirts are those|whose washing is it|whose shirts did it draw|has washing got names':
        '“The big one’s mine,” says the man in the ruff. “It’s got the *darn* right. I never could.”',
      'why aren’t you talking|why don’t you talk to each other|why aren’t you talking to each other':
        '“We’ve *had* it,” says the man in the ruff. “It was about fish.”',
      'who tried to go home|which one of you tried to go home|what did it do when you tried to leave|did anyone try to go home':
        '“I did,” says the man in the ruff. “I got as far as the edge. It had drawn me a *packed lunch*.” He looks at his boots. “So one couldn’t, really,” he says.',
      'does anyone live here|who lives here|anybody live here': '“It does,” says Zahra. “Just *it*.”',
      'is bread real|can i eat bread|is it real': 'You bite it. It tastes of the word *bread*.',
      'how long have they been here|why are they here':
        '“Since the spring,” says the man in the ruff. He looks at your boots, and at what there is of his own. “*A* spring.”',
      'who built town|who drew town|why drawn':
        '“It asked what we were used to,” says the man in the ruff. “We said, a baker’s. It’s never *seen* one. It did it from the smell.”',
      'can you leave|why don’t you leave|can we leave':
        '“You try it,” says the man in the ruff. “It cries. It cries, and then there’s weather.”',
      'who is in charge|who is in charge here|who is mayor|who runs town|who is leader':
        '“We take it in turns to be *thanked*,” says the man in the ruff.',
      'have you eaten|have any of you eaten|when did you last eat|aren’t you hungry|what do you eat|have any of you eaten in 1000 years':
        '“There was a gull, once,” says the man in the ruff. “It turned out to be a *seven*.”',
      'have you seen goat|has anyone seen goat|seen goat|where is goat':
        '“It came to *us* about the goat,” says the man in the ruff. “It wanted to know which way up.”',
      'which ship was first|who was first here|who came first|who has been here longest|who was here first':
        '“There’s a gentleman with an oar,” says the man in the ruff, “who says that when he came it was only the *dot*.”',
      'whose washing|whose washing is it|whose clothes|who hung washing':
        '“Nobody’s,” says the man in the ruff. “It thinks that they’re *flags*.”',
      'do you get older|do you get older here|do you age|do you grow old here':
        '“It did me once with a longer beard,” says the man in the ruff. “I asked it not to.”',
      'whose party is it|whose party is this|who is hosting|is there buffet':
        '“*Yours*,” says the man in the ruff. “It has been since it saw the sail. Do say something about the chairs.”',
      'how come you’re not dead|why aren’t you dead|are you dead|are you ghosts|how are you still alive|how come':
        '“It’s never learnt to draw *that*,” says the man in the ruff.',
      'which crew is best looking|who is best looking|which of you is best looking|who is most handsome|which crew is best':
        '“There was a *ballot*,” says the man in the ruff. “The Venetians got in. Nobody’s spoken to them since.”',
      'do they speak same language|what language do you speak|do you speak english|how do you understand each other':
        '“We’d nothing in common but the *weather*,” says the man in the ruff. “It turned out to be plenty.”',
      'what is town called|does town have name|what is name of town|has town got name':
        '“It was *Town*,” says the man in the ruff. “Then it heard about adjectives. It’s *Nice Town*, now.”',
      'where are your ships|where are ships|what happened to your ships|where is your ship':
        '“It’s got them *pressed*,” says the man in the ruff. “In a book.”',
    },
    hand: {
      'do you want us to stay|do you want me to stay|should we stay':
        '*NO*, it writes. The pen goes back, and looks at that. *yes*, it writes, in the rain, where it thinks that it won’t be noticed.',
      'what do you want|what do you need|what would you like':
        '*i want to be the one who GOES*, it writes. It’s a new thought. You can see, by the blot, that it has had to sit down.',
      'what does always go mean|who goes|who always goes|why do they always go':
        '*ships*, it writes. *they come IN and they are NICE and there is a last cup of tea.* It has drawn the cup. It’s drawn it eleven times.',
      'it is island|is it island|is island doing it|it’s shore':
        '*YES*, writes the hand, so fast that Tobias has to run after it. Then it seems to think that that was forward. It puts a small neat fence round the word.',
      'who is drawing|who’s drawing|who has got your hand|who has your hand|whose hand is it|who is doing it':
        '“It isn’t *me*,” says Tobias. “I’ve never done rain.” The hand stops. It writes, very small, at the edge of the beach: *me*; and there’s an arrow, and it points at the whole of the island.',
      'what happens if we go|what if we go|what happens if we leave|what happens if i do nothing|what if we leave':
        'The pen doesn’t answer. It goes on with the rain. It does every drop by itself; and on the deck, round your feet, there’s a *pat*, and another.',
      'what is it drawing now|what is it drawing|what’s it drawing|what is he drawing':
        'A ship. It’s yours. It’s going away, and gets smaller each time; it has drawn it eleven times. Then it goes back to the beach, and gives the small figure a *hat*, so that it has something to wave.',
      'when do we sail|when do we have to sail|when do we leave|are we leaving':
        '“Nobody *said* sail,” says Zahra, quite loudly, to the paper.',
      'who stayed longest|who stayed longest here|who stayed with you longest':
        '*the goat*, it writes. The nib waits. *she LOOKED at me*',
      'what is your name|what’s your name|who are you': '*i’m the bit round the EDGE*, it writes.',
      'why does it let them go|why not keep everyone|why doesn’t it keep them|why does it let people go':
        '“I don’t believe that it knows how one keeps a person,” says Tobias. “It thinks that you do it with *weather*.”',
      'is it sad|why sad|is map sad':
        'A drop falls on the beach. There is nobody above it. It spreads, and becomes a *sea*.',
      'who is figure|who on beach|who is that':
        'It is very small, and it has drawn itself from behind. One can see that it has not had much practice at being looked at.',
      'who always goes|who goes|who left': '“*Everybody*,” says Tobias, in two voices.',
      'what does it want|why is it sad|why is it crying':
        '*could somebody stay for supper*, it writes, and then crosses out *supper*, because it has never been sure what that is.',
      'what did they promise|what did other ships promise|what did other ships promise it|did anyone promise to come back|what did they tell it':
        '*BACK BY TEA*, it writes. There is a small drawing of the tea. For four hundred years somebody has kept it hot, in cross-hatching.',
      'how long has it been raining|how long raining|when did rain start':
        '*since the patience*, it writes. It seems to have been a ship.',
      'how long has it been alone|how long alone|how long has it been lonely|how long has it been by itself':
        'It puts down strokes, in fives, with a bar through. After most of a page it stops, and draws a *chair*.',
      'why did it choose tobias|why tobias|why did it choose him|why his hand|why him|why his left one|why his left':
        '“I was always *practising*,” says Tobias. “Every night, by the window. I think that somebody thought I was waving.”',
      'can it feel rain|does it feel rain|is rain real|does it get wet|can it feel rain it draws':
        'You put one finger under the drawn rain, and lick it. It is *salt*.',
      'is it island writing|is it the island|who is writing|is that island writing|is island doing this':
        '*who ELSE*, it writes.',
    },
    last: {
      'how can we make it happy|how do we make it happy|what would make it happy':
        '“It would like to go *out*,” says Tobias. “Or be called on. It’s only ever had the middle of a visit.”',
      'will it let us go|will it let us leave|can we leave|can we go':
        '“It always *has*,” says Tobias. “That’s what’s the matter with it.”',
      'can it come with us|can it come too|could it come with us|does it want to travel':
        '“It has never been *asked*,” says Tobias. All round the horizon the paper has gone quite still. “It’d want something to go *with*,” he says.',
      'what is it afraid of|is it afraid':
        '“Of the next bit,” says Tobias. “We say how lovely it’s been. And then somebody looks at the *tide*.”',
      'are you angry|is it angry|is it angry with us':
        '“It’s *hoping*,” says Tobias. “One can mistake it, from underneath.”',
      'what should i draw|what do i draw|what shall i draw|what should i do':
        '“It’s never been anywhere,” says Tobias, “and nobody’s ever come *back*. I’d do something about the one or the other.” His left hand is nodding.',
      'what happens if we leave|what if we leave|what happens if we just leave|what if we go':
        '“It’d be the *twelfth* time,” says Zahra. She looks up, at all that paper. “I’ve left a great many people,” says Zahra. “I never had to sail out from *under* one.”',
      'what happens if i do nothing|what if i do nothing|what happens if i draw nothing|what happens when sky comes down|what if sky comes down':
        'The sky comes down by another hand’s breadth. It isn’t angry. It’s only trying to see what you’re going to *put*. “It’ll have the masts in a minute,” says Zahra.',
      'what does tobias think|what do you think tobias|what would you draw tobias|what would you do':
        '“I think that one oughtn’t to be good at *edges*,” says Tobias, “and never go over one.” He has taken off his spectacles. For once he isn’t being sick.',
      'who will look after it|who looks after it|who will stay with it':
        '“It looks after *people*,” says Tobias. “It’s the one thing that it does. It wants somebody to do it to, and then to come home and tell it how they *were*.”',
      'what did other crews draw|what did others draw|did other crews draw':
        '“*Doors*,” says Tobias. “They all drew a way out. You can see the marks.” You can. There are eleven of them, round the edge of the sky, and every one’s been rubbed out from the *inside*.',
      'where would you like to go first|where do you want to go|where would you like to go':
        '*where the goat’s FROM*, says the sky.',
      'what happens to people in square|what happens to people if coast leaves|what about sailors in town':
        '“They’re *sailors*,” says Zahra. “Give them something that moves, and they’ll know where to stand.”',
      'did it forget or rub them out|why is it blank|how can it be blank|why is sky blank':
        '“It’s been rubbing them out,” says Tobias, “so that they shan’t be *gone*. It would sooner have had nobody.”',
      'is it happy|is coast happy|are you happy': '*i don’t know*, says the sky. *what does it look like from THERE*',
      'who drew first line|who made coast|who made coast that can feel':
        '“Somebody who was kept in *bed*, I should think,” says Zahra. “Look at all those little bays.”',
      'would you stay with it|would you stay a while with it|will you stay tobias|could tobias stay':
        '“I’d only be *sick* on it,” says Tobias. *that’s all RIGHT*, says the sky.',
      'is there second coast|can i draw second coast|can i draw one across water|could i draw another coast':
        '*would it be facing ME*, says the sky; and something goes the whole way round the edge of it, like a hand smoothing a bed.',
      'where is goat|is goat ok|will goat come back|do we get goat back|can we have goat back':
        'There is a very small bleat from the paper. It has kept the goat *safe*.',
      'what does it want|what do we do|what it need':
        '“To *go* somewhere,” says Tobias. “Or for somebody to come back. I’d settle for either, myself.”',
      'where would you like to go|where do you want to go|where would it like to go|where would it go|where should we take it|where would you take it':
        '*where do YOU go*, says the sky, *when you go*',
      'what would coast do|what would it do if it could go anywhere|what would it do|what would coast do if it could go anywhere':
        '*INLAND*, says the sky, and blushes to the waterline.',
      'can coast sail|can it sail|can island sail|can island move|can it swim|would it float':
        '“It’s always *held on* to the bottom,” says Tobias. “I don’t think that anybody’s asked which of them wanted to.”',
      'what about crews|what about eleven crews|what happens to crews|what happens to people':
        '“They’ve been packed since the *spring*,” says Zahra.',
      'has anybody said goodbye|has anybody ever said goodbye to it properly|did anyone say goodbye|did anybody say goodbye':
        '*one man WAVED*, says the sky. It has him in a corner. He is very small, and somebody has gone over his hat eleven times.',
      'is there enough ink|is there enough ink for sky|enough ink for whole sky|is there enough ink for that':
        'Tobias holds the pen up to what light there is. “If you don’t *dither*,” he says.',
      'is it angry|is it about to cry|is it angry or about to cry|is it upset|is it going to cry':
        '“It’s *hoping*,” says Tobias. “It’s the same face. I’ve met it over a basin.”',
      'what happens if i leave it blank|what if i leave it blank|what if i don’t draw|what happens if i draw nothing':
        '“Then it’s an *afternoon*,” says Tobias. “It’s had some of those.”',
      'how do we get home|how can we get home':
        '“The way that we came, if it’ll draw us one,” says Zahra. “I’d ask *nicely*.”',
    },
  },
  cast: {
    zahra: {
      'how long you captain|how long you sail|how long you at sea':
        '“Twenty-six years,” says Zahra. “I only went to wave somebody *off*.”',
      'where you from|where you live|where you born':
        '“A house with a view of a wall,” says Zahra. “I looked at that wall for fourteen years. Then I stole a *boat*.”',
      'have you eaten|are you hungry|what you eat': '“A biscuit,” says Zahra. “It moved. I’ve won worse fights.”',
      'favourite|what you like': '“Landfall,” says Zahra. “Not landing. You land, and they want to see your *papers*.”',
      'are you married|why two earrings': '“Twice,” says Zahra. “One of them was a *wedding*.”',
      'what you scared of|are you scared': '“Being right,” says Zahra. “It’s so dull, afterwards.”',
      'do you like tobias|what think of tobias':
        '“He’s drawn me home eleven times,” says Zahra, “with his head in a bucket.”',
      'can you swim': '“Like a *cannon*,” says Zahra, very low.',
      'where you get hat|tell hat': '“Off an admiral,” says Zahra. “He’d gone to look at something over the side.”',
      'have you killed|did you kill': '“I’ve *annoyed* people to death,” says Zahra.',
    },
    tobias: {
      'why white|what you draw|what did you draw|why pale':
        '“*Us*,” says Tobias. He has pulled the cuff down over it. “From underneath.”',
      'how long you draw|how long you mapmaker|how long you here':
        '“Eleven years,” says Tobias. “I answered an advertisement. It said *some sea*.”',
      'why you at sea|why you sailor|why sail if sick':
        '“You have to go and *look* at a coast,” says Tobias. “They won’t come to the office.”',
      'have you eaten|are you hungry': '“Please,” says Tobias.',
      'favourite|what you like': '“Norway,” says Tobias. “It never *stops*.”',
      'where you from|where you grow up': '“Inland,” says Tobias. He says it as other people say *Eden*.',
      'does hand hurt|does it hurt|why left hand': '“It tickles,” says Tobias. “It’s like being *borrowed*.”',
      'who taught you to draw|how did you learn to draw|where did you learn to draw|when did you start drawing':
        '“I got lost in a field,” says Tobias. “I was six. I thought, well, I’ll just put down where the *cow* is.”',
    },
  },
};
