/*
 * Describes a horror story wholly as data, in one typed constant that refers to itself by scene
 * names and array positions. Two characters answer by topic, by standard question or by kind of
 * remark, with Agnes carrying far more replies than Milo, whose `says` is empty. Around them the
 * tale supplies responses to objects and stock replies for common actions such as leaving, hiding
 * or shouting. Three acts move from the desk to the flat to the failing wall, and scenes can add
 * their own objects, choices and a one-sentence recap of what happened. The last scene’s two
 * choices lead to the two endings.
 */
import type { Story } from '../story';

/**
 * Several parts depend on each other. The `milo` scene lists `wall` in `after`, so renaming that
 * scene means changing both, and Milo’s turning round makes sense only once the row of men has
 * been seen. Seven porters plus Agnes make eight at the wall, which is why the second ending
 * brings out seven men and an eighth stretcher. “Link arms” carries `ending` 0, “Eight”, and going
 * for help carries 1, “Somebody Came”, so the order of `endings` matters. Stock lines name no
 * speaker: {who}, {Yes}, {No} and {Echo} are slots, and their spelling and capitals must be kept.
 */
export const flatNine: Story = {
  slug: 'flat-nine',
  by: 'pennyblack',
  category: 'horror',
  title: 'Do Not Answer Flat Nine',
  summary:
    'A night porter’s handover note. Rule 1: be polite. Rule 2: there are eight flats. You have just been rung by the ninth.',
  plot: 'Larkspur Court has eight flats, one lift and a switchboard with nine lights.\n\nThe last porter left you a note with eleven rules. The last three are in a different handwriting. For adults: people are hurt here, and not always by what you think.',
  opening: [
    'The ninth light comes on at ten past two.\n\nYou look at the note. It is taped to the desk, and the tape has been replaced a great many times.\n\n*7. Flat Nine will ring. It will ask for a plumber. There is no leak.*\n*8. Do not say “which floor”.*\n\nThe light blinks. It is a very patient light.\n\n*9. If you have already picked up*, says the note, in a hand that slopes the other way, *say that he’s on his way.*\n\nYou look down. The receiver is against your ear. You do not remember that.\n\n“Hello, dear,” says a woman’s voice. “There’s water coming through.”',
  ],
  tags: ['Rules Horror', 'Night Shift', 'Uncanny', 'Adults Only'],
  rating: '18+',
  age: 9,
  fame: 72,
  cast: [
    {
      key: 'agnes',
      name: 'Agnes',
      temper: 'strange',
      alias: 'woman|lady|voice',
      summary: 'From Flat Nine. Would like somebody to come up and have a look.',
      about:
        'A pleasant, elderly, slightly damp voice. Later, a dark fringe and a green dress. She has never hurt anyone who wiped their feet.',
      voice: 'good-china',
      page: {
        meet: 'It is ten past two in the morning. There are eight flats in the building, and the ninth has just rung down to ask whether somebody could pop up and have a look.\n\nShe is ever so sorry to trouble you. She has put the kettle on. She would like you to know that she has never hurt anyone who wiped their feet.',
        wants: 'somebody to come up. You would think that she had asked for the moon.',
        but: 'they do come up.',
        sounds: 'your favourite great-aunt, on a line with water in it.',
        says: 'Hello, dear. It is only me. It is always only me.',
      },
      outfits: {
        church:
          'Her coat and hat, in case anybody should ask her out. They are by the door. They have been by the door since 1974.',
        'dressing-gown': 'What she was wearing when the water came in.',
      },
      does: [
        'Down the line, somebody moves a bucket.',
        'Agnes hums two bars of a dance tune, and waits for you to do the third.',
      ],
      knows: {
        'cat|dog|pet':
          '“I did have a cat,” says Agnes. “He’s on the ceiling at the moment. He says that it’s *dry* up there.”',
        'are you&dead|ghost|are you real|alive':
          '“I don’t like to ask,” says Agnes. “It seems so rude, when one’s still paying the service charge.”',
        'who wrote|handwriting|wrote the note|other hand':
          '“The first eight are Milo’s,” says Agnes. “Such a tidy boy. The last three are yours, dear. You haven’t got to them yet.”',
        'danger|safe|hurt me|kill me': '“Not if you wipe your feet,” says Agnes. She seems to be quite serious.',
        'police|help you|rescue':
          '“They did send a constable,” says Agnes. “He’s next to Milo. He’s got lovely broad *shoulders*.”',
        'water|leak|plumber|ceiling':
          '“It’s coming up, not down,” says Agnes. “I did *say*. I told the last young man. He said that it couldn’t. He was very sure, all the way.”',
        'floor|flat|nine|where|lift|building': '“You just press eight, dear,” says Agnes, “and then don’t get out.”',
        'porter|last|milo|note|man':
          '“He’s here,” says Agnes. “Would you like a word? He can’t, at the moment. He’s got his mouth full.”',
      },
      asked: {
        who: '“Agnes, dear,” says the voice. “From Nine. We’ve spoken.” You have not. You can hear her smile. “You will have had a different name, then.”',
        here: '“There’s water coming through,” says Agnes patiently. “It’s only that nobody’s ever asked what it’s coming through *from*.”',
        plan: '“You send the man up. That’s how it goes,” says Agnes. A drip. “It was a good plan for the first seven.”',
        truth:
          'For a time there is nothing but the drip. “I tell them it won’t take long,” says Agnes. “That’s the one. That’s the only fib.”',
        why: '“I hear the little boys go past to school,” says Agnes. “On the stairs. One of them counts. I’d like him to get to *twenty*.”',
        unless:
          '“You can hang up,” says Agnes. “They generally do, at first.” And the ninth light comes on, on the board in front of you, while you are still holding the receiver.',
        fear: '“That’s sensible,” says Agnes. “Put a lamp on, dear. Not that one.” The lamp that you were reaching for flickers, and goes out.',
        rest: '“You have a sit down,” says Agnes warmly. “I’ll listen out.” You sit. You find that the chair is wet, and that it is the exact temperature of a hand.',
        love: 'There is a pause, and then the sound of someone, a long way up, patting her hair. “Nobody’s *ever* said that to the leak,” says Agnes.',
        age: '“Oh, I stopped,” says Agnes. “I was fifty-eight when the water came. I expect that I still am, somewhere dry.”',
        well: '“A little damp, dear,” says Agnes. “It’s good of you to ask. The others asked which *floor*.”',
        want: '“Somebody to come up and have a look,” says Agnes. “That’s all. You’d think that I’d asked for the moon.”',
        family:
          '“There was a Mr Agnes,” says Agnes. “He went to find the stopcock.” The line drips. “It was a *good* marriage.”',
        me: '“You’re the one who breathes through the nose,” says Agnes. “I’ve listened to you read that note. You move your lips, dear.”',
      },
      says: {
        question: ['“Come up and I’ll show you,” says Agnes.'],
        agree: ['“Oh, you *are* good,” says Agnes. Behind her, several people agree.'],
        refuse: ['“That’s all right,” says Agnes. “I’ll ring again. I’ve got all your numbers.”'],
        kind: [
          'The line is silent so long that you think it has gone. “Nobody’s asked me that since the flood,” says Agnes.',
        ],
        threat: ['“I was somebody’s mother,” says Agnes gently. “You can’t frighten me with a *poker*.”'],
        odd: ['“That’s what *he* said,” says Agnes, “towards the end.”'],
        speech: ['“Mm,” says Agnes. A drip. A drip. “And have you eaten?”'],
      },
    },
    {
      key: 'milo',
      name: 'Milo Trent',
      temper: 'dry',
      alias: 'porter|milo',
      summary: 'The last porter. Wrote rules one to eight.',
      about: 'Grey, tired, peaked cap. He went up at ten past two on the ninth of March.',
      voice: 'lampblack',
      page: {
        meet: 'The last night porter left you eight good rules in a neat hand, half a sandwich, and his cap. He has been gone since March. He would like it known that he only went up to look at a tap.',
        wants: 'his break. He has been owed it since the ninth.',
        but: 'he was always too polite to let a telephone ring.',
        sounds: 'a man talking through a sponge, because he is.',
      },
      does: ['In the lift mirror a man in a peaked cap is mouthing something. It might be *rule ten*.'],
      knows: {
        'rule|rules|ten|note|eleven':
          '“Ten,” says Milo, out of the little speaker in the lift. He sounds as if he were talking round a sponge. “Ten is: *don’t read rule eleven till you’re*—” The doors open.',
      },
      asked: {
        who: '“Trent,” says Milo, round the sponge. “Nights.”',
        well: '“Wet,” says Milo.',
        want: '“My break,” says Milo. He has been owed it since March.',
      },
      says: {},
    },
  ],
  tale: {
    air: [
      'The lift passes your floor, going up, with the light on. There is somebody in it, facing the wall.',
      'A wet footprint dries on the lobby tiles. The next one does not.',
      'All eight post boxes are full. The ninth slot, which is painted on, has a letter in it.',
      'The wall clock says ten past two. It has said it since you sat down.',
    ],
    finds: [
      'There are nicks all along the edge of the desk. They are toothmarks, and they are on the porter’s side.',
      'The fire plan shows eight flats, and, very small, in the thickness of the wall between six and seven, a bath.',
    ],
    things: {
      'hang up|put down the phone|put the phone down|receiver':
        'You hang up. You have a very clear memory of hanging up. The receiver is against your ear. “There, dear,” says Agnes. “Did that help?”',
      'note|rules|tape|paper':
        'You lift the tape. There is another note under it, and another under that. The handwriting gets younger. The last one is in crayon.',
      'phone|receiver|switchboard|call|police|plumber':
        'You dial for a plumber. It rings. It rings, also, quite near by, behind the post boxes.',
      'lift|button|elevator':
        'You call the lift. It comes at once. It has the air of having been standing just behind you.',
      'water|wet|leak|drip|puddle':
        'You put a finger in it and smell it. It smells of pennies, and lavender, and a room where people have been waiting.',
      'door|street|outside|exit':
        'The street is there. It is dry. A taxi goes by. You look at it for some time, and then at your shoes, which have begun to leave prints.',
      'clock|time|watch':
        'Ten past two. You wait for a minute, by counting. Ten past two. Somebody behind you has been counting as well, and got a different number.',
      'spoon|bucket|mop|biscuits|tea|kettle':
        'There is a bucket in the cupboard, and a mop, and eight hooks with eight peaked caps on them. Yours is warm.',
      'mirror|cap|coat|uniform':
        'You look in the mirror. You straighten your cap. It takes him a moment to do the same.',
      'post|boxes|letter|letters':
        'There is one for you. It has been readdressed nine times. *Dear Porter*, it says. *By now.*',
    },
    stock: {
      closing: [
        'The ninth light blinks. It is being very good about it.',
        'Ten past two.',
        'Somewhere in the pipes a spoon taps, three times, and waits.',
        'You notice that you have wiped your feet.',
        'The lift has stopped at your floor. The doors stay shut.',
        'On the note there is a new line. It is only a comma, so far.',
        'Eight flats. You go over them on your fingers, and have to use your other hand.',
        'Someone upstairs is holding their breath. One can tell by the ceiling.',
        'It is quite warm, for water.',
      ],
      leave: [
        'You put on your coat. You go out by the front door, and down the step, and in at the front door. “That was quick, dear,” says the telephone.',
      ],
      fight: [
        'Your fist goes in up to the wrist. It is like hitting a coat that somebody is wearing. “Mind your *watch*, dear,” says Agnes.',
      ],
      hide: [
        'You get under the desk. There is a cushion there, and a flask, and on the wood, scratched small, *it’s all right she can’t bend*.',
      ],
      rest: [
        'You put your head on your arms. When you lift it there is a blanket round you. It is wringing wet, and has been tucked in with great care.',
      ],
      magic: ['You open your eyes. It has not worked. The light goes on blinking, in a way that suggests it is sorry.'],
      shout: ['It goes up the stairwell. At each floor somebody very politely closes a door.'],
      isIt: [
        '“{Yes}, dear,” says {who}. A drip. “Well. {Yes} on *this* floor.”',
        '“{No},” says {who}, after such a long pause that you wish you had not asked. “Not any more.”',
      ],
      whyIs: ['“It’s the pipes,” says {who}. It is said as people say it who have been told that it is the pipes.'],
      how: ['“You go up one more than there is,” says {who}. “After that it rather does itself.”'],
      speech: [
        '“{Echo}, dear?” says {who}. “The last one said just that. He had it in *writing*.”',
        '“{Echo}?” says {who}. The line drips. “Well, it’s nice to have somebody to tell.”',
      ],
    },
    recap:
      'On the night shift at Larkspur Court you answered the ninth light, and Agnes told you that water was coming through.',
    acts: [
      [
        {
          name: 'lift',
          on: 'lift|go up|go|eight|stairs|help|coming|on his way|look|check|nine',
          recap: 'You took the lift to the eighth floor, and it went on up, to where Agnes lives.',
          text: 'You press eight. The lift thinks about it.\n\nSix. Seven. Eight. The doors open on an ordinary landing, with an umbrella stand. You do not get out.\n\nThe doors close. The lift goes on up. It goes on for about as long as it would take to say your own name slowly. When they open again there is carpet, and the carpet is breathing, in a small way, like a person pretending to be asleep.',
          things: {
            'carpet|breathing|floor': 'You press it with your toe. It holds its breath.',
            'umbrella|stand|landing|eight':
              'There was an umbrella in it with your initials. You are sure of that now. You did not bring an umbrella.',
            'who’s there|hello|anybody|agnes': '“Nearly there, dear,” says Agnes. You are not holding a telephone.',
          },
          ask: [
            {
              do: 'Wipe your feet.',
              on: 'wipe|mat|polite',
              so: 'There is a mat. It says WELCOME, under the other thing that it says. You wipe your feet, and down at the end of the passage a door that was opening, quite fast, slows down, and opens nicely.',
            },
            {
              do: 'Press L, and go on pressing it.',
              on: 'go down|lobby|press|escape',
              so: 'The button comes off under your thumb. It is a tooth. From the speaker somebody sighs. “They always do that,” says Milo.',
            },
          ],
        },
        {
          name: 'ten',
          on: 'note|rule|rules|ten|eleven|read|leak|who are you|water',
          recap: 'A tenth rule appeared on the note: Agnes is not the leak, but what they used to stop it.',
          text: '*10*, says the note, where a moment ago there had been only tape, *She isn’t the leak. She’s what they used to stop it.*\n\nYour hand has left a mark on the paper. It is quite wet. So is the inside of your sleeve.',
          things: {
            'becoming|wet|sleeve|hand|mark|me':
              'You wring out your cuff. It takes a good while. When you have finished there is rather more water on the desk than there was in the sleeve, and rather less of the mark on your hand that says where you end.',
            'note|rule|tape|eleven|stop it|what did they stop':
              '*10a*, says the note, as you are looking at it. *Yes. Her. She said that she didn’t mind.* It has run out of tape.',
          },
        },
      ],
      [
        {
          name: 'wall',
          on: 'agnes|room|go in|wall|enter|water|help|look',
          recap: 'In Agnes’s flat seven porters were holding back a wall, and she was the eighth.',
          text: 'Her sitting room is very tidy, and up to the knee in black water. There are seven men in it, in peaked caps. They are standing in a row against the far wall with their arms linked and their backs to you. The wall is bulging.\n\n“There’s always been eight,” says Agnes. She is small, with a dark fringe, and stands with one palm flat against the plaster, as you would hold a door against a dog. Two of her fingers have gone through. “You can see where.”',
          things: {
            'men|seven|porters|caps|help them':
              'You tap the nearest on the shoulder. He does not turn. “Mind the *wall*, sir,” he says, quite clearly, through a mouthful of plaster.',
            'behind|wall|bulge|what is it|other side':
              'You lay your ear to it. It is not water. Water does not know your name.',
            'agnes|fingers|hurt|does it hurt':
              '“Only when I think about my hands,” says Agnes. “So I think about *curtains*.”',
          },
          ask: [
            {
              do: 'Ask what is on the other side.',
              on: 'other side|behind the wall',
              so: '“The rest of the building,” says Agnes. “The part they never let.” Something on the other side knocks, quite politely, and asks, in your mother’s voice, for a plumber.',
            },
            {
              do: 'Take her place for a moment.',
              on: 'her place|hold the wall|help her',
              so: 'You put your hand beside hers. It is like leaning on a sleeping horse. Agnes takes hers away, and looks at it, and opens and shuts it, and begins to cry. “It’s been since *Thursday*,” she says. The calendar behind her is for 1953.',
            },
          ],
        },
        {
          name: 'milo',
          after: ['wall'],
          on: 'milo|porter|men|leave|who|rule|talk|out',
          recap:
            'Milo Trent told you the last rule: you can leave, if you mean it when you promise her that somebody is coming.',
          text: 'One of the seven turns round. It takes him a while. It is Milo Trent; you know him from the photograph by the rota. He has no eyes to speak of, and a spoon.\n\n“Rule eleven,” says Milo, and he has saved it up so long that it comes out clean. “*You can leave. You just have to mean it when you tell her that somebody’s coming.*”',
          things: {
            'spoon|eyes|milo|why&spoon':
              '“I was having a yoghurt,” says Milo. It seems to be the thing that he minds most.',
            'leave|mean it|somebody’s coming|promise':
              'You try it over, under your breath. *Somebody’s coming.* It comes out as people say it on the telephone. All seven of them shake their heads.',
          },
        },
      ],
      [
        {
          on: 'help|crack|leave|save|agnes|hand',
          recap: 'The crack reached the ceiling, the day porter was ringing, and Agnes held out her hand.',
          isQuiet: true,
          text: 'The crack has reached the ceiling. On the desk, nine floors down, your telephone is ringing, and it is the day porter; it is her first week. She has two little boys.\n\nAgnes holds out her wet hand. She does not say anything. She has never once asked for herself.',
          things: {
            'telephone|phone|day porter|boys|ringing':
              'It rings, and rings. You think of her, with her coat still on, looking at nine lights, and reading down the note to see what one does.',
            'agnes|hand|help': 'Her hand is cold, and soaking, and holds on exactly as hard as yours does.',
          },
          ask: [
            {
              do: 'Link arms.',
              on: 'stay|arms|join',
              so: 'There is a gap. It is just your width. They have been very careful about it.',
              ending: 0,
            },
            {
              do: 'Go down, lock the front door, and ring every builder, priest and newspaper in the city until somebody comes.',
              on: 'get help|builder|phone|go down|promise',
              so: '“Somebody’s on his way,” you tell her. And you look her in the face, and you mean it so hard that the lights come up.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'tragic',
        title: 'Eight',
        text: 'It is not so bad. You get used to the spoon.\n\nIt is quiet in the lobby, now. The ninth light goes out, and stays out, for eleven nights. Then it comes on.',
        epilogue: '*12*, you write, on a wet scrap, and pass it down the line. *Tell her to bring biscuits.*',
      },
      {
        type: 'bittersweet',
        title: 'Somebody Came',
        text: 'It takes four months, two bishops and a firm from Leeds. They fill it with concrete, and then with something else, and then with singing.\n\nThey bring out seven men, and cover their faces. The eighth stretcher is very light. “Mind your feet, dear,” says someone under the blanket, quite distinctly.',
        epilogue:
          'You still do nights. There are eight lights. You have taped up a new note. It has one rule. *Answer it.*',
      },
    ],
  },
};
