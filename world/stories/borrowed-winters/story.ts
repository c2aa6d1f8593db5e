/*
 * Holds one interactive story as plain data: the text, the cast, the phrases a player may use, and
 * what follows from them. Nothing runs here beyond building the objects; the import is of types
 * only and vanishes when compiled. Play is laid out in three acts of beats: the dance comes before
 * the two beats that name it in `after`, the night among the shoes before the thaw, and the last
 * act is a single beat whose three choices lead to three endings. Two minor bystanders are built
 * first, and the story then refers to them by name, so both must stay above it.
 */
import type { Story, StoryBystander } from '../../story';

/**
 * The story lists this one object twice, in `storyContent.others` and again in the `others` of the
 * dance beat. Both places hold the same reference, so an edit here shows in both, and code that
 * altered it through one would alter it for the other. `alias` and the keys of `knows` pack
 * alternatives into one string parted by `|`, so a new phrase goes inside an existing key, while a
 * new key needs its own reply. The replies sit in single-quoted strings and use the curly ’ for
 * apostrophes; a straight one would end the string early unless escaped.
 */
const courtier: StoryBystander = {
  name: 'The nearest courtier',
  alias: 'courtier|courtiers',
  does: ['The nearest courtier shuts a fan. It sounds like somebody biting an icicle.'],
  knows: {
    'cold|blue|lips|freezing': '“It’s the *fashion*,” says the nearest courtier, through blue lips.',
    'king|him|caelan|like him':
      '“He is so very *good* at it,” says the nearest courtier, and looks quickly at the regent.',
    'these people|all these people|who are they|who are all':
      '“Witnesses,” says the nearest courtier. “One does *hope*.”',
    'spring|thaw|summer': '“One has heard of it,” says the nearest courtier. “It’s said to be *loud*.”',
  },
  asked: {
    who: '“We are the court,” says the nearest courtier. “One doesn’t go in for names.”',
    well: '“One is *preserved*,” says the nearest courtier.',
    want: '“To sit near the door,” says the nearest courtier, very low, “on the day that somebody opens it.”',
  },
};

/**
 * Shared by reference in the same two lists as the courtier. He answers fewer questions: `asked`
 * has `who` and `well` but no `want`, so a reader of this table can’t count on `want` being there
 * for every bystander. His line about the tooth belongs with the dance beat, where Caelan says
 * that the guard asleep by the clock has a new baby; that is why `baby`, `sleep` and `clock` share
 * one key here. Change the baby in one place and the other stops making sense.
 */
const guard: StoryBystander = {
  name: 'The guard',
  alias: 'guard|guards|soldier',
  does: ['The guard blinks. It takes him some time, and he looks pleased with it.'],
  knows: {
    'baby|asleep|sleep|tired|clock':
      '“She’s got a *tooth*,” says the guard. It is the first thing that he has said since the autumn.',
    'let me|let us|look away|help|bribe': '“Didn’t see a thing,” says the guard. “My eyes have frozen *over*.”',
  },
  asked: { who: '“Guard,” says the guard, when he has thought about it.', well: '“Stiff,” says the guard.' },
};

/**
 * Several parts are tied together only by matching values. `ending: 0`, `1` and `2` are positions
 * in `endings`, so reordering that list sends sharing the crown to the wrong close. `after`
 * repeats a beat’s `name`, `with` repeats cast keys, and `closes: ['wear-it']` names a choice two
 * beats later. `Warmth` must be spelt alike in `functions.stats`, each change and the roll: from
 * 16, pulling the crown (-2) and a lost roll (-3) leave 11, inside 0 to 20. The 411 names recur in
 * several beats, and the tragic epilogue’s 412 is that plus one.
 */
export const borrowedWintersStory: Story = {
  slug: 'borrowed-winters',
  by: 'threemoons',
  category: 'romantasy',
  alsoIn: ['fantasy', 'romance', 'betrayal'],
  title: 'A Crown of Borrowed Winters',
  summary: 'Each bride gives the king a winter. You were sent to steal the crown, not to say yes.',
  plot: 'The king under the ice does not age, because every winter somebody agrees to be cold for him. The bargain is fair. It is always kept. Nobody has ever come back from it unhappy, and that is what frightens people.\n\nYou are not a bride. You are the best thief in three valleys, in a borrowed dress, and you have until the thaw to get the crown off his head. He knows. He has asked you to dance.',
  opening: [
    'The dress is pinned together at the back. You can feel every pin.\n\n“Breathe from the top,” mutters Sorrel behind you, with her mouth full of them. “Curtsey to the left. If anything tears, faint.”\n\nThe doors are ice, and open like a held breath let go. A hundred courtiers turn to look, all of them a little blue about the lips. At the far end of the hall he stands up.\n\nNobody told you that he would be *young*. Nobody told you that he would look so very tired of it.\n\n“{{user}},” says the Winter King, who has not been told your name. “You’re here for the crown. Shall we dance first? It gets so dull, being robbed in silence.”',
  ],
  tags: ['Fae Court', 'Enemies to Lovers', 'Heist', 'Bargain', 'Winter'],
  rating: 'm17',
  also: {
    es: {
      title: 'Una corona de inviernos prestados',
      plotSummary:
        'Cada novia del Rey del Invierno le entrega un año de su vida. A ti te enviaron a robar la corona, no a decir que sí.',
    },
    de: {
      title: 'Eine Krone aus geliehenen Wintern',
      plotSummary:
        'Jede Braut des Winterkönigs schenkt ihm ein Jahr ihres Lebens. Du solltest die Krone stehlen, nicht ja sagen.',
    },
    ja: {
      title: '借りものの冬の冠',
      plotSummary: '冬の王の花嫁は、一年分の命を差し出す。あなたは冠を盗みに来たのであって、うなずくためではない。',
    },
  },
  age: 34,
  fame: 99,
  point: 30,
  cast: [
    {
      key: 'caelan',
      name: 'Caelan',
      alias: 'king|your majesty|winter king',
      summary: 'The Winter King. Has been twenty-six for four hundred years, and it has not improved him.',
      about:
        'White hair, pale eyes, a crown of ice that has grown into place. Courteous, amused, and cold to the touch in a way he apologises for. He remembers the name of everyone who ever gave him a year. He says them over at night, in order.',
      voice: 'undertow',
      page: {
        meet: 'You will be told not to look straight at him. Look: he has waited four hundred years for somebody to do it. He will offer you a chair, a dance and the loss of a year of your life, in that order, and he will be honestly sorry about the third.\n\nAt night, when the court has gone to its windows, he says over the names of everyone who ever gave him a year. It takes until dawn. He has never left one out.',
        wants: 'to be interrupted by something that isn’t a guard.',
        but: 'he has mistaken being polite for being good, and nobody at court is going to mention it.',
        sounds: 'a love letter, read aloud in a very cold room.',
        says: 'You are not the first to come for the crown. You are the first to bring a coat.',
      },
      outfits: {
        ball: 'The blue coat, for dancing. He dances as other people keep accounts.',
        'before-dawn': 'An hour before dawn, without the crown. He is not sure that this counts as dressed.',
      },
      does: [
        'Caelan takes care that his sleeve does not touch yours. There is frost on the sleeve.',
        'Caelan breathes out. There is no cloud.',
        'Caelan looks at the fire the way other people look at the sea.',
        'Where Caelan’s hand has rested, the wood has flowered, white and sharp.',
      ],
      knows: {
        'valley|valleys|villages': '“They get their spring,” says Caelan. “I get the *receipt*.”',
        'know my name|how did you know|told my name':
          '“You sang it, on the kitchen roof,” says Caelan. “There was a rhyme. I’ve had it in my head since Tuesday.”',
        'trust me|do you trust':
          '“I’ve left every door in the palace unlocked,” says Caelan. “I thought that it would save you the *pins*.”',
        'kill me|hurt me|are we safe|going to die|are you evil|dangerous':
          '“Never on purpose,” says Caelan. “It’s the one thing I’m vain about.”',
        'so tired|tired|so young|how young':
          '“I’ve been up since the year of the wolves,” says Caelan. “One gets a second wind, in the third century.”',
        'steal|thief|thieves|rob|robbed':
          '“Everyone does, sooner or later,” says Caelan. “The last one took a spoon. I think about that spoon. I do hope he’s *using* it.”',
        'dance|waltz':
          '“It’s in three,” says Caelan. “I’ll count. If you should find that you have your hand on the crown at *two*, don’t lose the step.”',
        'crown|ice|head|wear|steal':
          '“It doesn’t come off,” says Caelan. “I don’t say that to discourage you. I’d be greatly obliged. I’ve had it on since I was a fool.”',
        'bride|brides|year|years|life|bargain':
          '“One year. Never the last, never the best,” says Caelan. “They choose which. Ysolt of the Mill gave me the year she had the toothache. I was so *grateful*. I had the toothache.”',
        'cold|touch|hand|hands|warm':
          'He holds his hand an inch above yours, and lets you feel what it is. “That’s what I keep out of your valleys,” says Caelan. “It has to be *somewhere*.”',
        'name|names|remember|night':
          '“Four hundred and eleven,” he says. “I’ve never missed one out. It’s the only thing I do that’s like praying.”',
      },
      asked: {
        who: '“Caelan,” he says. “There are eleven titles after it. They are mostly about weather.” He waits, politely, to be told yours, and looks as if he would keep it somewhere safe.',
        here: '“A wedding, if you say yes. A burglary, if you’re quick,” says Caelan. “Somebody gives me a year of their life, and the valleys get their spring. I’ve never found the flaw in it. I’ve looked. I have had the time.”',
        plan: '“Yours was the crown, a side door and a sledge,” says Caelan. “It’s a good plan. The sledge has a loose runner; I had it seen to.”',
        truth:
          '“I’m hiding that it’s heavy,” says Caelan. He does not touch the crown. He does not need to. “You’re the first who has asked with empty hands. Well. *Nearly* empty.”',
        why: '“Because you counted the guards,” says Caelan, “and then you looked at *me*, and counted again.”',
        unless:
          '“Then you go home,” says Caelan, “with a warm coat and no hard feelings, and it snows until June. I wish that I could make it sound more like a threat.”',
        fear: '“So is everybody, in this hall. They call it good posture.” Caelan moves half a step, so that he stands between you and the court. “There. Now you need only be frightened of me.”',
        rest: 'Caelan says something to the air, and there is a chair, and a bowl of soup with a skin of ice on it. He looks at the ice. He breathes on it, which makes it worse. “I’ll have someone *else* carry it,” he says.',
        love: 'He misses a step. In four hundred winters nobody has seen him miss a step. “That was on purpose,” says Caelan, and somewhere in the roof a single icicle lets go.',
        age: '“Twenty-six,” says Caelan, “for some time now. I’m told that one’s thirties are a great improvement.”',
        well: '“Cold,” says Caelan. “It isn’t a complaint. It’s more of an *address*.”',
        want: '“To be interrupted,” says Caelan, “by something that isn’t a guard.” He looks at you. “Go on. You’re doing very well.”',
        family:
          '“I had brothers,” says Caelan. “They had grandchildren, who had a mill. I send them a mild January, when I can.”',
        me: '“You’ve been here three days, as a bride,” says Caelan, “and two nights before that, as a shadow on the kitchen roof. I had the slates swept for you.”',
        know: '“It’s on the windows,” says Caelan. “Everybody breathes on one sooner or later. I only *read* it.”',
        boss: '“I have the crown,” says Caelan, “and Lady Ysolt has the *keys*. I’ve never quite liked to ask which of us that makes king.”',
        worst: '“You might like it here,” says Caelan. He isn’t smiling. “That’s generally how it begins.”',
        others:
          '“Everybody,” says Caelan. “They’re being very good about it. Nobody wants to be the one who *noticed*.”',
        came: '“I was asked whether I minded the cold,” says Caelan. “I was twenty-six. I thought that it was about the *window*.”',
        rules: '“One bows, one dances, and one doesn’t say *May*,” says Caelan.',
        stuck:
          '“You may,” says Caelan. “The doors open outwards. It’s only that afterwards everybody finds that they’ve left a *glove*.”',
        mind: '“That your hand is warm,” says Caelan, “and what a long time it is until you’ll want it *back*.”',
        noise: '“The lake,” says Caelan. “It turns over in its sleep. I’ve often wished that I *could*.”',
      },
      says: {
        refuse: [
          'He bows. It is a real one. “Do you know how long it is since anybody told me *no*, and stayed in the room?”',
        ],
        kind: [
          'Something runs down his cheek, and he puts up a hand to it, astonished. It is water.',
          '“Don’t be kind,” says Caelan. “I thaw. It’s dreadful for the carpets.”',
        ],
        threat: [
          '“Yes,” says Caelan, and undoes the top button of his collar for you, like a gentleman holding a door.',
        ],
        speech: [
          '“I’ll think about that in March,” says Caelan. “I’ve nothing on in March.”',
          'He repeats it under his breath, the way he does the names.',
        ],
      },
    },
    {
      key: 'sorrel',
      name: 'Sorrel',
      alias: 'partner',
      summary: 'Your partner. Picks locks, pockets and fights.',
      about:
        'Twenty-four, red hair, freckles, opinions. She got you into this for the money, and is beginning to suspect you of staying for something else.',
      voice: 'saltlight',
      page: {
        meet: 'She is already in the room. She has been for some time. Sorrel will have your purse, your way out and your best argument before you have finished saying hello, and she will give two of them back.',
        wants: 'out. Rich, warm and out; she would settle for any two.',
        but: 'she has never yet left anybody behind, and it is ruining her career.',
        sounds: 'a whisper with its hands on its hips.',
      },
      does: [
        'Sorrel counts the silver, out of habit, and then counts *you*.',
        'Sorrel warms her hands on a candle she has already priced.',
      ],
      knows: {
        'dance|waltz|how do i': '“He goes forwards, you go backwards,” says Sorrel. “It’s like being *arrested*.”',
        'dress|pins|tear|torn|how do i look':
          '“It was a curtain,” says Sorrel. “It’s still *mostly* a curtain. Don’t stand near a window.”',
        'like him|love him|what do you think': '“He’s *sad*,” says Sorrel. “I can’t rob sad. It follows you home.”',
        'spoon|spoons|how many': '“Eleven,” says Sorrel. She sits down. “Twelve,” says Sorrel.',
        'plan|job|money|steal|crown':
          '“In, curtsey, crown, out,” says Sorrel. “There was no *waltz* in the plan. I’d have remembered a waltz.”',
        'him|king|caelan|trust':
          '“He’s four hundred years old and he held a door for me,” says Sorrel bitterly. “I’ve never trusted anybody less.”',
      },
      asked: {
        who: '“*Sorrel*,” hisses Sorrel. “Your partner. Six years. Have you been at the punch?”',
        well: '“I’ve got eleven spoons down my bodice,” says Sorrel. “How do you think I am?”',
        want: '“Out,” says Sorrel. “Rich, warm and out. I’d settle for any two.”',
      },
      says: {
        speech: ['“That’s the frostbite talking,” says Sorrel.'],
      },
    },
    {
      key: 'ysolt',
      name: 'Lady Ysolt',
      called: 'Lady Ysolt',
      alias: 'regent',
      summary: 'Regent of the court. Would be out of a job in spring.',
      about:
        'Violet gowns, perfect manners. She has kept the king in winter for a very long time, for everyone’s good.',
      voice: 'first-frost',
      page: {
        meet: 'Perfect manners are a sort of lock, and Lady Ysolt has had a long time to oil hers. She will remember your mother’s name, how you take your wine, and the date by which you are expected to have stopped mattering.',
        wants: 'nothing to change. She asks it every year.',
        but: 'she does it all for everyone’s good, and it is she who counts everyone.',
        sounds: 'silk being folded, with something in it.',
      },
      does: ['Lady Ysolt’s fan opens like a small cold hand.'],
      knows: {
        'who&lady|who&pen|who is she|in charge|what do you do':
          '“I see to things,” says Lady Ysolt. “He is the king. I see to *things*.”',
        'the mill|of the mill|toothache|is that you|same name':
          '“It’s quite a common name,” says Lady Ysolt. Her hand has gone to her jaw.',
        'spring|thaw|queen|regent':
          '“If he ever thaws,” says Lady Ysolt pleasantly, “so does everything he’s been holding back since the year of the wolves. I do hope your valleys can swim.”',
      },
      asked: {
        who: '“Lady Ysolt, regent of this court,” says Lady Ysolt. “You won’t need to remember it. People so seldom *stay*.”',
        well: '“How very warm of you,” says Lady Ysolt. She opens a window.',
        want: '“For nothing to change,” says Lady Ysolt. “It’s a small thing to ask. I ask it every year.”',
      },
      says: { speech: ['“How *warm* you are,” says Lady Ysolt. She does not mean it as a compliment.'] },
    },
  ],
  persona: { name: 'Linnet Reeve', about: 'The best thief in three valleys. Cannot waltz.' },
  functions: {
    mode: 'default-off',
    dice: 'default-on',
    stats: [
      {
        name: 'Warmth',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '16',
        description: 'How far you are from winter.',
        bar: true,
        barColor: '#FF8A5A',
      },
    ],
  },
  honorMode: 'default-off',
  storyContent: {
    air: [
      'Snow falls upwards past the tall windows, which is merely how it is done here.',
      'A courtier laughs, and it breaks on the floor.',
      'Under the ice, far down, a light goes slowly from room to room.',
      'Somewhere a harp is being played by someone in mittens.',
      'Your breath hangs in the air beside you like a shy friend.',
      'The candles burn blue, and lean towards you.',
    ],
    finds: [
      'There are scratches on the inside of the throne’s arms, worn smooth: four fingers, four hundred years.',
      'Behind the tapestry is a row of small pairs of shoes, one for each bride, dusted every day.',
    ],
    things: {
      'take off the crown|take the crown|grab the crown|steal the crown|pull the crown|touch the crown|get the crown':
        'You reach for it. It is so cold that your fingers close a little before they get there. “People do that,” says Caelan, quite kindly.',
      'guard|guards':
        'You smile at the nearest guard. He has not been smiled at since the spring that they called off. A small crack runs up his breastplate.',
      'ice|snow|frost|window|windows':
        'You lay your palm on the glass. The frost there grows a fern, and then, when you do not take your hand away, a second, leaning over to see who you are.',
      'coat|cold|gloves|fire|warm':
        'There is a fire in the grate, and it is burning, and it is blue, and it asks you, very civilly, to shut the door.',
      'candle|candles|light|dark':
        'The candle goes out when you pinch it, and lights again when it thinks that you have gone.',
      'wine|drink|eat|food|feast|soup|hungry':
        'The soup is excellent, and has to be broken with a spoon. You put a piece in your cheek, and feel it think of onions.',
      'spoon|spoons|silver|clock|treasure|gold':
        'It is in your sleeve before you have thought about it. From across the hall Sorrel holds up three fingers. She makes it four.',
      'throne|chair|sit': 'You sit down on the steps of the throne. Nobody gasps; they would have to breathe in.',
      'door|doors|escape|out|sledge':
        'The side door is where you left it. Somebody has oiled the hinge, and put down a mat.',
      'music|harp|orchestra|sing|song':
        'The harpist sees you looking, and plays something with a thaw in it. There is a small, shocked noise from among the courtiers: somebody’s foot has tapped.',
      'shoes|feet|boots':
        'Your boots have begun to leave wet prints. They are the only ones in the palace. You notice that he is careful not to step on them.',
    },
    stock: {
      closing: [
        'Somewhere a single drop falls, and everybody turns to look.',
        'The courtiers have stopped pretending not to listen.',
        'There are nine guards. One of them is yawning. It takes him a quarter of an hour.',
        'Outside it has begun to snow upwards rather more slowly.',
        'You are not as cold as you were. It is a little alarming.',
        'The crown catches the light, and keeps it.',
        'It is always midnight here. It is only a question of which.',
        'Your hand has gone to your sleeve, where the picklock is. It can stay there a moment longer.',
        'Nobody has said the word *spring*. They are all being very careful to step round it.',
        'The musicians have turned over two pages at once.',
        'Your breath goes up, and his does not, and for some reason you both watch it.',
      ],
    },
    moments: {
      given: [
        '“It’s *warm*,” says {who}, and does not hand it on.',
        '{Who} thanks you as it is done here, in full, with all your names.',
      ],
      held: [
        'It is a long time since anybody did that here without signing for it.',
        'Somewhere in the roof a single drop lets go.',
      ],
      hurt: [
        '“In this palace that is very nearly a conversation,” says {who}.',
        'It rings a little, as everything does in such cold. {Who} waits until it has stopped.',
      ],
      taken: [
        'You are the best thief in three valleys. It was in your hand before you had been introduced.',
        'You would not have seen it go yourself.',
      ],
      broken: [
        'It makes the sound that ice makes in March. People turn pale who were pale already.',
        '“It had been whole for four hundred years,” says {who}. “It must be glad of the change.”',
      ],
      made: [
        'You have always had good hands. It is only that they were generally in other people’s pockets.',
        'Nothing here has been any different for years. It rather suits it.',
      ],
      eaten: [
        'It is cold all the way down, and then, quite suddenly, it isn’t.',
        'You have had worse, in better company. No. It was the other way about.',
      ],
      gone: [
        'You go as thieves go, on the outsides of your feet. Everybody watches you do it.',
        'The cold makes room for you, and closes again behind.',
      ],
      rested: [
        'You stay where you are. It gets no colder. You had thought that it would.',
        'The snow goes up past the windows, and nobody wants anything signed.',
      ],
      left: [
        'You get as far as the great doors. They open at once, all the way, on the whole mountain. “You’ll want a scarf,” says somebody behind you. It is the scarf that does it.',
        'You are over the wall, and on the sledge, before you notice that you have not stolen anything. It is so unlike you that you go back to see what is wrong.',
      ],
      needed: [
        '“Not *that*,” says {who}, very quietly. “We should never hear the end of it. There wouldn’t be one.”',
        'Your fingers will not open. They have held a good many things, and they know which of them was worth it.',
      ],
      kind: [
        '{Who} does not answer. Outside, for as long as a breath takes, it snows in the ordinary direction.',
        '“People say that here with a pen in their hand,” says {who}. “You only *said* it.”',
      ],
      rude: [
        '“Warmer,” says {who}. “There was some *blood* in that.”',
        'It hangs between you for a moment in small white letters, and then it falls, and breaks.',
      ],
      refused: [
        '“No,” says {who}. “How short it is. One could wear it every day.”',
        '“Then it’s no,” says {who}, and nothing whatever freezes over.',
      ],
      told: [
        '{Who} listens as people listen to a fire.',
        '{Who} thinks it over. The candles lean in, to hear what will come of it.',
      ],
    },
    recap: 'You came to the palace of Caelan, the Winter King, to steal his crown, and he asked you to dance.',
    others: [courtier, guard],
    acts: [
      [
        {
          name: 'dance',
          on: 'dance|yes|waltz|hand|accept|bow|curtsey|agree|hello|crown|steal|grab|thief',
          recap: 'You danced with Caelan, and found that the crown has no join: it has grown into him.',
          text: 'He dances like snow: you do not notice it begin. His hand rests a finger’s breadth above your back and never touches down.\n\n“There are nine guards,” says Caelan conversationally, as you turn. “The one by the clock is asleep. Your friend has just stolen the clock.”\n\nYour own hand, meanwhile, has found its way to the nape of his neck, where the crown begins. There is no join.',
          things: {
            'guard|guards|clock|nine':
              '“He has a new baby,” says Caelan, of the guard by the clock. “I let him sleep. I do wish that your friend had left him the *clock*.”',
            'crown|join|neck|pull':
              'It is not a thing on his head. It is a thing that his head has been doing, for four hundred years. Your fingertips stick to it a little as you take them away.',
            'sing|music|step|feet|dancing':
              '“You’re leading,” says Caelan. He sounds like somebody who has found a door in his own house.',
          },
          ask: [
            {
              do: 'Pull.',
              on: 'pull|pull it|steal the crown|grab the crown|take the crown|take it off|tug|yank|snatch the crown|rip it off|pull it off|lift it off|get the crown|nick the crown',
              so: 'You pull. He misses a step, and shuts his eyes. All round the hall the candles go down to a thread; and what you are holding, you understand, is not on his head. It is *in* it.',
              change: { why: 'You touched the crown', stats: { Warmth: -2 } },
            },
            {
              do: 'Ask him if it hurts.',
              on: 'does it hurt|hurts|hurt|painful|are you in pain|does the crown hurt|is it heavy|does it ache|is it sore|can you feel that|doesn’t that hurt',
              so: 'He forgets to lead. You go on turning for a moment, the two of you, by yourselves. “It used to,” says Caelan. “I was sorry when it stopped.”',
            },
            {
              do: 'Step on his foot, hard, and smile.',
              on: 'step on his foot|stand on his foot|stamp on his foot|tread on his foot|step on his toes|tread on his toes|kick him|kick his shin|trip him|trip over his feet|step on your foot|stamp|i’m clumsy',
              so: '“*Ow*,” says the Winter King, with such delight that the orchestra loses its place.',
            },
          ],
          otherwise:
            'The music comes to an end. He lets you go a moment later than it does, and bows. There is frost on the back of your dress, in the shape of a hand that never touched it.',
          others: [courtier, guard],
        },
        {
          name: 'paper',
          after: ['dance'],
          on: 'ysolt|regent|court|lady|sign|paper|marry|year|bargain|wedding|who is she',
          recap: 'Lady Ysolt wanted you to sign away a year of your life, as four hundred and eleven others had.',
          text: '“You’ll be wanting to sign,” says Lady Ysolt. She has a pen, and a paper, and a way of standing between people and doors. “It’s only a year. You needn’t even give a *nice* one.”\n\nThe paper is so cold that it smokes. There are four hundred and eleven names on it. The last has been crossed out, and is still wet.',
          things: {
            'sign|pen|paper|name|contract':
              'The pen is so cold that it has written the first letter of your name by itself. Lady Ysolt blots it. “We’ll call that an *interest*,” says Lady Ysolt.',
            'crossed out|last name|wet|who&crossed':
              '“She asked for it back,” says Lady Ysolt. “It was a Tuesday. She’d remembered that there had been a *kitten* in it.”',
            'bride|marry|wedding|year|what year':
              '“People give the year they can’t use,” says Lady Ysolt. “He’s had four hundred winters of toothache and bad weather, poor lamb. He *thanks* them.”',
          },
        },
        {
          name: 'sorrel',
          after: ['dance'],
          on: 'sorrel|partner|plan|spoons|sack|leave|escape|friend|go',
          recap: 'Sorrel had stolen the clock and the spoons, and asked you why you were smiling.',
          text: 'Sorrel is waiting behind the third pillar with a sack that chimes.\n\n“Clock, spoons, small harp,” she says. “Where’s the crown? {{user}}. *Why are you smiling?*”',
          things: {
            'smile|smiling|why am i': '“You *are*,” says Sorrel. “You’re doing it now. Stop it. We’re *working*.”',
            'spoon|spoons|harp|sack|clock': 'The sack strikes nine. Sorrel sits on it. “Shush,” says Sorrel.',
            'love|like him|kind|not stealing|can’t do it|stay':
              '“Oh, no,” says Sorrel. “No. Not the *mark*.” She looks at you for a long moment, and then she puts back one spoon.',
          },
        },
      ],
      [
        {
          name: 'shoes',
          on: 'shoes|names|night|chapel|go down|find him|follow|look for|caelan|search|sleep|listen',
          recap: 'At night you found Caelan saying the names of everybody who ever gave him a year.',
          with: ['caelan'],
          isQuiet: true,
          text: 'You find him at four in the morning, in the room with the shoes. He is sitting on the floor in his shirt. He is saying the names.\n\n“Anneke Vos. The year she broke her arm,” says Caelan. “Maud Ferrier. The year it rained. Tilda—” He has heard you. He does not stop. You sit down across from him, and after a while, when he draws breath, you say the next one, from the little label on the shoe.',
          things: {
            'what happened to them|where are they|where are they now|are they dead|did they die':
              '“They went home,” says Caelan. “They were perfectly well. They’d stop at the door, as if they had left something behind, and couldn’t think what.”',
            'shoe|shoes|label|labels|names|who are they':
              'There are four hundred and eleven of them: clogs, dancing pumps, one small boot with a hole. “They left in such a hurry to be warm,” says Caelan. “I’ve kept them *dry*.”',
            'why&names|say the names|tilda|anneke|maud':
              '“Somebody ought to be able to ask for it back,” says Caelan. “So somebody has to know whose it was.”',
          },
          ask: [
            {
              do: 'Take his hand.',
              on: 'take his hand|hold his hand|hold your hand|take your hand|touch him|touch his face|comfort him|hug him|hold him|put my arm round him|give him my hand|reach for him|warm his hands|kiss him|my coat round him',
              so: 'It is like putting your own into a river in February. You hold on. Somewhere about Ysolt of the Mill you notice that you can still feel your fingers, and that he can feel his.',
              roll: {
                for: 'Hold on',
                dc: 12,
                stat: 'Warmth',
                win: 'When you let go there is a mark on his palm, four fingers and a thumb, and it is pink.',
                lose: 'You wake an hour later under every coat in the palace. He is on the far side of the room, with his hands behind him. “Whatever comes,” says Caelan, “you’re never to put it on. It would have all of you by morning. Promise me that.” You are too cold to do anything but nod.',
                closes: ['wear-it'],
                loseChange: { why: 'The cold took some', stats: { Warmth: -3 } },
              },
            },
            {
              do: 'Ask what happens if nobody gives him a year.',
              on: 'if nobody|if nobody gives|if no one gives|if nobody signs|what if they stop|what if we stop|what happens without|would you die|who would die|if you don’t get a year|what if i refuse|what if i say no|what happens then|what then',
              so: '“Then I die, I suppose, like people,” says Caelan, “and it all comes down on your valleys in one night. I did ask them to find somebody else.” He lines up a shoe. “They were so *sorry*.”',
            },
          ],
          otherwise:
            'You say the names with him until the window is grey. After the last he shuts the door on the shoes, very quietly, as one shuts it on children.',
        },
        {
          name: 'thaw',
          after: ['shoes'],
          on: 'spring|flower|bell|thaw|warm|ysolt|morning|primrose',
          recap: 'The thaw bell rang eleven weeks early, and Lady Ysolt stepped on the first primrose.',
          with: ['caelan', 'sorrel', 'ysolt'],
          text: 'The thaw bell rings, eleven weeks early.\n\nEverybody looks at the king. The king is looking at you. There is a primrose in the hall. It has come up between two flagstones, quite by itself, and is standing there in its yellow hat like someone at the wrong party.\n\n“*Treason*,” says Lady Ysolt, and puts her heel on it.',
          things: {
            'primrose|flower|yellow':
              'It is bent, and it has a heel mark on it. While you are looking it stands up again, quite slowly, like somebody who has been pushed before.',
            'treason|ysolt|stop her|push her':
              '“It’s a *weed*,” says Lady Ysolt. There is water running down the wall behind her. She has not turned round. She has not dared.',
          },
        },
      ],
      [
        {
          on: 'crown|take it|help him|free him|end|choose|thief',
          recap: 'Caelan knelt before the court and Sorrel, and left it to you what should become of his crown.',
          text: 'So there it is, and they have all come to see it: the court on one side, blue and silent; Sorrel on the other, with a spoon in each fist.\n\n“It will come off now,” says Caelan. He kneels, so that you can reach. “You’ve made it loose. You may take it, and go, and be rich, and I’ll hold back what I can for as long as I last. I’d like it to be you.” He looks up. “Or you may tell me what *you* would do with four hundred winters. I never thought to ask a thief.”',
          things: {
            'take off the crown|take the crown off|take it off|lift it off|lift the crown|touch the crown|take the crown':
              'You lift it off. It comes as a cup comes off a shelf. Nobody breathes. You are standing there with four hundred winters in your hands, and everybody looks at you, to see what you are going to do with them.',
            'what would you|thief|what do you want':
              '“I’d have liked a dog,” says Caelan. “That’s as far as I’ve got. It was always so cold for their *feet*.”',
            'sorrel|friend|spoon':
              '“Don’t look at *me*,” says Sorrel. She is crying, and furious, and holding a spoon in each fist like a baby. “I only ever said it was *heavy*.”',
          },
          ask: [
            {
              do: 'Break the crown, and share it out: one winter for every valley, a small one each.',
              on: 'share it out|share the winter|share it|break the crown|break it|smash it|smash the crown|shatter it|destroy it|little bit each|a small one each|every valley|everybody carries some|everyone takes a bit|split it|divide it|spread it out|one winter each|give everyone some|drop it on the floor|divide it|divide it between everybody|split it between everybody|everybody gets some|divide it among the valleys',
              so: '“We’ve got four hundred valleys,” you say. “And they’ve all got *coats*.”',
              ending: 0,
            },
            {
              do: 'Take it off him, and put it on.',
              name: 'wear-it',
              on: 'put it on|wear it|wear the crown|i’ll wear it|put it on my head|take his place|instead of him|instead of you|be the winter queen|be the winter king|be queen|crown me|i’ll carry it|let me carry it|my turn to be cold|i’ll do it for you',
              so: 'It is lighter than you thought. They always are, just at first.',
              ending: 1,
            },
            {
              do: 'Take the crown and run.',
              on: 'run|take it and run|run away with it|steal it|escape|flee|grab it and go|leave with the crown|be rich|get rich|sell it|let’s go sorrel|come on sorrel|take the money|do the job',
              so: 'You are the best thief in three valleys. You do not look back. It is the first rule.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Everyone Gets a Little Snow',
        text: 'You bring it down on the flagstones, and it goes off like a bell.\n\nIt snows that night from the sea to the hills: a little, everywhere, the good kind. Children are got out of bed for it. And on the steps of a palace that is rapidly becoming a lake, a man of twenty-six sneezes, and looks at his own hand, and begins to laugh.\n\n“Is this a *cold*?” says Caelan. “Do people just— *have* these?”',
        epilogue: 'He is thirty in the spring. He complains of his knees. He has never been so happy about anything.',
      },
      {
        type: 'bittersweet',
        title: 'The Thief of Winter',
        text: 'It takes. You feel it take, all the way down, like swallowing a star.\n\nHe catches you. His arms are warm. They are so *warm*, and you hear him saying no, no, not you, over and over, as if that had ever stopped anybody.\n\n“It’s all right,” you tell him, and there is no cloud. “I only borrowed it.”',
        epilogue:
          'Every year he climbs the mountain, a little greyer, and gives you one. He always gives you the best.',
      },
      {
        type: 'tragic',
        title: 'Rich',
        text: 'Behind you a hall full of people breathes in.\n\nYou do get the money. Sorrel sees to that. You buy the house with the tall windows, and that winter it begins to snow, and you stand and watch it, and it does not stop.',
        epilogue: 'You say the names at night. There are four hundred and twelve.',
      },
    ],
  },
};
