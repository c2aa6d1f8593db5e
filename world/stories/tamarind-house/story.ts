/*
 * Holds one interactive story as a plain object literal: listing text, translations, a cast with
 * keyword-matched replies, and a branching plot in three acts. Nothing runs here; the type-only
 * import lets the compiler check the object's shape and leaves no runtime dependency behind. The
 * parts are tied together by strings and positions rather than references: scenes name cast
 * members by `key` and earlier scenes by `name`, and the final choices pick from `endings` by
 * array index. The choices before the last scene adjust the `Wheels` stat or only give a reply,
 * while those in `standing` lead to an ending.
 */
import type { Story } from '../../story';

/**
 * Renaming a cast `key` means updating every `with` list, and renaming a scene means updating
 * `after`: `meeting` waits on `clause`, `pipe` on `pilot`. Reordering `endings` silently changes
 * outcomes, since `ending: 0` is the rescue, 1 the kneeling and 2 the hills. `Wheels` amounts read
 * as increments, because `pilot` gives 2 after `meeting` has given up to 24; one choice per scene
 * then reaches at most 2 + 6 + 24 + 2 = 34, under the `max` of 36. Keep `{Who}` for sentence
 * starts and `{who}` elsewhere, and separate alternative trigger phrases with `|`.
 */
export const tamarindHouseStory: Story = {
  slug: 'tamarind-house',
  by: 'inkwell',
  category: 'mecha',
  alsoIn: ['comedy', 'drama', 'sciFi', 'action'],
  title: 'Tamarind House Stands Up',
  summary:
    'Nine floors. Thirty-six flats. Two knees. The river is coming, the building can walk, and the tenants have to agree.',
  plot: 'There is a red iron wheel in every kitchen of Tamarind House. Nobody knows what it is for. People hang tea towels on it. It is in the rent book that it must be oiled.\n\nYou are the new caretaker. It is four in the morning, the river is over the third step, and the lift has begun to say *Going up* with nobody in it. Thirty-six wheels have to turn at once. The left hip has not spoken to the left knee for eleven years.',
  opening: [
    '“You’re the caretaker,” says Mrs Bhowmik. “Have you ever had anything to do with *knees*?”\n\nIt is four in the morning. She is standing in the stairwell in a raincoat and gold earrings, seventy-one years old, with a drawing rolled up under her arm. Behind you the river has come in through the front door of Tamarind House, without wiping its feet.\n\n“*Going up*,” announces the lift. There is nobody in it. It has been saying so for an hour, and there is no more up.\n\nThen, somewhere below the ground floor, something the size of a bus very slowly *bends*.',
  ],
  tags: ['Giant Robot', 'Neighbours', 'Flood', 'Ensemble', 'Heart'],
  also: {
    es: {
      title: 'La Casa Tamarindo se pone en pie',
      plotSummary:
        'Nueve plantas, treinta y seis pisos, dos rodillas. El río se acerca, el edificio sabe andar, y los vecinos tienen que ponerse de acuerdo.',
    },
    fr: {
      title: 'La maison Tamarin se lève',
      plotSummary:
        'Neuf étages, trente-six appartements, deux genoux. Le fleuve monte, l’immeuble sait marcher, et les locataires doivent se mettre d’accord.',
    },
    de: {
      title: 'Das Tamarindenhaus steht auf',
      plotSummary:
        'Neun Stockwerke, sechsunddreißig Wohnungen, zwei Knie. Der Fluss kommt, das Haus kann gehen, und die Mieter müssen sich einig werden.',
    },
  },
  age: 2,
  fame: 87,
  point: 80,
  cast: [
    {
      key: 'shirin',
      name: 'Shirin Bhowmik',
      called: 'Mrs Bhowmik',
      alias: 'bhowmik|mrs bhowmik|shirin|old lady|hip|5a',
      summary: 'Flat 5A. The left hip. Drew the whole building, and was told never to mention it.',
      about:
        'Seventy-one, small, exact, in gold earrings for every emergency. At twenty-four she was the only person in the drawing office who had ever designed a joint. It was for a folding chair. For eleven years she has let the whole house believe that her hip failed in the last flood. It did not.',
      voice: 'good-china',
      page: {
        meet: 'It is four in the morning, and there is a lady on the stairs in a raincoat and gold earrings. She is seventy-one. She would like to know whether you have ever had anything to do with knees.\n\nShirin Bhowmik drew this building when she was twenty-four. She was told not to mention that it could walk. She has not mentioned it for forty-seven years, and it has been a *strain*.',
        wants: 'thirty-six wheels, turned at the same time. She will bring her own oil.',
        but: 'she has been taking the blame for a friend for eleven years, and he has never once said thank you, because he doesn’t know.',
        sounds: 'a very sharp pencil.',
        says: 'It is not a *design* fault. It is a neighbour.',
      },
      outfits: {
        office:
          'The drawing office, forty-seven years ago. There were nineteen men and one coat hook that she could reach.',
        wedding: 'For her niece’s wedding. The earrings are the same ones. They are *always* the same ones.',
      },
      does: [
        'Mrs Bhowmik lays two fingers on the wall, as one takes a pulse.',
        'Mrs Bhowmik unrolls the drawing by a foot, nods at it, and rolls it up again.',
        'Mrs Bhowmik takes a very small oil can out of her handbag, and sees to a hinge.',
        'Mrs Bhowmik corrects the angle of a picture on the stairs. It was the building that was crooked.',
      ],
      knows: {
        'wheel|wheels|red wheel|kitchen':
          '“Thirty-six wheels, thirty-six muscles,” says Mrs Bhowmik. “Somebody in the ministry said that nobody would ever notice. He was quite right. They hang *tea towels* on them.”',
        'need from me|what do you need|what should i do|what do i do|what can i do|how can i help|what must i do':
          '“Thirty-six signatures,” says Mrs Bhowmik. “No. Forgive me, that’s *habit*. Thirty-six pairs of hands.”',
        'lift want|where it wants|where does it want|want to go|wants to go':
          '“Up,” says Mrs Bhowmik. “It has been in the same building all its life. Wouldn’t *you*?”',
        'knee|knees|bend|bends|bent':
          '“There are two,” says Mrs Bhowmik. “The right one is in 3D, and belongs to a dentist. The left one is in 3B.” She looks at the ceiling for a moment. “The left one and I are not on *terms*.”',
        'rafiq|daulat|3b|not speaking|eleven years|quarrel|argument|neighbour':
          '“Mr Daulat and I have not spoken for eleven years,” says Mrs Bhowmik. “I know what time he has his tea. I know that he’s changed his *slippers*.”',
        'drawing|plan|plans|blueprint|design|designed|draw|paper|who built':
          '“I drew it,” says Mrs Bhowmik. “I was twenty-four. They gave it to me because I’d done a folding chair.” She lets you see one corner. There is a house on it, and the house has *shins*.',
        'last flood|flood|failed|fail|fault|your fault|last time':
          '“Last time it did not stand up,” says Mrs Bhowmik. “Eight families on the ground floor lost everything. I told the tenants that my hip was at fault.” She puts the cap back on her pencil. “It was a very good hip.”',
        'robot|walk|walks|walking|machine|stand up|stands up|legs|alive':
          '“It’s a *building*,” says Mrs Bhowmik. “It’s merely one that has been sitting down.”',
        'lift|going up|elevator':
          '“It has twelve sentences,” says Mrs Bhowmik. “There wasn’t the money for more. You’d be surprised how far one gets.”',
        'river|water|rain|drown|swim|step':
          '“It will be at the letter boxes by five,” says Mrs Bhowmik, “and at the fuse box by six. I should like to be somewhere else by *ten to*.”',
        'earrings|gold|raincoat|dressed': '“My mother’s,” says Mrs Bhowmik. “One ought to be recognisable afterwards.”',
        'secret|hiding|hide|lie|lying|tell me the truth':
          '“I signed a paper,” says Mrs Bhowmik. “I wasn’t to tell the tenants that they lived in a leg. I’ve sat through forty-seven annual meetings.”',
        'hip|5a': '“Mine,” says Mrs Bhowmik. “The left one. It’s behind the *bread bin*.”',
        'tuli|girl|child':
          '“She’s eleven, and has keys to everything,” says Mrs Bhowmik. “In twenty years she’ll be *you*.”',
      },
      asked: {
        who: '“Shirin Bhowmik,” says Mrs Bhowmik. “Flat 5A. And, I’m afraid, the architect.”',
        here: '“The house is trying to get up,” says Mrs Bhowmik. “It can’t do it without us. I sympathise. I’m the same with *sofas*.”',
        plan: '“Thirty-six people turn thirty-six wheels,” says Mrs Bhowmik, “at the same moment, in the same direction. I’ve lived here since it was built. I give it one chance in *nine*.”',
        truth:
          '“I am leaving something out,” says Mrs Bhowmik. “It isn’t mine to put in.” She looks along the corridor, towards 3B.',
        why: '“I made it a promise,” says Mrs Bhowmik, and looks rather cross about it. “I was twenty-four. I patted it, and said *one day*.”',
        unless:
          '“Then we get wet,” says Mrs Bhowmik. “And after that it’s chiefly a matter of which floor one lives on.”',
        fear: '“Of course,” says Mrs Bhowmik. “Hold this.” It is the other end of the drawing. It does help to hold something.',
        rest: '“Third stair from the top,” says Mrs Bhowmik. “It’s the warm one. The *hydraulics* run underneath.”',
        love: '“How very kind,” says Mrs Bhowmik. “I’m in a raincoat, and I’m about to stand up in a *house*. Do say it again at a better time.”',
        age: '“Seventy-one,” says Mrs Bhowmik. “My left hip is forty-seven. I mean the one behind the bread bin.”',
        well: '“I’ve been ready since 1978,” says Mrs Bhowmik. “It’s rather a relief to be *late*.”',
        want: '“To see it walk,” says Mrs Bhowmik. It comes out much younger than the rest of her. “Once. To the end of the *road* would do.”',
        family: '“A niece in Toronto,” says Mrs Bhowmik, “and a block of flats.”',
        me: '“You oiled the wheel in the caretaker’s kitchen on your first day,” says Mrs Bhowmik. “Nobody had told you to. I heard it from *upstairs*. I nearly wept.”',
        know: '“I drew it,” says Mrs Bhowmik. “In pencil. They said, *just in case*.”',
        boss: '“There’s a committee,” says Mrs Bhowmik. “It has been on item one since *spring*.”',
        worst: '“It sits down again,” says Mrs Bhowmik, “without *looking*.”',
        before:
          '“He oiled every wheel in the building,” says Mrs Bhowmik, “and then he asked what they were *for*. We found him something by the sea.”',
        gain: '“There’s a flat with it,” says Mrs Bhowmik. “On the ground floor.” You both listen to it *filling*.',
        others:
          '“Everybody has a wheel,” says Mrs Bhowmik, “and nobody has ever asked next door whether they’ve got one *too*.”',
        came: '“I answered an advertisement,” says Mrs Bhowmik, “for somebody who understood chairs. I did think that it was going to be a *smaller* one.”',
        rules:
          '“One oils one’s wheel, one pays one’s rent,” says Mrs Bhowmik, “and one doesn’t hang *towels* on it. Thirty-six flats. Not one.”',
        trust: '“Anybody who has ever held the lift,” says Mrs Bhowmik.',
        mind: '“That it was drawn for a *dry* morning,” says Mrs Bhowmik.',
      },
      says: {
        refuse: ['“I see,” says Mrs Bhowmik. “I’ll put you down as a *draught*.”'],
        kind: ['Mrs Bhowmik looks hard at a pipe. “Thank you,” she says to it.'],
        threat: ['“I’ve been shouted at by a *minister*,” says Mrs Bhowmik. “He had better posture.”'],
        speech: ['“Noted,” says Mrs Bhowmik. “Mind the step. It’s about to be a *toe*.”'],
      },
    },
    {
      key: 'rafiq',
      name: 'Rafiq Daulat',
      called: 'Mr Daulat',
      alias: 'rafiq|daulat|mr daulat|knee|3b|pilot',
      summary: 'Flat 3B. The left knee. Has not turned his wheel for eleven years.',
      about:
        'Sixty-eight, a river pilot until the river changed its mind, with big quiet hands. In the last flood the wheel in his kitchen began to turn by itself. His wife was dying in the next room and could not be moved. He held the wheel still for five hours. The house did not stand up. He has never told anybody, and he believes that nobody knows.',
      voice: 'lampblack',
      page: {
        meet: 'The door of 3B is not locked. He is sitting on the kitchen floor, in his good coat, with his back against a red iron wheel, and he does not get up.\n\nRafiq Daulat took ships up this river for forty years and never touched the bottom. He is the left knee of a nine-storey building. Eleven years ago it asked him to bend, and he said no. He had a reason. She was asleep in the next room.',
        wants: 'to be asked about anything else.',
        but: 'somebody has been kind to him for eleven years, and he thinks that it was by mistake.',
        sounds: 'a boat being let down on a rope.',
        says: 'I held it still. It is only a wheel. You would not believe how it *pulls*.',
      },
      does: [
        'Mr Daulat listens to the water, the way other people read a clock.',
        'Mr Daulat rubs his palms. There is an old white line across both.',
        'Mr Daulat sets a second cup on the table, looks at it, and leaves it there.',
      ],
      knows: {
        'wheel|turn it|turn wheel|turn the wheel|red':
          '“It’s stiff,” says Mr Daulat. It is not stiff. It shines like a spoon. He has oiled it every Friday for eleven years.',
        'wife|meena|photograph|widower|she die|second cup|cup':
          '“Meena,” says Mr Daulat. “She liked the window. You can see the ferries from the bed.” He moves the second cup a little, so that its handle is on the left.',
        'bhowmik|shirin|5a|hip|not speaking|eleven years|quarrel':
          '“She told everybody that it was her drawing,” says Mr Daulat. “I sat in that meeting. I had my hand half *up*.” He looks at the hand. “How do you say good morning to a person, after that?”',
        'river|water|flood|current|tide':
          '“She’s not angry,” says Mr Daulat. “People say that. She’s only *late*, and we’re in the road.”',
        'last flood|last time|what happened|why didn’t it stand|failed':
          '“It asked, and I said no,” says Mr Daulat. “Five hours. I’d have held it for fifty.”',
        'hands|scar|line|palms': '“Rope,” says Mr Daulat. And then, because you waited: “No. *Wheel*.”',
        'knee|3b':
          '“They put the knee in with a pilot,” says Mr Daulat. “I suppose that it was meant as a joke. I was *always* the one who said when.”',
        'ship|ships|pilot|boat|boats|ferry|ferries':
          '“Forty years,” says Mr Daulat. “You don’t steer a ship. You tell her what you’d like, a good while *before*.”',
        'your fault|forgive|forgiven|blame|guilt|sorry':
          '“Eight families,” says Mr Daulat. “I carried their furniture out to the road. They *thanked* me.”',
      },
      asked: {
        who: '“Daulat,” says Mr Daulat. “3B. I’m the one below the one who *sings*.”',
        here: '“The house wants to get up,” says Mr Daulat. “It wanted to before.”',
        plan: '“You’ll have to ask upstairs,” says Mr Daulat. “I’m only the *knee*.”',
        truth: 'Mr Daulat thinks about it for as long as it takes a ship to go by. “Not *lying*,” he says.',
        why: '“There was somebody asleep in the next room,” says Mr Daulat.',
        unless: '“Then I’ll carry furniture again,” says Mr Daulat.',
        fear: '“Good,” says Mr Daulat. “The ones who aren’t, I never let near a rope.” He moves up, so that there is room against the wall.',
        rest: '“Sit,” says Mr Daulat. There is tea. It has been ready, you think, for some years.',
        love: 'Mr Daulat goes a deep, slow red, from the collar up, like a lock filling.',
        age: '“Sixty-eight,” says Mr Daulat. “In knees, that’s a *lot*.”',
        well: '“I have my tea,” says Mr Daulat. It is not quite an answer, and he knows it.',
        want: '“To have said it at the time,” says Mr Daulat.',
        family: '“There was Meena,” says Mr Daulat. He does not say it sadly. He says it as one gives an address.',
        me: '“You’re the one who says good morning to the *lift*,” says Mr Daulat. “I thought: well, that one can come in.”',
      },
      says: {
        refuse: ['“No,” says Mr Daulat. “I know that one. It’s heavier than it looks.”'],
        kind: ['“Don’t,” says Mr Daulat, quite gently. “I’ve not paid for the last lot.”'],
        threat: ['Mr Daulat looks at you as at weather. “It’ll turn,” he says.'],
        speech: ['“Mm,” says Mr Daulat. He has a whole harbour of those, and that was one of the warm ones.'],
      },
    },
    {
      key: 'tuli',
      name: 'Tuli',
      alias: 'girl|child|kid',
      summary: 'Ninth floor. Eleven years old. Has found the eyes.',
      about:
        'Eleven, in a school jumper and somebody’s motorcycle helmet. She was born in the lift, on the night of the last flood, between the fourth floor and the fifth. She has a key to every door, and has told nobody what is in the water tanks.',
      voice: 'marbles',
      page: {
        meet: 'She is eleven, and is wearing somebody’s motorcycle helmet. She has a key to every door in Tamarind House, and would like it known that she did not *steal* them. People leave them in their locks.\n\nTuli was born in the lift, between the fourth floor and the fifth. She has always thought that it was talking to her. It was.',
        wants: 'to steer.',
        but: 'she’s never been anywhere that she couldn’t see from the roof.',
        sounds: 'somebody coming down nine flights on a tray.',
        says: 'I know what’s in the water tanks. It isn’t *water*.',
      },
      does: [
        'Tuli comes down the banister, and is standing next to you as if she had always been.',
        'Tuli pats the lift door, twice, like the neck of a horse.',
        'Tuli pushes the helmet up, says nothing, and lets it fall down again.',
      ],
      knows: {
        'helmet|motorcycle': '“It’s Uncle Jahangir’s,” says Tuli. “He’s only got a *bicycle*. He’s very careful.”',
        'key|keys|steal':
          '“People leave them in the *door*,” says Tuli. “I’m only looking after them. I’ve got yours.”',
        'eyes|eye|tank|tanks|roof|see':
          '“It’s got two,” says Tuli. “They’re on the roof, with lids on. I polished them. It *blinked*.”',
        'lift|born|going up|elevator|twelve sentences':
          '“I was born in it,” says Tuli. “It said *Please stand clear*, and everybody did.”',
        'knee|hip|bhowmik|daulat|not speaking|quarrel|rafiq|shirin':
          '“He leaves fish outside her door on Fridays,” says Tuli. “She thinks that it’s from the *cat*. We haven’t got a cat.”',
        'steer|drive|walk|walking': '“I’ve practised,” says Tuli. “On a *tray*.”',
      },
      asked: {
        who: '“Tuli,” says Tuli. “Ninth floor. I’m the *head*.”',
        here: '“We’re a robot,” says Tuli. She has plainly waited all her life to say it.',
        plan: '“Everybody turns,” says Tuli, “and I say *left*.”',
        truth: '“Nearly,” says Tuli. “I did eat the caretaker’s biscuits. The one before. And yours.”',
        fear: '“I’ve got a spare helmet,” says Tuli. It is a saucepan. She puts it on you, and does up a chin strap that is not there.',
        age: '“Eleven,” says Tuli. “I’m exactly as old as the *last* time.”',
        well: '“It’s the best night of my *life*,” says Tuli. She looks at the water. “Is that bad?”',
        want: '“To say *left*,” says Tuli.',
        family: '“There’s Mum,” says Tuli. “She’s the right elbow. She says it explains a *lot*.”',
        me: '“You talk to the lift,” says Tuli. “It likes you. It waits on your floor.”',
      },
      says: {
        speech: ['“That’s what I said,” says Tuli. “Only nobody *listens*, because of the helmet.”'],
        threat: ['“You’d have to catch me,” says Tuli, from two floors up.'],
      },
    },
  ],
  persona: {
    name: 'Robin Sorel',
    about: 'Caretaker of Tamarind House since Monday. Has thirty-six keys, and one that fits nothing.',
  },
  functions: {
    mode: 'default-on',
    stats: [
      {
        name: 'Wheels',
        type: 'number',
        min: 0,
        max: 36,
        defaultValue: '2',
        description: 'Flats that have said that they will turn.',
        bar: true,
        barColor: '#D8402E',
      },
    ],
  },
  storyContent: {
    with: ['shirin'],
    air: [
      '“*Please stand clear*,” announces the lift, to the river.',
      'On every floor somebody is knocking on the door of somebody they do not like.',
      'The stairwell light swings. Nobody has touched it. It is the ceiling that is moving.',
      'A plastic chair goes by on the river, turns round once, and seems to bow.',
      'Somewhere overhead a man who sings in the bath is singing on the *stairs*.',
      'A row of washing goes past the window. It has not fallen. The window has gone up.',
    ],
    finds: [
      'Behind the fuse box somebody has written in pencil: *S.B., 1978. One day.* The wall is worn smooth there, as if it had been patted.',
      'In the rent book, between *No Drying of Fish* and *No Brass Instruments*, it says: *The Tenant shall not obstruct the Thigh.*',
    ],
    things: {
      'lift|elevator|button|going up|going down':
        'You press the button. The doors open at once, as they do for you. “*Going up*,” announces the lift. It sounds less like an announcement than like somebody pulling at a sleeve.',
      'wheel|wheels|tea towel|towel|red':
        'The wheel in the caretaker’s kitchen is warm. You take the tea towel off it, and lay your hand there. It pushes back, very slightly, as a dog does.',
      'key|keys|keyring':
        'Thirty-six keys, and one that fits nothing. It is as long as your hand. It has a small house stamped on it, and the house is running.',
      'drawing|plan|plans|blueprint|roll|paper|sheet':
        'It is in pencil, on sheet after sheet, in a young and very tidy hand. You had taken those for drainpipes. They are *tendons*.',
      'water|river|step|swim|flood':
        'The river is at the fourth step. It is brown, and quite polite, and has brought somebody’s gate.',
      'letter box|letter boxes|post|mail|letter':
        'There are thirty-six letter boxes. Somebody has put a small fish in the one for 5A, wrapped in a page of the shipping news.',
      'wall|walls|floor|listen|pipe|pipes|noise':
        'You put your ear to the wall. It is not the pipes. It is slow, and deep, and regular. You had been sleeping to it since Monday, and thought that it was the *trains*.',
      'stairs|stair|banister|climb|upstairs':
        'There are a hundred and sixty-two stairs. As of a minute ago, they lean a little forward, like somebody about to say something.',
      'door|outside|street|leave|boat':
        'Outside there is no street. There is a river with street lamps in it. They are still lit, and each has a ring of rain.',
      'phone|police|call|help|fire brigade|ambulance':
        'You ring. “All our boats are out,” says a tired voice. “Which floor are you on?” You say that it is about to *change*.',
      'bicycle|bicycles|bike|bikes':
        'There are eleven bicycles in the hall. There have been eleven letters about the bicycles. They float in a row, looking vindicated.',
    },
    stock: {
      closing: [
        'The river does not hurry. It has all the rain in the world.',
        '“*Going up*,” announces the lift, hopefully.',
        'Two floors above, a door opens, and a voice says that it is about *time* somebody did something about this building.',
        'Under the ground floor something shifts its weight from one side to the other.',
        'By six, says somebody on the stairs, it will be the *fuse box*.',
        'A wheel creaks, in a kitchen where nobody is.',
        'The banister is trembling, like a string that somebody has only just let go.',
        'Out in the dark a street lamp goes under, still lit.',
        'The house waits. It has had forty-seven years of practice.',
        'On the fourth floor somebody asks whether this will affect the *rent*.',
      ],
    },
    moments: {
      given: [
        '“Is this from the Association?” says {who}. You say that it is from you. It is held rather more carefully after that.',
        '{Who} looks for somewhere dry to put it, and in the end keeps hold of it.',
      ],
      held: [
        'The floor tilts by an inch, just then. Neither of you lets go, and both of you blame the floor.',
        '{Who} smells of rain and lamp oil, and does not move until the stairs have settled.',
      ],
      hurt: [
        '{Who} takes hold of the banister. All the way up the stairs the lights dip, once, like a frown.',
        '“There are thirty-six flats here,” says {who}, “and we have *all* wanted to do that. It goes on the agenda.”',
      ],
      taken: [
        'Somebody on the fourth floor saw that. It will be in the minutes.',
        'There is a brass number under it. Everything here turns out to be part of something.',
      ],
      broken: [
        'The house gives a small start, like a sleeper. “*Please stand clear*,” announces the lift.',
        'It floats off down the hall, in two halves, towards the bicycles.',
      ],
      made: [
        'Something behind the plaster goes *tock*, in the tone of a person who has been waiting for that since 1978.',
        'It is not in your contract. Very little tonight has been.',
      ],
      eaten: [
        'It tastes of cardamom and other people’s kitchens. You had forgotten that there would be a morning.',
        'Somebody has sent it down from the sixth floor, with a note that they want the *dish* back.',
      ],
      gone: [
        'Doors open by a hand’s breadth as you go by, and faces ask you whether it is true.',
        'The lights come on ahead of you, one landing at a time. Nobody has touched the switch.',
      ],
      rested: [
        'You can feel it through the soles of your feet: a very large thing, being patient.',
        'The rain goes on. One floor up, two people who have not spoken since the business with the balcony are sharing a torch.',
      ],
      left: [
        'You wade as far as the gate. It is no longer there. When you turn round, every window in Tamarind House has a face in it, and the lift is holding its doors. You wade back.',
        'You get as far as the bus stop. The bus stop is up to its neck. Something picks you up by the collar, quite gently, and puts you back on the fourth step: an iron gutter, which is then a gutter again.',
      ],
      needed: [
        '“I think that’s a *tendon*,” says {who}. You look again, and leave it as it is.',
        'It does not give. On the seventh floor somebody says “*Ow*,” and then wonders why.',
      ],
      kind: [
        '{Who} looks at the stairs, then at the ceiling, and then, since there is nowhere else left, at you.',
        '“In this building,” says {who}, “people mostly say that sort of thing at *funerals*. It’s nice to get it early.”',
      ],
      rude: [
        '“You’ll fit in here,” says {who}.',
        'It goes up the stairwell, floor by floor, and comes down again with two corrections.',
      ],
      refused: [
        '“That’s a vote,” says {who}. “It’s a silly one, but it’s a *vote*.”',
        '“All right,” says {who}. Under the floor something sits down again, very carefully, so as not to make you feel bad.',
      ],
      told: [
        '{Who} listens with one hand on the wall, so that you have the odd idea that the wall is listening as well.',
        '{Who} nods. On the landing above somebody else nods too, and pretends to be looking for a shoe.',
        '“I’ll remember that,” says {who}, “when I’m holding on to something.”',
      ],
    },
    recap:
      'On the night of the flood Mrs Bhowmik told you, the new caretaker of Tamarind House, that the building has knees.',
    acts: [
      [
        {
          name: 'clause',
          on: 'wheel|wheels|drawing|plan|kitchen|knees|knee|explain|show me|what do we do|how|5a|upstairs|bend|help',
          recap: 'Mrs Bhowmik moved her bread bin, and showed you the wheel that is the left hip of the house.',
          text: 'In the kitchen of 5A Mrs Bhowmik moves the bread bin. Behind it is a red iron wheel, the same as yours, the same as everybody’s.\n\n“Clause nineteen,” says Mrs Bhowmik. “*The Tenant shall keep the Wheel oiled, and shall turn it when asked.* They’ve all signed it. Nobody has ever *read* it.”\n\nThe wheel gives a quarter of a turn, by itself, and stops. Thirty-five kitchens away in every direction you can hear the others do the same.\n\n“There,” says Mrs Bhowmik. “It’s asking.”',
          things: {
            'bread bin|bread':
              'There is half a loaf in it, a spanner, and a medal from the Ministry of Works, face down.',
            'clause|rent book|signed|read':
              'Yours has been signed as well. You did it on Monday, on the bonnet of a car. You remember that the man was in a *hurry*.',
          },
          ask: [
            {
              do: 'Turn her wheel.',
              on: 'turn the wheel|turn it|turn her wheel|turn wheel|pull the wheel|grab the wheel|spin the wheel|push the wheel|try the wheel|help her turn|touch the wheel|give it a turn|use the wheel|turn the hip',
              so: 'It goes round like a thing in cream. Far below, one side of Tamarind House lifts by the thickness of a coin, and a hundred and forty people say “*Oh!*” in their sleep. “That’s *one*,” says Mrs Bhowmik. There are tears on her face, and she takes no notice of them.',
              change: { why: 'The left hip', stats: { Wheels: 2 } },
            },
            {
              do: 'Knock on every door in the house.',
              on: 'knock on doors|knock on every door|wake everyone|wake everybody|wake them up|wake the tenants|wake the neighbours|tell the tenants|call a meeting|get everyone|ring the bells|fire alarm|sound the alarm|shout for everyone|go door to door|warn them',
              so: 'You have thirty-six keys, and use none of them. You knock. They come out in their nightclothes with torches and grandmothers, and every one of them says the same thing: “Is it about the *bicycles*?”',
              change: { why: 'Doors that opened', stats: { Wheels: 6 } },
            },
            {
              do: 'Ask her why she never told them.',
              on: 'why didn’t you tell|why did you never tell|never told them|never told anyone|why not tell them|why keep it secret|should have told|you could have told|why did you hide|why was it secret|why did nobody know|who else knows|why keep quiet|you should have said',
              so: '“I did,” says Mrs Bhowmik. “In 1994, under Any Other Business.” She puts the bread bin on the floor. “They thanked me, and asked about the *gutters*.”',
            },
          ],
          otherwise:
            'The wheel waits for a little, and then gives another quarter of a turn, a bit louder. On the landing a door opens. Then they all do.',
        },
        {
          name: 'meeting',
          after: ['clause'],
          with: ['shirin', 'tuli'],
          on: 'meeting|tenants|neighbours|everyone|everybody|vote|stairs|agree|tell them|bicycles|speech|people',
          recap: 'The tenants held a meeting on the stairs, and item one was the bicycles.',
          text: 'The Extraordinary General Meeting of the Tamarind House Tenants’ Association is held on the stairs, at half past four, in pyjamas.\n\n“Item one,” reads the Chairman, a dentist, by torchlight. “*Bicycles in the hall.*”\n\n“Item two is that we’re a *robot*,” says somebody in a motorcycle helmet, from under his elbow. That is Tuli, from the ninth floor.\n\n“We shall come to that,” says the Chairman, “in its *turn*.” The river has reached the bottom row of the Association. They move up one.',
          things: {
            'bicycle|bicycles|item one':
              '“There are *eleven*,” says the Chairman. “There is a hook for *nine*.” It is met with a growl that has been growing for six years.',
            'pyjamas|torch|torches|grandmother':
              'You had only known them by their bins. There is a man from the seventh floor in a silk gown with cranes on it. His bins had given no idea.',
          },
          others: [
            {
              name: 'The Chairman',
              alias: 'chairman|dentist|chair',
              does: ['The Chairman rings a very small bell.'],
              knows: {
                'bicycle|bicycles|item one': '“It is a matter of *hooks*,” says the Chairman.',
                'robot|item two|walk|wheel|knee|flood|river|water':
                  '“Through the *chair*, please,” says the Chairman. He has moved up two stairs himself, without minuting it.',
              },
              asked: {
                who: '“Dr Pinto,” says the Chairman. “3D. Teeth. And, I have just been told, the right knee.”',
                well: '“I am in the *chair*,” says the Chairman, from a stair.',
                want: '“Order,” says the Chairman. He says it as other men say *love*.',
              },
              says: {
                speech: ['“The meeting has heard that,” says the Chairman, and rings the bell at it.'],
                threat: ['“That will be minuted,” says the Chairman.'],
              },
            },
          ],
          ask: [
            {
              do: 'Read clause nineteen aloud.',
              on: 'read clause|read the clause|clause nineteen|clause 19|read it aloud|read it out|rent book|read the rent book|they signed|you signed|you all signed|you’ve signed|read the contract|tell them about the wheels|explain the wheels|turn the wheels|turn your wheels|show them the drawing',
              so: 'You read it out. There is a long silence, while a hundred and forty people think about what they have been hanging on that wheel. “I put the *baby’s bib* on it,” says a woman from the second floor. And then, slowly: “It used to rock him.”',
              change: { why: 'Clause nineteen', stats: { Wheels: 19 } },
            },
            {
              do: 'Propose a hook for every bicycle.',
              on: 'more hooks|hook for every|eleven hooks|two more hooks|buy hooks|put up hooks|hang the bicycles|move the bicycles|bicycles outside|bicycles on the roof|solve the bicycles|settle the bicycles|vote on bicycles|agree about bicycles|item one first|finish item one|let them finish|bicycles first',
              so: 'It is carried unanimously. Nothing has ever been carried unanimously before. They look at each other in the torchlight, a little drunk with it. “Item two,” says the Chairman, in quite another voice. “Oh, *why not*?”',
              change: { why: 'Eleven hooks', stats: { Wheels: 24 } },
            },
            {
              do: 'Shout that there is no time for this.',
              on: 'no time|there’s no time|no time for this|shut up|be quiet|stop talking|forget the bicycles|who cares about bicycles|hurry up|we’re going to drown|we will drown|the river is coming|listen to me|silence|yell at them|shout at them|skip to item two|item two now|robot',
              so: '“*Everybody* says that,” says the Chairman, hurt. But the woman behind him has looked down, and seen that her slippers are floating, and that one of them is on the wrong foot of the person below. She goes up to her kitchen without another word. The rest go after her.',
              change: { why: 'Wet slippers', stats: { Wheels: 15 } },
            },
          ],
          otherwise:
            'It is the river that moves the next business. It puts out the Chairman’s torch. In the dark you hear them all go up to their kitchens, one after another, taking down tea towels.',
        },
      ],
      [
        {
          name: 'pilot',
          with: ['rafiq'],
          isQuiet: true,
          on: 'rafiq|daulat|3b|knee|left knee|quarrel|not speaking|third floor|why|who’s missing|last wheel|turn',
          recap: 'In flat 3B Rafiq Daulat told you that in the last flood he held the wheel still, for his wife.',
          text: 'Thirty-five wheels turn. The house lifts on one side, groans, and sits down again. It is the left knee.\n\nThe door of 3B is not locked. Rafiq Daulat is on the kitchen floor in his good coat, with his back against his wheel. There is a table with two cups on it.\n\n“It asked me the last time as well,” says Mr Daulat. “Meena was in there. She couldn’t be moved. The doctor said *hours*.” He shows you his hands. There is a white line across both. “So I held it. She had till the morning. She saw the ferries.”\n\nHe listens to the water for a bit.\n\n“Eight families,” says Mr Daulat. “And upstairs they think that it was *her* hip.”',
          things: {
            'cup|cups|table|tea|drink': 'One cup is his. The other has its handle to the left. There is no dust in it.',
            'next room|bedroom|bed|window|door':
              'The bed is made. From the pillow you can see the whole river, and there is one ferry on it, a long way out, with all its lamps lit.',
            'wheel|turn it|turn wheel':
              'You cannot get at it. He is not stopping you. He is only sitting where he has always sat.',
          },
          ask: [
            {
              do: 'Tell him that Mrs Bhowmik has always known.',
              on: 'she knows|she knew|she has always known|she’s always known|bhowmik knows|bhowmik knew|shirin knows|shirin knew|she took the blame|she covered for you|she protected you|she lied for you|she did it for you|not her hip|her hip was fine|she designed it|she isn’t angry|she forgives you|she forgave you',
              so: '“She drew it,” you say. “She’d know which *joint* it was.” He sits quite still. You can see him go back over it: eleven years of Fridays, of stairs, of a woman in gold earrings looking at the ceiling so that he need not look at her. “Oh,” says Mr Daulat. He puts his face in his hands. Behind him, quite gently, the wheel gives a quarter of a turn.',
              change: { why: '3B', stats: { Wheels: 2 } },
            },
            {
              do: 'Sit down beside him.',
              on: 'sit down|sit beside him|sit with him|sit next to him|stay with him|say nothing|hold his hand|take his hand|put my hand on his|hug him|put my arm round|keep him company|wait with him|drink tea with him|comfort him|i’m sorry|i am sorry|so sorry',
              so: 'You sit down against the wheel. It is warm, like the flank of something. After a while you notice that he is leaning forward, by an inch, and that the inch is for the *wheel*. “She’d have laughed,” says Mr Daulat. “A house. She’d have wanted to sit at the *front*.”',
              change: { why: '3B', stats: { Wheels: 2 } },
            },
            {
              do: 'Tell him that you would have done the same.',
              on: 'i would have done the same|would have done the same|i’d have done the same|done the same thing|anyone would|anybody would have|you had no choice|you did the right thing|did right|not your fault|it wasn’t your fault|isn’t your fault|don’t blame yourself|you loved her|i understand|forgive yourself|i forgive you',
              so: '“Yes,” says Mr Daulat. “That’s what frightens me. *Anybody* would. There’s a wheel in every kitchen.” He thinks about that. You hear him think it a second time, from the other side. “There’s a wheel in every kitchen,” he says slowly, “and tonight they all *turned*.”',
              change: { why: '3B', stats: { Wheels: 2 } },
            },
          ],
          otherwise:
            'He gets up, after a time, because the water has got to the third floor and he was brought up to stand when a lady comes in. He looks at the wheel as one looks at a dog that has waited outside a shop.',
        },
        {
          name: 'pipe',
          after: ['pilot'],
          with: ['rafiq', 'shirin'],
          recap: 'Rafiq Daulat and Mrs Bhowmik spoke for the first time in eleven years, through a water pipe.',
          on: 'bhowmik|shirin|5a|pipe|talk to her|speak to her|upstairs|knock|say sorry|turn the wheel|together|tell her|call her',
          text: 'There is a pipe that runs from the sink of 3B to the sink of 5A. Mr Daulat takes a spoon, and stands before it for some time. Then he knocks. Three, and one.\n\nNothing. The river moves the mat.\n\nThen the pipe speaks, in a small, exact, iron voice. “Mr Daulat,” says Mrs Bhowmik, two floors up. “That’s the signal for *slow ahead*.”\n\n“I know what it is,” says Mr Daulat. “I held the—”\n\n“I know that you did,” says the pipe. “I can read a *drawing*. Was she comfortable?”\n\nIt takes him three tries to say yes.\n\n“Then it was a very good knee,” says Mrs Bhowmik. “Thank you for the fish. *On three*.”',
          things: {
            'fish|friday|fridays': '“It was never a *cat*?” says the pipe. “It was never a cat,” says Mr Daulat.',
            'pipe|spoon|knock|listen':
              'You put your ear to it. Under the two voices there are thirty-four more, all the way up the house, pretending not to listen.',
            'wheel|turn|three|help':
              'He takes one side and you take the other. The old white line on his palms fits the rim exactly.',
          },
        },
      ],
      [
        {
          name: 'standing',
          with: ['shirin', 'rafiq', 'tuli'],
          on: 'turn|three|stand|stand up|pull|go|now|roof|eyes|look|walk|up|tuli|steer|left',
          recap: 'Tamarind House stood up, and from the roof you and Tuli saw that the river wall had gone.',
          text: 'On three, Tamarind House stands up.\n\nIt does it as old people do, in stages, with a hand on something. The something is the bank. Nine floors of crockery say one long word. Then there is nothing under the windows but air, and rain, and two iron shins with the whole river going round them.\n\n“*Going up*,” announces the lift. You have never heard anybody so happy.\n\nTuli drags you to the roof, where the lids are off the water tanks, and two great wet lenses are looking about. They see the hills, dry and dark. They see the river wall, with a gap in it as wide as a house. And they see the Low Town behind the gap, nine streets of it: people on the roofs, with candles.\n\nThe speaking tube crackles. “Caretaker?” says Mrs Bhowmik. “We’re all holding on. *Where to?*”',
          things: {
            'eyes|lens|lenses|tank|tanks':
              'One of them turns, and finds you. You can see yourself in it, very small, in a wet coat, with thirty-seven keys. It *does* blink.',
            'key|keys|fits nothing':
              'There is a keyhole between the eyes. The long key goes in as if it had never been anywhere else. Nothing happens, except that from now on you can feel your feet, and they are the size of *buses*.',
            'low town|candle|candles|roofs|people|streets':
              'You count the candles, and stop at four hundred. One of them is going up and down. Somebody is *waving*.',
            'hills|hill|dry':
              'The hills are a mile off. There is a cricket pitch there, and a tea stall with its shutter down.',
            'gap|wall|river wall|breach':
              'The gap is thirty metres wide. You know without measuring. So, you find, is the *house*.',
          },
          ask: [
            {
              do: 'Wade through the Low Town, and take everybody aboard.',
              on: 'take everybody aboard|take everyone aboard|take them aboard|pick them up|pick people up|save them|save everyone|save everybody|save the people|save the town|rescue them|rescue everyone|rescue the people|help them|help the people|low town|go to the people|go to the candles|get the people|to the roofs|collect them|bring them aboard|go left|left|pick everybody up|pick everybody up off the roofs|pick them up off the roofs|collect everybody|take them off the roofs|get them off the roofs',
              so: '“*Left*,” says Tuli, into the speaking tube. It is the best word that she has ever said.',
              ending: 0,
            },
            {
              do: 'Kneel down in the gap, and hold back the river.',
              on: 'kneel|kneel down|kneel in the gap|block the gap|close the gap|fill the gap|stand in the gap|sit in the gap|plug the gap|stop the river|hold back the river|hold the river|stop the water|block the river|mend the wall|repair the wall|be the wall|become the wall|dam|go to the wall|to the gap|plug the hole|use the building as a dam|be a dam|make a dam|block the hole',
              so: 'Nobody speaks, in thirty-six kitchens. Then there is a knock on a pipe. Three, and one: *slow ahead*.',
              ending: 1,
            },
            {
              do: 'Walk to the hills.',
              on: 'walk to the hills|to the hills|go to the hills|the hills|run to the hills|head for the hills|dry land|high ground|higher ground|somewhere dry|somewhere safe|get to safety|go to safety|away from the river|leave the town|save ourselves|cricket pitch|tea stall',
              so: 'You say it. It is a sensible thing to say. You have a hundred and forty people aboard, and some of them are *very* small.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'This Lift Is Full',
        text: 'It takes until noon. The house goes down Jute Street with its arms out, like somebody crossing a dark bedroom, and stops at every roof. People step in at the windows with hens and wireless sets, and are given tea by whoever lives there.\n\nBy nine there are eleven to a bath. By ten the fourth floor is on speaking terms with the fifth. On the last roof there is one old man with a trumpet, and the lift looks at him for a long time.\n\n“*This lift is full*,” announces the lift. Then it moves over.',
        epilogue:
          'Brass instruments are now allowed on Sundays. In 5A there are two cups on the table, and one of them has its handle to the left.',
      },
      {
        type: 'bittersweet',
        title: 'Ground Floor',
        text: 'It goes down on both knees in the gap, with its back to the river, and puts its arms round as much of the wall as it can reach. The water climbs to the sixth floor, leans on it, and thinks. Thirty-six kitchens hold their wheels. They hold them for five hours.\n\n“I’ve done it alone,” says Mr Daulat, down the pipe. “It’s a good deal easier like *this*.”\n\nIn the morning the Low Town wakes up dry. The knees have locked. They will not bend again.\n\n“*Ground floor*,” announces the lift, very softly, and opens its doors.',
        epilogue:
          'There is a path along the top of the wall now, and it goes through the hall, past eleven hooks. Everybody who comes by pats the door frame. Mrs Bhowmik did get to see it walk. It was as far as the end of the road.',
      },
      {
        type: 'tragic',
        title: 'A Dry Place',
        text: 'Tamarind House walks to the hills, and sits down on the cricket pitch. Nobody is hurt. Nobody has so much as a wet sock.\n\nThey stand at the windows on the one side, all of them, in their good dry nightclothes. The candles go out in rows. It takes quite a time.\n\n“*Going down*,” announces the lift. It holds its doors open, and waits, and looks at you. “*Going down. Going down.*”',
        epilogue:
          'The boats got to most of them. You asked. You still ask. There is a wheel in your kitchen with nothing hanging on it, and on wet nights you get up, and hold it.',
      },
    ],
  },
};
