/*
 * Supplies the written replies for one story as plain data, with no logic of its own. Each entry
 * pairs a key, holding one or more phrasings of a question separated by "|", with the single reply
 * they share. Entries sit at three levels: the tale as a whole, one group for each scene, and one
 * group for each character who can be asked. The same question can therefore be answered
 * differently by place or by person: "are you hungry" gets plums from lian, a peach from shan and
 * a goat from kuo. The import is type-only, so it leaves nothing behind at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * Phrasings are lower case, mostly without articles, and use the curly apostrophe, which needs no
 * escaping inside the straight quotes; a straight one would end the string. The object compares
 * whole keys, not the phrasings inside them, so "what if i do nothing" can stand in water, mirror,
 * smoke, threshold and last with a different reply in each. Entries keep their written order when
 * enumerated, so moving one changes what a loop meets first. Asterisks are part of the reply text.
 * Replies in opening call the sweeper "the old man" and dodge whether he is the master; new ones
 * there should keep that secret.
 */
export const quietFistAnswers: StoryAnswers = {
  tale: {
    'how do i open it|how open door|how open first door':
      '“You’ve been pushing,” says the young woman on the wall. “It opens *towards* you. They all do. It’s ever so annoying.”',
    'why eat plum|why eating plum|where did you get plum':
      '“He counts them,” says the young woman on the wall. She throws him the stone. He catches it without looking up. “*Nine*,” says the old man.',
    'can i get up|may i get up|should i get up': '“You’d only be *standing*,” says the old man. He sweeps round you.',
    'do i have to pay|how much cost|what does it cost': '“There’s a broom,” says the old man.',
    'how many doors|how many gates': '“Seven,” says the young woman on the wall. “People generally stop at *lunch*.”',
    'what behind door seven|what is seventh door|what behind seventh|what is behind last door':
      '“I’ve only *smelled* it,” says Lian Yue. “It smells of rice.”',
    'can you teach me|will you teach me|teach me to fight':
      '“I could show you how to hold the other end of this,” says the old man. It is a broom.',
    'what is your name|who is girl|who are you on wall':
      '“Lian Yue.” She spits a plum stone over the wall. There is a distant *ow*.',
    'can i have plum|can i have one|are plums good':
      '“They’re on the tree,” says Lian Yue. “The tree’s on the *cliff*. That’s the lesson. I’m joking. Here.”',
    'did i pass|did i win|was that good': '“You fell on your *own* side,” says Lian Yue. “That’s new.”',
    'can i try again|can i go again|again': '“It’s the same *step*,” says the old man kindly.',
    'what is special about you|are you master|are you shan':
      '“Do I look like one?” says the old man. He really would like to know.',
    'how did you do that|how did you do it|what did you do':
      '“I?” says the old man. “I was *sweeping*. You came in very fast.”',
    'how did he do that|how did old man|what happened to me|how did i fall':
      '“You lifted your foot,” says Lian Yue. “He was kind enough to take it from there.”',
    'why minding leaves|why mind leaves|what is special about leaves': '“They’re in *order*,” says the old man.',
    'how old old man|how old master':
      '“A hundred and four,” says Lian Yue. “Ninety, on his good days. He forgets which way he’s *counting*.”',
    'where is master|where master shan|who is master': '“He’s about,” says the old man. “He isn’t much to look at.”',
    'what are doors|what seven doors|what second door|what are seven doors':
      '“Sweeping, water, hunger, mirror, mother, mountain,” says Lian, on her fingers. She looks at the last finger, and folds it in again.',
    'how long does it take|how long to learn|how long train':
      '“Three weeks,” says Lian Yue, “or nine years. It’s the *same* three weeks.”',
    'what mountain called|where are we|what mountain':
      '“Cold Cloud,” says Lian Yue. “There’s a warm one next door. *They* get tourists.”',
    'how many pupils|who else trains here|how many students':
      '“Me,” says Lian Yue. “You. A goat, for a bit. She was *good*.”',
    'why do you want to teach|why learn|why did i come':
      '“You’ll have a reason,” says Lian Yue. “Put it down by the gate. Everybody’s is there. It’s a *heap*.”',
    'where sleep|where do i sleep|where do i stay':
      '“There’s a mat,” says Lian Yue. “It’s the thin one. They’re *all* the thin one.”',
    'who is kuo|who kuo|is kuo dangerous':
      '“He was second pupil,” says Lian. “He opened five. Then he thought: why *knock*?”',
    'what do we eat|what is for dinner|is there food': '“Rice,” says Lian Yue. “On feast days there’s *more* of it.”',
    'can i hit back|how do i beat him|how do i win':
      '“You could ask him to *stop*,” says Lian Yue. “I’ve often thought that nobody’s tried it.”',
    'how many people fall|how many people fall over here|how many fall each day|does everyone fall':
      '“Two, on a weekday,” says the young woman on the wall. “There was a *wedding*, once.”',
    'why is door made of leaves|is there even door|is there no door|is door shut or is there no door|where is first door|where is door':
      '“It used to be wood,” says the old man. “People *would* try to open it.”',
    'did you land on your back|did you fall too|did you fall first time|did that happen to you|did you land on your back too first time':
      '“On my *front*,” says the young woman on the wall. “I’d taken a run at it.”',
    'where is second door|where second door|which way is second door':
      '“Down there,” says the young woman on the wall. “It’s the *wet* one.”',
    'is there lift|is there easier way|is there another way up|is there back door|is there another way in':
      '“There’s a basket, for the turnips,” says the young woman on the wall. “*They’ve* never had any trouble with the door.”',
    'how long were you on your back|how long did you lie there|how long was she on her back|how long she on her back|how long on back|how long you on her back':
      '“Until the *soup*,” says the young woman on the wall.',
    'what counts as opening|what counts as opening door|how do i know it’s open|when is door open':
      '“You’ll feel a draught,” says the young woman on the wall.',
    'why does he care about leaves|why care about leaves|why care about leaves so much|why do leaves matter':
      '“They’ve only the one *afternoon*,” says the old man.',
    'what did you hit me with|what did he hit me with':
      '“Your *foot*,” says the old man. “It was very kind of you to bring it.”',
    'what was door|where was door': '“You’d your chin up,” says Lian Yue. “It’s about as high as a *chin*.”',
    'is that leaf yours': '“It’s the *tree’s*,” says the old man. “He’s only lending them.”',
    'why sweep here|what is sweeping for':
      '“They come back in the *morning*,” says the old man. You can see that he has never got over his luck.',
    'who did notice|who noticed': '“A *goat*,” says Lian Yue. “It stopped. It thought about it. He gave it tea.”',
    'how long did you lay here':
      '“Till the *Wednesday*,” says Lian Yue. “There was a beetle. I’d begun to follow what it was doing.”',
    'what are you eating': '“A plum,” says Lian Yue. “There’s only the one tree. You’ll be asked to *water* it.”',
    'are you master|is that master|is he master shan':
      '“He sweeps,” says Lian Yue. She has stopped chewing, to see how long you’ll take.',
    'how far is my village|how far is village|how far is it home':
      '“Two thousand steps, and nine miles,” says Lian Yue. “It’s *shorter* if you fall.”',
    'why is it called quiet fist|why quiet fist': '“Have you heard one?” says Shan Bo.',
    'are there other pupils|how many pupils are there':
      '“There were forty,” says Lian Yue. “They’re *all* very good at sweeping.”',
    'where does girl come from|where does lian yue come from':
      '“From the wall,” says Shan Bo. “She came to steal the plums. She has never *stopped*.”',
  },
  scenes: {
    opening: {
      'did he throw me|did old man throw me|did that old guy just throw me|did he hit me':
        '“Me?” says the old man. He shows you both hands. There’s a broom in them. “I never touched him,” he tells the young woman. “You never *do*,” she says.',
      'what’s so funny|why are you laughing|what is funny':
        '“You *bowed*,” says the young woman on the wall. “On the way down. I’ve never seen anybody do that.”',
      'how many people have passed|how many pupils have passed|has anybody passed|how many have passed':
        '“All of them,” says the old man. “Past the gate, and home. It’s very good for the *steps*.”',
      'why do i want to see master|why am i here|what do i want from master':
        'There’s a man called Kuo, who is coming for the rice. You’ve come to learn how to stop him. You say so. “Ah,” says the old man. He has a look at your shoes. “How are you at *leaves?*”',
      'who lives here|who else lives here':
        '“There’s him,” says the young woman on the wall, “and me, and a wren. The wren’s the *strict* one.”',
      'you are master|you’re master|you are shan bo':
        '“I’m *ninety*,” says the old man. It isn’t a no. Then a leaf comes down on the very place where you landed, and he has forgotten that you asked.',
      'is old man master|is this old man shan bo|is he master|is he master shan|is that shan bo':
        '“*Him?*” says the young woman on the wall. “He sweeps.” She eats the other half of the plum. “He’s been sweeping since before there was a *gate*.”',
      'what did i do wrong|what was my mistake|where did i go wrong':
        '“You looked at the *gate*,” says the old man. “Everybody does. It’s only a gate. The leaves were down here.”',
      'who are you on wall|who is woman on wall|who is young woman|who is she|who are you woman':
        '“Lian Yue,” says the young woman on the wall. “I’ve got as far as the seventh. I’m having *lunch*.”',
      'what’s behind doors|what is behind other doors|what’s behind other doors|what comes after first door':
        '“Water,” says the young woman on the wall. “Then you get hungry. Then it’s somebody you *know*.” She won’t say any more. She says that it would be like chewing it for you.',
      'what if i go home|what happens if i go home|what happens if i leave|what happens if i do nothing':
        '“Then it’s two thousand steps,” says the old man, “and there’ll be a man called Kuo at the bottom, for the rice. I’ve swept the ones on the left.”',
      'what if i step on leaf|what happens if i step on leaf|what happens if i step on leaves':
        'You find out. It’s the same piece of sky. “*That* one,” says the young woman on the wall, “was your other foot.”',
      'why is first door shut|why is door shut|why is gate shut|what is first door':
        '“It isn’t,” says the old man. He walks through it, and back, with the broom. “You have to be going *past*.”',
    },
    water: {
      'why do you keep attacking me|why do you attack me|why attack me':
        '“So that you’ll have something else to *look* at,” says Lian Yue, “and not look at it.” She has hit you before the end of the sentence.',
      'am i doing it right|am i doing well|how am i doing': '“The *left* bucket is,” says Lian Yue.',
      'what’s test about|what is this test|what is this about|what’s point of this|what am i learning':
        '“What you look at,” says Lian Yue, “when somebody’s trying to hit you.” She tries. “It was *me*,” says Lian Yue. “It should have been the water.”',
      'do you want to hurt me|do you not want to hurt me|are you trying to hurt me':
        '“I want you to *duck*,” says Lian Yue. “I’ve hit a great many people. It’s never once been the interesting part.”',
      'what are buckets for|why buckets|what is water for|why carry water':
        '“Tea,” says Lian Yue. “And the bath. There are only three of us, but he does like a *full* cup.”',
      'did you spill|did you spill when you did it|did you ever spill|have you ever spilled':
        '“All of it,” says Lian Yue. “On *him*. He thanked me, and went in to fetch the soap.”',
      'why four days|why fourth day|why wait four days':
        '“It takes three to stop counting the steps,” says Lian Yue. “There’s no fun in hitting somebody who’s doing *sums*.”',
      'where does stream come from|where does water come from|where is stream':
        '“From the top,” says Lian Yue. You both look at the buckets, and at the two thousand steps. “I *know*,” says Lian Yue.',
      'what happens if i do nothing|what if i stand still|what if i do nothing':
        '“I hit you,” says Lian Yue, and does, on the ear. She waits. “And now you’re a person with a sore ear and two full buckets. That’s very nearly it.”',
      'when do i get lunch|when is lunch|is there lunch': '“That’s the *third* door,” says Lian Yue. “You’ll love it.”',
      'how heavy is it|how heavy water|how heavy bucket': '“It’s as heavy as you’re *cross*,” says Lian Yue.',
      'what is point|why do this|why':
        '“You’re not looking at the *stick* any more,” says Lian Yue. You are not. It has missed you twice.',
      'are you his daughter|is he your father|are you related':
        '“He found me in the leaves,” says Lian Yue. “He’d swept me as far as the *gate*.”',
      'did you do this too|did you do this|did you carry water|how many days did you do this|how many days did you carry these|how long did you carry water':
        '“Two summers,” says Lian Yue. “I can do it with *soup*.”',
      'how long do i do this|how long do i have to|when can i stop': '“I’d a birthday in it,” says Lian Yue.',
      'how many buckets|how much water':
        '“Until it’s *full*,” says Lian Yue. You look into the barrel. It has no bottom.',
      'why carry water|what is water for|why water|why does old man need so much water|why need so much water':
        '“It’s for the tea,” says Lian Yue. She looks at the two thousand steps, and at the bucket. “It’s *really good tea*.”',
      'why are you hitting me|why hit me|why do you keep hitting me|why are you hitting|why does she hit me':
        '“You keep on *being* there,” says Lian Yue.',
      'who hit you|who hit you when it was your turn|did anyone hit you|who hit you with stick':
        '“Kuo,” says Lian Yue. “He used the *bucket*.”',
      'who drinks water|who drinks all this water|who drinks it':
        '“Whoever carried it,” says Lian Yue. “That’s why there’s always so much *left*.”',
      'what happens if i spill|what if i spill|what happens if it spills':
        '“You go back for it,” says Lian Yue. “It’ll be ahead of you. It knows the way *down*.”',
      'did shan send you|did master send you|did master shan send you|who told you to hit me|whose idea was stick':
        '“He said to *help* you,” says Lian Yue.',
      'how do you keep it still|how keep water still|how do i keep it still|how do i not spill|how do you not spill':
        '“I think about my brothers,” says Lian Yue, “and then I *don’t*.”',
      'are you bored|are you just bored|is this training|is this training or are you just bored':
        '“I’ve been up here for nine *years*,” says Lian Yue. “Yes.”',
      'why no lids|why has nobody thought of lids|why are there no lids':
        '“Don’t tell *him*,” says Lian Yue. “He’d be so pleased for you.”',
      'spill marry you|do i have to marry you|have to marry you|will you marry me':
        '“No,” says Lian Yue. “You have to *mop*.”',
      'does it have to be full|does it have to be full at top|can it be half full|does bucket have to be full':
        '“It has to be full at the *bottom*,” says Lian Yue. “After that it’s what you’ve made of it.”',
      'what happens to water|where does water go|what happens to water up there|what do you do with water':
        '“It goes back to the stream,” says Lian Yue. “It’s a good deal *quicker* than you are.”',
      'is there closer stream|is there easier stream|is there stream nearer top|is there nearer stream|is there another stream':
        '“Behind the kitchen,” says Lian Yue. “I found it in my *third* year.”',
      'why water and not sword|why not sword': '“One can put a sword *down*,” says Lian Yue.',
      'how far did you get|how far did you get lian|how far did you get first time':
        '“*Step nine*,” says Lian Yue. She hits you. “That was for asking so nicely.”',
      'is stick part of door|is stick part of door or are you bored':
        '“It’s both,” says Lian Yue. “He gave me the stick. He never said *who*.”',
      'do you still hit me|if i watch sky do you still hit me|if i watch that do you hit me':
        'The stick goes past your ear. It has gone past twice. “You weren’t *there*,” says Lian Yue. “Do that again. No. If I say so you won’t.”',
      'did you come down just for me|did you come down 2000 steps for me|come down just for me':
        '“I came for the *exercise*,” says Lian Yue. She’s brought two plums.',
      'does that count|where does it say it doesn’t|does that count lian':
        '“You’re still *carrying* it,” says Lian Yue. Twenty steps further up you find out what she means.',
      'who carries it in winter|who carries water in winter|what about winter':
        '“He carries the *ice*,” says Lian Yue. “On his head. He says that it’s the only time he’s ever had a hat.”',
      'do you have anyone at home|do you have family lian|anyone at home lian':
        '“There’s a *bed*,” says Lian Yue. “They’ve told me that they haven’t moved it.” She misses you by a clear foot.',
      'does it stop hurting|do you stop minding|does it stop hurting or stop minding':
        '“You get another *bucket*,” says Lian Yue. “Then you miss the two.”',
      'you won’t do it from behind|will you do it from behind|you wouldn’t hit me from behind':
        '“I’m not *behind* you,” says Lian Yue. She’s sitting in front of you, on step eleven hundred, with her chin on the stick.',
      'what does water have to do with fighting|why carry water|what is water for':
        '“It spills when you’re *angry*,” says Lian Yue. “It saves me having to tell you.”',
    },
    mirror: {
      'what do i do about forty men|what about forty men|how do i fight forty men|how do i beat forty men':
        '“They’ll be standing *behind* him,” says Lian Yue. “That’s not forty men. That’s one man, and a queue.”',
      'is it me|is that me|am i in mirror|is it just me':
        '“That’s what he’s wondering,” says Shan Bo. “He’s got just the same look.”',
      'what do i do|what do i do now|what should i do':
        '“I’d put them *down*,” says Shan Bo. He means your fists. The person in the mirror has been holding up two of their own, and looks worn out.',
      'what was hunger door for|what is hunger for|why hunger|why nine days':
        '“To find out what’s still there,” says Shan Bo, “when you’ve nothing to *put* on it.” He gives you another peach.',
      'how do i pass door|how do i pass fourth door|how do i get past mirror|how do i win':
        '“He’ll stop when you do,” says Shan Bo. “And he’s waiting for *you*. I had a pupil stand there till the winter. They were both very proud.”',
      'what does person look like|who does person look like|what do they look like|what does it look like':
        'Like you, and tired. The left shoulder’s down. There’s peach on the chin. You’d always thought that they looked down on you, and it’s only that they need *glasses*.',
      'what does peach taste like|what did peach taste like|how is peach':
        'Of the third day, when you hated him; and of the seventh, when you’d have eaten the bowl. And then, quite simply, of *peach*. You have to lean on the wall.',
      'why peach|why did master give me peach|why did you give me peach|why did he give me peach':
        '“You’d stopped looking at my *hands*,” says Shan Bo. “For nine days you’d looked to see what was in them. Then you looked up, and said good morning.”',
      'what if i don’t fight|what happens if i don’t fight|what happens if i do nothing|what if i do nothing':
        '“Then he’ll have nobody to hit,” says Shan Bo. “He’d be so *relieved*. It’s always he who has to begin.”',
      'what comes after mirror|what comes next|what is fifth door|what is next door':
        '“*Mother*,” says Shan Bo. “One doesn’t go and look for that one. It calls.”',
      'how many doors left|how many doors are left|how many left|how many more doors':
        '“Three,” says Shan Bo. “People ask me that about the steps, as well. It makes them *longer*.”',
      'why are they scared|why scared|why afraid|what are they scared of|what are they frightened of|what is it afraid of|what is it scared of':
        '“They’ve seen *you* coming,” says Shan Bo.',
      'what is his name|what his name|what is their name': '“You were there when they *chose* it,” says Shan Bo.',
      'how did you beat yours|how you beat yours|did you beat it': '“I asked him if he’d *eaten*,” says Shan Bo.',
      'who is in mirror|who is that':
        'It has your mother’s chin, and your own bad haircut. It is waiting to be told that it may sit down.',
      'what third door|how long hunger': '“Nine days,” says Lian Yue. “On the sixth you’ll *love* everybody.”',
      'who hung mirror|who put mirror here|where did mirror come from|who hung mirror in doorway|whose mirror':
        '“It came with a pedlar,” says Shan Bo. “He looked into it, to show me how good it was. He’s got a *farm*, now.”',
      'did lian see herself|did lian win|did lian yue win against hers|did lian fight hers|how did lian do|did lian see herself in it too':
        '“She *won*,” says Shan Bo. “In one blow.” You have never seen him look so sorry.',
      'do they feel it|does it hurt them|do they feel it when i hit|does mirror feel it':
        '“Feel your jaw,” says Shan Bo. You feel your jaw. So, very gingerly, do *they*.',
      'how do i win against me|how do i beat myself|how do i beat mirror|how do i win against myself|how do i win':
        '“One of you could sit *down*,” says Shan Bo. “I’ve never minded which.”',
      'what if i let them win|what if they win|what if i lose|what if i let it win':
        '“They’d be so *embarrassed*,” says Shan Bo.',
      'why does it hit first|why hit first|why does it hit me first|why is it faster|how is it faster':
        '“It doesn’t have to come up any *steps*,” says Shan Bo.',
      'what happens if i break it|seven years bad luck|is it bad luck|what if it breaks|what if i break it':
        '“Then there’d be *forty* of you,” says Shan Bo, “and all in that temper.”',
      'is that really me|is this trick|is it trick|is it magic mirror|is that really me or trick':
        '“I only *dust* it,” says Shan Bo.',
      'when did i start being afraid|when did i get scared|why am i afraid|since when am i afraid|when did i become afraid':
        'The person in the mirror knows. They were there. They are looking at something about as high as the edge of a *table*.',
      'do i always look that tired|do i look that tired|do i always look like that':
        '“That’s you *rested*,” says Shan Bo.',
      'what are we afraid of|what am i afraid of':
        'The one in the glass opens their mouth at the same moment, to ask *you*.',
      'what did it look like to lian|what did lian do here|did she win':
        '“She hit it for a *year*,” says Shan Bo. “Then she said good morning to it. It was a Thursday. I’d brought buns.”',
      'how do i know there’s anybody in it|is there anybody in it|is anybody in mirror':
        '“One *doesn’t*,” says Shan Bo. “One has to be polite, and see.”',
      'did you see that|master did you see that|did you see that master shan':
        '“I was looking at the *peach*,” says Shan Bo.',
    },
    smoke: {
      'what’s plan|what is plan|what’s plan master|is there plan|do you have plan|have you got plan|tell me there’s plan|what do we do|what now':
        '“One foot,” says Shan Bo. He looks at the other. “And then there’s a part that I haven’t thought of. It’s generally the *good* part.”',
      'is my family in danger|is my mother in danger|is my mother safe|is my family safe':
        '“They’ve got as far as the *bridge*,” says Shan Bo. He has very good eyes, for ninety. “There’s somebody on it with a rolling pin.”',
      'who is attacking village|who is attacking|who’s attacking us|who did this':
        '“Kuo,” says Shan Bo. He puts a hand to his back. “I taught him to knock,” he says. “It’s what he does *instead*.”',
      'can i beat kuo|can i beat him|can i win|am i strong enough':
        '“Not with those,” says Shan Bo. He’s looking at your fists. “He’s got better ones. He has had them for *years*, and look.”',
      'you could stop him|you could beat him|you could fight him':
        '“I could knock him *down*,” says Shan Bo. “I’ve done it nine hundred times. He always got up, and he was always a little further off.”',
      'why broom across steps|why is broom across steps|why are you stopping me|why stop me':
        '“You were running,” says Shan Bo. “People who run down two thousand steps get there in *pieces*.” He looks at the broom. “It’s a handrail,” he says. “In a way.”',
      'what happens if i go|what if i go|what happens if i go now':
        '“Then you meet Kuo,” says Shan Bo, “with four doors open, and he has five. But you’d have gone because somebody *called*. He never did that.”',
      'what happens if i stay|what if i stay|what happens if i do nothing|what if i do nothing':
        '“Then you’d have seven doors,” says Shan Bo, “and a very good view of where the house was.”',
      'what does half fist mean|what is half fist|why half a fist':
        '“You can hit with it,” says Shan Bo. “The other half’s for knowing whether to.”',
      'why early|why is he early|why is it early|why now':
        '“He said the new moon,” says Shan Bo. “It’s four days off. He never could wait for the tea to *draw*.”',
      'could you stop him|can you stop him|why don’t you stop him|why didn’t you stop him':
        '“I gave him a cup of tea,” says Shan Bo. “It was all that I had. He wanted to be *shouted* at.” The broom isn’t quite steady.',
      'are you afraid of him|are you afraid of kuo|are you scared of kuo':
        '“I’m afraid *for* him,” says Shan Bo. “He’s been standing down there for eleven years with his arms open. It must get so cold.”',
      'what does kuo want|what does he want|why does kuo do this':
        '“He says that it’s the *rice*,” says Shan Bo. “He’s eleven barns full. He doesn’t even like it.”',
      'whose house|who burned village|who is burning|who did it':
        '“Kuo,” says Shan Bo. He says it as one says the name of a child who is late.',
      'will you help|why won’t you come|why not come':
        '“I only sweep the *top*,” says Shan Bo. He has not taken his eyes off the smoke.',
      'is my mum down there|is mum ok|is my mother alive|is my mum alive|is my mum alright|is my mum safe':
        'Nobody says *yes*. But Lian Yue has got hold of the back of your coat.',
      'what do you know|what am i not seeing|what do you know that i’m not seeing|what aren’t you telling me':
        '“That it’s a long way *down*,” says Shan Bo. “He ran it, too, the night that he went.”',
      'how long have you known|how long have you known they were coming|did you know they were coming|did you know':
        '“Since he left,” says Shan Bo. “I’ve swept the whole of the way that he *took*.”',
      'which half of fist|which half of fist do i have|which half do i have|what half':
        '“The *outside*,” says Shan Bo.',
      'is there shorter way|is there shorter way down|is there faster way|is there shortcut|what is quickest way':
        '“Off the *side*,” says Lian Yue. Nobody laughs. She is looking over it, all the same.',
      'are you afraid|are you scared|what are you scared of|what are you afraid of|what are you scared of master':
        '“Of that step,” says Shan Bo. “The second one. I’ve not been on it for thirty years.”',
      'did anybody get out|did they get out|can you see if anybody got out|can you see them|can you see anybody|can you see':
        'You all three look. There is a string of small lights on the far bank, going up towards the terraces. You count them. Then you count them from the other *end*.',
      'what good is kung fu|what good is kung fu if we just sweep|what good is sweeping|what is point of sweeping':
        '“None,” says Shan Bo. He has never looked so old. “It’s only what I did *instead*.”',
      'how long does it take|how long to run down|how long does it take to run|how far is village|how long until i get there|how long does it take to run two thousand steps':
        '“You were four hours coming up,” says Lian Yue. “You’d stopped to *count*.”',
      'did he have village|did you have village once|where is your village|do you have home|did he have village once':
        '“It had a *gate*,” says Shan Bo. “I’ve been careful of gates, since.”',
      'who told you|who told you it was today|did you know what day|you knew what day':
        '“The *crows*,” says Shan Bo. “They’d left their supper.”',
      'what are last three|last three doors|what are last three doors':
        '“*Mother*,” says Shan Bo. “Mountain.” He has a look at his hand. “I always forget the other. One’s generally through it.”',
      'have you had fight since|have you had one since you came up|had fight since you came up here':
        '“With a *wasp*,” says Shan Bo. “We’ve agreed to differ.”',
      'are you coming|are you coming or sweeping|are you all just going to sweep':
        '“I’m looking for my other *sock*,” calls Lian Yue, out of the dark. She’s got them both on.',
      'one house or ten|how many houses|can you see from here|is it one house':
        '“It’s *one*,” says Shan Bo. “And a good many people with buckets.” He looks a bit longer. “They’re spilling.”',
      'what happened last time you went down|last time you went down|what happened last time':
        '“I won,” says Shan Bo. It’s some time before he has swept that *up*.',
      'will you tell her|will you tell lian':
        '“She’s on the *roof*,” says Shan Bo. “She has been there since you said *plums*.”',
      'can doors be opened somewhere else|can other doors be opened somewhere else|do they only stand here':
        '“I had a cousin,” says Shan Bo, “who did all seven in a *kitchen*.”',
      'what’s fastest way|fastest way down|what is fastest way':
        '“*Slowly*,” says Shan Bo. “There’s a loose one at nine hundred.”',
      'whose village is burning|what is burning|is that my village':
        '“Yours,” says Lian Yue. She has got up. “It’s only the barns, from here. It’s only the barns so *far*.”',
    },
    threshold: {
      'what was behind sixth|what was behind sixth that scared you|what scared kuo|why did kuo stop at five|what is behind sixth door':
        '“The *mountain*,” says Lian Yue. “You sit on it. There’s nobody there to be cross with. Kuo lasted until the *tea*.”',
      'what’s stopping you|what is stopping you|what stops you':
        '“Nothing,” says Lian Yue. She puts her hand through the doorway, to show you. “It’s that there’s *nothing*. I’d know what to do about a wall.”',
      'what are you running from|what are you hiding from': '“I’m *sitting*,” says Lian Yue. She has one shoe on.',
      'are you best fighter|are you best|can anyone beat you':
        '“Yes,” says Lian Yue. She’s never sounded so tired. “Ask me something that I’m *bad* at,” she says. “Ask me if I can make soup.”',
      'what will master say|what’s master going to say|what would master say':
        '“*Mind the leaves*,” says Lian Yue. “He said it when I came. I’ve been waiting for the second half.”',
      'what happens if i do nothing|what if i do nothing|what if we do nothing':
        '“Then we sit here,” says Lian Yue, “and somebody else’s roof is on fire.” She looks at her plum. “I’ve sat here for four *years*,” she says.',
      'why did you sit down|why did you sit down there|why are you sitting there|why sit there':
        '“I’d got one foot up,” says Lian Yue. “And I thought: if that’s the last one, what do I do on *Wednesday?*”',
      'what happens if you lose|what if you lose':
        '“I’d find out what *that’s* like,” says Lian Yue. She bites a plum in half. “You’ve done it every day for three weeks. You always seem to get up *hungry*.”',
      'what happens if you don’t go|what if you don’t go|what if you stay':
        '“I’d be the best on the mountain,” says Lian Yue. “There’d be me, and a man with a broom.”',
      'what are you going to be|what are you going to be afterwards|what will you be|and you|what about you':
        '“I’ve only ever been *first*,” says Lian Yue. “It isn’t a job.” She thinks. “I can carry things,” she says. “I’m very good with *water*.”',
      'where is master|where is master shan|where’s shan bo|where is old man':
        '“Gone down,” says Lian Yue. “He said that there was a leaf on the *bridge*.” It’s the first time in sixty years that nobody has swept the yard.',
      'why pack|why did you pack|why unpack':
        '“I wanted to see if it would all *fit*,” says Lian Yue. “It did. That was the worst of it.”',
      'why won’t you go|why not walk through|why not go|why did you stop at this one|why stop here|why this door':
        '“Because then I’ll have *done* it,” says Lian Yue.',
      'will you come with me|are you coming|come with me':
        '“I’ve packed,” says Lian Yue. “I’ve been packed since the *spring*.”',
      'will you still be there|will you be there|will you be there afterwards|will you still be here':
        '“I’m never anywhere *else*,” says Lian Yue; and then she hears it.',
      'what did you pack|what is in bag|what is in your bag|what have you packed':
        '“Plums,” says Lian Yue. “And the *other* sock.”',
      'what is behind it|what is through there|what is in there|what is out there':
        '“Stairs,” says Lian Yue. “It’s only the *stairs*. I’ve swept them.”',
      'does master know|does master know you’re leaving|does shan know|have you told him|have you told master':
        '“He’s darned my *socks*,” says Lian Yue.',
      'who told you that|who told you winning is all you are|who said you’re only winner|who says so':
        '“Everybody that I’ve *beaten*,” says Lian Yue.',
      'are you scared of kuo|are you scared of iron kuo|can you beat kuo|is kuo stronger than you':
        '“I’m scared that it’ll be *easy*,” says Lian Yue.',
      'how did you open other six|how did you open other six so fast|how did you open doors so fast|how did you open six doors':
        '“I never stopped to look at them,” says Lian Yue. “I’ve been back since. There’s a really nice one, with a *pine*.”',
      'how many plums|how many plums do you have|how many plums did you pack':
        '“I packed for one,” says Lian Yue. “Then I packed for the *other* one.”',
      'afraid of fighting or liking it|are you afraid of liking it|do you like fighting|is she afraid of fighting':
        '“It’s the only time that it’s *quiet*,” says Lian Yue.',
      'is door locked|is it locked|is door even locked|ask if door is locked':
        '“There isn’t a door *in* it,” says Lian Yue. “If there were, I’d have had it off in the first year.”',
      'what’s behind this one|what’s worse than mirror|what is behind seventh|what’s behind seventh':
        '“*Tuesday*,” says Lian Yue. “And then another one. With nobody to hit.”',
      'who’s waiting for you|who is waiting for you|who’s waiting for you lian':
        '“There’s a *dog*,” says Lian Yue. “He was a puppy.” She does the sum on her fingers, and sits on them.',
      'has anybody told you you can do that|can i lose|has anybody told you that you can lose':
        '“How does one *stand*?” says Lian Yue. She really would like to know.',
      'is it even door|is it even a door|is it door lian': '“It’s a *gap*,” says Lian Yue. “I know. I’ve dusted it.”',
      'did you decide that|did master tell you to open it|did he tell you to open it':
        '“He asked if I was sitting in a *draught*,” says Lian Yue.',
      'what did you want to be|what did you want to be before|what did you want to be lian':
        '“*Taller*,” says Lian Yue. “I was fourteen. And then a vet.”',
    },
    last: {
      'what was behind sixth|what was behind sixth that scared you|what was behind sixth door|what scared you|why did you stop at five|why only five doors|why did you only open five|what was behind door six':
        '“The *MOUNTAIN*,” says Iron Kuo. “It was just *SITTING* there.” He wipes his nose on an iron cuff. “I hit it,” he says, much lower. “It didn’t *mind*.”',
      'are you lonely|are you alone|do you have friends':
        '“I’ve FORTY *men*,” says Iron Kuo. They look at their boots. He has never asked any of them to sit down.',
      'what did shan bo teach you|what did master teach you|what did you learn':
        '“Sweeping,” says Iron Kuo. “*Water*. To go without.” It gets lower and lower. “I did them all,” he says. “He gave me a PEACH.”',
      'is it over|is it over now': '“It’s not over till somebody’s had something *hot*,” says your mother.',
      'why do you want to be hit|why do you want me to hit you|why should i hit you|why hit you':
        '“Because somebody up there has to be *angry* with me,” says Iron Kuo. “I’ve burned eleven villages. What does a man have to *DO?*”',
      'what happens if i do nothing|what if i do nothing|what if i just stand here':
        '“Then I stand here,” says Iron Kuo. “I’ve stood here *before*.” His arms have begun to shake. One of the forty puts a box under his left elbow.',
      'where is seventh door|what is seventh door|what is last door|where is last door|where is door':
        'It’s about as wide as a bridge, and Iron Kuo is standing in it, with his arms out. It has been open the whole time. You’d only have to give him a *reason* to come in.',
      'what is my mother doing|what is mother doing|what’s my mother doing':
        'She is counting hats. “*Thirty-nine, forty*,” says your mother. “And him. And you.” She looks at her rolling pin, as one looks at a recipe, and goes in to put more water on.',
      'did you burn my house|did you burn our house|did you burn my village|was it you|did you burn it':
        '“The *roof*,” says Iron Kuo. “I knocked first.” He can’t look at your mother. “There was a hen,” he says. “I put it on the wall.”',
      'why burn villages|why did you burn|why are you doing this':
        '“Nobody ever STOPS me,” says Iron Kuo. It is not a boast. One can hear that it used to be.',
      'how many men|who are men': '“Forty,” says Iron Kuo. He looks round at them. “I don’t know their *names*.”',
      'who hurt you|who hurt you kuo|who did this to you|who made you like this':
        '“*NOBODY*,” says Iron Kuo. He says it as other people say a name.',
      'did shan send you away|did master send you away|did he throw you out|did shan bo send you away|were you kicked out':
        '“He held the *gate* for me,” says Iron Kuo.',
      'have your men eaten|have they eaten|have your men eaten tonight|are your men hungry':
        '“We had a turnip,” says somebody at the back. Iron Kuo turns his head. “It was a *big* one,” says the voice.',
      'what happens after i hit you|what happens then|what happens if i hit you|what do you do then|what if i hit him|what if i hit you':
        '“I’ll FALL *DOWN*,” says Iron Kuo. He has evidently gone over it a good deal. “And then he’ll *HAVE* to come and look.”',
      'what happened to him up there|what happened up there|what happened on mountain|what happened to kuo|what did they do to you up there':
        '“They were *KIND* to me,” says Iron Kuo.',
      'did shan ever hit you|did master ever hit you|did he ever hit you|did master shan ever hit you':
        '“With a *TOWEL*,” says Iron Kuo. “I was on fire.”',
      'who made you wear that|which friend made you wear that|what are you wearing|why are you wearing that':
        '“It’s IRON,” says Iron Kuo. “It’s to go with the *name*.”',
      'are your men scared|are his men scared of him|are they scared of him|are they scared of you':
        '“They’re *tired*,” says your mother. “Look at their boots.”',
      'where is lian|where is lian yue|where is lian when you need her':
        'A plum stone comes down the river, and goes under the bridge. You watch it out of sight. After a while there is *another*.',
      'what if he likes it|what if i hit him and he likes it|what if he enjoys it':
        '“Then he’ll have *had* something,” says your mother.',
      'do you take sugar|sugar in tea|do you want sugar':
        '“He takes *three*,” says somebody at the back. Iron Kuo turns round, and thirty-nine men look at the water.',
      'does your mother know where you are|what’s your name youngest|youngest what’s your name':
        '“*Wei*,” says the youngest. “She thinks that I’m in *roofing*.” He looks over your shoulder, at the one that’s gone.',
      'if i hit you do they go home|if you fall do they go home|do they go home':
        '“If I *FALL*,” says Iron Kuo. One can see that he has never got as far as that. Behind him forty men have picked up their bags, so as to be ready.',
      'were you his pupil|did you study with him|did you study with shan bo':
        '“For nine years,” says Iron Kuo. “He taught me to carry *water*.”',
    },
  },
  cast: {
    lian: {
      'how long you here|how long you train': '“Nine years,” says Lian Yue. “I came for the *summer*.”',
      'have you eaten|are you hungry|what you eat': '“Plum,” says Lian Yue. “Plum. Plum. There was a bun, in *March*.”',
      'where you from|where you live|where you grow up':
        '“A house with six brothers in it,” says Lian Yue. “This is the quiet bit of the world.”',
      'favourite|what you like': '“The bit before I win,” says Lian Yue. “When I still *mightn’t*.”',
      'have you ever lost|did you ever lose|can anyone beat you': '“To a door,” says Lian Yue. “It was *glass*.”',
      'who taught you':
        '“He did,” says Lian Yue, and nods at the broom. “He’s never said a word. It took me four years to hear it.”',
      'what you want to be|what you do after':
        '“I’d like to be *somebody’s aunt*,” says Lian Yue. She seems very surprised.',
      'do you like him|do you like shan|what think of master':
        '“He puts the good plum at the bottom of the bowl,” says Lian Yue, “so that I’ll have to finish.”',
      'are you scared|what you scared of': '“*Afternoons*,” says Lian Yue.',
      'who taught you to throw|who taught her to throw|where did you learn to throw':
        '“Six brothers,” says Lian Yue, “and *one* plum tree.”',
      'what were you before|who were you before|what did you do before|what were you before you came up here':
        '“The *youngest*,” says Lian Yue.',
    },
    shan: {
      'how long you sweep|how long you here': '“Since it was leafy,” says Shan Bo.',
      'have you eaten|are you hungry': '“I had a peach in the spring,” says Shan Bo, and shuts his eyes to look at it.',
      'why not fight|why you never fight|have you fought':
        '“I was in one once,” says Shan Bo. “It went on until I wasn’t.”',
      'what secret|what is secret|what lesson': '“There’s another one coming down,” says Shan Bo. “*Look.*”',
      'favourite|what you like': '“That one,” says Shan Bo. It is a leaf. He has gone off it. “No. *That* one.”',
    },
    kuo: {
      'have you eaten|are you hungry':
        '“I have eaten a GOAT,” says Iron Kuo. He looks a little ashamed. “She was very *good*.”',
      'why you leave|why did you go': '“He gave me *tea*,” says Iron Kuo.',
      'what your wife|are you married|do you have family':
        '“I have forty MEN,” says Iron Kuo. They look at their feet.',
    },
  },
};
