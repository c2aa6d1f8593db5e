/*
 * Supplies the replies a house-bound ghost story gives when the player asks a question in free
 * text. It is pure data with no logic: one constant whose tables map question wordings to a
 * finished line of prose. The tables sit at three levels, one for the tale as a whole, one for
 * each scene and one for each of two characters, so the same question can get a different reply by
 * place or by person asked. For example, “who is corin” gives “Your cousin” at tale level, but
 * “There isn’t one” in the mother scene. The import is type-only and leaves nothing at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * Each key packs alternative wordings of one question, separated by “|”, so a new wording joins an
 * existing key. Only whole keys must be unique within a table: “who crossed it out” opens two book
 * keys, and both survive because their full strings differ. String keys like these keep their
 * written order, so moving entries changes what a reader of the table meets first. Keys use the
 * curly ’, a different character from the quote that ends the literal. Asterisks pair up around
 * stressed words; where a whole speech is starred, as in “*Since before SUPPER*”, capitals carry
 * the stress instead.
 */
export const houseCountAnswers: StoryAnswers = {
  tale: {
    'did house hear it|did house disagree|does house agree|did house hear me':
      '“It thinks that you’re being *modest*,” says Edith.',
    'is little one ok|is it ok in dark|is it ok up there|is little one alright|is it scared of dark':
      '“There’s a night light,” says Edith. “I don’t know who does it. It’s a very small *match*.”',
    'what happened night nobody did|what happened when nobody said it|what happens if nobody says it|what happened that night':
      '“It went and *looked*,” says Edith. She does up her collar. “It was 1911. They were all found. It was only that none of them had been *hiding*.”',
    'why ninety-eight|why count to hundred': '“It’s your turn to *hide*, dear,” says Edith.',
    'what favourite game|what game|what do you like to play|want to play':
      '“*Sardines*,” says somebody small. “*You’re ever so good at it. You’re nearly all in.*”',
    'have you key|where key|is there key|who has key':
      '“It’s on its *hook*,” says Edith. “It’s always on its hook. I’ve thrown it in the pond.”',
    'who is corin|where corin|is there anybody called corin':
      '“Your cousin,” says Edith. She has to think of the word.',
    'can i say four|what if i say two': '“Don’t *try* numbers on it, dear,” says Edith. “It keeps them.”',
    'what happened to last person|who counted before me|who did it before':
      '“I did,” says Edith. “I’d a very clear *voice*. Then one day it asked me who I’d *left out*.”',
    'who am i|who are you to me|are you my aunt':
      '“You’re Margaret’s girl, or Margaret’s boy,” says Edith. “It’s not the *light* to ask.”',
    'how long has this gone on|how long this|how long have they counted':
      '“A hundred and sixty years,” says Edith. “There’s a *gap*, in 1911. We don’t use that room.”',
    'can i go up|should i go up|go upstairs': '“You can always go *up*,” says Edith.',
    'are we alone|who else here|anybody else here':
      '“You’ve just *said*, dear,” says Edith. “Three. We’re to hope so.”',
    'whose house|who owns house|is this my house': '“Yours,” says Edith. “You signed. It was ever so *pleased*.”',
    'why clock not strike|why doesn’t clock strike|what is wrong with clock|why clock wait':
      '“It’s *listening*,” says Edith. “It struck in the middle, once. They’d to begin again with a different uncle.”',
    'is that child|is it child|is there child|whose child':
      '“There hasn’t been a child in this house since *I* was one,” says Edith.',
    'what happened last night|what happened yesterday|how many last night|how many did it count last night|how many yesterday':
      '“We said three,” says Edith. “And there *were*.”',
    'is there electricity|why so dark|can we turn on light':
      '“She prefers it low,” says Edith. “For the *shadows*. She does a rabbit.”',
    'where is corin|where is my cousin|is corin ok':
      '“I’m here,” says Corin, behind you. He had not been, a moment ago; and then, quite certainly, he had.',
    'what is upstairs|who is upstairs|is someone upstairs': '“Beds,” says Edith. “One of them’s made by itself.”',
    'why count aloud|why do i have to say it|why me|why me who counts|why do i have to count|why must i count|why have to be me':
      '“It’s yours now,” says Edith. “The house, and the sum.”',
    'can i say four|can i say other number|what if i say four':
      '“It would lay for four,” says Edith. “It’s *so* obliging.”',
    'who was third|why three|why say three|who are three|which three':
      '“You,” says Edith, “and me, and the boy.” She has not looked to see which boy.',
    'who laughed|who is laughing|who giggled': '“It’s an old house,” says Edith. “They laugh.”',
    'does it get angry|is house angry|will it be angry|what if i am wrong':
      '“It isn’t ever *cross*,” says Edith. “It believes you. That’s so much worse.”',
    'who is counting|who asks how many|what does house want':
      '“It likes to know that everybody’s in,” says Edith. “Your mother’s just the same.”',
    'how old house|when house built|who built house':
      '“1861,” says Edith. “It was built for a family of four. It’s never got *over* it.”',
    'why nine|what happens at nine|why nine o’clock': '“It’s bedtime,” says Edith.',
    'why was door locked|why is it locked|why did i lock it':
      '“You locked it on Tuesday,” says Edith. “You said that there was a draught. You were quite white.”',
    'who sleeps there|whose room|whose bed|what is in room|what behind door':
      '“It’s the nursery,” says Edith. “One doesn’t *use* it.”',
    'who is fourth|who is little girl|who is she|who is child|what girl called|who is wick':
      '“We don’t use names after dark,” says Edith. She glances at the ceiling. “She answers to all of them.”',
    'how old girl|how old is she|how old fourth':
      '“Seven,” says Edith. “She was seven when I was six. I did think that I’d catch *up*.”',
    'can we leave|can i go home|how do we get out|can i sell house':
      '“You can go to the gate,” says Edith. “It’s a pleasant walk.”',
    'who else has house|what neighbours|are there neighbours':
      '“There’s the Colbys, at the bottom,” says Edith. “They wave. They wave rather *high up*.”',
    'is there ghost|is house haunted|is it haunted': '“What a word,” says Edith. “It’s *lived in*.”',
    'what happened brother|edith brother|who was brother':
      '“Thomas,” says Edith. “He did the funny voices.” She smooths a bit of wallpaper. “It still won’t take paste.”',
    'what does she want|what ghost want|what does it want': '“*One more go*,” says somebody small.',
    'why is fire lit|who lit fire|who makes fire|who cleans':
      '“It gets *done*,” says Edith. “I’ve never liked to ask. One doesn’t, with good help.”',
    'how did you die|how did she die': '“*I hid really well*,” says somebody small.',
    'where edith sleep|who tucks': '“At the front,” says Edith. “She comes in about two. Her feet are like *ice*.”',
    'who is that|who was that|who is it|who is up there|who up there|who is that up there|who are you talking to':
      '“Nobody, dear,” says Edith. There’s a small, flattered silence on the landing. “She’s *ever* so good at it.”',
    'why does it have to be counted|why count people|why do we count|why must it be counted|why do you count|why count every night|what is counting for':
      '“We stopped, one winter,” says Edith. “It went round the beds instead, and felt our *faces*.”',
    'who locked door before|who locked that door before me|who locked it before|who had key before|who locked it first':
      '“My mother,” says Edith. “And hers. One hands on the key, and the hairbrush, and the *knack* of not hearing.”',
    'has it always been three|was it always three|has it ever been four|ever been four before|was it ever four|ever been more than three|ever been different':
      '“It’s been three for as long as *I’ve* said it,” says Edith. She takes a good deal of care over the *I’ve*.',
    'what if i say nothing|what if i don’t say anything|what if nobody counts|what if we don’t count|what does clock do if i don’t|what happens if i don’t count|what does clock do':
      '“It asks again,” says Edith. “From a little *nearer*. My uncle held out until it was inside his collar.”',
    'does it pay rent|who pays rent|does she pay rent|does ghost pay rent|who pays bills':
      '“In buttons,” says Edith. “On the first of the month, by my plate.” She holds her coat together. “They’re *my* buttons.”',
    'has anyone counted wrong|has anyone ever counted wrong|did anyone get it wrong|was anybody ever wrong|who got it wrong|who counted wrong':
      '“My brother,” says Edith. “You can see where, if the lamp’s behind you.” She moves the lamp, so that it *isn’t*.',
    'is there another way in|another way into room|other way into that room|is there another door|is there back way|is there secret passage':
      '“There’s the laundry chute,” says Edith. “One comes out very *clean*. One comes out rather a long time after.”',
    'did someone die here|who died here|has anyone died here|how many died here|did people die':
      '“One doesn’t care for the word,” says Edith. “We’ve had people *stay*.”',
    'what if she finds me|what happens if she finds me|what if it finds me|what happens when she finds you':
      '“Then it’s your turn,” says Edith. She looks at her own hands, back and front. “It’s a very *long* turn.”',
    'what time now|is it nine yet|how long until nine':
      '“Nearly nine,” says Edith. “It’s generally nearly nine. One gets a good deal of *mending* done.”',
    'what is for dinner|what is for supper|what are we eating':
      '“Soup,” says Edith. “I make it for three. It’s never *enough*.”',
    'who sleeps at end of landing|whose room is at end': '“Nobody,” says Edith. “The bed’s aired on *Thursdays*.”',
    'is it ghost|is there ghost|is she ghost':
      '“I’ve never cared for the word,” says Edith. “She’s *home*. It’s what the rest of us come back to.”',
    'why can’t we just leave|can we sell house':
      '“You may go out,” says Edith. “It’s only that you’ll be *counted* out.”',
    'why did corin come|why is corin here':
      '“You brought him,” says Edith. “In the car. You held the *door* for him.” She looks at you for some time.',
    'when did it start|when did counting start':
      '“In 1861,” says Edith. “There was a fever, and nobody could say who was *left*.”',
    'who are people in photos|who are people in pictures':
      '“Everybody who’s been *counted*,” says Edith. “You’ll see that there’s always one at the edge who moved.”',
    'is there cellar': '“There’s a cellar,” says Edith. “We don’t count *down* there.”',
    'what happened to last owner|who owned house before you':
      '“My father,” says Edith. “He said *five*, one night, to be funny.”',
    'what was my aunt like|what were you like as girl':
      '“I was very good at hiding,” says Edith. “I was only ever found the *once*.”',
  },
  scenes: {
    opening: {
      'who is laughing|who laughed|who is behind locked door|who is upstairs|who is up there|is somebody else in house|is there somebody else':
        '“The little one,” says Edith, before she can stop herself. “There’s nobody up there,” she adds. “She’s very *good* at it.”',
      'it’s a ghost|is it a ghost|is house haunted|is she a ghost':
        '“She’s a *child*,” says Edith. “She has only been one for rather a long time.”',
      'how many people are in this house|how many people|how many live here|how many are we':
        '“Three, if one looks,” says Edith. “You, and me, and the boy. It’s when one *doesn’t* look.”',
      'was three right number|was three right|is three right|was that right':
        '“It’s the *polite* number,” says Edith. “It has been let pass since I was a girl.” Upstairs somebody says “*Four*”, and is shushed, by nobody.',
      'you know who it is|do you know who it is|who is it edith|you know who that is':
        '“I ought to,” says Edith. “I’ve said good night to her for seventy-five years.”',
      'what happens if number is wrong|what happens if i get it wrong|what if number is wrong|what if it’s wrong':
        '“It makes it *right*,” says Edith. “If you say one too few, then there’s one of us too many. It sees to that.”',
      'who lived here before|who lived here|who had house before|who built house':
        '“Cranes,” says Edith. “My great-grandfather said the number, and then my father, and then I did. They’re all in the churchyard. *Nearly* all.”',
    },
    nursery: {
      'how long have you been hiding|how long hiding|since when are you hiding':
        '“*Since before SUPPER*,” says somebody small.',
      'who is counting|who is that|who is out there|who is on landing|are you girl who laughed|you’re the girl who laughed':
        '“*Me*,” says the landing. “*You’re not meant to TALK to me. You’re meant to HIDE.*”',
      'who was lying in bed|who was in bed|whose bed|who sleeps here':
        '“*I was being ASLEEP*,” says somebody small. “*It’s ever so hard. You have to do the breathing.*”',
      'are you ghost|are you dead|did you die here|did you die|how did you die':
        '“*I’m only HIDING*,” says somebody small. There’s a pause, out there in the dark. “*Nobody came*,” she says.',
      'where are you hiding|where are you|where is she hiding':
        '“*That’s CHEATING*,” says somebody small. It came from just behind you. You turn round, and it giggles, from just behind *that*.',
      'what if i just stand here|what if i stay here|what happens if i don’t hide|what if i don’t hide':
        '“*Then you’re CAUGHT*,” says somebody small, “*and I haven’t even STARTED.*” She sounds as people do who have been given soup for pudding.',
      'how old are you|how old is it|how old is she':
        '“*Six and three QUARTERS*,” says somebody, on the other side of the door. “*I’ve been it for AGES.*”',
      'is pillow warm|is it warm or cold|is bed warm|is it warm':
        'Warm; and a little damp, at the one side, where somebody has been trying not to *laugh*.',
      'what happens to one who’s found|what happens if you find me|what happens when i’m found|what happens to one who is found':
        '“*Then it’s THEIR go*,” says somebody, through the keyhole. “*It’s been my go since the KING.*”',
      'do you want story|shall i tell you story|would you like story':
        '“*Not the one with the wolf*,” says somebody, from under the bed. You *looked* under the bed.',
      'why do you count so high|why does it count so high|why hundred|why count to hundred':
        '“*It’s to be FAIR*,” says somebody on the landing. “*You’re ever so slow.*”',
      'who did you play with before|who did you play with before me|did they get tired|who played before me':
        '“*Edith*,” says the keyhole. It sniffs. “*She got KNEES.*”',
      'who dusts|how is it clean|who cleans nursery|how has it been clean all this time':
        '“One just leaves out the *duster*,” says Edith, from the bottom of the stairs.',
      'what is she counting|how far does she count|what happens at hundred':
        '“*A hundred!*” says somebody on the landing. “*Coming!*”',
      'whose toys|are there toys|what toys': 'There is a rocking horse. It is still *going*.',
      'who made fire|who lit fire|why is there fire':
        'Somebody has put on three small coals, with their fingers. You can see the *fingers*.',
      'is this your bed|whose bed|who sleeps here':
        'The dent in the pillow has got a little deeper. It is listening with its whole *head*.',
      'who is on landing|who outside|who said that|who is there': '“*Not telling*,” says the landing.',
      'why counting|what is she counting to|what happens at hundred':
        'Everybody knows what happens at a hundred. You have known it since you were four.',
      'how long you waiting|how long have you been waiting|how long have you waited|how long waiting for someone to play|how long since somebody played':
        '“*Since TEA*,” says somebody small. There’s a newspaper in the grate, for lighting the fire. It’s hoping for good news from *Mafeking*.',
      'what is your name|what are you called|what do i call you|who are you|what your name':
        '“*It’s on my PEG*,” says somebody small. There’s a row of pegs behind the door. The names have all been picked off, but one. It’s yours, and it has a new *duffel bag*.',
      'why clean|why is it clean|why is room clean|how come clean|why so clean|why no dust|who cleans here':
        'There’s a duster on the fender, cut down from a christening robe. Everything has been done, up to *here*. Above that it’s black.',
      'can it see me|can she see me|can you see me|does she have to look|does it have to look':
        '“*I’m not LOOKING*,” says the landing, very virtuously. “*Your left shoe’s undone.*” You look down. It is.',
      'does it know my name|do you know my name|does she know my name|do you know who i am|does house know my name':
        'It’s over the bed, in a frame, in cross-stitch, between two ducks. There’s the day that you were born. There’s a space left, for the *other* one.',
      'is there name on bed|name on bed|what name on bed|whose name on bed|is there label':
        'There’s a luggage label on the rail. *MINE*, it says. You turn it over. *You can have the side by the wall*, it says.',
      'do i get biscuit|do i get biscuit if i win|what do i win|what prize|what do i get if i win|is there prize|what happens if i win':
        '“*The winner gets to stay UP*,” says somebody small. It’s quite a tired voice. “*I’ve been staying up for AGES.*”',
      'what happens if you find me|what happens if i lose|what if i lose|what if you catch me':
        '“*Then you’re OUT*,” says the landing. It comes a bit closer. “*You’d like out. There’s lots of us.*”',
      'why are you doing this|why do you play|why hide and seek|why this game':
        '“*Everybody ELSE stopped*,” says somebody small. Something is dragged along the wallpaper, outside, like a finger.',
      'whose nursery is this|whose room is this|who sleeps here':
        '“*MINE*,” says somebody on the landing. “*A hundred!*”',
      'what happened to corin|what happened to him':
        '“Nothing,” says Edith. “That’s the *difficulty*. Nothing has ever happened to him at all.”',
    },
    book: {
      'who crossed it out|did you cross it out|why is it crossed out|who did the crossing out|correcting number|who keeps correcting|who corrects it':
        '“I only rule the margins,” says Edith. “The house does its own *corrections*.”',
      'what is right number|what should it say|what should number be':
        '“*Four*,” says the ceiling. Edith turns over a page, rather more loudly than one needs to.',
      'what happened in 1861|what happened back then|what happened here|how did it start|how did it begin':
        '“They played at hiding, before supper,” says Edith, “and one of them wasn’t found. There were three at table. Somebody said *four* all the same, to be kind to the mother. And the house *believed* them.”',
      'when did edith start saying three|when did you start saying three|why did you say three|why three':
        '“I was six,” says Edith. “I’d been taught to count what I could *see*.” She smooths the page. “It has crossed me out every night since.”',
      'what happens if i cross it out|what if i cross it out too|what happens if i change it':
        'You try it. By the time that you have put back the ruler there’s a small, neat line through *yours*.',
      'who owns ruler|who has ruler|whose ruler':
        '“There’s one in the schoolroom,” says Edith. She goes on with her knitting. “There isn’t a schoolroom,” says Edith.',
      'is there night with gap|is there any night with gap|is any night missing|any night without number':
        'There’s one, in March 1911: a date, and then a small wet ring, as if somebody had put down a *glass*, to go and look.',
      'when did you come edith|when did you come here|when did you come|when did edith come':
        '“I was carried in on the Sunday,” says Edith. “I’d been put *down* on the Saturday.”',
      'what does house want|does house want company|does house want me to get it right|does it want company':
        '“It would like you to look *up*, dear,” says Edith, “when you say it.”',
      'who was fifth|who was fifth one|why five|who was fifth person':
        '“Your grandmother had a *cold*,” says Edith. “She said that she wasn’t herself.”',
      'where were you at nine|where were you corin|where was corin at nine':
        '“Next to *you*,” says Corin. He thinks about it. “I remember looking,” he says, “and you were next to me. So I thought, well, that’s all right.”',
      'who is so patient|who crossed it out so neatly|who’s so patient|why so neatly|why neatly':
        '“It’s had a good deal of *time*,” says Edith. “And it was always very nicely brought up.”',
      'does it go down|does number go down|does it ever go down|who left if it goes down':
        '“By two, in the War,” says Edith. “It had them *back* by the Friday.”',
      'what was first number|how old is book|when does it begin|what oldest number|what is oldest number|what is first number':
        'It begins with a *4*. So many people have gone over it since, wanting to be sure, that it has come *through*. You turn the page, and there it is again, looking the other way.',
      'who crossed it out|who changed it': 'It is a very straight line. There is a ruler in the drawer. It is *warm*.',
      'who crossed it|who crossed out|why crossed out|who did that':
        'You hold it to the light. It was done with a school ruler, by somebody who put her tongue out to do it.',
      'how far back|how old book|who began book':
        'The first page says *1861*. The ink is brown, and the hand is the same as last night’s, and last night’s was yours.',
      'is that my handwriting|why is that my handwriting|why my handwriting|how my writing':
        '“It’s whoever’s turn it is,” says Edith. “I had lovely sevens, once. They were my *mother’s*.”',
      'what number|what does it say|what should it say':
        'It says *3*, under the line. Over the line somebody has left room.',
      'did you cross it out|did you cross this out|was it you who crossed it out|did you write this|corin did you do this':
        '“I can’t do *lines*,” says Corin. “I can do the three.” He does one, with a finger, in the dust on the table. It’s yours.',
      'what highest number|what highest number ever|what biggest number|what is most people ever|what was highest':
        '“Four,” says Edith. “We’d eleven to a wedding, once, and it wouldn’t hear of it. It said *four*.” She straightens the tablecloth. “One had to write to the families.”',
      'who kept book before|who kept book before me|who wrote before me|whose handwriting|whose other handwritings|whose are other handwritings|who wrote others|who writes in it|you wrote it yourself|you wrote it|did you write it|who wrote three':
        '“I’ve kept it since I was six,” says Edith. “I don’t say that I ever held the *pen*.”',
      'is there zero|is there any night with zero|is there date with zero|is there date with 0|was it ever empty|was it ever nobody|has it ever been zero|is there a 0':
        'Edith shuts the book, and keeps her hand flat on top of it. “No,” says Edith. “Nobody’s ever had the *heart*.”',
      'when does it first say four|when first four|when did it say four|when does it say four|where does it say four':
        'On the first page, at the top. It’s the only one in the book with a full stop after it, as though that had been all that anybody would ever need to *say*.',
      'when does number go down|when did it change to three|when did it become three|when did number drop|who changed it to three|who said three first|what did edith write first night|what did you write first night|what edith wrote on her first night|why did it go down':
        '“I was six,” says Edith. “They stood me on a chair, and asked me how many, and I said *three*.” She looks at the line. “It was how many I could *see*.”',
      'what year was corin born|when was corin born|what number corin born|what number year corin was born|what number was it when corin born':
        'You ask Corin which year that would be. He looks at the page, and at you, and at the page. “Is there one that nobody’s *using*?” says Corin.',
      'how can it be written already|how written already|why already written|who wrote it already|why is tonight already written|how does it know':
        '“It likes to be beforehand,” says Edith. “It’s ordered your *birthday*.”',
      'did somebody miss day|did anyone miss day|did anyone forget|what if you miss day|has anybody forgotten|ever missed night|did you ever miss night':
        '“Mother had the influenza,” says Edith, “so it came up, and did us itself. One lay very still. It counts by *toes*.”',
      'what happens if i write four|what if i write four|what happens if i change it|can i change it|can i cross it out':
        '“You may write what you *like*,” says Edith. “It’s very good about spelling. It’s only sums.”',
    },
    supper: {
      'who is she|who is fourth plate for|who is fourth plate|is it your sister|it’s your sister|who is it for|who extra place for|extra place|who are you laying for|who else is eating|plate for ghost|is it for ghost|is plate for ghost':
        '“She was my great-aunt,” says Edith. “She was seven, and I was six. I’ve had to be the *older* one ever since.”',
      'why does plate come back|why are there always four|why does it come back|why four plates|why can’t we take her plate away|take plate away|why can’t we take it away':
        '“It lays for whoever’s *home*,” says Edith. “You can take the plate away. You can’t take away that she’s in.”',
      'who is kicking me|who kicked me|what is kicking me|whose foot is that':
        '“Don’t kick back,” says Edith. “She’s only seven, and she’ll *tell*.”',
      'what happens if i leave it|what if i leave plate|what happens if we leave it there':
        '“Then she has had her supper,” says Edith, “and there’s a quiet night. I’ve left it for seventy-five years. It’s only a *plate*.”',
      'is it boy or girl|is it girl|is it boy|boy or girl': '“One doesn’t *ask*,” says Edith. “She’d be mortified.”',
      'why has plate got water|why is there water in plate|where is water from|why water in plate':
        '“It’s for the *daisy*,” says Edith, as one says it to somebody who has been brought up in a barn.',
      'did you pick it for me|did you pick daisy for me|is it for me|is daisy for me':
        'There’s another. It wasn’t there before you asked. It is in your *water*.',
      'aren’t you hungry corin|are you hungry corin|why isn’t corin eating|are you not eating':
        '“I had mine when you had yours,” says Corin. You look at your plate. You haven’t *begun*.',
      'did somebody drown|did somebody drown here|did she drown|did someone drown':
        '“In *that* pond?” says Edith. “It’s only up to a person’s chin.” She has put out a hand, flat, to show you which person.',
      'where cook|who cooked|what is for supper':
        '“Mutton,” says Edith. “It’s always been mutton. You’ll find that you don’t mind it, after the first *year*.”',
      'can we talk to her|say hello to her|can she hear us':
        'The daisy turns round in its water, to see who is speaking.',
      'what is in glass|why water|why daisy': '“She always *brought* something,” says Edith.',
      'do you see her|can you see her|do you see her too':
        '“I don’t look,” says Corin. He passes the salt to nobody. It is taken.',
      'how long has she been here|how long is she here':
        '“Since before the good china,” says Edith. “It was she who chose it.”',
      'why leave it|why leave plate': '“Because you’d only have to *fetch* it again,” says Edith.',
      'what for supper|what are we eating|what is for dinner':
        'Shepherd’s pie. A very small corner of it has already gone.',
      'what does she like|what does she eat|what girl like eat':
        '“Puddings,” says Edith. “She only ever eats the *skin*.”',
      'who put daisy|who picked daisy|who brought daisy|who laid':
        'There is mud on the cloth, in a line, at about the height of a child’s elbow. It goes out under the door.',
      'how long you laying four|how long have you been laying four|how long have you laid four|how long four plates|how long laying four plates':
        '“I lay *three*,” says Edith. “I’ve never laid four in my life.” She takes a potato. “I just wash them up.”',
      'do you like carrots|do you like peas|do you like vegetables|do you like potatoes|does she like vegetables':
        '“*I like them on YOUR plate*,” says somebody small. You look. There are rather more on it than there were.',
      'where daisy from|where did it find daisy|where did daisy come from|where did she get daisy|where find daisy at this time of year|how did she get daisy':
        '“There’s a bit of the lawn where it’s always May,” says Edith. “It’s about so long.” She has held out her hands, to show you. She sees what it looks like, and puts them in her *lap*.',
      'why plate wet|why is plate wet|why is it wet|who washed plate':
        '“She does her own,” says Edith. “She’s seen what I’m like round the *rim*.”',
      'who used to sit there|who sat there|whose chair is that|whose place is that|whose seat|who sits there':
        '“Nobody *used* to,” says Edith. She leans over, and moves the gravy boat back from the edge, away from an elbow.',
      'does it eat|does she eat|does ghost eat|can she eat|does it eat anything':
        '“Only the *middles*,” says Edith. You look at your slice of bread. You can see a good deal of Corin through it.',
      'does she like daisies|does it like daisies|why always daisies|why flower|what does daisy mean':
        '“It’s what one *brings*,” says Edith. “She saw it done, when she was seven. There was a long box in the hall, and everyone came by with a flower. She thought it was so polite.”',
      'is it sitting next to me|is she next to me|is she here now|where is she sitting|is she sitting here|is it here right now|where is she now':
        '“Not *next* to, dear,” says Edith. You become aware that your knees have gone to sleep.',
      'what if i take plate|what happens if we don’t lay it|what if we only lay three|can we just lay three':
        '“We did try it,” says Edith, “in the War. She ate off *yours*. One got so thin.”',
      'why does she stay|why doesn’t she leave|why is she here': '“Nobody ever called *all in*,” says Edith.',
    },
    mother: {
      'who is corin|who is he': '“There isn’t one,” says Corin, very low. “There’s only me, *doing* him.”',
      'who let you in|how did you get in|how did you get here':
        '“*You* did,” says Corin. “You held the door. People do, if one’s just behind them.”',
      'why doesn’t my mother know you|why doesn’t she know you|why has she never heard of you':
        '“She wasn’t in the *car*,” says Corin. “I’d only got as far as the people in the car.”',
      'what happens if i tell her|what if i tell her|what if i tell mum':
        '“Then you haven’t got a cousin,” says Corin, “and I’m still *standing* here.” He doesn’t say it as a threat. He says it as one says that one can’t swim.',
      'when did i first meet corin|when did i meet you|when did we meet|when did you come':
        '“Tuesday,” says Corin. “At ten past two. You said, *budge up*. It was the first thing that anybody ever said to me.”',
      'are you scared of me|are you scared of house|what are you scared of|are you scared':
        '“It’s the *adding up*,” says Corin.',
      'what is our grandfather’s name|what’s grandfather called|what was grandpa’s name|what is grandfather’s name':
        '“I called him *Grandpa*,” says Corin. “What did you call him?” He has leaned forward. He does so want to know.',
      'was there boy called corin|is there corin in family|do we have cousin corin|was there ever corin':
        '“There *was* a Corin, at your uncle’s,” says your mother. “No, I tell a lie. He was a spaniel.”',
      'what happens if you’re not careful|what if you’re not careful|what happens when you aren’t careful':
        '“I go a bit *general*,” says Corin.',
      'does house count him|does house count you|do you count|does he count as one':
        '“I hold my breath,” says Corin, “every night, till you’ve *said*.”',
      'what is first thing you remember|do you remember being anywhere else|what do you remember first|do you remember before car':
        '“Your elbow,” says Corin. “You said *budge up*.”',
      'how long you here|how long have you been': '“Since you *said* me,” says Corin.',
      'do you like being corin|like being corin': '“It’s got a *jumper*,” says Corin.',
      'will you hurt me|are you going to hurt me': '“I don’t know how,” says Corin. “I’ve only learnt *cousin*.”',
      'why pretend|why did you pretend|why lie':
        '“You said *three*,” says Corin. “There were only two of you. I thought, well, somebody had better *be* it.”',
      'what did mother say|what mother say about corin':
        '“Who, darling?” It is a bad line, but it was quite a clear *who*.',
      'what are you|are you real|are you ghost|are you my cousin': '“I’m being him as hard as I *can*,” says Corin.',
      'what is wrong with you|why are you scared|what are you afraid of':
        '“If she doesn’t know me,” says Corin, “then who’s *holding me up*?”',
      'do you remember boy|do you remember boy in green jumper|remember green jumper|mum do you remember boy|do you remember corin mum|did we know boy in green jumper':
        '“There was a green *jumper*,” says your mother. “Edith was always knitting it. We never liked to ask who was coming.”',
      'have you always been there|been careful my whole life|have you been careful my whole life|careful my whole life|how long careful':
        '“Only since Tuesday,” says Corin. “But I had to do *all* of it. I did being six on Wednesday, before breakfast.”',
      'who are you afraid of|who are you scared of|who is it you’re afraid of|who scares you|who frightens you|who is it':
        '“*Her*,” says Corin. He isn’t looking at the stairs. He’s looking at the telephone. “She’s only to say it *twice*.”',
      'did you come in car|did you come in car with me|were you in car|were you in my car|did you come with me':
        '“I *came* in it,” says Corin. He’s choosing his words. “I don’t say that I ever got in.”',
      'what if people stop believing in you|what happens if i stop believing|what happens to you if i stop believing it|what if nobody believes in you|what if i don’t believe in you|what happens if people stop believing':
        '“I’d go very quietly,” says Corin. “You’d find a jumper, behind the sofa, and wonder whose it was. You’d think, *that’s a nice green*.”',
      'is jumper someone else’s|whose jumper|who knitted jumper|who made jumper|who knitted it|where jumper from|who gave you jumper|is jumper someone elses|is jumper somebody else’s|is jumper yours':
        '“Edith does them,” says Corin. “There’s a whole drawer. They go up in *sizes*.”',
      'do you remember your mum|do you remember your own mum|have you got mum|do you have mother|what is your mum like|do you remember your mother':
        '“She hums,” says Corin, “and puts her hand *here*.” He shows you, on his own forehead. It’s what yours does. He glances at the telephone, to see whether you mind sharing.',
      'do you have birthday|when your birthday|when is your birthday|when were you born|when is corin’s birthday':
        '“Tuesday,” says Corin. He’s pleased to be asked one that he knows. “There was a *service station*.”',
      'did house make you|who made you|how were you made|did edith make you|what made you':
        '“*You* did,” says Corin. “You looked in the mirror, on the hill, and said *everyone all right in the back?*” He swallows. “The house only kept me warm.”',
      'who sat next to me in car|who sat next to me|who was in car with me|who sat in front seat':
        '“Your bag,” says Corin. “It had the *belt* on.” It’s plain that this has rankled.',
      'who drove here|who drove|who drove car|who was driving':
        '“You did,” says Corin. “I did the looking out of the *window*.”',
      'did child die here|was there child who died here|was there ever child who died|did child die in this house|mum did child die here':
        '“Not *died*, darling,” says your mother. “Mislaid. That’s what Granny always said. And then she’d go and see to the kettle.”',
      'how long frightened|how long have you been frightened|how long scared|how long have you been scared|how long afraid':
        '“Is that what it *is*?” says Corin. He pulls at the neck of himself, as one does with a collar. “I thought that it was just how they fitted.”',
      'can you leave|can you leave house|can you go outside|can you come home with me':
        '“I can do the *path*,” says Corin. “I get a bit thin about the gatepost. You’d have to hold on to something that’s mine.” He looks himself over, for something.',
      'what do you want from me|what do you need|what can i do for you|how can i help you':
        '“Just go on *laying* for me,” says Corin. “I don’t mind which end.”',
      'how do i know you|how do we know each other|how long have i known you':
        '“You don’t,” says Corin. “You saw me in the hall, and said, *oh, there you are*. I’d never been anybody’s *there* before.”',
      'adding up to what|what does it add up to': '“To one too many,” says Corin.',
      'are you one who shouldn’t be here|are you fourth|are you extra one':
        '“I counted,” says Corin. “I counted all of us, on the stairs. I kept getting it right, as long as I left out *me*.”',
    },
    gate: {
      'who killed edith|who killed her|how did she die|what killed her|what happened to edith|why is she dead|what happened to my aunt|what happened to aunt|aunt dead|how come she’s dead|aunt died':
        '“Nobody did,” says Corin. “She opened her mouth to say the number, and it wasn’t the one that she’d always said. I think that it *surprised* her.”',
      'you did it|it was you|was it you|did corin do this|did you do this|who did this':
        '“No,” says Corin. He holds out his hands, to see if they might have. “I’d have had to learn it from somebody. I’ve only ever had *you*.”',
      'what happens at nine|who will count now|what happens when it’s nine':
        '“Somebody has to say how many,” says Corin. “It was always her.” He looks at the chair. “There’s only you who’s *allowed*.”',
      'is she ghost now|is she a ghost now too|will she be a ghost':
        '“Not *yet*,” says Corin. “It hasn’t been told how many.”',
      'what was she going to say|what did she want to say|what number was she going to say':
        '“It wasn’t *three*,” says Corin. “I know how she does three. Her mouth’s the wrong shape.”',
      'what happens if i don’t count|what if i don’t count|what if nobody counts':
        '“Then it waits,” says Corin, “and nobody can go to bed. She told me that there was a night in ’fifty-one that lasted until *March*.”',
      'did you sit with her|were you with her all night|were you with her|who sat with her':
        '“*Till the fire went out*,” says somebody small. “*Then I did the fire’s GO.*”',
      'was she going somewhere|where was she going|was edith going out|why is her coat buttoned':
        '“To the *gate*,” says Corin. “She went most evenings. She always said that she’d forgotten her gloves.”',
      'is that number in book|is 109 in book|is there 109 in book':
        'It’s inside the cover, in pencil, in Edith’s writing: *109. 109. 109.* One of them has been rubbed out, and *108* put, and then a very small *oh*.',
      'is there letter in coat|is there letter|what is in her pocket|what is in coat':
        'There’s a bus ticket, a single. It’s for 1962. It has been folded and unfolded until it has gone as soft as a *glove*.',
      'did she know she couldn’t leave|did she know she couldn’t|did edith know she couldn’t leave':
        '“She told me that she *liked* it here,” says Corin. “She’d say so each time that she came back in.”',
      'did she know about you|did edith know':
        '“She knitted me the jumper,” says Corin. “She said *you’ll be cold, whatever you are*.”',
      'what time is it':
        '“Eight fifty-nine,” says Corin. “It’s been eight fifty-nine since you picked up the suitcase.”',
      'what do we do|what now': '“It’s nearly nine,” says Corin. “It’ll want a *number*.”',
      'why can’t i leave|why can i not leave|why can’t we leave':
        '“It hasn’t been *told* that you’ve gone,” says Corin.',
      'who held her hand|who was holding hand|who held hand':
        'It is about the right height for somebody standing on a footstool. There is a footstool.',
      'when did she die|how long dead|is she dead':
        'Her tea is cold, and there is a skin on it. Somebody has eaten the biscuit.',
      'who will say number|who says number now': '“You,” says Corin. “It’s *your* house.”',
      'who told me to leave plate|who told me|who was talking to me|who was talking on stairs|who’s been talking to us|who has been talking to us from stairs|who said leave it|who was on stairs|who was that at supper':
        '“It was *her*,” says Corin. “You’d said three. She’d have thought that it was rude to stop.”',
      'does she count|does she count tonight|do we count her|does edith count|is she one of us|do dead people count':
        '“She’s always been very *regular*,” says Corin. He looks at the chair. “I suppose it’s whether one’s in, or only at home.”',
      'what if i don’t say number|what if i say nothing|what happens if i don’t say any number|what if we say nothing|what if nobody says it':
        '“It goes by the coats,” says Corin. You both look at the pegs. He hasn’t got one. “It’s fine,” says Corin. “I don’t really feel the *cold*.”',
      'what if i say wrong number|what happens if i say wrong number|what happens at nine if i say wrong|what if i get it wrong':
        '“There’s a new piece of wallpaper, behind the umbrellas,” says Corin. He has been and stood against it. “It’s only a bit *taller* than me.”',
      'where was she going|where was she going with her coat on|why coat on|why is her coat on|where going|why was she wearing coat':
        '“To the gate,” says Corin. “She went on Sundays. She’d stand there, and lift somebody up, to see the *road*.”',
      'did you stay with her|did you hold her hand|did little one stay with her|were you with her|did you look after her|did girl stay with her|was it you|was it you little one':
        'There’s a daisy on the arm of the chair. It goes down, and comes up again, twice. You’ve never before been *nodded* at by somebody’s buttonhole.',
      'did she ever get out|did she ever get further|did she ever get further than 108|has anyone got out|did anybody reach gate|has anybody ever left|did she ever leave':
        '“She got to Bath, once,” says Corin. “The house sat next to her, on the train. It wanted to know how many there were in *Reading*.”',
      'how did you get past gate|how did we get in|why could we come in|why could i get in':
        '“It’s only got *in*,” says Corin. “I’ve had a look at the other side of the gate. They never painted it.”',
    },
    last: {
      'what is right number|which number is right|what is correct number|what should i say|which answer is correct|which answer|what is correct answer|what do i say':
        '“It hasn’t *got* one,” says Corin. “It takes yours. That’s what’s so awful about it.”',
      'are you alive|you’re not alive|are you real|are you dead|are you human':
        '“I’m *in*,” says Corin. “I don’t know if that’s the same. I’d like it to be.”',
      'what do you want from us|what do you want|what does house want|what does it want':
        '“*To know who to leave the light on for*,” says the hall.',
      'what happens if i say nothing|what if i say nothing|what happens if i don’t answer':
        '“*Then I’ll wait*,” says the hall. It lies down across all the doors, like a dog.',
      'what happened to one who said four|what happened to edith’s brother|who said four|what happens if i say four':
        '“There were three of them, and he’d said four,” says Corin. “So it fetched one more. It never asked him *who*.”',
      'who are you looking after|who do you look after|who is it looking after':
        '“*Whoever’s IN*,” says the hall. It sounds as your mother did, on the stairs, when you were late.',
      'what happens to corin if i say one|what happens to you if i say one|what happens to him':
        '“I go back to being *room*,” says Corin. “In the back of a car. It’s all right. There was a coat.”',
      'has anybody ever counted you|has anyone counted you|who counts house|who counted you':
        '“*I’m the one who ASKS*,” says the hall. It sounds as though it had never looked at that from the other side.',
      'can someone be counted and go out|can someone be counted and still go to shops|can we go to shops|can counted people leave':
        '“*Would they be LONG?*” says the hall. Behind you the front door has come off the latch, by about an inch.',
      'what was first number|what was first number in book|who was it alone with|who was first':
        '“*FOUR*,” says the hall. “*Then there was a fever. I went on asking.*”',
      'corin are you dead|are you dead corin|are you dead|is corin dead':
        '“You’d have to have been *born*, for that,” says Corin. “I only got as far as the jumper.”',
      'what if wrong|what happens if i say|what happens if wrong':
        '“It makes it right,” says Corin. “That’s all it ever does. It makes it *right*.”',
      'who is there|who is here|who counts':
        'There is you, and there is Corin. There is what is in the chair. And there is a thumb, and whoever it belongs to.',
      'who looked after you|who looks after you|who looks after house|who looked after you house':
        '“*There was a lady with a BUCKET*,” says the hall. “*She sang.*” It does you a bit of it, in the pipes.',
      'what happens to ones i leave out|what happens to others|what happens to people i leave out|what happens if i leave you out|where do they go':
        '“*They go where it’s QUIET*,” says the hall. It means that nicely. You see Corin look at the wallpaper.',
      'who started counting|did little one start counting|who began counting|did she start it|is it little one who started counting|did little one start it':
        '“*I only said COMING*,” says somebody small. She has had to take out the thumb. “*It was everybody ELSE who hid.*”',
      'are you lonely|is house lonely|can house be lonely|are you lonely or nosy|do you get lonely':
        '“*I’ve got nineteen ROOMS*,” says the hall. It seems to feel that this is an answer. The longer you stand there, the more it is.',
      'does edith count|does edith want to be counted|do we count edith|does my aunt count|is edith in|does aunt count if she’s in chair':
        '“*She’s sitting ever so STILL*,” says the hall. A floorboard goes up at one end, hopefully. “*Is she playing?*”',
      'can we go home|can we ever go home|can we leave now|will you let us go|if i say four can we go home|can we leave if i say four':
        '“*But you’re IN*,” says the hall. It’s really puzzled. It takes off your scarf, and looks at it, and hangs it on a peg with your name.',
      'what is your name|what your name|what is her name|what are you called|who are you little one|what’s your name you with thumb':
        '“*Mff*,” says somebody small. She takes out the thumb, to do it properly. There’s a pause. “*It had a W*,” says somebody small; and the thumb goes back.',
      'can i say names|can i answer with names|can i use names|names instead of number|can i say our names':
        '“*After DARK?*” says the hall. It’s deeply shocked. There’s less weight on your leg: she has needed both hands, for her *ears*.',
      'do you want to be counted|corin do you want to be counted|want to be counted corin|do you want me to count you':
        '“Yes,” says Corin. His eyes are shut. “Is that *greedy*? I’ve had since Tuesday.”',
      'is it for ever|is it for tonight or for ever|how long is it for|how long does it last|is it just for tonight|do i have to do this every night':
        '“*Only until TOMORROW*,” says the hall. It evidently thinks of this as the nice part. “*It’s always only until tomorrow.*”',
      'who did you lose|what did you lose|why look after people|why do you look after people|why do you need to look after people|why do you care who is in':
        '“*I only looked away ONCE*,” says the hall. There isn’t a creak in it. The weight leaves your leg, for a moment, and something pats the wall.',
      'what do you do with number|why do you need to know|why do you want to know|what is number for':
        '“*So I know how far to SHUT*,” says the hall. All over the house the doors stand a little open, like mouths at the dentist’s.',
    },
  },
  cast: {
    edith: {
      'how long you here|how long you live here|how long in house':
        '“All of it,” says Edith. “I went to Bath, in 1960. It was *no end* of trouble.”',
      'why you coat|why you wear coat|are you cold':
        '“One likes to be ready,” says Edith, and does up the top button, which was done up.',
      'what you do all day|what you do for work': '“I dust,” says Edith. “I wind the clock. I lose at snap.”',
      'have you eaten|what you eat|are you hungry': '“I’ve had an egg,” says Edith. “*We* had an egg.”',
      'did you marry|were you married|why never married':
        '“He came to tea,” says Edith. “He counted the cups. He had a *train*.”',
      'what you miss|do you miss':
        '“Being found,” says Edith. It is so quiet that it may not have been she who said it.',
      'do you love her|do you like her|is she nice':
        '“She’s never once broken anything,” says Edith, “that she didn’t put back.”',
      'favourite|what you like': '“The hour after nine,” says Edith. “We’re all *correct*.”',
      'why give me house|why me|why did you leave me':
        '“You left the landing light on, when you were three,” says Edith. “For *whoever wanted it*, you said. It was remembered.”',
      'why not left house|why never left house|why don’t you leave|why did you stay|why stay here|why hasn’t edith left house|why haven’t you left|why hasn’t aunt left':
        '“One can’t just *go*,” says Edith. “She’d get to a hundred, and come and look, and there’d be nobody hiding.”',
      'are you scared of it|are you afraid of it|are you scared of her|are you frightened|are you scared|are you afraid':
        '“Only of the stairs,” says Edith. “At my age. She always goes down in front, in case I *fall*.” She looks at you. “It’s that which one falls over.”',
      'how long have you known|how long known|when did you find out|when did you know|how did you find out':
        '“Since I was six,” says Edith. “I looked under the bed for my other shoe. She’d got it *on*.”',
      'why sad|why are you sad|why do you sound sad|why sound sad when you say leave it|are you sad':
        '“She asked me to come out and play,” says Edith. “I said, *in a minute*.” She looks at the clock. “I was washing my doll.”',
    },
    corin: {
      'how many|how many of us|how many are there|how many people':
        '“However many you *say*,” says Corin. His hand has closed on your sleeve.',
      'how old you':
        '“Nineteen,” says Corin. He looks at his hands, front and back. “They’re about nineteen. Aren’t they?”',
      'what you do|what your job|what you study': '“I’m at college,” says Corin. “It’s got— corridors.”',
      'have you eaten|are you hungry|what you eat':
        '“Is it time?” says Corin. He looks to see what you are doing with your fork.',
      'where you from|where you live|where you grow up':
        '“The back seat,” says Corin. He laughs, quickly. “The same place as you. Obviously.”',
      'favourite|what you like':
        '“Whatever you like,” says Corin. “No. Wait. *Green*.” He looks down at his jumper, delighted.',
      'what your mother called|who your mother|who your parents':
        '“Auntie,” says Corin. He can see that it was not quite it. “*Your* auntie.”',
      'do you sleep|did you sleep': '“I lie down,” says Corin. “I do the *breathing*.”',
      'did you hear that|did you hear it|is it just me|did you hear that too|can you hear that|can you hear it':
        '“Which part?” says Corin. “I can do you the *laugh*.” He opens his mouth. You say, rather quickly, that you’ve heard it.',
      'was that you|did you laugh|was it you laughing|was that you laughing|are you one who was laughing|was that you upstairs|are you laughing upstairs':
        '“Mine’s lower,” says Corin. He does it, to show you. Upstairs somebody does it back, and puts right the *end*.',
      'why not eating|why aren’t you eating|why aren’t you eating corin|why don’t you eat|don’t you eat|why won’t you eat':
        '“I *am*,” says Corin. He shows you: fork up, fork down, fork up. “Does there have to be something on it?”',
      'what did we do as kids|tell me one thing we did as kids|one thing we did as kids|what did we do when we were kids|what did we play as kids|tell me memory of us':
        '“We built a dam,” says Corin. “It took us all day. You cried when we had to leave it.” It did; you had. You’d been by *yourself*.',
      'favourite memory of me|what your favourite memory of me|best memory of me|what do you remember of me|what your favourite memory':
        '“The petrol station,” says Corin. “You looked in the back, and said *all right?*” He goes pink, a bit at a time. “You were asking the shopping. I said yes.”',
    },
  },
};
