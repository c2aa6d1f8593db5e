import type { Tale } from '../world/story';

interface Genre {
  categories: string[];
  tale: Tale;
}

/** Turns that stories of a kind take, for storylines that bring none of their own. {a} and {b} are people of the cast. */
export const genres: Genre[] = [
  {
    categories: ['fantasy', 'adventure', 'romantasy', 'cultivation', 'historical', 'supernatural', 'sciFi', 'mecha'],
    tale: {
      air: [
        'Far off, something very large turns over in its sleep.',
        'The light has gone the colour of old coins.',
        'A bell rings where there is no tower.',
        'The wind changes its mind, and everyone’s coat changes with it.',
        'Somebody’s fire is burning out there, a long way from anybody’s road.',
      ],
      finds: [
        'There is a mark here, cut deep and rubbed shallow again by many thumbs.',
        'Someone has stood in this exact place, for a long time, facing the other way.',
      ],
      stock: {
        closing: [
          'The road goes on without you for a bit, and waits at the bend.',
          'Something in the bushes changes its mind.',
          '{a} looks at the sky as if it owed somebody money.',
          'Nobody says how far it is. Nobody ever does.',
          'The map, you notice, has been folded so that this part does not show.',
          'It will be dark in an hour. It has been going to be dark in an hour all day.',
          'A raven sits down to watch. It has brought a friend.',
        ],
      },
      acts: [
        [
          {
            name: 'steps',
            on: 'listen|footsteps|behind|follow|look round|hello|who|walk|road|go on|path',
            recap: 'On the road {a} heard somebody following you.',
            text: '{a} stops in the middle of a word.\n\n“Did you bring anyone?” And when you say no: “Then don’t look round. Talk to me about the weather.”\n\nThere are three sets of footsteps in the quiet behind you. Two of them are yours and {a}’s.',
            ask: [
              {
                do: 'Talk about the weather, and keep walking.',
                so: '“Looks like rain,” you say. “It always looks like rain,” says {a}, far too loudly. The third set of footsteps hesitates, as though it had an opinion about rain and were too well brought up to share it.',
              },
              {
                do: 'Turn round.',
                so: 'Nobody. Only, in the dust, where you have not walked, the print of one bare foot, and it is filling slowly with water.',
              },
            ],
          },
          {
            name: 'toll',
            on: 'gate|toll|pay|keeper|forward|go on|climb|door|through',
            recap: 'A sleeping keeper asked a toll at the gate, and {a} read you what it was.',
            text: 'The way forward has a keeper. He is asleep, and has been for so long that a bird has made arrangements in his hat.\n\n“There’s a toll,” says {a}, reading the board. “It says here, *the thing you were going to say*.”\n\nYou discover that you had been going to say something. You discover that it was important.',
            ask: [
              {
                do: 'Pay it.',
                so: 'It leaves you like a tooth, with a small clean tug. {a} is looking at you with great attention. “Whatever that was,” {a} says, “I think it was about me.”',
              },
              {
                do: 'Climb over the gate.',
                so: 'It is not a high gate. Halfway over you hear the keeper, without opening his eyes, say quite kindly, “They all come back to pay.”',
              },
            ],
          },
        ],
        [
          {
            name: 'apple',
            on: 'find|search|look for|{b}|eat|rest|hungry|sit',
            recap: '{b} had gone ahead by the short way, and shared an apple with you.',
            text: 'You find {b} where nobody should have been able to get to before you: sitting down, boots off, eating an apple.\n\n“You took the long way,” says {b}. “I’d have been worried if you hadn’t. The short way’s dead.”\n\nThere is a second apple. It has already been cut, very fairly, in half.',
          },
          {
            name: 'warm',
            after: ['apple'],
            on: 'take|treasure|touch|pick up|what we came for|open|look',
            recap: 'You found what you had come for, and {a} and {b} both warned you of it.',
            text: 'What you came for is smaller than the stories. It fits in a hand. It is warm. And it is, without any question, pleased to see you.\n\n“Don’t,” say {a} and {b} together, and then look at each other, because they mean different things by it.',
            roll: {
              for: 'Hold on to yourself',
              dc: 12,
              win: 'You do not close your fingers. It is the hardest thing you have not done for years. The warmth thinks about you, and then, politely, waits.',
              lose: 'Your fingers have closed before you have finished being careful. It goes through you like the first mouthful of something strong, and for one moment you know exactly where everyone in the world is standing.',
            },
          },
        ],
        [
          {
            recap: 'One door was left, and {a} offered to hold it open.',
            on: 'door|home|leave|out|go|run',
            text: 'There is one door left, and it has been following you.\n\n“I can hold it open,” says {a}. “Not for ever. Not for two.” And {b}, who has never once agreed with {a}, says nothing at all.',
            ask: [
              {
                do: 'Go through together, whatever the door thinks of it.',
                so: 'You take one hand on either side, and walk.',
                ending: 0,
              },
              {
                do: 'Hold it open yourself, and send them home.',
                so: 'You put your shoulder to it. It is surprised. So are they.',
                ending: 1,
              },
            ],
          },
        ],
      ],
      endings: [
        {
          type: 'happy',
          title: 'The Long Way Home',
          text: 'The door objects, in the way of doors. Then it is behind you, and it is only a door, in a wall, in the ordinary rain, and {a} is laughing so hard that people are coming out of their houses to see.',
          epilogue: 'You keep the half of an apple core for years. It never does go brown.',
        },
        {
          type: 'bittersweet',
          title: 'The Keeper',
          text: 'It is quiet on this side. You hear them calling for a while, and then, because you asked it of the door, you hear them stop.',
          epilogue: 'Somebody comes by now and then. You ask them, kindly, for the thing they were going to say.',
        },
      ],
    },
  },
  {
    categories: ['horror', 'mystery', 'thriller', 'psychological', 'betrayal', 'action'],
    tale: {
      air: [
        'A car goes by slowly, without its lights.',
        'Somewhere above, a tap is dripping in the rhythm of a name.',
        'The telephone rings once, and thinks better of it.',
        'The bulb buzzes. You wish it would either stop or mean it.',
      ],
      finds: [
        'There is dust on everything but the one drawer.',
        'The photograph has been cut to fit its frame. A hand is left over, on a shoulder, belonging to no one.',
      ],
      stock: {
        closing: [
          'Somewhere a door shuts, politely.',
          '{a} is writing something down. It is longer than what you said.',
          'You have the feeling that one of you has just made a mistake.',
          'The clock has stopped. Nobody mentions it.',
          'There is a fourth cup on the table. You are three.',
          'Outside somebody is sitting in a parked car, eating a sandwich, very slowly.',
          'It is nothing. Everybody has said so now.',
        ],
      },
      acts: [
        [
          {
            name: 'nine',
            on: 'answer|where|truth|alibi|nine|ask|who|say|tell',
            recap: '{a} asked where you had been at nine, and {b} answered in your voice.',
            text: '“Let’s begin with an easy one,” says {a}. “Where were you at nine?”\n\nYou know where you were at nine. You open your mouth to say it, and hear {b}, at the door, say it for you, word for word, in your own voice.',
            ask: [
              {
                do: 'Say that {b} is lying.',
                so: '“Of course,” says {a}, writing. “The question is how {b} knew what you would have said.”',
              },
              { do: 'Agree with every word.', so: 'You agree. It is the first thing tonight that frightens {b}.' },
            ],
          },
          {
            name: 'envelope',
            on: 'letter|envelope|open|key|read|post|look|search',
            recap: 'There was an envelope with tomorrow’s date, and in it a key that {a} had posted.',
            text: 'The envelope has your name on it, and a date. The date is tomorrow’s.\n\nThere is nothing in it but a key, and the key is still warm from somebody’s hand.',
            ask: [
              {
                do: 'Find what it opens.',
                so: 'It takes eleven doors. The twelfth is in your own hall, behind the coats, and you have lived here for six years.',
              },
              {
                do: 'Give the key to {a}.',
                so: '{a} looks at it, and goes a bad colour. “I posted this,” says {a}. “I haven’t written it yet.”',
              },
            ],
          },
        ],
        [
          {
            name: 'coats',
            on: 'count|look|coat|coats|search|hide|who else|listen',
            recap: 'You counted one coat too many, and {a} said that it was nothing.',
            text: 'You count the people in the room. Then you count the coats.\n\n“It’s nothing,” says {a}, very fast. “People leave coats.” Behind the coats, somebody breathes out.',
          },
          {
            name: 'dark',
            after: ['coats'],
            on: 'light|dark|switch|hand|night|sleep',
            recap: 'The lights went out, and somebody held your hand who was not {a}.',
            text: 'The lights go. In the dark a hand finds yours, and holds it hard, and you are glad of it.\n\n“{{user}}?” says {a}, from the far side of the room. “{{user}}, are you all right?”',
            roll: {
              for: 'Do not make a sound',
              dc: 12,
              win: 'You do not pull away. You hold the hand exactly as hard as it is holding yours. After a long time it lets go first, and you have learned something about it: it was afraid too.',
              lose: 'You say something. It is hardly a word. The hand pats yours, twice, as you would a child’s, and is gone, and when the lights come back your ring is on the other finger.',
            },
          },
        ],
        [
          {
            recap: 'You were alone with {a} and {b}, and one of you had done it.',
            on: 'police|who did it|confess|truth|why|accuse',
            text: 'So there are only the three of you now, and one of you did it, and the police are seven minutes away.\n\n“I’ll tell you who,” says {b}, “if you’ll tell me why you *really* came.”',
            ask: [
              { do: 'Tell the truth.', so: 'You tell it from the beginning. It takes six minutes.', ending: 0 },
              {
                do: 'Lie, one last time, and do it well.',
                so: 'It is the best lie you ever told. You can hear how good it is.',
                ending: 1,
              },
            ],
          },
        ],
      ],
      endings: [
        {
          type: 'true',
          title: 'Seven Minutes',
          text: 'Nobody interrupts. When you have finished, {b} takes off a coat that was never {b}’s, folds it over the chair, and sits down to wait for the sirens, looking ten years younger.',
          epilogue: 'The envelope is on your mat the next morning. You write today’s date on it, and post it.',
        },
        {
          type: 'tragic',
          title: 'A Very Good Liar',
          text: '“Thank you,” says {b}. “That’s all I needed.” And {a}, who had believed in you the longest, puts down the telephone without having dialled.',
          epilogue: 'You are never charged. You count the coats, every evening, before you can sit down.',
        },
      ],
    },
  },
  {
    categories: ['romance', 'drama', 'sliceOfLife', 'comedy', 'academy', 'sports', 'martialArts'],
    tale: {
      air: [
        'Somebody is practising the same four bars next door, and getting the third one wrong.',
        'The kettle ticks as it cools.',
        'It has started to rain in the thoughtful way that goes on till supper.',
        'A dog trots past with an air of being expected.',
      ],
      finds: [
        'There is a list on the back of the door, in two different hands. Your name is on it, between *milk* and *courage*.',
        'One cup has a chip in it. It is plainly the favourite.',
      ],
      stock: {
        closing: [
          'The tea has gone cold, and nobody is going to be the one to say so.',
          '{a} nearly says something, and tidies a spoon instead.',
          'Next door they have got to the third bar. They get it wrong.',
          'It is a quarter to something. It is always a quarter to something here.',
          'There is one biscuit left. You are all being very noble about it.',
          'The dog looks from one of you to the other, as at tennis.',
          'Somebody ought to put the light on. It is nicer like this.',
        ],
      },
      acts: [
        [
          {
            name: 'tickets',
            on: 'tonight|ticket|go out|invite|busy|what are you doing|pocket|plans|hello|hi',
            recap: '{a} had two tickets for tonight, and hardly dared to say so.',
            text: '{a} has two tickets, and has had them in the same pocket for so long that they have taken on the shape of it.\n\n“It’s stupid,” says {a}. “It’s tonight. You’ll be busy.”\n\nIt is the first time you have seen {a} lose an argument with nobody.',
            ask: [
              {
                do: 'Say you are not busy.',
                so: '“Oh,” says {a}. And then, alarmed: “I hadn’t got a plan for that.”',
              },
              {
                do: 'Ask who the other ticket was for.',
                so: '{a} looks at the tickets as if one of them might answer. “It was always for whoever asked that,” says {a}.',
              },
            ],
          },
          {
            name: 'wrong',
            on: 'help|hold|try|make|work|show me|how',
            recap: '{b} showed you how to hold it, and did not let go at once.',
            text: '“You’re holding it wrong,” says {b}, of whatever it is, and puts it right, and does not at once let go.\n\nIt would be a very ordinary thing, if either of you were breathing.',
          },
        ],
        [
          {
            name: 'kitchen',
            on: 'kitchen|listen|go in|home|door|eat|hungry|supper',
            recap: '{a} and {b} were arguing about you in the kitchen.',
            text: 'They are arguing about you in the kitchen, in whispers, which is how you know it is serious. {a} says you ought to be told. {b} says you ought to be given supper first.\n\nYou stand in the hall with your coat half on.',
            ask: [
              {
                do: 'Go in.',
                so: 'They stop. There is a cake on the table. It has been dropped, and repaired, with great love and no skill. “Supper first,” says {b} faintly.',
              },
              {
                do: 'Let the front door bang, as if you had only just come.',
                so: 'You bang it. “{{user}}!” cries {a}, in the voice of someone hiding a whole cake. You have never been so fond of two such terrible liars.',
              },
            ],
          },
          {
            name: 'clap',
            on: 'perform|sing|dance|play|speech|try|stage|everybody|show',
            recap: 'It went wrong in front of everyone, and {b} began to clap.',
            text: 'It goes wrong in front of everyone. Not a little wrong; the kind that gets a name.\n\nIn the silence somebody begins to clap. It is {b}, who is furious, and clapping, and glaring round the room until, one after the other, other people find that they are clapping too.',
          },
        ],
        [
          {
            recap: 'On the last evening {a} told you, without asking, that you could stay.',
            on: 'leave|go|stay|pack|home|goodbye|bye|last',
            text: 'The last evening. Everything is packed that can be packed.\n\n“You could stay,” says {a} to the window. “I’m not asking. I’m only describing a thing that a person could do.”',
            ask: [
              {
                do: 'Unpack the kettle.',
                so: 'You take out the kettle. You fill it. It is the longest speech of your life.',
                ending: 0,
              },
              {
                do: 'Go, and ask them to write.',
                so: '“Every week,” says {a}. “I’ve got terrible handwriting. You’ll have to come back and ask what it says.”',
                ending: 1,
              },
            ],
          },
        ],
      ],
      endings: [
        {
          type: 'happy',
          title: 'The Kettle',
          text: 'It boils. Nobody has moved. {b} comes in to say that the taxi is here, looks at the kettle, looks at the two of you, and goes out again to pay the man for his trouble.',
          epilogue: 'The boxes stay in the hall for a year. You get quite good at stepping over them.',
        },
        {
          type: 'bittersweet',
          title: 'Terrible Handwriting',
          text: 'The train takes the bend slowly. They are both on the platform, waving at entirely the wrong window, and you let them.',
          epilogue: 'There are two hundred and six letters. You can read about half. You know the other half by heart.',
        },
      ],
    },
  },
];
