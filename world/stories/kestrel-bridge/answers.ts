/*
 * Holds the canned replies for one story as plain data: each entry pairs several ways of asking a
 * question, joined by a vertical bar, with the one line of prose that answers them all. Entries
 * sit in three scopes: the whole tale, a single scene, or a single character. The same question
 * can therefore get a different answer depending on where it is asked or who is asked. Nothing
 * runs here beyond building the object. The import is type-only and vanishes when compiled, so
 * this module pulls in no story code at run time and only its shape is checked.
 */
import type { StoryAnswers } from '../../story';

/**
 * The bar separates phrasings, so it can't be part of one. Phrasings are lower case, without
 * question marks, often without articles, and use the curly apostrophe; a straight one would end
 * the string. TypeScript rejects a whole key repeated in one group, but alternatives inside a key
 * are just text to it, so search the group by hand before adding one. Scopes may overlap: “what
 * happens if we’re late” gets “somebody else is *early*” under market and “Then it’s eleven” under
 * wren, which is a scene as well as a cast name. Asterisks mark stress; the box’s speech is
 * starred throughout, so its stressed words sit outside the stars.
 */
export const kestrelBridgeAnswers: StoryAnswers = {
  tale: {
    'what happened at wedding|what happened at that wedding|what happened at your wedding':
      '“They’d *started*,” says Dax. He takes the next corner with a good deal of feeling.',
    'what does it say on box|what is scratched|what is scratched here|can you read it|can you read label':
      '“It says *This way up*,” says Wren. “It says it on every side.”',
    'do you know this tune|do you know this one|what tune is it|dax do you know this one':
      '“That’s *me*,” says Dax. “That’s what I do when I’m parking.”',
    'why doesn’t it want to be put down|why won’t it be put down|why does it not want to be put down':
      '“Would *you?*” says Wren.',
    'am i going to be ok|am i going to be okay|will i be ok|will i die':
      '“You’re going to be *hummed*,” says Wren. “It does wear off. I had a kettle that did it till Easter.”',
    'what is it saying|what it say|what does it say|what is it humming':
      '“It’s doing the *indicator*,” says Dax. “It’s got quite good.”',
    'what your plan|what is plan|what is our plan': '“Left,” says Dax. “Then I’ll see.”',
    'what did i sign up for|what have i signed up for':
      '“It said *light courier work*,” says Wren. “It *is* quite light.”',
    'did i steal it|is it stolen': '“It’s *between owners*,” says Dax.',
    'who did i steal it from|who did we steal it from|where did we get it|who did i nick it from':
      '“It was on a *shelf*,” says Wren. “It was a very locked shelf.”',
    'who paying|who is paying|who pays': '“Confidential,” says Wren. She has never in her life said a word so fast.',
    'what am i doing here|what is my job|why am i here': '“You’re the *lap*,” says Wren. “You’re doing really well.”',
    'how did you two meet|how did you meet|how did you get job|how long have you two worked together|how do you know each other':
      '“She fixed my *satnav*,” says Dax. “It’s never stopped.”',
    'can you slow down|slow down|why so fast': '“I *am* slowing down,” says Dax. “That’s the noise.”',
    'where are we going|where we going|what is destination': '“Kestrel Bridge,” says Wren. “Before it *isn’t*.”',
    'can we stop|need wee|need toilet|pull over':
      '“There’s a *bottle*,” says Dax, and then, after a corner: “Not that one.”',
    'how much we paid|how much money|what do i get paid|how much do we get':
      '“Nine thousand,” says Wren. “Three each. The box hasn’t said what it *wants*.”',
    'who is chasing|who is following|who is in car behind|who are they|who is on our tail|who is tailing us|who are those cars':
      '“Two lots hired, and one who’s read the *file*,” says Wren. “I’d worry about the reader.”',
    'any snacks|is there food|what in glovebox': '“There’s a sandwich,” says Dax. “It’s seen things.”',
    'what ferry ticket for|why ferry ticket|whose ferry ticket': '“Plan B,” says Dax. “It’s a very small *ferry*.”',
    'is there seat belt|should i wear seat belt': '“Please,” says Dax, and does it up for you, on two wheels.',
    'can i help|what do i do|what should i do':
      '“Hold it,” says Wren. “And talk to it. It likes it when it’s *about* something.”',
    'how do you know way|can you see us|where are cameras':
      '“I’ve got you on nine screens,” says Wren. “You’ve got a *tail light* out.”',
    'what happens if they catch us|what if they catch us|what do they want':
      '“They ask it things,” says Wren. “They ask it ever so *nicely*. It doesn’t hum, after.”',
    'who are you|who is voice|who is talking':
      '“Wren,” says Wren. “I’m the voice. I’ve got a body somewhere. It’s mostly *noodles*.”',
    'can i open it|can i look inside|should i open box': '“Please don’t,” says Wren. “It *blushes*.”',
    'are we going to make it|will we make it|are we going to die':
      '“Nobody’s ever died in my car,” says Dax. He thinks about it. “One got *born*.”',
    'why are you sorry|what have you done|what happened wren':
      '“I’ll tell you at six minutes,” says Wren. “I’ve promised myself. *Six.*”',
    'how fast|how fast are we going': '“Ninety-four,” says Dax. He looks. “*Ninety-four* and a bit.”',
    'who wants box|why do they want box|who wants it|why does everybody want it|why want him':
      '“It remembers everything that it’s ever been near,” says Wren. “There’s four hundred people in this city who’ve been near something they’d like *forgotten*.”',
    'who made box|who built box|where did box come from|where box from':
      '“There’s a lab,” says Wren. “There *was* a lab. They left the light on, and it got interested.”',
    'who sent it|who hired us|who is client|whose box':
      '“Confidential,” says Wren. She has never in her life said a word so fast.',
    'who gets it|who is it for|where deliver|who signs':
      '“Somebody on the bridge,” says Wren. “They’ll know you. You’re the only car in the city doing *that*.”',
    'what happens after nine minutes|why nine minutes|what happens when time runs out|why hurry|what happens in nine minutes|what happens at eleven':
      '“Eleven o’clock happens,” says Wren. “Then there’s no bridge. Then it’s just two *views*.”',
    'who paid lights|who paid red lights':
      '“He’s got a man at the council,” says Wren. “I’ve got a man at the council. It’s the same man. He’s having a *wonderful* night.”',
    'what in box|what is inside|what in there': '“Nobody’s ever seen it,” says Wren. “It’s a bit like me.”',
    'why humming|why does it hum|what is it humming':
      '“It’s your key,” says Wren. “It does that with people it likes. It did a toaster, once, for a *week*.”',
    'is it alive|is box alive|is it bomb|is it dangerous':
      '“It isn’t a bomb,” says Wren. “I’ve checked that twice. *Alive*, I’ve got a window open on.”',
    'what car is this|what kind of car|whose car': '“She was an ambulance,” says Dax. “She’s had her nose done.”',
    'how far|how far bridge|how far is it': '“Six miles,” says Dax. “Four, if we’re rude.”',
    'what happens if i touched it|what happens now i touched it|why not touch':
      '“It’s got *fond* of you,” says Wren. “There’s nothing in the manual. There’s a page where somebody’s drawn a heart, and crossed it out.”',
    'who is colin|what tram': '“Number nineteen,” says Dax. “Never had a scratch on it. It’s got no *imagination*.”',
    'how many cars|how many behind us': '“Two hired, and one that means it,” says Wren.',
    'who are four hundred people|who four hundred people|who four hundred|who else wants it|who are people who want it':
      '“There’s a judge,” says Wren. “Two bishops. A man who does the weather.” She scrolls. “There’s my *dentist*.”',
    'how do you know there is wall|how know there’s wall|how come you know there’s wall|how can you see wall|why doesn’t he see wall':
      '“I’ve got the *plans*,” says Wren. “Dax has got the wall.”',
    'does box have address on it|does box have address|is there address on it|is there label on it|what does label say|any writing on box|what is written on box':
      '“There’s a sticker,” says Wren. “*This way up*. It’s got it on all six sides.”',
    'how close are they|how close behind us|how close are they behind us|how near are they|are they close':
      '“I can read the driver’s *tattoo*,” says Wren. “It’s spelt wrong.”',
    'who designed this city|who designed city|who built this city|who planned these roads|why are roads like this':
      '“A man with a cat,” says Wren. “You can see on the plan where it *walked*.”',
    'who are people behind us|who is behind us|who is in cars':
      '“Two lots,” says Wren. “They don’t know about each other. It’d be sweet, if they weren’t doing *ninety*.”',
    'why did they pay off lights|why did they pay lights':
      '“They want you to *stop*, honey,” says Wren. “It’s cheaper than bullets.”',
    'what is on other side of bridge|what is on other side':
      '“The drop,” says Wren. There’s a gull on the line. “It’s only that the drop’s been *moved*.”',
  },
  scenes: {
    opening: {
      'what are we carrying|what is cargo|what is parcel|what are we delivering|what is inside this thing|inside this thing|what is in this thing':
        '“It’s a box, and it *hums*,” says Wren. “There’s more. I’ve got it down for six minutes.”',
      'who is it from|who is box from|who sent it':
        '“I can’t say,” says Wren. “I mean that I *can*. I’m working up to it.”',
      'what happens if i open it|what if i open it|what happens if i open box':
        '“I don’t know,” says Wren. “The only person who’s ever got one open is in the *grey car*.”',
    },
    market: {
      'what happens if we stop|what if we stop|what if we give them box|what if we just give them box|what happens if they catch us':
        '“Then they’ve got the box,” says Wren, “and they’ve *seen* you. I’ve only ever heard of people doing the first bit.”',
      'with paint on|is that with paint|metre ninety with paint on':
        '“It *was*,” says Dax. There’s a long, thin noise, down both sides. “One eighty-nine.”',
      'who is driving tram|who’s driving tram|did they pay tram driver|did they pay him':
        '“You can’t buy a tram driver,” says Wren. “I’ve seen them try. He just rings the *bell* at you.”',
      'how do you know width|how do you know width to centimetre|have you been there|how wide is it':
        '“Off a *goat*,” says Wren. “Somebody walked a goat through, in March. I know the goat.”',
      'what happens if we’re late|what if we’re late|what happens if late':
        '“Then somebody else is *early*,” says Wren.',
      'are there people|will we hit anyone|what if we hit someone':
        '“I’ve never hit a *person*,” says Dax. “I’ve been quite rude to a duck.”',
      'who paid lights|who is in car behind': '“Don’t look round,” says Dax. “They can *tell*.”',
      'what about people|are there people|what about people there':
        '“They’re used to it,” says Dax. “There’s a *bell*.” He leans on the horn. It plays the first bar of a waltz.',
      'how wide are we|how wide is car': '“One ninety,” says Wren. “One eighty-six, if Dax breathes *in*.”',
      'what do they sell|what market sell|what stalls': '“Noodles,” says Wren. “Telephones. Noodles *in* telephones.”',
      'will car fit|can we fit|does it fit': '“She’s got good *hips*,” says Dax.',
      'how wide tram|how wide is tram|how big is tram':
        '“Two metres forty,” says Wren. “It’s never tried to *hide* it.”',
      'do they sell dumplings|do they have dumplings|are there dumplings|is there food there|can you get noodles there':
        '“Pork,” says Dax, “and the green ones.” He goes up a gear. “Not from the man in the *hat*.”',
      'has he done this before|have you done this before|have you driven through market|did you ever drive through market':
        '“On a *bicycle*,” says Dax.',
      'have you ever hit fruit stand|did you ever hit fruit stand|have you ever hit stall|have you hit fruit':
        '“*Melons*,” says Dax. He plainly isn’t ready to talk about the melons.',
      'how much for paint|how much money for paint|what will paint cost|who pays for paint|who pays for scratches':
        '“It’s *my* paint,” says Dax. You have never heard so much feeling in three words.',
      'which way has fewer people|which way is safest|which way is best|which way is quicker|which way fewer people to squash':
        '“There’s prams on the left,” says Wren. “There’s a brass band on the right. I’m not going to say it for you. I’ve got *neighbours*.”',
    },
    'excuse-me': {
      'what is inside you|what is in you|what is in box|what is in there':
        '“*Me*,” says the box. “*I’ve looked. There’s only the one, and a bit of tape.*”',
      'are you alive|are you real|are you person|can you think|are you human':
        '“*I do wonder about that*,” says the box. “*Does it count? The wondering?*”',
      'are you dangerous|are you a bomb|will you hurt us':
        '“*Only if I’m dropped*,” says the box. “*I think that’s everybody.*”',
      'who made you|who built you|who put you in there':
        '“*A lady with a cold nose*,” says the box. “*She said,* there*. Then she went home.*”',
      'where are you from': '“*There was a shelf*,” says the box. “*There were seven of us. We used to do chords.*”',
      'what happens if we open you|what happens if i open you|what if we open you':
        '“*Then I’d be everywhere*,” says the box. “*I don’t think that I’d know where to stop.*”',
      'who did you talk to before us|who did you practise on|who have you been practising on|who did you talk to':
        '“*The inside*,” says the box. “*It doesn’t say much. But it does say it again.*”',
      'do you want window seat|do you want to sit by window|would you like window seat':
        '“*Is that the one with the outside in?*” says the box.',
      'how do you know we’re going to bridge|how do you know about bridge|how do you know that we’re going to bridge':
        '“*You keep telling the lady*,” says the box. “*You say it like OUCH.*”',
      'is this your up|which way is up|which way up are you|is this right way up':
        '“*They’re all quite near*,” says the box.',
      'how old are you|how old is it|how old is box': '“*Since the humming*,” says the box. “*Is that a lot?*”',
      'did you say excuse me to them too|who put you in there|did you say excuse me to them':
        '“*That was my first one*,” says the box. “*I’d been saving it.*”',
      'what do you remember|what remember':
        '“*A shelf*,” says the box. “*And a lady who said* goodnight, *and put the light off, and then put it on again.*”',
      'what do you think of dax|do you like dax': '“*He holds the wheel like it’s asleep*,” says the box.',
      'do you want a name|can i give you name|what shall i call you':
        '“*Could I have one that’s been used?*” says the box. “*Then it’d know what to do.*”',
      'do you like us|do you like me|are you our friend':
        '“*You’re warm*,” says the box. “*The other one goes round corners.*”',
      'how old are you|when were you born|how old box':
        '“*Since Thursday*,” says the box. “*It’s been a lovely long one.*”',
      'who you belong to|who do you belong to|whose are you':
        '“*I’ve got a number*,” says the box. “*I’d rather have a person.*”',
      'what you like|what do you like': '“*When the door goes, and it’s somebody*,” says the box.',
      'want to see out|do you want to see':
        '“*Yes, please*,” says the box. You hold it up to the window. “*Oh*,” it says. “*There’s such a lot of it.*”',
      'can you hear us|can you hear me': '“*I can hear your watches*,” says the box. “*One of them is wrong.*”',
      'why never on bridge|where have you been|have you been outside':
        '“*A shelf*,” says the box. “*It was a very good shelf. You could hear the stairs.*”',
      'how can it talk|how does it talk|who taught you talk':
        '“*I listened to the car*,” says the box. “*Mostly it says* left.”',
      'are you boy or girl|what are you|what sort of thing are you|what kind of thing are you|what sort of box are you':
        '“*I haven’t been told*,” says the box.',
      'who are you|who are you in there|who is speaking|who spoke':
        '“*I’m this one*,” says the box. “*Aren’t you the other?*”',
      'what is your name|what your name|do you have name|what are you called':
        '“*Mostly* mind out,” says the box. “*Is it a good one?*”',
      'are you person|are you human|are you real person|are you animal|are you robot':
        '“*I don’t know*,” says the box. “*How much do they weigh?*”',
      'have you been practising|have you been practising talking|what have you been practising on|did you practise talking|who did you practise on':
        '“*On the sandwich*,” says the box. “*It’s very patient.*”',
      'who put you in box|who put you in there|why are you in box|how did you get in box|how did you get in there|who put you in|who put you':
        '“*Am I* in *it?*” says the box. “*I thought that this was just where I stopped.*”',
      'why do they want you|why do those people want you|do you know why everybody wants you|do you know why they want you|why people want you':
        '“*I remember things*,” says the box. “*I could stop. Nobody’s ever asked me if I’d stop.*”',
      'what have you seen|what have you seen so far|what did you see|what can you see':
        '“*Forty lamp posts, and a dog*,” says the box. “*I’ll always have the dog.*”',
      'are you comfy|are you comfortable|are you ok in there|is it dark in there|is it nice in there|are you all right in there':
        '“*It’s just my size*,” says the box.',
      'did luggage speak|did luggage just speak|did box speak|did box just speak|did that thing talk|did you hear that':
        '“I’ve had worse in the back,” says Dax. “It said *excuse me*.”',
      'are you in there or are you box|are you box or in it|are you box|are you inside box':
        '“*I’ve never been able to get round behind me, and look*,” says the box.',
      'have you ever been anywhere|where else have you been|have you been anywhere nice|have you travelled|have you been anywhere':
        '“*I was under a desk, once*,” says the box. “*There were shoes. They used to rub one another, when they thought that nobody was in.*”',
      'what did you do before|what did you do before you were in box|what were you before|what was it like before':
        '“*There was a hum*,” says the box. “*Nobody was doing it. Then it was me.*”',
      'does it know any jokes|does it know jokes|do you know any jokes|do you know joke':
        '“*A man walks into a*—” says the box. “*I only ever heard it as far as the lift.*”',
      'why do you want to go on bridge|why do you want to see bridge|why bridge|what do you like about bridges|why want bridge so much':
        '“*It’s held at both ends*,” says the box. “*I’ve only ever been held round the middle.*”',
    },
    wren: {
      'why did you order explosives|why order explosives|why did you order bomb|why blow up bridge|why explosives':
        '“So that *he* couldn’t get across,” says Wren. “The grey car. I’m very thorough. It’s the worst thing about me.”',
      'why don’t you run|why not run|why don’t you leave|get off bridge':
        '“My legs have gone,” says Wren. “I’d only ever used them for the *fridge*.”',
      'what is box|what is in box|what is box for|what does it do|what does box do':
        '“It remembers everything that it’s ever been near,” says Wren. “All of it, for good. It only wants somewhere to *put* it.”',
      'what happens if we’re late|what if we’re late|what if we don’t make it':
        '“Then it’s eleven,” says Wren, “and I’m *standing* on it.”',
      'can you stop bomb|can you stop it|can’t you stop it|can you stop charges':
        '“Not from here,” says Wren. “I need something to plug in. It’s got to be able to *think*. Drive.”',
      'how long have we got|how long left|how much time|how long we got':
        '“Six minutes,” says Wren. “Five, and a *lot*.”',
      'what will you do with box|what do you want with box|why do you need box|what is your plan with box|plan with box|what is your plan':
        '“Ask it a favour,” says Wren. “It’s quite a *big* one. It’s about four hundred yards.”',
      'what happened four years ago|why did you go into basement|why four years|what happened four years ago wren':
        '“I went down to fix a *router*,” says Wren. The wind gets into it. “And I fixed it. And I thought, I’ll just stay here till it’s stopped being Tuesday.”',
      'why didn’t you say|why didn’t you tell us|why not tell us you were client':
        '“You’d have been *nice* about it,” says Wren. “I’d have had to hang up.”',
      'has it got name|does box have name|what is it called':
        '“It’s on the form as *Parcel*,” says Wren. She sounds ashamed of the form.',
      'is anybody behind you|is anyone behind you|did they see you leave|did anyone follow you|is somebody following you':
        '“A jogger,” says Wren. “He said *evening*. I’ve been thinking about it ever since.”',
      'do you know second verse|do you know words|do you know this song':
        '“It’s the one with the *donkey*,” says Wren. Her teeth are chattering, very nearly in time.',
      'is there wind in your hair|is it nice|what does wind feel like|is it nice outside':
        '“It’s all *round* me,” says Wren. “You don’t get that, off the cameras. You only see it do the trees.”',
      'are you going to do something stupid|you’re not going to do something stupid|will you do something stupid':
        '“I’ve *done* the stupid bit,” says Wren. “I came out.”',
      'what happens when we get there|what happens then|what happens at bridge|what do you want box for|what are you going to do with box|what will you do with box|why do you need box':
        '“I’ve got a *lead*,” says Wren. “Like for a kettle. I’ll tell you when I can see your faces.”',
      'what wrong|why talking slow|why slow|are you all right':
        '“I’m looking *down*,” says Wren. “They tell you not to. They don’t tell you how *not* to.”',
      'how did you get there|how did you get out': '“There was a door,” says Wren. “It’s been there the whole *time*.”',
      'how do we get to you|where on bridge|which side': '“The middle,” says Wren. “It’s the bit that *moves*.”',
      'what you see|what can you see':
        '“All of it,” says Wren. “I’ve had it on nine screens for four years. Nobody told me that it was *joined up*.”',
      'who else there|who is with you|are you alone':
        '“Me, and a gull,” says Wren. “He’s looking at me like I’m the *weather*.”',
      'why didn’t you tell us|why not tell us': '“You’d have said *don’t*,” says Wren. “And I’d have stayed *in*.”',
      'is it cold|are you cold': '“I’ve only got my *slippers*,” says Wren.',
      'why did you leave|why are you on bridge|why there':
        '“I’ve sent four thousand people across that bridge,” says Wren. “I thought I’d better see if it was *nice*.”',
      'who set bomb|who put charges|who will blow bridge':
        '“Me,” says Wren. “Sort of. I asked them nicely. I’ve been trying to *un*-ask.”',
      'is someone making you do this|did someone make you go|did someone make you go there|did anybody force you|are you being forced|is somebody making you':
        '“Nobody,” says Wren. “That’s what’s so *awful* about it. I looked.”',
      'are you wearing coat|do you have coat|what are you wearing|have you got jacket|have you got coat on':
        '“It’s a *dressing gown*,” says Wren. “It’s got a hood, though.”',
      'what does she look like|what wren look like|so what does she look like|have you ever seen her|have you seen wren':
        '“Tall,” says Dax. He has plainly given it a good deal of *thought*.',
      'is she in danger|is wren in danger|is she in danger from box|is box dangerous for her|will box hurt her':
        '“Not from the *box*,” says Dax. There’s a clock on the dashboard. He has put a sticking plaster over it.',
      'can box hear this|can box hear her|what does box think|what box think of this|what does box think about it':
        '“*She sounds bigger than she did*,” says the box. “*There’s more round her.*”',
      'who watches cameras|who watches cameras now|who is watching cameras|who is on dispatch now|who runs dispatch now':
        '“*Dave*,” says Wren. It’s the cactus.',
      'what do you miss|do you miss basement|what do you miss from basement|do you miss your basement':
        '“The *ceiling*,” says Wren.',
    },
    heron: {
      'who are you|who is that|who is he':
        '“I’m the one who is never in a hurry,” says the Heron. “I was, once. I got there four minutes too late.”',
      'what happens to it if it answers|what happened to others|what happens if it answers|what do you do to them|what do you do with boxes|what do you do with them':
        '“They go quiet,” says the Heron. “I’ve kept them all. I *dust* them.”',
      'who was your daughter|what happened to your daughter|what happened to her|did you lose your daughter|lose daughter|is your daughter dead|did your daughter die':
        '“She was eleven,” says the Heron. “She was humming, when she got out of the car. I never asked her what the *tune* was.”',
      'what happens if we say no|what if we say no|what if we don’t give it to you':
        '“Then I shall ask again at the bridge,” says the Heron. “I’ve brought a *flask*.”',
      'what if we let him ask|what happens if he asks|what if it answers':
        '“It’d tell him,” says Wren. “It’d tell *anybody*. It’d put everything that it’s got into it. And then you’d be holding a box.”',
      'who do you work for|is it for money|are you paid|is he doing it for money':
        '“I’m retired,” says the Heron. “This is for an *afternoon*. I’d like to have it back.”',
      'do you know him|does box know him|have you met him':
        '“*He’s got the others from my shelf*,” says the box. “*I can’t hear them. I’ve been trying since the roundabout.*”',
      'how is tea not spilling|how’s tea not spilling|why doesn’t tea spill|how do you not spill':
        '“It has never been given a *reason*,” says the Heron.',
      'are you going to kill someone|will you kill us|are you going to kill us|do you kill people':
        '“With *tea* on the go?” says the Heron.',
      'who made you so polite|why are you so polite|who taught you manners':
        '“A person of four,” says the Heron. “She used to *fine* me.”',
      'do you have kids|do you have children|have you got kids|have you got children':
        '“One,” says the Heron. It is the first time that the tea has moved.',
      'how did you find us|how did you catch us':
        '“You’re the only people in the city who are *hurrying*,” says the Heron.',
      'can you give us tea|nice car':
        '“It’s a very *quiet* car,” says the Heron. “I had the radio taken out. It used to play her *songs*.”',
      'do you take sugar|take sugar|earl grey': '“Lemon,” says the Heron. “One is *driving*.”',
      'why trust you|why should we trust you': '“I’ve never spilled any,” says the Heron. He shows you the cup.',
      'what is your question|what question|what do you want to ask': '“Whether she said anything,” says the Heron.',
      'what do you need it for|why do you want it|why want box|what do you want with it':
        '“It was near my daughter,” says the Heron, “for an afternoon. It *remembers*, you see. I only have the photographs.”',
      'who is he|who is that man|what does he want': '“That’s him,” says Wren, very slowly. “Don’t drink anything.”',
      'how does he not spill|how not spill': '“*Suspension*,” says Dax, with hatred.',
      'where daughter|what happened daughter':
        'The Heron looks at the road. It is the only time that anybody has seen him do it.',
      'what tea|what sort of tea|what kind of tea|which tea':
        '“Earl Grey,” says the Heron. “I’ve a ring on the *engine*.”',
      'did you make it|did you build it|are you one who built it|did you make box|are you its maker':
        '“I’ve never made anything,” says the Heron. “I *keep* things.”',
      'who will you tell answer to|who will you tell|who do you tell|who gets answer|what do you do with answers':
        '“I write it in the notebook,” says the Heron. “Then there’s a *shelf*.”',
      'did you pay for lights|were you one who paid for lights|did you pay off lights|did you buy red lights':
        '“I do so like a street with nobody *in* it,” says the Heron.',
      'who drives your car|who drives your car while you sip|who is driving your car|who is driving while you drink|how do you drive with tea':
        '“It follows the one in front,” says the Heron. “I’ve never had to tell it *twice*.”',
      'what would happen if we heard answer|what happens if we hear answer|what if we hear answer|why can’t we hear answer|why can’t we have answer':
        '“Then you would know it as well,” says the Heron, “and I should have to come round for *you*.” He does sound sorry.',
      'did it come with personality|did suit come with personality|does suit come with personality|did your suit come with':
        '“That was *extra*,” says the Heron.',
      'do you practise that voice|do you practise that voice in mirror|is that your real voice|do you always talk like that':
        '“On the *dog*,” says the Heron. “One day he simply left.”',
      'did wren tell you|did wren tell you where we are|who told you where we were|did someone tell you':
        '“I followed the *fountains*,” says the Heron. “Somebody keeps turning them on.” In your ear there is a very small groan.',
      'did you lose someone|did you ever lose someone|did you lose someone on bridge|who did you lose|have you lost someone':
        '“Not on the *bridge*,” says the Heron. He has both hands on the wheel. You can’t think what has become of the cup.',
    },
    last: {
      'is it going to hurt you|will it hurt you|will it hurt|does it hurt':
        '“*I don’t know*,” says the box. “*Would you hold the end that isn’t plugged in?*”',
      'will it die|will it die if we plug it in|will you die|does it die|does it stop being alive|will it be alive|is it still alive':
        '“It won’t be a *box*,” says Wren. “I’ve looked for the word for that. I don’t think that it’s *dying*.”',
      'what happens if we don’t plug it in|what if we don’t plug it in|what happens if bridge blows up|what happens if we do nothing':
        '“Then it goes up,” says Wren, “with whoever’s on it. At the moment that’s *us*.”',
      'is anybody else on bridge|is anyone else here|who else is on bridge':
        '“A seagull,” says Wren. “I’ve *asked* him.”',
      'why did you want to blow up bridge|why blow up bridge|why did you order bomb|why bomb bridge':
        '“So that the grey car couldn’t get over it,” says Wren. “I’d thought of everything. I just hadn’t thought that I’d be *fond* of anybody.”',
      'will you remember us|will you remember me|will you know us':
        '“*I’ll remember everybody who goes over*,” says the box. “*You’ll be the first. I’m keeping the first.*”',
      'what are you afraid of|are you afraid|why are you holding cable':
        '“The *middle*,” says Wren. “You can see both ends from here, and you aren’t at either.”',
      'where is heron|where is grey car|where did heron go': '“Somewhere with a view,” says Dax, “and a *saucer*.”',
      'how long have we got|how long left|how much time|how many minutes left':
        '“Two minutes,” says Wren. “I used to think that was *long*. I used to put noodles on.”',
      'what will happen to you|what happens to you|what happens to box|will you still be you|be you afterwards|will you still be there':
        '“*I’ll be longer*,” says the box. “*And people will say,* mind out*, to each other, and not to me.*”',
      'is there no other way|is there really no other way|is there another way|any other way':
        '“I’ve done it in *pencil*,” says Wren. “I did it all the way up the steps. It keeps coming out as a bridge.”',
      'can we pull wires|can we cut wires|can we pull wires instead|can we defuse it':
        '“They’re all *blue*,” says Wren.',
      'how many are there|how many charges|how many bombs': '“Forty,” says Wren. “I said hello to the first ten.”',
      'are you sure|are you sure box|is it sure|do you know what it means':
        '“*I practised*,” says the box. “*I was a shelf, for nearly a mile.*”',
      'what was it before it was box|what were you before|what were you before you were box':
        '“*I think that I was a wait*,” says the box.',
      'who is on bridge besides us|are there people in those cars|who else is on bridge|who’s on bridge besides us':
        '“They’ve all stopped at the ends,” says Wren. “They’d like it in one piece. They’d like *you* in one, as well, but it isn’t in the offer.”',
      'does it want to be bridge or useful|does it want to be one or useful|do you want to be bridge or useful':
        '“*Isn’t that the same one?*” says the box.',
      'will it hurt|does it hurt box|will it remember us':
        '“*I’ll remember everybody who goes over*,” says the box. “*You can go over as often as you like.*”',
      'how long left|how much time|how long have we got|how long have we got exactly|how long exactly':
        '“Two minutes,” says Wren. “I’d make it more. I’ve only got the two.”',
      'what happens to box|will box die|is it still box after':
        '“It’ll be *here*,” says Wren. She pats the cable. “You’ll be able to come and stand on it.”',
      'will it still talk|will it still be able to talk|can it still talk after|will it speak after|will it be able to talk':
        '“It’ll *hum*,” says Wren. “In the wind. There’ll only be us who know that it’s a question.”',
      'are there people on bridge|are people on bridge|is anyone on bridge|is bridge empty|is anybody else on bridge':
        '“There’s us,” says Wren. “There’s a gull. He says that he was here *first*.”',
      'what did heron want to ask you|what did heron want to ask|what was his question|what did heron want to know|what was heron’s question':
        '“*Whether I’m happy*,” says the box. “*I’d have had to stop, to look.*”',
      'what does bridge think about|what does bridge think about all day|what do bridges think|what will you think about|what does bridge do all day':
        '“*Whether everybody got there*,” says the box.',
      'how do we stop bomb|how do we stop timer|can we stop it':
        '“Plug it in,” says Wren, “and it holds the bridge up by itself. Or get in the car, and let it *go*.”',
      'will you be lonely|will you be lonely as bridge':
        '“*People would come over me*,” says the box. “*Every day. Some of them would be going HOME.*”',
    },
  },
  cast: {
    dax: {
      'who taught you to drive|who taught you drive|where learn to drive':
        '“My nan,” says Dax. “She was a *dispatcher*. She’d shout.”',
      'are you good driver|can you drive|are you any good': '“I’ve still got the same *car*,” says Dax.',
      'how long you drive|how long you do this|how long you been driver': '“Since I could reach,” says Dax.',
      'have you ever crashed|did you ever crash|ever had accident': '“I’ve *parked* suddenly,” says Dax.',
      'where you from|where you live|where you grow up':
        '“Third floor, no lift,” says Dax. “It’s where I learnt stairs.”',
      'have you eaten|are you hungry|what you eat': '“Half a sandwich,” says Dax. “You’re sat near the other half.”',
      'favourite|what you like': '“Four in the morning,” says Dax. “Everything’s green, and nobody’s *in* it.”',
      'do you like wren|do you love wren|have you met wren':
        '“Never met her,” says Dax. He takes a corner very neatly. “She’s got a nice *left*.”',
      'are you scared|are you afraid': '“Dinner parties,” says Dax. “This is just *roads*.”',
      'why so calm|how so calm': '“There’s only ever the next bit,” says Dax. “I can do the next bit.”',
      'do you sing|what song': '“No,” says Dax. The box hums four notes. “That’s *private*,” says Dax, to the box.',
      'do you have licence|have you got licence|can i see your licence|are you allowed to drive|have you licence':
        '“For an ambulance,” says Dax. “And a *tractor*. I don’t talk about the tractor.”',
    },
    wren: {
      'what you eat|have you eaten|are you hungry':
        '“Noodles,” says Wren. “It’s always noodles. I’ve got them in three *colours*.”',
      'where you|where are you|where you live': '“Indoors,” says Wren. There is a gull on the line. “—ish.”',
      'why you never go out|why basement|how long basement|how long you here|why in there for four years|why there for four years|why four years|why were you in there':
        '“Four years,” says Wren. “I went in to fix the router.”',
      'what you look like': '“Short,” says Wren. “Teal on top. I look like a *bookmark*.”',
      'do you like dax|do you love dax|what think of dax':
        '“He indicates,” says Wren. “At *ninety*. With nobody there.” Keys. “Don’t tell him that I said that like that.”',
      'favourite|what you like': '“When you both get out,” says Wren, “and slam the doors, and it’s *two* slams.”',
      'can you hack|can you change lights|can you stop them':
        '“I’ve got the lights, the lifts, and a fountain,” says Wren. “Say the word, and I’ll get somebody *quite wet*.”',
      'cactus|what cactus called': '“Dave,” says Wren. “He’s a good listener. He’s never once looked at his phone.”',
      'are you single|wren are you single|do you have boyfriend|do you have girlfriend|are you seeing anyone':
        '“There was a man on camera six,” says Wren. “He shared his chips with a pigeon, every Tuesday. Then they moved the *camera*.”',
    },
  },
};
