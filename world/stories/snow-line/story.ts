/*
 * Supplies one complete interactive mystery as a single constant of plain data: cast, replies,
 * scenes and endings, with no functions and no work done beyond building the object. Play is laid
 * out in storyContent.acts, three groups of scenes that run from the body in berth seven, through
 * the Baron's return and real death, to the accusation at dawn. Scenes refer to one another by
 * name through after, and the two closing choices refer to the endings by position, so those
 * strings and numbers have to change together. Replies are filed under keys made of alternative
 * phrases parted by |, some joining words with &, as in 'why&confess'. The import is type-only, so
 * it is erased on compile and leaves no runtime dependency.
 */
import type { Story } from '../../story';

/**
 * The Story annotation has the compiler check this literal here. Links inside it are plain values:
 * after: ['berth'] matches the scene whose name is 'berth', and ending: 0 pairs burning the book
 * with 'Natural Causes' while ending: 1 pairs naming Odile with 'Lovely Hands', so reordering
 * endings would swap those outcomes. String keys keep their written order, and narrow phrases
 * often stand before broad ones: Irena's 'why&confess' comes ahead of the entry holding plain
 * 'why' and 'confess'. Key phrases use the curly apostrophe, a different character from the
 * straight one. In moments, {Who} opens a sentence and {who} falls within one.
 */
export const snowLineStory: Story = {
  slug: 'snow-line',
  by: 'marrowby',
  category: 'mystery',
  alsoIn: ['comedy', 'historical', 'thriller'],
  title: 'Murder on the Snow Line',
  summary: 'The night express is stuck in snow. There is a body in berth seven. Everybody aboard has confessed.',
  plot: 'The Carpathian Star is eleven hours late. The telegraph is down, the samovar is on, and Baron Kessler has been stabbed, shot, poisoned and, it appears, *smothered with a hat*.\n\nYou are the only passenger without a motive. The conductor has therefore appointed you detective.',
  opening: [
    '“I did it,” says the Countess, holding out both wrists. They are excellent wrists.\n\n“Forgive me, madam,” says Dr Moss, putting down his cup. “*I* did it.”\n\n“It was I,” says the pianist, without turning round. She has not stopped playing.\n\nThe conductor shuts the door of the dining car, leans on it, and mops his face with the timetable. Outside there is nothing but white, coming down. He looks along all those calm, well-dressed people until he gets to you.\n\n“Please,” says Bela Kovacs. “Did you do it *too*?”',
  ],
  tags: ['Whodunit', 'Train', 'Ensemble', '1920s', 'Witty'],
  also: {
    fr: {
      title: 'Meurtre sur la ligne des neiges',
      plotSummary: 'L’express de nuit est bloqué. Il y a un corps dans la couchette sept. Tout le monde a avoué.',
    },
    ja: {
      title: '雪線の殺人',
      plotSummary: '夜行急行は吹きだまりで止まった。七号寝台に死体がひとつ。そして全員が自白している。',
    },
  },
  age: 58,
  fame: 87,
  point: 30,
  cast: [
    {
      key: 'irena',
      name: 'Countess Irena Dalca',
      alias: 'countess',
      summary: 'Has been widowed four times, and was only surprised once.',
      about:
        'Red hair, white fur, emeralds that are paste. She lies beautifully and for pleasure. She sold the real emeralds to send somebody else’s daughter to school.',
      voice: 'hearthside',
      page: {
        meet: 'The train has stopped in a drift, there’s a body in berth seven, and the Countess Dalca has confessed. She did it before the soup. She was most put out to learn that everybody else had, too.\n\nFour husbands, one surprise. The emeralds are paste: the real ones went to send somebody else’s daughter to school, and if you ever tell a soul she will deny it in five languages, two of them made up.',
        wants: 'to be taken at her word.',
        but: 'she has told such beautiful lies that when it matters people only clap.',
        sounds: 'cards being shuffled, in long gloves.',
        says: 'I killed him, darling. Do sit down. Everybody has.',
      },
      outfits: {
        stage: 'The Duchess, in Act Two. It ran for a week. She has kept the emeralds.',
        'third-class': 'Third class, a plain coat, her own name. You could sit next to her all night and never know.',
      },
      does: [
        'Irena Dalca lights a cigarette, and lets it do the talking.',
        'Irena crosses to the window, so as to be seen against the snow.',
        'Irena tucks something small and shiny back into her glove.',
      ],
      knows: {
        'arrest|handcuffs|under arrest':
          '“At *last*,” says Irena, and holds out both wrists again. “Do you know, nobody else had thought of it.”',
        'have on you|has on you|had on you|blackmail':
          '“A piece of paper,” says Irena, “with a very small foot printed on it.” She puts out her cigarette. She had only just lit it.',
        'all&confess|everyone&confess|why&confessing|why&confess|everybody&did it|all did it':
          '“Because he deserved it,” says Irena, “and one would so hate to be left *out*.” She taps her ash into a saucer. “And because whoever really did it has small hands, and is fond of one of us. Did I say that aloud?”',
        'who died|who is dead|who’s dead|who was killed|victim':
          '“Baron Kessler, darling,” says Irena. “Berth seven. He collected people, by their debts. I was the *third* shelf.”',
        'motive|why kill|reason to kill':
          '“He had a little black book,” says Irena. “We were all in it. It wasn’t the sort that one *dances* through.”',
        'baron|kessler|victim|dead|man':
          '“He collected people,” says Irena. “By their debts. I was the *third* shelf.”',
        'confess|confession|did it|why|kill|stab':
          '“I stabbed him at eleven,” says Irena. “I do think that he might have *bled*. I’ve been quite offended.”',
        'emeralds|jewels|paste|money':
          '“How clever of you,” says Irena. She is not smiling. “Don’t tell the emeralds.”',
        'odile|pianist|girl|daughter':
          'The ash drops off her cigarette. “She has lovely hands,” says Irena. “I paid for them.”',
      },
      asked: {
        who: '“The Countess Dalca,” says Irena. “Irena, to anyone who has accused me of something.” She offers you her hand to kiss, or possibly to fingerprint.',
        here: '“We are stuck in the snow with a corpse and a *great deal* of smoked fish,” says Irena. “Everyone has owned up. I’ve never been on such a well-mannered train.”',
        plan: '“You walk up and down, darling, and look as though you know,” says Irena. “Somebody will faint. I should be glad if it could be me; I’ve the shoes for it.”',
        truth:
          '“I am not a countess on Tuesdays,” says Irena. She lets you look at her. It is, you remember, a Tuesday.',
        why: '“One gets so tired of being *suspected*,” says Irena. “I thought that for once I’d like to be believed.”',
        unless: '“Then poor Bela must do it,” says Irena, “and he’ll arrest the samovar.”',
        fear: '“Sit by me,” says Irena. “I’ve only ever killed two people on a train, and they were both in a *play*.” She draws her fur round the pair of you. There is something small and hard in the lining, and it ticks.',
        rest: 'Irena snaps her fingers. There is a footstool, a brandy, half a sturgeon. “One should never *detect* on an empty stomach,” she says. “One sees poison everywhere.” She has taken a forkful first. You notice that she waited until you were looking.',
        love: '“Put that in your notebook,” says Irena, “and underline it, and then tear out the page, and give it to *me*.”',
        age: '“Thirty-nine,” says Irena. “I’ve been thirty-nine with *four* husbands.”',
        well: '“Cold, darling, and *riveted*,” says Irena. “Do you think that one could faint warmly?”',
        want: '“To be taken at my word,” says Irena. “I’ve told such beautiful lies, and the one time that I *confess*—”',
        family: '“Four husbands, darling, and nobody to send a postcard to,” says Irena. She is looking at the piano.',
        me: '“You’re the one with no motive,” says Irena. “We were all so relieved. It *does* make a table uneven.”',
        know: '“One is told things,” says Irena. “By *husbands*.”',
        others: '“Only the people who did it,” says Irena. “So, whoever has had *dinner*.”',
      },
      says: {
        refuse: ['“Everybody *says* no to me,” says Irena. “It’s how they spell yes.”'],
        kind: [
          'For one second you see what she looks like when nobody is watching. It is much older, and you like it better.',
        ],
        threat: ['“*Do*,” says Irena. “There’s a queue.”'],
        speech: ['“I shall say that at dinner,” says Irena, “as if it were mine.”'],
      },
    },
    {
      key: 'bela',
      name: 'Bela Kovacs',
      alias: 'conductor',
      summary: 'Conductor. Twenty-six years without one complaint until tonight.',
      about: 'Moustache, brass buttons, anguish. He has the only key.',
      voice: 'old-brass',
      page: {
        meet: 'Twenty-six years on the night express, and one complaint, which was about a pillow. Bela Kovacs has the only key to berth seven. He would like to assure you that this sort of thing does not happen. He has assured everybody. He has begun on the furniture.',
        wants: 'it to be yesterday, and on time.',
        but: 'he has never in his life let a passenger see that anything was wrong.',
        sounds: 'an announcement, with a handkerchief in it.',
      },
      does: [
        'Bela consults the timetable, in case it should say.',
        'Bela brings tea. In a crisis he always brings tea; there are eleven glasses.',
      ],
      knows: {
        'i did not|i didn’t|not me|no i|i just got here|just got here|wasn’t me|innocent':
          '“Then you’re the only one,” says Bela. He takes off his cap and puts it on your head. It is too large. “*Detective*,” says Bela, and looks ten years younger.',
        'why me|detective|not a detective':
          '“You have a notebook,” says Bela. “And you asked for soda water in the *normal* way.”',
        'stuck|snowed in|how long|when&leave|when&move':
          '“Eleven hours,” says Bela. “There is a form for eleven hours. There is no form for *twelve*.”',
        'key|door|berth|locked|seven':
          '“One key,” says Bela. He holds it up. It has marzipan on it. “I was *baking*,” says Bela. “For the name day.”',
        'seen|heard|night|time|when':
          '“At eleven, a scream,” says Bela. “At five past, a shot. At ten past, a *sneeze*. At quarter past he rang for soda water.”',
      },
      asked: {
        who: '“Bela Kovacs,” says Bela. “Conductor. Twenty-six years. There was once a complaint about a *pillow*.”',
        well: '“I have a corpse, no telegraph, and eleven murderers who want breakfast,” says Bela. “Thank you. You are very kind.”',
        want: '“For it to be yesterday,” says Bela, “and on *time*.”',
        me: '“You have a ticket, and no reason to kill anybody,” says Bela. “You are the best passenger that I have ever had.”',
        boss: '“I am,” says Bela. He looks out at the snow. “I was until *Thursday*.”',
        worst: '“A *complaint*,” says Bela, hardly moving his lips.',
        before: '“We have never needed a detective before,” says Bela. “We had a *vet* once. It was for a lady’s hat.”',
        gain: '“There are second helpings,” says Bela, “and you may keep the *cap*.”',
        came: '“My father had the whistle before me,” says Bela. “I was to have been a *dentist*. It would have been so much quieter.”',
        rules:
          '“No smoking in the corridor,” says Bela. “No leaning out. And I had never thought that I should have to put up a *notice* about the other thing.”',
        stuck: '“In *those shoes?*” says Bela. The snow has come up to the window, and is looking in.',
        trust: '“The samovar,” says Bela.',
        mind: '“That he had paid as far as the *terminus*,” says Bela. “I shall have to give somebody the difference.”',
        noise:
          '“The heating,” says Bela. It knocks again. It knocks like somebody who has been brought up to. “It’s very *old* heating,” says Bela.',
        dread: '“The word *refund*,” says Bela.',
      },
      says: {
        speech: ['“I shall have to put that on a form,” says Bela, broken.'],
      },
    },
    {
      key: 'finlay',
      name: 'Dr Finlay Moss',
      alias: 'doctor',
      called: 'Dr Moss',
      summary: 'Poisoner. Gentle. Struck off for kindness.',
      about: 'Spectacles, green tie, a bag that clinks.',
      voice: 'spare-key',
      page: {
        meet: 'Dr Moss was struck off for kindness. He has a soft voice, and a bag that clinks, and he is the only person on the train to have asked whether the dead man was in any pain.',
        wants: 'to have been of some use.',
        but: 'he finds it so very hard to say no to people who are tired.',
        sounds: 'a spoon, going round in something that will help you sleep.',
      },
      does: ['Dr Moss counts his little bottles. He gets a different number.'],
      knows: { 'poison|cup|bottle|cocoa': '“Enough for a horse,” says Dr Moss. “He said it wanted *sugar*.”' },
      asked: {
        who: '“Finlay Moss,” says Dr Moss. “I’m a doctor. I was. It depends how ill you are.”',
        well: '“I’ve been better,” says Dr Moss. “So has he.”',
        want: '“To have been of some *use*,” says Dr Moss, to his bag. The bag clinks.',
      },
      says: { speech: ['“Quite so,” says Dr Moss, and looks under the table for his hat.'] },
    },
    {
      key: 'odile',
      name: 'Odile',
      alias: 'pianist',
      summary: 'Plays the piano in the dining car. Has not stopped since midnight.',
      about: 'Black bob, sea-green dress, no surname.',
      voice: 'saltlight',
      page: {
        meet: 'She has been at the piano in the dining car since midnight, and has not stopped, and has not looked round. Nobody recalls her getting on. Ask her something. She’ll play you most of the answer.',
        wants: 'everybody to go on talking.',
        but: 'if she stops playing, somebody may ask what she heard.',
        sounds: 'a minor key, with no surname.',
      },
      does: ['Odile’s left hand goes on by itself. The right has stopped.'],
      knows: {
        'did it|did you do it|was it you|did you kill|you killed':
          '“Yes,” says Odile. Everybody has said so tonight. She is the only one who looks at her hands.',
        'piano|play|music|tune|song': '“If I stop,” says Odile, “somebody will hear the *other* noise.”',
      },
      asked: {
        who: '“Odile,” says Odile. She plays you the rest of it. It is in a minor key, and has no surname.',
        well: 'Odile plays a chord. It is not a well chord.',
        want: '“For everybody to go on *talking*,” says Odile, and plays a little louder.',
      },
      says: {},
    },
  ],
  storyContent: {
    air: [
      'The snow has reached the second step.',
      'Somewhere down the train a sleeper is snoring, in waltz time.',
      'The lamps dip, and everyone moves one seat nearer to somebody they trust.',
      'The stove ticks. The marzipan is cooling in the shape of a swan.',
      'A wolf has sat down by the signal, like a wolf with a ticket.',
    ],
    finds: [
      'There is a hole in the pillow, and a hole in the mattress, and a hole in the floor. There is no hole in the *pyjamas*.',
      'In the ashtray in berth seven: four different brands, and half a moustache.',
    ],
    things: {
      'hat|cup|knife|poison|pistol|gun|weapon':
        'You look at the weapons. They have been set out on a napkin, in order of size, like fish knives.',
      'snow|window|outside|wolf': 'You wipe the glass. The wolf looks at its wrist.',
      'piano|music|play':
        'You lift the lid. Between two strings there is a letter, a fan, and a very small pistol with *For Odile* on it.',
      'samovar|tea|drink|vodka|wine':
        'You take a glass of tea. Four people stop you. One of them drinks it herself, to be on the safe side, and goes the colour of a plum, and says that it only wants sugar.',
      'food|eat|marzipan|swan|dinner|kitchen|hungry': 'The chef is in tears. Somebody has *used* the swan.',
      'luggage|trunk|suitcase|ticket|timetable|compartment':
        'There are eleven trunks, and nine passengers, and one trunk that says “Bless you.”',
      'telegraph|phone|police|call':
        'You tap out a message. The line is down. Somebody taps back. It is the pianist’s foot.',
      'glove|fur|coat|moustache|clothes':
        'You try the glove on everybody. It fits everybody. They had bought them, it turns out, as a set.',
      'door|lock|key': 'The door was locked from the inside. So was the window. So, when you try it, is the *stove*.',
    },
    stock: {
      closing: [
        '“More tea, Detective?” says the murderer, whoever that is.',
        'The snow has reached the third step.',
        'Somebody’s knitting has stopped.',
        'They all look at the clock, and then, with great innocence, at the lamp.',
        'The wolf yawns.',
        'You write it down. You have now written down eleven murders.',
        'A berth creaks, one that is supposed to be empty.',
        'Bela crosses himself with the timetable.',
        'Odile turns over two pages at once, and goes on playing, and it is a *different tune*.',
      ],
    },
    moments: {
      given: [
        '“How *thoughtful*,” says {who}, and looks it over for fingerprints.',
        '{Who} accepts it with a small bow. Everybody else makes a note of the motive.',
      ],
      held: [
        'For a moment there is somebody on this train who is not being suspected of anything.',
        '“Good heavens,” says {who}. “And I’ve not even been searched.”',
      ],
      hurt: [
        '“I shall want that put in evidence,” says {who}, rather white.',
        'Nobody says a word. They have all been meaning to do that to somebody, and it looks quite different when it’s done.',
      ],
      taken: [
        'Nobody saw. Nobody on this train ever sees anything. It is how they have all got so far.',
        '“Exhibit nine,” says {who}. “Do keep a list. One loses track so.”',
      ],
      broken: [
        'Somebody gets out a handkerchief, and wipes the place. It has become a reflex.',
        '“There goes a clue,” says {who}, with some tenderness.',
      ],
      made: [
        '“A practical person,” says {who}. “We could have done with you at eleven.”',
        'It is the first thing on this train tonight to have gone as it should.',
      ],
      eaten: [
        'You taste nothing unusual. You go on tasting nothing unusual for quite some time.',
        '“So it *was* all right,” says {who}, and has the same.',
      ],
      gone: [
        'Several people draw in their feet, so that you shall not step on a clue.',
        'The train is eleven hours late. It is a pleasure to see something move.',
      ],
      rested: [
        'The snow comes down another inch. Nobody confesses to it.',
        'For a whole minute nobody owns up to anything. It is like a holiday.',
      ],
      left: [
        'You get down at the far end of the train, into snow up to the waist, and make for the only light there is. It is the dining car. They have kept your place.',
        'You lock yourself into your own compartment. Under the door come, one by one, four signed confessions and a biscuit. You unlock it.',
      ],
      needed: [
        '“My dear, that’s *evidence*,” says {who}, and moves it out of your reach.',
        'You are about to, when it strikes you how that would look in a report.',
      ],
      kind: [
        '{Who} is quite at a loss. One had got ready to be accused.',
        '“You mustn’t,” says {who}. “I’d only just got used to being *suspected*.”',
      ],
      rude: [
        '“Is that a formal charge?” says {who}.',
        '{Who} looks out of the window until the snow has covered it up.',
      ],
      refused: [
        '“No!” says {who}. “How refreshing. It’s been nothing but *yes, it was I* since midnight.”',
        '“Quite right,” says {who}. “Never agree to anything on a train. One has to go on sitting opposite.”',
      ],
      told: [
        '{Who} takes that in slowly, like a card that nobody had expected.',
        '{Who} looks at you with new interest, and then at the others, to see who else has heard.',
      ],
    },
    recap:
      'On a train stuck in the snow the Countess, Dr Moss and Odile had all confessed to the same murder, and Bela Kovacs made you the detective.',
    acts: [
      [
        {
          name: 'berth',
          on: 'body|berth|seven|look|examine|baron|where|who|victim|dead|no|yes|see|evidence|kill|murder',
          recap: 'In berth seven you were shown Baron Kessler, stabbed, shot, poisoned, and very calm.',
          text: 'Berth seven. Bela turns his face to the wall.\n\nThe Baron lies on his back, with a knife in him, and a hat on his face, and an expression of great calm. There is a hole in his waistcoat. There is a cup beside him that smells of almonds.\n\n“You see,” says Bela. “*Very* murdered.”',
          things: {
            'where&body|where is the body|where is he|where’s the body':
              '“*There*,” says Bela, and points behind him without turning round.',
            'warm|alive|breathing|isn’t dead|not dead|really dead|tickle|nose':
              'He is warm. He is also, when you look closely, very slightly *varnished*. “Is that usual?” says Bela, who still has his face to the wall.',
            'hat|knife|almonds|cup|look|examine': 'You lift the hat. He looks like a man who is trying not to sneeze.',
            'who liked|wounds|blood|no blood':
              'There is no blood. There is a little *sawdust*. “Oh, the poor man,” says Bela. “He was *ill*.”',
            'bela|wall|look': '“I have seen it once,” says Bela to the wall. “I was asked to fetch the *soda water*.”',
          },
          ask: [
            {
              do: 'Feel for a pulse.',
              on: 'feel pulse|check pulse|take his pulse|is he breathing|touch his wrist|feel his wrist|listen to his heart|heartbeat|take his hand|touch his hand|feel his neck|make sure he’s dead|check he is dead|hold his wrist|shake his hand|take his arm',
              so: 'You take the wrist. It is cold. It is smooth. It comes off in your hand; it is an extremely good glove, and it is full of *sawdust*.',
            },
            {
              do: 'Smell the cup.',
              on: 'smell cup|sniff cup|look at the cup|taste cup|what’s in the cup|poison|almonds|cyanide|check the cup|drink from cup|examine cup|test the poison|lick the cup|smell the drink|try the cocoa|pick up the cup',
              so: 'Almonds. You touch your tongue to it. It *is* almonds. It is marzipan. You look at Bela. Bela is looking at the ceiling, like a man being painted as a saint.',
            },
            {
              do: 'Count the wounds.',
              on: 'count wounds|look at wounds|how many wounds|how many times stabbed|check his wounds|examine the body|count the holes|look at the knife|pull the knife out|inspect the stab wounds|open his waistcoat|search the body|look for marks|how was he killed|look at the body|examine him|turn him over',
              so: 'Eleven. There are eleven passengers. You find that you have lowered your voice. “You take *turns*?” you say.',
            },
          ],
          otherwise:
            'Bela cannot bear it any longer. He draws up the sheet, salutes it, and locks the door on the whole question.',
        },
        {
          others: [
            {
              name: 'The voice',
              called: 'the voice',
              alias: 'voice|floor|sir',
              knows: {
                'what&doing|why&down|how&get|how long|under':
                  '“I am *travelling*,” says the voice. “I took the precaution of not being seen to.”',
              },
              asked: {
                who: '“I should hardly care to say that to a *floor*,” says the voice. It sneezes. “Kessler.”',
                well: '“I am sitting on an *axle*,” says the voice.',
              },
            },
          ],
          name: 'voice',
          after: ['berth'],
          on: 'odile|piano|music|stop|pianist|listen|quiet|countess',
          recap: 'When Odile stopped playing, somebody under the floor said that it was cold.',
          text: 'You ask Odile to stop playing. She looks at the Countess. The Countess looks at the snow.\n\nThe last note goes out like a match. And then, under your feet, from between the wheels, quite clear in the enormous quiet, somebody says in a plummy voice: “I say. It’s *dashed* cold down here.”',
          things: {
            'pull|help him|let him in|hand':
              'You get a hand under the boards, and somebody takes it. It is extremely cold, and it is wearing a signet ring.',
            'who|under|voice|cold|hello|floor':
              '“*Hello?*” you say to the floor. “Hello!” says the floor. “Is one to be *let in*, or is it that sort of railway?”',
            'odile|play|stop|why':
              'Odile’s hands are still on the keys. They are shaking. “I did tell you,” says Odile, “about the other noise.”',
          },
        },
      ],
      [
        {
          others: [
            {
              name: 'The Baron',
              called: 'the Baron',
              alias: 'baron|kessler',
              knows: {
                'alive|not dead|still alive': '“I make a *point* of it,” says the Baron.',
                'insurance|how much|money|policy': '“Sixty thousand,” says the Baron, “and a *plaque*.”',
                'why&murder|why&arrange|why|fake':
                  '“A dead man is not asked for his accounts,” says the Baron. “I had got as far as *Trieste*, in my mind.”',
                'where&been|under|cold|train':
                  '“On the axle,” says the Baron, “for eleven hours, with a *thermos*. I heard every word that was said about me.”',
                'book|debts|shelf': 'The Baron pats his breast pocket. Nine people sit up straighter.',
              },
              asked: {
                who: '“Kessler,” says the Baron. “Late of berth seven.”',
                well: '“I have a *chill*,” says the Baron. He looks round to see whom he will send the bill to.',
                want: '“Dry socks,” says the Baron, “and every one of these people in *prison*.”',
              },
            },
          ],
          name: 'alive',
          on: 'baron|under|floor|alive|below|open|who|help|voice|pull|pull him|let him in|get him out|trapdoor|dig|rope',
          recap: 'Baron Kessler came up through the floor, alive: he had arranged his own murder for the insurance.',
          text: 'You get him up through the trap. He is blue, and furious, and not dead in the slightest. He is wearing a false moustache; half of one.\n\n“I had *arranged* to be murdered,” says Baron Kessler, through his teeth. “There’s insurance. And these— these *amateurs*—”\n\n“We didn’t know that it was a dummy!” cries Dr Moss. “We meant every *word*!”',
          things: {
            'moustache|baron|insurance|dummy':
              'The Baron snatches it off. There is a second moustache underneath. It is smaller, and appears to be real.',
            'who&dummy|stab|kill him|everyone':
              '“One would have to begin again from the *beginning*,” says Irena thoughtfully. She is looking at him as one looks at a fish that has turned out to be under-done.',
          },
          ask: [
            {
              do: 'Ask who arranged it with him.',
              on: 'who arranged it|who helped|who else knew|who was in on it|who found the body|who made the dummy|did you do it alone|who’s your partner|accomplice|who planned it|was it bela|bela knew|who set this up|who did you pay|who was with you|who’s in on this',
              so: 'Eleven people look at their shoes. The twelfth does not. “He needed somebody to *find* the body,” says Bela Kovacs slowly. “A man with no complaints.”',
            },
            {
              do: 'Ask the Countess what he has on her.',
              on: 'what has he got on you|what does he have on the countess|blackmail|what do you owe him|why do you hate him|what did he do to you|countess secret|irena secret|what are you hiding|what’s in the black book|why countess|what does he know about you|what did he have on you|why did the countess want him dead|what has he done to irena',
              so: '“A birth certificate,” says Irena. She says it to the window. Behind you the piano stool creaks, as somebody stands up.',
            },
          ],
          otherwise:
            'Nobody will say any more in front of him. They sit the Baron by the stove to thaw, and themselves as far off as a dining car allows.',
        },
        {
          name: 'lights',
          after: ['alive'],
          on: 'light|dark|baron|blackmail|arrest|question|sleep',
          recap: 'In the dark somebody really killed the Baron, with a marzipan swan.',
          text: 'The lights go out for eleven seconds. There is a scuffle, a crash, a smell of marzipan. Somebody says “*Sorry*”.\n\nWhen Bela has found the matches, the Baron is sitting in the best armchair, with his legs crossed and a swan in his mouth, and this time there is a good deal less doubt about it.\n\n“I did it,” says everyone. But now they are all looking at each other, and nobody is calm.',
          things: {
            'who did it|who killed him|who was it|who killed':
              '“I did it,” says Bela. They all stare at him. “I wanted to see what it is like,” says Bela. “It is not *comfortable*.”',
            'marzipan|swan|who|sorry|bela':
              '“It was for the name day,” says Bela. “It was the *large* swan.” He has counted the others. He counts them again.',
            'dead|pulse|really|this time':
              'You feel for a pulse. You go on feeling for it for some time, out of politeness.',
          },
        },
      ],
      [
        {
          on: 'who|inspector|dawn|accuse|murderer|book|solve|odile',
          recap: 'Before the inspector came, the Countess asked you which of them you would like.',
          text: 'Dawn. The plough is coming up the valley; you can see its smoke. There will be an inspector on it, with a pencil.\n\nThey are all in the dining car, in their furs, as they were when you met them. His little black book is on the table, with every shelf in it.\n\n“Well, detective?” says Irena Dalca. She has taken Odile’s hand. She does not seem to know that she has. “Which of us would you like?”',
          things: {
            'really dead|is he dead|dead this time|baron dead':
              '“He has missed *breakfast*,” says Irena. “He never did that for anybody.”',
            'who did it|who killed him|who was it|which of you|who killed':
              '“All of us,” says Irena. “It’s only that one of us was any *good* at it.” Odile’s fingers have begun to move, on nothing.',
            'was it odile|did odile do it|is it odile|odile&did it':
              '“You could ask her,” says Irena. She has not let go of the hand. “She doesn’t lie. I can’t think where she *gets* it.”',
            'it was bela|bela did it|accuse bela|arrest bela|name bela':
              '“*Thank* you,” says Bela, with tears in his eyes. “But I was holding the matches.”',
            'it was the countess|countess did it|irena did it|accuse the countess|arrest irena|accuse irena|name irena':
              '“Darling, I should have *loved* to,” says Irena. She does not let go of Odile’s hand.',
            'doctor did it|moss did it|it was the doctor|accuse the doctor|arrest the doctor|name the doctor':
              '“I was under the table,” says Dr Moss. “I’m so sorry. I had dropped a *bottle*.”',
            'odile|hands|why|pianist':
              '“He’d sold her the piano,” says Irena. “And then the *stool*. And then he’d started on the songs.” Odile says nothing. She is looking at her hands as if they had been left on the seat by somebody else.',
            'book|black book|shelf|read': 'You open it. You are in it. It is only one line: *No debts. How?*',
            'smoke|plough|inspector|time': 'You can hear it now. It sounds like somebody clearing a very large throat.',
          },
          ask: [
            {
              do: 'Put the book in the stove, and say that he choked.',
              on: 'burn|stove|burn book|book in the fire|throw the book|destroy the book|choked|he choked on a swan|say it was an accident|accident|natural causes|nobody did it|none of you|let them go|let them off|no one|forgive them|get rid of the book|i saw nothing|lie to the inspector|protect them|cover it up|burn evidence|destroy evidence|get rid of evidence|nobody is guilty',
              so: '“On a *swan*,” says Bela, in a whisper. “It was a very dry swan. I shall say so. I shall say so in *writing*.”',
              ending: 0,
            },
            {
              do: 'Name Odile.',
              on: 'it was odile|odile did it|it was the pianist|pianist did it|accuse odile|small hands|it was you odile|arrest odile|point at odile|girl at the piano|tell the inspector odile|odile is the murderer|odile killed him|i choose odile|odile is guilty|i think odile|her at piano|one at piano|girl who plays|one who plays piano|she did it with small hands',
              so: 'She nods. She has been waiting all night for someone to be good at it.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Natural Causes',
        text: 'The inspector writes for a long time. “Eleven witnesses,” he says. “All to the same thing. I’ve never *had* that.”\n\nHe tries the marzipan. It is, everybody agrees, a little dry.',
        epilogue: 'They meet every winter, on the same train. There is always a cake. Nobody ever takes the head.',
      },
      {
        type: 'true',
        title: 'Lovely Hands',
        text: '“He told me that my mother had sold me,” says Odile. “He had the receipt.”\n\n“I did,” says the Countess. “To the *nuns*. For a piano.” Her face has come quite undone. “I used to ride this line, twice a year, to hear you practise. I always took a return.”\n\nThe inspector looks round the car. He is not a young man. He looks at the hands, holding each other; and he breaks his pencil. “Now I can’t write it *down*,” he says.',
        epilogue:
          'She plays at the Athenaeum. There is a woman in the third row, in paste emeralds, who always cries in the wrong place.',
      },
    ],
  },
};
