/*
 * Lends drawings from an icon package to nouns, under names that begin with a mark. At load the
 * compact list of names is unfolded into two maps, one from spoken words to a drawing and its
 * height, one from package names to heights. A noun goes through flatFor to a marked name, and
 * flatNamed turns that name into a recoloured, enlarged drawing with its box. The large package
 * file is read only when a marked name is first drawn, and is then kept for the life of the
 * module.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { mix } from '../../../../art/lib/colour';
import { type Box, extentOf } from '../../../../art/things/drawn';
import { knowing } from '../../../../kit/knowing';
import { table } from '../../../../kit/table';

/**
 * Flat drawings from a package, for what the artist has none of. They are known by `flat-` and their name, so that they can stand
 * wherever a thing is named.
 */
export const flatNamed = knowing(120, (name: string): Flat | undefined => {
  // The mark is tested before icons() is called, so an ordinary name never causes the file to be
  // read. For "flat-axe" the key is "axe". A key that the package lacks ends as undefined through
  // the optional chaining, just like a name without the mark.
  const body = name.startsWith(MARK) ? icons()[name.slice(MARK.length)]?.body : undefined;
  if (!body) return undefined;
  // Whoever goes somewhere goes to the right here, and to the left in the package.
  const drawing = `<g transform="scale(${isMoving(name) ? -9 : 9} 9)">${body.replace(COLOUR, soft)}</g>`;
  // The box is taken from the wrapped drawing, not from the bare body, because the wrapping
  // changes where things lie. A point at x 10 goes to 90, but in a mirrored drawing to -90, left
  // of zero. Whoever places the drawing needs the box to know this.
  return { drawing, box: extentOf(drawing) };
});

interface Flat {
  drawing: string;
  box: Box;
}

/** They are made for small sizes: as large as here, they would be too loud. */
const COLOUR = /#(?:[\da-f]{6}|[\da-f]{3})\b/gi;
/**
 * A short colour has four characters with its #, and each digit is doubled first: "#f80" becomes
 * "#ff8800". That way mix gets six digits in both cases. The pattern before it tries six digits
 * first and wants a word boundary after them, so a long colour is not cut after its third digit.
 */
const soft = (colour: string) =>
  mix(colour.length === 4 ? colour.replace(/[\da-f]/gi, '$&$&') : colour, '#6E6478', 0.14).toUpperCase();

const MARK = 'flat-';
/**
 * These are whole names with the mark in front, so "flat-goat" fits and "goat" does not. The part
 * after the mark has to be spelt as in the package, with hyphens. The list does two jobs: it tells
 * callers what is an animal, and it has the drawing mirrored.
 */
const BEASTS =
  /^flat-(?:cockroach|cricket|mosquito|beetle|bug|tropical-fish|blowfish|badger|skunk|dodo|chipmunk|ewe|ram|goat|bison|water-buffalo|llama|orangutan|leopard|mammoth|hatching-chick|fly)$/;
const VEHICLES =
  /^flat-(?:auto-rickshaw|pickup-truck|sport-utility-vehicle|minibus|speedboat|racing-car|articulated-lorry|delivery-truck|trolleybus|bullet-train|railway-car|small-airplane|passenger-ship|kick-scooter|motorized-wheelchair)$/;
export const isFlatBeast = (name: string) => BEASTS.test(name);
/**
 * Decides only about mirroring. A new animal or vehicle that faces left in the package must be
 * added to one of the two patterns, or it will go backwards; being in the list of heights is not
 * enough.
 */
const isMoving = (name: string) => BEASTS.test(name) || VEHICLES.test(name);

/**
 * Looks at the mark alone. A name can pass here and still have no drawing, in which case flatNamed
 * gives undefined.
 */
export const isFlat = (name: string) => name.startsWith(MARK);

/** The words for each, and how high it is beside a grown person. */
export function flatFor(noun: string): { name: string; high: number } | undefined {
  // The noun has to be written as the map has it, with spaces for the underscores of the list:
  // "credit card", not "credit_card". "thumbtack" gives the name "flat-pushpin" and the height
  // 0.05. For an unknown noun the answer is undefined, so callers can look elsewhere.
  const found = named.get(noun);
  return found && { name: MARK + found.name, high: found.high };
}

/** How high it is beside a grown person. */
export const flatHigh = (name: string) => heights.get(name.slice(MARK.length)) ?? 0.2;

let all: Readonly<Record<string, { body: string }>> | undefined;
function icons() {
  // The assignment happens only after reading and parsing have succeeded, so a failure throws to
  // the caller, leaves the variable empty, and the next call tries again. Reading is synchronous
  // and holds everything up once; later calls get the same object. The path is resolved as a
  // require from this module would be, so it does not depend on the working directory.
  all ??= table(JSON.parse(readFileSync(createRequire(__filename).resolve(FILE), 'utf8')).icons) as NonNullable<
    typeof all
  >;
  return all;
}
const FILE = '@iconify-json/fluent-emoji-flat/icons.json';

/** "name" or "name=word,other_word" */
const FLATS: readonly (readonly [high: number, names: string])[] = [
  [
    0.05,
    'coin sewing-needle=needle,sewing_needle safety-pin pushpin=pushpin,thumbtack,drawing_pin paperclip=paperclip,paper_clip pill=pill,tablet nut-and-bolt=bolt,screw,nut_and_bolt drop-of-blood=blood_drop,drop_of_blood cockroach cricket=cricket,grasshopper,locust mosquito beetle=beetle,scarab bug=bug fly',
  ],
  [
    0.1,
    'battery credit-card=credit_card,bank_card bookmark identification-card=identity_card,id_card,id,keycard receipt=receipt,bill label=label,price_tag,tag adhesive-bandage=plaster,band-aid,bandage chess-pawn=pawn,chess_piece,chess_pieces bar-chart=chart,bar_chart razor=razor sponge butter fortune-cookie=fortune_cookie dango=dumpling_skewer olive=olive chestnut peanuts=peanut beans=bean lime kiwi-fruit=kiwi nazar-amulet=amulet,talisman,evil_eye petri-dish=petri_dish floppy-disk=floppy_disk,diskette,disk,disc optical-disk=cd,dvd,compact_disc video-game=controller,joypad computer-mouse=computer_mouse hook=hook,fishhook thread=thread,spool,reel_of_thread bubbles',
  ],
  [
    0.16,
    'stethoscope screwdriver water-pistol=water_pistol,squirt_gun hair-pick=hair_pick maracas=maraca telephone-receiver=receiver,telephone_receiver telephone=telephone,landline,rotary_phone beverage-box=juice_box bubble-tea=bubble_tea,milkshake,smoothie canned-food=can,tin,tin_can,canned_food cup-with-straw=soda,soft_drink,cola,paper_cup baby-bottle=baby_bottle,feeding_bottle lotion-bottle=lotion,sunscreen,shampoo tropical-drink=tropical_drink,pina_colada mate=mate sake=sake bell-pepper=bell_pepper,pepper cucumber=cucumber,gherkin,pickle eggplant=eggplant,aubergine ginger-root=ginger leafy-green=lettuce,cabbage,spinach,kale roasted-sweet-potato=sweet_potato fried-shrimp=shrimp,prawn takeout-box=takeout,takeaway custard=pudding,flan shortcake=piece_of_cake,slice_of_cake meat-on-bone=roast,ham,joint_of_meat cut-of-meat=raw_meat,beef,pork,meat bacon tamale=tamale falafel=falafel stuffed-flatbread=kebab,gyro,wrap burrito flatbread=flatbread,tortilla,naan oden=skewer fondue=fondue curry-rice=curry shallow-pan-of-food=paella,stew pot-of-food=soup_pot,pot_of_soup green-salad=green_salad bento-box=bento,lunchbox,lunch_box shaved-ice=sorbet soft-ice-cream=soft_ice honey-pot=honey,honey_pot,pot_of_honey salt=salt,salt_shaker coral=coral,coral_reef,reef funeral-urn=funeral_urn alembic=flask,alembic,beaker tropical-fish=tropical_fish blowfish=blowfish,pufferfish military-medal=order,military_medal sports-medal=medallion rosette knot=knot baseball tennis=tennis_ball softball ping-pong=table_tennis,ping_pong',
  ],
  [
    0.22,
    'clipboard ledger=ledger,account_book spiral-notepad=notepad,notebook,memo_pad notebook-with-decorative-cover=diary,journal,sketchbook,album,scrapbook,photo_album file-folder=folder,file,dossier,case_file card-index=card_index,rolodex clapper-board=clapperboard,clapper_board,slate film-frames=film,film_strip,negative film-projector=projector,film_projector video-camera=camcorder,video_camera videocassette=videotape,vhs,video_cassette graduation-cap=graduation_cap,mortarboard rescue-workers-helmet=hard_hat,hardhat,safety_helmet military-helmet=army_helmet,steel_helmet billed-cap=baseball_cap,cap womans-hat=sun_hat,straw_hat,bonnet clutch-bag=clutch,purse_with_pearls money-bag=money_bag,moneybag,bag_of_money plunger triangular-ruler=set_square straight-ruler=ruler carpentry-saw=handsaw clamp=clamp,vice toolbox ballet-shoes=ballet_shoes,ballet_shoe,pointe_shoes,ballet_slippers hiking-boot=hiking_boot running-shoe=running_shoe,sneaker,trainer,gym_shoe womans-boot=womans_boot flat-shoe=slipper,ballet_flat,slippers thong-sandal=flip-flop,flip-flops boxing-glove=boxing_glove,boxing_gloves ice-skate=ice_skate,ice_skates,skate,skates diving-mask=diving_mask,snorkel,scuba_mask american-football=american_football rugby-football=rugby_ball volleyball bowling=bowling_ball,bowling_pin,bowling_pins pool-8-ball=billiard_ball,eight_ball,magic_8_ball curling-stone=curling_stone nesting-dolls=matryoshka,nesting_doll,nesting_dolls,russian_doll piata=pinata,piñata party-popper=party_popper,confetti bellhop-bell=reception_bell,desk_bell diya-lamp=oil_lamp,clay_lamp prayer-beads=rosary,prayer_beads,beads magnet thermometer performing-arts=theatre_masks,theater_masks musical-score=sheet_music,score stopwatch=stopwatch,stop_watch watch=watch,wristwatch,wrist_watch name-badge=name_tag,name_badge,nametag mechanical-arm=mechanical_arm,robot_arm,prosthetic_arm mechanical-leg=mechanical_leg,prosthetic_leg anatomical-heart=human_heart,anatomical_heart lungs=lung,lungs brain bone badger skunk=skunk,polecat dodo=dodo beaver chipmunk=chipmunk brick=brick,bricks',
  ],
  [
    0.36,
    'printer=printer,copier,photocopier,fax fax-machine=fax_machine card-file-box=card_file,file_box package=parcel,package inbox-tray=inbox trackball=trackball musical-keyboard=synthesizer,keyboard_instrument,electric_piano desktop-computer=desktop_computer banjo=banjo,ukulele,lute,mandolin long-drum=conga,bongo,long_drum axe white-cane=white_cane crutch=crutch,crutches mantelpiece-clock=mantel_clock,mantelpiece_clock moai fire-extinguisher=fire_extinguisher,extinguisher ring-buoy=life_buoy,lifebuoy,life_ring,lifebelt,buoy shopping-bags=shopping_bag,shopping_bags,shopping,groceries,paper_bag,grocery_bag basket wastebasket=waste_basket,wastebasket,wastepaper_basket wood=log construction=barrier,roadblock stop-sign=stop_sign herb=herb,herbs potted-plant=potted_plant,houseplant,house_plant,pot_plant hyacinth white-flower=white_flower ballot-box-with-ballot=ballot_box',
  ],
  [
    0.7,
    'dress bikini one-piece-swimsuit=swimsuit,bathing_suit,swimming_costume lab-coat=lab_coat,white_coat kimono=kimono,bathrobe sari=sari safety-vest=safety_vest,life_jacket,life_vest running-shirt=running_shirt,vest,tank_top shorts=shorts,swimming_trunks martial-arts-uniform=karate_suit,judo_suit,karate_gi womans-clothes=blouse t-shirt=tee ewe=ewe ram=ram,bighorn goat kick-scooter=kick_scooter,push_scooter oil-drum=oil_drum,oil_barrel seat=car_seat,airplane_seat,theatre_seat',
  ],
  [
    1,
    'bison=bison,buffalo,yak water-buffalo=water_buffalo,ox llama=llama,alpaca hatching-chick=hatching_chick orangutan=orangutan,orang-utan leopard file-cabinet=file_cabinet,filing_cabinet slot-machine=slot_machine,fruit_machine,one-armed_bandit motorized-wheelchair=electric_wheelchair postbox=postbox,letterbox,post_box,letter_box',
  ],
  [
    1.4,
    'fuel-pump=petrol_pump,gas_pump,fuel_pump shower=shower barber-pole=barber_pole carousel-horse=carousel_horse,merry-go-round_horse sheaf-of-rice=sheaf,wheat_sheaf tanabata-tree=wish_tree pine-decoration=bamboo_decoration wind-chime=wind_chime,wind_chimes carp-streamer=windsock,streamer',
  ],
  [
    1.7,
    'mammoth auto-rickshaw=rickshaw,tuk-tuk,tuktuk pickup-truck=pickup,pickup_truck,pick-up sport-utility-vehicle=suv,jeep,land_rover,off-roader minibus=minibus,camper,camper_van,campervan,motorhome playground-slide=playground_slide speedboat=speedboat,motorboat,powerboat racing-car=racing_car,race_car,formula_one_car',
  ],
  [
    2.4,
    'articulated-lorry=articulated_lorry,semi-truck,semi,eighteen-wheeler,tanker delivery-truck=delivery_truck,delivery_van,moving_van trolleybus=trolleybus aerial-tramway=cable_car,gondola_lift,cablecar,ski_lift bullet-train=bullet_train,high-speed_train monorail=monorail railway-car=railway_car,railway_carriage,train_carriage,wagon small-airplane=small_airplane,propeller_plane,light_aircraft,glider satellite-antenna=satellite_dish,radio_telescope,satellite_antenna circus-tent=circus_tent,big_top hut=hut,shack',
  ],
  [
    3.4,
    'derelict-house=derelict_house,abandoned_house,ruined_house hospital=hospital hotel=hotel bank=bank office-building=office_building,office_block,apartment_block,apartment_building school=school convenience-store=convenience_store,supermarket department-store=department_store,shopping_mall,mall post-office=post_office synagogue hindu-temple=hindu_temple japanese-castle=japanese_castle,pagoda shinto-shrine=shrine,shinto_shrine stadium=stadium,arena passenger-ship=ferry,cruise_ship,ocean_liner,liner,cruise_liner building-construction=crane,construction_site,building_site roller-coaster tokyo-tower=radio_tower,broadcasting_tower,transmission_tower,pylon mountain=mountain,peak snow-capped-mountain=snowy_mountain',
  ],
];

/**
 * From a spoken word to the package name, without the mark, and its height. Several words may lead
 * to one drawing, but a word leads to one drawing only: setting it again replaces the earlier
 * entry, so a word listed twice belongs to the later row.
 */
const named = new Map<string, { name: string; high: number }>();
const heights = new Map<string, number>();
// Entries are parted by spaces, which is why words of more than one part carry underscores. An
// entry without "=" is its own word: "safety-pin" becomes "safety_pin" and in the end "safety
// pin". With "=" only the words behind it count, so "optical-disk" is found as "cd", "dvd" or
// "compact disc", but not as "optical disk". Hyphens in those words stay, as in "band-aid".
for (const [high, names] of FLATS)
  for (const [name = '', words = name.replaceAll('-', '_')] of names.split(' ').map(one => one.split('='))) {
    heights.set(name, high);
    for (const word of words.split(',')) named.set(word.replaceAll('_', ' '), { name, high });
  }

/**
 * Has to stand after the loop, since it copies the keys as they are at that moment; further up it
 * would be empty. The order is that of the list, from the smallest things to the largest.
 */
export const flatNames: readonly string[] = [...heights.keys()].map(name => MARK + name);
