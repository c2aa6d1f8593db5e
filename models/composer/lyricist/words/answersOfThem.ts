/**
 * Lines that respond to a fact about a person. Each response has three lines, and the first rhymes with the last; a
 * middle line in brackets can be left out. Marks show for which songs a response is: "+" warm, "-" sad, "~" funny, "!"
 * angry, "*" tale, "." quiet. Without a mark, it fits all songs. {he} is the person, or "you" if the song addresses
 * them.
 */
export const LYRIC_LINES_ABOUT_PERSON = `
died
- And still I set a place for two / (I catch my hand above the table) / It hasn't heard the news of you
- The house is quiet, more or less / (I leave the radio on talking) / It's company, I have to guess
-+ And people say it heals with years / (I don't want all of it to heal, though) / I'd like to keep it, even the tears
-+ I know the world goes on somehow / I only wish that it had waited / The way I stand and wait here now

turns
. And that's a lot of days to do / (The bath is done, the bricks are sleeping) / And now there's only me and you
. And there's no hurry to be more / (Tomorrow has its shoes on ready) / It's waiting quietly at the door
+~ The candles hardly fit the cake / (One deep breath now, we're all here watching) / So make it count, for goodness' sake | birthday
+~ And who on earth would ever guess / We'd all have said a good bit younger / Or, in this light, a little less | old
+~ There's one for running, one for noise / (There's one for asking why it's Tuesday) / The rest is all for breaking toys | small
+~ That's old enough to know what's right / (And young enough to do the other) / So do the other one tonight | grown
+~ The cake was meant as a surprise / (We hid it well. The cat has found it) / There's some left, of a smaller size | birthday
+ We've hung the lights, we've moved the chairs / (There's someone's aunt we do not know yet) / There's more of them upon the stairs | birthday
+ So let the old year take its bow / (The best of you was not back then) / The best of you is here and now | birthday
further .You've learned so much, you've come so far / You know the cat, you know the moon / You know the words for bus and star / And all the rest can wait till noon | small
further +~You've grown since breakfast, so it seems / Your sleeves have noticed, so have we / There's room in there for bigger dreams / And cake. There's room for two or three | young
further +~You're old enough to please yourself / Have cake for breakfast, sing off-key / Put all the clocks back on the shelf / And go to bed at half past three | old

aged
-+ They say that's old. It's not, it's not / (I would have taken twenty, thirty) / But oh, the mornings that we got
further -+I still step over you at night / You're not there, and I do it still / My foot has learned to do it right / I don't suppose it ever will | pet

hurts
+- And I've got soup, I've got a chair / (I've got a film with no one kissing) / I've got all night. I'm here. I'm there
further +-You needn't talk, you needn't eat / You needn't tidy up a thing / I'll sit here, with my feet by your feet / And if you like, I will not sing | you

texted
- Nine words, a full stop and my name / (I read it standing in the hallway) / The kettle boiled on, all the same
!~+ You couldn't even spell "goodbye" / (I marked it, and I sent it back then) / You got a C. I'm wondering why
further -I've read it on the stairs, in bed / I've read it till the screen went black / I typed a hundred things instead / And never sent a letter back
further !~I've read it out to all my friends / They gave it two, they gave it three / They liked the bit at which it ends / They said, "That's all he wrote?" Poor me

cheats
+~ We've never caught {him} with an ace / (We've searched the sleeves, we've searched the slippers) / There's nothing but that honest face
further ~+We play for matchsticks and for sweets / {He} {has} them all by half past eight / No angel looks like that, and cheats / We'd love to ask. We sit. We wait

treats
+ I'm never late, I'm never full / (I smell it from the garden gate on) / It's stronger than a tractor's pull
+~ The last one's always left for me / (It's never there, but that's the story) / I come at two. It's served at three
further +I've got the recipe by heart / I've got the bowl, I've got the pan / It all goes well, up to the part / Where no one does it like {he} can

jokes
+~ We laugh a bit before the end / (We know it better than our birthdays) / You'd miss it like you'd miss a friend
further ~+There's one that has a priest, a goat / There's one that no one understands / There's one where someone eats a coat / {He} tell{s} that one with both {his} hands

feels
+ And that's all right, and that's okay / (I feel a bit of both, to be honest) / So here's my hand. We know the way
further +You'll find a hook there with your name / You'll find a friend who's just as shy / Tonight you'll say it was a game / And you'll know how, and so will I | young

fears
. The dark is only day asleep / It's put its colours in a drawer / And they're all yours, for you to keep | dark
. But I am here, and here I'll stay / (We'll count to ten, we'll count together) / And then the fear has gone away
~* We've told {him} there is nothing there / {He} nod{s}, {he} thank{s} us for our trouble / And stay{s} exactly on that chair
+ But being brave is not a size / It's knowing well what makes you tremble / And looking it between the eyes
* So say it softly, if you must / (The strong have one small door left open) / There's not a soul that they can trust
further ~*{He} packed a bag for every case / A rope, a lamp, a second hat / {He} read the leaflet, pulled a face / And said, "I'm fine." And that was that | awake

hates
+ So I won't bring {it} up again / (I've hidden every last reminder) / I love you more for it since then | you
~! Just say the word and watch {him} go / {He} {has} a speech, {he} {has} some pictures / It isn't short, as we all know
~! We've tried to change it, and we've tried / (There was a chart, there was a promise) / We're not allowed to say who cried
further ~!We tried it once, a year ago / With {a}, well disguised, and small / {He} looked at us. {He} seemed to know / We found it later, in the hall

loves
. So hold on close, and hold on tight / (And if you drift away to somewhere) / You'll go together through the night
. So take {it} with you when you sleep / (There's room enough behind your eyelids) / And what you dream is yours to keep
+ It's written all over {his} face / (You'd know it from across the street) / In any weather, any place
+ And anyone who knows {him} knows / {He} light{s} up like a kitchen window / The whole room feels it, and it glows
~+ Don't bring {it} up when it's gone ten / {He'll} take a breath, {he'll} pull a chair up / And no one gets to bed till then
~ If {he} could marry {it}, {he} would / (The rest of us have had a meeting) / And we agreed it does {him} good
~+ {He'd} choose {it} over gold or fame / ({He'd} choose {it} twice on any Sunday) / And, to be fair, I'd do the same
further .Tonight {a} will come along / We'll sail there in a paper boat / And {b} will hear this song / And yawn, and ask for one more note
further .Tonight {a} will come along / We'll sail there in a paper boat / We'll hum the very softest song / And no one has to hit the note
further +~They asked me what {he'd} like to get / I said {a}, I said it twice / There's been no other answer yet / There's been no need of more advice
further +~And if {he's} late, we all know where / It's {a} again, it always is / We call {his} name, we save {his} chair / We start without {him} with the quiz
further +If I could paint, I'd paint {him} so / With {a}, and the sun behind / I can't, and so I sing it, though / It's still the best one of its kind

loved
-+ And now it's me who carries on / (I think of {him} each time I try {it}) / And for a while, nobody's gone
-+ I can't go past it to this day / Without a nudge, without a smile / Without a thing I'd like to say
further -+I bought {a} the other day / I hadn't planned to, passing through / I put it down, I walked away / I turned around. It's here. For you | you

left
- I still get out two cups for tea / (I put the one back in the cupboard) / As if there's someone there to see
- I heard the door, and then the street / I never knew how loud a kitchen / Can be with just one pair of feet
- And I said, "Fine," and held the door / (I've thought since then of better answers) / I've thought of twenty. I've thought of more
!+~ And now I sleep across the bed / (I've got the quilt, I've got the window) / I've got some room inside my head
!~ I hope it's raining where you are / (I hope the shop's run out of coffee) / I hope a gull has found your car
further !~+I bought myself the bigger cake / I had the window and the view / I laughed until my ribs would ache / And not one bit of that was you

took
-~!+ The rest of it I could forgive / But tell me how, without {o} / A person is supposed to live
-~! I would have helped, if you had said / I found the place where {o} wasn't / And had to sit down on the bed

keeps
~!+ I'd ask about it, but we'd speak / And I've been doing so much better / I haven't sighed for half a week
~!+ And I have never said a word / I tell my friends I hardly notice / I've told them daily. They have heard
- And I don't want it back, it's true / It's only that it knows the story / And goes on living there with you

met
+ And nobody heard the bells begin / (It looked like any other Tuesday) / That's how the best things wander in
+~ A little look, a small hello / (The kind of thing that no one notices) / And look how far a thing can go
+ It could have gone another way / One minute more, one minute later / And none of us were here today
further +They ought to hang a little sign / Up {place}, for all to see / "Two people stood here once in line / And look at them. It's meant to be."
further +I wonder who we'd be today / If one of us had caught a cold / If one had gone the other way / There'd be no story to be told

taught
+- And never told me I was slow / {He} let me get it wrong, and waited / And that's the way I came to know
+- And that's a thing you can't unlearn / (I show it now to someone smaller) / I think that's how we take our turn
further +-I do it your way to this day / I hold my hands the way you showed / And if I lose it on the way / I hear you laugh, and find the road | you

retires
+~ The alarm clock's heard the news by now / It cried a bit, it packed its boxes / It has to live without {him} somehow
+~ And who'll know now what no one knows / Which key fits where, which tap is moody / And where the last good biscuit goes
further +~Tomorrow morning, half past eight / You'll sit there with your toast and tea / And think, "They're waiting. I'll be late!" / And then you'll laugh, and let it be | you

moves
*+ {He} {has} a key, {he} {has} a bed / (The bed's a mattress and a blanket) / And half the map still in {his} head
+- And half {his} things are on the floor / I'm writing "fragile" on the boxes / I never meant it so before
+- I've looked it up, it's not so far / The moon is just the same one over there / So wave at it from where you are
further +-I've learned what time it is out there / I've put a second clock up, too / It's hanging by the kitchen chair / It doesn't tell the time. It's you | you

gave
+- And never asked for any praise / I only learned to count it later / In tired eyes and early days
+- I was too young to understand / (I thought that money came from pockets) / I see it now in both your hands

saved
+- There isn't any word that size / (I've looked in all the bigger books) / I've only got these two wet eyes
+- And then you said, "It's what we do" / As if it had been any Tuesday / As if the world was full of you
further +I don't know if you think of it / You've done the same for fifty more / But I have kept it, every bit / It's why I'm singing at your door | you

ill
+- And if you lose my name, I'll stay / (I'll say it to you in the morning) / I'll say it to you every day
+- So I'll be here, and here's my hand / We'll take it slow, we'll take it small steps / You needn't say you understand

was
*- Before the night, before the name / You'd see a light left in the window / And anyone could come. They came
+- And I thought no one knew as much / I followed {him} around for hours / And everything was safe to touch

job
+ It doesn't make the evening news / It's early starts and lukewarm coffee / And someone else's muddy shoes

waits
- The hours go by, the door stays shut / With every step outside {he} look{s} up / It could be, and it might be, but
*.- The evening comes, the evening goes / ({He} keep{s} a lamp where you could see it) / What {he} {has} given up, who knows

waited
- I still look there when I come home / And there's the place, and there's the quiet / And me, who says hello alone
-+ And no one else was ever so glad / I might have been away for minutes / You'd think I was all that {he} had

leftHome
+- The bed is made. It stays that way / (I cook too much, I can't unlearn it) / I set your plate out yesterday | you

silence
+~- And I would do the same, it's true / (I'd let it ring, I'd watch it ringing) / I only hope this song gets through | apology
- I've learned the sound of no reply / (I say hello to it by now) / It never seems to tell me why

patient
+- Not once. And I did, day and night / (I told the postman and the ceiling) / You put the kettle on. Sat tight | you

forUs
+ Some people talk, some people do / (And some just smile and don't explain it) / I know which one of these is you | you
+ You'll say it wasn't much to do / (You'll say that anybody would have) / And no one did it. Only you | you

long
+~ And some things won't be hurried, no / (The clocks gave up, the clocks were wrong, though) / And look, it came. It just came slow

beaten
+~!-* {He} made a fuss, {he} made a face / (We counted ten, we rang the bell then) / And now {he's} back there in {his} place

late
~+ We tell {him} seven, meaning eight / ({He} {has} a different clock from us) / But, all the same, {he's} worth the wait
further ~+We've bought {him} watches, one, two, three / We set them all ten minutes fast / {He} said, "How kind!" and stopped for tea / And came in smiling, and came last

noise
!~ I've banged the wall, I've rung the bell / I've lain there planning in the darkness / Some things I'd rather not quite tell
!~ There's half the street awake by then / (There's me, the ceiling and a pillow) / It stops. I breathe. It starts again
further ~!The cat next door has moved away / The milkman wears a woolly hat / The birds get up and ask for pay / And who could blame the birds for that

refuses
!~ {He} say{s} "tomorrow", {he} say{s} "soon" / (I've got it all in writing somewhere) / I think the last one was in June
!~ I've asked {him} once, I've asked {him} twice / (I've asked in capitals and colours) / The third time, I was not so nice

fumbles
~+* But, oh, {he} tr{ies} with all {his} might / There's noise, there's smoke, there's some confusion / And now and then it turns out right

wants
+* And who are we to tell {him} no / The best of things sound slightly foolish / Until you pack your coat and go
+-* And no one's shown {him} how it's done / ({He} make{s} it up a bit each morning) / Some days, {he} feel{s} like number one

state
+~ And that's the way we like {him} best / ({He} never said {he} {was} an angel) / And we've had a look at all the rest
+~ I'd know {him} by it anywhere / If someone made another like {him} / I'd say they'd better make a pair

together
+ With all the weather that there's been / (Some days of storm, some days of sunshine) / It's still the best thing that I've seen

home
+ And there is hardly room to sit / (It's loud, it's full, it's never tidy) / And no one here would change a bit

pet
~+ And then {he} give{s} me such a look / (As though it's me who ought to worry) / As though {he} had it from a book
~+ And I forgive {him} every time / (One look from {him}, the case is over) / There's never been a smaller crime
~+ {He} run{s} the place, I pay the rent / (I asked if I could have the sofa) / You wouldn't guess how that one went
further ~+I bought a basket and a toy / I bought a cushion, soft and blue / {He} slept inside the box with joy / It's cardboard. It was free. It's new
further ~+I've told {him} "no" in every tone / I've told {him} "off", I've told {him} "please" / {He} think{s} it's how I use the phone / {He} yawn{s}, and settle{s} on my knees

used
-+ And I can see it, plain as day / (I'd know the light, I'd know the hour) / I hope it never goes away
-+ And no one has to tell me how / I shut my eyes, I hear the kitchen / And there you are, as close as now
-+ If I could have one hour again / I wouldn't ask for any wisdom / I'd only ask for that, and then
-+ I never thought to write it down / You think that things like that keep coming / Like buses through the middle of town
-+ And nobody does it quite that way / (I've tried it since. It's close, not quite it) / I'll try again on Saturday

themDoes
. And I don't mind, and I'll be near / (I've got my slippers, got my singing) / There's nowhere better than right here
. And so we hum, and so we sway / (The street has put its lights on softly) / And bit by bit, you sail away | you
. The moon has heard about it, too / (She told the stars, they told the rooftops) / They're keeping very still for you | you
*!~ {He} tip{s} {his} hat, {he} say{s} "Good night" / (And no one ever sees it coming) / {He's} always dreadfully polite | villain
*!~ {He} do{es} it with a little dance / ({He} {has} a special coat for evenings) / You'd clap, if you were given the chance | villain
*+ And if they ask you, was it so / (There's some who'd swear it on a candle) / Say yes. And then say you don't know
*+- The town goes by, the town goes home / (And some look up, and some don't notice) / And some walk slower, on their own
- And I hold on to it, I do / (It's small enough to keep in pockets) / It's big enough to see me through
- It's no one's fault, it's no one's crime / (I tell myself while doing dishes) / I tell myself most of the time
*~ You wouldn't think it, would you, though / (You'd sooner think it of a postman) / It only goes to show, to show
*~ And where's the harm, and who's to mind / (There's bigger trouble in the papers) / The world could use more of that kind
*!- It isn't in the book of rules / (They looked it up, they closed the book then) / It's not a thing they teach in schools
+ And I just thought you ought to know / (You'd never bring it up, I know you) / So here it is, from head to toe | you
+ Not everybody sees it. I do / (I've seen it more than once, and kept it) / And now I've put it in here, too
+ If someone asks me who you are / (I'd leave the hair out, and the birthday) / I'd start with that, and not get far | you
+ And on the days when I feel small / I think of that, I stand up straighter / And I'm not small then, not at all
~ I've tried to do it, too, but no / (I pulled a muscle, broke a saucer) / Some people have it. Watch them go
+ Let others have the silver spoon / (Let others have the house with pillars) / I've got you, and I've got this tune | you
~ We hired a man to ask {him} why / (He had a tie, he had a notebook) / He left at four. We heard him cry
~ I've read a book on how to cope / (It says to breathe, it says to journal) / It doesn't say a word of hope
~ There's talk of making it a sport / ({He'd} win it, and {he'd} win it yearly) / We'd have to build a bigger court
*- And that is all there is to tell / ({He} turn{s} a collar up, and wonder{s}) / The rain goes on. The rain means well
*- And no one saw, and no one knows / (There's things you carry like a lantern) / And on it burns, and on it goes
*! And those who ask don't ask again / ({He} smile{s}, {he} wipe{s} {his} hands, {he} listen{s}) / The clock goes on from nine to ten
*!~ And always with a little bow / You'd never think it of those fingers / You'd never think it. Think it now
~ We study our shoes, we study the floor / (There was a talk, there was a poster) / And now {he} {does} it a little bit more
~ We've talked about it more than twice / {He} nod{s}, {he} smile{s}, {he} say{s} {he} get{s} it / And that's the end of our advice
~ I left a note. I signed it "All" / ({He} read it twice, {he} thought it lovely) / {He} {has} it framed now on the wall
~ There was a vote. It wasn't tight / {He} counted, too, {he} called it shocking / And went and did it all that night
+ And that's the thing I know {him} by / ({He} never needed any reason) / And no one's ever asked {him} why
+ It's such a little thing to do / But if you took it from the world / I think the world would notice, too
! I've smiled for weeks, I've smiled for years / (I've smiled until my teeth were aching) / I've had it now up to my ears
! And someone has to say it loud / (So here I am, and here's a drum kit) / And here's a reasonably big crowd
* You'd pass {him} by and never know / Some people carry such a story / Inside their coat, through rain and snow
*- It's such a quiet thing to see / ({He} think{s} that nobody is watching) / There's just the moon, the night and me
*~ {He} {has} a plan, {he} {has} a map / ({He} {has} a way of looking harmless) / And then, if there is time, a nap
*~ The experts have been called to see / (They frowned a lot, they took some pictures) / They left, and charged a modest fee
- And I say nothing, I just stay / There's things you only see by lamplight / And never find the words to say
further *!{He} look{s} at {o} late at night / {He} hum{s} a tune, {he} lock{s} the door / {He} wave{s} a little candlelight / And smile{s}, and think{s}, "There's room for more." | villain
further *!{He} {does}n't do it for the gold / {He} {does}n't do it for the crown / But oh, when nights are long and cold / There's no such fun in all the town | villain
further ~They'll build a statue in the square / With {o} in its big stone hand / The pigeons will be sitting there / And only we will understand
further ~We put {o} on the list / As number one of number three / We talked till four, we shook a fist / And {he} asked if there might be tea
further ~If only {o} could talk tonight / There'd be a thing or two to say / There'd be a lawyer, and he'd write / And there'd be court by Saturday
further +One day, when I am old and slow / They'll ask me what you're like, and then / I'll start with {o}, and they'll know / They'll laugh, and ask me once again | you
further +There's days when nothing turns out right / The bus is gone, the milk is, too / I think of {o}, and by night / I'm laughing, and it's all from you | you
further *They sing of {O} in the town / In whispers, when the lamps are low / The old ones put their tankards down / And say there's things you shouldn't know
further *The moon came up to have a look / It's seen some things, it's seen a few / It wrote of {O} in its book / And underlined it. Wouldn't you

themDid
~ We've sworn an oath, we've shaken hands / (It never happened, no one saw it) / It's printed now on shirts and cans
+ {He} wouldn't tell it, so I do / ({He'd} put it in a tiny sentence) / It needs a verse. It might need two
+ And that's the news, and here's the tune / (I couldn't keep it till tomorrow) / I nearly told the man in the moon
+ I think of it when days are grey / (I take it out, I turn it over) / I put it back, and it's okay
+ It's quickly said. It isn't small / (It took a lot of getting up for) / I'd like it written on the wall
~ I wasn't there, I wish I'd been / (I've had it told to me by seven) / It's still the best thing I've not seen
~ {He} say{s} {he} {was} just having a look / (There's one small part {he} always leave{s} out) / We know it all. We wrote the book
~ And we were told to never tell / (So here it is, with drums and chorus) / I think we've kept it rather well
~ There's proof of it, and I know where / It comes out once at every party / And {he} pretend{s} {he} {does}n't care
+ I've kept it since, I've kept it whole / (I had to put it in a song, though) / It's much too big for one small soul
+ And everybody had to know / ({He} told the neighbours and the postman) / {He} told the pigeons, row by row | child
- And I can see it, clear as day / (I turn my head, and there's the moment) / I blink, and then it goes away
*!- They tell it low, they tell it late / (With one hand cupped around the candle) / They keep an eye upon the gate
*!+- You won't find that in any song / Or only in the ones they whisper / And even those have got it wrong
*! And not a soul in there asked why / (The candles leaned as {he} came walking) / The very ravens shut one eye
*! The bells forgot what bells are for / (It snowed that night on half the kingdom) / And no one spoke of it any more
*~ {He} tell{s} it better every year / ({He} tell{s} it to whoever's buying) / The wind gets up, the sharks appear
! And never blinked, and never called / I've had a year to find the answer / I've got it now. I'm still appalled
further *They sing of {O} in the town / In whispers, when the lamps are low / The old ones put their tankards down / And say there's things you shouldn't know
further ~They'll build a statue in the square / With {o} in its big stone hand / The pigeons will be sitting there / And only we will understand
further +There's days when nothing turns out right / The bus is gone, the milk is, too / I think of {o}, and by night / I'm laughing, and it's all from you | you

has
+* And that is all {he} need{s}, it seems / (The rest of us have bags of worries) / The rest of us have bags of dreams
+ And if you meet {him}, you will see / (It suits {him} better than a crown would) / It wouldn't look that good on me | of
+~ It's better than a golden crown / (There's people turning round to see it) / There's no one like you in this town | you

overcame
+ And no one here has half your fight / You looked it in the eye and told it / "Not now. I'm busy. Not tonight."
+ So if you're asking why we're loud / (We had some months of being quiet) / It's you. We're grateful, and we're proud
further +I came with grapes, I came with fear / I didn't know what I should say / You told a joke into my ear / You got me through it, by the way | you

failed
+~ But who still counts the times you fall / The ones who laugh have never tried it / You tied your shoes and tried them all

loses
*~ Now, some would kick, and some would cuss / {He} tipped {his} hat, {he} said, "That's Tuesday" / And walked down slowly to the bus
*!- And something in the house went out / ({He} never lit the lamps in there now) / And no one heard {him} weep or shout

ahead
+ So breathe in once, and breathe out slow / (You've done the work, you've done the worry) / There's just the door. And in you go
+~ So eat your toast, and find your shoe / (And if they're stern, imagine pyjamas) / There's no one here but roots for you

petDid
~+- And looked at me with both those eyes / (As if it was a simple accident) / As if it was a nice surprise
-+ And no one ever asked you to / You took the job, you kept the hours / I don't know many souls who do
further ~+!I rang insurance, half past two / I said it was {o}, and why / They asked if {he} {was} sorry, too / I looked at {him}. I couldn't lie

won
+!~ You should have heard the kitchen chairs / (You should have heard the bus, the whole bridge) / You should have heard us on the stairs

gift
+ I've had big presents, had them all / (I've had a watch, I've had a voucher) / But this one's still upon my wall
+ I have it still, and I have you / (It's much the same, the way I see it) / I've never needed number two | you

must
*-+ And no one tells you how it's done / (You stand there, and you count your breathing) / You'd rather be some other one
*- And if you wave, you wave it small / (You keep your face till round the corner) / And then you hold on to the wall

someone
*-. You'd see {him} there most every night / (You'd think that {he} was only waiting) / For someone else to find the light
*+- And if you'd pass, you'd see it, too / (A little lamp, a little longing) / The kind of thing that could be you

off
+~ And we'll be here, and we'll be fine / (We'll learn at last which form is which one) / We'll only ring you after nine

proposed
+~ I said, "What?" and then said, "Yes" / (A dog looked up, a lady clapped, and) / I dropped my chips upon my dress

waitsForMe
+ I run, I wave, I lose a shoe / ({He} look{s} ahead, {he} start{s} to whistle) / You could have gone. You never do | you

drives it
+~ The cones are safe, the kerbs have wept / (The man who tests you wiped his forehead) / He says it's the first night he's slept

leaves
+- And no one wants to say it first / (We've cake, we've cards, we've paper tissues) / And each of us has got it worst
+- And half the chairs already know / (They've lined up closer to the window) / They'd like to wave to you, and so
`;
