/*
 * Supplies canned replies to questions a player may type during a story about an ageing actress,
 * her prompter and a threatened theatre. It is pure data: one constant, checked against the
 * imported `StoryAnswers` type, with no functions and no state. Replies sit at three levels:
 * general ones for the whole tale, ones tied to a single scene, and ones tied to a single
 * character. Within each level a key packs several wordings of one question, separated by `|`, and
 * its value is the one reply they share. The import is type-only, so it is erased on compilation
 * and adds no runtime dependency.
 */
import type { StoryAnswers } from '../../story';

export const lastSeasonAnswers: StoryAnswers = {
  tale: {
    'how long has it been going on|how long has she been forgetting|when did it start|how long has she been ill|how long has it been|how long has it been like this':
      '“Since the autumn,” says June. “It was only *props*, at first.”',
    'is her hand still|what did her hand do|is hand still now|is it still now':
      'It’s quite still, all but the little finger. The little finger is going through the lines by *itself*.',
    'how much rent|what is rent|how much does it cost':
      '“I’ve stopped *opening* them,” says Cassius. “I can tell by the window in the envelope.”',
    'who doctor|which doctor|has she seen doctor':
      '“A Dr Bell,” says Cassius. “She signed his *prescription*. He was so pleased that he forgot to take it back.”',
    'are you ok|what wrong|are you all right': '“I had it in my *hand*,” says Vivian. She looks at the hand.',
    'do you know who i am|do you know me|remember me': '“You’re where the *words* come from,” says Vivian.',
    'what next line|what is line|what does she say next':
      '*Blow, winds, and crack your cheeks.* It is on your finger. It has been on your finger for eleven seconds.',
    'what king|which part|who does she play': '“*Lear*, darling,” says Vivian. “The one with the *weather*.”',
    'who is cassius|who is in wings|who is her son|where is cassius|where is her son|is cassius watching':
      'That is Cassius, in the wings. His lips are moving. He knows it all. He has never once been *asked*.',
    'want to stop|should we stop|stop play':
      '“It’s a *play*, darling,” says Vivian. “It stops when they put their coats on.”',
    'what if she can’t remember|what happens if she forgets|what if she forgets':
      '“Then one says something else,” says Vivian, “and one says it *beautifully*.”',
    'why is she looking at me|why look at me|why me': '“You’ve got such a *readable* face,” says Vivian.',
    'who in audience|who is watching|who out there':
      '“The front row’s all *nephews*,” says Vivian, shading her eyes. “Somebody’s nephews.”',
    'anyone else on stage|who else on stage|is she alone':
      'There is a storm, done by two men and a sheet of tin. They have both stopped to look.',
    'how long has she been acting|how long she acted|how long you been acting':
      '“Fifty-one years,” says Vivian. “I was *carried on*, darling. I was a baby in a fire.”',
    'are you ok|are you all right|is vivian ok':
      '“I’m in marvellous voice,” says Vivian. She is holding on to the edge of the table.',
    'how long play|when does it end|how long left': '“Two hours ten,” says June. “Two twelve, with the *thinking*.”',
    'should i call doctor|should we stop play|is there doctor':
      '“I’ve had my thumb on that curtain since March,” says June.',
    'can audience hear|can they hear me|did they hear':
      'Four hundred people have heard, and every one of them thinks that it was meant.',
    'is she acting|is this part of play|was that acting':
      '“She’s *always* acting,” says June’s voice. “It’s how you can tell when she isn’t.”',
    'does she remember me|does she know me|did she forget me':
      'She is looking at you with the greatest courtesy, as one looks at somebody whose name is going to come.',
    'what do i say|what line|what is next line|what is her line':
      '*Blow, winds, and crack your cheeks.* You have had it in your mouth for six weeks, like a sweet.',
    'how old vivian|how old is she': '“Thirty-nine,” says June’s voice, in the dark. “It’s in her contract.”',
    'what play|which play|what are we playing':
      '*Lear*. It is on the posters, on the bucket, and on the inside of her glove.',
    'how many people|how big audience|how full': 'Four hundred, and one coat. The coat has been there since Thursday.',
    'how long she forget|when did it start|how long has she been like this|since when|how long has this been|how long has this been going on|how long has it been going on|when did it start going wrong':
      '“Since March,” says June. “She called the storm *darling*. I thought that it was a choice.”',
    'does anyone know|who knows|does cassius know': '“You,” says June. “Me. The cat.”',
    'should we tell|should i tell him|should we stop': '“I’d want to be told,” says June. “I’d *hate* whoever did it.”',
    'is she ill|what is wrong with her|is it dementia|is she losing her memory|is she losing it|is it her memory|does she forget|has she got alzheimers|alzheimers|is she senile|has she got dementia':
      '“There’s a word for it,” says June. “She’d want to know who wrote it.”',
    'how long theatre open|how old theatre|when built':
      'A hundred and eleven years. It says so over the door, with the second *1* hanging by its nail.',
    'what next|what scene next|what comes next': '“Heath,” says June. “Thunder. More thunder. Then she’s *lovely*.”',
    'what happens when theatre closes|when does it close|how long till it closes':
      '“Six weeks,” says June. “After that there’s a *gym*.”',
    'who left glove|whose glove|who sits there':
      '“He used to come every night,” says June. “Now it’s just the glove. I let it in on his ticket.”',
    'how long have i been prompter|how long have i been her prompter|how long have i been your prompter|how long have i worked here|when did i start here':
      '“Since the *spring*,” says June’s voice. “You came about the box office. She heard you ask for the toilet, and said that she wanted *that* one.”',
    'has it happened before|has this happened before|did this happen before|is it first time':
      '“On a Tuesday, in March,” says June’s voice. “She said *good night* to the thunder. I brought the lights down as if we’d meant to.”',
    'what does she do|what does she do at home|what does she do when it happens at home|what happens at home|who looks after her at home|does it happen at home':
      '“At home? She goes on with the *kettle*,” says June. “It’s all business. You’d have to be very close to see that there isn’t a scene.”',
    'is she scared|is she frightened|is she afraid':
      '“Look at the hem,” says June, in your ear. You look at it. It’s red, and it’s velvet, and it’s going like a leaf. Nothing above the knee has moved at all.',
    'what was last line she got right|what was last line|which line did she get right|what did she say before':
      '“‘*O fool, I shall go mad*,’” says June. She has her finger under it. “She got that perfectly.”',
    'are there understudies|is there understudy|who is understudy|can somebody else go on':
      '“There’s a Mrs Pell,” says June. “She’s been ready since 1988. She’s *seventy-nine*.”',
    'what is my job|what does prompter do':
      'You sit under the stage with a torch and the book, and know what comes next. Lately you’re the only one who *does*.',
    'what should i do|what do i do|what do we do':
      '“Give her the line again,” says June in your ear, “and don’t let her hear that you’re *frightened*.”',
    'why has she stopped|why did she stop|what happened to her':
      '“She’s dropped a line,” says June. “She’s had it for fifty years. It was only a matter of *where*.”',
    'what is theatre called|what is this theatre called':
      '“The *Marlowe*,” says June in your ear. “She’s holding it up. It’s got her name on.”',
    'were you ever married|did you ever marry|were you married': '“Four times,” says Vivian. “Twice at *matinées*.”',
  },
  scenes: {
    opening: {
      'don’t you know me|do you know me|do you know who i am':
        '“I know your *voice*,” says Vivian. It’s a whisper, and it goes to the back of the gallery.',
      'she has forgotten her line|has she forgotten her line|did she forget her line':
        '“Give it to her *again*,” says June, in your ear. “Not louder. *Nearer*.”',
      'who else knows|does anybody else know|who knows about her':
        '“Only us,” says June, in your ear. “And *she* does, on a good day.”',
      'does her son know|does cassius know|does her family know':
        '“He’s in the wings, crying,” says June, in your ear. “He thinks that it’s the best thing she’s ever *done*.”',
    },
    pause: {
      'you don’t want to know|don’t you want to know|do you want to know truth':
        '“I want to know that it was *on purpose*,” says Cassius.',
      'what happens if she can’t go on|what happens to theatre|what will happen to theatre|what if she can’t go on':
        '“Then the bank gets the roof,” says Cassius, “and puts forty-one flats under it. But she *can*. You saw her!”',
      'what is she singing|what word is missing|which word is missing|which song|what song':
        'It’s *The Boy I Love Is Up in the Gallery*. She has all of it but *boy*.',
      'what happens if i tell him|what if i tell him|what if i tell you':
        '“Tell me *what?*” says Cassius. Half of him has stopped smiling.',
      'does june know|what does june know': '“June knows *everything!*” says Cassius, and laughs. June doesn’t.',
      'what happens tomorrow night|what happens tomorrow|what about tomorrow':
        '“She does it again!” says Cassius. “The *pause!* I’ve told the papers.”',
      'what was she like at breakfast|how was she at breakfast|how was she this morning':
        '“She buttered my *toast*,” says Cassius. He waits, to see whether that’s all right. “I’m fifty-one,” says Cassius. “She’d cut it into soldiers.”',
      'when did you last have supper with her|when did you last eat with her|when did you last see your mother':
        '“*With* her?” says Cassius. “I’ve *paid* for a good many.”',
      'why me|why ask me|why did you ask me|why not ask her':
        '“Because you’d know,” says Cassius. “And in twenty years you’ve never told me a *thing*.”',
      'what are you scared of|are you scared of theatre or her|what frightens you':
        '“That it’s the same *roof*,” says Cassius.',
      'who do you talk to|who do you talk to when you’re worried|who do you tell': '“The *bank*,” says Cassius.',
      'who asking|who are you|are you her husband|are you critic|is she your wife|is she your wife or sister|is she your sister|are you married to her|is she your mum':
        '“I’m the *son*,” says Cassius. “I do the programmes.”',
      'what did critics say|critics say|good reviews|what do papers say|what papers say|what do reviews say|what do critics say|what did reviews say':
        '“‘She seemed truly lost,’” says Cassius. He has it by heart already. “‘*Truly lost*.’ They gave it five stars.”',
      'who owns theatre|how much debt|is theatre in trouble':
        '“The bank’s got the roof,” says Cassius. “I’ve still got the *stairs*.”',
      'can i have drink|is that for me|what champagne':
        '“It’s *ginger ale*,” says Cassius. “Since the spring. She thinks that she’s had two.”',
      'has this happened before|did this happen before':
        '“She called me *Edwin*, at Christmas,” says Cassius. “That was her brother. I was wearing his *scarf*.”',
      'why think it was on purpose|why on purpose|was it on purpose|did she do it deliberately|was it deliberate|did she mean it|did she mean to':
        '“Because it was so *good*,” says Cassius. “It has to have been. One can’t be as good as that by— one *can’t*.”',
      'was it on purpose|did she forget|did she mean it': '“Was it?” says Cassius. He is holding on to both glasses.',
      'how long have you been pretending|how long have you been pretending not to see|how long have you known|when did you know':
        '“There was a *boiled egg*,” says Cassius. “In the spring. She asked it how it had slept.” He turns one of the glasses round. “I thought that it was a bit.”',
      'what would you do if it wasn’t|what if it wasn’t on purpose|what if it wasn’t|what would you do if she was ill':
        '“I’d have to *know* it,” says Cassius. “Every day. At breakfast.” He drinks some of the left one. “I’m not really a morning person.”',
      'has she forgotten your name|has she forgotten your name yet|does she know your name|does she know who you are|did she forget your name':
        '“She calls me *darling*,” says Cassius. “She always has. It’s a very good system. One would never—” He looks down into the glass. “One would never find out,” says Cassius.',
      'how many nights left|how many nights are left in run|how many shows left|how long is run|when does run end':
        '“Thirty-six,” says Cassius, “and the matinées.” He has them on the wall, in chalk, as one does it in a prison. He puts a line through tonight, and then rubs it out, and leaves it.',
      'which glass|which glass is mine|which is mine|is one for me':
        '“The *full* one,” says Cassius. He looks at them both, and pours a bit of his into yours.',
      'did you see her eyes|did you see her face|did you look at her|what did her face look like|did you see her look':
        '“I had the *house* to count,” says Cassius. He always has the house to count, just there. He could tell you to a coat who was in, on every night that he didn’t look.',
      'have you noticed anything at home|noticed anything|have you noticed anything odd|anything strange at home|is she different at home':
        '“There’s *marmalade*,” says Cassius, “in the piano.” He gives you a hopeful look. “She never did care for that piano.”',
      'how much would you lose|how much would you lose if she stopped|what would you lose|what if she stopped|what if she retired|what happens if she stops':
        '“The roof,” says Cassius. “The bar. The name over the door.” He’s counting on his fingers, round the stem of the glass. He gets to the thumb. “*Mum*,” says Cassius.',
      'is there doctor you trust|is there doctor you trust in theatre business|do you know doctor|do you have good doctor':
        '“There’s the one in *Uncle Vanya*,” says Cassius. “He’s awfully nice. He’s on at the Garrick until June.”',
      'why did you never go on stage yourself|why have you never gone on stage|did you want to act|ever wanted to act|why never act':
        '“I was a tree,” says Cassius. “I was *sick*.”',
      'when did you last talk to her|when did you last talk properly|do you two talk|when did you last speak to your mother':
        '“We talk all *day*,” says Cassius. “We talk about the ices.” He thinks back, and goes on thinking. “I had measles,” he says.',
      'did you know about your mother|do you know your mother is ill|do you know she forgets':
        '“She’s never forgotten a thing in her life,” says Cassius, rather fast. “She’s forgotten my *birthday*. That’s not the same.”',
      'what are you drinking|what is in glass':
        '“Whisky,” says Cassius. It’s cold tea. It has been poured with great *care*.',
      'why are you crying|are you crying':
        '“I thought that we’d *lost* her,” says Cassius. “It turns out that she was only being a genius.”',
    },
    fool: {
      'do you know you’re forgetting things|do you know you forget|you’re forgetting things':
        '“I know *that* I forget, darling,” says Vivian. “It’s like knowing that one snores.”',
      'why do you want fool|why does she want fool|why fool':
        '“So that I can hear you, darling,” says Vivian, “without looking *down*.”',
      'what does card say|what do cards say|what is on cards':
        'There are little cards round the glass. *Your son is Cassius. You take two sugars. It is all right.*',
      'who will prompt us|who will prompt|who’ll be in box|who will be prompter':
        '“*You* will, darling,” says Vivian. “You’ll only be doing it in a hat.”',
      'what if i can’t act|what if i’m bad|what if i am terrible':
        '“Then they’ll think that you’re *marvellous*,” says Vivian. “Nobody has ever seen a fool who wasn’t acting.”',
      'is it for me or for you|who are you doing this for|is it for me':
        '“It’s for the *play*, darling,” says Vivian. She has done up the same button twice.',
      'shall we have signal|should we have signal|what is our signal|can we have signal':
        '“Cough,” says Vivian. “Everybody *else* does.”',
      'was that in shakespeare|is that in shakespeare|is that in play': '“It is *now*,” says Vivian.',
      'which bit are you scared of|which one’s first|which bits are you scared of|what scares you most':
        '“The *beginning*,” says Vivian. “It’s got so very near to the middle.”',
      'is that what you liked about me|why did you choose me|what did you like about me|why me':
        '“I liked your *breathing*,” says Vivian. “One always knew that there was a floor.”',
      'what did shakespeare say|what does shakespeare say':
        '“He said, *leave him in a little longer*,” says Vivian, “and then he *forgot* him. It’s nobody’s fault, darling.”',
      'how many bells': '“Nine,” says Vivian. “One always loses one in the *storm*.”',
      'what if you forget|what if you forget line':
        '“Then you’ll be so *rude* to me,” says Vivian, “and I shall know just where I am.”',
      'why do i need bells|can i take bells off|are bells loud': '“Only when you *lie*, darling,” says Vivian.',
      'what do i have to wear|what do i wear|what costume':
        '“Bells, darling,” says Vivian. “So that I’ll know where you *are*.”',
      'what does fool do|who is fool|what do i do as fool':
        '“He stays,” says Vivian. “Everybody else in that play has somewhere to *be*.”',
      'can i act|what if i forget|what if i get it wrong':
        '“Then we shall both be wrong,” says Vivian, “and they’ll call it a *reading*.”',
      'who was your first prompter|who was first prompter you ever had|who prompted you before me|who was prompter before me':
        '“*Mother*,” says Vivian. “She’d do it in the car. I’d say, may I have a bun? And a voice would say, *might*.”',
      'when did you first notice|when did you notice|when did you know you were ill|when did it start for you':
        '“I lost a *fork*,” says Vivian. “It was in my hand. I knew quite well that it was for peas. I stood there, and I thought: well, it’ll be something with an *f*.”',
      'does cassius know why|does cassius know why you want this|does cassius know about fool|does he know why|does june know about this plan|does june know plan':
        '“June has sewn on a *spare* bell,” says Vivian, “and never said a word. Cassius thinks that I’m being *experimental*. He’s put it on the poster.”',
      'what happens to fool in end|what happens to fool|does fool die|does fool leave|does it say in play that he leaves':
        '“‘*And I’ll go to bed at noon*,’” says Vivian. “That’s the last that one has of him. Nobody says where he went. I always look for him, darling, all through the fourth act.”',
      'do i get paid extra|do i get paid extra for bells|do i get more money|do i get paid for this|is there more money':
        '“There’s a *ham*,” says Vivian. “It goes with the part.”',
      'will you know who i am tomorrow|will you know me tomorrow|will you remember me tomorrow|will you remember this tomorrow':
        '“I’ll know that there’s *somebody*,” says Vivian. She gives your cap a flick, so that it rings. “And I’ll hear where they’ve got to.”',
      'who tells fool who he is|who tells fool who he is then|who does fool have|who looks after fool':
        'Vivian has a pin in her mouth. She takes it out. “Nobody’s ever *asked* that,” she says. “Sixty years I’ve been in this play.” She writes it on her wrist, under the arrow: *ASK HIM*.',
      'was it your idea|was fool your idea|whose idea was this|did someone tell you to retire|did anyone tell you to retire':
        '“*Several*,” says Vivian. “One brought a brochure. It had a duck on it.” She jabs a pin through the place where the duck would be.',
      'what is your favourite line|what’s your favourite line in it|which line do you like best|favourite line':
        '“‘*Pray you, undo this button*,’” says Vivian. “He’s lost the lot: the crown, the girls, his wits. And he says *thank you, sir*. I’ve never once got through it dry.”',
      'what is my first line|what do i say first|do i have lines|how many lines does fool have':
        '“You come on and offer somebody your *hat*,” says Vivian. “It’s all there, really. One could go home.”',
      'do i have to go on stage|must i go on stage':
        '“You needn’t *act*, darling,” says Vivian. “Only be there, and be right. I’ll do the being looked at.”',
    },
    juliet: {
      'why does she say juliet’s line|why juliet|why is she saying juliet|why juliet’s line|why is she doing romeo and juliet|why romeo and juliet|why is she in wrong play|does she think she’s young again|does she think she’s young|is she young again':
        '“She’s gone back to the first one,” says June, in your ear. “It was 1958. It’s where she keeps the *good* lines.”',
      'what do i answer|what do i say|what should i say|what do i do':
        '“You could be Romeo,” says June, in your ear. “Or you could ring your bells. I can light *either*.”',
      'what happens if i say nothing|what if i say nothing|what if i don’t answer':
        '“Then there’s a girl on a balcony,” says June, “and nobody *under* it.”',
      'what happens if she goes on|what if she goes on|what if she goes on with juliet':
        '“Then she marries you,” says June, “and it ends badly. It’s a very *short* engagement.”',
      'what does june do|what is june doing':
        '“Standing by,” says June. She has the storm under one hand, and the moon under the other.',
      'is it only new ones that go|does she remember old ones|is it only new lines that go|why does she remember that':
        '“It goes from the *top*,” says June, very low, from the wings. “Like jam.”',
      'are you happy|are you happy vivian|is she happy': '“I’m *fourteen*,” says Vivian. “It’s agony.”',
      'where did she play juliet|which night did she play juliet|was it in this theatre|is there poster|when did she play juliet':
        '“Here,” says June. “There’s a poster of it, in the gents. Somebody’s given her a moustache. She *signed* it.”',
      'did anybody notice|did anyone notice|did audience notice|did anybody out there notice':
        '“Row C,” says June. “He’s brought the *text*. He’s going through it like a man who has lost his dog.”',
      'how old is she now|how old she':
        'Seventy-two, by the programme. Fourteen, by the way that she is holding the *rail*.',
      'is she happy': 'She is fourteen. It is a balcony. There is somebody under it.',
      'who was her romeo|who romeo|who was romeo':
        '“Douglas,” says Vivian. “He ate *onions*. I’ve never been so in love.”',
      'anyone else hearing|does anyone notice|does audience know':
        'Four hundred people have leaned forward by an inch. It is the sort of thing that one hears.',
      'what is line|which line|what does romeo say|what do i say|which line did she say|what line did she say|which line was it|what did she say':
        '*O, wilt thou leave me so unsatisfied?* It is in your mouth before you have looked for it.',
      'does she know|where is she|who does she think i am':
        'She is on a balcony. It is warm there. You can see it on her.',
      'how old was she when she played juliet|how old when she played juliet|how many times did she play juliet|when did she play juliet':
        'She was fourteen for the first, and fifty-four for the last. It’s there on the stairs, in eleven frames. The Romeos get *younger*.',
      'is audience crying|are they crying|is anybody crying|is cassius crying|are people crying':
        'You can’t see. But all down the stalls there are small white things, coming up and going down again, like a field with *rabbits*.',
      'what does she see|what does she see when she looks at me|who does she see|what does she see in me':
        'It’s something about nineteen, by the angle of her chin. It has good legs, and hasn’t learned yet that the gate creaks.',
      'does audience mind|do audience mind|is audience confused|do they understand|does anybody mind':
        'They’ve come to see a king go mad in the rain. Nobody seems to think that this is any *other* play.',
      'was she in love with him|was she in love with romeo for real|did she love her romeo|was she in love with that romeo|did she love douglas':
        '“He had a *wife*, in Goole,” says June’s voice, in your ear. “She told me that on Monday. On Tuesday she told me that she’d been the wife.”',
      'has she ever looked at me like that|has she ever looked at you like that|did she ever look at me like that|has she looked at anyone like that':
        '“There’s a photograph,” says June’s voice. “It’s her looking at a *baby*. He’s in a hat box, with his eyes shut, and he’s missed it.”',
      'can i get her back|can i get her back without hurting her|how do i get her back|can i bring her back|will it hurt her':
        '“She always comes for a *laugh*,” says June’s voice, very soft. “Or you can go up and get her. I’ve lights for both.”',
      'do i know rest of it|do i know rest|do i know romeo’s lines|do i know lines|do i know what comes next':
        'You have all of it. You had it from under the floor, the wrong way up, as people have the words to next door’s *wireless*.',
      'what year is it for her|what year does she think it is|ask her what year it is|what year is she in':
        '“It’s *June*,” says Vivian, leaning out over nothing at all. “Can’t you smell the limes?” In the wings June has looked up.',
    },
    buyer: {
      'what does he want with theatre|why does he want theatre|what will he do with theatre|what do you want with theatre':
        '“Forty-one flats, and a gym,” says the buyer. It had sounded so much better in the *car*.',
      'what happens if he buys it|what happens to vivian if it’s sold|what happens to vivian|what if he buys it':
        '“There’d be a flat in it for *her*,” says the buyer. “On the ground floor.” He looks up at the wire. “No,” says the buyer.',
      'would you really pay|will you really pay|are you serious about roof|will you pay for roof':
        '“I’ve paid more for a *lift*,” says the buyer.',
      'does she know there’s buyer|does vivian know|who told her|does she know about buyer':
        '“She’s sent him down a *biscuit*,” says June.',
      'does she stay|if he buys it does she stay|would vivian stay|can she stay':
        '“She goes with the *building*,” says the buyer. “She’s in the survey. I’d thought that it was a boiler.”',
      'did you tell your gran|did you tell your gran she was best bit|did you thank your gran':
        '“I said that it was the *pirates*,” says the buyer, and has to have another napkin.',
      'does it leak|is it true it leaks|does it leak on row f': '“Only when it *rains*,” says Cassius.',
      'what did gran say|who is your gran|where is gran':
        '“She said, *don’t look at the wire*,” says the buyer. “I never *did*.”',
      'what did she look like|what was it like|what she look like flying':
        '“Like she’d *left something on the roof*,” says the buyer, “and it was no trouble.”',
      'why tape measure|why you have tape measure|what measure':
        '“Flats,” says the buyer. He blows his nose on the end of it. “It was going to be *flats*.”',
      'how much roof|how much does roof cost|what does roof cost':
        '“Forty thousand,” says Cassius. “I know it by heart. I *sing* it.”',
      'why crying|why is he crying|why are you crying':
        '“She came over my *head*,” says the buyer. “I was six. She dropped a bit of glitter on me. I wouldn’t let them wash it.”',
      'will he buy|will you mend roof|will he save':
        '“I only came to *measure*,” says the buyer. He has let go of the end of the tape. It has gone up into the dark.',
      'do you want to meet|would you like to meet|want to meet peter pan|want to meet vivian':
        '“Is she *here*?” says the buyer. He is wiping his shoes on the backs of his trousers.',
      'what did your gran think|what did your gran think of it|did your gran like it|what did gran say about it':
        '“She said, *sit up, you’re missing it*,” says the buyer. “I’ve thought about that a good deal, in meetings.”',
      'what were you going to build|what were you going to build here|what are you going to build|what was it going to be|is it going to be flats':
        '“Forty-one flats, and a gym,” says the buyer. He looks at the stage, as if somebody had just shown him where the treadmills go.',
      'how old were you|how old were you then|how old were you when you came|when did you come here':
        '“*Six*,” says the buyer. “And I was six all the way home on the bus. I was seven in the morning. I’ve never forgiven it.”',
      'does wire still work|is wire still safe|is wire safe|will wire hold|can wire hold him':
        '“It’d hold a *piano*,” says June. “It has. That was a long Christmas.”',
      'is your gran still about|is your gran alive|is your gran still alive|where is your gran now|is gran dead':
        '“She’s *ninety-one*,” says the buyer. “She’s in Torquay.” This seems to make it a good deal worse.',
      'what was your gran called|what is your gran called|what is gran’s name|what was gran’s name':
        '“*Ivy*,” says the buyer. He hears it go up into the roof, and waits for it to come down. “She had a hat with a *bird* on. They made her take it off.”',
      'do you want to fly|want to fly|would you like to fly|fancy flying|do you want go on wire':
        '“I’ve got a *lunch*,” says the buyer. He has taken his keys out of his pocket, and his change, and his telephone, and laid them along the front of the box, in order of weight.',
      'why is he angry|why is he angry about it|why are you angry|why so angry|what are you angry about':
        '“Because I’d got it all *costed*,” says the buyer. “I’d done the car park. And there she was.”',
      'did you clap for tinkerbell|did you clap|do you believe in fairies|did you clap for fairies|did you believe':
        '“I clapped so hard that I was *sick*,” says the buyer. “In Gran’s hat.” He sticks out his jaw. “She lived, didn’t she?”',
      'how bad is roof|how bad is it|how big is hole|how long will roof last|is roof dangerous':
        '“It’s mostly *pigeon*,” says June. “I shouldn’t sneeze.”',
      'when were you last in theatre|when was last time you were in theatre|do you go to theatre|when did you last see play':
        '“That *was* it,” says the buyer. “I never went again. I thought, well, they’d only walk about.”',
      'would vivian fly again|would vivian fly again if we asked|would she fly again|can vivian still fly|could she still fly':
        '“She’s asked me every Christmas,” says June. “I say that it’s the *insurance*. She’s got the tights on, under the Lear.”',
      'would you keep it open|would you really keep it open|will you keep it open|would you keep theatre':
        '“I don’t *keep* things,” says the buyer. “I’ve a reputation.” He has the ticket in his top pocket, where he had a handkerchief, and he’s patting it flat.',
      'what have you got|how much have you got|how much you got|how much money do you have|are you rich':
        '“On me?” says the buyer. He looks. It’s a tape measure, a toffee and a *bank*.',
    },
    last: {
      'do you know your own name|do you know your name|know your own name':
        '“It’s on the *poster*,” says Vivian. “I went down to look. They’ve spelt it beautifully.”',
      'what happens if she doesn’t go on|what if she doesn’t go on|what if she can’t go on':
        '“Then I send them home,” says June’s voice. “I’ve had my hand on the switch for an hour. It’s gone to *sleep*.”',
      'what happens if she forgets everything|what if she forgets everything|what if she forgets':
        '“Then she’ll want somebody there who *hasn’t*,” says June’s voice.',
      'what happens to theatre now|what happens to theatre|is theatre saved|what will happen to theatre':
        '“There’s a man on the roof with a hammer,” says June’s voice. “I’ve asked him to do it in the *applause*.”',
      'does she know her son|does she know cassius|does she remember cassius|does she know he’s her son':
        'He has been in once. “How *kind*,” she said. “Are you with the company?” He said that he was. He has gone out, to have another go.',
      'how long until curtain|how long until we start|how long have we got':
        '“Ten minutes,” says June’s voice. “I could make it *eleven*.”',
      'what does it feel like|what does it feel like in there':
        '“It’s a very nice *room*,” says Vivian. “It’s only that somebody keeps coming in for the chairs.”',
      'which one is prettier|which one’s prettier|which of us is prettier':
        '“The one with the *bells*,” says Vivian. “But I’ve the bones.” She looks from the one to the other, and puts up a hand, to see which of them does it.',
      'do you remember|do you remember me|do you remember first day|do you remember any of it':
        '“I remember being *cross*,” says Vivian. “I can’t see with whom. They were very nice about it.”',
      'what day is it|what year is it|what time is it':
        '“It’s the last night,” says Vivian. “It always is. That’s what makes one *do* it.”',
      'can she go on|should she go on': '“Ten minutes,” says June’s voice. It has never been so careful with a number.',
      'are cards yours|what is written on cards|what do cards say|what do little cards say|what’s written on cards|what do they say':
        '*Left shoe first. June is the kind one. You had soup.* And the last, in the corner, by itself: *There is somebody under the stage. You love them.*',
      'what cats|which cats|what about cats|where are cats':
        '“*Those*,” says Vivian. The wardrobe door has come open by a paw. There are five of them asleep in the armour. “I’m told that we’re *related*,” she says.',
      'do you remember first time you stood on stage|first time on stage|do you remember your first time|do you remember your first night|remember first time':
        '“There was a *dog*,” says Vivian. “In the front row. He’d come with a bishop. I said my line, and he put up one ear.” She puts up a hand, by the crown, to show you which.',
      'can you hear them|can you hear them out there|can you hear audience|do you hear them':
        'She holds up a finger. It’s like the sea, in the next street. “They’ve *come*,” says Vivian. “And they don’t even know what’s going to happen.” She says it like somebody who has found some friends.',
      'how much time till curtain|how long till curtain|how much time do we have|how long do we have|when do we go on|how long until we start':
        '“Ten minutes, Miss Marlowe,” says June’s voice. It said so some time ago. By the clock in the corridor it has been ten minutes for *nine*.',
      'who do you think i am|who am i to you|who do you say i am|do you know who i am':
        '“You’re the one who *knows*,” says Vivian. She has hold of one of your bells. “I don’t mind not, darling. But I do like to be sitting next to it.”',
      'is she happy tonight|is she happy|are you happy|are you happy tonight':
        '“I’ve a *crown* on,” says Vivian, “and there’s somebody here.” She looks to see what else there might have been.',
      'does she want to go on|do you want to go on|do you want to do this|do you want to act tonight|are you ready to go on':
        '“Listen to my *feet*,” says Vivian. Under the dressing table they’re walking up and down, quite slowly, like an old man on a heath.',
      'do you remember flying|do you remember peter pan|remember flying|remember being peter pan':
        '“One thinks of something *nice*,” says Vivian, “and a man called Stan lets go of a sandbag.” Her heels have come up off the floor.',
      'where is cassius|should cassius be here|should cassius be here for this|where is your son tonight|is cassius coming':
        'He’s outside, on the stairs. You can see his shoes, under the door. He has brought her some flowers, and is learning what to *say*.',
    },
  },
  cast: {
    vivian: {
      'how long you act|how long you stage|how long you here':
        '“Since I was four,” says Vivian. “I was a cygnet. I *bit* somebody.”',
      'what day is it|what year is it|do you know what day':
        '“It’s a *performance* day, darling,” says Vivian. She is looking at your face to see if it was right.',
      'what is my name|do you know my name|who am i':
        'She turns back the edge of her glove, and reads. “There,” says Vivian. “What a lovely thing to be *called*.”',
      'have you eaten|are you hungry|what you eat|what did you eat': '“Soup,” says Vivian. “There’s a card about it.”',
      'favourite part|favourite|what you like best':
        '“The one that I haven’t done,” says Vivian. “There’s always one. One keeps it, like a *biscuit*.”',
      'are you scared|what you scared of|are you afraid|are you frightened|have you ever been frightened on stage|do you get frightened':
        '“Of the *quiet* bit,” says Vivian, “before they decide.”',
      'who taught you|how you learn': '“My mother,” says Vivian. “She stood at the back, and said *what?*”',
      'do you love your son|do you love cassius|what think of cassius':
        '“He was born in an interval,” says Vivian. “I’ve been trying to give him the *second half*.”',
      'have you taken pills|tablets|did you take medicine|see doctor|want doctor':
        '“I’ve a little box with the days on,” says Vivian. “I’ve had Wednesday. I may have had it *twice*.”',
      'what you miss|do you miss': '“Nouns,” says Vivian.',
      'do you want to rest|are you tired|should you rest':
        '“I’ll rest when they stop *clapping*, darling,” says Vivian.',
    },
    cassius: {
      'how much debt|how much you owe|who you owe': '“All of row A,” says Cassius. “Some of B.”',
      'why you never act|why not on stage|did you ever act': '“I was a tree,” says Cassius. “I was *sick*.”',
      'have you eaten|are you hungry|did you eat': '“Ice cream,” says Cassius. “It was the interval.”',
      'where father|who your father':
        '“Second spear carrier,” says Cassius. “He’s on the right, in the photograph. There’s a *spear* in front of him.”',
      'do you love her|do you love your mother|do you know she ill':
        '“She’s my *mum*,” says Cassius. He seems to have walked into it in the dark.',
      'what you do all day|what your job': '“I answer the telephone,” says Cassius, “and say that I’m *out*.”',
    },
    june: {
      'how long you here|how long you work': '“Six years,” says June. “I came to mend a plug.”',
      'have you eaten|are you hungry': '“Humbug,” says June.',
      'do you sleep|did you sleep': '“Act three,” says June. “Standing *up*.”',
      'do you love her|do you like vivian|why you stay':
        '“She learned my name eleven times,” says June. “She was pleased, *every time*.”',
    },
  },
};
