/*
 * Pages through pictures and, where editing is allowed, lets the customer remove the one in view,
 * add photos and confirm what is left. The list is held in state and replaced at each change, so
 * the caller learns of changes only through onConfirm.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PickedImage, takePhoto } from '../../../platform/device/filePicker';
import { Pager } from '../../kit/Pager';
import { DocumentImage } from './DocumentImage';
import { messages } from './messages';
import { type DocumentViewerParams, PHOTO_SIZE } from './params';
import { ViewerButtons } from './ViewerButtons';

type Props = Pick<DocumentViewerParams, 'documents'> &
  Partial<Pick<DocumentViewerParams, 'allowEdit' | 'imageType'>> & {
    onConfirm: (images: DocumentViewerParams['documents']) => void;
  };

/** Pictures one after the other. Before they are sent, some may go and photos may come. */
export function ImageDocumentCarousel({ documents, allowEdit = false, imageType, onConfirm }: Props) {
  const [images, setImages] = useState(documents);
  const [index, setIndex] = useState(0);

  const remove = () => {
    setImages(images.filter((_, at) => at !== index));
    // images is still the old list here, so its length less 2 is the last position after the
    // removal. Of 3 pictures, removing the one at 2 gives min(2, 1) = 1; removing the one at 0
    // stays at 0 and shows the next. The result cannot fall below 0, as Remove is offered only for
    // more than one picture.
    setIndex(Math.min(index, images.length - 2));
  };
  const add = async () => {
    const photo = await takePhoto(PHOTO_SIZE);
    // The list is taken as it stands when the camera returns, not as it was when it opened.
    // Without a photo nothing changes.
    if (photo) setImages((now) => [...now, photo]);
  };
  return (
    <View style={styles.fill}>
      <Pager fills messages={messages} index={index} onIndexChange={setIndex}>
        {images.map((image, at) => (
          <DocumentImage key={keyOf(image, at)} image={image} />
        ))}
      </Pager>
      {allowEdit && (
        <ViewerButtons
          actions={[
            images.length > 1 && { message: messages.removeLabel, type: 'tertiary', onPress: remove },
            imageType === 'cameraImage' && { message: messages.addMore, type: 'secondary', onPress: add },
            { message: messages.doneLabel, type: 'secondary', onPress: () => onConfirm(images) },
          ]}
        />
      )}
    </View>
  );
}

/**
 * An address may occur twice, so its position is part of the key.
 */
const keyOf = (image: string | PickedImage, at: number) => (typeof image === 'string' ? `${at} ${image}` : image.path);

const styles = StyleSheet.create({ fill: { flex: 1 } });
