/*
 * Holds the replies for one story, as plain data with no logic: what the player may type is paired
 * with a short passage of prose to answer it. Each key packs several wordings of one action,
 * parted by a bar, so they share a single reply. The replies sit at two levels: one table for the
 * tale as a whole, and one under each named scene, where the same action can get an answer that
 * fits the moment. Clapping, for example, brings on a spotlight in the tale table, but starts a
 * round of applause in the opening. The import is type-only, so it is gone at run time and this
 * module loads nothing.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Keys are lower case, largely without articles ('bring chair'), and use the curly apostrophe; a
 * straight one would end the single-quoted string. 'break leg|tell her break leg|break leg vivian'
 * is one property holding three wordings, so a lookup by 'break leg' alone finds undefined until
 * the key is split at its bars. The compiler rejects a repeated key only when the whole string
 * matches: a wording added to two different keys of one table passes unnoticed, so search the
 * table first. Asterisks in a reply mark stressed words and need to stay in pairs. Scene names are
 * property keys too, so renaming one changes what a lookup finds.
 */
export const lastSeasonReactions: StoryReactionsToPlayer = {
  tale: {
    'look at audience|what does audience do|look into stalls|count audience|count people|look at crowd':
      'Four hundred faces, all leaning forward. A man in row C has stopped with a toffee halfway. They think that it’s *art*.',
    'in her glove|in your glove|look in glove|search glove|read card in glove':
      'There’s a card in it, gone soft with being read. It has your name on it. *THE VOICE*, it says underneath; and then, in another pen, *kind*.',
    'hug vivian|cuddle vivian|put arms round vivian|give vivian hug|hold vivian':
      'You put your arms round her. There is a great deal of velvet and then, some way in, somebody quite small. “Not across the *face*, darling,” says Vivian. “They’ve paid for that.”',
    'kiss vivian’s hand|kiss vivian|kiss her cheek|kiss her hand':
      'You kiss her hand. She looks at the place with her head on one side. “You had a moustache,” says Vivian, “in *Leeds*.”',
    'give flowers|buy flowers|bring flowers|bouquet|give vivian roses|throw flowers|throw roses|send flowers':
      'Her face is in them before she has looked to see who they are from. “*Carnations*,” says Vivian. “Then it’s a comedy.”',
    'bring vivian tea|make vivian tea|give vivian tea|offer vivian tea|give vivian water|bring vivian water|make vivian cuppa|vivian cup of tea':
      'She drinks it as people drink on the stage, with her elbow out, and nothing going down. Then she looks into the cup. “Darling,” says Vivian, “it’s *wet*.”',
    'bring chair|get vivian chair|help her sit|sit down vivian|give her seat|fetch chair':
      'You bring a chair. She goes once round it, like a cat. “But *why* does she sit?” says Vivian. You say that it is her feet. “Ah,” says Vivian, and sits magnificently.',
    'take vivian arm|help vivian walk|offer vivian my arm|offer vivian arm|guide vivian|lead vivian|help vivian upstairs|hold vivian arm|link arms':
      'You give her your arm. She takes it exactly as if it were she who was helping you. She does it so well that you begin to limp.',
    'write card|make card|write her note|leave note|write reminder|write my name|add card|write on her hand':
      'You write it on a card: *You have just had this. It was nice.* She reads it twice, at arm’s length. “Who’s it *by*?” says Vivian. “They’ve such a good plain style.”',
    'selfie|take photo|take picture|take selfie|film her|video her|instagram|tiktok|take pic|post it|post on insta|put it on instagram|post online':
      'You take one with her. She has found the light before you have found the button. You are the dark part, on the left.',
    'tell joke|joke|knock knock|make vivian laugh|crack joke|make her laugh':
      'You tell her the one about the bishop. She waits, with her chin up, for exactly as long as it needs. “*Now*,” says Vivian, and from somewhere up in the dark there is a laugh.',
    'sing|sing song|hum tune|sing to her|sing with vivian|start singing|hum':
      'You sing. She has the harmony at once, and all four verses. It is only when it stops that she looks round to see what room it is.',
    'dance|dance with vivian|ask her to dance|waltz|tap dance':
      'She was taught by a man who had left a leg at Arnhem. She dances very well, and always to the right. You end up in the wings.',
    'stroke cat|pet cat|feed cat|cuddle cat|pick up cat|play with cat|call cat|tickle cat':
      'You stroke one of the Yoricks. He allows it as far as the tail. Then he goes and lies down on the thunder, which says something under its breath.',
    'alas poor yorick|recite hamlet|do hamlet|recite shakespeare|quote shakespeare|quote hamlet|do monologue|recite poem|to be or not to be':
      'You do four lines of it, with your hand out. All over the building cats get up, and come.',
    'say macbeth|macbeth|quote macbeth|say macbeth out loud':
      'You say it. June shuts her eyes. You are put out at the stage door, and have to turn round three times, and spit, and knock.',
    'good luck|wish her luck|good luck vivian|wish them luck':
      'You say *good luck*. There is a hiss from four directions. “*Leg*,” says June, through her teeth. “Say *leg*.”',
    'break leg|tell her break leg|break leg vivian': '“Both, darling,” says Vivian, “if it’s a full house.”',
    'google dementia|google memory loss|look up dementia|google alzheimers|google symptoms|search online':
      'You look it up. *Keep to a routine*, it says. *Put labels on things. Don’t mind being asked twice.* It is quite a good description of a theatre.',
    'my gran has dementia|my gran had dementia|my mum has dementia|my grandad has alzheimers|my nan forgot me|my gran forgets me|my dad has dementia|gran doesn’t know me|gran got alzheimers|gran has alzheimers|mum has alzheimers|dad has alzheimers|grandad has dementia|gran dementia':
      '“Does she still sing?” says June. You say that she does. June gets down, and puts a bit of tape on the floor, very straight, where nobody needs any.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|my husband died|passed away|miss my mum|miss my dad|miss my gran|lost my mum|lost my dad':
      'Vivian takes off a glove, and gives you that hand. “I’ve *done* it,” she says, “eleven times, in black, to music. It was never once like it.”',
    'feel sick|going to be sick|i’m nervous|butterflies|stage fright|hands are shaking|going to throw up|i feel sick':
      'June puts a fire bucket next to you. She has not taken her eyes off the stage. It says on it, in white paint, *GUESTS*.',
    'hug june|thank june|thanks june|good job june':
      'You hug her. It is like hugging a toolbox. “I’m on *cans*,” says June. She takes one ear of it off.',
    'june go home|june get some sleep|june rest|take break june|sit down june|tell june go home|june you need sleep':
      '“After the get-out,” says June. There is a pillow behind the Scottish castle. It has a dent in it, and a cue sheet.',
    'take headset|put on headset|talk on headset|use headset|borrow headset|listen to headset|press button|push button':
      'June lets you have one ear. High up over your head a man called Terry is telling nobody about his marrows. “Thirty-one, *go*,” says June, and it is night.',
    'quit my job|i resign|hate this job|where’s my pay|not paid|i want pay rise|get paid|need pay rise|find new job|need raise|want raise':
      'You have been paid, since Easter, with a cheque, a ham, and the second-best sword. The ham was good.',
    'wanted to be actor|i acted at school|school play|i was in nativity|i’m actor|i did drama|i love theatre|i was sheep':
      '“What were you?” says Vivian. You say, the back of a donkey. She thinks about it with the whole of her face. “And did you feel that he’d *mind*?” she says.',
    'bow|take bow|curtsy|bow to her|bow to vivian|bow to audience':
      'You bow. “*Lower*,” says Vivian. “And come up as though it had cost you something.”',
    'give humbug|offer sweet|eat sweet|throat sweet|give her mint|offer mint|give vivian chocolate|offer chocolate':
      'You give her one. It goes into her cheek, and not a consonant suffers.',
    'have drink|need drink|drink whisky|open wine|brandy|pour drink|get drunk|drink wine|pour whisky|pour me whisky|whisky':
      'There is a decanter on the props table. It is cold tea. So is the brandy. So was the vodka, June says, and nobody in that *Seagull* ever got over it.',
    'check phone|text someone|phone rings|turn phone off|call my mum|phone my mum|text my friend|look at my phone|ring my mum':
      'Your phone lights up. “*Ssh*,” says June, as to a dog that she is fond of. You had not made a sound.',
    'fix roof|mend roof|patch roof|climb on roof|plug hole|go on roof':
      'You get up there with a tea tray, and half a roll of June’s tape. It does for *this* rain. Through the last of the hole you can see the stage, as big as a stamp, with the light left on.',
    'raise money|crowdfund|fundraise|gofundme|start gofundme|sell tickets|save theatre|bake sale|start petition|campaign|kickstarter|start kickstarter':
      'You start one, on your phone. By the evening there is forty pounds, and a message from a man in Hull. He was in the gallery in 1974. He is sorry that he laughed late.',
    'rehearse|run lines|practise lines|go over lines|learn lines|help her practise|practise with her|test her|practice lines|practice|practise|practice with her':
      'You run the scene. She has every word of hers, and most of yours. You shut the book. She sees you shut it, and you watch it all go out, like a street.',
    'do make-up|do her make-up|do vivian make-up|make-up|help with make-up|powder her nose':
      'You do the left eyebrow. “*Surprised*,” says Vivian, with her eyes shut. “He’s surprised until the third act.”',
    'cry|i’m crying|start crying|sob|tear up|wipe tears|this is sad|so sad':
      '“Let it get as far as the *jaw*,” says Vivian, who can’t help it, “and then don’t let it.” She gives you the dry end of her sleeve.',
    'my birthday|it’s my birthday|birthday today':
      'June says a number, very low, to somebody who isn’t there. Out over the street all the bulbs round the sign go off, and on again, twice.',
    'you were wonderful|you were amazing|you’re amazing|brilliant vivian|bravo|you’re brilliant|best actress ever|amazing performance|vivian incredible|you were incredible|incredible|vivian you were incredible|she was amazing|look beautiful|you look beautiful':
      '“Which *bit*?” says Vivian. You tell her which. She shuts her eyes, and has it again.',
    'boo|you’re rubbish|you’re too old|worst actress|retire|you should retire|terrible acting|heckle|that was terrible':
      '“*Up*, dear,” says Vivian. “The ones who paid ten shillings can’t hear you.”',
    'kiss forehead|kiss vivian forehead|kiss her head':
      'You kiss her forehead. It tastes of cold cream and of other people’s funerals. “That’s the *Cordelia*,” says Vivian. “You’ve a gift.”',
    'cartwheel|do cartwheel|do trick|juggle|handstand|do backflip':
      'You do a cartwheel. Two flats and a cardboard hedge do it with you. “We *open* with that, at Christmas,” says June, and gets out her tape.',
    'hate macbeth|hate shakespeare|shakespeare is boring|don’t like shakespeare|don’t get shakespeare|never read shakespeare|lear is boring|i hate theatre|prefer films|prefer netflix':
      '“So did *he*,” says June, “by the fourth act. You can hear him looking at the clock.”',
    'eat sandwich|have sandwich|i’m hungry|i’m starving|have snack|eat crisps|get food|order pizza|eat something':
      'You eat, behind a pillar. It is half a pork pie, from the banquet in the second act. The other half is painted.',
    'squeeze vivian’s hand|hold vivian’s hand|take vivian’s hand|touch vivian’s hand':
      'You hold her hand. It has been held by three Hamlets and a Minister of Works, and it knows just how long. It stays for a good deal longer.',
    'brush vivian hair|do vivian hair|comb vivian hair|fix vivian hair|brush hair|stroke vivian hair':
      'You brush it out. It is quite white, and there is more of it than there is of her. She has shut her eyes. “*Harder*,” says Vivian. “It’s got the whole of Chekhov in it.”',
    'laugh|giggle|burst out laughing|start laughing|lol|haha|snort':
      'You laugh. Vivian stops, wherever she has got to, and lets it finish, and goes on. She has never in her life trodden on one.',
    'smile|grin|smile at vivian|smile at her|smile at everyone|beam':
      'You smile. “*Fewer*, darling,” says Vivian. “They’ll think that there’s a telegram.”',
    'scream loudly|scream at top of my lungs|yell at everyone|scream|yell|shout':
      'You scream. June writes down the time. “It’s a nice *level*,” she says. “Could we have it on the storm?”',
    'wtf|what hell|omg|this is mad|this is crazy|this is insane|this is weird|oh my god|oh no|shit|fuck':
      '“That’s *theatre*,” says June. She says it as other people say that it’s the boiler.',
    'sorry|i’m sorry|say sorry|apologise|sorry vivian|i’m sorry vivian|my fault|sorry about that':
      '“Never *apologise* in here,” says Vivian. “Bow.”',
    'pray|say prayer|cross my fingers|please god|god help us':
      'You say one. It goes up very easily, in here. It’s all done with ropes.',
    'clap|applaud|cheer|standing ovation|start clapping|give her applause':
      'You clap. High up, all by itself, a spotlight comes on, and looks about for somebody.',
    'calm down|stay calm|deep breath|it’s ok|it’s alright|don’t worry|everything will be ok|it’ll be ok|everyone calm down|don’t panic':
      '“Nobody’s *panicking*,” says June. All round her, in the dark, eleven people in black are very carefully not doing it.',
  },
  scenes: {
    opening: {
      'look at her hand|watch her hand|see her hand':
        'It’s quite still, all but the little finger. The little finger’s going through the *alphabet*.',
      'open trapdoor|open trap|climb out|push up lid':
        'You get it up by an inch. Vivian’s shoe comes down on the lid, quite gently. She doesn’t know you from Adam; but she knows that nobody comes up in Act *Three*.',
      'which word did she stop on|what was last thing she got right|where did she stop|what was last line':
        '“She got *on*,” says June, in your ear. “She found her light. It’s the next thing that wasn’t there.”',
      'we’ve met|yes we’ve met|yes we have|of course we have|yes of course|we know each other|yes many times|yes vivian it’s me|it’s me|yes|yes vivian|we know each other well|yes ma’am|yes madam|it’s pleasure to meet you|pleasure to meet you|nice to meet you':
        '“We have,” you say, up out of the floor. “Oh, *good*,” says Vivian Marlowe, to the whole house. “I do so hate a heath where one knows nobody.”',
      'we haven’t met|no we haven’t|never met|not yet|don’t think so|no never|never seen you before|never seen you|no|no ma’am|no madam':
        '“Not yet,” you whisper. “How *lovely*,” says Vivian. “Then it’s all still to come.”',
      'touch her foot|touch hem|tug hem|hold hem|reach out|reach up|touch her shoe|tug her dress|reach for hand|hold her hand|grab ankle|hold ankle|touch her ankle|pull ankle|tap her shoe|poke foot|poke her foot|tickle her foot|squeeze her foot|tickle ankle|tickle her ankle':
        'You put a hand up out of the dark, on to her shoe. In row C somebody sobs. The shoe, very slightly, presses back.',
      'shine torch|torch on my face|flash torch|light my face|wave torch|point torch|turn on torch|shine light|hold up torch|lift torch|raise torch':
        'You hold the torch under your chin. “*There* you are,” says Vivian. Half the stalls look in their programmes for a ghost.',
      'say it louder|whisper louder|speak up|shout line|louder|say it again|repeat line|whisper again|try again':
        'You say it again, louder. It goes up past her. A gentleman in row B says it too, under his breath; he did it at school. “What a lot of you *know* one another,” says Vivian.',
      'mime wind|puff cheeks|blow|blow at her|mime|charades|act it out|mime blowing|pretend to blow|mouth words|mouth line|mouth it|gesture wildly|gesture|make gestures|wave my hands|blow raspberry|hold up my fingers|hold up fingers|count on my fingers':
        'You puff out your cheeks, and blow. She bends right down to look. “A *cherub*,” says Vivian. She is so near to it. You can see it going by, behind her eyes, like a lit train.',
      'signal june|wave at june|june help|cue thunder|june do something|look at june|tell june|make thunder|ask june|thunder|thunder sound|sound effects|cue sound|more thunder|june cut lights|cut lights|lights out june|blackout|look to wings|look at wings':
        'You look for June, in the wings. There is thunder already. It goes on for rather longer than thunder does. “I’ve got *miles* of this,” says June, in your ear.',
      'climb on stage|get on stage|go up to her|climb out|join her on stage|run on stage|walk on stage|get out of box|crawl on stage|crawl onto stage|jump on stage|stand up|get up on stage|crawl out':
        'You have one knee on the boards. Four hundred faces come forward, like cows to a gate. Behind her back her hand goes down, quite flat. It means *stay*. It has been meaning it, to people in that box, since 1958.',
      'hold up book|show her page|show her script|pass her book|give her script|hold up script|show line|throw book|throw book at her|throw script at her':
        'You hold up the book, with your finger on the place. She has not got her glasses. She has never had glasses; it is in her contract. “What *dear* little print,” says Vivian.',
      'smile|smile at her|nod|give thumbs up|wink|wave|wave at her|thumbs up|nod at her|lean out and wave|stare at her|look at her|look up at her|look into her eyes|stare back at her|just stare back':
        'You do it. She does it back. It is the sort that people keep the ticket for. There isn’t a line in it anywhere.',
      'my liege|forsooth|thou art|my lady|my lord|improvise|pretend part of play|i’m your servant|make something up|play along':
        '“Thou knowest me, my liege,” you say. You have no idea what that is from. Nor has she. “I know thy *draught*,” says Vivian, looking down into it.',
      'cough|fake cough|sneeze|clear my throat|cough loudly':
        'You cough, to fill it. That is a mistake. There are four hundred people out there who have each been holding one of their own.',
      'panic|oh no|shit|oh god|oh crap|fuck|oh shit|freak out|omg|my god|she’s forgotten|she’s forgotten it|she forgot|she forgot her line|this can’t be happening|she’s lost it|she lost it':
        'You turn over two pages at once. You turn them back. It is the same line that it was, it is four words long, and you have just wiped one of them off with your thumb.',
      'tell her she’s on stage':
        '“You’re Vivian Marlowe,” you breathe. She bends her head, as one does for a compliment. “So they *tell* me,” says Vivian. It gets a round.',
      'clap|start clapping|applaud|start applause|cheer':
        'You clap, twice. It catches, as it does, and goes up through the house like a match. She bows. When she comes up out of it she is looking about her for what she had in her hand.',
      'wait|count seconds|say nothing|give her moment|hold my breath|stay quiet|do nothing':
        'You count. At eleven a lady in the stalls has stopped fanning herself. At fourteen Vivian puts her weight on the other foot. People will write *letters* about that foot.',
      'i’m here|it’s ok|it’s alright vivian|you’re safe|i’ve got you|it’s ok vivian|don’t worry|i’m with you|it’s alright|you’re ok|it’s okay|you’re okay|just breathe|just breathe vivian|breathe|breathe vivian|you’re doing great|tell her she’s doing great|doing great|keep calm|stay calm|it’s all fine':
        '“I’m here,” you breathe. Her shoulders come down by half an inch. From the gallery it looks like *majesty*.',
      'my name is|i’m your prompter|introduce myself|i’m prompter|hi i’m|hello vivian|hello|hi|hey|hey viv|viv':
        'You tell her who you are. You do it in the voice in which you do everything, and four hundred people don’t hear it. “And do you come here *often*?” says Vivian.',
      'laugh|laugh nervously|giggle|nervous laugh':
        'You laugh. It is only nerves. But it comes up out of the floor, in a storm, all by itself; and a critic writes down *Chilling*.',
      'tap floor|knock on floor|tap on stage|bang on stage|stamp|bang floor|knock on wood':
        'You knock, three times, on the underside of the stage. “*Come*,” says Vivian, to the floor. She moves her hem out of the way.',
      'fake faint|faint|fall over|pretend to faint|collapse|shout fire|pull fire alarm|fire alarm':
        'You think about it. You have actually let go of the book. Then June’s voice says in your ear, “*Don’t*. I had that idea in March.”',
      'you’re lear|you’re king lear|you’re king|king lear|you are king|it’s king lear':
        '“A *king*,” says Vivian. She looks down at her sleeves, and seems to find that it’s borne out. “And is it always this *wet*?”',
      'cry|i’m crying|tear up|burst into tears|start crying':
        'A drop goes on the page, on the word *rage*. From now on it will always say *rag*. “Oh, don’t,” says Vivian, to the floor. “It’s only *weather*.”',
      'tell her line’s next word|just say crack|next word|give her first word|first word is blow|first letter|b for blow|clue|give her clue|give hint|give her hint|hint':
        'You give her the first letter. “*B*,” says Vivian Marlowe, to four hundred people, with such grief that a man in the circle takes off his glasses.',
      'biggest fan|i’m your biggest fan|huge fan|i love your work|i’m big fan|admire you|love your acting|we love you|we love you vivian':
        '“How *sweet*,” says Vivian Marlowe. She pats herself for a pen. King Lear, on the heath, in the storm, has asked four hundred people for a pen. Several are found.',
      'shut my eyes|close my eyes|can’t watch|can’t look|look away|hide my face|cover my eyes|hide|duck down|hide in box':
        'You shut your eyes. It makes no difference, down there. You can hear her skirt move, very slightly, from one side to the other, like a person looking for a *rail*.',
      'she needs help|someone help her|help her|get her off stage|get her off|someone help|save her|rescue her|she needs doctor|call ambulance':
        '“Is there somebody in *trouble*?” says Vivian, with such concern that a doctor in row D stands up. He looks at her, and sits down. “My God,” he tells his wife. “She’s *good*.”',
      'bless her|oh bless her|poor vivian|poor thing|poor woman|feel sorry for her|this is heartbreaking|so sad|my heart breaks|that’s so sad':
        'A lady in the front row has her hand on her heart. She catches your eye, down there. “*Wonderful*,” she mouths. You’re the only person in the theatre who knows that you’ve both got the same face on.',
      'we met every night|we have every night for years|every night for years|we meet every night|i’ve known you for years|we share biscuits|known you for years':
        '“Every *night*?” says Vivian. She looks round, to see whether King Lear was meant to know. The man who does the lightning has his hand over his mouth.',
      'third wedding|met at your third wedding|we met at your wedding|i was at your wedding|we met at party|we met in paris':
        '“Which one was *he*?” says Vivian. She puts out a hand, at about the height of a short husband. In the circle somebody says, quite aloud, “*Bernard*.”',
      'dark with words|i’m one in dark with words|i’m one with words|i have your words|i’ve got your words|i’m voice in dark':
        '“Are they *heavy*?” says Vivian. You say that there are only four of them, just now. She goes down, crown and all, on one knee, and holds out her skirt, to have them thrown up.',
      'king lear|mouth king lear|mouth king|mouth to her king lear|tell her lear|whisper lear':
        'She watches your lips. “*Ginger beer*,” says Vivian Marlowe, in a voice to bring a fleet out. From the gods it sounds like *grief*.',
      'blow winds|blow winds and crack your cheeks|blow winds go on|blow winds vivian|whisper blow winds|sing blow winds':
        '“*Blow*,” says Vivian, after you, to see what it tastes of. She gives it to the left side of the house, and then to the right. They both keep it. There’s nothing *behind* it, yet.',
      'drop script|drop book|drop script on floor|make bang|drop script so there’s bang|drop something loud|make noise':
        'It goes off like a pistol. “*Missed*,” says Vivian Marlowe, quite kindly, to the storm. An usherette is helped out.',
      'cough line|cough blow winds|cough words|sneeze line|disguise line as cough|fake sneeze':
        '“*Blow-hinds*,” you cough. Eleven people in the stalls feel for a lozenge, and a good two of them *throw* theirs.',
      'i’m right here|it’s all right i’m here|right here|i’m down here|i’m just here':
        '“So you *are*,” says Vivian. She has stopped looking for whatever it was. She stands there, and looks at where you are, as one looks at a fire in somebody else’s house.',
      'don’t be sorry|no need to be sorry|don’t apologise|nothing to be sorry for|you don’t have to be sorry':
        '“But I’m so *good* at it,” says Vivian. She does it again, from the hip, with both arms. There is a sob from row M, and a small round of applause for the sob.',
      'always wanted to meet you|i’ve always wanted to':
        '“Then come round *afterwards*,” says Vivian, to the floor, “and bring a friend.” Four hundred people look at their watches, and at their friends.',
      'best acting in show|this is best acting|it’s not acting|not acting|best acting and it’s not acting|she’s not acting':
        '“*Ssh*,” says a lady, over your head. She has bent down to find out where it came from. “Some of us,” she says, into the dark, “are trying to be *harrowed*.”',
    },
    pause: {
      'what she was like at breakfast|ask how she was at breakfast|ask what she was like at breakfast':
        '“She buttered my *toast*,” says Cassius. He waits, to see whether that’s all right. “I’m fifty-one,” says Cassius. “She’d cut it into soldiers.”',
      'hug cassius|hug him|put arm round cassius|give cassius hug|hold cassius|pat his shoulder|pat cassius|put my arm around him|arm around cassius|put my arm round cassius':
        'You put your arms round Cassius. There isn’t much that he can do about it. He holds out a glass on either side, quite level, like a man on a wire.',
      'sit down cassius|get some rest|go home cassius|eat something cassius|you look tired|you look awful|get some sleep|have shave|get sleep|go to bed|go get sleep|you look knackered|knackered|you look exhausted':
        '“I sat down on *Sunday*,” says Cassius. He says it as other people say that they have seen Rome.',
      'change subject|good house tonight|full house|nice weather|good crowd|great crowd|talk about something else|change topic':
        'You say that it’s a good house. “*Four hundred*,” says Cassius. “I counted them twice. I counted the coat.” He is smiling. The question is still all over his face.',
      'have to go|need toilet|avoid question|walk away|excuse myself|run away|leave|go back to box|make excuse|sneak off|walk off|go away|leave him|need air|i need some air|get some air|need fresh air':
        'You say that you have left the torch on. “Of *course*,” says Cassius. He comes with you, and holds the door open with one foot, so as not to be in the way. His eyebrows are still asking.',
      'look at june|ask june|june help|let june answer|june|glance at june':
        'You look at June. June is reading the fire notice. She has read it every night for six years.',
      'i don’t know|no idea|no comment|not sure|can’t say|couldn’t tell you|can’t tell you|shrug|shrug at him|rather not say|can’t talk about it|i can’t talk about it|rather not talk about it|not my place':
        '“No, no,” says Cassius. “Quite right. It’s a *trade secret*.” He taps the side of his nose, and gets some of it in his eye.',
      'maybe|perhaps|could be|sort of|possibly|kind of|it’s complicated|complicated':
        '“*Maybe*,” says Cassius. He turns it round, to look at the back. There seems to be a bit of yes on it.',
      'listen at door|ear to door|knock on door|knock on her door|open door|check on vivian|see vivian|talk to vivian|go see vivian':
        'You put your ear to the pass door. She has got to the second verse, and is being both of them. Where the word should be there is a little breath, and it scans.',
      'give handkerchief|give tissue|wipe his eyes|give cassius tissue|dry his eyes|offer tissue':
        'You hold out a tissue. He looks at it, and at the two glasses. In the end you do it for him, first the one eye, and then the other.',
      'be actor cassius|you’d be good actor|go on stage':
        'Cassius goes as red as the curtain. “There was a *nativity*,” he says, and drinks out of both glasses.',
      'she loves you|your mum loves you|she’s proud of you|your mother loves you|she’s proud|she adores you|adores you':
        '“She called me *darling*,” says Cassius, “at breakfast.” His face goes through something. “She called the *egg* darling,” he says.',
      'she’s tired|she needs rest|just tired|needs break|give her night off|cancel tomorrow|overworked|needs holiday|long day|getting old|she’s getting old':
        '“There are two on *Thursday*,” says Cassius. He looks at Thursday, on the wall, as one looks at a stair that somebody has taken away.',
      'audience loved it|standing ovation|critics loved it|great show|great performance|they liked it|she was incredible|she was amazing|she was brilliant|incredible|amazing|she was wonderful|beautiful performance|it was beautiful|wonderful performance|beautiful|what night|what a night|gave me chills|it gave me chills|it was magic|magic':
        '“There was a man on his *feet*,” says Cassius. “In the circle. He may have been going. But he was doing it so *slowly*.”',
      'cheers|clink glasses|toast vivian|raise glass|make toast|cheers cassius|celebrate|let’s celebrate':
        'You clink. It makes the sound that props make. “*Mother*,” says Cassius, and has to look up at a pipe for a while.',
      'we need to talk|sit down first|can we talk|talk later|tell you later|not now|later|let’s talk tomorrow|need to tell you something|have to tell you something|talk in morning':
        '“After the *run*,” says Cassius at once. It comes out of him like change out of a machine. “Unless it’s good,” he says.',
      'touch arm|hand on his arm|put hand on arm|squeeze arm|hand on shoulder|put my hand on shoulder|hold cassius’s hand|take his hand':
        'You put a hand on his sleeve. It jingles. He has the takings from the ice cream in there. It is all that he likes to have on him.',
      'cry|i’m crying|burst into tears|start crying|tear up':
        '“*There*,” says Cassius. “You felt it too.” He would give you a hand, if he had one free.',
      'see doctor|take her to doctor|get doctor|call doctor|she should see doctor|hospital':
        '“She *had* a doctor,” says Cassius. “In the second row. He sent his card round.” He finds it. It says *Again!*, with the date of the matinée.',
      'not really|no|it wasn’t|don’t think so|afraid not|no it wasn’t':
        '“*No*,” says Cassius. He says it with a different face, to see how she would do it. Then he has to hold on to the wall.',
      'don’t worry|don’t worry cassius|she’s not well|not well|i’m worried|i’m worried about her|worried about her':
        '“One does *worry*,” says Cassius. He looks into the left glass, and then into the right. “I thought that it was the roof that I was worrying about.”',
      'nudge june|poke june|pull june aside|grab june|talk to june|whisper to june|word with june':
        '“Don’t,” says June, without moving her mouth. “I’ve a *scene change*.” There is no scene. It is the interval.',
      'offer sandwich|give cassius sandwich|want sandwich|offer food|give cassius food|get cassius tea|make cassius tea|offer tea':
        '“I *had* something,” says Cassius. He shows you the wrapper. He has been adding up on it.',
      'she’s genius|always been genius|she’s always been genius|she’s legend|she’s best|nobody like her|living legend':
        '“*Yes*,” says Cassius. “So one wouldn’t be able to *tell*.” He looks quite startled, like somebody whose own pocket has rung.',
      'you’re good son|good son|you’re good man cassius|you’re sweet|she’s lucky to have you|you’re doing great|you take good care of her':
        '“I’m the *manager*,” says Cassius. He thinks about it. “She calls me that, too,” he says. “Lately. She says, *ask the manager*.”',
      'sit on stairs|sit down|sit on steps|sit on floor|take seat|sit beside cassius':
        'You sit down on the stairs. He sits two below you. It’s where he sat as a boy, to *hear*. He hands up your glass, and can’t find anywhere for his feet.',
      'smile|smile at him|grin|smile at cassius|nod and smile|beam':
        'You smile. “It *was*!” says Cassius. You haven’t said anything.',
      'sorry|i’m sorry|i’m so sorry|sorry cassius|apologise|i’m sorry cassius':
        '“No, *I’m* sorry,” says Cassius at once. It’s what he says when he’s trodden on.',
      'take both glasses|take glasses off him|take both glasses off him|take his drink|take glass from him|put glasses down':
        'You take them. His hands stay up, each round its own piece of air. “One *gets* used to it,” says Cassius.',
      'drink mine in one go|down it|down both drinks|drink both|drink both glasses|drink it in one|i down both drinks|neck it':
        'It is cold tea. “It’s very *good* of you,” says Cassius. “People generally leave some, for the plant.”',
      'go past him|go straight past him|go to her dressing room|past him to dressing room|push past cassius|go upstairs to her':
        'He comes up behind you, one stair at a time, with the glasses. Through the door she is telling somebody about *Hove*. There’s nobody in there. You both go down again, on the outsides of your feet.',
      'you know it wasn’t|you know it wasn’t on purpose|deep down you know|you know already|you do know|he knows':
        '“I know the *roof*,” says Cassius. “I know what’s in the till. I know all of *Lear*; I could go on tonight.” He looks at the thing that’s left, and it’s quite a small one. “Don’t let’s,” he says.',
      'she was extraordinary|extraordinary|she was extraordinary that’s true|that’s true anyway|she was great anyway':
        '“You *see*?” says Cassius. He lifts up both the glasses to her, at the ceiling, where there’s a stain that has her nose.',
      'needs doctor not champagne|she needs doctor|doctor not champagne|she needs doctor not drink|needs help not champagne':
        '“It isn’t *champagne*,” says Cassius, very low, as though that were the part that one could put right.',
      'she’s still her|still her|just some nights less|she’s still herself|she’s still your mum|some nights less':
        '“*Less*,” says Cassius. He gets out a pencil, from sheer habit, and looks for what it’s to be taken from.',
      'can’t lie to you|i can’t lie to you|i can’t lie|i don’t want to lie|can’t lie you’re crying|i hate lying to you':
        '“Nor can *she*,” says Cassius. “It’s why she has to have it written down for her.” He would like to be told that it was a joke; and then he sees that it’s only true.',
      'forgot line not her|i forgot line not her|it was my fault|i forgot to prompt|tell him i forgot line|my mistake|i gave her wrong line':
        '“*You* did?” says Cassius. He’s so happy that he puts both glasses down, to shake your hand. Then he remembers who was speaking at the time. He picks them up again.',
      'crying at money|only one crying at money|you’re only crying about money|think about money':
        '“It was four hundred and *one*,” says Cassius. “There was me.” He has bought a ticket. He buys one every night. It helps with the figures.',
      'to have we met|clink his glass to have we met|toast to have we met|drink to have we met|raise glass to have we met':
        '“*Have we met!*” says Cassius, and drinks to it. You see him taste it, on the way down. “She did look,” he says, “rather *near* where I was standing.”',
      'you’re cute|you’re cute in denial|cute when you’re in denial|in denial|you’re in denial|denial':
        '“I’m in the *black*,” says Cassius. “Nearly.” He has gone pink up to the parting. It must be some time since anybody told him what he was in.',
      'send him for more champagne|go get more champagne|get more drinks|more champagne|fetch another bottle|send cassius for drinks|get another round':
        '“*More?*” says Cassius. He looks at the kettle, and at June, and goes off on his toes. You hear him warming the pot, so as to do the thing properly.',
      'roof leaks on purpose|roof leaks on purpose too|sure and roof leaks on purpose|sarcasm|yeah right|pull other one':
        '“There’s a *bucket* for the roof,” says Cassius. He thinks about what he has said. He seems to be wondering what one would put under her.',
      'how were takings|change subject how were takings|how was bar|good takings tonight|how much did we take':
        '“Eleven pounds up on *Thursday*,” says Cassius. It has got him as far as the shoulders. It doesn’t get as high as his eyes.',
    },
    fool: {
      'count bells|how many bells': 'Seven, and one of them has no clapper. “That’s for the *sad* bits,” says Vivian.',
      'i’ll do it|i’d love to|count me in|i’m honoured|ok i’ll do it|yes i’ll do it|be your fool|i’ll be your fool|be your fool any day|i accept|yes|sure|ok let’s do it|deal|honoured|i’m honoured vivian|ok boss|ready|i’m ready':
        '“Then stand up *straight*,” says Vivian. “He only ever bends when it’s true.”',
      'no way|i refuse|not doing it|no i won’t|i won’t do it|no thanks|absolutely not|no|no chance|hell no|never|stay in my box|rather stay in box|i prefer box':
        '“That’s his first *line*,” says Vivian. She is delighted. She turns you round, to do the other side.',
      'sing jingle bells|jingle bells|sing':
        'You do *Jingle Bells*, with your head. Vivian has to hold on to you. “*Keep* it,” she says, when she can. “Third act. They’ll be dying for it.”',
      'tell joke|try joke|say something funny|make her laugh|fool joke|knock knock|be funny':
        'You try one on her. “*Sadder*,” says Vivian. You try it sadder. It is a good deal funnier, and has stopped being about a chicken.',
      'juggle|do trick|juggle pins|juggle bells|do juggling':
        'You juggle three reels of cotton. Two stay up. “That’s the *moral*,” says Vivian, watching the other go under the wardrobe.',
      'ouch|ow|pricked me|be careful pin|mind pin|careful with pins|that hurts':
        '“*Did* I?” says Vivian. She looks at the pin. For a moment she doesn’t know what it’s for. You jingle, and it comes back to her.',
      'hold pins|help with pins|pass pins|thread needle|help her sew|pin bells|hold bells|help her':
        'You hold the pins. She puts her hand out for them, one after another, without looking. There is nothing the matter with her *hands*.',
      'i look ridiculous|i look stupid|look at myself|look in mirror|feel like idiot|idiot|look like idiot|look like clown|silly|this is ridiculous|this is stupid|look like muppet|look like fool':
        'You look like an accident in a toyshop. Behind you in the glass Vivian is looking as well. “*There* he is,” she says.',
      'practise|rehearse|try scene|run lines|let’s practise|try it out|let’s rehearse|let’s run it|run it once|run through it':
        'She sits down on the laundry basket, and it is a throne. You tell her who she is, in rhyme. She boxes your ears, quite lightly, on the beat.',
      'nuncle|your majesty|my king|kneel|kneel to her|bow to her|hello king|bow low|bow|bow with flourish':
        '“*Boy*,” says Vivian at once. She has never in her life missed a cue that came from below.',
      'clever idea|you’re genius|great idea|brilliant idea|brilliant plan|good idea|that’s clever|that’s genius|clever|that’s brilliant|brilliant|genius|it’s brilliant|you’re genius vivian':
        '“I’ve been clever since *breakfast*,” says Vivian. “I wrote it down.” She turns her arm over. It says FOOL, and there is an arrow.',
      'tell june|ask june|june knows|show june':
        'June puts her head in, sees the cap, and takes it out again. Then there is the sound of a person in a corridor writing *BELLS* a great many times on a cue sheet.',
      'tell cassius|ask cassius|cassius won’t like it|what about cassius':
        '“He’ll want to know what it *costs*,” says Vivian. “Say that you’re doing it for the hat.”',
      'my own shoes|keep my trainers|keep my shoes|wear my shoes|pointy shoes|silly shoes':
        '“His *own*,” says Vivian, looking at your feet. “Always. Everybody else in it was dressed by somebody. He came in what he had on.”',
      'what if they laugh|they’ll laugh at me|people will laugh|everyone will see me|four hundred people|i’m shy':
        '“They’ll look at *me*, darling,” says Vivian. It isn’t vanity. It is the kindest thing that she has.',
      'shake my head|jingle|jingle about|shake bells|jump up and down|ring bells':
        'You shake your head. Out in the corridor something is dropped. “*That’s* how he comes in,” says Vivian. “One hears the joke, and then one sees who it’s on.”',
      'i’ll be next to you|right next to you|stay with you|i won’t leave you|i’ve got you|be right beside you|look after you|look after me|i’m with you|we’ll do it together|we’re team':
        '“That’s the *part*,” says Vivian. She has stopped with a pin in the air. “There’s a whole page of jokes in front of it, so that nobody will see.”',
      'twirl|twirl around|spin round|dance|dance about|do silly dance|do jig|cartwheel|somersault|hop about|skip about|leap about':
        'You go round, once, on your toes. The bells come after you, a little late, like relations. “*That*,” says Vivian, “is the plot.”',
      'pull face|pull funny face|funny voice|put on funny voice|silly voice|trip over|fall over|slip on banana':
        'Vivian watches it gravely to the end. “He never *tries*, darling,” she says. “He’s the only one in it who isn’t trying to be funny.”',
      'not actor|i’m not actor|can’t act|i can’t act|terrible at this|i’ll be terrible|going to be terrible|i’ll be terrible at this|never acted before|i’m prompter not actor|going to be terrible at this':
        '“*Good*,” says Vivian. “There are nine of them in it already. They all want to be looked at while they’re listening.”',
      'do anything for you|i’d do anything for you|anything for you|i’ll do it for you|only for you|because i love you|follow you anywhere|i’d follow you anywhere':
        'She has stopped pinning. “That’s the *other* part,” says Vivian. “Cordelia. She’s no good to me, darling. She goes to France.”',
      'put cap on|put cap on and shake it|put on cap|wear cap|try on cap|shake cap|put on fool’s hat':
        'You put it on, and shake your head, and go on hearing it for some time after you’ve stopped. “*There*,” says Vivian. “Now I’ll never be able to lose you.”',
      'take cap off|take it off|take cap off i’m scared|remove cap|too scared|i can’t wear this|take off hat':
        'You take it off. It jingles in your hand, very low, like a cat that has been put out. “He took it off, *too*,” says Vivian, “once. It’s the scene that they always cut.”',
      'write lines on my sleeve|write her lines on my sleeve|write lines inside cap|write her first lines on my sleeve|write lines in cap|write it on my arm|sew act three into motley|sew lines into costume':
        'It all goes in, as far as the storm. She pats you, here and there, and reads what she can reach. “I’ve got you by *heart*,” says Vivian. She’s never so happy as when it has a double meaning.',
      'everyone looks at one with bells|everyone looks at fool|people will look at bells|bells will make them look|everybody will look at me':
        '“They *hear* you, darling,” says Vivian. “And then they look to see how he’s taking it.” She turns up her face, to show you. It’s taking it extremely well.',
      'not burden|you’re not burden viv|you’re not burden|you know you’re not burden|never burden|you’re no trouble|don’t feel bad':
        '“I’m *eleven stone*,” says Vivian, “in the velvet. It took two Kents.” She has hold of your sleeve. She gives it a small shake, like somebody trying a rope.',
      'i’m natural|i was born for this|i’m natural at this|born to do this|i’m good at this|nailed it':
        '“That’s what the *last* one said,” says Vivian. She holds your chin, and looks at you from the left, and then from the right. “He’s a dentist,” she says.',
      'ring bell once for yes|once for yes twice for go on|bell code|one ring for yes|secret signal|make signals|work out code':
        '“And three for the *bar*,” says Vivian. You practise it. By the end of the afternoon you can tell her who her daughters are, and which of them to watch, with one ear.',
      'nobody looks at fool story of my life|story of my life|nobody looks at me either|used to that|nobody ever looks at me|i’m used to it':
        '“*I* do,” says Vivian. “Every night. Four feet down, and a little to the left.” It has come out quite plainly, as things do with her when nobody has asked for them.',
      'pin it lower|stabbed my ear|pin it bit lower|you stabbed my ear|you got my ear|mind my ear':
        '“It’s *only* an ear,” says Vivian. She moves the pin. She looks at the ear for a moment, and then she says a line to it, very softly, to see whether it works.',
      'break lamp|knock over lamp|smash lamp|break something|knock something over':
        'It was the lamp out of *Gaslight*. It has been broken in every performance since 1951. “*Early*,” says Vivian, listening to the bits.',
      'put cap on her|put my cap on vivian|take crown|swap hats|put my cap on her and take crown|try on crown|wear crown|swap crown and cap':
        'You have the crown, and she has the bells. She looks at you with her head on one side, and all the rest of it follows. “*Poor* old man,” says Vivian. “Does he know?”',
      'speaking part|it’s speaking part|my mum will be thrilled|mum will be proud|tell my mum|my big break':
        '“*Bring* her,” says Vivian. “I’ll look at her once, in the second act. They go home and have it framed.”',
      'handsome fool|should have asked for handsome fool|could have asked for handsome fool|prettier fool|someone better looking|get proper actor':
        '“We *had* one,” says Vivian. “He kept finding his light. It’s no good to me, darling, if he’s got it. I want somebody who knows where *mine* is.”',
      'you know don’t you|you know you’re ill|you know what’s happening|you know you’re forgetting|you know don’t you vivian':
        'Vivian has stopped, with the pin in the air. “I know *that* I’ve lost it, darling,” she says. “I only don’t know what it was.”',
    },
    juliet: {
      'she’s lost|she is lost|she’s confused':
        '“No,” says June, in your ear. “She knows just where she is. It’s only that the rest of us aren’t *there*.”',
      'kneel|one knee|get on my knees|go down on knee|kneel before her|get down on knee|down on one knee|get on one knee|kneel at her feet|kneel down':
        'You go down on one knee. A bell comes off. It rolls the whole way to the front of the stage, and four hundred people watch to see whether it will go over.',
      'climb balcony|climb up|climb up to her|climb throne|climb to her window|climb up next to her|reach up to her|reach up':
        'You climb. It is two steps, and some moss. You get as far as her elbow, and she looks over it at you as if it were a long way down.',
      'freeze|panic|say nothing|stand there|i’ve forgotten|forget my line|go blank|my mind goes blank|don’t know what to say|don’t know what to do|wait|speechless|i’m speechless|stunned|don’t know this scene|let her finish|not again|oh no|hold my breath|stay in character':
        'You have nothing. It is very quiet. She waits for you. She does it as you have always waited for her: with her eyes, and all the time in the world.',
      'look at june|signal june|june help|ask june|june lights|wave at june|nod to june|june':
        'You look at June. She has one finger on the storm, and one on the moon. She is looking at *you*.',
      'give flower|give rose|offer flower|pick flower|give her weed|give her rose|throw rose|pluck flower|pick flower from crown|flower from her crown':
        'You take a weed out of her crown, and give it to her. She smells it. Up in the circle somebody says *oh*, and nobody says *ssh*.',
      'take off cap|take off my hat|take off bells|remove cap|take hat off|remove bells':
        'You take off the cap. Under it there is only you, with flat hair, on a heath. She looks as if that had been the idea all along.',
      'tell audience|turn to audience|talk to audience|wink at audience|explain to audience|address audience|look at audience|turn to crowd|look at crowd|bow to audience|bow':
        'You turn to the house. “My lady is from home,” you tell them. Four hundred people nod. They have most of them had somebody who was.',
      'whisper her name|are you ok vivian|say her name|vivian|vivian come back|psst|psst vivian|viv':
        '“*Vivian*,” you breathe. “Hush,” she breathes back, and looks over her shoulder. “Is that the *nurse*?”',
      'be nurse|play nurse|i’m nurse|be mercutio|be tybalt|be her father|nurse':
        'You do the Nurse. It is the only part that you can call to mind. Vivian gives you a look, for coming in just *then*, that gets a laugh from everybody who was ever fourteen.',
      'sing|hum|hum softly|play lute|sing to her|serenade|hum lullaby|sing softly':
        'You hum something, under the wind. One of the men who do the thunder takes it up, quite softly, on the tin.',
      'sit at her feet|sit down|sit by her|hold her|hug her|put arm round her|sit beside her|stay with her':
        'You sit down where you always sit. She moves her skirt over, to make room, as a girl does for a friend who has got up in the night.',
      'dance with her|dance|ask her to dance|waltz':
        'You hold out your arms. There is no dance in it anywhere. The storm gives you a bar and a half. You go round once, and she weighs *nothing*.',
      'cry|tear up|i’m crying|tears|cry real tears|real tears':
        'It has got as far as your chin. A hand comes down, with all of the king’s rings on it, and takes it off with one knuckle. “*So soon*,” says Vivian.',
      'smile|smile at her|look into her eyes|look at her|gaze at her|hold her gaze|hold gaze':
        'You look up at her. She has forgotten her son, and the war, and the price of coal. What’s left is looking at you as if you might have brought a *ladder*.',
      'hold vivian’s hand|take vivian’s hand|touch vivian’s hand|squeeze vivian’s hand':
        'You take the hand that she is holding out over the rail. It is trembling. It did that at fourteen, too; she has told you how she worked on it.',
      'clap|applaud|cheer':
        'You clap. Nobody else does. It would be like clapping in somebody’s *kitchen*. She looks down, to see what bird that was.',
      'faint|pretend to faint|fall down|play dead|drink poison|die|stab myself|take poison':
        'You fall down. It is rather early for it. “*Already?*” says Vivian, with such disappointment that it stops the thunder.',
      'signal thunder men|more thunder|stop thunder|signal to thunder men|tell thunder men|thunder|stop storm|make thunder':
        'You make a sign to the men with the thunder. They look at it, and at each other. One of them, very gently, folds the *tin*.',
      'hold out my hand|reach out my hand|offer vivian my hand':
        'You hold up your hand. She leans down for it. There’s about a foot between the two. Four hundred people have seen that foot in other theatres, and have never once thought that it would be *crossed*.',
      'kiss her|kiss juliet|kiss vivian|kiss|kiss her lips|lean in to kiss her|kiss her cheek|kiss her forehead':
        'You kiss her on the forehead, under the weeds. Four hundred people put down their ice cream.',
      'recite sonnet|recite sonnets|shall i compare thee|recite poem|recite poetry|start reciting|sonnet|quote sonnet|parting is such sweet sorrow|sweet sorrow':
        '“*Shall I compare thee*—” you say. It’s out of quite another book. She shuts her eyes, and lets you.',
      'wipe tear|wipe tear off her cheek|wipe her tears|wipe her cheek|dry her eyes|stroke her cheek|touch her cheek':
        'You put up your thumb, and take it off her. It’s warm, and there’s glitter in it. “*O, that I were*—” says the whole of the front row, without a sound.',
      'take thee at thy word|i take thee at thy word|by yonder moon|swear by moon|with love’s light wings':
        '“*Who taught you that?*” says her face. You had it from her. She said it over your head for six weeks, in the spring that you came; it was the only heating that there was.',
      'thinking of girl i knew|nuncle thou art thinking of girl i knew|girl i knew|i knew girl like you|there was girl once':
        '“And was she *fair*?” says Vivian. “She’s seventy-two, nuncle,” you say. The laugh goes up to the roof, and stays there; and down comes some of the roof.',
      'oh vivian|oh viv|oh my dear|oh sweetheart|bless her heart':
        'She has heard it. She doesn’t know whose name that is. But she looks round for the woman, as one does when somebody has been spoken to so kindly, to see her face.',
      'i’ll come to you|stay there i’ll come to you|i’m coming up|stay there darling|i’m coming juliet':
        'You come to her, bells and all, with a great deal of care. It’s four feet. She watches you the whole way, as though there’d been a *wall*.',
      'king remembers being young|king remembers|tell them king’s gone courting|king’s gone courting|tell audience king’s gone courting|king is in love|he remembers his youth':
        '“The king,” you tell them, “is sixteen today.” They had been holding that breath for some time. It all comes out together, and the candles on the set lean over.',
      'storm heath daughters|whisper storm heath daughters|whisper storm|whisper heath|whisper daughters|remind her of daughters':
        '“*Daughters?*” breathes Vivian, very much shocked. “I’m not even *kissed*.”',
      'june give us moonlight|give us moonlight|moonlight please|june moonlight|lights make it moon|blue light june|make moon':
        'One after another the storm’s lamps go out. There’s a click, and a hum that hasn’t been heard since her eleventh Juliet, and up comes a *moon*. June has had it warm since the second line.',
      'let her finish|let her finish speech|let her speak|listen to whole speech|let her do whole speech':
        'You let her. It’s forty lines. She doesn’t drop one. Not an *and*, not an *O*. At the back of the gods a man who came in out of the rain has taken off his hat.',
      'stick as rose|use my stick as rose|use fool’s stick as rose|fool’s stick|give her my stick|use bauble':
        'You hold it up to her. It has a small wooden head on it, with ears, and that grins. She puts it to her face, and breathes in. “It *does*,” says Vivian, “by any other name.”',
      'you were juliet|hell of juliet|you were hell of juliet|best juliet ever|you were great juliet|great juliet|what juliet you were':
        '“*Were?*” says Vivian. There’s a draught from it, in the stalls.',
      'yonder window breaks|what light through yonder window breaks|what light through yonder window|it’s fire exit|yonder window is fire exit|it’s east':
        '“It is the *fire exit*,” you say, “and Juliet is the one who’s letting in the cold.” A boy on a school trip laughs so hard that he has to go out through it.',
      'look at cassius|look at cassius in wings|is cassius crying|cassius in wings|check on cassius|nod to cassius':
        'He’s holding on to a rope. He was four when he saw her do this, from just there. His mouth is doing Romeo. It has *all* the words.',
    },
    buyer: {
      'you’re going to save it|you want to save it|you will save it':
        '“I’m a *businessman*,” says the buyer. He has written *£* on his programme, and underlined it; and next to that he has drawn a crocodile.',
      'read his papers|what did he write|look at his papers|his notes|write down':
        'He has drawn the stage, to scale, with a running machine on it. He has crossed out the *running machine*.',
      'count holes|holes in roof|how many holes': 'Eleven, and a pigeon. The pigeon’s older than the *holes*.',
      'please save theatre|mend roof then|you could pay|invest|sponsor|help us|buy it and keep it|please help|you fix it|save it|you should save it|pay for roof|buy theatre|buy theatre and keep it|you should buy theatre|keep it|keep theatre open|save this place|you could save this place':
        '“I’m a *businessman*,” says the buyer. He finds that he has something in his hand. It is a programme. He has bought eleven.',
      'hug buyer|pat his back|pat buyer|arm round him|comfort buyer|comfort him|hug him|hold his hand|there there|pat shoulder|pat his shoulder|pat buyer shoulder|hug guy|hug man|ok to cry|it’s ok to cry|sit next to him|sit with him|pat him':
        'You put an arm round him. It is a very good coat, and it is wet all down the front. “She brought a *flask*,” says the buyer.',
      'believe in fairies|i believe in fairies|clap if you believe|clap|clap hands':
        'You clap your hands. The buyer does too, at once, as hard as he can. He looks round to see who else isn’t.',
      'introduce vivian|take him backstage|meet vivian|take him to vivian|bring vivian|call vivian':
        '“Not *now*,” says the buyer. He has got hold of a pillar. “What would I say? I’ve come about the *drains*.”',
      'take tape measure|hide tape measure|steal tape measure|grab tape|hold tape|help measure|measure stage|take tape':
        'You take the end of the tape, and walk across with it. It is thirty-one feet. “It was *bigger*,” says the buyer. He has you do it again.',
      'pull wire|make him fly|hook him up|put him on wire|try wire|let him fly|fly|go on wire|you can fly|fly him':
        'June looks at the wire, and then at the buyer, from the feet up. “It took the *crocodile*,” says June.',
      'don’t knock it down|no flats|please don’t|don’t build flats|don’t sell|not for sale|can’t have it|don’t do it|don’t sell cassius|don’t turn into flats|no more flats|don’t turn it into flats|don’t demolish it|don’t demolish':
        '“There’d have been a *plaque*,” says the buyer. He hears himself. He puts his hat over his face.',
      'give ice cream|buy him ice cream|offer ice cream|give programme|offer popcorn|give him sweets|give him drink|offer tea|ice cream|get ice cream':
        'You bring him an ice cream. It is the kind with a little wooden spoon. That does it. He is off again.',
      'second half|go back to your seat|watch rest|stay for second half|interval’s over|sit down|enjoy show|see second act|watch second act|second act|stay and watch':
        'You say that there’s a second half. “Does it come out all *right*?” says the buyer. You think of how *Lear* comes out. “She’s very good in it,” you say.',
      'nudge cassius|cassius tell him|tell him cassius|cassius|say price|give him number|poke cassius|kick cassius':
        'You nudge Cassius. He opens his mouth. It is the only line that anybody has ever given him. June, behind the curtain, is *mouthing* it.',
      'not much|hardly anything|it’s cheap|say it’s cheap|not too much|cheap|couple of quid|tenner|fiver':
        '“Hardly anything,” you say. A piece of the ceiling, about the size of a hymn book, comes down in row K.',
      'lot of money|million|loads|fortune|very expensive|it’s expensive|hundred thousand|fifty thousand|more than you have|too much for us|fifty grand|50 grand|grand|cost fortune|it would cost fortune|name your price|forty thousand|it’s about forty thousand|about forty thousand|40 thousand|40k':
        '“As *much* as that,” says the buyer. He gets out his pen. There is a tooth mark on it. He looks from the pen to the wire, and back.',
      'my gran took me|i saw peter pan|love peter pan|my nan took me|my mum took me|i remember peter pan|my gran too|my gran brought me|my gran brought me here|nan brought me here':
        '“Did yours bring *egg*?” says the buyer. You say that she did. He takes hold of your sleeve.',
      'throw him out|kick him out|get out|how dare you|shout at buyer|push him|punch buyer|slap him|go away|leave us alone':
        '“That’s *fair*,” says the buyer. He gets as far as the stairs. Then the lights start to go down, and he sits where he is, like everybody’s gran taught them to.',
      'sing peter pan|do captain hook|be captain hook|never grow up|do crocodile|tick tock|second star to right|tinkerbell|be peter pan|to neverland|quote peter pan':
        'You do a bit of the crocodile. “*Tick*,” you say. From up in the royal box there is a pause, and a sniff. “*Tock*,” says the buyer.',
      'theatre is haunted|it’s haunted|tell him it’s haunted|there’s ghost|there are rats|it has woodworm|it’s cursed|put him off|curse on theatre|tell him it’s cursed':
        '“*Is* it?” says the buyer. He looks quickly along the row. “Would they have kept the *seats*?” he says. “Gran had G four.”',
      'give tissue|hand him tissue|give buyer tissue|offer tissue|give him hanky|hand buyer tissue|give hanky|lend him hankie|lend my hankie|hankie':
        'You give him a tissue. He does one eye. He folds it, and looks for somewhere to put it, and writes on the back of it *£?*, and does the other.',
      'join us|you could join us|offer him job|work here|offer buyer job|come work here|you could work here|be in play|want part':
        '“I can do a *dog*,” says the buyer. He hears who said it. “I did a dog,” he says. “At school. I was the back of *Nana*.”',
      'softie|what softie|he’s sweet|he’s nice really|big softie|aww|bless him|how sweet|sweet man':
        '“I’m *known* for it,” says the buyer. “For not being.” He holds out a card, to prove it. It has a bulldozer on it. Somebody has gone over the bulldozer, in biro, since the first act, and given it *wings*.',
      'free tickets|free tickets for life|season ticket|tickets for life|box for life|give him free ticket|your own seat|name seat after him|name seat after your gran':
        '“For *life*?” says the buyer. He looks up at the hole in the ceiling, and seems to be working out whose.',
      'show him trapdoor|trapdoor|show him backstage|show him ropes|show him props|show him stage|take him on stage|let him on stage|give him tour':
        'You show him where Captain Hook went down. He gets on his knees, and puts his head in. “It’s a *mattress*,” he says. It has been on his mind since he was six.',
      'smile|smile at him|grin|smile at buyer|wink|wink at buyer|beam':
        'You smile at him. “Don’t be *nice*,” says the buyer. “I’ll never get out.”',
      'cry|i’m crying|cry with him|start crying|i’m crying too|sob|tear up':
        'That makes two of you. The girl with the ices goes back for more napkins.',
      'sorry for your loss|i’m sorry|sorry|i’m so sorry|sorry about your gran|she must be proud|rest in peace|your gran would be proud|bless your gran':
        '“She’s *ninety-one*,” says the buyer. “She’s in Torquay.” This seems to make it a good deal worse.',
      'climb up and look at roof|look at roof|climb up to roof|go up to roof|check roof|inspect roof|look at hole':
        'You go up the iron ladder, and put your head out through the hole. There’s a gull. It has been in for most of the first act, and would like to know whether she gets him *back*.',
      'hand him bucket|give him bucket|bucket|hold bucket|it drips on row f|bucket for row f':
        'He holds it on his knees, under the drip. It’s just the right size for a hat. “Gran always said that it was the *sea*,” says the buyer. “That you could hear.” *Plink*, it says.',
      'she remembers peter pan|vivian remembers flying|i bet she remembers|she still talks about it|she remembers flying':
        '“Does she?” says the buyer. He wipes the seat next to him with his sleeve, as if somebody might be coming down to it. “I had a *blue* coat on,” he says. “You might just mention it.”',
      'your gran had good taste|gran had good taste|good taste|your gran sounds great|your gran sounds lovely|i like your gran':
        '“She had a cushion with *bulldogs* on,” says the buyer. “But she knew when to hold your hand. It was just before you’d want it.”',
      'allowed to be sad|don’t be angry|it’s allowed to be sad|you’re allowed to be sad|don’t be cross|don’t be embarrassed|no need to be angry':
        '“I’m not *sad*,” says the buyer, furiously. “I’m in *negotiations*.” A small girl, two rows down, passes him up her toffee.',
      'going to hate you|i was going to hate you|i wanted to hate you|tell him i was going to hate him|i hated you|thought you’d be horrible':
        '“People do,” says the buyer. “I’ve got a *man* who reads me the letters.” He blows his nose. “He does the voices,” he says. “He’s *wasted*, in drains.”',
      'measure him|i measure him|measure buyer|measure his head|measure his waist|use tape on him':
        'He stands up for it, and holds out his arms. He’s five foot nine, and forty-four round the chest. “I was three foot *two*,” says the buyer. “In that seat. Put down three foot two.”',
      'big tough buyer|aw big tough man|big tough man|not so tough now|tough guy':
        '“I’ve had a *mayor* out of his own car park,” says the buyer. He can’t get to the end of it. The ice-cream girl has stopped in front of him, and is singing him the dog’s song, under her breath.',
      'cry on my bells|cry on me|you can cry on my bells|cry on my shoulder|borrow my sleeve|lean on me':
        'He does. It sounds like a sleigh being sorry for somebody. Cassius turns away to the wall, and writes down on it *forty thousand*, quite small, in case he should forget his line.',
      'price plus bit for me|add bit for me|price plus bit for myself|add ten percent|commission|take cut|double it':
        '“Forty thousand,” you say, “and eleven pounds.” He wants to know what the eleven’s for. You say that it’s for the *cat*. “It’s the eleven,” the buyer tells Cassius, “that I *trust*.”',
      'pour him drink|pour him drink cassius|get him drink|don’t talk just pour|cassius pour him drink|offer buyer drink|give him whisky':
        'Cassius pours it, with a steady hand. The buyer gets it down, and holds the glass out in front of him, and looks at it. “That’s *tea*,” he says. It seems to be the last straw. “Gran’s was tea.”',
      'have your head|she’ll have your head|old woman will have your head|don’t call her old|she’ll kill you for calling her old|she’s not old':
        '“*She’d* want to,” says the buyer. He has gone quite white, and sits up straight. “Did it *carry*?” It did. From behind the curtain comes a voice like a red carpet, asking who is *old*.',
      'ask june for bill|bill|june has bill|june’s been keeping bill|show him bills|give him invoice|show him bill':
        'June has it in her back pocket. It’s nine feet long. It begins, *One slate*, and is in six different pens. The buyer reads it down to the floor. “She’s put in the *pens*,” he says.',
    },
    last: {
      'read last card|last card|card in corner':
        'It’s the one in the corner. *There is somebody under the stage*, it says. *You love them.* She has been back to that one so often that the edge has gone.',
      'you’re playing|you’re acting|you are pretending':
        '“I’m *always* playing, darling,” says Vivian. “It’s only that nobody’s told me what.”',
      'take her hand|hold her hands|hold vivian’s hand|kneel beside her|hold vivian|hug vivian|hug her|sit with her|squeeze her hand|kneel in front of her|kneel down in front of her|kneel down':
        'You kneel, with all your bells, and take both her hands. “You’re *frozen*,” says Vivian. “Is it your first time?”',
      'do lipstick|lipstick|put lipstick on her|help with make-up|do her make-up|give her lipstick':
        'You hold out the lipstick. Her hand knows all about it. She watches it in the glass, going round, as one watches somebody else’s clever dog.',
      'i don’t know|no idea|can’t answer that|can’t say|i’m not sure|don’t know what to say|doesn’t matter|it doesn’t matter|doesn’t matter who you are|can’t do this|i can’t do this':
        '“Then that’s *two* of us,” says Vivian. She moves up on the stool. There is just room in the mirror for both.',
      'cry|i’m crying|sob|tears|try not to cry|tear up|start crying|burst into tears':
        '“Not *yet*, darling,” says Vivian, and catches it on a powder puff. “You’ll want some for the end.”',
      'don’t go on|you don’t have to|cancel show|send them home|call it off|stay here|stop show|no show tonight|can’t go on|don’t have to do it|we can cancel|cancel|cancel it|don’t have to do this|we don’t have to do this|tell june to cancel':
        '“With all those people *sitting* there?” says Vivian. She doesn’t know who they are. But her feet have begun to feel about for her shoes.',
      'sing|hum|sing to her|sing her song|hum tune':
        'You hum the one that she sings. She goes along with you to the place where the word is missing, and looks at you. “*Moon*,” you sing. “Well, of *course* it is,” says Vivian.',
      'bring soup|give her water|give her tea|bring her tea|glass of water|make tea|soup':
        '“I’ve *had* mine,” says Vivian. She isn’t sure. She looks for it along the mirror, with one finger, and finds it, and is proved right.',
      'shake bells|jingle|jingle my bells|shake my head|ring bells|make her laugh|tell joke|joke|jingle softly|ring my bell softly':
        'You shake your head, and everything on it goes off. “*Oh*,” says Vivian, “I know *that*.” She says it as one does in the dark, of a stair.',
      'i love you|i love you vivian|you mean everything|i love you viv|love of my life|you’re love of my life':
        '“Yes,” says Vivian. “It *says* so.” She has put her finger on the corner of the glass, without looking for it.',
      'june more time|tell june wait|june wait|ask june|call june|talk to june|need more time|june help|hold curtain':
        'You say it to the speaker, which can’t hear. “This is your *ten*,” says June’s voice. It stops. “It’s quite a long ten,” it says.',
      'where’s your son|you have son|you’ve got son|tell her about her son':
        '“He has my *nose*,” says Vivian. She has got hold of it, in the glass, between finger and thumb, like somebody keeping a place in a book.',
      'you can do this|you can do it|break leg|you’ve got this|you’ll be wonderful|you’re going to be amazing|you’ll be brilliant|you’ll be fine|going to be brilliant|brilliant tonight':
        '“Of *course* I can do it,” says Vivian. “What is it?”',
      'i’m your fool|i’m your friend|i’m your prompter|it’s me|i’m prompter|i’m fool|i’m voice|one under stage|i’m one under stage|i’m voice under stage':
        '“Yes, darling, I can see who *you* are,” says Vivian. “That isn’t what I asked.”',
      'selfie|take photo|take picture|take selfie|show her photo|show her poster|show photo':
        'You show her one, on the little screen. She holds it away from her, and then near. “I don’t know who she is,” says Vivian, “but I’d *watch* her.”',
      'deep breath|breathe|breathe with her|take breath|calm down|it’s ok|it’s alright|stay calm|don’t worry':
        'You breathe in, and she does. Hers goes on after yours has stopped. It goes down to the feet, and along the floor, and all the little cards lift on the glass.',
      'kiss forehead|kiss her forehead|kiss her cheek|kiss her|kiss vivian|stroke her cheek|stroke vivian’s cheek|touch her cheek':
        'You kiss her forehead, under the weeds. “Is that *in* it?” says Vivian. You say that it is now.',
      'run away|let’s run away|let’s go home|take her home|let’s get out of here|escape|sneak out':
        '“What, in *these*?” says Vivian. You both look at your feet. Two of them have bells on. One has no shoe. It is hard to say which of you would be let on the bus.',
      'put crown on her|fix her crown|adjust crown|take crown off|try on crown|put on crown|straighten weeds':
        'You touch the crown, and something small and blue looks out at you from among the weeds. Vivian puts a finger to her lips. She may not know her own name. She knows *that*.',
      'you look beautiful|you’re beautiful|you’re gorgeous|you look amazing|looking good|you look great|you’re lovely|you’re magic|you are magic':
        '“I *do*, don’t I?” says Vivian, interested. She looks at the person in the glass, and is pleased for her.',
      'call ambulance|call doctor|get doctor|call 999|hospital|she needs doctor':
        '“Is somebody *ill*?” says Vivian. She has taken your wrist, and is counting. She played a ward sister, at Hove, for nine weeks.',
      'whoever you want|whoever you want to be|anyone you like|anybody you like|whoever you like|you can be anyone|you choose|be anybody|you decide':
        '“That’s what they said at the *agency*,” says Vivian. “I was nineteen. I said, could it be somebody with a *coat*.”',
      'you’re my best friend|best friend|my best friend|you’re like mother to me|like mother to me|you’re my family|you’re family':
        '“Am I?” says Vivian. She’s so pleased that she forgets that it was a question. “And are we going somewhere *nice*?” she says.',
      'help her up|help vivian up|stand her up|help her stand|put on her shoes|put her shoes on|get her dressed|help her get ready|get her ready|do up her dress|help vivian get ready':
        'You kneel, and do the shoes. “*Left* first,” says Vivian, from a long way above. She looks as if somebody else had said it, and had turned out to be right.',
      'going to miss you|i’ll miss you|i’m going to miss you|don’t forget me|remember me|please remember me|i miss you':
        '“Where are you *going*?” says Vivian. She has caught hold of one of your bells, between finger and thumb, as one takes a child by the hood.',
      'don’t be afraid|don’t be scared|i’m here|you’re safe|you’re not alone|i won’t leave you|i’m not going anywhere':
        '“I’m not *frightened*, darling,” says Vivian. “I only like to know who it is that isn’t.”',
      'turn card round|turn one of cards|read card to her|read cards|read her cards|read cards one by one|show her card|hold up card|give her card':
        'You take one down, and hold it where she can see. *You like the window open*, it says. She looks at the window. It’s open. “Well, *somebody* knows what they’re about,” says Vivian.',
      'turn mirror to wall|cover mirror|turn mirror round|hide mirror|take mirror away|break mirror':
        'You turn it round. On the back there are more of them, a great many more, gone yellow. They begin in another hand: *Your daughter is Vivian. She is the loud one.* She has put up her own glass in front of her mother’s.',
      'hug her until bell|hug her til bell goes|hug her till bell|hold her until bell|hug until bell rings|hug her for long time':
        'You hold on to her until the speaker clicks. It’s four minutes. She has put her chin down on your shoulder, and is humming there. “I do hope,” says Vivian, “that it’s a *long* run.”',
      'who would you like to be|who would you like to be tonight|who do you want to be|who do you want to be tonight|choose who you are':
        '“Somebody they’ve *waited* for,” says Vivian at once. She gives it some more thought. “And I’d like to have had the *soup*.”',
      'you said it’s you|you know me you said it’s you|you know me|you do know me|you recognised me|you remember me':
        '“Oh, I know *you*,” says Vivian. “You’re the bit that’s always there when I put my foot down.” She does it, to show you: the left one, and then, with perfect trust, the right.',
      'whoever i tell you|you are whoever i tell you|i’ll tell you who you are|you’re whoever i say':
        '“Yes,” says Vivian, “that’s the *arrangement*.” She sits up, and folds her hands, and puts her face in the light, for you to do.',
      'put cap on her head|put my cap on her head|put my cap on vivian|you be fool|swap hats|give her my cap':
        'She shakes it, and something in her face goes *off*, like a cue light. “*Nuncle*,” says Vivian. She takes your two hands, and looks up at you. “They’ve gone and left the *big* part to you.”',
      'hold still weeds crooked|your weeds are crooked|hold still|fix her weeds|weeds crooked|my favourite person|your crown is crooked':
        '“There’s a *nettle* in it,” says Vivian, holding still. “I told them. I said, he’d have felt it.” You find that you’ve been stung. It’s the one thing in the room that’s quite real.',
      'blow on her neck|blow on her|blow winds on her neck|blow gently on her|blow in her ear':
        'She lifts her head. Her hair has moved, by no more than a hair. And from a long way in, like a train at the far end of a tunnel: “—and crack your *cheeks*,” says Vivian. “Now, where did *that* come from?”',
      'first line and let her do second|start first line|i say first line she says second|start line let her finish|give her first line|say line and let her finish':
        '“*Meantime we shall express*,” you say. “*Our darker purpose*,” says Vivian. It came by itself. She puts her hand over her mouth, and looks at you over it, like somebody who has found the *stairs*.',
      'owe me twenty quid|you owe me twenty quid|you owe me money|owe me tenner|you owe me':
        '“Then I’m *somebody*,” says Vivian. “One can’t owe it if one isn’t.” She feels about in the cold cream, and gives you a theatrical guinea.',
      'write on her hand|write on her hand in eyeliner|write her name on her hand|write vivian on her hand|write it on her glove':
        'You do it in eyeliner, very small, along the thumb. It tickles. She shuts her hand on it without looking. “I’ll have it for the *second act*,” says Vivian.',
    },
  },
};
