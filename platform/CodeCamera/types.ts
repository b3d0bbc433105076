import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { FormFile } from '../network/formFile/types';

export type CodePhoto = {
  /** Shows the photo. */
  uri: string;
  /** What its QR code says; nothing when none is found in it. */
  readCode: () => Promise<string | undefined>;
};

export type CodeCameraHandle = {
  /** Takes a photo as soon as the camera is ready; fails when there is none to use. */
  capture: () => Promise<CodePhoto>;
  /** Takes a photo to be sent: so many pixels wide, its quality from 0 to 1. */
  photograph: (size: { width: number; quality: number }) => Promise<FormFile>;
};

/** The live picture of the back camera, which asks for the permission itself. It shows nothing without one. */
export type CodeCameraProps = {
  /** Given the text of each QR code that comes into view; one that stays there is told again and again. */
  onCode?: (text: string) => void;
  /** From now on codes in view are seen. */
  onReady?: () => void;
  /** The customer doesn't allow the camera, or there is none. */
  onUnavailable?: () => void;
  /** What Android says when it asks for the camera once more. */
  question?: { title: string; message: string; buttonPositive: string; buttonNegative: string };
  /** Shows the picture alone: nobody looks for codes. */
  isPlain?: boolean;
  /** Lights up for a photo, where the device can. */
  flash?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CodeCameraHandle>;
};
