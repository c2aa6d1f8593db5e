import { each, type Room } from './build';
import { ceiling, door, ladder } from './doors';
import { bookcase, clock, picture, plant, rug, shelves } from './goods';
import { basket, globe, trunk, wardrobe } from './household';
import { hanging, tableLamp } from './light';
import { chairBack, leaves } from './near';
import { armchair, counter, table } from './seats';
import { BASE } from './shell';
import { arcade, statue } from './stone';
import { barrel, crates, flowers, fruitMachine, menu, rack, sacks, vitrine } from './trade';
import { bakeOven, barberChair, cardTable, chests, freezers, rollers, stall, toysInRows, washers } from './wares';
import { pane } from './windows';

/** Where things are sold. */
export const shops: Readonly<Record<string, Room>> = {
  shop: {
    names:
      "shop|store|corner shop|general store|boutique|kiosk|pawnshop|grocer's|pet shop|pharmacy|chemist's|hat shop|shoe shop",
    paint: { wall: '#E8C890', trim: '#3E8E86', floor: '#C08A5E', wood: '#8E5A40', accent: '#E0604A', pale: '#FFF4DC' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'boards'],
    pieces: [
      [pane(460, 420, { view: 'city', sill: 190, bars: [1, 0] }), -520, BASE - 170],
      [door('glass', '#3E8E86'), -130, BASE],
      [shelves(620, 4, 'jars'), 430, -440],
      [counter(640, 230), 450, BASE + 20],
      [hanging('dome', 560), 330, -730],
      [basket, -640, -20],
    ],
  },
  bakery: {
    names: "bakery|patisserie|cake shop|pastry shop|bakehouse|confectioner's",
    paint: { wall: '#F4D8A0', trim: '#B87248', floor: '#D89E6A', wood: '#A8663E', accent: '#D8583E', pale: '#FFF6E2' },
    hour: 'dawn',
    from: 'right',
    shell: ['tiles', 'tiles'],
    pieces: [
      [shelves(560, 3, 'bread'), -330, -470],
      [bakeOven, 470, BASE],
      [counter(760, 225), -420, BASE + 30],
      [vitrine(400), -460, BASE + 10, 0.94],
      [sacks, 790, -40],
      [hanging('dome', 620), -60, -740],
    ],
  },
  bookshop: {
    names: 'bookshop|bookstore|second-hand bookshop',
    paint: { wall: '#3E6E6A', trim: '#5E4A42', floor: '#A8704E', wood: '#94603E', accent: '#E07A3E', pale: '#FBEBCB' },
    hour: 'dusk',
    from: 'left',
    shell: ['plain', 'boards'],
    pieces: [
      [bookcase(420, 8), -660, BASE],
      [bookcase(420, 8), 260, BASE],
      [bookcase(420, 8), 690, BASE],
      [pane(400, 500, { view: 'city', sill: 130, bars: [1, 1] }), -215, BASE - 110],
      [ladder(690, 80), 430, BASE + 20],
      [table(300, 160), -620, -20],
      [tableLamp, -680, -176],
      [hanging('cone', 560), 240, -700],
    ],
    near: [[chairBack, 750, 10]],
  },
  'antique shop': {
    names: 'antique shop|antiques shop|curiosity shop|junk shop|auction house|auction|magic shop',
    paint: { wall: '#5E7A5E', trim: '#6E4E3E', floor: '#94664A', wood: '#84523A', accent: '#D89A3E', pale: '#F6E8C8' },
    hour: 'dusk',
    from: 'left',
    shell: ['striped', 'boards'],
    pieces: [
      [pane(380, 420, { view: 'roofs', sill: 190, bars: [2, 2] }), -470, BASE - 170],
      ...[
        [110, -640],
        [260, -560],
        [-60, -560],
        [420, -680],
        [560, -590],
      ].map(([x, y], i) => [i % 2 ? picture(120, 150, 'face') : clock, x, y, i % 2 ? 1 : 1.3] as const),
      [wardrobe, 790, BASE],
      [statue, 470, BASE, 0.8],
      [globe, -700, -30, 1.1],
      [armchair, 640, -20],
      [trunk, 180, BASE + 14, 0.8],
      [tableLamp, 180, BASE - 120],
    ],
    near: [[chairBack, -750, 10]],
  },
  'flower shop': {
    names: "flower shop|florist's|florist",
    paint: { wall: '#A8D0B0', trim: '#5E9A86', floor: '#C8A88E', wood: '#9A6E52', accent: '#F0688A', pale: '#FFF8EC' },
    hour: 'day',
    from: 'left',
    shell: ['halved', 'tiles'],
    pieces: [
      [pane(620, 460, { view: 'city', sill: 150, bars: [2, 0] }), 0, BASE - 130],
      [flowers(560, 4), -560, BASE + 30],
      [flowers(560, 3), 580, BASE + 30],
      [plant(1.3), 250, BASE],
      [hanging('globe', 460), -200, -720],
    ],
    near: [
      [leaves, -750, 150],
      [leaves, 750, 150],
    ],
  },
  'market hall': {
    names: 'market hall|covered market|indoor market|fish market',
    paint: { wall: '#2E8E94', trim: '#F4E0B0', floor: '#C8A48A', wood: '#A8683E', accent: '#E8443A', pale: '#FFF4E0' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'slabs'],
    pieces: [
      [arcade(5, 400, 760, '#BFE0E6'), 0, BASE],
      [stall('#E0503E'), -560, -40],
      [stall('#3E8A9A'), 560, -40],
      [stall('#E8A83E'), 0, BASE + 10, 0.68],
      [barrel, -290, BASE + 20, 0.8],
      [crates, 860, 0],
    ],
  },
  supermarket: {
    names: 'supermarket|grocery store|grocery|convenience store|hypermarket|aisle',
    paint: { wall: '#C8ECF4', trim: '#3EA8D0', floor: '#E0E8EC', wood: '#4E9EC0', accent: '#F8482E', pale: '#FFF4D0' },
    hour: 'day',
    from: 'left',
    dark: ['#A8B4D0', '#D8E0EC'],
    lamp: '#FFFFFF',
    shell: ['plain', 'tiles'],
    pieces: [
      ...[-667, 0, 667].map(x => [shelves(630, 5, x ? 'jars' : 'bottles'), x, -170] as const),
      [freezers, -560, -20],
      [menu(260, 70), 0, -800],
      [ceiling(-800)],
      [crates, 640, -10, 0.9],
    ],
    edges: 0.35,
  },
  'clothes shop': {
    names:
      "clothes shop|clothing store|tailor's|tailor's shop|dressmaker's|fitting room|department store|bridal shop|fashion show|catwalk",
    paint: { wall: '#F0C8C0', trim: '#C88A94', floor: '#D8B09A', wood: '#A86E66', accent: '#D84A6E', pale: '#FFF6F0' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'boards'],
    pieces: [
      [pane(400, 480, { view: 'city', sill: 130, bars: [1, 0] }), 0, BASE - 110],
      [rack(420), -520, -60],
      [rack(420), 540, -60],
      [picture(180, 330, 'plain'), 320, BASE - 240],
      [hanging('cone', 560), -320, -720],
      [rug(560), 0, 30],
    ],
  },
  'toy shop': {
    names: "toy shop|toy store|toyshop|toymaker's workshop|santa's workshop",
    paint: { wall: '#5EA8C8', trim: '#F0C85E', floor: '#E0A05E', wood: '#C8683E', accent: '#E8483E', pale: '#FFF6E0' },
    hour: 'night',
    from: 'left',
    shell: ['striped', 'boards'],
    pieces: [
      [toysInRows, -470, -250],
      [toysInRows, 480, -250],
      [pane(330, 440, { view: 'city', bars: [2, 2] }), 0, BASE - 150],
      [hanging('dome', 640), -330, -720],
      [hanging('dome', 640), 330, -720],
      [trunk, -660, -20],
      [rug(600), 0, 30],
    ],
  },
  laundromat: {
    names: 'laundromat|launderette|laundry|laundry room|washhouse',
    paint: { wall: '#8AC8D0', trim: '#F0F4F4', floor: '#D8DCE0', wood: '#A8B8C4', accent: '#F07A5E', pale: '#FFFFFF' },
    hour: 'night',
    from: 'left',
    dark: ['#34508A', '#6E8AB0'],
    lamp: '#E8FFF8',
    shell: ['halved', 'tiles'],
    pieces: [
      [washers, 0, BASE],
      [hanging('globe', 760), -260, -720],
      [hanging('globe', 760), 330, -720],
      [clock, 0, -700],
      [basket, -560, -10],
    ],
  },
  'barber shop': {
    names: "barber shop|barbershop|barber's|hairdresser's|hair salon|beauty salon|salon",
    paint: { wall: '#2E7A7E', trim: '#F0E0C0', floor: '#E0D4C4', wood: '#8A4E3A', accent: '#D83E44', pale: '#FFFFFF' },
    hour: 'day',
    from: 'left',
    shell: ['halved', 'tiles'],
    pieces: [
      ...each([-520, 0, 520], picture(270, 300, 'plain'), -540),
      [counter(1700, 150), 0, BASE],
      [barberChair, -480, -20],
      [barberChair, 500, -20],
      [shelves(150, 1, 'bottles'), 260, -440],
      [rollers, 800, -480],
    ],
  },
  casino: {
    names: 'casino|gambling hall|slot machines',
    paint: { wall: '#7E1E3E', trim: '#C8963E', floor: '#9A2E3E', wood: '#6E2E36', accent: '#F0B43E', pale: '#FFF0D4' },
    hour: 'night',
    from: 'left',
    shell: ['panelled', 'plain'],
    pieces: [
      ...each([-860, -700, -540, 540, 700, 860], fruitMachine, BASE + 20),
      [cardTable, 0, BASE + 60, 0.9],
      [hanging('cone', 760), 0, -680],
      [picture(260, 160), 0, -560],
    ],
    edges: 0.7,
  },
  'gambling den': {
    names: 'gambling den|poker game|poker table|card room|back room|billiard room|pool hall',
    paint: { wall: '#2E5A4E', trim: '#3E3A3A', floor: '#5A4440', wood: '#6E3E32', accent: '#C8A03E', pale: '#F0E4C4' },
    hour: 'night',
    from: 'left',
    dark: ['#14203A', '#2A3E4E'],
    shell: ['panelled', 'boards'],
    pieces: [
      [cardTable, 0, BASE + 60, 1.1],
      [hanging('cone', 900, 1.3), 0, -690],
      [chests, 620, BASE],
      [shelves(260, 2, 'bottles'), -540, -520],
    ],
    edges: 0.8,
  },
};
