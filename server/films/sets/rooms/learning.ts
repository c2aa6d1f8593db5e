import { type Room, row } from './build';
import { ceiling, door, ladder } from './doors';
import { bookcase, clock, picture, shelves } from './goods';
import { globe } from './household';
import { hanging, spotlight, tableLamp } from './light';
import { chairBack, heads } from './near';
import { bench, table } from './seats';
import { BASE } from './shell';
import { hoop, mats, wallBars } from './sport';
import { arcade, column, statue } from './stone';
import { menu } from './trade';
import { pane } from './windows';
import { blackboard, lockers, schoolDesk } from './work';

/** Where people learn. */
export const learning: readonly Room[] = [
  {
    names: 'classroom|math|maths|exam|lesson|test|schoolroom|school|class|primary school',
    paint: { wall: '#FFC85A', trim: '#E8893E', floor: '#D08A52', wood: '#B8683A', accent: '#D8483E', pale: '#FFF8E8' },
    isPainted: true,
    hour: 'day',
    from: 'left',
    shell: ['halved', 'boards'],
    pieces: [
      [pane(260, 400, { view: 'trees', bars: [1, 2] }), -600, BASE - 220],
      [pane(260, 400, { view: 'trees', bars: [1, 2] }), -920, BASE - 220],
      [blackboard(700, 290), 90, -500],
      [clock, 90, -720],
      [globe, 540, BASE + 10, 0.8],
      [door('panel', '#E2604A'), 760, BASE],
      [schoolDesk, -640, -20],
      [schoolDesk, 600, 10, 1.1],
      [schoolDesk, -400, BASE + 40, 0.8],
    ],
    near: [[chairBack, -750, 10]],
  },
  {
    names: 'school corridor|school hallway|locker room|changing room|high school|school hall',
    paint: { wall: '#FFE0A0', trim: '#E8A050', floor: '#C8D0D4', wood: '#A8704E', accent: '#128E9E', pale: '#FFFFFF' },
    hour: 'day',
    from: 'right',
    shell: ['plain', 'tiles'],
    pieces: [
      [lockers(22), 0, BASE],
      [pane(320, 440, { view: 'trees', sill: 170, bars: [1, 2], lean: -190 }), 560, BASE - 160],
      [clock, -260, -680],
      [door('glass', '#E0704A'), -790, BASE, 1.1],
      [ceiling(-790)],
    ],
  },
  {
    names: 'gym|gymnasium|sports hall|basketball court|fitness studio|dance studio|ballet studio',
    paint: { wall: '#E8B878', trim: '#A8603E', floor: '#E0A05A', wood: '#B0683C', accent: '#D84A3E', pale: '#FFF2DC' },
    hour: 'day',
    from: 'left',
    shell: ['boards', 'boards'],
    pieces: [
      ...row(5, pane(330, 170, { hasMoon: false, view: 'sky', sill: 560, bars: [2, 0], lean: 220 }), -650),
      [wallBars, -560, BASE],
      [hoop, 420, -560],
      [mats, 700, BASE + 20],
      [bench(420), -300, BASE + 30],
    ],
  },
  {
    names: 'library|scriptorium|archive|archives|great library|reading hall',
    paint: { wall: '#5A4A4E', trim: '#7A4E3A', floor: '#94604A', wood: '#84502F', accent: '#B8443E', pale: '#F0DDB6' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'boards'],
    pieces: [
      [bookcase(470, 9), -640, BASE],
      [pane(250, 560, { form: 'arch', view: 'sky', bars: [2, 4], sill: 130, lean: 190 }), -250, BASE - 110],
      [bookcase(470, 9), 150, BASE],
      [bookcase(470, 9), 640, BASE],
      [ladder(700, 80), 420, BASE + 20],
      [table(340, 180), -620, -30],
      [tableLamp, -620, -222],
    ],
    edges: 0.6,
  },
  {
    names: 'lecture hall|auditorium|university|conference room|lecture theatre',
    paint: { wall: '#4C6A8E', trim: '#344E72', floor: '#8A6A5A', wood: '#A8704A', accent: '#F0A03E', pale: '#F0F2F6' },
    isPainted: true,
    hour: 'day',
    from: 'left',
    shell: ['panelled', 'boards'],
    pieces: [
      [blackboard(980, 330), 0, -540],
      [table(460, 220), 520, BASE + 30],
      [spotlight(0, '#FFF2D0', 420, 0.7), 0],
      [door('panel'), -790, BASE],
    ],
    near: [[heads(190, 70), 0, -45]],
  },
  {
    names: 'canteen|cafeteria|school canteen|mess hall|food court',
    paint: { wall: '#FFDC8E', trim: '#2E9E92', floor: '#E0D8CC', wood: '#E08A48', accent: '#E8543A', pale: '#FFFFFF' },
    isPainted: true,
    hour: 'day',
    from: 'right',
    shell: ['halved', 'tiles'],
    pieces: [
      ...row(5, pane(270, 290, { hasMoon: false, view: 'trees', lean: -120 }), BASE - 290),
      [table(420, 170), -520, -40],
      [table(420, 170), 560, -40],
      [bench(380), -520, 0],
      [bench(380), 560, 0],
      [menu(220, 130), 190, -800],
    ],
  },
  {
    names: 'museum|exhibition|museum hall|natural history museum',
    paint: { wall: '#A83E48', trim: '#E0C8A8', floor: '#B88A6A', wood: '#7A4A38', accent: '#E0B04E', pale: '#F6EAD2' },
    isPainted: true,
    hour: 'day',
    from: 'left',
    shell: ['plain', 'tiles'],
    pieces: [
      [picture(330, 250), -330, -560],
      [picture(200, 270, 'face'), 40, -560],
      [picture(300, 220), 420, -560],
      [picture(200, 270, 'face'), 900, -560],
      [picture(200, 270, 'face'), -900, -560],
      [column(90, 800), -650, BASE],
      [column(90, 800), 690, BASE],
      [statue, 560, -70, 0.86],
      [bench(260), -430, BASE + 50],
      [spotlight(-300, '#FFF0D0', 260, 0.8), 0, BASE],
      [spotlight(60, '#FFF0D0', 200, 0.8), 0, BASE],
      [spotlight(440, '#FFF0D0', 260, 0.8), 0, BASE],
    ],
  },
  {
    names: 'gallery|art gallery|exhibition room',
    paint: { wall: '#F6F0F0', trim: '#E0D6DC', floor: '#E07A4A', wood: '#2E2846', accent: '#E83A3A', pale: '#FFFFFF' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'plain'],
    pieces: [
      [picture(360, 300), -420, -540],
      [picture(240, 330, 'plain'), 60, -540],
      [picture(420, 260), 560, -540],
      [bench(300), 0, BASE + 60],
      [spotlight(-420, '#FFF6E4', 280, 0.7), 0, BASE],
      [spotlight(60, '#FFF6E4', 230, 0.7), 0, BASE],
      [spotlight(560, '#FFF6E4', 300, 0.7), 0, BASE],
      [ceiling(-800)],
    ],
  },
  {
    names: "observatory|planetarium|astronomer's tower",
    paint: { wall: '#3E4A86', trim: '#6A5A8E', floor: '#6E5A78', wood: '#8E5E4A', accent: '#E0A04A', pale: '#E8E6F6' },
    hour: 'night',
    from: 'right',
    shell: ['plates', 'boards'],
    pieces: [
      [pane(420, 760, { form: 'arch', view: 'stars', bars: [0, 0], sill: 160, lean: -80 }), 200, BASE - 130],
      [shelves(260, 2, 'books'), -460, -520],
      [table(280, 190), -560, -40],
      [tableLamp, -630, -230],
    ],
  },
  {
    names: 'arcade|cloister|colonnade|gallery walk|palace|monastery|courtyard arcade',
    paint: { wall: '#D8B890', trim: '#F0D8B4', floor: '#C09A7A', wood: '#8A5A40', accent: '#C8503E', pale: '#FFF2DC' },
    hour: 'day',
    from: 'left',
    shell: ['plain', 'slabs'],
    pieces: [
      [arcade(5, 400, 700, '#A8D8EA'), 0, BASE],
      [hanging('globe'), 0, -720],
    ],
  },
];
