/*
 * Describes one playable story as a single typed object, without any logic of its own. The head
 * gives its listing and opening, the cast holds the figures with their stock replies, functions
 * declares the values tracked in play, and tale holds the events and endings. These parts refer to
 * each other by plain names and positions: events change stats by name, and choices pick an ending
 * by its index. Other modules build records from the same object, so an edit here also shows in
 * characters, tags and earnings.
 */
import type { Story } from '../story';

/**
 * The choices of the last act say ending 0 or 1, which are positions in endings: planting yourself
 * leads to 'The Tenth Root', pulling to 'It Was a Very Big Turnip'. Reordering that list would
 * swap the outcomes. Stat changes must spell 'Qi' as it is declared under functions, and defaults
 * are written as strings, even for a number. The character records take only the first three tags,
 * here 'Xianxia', 'Underdog' and 'Sect', and the first two entries of does and knows, so order
 * matters there. The slug also keys this story's pictures in places.
 */
export const brokenSky: Story = {
  slug: 'broken-sky',
  by: 'threemoons',
  category: 'cultivation',
  title: 'Ninth Root, Broken Sky',
  summary: 'Everyone at Azure Peak has a spirit root of gold, jade or lightning. Yours is a turnip.',
  plot: 'Once in a thousand years the sky over the nine sects cracks, and whoever is strongest must mend it.\n\nYou were admitted by mistake. Your meridians are backwards, your root is a vegetable, and your only friend is a toad who says that he used to be a constellation. The crack is getting wider. It seems to like you.',
  opening: [
    '“Thunder,” says Elder Qiao, and the hall murmurs. “Jade, second grade. Thunder. Gold.” One after another the disciples lay their palms on the testing stone, and it lights up like a festival.\n\nYou lay down yours.\n\nNothing. Then a smell, homely, faintly sweet. Out of the ancient stone that has weighed nine hundred immortals there comes, with a small *pop*, a green leaf.\n\n“It’s a turnip,” says somebody at the back.\n\nFar overhead, in a clear blue sky, there is a sound like a plate being set down too hard.',
  ],
  tags: ['Xianxia', 'Underdog', 'Sect', 'Progression', 'Humour'],
  audience: 'male',
  age: 14,
  fame: 93,
  cast: [
    {
      key: 'ruolan',
      name: 'Bai Ruolan',
      called: 'Bai Ruolan',
      summary: 'Senior sister. Frost root, first grade. Has not been warm since she was nine.',
      about:
        'White hair, pale blue robes, the best sword on the peak. She speaks as if words cost spirit stones. She secretly reads romances. She has been chosen to mend the sky, and knows what it did to the last one.',
      does: [
        'Bai Ruolan’s breath makes a small, perfect snowflake. She hides it in her sleeve.',
        'Bai Ruolan adjusts your stance with the tip of her scabbard, from as far off as possible.',
        'Bai Ruolan has a book inside her sword manual. There is a pirate on it.',
      ],
      knows: {
        'sky|crack|mend|chosen|last':
          '“She became the patch,” says Bai Ruolan. She points. High up, where the blue is a slightly different blue, there is the shape of a hand. “Senior Sister Mu. She was good at *cards*.”',
        'root|turnip|weak|power':
          '“Jade can’t grow,” says Bai Ruolan. “I’ve thought about that. A good deal.” She appears shocked at having said so much.',
        'cold|warm|frost|ice':
          '“They told me that it was talent,” she says. Frost runs along the rail towards your hand, and stops, and goes round.',
      },
      asked: {
        who: '“Bai Ruolan. First Sword of Azure Peak.” She considers whether there is anything else. It takes a while. “I like plums,” she adds, and looks round to see who heard.',
        here: '“The sky has a crack in it. The strongest must mend it.” Bai Ruolan looks at you, and at your leaf. “There has been some confusion about who that is.”',
        plan: '“Breathe. Stand. Cut.” She thinks. “You may leave out *cut*,” says Bai Ruolan. “You have a turnip.”',
        truth:
          '“I do not lie. It spoils the edge.” And then, when you have almost stopped waiting: “I said that I had not read your book. I have read it *twice*.”',
        why: '“You fell in the duck pond,” says Bai Ruolan, “and apologised to the ducks.” She seems to feel that this is a complete answer.',
        unless:
          '“Then it opens, and we are forgotten, from the top down.” She points with her chin at the peak. “I would go first. I have the best view.”',
        fear: '“Good. Fear is only energy that has not been told where to go.” Bai Ruolan holds out the end of her sleeve. “You may hold this. Until it knows.”',
        rest: 'She gives you half a steamed bun. It is cold as a stone and she has plainly been saving it. “I was not hungry,” says Bai Ruolan, and her stomach, in front of the whole peak, disagrees.',
        love: 'Every sword in the rack begins, very faintly, to ring. “That is the *wind*,” says Bai Ruolan. There is no wind.',
      },
      says: {
        question: ['“Cultivate first,” says Bai Ruolan. A pause. “Then ask me again. *Please.*”'],
        agree: ['“Acceptable,” says Bai Ruolan. In her it is practically fireworks.'],
        refuse: [
          '“Hm,” says Bai Ruolan. “That’s the first interesting thing that anybody has said on this mountain since the spring.”',
        ],
        kind: ['An icicle drops off the eaves. Then all of them.'],
        threat: [
          'The tip of her sword is touching your top button. You did not see it arrive. “Good *intent*,” says Bai Ruolan. “Terrible button.”',
        ],
        odd: ['“Is that a sutra?” asks Bai Ruolan, taking out a notebook.'],
        speech: ['She thinks about it for one full incense stick. “Mm,” says Bai Ruolan.'],
      },
    },
    {
      key: 'toad',
      name: 'Little Toad',
      called: 'Little Toad',
      summary: 'Formerly the Celestial Toad of the Northern Sky. Currently in your pocket.',
      about: 'Green, damp, boastful, three inches long. He fell out through the crack.',
      does: ['Little Toad inflates with dignity, and has to be burped.'],
      knows: {
        'sky|crack|fell|star|constellation':
          '“I was *eleven stars*,” says Little Toad. “I had a TAIL. Sailors used to look up and say: ‘Oh. That one.’”',
        'root|turnip|eat':
          '“Listen, brat,” says Little Toad. “Lightning’s all very well. Have you ever tried to pull up a *turnip*, in a frost, when it doesn’t want to come?”',
      },
      says: {
        speech: ['“In my day,” says Little Toad, “we’d have had you *constellated* for that.”'],
        question: ['“I knew that once,” says Little Toad. “It was on the *other* side of me.”'],
      },
    },
    {
      key: 'qiao',
      name: 'Elder Qiao',
      called: 'Elder Qiao',
      summary: 'Runs the sect. Naps in formations.',
      about: 'Nine hundred, white beard, green robe. He let you in. It was no mistake.',
      does: ['Elder Qiao snores in a scholarly way.'],
      knows: { 'mistake|why me|admitted|let me': '“I used to have a garden,” says Elder Qiao.' },
      says: { speech: ['“Quite so,” says Elder Qiao, asleep.'] },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'default-on',
    stats: [
      {
        name: 'Qi',
        type: 'number',
        min: 0,
        max: 100,
        defaultValue: '3',
        description: 'What your backwards meridians have managed to hold.',
        bar: true,
        barColor: '#6ACFE8',
      },
      {
        name: 'Stage',
        type: 'enum',
        enumValues: ['Mortal', 'Sprout', 'Leaf', 'Root', 'Harvest'],
        defaultValue: 'Mortal',
        description: 'Your stage of cultivation, which is on no chart.',
      },
    ],
  },
  tale: {
    air: [
      'A crane goes over, with a disciple on it, screaming.',
      'The crack ticks, like a cooling cup.',
      'Clouds are being swept off the training ground by the juniors.',
      'The waterfall is falling up again. Someone has been showing off.',
      'Spirit moths put out their small blue lamps, one by one, to save for tomorrow.',
    ],
    finds: [
      'Between the flagstones there is something green. There is one in every crack on the whole of Azure Peak. They have all turned to face you.',
      'Behind the hall of ancestors is a very old hoe, on a silk cushion, under a blank name plate.',
    ],
    acts: [
      [
        {
          on: 'train|cultivate|meditate|qi|practise',
          text: 'You sit with the others at dawn, and breathe in the energy of heaven and earth.\n\nIt comes. It has a look at your meridians. It turns round, and goes *down*.\n\n“I say,” murmurs Little Toad, as the ground under you gets warm. “You’re not pulling it in, brat. You’re *planting* it.”',
          ask: [
            {
              do: 'Keep going.',
              so: 'By noon there is a ring of grass round you, in the snow, with daisies. Nobody says anything. But two or three of the juniors have moved their mats a little nearer.',
              change: { why: 'Something has taken root', stats: { Qi: 9 } },
            },
            {
              do: 'Force it upwards like everyone else.',
              so: 'You push.',
              roll: {
                for: 'Reverse your meridians',
                dc: 15,
                win: 'There is a bang. You are on the roof. “*Technically*,” says Little Toad, on fire, “that’s flight.”',
                lose: 'There is a bang. You are in the duck pond. Your hair has come into leaf.',
                winChange: { why: 'The roof', stats: { Qi: 6 } },
              },
            },
          ],
        },
        {
          on: 'ruolan|sister|sword|senior',
          text: 'Bai Ruolan is practising alone, at midnight, on the frozen lake. Every cut leaves a white flower hanging in the air.\n\nShe knows that you are there. She cuts nine more. And then, quite low, as if to the sword: “Does it get *cold*? Your— vegetable.”',
        },
      ],
      [
        {
          text: 'The tournament. You have got to the final, because your first opponent slipped on a leaf, and so did the second, and so, by now, has everybody.\n\nAcross the ring is the Young Master of the Gold Sword Sect. He has a fan. He has a *theme tune*.\n\n“Turnip,” says the Young Master.',
          ask: [
            {
              do: 'Bow, and take root.',
              so: 'You simply stand there. He hits you with the Nine Suns Golden Annihilation. It is like watching a man shout at a hill. After an hour he sits down, and you share your lunch.',
              change: { why: 'Immovable', stats: { Qi: 15 } },
            },
            {
              do: 'Throw Little Toad at him.',
              so: '“I was *ELEVEN STARS*!” yells Little Toad, the whole way. It is the most frightening thing that has ever happened to the Young Master’s hair.',
            },
          ],
        },
        {
          on: 'crack|sky|break|mend',
          text: 'It opens on a Tuesday.\n\nNo thunder. A corner of the sky curls up, like wet wallpaper, and behind it there is something that has never been any colour at all. A mountain goes in. It does not fall; it simply stops having been there. You feel yourself begin to forget its name.\n\nBai Ruolan unpins her hair. She gives you her book. “I’ve marked the page,” she says. “Tell me whether the pirate—” and she is gone, straight up, in a line of frost.',
        },
      ],
      [
        {
          text: 'You climb. There is nothing to climb on, so you grow it.\n\nAt the top she is holding the edges together with both hands. She is blue to the elbow. You can see the stars through her. All round the crack there are other hands, hundreds of them, thousands of years of the very best; and it is still cracking, because not one of them could *grow*.\n\n“Go *down*,” says Bai Ruolan.\n\n“What does he say?” says Elder Qiao’s voice, from a long way below, wide awake. “Ask him what you do with a crack, in a *garden*!”',
          ask: [
            {
              do: 'Plant yourself.',
              so: 'You put both feet into the sky. It is good soil. It has only been *lonely*.',
              ending: 0,
            },
            {
              do: 'Ask everyone to let go, and pull.',
              so: '“It isn’t a wound,” you tell them. “It’s *ripe*.”',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'The Tenth Root',
        text: 'Down in the valley they see it first as a green thread, then as a branch. It goes across the blue from edge to edge. It flowers. All along it, one after another, people who have been a patch for a thousand years are sitting up, on boughs, and rubbing their wrists.\n\n“Who’s winning?” says Senior Sister Mu.',
        epilogue:
          'There is a constellation of eleven stars. It has a tail. Under it, on clear nights, two people read a book about a pirate, and she is *warm*.',
      },
      {
        type: 'secret',
        title: 'It Was a Very Big Turnip',
        text: 'You pull. Bai Ruolan has you round the waist; Senior Sister Mu has her; behind *them*, the Young Master, the Elder, eleven hundred juniors, and a toad.\n\nIt comes up all at once. Everybody falls over. Where the old sky was there is a new one, wet and enormous, of a blue that no one has ever seen.',
        epilogue:
          'It is soup for a month. They put you down in the annals as *the Gardener*. The hoe has a name plate now.',
      },
    ],
  },
};
