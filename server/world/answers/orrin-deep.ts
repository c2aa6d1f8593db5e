import type { StoryAnswers } from '.';

export const orrinDeep: StoryAnswers = {
  tale: {
    'how far next lamp|where next lamp|how far lamp': '“Forty-one steps,” says Ilse. “There used to be forty.”',
    'where does oil come from|where get oil|what oil':
      '“Up top,” says Ilse. “It comes down on a rope, and we send up a list of who’s still here. They like a *list*.”',
    'has this happened before|did this happen before':
      '“The once,” says Ilse. “I was nine. They told us that it was the *wind*.”',
    'who told me to count|why count|why do i count':
      '“I did,” says Ilse. “Your first night. Whoever stops counting starts *wondering*.”',
    'is it person|is it human|is it animal|is it monster':
      '“It’s patient,” says Ilse. “I never met a *person* who was.”',
    'where soup|is there soup|do you have soup|any food':
      '“It’s all *gone*,” says Pym. “Forty bowls.” He looks at the ladle. “She had a bit.”',
    'does it hurt|is it dangerous|has it killed anyone':
      '“It’s never *hurt* anybody,” says Ilse. “They’ve only not come up.”',
    'can we light it again|should we light it|do we light it':
      '“We’ll light it,” says Ilse. “Then we’ll light the next. I’d like you to go on *thinking* of it like that.”',
    'why is lamp warm|why warm|why lamp out':
      '“It was lit till just now,” says Ilse. “Whatever did it was *careful* of the glass.”',
    'who are people in city|how many people live here|who lives here':
      '“Nine thousand,” says Ilse. “They’ve all got *curtains*. I’ve never known what for.”',
    'can i talk to it|can i say hello|what if i say hello':
      '“It’d be so *pleased*,” says Ilse. She does not say it as if it were good.',
    'is it far|how far down|how far do we go': '“Down’s as far as you like,” says Ilse. “I’m only ever paid for *up*.”',
    'what is rule|what rules|what are rules':
      '“Count, and keep to the inside,” says Ilse. “And if it asks you anything, you’re having your *tea*.”',
    'who pinching|who is putting out lamps|who puts out|who took lamp':
      '“No hand I know,” says Ilse. “You’d see a hand. You’d see a sleeve.” She looks at her own two fingers. There is soot on them, and it is still warm.',
    'what is down there|what below|what lives down there|what in dark':
      '“It’s never said,” says Ilse. “It only ever *asks*.”',
    'how many lamps|how many lamps left':
      '“Nine thousand and four,” says Ilse at once. She looks at the far wall. “Nine thousand and one.”',
    'why never answer|what happens if i answer':
      '“Then it knows where your voice comes from,” says Ilse, “and it comes to see.”',
    'how does it know my name|why does it know my name|who told it my name':
      '“You’ll have said it,” says Ilse. “On your first night, with your mouth full. It’s got *very* good ears.”',
    'why is there soot|why soot on your fingers|whose soot':
      '“It’s a lamplighter’s hand,” says Ilse. “It’s had soot on it since the old king.” But she has put it behind her.',
    'how old city|who built city|why city hang|why live here':
      '“They came down to get out of the wind,” says Ilse. “That was the *whole* idea. There’s been no wind since.”',
    'where does chain go|what holds city|will chain break':
      '“Up,” says Ilse. “Somebody oils it. I’ve never met him. I leave him a pie.”',
    'how much am i paid|what pay|do i get paid':
      '“Four a month,” says Ilse, “and your boots. You’ll get *through* boots.”',
    'who last lamplighter|who had job before|what happened last lamplighter':
      '“He’s got a shop,” says Ilse. “Upstairs. It’s all windows.”',
    'what time|is it night|what time is it': '“Second oil,” says Ilse. “You’d call it about two.”',
    'can we go home|when are we done|how long shift': '“When the wall’s full,” says Ilse.',
    'what song|what goat song|what are you singing':
      '“It’s about a goat,” says Ilse. “It’s got forty verses. He doesn’t get any *better*.”',
    'what hook for': '“For what you can’t reach,” says Ilse. “And for what reaches you.”',
  },
  scenes: {
    letters: {
      'why writing to us|why does it write|why is it writing':
        '“I’d say that it’s got something to *say*,” says Pym, “and no one’s ever asked it to supper.”',
      'how many letters|how many letters are there': '“Eleven, so far,” says Pym. “It rubbed out an *X*.”',
      'how long writing|how long has it been writing':
        '“Twenty years,” says Pym. “It’s got lovely *patience*. It’s spelling that holds it back.”',
      'who is m|who m|whose name begins with m|is it your ex':
        '“Plenty of people begin with M,” says Ilse. It is the flattest sentence that you have ever heard.',
      'what is it writing|what does it say|what does it spell|what word':
        '“It’s a *beginning*,” says Pym. “I’ve known it to take a month over a word.”',
      'what m for|what begins with m|is it mum':
        '“Plenty of things begin with M,” says Ilse. She has let her lamp go down.',
      'who taught it write|how can dark write':
        '“Gravestones,” says Pym. “It’s all capitals. It does a beautiful *R.I.P.*”',
    },
    kestin: {
      'why called gerald|why gerald': '“I’d a *newt* called Gerald,” says Kestin. “He didn’t mind things either.”',
      'how old you|how old are you': '“Eleven,” says Kestin. “It asked me that, too. I said *twelve*.”',
      'who your mum|who your mother|where your mum':
        '“She does the bread, on five,” says Kestin. “She thinks I’m at *choir*.”',
      'what did it ask|what did dark say|what does it want with me':
        '“It wanted to know if you take sugar,” says Kestin.',
      'how old kestin|how old boy|where boy parents':
        '“I’m eleven,” says Kestin. “I haven’t got any parents. I’ve got a *bunk*.”',
      'why aren’t you scared|why not scared': '“It’s only *big*,” says Kestin. “The cook’s big.”',
    },
    'old-lamp': {
      'how does it burn|what does it burn|why does it burn':
        '“Words,” says Ilse at last. “That’s what he used to say. He’d come down here of an evening, and tell it about his *day*.”',
      'can we take lamp|can i take it|can we take green lamp':
        '“It’s stood there for sixty years,” says Ilse. She looks at the flame, and the flame looks back. “I daresay it’d like a *walk*.”',
      'what was grandfather like|who grandfather':
        '“Deaf,” says Ilse. “He talked to everything. It never struck him that it might not be *answering*.”',
    },
    voice: {
      'whose voice|who is calling|is it my mother|who is that':
        '“It’s nobody,” says Ilse. “It’s only *good* at people.”',
      'what do you want|what does it want|what does dark want':
        'It does not say. It calls you in to supper again, and this time there is a small, hopeful crack in the middle of your name.',
    },
    counting: {
      'how old is she|how old she': '“Nineteen,” says Ilse. “She was nineteen on the *Sunday*.”',
      'who is counting|who is that|whose voice|who is it': '“*Maren*,” says Ilse. There is hardly any voice in it.',
      'why counting down|why does she count':
        '“So that somebody knows how many there *were*,” says the voice under the stair.',
      'is she alive|is maren alive|how is she alive':
        '“It’s kept her,” says Kestin. “Like you keep a *coat* for someone.”',
    },
    oil: {
      'how much oil left|is there enough': '“Enough to go down,” says Ilse. She lets you do the other half yourself.',
    },
    please: {
      'who wrote it|who is please': '“It did,” says Ilse. “It’s been twenty years learning the *P*.”',
      'will it hurt us|what does it want now|is dark lonely':
        'It has hung about the edge of every lamp in this city for as long as there have been lamps. It strikes you that you would do the same, if you could hear people eating.',
    },
  },
  cast: {
    ilse: {
      'how long you lamplighter|how long you do this|how long you here':
        '“Twenty years in March,” says Ilse. “I was going to be a *baker*.”',
      'what happened sister|what happened maren|where your sister': '“She answered,” says Ilse.',
      'how old sister|how old maren':
        '“Nineteen,” says Ilse. “I’ve passed her. I’ve gone on ahead. She’d be *furious*.”',
      'have you eaten|are you hungry|what you eat':
        '“I eat standing,” says Ilse. “Bread’s in the lamp box. Leave the heel.”',
      'do you sleep|did you sleep': '“With one lit,” says Ilse.',
      'where you live|where you from':
        '“Fourth Hang,” says Ilse. “Two rooms. You can see the Stair from the bed. I turned the bed round. I can *still* see it.”',
      'favourite|what you like': '“When the whole wall’s lit,” says Ilse, “and nobody’s up yet to *talk* about it.”',
      'are you married|did you marry': '“To that,” says Ilse, and nods at nine thousand lamps. “It doesn’t snore.”',
      'do you like pym|do you trust pym': '“With my life,” says Ilse. “Not with my *oil*.”',
      'what you count|why you count': '“So that I know where I am,” says Ilse, “when I don’t.”',
      'are you putting out lamps|did you pinch|did you do it|is it you':
        'Ilse looks at her two black fingers for a good deal longer than a *no* takes. “I’ve been asleep on my feet,” she says. “I’d like it not to be me.”',
      'what you miss|do you miss': '“Being the *younger* one’s sister,” says Ilse.',
    },
    pym: {
      'how long you sell oil|how long you here|how old you':
        '“Seventy,” says Pym. “Or the ladle is. One of us was a *present*.”',
      'why you water oil|why water': '“One part in ten,” says Pym to the ladle. “They had *such* small bowls.”',
      'what ladle called|why you talk to ladle':
        '“Margaret,” says Pym. He lowers his voice. “She’d sooner not be *discussed*.”',
      'have you eaten|are you hungry': '“I’d soup,” says Pym. “She had some, too.”',
    },
    kestin: {
      'how you hear it|how long you hear dark':
        '“Since I was five,” says Kestin. “It did my nose. I said, that isn’t my *nose*.”',
      'have you eaten|are you hungry': '“I had Tuesday’s,” says Kestin.',
      'what you want to be': '“Captain,” says Kestin. “Then she can have a *sit down*.”',
      'who your friend|do you have friends': '“There’s *it*,” says Kestin, and jerks a thumb at nothing whatever.',
    },
  },
};
