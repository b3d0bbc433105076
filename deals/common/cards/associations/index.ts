import { type Fields, number, type Reader, record, text } from '../../../../platform/read';
import { renderProp } from '../../../../platform/store';
import { eachOnce, rowsOf } from '../../../shell/answers';
import { createCityRecord, post } from '../../../shell/domain';
import { type AmenityMap, readAmenities } from '../../amenities/record';

/** A card or membership programme whose holders get deals. The list of a deal gives fewer fields. */
export type AssociationRecord = Fields & {
  /** The id by which the customer's wallet keeps the programme. */
  associationId?: number;
  /** The card type, by which screens and deals know it. */
  typeId?: number;
  typeName?: string;
  name?: string;
  associationTypeName?: string;
  /** Address of the card's picture. */
  image?: string;
  /** Further words to find it by. */
  keywords?: string;
  description?: string;
  additionalInfo?: string;
  amenityCount?: number;
  amenities?: AmenityMap;
  /** Who issues it. */
  entityId?: number;
  entityName?: string;
};

/** Nothing for a record without any id. */
export const readAssociation: Reader<AssociationRecord> = (value) => {
  const fields = record(value);
  const associationId = number(fields.associationId);
  const typeId = number(fields.typeId);
  if (associationId === undefined && typeId === undefined) return;
  return {
    ...fields,
    associationId,
    typeId,
    typeName: text(fields.typeName),
    name: text(fields.name),
    associationTypeName: text(fields.associationTypeName),
    image: text(fields.image),
    keywords: text(fields.keywords),
    description: text(fields.description),
    additionalInfo: text(fields.additionalInfo),
    amenityCount: number(fields.amenityCount),
    amenities: readAmenities(fields.amenities),
    entityId: number(fields.entityId),
    entityName: text(fields.entityName),
  };
};

/** Several programmes may share a card type. */
export const associationKey = ({ typeId, associationId }: AssociationRecord) => `${typeId}|${associationId}`;

type Query = { limit?: number };

/** The programmes of the current city. */
export const associations = createCityRecord<AssociationRecord[], Query>({
  name: 'Associations',
  empty: [],
  load: async ({ place, limit = 100 }) => {
    const answer = await post('saovrumensjlqdsaiocassasdasociasdasdtns7', { ...place, limit, offset: 0 });
    return eachOnce(rowsOf(record(answer).associations, readAssociation), associationKey);
  },
});

type Options = Query & {
  /** Keeps this programme alone. */
  associationId?: number | string;
  /** Keeps the programmes of this card type. */
  associationTypeId?: number;
};

export function useAssociations({ limit, associationId, associationTypeId }: Options = {}) {
  const { data, ...state } = associations.useRecord({ limit });
  const isWanted = ({ associationId: id, typeId }: AssociationRecord) => {
    if (associationId) return id === Number.parseInt(String(associationId), 10);
    return !associationTypeId || typeId === associationTypeId;
  };
  return { ...state, data: associationId || associationTypeId ? data.filter(isWanted) : data };
}

/** @public */
export const Associations = renderProp(useAssociations);
