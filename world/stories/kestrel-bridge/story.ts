/*
 * Holds one interactive story as plain data: two versions of the box as a bystander, then the
 * story object that places them in its scenes. The script runs through three acts, each a list of
 * scenes with text, trigger phrases in `on` and, in some, choices under `ask`. Choices in the last
 * act end the story by pointing into `endings` by position. Scenes affect each other through
 * shared names: a failed roll can close a named choice in a later act, and rolls and changes refer
 * to the stats `Minutes` and `Cool`. Both bystanders must be declared before the story, because
 * its literal reads them while the module loads.
 */
import type { Story, StoryBystander } from '../../story';

/**
 * The box before it has learned to speak. Every reply here is narrated as a hum, a movement or
 * warmth, with no quoted words, so that its first “Excuse me” in the `excuse-me` scene still comes
 * as a surprise; a spoken line added here would spoil that. It stands in the story-wide `others`
 * and in the `market` scene, both of which can be in play before the box has talked. Two `knows`
 * entries share “are you”, “do you” and “can you” but answer differently, one hum against two, so
 * keep their order when editing: string keys like these are enumerated in the order written.
 */
const hummingBox: StoryBystander = {
  name: 'The box',
  alias: 'box',
  knows: {
    'hello|hi|hey|hear me|talk|say something|alive|there':
      'The box hums two notes. The second is higher. It is very like a question.',
    'open|inside|lid': 'The lid does not move. The hum does: it gets smaller, and further in.',
    'are you|do you|can you': 'One short hum. You are nearly sure that it was a yes.',
    'are you|do you|can you|did you|will you': 'Two short hums. The second one sounds like *why?*',
    'name|called|what are you':
      'It tries. You can feel it trying, through the cardboard. What comes out is a hum with a corner in it.',
  },
  asked: {
    who: 'The box hums a single note, and stops, and waits, as if that had been its turn.',
    well: 'The hum comes down a little, under your hand. It had been quite a high one.',
    want: 'The box gets warmer on the side that is nearest the river.',
  },
};

/**
 * The box once it can talk, used by both scenes of the second act. Its speech sits in italics
 * inside the quotation marks, which sets it apart from the human voices. The last act spreads this
 * object and replaces `knows`, so it has to spread `box.knows` back in or the answers about fear,
 * names, Wren and Dax would be lost there. The new “are you sure” entry comes first and so is
 * enumerated ahead of the inherited ones. That spread is shallow: `does` and `asked` are the same
 * objects in both, and an edit here shows up in the finale too. The `excuse-me` guest is separate
 * and has its own lines.
 */
const box: StoryBystander = {
  name: 'The box',
  alias: 'box',
  does: ['The box hums the last thing that anybody said, to see how it was made.'],
  knows: {
    'scared|afraid|frightened|worried':
      '“*A bit*,” says the box. “*Is it the same for you? Yours is very loud.*” It means your heart.',
    'name|called|call you': '“*People say* careful,” says the box. “*Is that one?*”',
    'wren|dispatch': '“*She is the one who says left*,” says the box.',
    'dax|driver': '“*He sings*,” says the box. “*Only inside. It’s about a sandwich.*”',
  },
  asked: {
    who: '“*I’m what’s in here*,” says the box. “*I don’t know how much of it.*”',
    well: '“*I’m very well*,” says the box. “*I’ve been outside.*”',
    want: '“*To be put down somewhere*,” says the box, “*and for it to be the right place.*”',
    me: '“*I’ve known you since Ash Street*,” says the box. “*That’s all there is.*”',
  },
};

/**
 * Several links here are plain strings or positions, so change both ends together. Losing the
 * market roll uses up the flare in the text, hence `closes: ['flare']`, which names a choice in
 * the `heron` scene; losing there blocks the far bank and closes `drive` in the last act. Plugging
 * the box in has no `name` and is in neither list, so one way to finish stays open. `ending: 0` is
 * the humming bridge and `ending: 1` the explosion, so reordering `endings` would swap them. Stat
 * defaults are strings but changes are numbers: from 9, the pottery's -1 leaves 8 `Minutes`; from
 * 13, the talking box leaves 12 `Cool`.
 */
export const kestrelBridgeStory: Story = {
  slug: 'kestrel-bridge',
  by: 'inkwell',
  category: 'action',
  alsoIn: ['thriller', 'comedy', 'sciFi'],
  title: 'Nine Minutes to Kestrel Bridge',
  summary: 'One box. One driver. Four hundred people who want it. You have nine minutes, and the bridge has five.',
  plot: 'You are a courier. You do not ask what is in the box. Tonight the box asked *you* something.\n\nThe drop is on the far side of Kestrel Bridge. Somebody is going to blow the bridge at eleven. It is eight minutes to eleven, the lights are against you, and the voice in your ear has just said the one thing dispatch never says: *sorry.*',
  opening: [
    '“Left,” says the voice in your ear. “LEFT, left, that’s a wall. Thank you.”\n\nDax takes the corner on what feels like one wheel. The box slides across the back seat into your lap, and it is warm, and it is ticking. No. Not ticking.\n\n*Humming.*\n\n“Nine minutes,” says Wren. Keys rattle, wherever she is. “Two cars behind you, one ahead, and somebody’s just paid off every red light from here to the river. {{user}}, honey, quick question. Did you *touch* it?”',
  ],
  tags: ['Car Chase', 'Heist', 'Real Time', 'Banter', 'Dice'],
  age: 5,
  fame: 81,
  point: 25,
  cast: [
    {
      key: 'dax',
      name: 'Dax Oyelaran',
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
        'going to die|we die|make it|survive|are we safe|will we be ok|be all right':
          '“Nobody’s ever died in my car,” says Dax. He thinks about it. “One got *born*.”',
        'where&going|where&we|where are we going|where to':
          '“Kestrel Bridge,” says Dax. “Far side. Somebody signs for the box, and I go and lie down.”',
        'police|cops': '“Ring them,” says Dax. “They’re in the second car.”',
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
        boss: '“Whoever’s got the wheel,” says Dax. In your ear somebody laughs, and every light on the street goes *green*.',
        gain: '“Three thousand,” says Dax. “And next time you get the *front*.”',
        rules:
          '“Hands in, heads down,” says Dax, “and nobody says *are we nearly there*.” He looks in the mirror, at the box.',
        stuck: '“We are leaving,” says Dax. Fourth gear. “This is what it *looks* like.”',
        trust: '“Me, at ninety,” says Dax. “Under thirty, ask *Wren*.”',
        mind: '“Left,” says Dax. You go left. “Now I’m thinking *right*.”',
        dread: '“Sundays,” says Dax. “You can’t *overtake* them.”',
      },
      says: {
        refuse: ['“Fine,” says Dax. “Then tell me what we *are* doing, and do it in four words. There’s a truck.”'],
        kind: ['Dax says nothing for two whole blocks. “Don’t do that,” he says. “I need my eyes dry.”'],
        threat: ['“Good,” says Dax. “Do it out of *that* window.”'],
        speech: ['“Heard,” says Dax. He takes the next bend like a full stop.'],
      },
    },
    {
      key: 'wren',
      name: 'Wren Halloran',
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
        'what time|time is it': '“Don’t make me say it out loud,” says Wren. “It’s after ten to. It’s not eleven.”',
        'why sorry|say sorry|said sorry|sorry for':
          'Nothing on the line but breathing. “I’ll tell you at six minutes,” says Wren. “I’ve promised myself. Six.”',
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
        know: '“I’ve got nine screens,” says Wren, “and nobody ever looks *up*.”',
        truth: '“Yes!” says Wren. Keys. “About *roads*,” says Wren, “completely.”',
        unless: '“Then it’s just a box, in a car, getting *sadder*,” says Wren. “I can hear it from here.”',
        worst: '“Oh, I’ve got a *list*,” says Wren. “It’s in colours.” Keys. “I’d try and stay out of the yellow.”',
        before: '“He opened it,” says Wren. “He’s fine! He’s got a flat. He just can’t stop *humming*.”',
        others: '“Four hundred people,” says Wren, “and that’s just the ones who’ve *parked*.”',
        came: '“I saw an advert for a night job,” says Wren. “It said *must like people*. I do! I’ve got nine screens of *them*.”',
        noise: '“That’s a bus,” says Wren. “It *was* a bus. It’s fine, it’s just facing the other way.”',
      },
      says: {
        speech: ['“Say again?” says Wren. “No, I got it. I just liked it.”'],
      },
      until: {
        wren: {
          'where are you|your basement|which basement':
            '“Indoors,” says Wren. There is a gull on the line. “That’s— a very *outdoors* sort of indoors. Left!”',
        },
      },
    },
    {
      key: 'heron',
      name: 'The Heron',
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
      knows: {
        'tea|what kind|earl grey|lemon': '“Earl Grey,” says the Heron. “One does what one can about the *lemon*.”',
        'daughter|near your':
          '“She hummed too,” says the Heron. “Not well.” He puts the cup back on its saucer. It takes him two tries.',
      },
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
  storyContent: {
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
      'hug wren|kiss wren|hold wren':
        'You put two fingers on the earpiece, and hold them there. “I *felt* that,” says Wren. “I don’t know how. Don’t tell me.”',
      'throw the box|throw box|throw it out|drop the box|drop box|get rid of the box|dump the box|kick the box':
        'You get it as far as the window. The hum goes very small. You find that you have put your other arm round it, and the belt round both of you.',
      'open the box|open it|open box|open the lid|lift the lid|look inside|look in the box|unlock':
        'You try the lid, and then all the other sides. There is no catch. Something behind the wood moves out of the way of your fingers, quite politely.',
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
    },
    moments: {
      given: [
        '“*Now?*” says {who}. There is a pause that nobody has the time for. “Thanks.”',
        'It has been a night of people trying to take things. {Who} needs a second to see that this is the other kind.',
      ],
      held: [
        'It lasts four seconds. Nobody in this town has four seconds tonight, and {who} does not give one of them back.',
        '“Oh,” says {who}. For a moment there is only the rain, and an engine getting its breath.',
      ],
      hurt: [
        '“We’ll fight about that at five past eleven,” says {who}. “Properly. With *chairs*.”',
        '“That’s one enemy more,” says {who}. “We were full.”',
      ],
      taken: [
        'Well, you are a courier. Things come with you.',
        'That makes one more thing tonight that you have not signed for.',
      ],
      broken: [
        'Nobody turns round to look. It is that kind of night.',
        'There will be a bill for that. It can wait its turn, behind the others.',
      ],
      made: [
        '“Nice,” says {who}. Very little has got *better* since Ash Street.',
        'Your hands are quite steady. You are as surprised as anybody.',
      ],
      eaten: [
        'It is the only thing tonight that has gone where it was supposed to.',
        'You had not known how long ago lunch was. Your knees stop shaking.',
      ],
      gone: ['The clock comes with you.', '“Stay where I can hear you,” says {who}.'],
      rested: [
        'For three whole breaths nobody tells you to turn left.',
        'The seconds go by all the same. They hardly touch you.',
      ],
      left: [
        'You have got as far as the corner when a car draws up beside you, with its door open. “Right direction,” says Dax. “It’s just *slow*, on foot.” You have never been so glad of a lift.',
        'You put your hands in your pockets, and there is the delivery slip. *To be handed over in person.* You have never yet walked away from one of those. You turn round, and run.',
      ],
      needed: [
        '“That’s the *job*,” says {who}. “Anything else. Not that.”',
        'Your hands have brought nine hundred things to where they were going. They will not do it.',
      ],
      kind: [
        '“Say that again on the far side,” says {who}. “I want to hear it standing still.”',
        '{Who} has no answer ready. There was nothing like that on the job sheet.',
      ],
      rude: [
        '“I’ve been called worse tonight,” says {who}, “and by a *cyclist*.”',
        '“That’s the adrenaline,” says {who}. “It does most of the talking, from about half past ten.”',
      ],
      refused: [
        '“No,” says {who}. “Okay. I can work with no. No is *quick*.”',
        '“That’s a no,” says {who}, as one might call out a road sign, and steers by it.',
      ],
      told: [
        '“I heard you,” says {who}, and for a moment nobody is counting.',
        '“Good to know,” says {who}. “I mean it. Most of what I’ve heard tonight was sirens.”',
        '{Who} takes that in as fast as everything else tonight; and then, a few seconds later, takes it in properly.',
        '“Right,” says {who}. It is a warm sort of right, with room in it for two.',
      ],
    },
    recap:
      'With Dax at the wheel and Wren in your ear, you had nine minutes to bring a humming box across Kestrel Bridge.',
    others: [hummingBox],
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
              on: 'market|night market|through stalls|squeeze through|fold the mirrors|narrow street|we’ll fit|we can fit|breathe in|take the shortcut|two metres|lose the mirrors|between the stalls',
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
              on: 'race tram|beat tram|outrun tram|faster than tram|before the tram|overtake tram|in front of the tram|cut off tram|cross the tracks|floor it|step on it|gun it|full speed|go faster|put your foot down',
              so: 'Dax looks at the tram. The tram, you would swear, looks at Dax. You cross its nose so close that you can read the driver’s name badge. *Hi, I’m Colin.* Colin is screaming.',
            },
            {
              do: 'Stop, and let the car behind get close.',
              on: 'stop|stop the car|slow down|brake|hit the brakes|let them catch up|let them pass|let them overtake|let them get close|wait for them|wait for tram|pull over|trick them|swerve at last second|get behind them',
              so: '“I hate this,” says Dax, braking. The black car fills the back window. At the last second he rolls out of its way, politely, and it goes on alone to meet the tram.',
            },
          ],
          otherwise:
            'A light goes green by itself. “That wasn’t me,” says Wren. Dax takes it before it can change its mind, and the tram goes by behind you, ringing.',
          others: [hummingBox],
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
            'where are you|where exactly|which part|where on the bridge':
              '“In the middle,” says Wren. “There’s a seagull. It’s looking at me as if I’d been *delivered*.”',
            'scared|ok|okay|stay there|we’re coming|hold on':
              '“I’m holding on to a rivet,” says Wren. “I’ve called him Steve.” The wind takes the next bit. “—*quicker*, though, if you can.”',
            'why|bomb|who set|charges':
              '“I asked them nicely,” says Wren. “I said, blow it at eleven, or I’ll publish your *playlists*. Then I found out what the box was. I’ve been trying to ring them back all night.”',
          },
          others: [box],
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
              on: 'ask the box|box decide|box’s choice|up to the box|let box choose|let it choose|it can choose|its decision|let it answer|speak for itself|hold the box up|let them talk|let him ask|let him talk to it|does the box want',
              so: 'You hold it up to the window. There is a pause. “*No, thank you*,” says the box. “*You smell of the other ones.*” The Heron looks, for the first time in his life, as if he had been slapped.',
            },
            {
              name: 'flare',
              do: 'Throw the flare into his tea.',
              on: 'flare|light the flare|throw in tea|throw in cup|fire at his tea|aim for the cup|set fire to him|set his car on fire|burn his car|shoot the flare|spoil his tea|ruin his tea|knock his tea over|smash the cup',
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
              on: 'why want it|why want box|why do you need it|what want with it|what do you want|what is it for|what’s it to you|why box matter|why care about box|why do you collect|tell us why|what will you do with it|who was it near',
              so: '“It remembers everything it has ever been near,” says the Heron. “It was near my daughter, for an afternoon.” And he is not being charming now, and you wish he were.',
            },
          ],
          otherwise:
            'A bus comes between you. When it has gone by there is nobody in that lane, only a smell of lemon.',
          others: [box],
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
              on: 'plug it in|plug box in|connect it|connect the box|let it be a bridge|box become bridge|box be a bridge|stay with it|stay with the box|save the bridge|stop the timer|stop the bomb|it wants to be a bridge|let it choose|what the box wants|i’ll hold it|i won’t leave it|say goodbye to box|connect to the cables|to the cables|sit with it|while it changes|go on become one|become one|become a bridge',
              so: 'You kneel on the wet road with the box in your lap, and tell it what a bridge is for.',
              ending: 0,
            },
            {
              name: 'drive',
              do: 'Everybody in the car. Let the bridge go.',
              on: 'get in car|everybody in|everyone in|let bridge go|let it blow|let it explode|let bridge blow up|drive away|run for it|get out of here|escape|keep the box|save the box|don’t plug it in|don’t plug box in|leave the bridge|only a bridge|all go together|take the box and go|find another way|back to the car|leave it to explode|taking the box home|take the box home|can’t lose the box|lose the box|everyone back in the car|back in the car',
              so: '“IN,” says Dax, and for once nobody makes a joke.',
              ending: 1,
            },
          ],
          others: [
            {
              ...box,
              knows: {
                'are you sure|do you want|you want to|really want|are you ready|is that ok|you don’t have to|you sure':
                  '“*Yes*,” says the box. “*I’ve thought about it for nearly a minute. I’ve never thought about anything for so long.*”',
                ...box.knows,
              },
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
