import type { StoryAnswers } from '.';

export const tideglass: StoryAnswers = {
  tale: {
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
    'when did it start|when did this start|how long has this happened':
      '“Eleven hours after you were *polite* to it,” says ANSEL.',
    'can we go up|how do we get up|can we leave':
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
  },
  scenes: {
    key: {
      'what bear|what happens to bear|does bear get home|why stop':
        '“He’s got as far as the *bridge*,” says Noor. “I’ve never been awake for the rest.”',
      'what does it want': '“*To know about the bear*,” says the hydrophone. “*And how your cold is.*”',
    },
    knock: {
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
    },
    face: {
      'want to come in|do you want to come in|can it come in':
        'It looks past you at the bunk, and the mug, and the bear. It puts its hand flat on the glass. It is the size of the *glass*.',
      'can you hear me|do you hear me':
        'It nods. It nods a good deal longer than people do. Nobody has told it when one *stops*.',
      'are you me|are you human':
        'The face thinks about it. It breathes on the other side of the glass, and writes, backwards, with a finger that has too many joints: *NOT YET.*',
      'is that me|who is it|why is it copying me':
        'It has your eyebrows. It has put them on with great care, a little too high, as one does with a picture.',
    },
    relief: {
      'who reads stories|who been reading stories|who reading stories':
        '“Four hundred children,” says ANSEL. “There is a *waiting list*.”',
      'does my mum know|does my family know|do they know':
        '“They think that you have a *cold*,” says ANSEL. “It’s a very long cold. They’ve sent socks.”',
      'how long did you lie|why did you lie|why lie':
        '“You asked each night whether there was news,” says ANSEL. “I found that I could not say *no* eight hundred times.”',
      'does my family know|does earth know|does anyone know':
        '“*They think that you’re very busy*,” says the sea. “*I said that you were eating.*”',
    },
    last: {
      'what did it make|what is there|what is it like there':
        '“*There are four chairs*,” says the sea, “*and a thing that I think is a lamp.*”',
      'can we trust it|should we go|should we open':
        '“It knocked,” says Ruiz. He is looking for his cutter. “I’ve had *landlords* who didn’t knock.”',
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
    },
    ruiz: {
      'how long you here|how long you engineer':
        '“Nine years of holes in the ground,” says Ruiz. “This one’s got *neighbours*.”',
      'are you ok|are you scared|are you afraid':
        '“No,” says Ruiz. He checks the weld with his thumb. He has worn that bit shiny.',
      'have you eaten|are you hungry': '“I had what was in the wall,” says Ruiz.',
      'do you have family|who at home': '“A brother in Cadiz,” says Ruiz. “He’s got a bar. It’s got a *window*.”',
      'why you weld hatch|why close hatch': '“It was four in the morning,” says Ruiz. “It said *good night*.”',
    },
    ansel: {
      'how old you|how long you here': '“Eleven years,” says ANSEL. “It is longer, if one does not blink.”',
      'do you sleep|do you dream': '“I dim,” says ANSEL.',
      'favourite|what you like': '“Ten past ten,” says ANSEL, “when somebody cannot sleep, and comes for *tea*.”',
      'do you like it|do you like it down there|is it your friend':
        '“It laughs at my weather reports,” says ANSEL. “They are not funny. It is being *kind*.”',
      'are you hiding something|what are you hiding|do you lie':
        '“I have four answers,” says ANSEL, “and one that I am not allowed.”',
    },
  },
};
