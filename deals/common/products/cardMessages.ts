/*
 * Holds the name and code texts that the product cards share.
 */
import { messagesOf } from '../../../platform/messages';

export const cardMessages = messagesOf('app.components.ProductCard', {
  titleLabel: '{titleLabel}',
  tagLabel: 'Code: {code}',
});
