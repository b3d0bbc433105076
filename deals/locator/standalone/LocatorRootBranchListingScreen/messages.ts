/*
 * Texts for empty and failed results, shared by the listing's components.
 */
import { messagesOf } from '../../../../platform/messages';

export const messages = messagesOf('locator.screens.BranchListingScreen', {
  noData: 'No Branch Found',
  failed: 'The branches could not be loaded.',
});
