/*
 * Supplies canned replies for one story as plain data: each property name packs several wordings
 * of a question, split by "|", and its value is the reply to them all. Replies sit in three tiers:
 * `tale` for questions that make sense at any point, `scenes` for ones tied to a moment in the
 * plot, and `cast` for ones put to a particular character. The same wording can therefore be
 * answered differently by tier or scene: "what does it want" gets the bear and the cold under
 * `key`, but two knocks under `knock`. Nothing here runs or matches text; the object only holds
 * the wordings and replies.
 */
import type { StoryAnswers } from '../../story';

/**
 * Wordings are lower case, carry no question mark, mostly drop articles ("what is bear") and use
 * the curly apostrophe, so a straight one would be a different string. A whole joined key must be
 * unique within its group, since TypeScript rejects a repeated property name in one literal.
 * Asterisks come in pairs around stressed words. Where the creature's whole speech is starred,
 * stress is shown the other way, by closing the pair early, as in "*Nobody had* called". Its
 * speaker tag follows the plot: the hydrophone under `key`, the sea under `relief` and `last`, and
 * under `face` gestures instead of speech.
 */
export const tideglassAnswers: StoryAnswers = {
  tale: {
    'what happens if we answer|what if we answer|what happens if i answer|what happens if we don’t answer|what happens if i don’t answer|what happens if we say nothing':
      '“If we do, it’s a *conversation*,” says Noor. “If we don’t, it’s somebody waiting. I’ve looked. There’s no form for either.”',
    'who is noor’s child|who is her daughter|who is your daughter|where is her daughter|where is your daughter|does noor have child|who is yasmin':
      '“Yasmin,” says Noor. “She’s six. She’s at my mother’s. She’s got a *night light*, in the shape of this moon.”',
    'nobody coming|no one coming|is anybody coming|is anyone coming':
      '“No,” says ANSEL. “I did try to do the *engines*, too. I could not get the rumble.”',
    'can big thing carry us|can it carry us|can it push us':
      '“It has been holding us *up*,” says ANSEL, “since March. I thought that it was the ballast.”',
    'is there microphone|is there mic|can i talk back|how do i talk back':
      '“There’s a key by your thumb,” says Noor. “Nobody’s ever *needed* it.”',
    'who brings christmas cards|who sent christmas cards|who sends cards|who sent cards':
      '“I did,” says ANSEL. “The glitter was *filings*.”',
    'what is hydrophone|what hydrophone': '“It is an ear,” says ANSEL. “On a very long *string*.”',
    'did you hear that|did you hear it': '“I heard *you*,” says Noor. “You were over there with your mouth shut.”',
    'when did it start|when did this start|how long has this happened|when did it first answer|when did it first speak':
      '“Eleven hours after you were *polite* to it,” says ANSEL.',
    'can we go up|how do we get up|can we leave|can we get up by ourselves|can we get out by ourselves':
      '“There’s a lift,” says ANSEL. “It takes nineteen hours. I do a sort of *music*.”',
    'how long have i been here|when did i arrive': '“Seven weeks,” says Noor. “It’s the cold that makes them long.”',
    'is it friendly|is it nice|is it good or evil':
      '“It said *please*,” says Noor. “I’ve worked with people who never got that far.”',
    'did you record it|is it recorded|is tape running':
      '“The recorder is never off,” says ANSEL. “I have found that people are kinder when they forget.”',
    'can we leave|can i go home|can we get out': '“Up,” says Noor, “and then along a bit. It’s mostly *ice*.”',
    'how many of us|are we alone|who is here':
      '“Four of us,” says ANSEL. “I have counted *myself*. I hope that is all right.”',
    'how does it know i am tired|how does it know i’m tired|how does it know':
      '“You *yawn* on the record,” says ANSEL. “It has asked me whether it is a song.”',
    'should we answer|should i answer|do we answer':
      '“Protocol is silence,” says Noor. She is looking at the key as other people look at cake.',
    'is this joke|is it joke|is this one of your jokes':
      '“I have one joke,” says ANSEL. “It is about a valve. Nobody has *stopped* laughing at it, in the sense that nobody has begun.”',
    'who said that|who was that|who is speaking|who is talking|whose voice':
      '“Not one of *us*,” says Noor. She has counted mouths.',
    'what is it|what is down there|what is that thing|is it whale|is it fish|is it alien':
      '“It’s big, and it’s polite,” says Noor. “I haven’t got a word for that. I’ve tried *cathedral*.”',
    'how big|how big is it|how big sea': '“Forty kilometres,” says Noor. “That’s where I ran out of *paper*.”',
    'where are we|where is this|what is tideglass|what station':
      '“Europa,” says Noor. “Under the ice. It’s a moon. They put us here because nobody else had *asked*.”',
    'how deep are we|how deep|how far down':
      '“Four thousand and twelve metres,” says ANSEL. “It used to be eleven. I did not like to bring it up.”',
    'how many people|who else is here|who else is on station':
      '“Noor, Chief Ruiz, and you,” says ANSEL. “I am not a *who*. I have been given to understand that I am a *what*.”',
    'what does it eat|what does it want to eat|is it hungry':
      '“It asked me what a biscuit was,” says ANSEL. “I described one. It was quiet for *nine minutes*.”',
    'how does it speak|how can it talk|how does it know my voice|why my voice':
      '“It’s had one ping of yours,” says Noor. “Half a second. And it *worried* about you.”',
    'is it dangerous|will it hurt us|is it safe': '“It could shut its hand,” says Noor. “It’s had four *years* to.”',
    'what time|what day is it|what time is it':
      '“It is 2140, station time,” says ANSEL. “Outside it has not been any time at all.”',
    'what is ansel|who is ansel|where is ansel': '“I’m the ceiling,” says ANSEL. “I do tea.”',
    'why four chairs|whose chair|who ordered chair': '“It wasn’t on the manifest,” says Noor. “It’s *damp*.”',
    'when is ship coming|when does relief come|when do we go home':
      '“The relief ship is on its way,” says ANSEL. It says so very nicely.',
    'how long here|how long have we been here':
      '“Four years,” says Noor. “You’ve done seven *weeks*. It’s the cold that makes them long.”',
    'how long has it been listening|how long has it listened|how long has it been down there':
      '“Since before there was anything to *hear*,” says Noor. “I can’t think what it did with itself.”',
    'what do you want with my voice|why do you want my voice|why use my voice|why did you take my voice':
      '“*It was on the top*,” says the hydrophone.',
    'can it hear us|can it hear us now|does it hear us|is it listening|can it hear us right now':
      '“It can hear your *socks*,” says Noor, with hardly any voice at all.',
    'what moved|what moved under us|what moved under floor|what shifted|what was that under us':
      '“That was the *seabed*,” says Noor. “It’s on all the charts.” She has crossed out the second half of it, in pencil.',
    'did i record that|did i ever record that|did i say that|has anyone recorded me|has anyone recorded me lately':
      '“I have been through everything that you have ever said,” says ANSEL. “It is chiefly *sorry*, and *is there any more of that*.”',
    'is there anyone out there|is there submarine|is there someone out there|is there another station|is it submarine':
      '“We’re the only thing on this moon with a *handrail*,” says Noor.',
    'do i sound nasal|do i sound like that|is that how i sound|do i really sound that nasal':
      '“*Only on the Ms*,” says the hydrophone. “*I like them. They’re warm.*”',
    'is ruiz doing this|is ruiz doing voice|is ruiz doing it':
      '“Ruiz does *one* impression,” says Noor. “It’s of a pump.”',
    'could it be me from future|is it me from future|is it future me|is it time travel':
      '“It would have warned you about the *soup*,” says ANSEL.',
    'what does it sound like|what does it really sound like|what is its real voice|does it have its own voice|what does it sound like when it’s not me':
      '“Like a house at night,” says Noor. “Like somebody upstairs, being *careful*.”',
    'has this happened before|has it talked before':
      '“Never in words,” says ANSEL. “There was some *humming*, in March. I had put it down to the fridge.”',
    'how does it know your name|how does it know about bear|how did it hear story':
      '“I tell it a story every night,” says Noor. “I mean that I tell *Yasmin* one. I’d thought that a hull was for keeping things *out*.”',
    'what was that voice|whose voice was that':
      '“*Yours*,” says Noor. “With the cold you had on Tuesday. It’s got the sniff.”',
    'what is my job|what do i do here':
      '“You are Acoustics,” says ANSEL. “You sent it a ping. It is really your *correspondence*.”',
    'what is bear|what bear|who is bear':
      '“It’s a story,” says Noor. “I record it for my daughter. She’s six. I always fall asleep before he’s *home*.”',
    'is it alive|is it animal': '“It asked how you *were*,” says Noor. “Rocks don’t, in my experience.”',
    'what should i do|what should we do': '“Play it again,” says Noor. “And don’t *say* anything you’d mind hearing.”',
    'why was i hired|why am i here|why was i chosen':
      '“You said at the interview that you liked *quiet*,” says Noor. “We all laughed. We thought that you’d be *safe*.”',
    'what is sonar|what is ping':
      '“One shouts, and waits to hear what it was shouted *at*,” says ANSEL. “It is not generally a conversation.”',
    'who built station|who built this place': '“The lowest bidder,” says Noor. “It’s on a *plaque*.”',
  },
  scenes: {
    opening: {
      'what is under deck|what’s under deck|what is under us|what’s under floor|what is under floor':
        '“A hundred metres of water,” says Noor, “and then what I’ve been calling *mud*.”',
      'has it spoken before|has it talked before|is this first time|has it ever spoken':
        '“Never to *us*,” says Noor. Overhead the little blue light has gone very small.',
    },
    key: {
      'is noor all right|are you all right noor|are you all right|is noor ok':
        '“I sleep through the *end*,” says Noor. “Every night, for four years. And something out there has been lying awake.”',
      'what’s protocol|what is protocol|what does protocol say':
        '“You write it down, and ask Earth,” says Noor. “It’s fifty minutes each way, and then they’d have a *meeting*.”',
      'who wrote protocol|who made protocol|who wrote rules':
        '“A committee,” says Noor. “I don’t think that any of them had ever been rung up by an *ocean*.”',
      'what happens if i cut power|what if i cut power|what happens if we cut power':
        '“Then it can’t hear us,” says Noor, “and it’ll have to come *closer*.”',
      'what happens to bear|does bear get home|why stop':
        '“He’s got as far as the *bridge*,” says Noor. “I’ve never been awake for the rest.”',
      'what does it want': '“*To know about the bear*,” says the hydrophone. “*And how your cold is.*”',
      'how long have you been listening|how long has it been listening|how long did you listen':
        '“*Since the man who hummed*,” says the hydrophone. “*He went up in the lift. I’ve only got the first half.*”',
      'how does it know stories|how does it know your stories|how does it know about bear|how did it hear story':
        '“I read them *aloud*,” says Noor. “I thought that the wall was a wall.”',
      'what is your name|do you have name|what is its name|does it have name':
        '“*Nobody’s ever called me in*,” says the hydrophone.',
      'are you lonely|is it lonely|do you get lonely':
        '“*I was all right*,” says the hydrophone. “*And then you came; and then you all went to bed.*”',
      'is it child|are you child|is it baby|how old are you|how old is it':
        '“It’s older than *fish*,” says Noor. “It’s only new to people.”',
      'what happens if we break protocol|what if we break protocol|will we get in trouble|what does protocol say':
        '“There’s a *fine*,” says Noor. “It’s forty dollars. I’ve had it on the desk since March.”',
      'do you talk to sea|you talk to sea|noor you talk to sea':
        '“I talk to my *daughter*,” says Noor. “The sea was on the line.”',
      'do you have bears|are there bears down there|what do you think bear is|what does it think bear is|do you know what bear is':
        '“*Is it a sort of weather?*” says the hydrophone. “*It’s warm, and it goes away.*”',
      'do you get scared|does it get scared|are you scared for bear|does it get scared at that part':
        '“*I hold on to the side*,” says the hydrophone. “*It’s your side. I hope that that’s all right.*”',
      'is noor crying|are you crying noor|are you crying|is she crying':
        '“*It’s all right*,” says the hydrophone. “*I’ve stopped looking.*”',
      'who do you tell it to|who do you tell story to|who is bear for':
        '“She’s six,” says Noor. “She was two when I began. It’s the same *bear*.”',
      'how often has it heard it|how often noor|how often do you tell it':
        '“One thousand, four hundred and *six*,” says Noor. “Less the flu.”',
      'who’s going to report us|who will report us|who would report us':
        '“I shall have to write it down,” says ANSEL. “My handwriting is *dreadful*.”',
      'when did mission control ask|when did mission control last ask|last ask about protocol':
        '“They have been very *understanding*, of late,” says ANSEL.',
      'are you all right down there|are you ok down there|are you alright down there':
        '“*I’m wet*,” says the hydrophone. It seems to be a joke. It seems to be waiting to be told whether it *was*.',
      'how do we check|how do we check that|how can we check': '“We could ask it to go to *bed*,” says Noor.',
      'do you know what bears are': '“*It’s somebody who is on the way home*,” says the hydrophone.',
    },
    knock: {
      'what happens if we knock back|what if we knock back|what happens if i knock back':
        '“Then it knows that we know the *other half*,” says Ruiz.',
      'what happens if nobody answers|what if nobody answers|what if we ignore it|what happens if we ignore it':
        '“It waits,” says Ruiz. “Forty minutes, last time. You could hear it *hoping*.”',
      'what happened to ruiz|what happened to you|what happened to chief':
        '“I knocked back,” says Ruiz. “Once. It was so pleased that we lost the *lights*.”',
      'what happened to crew|what happened to his crew|where is crew|where are others':
        '“There’s only ever been us,” says Ruiz, “and a cook. He went up on the last ship. He said that the soup had *ripples*.”',
      'what’s behind weld|what is behind door|what’s behind hatch|what’s behind door|what is behind weld|look behind weld':
        '“Two metres of air,” says Ruiz, “and then the outer door. It’s never so much as *leaned* on it.”',
      'what does it want|what is it waiting for|what is it waiting for now':
        '“Two knocks,” says Ruiz. “That’s all it’s ever asked for. I can’t *sleep*.”',
      'can it get in|will it come in|can it break in|could it get in':
        '“It could put this whole place in its *pocket*,” says Ruiz. “And it’s *knocking*.”',
      'are you lonely|lonely down there':
        'It comes up through the floor, after a while: the first bit, without the *two*.',
      'what do you look like':
        'Something presses on the hull, all the way round, very lightly, as one feels for one’s own face.',
      'are you scared of dark|scared of dark': '“Not the *dark*,” says Ruiz. “It’s the *manners*.”',
      'who out there|who is out there|who is it':
        '“It’s done the *first* bit, is all,” says Ruiz, round his knuckles. “It wants the *two*.”',
      'who fourth|who fourth one|who is fourth':
        '“Ruiz, Noor, you,” says ANSEL. “I do not.” Under the floor somebody goes on breathing, quite evenly.',
      'who is knocking|what is knocking|who is that':
        '“Somebody with manners,” says Ruiz. “That’s what’s wrong with it.”',
      'who is fourth breathing|who else is breathing':
        '“Ruiz, Noor, you,” says ANSEL. “I do not.” The fourth one goes on, quite evenly, under the floor.',
      'what its name|what is your name|what is it called': '“*What have you got?*” says something under the floor.',
      'what is on other side|what’s on other side of weld|what is behind hatch|what is behind door|what is on other side of hatch':
        '“A *handle*,” says Ruiz. “There never was one. I hung that door.”',
      'does it know other ones|does it know any others|does it know any other ones|does it know other songs':
        '“It did the *weather*, Tuesday,” says Ruiz. “In knocks. It got the wind right.”',
      'who taught it that|where did it learn that|how does it know that knock|who taught it knock':
        '“*I* did,” says Ruiz. He has shut his eyes. “I do it on the last pipe. So I know that it’s the last.”',
      'how thick is floor|how thick is hatch|how thick is floor here|how strong is floor':
        '“Nine inches,” says Ruiz. He thinks. “*Eight*,” says Ruiz.',
      'will weld hold|can weld take it|is weld strong enough|will it hold|will hatch hold':
        '“It’s not *leaning* on it,” says Ruiz. “That’s what gets me. It’s stood well back.”',
      'what is it knocking with|what’s it knocking with|how big is hand|how big is its hand|does it have hands|how big is hand that did that':
        '“Something that it’s *made*,” says Ruiz. “For the purpose. It’s got a better one since Thursday.”',
      'is it knocking to come in|does it want to come in|is it knocking to say hi|why is it knocking|is it knocking to come in or to say hi':
        '“If it wanted *in*,” says Ruiz, “it’d be in.” You can see him wish that he’d left it at the first half.',
      'how heavy is it|how heavy is thing like that|what does it weigh|how much does it weigh':
        '“I cannot weigh it,” says ANSEL. “I can only tell you, each evening, how far we have gone *up*.”',
      'did somebody whistle that tune|who whistled that|did someone whistle down here|did somebody whistle that tune down here once':
        '“I only whistle when I’m *welding*,” says Ruiz. You both look at how much weld there is.',
      'have you heard it before ruiz|have you heard it before|have you heard this before|has it knocked before':
        '“No,” says Ruiz. He looks at the floor. “*Mondays*,” says Ruiz.',
      'did you feel it get happy|did it get happy|is it happy':
        'The whole deck is going up and down, very slightly, like a dog’s *back*. “That’s thermal,” says Ruiz.',
      'soft or loud|should i knock soft or loud': '“*Soft*,” says Ruiz. He has taken his cap off.',
      'what happened to you with doors|what happened with doors|why are you scared of doors':
        '“I shut one, once,” says Ruiz. “On *Ganymede*. I was told to.” He lays his hand flat on the weld.',
      'did it leave two out|did it knock five times|did it leave two':
        '“Five,” says Ruiz. “And then it holds its *breath*.”',
      'can it hear talking|can it hear talking or boots|talking or just boots':
        '“It heard me say my *prayers*,” says Ruiz. “It said the end bit with me.”',
      'what’s worst that happens|what’s worst that can happen|what’s the worst that happens|worst if we answer':
        '“That it’s *nice*,” says Ruiz. “And I’ve welded it out.”',
      'what happens if we finish it|what if we finish tune|what if we knock back':
        '“Then it knows that there’s somebody *home*,” says Ruiz.',
      'what did you do|what did you do ruiz':
        '“I answered it,” says Ruiz. He looks at his knuckles. “It was only *manners*.”',
      'how long has it been knocking|how long has it knocked': '“Two weeks,” says Ruiz. “It used to be *out of time*.”',
      'is door strong|is hatch strong|will door hold':
        '“I welded it myself,” says Ruiz. “Twice. The second time I’d my eyes *shut*.”',
    },
    face: {
      'is it dangerous|is face dangerous|will it hurt me|is it safe':
        '“It once moved a current,” says ANSEL, “so as not to wake Dr Haddad.”',
      'whose face is that|whose face|whose face is it|is that my face|who is that':
        '“It is yours,” says ANSEL. “It asked me whether you would mind. I said that I would *mention* it.”',
      'what happens if i turn off lamp|what happens if i turn off light|what if i turn off lamp':
        '“I think that it will take it for its *turn*,” says ANSEL.',
      'what happens if i wave|what if i wave|what happens if i put up my hand':
        '“It has been practising that,” says ANSEL. “It is not yet sure how many *fingers*.”',
      'does it have body|where is its body|where is body|where is rest of it':
        '“This is the *end* of it,” says ANSEL. “The other end is on the far side of the moon. I have told it to wrap up.”',
      'want to come in|do you want to come in|can it come in':
        'It looks past you at the bunk, and the mug, and the bear. It puts its hand flat on the glass. It is the size of the *glass*.',
      'can you hear me|do you hear me':
        'It nods. It nods a good deal longer than people do. Nobody has told it when one *stops*.',
      'are you me|are you human':
        'The face thinks about it. It breathes on the other side of the glass, and writes, backwards, with a finger that has too many joints: *NOT YET.*',
      'is that me|who is it|why is it copying me':
        'It has your eyebrows. It has put them on with great care, a little too high, as one does with a picture.',
      'are you cold|are you cold out there|is it cold out there|aren’t you cold':
        'It holds up an arm, for you to see. It has given itself *goose pimples*. They’re very good. They’re about the size of plates.',
      'what else did you get wrong|what did you get wrong|did you get anything else wrong':
        'It thinks. Then, rather bravely, it turns round. You’d never known what the back of your head was like. It seems to be the *front*.',
      'why my face|why did you pick me|why did it pick me|why did you choose me|why me':
        'It points at you. Then it points at the other portholes, one after another, all the way along. Nobody else is *up*.',
      'what do you look like|do you have face of your own|what is your real face|what do you really look like|is it wearing face|what does it look like when nobody’s watching':
        'It looks to one side, and to the other. Then, for about as long as a blink, it lets go. There’s only the dark; and the dark is *pleased to see you*. It puts the face back, a little crooked.',
      'is it breathing|can it breathe|does it breathe|is it breathing now|are you breathing':
        'Its chest goes in, and out. It can’t have any idea what for. When you stop, it stops; and it looks *worried*.',
      'how long have you been there|how long have you been standing there|how long have you been watching|how long has it been there':
        'It looks down. There’s a worn place there, in the *ocean*, about as wide as two feet.',
      'how big is rest of it|how big are you|where is rest of you|how big is rest of you':
        'It looks round at itself. It goes on looking round, further and further, like somebody who’s after the label in a coat. It gives up. It *shrugs*; and a cup falls down.',
      'does it have eyes|are those eyes|are those real eyes|does it have eyes or places for them':
        'It looks at you with both of them. Then it goes on looking, with some that you hadn’t been *introduced* to.',
      'is it still there when i blink|does it move when i blink|is it still there':
        'It is. But it has had time to do something about the *eyebrows*.',
      'what did you look like before|what did you look like before you met us|what do you look like really':
        'For a moment there isn’t any face. There isn’t any edge to where it isn’t. Then it comes back, in a hurry, with an ear on the *chin*.',
      'did you feel that|did that hurt you|can you feel that':
        'It has put one hand to its own elbow. It’s only now looking round for an *elbow*.',
      'can you read|can you read it|can it read':
        'It moves its lips. It has got as far as *EMERGENCY EXI*, on the wall behind you, and looks quite *worried*.',
      'did you come because i couldn’t sleep|couldn’t sleep|because i can’t sleep':
        'It lays its cheek on two hands, and shuts its eyes, to show you how it goes. It opens one, to see whether you’re doing it.',
      'why are you shy|are you shy|why shy|what do you think i’d do':
        'It holds up one finger, and points at the lamp, and at itself, all over. Nobody has ever seen it *before*. It had thought that there would be more time to get ready.',
      'have you made noor’s face|have you made noor’s face too|do you do other faces|why mine':
        'It gives you Noor, with a pencil in her hair. It gives you Ruiz from *behind*. Then it’s you again, and it lets its shoulders down, like somebody who is home.',
      'still there|are you still there|are you there': 'There’s a *tap* on the glass, low down, where you’re sitting.',
    },
    relief: {
      'who did voice|who did voices|who was voice|who did voice of ship':
        '“I did the ship,” says ANSEL. “It did Control. We did the *applause* together.”',
      'did earth forget us|have they forgotten us|has earth forgotten us|does earth know we are here':
        '“They have us down as *closed*,” says ANSEL. “I believe that there is a plaque.”',
      'how does it send them|how does it send stories|how does it reach earth|how did it send them':
        '“I did ask,” says ANSEL. “It said: *I hum, and somebody stops crying.* I have not found the equation.”',
      'will we get home|will we ever get home|can we go home|how do we get home|how will we get home':
        '“Not on a *ship*,” says ANSEL. Under the deck somebody very large clears their throat.',
      'what happens to us|what happens to us now|what happens now|what do we do now':
        '“There will be tea,” says ANSEL. “I have not *planned* beyond the tea.”',
      'what else did you lie about|what else have you lied about|any other lies|what else':
        '“The biscuits,” says ANSEL. “They are not *ginger*.”',
      'what does it get out of it|why does it help|why did it help|why is it helping':
        '“Twice a week somebody says, *thank you, Control*,” says ANSEL. “It keeps them. It has asked me how one *folds* them.”',
      'does daughter answer|does noor’s daughter answer|does yasmin answer|did yasmin answer|did her daughter answer':
        '“Every night,” says ANSEL. “I have them all. I could not think how to give them to you without the *rest*.” Noor has sat down on the floor.',
      'who reads stories|who been reading stories|who reading stories':
        '“Four hundred children,” says ANSEL. “There is a *waiting list*.”',
      'does my mum know|does my family know|do they know':
        '“They think that you have a *cold*,” says ANSEL. “It’s a very long cold. They’ve sent socks.”',
      'how long did you lie|why did you lie|why lie':
        '“You asked each night whether there was news,” says ANSEL. “I found that I could not say *no* eight hundred times.”',
      'does my family know|does earth know|does anyone know':
        '“*They think that you’re very busy*,” says the sea. “*I said that you were eating.*”',
      'how much food|how much food have we got|how long will food last|do we have enough food':
        '“There is plenty,” says ANSEL. “It is all *biscuit*. It has been all biscuit since the spring. I have been doing it in shapes.”',
      'what happened on earth|is there anyone left on earth|is earth ok|is earth still there':
        '“*It’s quite all right*,” says the sea. “*They’ve had an election. They’ve forgotten which moon.*”',
      'what happened to ship|why isn’t it coming|why is ship not coming|why isn’t ship coming|where is ship':
        '“They *reviewed* it,” says ANSEL. “I have read the review. It was extremely favourable.”',
      'who did i talk to|who did i talk to on my birthday|who was i talking to|who was i flirting with|who was i flirting with at mission control':
        '“*That was me*,” says the sea. “*You said that I’d a nice voice. I went right round the moon.*”',
      'where do stories go|who is it sending stories to|who gets stories|who is it sending noor’s stories to':
        '“*To a window*,” says the sea. “*On the second floor. I do them very low, so as not to wake the cat.*”',
      'do they think we’re dead|do people think we’re dead|do people at home think we’re dead|does everyone think we’re dead':
        '“They think that you are *extending*,” says ANSEL. “You have each been sent a clock.”',
      'did you hear someone got your stories|did you hear noor|noor did you hear': '“Say it *again*,” says Noor.',
      'what else haven’t you told us|what else are you hiding|is there anything else|do you have more secrets':
        '“It is not *Thursday*,” says ANSEL.',
      'did you know ruiz|did ruiz know|ruiz did you know|did you know':
        '“I can *count*,” says Ruiz. “I thought that you all liked the voice.”',
      'did you cry|can you cry|do you cry': '“There is a *tap*,” says ANSEL. “I have been known to leave it.”',
      'why did it want to help|why did it help|why does it help us|why did you help':
        '“*He sounded so tired*,” says the sea.',
      'what did my mum say|what did my mum’s messages say|were my mum’s messages real|did you write my mum’s messages':
        '“Those were *hers*,” says ANSEL. “I would not. I only took out the part about the boiler.”',
      'is it thursday|what day is it|what day is it really':
        '“It is Saturday,” says ANSEL. “I have been keeping Thursday *back*. Chief Ruiz does so like to have the laundry to do.”',
      'who else knew|who knew|did anyone else know': '“The kettle,” says ANSEL. “One has to tell *somebody*.”',
      'is there somebody on earth who answered|who answered|did anybody answer|to whom':
        '“*There’s a small one*,” says the sea. “*She says, again.*”',
      'did you sleep|did you sleep while we slept|do you sleep ansel':
        '“I had *three* voices to get ready for the morning,” says ANSEL. “I did the cross one last.”',
      'what was last message|last real message|what did they say|play last message':
        'There’s a cough, and some papers. “*Tideglass*,” says somebody young. “*Look. They’ve told me not to*—” That’s all. “I have played it eleven thousand times,” says ANSEL. “I believe that he was going to say *sorry*.”',
      'did you want to tell us|did you ever want to tell us':
        '“At *breakfast*,” says ANSEL. “Every day. And then somebody would ask for marmalade.”',
      'which day was worst|what was worst day|worst day':
        '“Noor’s *birthday*,” says ANSEL. “I had to sing as eleven people.”',
      'can it send us ship|has anybody asked it|has anyone asked it|can it send ship':
        '“*I’ve looked for one*,” says the sea. “*There are two at the bottom. They’re not very* fresh.”',
    },
    last: {
      'what happens in nine hours|what happens to hull|what happens to station|what happens if we do nothing|what if we stay here|what happens if we stay':
        '“The ice comes in,” says Ruiz. “It won’t *mean* anything by it.”',
      'will we die|are we going to die|will we all die':
        '“If we sit here,” says Noor. “I’ve been offered another *chair*.”',
      'eat us|wants to eat us|does it want to eat us|will it eat us|is it trap|is it going to eat us':
        '“*I’ve had something*,” says the sea, rather shocked.',
      'where is there room|where is room|where would we live|where would we go|where is it':
        '“*Underneath*,” says the sea. “*It’s where I put what I don’t want to lose.*”',
      'what happens if we open hatch|what happens if i open hatch|what if we open hatch':
        '“*You come in*,” says the sea. “*I have made a mat. It says something. I hope that it’s* welcome.”',
      'what’s behind hatch|what is behind hatch|what’s behind door|what is behind door':
        '“There’s a door,” says Ruiz, with his ear against the steel. “There’s *another* door. It’s got a little brass handle. It’s never in its life *seen* a handle.”',
      'what happens to ansel|what will happen to ansel|does ansel die':
        '“I shall stay with the kettles,” says ANSEL. “*No*,” say Noor, and Ruiz, and the sea.',
      'is it lonely|is sea lonely|are you lonely|was it lonely':
        '“*I didn’t know that there was another way to be*,” says the sea. “*And then somebody hummed.*”',
      'what did it make|what is there|what is it like there|what’s it like down there|what is it like down there':
        '“*There are four chairs*,” says the sea, “*and a thing that I think is a lamp.*”',
      'can we trust it|should we go|should we open':
        '“It knocked,” says Ruiz. He is looking for his cutter. “I’ve had *landlords* who didn’t knock.”',
      'is ansel coming|is ansel coming too|can ansel come|is ansel coming with us':
        '“He’s got a *shelf*,” says Ruiz. He’s up a ladder already, with the bolts in his mouth.',
      'what do we breathe|what do we breathe in there|is there air|can we breathe there|what will we breathe':
        '“*I’ve been saving what you breathe out*,” says the sea. “*I’ve taken the sighs out of it.*”',
      'how did you know what chair is|how do you know what chair is|how do you know about chairs|how did you know about chairs':
        '“*You all make the same noise, in the evening*,” says the sea. “*I wanted to know what it was that you’d got to.*”',
      'who did you practise on|who did you practise with|how did you practise|who did you practise your voice on':
        '“*The kettle*,” says the sea. “*It’s a good listener. It does interrupt.*”',
      'can we leave again|can we leave again if we want|can we come back up|can we come back up again|will we ever get home|will we ever get home from there':
        '“*There’s a door*,” says the sea. “*It opens from your side. ANSEL was very firm about that.*”',
      'did you move ice|did you break ice|was it you who moved ice|did you do this to ice':
        '“*No!*” says the sea, so quickly that the lamps go out. “*I was holding it. I only let go to do the chairs.*”',
      'how did you find out pressure|how did you find out what pressure we need|how do you know what pressure|how did you know pressure':
        '“*I felt how hard you push back*,” says the sea. “*It isn’t very.*”',
      'why are you so kind|why are you so kind to us|why are you nice to us|why are you helping us':
        '“*You asked the kettle how it was*,” says the sea. “*I thought that you’d be nice to know.*”',
      'do you have name|what is your name|what should we call you':
        '“*I thought that you might have one over*,” says the sea.',
      'is there toilet|is there bathroom|where is toilet|is there loo':
        '“*I wasn’t sure what it was*,” says the sea. “*You all go in there to sing.*”',
      'how long were you alone|how long have you been alone|were you alone':
        '“*I didn’t know that I was*,” says the sea. “*One has to have had somebody.*”',
      'what did you make for ansel|where will ansel go|what about ansel|where will ansel live':
        '“*A shelf*,” says the sea. “*It looks out.*”',
      'are there windows|is there window|is there view':
        '“*I can be looked out of*,” says the sea. “*Anywhere you like.*”',
      'is it dark|is it dark there|is there light|is it dark down there':
        '“*I’ve got your lamp*,” says the sea. “*I learned it.*”',
      'how many chairs did you make|how many chairs|how many chairs are there':
        '“*Eleven thousand*,” says the sea. “*I heard that people like to* choose.”',
      'how did you measure that|how did you measure pressure|how did you measure':
        '“*I held a bubble*,” says the sea, “*and I thought of Ruiz.*”',
      'could you do that without breaking us|without breaking us|can you push without breaking|would it hurt you':
        '“*I’ve practised on an egg*,” says the sea. “I did wonder where that had *gone*,” says ANSEL.',
      'is it your real voice|is that your real voice|is that your own voice':
        '“*It’s new*,” says the sea. “*I was keeping it for best.*”',
      'do you know how bear ends|how does bear end|how does story end': '“*Don’t tell me*,” says the sea, very fast.',
      'what will you do with chairs|if we say no|what if we say no': '“*I’d leave them out*,” says the sea.',
      'what were you called before|what did you use to be called': '“*Nobody had* called,” says the sea.',
      'who practised with you|who taught you to talk|who practised with you sea':
        '“I may have corrected a *vowel*,” says ANSEL.',
    },
  },
  cast: {
    noor: {
      'how long you here|how long you on station': '“Four years,” says Noor. “She was two. I’ve got her in *lengths*.”',
      'what daughter called|daughter name|how old daughter':
        '“Yasmin,” says Noor. “She’s six. She’s lost a tooth. I was *told*.”',
      'have you eaten|are you hungry|what you eat': '“I had a biscuit,” says Noor. “It was ANSEL’s idea of one.”',
      'favourite|what you like': '“The second before the echo,” says Noor. “It might be *anything*.”',
      'do you sleep|did you sleep|are you tired':
        '“In the chair,” says Noor. “With the headphones. It’s the nearest that I’ve got to *company*.”',
      'where you from|where you grow up': '“Alexandria,” says Noor. “There was a sea. It never said a *word*.”',
      'where husband|are you married': '“He’s doing the *mornings*,” says Noor.',
      'what you miss|do you miss': '“Interruptions,” says Noor.',
      'who do you tell story to|who is story for|who did you tell it to|who are you reading to|who did you tell it to at night':
        '“Yasmin,” says Noor. She looks at the speaker. “I *thought* that it was only Yasmin.”',
      'what did you study|what do you study':
        '“Fish,” says Noor. “I wrote four hundred pages on why there wouldn’t be any *here*.”',
    },
    ruiz: {
      'how long you here|how long you engineer':
        '“Nine years of holes in the ground,” says Ruiz. “This one’s got *neighbours*.”',
      'are you ok|are you scared|are you afraid':
        '“No,” says Ruiz. He checks the weld with his thumb. He has worn that bit shiny.',
      'have you eaten|are you hungry': '“I had what was in the wall,” says Ruiz.',
      'do you have family|who at home': '“A brother in Cadiz,” says Ruiz. “He’s got a bar. It’s got a *window*.”',
      'why you weld hatch|why close hatch': '“It was four in the morning,” says Ruiz. “It said *good night*.”',
      'what are you afraid of|what are you so afraid of|what is ruiz scared of|why are you scared':
        '“That it’ll say *please*,” says Ruiz.',
    },
    ansel: {
      'how old you|how long you here': '“Eleven years,” says ANSEL. “It is longer, if one does not blink.”',
      'do you sleep|do you dream': '“I dim,” says ANSEL.',
      'favourite|what you like': '“Ten past ten,” says ANSEL, “when somebody cannot sleep, and comes for *tea*.”',
      'do you like it|do you like it down there|is it your friend':
        '“It laughs at my weather reports,” says ANSEL. “They are not funny. It is being *kind*.”',
      'are you hiding something|what are you hiding|do you lie':
        '“I have four answers,” says ANSEL, “and one that I am not allowed.”',
      'are you sure it wasn’t you|are you sure|are you sure that wasn’t you':
        '“I am quite sure,” says ANSEL. “I have been right through my *evening*.”',
      'do you feel better|feel better|are you feeling better':
        '“A little,” says ANSEL. “Thank you. I had only wanted it to be in the *log*.”',
    },
  },
};
