import Cropper from 'cropperjs';
import { showDialog } from '../../dialog/showDialog.web';
import type { PhotoSize } from './types';

const HANDLES = ['n', 'e', 's', 'w', 'ne', 'nw', 'se', 'sw'];

const template = (ratio: number) => `
<cropper-canvas background style="width:100%;aspect-ratio:${ratio}">
  <cropper-image initial-center-size="contain" scalable translatable></cropper-image>
  <cropper-shade theme-color="rgba(15,30,35,.55)"></cropper-shade>
  <cropper-handle action="move" plain></cropper-handle>
  <cropper-selection aspect-ratio="${ratio}" movable resizable>
    <cropper-grid bordered covered></cropper-grid>
    <cropper-handle action="move" theme-color="rgba(255,255,255,0)"></cropper-handle>
    ${HANDLES.map((side) => `<cropper-handle action="${side}-resize"></cropper-handle>`).join('')}
  </cropper-selection>
</cropper-canvas>`;

/** Lets the customer choose the part of a photo that counts; null when they would rather have none. */
export async function cropPhoto(photo: File, { width, height }: PhotoSize): Promise<Blob | null> {
  const image = new Image();
  image.src = URL.createObjectURL(photo);
  try {
    await image.decode();
  } catch {
    return photo; // of a kind that this browser can't draw
  }
  const stage = document.createElement('div');
  const cropper = new Cropper(image, { container: stage, template: template(width / height) });
  let cut: Promise<HTMLCanvasElement> | undefined;
  const answer = showDialog({
    title: 'Crop Photo',
    content: stage,
    cancelable: true,
    actions: [
      { text: 'Cancel', value: false, style: 'cancel' },
      { text: 'Use Photo', value: true },
    ],
    canAnswer: (isWanted) => {
      // Cut before the dialog closes: the frame can be read only while it is in the page.
      if (isWanted) cut = cropper.getCropperSelection()?.$toCanvas({ width, height, beforeDraw: paper });
      return true;
    },
  });
  // The whole photo at first: a paper's edge matters too.
  cropper.getCropperSelection()?.$change(0, 0, stage.clientWidth, stage.clientHeight);
  await answer;
  URL.revokeObjectURL(image.src);
  const canvas = await cut;
  return canvas ? new Promise((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.9)) : null;
}

/** A frame larger than the photo has white edges. */
function paper(context: CanvasRenderingContext2D, { width, height }: HTMLCanvasElement) {
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
}
