/*
 * Holds one complete interactive romance as a single constant: nothing is computed here, and the
 * type-only import is erased on compilation, so the module exports plain data. The story runs
 * through three acts. The first two each pair a named scene with a second one that lists that name
 * in `after`, and the third is a lone concert scene whose two choices carry an `ending` number.
 * Around that path stand the replies of the cast and the cellist, keyed by what might be said to
 * them, and shared hall texts for looking, waiting and handling things.
 */
import type { Story } from '../../story';

/**
 * Several parts are tied by value, so change them together. `ending: 0` and `ending: 1` follow
 * array order in `endings`: “Say it.” leads to the thrown baton, “Let him go first.” to the jacket
 * speech, and swapping the array swaps the outcomes. `after: ['supper']` must match a scene's
 * `name` letter for letter. Keys hold alternatives split by `|`, some joining words with `&`, in
 * lower case with curly apostrophes; a straight one makes a different string. In `moments`,
 * `{Who}` opens a sentence and `{who}` falls inside one. Petra's figures agree too: fifty-eight
 * less eleven gives her forty-seven years of waiting.
 */
export const secondViolinStory: Story = {
  slug: 'second-violin',
  by: 'saltlamp',
  category: 'romance',
  alsoIn: ['drama', 'sliceOfLife'],
  title: 'Salt on the Second Violin',
  summary:
    'First desk, second chair. You have shared a music stand with Julian Reyes for three years, and never once a bar line.',
  plot: 'The Halvard Philharmonic has nine concerts left and no money. The conductor has chosen a piece that has not been played for sixty years, because the last two people who tried it stopped speaking.\n\nIt is a duet. It is written for one violin with four hands. You are sharing it with the man who has turned your pages too early since the day he got the chair you wanted.',
  opening: [
    '“You’re flat,” says Julian Reyes, not moving his lips.\n\n“You’re *early*,” you tell him, not moving yours.\n\nPetra Voss brings down her stick on the rail. Eighty musicians become furniture.\n\n“Good,” says Petra. “You hate each other. I could hear it from the car park. I’ve been looking for that sound all season.” And she drops a score on your stand, so old that it sighs.\n\nThere is one part. There is one violin. On the cover, in brown ink, somebody has written: *Not to be attempted by friends.*',
  ],
  tags: ['Rivals to Lovers', 'Orchestra', 'Workplace', 'Slow Burn'],
  audience: 'female',
  age: 27,
  fame: 74,
  cast: [
    {
      key: 'julian',
      name: 'Julian Reyes',
      alias: 'julian|violinist|rival',
      summary: 'Leader of the Halvard. Plays as if someone were listening at the door.',
      about:
        'Thirty-three, black hair that will not lie down, a bruise under the jaw where the violin lives. Sarcastic until the first bar and helpless after it. He turned your page early once, on purpose. Since then he has not been able to stop.',
      voice: 'lampblack',
      page: {
        meet: 'For three years you have shared a music stand, and never once a bar line. He takes the outside; you turn the page. He is unbearable until the first bar, and from then on he can’t help himself, and neither of you ever mentions it.\n\nOnce he turned your page early, on purpose, to see what you’d do. You went on playing. He has not been able to stop since.',
        wants: 'one bar where nobody’s listening to whether it’s good. Nobody but you.',
        but: 'he has said it all, very clearly, in the second movement, and is waiting for you to bring it up.',
        sounds: 'sarcasm, tuned a shade flat.',
        says: 'You came in early. Do not apologise. So did I.',
      },
      outfits: {
        boat: 'His father’s boat, his father’s jersey. He plays on deck. It keeps off the gulls.',
        rehearsal: 'Ten in the morning, no audience. He has slept on the score again, and has a crotchet on his cheek.',
      },
      does: [
        'Julian rosins a bow that is white with it already.',
        'Julian’s left hand is playing something on his own sleeve.',
        'Julian leans over and turns your page. Early.',
      ],
      knows: {
        'am i flat|i’m not flat|not flat|was i flat':
          '“By a hair,” says Julian. “Nobody else would hear it.” He seems to think that this is an insult, and then not to be sure.',
        'i’m not early|you’re early|why&early':
          '“I’m not early,” says Julian. “I’m *ready*. It only looks early from where you sit.”',
        'hate|hates|dislike|enemy|enemies|problem with':
          '“I don’t *hate* you,” says Julian, quite shocked. “I dislike you very carefully, every day, at ten. It’s the best part of my—” He turns a page. It is the wrong page.',
        'together|duet|one violin|four hands|how do we':
          '“You hold it, and I play it,” says Julian. “Or I hold it, and you do. Either way it’s going to be *unbearable*.”',
        'score|cover|friends|not to be attempted':
          '“*Not to be attempted by friends*,” reads Julian. “Well. That’s us safe.”',
        'page|pages|early|turn':
          '“You breathe in before the turn,” says Julian to the score. “I hear it. I can’t— it’s very *loud*, all right? It’s like being told to jump.”',
        'father|family|home|taught':
          '“My father taught me on a fishing boat,” says Julian. “If I played badly he said the fish would leave. I was nine. I thought that was how fish *worked*.”',
        'chair|leader|job|audition':
          '“You played better than me that day,” says Julian. He has clearly had it ready for three years. “I had a good jacket.”',
      },
      asked: {
        who: '“Three years,” says Julian. “Three years at one stand, and you’re asking me *now*?” He tucks in his chin. “Reyes. First chair. You take your tea black, and you hum in the rests.”',
        here: '“They’re going to close us,” says Julian, “and Petra thinks that people will pay to watch you and me not murder one another. I’d buy a ticket. I’d want an *aisle*.”',
        plan: '“From the top,” says Julian. “And this time I thought that we might try listening.”',
        truth:
          'He loosens his bow, and tightens it, and loosens it. “I turn early,” says Julian, “because you look up when I do.”',
        why: '“There’s a bar in the slow movement,” says Julian, “where I’ve nothing to play, and you have. That’s all. That’s why I stayed for the other four hundred.”',
        unless:
          '“Then I play it alone,” says Julian, “and it’s a man on a stage with half an instrument. I’ve had *reviews* like that.”',
        fear: '“You’re never flat when you’re frightened,” says Julian. “I’ve noticed. It’s when you’re happy that you go *all over the place*.” He holds out his little finger, under the stand, where nobody can see.',
        rest: 'Half his sandwich has been on your side of the stand since the interval. It always is. It has simply never before occurred to you that he does not *like* egg.',
        love: 'Julian turns the page. It is the last page. He turns it back. “You’ve made me *late*,” says Julian, in real alarm.',
        age: '“Thirty-three,” says Julian. “The violin’s two hundred and eleven. We don’t discuss it.”',
        well: '“I’m *tuned*,” says Julian. And, after eight bars’ rest: “I didn’t sleep. You?”',
        want: '“One bar,” says Julian, “where nobody’s listening to whether it’s good.” He looks at your hands. “Nobody but you. You may as well. You do anyway.”',
        family:
          '“My father has a boat,” says Julian. “He’s got a recording of me in the wheelhouse. He tells people that it keeps off *gulls*.”',
        me: '“I know when you’ve had a bad day by your *up-bows*,” says Julian. “That’s not friendship. That’s only three years.”',
        know: '“I sit next to you,” says Julian. “You’re extremely loud when you *count*.”',
        boss: '“Petra,” says Julian. “She’s got the stick. I’ve only got the *chair*.”',
        worst: '“We might be good,” says Julian. He finds something to do to a *peg*.',
        gain: '“Half a violin,” says Julian. “I’d ask for the half with the *strings*.”',
        others: '“There are eighty of us in this orchestra,” says Julian, “and seventy-eight have money *on* it.”',
        came: '“My mother wanted a pianist,” says Julian. “We’d a very narrow *staircase*.”',
        rules: '“You count, I breathe, and neither of us *looks*,” says Julian. He has looked.',
        stuck: '“We’re attached to the same violin,” says Julian. “You’d have to leave *in step*.”',
        trust: '“Not me,” says Julian. “I turn *pages*.”',
        mind: '“Bar nine,” says Julian. It is a rest.',
      },
      says: {
        refuse: ['“There you are,” says Julian, almost fondly. “I was worried.”'],
        kind: ['Julian plays a wrong note. It is the first you have ever heard from him. The cellos turn round.'],
        threat: ['“Mind the bow,” says Julian. “I’m replaceable.”'],
        speech: ['He says nothing, but puts a small pencil cross in the margin, as one does beside the good bits.'],
      },
    },
    {
      key: 'petra',
      name: 'Petra Voss',
      alias: 'conductor',
      summary: 'Conductor. Seventy-one performances of this piece in her head, none out loud.',
      about: 'Fifty-eight, white crop, black coat. She was one of the last two.',
      voice: 'flint',
      page: {
        meet: 'She has conducted this piece seventy-one times, in her head, in the bath. Never out loud. The last two people who tried to finish it were very good, and in love, and one of them was Petra Voss.',
        wants: 'the last page. She has wanted it for forty-seven years. She can wait until you’re in tune.',
        but: 'she would rather that it were never played than played by people who are only careful.',
        sounds: 'a baton, not coming down yet.',
      },
      does: ['Petra beats time on nothing, with one finger.'],
      knows: {
        'why&play|why do we|why this piece|have to play':
          '“It’s the only thing we own that isn’t mortgaged,” says Petra.',
        'own violin|two violins|another violin|second violin':
          '“There’s only the one,” says Petra. “That’s what the piece is *about*.”',
        'in love|lovers|love each other|were they a couple':
          '“They did the washing-up together,” says Petra. “I’ve never heard anything like it since.”',
        'what was the other reason|other reason':
          '“The kettle takes four minutes,” says Petra. “They’d be gone an hour.”',
        'if we fail|if it goes wrong|if we can’t': '“Then it’s a car park a week sooner,” says Petra.',
        'why us|why me|why him|why&julian':
          '“Because you listen to each other,” says Petra. “You do it to find *fault*. I don’t mind what it’s for.”',
        'who&wrote|composer|who composed':
          '“Nobody signed it,” says Petra. “There are two handwritings. They argue about the key.”',
        'no money|closing|close the hall|save the hall|nine concerts':
          '“Nine concerts,” says Petra, “and then it’s a car park. It’s got the echo for it.”',
        'cactus|rather play|not play|don’t want to play|refuse':
          '“I’d thought of a cactus,” says Petra. “It wouldn’t have *minded* him enough.” She taps the score. “From the top.”',
        'last|two|before|sixty|who played|piece':
          '“I was eleven,” says Petra. “My mother and my aunt. They got to the last page.” She shuts the score. “They never told anyone what it *said*.”',
      },
      asked: {
        who: '“Voss,” says Petra. “I wave a stick, and you all pretend to look.”',
        age: '“Fifty-eight,” says Petra. “In conductors that’s nearly *walking*.”',
        well: '“I’m early,” says Petra. “It’s what I have instead of nerves.”',
        want: '“The last page,” says Petra. “I’ve wanted it for forty-seven years. I can wait until you’re in *tune*.”',
      },
      says: {
        speech: ['“From the top,” says Petra. It is what she says instead of most things.'],
      },
    },
  ],
  storyContent: {
    air: [
      'The radiator comes in on the off-beat.',
      'Far down in the building someone is practising a scale, and failing it kindly.',
      'Dust goes up through the stage lights, taking its time.',
      'A door bangs in the circle. There is nobody in the circle.',
    ],
    finds: [
      'There are two sets of fingerings in the old part, in two inks. On the fourth page they start finishing each other’s slurs.',
      'Somebody has cried on bar ninety. Somebody else has drawn a little boat round the stain.',
    ],
    things: {
      'violin|bow|strings|string|neck':
        'You pick it up. It has a warm place on each side, a hand’s breadth apart. They have been there for sixty years.',
      'score|part|page|pages|music|stand|notes':
        'There is a coffee ring on page three, and on page four another, overlapping it. Somebody has drawn a moustache on a crotchet.',
      'chair|seat|sit':
        'It is a good chair. It is half an inch higher than his. You have never mentioned it. Neither, you now see, has he.',
      'coat|cold|heating|gloves|scarf|snow':
        'Your scarf has been put on the radiator. It is dry, and folded. He is looking very hard at the ceiling.',
      'coffee|tea|drink|eat|biscuit':
        'There are two coffees on the piano. One has your name on it, spelled right, and crossed out, and *2nd violin* put instead.',
      'piano|trumpet|orchestra|cello|stage':
        'The cellos are laying bets. You look at the book. You are at eleven to one; so is *murder*.',
      'door|hall|seat nine|circle|audience':
        'Up in the circle a seat goes down by itself, as a seat does when it has been told that the second half is better.',
      'phone|call|chicago|job':
        'You look at your phone. Somebody has set it to ring with your own solo. He says that he was *testing* it.',
    },
    stock: {
      closing: [
        'The radiator comes in early. For once it is not Julian.',
        'You are both breathing on the beat. Neither of you is going to stop first.',
        'Eighty musicians turn a page that is not there.',
        'There is rosin on your sleeve. It is his.',
        '“From the *top*,” says Petra, to no one.',
        'The page lies open. He has his hand on the corner of it, and is waiting for you.',
        'Somewhere an oboe gives an A, and it is very nearly true.',
        'You notice that you have stopped being flat.',
        'The score sighs. It has been through this before.',
      ],
    },
    moments: {
      given: [
        '{Who} counts four before saying “Thank you”. It comes in slightly flat.',
        '“You’ve never given me anything but the wrong tempo,” says {who}, and keeps it.',
      ],
      held: [
        'It lasts two beats longer than it would have been written.',
        '“That isn’t marked in my part,” says {who}, and does not move.',
      ],
      hurt: [
        'In the silence you can hear a string somewhere going slowly out of tune.',
        '“*Subito*,” says {who}, rather short of breath. “One likes a bit of warning.”',
      ],
      taken: [
        'It comes with you as a borrowed pencil does. No orchestra has ever got one back.',
        '{Who} sees, and lets it go by, as one does with a small wrong note in the violas.',
      ],
      broken: [
        'The hall has an echo of two seconds. You would rather, this once, that it had none.',
        '{Who} looks at what is left as one looks back at a missed entry.',
      ],
      made: [
        '“Leave it there,” says {who}. “One can always do it once more, and spoil it.”',
        'It comes exactly on the beat. You had not meant it to.',
      ],
      eaten: [
        'It tastes of rosin. After a season or two everything does.',
        'It takes you four minutes. That is what one learns to do with an interval.',
      ],
      gone: [
        'The boards creak under you, on the off-beat.',
        '{Who} does not look round, and could say to an inch where you are.',
      ],
      rested: [
        'It is a rest like any other. You both count it.',
        'Nobody plays anything. It is surprising how much of music that is.',
      ],
      left: [
        'You get as far as the car park. Up there a window is lit, and somebody is playing your half, badly, with the wrong hand. You go back up.',
        'At the stage door you notice that you are walking in time, and that it is only half of the tune. You turn round for the other half.',
      ],
      needed: [
        '“Not that,” says {who}. “We can do without the heating. We can’t do without that.”',
        'You very nearly do. Then you hear the bar where it would be missing, and let it be.',
      ],
      kind: [
        '“Would you say that again?” says {who}. “I was listening to how, and I missed what.”',
        '{Who} turns to the music, which is upside down, and studies it for some time.',
      ],
      rude: [
        '“That was perfectly in tune,” says {who}, after a moment. “I’d sooner it hadn’t been.”',
        '{Who} says nothing for four bars. You hear every one of them.',
      ],
      refused: [
        '“All right,” says {who}. “I’d sooner have a clean no than a late yes.”',
        '{Who} nods, and pencils it in, lightly, so that it can be rubbed out.',
      ],
      told: [
        '{Who} listens to that with closed eyes, as one does to a slow movement.',
        '“Go on,” says {who}. “You stopped on the note before the last.”',
        '{Who} does not answer at once. It is the kind of pause that has been listened into.',
      ],
    },
    recap: 'Petra Voss gave you and Julian Reyes, who cannot stand each other, one violin and a duet for four hands.',
    others: [
      {
        name: 'The cellist behind you',
        called: 'the cellist',
        alias: 'cellist|cello|cellos|orchestra|musicians',
        knows: {
          'bet|betting|odds|money': '“It’s you, or murder,” says the cellist. “Murder’s the favourite.”',
        },
        asked: {
          who: '“Third cello,” says the cellist. “I hold the *money*.”',
          well: '“I’ve got you two at eleven to one,” says the cellist, “so I’m a bit tense.”',
        },
      },
    ],
    acts: [
      [
        {
          name: 'four-hands',
          on: 'play|violin|start|hold|try|begin|ok|yes|together|music|score|no|read|how',
          recap: 'You held the neck and Julian the bow, and you tried to play at arm’s length.',
          text: 'This is how it works. You hold the neck, and he holds the bow.\n\nThat is all. Your left hand, his right arm, and the violin between you under both your chins like a secret. You cannot do it at arm’s length. You try. You both try very hard.\n\n“I can feel you *thinking*,” says Julian, two inches from your ear.',
          things: {
            'bow|shut up|thinking|close|chin':
              '“You’re breathing on the *off*-beat,” says Julian. You are not breathing at all.',
            'neck|hold|string|play':
              'You put down a finger. He draws the bow. It is one note. Neither of you has ever in your life made a sound like it, and you both look round to see who did.',
          },
          ask: [
            {
              do: 'Tell him to shut up and bow.',
              on: 'shut up|bow|shush|shh|be quiet|stop talking|stop thinking|less talking|just play|play already|get on with it|move your arm|don’t talk|hush|zip it|draw the bow',
              so: 'He draws one long open string. It goes through the wood, and through your jaw, and straight down the back of your knees. Nobody thinks anything, for quite some time.',
            },
            {
              do: 'Close your eyes and count him in.',
              on: 'count|count in|close eyes|shut eyes|eyes closed|one two three|two three four|on three|on my count|breathe in|breathe together|take a breath|follow my breath|give him the beat|ready go',
              so: '“Two, three,” you say, and breathe. He comes in exactly on the breath, like a man who has been listening to it for three years.',
            },
          ],
          otherwise:
            'In the end you get through eight bars, each of you waiting politely for the other. It sounds like two people in a doorway.',
        },
        {
          name: 'cold',
          after: ['four-hands'],
          on: 'practise|again|cold|wrong|stage|week|alone|coat',
          recap: 'The heating failed, and Julian warmed your hand, as a professional courtesy.',
          text: 'It goes wrong for a week. It goes wrong like a staircase.\n\nOn Thursday the heating fails. You are alone on the big stage in your coats, and he is blowing on his fingers, and then, without discussing it, he takes your left hand and blows on that.\n\n“It’s a *professional* courtesy,” says Julian, to your knuckles.',
          things: {
            'hand|hands|warm|knuckles|kiss|courtesy':
              '“It’s purely a matter of *circulation*,” says Julian. He has had hold of it for four minutes.',
            'coat|heating|cold|scarf':
              'You open your coat. It is a big coat. “That’s not in the *union rules*,” says Julian, from inside it.',
          },
        },
      ],
      [
        {
          name: 'supper',
          on: 'petra|mother|aunt|why|listen|page nine|story|who',
          recap: 'Petra heard page nine, and told you that her mother and the other one used to stop there.',
          text: 'Petra comes in with snow on her shoulders, and hears the end of page nine.\n\nYou have not seen her sit down before. She does it in the front row, like an audience.\n\n“That’s where they used to stop for supper,” she says. “There were only ever two reasons for stopping there. I was sent to bed for the other one.”',
          things: {
            'mother|aunt|bed|reason':
              '“They’d stop there,” says Petra. “I’d hear the kettle. Then I wouldn’t hear anything at all for an hour, and then they’d play it *properly*.”',
          },
          ask: [
            {
              do: 'Look at Julian.',
              on: 'look julian|look at him|glance julian|glance at him|turn to julian|catch his eye|see his face|smile julian|smile at him|wink julian|watch julian|blush|raise eyebrow|what does julian think|see how he takes it',
              so: 'He is already looking. He has the expression of a man who has turned two pages at once.',
            },
            {
              do: 'Ask what happened to them.',
              on: 'what happened|what became of them|where are they now|are they alive|still alive|did they die|why did they stop|why stop speaking|how did it end|did they stay together|did they break up|did they ever finish|what went wrong|tell me about them|what happened to your mother|what happened to your aunt',
              so: '“The war,” says Petra, “and then my aunt got a chair in Chicago, and was too proud to write. And my mother was too proud to write.” She brushes off the snow. “They had beautiful handwriting, both.”',
            },
          ],
          otherwise:
            'Petra gets up, and brushes the snow off the seat as though it had been somebody’s. “From page *ten*,” she says.',
        },
        {
          name: 'chicago',
          after: ['supper'],
          on: 'chicago|job|phone|chair|leave|call',
          recap: 'Chicago offered you a chair of your own, and Julian turned down every page where you breathe.',
          text: 'Chicago telephones. Of course it does. There is a chair, a real one, and they want *you*, and they want you on Monday.\n\nJulian congratulates you so well that the whole section applauds. It is only when you open your case that evening that you find your part, with every page turned down at the corner: not early, not once, all the way through, exactly where you breathe.',
          things: {
            'fold|did you fold|who folded|who did this|why did you do this':
              '“They came like that,” says Julian. There is a paper cut on every one of his fingers.',
            'accept|take the job|say yes|i’ll go|go to chicago':
              'You say yes to the telephone. It is very pleased. You go on holding it after it has rung off, because nobody has written down what comes next.',
            'decline|turn it down|refuse|say no|i’m staying|stay here':
              '“They’ll hold it until Monday,” says the telephone kindly. It has heard people be brave before.',
            'julian|stay|go|congratulate|pages|corner':
              'You turn them, one by one. He must have listened to you breathe for three years to know where they go. He has put the last one in pencil, in case you should want to rub it out.',
          },
        },
      ],
      [
        {
          on: 'concert|play|last|julian|tonight|perform',
          recap: 'At the last concert you and Julian came to the last page, and on it stood only: *Say it.*',
          text: 'The last concert. Every seat is taken; people have come to see the building one more time. You stand in one pool of light with your chin against his, and play the thing, and play it, and then there is only the last page.\n\nThere are no notes on it. There is a stave, quite empty, and under it in two different inks: *Say it.*\n\nNine hundred people hold their breath. So does he.',
          things: {
            'written|what does it say|read it|read the page|empty page':
              'There are two inks, and two hands. They have both pressed rather hard on the *it*.',
            'play a note|play something|keep playing|play on':
              'You draw one note, very softly. It goes up at the end. Nine hundred people wait to hear who will answer it.',
            'julian|look|breathe|scared': 'You can feel his heart through the wood. It has come in early.',
            'petra|audience|people|wait':
              'In the front row there is an empty seat on either side of Petra Voss. She has put a programme on each of them.',
          },
          ask: [
            {
              do: 'Say it.',
              on: 'love|i love you|love you julian|say it|tell him|say three words|tell him how i feel|i’m in love|confess|kiss him|kiss julian|i adore you|shout that i love him|whisper three words|whisper i love you|i do|stay with me|marry me|i want you|i want you not chicago|i choose you|it’s you|it was always you',
              so: 'You say it. It is only three words and you are dreadfully flat.',
              ending: 0,
            },
            {
              do: 'Let him go first.',
              on: 'him first|you first|after you|let him|let julian|wait for him|wait for julian|he should say it|you say it|your turn|say nothing|stay silent|hold my breath|don’t turn page|give him time|nod at him',
              so: 'You breathe in, and you do not turn the page.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Not to Be Attempted by Friends',
        text: '“You’re *early*,” whispers Julian. His eyes are full. “You’re early, I had a whole—” and the rest is lost, because Petra Voss, in front of everybody, has thrown her stick into the air.',
        epilogue: 'Chicago takes you both. It says so in the contract: one chair, four hands.',
      },
      {
        type: 'happy',
        title: 'After Letter F',
        text: '“I had a good jacket,” says Julian Reyes, to nine hundred people. “That’s all it was. You were better. You’ve been better every night for three years, and I turned your pages so I’d have a reason to lean over.”\n\nIt is not, strictly, three words. Nobody asks for their money back.',
        epilogue: 'They save the hall. It is the jacket that hangs in the foyer.',
      },
    ],
  },
};
