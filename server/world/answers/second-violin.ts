import type { StoryAnswers } from '.';

export const secondViolin: StoryAnswers = {
  tale: {
    'how long piece|how long is it|how long is this piece':
      '“Forty minutes,” says Petra. “And then the last page. I’ve not been able to *time* that.”',
    'why breathe so loud|why do you breathe|do i breathe loud':
      '“It’s *scored*,” says Julian. “Bar nine. You’ve only never let me get there.”',
    'how long did you practise|did you practise|how long practise last night':
      '“Four hours,” says Julian. “I heard you *through the wall*. You did five.”',
    'do i have to sit next to him|must i sit with him|can i sit elsewhere':
      '“You’ll be a good deal closer than *that*,” says Petra.',
    'why so old|how old is it|how old music': '“It’s been in a *drawer*,” says Petra. “So have I.”',
    'what did you do to me|what did he do|what happened between you':
      '“I turned your page,” says Julian. “*Once*. A bar early. In *Brahms*.” “It was the *slow* movement,” you tell him.',
    'has anyone played it|who played it before|who played this':
      '“Two people,” says Petra. “Sixty years ago. They lived in the same street, after that, and used different *trams*.”',
    'do we share violin|share one violin|do we have to share':
      '“Four hands,” says Petra. “One violin. Nobody’s to *count* aloud.”',
    'are you single|are you married|do you have girlfriend':
      '“I am in the second *desk*,” says Julian. “It leaves very few evenings.”',
    'why one part|why only one part|why one violin':
      '“There were two,” says Petra. “One of them wouldn’t be in the same *envelope*.”',
    'what does it say on cover|what written on cover|what on cover':
      '*Not to be attempted by friends.* Under that, in another hand, and much later: *Quite right.*',
    'am i flat|was i flat': '“By a hair,” says Julian. “Nobody else would hear it.”',
    'why is it so cold|why no heating|is it cold': '“We can have the heating,” says Petra, “or the *trombones*.”',
    'when do we play|when is concert|how long to practise': '“Friday,” says Petra. “There are nine Fridays.”',
    'what is it about|what is piece about|what is music about':
      '“Two people in a kitchen,” says Petra. “One of them’s *leaving*. I’ve never been able to hear which.”',
    'do i have to|do we have to|can i say no':
      '“I’d thought of a cactus,” says Petra. “It wouldn’t have *minded* him enough.”',
    'why me|why us|why did you choose us':
      '“Because you listen to each other,” says Petra. “You do it to find *fault*. I don’t mind what it’s for.”',
    'are we good|are we any good|was that good': '“It was *accurate*,” says Petra. “I’ve sent flowers for less.”',
    'why do we hate each other|why hate each other|why don’t we get on':
      '“You tapped your *foot*,” says Julian. “The first morning. On my side of the stand.”',
    'who wrote not to be attempted|who wrote that|who wrote on cover|whose handwriting':
      '“There are two hands,” says Petra. “They argue about the key.”',
    'who wrote piece|who composed|who wrote music|what is piece called':
      '“It hasn’t a title,” says Petra. “My mother called it *ours*. My aunt called it *yours*.”',
    'what orchestra|which orchestra|what are we called':
      '“The Halvard,” says Petra. “It was a man. He left us the hall, and the *bill*.”',
    'how many concerts|when do we close|how long have we got':
      '“Nine concerts,” says Petra, “and then it’s a car park. It’s got the echo for it.”',
    'how long have we sat together|how long have we played together':
      '“Three years,” says Julian. “I’ve counted it in *rests*.”',
    'is it difficult|how hard is it|can we play it':
      '“It’s impossible,” says Petra. “It’s only that two people once *did* it.”',
    'why only one violin|why one violin': '“There’s only the one,” says Petra. “That’s what the piece is *about*.”',
    'what did other musicians bet|who is betting|what are odds':
      '“It’s you, or murder,” says the cellist. “Murder’s the favourite.”',
    'is it cursed|is score cursed': '“It’s *married*,” says Petra. “It’s not the same thing. It only sounds it.”',
  },
  scenes: {
    'four-hands': {
      'what do you smell of|what aftershave|what is that smell':
        '“*Rosin*,” says Julian. “And toast. Could we please—”',
      'are you nervous|why are you shaking': '“It’s a *vibrato*,” says Julian.',
    },
    cold: {
      'was that mistake|are we doing that again|what was that':
        '“I’ve looked in the score,” says Julian. “There’s a repeat.”',
      'why are your hands cold|are you cold':
        '“They’re a musician’s,” says Julian. “The blood’s got somewhere else to *be*.”',
    },
    supper: {
      'were they your parents|who were they|who were last two|who were players':
        '“My mother and my aunt,” says Petra. “My aunt wasn’t *anybody’s* sister.” She lets you catch up.',
      'what happened to them|where are they now|what happened your mother':
        '“The war,” says Petra, “and then Chicago. They were both too proud to write. They had *beautiful* handwriting.”',
      'were they in love|did they love each other|were those two in love':
        '“They did the washing-up together,” says Petra. “I’ve never heard anything like it since.”',
    },
    chicago: {
      'how much do they pay|how much money|what do they pay': '“Double,” says Julian. “And a *dentist*.”',
      'when is it|when would i go|when do i have to decide':
        '“They want you on *Monday*,” says Julian. He says it very well. He has been practising it on the stairs.',
      'do you want me to go|should i go|should i stay|will you miss me':
        '“It’s a marvellous hall,” says Julian. “The acoustics are dry. You’d hate it. You’d be *wonderful*.”',
      'who turned pages|who folded pages|who did this':
        '“They came like that,” says Julian. There is a paper cut on every one of his fingers.',
    },
    last: {
      'what does it say|what is on last page|what is written': '*Say it*, it says, in two inks.',
      'say what|what do i say|what should i say':
        'It is only three words. You have been humming them in the rests since the autumn.',
    },
  },
  cast: {
    julian: {
      'did you bring flask|is there tea|did you bring tea': '“Soup,” says Julian. “There’s one cup. I’ve *looked*.”',
      'why being nice|why are you being nice|why so nice':
        '“I need that hand on *Saturday*,” says Julian. He goes on holding it.',
      'how long you play|how long you played|when did you start playing':
        '“Since I was four,” says Julian. “I was a very *tiring* four.”',
      'how long you play|how long you violinist|when you start':
        '“Since I was six,” says Julian. “It was that or *nets*.”',
      'where you from|where you live|where you grow up':
        '“A harbour,” says Julian. “Everything there was out of tune, and *waving*.”',
      'have you eaten|are you hungry|what you eat': '“I had your biscuit,” says Julian. “You’d *finished* with it.”',
      'favourite|favourite music|what music you like':
        '“The bar before the tune comes back,” says Julian. “When you breathe. When *one* breathes.”',
      'are you single|do you have girlfriend|do you have boyfriend|are you married':
        '“I’ve got a *metronome*,” says Julian.',
      'do you hate me|do you like me|what do you think of me':
        '“I dislike you very carefully,” says Julian, “every day, at ten.”',
      'why you so smug|why are you like this': '“It’s load-bearing,” says Julian.',
      'do you sleep|did you sleep': '“I got as far as the *coda*,” says Julian.',
      'what you scared of|are you scared': '“Applause,” says Julian. “It means that it’s *stopped*.”',
      'do you want coffee|do you want drink|do you want chips':
        '“Is that a truce,” says Julian, “or a *trap*? I’ll get my coat.”',
      'what bruise|what is on your neck':
        '“It’s where it *lives*,” says Julian. You have one too. It is on the same side.',
    },
    petra: {
      'are you crying': '“It’s *snow*,” says Petra. “It’s only doing it indoors.”',
      'did you hear us|how long you listen|were you listening':
        '“From the car park,” says Petra. “I left the engine running. It’ll have *stopped*, by now.”',
      'how long you conduct|how long you conductor|how long you here':
        '“Thirty-one years,” says Petra. “I’ve had my back to people for all of them. It’s very *restful*.”',
      'have you eaten|are you hungry': '“A mint,” says Petra. “In the slow movement.”',
      'did your mother teach you|what mother like': '“She taught me to be *quiet* in time,” says Petra.',
      'are you married|do you have someone': '“I had eighty,” says Petra. “They’re always *late*.”',
      'why you never play it|do you play': '“I’ve only the two hands,” says Petra.',
    },
  },
};
