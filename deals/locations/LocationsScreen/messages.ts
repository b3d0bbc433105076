/*
 * Holds the texts of the city selection: one set for each type the SDK can be started with, and
 * one set shared by all types. An unknown or missing type gets the texts for deals.
 */
import { messagesOf } from '../../../platform/messages';
import type { City } from '../../shell/cities';
import { TYPE_DEALS, TYPE_LOCATOR, TYPE_STORES } from '../../shell/initialProps';

/**
 * The type becomes part of the message scope, and only the pitch differs in its default wording.
 */
const textsOf = (type: string, pitch: string) =>
  messagesOf(`app.screens.LocationsScreen.${type}`, {
    pitch,
    popularHeading: 'Popular Cities',
    countriesHeading: 'Countries',
    otherCitiesHeading: 'Other Cities',
    automatically: 'Detect Automatically',
  });

const texts = {
  [TYPE_DEALS]: textsOf(TYPE_DEALS, 'Search the nearby places and offers in your city'),
  [TYPE_STORES]: textsOf(TYPE_STORES, 'Search the nearby stores and offers in your city'),
  [TYPE_LOCATOR]: textsOf(TYPE_LOCATOR, 'Search the nearby branches in your city'),
};

/** The texts of the city selection, which names what the SDK was started for. */
export const messagesFor = (type?: string) => texts[type as keyof typeof texts] ?? texts[TYPE_DEALS];

/**
 * Three scopes merged into one object, so their keys must differ or a later one would replace an
 * earlier. In English a count of 1 gives "1 City" and 3 gives "3 Cities".
 */
export const messages = {
  ...messagesOf('app.screens.LocationsScreen', {
    searchPlaceholder: 'Search your city here',
    failed: 'The list of cities could not be loaded.',
  }),
  ...messagesOf('app.components.CountriesList', {
    cities: '{count, number} {count, plural, one {City} other {Cities}}',
  }),
  ...messagesOf('app.components.CitiesModal', {
    places: '{count, number} {count, plural, one {Place} other {Places}}',
  }),
};

export type ChooseCity = (city: City) => void;
