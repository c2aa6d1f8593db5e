/*
 * Holds the comic replies to things a player may try that do not move the story on, as one
 * constant table with no logic of its own. Each key packs many phrasings of one action, split by
 * "|", and its value is the single reply they share. Replies under `tale` belong to the whole
 * story, while those under `scenes` are grouped by scene, so the same words can be answered to
 * suit what has happened by then. The import is type-only: it checks the table's shape and is
 * erased when compiled, leaving no runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Phrases are lower case and mostly drop articles, as in "take photo". Apostrophes are the curly
 * ’, since a straight one would end the quoted string. The type check sees each key as one string,
 * so it can't notice a phrase repeated under two different keys; search the scene before adding
 * one. Replies must fit their scene: "search pockets" finds a comb, a pawn ticket and a label in
 * `berth`, where the body is a dummy, but a wet handkerchief, half a moustache and a ticket in
 * `lights`, where it's the Baron himself. Paired asterisks mark stressed words, so keep them
 * balanced.
 */
export const snowLineReactions: StoryReactionsToPlayer = {
  tale: {
    'kiss hand|kiss irena hand|kiss countess hand|kiss irena|kiss irena cheek':
      'You kiss Irena’s glove. “A little to the left, darling,” says Irena. “You’re on the *evidence*.”',
    'arrest everyone|arrest everybody|arrest them|arrest all|arrest them all|handcuff everyone|you’re all under arrest|lock everyone up|arrest whole train|lock them all up':
      'You arrest the lot of them. They’re delighted. They queue, by height. It turns out that the form has room for one.',
    'line up|line everyone up|everyone line up|gather everyone|gather suspects|interrogate everyone|interrogate suspects|interview everyone|interrogate|identity parade|police lineup|question suspects|question them all|question all suspects':
      'You line them up. They have done it before; they turn to the light. “*Profile*?” says Irena.',
    'take notes|write notes|write notebook|write it down|notebook|write that down|note it down|scribble notes|write in my notebook|get notebook|make notes|write clues|make list|list suspects|write down everyone|write down names|write down who confessed':
      'You write it down. Dr Moss reads it over your shoulder, and puts the dose right.',
    'magnifying glass|look for clues|search for clues|clues|use magnifying glass|hunt for clues|find clues':
      'You examine it through the bottom of a glass. It gets larger, and no clearer. “That is *exactly* how they do it,” says Bela, with shining eyes.',
    'dance|dance irena|waltz|dance with countess|dance countess|ask irena to dance|waltz irena|start dancing|tango|little dance|silly dance':
      'You dance with Irena, as far as the samovar and back. She leads. “One gets into the way of keeping off *cliffs*,” says Irena.',
    'sing|sing song|sing along|sing odile|hum|hum along|start singing|sing with odile|sing with piano':
      'You sing, to what Odile has been playing. She goes up a key, to see whether you’ll notice. All the murderers come in on the alto.',
    'hug bela|comfort bela|pat bela|hug|it’s ok bela|calm bela|don’t worry bela|reassure bela|pat bela shoulder|cheer bela up|poor bela|give bela hug':
      'You put an arm round Bela. “It is not in the *regulations*,” says Bela. He leans on you, by about one brass button.',
    'give odile sandwich|give odile food|give odile biscuit|give odile cake|bring odile sandwich|bring odile food|bring odile biscuit|bring odile cake|feed odile sandwich|feed odile food|feed odile biscuit|feed odile cake|offer odile sandwich|offer odile food|offer odile biscuit|offer odile cake|make odile sandwich|make odile food|make odile biscuit|make odile cake|feed odile|odile sandwich':
      'You hold out a sandwich, at the height of her mouth. Odile takes a bite, and makes it into a rest.',
    'i’m ill|feel ill|feel sick|feel unwell|headache|i have headache|take medicine|doctor help|doctor help me|ask doctor medicine|stomach ache|need doctor|i’m sick|my head hurts|need aspirin|take pill|doctor give me something':
      'Dr Moss is at your elbow at once, with a spoon. Behind him everybody else is shaking their heads, very slightly, together.',
    'selfie|take photo|take picture|take selfie|take photograph|photograph suspects|photograph body|mugshot|take mugshots|film this|photo everyone|group photo':
      'You take it. They all know where to look. At the back something has got up, and gone out of the light. It’s the luggage.',
    'tell joke|joke|crack joke|knock knock|make them laugh|tell murder joke':
      'You tell the one about the butler. Nobody laughs. “How many *grains*?” says Dr Moss, with real interest.',
    'my dad died|my mum died|my gran died|my friend died|my brother died|my sister died|my grandad died|my dog died|my cat died|lost my dad|lost my mum|lost my gran|lost my brother|lost my sister|miss my dad|miss my mum|miss my gran|passed away mum|passed away dad|passed away gran|someone died':
      '“Of *what?*” say four people. Then they’re all so ashamed of themselves that you have three furs on, and somebody’s muff.',
    'my husband died|my wife died|i’m widow|i’m divorced|my ex|got dumped|ex cheated|ex left|ex dumped|husband left|wife left|boyfriend left|girlfriend left|i’m heartbroken|my husband|my wife|i’m married|on honeymoon|my ex husband|my ex wife|lost my husband|lost my wife|boyfriend cheated|husband cheated':
      '“And was he *insured*?” says Irena. She has laid a hand on your arm.',
    'push train|dig train|dig out train|shovel snow|clear snow|dig snow|get out and push|help push train|free train|dig us out|find shovel|get shovel':
      'You get down into the snow, and put your back into it. So do all the others, in their furs. The train moves by a quarter of an inch. Bela writes it in the log as *Departed*.',
    'feed wolf|throw wolf food|wolf sandwich|wolf fish|give wolf food|give wolf fish|give wolf meat|give wolf sandwich':
      'You throw the wolf a bit of sturgeon. He eats it, and wipes his mouth, and moves up to second class.',
    'play cards|play poker|poker|card game|play bridge|play snap|deal cards|blackjack|gamble':
      'You play a hand. Everybody has four aces. Nobody is so ill-bred as to mention it.',
    'faint|swoon|pretend faint|pass out|pretend to faint|collapse|fall over|fake faint|play dead':
      'You faint. You’re caught by three people, and searched by four, and put back where you were, with a biscuit.',
    'i’m cold|freezing|i’m freezing|so cold|shiver|warm up|need coat|need blanket|it’s freezing|cold|warm my hands|it’s cold|get warm|freeze|i freeze|i’m freezing cold|freezing cold':
      'You’re offered five coats. You take Bela’s. There’s a marzipan wing in the pocket.',
    'nice fur|love fur|nice dress|touch fur|try on fur|borrow fur|nice coat countess|love your coat|stroke fur|lovely fur|like your fur|compliment countess|you look beautiful countess|nice hair irena':
      '“He was a *colonel*,” says Irena, and strokes it.',
    'go engine|drive train|start engine|start train|talk to driver|find driver|go to engine|check engine|get train moving|ask driver|fix engine|restart train|find engine driver':
      'You go along to the engine. The driver has confessed, too. He’d like it put down that he was *first*.',
    'i quit|resign|not detective|i’m not detective|don’t want to be detective|find someone else|give back cap|someone else do it|no good at this|i’m useless at this|bad detective|i’m terrible detective|i’m rubbish at this|can’t do this|get real detective|i give up|give up|rubbish detective|terrible detective|bad at this detective|worst detective|awful detective':
      'You hold out the cap to Bela. He looks along the car, for somebody else. They’ve all put their hands up.',
    'sneeze|i sneeze|achoo|cough|blow nose|blow my nose|pretend to sneeze': '“Bless you,” says a trunk.',
    'toast|make toast|raise glass|cheers|drink baron|propose toast|drink to baron|toast baron|everyone drink|champagne|open champagne|drink vodka|have vodka|pour vodka':
      'You propose the Baron. Everybody drinks; and then everybody looks, rather quickly, for whoever hasn’t.',
    'thank you|thanks|thank irena|thank countess|thanks irena|thank you countess':
      '“Oh, one doesn’t *thank* people, on a train,” says Irena. “One says, you first.”',
    'cry|i’m crying|start crying|tear up|burst into tears|sob|weep|want to cry':
      'Four handkerchiefs are out at once. They’re all initialled. No two people seem to have their own.',
    'laugh|giggle|laugh out loud|burst out laughing|laugh loud|laugh nervously|smile|laugh at them':
      'You laugh. Somebody makes a note of the time.',
    'my birthday|birthday today|happy birthday|birthday tomorrow':
      'Bela is stricken. He goes away, and comes back with a marzipan duck. “It was for *Thursday*,” says Bela.',
    'tip bela|give bela money|bribe bela|tip conductor|tip odile|bribe conductor|give bela tip|give odile money|pay bela':
      'You put a coin in Bela’s hand. He looks at it until it has gone blurred. “For *this* journey?” says Bela.',
    'fuck you|you’re mad|you’re all mad|crazy people|you’re crazy|lunatics|madhouse|this is mad|this is crazy|this is ridiculous|ridiculous|you’re all crazy|what wrong with you|bunch of lunatics|insane|nutters|you people are crazy|fuck off|people bonker|bonkers|you people are bonkers|you’re bonkers|bonker':
      '“Oh, *do* put that in the report,” says Irena. “One’s nephews are so hoping for it.”',
    'sleep|take nap|go to bed|lie down|i’m tired|nap|go to sleep|yawn|exhausted|so tired|go to my berth|close my eyes|find my bed|need sleep':
      'You go and lie down. On the pillow there’s a chocolate, and a card. *I did it*, says the card. *Sleep well.*',
    'good man|you’re good man bela|good man bela|you’re good conductor|good conductor|thank bela|thanks bela|compliment bela|nice moustache bela':
      'Bela gets out the complaints book. He turns to the back of it, where there’s a page headed *Other*. It’s quite clean. He asks you how one spells it.',
    'build snowman|snowman|make snowman|build snowman outside':
      'You build a snowman. By the time that you’ve found him a hat, he has confessed.',
    'snowball|throw snowball|snowball fight':
      'You throw a snowball, into the trees. It comes back. There’s no stone in it. It’s from somebody with manners.',
    'howl|howl at wolf|howl moon|howl like wolf|howl back':
      'You howl. The wolf looks up at you; and then, with some embarrassment, at the other passengers.',
    'pet wolf|stroke wolf|talk to wolf|wave wolf|invite wolf|wave at wolf|let wolf in|befriend wolf|look wolf|look out wolf|look at wolf|watch wolf':
      'You hold the door for the wolf. He looks at them all in there, with their cups. He shakes his head.',
    'fake moustache|put lie moustache|wear moustache|put on moustache|wear disguise|disguise|disguise myself|put on disguise|false moustache|false beard':
      'You put on a false moustache. Two of the others feel for theirs, and straighten them.',
    'hug odile|arm round odile|comfort odile|pat odile|cuddle odile|hug pianist':
      'You put your arms round Odile, from behind, so as not to stop the music. She plays a bar or two with her elbows in. It’s the only happy bit.',
    'chat countess|speech countess|talk to countess|flirt irena|flirt countess|wink countess|wink irena|flirt with countess|chat up countess|chat up irena|ask countess out|buy countess drink':
      'You say something gallant. Irena looks at you with real sympathy. “The *third* one talked like that,” says Irena. “Right up to the duchess.”',
    'pat moss|pat dr moss|comfort doctor|hug doctor|hug moss|pat doctor shoulder|pat dr moss on shoulder|poor doctor':
      'You pat Dr Moss on the shoulder. Something in there goes *clink*. “You’re so kind,” says Dr Moss. “It was really rather a good *cup*.”',
    'order soup|have soup|soup|ask for soup': 'The soup’s off. It has *confessed*.',
  },
  scenes: {
    opening: {
      'you did it yourself|you did it bela|it was you bela|bela you did it':
        '“*I?*” says Bela. He looks rather flattered. “I have not had the *time*.”',
      'yes i did it|i did it|it was me|me too|i killed him|yes i did|of course i did|guilty|i’m guilty|yes it was me|i did it too|yes me too|yep i did it|i murdered him|yes i killed him|it was i|i did it bela|hold out my wrists|i did it as well|did it as well':
        '“*No*,” says Bela. He puts his hands together. “Please. I have nobody *left*.”',
      'clap|applaud|clap odile|applaud pianist|applaud odile|clap for pianist|applause piano|applaud lady piano|applause lady|clap lady':
        'You clap. Odile doesn’t turn round. “It isn’t the *end*,” says Odile.',
      'bela handkerchief|give bela handkerchief|give bela tissue|give bela tea|give bela water|give bela drink|sit bela down|calm down bela|breathe bela|wipe bela face|tissue bela|calm conductor|deep breath bela|mop his face|mop bela face|help bela sit|relax bela|give bela hanky|bela hanky|give him hanky':
        'You give him your handkerchief. Bela mops. He folds it in four, and gives you a receipt.',
      'look at them|study suspects|look at everyone|stare at everyone|look at faces|examine suspects|look them up and down|look suspects|look everyone|look passengers|narrow my eyes|study them|study their faces|squint at them|look suspicious|look round room|eye them|squint each|squint at each of them|squint':
        'You look along the row. They let you. It’s like being looked back at by a very good set of spoons.',
      'doctor cup|smell doctor cup|take cup|swap cups|swap cup|take moss cup|drink doctor tea|sip doctor tea|take his cup|sniff cup|grab cup|check doctor’s cup|drink from his cup|take doctor tea|smell cup|smell tea':
        'You reach for Dr Moss’s cup. He moves it an inch away. “Not *this* one,” says Dr Moss, very kindly.',
      'one at time|slow down|everyone quiet|calm down|quiet|quiet please|silence|shut up|everybody calm down|order|everyone calm down|one at a time|stop talking|settle down|please one at a time|everyone shut up|order order|shut up everyone|close time|shut up minute|shut up a minute|all shut up|silent down|quiet down|one by one|keep it down':
        '“One at a time,” you say. They look at one another. “We *did* do it one at a time,” says Irena, rather hurt.',
      'that’s impossible|you all did it|can’t all have done it|impossible|you can’t all have done it|doesn’t make sense|makes no sense|that makes no sense|how can you all|only one of you|one of you is lying|you’re lying|don’t believe you|you’re all lying|somebody’s lying|not all of you|all guilty|can’t all be guilty|can’t all be murderers':
        '“We drew *lots*,” says Dr Moss. “Everybody won.”',
      'open door|push bela|get past bela|leave|run|let me out|back out|leave dining car|back away|run away|get off train|i’m leaving|go back to my cabin|go back to my seat|turn around and leave|walk out|get out|jump off train|off this train|nope|i want to get off|run door|run for door|make for door|go to door':
        'You try for the door. Bela has his back to it. “There is only a *corridor*,” says Bela, “and then there is another confession.”',
      'show ticket|give bela ticket|ticket|here’s my ticket|hand ticket|show bela ticket|show my ticket|hand over ticket|find my ticket|hit ticket|punch ticket|punch my ticket':
        'You show him your ticket. Bela punches it. One can see it do him good.',
      'order food|order dinner|order breakfast|order drink|order wine|order coffee|ask for menu|menu|i’m hungry|sit down and eat|have dinner|see menu|i want breakfast|order something|is dinner ready|waiter|sit down|sit at table|take seat|find seat|want drink|i want drink|need drink|where’s bar':
        'You sit down at a table. There’s a card on it. *Tonight: Sturgeon.* Somebody has added, in pencil, *and justice*.',
      'i’m nobody|just passenger|i’m tourist|on holiday|i’m on holiday|businessman|just want to sleep|just travelling|visiting my|i’m just passenger|just going to vienna|salesman|on business|i’m on my way|i’m student|i’m teacher|i’m nurse|leave me out of it|don’t involve me|not my problem|tourist friend|tourist|i’m just tourist|just tourist|i’m just normal person|road husband|on my way to wedding|way to wedding|going to wedding|holiday|just nobody':
        '“*Nobody!*” says Bela. He says it as people in boats say *land*.',
      'sit at piano|play duet|play piano with odile|play along|turn page odile|sit next to odile|sit odile|play with odile|join odile|sit with pianist|sit by piano|play piano|sit next to pianist':
        'You sit down at the top end, and put in a few notes. Odile leaves room for them. “You’ve got cold hands,” says Odile. She hasn’t looked.',
      'nice wrists|lovely wrists|admire wrists|compliment wrists|beautiful wrists|excellent wrists|look at wrists|look wrists|big wrist|great wrists':
        '“They’re by my *mother*,” says Irena, and turns them to the lamp.',
      'arrest countess|handcuff countess|cuff irena|arrest irena|cuff her|handcuff irena|arrest her|tie her up|tie up countess|tie countess|arrest the countess':
        'You tie her wrists, with a napkin. “Tighter,” says Irena; and then, over her shoulder, to the others, “*Me*, you see.”',
      'i believe countess|well done countess|case closed|solved|that was easy|case solved|countess did it then|it was countess|countess did it|fine you did it|pick countess|so it was you|ok you did it':
        '“*Darling*,” says Irena. Dr Moss has put up his hand. “Could it be *looked into*?” he says.',
      'ask lawyer|lawyer|get me lawyer|i want lawyer|need lawyer|say nothing|no comment|right to remain silent|shrug|admit nothing|i’ll say nothing|plead fifth':
        'You say that you’d like to see a lawyer. Three people get up. “One *was*,” says Dr Moss to you, aside. “He’s the one in the soup-stain.”',
      'did what|do what|what did i do|did i do what|what is it i did':
        '“The *Baron*,” says Bela. “In berth seven. I’d hoped not to have to say it in front of the fish.”',
      'hands for blood|check their hands|look at their hands|blood on hands|look at their hands for blood|show me your hands':
        'They hold them out to you, backs up, and then palms. There isn’t a speck. It’s a little like being shown round a very good *hotel*.',
      'nobody leaves|nobody leaves this car|no one leaves|nobody move|everybody stay here|lock doors|don’t leave train':
        '“There’s only the *wolf* to leave for,” says Irena. They all look out at him. He moves along, to make room.',
      'lock lid|lock piano|close lid|shut piano|slam lid|slam piano lid|lock pianist’s lid|slam lid on her fingers':
        'You shut the lid. Odile has had her hands out of it since the bar before. She goes on, on the top of the wood; and it’s a good deal *clearer*, now, what the tune is.',
      'show of hands|hands up|hands up who didn’t do it|who didn’t do it|show of hands who didn’t do it':
        'You ask to see the hands of those who *didn’t*. There’s a long silence. The samovar lets off a little steam, and is looked at with contempt.',
      'cake|any cake|is there cake|is there cake left|is there any cake left in dining car':
        '“There is a *swan*,” says Bela. “It is for the name day. I am guarding it with my life.”',
      'timetable|take timetable|look at timetable|check timetable|read timetable|take timetable off bela':
        'You look down the columns. There’s one for *Arrives*, and there’s one for *Departs*; and Bela, in very small neat ink, has ruled a third, for *Snow*.',
      'terrible liars|you’re all terrible liars|bad liars|all liars|you’re bad at lying|rubbish liars':
        '“We’ve only *had* since midnight,” says Dr Moss.',
      'pick one at random|eeny meeny|spin bottle|toss coin for it|flip coin|draw lots':
        'You shut your eyes, and point. There’s a gasp. It’s the *cheese*. “I never trusted it,” says Bela, and takes it away under a cloth.',
      'check watch|what time is it|look at clock|check clock|look at my watch':
        'It’s ten to one by the clock; it’s ten past by Dr Moss; and by the Countess’s little gold one it’s still comfortably *before*.',
      'accuse samovar|accuse piano|accuse bela|it was you bela|you did it bela|was it you conductor':
        '“*I?*” says Bela. He looks down at his buttons, one after another, as if it might have been one of them.',
      'any of you like him|did anyone like him|you liked him|nobody liked him':
        '“I once held a door for him,” says Dr Moss. “I’ve so often gone back *over* it.”',
      'lower her wrists|lower countess’s wrists|take countess’s wrists':
        'Irena looks at her wrists, in your hands. “Darling,” says Irena, “I’ve had longer *engagements*.”',
      'pour bela brandy|brandy for bela|give bela brandy':
        'Bela drinks it off duty, which he does by taking off his *cap*.',
      'turn page for her|turn her page|turn page':
        'You turn the page for her. There’s nothing on it. There hasn’t been anything on the last *four*.',
      'feel left out|could i have done luggage|did luggage':
        '“You may have the *soup*,” says Irena. “Nobody has confessed to the soup.”',
      'is there anybody else on this train|who else is on train|anybody else on train':
        '“There is the *chef*,” says Bela. “He also says that it was he. But he says so of the soufflé.”',
      'have you been outside madam|why are your shoes wet|are your shoes wet':
        '“I went out to be *alone*,” says Irena. “There was a wolf. It’s becoming impossible.”',
      'what had he done to you|what did he do to you|what had he done':
        '“He remembered one’s *birthday*,” says Irena. Four people shiver.',
      'whom would it save':
        'Irena opens her cigarette case. It’s some time before she takes one. Behind her somebody has played a wrong note. “Nobody, darling,” says Irena. “I look well in *black*.”',
      'who complained bela': '“*He* did,” says Bela. “Berth seven. He wrote: *murdered*.”',
    },
    berth: {
      'touch his face|touch baron’s face|feel his cheek|touch body':
        'It’s smooth, and when you take your finger away there’s a small dent in the cheek. You wait for it to go. It doesn’t *go*.',
      'poke body|poke baron|prod|poke him|poke|push body|shake body|shake him|wake him|wake up baron|slap baron|kick body|prod body|shake baron|wake baron|slap him|kick him|poke with stick|squeeze his arm|pinch him|punch body|punch baron|touch body|touch him|hit him|poke pen|poke pencil|tickle feet|tickle his feet|tickle':
        'You give him a poke. He’s rather springy. “They go like that,” says Bela, to the wall. “I have read it.”',
      'pray|say prayer|say few words|rest in peace|pay respects|cross myself|rip|moment of silence|minute of silence|say goodbye baron|poor baron|poor man|last rites|whisper prayer|quick prayer':
        'You say a few words over him. “*Hear, hear*,” says somebody, a long way down. “It is the *pipes*,” says Bela.',
      'look under bed|under bed|look at floor|check floor|hole floor|look hole|trapdoor|lift carpet|look under berth|under berth|check under bed|look down hole|look under mattress|under mattress|look beneath bed|search floor|look under it':
        'You look under the berth. There’s a hole in the floor. There’s a draught in it, and a smell of very expensive soap.',
      'search pockets|check pockets|wallet|his pockets|search his coat|take wallet|steal watch|take his ring|go through his pockets|pickpocket|search him|look in his pockets|check his wallet|steal wallet|look for wallet|check jacket|search jacket|look pocket|empty his pockets|steal ring|steal phone|steal his ring|take ring|steal his watch|steal slipper|steal his slippers|take his shoes':
        'You go through his pockets. There’s a comb, and a pawn ticket, and a label. *Keep away from damp*, it says.',
      'open window|check window|look out window|footprints|check footprints|look for footprints|look outside|window|look at window|search for footprints|look at snow|check snow':
        'You look out. There’s one set of footprints. They’re the wolf’s. He has come as far as the window, and had a good look, and gone to sit somewhere else.',
      'fingerprints|check fingerprints|dust prints|dust for fingerprints|look for prints|dust knife|dust for prints|take fingerprints|prints knife|check knife for prints|check for prints':
        'You blow icing sugar on the handle. There are eleven sets of prints, in a row. They’ve left room for one another.',
      'turn bela round|bela you can look|hold bela hand|make bela look|tell bela to look|turn around bela|bela look|bela turn round|turn bela|tell bela look|hug bela|comfort bela|pat bela|pull bela over|bela come here|calm bela':
        'You take Bela by the shoulders, and turn him round. He has his eyes shut. “Is he still *complaining*?” says Bela.',
      'lock door|seal room|crime scene|tape off|put up sign|nobody touch anything|don’t touch anything|close door|seal door|secure scene|secure crime scene|preserve evidence|nobody touch|hang sign|hang sign door|sign on door|put sign door':
        'You hang the card on the handle. *Do not disturb.* “We had that up *before*,” says Bela.',
      'chalk outline|draw chalk|outline|draw round body|draw around him|sketch scene|chalk|draw outline|draw around body|trace body|sketch body|draw round him|draw scene':
        'You begin to draw round him, in chalk. “On the *upholstery*,” says Bela. You hear it with your spine.',
      'sit on bed|sit down|lie down next to him|sit on baron|sit bed|lie down|sit next to him|sit on berth|sit beside him|sit next to body|lie next to him|sit on body|sit by him|sit on end of bed':
        'You sit down on the end of the berth. The Baron rustles.',
      'smell body|sniff body|smell him|sniff him|varnish|smell baron|sniff baron|sniff|smell air|smell his clothes|lean in and sniff|sample varnish|take sample|varnish sample':
        'You sniff. It’s turpentine. “He travelled a great deal,” says Bela.',
      'move body|carry body|hide body|dump body|throw body|lift body|drag body|pick him up|lift him|roll him in carpet|throw him out window|carry him|throw body out|lift baron|pick up body|pick body up|drag him|move him|carry baron|pull him up|get rid of body|hide him|pull into corridor|drag into corridor|drag corridor|pull corridor':
        'You take him under the arms, and heave, and very nearly go through the ceiling. He weighs about as much as a hatbox. “He was on a *diet*,” says Bela.',
      'throw up|vomit|feel sick|i’m going to be sick|be sick|gross|ew|disgusting|i scream loudly|gasp|oh my god|look away|cover my eyes|turn away|that’s horrible|retch|can’t look|i can’t look|yuck|horrible|eww|turn my face to wall':
        'You go and stand next to Bela. It’s quite a nice wall. “There is a *knot*,” says Bela, “that is like a duck.”',
      'talk to baron|talk to body|ask baron|hello baron|say hello|good evening baron|whisper baron|ask body|tell baron|talk to him|hi baron|interview body|interrogate body|question body|ask him who did it|speak to body|knock knock baron':
        'You ask him who did it. It seems only fair. He gives the matter his full attention, and goes on giving it.',
      'try hat|try on hat|try on his hat|wear hat|wear his hat|put on his hat':
        'You try on his hat. It has a name in it; and under that another name, and a price. “It is how he paid for his hats,” says Bela.',
      'take hat off|take hat off his face|remove hat|look under hat|lift hat off|pull hat off|move hat':
        'You take the hat away. He has his eyes shut, and rather *tight*. “He never could bear the lamp,” says Bela, to the wall.',
      'look under pillow|under pillow|lift pillow|check pillow|what’s under pillow|move pillow':
        'There’s a card, quite yellow. *Not soft*, it says, in pencil. “That’s the *one*,” says Bela. He hasn’t turned round. He has known for years where it was.',
      'three killers|someone had list|stabbed shot poisoned|one knife one bullet one cup|stabbed shot and poisoned|knife bullet cup':
        '“There was also a *hat*,” says Bela, very low.',
      'doll|it’s a doll|it’s dummy|he’s mannequin|he’s fake|it’s a doll isn’t it|that’s not real body|fake body|made of wax':
        '“He was always very *reserved*,” says Bela.',
      'nine out of ten|very murdered|ten out of ten|out of ten|give it nine|nice murder':
        '“He’d have said *eight*,” says Bela. “He was not a man who rounded up.”',
      'pinch nose|pinch his nose|hold his nose|block his nose|pinch his nose and wait':
        'You hold his nose, and count. At sixty you’re the one who has to breathe. You let go. It has stayed *pinched*.',
      'look for bullet|check hole for bullet|find bullet|bullet hole|bullet|look for gun|where did bullet go':
        'It went in at the waistcoat. You feel for where it came out. There’s a hole in the mattress, and a hole in the carpet, and under that, by the feel of it, quite a cold *evening*.',
      'knock on chest|knock on his chest|tap his chest|sound hollow|knock on him|tap on chest':
        'You rap on the waistcoat. It’s like rapping on a cello. “He had a good *chest*,” says Bela. “It was often remarked on.”',
      'draw moustache|draw moustache on him|draw on his face|draw glasses on him|moustache on body':
        'You do him one, with a burnt match. Bela isn’t looking. But somebody must have *told* his shoulders.',
      'brush teeth|wash face|look in mirror|look in basin|check basin|wash my hands':
        'Over the basin there’s a toothglass, and a brush, quite dry, and a card: *In the event of my death, please do not tidy.*',
      'ring bell|ring for service|press bell|call steward|ring for bela':
        'You press the bell by the berth. In the wall something goes *ting*. “Coming, sir,” says Bela, before he can stop himself, and walks into the wardrobe.',
      'read book by bed|look at bedside|look at his book|what was he reading|bedside table|look on table':
        'There’s a railway novel, face down. You turn to where he’d got to. It’s the last page. He has put, in the margin, what each of them would have *paid*.',
      'open wardrobe|open suitcase|look in wardrobe|look in suitcase':
        'In the wardrobe there’s a row of hangers, and on the last a card: *Gone to Trieste*. Somebody has crossed out *Trieste*, and put *sleep*.',
      'tuck him in|pull up blanket|cover him up':
        'You tuck him in. He goes in rather flat. “My mother,” says Bela, to the wall, “used to do the *feet*.”',
      'bela go sit down|bela sit down|bela you’re green': '“I shall stand,” says Bela. “I have a *wall*.”',
    },
    voice: {
      'stamp floor|stamp|jump floor|stomp|stomp floor|kick floor|stamp foot|jump up and down|stamp feet|jump on it|stamp on it':
        'You stamp. “*Must* you?” says the voice. “That was my *hat*.”',
      'pour tea|give tea|pass tea|hot drink|give voice tea|give him tea|send down tea|pour tea through floor|give him hot drink|pour coffee|offer tea|make him tea|offer him tea|offer drink|warm him up':
        'You pour some tea down between the boards. There’s a yell. “*Sugar*,” says the voice, after a time.',
      'keep playing|odile play|play louder|drown him out|play odile|carry on playing|play again odile|play something|keep playing odile|start playing again|play loud|odile keep playing|drown out voice|music please|play music|quick play|tell odile to play|play piano|fast odile|quick odile|play|keep playing|hurry odile':
        'You nod to Odile. She comes in, very loud, with both hands. “I can still *hear* you all,” says the voice. “One of you is flat.”',
      'ignore it|pretend not hear|ignore voice|didn’t hear anything|cough loudly|cough|talk loudly|change subject|say nothing|ignore him|i heard nothing|heard nothing|pretend i didn’t hear|did not hear that|whistle|act normal|act natural|look innocent|nothing to see here|look at ceiling|pretend nothing happened|just wind|it’s wind|probably pipes|must be pipes':
        'Nobody has heard anything. Everybody begins to talk about the weather. “It’s *snowing*,” says the voice.',
      'ghost|it’s ghost|baron ghost|haunted|exorcise|speak spirit|seance|hold seance|spirit|it’s haunted|baron’s ghost|ghost of baron|call priest|it’s his ghost|it must be ghost|evil spirit|we’re haunted|politest ghost|polite ghost|politest ghost ever':
        '“A *ghost*,” says Dr Moss, enormously relieved. “Then it did work.”',
      'leave him there|cover floor|put trunk on|shut trapdoor|leave him|leave him down there|trunk floor|trunk on floor|let him freeze|don’t let him in|put something heavy|serves him right':
        'You push a trunk on to the boards. Nobody had suggested it. But there are four people helping.',
      'hold odile hands|comfort odile|hug odile|sit with odile|calm odile|take odile hands|hold her hands|sit next to odile|hold odile hand|hand odile shoulder|it’s ok odile|squeeze odile hand|sit beside odile|odile it’s ok|put arm odile|arm round odile|put arm round odile':
        'You put your hands over Odile’s. They go on playing, underneath. It’s something slow.',
      'who knew|hands up who knew|who knew about this|ask everyone who knew|you all knew|look at everyone|everyone knew|who knew he was there|accuse everyone|you knew|glare at everyone|you knew about this|stare at them all|look at them all|look round|look at others|look around':
        'You look from one to another. They’re all looking at the lamp. It’s having quite a success.',
      'i’m detective|come out|you’re under arrest|come out hands up|police|tell him i’m detective|show yourself|come out with your hands up|identify yourself|come up|stop right there|arrest voice|arrest him|come up here|get up here|surrender|arrest floor|arrest the floor':
        '“I can’t possibly put my hands *up*,” says the voice. “I’m holding on with them.”',
      'crowbar|lift boards|pull up boards|open floor|pry boards|use crowbar|break floor|find tool|use knife boards|lift floorboard|floorboards|pull up floorboards|lift board|prise up boards|rip up floor|tear up floor|saw floor|cut hole|axe|get axe|open trapdoor|look for trapdoor|find trapdoor|look down|look between boards|peek through floor|lie on floor and look|fish knife floorboard|knife floorboard|use fish knife':
        'You get a fish knife in between the boards. “*Not* that one,” says Bela. He goes through the drawer for you, and finds one for floors.',
      'wolf|there’s wolf|warn him wolf|watch out wolf|tell him about wolf|wolf down there|beware wolf|careful there’s wolf|mind wolf|look out for wolf|tell voice about wolf|wolf will eat him|wolf will eat you|say wolf|tell wolf|tell him there’s wolf':
        '“We’ve *met*,” says the voice. “He has much the better coat.”',
      'go outside|look under train|go outside and look|climb under train|crawl under train|get off train|check under train|look underneath|get under train|check outside|go out|climb down|look under carriage':
        'You get down into the snow, and look. Between the wheels there’s a pair of patent-leather shoes, tapping. “*Do* shut the door,” says the voice.',
      'hello sir|good evening|good evening sir|nice to meet you|how do you do|hello voice|hello baron|hello down there|say hello|greet him|hi there|hi|hey|yes sir|welcome aboard|shout who’s there|who goes there|shout hello':
        '“How do you *do*?” says the voice. A hand comes up between the boards, in a glove. It finds your shoe, and shakes that.',
      'ask sing|ask him to sing|sing|sing to him|sing to voice|ask voice to sing|sing down':
        'You sing a bit, to keep its spirits up. It comes in on the third line. It’s a bass. “*Well*,” says Irena, in spite of herself.',
      'knock floor|knock on floor|bang floor|tap floor|hit floor':
        'You knock on the floor. “It’s *open*,” says the voice. “That’s what I’m complaining of.”',
      'give voice blanket|give voice coat|give him blanket|give him coat|drop blanket|pass down blanket|throw down blanket|lower blanket|blanket|throw blanket|throw him blanket|chuck blanket':
        'You push a blanket down through the gap. There’s a good deal of rustling. “Is this *all* wool?” says the voice.',
      'give voice brandy|give voice vodka|give him brandy|pour vodka|pour brandy|pass down brandy|throw vodka|pour vodka on it|drop brandy|drop him brandy|drop him some brandy':
        'You pour a little down, between the boards. There’s a silence, of a better class.',
      'drop sandwich|sandwich down|fall sandwich|drop food|push sandwich|post sandwich|give voice sandwich|give him sandwich|send down food|drop biscuit|feed voice':
        'You post a sandwich through the gap. You can hear it being opened, and looked at. “No mustard?” says the voice.',
      'hand gap|hand through gap|put hand through|put give gap|reach through|reach down|stick hand through gap|reach through gap|put my hand through gap|reach into gap':
        'You put your hand down through the gap. Somebody puts a visiting card in it.',
      'we’re coming|hold on we’re coming|hang on|coming to get you|we’ll get you out|help is coming':
        '“Pray don’t *run*,” says the voice. “It brings the snow down.”',
      'covering noise|covering up noise|you were covering up noise|so we wouldn’t hear|piano was gag|so piano was a gag|clever girl|you were hiding noise':
        '“I know forty-one nocturnes,” says Odile. “I’d have been all right as far as *Hungary*.”',
      'ear on carpet|ear to floor|put ear on carpet|lie down put ear|listen to floor|ear on floor|lie down|lie on floor':
        'You lie down, and put your ear to it. It’s oddly warm, just there. It takes you a moment to see that on the other side there must be *another* ear.',
      'get rope|fetch rope|rope|throw rope|lower rope|get rope and blankets|curtain cord':
        'You find the curtain cord. It goes down between the boards, and is given a small tug, and then there’s a pause. “Is this the *second* class one?” says the voice.',
      'countess look at me|look at me not snow|irena look at me|look at me countess|look at countess|look countess in eyes':
        'She looks at you. It’s an excellent look; it has got her through three inquests. But the smoke from her cigarette is going up in very small *steps*.',
      'answers first|i want answers first|not until you answer|leave him there minute|want answers':
        '“I’m in no position to bargain,” says the voice. “I’m hardly in one to *sit*.”',
      'countess you look pale|you’re pale countess|look pale|look pale darling|countess gone white|look bit pale':
        '“It’s the snow, darling,” says Irena. “One *reflects*.”',
      'trade for ladder|what will you give us|got to trade|bargain with voice|what will you pay|ask him what he’s got to trade':
        '“I have *names*,” says the voice. You wouldn’t have thought that nine people could be as quiet as that.',
      'lower doctor|send doctor down|lower doctor on rope|doctor go down|lower doctor down on curtain rope':
        'Dr Moss has one leg through the floor already, and his bag after it. “*Not* the doctor,” says the voice, with great distinctness. “I’ve *had* the doctor’s cocoa.”',
      'fish for him|fishing rod|lower hook|hook him|use umbrella|hook with umbrella|lower bucket':
        'You let down an umbrella, by the strap. It’s taken, and put up. “*That’s* better,” says the voice.',
      'take odile’s stool|stop odile playing again|shush odile|odile wait|odile stop':
        'Odile lifts her hands off the keys, and holds them there, an inch up, like somebody who’s been told not to wake a *child*.',
      'blankets doctor|get blankets|fetch blankets|get lamp':
        'Dr Moss brings blankets, and Bela the lamp. Irena has brought a *cork*. “For the draught,” says Irena.',
      'stay there minute|wait there baron|stay there we confessed':
        '“*Who* has?” says the voice. There’s the noise of somebody trying to get a notebook out, in mittens.',
    },
    alive: {
      'push baron|kick baron|shove baron|put him back|throw him back|push him down|push him back|throw baron out|throw him out|throw him to wolf|feed him to wolf|throw baron wolf|shove him back down|push him back down|kick him out|push baron back|throw him off train|back in hole|put him back in hole|feed baron to wolf|throw baron off train|kick back train|kick back under|kick him back under train':
        'You get the Baron as far as the trap. Nine people have stood up, to help. It makes you look at what your hands are doing.',
      'give baron blanket|give baron coat|blanket|wrap baron|wrap him up|give him blanket|get him blanket|put blanket round him|give him coat|get blanket':
        'You put a blanket round the Baron. He turns up the corner, to read the label. “I believe that this is *mine*,” says the Baron.',
      'steal book|take book|grab book|read book|get book|find book|black book|pick his pocket|pickpocket baron|take black book|steal his book|book|search baron|search his pockets|check his pockets|take his coat|take baron book|reach into his pocket|look in his pocket|get black book|grab black book|take his jacket|burn book|burn his book|burn black book|throw book stove':
        'You help him off with his coat, and feel for the pocket. There are four hands in there already.',
      'arrest baron|handcuff baron|insurance fraud|that’s fraud|fraud|you’re under arrest|report him|lock him up|lock baron up|arrest him|that’s illegal|you committed fraud|tell insurance|call insurance|tell police|it’s fraud|criminal|that’s crime|you’re criminal|handcuff him|you’re going to jail|tie him up|tie baron up|arrest fraud|arrest for fraud':
        '“*Fraud?*” says the Baron. “I have eleven witnesses that I am dead.”',
      'congratulate baron|welcome back|glad you’re alive|good to see you|congratulations|nice to meet you|happy you’re ok|glad you’re ok|thank god you’re alive|glad he’s alive|i’m glad you’re alive|hello baron|good you’re alive|relieved|what relief|you’re alive|that’s good news':
        'You say that you’re glad he’s alive. It goes very quiet. “*Are* you?” says the Baron. He feels for his pencil. He seems to have nowhere to put it.',
      'kill him again|let’s kill him|finish job|kill baron|kill him properly|murder him|do it properly|stab baron|shoot baron|poison baron|kill him|finish him|kill him now|murder baron|stab him|shoot him|poison him|finish him off|kill him for real|somebody kill him|try again|let’s try again|one more go|you can try again|anyone want another go|poison properly|poison him properly|poison him again':
        'Nobody says a word. But Dr Moss has begun, very quietly, to count drops.',
      'apologise|say sorry baron|everyone apologise|make them apologise|tell them to apologise|say sorry|apologise to baron|all apologise|you should apologise|tell irena apologise|tell everyone to say sorry|say sorry to him|sorry baron':
        '“I’m sorry that I stabbed you,” says Irena. “You were so beautifully *upholstered*.”',
      'forgive debts|tear up debts|cancel debts|pay his debts|let them go|leave them alone|tell baron forgive|stop blackmailing|be nice|drop debts|forgive them|pay their debts|i’ll pay|leave countess alone|leave them alone baron|give them back their secrets|stop it baron|have mercy|forget debts|how much do they owe':
        '“*Forgive?*” says the Baron. He turns to Bela. “Is that the next *station*?”',
      'fetch dummy|bring dummy|dance with dummy|hug dummy|talk to dummy|look at dummy|sit dummy|keep dummy|get dummy|dummy|burn dummy|use dummy|show dummy|prefer dummy|liked dummy better|swap him for dummy|dress up dummy|examine dummy|check dummy|sit chair|sit in his chair|put dummy in chair|dummy had more charm|dummy more charm|dummy was nicer|put dummy at table|dummy at table for supper|dummy for supper':
        'You fetch the dummy, and sit it down across from him. It’s generally felt to be the better listener.',
      'calm down|everyone sit|everyone calm down|sit down|have tea|let’s all calm down|make tea|sit everyone down|everybody sit|quiet|settle down|everyone quiet|shut up|order|silence|please sit|everyone shut up|let’s talk about this|be reasonable|grab sit|take seat|everybody take seat|take your seats':
        'You get them all to sit down. It takes some time. Nobody will have their back to anybody.',
      'hug irena|comfort irena|comfort countess|stand by countess|hug countess|stand next to irena|hold irena hand|hold countess hand|protect countess|stand in front of countess|stand with irena|stand by irena|defend countess|defend irena|arm round irena|protect irena|go to countess':
        'You go and stand by Irena. She doesn’t take her eyes off the snow. “Do keep the *light* off me, darling,” says Irena. “Only for a minute.”',
      'poor baron|feel sorry baron|that’s sad|feel sorry for him|poor man|poor guy|i feel bad for him|you poor thing|eleven hours poor thing|must have been cold|you must be freezing|must have been awful|freeze poor|frozen poor|he’s frozen|poor sod|poor freeze sod':
        '“One had *sandwiches*,” says the Baron. “I heard what you all sang. I thought the second verse uncalled for.”',
      'you’re horrible|you’re awful|awful man|you deserved it|serves you right|bastard|asshole|you’re monster|blackmailer|you’re blackmailer|i hate you|shame on you|you’re evil|nasty man|scum|you’re disgusting|insult baron|pig|you’re pig|horrible man|evil man|what horrible man|dick|prick|parasite|you deserve it|slimeball|what slimeball|creep|slimy|weasel|snake|rat':
        'The Baron takes out his pencil. “How are we *spelling* that?” says the Baron.',
      'case closed|we’re done|no murder then|nobody died|no crime|so nobody’s dead|case solved|my work is done|can i go now|so no murder|great no murder|good no murder|mystery solved|nobody is dead|no one died|so no one died|that solves it|i solved it':
        'You shut your notebook. Eleven faces fall. “But we’d *confessed*,” says Dr Moss.',
      'pull moustache|pull off moustache|take moustache|rip off moustache|take off moustache|steal moustache|grab moustache|pull off rest|pull off rest of it|pull off other half|rest of moustache':
        'You take hold of the half moustache, and pull. It comes away with a noise like a stamp. Bela puts it straight into an envelope, and marks it *Lost Property*.',
      'hit baron|punch baron|slap baron|strangle baron|shake baron|punch him|slap him|hit him':
        'You hit him. It’s quite a good one. There’s a sigh behind you, as when the soup comes in.',
      'give baron tea|give baron brandy|give baron coffee|give baron soup|give baron vodka|hot drink|get him tea|give him brandy|get baron tea|offer tea|offer baron tea|offer brandy|give him tea|blanket brandy|brandy|get him brandy':
        'You bring him something hot. The Baron looks at it; and at Dr Moss; and hands it, with every courtesy, to *Bela*.',
      'laugh moustache|laugh at his moustache|laugh baron|laugh at him|laugh at baron|point and laugh|mock baron|make fun of him':
        'You laugh at him. It’s taken up behind you, rather slowly, by people who are having to be shown how.',
      'rude for dead man|you’re very rude|rude dead man|so rude|you’re rude':
        '“I was *charming*,” says the Baron, “until eleven.”',
      'take knives|take away knives|collect weapons|hand over weapons|take everybody’s knives|confiscate weapons|take away everybody’s knives':
        'You go round with the cake stand. There are five knives, two pistols, a hatpin, and a blue bottle. Each of them waits, with a hand out, until you see that they want a *ticket*.',
      'tell me yours odile|odile tell me yours|your reason odile|each had reason tell me yours odile':
        '“It’s the one that I’m *playing*,” says Odile.',
      'feet in warm water|warm your feet|put feet in water|footbath|foot bath|put his feet in warm water':
        'You fetch the soup tureen. The Baron puts both feet in. There’s a loud *crack*, and everybody leans forward. It was only the ice.',
      'three murders|amateurs|three murders on one doll|did three murders|amateurs they did three murders':
        '“*Four*,” says Irena. “Nobody ever counts the hat.”',
      'poisoned puppet|you poisoned puppet|poisoned dummy|poisoned doll|stabbed doll|you stabbed dummy|killed a doll':
        '“It never complained,” says Dr Moss. “I put that down to the *dose*.”',
      'handcuff him to doll|handcuff him to dummy|tie him to dummy|handcuff him to his own doll|cuff to dummy':
        'You do up one cuff on each. They sit there, side by side. Within a minute three people have asked you, behind a hand, *which*.',
      'look good in blue|blue suits you|nice colour|you’re blue|why are you blue':
        '“It is not a *choice*,” says the Baron.',
      'read his pulse|feel pulse|check he’s alive|check baron pulse|take his pulse|is he really alive':
        'You take his wrist. It’s going like a little gold watch. “I shall want that *back*,” says the Baron.',
      'ask for reward|what do i get|pay me|reward for saving|you owe me baron|you owe me':
        '“*Owe?*” says the Baron. The word goes into him like brandy. All at once he has a colour.',
      'give him scarf|scarf for baron|wrap him in tablecloth':
        'He lets you do it. He feels the edge of it, between finger and thumb. “*Mixture*,” says the Baron, and makes a note of you.',
      'step on his foot|tread on his foot|stamp on his foot':
        'The Baron says a word in Hungarian. Bela shuts his eyes with pleasure. “It was the *train*,” says Bela. The train hasn’t moved since ten.',
      'don’t drink anything|don’t drink anything baron':
        '“It’s only *cocoa*,” says Dr Moss. He takes the cup away, and waters the fern. Nobody says anything about the fern.',
    },
    lights: {
      'search pockets|what’s in his pockets|look in baron’s pockets|search baron|check his pockets':
        'A wet handkerchief, half a moustache, and a ticket to Trieste. He hadn’t bought the *return*.',
      'take swan out|pull swan|remove swan|save him|try to save baron|pull swan out|save baron|pull out swan|get swan out|take swan|grab swan':
        'You take hold of the neck, and pull. It’s the swan’s neck. It comes off in your hand. It’s still smiling.',
      'eat swan|taste swan|try marzipan|eat marzipan|taste marzipan|have some swan|lick swan|eat evidence|bite swan|try swan|have piece|eat bit of swan|eat some marzipan|nibble swan|eat cake':
        'You try a bit of the tail. Ten people watch you swallow. “*Well?*” says Dr Moss. “Is it the almonds?”',
      'light candle|light candles|more light|hold lamp|matches|check fuse|keep lights on|turn on light|light lamp|get candle|light more candles|light all candles|check lamp|find candle|more candles|look at lamp|check lights|turn lights on|light matches|take matches|strike match':
        'You light every candle there is. They all look a good deal nicer; and rather more as if they’d done it.',
      'sniff hands|smell hands|check hands|show hands|everyone show hands|smell fingers|check fingers|inspect hands|show me your hands|sniff fingers|smell their hands|smell everyone’s hands|smell their fingers|look at hands|hold out your hands|check everyone’s hands|marzipan fingers|sniff everyone|smell everyone':
        'You go along the row, and sniff at their fingers. Fish. Fish. Ether. Fish. At the piano they’ve just been washed.',
      'turn lights off again|lights out|turn off lights|reconstruct|reconstruction|re-enact|turn off lamp|lights off again|turn lights off|lights off|switch lights off|reenact it|put lights out again|recreate it|blow out candles|turn light off|everyone back to your places|reconstruct crime|re-enact it|turn out lights|blow out match|do it again same places|same places|everyone same places':
        'You put the light out again, to see. There’s a scuffle, and a crash. When it comes on, everybody has changed places, and somebody has eaten the tail.',
      'cover baron|put hat on him|cover him|cover body|cover his face|put hat over his face|take off my hat|put sheet over him|poor baron':
        'You put his hat on him. “It was always going to *come* to that hat,” says Dr Moss.',
      'hug odile|sit with odile|comfort odile|hold odile hand|sit next to odile|check on odile|calm odile|sit by odile|talk to odile|arm round odile|sit odile|go to odile|sit at piano|sit beside odile|hold odile hands|take odile hand|odile it’s ok|look at odile|sit with her|sit her':
        'You sit down by Odile, on the end of the stool. She moves up. She plays one note. It’s the one that she had stopped on.',
      'comfort bela|sorry about swan|hug bela|nice swan|poor swan|pat bela|sorry bela|it was beautiful swan|sorry about your swan|poor bela|lovely swan|shame about swan|beautiful swan|compliment swan|it was lovely swan|mourn swan|waste of swan|rip swan|poor bela job swan|all that work swan|work on swan|job swan|so much work':
        '“It had *eyelashes*,” says Bela.',
      'lock doors|nobody leave|nobody move|block door|everyone stay|freeze|don’t move|nobody leaves|nobody leave room|no one leave|no one leaves|everyone stay where you are|nobody moves|lock door|no one move|stay put|guard door|everybody freeze|everyone freeze|stop right there':
        '“Nobody *move*,” you say. Nobody does. After a time there’s a small voice, from under the table. “Might one have one’s *hat*?” says Dr Moss.',
      'search baron|take book|search his pockets|get black book|look for book|steal book|check his pockets|black book|take black book|find black book|find book|get book|check pocket|search body|go through his pockets|search him|look in his pockets|where’s book|check for book':
        'You feel in his breast pocket. It’s empty. It’s still warm, though, from somebody’s hand.',
      'i did it|it was me|i killed him|me i did it|i did it too|i murdered him|guilty|it was i|i’m guilty|i also did it':
        '“I did it,” you say. It had to happen. “Oh, it *suits* you,” says Irena, and does up your collar.',
      'he deserved it|good riddance|finally|glad he’s dead|serves him right|cheers|about time|had it coming|good|great|hooray|yay|he had it coming|won’t be missed|nobody will miss him|that’s that then|well done everyone|celebrate|good job everyone|thank god|nice one':
        'Nobody says anything. Somebody pours out eleven small glasses. They’re all full when you next look, and then they aren’t.',
      'scream loudly|panic|oh my god|not again|gasp|oh no|oh no not again|seriously|you’re kidding|here we go again|for god’s sake|omg|holy shit|what the hell|jesus|not another one|shriek|again come on|oh come on|oh come on again':
        'You sit down. You open the notebook. You’ve only just crossed him out.',
      'accuse bela|bela did it|it was bela|bela’s swan|bela made swan|arrest bela|accuse conductor|conductor did it|it was conductor|bela had matches|it’s bela|blame bela':
        '“*Thank* you,” says Bela. He stands up very straight. Then he looks at the swan. “But I’d never have used the *good* one,” says Bela.',
      'accuse doctor|doctor did it|moss did it|it was doctor|it was moss|arrest doctor|accuse moss|arrest moss|blame doctor|it’s doctor':
        '“I’d *love* it to have been,” says Dr Moss. “I’d got as far as the wrong armchair.”',
      'who said sorry|ask who said sorry|somebody said sorry|someone said sorry|say sorry|make them say sorry|everyone say sorry|get everyone to say sorry|compare voices|listen voices|ask everyone to say sorry|make everyone say sorry':
        'You have them say *sorry*, one after another, with your eyes shut. Most of them have never used it. There’s one who does it as one does a scale.',
      'heimlich|cpr|slap his back|pat his back|help him breathe|mouth to mouth|do cpr|give him cpr|hit his back|resuscitate|revive him|revive baron':
        'You thump him on the back. A marzipan egg comes out. Nobody had known that there was an egg.',
      'say prayer|pray|say few words|pay respects|rest in peace|cross myself|minute silence|moment of silence':
        'You say a few words over him. They’re much what one would say over a dummy. It’s only that, this time, nobody answers.',
      'close his eyes|close baron eyes|close his mouth':
        'You close his eyes. One of them comes open again. He always did check.',
      'accuse countess|countess did it|irena did it|it was countess|arrest countess|accuse irena|arrest irena|it was irena|blame countess|it’s countess':
        '“I’d only just put on the *white* gloves,” says Irena. “One would have been able to see.”',
      'check if dead|check if he’s really dead|really dead this time|make sure he’s dead|check he’s dead|check baron is dead':
        'You hold a spoon to his lips. It stays quite bright. All round the car people let out the breath that *they’d* been holding.',
      'only one of you did it|this time only one|this time only one of you did it|only one did it':
        '“Then ten of us are *lying*,” says Dr Moss. He’s deeply shocked.',
      'what crashed|what went crash|look for what crashed|look for crash|what was crash|what fell|what broke':
        'It’s a cup. It was Dr Moss’s. It’s lying in two halves; and in between, quite quietly, there’s a hole coming in the *carpet*.',
      'whoever said sorry|you can tell me|it’s alright whoever said sorry|you can tell me whoever it was':
        'Nobody stirs. But at the back a small, well-brought-up voice has begun to say *I*; and somebody has trodden on it.',
      'done it properly|done properly this time|did it properly|properly this time|well he’s done it properly|he’s done it properly this time|well done it properly this time':
        '“One can *tell*,” says Irena, rather low. “He isn’t listening.”',
      'check if dummy|this one dummy too|is this one dummy|another dummy|dummy too|check if this one is dummy':
        'You press the waistcoat. It doesn’t rustle. Bela had so hoped for *sawdust*. One can see him go on hoping.',
      'faking again|you’re faking|he’s faking|stop faking|baron stop it|very funny baron':
        'You tell him that it isn’t funny. He’s the only one who doesn’t look round at you. That’s when you begin to *believe* him.',
      'eleven seconds|that’s quick|that was quick|eleven seconds is quick|quick murder|longer sneezes':
        '“I’ve never so much as found a *glove* in eleven seconds,” says Irena.',
      'that makes five|makes five countess|countess makes five|number five countess|fifth husband':
        '“I was never *married* to him, darling,” says Irena. “One does have to stop somewhere.”',
      'you stopped playing|odile stopped|odile you stopped playing|piano stopped|why did you stop odile':
        '“Somebody had put the light out,” says Odile. All night long she has played with her eyes *shut*.',
      'count everyone|count them|count passengers|is anyone missing|roll call|count heads':
        'You count them. It comes to eleven, and the Baron. You write that down; and you cross it out, and write it down again, the other way *round*.',
      'follow crumbs|look for crumbs|crumbs|marzipan trail|follow trail|look at floor':
        'There’s a crumb by the armchair. There’s one by the samovar. There’s one on the third black key from the top; and when you’ve looked round, and looked back, there *isn’t*.',
    },
    last: {
      'hide odile|odile trunk|put odile in trunk|smuggle odile|help odile escape|tell odile run|run odile|disguise odile|odile run away|dress odile up|moustache odile|let odile run away|get odile out|hide her|hide her in trunk|odile hide|help her escape|put odile trunk|sneak odile out|odile run|escape odile|let her escape|put odile bag|odile suitcase|odile bag|odile biggest bag':
        'You open the largest of the trunks. “Bless you,” says somebody inside, and moves up.',
      'hold odile hand|hug odile|comfort odile|hold their hands|hug countess|hug irena|hug them|take odile hand|hold her hand|hand on theirs|hold irena hand|hug both|hug them both|comfort irena|hold odile hands|put my hand on theirs|hug|hold countess hand|take their hands|squeeze both|squeeze both give|squeeze both hands|squeeze hands':
        'You put your hand over both of theirs. One of them’s shaking. It isn’t *Odile’s*.',
      'wipe odile hand|wipe odile hands|wash odile hand|wash odile hands|clean odile hand|clean odile hands|wipe marzipan|clean marzipan|wipe her hands|wash her hands|give odile handkerchief|marzipan fingers|clean her hands|clean her fingers|wipe odile fingers':
        'You get out your handkerchief, and do her fingers, one at a time. There’s some almond under the little one. Nobody’s looking. They are all not looking as hard as they can.',
      'i did it|take blame|blame me|it was me|tell inspector i did it|i’ll take blame|i killed him|name myself|arrest me|pick me|i choose me|me|accuse myself':
        '“*You?*” says Irena. For once she has nothing ready. “Darling. You’d never get the *wrists* right.”',
      'blame wolf|wolf did it|it was wolf|say wolf ate him|accuse wolf|wolf|blame it on wolf|say it was wolf|arrest wolf|name wolf|tell inspector wolf did it|wolf killed him':
        'You try it aloud. Out by the signal the wolf looks round; and then, slowly, he puts up both paws.',
      'eat swan|eat evidence|share swan|taste marzipan|eat marzipan|pass swan round|hide swan|get rid of swan|feed swan wolf|everyone eat swan|try marzipan|taste swan|eat cake|share marzipan|have breakfast|breakfast|finish swan|finish off swan|finish swan off|eat rest swan':
        'You pass round a wing. There’s a long silence. Everybody’s still there at the end of it; and everybody seems a little surprised.',
      'delay inspector|stall inspector|block train|lock door|barricade door|tell inspector go away|stop inspector|buy time|block door|slow him down|stop plough|don’t let him in|don’t let inspector in|keep inspector out|stall him|distract inspector|get rid of inspector|barricade|lock inspector out|lock doors|run door inspector|bolt door inspector|bolt door|inspector can’t get in':
        '“I could ask him for his *ticket*,” says Bela.',
      'can’t decide|don’t know|need time|not sure|i can’t|too hard|i’m not detective|can’t choose|i don’t know|need to think|let me think|think|difficult|hard choice|don’t make me choose|not my decision|i need more time|i’m not sure|no idea|i have no idea|hmm|it’s hard|can’t do this|hesitate':
        'You look along the row. Nobody helps. They have been helping since midnight.',
      'make speech|gather everyone|explain everything|summing up|walk up and down|ladies and gentlemen|dramatic speech|reveal|denouement|one of you|one of you in this room|pace up and down|gathered you here|i’ve solved it|give speech|i have solved it|clear my throat|point dramatically|the murderer is|murderer is in this room|pace|i suppose you’re wondering|dramatic pause|ask gather|gathered you here|why i’ve gathered you|you’re wondering why|suppose gather|wondering why i gathered':
        'You walk up and down. “*One* of you,” you say. There’s a sigh of pure pleasure, all along the car. Somebody turns up the lamp.',
      'play piano|odile play|ask odile play|one last song|odile play something|play for us odile|music|last song|play us something|odile play song|play song|ask odile to play|let odile play|go to piano|play something odile|odile sit at piano':
        'You lift the lid for her. Odile doesn’t sit. She puts down one note, with one finger. It’s the Countess who hums the next.',
      'irena is your mother|she’s your mother|you’re her mother|mother daughter|she’s your daughter|tell odile irena is her mother|she’s your mum|that’s your mother|you’re mother and daughter|same hands|your hands are same|odile is your daughter|your daughter|tell her she’s her mother|tell odile truth|tell odile about irena|mother|tell her you’re her mother|countess is your mother|i know your secret|you’re related':
        'Nobody answers you. There’s a very small noise. It’s the emeralds; they’ve begun to rattle.',
      'tear out page|read odile page|tear out odile page|odile page|tear page|rip out page|look up odile|find odile in book|read page|turn to odile|look for odile name|check odile page|rip page out|look up countess|countess page|read countess page|rip out odile page|read about odile|read about countess':
        'You turn to *O*. There’s a piano; there’s a stool. After that it’s songs. The last thing that she’s down for is four notes.',
      'he deserved it|baron deserved it|good riddance|nobody will miss him|serves him right|had it coming|he had it coming|he was horrible|he was awful|he was bad man|he was monster|deserved to die|he deserved to die|world is better without him|he was evil|bad man|nobody misses him|monster anyway|he was monster anyway':
        '“*Write* that down,” says Irena. “No. Don’t write it down. Say it again.”',
      'make tea|tea for inspector|offer inspector tea|tea|coffee|put samovar on|pour tea|vodka|make inspector tea|have tea|last cup of tea|set table|offer inspector breakfast|offer inspector swan|have drink|drink|pour vodka|stiff drink|pour coffee|pour everybody coffee|coffee for everybody':
        'You put out a glass for the inspector. Dr Moss has got the sugar. “Only *sugar*,” says Dr Moss. Nobody had said anything.',
      'sorry odile|i’m sorry|poor odile|that’s so sad|i’m sorry odile|so sad|that’s awful|poor girl|poor thing|feel sorry for odile|feel sorry odile|that’s terrible|oh odile|he was cruel|i’m so sorry':
        '“He *hummed* them,” says Odile. “At breakfast. He got them wrong.”',
      'blame swan|swan did it|it was swan|accuse swan|arrest swan|swan killed him':
        '“It was the *swan*,” you say, to hear how it would sound. Everybody looks at the swan. It has the face for it.',
      'hide under table|hide table|under table|hide|hide under table doctor|hide with doctor|crawl under table|hide behind piano':
        'You get under the table. Dr Moss moves up. “One gets a very good view of the *shoes*,” says Dr Moss. There’s one pair that keeps time.',
      'read my own page|my own page|find my page|my name in book|look up my name|my page':
        'You’re at the very end, by yourself. *No debts. How?* He has gone over the *how* until the nib went through.',
      'baron did it|baron did it himself|he arranged it himself|suicide|it was suicide|he killed himself|baron killed himself':
        '“He’d never have *given* it to himself,” says Irena. “He’d have lent it.”',
      'everyone confessed|we all did it|alphabetical order|all did it alphabetical order|tell inspector everyone confessed|tell inspector we all did it':
        '“He will want it on separate *sheets*,” says Bela. He’s very pale. He has begun to rule the lines.',
      'i’d like you countess|like you countess|like you countess since you’re asking|i’d have you countess|like countess':
        '“*Darling*,” says Irena. It’s a moment before she has herself in hand. “One meant for the *hanging*.”',
      'name dummy|dummy did it|accuse dummy|it was dummy|blame dummy|arrest dummy':
        '“He’s the only one with an alibi,” says Bela. “He was being *stabbed*.”',
      'give everyone their page|give pages back|own page back|hand out pages|give everyone their own page back|give them their pages':
        'They won’t have them. “One would only *lose* it, darling,” says Irena. They all look at the stove; and then, with great tact, at the ceiling.',
      'twenty six years|twenty six years and you pick tonight|you pick tonight|26 years':
        '“I’d thought that it would be a *quiet* one,” says Bela. “I’d brought my knitting.”',
      'dress dummy as baron|swap baron and dummy|swap bodies|dummy in armchair|dummy as baron':
        'You put the dummy in the armchair, with what there is of the swan, and stand back. It’s much the better *likeness*. Nobody knows where to look, with the other one.',
      'take pencil|steal pencil|take inspector’s pencil|hide pencil|take inspectors pencil|break his pencil':
        '“He’ll have *two*,” says Bela. “They all do, since Budapest.”',
      'you’re holding hands|do you know you’re holding hands|you two know you’re holding hands|you two are holding hands':
        'They look down. Neither of them lets go. “It’s only that it’s *cold*,” says Irena. She has her back against the stove.',
      'hide him under train|put him under train|hide body under train|hide baron|hide baron under train|back under train':
        '“He’d only come *up* again,” says Dr Moss.',
      'wave at plough|wave at inspector|go out to meet inspector|meet plough|look out for plough':
        'You go to the window, and wave. A long way down the valley somebody in a very round hat takes it out of his mouth, and waves a *pencil*.',
      'tidy up|clean car|tidy room|clean up evidence|sweep crumbs|clean up':
        'You make a start on the crumbs. They all get up to help. In four minutes there isn’t a fingerprint in the car; and it does look so much *worse*.',
      'write confession|write my report|write report|fill in form|write statement':
        'You sit down to write it. *At eleven*, you put; and there you stop. Nine people are leaning over you, to see how they’re *spelled*.',
    },
  },
};
