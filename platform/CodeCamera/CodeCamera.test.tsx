import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { PermissionsAndroid, Platform } from 'react-native';
import type { CodeCameraHandle, CodeCameraProps } from './types';

let mockInFront = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockInFront }));
const permission = { granted: true };
const mockRequest = jest.fn(async () => permission);
const found: { data: string }[] = [];
jest.mock('expo-camera', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    useCameraPermissions: () => [permission, mockRequest],
    scanFromURLAsync: async () => found,
    CameraView: ({ ref, ...props }: { ref: unknown }) => {
      useImperativeHandle(ref, () => ({ takePictureAsync: async () => ({ uri: 'file:///photo.jpg' }) }));
      return <View testID="camera" {...props} />;
    },
  };
});
const { CodeCamera } = jest.requireActual<{ CodeCamera: (props: CodeCameraProps) => React.JSX.Element }>('.');

test('a photo waits for the camera; a code seen just before counts when the photo shows none', async () => {
  const camera = createRef<CodeCameraHandle>();
  const onCode = jest.fn();
  render(<CodeCamera ref={camera} />);
  screen.rerender(<CodeCamera ref={camera} onCode={onCode} />);
  const taken = jest.fn();
  const photo = camera.current?.capture();
  void photo?.then(taken);
  await act(async () => {});
  expect(taken).not.toHaveBeenCalled();

  const { onCameraReady, onBarcodeScanned } = screen.getByTestId('camera').props;
  act(() => {
    onCameraReady();
    onBarcodeScanned({ data: 'KITE' });
  });
  expect(onCode).toHaveBeenCalledWith('KITE');
  expect((await photo)?.uri).toBe('file:///photo.jpg');
  expect(await (await photo)?.readCode()).toBe('KITE');
  found.push({ data: 'PAPER' });
  expect(await (await photo)?.readCode()).toBe('PAPER');
});

test('under another page there is no camera: a photo under way fails, and the next camera has its own start', async () => {
  const camera = createRef<CodeCameraHandle>();
  render(<CodeCamera ref={camera} />);
  const turn = (inFront: boolean) => {
    mockInFront = inFront;
    screen.rerender(<CodeCamera ref={camera} />);
  };
  const early = camera.current?.capture();
  turn(false);
  await expect(early).rejects.toThrow();
  expect(screen.queryByTestId('camera')).toBeNull();
  await expect(camera.current?.capture()).rejects.toThrow();

  turn(true);
  const taken = jest.fn();
  const photo = camera.current?.capture().then(taken);
  await act(async () => {});
  expect(taken).not.toHaveBeenCalled();
  act(() => screen.getByTestId('camera').props.onCameraReady());
  await photo;
  expect(taken).toHaveBeenCalled();
  expect(mockRequest).not.toHaveBeenCalled();
});

test('who refuses the camera gets no picture, and the caller is told', async () => {
  permission.granted = false;
  const camera = createRef<CodeCameraHandle>();
  const onUnavailable = jest.fn();
  render(<CodeCamera ref={camera} onUnavailable={onUnavailable} />);
  await act(async () => {});
  expect(onUnavailable).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('camera')).toBeNull();
  await expect(camera.current?.capture()).rejects.toThrow();
});

test.each([
  ['denied', 0],
  ['never_ask_again', 0],
  ['granted', 1],
] as const)('on Android the answer "%s" is followed by %i more questions', async (answer, questions) => {
  permission.granted = false;
  mockRequest.mockClear();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  const onUnavailable = jest.fn();
  const question = { title: '', message: '', buttonPositive: '', buttonNegative: '' };
  render(<CodeCamera question={question} onUnavailable={onUnavailable} />);
  await act(async () => {});
  expect(mockRequest).toHaveBeenCalledTimes(questions);
  expect(onUnavailable).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});
