/*
 * Holds canned replies for a comic story, as plain data keyed by the question a reader might put.
 * Each key packs several wordings of one question, separated by a vertical bar, and its value is
 * the single reply they share, written as finished prose with asterisks around the stressed words.
 * The replies sit at three levels: tale for the story as a whole, scenes for one stage of it, and
 * cast for questions put to one character. The same wording can therefore carry a different reply
 * at each level: "have you eaten" is answered by the general under generals, and again by each of
 * the three cast members. Nothing here runs or picks a reply; the object only supplies the text.
 */
import type { StoryAnswers } from '../../story';

/**
 * Keys are lower case without question marks, use the curly apostrophe, and mostly drop "the" and
 * "a", as in "why bakery", so a straight apostrophe makes a different string. Only the whole
 * string is the property name, so a wording repeated inside two longer keys does not overwrite
 * anything. For example, "who am i" sits in two tale keys, one answered by Dottie and one by the
 * form's four boxes, and both entries remain, in written order. Two identical whole keys in one
 * block would clash, leaving one reply. A new wording goes between bars in an existing key, and a
 * new reply needs its own key.
 */
export const villainProbationAnswers: StoryAnswers = {
  tale: {
    'what would you like to be called|what do you want to be called|what he’d like to be called|what should i call you|what shall i call you|what do i call you|do you prefer mal|do you like mal':
      '“*SCOURGE*,” says Malgrath. He squints down at his badge, and at the pin. “It would not *fit*,” he says. “There is something to be said for Mal. One can get it out before the toast burns.”',
    'why did you take him|why did you take him in|why did you ask for him|why did dottie ask for him|why did dottie take him|why would you have him':
      '“He burned my first shop down,” says Dottie. “And on his way out he put my cat up a tree, where it was *safe*. So I said to the judge: I’ll have that one.”',
    'what does clipboard say|what on my clipboard|what does it say on my clipboard':
      '*HOURS DONE: 0. SMITINGS: 0. BEARING: excessive.* You seem to have begun without yourself.',
    'what call dough|what would you like to call it|name for dough|what name dough':
      '“*VENGEANCE*,” says Malgrath. “We’ve got a Vengeance,” says Dottie. “It’s the *rye*.”',
    'is he paid|do you pay him|how much does he earn':
      '“He gets a *loaf*,” says Dottie. “He’s buried two of them. He won’t say where.”',
    'am i his boss|am i in charge|who am i': '“You’re the *clipboard*, my love,” says Dottie.',
    'what if he fails|what happens if he fails|what happens if he smites':
      '“There’s a jar,” says Dottie. “It’s a *nice* jar. I’ve put a cloth on it.”',
    'why bakery|why is he in bakery|why here':
      '“They asked who’d have him,” says Dottie, “and I’d a lad off with his *back*.”',
    'who put him here|who sent him here|who decided this':
      '“The judge,” says Dottie. “She has a seeded *bloomer*, Thursdays.”',
    'did you kill people|have you killed|how many people have you killed|did he kill people':
      '“There were *songs* about it,” says Malgrath. Dottie hands him a tray. “They didn’t scan,” he says.',
    'who is constable|who is finch|who is policeman': '“Constable Finch,” says Constable Finch. “This is the jar.”',
    'will he reform|can he change|will he get better':
      '“He *washed up*,” says Dottie. “Nobody’d asked him. I had to go and stand in the yard.”',
    'can i have bun|can i eat something|can i have bread':
      '“You have the *broken* ones,” says Dottie. She looks at a perfectly good bun, and breaks it.',
    'what smell|what is that smell|what smells':
      '“That’s *butter*, my love,” says Dottie. “You’ll get so that you can’t do without it.”',
    'how tall|how big is he|how tall is he':
      '“Six foot seven,” says Constable Finch. “Seven foot *four*, if somebody’s rude.”',
    'what ducks|why ducks|what is with ducks':
      '“There are eleven ducks,” says Malgrath, smoothing them. “That one is called Agony. She is the *quiet* one.”',
    'is he dangerous|is malgrath dangerous|is he safe':
      '“He cried at a *scone*, my love,” says Dottie. “I’d call that coming along.”',
    'can i see dough|where is dough|show me dough': '“It is in the TROUGH,” says Malgrath. “It is *looking*.”',
    'how long has he worked here|how long malgrath here|when did he start|how long has mal been here':
      '“Since ten past five, my love,” says Dottie. “He’s had two hairnets and a *sit down*.”',
    'what did he do|what did malgrath do|why was he arrested|what was crime':
      '“Nine kingdoms and a library,” says Dottie. “He pleaded guilty to the kingdoms. He said that the library was an *accident*.”',
    'how many hours|how long sentence|how long does he have to work':
      '“Six hundred,” says Dottie. “He asked if that was before or after *proving*.”',
    'what do i do|what is my job|who am i|what should i write':
      'The form has four boxes: *Punctual. Polite. Smiting. Other.* It is five sixteen, and you have already had to write small.',
    'who did he fight|who beat him|how did he lose|who won war':
      '“A shepherd,” says Malgrath. “With a *prophecy*. I do not wish to speak of it. There was a *sheep*.”',
    'where are we|what town|what street': '“Mill Lane,” says Dottie. “You’ll know it. It’s the one with the queue.”',
    'is dough alive|is dough really alive|can dough talk':
      '“It is ALIVE,” says Malgrath. “It is yeast. It has always been alive. It has only never had anyone to *talk* to.”',
    'how many baps|why forty|why forty baps':
      '“Forty,” says Dottie. “It’s for the school. If they don’t get a bap, they get *ideas*.”',
    'what is in jar|what jar for|what happens if he is bad': '“Him,” says Constable Finch, and gives it a rub.',
    'what is raven called|raven name|whose raven':
      '“Nevermore,” says Malgrath. “He is a *free spirit*. He will do anything for a currant.”',
    'who is next customer|when do we open|what time open':
      '“Six,” says Dottie. “They’ll be up the road by ten to, pretending to look at the *butcher’s*.”',
    'what are horns made of|are horns heavy|do horns hurt':
      '“They are GRIEF,” says Malgrath. He thinks. “They are mostly *keratin*.”',
    'what are baps|what is bap|what is a bap': '“It’s a bun that’s settled *down*, my love,” says Dottie.',
    'what did dough say|what did dough say exactly|what exactly did it say':
      '“It said *MASTER*,” says Malgrath. “And then it said, *is it Tuesday?*”',
    'did you ask it to|did you ask it to call you master|did it call you master or did you ask it to':
      '“I may have *hummed*,” says Malgrath.',
    'has he been any trouble|has he been trouble|has he been good|has he behaved':
      '“He’s said sorry to the *mixer*,” says Dottie.',
    'who taught you this': '“My gran,” says Dottie. “Four foot *six*. You’d not have wanted to meet her on a Monday.”',
    'what is my job|what should i do|what do i do':
      'It’s on the clipboard. *Hours done. Customers smitten. Does he say please.* There’s a box for each, and a line for *remarks*.',
    'why did you lose|how did you lose war|why did you lose war':
      '“There was a *prophecy*,” says Malgrath. “Nobody had read me the end.”',
    'where am i|where are we|what is this place':
      '“Pell’s Bakery, my love,” says Dottie. “You’re standing in the *baps*.”',
    'what did he conquer|what did you conquer':
      '“Nine reaches,” says Malgrath. “There were to be ten. One of them turned out to be *sea*.”',
    'what do you miss most|what do you miss':
      '“The *stairs*,” says Malgrath. “There were four hundred. One could hear people be afraid on every one.”',
    'why do you have horns|why horns': '“They are my *mother’s*,” says Malgrath.',
    'does he have any magic left|do you have magic left|can you still do magic':
      '“I can make a thing RISE,” says Malgrath. He lowers his eyes to the tray. “They are very *light*,” he says.',
    'what was your castle like|what was castle like':
      '“It had a moat of tears,” says Malgrath. “They were chiefly the *gardener’s*.”',
    'who judged him|who was judge': '“There were twelve,” says Malgrath. “One was a *milkman*. He was very fair.”',
    'is he behaving|has he been good':
      '“He’s smitten nobody since Monday,” says Constable Finch. “I’ve got my *thumb* on the lid.”',
    'what did you do for fun': '“There was a *brass band*,” says Malgrath. “I have told nobody.”',
  },
  scenes: {
    opening: {
      'has he hurt anybody|has he hurt anybody today|did he hurt anybody|has he smitten anybody today':
        '“Not *today*,” says Dottie. You all look at the clock. It’s a quarter past five.',
      'what did you do before|what did you do before this|what was your job before|what was your old job':
        '“I was in *DREAD*,” says Malgrath. “I supplied it, to nine kingdoms. One worked from home.”',
      'who is master|who is its master|who is dough’s master|who is your master':
        'The trough doesn’t say. But every spoon in the rack has turned round, quite quietly, and is pointing at *Malgrath*.',
      'what happens if i do nothing|what if i do nothing|what if i say nothing|what if nobody does anything':
        '“Then he stands there,” says Dottie, “and the baps don’t do themselves, and at six there’s the *street* in.”',
      'who are baps for|who baps for|who eats baps|who wants forty baps|who ordered baps':
        '“The school,” says Dottie. “Forty baps, forty children. You’ll not want to be in the shop on a day when it’s *thirty-nine*.”',
      'what if he doesn’t make baps|what happens if he doesn’t make baps|what if baps aren’t ready|what if he refuses to bake':
        '“Then I do them,” says Dottie, “and he *watches*.” It’s the first thing this morning that has made the Dark Lord flinch.',
      'who gave him apron|who gave you apron|who chose apron|whose apron|where did you get apron':
        '“I did,” says Dottie. “It was that or the kittens. I held up the kittens, and he went quite *grey*.”',
      'what happened to hairnets|what went wrong with hairnets|why two hairnets|why hairnets|where are hairnets':
        '“They were not made for HORNS,” says Malgrath. “The first went *ping*. The second is on the lamp.” You look up. It is.',
    },
    customer: {
      'are you going to kill her|will you kill her|is he going to kill her|will he hurt her':
        '“She has not PAID,” says Malgrath, shocked. He seems to have been told about that on a leaflet.',
      'who do you want to speak to|who do you want to see|who did you want to speak to':
        '“Whoever it is that *he’s* frightened of,” says Mrs Gantry. Malgrath’s eyes go to the back of the shop, where somebody’s humming.',
      'are you in charge|is mal in charge|is malgrath in charge|is he in charge':
        '“Of the *crumpets*,” says Malgrath, with dignity. He lowers his voice. “Under HER.” Behind him a rolling pin goes on rolling.',
      'what if i do nothing|what happens if i do nothing|what if nobody serves her|what if we ignore her':
        '“Then I’ll stand here,” says Mrs Gantry. “I stood outside the council for a *year*. They moved the council.”',
      'is he end of all things|are you end of all things|is it true end of all things|are you really end':
        '“I was going to be,” says Malgrath. “It was down for the *Thursday*.” Constable Finch nods. He had the Thursday off.',
      'what is your complaint|what complain about|what do you want to complain about|what is wrong mrs gantry':
        '“The drains, the frogs, and *him*,” says Mrs Gantry, on three fingers. “I’ll start with the drains. He looks as though he’d cry.”',
      'how did he rise|why did he rise|how did you rise':
        '“There is a *box*,” says Malgrath. “Behind the counter. I stand up on it SLOWLY.”',
      'what is up with drains|what wrong with drains':
        '“*Frogs*,” says Mrs Gantry. “In hats. I don’t know who’s giving them the hats.”',
      'what is mill lane like|what mill lane like|where mill lane':
        '“*Damp*,” says Mrs Gantry. “With frogs. I’ve written to three different evils.”',
      'what crumpets cost|how much crumpets|how much are crumpets':
        '“Forty for the *half dozen*,” says Mrs Gantry. “It was thirty under the *Dark*.”',
      'do you have manager|who is manager':
        '“She’s in the *back*,” says Malgrath. “She has a rolling pin. I have seen armies with *less*.”',
      'are you going to smite her|will you smite her|don’t smite her':
        'Malgrath’s hands have gone up by themselves. He looks at them. He puts them round a *crumpet*.',
      'how many crumpets|how many do you want':
        '“Half a *dozen*,” says Mrs Gantry. “And don’t give me the ones with no holes.”',
      'what is wrong with drains|what about drains|what is in drains':
        '“Frogs,” says Mrs Gantry. “They’ve got a *choir*.”',
      'who is in charge|who is boss': '“I am,” says Dottie, from under a tray.',
      'how long blocked|how long have drains been blocked|how long have they been blocked':
        '“Since the *coronation*,” says Mrs Gantry. “Not this one.”',
      'how is your hip|how is hip|how is her hip|how are your knees':
        '“It’s the *good* one that I can’t trust,” says Mrs Gantry.',
      'why does everyone have to end|why end of all things|why end everything|why must all things end':
        '“There was only that,” says Malgrath, “or *MARKETING*.”',
      'have you ever lived on normal street|lived on normal street|have you ever lived on street|did you live on street':
        '“There was a DRIVE,” says Malgrath, “with *heads*.”',
      'aren’t you frightened of him|aren’t you afraid of him|are you scared of him|is she never scared of anyone|aren’t you scared':
        '“I’ve had him in *Reception*,” says Mrs Gantry. “Not *him*. But I’ve had him.”',
      'what are you the end of|end of what|what are you end of exactly|what things':
        '“It was left OPEN,” says Malgrath, “in the *prophecy*.”',
      'does he know what crumpet is|do you know what crumpet is|what is crumpet':
        '“It is a bun that has been SHOT,” says Malgrath. “I was told not to *stare*.”',
      'how long have you lived here|how long have you lived on mill lane|how long have you lived here mrs gantry':
        '“Since before there was a lane,” says Mrs Gantry. “It was just *Mills*.”',
      'what happens if he makes customer cry|what if he makes customer cry|what if customer cries':
        '“Half a *smiting*,” says Constable Finch. “Unless it’s onions.”',
      'what is matter with drains|what’s wrong with drains|is it smell or noise|smell or noise':
        '“It’s a *voice*,” says Mrs Gantry. “It comes up of a Sunday. It’s asked for the vicar by name.”',
      'how long has it been going on|how long drains':
        '“Since the *old* king,” says Mrs Gantry. “I wrote to the one before him.”',
      'has anyone told you off|anyone ever told you off|told you off before':
        '“My MOTHER,” says Malgrath. There’s thunder, some way off. It sounds like somebody putting a lid on a saucepan.',
      'why did you look at him|why him and not dottie|why not look at dottie':
        '“I look *up*, dear,” says Mrs Gantry, “when I’ve a complaint.”',
      'did you know who he was|do you know who he is|know who he was when you came in':
        '“He’s the one who did the *sky*,” says Mrs Gantry. “I’d washing out.”',
      'what are you afraid of|what are you so afraid of|why are you afraid of her':
        '“She has a *PURSE*,” whispers Malgrath. “She has opened it. She is going to count it out in SMALL.”',
      'did she just win|who won|did she win':
        'Malgrath is holding a crumpet, and his own order number. “I do not know what *happened*,” he says.',
      'you look happy|are you happy|what’s that face|whats that face':
        '“She has told me what is *WRONG* with me,” says Malgrath. “It was only four things.”',
      'who did you shout at before|did anyone ever answer you|did any of them answer':
        '“They used to say *AAAGH*,” says Malgrath. “It is not, when one thinks of it, a conversation.”',
      'could you fix drain|can you fix drain|could you actually fix drains':
        '“I have flooded a *CONTINENT*,” says Malgrath. He thinks. “It will be the same thing, the other way round.”',
      'how full is jar|how full is it': '“There’s a *toffee* in it,” says Constable Finch. “That’s mine.”',
      'what would you like|what do you want mrs gantry':
        '“Half a dozen crumpets,” says Mrs Gantry, “and somebody to *tell*.”',
      'is she always like this': '“She was *nice* in March,” says Dottie. “We sent for the doctor.”',
    },
    dough: {
      'what did dough say|what does dough say|what did it say|what did dough say to idea|what does dough think|what does it think':
        '“It asks whether that is *PROMOTION*,” says Malgrath. The dough has its one hand up to where an ear would be.',
      'what are you going to do with arm|what is arm for|what will you do with arm':
        '“*WAVE*,” says the dough. It does. “*OR SMITE*,” says the dough. “*WE HAVE NOT HAD IT LONG.*”',
      'is it going to attack us|will it attack|does it want to attack us|is it going to kill us':
        '“*WHOM?*” says the dough eagerly. It has looked at each of you in turn before Malgrath can say that it was only a question.',
      'do you love dough|do you love it|are you fond of it|do you like dough':
        '“I have had *dragons*,” says Malgrath, “that did not wait up.” He tucks in one corner of the tea towel.',
      'is it your child|is it your baby|are you its father|is he its father':
        '“It has my *SHOULDERS*,” says Malgrath. He has got out the form, and is looking for the box.',
      'what should i tell it|what do i tell it|what should i say to it|what do i say':
        '“Tell it there’s *nobody*,” says Dottie. “And tell it that it’s going to be a lovely loaf. It’s the second part that they listen to.”',
      'how do we get rid of it|how do we kill it|can we get rid of it':
        '“You don’t, my love,” says Dottie. “You put half of it in the oven, and half of it in the *fridge*; and in the morning it’s forgiven you.”',
      'can it see|can dough see|does it have eyes|has it got eyes':
        '“*TWO*,” says the dough. They’re currants. It has been saving them.',
      'what did you say last night|what did he say to you last night|what did malgrath tell you':
        '“*HE TOLD US ABOUT A SEA*,” says the dough. “*IT HAD SHIPS ON IT. THEN IT DID NOT.*” It thinks. “*WE LIKED THE FIRST PART.*”',
      'whom shall we rise against|who shall we rise against|who should dough rise against|who rise against|what rise against':
        '“There is the *butcher’s*,” says Malgrath, very low. “They open at seven.” Then he sees your clipboard. “NOBODY,” says Malgrath. “I was going to say nobody.”',
      'do you want to rise|do you want to rise again|do you want army back|do you want to conquer':
        '“For a *morning*,” says Malgrath. “With the banners.” He watches the arm, which has begun to droop. “And then I should want it to have its crust.”',
      'what longing for|what are you longing for|why are you longing|why look at me like that|what does malgrath want':
        '“To be *ASKED*,” says Malgrath. “One does not get asked, in a bakery, whom to rise against. One is asked for a large white, sliced.”',
      'what if we do nothing|what happens if we do nothing|what happens if i do nothing|what if we leave it|what if it gets out|what happens if it gets out|what happens if it escapes':
        '“It’ll be down the step by nine,” says Dottie, “and stuck in the *door* by ten. They never look how wide a thing is.”',
      'will it eat us|does it eat people|is it dangerous|will it hurt us|is dough dangerous':
        '“*WE TRIED A SPOON*,” says the dough. “*WE DID NOT CARE FOR IT.*”',
      'what is in trough|what’s in trough|what else in trough':
        'Dough, to the brim; and, at the very bottom, a wooden spoon, a hairnet, and a small flag. It’s been *busy*.',
      'what do we do with it|what should we do with dough|what do we do|how do we stop it':
        '“You knock it back, my love,” says Dottie. “Or you ask it nicely what it’d like to *be*. It’s the same as with lads.”',
      'what did you say to dough|what did you say to dough last night|what did you tell dough':
        '“I told it about the SEA,” says Malgrath. “And a little about the *siege engines*. It liked the sea.”',
      'does it have name|what is it called|has dough name': '“*LEGION*,” says the dough. “It’s *Barry*,” says Dottie.',
      'are you proud|proud of it|are you proud of it': '“It has *posture*,” says Malgrath.',
      'what does dough want|what would you like|what do you want': '“*SEEDS*,” says the dough, shyly. “*ON THE TOP.*”',
      'whose arm|why arm|where did arm come from':
        '“It grew in the night,” says Malgrath. He is trying not to look proud. “It *waved*.”',
      'can we bake it|will it hurt|does baking hurt|can it feel it|does it feel it|does it feel pain':
        '“It’s all they ever *want*, my love,” says Dottie. “It’s the getting warm.”',
      'how did it learn to talk|who taught it to talk|how can it talk|how did dough learn to talk':
        '“*HE READS TO US*,” says the dough. “*IT IS MOSTLY THREATS.*”',
      'who made you so lonely|who made you so lonely that you talk to bread|why do you talk to bread|are you lonely':
        '“It was three in the morning,” says Malgrath. “I was there. It was THERE. One gets *talking*.”',
      'is there rule about this|is there rule about this in paperwork|is this in paperwork|is this allowed':
        '“Section nine,” says Constable Finch. “*Familiars*.” He turns over. “They’re not to sit downstairs on the bus.”',
      'what did you say to it|what did you say to it last night|what did you talk about|what did you two talk about all night':
        '“I told it about the SEA,” says Malgrath. “It asked whether one could put *seeds* on it.”',
      'who left it with him|who left it with him overnight|who left dough with him|whose fault is this':
        '“I’d only gone *up*,” says Dottie. “He said that he’d sit with it.”',
      'what are its views on pretzels|what are your views on pretzels|what do you think of pretzels|what are your views':
        '“*WE DO NOT KNOW WHICH END ONE WOULD SALUTE*,” says the dough.',
      'how big will it get|how big does it get|will it get bigger|when will it stop growing':
        '“It’ll stop when it’s doubled, my love,” says Dottie. “It’s only *manners*.”',
      'is dottie going to kill us|will dottie be angry|will dottie kill us|will dottie be cross':
        '“She will say that she is not CROSS,” says Malgrath. He has gone quite grey about the horns.',
      'do you miss having army|do you miss army|do you miss your army': '“One of them could *JUGGLE*,” says Malgrath.',
      'what are views|what views|what are they views': '“*WE ARE AGAINST THE FRIDGE*,” says the dough.',
      'you miss it don’t you|do you miss it|do you miss legions|what was it like when they shouted':
        '“It was *WARM*,” says Malgrath. “Nobody tells you that. There is a great deal of breath, in an army.”',
      'did you talk to it|did you talk to it last night|what did you tell it':
        '“I told it a STORY,” says Malgrath. “It could not sleep. I may have left out the part where I *lose*.”',
      'do you want to go back|want to go back':
        '“There were *DRAUGHTS*,” says Malgrath. He looks at the dough, and away. “It was a very big chair.”',
      'what did your first army rise against|first army|what was first army against':
        '“BEDTIME,” says Malgrath. “I was *six*.”',
      'does it die|will it die|does it die if he knocks it back':
        '“It goes down, and it has a think,” says Dottie, “and it comes up *nicer*. I’ve known people like that.”',
      'who made you|who made it': '“*FLOUR*,” says the dough. “*WATER. CONTEMPT.*”',
    },
    generals: {
      'what do you want him to do|what do you want from him|what do you want malgrath to do':
        '“*Say* it,” says the general. “We’d do the rest. We always did the rest. He’d only to point.” Malgrath puts the hand that pointed behind his back.',
      'do you still want to rule world|do you want to rule world|do you still want world|will you conquer world':
        '“It was very *large*,” says Malgrath. He’s looking at the cake. “One never got to the edges. This has edges.”',
      'is he leaving|is he going to leave|is he going to leave bakery|will he leave us':
        'He hasn’t put down the icing bag. He has looked at the four of them, and at the door; and he hasn’t put down the icing bag.',
      'why are they kneeling|why do they kneel|why are you kneeling|why kneel':
        '“It’s how one *waits*,” says the general. Mrs Gantry tells him that here one does it standing up.',
      'how big is army|how many soldiers|how many armies|how many men':
        '“Nine hundred,” says the general. “Four hundred, since the weather turned. They’ve *families*.”',
      'what happens to cake|what happens to ivy’s cake|who will finish cake|what about cake':
        '“It wants a *Y*,” says Malgrath. “At half past three she will come in at that door, and LOOK for it.” He has gone quite grey.',
      'who are you people|who are you lot|who are you all|who are you':
        '“We are his *DREAD HAND*,” says the general. He counts. “There were five,” he says. “One went into insurance.”',
      'what is word|what’s word|what word|what’s word going to be|what word are they waiting for|which word':
        '“It is *MARCH*,” says the general. “It was always *march*, my lord.” Malgrath looks at the end of his icing bag. There’s no *M* in what is left.',
      'will he give order|will he say it|will he say word|is he going to say it|will you say word':
        'He has taken the breath for it. You can see that. It has gone into his chest, and stopped there, and the icing bag has begun to go *up* and *down*.',
      'who are generals|who are these generals|what are generals called|what are their names|what do other generals look like|what do other three look like|who are other three':
        '“Skullflayer has the wasps,” says Malgrath. “Dread is the one with no *head*. The small one is Agatha. Nobody has ever found out about the fourth.”',
      'what does cake say|what is written on cake|what’s on cake':
        '*HAPPY BIRTHDA*, it says, in pink, beside a horse. After that there’s only a good deal of cake, and four generals.',
      'what does finch want with lid|why unscrew lid|why unscrew jar|why did finch open jar|what is finch doing with jar':
        '“If he says it, he goes *in*,” says Constable Finch. He’s holding the lid behind his back. You have the feeling that he would rather not be holding it at all.',
      'what is in jar|what’s in jar|anything in jar|is there anything in jar':
        'A cushion. Constable Finch goes red. “It was nine days, the last time,” he says. “He’d only the *glass* to sit on.”',
      'what if nobody says anything|what happens if nobody says anything|what happens if i do nothing|what if he says nothing':
        '“We kneel,” says the general. “We knelt for a year on a *hill*. This is a good floor.”',
      'what if he says it|what happens if he says word|what happens if he says it|what if he goes with them':
        '“Then it’s the Nine Reaches by teatime,” says Constable Finch, “and him in the jar by *six*. And there’s a little girl gets half a cake.”',
      'what is under cloaks|what’s under cloaks|what under cloak|what are they hiding':
        '“Armour,” says the general. “Under that there’s a *vest*. One’s mother was right about the hills.”',
      'how many wasps': 'The general’s face thinks about it. It goes out, and comes back *in*.',
      'who are they|who are those men|what do they want':
        '“My GENERALS,” says Malgrath. “That is Skullflayer. That is Dread. That one is made of wasps. He is called *Keith*.”',
      'will you go|are you going with them|will he go with them':
        'He looks at the cake. There are eleven letters still to do. He does not seem to have heard you. He is choosing a *nozzle*.',
      'whose birthday|who is cake for':
        '“Somebody called Ivy,” says Malgrath. “She is six. She has asked for a *horse*. I have done it from memory. It is on fire.”',
      'have you eaten|have you lot eaten|when did you last eat|are you hungry|have you generals eaten':
        '“There was a village,” says the general. He looks at his boots. “They gave us *soup*.”',
      'how did you find him|how did you find us|how did you know he was here|how did you find mal':
        '“We followed the *custard*,” says the general.',
      'which letter is next|what letter is next|what is next letter':
        '“It is a *Y*,” says Malgrath. “It has its arms UP. One can do nothing to a thing like that.”',
      'why are you wearing cloaks|why cloaks|why are you still wearing cloaks in june|aren’t you hot in cloaks':
        '“In some cases,” says the general, “it’s all that’s *holding* us.”',
      'what will you do if he says no|what if he says no|what happens if he says no':
        '“There’s a coach at four,” says the general. He has the tickets in his glove. There are *five*.',
      'why didn’t you visit him|did you visit him|why didn’t you visit him in prison|did you write to him':
        '“It was only Tuesdays,” says the general. “We’d a *siege*, Tuesdays.”',
      'where are armies|where are armies parked|where is army|where did you park army':
        '“Behind the chemist’s,” says the general. “We’ve put in *fourpence*.”',
      'do they sting|do wasps sting|do you get stung|do they sting you':
        '“Only at Christmas,” says the general. “It’s when they’ve all got to be in the one *room*.”',
      'does he want to go|do you want to go|does mal want to go|do you want to go with them':
        'Nobody answers. The icing bag has begun to drip. It’s a very small noise, and there isn’t any *other*.',
      'is it breach|is this breach|is it breach if they found him|breach of probation':
        '“Not until he *gloats*,” says Constable Finch. He has looked it up.',
      'who has been leading them|who has been leading them while he was gone|who led army|who is in charge of army':
        '“There’s a *rota*,” says the general. Everybody in the shop nods.',
      'where are other five|other five generals|where are others|why four generals':
        '“One’s in *insurance*,” says the general. “One’s a lake. We don’t talk about the twins.”',
      'does your face want jam|do wasps want jam|want jam':
        'There’s a change of note, in the hood. “They say, what *kind?*” says the general.',
      'what have you been doing|what have you been doing since|where did you go when he was gone|had anywhere to go':
        '“We stood where he’d *left* us,” says the general. “One does. There was a sort of hill.”',
      'what did they call you before|what were you called before|your name before dark lord':
        '“*NIGEL*,” says Malgrath. It gets so quiet that you can hear the icing set. “You will write that down NOWHERE.”',
      'are your knees cold|do your knees hurt':
        '“There’s *frost* in the left one,” says the general. “From the Pass of Sorrows. It’s good for keeping fish.”',
      'does he help you up|did he ever help you up':
        '“He’s looking at the *floor*,” says the general. “He never used to know that there was one.”',
      'who pays armies|who’s been paying them|who has been feeding them|who pays them':
        '“I sold the *drum*,” says the general.',
      'who has licence|can any of you drive|who can drive|driving licence':
        '“I have ridden a *NIGHTMARE*,” says the general. You ask whether it was a manual.',
      'does his hand shake|is his hand shaking|which eleven letters':
        'It’s *Y*, and a comma, and *IVY, LOVE MUM*. His hand isn’t shaking. It’s the counter that is.',
      'why does he have wasps on his face|why wasps|what is wrong with his face':
        '“They are not *on* it,” says Malgrath. “He is a self-made man.”',
    },
    fire: {
      'what is he doing|what’s he doing|what is mal doing|what is malgrath doing':
        '“*Tidying*,” says Dottie, with her head on one side. “He’ll not come out of a room and leave it like that.”',
      'have you got cat|have you got the cat|did you find cat|have you found cat|did you get cat':
        '“He has got *ME*,” says the smoke.',
      'is he dead|is mal dead|is malgrath dead|did he die|will he die|is he going to die|is he alive':
        '“You don’t say *sorry* to shelves if you’re dead,” says Dottie. Something else comes down in there; and a very deep voice begs its pardon.',
      'is he alright in there|is he all right in there|is he ok in there|are you alright in there|are you all right in there|are you ok in there|are you alright mal|are you ok mal|is mal alright|is mal ok':
        '“He’s *talking* to it,” says Dottie. “Listen. He only goes quiet for pastry.” You listen. Somebody in there is telling a fire, quite low, that it is better than this.',
      'what happened to your first bakery|what happened to first shop|what happened to first bakery|what happened last time':
        '“It went in a night,” says Dottie. “Year of the Purple Sky. I stood just *here*. Somebody very tall came out of it, with my cat.”',
      'what is he carrying|what has he got|what is he holding':
        'You can make out one arm, held up out of the smoke. There’s something in the crook of it, and it’s *biting* him.',
      'did you start fire|was it you|did you do this':
        'There’s a voice, in the middle of the fire. “It was the FLUE,” it says, with loathing. “I am *SPEAKING* to it.”',
      'did you start fire|did malgrath start fire|did he start fire|did mal do this':
        '“It was the *flue*,” says Dottie. “I’d been meaning to have it seen to. He was out the front, doing somebody a loaf.”',
      'what is he looking for|what’s he looking for|what is he after|what does he want in there':
        '“My *cat*,” says Dottie. “He goes behind the flue, where it’s warm. I never said a word. He just looked at me, and took his apron off.”',
      'why no orders|why is dottie not giving orders|why aren’t you giving orders|why is she so quiet|why is dottie quiet':
        '“I gave them the last time,” says Dottie. “I was ever so *good*. It burned down just the same.”',
      'what if i do nothing|what happens if i do nothing|what happens if we do nothing|what if nobody helps':
        '“Then it has the wall,” says Constable Finch, “and after the wall it has the *roof*.” He’s taken off his helmet, and is filling it at the pump.',
      'will he come out|does he come out|does he come out again|is he coming out|will he come back out':
        '“He’s a tray in at ten,” says Dottie. She says it again, without any sound. Something falls in, at the back, and a voice says “SIT” to it.',
      'is cat all right|is cat ok|is cat alive|is sponge all right|where is cat now':
        'There’s a yowl in there, a long way in, and very angry. “That’s him,” says Dottie. It’s the first breath that she has taken. “That’s him being *picked up*.”',
      'what is burning|what’s burning|what caught fire':
        'The back wall, and the shelf with the tins. The flour store’s next. It’s where the cat sleeps, and it’s where *he* does.',
      'is he fireproof|will he burn|can fire hurt him|does fire hurt him':
        '“He’s *from* there, my love,” says Dottie. She has not taken her eyes off the door.',
      'what do you mean again|what happened last time|again':
        '“I’d a shop on Mill Lane,” says Dottie. “I’d a *Harold*.”',
      'are you hurt|show me your hands|are you burnt':
        '“It is *warm*,” says the smoke. He has something under each arm. One of them is purring.',
      'anyone in there|who in there': '“The *cat*,” says Dottie. “He goes in behind the flue, where it’s *warm*.”',
      'where water|is there water|get water':
        '“There’s the *mop* bucket,” says Dottie. She does not move. You have never seen her not move.',
      'who started fire|how did fire start|who did it':
        '“It’s nobody’s fault,” says Dottie. “It wasn’t the *last* time, either. I told him that. He’d never been told.”',
      'where cat|what cat called|cat name':
        '“He’s called Sponge,” says Dottie. Her voice is quite steady. It is only her apron that shakes.',
      'is he alive|is malgrath ok': '“He’s got a tray in at ten,” says Dottie.',
      'who did you lose|did you lose someone|who did you lose last time|who died last time':
        '“Only the *tiles*,” says Dottie. And then, when another has gone, “No. Not only the tiles.”',
      'what has he gone in for|what is he gone in for|why did he go in|what is he doing in there':
        '“*Sponge*,” says Dottie. It takes you a moment to see that she means the cat.',
      'how long has he been in there|how long in there|how long has mal been in there|how long has malgrath been in there|how long malgrath in there':
        '“About a *scone*,” says Dottie. It’s how she tells the time.',
      'why did he fold apron|why fold apron|why did he take off apron': '“It was clean *on*,” says Dottie.',
      'who burned your other bakery|who burned first shop|who burned down your shop|who burned your bakery':
        '“*He* did,” says Dottie. She’s still watching the door. “He’s been that worried about it.”',
      'what did you mean again|why again|again what happened':
        '“Year of the Purple Sky,” says Dottie. “I’d only had the *awning* a week.”',
      'when was other fire|who set other fire|was it him other fire|who set it':
        '“*He* did,” says Dottie. “The first one. He’s never known that I saw him go back for the cat.”',
      'who is upstairs|who’s still upstairs|anyone upstairs':
        '“Nobody,” says Dottie. “Only the *flour*. And him that sleeps on it.”',
      'where is tap|where’s tap|tell me order|give me order':
        '“Yard,” says Dottie. It’s hardly a word. Then something comes back into her chin. “*Left* for cold,” says Dottie.',
      'can you see his horns|can anybody see his horns|can you see him':
        'There’s something, up where the ceiling was. It has a hairnet on, and the hairnet is *alight*.',
      'can he command fire|has he tried to make it stop|can he stop fire':
        '“He only ever taught it to *fetch*,” says Dottie.',
      'did he say anything|what did he say before he went in|did he say anything before he went in':
        '“He said, *Mind the eclairs*,” says Constable Finch.',
      'won’t he come|he’ll come won’t he|will he come back':
        '“He’s not signed *out*,” says Constable Finch. He holds on to the book as if that settled it.',
      'what are you holding|what is he holding|what has he got':
        'You can see one great arm, crooked, up out of the smoke. There’s something in the elbow, and it’s *spitting* at him.',
      'what is in there|what’s in there|who is in there': '“The cat,” says Dottie. “And all my *tins*. And him, now.”',
      'has this happened before|did it burn before': '“In ’71,” says Dottie. “My Harold went in for the *till*.”',
    },
    last: {
      'do you still want to be evil|are you still evil|is he still evil|is he still dangerous':
        '“On THURSDAYS,” says Malgrath. “After closing. I glare at a *turnip*.”',
      'are you leaving|are you leaving mal|are you going now|is he leaving':
        '“I have *PACKED*,” says Malgrath. He has. It’s by the door. He has put it down just where everybody would have to climb over it.',
      'why is nobody moving|why nobody moving|why is everyone so quiet|why so quiet':
        '“It’s him that does the *first* tray,” says Dottie. She has not looked up. “I don’t like to start without.”',
      'what is on other side|what’s on other side of paper|what does paper say|what’s on back|what does it say on back':
        '*RELEASED*, it says on the front; and on the back, *Occupation:*, and a line. Somebody has written *Scourge*, and rubbed it out. There’s flour in the place.',
      'what is in jar now|what’s in jar|what in jar':
        '“Tips,” says Constable Finch. “Four pounds *nine*. And the cushion. I thought that I’d leave the cushion.”',
      'who made cake|who baked cake|whose cake|who iced cake':
        '“It was *DELIVERED*,” says Malgrath. There’s icing on both horns, and a little on the raven.',
      'what if i don’t sign|what happens if i don’t sign|what if nobody says anything|what happens if nobody says anything|what happens if i do nothing':
        '“Then he’s not free, and he’s not *not*,” says Constable Finch. He has looked it up. “He’d have to stand there till somebody asked him something.”',
      'who will do baps|who will make baps|who does baps now|who will do forty baps':
        '“I did them by myself for thirty *years*,” says Dottie. She has got out two rolling pins. She looks at the second, and doesn’t put it away.',
      'where will you go|what will you do now|what do you want to do|where would he go':
        'Malgrath looks at the door. He looks at the clock. He looks, as a man looks at the sea, at the *proving drawer*.',
      'are you free|is he free': '“It says so on the PAPER,” says Malgrath. He has not taken it.',
      'did you ice that yourself|did you ice it yourself|did you make cake|who iced cake|did you ice that':
        '“It was *DELIVERED*,” says Malgrath. There’s icing on both horns.',
      'is jar full|how much is in jar|how much money in jar':
        '“Four pounds *nine*,” says Constable Finch. “I’ve counted the button.”',
      'can he stay|can he stay here|can he stay as staff|can he stay here as staff|will you keep him':
        '“He’s been on the *rota* since March,” says Dottie. She’s looking at the table. “It’s in pencil.”',
      'what does within reason mean|what is within reason|what does within reason mean for dark lord':
        '“Not the *library*,” says Constable Finch.',
      'who will feed dough|who is going to feed dough|who feeds dough|who is going to feed it':
        '“At nine,” says Malgrath, “and at FOUR. It likes to be told about the *weather*.”',
      'do you still want world|do you still want world back|do you still want to end all things|do you still want to conquer world':
        '“It would not go in the *TIN*,” says Malgrath.',
      'what did you write on first day|what did i write on first day|what did you write about him|what did i write about him':
        'You turn back six hundred hours. *Tries hard*, it says. Since then somebody has been over it, very neatly, in *gold*.',
      'did they ever meet you|who wrote that|whose reason|who wrote within reason':
        '“A *committee*,” says Constable Finch. “They’d the curtains drawn.”',
      'do you see that too dottie|do you see it dottie':
        'Dottie looks at your fingers. “I never was any good past *forty*,” says Dottie.',
      'are you going|are you leaving mal|are you going mal':
        '“I have *PACKED*,” says Malgrath. It’s a very small bag. One can see that it’s mostly rolling pin.',
      'how much did shouting come to': '“Four pounds eleven,” says Constable Finch, “and a *tooth*.”',
      'which smells better|baps or kingdom|kingdom or baps': '“A kingdom smells of HORSE,” says Malgrath.',
      'have you spare room|you’ve got spare room|spare room|how high is ceiling':
        '“Seven foot,” says Dottie. She’s wiping the same bit of counter. “I had it *raised*.”',
      'should i cross out other thing|is that right|cross out other':
        '“Leave it in, *SMALL*,” says Malgrath. “My mother will want to see it.”',
      'do i still get to come|can i still come|can i still visit':
        '“Wednesdays,” says Malgrath. “And when it RAINS. And if you should be *passing*.”',
      'do you have somewhere to live|where will you live':
        '“There is a room over the ovens,” says Malgrath. “It is very small. I have put up a *shelf*.”',
      'what will you miss|will you miss him':
        '“He *sweeps*,” says Dottie. “Into the corners. I’ve been married, and I never had that.”',
    },
  },
  cast: {
    malgrath: {
      'what did you do to get probation|why probation|what did you do|why on probation|what did you do to get six hundred hours|what did you do to get 600 hours|why six hundred hours':
        '“I *conquered*,” says Malgrath. “Nine Reaches. There was a form that I had not filled in.”',
      'how old you':
        '“I was OLD when the mountains were *bought*,” says Malgrath. “I am four hundred. There will be a cake.”',
      'do you miss|do you miss being evil|do you miss war|do you miss having army|do you miss army|do you miss your army':
        '“The *capes*,” says Malgrath. “One could make an entrance. Here there is a bell on the door. It goes *ting*.”',
      'have you eaten|are you hungry|what you eat': '“I had a broken one,” says Malgrath. “They do not COUNT.”',
      'favourite|favourite cake|what you like':
        '“Choux,” says Malgrath, very low. “It is *hollow*, and people are glad of it.”',
      'where you live|where you sleep':
        '“Above the shop,” says Malgrath. “There is a lamp with a *frill*. I have told it nothing.”',
      'where you from|where you grow up':
        '“The Ninth Reach,” says Malgrath. “It is all crags. There was one bakery. It was *shut*.”',
      'are you married|do you have wife|girlfriend': '“There was a sorceress,” says Malgrath. “She kept the *castle*.”',
      'do you have friends|who your friend':
        '“There is a raven,” says Malgrath, “and there is somebody who brings an umbrella.” He does not look at you.',
      'are you sorry|do you regret|do you feel bad': '“On the form I have put a *two*,” says Malgrath.',
      'can you do magic|what can you do|can you do trick':
        '“I can make the DEAD walk,” says Malgrath. “Dottie says not on the clean floor.”',
      'do you like dottie|are you afraid of dottie|what think of dottie':
        '“She is the most frightening person I have ever met,” says Malgrath, with deep respect.',
      'did you sleep|did you sleep well|how did you sleep': '“I lay AWAKE,” says Malgrath, “and heard a *milkman*.”',
      'which cities|what cities|which cities did you burn|which cities burned':
        '“Chiefly the ones by the SEA,” says Malgrath. “One went for the *air*.”',
      'who burned cities|who burned cities you or your staff|did you burn cities yourself':
        '“I did the *lighting*,” says Malgrath. “There were people for the straw.”',
      'have you baked before|have you ever baked before|have you ever baked|can you bake':
        '“Once,” says Malgrath. “It was a PIE. It had a *message* in it.”',
      'do your horns itch|do horns itch|do your horns itch under there':
        '“Only before RAIN,” says Malgrath. He thinks. “And *frogs*.”',
      'who was nice to you|was anyone nice to you|who was kind to you|was anybody ever kind to you':
        '“There was an orc,” says Malgrath, “who did up my *buckles*.”',
      'how do you bake with claws|bake with claws|do claws get in way':
        '“One CRIMPS,” says Malgrath. He holds them up to the lamp, and turns them about. It has plainly only just been pointed out to him that they’re *good* for something.',
    },
    dottie: {
      'how long you baker|how long you here|how long shop':
        '“Thirty-one years,” says Dottie. “It’d be longer, only we had the *once*.”',
      'why flower|what is flower':
        '“It’s a geranium,” says Dottie. “He goes and gets it, of a morning. He thinks that I don’t know who.”',
      'have you eaten|are you hungry': '“I’ve tasted,” says Dottie. “It’s not the same. It’s *worse*.”',
      'are you married|do you have husband': '“He did the puff,” says Dottie. “Nobody’s ever had his hand with puff.”',
      'do you trust him|do you like him|do you like malgrath':
        '“He folds his apron,” says Dottie. “You can’t teach that.”',
    },
    finch: {
      'how long you police|how long you constable':
        '“Twenty-two years,” says Constable Finch. “I’ve had the jar for *nine*.”',
      'have you eaten|are you hungry':
        '“I couldn’t,” says Constable Finch. “Not on duty.” He looks at the custard slice. “What *time* is it?”',
    },
  },
};
