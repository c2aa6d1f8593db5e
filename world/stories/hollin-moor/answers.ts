/*
 * Holds the replies for one story as plain data: questions a reader may type, each paired with the
 * line of prose that answers them. Each key packs several wordings of one question, split by `|`,
 * and its value is the single reply they share. The pairs sit in three tiers: `tale` for the story
 * at large, `scenes` for questions tied to one scene, and `cast` for questions put to one
 * character. A wording may recur across tiers with another reply, so a pair's place matters as
 * much as its text. The import is type-only and vanishes at run time, leaving the module no
 * dependencies.
 */
import type { StoryAnswers } from '../../story';

/**
 * Wordings are lower case, without question marks or articles ("why is lake dangerous"), and use
 * the curly ’, so new ones should match. A whole key must be unique within its group, but one
 * wording may sit in several keys: `who wrote note` is in three under `cocoa`, with three replies,
 * so order may count. `isaure` names both a scene and a cast member, with separate replies.
 * Asterisks in replies come in pairs around stressed words. Scene placement guards the plot:
 * `lake` replies say “they” and dodge the question of kinship, while `last` says “he” and confirms
 * the brother outright.
 */
export const hollinMoorAnswers: StoryAnswers = {
  tale: {
    'why did bell cough|why did it cough|why did clock cough|what was cough':
      '“It never likes to *mention* it,” says Miss Marsh.',
    'how long does this go on|how long is corridor|how long does corridor go on':
      '“Till about *four*,” says Bram. “Then it’s a corridor.”',
    'how did i know to come at midnight|how did i know to come|who told me to come|did somebody tell me to come':
      '“You’d set the alarm,” says Miss Marsh. “In *August*.”',
    'can it be un-paid|can it be unpaid|can i get it back|can i undo it|can payment be undone':
      '“Everything here can,” says Miss Marsh. “It’s a very old rule. I was so *hoping* that you’d not ask before the spring.”',
    'what did i pay with|with what|pay with what': '“One memory,” says Miss Marsh. “It was the *good* one.”',
    'did my mum send me|did my mother send me|who sent me here':
      '“You came by yourself,” says Miss Marsh. “In August. In the *rain*.”',
    'why so dark|why dark|can we turn light on':
      '“It’s *lit*,” says Miss Marsh. “It is only that you’ve been walking towards the window.”',
    'who kid with red hair|who boy with red hair|who boy':
      '“Bram,” says Bram. He looks at his wrist. “*Bram*,” he says, with more confidence.',
    'is it night|why lessons at night|what time is it':
      '“Thirteen,” says Bram. “You get used to it. You’re just hungry at the wrong *end*.”',
    'what is on your wrist|why write on your wrist':
      '“*BRAM*,” says Bram. He shows you. “And that’s the lake. And that says *don’t*. I don’t know what about.”',
    'why boy red hair|why your hair|is that your real hair': '“It was brown,” says Bram. “I sold the *brown*.”',
    'what did it cost|how much did i pay|how much did it cost':
      '“*Everything* is such a round number,” says Miss Marsh.',
    'who is robin|why my name|how do you know my name':
      '“It’s in the *book*,” says Miss Marsh. “It’s in your own hand. You press so hard.”',
    'who cleverest|who best student|which is cleverest': '“Isaure,” says Bram. “She’s got *eleven* people’s Latin.”',
    'why blazer inside out|why your blazer':
      '“So that it can’t tell I’m *leaving*,” says Bram. “I do it every night. It’s never worked.”',
    'who headteacher|who is head|who in charge': '“There’s a portrait,” says Bram. “Nobody can ever remember whose.”',
    'do we get food|is there food|when do we eat':
      '“Soup,” says Bram. “It tastes of whatever you’ve lost most recently. Mine’s always *gravy*.”',
    'what year you|are you student|which year are you in':
      '“Second,” says Bram. “For the third time. I keep selling the *exam*.”',
    'is this real school|is this really school':
      '“We are inspected,” says Miss Marsh. “They go away very *content*. They can never say with what.”',
    'where other kids|where everybody|where other students':
      '“In bed,” says Bram. “Or in the *walls*. It depends who’s got detention.”',
    'who would buy mother name|why buy name|who buys names':
      '“Third years,” says Bram. “They’ve nothing *left*. There’s one who’ll give you a whole Easter for a good surname.”',
    'what do they teach|what will i learn|what lessons|what subjects':
      '“Forgetting, on Mondays,” says Miss Marsh. “You’ll be surprised how much of it is *spelling*.”',
    'can i go to bed|is it late|do i have to stay':
      '“You’ve *gone*,” says Miss Marsh. “You’re asleep upstairs. Do try not to wake yourself.”',
    'what is on your arm|what does it say on arm|why write on arm':
      '“It’s the *important* ones,” says Bram. “You’re on the left, near the elbow.”',
    'who is isaure|who is that girl':
      '“Isaure Vane,” says Bram. “Top of *everything*. I’ve got it written down that I don’t mind.”',
    'what is under your name|what is in margin|what did i write':
      'You read it upside down. *Are you sure?* it says, in red. And under it, in your own hand: *yes*.',
    'where are we|what is this place|what is hollin moor':
      '“A school,” says Miss Marsh. “We teach what cannot be taught by day.”',
    'who paid|who paid for me|who paid my fees': '“You did,” says Miss Marsh. “In August. In person. In the *rain*.”',
    'can i get refund|can i have refund|can i have money back':
      '“We don’t *do* refunds,” says Miss Marsh. “We do regret. It’s on Thursdays.”',
    'what thirteen o’clock|why thirteen o’clock|is there thirteen':
      '“It comes after twelve,” says Bram. “You’ve got to not be looking.”',
    'which memory|what memory did i sell|what did i sell|which memory did i pay with':
      '“I am not at liberty to say,” says Miss Marsh. “You made me sign something. It was very well drafted.”',
    'what is night school|what do you teach|what lessons|what is this school':
      '“Doors, Weather, Forgetting, and Advanced Apology,” says Miss Marsh. “There is no homework. You will find that it *comes home* with you.”',
    'what happens in day|what is day school|who teaches by day':
      '“By day they do French,” says Miss Marsh. “It’s the same staff. We are all *very tired*.”',
    'what time|what time is it|why thirteen':
      '“Twenty past thirteen,” says Miss Marsh. “It’s a good hour. Hardly anybody *uses* it.”',
    'how many pupils|how many students|who else is here':
      '“Thirty,” says Miss Marsh. “Thirty-one, if Mr Lisle has sat down.”',
    'how old school|who founded school|when was school founded':
      '“I opened it at twenty,” says Miss Marsh. “There was a cake. I’ve been told that there was a *cake*.”',
    'can i get it back|can i buy it back|can i have memory back':
      '“Everything can be bought back for what was paid,” says Miss Marsh. She squares the register with the edge of the table. “I shouldn’t ask what was *paid*.”',
    'why can’t i remember|why don’t i remember|have i been here before':
      '“You asked us to see to that,” says Miss Marsh. “You were *very* clear. You had underlined it.”',
    'is it safe|is lake safe|what is in lake|why not lake': '“It’s *deep*,” says Bram. “It’s on my arm.”',
    'where do i sleep|where is my bed|where dormitory':
      '“You’re asleep in it,” says Miss Marsh. “Do go up and *look*. Don’t wake yourself.”',
    'what is price|how much is term|how much lesson':
      '“One memory a term,” says Miss Marsh. “Your own, freely given, and never the same one twice.”',
    'does your hair glow|does hair glow in dark|is your hair on fire|does bram hair glow':
      '“Only when I know the answer,” says Bram. “So I couldn’t *tell* you.”',
    'why did bell cough|why bell cough|what wrong with bell|does bell have cold|why did bell ring again|why ring thirteen':
      '“It’s *shy*,” says Bram. “It’ll do twelve in front of anybody. It has to clear its throat for the other one.”',
    'why corridor pleased|how can corridor be pleased|why is corridor so long|why corridor happy|why is corridor longer|can corridor be pleased':
      '“It’s only like that with people it knows,” says Bram. He looks at the corridor; and then at you. “Have you two *met?*”',
    'how many been here before|how many people forgot|how many forgot it|how many people been here before and forgot it|does anyone remember being here':
      '“Eleven, to my knowledge,” says Miss Marsh. “Two of them *teach*.”',
    'what if i’m late again|what does it cost if late|what happens if i’m late|cost if i’m late twice|punishment for being late|what if late twice':
      '“The first time, one is late,” says Miss Marsh. “The second time, one finds that one *always was*. It gets into the school reports. One’s mother mentions it.”',
    'what happened to people who go here in daytime|where are day pupils|what happened to day pupils|where are people daytime|do day pupils know':
      '“Nothing whatever,” says Miss Marsh. “They’re upstairs, dreaming about an algebra test. *Somebody* has to.”',
    'is there change|is there any change|do i get change|did i overpay|can i have change':
      '“There *was* some change,” says Miss Marsh. “You said that it was to go towards the soup.”',
    'did i sign something|did i sign|have i signed anything|did i sign contract|what did i sign':
      '“Twice,” says Miss Marsh. “I had told you to go home, and sleep on it. So you signed it *again*.”',
    'how many sandwiches|what is exchange rate in sandwiches|exchange rate sandwiches|how much in sandwiches|what worth in sandwiches':
      '“Three to the sandwich,” says Bram, at once. “Two, if it’s *egg*.” It’s the only sum that anybody has ever seen him do.',
    'what happens to memory after you buy it|what do they do with memories|do they eat memories|what does she do with memories|where do memories go|what happens to memories':
      '“They go in *tins*,” says Bram. “With the date on. She lets them out on Sundays, for a run.”',
    'why is it midnight|why at midnight|why lessons at midnight': '“By day there are *governors*,” says Miss Marsh.',
    'why is it curious|what is curious':
      '“Nobody pays in advance,” says Miss Marsh. “One would have to know what it was going to *cost*.”',
    'what do i do now|what should i do': '“Find a desk that isn’t crying,” says Bram, “and don’t *sign* anything.”',
    'how long is term|when does term end':
      '“Until you have learnt it,” says Miss Marsh, “or have forgotten that you came.”',
    'what happens if you fail|what happens if i fail|can you fail':
      '“You do the year again,” says Bram. “You don’t *mind*. You’ve never seen it before.”',
    'why do you wear grey': '“I had a favourite colour,” says Miss Marsh. “It went on the *gymnasium*.”',
    'tell me about this place|tell me more about this place|tell me about school':
      '“By day it’s hockey,” says Miss Marsh. “By night we teach what people *need*. One pays with what one remembers. I’m told that it’s a good deal cheaper than hockey.”',
    'what happens at dawn|what happens in morning':
      '“You’ll wake up in your own bed, with ink on you,” says Miss Marsh, “and take it for *jam*.”',
    'whose idea was it to take memories|why do you take memories':
      '“Money ran out,” says Miss Marsh. “People never have *enough* of it. They have far too much of the other.”',
    'who is woman|who is that woman|who is woman in grey|why is she staring at me':
      '“That’s Marsh,” says Bram. “She isn’t staring. She’s *looking you up*.”',
  },
  scenes: {
    opening: {
      'you know what i paid|do you know what i paid|does she know what i paid':
        '“To the *ounce*,” says Miss Marsh. “You asked me not to say. You had underlined it.”',
      'when did i pay|when was it paid|when did i come':
        '“In August,” says Miss Marsh. “You had walked all night. I gave you a *towel*.”',
      'why thirteen|why does bell ring thirteen|why did bell ring again|why thirteen times':
        '“Twelve’s for going to bed,” says Bram. “The other one’s for getting *up*.”',
    },
    doors: {
      'what is behind my door|what is behind door|what is behind it|where does my door go':
        '“A kitchen,” says Miss Marsh. “One can tell by the handle. That has been opened with *elbows*.”',
      'whose door is this|is this my door':
        '“It’s yours,” says Miss Marsh. “It has been yours since you could *reach* it.”',
      'who made marks|who measured me|who wrote marks|who did marks':
        '“Somebody tall, with a soft pencil,” says Miss Marsh. “And once or twice somebody not so tall, on a *chair*.”',
      'who is other child|was there another child|are there other names|whose are other marks':
        'There’s a second row of marks, a hand’s breadth over yours. The name has been rubbed out next to every one. Somebody took such *care* over it.',
      'what is last date|what’s last date on it|what date is top mark|when was last mark':
        'It’s from this March. *Same again*, somebody has put, rather hard. *Stop standing on your TOES.*',
      'can you smell cooking|who is in there|what can you smell|what does it smell of':
        'Toast, and wet socks on a range. You’re hungry at once, for a breakfast that you have never *had*.',
      'how can i be sure it’s for me|how do i know it’s mine|how do i know it’s for me':
        '“You’d be sorry to see anybody else go *in*,” says Miss Marsh.',
      'did somebody call me in|did somebody use to call me in|who called me in|did someone call me through you':
        'There’s a place on the frame, at about the height of a mouth, where the paint has gone dark. It does that where a good deal has been *shouted*.',
      'whose door is red|whose red door|whose door':
        '“That is Isaure’s,” says Miss Marsh. “It has eleven locks. They’re all on the *outside*.”',
      'why no walls|where are walls|why are there no walls':
        '“We had walls,” says Miss Marsh. “People would keep *leaning* on them.”',
      'can i knock|should i open it|shall i open it':
        '“It’s very bad manners to open a thing that’s still making up its *mind*,” says Miss Marsh.',
      'did i live there|is it my house|whose house':
        '“You were *measured* there,” says Miss Marsh. “Every birthday. You stood on your toes for *seven*.”',
      'what behind yours|what behind your door|what is behind mine':
        '“You’ll have to be *in* to find out,” says Miss Marsh.',
      'why green|why is it green':
        '“Somebody loved it,” says Miss Marsh. “One doesn’t paint a door that colour for *sense*.”',
      'do you have door|have you door': '“I had it *bricked*,” says Miss Marsh.',
      'where does it go|where does door go|where does it lead':
        '“*Back*,” says Miss Marsh. “They all do. It’s only a question of whose.”',
      'which one mine|which door mine': '“The one that looks pleased to see you,” says Miss Marsh.',
      'what is behind bram’s door|what behind yours': '“Broom cupboard,” says Bram, too fast.',
      'what last mark say|what does last one say|how tall was i|what do marks say':
        'The last is just the height that you are. *You can stop now*, somebody has written, and has drawn the fish waving.',
      'what is behind mine|what behind green door|what is behind door|where does door go':
        'You put your ear to it. Somebody is laying a table for four.',
      'whose handwriting|who wrote heights|who measured me':
        'It is a man’s hand, with a pencil that wanted sharpening. He has put a small fish by every birthday.',
      'is paint fresh|is it fresh|is paint wet|is it wet|how old is paint':
        '“It was done in the week that you were born,” says Miss Marsh. “There’s still a *thumb* in it.”',
      'how old was i at top|how old was i|when was last mark made|when was top mark|how old top mark|when last mark':
        'It has a date by it, quite small. It’s the first of August, this year. The pencil has gone in deep, as if somebody had been leaning on the top of your head.',
      'is there another name|is there another name on frame|whose name other side|does someone else’s name stand on other side|are there other marks|is anyone else’s name on frame':
        'Down the other side there’s a second row of marks, always a hand higher than yours. The names have been taken off it, very gently, with bread.',
      'what happens if you open someone else’s|what if open wrong door|what if i open someone else’s|what happens if you open someone elses|what happens if wrong door|can i open someone else’s':
        '“You get their *mum*,” says Bram. “I did it once. She was ever so nice about it. I had to have a bath.”',
      'can you come back out|can i come back out again|has anyone not come back|has anyone ever not come back out|did anyone get stuck|can i get stuck|will i come back':
        '“One generally comes back,” says Miss Marsh. “There was a girl who stayed to supper. She sends us a card. It’s always the same *Tuesday* on it.”',
      'what if i’m not for it|what if it doesn’t like me|what if door doesn’t want me|what if it’s for me but i’m not for it|what if it doesn’t open':
        '“Then it *sticks*,” says Miss Marsh, “and one goes away, and improves. That one has never stuck for you in its life.”',
      'what is window then|what is window|if door is question what is window|so what window|what is wall then':
        '“A window’s an *opinion*,” says Miss Marsh. “It has seen one side of the garden, and thinks that it knows.”',
      'who painted it|who painted door|who painted it green|who painted door green':
        '“Three people,” says Miss Marsh. “Two of them were under four feet. You’ll see that it gets very *thick*, towards the bottom.”',
      'whose hand was i pushing off|whose hand was it|who was i pushing off':
        '“It was a smaller one than yours,” says Miss Marsh, “and it pushed *back*.”',
      'did i have brother or sister|did i have brother|did i have sister|do i have brother or sister':
        '“There are two sets of marks on that frame,” says Miss Marsh. She has closed the register, with a finger in it.',
    },
    isaure: {
      'why did you want it|why did you want my memory|why did you want to buy it':
        '“It weighed more than the others,” says Isaure. “I thought that it must be a *prize*. It was only somebody being glad.”',
      'can you show it to me|can you show me|will you show me|show me memory':
        '“I haven’t *got* it,” says Isaure. “I only looked. I’ve been trying to do the laugh ever since. It comes out as a cough.”',
      'what happens if i buy it back|what if i buy it back|can i buy it back':
        '“You’d have to give back whatever you got for it,” says Isaure. “Nobody ever asks what they *got*.”',
      'what memories did you buy|which memories did you buy|what did you buy':
        '“Three Christmases, a pony and a *dentist*,” says Isaure. “It was a job lot.”',
      'who taught you to write|where did you learn to write|whose handwriting is it':
        '“Somebody called Felicity,” says Isaure. “I paid nine pounds for her.”',
      'was there somebody in it|was somebody in it|who was in it|was there anyone in it|who was in boat':
        '“I’d only the one *second*,” says Isaure. “It was nearly all splash.”',
      'who were you horrid to|who did you use to be horrid to|who were you mean to':
        '“Everybody,” says Isaure. “I had a *rota*.”',
      'was it boy or girl|was it boy|was it girl': '“It was a *laugh*,” says Isaure.',
      'is it awful being kind|is being kind awful|what is it like being kind|do you hate being kind':
        '“It’s the *hours*,” says Isaure.',
      'has she cried since|has isaure cried|did she cry|has isaure cried since':
        '“Every Tuesday,” says Bram. “She books the *linen cupboard*.” He looks at his arm. “I wasn’t to say that,” says Bram.',
      'did you look at my memory|you looked at my memory|did you look':
        '“For one second,” says Isaure. “I’d bought eleven childhoods. I’d never *looked* at one that was looking back.”',
      'how much did you offer|what did you offer|how many offer':
        '“*Forty*,” says Isaure. “There was a circus in one.”',
      'are you rich|why you rich|how do you pay': '“I pay in *Augusts*,” says Isaure. “I never cared for August.”',
      'how many memories you have|how many have you got':
        '“Two hundred and six,” says Isaure. “I keep them in *order*. I can’t tell which one’s first.”',
      'who are you|what your name': '“Isaure Vane,” says Isaure. “I’ve eleven middle names. They’re not all *mine*.”',
      'why collect memories|why you buy memories|why collect': '“Mine were all of *corridors*,” says Isaure.',
      'do you want it back|do you still want it': '“No,” says Isaure. “I want one of my *own*.”',
      'was i happy': '“*Disgustingly*,” says Isaure.',
      'why stand on my shoelace|why standing on shoelace':
        'Isaure looks down, and steps off it. “I wanted you to *stop*,” she says. “I’ve only ever bought people. I don’t know how one does it for nothing.”',
      'what did you see|what did isaure see|what was in memory|who was in boat':
        '“Somebody laughing,” says Isaure. “In a boat. I’ve eleven childhoods, and I’d never had *that*.”',
      'can i have it back|do you have it|who has it now|where did marsh put it|where does marsh keep it|where is it now|where is my memory':
        '“*She’s* got it,” says Isaure, with a nod at the study. “It’s in a tin. One can hear it *rowing*.”',
      'what colour was it|describe it|describe memory|what colour|one thing about it':
        '“*Yellow*,” says Isaure, before she can stop herself. “There was a yellow jumper. It came down to your knees. It can’t have been yours.”',
      'whose memories were forty|whose forty memories|whose memories were they|whose were they|who did you buy them from|whose forty':
        '“A netball team’s,” says Isaure. “We won the cup. I was *six* of us.”',
      'did it make you sad|does it make you sad|did it make you sad or happy|how did it make you feel|were you sad|did it make you happy':
        '“It made me *hungry*,” says Isaure. “I’ve looked that up. It isn’t even under feelings.”',
      'why marsh keep it unopened|why is it unopened|why doesn’t marsh open it|why didn’t marsh look|why does marsh keep it':
        '“She says that it’s still *warm*,” says Isaure. “One can’t put that sort in with the others. They’d all want to go home.”',
      'was i in it|was i there|am i in it|was it me|did you see me':
        '“You were the *small* one,” says Isaure; and then she’s suddenly very busy with a button.',
      'is that your handwriting|did you buy your handwriting|did you buy handwriting|is that perfect handwriting|whose handwriting do you have|is your handwriting real':
        '“It was a *nun’s*,” says Isaure. “I find that I can’t put anything rude in it.”',
      'do you miss being horrid|do you miss it|do you miss being mean':
        '“On Tuesdays,” says Isaure. “I used to do the little ones’ lockers. They keep asking whether I’m *ill*.”',
      'what is worst thing you sold|what did you sell':
        '“I’ve never sold one of *mine*,” says Isaure. “I haven’t one that anybody would give me a bun for.”',
    },
    cocoa: {
      'what should i not look for|what shouldn’t i look for|what must i not look for|look for what':
        '“If it *said*,” says Bram, “you’d know where to start.”',
      'what does note say|what is on note|what does it say':
        '*Don’t look for it*, it says. *You were right.* You notice that it doesn’t say what *about*.',
      'what did mr lisle forget|what did you forget|what did others forget':
        '“My bicycle,” says Mr Lisle. “I know that, because I *came* on one.”',
      'how did it get there|who put it there|how did note get there':
        '“It was under the biscuit,” says Bram. “Whoever it was *knows* you.”',
      'right about what|what was i right about|what were you right about':
        '“It’ll be *the* thing,” says Bram. “There’s generally only the one.”',
      'did they manage and i didn’t|why is my saucer not empty|why is my saucer different|why is everybody else’s saucer empty|did everyone else manage':
        '“They forgot,” says Mr Lisle. “You were *reminded*. It’s a much more advanced mistake.”',
      'can i ask myself things|can i ask myself|can i write to myself':
        '“You can *ask*,” says Bram. “I do. I’m mostly out.”',
      'do i sound like liar|do i sound like i’m lying|am i lying|do i sound like somebody who is lying':
        '“You sound like somebody being *brave*,” says Bram. “It’s the same, with fewer commas.”',
      'did i write this|did i write that|who wrote this':
        'It is your hand. You cross your sevens like that. There are no sevens in it. You *know* it, all the same.',
      'who wrote note|whose note|is that my handwriting':
        'It is your hand. You cross your sevens like that. There are no sevens in it. You *know* it, all the same.',
      'why forget|why do we forget|what is point of forgetting':
        '“It makes *room*,” says Mr Lisle. He looks about, to see what for.',
      'is there sugar|any sugar':
        '“There *was*,” says Mr Lisle. He looks for it in his pockets, and finds a bus ticket, and is very much moved by it.',
      'did you forget something|what did you forget':
        '“I had a *teaspoon*,” says Bram. He looks at his hand. “I’m almost sure that I had a teaspoon.”',
      'who wrote note|what was i right about':
        'It is your own hand, and it was pressed so hard that it has gone through the paper, and into the saucer.',
      'what did i forget|what did you forget':
        '“Something *small*,” says Mr Lisle. He looks at his shoes. There is only one of them.',
      'have you taught this before|did you teach this before|how often have you taught this|have you taught this lesson before':
        '“It does feel *worn*,” says Mr Lisle. “As a step does, in the middle. I think that somebody must have.”',
      'who put note here|did you see who put this here|who put this here|did anyone see who|who left note|did you see who wrote it':
        '“You did it with your eyes shut,” says Bram. “I was peeping. You were ever so *quick*.”',
      'how did i do that|how did i write it with my eyes shut|how did i write|how write with eyes shut|how did i do that with my eyes shut':
        '“It was only your *head* that was forgetting,” says Bram. “Your hand looked like it was doing the other thing.”',
      'don’t look for what|what am i not looking for|what shouldn’t i look for|what is it i shouldn’t look for':
        '“If it told you *that*,” says Mr Lisle, “you’d have found it.” It’s the first sentence that he has got to the end of all night. He’s quite pale.',
      'when did i write this|when was it written|how old is note|when did i write it|when was this written':
        'The ink’s wet. But the paper has been folded for months. It has gone soft along the creases, like a thing that’s taken out at night.',
      'do you remember your name|does lisle remember his name|does mr lisle remember his own name|do you know your own name':
        '“It’s on the *door*,” says Mr Lisle. “I only get into trouble out of doors.”',
      'can you unforget|can you un-forget something|can you get it back|is forgetting forever|does it come back|is forgetting for ever or can you get it back':
        '“It comes back by itself, now and then,” says Mr Lisle. “It’s generally on the *stairs*. One stands there, with one foot up.”',
      'has anybody else got note|did anyone else get note|does isaure have note|does bram have note|has anyone else got one|who else got note':
        '“Only you,” says Bram. “I looked under mine. It only says *this way up*.”',
      'where did teaspoons go|where are teaspoons|where did spoons go|who took teaspoons|who has teaspoons':
        '“There’s a new one in the kitchens, who *hides* them,” says Bram. “You get them back. Mine was in my hat.”',
      'can i forget maths|can you forget maths|can i forget school|could i forget french':
        '“One boy did *that*,” says Mr Lisle. “He has had nine birthdays since March. Nobody has liked to say.”',
      'what colour did you forget|which colour did you forget|what colour did you forget bram':
        '“It’s the one next to *blue*,” says Bram. “There’s a bit of the flag now that’s only wind.”',
      'why tell myself not to look|why would i write that|why write don’t look|why would i tell myself not to look|why did i write that':
        '“I bet you *knew* that you’d look,” says Bram. “I bet you’d just run out of other ways to ask.”',
      'who is r|who wrote note|who is r in note':
        'It’s your own writing, and your own initial. You were in a hurry. You had left off the *tail*.',
    },
    ledger: {
      'who was going to die|how did they die|who died|how did he die':
        '“It doesn’t say *how*,” says Bram. He holds the page up to the candle. “It’s gone all wavy. It’s been in the *wet*.”',
      'what does page say|what does ledger say|what does it say':
        '*Received: one person. In payment for: one person’s life.* It’s in her very best hand. After *life* she has had to stop, and sharpen the pencil.',
      'what happens if we’re caught|what if we’re caught|what if she finds us|what happens if she catches us':
        '“We get a *lesson*,” says Bram. “It’s all they’ve got, here.”',
      'whose life|whose life is it|whose life was it|who was it for|who did i save|who did i rescue':
        '“It only says *person’s*,” says Bram. “She’d have put *pupil’s*, if it was one of us.”',
      'is there date|is there date on it|what date is it|when did i sell it':
        'The twelfth of August. There’s a blot after it. It’s the only blot in the book.',
      'have i walked past them|did i walk past them|have i met them|do i know them':
        '“They’d have said *hello*,” says Bram. He thinks about it. “Unless you’d asked them not to.”',
      'why do i feel robbed|why does it feel like robbery|was it fair price|why feel robbed':
        '“Because you *had* it,” says Bram. “I didn’t feel a thing, till I knew that there’d been a sandwich.”',
      'who sat there|who sat in fourth chair|whose chair was it|who had fourth chair':
        '“Somebody who *kicked*,” says Bram. Your hand has gone down to your shin.',
      'who is alive|who alive shouldn’t be|who shouldn’t be alive':
        '“There’s a new one in the kitchens,” says Bram slowly. “Since August. He *whistles*.”',
      'did i save somebody|did i save someone|did i save': '“You must have,” whispers Bram. “It says *paid*.”',
      'who did i sell|whose life|who is person|who is it':
        'Nobody’s name is there. There is only a place where the paper has been rubbed thin, by somebody’s thumb.',
      'is it my brother|do i have brother|who is my brother':
        '“There’s a *gap*,” whispers Bram. “After your name. I thought that it was a blot. It’s about the size of a *person*.”',
      'would i sell person|would i do that|would i|did i really sell person|would i sell someone':
        '“Not for *you*, you wouldn’t,” says Bram. He has his finger under the line. “It doesn’t say that it was for you.”',
      'what sort of pie|what pie|what kind of pie|what was in pie|what sort of pie was it':
        '“*Leek*,” says Bram. “It had a leaf on the top, made out of pastry. Somebody had *bothered*.”',
      'why are we hungry|why so hungry|why am i hungry|why do we want lunch|why hungry':
        '“It’s the *drawer*,” says Bram. “It makes you want your lunch, so that you’ll go. I’ve been in here four times. I’ve only ever got as far as custard.”',
      'who do i know dead|who nearly died|who meant to be dead|who was supposed to die|who do i know that nearly died|who do i know that’s meant to be dead':
        '“There’s nobody *ill*,” says Bram. He’s counting on his fingers. “There’s Cook, and she’s ninety. There’s the new one who helps her. He’s afraid of the *bath*.”',
      'do they remember me|do they know me|do they know i don’t know them|will they know me|do they remember':
        '“It only says that *you* paid,” says Bram. He looks all down the other column. “I think that they got to keep theirs.”',
      'did they agree|did they agree to it|did they know|did they sign|were they asked':
        'There’s a line for the other party to sign on. *Unable to attend*, it says there, in Miss Marsh’s writing.',
      'is it somebody at this school|is it somebody here|are they here|is it someone at school|are they at this school':
        '“There’s only us,” says Bram, “and the teachers, and the soup.” He stops. “Nobody ever asks who *does* the soup,” says Bram.',
      'what date|what date is on line|when did i sell|when was it|what day did i sell|when did i do it|what date on page':
        '*August the ninth*, it says. *Ten past four in the morning.* There’s a column for the weather, too. She has put *yes*.',
      'what price|for what price|what did i get|what did i get for it|how much for person|how much did i get':
        '“One,” says Bram. He puts his finger on it. “You paid one, and you got one. It’s the only page in here that comes out *even*.”',
      'how do i find out who it was|how do we find out|how can we find out|who would know|how find out|how do we find them':
        '“You’d have to ask somebody who *looked*,” says Bram. He goes rather pink. “She’ll be up. She irons.”',
      'did i love them|did i like them|did i love':
        '“I’ve sold *loads*,” says Bram, “and I’ve never had one in here that was worth a whole person.” He wipes his nose. “So, yes.”',
      'who signed for school|who signed|whose signature|who else signed|who signed it':
        '*O. Marsh*, it says. It’s a very firm hand, as far as the *M*. The rest might have been done on a train.',
    },
    lake: {
      'why aren’t you allowed to tell me|why can’t you tell me|why won’t you tell me|why not tell me':
        '“I promised somebody,” they say. “You’d get on. You’re ever so *like* them.”',
      'what happened at lake|what happened here|what happened to you':
        '“I got cramp,” they say. “And then I got soup. There’s a bit gone from the *middle*.”',
      'why is lake dangerous|why is lake not a short cut|is lake dangerous|is it deep':
        '“It goes cold, about ten feet out,” they say. “I could show you the place.” They don’t.',
      'what happens if i remember|what if i remember|what if i remember you':
        '“Then I’d have to be *going*,” they say. They say it to their feet.',
      'why are you sad|are you sad|have you been crying|why are you crying':
        '“It’s the *onions*,” they say. “I do forty a night.”',
      'how often do you wait|do you wait here often|are you waiting for someone|are you waiting':
        '“I’m not *waiting*,” they say. “I’m sitting down, facing the path.”',
      'are you cross with me|are you angry with me|do you hate me|are you cross':
        '“I was, for about a week,” they say. There’s a silence. “I mean, one *would* be,” they say.',
      'where were you going when you first came|how did you first come here|where were you going when you came here':
        '“I was *brought*,” they say. “I was a bit wet.”',
      'did we have boat|did we ever have boat|boat':
        '“It *leaked*,” they say, and then, quickly, to the water: “Boats do. One hears.”',
      'why you sit here|why are you sitting here':
        '“It’s where I came out,” they say. “I like to check that it’s still *wet*.”',
      'what your name|who are you|what are you called':
        '“I’m in the kitchens,” they say. It is not what you had asked.',
      'do i know you|have we met|are you my brother':
        'They look at the water for a good while. “I’d *like* to,” they say.',
      'did you like soup|what soup|do you like soup':
        '“Every Thursday,” they say, and look hard at the water. “You hated the carrots. You used to put them in my—” They stop.',
      'do you remember me|do you know me|do you remember who i am':
        '“Not a *thing*,” they say, at once. They have put your collar straight before they can stop their hand.',
      'why did your face do that|why did you look happy|why did you stop smiling|why face|why did you look sad':
        '“I thought that you were somebody,” they say. That doesn’t seem to have come out right. “Somebody *else*,” they say.',
      'does your name start with r|starts with r|does it start with r|is your name|can i guess your name':
        '“There *was* one with an R,” they say. “I’m told that they were saving it.”',
      'do you live behind green door|do you know green door|have you got green door|green door':
        '“I used to hold it *shut*,” they say, “while somebody counted to a hundred.” They think about that. “It was a game,” they tell the water. “In a book.”',
      'are you older or younger|are you older than me|are you younger than me|are you older|how much older are you':
        '“*Older*,” they say. They say it like somebody who has had to say it a good deal, and mostly about the front seat.',
      'why didn’t you say anything|why didn’t you tell me|why not tell me|why don’t you tell me|why did you not say':
        '“You looked so *well*,” they say. “I thought, one of us ought to.”',
      'were you in lake|did you fall in|did you drown|were you one who drowned|did you fall in lake|have you been in lake':
        '“I was late back for *tea*, once,” they say. They take one foot out of the moon, and look at it, and put it back with some care.',
      'how do you know i won’t know you|how do you know i don’t know you|how can you tell i don’t know you':
        '“You didn’t push me *in*,” they say.',
      'do you always wait here|do you wait here every night|are you here every night|do you come here every night|do you always wait out here at night':
        '“Only till they’ve all gone up,” they say. “It’s in case anybody should come down, and want…” They look about. “*Salt*,” they say.',
      'does it bother you|do you mind that i don’t know|does it hurt that i don’t know|do you mind|does it make you sad':
        '“I’ve done harder,” they say. “I once did the whole of somebody’s paper round, in the *snow*. They’d told our mum that they had a cold.”',
      'is moon cold|is moon in there cold|is water cold|is it cold in there|how cold is it':
        '“Only round the edges,” they say. They shift their feet over a bit, so as to leave you half.',
      'why are you wet|why are your trousers wet|why wet|why are you so wet':
        '“That’s only as far as the *knee*,” they say. “The rest of it’s washing-up.”',
      'who cut your hair|what happened to your hair|who does your hair|who did that to your hair':
        '“I do it with the kitchen scissors,” they say. They feel round behind, where it’s worst. “There used to be somebody who did the *back*.”',
      'why do you have my chin|why do we look alike|are we related':
        '“It’s a very ordinary chin,” they say. They turn it away, towards the water, as if you might recognise the *rest*.',
      'were we close|were we friends|did we know each other well':
        '“I shouldn’t think so,” they say. They’ve moved along the jetty, by about one person.',
    },
    last: {
      'would he be dead again|would he be dead|would he die|will he die|would he drown again':
        '“Yes,” says Miss Marsh. “He’d have been dead since August. There would be nobody whistling.”',
      'is that my brother|is he my brother|is that my brother out there|is he one on jetty':
        '“Yes,” says Miss Marsh. “He goes down there when the soup’s on. He tells me that he isn’t *waiting*.”',
      'how did he drown|what happened to my brother|how did my brother die|how did he die':
        '“He swam out after a hat,” says Miss Marsh. She looks at her spectacles. “It was *yours*.”',
      'what happens if i undo it|what if i undo it|what happens if i take it back|what if i take it back':
        '“You’d have every day of him,” says Miss Marsh, “up to the ninth of August. There’s a place for the stone. You had *chosen* it.”',
      'what happens if i don’t|what happens if i do nothing|what happens if i leave it':
        '“Then he goes on with the soup,” says Miss Marsh, “and somebody will have to *introduce* you.”',
      'what would he want|what does he want|what would my brother want':
        '“To be shouted at to come in for his *tea*,” says Miss Marsh. “I’m not to say who by.”',
      'can i ask him|should i ask him|can i talk to him first|what if i ask him':
        '“He’d say, *whatever you like*,” says Miss Marsh, “and he’d carry it about with him for good. I shouldn’t.”',
      'will i ever remember him|will i remember him|will it come back|will i get my memories back':
        '“No,” says Miss Marsh. “But I’ve noticed that you always take two *spoons*.”',
      'did i say goodbye|what did i say to him|what was last thing i said':
        '“You said, *don’t be long*,” says Miss Marsh.',
      'would it hurt him|will it hurt him|would he feel it|would he know':
        '“He wouldn’t know,” says Miss Marsh. “It’s the only thing that can be said for it.”',
      'who else knows|does anybody else know|who knows':
        '“Mr Lisle did,” says Miss Marsh. “He has been so *good* about it.”',
      'what is his favourite cake|what cake does he like|what is his favourite':
        '“Ginger,” says Miss Marsh. “He picks out the *ginger*.”',
      'did you ask what life cost|was that your birthdays|what did you pay with|did you pay with birthdays':
        '“I paid in birthdays,” says Miss Marsh. “One does so think, at seven, that there’ll always be another.”',
      'could somebody else remember him for me|is it still in isaure|could isaure remember him|can someone remember him for me|is it still in her':
        '“She has the one second,” says Miss Marsh. “She comes down on Fridays, and *minds* it.”',
      'where do you keep days|where are days|do you keep them in jar|where do you keep memories':
        '“In the tin with the swans on,” says Miss Marsh. “I’ve had to put a *book* on the lid. They will laugh.”',
      'would bram forget me|would bram forget me too|will bram forget me':
        '“He’d find you on his *arm*,” says Miss Marsh. “He has you written down on both.”',
      'does he remember drowning|does he remember it|does he know he drowned':
        '“He remembers being cold,” says Miss Marsh, “and then *soup*.”',
      'what was he like|what is he like|what brother like':
        '“He whistles,” says Miss Marsh. “Flat. He *hides people’s spoons*.”',
      'does he know|does he remember|does brother know':
        '“All of it,” says Miss Marsh. “He asked for the kitchens. He said that you never *could* walk past soup.”',
      'what brother called|what is his name|brother name':
        '“I gave you my word that I’d not say it first,” says Miss Marsh. “But he *answers* to it.”',
      'will he miss me|does he miss me|did he miss me|has he missed me':
        '“He lays for thirty-*one*,” says Miss Marsh. “I used to correct him.”',
      'who did you sell|did you sell someone|who have you sold|who did you give up':
        '“A small girl,” says Miss Marsh, “with plaits, I’m told. I sold her for a *building*.”',
      'what tune called|what is tune|what song is it|name of tune|what is that song|what is he whistling':
        '“It hasn’t a name,” says Miss Marsh. “It was for going upstairs to bed to. You did the words. He did the *flat*.”',
      'will he still work here|if i forget will he stay|what happens to him if i forget|will he still be here|where will he live':
        '“Somebody has to do the *breakfasts*,” says Miss Marsh. “The day school has never once asked where they come from.”',
      'did i cry|did i cry in august|was i crying|was i sad in august':
        '“Not until you’d signed,” says Miss Marsh. “You didn’t want it to *run*.”',
      'what was he like before|what was he like when he was small|what was he like as child|what was he like small|how was he as kid|what did he used to be like':
        '“He bit a dentist,” says Miss Marsh, “and he gave you his bed, the winter that yours was by the window. You told me both in the one *breath*.”',
      'why offer it|why did you offer|why offer if you hoped i’d refuse|why did you tell me price|then why offer it':
        '“You had asked me what it cost,” says Miss Marsh. “I’ve never told a pupil the wrong answer to a *sum*. I wish that I’d begun that night.”',
      'could he sell you his memory|can he give me his memories|can i have copy of his memories|could i have his memories|can he share his memories':
        '“You would get it from *his* side,” says Miss Marsh. “You’d remember a small person in a large jumper; and being very cross; and not letting go of its hand.”',
      'is he older|is he my older brother or younger|is he older or younger|is he younger|how old is he|how old is my brother':
        '“Older,” says Miss Marsh. “By four years. You told me that it was three and a *half*.”',
      'why can’t he tell me|why can’t he just tell me all of it|can he tell me everything|why doesn’t he tell me|could he tell me everything':
        '“He *means* to,” says Miss Marsh. “He has been putting it in order. There’s a very great deal about a tortoise.”',
      'did he ask you to take it back|did he ask you to undo it|did he ask|was he angry|what did he say when he found out':
        '“Every night for a week,” says Miss Marsh. “I told him that it wasn’t his to return. He threw a *colander*.”',
      'who taught him song|who taught him that song|who taught him tune|where did he learn tune|where does tune come from':
        '“You did,” says Miss Marsh. “You had it quite *right*. He has been working on it ever since.”',
      'can he come home|can he live at home|is he stuck in kitchen|can he come and live at home|can he leave kitchen|is he trapped here':
        '“He may go wherever he likes,” says Miss Marsh. “He likes the window over the sink. One can see your *bed* from it.”',
    },
  },
  cast: {
    ottoline: {
      'how long you teach|how long you here|how long headmistress':
        '“Forty years,” says Miss Marsh. “I have not lost a pupil. Some have lost rather a lot of *themselves*.”',
      'have you eaten|are you hungry':
        '“I dine at eight,” says Miss Marsh. She looks at the clock. It is twenty past thirteen. “I *dined* at eight.”',
      'where you from|where you grow up|where you born':
        '“I’ve a photograph of a gate,” says Miss Marsh. “I’m told that I *swung* on it.”',
      'favourite|what you like':
        '“The first snow,” says Miss Marsh. “I have to be told, every year, that I’ve *seen* it.”',
      'what you miss|do you miss childhood|do you regret':
        '“One can’t,” says Miss Marsh. “That’s what’s so very *neat*.”',
      'did you have pony|what pony called|tell pony':
        '“He was called *Biscuit*,” says Miss Marsh, “or he *ate* one. The note’s smudged.”',
      'are you married|were you married': '“It doesn’t say so,” says Miss Marsh, having looked.',
      'what did you pay for your birthdays|what did you get for your birthdays|what did you get for your childhood|what did you sell your childhood for|what did you pay for school':
        '“This staircase,” says Miss Marsh, “and the one above it. I had meant to keep back a *Whit Monday*. It went on the roof.”',
    },
    bram: {
      'how many years have you been here|how many years|how long you here':
        '“Three,” says Bram. “I did the second one *three* times.” He counts it up on his wrist.',
      'how many you sold|how many memories|what you sold': '“Loads,” says Bram. “I’ve got it down as *loads*.”',
      'have you eaten|are you hungry':
        'Bram looks at his wrist. “*Yes*,” reads Bram. He looks at his other wrist. “*No*,” reads Bram, much happier.',
      'where you from|where you live':
        '“Tully’s Yard,” says Bram, off his elbow. “There’s a dog. He’s *fine with it*.”',
      'why inside out|why blazer inside out': '“So the day school won’t know that it’s me,” says Bram.',
      'favourite|what you like': '“Finding one,” says Bram. “In a *pocket*. That I’d forgotten I’d still got.”',
      'are you scared|are you afraid': '“I sold it,” says Bram. “I got a *ruler*.”',
      'what did you pay|what did you pay with|what have you paid|what did it cost you':
        '“What our stairs smell of,” says Bram. “I thought, who’d want *that?* And now I can’t find our house in the dark.”',
      'what memory did you sell|which memory did you sell|what did you sell first':
        '“I’ve no idea,” says Bram. “That’s how you know that it went *through*. I got a sandwich.”',
    },
    isaure: {
      'why you so mean|why buy memories|why you buy': '“I’m *prepared*,” says Isaure.',
      'have you eaten|are you hungry': '“I remember a marvellous picnic,” says Isaure. “It wasn’t *mine*.”',
      'do you have friends|who your friend':
        '“I remember several,” says Isaure. She turns her notebook round, so that it is square. “They wouldn’t know *me*.”',
      'where you from|what your parents like|where parents': '“Which?” says Isaure.',
      'do you have memories of your own|do you have any memories of your own|do you have your own memories|what is your own memory|do you remember anything yourself':
        '“One,” says Isaure. “I’m four, and I’m on a railway platform, with a label on. It’s very clearly *written*.”',
      'why do you never pay with your own|why don’t you pay with yours|why not use your own memories|why never use your own|why not pay with your own|why do you never pay with your own ones':
        '“I had them *valued*,” says Isaure. “I was offered a biscuit for the set.”',
    },
  },
};
