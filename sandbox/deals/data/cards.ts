import { facilities, facilityImage } from './facilities';

/** A card programme; `typeId` is what the host and the deals know it by. */
export interface Card {
  associationId: number;
  typeId: number;
  typeName: string;
  name: string;
  associationTypeName: string;
  image: string;
  keywords: string;
  entityId: number;
  entityName: string;
  entityLogo: string;
  colours: [string, string];
}

type Row = [typeName: string, issuer: string, colours: [string, string], keywords?: string];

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

const issuers = [...new Set(rows.map((one) => one[1]))];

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

/** A card as the list of programmes tells of it. */
export function association({ colours: _, entityLogo: __, ...card }: Card) {
  const extras = facilities.slice(card.typeId % 5, (card.typeId % 5) + 4);
  return {
    ...card,
    description: `Show your ${card.typeName} card before you pay. The offers of ${card.entityName} are waiting in restaurants, shops and hotels across the country.`,
    additionalInfo: 'One offer a visit. Offers can’t be added to one another.',
    amenityCount: extras.length,
    amenities: Object.fromEntries(
      extras.map(([name, , value = 'Yes']) => [name, { value, image: facilityImage(name) }]),
    ),
  };
}
