/*
 * Holds the texts for a screen that lists places: its empty states, its failure and its buttons,
 * with names in braces as gaps to fill.
 */
import { messagesOf } from '../../../platform/messages';

export const messages = messagesOf('app.components.EntityListingScreen', {
  categoryName: '{name}',
  noPlaces: "There aren't any places in {category} category in {city}, {country}. Check other categories.",
  error: 'Seems like something went wrong, please try again',
  tryAgain: 'Try Again',
  noDataForSearch: 'No places for query "{query}"',
  resetSearch: 'Reset Search',
  noData: 'There are no results that match your filters.',
  resetFilters: 'Reset Filters',
  filters: 'Filters',
});
