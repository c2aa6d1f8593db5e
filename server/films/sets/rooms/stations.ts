import { each, type Room, row } from './build';
import { ceiling, door, openDoor } from './doors';
import { clock, shelves } from './goods';
import { curtainRail, press, screens, tankOf, tube } from './halls';
import { hanging } from './light';
import { drip, heartMonitor, hospitalBed, surgeonLamp } from './medicine';
import { pipe } from './near';
import { chair, counter } from './seats';
import { BASE } from './shell';
import { barrel, crates } from './trade';
import { pipes, valve } from './vessels';
import { pane } from './windows';
import { cabinet, desk, flasks, gears, servers } from './work';

/** Where people are mended, and machines watched. */
export const stations: readonly Room[] = [
  {
    names:
      "hospital room|dentist|doctor|hospital|ward|sickroom|clinic|hospital bed|sickbed|doctor's office|doctor's surgery|waiting room|nursing home|dentist's",
    paint: { wall: '#B4ECDC', trim: '#4EBEB0', floor: '#CCE4E0', wood: '#A8C4C8', accent: '#1E9AAA', pale: '#FFFFFF' },
    hour: 'day',
    from: 'left',
    shell: ['halved', 'plain'],
    pieces: [
      [pane(380, 360, { view: 'trees', sill: 220 }), -420, BASE - 200],
      [heartMonitor, 250, BASE + 20],
      [hospitalBed, 560, -50, 1.05, true],
      [drip, 800, BASE + 20],
      [curtainRail, 150, -690],
      [chair, -690, -20],
    ],
    edges: 0.35,
  },
  {
    names: 'hospital corridor|hospital hallway|asylum|mental hospital|morgue|emergency room',
    paint: { wall: '#C8E0DC', trim: '#7EB4B4', floor: '#C4D2D2', wood: '#8EB0B4', accent: '#E0604A', pale: '#FFFFFF' },
    hour: 'night',
    from: 'left',
    dark: ['#2E4A7A', '#6E90A8'],
    lamp: '#E8FFF6',
    shell: ['halved', 'tiles'],
    pieces: [...row(2, door('glass', '#7EB4B4'), BASE, 1.1), ...row(3, tube, -760), [ceiling(-780)], [clock, 0, -640]],
  },
  {
    names: 'operating theatre|operating room|surgery|operating table',
    paint: { wall: '#7EC0BC', trim: '#5E9EA0', floor: '#A8C8C8', wood: '#8EB4B8', accent: '#3E9AA0', pale: '#F4FFFF' },
    hour: 'night',
    from: 'left',
    dark: ['#1E3A5A', '#4A7A8E'],
    lamp: '#F0FFFF',
    shell: ['tiles', 'tiles'],
    pieces: [
      [surgeonLamp, 40, -680],
      [heartMonitor, -430, BASE + 20, 1.1],
      [drip, -610, BASE + 30],
      [cabinet, 560, BASE],
      [hospitalBed, 0, BASE + 40, 0.9],
      [flasks(150), 560, BASE - 330],
    ],
  },
  {
    names: 'laboratory|lab|science lab|secret laboratory|research station|research lab|chemistry lab',
    paint: { wall: '#B8D0E0', trim: '#7E9EB8', floor: '#A8B8C8', wood: '#8EA8BC', accent: '#3EC8B0', pale: '#FFFFFF' },
    hour: 'night',
    from: 'right',
    dark: ['#26386E', '#5E7AA4'],
    lamp: '#DCF4FF',
    shell: ['plates', 'tiles'],
    pieces: [
      [shelves(460, 2, 'bottles'), -430, -560],
      [counter(1960, 210), 0, BASE],
      [flasks(520), -420, BASE - 222],
      [tankOf, 430, BASE],
      [hanging('globe', 760), 60, -720],
      [servers(), 770, BASE],
    ],
  },
  {
    names: 'server room|data centre|data center|mainframe|computer room',
    paint: { wall: '#2E3E6E', trim: '#4A5E94', floor: '#3A4A7A', wood: '#4A5A86', accent: '#3EE0D0', pale: '#E0F0FF' },
    hour: 'night',
    from: 'left',
    dark: ['#1A2456', '#3A4C8A'],
    lamp: '#7AE0FF',
    shell: ['plates', 'tiles'],
    pieces: [
      ...each([-900, -690, -480, -270, 270, 480, 690, 900], servers(190, 600), BASE),
      [openDoor, 0, BASE, 1.1],
      [pipes(-770, 2)],
      [desk(300), -560, -10, 0.9],
    ],
    edges: 0.7,
  },
  {
    names: 'factory|mill|assembly line|power station|power plant|boiler room|factory hall|brewery',
    paint: { wall: '#8E7E86', trim: '#6E6272', floor: '#7E7478', wood: '#8A5A44', accent: '#E08A3A', pale: '#F0E4D4' },
    hour: 'day',
    from: 'left',
    dark: ['#4E4672', '#8E7E90'],
    shell: ['bricks', 'plain'],
    pieces: [
      ...row(4, pane(430, 340, { hasMoon: false, view: 'sky', sill: 420, bars: [4, 2], lean: 260 }), -560),
      [press, -560, BASE + 20],
      [press, 600, BASE + 20],
      [gears(0.8), 40, -420],
      [pipes(-300, 1)],
      [valve, 330, -340],
      [crates, 860, 0],
    ],
    near: [[pipe, -770]],
  },
  {
    names: 'warehouse|storehouse|depot|storage room|hangar|abandoned warehouse|loading bay',
    paint: { wall: '#7E8A9A', trim: '#5E6A7E', floor: '#84848E', wood: '#A87448', accent: '#E0663A', pale: '#F0ECE4' },
    hour: 'night',
    from: 'left',
    shell: ['plates', 'plain'],
    pieces: [
      ...row(3, pane(420, 130, { hasMoon: false, view: 'sky', sill: 560, bars: [3, 0], lean: 260 }), -650),
      [crates, -560, BASE + 30, 1.3],
      [crates, -860, -20, 1.3],
      [crates, 560, BASE + 20, 1.5],
      [crates, 880, -20, 1.2],
      [hanging('cone', 900, 1.2), 0, -680],
      [barrel, 330, BASE + 30],
    ],
    near: [[pipe, -770]],
    edges: 0.75,
  },
  {
    names:
      "control room|mission control|command centre|command center|situation room|war room|surveillance room|hacker's den|radio station|headquarters",
    paint: { wall: '#3E4E7A', trim: '#5E6E9A', floor: '#4A5680', wood: '#6A7AA0', accent: '#F0A03E', pale: '#E8F0FF' },
    hour: 'night',
    from: 'left',
    dark: ['#1E2654', '#46568A'],
    lamp: '#8AD8FF',
    shell: ['plates', 'plain'],
    pieces: [
      [screens, 0, -340],
      [desk(760), -500, BASE + 50],
      [desk(760), 560, BASE + 50],
    ],
    edges: 0.7,
  },
];
