import { each, type Room, row } from './build';
import { ceiling, door } from './doors';
import { clock, plant } from './goods';
import { cells, deskOfJury, judge, mirrorPane, rolls, vaultDoor, wanted } from './halls';
import { hanging, spotlight, tableLamp } from './light';
import { chairBack } from './near';
import { chair, table } from './seats';
import { BASE } from './shell';
import { column } from './stone';
import { pane } from './windows';
import { cabinet, officeDesk, pinboard } from './work';

/** Where people sit at desks, ask questions and judge. */
export const offices: readonly Room[] = [
  {
    names: 'office|open-plan office|cubicle|boardroom|meeting room|workplace|start-up',
    paint: { wall: '#3E9EC0', trim: '#2A7EA4', floor: '#2E6A94', wood: '#E8A05E', accent: '#F8763A', pale: '#FFFFFF' },
    isPainted: true,
    hour: 'day',
    from: 'left',
    shell: ['plain', 'plain'],
    pieces: [
      ...row(3, pane(690, 420, { hasMoon: false, view: 'city', sill: 170, bars: [2, 0] }), BASE - 160),
      [officeDesk, -540, -50],
      [officeDesk, 580, -50, 1, true],
      [cabinet, 880, BASE],
      [plant(1.1), -250, BASE + 10],
      [ceiling(-790)],
    ],
    near: [[chairBack, -750, 10]],
  },
  {
    names: 'newsroom|newspaper office|editorial office|call center|call centre|post office',
    paint: { wall: '#C8A87E', trim: '#7E6A5A', floor: '#8E7464', wood: '#94603E', accent: '#D8443A', pale: '#FFF6E4' },
    hour: 'night',
    from: 'left',
    shell: ['halved', 'boards'],
    pieces: [
      ...row(3, pane(560, 330, { hasMoon: false, view: 'city', bars: [3, 1] }), BASE - 270),
      [clock, -400, -640],
      [clock, 400, -640],
      [officeDesk, -520, -50],
      [officeDesk, 560, -50, 1, true],
      ...each([-520, 40, 560], hanging('cone', 520), -690),
      [rolls, 860, -10],
    ],
    near: [[chairBack, 750, 10]],
  },
  {
    names: "police station|precinct|sheriff's office|guardhouse|guard room",
    paint: { wall: '#A8B8B0', trim: '#5E7A82', floor: '#7E7E84', wood: '#8E6448', accent: '#2E5AA8', pale: '#FFF8E8' },
    hour: 'night',
    from: 'left',
    shell: ['halved', 'tiles'],
    pieces: [
      [pinboard(480, 280), -350, -530],
      [cells, 470, BASE],
      [officeDesk, -590, -50],
      [cabinet, 120, BASE],
      [hanging('cone', 760), -230, -700],
      [hanging('cone', 460), 560, -700],
      [wanted, 120, -560],
    ],
    near: [[chairBack, -750, 10]],
  },
  {
    names: "detective's office|private eye's office|detective office|detective agency",
    paint: { wall: '#6E6A5E', trim: '#4A4A4E', floor: '#5E5450', wood: '#7A4E3A', accent: '#C8843E', pale: '#F4E8CC' },
    hour: 'night',
    from: 'left',
    shell: ['halved', 'boards'],
    pieces: [
      [pane(460, 400, { view: 'city', bars: [0, 8], sill: 210, lean: 260 }), -330, BASE - 200],
      [pinboard(420, 270), 330, -530],
      [table(360, 200), 540, -40],
      [tableLamp, 640, -242],
      [cabinet, 720, BASE],
      [door('glass', '#6E4A38'), -790, BASE],
    ],
    near: [[chairBack, 750, 10]],
    edges: 0.75,
  },
  {
    names: 'interrogation room|interrogation|questioning room',
    paint: { wall: '#6E8484', trim: '#4A5E66', floor: '#5E6A70', wood: '#7E848E', accent: '#C8C8B8', pale: '#F0F4EC' },
    hour: 'night',
    from: 'left',
    dark: ['#141C30', '#2A3A4E'],
    lamp: '#F4F0D0',
    shell: ['bricks', 'plain'],
    pieces: [
      [mirrorPane, 0, -440],
      [hanging('cone', 760, 1.3), 0, -690],
      [spotlight(0, '#FFF8DC', 430, 0.6)],
      [door('steel', '#4E6068'), 640, BASE],
      [chair, -640, BASE + 20],
    ],
    edges: 0.85,
  },
  {
    names: 'courtroom|parliament|court|trial|courthouse|tribunal|senate',
    paint: { wall: '#C8A078', trim: '#7E4E38', floor: '#A8704E', wood: '#7A4630', accent: '#2E5A4E', pale: '#FFF4DC' },
    hour: 'day',
    from: 'left',
    shell: ['panelled', 'boards'],
    pieces: [
      ...each(
        [-600, 600],
        pane(190, 480, { hasMoon: false, form: 'arch', view: 'sky', bars: [1, 3], sill: 260 }),
        BASE - 240,
      ),
      [judge, 0, BASE],
      [deskOfJury, -560, -30],
      [deskOfJury, 580, -30],
      ...each([-360, 360], column(84, 820), BASE),
    ],
  },
  {
    names: 'bank vault|bank|safe deposit|strongroom|strong room|bank robbery|heist',
    paint: { wall: '#8A98A8', trim: '#6A788E', floor: '#7E8898', wood: '#A87E4A', accent: '#E8B04A', pale: '#F0F4F8' },
    hour: 'night',
    from: 'right',
    dark: ['#2A3460', '#5E6A90'],
    shell: ['plates', 'tiles'],
    pieces: [[vaultDoor, -20, BASE], [hanging('globe', 640), 560, -720], [ceiling(-800)]],
    edges: 0.65,
  },
];
