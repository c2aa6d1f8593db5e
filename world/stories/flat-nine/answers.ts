import type { StoryAnswers } from '../../story';

export const flatNineAnswers: StoryAnswers = {
  tale: {
    'is tape replaced|why replace tape|was tape replaced':
      'You feel along the edge. It’s damp underneath, and rather warm, like the back of a plaster.',
    'who wrote rule nine|who wrote rule 9|whose handwriting slopes|who wrote it in other hand':
      '“I can’t see it from here, dear,” says Agnes. “Does it look as though they’d been *hurried?*”',
    'would bucket help|do you need bucket|shall i bring bucket|would it help if i brought bucket':
      '“The last gentleman brought a bucket,” says Agnes. “It’s a very *nice* bucket.”',
    'who did you speak to last time|what happened to him|what happened to last porter|do you remember his name':
      '“Such a *polite* boy,” says Agnes. “He said that he’d come up himself.”',
    'why is tape replaced|is tape replaced because it gets wet|does tape wear out|why is tape wet':
      'You feel along the edge. It’s damp underneath, and rather warm, like the back of a plaster.',
    'what is it like up there|what’s it like up there tonight|how is it up there':
      '“*Close*, dear,” says Agnes. “And then one hears it getting closer.”',
    'who else calls|does anybody else ring|who rings':
      '“Four has a baby,” says Agnes. “Six rings for *company*. I’m no trouble.”',
    'can i come up|should i come up|do you want me to come up':
      '“Only if you’ve *finished* your tea,” says Agnes. You have not poured any. It has a skin on it.',
    'why is there water|where does it come from|what water':
      '“It comes up at about this time,” says Agnes. “It’s very *punctual*. I put the good rug on the piano.”',
    'what is your name|what do i call you': '“Agnes, dear,” says Agnes. “It’s on the *list*. It’s on the back.”',
    'why did i pick up|why answer phone': '“They all do, dear,” says Agnes. “It’s such a *patient* little light.”',
    'is this prank|is this joke|are you joking': '“I did one of those once,” says Agnes. “He’s still on *hold*.”',
    'anybody else in building|who else in building|who lives here':
      '“There are eight floors of people asleep,” says Agnes. “And there’s *me*.”',
    'am i porter|am i night porter|is this my job':
      '“You’ve got the *jacket* on, dear,” says Agnes. You look. You have.',
    'which tap|what tap|where water come from|which room':
      '“The one that I can’t turn *off*, dear,” says Agnes. “You’ll know it. It’s the one that’s listening.”',
    'can i have break|does anyone want break|do you want break':
      '“Oh, *no*,” says Agnes. “Somebody would have to count.”',
    'how does it know my name|how do you know my name|why does it know my name':
      '“You were read out,” says Agnes. “Over the *pipes*. They do the new ones on a Monday.”',
    'what noise|what is that noise|what drip':
      'Drip, says the ceiling. You look at the ceiling. It is quite dry, and looks as if it had been caught out.',
    'why wet|why is everything wet|where water from':
      'You taste it. It is not rain. It has been somebody’s *tea*, and somebody’s bath, and, a good while ago, somebody.',
    'is it dangerous|am i in danger|should i run': '“Not if you wipe your feet,” says Agnes.',
    'what does plumber do|is plumber coming|when is plumber coming': '“He’s always just *parking*,” says Agnes.',
    'who rang before|how often do you ring|do you ring every night':
      '“Only when I hear somebody,” says Agnes. “It would be rude to ring an *empty* desk.”',
    'why do i have phone|why am i holding phone|did i pick up':
      '“You’d such a nice *manner*,” says Agnes, “picking up.”',
    'can i hang up|can i put phone down|what if i hang up':
      'You hang up. You have a very clear memory of hanging up. The receiver is against your ear.',
    'who taped note|who wrote note|whose handwriting|who wrote rules':
      '“The first eight are Milo’s,” says Agnes. “Such a tidy boy.”',
    'what should i say|what do i say|what do i do':
      'You look at the note. *Be polite*, says rule one. Somebody has underlined it so hard that the desk says it, too.',
    'is there leak|where is leak|is there really leak|how bad is leak':
      '“It’s coming up, not down,” says Agnes. “I did *say*.”',
    'why are there nine|how nine flats|why ninth flat': '“They measured it from the outside, dear,” says Agnes.',
    'what happened last porter|where last porter|who was porter before':
      '“He came up to see about the tap,” says Agnes. “They’re so *conscientious*.”',
    'how many porters|how many before me': '“You’re my eighth, dear,” says Agnes. “I do hope that it’s not unlucky.”',
    'what is my job|what porter do|what should porter':
      'The rota says: *post, parcels, lights out at eleven*. Under it, in a damper hand: *and her*.',
    'who lives here|who else lives here|who neighbours|what other flats':
      '“There’s a Mr Pym in Six who sings,” says Agnes. “He has a *lovely* bath. I’m in the wall of it.”',
    'what time is it|what time': 'It is ten past two. It has been for a while.',
    'why is it ten past two|why clock stopped|why time stopped':
      '“It was a nice time, dear,” says Agnes. “We couldn’t see any reason to go on.”',
    'what is street|where is this|what building called':
      'Larkspur Court. It is on your cap. Somebody has sewn it on from the inside.',
    'what rule six|what rule five|what rule four|what other rules|what rules say':
      '*4*, says the note. *Biscuits are for residents. 5. Never mop towards the stairs. 6. If the lift sings, do not join in.*',
    'is it raining|is pipe broken|is it rain':
      'You look out. The street is bone dry, and so is the roof, and so, as far as anybody knows, is the ninth of March.',
    'is there caretaker|who owns building|who is landlord|who is boss':
      '“There’s a company, dear,” says Agnes. “They send me a card at Christmas. It’s addressed to the *defect*.”',
    'how do i stop|how stop leak|how fix leak|can it be fixed': '“You’d want somebody who *meant* it,” says Agnes.',
    'how long has it been coming through|how long leaking|how long has water come through|when did leak start|when did water start|how long has it leaked':
      '“It began as a *spot*, dear,” says Agnes. “I hung a picture over it. Then the picture began.”',
    'why can’t i say which floor|why not say which floor|why can’t i ask which floor|why not ask floor':
      '“Because I’d *tell* you, dear,” says Agnes.',
    'who built this place|who built larkspur|who built building|who designed building|who is architect':
      '“A Mr Larkspur,” says Agnes. “He was so proud of the *first* eight.”',
    'what was here before|what was here before building|what stood here before|what is building built on':
      '“A *pond*, dear,” says Agnes. “Only a little one. It had a notice by it, about not feeding something.”',
    'is it contagious|does it get on me|can i catch it|is it catching|can i catch it from talking':
      '“Only if you’re *polite*, dear,” says Agnes.',
    'where does lift go|how far does lift go': '“To me, dear,” says Agnes. “It does try not to.”',
    'can i hang up|can i just hang up|what if i hang up': '“You may, dear,” says Agnes. “I’m only on the other *ear*.”',
    'what is rule nine|what does rule nine say':
      '*If you have already picked up*, it says, *say that he’s on his way.* You have already picked up.',
    'who are other tenants|who lives in other flats':
      'There are eight names on the board. They have all asked not to be put through after *ten*.',
    'who is woman on phone|who is on phone|who is calling':
      'It’s the ninth light. There isn’t a name under it. There’s a strip of tape, and somebody has breathed on it.',
    'why do i not remember|why don’t i remember picking up|why can’t i remember':
      'You look at your hand. It’s holding the receiver as one holds a thing that one has been holding for *years*.',
    'where do stairs go|where does stairs go':
      'Up, for eight floors. You’ve counted. On the eighth there’s a door that says *ROOF*, and it’s damp round the *hinges*.',
    'what is rota|what does rota say':
      '*Nights: Trent.* That’s been crossed out. *Nights:* it says, and then your own name, in pencil, very light, as if it needn’t be for *long*.',
    'how many flats are there|how many flats in building':
      'Eight, it says on the board, beside eight brass buttons. You run your finger down them. It comes off the end, on to something *warm*.',
    'what did last porter look like|what was last porter like':
      'There’s a photograph by the rota. He’s smiling, in a peaked cap that’s a bit too big for him. He has a yoghurt.',
    'who pays rent for nine|who pays for flat nine':
      '“It’s all in the service charge, dear,” says Agnes. “Everybody pays a *little*.”',
  },
  scenes: {
    opening: {
      'what happened to milo|where is milo|what happened to last porter':
        '“He came up to have a look, dear,” says Agnes. “That was the ninth of March. He’s still *looking*.”',
      'what is in flat nine|what is flat nine|who lives in flat nine|what is up there':
        '“There’s me, dear,” says Agnes, “and the piano, and the *wall*.”',
      'what does rule eleven say|what is rule eleven|what is rule ten|what are last rules':
        'It stops at nine. Below that there are two more strips of tape, with nothing under them *yet*.',
      'what happens if i go up|what if i go up|should i go up':
        '“Then you’d see the water,” says Agnes, “and I’d see *you*. It would be company.”',
      'where is water from|where is leak|where is leak from':
        '“It’s behind the wall, dear,” says Agnes. “It isn’t water *there*. It’s only water by the time that it gets to me.”',
    },
    lift: {
      'is this your flat|is this flat nine|is this nine|where is your flat|where has it taken me|where has lift taken me|where am i now':
        '“That’s only the *passage*, dear,” says Agnes. “I’m at the end. I’ve left it on the latch.”',
      'what happens if i get out|what if i get out|what if i step out|should i get out':
        '“Then you’re *up*, dear,” says Agnes. “It’s only ever the once that one has to do it.”',
      'who opened door|who is opening door|who is at door':
        'There are four fingers round the edge of it, a long way down. They’re wrinkled, as fingers are that have been too long in the *bath*.',
      'what does sign say|what does door say|whose name is on door|what is on door':
        '*AGNES*, says the card on the door. Under that there’s another, and it has been signed by seven different people. *Night Porter. Back in 5 mins.*',
      'which door is it|which door|which way is it|which way agnes':
        'There are nine doors, and every one of them says *9*. But there’s only the one with the light on under it, and the light is coming out in a thin, flat, shining sheet, towards your shoes.',
      'did it say my name|what does it need my name for|does lift know my name|why does it need my name':
        '“It’s for the *rota*, dear,” says Agnes.',
      'who lives on ten|who lives above you|is there tenth floor|what is on ten':
        '“Nobody, dear,” says Agnes. “They only *knock*.”',
      'are there footprints|are there other footprints|whose footprints|are there footprints coming out':
        'Only in. They’re a man’s, and very tidy, and each is a little deeper than the last.',
      'why breathing|why is it breathing':
        '“It’s only nervous,” says Agnes. “It hasn’t seen a shoe since the last one.”',
      'what smell|what that smell': '“It’s only *lavender*, dear,” says Agnes. “And a little bit of harbour.”',
      'why does lift stop|why is it going up|how do i stop lift':
        'You press *stop*. It is only somewhere to put your thumb.',
      'where is ninth button|is there ninth floor|how many floors': 'There are eight buttons. There are nine *screws*.',
      'what behind door|what in there':
        'There is a line of light under it. Something on the other side is walking up and down, quite slowly, in *slippers*.',
      'your mat|whose mat|is that your mat':
        '“It came with the *door*, dear,” says Agnes. “The door came with the *building*. I never like to ask what that came with.”',
      'why is carpet moving|why is carpet breathing|why carpet alive':
        '“It’s only nervous,” says Agnes. “It hasn’t seen a shoe since the last one.”',
      'whose umbrella|what initials': 'They are your initials. The umbrella is gone, and the stand is wet.',
      'what does mat say|what under welcome|what mat': 'You lift the WELCOME. Under it, it says *BACK*.',
      'is it warm|is carpet warm|is it soft|how warm is it|is floor warm':
        'You lay a hand on it. It is as warm as a seat on a bus; and, like anybody on a bus, it moves over.',
      'what is carpet scared of|what is it scared of|why is it afraid|is carpet scared|what is carpet afraid of|is it frightened':
        '“*Heels*,” says Agnes. “There was a Mrs Lacey.”',
      'are there any doors|how many doors|which door|what doors|are there doors up here':
        'You count nine of them down the left side, and none down the right. It is the right side that has the light under it.',
      'is carpet alive|is it alive|is it animal|is it really asleep|is carpet real':
        '“It’s *wool*, dear,” says Agnes. “It’s only that nobody ever told it to stop.”',
      'what did lift think about|what is lift thinking|what does lift think':
        'It has only the one thought, by the sound of it. It goes up and down it all night, and there is a place near the top where it never likes to stop.',
      'who vacuums this|who hoovers|who cleans carpet|who cleans this|who does cleaning':
        '“It does it *itself*, dear,” says Agnes. “Of a Friday. I should stay near the mat.”',
      'does door have nine on it|what number on door|is there nine on door|is there front door|what number is it|does it have front door':
        'There is a door with a brass 6 on it. It has come loose at the top, and swung round on its nail.',
      'how can there be floor above roof|how is there ninth floor|how are we above roof|are we above roof|how can there be ninth floor':
        '“It isn’t *above* it, dear,” says Agnes. “It’s behind it.”',
      'is it wet|is carpet wet|is carpet damp|is floor wet|is it damp': '“Only when it’s *pleased*, dear,” says Agnes.',
      'what does it want|what does carpet want|what does it want me to think':
        '“To be taken for a *floor*,” says Agnes. “I think that it’s doing very well.”',
      'is anyone home|anyone home|anybody home|is anyone there|is anyone in|is anybody here':
        '“We’re *all* in, dear,” says Agnes.',
    },
    ten: {
      'what are you|what is agnes|what is she': '“I’m what was to *hand*, dear,” says Agnes.',
      'what is leak|what is it then|what is real leak':
        '“It’s what wants to come in,” says Agnes. “I’ve had my back to it. One doesn’t like to *stare*.”',
      'what happens to my hand|what is happening to my hand|what is happening to me|why is my hand wet':
        '“It’s making itself *useful*, dear,” says Agnes. “Mine began at the ring finger.”',
      'did they ask you first|did they ask you|did it hurt|did it hurt agnes':
        '“They said *please*, dear,” says Agnes. “It’s so hard to say no to, in a doorway.”',
      'am i leaking|is that thing people do|why is my sleeve wet|do people leak':
        '“We all do, dear,” says Agnes. “People *will* call it a cold.”',
      'which sleeve|which arm|what sleeve is wet':
        'The one that you hold the telephone with. There’s a drop on it. It is on its way *up*.',
      'are other rules different|are any other rules different|have other rules changed|which rules changed':
        'Number four is in capitals. Number six has been crossed out, and says *sorry*. When you last looked there was no *2a*.',
      'is there eleven|is there 11|is there rule eleven|is there rule 11|what is rule eleven':
        'There is the number, and a full stop after it. Somebody is *saving* the rest.',
      'what is leaking|what’s leaking then|where does it go if she gets tired|what if she gets tired|what is leak':
        '“I’ve never liked to turn *round*, dear,” says Agnes.',
      'is mark mine|is it my hand|whose mark is it|who has been here|is it mine':
        'It fits, to the last finger. Yours is the *older*.',
      'are you still in building milo|is milo still in building|where is milo|is milo still here':
        '“He never clocked *out*, dear,” says Agnes.',
      'what did they do to her|what did they do|what happened to her':
        '“They asked me to hold something, dear,” says Agnes, in your ear. You had not noticed that you were still holding the *telephone*.',
      'can i go home|what if i leave|can i leave':
        'You look at the street door. There is a shoe against it. It is your other *shoe*.',
      'why is my hand wet|why mark wet|is it my sweat':
        'You smell it. It smells of *river*, and of somebody else’s soap.',
      'who they|who is they|who are they':
        'The note does not like to say. It has written *the council*, quite small, and then it has licked its thumb.',
      'who else got note|who else got this': 'There are seven rings on the desk, where seven cups have stood.',
      'am i drowning|am i dying': 'You breathe in, to see. There is plenty of air. It tastes a little of *pennies*.',
      'what does she mean|what does note mean|what does it mean':
        'The note has no more to say. It is only a note. But there is room at the bottom, and the pen beside it has been moved.',
      'who wrote ten|who is writing|who writes rules':
        'It is the hand that slopes the other way. You try it, on the blotter. It is yours, if you were in a hurry, and under water.',
      'what did they use|why did they use her|who stopped leak with her':
        '“Two gentlemen from the council,” says Agnes. “They asked so *nicely*. They said, just hold that a minute.”',
      'am i turning into water|what happening to me|am i dying|why am i wet':
        '“You’re only settling in, dear,” says Agnes.',
      'what is leak|what is the leak then|if she isn’t leak what is|what is leaking|so what is leak':
        '*Everything else*, says the note. It has had to write very small.',
      'how did sleeve get wet|how did i get wet|how did my sleeve get wet|why is my sleeve wet':
        'You think back. You have not been near a tap. You did, a while ago, rest your elbow on the *voice*.',
      'did she agree|did she say yes|did she want to|did you agree|did you say yes|did she mind|did she volunteer':
        '“I said that I didn’t mind, dear,” says Agnes. “It’s what one *says*. They’d got it written down before I’d finished.”',
      'how long ago was that|when was that|when did they do it|what year was that|when did they do that to her':
        '“On a Thursday, dear,” says Agnes. “It still *was*, when I last asked.”',
      'why did they choose her|why her|why did they pick agnes|why agnes|why did they choose you|why you':
        '“I’d only come out to see about the *noise*,” says Agnes. “And I was the right height.”',
      'what if she comes out|if she comes out does everything flood|will it flood|does everything flood|what if she lets go|what if agnes leaves|she comes out everything floods':
        '“Only up to *here*, dear,” says Agnes. You cannot see where she is holding her hand. On the roof all the pigeons get up at once.',
      'when does eleven come|where is rule eleven|is there rule eleven|what is rule eleven|when does number eleven come':
        'There is an *11*, if you look at it sideways, and over it a great deal of tape. Somebody has leaned on that tape with their whole weight.',
      'is that you writing|is that you milo|are you writing|is milo writing|is it milo':
        '*No*, writes the pen; and then, in the neat hand, rather fast, *hello*. There is quite a scuffle over who is to have the full stop.',
      'what did they stop with her|what leak did she stop|what is she stopping':
        'The note thinks about it. *It was here before the building*, it writes. *They ought to have asked what was under the stairs.*',
    },
    wall: {
      'you were murdered|were you murdered|did they kill you|they killed you|how did you end up here|how did you get here|how did you come to be here':
        '“I was *asked*, dear,” says Agnes. “It comes to much the same. One only has to say yes first.”',
      'why don’t they leave|why don’t you leave|why don’t men leave|why stay':
        '“Who’d *hold* it, sir?” says the nearest man.',
      'why porters|why always porters|why is it porters': '“We *answer*, sir,” says the nearest man. “It’s the job.”',
      'does anyone need to sit down|does anyone want to sit down|do you need rest|does anybody want break':
        'Seven caps turn, by about an inch. “That’s very civil, sir,” says the nearest man. None of them lets *go*.',
      'when did you last see daylight|when did you last go outside|when last see daylight':
        '“There was one on when I came up, sir,” says the nearest man. “I expect that somebody’s turned it *off*.”',
      'why is water black|why is it black|what is wrong with water|why black water':
        '“It’s had nobody to *look* at it, dear,” says Agnes.',
      'who built wall|who built this wall|what did they tell you|what did they say to you':
        '“A Mr Larkspur,” says Agnes. “He said that it would only want holding till it had *set*.”',
      'have you called builder|has anyone called builder|did you try builder|have we tried builder|why not call builder':
        '“We had one in 1971,” says Agnes. “He’s third from the left. They found him a *cap*.”',
      'which one is milo|is milo here|which of you is milo|is milo trent here|where is milo':
        '*Larkspur Court*, it says in every one of them, and under it a name. You get as far as the sixth. He has a *spoon* in the band.',
      'why seven|why seven men':
        '“They send one every *spring*,” says Agnes. “I think that it’s when they do the accounts.”',
      'how did your fingers go through|what happened to fingers|why fingers gone':
        '“I was pointing something *out*, dear,” says Agnes.',
      'are they alive|are men alive|are they dead': '“They’re *busy*,” says Agnes.',
      'how do i help|what can i do|can i help': '“You could give me a minute for my *hair*, dear,” says Agnes.',
      'what is in wall|what is behind wall|what is bulging':
        '“The rest of the building,” says Agnes. “The part they never *let*.”',
      'how long men there|how long have they stood':
        '“What’s the time, sir?” says the nearest man. You tell him. “That long,” he says.',
      'why eight|why eight people|why need eight':
        '“Seven, and it bulges,” says Agnes. “Nine, and somebody’s only there for the *company*.”',
      'what was agnes before|who was she|what did you do before|what did you do before all this|what was your job before|what did you do for living':
        '“I did alterations,” says Agnes. “Hems, mostly. I was always good at keeping things *up*.”',
      'does it hurt them|are they in pain|are they alive':
        '“It’s mostly the boredom, sir,” says the nearest man. “And the grouting.”',
      'does it hurt your fingers|do your fingers hurt|does it hurt|does it hurt fingers|are your fingers sore':
        '“They’re only *cold*, dear,” says Agnes. “It’s a different sort of weather, in there.”',
      'where did fingers go|where did your two fingers go|where are your fingers|can you feel your fingers|what are your fingers touching':
        '“Into the *hall*, dear,” says Agnes. “Somebody’s got hold of the one. They’ve been quite civil.”',
      'why porters|why only porters|why always porters|why not residents|why men|why is it always porters|why only':
        '“We’ve the keys, sir,” says the nearest man. “And we do come when we’re *rung*.”',
      'who put you here|who made you do this|who did this to you|who put you there|who told you to hold wall':
        '“There were two of them, with clipboards,” says Agnes. “They’d only gone to look for the *form*.”',
      'when did you last sleep|do you sleep|when did you last sit down|when did you last sit|do you ever sleep|when did you last rest':
        '“I have a bit of a *lean*, dear,” says Agnes, “of an evening. You’re watching it.”',
      'why do they have their backs to us|why backs|why do they face wall|why won’t they turn round|why don’t they turn round|why are they facing wall':
        '“It’s manners, sir,” says the nearest man. “You don’t turn your back on *it*.”',
      'is wallpaper original|is that wallpaper original|what is wallpaper|how old is wallpaper|what pattern is wallpaper':
        '“It was a plain stripe when I put it up, dear,” says Agnes. “The *faces* came through after.”',
      'where would it go|what if we let it through|what if you let it in|what if we let it in|where does it want to go|what if we let go':
        '“Down the *stairs*, dear,” says Agnes. “They’re mostly asleep.”',
      'how deep is water|how deep does water get|how high does water get|how deep does it get|does it get deeper':
        '“It’s been over the picture rail,” says Agnes. “That was the night that somebody *sneezed*.”',
      'can they hear me|can it hear me|can it hear us|is it listening|can they hear me in there':
        '“Every word, dear,” says Agnes. “I shouldn’t *spell* anything.”',
      'what does it do when it gets out|what will it do|what happens if it gets out|what does it do':
        '“It moves *in*, dear,” says Agnes. “It’s got all the name cards written.”',
      'who are these men|who are men|who are seven men':
        '“Porters,” says Agnes. “They each came up to have a look. They’re *very* good boys.”',
    },
    milo: {
      'what went wrong when you tried|what went wrong|why didn’t it work':
        '“I *said* that somebody was coming,” says Milo. “She asked me who.”',
      'what is rule eleven|what does rule eleven mean|what is eleventh rule|what does it mean|how do you leave|how do i leave|how do we leave|how do you do leaving':
        '“You can leave,” says Milo. “You’ve only got to *mean* it, when you tell her that somebody’s coming.”',
      'what happens if i don’t mean it|what if i don’t mean it|what if i lie':
        '“She says *thank you, dear*,” says Milo, “and the lift goes *up*.”',
      'who could help|who can help|who should i call|who do i send':
        '“Somebody who *comes*,” says Milo. “I never got any further than that.”',
      'why didn’t anybody come|why did nobody come|why has nobody come':
        '“Nobody was ever *asked*,” says Milo. “We’d only said that they were.”',
      'can i take you with me|will you come with me|can you come with me|come with me':
        '“The half of me,” says Milo. “It’d be the half with the *spoon*.”',
      'what does she want|what does agnes want': '“To put her hands in her *pockets*,” says Milo.',
      'how did he know where i stand|how can you see me|how do you see without eyes|how does he know where i am':
        '“You’re the one who’s *breathing*,” says Milo.',
      'who is somebody|who comes|who’s coming|who is somebody that comes':
        '“That’s what makes it so hard,” says Milo. “It can’t be a *plumber*.”',
      'was somebody waiting for you|was there somebody waiting at home|who was waiting at home|who waits for you at home':
        '“A cat,” says Milo. “She’ll have told *people*.”',
      'how long did it take to find words|how long did it take|how long have you saved that up':
        '“I’d got the *but* by Christmas,” says Milo.',
      'have you tried it|have you tried it yourself|did you try rule eleven|why didn’t you leave|is that what happened':
        '“I said it,” says Milo. “*Who, dear?* she said. And I couldn’t think of anybody.”',
      'do you believe me|do you believe me milo|don’t you believe me':
        '“I believe the *going*,” says Milo. “It’s the coming back that I’ve never seen done.”',
      'is wall worse|is wall worse now|did wall move|is gap bigger':
        'It has come forward by the depth of a hand. Six men have moved up, without a word, as people do on a bench.',
      'does anybody want to go first|who wants to go first|does anyone want to leave first':
        '“After *you*, sir,” says the nearest man. “After *you*,” says the next. It goes all the way along, and starts to come back.',
      'how long you here|how long have you been':
        '“Is it still *June*?” says Milo. You say that it is. “Oh, good,” says Milo. You do not say which.',
      'what spoon for|why spoon': '“I was having my *yoghurt*,” says Milo.',
      'are you milo|is it you': '“I’ve got it written in my *cap*,” says Milo. He has.',
      'who downstairs|who is downstairs|who at desk': '“Nobody,” says Milo. “That’s what’s *ringing*.”',
      'where are your eyes|what happened to your eyes':
        '“You don’t need them for *holding*,” says Milo. “They wash out. It’s all right. I know where everybody is.”',
      'why did milo go up|why did you go':
        '“There was a drip,” says Milo. He says it as other men say that there was a woman.',
      'do you have family|who is waiting for milo|who misses you':
        '“My mum thinks that I’m in Croydon,” says Milo. “I am *next* to people who think that they’re in Croydon.”',
      'how mean it|how do i mean it':
        '“You have to have somebody in mind,” says Milo. “I never had. I just had a *voice* for it.”',
      'why didn’t you leave|why did you not leave|why are you still here|why don’t you go|why didn’t you go':
        '“I *said* it all right,” says Milo. “But I’d have said it to anybody. It’s how I talk on the telephone.”',
      'did you mean it|did you mean it when you said it|were you lying|did you mean it when you told her':
        '“I meant to be *nice*,” says Milo.',
      'how long saving that up|how long have you been saving that up|how long did it take to save that up|how long did you save that':
        '“I’d got *you can* by Easter,” says Milo. “It’s *leave* that wouldn’t set.”',
      'does it hurt your eyes|do your eyes hurt|does it hurt|can you see|are you blind|can you see me':
        '“It’s restful,” says Milo, “on the whole. You’ve not looked at the *ceiling*, have you?”',
      'is there rule twelve|what is rule twelve|are there more rules|any more rules|is there another rule':
        '“Not *yet*,” says Milo. “Have you got a pen?”',
      'who is coming|who is coming though|who should i say is coming|who do i say':
        '“I put *the plumber*,” says Milo. “She’d heard of him.”',
      'who do you miss|do you miss anyone|does he miss anyone|do you miss anybody':
        '“There was a girl who did the *papers*,” says Milo. “We’d say good morning. It was the same one, for both of us.”',
      'have you been digging|have you been digging with that|did you dig|are you digging|were you digging out':
        '“*Filling*,” says Milo. “It comes out as fast as you spoon it in. But it does like to see that you’re trying.”',
    },
    last: {
      'will day porter be next|is she next|will she be next|day porter next': '“If there’s a *gap*,” says Milo.',
      'what happens if i leave|what if i leave|what happens if i go':
        '“Then it’s seven and me,” says Agnes, “and *her* downstairs, with the note.”',
      'what happens if she answers|what if she answers|what if she picks up':
        '“She’ll say, *which floor?*” says Milo. “They train them to.”',
      'who is ringing|who is calling|who is on phone':
        '“It’s the day girl,” says Milo. “She’s *early*. I was always early.”',
      'how long will it hold|how long will wall hold|how long have we got|how long left':
        '“Until she’s read down to *seven*,” says Milo.',
      'what happens to boys|what about boys|what about her boys':
        '“They’ll be told that she’s on *nights*,” says Milo.',
      'can it be mended|who could mend it|can it be fixed|who can fix it|can anybody mend it|can anyone save you|can anybody save you|can you be saved|who can save you':
        '“I don’t know, dear,” says Agnes. “They only ever sent somebody to *hold* it.”',
      'what is in crack|has anyone looked in crack|what can you see in crack|has anyone ever looked in':
        'There’s a room in there, and a lamp. There’s somebody at a desk, with his back to you. He has just picked up the *telephone*.',
      'who is answering phone|who’s answering phone down there|does she know rules|does day porter know rules':
        '“She’s reading them *now*, dear,” says Agnes. “She has her finger on six.”',
      'where does it come out|where does it come out if it breaks|what happens if it breaks|is it just flat or whole city|what if wall breaks':
        '“Everybody has a *ceiling*, dear,” says Agnes.',
      'have you got coat|do you have coat|where is your coat':
        '“I left it on the hook,” says Agnes, “in 1953. I said that I’d only be a *minute*.”',
      'is there cellar|can water go anywhere else|can it go somewhere else|is there drain|where does water drain to':
        '“It’s *come* from the cellar, dear,” says Agnes. “It didn’t care for it.”',
      'who decided it had to be people|why does it have to be people|what did they use before her|what did they use before you|who decided people':
        '“They did try sandbags,” says Agnes. “But a sandbag doesn’t *mind*. It has to be somebody who minds.”',
      'what is day porter called|who is day porter|day porter name': '“Denise,” says Milo. “She labels her milk.”',
      'will you be all right|what happens to agnes|what happens if i go':
        '“I’ll hold on, dear,” says Agnes. “It’s the only thing that I’ve ever been asked to do.”',
      'what happens if wall breaks|what happens if it falls|what happens to city|what happens if it comes through|what happens to city if it comes through':
        '“You know when you’ve left a tap on,” says Milo, “and you’re on a train?” He thinks. “It’s that. For *everyone*.”',
      'what do you want for once|what do you want agnes|what do you want|what would you like|what does agnes want|do you want anything':
        'She has to think. It is a good while since anybody left her room to. “I’d like to sit on a *bus*,” says Agnes, “with my hat on.”',
      'do neighbours know|has anybody told neighbours|has anybody tried telling neighbours|why don’t neighbours help|have you told neighbours':
        '“They turn the *wireless* up, dear,” says Agnes.',
      'how long before it breaks|how long left|how long have we got|when will it break|how long do we have|how long until it breaks':
        '“It goes by the *telephone*, dear,” says Agnes. “It’ll wait until somebody answers.”',
      'does she know about boys|does agnes know about two boys|do you know about her boys':
        '“She’s stood their picture on the *desk*,” says Agnes. “I heard it go down.”',
      'how big is it|how big is thing in wall|how large is it|how big thing in wall':
        '“It’s got more *landings* than we have, dear,” says Agnes.',
      'why has no one come|why has nobody come|why did no one come before|has anyone ever come|why has no one ever come before':
        '“I told them not to *trouble*,” says Agnes.',
      'if i stay will she be free|will she be free|does agnes go free if i stay|can agnes leave if i stay|would agnes be free|will you be free if i stay|i stay she free':
        '“I’d only be *next* to you, dear,” says Agnes.',
    },
  },
  cast: {
    agnes: {
      'how long you hold it|how long you held wall': '“Forty-one years, dear,” says Agnes. “I had a *programme* on.”',
      'how long you live here|how long you been here':
        '“Since before there was a nine, dear,” says Agnes. “They built it round me.”',
      'how long you here|how long you live|how long you wait': '“Since ten past two, dear,” says Agnes. “It’s flown.”',
      'what you do|what your job|what you do all day':
        '“I hold on, dear,” says Agnes. “And I listen. You’d be amazed at what people say to *taps*.”',
      'what you eat|have you eaten|are you hungry': '“Mm,” says Agnes. “I had a bit of plaster. It’s very filling.”',
      'are you alone|are you lonely':
        '“There’s the boys,” says Agnes. “They don’t *say* much. They’re holding something.”',
      'where you from|where you born': '“Just downstairs, dear,” says Agnes, “as was.”',
      'favourite|what you like': '“A dry towel,” says Agnes. You can hear her shut her eyes.',
      'what you miss|do you miss': '“The *other* side of the door,” says Agnes.',
      'do you know my name|how you know my name':
        '“It’s on your locker, dear,” says Agnes. You have not got a locker. You look. You have.',
      'what you look like|what you wearing': '“I’ve a green dress on,” says Agnes. “It was a paler green.”',
      'did you kill|have you killed|did you hurt|are you dangerous':
        '“I’ve never laid a *finger* on anybody,” says Agnes. “They’re all in use.”',
      'what was husband called|husband name|where husband':
        '“Stanley,” says Agnes. “He’s between Three and Four. One hears him on the stairs.”',
      'do you like music|can you sing':
        '“There’s a gentleman who hums in the lift,” says Agnes. “I do the *low* part.”',
    },
    milo: {
      'how long you here|how long you porter': '“Since March,” says Milo. “Which March is it?”',
      'what you miss|do you miss':
        '“*Toast*,” says Milo, round the sponge. “You can’t think what it does to a man, not to hear anything *crunch*.”',
      'are you dead|are you alive': '“I’m on nights,” says Milo. It seems to cover it.',
      'why you write rules|why write note':
        '“I thought that the next one ought to know,” says Milo. “Then I thought, if I put *all* of it, there won’t be a next one.”',
    },
  },
};
