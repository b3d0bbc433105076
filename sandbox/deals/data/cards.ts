/*
 * Builds the card programmes and what each of them brings. Short rows are widened into full cards
 * at load, with ids, picture paths and issuer numbers taken from positions in the list, so the
 * order of the rows is part of the data. Features are chosen by card on request, paged and then
 * passed through the amenity mapping. The listing of a programme joins a card with its first page
 * of features.
 */
import { type Fields, pageOf } from '../service';
import { amenityMap, type Facility, facilities } from './facilities';

/** A card programme; `typeId` is what the host and the deals know it by. */
export interface Card {
  /**
   * Runs beside typeId, 300 above it.
   */
  associationId: number;
  typeId: number;
  typeName: string;
  name: string;
  associationTypeName: string;
  image: string;
  /**
   * The issuer's name comes first, then the row's own words, as in "Marvi Bank bank premium".
   */
  keywords: string;
  entityId: number;
  entityName: string;
  /**
   * The logos are numbered from 1 and the entities from 101, so entity 103 has issuer-3.svg.
   */
  entityLogo: string;
  colours: [string, string];
}

type Row = [typeName: string, issuer: string, colours: [string, string], keywords?: string];

/**
 * A row's position gives its typeId, and the first four rows are cut off by position as the tiers
 * in the deals and catalogues. New cards belong at the end; a row put in between shifts the ids of
 * those after it.
 */
const rows: Row[] = [
  ['VANTOR Tier 1', 'Varnel Life', ['#5f6b76', '#a9b5bf'], 'insurance member silver'],
  ['VANTOR Tier 2', 'Varnel Life', ['#0b6b78', '#43b3b0'], 'insurance member'],
  ['VANTOR Tier 3', 'Varnel Life', ['#8a6414', '#e3bd5c'], 'insurance member gold'],
  ['VANTOR Tier 4', 'Varnel Life', ['#1c1e24', '#5a5f6e'], 'insurance member black'],
  ['Dovrin Classic Debit', 'Dovrin Bank', ['#7b2a4a', '#c76a86'], 'bank'],
  ['Dovrin Gold Credit', 'Dovrin Bank', ['#a9781d', '#efcf7c'], 'bank'],
  ['Dovrin Signature', 'Dovrin Bank', ['#2a1436', '#7d4a96'], 'bank premium'],
  ['Marvi Debit', 'Marvi Bank', ['#14603f', '#57b283'], 'bank'],
  ['Marvi Platinum', 'Marvi Bank', ['#3c464d', '#b7c3c9'], 'bank premium'],
  ['Chinar Student Card', 'Chinar Bank', ['#c0562a', '#f4a768'], 'university young'],
  ['Chinar Family Card', 'Chinar Bank', ['#2b4f94', '#7fa5de'], 'bank household'],
  ['Kestrel Miles', 'Kestrel Air', ['#123a5e', '#3f8fc9'], 'flight travel airline'],
  ['Tarang Prepaid', 'Tarang Mobile', ['#5c2a9c', '#b184ee'], 'phone wallet'],
  ['Green Coat Alumni', 'Ravi University', ['#2f5f2d', '#8fbf6a'], 'graduates'],
];

/**
 * A Set keeps the order of first appearance, which makes an issuer's number depend on where its
 * first card stands.
 */
const issuers = [...new Set(rows.map((one) => one[1]))];

/**
 * Marvi Debit, at index 7, gets typeId 8, associationId 308 and card-8.svg; its issuer is the
 * third, so entityId is 103.
 */
export const cards: Card[] = rows.map(([typeName, issuer, colours, keywords = ''], index) => ({
  associationId: 301 + index,
  typeId: index + 1,
  typeName,
  name: typeName,
  associationTypeName: typeName,
  image: `/brisko/media/card-${index + 1}.svg`,
  keywords: `${issuer} ${keywords}`,
  entityId: 101 + issuers.indexOf(issuer),
  entityName: issuer,
  entityLogo: `/brisko/media/issuer-${issuers.indexOf(issuer) + 1}.svg`,
  colours,
}));

export const issuerNames = issuers;

/** What the bank's best card brings: more than a page of it. */
const signature: [name: string, value: string, sign: number][] = [
  ['Airport Lounges', 'Six visits a year, with one guest', 9],
  ['Travel Insurance', 'Up to PKR 5 million', 8],
  ['Purchase Protection', '90 days', 3],
  ['Concierge', 'Day and night', 4],
  ['Golf', 'Two rounds a month', 10],
  ['Foreign Exchange', 'Without a fee', 41],
  ['Cash Withdrawal', 'Free at every cash machine', 39],
  ['Source URL', 'https://bank.example/signature', 1],
  ['Airport Transfer', 'Four rides a year', 11],
  ['Valet Parking', 'At partner hotels', 2],
  ['Hotel Upgrades', 'When a better room is free', 7],
  ['Late Checkout', 'Until 4 pm', 5],
  ['Cinema Tickets', 'Two for one on Wednesdays', 12],
  ['Instalments', 'Up to 12 months without markup', 3],
  ['Balance Transfer', '6 months without markup', 42],
  ['Supplementary Cards', 'Three without a fee', 4],
  ['Fuel', '3% back', 11],
  ['Groceries', '2% back', 6],
  ['Online Shopping', '1% back', 1],
  ['Contactless', 'Yes', 3],
  ['Free Delivery', 'From partner restaurants', 6],
  ['Locker', 'Half the usual rent', 42],
  ['Birthday Gift', 'A dinner for two', 12],
];

/**
 * The best card has its own 23 entries, whose ids may repeat. Any other takes up to four
 * neighbouring facilities from typeId % 5 on: card 8 starts at index 3, and cards whose typeIds
 * are 5 apart share theirs.
 */
const featuresOf = ({ typeId, typeName }: Pick<Card, 'typeId' | 'typeName'>): Omit<Facility, 'sign'>[] =>
  typeName === 'Dovrin Signature'
    ? signature.map(([name, value, id]) => ({ id, name, value }))
    : facilities.slice(typeId % 5, (typeId % 5) + 4);

/** A page of what a card brings. */
export const cardAmenities = (card: Pick<Card, 'typeId' | 'typeName'>, page: Fields) =>
  amenityMap(pageOf(featuresOf(card), page));

/** A card as the list of programmes tells of it, with the first of its features. */
export function association({ colours: _, entityLogo: __, ...card }: Card) {
  // The count covers all the features, while the amenities hold just the page that an empty
  // request gives. The colours and the issuer's logo were taken out of the card above and are not
  // sent.
  return {
    ...card,
    description: `Show your ${card.typeName} card before you pay. The offers of ${card.entityName} are waiting in restaurants, shops and hotels across the country.`,
    additionalInfo: 'One offer a visit. Offers can’t be added to one another.',
    amenityCount: featuresOf(card).length,
    amenities: cardAmenities(card, {}),
  };
}
