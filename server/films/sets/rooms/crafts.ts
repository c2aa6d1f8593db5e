import type { Room } from './build';
import { ceiling, ladder } from './doors';
import { bales, boxes, straw } from './earth';
import { picture, plant } from './goods';
import { cuckoos, easel, glassHouse, grandfather, leavesAbove, pots } from './halls';
import { candle, hanging, tableLamp } from './light';
import { chairBack, leaves, pipe } from './near';
import { chair } from './seats';
import { BASE } from './shell';
import { barrel, crates, sacks } from './trade';
import { gauges } from './vessels';
import { pane } from './windows';
import { anvil, blackboard, flasks, forge, gears, tools, workbench } from './work';

/** Where people make things, and where plants and animals are. */
export const crafts: readonly Room[] = [
  {
    names: "workshop|carpenter's workshop|carpentry|woodshop|joiner's workshop|luthier's workshop|atelier",
    paint: { wall: '#E0A24E', trim: '#9A5E36', floor: '#B87E4A', wood: '#9A5A32', accent: '#D8402E', pale: '#F8E8CC' },
    hour: 'day',
    from: 'left',
    shell: ['boards', 'boards'],
    pieces: [
      [pane(380, 330, { view: 'trees', bars: [2, 1], sill: 250 }), -450, BASE - 230],
      [tools(560), 270, -660],
      [workbench(640), 330, BASE + 20],
      [workbench(460), -560, -20],
      [hanging('cone', 620), 40, -720],
      [crates, 860, -10],
    ],
    near: [[pipe, -770]],
  },
  {
    names: "inventor's workshop|inventor's lab|invention lab|steampunk workshop|mad scientist's lab|robot workshop",
    paint: { wall: '#5E7E86', trim: '#7E5E4A', floor: '#8E6248', wood: '#84502F', accent: '#E89A3E', pale: '#F4E6C4' },
    hour: 'night',
    from: 'right',
    shell: ['boards', 'boards'],
    pieces: [
      [gears(0.86), -430, -560],
      [blackboard(380, 250), 160, -560],
      [workbench(620), 480, BASE + 30],
      [tableLamp, 620, BASE - 180],
      [tools(360), 590, -660],
      [gauges(3), 60, -330],
      [hanging('cone', 660), 300, -730],
      [flasks(220), 380, BASE - 180],
    ],
    near: [[pipe, -770]],
  },
  {
    names: "forge|smithy|blacksmith's|blacksmith's forge|blacksmith's workshop|foundry",
    paint: { wall: '#6E5A66', trim: '#54485A', floor: '#5E4E54', wood: '#6E4638', accent: '#E0662E', pale: '#F0DCC0' },
    hour: 'night',
    from: 'right',
    dark: ['#1A1636', '#40304A'],
    shell: ['stones', 'earth'],
    pieces: [
      [forge, 420, BASE],
      [tools(520), -420, -600],
      [anvil, -250, BASE + 60],
      [barrel, 760, -20],
      [workbench(420), -600, BASE + 20],
    ],
    near: [[pipe, 770]],
    edges: 0.75,
  },
  {
    names:
      "clockmaker's|clockmaker's shop|clockmaker's workshop|watchmaker's|watchmaker's shop|clock shop|clock tower|watchmaker's workshop",
    paint: { wall: '#3E7A76', trim: '#6E4A3A', floor: '#94603F', wood: '#84502F', accent: '#E0A23E', pale: '#FBECCB' },
    hour: 'dusk',
    from: 'left',
    shell: ['striped', 'boards'],
    pieces: [
      [cuckoos, 30, -560],
      [grandfather, -470, BASE],
      [grandfather, 500, BASE],
      [pane(200, 330, { view: 'roofs', bars: [1, 2] }), -720, BASE - 210],
      [workbench(460), 760, -20],
      [tableLamp, 660, -230],
      [candle(40, 260), 820, -230],
    ],
    near: [[chairBack, -750, 10]],
  },
  {
    names: "artist's studio|painter's studio|art class|pottery|sculptor's studio|art studio",
    paint: { wall: '#F4E4D4', trim: '#D0A88E', floor: '#D89A6A', wood: '#9A5E3E', accent: '#2E5AD0', pale: '#FFFDF6' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'boards'],
    pieces: [
      [pane(680, 560, { view: 'roofs', sill: 130, bars: [4, 3], lean: 230 }), -380, BASE - 110],
      [easel, 420, -50],
      [picture(220, 280), 250, -560],
      [picture(160, 160), 470, -640],
      [picture(260, 200), 700, BASE - 110],
      [pots, 680, -20],
      [chair, -690, -20],
    ],
  },
  {
    names: 'greenhouse|conservatory|glasshouse|hothouse|winter garden|orangery',
    paint: { wall: '#A8DCC0', trim: '#F0F6E8', floor: '#B89A7E', wood: '#9A6E4E', accent: '#F07A5E', pale: '#FFFFFF' },
    hour: 'day',
    from: 'left',
    shell: ['none', 'slabs'],
    pieces: [
      [glassHouse, 0, BASE],
      ...[-820, -620, -440, 430, 620, 830].map((x, i) => [plant(1.3 + (i % 3) * 0.3), x, -40 - (i % 2) * 50] as const),
      [pots, -300, BASE + 20],
      [pots, 300, BASE + 20],
      [leavesAbove, 0, -820],
    ],
    near: [
      [leaves, -750, 150],
      [leaves, 750, 150],
    ],
  },
  {
    names: 'barn|hayloft|haystack|cowshed|granary|henhouse|chicken coop',
    paint: { wall: '#A85A40', trim: '#7E4034', floor: '#D0A050', wood: '#7E4A34', accent: '#D8483A', pale: '#F8E8C8' },
    hour: 'day',
    from: 'left',
    dark: ['#5A3E66', '#A07870'],
    shell: ['boards', 'earth'],
    pieces: [
      [pane(560, 560, { view: 'hills', sill: 10, bars: [0, 0], lean: 60, frame: '#7E4034' }), 0, BASE - 4],
      [pane(150, 150, { view: 'sky', sill: 600, bars: [1, 1], lean: 420 }), 0, -760],
      [bales, -560, -50, 1.1],
      [bales, 620, -60],
      [ladder(640, 60), 470, BASE],
      [straw(700), 0, 60, 0.5],
    ],
    near: [[pipe, 770]],
  },
  {
    names: 'stable|stables|horse box|riding hall',
    paint: { wall: '#A87A54', trim: '#6E4A3A', floor: '#C8985A', wood: '#7E5038', accent: '#3E7E7A', pale: '#F8E8C8' },
    hour: 'dawn',
    from: 'left',
    shell: ['boards', 'earth'],
    pieces: [
      [boxes(5, 400), 0, BASE],
      [straw(420), -480, -20],
      [bales, 690, -20, 0.9],
      [hanging('globe', 700), 0, -680],
      [sacks, -760, -10],
      [ceiling(-790, 420)],
    ],
  },
];
