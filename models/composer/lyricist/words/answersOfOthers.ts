/** Same format as `answersOfThem.ts`. */
export const LYRIC_LINES_ABOUT_SINGER_OR_THINGS = `
fought
+~- And who was right? I've lost the thread / (I won it, I think. I felt awful) / I wish I'd hugged you there instead
+- I can't remember what I said / (I only know that I was shouting) / And then how quiet it was in my head
further +~-I thought {a} was worth a war / I've thought it over since, and no / There's one thing that I want much more / It's you, and it's to tell you so

silent
-+ And both of us are good at it / (I've had the phone here in my hand, though) / I pick it up, and then I quit
-+ I start to tell you things, and then / (A joke, a recipe, the weather) / I put them by for who knows when
further -+I know your door, I know your bell / I've stood there twice, I've stood there long / I had it ready, what to tell / I went back home. I wrote this song

sorry
+~- I know, I know, I know, I know / (You said, "It's fine." It wasn't fine) / I've come on foot to tell you so
+~- And if I could, I'd take it back / (I've said it to the bathroom mirror) / The mirror said to cut me some slack
+~- There's no excuse, I know there's none / (I looked for one, I looked all evening) / So here I am. I wrote you one
+~- And "sorry" is a little word / I've practised it since six this morning / It's the worst speech you've ever heard

childhood
+- And when I close my eyes, it's there / (The same old light on the same old corner) / The same old summer in the air
+- And I could walk it in the dark / I know each gate, I know each doorstep / And which of all the dogs will bark

misses
-+ It's quiet now, it's not the same / (I talk to people of the weather) / I stop each time before your name
-+ It comes at night, it comes in waves / (I'm fine with nearly all the rooms here) / It's just the hall that misbehaves

movesOut
~-+ The rooms are bigger with no chairs / (I say goodbye to every doorknob) / Goodbye to the seventh of the stairs

broke
~! I've searched the coat, I've searched the chair / I found a button and a ticket / I'd sell them, but there's no one there
~! My bank has sent a little note / (It says they're thinking of me often) / I'd write them back. I've pawned my coat

sleepless
-+ The ceiling knows me by my name / I count the sheep, they count me back / We're all awake, and all to blame
-+ My thoughts go round, they slam the doors / (They bring up things from years ago) / They walk about on all the floors

early
+! The street's asleep, my shoes are not / (I tie them up, I don't discuss it) / I give the day the best I've got
+! My bed put up a decent fight / It made some very valid points there / I left it arguing, in the night

drives
+- The radio is turned down low / (The signs come up, the signs go under) / There's nowhere that I have to go
+ The windows down, the map put by / (There's half a song left in the engine) / And all of that enormous sky

shared
+ With one good pan and one good chair / (I know your knock, I know your coffee) / I know your footstep on the stair

argue
+~ You'd think that one of us would win / (We've had the same talk for ages) / I love the bit where we give in

years
+ With all the weather that there's been / (Some days of storm, some days of sunshine) / It's still the best thing that I've seen
+~ And people ask us how it's done / You say, "You learn to share the blanket" / I say, "You learn to live with none"

survived
+~ And look at us, we're still in line / (A little older round the eyelids) / And if you ask us, we're just fine

lose
+~ And come the weekend, there we stand / (We've got the scarves, we've got the voices) / We've got the worst luck in the land
further +~We built a shelf for all our cups / It's got a fern now, and a phone / The fern has had its downs and ups / It won a ribbon on its own

sea
+ With sand in every coat and shoe / (The windows whistle, and we let them) / We like the tune. We hum it, too

ready
+ And then we stood there, rather proud / (With paint on both our hands and noses) / And said the name, for once, out loud

loveIt
+ And I don't need a reason why / You wouldn't ask it of a window / Why it's in love with all that sky
~ And I have tried to live without / (I got as far as Tuesday lunchtime) / I don't know what that was about

iDid
+ I'd do it all again today / (I wouldn't change a single minute) / I wouldn't want another way
+ I tell it still, I tell it well / (I get the best bit right each time now) / It's still the one I like to tell
-+ And still I turn it round and round / (I hold it up against the window) / I never know quite what I've found
~ If you were there, then speak it low / (I've changed my hair, I've changed my jacket) / I'd like it if it didn't show
~ I looked as clever as I could / (If someone asks, I meant to do it) / It was a plan. The plan was good
~ There is a moral, I suppose / (I've looked for it in all my pockets) / I think it went the way luck goes
+- And some of it I carry still / It's not in boxes or in pockets / It's like a lamp left on the sill
-! I didn't know it at the time / You only hear the door closed later / As bells, long after, go on to chime

weDid
~ And no one said a word at all / Then someone laughed, and that was it then / We had to hold on to the wall
+~ And if you ask me what it's worth / I'd take an hour of it over / For any other place on earth
+- And some of it I carry still / It's not in boxes or in pockets / It's like a lamp left on the sill
- We didn't know how good it was / You never do until it's over / You think it stays, the way love does

iDoes
+ And all the rest can wait for me / (The post, the phone, the great big questions) / They know exactly where I'll be
~+ And some may laugh, and some may stare / (I've seen what they get up to, mostly) / I wouldn't swap. I wouldn't dare
- Some days it's heavy, some days less / (I carry it from room to kitchen) / And what it weighs is hard to guess
+ It's not a lot to sing about / (I'll sing it, though, I'll sing it louder) / And there, you see, the tune is out
~! And no one's thrown me a parade / (I'd like a flag, I'd like a trumpet) / I'd like a little lemonade
~ I wouldn't call it quite a plan / It's more a thing that keeps on happening / I stop it always when I can
- And no one asks, and I don't say / (I've got a face I keep for people) / I hang my smile up with the day
! And if that's wrong, I'll do it loud / (I've been polite for half a lifetime) / I'm better at it in a crowd

weDoes
+ You wouldn't put it in the news / (They've got the weather, got the money) / They'd need a song. They'd need the blues
+~ It takes us all, it takes us long / (And someone always brings the biscuits) / And here we are, inside a song
+~ And if it's wrong, we'll do it twice / (We've had it now from all the neighbours) / We're very fond of their advice
- And no one says a word of it / There's such a lot that fits in silence / We look, we nod, we wait a bit

fails
~! I've tried a kick, I've tried a prayer / (I've called it names, I've called it darling) / It doesn't even seem to care
~! I've read the book, I've asked a man / (He shook his head, he sucked his pencil) / He said, "It does it when it can"
~! It's nothing new, it's nothing strange / (I've got a folder full of letters) / And every one says things will change
further ~!It came with forty pages, bound / In Finnish, Greek and something new / I've read them all, and what I found / Was on page nine. It said, "Good for you." | machine

itDoes
. And all of it is going slow / (It's got its slippers on, it's humming) / It looked in twice to say hello
~ I've learned to live with it, I guess / (You can get used to almost anything) / I shout a little. Somewhat less
~! It's had its chances, had its days / (I've even tried to reason with it) / We're going our own separate ways
+ And that's enough for me, it's true / (I've asked for more, I've got the letter) / There's this, there's bread, there's me and you
+- You'd hardly notice, passing through / (I notice it with every heartbeat) / And now I've said it, so will you
~ The world goes on, the planets turn / And it goes on, the same as always / And I, it seems, will never learn
+ And it's a thing I love to see / It asks for nothing, it just does it / As if there's no one there but me
- And I say nothing, I just stay / (There's things you only see by lamplight) / I look at it, and look away
*- And those who know it don't come near / (They cross the road, they count their children) / They say there's nothing special here

itDid
- You think a thing like that will stay / (You never think to stand and look once) / And then it's only yesterday
- And no one rang a bell for it / (The day went on, the bus was running) / I stood there for a little bit
+ And that's a thing you don't forget / (I've told it since to half the city) / I've never told it badly yet
+ I'd tell you more, but you can see / (It's written all across my forehead) / It did a lot of good to me
*+ And those who saw it tell the rest / (They tell it slow, they tell it proudly) / And always say that theirs is best
~ And no one said a word at all / Then someone laughed, and that was it then / We had to hold on to the wall
* They tell it low, they tell it late / (With one hand cupped around the candle) / They keep an eye upon the gate

tooMuch
~+ The walls are thin, my ears are red / (I heard the bass line in my coffee) / I wonder how it was in your bed | apology
further ~+I've hidden every tambourine / I've put the speakers out for sale / I'd like to leave it where you've been / A cake, a card, and one loud snail | apology

closes
-+ They've swept the floor, they've dimmed the sign / (The old door creaks, as if to ask us) / I've got my coat. I stay in line
further -+The letters on the roof come down / An E, an S, they're on the grass / They'll put a car park in the town / I'd buy a ticket. Let me pass

named
. We'll say good night to every one / (We'll say it low, we'll say it slowly) / And then the last of them is done
+- You'd have to see it, or you'd smile / (I've tried to tell it at the table) / So sit down here with me a while
+- I didn't take a photograph / (You think a thing like that will keep you) / I've got it here. Well, more than half
* The old ones know. They shake their heads / (They stir their cups, they change the subject) / They're always early in their beds
* And someone laughed, and no one did / (It's on no map, in no one's ledger) / Whatever's hidden stays well hid
~ I've shown the doctor. He said, "Well." / (He wrote it down, he underlined it) / He's bought a boat. He didn't tell
+- You wouldn't put it on a card / (The shop sells one. It shows the car park) / I've got it still. The rest was hard | place
+- It's nothing much, I'm told, and yet / (I've shown the pictures at the office) / You'd have to stand there and get wet | place
-+ And some of it will always stay / (I don't talk much about it, do I) / It's there, though, every single day
+- I've never found a word for this / (You take a breath, you stand a moment) / You only know it's what you'll miss | place
+ I shut my eyes, and there it is / It's like a song you thought you'd lost / That starts up in a stranger's kiss | ours
~ It's not a lot, but it's a start / (I've had much worse, I've had it Mondays) / I nearly know it off by heart
. And no one's in a rush tonight / (The world has put its slippers on now) / Somebody's turned down half the light
* They tell it low, they tell it late / (With one hand cupped around the candle) / They keep an eye upon the gate
further +-I've seen the towns with taller towers / With better shops and nicer weather / I missed {a}. I sat for hours / And put the picture back together | place

holds out
+! The rain can do what rain will do / (The clock can say what clocks are saying) / We're still out here. We're coming through

conked
~-! It made a sound. It made no more / (I pressed the button. I pressed all of them) / I pressed my face upon the floor

bereft
-+ And no one knows what they should say / (They bring us soup, they bring us flowers) / We say your name out loud each day | baby
-+ And people ask me how I am / (I tell them "fine", I tell them "better") / And no one knows how small I am

chore
~! I've made a list, I've made some tea / (I've sharpened all the pencils twice now) / I've dusted things you cannot see
~! I could have done it in the spring / I had a box, I had a system / I don't know now about a thing

slogan
! I wrote it down, I hung it high / (It's on the fridge door, on the mirror) / It's there for when I'd rather lie
! It's not a poster, not a joke / (It's what I tell myself at red lights) / It's what I said the day I woke

disaster
- We stood and watched. There was no sound / It's strange the things you run back in for / A clock, a shoe, a thing you found
-+ And in the morning, there we were / (We'd lost a lot, we'd kept each other) / With one old blanket, lined with fur

any
I've said it now, and now it's said / (I've kept it in for quite a while now) / It's better here than in my head
So there you have it, black on white / (I thought about it in the morning) / I thought about it half the night
It's quickly told, it's quickly sung / (It took much longer while it happened) / I've had it long upon my tongue
And if you ask me, that's the part / I'd keep if all the rest went missing / I'd write it down here, at the start

finished
+~ They'd packed the tables and the tape / (There was a man there with a broom left) / He clapped. I nearly lost my shape

joy
+ I walked home taller than before / (I said good evening to the lampposts) / I think I danced through my own door
+ I couldn't feel my feet at all / (The whole wide world had had a polish) / And I was ten, or twelve feet tall

hard
+- But morning came, and morning comes / (It comes without a drum or trumpet) / It comes with toast, it comes with crumbs
+- And I'm still here, and so are you / (We're thinner, but we're making noises) / The roof held on. The kettle, too

cried
+~- It wasn't much, it wasn't loud / (I blamed the flowers and the weather) / I did it twice. I was quite proud
`;
