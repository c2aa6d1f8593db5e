/*
 * Holds one whole story as a single typed constant: plain data with no functions, so whatever
 * imports it supplies the behaviour. The cast comes first, then the two numeric stats, then the
 * story content, where three acts in order hold scenes, and choices in the last act's scene lead
 * to one of two endings. The parts are tied together by plain strings and positions: scenes list
 * cast members by key, stat changes and the dice roll use stat names, and a scene's `after` names
 * an earlier scene in its act. A rename therefore has to be made everywhere the string occurs.
 */
import type { Story } from '../../story';

/**
 * The `Story` annotation checks the shape, but a cross-reference typed as plain string or number
 * can go stale unnoticed. Losing the roll in `water` lists `blow` under `closes`, matching the
 * choice named `blow` in the last act, so rename both together. `ending: 0` and `ending: 1` are
 * positions in `endings`: tea goes with "The Seventh Door", the blow with "One Blow", and swapping
 * the entries would swap the outcomes. Declared gains stay within the limits: Doors starts at 1
 * and can gain 1, 2 and 1, reaching 5 of 7; Stillness starts at 8 and can gain 2 three times,
 * reaching 14 of 20.
 */
export const quietFistStory: Story = {
  slug: 'quiet-fist',
  by: 'inkwell',
  category: 'martialArts',
  alsoIn: ['cultivation', 'academy', 'action', 'historical'],
  title: 'Seven Doors of the Quiet Fist',
  summary:
    'Seven doors to the master. Behind each is an opponent. The first one is sweeping, and would like you to mind the leaves.',
  plot: 'Your village has been given until the new moon. Iron Kuo and forty men will come for the rice, and after the rice for everything else.\n\nOn Cold Cloud Mountain there is a master who has never lost a fight. No one has ever seen him have one. You have three weeks, one pair of shoes, and a temper.',
  opening: [
    'Two thousand steps. At the top of them is a gate, and in the gate an old man is sweeping.\n\n“I’ve come to see Master Shan,” you say. You have practised it all the way up.\n\n“Mind the leaves,” says the old man.\n\nYou step over them. You are on your back. You have no idea how. There is a great deal of sky.\n\n“That’s the first door,” says a young woman on the wall, with her mouth full of plum. “Most people don’t notice that it’s *shut*.”',
  ],
  tags: ['Wuxia', 'Master and Student', 'Training', 'Dice', 'Honour'],
  audience: 'male',
  age: 29,
  fame: 84,
  cast: [
    {
      key: 'lian',
      name: 'Lian Yue',
      alias: 'lian|young woman|girl',
      called: 'Lian Yue',
      summary: 'First pupil. Has opened six doors, and sat down in front of the seventh.',
      about:
        'Twenty-three, black hair tied high, red robe. Fast, proud, funny. She has been able to beat everybody on the mountain for four years, and it has made her unhappy.',
      voice: 'first-frost',
      page: {
        meet: 'She has a plum in one hand and has just thrown you off the step with the other. Do not take it to heart. Lian Yue has been able to beat everybody on this mountain for four years, and it has spoiled her appetite.\n\nShe has opened six doors. She is sitting in front of the seventh. She will tell you that she’s resting.',
        wants: 'to lose, properly, to somebody who’s sorry about it.',
        but: 'she would rather win a fight that she doesn’t want than ask a question that she does.',
        sounds: 'a plum stone going over a wall, and a distant “ow”.',
        says: 'Get up. You fell beautifully. Do the other side.',
      },
      outfits: {
        'new-year':
          'New Year, at home, between six brothers. She has beaten all of them and is now wearing their hats.',
        'seventh-door': 'White, for the seventh door. She has put it on nine times.',
      },
      does: [
        'Lian Yue turns a plum stone over her knuckles, and back.',
        'Lian moves one foot, and the whole courtyard seems to have been rearranged round it.',
        'Lian Yue yawns. She could be anywhere in the next half second.',
      ],
      knows: {
        'why&hit|why&hitting|why&stick|stop hitting': '“You’d get *bored*,” says Lian Yue. “It’s two thousand steps.”',
        'what happened|how did he|on my back|who did that|fell':
          '“You lifted your foot,” says Lian Yue. “He was kind enough to take it from there.”',
        'is that him|is he the master|is that master|the old man':
          '“*Him?*” says Lian Yue. “He sweeps.” She is enjoying something a great deal, and it is not the plum.',
        'seventh|door|doors|seven':
          '“Sweeping, water, hunger, mirror, mother, mountain,” says Lian, on her fingers. She looks at the last finger. “The seventh’s open. It’s always been open. I can’t make myself *walk* through it.”',
        'master|shan|old':
          '“He’s never hit me,” says Lian. “I’ve hit the ground nine hundred times. It’s not the same thing.”',
        'kuo|iron|ox|bandit|village':
          'The plum stone stops. “He was second pupil,” says Lian. “He opened five. Then he thought: why *knock*?”',
      },
      asked: {
        who: '“Lian Yue.” She spits a plum stone over the wall. There is a distant *ow*. “I’ve been here nine years. I’m on the second door. It’s the *same* second door.”',
        here: '“You want to learn to hit,” says Lian Yue. “He wants you to learn to sweep. One of you’s going to be very surprised, and he’s a hundred and four.”',
        plan: '“You get up,” says Lian Yue. “I know. I was hoping for something cleverer too.”',
        truth:
          '“I could have gone home any time,” says Lian Yue. She is looking at her feet, which are, as ever, in exactly the right place. “I tell everyone that I’m not *ready*.”',
        why: '“You were thrown off the step eleven times,” says Lian Yue, “and you said *sorry* to the step.”',
        unless:
          '“Then Kuo takes the rice,” says Lian Yue, “and you’ll have a good view of it. It’s a really good mountain for views.”',
        fear: '“Where?” says Lian Yue. You show her: here, under the ribs. She taps it with one knuckle, twice, like a door. “Tell it to breathe out first,” she says. “It always wants to go *in*.”',
        rest: 'She throws you a plum, and then, after thinking it over, another. You lie on the warm stones. “This *is* the training,” says Lian Yue with her eyes shut. “Don’t tell the old man that I know.”',
        love: 'Lian Yue walks into the gatepost. In nine years she has not walked into anything. “I *meant* to,” says Lian Yue.',
        age: '“Twenty-three,” says Lian Yue. “I got here at fourteen. I’d a *cart*.”',
        well: '“Undefeated,” says Lian Yue. She bites the plum as if it had said something. “It’s awful.”',
        want: '“To lose,” says Lian Yue, “properly. To somebody who’s *sorry* about it.”',
        family:
          '“Six brothers,” says Lian Yue. “I can beat all of them. That’s why I’m up here, and they get *dumplings*.”',
        me: '“You’re the one who came up the steps counting,” says Lian Yue. “You got it wrong at nine hundred, and went back down to *check*.”',
        boss: '“Whoever’s got the *broom*,” says Lian Yue.',
        worst: '“You could win,” says Lian Yue. “I did. It’s *horrible*.”',
        before:
          '“He got as far as the third door,” says Lian Yue. “He asked who was behind it, and it was his *mother*.”',
        gain: '“You’ll fall over a good deal *better*,” says Lian Yue.',
        others: '“Everybody down there knows that there’s a master,” says Lian Yue. “They’ve all stepped *round* him.”',
        came: '“I kicked the gate,” says Lian Yue. “I was eleven. It was *open*.”',
        rules: '“There are seven doors,” says Lian Yue. “You’re allowed to fall through *six*.”',
        stuck: '“It’s two thousand steps,” says Lian Yue, “and you’ve only just got your *breath* back.”',
        trust: '“Anybody who’s let you fall on something *soft*,” says Lian Yue.',
        noise:
          '“That’s him, sweeping,” says Lian Yue. She listens. “No,” says Lian Yue. “That’s him *stopping*. Mind your head.”',
      },
      says: {
        refuse: ['“That’s the most balanced that you’ve been all day,” says Lian, with interest. “Do it again.”'],
        kind: ['Lian Yue misses her catch. The plum stone rolls a very long way.'],
        threat: ['“There’s the temper,” says Lian. “Hello, temper. Sit.” You sit.'],
        speech: ['“Say it with your feet,” says Lian Yue.'],
      },
    },
    {
      key: 'shan',
      name: 'Master Shan Bo',
      alias: 'master|old man|shan|sweeper',
      called: 'Shan Bo',
      summary: 'Sweeps. Has never lost a fight.',
      about: 'Bald, white beard, brown robe. He is ninety, or was.',
      voice: 'old-brass',
      page: {
        meet: 'There is an old man at the first door, sweeping. He would like you to mind the leaves. Everybody asks him where to find the master, and nobody has ever offered to hold the dustpan.',
        wants: 'you to get off it. You’re standing on it.',
        but: 'he has been waiting ninety years for somebody to take the broom, and is much too polite to say so.',
        sounds: 'bristles on stone. Then nothing, just behind you.',
      },
      does: [
        'Shan Bo sweeps. The leaves come down behind him as he goes. He is delighted with each.',
        'Shan Bo pours tea until the cup is full, and then does something very difficult: he stops.',
      ],
      knows: {
        'fight|lost|never|secret|win|teach': '“I was in one once,” says Shan Bo. “It went on until I wasn’t.”',
        'leaf|leaves|sweep': '“I swept them *yesterday*,” says Shan Bo, radiantly.',
      },
      asked: {
        who: '“I sweep,” says Shan Bo. He looks at the leaves. They look at him.',
        age: '“Ninety,” says Shan Bo. “I was. It wore off.”',
        well: '“Look!” says Shan Bo. It is a leaf. “*Another* one!”',
        want: '“You’re standing on it,” says Shan Bo.',
        know: '“It’s written on the leaves,” says Shan Bo. He turns one over. “No,” says Shan Bo. “That’s a *beetle*.”',
        mind: '“That leaf,” says Shan Bo. You look round for it. When you look back you are on the *ground*.',
      },
      says: {
        speech: ['“Good,” says Shan Bo. “Now put it down. You can pick it up again on the way home.”'],
      },
    },
    {
      key: 'kuo',
      name: 'Iron Kuo',
      alias: 'kuo|bandit',
      called: 'Iron Kuo',
      summary: 'Opened five doors and kicked in the rest.',
      about: 'As wide as a gate. He has never forgiven the mountain for not hitting back.',
      voice: 'foghorn',
      page: {
        meet: 'He opened five doors and kicked in the rest. KUO is as wide as a gate, and has broken most of them. He comes up the mountain every spring to shout at it, and brings his own sandwiches.',
        wants: 'the old man to look up from the broom. Once.',
        but: 'nobody has ever hit him as hard as he hits himself.',
        sounds: 'KUO. And then the echo, to whom he nods.',
      },
      does: ['Iron Kuo cracks his knuckles. A bird leaves the valley.'],
      knows: {
        'why&hit|why&want': '“Because he WOULDN’T,” says Iron Kuo.',
        'why|master|mountain|door':
          '“He gave me *tea*,” says Iron Kuo. His fists are shaking. “I wanted him to be angry. I’d have stayed, if he’d only been *angry*.”',
      },
      asked: {
        who: '“KUO,” says Iron Kuo. An echo brings it back. He nods to the echo.',
        well: '“I am STRONG,” says Iron Kuo. It was not what you had asked.',
        want: '“For him to look *up*,” says Iron Kuo. “From the broom. Once.”',
      },
      says: { speech: ['“Hn,” says Iron Kuo.'] },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'required',
    stats: [
      {
        name: 'Stillness',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '8',
        description: 'How little of you there is to hit.',
        bar: true,
        barColor: '#E0803A',
      },
      { name: 'Doors', type: 'number', min: 0, max: 7, defaultValue: '1', description: 'Doors behind you.' },
    ],
  },
  storyContent: {
    with: ['lian'],
    air: [
      'A leaf comes down, taking every possible turning.',
      'Far below, the valley smokes like a bowl of rice.',
      'The bell is struck once. It does not ask you anything.',
      'Cold comes off the rock, clean as a blade, and no enemy of yours.',
      'A kite leans on the wind, and does nothing at all, perfectly.',
    ],
    finds: [
      'The doorposts are worn at shoulder height, on both sides. All those people, pushing. The door slides.',
      'There are two dents in the flagstone, where somebody has stood for sixty years. You put your feet in them. The mountain goes quiet.',
    ],
    things: {
      'broom|sweep|leaves|leaf':
        'You take the broom. You sweep for an hour. When you look back the leaves are exactly where they were, and you are not.',
      'gate|door|post|wall': 'You push the gate. You pull the gate. You lean on it, and give up, and it opens.',
      'steps|stairs|mountain|climb|valley':
        'You count them again. There are two thousand and one. You had been standing on the last.',
      'plum|peach|rice|food|eat|hungry|tea|cup':
        'You are given a bowl. It is empty. You thank him for it, because your mother brought you up; and *then* he fills it.',
      'sword|stick|knife|weapon|staff':
        'There is a rack for weapons by the gate. It is full. There is dust on all of them, and a wren’s nest in one.',
      'bell|ring': 'You strike the bell. It does not ask why. It goes on not asking for some time.',
      'shoes|foot|feet|bucket|water':
        'You look at your shoes. There is a hole in the left. Through it, for three weeks now, the mountain has been getting in.',
      'book|scroll|secret|technique':
        'There is a scroll. It says: *See other side.* You turn it over. It says: *Not you. The wall.*',
    },
    stock: {
      closing: [
        'A leaf comes down. Everybody lets it.',
        'The broom goes on. It is very nearly a sentence.',
        'You notice that you are breathing. You spoil it at once.',
        'The plum stone lands in the bowl, from behind a roof.',
        'The moon is a little thinner than it was.',
        'Far down, a dog barks in a village whose name you know.',
        'Nobody has told you to stand up. Nobody has told you not to.',
        'There is a cup for you. It has been there all the time.',
        'Cold comes off the rock, and sits down next to you.',
      ],
    },
    moments: {
      given: [
        '{Who} takes it with both hands. Nobody who has been up that mountain takes things in any other way.',
        '“Ah,” says {who}, and, having no pockets, simply goes on holding it.',
      ],
      held: [
        'It is like holding a tree that has been hoping for rain.',
        '“That’s a good one,” says {who}, after a while. “There’s no way out of it.”',
      ],
      hurt: [
        'You are on your back. You did see the sky coming, this time.',
        '“Better,” says {who}. “Who was it meant for?”',
      ],
      taken: ['It was not holding on. You very nearly fall over.', '“Now you’ve one hand fewer,” says {who}.'],
      broken: [
        '“There,” says {who}. “Now it needn’t be careful.”',
        'A leaf comes down on what is left, and makes no remark.',
      ],
      made: [
        '“Good,” says {who}. “Tomorrow it’ll want doing again.”',
        'It is done. It is surprisingly hard to leave it at that.',
      ],
      eaten: [
        'You understand it a good deal better than you did before.',
        '“Slowly,” says {who}. “It isn’t trying to get away.”',
      ],
      gone: ['“Quieter,” says {who}. “The stones heard that.”', 'You arrive a little before your balance does.'],
      rested: [
        'A leaf comes down. Nobody does anything about it.',
        'You do nothing. You are slightly better at it than you were this morning.',
      ],
      left: [
        'You walk until dark. By the road an old man is sweeping. “Forgotten something?” he says. You had; it was your temper. You go back for it.',
        'At the first bend in the road your feet stop, quite level, side by side, as if somebody had taught them to. They are pointing back.',
      ],
      needed: [
        '“Put it down,” says {who}. You look. You seem to have put it down already.',
        'Your hand opens by itself. It seems to think that you will need this.',
      ],
      kind: [
        '{Who} could have stopped anything but that.',
        '“Say it again,” says {who}, “and I’ll try to keep my balance.”',
      ],
      rude: [
        '{Who} leans a little to one side. It goes by, and a long way down the valley it hits a goat.',
        '“That had your whole shoulder in it,” says {who}. “You’ll be sore tomorrow.”',
      ],
      refused: [
        '“No,” says {who}, “and with both feet on the ground. Good.”',
        '{Who} bows, by about an inch, as one does to a gate that has been properly shut.',
      ],
      told: [
        '{Who} stops in the middle of a step, to hear that standing still.',
        '{Who} breathes out. Among people who have trained here it means *go on*.',
      ],
    },
    recap:
      'You climbed Cold Cloud Mountain to learn from Master Shan Bo, and an old man with a broom put you on your back.',
    others: [
      {
        name: 'The old man',
        called: 'the old man',
        alias: 'old man|grandad|grandpa|sweeper|sir|mister',
        knows: {
          'you&master|are you shan|is it you|are you him':
            '“Do I look like one?” says the old man. He really would like to know.',
          'master|shan': '“He’s about,” says the old man. “He isn’t much to look at.”',
          'leaf|leaves|sorry': '“You’ve only hurt the one,” says the old man, and puts it back.',
          'teach|train|learn|fight':
            '“I could show you how to hold the other end of this,” says the old man. It is a broom.',
        },
        asked: {
          who: '“Me?” says the old man. He looks behind him. “I do the leaves.”',
          well: '“There’s a wind coming,” says the old man happily. “There’ll be *more*.”',
        },
      },
    ],
    acts: [
      [
        {
          name: 'water',
          on: 'water|bucket|carry|train|learn|teach|master|get up|again|stand|fight|stay|begin|please',
          recap:
            'The second door was water: you carried buckets up the mountain, and Lian Yue came at you with a stick.',
          text: 'The second door is water. You carry it up from the stream, two buckets, two thousand steps.\n\nOn the fourth day Lian Yue comes down to meet you with a stick, and tries to hit you.\n\n“Don’t spill,” she says.',
          things: {
            'bucket|buckets|head|pour|drink|spill|spilled|hot':
              'You are drenched. It is wonderful. “That’s a *new* way to fail it,” says Lian Yue, with her stick in the air. She writes it on the wall. There are a great many things on the wall.',
            'stick|hit|block|fight':
              'You catch the stick. You are very pleased about it. You look down. There is only one bucket now, and it is rolling.',
          },
          ask: [
            {
              do: 'Drop the buckets and fight.',
              on: 'fight|fight her|fight back|drop buckets|drop the water|hit back|throw water|pour water|pour water on her|splash her|throw a bucket|kick her|attack|attack lian|grab the stick|take her stick|block the stick|defend myself|swing the bucket|tackle her|charge at her',
              so: 'You let go.',
              roll: {
                for: 'Fight Lian Yue',
                dc: 16,
                stat: 'Stillness',
                win: 'Your hand closes on the stick. You both look at it. “*Ah*,” says Lian Yue; and she bows, and then fetches your water herself, to show that she is not impressed.',
                lose: 'You last nearly a breath. From where you are lying you can see the buckets. They are still upright. They did better than you. “There is a blow that goes through all seven doors,” says Lian Yue, looking down at you. “You’ve just left it in the water.”',
                closes: ['blow'],
              },
            },
            {
              do: 'Keep the water still, and walk.',
              on: 'keep still|look at the water not the stick|hold still|keep it level|not spill|don’t spill|walk|keep walking|walk on|walk past her|ignore her|ignore the stick|dodge|duck|step aside|stay calm|keep going|go on up|keep climbing|carry on|hold steady|balance|breathe',
              so: 'You look at the water. Only the water. Something whistles past your ear; something else, past where your knee had been going to be. When you get to the top there are two moons, one in each bucket, and neither has so much as trembled.',
              change: { why: 'The second door', stats: { Stillness: 2, Doors: 1 } },
            },
          ],
          otherwise: 'You get to the top, in the end, with most of one bucket. Lian Yue drinks it.',
        },
        {
          name: 'mirror',
          after: ['water'],
          on: 'mirror|hunger|door|third|next|eat|train|go on',
          recap: 'You passed hunger, and met yourself in the fourth door, and saw that you were frightened.',
          text: 'The third door is hunger, and takes nine days. There is not much to say about it, except that on the tenth Shan Bo gives you a peach, and you understand peaches.\n\nThe fourth is a mirror. The person in it hits *first*.\n\nYou have known them all your life. You know just how they drop the left shoulder when they are frightened. It has never once occurred to you that they were frightened.',
          things: {
            'mirror|hug|friend|talk to|bow':
              'You put your arms out. So does whoever it is. There is a bump, and it is cold, and then, as you stand there with your forehead on it, it is a good deal less cold.',
            'peach|hunger|eat|food': 'You ate the stone as well. You did not find that out until later.',
          },
          change: { why: 'The third and fourth doors', stats: { Stillness: 2, Doors: 2 } },
        },
      ],
      [
        {
          name: 'smoke',
          on: 'kuo|village|smoke|leave|moon|home|go|valley|fight',
          recap: 'On the nineteenth night your village was burning, and Shan Bo laid his broom across the steps.',
          with: ['shan', 'lian'],
          isQuiet: true,
          text: 'On the nineteenth night there is smoke in the valley. It is early. It is *home*.\n\nYou are on the steps, running, when you find the broom across them.\n\n“Three doors left,” says Shan Bo. “You’ll go down with half a fist.”\n\n“Then come *with* me!” you shout. It goes round all the mountains, and comes back to you, small.',
          things: {
            'village|mother|home|run': 'You can smell whose roof it is.',
            'shan|broom|move|let me go|please':
              '“I’m ninety,” says Shan Bo. “I only sweep the *top*.” But the broom is not quite steady, and he is looking at the smoke, too.',
          },
          ask: [
            {
              do: 'Bow, and go.',
              on: 'bow|bow to him|go down|leave|run|run home|run to the village|run down|i have to go|i must go|i’m going|save my mother|save the village|help my village|thank you master|goodbye|step over the broom|step over it|jump over the broom',
              so: 'You bow. It is the first time that you have not been thinking about how. When you look up, he is holding out a pair of straw sandals. “That was the fifth,” says Shan Bo. “*Mother*. It opens downhill.”',
              change: { why: 'The fifth door', stats: { Stillness: 2, Doors: 1 } },
            },
            {
              do: 'Take the broom, and break it.',
              on: 'break broom|snap broom|broom|grab the broom|take the broom|steal the broom|smash it|throw the broom|push him|push him aside|shove him|fight him|hit him|out of my way|get out of the way|move old man|kick the broom',
              so: 'It breaks. He looks at the two pieces with great affection. “Now there’s one for each of us,” says Master Shan Bo, and begins to walk down the mountain at your side.',
            },
          ],
          otherwise:
            'In the end it is the broom that moves. He leans it against the wall, very gently, and there is nothing across the steps any more.',
        },
        {
          name: 'threshold',
          after: ['smoke'],
          on: 'lian|come|with me|help|together|go|afraid',
          recap: 'Lian Yue had packed, and unpacked, and asked you what you will be afterwards.',
          with: ['lian'],
          text: 'The way down goes past the seventh door. Lian Yue is sitting on the threshold with her back to the post. She has packed. She has unpacked.\n\n“If I go down,” she says, “and I win, then that’s all I am. A person who wins.” She throws a plum at you. You catch it; neither of you remarks on it. “What are *you* going to be,” says Lian, “afterwards?”',
          things: {
            'plum|plums|bite':
              'It is the best plum in the bag. You can tell, because Lian Yue watches it all the way down.',
            'afterwards|don’t know|farmer|home|become':
              '“I thought that I’d mend the roof,” you say. Lian Yue stops chewing. “You can *do* roofs?” says Lian Yue.',
            'door|seventh|come|sit':
              'You sit down on the other side of the doorpost. It is only a doorway. There is a draught coming through it, and it smells of rice.',
          },
        },
      ],
      [
        {
          on: 'fight|kuo|bridge|village|home|save|go down|we go down|run down|let’s go',
          recap: 'On the bridge Iron Kuo, with forty men behind him, asked you to hit him.',
          with: ['kuo'],
          others: [
            {
              name: 'Your mother',
              called: 'your mother',
              alias: 'mother|mum|mom|mama|ma',
              knows: {
                'love you|missed you|i’m home|i’m back':
                  '“I can see that,” says your mother. She does not take her eyes off the forty men, and she does up your top button.',
              },
              asked: {
                who: '“Who am *I*?” says your mother. “Three weeks up a mountain, and it’s who am I!”',
                well: '“I’ve had forty men through the beans,” says your mother. “How are *you*? You’re thin.”',
              },
            },
          ],
          text: 'Two thousand steps, and nine miles, and there is the bridge at the foot of the village. New moon. Iron Kuo has forty men, and stands in front of them with his arms open, like somebody waiting for a very large parcel.\n\n“Hit me,” says Iron Kuo. “Go on. Somebody from up there. *Hit* me.”\n\nBehind you your mother has come out with a rolling pin. The water goes by. There is one door left, and you see now that it has never been on the mountain.',
          things: {
            'mother|rolling pin|help':
              '“I’ve flour on my hands,” says your mother, to Iron Kuo. “Don’t think that’ll *stop* me.”',
            'hit|forty|men|why|angry':
              '“Nobody ever will,” says Iron Kuo. His arms have begun to shake. “I’ve burned eleven villages. Nobody ever just *stops* me.”',
          },
          ask: [
            {
              do: 'Offer him tea.',
              on: 'tea|kettle|ask him in|ask him in for supper|ask him to supper|offer tea|pour tea|cup|soup|bowl of soup|give him soup|offer him soup|have some soup|it’s only soup|soup i carried two thousand steps|you must be starving|you must be hungry|sit and eat|sit down and eat|eat with us|come and eat|come to supper|stay for supper|talk|talk to him|sit with him|invite him|invite him in|give him rice|make peace|forgive him|be kind|say sorry to him|not hit you|not fight you|refuse to fight|bow to him|hold out a cup|hold a cup out|put the kettle on|pour him a bowl|pour him a cup|drink something with us|drink with us|have a drink with me|sit down and drink|have a cup with me',
              so: 'Your hands are quite steady. You fill the cup. You stop.',
              ending: 0,
            },
            {
              name: 'blow',
              do: 'Give him what he came for: one blow, with all seven doors open.',
              on: 'hit|hit him|blow|one blow|punch|punch him|fight|strike|kick iron kuo|attack|knock him down|beat him|smack him|slap him|give him what he wants|all seven doors|hard as i can|use the fist|strike him|strike him in the chest|strike him once|one punch|bam|you asked for it|everything i learned|one strike|here it comes',
              so: 'You breathe out. There is nobody there to be afraid.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'The Seventh Door',
        text: 'He looks at the cup. He looks at it so long that two of the forty sit down.\n\n“He never *said*,” says Iron Kuo, “that he was sorry I’d gone.”\n\n“I kept your broom,” says someone at your shoulder. “It’s in two pieces. There’s one for you.”',
        epilogue:
          'The mountain has three sweepers now. They quarrel about the leaves. The rice has never been better guarded.',
      },
      {
        type: 'true',
        title: 'One Blow',
        text: 'It is not a hard blow. It is only the first that he has ever *felt*.\n\nIron Kuo sits down in the road, with his legs straight out, like a baby. He puts his hand to his chest. Then the biggest man in three provinces bursts into tears, and your mother, tutting, goes to find him a bowl.',
        epilogue:
          'Lian Yue walks in at the gate next morning with a sack of plums. “So,” she says. “What are we, then?” You hand her a hoe.',
      },
    ],
  },
};
