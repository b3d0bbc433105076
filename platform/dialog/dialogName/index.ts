import type { Ref } from 'react';
import type { View } from 'react-native';

/** For the frame of a dialog's content: the dialog is named by its heading. A phone reads a window from its top. */
export const nameDialog: Ref<View> = null;
