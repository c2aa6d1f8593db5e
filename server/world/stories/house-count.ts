/*
 * Holds one horror story as a single typed object, with no functions and nothing run at load
 * beyond building the literal. The cast gives each character's lines, keyed by topic words or by
 * kind of remark, while the tale carries the plot. That plot runs through three acts of scenes,
 * where a choice in the last act names its ending by position in the endings list. The parts refer
 * to one another by plain strings and numbers, so a renamed slug or a reordered list has to be
 * changed at both ends. The import is type-only and leaves no trace at run time.
 */
import type { Story } from '../story';

/**
 * Each ending number is a zero-based index into tale.endings: saying four carries 0 and gives
 * “Four”, saying one carries 1 and gives “Corrected”, saying none carries 2 and gives “Nobody
 * Home”. Inserting an ending at the front would shift all three, and the compiler would not
 * notice. Choices in the first two acts carry no ending, so only the nine o’clock scene can name
 * one. The hall-table scene's reads value must equal the codex slug the-book-of-evenings. In each
 * act the last scene has no on pattern, so it is tied to no particular words. Wick's knows and
 * says are deliberately present but empty.
 */
export const houseCount: Story = {
  slug: 'house-count',
  by: 'pennyblack',
  category: 'horror',
  title: 'The House Keeps the Count',
  summary: 'Every night at nine the house on Crane Hill counts the people in it. Tonight it got one more than you did.',
  plot: 'Your great-aunt has left you a house, on one condition. Each evening at nine you must stand in the hall and say how many are home.\n\nThe number must be right. It has been right for a hundred and sixty years. There are three of you staying. You have looked in every room.',
  opening: [
    'The clock in the hall does not strike. It waits.\n\n“Go on,” says Aunt Edith from the stairs. “It doesn’t like to be kept.”\n\nYou feel like a fool. You clear your throat. “Three,” you say, to the empty hall.\n\nNothing happens, for as long as it takes to be relieved.\n\nThen, upstairs, behind the door at the end, which is locked, which you locked yourself, somebody very young begins to laugh, and claps a hand over its own mouth.',
  ],
  tags: ['Haunted House', 'Inheritance', 'Dread', 'Family Secret', 'Codex'],
  rating: 'm17',
  age: 16,
  fame: 91,
  cast: [
    {
      key: 'edith',
      name: 'Edith Crane',
      summary: 'Your great-aunt. Gave you the house. Has not left it.',
      about:
        'Eighty-one, grey coat buttoned to the chin indoors. She speaks quietly and does not use names after dark. She has said the number every night since she was six.',
      does: [
        'Edith turns her chair, so that its back is to the wall.',
        'Edith sets the table. She counts the forks twice.',
        'Edith does not look at the stairs.',
      ],
      knows: {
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
      },
      says: {
        question: ['“Not on the stairs,” says Edith.'],
        agree: ['“Good child,” says Edith. From somewhere above, like an echo: *good child.*'],
        refuse: ['Edith looks at the clock. “You can tell *it* that,” she says.'],
        kind: ['She pats your hand. Hers is very cold, and pats once more than she meant it to.'],
        threat: ['“Don’t raise your hand in here,” says Edith. “It counts those, too.”'],
        odd: ['The house is quiet. It has the quiet of something that is writing that down.'],
        speech: ['“Lower,” says Edith. “She’s only just gone off.”'],
      },
    },
    {
      key: 'corin',
      name: 'Corin',
      summary: 'Your cousin. Came with you in the car. You are almost certain.',
      about:
        'Nineteen, brown hair, green jumper. Funny and nervous. There are no photographs of him from before Tuesday.',
      does: [
        'Corin laughs, half a second after you do.',
        'Corin has left his tea. He has not touched it. He has not touched any of them.',
      ],
      knows: {
        'remember|childhood|mother|car|photograph|tuesday':
          '“Course I remember,” says Corin. “We were kids.” He smiles. He waits. He is waiting for you to tell him which kids.',
      },
      says: {
        speech: ['“Yeah,” says Corin. “That’s what I was going to say.”'],
        question: ['“I asked you that,” says Corin, “yesterday.”'],
      },
    },
    {
      key: 'wick',
      name: 'The Fourth',
      called: 'something small',
      summary: 'Is not there.',
      about: 'A white dress. About seven. Very good at hiding.',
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
  tale: {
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
    acts: [
      [
        {
          on: 'upstairs|door|room|locked|look|laugh|child',
          text: 'The key turns as if it had been oiled this morning.\n\nIt is a nursery. It is clean. There is a fire, and a small bed, and on the pillow a dent, still rising.\n\nThere is nobody there. You look under the bed. You look in the wardrobe. You stand with your back against the wall and look at every inch of it.\n\n“*Ninety-eight*,” says somebody happily, outside, on the landing. “*Ninety-nine.*”',
          ask: [
            {
              do: 'Hide.',
              so: 'You are in the wardrobe before you have thought. Through the crack you see the door open. You see nobody come in. You hear nobody look under the bed. It is quite a time before you understand that you are not holding the wardrobe door shut by yourself.',
            },
            {
              do: 'Say: I’m not playing.',
              so: 'Silence. Then a sniff. Then, one by one, every light in the house goes out, like someone going to tell.',
            },
          ],
        },
        {
          on: 'book|table|hall|read',
          text: 'There is a book in the drawer of the hall table. A date, a number. A date, a number. You turn back and back.\n\nTonight’s line is already written. *3*, it says, in your own hand. It has been crossed out, neatly, with a ruler.',
          reads: 'the-book-of-evenings',
        },
        {
          text: 'You lay the table for supper. Edith, Corin, you.\n\nThere are four plates. You take one away. You go to fetch the salt. There are four plates, and the fourth has a little water in it, and a *daisy*.\n\n“Leave it,” says Edith.',
        },
      ],
      [
        {
          on: 'corin|cousin|car|photograph',
          text: 'You ring your mother. The line is bad. You ask her, lightly, about Corin.\n\n“Who, darling?” says your mother.\n\nHe is leaning in the doorway in his green jumper. He is not smiling. He looks more frightened than anybody you have ever seen.\n\n“Please,” says Corin. “I’m being so *careful*.”',
          ask: [
            {
              do: 'Tell your mother that it is nothing.',
              so: 'You put down the telephone. He breathes out. It is the first time that you have heard him do it. “There were always four,” says Corin. “I keep getting *older*. She doesn’t. I don’t know how she does it.”',
            },
            {
              do: 'Ask him what he is.',
              so: '“I’m your cousin,” says Corin. “I’m your cousin. I’m your cousin.” And behind him, up in the dark of the stairs, somebody is saying it too, a word ahead, like a person teaching a bird.',
            },
          ],
        },
        {
          text: 'You pack. You go out to the car. It is one hundred and nine steps to the gate; you count them. At a hundred and eight you are in the hall.\n\nThe clock says eight fifty-nine.\n\nEdith is in her chair, and her eyes are open, and she has been dead, you think, for some time. Her coat is buttoned. Her hand, on the arm of the chair, has been *held*.',
        },
      ],
      [
        {
          text: 'Nine o’clock.\n\nThe house leans in. It is not angry. It has never been angry. It only wants to know who to look after.\n\nThere is you. There is Corin, with his fists shut. There is what is in the chair. And there is a small cold weight leaning on your leg, and a thumb in somebody’s mouth.\n\n“*How many?*” says the hall.',
          ask: [
            { do: 'Say: four.', so: 'You say it kindly. You find that you mean it kindly.', ending: 0 },
            {
              do: 'Say: one.',
              so: 'It is the truth, by any reasonable way of counting. You hear Corin say *oh.*',
              ending: 1,
            },
            { do: 'Say: none. Nobody lives here.', so: 'The clock draws breath.', ending: 2 },
          ],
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
