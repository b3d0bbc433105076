/*
 * Holds the texts shared by the viewer page and its components; the pagers get the whole set, in
 * which "position" reads "2 /5" for the second of five.
 */
import { messagesOf } from '../../../platform/messages';

export const messages = messagesOf('app.screens.DocumentViewerScreen', {
  header: 'View Documents',
  doneLabel: 'Done',
  backLabel: 'Back',
  shareLabel: 'Share',
  removeLabel: 'Remove',
  addMore: 'Add More',
  position: '{position, number} /{count, number}',
  previous: 'Previous document',
  next: 'Next document',
  noDocument: 'There is no document to show.',
  failedDocument: 'This document could not be loaded.',
  failed: 'This picture could not be loaded.',
});
