import type { PickedFile, PickedImage } from '../../../platform/device/filePicker';
import type { Navigation } from '../../shell/navigation/types';

export type DocumentViewerParams = {
  /** Addresses, or pictures that were just taken or chosen. */
  documents: (string | PickedImage)[];
  /** "pdf", also when absent, shows the first document; anything else shows all as pictures. */
  documentType: string;
  /** "tab" shows all documents, each by its own kind. */
  viewType: string;
  /** Pictures can be removed, and confirmed. */
  allowEdit: boolean;
  /** To a photo of the camera ("cameraImage") more can be added. */
  imageType: string;
  /** Gets what the customer confirmed. */
  onConfirm: (documents: PickedFile[]) => void;
  /** Its presence offers a way back at the foot of a PDF. */
  onGoBack: () => void;
  shareButton: boolean;
  headerTitle: string;
};

/** Each errand gets a viewer of its own: one further down may still hold pictures that are meant for something else. */
export const openDocuments = (navigation: Navigation, params: Partial<DocumentViewerParams>) =>
  navigation.push('documentViewer', params);

/** Of a photographed paper. */
export const PHOTO_SIZE = { width: 1200, height: 1500 };
