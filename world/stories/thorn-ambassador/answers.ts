/*
 * Holds the canned replies for one story as plain data: each entry pairs a set of question
 * phrasings with the text that answers them. The entries sit in three groups, one for the tale as
 * a whole, one split by scene and one split by character, so the same question can get a different
 * reply depending on where it is asked or whom it is put to. Nothing here runs or changes state;
 * the module only exports the finished object. The import is type-only, so it is erased on
 * compilation and adds no runtime dependency on the story module.
 */
import type { StoryAnswers } from '../../story';

/**
 * A key packs alternative phrasings between bars: 'who cuts it|who cuts hedges|who gardener' gives
 * three wordings one reply about Pell. Phrasings are lower case without question marks, often drop
 * articles, and use the curly apostrophe, since a straight one would end the string. The compiler
 * compares whole keys only, so a phrasing repeated inside two different keys raises no error. 'are
 * you hungry' shows the grouping: under axes the captain asks for pickle, under ashkir he is full,
 * under nettle she has eaten some treaty. Facts recur across replies, such as the eight hundred
 * and ninety items left in two acorn entries, so change them together.
 */
export const thornAmbassadorAnswers: StoryAnswers = {
  tale: {
    'who is margaret|who’s margaret|who was margaret|what happened to margaret':
      '“An *ash*,” says Ashkir. “From the ridge. She taught me to whistle. One does it with the whole of one’s top.” He tries it. Far off, in the umbrella stand, something very nearly joins in.',
    'where is my glove|where’s my glove|where is other glove|where’s other glove|what happened to my glove|what happened to other glove|have you got my glove|do you have my glove|have you got other glove|who has my glove':
      'Ashkir feels in his sleeve. It’s green, and would go on a *leaf*. “It was left in a hedge,” he says. “I’ve looked it up. One may keep a thing for its owner, if one darns it.” It has been darned a great deal.',
    'favourite plant|favourite tree|which plant favourite|which is your favourite':
      '“One doesn’t have *favourites*,” says Ashkir. There is a very small fern in his top pocket. It looks smug.',
    'why rain on you|why are you wet|why you smell of rain': '“It came *with* me,” says Ashkir. “It’s very attached.”',
    'who sent you|who sent you here': '“The Briar Court,” says Ashkir. “There was a vote. It took a *spring*.”',
    'who cuts it|who cuts hedges|who gardener':
      '“A man called Pell,” says Ashkir. “He says sorry to them. He thinks that nobody *hears*.”',
    'who told you i’d be charming|who said charming|who told you|who told you about my orders|who told you my orders|how do you know my orders':
      '“There was a *memorandum*,” says Ashkir. “It fell out of a window. Things do, if one stands underneath.”',
    'how much do i owe|how much do we owe|what do we owe|what is total':
      '“I haven’t finished *adding*,” says Ashkir. “I keep having to stop, and go for a walk.”',
    'is there war|will there be war|are we at war': '“Not before item forty,” says Ashkir.',
    'why are they after him|why do they want him|why hate him':
      '“I’ve sent a *bill*,” says Ashkir. “People would so much rather be sent an army.”',
    'which acorn|what acorn|whose acorn':
      '“It was on a path,” says Ashkir. “Somebody’s grandfather put it in his *pocket*. It would have been a cathedral, by now.”',
    'what happens if we run out of time|what happens in autumn':
      '“Then I go home,” says Ashkir. “One goes rather bare.”',
    'is it chair’s fault|is chair ok|does chair hurt|is chair alive': '“It’s having a *lovely* time,” says Ashkir.',
    'are you angry|are you angry with us|do you hate us':
      '“I was, for the first hundred years,” says Ashkir. “Then there was a rather good *spring*.”',
    'can i get you anything|do you want biscuit|would you like biscuit|want water':
      '“I’d take a little *water*,” says Ashkir. “In the shoe, if it’s no trouble.”',
    'can we pay with money|can i give you money|how much money':
      '“It doesn’t *grow*,” says Ashkir. “People keep telling me that it does.”',
    'how much acorn|what is acorn worth|how much for acorn':
      '“One oak,” says Ashkir. “Less the pigs. I’m prepared to take an apple.”',
    'what is item three|what is item four|what is item five|what other items':
      '“*One echo*,” reads Ashkir. “You built a barracks in it. It’s not been the same since. It says *yes, sergeant*.”',
    'what is item two|what is second item|what is next item':
      '“*One shade*,” reads Ashkir. “It was where the mill is. People used to have their bread in it.”',
    'why acorn|what do you want acorn for|what is acorn for|why want acorn':
      '“A boy put it in his pocket,” says Ashkir, “in the year of the red moon. It would have been a very great oak. I don’t want it *back*. I should like it to be said.”',
    'how long is document|how long is list|how long bill':
      '“To the gate,” says Ashkir. “There’s an appendix. It’s in the *pond*.”',
    'what do you want from us|what do we owe|what does forest want':
      '“To be asked,” says Ashkir. “It would have said yes, you know. To very nearly all of it.”',
    'why chair growing|why did chair grow leaves|why leaves on chair':
      '“It’s pleased,” says Ashkir. “It’s been sat on for eighty years by people who were thinking of *something else*.”',
    'what is briar court|where is briar court|what briar court':
      '“You’ve picnicked in it,” says Ashkir. He says it very kindly.',
    'who is king|who sent me|who gave me orders|what king like':
      '“He’s told you to be charming,” says Ashkir. “He’s told the axes to be *ready*. I do like a man who is thorough.”',
    'when do leaves fall|how long do we have|when do you leave':
      '“When the last one’s down,” says Ashkir. “I’ve asked them not to *hurry*.”',
    'what am i|what is my job|who am i':
      '“It says on the door,” says Ashkir. “*Clerk of the Lesser Claims.* I thought that it was a lovely title. I came to this door *first*.”',
    'what happens if we lose|what if we don’t pay|what if i refuse':
      '“The roots come up through the floor,” says Ashkir, “quite slowly. You would have time to move the carpets.”',
    'do you speak english|how come you speak|how do you know our language|why do you speak':
      '“One hears it,” says Ashkir. “People carve it on one. It’s mostly *names*, and a heart.”',
    'is nettle dangerous|does nettle bite|who is nettle':
      '“She’s never bitten anybody who’d read the small print,” says Ashkir.',
    'what tree was it|which tree was it|what kind of tree|what sort of tree was chair':
      '“Ash,” says Ashkir. “Third from the gate, with a slight *list*. It says that it knew several clerks, when they were shorter.”',
    'what tree did i climb|which tree did i climb|what tree did i use to climb|what did i climb|which tree was mine':
      '“The one at the end, with the rope,” says Ashkir. “You wrote her a letter, once, and posted it in the *hole*. It’s the only one that she’s ever had.”',
    'who took it|who took acorn|who stole acorn|who has acorn|who picked it up':
      '“A boy did, for luck,” says Ashkir. “He had eighty years of it, and a mill, and nine grandchildren.” He squares the page. “We did feel that some of that might have been *ours*.”',
    'does table remember|does desk remember|what does desk remember|what was table|does table remember too':
      '“It was a door, in between,” says Ashkir. “It gets *confused*. It’d like to know whether you’re coming in.”',
    'who is your clerk|who is clerk|who is that small one|who is your friend|who is that with you':
      '“That’s Nettle,” says Ashkir. “She takes the minutes. I’ve known her take the *hour*.”',
    'why does clerk want to bite me|does clerk want to bite me|why does clerk look like he wants to bite|why is she looking at me|why looking at my ankles':
      '“I’m *only* looking,” says Nettle. She has tucked a napkin into her collar. She says that it’s a cravat.',
    'why is forest angry|is forest angry|why angry now|why now|why sue now|why after three hundred years|why is forest angry now':
      '“It isn’t angry,” says Ashkir. “It’s only got to the end of its *sentence*. It began in sixteen-something, with ‘Excuse me’.”',
    'can i pay in acorns|can we pay with acorns|can we pay in acorns|pay with acorns':
      '“You *could*,” says Ashkir. “One has to stay with each of them until it’s up. It comes to sixty years an acorn. It’s thought very civil.”',
    'does chair remember me|does ash tree remember me|does it remember me|does chair know me|does tree remember me':
      '“By the *weight*,” says Ashkir. “It says that you’ve been worried since about March.”',
    'is that cannibalism|is tea cannibalism|is it cannibalism|is that like eating family|is salad cannibalism':
      '“It’s more like reading somebody’s *letters*,” says Ashkir. He has some. “She was very happy, on that hill.”',
    'what is king planning|what does king want|what is king up to|what will king do':
      '“He’s having something sharpened,” says Ashkir. “They do it behind the bandstand, with the *band* on, so that I shan’t be anxious.”',
    'why don’t you take kingdom|why not take kingdom|why don’t you just take kingdom|could you take kingdom|why not take everything':
      '“We’ve *had* it,” says Ashkir. “It was all roots. One never got an evening to oneself.”',
    'what is penalty|what is punishment|what penalty for attacking|what is penalty for attacking chair|what penalty':
      '“You have to *be* it,” says Nettle. “For a week. We’d a bishop, once, did a footstool.”',
    'who was there first|who was here first': '“I’ve a witness,” says Ashkir. “It’s a *hill*.”',
    'what bit me': '“That was *service*,” says Nettle, with her mouth full. “You’ve been served.”',
    'where are you from|where do you live':
      '“From the other side of your hedge,” says Ashkir. “It used to be *our* hedge. It used to be the middle.”',
    'do you want tea|would you like tea':
      '“If it’s in the pot with the *chip*,” says Ashkir. “I’ve grown rather fond of it. It used to be a riverbank.”',
    'what did humans do|what did we do to you|what did humans do to you':
      '“You were *tidy*,” says Ashkir. He turns the paper over. It goes on on the back. “There was an acorn. It’s generally an acorn, to begin with.”',
    'are those horns real|are your horns real':
      '“They flower,” says Ashkir, “in *April*. I’d be obliged if you didn’t hang anything on them.”',
    'what should i do|what do i do':
      'You’ve been told to keep him talking until the harvest’s in. He’s holding out a pen. He seems to be in no *hurry*.',
    'why are you so polite|why are you polite':
      '“One’s rude *once*, as a forest,” says Ashkir, “and then it’s on the map as a battle.”',
    'what happens at harvest|when is harvest':
      '“You’ll have bread,” says Ashkir, “and no further need to be *charming*. I can read a calendar. Some of my best friends are leaves.”',
    'are there more of you|how many of you are there':
      '“How many trees can you see?” says Ashkir. He’s quite interested in the answer.',
  },
  scenes: {
    opening: {
      'why did you come here|why are you here|why did you come':
        '“To be *paid*,” says Ashkir. He hasn’t looked at the bill. He’s looking at a very small scar on your knee, or would be, if there weren’t a desk.',
      'what are you suing us for|what is case about|why are you suing us|what did we do|what are you suing for':
        '“*Trespass*,” says Ashkir. “Nine hundred and four counts. You came in for some firewood, and you’ve been here for six hundred years.”',
      'who ordered me to be charming|who told me to be charming|who gave me orders|who wants me to be charming':
        '“Somebody who’d rather that I didn’t look out of the *window*,” says Ashkir. He moves his chair a little, so as to have his back to it. It’s the politest thing that you have ever seen.',
      'what’s nettle doing|what is nettle doing|where is nettle':
        'Nettle’s under the desk. She’s reading your *bin*. “He’s done a practice bow,” she says. “There’s a drawing.”',
      'who is nettle|who’s nettle|who is your clerk':
        '“My clerk,” says Ashkir. Something two feet tall comes out of the briefcase, with green hair, and looks at your ankle. “She only bites on *procedural* grounds,” says Ashkir.',
      'what’s on last page|what is on last page|what’s last item|what is last item':
        '“It’s blank,” says Ashkir. “I’ve kept it for something *nice*. So far nobody has sent anything in.”',
      'are you tree|are you a tree|what are you':
        '“On my mother’s side,” says Ashkir. He holds out a hand. There are rings in the palm. You’d say that he had had a dry year, at about *seven*.',
    },
    acorn: {
      'are we friends|are we friends now|could we be friends':
        '“I’m the other *party*,” says Ashkir. He turns the phrase over. “I’ve never been to one,” he says.',
      'did i win|did i win that one|who is winning':
        '“You’ve been *fair*,” says Ashkir. “It isn’t the same thing. It takes longer, and one gets jam.”',
      'what were you told about me|what did they say about me|what did they tell you about me':
        '“*Pleasant*,” says Ashkir. “*Will offer cake. Do not look at the hands.*” He looks at the ink on them. “I see what they meant,” he says.',
      'what does nettle write|what is nettle writing|what are you writing nettle':
        '“*He smiled*,” reads Nettle. “*Twice.* I’ve put it under Damages.”',
      'why is king afraid|what is king afraid of|why is king scared|is king afraid':
        '“He has had the palace *panelled*,” says Ashkir. “He’s only lately begun to wonder who’s listening.”',
      'what happens if we finish|what happens when we finish|what if we finish|what happens if i do nothing':
        '“Then there’s a total,” says Ashkir. He looks at the eight hundred and ninety that are left. You’ve never seen anybody so comforted by *paperwork*.',
      'who winning|who is winning': '“The *fox*,” says Nettle.',
      'how much jam':
        '“Two hundred and six jars,” says Ashkir. “The *good* strawberry. I did feel that you gave way there.”',
      'what did fox do|why fox|what fox':
        '“It’s in the file,” says Nettle. “There was a goose. There was *another* goose.”',
      'what is next|what item next|how many left|how many more items|how many more items are there|how many items left|how many more':
        '“Eight hundred and ninety,” says Nettle. “He’s put the *sad* ones at the end.”',
      'why does fair surprise you|why does fairness surprise you|why surprised|has anyone been fair to you|has anyone ever been fair to you|does nobody play fair with you|why put out':
        '“I’d only met your people in the *file*,” says Ashkir. “They’re always just leaving, there, with something under one arm.”',
      'what flavour like best|what flavour do you like best|which jam do you like|favourite jam|what jam like best|favourite flavour':
        '“Damson,” says Ashkir. He looks round, at the fruit bowl, and lowers his voice. “One *shouldn’t*. I was at school with a plum.”',
      'is fox ok|where is fox|how is fox|is fox all right|what is fox doing':
        'There’s a bark, under the window; and then the sound of a dustbin lid being put back, with *care*. “He’s been bound over,” says Ashkir.',
      'whose hillside|whose hillside was it|whose hillside was it before|who owned hillside|whose hill was it':
        '“Its own,” says Ashkir. “People do find that hard. They go round and round a thing, looking for the *front door*.”',
      'which hillside|is anyone living on it|is there anyone living on it|who lives on hillside|does anyone live there':
        '“There’s a shepherd,” says Ashkir, “and a wind, and some four hundred sheep. They’ve all been told. It’s the *wind* who’s asked for it in writing.”',
      'what do with jam|what do you do with jam|what do you people do with all that jam|what does forest want with jam|why jam|what do you want jam for':
        '“There’s a *bear*,” says Ashkir. “He’s been terribly good about the honey.”',
      'did fox agree|did fox agree to this|does fox know|what does fox say|was fox asked':
        '“He put his foot to it,” says Nettle. “Then he put his foot to the *gravy*.”',
      'is he on commission|are you on commission|does he get paid|what do you get paid|what does he get if he wins':
        '“He gets a new *owl*,” says Nettle. “Mind you, he’s had his eye off the owl since about Tuesday.”',
      'is that in bill|is it in bill|does that go on bill|is that on bill|is that on list':
        '“That’s *expenses*,” says Nettle. She has it down between the candles and the moths.',
      'do you like me|that you like me|is that why you’re put out':
        '“I’m under *oath*,” says Ashkir. It’s a pause that one could have picnicked in.',
      'has human ever paid before|did anyone ever pay|ever paid before':
        '“There was an offer of *beads*,” says Ashkir.',
      'what had you planned to do|if i hadn’t been fair|what were you planning|what’s under your thumb|clause under your thumb':
        'He lifts his thumb. *In default of which, brambles.* “One puts it in for the *rhythm*,” says Ashkir.',
      'what’s his name|what is fox’s name|what is fox called':
        '“*The Party of the Second Part*,” says Nettle. “He comes to it, if there’s chicken.”',
      'where’s eleventh|where’s eleventh stream|where is eleventh stream|i know of ten':
        '“Under the *ballroom*,” says Ashkir. “It’s why your mother’s aunt could never keep time.”',
      'was that you|was that leaf yours|does that matter':
        '“It was *loose*,” says Ashkir. He has turned, so that you shan’t see where it came from.',
      'what did you think i’d be like|what did you expect':
        '“Charming,” says Ashkir. “I’d prepared for it. I’d brought *ivy*.”',
    },
    garden: {
      'are they suffering|are they in pain|do they suffer|does it hurt them':
        '“They’re *waiting*,” says Ashkir. “They think that it’s only till the guests have gone.”',
      'what would it have been|what would they have been|what could it have been':
        '“*Tall*,” says Ashkir. “With owls, and a bit that one oughtn’t to go into. You’d have gone into it. You were that sort of child.”',
      'did we do something wrong|did we do wrong|is it our fault':
        '“You thought that it looked *tidy*,” says Ashkir. “One doesn’t like to say anything. One’s a guest.” He has put both hands behind him, so as not to.',
      'can we fix it|can we mend it|can we put it right|can it be saved':
        '“One only has to *stop*,” says Ashkir. “It does the rest. It’s a thing that people find extremely difficult.”',
      'why wood|why a wood':
        '“Two yews and a rowan had *talked* about it,” says Ashkir. “There were to be owls.” He holds up a leaf, that’s been cut exactly in half. “They’d got as far as this.”',
      'you can hear them|can you hear them|do you hear them':
        '“They whisper,” says Ashkir. “It’s from being so *close*.” He bends down to a box tree. “No,” he tells it. “You’re perfectly straight. I’m so sorry.”',
      'what do you mean wood|what does it mean going to be wood|which wood|what wood':
        '“It was two yews and an *idea*,” says Ashkir. “It had got as far as owls. Then somebody came out with a ladder, and a piece of string.”',
      'what is ward|why ward|why like ward':
        'He stops by each of them, for just as long. He doesn’t say that they are looking *well*. At the end of the row he gives his hand a moment, before he puts it back in his sleeve.',
      'what happens if i do nothing|what if i do nothing|what if we do nothing':
        '“Then it’s Tuesday,” says Ashkir, “and a man comes, with shears. He’s very *sorry*. They’ve told me.”',
      'what’s your forest like|what is your forest like|what is forest like|tell me about your forest':
        '“*Untidy*,” says Ashkir. “Things fall over, and are forgiven.” He touches a box tree, which is a perfect ball. “One’s never the same shape as on the day before.”',
      'what’s behind hedge|what is behind hedge|what’s in hedge|what is in hedge':
        'On this side it’s as flat as a wall. You put your head in. There are *rooms* in there, and a nest, and a lost tennis ball; and on the far side a branch has got out, and is keeping very low.',
      'is that one dead|are they dead': '“It’s *sulking*,” says Ashkir. “I’d give it till April.”',
      'who made garden|whose garden|who planted':
        '“Somebody who was frightened of *corners*,” says Ashkir. “One can tell from the corners.”',
      'can it grow back|will it grow|can it be wood|can it still be one|can it still be wood|is it too late for it|could it still be wood':
        '“Oh, it’s *trying*,” says Ashkir. He has put one finger under a twig, as one does with a chin.',
      'does it hurt|does it hurt them|does clipping hurt|are they in pain|does it hurt them clipping|do they feel it':
        '“It isn’t that it hurts,” says Ashkir. “It’s being *interrupted*. Every Tuesday, for sixty years.”',
      'what are they saying|what are they saying to you|what does hedge say|what do they say|what does it say':
        '“They’d like to know whether it’s *Tuesday*,” says Ashkir. “It’s Thursday,” he tells them. You can see the whole walk let down its shoulders.',
      'why don’t you touch them|why not touch them|why won’t you touch them|why aren’t you touching them':
        '“They’d think that I’d come to *fetch* them,” says Ashkir. He puts the hand in his pocket, where it can’t raise anybody’s hopes.',
      'how long does wood take|how long to grow wood|how long until it’s wood|how long does it take to be wood':
        '“Two hundred years,” says Ashkir. “It’s the first *afternoon* that’s long.”',
      'do they know you|do hedges know you|do they recognise you|do they remember you':
        '“They’ve asked after everybody,” says Ashkir. “I’ve had to say, of a good many, that they’re a *sideboard* now.”',
      'what would it have been called|what would wood be called|what would you call it|name of wood':
        '“They’re called after whoever gets *lost* in them,” says Ashkir. He looks at you, with his head on one side, as if you might have an hour to spare.',
      'are hedges sad|is hedge sad|are they sad|are they unhappy|is it sad':
        '“They’re *level*,” says Ashkir. One could put a glass down on it, anywhere along the top. One can see the rings, where people have.',
      'why did you want to see it|why did you want to see garden|why come here if it hurts|why look at it if it hurts':
        '“One *visits*,” says Ashkir. He has brought something with him, you notice, in a paper bag. It’s earth.',
      'what if you stayed here|what would happen if you stayed|what would happen if you stayed one night|could you stay here one night|what happens if you stay night':
        '“There’d be a wood at *breakfast*,” says Ashkir. “I don’t do it on purpose. I’m told that it’s the breathing.”',
      'does rose talk|do roses talk|can roses speak|do flowers talk|what do roses say':
        '“Only about the *other* roses,” says Ashkir. He listens. He goes rather pink, and moves you both along.',
      'how long does hedge stay angry|how long hedge angry|how long are they angry|do they stay angry':
        '“It’s an *evergreen*,” says Ashkir, and lets you think about that. He himself, you see, goes rather wide of the holly.',
      'is this on list|is this on list as well|is garden on list|is this on bill|is hedge on bill':
        '“Item four hundred,” says Ashkir. He finds you the place. It only says *Oh dear*.',
      'does it know you|does hedge know you':
        '“It knew my *grandmother*,” says Ashkir. “It asked whether we were still so tall.”',
      'how big would wood have been|how big would it have been|where would it have ended|how big wood':
        'He walks, and you walk with him: past the sundial, and through the kitchen, and out at the front. “About *here*,” says Ashkir. It’s the middle of the town.',
      'what happens if nobody clips it|if nobody clips it|what if nobody clips it':
        '“In a week, nothing,” says Ashkir. “In a year, *thrushes*.”',
      'what does this one say|what does this hedge say|is it angry|is hedge angry':
        'Ashkir puts his ear to it. “It says *left a bit*,” he tells you. “It’s had an itch since your grandfather.”',
      'did you know nest was there|there’s nest|is there nest':
        '“I’d *heard*,” says Ashkir. He gets down next to you, horns and all, and whispers. There are four. One of them has your gardener’s button.',
      'did you grow up in one|did you grow up in wood|where did you grow up':
        '“I *was* rather a lot of one,” says Ashkir.',
      'what was it called|what was your wood called':
        '“*Mind-the-Step*,” says Ashkir. “Your people named it. There was a badger.”',
      'can clipped thing remember|can it still remember|does it still remember':
        'Ashkir looks at the hedge, and at your collar, and your very straight cuffs. “Leave it alone for a *morning*,” he says, “and see.”',
      'do you miss forest|do you miss home':
        '“It’s only quiet there when one’s *in* it,” says Ashkir. “I can’t sleep for your clocks.”',
      'what was it going to be|what would it have been': '“A wood,” says Ashkir. “There was to be a *clearing*.”',
      'what is his name|what is your cousin called|what is cousin’s name':
        '“It’s the sound of rain stopping,” says Ashkir. “Here I believe that he’s *Hedge Four*.”',
    },
    axes: {
      'cheese or ham|do you want cheese or ham|do you want sandwich|would you like sandwich|want sandwich|are you hungry':
        '“Is there *pickle*?” says the captain. He says it out of the side of his mouth, and straight at the horizon.',
      'are you going to fight|will you fight|will you fight them':
        '“I’m not permitted to *frown*,” says Ashkir. There’s a bud on his sleeve, and it has shut.',
      'will they cut it down|will they cut down tree|are they going to cut it down|will they really do it':
        '“If nobody’s in the *way*,” says Ashkir. He may not say any more than that. He has looked at you, and at the gate, and at his shoes.',
      'how can we save tree|how can we save it|how do we save tree|what can i do|what can we do':
        '“One could *stand* there,” says Nettle, looking at the ceiling. There isn’t one. “Or one could say that it’s disputed. I’m not allowed to tell you. I’m only a clerk.”',
      'why do you look so grey|why are you grey|why are you so pale|why have you gone grey':
        '“She taught me to *read*,” says Ashkir. “There’s a great deal in the bark.”',
      'is it friend of yours|do you know tree|is oak your friend|do you know it':
        '“She’s my *aunt*,” says Ashkir. “On the deciduous side.”',
      'talk to men|reason with men':
        'The nearest of them takes off his hat. “We’ve not had *breakfast*, sir,” he says. He has got his back to the oak, so as not to catch its eye.',
      'why aren’t you allowed to mind|why can’t you mind|why may you not mind|why aren’t you permitted':
        '“If I mind, then the *forest* minds,” says Ashkir. “It would be here by lunch. You’d none of you have time to find your shoes.”',
      'why does king want to show off|why does king do this|why is king doing this|what does king want':
        '“He’s seen the total,” says Ashkir. “It came up through his *floor*. I expect that he’d like to be the one who is holding something.”',
      'what happens if i do nothing|what if i do nothing|what happens if nobody stops them':
        '“It takes about an hour,” says Ashkir. “I’ve had to learn that. Then there’s a good deal of sky, where there *wasn’t*.”',
      'who is foreman|who is in charge of them|who’s in charge|who leads men':
        'One of the king’s men looks at his boots. “Me, miss,” he says. “Tom. My gran got *engaged* under that.” He has put the axe behind him.',
      'what would forest do|what will forest do|what happens if forest minds|would forest attack':
        '“It would come and *stand* here,” says Ashkir. “That’s all that it ever does. You’d be surprised how little room there is left.”',
      'what’s in writ|what is in writ|what writ|what would writ say':
        '“One has only to say that it’s *disputed*,” says Nettle. She’s got a blank one, in her sleeve. “Then if they touch it, they’re in the case. There’s *nine hundred* items. They’d be here till they died.”',
      'can you stop them|can you stop them nettle|will you bite them|could nettle stop them':
        '“I can do *shins*,” says Nettle. She looks along the row. “That’s eleven men. It’s twenty-two. I’d want a biscuit.”',
      'who in charge|who sent them|who in charge of you':
        '“We’re only the *axes*, miss,” says one of the king’s men. The others look at him. “Well, we are.”',
      'why can’t you stop them|why not stop them|why don’t you fight|what happens if you mind|what happens if you do mind|what if you mind':
        '“If I mind,” says Ashkir, “it’s a *war*. I have a form that says so.”',
      'what are carts for|what carts for|why carts':
        '“For the wheat,” says Ashkir. “They’ve sacking round the wheels, so that I shan’t hear. It’s the loudest sacking that I’ve ever *met*.”',
      'how old is tree|how old is oak|how old is tree really|how old oak really':
        '“Three hundred and eleven,” says Ashkir. He’s hardly moving his lips. “She only *owns* to three hundred.”',
      'who gave order|who ordered this|whose order|who signed order|who gave order for this':
        '“It’s signed *R*,” says the captain. He holds it away from him. “That might be for Rex. It might be for Roger, in Stores.”',
      'did i climb this one|did i climb this tree|have i climbed it|did i climb it|was this one mine':
        '“As far as the second fork,” says Ashkir, looking straight in front of him. “You left a jersey. They *line* it, every spring.”',
      'is oak scared|is tree scared|is oak afraid|is it frightened|is tree afraid|is oak frightened':
        '“She’s been struck by lightning, twice,” says Ashkir. “She’s wondering whether this is *it*, or whether they’ve come about the mistletoe.”',
      'what can tree see|can tree see|what can oak see|what does tree see|can it see me':
        '“Mostly whoever’s *stopped*,” says Ashkir. “You’re all so quick. If one doesn’t stand there for an hour or so, one’s only weather.”',
      'what happens if it falls|what happens to you if it falls|what happens if they cut it|what if tree dies|what if they chop it':
        '“I should have to put it on the list,” says Ashkir. It’s quite a small voice. “There’s one line left. I’d been keeping it for something *nice*.”',
      'how much for oak|what does oak cost|what is bill for oak|does king know bill for oak|how much is oak|price of oak':
        '“I haven’t been able to price her,” says Ashkir. “It wants a bigger *number*. We’ve sent out for one.”',
      'who planted it|who planted tree|who planted oak|who put it there':
        '“A jay,” says Ashkir. “He put it down, for a moment, and forgot where. It’s how most of us were *thought* of.”',
      'what do they want|what do you want captain|why are you here captain|what is this for':
        '“It’s to make an *impression*,” says the captain. He looks behind him, at the lawn. It has made fourteen pairs.',
      'what’s her name oak|what’s her name|what is oak called|what’s oak’s name':
        '“*Old Hold-Still*,” says Ashkir. His lips have hardly moved.',
      'have they got it in writing|have you got warrant|where is warrant|show me seal|do you have warrant':
        'The captain has a paper. It’s for firewood. It’s for *last* year’s. “There was a hurry,” says the captain.',
      'didn’t you use to climb this|did you climb this tree|did you use to climb this':
        '“I fell out of it,” says the soldier. He’s got the place still, on his chin. He looks up. “It sort of put me *down*.”',
      'how many blows did you plan|how many blows': '“It was to be *nine*,” says the captain, “and a speech.”',
      'why today|who’s afraid we’ll finish|why now':
        '“The king read as far as the *jam*,” says Nettle. “He thinks that you’re winning. He can’t see who.”',
      'can oak talk to you|can it talk to you|what does oak say':
        '“She’s asking if they’ve had their *breakfast*,” says Ashkir.',
      'would you swap your axe':
        '“I’m not to have *jam* on duty,” says the captain. He hasn’t lifted the axe, all the same.',
      'can’t you stop them|can you stop them|why don’t you stop them':
        '“I’m a guest,” says Ashkir. “If I lift a hand it’s a *war*.” He has put both of them behind his back. They’re in leaf.',
      'why are they cutting tree|why cut oak':
        '“To *show* him,” says the captain. He looks up. There’s a good deal of oak. “It’s orders. I’d a swing in one, once.”',
    },
    puddle: {
      'shall we call whole bill off|shall we call bill off|call whole bill off|can we call it off|shall we call it even|are we even|can we forget bill':
        '“I’d have to tear it *up*,” says Ashkir. He takes hold of the corner. He looks along it, out of the door and down the drive. “There’s a good deal of you in it,” he says, and lets go.',
      'shall we have lunch|have lunch every year instead|lunch every year|shall we have lunch every year|would you like lunch|will you have lunch with me':
        '“*Lunch*,” says Ashkir. He writes it down. He looks at it, and takes a new sheet, and writes it at the top.',
      'why did you keep coming back|why did you come back|did you come back':
        '“There might have been another *beetle*,” says Ashkir.',
      'what did i do|what did i say to you|what did i do there':
        '“You took off your *glove*,” says Ashkir, “so as not to frighten it.”',
      'why can’t you lie|why can’t you lie ashkir|can you lie|can’t you lie':
        '“It comes *off* us,” says Ashkir. You both look at the leaf.',
      'who was kneeling|who was kneeling there|who was it kneeling|who was child':
        '“You’ve a scar on your left knee,” says Ashkir. “It’s from the *kerb*. You got up, and said *there you go*, to a beetle.” He’s speaking to the window. The window has you in it.',
      'why weren’t you passing|why were you not passing|what were you doing there|why were you there':
        '“I’d come about the *gravel*,” says Ashkir. “I had a summons with me. I stood behind a lime tree until it was dark. I never served it.”',
      'how long have you known me|how long have you watched me|since when do you know me':
        '“Since the *beetle*,” says Ashkir. “I asked for your kingdom, when it came up. There were easier ones. There was one that was nearly all sand.”',
      'what’s in drafts|what is in drafts|what do drafts say|what does draft say':
        'The first claims for one puddle. By the fourth there’s a pair of stockings in it. The eleventh says only: *It was a Tuesday. I have kept it.* There’s no sum.',
      'why is leaf falling|why do leaves fall|why did leaf fall|why do you lose leaves':
        '“I said that I was *passing*,” says Ashkir. “We can’t, you know. One pays at once.” He looks at the leaf as one looks at a hat that has blown off at a bad moment.',
      'what happens when last one falls|what happens when last leaf falls|what if last one falls':
        '“Then the case is closed,” says Ashkir, “and I go home, and it’s *November*.” He puts the leaf between two pages. It’s the page with the puddle on it.',
      'what happens if i do nothing|what if i do nothing|what if i say nothing':
        '“I’d go on to item *ten*,” says Ashkir. “It’s a gate.” He doesn’t turn the page. It has got so quiet that one can hear Nettle not writing it down.',
      'what does nettle think|what do you think nettle|what does nettle say':
        '“He’s done *eleven*,” says Nettle. “I said, put that you liked the stockings, and let’s have lunch.”',
      'did beetle live|what happened beetle|beetle ok|did it live|did it survive|did it die':
        '“She had a long life, and a great many *daughters*,” says Ashkir. “There’s one on your sleeve.”',
      'where puddle now|where is puddle': '“Under a *fountain*,” says Ashkir. “It’s very brave about it.”',
      'why eleven drafts|why write eleven drafts': '“I kept putting in the *stockings*,” says Ashkir.',
      'was that me|was it me|who was child':
        '“You said *there you go*,” says Ashkir, to the window. “To a beetle. I’ve never been able to settle it.”',
      'why did you come|why were you there|were you watching me|were you stalking me|were you spying on me|were you spying|were you spying on me in stockings':
        '“I came to serve a notice,” says Ashkir. “I’d got it in my hand. I went home, and said that nobody had been *in*.”',
      'how long have you been watching me|how long watching me|how long did you stand there|how long did you stay|how long were you there':
        '“Until you were called in to your tea,” says Ashkir. “And then I found that I’d put down a *root*.”',
      'what were you doing|what were you doing if you weren’t passing|if you weren’t passing what|what were you doing there':
        '“*Stopping*,” says Ashkir. He seems to find it as odd as you do. “One isn’t made for it. One’s made for having stopped.”',
      'is that why they sent you|why did they send you|did you ask to come|did you volunteer|why you and not another':
        '“They’d sent a holm oak,” says Ashkir. “She’d got as far as the bridge. I told her that I was *passing*.” Another leaf comes down.',
      'what charge for puddle|what is charge for puddle|how much for puddle|what does puddle cost|how much is puddle|what do i owe for puddle':
        '“I’ve got as far as the *pound sign*,” says Ashkir. He shows you. It came out as a swan.',
      'does leaf hurt when it comes off|does leaf hurt|does it hurt when leaf comes off|does losing leaf hurt|does it hurt to lose leaf':
        '“It’s more that one *hears* it,” says Ashkir. “One thinks, who on earth said that? And there one is, in a draught.”',
      'was sky nice|was sky nice that day|what was sky like|what was weather like that day|was it sunny':
        '“It had the one cloud in it,” says Ashkir. “You moved your knee, so as not to be *on* it.”',
      'is this about forest or me|is this about me|about forest or about me|did you come for me|did you come for acorn or for me|did you come here for me|for acorn or for me':
        '“The acorn comes *first*,” says Ashkir. “Alphabetically.” He looks along his shoulder. The next leaf has hold of the one after, and they’re both hanging on.',
      'who filled in puddle|who filled it in|who drained puddle|what happened to puddle|who got rid of puddle':
        '“There was a committee,” says Ashkir, “with gravel, and a band. It went on having the sky in it until the very last *barrow*.”',
      'do you lose leaf every time|lose leaf when you lie|why did leaf fall|why do you lose leaves|do you lose leaf when you lie|do you lose leaf every time you tell truth':
        '“Only when I *don’t* tell it,” says Ashkir. “It makes one very short, in company. I went to a christening, once, and came home bare.”',
      'why put it on bill|why did you put it on bill|why is puddle on bill|why put puddle on list|why is it on list':
        '“I couldn’t think how else one would *bring it up*,” says Ashkir. “One can’t very well begin with a puddle. I put eight things in front of it.”',
      'did you see if it lived|what happened to beetle':
        '“He had a *large* family,” says Ashkir. “There are some four thousand who are called after you. It’s mostly clicking.”',
      'what did first draft say|what did first one say|can i read first draft':
        'He turns over a great many leaves. It’s quite short. *Puddle, one. Please may I see it again.*',
      'how long had you been there|how long had you been there then':
        '“Since the *Thursday*,” says Ashkir. “I’d come about an elm.”',
      'what are you suing me for|what did i take|what are you suing me for exactly':
        '“You took up the *whole* of the afternoon,” says Ashkir. “I’d meant to do hedges.”',
      'is it fair trial|is it fair if you knew me|is that fair':
        '“No,” says Ashkir. “I’ve declared an *interest*. It’s on page one. You were looking at the acorn.”',
      'how many do you have left|how many leaves left|how many leaves do you have left':
        'He looks down at himself. “I’d rather that you didn’t *count*,” says Ashkir. He has moved his sleeve over the four.',
      'what did you think of me|what did you think of me when i was six':
        '“I thought, *there’s somebody*,” says Ashkir. “I’d read four thousand years about your people. It hadn’t come up.”',
      'is puddle still there|did they build road over it|is it still there':
        '“Under the *road*,” says Ashkir. “It comes back when it rains. It’s very loyal.”',
    },
    last: {
      'is this proposal|is it proposal|are you proposing|is it marriage proposal':
        'He has opened his mouth to say *no*. You both watch it not come. “It’s a *sum*,” says Ashkir faintly, and every chair in the room puts out a flower.',
      'will i see my home again|will i ever see my home again|will i see home again|can i come home|can i come back':
        '“On *Sundays*,” says Ashkir. “It’s clause four. And whenever it’s raining. And if there’s a smell of toast.”',
      'what’s price|what is price|how much is it|what do i owe':
        '“*You*,” says Ashkir. “If you like. Or nothing.” He has moved the ink a little nearer; and then, to be fair, a little further *off*.',
      'am i clerk|is it me|am i one clerk|is it me one clerk':
        '“There’s only one that I’d have *underlined*,” says Ashkir. He has. You can see where he has tried to rub it out.',
      'who is one clerk|who is clerk|which clerk|what does one clerk mean|what is one clerk':
        '“*You* are a clerk,” says Ashkir. He says it to his cuffs. Under the desk Nettle has put both hands over her mouth. “I’d thought that one might read it *quickly*,” says Ashkir.',
      'what was big total|what was total|how much was total|what is total':
        '“The kingdom,” says Ashkir, “and the one next door, and a *spoon*.” He has crossed it out. He did it with a ruler, and then he did it again without.',
      'what happens if i sign|what if i sign|what if i sign it':
        '“If you do, there are *Sundays*,” says Ashkir. “I’ve put in Sundays. If you don’t, there’s nothing owed, and I go home, and am a tree about it.” He turns the paper a little, so that you shouldn’t have to lean.',
      'what happens if i don’t sign|what if i don’t sign|what happens if i do nothing|what if i refuse':
        '“Nothing owed,” says Ashkir. “I wrote that down first, so that it should be *true*.” The leaf on the chair has let go at one side. “I’d go home, and be a tree about it,” he says.',
      'can you stay|can you stay here|could you stay|would you stay|will you stay':
        '“Nobody has ever *claimed* me,” says Ashkir slowly. “One would have to put it in writing.” He looks at the paper, at the word *clerk*, and, with great attention, at your pen.',
      'what happens if i don’t sign|what happens when leaf falls|what happens if it drops first|what if it drops|what if leaf falls first|what happens if it falls first':
        '“I go home,” says Ashkir. “One goes rather bare.”',
      'what do you want|what do you want me to do':
        'He cannot lie, and he has just opened his mouth. He shuts it. Every cupboard in the room bursts into leaf.',
      'who will nettle work for|what happens to nettle|does nettle get fired|where will nettle go|does nettle lose her job|who gets nettle':
        '“I’ve had *offers*,” says Nettle, to the skirting board. “I’ve had one from a drawer.” She wipes her nose on item six.',
      'what does clerk do in forest|what would i do in forest|what would clerk do all day|what would clerk do all day in forest|what will i do there|what is job':
        '“There’s the *filing*,” says Ashkir. “It all comes down in October. One’s only just got it straight by May.”',
      'do you want to win|do you want me or to win|want me or want to win|do you want me|would you rather win':
        '“I’ve never lost a case,” says Ashkir. He turns the paper a little further towards you. “I find that I’ve been looking *forward* to it.”',
      'will i grow leaves|would i grow leaves|would i grow leaves too|will i turn into tree|will i become tree|do i get horns':
        '“Not *as such*,” says Ashkir. He studies your parting. “You might find, about April, that you’d sooner sit by the window.”',
      'is it lonely there|is it lonely in forest|will i be lonely|is forest lonely|do you get lonely there':
        '“One’s never *alone*,” says Ashkir. “It’s only that nobody ever says ‘pass the butter’.”',
      'why not bigger sum|why didn’t you put bigger sum|why such small sum|why only one clerk|why so little':
        '“I did have a bigger one,” says Ashkir. “It said *everything*. Nettle thought that it looked grasping.”',
      'who keeps acorn|what about acorn|who gets acorn|where is acorn now':
        '“She’s going to whoever has the *window sill*,” says Ashkir. “She’s been very clear about it. She won’t be passed to and fro at weekends.”',
      'what would you miss|what would you miss most|what will you miss|what would you miss about this house|what would you miss most about this house':
        '“The *stairs*,” says Ashkir. “There’s always somebody coming up them. One thinks, now, that might be—” He squares the paper. “It was very often the coal.”',
      'what does freely mean|why freely|who talks like that|freely who talks like that|what is freely':
        '“It means that you might say *no*,” says Ashkir. “I’d to borrow it. We’ve only the one word, and that’s for seeds.”',
      'what did you write first|what did you rub out|what he wrote first and rubbed out|what did you cross out|what was there before':
        '“*One supper*,” says Ashkir. “And then I thought that one might be hungry *again*.”',
      'what does nothing owed mean|what is nothing owed|does nothing owed mean goodbye|nothing owed means never see you again|what happens if nothing owed':
        '“You’d have a kingdom,” says Ashkir, “and a clean *desk*.” He has one hand on the ash tree, low down, where he thinks that it doesn’t show.',
      'will court be angry|is anyone in court going to be angry|will you get in trouble|will forest be angry|is anyone going to be angry with you':
        '“My aunts will *lean*,” says Ashkir. “They’ll want to know what you’re like in a wind.”',
      'what if i say no|do you just go|is that really all':
        '“Then nothing’s *owed*,” says Ashkir. He says it clearly, and looks at his cuffs. No leaf falls. There’s only the one.',
      'how long can i stand like this|how long can i hold it': '“Till about *March*,” says Nettle.',
      'could i come back|can i come back once year|can i visit my mother':
        '“There’s a *gate*,” says Ashkir. “It has been told about your mother.”',
      'where does one sleep|where would i sleep|where do i sleep':
        '“*Under* something,” says Ashkir. “It’s considered very comfortable. One is tucked in by October.”',
      'what was larger sum|what is larger sum|read larger sum':
        '“It begins with your *bells*,” says Ashkir. He turns it face down. “I’d got as far as the smell of toast.”',
      'what will briar court do to you|if you lose what happens|what happens if you lose':
        '“I’d be made to stand in a *field*,” says Ashkir. “By myself. It’s thought to be bracing.”',
      'would you have written it without beetle|without beetle':
        '“I should have written it for the *stockings*,” says Ashkir.',
      'do i need boots|will i need boots|should i bring boots': '“You won’t need the *left* one,” says Nettle.',
      'what happens to kingdom|what happens to my kingdom': '“It goes on,” says Ashkir, “with a few more *owls*.”',
      'where would we live|where will we live':
        '“There’s a bank that gets the morning,” says Ashkir. “I’ve asked the rabbits. They’d move *up*.”',
    },
  },
  cast: {
    ashkir: {
      'how old were you then|how old were you':
        '“Younger than I look,” says Ashkir, “and a good deal straighter. I’d only had the one *owl*.”',
      'do you live in tree|where you live|where do you live|what your house like':
        '“I’ve never been quite sure where it leaves *off*,” says Ashkir. “There’s a good hollow. It gets the morning.”',
      'how long you ambassador|how long you lawyer|how long you do this':
        '“Eighty rings,” says Ashkir. “I was a bench, before that. I did a good deal of *listening*.”',
      'have you eaten|are you hungry|what you eat': '“I stood in the sun on the way,” says Ashkir. “I’m quite *full*.”',
      'are you married|are you single|do you have wife': '“There was a beech,” says Ashkir. “She wanted *shade*.”',
      'favourite|what you like': '“The second week in May,” says Ashkir. “One simply *can’t* help it.”',
      'do horns hurt|do they hurt|can i touch horns':
        '“They itch,” says Ashkir, “when I’m thinking about something that isn’t on the *agenda*.”',
      'do you sleep|did you sleep': '“From November,” says Ashkir.',
      'are you cold|are you wet': '“I’m *watered*,” says Ashkir.',
      'do you like it here|do you like me|do you like humans|what do you think of humans':
        '“You plant things,” says Ashkir, “and then you go in, and have *supper*, as if it were nothing.”',
      'what you miss|do you miss home': '“Being leaned on,” says Ashkir.',
      'do you have middle name|what is your full name|what is your surname|have you middle name|what is rest of your name':
        '“Several,” says Ashkir. “They come out in April. You’d be very welcome to *watch*.”',
      'do you bleed|do you bleed when they cut|does it bleed|do you feel it when they cut|what happens if you are cut':
        '“*Sap*,” says Ashkir. “It’s a good deal slower. One’s time to notice who’s doing it.”',
    },
    nettle: {
      'how old you': '“Sixty *summers*,” says Nettle. “I’ve bitten people in all of them.”',
      'why you bite|do you bite': '“It’s a *signature*,” says Nettle.',
      'have you eaten|are you hungry': '“I’ve had a corner of the *treaty*,” says Nettle.',
      'do you like ashkir|what think of ashkir': '“He’s soft,” says Nettle. “I’ve *told* him. He put out a bud.”',
    },
  },
};
