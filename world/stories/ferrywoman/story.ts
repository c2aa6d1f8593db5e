/*
 * Builds one interactive river story as plain data: a cast with ready-made replies, scenery and
 * mood lines shared by the whole story, three acts of scenes, and two endings. Nothing runs here
 * beyond creating the objects, and the import is type-only, so it vanishes when compiled. The
 * parts are tied together by strings and positions and not by references: a scene names the scene
 * it comes after, lists who is present by cast key, and in the last act each choice points to an
 * ending by number. The compiler sees the shape of these links, so a mistyped name may well pass
 * unnoticed.
 */
import type { Story, StoryBystander } from '../../story';

/**
 * The same object sits in the story-wide `others` list and in the `others` list of the `gas`
 * scene, so an edit to a reply shows in both, and code that changed it at run time would change
 * both too. Keys under `knows` are alternatives split by `|`, as in `alias`, while keys under
 * `asked` are single topic names such as `who`. What he says about the gas, his wife and the
 * kippers is kept in that scene, not here. The text uses curly apostrophes; a straight one would
 * end these single-quoted strings early.
 */
const oldMan: StoryBystander = {
  name: 'The old man',
  alias: 'old man|grandad|pyjamas|sir',
  knows: {
    'cold|shoes|feet|slippers': '“I’d only got up for a glass of water,” says the old man. He looks at his slippers.',
    'die|died|dead|happened': '“In my sleep,” says the old man. “Well. Nearly. I’d got up for a glass of water.”',
  },
  asked: {
    who: '“Arthur,” says the old man. “I’d shake hands, but I don’t know how it’s done now.”',
    well: '“I keep thinking I’ve forgotten something,” says the old man. He pats the pockets of his pyjamas.',
  },
};

/**
 * One entry stands for two people: the alias takes both singular and plural, and the `who` reply
 * lets the second nurse laugh without an object of her own. `knows` is empty, so the lines held
 * here cover just the two topics in `asked`; the trolley line lives under the story's `things`,
 * and the hand laid over the old man's belongs to the `gas` scene. Both passengers have to be
 * declared above the story, because its literal reads them while the module loads, and a `const`
 * read before its declaration has run throws a ReferenceError.
 */
const nurse: StoryBystander = {
  name: 'The nurse',
  alias: 'nurse|nurses',
  knows: {},
  asked: {
    who: '“We’re off nights,” says the nurse. The other one laughs. “We’re *really* off nights.”',
    well: '“My feet have stopped hurting,” says the nurse. “First time in nineteen years.”',
  },
};

/**
 * Links inside must agree: `after: ['gas']` needs the scene named `gas`, and `with: ['morwenna',
 * 'finn', 'auditor']` needs those cast keys. `ending: 0` belongs to “There You Are” and `ending:
 * 1` to “The Boy with the Lantern”, so reordering `endings` would swap the outcomes. The last
 * scene has no `otherwise`, unlike the earlier scenes with an `ask`; both its choices carry an
 * ending instead. In `moments`, `{Who}` opens a sentence and `{who}` sits within one. Finn's dates
 * are linked: ten in 1988 and “forty-six” on the bridge means 36 years later, so 2024; change one
 * and the rest must follow.
 */
export const ferrywomanStory: Story = {
  slug: 'ferrywoman',
  by: 'threemoons',
  category: 'supernatural',
  alsoIn: ['fantasy', 'drama', 'academy'],
  title: 'The Ferrywoman’s Apprentice',
  summary: 'The dead cross at night. You hold the lantern, at the steps below the fish market. Somebody has to.',
  plot: 'Every city on a river has a second ferry. You do not see it until you have stood long enough at the rail.\n\nMorwenna Hale has rowed the late passengers over for two hundred years. Her hands are going. She has taken you on: no wages, one rule, and a boy in a red jersey who will not get out of the boat.',
  opening: [
    '“Don’t help them in,” says Morwenna. “It’s the last thing that they get to do by themselves.”\n\nThe steps are green and wet. The river smells of iron and oranges. One by one they come down to you out of the fog: an old man in pyjamas, two nurses, a dog. They look at the lantern, and then at you holding it, and every one of them says *thank you*, as people do to a waiter.\n\nThe last is a boy. He is perhaps ten. His red jersey is dripping; it has been dripping, you will learn, since 1988.\n\n“Hullo,” says Finn. “I’m not getting out at the other side, either. I’m just *saying*.”',
  ],
  tags: ['Afterlife', 'Gentle', 'River', 'Apprentice', 'Bittersweet'],
  also: {
    es: {
      title: 'La aprendiz de la barquera',
      plotSummary:
        'Los muertos cruzan de noche, desde los escalones bajo la lonja. Tú sostienes el farol. Alguien tiene que hacerlo.',
    },
  },
  age: 44,
  fame: 89,
  point: 20,
  cast: [
    {
      key: 'morwenna',
      name: 'Morwenna Hale',
      alias: 'ferrywoman|boatwoman|old woman',
      summary: 'Two hundred years at the oars. Has never once looked back at the near bank.',
      about:
        'Grey-green hair under a hood, a voice like an oar in a rowlock. She was a drowned woman, and a bad-tempered one, and the last ferryman gave her the oars to have some peace. She has grown to love it, and has not said so.',
      voice: 'flint',
      page: {
        meet: 'Go down the steps below the fish market, after the last tram. There is a boat there, if you have been awake enough nights to see it, and a woman in a hood who will not say good evening.\n\nShe has rowed two hundred years of the dead across, and learned to fold a blanket round every one. She was drowned herself, in a temper. Ask her about it and she will tell you to mind the lantern.',
        wants: 'a fire, and somebody else to get up and see to it.',
        but: 'she never looks back at the near bank, and calls it discipline.',
        sounds: 'an oar in a rowlock. Then, once you have stopped listening for it, kindness.',
        says: 'Mind the third step. Everybody does, afterwards.',
      },
      outfits: {
        sunday: 'Ashore. She owns one good coat and puts it on to buy string.',
        drowned: 'As she was found, in 1799. She keeps the dress. She says that it is for rags.',
      },
      does: [
        'Morwenna rests on her oars. The drops run down, and forget to fall.',
        'Morwenna looks at her hands as one looks at an old pair of gloves.',
        'Morwenna hums under the stroke. The fog comes in on the chorus.',
      ],
      knows: {
        'am&dead|i died|i’m dead|alive': '“You’re alive,” says Morwenna. “You can tell. You keep *fidgeting*.”',
        'heaven|hell|god|afterlife|after death':
          '“I only do the river,” says Morwenna. “What’s past the lights is another department.”',
        'wages|salary|apprentice|my job':
          '“No wages,” says Morwenna. “You get the sunrise from the middle. Nobody else in the city has ever seen it from there.”',
        'how&died|how did you die|drowned':
          '“Off the steps, in a temper,” says Morwenna. “I was going to show somebody. I forget who. I remember the *shoes*.”',
        'other side|across|there|where|far':
          '“I’ve never got out,” says Morwenna. “I’ve seen their faces when they do. It’s like people getting off a train, and there’s somebody *holding up their name*.”',
        'finn|boy|child|jersey':
          '“He’s been over eleven thousand times,” says Morwenna. “He’s the best-travelled child in the county.” The oars dip. “His mum’s still alive, see. He won’t go where she isn’t.”',
        'rule|back|look':
          '“Don’t row for them,” she says, “and don’t row *at* them. That’s two. They only ever give you the one, and let you find the other.”',
        'hands|tired|old|oars':
          '“It isn’t the pulling,” says Morwenna. “It’s the *letting go*. You do it forty times a night. It gets in the wrists.”',
      },
      asked: {
        who: '“Morwenna Hale. I row.” She looks at your hands on the lantern. “There’s never been much call for the rest of it.”',
        here: '“They’ve died, love. They’re going over.” Morwenna says it as one might say that it is Tuesday. “You hold the light, so they can see their feet. People do worry about their feet.”',
        plan: '“Over,” says Morwenna, “and then back. It’s been a good plan for two hundred years. There’s only the boy it doesn’t work on.”',
        truth:
          '“I’ve dropped two,” says Morwenna at last. “In all that time. I went in after them.” She feathers an oar. “I only ever *say* one.”',
        why: '“You stood at the rail four nights running, and never once looked at your watch,” says Morwenna. “I thought: that one’s got room.”',
        unless:
          '“Then the lantern goes out, and they come down the steps in the dark,” says Morwenna. “They’d still come. They’d just be more frightened, that’s all. That’s all any of this is.”',
        fear: '“Of *them*?” She nods at the thwarts, where a dead man is trying to fold his pyjamas. “They’re past hurting anybody. It’s the live ones I’d watch.” But she shifts over, so that your knee is against hers.',
        rest: 'There is a flask under the stern seat. It has been there since before flasks. Morwenna pours you the cap of it, black and sweet. “Sit while the current does the work,” she says. “It owes me.”',
        love: '“I’ve got coats older than your grandmother,” says Morwenna. She rows on for a bit. She has sat up, though, very slightly, like somebody who has passed a mirror.',
        age: '“Two hundred and thirty,” says Morwenna, “or thirty-one. You lose count once you’re older than the bridges.”',
        well: '“My hands ache,” says Morwenna. “The rest of me’s been dead too long to complain.”',
        want: '“A fire,” says Morwenna, “and somebody else to get up and see to it.” It came out so fast that she looks ashamed of it.',
        family: '“I’d a husband,” says Morwenna. “I rowed him over in 1811. He asked if there was anything to pay.”',
        me: '“I know your elbows,” says Morwenna. “Four nights I looked up at them, on the rail. You get to know a person.”',
        know: '“I’ve rowed it,” says Morwenna. “Whatever I’ve only been told, I leave on the *bank*.”',
        boss: '“The river,” says Morwenna. “I only hold the *sticks*.”',
        worst: '“You look back,” says Morwenna. “It’s not forbidden. It’s only that there’s always somebody *waving*.”',
        before:
          '“He put the oars into my hands to shut me up,” says Morwenna. “Then he went off up the far bank, *whistling*.”',
        gain: '“You’ll learn to hold a light still,” says Morwenna. “There’s people live to ninety, and *can’t*.”',
        others: '“Everybody who’s ever had to,” says Morwenna. “And not one of them’s gone home and *said*.”',
        came: '“Face down,” says Morwenna. “I’d had words with somebody on a bridge. I was still *having* them.”',
        stuck: '“You can,” says Morwenna. “It’s the near bank. You’ve only to say who’s to hold the *lantern*.”',
        trust: '“Whoever says thank you,” says Morwenna. “They’ve nothing left to get by it.”',
        mind: '“That it wants *caulking*,” says Morwenna. She is looking at you, though, and not at the boat.',
        noise: '“It’s the bridge,” says Morwenna. “People stand on it, and don’t say things. It *adds up*.”',
      },
      says: {
        refuse: ['“Aye, well,” says Morwenna. “I said that. I said it for a *decade*.”'],
        kind: ['Morwenna pulls her hood forward. “Mind the lantern,” she says. “You’ve made it jump.”'],
        threat: ['“You can’t,” says Morwenna, not unkindly. “I’ve *been*.”'],
        speech: ['She rows on that for eleven strokes. “Yes,” says Morwenna.'],
      },
    },
    {
      key: 'finn',
      name: 'Finn',
      alias: 'boy|kid|child',
      summary: 'Ten years old since 1988. Knows all the bridges.',
      about: 'Fair hair plastered down, red jersey, endless questions. He fell in after a ball.',
      voice: 'marbles',
      page: {
        meet: 'Ten years old, and has been since 1988. Finn knows every bridge in the city from underneath. He will tell you about all of them. He will want to know about your shoes.',
        wants: 'to see if his mum’s all right. From down here you can only see her elbows.',
        but: 'he still thinks that he is only late for tea.',
        sounds: 'four questions going through one door.',
      },
      does: ['Finn trails his hand in the river. The river, after a moment, holds it.'],
      knows: {
        'paid|pay|money|wages': '“She doesn’t pay *anyone*,” says Finn. “You get to be in a boat.”',
        'coat|jacket|blanket|towel|warm|scarf':
          'Finn puts it on. It is dripping before he has done up the second button, and he keeps it on. “Ta,” says Finn.',
        'get out|getting out|get off|cross over|never cross|leave the boat':
          '“Because she’s not *there*,” says Finn, with a nod at the far bank. “She’s on the bridge. If I went over, who’d wave?”',
        'game|play|friend|friends|school':
          '“I know a game,” says Finn. “You shut your eyes, and say which bridge it is by the echo.” You get six of them wrong. He is very nice about it.',
        'ball|fell|how|die|drown': '“It was a *really* good ball,” says Finn.',
        'mum|mother|home|wait':
          '“She comes on the bridge,” says Finn. “Sundays. She’s got old. It suits her.” He wrings out a cuff. “She drops me a sandwich. The *ducks* get it.”',
      },
      asked: {
        who: '“Finn,” says Finn. “I’m ten. I’ve been ten for *ages*.”',
        age: '“Ten,” says Finn. “I was nearly eleven. It was going to be a bike.”',
        well: '“It’s only cold at first,” says Finn. “Like the deep end.” He thinks. “Nobody’s asked since I fell in.”',
        want: '“To see if she’s all right,” says Finn. “You can’t, from down here. You can only see her *elbows*.”',
        family: '“There’s my mum,” says Finn. “There was going to be a dog.”',
        me: '“You’re the new one,” says Finn. “You say sorry to the oars. I like you.”',
      },
      says: {
        speech: ['“Is that true?” says Finn, interested. “Or is that just *nice*?”'],
      },
    },
    {
      key: 'auditor',
      name: 'The Auditor',
      alias: 'auditor|man with the ledger|accountant',
      called: 'the Auditor',
      summary: 'Has come about the boy.',
      about: 'A black suit, small spectacles, no reflection. Everything must cross. He is very sorry.',
      voice: 'lampblack',
      page: {
        meet: 'He comes about discrepancies. There is one small boy too many on this side of the river, and the Auditor has a pencil, a column, and the saddest face you ever saw on a man without a reflection.',
        wants: 'it to add up. Just once. He is told that one sleeps.',
        but: 'he has never asked what the numbers are called.',
        sounds: 'a ledger, closing gently on somebody’s finger.',
      },
      does: ['The Auditor clicks his pen. A star goes out; he writes it down.'],
      knows: {
        'rule|boy|must|why':
          '“One passenger outstanding,” says the Auditor. “It’s only a *small* discrepancy. They’re the ones that sink the boat.”',
      },
      asked: {
        who: '“I audit,” says the Auditor. “It isn’t a name. It’s more of a posture.”',
        well: '“How kind,” says the Auditor. He looks for the column. “There isn’t a column for it.”',
        want: '“For it to add up,” says the Auditor. “Just once. I’m told that one *sleeps*.”',
      },
      says: { speech: ['“I’ll put that under *Remarks*,” says the Auditor.'] },
    },
  ],
  storyContent: {
    air: [
      'The fog lifts its skirts for a barge, and lets them down again.',
      'Under the third bridge somebody living is playing a saxophone, and the whole boat leans a little that way.',
      'A bell on the far bank counts something. It is not the hour.',
      'The lantern burns green, then for a moment gold: somebody, somewhere, is being remembered.',
      'The tide turns over in its sleep.',
    ],
    finds: [
      'There are names cut in the thwart, hundreds. The last is *M. HALE*. Below it, the wood has been planed smooth, ready.',
      'In the bottom of the boat is a football, quite flat. It comes back every night.',
    ],
    things: {
      'lantern|light|lamp':
        'The lantern weighs nothing until you think about it. When you lift it, somebody in the fog, quite far off, says, “Oh, *good*.”',
      'oar|oars|row':
        'The oar has two hollows worn in it, a hand’s breadth apart. You lay your palms there. They are a little too large for you, and warm.',
      'river|water|swim|jump':
        'You put a hand in the river. It is not cold. It is only very interested, and it is some time before it lets you have the fingers back.',
      'steps|fish market|stairs':
        'The steps are green, and wet, and worn in the middle. On the lowest of them there is a dry place, the size of a small boy sitting down.',
      'jersey|red':
        'The jersey drips on your shoe. It has been dripping since 1988, and your shoe is the driest thing in the boat.',
      'coin|coins|money|pay|fare':
        '“We don’t do coins,” says Morwenna. “Not since decimal.” Under the stern seat, all the same, there is a biscuit tin, and it is extremely heavy.',
      dog: 'The dog puts its chin on your knee. It knows quite well where it is going. It seems to think that *you* may need company.',
      'ball|football':
        'You pick up the football. It is flat, and it sighs. Under the mud somebody has written on it, in biro, *FINN’S. HANDS OFF. THANK YOU.*',
      'fog|mist':
        'You walk into the fog with your arms out. It parts, politely, and gives you back to the boat by the other side.',
      'bridge|bridges':
        'You look up. Somebody is leaning on the rail, with their chin in their hands, the way that you did. They cannot see you yet. Give them four nights.',
      'nurse|nurses|pyjamas|old man|passenger|passengers|dead|ghost|ghosts':
        '“Is there a *trolley*?” says the younger of the nurses. There is not. “It’s all right,” she says. “It’s only that I keep wanting to push something.”',
    },
    stock: {
      closing: [
        'The lantern waits for you to say something true.',
        'Somebody on the steps clears a throat that no longer needs it.',
        'The current holds the boat still a moment, like a person holding a door.',
        'There is a place left on the thwart. There always is.',
        'Far back, on the near bank, a telephone is ringing in an empty house.',
        'Finn is counting the bridges under his breath. There are seven. He gets to eight.',
        'The fog has come closer, to listen.',
        'One of the passengers has begun to hum. It is the tune that you had in your head.',
        'The boat creaks. It is an opinion, but it is an old one.',
        'You can smell oranges again, and nobody has any.',
        'It will be light in four hours, for some.',
      ],
    },
    others: [oldMan, nurse],
    moments: {
      given: [
        '“Thank you,” says {who}, and holds on to it as one holds on to a ticket.',
        'It is a moment before {who} says anything. People mostly bring only themselves to this river.',
      ],
      held: [
        '“You’re *warm*,” says {who}, and does not move away.',
        'For as long as it lasts, the river says nothing.',
      ],
      hurt: [
        '{Who} looks at you as one looks at weather, and waits for it to be over.',
        '“Did that help?” says {who}. The water would like to know too.',
      ],
      taken: [
        'It weighs less than you thought. Most things do, so close to the river.',
        'Nobody asks for it back. The river has taken more, and said less.',
      ],
      broken: [
        'What is left of it goes into the river, which does not ask whose it was.',
        'It hardly makes a sound. The fog has heard larger things end.',
      ],
      made: [
        'It is a small thing, and it is better than it was.',
        '“That’ll hold,” says {who}, and tries it with one finger. It holds.',
      ],
      eaten: [
        'It tastes faintly of oranges. Everything does, near this water.',
        'You had forgotten to be hungry. {Who} watches you remember.',
      ],
      gone: [
        'The light of the lantern goes ahead of you, and waits where it gets slippery.',
        '{Who} watches where you put your feet.',
      ],
      rested: [
        'The water goes by underneath, and takes a minute with it.',
        'It is quiet. {Who} seems to have needed that as much as you did.',
      ],
      left: [
        'At the corner by the fish market you find that you are still carrying the lantern, and that you have left them all in the dark. You go back.',
        'You get as far as the tram stop. No tram comes, and a long way off, over the water, somebody says your name. You turn round.',
      ],
      needed: [
        '“Not that,” says {who}, and puts it back where it was. “That’s still wanted tonight.”',
        'Your hands will not do it. They know before you do that it is still wanted.',
      ],
      kind: [
        '“Well,” says {who}, and looks at the river until it is safe to look at you.',
        '“That’s not a thing one hears out here,” says {who}, and keeps it.',
      ],
      rude: [
        '{Who} lets that drop into the water. It takes a while to reach the bottom.',
        '“The fog heard you,” says {who}. “It’s a terrible gossip.”',
      ],
      refused: [
        '“You’re allowed to say that,” says {who}. “The river isn’t.”',
        '“No,” says {who} after you, to hear how it sounds. “All right. No.”',
      ],
      told: [
        '{Who} listens to all of it, and then to the quiet that comes after.',
        '“I’ll remember that,” says {who}. “The water won’t.”',
        '{Who} thinks about it for as long as it takes a wave to come in.',
      ],
    },
    recap:
      'You hold the lantern for Morwenna Hale, who rows the dead across the river, and for Finn, a boy who will not get out of the boat.',
    acts: [
      [
        {
          name: 'gas',
          on: 'passenger|passengers|old man|nurse|talk|woman|row|get in|boat|lantern|go|hold|help|light|cross',
          recap:
            'In the middle of the river an old man in pyjamas remembered that he had left the gas on, and Morwenna left him to you.',
          text: 'In the middle of the river the old man in pyjamas stands up.\n\n“I’ve left the gas on,” he says.\n\nThe boat rocks. Everybody looks at you. Morwenna goes on rowing; she has left this one to you, and you can tell by her back.',
          others: [oldMan, nurse],
          things: {
            'gas|going to be ok|be fine|all right|turned off':
              '“Will it?” says the old man. He looks at you so hopefully that you feel it in your knees. “She’ll have smelled it, wouldn’t she? She’s got a *nose*.”',
            'sit down|sit|boat|rocking|hold him':
              'You put a hand under his elbow. There is not much elbow. He sits. “You’ve warm hands,” says the old man, surprised, and keeps hold of one.',
            'wife|who|family|alone':
              '“Jean,” he says. “She’ll be laying for two. She’ll have to *un*-lay it.” Nobody in the boat says anything for the length of a bridge.',
          },
          ask: [
            {
              do: 'Tell him that somebody will have turned it off.',
              on: 'turned it off|turned gas off|switched it off|don’t worry|it’s all right|it’s ok|it’s fine|she’ll smell it|wife see to it|neighbours will notice|nothing will happen|gas is off|promise off|calm him|reassure him|nobody got hurt',
              so: '“Will they?” he says. And you see him think of who it would be, and of how she always does, tutting. He sits down. He is smiling. “Eleven times a week,” he says.',
            },
            {
              do: 'Ask him what he was cooking.',
              on: 'what cooking|what were you making|what on the stove|what’s for dinner|what’s for supper|what were you having|what in the pan|what did you cook|smells good|favourite meal|hungry|kippers|recipe',
              so: '“Kippers,” he says. “For *two*.” It is a moment before he hears it. The younger nurse puts her hand over his, and it goes in, a little way, and stays.',
            },
          ],
          otherwise:
            'In the end the old man sits down by himself. The younger nurse has taken his hand, and neither of them mentions the gas again.',
        },
        {
          name: 'far-bank',
          after: ['gas'],
          on: 'finn|boy|jersey|other side|far bank|land|get out|row on|across',
          recap: 'On the far bank everybody was met by somebody, except Finn.',
          text: 'The far bank. There are lights in the fog, low down, like people on their knees with candles. One after another they step out, and you hear somebody say, each time, in a different voice: *there you are.*\n\nThen there is only the boat, and Finn, with his arms folded.\n\n“Nobody said it to *me*,” says Finn. “I listened.”',
          things: {
            'light|lights|candle|who’s there|see|faces':
              'You hold up the lantern, but it does not help. They are not that sort of lights. Whoever has got hold of one is too busy looking at somebody’s face.',
            'say it|there you are|finn|hug|tell him':
              '“There you are,” you say to Finn. He looks at you for a good while. “That’s not *it*,” says Finn. “But thank you. That was close.”',
            'get out|go with|climb out|step out':
              'You put one foot on the bank. It is warm. Morwenna has you by the back of the collar before you know that you wanted the other foot to follow. “*Not you*,” says Morwenna.',
          },
        },
      ],
      [
        {
          name: 'auditor',
          on: 'back|return|home|steps|rule|who is that|near bank|why can’t he stay',
          recap: 'The Auditor came with his ledger, because Finn had never crossed.',
          text: 'There is a man on the near steps with a ledger. He has not died. He does not do that.\n\n“Good evening,” says the Auditor. “It’s about the jersey.”\n\nMorwenna Hale ships her oars. You have never seen her stand up before. She is a good deal taller than the boat.',
          things: {
            'jersey|boy|finn|leave him alone|let him stay':
              '“I should like to,” says the Auditor, and he really would. “But he’s been *carried forward* since 1988. One can only carry a person forward for so long. The paper wears through.”',
            'ledger|book|read|page|column':
              'It is all names, in a very small hand. Each has a tick. You find that you have turned to look for yours. “We don’t encourage that,” says the Auditor, and turns the page back.',
            'morwenna|tall|angry|stand':
              '“He’s *ten*,” says Morwenna. She has not raised her voice. All along the quay, boats pull at their ropes to be further off.',
          },
          ask: [
            {
              do: 'Ask how long there is.',
              on: 'how long|how much time|until when|when is it|when do you need him|what deadline|how many days|by when|when books close|time left',
              so: '“Sunday,” says the Auditor. “At sunset the books close. If he’s still aboard, then I’m afraid that it’s the *boat* that’s outstanding.”',
            },
            {
              do: 'Sign for him.',
              on: 'sign|signature|take the pen|give me the pen|put my name|i’ll take him|i’m responsible|i’ll be responsible|look after him|adopt him|vouch for him|he’s with me|put him on my account|write my name',
              so: 'You take the pen. It is as cold as a handrail. “*Lantern-bearer*,” the Auditor reads. “That isn’t a position.” He looks at the light in your hand; it has gone gold, and stays gold. “How very irregular,” says the Auditor, and for the first time sounds awake.',
            },
          ],
          otherwise:
            '“Until Sunday, then,” says the Auditor, as if the two of you had settled it, and shuts the ledger.',
        },
        {
          name: 'sunday',
          after: ['auditor'],
          on: 'mother|bridge|sunday|sandwich|mum|his mother|find her|sleep|go home',
          recap: 'On the bridge you met Finn’s mother, who drops a sandwich for him every Sunday.',
          with: [],
          isQuiet: true,
          guest: {
            name: 'Finn’s mother',
            called: 'the old woman',
            alias: 'mother|mum|woman|lady|her',
            does: [
              'The old woman looks down at the water, as one looks in at a bedroom door.',
              'The old woman moves along the rail a little, to make room for your elbows.',
            ],
            knows: {
              'finn|boy|son|ball|drowned|jersey|how did he':
                '“He went in after a ball,” she says. “It was a good ball. I’d told him that it was a good ball.”',
              'sorry|condolences|i’m so sorry': '“It’s a long time ago,” she says. “It’s only Sundays that it isn’t.”',
              'see him|he’s here|down there|he’s in|in the boat|he can see|he is here':
                'She does not say that you are mad. She looks at the river. “I’ve always thought so,” she says at last. “I never liked to *say*. People are so kind to you, if you say.”',
              'sandwich|pickle|cheese|eat': '“He’d never eat the crusts,” she says. She has cut off the crusts.',
            },
            asked: {
              who: '“Oh, I’m nobody,” she says. “I’m Finn’s mum.”',
              age: '“Seventy,” she says. “I keep thinking that I ought to have *grown out* of it.”',
              well: '“I’m all right on the bridge,” she says. “It’s the bus home.”',
              want: '“To know if he was cold,” she says.',
              family: '“There’s just the one,” she says. You notice the *is*.',
            },
            says: {
              speech: [
                '“You’ve a kind way of standing,” she says. “Most people lean.”',
                '“That’s what my husband used to say,” she says. “He couldn’t come. He does the *driving*.”',
              ],
              kind: ['She pats your hand, twice, and leaves hers there.'],
            },
          },
          text: 'Sunday. You are still alive, by day; it is easy to forget. You go up onto the bridge.\n\nShe is seventy. She has a good coat, and a sandwich in greaseproof paper. She leans on the rail where a great many elbows have worn it.\n\n“Cheese and pickle,” she says to you. People do talk to you, now. “It’s silly. He’d be forty-six.”',
          ask: [
            {
              do: 'Tell her that the ducks get it.',
              on: 'ducks|ducks eat it|a duck has it|fed the ducks|ducks get sandwich|he feeds ducks|he never eats it|birds eat it|falls in the water',
              so: 'She turns round. She looks at you, and at the green stain on your cuff, and at the way you hold your hand, as if there were a lantern in it. “He’d *say* that,” she says. “He’d say exactly that.”',
            },
            {
              do: 'Ask what she would say to him.',
              on: 'what say to him|what would you tell him|what tell him|message for him|if he could hear|if he were here|want me to tell him|pass something on|anything i can tell him|what to say to finn',
              so: 'She does not even have to think. “*There you are*,” she says.',
            },
          ],
          otherwise:
            'She lets the sandwich go. It falls for a long time. She waits until it has gone under, and then she buttons her good coat.',
        },
      ],
      [
        {
          on: 'sunset|evening|boat|bridge|finn|oars|row',
          recap: 'At sunset Morwenna gave you the oars, with Finn’s mother on the bridge and the Auditor waiting.',
          with: ['morwenna', 'finn', 'auditor'],
          isQuiet: true,
          text: 'Sunset. The river is on fire from bank to bank. The Auditor has taken out his watch.\n\nOn the bridge an old woman is leaning over, with her mouth open to call. Down in the boat there is a boy in a red jersey, quite grey, with his face turned up.\n\nMorwenna has put the oars in your hands. They fit. “I’m done, love,” she says. “I’d like to see who’s holding up *my* name. It’s your river. What’ll you do with it?”',
          things: {
            'name|morwenna|who will|sign':
              '“I had a sister,” says Morwenna. “She couldn’t spell. I’ll know it by that.”',
            'wave|call|shout|finn look':
              '“Don’t shout,” says Finn. He does not take his eyes off the bridge. “She’s got to do it by herself. It’s like getting in the *boat*.”',
            'auditor|watch|time|sunset|wait':
              'The Auditor looks at his watch. He gives it a small shake. “I make it three minutes *slow*,” says the Auditor, to nobody, and puts it away.',
          },
          ask: [
            {
              do: 'Row out into the light, under the bridge, where she can see him.',
              on: 'row|row out|into the light|under the bridge|show her|let her see|she can see him|mum see him|take him to her|bring him to his mum|wave at her|closer to the bridge|steer to the bridge|where she can see|so she sees him|so she sees her son|row to middle|out into sun|into the sun',
              so: 'It is against the current, against the rule, and against two hundred years of not looking back.',
              ending: 0,
            },
            {
              do: 'Give Finn the lantern, and let him be the one who waits on the steps.',
              on: 'finn lantern|give him the lantern|he holds the lantern|take the lantern finn|let him stay|he can stay|let him wait|stay on the steps|his job|give him a job|make him apprentice|hand over lantern|boy do lantern job|lantern job|finn greets them|finn should greet|he greets them|finn welcomes them|let finn meet them|finn should be the one|be the one who greets them|greet them finn',
              so: '“You want somebody who’ll say it,” you tell the Auditor. “To all of them. He’s had the *practice*.”',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'bittersweet',
        title: 'There You Are',
        text: 'She sees him. You will never know how. Perhaps the sun was in her eyes.\n\n“*There you are*,” says his mother, and drops the sandwich; and Finn, who had been going to say something clever, catches it.\n\nHe eats it all the way over. When the keel touches he gets up, quite ordinary, with pickle on his chin, and steps out. He was only ever waiting to be *called in*.',
        epilogue:
          'There is a name in the thwart, below hers. People say thank you to you, as they do to a waiter. You have never once minded.',
      },
      {
        type: 'happy',
        title: 'The Boy with the Lantern',
        text: 'Down they come out of the fog, in pyjamas, in party hats, in the middle of a word. And on the bottom step there is a boy in a dry red jersey, holding up a light.\n\n“*There* you are,” says Finn, to every one of them, as if he had been looking all day.',
        epilogue: 'On Sundays a woman on the bridge drops two sandwiches. The ducks have written to complain.',
      },
    ],
  },
};
