import type { StoryAnswers } from '.';

export const borrowedWinters: StoryAnswers = {
  tale: {
    'what in it for you|what do you get': '“Company,” says Caelan. “For about a *waltz*.”',
    'what are you king of|king of what': '“Everything that has *stopped*,” says Caelan.',
    'why hall made of ice|why ice|who built hall':
      '“It was quicker than stone,” says Caelan, “and one hears people *coming*.”',
    'what if i tear dress|what if it tears|what happens if dress tears':
      '“*Faint*,” mutters Sorrel, through the pins. “I told you. To the *left*.”',
    'who is watching|why everybody stare|why are they staring|who are courtiers':
      '“They’ve all given something up,” says Caelan. “It makes people such *good* listeners.”',
    'who made dress|whose dress|why pins|who pinned dress':
      '“It was a *tablecloth*,” mutters Sorrel. “Stand up straight, and it’s a duchess.”',
    'do you know i am thief|do you know why i am here|know i want to steal it':
      '“You came in by the front door,” says Caelan, “in somebody else’s shoes. It was a *sweet* touch.”',
    'always winter|does it ever get warm|is there summer':
      '“There was a Tuesday,” says Caelan. “People still speak of it.”',
    'why would anyone want crown|why steal crown|what is crown worth|what does crown do':
      '“It makes the winter do as it’s told,” says Caelan. “Nobody’s ever wanted it in *July*.”',
    'whose shoes|whose little shoes|why little shoes|what shoes behind tapestry':
      '“You’ve found the *shoes*,” says Caelan. He has the look of somebody who has been walked in on, and is not altogether sorry.',
    'can i touch crown|can i see crown|can i hold crown':
      '“People do,” says Caelan, quite kindly. “Mind your fingers. It keeps the *prints*.”',
    'do i have to marry|do i have to say yes|am i bride':
      '“You’ve only to say no,” says Caelan. “They do. I have a very warm *coat* for it.”',
    'are those people ok|are they frozen|why are they blue|are people ok':
      '“It’s the *fashion*,” says the nearest courtier, through blue lips.',
    'can i dance|do i have to dance|how do i dance':
      '“He goes forwards, you go backwards,” says Sorrel. “It’s like being *arrested*.”',
    'are we caught|does he know|does he know we are thieves':
      '“He had the sledge *mended*,” hisses Sorrel. “I don’t know what that IS.”',
    'are you unhappy|are you sad|is he sad': '“I’m *used* to it,” says Caelan. “People do take the one for the other.”',
    'why young|why is he so young|how young':
      '“I’ve been twenty-six for some time,” says Caelan. “One gets rather *good* at it.”',
    'does crown come off|take crown off|does he take off crown|can crown come off|why wear crown':
      '“It doesn’t come off,” says Caelan. “I don’t say that to discourage you. I’d be greatly obliged.”',
    'why is it so cold|why winter|why always winter':
      '“I’m holding it,” says Caelan. “Four hundred of them. One daren’t put one *down*.”',
    'how does king know my name|how do you know my name|who told you my name':
      '“You sang it, on the kitchen roof,” says Caelan. “There was a rhyme.”',
    'why did we come|what are we stealing|what is plan|why steal crown':
      '“In, curtsey, crown, out,” says Sorrel. “There was no *waltz* in the plan.”',
    'how much is crown worth|how much crown worth|who is paying us':
      '“Eleven thousand,” says Sorrel. “There’s a man in a coat. He said that it was for a *museum*. He’d very cold hands.”',
    'how many brides|how many wives|who last bride':
      '“Four hundred and eleven,” says Caelan. “They’re all quite well. They only couldn’t say, afterwards, what they’d done with a *Tuesday*.”',
    'how old king|how old is he':
      '“He’s been twenty-six for four hundred years,” says Sorrel. “I’d *settle* for that.”',
    'what does he do with years|what happens to year|what do you do with years':
      '“I live on them,” says Caelan. “I’ve lived on a great deal of *rain*.”',
    'who is ysolt|who is that lady|who is regent':
      '“She sees to things,” says Sorrel. “She’s seen to *nine* of my pockets.”',
    'how many guards|how many guards here': '“Nine,” says Sorrel. “Eight and a *snore*.”',
    'what is this place|where are we|whose palace':
      '“It hasn’t a name,” says Caelan. “People say *up there*, and close the shutters.”',
    'who made crown|where crown from|why did you take crown':
      '“I asked for the winter to stop,” says Caelan. “I was very *young*. I ought to have said where I’d like it put.”',
    'is dress ok|how do i look|what am i wearing':
      '“It was a curtain,” says Sorrel. “It’s still *mostly* a curtain. Don’t stand near a window.”',
  },
  scenes: {
    dance: {
      'what will you do to my friend|will you arrest her|will guards catch her':
        '“I’ve asked them not to hear the *spoons*,” says Caelan.',
      'what song|what is music|what waltz': '“It has no name,” says Caelan. “Everybody who knew it has *stopped*.”',
      'what is your friend stealing|what did my friend steal|what did she steal':
        '“The clock,” says Caelan. “It’s eleven minutes slow. I’d be *glad* to see it go.”',
      'why don’t you touch me|why not touch me|why hand above my back':
        '“You’d notice,” says Caelan. “For about a *week*.”',
      'does it hurt|does crown hurt|does that hurt': '“It used to,” says Caelan. “I was sorry when it stopped.”',
      'why do you look tired|why so tired|are you tired':
        '“I’ve been up since the year of the wolves,” says Caelan. “One gets a second wind, in the third century.”',
    },
    paper: {
      'why so cold|why paper cold|why does it smoke': '“It’s a *legal* document,” says Lady Ysolt.',
      'can i say no|what if i don’t sign|do i have to sign':
        '“Of course,” says Lady Ysolt. She goes on standing in front of the door.',
      'what year should i give|which year|can i choose year':
        '“People like to give the one with the *wedding* in it,” says Lady Ysolt. “You’d be surprised.”',
      'why ink wet|why wet|why still wet':
        '“It’s only *just* crossed out, dear,” says Lady Ysolt. “She got as far as the gate.”',
      'who is last one|who last|whose name is last|who crossed out':
        '“A girl who changed her *mind*,” says Lady Ysolt. “One does so hate waste. I’ve kept her place *damp*.”',
      'can i read it|can i read first': '“Of course, child,” says Lady Ysolt. The ink moves up to make room for you.',
      'what happened to them|where are they now':
        '“They went home,” says Lady Ysolt. “They were all so *well*. They could never say what was missing.”',
      'who on list|whose names|who signed':
        '“Girls, chiefly,” says Lady Ysolt. “And one *baker*. He’d had a very bad year.”',
      'whose name|whose name is wet|who crossed out|what name crossed out':
        '“She asked for it back,” says Lady Ysolt. “It was a Tuesday. She’d remembered that there had been a *kitten* in it.”',
      'what happens if i sign|what if i sign':
        '“Nothing whatever,” says Lady Ysolt. “One morning you’ll look for a summer, and there’ll only be the *shelf*.”',
    },
    sorrel: {
      'do you like him|do you fancy him|are you in love': '“*You’re* the one with a *face* on,” says Sorrel.',
      'where clock|is clock heavy|what time is it': 'The sack strikes eleven. Sorrel sits on it.',
      'are we in trouble|in trouble': '“I’ve got a *harp* in a *sack*,” says Sorrel. “What do you think?”',
      'did anyone see|did anybody see you': '“A footman,” says Sorrel. “I bowed. He’s still *bowing*.”',
      'how much worth|what is it worth|how much is lot worth':
        '“Forty crowns for the clock,” says Sorrel. “The spoons are *sentimental*.”',
      'where exit|how get out|where way out': '“Kitchens,” says Sorrel. “Behind the swans. Don’t look at the *swans*.”',
      'how did you steal clock|how did you get clock|where did you get harp':
        '“I said *excuse me*,” says Sorrel. “Nobody’s ever said it to them. They all *moved*.”',
      'why smiling|why am i smiling': '“You’re doing it *now*,” says Sorrel.',
    },
    shoes: {
      'why names|why say names|why read names': '“If I stop, they’re only *shoes*,” says Caelan.',
      'who anneke|who maud|who is tilda|who were they':
        '“Anneke whistled,” says Caelan. “Maud cheated at cards. I’ve *got* it all. It’s only that nobody ever asks.”',
      'what happens to them after|where do they go after':
        '“They marry,” says Caelan. “They have a great many children, and they’re always a little *early*. They’ve a year less to be late in.”',
      'how many are there|how many shoes|how many girls':
        '“Four hundred and eleven,” says Caelan. “And one odd one. She’d the other *in her hand*.”',
      'whose shoes|who are they|whose names':
        '“They left in such a hurry to be warm,” says Caelan. “I’ve kept them *dry*.”',
      'do you sleep|why aren’t you asleep|why awake':
        '“I did try it,” says Caelan. “In about 1640. I *missed* something.”',
      'which year|what would you like|which year do you want':
        '“One with a dog in it,” says Caelan, before he has thought.',
    },
    thaw: {
      'what is primrose|where flower come from|whose flower':
        'It has come up between two flagstones. One of them has your heel mark on it.',
      'what will they do to you|what happens to you':
        '“They’ll be very respectful,” says Caelan. “It’ll take all day.”',
      'did i do that|was it me|is it my fault': 'Everybody looks at your shoes. There is grass on one of them.',
      'why eleven weeks early|why so early|why early':
        '“Something has been *kind* in here,” says Lady Ysolt, and looks round for it.',
      'what happens when it thaws|what if it thaws|what happens in spring':
        '“*Wet feet*,” says Lady Ysolt, with loathing.',
      'did you make flower|did you make that grow|who grew primrose|where did flower come from':
        '“I don’t think that I’ve the *knack*,” says Caelan. He is looking at your boots, and at how wet the floor is round them.',
      'why treason|why is flower treason': '“It is *out of turn*,” says Lady Ysolt.',
    },
    last: {
      'what happens to you|will you die|what happens to king':
        '“I should think that I’d get *older*,” says Caelan. He says it as other people say *Italy*.',
      'what happens to winters|where will winter go':
        '“It has to be somewhere,” says Caelan. “That’s the whole of what I’ve *learned*.”',
    },
  },
  cast: {
    caelan: {
      'how long you practise|how long you': '“Four hundred winters,” says Caelan. “I was told that they’d *fly*.”',
      'did you love them|did you love any of them|love any': '“All of them,” says Caelan. “In *February*.”',
      'why keep shoes|why you keep their shoes':
        '“They’d walked here in them,” says Caelan. “It seemed rude to stop there.”',
      'mind if i take it|can i take crown|may i take crown': '“I’d be so *interested*,” says Caelan.',
      'how crown come off|how come off|why crown stuck|why stuck to your head|take crown off':
        '“It’s grown in,” says Caelan. “It comes off for whoever isn’t *pulling*. Nobody’s ever tried that.”',
      'where you learn to dance|who taught you to dance':
        '“By myself,” says Caelan. “With a *chair*. It was very patient.”',
      'how long you king|how long you been king':
        '“Four hundred winters,” says Caelan. “I was told that they’d *fly*.”',
      'have you eaten|are you hungry|what you eat': '“There was soup,” says Caelan. “I got as far as the *spoon*.”',
      'favourite|what you like|favourite season':
        '“The week when it can’t decide,” says Caelan. “I used to be able to *hear* it, from here.”',
      'what you miss|do you miss': '“Being *late*,” says Caelan. “Nothing begins, now, until I’m there.”',
      'where you from|where you born|where you grow up': '“A mill,” says Caelan. “I was rather good with *sacks*.”',
      'are you lonely|do you have friends': '“There’s a draught,” says Caelan, “on the second landing. We nod.”',
      'do you love me|do you like me|why me':
        '“You counted the guards,” says Caelan, “and then you looked at *me*, and counted again.”',
      'can i give you year|would you like year|what if i give you year':
        '“Choose a bad one,” says Caelan. He has to say it twice. “*Please.* I’ve got used to them.”',
    },
    sorrel: {
      'how long you thief|how long we partners': '“Six years,” says Sorrel. “You still can’t *whistle*.”',
      'have you eaten|are you hungry': '“There’s a pie in the sack,” says Sorrel. “It’s under the *harp*.”',
      'where you from|where you grow up': '“Under a market,” says Sorrel. “Things *fell*.”',
      'favourite|what you like': '“A window with a *sill*,” says Sorrel.',
      'are you scared|are you cold': '“I’ve got a spoon somewhere that I’ll never get *back*,” says Sorrel.',
    },
    ysolt: {
      'how old you|how long you regent|how long you here': '“One doesn’t *count*,” says Lady Ysolt. “He does that.”',
      'do you love him|do you love king|why keep him in winter':
        '“He was so very *warm*,” says Lady Ysolt. It is plain that she had not meant to say *was*.',
      'what year did you give|are you ysolt of mill':
        '“It’s quite a common name,” says Lady Ysolt. Her hand has gone to her jaw.',
    },
  },
};
