/*
 * Holds the written replies for one story as plain data, with no functions and no state. Each key
 * packs several wordings of one question, separated by a pipe, and its value is the single reply
 * they share. Replies sit at three levels: tale for the story at large, scenes for one named
 * scene, and cast for one named character. Splitting the keys, matching a question and choosing
 * between levels are left to whatever reads the object. The import is type-only, so it is erased
 * on compiling and loading this data pulls in no other module at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * The same wording may recur at several levels with different replies, so moving an entry changes
 * what it means: "where is diamond" gives the Alcazar under tale, Sabine’s shoe under vault and
 * her rattling left foot under last. Likewise "have you eaten|are you hungry" gets an olive from
 * sabine and a sandwich from pip. The compiler rejects a repeated key only when the whole string
 * is identical within one block, so a wording shared by two longer keys goes unreported.
 * Apostrophes are typographic in keys and replies alike; a straight one would end the
 * single-quoted string, and it is a different character when compared.
 */
export const velvetKnivesAnswers: StoryAnswers = {
  tale: {
    'i think it’s pip|is it pip|pip is traitor': '“*Me?*” says Pip. He has gone the colour of the cards.',
    'why pip sweating|why pip nervous|what wrong with pip|why are you sweating|why you nervous':
      '“It’s a *wool* shirt,” says Pip. Everybody looks at the shirt. It is cotton.',
    'whose club|whose place|who owns this place': '“Mine,” says Sabine. “Until the bank opens.”',
    'why would anyone sell us|why sell us|why betray us':
      '“Money,” says Sabine. “Or love. It’s so dull when it’s money.”',
    'who is who|introduce me|who is everybody|who are they':
      '“Pip does the locks,” says Sabine. “Dominic does the *smile*. You do whatever it is that you do, darling. I’ve never liked to ask.”',
    'is pip ok|why did pip laugh late|why is pip nervous':
      '“It’s past his *bedtime*,” says Sabine. She has moved the ashtray away from his sleeve.',
    'who took photo|who sent photo|where photo': '“Somebody who was standing very near my gin,” says Sabine.',
    'why are you smoking|are you nervous|is your hand shaking':
      '“My hand’s like a rock,” says Sabine. It is. It is only the ash that has grown so long.',
    'what do i do|what is my part|what is my job':
      '“You go down the rope,” says Sabine. “The rest of us are *holding* it.”',
    'can we cancel|why not cancel|why not just cancel friday|why don’t we cancel|can we call it off|should we stop':
      '“We could,” says Sabine. “Then I’d only know that it was one of *four*.”',
    'what are other cards|what cards|what did others get':
      '“A queen, a knave and the two of clubs,” says Sabine. “I dealt them *fairly*. I always do, the second time.”',
    'is this about money|is it about money|is it money':
      '“It’s *never* about the money, darling,” says Sabine. “That’s how one knows that it’s somebody one loves.”',
    'what are we stealing|what is target|what do we steal|what is widow’s tear':
      '“The Widow’s Tear,” says Sabine. “It’s a diamond, and it’s very well named.”',
    'how much is diamond worth|how much is it worth|how much money|what is my share':
      '“Eleven million,” says Sabine. “In four. Or in three, and a *funeral*.”',
    'who owns diamond|whose diamond|who are we robbing':
      '“A man who bought it from a man who *found* it,” says Sabine, “on my finger.”',
    'where is it|where is diamond|where is vault|where casino':
      '“The Alcazar,” says Sabine. “Forty floors down from the roof, and one floor up from *hell*.”',
    'when is job|when do we do it|what day is job':
      '“Friday,” says Sabine. “Nine minutes. Wear something that you can be *seen* in.”',
    'why joker|what does joker mean|why did i get joker':
      '“It means that you can be anything,” says Sabine. “I dealt it to you on purpose.”',
    'how do you know there is traitor|how do you know someone will sell us|how do you know somebody will sell us|who told you|how do you know|who told you traitor':
      '“Somebody sent me a photograph,” says Sabine. “Of *this table*. We’re all laughing.”',
    'how long crew together|how long have we known each other':
      '“Six years,” says Sabine. “It’s longer than any of my *marriages*.”',
    'who is fifth|why five glasses|who was fifth glass':
      '“There’s always one for the house, darling,” says Sabine. She does not look at the mirror.',
    'what happens to traitor|what will you do to traitor':
      '“I shall be *civil*,” says Sabine. Nobody at the table breathes.',
    'where are we|what is this place|whose flat':
      '“It’s over a dancing school,” says Sabine. “If you hear a shot, it’s generally a *tango*.”',
    'who picked cards|who picked these cards|who dealt cards|did you pick cards|did you choose cards':
      '“They were off the top, darling,” says Sabine. “It’s only that I’d decided what *went* there.”',
    'does traitor know|does traitor know it’s them|do they know they’re traitor|does traitor know yet':
      '“Not *yet*,” says Sabine. “On a Monday it’s only an idea that one has in the bath.”',
    'which opera|which opera is it|what opera|what is on at opera|what opera is playing':
      '“*Tosca*,” says Sabine. “Everybody’s betrayed, and she goes off the roof. One does like to come out *humming*.”',
    'who chose friday|why friday|who picked friday|whose idea was friday':
      '“It’s *Carmen* on the Saturday,” says Sabine. “I’m not coming out through a bullfight in *this*.”',
    'what is on your shoe|what’s that on your shoe|what is that on your shoe dominic|what is on dominic’s shoe':
      '“It’s *sawdust*,” says Dominic. He puts that shoe behind the other one. “I was at a—” He looks at the ceiling. “Circus,” says Dominic.',
    'do i get bigger cut|do i get bigger share|can i have bigger cut|can i have more money|do i get extra':
      '“You get the seat by the *window*,” says Sabine. Nobody has said anything about a window. You all think about that, and she lights the wrong end of a cigarette.',
    'did you choose them':
      '“I shuffled seven times, darling,” says Sabine. “It’s astonishing what one can’t *help* noticing.”',
    'which shoes':
      '“For Dominic, heels,” says Sabine. “For you, something I can *run* in. For Pip I haven’t got a pair.”',
    'who is singing|when is it loud':
      '“A very large soprano,” says Sabine. “She jumps off a wall at ten to eleven. People *clap*. One could drop a safe.”',
    'do you think it’s me|is it me you suspect':
      '“I’ve thought it of you for a whole cigarette,” says Sabine. “I gave everybody *one*.”',
    'why still do it|why do it if you know|why not just cancel|why do you still want to do it':
      '“Because if we stay at home, darling,” says Sabine, “I shall never know which three of you I was *right* about.”',
    'what does each of us get|what do we each get':
      '“A quarter,” says Sabine. Three people look into their glasses, and do the same sum, and one of them *minds* the answer.',
    'who was in room|who was in room last night': '“Us,” says Dominic. “The four of us, and the *ice*.”',
    'does it hurt that one of us will betray you|must hurt that one will betray you':
      '“It’s only one of you,” says Sabine. “I keep telling myself how *good* that is. It’s three quarters.”',
    'why did you laugh late|why laugh late':
      '“I was counting the *cards*,” says Pip. “There’s four. I thought there’d be three, and a door.”',
    'who gave you idea that one of us would betray you|how do you know one of us will sell us|who told you':
      '“A photograph,” says Sabine. “It came under the door. It was a very good one of *me*.”',
    'who is your contact|who is inside man':
      '“A cloakroom girl,” says Sabine. “She has never once looked at a *coat*.”',
    'what is in it for me|what do i get|what is my share':
      '“A quarter,” says Sabine. She looks along the four of you. “I do hope that it stays a *quarter*.”',
    'why opera|why through opera': '“Nobody looks at a woman who leaves in the *second act*,” says Sabine.',
  },
  scenes: {
    opening: {
      'why do you think one of us is traitor|why think traitor|what makes you think there is traitor':
        '“Somebody took our photograph,” says Sabine. “From *inside* this room. I hadn’t asked anybody else.”',
      'it’s dominic|is it dominic|is dominic traitor':
        '“It *would* be, wouldn’t it?” says Dominic. He drinks. “That’s what’s wrong with it.”',
      'who is traitor|who is going to sell us|which one of us|who will betray us|who is it|which of them is rat|who is rat|who is mole|who is snitch|who is spy':
        '“If I knew that, I’d have dealt three,” says Sabine. “I only know that it’s somebody with a *key* to this room.”',
      'what happens on friday|what is plan|what do we do on friday':
        '“We go in at nine,” says Sabine, “and by nine minutes past we’re rich, or it’s very *quiet*.”',
      'who do they sell us to|who would buy us|who are they selling us to|sell us to who':
        '“There’s an inspector,” says Sabine, “with a bad knee, and a very good *memory*.”',
    },
    mirror: {
      'where was pip|where is pip on photo|where is pip':
        '“At the end of the table,” says Dominic. “He’s laughing. Look. He’s the only one who’s laughing *at* it.”',
      'who put camera there|who put it there|who put camera|who did this':
        '“Somebody who could get *in* there,” says Dominic. “I couldn’t. I’ve had lunch.”',
      'how did they get in|how did he get in|how did somebody get in':
        '“By the door,” says Dominic. “There’s not a mark on that lock. *I’d* have left one.”',
      'who gave her mirror|where did mirror come from|whose mirror is it':
        '“It came with the flat,” says Dominic, “and the flat came with a *discount*. One ought to have asked.”',
      'what happens if i tell others|what if i tell others|what happens if i tell them':
        '“Then one of them knows that you know,” says Dominic. “I’d wear *flat* shoes.”',
      'what happens if i do nothing|what happens if we do nothing|what if we leave it':
        '“Then it gets us from the left until Friday,” says Dominic. He turns his head.',
      'who else have they got|who else pictures':
        '“There’s one of Pip, *smiling*,” says Dominic. “I’d no idea that he had so many teeth.”',
      'who were you kissing|who are you kissing|who is that with you':
        '“A *notary*,” says Dominic. “It was business. It started as business.”',
      'how long has mirror been there|how long mirror|how long has it been there|how long it been there':
        '“Since the *spring*,” says Dominic. “I’ve been doing my hair in it.”',
      'why mirror there|why hang mirror there|who put mirror|who hung mirror|who hung it there|who hung it|who put it there|who put it up':
        '“It came with the flat,” says Sabine. “I was told that it was *lucky*. I never asked for whom.”',
      'who is watching|who is behind camera|who behind mirror|who has been spying on us|who is spying|who spied on us':
        '“Somebody who likes us from the *left*,” says Dominic.',
      'is it her|was it her|is it sabine|so it’s sabine|was it sabine|did sabine do it|so is it sabine':
        '“If it’s her,” says Dominic, “then she’s been taking pictures of the back of her own *neck*.” He thinks about it. “It’s a very good neck,” he says.',
      'why would she spy on herself|why would she spy on us|why would sabine spy|why spy on own people|why would she spy on her own people':
        '“She’s been married three times,” says Dominic. “One gets into the way of wanting a second *opinion*.”',
      'did you know about it|did you know about mirror|did you know about it dominic|did you know it was there':
        '“I knew that it was *kind*,” says Dominic. “I’d put it down to the glass.”',
      'who is in photo|who is in picture|who is in picture with me|who is in it|who is that in picture':
        '“You, me, Sabine, and the top of a cap,” says Dominic. “And *that’s* the back of a waiter. We’ve never had a waiter.”',
      'is there someone on other side|is anyone behind mirror|is there somebody behind it|is someone there|is there anyone behind it':
        '“I’ve a sort of feeling of being *liked*,” says Dominic. He turns up his profile by a degree or two. He can’t help it.',
      'which of you is prettier|who is prettier|which is prettier when caught|who is prettier when caught':
        '“I am,” says Dominic. “*She’s* never been caught.” He seems to hear it.',
      'does mirror open|does it open|can mirror open|does mirror come off|is mirror door':
        '“Only from the *other* side,” says Dominic. He runs a nail down the edge of it. “I’d have used brass.”',
      'who else knows|who else knows about it|who else knows about mirror|does anybody else know':
        '“There’s you,” says Dominic, “and me.” He looks over your shoulder. “And, one supposes, *it*.”',
      'when was last time sabine wasn’t behind bar|when was sabine away|when was sabine last out|when is bar empty':
        '“*Tuesday*,” says Dominic. “She had a fitting. She was gone for hours; and she came home with nothing but a limp.”',
      'is it|was it': '“*Is* it, darling?” says Sabine. She asks it as though she would really rather like to be told.',
      'could pip fit behind there|could pip fit|would pip fit behind mirror|is there room behind it':
        '“Pip could fit behind the *wallpaper*,” says Dominic. He’d meant it as a joke. He looks at the wallpaper.',
      'does she love us|is she scared of us|does she love us or is she scared':
        '“She’s had the locks changed,” says Dominic, “and cut us each a *key*.”',
      'how much do you owe|how much you owe|what do you owe':
        '“Ten,” says Dominic. You ask, ten what? “That’s what I said,” says Dominic, “when he *told* me.”',
      'you’d tell me wouldn’t you|you would tell me|would you tell me':
        '“I’d tell you first,” says Dominic. It’s a moment before he looks as if he wished that he had put it some *other* way.',
      'is there secret toilet|secret toilet|secret room':
        '“There’s a door behind the gin,” says Dominic. “It’s where Sabine keeps the *other* gin.”',
      'when was it taken|when was photo taken|what time photo':
        '“Ten past four,” says Dominic. “It’s on the clock. *Tuesday*. It’s the cheese.”',
      'where was sabine at ten past four|where was sabine|where was sabine then':
        '“Next to me,” says Dominic. He turns the picture round. She’s next to him. She’s looking at the one chair where there isn’t *anybody*.',
      'why were you there|why you there dominic': '“I was *invited*,” says Dominic. “So were you. You had the cheese.”',
    },
    alley: {
      'is dom selling us out|is dominic selling us|is he selling us out|is he selling us':
        'It looks like it. It looks so *exactly* like it that you begin to wonder. In six years you’ve never seen him look like what he was doing.',
      'what does man say|what are they saying|what do they say|what is he saying':
        'You get one word in four. *Friday*, you get; and *boy*; and *school*. Then a tram goes by, and takes the rest.',
      'what does he want|what does man want|what does man with dog want':
        'He holds up nine fingers. Then he points at the ground. It isn’t money that he’s *asking* for.',
      'what happens if he doesn’t pay|what happens if he says no|what if he doesn’t pay':
        'There’s a photograph. The man has only let him see the *corner* of it. It seems to have been enough.',
      'what happens on thursday|why thursday|what is thursday':
        'It’s the day on which his telephone rings. You’ve seen it light up. *THURSDAY*, it says, whatever day it is.',
      'who is in picture|who is in photo|who is on photo|whose picture':
        'You’re too far off to see. It’s somebody in a *cap*.',
      'why do you owe him money|why does he owe him money|how did he get into debt':
        '“There was a horse,” says Dominic. “And then there was the *next* horse.”',
      'what is dog called|what dog called|dog name': '“*Interest*,” says Dominic.',
      'what did he say|who is man|what did man want|what did man say|what did man say to him|what did he say to him':
        '“He asked after Pip,” says Dominic. “By the *surname*. Pip hasn’t got one.”',
      'how much does he owe|how much you owe|do you owe him money|does he owe him money|how much do you need|what does dominic owe|what does dominic owe and to who|how much does he need':
        '“Ten thousand,” says Dominic. “It was four, in the spring. It’s been *eating*.”',
      'why church|why church first|why did he go to church first|why did he go to church':
        'He’s a man who owes. He began with the one who doesn’t send anybody *round*.',
      'what breed is dog|what kind of dog|what sort of dog is it|is that police dog':
        'It’s the kind that one sees on cushions. There’s a tartan coat on it, and a little brass plate on its collar. The plate says *MONTHLY*.',
      'what is in envelope|what’s in envelope|how much is in envelope|how much is in that envelope|is it money in envelope':
        'It’s too thin for money. It’s as thick as one *photograph*.',
      'is he threatening you|is he threatening dominic|is he threatening him|is it threat|is dominic in danger':
        'The man is smiling, and so is Dominic. It’s only that one of the two has been getting *smaller*.',
      'have they got someone he loves|they’ve got someone he loves|do they have somebody he loves|who do they have':
        'You have seen him shake his head at knives. He only ever stops like that for something that comes up to about his *elbow*.',
      'would he do it for money|would he sell us|is he selling us|did he sell us|would he do it for money or because he’s scared|why would he do it':
        'You’d have said that he wouldn’t. But then you’d have said that there was nothing one could tell him, in four words, that would make him stop shaking his *head*.',
      'what did you just tell my friend|what did you tell him': '“A *time*,” says the man. The dog looks at its wrist.',
      'is he ok he looked ill|does he look ill|is dominic ill|he looked ill':
        'He’s the colour of the veal. He’s holding his hat so that one doesn’t see it from the *street*.',
      'was it name|was it a name|what four words|how many words':
        'It was short, and it had a *p* in it. The man had to put his lips together.',
      'is that stamp|is it stamp or seal|what is on envelope|is there seal':
        'There’s no stamp on it, and no name. There’s a bit of red wax, with a *paw* in it.',
      'did he take it|did he take envelope|did dominic take it|where did envelope go':
        'Now it’s in the man’s hand, and now it isn’t in anybody’s. They both keep patting their *own* pockets.',
      'did he want me to see|did he want me to see this|does he know i’m here|did he know i followed':
        'He stopped twice on the way here, to tie a shoe. They’re *slip-ons*.',
      'who have they got|have they got your mother|is it your mother':
        '“My mother’s in Eastbourne,” says Dominic. “They sent a man. She’s got him doing the *hedge*.”',
      'how was your day|how was your day dominic|what did you do today':
        '“Quiet,” says Dominic. There’s sawdust on his shoes, and candle wax on his *cuff*.',
      'who is man with dog|who was that man|who is that man':
        '“He collects,” says Dominic. “The dog’s called *Interest*.”',
      'why didn’t you tell us|why didn’t you say':
        '“You’d have helped,” says Dominic. “I’d have had to be *grateful*. In these shoes.”',
    },
    roof: {
      'can i trust you with rope|can i trust you|can i trust all of you':
        '“No,” says Sabine in your ear. “But you can *lean* on us, darling. It’s quite a different thing.”',
      'will you drop me|one of you will drop me|are you going to drop me|what if you drop me':
        '“One of us *may*,” says Sabine in your ear. “That’s why there are three of us, darling. It takes two to drop you.”',
      'what happens if rope breaks|is rope safe|what if rope breaks|will rope hold':
        '“You’re tied to the *chimney* as well, darling,” says Sabine in your ear. “I’m fond of you all. I’m not *sentimental*.”',
      'what is in your pocket|what have you got in your pocket|what is dominic hiding':
        '“A telephone,” says Dominic. “I’ve switched it *off*.” It’s the first time that you have seen him do that.',
      'where are guards|what about guards':
        '“Running towards a small fire,” says Sabine. “Pip did it with a *toaster*.”',
      'how high|how far down|how high is it': '“Forty storeys,” says Sabine. “You’ll only notice the *first*.”',
      'who let go|is anybody hurt|who is holding rope|who has end of rope|who has got end of rope|who is holding end|who’s got end of rope|who has rope':
        '“All of us, darling,” says Sabine in your ear. “It’s only that one of us is holding it *beautifully*.”',
      'who is crying|who crying': '“It’s the *wind*,” says Pip’s voice, quite thick.',
      'why are you smiling|why are you all smiling|why is everyone smiling|why smiling':
        '“You’re *heavy*, darling,” says Sabine in your ear. “One either smiles or one lets go.”',
      'are your hands cold|are your hands cold pip|do your hands hurt|are your hands ok':
        '“They’re *fine*,” says Pip in your ear. “I’ve got your gloves on.” You look at your hands. He’s quite right.',
      'how long have we got|how much time do we have|how long do we have|how long left|how much time left':
        '“Eight minutes and a *bit*,” says Sabine in your ear. “You’ve been looking at us, darling.”',
      'is there second rope|is there another rope|is there spare rope|why only one rope|how many ropes':
        '“There’s the one that’s tied to *us*,” says Dominic in your ear. There is a pause. “Who tied that?” says Dominic.',
      'what happens if one lets go|what if one of you lets go|what if someone lets go|what if you let go|what happens if you let go':
        '“Then it’s two to one,” says Sabine in your ear. “I’ve always found that that’s *enough*.”',
      'can you see police|can you see any police|can you see any police down there|are there police down there|is anyone down there':
        '“Only the ones that we’ve *invited*,” says Sabine in your ear. Nobody laughs. Somebody does, a bit late.',
      'who thought of evening dress|why evening dress|why are we dressed up|why are we wearing this':
        '“We’re coming out across a *stage*, darling,” says Sabine in your ear. “I won’t be seen dead in overalls. One has to think of that, too.”',
      'what is below me|what is under me|what is down there|what’s below':
        '“Thirty restaurants, a dentist, and a *doorman*,” says Sabine in your ear. “Do try for the restaurants.”',
      'did anyone bring cushion|is there net|is there safety net|is there cushion|do we have net':
        '“There’s one in the *vault*,” says Sabine in your ear. “It’s rather small, and it has a diamond on.” There’s a sort of cough on the line.',
      'how heavy am i|how heavy am i in velvet|am i too heavy|am i heavy|do i weigh too much':
        '“You’re eleven stone four,” says Pip in your ear. “With your watch *off*.”',
      'what happens in minute ten|what happens after nine minutes|what happens at ten minutes|what if it takes ten minutes':
        '“I’ve never been in one,” says Sabine in your ear. “I sent a *man*, once.”',
      'which of you is holding on|who is holding with both hands|who’s holding on':
        '“*Me*,” say three people, and the rope drops by an inch, while they show you.',
      'if one lets go do two hold|if one lets go|will two hold me|can two hold me':
        '“Two can hold you,” says Sabine. “I’ve done the sum for *each* of you, darling.”',
      'what do i weigh|how much do i weigh':
        '“Less than the piano,” says Dominic’s voice, “and more than you told *Pip*.”',
      'who decided that|who decided who holds end|why does dominic hold end':
        '“We tossed for it,” says Dominic. “It was Pip’s *coin*.”',
      'why did you go white|why are you white|why did pip go white':
        '“It’s only the *height*,” says Pip. He’s slept on ledges since he was six.',
      'tell me something nice|say something nice|something nice in ear':
        '“You’re the only one who ever waters the *plant*,” says Sabine, in your ear. The rope gives a sort of hiccup.',
      'does anybody mind|does anyone mind|anybody mind': '“I’d mind if you *hadn’t*,” says Sabine.',
      'what’s dress for|what is dress for|who’s going to see me':
        '“For the way *out*, darling,” says Sabine. “One can’t cross a stage in overalls.”',
      'who smiles with eyes|who else smiles with mouth|who else does':
        'You look at the eyes. There’s one pair that’s smiling. There’s one that’s crying. There’s one that is only *counting*.',
      'is opera on third act|is opera on|can you hear opera|why can’t i hear opera':
        '“They’ve gone up late,” says Sabine. “The tenor’s been *kissed* by somebody.” Nobody on the rope asks by whom.',
      'how many seconds has guard|how long has guard|how long till guard':
        '“Ninety, and he blows his nose at *forty*,” says Sabine.',
    },
    vault: {
      'where has stone gone|where is stone|where is widow’s tear|where did it go':
        '“In my *shoe*, darling,” says Sabine in your ear. “I’ve been limping since Tuesday. Not one of you *asked*.”',
      'why did you take it|why did you take diamond|why did you test me|why test us|why did you do it|did you take diamond|did you take it|take diamond yourself':
        '“To see who’d still come,” says Sabine in your ear. “Whoever had sold us would have stayed at *home*.”',
      'what does card say|what is on card|what did sabine write':
        '*I took it on Tuesday*, it says. *I had to know who’d still come.* There’s something under the *S* as well, in pencil.',
      'how long will air last|how long is air going to last|how much air|is there enough air':
        '“Nine minutes,” says Sabine in your ear. “I’d assumed that you would be *brisk*.”',
      'what happens if police come|what if police come|will police come':
        '“Then somebody held the door for them,” says Sabine in your ear. “I’d so like it not to be the one I’m *thinking* of.”',
      'can you hear me': 'There is a very small noise on the line. It is a lighter, that will not *light*.',
      'how much air|is there enough air|how long can i breathe|is there air|is there air in here|is there any air|will i run out of air':
        'It is a small room. You have seen bigger *wardrobes*. You breathe out, and the card moves.',
      'who shut door|who closed door|who shut it|who closed it|who locked it':
        'Silence on the line. Somebody is counting.',
      'where is diamond|who took diamond|where is it now|where is it|where’s diamond now':
        '“It’s in my *shoe*,” says Sabine. “It’s been in my shoe since Tuesday. I’ve been *limping*, and not one of you said.”',
      'who else came|who came|so who came|did others come|did everyone come':
        '“All of you,” says Sabine. “That’s what’s so—” You hear her put out a cigarette that she had only just lit. “You *all* came,” says Sabine.',
      'does dominic know|did dominic know|do others know|does pip know|who else knows':
        '“Dom thinks that it’s *there*,” says Sabine. “He’s on the roof, being brave about it.” There is a good deal of wind in her voice.',
      'how long before guards|how long until guards come|how long until guards|when do guards come|how long before guards come':
        '“Four minutes,” says Sabine. “Pip’s having his fire.” She listens. “Pip *ought* to be having his fire,” says Sabine.',
      'was any of this real|was any of this real to you|was any of it real|did you mean any of it|is any of this real':
        '“The soup was,” says Sabine in your ear. “On the *Thursdays*. I don’t make soup for people whom I’m only using.”',
      'can dominic open it|can dominic open it from outside|can someone open it from outside|can you open it from outside|can you open door':
        '“He’s *coming*,” says Sabine. “He’s taken the stairs. I had never known him to take a stair.”',
      'was anyone behind me|was anyone behind me just now|was somebody behind me|who was behind me|did someone follow me':
        '“There shouldn’t have *been*,” says Sabine. You hear her put down whatever it was that she had in the other hand.',
      'who is on other side|who’s on other side|who is on other side of door|is there someone outside':
        'It is nine inches of steel. Somebody on the other side has his forehead against it. You cannot hear that. You just know.',
      'where did you put it|where did you put diamond|where is diamond now|where is it sabine':
        '“Somewhere that none of you would ever *look*, darling,” says Sabine. “It’s with the washing-up.”',
      'how long for this one|how long to open it|how long to crack it':
        '“Dominic says *eleven* minutes,” says Sabine. There’s a pause. “He says that he’s sorry about the two.”',
      'did you ever want diamond|did you want diamond|diamond or answer|only want answer':
        '“It’s a stone, darling,” says Sabine. “I had a *husband* who gave me stones.”',
      'how many minutes gone|how many gone|how long left|say number':
        '“*Four*,” says Sabine. You hear her turn her watch to the light. “Say five.”',
      'who switched it on again|who switched alarm on|who turned alarm on':
        '“I left it *off*,” says Sabine. She says it slowly, like somebody feeling for a stair.',
      'would you have come if it was my plan|would you have come|would you come for me':
        '“In *flat shoes*,” says Sabine. You’ve never heard her say such a thing about anybody.',
      'why don’t you answer pip|why doesn’t pip answer|where is pip':
        '“He was here,” says Sabine. “He’d gone to see about the *lights*.” Neither of you says anything about the lights.',
      'is dominic hurt|who knocked out tooth': '“He fell against a *promise*,” says Sabine in your ear.',
      'how do i get out|how do i get out of here':
        '“You wait for whoever comes to let you *out*, darling,” says Sabine in your ear. “That’s what I wanted to know.”',
    },
    last: {
      'who did you sell us to|who did you tell|who did you talk to|who are they':
        '“The one with the knee,” says Pip. “He gave me a *biscuit*.”',
      'what did they promise you|what did they offer you|what did you get for it|what did they give you|what did you get for selling us|get for selling us|what get for selling':
        '“A name,” says Pip. “On paper. With a *stamp* on.”',
      'what happens if we do nothing|what happens if i do nothing|what happens if nobody does anything':
        '“Then they come in down there,” says Pip, “and I’m a Mr *Barnes*.”',
      'will you shoot him|are you going to shoot him|would you shoot pip|will you kill him':
        '“I taught him to do up his *shoes*,” says Sabine. It isn’t an answer. The gun seems to think that it is.',
      'where is diamond|who has diamond|where is stone': '“Here,” says Sabine. She shakes her left foot. It *rattles*.',
      'how long have we got|how long do we have|how much time': '“Forty stairs,” says Sabine, “and a bad *knee*.”',
      'what is on form|what does form say|what form':
        '“There’s a box for SURNAME,” says Pip. “Then there’s one that says *Next of kin*. I didn’t like to put.”',
      'why did you do it|why pip|why betray us':
        '“They showed me the *form*,” says Pip. “It had a box on it. It said SURNAME.”',
      'who paid pip|who did you tell': '“There was a lady,” says Pip. “She’d a nice pen. She called me *Mister*.”',
      'what name did they promise|what name did they promise you|what name will you get|what name did you want|did they ask you what name you wanted|did they ever ask you what name you wanted':
        '“They’d got a *list*,” says Pip. “I was going to be a Mr Barnes.” He tries to get it to sit right. “He’s got a bus pass,” says Pip.',
      'how long have you had no name|how long have you had none|did you ever have surname|did you never have name':
        '“There was one in the coat,” says Pip. “It said *DRY CLEAN ONLY*. I used that, for a bit, at school.”',
      'would you have forgiven him|would you forgive him|could you forgive him|would you have forgiven pip':
        '“I *had*,” says Sabine. “On the Monday. I only didn’t know yet which of you it was for.”',
      'what does switch do|what is switch for|what happens if you press it|what does that switch do':
        '“Up’s *your* door,” says Pip. “Down’s the one that they come in by.” He has got it exactly in the middle. His whole arm is shaking with it.',
      'why didn’t you ask us|why didn’t you ask us for one|why didn’t you ask|why didn’t you say anything':
        '“You’d have said *yes*,” says Pip. “I know you would.” He wipes his nose on the cap. “And then it’d only have been you, letting me in.”',
      'where is dominic|where is dom|where’s dominic|is dominic coming':
        'He’s on the stairs, somewhere under all those boots. You would know those shoes. He has never in his life run for anything. He turns out to do it very *well*.',
      'did you think about us|did you think of us|did you think about us at all|did you think about sabine':
        '“I did the *sandwiches*,” says Pip. “For after. I did an extra one each, in case it was a long—” He can’t say what.',
      'who is on stairs|who’s on stairs|who is coming up stairs|who is coming':
        'It’s nine pairs, you would say, and one bad *knee*. They’re being very careful. They’ve been told that you are dangerous.',
      'is there way out|is there way out through opera|can we get out through opera|how do we get out':
        '“It’s the second act,” says Sabine, with her head on one side. “We’d be on in time for the *knife*.” She hasn’t moved.',
      'what name|did they let you choose|could you choose name':
        '“They’d a list,” says Pip. “I’d got down to the *Hs*.”',
      'who told you five years|who said five years|was it man with dog|who told you it’d only be five':
        '“The one with the *dog*,” says Pip. “It sat on my foot. I thought, he can’t be so bad.”',
      'who had key|who had key to our place|didn’t you have key|didn’t you have one':
        '“I never *needed* one,” says Pip. “I used to come in by the bathroom.” He wipes his nose. “You’d all left it open. I thought that it was for the cat.”',
      'would you have forgiven dominic|would you forgive dominic':
        '“I’ve been forgiving Dominic since *Lisbon*,” says Sabine. “It’s practically a hobby.”',
      'which card was it|which card did you deal him|what card did pip get|which card was pip’s':
        '“The two of clubs,” says Sabine. “It’s the smallest. I thought that nobody would *look* at it.”',
      'is that on paper enough|is that enough|is it enough':
        '“It’s got a *corner* off,” says Pip. He’s reading it again.',
      'how do you spell it|how do you spell your name|can you spell it':
        '“Same as it *sounds*,” says Pip. “I never had to write it for anybody.”',
      'did you know|did you know it was pip': '“On Monday,” says Sabine. “I thought, I’ll give him till *Friday*.”',
      'what happens to you now|what will happen to you':
        '“I s’pose I go out the way I got in,” says Pip. “It’s a *very* small window.”',
    },
  },
  cast: {
    sabine: {
      'how long you thief|how long you do this|how long you steal': '“Since I was *invited* somewhere,” says Sabine.',
      'what happened husband|where husband|how did husband die': '“He fell,” says Sabine, “off a very *small* boat.”',
      'have you eaten|are you hungry': '“An olive,” says Sabine. “I’m saving the stone.”',
      'where you from|where you live|where you grow up':
        '“A convent,” says Sabine. “I got *out* of it. It’s how one starts.”',
      'favourite|what you like': '“The lift,” says Sabine. “Afterwards. When nobody’s said anything *yet*.”',
      'do you love dominic|do you like dominic':
        '“He sends me violets,” says Sabine, “and signs them *from the bank*.”',
      'are you scared|what you scared of': '“Of being *right*, darling,” says Sabine.',
      'what name|is that your real name|what your real name': '“I lent it to somebody,” says Sabine.',
      'do you sleep|did you sleep': '“With one shoe *on*,” says Sabine.',
    },
    dominic: {
      'who ringing you|who calling you|who phone|who is on phone|who rings so late':
        '“Nobody,” says Dominic. He puts it face down. It goes on ringing, face down. “He’s very *patient*.”',
      'how long you thief|how long you crack safes':
        '“I was nine,” says Dominic. “It was a piano. I thought that there’d be a *person* in it.”',
      'have you eaten|are you hungry': '“I had lunch,” says Dominic. “I watched a man have it.”',
      'where you get shoes|why good shoes':
        '“On account,” says Dominic. “Everything from the ankle down is the *bank’s*.”',
      'do you love sabine|do you love her': '“Eleven years,” says Dominic lightly. “She thinks I stay for the *work*.”',
      'where you from|where you grow up': '“Next door to money,” says Dominic. “One could hear it *laughing*.”',
      'are you in trouble|are you in debt|do you owe money|do you need money|are you in money trouble':
        '“It’s handled,” says Dominic. There is a tooth missing from the smile. It is new.',
    },
    pip: {
      'how old you': '“Seventeen,” says Pip. “About. We do it on a *Tuesday*.”',
      'have you eaten|are you hungry': '“I’ve got a sandwich,” says Pip. “I’ve got *Dom’s* sandwich.”',
      'where parents|where your parents|who your mother': '“There was a coat,” says Pip. “I sort of started *there*.”',
      'are you ok|are you crying|what is wrong': '“It’s just my *face*,” says Pip.',
      'favourite|what you like': '“When you’re all talking,” says Pip, “and somebody passes me the *salt*.”',
      'are you scared|are you afraid|are you nervous|are you frightened':
        '“*Nah*,” says Pip. It comes out in two pieces, an octave apart, and he looks after the second one as if it were somebody else’s.',
      'what did your mum call you|what did your mother call you|what were you called before|what did your parents call you':
        '“*Oi*,” says Pip. “I think. It might’ve been somebody else’s mum.”',
    },
  },
};
