import type { StoryAnswers } from '.';

export const ferrywoman: StoryAnswers = {
  tale: {
    'do they know where they go|do they know they are dead|do they know':
      '“They know it the way that you know a *Sunday*,” says Finn.',
    'what does it cost|how much does it cost|do they pay': '“They’ve *paid*,” says Morwenna.',
    'why boat small|why so small|is boat big enough':
      '“It’s the size that people *are*,” says Morwenna, “without the furniture.”',
    'who dog|who was dog|what about dog':
      '“He’s waiting for a man called *Keith*,” says Finn. “He’s been over nine times. He just likes the *front*.”',
    'how do i become ferryman|why am i here|how did i get here':
      '“You were on the bridge, and you’d a *torch*,” says Morwenna. “I don’t advertise.”',
    'can they see me|do they know i’m alive|am i alive': '“You’re *breathing*,” says Finn. “It’s ever so loud.”',
    'what dog called|how did dog die|whose dog':
      '“He’s waiting for a man called *Keith*,” says Finn. “He’s been over nine times. He just likes the *front*.”',
    'where nurses from|what happened nurses|who are nurses':
      '“Night bus,” says one of the nurses. “We’d only just *sat down*.”',
    'what lantern for|why lantern|why do i hold lantern':
      '“So that they’ve something to look at,” says Morwenna, “that isn’t the *water*.”',
    'who said thank you|why do they say thank you|why thank you':
      '“They think that you work here,” says Finn. He looks at the lantern. “*Do* you?”',
    'is there seat|where do i sit|somewhere to sit|can i sit down':
      '“There’s the coil of rope,” says Finn. “It’s mostly *dry*. It’s dry for here.”',
    'how long you do this|how long you ferrywoman|how long you row':
      '“Ask me something with a number in it that I *kept*,” says Morwenna.',
    'what is on other side|what across|where lights':
      '“People with their *coats* on,” says Morwenna. “As if they’d only just got there themselves.”',
    'do animals cross|are there animals|do dogs cross':
      '“Dogs,” says Morwenna. “Cats do it by themselves, and don’t *say*.”',
    'is it cold|are you cold|is water cold': '“Only the first bit,” says Finn. “It’s like *school*.”',
    'why won’t he cross|why not cross|why won’t finn get out':
      '“Because she’s not *there*,” says Finn, with a nod at the far bank.',
    'what did old man die of|how old man die':
      '“In my sleep,” says the old man. “Well. Nearly. I’d got up for a glass of water.”',
    'what happens if i fall in|can i fall in|can i swim':
      '“You’d be polite to it,” says Morwenna, “and it’d be polite to you, and I’d get the *hook*.”',
    'is boat safe|will boat sink|is boat old': '“It’s been going down since 1790,” says Morwenna. “It’s in no hurry.”',
    'who is last passenger|why is boy last|why finn last':
      '“He likes to see that nobody’s been *left*,” says Morwenna.',
    'can dead people talk|can they hear me|can ghosts hear': '“They can hear you *thinking* about it,” says Morwenna.',
    'how much am i paid|do i get paid|when do i get paid':
      '“You get the sunrise from the middle,” says Morwenna. “I’d not *spend* it.”',
    'why did you pick me|why me':
      '“You stood at the rail four nights running, and never once looked at your watch,” says Morwenna.',
    'what do i do|what should i do|how do i hold lantern|what is my job':
      '“Hold it low,” says Morwenna. “They want their *feet*. Nobody’s ever asked to see the river.”',
    'why boy wet|why is he wet|why jersey wet|why jersey dripping|why boy dripping|why finn wet':
      '“It’s the *same* wet,” says Finn. “I’ve had it since 1988.”',
    'what dog called|whose dog|dog name': '“Biscuit,” says Finn. “It’s on his collar. He’s ever so proud of it.”',
    'why thank|why they thank you':
      '“They’d thank a lamp-post,” says Morwenna. “It’s the light. They think that you’ve been kind.”',
    'how many people|how many tonight|how many dead|how many cross':
      '“Forty, on a Tuesday,” says Morwenna. “More in January.”',
    'why not help|why can’t help|why help in':
      '“They’ve been helped all week,” says Morwenna. “Up, and down, and onto their side. This bit’s *theirs*.”',
    'why smell oranges|what smell|why oranges':
      '“The market throws them in,” says Finn. “They float. You can have one.”',
    'what river called|which river|river name': '“It’s had four names,” says Morwenna. “It never came to any of them.”',
    'what time is it|how late': '“After the last bus,” says Morwenna, “and before the first loaf.”',
    'can they see me|can people see us|is invisible|does anybody see':
      '“They could,” says Morwenna. “They’re looking at their telephones.”',
    'where nurses from|which hospital':
      '“Saint Brannock’s,” says the nurse. “Ward nine. It’s the one with the *view*.”',
    'how cold water|how deep river|is river deep':
      '“Deep enough to keep things,” says Morwenna, “and too shallow to hide them.”',
    'what lantern for|why need lantern|why lantern':
      '“So that they can see their feet,” says Morwenna. “Nobody’s ever asked to see further.”',
    'is dog dead|how dog die': '“He was fifteen,” says Finn. “He’d had a *sofa*.”',
  },
  scenes: {
    gas: {
      'who will turn it off|who is at home|is anybody home':
        '“Brenda’s up,” says the old man. “She’ll have smelled it. She’s got a nose like a *bishop*.”',
      'what wrong|what happened to you|how did you die': '“I got up to see about the *gas*,” says the old man.',
      'where you live|where do you live|what street':
        '“Eleven, Tanner’s Row,” says the old man. “There’s a knack to the *gate*.”',
      'what if he falls in|what happens if he falls':
        '“Then he’ll be *damp*, and late,” says Morwenna. “Nobody’s come to harm in it twice.”',
      'what was on stove|what were you cooking|what cooking|what on stove':
        '“Kippers,” says the old man. “For *two*.” It is a moment before he hears it.',
      'how old old man|how old he': '“Eighty-one in May,” says the old man. “I’d ordered the *tart*.”',
      'did house explode|is house ok|what happens gas':
        '“It’s only the small ring,” says the old man. “At the back.” He holds up a finger and thumb, to show you how small.',
      'what wife name|wife called|is wife alive': '“Jean,” says the old man. “She’s got my good pen.”',
    },
    'far-bank': {
      'can i get out|can we get out|can i go there': '“You’ve not been *said*,” says Finn.',
      'what are lights|what is that|what is over there': '“Kitchens, mostly,” says Finn.',
      'what happens now|what now':
        '“We go back,” says Finn. “There’s always another lot. I do the *lantern*, if you’re tired.”',
      'why did nobody come for you|why nobody come':
        '“She isn’t dead,” says Finn. “You’ve got to be dead, to wait on *that* side.”',
      'who are those people|who are they|who waiting':
        '“They’re whoever got here first,” says Finn. “They *save* you a place.”',
      'who said|who says there you are|who waiting|who there':
        'Whoever has waited longest, it seems. You hear somebody of ninety being called *pudding*.',
      'why nobody for finn|who waits for finn|why nobody say':
        '“His people are all on the wrong side,” says Morwenna, low. “They went and *lived*.”',
      'can they come back|does anyone come back': '“One did,” says Morwenna. “For his hat.”',
    },
    auditor: {
      'is there time|how much time|when do you take him':
        '“Sunday,” says the Auditor. “At sunset. I’m told that it’s *pretty*.”',
      'what is wrong with jersey|what about jersey':
        '“It’s *wet*,” says the Auditor. “It should have dried in 1988. Everything else in that column has dried.”',
      'what your name|who are you': '“The Auditor,” says the Auditor. “I had another. It was *surplus*.”',
      'what in ledger|what in book|what does ledger say':
        'Names, in a very good hand, each with a line through it. There is one without. It has been gone round in pencil, by somebody who drew a small *fish*.',
      'what if i refuse|what happens if i refuse|what happens if i say no':
        '“Then it goes to *Appeals*,” says the Auditor. “Nobody has ever come back from lunch there.”',
      'what does he owe|what does finn owe|how much owe':
        '“One crossing,” says the Auditor. “It has been *outstanding* for some time. So has he, I’m told.”',
      'what happens finn|where take him|what do to him|what happens to boy':
        '“He would be *met*,” says the Auditor. “Everybody is. It’s the one thing that nobody will believe of us.”',
      'who sent you|who you work for|who boss': '“Upstairs,” says the Auditor. “There are a great many stairs.”',
      'why now|why after all these years|why not before':
        '“There was a backlog,” says the Auditor. “There was a *war*.”',
    },
    sunday: {
      'what happened to him|what happened':
        '“There was a ball,” she says. “I told him to be back for his *tea*. I said it from the window. I didn’t even look up.”',
      'do you come here a lot|do you come here often':
        '“Sundays,” she says. “It’s on my way.” She has come three miles, and will go three miles back.',
      'what was his name|what his name|what called':
        '“Finn,” she says. It is some time since she has had to say it to somebody who didn’t know.',
      'why sunday|why every week|why come here':
        '“It was a Sunday,” she says. “We’d had lunch. I said, go out and *play*.”',
      'how long come here|how many years|how often': '“Thirty-six years,” she says. “I missed one. I’d a hip.”',
      'what like|what was he like':
        '“Wet,” she says, and laughs, and looks astonished at herself. “He was always in *something*.”',
      'is there father|where husband|where dad': '“He moved inland,” she says.',
    },
    last: {
      'what happens to morwenna|where morwenna go|where you going':
        '“Over,” says Morwenna. “Like anybody. I’ve my *shoes* to see about.”',
      'how i row|can i row|how hard':
        '“You pull,” says Morwenna, “and then you let go. It’s the second bit that’s the job.”',
      'can she hear|can she see him|does she know':
        '“She’s only got to *look*,” says Finn. “She’s never looked this far down. It’s a long way, when you’re sad.”',
    },
  },
  cast: {
    morwenna: {
      'how long you rowing|how long you here|how long you done|how long you do|how many years you':
        '“Two hundred years, come the spring tides,” says Morwenna. “I’d thought that I’d give it a week.”',
      'what you miss|do you miss': '“Soup,” says Morwenna. “And being told to mind my *hem*.”',
      'where you from|where you live|where you born|where you grow up':
        '“Eel Street,” says Morwenna. “It’s a car park now. It was always damp.”',
      'what you eat|when you eat|are you hungry|have you eaten|did you eat':
        '“Nothing, since the old king,” says Morwenna. “I still stop and look in at baker’s.”',
      'do you sleep|when you sleep|where you sleep':
        '“On the way back,” says Morwenna. “She’s empty then, and she knows the way.”',
      'favourite|what you like best':
        '“The quarter of an hour before the first one comes down,” says Morwenna. “When nobody’s dead yet.”',
      'who taught you|who before you|who last ferryman':
        '“The one before,” says Morwenna. “On the Monday he said *pull*. On the Tuesday he said *not so hard*. That was the course.”',
      'do you like finn|do you love finn|what think of finn':
        '“He’s a nuisance,” says Morwenna. She has knitted the nuisance a hat. It has been dripping since Christmas.',
      'do you like job|do you like rowing|do you enjoy|are you happy':
        '“It grows on you,” says Morwenna. “So does weed.”',
      'why you never look back|why not look back': '“There’s always somebody on it,” says Morwenna, “waving.”',
      'what you scared of|what you afraid of':
        '“That somebody’ll come down those steps,” says Morwenna, “and I’ll *know* them.”',
    },
    finn: {
      'best friend|who best friend|do you have friends':
        '“The dog,” says Finn. “He’s only here some nights. It’s the same with most people.”',
      'what were you doing|why were you in river|how did you fall in':
        '“It was a *really* good ball,” says Finn. “I’d only had it since the Sunday.”',
      'last thing you remember|what do you remember|last thing you saw':
        '“The ball,” says Finn. “It was going *under*. I thought, I’ll only be a minute.”',
      'favourite bridge|which bridge best|favourite':
        '“The iron one,” says Finn. “It says your name back, but *lower*.”',
      'what you miss|do you miss': '“Getting *dry*,” says Finn. “You never notice it, when you’ve got it.”',
      'what mum called|mother name|mum name': '“Mum,” says Finn. “Joan, if you’re the postman.”',
      'can you swim|did you swim': '“I can *now*,” says Finn.',
      'what you eat|are you hungry|have you eaten|do you eat':
        '“You stop,” says Finn. “You don’t have to have sprouts or *anything*.”',
      'are you dead|are you ghost|are you alive': '“I think so,” says Finn. “I’ve asked. They say *technically*.”',
      'do you like morwenna|is morwenna nice|what think of morwenna':
        '“She’s all right,” says Finn. “She shouts at the *river*. She’s never shouted at me.”',
      'what you do all day|are you bored|do you get bored':
        '“In the day I’m under the steps,” says Finn. “There’s a heron. We don’t *talk*.”',
      'what you want to be|when grow up': '“Eleven,” says Finn.',
      'what you scared of|are you scared|are you afraid':
        '“Only that she’ll stop coming,” says Finn. He has said it to his knees.',
    },
    auditor: {
      'are you dead|are you death|what are you': '“I only do the books,” says the Auditor. “Death is in *Operations*.”',
      'why no reflection|reflection': '“It was entered twice,” says the Auditor. “I had to strike one out.”',
      'do you like|are you happy|favourite': '“I’m fond of a nought,” says the Auditor. “It’s so *final*.”',
      'can you change rule|can you make exception|can you let him':
        '“I have made one exception,” says the Auditor. “In Thebes. They’re *still* writing to me.”',
    },
  },
};
