/*
 * Supplies the canned prose replies for things a player may type during one story, as a single
 * constant with no functions and no state that changes. Phrases sit in the property names and the
 * reply is the value, so whoever reads the table goes from typed words to a key and from the key
 * to one string. The replies are split between a group for the whole tale and six groups for
 * single scenes, and the same wording can have an answer in both. The import is type-only: it
 * checks the shape and is erased at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Each key is one property name holding several phrasings joined by "|", so looking up 'hug
 * ruolan' directly under tale finds nothing; a reader has to take the key apart first. The
 * compiler compares whole keys, so it won't report a phrase that also stands in another key. 'hug
 * ruolan' is under tale (“like hugging a gate”) and under scenes.last (she *leans*), and both
 * entries exist. Keys enumerate in written order, so moving an entry matters to a reader that goes
 * through them in turn. Phrases are lower case with the curly ’; a straight apostrophe is a
 * different character and would end the literal.
 */
export const brokenSkyReactions: StoryReactionsToPlayer = {
  tale: {
    'hug ruolan|hug senior sister|cuddle ruolan|arms round ruolan|wrap my arms around ruolan|hug her tight|give ruolan hug':
      'You put your arms round Bai Ruolan. It is like hugging a gate. “What is the *next* move?” says Bai Ruolan, after nine breaths.',
    'give ruolan coat|lend ruolan my coat|lend her my coat|put my robe round ruolan|give ruolan scarf|scarf around her neck|scarf round her neck|coat around her|put my coat round her|blanket round ruolan|robe round her shoulders|coat round her shoulders|give ruolan gloves|offer ruolan my jacket|wrap ruolan in blanket|warm ruolan up|give senior sister coat|blanket over her shoulders':
      'You put it round her shoulders. It goes as stiff as a board; and then, beginning at the collar, it *doesn’t*.',
    'hold ruolan hand|warm her hands|blow on her fingers|rub her fingers|rub her hands|breathe on her hands|take ruolan hand|warm ruolan hands|hold senior sister hand|hold her hand':
      'You take her hand between yours, and breathe on it. “That is not in the manual,” says Bai Ruolan. You can see her looking for where it would *go*.',
    'kiss ruolan|kiss senior sister|kiss her cheek|kiss ruolan hand|kiss her on lips|lean in to kiss ruolan|kiss her softly':
      'You kiss Bai Ruolan. Your lip sticks. It is some time before either of you can say anything. “In volume four,” says Bai Ruolan, with dignity, “there is a *sunset*.”',
    'you’re pretty ruolan|tell ruolan nice eyes|nice eyes ruolan|she has nice eyes|pretty eyes|flirt with ruolan|wink at ruolan|compliment ruolan|like your hair|nice hair ruolan|tell ruolan she’s pretty|flirt with senior sister|tell her she’s beautiful|ask ruolan on date|ask her out':
      'You tell her. A flagstone splits from end to end. “That was the *frost*,” says Bai Ruolan.',
    'spar with ruolan|train with sword|practise with sword|sword training|fight ruolan|duel ruolan|challenge ruolan|attack ruolan|train with ruolan|punch ruolan|challenge senior sister|fight senior sister|challenge her to duel':
      'You lift your turnip. She lifts her sword. A little later you are sitting in a bush, and there is a very small bow tied round the *leaf*.',
    'throw snowball at ruolan|snowball fight|throw snowball|build snowman|snow angel|make snowman|snowball ruolan':
      'You throw a snowball at Bai Ruolan. It is in nine pieces before it lands. She stands and looks at them. She seems to be wondering what they were *for*.',
    'thank you senior sister|thanks ruolan|thank ruolan|thank senior sister|thank you ruolan':
      '“There is no need,” says Bai Ruolan. She has taken out a notebook, and is putting down the *date*.',
    'read to ruolan|tell ruolan story|write her story|write romance|tell her love story|make up story|read romance aloud|tell story about pirate|write pirate story':
      'You begin one of your own. *There was once a pirate, who grew turnips.* “And was he *tall?*” says Bai Ruolan, to a wall.',
    'pet toad|stroke toad|tickle toad|scratch toad|pat toad|rub toad belly|pet little toad|hug toad|cuddle toad|good toad|tell toad he’s heavy|toad is hero|toad is funny|poke toad':
      'You scratch Little Toad between the eyes. One of them shuts. “That’s where the *third star* was,” says Little Toad.',
    'kiss toad|kiss frog|kiss little toad|turn into prince|give toad kiss':
      '“I’m not THAT sort,” says Little Toad. He waits. “It can take a *minute*,” says Little Toad.',
    'feed toad|give toad food|give toad fly|catch fly for toad|toad bun|give toad crumb|share food with toad|give toad snack|find worm for toad|feed little toad':
      'You find him a crumb. “In my day they burned OXEN,” says Little Toad, with his mouth full.',
    'throw toad|toss toad|drop toad|launch toad|throw little toad|squeeze toad|lick toad|eat toad|step on toad|juggle toad|sell toad':
      'You weigh him in your hand. “Go on,” says Little Toad. “I’ve been dropped by *professionals*.”',
    'take toad out|toad in tiny hat|hat for toad|tiny hat|dress toad|look in my pocket|put toad on my head|toad on my shoulder|toad on shoulder|hand in pocket|toad what do you think|check my pocket|put toad on shoulder|lift toad up':
      'You put Little Toad on top of your head. He looks about. “It’s not *high*,” says Little Toad, “but it’s got a sort of lawn.”',
    'name turnip|name my turnip|call turnip gerald|call it gerald|call turnip bob|give turnip name':
      'You tell it its name. It puts out another leaf, so as to have somewhere to *keep* it.',
    'sing to turnip|water my turnip|water turnip|talk to turnip|show it i love it|love you little guy|polish turnip|wash turnip|clean turnip|dress up turnip|draw face on turnip|hum to turnip|kiss turnip|hug turnip|pat turnip|stroke turnip|whisper to turnip|pet turnip|stroke leaf|cuddle turnip|tell turnip|sorry turnip|love my turnip|good turnip|pet leaf|encourage turnip':
      'You say something kind to it, quite low. It leans over, to hear. So do most things round you that have *leaves*.',
    'power up|roar|roar like lion|roar like dragon|turnip no jutsu|use turnip technique|summon dragon|cast fireball|summon spirit beast|use my qi|use my turnip power|kamehameha|super saiyan|unleash my power|release my aura|shout attack name|fireball|special move|hadouken|rasengan|final form|level up|unleash qi|scream and power up|summon lightning|channel my qi|dragon punch|use my power|ultimate technique|secret technique|gather my energy|turnip power|release my energy|cast spell|shoot lightning|energy blast':
      'You scream for some time. Your hair moves. Then, from somewhere behind your left ear, there comes up, quite slowly, one *daisy*.',
    'check my stats|status window|system|status screen|check my level|open menu|inventory|open inventory|show status|check status|open status|character sheet|skill tree|show my stats':
      'You open your status. It is a gate. Behind it there is a vegetable bed, and somebody has put in *labels*.',
    'meditate|lotus position|cross my legs|omm|close my eyes|clear my mind|meditate on it|empty my mind|find inner peace|cultivate|practise breathing|take deep breath|deep breath':
      'You shut your eyes, and think of nothing. It has a *shed* in it.',
    'courting death|you dare|mount tai|kneel before me|insolent|bow before me|face my wrath|prepare to die':
      '“You are courting *death!*” you say. “He’s out,” says Little Toad. “I should leave a card.”',
    'steal pill|steal sword|steal scroll|rob treasury|loot|steal treasure|steal elixir|sneak into treasury|steal pills|steal something|steal manual':
      'You put it up your sleeve. It has come out at the collar before you have thought of an alibi, and it is in *flower*.',
    'flap my arms|backflip|do backflip|do cartwheel|run up stairs like rocky|somersault|try to fly|jump off mountain|jump off roof|fly|learn to fly|jump off cliff|take flight|leap off':
      'You run, and jump, and flap. You come down in a bed of soft earth that was not there a moment ago. It has been *raked*.',
    'wake elder|wake qiao|poke elder|shake elder|pull his beard|tickle elder|braid his beard|tug beard|wake elder qiao up|prod elder|shout at elder|wake him up|pull elder beard':
      'You pull, quite gently, at the end of Elder Qiao’s beard. There is a small bell on it. A long way off somebody puts on the *rice*.',
    'thank elder|thank elder qiao|bow to qiao|hug elder|hug qiao|tea for elder|bring elder tea|cup of tea elder|give qiao cabbage|help elder|master please teach me':
      '“Mm?” says Elder Qiao. He gives you a bean. When you look at it again he is asleep, and has the look of somebody who has said a *good deal*.',
    'tell joke|tell them joke|tell everyone joke|tell him joke|tell her joke|tell bad joke|try joke|crack bad joke|tell my best joke|tell dirty joke|make bad pun|joke|make ruolan laugh|knock knock|crack joke|tell ruolan joke|make her laugh|make her smile|pull funny face|lettuce|turn-up|pun':
      'You tell the one about the monk and the well. Bai Ruolan does not laugh. A small frost flower comes out of her *nose*.',
    'selfie|take photo|take picture of this|take photo of view|take photo of everyone|take picture of him|take picture of her|get my camera|take snapshot|snap photo|pose for photo|photo for instagram|take selfie|film this|take picture|phone out|tiktok|instagram|video|photo of turnip':
      'You hold it out at arm’s length. Little Toad gets in at the front. “My *left*,” says Little Toad. “It’s the side that the TAIL was on.”',
    'call my mum|miss my village|miss home|i miss home|ring my mum|ring my dad|ring my wife|ring my boyfriend|ring my girlfriend|ring my friend|ring my brother|ring my sister|ring my boss|ring my gran|ring my son|ring my daughter|text my dad|text my wife|text my boyfriend|text my girlfriend|text my brother|text my sister|text my boss|text my gran|text my son|text my daughter|message my mum|message my friend|dad wanted me to be doctor|my dad wanted me|my parents wanted me|write home|write letter home|text my mum|letter to my mum|phone home|tell my parents|write to my parents|call home|write to my family|send letter|tell my mum|text my friend|call my dad':
      'You write home. You put that the air is very good, and that they have had to open a new class for you, and that you are the *top* of it.',
    'i’m scared|bit scared|really scared|scared to death|scared now|very frightened|so scared right now|i want my mummy|feel sick|getting scared|i’m worried|so worried|scared of dark|heart is racing|crap in crisis|i’m frightened|i’m nervous|i’d like to go home now|like to go home|terrified|so scared|i’m afraid|freaking out|this is scary|shaking|don’t want to die|i’m panicking|want to go home|i want my mum|we’re all going to die|shit scared':
      '“Get *in*,” says Little Toad. He has moved over, in your own pocket.',
    'my dad died|miss my brother|miss my sister|lost my gran|lost my brother|lost my friend|lost my sister|lost my wife|lost my husband|my uncle died|my aunt died|my cat died|my partner died|grandma died|grandpa died|my nan passed away|dad is dead|mum is dead|my dad is dead|my mum died|my gran died|i lost someone|my friend died|lost my mum|lost my dad|my grandad died|miss my mum|miss my dad|my brother died|my sister died|my dog died|miss my gran|miss my grandad|my wife died|my husband died':
      '“Where would they *be?*” says Little Toad, and looks up. You point. “Oh, *that* one,” says Little Toad. “A very good neighbour. Never once trod on my tail.”',
    'i’m cold|freezing|so cold|my feet are cold|shivering|cold up here|stamp my feet|it’s freezing|brr|need coat':
      'You stamp your feet. By the third stamp there is grass under them, and it has hold of your ankles, like a small *brother*.',
    'i’m tired|lie on floor|sit on floor|sit on ground|lie on ground|lean against wall|sit in corner|lie down on floor|close my eyes for second|rest for minute|have little rest|power nap|have headache|got headache|head hurts|my back hurts|i feel ill|lie down|sit by pond|sit by water|sit down under tree|under tree|sit under tree|sleep|take nap|so tired|need sleep|have nap|exhausted|yawn|fall asleep':
      'You lie down where you are. It is soft. It has *got* soft. Something draws up a cabbage leaf, as far as your chin.',
    'need toilet|need loo|need bathroom|have wee|have pee|desperate for wee|where loo|go for wee|really need pee|quick wee|find toilet|find loo|need pee|need wee|go to loo|piss|bathroom|poop|need poo|go behind rock|behind tree|take leak|bursting':
      'You go behind a rock. By the time that you have done up your belt it is a rose garden. There is a sage in it already, *writing*.',
    'i’m useless|brother would laugh at me|my family would laugh|everyone laughs at me|i’m weak|i’m failure|i suck|i’m worthless|i’m pathetic|i’m nobody|not good enough|i’m loser|i’m bad at everything|not special|never be strong|i’m embarrassed|this is awkward|well this is awkward|awkward|kill me now|want to disappear|ground swallow me up|so embarrassing|humiliated|i’m joke|feel stupid':
      '“Ask one drop of *rain*,” says Little Toad. “It’ll tell you that it’s nothing much.”',
    'sing|sing for them|sing for everyone|sing my heart out|sing quietly|sing happy birthday|sing hymn|sing love song|sing old song|sing in shower|sing christmas carol|sing badly|sing my favourite song|sing beatles|sing abba|hum something|whistle tune|whistle song|everybody sing|sing along|sing for house|sing lullaby|sing song|start singing|sing loudly|hum|whistle|sing together|sing to everyone|sing something':
      'You sing. Three cranes come down, to see who is *hurt*.',
    'dance|dance in rain|dance round room|dance with everyone|dance in hall|dance on table|dance in circle|dance with joy|dance together|dance on floor|dance around|everybody dance|want to dance|slow dance|tap dance|do twist|do conga|dance like crazy|do silly dance|do little dance|start dancing|happy dance|moonwalk|breakdance|dance with ruolan|dance with toad|floss|silly dance':
      'You do the one from the harvest. It is mostly knees. Somebody is taking it down, as the *Drunken Scarecrow Form*.',
    'get drunk|drink beer|drink whisky|glass of wine|drink some wine|sip wine|take swig|need stiff drink|pour myself drink|drink vodka|drink rum|open bottle|bottle of wine|get pissed|get tipsy|drink wine|rice wine|beer|need drink|have drink|steal wine|drink elder’s wine|whisky|sake':
      'You take a swallow of the oldest wine on the mountain. It would like to tell you about its *hip*.',
    'do push-ups|train until i drop|train all day|train harder|work harder|pushups|do pushups|squats|work out|run laps|lift weights|train hard|lift stone|exercise|do sit-ups|yoga|press-ups|lift rock|train my muscles|stretch':
      'You do ten press-ups. At about the seventh the ground begins to *help*.',
    'i’m hungry|eat pizza|eat burger|eat chips|eat sandwich|eat cake|eat biscuit|eat chocolate|eat crisps|eat apple|eat banana|eat pie|eat noodles|eat dumpling|eat samosa|eat sweets|order burger|want pizza|want burger|make sandwich|find food|buy food|bake cake|cook dinner|make dinner|have some cake|have picnic|snack|want cake|i’m peckish|so hungry|starving|i’m starving|think about breakfast|think about lunch|want breakfast|could eat something|need food|order pizza|bacon|i want noodles|find kitchen':
      'You think about dumplings. You can’t help it. All round you, out of the bare ground, there comes up, with real feeling, *spring onion*.',
    'hit gong|ring gong|bang gong|ring bell|hit the gong|kick gong|bang drum':
      'You hit the gong. Nine hundred immortals get up, bow, and form a queue. At the front of it, where there is nothing at all, somebody says that it’s *dumplings*.',
    'ride crane|ride cloud|ride on cloud|ride on crane|jump on crane|pet crane|feed crane|steal crane|fly on crane|hug crane':
      'You get on a crane. It looks round at you, down the whole of its neck; and it *walks*.',
    'pick fight with someone|fight someone|challenge someone|punch disciple|start fight|fight disciple|bully junior|push junior|punch someone':
      'You square up to the nearest junior. He bows. You bow. He bows lower. It goes on until neither of you can remember which of you was *angry*.',
    'write diary|write in my diary|keep diary|take notes|write this down|write poem|haiku|write haiku|compose poem':
      'You write: *Day one. A turnip.* You look at it for some time. It’s the first line on this mountain, in any book, that somebody might read *on* from.',
    'give ruolan half my bun|give ruolan bun|share bun with ruolan|give ruolan food|offer ruolan dumpling|make ruolan soup|give ruolan plum|offer senior sister food|give ruolan chocolate|make ruolan dinner':
      '“I have eaten,” says Bai Ruolan. She takes it in both hands. She eats it in nine small bites, facing the *other* way.',
    'crown of leaves for ruolan|crown of leaves|make flower crown|give ruolan flowers|flower for ruolan|make ruolan bracelet|give ruolan daisy|pick flowers for ruolan|give senior sister flower|daisy chain':
      'You make it out of what there is, which is leaves. Bai Ruolan puts it on, dead straight. Frost goes round it, leaf by leaf, until it’s the sort of thing that people *bow* to.',
    'sit next to ruolan|bow to ruolan|nod to ruolan|sit by ruolan|sit with ruolan|stand next to ruolan|wave at ruolan|smile at ruolan|wave at girl with white hair|hello ruolan|say hi to ruolan|go over to ruolan|walk with ruolan':
      'You go and stand by her. “You are in my *light*,” says Bai Ruolan. It’s a grey sort of day, and there isn’t any. She moves up.',
    'braid ruolan hair|brush ruolan hair|touch ruolan hair|do ruolan hair|stroke ruolan hair|plait her hair|fix her hair|play with ruolan hair':
      'You do the plait over again, from the top. It’s like plaiting *weather*. “Too loose,” says Bai Ruolan. It’s the third time that she has said so, and had you begin again.',
    'need hug|give me hug|can’t someone hug me|somebody hug me|hug me|i need hug|want hug':
      'You say that you could do with a hug. Nobody has one. Then something green comes up behind you, and gets as far as your *elbows*.',
    'i’m bored|so bored|bored now|this is boring|boring|it’s boring|get on with it|when does something happen|what a bore|bored to death|twiddle my thumbs':
      'You say that you are bored. “*Good*,” says Little Toad. “I was bored for an AGE. That’s how one gets to be eleven stars.”',
    'blanket over elder|give elder blanket|give elder qiao blanket|tuck elder in|cover elder with blanket|put blanket on qiao':
      'You put a blanket over Elder Qiao. He turns back one corner of it, in his sleep, to give the cabbages some *air*.',
    'asking for friend|it’s for friend|i’ve got friend who|friend of mine has this':
      '“And how *is* your friend?” says Elder Qiao. “Still growing?”',
  },
  scenes: {
    opening: {
      'pull leaf|pick leaf|pull turnip|pull it out|pull up turnip':
        'You pull. It doesn’t come. The *stone* comes, by about an inch, and it weighs as much as the temple. The whole front row has gone to stand with the back one.',
      'was something already in stone|was something in there already|was there seed in stone|what was in stone':
        '“Nine hundred people have laid a hand on it,” says Elder Qiao. “Some of them will have been *gardening*.”',
      'ask girl next to me|tell girl next to me|talk to girl next to me|whisper to girl next to me':
        '“They give you a *mat*,” whispers the girl next to you. “I’m a cloud. I’ve been here for eight years, and nobody’s asked me to do anything but *move*.”',
      'leaf behind my ear|put leaf behind ear|wear leaf|leaf in my hair':
        'It stays there by itself. It has got hold, very gently, with a sort of *finger*. At the back somebody else has begun to look about for a leaf.',
      'come here and say it|say it to turnip|say it to its face|who said turnip|say that again':
        'There is a good deal of shoving in the back row, and he comes out of it, backwards. “It’s a very *nice* one,” he tells the stone. He bows to it, to be on the safe side.',
      'bow to elder|bow|kowtow|kneel|bow politely|walk back to my place|back to my place|head down|go back to my seat|back in line|stand in line|bow deeply|curtsey|bow low':
        'You bow, very low, to Elder Qiao. So does the *leaf*.',
      'laugh|laugh too|shrug|laugh it off|smile awkwardly|giggle|laugh with them|grin|shrug it off|laugh at myself|face palm|facepalm|head in hands|hide my face|sigh|groan|roll my eyes|bury my face|burst out laughing|laugh nervously|laugh loudly|lol turnip':
        'You laugh. It is a great relief to nine hundred people, who had been doing it through their *noses*.',
      'shut up back there|glare at him|glare at back|tell him to shut up|punch guy at back|who’s laughing|mock him|shut up|fuck off|stop laughing|turn round and glare|glare at everyone|tell them to shut up|fight guy who said it|glare at whoever said that|you got problem|it’s not funny|say it to my face|who said that come here|come here whoever said it|guy at back say|back row say it again':
        'You turn round, and look along the back row. It was nobody. He has gone very *red*.',
      'hide leaf|cover stone|cover turnip|hand over leaf|cover leaf with my hand|cover leaf|push leaf back in|push it back|sit on stone|pretend nothing happened|whistle innocently|hide turnip|cover it up|stand in front of stone|cover leaf with my sleeve|nothing to see here|hide it behind my back|hide it under my sleeve|under my sleeve|hide it under my robe|say it’s jade|jade actually|paint it green':
        'You put your hand over it. It comes up between two of your fingers. Then, as there is another gap, it comes up there *too*.',
      'pull leaf|pick leaf|pull it out|pull up turnip|pluck leaf|tear leaf off|take turnip|pull turnip out of stone|pull out turnip|grab leaf|yank leaf|take leaf|harvest it|tug leaf|pick turnip|grab turnip':
        'You take hold of the leaf, and pull. The stone comes up off the floor, by about an inch. It has been there since before the *floor*.',
      'proud of my turnip|clap for myself|show turnip to ruolan|give leaf thumbs up|thumbs up turnip|what a surprise a vegetable|surprise vegetable|can’t stir fry thunder|stir fry|yes baby turnip|baby turnip|what this turnip can do|wait until you see turnip|turnip is best|best root ever|love turnips|turnip gang|hold leaf up|show it off|flex|hell yeah turnip|like turnips|i love it|i’m proud|turnips are great|turnip pride|nothing wrong with turnips|it’s good turnip|turnips are underrated|cool turnip|it’s beautiful|turnip for win|raise turnip|that’s my turnip|yay turnip|turnips are delicious|could be worse|not potato|at least not potato|better than potato|first grade turnip|top grade turnip|grade a turnip|very good turnip':
        'You say that it is a very *good* turnip. Nobody answers. Then, from somewhere about your left pocket, there is one small pair of hands, clapping.',
      'duck|look up at sky worried|look up worried|i’m worried|cover my head|take cover|hide under bench|dive under table|hide|stand in corner|go stand in corner|somewhere to hide|look for somewhere to hide|get down|hide under table|run for cover|everybody down|crouch':
        'You get down under a bench. There is an Elder there already. He teaches *Courage*.',
      'sorry|my bad|i’m so sorry|sorry about that|apologise|apologise to stone|sorry everyone|oops|whoops|i didn’t mean to|apologise to elder':
        'You say that you are sorry. “To the *stone?*” says Elder Qiao. “It hasn’t had so much fun since it was a mountain.”',
      'stone is broken|mistake|must be mistake|demand retest|this is rigged|rigged|refund|ask for refund|ask for retest|demand recount|recount|want my money back|complain|speak to manager|can’t be right|faulty|stone is wrong|broken stone|there must be mistake|that can’t be right|kick stone|hit stone|slap stone|shake stone|turn it off and on|not fair|this isn’t fair|redo|test is wrong|wtf|try other hand|try with my foot|my foot|try foot|use my foot|use other hand|other hand on stone|put my other hand|both hands on stone|second hand on stone|other hand maybe good one':
        'You try the other hand. There is a *pop*. “That one’s a radish,” says somebody at the back, with respect.',
      'cry|start crying|burst into tears|want to cry|i’m crying|tear up|sob|mum’s going to kill me|my mum will kill me|my dad will kill me|parents will kill me|a tear falls|cry on stone|try not to cry':
        'You cry a little, on to the stone. The leaf comes up another inch, and tries to *dry* you.',
      'swap with someone|swap it for dragon|swap for dragon|want dragon|trade root|swap roots|swap with jade|trade|want jade|give turnip to someone|sell turnip|offer to trade|anyone want to swap|i wanted thunder|wanted gold|wanted lightning|i wanted dragon|hoped for thunder|i want gold':
        'You offer to change with the girl next to you. She looks at her own palm, which is jade, and hums; and then at yours, which smells of *supper*. She has to be led away.',
      'make soup|boil it|get pot|add salt|turnip soup|anyone got salt|cook it|stew|soup|make stew|lunch|dinner is served|who’s hungry|roast it|anyone hungry|at least we have dinner':
        'You ask whether anybody has a pot. Somebody has. He has carried it up nine thousand steps, and has never liked to *mention* it.',
      'pat stone|hug stone|good stone|kiss stone|high five stone|thank stone|stroke stone|whisper to stone|thank you stone':
        'You pat the stone. A great many people have put their hands on it, and every one of them wanted something. It goes slightly *green*.',
      'i’m chosen one|chosen one|main character|protagonist|i’ll be strongest|going to be best|i’m going to be best|mark my words|i’ll show you all|never give up|i’ll become greatest|you’ll all see|one day you’ll see|i will be best|be strongest immortal|you’ll regret this|prove them wrong|i’ll prove you wrong|strongest ever':
        'You tell them that they will *see*, one day. “Which?” says a junior. He has his brush ready, and the calendar.',
      'that was me|did i break sky|wasn’t me|point at sky|point up|it wasn’t me|not my fault|didn’t touch anything|didn’t do it|i did nothing':
        'You say that it wasn’t you. Everybody looks up; and then, as one looks from a broken window to a ball, they look at the *leaf*.',
      'hello turnip|it’s ok little guy|love you little guy|ok little guy|poor little guy|sniff leaf|smell leaf|smell turnip|sniff turnip|hi turnip|hi little guy|aww|so cute|it’s cute|cute leaf|cute turnip|hey little buddy|aww it’s cute|little leaf':
        'You say hello to it. It unrolls one more leaf, and holds it out, like somebody at a party who has been told that one shakes *hands*.',
      'wave|wave at everyone|hello everyone|introduce myself|hi everybody|finger guns|thumbs up|ta-da|tada|jazz hands|strike pose|pose':
        'You hold out both arms. There is one clap. It stops, and looks round.',
      'tell my toad to shut up|toad shut up|toad be quiet|shush toad|elbow my pocket|quiet toad|shh toad':
        'You put a hand over your pocket. “*Mmf*,” says Little Toad; and then, between two fingers, “eleven STARS, and he can’t hold a *button*.”',
      'bow like i meant it|bow like i meant to do that|bow like i won|act like i meant it|pretend i meant that|did that on purpose|all part of plan|take bow|bow to everyone':
        'You bow, as though that had been the idea. Two of the jades go back to the stone, and ask whether they might have *theirs* with a leaf.',
      'try again|try it again|one more go|another go|sweaty hand|wipe my hand and try again|second try|try stone again|hand was sweaty':
        'You wipe your palm on your robe, and lay it down once more. There are *two* leaves now. “Well, you did ask twice,” says Elder Qiao.',
      'bite leaf|bite of leaf|take bite of leaf|eat leaf|taste leaf|chew leaf|nibble leaf|eat bit of leaf':
        'You have a bite of it. It’s crisp, and a little hot. You can feel it going down: past your heart, past your stomach, and then *on*, as far as your heels.',
      'lick stone|taste stone|lick testing stone|tongue on stone|lick it':
        'You lick the stone. It’s *salt*. Nine hundred immortals have stood here, and every one of them had wet hands.',
      'feed everyone|feed everybody|enough for everyone|feed whole sect|i can feed you all|nobody will go hungry|feed you all':
        '“There are nine hundred of us,” says Bai Ruolan. She measures the leaf with her eye. “It can be *done*,” she says, “at four cuts a breath.”',
      'tell kid not to worry|tell kid don’t worry|kid behind me|nervous kid|reassure next one|good luck next one|tell boy behind me it’s fine|smile at kid behind me':
        'You tell the boy behind you that it doesn’t hurt. He thanks you. He says that he isn’t afraid of anything now; he’d been having dreams about *bronze*.',
      'never wanted to be immortal|didn’t want to be immortal|don’t want to live forever|who wants to live forever|immortality is overrated|don’t want to be immortal anyway':
        '“It’s mostly *chairs*,” says Elder Qiao. “One runs out of ways to sit.”',
      'can’t eat lightning|can’t eat thunder|can’t eat jade|can’t eat gold|laugh it up lightning boy|enjoy your lightning|lightning boy|thunder boy':
        'You tell them that nobody can *eat* lightning. In the third row a boy nods slowly. He has a spoon mark on his chin, and his eyebrows are coming back.',
      'weigh turnip|weigh it|turnip heavier than you|bet it’s heavier than you|put turnip on scales|how heavy is turnip':
        'They fetch the jade scales. In the one pan is your leaf; into the other go Thunder, Gold, and a boy called Feng. It is the boy who goes *up*.',
      'plant leaf in stone|plant leaf in crack|push leaf into crack|plant it in crack|plant turnip in stone|tuck leaf in crack|plant it in floor':
        'You tuck it into a crack in the stone, and press it down with your thumb. “Left a *bit*,” says the stone.',
      'next please|who’s next|next one|step aside|let next person go|make room for next|next disciple':
        'You step aside. The next girl lays down her palm. “Jade,” says Elder Qiao. The stone has lit up for her; but it’s leaning after *you*, like a dog after a sandwich.',
      'give leaf to ruolan|show leaf to ruolan|offer ruolan leaf|hold leaf out to ruolan|show ruolan turnip|give ruolan turnip':
        'You hold it out to her. Bai Ruolan goes over it, back and front, as she goes over everything, for its weak points. “There are none,” she says. She sounds quite *cross*.',
    },
    dawn: {
      'growing something|grow something|i’m growing something':
        '“*Don’t* look at it,” says Little Toad. “They go shy.”',
      'look under mat|lift mat|what’s under mat|look under my mat':
        'You lift a corner. There’s a white thread, as thin as a hair, going straight down. You give it a little pull. A very long way below you, something pulls *back*.',
      'sorry for mess|apologise for mess|sorry energy of heaven|wasn’t expecting guests|sorry to energy|apologise to energy':
        'You feel it go round one of your kidneys on tiptoe. “Nobody’s ever *apologised* to it,” says Little Toad. “They mostly shout *Come!*”',
      'share warmth|give kid some warm|shuffle over to kid|warm boy next to me|feel how warm|tell boy to feel ground|cold kid warm|let boy feel it':
        'The boy on the next mat stops shivering, and is too proud to look down and see why. After a while there’s a daisy between the two of you. He moves his *knee* for it.',
      'open one eye|look at others|peek at others|copy others|look at neighbour|peek at guy next to me|guy next to me|person next to me|look around|pull face at guy opposite|guy opposite|see what others are doing|glance at others|watch others|cheat|copy person next to me|watch how others do it':
        'You open one eye. So has everybody else in your row. You all shut them again, and it will never be spoken of.',
      'doze off|snore|nap|so sleepy|too early|i hate mornings|need coffee|it’s too early|not morning person|fall asleep|yawn':
        'You drop off. Next to you a Master of Inner Silence turns his head, with his mouth open. He has been trying to do *that* since he was nine.',
      'fart|burp|huge burp|let out burp|let out fart|massive fart|sneeze|cough|stomach rumbles|hiccup|my tummy rumbles|i fart|fart loudly|burp loudly':
        'You let it go. Nobody moves. The energy of heaven and earth, which had been coming in by the gate, goes *round*.',
      'take off shoes|barefoot|feet in soil|wiggle toes|dig my toes in|bare feet|take my shoes off|toes in ground|socks off|feet in ground|toes in earth':
        'You take off your shoes. The ground says something, quite low, to the *left* one.',
      'move over|let junior sit|wave at junior|sit with juniors|help junior|hello junior|invite juniors|share warm spot|talk to junior|joke to junior|make joke to junior|whisper to junior|come sit here it’s warm|let someone sit next to me|tell others ground is warm|help others|share it with others|smile at junior|shuffle over so junior can sit':
        'You move over, and pat the warm bit. A very small junior gets on to it, with his eyes still shut, as a cat does.',
      'doing it wrong|can’t do it|bad at this|not working|it’s not working|backwards|i’m doing it wrong|can’t meditate|i can’t do|can’t concentrate|toad is talking|try to concentrate|concentrate harder|try really hard|something is wrong with me|feels weird|this feels weird|feels strange|is this normal|feels funny|i think it tickles|tickles|tickling my feet|it’s tickling my feet|this is weird|it’s going wrong way|wrong way|i can’t feel anything|nothing happens':
        '“It’s *working*,” says Little Toad. “It’s only that somebody will have to turn the chart round.”',
      'water ground|pour water|give it water|pour tea on ground|pour my tea|spit on ground|add water|water grass|fertiliser|compost|manure|water plants':
        'You pour out your tea for it. There is a pause; and then, down by your left knee, something says *ah*.',
      'om|hum quietly|hum softly|keep breathing slowly|breathe slowly|breathing through my nose|breathe through my nose|breathe in|breathe out|slow breaths|chant|say om|hum|ommm|chant om|sing mantra|hum while i breathe|hum along':
        'You say *om*. It is rather a good one. Something answers it from underneath, in a voice like a *cellar*.',
      'levitate|float|try to float|rise into air|hover|float like others':
        'You try to float, as the others do. You go up by about as much as a carrot.',
      'shh toad|toad be quiet|toad shut up|whisper to toad|tell toad to be quiet|shush toad|quiet toad|high five toad|toad keep it down|others are meditating|they’re meditating|people are meditating|everyone is meditating|shh toad trying':
        '“I *am* whispering,” says Little Toad. All over the training ground people are trying to breathe through a smile.',
      'dig|hands in dirt|put my hands on soil|hands on soil|my hands in dirt|stick my hands in dirt|plant seed|plant a seed|dig hole|start digging|dig with my hands|get hoe|rake|spade|poke ground|mud pie|make mud pie|push my fingers into soil|fingers into soil|fingers in earth|hands in soil|feel earth with my palms|palms on ground|feel earth|fingers into ground|poke hole in ground|scratch in earth|dig up|use finger to dig':
        'You make a hole with your finger, as far as the second joint. That’s all. But one or two mats away somebody has stopped breathing in, to *look*.',
      'cool|nice|wow|whoa|awesome|that’s amazing|feels good|feels nice|it’s warm|that’s nice|so warm|warm feet|this is nice|tingles|it tickles':
        'You say that it’s rather nice. Under you the ground goes a degree warmer, like somebody who has been told that they can *cook*.',
      'talk to ground|whisper grow to ground|to ground|tell ground to grow|whisper to ground|hello ground|thank ground|say thank you to ground|pat ground|kiss ground|hello earth|hug ground|lie face down|lie on ground|lie down in grass|warm grass|lie down in warm grass|lie in grass|ear to ground|listen to ground|listen ground|hug earth':
        'You lie down on your front, and put an ear to it. Somebody is moving about down there, a long way off, and trying *not* to wake anyone.',
      'scratch my nose|itchy nose|itch|scratch|my leg is asleep|leg’s gone to sleep|pins and needles|my back hurts|numb bum|wriggle|fidget|can’t sit still|my leg’s gone numb|leg numb|foot’s asleep|wiggle my bum|bum on warm ground':
        'You scratch. It goes along the row, nose by nose. At the end of it sits a master who has not moved since the last *comet*; and he holds out for nearly a minute.',
      'push it down|push energy down|push all of it down|all way down|deep as i can|send it deeper|push it deeper|push harder down':
        'You push. It goes by the flagstones, and the foundations, and the well. At the very bottom of the mountain somebody says “*Thank* you,” and shuts a door.',
      'toad on warm bit|toad on warm patch|put toad on warm ground|put toad on ground|let toad sit on warm|warm toad up|toad on warm patch treat':
        'You put Little Toad down on the warm bit. He spreads, as butter does. “I had a *nebula* like this,” says Little Toad.',
      'stop before somebody notices|stop before anyone notices|stop before anyone sees|i stop|stop what i’m doing|stop right now|i stop it':
        'You stop. *It* doesn’t. It seems that it had only been waiting for you to leave off helping.',
      'girl next to me share heat|share heat with girl|shivering girl|let her share heat|give girl some warm|shuffle over so girl can share|share heat':
        'You shuffle over. The girl on the next mat doesn’t open her eyes. But one foot comes out from under her robe, in a darned sock, and gets as far as the *edge* of it.',
      'steal energy|steal qi|take her energy|steal bit of energy|energy she isn’t using|energy girl isn’t using|borrow neighbour’s energy|use someone else’s energy':
        'You help yourself to a little of hers. It’s jade, and has been very nicely brought up. You can hear it going down after the rest, asking where it may wipe its *feet*.',
      'look holy|trying to look holy|try to look wise|look serious|look enlightened|pretend to be holy|try to look holy':
        'You try to look holy. It’s all done with the eyebrows. “Are you going to *sneeze?*” says Little Toad.',
      'doesn’t like my meridians|my meridians are shy|my meridians are bad|shy meridians|blame my meridians|don’t like my meridians|wrong meridians':
        '“They’re only facing the *wall*,” says Little Toad. “I’d a cousin like that. He was the back of the moon.”',
      'energy welcome to stay|tell energy welcome|welcome energy|make yourself at home|invite energy in|be nice to energy|energy can stay|say hello to energy':
        'You tell it that it’s welcome to stay. It has a look at your lungs, and the spare room behind them. Then it goes on down, and you can hear it moving *furniture*.',
      'toad you sound impressed|toad is impressed|you’re impressed|you sound impressed|admit it toad|impressed toad':
        '“I was there for the *comets*,” says Little Toad. “I’m never impressed.” When he thinks that you aren’t looking he pats the ground.',
      'sit on somebody else’s spot|sit on another mat|warm another spot|swap mats|sit somewhere else|move to another mat|someone else’s mat|warm that too':
        'You try the next mat along. In a minute it’s as warm as the first; and there is a queue, with its eyes shut, for the one after *that*.',
      'plant money|plant coin|plant coins|plant other things|plant things like money|plant sandwich|plant my lunch|plant button':
        'You push in a copper. It comes up almost at once: one copper, on a stalk, with a small *leaf*. You’ll never get change for that.',
      'roast potato in ground|roast sweet potato|bake potato|cook in warm ground|cook breakfast on ground|fry egg on ground|bake bread in ground':
        'You push a sweet potato into the warm bit. All along the row they’re breathing in heaven; and then, one nose after another, they’re breathing in *lunch*.',
      'sell potato|sell it to others|sell breakfast|charge for warm spot|sell warm seats|sell sweet potato|sell it to them':
        'You sell it in slices. They pay with their eyes shut, so as not to have *stopped*.',
      'pretend to be asleep|pretend to sleep|act asleep|copy elder qiao|nap like elder|fake sleep|asleep like elder|sleep like elder qiao':
        'You shut your eyes, and let your mouth fall open. From a bench behind the cabbages there comes a slow nod, of the sort that one gives to a *colleague*.',
      'look constipated|you all look constipated|they look constipated|everyone looks constipated|they look uncomfortable|only one who’s comfortable|why so serious':
        '“They’re holding it *in*,” says Little Toad. “Nine years, some of them. It’s called Foundation.”',
    },
    lake: {
      'sweeter after frost|frost makes it sweeter|you’re good for me|frost is good for turnips|turnips like frost':
        'The sword has stopped, halfway through a petal. “Is that in a *book*?” says Bai Ruolan. It isn’t. “Then you had better say it again,” says Bai Ruolan.',
      'grow something through ice|grow flower through ice|grow through ice|make something grow in ice|hand on ice and grow':
        'It takes all that you have. There’s a click; and an inch from her boot something comes up, green, and very cross. Bai Ruolan moves her boot. She has never moved her boot for *anybody*.',
      'sit and watch|watch from trees|count her cuts|count cuts|watch her practise|watch ruolan practise|say nothing|watch quietly|stand and watch|hide behind tree|sit on bank|clap|applaud|admire her|watch from distance|watch ruolan|sit down and watch|hide and watch|sit by lake':
        'You sit down on the bank. She cuts eleven more. The last of them is a little crooked, as handwriting is when somebody *looks*.',
      'show ruolan turnip|show her leaf|show ruolan leaf|turnip on ice|put turnip on ice|let her hold turnip|offer her turnip|hold out turnip|hand ruolan turnip|let her pet turnip|give ruolan turnip|show her turnip|do you want to hold it|take turnip out|give turnip to ruolan|warm turnip in her hands|turnip in her hands|put turnip in her hands|you can hold turnip|let ruolan hold turnip|give her turnip':
        'You hold it out to her. She puts the sword under one arm, and takes it in both hands. Nobody has ever been so careful of a vegetable. “It’s *looking* at me,” says Bai Ruolan.',
      'doesn’t get cold|never gets cold|not cold|no not really cold|it isn’t cold|not that cold|doesn’t feel cold|doesn’t mind cold':
        '“No,” you say. “Oh,” says Bai Ruolan. She is not disappointed. She only makes the next flower rather *small*.',
      'it has scarf|wrap turnip in scarf|scarf for turnip|i keep it warm|in my pocket|sleeps in my bed|knit scarf for turnip|give turnip scarf|keep it in blanket|got blanket|he’s got blanket|has blanket|knitted him little hat|little hat|knitted hat|he has little hat|it has hat|it has little coat|yes he does|yes it does|he does|i wrap it up|put hat on turnip|prefers soup|he prefers soup|hat for turnip|tuck it in|only at night|sometimes|little bit cold':
        '“I see,” says Bai Ruolan. She goes on with her practice. After some time a very small scarf comes over the ice, by itself, along a line of *frost*.',
      'make fire|light fire|bring tea|hot water bottle|hot soup|bring soup|hot drink|make her tea|brew tea|pour her tea|build fire|give her hot tea|give ruolan soup|offer her tea|flask of tea|offer soup|bring ruolan tea|campfire|share my tea':
        'You give her something hot. She takes one swallow. A little cloud comes out of her mouth, and she turns her head to see it go. “Was that *mine?*” says Bai Ruolan.',
      'slide to her|slide like penguin|like penguin|penguin|skate with ruolan|ice dance|spin on ice|pirouette|slide across ice|fall through ice|slide over|skate to her|figure skating|skate together|walk over to her|walk across ice':
        'You go out to her, with your arms out. Without looking she puts down the flat of the sword; and you come up against it, like a *boat*.',
      'copy her|ask her to teach me|teach me move|teach me that move|teach me|copy her moves|practise with her|swing stick|branch as sword|join her practice|imitate her|join in|practise too|find stick|use stick|train with her|do what she does|practise next to her|use my turnip as sword|pick up stick':
        'You find a stick, and do as she does. At the third cut there is a flower. It is *green*. It lies there on the ice, and she goes all the way round it.',
      'flower in her hair|tuck flower behind ear|flower behind her ear|frost flower in hair|give her flower|put flower in ruolan hair|give ruolan flower|pick flower for her':
        'You take one down out of the air, and put it in her hair. It is white on white. You would never know that it was there. *She* does.',
      'look at moon|beautiful night|nice night|moon is beautiful|pretty night|lovely moon|nice moon|point at moon|stargaze|full moon|it’s beautiful here|lovely evening':
        '“It is *adequate*,” says Bai Ruolan. She is looking at the side of your face. Then she is looking at the moon, extremely hard.',
      'saw your book|talk about book|lend me book|pirate book|i know about your book|volume four|your romance novel|i read romance too|romance novels|i know you read|like pirate books|your secret':
        '“I have no book,” says Bai Ruolan. It falls out of her sleeve. It goes a long way, on ice. You both watch it.',
      'you’re amazing|flowers are pretty|pretty flowers|tell her flowers are beautiful|you’re so good|beautiful sword|wow|incredible|that was amazing|you’re best|so graceful|that’s beautiful|nice moves|impressive|tell her she’s amazing|good sword work|you are so talented|beautiful flowers':
        '“It is only *subtraction*,” says Bai Ruolan.',
      'toad on ice|put toad on ice|let toad skate|push toad|slide toad|toad skating|toad curling|curling':
        'You put Little Toad down on the ice, and give him a push. He goes a surprisingly long way. “I did this for an AGE!” he calls, from the dark. “With *planets!*”',
      'keep her company|i’ll stay|stay until dawn|can’t sleep either|couldn’t sleep|can’t sleep|stay with her|sit with her|stay with ruolan|not alone|you’re not alone|you don’t have to be alone|mind if i stay':
        '“I did not ask you to,” says Bai Ruolan. She moves the next cut a little to one side, so that there is somewhere to *be*.',
      'sneak up|hide behind bush|push her into lake|push ruolan|push her in lake|scare her|boo|surprise her|jump out|shout boo|tap her on shoulder|sneak up behind her|cover her eyes':
        'You say *boo*. Your hat is in nine pieces. It takes it a moment to find out. “I shall *sew* it,” says Bai Ruolan, appalled.',
      'turnips are tough|they like frost|he’s tough|it’s tough|tough little guy|it’s strong|turnips are hardy|hardy vegetable|it’s winter vegetable|they’re winter vegetable':
        '“Yes,” says Bai Ruolan. “People say that.” She wipes the sword. She wipes it again, in the same place. “One is *glad* to be thought so.”',
      'just say hi|say hi|hi|hello ruolan|hello|good evening|evening senior sister|hi ruolan|hey|good evening senior sister|say hello':
        '“Good evening,” you say. She has a bow for that, and a number of bows, and does *all* of them.',
      'hum while she practises|hum tune|hum along|sing softly|sing for her|play flute|whistle tune|play music for her|sing while she practises':
        'You hum. She doesn’t look round. The next cut comes a little late, and the one after it comes on the *beat*.',
      'borrow her sword|can i try sword|take her sword|grab her sword|hold her sword|steal her sword|ask to hold sword|let me try|try her sword':
        'You ask for the sword. She puts it into your hands. It’s so cold that it *hums*. It pulls, a little, back towards her, like a dog that is being polite to a visitor.',
      'steal her book|take her book|read her book|grab book|snatch book|look at her book|find her book':
        'You have it out of her sleeve before she has turned round. It falls open by itself. There’s a plum flower at the place; and in the margin, in very small writing, *Oh, you FOOL. Turn round.*',
      'must be freezing|you must be cold|aren’t you cold|freezing out here|it’s freezing out here|cold tonight|you’ll catch cold|you’ll freeze|cold out here|you look cold':
        '“I am always this,” says Bai Ruolan. She looks at her own hand, as one looks at a clock that has been wrong for so long that one has learnt to *subtract*.',
      'lend her my hat|woolly hat|my woolly hat|put hat on her|give ruolan my hat|hat on ruolan|give her my gloves|lend her my gloves|put my gloves on her':
        'You put it on her. It’s red, and has a bobble. Bai Ruolan makes nine cuts, very fast. “It does not affect the *balance*,” she says.',
      'draw heart on ice|write on ice|write my name on ice|draw on ice|carve heart|carve our names|heart on ice|write ruolan on ice':
        'You scratch it in the ice, with a heel. She goes by. She doesn’t look down. When you can see it again the edges have been *tidied*.',
      'slip and fall|fall on my arse|fall flat on my bum|fall over|land on my bum|slip and land|i slip|slip|slip on ice|fall on my face|fall on my bum':
        'You sit down, rather suddenly, and go past her. A little later you go past her again. “That is a *circle*,” says Bai Ruolan, with respect. “Most people manage only a line.”',
      'take off my coat|take my coat off|hold out my coat|hold coat out to her|offer her my coat|coat off for ruolan':
        'You hold out your coat. Bai Ruolan feels for the sleeve, as one feels for the switch in a strange house. “There has been somebody *in* here,” she says. She means that it’s warm.',
      'draw my sword|draw sword|draw my own sword|take out my sword|get my sword out|pull out my sword':
        'You draw your sword. It’s the one for outer disciples, and has a label on it: *Return to Kitchen*. Bai Ruolan salutes it, all the same.',
      'it’s warm actually|feel it it’s warm|want to feel turnip|do you want to feel|do you want to touch it|feel how warm it is|touch it it’s warm|it’s always warm':
        'She puts out one finger, and touches the leaf. She takes it away, and looks to see whether any has come *off* on her.',
      'call it turnip|you can call it turnip|call it turnip i don’t mind|you can say turnip|say turnip|just call it turnip|it’s called turnip':
        '“*Turnip*,” says Bai Ruolan. She looks over both shoulders. In the inner court one says *a root of that kind*.',
      'come inside|come in out of cold|been out here for hours|out here for hours|have soup inside|come in where it’s warm|come in for soup':
        '“There are eleven cuts to go,” says Bai Ruolan. She does all eleven at once. “Is it the kind with *barley?*” she says.',
      'scared to say hello|afraid to say hello|scared to talk to you|too shy to say hello|nervous to talk to her|you scare me|was shy to say hello':
        '“I also,” says Bai Ruolan. “I have done thirty-six cuts, so as not to *begin*.”',
      'it gets lonely|turnip is lonely|turnip gets lonely|it gets buttered|mostly gets buttered|it gets bored':
        'The sword comes down a little crooked. “Then somebody ought to *speak* to it,” says Bai Ruolan. She comes two paces nearer, and clears her throat. “Good evening,” she says, to the leaf.',
      'throw turnip for her|throw turnip for ruolan|turnip for her to slice|slice turnip|cut my turnip|chop turnip|throw turnip slice|perfect rounds please':
        'You throw one. It goes by her in rounds, like coins, and lands in a pile. She takes the top one, and holds it against the moon. “This is *thicker*,” says Bai Ruolan, stricken.',
      'warm lake|melt lake|warm lake from underneath|melt ice|heat lake|thaw lake|warm ice|warm lake without drowning us|melt ice without drowning':
        'You stand still, and let it go down. Under the ice a carp turns over in its sleep, and kicks off the *blanket*.',
      'toad say hi|toad out to say hi|toad out of my pocket|introduce toad|toad say hello|toad this is ruolan|let toad say hi|let toad meet ruolan':
        'You lift him out. “We’ve met,” says Little Toad. “I used to have you from *above*. You’ve a very nice parting.”',
      'cut ten|cut ten next time|nine is showing off|do ten|why only nine|one more cut':
        'She cuts a tenth. It has nothing to do with the others: it has five petals, and it *leans*. “That one is yours,” says Bai Ruolan, as though there had been a bill.',
      'warm stone in her sleeve|stone in her sleeve|put warm stone|hot stone in sleeve|slip stone in her sleeve|hide warm stone in her sleeve':
        'You slip a warm stone into her sleeve. She goes on with the cut. It takes her a good deal longer than the others, as it does to carry something that’s *full*.',
      'it’s called gerald|its name is gerald|called gerald|his name is gerald|his name is|its name is|it has name|it’s very resilient|he has name':
        'Bai Ruolan says the name over, once, to be sure of it. Then she bows to the leaf. It’s the bow for a *cousin*.',
      'do flowers melt|flowers melt|see if flowers melt|flowers last|how long flowers last|what happens to flowers':
        '“At dawn an old monk comes out, to sweep the ice,” says Bai Ruolan. “He goes *round* them.”',
      'do you|yes do you|do you get cold|and do you': '“I do not *get* cold,” says Bai Ruolan. “I am where it’s kept.”',
    },
    tournament: {
      'making them slip|make them slip|i’m making them slip':
        '“Not even on *purpose*,” says Little Toad. “That’s what’s so crushing.”',
      'call him radish|radish|insult him|call him vegetable|call him carrot|call him cabbage':
        '“*Radish*,” you say. There’s a gasp, and then a sound like nine hundred people writing it down. “You cannot call me that,” says the Young Master, rather moved. “I haven’t *earned* it.”',
      'triangle|can i have theme tune|want theme tune|my own theme tune|where’s my theme tune':
        '*Ting*, says somebody. It’s the cook, in the fourth row, with a spoon and the lid of the rice. You take a step. *Ting.* She has tears in her eyes. She’d thought that nobody would ever *ask*.',
      'any tips|tips ruolan|advice ruolan|what would ruolan do|help me ruolan':
        '“Do not *beat* him,” calls Bai Ruolan. “He’d have to practise. Let him run *down*.”',
      'insult him|your fan is ugly|ugly fan|stupid fan|flip him off|middle finger|father must be proud|your fan sucks|roast him|look ridiculous|mock him|laugh at him|laugh at his fan|pretty boy|loser|nice hair princess|make fun of him|you’re ugly|stupid hair|your hair looks stupid|daddy’s boy|clown|trash talk|call him names|yo mama':
        'You say what you think of the fan. All round the ring there is an “*Ooh*”. The Young Master opens it, to see; and shuts it; and then he has another look.',
      'love your hair|ask for his autograph|autograph|who does his hair|what shampoo|shampoo|hair routine|conditioner|compliment him|nice theme tune|like your outfit|cool fan|great hair|nice fan|compliment his fan|nice music|your hair is amazing|love your fan|nice robe|cool theme tune|you look great|nice tune|good song|love song|like his tune|tune is catchy|catchy tune|like tune really|tell him i like tune':
        '“It *is*, isn’t it?” says the Young Master. He has quite lost his stance. “Nobody ever says. They only fall *over*.”',
      'dance to theme|dance to music|dance to his tune|dance to his theme tune|dance|dance battle':
        'You dance to it. It has a very good middle bit. By the second time round there are four hundred people with their sleeves in the air, and the Young Master is *conducting*.',
      'offer him turnip|give him leaf|feed him|offer him food|give him soup|truce|offer peace|feed him dumpling|dumpling|give him dumpling|share my bun with him|share my bun|give him bun|be friends|peace|offer him half turnip|give him bite|want some turnip|give him turnip|offer him radish|radish|make friends|offer him soup|offer him piece of turnip':
        'You hold out half a turnip. He looks up at the box, where the important people sit; and then, very quickly, he has a *bite*.',
      'run at him|charge|punch him|kick him|kick him in shin|kick shin|shins|hit him|slap him|uppercut|attack him|fight him|tackle him|charge at him|punch young master|kick him in balls|headbutt|jump on him|kick young master|push him out of ring|push him|wrestle him|attack|run straight at him|run at him headbutt|run straight headbutt':
        'You run at him. He steps aside, with a flourish, on to a *leaf*. It takes all of the fan to keep him up.',
      'hit him with turnip|throw turnip|turnip attack|bonk|turnip to face|throw turnip at him|smack him with turnip|slap him with turnip|throw vegetable|swing turnip|turnip punch|throw my turnip|hit with turnip':
        'You throw a turnip. He has it in halves, in quarters, in eighths. “*Diced!*” cries somebody in the crowd, with real emotion.',
      'throw sand|kick dust|throw dirt|pocket sand|trip him|pull his robe|throw mud|throw earth|dirt in his eyes|spit on him|throw soil':
        'You throw a handful of earth. It gets into his hair, all along the parting. It is good earth. Things begin to *come up*.',
      'surrender|i surrender too tired|forfeit|i yield|resign|quit match|you win|put my hands up|i surrender|let him win|drop out|i lose|don’t want to fight|won’t fight you':
        'You put up your hands. “*He’s going to use BOTH!*” cries somebody; and the first six rows get behind the next six.',
      'wave to crowd|bow to crowd|flex|show off|pose|make funny face|funny face|pull face|flex my muscles|muscles|backflip|do backflip|cartwheel|strike pose|take bow|kiss to crowd|play to crowd|wave at audience|wave at crowd|raise my fists|get crowd going|crowd go wild|hype crowd|wave|autographs|show my muscles':
        'You wave. In the fourth row there is a girl with a turnip on a *stick*. There is a whole row of them.',
      'look at ruolan|wave at ruolan|wave to ruolan|find ruolan in crowd|look for ruolan|dedicate this to ruolan|kiss to ruolan|smile at ruolan|for senior sister|search crowd for ruolan|thumbs up to ruolan|wave at ruolan in crowd|look for ruolan in crowd|ruolan watching':
        'You look for Bai Ruolan. She is at the very back, being composed. There is a small flag up her sleeve. It is *green*.',
      'eat bun|have snack|drink tea|tea break|eat sandwich|picnic|eat lunch|take out bun|snack break|eat something first|have lunch':
        'You take out a bun. He has to wait: it is a matter of honour. Halfway through it you can hear, across the whole ring, that nobody lets him have *breakfast*.',
      'look behind you|your fly is down|your shoelace|behind you|shoelace is undone|look over there|look dragon|dragon|shout dragon|distract him|point behind him|your shoe is untied':
        '“A *child’s* trick,” says the Young Master. He doesn’t look. He goes on not looking, until his eyes water.',
      'turnip and proud|plant turnip in ring|that’s me|that’s mr turnip to you|it’s mr turnip|and you’re goldilocks|yes turnip|call me turnip|turnip is my name|mister turnip|mr turnip|that’s mister turnip|proud turnip|goldfinger|fan boy|young master|i am turnip|at your service':
        '“*Turnip!*” says somebody in the cheap seats. He only wanted to hear how it sounded. Then there are sixty of them, and a *drum*.',
      'bigger fan|pull out bigger fan|my own fan|get fan|make fan|leaf as fan|use leaf as fan|fan myself with leaf|fan myself':
        'You pick a leaf, and fan yourself with it. There’s a gasp. By tomorrow they’ll all have *those*.',
      'leaf under his foot|wait for him to slip|wait until he slips|trip him up with leaf|trip him with leaf|throw leaf|drop leaf|put leaf under his foot|drop more leaves|throw leaves|slippery leaf|leaf on floor|place leaf|kick leaf at him|leaves under his shoes|leaf under his shoe|grow leaves under his feet|grow leaves|grow leaf under his foot':
        'You let one fall. It comes down so slowly. He knows; he’s seen the other four; and he lifts his foot, and holds it up, and there’s the whole question of where to put it *back*.',
      'shake his hand|hug him|hug young master|handshake|hold out my hand|high five him|high five young master|fist bump him|shake hands|hug opponent|pat him on head|pat his head':
        'You hold out a hand. He has to look it up. He has the rules in his sleeve; and you hold his fan for him, while he turns the *pages*.',
      'steal his fan|break his fan|grab his fan|take his fan|snatch fan|take fan off him|rip his fan':
        'You have it out of his hand. There is another fan behind it, and behind that there’s another. “*Eleven*,” says the Young Master, with dignity.',
      'pull his hair|ruffle his hair|mess up his hair|cut his hair|touch his hair|mess his hair up|hand in his hair':
        'You put a hand in his hair. It doesn’t move. It is *structural*.',
      'run away|run around in circles|run in circles|run round ring|run away screaming|hide|hide behind someone|run for it|flee':
        'You run. You go right round the ring, and come up behind him. “*Speed!*” cries the crowd.',
      'play dead|faint|pretend to faint|fake heart attack|fall down dramatically|lie down|fall over|fall over on purpose|collapse|roll on floor':
        'You fall down. He looks at you; and at the fan, and at what he had been going to do with it. “He has taken the *low* ground,” says somebody, in a whisper.',
      'hum along to his theme|hum his tune|hum along|whistle his tune|sing along|sing his theme|clap along|join in with flute|beatbox':
        'You hum it. The boy with the flute looks at you over the top of it. He has been playing that since breakfast, and nobody has ever before done the *low* part.',
      'my own theme tune|make up my own theme|hum my own theme|sing my own theme|my own music|hum my own tune':
        'You do one of your own. It has four notes, and one of them’s a cough. By the second time round you can hear it coming back from the *duck* pond.',
      'offer him hand before he slips|hold out hand before he slips|catch him|steady him|stop him slipping':
        'You put out a hand, and he has taken it before he can think whose it is. His is quite small, and cold. “Thank y—” says the Young Master. “*TURNIP!*” says the Young Master.',
      'floor is slippery|careful floor slippery|careful slippery|mind leaf|watch your step|mind your step|careful it’s slippery':
        '“I am *above* floors,” says the Young Master. He looks down, to see by how much.',
      'call it draw|call it draw don’t want to hurt you|let’s call it draw|agree on draw|offer draw|declare draw|call it tie':
        'You ask whether it could be a draw. The judges put their heads together. It has never come up. They’ve had to send down the mountain for somebody who can *spell* it.',
      'don’t want to hurt you|don’t want to hurt him|i don’t want to hurt anyone|don’t hurt him|i might hurt you':
        'You tell him that you don’t want to hurt him. There’s a sigh from all round the ring. His nurse is in the front row, with the bandages, and blows you a *kiss*.',
      'how did i get here|shouldn’t be here|i’ll try my best|do my best|try my best':
        '“One is simply *entered*,” says the Young Master. He had been going to say something else. He shuts the fan, and looks for the first time at the drop.',
      'eat turnip slowly|eat turnip while staring|eat turnip staring at him|chew turnip slowly|crunch turnip|eat turnip at him':
        'You eat it, quite slowly, and don’t look away. He has faced eleven schools of the sword. None of them ever *crunched*.',
      'bribe musicians|bribe flute boy|bribe boy with flute|play something sad|ask flute for sad song|pay flute boy|give flute boy bun|musicians play something sad':
        'You slip the boy with the flute a bun. He plays the one about the widow and the goat. The Young Master strikes his pose, and finds that there’s a lump in his *throat*.',
      'you rehearsed that|you rehearsed that didn’t you|you practised that|you practised that didn’t you|practised in mirror|rehearsed in mirror|you’ve practised that line|did you rehearse that|practise in mirror':
        '“Only the *eyebrow*,” says the Young Master.',
      'take break|five minute break|ask for break|time out|half time|water break|need break|short break':
        'You ask for five minutes. So does he, at once. You sit on the edge of the ring, with your backs to one another. From behind you comes the sound of somebody letting out his *belt*.',
      'drink after|get drink after|get drink after this|want to get drink|buy you drink|go out with me|fancy dinner|you’re hot|think you’re hot':
        '“With *whom?*” says the Young Master. He looks behind him.',
      'fan him off edge|use his fan|use his fan to fan him|fan him off ring|blow him off ring|fan him away|fan him with his fan':
        'You ask for a loan of it, and fan. His hair gets up off the left shoulder, goes right round, and comes down on the other one. There is *applause*.',
      'tie his shoelaces|tie his laces together|tie his shoes together|shoelaces with turnip stalk|tie his feet|tie his robe|tie shoelaces together':
        'You tie his shoes together with a stalk. He bends down to look at the bow. “Who does *yours?*” says the Young Master.',
      'say young master|say young master same tone|repeat young master|young master in same tone|young master back at him':
        '“Young Master,” you say, just as he said the other thing. He looks at his sleeve, to see what’s *on* it.',
    },
    tuesday: {
      'i’m scared|really scared toad|toad i’m scared|i’m frightened|scared of sky':
        '“Good,” says Little Toad. “*Somebody* ought to be. There are nine hundred people up there being magnificent at it, and look where it’s got to.”',
      'come back|catch her by sleeve|by sleeve|catch her sleeve|get down from there|get her down|get her down from there|hold her back|don’t go|please don’t go|wait ruolan|ruolan no|wait for me|ruolan wait|grab her sleeve|ruolan come back|don’t leave|don’t leave me|hold on to her|please come back':
        'You say it to where she was. The air there has gone white, in the shape of somebody standing very *straight*.',
      'hug book|hold book|book in my pocket|book under my shirt|under my shirt|smell book|keep book safe|hold book tight|book inside robe|put book away|clutch book|book in my bag|put book in my bag|hold book to my chest|take book|book close to my heart|look after book':
        'You put it inside your robe. It is cold, for a moment; and then it is as if there were somebody on that *side*.',
      'hairpin|pick up hairpin|take hairpin|her pin|keep hairpin|put pin in my hair|pick up her pin|find pin|hold hairpin':
        'You pick up her hairpin from the flagstones. It is plain wood. There is a plum flower on it, cut with the tip of a very large *sword*.',
      'try to remember|can’t remember mountain’s name|can’t remember name|write down names|write everything down|make list|draw mountain|write it down|write names|remember mountain|write down mountain name|write names of everyone|write down what i remember|draw map|remember|write her name|write her name on my arm|write ruolan on my arm|name on my arm|say her name|repeat her name|don’t forget her|write in my diary':
        'You write down what there is: the gate, the pond, the name of the cook. When you get to the end the top of it has begun to fade. You go over it *again*.',
      'hold toad|hold hands with everyone|hold hands|hug toad|comfort toad|cuddle toad|hand in pocket|hold toad tight|pet toad|protect toad|toad are you ok|check on toad|stroke toad':
        'You put a hand into your pocket. Two very small ones take hold of your *thumb*.',
      'cry|should have been me|it should have been me|i’m crying|start crying|tears|burst into tears|sob|sit down and cry|that’s so sad|i’m so sad|i feel sad|tear rolls down|wipe my eyes|fall to my knees|sink to my knees|sit on step|sit down on step|stare at sky|fall on my knees':
        'You sit down on the step, and cry. Nobody tells you to breathe. After a time Elder Qiao puts a cabbage in your lap. It is what he *has*.',
      'angry at qiao|your fault|shout at elder|yell at qiao|how could you let her|coward|elder help her|shout at qiao|you sent her to die|blame elder|stop napping elder|elder you should do something|you let her go elder':
        '“I *did* do something,” says Elder Qiao. “I let in somebody with dirty fingernails.”',
      'tape sky|sew sky|stitch|glue|push corner back|press it down|wallpaper paste|needle and thread|nail it|glue sky|fetch ladder|ladder|look for ladder|find ladder|get really long ladder|long ladder|really long ladder|longer ladder|paste|duct tape|sew it up|nail sky|hammer and nails|hold corner|staple|stick it back|patch it|paste corner down|rice porridge|paste corner with rice|stick corner with porridge':
        'You fetch a ladder, and a bucket of paste. “It wants a *longer* ladder,” says Little Toad. He doesn’t say it nastily. He says it as one who has come off the top.',
      'shake my fist|swear at sky|give her back|scream at sky|shout at sky|fuck you sky|yell at sky|curse sky|threaten sky|stop it sky|tell sky to stop':
        'You shake your fist at it. The ticking stops. It has the look of somebody who had *no idea* that it was anybody’s Tuesday.',
      'pray|bow|salute|kneel|bow my head|bow to her|bow to sky|salute ruolan|bow to ruolan|say prayer|moment of silence':
        'You bow to the line of frost. So does the whole terrace, row by row. Something falls out of a junior’s sleeve. It has a *pirate* on it. Then you see how many sleeves are bulging.',
      'i’ll save her|bring her back|i’m coming ruolan|have to save her|going after her|run after her|climb up after her|climb after her|i’ll bring you back|we have to save her|i’ll follow her|go after her|save her|not letting her die|run after her shouting|run after her shouting her name':
        '“In *those* shoes?” says Little Toad. But he has got down off his button, and done it up.',
      'water beans|plant something|dig garden|go to garden|water plants|hoe|do gardening|garden|plant seed|plant turnip|water turnip|plant beans|water garden|get my spade|plant tree':
        'You don’t know what to do, and so you water the beans. “That’s it,” says Elder Qiao. They were up to your knee this morning. They are over the *roof*.',
      'i promise|i’ll read it|he marries you|he marries her|yes he does|shout he marries her|i’ll find out|i’ll read it to her|promise to read|read her last page|last page|read last page out loud|read page|tell you about pirate when you’re back|tell you about pirate|tell you when you come back|read last page so i can shout it':
        'You say it, out loud, though there’s nobody there. High up, a very small piece of frost turns over, like a *page*.',
      'throw rock at sky|rock at sky|throw turnip at sky|throw something at sky|throw turnip in hole|throw turnip at hole|throw stone at sky|throw it in crack|throw something into hole|throw something i don’t like into hole|throw something in hole':
        'You throw it, as high as you can. It goes *in*. After a moment it is handed out again, wiped.',
      'wake elder|wake up elder|elder wake up|wake qiao|shake elder|wake up elder qiao|wake elder now|elder get up':
        '“I *am* up,” says Elder Qiao. “I’m only having a look at it from the inside.” He feels about under the bench for his other shoe.',
      'pull corner down|grab corner|grab curled corner|curled corner|pull sky down|grab hold of corner|hold on to corner|catch corner':
        'You jump, and get two fingers over the edge. It’s quite *dry*. It goes on curling, with you on it, and sets you down behind the kitchens.',
      'little ones inside|get little ones inside hall|children inside|get juniors inside|everyone inside|get kids in hall|save juniors|get everyone inside|into hall':
        'You get the juniors into the hall, and shut the door. It opens again. The smallest of them has had to go back for the *ducks*.',
      'finish your own book|finish it yourself|keep your book|you can finish it yourself|read it yourself|take your book back|finish your book you coward':
        'You shout it up the line of frost. For a time nothing happens. Then a ribbon comes down, turning over and over, and lies across your shoe. She has marked *another* page.',
      'not on tuesday|only tuesday|it’s only tuesday i’m not ready|i’m not ready|not ready|not today|wait till wednesday|hate tuesdays|problem on tuesday|heaven has problem on tuesday':
        '“It’s in the *almanac*,” says Elder Qiao. “Tuesday. Good for haircuts.”',
      'grow beanstalk|grow turnip tall|grow ladder|grow something to climb|grow stairs|grow something fast|beanstalk but turnip':
        'You put one in the ground, and ask it nicely. It goes up past the eaves. There it stops, and looks back, to see whether you’re *coming*.',
      'climb frost|grab frost|hold frost line|climb line of frost|grab hold of frost line|frost rope|follow frost up':
        'You take hold of the line of frost, and pull. It bears you for three feet, out of politeness. Then it’s *water*, and runs down your sleeve.',
    },
    last: {
      'you’re going to die here|you will die here|you’re going to die|you’ll die here':
        '“I had assumed so,” says Bai Ruolan. “It is why I gave you the *book*.”',
      'ask hand its name|ask nearest hand|talk to hand|hold hand for second|shake hand of master':
        'It’s very old, and very dry, and has to think. Then it writes on your palm, with one finger: a street, and a number, and *please knock*.',
      'grow step|grow step under her feet|make her step|grow stairs for her|stand on that':
        'It’s green, and it has a rail. She tries it with one toe, as one does a bath. “It is *warm*,” says Bai Ruolan, with great severity, and stands on it.',
      'seed in gap|poke seed in|plant seed in crack|put seed in crack|poke it in gap|spit on seed':
        'It goes in with a small *tock*. Just there, for the length of a breath, the crack stops. It has the air of somebody who has been handed a baby.',
      'hug ruolan|hold her hands|hands to warm them|hold both her hands|hold her hand|arms round her|hold her up|support her|hug her|coat round her|my gloves on her|put my gloves on her|put my coat on her|coat on her|round waist|hold her round waist|scarf around her neck|scarf round her neck|scarf around her|lift her on my back|carry her|carry ruolan|blow on her fingers|rub her fingers|warm her|give her coat|warm her hands|rub her arms|hold her|hold ruolan|hug her from behind|warm ruolan up|give ruolan coat|hold her tight|wrap my arms around her|robe round her|scarf round her|hug senior sister|hold ruolan hand|warm her up|catch her':
        'You get behind her, and put your arms round. There is so little of her; you can feel the wind through it. “That is against the rules,” says Bai Ruolan. She *leans*.',
      'not telling|tell her ending|tell her end|ending|come down and i’ll tell you|find out yourself|read it yourself|didn’t read it|spoiler|no spoilers|haven’t read it|if you come down|tell you later|come home and find out|come home with me|come home|come back down with me|come down with me|come down and read it|i’ll tell you at home':
        '“That is *blackmail*,” says Bai Ruolan. There is a little colour in her face. It’s the first that anybody has seen there.',
      'help her hold|grab edge|hold edge|take one side|push edges together|push as hard as i can|push hard|help with edges|push two sides together|sides together|push sides together|help hold|hold it with her|take other side|hold sky|hold other side|hold sky with her|help ruolan|help hold sky|take over|let me do it|you rest|let me|you rest now|have rest|let me hold it|grab sky|take her place|help her hold it':
        'You get hold of the left edge, and haul. It is like shutting a suitcase on a *sea*.',
      'touch hands|shake hands|shake one of hands|high five hands|take one of hands|squeeze hand|tickle hands|hold one of other hands|high five|hold hands with them|hold mu hand|thank hands|thank all hands|thank all the hands|thank them|greet hands|say hello to hands|senior sister mu|hello mu|thank you all of you|thank you hands|thank you all':
        'You take hold of the nearest. It has been up here for longer than there have been teapots. It gives yours a *squeeze*, and goes back to work.',
      'feed them|give them soup|bring supper|i brought soup|brought soup|brought food|feed hands|give them bun|give ruolan bun|give her food|give her bun|feed ruolan|soup|give them food|sandwich|give everyone bun|share my lunch':
        'You put a bit of bun into every hand that you can reach. They know at once what it’s for. From behind the sky there is a sound of *chewing*.',
      'won’t leave you|not leaving|not going|i’m staying|staying with you|not going down|no way|not without you|i’m not going anywhere|never leave you|won’t go down|not leaving you|don’t want to go|refuse to go':
        '“You are *disobeying* your senior sister,” says Bai Ruolan. She says it as one reads out the best bit.',
      'kiss her|kiss her cold cheek|kiss cheek|kiss ruolan|kiss|kiss senior sister|kiss her cheek|kiss her on lips|kiss her forehead|kiss her softly':
        'You kiss her. Something drips, a very long way, on to a green robe. “At *LAST!*” calls Elder Qiao. “I mean the *rain!*”',
      'shout down elder|answer elder|shout to elder|tell me elder|elder help|elder just say it|stop talking in riddles|i don’t know elder|tell us elder|shout at qiao|give me hint|hint|stop with riddles|riddles':
        '“I’m *TEACHING!*” calls Elder Qiao.',
      'look down|look at ducks|look down at ducks|wave at ducks|scared of heights|don’t look down|so high|afraid of heights|we’re so high up|look back down|dizzy|it’s high':
        'You look down. There are nine provinces, and a duck pond. The ducks are looking *up*.',
      'talk to sky|hello sky|pat sky|comfort sky|sorry sky|stroke sky|whisper to sky|be nice to sky|it’s lonely|touch sky|tickle crack|tickle sky|stroke crack|pat crack|hug sky|kiss sky|it’s ok sky|poor sky|ask sky what it wants|sing to sky|water crack|put my hand on sky|sky is lonely':
        'You lay your hand flat on the blue. It’s warm. It starts a little, like a horse that nobody has touched for *years*.',
      'put toad back|put toad in sky|toad can go home|toad’s spot|toad home|toad look|hold toad up|lift toad up|goodbye toad|toad help|show toad|toad your stars|give toad boost|boost toad up|give toad boost up|toad this is your home':
        'You hold up Little Toad. There is a gap there: eleven small holes, and a dent for a tail. “It’s *dusty*,” says Little Toad. He has got hold of your finger.',
      'joke|tell joke|tell her joke|pun|crack joke|make her laugh|make ruolan laugh|tell sky joke':
        'You tell it a joke. The crack goes another yard. “NOT the *monk* one!” says Little Toad.',
      'not strong enough|i’m only turnip|just turnip guy|turnip guy|only turnip guy|i’m not strong|i can’t|i don’t know how|i’m too weak|i’m weak|can’t do it|i can’t do|not strong|i’m just turnip|don’t know what to do|i’m useless|only have turnip|i’m nobody|don’t know|don’t know what he means':
        '“*Good!*” calls Elder Qiao. “We’ve *tried* strong!”',
      'i love you|tell her i love her|love you|confess my love|tell ruolan i love her|tell her how i feel':
        'You tell her. Frost goes all the way round the crack, and meets itself. “I am *holding* something,” says Bai Ruolan. And then: “Say it again when I have my hands.”',
      'my hands over hers|hands over hers|warm hands over her blue ones|my hands over her blue ones|her hands in my armpits|warm her blue hands|hold her blue hands|hands on her hands|put her hands in my armpits':
        'You put your hands over hers. They’re so cold that it’s more of a *sound*. Under your palms, one finger at a time, somebody begins to have a pulse.',
      'stuff crack with turnips|fill crack with turnips|turnips in crack|stuff whole crack|plug crack with turnip|stuff hole|stuff crack':
        'You put in a turnip. It fits beautifully. You put in the other one. You’d want about nine *million*.',
      'stuff crack with toad|toad in crack|plug hole with toad|put toad in hole|use toad to plug|plug crack with toad':
        '“I’ve *been* a patch,” says Little Toad. “I had the whole of the north. There’s no thanks in it, and there’s a draught right up your dignity.”',
      'read her end of pirate story|read her end|read her last page|read book to her|read pirate story|read to her while she holds|read aloud to her':
        'You find the ribbon, and read. *“Madam,” said the pirate, “I have sold the ship.”* A hundred feet of sky go quite still. “To *whom?*” says Bai Ruolan.',
      'you can rest now|you can all rest|rest now|tell hands to rest|all of you can rest|rest all of you|take break everyone':
        'You tell them that they can rest. All round the crack the fingers spread, and stretch. Then they take hold again, each a little to the left, where it isn’t so *sore*.',
      'lean on me|lean on my shoulder|rest on me|you can lean on me|put your head on my shoulder|i’m not cold lean on me':
        '“For how *long?*” says Bai Ruolan. She tries it. She leans by about the thickness of a page.',
      'cracks are where things grow|things grow in cracks|leave crack|something grows in crack|cracks are for growing':
        '“*Louder!*” calls Elder Qiao. “I’ve nine hundred of them down here who never did the reading!”',
      'you go down|you go down instead|you go down you’re blue|no you go down|you’re blue|you should go down':
        '“I am not blue,” says Bai Ruolan. “I am *sky*.”',
      'nobody thought of farmer|none of you thought of farmer|not one of you thought of farmer|should have asked farmer|you needed farmer|ask farmer|need gardener':
        'One of the hands turns over, as far as it can. There’s earth under its nails. It has been trying to say so since the age of *bronze*.',
      'give her book back|give ruolan book back|give ruolan her book|give back book|hand her book|return her book|here’s your book':
        'You hold it out. “I have no *hand*,” says Bai Ruolan. One of the others comes out of the blue, takes the book, and feels along it for the ribbon.',
      'you look terrible|you look awful|you look beautiful|beautiful but terrible|you look terrible senior sister|look like hell':
        '“You have moss on your *eyebrows*,” says Bai Ruolan. She says it as they say things in volume four.',
      'look at other side|grow through to other side|look through crack|peek through crack|see other side|head through crack|what’s on other side':
        'You put your head through. There’s nothing there, in every direction. It moves *up*, to make room.',
      'open it bit|let it open bit|let it open just bit|open it little|let something in|let something nice in|let something nice come in':
        'You let it go by an inch. Something does come in. It’s a smell: rain, on ground that nobody has ever *stood* on.',
      'grow handle|grow handles|handle for hands|grow handle for each hand|give hands handle|something to hold on to|grow rail':
        'You grow them a rail, all the way round. They feel for it, and take hold; and for the first time since there were emperors somebody up here has a finger free to *scratch* with.',
      'pirate lives|pirate doesn’t die|he lives at end|pirate survives|pirate is alive|pirate lives by way':
        '“*All* of him?” says Bai Ruolan. There has been rather less of him in each volume.',
      'hold it before her|who held it before her|who held it before you|who did it before her|who was here before her|who held sky before':
        '“Senior Sister Mu,” says Bai Ruolan. She nods towards the hand next to hers. There’s a *playing card* up its sleeve, still.',
    },
  },
};
