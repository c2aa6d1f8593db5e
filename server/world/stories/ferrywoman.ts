/*
 * Holds one complete interactive story as a single typed constant, with no functions and no
 * changing state. Listing fields and an opening passage come first, then a cast of three whose
 * replies are filed under pipe-separated words or under the kind of remark made to them. The tale
 * follows, with loose atmosphere lines, finds, three ordered acts of scenes, and two endings.
 * Control is expressed as data: some scenes carry trigger words, and a choice pairs an action in
 * `do` with its result in `so`. Only the two choices in the last act carry an ending number, so
 * earlier choices add colour without closing the story.
 */
import type { Story } from '../story';

/**
 * The `ending` numbers are zero-based positions in `endings`: rowing under the bridge has 0,
 * “There You Are”, and giving Finn the lantern has 1, “The Boy with the Lantern”. Reordering that
 * array would pair each choice with the wrong text, and the numbers would still look valid. Ages
 * must agree too: Finn stays ten and his mother says he would be forty-six, so thirty-six years
 * have passed, about 13,140 nights, which leaves room for Morwenna’s eleven thousand crossings.
 * Keep the curly apostrophes in the prose, since a straight one would close its single-quoted
 * string.
 */
export const ferrywoman: Story = {
  slug: 'ferrywoman',
  by: 'threemoons',
  category: 'supernatural',
  title: 'The Ferrywoman’s Apprentice',
  summary: 'The dead cross at night, from the steps below the fish market. You hold the lantern. Somebody has to.',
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
  cast: [
    {
      key: 'morwenna',
      name: 'Morwenna Hale',
      summary: 'Two hundred years at the oars. Has never once looked back at the near bank.',
      about:
        'Grey-green hair under a hood, a voice like an oar in a rowlock. She was a drowned woman, and a bad-tempered one, and the last ferryman gave her the oars to have some peace. She has grown to love it, and has not said so.',
      does: [
        'Morwenna rests on her oars. The drops run down, and forget to fall.',
        'Morwenna looks at her hands as one looks at an old pair of gloves.',
        'Morwenna hums under the stroke. The fog comes in on the chorus.',
      ],
      knows: {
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
      },
      says: {
        question: ['“Ask the river,” says Morwenna. “She’s heard it in more languages.”'],
        agree: [
          '“Then take the bow oar,” says Morwenna. She moves over, about an inch, for the first time in two hundred years.',
        ],
        refuse: ['“Aye, well,” says Morwenna. “I said that. I said it for a *decade*.”'],
        kind: ['Morwenna pulls her hood forward. “Mind the lantern,” she says. “You’ve made it jump.”'],
        threat: ['“You can’t,” says Morwenna, not unkindly. “I’ve *been*.”'],
        odd: ['“He’ll fit in,” says one of the passengers to another.'],
        speech: ['She rows on that for eleven strokes. “Yes,” says Morwenna.'],
        wait: ['You let the water talk. It has had a long day.'],
      },
    },
    {
      key: 'finn',
      name: 'Finn',
      summary: 'Ten years old since 1988. Knows all the bridges.',
      about: 'Fair hair plastered down, red jersey, endless questions. He fell in after a ball.',
      does: ['Finn trails his hand in the river. The river, after a moment, holds it.'],
      knows: {
        'ball|fell|how|die|drown': '“It was a *really* good ball,” says Finn.',
        'mum|mother|home|wait':
          '“She comes on the bridge,” says Finn. “Sundays. She’s got old. It suits her.” He wrings out a cuff. “She drops me a sandwich. The *ducks* get it.”',
      },
      says: {
        speech: ['“Is that true?” says Finn, interested. “Or is that just *nice*?”'],
        question: ['“I don’t know,” says Finn. “I was off that day.”'],
      },
    },
    {
      key: 'auditor',
      name: 'The Auditor',
      called: 'the Auditor',
      summary: 'Has come about the boy.',
      about: 'A black suit, small spectacles, no reflection. Everything must cross. He is very sorry.',
      does: ['The Auditor clicks his pen. A star goes out; he writes it down.'],
      knows: {
        'rule|boy|must|why':
          '“One passenger outstanding,” says the Auditor. “It’s only a *small* discrepancy. They’re the ones that sink the boat.”',
      },
      says: { speech: ['“I’ll put that under *Remarks*,” says the Auditor.'] },
    },
  ],
  tale: {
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
    acts: [
      [
        {
          on: 'passenger|old|man|nurse|talk|woman',
          text: 'In the middle of the river the old man in pyjamas stands up.\n\n“I’ve left the gas on,” he says.\n\nThe boat rocks. Everybody looks at you. Morwenna goes on rowing; she has left this one to you, and you can tell by her back.',
          ask: [
            {
              do: 'Tell him that somebody will have turned it off.',
              so: '“Will they?” he says. And you see him think of who it would be, and of how she always does, tutting. He sits down. He is smiling. “Eleven times a week,” he says.',
            },
            {
              do: 'Ask him what he was cooking.',
              so: '“Kippers,” he says. “For *two*.” It is a moment before he hears it. The younger nurse puts her hand over his, and it goes in, a little way, and stays.',
            },
          ],
        },
        {
          on: 'finn|boy|jersey|other',
          text: 'The far bank. There are lights in the fog, low down, like people on their knees with candles. One after another they step out, and you hear somebody say, each time, in a different voice: *there you are.*\n\nThen there is only the boat, and Finn, with his arms folded.\n\n“Nobody said it to *me*,” says Finn. “I listened.”',
        },
      ],
      [
        {
          text: 'There is a man on the near steps with a ledger. He has not died. He does not do that.\n\n“Good evening,” says the Auditor. “It’s about the jersey.”\n\nMorwenna Hale ships her oars. You have never seen her stand up before. She is a good deal taller than the boat.',
          ask: [
            {
              do: 'Ask how long there is.',
              so: '“Sunday,” says the Auditor. “At sunset the books close. If he’s still aboard, then I’m afraid that it’s the *boat* that’s outstanding.”',
            },
            {
              do: 'Sign for him.',
              so: 'You take the pen. It is as cold as a handrail. “*Lantern-bearer*,” the Auditor reads. “That isn’t a position.” He looks at the light in your hand; it has gone gold, and stays gold. “How very irregular,” says the Auditor, and for the first time sounds awake.',
            },
          ],
        },
        {
          on: 'mother|bridge|sunday|sandwich|mum',
          text: 'Sunday. You are still alive, by day; it is easy to forget. You go up onto the bridge.\n\nShe is seventy. She has a good coat, and a sandwich in greaseproof paper. She leans on the rail where a great many elbows have worn it.\n\n“Cheese and pickle,” she says to you. People do talk to you, now. “It’s silly. He’d be forty-six.”',
          ask: [
            {
              do: 'Tell her that the ducks get it.',
              so: 'She turns round. She looks at you, and at the green stain on your cuff, and at the way you hold your hand, as if there were a lantern in it. “He’d *say* that,” she says. “He’d say exactly that.”',
            },
            {
              do: 'Ask what she would say to him.',
              so: 'She does not even have to think. “*There you are*,” she says.',
            },
          ],
        },
      ],
      [
        {
          text: 'Sunset. The river is on fire from bank to bank. The Auditor has taken out his watch.\n\nOn the bridge an old woman is leaning over, with her mouth open to call. Down in the boat there is a boy in a red jersey, quite grey, with his face turned up.\n\nMorwenna has put the oars in your hands. They fit. “I’m done, love,” she says. “I’d like to see who’s holding up *my* name. It’s your river. What’ll you do with it?”',
          ask: [
            {
              do: 'Row out into the light, under the bridge, where she can see him.',
              so: 'It is against the current, against the rule, and against two hundred years of not looking back.',
              ending: 0,
            },
            {
              do: 'Give Finn the lantern, and let him be the one who waits on the steps.',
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
