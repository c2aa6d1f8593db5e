/*
 * Supplies one complete interactive story as a single constant object, with no functions and no
 * state of its own. The cast entries hold what each character says by topic, and storyContent
 * holds the shared surroundings, the stock replies and the plot. The plot runs through three acts
 * as a chain of named scenes, pink, jar, tunnel, locks and sunday, where each scene after the
 * first names its predecessor in after. Scenes and characters refer to one another by plain
 * strings, and the last scene's choices refer to the endings by position. The import is type-only,
 * so it leaves no runtime dependency behind.
 */
import type { Story } from '../../story';

/**
 * The Story annotation checks the shape, but cross-references must be kept in step by hand. Names
 * in with repeat cast keys, after repeats scene names, and Bea's until block is keyed by the scene
 * name tunnel, so a rename has to reach them all. An ending number is a zero-based index into
 * endings: taking the trolley back carries 2, which is the third entry, Nothing to Report, so
 * reordering that list would silently send choices to other endings. Only the four sunday choices
 * carry one. Phrase lists separate alternatives with a bar, and {who} and {Who} differ only in
 * capitalisation.
 */
export const fourMilesStory: Story = {
  slug: 'four-miles',
  by: 'inkwell',
  category: 'action',
  alsoIn: ['comedy', 'drama', 'adventure'],
  title: 'A Getaway at Four Miles an Hour',
  summary:
    'You’re the hostage. The getaway vehicle is a canal boat. The police are walking along next to it, and have been offered a sandwich.',
  plot: 'On its very last day, somebody has robbed the Provident Bank in Ottersby. She is seventy-four. She asked for all of it, said *please*, and made off by water.\n\nThe chase has been going on since half past five. It’s expected to last until Sunday. You could step off at any time: it’s eighteen inches. But the constable on the towpath is the robber’s daughter, and they haven’t spoken for nine years. And you’ve just been put in charge of the *kettle*.',
  opening: [
    '“Police!” shout the police. “Pull over!”\n\n“I can’t, love,” says the getaway driver. “It’s a *canal*. Have you got a vest on?”\n\nYou are the hostage. You’ve been put in charge of the kettle.\n\nHalf an hour ago you were behind the counter of the Provident Bank in Ottersby. It was its last day, and nobody had rung the bell since Tuesday. Then a woman of seventy-four came in with a tartan trolley, and asked for all of it. She said *please*. She hadn’t a hand free for the rope, so she took you as well.\n\nNow you’re doing four miles an hour. So is the constable. She walks along the bank, beside the boat, and writes as she goes.\n\n“At 5.31,” she reads out, “suspect enquired about my *vest*.”\n\n“That’s our Ros,” says Bea Thackray. “She’s my daughter. I’ve not seen her for nine years. Doesn’t she look *well?*”\n\nYou could get off whenever you liked. It’s eighteen inches. The kettle has begun to sing.',
  ],
  tags: ['Chase', 'Canal Boat', 'Mothers and Daughters', 'Heist', 'Slow Travel'],
  also: {
    es: {
      title: 'Una fuga a seis kilómetros por hora',
      plotSummary:
        'Eres el rehén. Se fugan en una barcaza. La policía va andando al lado, y le acaban de ofrecer un bocadillo.',
    },
    fr: {
      title: 'Une cavale à six kilomètres à l’heure',
      plotSummary:
        'Vous êtes l’otage. On s’enfuit en péniche. La police marche à côté, et on vient de lui proposer un sandwich.',
    },
    de: {
      title: 'Eine Flucht mit sechs Stundenkilometern',
      plotSummary:
        'Du bist die Geisel. Das Fluchtfahrzeug ist ein Kanalboot. Die Polizei geht nebenher, und man hat ihr ein Butterbrot angeboten.',
    },
  },
  age: 11,
  fame: 92,
  cast: [
    {
      key: 'bea',
      name: 'Bea Thackray',
      alias: 'bea|beatrice|driver|robber|old woman|old lady|gran|granny',
      summary: 'Has robbed a bank. Would like to know if you’ve had enough to eat.',
      about:
        'Seventy-four, broad, in a rain hat, with flour in the creases of her hands. She lives on a boat called the *Directly*, and feeds whoever is on it. There’s a call that she has been meaning to pay for nine years. She has robbed a bank, and has put a bow on it.',
      voice: 'hearthside',
      page: {
        meet: 'She came into the bank with a tartan trolley, and waited behind the line, though there was nobody else in. “I’ll have all of it, love,” said Bea Thackray, “if it’s no *trouble*.”\n\nHer boat’s called the *Directly*. It’s what she says when people ask her when she’s coming. She has never in her life arrived anywhere with nothing in her hands. There are some places that she hasn’t *arrived* at, because of that.',
        wants: 'to have been round on the Sunday.',
        but: 'one can’t go empty-handed.',
        sounds: 'a kitchen, moving very slowly past a field.',
        says: 'I’d have brought more, love, but it wouldn’t go in the trolley.',
      },
      outfits: {
        bank: 'For the bank. She had her hair done. They’ll have it on *film*, she said.',
        sunday: 'For Sunday. She has put it on nine years running, and got as far as the *step*.',
      },
      does: [
        'Bea moves the tiller with her hip, and butters something.',
        'Bea looks along the boat, and counts the people whom she has *fed*.',
        'Bea does up the trolley. She undoes it, has another look, and doesn’t seem to think that it’s enough.',
      ],
      knows: {
        'money|rob|robbed|robbery|bank|steal|stole|why did you rob|trolley':
          '“It’s for a *present*,” says Bea. She won’t say who for. She has put a bow on the trolley.',
        'ros|daughter|constable|police|her':
          '“She’d her dad’s feet at four,” says Bea. “I said then, that girl’ll *walk*.” She’s watching them go by, down there on the grass, in step with the boat.',
        'nine years|why don’t you talk|quarrel|argument|fell out|fallen out|what happened between':
          '“We never had a cross *word*,” says Bea. “I could have done with one. You can say sorry for a cross word.”',
        'pie|pies|burned|burnt|oven|cook|cooking':
          '“It was meat and potato,” says Bea. “It *caught*.” She looks like somebody who is talking about the war.',
        'boat|directly|canal|engine|name of the boat|how fast|speed':
          '“She’s called the *Directly*,” says Bea. “She’ll do five, downhill. There isn’t any *downhill*.”',
        'where are we going|where to|destination|going|escape|get away':
          '“Along,” says Bea. “It’s a canal, love. There’s *along*, and there’s back.”',
        'husband|walter|married|dad':
          '“Walter kept the locks,” says Bea. “He showed me the plug on our honeymoon. You pull it, and it all goes down the hole. I never saw anything so *romantic*.”',
        'vest|coat|cold|wrap up': '“It gets in at the kidneys,” says Bea.',
        'sunday|sundays|pop round|visit': 'Bea drops a spoon. It takes her longer to pick it up than a spoon *does*.',
        'hostage|let me go|am i a hostage|why me|why did you take me':
          '“You looked as if you’d not been *asked* anywhere,” says Bea.',
        'marmalade|jar|toast': '“It’s a nice bitter one,” says Bea. “Somebody’s stood over that.”',
      },
      until: {
        tunnel: {
          'sunday|sundays|who is the present for|present for who|who’s it for|where does ros live':
            '“Never you mind,” says Bea, and gives you a bun, to put in the place where the *question* was.',
        },
      },
      asked: {
        who: '“Bea,” says Bea. “I’m robbing you. Do you take sugar?”',
        here: '“It’s a getaway,” says Bea. She moves over for a duck. “You’ve got to give it *time*.”',
        plan: '“We go along,” says Bea, “and when we get there, I’ll go *red*. That’s as far as I’ve got.”',
        truth: '“I’ve told you nothing but the truth,” says Bea. “I’ve only not told you the *middle*.”',
        why: '“I’d had my coat on for nine years,” says Bea. “I thought, Bea, either go, or take it *off*.”',
        unless:
          '“Then you’ll have had three days on the water,” says Bea, “and a hot *dinner*. I’ve heard of worse crimes.”',
        fear: '“Hold that,” says Bea. It’s a basin, with eggs in. “You can’t be frightened and *whisk*.”',
        rest: 'Bea puts you in the bunk, and a brick in with you, wrapped in a vest. You’re asleep before the next bridge. It takes a quarter of an hour to get there.',
        love: '“I’m seventy-four,” says Bea, “and I’ve a record.” She has gone pink as far as the rain hat. “Have another *bun*.”',
        age: '“Seventy-four,” says Bea. “You get it *cheaper*, on the bus.”',
        well: '“Grand,” says Bea. She’s holding on to the tiller rather hard, for somebody who’s going in a straight line.',
        want: '“A reason to call,” says Bea.',
        family: '“There’s our Ros,” says Bea. She nods at the bank. “She’s *out*.”',
        me: '“You’ve eaten your dinner at that counter for nineteen years,” says Bea. “Out of a *drawer*. I used to see you, from the queue.”',
        know: '“You can’t live eighteen inches from people,” says Bea, “and not *hear* things.”',
        boss: '“I’m the robber, love,” says Bea, “and she’s the law. So I’d say it’s whoever’s got the *kettle*.”',
        worst: '“We run aground,” says Bea, “and have to *wave* at people.”',
        before: '“I’ve never had a hostage before,” says Bea. “I’ve had *lodgers*. You’re a good deal tidier.”',
        gain: '“Three dinners a day,” says Bea, “and the bunk with the *window*.”',
        others: '“Only the police,” says Bea, “and that’s *family*.”',
        came: '“I’d a thing to bring somebody,” says Bea, “and I kept seeing something *better*.” She looks at four hundred thousand pounds. “It does get out of hand.”',
        rules:
          '“You hold the rope with your left, and your cup with your right,” says Bea. “The rest of it’s just *ducks*.”',
        stuck:
          '“You can, love,” says Bea. “It’s eighteen inches. Only there’s a pie in, and it’s got your *initial* on.”',
        trust: '“Anybody who’ll tell you that the milk’s gone off,” says Bea.',
        mind: '“That she’s not got a *hat*,” says Bea. She isn’t looking at you at all. She’s looking at the towpath.',
        noise: '“That’s the engine, love,” says Bea. “It goes *tonk*. You only want to worry when it goes *ton*.”',
        dread: '“Her *doorbell*,” says Bea. “I’ve never heard it. I’ve got as far as the mat.”',
      },
      says: {
        refuse: ['“You’ll change your mind when you *smell* it,” says Bea.'],
        kind: [
          '“Give over,” says Bea. She turns round to the stove, and stirs something that has been off the heat for an *hour*.',
        ],
        threat: ['“You want something hot inside you,” says Bea.'],
        speech: [
          '“Is that right?” says Bea. She has let the toast burn, to listen. It’s the highest compliment on this boat.',
        ],
      },
    },
    {
      key: 'ros',
      name: 'Ros Thackray',
      alias: 'constable|police|officer|policewoman|daughter|copper|cop|rosalind',
      summary: 'In hot pursuit. It’s thirty-one miles, and she is wearing in new boots.',
      about:
        'Forty-six, long-legged, exact. She writes down everything with the time that it happened, and reads it out. She hasn’t gone out on a Sunday for nine years. Her radio has been dead since Friday. She doesn’t seem to miss it.',
      voice: 'flint',
      page: {
        meet: '“At 5.31,” says the constable, writing, “I entered into hot pursuit.” She is walking. She has stopped to let a snail go over.\n\nRos Thackray has never let anybody get away. She has also never had anybody try it at four miles an hour, with her own mother at the tiller, asking if she’s *warm* enough. She could end the whole thing with one word on the radio. It doesn’t seem to be working.',
        wants: 'to be in, when somebody calls.',
        but: 'somebody has to call.',
        sounds: 'a pencil, walking.',
        says: 'At 5.52 I was offered a sandwich. I declined the sandwich.',
      },
      outfits: {
        apron: 'On Sundays. It was a present. She has never had anybody to wear it *at*.',
        seven: 'As a sailor, at the school play. She had one line. She wrote down the *time* she said it.',
      },
      does: [
        'Ros looks at her watch, writes it down, and looks at her mother. She doesn’t write that down.',
        'Ros steps over a mooring rope without looking. She must have learned to walk along here.',
        'Ros takes out her radio, shakes it, and seems satisfied that it’s *dead*.',
      ],
      knows: {
        'mum|mother|bea|her':
          '“The suspect is known to me,” says Ros. She walks for a bit. “She used to cut my *hair*.”',
        'arrest|why don’t you arrest|come aboard|come on board|get on|jump|stop us|stop the boat':
          '“I can’t board without the Company’s *leave*,” says Ros. “I’ve written to them. They’ve got twenty-eight days.”',
        'radio|call for backup|backup|other police|battery|reinforcements':
          '“There’s no signal,” says Ros. There’s a mast on the hill. It has a red light on it. She’s walking with her back to it.',
        'notebook|writing|write|book|what are you writing':
          '“If it isn’t in the book,” says Ros, “then it didn’t *happen*. I’ve found that that works both ways.”',
        'sandwich|food|hungry|eat|tea|bun|cake':
          '“I’m on duty,” says Ros. A cup is going along next to her, at the height of her hand. “What *sort* of bun?” says Ros.',
        'nine years|quarrel|argument|fell out|why don’t you talk|what happened':
          '“There was no incident,” says Ros. “I’ve been through all the *books*.”',
        'gudgeon|lionel|pink boat|gangster|him':
          '“Extortion,” says Ros. “Menaces. He once sent a man his own *garden gate*. He can’t swim.”',
        'feet|boots|tired|blister|walking': '“They’re new,” says Ros. “I’d been told that I would be behind a *desk*.”',
        'sunday|sundays|day off|weekend': '“I don’t work Sundays,” says Ros. “I’m *in*, on Sundays.”',
        'dad|father|walter':
          '“He could tell you the time from the *water*,” says Ros. “He was never more than a week out.”',
      },
      asked: {
        who: '“Constable 41 Thackray,” says Ros. “You’re being rescued. Would you mind *signing* for it?”',
        here: '“A high-speed chase,” says Ros. She waits for the boat to catch up.',
        plan: '“I proceed,” says Ros. “In an easterly direction. Until somebody gets *tired*.”',
        truth:
          '“It’s all in the book,” says Ros. One of the pages has been folded over, and stuck down with a *plaster*.',
        why: '“Somebody has to go with her,” says Ros. “I mean, *after* her. After her.”',
        unless: '“Then it goes down as a *walk*,” says Ros.',
        fear: '“Left, right,” says Ros. “It’s very hard to be frightened in *step*.”',
        rest: '“You’re allowed eight hours,” says Ros. She writes down when you shut your eyes. She walks on the outside, between you and the *nettles*.',
        love: '“At 6.14,” writes Ros. She stops. It’s the first time that you’ve seen her use the *rubber*.',
        age: '“Forty-six,” says Ros. “She’ll tell you forty-*five*. She counts from when I could sit up.”',
        well: '“Fit for duty,” says Ros. She has a blister. She has given it a *number*.',
        want: '“I’d like to be in the middle of something,” says Ros, “and hear the *gate* go.”',
        family: '“The suspect,” says Ros.',
        me: '“Clerk,” reads Ros. “Counter two. No one reported you *missing*.” She looks up. “I did,” she says. “I filled it in myself.”',
      },
      says: {
        refuse: ['“You’re within your rights,” says Ros. “It’s a pity. It was a nice *right*.”'],
        kind: ['Ros writes that down. She has gone to a new page for it.'],
        threat: ['“I’ll want that in capitals,” says Ros.'],
        speech: ['Ros gets it all down. She reads it back to you. It sounds a good deal more *important*.'],
      },
    },
    {
      key: 'gudgeon',
      name: 'Lionel Gudgeon',
      called: 'Mr Gudgeon',
      isAside: true,
      alias: 'gudgeon|lionel|gangster|big man|man in the pink boat|pink boat|villain',
      summary: 'The most dangerous man in the county. Has hired a hen-party boat, and read the folder.',
      about:
        'Fifty-eight, vast, in a black suit and a life jacket. People who owe him money go to Spain. He follows you in a pink boat with fairy lights, because there was no other, and he has paid a deposit. He doesn’t want the money. He wants what was in box forty-one. He has visited it on the first of every month for thirty years, in dark glasses.',
      voice: 'foghorn',
      page: {
        meet: 'He has had a man’s garden gate sent to him by post. He has never raised his hand to anybody; he has people for that. Today they’re all at a wedding.\n\nSo Lionel Gudgeon is coming after you himself. He’s doing four miles an hour and a bit. The boat’s pink, and he can’t swim. There’s a folder: *Welcome Aboard!* He has read every word. He’ll break both your legs, at the next suitable *mooring*.',
        wants: 'what was in box forty-one.',
        but: 'he ought to have opened it thirty years ago.',
        sounds: 'thunder, reading the small print.',
        says: 'I will break both of your legs. At the next suitable mooring.',
      },
      does: [
        'Mr Gudgeon puts out a fender, with great care. There’s four hundred pounds’ deposit on that boat.',
        'Mr Gudgeon shakes his fist. Then he needs it for the *tiller*.',
        'Mr Gudgeon turns over a page of the folder, and blows his whistle once, since he’s coming to a *bend*.',
      ],
      knows: {
        'jar|marmalade|box|forty-one|41|what do you want|want':
          '“What was in *forty-one!*” shouts Mr Gudgeon. “Nobody’s to *shake* it!”',
        'mum|mother|label|eat this':
          'For the length of a hedge there’s no answer. “She did it with *whisky*,” calls Mr Gudgeon.',
        'go away|stop following|leave us alone|turn round|give up':
          '“I can’t turn round!” shouts Mr Gudgeon. “It says that there’s a *place* for it!”',
        'swim|water|life jacket|drown': '“It’s four feet deep!” shouts Mr Gudgeon. “I’ve *asked!*”',
        'pink|boat|hen party|fairy lights|captain': '“It was that or a *pedalo!*” shouts Mr Gudgeon.',
        'kill|legs|hurt|threat|kneecaps':
          '“Both of them!” shouts Mr Gudgeon. He looks something up. “After *four* o’clock!”',
      },
      asked: {
        who: '“You *know* who I am!” shouts Mr Gudgeon. A heron gets up, and leaves the county.',
        well: '“It’s very damp!” shouts Mr Gudgeon. He appears to wish that he hadn’t said it.',
        want: '“I want to know how it *tasted!*” shouts Mr Gudgeon. He claps his hand to his mouth.',
        age: '“Fifty-eight!” shouts Mr Gudgeon. “I’ve the *knees* of a younger man! They aren’t *mine!*”',
        me: '“You’re counter two!” shouts Mr Gudgeon. “You always said *good morning!* I had a man find out what you were *after!*”',
      },
      says: {
        kind: ['Nothing comes back. Then the fairy lights go on.'],
        threat: ['“Oh, that’s *good!*” shouts Mr Gudgeon. You can see him write it on his cuff.'],
        speech: [
          '“*What?*” shouts Mr Gudgeon. You have to say it all again, louder. It’s no longer quite what you *meant*.',
        ],
      },
    },
  ],
  persona: {
    name: 'Kim Ollerton',
    about: 'Counter two, Provident Bank. Nineteen years. Hostage since half past five.',
  },
  storyContent: {
    with: ['bea', 'ros'],
    air: [
      'Water goes by along the side of the boat, in no hurry.',
      'The cups swing on their hooks, all one way, and then all the other.',
      'It smells of toast and brass polish.',
      'Somewhere ahead a duck says what it *thinks*.',
      'The kettle lid lifts, has a look, and sits down again.',
    ],
    finds: [
      'Under the bunk there’s a pie dish. It has been scrubbed for nine years. You can still see where it *burned*.',
      'By the cabin door hangs a visitors’ book. *Sunday*, it says at the top. There’s nothing under that. The pen has been changed *twice*.',
    ],
    things: {
      'kettle|tea|cup|cups|teapot|brew':
        'You make the tea. You make one for yourself, one for the robber and one for the police. You’ve been at the Provident for nineteen years, and have never been so *useful*.',
      'trolley|money|bag|cash|loot|notes':
        'You look into the trolley. You know every brick of it. You did those rubber bands. Somebody has laid a doily on the *top*.',
      'tiller|steer|steering|rudder|wheel':
        'You take the tiller. You push it to the left, and for some time nothing happens at all. Then the boat goes to the right, like somebody who has thought it *over*.',
      'rope|ropes|knot|mooring|hook|boathook':
        'You coil the rope. It’s what you were taken hostage for. You had no idea that you were any *good* at it.',
      'jar|marmalade|toast|bread|breakfast':
        'It’s dark, and bitter, with a bit of a kick. You have some more, to make *sure*.',
      'duck|ducks|swan|moorhen|heron': 'The duck gives you a look, and accelerates.',
      'notebook|pencil|book|notes of ros':
        'You read it over her shoulder, from the roof. *7.02: hostage appears to be humming.*',
      'chain|plug|plate|brass plate|sign':
        'A rusty chain goes down into the water. You’ve passed one every few miles. It has a brass plate on it: *NAVIGATION COMPANY. PLUG. DO NOT.* They hadn’t room to say *what*.',
      'bank|towpath|grass|shore|step off|get off|jump off|jump ashore|side':
        'You put out one foot. It’s eighteen inches. There’s grass there, and a whole lot of Monday. You take your foot *in* again.',
      'radio|handcuffs|police hat|helmet|truncheon':
        'It isn’t your place to touch that. But you can see that the little door on the back of the radio is open, and that there’s nothing *in* there.',
      'phone|call|signal|telephone|text':
        'You have one message. It’s the bank. They would like you to know that your counter has been *sold*.',
      'roof|geranium|geraniums|flowers|deck|cabin':
        'You sit down on the roof, between the geraniums. Your shoes have come off, and you can’t think when. You’ve got *toes*.',
    },
    stock: {
      closing: [
        'Nobody has looked at a clock since the last *bend*.',
        'There’s a second cushion out. Nobody has said whose it *is*.',
        'A bun has been put down next to your elbow.',
        'Someone has knitted the tiller a *sleeve*.',
        'The bow on the trolley has come undone. Somebody has done it up again, a bit *larger*.',
        'A snail has got on, to save *time*.',
        'In the cabin a clock strikes. It’s a week slow.',
        'You haven’t thought about Monday since the last lock.',
        'There is one slice left, and everybody is being polite about it.',
        'The rope lies in your lap, like a cat that has made up its *mind*.',
      ],
    },
    moments: {
      given: [
        '“Is that for me?” says {who}. “I’ve got nothing *in* for you.”',
        '“What do I owe you?” says {who}. People always say that to you. It must be the *cuffs*.',
      ],
      held: [
        'It isn’t a thing that one can do through a *window*. You hadn’t known what you were missing.',
        '{Who} lets you. The boat goes along by itself for a bit. It knows the way.',
      ],
      hurt: [
        '“Do that again,” says {who}, “and there’ll be no *pudding*.”',
        '{Who} rubs it. “I’ll put that down to the *speed*,” says {who}.',
      ],
      taken: ['You have it. You look about for something to *sign*.', 'You pick it up, and count it. There is one.'],
      broken: [
        '“It’d been meaning to do that,” says {who}.',
        'A duck comes to see. It looks at what is left, and at you, and goes off to tell its *friends*.',
      ],
      made: [
        '“That’s a proper job,” says {who}. “And they had you sat in a *bank*.”',
        'You step back to admire it. On a narrowboat that’s how people fall *in*. The tiller has caught you by the belt.',
      ],
      eaten: [
        'You eat it with both hands. There’s nobody at the next *window*.',
        'It tastes of outdoors, and slightly of diesel. You could get used to it. You rather think that you *have*.',
      ],
      gone: [
        'You find that you’re going at exactly the same speed as the *getaway*.',
        'You go as far as one can. It’s seventy feet. Then you come back.',
      ],
      rested: [
        'You do nothing at all. It’s remarkable how much of a getaway is *that*.',
        'You sit there. A quarter of an hour later you’re a mile away. It’s a wonderful way to *sit*.',
      ],
      left: [
        'You step off, and go up the lane as far as the postbox. Then you look round. The getaway’s still there. It has got to the next *tree*. You’ve left your cup on it.',
        'You start for home. At the bus stop you think of the flat, and of the tin of soup. Behind the hedge something goes by: *tonk, tonk, tonk*. You run. It doesn’t take *long*.',
      ],
      needed: [
        '“You’d be sorry on *Sunday*,” says {who}.',
        'You can’t. It would have to be entered, and you’ve left the *ledger* at the bank.',
      ],
      kind: [
        '{Who} goes red, and asks if you’ve had enough to *eat*.',
        '{Who} looks round, to see who’s behind. There’s only *water*.',
      ],
      rude: ['“That’s *hunger*,” says {who}.', '“I’ve heard worse over a lock gate,” says {who}. “It *rhymed*.”'],
      refused: [
        '“You’re a terrible hostage,” says {who}, with a good deal of respect.',
        '“Suit yourself,” says {who}. “Nobody’s *rushing* you.”',
      ],
      told: [
        '{Who} hears you out. It takes a quarter of a mile.',
        '{Who} nods, and goes on nodding, like somebody who’s waiting to hear if there is any more in the pot.',
        '“Well,” says {who}. It has two syllables, and settles it.',
      ],
    },
    recap:
      'Bea Thackray robbed your bank, and made off with you by canal boat, while her daughter Ros pursued you both on foot.',
    acts: [
      [
        {
          name: 'pink',
          with: ['bea', 'ros', 'gudgeon'],
          on: 'tea|kettle|sandwich|police|constable|daughter|ros|arrest|stop|faster|chase|follow|who|why|hello|where|going|boat|get off|step off|money|vest|well|stay|look|behind',
          recap: 'A pink boat came after you, with Lionel Gudgeon at the tiller, gaining by two feet a minute.',
          text: 'It’s a fast chase, for a canal. You are overtaken by a duck.\n\n“Why doesn’t she just come aboard, and arrest us?” you ask.\n\n“The water belongs to the Navigation Company,” says Ros. She doesn’t look up. “I need their leave. I’ve *written* to them.” The Company closed in 1961. She has put a first-class stamp on it.\n\n“She was always thorough,” says Bea.\n\nThen there’s the other boat. It is half a mile behind you, and it’s pink. *HENS AFLOAT*, it says. At the tiller stands one large man, in a black suit and a life jacket. He is shaking his fist. It’s too far off to hear at what.\n\nRos has stopped writing. “That’s Lionel Gudgeon,” says Ros. “People who owe him money go to Spain. Some of them get *there*.” She looks at the trolley. “Mum. What else did you take?”\n\n“Only what was in the boxes,” says Bea.\n\nYou work it out, on the back of a paying-in slip. You’re good at that. He’s gaining on you by two feet a minute. He’ll have you by *Sunday*.',
          things: {
            'pink boat|behind|man|gudgeon|fist':
              'You look back, with your hand over your eyes. He’s just where he was. You look again after a cup of tea. He’s *larger*.',
          },
          ask: [
            {
              do: 'Go faster.',
              on: 'go faster|speed up|full speed|floor it|faster|step on it|hit the gas|full throttle|more power|push the lever|push the throttle|outrun him|lose him|hurry|punch it|get away from him|crank the engine',
              so: 'There’s a brass lever. Bea lets you do it. The engine goes from *tonk* to *tonk-tonk*. All the cups begin to chatter. You have touched four and a quarter.\n\n“Slow *down!*” shouts Ros, who is having to trot. “Think of the *banks!*” Anything over four washes them away, it appears. You’ve done nothing but think of the bank for nineteen years. You leave the lever where it is for one more minute. The wind’s in your *hair*.',
            },
            {
              do: 'Pass the constable a sandwich.',
              on: 'sandwich|pass her a sandwich|give her a sandwich|give ros a sandwich|give the constable a sandwich|offer her a sandwich|offer her food|offer food|feed the police|feed ros|offer her tea|give her tea|give ros tea|pass her a cup|pass her a bun|make her a sandwich|share the food',
              so: 'You put it on the end of the boathook.\n\n“At 5.52,” says Ros, “I was offered a sandwich. I declined the sandwich.”\n\nIt goes along next to her, at the height of her chin. You pass a church. You pass two fields, and a man with a pram. It’s ham.\n\n“At 6.10,” says Ros, “I accepted the sandwich.” Bea has turned her back. She’s seeing to the brass. It’s *wet*, that brass.',
            },
            {
              do: 'Find out what was in the boxes.',
              on: 'what was in the boxes|what’s in the boxes|look in the trolley|search the trolley|open the trolley|look at what she took|check the trolley|what else did you take|look at the loot|go through the trolley|empty the trolley|what did you steal|see what’s inside|what does he want|find out what he wants|look for his box',
              so: 'You go through the trolley. There is the money, in bricks, with your initials on. There’s a glass eye. It seems to be relieved to get *out*.\n\nAnd there’s a jar, with half an inch gone. “That was forty-one,” says Bea. “I’d nothing in for your *toast*.” You have had two slices. It was really very good. Far behind you the pink boat blows its whistle, like something in *pain*.',
            },
          ],
          otherwise: 'You put the kettle on again. It’s the only thing aboard that can be *hurried*.',
        },
        {
          name: 'jar',
          after: ['pink'],
          with: ['bea', 'ros', 'gudgeon'],
          on: 'sleep|night|next|morning|wait|gudgeon|pink|jar|marmalade|box|breakfast|toast|go on|shout|he|him|catch|closer|what does he want',
          recap:
            'On the aqueduct it turned out that Mr Gudgeon wants only his mother’s last jar of marmalade, and that you have been having it on toast.',
          text: 'Nobody may move on the canal after dark. It’s a bylaw. So at nine the chase stopped, and had its supper. At seven it went on.\n\nBy breakfast you’re a hundred feet up in the air. Here the canal goes over a valley, on arches, in an iron trough that’s just as wide as the boat. There’s a rail on the one side. It’s the constable’s.\n\n“I’ll break your *legs!*” comes a voice. Mr Gudgeon is near enough to be heard. He has the hire company’s folder open before him. “At the next suitable *mooring!* I don’t want the money! I want what was in box *forty-one!*”\n\nYou know that box. He came for it on the first of every month. He took it into the little room, and came out in dark glasses. At the bank they all thought that it was a gun.\n\n“There was only a bit of marmalade,” says Bea.\n\nShe looks at your toast. So does Ros. It’s your fourth slice.\n\nYou turn the jar round. There’s a label, in biro. *LIONEL*, it says. *Eat this. Mum. 1994.*',
          things: {
            'edge|down|valley|rail|height|side|over the side':
              'You look down, on the side without the rail. There’s a river, and a very small cow. Your feet have gone quite *light*.',
            'label|jar|marmalade|lid':
              'The paper lid is still on it, with a rubber band. It has been taken off, and put back, a great many times. You don’t think that anybody ever got as far as the *spoon*.',
          },
          ask: [
            {
              do: 'Tell him that you have eaten some of it.',
              on: 'tell him|tell him the truth|we ate it|i ate it|i’ve eaten it|we’ve eaten it|we ate some|ate your marmalade|eaten some|confess|own up|shout to him|shout back|say sorry|apologise|i’m sorry lionel|sorry mr gudgeon|be honest|admit it',
              so: '“We’ve had some of it!” you shout.\n\nThere’s a silence. A hundred feet down a cow looks up.\n\n“On *what?*” shouts Mr Gudgeon.\n\n“On toast!”\n\nHe takes a long time to answer. You hear him turn over a page of the folder, and turn it back. “And was it—” he shouts. Something has happened to his voice. “Was it *nice?*”',
            },
            {
              do: 'Hold the jar out over the edge.',
              on: 'hold it over the edge|hold the jar over|hold the jar out|threaten to drop it|drop the jar|drop it|throw the jar|throw it|throw it to him|i’ll drop it|back off or i drop it|blackmail him|use it as a hostage|jar hostage|smash the jar|smash it|make him stop|bargain with him|negotiate|jar over the edge',
              so: 'You hold it out, on the side that has no rail. “Stop following us!” you shout.\n\nThe pink boat stops. It stops so hard that a garland comes off. “With *two* hands!” shouts Mr Gudgeon. He has got both arms out, a quarter of a mile away. “Hold it with two *hands!*”\n\nYou find that you are holding it with two hands. You’ve gained eleven minutes, and you don’t like yourself at all.',
            },
            {
              do: 'Put down your toast, and put the lid back on.',
              on: 'put the lid back|put the lid on|close the jar|lid on|stop eating|put down the toast|put my toast down|stop eating it|save the rest|save it for him|keep it for him|give the jar back|return the jar|look after the jar|wrap the jar|don’t eat any more|put the jar away|spit it out',
              so: 'You put the lid on, and the rubber band. There’s about a third left.\n\n“Thirty years,” says Ros. She has forgotten to say at what *time*. “He’s never had any of it.”\n\n“It’s no good to anybody, *kept*,” says Bea. She’s quite sharp about it. Then she hears what she has said. She looks at her daughter, and goes below, to see to a pan.',
            },
          ],
          otherwise: 'You finish your toast. One couldn’t very well put it *back*.',
        },
      ],
      [
        {
          name: 'tunnel',
          after: ['jar'],
          isKept: true,
          with: ['bea'],
          on: 'tunnel|next|dark|go on|why|sunday|where|bea|ros|daughter|along|hill|nine years|steer|what now|present|money',
          recap:
            'In the tunnel Bea told you that she was nine years late for Sunday dinner, and had robbed the bank so as not to come empty-handed.',
          text: 'There’s no towpath in Sallow Tunnel. It goes over the hill.\n\n“I’ll see you at the other end,” says Ros, to the boat. She looks round twice.\n\nThe engine has to be off, because of the fumes. It’s done with the feet. You lie down on the roof next to Bea Thackray, on your back, in the pitch dark; and the two of you walk along the *ceiling*. It’s a mile and a half.\n\n“She can’t hear us now,” says Bea.\n\nLeft, right.\n\n“I told her I’d be round on the Sunday,” says Bea. “With a pie. And it *caught*. You can’t go empty-handed. So I thought, I’ll go next week, and take her a better one. Well, then it was late, so it wanted to be a ham. After the first year I don’t know what it wanted to be. A *car*.” Left, right. “It’s nine years,” says Bea. “I sat down with a pencil, and worked out what you would have to bring. It came to about a *bank*.”\n\nSomething drips on your face. It’s very likely the roof.\n\n“Where are we going?” you ask.\n\n“Our Ros’s,” says Bea. “It’s the last house before the end. I *said* Sunday.”',
          things: {
            'ceiling|roof|wall|bricks|feet|walk|legs':
              'You walk. The bricks are worn into two hollows, all the way along, by two hundred years of people lying on their *backs*. Your feet fit.',
            'light|torch|match|lamp|dark':
              'You strike a match. Bea has her eyes shut, and her hat on. She’s moving her lips. *I was just passing*, she is saying. *I was just passing.*',
          },
          ask: [
            {
              do: 'Tell her that she could have come with nothing.',
              on: 'come with nothing|could have come with nothing|you don’t need to bring anything|didn’t need to bring|don’t have to bring|doesn’t want a present|she doesn’t want money|she wants you|she just wants you|she only wants you|just go|you could have just gone|nothing is fine|empty hands|empty-handed|she misses you|just turn up',
              so: 'Bea stops walking. The boat drifts.\n\n“With *nothing?*” says Bea. “On the step? With my arms just *hanging* there?”\n\nYou both think about it. It’s so dark that you can see it quite clearly. “She’d have to look at my *face*,” says Bea.',
            },
            {
              do: 'Ask what she is going to say when she gets there.',
              on: 'what will you say|what are you going to say|what will you tell her|what’ll you say|when you get there|when we get there|practise|practice|rehearse|what do you say to her|do you know what to say|plan what to say|say sorry to her|will you apologise|are you going to say sorry',
              so: '“I’ll say, *I was just passing*,” says Bea.\n\nShe tries it in the dark, in two or three ways. You’re thirty miles from Ottersby, with a bank in a trolley, and a gangster, and a *hostage*.\n\n“I’ll say that I can’t stop,” says Bea.',
            },
            {
              do: 'Say nothing, and take her hand.',
              on: 'take her hand|hold her hand|hold bea’s hand|take bea’s hand|squeeze her hand|say nothing|hug her|hug bea|comfort her|comfort bea|put an arm round her|just listen|stay quiet|lie there|hold hands|reach for her hand',
              so: 'You find her hand, after a bit of wall. It’s got flour in the creases.\n\n“You’ve cold hands,” says Bea. “Did nobody tell you, at that bank?”\n\nNobody did. There was a sheet of glass. You had always pushed things *under*.',
            },
          ],
          otherwise:
            'You walk. Little by little a spot of daylight turns up between your feet. There is somebody standing in it, with her hands on her hips.',
        },
        {
          name: 'locks',
          after: ['tunnel'],
          isKept: true,
          with: ['ros'],
          on: 'lock|locks|night|sleep|next|ros|constable|go on|out|light|look|end|hill|wait|sunday|what now|tell her|radio',
          recap:
            'In the night you found Ros opening the locks for her mother, who had once said that she would come on a Sunday.',
          text: 'Every lock since Ottersby has been standing open for you. There have been sixteen. “That’s luck,” Bea has said, sixteen times.\n\nIn the night you wake up. Somebody’s winding something, very slowly. You put your head out.\n\nIt’s the constable. She’s at the next lock, in her socks, with an iron key as long as her arm. She is letting the water in for you, an inch at a time, so that it won’t make a noise.\n\nShe sees you. You see her.\n\n“At 2.15 a.m.,” whispers Ros, “I was not *here*.”\n\nShe winds. “I’ve a radio,” she whispers. “I’ve had the battery in my pocket since Friday. There are forty officers at the basin who think that you went to *Leeds*.” She sits down on the beam. “She told me that she’d be round on the Sunday. It’s nine years ago. She never said which one. So I stop in.” She looks at her socks. “I do a joint,” says Ros. “I lay for two. If I’d arrested her on Friday, that would have been *it*.”',
          things: {
            'key|iron key|windlass|lock|gate|water':
              'It’s an old key. There are two letters scratched into the handle, *W.T.*, and under them, in a child’s hand, *AND ROS*.',
            'socks|boots|feet':
              'Her boots stand on the bank, side by side, pointing at the boat. One sock has a hole in it. It has been darned, a long time ago, by somebody *better*.',
          },
          ask: [
            {
              do: 'Tell her where her mother is going.',
              on: 'tell her|tell her where we’re going|she’s going to your house|going to your house|to your house|she’s coming to you|she’s coming to see you|on her way to you|she’s visiting you|coming round on sunday|coming on sunday|coming for dinner|she’s coming|it’s for you|the money is for you|the present is for you|tell ros the truth|tell ros about the pie|tell ros everything',
              so: '“She’s on her way to *you*,” you say.\n\nRos doesn’t write it down. The paddle runs back by itself, with a noise like a train, and neither of you hears it.\n\n“To mine?” says Ros. “*This* Sunday?” She has stood up. She looks at the moon, and at her watch, and all round the lock.\n\n“I’ve only got *chops*,” says Ros.',
            },
            {
              do: 'Ask why she has never gone round herself.',
              on: 'why didn’t you go|why did you never go|why not go to her|why didn’t you visit|why did you never visit|why didn’t you go round|you could have gone|you could have visited|why not visit her|go round yourself|why wait|why didn’t you call|why not just ask her|did you ever go to her|did you ever go round|you could have just gone|could have gone with nothing|gone with nothing|you don’t have to bring anything',
              so: 'Ros looks at you as if you had suggested that she might go without her *trousers*.\n\n“Empty-handed?” says Ros.',
            },
            {
              do: 'Put your back against the gate, and help her.',
              on: 'help her|help ros|push the gate|push the beam|open the gate|open the lock|help with the gate|help with the lock|help open it|back against the gate|push with her|lend a hand|get out and help|give her a hand|wind the paddle|take the key',
              so: 'You put your back against the beam, next to hers. It weighs two tons. It goes like the door of a doll’s house.\n\n“You’re good at that,” whispers Ros. “What are you, when you aren’t a hostage?”\n\nYou think about it. It lasts you all the way to the other *side*.',
            },
          ],
          otherwise:
            'She winds the last of it up. Then she puts on her boots, lies down in her tent, and leaves the lamp on, so as to be found *asleep*.',
        },
      ],
      [
        {
          name: 'sunday',
          after: ['locks'],
          with: ['bea', 'ros', 'gudgeon'],
          on: 'sunday|morning|next|go on|wait|end|basin|house|dinner|steer|along|what now|sleep|back to bed|bea|chops|lock|ready',
          recap:
            'On Sunday you came to the last house on the canal, where Ros had laid the table, and Bea didn’t dare to stop.',
          text: 'At five to one on Sunday you come round the last bend.\n\nThere’s nobody on the towpath. She left you an hour ago. “At 11.50,” she said, “I had to see to something,” and she went off across the fields, running.\n\nAhead is the end of the canal. It’s full of police. They have a launch, and a *diver*. Ten yards behind you is Mr Gudgeon. He has combed his hair.\n\nAnd on the left there’s a garden that comes down to the water, and a house. The chimney is smoking. In the door stands a constable in an apron. Behind her you can see a table. It is laid for two. She looks at the boat, and counts you. She goes in, and comes out again with another two *chairs*.\n\nBea has hold of the trolley with both hands.\n\n“I can’t,” says Bea Thackray. “Look at the state of me. I’ll come *next* week.”\n\nJust by your elbow a chain goes down into the water. There has been one every few miles. *PLUG*, says the plate. *DO NOT.*',
          things: {
            'chain|plug|plate|sign':
              'You put your hand on it. It’s as cold as a key. There’s an oak plug on the end of that, and on top of the plug there are thirty-one *miles*.',
            'house|table|window|apron|chairs|garden':
              'There’s gravy. You can smell it from here. On the gate hangs a small brass bell. It’s as bright as a new one. Nobody has ever *rung* it.',
            'police|vans|diver|officers|basin':
              'There are forty of them. They’re all looking the other way. They are waiting for something *fast*.',
          },
          ask: [
            {
              do: 'Pull the plug.',
              on: 'pull the plug|pull plug|pull the chain|pull chain|pull it|pull|yank the chain|yank the plug|drain the canal|empty the canal|let the water out|grab the chain|do it anyway|unplug it|unplug the canal|heave the chain|heave on that chain|heave on the chain|pull out the stopper|yank out the stopper|stopper|haul on the chain',
              so: 'You’ve been told *do not* for nineteen years. You take hold of the chain with both hands, put your feet against the side, and *pull*.',
              ending: 0,
            },
            {
              do: 'Call the constable, and let her make her arrest.',
              on: 'arrest|arrest her|let her arrest|let ros arrest|let the constable arrest|make an arrest|make her arrest|give up|surrender|hand her over|hand bea over|turn her in|give yourself up|call the constable|do your duty|let her do her duty|handcuffs|come quietly|let ros do her job|come and get her|she’s here ros|turn yourself in|hand yourself in|go with ros|ros come and get her|she is here come and get',
              so: '“Ros!” you call. “She’s *here!*” It’s the only arrest that you have ever heard of where somebody took off the potatoes first.',
              ending: 1,
            },
            {
              do: 'Take the trolley, and put it all back in the bank.',
              on: 'put it back|put it all back|put the money back|take the money back|take it back|return the money|return it to the bank|back to the bank|take the trolley|take the trolley back|give the money back|bring it back|i’ve got the keys|i have the keys|catch the bus|take the bus|bus|nobody has counted it|undo the robbery|return every penny|every penny|pay it back|give back every penny',
              so: 'You’ve still got the keys. Nobody asked for them. It’s the first time that you’ve been glad that nobody ever asked you for *anything*.',
              ending: 2,
            },
            {
              do: 'Keep going. It would cost Ros her job.',
              on: 'keep going|lose her job|ros would lose her job|we can’t stop|can’t stop here|go past|sail past|drive past|go on past|don’t stop|do not stop|carry on|keep moving|past the house|it would cost her her job|cost her job|she’d lose her job|she’ll lose her job|protect ros|next week|go next week|leave her alone|turn away|steer away|come another time|get the sack|she’d be sacked|get sacked|her career|think of her career|stay on the boat|just go by|go by|not today|let’s not stop|go on by',
              so: 'You say it quite gently. It’s perfectly true. Bea nods. She doesn’t touch the tiller, and nor do you.',
              ending: 3,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'Directly',
        text: 'There’s a sound like the largest bath in the world.\n\nThen thirty-one miles of canal begin to go down the *hole*. The ducks go round twice, and sit. In the basin the police launch lies down on its side, with a sigh. Ten yards behind you the pink boat settles in the mud; and Mr Gudgeon steps out of it, in his good shoes, with his arms held out before him, and wades to a *jar*.\n\nThe *Directly* comes down on the bottom, at the end of a garden, eighteen inches from the step. She isn’t going anywhere. Nor is anybody.\n\n“At 1.04,” says Ros, “the vehicle ceased to be a *vehicle*.” She shuts the book.\n\nBea is standing on the path. She holds out the trolley, with the bow on. Her arms are shaking.\n\n“It’s not much,” says Bea. “I did have a pie.”\n\nRos lifts the doily, and looks in.\n\n“Oh, *Mum*,” says Ros. “You shouldn’t *have*.”',
        epilogue:
          'It took them until autumn to find another plug. Nobody could go home, since officially it’s still a chase. There are four plates on Sundays. There was a spoonful left in the jar, and he had it on a *sprout*. These days he makes his own. It never sets. *EAT THIS*, it says on the label, *LIONEL*; and everybody does.',
      },
      {
        type: 'bittersweet',
        title: 'In Custody',
        text: 'Ros comes down the garden with the handcuffs. She still has the apron on.\n\n“Beatrice Thackray,” says Ros, “I’m arresting you for—” She puts the one on her mother’s wrist. She looks at the other. She puts it on her *own*.\n\n“You’ve not held my hand since you were seven,” says Bea.\n\nThey had their dinner first. It’s awkward with peas. Whenever the one lifted her fork, the other *waved*.\n\nThere was a van, but Ros told them that it was full. It’s thirty-one miles to Ottersby by the towpath. The last that you saw of them was two backs, a long one and a broad one, in step. “At 3.20,” you heard, “prisoner remarked upon the *primroses*.”',
        epilogue:
          'She got three years. Visiting’s on Sundays. Ros has never been late. One isn’t allowed to bring anything in, so at the gate she has to hold out her hands, and show that there’s nothing in them. Then she goes through, and sits down, and Bea takes hold of *one*.',
      },
      {
        type: 'happy',
        title: 'Nothing to Report',
        text: 'The bus takes eleven minutes.\n\nYou sit at the front, with the trolley between your knees. Your whole getaway goes by on the left: the lock, the hill with the tunnel in it, a field where you learned to *steer*.\n\nThe bank is dark. You let yourself in. You put it all back, brick by brick, and the glass eye too; and since you’re there you do the sum. It’s right to the penny. They’ll count it on Monday, and go home.\n\nOn the counter stands the bell. Nobody has rung it since Tuesday. You ring it.\n\n“*Yes?*” you say. There’s nobody there but you. “I’d like to leave,” you tell yourself, “if it’s no *trouble*.”\n\nIt isn’t. The bus back takes eleven minutes as well. They have kept you a plate, with another plate on top.',
        epilogue:
          '“At 9 a.m.,” wrote Ros, “a bank was found not to have been robbed. I’ve no further questions.” Bea comes every Sunday, and brings a pie. It’s burnt. It is always burnt. It turns out that it never was the *oven*. You have thirds. And on the roof of the *Directly*, between the geraniums, there’s a pair of shoes. You know where they are. You just haven’t *needed* them.',
      },
      {
        type: 'tragic',
        title: 'Just Passing',
        text: 'It takes a long time to go past a garden, at four miles an hour.\n\nThere’s the gate. There’s a washing line, with two tea towels. Ros has come down to the edge, and walks along with you, on the grass. She still has the oven glove on.\n\n“I’d have stopped,” says Bea, “only, I’ve nothing *in*.”\n\n“No,” says Ros. “No. I could see that you were busy.”\n\n“Are you warm enough?”\n\n“Yes,” says Ros. “Another *Sunday*,” says Ros. Then there’s the fence.\n\nForty officers arrested her, at twenty past one. They did it very well. None of them was anybody that she *knew*.',
        epilogue:
          'Ros has kept her job. On Sundays she’s in. You come by there now and then, on the towpath; it takes you no time at all. There’s a light on, and a smell of gravy. You’ve never gone in. You’ve been meaning to *bring* something.',
      },
    ],
  },
};
