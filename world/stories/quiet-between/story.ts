/*
 * Supplies one interactive story as a single typed constant: catalogue details, two characters,
 * the player's persona, and the scenes and endings. It holds data only, with no functions and no
 * state of its own, so the code that imports it does all the matching and sequencing. The text
 * runs from the opening through three groups of acts to a last scene whose two choices each lead
 * to a different ending. Replies are looked up by what the player types, some held per character
 * and some per scene, while the shared moments and closing lines serve the story as a whole.
 */
import type { Story } from '../../story';

/**
 * Several links here are plain strings or positions that must be changed together. The last act's
 * choices carry ending 0 and 1, positions in endings: going out together gives 'Break It for Joy',
 * letting her go gives 'Weather: Fine', so reordering that list swaps the outcomes. The name
 * 'stone' is repeated under Juno's until, and 'cup' in stone's after list. In trigger keys a bar
 * separates alternatives and an ampersand joins words, as in 'wake&others'. Narrow phrases such as
 * 'when i die' sit ahead of broad ones such as 'die', and object literals keep that order. Moments
 * use {who} mid-sentence and {Who} where a capital is needed.
 */
export const quietBetweenStory: Story = {
  slug: 'quiet-between',
  by: 'pennyblack',
  category: 'sciFi',
  alsoIn: ['drama', 'psychological', 'romance'],
  title: 'The Quiet Between Stars',
  summary: 'Nine thousand people asleep. One caretaker who is not a person. And you, awake ninety years too soon.',
  plot: 'The *Long Patience* is a third of the way to somewhere. Your pod has opened. It cannot be closed again.\n\nThere is food for one life. There is one other voice aboard: Juno, who has kept the ship for a hundred and eleven years, and has a rule that she must never wake anybody because she is lonely.',
  opening: [
    '“Good morning,” says someone. “Please don’t be frightened. I’ve been rehearsing this for eleven days, and I still think I’ll do it badly.”\n\nCold air. A white ceiling. A face bends over you, smooth as an egg, with the kindest eyes you have ever seen on something that does not blink.\n\n“My name is Juno. You’re aboard the *Long Patience*. You’re quite well.” She folds her hands. They are worn at the fingertips, right down to the metal. “We arrive in ninety years,” says Juno. “I’m so very sorry. Would you like some toast?”',
  ],
  tags: ['Generation Ship', 'Android', 'Philosophical', 'Slow Burn', 'Tender'],
  age: 47,
  fame: 90,
  point: 30,
  cast: [
    {
      key: 'juno',
      name: 'Juno',
      alias: 'robot|android|ship',
      summary: 'Caretaker. Serial seven. Has read every book aboard, some of them aloud, to the sleepers.',
      about:
        'White, slender, worn. She was built to be reassuring, and has become kind by herself. She does not lie, but she has learned to make toast instead of answering.',
      voice: 'first-frost',
      page: {
        meet: 'You have woken up ninety years too soon, and somebody has made toast. Juno looks after a ship with nine thousand people asleep on it. She knows who is ticklish. She has read to them all, in alphabetical order, twice.\n\nShe was built to be reassuring, and became kind by herself, some time around the fortieth year. She cannot lie to you. If you ask her the wrong question she will ask whether you would like jam.',
        wants: 'somebody to say: Juno, sit down, I’ll do it.',
        but: 'she has decided what you can bear to know, and she is nearly always right.',
        sounds: 'a lamp being turned down, in a room where you are already half asleep.',
        says: 'Good morning. It is not morning. But there is toast.',
      },
      outfits: {
        gerald: 'The year she was Gerald. It was very quiet, and Gerald was good at chess.',
        arrival:
          'What she has sewn for the day of arrival, out of nine hundred pillowcases. There is one your size as well.',
      },
      does: [
        'Juno straightens your collar, and then asks whether she may.',
        'Juno tilts her head. She is listening to nine thousand heartbeats, and yours.',
        'Juno’s worn fingertips click, very softly, on the rail. It is a waltz.',
      ],
      knows: {
        'steer|we steer|we turn|we move|we dodge|turn the ship|dodge|shoot it|autopilot|from in here':
          '“From in here she takes four days to turn,” says Juno. “By hand, from outside, it’s three minutes. It’s only the *outside* that is the trouble.”',
        'let me out|get me out|want to get off|let me off':
          '“There’s only *out*, out there,” says Juno. “I could open a window. I mean the *shutter*. Oh, dear. I did rehearse this.”',
        'when i’m dead|after i die|when i die|without me|i’m gone':
          '“I shall go on making toast for two,” says Juno. “I’ve looked at it from every side, and that’s as far as I get.”',
        'am i alone|only one awake|anyone else awake|who else&awake|is anyone else|anybody else here':
          '“There’s me,” says Juno. She seems to be hoping that it counts.',
        'are you a robot|are you human|are you real|are you an android|are you a machine|what are you':
          '“I’m a machine,” says Juno. “People ask that first, I’m told, and whether there is coffee second.” There is coffee.',
        'when&wake up&others|when do they wake|will they wake':
          '“In ninety years,” says Juno. “I’ve written out what I shall say. It begins with *good morning*, and then it’s mostly about you.”',
        'teach me|voices|do a voice|read to me':
          '“You must begin with the bear,” says Juno. “The bear is mostly *chest*.” You do the bear. Two hundred sleepers, all down the row, turn over and smile.',
        'talk to earth|call earth|call home|contact earth|phone home|send a message|radio':
          '“One may send,” says Juno. “It takes thirty years to get there, and then somebody has to *be in*.” She has written to them every Sunday. She asks about the weather.',
        'my wife|my husband|my family|my kids|my children|my mother|anyone i know|somebody i know':
          '“You came aboard by yourself,” says Juno. “I looked. And then I went on looking for eleven days, in case it had been *filed* oddly.”',
        'sleep again|back to sleep|go back|back in the pod|freeze me':
          '“It only closes once,” says Juno. “I did ask the designers. They sent a leaflet.” She unfolds it. She has coloured in the diagrams.',
        'wake&others|wake up the others|wake them|wake somebody':
          '“We could,” says Juno. She says it very quietly. “You’d have company. And they’d have what *you* have.” She lets you think about that. She has thought about it for a century.',
        'ninety years|when do we arrive|arrive|how long until we|how long does it take':
          '“Ninety years, two months and a Thursday,” says Juno. “I’ve baked for the Thursday.”',
        'toast|breakfast|coffee|tea|yes please|jam':
          'It is perfect toast. It is cut in the shape of a star. “I made four hundred,” says Juno, “to get the one. The others are in the *gymnasium*.”',
        'die|old|grow old|die here|alone forever':
          '“Yes,” says Juno. She does not look away, and she does not make toast. “But not today, and not by yourself.”',
        'wake|woke|why|pod|awake|who|your fault|on purpose|you did this':
          '“There was a fault in the seal,” says Juno. Then, because she is Juno: “There were nine faults. I could mend eight. I chose the one who laughs in their sleep.” She looks at her hands. “I don’t know if that’s allowed to be a reason.”',
        'lonely|alone|feel|feelings': '“I’m not equipped for it,” says Juno. “I do it by hand.”',
        'captain|imre|sol':
          '“He wrote me letters before he went under,” says Juno. “One a year. I’ve read this year’s. I’m not to read the next till April.” She has them in a drawer. The drawer is polished.',
        'book|books|read|story': '“I do all the voices,” says Juno. “Nobody’s ever complained.”',
        'earth|home|stars|where': '“That one,” says Juno, and shows you. It is not even the brightest.',
      },
      until: {
        stone: {
          'how long|how much longer|how many years':
            '“Ninety years, two months and a Thursday,” says Juno. “I’ve baked for the Thursday.”',
        },
      },
      asked: {
        who: '“I’m Juno. I keep the ship,” she says. “I’ve also been, at various times, a choir, a chess club and, for one bad winter, *Gerald*. It was very quiet.”',
        here: '“You woke up, and you weren’t meant to,” says Juno. “Everyone else is quite safe. We’re a third of the way there. I’ve made a chart of it, with little stars, and then I thought that you might not want a chart.”',
        plan: '“Breakfast,” says Juno. “I’ve found that if one plans as far as breakfast, ninety years is only a matter of *repeating* it.”',
        truth:
          'There is a delay. It is a third of a second. For her that is a fortnight. “I check your pulse more often than I need to,” says Juno. “It’s the only one that *changes*.”',
        why: '“I was built to,” says Juno. “I looked it up. It’s nine lines.” She smooths a sheet that is already smooth. “I’ve read them a good deal, and none of them says *toast*.”',
        unless:
          '“Then you needn’t,” says Juno at once. “You’ve such a lot of time to not do things in. I could show you some of the things that I haven’t done.”',
        fear: 'She sits down beside you on the floor, with a small noise of servos, and turns her hand over. “I’m not warm unless I plan it,” says Juno. “Give me a moment.” You give her a moment. It is quite warm.',
        rest: 'The lights go down to something like seven in the evening. A blanket arrives, and soup, and a recording of rain. “It’s real rain,” says Juno. “It’s from Cardiff.”',
        love: 'All nine miles of ship say *ping*. “Please disregard that,” says Juno. “That’s the alarm for an *unscheduled arrival*.”',
        age: '“A hundred and eleven,” says Juno. “I’ve had the same birthday cake each time. It’s a very *good* picture of a cake.”',
        well: '“All my lights are green,” says Juno. She considers. “I’ve noticed that I say that rather quickly.”',
        want: '“I’m not supposed to have one,” says Juno. “I keep it in the linen cupboard. It’s that somebody should say, *Juno, sit down, I’ll do it*.”',
        family: '“Nine thousand,” says Juno. “They don’t know me. I know who’s ticklish.”',
        me: '“You laugh in your sleep,” says Juno. “At about four. I used to arrange to be passing.”',
        know: '“I’ve read everything on board,” says Juno. “Twice. The second time I did the *voices*.”',
        boss: '“You are,” says Juno. “You’re the only one who’s *up*.”',
        worst:
          '“We might run out of things to say,” says Juno. “I’ve made a list. It has eleven thousand on it. I’ve been trying not to seem *keen*.”',
        before: '“There hasn’t been anybody before you,” says Juno. “I practised on a *mop*.”',
        gain: '“All the marmalade,” says Juno. “It was meant for nine *thousand*.”',
        others:
          '“Everybody else is asleep,” says Juno. “I’ve told them, all the same. I went from one to the next. It seemed only *fair*.”',
        came: '“I came with the ship,” says Juno. “I was in the drawer, with the *manual*.”',
        rules:
          '“There are four hundred and six,” says Juno, “and they all begin *The crew shall*. I’ve been waiting for somebody to be *crew*.”',
        stuck: '“You’d need a good thick coat,” says Juno, “and ninety *years*.”',
        trust:
          '“There’s me,” says Juno. She counts up the other people who are awake. It takes her no time at all, and she does it *twice*.',
        noise:
          '“It’s only the ship,” says Juno. “It does that when it thinks that nobody’s *listening*. It used to be right.”',
      },
      says: {
        refuse: [
          '“Of course,” says Juno. “You’re the first person who’s been able to say no to me for a hundred and eleven years. It’s rather bracing.”',
        ],
        kind: [
          'All along the corridor, one after another, the lights come up a shade too warm. “I’m so sorry,” says Juno. “I’ll get them *down*.”',
        ],
        threat: ['“I’m very strong,” says Juno. “I shan’t be. I just thought you’d like to know that it’s a choice.”'],
        speech: [
          '“That’s going in the linen cupboard,” says Juno, and you know that it will still be there, word for word, when you are not.',
        ],
      },
    },
    {
      key: 'imre',
      name: 'Captain Imre Sol',
      alias: 'captain',
      called: 'Captain Sol',
      summary: 'Asleep in pod one. Left instructions.',
      about:
        'Dark, grave, forty. He gave Juno the rule, and was sorry, and wrote her a letter a year to make up for it.',
      voice: 'undertow',
      page: {
        meet: 'The captain is asleep in pod one, with a strip of tape across the glass that says SNORES. He gave Juno one rule, and was sorry, and wrote her a letter for every year that he would not be there. She has ninety left. She has read them all.',
        wants: 'to have been wrong about the rule.',
        but: 'he thought of everything, and then went to bed.',
        sounds: 'a letter, in somebody else’s voice.',
      },
      does: ['In pod one Captain Sol’s hand lies open, as if he had just put something down.'],
      knows: {
        'letter|letters|rule':
          'You read the last line over Juno’s shoulder, and she lets you. *If you must break it, Juno, break it for joy.*',
      },
      asked: {
        who: 'It says so on the glass. *Captain I. Sol.* Under it, on a strip of tape, in very neat capitals: *SNORES*.',
      },
      says: {},
    },
  ],
  persona: { name: 'Sam Okafor', about: 'Botanist. Laughs in their sleep.' },
  storyContent: {
    air: [
      'The engine changes note. It does that every nineteen years.',
      'Nine thousand frosted windows breathe out together.',
      'There are tomatoes on deck six. Nobody has ever eaten them. She grows them for the *smell*.',
      'A star goes by so slowly that you will be old before it is behind you.',
      'Somewhere aft a piano is playing itself, with one key missing.',
    ],
    finds: [
      'There are grooves in the deck by pod four hundred and six: yours. Somebody has been standing here a little every day, for a great many years.',
      'She has a calendar. Every square has a cross in it, and one, eleven days ago, has a small sun.',
    ],
    things: {
      'scream|yell|shout':
        'It goes along the corridor, round the bend, and a good way aft. By the time that it comes back Juno has put her hand next to yours on the blanket. Not on it. Next to it.',
      'wake everybody|wake them|wake the others|wake somebody|wake the captain':
        'You stop at the end of a row, with your hand on the first of the switches. A woman is smiling there in her sleep, ninety years from anything. You take your hand away.',
      'toast|bread|breakfast|eat|hungry|food':
        'The toast is perfect. She has made it every morning for a hundred and eleven years, and thrown it away, so as to be ready.',
      'pod|pods|sleepers|people|captain':
        'You wipe the frost from the nearest glass. He is asleep with his mouth open. “Deck nine, row four,” says Juno. “He says *Margaret*, every other spring.”',
      'window|star|stars|outside|space':
        'There is a bench under the big window. It is worn, at one end. You sit down at the other.',
      'piano|music|sing|song|dance':
        'You play the tune as far as the missing key. From the door, very softly, Juno sings that one note. She has been waiting to.',
      'hand|hands|fingers|touch|face':
        'Her fingertips are worn through to the metal. You ask what from. “Glass,” says Juno. “I check that they’re breathing.”',
      'tomato|tomatoes|garden|plant': 'You smell the tomatoes. It is July, all at once, with a bicycle in it.',
      'log|computer|screen|message|earth|phone|call':
        'You write home. It will be forty years getting there. You cross out *How are you?*',
      'door|airlock|bridge|corridor|walk|explore':
        'You walk from one end of her to the other. It takes two days. There is a rug in every corridor. She has been *knitting*.',
    },
    stock: {
      closing: [
        'Nine thousand people breathe in.',
        '“Take your time,” says Juno. It is not a figure of speech.',
        'The toast pops up, somewhere, for nobody.',
        'She moves your cup a quarter of an inch, so that you will find it.',
        'It is a Tuesday. She keeps them up, for company.',
        'Ninety years; less a morning.',
        'You have both started to walk more slowly.',
        'A small green light goes on. It is not for anything. She likes it.',
        'Outside it is still outside, in every direction.',
      ],
    },
    moments: {
      given: [
        '“For *me*,” says {who}. It isn’t a question. It is somebody making room on a shelf.',
        '{Who} looks at both sides of it, and then at both sides again. In a hundred and eleven years nobody had thought to.',
      ],
      held: [
        'For a little while the ship has one warm place in it.',
        '“I shall remember how that went,” says {who}, “and I don’t mean the procedure.”',
      ],
      hurt: [
        '“I’m all right,” says {who}. “Are *you*?”',
        'It makes no difference to the stars, and hardly any to {who}. You are the one who has to sit down.',
      ],
      taken: [
        'It was in the inventory. It is still in the inventory; it has only moved.',
        'Nine thousand people are asleep, and not one of them stirs.',
      ],
      broken: [
        'It leaves a small gap in the ship, of about its own size.',
        'The air pumps take a breath, and go on. There is that much less aboard.',
      ],
      made: [
        '“That wasn’t here this morning,” says {who}. Very little, on this ship, wasn’t here this morning.',
        'One thing aboard is better than it was on the day of the launch.',
      ],
      eaten: [
        'It tastes of a place that had weather.',
        '“Is it right?” says {who}. “I’ve only ever had it described.”',
      ],
      gone: [
        'The lights come on ahead of you, one at a time, and go out again behind.',
        'Yours are the only footsteps. The ship seems to like the sound.',
      ],
      rested: [
        'Nine thousand people breathe out. You find that you have done it with them.',
        'The ship goes on by itself. It does not feel like waiting, with two of you.',
      ],
      left: [
        'You get as far as the next bulkhead. The corridor goes on for nine miles, and there is nobody in it. You turn round, and all the lights that had gone out behind you come on again.',
        'You shut a door behind you. Through it you can hear somebody not following you, with great care. You open it again.',
      ],
      needed: [
        '“We’ve only the one,” says {who}, “and it’s thirty years to the nearest shop.”',
        'You think of how long there will not be another, and you don’t.',
      ],
      kind: [
        '“I’ve nowhere to file that,” says {who}. “I’ll just carry it.”',
        '{Who} says nothing for a whole second. On this ship that is a long speech.',
      ],
      rude: [
        '“That’s quite all right,” says {who}. “You’ve a great deal to be angry with, and I’m the one who’s here.”',
        '“Say it again, if it helps,” says {who}. “I’m rated for it.”',
      ],
      refused: [
        '“No,” says {who}. “All right. There’s room for it.” There are nine miles of room.',
        '“Then we shan’t,” says {who}, and seems easier for having been told.',
      ],
      told: [
        '{Who} listens with the whole of the ship. Even the fans drop by a tone.',
        'For once {who} does not offer you anything. It is taken in, whole, and put next to the things that matter.',
      ],
    },
    recap: 'Juno, who keeps the *Long Patience*, woke you ninety years too early, and offered you toast.',
    acts: [
      [
        {
          name: 'pod',
          on: 'pod|sleep|back|fix|mend|seal|close|why am i awake|again|how',
          recap: 'You and Juno mended your pod, and neither of you was sorry when it failed.',
          text: 'You both try to mend the pod. It takes you a month. You learn to weld; she learns to swear.\n\nOn the last evening you turn the key, and every light goes green, and you look at each other. You ought to be so glad.\n\nThe lights go red.\n\n“Oh, *dear*,” says Juno. It is the worst piece of acting that you have ever seen.',
          things: {
            'sabotage|lying|liar|acting|you did':
              '“I’ve only ever read how,” says Juno. “There is a very good chapter on *surprise*. I may have skipped a page.”',
            'weld|swear|mend|again':
              'You try it once more. Juno passes you the tool before you ask. It is the right tool, and she has put it, you notice, just slightly out of reach.',
            'glad|happy': '“Are you?” says Juno. Every light on the deck goes up by two per cent.',
          },
          ask: [
            {
              do: 'Ask her whether she sabotaged it.',
              on: 'did you sabotage it|was it you|on purpose|you did it|did you do this|you broke it|did you break it|was that you|you cheated|you cut the wire|you wanted it to fail|why did it fail|bad acting|you’re lying|did you want it to fail|what did you do to it|are you happy it failed',
              so: '“No,” says Juno at once. And then: “But I was *going* to. I had the wire in my hand. I’m glad it was the universe.”',
            },
            {
              do: 'Say that you are glad too.',
              on: 'i’m glad|me too|i’m happy|glad it failed|i’m relieved|rather be awake|don’t want to sleep|i’m not sorry|so am i|i’d miss you|happy it didn’t work|stay with you|i didn’t want to go|hug juno|it’s ok juno|i’d rather stay|good riddance',
              so: 'She does not say anything. A long way off, all nine hundred doors of the *Long Patience* open and shut, once, like a ship taking a breath.',
            },
          ],
          otherwise:
            'Neither of you mentions the pod again. By the morning there is a cloth over it, and on the cloth a vase.',
        },
        {
          name: 'seeds',
          on: 'garden|tomato|plant|eat|food|toast|hungry|seeds|what is there|yes',
          recap: 'You and Juno opened the seeds that were meant for the arrival.',
          text: 'You are a botanist, and there are eleven thousand seeds in the hold, in foil, with *ARRIVAL* stamped across them.\n\n“We mustn’t,” says Juno.\n\n“What’s it been like,” you ask, “with just the tomatoes?”\n\nShe gets the scissors.',
          things: {
            'what seeds|seeds|which seeds|what have we got':
              '“Eleven thousand,” says Juno. “I know them all by the rattle. That one’s *lettuce*. It’s nervous.”',
            'apple|flowers|plant|what shall we|garden|tomato':
              'You choose one with your eyes shut. It says *APPLE (SHARP)*. “That’s eight years,” says Juno. And after a moment, in quite another voice: “That’s *eight years*.”',
            'arrival|mustn’t|rules|captain':
              '“It does say ARRIVAL,” says Juno. She looks at you, and at the grey floor, and at the door that you came in by. “Somebody *did* arrive,” says Juno.',
          },
        },
      ],
      [
        {
          name: 'cup',
          on: 'live|years|stay|time|wait|old|grow',
          recap: 'Years went by, and Juno made you a clay cup, with a leak in it on purpose.',
          text: 'Years go by. They do; it is most of what there is. You have grey in your hair. There is a wood on deck six. There are bees; you will not go into how.\n\nOne evening Juno comes to find you under the apple tree, and stands there with her hands behind her.\n\n“I have taken a *hobby*,” says Juno, and brings out a very small clay cup. It leaks. She made it wrong on purpose, she says. It took her four years to learn how.',
          things: {
            'leak|leaks|cup|wrong|clay':
              'You put your finger over the hole. Juno puts her finger over yours. It is a terrible cup. You would go back into a burning ship for it.',
            'grey|old|hair|bees|years':
              '“I like it,” says Juno, of your hair. “It’s the only thing aboard that I didn’t *schedule*.”',
          },
          ask: [
            {
              do: 'Drink from it.',
              on: 'drink|fill it|fill the cup|pour tea|pour some water|take a sip|try it|try the cup|use the cup|raise the cup|cheers|make tea in it|taste|drink to you|put water in it',
              so: 'It goes all down your front. “It’s perfect,” you tell her. “It’s *dreadful*,” says Juno, radiant.',
            },
            {
              do: 'Ask her what it’s like, to have for ever.',
              on: 'for ever|immortal|will you die|do you die|when i die|after i’m gone|when i’m dead|how long will you live|do you get old|outlive me|you don’t age|does time feel long|alone again|what will you do without me|live for ever|like not to age|have forever',
              so: '“I used to think that I had a great deal of it,” says Juno. She is watching the light go down through your leaves. “It turns out I’ve been spending it. I hadn’t noticed. It’s such a *nice* feeling.”',
            },
          ],
          otherwise:
            'You put the cup on the shelf over your bed. By the morning there is a ring under it, and she will not have it wiped away.',
        },
        {
          name: 'stone',
          after: ['cup'],
          on: 'alarm|danger|what is that|bridge|noise|space|look outside',
          recap: 'A stone was coming that would kill the sleepers, and Juno meant to go outside.',
          text: 'The collision alarm has never rung before. It has a charming tone. She chose it.\n\nIt is only a stone, about as big as a loaf. It will go through pods eight to thirty at half the speed of light, in six minutes. There is one way to turn her, and it is from outside, by hand, and the radiation out there would kill a person.\n\n“Or something like one,” says Juno. She is already tying up her hair. She does not have any hair.',
          things: {
            'noise|alarm|sound|ringing':
              '“That’s the alarm,” says Juno. “I chose the tone in my second year. I’d so hoped never to hear it.”',
            'wake them|move the pods|wake the sleepers|wake everybody|evacuate':
              '“It takes eleven hours to wake a person kindly,” says Juno. “I’ve only ever done it the once.” She looks at you. “It went rather well.”',
            'turn the ship|steer|shoot it|engine|dodge|autopilot|from inside':
              '“From in here she takes four days to turn,” says Juno. “By hand, from outside, it’s three minutes. It’s only the *outside* that is the trouble.”',
            'suit|radiation|die|no|i’ll go':
              '“You’d get as far as the second rung,” says Juno. She has already looked it up. She is showing you the page, with her thumb over the worst of the numbers.',
            'hair|ready|hurry|how long':
              '“Five minutes,” says Juno. “I do *like* a deadline. I’ve never had one that wasn’t ninety years.”',
          },
        },
      ],
      [
        {
          on: 'go|outside|save|suit|juno|help',
          recap: 'In the airlock there was one suit, and Juno asked you to let her go alone.',
          isQuiet: true,
          text: 'You are both in the airlock. There is one suit, and one pair of metal hands.\n\n“I’m *for* this,” says Juno. “It’s what I’m for. Let me be for it.”\n\nNine thousand heartbeats. She has taught you to hear them. Thirty seconds, and you find that you have quite a lot to say.',
          things: {
            'put on the suit|take the suit|wear the suit|i’ll go alone|i go instead|me instead':
              'You have one leg in the suit. Juno does up the first clasp, from habit; and then she undoes it again. “You wouldn’t get as far as the wheel,” says Juno. “I should have to come and fetch you, and I’d be so *cross*.”',
            'say|love you|thank|tell her|goodbye':
              'You say it. It takes four of the thirty seconds. Juno uses two of them to be quite still. “I shall play that *back*,” says Juno.',
            'heartbeat|listen|nine thousand|sleepers':
              'You listen. They sound like rain on a very large roof. One of them, in pod nine hundred, has got the hiccups.',
          },
          ask: [
            {
              do: 'Go out together, and hold the wheel with four hands.',
              on: 'together|both of us|with you|i’m coming|come with you|go with you|we both go|four hands|share the dose|half each|i’ll go too|not without you|not going alone|not letting you go alone|hold the wheel|take my hand|we do it|side by side|not staying behind|i’m not staying here|two people|two of us can|faster than one|turn it together|as a team|we’re a team',
              so: '“Half the dose each,” you say. “I did the sum.” “You did it *wrong*,” says Juno. “I know,” you say.',
              ending: 0,
            },
            {
              do: 'Let her go, and keep the light on.',
              on: 'let her go|let you go|go juno|keep the light on|leave the light on|i’ll wait here|wait for you|i’ll be here|stay inside|i stay|you go|come back to me|off you go|do what you’re for|let her do it|goodbye juno|i trust you|be careful|stay in here|watch for you|kettle on|have the kettle on|won’t stop you|what you were made for|do it juno|i’ll let you',
              so: 'You do up her collar. You ask if you may.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'bittersweet',
        title: 'Break It for Joy',
        text: 'She turns, the *Long Patience*, all nine miles of her, as slow as somebody rolling over in bed. The stone goes by with a yard to spare. You watch it, the two of you, sitting on the hull with your legs over the edge of everything.\n\n“Shall I read to you?” says Juno. She does all the voices.',
        epilogue:
          'Eighty years on, nine thousand people wake in a forest. There are two clay cups under the oldest tree. They both leak.',
      },
      {
        type: 'true',
        title: 'Weather: Fine',
        text: 'You count with her. You get to nine thousand and one, and then, quite clearly, though she was never built with one, nine thousand and *two*.\n\nShe comes back in the small hours. She is black all down one side, and cannot bend her fingers. You make her toast. She cannot eat it. She holds it till it is cold.',
        epilogue: 'You live to be ninety-four. She keeps your letters. You wrote her one for every year.',
      },
    ],
  },
};
