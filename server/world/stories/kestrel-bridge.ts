/*
 * Holds one action story as a single typed object, in which two numeric stats and dice rolls bear
 * on how the chase goes. The cast supplies lines for talk, the tale supplies scenery, stock
 * replies and three acts, and the functions block declares the stats that scenes and rolls name.
 * An early roll can affect a later act, because losing it lists the names of choices it closes
 * further on. Those names, the stat names, the cast keys and the ending positions are all plain
 * strings or numbers that must agree across the object.
 */
import type { Story } from '../story';

/**
 * Renaming a stat means changing its uses too: both rolls name Cool, and changes are keyed by
 * Minutes or Cool. Minutes starts at 9, so the pottery loss of 1 leaves 8; Cool starts at 13, so
 * the talking box leaves 12. Each closes entry matches a choice's name: losing the market roll
 * closes flare in the second act, and losing the flare roll closes drive in the third, leaving
 * only ending 0, “Metre Ninety”. The last scene must therefore keep its unnamed choice. Braced
 * words such as {who} and {Echo} are literal text here, not template interpolation, because the
 * strings are single-quoted.
 */
export const kestrelBridge: Story = {
  slug: 'kestrel-bridge',
  by: 'inkwell',
  category: 'action',
  title: 'Nine Minutes to Kestrel Bridge',
  summary: 'One box. One driver. Four hundred people who want it. You have nine minutes, and the bridge has five.',
  plot: 'You are a courier. You do not ask what is in the box. Tonight the box asked *you* something.\n\nThe drop is on the far side of Kestrel Bridge. Somebody is going to blow the bridge at eleven. It is eight minutes to eleven, the lights are against you, and the voice in your ear has just said the one thing dispatch never says: *sorry.*',
  opening: [
    '“Left,” says the voice in your ear. “LEFT, left, that’s a wall. Thank you.”\n\nDax takes the corner on what feels like one wheel. The box slides across the back seat into your lap, and it is warm, and it is ticking. No. Not ticking.\n\n*Humming.*\n\n“Nine minutes,” says Wren. Keys rattle, wherever she is. “Two cars behind you, one ahead, and somebody’s just paid off every red light from here to the river. {{user}}, honey, quick question. Did you *touch* it?”',
  ],
  tags: ['Car Chase', 'Heist', 'Real Time', 'Banter', 'Dice'],
  age: 5,
  fame: 81,
  cast: [
    {
      key: 'dax',
      name: 'Dax Oyelaran',
      temper: 'brisk',
      alias: 'driver',
      summary: 'Drives like he is late for his own wedding. He was, once.',
      about:
        'Thirty-four, ex-ambulance, hands like a pianist. Calm at any speed over ninety and useless at dinner parties. He has never lost a parcel or a passenger, and he is counting you as both.',
      voice: 'lampblack',
      page: {
        meet: 'Get in. He will not ask twice; he has not got the minutes. Dax drove an ambulance for nine years and has a pianist’s hands and no conversation at all below ninety miles an hour. Above it he becomes quite chatty.\n\nHe was eleven minutes late for his own wedding. He has never been late for anything since. He has never been invited to anything since, either.',
        wants: 'to be early for something. Once.',
        but: 'he can outrun everything but a quiet evening.',
        sounds: 'the last calm person on the radio.',
        says: 'Seat belt. Then scream, if it helps. I steer by it.',
      },
      outfits: {
        ambulance: 'The old green jacket. There is a sticking plaster in every pocket, and one lollipop.',
        wedding: 'The suit. Worn once, for eleven minutes less than it should have been.',
      },
      does: [
        'Dax changes gear with two fingers.',
        'Dax checks the mirror. His jaw does a small sum.',
        'Dax pats the dashboard. “Good girl,” he says. The engine sounds like it needed that.',
      ],
      knows: {
        'what’s in|in the box|inside the box|what is in':
          '“Rule one,” says Dax. “We don’t ask the box.” He glances at it in the mirror. It has stopped humming, to listen. “Rule two: if it asks *us*, be polite.”',
        'pull over|let me out|stop the car|get out':
          '“Can’t,” says Dax. “Brakes are for people with friends behind them.” He leans across you, and does up your belt. “Eight minutes. Then I’ll park *anywhere* you like.”',
        'who&chasing|who&after us|who’s behind|cars behind':
          '“Two of them’s hired,” says Dax. “They drive like it’s somebody else’s tyres. The grey one *isn’t*.”',
        'bridge&blow|bomb|explode|who’s blowing':
          '“Somebody who doesn’t want it crossed,” says Dax. “By us. Or by *it*.” The box hums a little higher.',
        'wedding|married|wife|late':
          '“Eleven minutes late,” says Dax. Third gear. “There was a kid on the hard shoulder. He’s at college now. She’s in Lisbon.” Fourth. “Sends me a card.”',
        'ambulance|before|job': '“Same work,” says Dax. “Only the boxes don’t say thank you.”',
        'box|hum|humming|inside':
          '“Rule one,” says Dax. “We don’t ask the box.” He glances down at it. It has stopped humming, to listen. “Rule two, if it asks *us*, be polite.”',
      },
      asked: {
        who: '“Dax. I drive,” says Dax. “Wren talks. You sit on the box.” He goes round a bus. “That’s everybody.”',
        here: '“Somebody wants that box. Somebody else wants them not to,” says Dax. “We’re what’s in between. Seat belt.”',
        plan: '“Bridge,” says Dax. He thinks about it for a whole corner. “Before it’s not one.”',
        truth:
          '“I sold the spare tyre,” says Dax. The silence in the car goes on for two streets. “It was a *good price*.”',
        why: '“First job I had, I dropped the parcel and ran,” says Dax. His eyes are on the road. “There was somebody waiting for that parcel.”',
        unless:
          '“Door’s there,” says Dax. You look at it. The city is going by underneath at ninety. “Might want to wait for a light.”',
        fear: '“Good,” says Dax. “Fear’s got great eyesight. Tell me what’s on the left.” There is a van on the left. There was about to be a good deal more of it.',
        rest: 'He passes back half a sandwich without looking. It has been sat on, possibly by a previous car. “Eat on the straights,” says Dax. There are eleven seconds of straight. It is the best sandwich of your life.',
        love: 'The car wobbles. The car has never wobbled. “*Road*,” says Dax, to himself, out loud. In your ear Wren says, “Oh my God. He’s gone *pink*, hasn’t he? Tell me he’s gone pink.”',
        age: '“Thirty-four,” says Dax. He takes a roundabout the short way. “Thirty-five at the bridge, the rate we’re going.”',
        well: '“Steady,” says Dax. There is a bullet hole in the mirror that he is looking into. “You?”',
        want: '“Lane three,” says Dax. And, when you have stopped expecting any more: “To be early for something. Once.”',
        family: '“Nearly had,” says Dax. “Got eleven minutes off it.”',
        me: '“You said thank you to a lollipop lady,” says Dax, “at seventy. You’re all right.”',
      },
      says: {
        question: ['“Hold that thought,” says Dax, “and that handle.”'],
        agree: ['“Copy,” says Dax, and puts his foot down as if you had handed him a present.'],
        refuse: ['“Fine,” says Dax. “Then tell me what we *are* doing, and do it in four words. There’s a truck.”'],
        kind: ['Dax says nothing for two whole blocks. “Don’t do that,” he says. “I need my eyes dry.”'],
        threat: ['“Good,” says Dax. “Do it out of *that* window.”'],
        odd: ['“Concussion?” says Wren in your ear. “Personality,” says Dax.'],
        speech: ['“Heard,” says Dax. He takes the next bend like a full stop.'],
      },
    },
    {
      key: 'wren',
      name: 'Wren Halloran',
      temper: 'eager',
      alias: 'dispatch|dispatcher|voice',
      summary: 'Dispatch. Sees every camera in the city. Has never been seen by one.',
      about:
        'Twenty-six, teal hair, a basement with nine screens. She talks fast when it is bad and slow when it is worse.',
      voice: 'saltlight',
      page: {
        meet: 'Nine screens, every camera in the city, and a cactus that doesn’t call. Wren has talked four hundred drivers through the worst night of their lives, and never met one of them. She knows how you take your coffee. Don’t ask.',
        wants: 'to see you get over that bridge with her own eyes. Like a person.',
        but: 'there are eleven stairs up to the street, and she has counted them a good deal more often than climbed them.',
        sounds: 'four coffees when it’s bad, and a lullaby when it’s worse.',
      },
      does: [
        'Keys rattle in your ear like rain on a tin roof.',
        'Wren breathes in, mutes herself, swears, and comes back sweet as pie.',
      ],
      knows: {
        'touched it|touch it|a little|maybe a|i touched':
          '“Okay,” says Wren. “Okay. That’s fine. That’s not fine.” A great many keys. “It’s only that it *remembers* people. It’s been humming in your key since Ash Street.”',
        'how long|time left|how much time|minutes':
          '“Less than when you asked,” says Wren. “You’ve got to stop *asking* me, it uses them up.”',
        'sorry|lie|lying|who|client|sender':
          'Nothing on the line but breathing. “I took the job,” says Wren. She is talking slowly. “I knew who it was from. I needed it to be you two. You’re the only ones who’d bring it to me *and not open it*.”',
        'heron|behind|following|chasing':
          '“They call him the Heron,” says Wren. “He stands very still, and then there’s one less fish. He’s in the grey car. He is *always* in the grey car.”',
      },
      asked: {
        who: '“Wren,” says Wren. “I’m the voice. I’ve got a body somewhere. It’s mostly *noodles*.”',
        age: '“Twenty-six,” says Wren. “In camera years I’m about nine hundred.”',
        well: '“Great!” says Wren, much too fast. Keys. “Fine.” Keys. “Ask me on the other side of the river.”',
        want: '“To see you two get over that bridge,” says Wren, “with my *eyes*. Like a person.”',
        family: '“I’ve got you two,” says Wren. “And a cactus. The cactus doesn’t call either.”',
        me: '“Since your first parcel,” says Wren. “You waved at the camera. Nobody *waves* at the camera.”',
      },
      says: {
        speech: ['“Say again?” says Wren. “No, I got it. I just liked it.”'],
        question: ['“Working on it,” says Wren. “Ask me something easy. Ask me if I’ve eaten.”'],
      },
    },
    {
      key: 'heron',
      name: 'The Heron',
      temper: 'sly',
      alias: 'heron|grey man',
      called: 'the Heron',
      summary: 'Grey suit, grey car, no hurry.',
      about: 'Nobody has heard him raise his voice. He collects things that hum.',
      voice: 'undertow',
      page: {
        meet: 'Grey suit, grey car, no hurry. You will see him first in the mirror, and then ahead of you. He collects things that hum. He would so much rather you simply gave it to him; he hates to see people run.',
        wants: 'a word. Only one. He has brought a notebook.',
        but: 'he has a house full of things that sing, and has never sat down to listen.',
        sounds: 'a lift arriving at a floor that you did not press.',
      },
      does: ['In the mirror the grey car keeps its distance like good manners.'],
      knows: {},
      asked: {
        who: '“I collect,” says the Heron. He says it as other people say that they garden.',
        well: '“Perfectly, thank you,” says the Heron. He has not spilled a drop. “Mind the lorry.”',
        want: '“A word,” says the Heron. “Only one. I’ve brought a notebook.”',
      },
      says: { speech: ['“How sensible,” says the Heron. “What a pity about the time.”'] },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'required',
    stats: [
      {
        name: 'Minutes',
        type: 'number',
        min: 0,
        max: 9,
        defaultValue: '9',
        description: 'What is left before the bridge goes.',
        unit: 'min',
        bar: true,
        barColor: '#FF6A3A',
      },
      { name: 'Cool', type: 'number', min: 0, max: 20, defaultValue: '13', description: 'How steady your hands are.' },
    ],
  },
  tale: {
    air: [
      'A siren starts up, finds out who it is after, and stops.',
      'The city goes by in long wet stripes.',
      'Somebody on a balcony is holding up a phone, filming, waving.',
      'The wipers say *now, now, now.*',
      'Eleven storeys of windows come on, one after another, to see what the noise is.',
    ],
    finds: [
      'There is a catch on the underside of the box. It is on the inside.',
      'Taped under the seat: a flare, a ferry ticket, and a child’s drawing of a heron.',
    ],
    things: {
      'box|lid|open|humming|hum':
        'You lay your hand on the lid. The hum goes up a little, and stops, like somebody who has been asked a question in class.',
      'mirror|behind|cars|police|siren|chase':
        'You look back. There are two of them, and they have excellent lane discipline. It is much worse than shooting.',
      'window|lean out|door|jump': 'You put your head out. The city takes your hat, and two of your better ideas.',
      'phone|radio|earpiece|call':
        '“I’m *here*,” says Wren, before you have touched it. “I’m always here. That’s sort of the problem.”',
      'wheel|drive|brake|pedal|car|engine|faster|speed':
        '“She’s doing her best,” says Dax, with one hand on the dashboard. The needle has gone past the numbers, and into the part where there is only paint.',
      'gun|weapon|flare|shoot|throw':
        'There is a flare under the seat, and a map, and half a sandwich. You look at all three, and think about which of them would surprise people most.',
      'coffee|drink|eat|food|sandwich|hungry':
        'You take a bite out of Dax’s sandwich. He takes the next corner slightly harder than he needs to.',
      'money|pay|job|fee':
        'You think of the money. It comes to about a pound for every yard that you have left. You have had worse rates, and worse yards.',
      'lights|light|traffic': 'Green. It is green! It is green for the *other* road, and there is a bus on it.',
      'music|song|sing': 'Dax turns it up. Nobody had known that there was a verse about trams.',
    },
    stock: {
      closing: [
        'Eight minutes. It is still eight minutes; they are just *shorter*.',
        '“Left,” says Wren.',
        'The box says nothing, in an interested sort of way.',
        'A hubcap leaves you, and goes on to a life of its own.',
        'In the back window the city folds up, like somebody clearing a table.',
        'Nobody breathes until the tyres do.',
        'Somewhere ahead a bridge is waiting to find out.',
        'Your seat belt has an opinion, and shares it.',
        'It smells of rubber, and rain, and for some reason toast.',
        'The satnav says *turn round when possible*, and then, *please*.',
      ],
      leave: [
        'You put your hand on the door. The road is going past at eighty miles an hour. It would have to be a very *short* goodbye.',
      ],
      fight: ['“Not the *driver*!” shout two people and a box.'],
      rest: ['You shut your eyes. You get four seconds. They are the best four seconds of the night.'],
      look: ['You look at {thing} at eighty miles an hour, which is mostly a matter of remembering it afterwards.'],
      magic: ['“Did anything happen?” says {who}. A streetlamp goes out. “I’m counting it,” says {who}.'],
      wait: ['You wait. At this speed it covers a good deal of ground.'],
      write: ['It comes out as one long line with a tram in it.'],
      isIt: [
        '“{Yes},” says {who}. “For about another four minutes.”',
        '“{No},” says {who}, round a bus. “Could you hold that thought? *And* the door?”',
      ],
      whyIs: ['“Ask me at a red light,” says {who}. There are no more red lights. You have seen to that.'],
      how: ['“Fast,” says {who}, “and then, right at the end, *really* fast.”'],
      speech: [
        '“{Echo}?” says {who}. “Great. Hold on to something.” There is nothing to hold on to but the box.',
        '“{Echo}?” says {who}, over the noise of somebody else’s brakes. “Tell me on the *bridge*.”',
      ],
    },
    recap:
      'With Dax at the wheel and Wren in your ear, you had nine minutes to bring a humming box across Kestrel Bridge.',
    acts: [
      [
        {
          name: 'market',
          on: 'market|street|shortcut|left|right|turn|drive|faster|go|no|yes|hurry|lose them|lights',
          recap: 'Every light was against you, and Wren sent Dax towards the night market.',
          text: 'Red light. Red light. Red light, and a tram coming out of a side street like a wall with a bell on it.\n\n“Market’s open,” says Wren. “Night market. It’s two metres wide. You’re a metre ninety.”\n\n“With mirrors?” says Dax.\n\n“*Without.*”',
          things: {
            'tram|outrun|faster|can we': '“It’s a *tram*,” says Dax. “It’s only got the one idea.”',
            'mirror|mirrors|width|fit': '“I can fold *in*,” says Dax. You are not sure that he means the mirrors.',
            'driver|dax|drive|crazy': '“Eyes shut if you like,” says Dax. “I won’t. I promise.”',
          },
          ask: [
            {
              do: 'Take the market.',
              on: 'market|stalls',
              so: '“Breathe in,” says Dax.',
              roll: {
                for: 'Thread the night market',
                dc: 11,
                stat: 'Cool',
                win: 'Lanterns. Lanterns. A duck. Both mirrors go, left-right, like a salute, and you come out of the far end wearing somebody’s fairy lights and eating, for some reason, a dumpling.',
                lose: 'You make it almost all the way. The last stall is pottery. It is the loudest thing you have ever been part of, and it costs you a headlamp, a minute, and the only flare in the car, which goes off quite beautifully among the teapots.',
                closes: ['flare'],
                loseChange: { why: 'Pottery', stats: { Minutes: -1 } },
              },
            },
            {
              do: 'Race the tram.',
              on: 'tram|race',
              so: 'Dax looks at the tram. The tram, you would swear, looks at Dax. You cross its nose so close that you can read the driver’s name badge. *Hi, I’m Colin.* Colin is screaming.',
            },
            {
              do: 'Stop, and let the car behind get close.',
              on: 'stop|brake|let them',
              so: '“I hate this,” says Dax, braking. The black car fills the back window. At the last second he rolls out of its way, politely, and it goes on alone to meet the tram.',
            },
          ],
        },
        {
          name: 'excuse-me',
          on: 'box|open|hum|talk|listen|touch|touched|what is in it|hello|look inside',
          recap: 'The box spoke, and said that it had never been on a bridge.',
          guest: {
            name: 'The box',
            called: 'the box',
            alias: 'box|it|voice',
            does: [
              'The box hums two notes, and seems to be choosing between them.',
              'The box gets a little warmer, as a cat does when it has been noticed.',
            ],
            knows: {
              'bridge|far|how long':
                '“*I’ve seen a picture*,” says the box. “*It was on one side, and it was on the other. How does it know?*”',
              'inside|open|what’s in|hum|humming|what are you':
                '“*I don’t know*,” says the box. “*I’ve only ever been in here.*”',
              'heron|grey|chasing|afraid|who wants':
                '“*He was kind to the others*,” says the box. “*He asked them things. Then they didn’t hum any more.*”',
            },
            asked: {
              who: '“*I’m the box*,” says the box. “*I think. That’s what everybody shouts.*”',
              age: '“*Since Ash Street*,” says the box.',
              well: '“*I was frightened*,” says the box. “*Then you put your hand on me.*”',
              want: '“*To hold something up*,” says the box. “*I’ve always been carried.*”',
              me: '“*You’re the warm one*,” says the box.',
            },
            says: {
              speech: ['“*Oh!*” says the box. “*Say it again, I want to keep it.*”'],
              question: [
                '“*Is that what a question is?*” says the box. “*I thought that I was the only one who did those.*”',
              ],
              kind: ['The box hums. It is your tune, the one that you hum when you think that you are alone.'],
            },
          },
          text: 'The box says: “*Excuse me.*”\n\nNobody in the car says anything. It is a small voice, a bit hoarse, like a voice that has been practising.\n\n“*Is it far?*” says the box. “*Only I’ve never been on a bridge.*”',
          change: { why: 'The box is talking', stats: { Cool: -1 } },
        },
      ],
      [
        {
          name: 'wren',
          on: 'wren|sorry|truth|client|where are you|who is|bridge|drop|why',
          recap: 'Wren told you that the drop was herself, and that she was standing on the bridge.',
          with: ['dax', 'wren'],
          text: '“Six minutes,” says Wren, and she is talking slowly. “Guys. The drop isn’t a place. It’s me. I’m on the bridge.”\n\n“Your basement’s on Ash Street,” says Dax.\n\n“I left the basement.” Wind on the line now, and water a long way under it. “First time in four years. It’s really *big* out here.”',
          things: {
            'scared|ok|okay|stay there|we’re coming|hold on':
              '“I’m holding on to a rivet,” says Wren. “I’ve called him Steve.” The wind takes the next bit. “—*quicker*, though, if you can.”',
            'why|bomb|who set|charges':
              '“I asked them nicely,” says Wren. “I said, blow it at eleven, or I’ll publish your *playlists*. Then I found out what the box was. I’ve been trying to ring them back all night.”',
          },
        },
        {
          name: 'heron',
          on: 'car|grey|behind|chase|shoot|window|who is that|police|faster',
          recap: 'The Heron drew level, with a cup of tea, and wanted to ask the box one question.',
          text: 'The grey car comes up alongside without any fuss, and its window goes down.\n\nThe man inside does not have a gun. He has a cup of tea.\n\n“I’d only like to ask it one question,” says the Heron across two lanes and eighty miles an hour. “Then you may have it back. What it answers, I’m afraid, you may not.”',
          things: {
            'tea|cup|saucer':
              'It is Earl Grey. You can smell it at eighty. He has a slice of lemon in it, and the slice of lemon is *still*.',
            'what question|why|ask it':
              '“I’d like to know whether it’s happy,” says the Heron. “They’ve all said yes, up to now. And then I know where they keep it.”',
            'shoot|gun|ram|hit him':
              '“Paintwork,” says Dax, in real pain, and does it. The Heron’s cup rings once, like a small bell. Not a drop.',
          },
          ask: [
            {
              do: 'Let the box decide.',
              on: 'ask the box|box decide|up to the box',
              so: 'You hold it up to the window. There is a pause. “*No, thank you*,” says the box. “*You smell of the other ones.*” The Heron looks, for the first time in his life, as if he had been slapped.',
            },
            {
              name: 'flare',
              do: 'Throw the flare into his tea.',
              on: 'flare|throw|fire|tea',
              so: 'You find the flare. You find the range.',
              roll: {
                for: 'Two lanes, one teacup',
                dc: 14,
                stat: 'Cool',
                win: 'It goes in like a sugar lump. The grey car fills with red light and good tailoring, and drops back, and back, and is a small angry sunset in the mirror.',
                lose: 'You miss the tea. You get the upholstery. He looks at the fire, and at you, and takes one last sip. “Then I shall have to meet you there,” says the Heron; and when you come to the bridge there is a grey car across the far end of it. Nobody will drive off *that* way.',
                closes: ['drive'],
              },
            },
            {
              do: 'Ask him why he wants it.',
              on: 'why|what question',
              so: '“It remembers everything it has ever been near,” says the Heron. “It was near my daughter, for an afternoon.” And he is not being charming now, and you wish he were.',
            },
          ],
        },
      ],
      [
        {
          on: 'bridge|stop|bomb|timer|wren|save|get out',
          recap: 'Wren could stop the charges on Kestrel Bridge, if the box became the bridge.',
          isQuiet: true,
          text: 'Kestrel Bridge. Two minutes.\n\nShe is standing in the very middle of it, a small person with teal hair holding on to a cable with both arms. The charges blink along the rail behind her, red, red, red, as neat as Christmas.\n\n“Hi,” says Wren, out loud, with her actual mouth. “So I can stop the timer. But I’d need to plug *it* in. And it won’t be it, after. It’ll be a bridge.”\n\n“*Oh*,” says the box. “*I’d like to be a bridge.*”',
          things: {
            'wren|hug|hand|hold':
              'She is smaller than her voice. She has got hold of your sleeve. “You’re *tall*,” says Wren. “I’ve only ever seen you from above.”',
            'box|are you sure|you don’t have to|bridge':
              '“*Does it hurt*,” says the box, “*being stood on?*” Nobody knows. “*I expect it’s only people*,” says the box.',
          },
          ask: [
            {
              do: 'Plug it in, and stay with it till it is done.',
              on: 'plug|box|stay|be a bridge',
              so: 'You kneel on the wet road with the box in your lap, and tell it what a bridge is for.',
              ending: 0,
            },
            {
              name: 'drive',
              do: 'Everybody in the car. Let the bridge go.',
              on: 'car|drive|escape|get in|leave the bridge',
              so: '“IN,” says Dax, and for once nobody makes a joke.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'bittersweet',
        title: 'Metre Ninety',
        text: 'The lights along the rail blink red, red, and then, one by one, a sort of surprised gold.\n\nThe cables begin to hum. The whole bridge does, quite softly, a bit hoarse. Early traffic comes across, and you could swear it lifts itself a little under the heavy ones.\n\n“*Is it far?*” it asks each of them. Nobody ever tells it no.',
        epilogue: 'Wren goes outdoors on Thursdays. You drive. It always lets you have the green.',
      },
      {
        type: 'happy',
        title: 'Eleven O’Clock',
        text: 'The sky goes white, then orange, then full of bridge.\n\nYou land on the far bank in a car with no doors, four of you, if you count the box, and it turns out that you do. Nobody is dead. You check twice.\n\n“*Again!*” says the box.',
        epilogue:
          'Halloran, Oyelaran & Co. deliver anything, anywhere. They do not ask what is in it. They ask what it would like to be called.',
      },
    ],
  },
};
