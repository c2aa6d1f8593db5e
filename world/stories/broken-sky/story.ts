/*
 * Holds one interactive story as a single typed object literal, with no logic of its own; the
 * import is type-only, so it is erased on compile and the module loads nothing at run time. The
 * cast comes first, each character with replies keyed by phrases the player might use, then the
 * stats, then the story content. That content runs from general reactions through three acts of
 * scenes to two endings. Scenes point back to the cast by key, and choices in the last act point
 * forward to an ending. The parts are therefore tied together by matching strings and array
 * positions, which have to change together.
 */
import type { Story } from '../../story';

/**
 * Several values here are cross-references. The `with` lists repeat cast keys (`ruolan`, `toad`,
 * `qiao`), and `after: ['tournament']` repeats a scene's `name`, so a rename must be made in both
 * places. `ending` is a zero-based position in `endings`: planting yourself carries 0, “The Tenth
 * Root”, and pulling carries 1, “It Was a Very Big Turnip”, so reordering that array would swap
 * the outcomes. In the first act, the losing side of the `dc: 15` roll has `closes: ['pull']`,
 * which matches the final choice named `pull`. Phrase keys separate alternatives with `|` and use
 * the curly ’, which needs no escaping inside single quotes.
 */
export const brokenSkyStory: Story = {
  slug: 'broken-sky',
  by: 'threemoons',
  category: 'cultivation',
  alsoIn: ['martialArts', 'academy', 'comedy', 'romantasy'],
  title: 'Ninth Root, Broken Sky',
  summary: 'Others have roots of jade or gold. Yours is a turnip. Welcome to Azure Peak.',
  plot: 'Once in a thousand years the sky over the nine sects cracks, and whoever is strongest must mend it.\n\nYou were admitted by mistake. Your meridians are backwards, your root is a vegetable, and your only friend is a toad who says that he used to be a constellation. The crack is getting wider. It seems to like you.',
  opening: [
    '“Thunder,” says Elder Qiao, and the hall murmurs. “Jade, second grade. Thunder. Gold.” One after another the disciples lay their palms on the testing stone, and it lights up like a festival.\n\nYou lay down yours.\n\nNothing. Then a smell, homely, faintly sweet. Out of the ancient stone that has weighed nine hundred immortals there comes, with a small *pop*, a green leaf.\n\n“It’s a turnip,” says somebody at the back.\n\nFar overhead, in a clear blue sky, there is a sound like a plate being set down too hard.',
  ],
  tags: ['Xianxia', 'Underdog', 'Sect', 'Progression', 'Humour'],
  age: 14,
  fame: 93,
  cast: [
    {
      key: 'ruolan',
      name: 'Bai Ruolan',
      alias: 'ruolan|senior sister',
      called: 'Bai Ruolan',
      summary: 'Senior sister. Frost root, first grade. Has not been warm since she was nine.',
      about:
        'White hair, pale blue robes, the best sword on the peak. She speaks as if words cost spirit stones. She secretly reads romances. She has been chosen to mend the sky, and knows what it did to the last one.',
      voice: 'first-frost',
      page: {
        meet: 'The best sword on Azure Peak says perhaps forty words a day, and six of them are “again”. She has not been warm since she was nine.\n\nBut leave a cheap romance on the training-ground wall, the kind with a pirate on it, and watch. By evening it will be gone. By morning it will be back, with a pressed plum flower at the good bit.',
        wants: 'to know whether the pirate marries her. Also, to mend the sky.',
        but: 'she has read what the sky did to the last one who mended it, and has decided that this is nobody’s business but hers.',
        sounds: 'snow landing on a blade. Then, about once a year, a giggle, which she denies.',
        says: 'Again. Your feet are apologising. Tell them to stop.',
      },
      outfits: {
        quilt: 'Two quilts and a novel. She will tell you that it is a breathing exercise.',
        mender: 'What the mender of the sky wears. There is only one, and it has been taken in for her.',
      },
      does: [
        'Bai Ruolan’s breath makes a small, perfect snowflake. She hides it in her sleeve.',
        'Bai Ruolan adjusts your stance with the tip of her scabbard, from as far off as possible.',
        'Bai Ruolan has a book inside her sword manual. There is a pirate on it.',
      ],
      knows: {
        'are we safe|going to die|we die|will you die|be all right': '“Not before the last chapter,” says Bai Ruolan.',
        'like me|trust me|are we friends|my friend':
          '“I have moved my practice to this side of the wall,” says Bai Ruolan. “You may draw conclusions.”',
        'plum|plums|flower|flowers':
          '“They come out in the snow,” says Bai Ruolan. “I thought that somebody should see it who was also *there*.”',
        'sound|noise|plate|thunder':
          '“That was the sky,” says Bai Ruolan. “It does that when it hears a joke.” She seems to find that this is less comforting out loud.',
        'read|romance|book|pirate':
          '“I do not read novels,” says Bai Ruolan. There is one up her sleeve. It has ribbons in four places.',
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
        age: '“Twenty-four.” Bai Ruolan thinks. “Two hundred and eleven, with meditation.”',
        well: '“I am composed,” says Bai Ruolan. A small icicle drops off her elbow.',
        want: '“To know whether the pirate marries her,” says Bai Ruolan. She has gone rigid. “To mend the *sky*,” says Bai Ruolan.',
        family:
          '“The sect is my family,” says Bai Ruolan. It is in the handbook. “There was a grandmother,” she adds, which is not. “She made dumplings. They leaked.”',
        me: '“You hum to your turnip,” says Bai Ruolan. “The wall is thin. I have not *minded*.”',
        know: '“I read,” says Bai Ruolan. A small book with a pirate on it goes up her sleeve. “*Scrolls*,” says Bai Ruolan.',
        boss: '“Elder Qiao,” says Bai Ruolan. You both look at him. He is asleep, in perfect formation.',
        worst: '“It falls,” says Bai Ruolan. She puts out a hand, palm up, as one does for rain.',
        before:
          '“She mended it,” says Bai Ruolan. “It was a very good mend. People still say so.” She doesn’t say what they say about *her*.',
        gain: '“Rice, twice a day,” says Bai Ruolan. “Also immortality, if you’re careful on the *stairs*.”',
        others: '“Nine hundred people saw it,” says Bai Ruolan. “By supper it will have been a *larger* turnip.”',
        came: '“I was nine,” says Bai Ruolan. “I put my hand on the stone, and it snowed. They gave me a sword. I’d asked for a *scarf*.”',
        rules:
          '“Rise at four. Covet nothing. Don’t feed the toad,” says Bai Ruolan. Something in your pocket says a very old word.',
        trust: '“Me,” says Bai Ruolan. She thinks. “Not with *books*.”',
        mind: '“Chapter eleven,” says Bai Ruolan. Then she hears herself. “Of the *sutra*,” says Bai Ruolan.',
        dread:
          '“That he marries the governor’s daughter,” says Bai Ruolan. “On *behalf* of somebody. Who reads such things.”',
      },
      says: {
        refuse: [
          '“Hm,” says Bai Ruolan. “That’s the first interesting thing that anybody has said on this mountain since the spring.”',
        ],
        kind: ['An icicle drops off the eaves. Then all of them.'],
        threat: [
          'The tip of her sword is touching your top button. You did not see it arrive. “Good *intent*,” says Bai Ruolan. “Terrible button.”',
        ],
        speech: ['She thinks about it for one full incense stick. “Mm,” says Bai Ruolan.'],
      },
    },
    {
      key: 'toad',
      name: 'Little Toad',
      alias: 'toad',
      called: 'Little Toad',
      summary: 'Formerly the Celestial Toad of the Northern Sky. Currently in your pocket.',
      about: 'Green, damp, boastful, three inches long. He fell out through the crack.',
      voice: 'quick-step',
      page: {
        meet: 'Once he held up the northern sky. Then the sky cracked, and he fell out of it, and now he lives in your pocket with the lint. He has views on the lint.',
        wants: 'to go back UP. After lunch.',
        but: 'he has told the story of his fall eleven ways, and in none of them did he let go.',
        sounds: 'a very small trumpet, from inside a coat.',
      },
      does: ['Little Toad inflates with dignity, and has to be burped.'],
      knows: {
        'are you a toad|talking toad|a toad|toad talk':
          '“I am a *constellation*,” says Little Toad. “I’m between skies.”',
        'pocket|comfortable|lint': '“There’s a button in here,” says Little Toad. “I’ve made it my *throne*.”',
        'sky|crack|fell|star|constellation':
          '“I was *eleven stars*,” says Little Toad. “I had a TAIL. Sailors used to look up and say: ‘Oh. That one.’”',
        'root|turnip|eat':
          '“Listen, brat,” says Little Toad. “Lightning’s all very well. Have you ever tried to pull up a *turnip*, in a frost, when it doesn’t want to come?”',
      },
      asked: {
        who: '“Little Toad,” says Little Toad. “*Little* is a title. Like *Grand*.”',
        age: '“I was old when your mountain was gravel,” says Little Toad. “I was also *thinner*.”',
        well: '“Damp,” says Little Toad, with satisfaction.',
        want: '“Back UP,” says Little Toad. He looks round the inside of your pocket. “After lunch.”',
        me: '“You’re my *mount*, brat,” says Little Toad. “Don’t let it go to your head. I’ve seen your head.”',
      },
      says: {
        speech: ['“In my day,” says Little Toad, “we’d have had you *constellated* for that.”'],
      },
    },
    {
      key: 'qiao',
      name: 'Elder Qiao',
      alias: 'elder|qiao',
      called: 'Elder Qiao',
      summary: 'Runs the sect. Naps in formations.',
      about: 'Nine hundred, white beard, green robe. He let you in. It was no mistake.',
      voice: 'old-brass',
      page: {
        meet: 'Nine hundred years old, and asleep for a good third of it. Elder Qiao runs the greatest sect in the nine provinces from a bench behind the cabbages. People have climbed for a month to ask him one question. He generally asks whether they have eaten.',
        wants: 'rain by Thursday, for the bed.',
        but: 'he knows exactly why you are here, and thinks that finding out for yourself will be good for you.',
        sounds: 'a door that was never locked.',
      },
      does: ['Elder Qiao snores in a scholarly way.'],
      knows: {
        'my fault|did i break|did i do that|was that me|because of me':
          '“The sky?” says Elder Qiao. “No, no. It’s been going for a thousand years. It only *waited* for you.”',
        'sound|noise|what was that|plate': '“Crockery,” says Elder Qiao. He looks up, with one eye. “Large crockery.”',
        'sorry|disappointed|shame|send me away|expelled':
          '“We had nine hundred with a *future*,” says Elder Qiao. “I was hoping for somebody with a spade.”',
        'eat it|eat&turnip|cook&turnip|eat':
          '“One *could*,” says Elder Qiao. He looks at the leaf as a grandfather looks at a pram. “I shouldn’t, before it’s finished.”',
        'mistake|why me|admitted|let me': '“I used to have a garden,” says Elder Qiao.',
      },
      asked: {
        who: '“Qiao,” says Elder Qiao, waking. “Elder. Is it over?”',
        age: '“Nine hundred,” says Elder Qiao. “It’s mostly naps.”',
        well: '“Mm,” says Elder Qiao. He has gone again.',
        want: '“Rain by Thursday,” says Elder Qiao, with his eyes shut. “For the *bed*.”',
      },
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
  storyContent: {
    with: ['ruolan', 'toad'],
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
    things: {
      'eat turnip|eat the turnip|bite the turnip|cook the turnip|taste the turnip|eat the leaf|eat my turnip':
        'You bite the end off a leaf. It is peppery. High up, in a clear blue sky, something says “*Ow*.”',
      'plant|ground|earth|soil|bury|garden|grow':
        'You push it into the ground with your thumb. The ground closes over it like somebody who has been handed a letter. Behind you Elder Qiao, who is asleep, says, “*Deeper*.”',
      'stone|test|testing':
        'You put your hand on the stone again. “*Psst*,” it says. “More. I haven’t had a salad since the Second Heaven.”',
      'leaf|turnip|vegetable|root':
        'You water it. It is the only thing on the whole mountain, you notice, that looks *pleased*.',
      'crack|sky|heaven|heavens': 'You look up. It has got wider. It gives, or so you feel, a small embarrassed wave.',
      'sword|weapon|spear|fan':
        'It is a flying sword. You sit on it. It sighs, and rises by the height of a footstool, and there they stop to think about you.',
      'pill|pills|elixir|eat|rice|food|hungry|tea':
        'It is a Pill of Nine Revolutions. You plant it. By supper there is a small tree, and it is turning round.',
      'sect|disciple|disciples|robe|robes|hall':
        'Your robe is grey, for outer disciples. Somebody has embroidered a very small turnip on the collar. The stitches are beautiful, and quite furious.',
      'pond|water|waterfall|lake|swim':
        'The pond is warm round you. A lily opens. “*Junior brother*,” says a carp, with respect.',
      'cloud|crane|fly|bird':
        'You whistle for a crane. One comes. It looks at you, and at the disciple whom it has already got, and drops him.',
      'book|scroll|manual|read':
        '*Breathe in through the Gate of Heaven*, says the manual. In the margin somebody has written, in green: *or the feet?*',
    },
    stock: {
      closing: [
        'Overhead it ticks.',
        '“*Face!*” says a junior, to another junior, who has lost some.',
        'Somewhere an ancient master wakes up, feels the draught, and turns over.',
        'Something under the floor has put out a shoot.',
        'Little Toad looks at the sky as one looks at a house where one used to live.',
        'It smells of thunder, and slightly of soup.',
        'Nine hundred immortals pretend not to have heard.',
        'A petal of frost goes by. She is practising again. She is practising *near* you.',
        'The crack has moved. It is over your head now. It does seem to like you.',
      ],
    },
    moments: {
      given: [
        '{Who} does not know what to say. It is not in the sutras.',
        '“I shall plant it,” says {who}. Before you came nobody on this mountain would have said so.',
      ],
      held: [
        'It is warm. Somewhere near your feet something comes into bud.',
        '{Who} holds the pose for a whole stick of incense. It is not a pose.',
      ],
      hurt: ['{Who} bows. It is a good deal worse than being hit back.', 'A daisy comes up, just where it landed.'],
      taken: [
        'It comes away easily, as things do when they are ripe.',
        'By the time you look at it again it has put out a small root.',
      ],
      broken: ['By morning it will have come up again, and there will be more of it.', 'Overhead the sky winces.'],
      made: [
        'It takes. You can feel it take, all the way down to your heels.',
        'It is not as it stands in the manual. It is rather better.',
      ],
      eaten: [
        'It has no effect on your cultivation. You only feel a good deal better.',
        'It wants salt. Everything does, at this height.',
      ],
      gone: [
        'You leave a green print at every step. Somebody will have to water them.',
        'The mountain draws in its feet, to let you by.',
      ],
      rested: [
        'Nothing happens. Underneath, a good deal does.',
        'You are so still that something begins to nest in your sleeve.',
      ],
      left: [
        'You resign from immortality, and go down the mountain. At each step something green comes up behind you. By the gate it is a hedge, and it will not let you through, and it is so *pleased* to see you that you go back.',
        'You get as far as the valley. An old woman sells you a cabbage, and asks who is seeing to the sky. You look at the cabbage. You go back up.',
      ],
      needed: [
        '“It isn’t finished *growing*,” says {who}.',
        'It has taken root in your hand. It is very polite about it, and it will not go.',
      ],
      kind: [
        '{Who} does not answer, but comes into leaf, a little, round the edges.',
        '“I have been called *peerless*,” says {who}, “and it never did that.”',
      ],
      rude: [
        '{Who} lets it fall on stony ground.',
        '“In the Gold Sword Sect that would be a duel,” says {who}. “Here it is only weather.”',
      ],
      refused: [
        '“A gold root would have said yes,” says {who}. “And look at *them*.”',
        '“No,” says {who}, with a small bow to it. “One so seldom meets a real one.”',
      ],
      told: [
        '{Who} puts that in the ground, to see what will come of it.',
        '{Who} considers it from above, as an immortal should; and then comes down, and sits next to it.',
        '{Who} listens. A moth puts its lamp on again, to hear the end.',
      ],
    },
    recap:
      'Before Elder Qiao and all the disciples the testing stone showed your talent: a turnip. And the sky cracked.',
    acts: [
      [
        {
          name: 'dawn',
          on: 'train|cultivate|meditate|qi|practise|turnip|leaf|learn|why|again|try|stay|breathe',
          recap: 'While the others breathed in heaven’s energy, yours went down into the ground: you were planting it.',
          text: 'You sit with the others at dawn, and breathe in the energy of heaven and earth.\n\nIt comes. It has a look at your meridians. It turns round, and goes *down*.\n\n“I say,” murmurs Little Toad, as the ground under you gets warm. “You’re not pulling it in, brat. You’re *planting* it.”',
          things: {
            'down|plant|planting|ground|grow|root|bury':
              'You put your hands flat on the ground, and it is like putting them on the side of a cow. Three plots away somebody’s jade root gives a small jealous *crack*.',
            'breathe|meditate|qi|energy': 'It comes in politely, by the left nostril, and asks the way to the garden.',
            'toad|pocket': '“I’m not *in* your pocket,” says Little Toad. “I’m *retired* to it.”',
          },
          ask: [
            {
              do: 'Keep going.',
              on: 'keep going|go on|carry on|keep planting|plant it|plant|let it go down|go down|deeper|keep breathing|into the ground|let it grow|trust it|don’t stop|continue|follow it down|let it do what it likes',
              so: 'By noon there is a ring of grass round you, in the snow, with daisies. Nobody says anything. But two or three of the juniors have moved their mats a little nearer.',
              change: { why: 'Something has taken root', stats: { Qi: 9 } },
            },
            {
              do: 'Force it upwards like everyone else.',
              on: 'force it up|push it up|force|go up|upwards|pull it in|pull it up|like everyone else|like the others|do it properly|do it right|reverse it|turn it round|fight it|try harder|concentrate|stop planting|hold it in',
              so: 'You push.',
              roll: {
                for: 'Reverse your meridians',
                dc: 15,
                win: 'There is a bang. You are on the roof. “*Technically*,” says Little Toad, on fire, “that’s flight.”',
                lose: 'There is a bang. You are in the duck pond. Your hair has come into leaf. “Well, you’ll never *pull* anything again,” says Little Toad, from a lily. “You’ve bent it. From now on, brat, you only grow.”',
                closes: ['pull'],
                winChange: { why: 'The roof', stats: { Qi: 6 } },
              },
            },
          ],
          otherwise:
            'The gong goes for rice. The others open their eyes, brimming with heaven. You are only rather warm underneath.',
        },
        {
          name: 'lake',
          on: 'ruolan|sister|sword|senior|night|walk|who|lake|cold',
          recap: 'At midnight Bai Ruolan, on the frozen lake, asked whether your vegetable gets cold.',
          with: ['ruolan', 'toad'],
          text: 'Bai Ruolan is practising alone, at midnight, on the frozen lake. Every cut leaves a white flower hanging in the air.\n\nShe knows that you are there. She cuts nine more. And then, quite low, as if to the sword: “Does it get *cold*? Your— vegetable.”',
          things: {
            'cold|yes it gets cold|vegetable|turnip|sweeter':
              '“They’re sweeter for it,” you hear yourself say. “After a frost.” The sword has stopped in the middle of a cut. “Are they?” says Bai Ruolan.',
            'flower|flowers|sword|cut':
              'You touch one. It is a cut, and it has eight petals, and it is so thin that you can read the moon through it. “They don’t last,” says Bai Ruolan. “I count them anyway.”',
            'skate|walk on|ice|slip': 'You walk out on the ice. It holds, out of respect for *her*.',
          },
        },
      ],
      [
        {
          name: 'tournament',
          on: 'fight|tournament|challenge|compete|win|ring|duel|next',
          recap: 'You reached the final of the tournament, because everybody had slipped on a leaf.',
          text: 'The tournament. You have got to the final, because your first opponent slipped on a leaf, and so did the second, and so, by now, has everybody.\n\nAcross the ring is the Young Master of the Gold Sword Sect. He has a fan. He has a *theme tune*.\n\n“Turnip,” says the Young Master.',
          things: {
            'fan|theme|theme tune|young master|gold':
              'The Young Master opens his fan. There is a picture on it of the Young Master, with a fan.',
            'leaf|leaves|slip|slipped':
              'It is only lying there. It is a very ordinary turnip leaf. Four of the greatest swordsmen of the age have now apologised to it.',
          },
          ask: [
            {
              do: 'Bow, and take root.',
              on: 'bow|take root|stand still|stand there|stand my ground|do nothing|don’t move|don’t fight|let him hit me|refuse to fight|plant myself|share my lunch|sit down|hold still|meditate|just stand',
              so: 'You simply stand there. He hits you with the Nine Suns Golden Annihilation. It is like watching a man shout at a hill. After an hour he sits down, and you share your lunch.',
              change: { why: 'Immovable', stats: { Qi: 15 } },
            },
            {
              do: 'Throw Little Toad at him.',
              on: 'throw toad|throw little toad|throw the toad|toad|attack with toad|use the toad|go toad|release the toad|toad i choose you|get him toad|send in toad|launch the toad|take toad out of my pocket|chuck toad',
              so: '“I was *ELEVEN STARS*!” yells Little Toad, the whole way. It is the most frightening thing that has ever happened to the Young Master’s hair.',
            },
          ],
          otherwise:
            'A leaf comes down between you, quite slowly. The Young Master looks at it. He thinks of the four who went before him, and then of his hair, and resigns.',
          others: [
            {
              name: 'The Young Master',
              alias: 'young master|opponent|man|sir|master',
              does: ['The Young Master turns a little, so that the light can get at him.'],
              knows: {
                'hair|fan|theme|tune|music':
                  '“It takes nine servants,” says the Young Master. “One of them only does the *sparkle*.”',
                'why&fight|friends|peace|truce|give up|do we have to':
                  '“My father is watching,” says the Young Master, a good deal more quietly.',
                'turnip|vegetable': '“I have never eaten one,” says the Young Master. “They are said to be *filling*.”',
              },
              asked: {
                who: '“You have eyes, and do not know Mount Tai!” says the Young Master. He has it on a card.',
                well: '“Invincible,” says the Young Master. There is a leaf on his shoe.',
                want: '“To be applauded,” says the Young Master. “I am not particular about what for.”',
              },
            },
          ],
        },
        {
          name: 'tuesday',
          after: ['tournament'],
          on: 'crack|sky|break|mend|mountain|look up|help',
          recap: 'The sky opened, and Bai Ruolan gave you her book, and flew up to hold it together.',
          with: ['toad', 'qiao'],
          isQuiet: true,
          text: 'It opens on a Tuesday.\n\nNo thunder. A corner of the sky curls up, like wet wallpaper, and behind it there is something that has never been any colour at all. A mountain goes in. It does not fall; it simply stops having been there. You feel yourself begin to forget its name.\n\nBai Ruolan unpins her hair. She gives you her book. “I’ve marked the page,” she says. “Tell me whether the pirate—” and she is gone, straight up, in a line of frost.',
          things: {
            'pirate|book|page|read it':
              'You open it where the ribbon is. *Whether he marries her*, she has written, very small, *or whether he only says so. Please look at the end. I have not dared.*',
            'mountain|name|forget|forgotten':
              'It began with an S. You are nearly sure. There was a tea house halfway up, or there was never any such thing.',
            'call her|shout|ruolan|where did she go|follow her':
              'You shout her name. It goes straight up after her, and for a moment a line of frost, very high, seems to look back.',
          },
        },
      ],
      [
        {
          on: 'climb|save|help|ruolan|go up|grow|follow',
          recap:
            'At the crack Bai Ruolan was holding the sky together, and Elder Qiao called up to ask what one does with a crack in a garden.',
          with: ['ruolan', 'toad', 'qiao'],
          text: 'You climb. There is nothing to climb on, so you grow it.\n\nAt the top she is holding the edges together with both hands. She is blue to the elbow. You can see the stars through her. All round the crack there are other hands, hundreds of them, thousands of years of the very best; and it is still cracking, because not one of them could *grow*.\n\n“Go *down*,” says Bai Ruolan.\n\n“What does he say?” says Elder Qiao’s voice, from a long way below, wide awake. “Ask him what you do with a crack, in a *garden*!”',
          things: {
            'crack in a garden|what do you do with|what does he mean|garden|what would you do|what should i do':
              '“You’ve *done* it!” calls Elder Qiao, from a long way down. “You’ve done it between every flagstone that I *own*!”',
            'hand|hands|who are they|others':
              'They are all different. One has ink on it. One is wearing a ring made of grass. You think of them being told that they were the strongest, and going up there one by one, without any supper.',
            'cold|blue|is she|are you|hurt':
              '“I am composed,” says Bai Ruolan. Her teeth are chattering. “Did you. Read. The *page*?”',
            'married|pirate|he marries her':
              '“He *does*?” says Bai Ruolan. A hundred feet of sky slips, and she catches it without looking. “On the *ship*?”',
          },
          ask: [
            {
              do: 'Plant yourself.',
              on: 'plant myself|plant|take root|grow|put down roots|root in the sky|feet in the sky|grow across|fill the crack|plant a seed|plant the turnip|put a seed in it|sow|water it|i’ll hold it|mend it|become a tree|turnip in gap|put my turnip in the gap|turnip in the crack|become the plant|become the plant that fills it|fill the crack with roots',
              so: 'You put both feet into the sky. It is good soil. It has only been *lonely*.',
              ending: 0,
            },
            {
              name: 'pull',
              do: 'Tell everyone to let go, and pull.',
              on: 'pull|let go|everyone let go|all pull|pull it out|harvest|it’s ripe|pull together|pull it up|dig it up|tug|heave|let it open|pick it|stop holding|everybody help|all together|stop holding|tell them to stop holding|pull together|pull all together|all pull|everybody pull',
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
