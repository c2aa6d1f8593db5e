import type { StoryAnswers } from '.';

export const snowLine: StoryAnswers = {
  tale: {
    'who hated him most|who hated him|who hates him':
      '“We took a *vote*,” says Irena. “It was unanimous, and then there was a recount.”',
    'what was his name|what baron called|who was he':
      '“Baron Kessler,” says Bela. “Berth seven. He tipped in *advice*.”',
    'are you mad|are you all mad|is everybody crazy': '“We’re *travelling*,” says Irena.',
    'where conductor going|where are you going|where going':
      '“From one end to the other,” says Bela, “and then *back*. It’s all that is left of the timetable.”',
    'who stabbed dummy|who stabbed your dummy': '“There was a *queue*,” says the Baron.',
    'who made dummy|who made doll|where did dummy come from':
      '“A theatre in Trieste,” says Bela. “I signed for it. It said *hams*.”',
    'are you lying|is that true|is anyone telling truth':
      '“Darling,” says Irena, “we have all been *perfectly* frank. It’s been dreadful.”',
    'can i search|can i search luggage|can i see berths':
      '“There are eleven trunks,” says Bela. “One of them says *Bless you*.”',
    'who is pianist|who is playing|what are you playing':
      '“Odile,” says Irena. “She has been playing since midnight. I should like somebody to bring her a *sandwich*.”',
    'who is doctor|who is moss|who is man with cup':
      '“Finlay Moss,” says Dr Moss. “I’m a doctor. I was. It depends how ill you are.”',
    'why is everyone so calm|why are you calm|why calm':
      '“It’s the *fish*,” says Irena. “One can’t be hysterical on a sturgeon.”',
    'who did it|who killed him|who was it':
      '“I did it,” says Irena. “Do write it down, darling. Nobody’s written it *down*.”',
    'is there coffee|is there tea|can i have coffee|can i have drink':
      '“There is tea,” says Bela. “There is also a *glass* on a napkin, with a label on it. I would have the tea.”',
    'am i detective|why am i detective|why me':
      '“You have a notebook,” says Bela. “And you asked for soda water in the *normal* way.”',
    'who is dead|who died|who body|who was murdered|who victim':
      '“Baron Kessler, darling,” says Irena. “Berth seven. He collected people, by their debts. I was the *third* shelf.”',
    'how was he killed|how did he die|what killed him':
      '“Stabbed, shot, poisoned,” says Bela. “He has also been *sat on*. I do not know by whom.”',
    'when did he die|what time did he die|when was murder':
      '“At eleven, a scream,” says Bela. “At five past, a shot. At ten past, a *sneeze*.”',
    'where are we|where is train|what country': '“Between Trieste and Thursday,” says Bela.',
    'how many people|who else is on train|how many passengers|who is on board':
      '“Eleven,” says Bela. “I have twelve *breakfasts*.”',
    'where is train going|where are we going|where does train go':
      '“Vienna,” says Bela. “It is still going there. It is only not *moving*.”',
    'when will train move|how long stuck|when does help come|when does plough come':
      '“At dawn,” says Bela. “There will be a plough, and an inspector, and I shall be asked about the *pillow*.”',
    'who has key|who had key|who could get in':
      '“One key,” says Bela. He holds it up. It has marzipan on it. “I was *baking*,” says Bela.',
    'why confess|why is everybody confessing|why did you all confess':
      '“Because he deserved it,” says Irena, “and one would so hate to be left *out*.”',
    'can i see body|where is body': '“Berth seven,” says Bela. “I shall look at the *wall*.”',
    'is there wolf|what wolf|is that wolf': '“There is always a wolf,” says Bela. “It is in the *brochure*.”',
    'what name day|whose name day': '“Odile’s,” says Bela. “She has no surname, but we found her a *day*.”',
    'who found body|who found him':
      '“I did,” says Bela. “I brought the soda water. I have still *got* the soda water.”',
  },
  scenes: {
    berth: {
      'what smell|what that smell|what is that smell':
        '“Almonds,” says Bela, “and *gunpowder*, and a little of the fish.”',
      'whose knife|who owns knife':
        '“Dining car,” says Bela. “It’s a *fish* knife. One does not like to say so in front of him.”',
      'is he really dead|is he dead|are you sure he is dead': '“Eleven times,” says Bela, to the wall.',
      'why no blood|where is blood': '“He was a very *careful* man,” says Bela.',
    },
    voice: {
      'how did you get under there|why are you down there|how get down there':
        '“One was *posted*,” says the voice, with great bitterness.',
      'who is that|who said that|who is down there':
        '“I should hardly care to say that to a *floor*,” says the voice. It sneezes.',
    },
    alive: {
      'why fake it|why did you fake it|why pretend dead':
        '“I owe a very great deal to some very *small* men,” says the Baron.',
      'who arranged it|who did you arrange it with|who helped baron|who helped you':
        '“He needed somebody to *find* the body,” says Bela Kovacs. He takes off his cap. “He said that there would be no *complaint*.”',
      'who stabbed dummy|who attacked dummy|who killed dummy':
        '“I did the stabbing,” says Irena. “Dr Moss did the cup. There was quite a *queue*.”',
      'how much insurance|how much money': '“Sixty thousand,” says the Baron, “and a *plaque*.”',
    },
    lights: {
      'whose swan|who made swan': '“It was for the *Countess’s* birthday,” says Bela. He takes off his cap to it.',
      'who was standing next to him|who stood next|who was next to him|where was everyone':
        '“I was by the samovar,” says Bela. “The Countess was by the Baron. Odile was by—” He looks at the piano stool. It is still going round. “Odile was not *playing*,” says Bela.',
      'who has marzipan|whose hands|marzipan on hands':
        'They all hold out their hands. There are nine clean pairs. The tenth is in the Countess’s muff, and there are two pairs in there.',
      'who turned off lights|who put out lights': '“The *lamp* did,” says Bela. “It has been under a great strain.”',
      'is he dead now|is he really dead this time': '“He has *let go of his wallet*,” says Irena.',
    },
    last: {
      'what happens to odile|what will happen to her|will they hang her':
        'The Countess does not answer. She has done up the top button of Odile’s coat.',
      'who did it|who was it': '“All of us,” says Irena. “It’s only that one of us was any *good* at it.”',
      'why did odile do it|what did he do to odile|why odile':
        '“He’d sold her the piano,” says Irena. “And then the *stool*. And then he’d started on the songs.”',
      'is odile your daughter|are you her mother|is she your daughter':
        '“I have only ever paid for *lessons*,” says Irena. Their hands are the same hand.',
    },
  },
  cast: {
    irena: {
      'what is shiny thing|what is that shiny|what are you hiding|what did you hide':
        'She opens her hand. It is a very small key. “*Piano*,” says Irena. “One likes to know that it can be *locked*.”',
      'where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“In the *dark*, darling,” says Irena. “With everybody. It was quite the best-attended murder of the season.”',
      'what did old guy do|what he do to you|what baron do':
        '“He read me my own letters,” says Irena, “aloud, at *dinner*, and stopped where it got warm.”',
      'how many husbands|what happened husbands|how did husbands die':
        '“Four,” says Irena. “A cliff, a cough, a duchess, and a *surprise*.”',
      'what did he do to you|what did baron do to you|what did old man do to you|why hate him':
        '“He read me my own letters,” says Irena, “aloud, at *dinner*, and stopped where it got warm. And then one paid him to go on stopping.”',
      'what in your glove|what is in glove':
        'She turns it inside out for you. There is a hand in it, and, in the palm, a very small key. “*Piano*,” says Irena.',
      'have you eaten|are you hungry': '“I had a sturgeon,” says Irena. “We parted *friends*.”',
      'where you from|where you grow up|where you live':
        '“A castle,” says Irena. “Well. One could *see* it. We did their sheets.”',
      'are you really countess|are you countess': '“Not on *Tuesdays*,” says Irena.',
      'do you love odile|who odile to you|do you know odile':
        '“I’ve heard her play,” says Irena. “I have heard her play every night for *six years*, on nine different trains.”',
      'favourite|what you like': '“Being announced,” says Irena.',
    },
    bela: {
      'where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“Looking for the *matches*,” says Bela. “It’s in the timetable.” It really is. He has written it in.',
      'how long you conductor|how long you work here|how long you here':
        '“Twenty-six years,” says Bela. “There was once a complaint about a *pillow*.”',
      'have you eaten|are you hungry': '“I have had a *button*,” says Bela. “I was upset.”',
      'are you married|do you have family': '“I have a sister in Györ,” says Bela. “She thinks that I *drive*.”',
      'did you do it|did you kill him': '“I wished to be *asked*,” says Bela.',
      'favourite|what you like': '“A train that arrives,” says Bela. “You cannot think how quietly it does it.”',
    },
    finlay: {
      'where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“Under the table,” says Dr Moss. “I’m not proud of it. There was somebody there *already*.”',
      'why struck off|why lose job': '“I kept giving people what they *asked* for,” says Dr Moss.',
      'what in bag|what is in your bag': '“Mostly *kindness*,” says Dr Moss. “It’s two drops. Three’s a mistake.”',
    },
    odile: {
      'where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“At the piano,” says Odile. “You’d have heard it *stop*.”',
      'why you never stop|why don’t you stop playing':
        '“If I stop,” says Odile, “somebody will hear the *other* noise.”',
      'who taught you|how you learn piano':
        '“There was always money,” says Odile. “In an envelope. It smelled of *fur*.”',
      'who your mother|where your mother':
        '“I’m told that she’s a *countess*,” says Odile. She plays one wrong note. It is the first all night.',
      'what did baron do|why hate him': '“He bought my songs,” says Odile. “He said that I could *hum* them.”',
    },
  },
};
