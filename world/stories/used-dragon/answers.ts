/*
 * Holds the canned replies for one interactive tale as a single typed constant, with no logic of
 * its own. Each entry maps a key of alternative player questions, joined by "|", to one finished
 * line of prose. Entries sit at three levels: general ones for the tale, ones tied to a named
 * scene, and ones tied to a named character. The same question can therefore get a different reply
 * by level: "what happens on friday" makes Grimsby dodge under "opening", while under "mum" the
 * witch explains it. The import is type-only, so it is erased when compiled and this module loads
 * nothing at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * Phrases are lower case, mostly without articles or question marks, and "|" separates them, so no
 * phrase may contain that character. "have you eaten" gives the cheese sandwich under brisket but
 * the getaway under grimsby. Curly apostrophes keep the single-quoted strings from ending early,
 * and a curly and a straight one are different characters, hence pairs such as "what’s your
 * favourite book|whats your favourite book". Replies must agree across groups: the geese number
 * eleven, one leader plus "the other ten", and again in "last". Under "bonnet" the visitor is "the
 * old lady"; replies call her "the witch" only from "mum" on.
 */
export const usedDragonAnswers: StoryAnswers = {
  tale: {
    'who are you hiding from|who is he hiding from|who are you running from|who do you hide from':
      '“Somebody with a *kettle*,” says Brisket. He looks behind him, and it takes a while to get to the end.',
    'how long for sale|how long has he been for sale': '“Since *Tuesday*!” says Grimsby. Moss falls off the price.',
    'are you ok dragon|he standing on you|he is standing on you':
      '“It’s my *ear*,” says Brisket. “I don’t think that he knows. I didn’t like to *say*.”',
    'how many owners|how many careful owners|how many people owned him': '“*One!*” says Grimsby. “At a *time*!”',
    'test flight|try him out|test ride|can i ride him':
      '“He’s just been *parked*!” says Grimsby, and stands in front of the sky.',
    'house trained|is he clean|does he make mess':
      '“I wipe my feet,” says Brisket. “It’s only that there’s a lot of *foot*.”',
    'has he killed|has he eaten anybody|did he kill anyone':
      '“I trod on a *scarecrow*,” says Brisket. “I went to see its family. They were turnips.”',
    'where would i keep him|where keep him|where do i put him|will he fit':
      '“He *folds*,” says Grimsby. Brisket tries to fold. It is done with a good deal of courtesy, and takes the gate with it.',
    'who was previous owner|who had him before|who owned him before|last owner|little old lady':
      '“Little old lady!” says Grimsby. “Sundays only! Lovely teeth. *Both* of them.”',
    'go home with your mum|want to live with mum|live with me or mum|stay with me':
      '“Could it be *both*?” says Brisket. “You could have the *Tuesdays*.”',
    'is he lying|can i trust grimsby|is grimsby honest':
      'Brisket looks at Grimsby, and then at the sky. “He’s very good with *fences*,” says Brisket.',
    'does he have name|what name is on paper':
      '“It isn’t on the paperwork,” says Brisket. “On the paperwork I’m *Doom of Kings*.”',
    'what is wrong with him|is he ill|is something wrong': '“Nothing!” says Grimsby. “That’s *patina*!”',
    'why is he embarrassed|why are you embarrassed':
      '“She’s standing on my *ear*,” says Brisket. “He. He’s standing on it. Sorry.”',
    'can i have him|can i buy him|is he for sale|how do i buy':
      '“Sold!” cries Grimsby. “What did you say? It doesn’t matter! *Sold!*”',
    'do you want to come home with me|will you come home|come live with me':
      '“*Yes*,” says Brisket. A slate comes off the office. “I mean, if it’s not out of your *way*.”',
    'is he friendly|is dragon friendly|is dragon nice':
      '“I’m *trying* to be,” says Brisket. “People generally start running at about *fr*.”',
    'what fell off|what is that thing|what fell': '“Optional trim!” says Grimsby, standing on it. It says *ow*.',
    'how old dragon|how old is he': '“Two hundred,” says Brisket. “It’s about nineteen. I’ve got *spots*.”',
    'how much|how much cost|what price|how much is dragon':
      '“Forty crowns!” says Grimsby. “What a coincidence! What have you *got*?”',
    'how big dragon|how long is he|how heavy': '“Forty feet,” says Brisket. “I’m mostly *corridor*.”',
    'who last owner|who had him before|who little old lady|who owned you':
      '“One careful owner!” cries Grimsby. He looks up at the sky, and moves a little nearer to the fence.',
    'is there pony|where pony|do you have pony': '“There’s a pony on the *sign*!” says Grimsby.',
    'why is he for sale|why sell him|why selling': '“Storage!” says Grimsby.',
    'can he fly|does he fly|can dragon fly':
      '“I’ve got the *wings* for it,” says Brisket. “I’ve got the wings, and then there’s the rest of me, saying *what if*.”',
    'can he breathe fire|does he breathe fire': '“I *can*,” says Brisket. “It’s like burping a lighthouse.”',
    'what does he eat|what do dragons eat|what dragon eat': '“Soup,” says Brisket. “I’m not fussy. I can’t do *leek*.”',
    'is he dangerous|is dragon dangerous|does he bite': '“I said sorry to a *gate*, this morning,” says Brisket.',
    'is there guarantee|can i return him|can i have refund|is there warranty|does he come with warranty':
      '“There is!” says Grimsby. “It’s guaranteed that he’s a *dragon*!”',
    'is it girl or boy|he or she': '“I’m a *he*,” says Brisket. “It’s all right. People don’t like to look.”',
    'is that scale|is that scale on floor|that’s not scale is it|that’s not scale is it on floor|is that part of him':
      '“That’s a *roof tile!*” says Grimsby. It has BRISKET sewn into it, on a tape.',
    'how much without talking|how much without the talking|does he come without talking|what if he didn’t talk|cheaper without talking':
      '“I could *stop*,” says the dragon. He stops. It’s dreadful. You can hear him doing it.',
    'what did you do in sieges|have you been in siege|what did you do in siege|did you fight in sieges':
      '“I held the *coats*,” says Brisket.',
    'did he win any': '“They always let me *in*,” says the dragon. “They thought that I’d come about the roof.”',
    'how much do you want for him|how much is he|how much does he cost':
      '“Forty crowns!” says Grimsby. “What a coincidence! What have you *got?*”',
    'why is he so cheap|why so cheap|why are you selling him cheap':
      '“He’s a *talker*,” says Grimsby. “People come in for a bit of peace, and there’s a dragon, saying sorry.”',
    'how fast is he|how fast does he go':
      '“From a standing start,” says Grimsby, “he can be behind the shed before you’ve said *goose*!”',
    'is he happy|are you happy':
      '“I’ve a leak,” says Brisket, “and a *library card*. I try to look at it from the card.”',
    'who sold him to you|where did you get him|where did you find him':
      '“He was *left* here!” says Grimsby. “On the step! With a note! I never read notes!”',
    'how big is he|how big is dragon': '“Compact!” says Grimsby. The dragon’s tail is in the next *parish*.',
    'does he like people|is he friendly':
      '“I like them very much,” says Brisket. “I only wish that there were *less* of me when I did it.”',
  },
  scenes: {
    opening: {
      'what is catch|what is catch with dragon|is there catch':
        '“*Catch!*” cries Grimsby. “There’s no catch! There’s only Friday!” He shuts his mouth with both hands.',
      'what are you hiding|what is he hiding|what are you not telling me':
        '“*Hiding!*” says Grimsby. He looks up, and up, at forty feet of dragon. “Where would I *put* it?”',
      'what happens on friday|why before friday|why friday|why sell him before friday|who comes on friday|why hurry|why in hurry|why hurry to get rid of him|why get rid of him|why are you so keen to sell him|who is coming on friday|coming on friday':
        '“She comes on—” says Grimsby. He has another go. “We’re *closed*, Fridays!” says Grimsby. “From now on!”',
      'where did dent come from|where is dent from|what made dent|who made dent|how did he get dent':
        '“Hail!” says Grimsby. “It was a *kettle*,” says the dragon, who can’t help it.',
      'what happened to pony|you ate pony|did you eat pony|where did pony go':
        '“She went *home*,” says Brisket. “I only said good morning. I said it as quietly as I *could*.”',
      'what if i don’t buy him|what happens if i don’t buy him|what if i say no':
        '“Then I’ll have to *keep* him!” says Grimsby. He hears how that came out, and blows his nose.',
    },
    home: {
      'does he plough|can he plough|can brisket plough|do you plough|can you plough|use on farm|any use on farm|good on farm|help on farm':
        '“I’ve never *tried*,” says Brisket. “I fell down a hill once, and somebody put beans in it.”',
      'what does village think|what do they think|what do people think':
        '“That you paid too *much*,” says Mrs Tull. “They’re ever so pleased.”',
      'why did it take four hours|why four hours|why so long':
        '“It’s the *hedgehogs*,” says Brisket. “You have to let them finish.”',
      'what happens if he can’t plough|what if he can’t plough|what if he doesn’t plough':
        '“Then he’s a pet,” says Mrs Tull, “and we’ll want a bigger *rug*.”',
      'what does brisket say': '“Good *afternoon*,” says Brisket, to everybody. Three windows open, and one comes off.',
      'who in charge|who is mayor|who in charge here': '“The *geese*,” says Mrs Tull.',
      'what village called|name of village': '“*Lower Wince*,” says Mrs Tull. “There’s an Upper. We don’t speak.”',
      'does anyone have barn|who has barn|is there barn':
        '“There’s Harker’s,” says Mrs Tull. “He’d fit, if he went in *twice*.”',
      'can he stay|can he stay here|may he stay': '“He can have the *sky* end,” says Mrs Tull.',
      'where will he sleep|where does he sleep|where brisket sleep': '“I could go *round* something,” says Brisket.',
      'are you tired|are you tired after walking|are you tired after all that walking|are your feet tired':
        '“It’s only the *tiptoe*,” says Brisket.',
      'does mrs tull know|does mrs tull know what he is|does she know what he is|does she know he’s dragon':
        '“He’s *warm*,” says Mrs Tull. “I’m eighty-four. I’m not going to ask to see his papers.”',
      'how get him through gate|how do i get him through gate|will he fit through gate|how will he get through gate':
        '“Which *side* of it is he on?” says Mrs Tull. You look. It’s a fair question.',
      'who’s looking after baby|who is looking after baby|whose baby is that|where is baby':
        '“*I* am,” whispers Brisket. It’s asleep, on one claw. He hasn’t breathed since the bakery.',
      'who’s looking after hedgehogs|who is looking after hedgehogs|where are hedgehogs|what about hedgehogs|what happened to hedgehogs':
        '“They *came*,” says Brisket. He lifts up one foot. They’re underneath it, in a line, looking rather tired.',
      'what does vicar think|does vicar mind|what did vicar say|where is vicar':
        '“He’s looking him *up*,” says Mrs Tull. “He’s got as far as Revelation.”',
      'how does she know he’s lad|how does she know hes lad|how did you know he’s boy|how do you know he’s lad':
        '“He wiped his *feet*,” says Mrs Tull.',
      'is grass ok|is grass all right for you|is grass here alright for you|is grass alright|do you like grass':
        '“It’s *lovely*,” says Brisket. “I’m trying to remember which of it was flower beds.”',
      'have you ever had home|have you ever had home before|did you have home before|where was your home':
        '“I had a *moat*,” says Brisket. “You can’t really leave your slippers in a moat.”',
      'how many hedgehogs|how many were there':
        '“Two hundred and *six*,” says Brisket. “And one that was a brush. I didn’t like to risk it.”',
      'did somebody tell you to do that|who taught you to step over hedgehogs|who told you to step over':
        '“My mum did,” says Brisket. He looks over both shoulders. It takes a while, and most of the bunting.',
      'who wants to pat him|does anyone want to pat him|who wants to touch him':
        'Nobody does. Then a very small girl does. “He’s *warm*,” she tells them. After that there’s a queue.',
      'is there bigger barn|barn that’s more|where’s big barn': '“There’s the *valley*,” says Mrs Tull.',
      'what do you think he is|what do you think he is mrs tull': '“*Polite*,” says Mrs Tull.',
      'whose fence was that|whose fence is that|who owns fence':
        '“It was Harker’s,” says Mrs Tull. “He never liked it. It was his *wife’s* fence.”',
      'can we keep him|can i keep him|please can we keep him':
        'Your dad looks up, and goes on looking up. “He’ll have to sleep *outside*,” says your dad.',
      'have you been in village not on fire|ever been in village|village when it wasn’t on fire':
        '“They’re much *bigger*,” says Brisket, “with the roofs on.”',
      'where did you sleep before|where did you use to sleep':
        '“Round the office,” says Brisket. “Mr Platt said that it kept the *pipes* from freezing.”',
      'why is nobody running|why isn’t anybody scared|why does nobody run away':
        '“Where *to*?” says Mrs Tull. “He’d only be in the next field as well.”',
      'have you had one before|had dragon here before|ever had dragon here':
        '“There was one in my gran’s time,” says Mrs Tull. “He wasn’t a *reader*.”',
      'what do you read|what do you like to read': '“Anything where they get *home*,” says Brisket.',
      'can you plough|can he plough': '“I could *walk* on it,” says Brisket. “I’m told that it comes to the same.”',
    },
    geese: {
      'what happens if we wait|what if we wait|how long will they wait':
        '“They’ve brought *sandwiches*,” calls Brisket. So they have. It’s mostly grass.',
      'why are there eleven|why eleven|why eleven geese':
        '“There were *twelve*,” calls Brisket. One can hear him swallow. “I did say sorry.”',
      'you’re hiding from geese|are you hiding|are you hiding from geese':
        '“I’m looking at the *weathercock*,” calls Brisket. Down in the lane a goose coughs. He gets behind it.',
      'how did geese hear|how did they hear|who told geese|how did geese know':
        '“One of them’s got a cousin at Platt’s,” calls Brisket. “She does the *gate*.”',
      'did you fly|you flew|you flew up there|did you fly up there':
        '“I *didn’t*,” calls Brisket. He looks about him for the ladder. There isn’t a ladder. “Oh,” says Brisket. “*Did* I?”',
      'what do you see|what do you see from up there|what can you see':
        '“There’s your house,” calls Brisket, “and there’s the griffin. And a very small black bonnet, a long way off. I’m going to look at the *other* side now.”',
      'can you see witch|can you see her|is witch coming': '“Not if I don’t *look*,” calls Brisket.',
      'what happens if they catch him|what happens if they catch you':
        '“They *look* at you,” calls Brisket. “All of them at once. They go on till there’s nothing left but your *feet*.”',
      'what is problem|what is wrong|what is matter|what do you want|why angry':
        'The biggest goose looks you up and down. It says one word. Brisket, on the steeple, says it back, very humbly, and the weathercock turns to look at him.',
      'what is it with geese|why afraid of geese|what happened with geese|why scared of geese|what did he do to geese':
        '“I *sat* on one,” says Brisket, from the steeple. “I was six. I said sorry. It’s been told to the *others*.”',
      'what do geese want|why are geese here|why are geese angry':
        '“It’s the *principle*,” says Mrs Tull. “They’ve a very long memory, and very short legs. It makes anybody cross.”',
      'how many geese':
        '“*Eleven*,” says Brisket, from the steeple. “There’s one behind the hedge. There’s *always* one behind the hedge.”',
      'who owns geese|who owns these geese|who owns birds|who owns these birds|whose geese are they':
        '“I don’t think that anybody’s ever liked to *say* so,” calls Brisket. He has lowered his voice. It doesn’t work, from a steeple.',
      'how high are you|how high is steeple|how high up are you|how high is it':
        '“I can see *tomorrow*,” calls Brisket. “It’s got geese in it.”',
      'why is he green|why is he green now|why are you green|is he ill|are you feeling ill':
        '“I’m *always* green,” calls Brisket. “It’s just that I’m meaning it.”',
      'how did he get up|how did he get up so fast|how did you get up there|how did he get up there':
        '“I don’t know,” calls Brisket. “I was down there, and then I *wasn’t*. I must have gone past the bit with the flying.”',
      'what’s wrong with vicar|whats wrong with vicar|why is vicar shouting|what is vicar shouting':
        'It’s the Lesson. He’s having to do it out of the *window*. There’s somebody sitting on the door.',
      'were there geese at your last house|did you have geese before|have you met geese before|were there geese where you lived':
        '“There was a *swan*,” calls Brisket. He isn’t able to go on.',
      'are you stuck|are you stuck up there|can you get down|is he stuck':
        '“I’m not *stuck*,” calls Brisket. “I’m just the same shape as it.”',
      'is steeple going to hold|will steeple hold|will roof hold|is church ok|is steeple ok':
        '“It’s being ever so *good* about it,” calls Brisket. Something goes *tink*.',
      'does he know they’re smaller|does he know theyre smaller than his toes|do you know they’re smaller than your toes|are they smaller than his toes':
        '“They aren’t smaller *inside*,” calls Brisket.',
      'which one is leader|which one’s leader|who is leader|which goose is in charge|which is head goose':
        '“They take it in *turns*,” calls Brisket. “That’s what’s so frightening.”',
      'what did geese do to you|what did they do to you|what happened with first goose|what happened with goose':
        '“I said *good morning*,” calls Brisket, “and she said it *back*.” He has had to put his head under his wing.',
      'what’s charge|whats charge officer|what is he charged with':
        'The first goose looks him up and down, all forty feet. She says one word. The other ten write it down, or at any rate *stand* like it.',
      'you’re not looking are you|are you looking at view|are you looking':
        '“I’ve *got* a view,” says Brisket. “I’m just not using it.”',
      'want to touch goose|do you want to touch her|want to stroke goose':
        'One claw comes down past the clock. It stops an inch off. “She’s *ironed*,” says Brisket.',
      'are you worse than heights|worse than what|are geese worse than heights':
        '“Heights only want you to fall *off*,” calls Brisket.',
      'where shall we put border|where is border|where shall border be':
        'The first goose walks out into the road, and puts her foot down. It’s about an inch over on *his* side. Everybody agrees that it’s very fair.',
      'do they hiss because they’re angry|why do geese hiss|are geese frightened of him|why hiss|do they hiss|do geese hiss':
        'You get down, and look. There’s one, at the back, with her eyes shut, hissing as one whistles on the way to the *cellar*.',
    },
    bonnet: {
      'what does old lady want with dragon|what want with dragon|why does old lady want dragon':
        '“I only want to see that he’s *eating*,” says the old lady.',
      'are you previous owner|you’re the previous owner|are you his owner|previous owner|did he belong to you':
        '“*One careful owner*,” says the old lady. “I was, too. For two hundred years. And then for about a *second* I wasn’t.”',
      'are you his mother|you’re his mother|are you his mum|you’re his mum':
        '“Is it the *chin*?” says the old lady. She puts up a hand to it.',
      'what is in kettle|is there tea in kettle|is kettle full':
        '“Nothing, dear,” says the old lady. “There was. It went all over the *hearthrug*.”',
      'what happens if she finds him|what happens if you find him|what will you do when you find him':
        '“I shall do up his *scarf*,” says the old lady. She says it so grimly that two farmers do up theirs.',
      'is that her|is it her|is that your mother':
        '“I’m not *here*,” says the tablecloth. It’s shaking so hard that all the beer has a wave in it.',
      'what does pub do|what does everybody do|what do people do':
        'The pub looks at its beer. It’s an honest pub, and it isn’t used to having something to *hide*; least of all something of that length.',
      'what happens if nobody says anything|what if nobody says anything|what if we say nothing|what if nobody tells you':
        '“Then I’ll sit,” says the old lady, and does. “I’ve nowhere to be until *Friday*.”',
      'who is under tablecloth|what is under tablecloth|who is under cloth|what is in corner|who is in corner':
        '“Nobody!” says the whole pub at once. “Nobody,” says the tablecloth, a little late.',
      'are you witch|are you really witch':
        '“Only on the *paperwork*,” says the old lady. A candle turns itself up to have a look at her.',
      'who are you|who is old lady|who is she':
        '“Nobody,” says the old lady. Every candle in the pub leans over to look at her. “Just somebody’s *mother*.”',
      'what do you want|what does she want|why is she here': '“He went without his *scarf*,” says the old lady.',
      'are you his mum|are you his mother|are you brisket’s mum':
        'She looks into her carpet bag for a good while. “Has he *said* so?” says the old lady.',
      'are you careful owner|are you little old lady|are you his last owner|did you own him|are you careful owner little old lady':
        '“*Careful*,” says the old lady. She tries it on, like something in a shop that used to be her size.',
      'how long have you been looking|how long have you been looking for him|how long looking':
        '“Since the *Tuesday*,” says the old lady. She doesn’t say which. You look at her boots, and it wasn’t this one.',
      'who told you|who told you he was here|how did you find him|how did you know he was here':
        '“There was a *hedge*,” says the old lady. “And then there was the other hedge.”',
      'did you treat him well|were you nice to him|were you kind to him|did you look after him':
        '“I cut off his *crusts*,” says the old lady. “Two hundred years. I never once asked him if he liked the crusts.”',
      'does he have birthday|when is his birthday|when was he born':
        '“The ninth,” says the old lady. “I’ve brought this year’s. It’s out in the yard. It’s *mittens*. They wouldn’t come in at the door.”',
      'how do you know he’s green|how do you know hes green|how do you know he’s nervous|how do you know what he looks like':
        '“I’d to match the *wool*,” says the old lady.',
      'did you do sieges|ask about sieges|what about sieges|tell me about sieges|what were sieges like':
        '“There was a man with a ladder,” says the old lady, “and he *held* it for him. I didn’t know where to look.”',
      'is that weapon|is that weapon or is it for tea|is kettle weapon|is it for tea':
        '“It’s never been quite *sure*,” says the old lady.',
      'who died|why are you in black|are you in mourning|why black bonnet':
        '“Only the *other* bonnet,” says the old lady.',
      'does brisket look scared|does brisket look scared of her|is brisket scared of her|is he scared of her':
        'You look over at the corner. The tablecloth used to be *white*. It has gone a sort of lettuce.',
      'was he nervous before|was he nervous before he met you|was he always nervous|has he always been nervous':
        '“He knocked,” says the old lady. “On the *inside*. He wanted to know if it was a good time.”',
      'what did you do to him|what did you do|what did he do to you|what did he do|what happened between you':
        '“He said *sorry*,” says the old lady. “Every morning, for two hundred years. I never thought to ask him what for.”',
      'why is he nervous|why is he scared of you|why is he so nervous|why is he afraid of you':
        '“I was *right*,” says the old lady. “I was right at him for the best part of two hundred years.”',
      'is kettle for tea|is kettle for tea or for throwing|tea or throwing':
        '“It’s for *tea*,” says the old lady. She looks at the dent. “It’s always been for tea.”',
      'is he in trouble|is dragon in trouble': '“*He* isn’t,” says the old lady.',
      'how far have you walked|how far did you walk|have you walked far':
        '“Nine counties,” says the old lady. “I’d have been here Monday. There were *hedgehogs*.”',
      'what’s your dragon called|what is your dragon called|what dragon called':
        '“I’ve *three* names for him,” says the old lady. “One’s for when he’s been good, and one’s for sieges. He only ever came to the soup one.”',
      'why have you come now|why now|why come after all this time':
        '“I went to lay the table,” says the old lady, “and I’d done it for *two*.”',
      'would you like soup|want some soup|do you want soup':
        '“Is there *leek* in it?” says the old lady. “He can’t do leek.” She puts down the spoon. “I mean, some people can’t.”',
      'what would you say to him|if he were here|what would you say if he was here':
        'The old lady turns her chair to the piano. She opens her mouth. She has a go at the dust on the lid, with her sleeve. “You want *tuning*,” she tells it, quite gently.',
      'are you his owner|are you little old lady':
        '“I’m not his *owner*,” says the old lady. “I’m who he used to have.”',
      'have you come far':
        '“Over nine counties,” says the old lady. “I asked at all the *churches*. I thought, he’ll be on top of one.”',
    },
    mum: {
      'is she your mother|is she your mum|is she really your mum':
        '“She’s my *mum*,” says the tablecloth. It’s a large voice, for such a small word, and the glasses hum with it.',
      'is she real witch|are you real witch|are you witch':
        '“It’s mostly *knees*, at my age,” says the witch. A chair comes up behind her, by itself, and she sits down on it.',
      'why did you run away|why run away|why did he run away|why did you leave home|why did he leave home|why leave home|why did he go':
        '“There was a *kettle*,” says Brisket. “I only went down the garden, to cry. And then I’d gone past the end of the *garden*.”',
      'throw it at him|you threw kettle|throw kettle at him|did you throw it at him':
        '“I did,” says the witch. “If there’d been a cushion to hand, he’d be at home *now*.”',
      'where are his real parents|who are his real parents|where are his parents|who are his parents':
        '“There was only the *egg*,” says the witch. “I put up a notice. Nobody came. I took it down again rather early.”',
      'what did he want to be|what did you want to be|what do you want to be':
        '“A *librarian*,” says the tablecloth. It’s the first time that he has said it to her without ducking.',
      'what happens on friday|why friday':
        '“I’d told Mr Platt that I’d be round on Friday,” says the witch. “For him to have a clean *neck*. And then I couldn’t wait, and I walked.”',
      'will you take him away|are you going to take him away|will you take him home|will you take him back':
        '“I couldn’t lift him, dear,” says the witch. “I could once. I did it with a *spoon*.”',
      'what happens if neither says sorry|what if neither says sorry|what if nobody says sorry':
        '“Then we’ll both be in the *right*,” says the witch. “I’ve been in the right for nine counties. There’s a terrible draught.”',
      'want to say something|do you want to say something brisket':
        '“I’ve still got the *spoon*,” says Brisket. “From the egg cup.” It is very quiet under the tablecloth.',
      'why sieges|why siege': '“It’s *indoor* work,” says the witch, “in the end.”',
      'are you cross|is she cross|are you angry':
        '“I was,” says the witch. “I was cross for about a *minute*. It was ever such a well-aimed minute.”',
      'why throw kettle|why did you throw':
        '“I’d one hand free, and one with a kettle in it,” says the witch. “I used the wrong hand.”',
      'do you want to go home|who do you want to live with|stay with me':
        '“Could it be *next door*?” says Brisket, from under the cloth.',
      'where find him|where did you find him|what egg cup':
        '“In an egg cup,” says the witch. “I’d sat down to *breakfast*.”',
      'do you want to say sorry|do you want to say sorry to him|will you say sorry|why don’t you say sorry':
        '“I can do it in the *bath*,” says the witch. “I’m word perfect, in the bath.”',
      'does he like books|did you know he likes books': '“He used to read me the *jam*,” says the witch.',
      'how small was he|how little was he|how did he fit in egg cup|how did he fit|how big was he':
        '“I put the spoon in,” says the witch, “and he said, ‘*Occupied*.’”',
      'did you look for him|did you look for him all this time|have you been looking all this time|did you search for him':
        '“I put a saucer out,” says the witch. “Every night. I got to know a great many *hedgehogs*.”',
      'what’s your favourite book|whats your favourite book|what is your favourite book':
        '“The one about the *duck*,” they both say. The tablecloth turns round.',
      'why did you sell him|why did you sell him to grimsby|did you sell him|why sell him to grimsby':
        '“*Sell* him?” says the witch. “He went and stood in that man’s yard with a ticket on. He’d done it himself. It was ever so neatly written.”',
      'who was his real mum|does he know what happened to his real mum|what happened to his real mum|who laid egg|who is his real mother':
        '“It came with the *milk*,” says the witch. “I did ask. He said that they’d all been like that, on the Thursday.”',
      'spell for sorry|do you know any spells for sorry|do you know spell for sorry|is there spell for sorry':
        '“There’s one,” says the witch. “You want a toad, and you’ve to mean it. I’ve got the *toad*.”',
      'what did you call him|what did you call him when he was little|did he have nickname|what was his nickname':
        '“*Soldier*,” says the witch. There’s a small noise, under the cloth. “Well, it was how I’d had the toast,” she says.',
      'were you scared for him|were you worried about him|were you scared for money or for him|were you scared':
        '“I thought that he’d be *cold*,” says the witch. “In a library. Say what you like about a siege, there’s always something alight.”',
      'is there money in libraries|do librarians get paid|do libraries make money':
        '“There’s *fines*,” says Brisket, from under the cloth. He says it in quite a deep voice. “It’s a halfpenny a day.”',
      'do you want to tell her about books|tell her about books':
        '“There’s a system,” says Brisket, through the cloth. “It’s got *decimals*.” The witch has taken out a pencil.',
      'did you miss him|do you miss him|miss him':
        '“I’d kept his *place*,” says the witch. She gets it out of the bag. It’s a bookmark.',
      'why didn’t you fly|why did you walk|why not fly': '“He never could look,” says the witch, “when I went *up*.”',
      'did you sing to him|did you sing|what did you sing|what did she sing':
        '“It was only the one about the *frog*,” says the witch. Something under the cloth has begun to hum the bottom line.',
      'what did you need money for|why did you need money|what money for':
        '“*Shoes*,” says the witch. “Have you seen his feet?”',
      'would you like to go home':
        '“With the *kettle*?” says Brisket. He thinks about it. “Would it be in a cupboard?”',
      'who’s oldest|who is oldest|who is older':
        '“I’m nine hundred,” says the witch. “He’s *nineteen*. He ought to go first, it’s good for them.” She stops. “No,” says the witch.',
      'what job do you want|what work do you want':
        '“In a library,” says Brisket. “At the back. I’d be so *careful*. I’d breathe out of the window.”',
      'did it hurt|did kettle hurt': '“Only the *lid*,” says Brisket.',
    },
    last: {
      'do you want mum or library|mum or library|library or mum':
        '“*Both*,” says Brisket. It’s the first time in two hundred years that he has asked for seconds.',
      'you both want to make up|do you want to make up|you want to make up|make up with each other':
        'They both nod. They’re at either end of a lane, with their eyes on the ground, and each of them has missed the other one *doing* it.',
      'who owns dragon|who owns him|who owns brisket|whose dragon is he|who does he belong to|belong to':
        '“*You* do!” says Grimsby. “It’s on the receipt! I don’t take *returns!*”',
      'what happens if i keep him|what if i keep him|can i keep him':
        '“Then he’s yours,” says Grimsby, “and *she’s* at the end of your lane. With a kettle.” He hands you his hat. It’s a hard one.',
      'did you know about witch|did you know about her|did you know':
        '“I’d had a *letter!*” says Grimsby. “It was written on a *toad!*”',
      'what is in bag|what is in carpet bag':
        '“It’s his *scarf*,” calls the witch. “I’m not bringing it over. He can come and *get* it.” Nobody moves.',
      'who will say sorry|who says sorry first|who should say sorry':
        '“I think that it goes by *height*,” whispers somebody behind the wall.',
      'what would you like to do|what do you want to do|what do you want|can i ask what you want|ask what you want|what you want':
        '“I’d like to stamp the *dates*,” says Brisket.',
      'who threw first|who threw kettle|who threw first kettle|who started it':
        '“There was only the *one*,” says the witch. “I’d had it for a wedding.”',
      'can geese help|can geese help here|could geese help': 'All eleven of them put up a *foot*.',
      'is she crying|is witch crying|are you crying': '“It’s the *kettle*,” says the witch. The kettle is in the bag.',
      'what are you afraid she’ll say|what are you afraid she will say|what do you think she’ll say|what if she says no':
        '“That it’s *all right*,” says Brisket. “I’d be no use to anybody for the rest of the day.”',
      'how long have they been standing|how long have they been standing there|how long has this been going on|how long have they stood there':
        '“Since *elevenses*,” says somebody behind the wall. “We’re on the second tin.”',
      'do you want to be siege dragon|do you still want to be siege dragon|do you want to do sieges|do you still want sieges':
        '“I’d go,” says Brisket, “if it had a *reading room*.”',
      'what would you two do|what would you two do if nobody was looking|what would you do if nobody was looking':
        '“*Run*,” says Brisket. “Which way?” says the witch. He has to think. Then he puts out the very end of one claw, and it’s pointing at her.',
      'what is in sandwiches|is there cheese in sandwiches|what’s in sandwiches|are there cheese sandwiches':
        '“*Egg*,” says somebody. There’s a hush. Everybody looks at Brisket; and it’s put away, and a cheese one is got out.',
      'can dragon own himself|can he own himself|can he belong to himself|can brisket own himself':
        '“There’s a *line* for it,” says Grimsby. He has his thumb on the place. “It’s just that nobody has ever asked me for the pen.”',
      'did you come all this way for him|did you really come all this way|did you really come all this way just for him|did you walk here just for him':
        '“I’d *errands*,” says the witch. She looks into the bag. There’s a scarf in it, and an egg cup. “That’s them,” she says.',
      'how much did grimsby pay|what did you pay for him|how much did you pay for him|who did you pay':
        '“He came in by *himself!*” says Grimsby. “He’d filled in the *form!*”',
      'did you teach him that|did you teach him hedgehogs|who taught him to step over hedgehogs':
        '“He trod on one *once*,” says the witch. “He was four. We’d to have a *funeral*.”',
      'could that hold books|could school hold books|use empty school|is school empty':
        'The school has got shelves, says somebody. It’s got a very wide door. At one end of the lane a pair of *ears* has gone up.',
      'why are you crying|why are you crying already': '“I’m not,” says Brisket. There’s a *boat* going by.',
      'sorry for what|what are they sorry for|what is she sorry for':
        '“I’ve got a *list*,” says Brisket. He holds it up. At the other end of the lane she’s holding up hers.',
      'what did little old lady get for sieges|did she keep money':
        '“It’s in a *tin*,” says the witch. “It’s got his name on. It was for when he’d want to be something.”',
      'why are there sandwiches|what are sandwiches for':
        '“You don’t come to a *quarrel* with nothing,” says Old Mrs Tull.',
      'do you forgive her|will you forgive her':
        '“She brought my *scarf*,” says Brisket. It goes about once round one claw.',
    },
  },
  cast: {
    brisket: {
      'who are you hiding from|who are you running from|who do you hide from':
        '“Somebody with a *kettle*,” says Brisket, behind his hand. He looks over his shoulder, and it takes a while to get to the end.',
      'are you hurt|does it hurt|what happened dent|where dent':
        '“It was a *kettle*,” says Brisket. “It’s only sore when it rains. It’s got a sort of *spout*.”',
      'what you like to be called|what you called|what should i call you':
        '“*Brisket*,” says the dragon. “Or just *excuse me*. I answer to that.”',
      'favourite book|what books|what you read|which book':
        '“It’s about a duck,” says Brisket. “I don’t want to spoil it, but he’s all right in the end.”',
      'what you do all day|what you like to do|what you want to do all day|what do you like doing':
        '“I’d read,” says Brisket. “And then I’d put it back where it *goes*.”',
      'have you eaten|are you hungry|what you eat':
        '“I had a cheese sandwich in 1911,” says Brisket. “I think about it.”',
      'where you from|where you live|where you grow up':
        '“A tower,” says Brisket. “It had stairs. I went up them when I was little, and then I couldn’t turn *round*.”',
      'favourite|what you like': '“When it’s raining,” says Brisket, “and you’re *in*.”',
      'what you scared of|are you scared|why so scared':
        '“Heights,” says Brisket. “Fire. Geese. Soup with bits.” He thinks. “*Tuesdays*, but only slightly.”',
      'do you have friends|who your friend':
        '“There’s you,” says Brisket. He has gone a paler green. “If that’s not *forward*.”',
      'can i ride|can i ride you|can i sit on you':
        '“You could sit on the *flat* bit,” says Brisket. “I’ll try to be a bench.”',
      'do you miss your mum|do you love your mum':
        '“She does the voices,” says Brisket. “Nobody else does the *duck*.”',
      'why don’t you fly|why dont you just fly|why don’t you just fly|why not fly':
        '“I did think of it,” says Brisket. “I thought of it all the way *down*.”',
      'where did it hit you|did it hit you|where did kettle hit you|did kettle hit you':
        '“Just behind the *confidence*,” says Brisket.',
    },
    grimsby: {
      'how long you sell|how long you do this':
        '“Thirty years in beasts!” says Grimsby. “Eleven of them in *this county*!”',
      'are you lying|are you honest|is that true': '“I’m a *salesman*,” says Grimsby, very hurt. The eye winks.',
      'why your eye wink|what is wrong with your eye':
        '“It’s closing a deal,” says Grimsby. “I don’t know who *with*.”',
      'have you eaten|are you hungry': '“I never eat before a *getaway*,” says Grimsby. “A Friday!”',
      'what is in bag|why bag|are you leaving': '“Samples!” says Grimsby. A sock falls out.',
    },
  },
};
