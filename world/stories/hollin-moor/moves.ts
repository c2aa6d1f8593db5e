/*
 * Holds canned replies, as plain data, for things a player may type that are asides to the story:
 * hugging somebody, telling a joke, kicking a door. Each entry pairs a key, one or more phrasings
 * joined by a vertical bar, with one passage of second-person prose. The entries sit in two
 * layers: a `tale` table whose replies are not tied to one scene, and a `scenes` record with a
 * table for each scene id, whose replies lean on what is present there. Nothing here runs or keeps
 * state, and the sole import is a type, which is erased on compiling, so matching a phrase is left
 * to whatever reads the object.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The same phrase may stand in several tables with a different reply: `cry` gets Bram’s sleeve
 * under `tale`, a spoon under `lake` and Miss Marsh’s handkerchief under `last`, so an edit to one
 * leaves the others as they were. Splitting `hug marsh|hug|hug her` at the bars gives three
 * phrasings for one reply; a bar inside a phrase would cut it in two. The compiler compares whole
 * keys, so it won’t notice one phrasing repeated in two keys of a table. Keys and prose use the
 * curly apostrophe, since a straight one would end the single-quoted string. Asterisks in replies
 * mark stress.
 */
export const hollinMoorReactions: StoryReactionsToPlayer = {
  tale: {
    'read bram’s arm|read his arm|look at his arm|writing on his arm|look at bram’s arm':
      '*Your sister is called Peg*, it says. *You like her. The lake is NOT a short cut.* Lower down, where the ink’s still shiny, there’s your own name.',
    'hug bram|hug|cuddle bram|arm around bram|arm round bram|arms around bram|arms round bram|embrace bram|give bram hug':
      'You hug Bram. He reads both his arms, to see whether you’ve done it before; and then he writes it down.',
    'write my arm|write on my arm|write on my own arm|write on my hand|write on my wrist|write it down|note to myself|write note to myself|borrow pen|take notes|make note|write arm forget|write on my arm so i don’t forget|write arm':
      'You push up your sleeve, to write it down. Just inside the elbow there is a clean place already, where something has been washed.',
    'sell memory|sell memories|sell my memory|sell my memories|sell my homework|sell my exam|sell my dentist|sell my ex|buy sandwich memory|pay with memory|offer memory|swap memory|trade memory|sell bad memory|sell my worst memory|sell embarrassing memory|sell my childhood':
      'You offer the dentist, aged nine. “We have *eleven* of those,” says Miss Marsh.',
    'shake hand|shake hands|shake bram hand|hi bram|hello bram|nice to meet you|high five|fist bump|hold out hand|pleased to meet you|hey bram|high five bram':
      'Bram takes your hand, and shakes it. Then he turns it over, to see what’s written on it. “*Nothing*,” says Bram. “You poor thing.”',
    'thank bram|thanks bram|thank you|thanks|cheers bram':
      '“*Don’t* thank me,” says Bram. “I’ll only not know what for.”',
    'sing|sing song|hum|hum tune|whistle|whistle tune|start singing|start humming|hum to myself':
      'You begin on something, under your breath. It gets as far as the fourth line, and stops, as a dog does at a gate.',
    'dance|dance bram|dance with bram|little dance|silly dance|happy dance|start dancing|dance around|do silly dance':
      'You dance. So does Bram. He watches his own feet with great interest. “I can *do* this,” says Bram. “I wonder who taught me.”',
    'selfie|take photo|take picture|take selfie|take pic|photo bram|film this|film it|post online|instagram|selfie bram':
      'You take it. There are you, and there is Bram. There’s a space in between, about as wide as a person. You have both moved over to make it.',
    'tell joke|joke|knock knock|crack joke|make bram laugh|tell bram joke|joke about ghost|tell joke about ghost|ghost joke|say joke about ghost':
      'You tell Bram the one about the skeleton. “I’ve *heard* that!” says Bram. He’s thrilled. It’s the first thing that he has been sure of all night.',
    'my dad died|my mum died|my gran died|my friend died|my brother died|my sister died|my grandad died|my dog died|my cat died|lost my dad|lost my mum|lost my gran|lost my brother|lost my sister|miss my dad|miss my gran|passed away mum|passed away dad|passed away gran|someone died':
      'Bram doesn’t say anything. He finds a clean bit of arm, and gives you the pen.',
    'i’m homesick|homesick|miss home|want my mum|want to go home|i’m lonely|no friends|feel lonely|feel alone|miss my friends|miss my mum|i want home|take me home|hate boarding school|feel homesick|miss dog|miss my dog|miss my cat|miss my room|miss my bed':
      '“It’s worst at about ten past thirteen,” says Bram. “After that there’s *toast*.”',
    'blazer inside out|turn my blazer inside out|turn blazer|wear blazer inside out|swap blazer|swap blazers|put my blazer inside out|my blazer|look at my blazer|name tape|check my collar':
      'You turn yours inside out, as well. There’s a name tape in the collar. It’s your surname. It isn’t your initial.',
    'do magic|cast spell|wave wand|magic trick|abracadabra|try magic|make spell|levitate|use magic|magic word|cast magic|cast fireball|hocus pocus|say spell|wave my wand|try spell|try a spell|do spell|do some magic|point my wand|fireball|lightning bolt|expelliarmus|wingardium|shoot fire|turn into frog':
      'You wave your pencil, and say something in Latin. Nothing happens, extremely politely.',
    'run corridor|race bram|race|run down corridor|run fast|run in corridor|sprint|race down corridor':
      'You run. So does the corridor. It’s longer in the leg.',
    'skip class|bunk off|truant|hide toilet|skive|skip lesson|ditch class|sneak out of class|play truant|sneak off|hide cupboard|miss lesson|don’t go to class|hide lesson|hide from lesson|slip out|sneak away|avoid lesson':
      'You hide in the boot room. There are thirty other people in there. It’s *Weather*.',
    'give bram sandwich|give bram biscuit|give bram chocolate|give bram sweet|give bram apple|give bram crisps|give bram food|offer bram sandwich|offer bram biscuit|offer bram chocolate|offer bram sweet|offer bram apple|offer bram crisps|offer bram food|share bram sandwich|share bram biscuit|share bram chocolate|share bram sweet|share bram apple|share bram crisps|share bram food|share my sandwich|share my biscuit|share my chocolate|give bram half|give bram something to eat':
      'You give Bram half. He eats it with his eyes shut. “I’m going to keep *this* one,” says Bram, and looks about for some arm.',
    'birthday cake|happy birthday marsh|sing happy birthday|give marsh cake|give marsh birthday|give marsh biscuit|make marsh cake|bake marsh cake|candle cake|candle biscuit|marsh birthday|miss marsh birthday|miss marsh’s birthday|give cake|get marsh birthday cake':
      'You give Miss Marsh a biscuit, with a match stuck in it, and light it. She looks at it for as long as it burns. “I believe,” says Miss Marsh, “that one’s supposed to *wish*.”',
    'hug marsh|cuddle marsh|hug teacher|arms round marsh':
      'You put your arms round Miss Marsh. There’s a small sound of pencils. “*Quite*,” says Miss Marsh, some time later.',
    'my birthday|birthday today|birthday tomorrow|it’s my birthday':
      '“Is it *really*?” says Miss Marsh. She sits down on the nearest thing. “Do tell me. You needn’t leave out the *jelly*.”',
    'hate school|hate homework|failed maths|i’m stupid|bad school|always in trouble|got expelled|i’m dyslexic|bad at school|not very clever|terrible student|failed exam|i’m thick|bottom of class|hate maths|bad marks|don’t like school|rubbish school|rubbish at school|bad student|terrible at maths|not good at school|rubbish at maths|f maths|got f|failed test|got bad marks|bottom in maths':
      '“So did I,” says Miss Marsh. “It’s in my *report*. I was very much struck by it.”',
    'try remember|think hard|think back|concentrate|forgetting someone|forgetting something|something missing|someone missing|rack my brain|try to remember|feels like something is missing|what am i forgetting|search my memory|search my memories|remember my childhood|remember last summer|remember august|can’t remember august|forget somebody|forgetting somebody|forgot somebody|forgotten someone|forgot someone|feel like forget somebody|miss someone|miss somebody':
      'You go back as far as you can. There are the stairs; there’s the bath; there’s the seaside. In every one of them you are standing a little to the left.',
    'shout help|yell help|call for help|scream loudly|scream help|scream my head off|help help|scream very loud':
      'You shout for help. It goes off down the passage; and it comes back some time later, with a note to say that it had been running.',
    'haunted|this place haunted|it’s haunted|you’re ghost|you’re all ghosts|must be ghosts|ghosts|it’s ghost|seen ghost|school is haunted|you are dead':
      '“Only the *gym*,” says Bram.',
    'cry|i’m crying|start crying|tear up|burst into tears|sob|cry little|want to cry':
      'You cry a bit. Bram holds out a sleeve. “Mind *Peg*,” says Bram. “She runs.”',
    'laugh|giggle|laugh out loud|burst out laughing|laugh bram|laugh so hard|laugh loud|laugh nervously|laugh quietly|nervous laugh':
      'You laugh. It goes on for a moment after you’ve stopped, as though there had generally been two of you.',
    'want my memory back|give it back|give back my memory|want refund|demand refund|want it back|give me my memory back|return my memory|refund|money back|i’ve changed my mind|cancel':
      'Miss Marsh takes a card out of the back of the register. It’s in your writing. *If I ask*, it says, *be nice about it*.',
    'pinch myself|this is dream|must be dreaming|wake up|i’m dreaming|slap myself|pinch my arm|it’s dream|just dream|try to wake up|want to wake up|want wake up now|wake me up|pinch|can’t be real|this can’t be real|not real':
      'You pinch your arm. Two floors up, in the dormitory, somebody says *ow*.',
    'sorry bram|i’m sorry|apologise|say sorry|apologise bram|sorry about that|forgive me':
      '“That’s only *Beginners’*,” says Bram. “In Advanced you do it before.”',
    'poor bram|that’s sad bram|feel sorry bram|so sad|that’s so sad|that’s awful|that’s terrible|poor you|feel bad for bram':
      'Bram looks at his arm, to see what about. “It says that I’m *lucky*,” says Bram. “It says to ask for seconds.”',
    'help bram remember|tell bram about peg|remind bram|write on bram arm|draw on bram arm|write something on his arm|write bram arm|sign his arm|draw smiley arm|sign bram arm':
      'You take the pen, and put something on Bram’s arm, up by the shoulder, where he can’t read it. “Is it *good*?” says Bram. You say that it is. He goes about for some time with that shoulder a bit forward.',
    'trust bram|i trust you|trust you bram|don’t trust bram|don’t trust you|can i trust you|we’re friends|be friends|let’s be friends|be my friend|best friends|you’re my friend':
      '“It’s down already,” says Bram. He shows you. It’s in ink.',
    'sit next to bram|sit bram|sit with bram|sit next bram|sit down next to him|stand with bram|stay with bram|walk with bram':
      'You go and sit by Bram. He shifts up; and then he shifts up again, by as much, and looks at the place, and can’t think why.',
    'i’m scared|scared bram|afraid|i’m frightened|this is scary|so scared|terrified|creepy|weird place|this place is weird|this place is creepy|strange place|give me creeps|weird school':
      '“It’s all right, I’ve done this bit,” says Bram. He looks at his wrist. “I’ve *ticked* it,” says Bram.',
    'go to kitchen|visit kitchens|sneak into kitchen|find kitchen|raid kitchen|follow smell of soup|go to kitchens':
      'You get as far as the hatch. It’s shut. But there’s a bowl on the ledge, with a plate over it to keep it warm, and your name on the plate.',
    'follow whistling|follow whistle|find whistler|go find who is whistling|follow tune|chase whistling':
      'You go after it, down two passages and up one. It’s always round the next corner; and at each of them it waits, until it has heard your shoes.',
    'ring bell|pull bell rope|ring school bell|pull rope|bang bell|touch bell':
      'You give the rope a pull. Nothing rings. But upstairs, in the dormitory, thirty people say “Five more *minutes*” in their sleep.',
    'slide down banister|slide banister|slide down stairs|slide down bannister':
      'You go down the banister. It takes you the long way, by the library. “No *hands!*” says a portrait, with its back to you.',
    'stand in rain|touch rain|hold out hand to rain|talk to rain|follow rain|catch rain':
      'You hold out your hand to the rain. It has better manners than it has outdoors. It wipes its feet; and *then* it rains on you.',
    'eat soup|have soup|try soup|drink soup|taste soup|ask for soup|bowl of soup':
      'There’s soup, and it has carrots in it. You’ve lined them up along the rim, for somebody to take, before you’ve thought who.',
    'make fog|make it rain|try weather|make it snow|do weather|make wind|summon storm':
      'You ask, quite politely, for a very small fog. You get one. It comes to heel. By the next corner it has a *lead* on.',
  },
  scenes: {
    opening: {
      'i sold a memory|sold memory|i paid with a memory':
        '“You sold the *best* one,” says Miss Marsh. She turns the page back, and puts her hand flat on it.',
      'walk corridor|go to marsh|step in|go in|walk in|go through door|come in|go inside|walk to marsh|follow corridor|head down corridor|walk down corridor|enter|walk towards her|start walking|go down corridor':
        'You set off. After a minute or so you look round. Bram is still next to you, holding the door.',
      'sorry late|sorry i’m late|got lost|overslept|couldn’t find it|i’m late|i’m so late|lost track of time|sorry miss|was asleep|i was asleep|bus was late|forgot time|lost stairs|got lost on stairs|lost on way|lost my way':
        '“You’ll have *been* late,” says Miss Marsh. “We’re doing tenses on Thursday.”',
      'haven’t paid|didn’t pay|never paid|must be mistake|there’s mistake|wrong person|not me|that’s not right|never been here before|check again|there must be mistake|it wasn’t me|you’ve got wrong person|mistake|haven’t paid anything|never paid anything|that’s impossible|impossible|that can’t be right|check register|check register myself|look at register myself|never set foot here|never set foot in here|never been here|mistake miss|there must be mistake miss|wrong kid':
        'Miss Marsh turns the register round for you. There’s a receipt pinned to the page. It has been folded very small, as you fold things.',
      'free school|great|cool|bargain|excellent|nice one|result|awesome|free term|sweet|lucky me|yay|brilliant|that’s good|saves money|good|nice|wicked|free lesson|free lessons|free lesson awesome|free stuff':
        '“*Result!*” says Bram. Miss Marsh has shut the register on her own finger. “Yes,” she says. “One does so hope that it was.”',
      'hold door|take door|prop door|help hold door|hold door for bram|lean on door':
        'You take the door from Bram. It’s heavier than it looks. It leans, like something that hasn’t been held by anybody new since the summer.',
      'run away|go back to bed|leave|turn round|back to bed|nope|i’m out|go back|turn around|go back upstairs|run back|turn around and leave|leg it|get out of here|back to dormitory|run|going back bed|going back to bed|i’m going back to bed|going home|i’m going home|back away slowly|back away|sneak away|tiptoe away|going back to sleep':
        'You turn round. There’s the same corridor; and there’s the same Bram, holding the other door. “Everyone has a go,” says Bram.',
      'pat wall|stroke wall|talk corridor|hello corridor|nice corridor|compliment corridor|touch wall|hi corridor|tickle wall|pet corridor|say hello to corridor|poke wall|corridor alive|touch corridor|corridor is alive|it’s alive|walls are alive':
        'You say something civil to it, and pat the wall. The whole passage says *mm*, and gets longer by a yard.',
      'here miss|present|yes miss|here|say present|answer register|yes that’s me|that’s me|i’m here|present miss|at your service|yes miss marsh|here miss marsh':
        '“Present,” you say. “Yes,” says Miss Marsh. “That’s what we are all so *pleased* about.”',
      'never agreed|didn’t agree|never signed|didn’t sign|i never agreed to this|never signed up|didn’t sign up for this|i didn’t agree|don’t remember signing|never enrolled|didn’t enrol':
        'Miss Marsh holds the page up to the candle. There’s your signature. You’ve even taken trouble with the tail.',
      'follow bram|stand next to bram|hide behind bram|stick with bram|hold bram sleeve|hold bram hand|get behind bram|hold on to bram|stay close bram|hide|grab his sleeve|stay close to him|stick close|bram sleeve|hold bram sleeve|hold on to his sleeve':
        'You get behind Bram. “I was just about to do *that*,” says Bram.',
      'torch|phone torch|shine light|use torch|turn on torch|phone light|use my phone light|flashlight|switch on light|turn on light|light my phone|switch torch on|switch my torch on|swap burn|torch on':
        'You put on your torch. The dark shifts up, to make room. “*Off*, if you please,” says Miss Marsh, from the far end. “It had just dropped off.”',
      'smell|sniff|sniff air|smell air|smell something|sniff around':
        'You sniff. There’s chalk. There are damp towels. And a long way down, under all that, there’s somebody’s soup.',
      'mother’s maiden name is|tell bram mother’s name|my mother’s name|mother’s name|say my mother’s maiden name|maiden name smith|maiden name jones|whisper maiden name':
        'You open your mouth to say it. All along the corridor doors come open by an inch. Bram puts his hand over your face. It tastes of ink.',
      'bow|curtsy|salute|good evening miss|good evening|good evening miss marsh|hello miss marsh|hello miss|hi miss|good morning miss':
        'You say good evening. “Is it?” says Miss Marsh. She writes it in the margin. “We so seldom get anybody from *that* side of it.”',
      'fix my tie|tuck in shirt|straighten tie|straighten my blazer|tidy myself|smarten up':
        'You do up your top button. Somebody has always said that it makes you look like a parcel. You can’t think who.',
      'help bram blazer|fix bram blazer|fix his blazer|turn his blazer|help bram with his blazer|straighten his blazer|tell bram blazer is inside out':
        'You start on his top button. It’s on the inside; you have to do it by feel. “Ooh,” says Bram. “You’ve done this before.” You haven’t got a little one at home.',
      'look at page|read page|page she turned back|peek at page|look at page before she turns it|look at previous page|see page|read my page':
        'You get one look at it, before her hand comes down. It’s the only page in the book that has been wet.',
      'knock on wall|bang on wall|tap wall|thump wall|knock corridor wall|punch wall|not same corridor':
        'You give the wall a knock. It knocks back. “Don’t *start* it,” says Bram. “It never knows when to leave off.”',
      'no money|haven’t got money|haven’t got any money on me|no money on me|i’m broke|skint|can’t afford it|left my wallet|offer money|pay cash|pay with money':
        'You turn out your pockets. “*Money?*” says Miss Marsh. “Good heavens. We had some once. Nobody could remember what it was for.”',
      'like your hair|nice hair|cool hair|great hair bram|love your hair|i like your hair bram':
        'Bram puts up a hand, to see which hair you mean. “I’ll tell it,” says Bram. “It’s been worried that it was a bit *loud*.”',
      'came back for my coat|came for my coat|get my coat|looking for my coat|fetch my coat|forgot my coat|forgot my bag|came back for my bag':
        'You say that you only wanted your coat. “It’s in *class*,” says Miss Marsh. “It was here by eight. I wish that you were all as keen.”',
      'thanks for waiting|thank you for waiting up|waited for me|thanks for holding door|thank you for holding door|you waited up':
        '“I wasn’t *waiting*,” says Bram. “I was holding the door. I just didn’t know what for, until you came.”',
      'do it online|take it online|lesson online|do it from home|remote learning|virtual lesson|zoom lesson|ask if i can do it online|study from home':
        '“On a *line?*” says Miss Marsh. “With pegs? We did Weather like that, for a term. It *shrank*.”',
      'somebody else’s voice|funny voice|put on voice|disguise my voice|answer for someone else|squeaky voice|deep voice|silly voice|present in somebody else’s voice':
        'You do it through your nose. “And who’s *that?*” says Miss Marsh, very much interested. She writes him in underneath you. “He’ll be wanting a peg.”',
      'measure corridor|count steps|pace corridor|count my steps|measure corridor in steps|pace it out|count doors corridor':
        'You pace it out. It’s forty steps. You do it again, to be sure, and it’s forty-one. “It’s only *showing off*,” says Bram.',
      'steal register|take register|grab register|snatch register|nick register|run off with register|steal book|grab book':
        'You get it under your arm, and go about four yards. Every name in it starts to call out “Here, miss”, one after another. You give it back.',
    },
    doors: {
      'names on frame|read names|other names|count marks|look at marks':
        'There’s a second row of marks, a hand’s breadth over yours. The name has been rubbed out next to every one. Somebody took such *care* over it.',
      'i lived there|i used to live there|this was my house|this is my house':
        '“For eleven years,” says Miss Marsh. “You could still draw the *stairs*.” You find that your foot knows which of them creaks.',
      'look at fish|touch fish|the fish':
        'It has a smile, and five legs. You’d know it anywhere. You have never *seen* it.',
      'listen at door|ear to door|listen to door': 'You put your ear to it. Somebody is laying a table for four.',
      'swap doors|swap with bram|swap you|swap door with bram':
        'Bram has a look at yours, all the way round. “No,” he says. “It’s got your *height* on. I’d only bang my head.”',
      'miss it|i miss it|i think i miss it|miss house i’ve never seen':
        '“That’s the *hinge*,” says Miss Marsh, quite gently. “One hears it before the door.”',
      'ask girl at next door|girl at next door|ask girl what hers is|hold my hand while i look|ask girl to hold my hand':
        'Hers is a lift. “It’s only that it never *comes*,” says the girl. She holds your hand, all the same, while you look. Through the keyhole there’s a coat on a peg, still swinging.',
      'measure myself|stand against frame|stand against door|stand against marks|check my height|mark my height|add mark|draw new mark|draw mark|write frame|how tall am i now|stand by marks|measure me|see how tall i am|stand up against it|check tall|check how tall i am|how tall i am|stand against marks|see if i’m taller|draw new line|draw new line height|draw line height|new line for my height|draw line':
        'You stand up against it, with your heels in. You go up on your toes, without meaning to. And your left hand comes out, to push somebody off.',
      'touch door|stroke door|pat door|hug door|hand on door|touch fish|touch wood|put hand on door|feel door|touch marks|trace fish|run my fingers over marks|touch green door|trace marks|run hand over wood|hand over wood|hand wood|run hand over door|put my hand on it|shake handle|shake door handle|hold handle|touch handle|hand on handle|grab handle':
        'You put your hand on it. It’s warm, as a door is that has the oven on the other side.',
      'keyhole|look keyhole|look through keyhole|letterbox|look through letterbox|cat flap|peep|peek through keyhole|look through crack|spy|peek keyhole|look under door|peep through keyhole|peep keyhole|through keyhole|spy through keyhole|look letter box|look through letter box|peek letter box|through letter box|through letterbox':
        'You bend down, and look in. There’s an eye in it. It’s shut. Somebody’s counting, out loud, and has got to seventeen.',
      'open another door|open other door|try another door|try other door|someone else’s door|red door|open red door|swap doors|swap door|open bram door|try next door|open wrong door|open everyone’s doors|open all doors|choose another door|different door|take bram door|try red|try red instead|red one|blue one|try blue door|other one':
        'You try the next one along. It’s very civil. It lets you in as far as the mat. “Two doors down, lovey,” says somebody.',
      'go round door|walk round|look behind door|other side|look at back|walk around door|around back|behind door|check other side|walk behind it|look behind it|round back|walk around it':
        'You go round to the back. It’s a green door from there, too. There are two coats on it, both small. One has your mittens on a string.',
      'not my door|never lived there|not my house|wrong door|never had green door|it’s not mine|don’t recognise it|never seen it|that isn’t mine|it’s not my door|never lived in house like that|not mine|this isn’t my door|there’s mistake|never seen that door':
        'You say that it isn’t yours. You notice that you’ve wiped your feet.',
      'don’t open|leave it closed|not opening it|keep it shut|scared open|not sure|hesitate|refuse to open|leave it shut|i’m scared to open it|don’t want to open it|not opening that|walk away|step back|back away|i’m not ready|not ready|leave it|not going to open it|going open|don’t think it’s for me|not sure it’s for me|don’t think i’m sure':
        'You leave it shut. It stands there, with the light on underneath, like somebody who has said that they’d wait up.',
      'help bram|go on bram|encourage bram|come on bram|open yours bram|hold bram hand|stand with bram|go with bram|help bram open|you can do it bram|cheer bram|you first bram|look at bram door together|push bram door|push bram towards his door|push bram|take bram to his door':
        'You say that you’ll come in with him. Bram gets as far as the handle. “What if it’s *only* a shed?” says Bram.',
      'rub out marks|erase|rub marks|rub mark|erase marks|erase name|scratch name|wipe marks|lick thumb|wipe off pencil|cross out name|smudge pencil|rub out name|rub out my name|rub name':
        'You lick your thumb, and rub at one of the marks. It comes off. It’s on your thumb, now. It says *eight and a half*.',
      'carry door|pick up door|steal door|lift door|take door home|fold door|take door with me':
        'You get your arms round it, and heave. It weighs next to nothing. “Mind the *soup!*” says somebody inside.',
      'cry|i’m crying|miss home|want my mum|tears|tear up|i want to go in so badly|feels like home|it feels like home|feels familiar|looks familiar|i know this door|remember this':
        'Miss Marsh is suddenly very busy with the hinge of somebody else’s. “They *do* that,” she says. “One oils them, and one oils them.”',
      'raise hand|ask miss|miss i don’t understand|don’t understand|confused|what am i supposed to do|i don’t get it|don’t get it|this makes no sense|makes no sense|lift hand|hand in air|hand up miss':
        'You put up your hand. So, on the far side of the glass, does somebody else. “*One* at a time,” says Miss Marsh.',
      'post letter|leave note|write note|slide note under door|post note|push note under|letter under door|write on door|slide under|slide it under|write hello|write hello slide':
        'You tear a page out, and write *Hello*, and push it under. After a bit it comes back. Somebody has made it into a hat.',
      'push door over|knock door down|kick door|smash door|tip door|kick it down|break down door|break door|knock door over|knock over door|push it over|kick it|kick':
        'You give it a kick. “*Feet!*” says somebody inside.',
      'smell paint|smell door|sniff paint|smell it|sniff door|sniff it':
        'You put your nose to it. The paint’s as old as you are. Under that there are onions; and then, quite distinctly, there’s a *bath mat*.',
      'somebody loved|someone loved kid|somebody loved me|somebody loved whoever this was|they must have loved|whoever this was loved|someone loved this child':
        '“Oh, *yes*,” says Miss Marsh. She’s looking at the little fish, and not at you. “It’s all down that side. One can’t get it off with soap.”',
      'tell kid doesn’t have to open|tell small kid|help small kid|comfort kid|small kid next to me|talk to kid next to me|reassure kid|tell him he doesn’t have to open his':
        'You tell the small one next to you that he doesn’t have to. “I know,” he says. “It’s the *bathroom*. There’s somebody in.”',
      'unscrew hinges|take off hinges|take door off its hinges|remove hinges|undo screws|screwdriver|unscrew handle|take off handle':
        'You get one screw out with your thumbnail. The door leans down on that side, and waits, as one does who’s having a shoe done up.',
      'lean on it|lean against it|lean on door|lean casually|lean against door|lean my shoulder':
        'You lean on it, with your ankles crossed. It gives by about an inch. Then it remembers itself, and you’re upright again.',
      'never that short|marks are nonsense|marks are wrong|wasn’t that small|never that small|marks nonsense|was never short|these are fake':
        '“You were *shorter*,” says Miss Marsh. “You had a hat on.”',
      'look at other doors|see other doors|everyone’s doors|walk among doors|look at everyone’s doors|count doors|look round hall':
        'You go along the row. There’s one off a ship, and one off an oven. They’re all leaning a little, towards their own people, like dogs outside a shop.',
      'sit against door|sit down by door|back against door|wait by my door|sit on doorstep|sit on step|sit by door|sit down':
        'You sit down on the step, with your back against it. On the other side, and just as low, somebody else sits down.',
    },
    isaure: {
      'look at badge|read badge|her badge':
        '*PREFECT*, it says. She has it on a little crooked. It’s the only thing about her that she has done *herself*.',
      'tell me what you saw|tell me about it|must be good one|must be good memory':
        '“There was a boat,” says Isaure, “and it was going *round*.” She shuts her mouth on the rest; but one corner of it has got away.',
      'be friends|let’s be friends|be my friend|hug isaure|sit with us|join us|come with us|be friends isaure|friends|want to be friends|hang out with us|offer friendship|shake hand|shake hands|hold out hand|invite isaure|shake isaure hand|have lunch with us|be our friend|start over|hug':
        '“What does it *cost*?” says Isaure. Nobody answers. She has got her purse out. She stands there with it.',
      'step foot|tread foot|stamp foot|tread on her lace|step on her lace|step on her foot|step on isaure foot|tie lace hers|tie lace both her|tie our laces together|tie her laces|tread shoelace|tread on her shoelace|step on her shoelace':
        'You tread on hers. Now neither of you can go anywhere. It looks like being quite the longest talk that she’s had with anybody.',
      'take off shoe|leave shoe|step out of shoe|pull my foot|pull my foot away|slip out of shoe|take shoe off|pull away':
        'You step out of the shoe. Isaure looks down at it. She seems to think that she has won it. Then she hands it back.',
      'give isaure memory|share memory|tell isaure memory|tell her story|tell isaure story|make new memory|make memory|have one of mine|here’s one for free|let’s make memory|tell her about|tell isaure about my|make your own memory|make memories with us|funny story|tell her funny story|story about dog|story about my dog|tell funny story':
        'You tell her about the day with the goat. You don’t charge. Isaure gets out her clean notebook; and then she puts it away again, and only listens.',
      'sell it isaure|i’ll sell it|deal|name your price|sell it to her|how about fifty|make deal|fifty memories|sell isaure memory|take deal|sell it|i accept|accept offer|forty is good|it’s yours for|give sell fifty|sell fifty|offer to sell it|sell it for fifty|sell her my memory|hundred|have it for hundred|you can have it|you can have it for hundred|take it':
        '“It isn’t mine to *want*,” says Isaure. “I’ve been into it quite thoroughly. It has been a rotten week.”',
      'help us|help me|help me find it|join forces|help us isaure|help get it back|help us get it back|get my memory back|team up|work together|help me get it back|will you help us|steal it back|where is it|find it together':
        '“I am a *prefect*,” says Isaure. She looks both ways. “It sticks, that drawer. One has to lift.”',
      'you’re horrid|bully|snob|you’re mean|rude|show-off|go away|leave us alone|get lost|you’re rude|you’re horrible|mean girl|insult isaure|so rude|you’re so mean|piss off|you’re bully|you’re awful|shut up|you’re snob|spoiled brat|bitch|fuck off|get off my shoe|excuse me|cow|standing on my shoe|stand boots|stand on my shoe rude|you’re standing on my shoe|get off my foot|ow my foot|you’re standing on my foot princess|standing on my foot|standing on foot princess':
        '“*Thank* you,” says Isaure, with real relief. “Do say it again. I’d begun to think that it was *me*.”',
      'you’re nice|not that bad|you’re kind|actually nice|that’s sweet|thank isaure|compliment isaure|nice handwriting|nice hair|you’re not bad|thank you|you’re not so bad|you’re ok|you seem nice|like you|pretty hair|nice parting|you’re sweet|you’re lovely|thanks isaure|nice badge|i like your hair|nicest thing|that’s nicest thing|that’s so nice|sweetest thing|that’s lovely|that’s beautiful':
        '“*Don’t*,” says Isaure. “I’ve a position.” She has gone pink as far down as the badge.',
      'tell joke|joke|make isaure laugh|make her laugh|tell isaure joke':
        'You tell her the one about the bishop. Isaure laughs. She puts up a hand, and feels round her mouth. “That wasn’t anybody *else’s*,” says Isaure.',
      'poor isaure|feel sorry isaure|that’s sad|so sad|sorry for you|must be lonely|you’re lonely|that’s so sad|feel bad for her|feel sorry for her|you must be lonely|pity|i’m sorry|poor thing|poor girl|poor her':
        '“I’ve eleven *Christmases*,” says Isaure. “I do them one after another. After the fourth it’s mostly paper.”',
      'bram help|bram say something|help me bram|hide behind bram|tell bram|defend me bram|stand up for me|let bram deal with it|bram do something':
        'Bram gets in front of you, and looks at his arm. “It says I’m not *scared* of you,” says Bram. “It’s smudged, though.”',
      'that’s cheating|you cheat|cheater|cheating|you’re cheat|isaure cheat|you cheated|it’s cheating|cheat|not fair|that’s not fair|stealing memories|you stole|thief|that’s stealing':
        '“It’s *revision*,” says Isaure. “I only happen to do it in other people.”',
      'congratulations|well done|top of class|you’re clever|you’re smart|so clever|very clever|impressive|wow forty|wow|i’m impressed|you’re best|forty memories wow|smart girl|congrats|congrats top|congrats on being top|top of everything|you’re top':
        '“I know,” says Isaure. She waits for it to feel like something. “It used to belong to a boy called *Giles*,” she says.',
      'it’s mine|that was mine|it was private|that’s private|how dare you|you had no right|that’s my memory|my memory|stay out of my head|you looked at my memory|you shouldn’t have looked|no right|invasion of privacy|memory mine|memory is mine|hands off|mind your own business|keep your hands off':
        '“I *know*,” says Isaure. “I keep wanting to knock.”',
      'share crisps|give isaure crisps|share crisp|offer crisps':
        'You hold out the packet. Isaure takes one crisp, and eats it in four bites. “I remember these as being *bigger*,” she says. “He must have been about five.”',
      'push isaure|shove isaure|kick isaure|trip isaure|hit isaure|punch isaure|pull hair|slap isaure|push her off':
        'You give her a push. She doesn’t go anywhere. She’s standing on your lace; so *you* do.',
      'funny face|tickle isaure|pull face|stick tongue out|make face|silly face':
        'You pull a face. Isaure looks at it as if it might come up in the exam. Then she has a go.',
      'describe it|just one thing|tell me one thing|one thing about it|tell me colour|colour':
        '“*Yellow*,” says Isaure, before she can stop herself. “There was a yellow jumper. It came down to your knees. It can’t have been yours.”',
      'give isaure biscuit|offer her biscuit|give her sweet|offer isaure cake|give isaure chocolate|offer her chocolate|offer isaure biscuit|give her biscuit':
        'You hold out a biscuit. Isaure gets as far as “How m—”, and shuts her mouth. Then she eats it, rather fast, in case somebody should come round with the bill.',
      'grab isaure|grab her by shoulders|grab her shoulders|shake isaure|shake her|take her by shoulders|grab her arm|grab her collar':
        'You take her by the shoulders. There’s a good deal more blazer than there is Isaure. “Somebody *laughed*,” she says, all in a rush. “I’ve tried. I can’t do the noise.”',
      'make room for her|make room|budge up|sit down with her|offer her seat|offer seat|pull up chair|sit with isaure|sit next to isaure':
        'You move up, and pat the place. Isaure dusts it, and sits; and there she is, *next* to somebody. She looks straight in front of her, like a person on a horse.',
      'ask marsh for it back|go to marsh|tell marsh|run and ask marsh|report isaure|find marsh|complain to marsh|go and ask marsh':
        'There’s a card on the study door. *At dinner*, it says. It’s one in the morning. *The left-hand drawer sticks*, it says, lower down, *so I shouldn’t try it*.',
      'never really horrid|you’re not horrid|weren’t horrid|not really horrid|weren’t ever horrid|not that horrid|bet you weren’t horrid|werent ever really horrid':
        '“I put a *frog* in for Latin,” says Isaure, with some dignity. “It passed.”',
      'forty is lot|that’s lot of memories|forty that’s lot|lot to give away|forty lot of memories|that’s so many':
        '“They were mostly *piano*,” says Isaure. “There was a circus; but it rained.”',
      'glad it helped|happy it helped|glad you liked it|glad you saw it|i’m glad it helped|hope it helped|pleased it helped':
        '“It hasn’t *helped*,” says Isaure. “I lent somebody my ruler on Monday. I heard myself say that there wasn’t any hurry.”',
      'allowed to be nice|you can be nice|be nice it’s free|welcome to be nice|ok to be nice|free to be nice|tell her she’s allowed to be nice|try being nice|doing fine':
        'Isaure has a go. “I like your… *standing*,” she says. She looks round, to see whether it has worked. “That was ever so good,” says Bram.',
      'get off my shoelace|get off my lace|you’re on my shoelace|move your foot|foot on my lace|off my shoelace|standing on my shoelace|standing on my lace':
        '“I’m so sorry,” says Isaure, and gets off it. Then she hears what she has said, and puts one toe back.',
      'mess up parting|mess her hair|ruffle her hair|mess up her parting|ruffle isaure hair|mess hair up|touch her hair|mess up her hair':
        'You put your hand through it. It’s the work of a second. “I’ve got a *fringe*,” says Isaure, from underneath. Nobody had ever told her.',
      'offer boring memory|swap boring memory|memory about bus|trade memory for hers|give boring memory|bus memory|boring one about bus|offer her one of my memories':
        'You offer her the one about waiting for the bus. “Did it *come?*” says Isaure. You say that it didn’t. She’s writing it down. “I’ve nothing at all like that,” she says.',
      'pencil case|go through her bag|search her bag|look in her notebook|steal notebook|read her notebook|go through her pencil case|go through her things|distract her':
        'You’ve got her pencil case open before she looks round. There are eleven pencils, all perfect; and, under the lining, one that has been chewed. Isaure goes scarlet.',
      'bored of being cow|bored of being mean|got bored|tired of being horrid|bored of being horrid|tired of being mean':
        '“I was never *bored*,” says Isaure. “There was a rota.”',
      'draw what you saw|draw it on my hand|draw it for me|sketch it|draw on my hand|draw what was in it|draw me picture':
        'Isaure takes your wrist, and draws on it, with her tongue between her teeth. It’s two lines and a squiggle. “That’s the *boat*,” she says. “And that’s the noise.”',
    },
    cocoa: {
      'read note|read note again|look at note':
        '*Don’t look for it*, it says. *You were right.* You notice that it doesn’t say what *about*.',
      'forget someone and still be fond|forget on purpose still be fond|ask if person can forget someone|forget someone on purpose':
        '“I should think that it’s the only *way*,” says Mr Lisle. He looks into his cocoa. “I’m extremely fond of somebody,” says Mr Lisle. “I’ve no idea who.”',
      'ask boy opposite|boy opposite what he lost|ask boy what he lost|talk to boy opposite':
        '“*Blue*,” says the boy opposite. He’s looking at his own tie. “It was only meant to be for a minute.”',
      'look for it|look under saucer|search for it|start looking|look everywhere|ignore note|look for it anyway|look anyway|look under table|disobey note|i’m going to look|lift saucer|look under my saucer|i’ll look|going to find it|search|i want to find it|check under saucer|look under it|find it|look for it straight away|look straight away|look immediately|not going to not look':
        'You lift the saucer. *Told you*, it says.',
      'drop note|drown note|note in cocoa|dip note|put note in cocoa':
        'You drop it into the cocoa. It floats. The ink doesn’t run. It only comes slowly round, to face you.',
      'keep note|put note pocket|hide note|fold note|pocket note|save note|put it in my pocket|pocket it|slip note in my pocket|fold it up|hide it|take note|note in my pocket|put note away|stuff pocket|stuff it in my pocket|stuff note pocket':
        'You put it in your pocket. There’s one in there already. *Nor in here*, it says.',
      'write back|reply|write answer|write on note|answer note|write reply|write to r|write note back|write back to myself|ask note|reply to note|write underneath|respond|write why|write what|write look|write look for what':
        'You write that underneath, and wait. You can feel yourself, somewhere, being firm.',
      'give bram biscuit|share biscuit|offer bram biscuit|give bram my biscuit|biscuit|bram my biscuit':
        'You give Bram your second biscuit. “You always get two,” says Bram. “I asked in the kitchens. He said it was the *saucer*.”',
      'help lisle|lisle shoe|find his shoe|find lisle shoe|give lisle shoe|tie his shoe|shoe|find his other shoe':
        'You find Mr Lisle his other shoe. It was on the shelf, among the dictionaries. “I *wondered* who that was,” says Mr Lisle.',
      'pretend forget|fake it|cheat|pretend to forget|pretend i forgot|lie and say i forgot|say i forgot|i’ve forgotten|i forgot|i forgot something|done it|i did it|forgot it|forgotten it':
        'You say that you’ve forgotten it. “Forgotten *what?*” says Mr Lisle, like a whip. You tell him. He’s terribly disappointed in you both.',
      'show bram note|read it bram|show note|read note aloud|read out loud|tell bram about note|show lisle note|show him note|read it to bram|show it to bram|bram look|pass note to bram|ask bram about note|read it out|ask lisle read|ask mr lisle read|ask mr lisle to read it|ask bram to read it':
        'You pass it to Bram. He reads it; and his wrist; and it again. “I’d do as you’re *told*,” says Bram. “You sound quite cross.”',
      'terrible memory|always forget|forget everything|bad memory|i forget everything|forget names|forgetful|i’m forgetful|good at forgetting|easy|that’s easy|i forget things all the time|forgot my keys|forget where i put|this is easy|forgetful easy|naturally forgetful|naturally forgetful easy|i’m good at this':
        '“*Full marks*,” says Mr Lisle. He looks about, for something to put them on.',
      'compare handwriting|check handwriting|write my name|test handwriting|write same words|copy note|write it again|copy it out|compare writing|write it out|write same thing|is it my handwriting check|copy letter|copy out note|check handwriting is mine|check handwrit':
        'You copy it out underneath, to see. It’s the same hand. Only, the second time, you haven’t pressed so hard.',
      'go toilet|need toilet|excuse me|leave class|walk out|leave|leave lesson|may i be excused|need loo|go to loo|walk out of class|stand up and leave|get up|slip out classroom|slip out|sneak out|sneak out of class':
        'You ask whether you may go. “Of *course*,” says Mr Lisle warmly. “Have we met?”',
      'spill cocoa|knock over cocoa|throw cocoa|pour cocoa|break saucer|smash saucer|tip cocoa|spill it|knock cup over|smash cup|drop cup|spill my cocoa|throw cup':
        'You knock it over. It runs off along the table, and goes round the place next to yours, as if there were an elbow on it.',
      'can’t forget|don’t want to forget|refuse to forget|not forgetting anything|won’t forget|i won’t forget|refuse to do it|don’t want forget|not doing this|i never forget|don’t want to do this|this is stupid lesson':
        '“*Quite* right,” says Mr Lisle. “I’ve been meaning to stop, myself. I had it on a list.”',
      'panic|freak out|i’m scared|scared|this is creepy|weird|creepy|that’s weird|so weird|i’m confused|that’s creepy|spooky|gives me chills|shiver|what|goosebumps|give me creeps|creeps|this gives me creeps|don’t like this':
        'You look round. All the others are looking into their cups. You’re the only one who has had any post.',
      'drink cocoa|sip cocoa|taste cocoa|finish cocoa|drink it|drink it all|try cocoa|drink hot chocolate|down cocoa':
        'You drink it. There’s a skin on the top; and you’ve hooked it out, and held the spoon across to your left, before you see that there’s nobody there to want it.',
      'tear note|rip note|rip up note|tear up note|tear it up|rip it|rip it up':
        'You tear it up. It’s still in your writing. It has only got shorter with you.',
      'eat note|eat it|swallow note|swallow it|chew note': 'You eat it. It tastes of pencil, and of being told.',
      'throw note away|crumple note|bin note|scrunch up note|throw note':
        'You screw it up, and throw it. It comes down on somebody else’s saucer. He reads it; and he looks at you; and he brings it back.',
      'remind lisle|tell lisle his name|write on lisle hand|tell him his name|remind him who he is|help him remember|give lisle note|write lisle hand':
        'You tell Mr Lisle who he is. He thinks it over. “And is that *good*?” says Mr Lisle.',
      'hug lisle|hug mr lisle|give lisle hug|give mr lisle hug|cuddle lisle|poor mr lisle|poor lisle|feel sorry for mr lisle|sorry for lisle|feel sorry lisle':
        'You put an arm round Mr Lisle. “Oh, *hello*,” says Mr Lisle. He’s so glad to see you that you wonder whom he has taken you for. So does he.',
      'read back|look at back|read back first|back of note|read back of note|other side of note':
        'You turn it over. On the back, pressed so hard that it has gone through: *P.S. I mean it. P.P.S. I know you. You’re going to look.*',
      'note in my shoe|hide note in shoe|note in my sock|put it in my shoe|put note in my shoe|stuff note in my sock':
        'It goes into your shoe. You can feel it there, at every step, being right.',
      'write who are you|write back who are you|ask who are you|write note back who are you|write who':
        'You write, *Who are you?* Your hand doesn’t stop there. It goes on by itself, quite patiently, as one talks to a small child. *You*, it writes.',
      'r is me|i’m r|i wrote it|wrote it to myself|r is robin|i wrote it to myself|it’s from me|i wrote this':
        '“It’s *you*,” says Bram. “I can tell by the R. It’s got its leg out. I’d listen, if I were you. You don’t write to just anybody.”',
      'forgot wrong thing|forgot too much|forgot wrong one|forgotten wrong thing|think i forgot wrong|forgot something important':
        '“*What* was it?” says Mr Lisle. You can’t say. “Then it was the right one,” says Mr Lisle. “That’s how one tells.”',
      'already taught us|taught this before|taught us this already|already did this lesson|did this last week|already taught us this bit|we’ve done this bit':
        '“*Have* I?” says Mr Lisle. He’s delighted. “And how did it come out?”',
      'already gave me top marks|already passed|gave me full marks|you said i passed|already got top marks|tell him he gave me top marks|tell lisle i passed':
        '“Well *done!*” says Mr Lisle, and shakes you by the hand. A moment later he sees that he’s holding a hand. “Well done,” says Mr Lisle, and shakes it.',
      'forgot where i put teaspoon|lost my teaspoon|forgot teaspoon|where i put my teaspoon|can’t find my teaspoon|forgot my teaspoon':
        '“If it’s only *where*,” says Mr Lisle, “then that’s Losing. It’s another department. It’s just along the— it’s *somewhere*.”',
      'tell lisle it’s tuesday|tell him what day it is|tell him it’s tuesday|tell lisle date|pat lisle arm|tell him its tuesday':
        '“Is it *really?*” says Mr Lisle. He gets out his diary, to see what one does on them. There’s one word on every page. It’s *Lisle*.',
      'thief|there’s thief|someone stole teaspoons|teaspoon thief|thirty teaspoons|stole our teaspoons|that’s not magic that’s thief|kids lost teaspoon':
        '“I *thought* that I’d come in with more,” says Mr Lisle. He counts the class, to be on the safe side. He makes it thirty, and a spoon.',
      'forget maths|forget school|forget my ex|forget homework|forget french|try to forget maths|forget my exams|forget algebra':
        '“One boy did *that*,” says Mr Lisle. “He has had nine birthdays since March. Nobody has liked to say.”',
      'drink bram’s cocoa|steal bram’s cocoa|take bram cocoa|swap cocoa|drink his cocoa|steal his cocoa':
        'You drink Bram’s. When he comes to look, there’s only the cup. “I must have *liked* it,” says Bram.',
      'close my eyes again|shut my eyes again|eyes closed again|get another note|see if i get page two|try again for another note|close my eyes':
        'You shut your eyes, and count to ten. When you look, there’s a second note, on top of the first. *Nice try*, it says. *R.*',
      'invisible ink|hold note over cocoa|steam note|hold it over steam|warm note|lemon juice|hold note over candle|heat note':
        'You hold it in the steam. Something comes up, slow and brown, in between the lines. *You got this out of a BOOK*, it says.',
    },
    ledger: {
      'it’s my brother|i had a brother|my brother|i have a brother':
        'You try the word. It’s like putting down your foot for a stair that isn’t there. “You’ve gone all *white*,” says Bram.',
      'look at date|what date|when was it':
        'The ninth of August. It rained, that week; you remember the rain. You can’t remember what you were doing out in it.',
      'look in drawer|else in drawer|search drawer|search desk':
        'There’s half a sandwich, and a photograph of a pony. *Mine?* somebody has written on the back; and under that, with another pencil: *I do hope so.*',
      'count pages|how many pages|look through ledger':
        'There are four hundred, and most have ten or twelve lines. Yours has only the one, and all that *white*.',
      'hug bram|comfort bram|pat bram|tissue bram|there there|wipe his tears|don’t cry bram|it’s ok bram|give bram tissue|give bram hug|find bram pie|give bram pie|cheer bram up|arm round bram|hug|promise bram pie|get bram pie|calm bram|wipe bram tears|wipe bram nose|clean bram nose|blow his nose|sit with bram':
        'You put an arm round Bram. He cries into your collar. “It had a *crust*,” says Bram.',
      'ignore hunger|resist lunch|fight it|think about something else|don’t think about lunch|so hungry|i’m hungry|have lunch|want lunch|eat lunch|ignore it|get lunch|focus|concentrate|make sandwich|resist|i want lunch|forget lunch|resist charm|fight charm|go to lunch|starving|i’m starving|starving too|so starving|me too hungry|eat biscuit|eat something|look for food|find snack':
        'You think hard about something else. It’s pudding.',
      'hold page candle|hold up to light|hold page light|turn over|look at back|read back|pencil rubbing|shade with pencil|light behind page|hold it up to candle|look closer|hold page up|look at back of page|look closely|check other side|examine page|page light|touch page|touch gap':
        'You hold the page up in front of the candle. There’s a ring on it, from a cup; and, next to that, another. She must have made you sit down, in the end.',
      'put it back|close ledger|shut book|close drawer|put ledger back|stop reading|don’t want to know|shut it|close it|close book|put book back|shut ledger|i don’t want to know|slam it shut|put it away|shut drawer':
        'You shut it away. The drawer waits until you’ve let go; and then it comes out again, by about the width of a thumb.',
      'hide|hide under desk|get under desk|duck|hide behind desk|under desk':
        'You get under the desk. There’s a cushion down there, and a tin of shortbread, and a label. *For whoever is hiding. O.M.*',
      'look around study|search desk|other drawer|right-hand drawer|open another drawer|look in other drawers|look for clues|search study|snoop|open right drawer|look in right drawer|search room|open other drawer|check other drawers|look around|search other drawers|look for more|other drawers':
        'You try the right-hand drawer. It’s birthday cards. There are forty years of them. They have all been opened, and read, and put back very straight, like somebody else’s.',
      'write in ledger|add line|write my name|change entry|edit|correct it|forge|write in book|write something|pen ledger|take pen|write note in ledger|change it|draw in ledger|sign it|edit page|write sorry|write returned with thanks|write under it':
        'You take the pen, and put the nib to the paper. The page moves over by a line, and lets you have the margin.',
      'go to marsh|wake marsh|confront marsh|tell marsh|demand answers|ask marsh|shout for marsh|get marsh|go and ask her|talk to marsh|go ask her|speak to marsh|confront her|storm marsh room|storm into marsh room|go to marsh room|burst into her room|find miss marsh|look for miss marsh':
        'You get as far as her bedroom door. There’s a light under it. She’s laughing, quite quietly, as one does at a bit that one has read before. You find that you can’t knock.',
      'keep secret|promise not tell|swear bram|pinky promise|don’t tell anyone|write on arm|write this on my arm|write on bram arm|write it on your arm|write it down bram|keep it between us|don’t tell anybody|swear not to tell|our secret|promise':
        'Bram gets out his pen. He looks at it, and at you. “No,” says Bram. “I’ll just *know* it. It’s only till breakfast.”',
      'worth it|fair price|good deal|saved someone|saved life|i’m hero|loved them|i must have loved them|must have been worth it|saved someone’s life|i saved someone|good price|i did good thing|that’s good|did right thing|at least they’re alive|bet worth|worth|bet it was worth it|hope it was worth it|loved them lot|must have loved them lot|good trade|good swap|it was good trade':
        '“That’s what I said about the *sandwich*,” says Bram. He has stopped crying. He says it very gently.',
      'how could she|she stole|that’s evil|not fair|marsh evil|that’s horrible|she tricked me|angry|i’m angry|that’s cruel|it’s cruel|furious|how dare she|i’m furious|she’s evil|marsh is evil|evil witch|that’s sick|stole my memory|monster|evil witch steal memory|steal my memory|stole my memories|old witch|she stole my memories|evil old witch|horrible woman|what horrible woman|horrible old woman|awful woman|i hate her':
        '“It’s *your* writing,” whispers Bram. “You’ve even put *one, brackets, one*. I bet you argued about the brackets.”',
      'read another page|read other pages|look up someone else|turn page|flip through|read more|look up marsh|marsh page|read isaure page|isaure page|look up isaure|flip pages|turn pages|find marsh page|read whole book|read ledger|keep reading|next page|see marsh sell|what marsh sold|see what marsh sold|find out what marsh sold':
        'You turn over. *Received of O. Marsh: one (1) childhood, complete, some jam.* There’s nothing in the other column but the address.',
      'cry|i’m crying|tears|tear up|burst into tears|start crying|sob|feel sad|sad|feel like crying|feel like cry|touch like cry|want to cry':
        'You’ve begun to cry, as well. “Is yours the *pie*?” says Bram. You say that you don’t know whose it is. He moves up.',
      'someone coming|listen at door|footsteps|keep watch|check door|lock door|someone’s coming|stand guard|guard door|hear footsteps|listen for footsteps|someone on stairs|somebody on stairs|shh someone on stairs':
        'You listen at the door. Somebody’s coming along the passage. It’s only last *Tuesday*, going round to see to the windows.',
      'blow out candle|blow lamp|blow out lamp|put out candle|blow lamp out|blow candle out':
        'You blow out the candle. In the dark you can hear the page. It’s humming; and it stops, a moment after you’ve noticed.',
      'see who else sold person|read every name|who else sold|look for others who sold|read every name on list|anyone else who sold person|see if anyone else':
        'You run your finger down the whole of it. It’s teeth, and Easters, and the names of dogs. *One (1) person* is only there the once. Somebody has ruled a box round it, and then a better one.',
      'never sell person|i would never sell person|i’d never do that|wouldn’t do that|never sell anyone|i’d never sell someone':
        '“I don’t think that you *sold* them,” says Bram. “I think you just stopped having them, so that they’d be there.”',
      'somebody knows me|someone out there knows me|don’t know them|they know me and i don’t know them|someone knows me|they remember me':
        '“That’s me and *Peg*,” says Bram. “It’s all right. She does the knowing. I just turn up.”',
      'one in brackets|very professional|brackets|it says one|professional|why write it twice':
        '“It’s so that nobody can put a nought on it,” says Bram. “There was a boy who came in here with one granny. He went home owing *nine*.”',
      'draw pie|draw bram pie|draw him pie|sketch pie|draw pie on back|draw bram food':
        'You do him a pie, with steam coming off it. Bram puts out a finger, and touches the crust. Then he looks at the finger, and licks it. “*Leek*,” says Bram.',
      'dripping on my contract|dripping on page|you’re dripping|crying on book|wipe your nose|don’t cry on book|tears on page|don’t drip':
        'Bram dabs at the place with his cuff. It had said *no refunds*, just there. Now it says *no fun*.',
      'i’m alive and shouldn’t be|i’m alive|i shouldn’t be alive|maybe it’s me|i probably shouldn’t be alive|i nearly died|i should be dead':
        'Bram feels your forehead, and then looks down the column. “You can’t be your own *change*,” he says.',
    },
    lake: {
      'touch water|hand in water|feel water':
        'It’s so cold that it makes a *noise* in your arm. When you look up, they’ve moved. They’re sitting between you and the end of the jetty.',
      'hello|hi|say hello|wave|nice to meet you|introduce myself|my name|i’m new|yes i’m new|hey|good evening|wave at them|say hi|pleased to meet you|i’m robin|tell them my name|hi i’m new|hello there|nice night|lovely night|kind night|hello nice night|lovely evening':
        'You tell them your name. “I kn—” they say. “*Nice* name,” they say. They say it over, once, quite quietly, as though it were hot.',
      'shake hand|shake hands|hold out hand|take hand|hold hand|hold their hand|offer hand to them|put out my hand|hold out my hand':
        'You put out your hand. They wipe theirs on their trousers. They go on wiping it, front and back, for a good deal longer than it’s wet.',
      'splash|splash them|kick water|flick water|splash water|splash stranger|flick water at them|splash back|kick moon|play in water':
        'You flick some water at them. They’ve flicked it back before either of you has thought. You’re both very good at it.',
      'push in|push them in|push lake|push into lake|shove lake|push stranger|push them in lake|push in water|throw them in|shove them|push them|push laugh|push for laugh|push in for laugh':
        'You put a hand on their back. It was only a joke. They’ve got hold of the post, with both arms. You find that you’ve got hold of them.',
      'skim stone|skip stone|throw stone|toss stone|throw rock|skim stones|find flat stone|skip stones|throw pebble|pebble':
        'You skim a stone. It goes five. They’re on their feet, with one ready; and then they sit down again, and put it in their pocket.',
      'hum|sing|whistle|sing along|hum along|finish tune|join in|whistle tune|hum tune|sing song|hum next note|whistle with them|hum with them|whistle along|sing words|sing with them':
        'You put in the next note. You don’t know where you had it from. They don’t look round. But they leave you the one after it, too; and the one after that.',
      'hug|hug them|hug stranger|arm round them|head on shoulder|lean on them|lean against them|cuddle|embrace|put my arm round them|give them hug|rest head shoulder|lean shoulder|hold them':
        'You couldn’t say why you do it. They smell of onions, and of the stairs at home. They hold quite still, like somebody with a bird on them.',
      'same chin|you have my chin|look like me|we look same|you look familiar|we’re related|i know you|you’re my brother|you’re my sister|you look like me|brother|that’s my chin|you’re brother|nice chin|your chin|we look alike|i think i know you|you’re family|touch chin|point at chin|you’re him|think brother|think you’re my brother|i think you are my brother|my brother':
        '“It’s a very common *chin*,” they say. They’ve put a hand over it.',
      'cry|i’m crying|tears|tear up|sob|don’t know why i’m crying|start crying|miss you|i miss you|i’m sad|feel sad|wipe my eyes|burst into tears|feel like crying|little sad|bit sad|feeling sad|little sad tonight|i feel sad tonight':
        'Your face is wet. They look at it. They go through all their pockets for a handkerchief, and what they’ve got is a spoon.',
      'swim|jump in|dive|dive in|go in water|wade|step into lake|jump in lake|wade in|go for swim|get in water|walk into lake|go swimming|jump lake|swim in lake|skinny dip|get in lake|float|go for paddle|paddle|go row|paddle in lake|get in':
        '“*Don’t*,” they say. They’ve got you by the back of the belt. They let go at once. “It’s the *weed*,” they say. They’re breathing as if they had run.',
      'give coat|give jumper|give blazer|blazer round them|give them my blazer|coat round them|jacket|you must be cold|you’re cold|give them coat|wrap them up|offer blazer|share coat|give stranger coat|put my coat round them|lend coat|lend jumper|lend scarf|scarf':
        'You put your blazer round them. They find the pocket; and their hand stops. “You’ve got a *spoon*,” they say. “So I have,” you say.',
      'give biscuit|give sandwich|give chocolate|share biscuit|share sandwich|share chocolate|share food|sandwich|biscuit|offer biscuit|offer chocolate|offer sandwich|give them food|eat sandwich|share my sandwich|offer food|give them half|have some chocolate':
        'You break it in two. They take the smaller half, without looking, like somebody who has had years of it.',
      'sold someone|sold person|i sold someone|tell them about ledger|tell secret|i sold memory|tell truth|sold my memory|i sold memory of someone|tell them everything|i did something terrible|i forgot someone|sold memories|i sold my memory|tell them about my day|saved someone|i can’t remember someone|i forgot somebody|paid for life|i paid for someone’s life':
        'You tell them. They listen with the whole of their back. “I expect he was *furious*,” they say, to the water. “I expect he’d got over it by about the Tuesday.”',
      'tell joke|joke|make them laugh|knock knock|make stranger laugh':
        'You tell the one about the trout. They’re laughing before the end of it. “I mean, go *on*,” they say. “What happened to the trout?”',
      'thanks for soup|good soup|love your soup|nice soup|soup good|compliment soup|your soup is good|soup is lovely|thanks for biscuits|thank you for soup|thank you|thanks|soup was great|best soup|hate soup|soup is terrible|soup amazing|soup is amazing|soup delicious|soup nice|soup awful':
        '“There’s too much *pepper* in it,” they say, and wait. They look quite let down when you don’t agree.',
      'look moon|look at moon|look at water|look at reflection|look in water|moon|nice moon|beautiful night|watch water|reflection|look down water|beautiful moon':
        'You look down. There’s the moon. There are you, upside down, and there are they. In the water you could be anybody’s two.',
      'leave|go back|good night|goodbye|walk away|bye|say goodbye|go to bed|back to school|say good night|head back|go back to school|go back inside|run away|turn round|back bed|get back to bed|better get back|goodnight|say goodnight|night night|sleep well':
        'You say good night. “Mind the third *plank*,” they say. You have already stepped over it.',
      'look feet|look at their feet|look at feet|feet|socks|roll up my trousers too|cold feet|look at his feet':
        'You look at their feet. The second toe is longer than the first. You’re wearing shoes; but your second toe has moved.',
      'laugh|funny face|pull face|laugh together|smile|grin|giggle':
        'You laugh. So do they. They stop at once, and look at you, to see whether you’d noticed.',
      'get bram|fetch bram|run back and get bram|call bram|bring bram|go and get bram|fetch somebody':
        'You run up as far as the first window. He’s asleep on a desk, with a crust in his hand. You look at him; and then you go back down by yourself.',
      'do that again|that face|do that face again|your face lit up|you looked happy|do face again|you looked so happy':
        '“What, *this* one?” they say. They do you a cow, and a bishop, and a man with a fly in his tea. They’re extremely good. None of them’s the one.',
      'i’m not new|not new am i|not new here|i’ve been here before|been here before|don’t think i’m new|not new':
        '“It’s a big place,” they say. “There’s always a bit of it that one’s new to.” They’re looking at your shoe. The lace is undone. They have sat down on both their hands.',
      'don’t have to pretend|stop pretending|don’t pretend|you can stop pretending|don’t need to pretend|no need to pretend|quit pretending|drop act':
        '“I’m no good at it, am I?” they say. “I was a *shepherd* once, in a play. I saw somebody I knew in the second row, and I waved.”',
      'i gave you away|i sold you|i forgot you|sorry i forgot you|gave you away so sorry|sorry i sold you|i’m so sorry|forgive me|i’m sorry':
        'They don’t say anything. They’ve got hold of your cuff, between one finger and a thumb, as people keep a place in a book. “There’s *soup* at eight,” they say at last.',
      'pretend i remember|pretend remember|say i remember you|i remember you|of course i remember you|you’ve got old|say you’ve got old|i remember now':
        'You say that of course you remember, and haven’t they got *old*. For about a second they believe it. Then they see your face; and they help you out. “It’s this light,” they say.',
      'compare faces|face next to theirs|compare reflections|faces in water|look at our reflections|hold my face next to theirs|compare chins|compare':
        'You put your head next to theirs, over the water. There are two chins down there. One’s wobbling. Then a duck goes through the pair of you, and by the time it has gone they’ve sat up.',
      'tell me something embarrassing|embarrassing story|tell me about me|tell me something about me|something embarrassing about me|say something about me':
        '“I’ve only just *met* you,” they say. They last for quite four seconds. “I should *think*,” they say, “that you were once sick in a tuba.”',
      'show note|show them note|show note with r|show them my writing|give them note|show them my note|note with r':
        'They tilt it, to get the moon on it. They read it twice. “You’ve got so much *neater*,” they say; and then they hear that, and give it back. “Than most,” they say.',
      'terrible haircut|bad haircut|hair is crime|awful hair|your hair|fix their hair|cut their hair|ruffle their hair|touch their hair':
        '“I do it with the kitchen scissors,” they say. They feel round behind, where it’s worst. “There used to be somebody who did the *back*.”',
      'swap shoes|try on shoes|wear their shoes|try their shoes|put on their shoes|swap boots|see if shoes fit|steal their shoes':
        'Theirs are a size too big. You find that you know how to walk in them; one curls one’s toes. “Don’t tread down the *backs*,” they say, without opening their eyes.',
    },
    last: {
      'i gave him up|i gave up my brother|i sold my brother':
        '“You gave up *knowing* him,” says Miss Marsh. “He’s had all the rest. He has had a birthday.”',
      'he’s one on jetty|he is on jetty|one on jetty|he’s the one from the kitchens':
        '“Yes,” says Miss Marsh. “He goes down there when the soup’s on. He tells me that he isn’t *waiting*.”',
      'tell me one day|tell me one day of him|tell me one thing about him|tell it like story|tell me one':
        '“There was a Thursday,” says Miss Marsh, “and a boat, and one *shoe*.” She stops. “I only ever look as far as the shoe,” she says. “The rest is yours.”',
      'cry|i’m crying|tears|tear up|burst into tears|sob|start crying|wipe my eyes|break down|weep|cry shoulder|cry on her shoulder|cry on marsh shoulder':
        'Miss Marsh sits down on the stair, dressing gown and all, and gives you her handkerchief. There’s salt in it already. “That’s *August’s*,” says Miss Marsh.',
      'sit|sit down|sit on stairs|need to sit|collapse|sit next to marsh|sit on step|sit with marsh|legs give way|sit on floor|i need to sit down|feel faint|lean on wall':
        'You sit down. Miss Marsh moves the candle to the stair below, so that it shan’t be in your face. “That’s the one that you sat on *then*,” she says.',
      'hug marsh|hug|hug her|arms round marsh':
        'You put your arms round her. She’s a good deal smaller without the spectacles. “I ought to have *refused*,” says Miss Marsh, into your hair.',
      'how could you|why did you let me|hate you|i hate you|hit marsh|not fair|your fault|it’s your fault|angry|shout marsh|that’s not fair|you lied|you lied to me|i’m angry|this is your fault|you’re monster|slap marsh|you took my brother|furious|should have stopped me|you should have stopped me|why didn’t you stop me|should have refused|scream at miss marsh|all fault|all your fault|this is all your fault|you did this|should have refused me|should have turned me away':
        '“*Yes*,” says Miss Marsh. She has had it ready since August.',
      'tell me about him|read notes|tell story about him|one story|show me what you wrote|let me read it|tell me one thing|read what you wrote|read it to me|give me notes|read me your notes|tell me something about him|read notes to me|let me see notes|want to read it|tell me more about him|show me notes|read about him|tell me something|tell me anything|something about him|talk about him|tell me about my brother':
        '“*One*,” says Miss Marsh. “He taught you to whistle, so that you’d leave off *singing*.”',
      'whistle back|whistle|hum|sing|answer whistle|finish tune|hum tune|whistle tune|whistle along|hum along|sing along|join in tune|whistle out window|sing tune|whistle next little|whistle next bit|whistle next line|hum next bit':
        'You lean out, and do the next line. Down on the jetty it stops dead. Then it starts up again, twice as loud, and every bit as flat.',
      'give you my birthday|have my birthday|give marsh birthday|take my birthday|give marsh my birthday|share my birthday|give you birthday|one of my birthdays|give her birthday|give marsh childhood|deserve birthday|you deserve birthday|you deserve it|one of my birthdays you deserve it':
        'You offer her a birthday. It’s the seventh; the cake was a boat. “No,” says Miss Marsh. She is sitting on both her hands.',
      'can’t decide|can’t choose|too hard|impossible choice|need time|not ready|i’m scared|impossible|it’s impossible|it’s too hard|hard choice|i need to think|can’t do this|need to think about it|don’t know|i don’t know|let me think|don’t know what to do|so hard|hard decision|how can i choose|torn|think about it|choose impossible|can’t choose impossible|impossible to choose':
        'Miss Marsh turns the hourglass on the landing on to its side. “There,” she says.',
      'clean spectacles|wipe spectacles|take spectacles|give spectacles|polish spectacles|wipe her glasses|clean her glasses|give her glasses|clean glasses|take her spectacles|put her glasses on|her glasses|clean cup|wipe cup|clean spec|polish specs|clean specs|polish her specs|wipe specs':
        'You take the spectacles, and do them on your sleeve. Miss Marsh looks at you through them, and for once not over. “*There* he is,” she says. “About the mouth.”',
      'try remember|remember his face|remember name|close my eyes|remember him|remember my brother|try to remember him|close eyes|shut my eyes|picture him|imagine him|can’t remember him|don’t remember him|i don’t remember him|don’t remember brother|i don’t have brother|never had brother|don’t have brother|no brother':
        'You shut your eyes, and feel about for him. There’s only the gap. But it’s a good one. It has kept its elbows.',
      'i don’t want to know|don’t want to know|don’t believe you|i don’t believe you|that’s not true|not true|this isn’t true|don’t believe word|don’t believe it|word of it':
        'You say that it isn’t true. She doesn’t argue. She only lets it be quiet; and there, on the stairs, out of nowhere, you know what comes next in the tune.',
      'give your childhood back|what about yours|get your childhood back|undo yours|buy back yours|you should undo yours|buy back your childhood|what about your childhood|get your birthdays back|you should get your birthdays back|should have your birthdays back':
        '“I should have to give back the *school*,” says Miss Marsh. “And then where would one keep Bram?”',
      'wave|lean out window|lean out window and wave|wave out window|wave at him|wave to brother|shout out window|call to him|shout his name|call him|wave window|wave from window':
        'You lean out, and wave. It’s much too dark to be seen. The whistling stops; and a very small light goes up, and down, like somebody holding a spoon to the moon.',
      'hold lamp|hold candle|take candle|hold candle for her|blow out candle|move candle|take lamp':
        'You take the candle from her. She looks at her empty hand as though it had been let out early. “I generally *count* something,” says Miss Marsh, “about now.”',
      'hold marsh hand|take her hand|hold her hand|take marsh hand':
        'You take her hand. There’s ink on it, all down the one side. It’s where one leans, if one writes for an hour.',
      'go back to bed|go to bed|run away|run|run upstairs|leave|walk away|cover my ears|slam door|cover ears|shut up':
        'You get up four stairs. From there one can hear him better.',
      'go down to jetty|go to jetty|run down|run down stairs|go down stairs|run downstairs|down to jetty|run to jetty|run in my socks':
        'You’re six stairs down before you notice that you’ve not said which. “You’ll have to know,” says Miss Marsh, from the top. “He’d see it in your *face*.”',
      'how i like my eggs|ask him eggs|ask him how i like eggs|ask him how i like my eggs|he’d know eggs|ask him what i like':
        'You’ve one foot on the next stair already. “Soft,” says Miss Marsh, “with soldiers, and somebody else to take the top off. He had me write it down, in case you’d mislaid that as well.”',
      'take ink bottle|cross out my line|pour ink|spill ink|pour ink over page|ruin page|take her ink|cross it out|tear up contract|destroy ledger':
        'You get hold of the ink. She lets you. “It’s only a *book*, my dear,” says Miss Marsh. “He’d go on whistling. It’s he that’s the receipt.”',
      'you were kind to try|kind to put me off|tried to put me off|tried to stop me|thank you for trying|tried to talk me out|you hoped i’d refuse|thanks for trying':
        '“I wasn’t *kind*,” says Miss Marsh. “I named a price that nobody could possibly pay. You asked whether I had a pen.”',
      'i’d do it again|do it again tomorrow|would do it again|no regrets|don’t regret it|i’d do it again tomorrow|same again|not sorry':
        '“You told me *that*, too,” says Miss Marsh. “I had begged you to go away and think it over. You went as far as the mat.”',
      'don’t need old days|don’t need old memories|we’ll make some|make new ones|don’t need past|we’ll make some new ones':
        '“That’s very nearly an answer,” says Miss Marsh. She has taken hold of the banister. “Say the rest of it, and I’ll go and put the *kettle* on.”',
      'buy it with sandwich|pay with sandwich|sandwich memory|buy it with sandwich memory|swap for sandwich|sell sandwich memory':
        '“I have been offered that *sandwich*,” says Miss Marsh, “by four different people, two of whom have never met him. It must have been remarkable.”',
      'i’m hero|i’m hero and can’t remember|hero can’t even remember|typical can’t remember|so i’m hero here|i’m hero here':
        '“They never can,” says Miss Marsh. “It’s the ones who *remember* it whom one is always put next to at dinner.”',
      'ink on your dressing gown|dressing gown|ink on your cuffs|nice dressing gown|dressing gown has ink|you’ve got ink on you|more ink on it':
        'Miss Marsh puts her cuffs behind her. “I was writing to you,” she says. “I had got as far as *Dear*. It’s the next word that takes one till three.”',
      'take my birthdays give him|take all mine|take all my memories|take mine|take everything of mine|have all my memories':
        '“I’ve *seen* your others,” says Miss Marsh. “You offered them all round the table, in August, like a plate of sandwiches. I wouldn’t take so much as a Christmas.”',
    },
  },
};
