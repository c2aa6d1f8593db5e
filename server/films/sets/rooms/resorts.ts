import { each, type Room, row } from './build';
import { ceiling, flight } from './doors';
import { picture, plant, rug } from './goods';
import { trunk, wardrobe } from './household';
import {
  boards,
  lanes,
  paperLantern,
  pool,
  reef,
  rowOfSeats,
  safeLight,
  screensOfPaper,
  steam,
  strings,
  tatami,
} from './leisure';
import { hanging, spotlight, tableLamp } from './light';
import { leaves, pillar } from './near';
import { armchair, bench, table } from './seats';
import { BASE } from './shell';
import { arcade, brazier, chandelier, column, statue } from './stone';
import { neon, rack } from './trade';
import { pane } from './windows';

/** Where one bathes, waits, strolls and keeps still. */
export const resorts: readonly Room[] = [
  {
    names: 'swimming pool|pool|indoor pool|swimming baths|pool hall of a hotel|pool party|poolside',
    paint: { wall: '#7EDCE0', trim: '#2E9EC0', floor: '#CFEDEC', wood: '#E8A05E', accent: '#FF6E4A', pale: '#FFFFFF' },
    hour: 'day',
    from: 'left',
    shell: ['tiles', 'tiles'],
    pieces: [
      ...row(4, pane(400, 380, { hasMoon: false, view: 'trees', sill: 240, bars: [1, 0] }), BASE - 230),
      [pool(), 0, BASE],
      [bench(300), -640, -10],
    ],
    edges: 0.35,
  },
  {
    names: 'roman bath|roman baths|thermae|bath of a palace|royal bath|marble bath',
    paint: { wall: '#E8C8A0', trim: '#F8ECD8', floor: '#F0E0C8', wood: '#C8925E', accent: '#D8483E', pale: '#FFF8EA' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'slabs'],
    pieces: [
      [arcade(5, 400, 620, '#8AD0E8'), 0, BASE],
      ...each([-1000, -600, -200, 200, 600], column(84, 760), BASE),
      ...each([-400, 400], statue, BASE, 0.86),
      [pool(0), 0, BASE],
      ...each([-700, 660], brazier, -20, 0.8),
      [steam, 0, 0],
    ],
    edges: 0.4,
  },
  {
    names: 'aquarium|underwater tunnel|sea life centre|fish tank|oceanarium',
    paint: { wall: '#123E72', trim: '#1E5A94', floor: '#1E4A80', wood: '#2E5E94', accent: '#FF9A3E', pale: '#DDF6FF' },
    hour: 'night',
    from: 'left',
    dark: ['#1E3470', '#3E6AA8'],
    lamp: '#7EE8F0',
    shell: ['plain', 'plain'],
    pieces: [
      [reef, 0, BASE - 70],
      [bench(320), 560, -40],
    ],
    edges: 0.7,
  },
  {
    names: 'bowling alley|bowling|amusement arcade|game arcade|video arcade',
    paint: { wall: '#4A2E8E', trim: '#F0508A', floor: '#E0A05A', wood: '#C87E46', accent: '#3EE0E0', pale: '#FFFFFF' },
    hour: 'night',
    from: 'left',
    dark: ['#2E1E6E', '#6A4A9A'],
    lamp: '#FFC8E8',
    shell: ['plain', 'plain'],
    pieces: [
      [lanes, 0, BASE],
      [neon('star', '#FFD84A'), -360, -620, 1.1],
      [neon('arrow', '#FF5EA0'), 360, -620],
    ],
    edges: 0.65,
  },
  {
    names:
      'airport|departure lounge|terminal|airport terminal|airport gate|arrivals hall|arrivals|passport control|baggage claim',
    paint: { wall: '#8EC4E0', trim: '#F4F0E4', floor: '#A8C0D4', wood: '#7E98B0', accent: '#FFB52E', pale: '#FFFFFF' },
    hour: 'dusk',
    from: 'right',
    shell: ['plain', 'tiles'],
    pieces: [
      ...row(3, pane(640, 520, { hasMoon: false, view: 'plane', sill: 90, bars: [1, 0] }), BASE - 70),
      [boards, 0, -780],
      ...each([-520, 560], rowOfSeats, -30),
      [ceiling(-900)],
    ],
  },
  {
    names: 'mansion|manor|manor house|stately home|villa|country house|grand staircase|chateau',
    paint: { wall: '#3E8A7E', trim: '#94563E', floor: '#C89A66', wood: '#6E3A30', accent: '#B82A44', pale: '#FFF0D0' },
    isPainted: true,
    hour: 'night',
    from: 'left',
    shell: ['panelled', 'tiles'],
    pieces: [
      [pane(300, 420, { form: 'arch', view: 'trees', sill: 500, bars: [2, 3], lean: 30 }), 0, BASE - 420],
      [flight(760, 10), 0, BASE],
      ...each([-480, 480], column(84, 860), BASE),
      ...each([-660, 660], picture(150, 210, 'face'), -540),
      [armchair, -700, -40],
      [trunk, 700, BASE + 20],
      [tableLamp, 700, BASE - 112],
      ...each([-330, 330], chandelier(300, 900), -720),
    ],
    near: [[pillar, -770]],
  },
  {
    names: 'shopping mall|shopping centre|shopping center|mall|escalator',
    paint: { wall: '#F8E4D0', trim: '#FF7E5E', floor: '#E8DCE0', wood: '#B87E94', accent: '#E83E72', pale: '#FFFFFF' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'tiles'],
    pieces: [
      ...row(4, pane(420, 380, { hasMoon: false, view: 'sky', sill: 40, bars: [0, 0], frame: '#E83E72' }), BASE - 30),
      ...each([-750, 250], rack(300), BASE - 20),
      [neon('heart'), -250, -640],
      [neon('star', '#FFB52E'), 750, -640],
      [plant(1.3), 0, BASE + 30],
      [bench(280), -560, 0],
    ],
    edges: 0.35,
  },
  {
    names:
      'tea house|japanese room|japanese house|dojo|tea ceremony|tatami room|ryokan|zen room|geisha house|sushi restaurant',
    paint: { wall: '#E8C894', trim: '#5E3A30', floor: '#C8C07A', wood: '#5E3A30', accent: '#D83A34', pale: '#FFF8E4' },
    hour: 'dusk',
    from: 'left',
    shell: ['plain', 'plain'],
    pieces: [
      [screensOfPaper, 0, BASE],
      [tatami, 0, 0],
      [paperLantern, -460, -560],
      [paperLantern, 480, -600, 0.8],
      [table(260, 90), 520, -30],
    ],
    near: [[leaves, 750, 150]],
  },
  {
    names: 'sauna|bathhouse|steam bath|spa|hot tub|turkish bath|hammam|thermal bath',
    paint: { wall: '#D88E4E', trim: '#A8603A', floor: '#B87846', wood: '#B86E3E', accent: '#2E9A9E', pale: '#FFF4E0' },
    hour: 'night',
    from: 'right',
    dark: ['#4E2E5A', '#9A5E5A'],
    shell: ['boards', 'boards'],
    pieces: [
      [bench(1990), 0, BASE, 1.3],
      [hanging('globe', 800), -240, -640],
      [steam, 0, 0],
    ],
  },
  {
    names: "darkroom|photographer's darkroom|photo lab",
    paint: { wall: '#9A5A5E', trim: '#6E3E4A', floor: '#7E4A4E', wood: '#8A5048', accent: '#F0403A', pale: '#FFE8E0' },
    hour: 'night',
    from: 'left',
    dark: ['#2E0A1E', '#7A1A28'],
    lamp: '#FF5A4A',
    shell: ['plain', 'plain'],
    pieces: [
      [strings, 0, -600],
      [table(1100, 220), 0, BASE],
      [safeLight, 360, -660],
    ],
    edges: 0.75,
  },
  {
    names: 'wardrobe|closet|walk-in closet|dressing closet|cupboard|inside a wardrobe',
    paint: { wall: '#7E5A8E', trim: '#5E3E6E', floor: '#8E6476', wood: '#7A4656', accent: '#F0A04A', pale: '#FFF0E4' },
    hour: 'night',
    from: 'left',
    shell: ['boards', 'boards'],
    pieces: [
      ...row(5, rack(380), BASE),
      [wardrobe, -800, BASE + 10],
      [hanging('globe', 760), 60, -650],
      [rug(560), 0, 30],
      [spotlight(0, '#FFE2B0', 300, 0.5)],
    ],
  },
];
