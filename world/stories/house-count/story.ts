/*
 * Holds one horror story as plain data: a single exported object, with no functions and no work at
 * load beyond building it. Its parts refer to each other by plain strings and positions: scenes
 * name cast keys, earlier scenes and a codex slug, and the last choices name endings by index. The
 * hidden girl's replies sit in one constant, and the story-wide list, the nursery, the supper and
 * the final scene all hold that same object, so an edit to her answers, or a mutation at run time,
 * shows in all four places. The import is types alone and leaves nothing at run time.
 */
import type { Story, StoryBystander } from '../../story';

/** The hidden girl, who answers questions. */
const small: StoryBystander = {
  name: 'Somebody small',
  alias: 'girl|child|little girl|kid|ghost|whoever',
  does: ['Somebody small is standing on one leg, by the sound of it, to be quieter.'],
  knows: {
    'come out|show yourself|where are you|hiding|find you|see you':
      '“*Cold*,” says somebody small. You take a step. “*Warmer.*”',
    'dead|ghost|real|alive|die|died': '“*I’m only hiding*,” says somebody small.',
    'play|game|hide and seek|seek': '“*You count*,” says somebody small. “*You’re good at it.*”',
    'edith|aunt': '“*She doesn’t look any more*,” says somebody small. “*She used to be ever so good.*”',
    'scared|afraid|frightened|lonely': '“*Not when it’s somebody’s turn*,” says somebody small.',
  },
  asked: {
    who: '“*Guess*,” says somebody small.',
    well: '“*You’re not allowed to ask that*,” says somebody small. “*You’re It.*”',
    age: '“*Seven*,” says somebody small. “*Now you have to find me.*”',
    want: '“*One more go*,” says somebody small.',
    family: '“*Everybody*,” says somebody small.',
    me: '“*You left the landing light on*,” says somebody small. “*We like you.*”',
  },
};

/**
 * The links inside are plain literals, so a rename must be made at both ends. `after: ['nursery']`
 * and `after: ['mother']` repeat the `name` of a scene in the same act, `with: ['corin']` repeats
 * a cast `key`, and `reads` repeats the codex `slug`. The `ending` numbers are zero-based
 * positions in `endings`: answering four gives 0, “Four”; one gives 1, “Corrected”; none gives 2,
 * “Nobody Home”. Insert an ending at the front and “four” would point at the new one, so append,
 * or renumber all three choices. The final scene has no `otherwise`, unlike the nursery and the
 * telephone call.
 */
export const houseCountStory: Story = {
  slug: 'house-count',
  by: 'pennyblack',
  category: 'horror',
  alsoIn: ['supernatural', 'mystery', 'psychological'],
  title: 'The House Keeps the Count',
  summary: 'At nine the house counts its people. Tonight it got one more than you did.',
  plot: 'Your great-aunt has left you a house, on one condition. Each evening at nine you must stand in the hall and say how many are home.\n\nThe number must be right. It has been right for a hundred and sixty years. There are three of you staying. You have looked in every room.',
  opening: [
    'The clock in the hall does not strike. It waits.\n\n“Go on,” says Aunt Edith from the stairs. “It doesn’t like to be kept.”\n\nYou feel like a fool. You clear your throat. “Three,” you say, to the empty hall.\n\nNothing happens, for as long as it takes to be relieved.\n\nThen, upstairs, behind the door at the end, which is locked, which you locked yourself, somebody very young begins to laugh, and claps a hand over its own mouth.',
  ],
  tags: ['Haunted House', 'Inheritance', 'Dread', 'Family Secret', 'Codex'],
  rating: 'm17',
  age: 16,
  fame: 91,
  point: 8,
  cast: [
    {
      key: 'edith',
      name: 'Edith Crane',
      alias: 'aunt|great-aunt|auntie',
      summary: 'Your great-aunt. Gave you the house. Has not left it.',
      about:
        'Eighty-one, grey coat buttoned to the chin indoors. She speaks quietly and does not use names after dark. She has said the number every night since she was six.',
      voice: 'good-china',
      page: {
        meet: 'She will meet you at the gate, because she does not like to say your name indoors after dark. Great-aunt Edith is eighty-one and buttons her coat to the chin at breakfast. She has given you the house on Crane Hill. She has not left it.\n\nAt nine o’clock she will ask you to count the people in the room, and to say the number aloud, and, please, to get it right.',
        wants: 'you to say three, and go to bed.',
        but: 'she has been brave for so long, by herself, that she has never once asked what the other one wants.',
        sounds: 'somebody speaking softly so as not to wake a child.',
        says: 'Say the number, and go up to bed. Do not run on the stairs.',
      },
      outfits: {
        sunday: 'Her Sunday hat and the black coat. She goes as far as the gate in it.',
        six: 'A cardigan she knitted at six. It was not for her. It has never been worn out.',
      },
      does: [
        'Edith turns her chair, so that its back is to the wall.',
        'Edith sets the table. She counts the forks twice.',
        'Edith does not look at the stairs.',
      ],
      knows: {
        'how many': '“Three,” says Edith. She has put out four cups.',
        'are we safe|is it safe|going to die|hurt us|dangerous|hurt anyone':
          '“It’s never hurt anybody whom it was *expecting*,” says Edith.',
        'trust me|like me|why me|give me the house|leave me the house|inherit':
          '“I’ve given you the *house*,” says Edith. You had been thinking of it as a present.',
        'who lives|anyone else|who else|live here': '“Only family,” says Edith. Something overhead is pleased.',
        'who&laughing|who laughed|who was that|did you hear|what was that':
          '“It’s an old house,” says Edith. “They laugh.”',
        'what happens if i|get it wrong|wrong number|say four':
          '“It will believe you,” says Edith. “That’s what you must understand. It isn’t *cross*. It believes you, and makes it so.”',
        'count|number|nine|clock|why':
          '“So that it knows who to look after,” says Edith. “That’s what I was told.” She picks a thread off her sleeve. “I was told it by *it*.”',
        'child|laugh|girl|fourth|extra|room|upstairs|locked':
          '“There’s no one in that room,” says Edith. “There’s never been anyone in that room. Please don’t say it so loudly. It upsets her.”',
        'wrong|happens|if':
          '“My brother said four,” says Edith. “For a joke. There were three of us.” She folds her napkin. “It’s a very *fair* house. It made it right.”',
        'corin|cousin': '“Which one is Corin?” says Edith. She is looking straight at him.',
      },
      asked: {
        who: '“You know who I am,” says Edith. “I held you at your christening.” She looks past your shoulder. “We both did.”',
        here: '“It counts us. It likes to know that everyone’s in,” says Edith. “There’s no harm in that. There’s only harm in being *wrong*.”',
        plan: '“Supper at seven. The hall at nine. Bed,” says Edith. “And you don’t go and look. That’s the main part. You don’t go and *look*.”',
        truth:
          'Edith folds her napkin into four, and then the four into eight. “There were always more than I said,” she tells it.',
        why: '“Someone has to say good night to her,” says Edith. She hears it come out, and puts her hand over her mouth, too late to put it back.',
        unless:
          '“My brother wouldn’t say it. In ’fifty-one. He said that it was nonsense,” says Edith. She nods at a place on the wallpaper. It is a slightly newer piece of wallpaper. “It rounded *down*.”',
        fear: '“Don’t run,” says Edith, quite kindly. “She thinks that it’s a game.” Overhead two small feet, which had been about to do something, stop.',
        rest: 'Edith puts a rug over your knees and a cup in your hands. You are warm. You are very nearly comfortable. It is some time before you notice that somebody has tucked in the *other* side.',
        love: '“What a thing to say, in front of—” says Edith, and stops. In the empty room above you somebody makes a loud kissing noise, and falls about.',
        age: '“Eighty-one,” says Edith. “I was six when I was first let say it. I had a new dress.”',
        well: '“I sleep very well, thank you,” says Edith. “One does, when one’s been tucked in.”',
        want: '“For you to say three,” says Edith, “and go to bed.” Her hands are folded. The top one is patting the other.',
        family: '“We’re a small family,” says Edith. She listens to the ceiling. “It varies.”',
        me: '“You had a laugh,” says Edith, “when you were a baby. We had to ask you not to. It was being *copied*.”',
        boss: '“I only do the talking,” says Edith. Her lips hardly move. She looks at the ceiling, and then, quickly, at her *knitting*.',
        worst: '“One says the wrong number,” says Edith, “and then it’s *right*.”',
        before:
          '“My father did it until I was six,” says Edith. “Then one evening he said one too few. So after that it was *me*.”',
        gain: '“A house,” says Edith. “Eleven rooms, and you’ll never be lonely in *one* of them.”',
        came: '“I was born here,” says Edith. “In that room. They said how many we were, and nobody had told it about *me*.”',
        rules: '“Nine o’clock, in the hall, and out loud,” says Edith. “And you don’t *round*.”',
        trust:
          '“Whoever was here at breakfast,” says Edith. She seems to go through breakfast. “*Most* of them,” says Edith.',
        mind: '“How many cups I put out,” says Edith, “and how many I’ve *washed*.”',
        noise: '“It’s the pipes,” says Edith. The pipes run up the stairs, and giggle, and get into *something*.',
        dread: '“That one evening it’ll ask me who they *are*,” says Edith.',
      },
      says: {
        refuse: ['Edith looks at the clock. “You can tell *it* that,” she says.'],
        kind: ['She pats your hand. Hers is very cold, and pats once more than she meant it to.'],
        threat: ['“Don’t raise your hand in here,” says Edith. “It counts those, too.”'],
        speech: ['“Lower,” says Edith. “She’s only just gone off.”'],
      },
    },
    {
      key: 'corin',
      name: 'Corin',
      alias: 'cousin',
      summary: 'Your cousin. Came with you in the car. You are almost certain.',
      about:
        'Nineteen, brown hair, green jumper. Funny and nervous. There are no photographs of him from before Tuesday.',
      voice: 'spare-key',
      page: {
        meet: 'He came with you in the car. He did the voices on the way. He is very good company, your cousin Corin, and it is only your aunt’s photographs that have never heard of him.',
        wants: 'to be counted. Joke.',
        but: 'he has started to wonder himself, and would rather be funny.',
        sounds: 'a laugh that arrives a little late, and checks who is looking.',
      },
      does: [
        'Corin laughs, half a second after you do.',
        'Corin has left his tea. He has not touched it. He has not touched any of them.',
      ],
      knows: {
        'who’s corin|who is corin': '“I am,” says Corin. “Aren’t I?”',
        'if i say|say one|say four|say none|say nobody': '“Then that’s what there’ll *be*,” says Corin.',
        'did you hear|hear that|laughing|who laughed':
          '“Hear what?” says Corin. He is smiling exactly as much as you are.',
        'are you scared|afraid|frightened': '“Yes,” says Corin, and looks at you to see whether that was right.',
        'edith|aunt':
          '“She never says my name,” says Corin. “She says *you two*. There’s one of you, and she says *you two*.”',
        'remember|childhood|mother|car|photograph|tuesday':
          '“Course I remember,” says Corin. “We were kids.” He smiles. He waits. He is waiting for you to tell him which kids.',
      },
      asked: {
        who: '“Corin,” says Corin. “Your cousin. From the *car*.” He seems to be checking it against something.',
        age: '“Nineteen,” says Corin. He looks at Edith. “Am I?”',
        well: '“I’m fine,” says Corin. “Is this what it looks like? Fine?”',
        want: '“To be counted,” says Corin. He laughs, a bit late. “Joke.”',
        family:
          '“You,” says Corin at once. “You’re my family. You said so, on Tuesday. You said, *this is my cousin*.” He swallows. “You did say it.”',
      },
      says: {
        speech: ['“Yeah,” says Corin. “That’s what I was going to say.”'],
      },
    },
    {
      key: 'wick',
      name: 'The Fourth',
      alias: 'ghost|little one',
      called: 'something small',
      summary: 'Is not there.',
      about: 'A white dress. About seven. Very good at hiding.',
      voice: 'marbles',
      page: {
        meet: 'She is not there. You may look, if you like. People have been looking since before the house had electric light, and she does so enjoy it when they get warm.',
        wants: 'one more go.',
        but: 'nobody ever told her that the game was over.',
        sounds: 'two feet, overhead, holding still.',
      },
      does: ['Something small goes past behind you, trying not to run.'],
      knows: {},
      says: {},
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'default-off',
    codex: [
      {
        slug: 'the-book-of-evenings',
        title: 'The Book of Evenings',
        description: 'Read when anyone opens the book in the hall table.',
        category: 'document',
        readOut: true,
        unlockable: true,
        assets: [
          {
            type: 'text',
            content:
              '1861, 4. 1861, 4. 1861, 4. 1861, 3. *Amended:* 4.\n\nThe same hand has written every entry for a hundred and sixty years. It is a child’s hand.',
          },
        ],
      },
    ],
  },
  storyContent: {
    with: ['corin'],
    air: [
      'A door upstairs closes with great care.',
      'There are four coats in the hall.',
      'The pipes knock. They knock *in order*.',
      'It is dark outside, as if the windows had been painted.',
      'Someone has turned down your bed. Someone has turned down the one beside it.',
      'The clock has stopped. It is listening.',
    ],
    finds: [
      'Under the stair carpet there are pencil marks, one on every step: a small hand, going up, and up, and up. None of them come down.',
      'There are four toothbrushes. The fourth is a hundred years old, and wet.',
    ],
    things: {
      'find&you|got you|caught you': '“*No you haven’t*,” says somebody small, from quite another room.',
      'clock|time|nine|hour':
        'You put your ear to the clock. It is not ticking. It is holding its breath, in case you say something.',
      'coat|coats|hall':
        'Four coats. You go through the pockets of the small one. A conker; a milk tooth; a very old, very soft bus ticket, with your name on the back.',
      'stairs|upstairs|landing|step':
        'There are thirteen stairs, going up. You come down again, to be sure. There are thirteen, and then there is somebody who has not moved.',
      'key|keys|lock|locked|door|doors':
        'You lock it. You try the handle. You walk away down the passage, and hear it, quite considerately, unlock.',
      'light|lamp|candle|torch|dark|electricity':
        'The light goes out. You feel along the wall for the switch, and find it under a hand that is already there. It is very small. It switches on the light.',
      'bed|sleep|blanket|tired':
        'You lie down with your back to the wall. After a while the other side of the bed goes down, a very little, as if a cat had jumped on it. There is no cat.',
      'phone|call|police|mother':
        '“How many of you are there, sir or madam?” says the voice at the other end. You had been going to say. You put down the receiver as if it were asleep.',
      'window|outside|garden|car':
        'You look out. There is a swing on the lawn. It is going, and it is going *evenly*, the way that they do when somebody has been shown how.',
      'toy|toys|ball|doll|play|game|hide':
        'The ball rolls to your foot, and stops. You roll it back, into the dark under the stairs. It is a moment before it comes out again. It is wearing a hat.',
      'eat|food|supper|dinner|plate|drink':
        'You put down your fork to pass the salt. When you pick it up there is a pea on it, which you did not put there, and a feeling of being watched with great hope.',
    },
    stock: {
      closing: [
        'You count them. You count them again. You stop counting.',
        'There is a small wet footprint on the mat. It is facing the same way as you.',
        'Somebody has drawn a fourth chair on the plan of the table.',
        'It is ten to nine. It has been ten to nine for a good while.',
        'Behind you the stairs go *one, two, three*.',
        'The daisy is in a fresh glass.',
        'Nobody has touched the piano. It is only that one of the keys is still down.',
        'You notice that you have left room on the sofa.',
        'There is breath on the mirror, quite low down.',
        'And the house, as they say of houses, settles.',
      ],
    },
    moments: {
      given: [
        '{Who} looks to see whether there was enough for everybody.',
        '“That’s kind,” says {who}. “Don’t let the house see. It will want the same.”',
      ],
      held: [
        'It is warm. It is a little warmer on the one side than you can account for.',
        '{Who} holds on for a moment longer than people do. You count it.',
      ],
      hurt: ['“It heard that,” says {who}.', 'Overhead somebody very small says “*Ow*”, to see what it is like.'],
      taken: [
        'It is warm, as if somebody had only just put it down.',
        'There is one fewer now. You have the feeling that it has been noticed.',
      ],
      broken: [
        'In the morning it will be back, with a little glue on it, and a very small thumbprint.',
        'It is quiet. Then somebody claps.',
      ],
      made: [
        'When you look again somebody has done the other side as well.',
        '“You’ve done that before,” says {who}. You have not.',
      ],
      eaten: [
        'You have left the last bit. You could not say for whom.',
        'Next to you somebody who is not there has finished first.',
      ],
      gone: ['You go quietly, and so does somebody.', 'Every board creaks for you, once, and once.'],
      rested: ['You count to ten. You are not the only one who gets there.', 'The quiet sits down next to you.'],
      left: [
        'Halfway down the path you see that there is a mitten in your hand, a small one, and that it is holding on. You take it home.',
        'You walk down the hill. You wipe your feet, and hang up your coat, and only then do you see whose hall it is.',
      ],
      needed: [
        '“She’d only want to know where it had gone,” says {who}.',
        'You cannot get it free. There is nothing holding the other end.',
      ],
      kind: [
        '“Say it quietly,” says {who}, “or it will want one too.”',
        'It does the whole house good. Somewhere a stair stops creaking.',
      ],
      rude: ['“Not in front of—” says {who}, and stops.', 'Up on the landing a small voice tries the word out.'],
      refused: [
        '“That isn’t a number,” says {who}, quite gently.',
        '“No,” says {who}. Overhead a foot is stamped, once, to keep you company.',
      ],
      told: [
        '{Who} listens. The house has stopped creaking, to listen too.',
        '{Who} nods. On the stairs there is a small sound, as of somebody coming down one step to hear better.',
      ],
    },
    recap:
      'In the house that Edith Crane has left you, somebody has to say each evening how many are home, and you said three.',
    others: [small],
    acts: [
      [
        {
          name: 'nursery',
          on: 'upstairs|door|room|locked|look|laugh|child|go up|who is there|search|open|hello|find',
          recap:
            'Behind the locked door was a nursery, warm and empty, and somebody outside was counting to a hundred.',
          text: 'The key turns as if it had been oiled this morning.\n\nIt is a nursery. It is clean. There is a fire, and a small bed, and on the pillow a dent, still rising.\n\nThere is nobody there. You look under the bed. You look in the wardrobe. You stand with your back against the wall and look at every inch of it.\n\n“*Ninety-eight*,” says somebody happily, outside, on the landing. “*Ninety-nine.*”',
          things: {
            'bed|pillow|warm|fire|sit':
              'You lay your hand in the dent. It is warm. It is, to be exact, *annoyed*: somebody has been told that she may get down now, and then been made to lie still.',
            'hundred|counting|who’s there|hello|coming':
              '“*A HUNDRED!*” says the landing. And then nothing at all, for so much longer than you can bear.',
            'toy|toys|wardrobe|doll|look': 'There is a doll in the wardrobe. It has its hands over its eyes.',
          },
          ask: [
            {
              do: 'Hide.',
              on: 'hide|get in the wardrobe|behind the door|play along|play the game|play with her|join the game|join in|climb in the wardrobe|keep quiet|hold my breath|crouch down|let’s play|ready or not|get under the bed|crawl under the bed|hide under the bed|slide under the bed',
              so: 'You are in the wardrobe before you have thought. Through the crack you see the door open. You see nobody come in. You hear nobody look under the bed. It is quite a time before you understand that you are not holding the wardrobe door shut by yourself.',
            },
            {
              do: 'Say: I’m not playing.',
              on: 'not playing|i’m not playing|stop it|stop this|no more games|don’t want to play|i won’t play|isn’t funny|game over|that’s enough|leave me alone|go away|shut up|too old for this',
              so: 'Silence. Then a sniff. Then, one by one, every light in the house goes out, like someone going to tell.',
            },
          ],
          otherwise:
            'After a time somebody outside says, not very loudly, “*You’re no good at this*”, and small feet go away down the passage.',
          others: [small],
        },
        {
          name: 'book',
          on: 'book|table|hall|read|drawer|write|three|number|count|edith|ask',
          recap: 'In the hall book tonight’s number stood in your own hand, and had been crossed out.',
          text: 'There is a book in the drawer of the hall table. A date, a number. A date, a number. You turn back and back.\n\nTonight’s line is already written. *3*, it says, in your own hand. It has been crossed out, neatly, with a ruler.',
          things: {
            'ruler|crossed|three|number|write|four':
              'You take the pen, and write *4*, very small, to see. Upstairs somebody claps, and is hushed.',
            'back|first page|dates|who wrote':
              'The first page says *1861, 4.* The next says four. They had all said four. It was Edith who began to say three.',
          },
          reads: 'the-book-of-evenings',
        },
        {
          name: 'supper',
          after: ['nursery'],
          on: 'eat|supper|dinner|food|table|hungry|sit|plate|wait',
          recap: 'At supper with Edith and Corin there were four plates, however often you took one away.',
          text: 'You lay the table for supper. Edith, Corin, you.\n\nThere are four plates. You take one away. You go to fetch the salt. There are four plates, and the fourth has a little water in it, and a *daisy*.\n\n“Leave it,” says Edith.',
          things: {
            'daisy|fourth plate|plate|water':
              'You touch the daisy. It has been picked so short that there is almost no stalk. It is how a child picks them.',
            'eat|food|sit|pass':
              'You eat. Nobody speaks. Under the table a small foot is swinging, and now and then it gets you on the shin, and stops, and begins again.',
            'who is it for|who’s it for|why four|edith':
              '“She won’t eat it,” says Edith. “She only likes to be *asked*.”',
          },
          others: [small],
        },
      ],
      [
        {
          name: 'mother',
          on: 'corin|cousin|car|photograph|phone|call|mother|who are you|family',
          recap: 'Your mother had never heard of a Corin, and Corin begged you not to say so.',
          text: 'You ring your mother. The line is bad. You ask her, lightly, about Corin.\n\n“Who, darling?” says your mother.\n\nHe is leaning in the doorway in his green jumper. He is not smiling. He looks more frightened than anybody you have ever seen.\n\n“Please,” says Corin. “I’m being so *careful*.”',
          things: {
            'corin|what are you|careful|it’s ok|it’s all right|hug':
              'He lets out a breath. It goes on for rather too long; he has never been sure how big they are. “I learned *you* first,” says Corin. “You were in the front seat.”',
            'tuesday|photograph|car|lie':
              '“There was a space,” says Corin, “in the back of the car. You’d put your coat on it. It looked as though it was *waiting*.”',
          },
          ask: [
            {
              do: 'Tell your mother that it is nothing.',
              on: 'it’s nothing|nothing mum|never mind|forget it|hang up|put down the phone|doesn’t matter|change the subject|just a friend|lie to her|i’m fine mum|everything’s fine|bye mum|don’t tell her|cover for him|keep his secret|call you back',
              so: 'You put down the telephone. He breathes out. It is the first time that you have heard him do it. “There were always four,” says Corin. “I keep getting *older*. She doesn’t. I don’t know how she does it.”',
            },
            {
              do: 'Ask him what he is.',
              on: 'what are you|who are you|what is he|are you human|are you real|are you a ghost|are you dead|where did you come from|you’re not my cousin|not my cousin|tell me the truth|explain yourself|who are you really|confront him|are you the fourth',
              so: '“I’m your cousin,” says Corin. “I’m your cousin. I’m your cousin.” And behind him, up in the dark of the stairs, somebody is saying it too, a word ahead, like a person teaching a bird.',
            },
          ],
          otherwise:
            'The line goes; it was never a good line. Corin has gone to put the kettle on. You can hear him do it exactly as you do.',
        },
        {
          name: 'gate',
          after: ['mother'],
          on: 'leave|pack|go|gate|home|run|escape|drive|outside',
          recap: 'You could not leave: the path led back into the hall, where Edith had died in her chair.',
          with: ['corin'],
          isQuiet: true,
          text: 'You pack. You go out to the car. It is one hundred and nine steps to the gate; you count them. At a hundred and eight you are in the hall.\n\nThe clock says eight fifty-nine.\n\nYour aunt is in her chair, and her eyes are open, and she has been dead, you think, for some time. Her coat is buttoned. Her hand, on the arm of the chair, has been *held*.',
          things: {
            'dead|is she dead|what happened to her|how did she die|killed|who did this':
              '“She was going to say the number,” says Corin. “She’d got as far as opening her mouth.”',
            'edith|dead|body|hand|held|aunt':
              'You take her other hand. It is quite cold. The first has been kept warm.',
            'run|car|gate|escape|window|again':
              'A hundred and six. A hundred and seven. You shut your eyes, and step, and wipe your feet on the hall mat.',
          },
        },
      ],
      [
        {
          on: 'nine|count|number|say|hall|how many',
          recap: 'At nine the house asked once more how many are home.',
          with: ['corin'],
          isQuiet: true,
          text: 'Nine o’clock.\n\nThe house leans in. It is not angry. It has never been angry. It only wants to know who to look after.\n\nThere is you. There is Corin, with his fists shut. There is what is in the chair. And there is a small cold weight leaning on your leg, and a thumb in somebody’s mouth.\n\n“*How many?*” says the hall.',
          things: {
            'how many|how many are there|how many people':
              '“*You* say,” says the hall, and leans a little closer, like somebody being read to.',
            'thumb|little one|pick her up|hold|girl|wick':
              'She weighs nothing at all, and she is holding on to you like a coat that does not mean to be left behind.',
            'corin|fists|is he':
              '“Say whatever’s true,” says Corin, with his eyes shut. “I’d rather be *not there* than be wrong.”',
            'wait|silence|say nothing':
              'The hall waits. It is very good at it. Somewhere a clock that has stopped clears its throat.',
          },
          ask: [
            {
              do: 'Say: four.',
              on: 'four|all of us|everybody|everyone|there are four|count her too|count them all|include the girl|include everyone|all home|everybody’s home|whole family|you all count|4|edith corin and me|corin and me|little girl and me|the girl and me|them and me|him and her and me',
              so: 'You say it kindly. You find that you mean it kindly.',
              ending: 0,
            },
            {
              do: 'Say: one.',
              on: 'one|say one|only me|just me|i’m alone|only one|there is one|i’m the only one|just myself|nobody but me|only i am here|one alive|one living|only the living|i don’t count them|don’t count the others|only person|only person here|only person in this house|just the one|just me left|only me left|me left alive|left alive',
              so: 'It is the truth, by any reasonable way of counting. You hear Corin say *oh.*',
              ending: 1,
            },
            {
              do: 'Say: none. Nobody lives here.',
              on: 'none|say none|nobody|say nobody|zero|empty|no one|nobody home|nobody lives here|house is empty|nobody is here|won’t count|refuse to count|stop counting|you can stop counting|let them go|let her go|game is over|we’re leaving|0|no one left|nobody left|no one is left|don’t have to count|don’t need to count|no need to count|never have to count again',
              so: 'The clock draws breath.',
              ending: 2,
            },
          ],
          others: [small],
        },
      ],
    ],
    endings: [
      {
        type: 'secret',
        title: 'Four',
        text: 'Something lets go, in the walls, that has been held since 1861.\n\n“*Is it bedtime?*” says the weight against your leg.\n\n“Yes,” you say.\n\nShe lets you carry her. There is nothing in your arms at all, and it is heavy, and its head is on your shoulder.',
        epilogue:
          'You stay. People say how well you look after the place. They always ask how you manage, just the four of you.',
      },
      {
        type: 'tragic',
        title: 'Corrected',
        text: 'It is a very fair house. It makes it right.\n\nIt is quite quick. The green jumper is still standing up for a moment, after.',
        epilogue: 'You live to be eighty-one. You are never lonely. You set one place, and count the fork.',
      },
      {
        type: 'bittersweet',
        title: 'Nobody Home',
        text: 'It thinks. A hundred and sixty years go by in the grain of the stairs.\n\nThen, very quietly, like someone who has been told that they may go, the house on Crane Hill takes its hands from over its eyes. There is a field. There is a gate. There are two of you in it, you and a boy in a green jumper, in the rain, and a small girl is running away down the hill as fast as she can, *laughing*.',
        epilogue: 'He has a photograph now. It is you, and him, and a wet field. In the corner there is a blur.',
      },
    ],
  },
};
