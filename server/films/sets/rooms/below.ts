import type { Room } from './build';
import { ceiling, door, ladder } from './doors';
import { canvas, cart, crystals, dome, mouth, props, stalactites } from './earth';
import { rug, shelves } from './goods';
import { campfire, hides, roots, roundDoor, water } from './ground';
import { tube } from './halls';
import { trunk } from './household';
import { lantern } from './insides';
import { candle, fireplace, hanging, spotlight } from './light';
import { pillar, rocks } from './near';
import { bed, bench, stool, table } from './seats';
import { BASE } from './shell';
import { arcade, banner, brazier } from './stone';
import { barrel, crates, sacks } from './trade';
import { pipes, valve } from './vessels';
import { pane } from './windows';
import { desk, pinboard } from './work';

/** Below the earth, in ice and under cloth. */
export const below: readonly Room[] = [
  {
    names: "cave|cavern|grotto|bear's den|lair|dragon's cave|dragon's lair|den of a bear",
    paint: { wall: '#5E6A94', trim: '#46527E', floor: '#54608A', wood: '#6A5266', accent: '#46C8D8', pale: '#E8F0F4' },
    hour: 'day',
    from: 'left',
    dark: ['#1E2454', '#42508A'],
    shell: ['rock', 'earth'],
    pieces: [
      [mouth(640, 560), -230, BASE],
      [stalactites(-770)],
      [crystals(0.8), 520, BASE + 30],
      [crystals(0.5), 700, -20],
    ],
    near: [
      [rocks, -750, 110],
      [rocks, 750, 110],
    ],
    edges: 0.75,
  },
  {
    names: 'crystal cave|crystal cavern|gem cave|geode',
    paint: { wall: '#5A4A9A', trim: '#46388A', floor: '#54489A', wood: '#6A4E7E', accent: '#F06AC8', pale: '#F4E8FF' },
    hour: 'night',
    from: 'right',
    dark: ['#241C62', '#4A3A94'],
    lamp: '#FFB0E8',
    shell: ['rock', 'earth'],
    pieces: [
      [crystals(1.5), -460, BASE + 20],
      [crystals(1.9), 480, BASE + 20],
      [crystals(0.8), 60, BASE],
      [crystals(0.7), -760, 10],
      [stalactites(-770)],
    ],
    near: [
      [rocks, -750, 110],
      [rocks, 750, 110],
    ],
  },
  {
    names: "ice cave|ice palace|glacier cave|ice hall|frozen hall|ice castle|snow queen's palace",
    paint: { wall: '#8AC4EC', trim: '#B8E0F8', floor: '#BFE4F8', wood: '#7EA8C8', accent: '#6EE0F0', pale: '#FFFFFF' },
    hour: 'day',
    from: 'left',
    dark: ['#3E68B8', '#8AB8E4'],
    shell: ['rock', 'plain'],
    pieces: [
      [mouth(600, 560, '#F0FCFF'), 200, BASE],
      [stalactites(-750, '#6EA8DC')],
      [crystals(1.3), -520, BASE + 20],
      [crystals(0.9), 640, BASE + 40],
    ],
    near: [[rocks, 750, 110]],
    edges: 0.5,
  },
  {
    names: 'mine|gold mine|mine shaft|coal mine|mineshaft|diamond mine|dwarven mine',
    paint: { wall: '#7A5E5E', trim: '#5E4A50', floor: '#6A5454', wood: '#94603C', accent: '#F0B43E', pale: '#F4E4C4' },
    hour: 'night',
    from: 'left',
    dark: ['#1E183A', '#4A3848'],
    shell: ['rock', 'earth'],
    pieces: [
      [arcade(1, 560, 560, '#1A1430'), 60, BASE],
      [crystals(0.45), 420, -420],
      [props(760, 700), 0, BASE],
      [cart, 520, -60],
      [hanging('globe', 760), -250, -690],
      [barrel, -640, -20],
      [crates, -860, -10, 0.8],
    ],
    near: [[rocks, 750, 110]],
    edges: 0.8,
  },
  {
    names: 'tunnel|subway tunnel|railway tunnel|underpass|underground passage',
    paint: { wall: '#6A7084', trim: '#54586E', floor: '#5A5E70', wood: '#6E5450', accent: '#E0A03E', pale: '#E8E8E0' },
    hour: 'night',
    from: 'left',
    dark: ['#181C3C', '#3A4260'],
    shell: ['bricks', 'plain'],
    pieces: [
      [mouth(420, 560, '#F8E8C0'), 0, BASE],
      [tube, -620, -740],
      [tube, 620, -740],
      [pipes(-660, 2)],
      [ceiling(-780)],
    ],
    edges: 0.8,
  },
  {
    names: 'sewer|sewers|canal tunnel|drain',
    paint: { wall: '#5E8A74', trim: '#46705E', floor: '#54806A', wood: '#5E5A50', accent: '#A8D83E', pale: '#E4F0D8' },
    hour: 'night',
    from: 'left',
    dark: ['#12283A', '#2E5A54'],
    lamp: '#DCF0A8',
    shell: ['bricks', 'slabs'],
    pieces: [
      [arcade(4, 500, 560, '#0E2430'), 0, BASE],
      [water, 0, BASE + 4],
      [spotlight(-60, '#E4F4D0', 230, 0.9)],
      [pipes(-700, 2)],
      [ladder(900, 0), -440, BASE + 30],
      [valve, 440, -500],
    ],
    edges: 0.8,
  },
  {
    names: 'bunker|air-raid shelter|fallout shelter|shelter|air raid shelter|trench',
    paint: { wall: '#8E9284', trim: '#6A7064', floor: '#7A7E76', wood: '#7E6A50', accent: '#D8583A', pale: '#ECEAD8' },
    hour: 'night',
    from: 'left',
    dark: ['#262C44', '#545C62'],
    lamp: '#FFE8B0',
    shell: ['plates', 'plain'],
    pieces: [
      [pinboard(520, 290), -60, -530],
      [door('steel', '#6A7464'), -640, BASE, 1.1],
      [shelves(340, 3, 'jars'), 520, -450],
      [table(460, 190), -200, BASE + 50],
      [desk(320, '#8AF0A0'), 560, -20],
      [hanging('cone', 900, 1.1), -60, -700],
      [pipes(-770, 2)],
    ],
    edges: 0.75,
  },
  {
    names: "hideout|hide-out|safe house|thieves' den|secret room|robbers' den|thieves' guild",
    paint: { wall: '#7E5E66', trim: '#5A4452', floor: '#6E5254', wood: '#84543C', accent: '#C8483E', pale: '#F4E4CA' },
    hour: 'night',
    from: 'left',
    shell: ['bricks', 'boards'],
    pieces: [
      [pinboard(560, 300), -50, -540],
      [table(480, 190), 0, BASE + 50],
      [crates, -600, BASE + 30, 1.1],
      [barrel, 560, BASE + 30],
      [stool, 470, -30],
      [hanging('cone', 900, 1.2), -20, -700],
      [bed, 700, -20, 0.9, true],
    ],
    edges: 0.8,
  },
  {
    names: "tent|yurt|bedouin tent|fortune teller's tent|marquee|wigwam|tipi",
    paint: { wall: '#D8A86A', trim: '#A8744A', floor: '#94684A', wood: '#7E4E38', accent: '#B83E3A', pale: '#FFF0D0' },
    hour: 'night',
    from: 'left',
    dark: ['#3E2A5E', '#8A5A62'],
    shell: ['none', 'earth'],
    pieces: [
      [canvas()],
      [lantern, 0, -660],
      [rug(860), 0, 30],
      [bed, -600, -50, 0.8],
      [trunk, 520, -50],
      [brazier, 760, -20],
      [table(220, 150), 330, BASE + 40],
      [candle(40, 240), 330, BASE - 104],
    ],
  },
  {
    names: "war tent|general's tent|command tent|commander's tent",
    paint: { wall: '#B84A44', trim: '#8E3A3E', floor: '#8E5E4A', wood: '#7A4A34', accent: '#E0A83E', pale: '#FFF0D0' },
    hour: 'night',
    from: 'left',
    dark: ['#341E52', '#7A3E5A'],
    shell: ['none', 'earth'],
    pieces: [
      [canvas(true)],
      [table(520, 200), 0, BASE + 50],
      [candle(40, 380), -200, BASE - 146],
      [candle(40, 380), 200, BASE - 146],
      [banner(330, 'sun'), -470, -560],
      [banner(330, 'sun'), 470, -560],
      [brazier, -680, -20],
      [brazier, 680, -20],
    ],
    edges: 0.7,
  },
  {
    names: 'igloo|snow cave|snow house',
    paint: { wall: '#A8D0F0', trim: '#DCEEFA', floor: '#D8ECFA', wood: '#7E6270', accent: '#F0883E', pale: '#FFFFFF' },
    hour: 'night',
    from: 'left',
    dark: ['#2E4C9E', '#6E94CC'],
    shell: ['none', 'plain'],
    pieces: [[dome('#A8D0F0')], [mouth(260, 300, '#2E4CA0'), 430, BASE], [campfire, -400, -40], [hides, 640, 0]],
    edges: 0.6,
  },
  {
    names:
      "burrow|rabbit hole|hobbit hole|badger's den|fox's den|mouse hole|tree house|treehouse|hollow tree|inside a tree",
    paint: { wall: '#B87E4E', trim: '#7E4E34', floor: '#9A6240', wood: '#84502F', accent: '#4E8A4E', pale: '#FFF0CC' },
    hour: 'dusk',
    from: 'right',
    shell: ['plain', 'boards'],
    pieces: [
      [roundDoor, -330, BASE],
      [fireplace('stone'), 440, BASE],
      [shelves(220, 2, 'jars'), 80, -520],
      [bench(260), 60, BASE + 30],
      [rug(700), 0, 30],
      [sacks, -700, -20],
      [roots, 0, -800],
    ],
  },
  {
    names:
      "hut|cabin|log cabin|cottage|mountain hut|hunting lodge|lodge|ski lodge|shack|chalet|farmhouse|shepherd's hut",
    paint: { wall: '#A87850', trim: '#7E5640', floor: '#946244', wood: '#7E4E34', accent: '#C8503A', pale: '#F8E8C8' },
    hour: 'night',
    from: 'right',
    shell: ['logs', 'boards'],
    pieces: [
      [fireplace('stone'), 420, BASE],
      [bed, -620, -50],
      [rug(640, '#8E6A5A'), 60, 40],
      [stool, 190, BASE + 30],
      [pane(260, 260, { view: 'trees', bars: [1, 1] }), -150, BASE - 260],
      [trunk, -260, BASE + 20, 0.8],
    ],
    near: [[pillar, -770]],
  },
];
