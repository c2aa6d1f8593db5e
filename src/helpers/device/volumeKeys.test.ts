/*
 * Feeds volume events by hand to the listener that `onVolumeRaised` registers on a mocked native
 * module.
 */
import { VolumeManager } from 'react-native-volume-manager';
import { onVolumeRaised } from './volumeKeys';

jest.mock('react-native-volume-manager', () => ({
  VolumeManager: { getVolume: jest.fn(), addVolumeListener: jest.fn() },
}));

it('reports a raised media volume, but not a lowered one or a change of the ring volume', async () => {
  const { getVolume, addVolumeListener } = jest.mocked(VolumeManager);
  getVolume.mockResolvedValue({ volume: 0.5 });
  const remove = jest.fn();
  addVolumeListener.mockReturnValue({ remove } as never);
  const raised = jest.fn();
  const stop = onVolumeRaised(raised);
  // Lets the mocked `getVolume` promise settle, so that 0.5 is the starting volume.
  await Promise.resolve();
  const change = (volume: number, type = 'music') => addVolumeListener.mock.calls[0]![0]({ volume, type } as never);
  change(0.4);
  change(0.9, 'ring');
  expect(raised).not.toHaveBeenCalled();
  // The ignored ring event left 0.4 as the last volume, so 0.5 is a rise.
  change(0.5);
  expect(raised).toHaveBeenCalledTimes(1);
  stop();
  expect(remove).toHaveBeenCalled();
});
