/*
 * Holds the written replies for one story as a single constant of plain data, with no logic of its
 * own. Each key packs several wordings of a question into one string, split by vertical bars, and
 * its value is the passage of prose that answers them. The replies sit in three groups: one for
 * the tale as a whole, one divided by scene and one divided by character. The same question can
 * therefore have a different reply in each place: “is it dying” has one answer under the tale and
 * another under the queue scene.
 */
import type { StoryAnswers } from '../../story';

/**
 * The key wordings are lower case, without articles or a closing question mark, so “What is the
 * star called?” stands as “what is star called”; new ones should follow that form. Apostrophes are
 * the curly kind in keys and replies alike, since a straight one would end the single-quoted
 * string. The type annotation makes the compiler check the nesting against StoryAnswers.
 * TypeScript also rejects a whole key repeated within one object, but not a single wording shared
 * by two longer keys, as “why that star” is under apricots, so search the group before adding one.
 */
export const smallSunAnswers: StoryAnswers = {
  tale: {
    'how many of you|how many on stairs|how many are on stairs|how many people|how many tenants|how long is queue':
      '“A hundred and nineteen,” says Oru. “We’d have rung first. We hadn’t a *coin*.”',
    'how did you find me|who told you i live here|who gave you my address|how did you get address|how did you know where i live':
      '“It was on the card,” says Oru. “*Everybody at Flat Three.* We were hoping that there’d be more of you.”',
    'are you alien|are you aliens|what are you|are you from space|are you martian':
      '“We’re from *upstairs*,” says Oru. “A good way up.”',
    'what is star called|what star called|what is name of star|why print name here':
      '“Print Name Here,” says Oru. “It was the only name on the deed. We thought it rather *stirring*.”',
    'how far is star|how far did you come|how far away':
      '“Thirty-eight light years,” says Oru, “and then the *stairs*.”',
    'what do you want me to do|what should i do|what do i do|how can i help':
      '“Come and have a look at it,” says Oru. “You needn’t *mend* it. It’s so nice when they have a look.”',
    'can i see star|where is your star|which star is it|which one is mine':
      '“Left of the chimney,” says Joss, much too quickly, “and up a bit.”',
    'how does star go cold|why is it cold|why did heating stop|what is wrong with heating':
      '“It’s like any boiler,” says Oru. “It wants somebody to be *in*.”',
    'is it really mine|do i really own star|do i own it|is certificate real|is it legal':
      '“It’s the only one in the book that was *given*,” says Oru. “You can’t get realer than that. There isn’t a column.”',
    'who was last landlord|who owned it before|who had it before me':
      '“Nobody,” says Oru. “We found that it came to the same thing as most of them. But one couldn’t *complain*.”',
    'why are you green|why so small|why are you so small': '“It’s a small sun,” says Oru. “One grows to *fit*.”',
    'why snow|is it always this cold|why is flat so cold|when did your boiler break':
      '“Three weeks on Friday,” says Joss. “I’ve been sleeping in my *bike helmet*.”',
    'who gave me star|who is present from|who signed card':
      '“Everybody,” says Joss. He looks round the kitchen, for some of them.',
    'is there food|is there coffee|is there tea|do you have biscuits':
      '“There’s half a packet of crackers,” says Joss. “I’ve worked it out. It’s a *corner* each.”',
    'when is sunrise|how long until sunrise|how much time|what time is it':
      '“It gets light at ten to eight,” says Joss. “I’ve never looked forward to anything *less*.”',
    'why own cups|why did you bring cups|why everybody cup':
      '“One doesn’t like to assume,” says Oru, “that people will have *enough*.”',
    'do you pay rent|how much is rent|where is rent|do they pay rent':
      '“A pebble each,” says Oru. “You put it out in summer, and it *remembers*.”',
    'will you hurt us|are you dangerous|do you have weapons|do you come in peace':
      '“We’ve come in *socks*,” says Oru. “We left our boots on the mat.”',
    'what happens at sunrise|what happens if nobody fixes it|what if we do nothing':
      '“Then it’s *abandoned*,” says Oru. “It’s only a word. It’s a word with a van.”',
    'can we call police|can we call landlord|who do we call|can we call engineer':
      '“I’ve been on hold since the second,” says Joss. “I can do the *harmonies*.”',
    'where are you from|where are you all from|where do you come from|where do they come from|where you all from':
      '“Left of the chimney,” says Oru, “and up a bit.” She points, without turning her head, as one points to one’s own front *door*.',
    'are there children|are there children in queue|are there children among them|are there any kids|are there babies':
      '“*Nine*,” says Oru. “They’re at the back, so as not to let in a draught.” Nine very small hats are held up over the crowd, and put down again.',
    'whose ticket|whose ticket is that|whose bus ticket|whose bus ticket is that in your pocket|whose coat is that':
      '“Hers, I suppose,” says Oru. “It’s a *return*. I’ve been so worried that she’s only had half of it.”',
    'is star real|star is real|is it real star|do stars have people|is this real':
      '“We’re standing on your *stairs*,” says Oru gently. “I do see that it might be the stairs that aren’t.”',
    'how long has it been cold|how long has heating been off|how long has your heating been off|when did it go cold|how long has it been off':
      '“Oh, not *long*,” says Oru. There’s an icicle on the end of her pencil. She breaks it off, and looks about for somewhere to put it.',
    'is anyone ill|is there anyone ill|do you need doctor|is anybody hurt|is anyone sick|does anyone need doctor':
      '“There’s Mr Dotted,” says Oru, “who has had to sit *down*. But I believe that he’s always done that.”',
    'what is broken|what exactly is broken|what is wrong|what is problem|what is matter with it':
      '“We wouldn’t say *broken*,” says Oru. She looks over her shoulder, and comes up closer. “It’s more that it has stopped joining *in*.”',
    'do you have appointment|did you make appointment|have you got appointment|did you book':
      '“We’ve one for *1986*,” says Oru. “They said that it would be between eight and one.”',
    'did joss know|did joss know they would come|did you know they would come|did you know about this|did joss know about this':
      '“I’d thought that there might be a *newsletter*,” says Joss. He has found the spoon, and is looking at himself in it, upside down.',
    'how did you get here|how did you all get here|did you come by bus|how did you all get here by bus|did you take bus':
      '“By the boiler cupboard,” says Oru. “A landlord has right of *access*. It works both ways. Nobody ever reads the back.”',
    'what was it like when it was warm|what did it look like|what did it look like when it was warm|what is it like there|what is your star like|what was it like':
      '“One could sit on *anything*,” says Oru. “One would lean on a wall, to do up a shoe, and that was Tuesday.” All round you people are looking at their shoes.',
    'how cold is it on star|how cold is it there|how cold is it up there|how cold is star':
      '“It’s *fresh*,” says Oru. “One’s soup gets a skin on it. The little ones have been *skating*.”',
    'what do you do up there|what do you all do up there all day|what do people do on star|what do you do on star|what do you all do':
      '“There’s the bandstand,” says Oru, “and then there’s the *rota* for the bandstand.” She thinks. “And one waved.”',
    'where is boiler on star|where do i find boiler on star|is there boiler on star|where is your boiler':
      '“It’s in the *middle*,” says Oru. “There’s a hatch. One always feels that one ought to knock.”',
    'what are four columns|what are columns|what was in other columns|what was in other three columns|which columns':
      '“There are four columns in the Register,” says Oru. “*Found*, *Taken*, *Bought* and *Given*. The last one’s got one line in it. It’s *you*.”',
    'how did you get my address':
      '“It was on the *deed*,” says Oru. “Flat Three, and then a drawing of a bell. It’s a very good likeness.”',
    'why cup': '“One oughtn’t to come with nothing in one’s *hands*,” says Oru.',
    'how does it work':
      '“There’s a hatch,” says Oru. “You bend down, and it goes *whoomph*. I’ve only ever seen it done by a cousin.”',
    'do you want to come in|would you like to come in':
      '“All of us?” says Oru. She looks back down the stairs. Somebody on the second landing has begun to *cry*.',
    'can i fix it|can i fix heating|can you fix it':
      '“You’re the *landlord*,” says Oru. It’s said with such trust that you have to look at the mug.',
    'did you know people lived there|did you know people live on it':
      '“I thought that it was a *dot*,” says Joss. “I picked one that nobody was using!”',
    'how many live there|how many people live there|how many tenants are there':
      '“A hundred and nineteen,” says Oru. “And a *goat*. She isn’t on the lease.”',
    'how old is star|how old is sun': '“Four thousand million,” says Oru. “It’s had one careful *owner*.”',
    'who is that behind you|who are they':
      '“That’s the queue,” says Oru. “They’ve been standing in it since *Thursday*. They’re very good at it.”',
    'is it dying|is sun dying': '“It’s only *low*,” says Oru. She has turned over a page that was quite all right.',
  },
  scenes: {
    opening: {
      'where is your planet|where is your star|where is your home|where do you live':
        '“Left of the chimney,” says Oru, “and up a bit. You can see it from your *bathroom*.” She has gone a slightly deeper green. “We weren’t looking in,” she says.',
      'have you got wrong person|wrong person|is this wrong address|are you sure it’s me':
        'Oru looks at her form, and at the number on your door, and at the mug. “*I own a star*,” she reads out. She’s too polite to say any more. So are the stairs.',
      'who are all these people|who are these people|who are they|who is in queue|who are people in queue':
        '“Your *tenants*,” says Oru. “That’s the baker, and the bandmaster, and both the Ims. I’m so sorry. We did think of sending only a few.”',
      'what’s on clipboard|what is on clipboard|what does clipboard say|what is written on clipboard':
        '*HEATING*, it says, and your address, and a long list of names with a tick by each. There are a hundred and nineteen ticks. The last is by her own, and she’s gone over it *twice*.',
      'what’s in cups|what is in cups|what’s in their cups|anything in cups':
        'Nothing. You can see that from here; they’re holding them the right way up, in case. A boy on the stairs has a little snow in his, and has been making it *last*.',
      'what’s wrong with heating|what is wrong with heating|what’s wrong with boiler|what is wrong with your heating':
        '“It’s a little *low*,” says Oru. “It was low on Thursday, and then it was lower. There’s ice on the bandstand.” She says it as one mentions a stain.',
    },
    queue: {
      'what’s matter|what is matter|what’s matter joss|what’s wrong joss|are you ok joss':
        '“I only wanted you to have one *nice* thing,” says Joss. He looks round at the bath, the sink and the wardrobe. “I didn’t think that it’d have *people* on.”',
      'why are you blushing|why are you red|why have you gone red|why are you embarrassed':
        '“It’s the *kettle*,” says Joss. It’s on the other side of the kitchen. It isn’t on.',
      'how long can they survive|how long can you survive|how long can they survive without heat|how long have they got':
        '“Till sunrise,” says Oru. “After that it isn’t so much the cold. It’s that there’s a *form*.”',
      'is your sun dying|is sun dying|is your sun going out|is your sun dead|is it dying':
        'Oru looks at the small ones, in the sink. “It’s *low*,” she says. She’s holding her key so hard that you can see what number it is.',
      'did you spend much on it|did you spend lot on it|was it expensive|how much did it cost':
        '“Nineteen ninety-nine,” says Joss. He says it as one gives a name to a policeman. “With the *mug*,” he says.',
      'who was it from|who was it really from|who gave it really|who is it from|who was star from|was it from you|is it from you':
        '“It said *everybody*,” says Joss. “On the card.” He counts the people who live here. It doesn’t take him long. He puts the kettle on, though it’s on.',
      'what are you not telling me|what aren’t you telling me|is there something|are you hiding something|what are you hiding|are you keeping something from me':
        '“Not on the *stairs*,” says Oru, hardly moving her lips. She looks at the small ones, in the sink. “It’s low,” says Oru, out loud. “I’ve said that it’s low.”',
      'why heating off|why is our heating off|why is heating off|why is your heating off|why is boiler off':
        '“It stopped on the second,” says Joss. “The new landlord bought the place on the *first*. I’ve tried to think that that’s just how it fell.”',
      'why does he never ring back|why does he not ring back|why doesn’t landlord ring back|why won’t he ring back':
        '“I get the music,” says Joss, “and then I get a lady who says that he’s *so* sorry. I don’t think that you can be as sorry as that, and have a spanner.”',
      'why does everybody touch radiator|why touch radiator|why do they touch radiator|why are they touching radiator':
        '“One *hopes*,” says Oru. “It’s what we do at home, in passing. It used to be for luck.” Another small green hand comes out of the queue, and pats it, and goes in again.',
      'is everybody all right|are they comfortable|is there room|where will they sit':
        '“They’re *thrilled*,” says Oru. “Four of them have never been in a sink.”',
      'who is your landlord|who owns this building|why not ring landlord|who do you pay rent to|who do we pay rent to|who is our landlord':
        '“Somebody new,” says Joss. “He wrote to say how *sorry* he was. That was before it broke.”',
      'why are they looking at me|why staring|why do they look at me':
        '“They’ve got your picture at home,” says Oru. “It’s the one off the card. It’s a *balloon*.”',
      'how did you get star for fiver|how much was star|how did you afford star|how much did it cost joss|how much did you pay':
        '“It was on *offer*,” says Joss. He puts the spoon away. He puts it away in the bread.',
      'did you leave homes open|did you all leave your homes open|did you lock your doors|did you leave door open|did you lock up':
        '“I locked up,” says Oru. “One does, when one goes away.” She moves a little, so that you can’t see her key. “It’s only *low*.”',
      'who is in sink|what is your name you in sink|who are you in sink|who is that in sink':
        '“Line,” says somebody in the sink. “*Dotted* Line. My brother’s in the bath.” There’s a small wave from the bath.',
      'why did nobody complain before|why not complain before|why didn’t you complain|did you write to anyone|why did you wait so long':
        '“There was a *letter*,” says Oru. “It began, *We’re so sorry*. It went through nine drafts, and we took out everything that might upset you. We did send it. It was the envelope.”',
      'who is in wardrobe|who is that in wardrobe|is family comfortable|is there somebody in wardrobe':
        'You look into the wardrobe. “Don’t mind us,” says somebody among your shirts. “It’s *lovely*. Have you got the whole of it to yourself?”',
      'who was landlord before me|who was landlord before|who landlord before':
        '“Nobody,” says Oru. “We found that it came to the same thing as most of them. But one couldn’t *complain*.”',
      'how old is little one|how old’s little one|how old is she':
        '“She’s *nine*,” says Oru. “She’ll be ten on Tuesday, and eleven on the Friday after.”',
      'does building have name on lease|who’s landlord’s landlord|what name on lease|who owns building':
        'Joss finds the lease. It’s in with the takeaway menus. There’s the old name; it’s been crossed out, very neatly, with a *beautiful* pen.',
      'does anyone here hate me|do you hate me|do they hate me':
        '“They’ve been *voting*,” says Oru. “It was a hundred and eighteen for the hat, and one for the other hat.”',
      'which shop|from which shop|where’s receipt|show me receipt':
        '“It was more of a *roof*,” says Joss. He shuts his mouth. “A firm,” says Joss. “A firm with a roof.”',
      'who’s coldest|who is coldest|who is coldest here':
        'Nobody is. They’re all quite definite about it. Then they all look, very kindly, at the one who’s *blue*, and was green when he came.',
      'who’s been waiting longest|who has waited longest|who is waiting longest':
        '“That’ll be *Joss*,” says Oru. She has been looking at the card that came with the star. “I mean, of the people in the kitchen.”',
      'what did you do up there|what work did you do|what did you do before':
        '“I lit the lamps,” says the one on your left. “I put them *out*,” says the one on your right. They’ve been married for sixty years. They hardly ever met.',
      'what was last landlord like|last landlord|what was your last landlord like':
        '“We never *had* one,” says Oru. “We’d only read about you.”',
      'did anyone count people|did you count everyone|did anybody count when they left':
        '“I did,” says Oru. “I looked under all the *beds*.” It’s a good deal, for people who have only come about a radiator.',
      'why is your face like that|why’s your face like that|what is wrong with your face':
        '“It’s only *cold*,” says Joss. It’s the one warm thing in the flat. One could do toast on it.',
    },
    pen: {
      'are you one who owns this building|do you own this building|do you own building|are you owner':
        '“Since the *first*,” says Mr Vint. He’s so sorry about it that he has brought the deeds.',
      'why is your pen warm|why is pen warm|why is pen so warm':
        '“There’s a bit of *July* in it,” says Mr Vint. “It was in somebody’s garden.” He likes to see people notice. They generally sign with both hands.',
      'what do you get out of it|what’s in it for you|why do you do it|why do you do this':
        '“They’re going to go out *anyhow*,” says Mr Vint. “I like to be there. I wasn’t told, you see, about mine. I was at school.”',
      'have you got home|do you have home|where do you live|where is your home':
        '“I have a great many *buildings*,” says Mr Vint. He puts two fingers in his waistcoat pocket. “One had a wall,” he says.',
      'why do you want star|why do you want my star|why do you want it|what do you want with star|why do you want sun':
        '“They’re worth nothing lit,” says Mr Vint. “One can’t get *near* them. But let one go out, and there’s the iron, and the hinges, and a hundred and nineteen doorknobs.”',
      'what will you do with it|what will you do with star|what would you do with it|what will you do with sun':
        '“Break it up,” says Mr Vint. “Quite small. I find that people mind less when it’s *small*.” All the cups have gone down.',
      'why did you switch off boiler|why did you turn off boiler|why did you turn off heating|why did you switch off heating|why turn off our heating':
        '“Warm people say that they’ll *think* about it,” says Mr Vint. “I’m so sorry. It’s nothing personal. I had nineteen buildings to choose from, and you had the mug.”',
      'what happens to people|what happens to them if i sign|what happens to people if i sign|what happens if i sign|what happens to tenants':
        '“If you do, they’re *contents*,” says Mr Vint, “and contents are cleared. If you don’t, it gets a little colder.” The door of the wardrobe closes, very softly, as far as it will go.',
      'what does contract say|what is in contract|what’s in contract|what does it say|what is in small print':
        '*The Landlord*, it says, *being cold*. Then there are nine pages. On the ninth it says *CONTENTS TO BE CLEARED*, and somebody has put a little pencil cross there, to show you where to *sign*.',
      'why doesn’t snow melt|why doesn’t snow melt on you|why does snow not melt|why is snow on you':
        '“I’ve never been warm,” says Mr Vint. “Not since I was *six*. One stops noticing, and so does the snow.”',
      'have you done this before|how many suns have you bought|how many have you bought|what happened to other suns|how many suns':
        '“Forty-one,” says Mr Vint. He touches the black keys, one after another, down to the last. That one he doesn’t touch. “Forty,” says Mr Vint. “One of them was *mine*.”',
      'did you turn off boiler|did you break heating|did you turn off heating|is it your fault|are you behind heating|are you behind this|is this your doing|did you do this':
        '“I never break anything,” says Mr Vint. “I only stop *mending* it.”',
      'why do you want it|what will you do with star|what happens to star|what do you do with them|what do you do with them after|what do you want with cold star|what do you do with suns':
        '“I shall have it broken up,” says Mr Vint. “It makes very good *railings*.”',
      'what happens to tenants|where will they go|what about people':
        '“*Contents*,” says Mr Vint. He does not look at the sink as he says it.',
      'how many suns do you own|how many stars do you have|how many have you bought|how many suns|how many suns have you got|how many suns have you got already|how many stars have you got':
        '“Two hundred and twelve,” says Mr Vint. “One would think that I’d be *warm*.”',
      'why doesn’t snow melt|why are you grey|are you cold':
        '“It’s a matter of upkeep,” says Mr Vint. “I never saw the *need*.”',
      'can he do that|is that legal|is it allowed':
        '“It’s all quite legal,” says Oru miserably. “That’s how one knows that he’s been *here*.”',
      'who is this man|who is he|who is that man|who is mr vint|who is that':
        '“He buys them when they’re cold,” says Oru. “He’s always very sorry. He was sorry about the one next door.”',
      'did you ever live anywhere warm|have you ever been warm|has he ever been warm|were you ever warm|did you live somewhere warm':
        '“Until a quarter past four,” says Mr Vint. He gives it quite exactly, as people do the time of a *train*. “It was a Tuesday.”',
      'who sold you building|how did you buy building|who owned building before|who sold you this building':
        '“A Mrs Abernethy,” says Mr Vint. “She’d had no heating since the autumn.” He shakes his head over it. “I was so very *sorry*.”',
      'do you have heart|do you have heart or is that rented too|have you got heart|are you heartless|where is your heart':
        '“I had it valued, once,” says Mr Vint. “I was told to hang *on* to it. It wasn’t a good time to sell.”',
      'why does snow not melt on him|why doesn’t it melt':
        'The little one from the wardrobe has been wondering, too. She breathes on his sleeve. A flake goes, just the one. Mr Vint looks at the place as if somebody had taken something out of his *pocket*.',
      'where do you live|is it warm where you live|where do you live yourself':
        '“I have *forty* addresses,” says Mr Vint. “I find that one only has to leave a coat.”',
      'do you own people|do you own us|own people too': '“Nobody owns *people*,” says Mr Vint. “One owns the doors.”',
      'what’s ticking|what’s ticking in your waistcoat|what is that ticking':
        '“It’s only *cooling*,” says Mr Vint. He has put his hand over it. “It has been, for some time.”',
      'what’s this word|what’s this word here|what does this word mean|what word is that':
        '“*Contents*,” says Mr Vint. In the bath somebody asks what that is. Somebody else tells him that it’s *them*.',
      'first of what|since first of what|boiler went off on second':
        '“One likes to see a place in its *natural* state,” says Mr Vint.',
      'what happens to tenants when you buy one':
        '“They’re always very *good* about it,” says Mr Vint. Oru has stopped writing.',
      'how did you get in|how did you get key': '“With the key,” says Mr Vint. “I do own the *door*.”',
      'how much would you pay|how much will you pay|what will you give me':
        '“What it’s worth cold,” says Mr Vint. “Less the *removal*.”',
    },
    apricots: {
      'why that star|why that one|why that star of all of them':
        '“I’d gone up to look for a *big* one,” says Joss. “That one was there every night. By the Thursday I’d begun to say hello.”',
      'is their sun dead|is sun dead|is sun out|is star dead|is it dead':
        '“It’s *out*,” says Oru. “It isn’t dead. It’s like a stove. It’s only that nobody’s got a match that they didn’t have to pay for.”',
      'how did you make seal|how did you make it|how did you make certificate|how did you do it':
        '“It’s the lid off the *apricot*,” says Joss, “and a red candle. I burnt my thumb. I told you that it was toast.”',
      'what does sun need|what’s sun need|what do you need to light it|what does it need':
        '“A light,” says Oru, “that was *given*. You’d think that there’d be a lot of them about.”',
      'why did you sign it from everybody|why from everybody|why did you say it was from everybody|why sign everybody':
        '“Because if it was from everybody, you could only be *pleased*,” says Joss. “If it was from me, you’d have had to say something.”',
      'is star mine|is star mine or not|is star mine then|is it mine|do i own star|is certificate worth anything|is certificate real':
        '“It’s the only one in the book that’s *anybody’s*,” says Oru. “The rest are just owned.” Mr Vint looks as if he’d have liked to find the flaw in that.',
      'what does line say|what does line in book say|what does line in register say|what is written in book':
        '“*Given*,” reads Oru. “*One small sun. By J. P., from the roof. To Print Name Here.* And then it says *with*, and there’s a blot.” Joss remembers the blot.',
      'why did sun go out|why did star go out|how did sun go out|how did it go out|who put sun out|who put it out':
        '“It was only *old*,” says Oru. “There’s a pilot light. It wants somebody to come by, now and then, and think of it.” She says it to her clipboard, so that it isn’t to you.',
      'what happens to them|what happens to them now|what happens to people now|where will they go':
        '“We can’t go home,” says Oru. “There’s no *home* on. And at sunrise it’s his.” In the bath they’ve begun, very quietly, to put their shoes back on, so as to be no trouble.',
      'what if nobody does anything|what happens if nobody does anything|what happens if i do nothing|what if we do nothing':
        '“The sun comes up,” says Mr Vint. “*Yours*, I mean. Theirs doesn’t; and I’ve a van downstairs.” He says it quite gently. It’s ten to six.',
      'what did you see|what did you see when you locked up|what was it like when it went out|what did it look like':
        '“It went red,” says Oru, “and then you could see the *hatch*. And then I could hear the bandstand ticking, as it cooled. I said goodnight to it. One feels such a fool.”',
      'did you know|did you all know|did tenants know|did you know it was out|did they know':
        '“We saw her breath,” says somebody in the sink. “She kept telling us that it was *mild*.” A hundred and eighteen people nod, and look anywhere but at her.',
      'why didn’t you tell me|why not tell me|why did you lie':
        '“I was going to,” says Joss. “Then you used the *mug*. You looked so pleased. I thought: in a minute.”',
      'who is it from|who card from|who was it really from|who was everybody|who was everybody then|who is everybody|from who then|from who':
        '“Me,” says Joss. It is a very small word, and he looks as if he had carried it up a great many stairs.',
      'why that star|why did you choose that one|why did you pick it':
        '“It was on its own,” says Joss. “And it was sort of leaning in. Like you do in *doorways*.”',
      'how did you keep it secret|why did you lie oru|why didn’t you tell them|how could you':
        '“Somebody asked me if it was bad,” says Oru. “He was *six*. I only meant to say it the once.”',
      'is it still mine|does certificate count|is it fake':
        '“It’s a real present,” says Oru. “It’s only a false *receipt*.”',
      'is there still somebody up there|is anyone still up there|did you leave anyone behind|is anybody left there|is anyone left up there':
        '“I was *last*,” says Oru. “I went round with a torch. I knocked at all of them; and then I said good night to the bandstand.”',
      'can sun freeze|do suns freeze|how does sun go out|how can sun go out|what happens when sun goes out':
        '“It goes *ping*,” says Oru, “like an oven. One thinks that it’s ready.”',
      'which roof|which roof was it|what roof was it|where was roof':
        '“*This* one,” says Joss. “You can hear your kettle from up there.” He seems to think that this is all that anybody would need to know about a roof.',
      'is it stealing|does it count as stealing|did you steal star|is that theft|is it stolen':
        '“There’s a column for *Taken*,” says Oru. “It’s very full. But they were all taken *from* somebody. He’s the only one who ever took it *to*.”',
      'is there any jam left|was there any jam left|any jam left|did you finish jam':
        '“There’s the *jar*,” says Joss. It’s on the window sill. It has a toothbrush in it, and that’s yours.',
      'what do they do on star that’s gone out|what do you do when star goes out|what do you do on star that’s gone out|what did you do when it went out':
        '“One goes next door,” says Oru, “to see if it’s only *you*. And then there are two of you on the step, with your hands out.”',
      'are they angry|are others going to be angry with her|will they be angry with her|are you all angry|are tenants angry with oru':
        'They are looking at their feet, in the bath and in the sink. Then somebody in the wardrobe says how cold she must have been, with all of that on her *own*; and it’s passed on.',
      'how long have you liked me|how long have you liked me then|when did you start liking me|since when do you like me|how long have you loved me':
        '“There was a *Wednesday*,” says Joss. “You’d a towel on your head. You said, *is that the good jam?*”',
      'why didn’t you say it was from you|why not say it was from you|why say everybody':
        '“I did,” says Joss. “I said it to the *kettle*.”',
      'who was last to leave|who was last person to leave|what time did it go out':
        '“Ten past four,” says Oru. “It was *bath* night. I told them that it was a cloud.”',
      'what are four columns|four columns what else|read me heads':
        '“*Found*,” reads Oru. “*Taken. Bought.*” She has to turn the book, to get the light on the last one. “*Given*,” reads Oru.',
      'have you told anybody|did you tell anybody before|have you told anybody before now':
        '“I told the *door*,” says Oru. “I said that I’d be back.”',
      'has anyone got lighter|has anybody got lighter|anyone got lighter':
        'There’s a great patting of coats. There’s a whistle, a bun, and half a comb. “We never *needed* one,” says somebody. “We’d got the sun.”',
      'did you know|did you all know|did people in bath know':
        'The people in the bath look at their cups. “One could see one’s *breath*,” says somebody at the tap end. “In July.”',
      'how long did you look|how long did you look joss|was it just one night':
        '“Four nights,” says Joss. “It was always *there*. I’d got to the point of saying hello.”',
      'can they ever go home|can you ever go home|will they go home':
        '“It’s got a hundred and nineteen *keys*,” says Oru. She has them all on her. That’s what the coat’s for.',
      'can it be sold|if it was never bought can it be sold|can you sell it':
        'Mr Vint opens his mouth. He has a great many answers, as a rule; they’re filed. “I should have to be *given* it,” says Mr Vint. He sounds like a man who has read the price on something, and it was a word.',
      'why apricots|why does it smell of apricots':
        '“It’s the *jam*,” says Joss. “I pressed the seal with the lid. I’d washed it. I’d nearly washed it.”',
      'when did sun go out|when did it go out':
        '“On Thursday,” says Oru. “At ten past four. We thought that it was a *cloud*.”',
    },
    pilot: {
      'what do i put on line|what do i put|what should i put on line|which name':
        '“It’s who it’s *for*,” says Oru. “That’s all that the line’s for. Nobody ever reads it out like that.” She has looked at everybody’s feet, and then at you.',
      'is there time|is there enough time|how much time do we have|how long do we have':
        'You look at the edge of the sky. There’s a thin gold line on it, as under a door. “About a *kettle*,” says Oru.',
      'why do they need name|why does it need name|why name|why do i need to write':
        '“It won’t burn for *nobody*,” says Oru. “Would you?”',
      'what would you do|what would you do oru':
        '“I’ve done it by myself since Thursday,” says Oru. “So I think that I’d ask for some *help*.” She holds out her clipboard, and there are a hundred and nineteen hands on it.',
      'are you scared|are you scared joss|are you afraid':
        '“I’ve only got the one *match*,” says Joss. “I’ve been scared since March. This is just the bit with the lighting.”',
      'whose star is it|whose is it|whose sun is it|who owns it|who does it belong to':
        '“It’s yours,” says Oru. “It says so. It’s whose you say it is *next* that the hatch wants to know.” She’s holding the pen for you, by the wrong end.',
      'what should i write|what do i write|what shall i write|what name should i write|whose name should go on line':
        '“I’m the Secretary,” says Oru. “I can’t *advise*.” She looks at the hundred and eighteen others, and then, very hard, at the card, where it says who the star was from.',
      'what happens if i write my name|what if i write my name|what if i put my name|what happens if i put my own name':
        '“Then it’ll light,” says Oru, “and it’ll be *yours*, and we’ll pay on the first of the month.” She does her best to make it sound nice. Mr Vint knows how it sounds.',
      'what happens if i do nothing|what if i do nothing|what if i don’t light it':
        '“Then it gets light over there,” says Mr Vint, “and this is *scrap*. I shouldn’t have to lift a finger.” He doesn’t look like somebody who has won something.',
      'what does joss want|what does joss want me to do|what do you want joss|what should i do joss|what would you do joss':
        '“I gave it to you so that you’d *have* something,” says Joss. “You can do what you like with it. That’s how you know that it’s a present.”',
      'will it work|will candle work|what if it fails|what if match goes out|what if it doesn’t work|what happens if it doesn’t work|what happens if match goes out':
        '“Then we’ll have seen it,” says Oru. “With *company*. I only ever saw it go out by myself.”',
      'do you mean it|can i trust you|is offer real|will you keep your word':
        '“I’ve written it down,” says Mr Vint. “I’ve read it through twice. There’s nothing on the *back*.” He sounds quite shaken.',
      'what should i do|what do you think|what would you do':
        '“It’s your star,” says Joss. “I’d have got you a *jumper*, if I’d known.”',
      'why is it so small|is this really star|is this it': '“It looks bigger when it’s *on*,” says Oru.',
      'what will you do with cinder|why do you want cinder':
        '“I have one already,” says Mr Vint. “I thought that they might like to be in the same *pocket*.”',
      'what happened to you|what did you lose|what did you lose vint|what happened to your sun|who did that to you':
        '“There was a man with a pen,” says Mr Vint. “He was really very *pleasant*. I’ve modelled myself on him.”',
      'is one match enough|is one match enough in this wind|will one match do|is match dry|will match last':
        '“It’s one more than we *had*,” says Oru. She has taken off her hat, and is holding it over the hatch.',
      'what was your sun called|what was your star called|what was name of your sun|did your sun have name':
        '“*Left a Bit*,” says Mr Vint. “It was what one said to people who were looking for it.”',
      'how big will it get|will we burn|how hot will it get|how hot will it get where we’re standing|where do we stand|will we melt|where do we stand so we don’t melt':
        '“One takes off one’s *cardigan*,” says Oru. She has never said it before to somebody who had come all this way, and she undoes a button, to show you.',
      'do you miss home|do you miss your sun|do you miss it|do you miss home mr vint':
        '“I know where it *is*,” says Mr Vint. Two of his fingers have gone to his waistcoat. “That’s more than most people can say.”',
      'which door is yours|which door is yours oru|which house is yours|where is your house|which is your door':
        '“Number one,” says Oru. “So that they could always find somebody to *tell*.” She hasn’t looked at it. There’s a milk bottle on the step, with its hat lifted by the frost.',
      'who lit it last time|who lit it before|who had job of lighting it|who had job of lighting it last time|who lit it first':
        '“It was on when I *came*,” says Oru. “I’m ashamed to say that none of us ever asked. One doesn’t, of a morning.”',
      'has anybody got second match|is there second match|do we have another match|is there another match|has anyone got match':
        '“It has to be the one that *came* with it,” says Oru. “It’s the same with keys.” Four people who had been feeling in their pockets stop, and look at yours.',
      'why did nobody help you|why did nobody help your lot|did nobody help you|why didn’t anybody help|did anyone help you':
        '“They’d have had to be *asked*,” says Mr Vint. “We didn’t like to be a bother.” Oru has looked up from her clipboard.',
      'what happens to our boiler|what happens to our own boiler|what about our boiler|what about our heating|will our heating come back':
        '“It’s on the *form*,” says Oru. “I put you down, while you were seeing to the tea. *Flat Three: two persons, cold.*”',
      'is there anything in lease about dancing|is dancing allowed|what does lease say about dancing|are we allowed to dance':
        '“Only that it mustn’t be done *alone*,” says Oru. She has given somebody her clipboard to hold.',
      'is this burnable|will certificate burn|can we burn certificate|burn certificate to light it|can i burn certificate':
        '“It doesn’t *burn*,” says Joss. “It’s the heavy paper. I did try. I was making it look old.” He shows you the corner. It looks, if anything, *younger*.',
      'who’s us|who is us mr vint|which sun did you live on|which sun was yours':
        '“It was called *Half Past Three*,” says Mr Vint. “It was always just about to be tea.”',
      'your name or mine|whose name|joss your name or mine':
        '“I had a *look* at yours on it,” says Joss. “I held it up to the window, and did it with my finger.”',
      'what’s offer worth if he owns boiler|does he own boiler|what is offer worth':
        '“He’d have to *mend* it,” says Oru. She reads it again. “It says warm,” she says. “It doesn’t say *what*.”',
      'who put it in cellophane|who put it in cake shop’s cellophane|where did candle come from':
        '“They come with the *suns*,” says Oru. “People will put them on cakes.”',
      'does it have to be person|can it say us|can we write us|does it have to be one person':
        '“There’s only the *line*,” says Oru. She measures it against her thumb. “It doesn’t say how small one may write.”',
      'who wants to stay here|who’d rather come home with me|who wants to come home':
        'Nobody likes to say. But you see them look; not at you, and not at Mr Vint. Each of them is looking at one black *door*.',
      'who lived here|who lives here': '“Number four’s the Tems,” says Oru. “That’s me. I’ve left the *step* swept.”',
      'what is behind that door|what is behind door':
        '“Stairs,” says Oru, “and then a *choir*. They can’t practise. Their breath’s in the way.”',
    },
  },
  cast: {
    oru: {
      'what you eat|are you hungry|have you eaten': '“Soup,” says Oru. “It’s chiefly an excuse for the *steam*.”',
      'what you miss|do you miss home': '“Putting washing out,” says Oru. “One just held it *up*.”',
      'are you married|have you boyfriend|do you have children':
        '“I was on the point of it,” says Oru. “Then there was an election for *Secretary*.”',
      'favourite|what you like':
        '“Any other business,” says Oru. “It’s the bit of the meeting where people say what they *came* for.”',
      'do you like me|do you trust me': '“You opened the door with a *hat* on,” says Oru. “I knew at once.”',
      'what is anthem|how does anthem go|sing anthem':
        '“*Print, print, print name here*,” sings Oru, very softly, “*on the line below*.” On the stairs they have all taken their hats off.',
    },
    joss: {
      'what did you do|what have you done|what did you do joss':
        '“I got you a *mug*,” says Joss. He has come as far as the door, in his blanket, and is looking at the stairs. “It’s possible that there were *terms*.”',
      'do you love me|are you in love|do you fancy me|do you like me':
        '“There’s a hundred and nineteen people *listening*,” says Joss. It is not a no. It is not within thirty-eight light years of a no.',
      'are you single|have you girlfriend|have you boyfriend':
        '“I’ve got a *flatmate*,” says Joss. He hears how that sounds. He leaves it.',
      'favourite|what you like': '“Ten past six,” says Joss. “It’s when your keys go in the *bowl*.”',
      'what you do|where you work|how is work':
        '“I copy things,” says Joss. “You’d be surprised what people leave under the lid. I had somebody’s *will* once. It was very sweet.”',
      'what is my name|why not write my name':
        '“It looked too good,” says Joss. “On the line. I got *frightened* of it.”',
      'have you eaten|are you hungry':
        '“I had your crusts,” says Joss. “I always have your crusts. I thought that you *knew*.”',
      'what do you do for living|what do you do for work|what is your job':
        '“I press the green *button*,” says Joss. “Double-sided’s extra.”',
      'why did you give me star|why star':
        '“You said that you’d never owned anything,” says Joss. He’s doing something to a spoon. “In March. You were *joking*.”',
    },
    vint: {
      'are you happy|are you lonely|have you friends': '“I have *holdings*,” says Mr Vint.',
      'what was it like|where you from|where you grow up':
        '“There was a wall,” says Mr Vint. “It faced *south*. On a sun everything does.”',
      'have you eaten|are you hungry|do you want tea|would you like tea':
        '“What do you charge?” says Mr Vint. You tell him. He holds the cup for a long time without drinking.',
      'favourite|what you like': '“Signatures,” says Mr Vint. “For a moment people are *thinking* of one.”',
      'why gloves|why do you wear gloves': '“So as not to leave any *warmth* on things,” says Mr Vint.',
    },
  },
};
