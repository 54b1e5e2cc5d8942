import { render, screen } from '@testing-library/react-native';
import { useReleasingSharedObject } from 'expo-modules-core';

import VideoModal from './VideoModal';

/** As on a phone, a player that was released throws at every call. */
function usePlayer(source: string) {
  return useReleasingSharedObject(() => {
    let isReleased = false;
    const call = () => {
      if (isReleased) throw new Error('Cannot use shared object that was already released');
    };
    return { play: call, pause: call, release: () => (isReleased = true) } as never;
  }, [source]);
}
const mockPlayer = usePlayer;
jest.mock('expo-video', () => ({
  useVideoPlayer: (source: string) => mockPlayer(source),
  VideoView: 'VideoView',
}));

test('closing the video leaves the ride on the screen', () => {
  jest.useFakeTimers();
  render(<VideoModal isVisible videoSource="https://example.com/unlock.mp4" onClose={() => {}} />);
  expect(() => {
    screen.unmount();
    jest.runAllTimers();
  }).not.toThrow();
});
