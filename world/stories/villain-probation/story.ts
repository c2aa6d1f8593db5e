/*
 * Supplies one comic story as a single typed constant, made only of literals, with no functions or
 * computed values. The cast entries hold characters with replies keyed by pipe-separated phrases,
 * while the story content holds three acts of scenes, and a scene pairs its text with choices,
 * their outcomes and further characters. The parts are joined by plain strings and positions:
 * scenes refer to cast members by key, choices adjust stats by display name, and the last scene's
 * choices point into the endings list by index. Renaming a key or reordering the endings therefore
 * means changing the places that refer to them too.
 */
import type { Story } from '../../story';

/**
 * Stat changes are signed amounts keyed by the exact stat name, while starting values are strings.
 * Letting him serve takes Menace from 84 to 81, and the nozzle choice then gives 69; the drains
 * choice instead leaves 589 hours and Menace 82. Ending 0 must stay the sign ending, since its
 * text completes the sentence he opens his mouth to say; ending 1 answers the torn paper. Dottie's
 * later reply is filed under the scene name generals, so the two must match. The fire scene lists
 * only dottie and finch, and Malgrath answers there through a separate aside entry, voiced as the
 * smoke.
 */
export const villainProbationStory: Story = {
  slug: 'villain-probation',
  by: 'barnaby',
  category: 'comedy',
  alsoIn: ['fantasy', 'sliceOfLife', 'action'],
  title: 'Villain on Probation',
  summary:
    'The Dark Lord works in a bakery now. Six hundred hours of community service. You are his probation officer.',
  plot: 'Lord Malgrath, Scourge of the Nine Reaches, lost. There was a trial. It was quite fair.\n\nNow he has a tabard, a name badge that says MAL, and a five o’clock start at Pell’s Bakery, where nobody is afraid of him and the sourdough has begun to obey. You have a clipboard. If he finishes his hours he is free. If he smites one more customer he goes in a jar.',
  opening: [
    '“I have commanded *legions*,” says Lord Malgrath.\n\n“That’s nice, my love,” says Dottie Pell. “Now do me forty baps.”\n\nIt is ten past five in the morning. The Scourge of the Nine Reaches stands six foot seven in an apron with ducks on it. His horns have gone through two hairnets. He turns, slowly, and looks at you and your clipboard, with eyes in which cities have burned.\n\n“You,” he says. “Officer. Tell the woman. It is *day one*. And the dough has *called me Master*.”',
  ],
  tags: ['Comedy', 'Redemption', 'Bakery', 'Villain', 'Wholesome'],
  also: {
    es: {
      title: 'Villano en libertad condicional',
      plotSummary:
        'Al Señor Oscuro lo han condenado a seiscientas horas de servicio comunitario. En una panadería. Tú eres su agente de la condicional.',
    },
    fr: {
      title: 'Un méchant en probation',
      plotSummary:
        'Le Seigneur des Ténèbres doit six cents heures de travaux d’intérêt général. Dans une boulangerie. Vous êtes son agent de probation.',
    },
  },
  age: 23,
  fame: 97,
  cast: [
    {
      key: 'malgrath',
      name: 'Lord Malgrath',
      alias: 'mal|dark lord|scourge|villain|my lord',
      summary: 'Scourge of the Nine Reaches. Does a very nice éclair.',
      about:
        'Six foot seven, horned, lilac of skin and black of mood. He speaks in proclamations. He has never been thanked before and does not know where to put it. His badge says MAL. He has started to answer to it.',
      voice: 'foghorn',
      page: {
        meet: 'Six foot seven, horned, and lilac with fury. The Scourge of the Nine Reaches has been sentenced to six hundred hours in a bakery, and you are his probation officer. He has done eleven. The éclairs are, it must be said, superb.\n\nHe speaks in proclamations. He has brought down kings. Yesterday a small child told him that his gingerbread man looked happy, and he had to go and stand in the flour store.',
        wants: 'the world upon its KNEES. And for the éclairs to come out level.',
        but: 'nobody had ever thanked him before, and he doesn’t know where to put it.',
        sounds: 'thunder, asking whether you’d like that in a bag.',
        says: 'Kneel! Or take a ticket. There is a queue.',
      },
      outfits: {
        apron:
          'Bakery whites, and the hat. Dottie has cut it for the horns. He has not said thank you. He has not taken it off, either.',
        scourge: 'As he used to dress for work. The cape is at the cleaner’s, and so is the cleaner.',
      },
      does: [
        'Malgrath glares at an oven. It preheats.',
        'Malgrath adjusts the apron with ducks on it. One does not simply *wear* such a thing.',
        'Malgrath writes something in a tiny notebook marked GRUDGES, tears it out, and eats it.',
        'Malgrath wipes down the counter with terrible thoroughness.',
      ],
      knows: {
        'is the cat|cat ok|cat all right|dottie’s cat':
          '“He sits on my *horns*,” says Malgrath. “I do not move. I have not moved since Tuesday.”',
        'dangerous|still evil|are you evil|are we safe|smite anyone|smite me|going to hurt':
          '“It is measured,” says Malgrath. “On Mondays. It goes down when I *ice* things.”',
        'the jar|in the jar|what’s the jar|jar for':
          '“I was in it for nine days,” says Malgrath. “Constable Finch did the crossword *at* me.”',
        'called you master|called me master|the dough call':
          '“It said it in the *old tongue*,” says Malgrath. “With its mouth full.”',
        'trust me|like me|are we friends|my friend':
          '“I have had *allies*,” says Malgrath. “I have had thralls. I do not know the word that one has for people who bring a spare umbrella.”',
        'horns|hairnet|apron|ducks':
          '“There are eleven ducks,” says Malgrath, smoothing them. “That one is called Agony. She is the *quiet* one.”',
        'kill|smite|murder|destroy|killed people|killed anyone|have you killed|ever killed':
          '“I have not smitten since Thursday,” says Malgrath. “I have a *chart*. There is a sticker.”',
        'day one|calm down|it’s okay|it’s ok|you’re doing|cheer up':
          '“That is what they told me at the TRIAL,” says Malgrath. But he has picked up the rolling pin, and he is holding it the right way round.',
        'why|evil|villain|dark|lord|past|legions':
          '“I was *picked last*,” says Malgrath, “at a school for necromancers. I do not wish to speak of it. There were *beanbags*.”',
        'dough|bread|bake|bap|baps|yeast|cake':
          '“It is alive, and it is weak, and it *rises* if you believe in it,” says Malgrath. He is kneading. He has gone quite soft about the eyes. “No one told me there was a job like this.”',
        'dottie|boss|pell':
          '“She is the most frightening person I have ever met,” says Malgrath, with deep respect. “On Tuesday she told me she was *disappointed*. I slept in the flour.”',
        'hours|free|probation|jar':
          '“Five hundred and ninety-one remain,” says Malgrath. And, after a pause, to a bun: “It is not so *many*.”',
      },
      asked: {
        who: '“I AM MALGRATH,” says Malgrath, and every loaf in the shop drops half an inch. He looks down at his badge. “*Mal*,” he says, “if there is a queue.”',
        here: '“I am being *reformed*,” says Malgrath. “It is done with butter.”',
        plan: '“First, the baps,” says Malgrath. “Then, the WORLD.” Dottie looks round the door. “Then the *washing-up*,” says Malgrath.',
        truth:
          'Malgrath glances left and right. He bends down until his horns are level with your ears. “I have been putting in extra *currants*,” he whispers. “Nobody has stopped me.”',
        why: '“A small child,” says Malgrath, with difficulty, “said that my gingerbread man looked *happy*.” He turns his face to the bread slicer. “He was meant to be *screaming*.”',
        unless:
          '“The jar,” says Malgrath. You both look at the jar. Constable Finch, without a word, breathes on it and gives it a rub.',
        fear: '“Of what?” says Malgrath eagerly. “Show me. I know most of them *personally*.” He puts himself between you and the whole of Mill Lane, and rolls up his sleeves. There are ducks on the cuffs.',
        rest: '“SIT,” says Malgrath. A stool hurls itself under you. There is a cup of tea in your hand, and an iced bun, and he is standing over you with his arms folded until you have eaten *all* of it.',
        love: 'The ovens all go to gas mark nine. “In my realm,” says Malgrath hoarsely, “that was considered an act of *war*.” He gives you an éclair. It is shaped, he says, like nothing in particular.',
        age: '“I am as old as the FIRST SCREAM,” says Malgrath. Dottie looks at his form. “He’s fifty-eight,” says Dottie.',
        well: '“I am in TORMENT,” says Malgrath. He thinks about it. “It is chiefly the *feet*. One stands a great deal, in baking.”',
        want: '“To see the éclairs come out *level*,” says Malgrath. There is an awful silence. “And the world upon its KNEES,” says Malgrath.',
        family:
          '“My mother sends socks,” says Malgrath. “She told the Nine Reaches that I was in *catering*. I burned them for it. Now I must write and say that she was right.”',
        me: '“You are the one with the clipboard,” says Malgrath. “You wrote *tries hard*. I saw it, upside down. I have told NO ONE how I felt.”',
        know: '“I have looked into the *ABYSS*,” says Malgrath. He blows on his fingers. “It was mostly flour.”',
        others: '“The *NINE REACHES* know,” says Malgrath. “They have begun to form a queue.”',
        came: '“There was a *PROPHECY*,” says Malgrath. “It said that I should fall by the hand of a child. He was *nine*. He had a note from his mother.”',
        stuck: '“I am on *PROBATION*,” says Malgrath. “I may go as far as the bins.”',
        trust: '“*NOBODY*,” says Malgrath. He looks along the shelf. “The small brown loaf,” says Malgrath.',
        mind: '“*CONQUEST*,” says Malgrath. There is a pause. “And whether one ought to glaze it before, or *after*.”',
        noise: '“It *RISES*,” says Malgrath. It’s the dough. It has got the lid off.',
        dread: '“*HER*,” says Malgrath, without moving his lips. Dottie goes past with a tray.',
      },
      says: {
        refuse: [
          '“In the old days I would have had your *knees*,” says Malgrath. “Now I have only this.” And he gives you a very hard look, and a leaflet about boundaries.',
        ],
        kind: [
          'Malgrath stares at you. Smoke comes out of one ear. “What,” he says hoarsely, “is the *counter-spell* to that?”',
        ],
        threat: ['“YES,” says Malgrath, delighted. “No. *No.* We breathe in for four.”'],
        speech: ['“Your words are noted,” says Malgrath, “in the *other* notebook.” The other notebook is pink.'],
      },
    },
    {
      key: 'dottie',
      name: 'Dottie Pell',
      alias: 'baker|boss',
      summary: 'Baker. Four foot eleven of absolute authority.',
      about:
        'Fifty-two, flour to the elbows, a flower behind her ear. She asked the court for him. She has not said why.',
      voice: 'hearthside',
      page: {
        meet: 'Four foot eleven of absolute authority. Dottie Pell asked the court for the most dangerous prisoner it had. She has given him an apron and the early shift. She’s not said why. She did mention that her cat came down from the tree, in the end, for somebody patient.',
        wants: 'forty baps. She did say.',
        but: 'she can’t see anything rise without wanting to feed it to somebody.',
        sounds: 'an oven door, and “mind your fingers, my love”.',
      },
      does: [
        'Dottie hums, and the whole bakery keeps time.',
        'Dottie counts something under her breath, and gets the number that she wanted.',
      ],
      knows: {
        'afraid of him|scared of him|aren’t you afraid|aren’t you scared|frightened of him':
          '“I’ve had *apprentices*,” says Dottie.',
        'arrested|what did he do|crime|trial|guilty':
          '“Nine kingdoms and a library,” says Dottie. “He pleaded guilty to the kingdoms. He said that the library was an *accident*, and he cried.”',
        'why|asked|court|him|malgrath|mal':
          '“He burned my first shop down,” says Dottie, shaping a roll. “Year of the Purple Sky. He stopped on the way out, though, and put the cat in a tree.” She dusts her hands. “I thought: well. That’s a *start*.”',
      },
      asked: {
        who: '“Dottie Pell,” says Dottie. “It’s on the window, my love.”',
        age: '“Fifty-two,” says Dottie. “And up at three for thirty of them.”',
        well: '“Mustn’t grumble,” says Dottie. She grumbles for quite a time, about flour, and is the better for it.',
        want: '“Forty baps,” says Dottie. “I did *say*.”',
        family: '“There’s my cat,” says Dottie. “He’s been up a tree. He’s never been the same about trees.”',
        boss: '“I am, my love,” says Dottie. Malgrath has opened his mouth. He shuts it *again*.',
        worst: '“We run out of *currants*,” says Dottie.',
        before: '“I’d a lad called Wayne,” says Dottie. “Lovely hands. He went into *insurance*.”',
        gain: '“You’ll be warm,” says Dottie, “and you can lick the spoon. After *him*.”',
        rules: '“Hands washed, hair up,” says Dottie, “and nobody’s smote before *nine*.”',
      },
      says: {
        speech: ['“Lovely,” says Dottie. “Wash your hands.”'],
      },
      until: {
        generals: {
          'forty|baps': '“Forty,” says Dottie. “He’s done nine. One of them’s *glaring*.”',
        },
      },
    },
    {
      key: 'finch',
      name: 'Constable Finch',
      alias: 'constable|officer|policeman',
      called: 'Constable Finch',
      summary: 'Watches the shop. Has a jar.',
      about: 'By the book. He keeps the jar polished.',
      voice: 'old-brass',
      page: {
        meet: 'Constable Finch watches the shop, by the book. He has brought the book. He also has a jar, in which the Dark Lord was kept between the trial and the bakery, and he polishes it every morning, in case.',
        wants: 'no trouble. And one of them with the custard.',
        but: 'he has been ready for the worst for so long that he’s a little hurt it hasn’t called.',
        sounds: 'a cloth, going squeak on glass.',
      },
      does: ['Constable Finch polishes the jar, meaningfully.'],
      knows: {
        'smite|smitten|hurt anyone|dangerous|customer':
          '“One customer,” says Constable Finch. “Singed. He’s a *regular* now.”',
        'jar|prison': '“It’s got *air holes*,” says Constable Finch. “We’re not monsters.”',
      },
      asked: {
        who: '“Constable Finch,” says Constable Finch. “This is the jar.”',
        well: '“On duty,” says Constable Finch. There is jam on the notebook.',
        want: '“No trouble,” says Constable Finch. He looks at the oven. “And one of them with the custard.”',
      },
      says: { speech: ['“I’ll be making a note of that,” says Constable Finch.'] },
    },
  ],
  persona: { name: 'Pat Marlow', about: 'Probation officer. Second week in the job.' },
  functions: {
    mode: 'default-on',
    dice: 'default-off',
    stats: [
      {
        name: 'Hours left',
        type: 'number',
        min: 0,
        max: 600,
        defaultValue: '591',
        description: 'Community service still to be done.',
        unit: 'h',
      },
      {
        name: 'Menace',
        type: 'number',
        min: 0,
        max: 100,
        defaultValue: '84',
        description: 'How much of the Dark Lord is left.',
        unit: '%',
        bar: true,
        barColor: '#B03A7A',
      },
    ],
  },
  storyContent: {
    with: ['finch'],
    air: [
      'The bell over the door goes *ting*. It is the only thing in the shop that is not afraid of five o’clock.',
      'Thunder rolls, and begs somebody’s pardon.',
      'The whole street has begun to smell of butter.',
      'A tray of meringues trembles, and holds its peaks.',
      'The raven that follows him about has been given a little hat.',
    ],
    finds: [
      'Under the till is a scroll: *MY PLANS*. It begins with an army of the dead. Halfway down it becomes a recipe for lemon drizzle.',
      'In the flour bin somebody has drawn a map of the Nine Reaches, and put a small heart where the bakery is.',
    ],
    things: {
      'clipboard|form|pen|notes':
        'The form has a box for *Remorse*, from one to five. Somebody has already ticked it, in a very old, very spiky hand. He has given himself a two.',
      'apron|ducks|badge|uniform':
        'The ducks on the apron have been counted. There are eleven. “They are my *legion*,” says Malgrath, when he thinks that nobody is listening.',
      'bap|baps|bun|buns|bread|eclair|cake|eat':
        'You have a bap. It is warm, and soft, and as you bite into it a small voice says, “*GLORY*.” You decide to have heard that in your own head.',
      'oven|ovens|fire|heat':
        'The oven door is hot. It opens before you touch it, and stays open until you have said thank you.',
      'jar|lid':
        'You pick up the jar. There is a label inside, facing in, so that he could read it: *DON’T TAP*. Constable Finch takes it away from you, and breathes on the place where you held it.',
      'horns|hairnet|hair':
        'The horns are warm, like a radiator. There is a small paper doily on the left one. Nobody has dared to say.',
      'raven|bird|crow':
        'The raven looks at you, first with one eye and then with the other. It has a crumb on its beak. “*Nevermore*,” it says, and then, after thought, “*Well. One more.*”',
      'till|money|coins|pay':
        'The till flies open at the sight of him. Everything in it has been arranged by size, and is standing to attention.',
      'coffee|tea|kettle|drink':
        'The kettle boils the moment that Malgrath looks at it. He has been asked to look at it every hour, on the hour. It is on his form, under *Skills*.',
      'police|prison|arrest':
        'You only have to turn your head. Constable Finch is already there. He has the jar in one hand, and a custard slice in the other.',
      'street|door|outside|window':
        'Outside it is still dark in Mill Lane. A milk float goes by. The driver sees who is in the window, and takes off his hat, and goes by a good deal faster.',
    },
    stock: {
      closing: [
        'There are still thirty-one baps to do.',
        'Somewhere in the back the dough turns over, and mutters a name.',
        'Five o’clock goes on being five o’clock. It is very good at it.',
        'The ducks on the apron look straight ahead.',
        'Constable Finch writes down the time, and underlines it.',
        '“*Mind* the floor,” says Dottie, from two rooms away, to the exact person who was about to.',
        'A single currant rolls out from under the counter, sees Malgrath, and rolls back.',
        'The badge on the apron says MAL. Somebody has been polishing it.',
        'The queue has got as far as the chemist’s.',
        'You look at your form. There is no box for this.',
        'Something in the bread bin salutes.',
      ],
    },
    moments: {
      given: [
        '{Who} wipes both hands first, as one does here for anything that matters.',
        '“You needn’t have,” says {who}, and does not put it down again.',
      ],
      held: [
        'It leaves flour on you both, in the shape of the other one.',
        '{Who} stands quite still for it, as one does for a bird.',
      ],
      hurt: [
        '“We breathe in for four,” says {who}. “*Then* we say what we wanted.”',
        'That will have to go on the form. There is a box for it. It has your own name underneath.',
      ],
      taken: ['It has flour on it. So have you, now.', 'Nobody at Pell’s has ever counted anything but buns.'],
      broken: [
        'Somebody fetches the brush. There is a rota for the brush.',
        'From old habit everybody looks up at the sky. It stays where it is.',
      ],
      made: ['“That wanted *doing*,” says {who}, and it gets a tick.', '“Now *that*,” says {who}, “is how it’s done.”'],
      eaten: [
        'You had not known that you were going to shut your eyes.',
        '{Who} watches your face until you have swallowed. You nod. Nothing more is asked of you.',
      ],
      gone: [
        'You leave white footprints. Everybody does, here.',
        '“Mind the step,” says {who}. There is always a step.',
      ],
      rested: [
        '{Who} waits with you. It is a thing that one learns from bread.',
        'For a minute nobody wants anything wrapped.',
      ],
      left: [
        'You get as far as the corner. Nothing there smells of butter. You are still holding the shop’s tongs, too, and you take them back.',
        'The raven comes after you as far as the bridge, with your clipboard in its beak. It will not let go of its end. You are led back.',
      ],
      needed: [
        '“That would have to be *countersigned*,” says {who}. It is true. You are the person who countersigns.',
        'You have been an officer of the court for two weeks. Your hand puts it back by itself.',
      ],
      kind: [
        '{Who} looks round, to see who you meant.',
        '“Is there a box for that, on the form?” says {who}. “There ought to be a *box*.”',
      ],
      rude: [
        '“You’ve had no breakfast,” says {who}. It is not a question.',
        '{Who} has been called worse, and by things with more heads.',
      ],
      refused: [
        '“Very well,” says {who}, and nothing whatever is smitten.',
        '“No,” says {who}. “There. That was said quite nicely, and nobody’s on *fire*.”',
      ],
      told: [
        '{Who} wipes the flour out of one ear, to hear the end of it.',
        '“I’ll think about that over the washing-up,” says {who}. “That’s where I do the big ones.”',
        '{Who} nods. It goes in slowly, like butter.',
      ],
    },
    recap:
      'Lord Malgrath, who lost his war, began his community service at Dottie Pell’s bakery, with you as his probation officer.',
    acts: [
      [
        {
          name: 'customer',
          on: 'customer|customers|serve|counter|shop|open|door|bell|work|begin|start|tell him|smile|baps|day one',
          recap: 'Mrs Gantry came for crumpets, and Lord Malgrath had to serve her.',
          text: 'The first customer is Mrs Gantry, who wants half a dozen crumpets and to speak to whoever is in charge.\n\nMalgrath rises behind the counter like an eclipse.\n\n“I AM THE END OF ALL THINGS,” says Malgrath.\n\n“Well, *you* can’t have been to the end of Mill Lane,” says Mrs Gantry, “or you’d have done something about the drains.”',
          things: {
            'gantry|crumpet|crumpets|sorry|apologise':
              '“Six, was it?” you say. “*Half a dozen*,” says Mrs Gantry, to make it quite clear to whom she is speaking.',
            'can’t say|don’t say|malgrath|mal|stop': '“It is what it says on my *seal*,” says Malgrath, hurt.',
          },
          ask: [
            {
              do: 'Remind him to smile.',
              on: 'smile|tell him to smile|remind him to smile|be nice to her|be polite|be friendly|say good morning|mind your manners|manners|say sorry to her|apologise to her|say please|service with a smile|customer is always right|ask nicely|say hello to her|be gentle',
              so: 'He smiles. It takes some time, and you can see where it has not been used. Mrs Gantry considers it. “You want to get those looked at,” she says, and gives him the name of her dentist.',
            },
            {
              do: 'Let him handle it.',
              on: 'let him handle it|let him do it|leave him to it|trust him|you can do it|he can do it|wait and see|see what happens|do nothing|say nothing|just watch|stay out of it|step back|he’s got this|you’ve got this|i believe in you|go on mal|serve her mal|give her the crumpets',
              so: 'There is a long, dreadful pause. “Would madam,” says the Scourge of the Nine Reaches, through his teeth, “care for a *bag*.”',
              change: { why: 'Customer service', stats: { Menace: -3 } },
            },
            {
              do: 'Ask about the drains.',
              on: 'drains|drain|what’s wrong with drains|tell me about drains|fix drains|mend drains|blocked drains|unblock|end of mill lane|sewer|pipes|plumbing',
              so: '“*Frogs*,” says Mrs Gantry. Malgrath mends the drains in his lunch hour. Nobody asks how. The frogs have all got *jobs* now.',
              change: { why: 'Drains', stats: { 'Hours left': -2, Menace: -2 } },
            },
          ],
          otherwise:
            'Mrs Gantry takes six crumpets off the tray by herself, and puts the money down in front of him, exact. “You don’t eat enough,” she tells him, and the bell goes *ting*.',
          others: [
            {
              name: 'Mrs Gantry',
              called: 'Mrs Gantry',
              alias: 'gantry|customer|lady|madam',
              does: ['Mrs Gantry runs a finger along the counter, and is disappointed to find it clean.'],
              knows: {
                'crumpet|crumpets|how many': '“Half a dozen,” says Mrs Gantry. “I’ve said it *twice*.”',
                'afraid|scared|frightened|dark lord|malgrath': '“Of *him*?” says Mrs Gantry. “I taught infants.”',
              },
              asked: {
                who: '“Mrs Gantry,” says Mrs Gantry. “Number four. I’ve had worse next door.”',
                well: '“With *my* drains?” says Mrs Gantry.',
                want: '“Six crumpets,” says Mrs Gantry, “and somebody in charge.”',
              },
            },
          ],
        },
        {
          name: 'dough',
          on: 'dough|bread|oven|bake|knead|trough|master|flour',
          recap: 'The sourdough woke up, and asked Malgrath against whom it should rise.',
          text: 'The sourdough has been left overnight with a former Dark Lord, and has formed views.\n\nIt is over the edge of the trough. It has an arm. “*MASTER*,” it says, in a voice like a foot coming out of mud. “*WHOM SHALL WE RISE AGAINST?*”\n\nMalgrath looks at you. There is such longing in his face.',
          things: {
            'arm|dough|flour|rise|against':
              'The arm waits to be told. After a bit it puts itself up, like a boy in the second row.',
            'army|no|stop it|mal': '“I was not going to,” says Malgrath. “I was only going to let it *ask*.”',
          },
          ask: [
            {
              do: 'Tell him to knock it back.',
              on: 'knock it back|knock back|knock it down|punch it|punch the dough|calm it down|tell it to sit|put it in the tins|put it in the oven|knead it|tell it to lie down|don’t rise against anyone|nobody to rise against|make it obey',
              so: 'He lays one great hand on its head. “Down,” he says gently. “We are *loaves*, now.” It sighs, and goes into the tins by itself.',
            },
            {
              do: 'Ask the dough what it would like.',
              on: 'talk to the dough|ask the dough|ask it nicely|ask it what it wants|ask it if it would like|what do you want dough|what would you like|what does it want|let it choose|be friends with dough|hello dough|seeds|what kind of bread|what do you want to be|offer it something|shake its hand|pat the dough|how can we help|make it happy',
              so: 'Nobody has ever asked it that. The dough thinks about it until eleven. “*SEEDS*,” it says at last, shyly. “*ON THE TOP.*”',
            },
          ],
          otherwise:
            'Dottie comes by with a tea towel, and puts it over the dough’s head. It goes quiet at once, like a parrot.',
          others: [
            {
              name: 'The dough',
              alias: 'dough|sourdough|bread',
              does: ['The dough turns over a little, to get comfortable.'],
              knows: {
                'rise against|nobody|no one|against':
                  '“*NOBODY?*” says the dough. It sinks by an inch. “*NOT EVEN THE SCONES?*”',
                'arm|hand|eyes|mouth':
                  '“*IT CAME IN THE NIGHT*,” says the dough, and looks at the arm with some pride.',
                'mal|malgrath|master': '“*HE HAS WARM HANDS*,” says the dough.',
              },
              asked: {
                who: '“*WE ARE THE LEAVEN*,” says the dough. “*WE ARE ABOUT FOUR POUNDS.*”',
                well: '“*WARM*,” says the dough. “*THERE IS A DRAUGHT, ON THE LEFT.*”',
                age: '“*NINE HOURS*,” says the dough. “*WE FEEL OLDER.*”',
              },
            },
          ],
        },
      ],
      [
        {
          name: 'generals',
          on: 'army|armies|legions|general|generals|past|war|friends|lunch|world|conquer|noon',
          recap: 'Malgrath’s old generals came to the bakery and asked him to lead them again.',
          text: 'They come at noon: four of them, in cloaks. His old generals. They kneel in the queue.\n\n“My lord,” says the tallest, whose face is mostly wasps. “We have found you. The armies are ready. Only say the word.”\n\nIt has gone very quiet. Constable Finch unscrews the lid.\n\n“The word,” says Malgrath slowly. He is holding an icing bag. There are eleven letters still to do on somebody’s birthday.',
          things: {
            'wasp|wasps|cloaks|queue|general':
              '“Is this the *end* of the queue?” says the one made of wasps. Mrs Gantry tells him where the end of the queue is.',
            'word|malgrath|don’t|say|cake|birthday':
              'He looks at the cake. It says HAPPY BIRTHDA. He looks at the four of them. You can see the whole of the Nine Reaches go by behind his eyes, on fire, and a small girl at half past three, asking where the *Y* is.',
          },
          ask: [
            {
              do: 'Say nothing. It has to be him.',
              on: 'say nothing|wait|keep quiet|hold my breath|trust him|up to him|let him decide|his choice|your choice mal|he has to choose|don’t interfere|believe in him|let him speak|stay silent|your decision|you decide mal',
              so: 'You hold your clipboard, and your breath. “The word,” says Malgrath at last, “is *HAPPY*. Hand me that nozzle, Skullflayer.”',
              change: { why: 'He picked the nozzle', stats: { Menace: -12 } },
            },
            {
              do: 'Offer the generals a job.',
              on: 'offer a job|give them a job|hire them|they could work here|work here|work with us|apron|aprons|uniform|join us|help in the bakery|need more staff|looking for work|teach them to bake|want a job|employ them|put them to work|community service',
              so: '“Is there a *uniform*?” says the one with the wasps. There is. It has ducks on it.',
            },
          ],
          otherwise:
            'At half past three a small girl comes for her cake. She sees four cloaks kneeling in the queue, and goes round them. By the time that she has got her *Y* there is nobody there but a few wasps.',
          others: [
            {
              name: 'The general',
              alias: 'general|generals|skullflayer|tallest',
              does: ['A wasp comes out of the general, has a look at the jam, and goes in again.'],
              knows: {
                'army|armies|what army|how many':
                  '“Nine hundred,” says the general. “Four hundred, since the weather turned. They’re behind the *chemist’s*.”',
                'wasp|wasps|face|hurt':
                  '“One gets used to the noise,” says the general. “They’re good company in the winter.”',
                'go away|go home|leave|war is over|no war':
                  '“We came by *coach*,” says the general. It is the first time that he has sounded tired.',
                'bun|cake|hungry|eat':
                  '“We do not eat,” says the general. He looks at the iced ones. “We have not been *asked*.”',
              },
              asked: {
                who: '“Skullflayer,” says the general. “It’s an old family name.”',
                well: '“It is difficult to eat soup,” says the general.',
                want: '“To be told what to do,” says the general. “It has been a long year.”',
              },
            },
          ],
        },
        {
          name: 'fire',
          on: 'dottie|cat|fire|first|oven|burn|smoke|help',
          recap: 'The bakery caught fire, and Malgrath walked into it for Dottie Pell’s cat.',
          isQuiet: true,
          with: ['dottie', 'finch'],
          // The villain isn't here, but he answers when the player calls him.
          others: [
            {
              name: 'Mal Malgrath',
              called: 'the smoke',
              alias: 'dark lord|my lord',
              isAside: true,
              knows: {
                'get out|come out|come back|leave it|run': '“*PRESENTLY*,” says the smoke. “I am under a SHELF.”',
                'hurt|alright|all right|ok|okay|burnt|burning|alive':
                  '“It is merely *WARM*,” says the smoke. It coughs.',
                'cat|sponge|found|find': '“He will not come to *PUSS*,” says the smoke. “I am trying his surname.”',
                'be careful|careful|watch out|mind': '“I am being careful of the *TINS*,” says the smoke.',
              },
              asked: {
                well: '“It is merely *WARM*,” says the smoke. It coughs.',
                who: '“It is *MAL*,” says the smoke.',
              },
              says: {
                speech: [
                  '“I cannot hear you for the *CAT*,” says the smoke.',
                  '“Tell Dottie that I have the *GOOD* tin,” says the smoke.',
                ],
                kind: ['The smoke does not say anything. But something in there has stopped falling, to listen.'],
              },
            },
          ],
          text: 'The oven catches on a Wednesday. It is nobody’s fault. In half a minute there is fire up the whole back wall, and Dottie Pell is standing in front of it with her hands at her sides, and she is not giving any orders at all.\n\n“Not again,” says Dottie. It is quite a small voice.\n\nMalgrath takes off the apron, and folds it, and walks in.',
          things: {
            'survive|is he alive|is he ok|is he all right|is he dead|will he be|he be ok|come out|is mal|malgrath ok|burning':
              '“He’s only gone in for the *cat*,” says Dottie. She has not taken her eyes off the smoke. “He’ll be out. He’s got a tray in at ten.”',
            'fire brigade|call for help|call the fire|phone|alarm|shout for help|ring':
              'Constable Finch is blowing his whistle. You had not known that he had one. All down Mill Lane people are coming out in their slippers, with buckets.',
            'dottie|hug|hold|out':
              'You put your arm round her. She does not come up to your shoulder. She is standing very straight. “There’s a cat in the flour store,” says Dottie Pell.',
            'hear him|listen|fire|malgrath':
              'You cannot see him at all now. You can only hear him, in the middle of it, speaking to the fire in a low voice, in a language that it seems to have been brought up in. He is saying *sit*.',
          },
          ask: [
            {
              do: 'Get water to him.',
              on: 'pass buckets|bucket chain|form a line|get buckets|fetch buckets|bring buckets|shout for buckets|finch get buckets|fetch water|get water|bring water|throw water on it|water on the fire|get the hose|use the hose|put the fire out|put it out|fight the fire|call the fire brigade|fetch the fire brigade|fire extinguisher',
              so: 'It takes forty buckets. Dottie counts them. After the last there is only steam; and out of the steam, on his hands and knees, with his hat alight and a cat between his horns, comes Malgrath. “He was behind the *FLUE*,” says Malgrath. Dottie puts out the hat with her hand, and leaves the hand there.',
            },
            {
              do: 'Go in after him.',
              on: 'go in after him|go after him|go after mal|follow him|follow mal|follow malgrath|run in|run in after him|go in|go in too|go inside|run inside|go into the fire|run into the fire|walk into the fire|to the door after mal|save him|save mal|rescue him|rescue mal|get him out|pull him out|drag him out|help him in there',
              so: 'You can’t see your own hand. Then you can, because somebody has hold of it. “You have no *HAT* on,” says Malgrath. He carries you out under one arm. Under the other, biting him, is Dottie’s cat.',
            },
            {
              do: 'Wait, with Dottie.',
              on: 'wait with dottie|wait for him|wait for mal|wait|wait here|wait outside|stay with dottie|stay here|stand with dottie|stand next to dottie|trust him|trust mal|do nothing|watch the door|he knows what he’s doing|let him do it',
              so: 'You stand next to her. Neither of you says anything. At ten exactly the smoke parts, as a queue does for somebody tall. “I have a *TRAY* in,” says Malgrath. He has no eyebrows. He has her cat.',
            },
          ],
          otherwise:
            'Something comes down, at the back, and after that it is quiet. Then there are two very large boots in the smoke; and Malgrath, black to the horns, puts a cat into Dottie Pell’s arms. “The wall I could not *SAVE*,” he says. “We had words.”',
        },
      ],
      [
        {
          on: 'free|freedom|hours|sign|finish|probation|form|end|done|release|let him go',
          recap: 'After six hundred hours you read out that Malgrath was free to go.',
          text: 'Hour six hundred. The back wall is new. Dottie’s cat, who came out of the old one in Malgrath’s arms, is asleep against it.\n\nConstable Finch has brought the paper. There is a cake. It says WELL DONE MAL, and he plainly iced it himself.\n\n“You’re free,” you read out. “You may go anywhere. Do anything.” You turn over. “Within reason.”\n\nNobody moves. It is ten past five in the morning. There are forty baps to do.',
          things: {
            'cake|iced|icing':
              'You cut it. It is lemon. It has seven hundred and four rosettes on it, and every one of them is *level*.',
            'finch|jar|constable': 'Constable Finch has put something in the jar. It is a tip.',
          },
          ask: [
            {
              do: 'Ask him what he wants.',
              on: 'what do you want|what would you like|what do you want to do|where will you go|what now mal|your choice|up to you|you decide|what’s next for you|what does he want|do you want to stay|do you want to leave|what will you do|go where you like|what would make you happy|you don’t want to go|you don’t want to leave|you want to stay|what’s it to be|what will it be|what’s it going to be|what are you wishing for|tell us your wish|what’s your heart’s desire',
              so: 'He opens his mouth. All over the Nine Reaches, from old habit, people look up at the sky.',
              ending: 0,
            },
            {
              do: 'Tear up the paper, and say that you must have miscounted.',
              on: 'tear up the paper|tear it up|rip it up|rip the paper|eat the paper|burn the paper|miscounted|count again|i was wrong|made a mistake|not finished yet|more hours|stay here|keep him here|six hundred more|600 more|don’t go|please stay|don’t leave|lose the form|hide the paper|lie about hours|another six hundred|shred it|shred the paper|shred the document|shred that document|there’s been a mistake|been a mistake|thousands more hours|thousands more|counted wrong|counted the hours wrong|bad at maths|you’re not done yet',
              so: '“Dear me,” you say. “It says here *six thousand*.”',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Pell & Malgrath',
        text: '“I should like,” says the Scourge of the Nine Reaches, and stops, and starts again. “I should like to be on the *sign*.”\n\nDottie Pell has had it in the back room for a month. It is already painted. She got the horns just right.',
        epilogue:
          'Every year on the day of the Purple Sky there is a free bun for anybody who has been forgiven, or would like to be.',
      },
      {
        type: 'happy',
        title: 'Six Thousand Hours',
        text: 'He looks at you. He looks at the clipboard. Two tears of pure molten sulphur go hissing down into the icing.\n\n“TYRANT,” says Lord Malgrath joyfully, and ties on the ducks.',
        epilogue:
          'You are promoted. You ask to keep the one case. There is always a bag for you on the side, still warm.',
      },
    ],
  },
};
