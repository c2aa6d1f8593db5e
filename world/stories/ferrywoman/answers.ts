/*
 * Supplies replies to questions that a player may type during one story, as a lookup table with no
 * logic. A key is a set of alternative phrasings joined by `|`, and its value is the finished line
 * of prose to show. The table has three layers: `tale` for the story at large, `scenes` grouped by
 * scene name, and `cast` grouped by character. The same question can sit in more than one layer
 * with a different reply, so an answer can be particular to a moment or a person. The import is
 * type-only and leaves nothing behind at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * 'what are you' appears under both `scenes.auditor` and `cast.auditor`, with different replies,
 * so check both before changing either. Replies name their own speaker; the `cast` groups keep to
 * their own character, while a scene group mixes several. Many phrasings leave out articles, as in
 * 'is old man dead', and apostrophes are the curly ’, which also keeps the single-quoted strings
 * free of escapes. Dates are fixed in the prose and must agree: Finn was ten in 1988 and his
 * mother counts thirty-six years, hence her 'forty-six', 10 + 36. Changing one of these means
 * changing the rest.
 */
export const ferrywomanAnswers: StoryAnswers = {
  tale: {
    'are people dead|are they dead|are these people dead|are passengers dead|is everybody dead|is old man dead|are nurses dead':
      '“All of them but you,” says Morwenna. “You’re the one who’s *cold*.”',
    'how did boy die|how did finn die|how did he drown|did finn drown|what happened to boy|what happened to finn|how did finn drown':
      '“I went in after a ball,” says Finn. “I nearly *had* it.”',
    'what’s in fog|what is in fog|who is in fog|what’s behind fog':
      '“More of them,” says Finn. “They’re just finding their *slippers*.”',
    'what happens if nobody holds lantern|what if nobody holds lantern|what happens without lantern|what if i drop lantern':
      '“They come down in the dark,” says Morwenna, “and say sorry to each other on every step. And there’s always one who sits down, and *won’t*.”',
    'is his mother dead|is finn’s mum dead|is finn’s mother alive|is his mum still alive|is finn’s mother dead':
      '“She’s seventy,” says Morwenna. “She’s got a bus pass. That’s the whole of the *trouble*.”',
    'what happened to nurses|what happened to both nurses|what happened to both of them|how did nurses die':
      '“We ran for the *bus*,” says one of the nurses. “We did catch it.”',
    'does anybody refuse to get in|does anyone refuse|what if they refuse|what do you do if they refuse|does anybody ever refuse':
      '“They sit on the top step,” says Morwenna, “and we wait. They none of them care to miss the *second* boat.”',
    'do you want my coat|do you want coat|want my coat|would you like my coat|are you cold finn':
      '“It’d only get wet,” says Finn. “I’ve done for four coats, and a *bishop*.”',
    'is old man angry with me|is he angry with me|are they angry with me|is old man cross':
      '“Cross?” says the old man. “I’ve just got into a boat by *myself*.”',
    'who gave you your job|who gave you job finn|how did you get your job|who hired you finn':
      '“I *found* it,” says Finn. “It was just lying here. Nobody was doing it.”',
    'who held lantern before me|who had lantern before|who was last apprentice|where did they go|who held lantern before':
      '“A girl called Wick,” says Morwenna. “She lives in Hove. She still puts a light on the *stairs*.”',
    'does it ever stop dripping|does it ever stop|does jersey ever stop dripping|does jersey dry':
      '“It stopped once,” says Finn. “We all *looked* at it, and it started again.”',
    'do they know where they go|do they know they are dead|do they know':
      '“They know it the way that you know a *Sunday*,” says Finn.',
    'what does it cost|how much does it cost|do dead pay|do passengers pay|does it cost them anything':
      '“They’ve *paid*,” says Morwenna.',
    'why boat small|why so small|is boat big enough':
      '“It’s the size that people *are*,” says Morwenna, “without the furniture.”',
    'who dog|who was dog|what about dog|whose dog|does dog have owner|has dog got owner|who owns dog':
      '“He’s waiting for a man called *Keith*,” says Finn. “He’s been over nine times. He just likes the *front*.”',
    'how do i become ferryman|why am i here|how did i get here|how did i get this job|how did i get job|how get this job':
      '“You were on the bridge, and you’d a *torch*,” says Morwenna. “I don’t advertise.”',
    'can they see me|do they know i’m alive|am i alive|did i die|am i dead':
      '“You’re *breathing*,” says Finn. “It’s ever so loud.”',
    'what happened nurses|who are nurses|how did nurses die|how did both nurses die at once|how did two nurses go at same time|how nurses die together':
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
    'why did you pick me|why me':
      '“You stood at the rail four nights running, and never once looked at your watch,” says Morwenna.',
    'what do i do|what should i do|how do i hold lantern|what is my job':
      '“Hold it low,” says Morwenna. “They want their *feet*. Nobody’s ever asked to see the river.”',
    'why boy wet|why is he wet|why jersey wet|why jersey dripping|why boy dripping|why finn wet':
      '“It’s the *same* wet,” says Finn. “I’ve had it since 1988.”',
    'what dog called|what dog name|dog name': '“Biscuit,” says Finn. “It’s on his collar. He’s ever so proud of it.”',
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
    'is dog dead|how dog die|how did dog die|what did dog die of|what happened to dog':
      '“He was fifteen,” says Finn. “He’d had a *sofa*.”',
    'how much am i paid|do i get paid|when do i get paid|am i paid by hour|do i get paid by soul|what do i get paid':
      '“You get the sunrise from the middle,” says Morwenna. “I’d not *spend* it.”',
    'what happened in 1988|what happened 1988|why 1988|what was 1988 like':
      '“The ball went in,” says Finn, “and then I did. I think that there was some other stuff. But it was mostly *news*.”',
    'is there lifejacket|is there life jacket|where are lifejackets|do we have life jackets|is there lifebelt|do i get lifejacket':
      '“It’s for the *living*,” says Morwenna. She thinks about that. Then she feels under the seat, and passes it down to you.',
    'what if lantern goes out|what happens if lantern goes out|does lantern go out|can lantern go out|what happens when light goes out':
      '“Then you’ll hear forty people being *polite*,” says Morwenna, “in the dark, on wet stone. I’d a whole winter of that, in 1940.”',
    'can anyone swap places|can i swap places|can someone swap places with somebody|can i go instead|can you go for somebody else|can they swap':
      '“They ask that most nights,” says Morwenna. “Mothers, mainly. The river’s never once taken them up on it. It’s the only thing I’ve got against her.”',
    'are there sharks|are there fish|what lives in river|are there monsters in river|is there monster':
      '“There’s an eel called *Councillor*,” says Finn. “He was one. He still comes up and promises things.”',
    'do you get holiday|do you get day off|who rows on your day off|when is your day off|do you ever take break':
      '“I’d a Tuesday, once,” says Morwenna. “They stood on the steps, and *waited*. All of Tuesday, as quiet as coats. I’ve not had another.”',
    'do babies come|do children come|are there babies|do kids die too|do children cross':
      'Morwenna rows for a while. “I carry those,” she says. “That’s not *helping*. That’s only carrying.”',
    'what do i do with lantern|what do i do|what should i do|what is my job':
      '“Hold it low, so that they can see the step,” says Morwenna. “That’s all. It’s harder than it sounds. They’ll want you to *help*.”',
    'can i talk to dead|can they see me': '“They’ll talk,” says Finn. “You only have to not say *sorry*.”',
    'is it sad|is this job sad|is it sad job': '“For us,” says Morwenna. “They mostly say that it’s a *weight* off.”',
    'who are these people|who are passengers|who are they all':
      '“The late ones,” says Morwenna. “They came in today. They’ve not been told yet. You don’t tell them. They *notice*.”',
    'do you ever sleep|when do you sleep': '“I sit down in December,” says Morwenna.',
    'what happens if someone falls in|what happens if i fall in|what if somebody falls in':
      '“You come up again,” says Finn. “It’s only that you come up in *here*.”',
  },
  scenes: {
    opening: {
      'are you waiting for somebody|waiting for somebody|is he waiting for somebody|is finn waiting for someone|waiting for mum':
        '“My mum,” says Finn. “She comes on the bridge, Sundays. I’m only waiting till she’s *ready*.”',
      'what happens if i help them in|what if i help them|what happens if i help them|what happens if i give them hand':
        '“They’d let you,” says Morwenna. “And then all the way over they’d think that they’d *forgotten* something. It was the last step, and you’d had it.”',
      'where does boat go|where are we going|where do they go|where is boat going|where does ferry go':
        '“To the far bank,” says Morwenna, “and then back here, for whoever’s next. You’ll know it by the lights.”',
    },
    gas: {
      'did he leave gas on|did you leave gas on|did you leave it on|is gas on|leave gas on|did he really leave gas on|left gas on':
        '“I *do*,” says the old man. “I do it all the time. There’s generally somebody behind me who turns it off.” He looks behind him.',
      'will house blow up|will house explode|will it explode|is house going to burn|will there be fire':
        '“We’d have heard it,” says one of the nurses. “You’d have had the whole *street* down here by now.” She has looked up the steps, all the same.',
      'is wife safe|is jean safe|is wife ok|will jean be all right|is wife dead|is jean dead|is his wife alive':
        '“If she weren’t, she’d be in the boat,” says Morwenna, without turning round. The old man looks along the seats. He does it twice.',
      'who is jean|who is his wife|who is wife|is he married|does he have wife':
        '“My wife,” says the old man. “Fifty-one years. She does the *other half* of everything.”',
      'what happens if i say nothing|what if i say nothing|what happens if nobody answers him|what happens if he doesn’t sit down':
        '“Then he’ll stand there,” says Morwenna, “and we’ll go round in a ring till he’s done. They never sit down for *me*.”',
      'what is old man’s name|what’s his name|what is he called|what is old man called':
        '“Arthur,” says the old man. “It’s in the pyjamas. She *sews* it in.”',
      'can we turn round|can we go back|can we turn back|could we turn round':
        '“She only goes the one way,” says Morwenna, and pats the boat. “I did try. One gets there just the same, with a stiff *neck*.”',
      'did he die of gas|did you die of gas|was it gas|did gas kill him|was it gas that killed you':
        '“In my sleep,” says the old man. “Well. Nearly. I’d got up for a glass of water.”',
      'is anyone else in house|is there anyone else in house|who else is in house|is house empty|do you live alone':
        '“Only the cat,” says the old man. “And she’s next door’s, at *night*.”',
      'what is in water|what’s in water for dead people|what happens if you fall in|has anyone fallen in|has anyone ever fallen in':
        '“A bishop did,” says Finn. “He *floated*. He was ever so surprised.”',
      'why did he remember here|why remember it here|why in middle|does middle do that|why did he remember it here':
        '“It’s the middle,” says Morwenna. “One can’t see either side from it. That’s when they start going through their *pockets*.”',
      'is neighbour nosy|is she nosy|is your neighbour nosy':
        '“She’s got a *glass*,” says the old man. “For the wall.” He has begun to look a good deal easier.',
      'who will miss you|who is going to miss you|who’s going to miss you':
        '“The milkman,” says the old man. “I leave him *notes*.”',
      'where do you keep key|where is key|where’s spare key|where d’you keep key':
        '“Under the gnome,” says the old man. “The *second* gnome. The first is for burglars.”',
      'who will turn it off|who is at home|is anybody home|who else lives in house|is there somebody else in house|who lives there|do you live alone':
        '“Jean’s up,” says the old man. “She’ll have smelled it. She’s got a nose like a *bishop*.”',
      'what wrong|what happened to you|how did you die':
        '“I’d got up for a glass of water,” says the old man. “I must have gone right *past* it.”',
      'where you live|where do you live|what street|what is your address|what your address|what number':
        '“Eleven, Tanner’s Row,” says the old man. “There’s a knack to the *gate*.”',
      'what if he falls in|what happens if he falls':
        '“Then he’ll be *damp*, and late,” says Morwenna. “Nobody’s come to harm in it twice.”',
      'what was on stove|what were you cooking|what cooking|what on stove':
        '“Kippers,” says the old man. “For *two*.” It is a moment before he hears it.',
      'how old old man|how old he': '“Eighty-one in May,” says the old man. “I’d ordered the *tart*.”',
      'did house explode|is house ok|what happens gas|which ring|which ring was it|was it front ring|front ring or back ring|big ring or small ring':
        '“It’s only the small ring,” says the old man. “At the back.” He holds up a finger and thumb, to show you how small.',
      'what wife name|wife called|is wife alive': '“Jean,” says the old man. “She’s got my good pen.”',
      'can boat tip over|will boat tip|will boat capsize|will we tip over|can boat sink here':
        '“Not for *him*,” says Morwenna. “I’d a lady in 1911 who took a piano over, in her mind. I had the water up to *here*.”',
      'do they all remember something|does everyone remember something|do people always remember something halfway|is it always like this|does this happen a lot':
        '“It’s the middle that does it,” says Morwenna. “They’ve left off looking back, and not begun on the other. It’s ovens, mostly. I’d a king who had left a *window*.”',
      'who dinner for|who was dinner for|who were you cooking for|who supper for|who were kippers for':
        '“Me and Jean,” says the old man. “She has the *tail* end. She says that she likes it.” He’s had fifty-three years to wonder about that, and you see him start.',
      'has anyone gone back|has anyone ever gone back for something|did anybody go back|can they go back for something|can he go back':
        '“I let one,” says Morwenna. “He got as far as his own gate, and heard her laughing at the wireless, and came back down. He was *ever* so pleased.”',
      'does morwenna sulk|does morwenna always sulk|is morwenna sulking|is morwenna angry|is she cross|why morwenna quiet|why is she ignoring us':
        '“That isn’t sulking,” says Finn. He keeps his voice down. “When she sulks we go *sideways*.”',
      'nurse number to ring|has nurse got number to ring|is there number to ring|who can we ring|can nurse ring somebody|can nurses call':
        '“There’s my *bleep*,” says the nurse. She feels for it on her belt. Her hand goes on patting the place for some time after she has remembered.',
      'is that how you died|did gas kill you|did you die of gas|was it gas|was it gas that killed you':
        '“No, no,” says the old man. “That was a glass of *water*.” He is quite offended, on behalf of the stove.',
      'why do i have to do this|how come i have to do this bit|why me|why don’t you do it|why is it my job|why leave it to me':
        '“I’ve not left an oven on since 1799,” says Morwenna, without turning round. “It wants somebody who’s done it *lately*.”',
      'did you lock door|did you lock door as well|is door locked|did you lock up|did you close window|did you feed cat':
        '“*Don’t*,” says the old man. He has gone white, or more so. And all along the boat people begin, very quietly, to feel for their keys.',
      'why does he worry about gas|why is he worried':
        '“Because she’d never hear it,” says the old man. “She’s a bit deaf, on the cooker *side*.”',
    },
    'far-bank': {
      'why is nobody there for him|why is nobody there for finn|why nobody for him|why did nobody come for him':
        '“They’re all still *alive*,” says Finn. “It’s rotten luck.”',
      'you want mum to say it|do you want mum to say it|want mum to say it|should mum say it|is it mum who should say it|do you want mother to say it':
        '“She said it every day,” says Finn. “At the school gate. I’d know it *anywhere*.”',
      'who is waiting on bank|who waits on bank|who is on far bank|who is there waiting|who is over there':
        '“Whoever they’d look for,” says Finn. “It’s mostly mums. There was a *horse*, once.”',
      'what happens if finn gets out|what happens if he gets out|what if he gets out|what if finn gets out|what happens if you get out':
        '“I’d only be *standing* there,” says Finn. “Like when everybody else has been picked up from swimming.”',
      'what happens if finn never crosses|what happens if he never crosses|what if he never crosses|what happens if he stays in boat':
        '“If he won’t, then he’s ten, and he’s wet,” says Morwenna, “and one of these nights somebody’ll come *about* it. They do come about things.”',
      'what happens if i step on bank|what happens if i get out|what if i get out|what happens if i go ashore':
        '“Then you’ve *arrived*,” says Morwenna, “and I’ve to find somebody else for the lantern.”',
      'who met old man|who was there for old man|who came for old man|who met arthur':
        '“His brother,” says Finn. “He’d brought a *ladder*. I don’t think that it was for anything.”',
      'who met nurses|who was there for nurses|who came for nurses':
        '“All of ward nine,” says Finn. “In dressing gowns. They’d made a *banner*.”',
      'who will meet me|who will be there for me|who waits for me|who’s waiting for me':
        '“You’ll hear,” says Morwenna. “It’ll be a voice that you’d stopped *listening* for. Not for a good while yet.”',
      'did everybody you love die after you|is everyone you love alive|did anyone you love die|who died before you':
        '“*Nobody’s* died,” says Finn. “That’s the trouble. They’re all ever so *healthy*.”',
      'who waits for you morwenna|who waits for you over there|do you never look|why do you never look':
        '“I’ve my back to it,” says Morwenna. “That’s what’s so nice about *rowing*.”',
      'who said it to nurses|who was waiting for nurses|is anybody waiting for nurses|who waited for nurses':
        '“Their *ward*,” says Finn. “All of it. They’d got up specially.”',
      'could you hear it|could you not hear it|did nobody say it|couldn’t you hear it from boat|did you hear it':
        '“I’ve *good* ears,” says Finn. “I heard everybody else’s.”',
      'what should voice sound like|what would you want voice to sound like|what would voice sound like|what voice do you want':
        '“Cross,” says Finn at once. “But only on *top*.”',
      'can i get out|can we get out|can i go there': '“You’ve not been *said*,” says Finn.',
      'what are lights|what is that|what is over there': '“Kitchens, mostly,” says Finn.',
      'what happens now|what now':
        '“We go back,” says Finn. “There’s always another lot. I do the *lantern*, if you’re tired.”',
      'why did nobody come for you|why nobody come':
        '“She isn’t dead,” says Finn. “You’ve got to be dead, to wait on *that* side.”',
      'who are those people|who are they|who waiting|who holding candles|who is holding candles|who holds lights|who has candles|who are people with lights':
        '“They’re whoever got here first,” says Finn. “They *save* you a place.”',
      'who said|who says there you are|who waiting|who there':
        'Whoever has waited longest, it seems. You hear somebody of ninety being called *pudding*.',
      'why nobody for finn|who waits for finn|why nobody say':
        '“His people are all on the wrong side,” says Morwenna, low. “They went and *lived*.”',
      'can they come back|does anyone come back': '“One did,” says Morwenna. “For his hat.”',
      'who meant to say it|who is meant to say it|who supposed to say it|who should say it|who says it':
        '“Whoever’s missed you most,” says Finn. “There’s generally a bit of a *scrum*.” He looks along the bank once more, to be fair to it.',
      'how many times you listened|how many times have you listened|how often you listen|how many times you been over|how many times crossed':
        '“Every time,” says Finn. “It’s eleven thousand and *something*. I don’t count when they’re only saying it to a dog.”',
      'what do they see|what do they see when they step out|what see over there|what does it look like for them':
        '“I only get the *backs*,” says Finn. “They go up on their toes.” He shows you. It’s how one looks over a wall that somebody used to lift one on to.',
      'has anyone said it to morwenna|did anyone say it to morwenna|does morwenna have somebody waiting|who is waiting for morwenna|is anyone waiting for morwenna':
        '“There’s a husband,” says Morwenna. She has found something to do to a rowlock. “But he never got up for the *living*.”',
      'did dog get one|did dog get one too|did someone say it to dog|who came for dog|did dog get off|was there someone for dog':
        '“They *whistle* for him,” says Finn. “He goes and looks, and it’s never Keith. He lets them stroke him anyway, so that they won’t feel bad.”',
      'what if i step out|what happens if i step out|what if i get out|what happens if i get off|what if i go with them':
        '“You’d be asked in,” says Morwenna, “and you’d *go*. They’re very good at it. I’d a lad before you who only went up to ask the time.”',
    },
    auditor: {
      'what happens to finn if he doesn’t cross|what happens if he doesn’t cross|what happens if we do nothing|what if we do nothing|what happens at sunset|what happens on sunday|what happens if he crosses':
        '“If he crosses, he’s *met*,” says the Auditor. “If he hasn’t by sunset on Sunday, I close the books, and he’s struck out. So is the boat, I’m afraid. It’s all one line.”',
      'what do you want with boy|what do you want with finn|what do you want from boy|what does he want with finn':
        '“To have him across,” says the Auditor. “It’s all that I ever wanted with anybody.”',
      'who sent you|who sent him|who sent auditor|who do you work for':
        '“Upstairs,” says the Auditor. He looks up, and so do you. There is only fog. “One never *meets* them,” says the Auditor.',
      'is morwenna afraid of auditor|is morwenna afraid of him|is morwenna scared|are you afraid of him|are you scared of auditor':
        '“Of a *pencil?*” says Morwenna. But she has put one hand on top of Finn’s head, and it stays there.',
      'what happens if i sign|what if i sign|what does signing do|what am i signing':
        '“Then he’s yours,” says the Auditor. “The crossing, the jersey, all of it. And if it doesn’t add up, it’s *you* that I shall come about.”',
      'can he stay|can’t he stay|can finn stay|may he stay|can boy stay':
        '“Not as a *passenger*,” says the Auditor. He hears himself say it, and makes a small note.',
      'what are you|what are you sir|is he man|are you man|is auditor human|are you human':
        '“*Permanent*,” says the Auditor. “It’s a grade.”',
      'when is your birthday|when is his birthday|was he ever alive|when’s finn’s birthday':
        '“The fourth of May,” says Finn. “I’ve been ten for *loads* of them.”',
      'is paper flammable|is that paper flammable|does ledger burn|would it burn':
        '“It’s *damp*,” says the Auditor. “It has had to be brought down here.” He moves it away from Finn, who has dripped on the whole of March.',
      'did you know he was coming|finn did you know|did you know about auditor':
        '“I saw the *hat*,” says Finn. “I thought he’d come about the steps.” He has got behind your lantern arm, where the light isn’t.',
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
      'why now|why after all these years|why not before|why has it taken you so long|why taken you 36 years|why taken you years to notice|what took you so long|why so late|why are you late':
        '“There was a backlog,” says the Auditor. “There was a *war*.”',
      'is my name in there|is my name in book|am i in your book|where is my name|can i see my page|can i see page with my name|is there name missing':
        '“Everybody’s is,” says the Auditor. “Yours is in *pencil*. People will keep on getting better.”',
      'why she taller than boat|why is morwenna tall|how tall is morwenna|how tall is she|why morwenna so big':
        '“She’s only that tall when she’s *cross*,” says Finn. “In 1993 she could see over the bridge.”',
      'do you do tax returns|do you do taxes|can you do my taxes|are you taxman|are you from tax office|do you do my tax':
        '“I did the *one*,” says the Auditor. “It was a penny, and they put it under your tongue. Nobody ever asked what it was being spent on.”',
      'do you have warrant|has he got warrant|where is your warrant|do you have id|do you have papers|who gave you right':
        '“I have a *pencil*,” says the Auditor. He holds it up; and all along the quay the gulls get down off the posts.',
      'will you take him tonight|are you taking him now|when do you take him':
        '“At sunset, on Sunday,” says the Auditor. “I’m not a *monster*. There’s a form for those.”',
    },
    sunday: {
      'finn’s mum|finn’s mother|is she finn’s mother|are you finn’s mum|is she his mother|are you finn’s mother|is that finn’s mum|are you his mum':
        '“Yes,” she says. “You’re the first in thirty-six years who’s said it as if I still *was*.”',
      'who would be forty-six|who is forty-six|who’d be forty-six|who is he|who do you mean':
        '“Finn,” she says. “My boy. He was ten. He was nearly *eleven*.”',
      'why does she drop sandwich|why do you drop sandwich|why sandwich|why drop sandwich|why throw sandwich':
        '“He went out before his *tea*,” she says.',
      'what happened to your son|what happened to her son|what happened to him|what happened to your boy|how did your son die':
        '“He went in after his ball,” she says. “Just there, by the second lamp. I had the kettle on.”',
      'what’s her name|what is your name|what are you called|what is she called':
        '“Joan,” she says. “I was *Finn’s mum* for ten years. I liked that one better.”',
      'what’s in sandwich|what is in sandwich|what kind of sandwich|what sandwich is it':
        '“Cheese and pickle,” she says. “I’ve cut the crusts off. He’d only leave them on the wall.”',
      'can she see finn|can she see him|can you see him|do you ever see him|does she see finn':
        '“Not from up here,” she says. “I do look. You’d think that I’d have had enough of *looking*.”',
      'does finn see her|can he see her|does he know she comes|can finn see her':
        'Her elbows, he told you. It’s all that there is to see from below; and every Sunday he is under them.',
      'does she blame herself|do you blame yourself|is it her fault|was it your fault|do you feel guilty':
        '“Only for the ball,” she says. “There was a cheaper one, that didn’t *bounce*.”',
      'what happens if she sees him|what if you saw him|what would you do if you saw him|what happens if you see him':
        '“I’d not have to think,” she says. “I’ve had it *ready*.”',
      'what day was it|what day was he ten|what day was it when he was ten':
        '“A Sunday,” she says. “He’d a *clean* one on.”',
      'do you come every sunday|does she come every sunday|every sunday since 1988':
        '“Every one,” she says. “I’d the flu, in ’97. I came in a *taxi*.”',
      'have you ever come at night|has she ever come at night|do you come at night|why not come at night':
        '“At *night?*” she says. “He’d be in bed.”',
      'does sandwich get to him|does he get sandwich|who gets sandwich|where does sandwich go':
        'She leans out, and lets a corner go. You both watch it, all the way down. Something takes it, just under the water, very neatly. It might have been a *duck*.',
      'what was he doing by river|why was he by river|what was he doing at river|how did he fall in':
        '“He’d gone after his ball,” she says. “It came back on the *Tuesday*, by itself. I’ve got it on top of the wardrobe.”',
      'why did she tell me|why tell me|why did you tell me|do i smell of boat|do i smell':
        '“You’ve a *waiting* sort of face,” says the old woman. “You want to be careful. I’d one of those.”',
      'can you see steps|can you see steps from here|do you ever look that way|do you look at steps':
        '“I don’t look at the *steps*,” she says. “I’d have to think of him going down them.”',
      'what happened to him|what happened|how did he fall in|how did it happen|how did he die|how he drown|did he fall':
        '“There was a ball,” she says. “I told him to be back for his *tea*. I said it from the window. I didn’t even look up.”',
      'do you come here a lot|do you come here often|do you come every sunday|do you come every week|do you come here every week|do you always come':
        '“Sundays,” she says. “It’s on my way.” She has come three miles, and will go three miles back.',
      'what was his name|what his name|what called':
        '“Finn,” she says. It is some time since she has had to say it to somebody who didn’t know.',
      'why sunday|why every week|why come here':
        '“It was a Sunday,” she says. “We’d had lunch. I said, go out and *play*.”',
      'how long come here|how many years|how often': '“Thirty-six years,” she says. “I missed one. I’d a hip.”',
      'what like|what was he like':
        '“Wet,” she says, and laughs, and looks astonished at herself. “He was always in *something*.”',
      'is there father|where husband|where dad': '“He moved inland,” she says.',
      'did he have red jersey|was jersey new|was his jersey red|what was he wearing|did you knit it|did you knit jersey|who knitted jersey|did you make jersey':
        '“I’d done it a size too *big*,” she says. “So that it would last.”',
      'was cheese his favourite|was cheese and pickle his favourite|did he like pickle|did he like sandwiches|what was his favourite|why cheese and pickle':
        '“He liked *jam*,” she says. “He’d have lived on jam. I said, not till you’ve had something proper.” She looks at the something proper.',
      'does anyone come with you|does anyone come up here with you|do you come alone|are you alone|who comes with you':
        '“There was a lady from the church,” she says. “She kept on telling me to look *up*. I didn’t like to say that it was the wrong way.”',
      'whose sandwich|whose sandwich is it|who sandwich for|who is it for|is that your lunch':
        '“I have mine on the bus,” she says. On the greaseproof paper, in the corner, in biro, as one does it for school, there is an *F*.',
      'does she know who i am|do you know who i am|do you know me|have we met|have you seen me before':
        '“You used to lean just *there*,” she says. “I thought, if that one’s still here next week I’ll say something. And then you weren’t. I did worry.”',
      'would you want to know if he was near|would you want to know|do you want to see him|would you like to see him|what if he was near':
        '“I’d want to have done my *hair*,” she says at once. Then she hears it, and holds on to the rail with both hands.',
      'has she been down to steps|have you been down to steps|do you ever go down steps|why not go down to steps|did you go down to river':
        '“Only the top one,” she says. “The first night. I stood there with a *towel*.”',
      'how do you cope|how do you bear it|how do you go on':
        '“I make two sandwiches,” she says. “Then I’ve only the *one* to get through.”',
    },
    last: {
      'what happens to finn|what happens to finn if i do nothing|what happens if i do nothing|what will happen to finn':
        '“If nobody *calls* him, I rule a line,” says the Auditor. He has uncapped his pen, and capped it again, four times.',
      'what will happen to morwenna|what will happen to you|where will you go|is morwenna leaving|are you leaving|where is morwenna going':
        '“I’m going over,” says Morwenna, “and I’m getting *out*. Two hundred years I’ve told people how it’s done.”',
      'you’re dying|are you dying|is morwenna dying|are you dying morwenna':
        '“I did that in 1799,” says Morwenna. “This is only *stopping*.”',
      'can his mother see him|can she see him|can mum see him|does she see him|can she see finn':
        '“Not here,” says Finn. “She only gets the top of the *fog*. We’d have to be out there, where it’s all orange.”',
      'why are you giving me oars|why give me oars|why me|why do i get oars':
        '“They *fit* you,” says Morwenna. “They’ve not fitted me since the winter.”',
      'what is she going to call|what will she call|what does she want to call|what is she saying':
        '“My name, I think,” says Finn. “She’s got the right *mouth* for it.”',
      'will finn have to cross|must finn cross|does finn have to cross|does he have to cross|can finn stay':
        '“Every passenger crosses,” says the Auditor. He looks at the lantern for rather a long time. “*Staff*,” says the Auditor, “is another column.”',
      'who is holding up morwenna’s name|who holds up your name|who is holding up your name|who is waiting for morwenna|who is waiting for you':
        '“My sister, if she’s kept her temper,” says Morwenna. “She’ll have spelt it with a *Y*.”',
      'what happens to me if i take river|what happens to me|what happens if i take oars|what if i take river':
        '“You’ll be thanked every night,” says Morwenna, “and never once asked *round*. You get to like it. You get so that you’d row for nothing; and that’s the wages.”',
      'what happens when it gets there|what happens at sunset|what happens when time runs out|what happens when watch gets there':
        '“I rule a *line*,” says the Auditor. “It’s only a line.” He has the ruler with him. He has left it in his pocket.',
      'will you be all right morwenna|will you be all right|will you be ok morwenna|are you all right morwenna':
        '“I’ve brought a *cushion*,” says Morwenna. “I’ve been bringing it for a hundred and sixty years.”',
      'is that sun or time|why is he grey|why is he going grey|is he fading':
        '“It’s the time,” says the Auditor, very low. “It isn’t supposed to *show*.”',
      'who do you hope it is|whose elbows wait for you|who is waiting for you morwenna|who waits for morwenna':
        '“There was a boy who sold *eels*,” says Morwenna. “He said that he’d wait till I’d finished. I said, I’ll only be a minute.”',
      'how does it feel from there|what is it like as passenger|how is it from there':
        '“So *that’s* where we were going,” says Morwenna. She has never before sat facing the way that the boat does.',
      'do i have to die|do i have to die to do this job|must i die for this job|do i die':
        '“No,” says Morwenna. “You’ve to be *home* by morning. It’s all that it ever was.”',
      'what would satisfy book|what does book need|what would satisfy ledger|what would close book':
        '“Somebody says it,” says the Auditor, “and somebody *hears*. It wants two signatures, really. It always has.”',
      'are you scared finn|are you scared|are you frightened finn': '“Only of her *not*,” says Finn.',
      'what happens to morwenna|where morwenna go|where you going':
        '“Over,” says Morwenna. “Like anybody. I’ve my *shoes* to see about.”',
      'how i row|can i row|how hard':
        '“You pull,” says Morwenna, “and then you let go. It’s the second bit that’s the job.”',
      'can she hear|can she see him|does she know':
        '“She’s only got to *look*,” says Finn. “She’s never looked this far down. It’s a long way, when you’re sad.”',
      'whose name is it|whose name is it on other side|who holding up your name|who is holding up your name|who is waiting for you|who will hold your name':
        '“I had a sister,” says Morwenna. “She couldn’t spell. I’ll know it by that.”',
      'what happens when sun gone|what happens when sun goes down|what happens at sunset|what if sun sets|what happens if we’re late':
        '“Then I add it up,” says the Auditor, “as it stands.” He looks at how it stands: one boat, one boy, and a woman on a bridge. He doesn’t seem to care for the sum.',
      'will i ever stop rowing|will i ever get to stop rowing|will i ever get to put oars down|when can i stop|do i row forever|how long do i have to do this|when do i stop':
        '“Somebody’ll lean on that rail,” says Morwenna, “four nights running, and never look at their watch. You’ll know. You’ll find that you’ve *moved over*.”',
      'can living hear dead|can living hear dead at sunset|can living people hear us|can she hear him|do living hear dead':
        '“They hear us all the *time*,” says Finn. “They think that it’s pipes.”',
      'why is finn fading|is finn fading|is he fading because of sun|is he fading|why is he grey|why finn grey|is he disappearing':
        '“I’m not *fading*,” says Finn. “It’s only that everything else is so orange.” He puts his hand behind his back. You can see it there.',
      'what if she jumps|will she jump|what if his mum falls|what if she falls in|is she going to jump':
        '“She *won’t*,” says Finn. “She’s got shopping.” But he has put out both his arms.',
      'what happens if i row in day|can i row in daylight|can we row by day|what happens to me if i row in day|can you row in sun':
        '“There’s nobody knows,” says Morwenna. “I’ve only ever had the *ends* of them.” She holds up a hand in all that red, and looks at the one side of it, and then at the other.',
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
      'who taught you|who before you|who last ferryman|who was ferryman before you|who ferryman before you|who had boat before you|who rowed before you':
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
      'why do you queue|why queue|why do you come down|why you get in boat|why do you keep coming|why do you come if you don’t get out':
        '“You get a *go*,” says Finn. “I like the going. It’s only the getting out that’s soppy.”',
      'is your mum alive|is your mum still alive|is your mum dead|did your mum die|is your mother alive':
        '“*Yes*,” says Finn. “She’s got a hip.” He seems to think of it as something that you have to save up for.',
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
