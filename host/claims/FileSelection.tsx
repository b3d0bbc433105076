/*
 * Offers camera, gallery and PDF files in a sheet, opens what was picked in the document viewer
 * and reports it only once it is confirmed there. A choice first asks the parent to close the
 * sheet, then waits for it to be gone before the device's own picker opens. If nothing is picked,
 * no viewer opens and the caller hears nothing.
 */
import { StyleSheet, View } from 'react-native';
import { type PickedFile, pickImages, pickPdfs, sheetGone, takePhoto } from '../../platform/device/filePicker';
import { messagesOf } from '../../platform/messages';
import { colors } from '../kit/colors';
import { FormattedMessage } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';
import { Overlay } from '../kit/Overlay';
import { RadioOption } from '../kit/RadioOption';
import type { Navigation } from '../shell/navigation/types';
import { type DocumentViewerParams, openDocuments, PHOTO_SIZE } from './DocumentViewerScreen/params';

const messages = messagesOf('app.screens.FileSelection', {
  heading: 'Please Select An Option',
  takePhoto: 'Take Photo',
  selectImage: 'Select Image',
  selectPdf: 'Select PDF',
});

type Props = {
  visible?: boolean;
  onRequestClose?: () => void;
  /** Gets what the customer confirmed in the viewer. */
  onSelectDocuments: (kind: 'image' | 'pdf', documents: PickedFile[]) => void;
  navigation: Navigation;
};

/** Asks where documents shall come from, and shows them before they are taken. */
export function FileSelection({ visible = false, onRequestClose = () => {}, onSelectDocuments, navigation }: Props) {
  // The params are spread last so that a source can put its own onConfirm in place of the one for
  // pictures, as the PDF source does.
  const review = (params: Partial<DocumentViewerParams>) =>
    openDocuments(navigation, {
      allowEdit: true,
      onConfirm: (images: PickedFile[]) => onSelectDocuments('image', images),
      ...params,
    });
  const sources = {
    async camera() {
      // At this point the parent has only been asked to close the sheet, so the camera waits until
      // that has happened.
      await sheetGone('camera');
      const photo = await takePhoto(PHOTO_SIZE);
      // "cameraImage" is what makes the carousel offer Add More; pictures from the gallery carry
      // another type and do not get that button.
      if (photo) review({ documents: [photo], documentType: 'image', imageType: 'cameraImage' });
    },
    async image() {
      await sheetGone('gallery');
      const images = await pickImages();
      if (images.length) review({ documents: images, documentType: 'images', imageType: 'galleryImage' });
    },
    async pdf() {
      await sheetGone('files');
      const files = await pickPdfs();
      // The viewer shows the first one; all of them are taken.
      if (files[0])
        review({
          documents: [files[0].uri],
          documentType: 'pdf',
          // The files come from the picker's result, not from the viewer, which knows only the
          // address of the first: with three picked, one is shown and three are handed over.
          onConfirm: () => onSelectDocuments('pdf', files),
        });
    },
  };
  // Makes the press handler for a source. The request to close comes first because each source
  // begins by waiting for the sheet to go.
  const choose = (source: () => Promise<void>) => () => {
    onRequestClose();
    source();
  };
  return (
    <Overlay visible={visible} onRequestClose={onRequestClose} onBackdropPress={onRequestClose} style={styles.sheet}>
      <FormattedMessage {...messages.heading} accessibilityRole="header" style={styles.heading} />
      <View accessibilityRole="radiogroup">
        <RadioOption label={messages.takePhoto} onPress={choose(sources.camera)} />
        <RadioOption label={messages.selectImage} onPress={choose(sources.image)} />
        <RadioOption label={messages.selectPdf} onPress={choose(sources.pdf)} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { width: 320, paddingVertical: metrics.space2x },
  heading: {
    marginHorizontal: metrics.space3x,
    marginVertical: metrics.space2x,
    fontSize: metrics.fontHeading,
    fontWeight: '500',
    color: colors.accentColor,
  },
});
